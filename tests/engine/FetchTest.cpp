/*
 * Checks a fetcher against a local server that hands out prepared answers in order. A request
 * takes three steps: get starts it, wait lets it finish, and deliver runs the callback. The ask
 * helper walks a single request through them, while the later tests call them directly to mix
 * several requests or to end a fetcher early. The object passed along with a callback decides
 * whether the reply may still be handed over.
 */
#include "Fetch.h"
#include "../HttpServer.h"

#include <gtest/gtest.h>

#include <chrono>
#include <optional>

namespace {

class FetchTest : public testing::Test, public Guarded {
protected:
    FetchReply ask(const std::string& address, Fetch::Limits limits = {}) {
        std::optional<FetchReply> reply;
        fetch.get(address, limits, *this, [&](FetchReply given) { reply = std::move(given); });
        EXPECT_TRUE(fetch.pending());
        fetch.wait();
        EXPECT_FALSE(reply); // only deliver hands over
        fetch.deliver();
        EXPECT_FALSE(fetch.pending());
        // Throws if deliver handed nothing over, so a lost reply can't pass for an empty one.
        return reply.value();
    }

    // Members are destroyed in reverse order, so the fetcher ends while its server still exists.
    HttpServer server;
    Fetch fetch;
};

}

TEST_F(FetchTest, AddressAndBodyPassByteForByte) {
    // The length is given because the text would otherwise end at its zero byte.
    const std::string body("a\0b\r\n\xFF", 6);
    server.answer(body);
    server.answer("");
    const FetchReply reply = ask(server.address() + "cv/rank/getrank.php?a+b/../c==%2B");
    EXPECT_TRUE(reply.success);
    EXPECT_EQ(reply.body, body);
    EXPECT_TRUE(ask(server.address()).success);
    EXPECT_EQ(server.requests(), (std::vector<std::string>{"/cv/rank/getrank.php?a+b/../c==%2B", "/"}));
}

TEST_F(FetchTest, WhatIsNotWholeAndGoodIsAFailure) {
    const std::string elsewhere = "Location: " + server.address() + "\r\n";
    server.answer("not here", "404 Not Found");
    // If this were followed, the same server would get one more request; the count of seven below
    // rules that out.
    server.answer("moved", "302 Found", elsewhere);
    server.answer(std::string(101, 'x')); // too long
    server.answerBytes("HTTP/1.1 200 OK\r\nContent-Length: 10\r\n\r\nhalf");
    server.answerBytes("garbage\r\n\r\n");
    server.answerBytes("");
    for (int i = 0; i < 7; ++i) { // the seventh stalls
        const FetchReply reply = ask(server.address(), {.connectSeconds = 5, .totalSeconds = 0.3, .bytes = 100});
        EXPECT_FALSE(reply.success) << i;
        EXPECT_EQ(reply.body, "") << i;
    }
    EXPECT_EQ(server.requests().size(), 7u);

    std::string closed;
    {
        HttpServer gone;
        closed = gone.address();
    }
    // Since ask expects a pending request right after get, even a useless address has to fail
    // through deliver and not inside get.
    for (const std::string& address :
         {closed, std::string("file:///etc/hostname"), std::string("nonsense"), std::string()})
        EXPECT_FALSE(ask(address).success) << address;
}

TEST_F(FetchTest, RepliesComeInOrderAndOnlyToThoseWhoLive) {
    std::string heard;
    struct Owner : Guarded {};
    auto owner = std::make_unique<Owner>();
    for (const char* body : {"1", "2", "3", "4"})
        server.answer(body);
    const auto hear = [&](const FetchReply& reply) { heard += reply.body; };
    fetch.get(server.address(), {}, *this, [&](const FetchReply& reply) {
        hear(reply);
        fetch.get(server.address(), {}, *this, hear); // asking again from inside a reply
    });
    fetch.get(server.address(), {}, *owner, hear);
    fetch.get(server.address(), {}, *this, hear);
    // Answer 2 loses its owner before anything is delivered and is dropped. The request made
    // inside the first reply lines up behind the third and gets answer 4, hence "134".
    owner.reset();
    while (fetch.pending()) {
        fetch.wait();
        fetch.deliver();
    }
    EXPECT_EQ(heard, "134");
}

TEST_F(FetchTest, EndDoesNotWaitForAStalledServer) {
    const auto start = std::chrono::steady_clock::now();
    const auto inTime = [&] { return std::chrono::steady_clock::now() - start < std::chrono::seconds(2); };
    {
        Fetch other;
        other.get(server.address(), {}, *this, [](const FetchReply&) { FAIL(); });
        // Ending the fetcher before its request has arrived would not test a stalled server. The
        // time limit keeps this loop from running on if it doesn't arrive.
        while (server.requests().empty() && inTime())
            std::this_thread::yield();
    }
    EXPECT_TRUE(inTime());
}
