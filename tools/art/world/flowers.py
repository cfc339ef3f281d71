"""Draws what many seeds share, res/art/flower: the stems that carry a blossom, seed bags, and blossoms that no suit wears.

Which seed has which stem, blossom and colours stands in people/seeds.py: {a} petals, {b} a second colour, {c} the heart,
{l} leaves. Growth pictures share one canvas, 150 x 190, and stand on its lower edge.
"""
import things as t
from ink import *

A = ("{a+55}", "{a}", "{a-18}", "{a-45}")
B = ("{b+55}", "{b}", "{b-18}", "{b-45}")
C = ("{c+50}", "{c}", "{c-18}", "{c-45}")
L = ("{l+40}", "{l}", "{l-18}", "{l-42}")
W, H = 150, 190


def petal(length, wide, tone, tip=0.5):
    """From the origin upwards; `tip` 0 is round, 1 is pointed."""
    w, k = wide / 2, wide / 2 * (1 - tip)
    made = path(
        f"M0 0C{-w:.1f} {-length * .25:.1f} {-w * 1.25:.1f} {-length * .8:.1f} {-k * .5:.1f} {-length * .97:.1f}Q0 {-length * 1.04:.1f} {k * .5:.1f} {-length * .97:.1f}C{w * 1.25:.1f} {-length * .8:.1f} {w:.1f} {-length * .25:.1f} 0 0Z",
        f"{tone[0]}>{tone[1]}>{tone[2]}",
        tone[3],
        2.2,
    )
    made.geometry["stroke-linejoin"] = "bevel"  # drawn in half the time of round joins, and there are many petals
    return made


def puff():
    spots = [
        (0, -26),
        (-20, -18),
        (20, -18),
        (-29, 1),
        (29, 1),
        (-20, 19),
        (20, 19),
        (0, 25),
        (-9, -6),
        (10, -5),
        (0, 9),
    ]
    small = [
        [*[circle(x + dx, y + dy, 6, A[0] if i % 3 else B[0]) for dx, dy in around(4, 6, -45)], circle(x, y, 2.6, C[1])]
        for i, (x, y) in enumerate(spots)
    ]
    return [*outlined([circle(x, y, 12, A[2]) for x, y in spots], A[3], 2.2), small]


def bells():
    bell = [
        path(
            "M-3 0C-12 2 -14 12 -16 23C-10 20 -7 25 -5 25C-2 21 2 21 5 25C7 25 10 20 16 23C14 12 12 2 3 0Z",
            f"{A[0]}>{A[1]}>{A[2]}",
            A[3],
            2.2,
        ),
        path("M-9 11L-10 17", None, "ffffff.7", 2.5),
        circle(0, 26, 2.6, C[1], C[3], 1.4),
    ]
    return [
        path(
            "M0 40C-2 10 -6 -26 6 -34C18 -40 26 -34 27 -26M-2 6C-12 -6 -24 -8 -27 0M-2 -14C6 -24 12 -16 13 -8",
            None,
            L[2],
            3.5,
        ),
        put(bell, 27, -27, turn=-8),
        put(bell, -27, -1, turn=8),
        put(bell, 11, -8, 0.95),
    ]


def spike():
    rows = [
        (0, -38, 5),
        (-6, -32, 6),
        (6, -32, 6),
        (0, -26, 8),
        (-12, -20, 8),
        (12, -20, 8),
        (0, -12, 9),
        (-13, -5, 9),
        (13, -5, 9),
        (0, 3, 9.5),
        (-14, 10, 9.5),
        (14, 10, 9.5),
        (0, 18, 10),
        (-13, 26, 9),
        (13, 26, 9),
        (0, 33, 8),
    ]
    return [
        *outlined([circle(x, y, r, f"{A[0]}*{A[1]}*{A[2]}") for x, y, r in rows], A[3], 2.2),
        [circle(x, y, 1.8, C[0]) for x, y, r in rows[3:]],
    ]


def cocoa():
    bar = lambda x, y: [
        box(x, y, 18, 18, 4, f"{A[1]}>{A[2]}", A[3], 2),
        path(f"M{x + 5} {y + 5}L{x + 11} {y + 5}", None, A[0] + ".8", 2.5),
    ]
    return [
        put(
            [
                box(-24, -34, 48, 68, 8, f"{A[0]}>{A[1]}", A[3], 2.5),
                [bar(x, y) for y in (-29, -9) for x in (-20, 2)],
                path(
                    "M-25 10L-12 4L0 12L12 4L25 10L25 28C25 33 22 35 18 35L-18 35C-22 35 -25 33 -25 28Z",
                    f"{B[0]}>{B[1]}",
                    B[3],
                    2.4,
                ),
                put(t.heart(8), 0, 22),
            ],
            turn=8,
        )
    ]


def tree():
    layer = lambda y, w, h: path(
        f"M0 {y}C{-w * .4:.0f} {y + h * .6:.0f} {-w * .8:.0f} {y + h * .8:.0f} {-w} {y + h}C{-w * .5:.0f} {y + h + 7} {w * .5:.0f} {y + h + 7} {w} {y + h}C{w * .8:.0f} {y + h * .8:.0f} {w * .4:.0f} {y + h * .6:.0f} 0 {y}Z",
        f"{A[0]}>{A[1]}>{A[2]}",
        A[3],
        2.4,
    )
    balls = [
        circle(x, y, 4, tone[1], tone[3], 1.5)
        for x, y, tone in (
            (-9, -7, t.ROSE),
            (8, -2, t.HONEY),
            (-14, 14, t.SKY),
            (4, 12, t.ROSE),
            (17, 17, t.LILAC),
            (-20, 32, t.HONEY),
            (-4, 30, t.LILAC),
            (12, 34, t.SKY),
            (25, 33, t.ROSE),
        )
    ]
    return [
        box(-6, 34, 12, 12, 2, f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 2.2),
        layer(8, 35, 28),
        layer(-12, 27, 27),
        layer(-34, 19, 26),
        balls,
        put(t.star(11, HONEY, 2), 0, -35),
    ]


def lion():
    mane = [circle(x, y, 13, f"{A[0]}*{A[1]}*{A[2]}") for x, y in around(10, 26)]
    return [
        *outlined(mane, A[3], 2.4),
        circle(0, 0, 25, f"{B[0]}>{B[1]}", B[3], 2.2),
        oval(-9, -5, 5, 6, "ffffff", B[3], 1.8),
        oval(9, -5, 5, 6, "ffffff", B[3], 1.8),
        circle(-8, -4, 2.6, COCOA[3]),
        circle(8, -4, 2.6, COCOA[3]),
        path("M-14 -15C-11 -18 -7 -18 -4 -15M14 -15C11 -18 7 -18 4 -15", None, "ffffff", 4),
        path("M-5 5L5 5L0 10Z", C[1], C[3], 1.8),
        path("M-10 13C-5 19 5 19 10 13", None, C[3], 2.6),
        circle(0, -19, 4.5, C[1], C[3], 1.8),
    ]


def pumpkin():
    return [
        path("M0 -22C-2 -30 4 -36 10 -38", None, L[3], 8),
        path("M0 -22C-2 -30 4 -36 10 -38", None, L[1], 4),
        [
            oval(x, 6, w, 29, f"{A[0]}>{A[1]}>{A[2]}", A[3], 2.4)
            for x, w in ((-24, 17), (24, 17), (-13, 17), (13, 17), (0, 15))
        ],
        path(
            "M-20 0L-8 0L-14 -10ZM20 0L8 0L14 -10ZM-20 12C-10 26 10 26 20 12C12 16 6 15 4 19L0 15L-4 19C-6 15 -12 16 -20 12Z",
            "ffe27a",
            A[3],
            2,
        ),
    ]


HEADS = {f.__name__: f for f in (puff, bells, spike, cocoa, tree, lion, pumpkin)}


def head(x, y, scale, turn=0):
    return put(Raw("{include:res/art/flower/{shape}.svg}"), x, y, scale, turn=turn)


def bud(x, y, scale, turn=0):
    return put(
        [
            [put(petal(30, 17, A, 0.7), 0, 4, turn=a) for a in (-9, 9, 0)],
            path(
                "M-11 -4C-12 8 -6 13 0 13C6 13 12 8 11 -4C7 0 4 -2 0 -8C-4 -2 -7 0 -11 -4Z",
                f"{L[0]}>{L[1]}>{L[2]}",
                L[3],
                2.2,
            ),
        ],
        x,
        y,
        scale,
        turn=turn,
    )


def stem(d, w=5):
    return [path(d, None, L[3], w + 3), path(d, None, L[1], w - 0.5)]


def mound():
    return [oval(75, 182, 40, 8, "7a4b3a.25")]


def blade(x, length, turn, wide=0.16):
    return put(t.leaf(length, L, wide), x, 182, turn=turn)


def broad(x, y, length, turn):
    return put(t.leaf(length, L, 0.4), x, y, turn=turn)


def plants():
    # bush: a stem that branches into three; reed: one tall stem between blades; still: the thing itself, growing.
    # Of the three blooms one opens first, so that one sees early what it will be.
    template(
        "flower/bush_3",
        W,
        H,
        [
            mound(),
            stem("M75 182C74 160 77 140 75 122"),
            broad(75, 168, 36, -64),
            broad(75, 164, 36, 62),
            broad(75, 146, 28, -50),
            broad(75, 142, 28, 52),
            bud(75, 114, 0.8),
        ],
    )
    template(
        "flower/bush_4",
        W,
        H,
        [
            mound(),
            stem("M75 182C73 150 78 120 75 86M75 150C62 140 52 130 48 116M75 144C88 134 98 126 102 110"),
            broad(75, 174, 44, -70),
            broad(75, 170, 44, 68),
            broad(75, 138, 32, -42),
            broad(75, 130, 32, 46),
            bud(47, 108, 0.75, -18),
            bud(103, 102, 0.75, 18),
            head(75, 67, 0.66),
        ],
    )
    template(
        "flower/bush_5",
        W,
        H,
        [
            mound(),
            stem("M75 182C73 150 78 110 75 60M75 150C60 140 48 128 40 112M75 144C90 134 104 122 110 106"),
            broad(75, 176, 50, -74),
            broad(75, 172, 50, 72),
            broad(72, 148, 36, -34),
            broad(78, 140, 36, 38),
            head(35, 101, 0.62, -14),
            head(114, 95, 0.66, 14),
            head(75, 53, 1.08),
        ],
    )
    template(
        "flower/reed_3",
        W,
        H,
        [
            mound(),
            stem("M75 182C74 160 76 140 75 124"),
            blade(71, 56, -24),
            blade(79, 52, 26),
            blade(77, 40, 48),
            bud(75, 114, 0.85),
        ],
    )
    template(
        "flower/reed_4",
        W,
        H,
        [
            mound(),
            stem("M75 182C73 150 77 120 75 88"),
            blade(70, 78, -22),
            blade(80, 72, 24),
            blade(72, 54, -46),
            blade(79, 50, 48),
            head(75, 72, 0.74),
        ],
    )
    template(
        "flower/reed_5",
        W,
        H,
        [
            mound(),
            stem("M75 182C73 150 77 110 75 66M73 178C60 150 46 130 40 112M77 178C92 152 104 130 110 108"),
            blade(70, 92, -14),
            blade(80, 84, 18),
            blade(72, 66, -50),
            blade(79, 62, 52),
            head(37, 100, 0.6, -12),
            head(113, 96, 0.64, 12),
            head(75, 54, 1.1),
        ],
    )
    for stage, scale in ((3, 0.72), (4, 1.1), (5, 1.55)):
        leaves = [Raw("{leaves|"), broad(75, 178, 24 + 6 * stage, -60), broad(75, 178, 24 + 6 * stage, 60), Raw("}")]
        template(f"flower/still_{stage}", W, H, [mound(), leaves, head(75, 182 - 45 * scale, scale)])
    save(
        "pic/seed/stage_1.png",
        W,
        H,
        [
            oval(75, 178, 30, 11, "a9714d>8a5636", "6b4232", 2.5),
            oval(66, 174, 8, 3, "ffffff.3"),
            put(t.sprout(22), 75, 174),
        ],
    )
    save(
        "pic/seed/stage_2.png",
        W,
        H,
        [
            oval(75, 180, 26, 8, "a9714d>8a5636", "6b4232", 2.5),
            put(t.sprout(58), 75, 178),
            put(t.leaf(26, LEAF, 0.4), 75, 160, turn=-74),
            put(t.leaf(26, LEAF, 0.4), 75, 158, turn=74),
        ],
    )
    template(
        "flower/seedbag",
        110,
        110,
        put(
            t.bag(
                ("{sack+72}", "{sack+50}", "{sack+25}", "{sack-45}"),
                [circle(0, 14, 23, "fffdf6", "{sack-45}", 2.2), head(0, 14, 0.5)],
            ),
            55,
            55,
            1.13,
        ),
    )


def draw():
    for name, head_of in HEADS.items():
        template(f"flower/{name}", 100, 100, head_of(), (-50, -50, 100, 100))
    plants()
