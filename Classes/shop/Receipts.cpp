#include "shop/Receipts.h"

#include <algorithm>
#include <fstream>
#include <mutex>
#include <sstream>
#include <vector>

#include "data/SaveKeys.h"
#include "store/Files.h"
#include "store/Store.h"
#include "time/MainQueue.h"

using eng::Files, eng::Store;

namespace {

struct Receipt {
    int number = 0;
    std::string kind, product;
};

std::mutex door;
std::string file;               // perhaps none
std::vector<Receipt> receipts;  // the file: what this life began with, and all that came since
int last = 0;                   // number
Receipts::Settle settle;

/// The list ends at the first zero.
bool write(size_t zeros) {
    if (file.empty()) return true;
    std::ostringstream lines;
    for (const Receipt& each : receipts) lines << each.number << ' ' << each.kind << ' ' << each.product << '\n';
    return Files::overwrite(file, lines.str() + std::string(zeros, '\0'));
}

std::vector<Receipt> read() {
    std::vector<Receipt> all;
    std::ifstream lines(file);
    for (Receipt next; lines >> next.number >> next.kind && lines.get() && std::getline(lines, next.product);)
        all.push_back(next);
    return all;
}

void settleAll() {
    for (;;) {
        Receipt next;
        {
            const std::lock_guard lock(door);
            const int settled = Store::getInt(SettledReceipts);
            const auto due = std::ranges::find_if(receipts, [=](const Receipt& each) { return each.number > settled; });
            if (due == receipts.end()) return;
            next = *due;
        }
        Store::setInt(SettledReceipts, next.number);
        settle(next.kind, next.product);
        Store::flush();  // where it has brought nothing
    }
}

/// A short moment later, and in its turn, as all that the host reports.
void settleSoon() { eng::MainQueue::deliver(settleAll, 0.05f); }

}  // namespace

void Receipts::open(const std::string& place, const Settle& by) {
    const std::lock_guard lock(door);
    file = place;
    settle = by;
    receipts = read();
    last = Store::getInt(SettledReceipts);
    if (last > Store::kMost / 2)
        Store::setInt(SettledReceipts, last = 0);  // damaged: soon no number would come after it
    std::erase_if(receipts, [](const Receipt& each) { return each.number <= last; });
    if (!receipts.empty()) last = receipts.back().number;
    settleSoon();
}

bool Receipts::keepRoom() {
    constexpr size_t forAHundred = 4096;
    const std::lock_guard lock(door);
    return write(forAHundred);
}

void Receipts::add(const std::string& kind, const std::string& product) {
    const std::lock_guard lock(door);
    receipts.push_back({++last, kind, product});
    write(1);
    settleSoon();
}
