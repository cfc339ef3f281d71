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
    return [
        path("M0 -44L0 -30", None, band[3], 4),
        path("M-5 34L-6 46M0 34L0 49M5 34L6 46", None, band[2], 3.5),
        oval(0, 2, 37, 28, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        *ribs,
        path("M0 -26L0 30", None, tone[3] + ".45", 2.5),
        box(-15, -33, 30, 10, 4, f"{band[0]}>{band[2]}", band[3], 2.5),
        box(-15, 27, 30, 9, 4, f"{band[0]}>{band[2]}", band[3], 2.5),
        t.shine(-21, -8, 8, 4, -55),
    ]


def plum(r=20, tone=("ffe3e6", "ff9fae", "ee6a80", "a82f4a")):
    return t.blossom(r, tone)


def zongzi():
    """A rice dumpling in its leaf."""
    return [
        poly([(0, -40), (44, 34), (-44, 34)], 20, f"{BAMBOO[0]}>{BAMBOO[1]}>{BAMBOO[2]}", BAMBOO[3], 3.5),
        poly([(0, -38), (17, -9), (0, 2), (-17, -9)], 9, "fffdf6>ffeed6", BAMBOO[3], 2.5),
        path("M-17 -9L6 33M17 -9L-14 33", None, BAMBOO[3] + ".5", 2.5),
        path("M-35 18L35 18", None, RED[3], 8),
        path("M-35 18L35 18", None, RED[1], 4),
        path("M0 18C-14 6 -20 20 0 18C14 6 20 20 0 18M0 18L-7 32M0 18L8 31", None, RED[3], 6),
        path("M0 18C-14 6 -20 20 0 18C14 6 20 20 0 18M0 18L-7 32M0 18L8 31", None, RED[1], 3),
    ]


def bamboo(tone=BAMBOO):
    return [
        [box(-7, y, 14, 29, 5, f"{tone[0]}>{tone[2]}", tone[3], 2.5) for y in (-44, -15, 14)],
        [
            put(t.leaf(n, tone, 0.22), x, y, turn=turn)
            for n, x, y, turn in ((36, 7, -14, 58), (30, 7, -16, 96), (34, -7, 14, -62), (26, -7, 12, -100))
        ],
    ]


def shell(tone=("fff0e2", "ffc9a8", "f59a80", "b7584a")):
    return [
        path("M-10 34L10 34L16 42L-16 42Z", tone[2], tone[3]),
        path(
            "M0 38C-22 30 -48 6 -38 -14C-34 -24 -26 -24 -24 -26C-20 -36 -10 -36 -8 -34C-4 -40 4 -40 8 -34C10 -36 20 -36 24 -26C26 -24 34 -24 38 -14C48 6 22 30 0 38Z",
            f"{tone[0]}>{tone[1]}>{tone[2]}",
            tone[3],
            3.5,
        ),
        path("M0 32L-23 -20M0 32L-8 -30M0 32L8 -30M0 32L23 -20", None, tone[3] + ".5", 3),
    ]


def starfish(tone=ORANGE):
    return [
        poly(star_points(5, 44, 19), 17, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        [
            circle(x, y, r, "fff6e0.9")
            for f, r in ((0.5, 3.6), (0.28, 3))
            for x, y in [(p[0] * f, p[1] * f) for p in around(5, 44)]
        ],
        circle(0, 0, 3.5, "fff6e0.9"),
    ]


def melon():
    """A slice of watermelon."""
    return [
        put(
            [
                path("M-42 -14A42 42 0 0 0 42 -14Z", f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3.5),
                path("M-35 -12A35 35 0 0 0 35 -12Z", "fff6e0"),
                path("M-30 -13A30 30 0 0 0 30 -13Z", "ff9a8f>f0585f"),
                [
                    put(oval(0, 0, 2.4, 4, COCOA[3]), x, y, turn=-x)
                    for x, y in ((-17, -5), (-6, -3), (6, -4), (17, -5), (-9, 7), (2, 8), (11, 6))
                ],
            ],
            0,
            0,
            turn=-14,
        )
    ]


def maple(tone=("ffdf9e", "ffa64f", "e8692f", "a3401a")):
    d = "M0 44L0 20L-16 25L-14 17L-36 6L-30 1L-36 -12L-22 -10L-18 -17L-9 -5L-12 -30L-4 -26L0 -42L4 -26L12 -30L9 -5L18 -17L22 -10L36 -12L30 1L36 6L14 17L16 25L0 20Z"
    return [
        path(d, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M0 38L0 -22M0 14L-22 -2M0 14L22 -2", None, tone[3] + ".6", 2.5),
    ]


def mooncake():
    rim = [circle(x, y, 10, CARAMEL[1]) for x, y in around(10, 30)]
    return [
        put(outlined(rim, CARAMEL[3], 3.5), 0, 5),
        outlined(rim, CARAMEL[3], 3.5),
        circle(0, 0, 31, f"{CARAMEL[0]}>{CARAMEL[1]}"),
        circle(0, 0, 23, None, CARAMEL[3] + ".55", 3),
        put(t.blossom(17, CARAMEL, CARAMEL, line=False), 0, 0),
        t.shine(-18, -20, 8, 4),
    ]


def cupcake(tone=ROSE):
    return [
        path("M-30 2L30 2L22 40C20 44 -20 44 -22 40Z", f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 3.5),
        path("M-14 4L-10 40M0 4L0 42M14 4L10 40", None, HONEY[3] + ".5", 3),
        path(
            "M-34 4C-44 -8 -32 -20 -24 -18C-24 -32 -8 -36 0 -32C8 -36 24 -32 24 -18C32 -20 44 -8 34 4C24 12 -24 12 -34 4Z",
            f"{tone[0]}>{tone[1]}",
            tone[3],
            3.5,
        ),
        path("M-22 -8C-10 -2 12 -2 24 -10", None, "ffffff.7", 4),
        circle(0, -38, 8, f"{RED[0]}*{RED[1]}*{RED[2]}", RED[3], 2.5),
    ]


def pumpkin(face=True):
    ribs = [
        oval(x, 6, w, 29, "ffc06a>f7953a>df7423", "a8501c", 3)
        for x, w in ((-24, 17), (24, 17), (-12, 17), (12, 17), (0, 15))
    ]
    smile = path(
        "M-20 0L-8 0L-14 -10ZM20 0L8 0L14 -10ZM-20 12C-10 26 10 26 20 12C10 16 -10 16 -20 12Z", "ffe27a", "a8501c", 2
    )
    return put(
        [
            path("M0 -22C-2 -32 6 -38 12 -40", None, LEAF[3], 8),
            path("M0 -22C-2 -32 6 -38 12 -40", None, LEAF[1], 4),
            ribs,
            smile if face else None,
        ],
        0,
        4,
    )


def bat(tone=LILAC):
    wing = path(
        "M4 -6C16 -26 34 -24 46 -14C38 -10 38 -4 38 2C30 -2 26 2 24 8C18 4 12 6 6 12Z",
        f"{tone[1]}>{tone[2]}",
        tone[3],
        3,
    )
    return [
        wing,
        put(wing, flip=True),
        poly([(-11, -8), (-10, -24), (0, -12)], 3, tone[2], tone[3]),
        poly([(11, -8), (10, -24), (0, -12)], 3, tone[2], tone[3]),
        circle(0, 2, 14, f"{tone[1]}>{tone[2]}", tone[3], 3),
        circle(-5, 0, 3.4, "ffffff"),
        circle(5, 0, 3.4, "ffffff"),
        circle(-4.5, 0.5, 1.7, tone[3]),
        circle(5.5, 0.5, 1.7, tone[3]),
        path("M-4 7C-2 9 2 9 4 7", None, "ffffff", 2),
    ]


def ghost():
    return [
        path(
            "M-30 40C-34 -6 -30 -40 0 -40C30 -40 34 -6 30 40C24 32 18 32 14 40C8 32 -8 32 -14 40C-18 32 -24 32 -30 40Z",
            "ffffff>f4edff>dccdf4",
            LILAC[3],
            3.5,
        ),
        oval(-10, -10, 4, 6, COCOA[3]),
        oval(10, -10, 4, 6, COCOA[3]),
        oval(0, 6, 5, 6, LILAC[3]),
        oval(-18, 2, 5, 3.5, ROSE[1] + ".7"),
        oval(18, 2, 5, 3.5, ROSE[1] + ".7"),
    ]


def holly(tone=("c9ecd2", "6fba8b", "3f9264", "256546")):
    d = "M0 0C-10 -8 -6 -14 -14 -16C-8 -22 -14 -28 -8 -32C-8 -40 -2 -40 0 -48C2 -40 8 -40 8 -32C14 -28 8 -22 14 -16C6 -14 10 -8 0 0Z"
    one = [path(d, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3), path("M0 -4L0 -38", None, tone[3] + ".6", 2.5)]
    return [
        put(one, 0, 8, turn=-62),
        put(one, 0, 8, turn=62),
        put(one, 0, 6, 0.9),
        [circle(x, y, 8, f"{RED[0]}*{RED[1]}*{RED[2]}", RED[3], 2.5) for x, y in ((-9, 12), (9, 12), (0, 2))],
    ]


def snowflake(line="6fa6cc"):
    arm = "M0 0L0 -40M0 -24L-10 -34M0 -24L10 -34M0 -13L-7 -20M0 -13L7 -20"
    return [
        [put(path(arm, None, line, 10), turn=60 * i) for i in range(6)],
        [put(path(arm, None, "ffffff", 5), turn=60 * i) for i in range(6)],
    ]


def bow(tone=ROSE):
    loop = path("M0 0C-12 -22 -44 -28 -42 -4C-42 18 -14 14 0 0Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5)
    tail = path("M0 0L-24 38L-12 32L-6 42L4 4Z", f"{tone[1]}>{tone[2]}", tone[3], 3)
    return [
        tail,
        put(tail, flip=True),
        loop,
        put(loop, flip=True),
        path("M-12 -4L-28 -8M12 -4L28 -8", None, tone[3] + ".5", 3),
        circle(0, 0, 10, f"{tone[0]}>{tone[1]}", tone[3], 3),
    ]


def sun():
    return [
        [put(path("M-7 -30L0 -46L7 -30Z", HONEY[1], HONEY[3], 2.5), turn=36 * i) for i in range(10)],
        circle(0, 0, 29, f"{HONEY[0]}*{HONEY[1]}*{HONEY[2]}", HONEY[3], 3.5),
        oval(-9, -3, 3, 4.5, COCOA[3]),
        oval(9, -3, 3, 4.5, COCOA[3]),
        path("M-8 8C-4 13 4 13 8 8", None, COCOA[3], 3),
        oval(-17, 6, 4.5, 3, ROSE[1] + ".7"),
        oval(17, 6, 4.5, 3, ROSE[1] + ".7"),
    ]


def firecracker():
    def one(x, y, turn):
        return put(
            [
                box(-9, -20, 18, 40, 5, f"{RED[1]}>{RED[2]}", RED[3], 3),
                path("M-9 -11L9 -11M-9 11L9 11", None, HONEY[1], 4),
            ],
            x,
            y,
            turn=turn,
        )

    return [
        path("M0 -44L0 40", None, HONEY[3], 4),
        *[one(x, y, turn) for y in (-22, 4, 30) for x, turn in ((-14, 24), (14, -24))],
        put(t.star(10), 0, -42),
    ]


def drum():
    return [
        path("M-38 -14L-38 20C-34 42 34 42 38 20L38 -14Z", f"{RED[1]}>{RED[2]}", RED[3], 3.5),
        oval(0, -14, 38, 15, "fffdf6>ffe9c4", RED[3], 3.5),
        path("M-38 -4C-30 14 30 14 38 -4M-37 20C-30 38 30 38 37 20", None, HONEY[1], 5),
        *[circle(x, y, 3.5, HONEY[0], HONEY[3], 1.5) for x, y in ((-26, 20), (0, 26), (26, 20))],
        path("M-34 -44L-6 -18M34 -44L6 -18", None, WOOD[3], 9),
        path("M-34 -44L-6 -18M34 -44L6 -18", None, WOOD[0], 4),
    ]


def dragonboat():
    return [
        path("M-46 6C-34 32 30 32 40 4L30 8L-30 8Z", f"{BAMBOO[1]}>{BAMBOO[2]}", BAMBOO[3], 3.5),
        path("M-38 17C-16 26 18 26 33 16", None, HONEY[1], 4.5),
        path(
            "M28 10C34 -10 22 -22 34 -34C46 -36 48 -24 44 -18L48 -12L38 -10C44 0 40 10 34 14Z",
            f"{BAMBOO[0]}>{BAMBOO[1]}",
            BAMBOO[3],
            3,
        ),
        circle(38, -25, 2.8, COCOA[3]),
        path("M30 -34L24 -42M36 -35L34 -45", None, RED[2], 5),
        path("M-46 6C-52 -4 -46 -14 -40 -18", None, RED[2], 6),
        *[
            [
                circle(x, -9, 8, "ffe2cc", WOOD[3], 2.5),
                path(f"M{x - 9} 8C{x - 9} -4 {x + 9} -4 {x + 9} 8Z", c, COCOA[2], 2.5),
            ]
            for x, c in ((-24, RED[1]), (-3, HONEY[1]), (17, SKY[1]))
        ],
        path("M-48 36C-36 28 -28 42 -14 34C-2 28 8 42 20 34C30 28 38 40 48 34", None, SEA[2], 6),
        path("M-14 6L-24 36M8 6L-2 36", None, WOOD[3], 4),
    ]


def lion(tone=RED):
    """The head of a dancing lion."""
    mane = [circle(x, y, 13, "fffdf6") for x, y in around(12, 33)]
    return [
        outlined(mane, HONEY[3], 3),
        circle(0, 2, 32, f"{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M-34 -16C-40 -34 -28 -42 -20 -28M34 -16C40 -34 28 -42 20 -28", tone[1], tone[3], 3),
        circle(0, -26, 8, f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 2.5),
        *[
            [
                oval(x, -6, 11, 10, "ffffff", HONEY[3], 3),
                circle(x, -5, 5, COCOA[3]),
                circle(x - 1.5, -7, 1.8, "ffffff"),
                path(f"M{x - 13} -17Q{x} -25 {x + 13} -17", None, HONEY[1], 5.5),
            ]
            for x in (-13, 13)
        ],
        oval(0, 8, 7, 5, HONEY[1], HONEY[3], 2.5),
        path("M-24 14C-20 34 20 34 24 14C12 20 -12 20 -24 14Z", "fffdf6", tone[3], 3),
        path("M-20 20L20 20", None, tone[2], 5),
        path("M-12 30C-8 42 8 42 12 30", HONEY[0], HONEY[3], 2.5),
    ]


def tulip(tone=("ffd3d8", "fb8f9c", "e8586e", "a82f4a")):
    return [
        path("M0 44C-2 24 2 14 0 0", None, LEAF[3], 7),
        path("M0 44C-2 24 2 14 0 0", None, LEAF[1], 3.5),
        put(t.leaf(42, LEAF, 0.24), 0, 42, turn=-34),
        put(t.leaf(36, LEAF, 0.24), 0, 42, turn=36),
        path(
            "M-24 -36C-14 -34 -12 -28 -8 -24C-6 -34 -4 -40 0 -44C4 -40 6 -34 8 -24C12 -28 14 -34 24 -36C30 -4 16 6 0 6C-16 6 -30 -4 -24 -36Z",
            f"{tone[0]}>{tone[1]}>{tone[2]}",
            tone[3],
            3.5,
        ),
        path("M-8 -24C-6 -12 6 -12 8 -24", None, tone[3] + ".5", 2.5),
    ]


def koi(tone=ORANGE):
    return [
        path("M20 0L42 -20C40 -6 40 6 42 20Z", f"{tone[1]}>{tone[2]}", tone[3]),
        oval(-4, 0, 32, 21, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3]),
        path("M-4 -20C4 -32 14 -30 16 -16", tone[1], tone[3]),
        path("M6 -8Q0 0 6 8M16 -6Q11 0 16 6", None, tone[3] + ".5", 3),
        circle(-22, -4, 5, "ffffff", tone[3], 2),
        circle(-23, -4, 2.2, COCOA[3]),
    ]


def snowman():
    return [
        circle(0, 22, 24, "ffffff>dcedf8", SNOW[3], 3.5),
        circle(0, -13, 18, "ffffff>e6f3fb", SNOW[3], 3.5),
        circle(-6, -16, 2.4, COCOA[3]),
        circle(6, -16, 2.4, COCOA[3]),
        poly([(0, -12), (15, -8), (0, -7)], 1, ORANGE[1], ORANGE[3], 2),
        path("M-6 -4C-3 -2 3 -2 6 -4", None, COCOA[3], 2),
        path("M-16 1C-6 7 6 7 16 1L20 18", None, RED[3], 9),
        path("M-16 1C-6 7 6 7 16 1L20 18", None, RED[1], 5),
        box(-13, -44, 26, 16, 3, COCOA[1], COCOA[3], 3),
        path("M-20 -29L20 -29", None, COCOA[3], 7),
        path("M-22 12L-40 0M22 14L40 4", None, COCOA[2], 4),
        circle(0, 20, 2.6, COCOA[2]),
        circle(0, 30, 2.6, COCOA[2]),
    ]


def key(tone=HONEY):
    d = "M0 -8L0 40M0 24L16 24M0 36L12 36"
    return put(
        [
            circle(0, -24, 16, None, tone[3], 14),
            path(d, None, tone[3], 14),
            circle(0, -24, 16, None, tone[1], 8),
            path(d, None, tone[1], 8),
        ],
        turn=20,
    )


def redgem():
    return t.gem(40, ("ffe0e4", "ff8c9c", "e6415f", "a3264a"))


def points():
    """The token of games that pay in points."""
    return [
        circle(0, 3, 40, ORANGE[3]),
        circle(0, 0, 40, f"{ORANGE[0]}>{ORANGE[1]}>{ORANGE[2]}", ORANGE[3], 3.5),
        circle(0, 0, 29, "fffaf0", ORANGE[3], 2.5),
        put(t.star(24), 0, 1),
    ]


def die(n=5):
    spots = {
        1: [(0, 0)],
        2: [(-1, -1), (1, 1)],
        3: [(-1, -1), (0, 0), (1, 1)],
        4: [(-1, -1), (1, -1), (-1, 1), (1, 1)],
        5: [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
        6: [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
    }[n]
    return [
        box(-36, -32, 72, 72, 18, ROSE[3]),
        box(-36, -36, 72, 72, 18, "ffffff>ffeef0", ROSE[3], 3.5),
        [circle(x * 17, y * 17, 12 if n == 1 else 7.5, f"{ROSE[1]}>{ROSE[2]}") for x, y in spots],
        path("M-22 -28L22 -28", None, "ffffff", 4),
    ]


def caterpillar():
    return [
        [circle(x, y, 15, f"{LEAF[0]}*{LEAF[1]}*{LEAF[2]}", LEAF[3], 3) for x, y in ((34, 22), (20, 12), (4, 20))],
        path("M-26 -20C-30 -34 -38 -36 -42 -34M-10 -22C-8 -36 0 -38 4 -36", None, LEAF[3], 4),
        circle(-42, -34, 4.5, RED[1], RED[3], 2),
        circle(5, -36, 4.5, RED[1], RED[3], 2),
        circle(-18, 4, 25, f"{LEAF[0]}*{LEAF[1]}*{LEAF[2]}", LEAF[3], 3.5),
        *[[oval(x, 0, 6, 8, "ffffff", LEAF[3], 2), circle(x - 1, 2, 3.4, COCOA[3])] for x in (-28, -11)],
        path("M-26 14C-21 19 -15 19 -11 14", None, LEAF[3], 3),
        oval(-34, 11, 4, 2.6, ROSE[1]),
        oval(-4, 11, 4, 2.6, ROSE[1]),
    ]


def mouse(tone=("f6ecec", "dcc9cc", "b79ea6", "7d6570")):
    return [
        path("M30 26C48 24 46 4 36 8", None, tone[3], 5),
        path("M-30 30C-34 2 -6 -8 14 0C34 8 38 26 32 34C20 40 -20 40 -30 30Z", f"{tone[0]}>{tone[1]}", tone[3], 3.5),
        circle(-32, -20, 15, tone[1], tone[3], 3),
        circle(4, -24, 15, tone[1], tone[3], 3),
        circle(-32, -20, 8, ROSE[0]),
        circle(4, -24, 8, ROSE[0]),
        path("M-40 2C-42 -26 14 -28 12 2C10 20 -36 22 -40 2Z", f"{tone[0]}>{tone[1]}", tone[3], 3.5),
        circle(-25, -4, 4, COCOA[3]),
        circle(-4, -4, 4, COCOA[3]),
        circle(-24, -5.5, 1.4, "ffffff"),
        circle(-3, -5.5, 1.4, "ffffff"),
        oval(-15, 5, 4.5, 3.4, ROSE[2]),
        path("M-15 9L-15 13M-32 5L-44 3M-31 10L-42 13M2 5L14 3M1 10L12 13", None, tone[3], 2.5),
    ]


def snail():
    return [
        path(
            "M-44 32C-42 16 -30 18 -30 0C-30 -12 -14 -12 -14 0C-12 16 4 20 30 26C42 28 44 34 40 38L-36 38C-42 38 -44 36 -44 32Z",
            "fff3d4>f4d9a0",
            WOOD[3],
            3.5,
        ),
        path("M-28 -6L-34 -26M-18 -6L-14 -26", None, WOOD[3], 4),
        circle(-35, -28, 5, "ffffff", WOOD[3], 2.5),
        circle(-13, -28, 5, "ffffff", WOOD[3], 2.5),
        circle(-35, -27, 2, COCOA[3]),
        circle(-13, -27, 2, COCOA[3]),
        circle(12, 2, 28, f"{ROSE[0]}*{ROSE[1]}*{ROSE[2]}", ROSE[3], 3.5),
        path("M12 4C16 -2 24 4 20 12C14 22 -4 18 -4 2C-4 -14 20 -20 30 -4", None, "ffffff.85", 5),
        path("M-27 8C-24 11 -20 11 -18 8", None, WOOD[3], 2.5),
    ]


SNAPPER = ("ffd0ea", "f58ac4", "cf5aa0", "8d3577")


def snapper_petals():
    """The wreath around the snapping flower's mouth."""
    turns = [30 * i for i in range(12)]
    return [put(t.leaf(122, tone, 0.36), turn=turn) for first, tone in enumerate((LILAC, SNAPPER)) for turn in turns[first::2]]


def throat():
    """What is seen between the jaws, however far they are apart."""
    return [
        path("M-92 0C-92 -78 92 -78 92 0C92 78 -92 78 -92 0Z", f"{SNAPPER[3]}>6a2460", SNAPPER[3], 5),
        path("M-50 36C-44 0 -12 4 0 14C12 4 44 0 50 36C30 54 -30 54 -50 36Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3),
    ]


def jaw(upper=True):
    """Half of the mouth, some 200 wide. The upper one's teeth lie over the lower one while it is shut."""
    lip = "M-96 -2C-98 -94 98 -94 96 -2Q0 22 -96 -2Z" if upper else "M-90 -6C-88 82 88 82 90 -6Q0 26 -90 -6Z"
    hang = lambda x: 9 - x * x / 900 if upper else 8 - x * x / 700
    tooth = (
        lambda x, y, long: f"M{x - 12} {y - long * 0.3:.1f}L{x + 12} {y - long * 0.3:.1f}C{x + 10} {y + long * 0.5:.1f} {x + 4} {y + long:.1f} {x} {y + long:.1f}C{x - 4} {y + long:.1f} {x - 10} {y + long * 0.5:.1f} {x - 12} {y - long * 0.3:.1f}Z"
    )
    teeth = ((-60, 20), (-22, 15), (22, 15), (60, 20)) if upper else ((-42, -17), (0, -17), (42, -17))
    light = ((-66, -20), (-52, -36), (66, -20), (52, -36))
    return [
        [path(tooth(x, hang(x), long), "ffffff", SNAPPER[3], 3) for x, long in teeth],
        path(lip, f"{SNAPPER[0]}>{SNAPPER[1]}>{SNAPPER[2]}" if upper else f"{SNAPPER[1]}>{SNAPPER[2]}", SNAPPER[3], 5),
        [circle(x, y, 5, "fff1f8.9") for x, y in light] if upper else None,
    ]


def grumpy_eyes():
    eyes = [
        [
            oval(x, 2, 19, 22, "ffffff", COCOA[3], 4),
            circle(x - x * 0.16, 6, 9, COCOA[3]),
            circle(x - x * 0.16 - 3, 2, 3.5, "ffffff"),
        ]
        for x in (-24, 24)
    ]
    return [eyes, path("M-44 -22C-34 -28 -20 -24 -10 -15M44 -22C34 -28 20 -24 10 -15", None, COCOA[3], 6)]


def snapper():
    """The flower that snaps at its visitors, whole."""
    head = [
        snapper_petals(),
        throat(),
        put(jaw(False), 0, 18),
        put(jaw(), 0, -22),
        put(grumpy_eyes(), 0, -94),
    ]
    return [
        path("M0 46C-4 30 6 20 0 4", None, LEAF[3], 10),
        path("M0 46C-4 30 6 20 0 4", None, LEAF[1], 6),
        put(t.leaf(32), 0, 45, turn=-62),
        put(t.leaf(32), 0, 45, turn=62),
        put(head, 0, -8, 0.34),
    ]


def puzzle(tone=SKY):
    d = "M-30 -26L-9 -26C-16 -44 16 -44 9 -26L30 -26L30 -7C46 -14 46 18 30 11L30 32L9 32C14 18 -14 18 -9 32L-30 32L-30 11C-16 16 -16 -12 -30 -7Z"
    return [
        put(path(d, tone[3], tone[3], 3), 0, 4),
        path(d, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M-22 -19L-8 -19", None, "ffffff.8", 4),
    ]


def sandcastle():
    sand = ("fff0cc", "f8d996", "e3b464", "a5742e")
    tower = lambda x, y, w, h: [
        box(x, y, w, h, 3, f"{sand[0]}>{sand[1]}>{sand[2]}", sand[3], 3),
        path(
            f"M{x} {y + 1}L{x} {y - 8}L{x + w * .3:.0f} {y - 8}L{x + w * .3:.0f} {y}L{x + w * .7:.0f} {y}L{x + w * .7:.0f} {y - 8}L{x + w} {y - 8}L{x + w} {y + 1}Z",
            sand[0],
            sand[3],
            2.5,
        ),
    ]
    return [
        tower(-36, -2, 24, 40),
        tower(12, -2, 24, 40),
        tower(-16, -16, 32, 54),
        path("M-8 38L-8 22C-8 10 8 10 8 22L8 38Z", sand[3] + ".7"),
        path("M0 -24L0 -45", None, WOOD[3], 3.5),
        poly([(1, -45), (20, -39), (1, -32)], 1, RED[1], RED[3], 2.5),
        put(starfish(), 30, 34, 0.28),
    ]


def wishnote():
    """A wish, written on a slip that hangs from a branch."""
    return [
        put(
            [
                path("M0 -44L0 -30", None, RED[2], 4),
                box(-20, -32, 40, 72, 6, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 3.5),
                circle(0, -23, 4, "fffdf6", ROSE[3], 2),
                path("M0 -8L0 8M-9 16L9 16M-9 26L5 26", None, "ffffff", 4),
                put(t.star(11), 0, -4),
            ],
            turn=8,
        ),
        path("M-5 40L-9 49M3 41L4 50", None, RED[2], 3),
    ]


def pie():
    return [
        path("M-42 4L42 4L32 32C30 38 -30 38 -32 32Z", f"{ASH[0]}>{ASH[1]}", ASH[3], 3.5),
        path(
            "M-46 4C-44 -30 44 -30 46 4C40 12 -40 12 -46 4Z", f"{CARAMEL[0]}>{CARAMEL[1]}>{CARAMEL[2]}", CARAMEL[3], 3.5
        ),
        path("M-24 -4L-14 -14M-4 -6L4 -17M16 -4L26 -12", None, CARAMEL[3], 5),
        *[circle(x, 6, 6, CARAMEL[1], CARAMEL[3], 2.5) for x in range(-40, 48, 16)],
        path("M-10 -32C-16 -40 -4 -42 -9 -49M10 -32C4 -40 16 -42 11 -49", None, "ffffff", 4),
    ]


def shield():
    return [
        path(
            "M0 -44L38 -32L38 4C38 26 18 40 0 46C-18 40 -38 26 -38 4L-38 -32Z",
            f"{SEA[0]}>{SEA[1]}>{SEA[2]}",
            SEA[3],
            3.5,
        ),
        path("M0 -34L28 -25L28 4C28 20 14 30 0 36Z", "ffffff.3"),
        put(t.blossom(24), 0, 0),
    ]


def dewdrop():
    return [
        path(
            "M0 -40C-14 -18 -30 0 -30 16C-30 34 -16 44 0 44C16 44 30 34 30 16C30 0 14 -18 0 -40Z",
            f"ffffff>{SKY[0]}>{SKY[1]}",
            SKY[3],
            4,
        ),
        t.shine(-12, 12, 6, 11, 20),
    ]


def moonstone():
    return [
        path(
            "M-30 -18C-18 -38 20 -40 34 -16C44 4 36 34 8 40C-20 44 -44 24 -30 -18Z",
            f"ffffff*{LILAC[0]}*{LILAC[1]}",
            LILAC[3],
            3.5,
        ),
        path(
            "M8 -22C-14 -20 -22 2 -10 18C-2 28 14 28 22 18C6 20 -4 8 -2 -4C0 -14 4 -18 8 -22Z", HONEY[0], HONEY[3], 2.5
        ),
        put(t.star(7), 20, -10),
        t.shine(-22, -10, 7, 4, -50),
    ]


# Those that layouts, tables and particles show by themselves; the others are parts of the moods' places and ornaments.
THINGS = {
    "caterpillar": caterpillar(),
    "mouse": mouse(),
    "snail": snail(),
    "snapper": snapper(),
    "shield": shield(),
    "maple": maple(),
    "koi": koi(),
    "koi_red": koi(RED),
    "posy_red": t.daisy(44, ("ffd9d5", "ff9a90", "ee5f5c", RED[3])),
    "posy_blue": t.daisy(44, ("e2f4fd", "a5dbf6", "62b2e2", SKY[3])),
    "points": points(),
    "puzzle": puzzle(),
    "wishnote": wishnote(),
    "pie": pie(),
    "sun": sun(),
    "heart": t.heart(42),
    "blossom": t.blossom(42),
    "dress": t.dress(),
    "mystery": t.mystery(),
    "season": t.season(),
    **{f"dice_{n}": die(n) for n in range(1, 7)},
}


def draw():
    save("pic/festive/shade.png", 110, 110, oval(55, 96, 44, 10, "5d372b.25"))  # where something that moves stands
    for name, thing in THINGS.items():
        save(f"pic/festive/{name}.png", 110, 110, put(thing, 55, 55, 1.06))
