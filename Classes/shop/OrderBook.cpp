#include "shop/OrderBook.h"

#include <algorithm>
#include <iterator>
#include <string>
#include <vector>

#include "basics/GameTime.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "player/Player.h"
#include "player/SavedValue.h"
#include "shop/Goods.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;

static int underWay = 0;  // the item that the store is being asked for

namespace {

struct Order {
    enum State {
        open,
        overtaken,  ///< has no answer, but the same item came since
        refused,
        given  ///< its goods came before its purchase was reported
    };
    int item = 0;
    State state = open;
    int day = 0;         ///< `GameTime::today`; 0 is unknown
    bool asked = false;  ///< it is under way, and will have an answer of its own
    bool unanswered() const { return state == open || state == overtaken; }
};
/// The one that was spoken of last stands at the end.
using Book = std::vector<Order>;

template <class Fits>
Book::iterator latest(Book& book, const Fits& fits) {
    const auto order = std::ranges::find_if(book.rbegin(), book.rend(), fits);
    return order == book.rend() ? book.end() : std::prev(order.base());
}

Book::iterator latestOpen(Book& book, int item) {
    return latest(book, [item](const Order& o) { return o.item == item && o.unanswered(); });
}

// --- as it is saved ---

int lastItem(const Book& book) {
    const auto order = std::ranges::find_if(book.rbegin(), book.rend(), &Order::unanswered);
    return order == book.rend() ? 0 : order->item;
}

Book read() {
    Book book;
    for (const std::string& text : TovUtils::SplitString(Store::getText(OrderedItems), "_")) {
        std::vector<int> parts = TovUtils::SplitStringToInt(text, ":");
        parts.resize(3);
        if (parts[0] != 0) book.push_back({parts[0], static_cast<Order::State>(parts[1]), parts[2]});
    }
    // In a damaged file one of the two keys may be lost.
    if (const int last = Store::getInt(LastBuyItemId); last != 0 && last != lastItem(book)) book.push_back({last});
    if (const auto asked = latestOpen(book, underWay); asked != book.end()) asked->asked = true;
    return book;
}

bool write(const Book& book) {
    std::string text;
    for (const Order& order : book)
        text += (text.empty() ? "" : "_") + TovUtils::join({order.item, order.state, order.day}, ":");
    // An empty text stays: a key that is gone could come back from an older copy of a damaged file.
    Store::setText(OrderedItems, text);
    Store::setInt(LastBuyItemId, lastItem(book));
    return Store::flush();
}

bool hasCome(int item) {
    return std::ranges::count(TovUtils::SplitStringToInt(Store::getText(DeliveredItemIds), "_"), item) > 0;
}

void setCome(int item) {
    if (hasCome(item)) return;
    const std::string others = Store::getText(DeliveredItemIds);
    Store::setText(DeliveredItemIds, others + (others.empty() ? "" : "_") + std::to_string(item));
}

// --- which order is meant, and what becomes of it ---

/// By an order, that is: what a code or gems have brought is no payment's.
bool isHad(int item) { return Goods::isSoldOnce(item) && hasCome(item); }

/// The one under way only if there is no other.
template <class Fits>
Book::iterator latestOther(Book& book, const Fits& fits) {
    const auto other = latest(book, [&](const Order& o) { return !o.asked && fits(o); });
    return other == book.end() ? latest(book, fits) : other;
}

Book::iterator meant(Book& book, OrderReport by, int item) {
    if (by == OrderReport::purchase) {
        const auto asked = latest(book, [item](const Order& o) { return o.item == item && o.asked; });
        return asked == book.end() ? latest(book, [item](const Order& o) { return o.item == item; }) : asked;
    }
    if (by == OrderReport::late)
        return latestOther(book, [](const Order& o) {
            const bool known = Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(o.item);
            return known && o.unanswered() && !isHad(o.item);
        });
    if (isHad(item)) return book.end();
    const auto is = [item](Order::State state) {
        return [=](const Order& o) { return o.item == item && o.state == state; };
    };
    const auto order = latestOther(book, is(Order::open));
    return order != book.end() || hasCome(item) ? order : latest(book, is(Order::refused));
}

/// Its goods come now.
void settle(Book& book, Book::iterator place, OrderReport by) {
    Order order = *place;
    book.erase(place);
    if (Goods::isSoldOnce(order.item)) {
        std::erase_if(book, [&](const Order& other) { return other.item == order.item; });
        return;
    }
    for (Order& other : book)
        if (other.item == order.item && other.state == Order::open) other.state = Order::overtaken;
    order.state = Order::given;
    order.asked = false;
    if (by != OrderReport::purchase) book.push_back(order);
}

}  // namespace

// --- entries ---

bool OrderBook::add(int item) {
    const Book before = read();
    Book book = before;
    book.push_back({item, Order::open, GameTime::today()});
    if (write(book)) return true;
    write(before);
    return false;
}

void OrderBook::ask(int item) { underWay = item; }
int OrderBook::asked() { return underWay; }

void OrderBook::withdraw(int item) {
    Book book = read();
    const auto order = latestOpen(book, item);
    if (order == book.end()) return;
    book.erase(order);
    write(book);
}

void OrderBook::refuse(int item) {
    Book book = read();
    const auto order = latestOpen(book, item);
    if (order == book.end()) return;
    order->state = Order::refused;
    write(book);
}

std::optional<OrderBook::Due> OrderBook::enter(OrderReport by, int item) {
    const Store::Together together;
    Book book = read();
    const auto order = meant(book, by, item);
    if (order == book.end()) {
        if (by == OrderReport::late || hasCome(item)) return {};
        setCome(item);
        return Due{.item = item, .by = by == OrderReport::owned ? OrderReport::restored : by};
    }
    if (order->state == Order::given) {
        book.erase(order);
        write(book);
        return {};
    }
    Due due{order->item, by};
    due.ofToday = order->day == 0 || order->day >= GameTime::today();
    const auto isAsked = [&] { return std::ranges::any_of(book, &Order::asked); };
    const bool before = isAsked();
    settle(book, order, by);
    due.awaited = before && !isAsked();
    if (due.awaited) underWay = 0;
    write(book);
    setCome(due.item);
    return due;
}

// --- codes ---

bool OrderBook::addCode() {
    const int before = saved::read(OpenCodeCount);
    Store::setInt(OpenCodeCount, before + 1);
    if (Store::flush()) return true;
    Store::setInt(OpenCodeCount, before);
    return false;
}

bool OrderBook::strikeCode() {
    const int open = saved::read(OpenCodeCount);
    if (open < 1) return false;
    Store::setInt(OpenCodeCount, open - 1);
    Store::flush();
    return true;
}
