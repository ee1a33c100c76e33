#include "Fetch.h"

#include <curl/curl.h>

#include <atomic>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace {

struct Body {
    std::string bytes;
    std::size_t limit;

    // Called by the transfer; a count other than the given one ends it as failed.
    static std::size_t take(char* data, std::size_t, std::size_t count, void* body) {
        auto& self = *static_cast<Body*>(body);
        if (count > self.limit - self.bytes.size())
            return 0;
        self.bytes.append(data, count);
        return count;
    }
};

struct Request {
    std::string address;
    Fetch::Limits limits;
    std::weak_ptr<void> owner;
    std::function<void(FetchReply)> callback;
    FetchReply reply;
};

long toMilliseconds(double seconds) {
    return static_cast<long>(seconds * 1000);
}

}

// Works off the requests one by one on a thread of its own.
class Fetch::Worker {
public:
    Worker() : transfers(curl_multi_init()), thread([this] { run(); }) {}

    ~Worker() {
        {
            std::lock_guard lock(mutex);
            stopping = true;
        }
        changed.notify_all();
        curl_multi_wakeup(transfers);
        thread.join();
        curl_multi_cleanup(transfers);
    }

    void add(Request request) {
        ++open;
        {
            std::lock_guard lock(mutex);
            asked.push_back(std::move(request));
        }
        changed.notify_all();
    }

    bool pending() const { return open > 0; }

    void wait() {
        std::unique_lock lock(mutex);
        changed.wait(lock, [this] { return int(answered.size()) == open; });
    }

    void deliver() {
        std::deque<Request> replies;
        {
            std::lock_guard lock(mutex);
            replies.swap(answered);
        }
        for (Request& request : replies) {
            --open;
            if (!request.owner.expired())
                request.callback(std::move(request.reply));
        }
    }

private:
    void run() {
        std::unique_lock lock(mutex);
        for (;;) {
            changed.wait(lock, [this] { return stopping || !asked.empty(); });
            if (stopping)
                return;
            Request request = std::move(asked.front());
            asked.pop_front();
            lock.unlock();
            request.reply = transfer(request);
            lock.lock();
            answered.push_back(std::move(request));
            changed.notify_all();
        }
    }

    FetchReply transfer(const Request& request) {
        Body body{{}, request.limits.bytes};
        CURL* handle = curl_easy_init();
        curl_easy_setopt(handle, CURLOPT_URL, request.address.c_str());
        curl_easy_setopt(handle, CURLOPT_PATH_AS_IS, 1L);
        curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
        curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT_MS, toMilliseconds(request.limits.connectSeconds));
        curl_easy_setopt(handle, CURLOPT_TIMEOUT_MS, toMilliseconds(request.limits.totalSeconds));
        curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, Body::take);
        curl_easy_setopt(handle, CURLOPT_WRITEDATA, &body);
        curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
        curl_easy_setopt(handle, CURLOPT_QUICK_EXIT, 1L); // a name look-up under way must not hold up the program's end

        curl_multi_add_handle(transfers, handle);
        int running = 1;
        while (running && !stopping && curl_multi_perform(transfers, &running) == CURLM_OK && running)
            curl_multi_poll(transfers, nullptr, 0, 1000, nullptr);
        int left = 0;
        const CURLMsg* end = curl_multi_info_read(transfers, &left);
        long status = 0;
        curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
        const bool success = end && end->data.result == CURLE_OK && status == 200;
        curl_multi_remove_handle(transfers, handle);
        curl_easy_cleanup(handle);
        return {success, success ? std::move(body.bytes) : std::string()};
    }

    CURLM* transfers;
    int open = 0; // main thread only: asked and not yet delivered
    std::mutex mutex;
    std::condition_variable changed;
    std::deque<Request> asked, answered;
    std::atomic<bool> stopping = false;
    std::thread thread; // last: it uses all of the above
};

Fetch::Fetch() = default;
Fetch::~Fetch() = default;

void Fetch::get(const std::string& address, Limits limits, const Guarded& owner,
                std::function<void(FetchReply)> callback) {
    if (!worker)
        worker = std::make_unique<Worker>();
    worker->add({address, limits, owner.watch(), std::move(callback), {}});
}

bool Fetch::pending() const {
    return worker && worker->pending();
}

void Fetch::deliver() {
    if (worker)
        worker->deliver();
}

void Fetch::wait() {
    if (pending())
        worker->wait();
}
