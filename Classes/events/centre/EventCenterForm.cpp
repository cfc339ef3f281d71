/*
 * Shows the running and the ended events in two tabs; the player enters the ones and opens the
 * others again for a video or a gem. Each refresh builds the cards anew from the lists of
 * `EventCenterMgr`, and a card takes its looks from the event's state at that moment. Taps on a
 * card go back to the form, which opens the event's window or sets the restart time. After a
 * restart, or when the time of a reopened event has run out, a refresh sorts the cards again.
 */
#include "events/centre/EventCenterForm.h"

#include <algorithm>

#include "basics/Figures.h"
#include "basics/GameTime.h"
#include "data/EventData.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "events/EventWindows.h"
#include "player/EventCenterMgr.h"
#include "store/Store.h"
#include "ui/CellList.h"
#include "ui/Layout.h"
#include "ui/ScrollView.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

// Both the label on the card and the payment use it, so the price shown is the price taken.
static constexpr int kGemsForAgain = 1;

/// An event's picture with its "i", and either the way in or the offer to open it again.
class EventCenterItem : public Node {
  public:
    static EventCenterItem* create(int event, EventCenterForm* centre) { return make<EventCenterItem>(event, centre); }
    using Node::init;
    bool init(int event, EventCenterForm* centre);

  private:
    void showTime();

    const EventData* event_ = nullptr;
    EventCenterForm* centre_ = nullptr;
    Text* time_ = nullptr;
};

// The state is read once and decides what is visible. Later only the countdown changes, so an
// event in a new state needs a new card.
bool EventCenterItem::init(int id, EventCenterForm* centre) {
    using enum EventCenterMgr::State;
    if (!Node::init()) return false;
    event_ = events().getEventDataList().getEventDataByID(id);
    centre_ = centre;
    setName("event_" + std::to_string(id));
    Node* layout = Layout::load("res/ui/huodong/EventCenterItem.csb");
    addChild(layout);
    const int state = events().getEventState(id);
    const bool forGem = EventCenterMgr::isInGanEn2021Time();

    auto* picture = layout->find<ImageView>("EventPic");
    picture->setPicture(event_->getEventPicPath());
    picture->setVisible(state != over);  // the faded one shrinks under a finger
    Form::onClick(picture, [this, id] { centre_->enter(id); });
    Widget* info = Form::onClick(picture->find<Widget>("Button_Info"), [id] { EventWindows::showEventInfo(id); });
    info->setVisible(event_->haveInfo != 0 && state != over);

    // Both nodes are filled, but at most one is seen: for an ended event `forGem` picks the
    // second, otherwise the first. For all other states both stay hidden.
    for (const char* name : {"Node_stopEvent", "Node_stopEvent_zsh"}) {
        // The `std::string` makes this compare the text; two plain pointers would compare
        // addresses.
        const bool gem = name != std::string("Node_stopEvent");
        auto* again = layout->find<Node>(name);
        again->setVisible(state == over && gem == forGem);
        fillIn(again->find<Text>("Text_restart"), {{"price", kGemsForAgain}});
        Tell::insteadOf(
            {again->find<Node>("Image_restart"), again->find<Node>("Image_sign"), again->find<Node>("Text_restart")},
            events().allFound(id) ? msg::allFound : 0);
        auto* faded = again->find<ImageView>("stopEventPic");
        faded->setPicture(event_->getEventPicPath());
        Form::onClick(faded, [this, id, gem] {
            // Asked anew at the tap, not remembered from when the card was built.
            if (events().allFound(id)) return Tell::toast(msg::allFound);
            gem ? centre_->openAgainForGem(id) : centre_->openAgain(id);
        });
    }

    // Stays empty for ended and reopened events, which hides the picture behind it too.
    const std::string lastDay = state == runs ? Tell::lastDay(id) : "";
    layout->find<Node>("Image_lastDay")->setVisible(!lastDay.empty());
    layout->find<Text>("Text_lastDay")->setText(lastDay);
    layout->find<Node>("Node_LastData")->setVisible(state == reopened);
    time_ = layout->find<Text>("Text_LastData");
    if (state == reopened) {
        // Fills the text at once, without waiting for the timer.
        showTime();
        every(1, "time", [this](float) { showTime(); });
    }
    if (state == over) report(moment::endedEventShown);
    return true;
}

void EventCenterItem::showTime() {
    const int seconds = event_->getRestartEventLastTime();
    if (seconds <= 0) {  // it moves to the past ones
        Haste::hasChanged();
        // The refresh clears the list that holds this card, so nothing may touch the card's
        // members afterwards.
        return centre_->refreshItemsShow();
    }
    time_->setText(tov::TovUtils::countdown(seconds));
}

/// Either list. An empty one shows a picture that leads to the other.
template <EventCenterForm::Tab tab>
class EventList : public TabPage {
  public:
    explicit EventList(Form* window) : TabPage(window, isActive ? "Node_activeEvent" : "Node_stopEvent") {
        onClick("Image_none", [this] { window_->turnTo(isActive ? EventCenterForm::ended : EventCenterForm::active); });
    }
    void refreshShowData() override {
        auto* view = node<ScrollView>(isActive ? "ScrollView_activeEvent" : "ScrollView_stopEvent");
        view->removeAllChildren();
        std::vector<Node*> cards;
        // A vector of its own, since the partition reorders it: 3, 7, 9 with 9 reopened becomes 9,
        // 3, 7.
        std::vector<int> shown = isActive ? events().getActiveEventArr() : events().getEndEventArr();
        // What the player has just opened again is seen at once.
        std::ranges::stable_partition(
            shown, [](int event) { return events().getEventState(event) == EventCenterMgr::reopened; });
        // The cast holds because `EventCenterForm::init` is what adds these pages; another window
        // could not use them.
        for (const int event : shown)
            cards.push_back(EventCenterItem::create(event, static_cast<EventCenterForm*>(window_)));
        CellList{.height = 264, .margin = 10}.fill(view, cards);  // a third one looks out
        view->toTop();
        node("Image_none")->setVisible(cards.empty());
        // The dot depends on the ended events, whichever of the two lists is being refreshed.
        window_->find<Node>("redDot")->setVisible(!events().getEndEventArr().empty());
    }

  private:
    static constexpr bool isActive = tab == EventCenterForm::active;
};

EventCenterForm::EventCenterForm(Tab first) : PopupForm(ID, ad::eventCloses), first_(first) {}

bool EventCenterForm::init() {
    if (!Form::init() || !load("huodong/EventCenter.csb")) return false;
    tabs_.add<EventList<active>>("Button_activeEvent");
    tabs_.add<EventList<ended>>("Button_stopEvent");
    tabs_.turnTo(first_);
    onClick("Btn_close", [this] { dismiss(); });
    report(moment::eventCentre);
    open();
    return true;
}

/// Both lists: an event leaves one for the other.
void EventCenterForm::refreshItemsShow() { tabs_.refresh(); }

void EventCenterForm::enter(int event) {
    EventWindows::showEventForm(event);
    report(moment::eventEntered(event));
    dismiss();
}

// The video and the gem both end here, so they restart an event in the same way.
static void restart(int event) {
    events().getEventDataList().getEventDataByID(event)->setRestartEventTime(GameTime::steady());
}

void EventCenterForm::openAgain(int event) {
    // Captures the event's id alone, so that paying does not need the window.
    const auto pay = [event] {
        // Another restart would overwrite the time that is already set, so the video pays in a
        // different way.
        if (events().getEventState(event) != EventCenterMgr::over) return Video::payGems();  // it has begun meanwhile
        restart(event);
        Tell::toast(msg::eventRunsAgain);
        report(moment::eventAgain, event);
        report(moment::thisEventAgain(event));
    };
    // The window waits for the video: a card may go meanwhile.
    if (!Video::play({video::eventAgain, 1, {event}}, this, pay, [this] { refreshItemsShow(); })) return;
    // Reached only when `play` accepts the request. These two count the request, those in `pay`
    // the restart itself.
    report(moment::eventAgainVideo);
    report(moment::thisEventAgainVideo(event));
}

void EventCenterForm::openAgainForGem(int event) {
    // The restart goes along with the payment as its callback. When that is refused, the message
    // ends it, without refresh or toast.
    if (!Spend::quietly(REWARD_GEMS, kGemsForAgain, [event] { restart(event); })) return Tell::inform(msg::gemsShort);
    refreshItemsShow();
    Tell::toast(msg::eventRunsAgain);
}
