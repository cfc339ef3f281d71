"""What stands under the sky: trees, houses, fences, clouds, and words for light, air and ground.

Pictures that fill a screen are 720 wide and at least 1400 high, centred on it. A screen of 640 x 960 shows the middle, so
whatever matters lies between 220 and 1180. sides.py says how they go on beside a wide one. Large areas are painted once: every
layer over the whole picture costs as much as a hundred icons.
"""
import random
import re

import things as t
from ink import *

W, H = 720, 1400

MOSS = ("e4f3b8", "b3dc7e", "8cc765", "5d9743")
BLOOM = ("ffe3ea", "ffc0d0", "f799ae", "c9748c")
PINE = ("a8d8b4", "6fb58a", "4c936c", "356f52")


def seen_through(air, part, items):
    """The same drawing with some air of that colour before it: far away, or at night."""

    def mixed(tone):
        pairs = [(int(tone[0][i : i + 2], 16), int(air[i : i + 2], 16)) for i in (0, 2, 4)]
        return "".join(f"{round(a + (b - a) * part):02x}" for a, b in pairs)

    def mix(item):
        if isinstance(item, Group):
            return Group([mix(one) for one in item.items], item.transform, item.opacity)
        fill, line = (tone and re.sub("[0-9a-f]{6}", mixed, tone) for tone in (item.fill, item.line))
        return Shape(item.tag, item.geometry, fill, line, item.w)

    return [mix(item) for item in flat(items)]


def shade(x, y, rx, ry=0):
    """What a thing casts on the ground."""
    return oval(x, y, rx, ry or rx * 0.2, "3a4a58.17")


def glow(x, y, rx, ry, tone, strength):
    """Light or shadow without an edge."""
    return Group([circle(0, 0, 100, f"{tone}{strength}*{tone}.0")], f"translate({x} {y}) scale({rx / 100} {ry / 100})")


def dots(spots, r, fill, flatness=1.0):
    """Many small ovals in one shape: it costs little more than one of them."""
    return path(
        "".join(rounded(x - r, y - r * flatness, 2 * r, 2 * r * flatness, r, r * flatness) for x, y in spots), fill
    )


def crown(spots, tone):
    leaves = [circle(x, y, r, tone[1]) for x, y, r in spots]
    light = [circle(x - r * 0.18, y - r * 0.22, r * 0.68, f"{tone[0]}.5") for x, y, r in spots]
    return outlined(leaves, tone[3], 3) + light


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


def fir():
    """With snow on its branches."""
    layer = lambda y, w, h: path(
        f"M0 {y}C{-w * .5:.0f} {y + h * .7:.0f} {-w * .8:.0f} {y + h * .9:.0f} {-w} {y + h}Q0 {y + h + 14} {w} {y + h}C{w * .8:.0f} {y + h * .9:.0f} {w * .5:.0f} {y + h * .7:.0f} 0 {y}Z",
        f"{PINE[1]}>{PINE[2]}",
        PINE[3],
        3,
    )
    cap = lambda y, w, h: path(
        f"M0 {y}C{-w * .4:.0f} {y + h * .6:.0f} {-w * .6:.0f} {y + h * .6:.0f} {-w * .72:.0f} {y + h * .78:.0f}Q{-w * .4:.0f} {y + h * .72:.0f} {-w * .3:.0f} {y + h * .95:.0f}Q0 {y + h * .68:.0f} {w * .25:.0f} {y + h * .92:.0f}Q{w * .5:.0f} {y + h * .7:.0f} {w * .72:.0f} {y + h * .78:.0f}C{w * .6:.0f} {y + h * .6:.0f} {w * .4:.0f} {y + h * .6:.0f} 0 {y}Z",
        "ffffff",
    )
    rows = ((-88, 56, 66), (-130, 46, 62), (-170, 34, 56))
    return [box(-8, -24, 16, 26, 3, WOOD[2], WOOD[3]), [[layer(*row), cap(*row)] for row in rows]]


def bush(tone, flowers):
    dice = random.Random(1)
    spots = [(-46, -20, 26), (46, -20, 26), (-20, -36, 32), (22, -34, 30), (0, -18, 32)]
    heads = [(dice.randint(-56, 56), dice.randint(-52, -8)) for _ in range(7)]
    return [crown(spots, tone), [put(t.blossom(9, flowers, line=False), x, y) for x, y in heads]]


def cottage(roof=ROSE, snow=False, glass="cfeefb"):
    return [
        box(-70, -86, 140, 88, 6, "fffaf0>fbe6c8", WOOD[3], 3.5),
        path("M-92 -74L-54 -146L54 -146L92 -74Z", "ffffff>e4f1fb" if snow else f"{roof[1]}>{roof[2]}", roof[3], 3.5),
        None if snow else path("M-68 -92L68 -92M-58 -110L58 -110M-50 -128L50 -128", None, roof[3] + ".3", 3),
        box(28, -172, 20, 34, 3, "e8b58f", WOOD[3], 3),
        path("M-18 2L-18 -38C-18 -58 18 -58 18 -38L18 2Z", f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 3),
        circle(10, -22, 3, HONEY[0]),
        [
            [
                box(x, -58, 26, 26, 8, glass, WOOD[3], 3),
                path(f"M{x + 13} -58L{x + 13} -32M{x} -45L{x + 26} -45", None, "ffffff", 2.5),
                box(x - 3, -32, 32, 8, 3, WOOD[1], WOOD[3], 2.5),
                [circle(x + 3 + 9 * i, -35, 5, tone[1], tone[3], 1.5) for i, tone in enumerate((ROSE, HONEY, LILAC))],
            ]
            for x in (-57, 31)
        ],
    ]


def fence(x0, x1, y):
    paint = ("ffffff", "f3e4d2", "c9a583")
    rails = [
        box(x0, y - 26, x1 - x0, 8, 3, paint[1], paint[2], 2),
        box(x0, y - 10, x1 - x0, 8, 3, paint[1], paint[2], 2),
    ]
    return rails + [
        path(f"M{x} {y + 6}L{x} {y - 34}L{x + 8} {y - 43}L{x + 16} {y - 34}L{x + 16} {y + 6}Z", paint[0], paint[2], 2.2)
        for x in range(x0, x1 - 14, 30)
    ]


def cloud():
    return [
        circle(-58, 6, 26, "ffffff"),
        circle(-24, -12, 36, "ffffff"),
        circle(24, -6, 32, "ffffff"),
        circle(58, 8, 24, "ffffff"),
        box(-70, 6, 140, 27, 13.5, "ffffff"),
        path("M-60 28L56 28", None, "cfe6f5.7", 6),
    ]


def boat():
    return [
        path("M0 -64L0 4", None, WOOD[3], 6),
        path("M4 -62C34 -46 40 -24 42 -10L4 -10Z", "ffffff>ffe9ee", ROSE[3], 3),
        path("M-4 -54C-24 -40 -28 -24 -30 -10L-4 -10Z", f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 3),
        path("M-46 0L48 0C44 18 34 26 24 26L-24 26C-34 26 -42 18 -46 0Z", f"{WOOD[0]}>{WOOD[2]}", WOOD[3], 3.5),
        path("M-50 27q12 -6 25 0t25 0t25 0t25 0", None, "ffffff.85", 5),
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
    """A scene as a picture with round corners, from `top` downwards: paper covers what is outside of them."""
    corners = path(
        "M0 0L640 0L640 640L0 640ZM70 8C32 8 8 32 8 70L8 570C8 608 32 632 70 632L570 632C608 632 632 608 632 570L632 70C632 32 608 8 570 8Z",
        "fffaf0",
    )
    return [put(items, -40, -top), corners, box(8, 8, 624, 624, 62, None, "c9966b", 11)]
