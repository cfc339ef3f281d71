"""Draws the large pieces that daily games and events are played with, res/pic/play."""
import math

import festive as f
import things as t
from ink import *

WHEEL = (ROSE, HONEY, LEAF, SKY, LILAC, f.ORANGE)


def play(name, w, h, *items):
    save(f"pic/play/{name}.png", w, h, items)


def about_middle(name, w, h, *items):
    save(f"pic/play/{name}.png", w, h, items, (-w / 2, -h / 2, w, h))


def sector(r, half, fill, line=None, w=3, inner=0):
    """A slice of `half` degrees to each side of the top."""
    a = math.radians(half)
    x, y = math.sin(a), math.cos(a)
    return path(
        f"M{-inner * x:.1f} {-inner * y:.1f}L{-r * x:.1f} {-r * y:.1f}A{r} {r} 0 0 1 {r * x:.1f} {-r * y:.1f}L{inner * x:.1f} {-inner * y:.1f}Z",
        fill,
        line,
        w,
    )


def wheels():
    slices = [put(sector(226, 30, tone[1], "ffffff", 4), turn=60 * i) for i, tone in enumerate(WHEEL)]
    lamps = [
        circle(x, y, 9, "ffffff" if i % 2 else HONEY[0], HONEY[3], 2.5)
        for i, (x, y) in enumerate(around(24, 242, -90 + 7.5))
    ]
    about_middle(
        "wheel_6",
        530,
        530,
        circle(0, 4, 258, HONEY[3]),
        circle(0, 0, 256, f"{HONEY[0]}>{HONEY[1]}>{HONEY[2]}", HONEY[3], 5),
        circle(0, 0, 229, "fffdf6", HONEY[3], 4),
        slices,
        circle(0, 0, 224, None, "5d372b.12", 8),
        lamps,
    )
    about_middle("wheel_6_on", 530, 530, sector(222, 30, "fffbe0.55", HONEY[0], 7), sector(222, 30, None, "ffffff", 3))
    about_middle(
        "wheel_pointer",
        90,
        110,
        path("M0 48L-30 -14C-36 -50 36 -50 30 -14Z", f"{ROSE[1]}>{ROSE[2]}", "ffffff", 11),
        path("M0 48L-30 -14C-36 -50 36 -50 30 -14Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 4),
        circle(0, -16, 13, f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 3),
    )
    about_middle(
        "wheel_hub",
        180,
        180,
        circle(0, 5, 82, ROSE[3]),
        circle(0, 0, 82, "ffffff", ROSE[3], 4),
        circle(0, 0, 70, f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3),
        oval(0, -38, 44, 18, "ffffff.5>ffffff.05"),
    )
    # The dial of the coin bonus: from -40 to +40 degrees, richer towards the right.
    bounds, tones = (-40, -26, 5, 27, 40), (SKY, LEAF, HONEY, ROSE)
    zones = [
        put(sector(230, (b - a) / 2, f"{tone[0]}>{tone[1]}", "ffffff", 4, 120), turn=(a + b) / 2)
        for a, b, tone in zip(bounds, bounds[1:], tones)
    ]
    save(
        "pic/play/dial.png",
        380,
        200,
        [
            sector(244, 43, HONEY[3], HONEY[3], 8, 108),
            sector(242, 43, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 4, 110),
            zones,
        ],
        (-190, -254, 380, 200),
    )
    about_middle(
        "needle",
        44,
        240,
        path("M0 -114L13 80C13 100 -13 100 -13 80Z", f"{ROSE[1]}>{ROSE[2]}", "ffffff", 8),
        path("M0 -114L13 80C13 100 -13 100 -13 80Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3),
        circle(0, 82, 9, HONEY[0], HONEY[3], 3),
    )


def cards():
    play(
        "card_front",
        150,
        190,
        box(4, 8, 142, 178, 20, HONEY[3]),
        box(4, 4, 142, 178, 20, "ffffff>fff6e2", HONEY[3], 3),
        box(13, 13, 124, 160, 13, None, HONEY[1], 3),
        [put(t.blossom(9, ROSE, line=False), x, y) for x, y in ((27, 27), (123, 159))],
        [put(t.leaf(20), x, y, turn=turn) for x, y, turn in ((112, 30, 60), (38, 156, -120))],
    )
    play(
        "jigsaw_cover",
        120,
        120,
        box(1, 1, 118, 118, 8, f"{f.RED[0]}>{f.RED[1]}", f.RED[3], 2.5),
        put(f.puzzle(("ffe0da", "ffc0b8", "f99a90", f.RED[3])), 60, 58, 0.92),
    )
    play("box", 132, 132, put(t.chest(), 66, 70, 1.36))


def packets():
    """A red packet as large as a window, shut and open."""
    RED = f.RED
    ground = [box(8, 14, 304, 402, 30, RED[3]), box(8, 8, 304, 400, 30, f"{RED[1]}>{RED[2]}", RED[3], 5)]
    cloud = lambda x, y, s: put(
        path(
            "M-30 8C-44 8 -44 -10 -30 -10C-28 -26 -4 -26 0 -14C8 -24 30 -18 28 -4C40 -2 38 10 28 10Z",
            None,
            HONEY[1] + ".65",
            5,
        ),
        x,
        y,
        s,
    )
    pattern = [cloud(80, 330, 1), cloud(240, 300, 0.8), cloud(200, 370, 0.9), cloud(70, 260, 0.7)]
    play(
        "packet",
        320,
        420,
        ground,
        pattern,
        path(
            "M10 40C10 20 20 9 38 9L282 9C300 9 310 20 310 40L310 110C240 220 80 220 10 110Z",
            f"{RED[0]}>{RED[1]}",
            RED[3],
            5,
        ),
        circle(160, 186, 56, HONEY[3]),
        circle(160, 182, 54, f"{HONEY[0]}>{HONEY[1]}>{HONEY[2]}", HONEY[3], 5),
        letters("福", 64, 160, 206, RED[2], "fff6d8", 3, SERIF),
    )
    play(
        "packet_open",
        320,
        420,
        path("M14 120C80 10 240 10 306 120L306 160L14 160Z", f"{RED[2]}>{RED[3]}", RED[3], 5),
        box(36, 60, 248, 300, 18, "fffdf6>ffeecf", HONEY[3], 4),
        box(50, 74, 220, 272, 10, None, HONEY[1], 3),
        path(
            "M10 150C90 230 230 230 310 150L310 380C310 400 300 408 282 408L38 408C20 408 10 400 10 380Z",
            f"{RED[1]}>{RED[2]}",
            RED[3],
            5,
        ),
        pattern[:3],
        path("M12 152C90 232 230 232 308 152", None, HONEY[1], 5),
    )


def water():
    """The goldfish pond and other grounds of games."""
    rings = [
        oval(x, y, rx, ry, None, "ffffff.45", 4)
        for x, y, rx, ry in ((150, 120, 60, 26), (390, 220, 74, 32), (210, 290, 50, 22))
    ]
    pad = lambda x, y, s, turn: put(
        [
            path("M0 0L30 -18A36 36 0 1 0 34 12Z", f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3),
            path("M0 0L-24 -16M0 0L-30 8M0 0L-6 28M0 0L8 -30", None, LEAF[3] + ".5", 2.5),
        ],
        x,
        y,
        s,
        turn=turn,
    )
    stones = [
        oval(x, y, 24, 18, "f3ead9>d6c8b2", ASH[3], 3)
        for x, y in [
            (270 + 243 * math.cos(a / 26 * math.tau), 192 + 170 * math.sin(a / 26 * math.tau)) for a in range(26)
        ]
    ]
    play(
        "pond",
        540,
        384,
        oval(270, 192, 250, 172, ASH[3]),
        oval(270, 192, 242, 164, "a5e3f2>5fbfe0>43a6d0"),
        rings,
        pad(96, 240, 1.1, 20),
        pad(430, 110, 0.9, 160),
        pad(330, 320, 0.8, -60),
        put(t.blossom(19, ROSE), 112, 222),
        stones,
    )
    play(
        "shutter",
        420,
        300,
        box(4, 4, 412, 292, 14, f"{LILAC[0]}>{LILAC[1]}", LILAC[3], 4),
        path("".join(f"M10 {y}L410 {y}" for y in range(40, 290, 36)), None, LILAC[3] + ".45", 4),
        path("".join(f"M14 {y + 5}L406 {y + 5}" for y in range(40, 290, 36)), None, "ffffff.55", 3),
        circle(210, 150, 62, "fffdf6", LILAC[3], 4),
        put(t.mark("?", 96, LILAC), 210, 150),
        box(160, 268, 100, 18, 9, f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 3),
    )
    play(
        "mound",
        230,
        76,
        path("M6 66C20 34 62 14 112 12C166 10 212 34 224 66C190 76 40 76 6 66Z", "c48a5e>96603f", "6b4028", 4),
        [oval(x, y, 13, 8, "d9a47a", "8a5a38", 2) for x, y in ((64, 44), (150, 36), (112, 58), (186, 56), (34, 60))],
        [
            put(t.leaf(26), x, y, turn=turn)
            for x, y, turn in ((24, 64, -50), (30, 66, -10), (206, 64, 50), (198, 66, 12))
        ],
    )
    circle_of = [
        circle(0, 0, 140, "ece0fa.8", LILAC[2], 5),
        circle(0, 0, 122, None, LILAC[1], 3),
        [
            put(t.leaf(58, ("ffffff", "f6effd", "e6d8f8", LILAC[1]), 0.3), x, y, turn=60 * i)
            for i, (x, y) in enumerate(around(6, 56))
        ],
        [put(t.star(13), x, y) for x, y in around(6, 128, -60)],
        circle(0, 0, 58, "fffdf6.9", LILAC[2], 3),
    ]
    about_middle("magic", 320, 320, circle_of)
    RED = f.RED
    legs = [
        [box(x, 30, 26, 46, 10, f"{RED[1]}>{RED[2]}", RED[3], 4), box(x - 3, 62, 32, 18, 8, HONEY[1], HONEY[3], 3)]
        for x in (-74, -34, 42, 80)
    ]
    body = [
        path(
            "M-100 20C-100 -50 90 -60 116 0C126 40 80 50 0 50C-70 50 -100 46 -100 20Z", f"{RED[1]}>{RED[2]}", RED[3], 5
        ),
        path("M-84 26Q-66 46 -48 28Q-30 48 -12 30Q6 48 24 30Q42 48 60 30Q78 44 96 26", None, HONEY[1], 9),
        [circle(x, y, 9, HONEY[0], HONEY[3], 2.5) for x, y in ((-30, -18), (14, -26), (58, -18))],
    ]
    about_middle(
        "lion",
        370,
        230,
        put([put(t.leaf(h, RED, 0.3), 112, 0, turn=turn) for h, turn in ((60, 20), (66, 60), (52, 96))]),
        legs,
        body,
        put(f.lion(), -92, -24, 1.55),
    )


def draw():
    for step in (wheels, cards, packets, water):
        step()
