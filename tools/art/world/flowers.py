"""Draws the plants' templates, res/art/flower: blossoms, the stems that carry them, seed bags.

Which seed has which blossom and colours stands in res/art/rules/kit.json: {a} petals, {b} a second colour, {c} the heart,
{l} leaves. Growth pictures share one canvas, 150 x 190, and stand on its lower edge.
"""
import things as t
from ink import *

A = ("{a+55}", "{a}", "{a-18}", "{a-45}")
B = ("{b+55}", "{b}", "{b-18}", "{b-45}")
C = ("{c+50}", "{c}", "{c-18}", "{c-45}")
L = ("{l+40}", "{l}", "{l-18}", "{l-42}")
W, H = 150, 190


def petal(length, wide, tone, tip=0.5, line=True):
    """From the origin upwards; `tip` 0 is round, 1 is pointed."""
    w, k = wide / 2, wide / 2 * (1 - tip)
    made = path(
        f"M0 0C{-w:.1f} {-length * .25:.1f} {-w * 1.25:.1f} {-length * .8:.1f} {-k * .5:.1f} {-length * .97:.1f}Q0 {-length * 1.04:.1f} {k * .5:.1f} {-length * .97:.1f}C{w * 1.25:.1f} {-length * .8:.1f} {w:.1f} {-length * .25:.1f} 0 0Z",
        f"{tone[0]}>{tone[1]}>{tone[2]}",
        tone[3] if line else None,
        2.2,
    )
    made.geometry["stroke-linejoin"] = "bevel"  # drawn in half the time of round joins, and there are many petals
    return made


def ring(n, *args, start=0, **more):
    return [put(petal(*args, **more), turn=start + 360 * i / n) for i in range(n)]


def rose():
    outer = [circle(x, y, 19, f"{A[0]}*{A[1]}*{A[2]}", A[3], 2.2) for x, y in around(5, 21)]
    middle = [circle(x, y, 14, f"{A[0]}*{A[1]}*{A[2]}", A[3] + ".55", 2) for x, y in around(4, 12, -60)]
    return [
        outer,
        middle,
        circle(0, 0, 12, f"{A[1]}*{A[2]}", A[3] + ".6", 2),
        path("M-6 2C-7 -7 6 -8 6 0C6 6 -3 6 -3 1", None, A[3], 2.4),
    ]


def peony():
    rings = []
    for n, r, size, start in ((9, 28, 13, -90), (7, 19, 12, -70), (5, 9, 10, -90)):
        rings += [circle(x, y, size, f"{A[0]}*{A[1]}*{A[2]}", A[3] + ".5", 1.8) for x, y in around(n, r, start)]
    return [*outlined([circle(0, 0, 38, A[1])], A[3], 2), *rings, circle(0, -1, 7, f"{C[0]}*{C[1]}", C[3] + ".6", 1.6)]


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


def tulip():
    return [
        petal(1, 1, A)
        and path("M-27 -14C-30 14 -16 32 0 32C16 32 30 14 27 -14L14 4L0 -20L-14 4Z", f"{A[1]}>{A[2]}", A[3], 2.5),
        path("M-27 -14C-20 -26 -12 -32 -6 -34C2 -18 2 12 -3 31C-20 28 -30 10 -27 -14Z", f"{A[0]}>{A[1]}", A[3], 2.2),
        path("M27 -14C20 -26 12 -32 6 -34C-2 -18 -2 12 3 31C20 28 30 10 27 -14Z", f"{B[0]}>{B[1]}", A[3], 2.2),
        path("M0 -37C-13 -22 -15 10 0 32C15 10 13 -22 0 -37Z", f"{A[0]}>{A[1]}>{A[2]}", A[3], 2.2),
        path("M-5 -16C-8 -4 -7 6 -4 14", None, "ffffff.6", 3),
    ]


def sunflower():
    return [
        ring(14, 41, 15, B, start=13),
        ring(14, 38, 14, A),
        circle(0, 0, 17, f"{C[1]}*{C[2]}*{C[3]}", C[3], 2.4),
        [circle(x, y, 1.5, C[0]) for x, y in around(8, 10)],
        [circle(x, y, 1.5, C[0]) for x, y in around(4, 4.5)],
    ]


def pansy():
    big = [put(oval(0, -17, 16, 18, f"{B[0]}*{B[1]}*{B[2]}", B[3], 2.2), turn=x) for x in (-28, 28)]
    low = [put(oval(0, -18, 14, 16, f"{A[0]}*{A[1]}*{A[2]}", A[3], 2.2), turn=x) for x in (-98, 98)]
    return [
        big,
        low,
        oval(0, 18, 19, 17, f"{A[0]}*{A[1]}*{A[2]}", A[3], 2.2),
        path("M0 4L-9 16M0 4L0 19M0 4L9 16M-4 1L-15 3M4 1L15 3", None, B[3], 2.2),
        circle(0, 1, 5.5, C[1], C[3], 2),
    ]


def poppy():
    back = [put(oval(0, -18, 19, 20, f"{A[1]}>{A[2]}", A[3], 2.2), turn=x) for x in (0, 180)]
    front = [put(oval(0, -18, 19, 20, f"{A[0]}>{A[1]}>{A[2]}", A[3], 2.2), turn=x) for x in (90, 270)]
    return [
        back,
        front,
        [path(f"M0 0L{x:.1f} {y:.1f}", None, B[3], 1.6) for x, y in around(10, 12)],
        [circle(x, y, 1.8, B[3]) for x, y in around(10, 13)],
        circle(0, 0, 7, f"{C[0]}*{C[1]}", C[3], 2),
    ]


def cherry():
    heart_petal = path("M0 0C-22 -12 -18 -36 -5 -38L0 -32L5 -38C18 -36 22 -12 0 0Z", f"{A[0]}>{A[0]}>{A[1]}", A[3], 2.2)
    return [
        [put(heart_petal, turn=72 * i) for i in range(5)],
        [path(f"M0 0L{x:.1f} {y:.1f}", None, C[2], 1.6) for x, y in around(10, 13)],
        [circle(x, y, 1.9, C[1]) for x, y in around(10, 14)],
        circle(0, 0, 5, C[1], C[3], 1.6),
    ]


def lily():
    return [
        ring(3, 43, 24, B, 0.95, start=60),
        ring(3, 43, 24, A, 0.95),
        [put([path("M0 -3L0 -19", None, C[2], 2.2), oval(0, -20, 2.4, 4, C[3])], turn=30 + 60 * i) for i in range(6)],
        circle(0, 0, 5, C[0], C[3], 1.6),
    ]


def narcissus():
    return [
        ring(6, 40, 24, A, 0.7),
        *outlined([circle(x, y, 5, f"{C[0]}>{C[1]}") for x, y in around(10, 10)], C[3], 2),
        circle(0, 0, 11, f"{C[0]}*{C[1]}*{C[2]}"),
        circle(0, 0, 6, C[2], C[3], 1.8),
    ]


def starry():
    return [
        poly(star_points(5, 43, 20), 6, f"{B[0]}>{B[1]}", B[3], 2.4),
        put(poly(star_points(5, 33, 16), 5, f"{A[0]}>{A[1]}", A[3], 2), turn=36),
        circle(0, 0, 8, f"{C[0]}*{C[1]}", C[3], 2),
        [circle(x, y, 1.8, "ffffff") for x, y in around(5, 24)],
    ]


def edelweiss():
    return [
        ring(8, 42, 15, A, 0.9, start=22),
        ring(7, 30, 14, A, 0.9),
        [circle(x, y, 5.5, f"{C[0]}*{C[1]}*{C[2]}", C[3], 1.6) for x, y in around(6, 9.5)],
        circle(0, 0, 5.5, f"{C[0]}*{C[1]}", C[3], 1.6),
    ]


def iris():
    up = [put(petal(38, 26, A, 0.3), 0, 2, turn=x) for x in (-32, 32, 0)]
    down = [put(petal(38, 25, B, 0.2), 0, 0, turn=x) for x in (-118, 118, 180)]
    return [
        up,
        down,
        [put(path("M0 -7L0 -22", None, C[1], 5), turn=x) for x in (-118, 118, 180)],
        circle(0, 0, 6, f"{A[0]}>{A[1]}", A[3], 2),
    ]


def orchid():
    return [
        put(petal(40, 22, A, 0.5), turn=0),
        put(petal(38, 22, A, 0.5), turn=-140),
        put(petal(38, 22, A, 0.5), turn=140),
        [put(oval(0, -22, 17, 19, f"{A[0]}>{A[1]}", A[3], 2.2), turn=x) for x in (-72, 72)],
        path("M0 0C-16 6 -14 24 0 26C14 24 16 6 0 0Z", f"{B[0]}>{B[1]}>{B[2]}", B[3], 2.2),
        circle(0, 2, 6, C[0], C[3], 1.8),
        [circle(x, y, 1.6, B[2]) for x, y in ((-20, -6), (20, -6), (-26, -11), (26, -11), (0, -18), (0, -26))],
    ]


def lotus():
    return [
        [put(petal(52, 24, B, 0.85), 0, 26, turn=x) for x in (-66, 66, -44, 44)],
        [put(petal(57, 25, A, 0.85), 0, 26, turn=x) for x in (-22, 22, 0)],
        [put(petal(38, 25, A, 0.8), 0, 27, turn=x) for x in (-78, 78)],
        [put(petal(36, 24, A, 0.8), 0, 28, turn=x) for x in (-38, 38, 0)],
    ]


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


def clover():
    part = [
        t.path(
            "M0 0C-26 -8 -24 -38 -8 -38C-3 -38 0 -34 0 -31C0 -34 3 -38 8 -38C24 -38 26 -8 0 0Z",
            f"{A[0]}>{A[1]}>{A[2]}",
            A[3],
            2.4,
        ),
        path("M0 -5L0 -22", None, A[0], 2.5),
    ]
    return [[put(part, turn=45 + 90 * i) for i in range(4)], circle(0, 0, 3, A[0])]


def leaves():
    return [
        [
            put(t.leaf(42 if i % 2 else 34, A if i % 2 else B, 0.36), turn=36 * i)
            for i in (0, 2, 4, 6, 8, 1, 3, 5, 7, 9)
        ],
        circle(0, 0, 5, C[1], C[3], 2),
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


HEADS = {
    f.__name__: f
    for f in (
        rose,
        peony,
        puff,
        tulip,
        sunflower,
        pansy,
        poppy,
        cherry,
        lily,
        narcissus,
        starry,
        edelweiss,
        iris,
        orchid,
        lotus,
        bells,
        spike,
        clover,
        leaves,
        cocoa,
        tree,
        lion,
        pumpkin,
    )
}
HEADS["daisy"] = lambda: [ring(12, 40, 15, A, 0.1), circle(0, 0, 12.5, f"{C[0]}*{C[1]}*{C[2]}", C[3], 2)]
HEADS["bloom"] = lambda: t.blossom(42, A, C)


def head(x, y, scale, turn=0):
    return put(Raw("{include:res/art/flower/{shape}.svg}"), x, y, scale, turn=turn)


def bud(x, y, scale, turn=0, open_=False):
    """A closed bud, or one that begins to show its petals."""
    flower = [put(petal(30, 17, A, 0.7), 0, 4, turn=a) for a in ((-24, 24, 0) if open_ else (-9, 9, 0))]
    return put(
        [
            flower,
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
    # bush: a stem that branches into three; reed: one tall stem between blades; still: the thing itself, growing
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
            bud(75, 72, 1.2, 0, True),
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
            bud(75, 74, 1.3, 0, True),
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
                ("{a+72}", "{a+50}", "{a+25}", "{a-45}"), [circle(0, 14, 23, "fffdf6", "{a-45}", 2.2), head(0, 14, 0.5)]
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
