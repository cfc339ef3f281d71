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
    int day = 0;  ///< 20210501; 0 is unknown
    bool unanswered() const { return state == open || state == overtaken; }
};
/// The one that was spoken of last stands at the end.
using Book = std::vector<Order>;

// --- as it is saved ---

int latestOpen(const Book& book) {
    const auto order = std::ranges::find_if(book.rbegin(), book.rend(), &Order::unanswered);
    return order == book.rend() ? 0 : order->item;
}

/// Earlier versions of the game kept orders in three places.
Book read() {
    Book book;
    for (int item : TovUtils::SplitStringToInt(Store::getText(RefusedItemIds), "_"))
        book.push_back({item, Order::refused});
    for (int item : TovUtils::SplitStringToInt(Store::getText(EarlierBuyItemIds), "_")) book.push_back({item});
    const bool early = !book.empty();
    for (const std::string& text : TovUtils::SplitString(Store::getText(OrderedItems), "_")) {
        std::vector<int> parts = TovUtils::SplitStringToInt(text, ":");
        parts.resize(3);
        book.push_back({parts[0], static_cast<Order::State>(parts[1]), parts[2]});
    }
    if (const int last = Store::getInt(LastBuyItemId); early || last != latestOpen(book)) book.push_back({last});
    std::erase_if(book, [](const Order& order) { return order.item == 0; });
    return book;
}

bool write(const Book& book) {
    std::string text;
    for (const Order& order : book)
        text += (text.empty() ? "" : "_") + TovUtils::join({order.item, order.state, order.day}, ":");
    // Empty texts stay: a key that is gone could come back from an older copy of a damaged file.
    Store::setText(OrderedItems, text);
    Store::setInt(LastBuyItemId, latestOpen(book));
    for (const char* early : {RefusedItemIds, EarlierBuyItemIds})
        if (!Store::getText(early).empty()) Store::setText(early, "");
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

// --- which order is meant ---

template <class Fits>
Book::iterator latest(Book& book, const Fits& fits) {
    const auto order = std::find_if(book.rbegin(), book.rend(), fits);
    return order == book.rend() ? book.end() : std::prev(order.base());
}

/// The one that the store is being asked for.
Book::iterator waited(Book& book, int underWay) {
    return latest(book, [=](const Order& o) { return o.item == underWay && o.unanswered(); });
}

/// That one will have an answer of its own: others come first.
template <class Fits>
Book::iterator latestButFor(Book::iterator waited, Book& book, const Fits& fits) {
    const auto other =
        latest(book, [&](const Order& o) { return (waited == book.end() || &o != &*waited) && fits(o); });
    return other == book.end() && waited != book.end() && fits(*waited) ? waited : other;
}

/// By an order, that is: what a code or gems have brought is no payment's.
bool isHad(int item) { return Goods::isSoldOnce(item) && hasCome(item); }

Book::iterator meant(Book& book, OrderReport by, int item, int underWay) {
    const auto asked = waited(book, underWay);
    const auto isIn = [item](Order::State state) {
        return [=](const Order& o) { return o.item == item && o.state == state; };
    };
    if (by == OrderReport::purchase)
        return item == underWay ? asked : latest(book, [item](const Order& o) { return o.item == item; });
    if (by == OrderReport::late)
        return latestButFor(asked, book, [](const Order& o) {
            const bool known = Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(o.item);
            return known && o.unanswered() && !isHad(o.item);
        });
    if (isHad(item)) return book.end();
    const auto order = latestButFor(asked, book, isIn(Order::open));
    return order != book.end() || hasCome(item) ? order : latest(book, isIn(Order::refused));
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

void OrderBook::withdraw(int item) {
    Book book = read();
    const auto order = waited(book, item);
    if (order == book.end()) return;
    book.erase(order);
    write(book);
}

void OrderBook::refuse(int item) {
    Book book = read();
    const auto order = waited(book, item);
    if (order == book.end()) return;
    order->state = Order::refused;
    write(book);
}

std::optional<OrderBook::Due> OrderBook::enter(OrderReport by, int item, int underWay) {
    const Store::Together together;
    Book book = read();
    const auto order = meant(book, by, item, underWay);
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
    due.ofToday = order->day == 0 || order->day >= GameTime::today();  // a clock that ran ahead is right again
    due.awaited = order == waited(book, underWay) || (order->item == underWay && Goods::isSoldOnce(underWay));
    settle(book, order, by);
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
