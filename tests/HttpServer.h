#pragma once

// A small HTTP server on the loopback address, for tests of whatever asks the score server. It answers the requests
// one after the other as the test has told it, and remembers what was asked.

#include <arpa/inet.h>
#include <sys/socket.h>
#include <unistd.h>

#include <deque>
#include <mutex>
#include <stdexcept>
#include <string>
#include <thread>
#include <vector>

class HttpServer {
public:
    HttpServer() {
        sockaddr_in address{};
        address.sin_family = AF_INET;
        address.sin_addr.s_addr = htonl(INADDR_LOOPBACK); // any free port
        socklen_t size = sizeof address;
        listener = socket(AF_INET, SOCK_STREAM, 0);
        if (listener < 0 || bind(listener, reinterpret_cast<sockaddr*>(&address), size) != 0 || listen(listener, 8) != 0
            || getsockname(listener, reinterpret_cast<sockaddr*>(&address), &size) != 0)
            throw std::runtime_error("no loopback server");
        port = ntohs(address.sin_port);
        setenv("no_proxy", "127.0.0.1", 1);
        thread = std::thread([this] { serve(); });
    }
    HttpServer(const HttpServer&) = delete;
    HttpServer& operator=(const HttpServer&) = delete;
    ~HttpServer() {
        shutdown(listener, SHUT_RDWR); // wakes the thread out of accept
        thread.join();
        close(listener);
        for (const int stalled : connections)
            close(stalled);
    }

    std::string address() const { return "http://127.0.0.1:" + std::to_string(port) + "/"; }

    // What the next requests get, in order. Without an answer left a request stalls until the server is gone.
    void answer(const std::string& body, const std::string& status = "200 OK", const std::string& header = "") {
        answerBytes("HTTP/1.1 " + status + "\r\n" + header + "Content-Length: " + std::to_string(body.size())
                    + "\r\nConnection: close\r\n\r\n" + body);
    }
    void answerBytes(const std::string& bytes) { // as they are, then the connection is closed
        const std::lock_guard lock(mutex);
        answers.push_back(bytes);
    }

    // The targets ("/path?query") asked for so far.
    std::vector<std::string> requests() const {
        const std::lock_guard lock(mutex);
        return targets;
    }

private:
    void serve() {
        for (int connection; (connection = accept(listener, nullptr, nullptr)) >= 0;) {
            std::string request;
            char buffer[4096];
            for (ssize_t count; request.find("\r\n\r\n") == std::string::npos
                                && (count = read(connection, buffer, sizeof buffer)) > 0;)
                request.append(buffer, static_cast<std::size_t>(count));
            const std::lock_guard lock(mutex);
            const auto start = request.find(' ') + 1;
            targets.push_back(request.substr(start, request.find(' ', start) - start));
            if (answers.empty()) {
                connections.push_back(connection);
                continue;
            }
            send(connection, answers.front().data(), answers.front().size(), MSG_NOSIGNAL);
            answers.pop_front();
            close(connection);
        }
    }

    int listener;
    int port = 0;
    mutable std::mutex mutex;
    std::deque<std::string> answers;
    std::vector<std::string> targets;
    std::vector<int> connections; // the stalled ones
    std::thread thread;
};

// For fixtures whose other bases need the address: a base before them.
struct RunningServer {
    HttpServer server;
};
