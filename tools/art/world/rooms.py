"""Draws the dressing rooms, each with a window, furniture, floor and light of its own: 720 x 1400, as the gardens are.

The girl stands before the middle, on a rug, from 450 down to 990: it is calm there. What a wide screen shows beside is the same
room without its furniture, mirrored again and again (see sides.py). A further room is a function and its line in ROOMS.
"""
import math
import random

import things as t
from ink import *
from scenes import H, W, boards, cloud, icon
from sides import wide

FLOOR = 900
GOLD = ("fff3c0", "ffdb7e", "e8ad48", "a9742a")
NIGHT = ("8f97e0", "5a62b4", "363d86", "232a66")
PLUM = ("e6c4ec", "b682cc", "8c58a8", "5f3a78")
CHOCOLATE = ("c79a78", "9c6b4c", "7f523a", "5d3928")


def ground(tone, lines, first=34):
    return [box(0, FLOOR, W, H - FLOOR, 0, f"{tone[0]}>{tone[1]}"), path(boards(FLOOR, H, first), None, lines, 4)]


def skirting(fill="fffaf2", line="d9b48a"):
    return box(-4, FLOOR - 14, W + 8, 18, 4, fill, line, 3)


def petals(x, y, r, count=5):
    """A small flower as part of a path: wallpaper holds a hundred of them."""
    out = f"M{x} {y}"
    for i in range(count):
        a, b = (math.radians(360 / count * (i + side) - 90) for side in (-0.42, 0.42))
        out += (
            "C"
            + " ".join(f"{x + 1.25 * r * math.cos(turn):.1f} {y + 1.25 * r * math.sin(turn):.1f}" for turn in (a, b))
            + f" {x} {y}"
        )
    return out


def sparkle(x, y, r):
    """A star of four rays, as part of a path."""
    s = r * 0.22
    return f"M{x} {y - r}L{x + s:.1f} {y - s:.1f}L{x + r} {y}L{x + s:.1f} {y + s:.1f}L{x} {y + r}L{x - s:.1f} {y + s:.1f}L{x - r} {y}L{x - s:.1f} {y - s:.1f}Z"


def rug(edge, ground_, inside):
    """520 x 180, under her feet."""
    return [
        oval(260, 94, 252, 80, edge[2], edge[3], 4),
        oval(260, 89, 238, 71, f"{ground_[0]}>{ground_[1]}", edge[0], 5),
        inside,
    ]


def along_edge(count, r):
    """Places on a rug's border: none in its middle, where a thing would stand out between her legs."""
    return [(260 + x, 88 + y * 0.3) for x, y in around(count, r, -90 + 180 / count)]


def lying(items, x=260, y=89):
    """What is drawn from above, as it lies on the floor."""
    return Group(items, f"translate({x} {y}) scale(1 .3)")


# ---------------------------------------------------------------- the Little Attic


def attic(furniture=True):
    """Under the roof in the morning: boards, a round window, a big mirror and what was put away here."""
    eaves = "M-6 560L24 560Q44 560 57 545L337 219Q360 194 383 219L663 545Q676 560 696 560L726 560"
    roof = [
        box(0, 0, W, 570, 0, "c98f62>e3b486"),
        path("".join(f"M{x} 0L{x} 560" for x in range(0, 721, 60)), None, "a8703f.4", 4),
    ]
    wall = [
        path(eaves + f"L726 {FLOOR}L-6 {FLOOR}Z", "fff6e6>fbe4c6"),
        path(
            "".join(f"M{x} {205 + abs(x - 360) * 1.16:.0f}L{x} {FLOOR}" for x in range(60, 661, 60)),
            None,
            "e6c39a.6",
            3,
        ),
    ]
    beams = [
        path(eaves, None, WOOD[3], 30),
        path(eaves, None, WOOD[1], 23),
        path(eaves, None, "ffffff.22", 5),
        box(-10, 566, 22, FLOOR - 566, 0, WOOD[1], WOOD[3], 3),
        box(W - 12, 566, 22, FLOOR - 566, 0, WOOD[1], WOOD[3], 3),
    ]
    window = [
        circle(0, 0, 124, "9fdbf6>e9f8ec"),
        put(cloud(), -50, -44, 0.46),
        put(cloud(), 56, -18, 0.34),
        path(
            "M-116 28C-80 2 -30 14 2 34C40 8 84 10 116 28C98 88 56 117 0 117C-56 117 -98 88 -116 28Z",
            f"{LEAF[0]}>{LEAF[1]}",
        ),
        path("M0 -119L0 119M-119 0L119 0", None, WOOD[3], 14),
        path("M0 -119L0 119M-119 0L119 0", None, "fffaf0", 9),
        circle(0, 0, 128.5, None, WOOD[3], 23),
        circle(0, 0, 128.5, None, f"{WOOD[0]}>{WOOD[1]}", 16),
    ]
    light = path(f"M250 490L440 540L390 {FLOOR}L120 {FLOOR}Z", "fff3b8.45>fff3b8.05")
    floor = [
        ground(("f0c794", "d39b66"), "9a6236.4"),
        path(f"M120 {FLOOR}L390 {FLOOR}L350 1150L-10 1150Z", "fff3b8.3>fff3b8.0"),
    ]
    return [
        roof,
        wall,
        light,
        put(window, 360, 446),
        beams,
        floor,
        skirting(WOOD[0], WOOD[3]),
        [put(big_mirror(), 112, 946), put(pegs(), 604, 660), put(trunk(), 604, 950)] if furniture else None,
    ]


def big_mirror():
    feet = "M-62 0L-40 -46M62 0L40 -46M-78 -8L-78 -170M78 -8L78 -170M-92 0L-62 0M62 0L92 0"
    glass = [
        oval(0, -196, 66, 152, "eef9fd>c3e5f4", WOOD[3], 20),
        oval(0, -196, 66, 152, None, WOOD[1], 13),
        path(
            "M-34 -270C-42 -230 -42 -190 -34 -150M-14 -306C-18 -300 -21 -292 -23 -284M26 -120L40 -150M10 -100L44 -172",
            None,
            "ffffff.9",
            8,
        ),
    ]
    hat = [
        oval(0, 8, 44, 13, f"{HONEY[0]}>{HONEY[1]}", HONEY[3]),
        path("M-25 6C-26 -28 26 -28 25 6Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3]),
        path("M-26 2C-12 9 12 9 26 2", None, ROSE[2], 8),
        put(t.blossom(10), 18, 2),
    ]
    return [path(feet, None, WOOD[3], 15), path(feet, None, WOOD[1], 8), glass, put(hat, 34, -340, 0.95, turn=20)]


def pegs():
    hung = [
        put([t.hanger(), put(t.dress(tone), 0, 66, 1.35)], x, 26, 0.78)
        for x, tone in ((-58, SKY), (0, ROSE), (58, LEAF))
    ]
    return [
        box(-98, -10, 196, 20, 8, f"{WOOD[0]}>{WOOD[1]}", WOOD[3]),
        hung,
        [circle(x, 0, 6, "fffaf0", WOOD[3], 2.5) for x in (-58, 0, 58)],
    ]


def trunk():
    """A travelling trunk with hat boxes, and who sleeps there."""
    lid = [
        box(-86, -92, 172, 34, 14, f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3.5),
        box(-82, -62, 164, 62, 8, f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3.5),
        path("M-50 -90L-50 -2M50 -90L50 -2", None, WOOD[3], 15),
        path("M-50 -90L-50 -2M50 -90L50 -2", None, WOOD[1], 9),
        box(-13, -70, 26, 24, 6, f"{HONEY[0]}>{HONEY[1]}", HONEY[3]),
    ]
    boxes = [
        box(x - w / 2, y, w, h, 7, f"{tone[0]}>{tone[1]}", tone[3])
        for x, y, w, h, tone in (
            (42, -134, 78, 42, ROSE),
            (42, -146, 86, 17, ROSE),
            (44, -176, 58, 30, SKY),
            (44, -187, 66, 15, SKY),
        )
    ]
    kitten = [
        path("M-40 0C-46 -26 -20 -40 4 -36C28 -34 36 -14 32 0Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3]),
        path("M30 -4C44 -6 40 -22 30 -20", None, HONEY[3], 11),
        path("M30 -4C44 -6 40 -22 30 -20", None, HONEY[1], 6),
        put(t.cat(), -26, -16, 0.46, turn=-8),
    ]
    return [lid, boxes, put(kitten, -38, -92)]


# ---------------------------------------------------------------- the Candy Room


def candy_room(furniture=True):
    """A cake from inside in the afternoon: icing runs down vanilla wallpaper, the skirting is a bar of chocolate."""
    dice = random.Random(5)
    stripes = "".join(f"M{x} 262L{x} 784" for x in range(30, 720, 60))
    flowers = "".join(
        petals(x, y, 11) for row, y in enumerate(range(360, 780, 62)) for x in range(60 if row % 2 else 0, 721, 120)
    )
    drips = [(60 * i, 268 + drop) for i, drop in enumerate((64, 22, 48, 96, 30, 60, 20, 84, 34, 58, 104, 26, 52))]
    edge = (
        f"M-9 -9L-9 {drips[0][1]}L0 {drips[0][1]}"
        + "".join(
            f"C{x + 20} {y} {x + 10} 262 {x + 30} 262C{x + 50} 262 {x + 40} {nexty} {x + 60} {nexty}"
            for (x, y), (_, nexty) in zip(drips, drips[1:])
        )
        + f"L729 {drips[-1][1]}L729 -9Z"
    )
    sprinkles = [
        path(
            "".join(
                f"M{x} {y}l{dx} {dy}"
                for x, y, dx, dy in (
                    (dice.randint(10, 710), dice.randint(10, 258), dice.randint(-8, 8), dice.choice((-7, 7)))
                    for _ in range(22)
                )
            ),
            None,
            tone,
            6,
        )
        for tone in ("ffffff", HONEY[1], SKY[1], LILAC[1])
    ]
    icing = [
        put(path(edge, "c98a6a.22"), 0, 9),
        path(edge, f"{ROSE[0]}>f9b3c4", ROSE[2], 4),
        path("".join(f"M{x - 9} {y - 34}L{x - 9} {y - 18}" for x, y in drips[1:-1] if y > 310), None, "ffffff.8", 7),
        sprinkles,
    ]
    squares = [
        box(0, 784, W, FLOOR - 784, 0, f"{CHOCOLATE[1]}>{CHOCOLATE[2]}"),
        path("".join(f"M{x} 796L{x} {FLOOR}" for x in range(0, 721, 60)), None, CHOCOLATE[3], 5),
        path(
            "".join(f"M{x + 10} {FLOOR - 28}L{x + 10} 810L{x + 48} 810" for x in range(0, 720, 60)),
            None,
            CHOCOLATE[0],
            4,
        ),
    ]
    cream = path("M-30 776" + "q15 34 30 0" * 26 + "L750 762L-30 762Z", "ffffff>fff3dc", "e2c49a", 3)
    holes = "".join(
        f"M{x} {y}l0 1"
        for y, step in ((916, 40), (952, 40), (995, 48), (1046, 60), (1106, 60), (1176, 72), (1256, 80), (1346, 90))
        for x in range(step // 2, 720, step)
    )
    floor = [ground(("fbe0ad", "ecc283"), "c98f4e.5", 36), path(holes, None, "c98f4e.55", 7)]
    return [
        box(0, 250, W, 540, 0, "fffdf3>fff1cf"),
        path(stripes, None, "ffe9b4.55", 24),
        path(flowers, "ffffff>ffffff"),
        put(heart_window(), 360, 446),
        squares,
        cream,
        icing,
        floor,
        [put(lollipops(), 108, 940), put(cake_drawers(), 606, 946)] if furniture else None,
    ]


def heart_line(s):
    """Its right half, as the points of curves from the top to the tip."""
    return [
        [(x * s, y * s) for x, y in part]
        for part in (
            ((0, -0.5), (0.3, -1.12), (1.3, -0.95), (1.18, -0.12)),
            ((1.18, -0.12), (1.08, 0.46), (0.36, 0.8), (0, 1.06)),
        )
    ]


def curves(parts):
    return "".join(
        f"{'M%.1f %.1f' % part[0] if i == 0 else ''}C" + " ".join("%.1f %.1f" % point for point in part[1:])
        for i, part in enumerate(parts)
    )


def heart_window():
    """Of sugar canes, with a pink afternoon behind."""
    right = heart_line(130)
    left = [[(-x, y) for x, y in part] for part in right]
    outline = curves(right) + curves([part[::-1] for part in left[::-1]]).replace("M", "L", 1)
    stripes = ""
    for parts, side in ((right, 1), (left, -1)):
        for part in parts:
            for i in range(9):
                u = (i + 0.5) / 9
                point = [
                    math.fsum(
                        k * p[axis]
                        for k, p in zip(((1 - u) ** 3, 3 * u * (1 - u) ** 2, 3 * u * u * (1 - u), u**3), part)
                    )
                    for axis in (0, 1)
                ]
                stripes += f"M{point[0] - 8:.1f} {point[1] + 5 * side:.1f}L{point[0] + 8:.1f} {point[1] - 5 * side:.1f}"
    pink = [
        circle(x, y, r, "ffffff.85")
        for x, y, r in ((-70, -26, 22), (-44, -40, 27), (-16, -28, 20), (52, -58, 16), (74, -54, 20))
    ]
    hills = path(
        "M-137 37C-99 -2 -53 7 -11 33C33 0 92 2 134 40C106 84 48 106 0 132C-48 106 -106 84 -137 37Z", "d8f3d2>a9dcb4"
    )
    return [
        path(outline, "ffc9dc>fff0dc"),
        pink,
        hills,
        path("M0 -66L0 130M-146 -6L146 -6", None, ROSE[2], 9),
        path("M0 -66L0 130M-146 -6L146 -6", None, "fffdf6", 5),
        path(outline, None, ROSE[3], 23),
        path(outline, None, "fffdf6", 17),
        path(stripes, None, ROSE[2], 8),
    ]


def lollipops():
    def one(r, tone, high):
        swirl = "".join(
            f"M0 0C{r * .5 * math.cos(a):.1f} {r * .5 * math.sin(a):.1f} {r * .9 * math.cos(a + .5):.1f} {r * .9 * math.sin(a + .5):.1f} {r * .98 * math.cos(a + 1.1):.1f} {r * .98 * math.sin(a + 1.1):.1f}"
            for a in (math.radians(45 * i) for i in range(8))
        )
        return [
            path(f"M0 0L0 {-high}", None, tone[3], 15),
            path(f"M0 0L0 {-high}", None, "fffdf6", 9),
            circle(0, -high, r, f"{tone[0]}>{tone[1]}", tone[3], 4),
            put(path(swirl, None, "ffffff.85", 7), 0, -high),
            path(
                f"M{-r * .66:.1f} {-high - r * .3:.1f}C{-r * .56:.1f} {-high - r * .56:.1f} {-r * .36:.1f} {-high - r * .68:.1f} {-r * .16:.1f} {-high - r * .74:.1f}",
                None,
                "ffffff",
                7,
            ),
        ]

    gum = lambda tone: [
        path("M-34 0C-36 -50 36 -50 34 0Q0 12 -34 0Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M-20 -20C-18 -28 -12 -32 -6 -33", None, "ffffff.85", 6),
    ]
    return [
        put(one(36, SKY, 196), 44, -6, turn=9),
        put(one(58, ROSE, 300), -8, 0, turn=-4),
        put(gum(LEAF), -38, 4),
        put(gum(HONEY), 34, 10, 1.1),
    ]


def cake_drawers():
    """A chest of drawers in three layers, with a jar of sweets."""
    tier = lambda y, w, h, tone: [
        box(-w / 2, y, w, h, 9, f"{tone[0]}>{tone[1]}", tone[3], 3.5),
        circle(0, y + h * 0.62, 6, HONEY[1], HONEY[3], 2.5),
        path(
            f"M{-w / 2 - 4} {y + 2}"
            + f"q{(w + 8) / 16:.2f} 26 {(w + 8) / 8:.2f} 0" * 8
            + f"L{w / 2 + 4} {y - 8}L{-w / 2 - 4} {y - 8}Z",
            "ffffff>fff3dc",
            tone[3],
            3,
        ),
    ]
    jar = [
        box(-25, -46, 50, 46, 12, "ffffff.75>e8f7fd.9", SKY[3]),
        [
            circle(x, y, 8, tone[1], tone[3], 2)
            for x, y, tone in ((-12, -11, ROSE), (4, -10, HONEY), (14, -20, LILAC), (-4, -24, LEAF), (-15, -27, SKY))
        ],
        box(-20, -56, 40, 13, 5, f"{ROSE[1]}>{ROSE[2]}", ROSE[3]),
    ]
    return [
        box(-66, -10, 14, 14, 4, WOOD[2], WOOD[3]),
        box(52, -10, 14, 14, 4, WOOD[2], WOOD[3]),
        tier(-66, 168, 60, ROSE),
        tier(-124, 142, 58, ("fffdf0", "ffe9a8", HONEY[2], HONEY[3])),
        tier(-178, 116, 54, ("e8faf0", "b5e6cc", "7cc7a0", "4d9772")),
        put(jar, 22, -182),
        put(
            [circle(0, -11, 12, "ff8f9c>e0475f", "a12f45"), path("M2 -22C4 -32 10 -36 18 -36", None, LEAF[3], 4)],
            -30,
            -184,
        ),
    ]


# ---------------------------------------------------------------- the Starry Bedroom


def starry_bedroom(furniture=True):
    """A tower room when the light is off: its ceiling is the Milky Way, the moon looks in."""
    dice = random.Random(12)
    rim = "C180 452 220 486 360 486C500 486 540 452 720 452"
    way = "M-10 330C150 330 190 150 360 150C530 150 570 330 730 330"
    band = lambda x: 240 + 90 * math.cos(2 * math.pi * x / W)  # where the Milky Way runs
    near = [(x, band(x) + dice.gauss(0, 46)) for x in (dice.uniform(8, 712) for _ in range(190))]
    far = [(dice.uniform(8, 712), dice.uniform(8, 430)) for _ in range(100)]
    dust = "".join(f"M{x:.0f} {y:.0f}l2 2l-2 2l-2 -2" for x, y in near + far if 4 < y < 436)
    bright = "".join(sparkle(dice.randint(16, 704), dice.randint(20, 420), dice.choice((5, 7, 9))) for _ in range(44))
    ceiling = [
        box(0, 0, W, 490, 0, "232a6b>4a4fa6"),
        path(way, None, "b9a8f4.16", 130),
        path(way, None, "e6caf6.16", 60),
        path(dust, "e6e6ff.85"),
        path(bright, "fff6cf"),
        [
            put(t.star(r, HONEY, 4), x, y, turn=turn)
            for x, y, r, turn in (
                (92, 372, 13, -10),
                (250, 262, 11, 12),
                (470, 330, 14, 8),
                (640, 250, 12, -14),
                (356, 404, 9, 0),
                (160, 120, 15, 6),
                (560, 80, 14, -8),
            )
        ],
    ]
    wall = [
        path(f"M0 452{rim}L720 {FLOOR}L0 {FLOOR}Z", "6a6fbc>9a94d2"),
        path(
            "".join(
                sparkle(x, y, 8)
                for row, y in enumerate(range(548, 860, 62))
                for x in range(60 if row % 2 else 0, 721, 120)
            ),
            "ffffff.16",
        ),
    ]
    cornice = [
        path(f"M-6 452L0 452{rim}L726 452", None, NIGHT[3], 20),
        path(f"M-6 452L0 452{rim}L726 452", None, "dfe0ff", 13),
    ]
    beam = path(f"M96 560L190 560L420 {FLOOR}L190 {FLOOR}Z", "e6ecff.26>e6ecff.05")
    floor = [
        ground(("8d7cb8", "5f4f8c"), "3d3166.4"),
        path(f"M190 {FLOOR}L420 {FLOOR}L640 1180L320 1180Z", "e6ecff.2>e6ecff.0"),
    ]
    return [
        ceiling,
        wall,
        cornice,
        beam,
        put(moon_window(furniture), 136, 640),
        floor,
        skirting("c9c8f2", NIGHT[2]),
        [
            [put(hung_star(high), x, 470) for x, high in ((478, 60), (668, 74))],
            put(bed(), 586, 948),
            put(telescope(), 112, 950),
        ]
        if furniture
        else None,
    ]


def moon_window(moon):
    frame = "M-66 110L-66 -44C-66 -132 66 -132 66 -44L66 110Z"
    shining = path(
        "M22 -78C-8 -82 -30 -58 -26 -32C-22 -6 6 6 28 -6C6 -10 -6 -28 -2 -46C0 -62 10 -74 22 -78Z", "fffbe0>ffe79a"
    )
    return [
        path(frame, "2c3580>8a86d8"),
        [circle(4, -42, 56, "fff3c0.45*fff3c0.0"), shining] if moon else None,
        path("".join(sparkle(x, y, 5) for x, y in ((42, -30), (-44, 8), (36, 26), (-40, -66), (4, 24))), "ffffff"),
        path("M-66 66C-40 40 -10 50 10 64C30 48 50 50 66 62L66 110L-66 110Z", "4c5a9c>3c4a86"),
        path("M0 -108L0 110M-66 20L66 20", None, NIGHT[2], 9),
        path("M0 -108L0 110M-66 20L66 20", None, "e9e9ff", 5),
        path(frame, None, NIGHT[2], 18),
        path(frame, None, "e9e9ff", 11),
        box(-82, 106, 164, 16, 7, "e9e9ff", NIGHT[2]),
    ]


def hung_star(high):
    """A paper lantern on its cord."""
    return [
        path(f"M0 0L0 {high}", None, "e9e9ff.8", 3),
        circle(0, high + 22, 52, "ffe9a0.5*ffe9a0.0"),
        put(t.star(25, ("fffbe0", "ffe693", "ffc95c", HONEY[3]), 6), 0, high + 24),
    ]


def bed():
    """Seen from its foot, made for the night."""
    head = "M-96 -70L-96 -150C-96 -184 -64 -178 -46 -196C-20 -222 20 -222 46 -196C64 -178 96 -184 96 -150L96 -70Z"
    blanket = "M-92 -104C-60 -122 60 -122 92 -104L100 -14C60 0 -60 0 -100 -14Z"
    return [
        path("M-92 -20L-92 2M92 -20L92 2", None, NIGHT[3], 18),
        path("M-92 -20L-92 0M92 -20L92 0", None, "c9c8f2", 11),
        path(head, "e4e2ff>b9b6ea", NIGHT[2], 4),
        put(
            path(
                "M12 -20C-10 -22 -22 -8 -20 6C-18 20 -4 28 12 22C0 18 -6 8 -4 -2C-3 -10 4 -18 12 -20Z",
                f"{HONEY[0]}>{HONEY[1]}",
                HONEY[3],
                2.5,
            ),
            0,
            -166,
        ),
        box(-78, -136, 74, 44, 18, "ffffff>e6e6fb", NIGHT[1]),
        box(4, -136, 74, 44, 18, "ffffff>e6e6fb", NIGHT[1]),
        path(blanket, "5f68c4>3f479a", NIGHT[3], 4),
        path("M-92 -104C-60 -122 60 -122 92 -104L94 -82C60 -98 -60 -98 -94 -82Z", "ffffff>dfe0ff", NIGHT[2]),
        [
            put(t.star(r, HONEY, 3), x, y, turn=turn)
            for x, y, r, turn in ((-58, -56, 12, -8), (8, -64, 10, 8), (56, -44, 13, 12), (-16, -30, 9, 0))
        ],
    ]


def telescope():
    legs = "M0 -120L-46 0M0 -120L46 0M0 -120L4 -8"
    tube = [
        box(-78, -17, 74, 34, 8, f"{GOLD[0]}>{GOLD[1]}>{GOLD[2]}", GOLD[3]),
        box(-8, -13, 64, 26, 6, f"{PLUM[0]}>{PLUM[1]}>{PLUM[2]}", PLUM[3]),
        box(52, -9, 30, 18, 5, f"{GOLD[0]}>{GOLD[2]}", GOLD[3]),
        box(-88, -21, 16, 42, 6, f"{GOLD[0]}>{GOLD[2]}", GOLD[3]),
    ]
    return [
        path(legs, None, NIGHT[3], 13),
        path(legs, None, "b08ac6", 7),
        put(tube, 0, -132, 1.05, turn=28, flip=True),
        circle(0, -122, 11, GOLD[1], GOLD[3]),
    ]


# ---------------------------------------------------------------- the Royal Wardrobe


def royal_wardrobe(furniture=True):
    """In the palace, with the sun on marble: the mirror is twice as high as the door."""
    damask = "".join(
        f"M{x} {y - 15}L{x + 11} {y}L{x} {y + 15}L{x - 11} {y}ZM{x} {y - 44}Q{x + 15} {y - 30} {x} {y - 20}Q{x - 15} {y - 30} {x} {y - 44}M{x} {y + 44}Q{x + 15} {y + 30} {x} {y + 20}Q{x - 15} {y + 30} {x} {y + 44}"
        for row, y in enumerate(range(60, 780, 80))
        for x in range(45 if row % 2 else 0, 721, 90)
    )
    panels = "".join(f"M{x + 14} 806L{x + 76} 806L{x + 76} 872L{x + 14} 872Z" for x in range(0, 720, 90))
    wall = [
        box(0, 0, W, 790, 0, "f6e6f8>e3c9ec"),
        path(damask, "ffffff.34"),
        box(0, 782, W, FLOOR - 782, 0, "fffdf8>f6e8ee"),
        path(panels, None, GOLD[2] + ".7", 4),
        box(-4, 774, W + 8, 14, 4, f"{GOLD[0]}>{GOLD[2]}", GOLD[3]),
    ]
    crown = [
        box(-4, -6, W + 8, 96, 0, "fffdf8>f3e2ee"),
        path("M-45 90" + "q22.5 30 45 0" * 18 + "L765 80L-45 80Z", f"{GOLD[0]}>{GOLD[2]}", GOLD[3], 3),
    ]
    floor = marble()
    beyond = [put(great_mirror(), 336, FLOOR), put(door(), 112, FLOOR)] if furniture else put(tall_window(), 130, 640)
    return [
        wall,
        crown,
        put(tall_window(), 590, 640),
        beyond,
        floor,
        box(-4, FLOOR - 8, W + 8, 14, 4, f"{GOLD[0]}>{GOLD[2]}", GOLD[3]),
        [put(chandelier(), 360, 96), put(pouf(), 604, 968)] if furniture else None,
    ]


def marble():
    """Two colours in diamonds, larger towards the viewer; they end at the sides as they begin."""
    rows, y, deep = [], FLOOR, 30
    while y < H:
        rows.append((y, deep))
        y, deep = y + deep, deep * 1.17
    tiles = "".join(
        f"M{x} {y:.0f}L{x + 60} {y + deep / 2:.0f}L{x} {y + deep:.0f}L{x - 60} {y + deep / 2:.0f}Z"
        for y, deep in rows
        for x in range(0, 721, 120)
    )
    return [
        box(0, FLOOR, W, H - FLOOR, 0, "fffaf6>f0dfe8"),
        path(tiles, "d9b6dc>c296cc"),
        path(f"M480 {FLOOR}L680 {FLOOR}L560 1200L200 1200Z", "fff6cf.4>fff6cf.0"),
    ]


def great_mirror():
    frame = "M-124 -10L-124 -470C-124 -600 124 -600 124 -470L124 -10Z"
    head = [
        path(
            "M-52 8L-62 -44L-30 -20L0 -60L30 -20L62 -44L52 8Q0 20 -52 8Z", f"{GOLD[0]}>{GOLD[1]}>{GOLD[2]}", GOLD[3], 4
        ),
        [
            circle(x, y, 7, tone, GOLD[3], 2.5)
            for x, y, tone in ((-62, -46, "fffdf6"), (0, -64, ROSE[1]), (62, -46, "fffdf6"))
        ],
        [circle(x, -2, 6, tone[1], tone[3], 2) for x, tone in ((-28, SKY), (0, ROSE), (28, SKY))],
    ]
    return [
        path(frame, "f4fbfe>d5e8f4"),
        path("M-124 -92L124 -92L124 -10L-124 -10Z", "e8d3ea.7>d9bcdf.7"),
        path("M-96 -300L10 -560M-96 -220L60 -590", None, "ffffff.6", 18),
        path(frame, None, GOLD[3], 34),
        path(frame, None, GOLD[1], 27),
        path(frame, None, GOLD[0], 7),
        put(head, 0, -574),
    ]


def door():
    leaf = lambda side: [
        box(side * 27 - 20, -222, 40, 92, 8, None, GOLD[2], 4),
        box(side * 27 - 20, -112, 40, 86, 8, None, GOLD[2], 4),
        circle(side * 8, -116, 5, GOLD[1], GOLD[3], 2.5),
    ]
    return [
        box(-64, -262, 128, 262, 14, f"{GOLD[0]}>{GOLD[2]}", GOLD[3], 4),
        box(-53, -250, 106, 250, 8, "fffdf8>f3e4ee", GOLD[3]),
        path("M0 -250L0 0", None, GOLD[3], 3),
        leaf(-1),
        leaf(1),
        put([box(-40, -12, 80, 22, 11, f"{GOLD[0]}>{GOLD[2]}", GOLD[3]), put(t.heart(13, ROSE), 0, -3)], 0, -262),
    ]


def tall_window():
    """Afternoon in the palace garden, between velvet curtains."""
    pane = "M-54 140L-54 -130C-54 -206 54 -206 54 -130L54 140Z"
    curtain = path(
        "M-96 -214L-14 -214C-20 -120 -40 -30 -74 20C-66 70 -62 110 -58 168L-98 168Z",
        f"{PLUM[1]}>{PLUM[2]}",
        PLUM[3],
        3.5,
    )
    folds = path(
        "M-82 -204C-80 -110 -82 -40 -86 8M-58 -204C-56 -120 -66 -40 -80 10M-86 40C-84 90 -82 120 -82 160M-74 44C-70 90 -68 120 -68 160",
        None,
        PLUM[3] + ".5",
        3.5,
    )
    tie = [box(-100, 12, 34, 14, 7, f"{GOLD[0]}>{GOLD[2]}", GOLD[3], 2.5)]
    return [
        path(pane, "ffe3a8>fff6dc", GOLD[3], 18),
        path(pane, None, "fffdf8", 11),
        path("M-48 92C-20 66 20 66 48 92L48 134L-48 134Z", f"{LEAF[0]}>{LEAF[1]}"),
        [
            put([path("M0 0L0 -14", None, WOOD[3], 6), circle(0, -28, 20, LEAF[1], LEAF[3], 2.5)], x, 112)
            for x in (-25, 25)
        ],
        path("M0 -184L0 138M-52 -80L52 -80M-52 20L52 20", None, "fffdf8", 6),
        [put([curtain, folds, tie], flip=side) for side in (False, True)],
        box(-112, -230, 224, 24, 10, f"{GOLD[0]}>{GOLD[2]}", GOLD[3], 3.5),
        circle(-112, -218, 13, GOLD[1], GOLD[3]),
        circle(112, -218, 13, GOLD[1], GOLD[3]),
    ]


def chandelier():
    arms = "M0 0L0 60M-86 54C-80 104 -30 100 0 84C30 100 80 104 86 54M-46 46C-40 78 -20 84 0 80C20 84 40 78 46 46"
    return [
        circle(0, 40, 150, "fff3b8.4*fff3b8.0"),
        path(arms, None, GOLD[3], 12),
        path(arms, None, GOLD[1], 6),
        [
            [
                box(x - 5, y - 26, 10, 26, 3, "fffdf6", GOLD[3], 2),
                path(
                    f"M{x} {y - 44}C{x - 9} {y - 32} {x - 5} {y - 27} {x} {y - 27}C{x + 5} {y - 27} {x + 9} {y - 32} {x} {y - 44}Z",
                    "fff6c0>ffb84a",
                ),
            ]
            for x, y in ((-86, 54), (-46, 46), (46, 46), (86, 54))
        ],
        [path(f"M{x} {y}l6 12l-6 12l-6 -12Z", "ffffff>cfe8fb", SKY[2], 2) for x, y in ((-56, 94), (0, 92), (56, 94))],
    ]


def pouf():
    """With the shoes for tonight."""
    shoe = [
        path(
            "M-24 0C-26 -16 -18 -22 -10 -22C-4 -10 8 -6 24 -6C32 -4 30 0 26 0L-8 0L-14 -6L-16 12L-22 12Z",
            f"{ROSE[0]}>{ROSE[1]}",
            ROSE[3],
            2.5,
        ),
        circle(16, -7, 4, "ffffff", ROSE[3], 1.5),
    ]
    return [
        path("M-62 -14L-62 4M62 -14L62 4", None, GOLD[3], 15),
        path("M-62 -14L-62 2M62 -14L62 2", None, GOLD[1], 9),
        box(-82, -78, 164, 66, 26, f"{PLUM[1]}>{PLUM[2]}", PLUM[3], 4),
        path("M-80 -30" + "q10 16 20 0" * 8, None, GOLD[1], 5),
        oval(0, -76, 76, 17, f"{PLUM[0]}>{PLUM[1]}", PLUM[3], 3),
        put(shoe, -18, -90),
        put(shoe, 22, -84),
    ]


# ---------------------------------------------------------------- rugs


def flower_rug():
    return rug(
        ROSE,
        ("fff3f2", "ffe2e4"),
        [
            oval(260, 88, 176, 50, None, "ffffff.8", 4),
            [put(t.blossom(15, HONEY), x, y) for x, y in along_edge(10, 206)],
        ],
    )


def peppermint():
    """A sweet as large as a table."""
    wedge = (
        lambda a: "M0 0"
        + "C%.0f %.0f %.0f %.0f %.0f %.0f" % (*at_(90, a + 8), *at_(170, a + 14), *at_(236, a))
        + f"A236 236 0 0 1 %.0f %.0f" % at_(236, a + 30)
        + "C%.0f %.0f %.0f %.0f 0 0Z" % (*at_(170, a + 44), *at_(90, a + 38))
    )
    at_ = lambda r, a: (r * math.cos(math.radians(a)), r * math.sin(math.radians(a)))
    return rug(
        ROSE,
        ("ffffff", "fff3ee"),
        lying([path("".join(wedge(60 * i) for i in range(6)), f"{ROSE[1]}>{ROSE[2]}"), circle(0, 0, 40, "fffdf6")]),
    )


def night_rug():
    """Moon and stars go round it."""
    moon = path(
        "M5 -16C-7 -18 -16 -9 -16 1C-16 11 -6 18 6 15C-2 12 -7 6 -7 0C-7 -7 -2 -13 5 -16Z",
        f"{HONEY[0]}>{HONEY[1]}",
        HONEY[3],
        2.5,
    )
    return rug(
        GOLD,
        ("5f68c4", "3f479a"),
        [
            oval(260, 89, 168, 49, None, "ffffff.4", 4),
            [put(moon if i % 3 == 1 else t.star(15, HONEY, 3), x, y) for i, (x, y) in enumerate(along_edge(12, 204))],
        ],
    )


def royal_rug():
    """With fringes and a golden border."""
    fringe = "".join(
        f"M{260 + 246 * math.cos(a):.0f} {94 + 76 * math.sin(a):.0f}L{260 + 258 * math.cos(a):.0f} {96 + 83 * math.sin(a):.0f}"
        for a in (math.radians(6 * i) for i in range(60))
    )
    lily = (
        lambda x, y: f"M{x} {y - 11}C{x + 7} {y - 4} {x + 5} {y + 2} {x} {y + 7}C{x - 5} {y + 2} {x - 7} {y - 4} {x} {y - 11}M{x - 2} {y + 7}C{x - 8} {y + 5} {x - 15} {y} {x - 11} {y - 6}M{x + 2} {y + 7}C{x + 8} {y + 5} {x + 15} {y} {x + 11} {y - 6}"
    )
    lilies = path("".join(lily(round(x), round(y)) for x, y in along_edge(12, 202)), GOLD[1], GOLD[0], 3.5)
    return [
        path(fringe, None, GOLD[1], 5),
        rug(GOLD, (PLUM[1], PLUM[2]), [oval(260, 89, 168, 49, PLUM[0] + ".35", GOLD[1], 5), lilies]),
    ]


# By number of the scene: the room, and its rug. The first one's is part of its picture.
ROOMS = {
    1005: (attic, flower_rug),
    1006: (candy_room, peppermint),
    1007: (starry_bedroom, night_rug),
    1008: (royal_wardrobe, royal_rug),
}


def draw():
    for scene, (room, rug_) in ROOMS.items():
        whole = [room(), put(rug_(), 60, 897, 1.06)]
        shown = whole if scene == 1005 else whole[:1]
        wide(f"pic/dress/scene_{scene}.png", W, H, shown, room(furniture=False))
        save(f"pic/dress/scene_{scene}_icon.png", 200, 200, icon(whole, 230), (0, 0, 640, 640))
        if scene != 1005:
            save(f"pic/dress/dressBg_ditan_{scene - 1004}.png", 520, 180, rug_())
