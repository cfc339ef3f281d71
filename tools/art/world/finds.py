"""What there is to discover in the gardens. Each thing stands on its origin, if it doesn't swim or hang."""
import random

import festive as f
import things as t
from ink import *
from scenes import MOSS, dots, shade

STONE = ("fbf5e6", "e9dfca", "d3c6ad", "ab9c83")
CHICK = ("fff6c4", "ffe58a", "f5c95c", "b98a3c")
CLAY = ("ffd9c0", "f2b594", "dd9572", "b5704f")
CANE = ("fff3da", "f3dcb0", "dfbc84", "b08450")
PAINT = ("ffffff", "f3e4d2", "e4cfb4", "b89270")


def post(high):
    return box(-4, -high, 8, high + 2, 3, WOOD[1], WOOD[3], 2.5)


def birdhouse():
    """150 high, with somebody at home."""
    return [
        shade(4, 2, 20),
        post(84),
        box(-24, -128, 48, 48, 6, "fffaf0>f6dcb4", WOOD[3], 2.5),
        poly([(-36, -122), (0, -156), (36, -122)], 5, f"{SKY[0]}>{SKY[1]}", SKY[3], 2.5),
        circle(0, -104, 12, WOOD[3]),
        circle(1, -102, 8, HONEY[1]),
        circle(-1, -104, 1.6, COCOA[3]),
        path("M4 -104L13 -101L4 -98Z", f.ORANGE[1]),
    ]


def bird(tone=SKY):
    """A small one that looks to the left."""
    return [
        path("M12 -8L27 -16L24 -4Z", tone[2], tone[3], 2),
        path("M-14 -12C-14 -26 8 -26 13 -12C15 -2 6 0 0 0C-8 0 -14 -4 -14 -12Z", f"{tone[0]}>{tone[1]}", tone[3], 2.4),
        path("M-13 -15L-22 -11L-13 -9Z", HONEY[2]),
        circle(-7, -14, 2, COCOA[3]),
        path("M0 -10C4 -4 9 -5 11 -10", None, tone[3], 2.2),
    ]


def lamp():
    """A lantern on a post, standing on the origin."""
    return [
        circle(0, -250, 130, "fff3b8.55*fff3b8.0"),
        shade(0, 0, 44),
        box(-8, -214, 16, 216, 6, WOOD[1], WOOD[3], 4),
        poly([(-34, -292), (34, -292), (26, -214), (-26, -214)], 8, "fffbe0>ffe08a", WOOD[3], 5),
        path("M-44 -290L0 -330L44 -290Z", f"{LILAC[1]}>{LILAC[2]}", LILAC[3], 5),
        path("M0 -290L0 -216", None, WOOD[3], 4),
    ]


def well():
    """120 wide and 150 high."""
    seams = "M-44 -26C-20 -16 20 -16 44 -26M-20 -38L-20 -20M14 -38L14 -18M-30 -20L-29 -2M0 -18L0 5M28 -20L27 -2"
    return [
        shade(8, 0, 60, 14),
        [box(x, -122, 9, 84, 3, WOOD[1], WOOD[3], 2.5) for x in (-42, 33)],
        path("M-36 -92L36 -92", None, WOOD[3], 8),
        path("M0 -90L0 -62", None, COCOA[1], 2.5),
        path("M-46 -46L-42 -4C-30 10 30 10 42 -4L46 -46Z", f"{STONE[1]}>{STONE[2]}", STONE[3], 3),
        path(seams, None, STONE[3] + ".6", 2.5),
        oval(0, -46, 48, 12, STONE[0], STONE[3], 3),
        oval(0, -45, 36, 7.5, "86c3dc"),
        path("M-13 -74L13 -74L10 -50L-10 -50Z", WOOD[0], WOOD[3], 2.5),
        path("M-62 -112L-34 -150L34 -150L62 -112Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3),
        path("M-50 -124L50 -124M-42 -137L42 -137", None, ROSE[3] + ".3", 2.5),
    ]


def scarecrow():
    """170 high; nobody is afraid of it, least of all the bird on its arm."""
    straw = "M-62 -110L-50 -104L-62 -98M62 -110L50 -104L62 -98M-28 -44L-30 -34M-14 -44L-15 -32M0 -44L0 -34M14 -44L16 -32M28 -44L30 -34"
    return [
        shade(4, 2, 24),
        post(90),
        path("M-52 -104L52 -104", None, WOOD[3], 9),
        path(straw, None, "f0cf7e", 5),
        path("M-48 -115L48 -115L46 -94L22 -92L30 -44L-30 -44L-22 -92L-46 -94Z", f"{SKY[0]}>{SKY[1]}", SKY[3], 2.8),
        put(t.heart(8, ROSE), 12, -76),
        path("M-24 -60L24 -60", None, "ffffff.7", 4),
        circle(0, -132, 20, "fbe7bd", WOOD[3], 2.8),
        dots([(-7, -134), (7, -134)], 2.5, COCOA[3]),
        path("M-7 -125Q0 -119 7 -125", None, COCOA[2], 2.5),
        path("M-32 -143L32 -143", None, WOOD[3], 8),
        path("M-18 -145C-18 -172 18 -172 18 -145Z", HONEY[1], WOOD[3], 2.8),
        path("M-17 -149L17 -149", None, ROSE[1], 5),
        put(bird(), 42, -117, 0.8),
    ]


def lavender(tone=LILAC, seed=1):
    """A cushion of thin spikes, 70 wide and 60 high."""
    dice = random.Random(seed)
    spikes = [(lean, 46 + dice.randint(-8, 8) - abs(lean) * 0.4) for lean in range(-34, 35, 8)]
    stalks = "".join(f"M{lean * .3:.0f} 0Q{lean * .5:.0f} {-high * .6:.0f} {lean} {-high:.0f}" for lean, high in spikes)
    buds = [(lean * (1 - k * 0.07), k * 7 - high) for lean, high in spikes for k in range(3)]
    return [path(stalks, None, "84b866", 4), dots(buds, 4.8, tone[1]), dots(buds[::3], 3.4, tone[0])]


def bench():
    """110 wide; its seat lies 30 above the ground."""
    plank = lambda y: box(-56, y, 112, 11, 4, PAINT[0], PAINT[3], 2.3)
    return [
        shade(2, 0, 62, 9),
        [box(x, -74, 8, 76, 3, PAINT[1], PAINT[3], 2.3) for x in (-48, 40)],
        [plank(y) for y in (-76, -58, -38)],
    ]


def sleeper():
    """A cat that has rolled itself up, 70 wide."""
    tail = "M34 -8C34 4 4 4 -8 0"
    return [
        path(
            "M-34 -10C-34 -34 30 -38 36 -12C38 2 20 2 0 2C-20 2 -34 2 -34 -10Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 2.8
        ),
        path("M4 -30L8 -20M14 -28L17 -18M24 -23L25 -15", None, HONEY[2], 4),
        path(tail, None, HONEY[3], 9),
        path(tail, None, HONEY[1], 5),
        path("M-34 -18L-34 -33L-21 -26ZM-10 -22L-8 -35L-20 -28Z", HONEY[1], HONEY[3], 2.4),
        oval(-21, -14, 15, 12, HONEY[0], HONEY[3], 2.6),
        path("M-30 -15Q-27 -12 -24 -15M-18 -15Q-15 -12 -12 -15", None, COCOA[2], 2),
        circle(-21, -10, 1.8, ROSE[2]),
    ]


# ---------------------------------------------------------------- on the water


def pond():
    """With a rim of stones, 230 wide and 74 high."""
    rim = [(x, y * 0.26) for x, y in around(20, 100)]
    return [
        shade(0, 5, 115, 35),
        outlined(dots(rim, 14, STONE[1], 0.56), STONE[3] + ".8", 1.5),
        oval(0, 0, 96, 23, "b4e2f0", "6fb3cc.8", 2),
        path("M-50 -10q14 -5 28 0t28 0M10 12q12 -5 24 0t24 0", None, "ffffff.7", 3),
    ]


def duck(tone=("ffffff", "fff6e4", "f3dfc0", "c69c72")):
    """Swims to the left, 70 wide."""
    body = "M-24 -6C-16 -14 0 -12 10 -14C18 -15 24 -20 30 -24C34 -8 26 3 8 3L-12 3C-20 3 -26 0 -24 -6Z"
    return [
        oval(2, 3, 34, 6, "ffffff.55"),
        path(body, f"{tone[0]}>{tone[2]}", tone[3], 2.6),
        circle(-18, -20, 11, tone[0], tone[3], 2.6),
        path("M-25 -11C-20 -6 -12 -6 -9 -12L-16 -18Z", tone[0]),
        path("M-28 -22L-40 -17L-28 -14Z", HONEY[1], HONEY[3], 2),
        circle(-21, -23, 2.1, COCOA[3]),
        path("M-2 -6C6 -2 14 -4 18 -10", None, tone[3], 2.4),
    ]


def lily(tone):
    """In bloom on its leaf."""
    petal = lambda turn: put(oval(0, -9, 6, 11, f"{tone[0]}>{tone[1]}", tone[2], 1.8), 0, 2, turn=turn)
    return [path("M-24 4A24 8 0 1 0 20 0L0 3Z", LEAF[1], LEAF[2], 2), [petal(turn) for turn in (-72, 72, -38, 38, 0)]]


def rowing():
    """A boat, 90 wide, that swims no more."""
    hull = "M-46 -14C-30 -20 30 -20 46 -14C42 4 30 10 0 10C-30 10 -42 4 -46 -14Z"
    return [
        shade(2, 9, 44),
        path(hull, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 3),
        oval(0, -14, 42, 6.5, WOOD[1], ROSE[3], 2.5),
        path("M-14 -19L-14 -9M14 -19L14 -9", None, WOOD[0], 7),
    ]


def parasol():
    """With a chair to watch the boats from, 100 wide."""
    cloth = "M-52 -100C-44 -146 44 -146 52 -100Q39 -110 26 -100Q13 -110 0 -100Q-13 -110 -26 -100Q-39 -110 -52 -100Z"
    return [
        shade(0, 0, 50, 9),
        post(122),
        path(cloth, "ffffff", ROSE[3], 2.8),
        path("M-26 -101C-24 -124 -12 -134 0 -134C12 -134 24 -124 26 -101Q13 -110 0 -101Q-13 -110 -26 -101Z", ROSE[1]),
        path("M-40 -2L-18 -30L34 -30M-18 -30L-38 -58M34 -30L34 -2M-8 -30L-8 -2", None, WOOD[2], 5),
        path("M-38 -60L-18 -33L32 -33", None, SKY[1], 8),
    ]


# ---------------------------------------------------------------- in the snow


def hare():
    """Sits and looks at you, 64 high."""
    fur = ("ffffff", "f6f1ee", "e3dbe0", "a99ab0")
    ear = [oval(0, -14, 6.5, 16, fur[0], fur[3], 2.4), oval(0, -12, 3, 10, ROSE[0])]
    wool = "M-12 -25Q0 -19 12 -25M8 -22L11 -8"
    return [
        [put(ear, x, -46, turn=turn) for x, turn in ((-7, -10), (8, 14))],
        path("M-18 0C-24 -22 -10 -32 0 -32C10 -32 24 -22 18 0Z", f"{fur[0]}>{fur[2]}", fur[3], 2.6),
        circle(0, -38, 15, fur[0], fur[3], 2.6),
        dots([(-6, -40), (6, -40)], 2.1, COCOA[3]),
        dots([(-10, -34), (10, -34)], 3, ROSE[1] + ".6"),
        circle(0, -35, 2, ROSE[2]),
        path(wool, None, ROSE[3], 8),
        path(wool, None, ROSE[1], 5),
    ]


def sledge():
    return [
        shade(2, 4, 52, 8),
        path("M-44 2L40 2C54 2 54 -16 42 -16M-28 2L-28 -14M24 2L24 -14", None, f.RED[2], 5),
        box(-44, -22, 82, 9, 4, WOOD[0], WOOD[3], 2.5),
    ]


def feeder():
    """A bird table under snow, 138 high, and its guests."""
    roof = "M-42 -106C-38 -120 -16 -136 0 -138C16 -136 38 -120 42 -106C30 -100 22 -108 10 -103C0 -99 -12 -108 -22 -102C-30 -99 -38 -102 -42 -106Z"
    return [
        shade(4, 2, 20, 5),
        post(80),
        [box(x, -110, 5, 30, 1, WOOD[1], WOOD[3], 2) for x in (-27, 22)],
        put(bird(f.RED), -8, -82, 0.85),
        put(bird(f.ORANGE), 14, -82, 0.7, flip=True),
        box(-36, -84, 72, 9, 3, WOOD[0], WOOD[3], 2.5),
        path(roof, "ffffff>e6f1fa", "9dbfd8", 2.6),
    ]


# ---------------------------------------------------------------- under glass


def pot(plant):
    """Of clay, 60 wide and 48 high, with what grows in it."""
    return [
        shade(4, 0, 36, 8),
        put(plant, 0, -44),
        path("M-25 -36L25 -36L19 -2C18 3 -18 3 -19 -2Z", f"{CLAY[1]}>{CLAY[2]}", CLAY[3], 2.8),
        box(-30, -48, 60, 14, 5, CLAY[0], CLAY[3], 2.6),
    ]


def agave(tone):
    """Seven broad leaves; the outer ones lie behind."""
    return [put(t.leaf(96 - abs(turn) * 0.3, tone, 0.2), turn=turn) for turn in (-42, 42, -28, 28, -14, 14, 0)]


def chair():
    """Of wicker, with a cushion and a book, 100 wide and 110 high."""
    weave = "M-26 -42L-20 -90M-10 -42L-8 -97M10 -42L8 -97M26 -42L20 -90M-38 -62L38 -62M-36 -80L36 -80"
    seat = "M-46 -62C-52 -40 -46 -30 -38 -28L38 -28C46 -30 52 -40 46 -62C38 -66 36 -50 32 -42L-32 -42C-36 -50 -38 -66 -46 -62Z"
    return [
        shade(4, 0, 46, 9),
        path("M-30 -30L-34 0M30 -30L34 0M-14 -26L-14 2M14 -26L14 2", None, CANE[3], 7),
        path("M-38 -38C-46 -116 46 -116 38 -38Z", CANE[0], CANE[3], 3),
        path(weave, None, CANE[2] + ".7", 2.5),
        put(oval(0, 0, 17, 14, ROSE[0], ROSE[3], 2.2), -8, -54, turn=-10),
        path(seat, f"{CANE[0]}>{CANE[2]}", CANE[3], 3),
        path("M8 -46L24 -50L36 -44L20 -40Z", SKY[1], SKY[3], 2),
    ]


def creeper(length, tone):
    """Hangs from its origin and ends in a flower."""
    return [
        path(f"M0 0C-14 {length * .3:.0f} 14 {length * .6:.0f} 0 {length}", None, LEAF[3], 3.5),
        [put(t.leaf(22, MOSS, 0.42), 0, y, turn=turn) for y, turn in zip(range(10, length, 17), (70, -70) * 20)],
        put(t.blossom(12, tone, line=False), 0, length),
    ]
