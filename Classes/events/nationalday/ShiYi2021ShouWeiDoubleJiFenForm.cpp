/*
 * Describes a video offer to VideoOfferForm: its layout and video, the points it adds and the
 * toast that tells of them.
 */
#include "events/nationalday/ShiYi2021ShouWeiDoubleJiFenForm.h"

#include "data/MessageId.h"
#include "data/VideoId.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "ui/Tell.h"

static constexpr int kPoints = 50;

ShiYi2021ShouWeiDoubleJiFenForm::ShiYi2021ShouWeiDoubleJiFenForm()
    : VideoOfferForm(ID, {.layout = "huodong/shiyi2021/ShiYi2021_ShouWei_DoubleJiFen.csb",
                          .video = video::guardPoints,
                          .oneTry = true,
                          .saying = {.notReady = Video::Say::toast}}) {}

// The first function adds 50 points to the current sum. The second tells the total for the times
// it is given, so 2 shows 100.
VideoOfferForm::Gift ShiYi2021ShouWeiDoubleJiFenForm::gift() const {
    return {
        [] { events().setShiYi2021ShouWeiJiFenCount(Earn::sum(events().getShiYi2021ShouWeiJiFenCount(), kPoints)); },
        [](int times) { Tell::toast(Tell::counted(Tell::message(msg::points), times * kPoints)); }};
}
