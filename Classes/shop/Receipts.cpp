#include "shop/Receipts.h"

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <mutex>
#include <sstream>
#include <utility>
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
std::vector<Receipt> waiting;  // the file, as long as it can be written
int last = 0;                  // number
std::string file;              // perhaps none
Receipts::Settle settle;

std::string room() { return std::filesystem::path(file).replace_filename("room"); }

void write() {
    if (file.empty()) return;
    std::ostringstream lines;
    for (const Receipt& each : waiting) lines << each.number << ' ' << each.kind << ' ' << each.product << '\n';
    std::error_code none;
    std::filesystem::remove(room(), none);
    Files::write(file, lines.str());
}

std::vector<Receipt> read() {
    std::vector<Receipt> receipts;
    std::ifstream lines(file);
    for (Receipt next; lines >> next.number >> next.kind && lines.get() && std::getline(lines, next.product);)
        receipts.push_back(next);
    return receipts;
}

/// What an unsaved game has settled stays in the file.
void settleAll() {
    for (;;) {
        Receipt next;
        {
            const std::lock_guard lock(door);
            const int settled = Store::getInt(SettledReceipts);
            const auto due = std::ranges::find_if(waiting, [=](const Receipt& each) { return each.number > settled; });
            if (due == waiting.end()) return;
            next = *due;
        }
        Store::setInt(SettledReceipts, next.number);
        settle(next.kind, next.product);
        if (!Store::flush()) continue;
        const std::lock_guard lock(door);
        std::erase_if(waiting, [=](const Receipt& each) { return each.number <= next.number; });
    }
}

/// A short moment later, and in its turn, as all that the host reports.
void settleSoon() { eng::MainQueue::deliver(settleAll, 0.05f); }

}  // namespace

void Receipts::open(const std::string& place, const Settle& by) {
    const std::lock_guard lock(door);
    settle = by;
    const int settled = Store::getInt(SettledReceipts);
    last = std::max(last, settled);
    if (file != place) {
        file = place;
        std::vector<Receipt> left = read();
        std::erase_if(left, [=](const Receipt& each) { return each.number <= settled; });
        if (!left.empty()) last = std::max(last, left.back().number);
        for (const Receipt& early : waiting) left.push_back({++last, early.kind, early.product});
        if (!std::exchange(waiting, std::move(left)).empty()) write();
    }
    settleSoon();
}

bool Receipts::keepRoom() {
    constexpr std::uintmax_t enough = 32 * 1024;
    const std::lock_guard lock(door);
    std::error_code none;
    return file.empty() || std::filesystem::file_size(room(), none) == enough ||
           Files::write(room(), std::string(enough, ' '));
}

void Receipts::add(const std::string& kind, const std::string& product) {
    const std::lock_guard lock(door);
    waiting.push_back({++last, kind, product});
    write();
    settleSoon();
}
