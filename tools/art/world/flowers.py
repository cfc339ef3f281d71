"""Draws what many seeds share, res/art/flower: sprouts, seed bags, and blossoms that no suit wears.

Which seed has which blossom and colours stands in people/seeds.py: {a} petals, {b} a second colour, {c} the heart, {l} leaves.
"""
import things as t
from ink import *

A = ("{a+55}", "{a}", "{a-18}", "{a-45}")
B = ("{b+55}", "{b}", "{b-18}", "{b-45}")
C = ("{c+50}", "{c}", "{c-18}", "{c-45}")
L = ("{l+40}", "{l}", "{l-18}", "{l-42}")
W, H = 150, 190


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


def lion():
    mane = [circle(x, y, 13, f"{A[0]}*{A[1]}*{A[2]}") for x, y in around(10, 26)]
    return [
        *outlined(mane, A[3], 2.4),
        [[circle(x, -21, 9, B[1], B[3], 2.2), circle(x, -20, 4.6, C[1])] for x in (-19, 19)],
        circle(0, 0, 25, f"{B[0]}>{B[1]}", B[3], 2.2),
        [[oval(x, -5, 3.4, 4.6, COCOA[3]), circle(x - 1, -7, 1.4, "ffffff")] for x in (-10, 10)],
        path("M-9 8L-27 4M-9 11L-28 12M9 8L27 4M9 11L28 12", None, COCOA[2], 1.6),
        [oval(x, 9, 8.4, 7.4, "fffaf0", B[3], 1.8) for x in (-7, 7)],
        oval(0, 10, 5, 6, "fffaf0"),
        path("M-6.5 0C-3 -2.4 3 -2.4 6.5 0C5.4 4.4 2.4 6.6 0 7.4C-2.4 6.6 -5.4 4.4 -6.5 0Z", C[3], COCOA[3], 1.4),
        path("M0 7L0 11M-6 12C-4 15 -1 14 0 11C1 14 4 15 6 12", None, COCOA[3], 2),
    ]


HEADS = {f.__name__: f for f in (puff, cocoa, lion)}


def draw():
    for name, head_of in HEADS.items():
        template(f"flower/{name}", 100, 100, head_of(), (-50, -50, 100, 100))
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
                [
                    circle(0, 14, 23, "fffdf6", "{sack-45}", 2.2),
                    put(Raw("{include:res/art/flower/{badge}.svg}"), 0, 14, 0.5),
                ],
            ),
            55,
            55,
            1.13,
        ),
    )
