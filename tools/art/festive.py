"""Things of the seasons, each drawn about its own origin, some 90 high and wide, as in things.py."""
import things as t
from ink import *

RED = ("ffb3ad", "f8736b", "e04a4f", "a82f42")
ORANGE = ("ffe0b0", "ffb056", "f07f2c", "a84c12")
BAMBOO = ("e2f2b4", "a9d06a", "76a845", "4b7a2c")
SEA = ("d6f6fb", "7fd6ea", "43aed2", "287a9e")
CARAMEL = ("ffe8c4", "f4b970", "d98d40", "96591f")
SNOW = ("ffffff", "f4fbff", "d5eaf7", "8bb4d0")


def lantern(tone=RED, band=HONEY):
    ribs = [path(f"M{x} -23Q{x * 2.4:.0f} 2 {x} 27", None, tone[3] + ".45", 2.5) for x in (-8, 8)]
    return [path("M0 -44L0 -30", None, band[3], 4), path("M-5 34L-6 46M0 34L0 49M5 34L6 46", None, band[2], 3.5),
            oval(0, 2, 37, 28, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5), *ribs, path("M0 -26L0 30", None, tone[3] + ".45", 2.5),
            box(-15, -33, 30, 10, 4, f"{band[0]}>{band[2]}", band[3], 2.5), box(-15, 27, 30, 9, 4, f"{band[0]}>{band[2]}", band[3], 2.5), t.shine(-21, -8, 8, 4, -55)]


def plum(r=20, tone=("ffe3e6", "ff9fae", "ee6a80", "a82f4a")):
    return t.blossom(r, tone)


def zongzi():
    """A rice dumpling in its leaf."""
    return [poly([(0, -40), (44, 34), (-44, 34)], 20, f"{BAMBOO[0]}>{BAMBOO[1]}>{BAMBOO[2]}", BAMBOO[3], 3.5),
            poly([(0, -38), (17, -9), (0, 2), (-17, -9)], 9, "fffdf6>ffeed6", BAMBOO[3], 2.5), path("M-17 -9L6 33M17 -9L-14 33", None, BAMBOO[3] + ".5", 2.5),
            path("M-35 18L35 18", None, RED[3], 8), path("M-35 18L35 18", None, RED[1], 4), path("M0 18C-14 6 -20 20 0 18C14 6 20 20 0 18M0 18L-7 32M0 18L8 31", None, RED[3], 6),
            path("M0 18C-14 6 -20 20 0 18C14 6 20 20 0 18M0 18L-7 32M0 18L8 31", None, RED[1], 3)]


def bamboo(tone=BAMBOO):
    return [[box(-7, y, 14, 29, 5, f"{tone[0]}>{tone[2]}", tone[3], 2.5) for y in (-44, -15, 14)], [put(t.leaf(n, tone, 0.22), x, y, turn=turn) for n, x, y, turn in ((36, 7, -14, 58), (30, 7, -16, 96), (34, -7, 14, -62), (26, -7, 12, -100))]]


def shell(tone=("fff0e2", "ffc9a8", "f59a80", "b7584a")):
    return [path("M-10 34L10 34L16 42L-16 42Z", tone[2], tone[3]), path("M0 38C-22 30 -48 6 -38 -14C-34 -24 -26 -24 -24 -26C-20 -36 -10 -36 -8 -34C-4 -40 4 -40 8 -34C10 -36 20 -36 24 -26C26 -24 34 -24 38 -14C48 6 22 30 0 38Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
            path("M0 32L-23 -20M0 32L-8 -30M0 32L8 -30M0 32L23 -20", None, tone[3] + ".5", 3)]


def starfish(tone=ORANGE):
    return [poly(star_points(5, 44, 19), 17, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5), [circle(x, y, r, "fff6e0.9") for f, r in ((0.5, 3.6), (0.28, 3)) for x, y in [(p[0] * f, p[1] * f) for p in around(5, 44)]], circle(0, 0, 3.5, "fff6e0.9")]


def melon():
    """A slice of watermelon."""
    return [put([path("M-42 -14A42 42 0 0 0 42 -14Z", f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3.5), path("M-35 -12A35 35 0 0 0 35 -12Z", "fff6e0"), path("M-30 -13A30 30 0 0 0 30 -13Z", "ff9a8f>f0585f"),
                 [put(oval(0, 0, 2.4, 4, COCOA[3]), x, y, turn=-x) for x, y in ((-17, -5), (-6, -3), (6, -4), (17, -5), (-9, 7), (2, 8), (11, 6))]], 0, 0, turn=-14)]


def maple(tone=("ffdf9e", "ffa64f", "e8692f", "a3401a")):
    d = "M0 44L0 20L-16 25L-14 17L-36 6L-30 1L-36 -12L-22 -10L-18 -17L-9 -5L-12 -30L-4 -26L0 -42L4 -26L12 -30L9 -5L18 -17L22 -10L36 -12L30 1L36 6L14 17L16 25L0 20Z"
    return [path(d, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5), path("M0 38L0 -22M0 14L-22 -2M0 14L22 -2", None, tone[3] + ".6", 2.5)]


def mooncake():
    rim = [circle(x, y, 10, CARAMEL[1]) for x, y in around(10, 30)]
    return [put(outlined(rim, CARAMEL[3], 3.5), 0, 5), outlined(rim, CARAMEL[3], 3.5), circle(0, 0, 31, f"{CARAMEL[0]}>{CARAMEL[1]}"), circle(0, 0, 23, None, CARAMEL[3] + ".55", 3), put(t.blossom(17, CARAMEL, CARAMEL, line=False), 0, 0), t.shine(-18, -20, 8, 4)]


def cupcake(tone=ROSE):
    return [path("M-30 2L30 2L22 40C20 44 -20 44 -22 40Z", f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 3.5), path("M-14 4L-10 40M0 4L0 42M14 4L10 40", None, HONEY[3] + ".5", 3),
            path("M-34 4C-44 -8 -32 -20 -24 -18C-24 -32 -8 -36 0 -32C8 -36 24 -32 24 -18C32 -20 44 -8 34 4C24 12 -24 12 -34 4Z", f"{tone[0]}>{tone[1]}", tone[3], 3.5), path("M-22 -8C-10 -2 12 -2 24 -10", None, "ffffff.7", 4), circle(0, -38, 8, f"{RED[0]}*{RED[1]}*{RED[2]}", RED[3], 2.5)]


def pumpkin(face=True):
    ribs = [oval(x, 6, w, 29, "ffc06a>f7953a>df7423", "a8501c", 3) for x, w in ((-24, 17), (24, 17), (-12, 17), (12, 17), (0, 15))]
    smile = path("M-20 0L-8 0L-14 -10ZM20 0L8 0L14 -10ZM-20 12C-10 26 10 26 20 12C10 16 -10 16 -20 12Z", "ffe27a", "a8501c", 2)
    return put([path("M0 -22C-2 -32 6 -38 12 -40", None, LEAF[3], 8), path("M0 -22C-2 -32 6 -38 12 -40", None, LEAF[1], 4), ribs, smile if face else None], 0, 4)


def bat(tone=LILAC):
    wing = path("M4 -6C16 -26 34 -24 46 -14C38 -10 38 -4 38 2C30 -2 26 2 24 8C18 4 12 6 6 12Z", f"{tone[1]}>{tone[2]}", tone[3], 3)
    return [wing, put(wing, flip=True), poly([(-11, -8), (-10, -24), (0, -12)], 3, tone[2], tone[3]), poly([(11, -8), (10, -24), (0, -12)], 3, tone[2], tone[3]), circle(0, 2, 14, f"{tone[1]}>{tone[2]}", tone[3], 3),
            circle(-5, 0, 3.4, "ffffff"), circle(5, 0, 3.4, "ffffff"), circle(-4.5, 0.5, 1.7, tone[3]), circle(5.5, 0.5, 1.7, tone[3]), path("M-4 7C-2 9 2 9 4 7", None, "ffffff", 2)]


def ghost():
    return [path("M-30 40C-34 -6 -30 -40 0 -40C30 -40 34 -6 30 40C24 32 18 32 14 40C8 32 -8 32 -14 40C-18 32 -24 32 -30 40Z", "ffffff>f4edff>dccdf4", LILAC[3], 3.5), oval(-10, -10, 4, 6, COCOA[3]), oval(10, -10, 4, 6, COCOA[3]), oval(0, 6, 5, 6, LILAC[3]), oval(-18, 2, 5, 3.5, ROSE[1] + ".7"), oval(18, 2, 5, 3.5, ROSE[1] + ".7")]


def holly(tone=("c9ecd2", "6fba8b", "3f9264", "256546")):
    d = "M0 0C-10 -8 -6 -14 -14 -16C-8 -22 -14 -28 -8 -32C-8 -40 -2 -40 0 -48C2 -40 8 -40 8 -32C14 -28 8 -22 14 -16C6 -14 10 -8 0 0Z"
    one = [path(d, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3), path("M0 -4L0 -38", None, tone[3] + ".6", 2.5)]
    return [put(one, 0, 8, turn=-62), put(one, 0, 8, turn=62), put(one, 0, 6, 0.9), [circle(x, y, 8, f"{RED[0]}*{RED[1]}*{RED[2]}", RED[3], 2.5) for x, y in ((-9, 12), (9, 12), (0, 2))]]


def snowflake(tone=SNOW, line="6fa6cc"):
    arm = "M0 0L0 -40M0 -24L-10 -34M0 -24L10 -34M0 -13L-7 -20M0 -13L7 -20"
    return [[put(path(arm, None, line, 10), turn=60 * i) for i in range(6)], [put(path(arm, None, "ffffff", 5), turn=60 * i) for i in range(6)]]


def bow(tone=ROSE):
    loop = path("M0 0C-12 -22 -44 -28 -42 -4C-42 18 -14 14 0 0Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5)
    tail = path("M0 0L-24 38L-12 32L-6 42L4 4Z", f"{tone[1]}>{tone[2]}", tone[3], 3)
    return [tail, put(tail, flip=True), loop, put(loop, flip=True), path("M-12 -4L-28 -8M12 -4L28 -8", None, tone[3] + ".5", 3), circle(0, 0, 10, f"{tone[0]}>{tone[1]}", tone[3], 3)]


def sun():
    return [[put(path("M-7 -30L0 -46L7 -30Z", HONEY[1], HONEY[3], 2.5), turn=36 * i) for i in range(10)], circle(0, 0, 29, f"{HONEY[0]}*{HONEY[1]}*{HONEY[2]}", HONEY[3], 3.5), oval(-9, -3, 3, 4.5, COCOA[3]), oval(9, -3, 3, 4.5, COCOA[3]), path("M-8 8C-4 13 4 13 8 8", None, COCOA[3], 3), oval(-17, 6, 4.5, 3, ROSE[1] + ".7"), oval(17, 6, 4.5, 3, ROSE[1] + ".7")]
