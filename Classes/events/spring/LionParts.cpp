/*
 * Keeps a count for each lion part in the saved store, under a key made from the part's number,
 * and flushes each change at once.
 */
#include "events/spring/LionParts.h"

#include "data/MessageId.h"
#include "data/SaveKeys.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"

using eng::Store;

static std::string keyOf(int part) { return savedKey(DataSave_EventShiZiPartNum_CJ2021_, part); }

int LionParts::held(int part) { return Store::getInt(keyOf(part)); }

void LionParts::add(int part, int count) {
    Store::setInt(keyOf(part), held(part) + count);
    Store::flush();
}

void LionParts::win(int part) {
    // The part must be 1 to 3, as the index is part - 1: part 2 takes "shen".
    static constexpr const char* pictures[] = {"tou", "shen", "wei"};
    add(part, 1);
    Rewards::showItem(std::string("res/pic/huodong/chunjie2021/event/tag_") + pictures[part - 1] + ".png",
                      Tell::message(msg::lionPartName(part)), 1);
}
