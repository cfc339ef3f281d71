/*
 * Writes a fame level with an outline and a plate behind it. The plate is measured from the text,
 * so the text must be set before `outline`.
 */
#include "ui/FameText.h"

#include "data/MessageId.h"
#include "ui/Tell.h"
#include "ui/Widgets.h"

using namespace eng;

void FameText::show(eng::Text* text, int level) {
    text->setText(Tell::message(msg::fameLevel(level)));
    outline(text, level);
}

/// In the level's own colour, too, but darker: white letters stand out from each.
static void addPlate(Text* text, int level) {
    constexpr char name[] = "plate";
    constexpr float scale = 0.6f;  // its corners are made for larger letters
    // A repeated call replaces the plate instead of laying a second one below the letters.
    if (Node* old = text->maybeChild(name)) old->removeFromParent();
    const Size size = text->size();
    ImageView* plate = ImageView::create("res/pic/ui/plate_white.png");
    plate->setName(name);
    plate->setNine(21, 21, 21, 21);
    // Divided by the scale that follows: a text 100 wide gets 114 / 0.6 = 190, drawn as 114, which
    // leaves 7 on either side.
    plate->setSize({(size.width + 14) / scale, (size.height + 2) / scale});
    plate->setScale(scale);
    plate->setPosition(size.width / 2, size.height / 2);
    constexpr eng::Color colors[] = {{74, 133, 54}, {82, 104, 196}, {126, 72, 160}, {185, 116, 28}};
    plate->setColor(colors[level - 1]);
    text->addChild(plate, -1);
}

void FameText::outline(eng::Text* text, int level) {
    // Both colour tables have four entries, reached by `level - 1`.
    if (level < 1 || level > 4) return;
    addPlate(text, level);
    constexpr eng::Color colors[] = {{0, 128, 0}, {98, 98, 238}, {177, 42, 191}, {255, 165, 0}};
    text->setOutline(colors[level - 1], 2);
}
