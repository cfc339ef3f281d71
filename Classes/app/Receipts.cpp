#include "app/Receipts.h"

#include <algorithm>
#include <fstream>
#include <mutex>
#include <vector>

#include "store/Files.h"
#include "time/MainQueue.h"

namespace {

struct Receipt {
    std::string kind, product;
};

std::mutex door;
std::vector<Receipt> waiting;  // the file, as long as it can be written
std::string file;              // perhaps none
Receipts::Settle settle;

void write() {
    std::string text;
    for (const Receipt& each : waiting) text += each.kind + " " + each.product + "\n";
    if (!file.empty()) eng::Files::write(file, text);
}

/// The goods are saved first: who is killed in between settles it twice, which brings nothing more.
void settleNext() {
    Receipt next;
    {
        const std::lock_guard lock(door);
        if (waiting.empty()) return;
        next = waiting.front();
    }
    settle(next.kind, next.product);
    const std::lock_guard lock(door);
    waiting.erase(waiting.begin());
    write();
}

/// A short moment later, and in its turn, as all that the host reports.
void settleSoon() { eng::MainQueue::deliver(settleNext, 0.05f); }

}  // namespace

void Receipts::open(const std::string& place, const Settle& by) {
    const std::lock_guard lock(door);
    settle = by;
    file = place;
    if (!waiting.empty()) return;  // they came between two lives of this process, and have their turn
    std::ifstream left(file);
    for (std::string line; std::getline(left, line);) {
        const size_t blank = std::min(line.find(' '), line.size());
        waiting.push_back({line.substr(0, blank), line.substr(std::min(blank + 1, line.size()))});
        settleSoon();
    }
}

void Receipts::add(const std::string& kind, const std::string& product) {
    const std::lock_guard lock(door);
    waiting.push_back({kind, product});
    write();
    settleSoon();
}
