"""Writes the dressed girl: the pictures of her slots for every cut, list icons, suit pictures, her skeleton and the rules
that color them."""
import json

import body
import clothes
import cuts
import extras
import girl
import hair
import light
from paper import complaints, write
from pen import *
from suits import PARTS, suits, twins

GARMENT = "res/art/garment/"

# Each slot's picture is this window of the girl's space, whatever is worn in it.
BOXES = {
    "toufa11": (-134, -2, 268, 386),
    "toufa01": (-92, 20, 184, 270),
    "q30": (-140, 120, 280, 500),
    "q24": (-138, 232, 276, 398),
    "q19": (-50, 170, 100, 256),
    "q26": (-131, 178, 262, 420),
    "xie01": (-2, 458, 36, 162),
    "xie02": (-34, 458, 36, 162),
    "xianglian01": (-24, 168, 48, 60),
    "erhuan01": (-70, 126, 140, 44),
    "yanjing01": (-52, 92, 104, 56),
    "toushi01": (-94, -32, 192, 176),
    "huan01": (44, 236, 96, 188),
    "bao01": (-119, 328, 71, 116),
    "shadow": (-90, 600, 180, 32),
    "shade": (-38, 330, 76, 240),
    "body": (-46, 154, 92, 466),
    "arms": (-92, 186, 184, 184),
    "fingers": (-92, 329, 184, 31),
    "face": (-62, 44, 124, 130),
    "eyes": (-52, 92, 104, 56),
    "brows": (-38, 90, 76, 14),
}
BOXES.update({look: (-17, 142, 34, 26) for look in girl.OWN["mouth"]})
BOXES.update({look: (-52, 92, 104, 56) for look in girl.OWN["lid"]})
ICON = 120


def include(name, words=""):
    return "{include:%s%s.svg%s}\n" % (GARMENT, name, words)


class Wardrobe:
    def __init__(self):
        self.drawn = {}
        self.icons = {}

    def slot(self, slot, cut, inside):
        """One slot's picture for one cut; what sticks out of the slot's window would be cut off."""
        x, y, w, h = BOXES[slot]
        left, top, wide, high = bounds(inside)
        if left < x - 1 or top < y - 1 or left + wide > x + w + 1 or top + high > y + h + 1:
            complaints.append("%s_%s reaches out of its window: %d %d %d %d" % (slot, cut, left, top, left + wide, top + high))
        self.drawn[slot, cut] = inside
        write(GARMENT + slot + ("_" + cut if cut else "") + ".svg", svg(BOXES[slot], inside))

    def icon(self, part, cut, inside, measure=None):
        """A square around the drawing, with room for the lines of the smallest."""
        x, y, w, h = bounds(measure or inside)
        side = max(w, h) * 1.04 + 6
        box = (x + w / 2 - side / 2, y + h / 2 - side / 2, side, side)
        write("%sicon_%s_%s.svg" % (GARMENT, part, cut), svg(box, inside, (ICON, ICON)))
        self.icons[part, cut] = (box, inside)

    def slots_icon(self, part, cut, slots, words=""):
        self.icon(
            part,
            cut,
            "".join(include(slot + "_" + cut, words) for slot in slots),
            "".join(self.drawn[slot, cut] for slot in slots),
        )


def draw_all():
    made = Wardrobe()
    for name, inside in cuts.MOTIFS.items():
        write(GARMENT + "motif/" + name + ".svg", svg((-10, -10, 20, 20), inside))
    made.slot("shadow", "", body.shadow())
    made.slot("body", "", body.trunk())
    made.slot("arms", "", body.arms())
    made.slot("fingers", "", body.fingers())
    made.slot("face", "", body.face())
    made.slot("eyes", "", body.eyes("8a6248", name="eye0"))
    made.slot("brows", "", body.brows())
    made.slot("smile", "", body.smile())
    made.slot("laugh", "", body.laugh())
    made.slot("gasp", "", body.gasp())
    for look in ("half", "shut", "glad"):
        made.slot(look, "", body.lids(look))
    made.slot("winking", "", body.lids("half", (1,)))
    made.slot("wink", "", body.lids("glad", (1,)))
    for slot in cuts.BEHIND:
        made.slot(slot, "none", "")

    def cuts_of(part):
        return ((cut, more[0]) for cut, more in cuts.CUTS[part].items())

    for cut, draw in (*cuts_of("wig"), ("base", hair.plain)):
        front, back = draw()
        made.slot("toufa11", cut, hair.named(back, "b"))
        made.slot("toufa01", cut, light.of_fringe(front) + hair.named(front, "f"))
        made.slots_icon("wig", cut, ("toufa11", "toufa01"), " shade=none")
    for part, slot in (
        ("head", "toushi01"),
        ("gaze", "yanjing01"),
        ("bag", "bao01"),
        ("ring", "huan01"),
        ("neck", "xianglian01"),
    ):
        for cut, draw in cuts_of(part):
            made.slot(slot, cut, draw())
            made.slots_icon(part, cut, (slot,))
    for cut, draw in (*cuts_of("dress"), ("base", clothes.plain)):
        drawn = dict(zip(("q24", "q19", "q26", "q30"), draw()))
        for slot, inside in drawn.items():
            made.slot(slot, cut, inside)
        if shadow := light.of_hem(drawn["q24"]):
            made.slot("shade", cut, shadow)
        if clothes.hides_hand(drawn["q26"]):
            complaints.append("q26_%s hides her hands: what she holds would float (see clothes.mouth)" % cut)
        made.slots_icon("dress", cut, [slot for slot in ("q30", "q24", "q19", "q26") if slot in drawn])
    for cut, draw in cuts_of("shoe"):
        one = draw()
        made.slot("xie01", cut, extras.defs("shoe") + one)
        made.slot("xie02", cut, extras.defs("shoe2") + flipped(one.replace("url(#shoe", "url(#shoe2")))
        made.icon("shoe", cut, include("xie02_" + cut) + include("xie01_" + cut), both_sides(one))
    for cut, draw in cuts_of("ear"):
        one = draw()
        made.slot("erhuan01", cut, both_sides(one))
        made.icon("ear", cut, at(-9, -2, one) + at(10, 3, one))
    return made


# From the back to the front; the words name the cut of each part.
SUIT = (
    ("q30", "back"),
    ("toufa11", "wig"),
    ("body", ""),
    ("xie01", "shoe"),
    ("xie02", "shoe"),
    ("shade", "low"),
    ("q24", "dress"),
    ("q19", "dress"),
    ("arms", ""),
    ("q26", "dress"),
    ("xianglian01", "neck"),
    ("face", ""),
    ("smile", ""),
    ("yanjing01", "gaze"),
    ("brows", ""),
    ("toufa01", "wig"),
    ("erhuan01", "ear"),
    ("toushi01", "head"),
    ("huan01", "ring"),
    ("bao01", "bag"),
    ("fingers", ""),
)


def suit_picture():
    inside = "".join(include(slot + ("_{%s}" % part if part else "")) for slot, part in SUIT)
    write(GARMENT + "suit.svg", svg((-140, -34, 280, 660), inside, (196, 462)))


def rules():
    part = dict(zip(("01", "02", "03", "04", "05", "06", "07", "08", "09"), PARTS))
    of_slot = {slot: word for slot, word in SUIT if word}
    plain = {
        "main": "f29a8c",
        "accent": "86b7e0",
        "trim": "fffaf4",
        "hair": "8a5a48",
        "eye": "8a6248",
        "tie": "86b7e0",
        "motif": "none",
        "flower": "daisy",
    }
    show = {
        "main": "f89cb2",
        "accent": "e26b88",
        "trim": "fff4ee",
        "hair": "b5694a",
        "eye": "6aa0d8",
        "tie": "e26b88",
        "motif": "heart",
        "flower": "blossom",
    }
    out = [
        {
            "match": "res/pic/dress/dressPic/base_000_{slot}.png",
            "use": ["suit/base"],
            "svg": GARMENT + "{slot}_base.svg",
        }
    ]
    for slot, word in of_slot.items():
        out.append(
            {
                "match": "res/pic/dress/dressPic/1{suit:2}{part:2}_%s.png" % slot,
                "use": ["suit/{suit}"],
                "svg": "%s%s_{%s}.svg" % (GARMENT, slot, word),
            }
        )
    for number, word in part.items():
        out.append(
            {
                "match": "res/pic/dress/dressIcon/1{suit:2}%s.png" % number,
                "use": ["suit/{suit}"],
                "svg": "%sicon_%s_{%s}.svg" % (GARMENT, word, word),
            }
        )
    out.append(
        {"match": "res/pic/dress/suitShowPic/10{suit:2}.png", "use": ["suit/{suit}"], "svg": GARMENT + "suit.svg"}
    )
    for name, word, cut in (
        ("hair", "wig", "tails"),
        ("toushi", "head", "bow"),
        ("eye", "gaze", "bright"),
        ("cloth", "dress", "flared"),
        ("shoes", "shoe", "buckles"),
        ("bag", "bag", "handbag"),
        ("circle", "ring", "hoop"),
        ("erhuan", "ear", "flowers"),
        ("xianglian", "neck", "pendant"),
    ):
        out.append(
            {
                "match": "res/pic/dress/icon/dressType_%s.png" % name,
                "use": ["suit/show"],
                "svg": "%sicon_%s_%s.svg" % (GARMENT, word, cut),
            }
        )
    sets = dict({"base": plain, "show": show}, **suits())
    for words in sets.values():
        great = "great_" + words.get("great", words["flower"])
        words["great"] = great if great in cuts.MOTIFS else words["flower"]
        behind = cuts.behind(words["dress"]) if "dress" in words else ()
        for word, slot in zip(("back", "low"), cuts.BEHIND):
            words[word] = words["dress"] if slot in behind else "none"
    # The game places a garment without opening its drawing, so the rule says how large all of them are.
    sizes = {slot: box[2:] for slot, box in BOXES.items()} | {"icon": (ICON, ICON)}
    for rule in out:
        if size := sizes.get(rule["svg"].removeprefix(GARMENT).split("_")[0]):
            rule["size"] = size
    lines = ",\n".join("      %s: %s" % (json.dumps(k), json.dumps(v)) for k, v in sets.items())
    text = (
        '{\n  "sets": {\n    "suit": {\n'
        + lines
        + '\n    }\n  },\n  "rules": [\n'
        + ",\n".join("    " + json.dumps(r) for r in out)
        + "\n  ]\n}\n"
    )
    write("res/art/rules/dress.json", text)


def draw():
    complaints.extend(twins())
    draw_all()
    suit_picture()
    rules()
    girl.write_skeleton(write, BOXES)
    # On the title she wears the first suit.
    write("res/spine/home/fengmian/girl.json", '{"like": "res/spine/person/pemtiora.json"}\n')
    write(
        "res/spine/home/fengmian/girl.atlas",
        "".join(
            "%s = %s%s.svg\n" % (name, GARMENT, name) for looks in girl.OWN.values() for name in looks if name != "eyes"
        )
        + "".join("p_%s = res/pic/dress/dressPic/10100_%s.png\n" % (slot, slot) for slot, word in SUIT if word),
    )
