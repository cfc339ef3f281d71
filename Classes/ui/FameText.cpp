#include "ui/FameText.h"

#include "data/MessageId.h"
#include "ui/Tell.h"
#include "ui/Widgets.h"

using namespace eng;

void FameText::show(eng::Text* text, int level) {
    text->setText(Tell::message(msg::fameLevel(level)));
    outline(text, level);
}

/// The colours are bright, and so is what lies below them.
static void addPlate(Text* text) {
    constexpr char name[] = "plate";
    constexpr float scale = 0.6f;  // its corners are made for larger letters
    if (Node* old = text->maybeChild(name)) old->removeFromParent();
    const Size size = text->size();
    ImageView* plate = ImageView::create("res/pic/ui/plate_dark.png");
    plate->setName(name);
    plate->setNine(21, 21, 21, 21);
    plate->setSize({(size.width + 20) / scale, (size.height + 2) / scale});
    plate->setScale(scale);
    plate->setPosition(size.width / 2, size.height / 2);
    text->addChild(plate, -1);
}

void FameText::outline(eng::Text* text, int level) {
    addPlate(text);
    constexpr eng::Color colors[] = {{0, 128, 0}, {98, 98, 238}, {177, 42, 191}, {255, 165, 0}};
    if (level >= 1 && level <= 4) text->setOutline(colors[level - 1], 2);
}
