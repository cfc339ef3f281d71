"""Draws the gardens (rooms.py the dressing rooms): 720 wide and at least 1400 high, centred on the screen.

A screen of 640 x 960 shows the middle, so whatever matters lies between 220 and 1180. On a wide screen the picture goes on
with mirrored copies of itself, so that what reaches its sides must do so at a right angle. Large areas are painted once: every
layer over the whole picture costs as much as a hundred icons.
"""
import math
import random

import festive as f
import things as t
from ink import *

W, H = 720, 1400


def crown(spots, tone, line=True):
    leaves = [circle(x, y, r, tone[1]) for x, y, r in spots]
    light = [circle(x - r * 0.18, y - r * 0.22, r * 0.68, f"{tone[0]}.5") for x, y, r in spots]
    return (outlined(leaves, tone[3], 3) if line else leaves) + light


def round_tree(tone=LEAF, fruit=None):
    """Stands on its origin, some 190 high."""
    spots = [(0, -150, 40), (-36, -118, 36), (36, -118, 36), (-14, -96, 38), (18, -98, 36)]
    fruits = (
        [
            circle(x, y, 7, fruit[1], fruit[3], 2)
            for x, y in ((-34, -110), (-2, -140), (30, -122), (6, -100), (-16, -84), (44, -100))
        ]
        if fruit
        else None
    )
    return [
        path("M-9 0C-5 -20 -6 -50 -10 -74L10 -74C6 -50 5 -20 10 0Z", f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 3),
        crown(spots, tone),
        fruits,
    ]


def fir(tone=("a8d8b4", "6fb58a", "4c936c", "356f52"), snow=False):
    layer = lambda y, w, h: path(
        f"M0 {y}C{-w * .5:.0f} {y + h * .7:.0f} {-w * .8:.0f} {y + h * .9:.0f} {-w} {y + h}Q0 {y + h + 14} {w} {y + h}C{w * .8:.0f} {y + h * .9:.0f} {w * .5:.0f} {y + h * .7:.0f} 0 {y}Z",
        f"{tone[1]}>{tone[2]}",
        tone[3],
        3,
    )
    cap = lambda y, w, h: path(
        f"M0 {y}C{-w * .4:.0f} {y + h * .6:.0f} {-w * .6:.0f} {y + h * .6:.0f} {-w * .72:.0f} {y + h * .78:.0f}Q{-w * .4:.0f} {y + h * .72:.0f} {-w * .3:.0f} {y + h * .95:.0f}Q0 {y + h * .68:.0f} {w * .25:.0f} {y + h * .92:.0f}Q{w * .5:.0f} {y + h * .7:.0f} {w * .72:.0f} {y + h * .78:.0f}C{w * .6:.0f} {y + h * .6:.0f} {w * .4:.0f} {y + h * .6:.0f} 0 {y}Z",
        "ffffff",
    )
    rows = ((-88, 56, 66), (-130, 46, 62), (-170, 34, 56))
    return [box(-8, -24, 16, 26, 3, WOOD[2], WOOD[3]), [[layer(*row), cap(*row) if snow else None] for row in rows]]


def bush(tone=LEAF, flowers=None, seed=1):
    dice = random.Random(seed)
    spots = [(-46, -20, 26), (46, -20, 26), (-20, -36, 32), (22, -34, 30), (0, -18, 32)]
    dots = (
        [put(t.blossom(9, flowers, line=False), dice.randint(-56, 56), dice.randint(-52, -8)) for _ in range(7)]
        if flowers
        else None
    )
    return [crown(spots, tone), dots]


def cottage(roof=ROSE, snow=False):
    return [
        box(-70, -86, 140, 88, 6, "fffaf0>fbe6c8", WOOD[3], 3.5),
        path("M-92 -74L-54 -146L54 -146L92 -74Z", "ffffff>e4f1fb" if snow else f"{roof[1]}>{roof[2]}", roof[3], 3.5),
        None if snow else path("M-68 -92L68 -92M-58 -110L58 -110M-50 -128L50 -128", None, roof[3] + ".3", 3),
        box(28, -172, 20, 34, 3, "e8b58f", WOOD[3], 3),
        path("M-18 2L-18 -38C-18 -58 18 -58 18 -38L18 2Z", f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 3),
        circle(10, -22, 3, HONEY[0]),
        [
            [
                box(x, -58, 26, 26, 8, "cfeefb", WOOD[3], 3),
                path(f"M{x + 13} -58L{x + 13} -32M{x} -45L{x + 26} -45", None, "ffffff", 2.5),
                box(x - 3, -32, 32, 8, 3, WOOD[1], WOOD[3], 2.5),
                [circle(x + 3 + 9 * i, -35, 5, tone[1], tone[3], 1.5) for i, tone in enumerate((ROSE, HONEY, LILAC))],
            ]
            for x in (-57, 31)
        ],
    ]


def fence(x0, x1, y, paint=("ffffff", "f3e4d2", "c9a583")):
    rails = [
        box(x0, y - 26, x1 - x0, 8, 3, paint[1], paint[2], 2),
        box(x0, y - 10, x1 - x0, 8, 3, paint[1], paint[2], 2),
    ]
    return rails + [
        path(f"M{x} {y + 6}L{x} {y - 34}L{x + 8} {y - 43}L{x + 16} {y - 34}L{x + 16} {y + 6}Z", paint[0], paint[2], 2.2)
        for x in range(x0, x1 - 14, 30)
    ]


def tufts(dice, area, count, colour, flowers=()):
    """Grass and small flowers, scattered but never the same twice."""
    out, (x0, y0, x1, y1) = [], area
    blades = ""
    for _ in range(count):
        x, y = dice.randint(x0, x1), dice.randint(y0, y1)
        blades += f"M{x - 7} {y - 9}Q{x - 3} {y - 4} {x} {y}Q{x} {y - 8} {x + 1} {y - 13}M{x} {y}Q{x + 4} {y - 5} {x + 8} {y - 8}"
    out.append(path(blades, None, colour, 3))
    for i in range(count // 3 if flowers else 0):
        tone = flowers[i % len(flowers)]
        out.append(
            put(
                [*[circle(dx, dy, 3.6, tone[1]) for dx, dy in around(5, 4.6)], circle(0, 0, 2.4, HONEY[0])],
                dice.randint(x0, x1),
                dice.randint(y0, y1),
            )
        )
    return out


def cloud():
    return [
        circle(-58, 6, 26, "ffffff"),
        circle(-24, -12, 36, "ffffff"),
        circle(24, -6, 32, "ffffff"),
        circle(58, 8, 24, "ffffff"),
        box(-70, 6, 140, 27, 13.5, "ffffff"),
        path("M-60 28L56 28", None, "cfe6f5.7", 6),
    ]


def corner_flowers(h, tones=(ROSE, HONEY, LILAC, SKY), leaf=LEAF):
    out = []
    for side in (0, 1):
        items = [
            [put(t.leaf(110, leaf, 0.3), x, h + 6, turn=turn) for x, turn in ((20, -6), (60, 26), (96, 52))],
            put(t.blossom(40, tones[0]), 44, h - 74, turn=10),
            put(t.blossom(26, tones[2 - side]), 10, h - 130),
            put(t.daisy(26), 104, h - 42),
        ]
        out.append(put(items, W if side else 0, 0, flip=bool(side)))
    return out


def village(y, snow=False):
    """What stands along the garden's fence; the meadow's edge lies between the first and the second part."""
    trees = (
        [
            put(fir(snow=True), 640, y + 6, 1.05),
            put(fir(snow=True), 560, y - 2, 0.75),
            put(fir(snow=True), 60, y + 4, 0.9),
        ]
        if snow
        else [
            put(round_tree(fruit=ROSE), 636, y + 8),
            put(round_tree(("e4f3b8", "b3dc7e", "8cc765", "5d9743")), 548, y, 0.72),
            put(round_tree(("ffe3ea", "ffc0d0", "f799ae", "c9748c")), 52, y + 6, 0.95),
        ]
    )
    hedge = bush(("ffffff", "e8f4fb", "cfe4f2", "9dbfd8")) if snow else bush(LEAF, ROSE)
    return [trees, put(cottage(snow=snow), 218, y + 6, 0.92)], [
        put(hedge, 400, y + 14, 0.8),
        fence(-10, 172, y + 34),
        fence(262, 730, y + 34),
    ]


def field(
    h=H,
    sky="8fd3f5>e3f6fd",
    grass="bfe486>93c962",
    line="7fb850",
    hills=("cdeaa6", "addb86"),
    snow=False,
    horizon=330,
    corners=True,
):
    """The garden's ground: sky, hills, a cottage behind a fence, and a wide meadow for the plots."""
    dice = random.Random(7)
    y = horizon
    behind, before = village(y, snow)
    return [
        box(0, 0, W, y + 10, 0, sky),
        None if snow else [circle(560, 110, 44, "fff3b8"), circle(560, 110, 62, "fff3b8.35")],
        put(cloud(), 170, 120, 0.9),
        put(cloud(), 470, 200, 0.6),
        path(
            f"M0 {y + 10}L0 {y - 70}C80 {y - 130} 180 {y - 110} 280 {y - 60}C380 {y - 120} 520 {y - 130} 720 {y - 50}L720 {y + 10}Z",
            hills[0],
        ),
        path(
            f"M0 {y + 10}L0 {y - 24}C120 {y - 70} 260 {y - 40} 360 {y - 18}C460 {y - 60} 600 {y - 50} 720 {y - 20}L720 {y + 10}Z",
            hills[1],
        ),
        behind,
        path(f"M0 {h}L0 {y + 4}C200 {y - 10} 520 {y - 10} 720 {y + 4}L720 {h}Z", grass),
        before,
        path(
            f"M196 {y + 2}C180 {y + 60} 120 {y + 90} 60 {y + 170}L250 {y + 170}C250 {y + 100} 246 {y + 50} 240 {y + 2}Z",
            "fff1d0.6>fff1d0.5>fff1d0.0",
        ),
        drifts(h, y)
        if snow
        else [oval(x, yy, rx, ry, "ffffff.13") for x, yy, rx, ry in ((180, y + 300, 220, 70), (560, y + 560, 190, 60))],
        tufts(
            dice,
            (20, y + 80, 700, h - 30),
            20 if snow else 46,
            line,
            () if snow else (("", "ffffff"), ("", ROSE[1]), ("", HONEY[1]), ("", LILAC[1])),
        ),
        corner_flowers(h) if corners and not snow else None,
        [put(bush(("ffffff", "f2f9fe", "dcebf6", "9dbfd8")), x, h, 1.8) for x in (40, 680)]
        if corners and snow
        else None,
    ]


def drifts(h, y):
    """Snow that the wind has heaped: soft ridges, bright above and blue below, and the tracks of somebody small."""
    ridge = lambda x, yy, wide, high: [
        path(
            f"M{x - wide} {yy}C{x - wide * .5:.0f} {yy - high} {x - wide * .1:.0f} {yy - high} {x + wide * .2:.0f} {yy - high * .5:.0f}C{x + wide * .5:.0f} {yy - high * .2:.0f} {x + wide * .8:.0f} {yy - high * .3:.0f} {x + wide} {yy}C{x + wide * .4:.0f} {yy + high * .7:.0f} {x - wide * .5:.0f} {yy + high * .6:.0f} {x - wide} {yy}Z",
            "ffffff>d5e5f5.9>b9d1ea.0",
        )
    ]
    steps, side = "", 1
    for i in range(44):
        at = i / 43
        x = 222 + 134 * min(1, at * 3) + 22 * math.sin(at * 14) + (at > 0.72) * (at - 0.72) * 700
        side = -side
        steps += f"M{x + 7 * side:.0f} {y + 50 + at * (h - y - 330):.0f}l1 5"
    return [
        [
            ridge(x, y + down, wide, high)
            for x, down, wide, high in (
                (150, 150, 250, 40),
                (590, 290, 260, 46),
                (170, 440, 270, 50),
                (560, 590, 280, 54),
                (200, 740, 300, 56),
                (570, 900, 300, 60),
            )
        ],
        path(steps, None, "8fb0d4.75", 8),
    ]


def winter_guests():
    """What stands at the sides of the snow garden's plots, clear of the HUD."""
    berries = [
        bush(("a8d8b4", "6fb58a", "4c936c", "356f52")),
        path(
            "M-52 -36C-46 -58 -28 -52 -20 -66C-6 -74 10 -70 20 -64C36 -60 48 -52 52 -36C38 -46 30 -34 18 -42C6 -50 -4 -36 -16 -44C-28 -50 -38 -34 -52 -36Z",
            "ffffff",
        ),
        [
            circle(x, yy, 6, "f0696f", "a82f4a", 2)
            for x, yy in ((-50, -18), (-28, -24), (-8, -14), (14, -26), (34, -14), (56, -20))
        ],
    ]
    return [
        put(fir(snow=True), 60, 850, 0.92),
        put(fir(snow=True), 114, 866, 0.6),
        put(f.snowman(), 84, 946, 0.95),
        put(fir(snow=True), 668, 800, 0.9),
        put(berries, 640, 900, 0.75),
        put(fir(snow=True), 56, 1290, 1.1),
        put(fir(snow=True), 664, 1300, 1.2),
        put(fir(snow=True), 598, 1316, 0.75),
    ]


def greenhouse(h=H, corners=True):
    """Scene 1003: indoors, a glass wall above a floor of warm tiles."""
    y = 372
    panes = [box(x, 60, 108, y - 120, 14, "d9f3fb>f1fbe6", "a9cdb0", 4) for x in range(12, 700, 118)]
    frame = box(0, 0, W, y, 0, "eef6dc>dcecc0")
    shelf = [
        box(0, y - 44, W, 16, 4, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3),
        [put(t.pot(), x, y - 84, 0.9) for x in (70, 650)],
        put(t.watering(), 186, y - 76, 0.8),
        [put(t.bag(), x, y - 78, 0.72) for x in (500, 566)],
        put(t.pot(), 420, y - 80, 0.78),
    ]
    vines = [
        [
            path(f"M{x} 0C{x - 16} 30 {x + 14} 60 {x} {length}", None, LEAF[3], 4),
            [put(t.leaf(24, LEAF, 0.42), x, yy, turn=turn) for yy, turn in zip(range(14, length, 18), (70, -70) * 9)],
            put(t.blossom(12, tone), x, length),
        ]
        for x, length, tone in (
            (30, 150, ROSE),
            (78, 86, HONEY),
            (148, 54, ROSE),
            (566, 60, LILAC),
            (640, 96, ROSE),
            (694, 160, HONEY),
        )
    ]
    grout = boards(y, h, 40)
    return [
        frame,
        panes,
        put(round_tree(), 130, y - 58, 0.7, opacity=0.45),
        put(round_tree(), 590, y - 58, 0.8, opacity=0.45),
        box(0, y, W, h - y, 0, "f7dcb2>e9bf8c"),
        path(grout, None, "d9a873.55", 4),
        shelf,
        vines,
        [path(f"M{x} {y}L{x + 90} {y}L{x + 330} {h}L{x + 130} {h}Z", "ffffff.12") for x in (60, 300)],
        corner_flowers(h) if corners else None,
    ]


def shore(h=H, corners=True):
    """Scene 1004's ground: a terrace by the lake, clear above, where the lake's two pictures lie behind it."""
    dice = random.Random(4)
    y = 392
    return [
        path(
            f"M0 {h}L0 {y}C110 {y - 26} 240 {y + 24} 372 {y + 8}C520 {y - 10} 610 {y - 30} 720 {y - 6}L720 {h}Z",
            "f9e6b4>cfe08e>9ccb68",
        ),
        path(
            f"M0 {y + 3}C110 {y - 23} 240 {y + 27} 372 {y + 11}C520 {y - 7} 610 {y - 27} 720 {y - 3}",
            None,
            "ffffff.8",
            8,
        ),
        [
            put([oval(0, 0, 20, 10, "e9d3b0", "bb9a72", 2.5), shell], x, yy)
            for x, yy, shell in ((100, y + 34, None), (500, y + 30, None), (130, y + 44, None))
        ],
        put(round_tree(("e4f3b8", "b3dc7e", "8cc765", "5d9743"), HONEY), 652, y + 40, 1.1),
        put(bush(LEAF, ROSE), 70, y + 36, 0.9),
        [oval(x, yy, rx, ry, "ffffff.13") for x, yy, rx, ry in ((180, y + 330, 220, 70), (560, y + 590, 190, 60))],
        tufts(dice, (20, y + 110, 700, h - 30), 44, "86b553", (("", "ffffff"), ("", SKY[1]), ("", ROSE[1]))),
        corner_flowers(h, (SKY, HONEY, LILAC, ROSE)) if corners else None,
    ]


def lake():
    """Behind the terrace: evening sky and water. Boats cross at about 300 from the top."""
    ripples = "".join(
        f"M{x} {yy}q14 -6 28 0t28 0"
        for x, yy in ((40, 330), (180, 352), (300, 324), (430, 360), (560, 332), (90, 376), (640, 372), (350, 388))
    )
    return [
        box(0, 0, W, 290, 0, "a9c8f5>f8cfdc>ffe6b8"),
        circle(500, 216, 44, "fff6d0"),
        circle(500, 216, 74, "fff6d0.4"),
        put(cloud(), 150, 110, 0.8),
        put(cloud(), 610, 70, 0.55),
        box(0, 284, W, 200, 0, "a9dcf0>6fb8dd"),
        path("M440 300L560 300M456 316L544 316M470 332L530 332", None, "fff3c8.8", 5),
        path(ripples, None, "ffffff.75", 4),
    ]


def isles():
    return [
        path("M-10 296C40 244 110 236 170 262C200 274 230 286 250 296Z", "b5cf9a", "8fae7c", 3),
        put(cottage(LILAC), 96, 262, 0.5),
        put(round_tree(), 166, 276, 0.4),
        path("M580 296C620 262 680 250 730 258L730 296Z", "b5cf9a", "8fae7c", 3),
        box(664, 168, 24, 96, 4, "fffaf0", ROSE[3], 3),
        path("M664 196L688 196M664 222L688 222M664 248L688 248", None, ROSE[1], 9),
        path("M658 168L676 148L694 168Z", ROSE[2], ROSE[3], 3),
    ]


def boat():
    return [
        path("M0 -64L0 4", None, WOOD[3], 6),
        path("M4 -62C34 -46 40 -24 42 -10L4 -10Z", "ffffff>ffe9ee", ROSE[3], 3),
        path("M-4 -54C-24 -40 -28 -24 -30 -10L-4 -10Z", f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 3),
        path("M-46 0L48 0C44 18 34 26 24 26L-24 26C-34 26 -42 18 -46 0Z", f"{WOOD[0]}>{WOOD[2]}", WOOD[3], 3.5),
        path("M-50 27q12 -6 25 0t25 0t25 0t25 0", None, "ffffff.85", 5),
    ]


def garland(trim):
    flags = [(x, 205 + 46 * (1 - ((x - 360) / 360) ** 2)) for x in range(40, 700, 64)]
    return [
        path("M-10 205Q360 297 730 205", None, WOOD[2], 4),
        [
            put(poly([(-20, 0), (20, 0), (0, 36)], 5, f"{tone[0]}>{tone[1]}", tone[3], 2.5), x, y - 2)
            for (x, y), tone in zip(flags, (trim, HONEY, SKY, ROSE, LEAF, LILAC) * 2)
        ],
    ]


def boards(y, h, first):
    """A floor's lines: boards that lie across the room, broader towards the viewer."""
    d, deep, odd = "", first, False
    while y < h:
        d += f"M0 {y:.0f}L720 {y:.0f}" + "".join(
            f"M{x:.0f} {y:.0f}L{x:.0f} {min(y + deep, h):.0f}" for x in ((120, 360, 600) if odd else (0, 240, 480, 720))
        )
        y, deep, odd = y + deep, deep * 1.16, not odd
    return d


def icon(items, top):
    """A scene as a framed picture, from `top` downwards."""
    frame = path(
        "M0 0L640 0L640 640L0 640ZM60 30C40 30 30 40 30 60L30 580C30 600 40 610 60 610L580 610C600 610 610 600 610 580L610 60C610 40 600 30 580 30Z",
        "fffaf0",
    )
    return [
        put(items, -40, -top),
        frame,
        box(30, 30, 580, 580, 36, None, "c9966b", 9),
        box(5, 5, 630, 630, 12, None, "e2b988", 9),
    ]


def draw():
    """Gardens carry the numbers of their scenes. The HUD stands in their lower corners."""
    gardens = {
        "1001": field(corners=False),
        "1002": [
            field(
                corners=False,
                sky="b9d6f0>eef7fd",
                grass="f6fbff>c6dcef",
                line="a3c3dd",
                hills=("dcebf7", "edf6fc"),
                snow=True,
            ),
            winter_guests(),
        ],
        "1003": greenhouse(corners=False),
        "1004": shore(corners=False),
    }
    for name, items in gardens.items():
        save(f"pic/land/scene_{name}.png", W, H, items)
        behind = [lake(), isles()] if name == "1004" else []
        save(f"pic/land/scene_{name}_icon.png", 200, 200, icon([behind, items], 0), (0, 0, 640, 640))
    save("pic/land/scene_1001_front.png", W, 250, village(330), (0, 130, W, 250))
    save("pic/land/bg_1.png", W, H, lake())
    save("pic/land/bg_2.png", W, H, isles())
    save("pic/land/chuan.png", 110, 100, put(boat(), 55, 68))
    save("pic/land/yunduo.png", 180, 90, put(cloud(), 90, 50))
    bed = lambda soil, edge: [
        path(
            "M40 20L180 20C200 20 214 40 216 62C218 88 204 104 182 104L38 104C16 104 2 88 4 62C6 40 20 20 40 20Z",
            "5d372b.2",
        ),
        path(
            "M42 8L178 8C198 8 210 28 212 52C214 78 202 94 180 94L40 94C18 94 6 78 8 52C10 28 22 8 42 8Z",
            edge[1],
            edge[3],
            3.5,
        ),
        path(
            "M46 16L174 16C190 16 201 32 203 52C204 72 196 82 178 82L42 82C24 82 16 72 17 52C19 32 30 16 46 16Z",
            soil,
            "8a5636",
            2.5,
        ),
    ]
    rows = [
        path(f"M{36 - i * 4} {32 + i * 17}Q110 {26 + i * 17} {184 + i * 4} {32 + i * 17}", None, "7a4b3a.45", 6)
        for i in range(3)
    ] + [
        path(f"M{40 - i * 4} {28 + i * 17}Q110 {22 + i * 17} {180 + i * 4} {28 + i * 17}", None, "d9a47a.6", 3)
        for i in range(3)
    ]
    save("pic/land/landItemBg_2.png", 220, 110, [bed("b87d55>96603f", LEAF), rows])
    sign = [
        box(-5, -8, 10, 42, 3, WOOD[1], WOOD[3], 3),
        box(-32, -44, 64, 42, 8, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3.5),
        put(t.lock(), 0, -23, 0.34),
    ]
    save(
        "pic/land/landItemBg_1.png",
        220,
        110,
        [
            bed("cfc49a>b3a87c", ("d9d9a8", "b9c283", "98a566", "74824a")),
            [put(t.weed(), x, y, s) for x, y, s in ((44, 50, 0.6), (178, 56, 0.55), (72, 68, 0.4), (150, 40, 0.4))],
            put(sign, 110, 58),
        ],
    )
    save(
        "pic/land/callFailIcon.png",
        150,
        150,
        put(
            [
                put(t.leaf(44, ASH), -6, 40, turn=-70),
                put(t.leaf(40, ASH), 6, 40, turn=70),
                path("M0 44C-2 10 6 -10 20 -22", None, ASH[3], 6),
                put(t.blossom(30, ASH, ASH), 26, -20, turn=30),
                path("M18 -22L22 -18M30 -22L34 -18M20 -10C24 -14 30 -14 34 -10", None, COCOA[2], 2.5),
                put(path("M0 -8C-7 2 -5 8 0 8C5 8 7 2 0 -8Z", SKY[1], SKY[3], 2), 40, 2),
            ],
            70,
            78,
            1.3,
        ),
    )
    # What the plots' small animations are made of.
    save("pic/land/can.png", 120, 100, put(t.watering(), 64, 44, 1.15))
    save(
        "pic/land/drop.png",
        20,
        28,
        path(
            "M10 2C3 13 2 17 2 19C2 24 6 26 10 26C14 26 18 24 18 19C18 17 17 13 10 2Z", f"{SKY[0]}>{SKY[2]}", SKY[3], 2
        ),
    )
    save(
        "pic/land/clod.png",
        34,
        26,
        path("M5 20C1 14 4 6 12 5C16 1 25 2 28 8C33 12 31 20 27 22C20 25 10 25 5 20Z", "b87d55>8a5433", "6b4028", 2.5),
    )
