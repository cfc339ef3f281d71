"""Small pictures, about 14 units across, that are strewn over cloth and crown hats, bags and rings.
Words: bloom (their color, else the accent), core (a flower's heart)."""
from pen import *

PETAL, EDGE, LIGHT = "{bloom|{accent}}", "{bloom-52|{accent-52}}", "{bloom+45|{accent+45}}"
CORE, CORE_EDGE = "{core|ffe07a}", "{core-50|c08a3a}"
LEAF, LEAF_EDGE = "8fc46a", "4f7f3e"


def around(count, inside, start=0):
    return "".join(at(0, 0, inside, start + 360 * i / count) for i in range(count))


def flower(count, leaf, heart=2.2):
    return around(count, shape(leaf, PETAL, EDGE, 1)) + circle(0, 0, heart, CORE, CORE_EDGE, 0.8)


def star(r, inner, points=5):
    return [
        (
            math.sin(math.pi * i / points) * (r if i % 2 == 0 else inner),
            -math.cos(math.pi * i / points) * (r if i % 2 == 0 else inner),
            "c",
        )
        for i in range(2 * points)
    ]


def crystal(tone, wider=0.0):
    """A snowflake; a wider one below it keeps it from melting into white cloth."""
    arms = [
        [(-7 * math.cos(a), -7 * math.sin(a)), (7 * math.cos(a), 7 * math.sin(a))]
        for a in (math.pi / 2, math.pi / 6, -math.pi / 6)
    ]
    return lines(arms, tone, 1.6 + wider) + around(6, stroke([(-2, -6), (0, -4), (2, -6)], tone, 1.2 + wider))


def drop(length, wide):
    return [
        (0, 0, "c"),
        (wide, -length * 0.55),
        (wide * 0.6, -length * 0.95),
        (0, -length),
        (-wide * 0.6, -length * 0.95),
        (-wide, -length * 0.55),
    ]


HEART = trace("0 6.5c, -6.4 0, -6 -5, -2.6 -6.2, 0 -3.4c, 2.6 -6.2, 6 -5, 6.4 0")
BELL = trace("-1.5 -7c, 1.5 -7c, 4.6 -3, 4.8 3, 7 6.5c, 3.4 5.4, 0 7.4c, -3.4 5.4, -7 6.5c, -4.8 3, -4.6 -3")

MOTIFS = {
    "none": "",
    "heart": shape(HEART, PETAL, EDGE, 1) + circle(-2.6, -2.8, 1.3, "ffffff", opacity=0.7),
    "star": shape(star(7.4, 3.4), PETAL, EDGE, 1),
    "spark": shape(star(8, 2, 4), "{trim}", EDGE, 0.7),
    "rose": circle(0, 0, 6.6, PETAL, EDGE, 1)
    + stroke(trace("-4.6 1.6, -3 -3.6, 2.4 -4.2, 4.2 0.4, 0.6 3.4, -2 0.8, 0.6 -1.2"), EDGE, 1.1)
    + stroke([(-4.4, 3.4), (0, 5), (4.4, 3)], LIGHT, 1),
    "daisy": flower(8, drop(7.4, 1.9), 2.5),
    "blossom": flower(5, [(0, 0, "c"), (3.3, -4), (2.4, -7), (0, -5.9, "c"), (-2.4, -7), (-3.3, -4)], 1.8),
    "pansy": around(2, shape(drop(7, 3.2), "{bloom-20|{accent-20}}", EDGE, 1), -24).replace("rotate(156)", "rotate(24)")
    + around(2, shape(drop(6.6, 3.2), LIGHT, EDGE, 1), 105).replace("rotate(285)", "rotate(-105)")
    + at(0, 0, shape(drop(7, 3.6), PETAL, EDGE, 1), 180)
    + circle(0, 0, 1.8, CORE, CORE_EDGE, 0.7),
    "lily": flower(6, [(0, 0, "c"), (2.1, -4), (0, -8, "c"), (-2.1, -4)], 1.7),
    "poppy": flower(4, [(0, 0, "c"), (4.8, -3.2), (4, -6.4), (0, -7), (-4, -6.4), (-4.8, -3.2)], 2.1),
    "tulip": stroke([(0, 0), (0, 8)], LEAF_EDGE, 1.6)
    + shape(trace("0 3, -5 1, -5.2 -6.5c, -2.4 -4c, 0 -8c, 2.4 -4c, 5.2 -6.5c, 5 1"), PETAL, EDGE, 1),
    "bell": shape(BELL, PETAL, EDGE, 1) + sliver([(-2.6, -3), (-2.8, 1), (-3.6, 4)], LIGHT, 1.6),
    "clover": around(
        4,
        shape(
            trace("0 0c, 3.6 -2.8, 3.4 -6.4, 0.8 -6.6, 0 -5.2c, -0.8 -6.6, -3.4 -6.4, -3.6 -2.8"),
            "{bloom|9bd06a}",
            "{bloom-50|4a8536}",
            0.9,
        ),
        45,
    ),
    "sprig": stroke([(0, 9), (0, -6)], LEAF_EDGE, 1)
    + many(
        [
            moved(drop(4.4, 1.5), x, y, x * 22)
            for y, wide in ((4.6, 1.3), (1.4, 1.4), (-1.6, 1.2), (-4.4, 0.8))
            for x in (-wide, wide, 0)
        ],
        PETAL,
        EDGE,
        0.6,
    ),
    "cluster": "".join(
        at(x, y, shape(star(3.6, 1.9, 4), PETAL if i % 2 else LIGHT, EDGE, 0.7))
        for i, (x, y) in enumerate(((-4, -2), (3, -4.6), (4.4, 1.8), (-1.6, 4.4), (0, 0)))
    ),
    "lotus": "".join(
        at(0, 5, shape(drop(length, 2.6), tone, EDGE, 0.9), turn)
        for turn, length, tone in (
            (-66, 8.6, PETAL),
            (66, 8.6, PETAL),
            (-36, 10.4, LIGHT),
            (36, 10.4, LIGHT),
            (0, 11.4, PETAL),
        )
    ),
    "snow": crystal("{trim-42}", 1.3) + crystal("{trim}"),
    "moon": shape(
        trace("2.6 -7c, -4.6 -5, -6.4 1, -2.4 6.4, 4.4 6c, -0.4 2.6, -1.2 -2.8"),
        "{bloom|ffe9a0}",
        "{bloom-45|b8903e}",
        0.9,
    ),
    "leaf": shape(
        [(0, 8, "c"), (4.8, 2), (3, -5), (0, -8, "c"), (-3, -5), (-4.8, 2)], "{bloom|9bd06a}", "{bloom-50|4a8536}", 1
    )
    + stroke([(0, 7), (0, -4)], "{bloom-50|4a8536}", 0.9),
    "feather": shape([(-2, 9, "c"), (4, 2), (4.6, -4), (1, -9, "c"), (-4, -3), (-3.6, 3)], PETAL, EDGE, 1)
    + stroke([(-2, 9), (0, 0), (0.8, -6)], EDGE, 0.9),
    "candy": shape([(-4, 0, "c"), (-8.6, -3.6, "c"), (-8, 3.8, "c")], LIGHT, EDGE, 0.9)
    + shape([(4, 0, "c"), (8.6, -3.6, "c"), (8, 3.8, "c")], LIGHT, EDGE, 0.9)
    + circle(0, 0, 4.8, PETAL, EDGE, 1)
    + stroke([(-2.6, 2.6), (0.4, 0), (2.6, -3)], "ffffff", 1.6, opacity=0.85),
    "pumpkin": stroke([(0, -5), (1.6, -8)], LEAF_EDGE, 2)
    + ellipse(0, 0.6, 7.4, 5.8, "f79a3c", "a8541c", 1)
    + ellipse(0, 0.6, 3, 5.8, "ffb45c", "a8541c", 0.8),
    "cherry": stroke([(-3.4, 2), (0, -7), (4, 1)], LEAF_EDGE, 1.2)
    + circle(-3.6, 3.4, 3.3, "ee5468", "9c2e48", 0.9)
    + circle(4, 2.4, 3.3, "ee5468", "9c2e48", 0.9),
    "berry": shape([(0, 8, "c"), (-5.4, 1.6), (-5, -4), (0, -4.8), (5, -4), (5.4, 1.6)], "f2546c", "a83250", 1)
    + shape([(-5, -5, "c"), (0, -3, "c"), (5, -5, "c"), (2, -6), (0, -8.4, "c"), (-2, -6)], LEAF, LEAF_EDGE, 0.8)
    + circle(-2, 0, 0.7, "ffe9a0")
    + circle(2, 0.6, 0.7, "ffe9a0")
    + circle(0, 3.6, 0.7, "ffe9a0"),
    "lantern": stroke([(0, -8), (0, 9)], "c08a3a", 1)
    + ellipse(0, -0.6, 6, 5, PETAL, EDGE, 1)
    + ellipse(0, -0.6, 2.4, 5, LIGHT, EDGE, 0.7)
    + raw("M-3-6h6M-3 4.8h6", None, "c08a3a", 1.6),
    "cloud": shape(trace("-8 3.6c, -8 -0.6, -4.6 -1.6, -3 -5, 1.6 -5, 3.6 -1.8, 7.4 -1, 8 3.6c"), "{trim}", EDGE, 0.9)
    + stroke([(-3, 1), (0, -1.4), (2, 0.8)], EDGE, 0.8),
    "wave": stroke([(-7.6, 2.6), (-4, -2.4), (0, 2.6), (4, -2.4), (7.6, 2.6)], "{trim}", 1.9),
    "gem": shape([(-6, -2, "c"), (-3.4, -6, "c"), (3.4, -6, "c"), (6, -2, "c"), (0, 7, "c")], LIGHT, EDGE, 1)
    + raw("M-6-2h12M-2.4-2l2.4 8 2.4-8", None, EDGE, 0.8),
    "note": ellipse(-3, 4.6, 3, 2.3, PETAL, EDGE, 0.8) + stroke([(-0.4, 4.4), (-0.4, -6.6), (4.8, -4)], EDGE, 1.8),
    "macaron": ellipse(0, 3.6, 7.4, 3.8, PETAL, EDGE, 1)
    + ellipse(0, -3.2, 7.4, 4, PETAL, EDGE, 1)
    + stroke([(-6.4, 0.4), (0, 1.6), (6.4, 0.4)], "{trim}", 2.4)
    + stroke([(-4.2, -4.4), (-1.2, -5.4)], LIGHT, 1.4),
    "jingle": circle(0, 0, 6.6, "ffd874", "b07a2c", 1.1)
    + stroke([(-6, -1), (0, 0.6), (6, -1)], "b07a2c", 1.2)
    + stroke([(0, 2.6), (0, 6)], "b07a2c", 1.6)
    + circle(-2.4, -3.4, 1.2, "ffffff"),
    "coin": circle(0, 0, 7, "ffd874", "b07a2c", 1.2) + raw("M-2.3-2.3h4.6v4.6h-4.6z", "d2434e", "b07a2c", 1.1),
}
