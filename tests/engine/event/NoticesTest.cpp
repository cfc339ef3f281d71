/*
 * Checks that a post can walk through its observers while one of them ignores, removes, adds and
 * posts again. Each observer leaves its letter in a log, so the log shows who was reached and in
 * which order.
 */
#include "event/Notices.h"

#include "engine/EngineTest.h"

namespace eng {

using NoticesTest = EngineTest;

TEST_F(NoticesTest, ObserversMayComeAndGoDuringAPost) {
    std::string log;
    auto listener = [&](char c) {
        Node* node = added();
        node->observe("news", [&log, c](const std::string& text) { log += c + text; });
        return node;
    };
    auto* a = added();
    Node *b = nullptr, *c = nullptr, *d = nullptr, *e = nullptr;
    a->observe("news", [&](const std::string&) {
        log += 'a';
        b->ignore("news");
        c->removeFromParent();                                        // its whole branch dies with it
        d->observe("news", [&](const std::string&) { log += '!'; });  // again: counts once, keeps its place
        listener('n');
        // Just the first letter is in the log here, so a second run of this observer would not
        // nest again.
        if (log.size() == 1) Notices::post("other");  // posts may nest
    });
    b = listener('b');
    c = listener('c');
    e = added(c);
    e->observe("news", [&](const std::string&) { log += 'e'; });
    d = listener('d');
    d->observe("other", [&](const std::string&) { log += 'o'; });
    auto* f = listener('f');
    Notices::post("news", "1");
    // The nested post gives the o; b, c and e are gone, d answers with its first function, and n
    // came too late for this post.
    EXPECT_EQ(log, "aod1f1");

    log.clear();
    a->ignore("news");
    d->removeFromParent();
    f->removeFromParent();
    frame();
    Notices::post("news", 42);
    EXPECT_EQ(log, "n42");
}

}  // namespace eng
