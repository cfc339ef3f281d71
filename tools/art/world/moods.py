"""Draws what a season changes in the interface kit: its palette and a few ornaments over the same pieces.

`res/art/mood/PIECE.svg` is the template that takes the place of `res/pic/ui/PIECE.png` in every layout with a "mood". In it the
mood's "leaf" is frame and tabs, its "rose" ribbon, close button and the buttons that are pink elsewhere.
"""
import json

import festive as f
import kit
import things as t
from ink import *

# frame and tabs; ribbon and buttons; paper and its deeper edge; ornaments: of the lower corners, of the ribbon's crown and ends
MOODS = {
    "spring": (
        ("fff0b8", "ffcb57", "eda42f", "a8661a"),
        ("ffc4b8", "f4736a", "d9443f", "9c2a2a"),
        ("fffaf0", "ffeecf"),
        f.plum(30),
        f.lantern(),
        f.plum(30),
    ),
    "may": (
        ("e6f8bb", "aadc66", "76ba45", "4a872f"),
        ("ffe2da", "ffa294", "f0776c", "b3463f"),
        ("fffdf2", "f3f8d8"),
        t.daisy(34),
        t.daisy(40),
        t.daisy(30),
    ),
    "boat": (
        ("ecf6c2", "bcd76e", "8ab043", "5a7a26"),
        ("c8eec9", "74c083", "439a67", "296b4a"),
        ("fcfff0", "eff5d4"),
        f.bamboo(),
        f.zongzi(),
        put(t.leaf(60, f.BAMBOO, 0.26), 0, 26),
    ),
    "summer": (
        f.SEA,
        ("ffe2d4", "ffa28c", "f27863", "b3463a"),
        ("fbffff", "e2f6f6"),
        f.shell(),
        f.starfish(),
        f.shell(),
    ),
    "autumn": (
        f.CARAMEL,
        ("ffdccb", "f0906c", "d0623f", "8f3a22"),
        ("fffaf0", "fdebcf"),
        f.maple(),
        f.mooncake(),
        f.maple(),
    ),
    "halloween": (
        ("e6d8f8", "ac8edb", "7d5fb8", "503a85"),
        ("ffe2b8", "ffab52", "ee7c28", "a04612"),
        ("fffaf6", "f3e6f7"),
        f.pumpkin(),
        f.pumpkin(),
        f.bat(),
    ),
    "christmas": (
        ("cfeed6", "74bd8f", "429367", "256546"),
        ("ffd5d5", "f17f85", "d34c57", "962a38"),
        ("fbfeff", "e6f3f6"),
        f.holly(),
        f.holly(),
        f.snowflake(),
    ),
    "shop": (("ffe6ee", "ffbacd", "f48ba8", "b4506e"), ROSE, ("fffafa", "fff0ee"), f.bow(), f.bow(), t.heart(34)),
    "daily": (("fff4d2", "ffdc90", "f6bc58", "ad7424"), ROSE, ("fffcf2", "fff2d8"), t.star(36), f.sun(), t.star(34)),
    "breeding": (
        ("efe4fb", "cbb2ec", "a284d4", "6c4fa3"),
        ("d8f5e4", "8cd6b2", "55b08a", "2f7558"),
        ("fdfbff", "f1ebfa"),
        t.blossom(34, LILAC),
        put(t.sprout(84), 0, 36),
        t.blossom(30, LILAC),
    ),
}
AIR = {
    "spring": "petals",
    "boat": "bamboo",
    "summer": "bubbles",
    "autumn": "maple",
    "halloween": "stars",
    "christmas": "snow",
    "shop": "stars",
    "daily": "blossoms",
    "breeding": "stars",
}
LEAVES = tuple("{leaf%s}" % part for part in ("Light", "", "Deep", "Line"))
ROSES = tuple("{rose%s}" % part for part in ("Light", "", "Deep", "Line"))


def piece(name, w, h, *items, view=None):
    template(f"mood/{name}", w, h, items, view)


def ornament(which, x, y, scale=1.0, turn=0, flip=False):
    size = f"{-scale if flip else scale} {scale}"
    return Raw(
        f'<g transform="translate({x} {y}) rotate({turn}) scale({size})">{{include:res/art/mood/{which}_{{mood}}.svg}}</g>'
    )


def ornaments():
    for name, (*_, corner, crown, end) in MOODS.items():
        for which, thing in (("corner", corner), ("crown", crown), ("end", end)):
            template(f"mood/{which}_{name}", 96, 96, thing, (-48, -48, 96, 96))


def pieces():
    piece(
        "panel",
        200,
        200,
        *kit.soft(7, 10, 186, 184, 38),
        box(7, 10, 186, 182, 38, LEAVES[3]),
        box(7, 6, 186, 182, 38, f"{LEAVES[0]}>{LEAVES[1]}", LEAVES[3], 3),
        box(17, 16, 166, 162, 29, "{paper}>{paperDeep}", LEAVES[2], 2.5),
        box(22.5, 21.5, 155, 151, 24, None, "{leafLight}", 2),
        ornament("corner", 32, 167, 0.56, -14),
        ornament("corner", 168, 167, 0.56, 14, True),
    )
    piece("corner", 54, 54, ornament("corner", 27, 27, 0.56))
    piece(
        "decor",
        230,
        150,
        ornament("corner", 50, 98, 0.9, -14),
        ornament("end", 182, 104, 0.8, 16),
        ornament("crown", 116, 80, 1.35),
    )
    tail = [
        path("M70 68L6 68L24 96L6 124L70 124Z", f"{ROSES[2]}>{ROSES[3]}", ROSES[3], 3),
        path("M48 114L78 114L78 128Z", ROSES[3]),
    ]
    # Higher than the plain ribbon, with the same middle: there is room for the whole crown on its upper edge.
    piece(
        "title",
        400,
        200,
        ornament("crown", 200, 24, 0.72),
        tail,
        put(tail, 400, 0, flip=True),
        box(46, 50, 308, 66, 14, ROSES[3]),
        box(46, 46, 308, 66, 14, f"{ROSES[1]}>{ROSES[2]}", ROSES[3], 3),
        path("M60 54L340 54", None, ROSES[0] + ".8", 4),
        path("M62 104L338 104", None, ROSES[0] + ".55", 2),
        ornament("end", 56, 66, 0.5, -12),
        ornament("end", 344, 66, 0.5, 12, True),
        view=(0, -12, 400, 200),
    )
    piece("btn_pink", 200, 76, kit.pill(200, 76, ROSES))
    piece("btn_s_pink", 131, 54, kit.pill(131, 54, ROSES))
    piece("btn_l_pink", 270, 92, kit.pill(270, 92, ROSES))
    piece("round_pink", 84, 84, kit.rounded(84, ROSES))
    piece("btn_close", 68, 68, kit.rounded(68, ROSES, kit.sign("M-15 -15L15 15M15 -15L-15 15", ROSES)))
    kit.tabs(piece, LEAVES, ROSES, ("{paper}", "{paperDeep}"))
    kit.card_back(piece, ROSES, ornament("crown", 75, 93, 0.62))
    kit.stages(piece, LEAVES, ROSES, ("{paper}", "{paperDeep}"))
    piece(
        "card",
        80,
        80,
        box(3, 6, 74, 72, 18, LEAVES[2]),
        box(3, 3, 74, 71, 18, "{paper+60}>{paperDeep}", LEAVES[2], 2.5),
        path("M20 8L60 8", None, "ffffff.8", 3),
    )
    piece(
        "card_pink",
        80,
        80,
        box(3, 6, 74, 72, 18, ROSES[1]),
        box(3, 3, 74, 71, 18, "{roseLight+70}>{roseLight+10}", ROSES[1], 2.5),
        path("M20 8L60 8", None, "ffffff.8", 3),
    )
    piece(
        "panel_inner",
        80,
        80,
        box(2, 2, 76, 76, 20, "{leafLight-12}"),
        box(2, 5, 76, 73, 19, "{paperDeep-8}>{paperDeep+10}"),
        box(2, 2, 76, 76, 20, None, "{leaf+20}", 2),
    )
    piece("line", 200, 8, path("M8 4L70 4M130 4L192 4", None, "{leaf}", 3), path("M70 4L130 4", None, "{leaf}", 3))


def rules():
    moods = {}
    for name, (leaf, rose, paper, *_) in MOODS.items():
        words = {
            tone + part: colour
            for tone, colours in (("leaf", leaf), ("rose", rose))
            for part, colour in zip(("Light", "", "Deep", "Line"), colours)
        }
        moods[name] = words | {"paper": paper[0], "paperDeep": paper[1], "air": AIR.get(name, "blossoms")}
    lines = ",\n".join(f"      {json.dumps(name)}: {json.dumps(words)}" for name, words in moods.items())
    write(
        "res/art/rules/moods.json",
        '{\n  "sets": {\n    "mood": {\n' + lines + '\n    }\n  },\n  "rules": [\n'
        '    {"match": "res/pic/mood/{mood}/{piece}.png", "use": ["mood/{mood}"], "svg": "res/art/mood/{piece}.svg"}\n  ]\n}\n',
    )


def draw():
    for step in (ornaments, pieces, rules):
        step()
