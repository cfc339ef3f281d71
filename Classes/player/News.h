#pragma once
// A level, a finished suit or a seed's fame waits to be told. The profile keeps what there is to tell; the main form
// that is up hears of it by `Notice_News` and shows one popup after the other. While several things are given at once,
// the notice waits and comes once:
//
//     const News::Hold hold;  // until the end of the block
//     for (auto& reward : rewards) grant(reward);

class News {
  public:
    struct Hold {
        Hold();
        ~Hold();
        Hold(const Hold&) = delete;
        Hold& operator=(const Hold&) = delete;
    };
    static void post();
};
