#include "ui/FameText.h"

#include "data/MessageId.h"
#include "ui/Tell.h"
#include "ui/Widgets.h"

void FameText::show(eng::Text* text, int level) {
    text->setText(Tell::message(msg::fameLevel(level)));
    outline(text, level);
}

void FameText::outline(eng::Text* text, int level) {
    constexpr eng::Color colors[] = {{0, 128, 0}, {98, 98, 238}, {177, 42, 191}, {255, 165, 0}};
    if (level >= 1 && level <= 4) text->setOutline(colors[level - 1], 2);
}
