"""Plants that grow their own way, in the colors of their suits. Each draws its stages 3 to 5 above its root at (0, 0), 150
wide and 182 high."""
import math

from body import bow
from clothes import ACCENT_LINE
from fashion import blooms, dreams, faraway, treasures
from fashion.blooms import leaf_of
from fashion.shapes import poly
from fashion.wonders import glint, petal_ring, poppy_bloom
from grown.habits import blades, leaves, plant, staged, stems
from motifs import around, star
from pen import *

WOOD, BARK, GLEAM = "b98a6a", "6b4432", "ddb592"
GREEN, GREEN_LINE = "8fc766", "4f7f3e"


def twig(line, wide, light=None):
    return cord(line, WOOD, BARK, wide, 2.6, light)


def leaflets(places, fill=GREEN, line=GREEN_LINE, wide=0.3):
    """Leaves (x, y, turn, length) in one path."""
    return many(
        [moved(leaf_of(-long, long * wide, "point"), x, y, turn) for x, y, turn, long in places], fill, line, 1.6
    )


def goblet(x, y, high, turn, fill, line):
    """A closed flower: three petals from one foot."""
    wide = high * 0.22
    return at(
        x,
        y,
        "".join(
            shape(moved(leaf_of(-high * long, wide, "point"), 0, 0, t), fill, line, 1.7)
            for t, long in ((-15, 0.92), (15, 0.92), (0, 1))
        ),
        turn,
    )


# A cherry tree: a cloud of blossoms, from which petals fall.

CROWN = trace("0 -112 34, -34 -104 27, 34 -106 27, -18 -136 26, 18 -136 26, 0 -150 24, -50 -88 17, 50 -90 17")


def cherry(stage):
    size = {3: 0.55, 4: 0.82, 5: 1}[stage]

    def grown(points):
        return [(x * size, y * size, *more) for x, y, *more in points]

    boughs = [grown([(-2, -40), (-8, -62), (-24, -80), (-34, -98)]), grown([(0, -46), (8, -68), (24, -84), (36, -100)])]
    trunk = grown([(0, 0), (-3, -34), (2, -70), (0, -96)])
    out = (
        lines(boughs, BARK, 5.4 * size + 2.6)
        + twig(trunk, 10 * size)
        + lines(boughs, WOOD, 5.4 * size)
        + stroke(trunk, GLEAM, 1.1)
    )
    if stage == 3:
        tips = ((-34, -98, -60), (-34, -98, 0), (36, -100, 62), (36, -100, 6), (0, -94, -26), (0, -94, 26))
        return out + leaflets([(x * size, y * size, turn, 23) for x, y, turn in tips])
    balls = [(x * size, y * size, r * size) for x, y, r in CROWN]
    if stage == 4:
        buds = trace("-40 -92, -24 -120, 0 -100, 8 -142, 28 -116, 42 -94, -8 -126")
        return (
            out
            + dreams.puffs(balls, "a9d980", GREEN_LINE)
            + many([moved(leaf_of(-14, 5, "round"), x * size, y * size + 7, x) for x, y in buds], "{a}", "{a-45}", 1.6)
        )
    petal_ = ((0, 0.34, "c"), (0.16, 0.86), (0.4, 1), (0.5, 0.84, "c"), (0.6, 1), (0.84, 0.86))
    blossoms = "".join(
        at(x, y, petal_ring(petal_, r, 5, x, "{a+58}", "{a-40}", 1.5) + circle(0, 0, r * 0.24, "{accent}"))
        for x, y, r in trace(
            "0 -114 14, -31 -106 13, 33 -106 13, -18 -137 12, 20 -138 12, -51 -88 10, 52 -90 10, 1 -157 10, -12 -88 10, 16 -86 9"
        )
    )
    fallen = [
        moved(leaf_of(-9, 3.6, "notch"), x, y, turn)
        for x, y, turn in ((-34, -44, 50), (30, -30, -60), (-22, 0, 80), (44, -56, 20), (24, 3, -80))
    ]
    return out + dreams.puffs(balls, "{a+10}", "{a-42}") + blossoms + many(fallen, "{a+30}", "{a-40}", 1.3)


# A lotus lives in a bowl of water.


def pad(x, y, wide):
    return ellipse(x, y, wide, wide * 0.36, "{leaf}", "{leaf-48}", 1.7) + lines(
        [[(x, y), (x + wide * a, y + wide * b)] for a, b in ((0.7, -0.14), (-0.7, -0.12), (0.1, 0.28))],
        "{leaf-30}",
        1.3,
    )


def bowl(fill, glaze, water, line):
    """Its back and its front: what grows stands between them."""
    rim = -34
    body = [
        (-52, rim, "c"),
        (-50, rim + 14),
        (-36, -5),
        (-21, 3, "c"),
        (21, 3, "c"),
        (36, -5),
        (50, rim + 14),
        (52, rim, "c"),
        (30, rim + 9),
        (0, rim + 12),
        (-30, rim + 9),
    ]
    wave = [(-46, rim + 17), (-30, rim + 23), (0, rim + 26), (30, rim + 23), (46, rim + 17)]
    return (
        fade("bowl", *fill)
        + ellipse(0, rim, 52, 12, fill[0], line, 2)
        + ellipse(0, rim + 1, 46.5, 9, water, line, 1.4),
        shape(body, "url(#bowl)", line, 2) + stroke(wave, glaze, 2.6),
    )


def lotus(stage):
    back, front = bowl(("ffffff", "e4f2f8", "c0dcea"), "7fb2d8", "a4dcee", "6f9cb4")
    stalk = {
        3: [[(14, -34), (15, -54), (12, -66)]],
        4: [[(-20, -34), (-26, -62), (-32, -78)], [(6, -34), (9, -70), (6, -96)]],
        5: [
            [(-24, -34), (-34, -66), (-42, -84)],
            [(26, -34), (38, -60), (44, -74)],
            [(30, -34), (32, -84), (36, -106)],
            [(-2, -34), (-3, -66), (-6, -92)],
        ],
    }[stage]
    out = back + cords(stalk, "8cc77e", "4f8a54", 3.4)
    if stage == 3:
        out += shape(moved(leaf_of(-28, 6, "point"), 12, -62, 10), "{leaf}", "{leaf-48}", 1.7)
        return out + pad(-20, -35, 17) + pad(20, -31, 13) + front
    if stage == 4:
        out += pad(-32, -80, 24) + goblet(6, -92, 42, 4, "{a}", "{a-50}")
        return out + pad(26, -34, 17) + pad(-12, -31, 13) + front
    out += pad(-42, -86, 27) + pad(44, -75, 24) + goblet(36, -102, 26, 8, "{a}", "{a-50}")
    return out + blooms.DEFS + at(-6, -118, blooms.lotus(), 0, 1.06) + pad(-22, -33, 17) + pad(18, -31, 14) + front


# The fire lotus burns in a bowl of black stone; the embers are its earth.


def fire_lotus(stage):
    back, front = bowl(("8a5a58", "6e4248", "54303a"), "ff9a3c", "ff8a3a", "3e222c")
    coals = "".join(ellipse(x, -33 + abs(x) % 3, 6, 3.6, tone, "7a2c24", 1.3) for x, tone in COALS)
    out = treasures.flame_defs("fire") + back + coals
    if stage == 3:
        tongues = [
            ([(0, -34, 8), (-3, -50, 9), (4, -64, 5), (0, -80, 0.5)], 0),
            ([(0, -34, 5), (0, -46, 6), (0, -62, 0.5)], 2),
        ]
        return out + treasures.flames(tongues, "fire") + front
    tongues = [
        ([(x * 0.5, -44, 8), (x, -84, 10), (x * 1.3 + 5, -104, 6), (x * 1.1, high, 0.5)], tone)
        for x, high, tone in ((-26, -122, 0), (26, -126, 0), (0, -146, 0), (-11, -124, 1), (13, -120, 1), (0, -112, 2))
    ]
    if stage == 4:
        tongues = [([(x * 0.6, y * 0.86, r) for x, y, r in spine], tone) for spine, tone in tongues]
        closed = ((-24, 42), (24, 42), (0, 46))
        return (
            out + treasures.flames(tongues[:3], "fire") + "".join(fire_petal(0, -38, t, n) for t, n in closed) + front
        )
    petals = trace("-70 50, 70 50, -46 60, 46 60, -20 62, 20 62, -84 38, 84 38, -58 42, 58 42, -30 46, 30 46, 0 48")
    return (
        out
        + treasures.flames(
            [([(x * 1.2, y * 1.12, r * 1.1) for x, y, r in spine], tone) for spine, tone in tongues], "fire"
        )
        + "".join(fire_petal(0, -42, turn, long) for turn, long in petals)
        + front
    )


COALS = ((-34, "e2552e"), (-20, "7a4448"), (-6, "ffb84a"), (8, "7a4448"), (22, "ff8a3c"), (35, "e2552e"))


def fire_petal(x, y, turn, long):
    return at(
        x,
        y,
        shape(leaf_of(-long, long * 0.2, "point"), "url(#fire1)", "b83a22", 1.8)
        + sliver([(0, -long * 0.1), (0, -long * 0.5), (0, -long * 0.86)], "fff0b0", 3, opacity=0.8),
        turn,
    )


# Wisteria: a twisted trunk that carries a purple curtain.


def wisteria(stage):
    if stage == 3:
        stake = cord([(8, 0), (8, -92)], "e8c898", "9a6a3c", 3.4)
        vine = trace("-4 0, 4 -14, 15 -28, 3 -44, 14 -58, 6 -72, 9 -84")
        return (
            stake
            + twig(vine, 4)
            + "".join(
                feathered(x, y, turn, 32)
                for x, y, turn in ((14, -28, 70), (2, -44, -66), (14, -58, 58), (6, -72, -48), (9, -84, 8))
            )
        )
    high, wide = {4: (-104, 44), 5: (-144, 50)}[stage]
    arms = "".join(twig([(0, high + 14), (x * 0.5, high - 3), (x, high + 9)], 5) for x in (-wide, wide))
    trunk = twig([(-9, 1), (-2, -22), (8, -46), (1, -74), (-4, high + 8)], 9) + twig(
        [(9, 1), (3, -22), (-7, -46), (2, -74), (8, high + 8)], 8, GLEAM
    )
    strings = {
        4: ((-38, 6), (38, 6), (-19, 7), (19, 7), (0, 6)),
        5: ((-55, 10), (55, 10), (-33, 14), (33, 14), (-11, 11), (11, 12)),
    }[stage]
    out = trunk + arms + "".join(string(x, high + 10 + abs(x) * 0.1, rows) for x, rows in strings)
    tips = trace("-0.72 -84, -0.46 -50, -0.2 -20, 0.2 18, 0.46 48, 0.72 82, 0 0")
    out += "".join(feathered(x * wide, high + 10 + abs(x) * 9, turn, 30, 3) for x, turn in tips)
    low = ((-0.9, -140), (-0.45, 164), (0.45, -164), (0.9, 140), (0, 180))
    return out + leaflets([(x * wide, high + 8 + abs(x) * 7, turn, 19) for x, turn in low])


def string(x, y, rows):
    """Flowers that hang in a string, wide above and thin below, a path for each tone."""
    flower = ((0, 1, "c"), (-1.1, 0.1), (-0.7, -0.9), (0, -0.5, "c"), (0.7, -0.9), (1.1, 0.1))
    tones = ([], [], [])
    for i in range(rows):
        wide, r = 7.4 * (1 - i / rows) ** 0.8 + 0.6, 7 - 3.4 * i / rows
        for far in (-wide, wide) if i % 2 == 0 else (0,):
            tones[i % 3].append([(x + far + a * r, y + i * 6 + b * r, *corner) for a, b, *corner in flower])
    return "".join(many(one, tone, "{a-50}", 1.3) for one, tone in zip(tones, ("{a}", "{a+28}", "{a+56}")))


def feathered(x, y, turn, long, pairs=4):
    """A leaf of many leaflets."""
    sheets = [(0, -long * 0.8, 0, long * 0.38)]
    for i in range(pairs):
        sheets += [(0, -long * (0.2 + 0.62 * i / pairs), side * 58, long * 0.38) for side in (-1, 1)]
    return at(x, y, stroke([(0, 0), (0, -long * 0.9)], GREEN_LINE, 1.8) + leaflets(sheets, wide=0.32), turn)


# Magnolia: the leaves are still asleep when the tree is full of flowers.

BOUGHS = (
    [(0, 0), (2, -36), (-3, -74), (0, -112)],
    [(1, -30), (-24, -52), (-36, -84)],
    [(1, -42), (25, -62), (37, -90)],
    [(-2, -70), (-20, -92), (-24, -120)],
    [(-1, -78), (18, -96), (24, -126)],
    [(-22, -50), (-36, -52), (-45, -62)],
    [(24, -60), (38, -60), (46, -68)],
)


def magnolia(stage):
    size = {3: 0.56, 4: 0.84, 5: 1}[stage]
    boughs = [[(x * size, y * size) for x, y in bough] for bough in (BOUGHS if stage > 3 else BOUGHS[:5])]
    out = (
        fade("cup", "{trim}", "{a+62}", "{a}")
        + cords(boughs[1:], WOOD, BARK, 5 * size, 2.6)
        + twig(boughs[0], 9 * size, GLEAM)
    )
    for i, bough in enumerate(boughs):
        (x, y), turn = bough[-1], (0, -20, 20, -12, 14, -34, 34)[i]
        if stage == 3:  # furry, like a cat's paw
            out += shape(moved(leaf_of(-17, 5.6, "round"), x, y + 2, turn), "d8cfae", "7c6a4a", 1.7)
        elif stage == 4:
            out += goblet(x, y + 2, 26, turn, "{a+10}", "{a-50}")
        else:
            out += cup(x, y + 4, (46, 44, 44, 42, 42, 34, 34)[i], turn)
    return out


def cup(x, y, high, turn):
    """A goblet, white above and pink at its foot."""
    petals = ((-27, 0.94, 0.2), (27, 0.94, 0.2), (-10, 1, 0.2), (12, 1, 0.2), (0, 0.84, 0.24))
    out = "".join(
        shape(moved(leaf_of(-high * long, high * wide, "drop"), 0, 0, t), "url(#cup)", "{a-40}", 1.7)
        for t, long, wide in petals
    )
    return at(x, y, out + ellipse(0, 0, 4, 3, WOOD, BARK, 1.4), turn)


# Moonflower: with every stage the moon behind it waxes.


def moonflower(stage):
    r, y, inner, off = {3: (40, -76, 0.93, 0.2), 4: (50, -98, 0.88, 0.28), 5: (56, -116, 0.76, 0.5)}[stage]
    out = fade("moon", "fffbe0", "ffeaa6", "f7cf7a")
    if stage == 5:
        out += glow("halo", 0, y, 64, (0, "fff6cc", 0.9), (0.7, "fff3c0", 0.6), (1, "fff3c0", 0)) + circle(
            0, y, 64, "url(#halo)"
        )
    out += cord([(0, 0), (0, y + r * 0.92)], "ffd873", "b98435", 3.6) + shape(
        dreams.crescent(0, y, r, -42, inner, off), "url(#moon)", "c79a4e", 2
    )
    left = [
        (-6, 0),
        (5, -14),
        (-6, -28),
        (4, y + r * 0.9),
        (-r * 0.5, y + r * 0.72),
        (-r * 0.9, y + r * 0.22),
        (-r * 0.84, y - r * 0.36),
        (-r * 0.5, y - r * 0.78),
    ][: 7 if stage == 3 else 8]
    right = [(4, y + r * 0.9), (r * 0.46, y + r * 0.86), (r * 0.86, y + r * 0.5)]
    out += cords([left, right] if stage > 3 else [left], "84b48e", "4a7466", 2.2)
    hearts = trace("0.1 80, 0.22 -80, 0.42 160, 0.62 -120, 0.82 -60, 1 10")
    out += many(
        [moved(HEART_LEAF, *along(left, t)[0], turn) for t, turn in hearts]
        + ([moved(HEART_LEAF, r * 0.7, y + r * 0.66, 120)] if stage > 3 else []),
        "8fbf9a",
        "4a7466",
        1.7,
    )
    if stage == 4:
        buds = ((-0.9, 0.1, -40), (-0.2, 0.8, 200), (0.8, 0.5, 70), (-0.56, -0.7, 10), (0.3, 0.9, 150))
        return out + many(
            [moved(leaf_of(-25, 6, "point"), a * r, y + b * r, turn) for a, b, turn in buds], "fffef6", "a9a6cf", 1.7
        )
    if stage == 5:
        for a, b, size in ((-0.94, -0.3, 15), (-0.6, -0.84, 11), (0.86, 0.52, 14), (-0.5, 0.76, 20), (0.34, 1, 13)):
            out += dreams.moonbloom(a * r, y + b * r, size, a * 16)
        out += "".join(
            glint(x, y + v, s, "ffe48a", line="c79a4e", width=1) for x, v, s in ((26, -12, 9), (6, -32, 6), (40, 12, 6))
        )
    return out


HEART_LEAF = trace("0 0c, 7 3, 11 -3, 8 -11, 0 -20c, -8 -11, -11 -3, -7 3")


# The queen of the night opens for one night, and brings the night with her.


def night_queen(stage):
    high = {3: -62, 4: -104, 5: -118}[stage]
    out = ""
    for x, top, turn in ((-1, 0.72, -38), (1, 0.66, 42), (-1, 0.9, -14), (1, 0.5, 66))[: 2 if stage == 3 else 4]:
        long = -high * top
        blade_ = both(
            [
                (0, 0, "c"),
                (5, -long * 0.14),
                (9, -long * 0.3),
                (7, -long * 0.42, "c"),
                (10, -long * 0.58),
                (7.4, -long * 0.7, "c"),
                (8, -long * 0.84),
                (0, -long, "c"),
            ]
        )
        out += at(
            x * 3, 0, shape(blade_, "7fbb84", "3f7458", 1.9) + stroke([(0, -4), (0, -long * 0.88)], "3f7458", 1.6), turn
        )
    stalk = [(0, 0), (-4, high * 0.4), (6, high * 0.8), (2, high)]
    if stage == 3:
        return out + cord(stalk, "c98a9c", "7c4a68", 3.4) + goblet(2, high + 2, 26, 10, "{accent+40}", "8d86b8")
    if stage == 4:
        return out + cord(stalk, "c98a9c", "7c4a68", 4) + goblet(2, high + 4, 54, 6, "f6f2ff", "8d86b8")
    sky = circle(0, high, 62, "{main}", "{main-40}", 2.4) + "".join(
        glint(x, high + y, r, "fff3b8") for x, y, r in ((-34, -40, 6), (2, -54, 5), (-52, -8, 4), (50, 16, 5))
    )
    moon = shape(dreams.crescent(36, high - 36, 15, -30), "ffe9a0", "c79a4e", 1.5)
    return out + cord(stalk, "c98a9c", "7c4a68", 4) + sky + moon + dreams.night_bloom(-3, high + 7, 50)


# Bamboo: shoots, canes, and leaves that wrap dumplings.


def cane(x, high, lean, wide, joints):
    out, rings = [], []
    for i in range(joints):
        a, b = i / joints, (i + 1) / joints
        x1, x2, y1, y2, w = x + lean * a * a, x + lean * b * b, -high * a, -high * b, wide * (1 - 0.25 * a)
        out.append(
            [
                (x1 - w, y1, "c"),
                (x1 - w * 0.86, (y1 + y2) / 2),
                (x2 - w, y2 + 1, "c"),
                (x2 + w, y2 + 1, "c"),
                (x1 + w * 0.86, (y1 + y2) / 2),
                (x1 + w, y1, "c"),
            ]
        )
        rings.append([(x1 - w * 0.4, y1 - 4), (x2 - w * 0.4, y2 + 6)])
    return many(out, "92ce62", "3f7d3c", 2) + lines(rings, "dcf2ae", 2)


def shoot(x, high, wide):
    out = ""
    for i, (tone, edge) in enumerate(
        (("a8c86a", "5a7a34"), ("c9a468", "7c5430"), ("d8b67c", "7c5430"), ("c9a468", "7c5430"))
    ):
        top, w = high * (1 - 0.2 * i), wide * (0.5 + 0.2 * i)
        out += shape(
            [
                (x - w, 1, "c"),
                (x - w * 0.9, -top * 0.5),
                (x + (2 if i % 2 else -2), -top, "c"),
                (x + w * 0.9, -top * 0.5),
                (x + w, 1, "c"),
            ],
            tone,
            edge,
            1.7,
        )
    return out


def dumpling(x, y, size=1.0):
    """Rice in a leaf, tied with red thread."""
    return at(
        x,
        y,
        shape(trace("0 -16c, 17 10, 11 15, -11 15, -17 10"), "5fae58", "2f6a3a", 1.9)
        + shape(trace("0 -16c, 5 -2, -2 15c, -11 15, -17 10"), "a2dc7c", "2f6a3a", 1.5)
        + raw("M-12 3L13 3M-8 -3L9 -3", None, "e0484c", 2.6)
        + circle(2, 2, 3.2, "f0606a", "9c2c3a", 1.2),
        0,
        size,
    )


def bamboo(stage):
    if stage == 3:
        return shoot(-20, 44, 11) + shoot(19, 36, 10) + shoot(0, 70, 14)
    if stage == 4:
        crowns = (
            (21, -110, ((14, 34), (66, 30), (-40, 28))),
            (-20, -86, ((-12, 34), (-66, 32), (40, 26))),
            (15, -56, ((72, 30),)),
            (-15, -58, ((-78, 28),)),
        )
        out = cane(12, 112, 9, 5.4, 4) + cane(-12, 88, -8, 5.4, 3)
    else:
        fan = ((-104, 30), (104, 30), (-62, 36), (62, 36), (-24, 32), (24, 32))
        crowns = (
            (2, -150, fan),
            (36, -122, [(t + 16, long) for t, long in fan]),
            (-36, -112, [(t - 16, long) for t, long in fan]),
            (8, -92, ((76, 32),)),
            (-27, -59, ((-84, 32),)),
        )
        out = cane(22, 128, 14, 6, 4) + cane(-22, 118, -14, 6, 4) + cane(0, 154, 2, 7, 5)
    places = [(x, y, turn, long) for x, y, blades in crowns for turn, long in blades]
    out += leaflets(places[::2], "6fbb58", "2f6a3a", 0.2) + leaflets(places[1::2], "97d672", "2f6a3a", 0.2)
    if stage == 4:
        return out + shoot(30, 26, 8) + shoot(-30, 22, 7)
    return (
        out
        + lines([[(30, -64), (31, -44)], [(-7, -90), (-13, -72)]], "d0444c", 2)
        + dumpling(31, -32, 1.2)
        + dumpling(-14, -58, 1.1)
    )


# Laurel: its branches grow into a wreath.


def laurel(stage):
    r, y = 46, -112
    part = {3: 0.32, 4: 0.66, 5: 1}[stage]
    if stage == 3:
        return faraway.branch([(0, 0), (2, -30), (-2, -56), (0, -84)], 6, 28, 0.24, 1, 44)
    out = twig([(0, 0), (-2, -26), (1, y + r)], 8, GLEAM)
    for side in (-1, 1):
        bow_ = [
            (side * r * math.sin(math.pi * part * i / 8), y + r * math.cos(math.pi * part * i / 8)) for i in range(9)
        ]
        out += faraway.branch(bow_, 7 if stage == 4 else 9, 27, 0.04, 0.97, 40)
    if stage == 4:
        return out
    return out + bow(0, y + r, 1.5, "ffd768", "9c6a24")


# The phoenix flower: an egg, a crest of fire, two wings.


def phoenix(stage):
    out = fade("egg", "fff6c4", "ffd35c", "f0933c") + treasures.flame_defs("far")
    low = leaflets(
        [(x, -2, turn, long) for x, turn, long in ((-4, -72, 44), (4, 72, 44), (-3, -42, 50), (3, 42, 50))],
        "c9a84e",
        "6f5a2c",
        0.18,
    )
    if stage == 3:
        nest = [(0, -34, turn, long) for turn, long in ((-64, 30), (64, 30), (-24, 26), (24, 26))]
        return (
            out
            + cord([(0, 0), (0, -38)], "9cc25a", "5a7a34", 5)
            + low
            + ellipse(0, -58, 18, 23, "url(#egg)", "b97a2c", 2)
            + sliver([(-11, -52), (-11, -64), (-5, -74)], "ffffff", 4, opacity=0.85)
            + leaflets(nest, "c9a84e", "6f5a2c", 0.2)
        )
    if stage == 4:
        egg = both(trace("0 -122c, 7 -112c, 13 -118c, 20 -100, 19 -84, 0 -70"))
        tongues = [
            ([(x * 0.4, -100, 6), (x, -124, 6.5), (x * 1.5, -138, 4), (x * 1.2, high, 0.5)], tone)
            for x, high, tone in ((-11, -150, 0), (11, -150, 0), (0, -164, 1))
        ]
        nest = [(0, -66, turn, 32) for turn in (-62, 62, -26, 26)]
        return (
            out
            + cord([(0, 0), (1, -40), (0, -74)], "9cc25a", "5a7a34", 5.4)
            + low
            + treasures.flames(tongues, "far")
            + shape(egg, "url(#egg)", "b97a2c", 2)
            + sliver([(-14, -86), (-14, -98), (-9, -108)], "ffffff", 4, opacity=0.85)
            + leaflets(nest, "c9a84e", "6f5a2c", 0.2)
        )
    feathers = ""
    for reach, wide, tone, turns in ((68, 9, 0, (112, 92, 72, 52, 32)), (45, 8, 1, (104, 80, 56, 32))):
        for turn in turns:
            a = math.radians(turn)
            dx, dy = math.sin(a) * reach, -math.cos(a) * reach
            spine = [
                (5, -98, 3),
                (5 + dx * 0.45, -100 + dy * 0.45, wide * 0.8),
                (5 + dx * 0.8, -99 + dy * 0.8, wide),
                (5 + dx, -101 + dy, 0.5),
            ]
            feathers += treasures.flames([(spine, tone)], "far")
    tail = [
        ([(x * 0.1, -84, 4), (x * 0.7, -60, 7.4), (x, -40, 6.4), (x * 1.25, -16, 0.5)], tone)
        for x, tone in ((-34, 0), (34, 0), (-15, 1), (15, 1))
    ]
    crest = [
        ([(x * 0.2, -128, 2.6), (x * 0.7, -146, 4.4), (x, high, 0.4)], tone)
        for x, high, tone in ((-15, -160, 0), (15, -160, 0), (0, -172, 1))
    ]
    body = both(trace("0 -136, 8 -130, 8 -116, 12 -100, 11 -84, 0 -70c"))
    return (
        out
        + cord([(0, 0), (1, -40), (0, -78)], "9cc25a", "5a7a34", 5.4)
        + low
        + treasures.flames(tail, "far")
        + both_sides(feathers)
        + treasures.flames(crest, "far")
        + shape(body, "url(#egg)", "b0542a", 2)
        + both_sides(circle(3.6, -124, 2, "5d2a2a"))
        + shape([(-3, -121, "c"), (3, -121, "c"), (0, -113, "c")], "f0803a", "a04a20", 1.2)
        + lines(
            [[(x - 4, y), (x, y + 4), (x + 4, y)] for x, y in ((-4, -104), (4, -104), (0, -95), (-4, -86), (4, -86))],
            "e8863a",
            1.7,
        )
    )


# Coral: a little reef on the dry land.


def coral(stage):
    sand = shape(trace("-46 2c, -30 -9, 0 -13, 32 -9, 48 2c, 0 6"), "ffe9bc", "c9a066", 1.9)
    if stage == 3:
        return treasures.coral_tree(0, -6, 0.56) + sand + treasures.shell(26, -6, 9, 20, "{accent+45}", ACCENT_LINE)
    trees = (
        ((-24, -8, 0.8, -8), (24, -8, 0.66, 10))
        if stage == 4
        else ((-26, -8, 0.84, -11), (28, -8, 0.78, 10), (0, -8, 1.22, 0))
    )
    out = "".join(
        treasures.coral_tree(x, y, size, turn, "{main+%d}" % (0 if x == 0 else 24)) for x, y, size, turn in trees
    )
    out += (
        sand + treasures.shell(22, -8, 14, 16, "{accent+45}", ACCENT_LINE) + circle(-20, -5, 5, "ffffff", "b9a9c4", 1.5)
    )
    if stage == 4:
        return out + "".join(
            circle(x, y, r, "e4fbff", "6fb8c8", 1.4, opacity=0.9) for x, y, r in ((0, -70, 5), (10, -88, 3.4))
        )
    return (
        out
        + treasures.small_fish(46, -112, 1.2, "{accent+10}", "{accent-50}", -1)
        + treasures.small_fish(-47, -122, 1, "ffd35c", "b9782c")
        + "".join(
            circle(x, y, r, "e4fbff", "6fb8c8", 1.4, opacity=0.9)
            for x, y, r in ((50, -136, 5), (42, -152, 3.6), (-34, -146, 4))
        )
    )


# The alpine poppy has brought its mountain.


def alpine(stage):
    high = staged(stage, 50, 74, 96)

    def rock(line, *colors):
        return poly([(x, y * high) for x, y in trace(line)], *colors)

    out = rock("-46 0, -27 -.5, -16 -.44, 4 -1, 21 -.56, 29 -.6, 48 0", "a4b4d6", "56648e", 2.2)
    out += rock("4 -1, 21 -.56, 29 -.6, 48 0, 14 0, 8 -.4", "8494be")
    out += rock("4 -1, 21 -.56, 12 -.62, 6 -.5, -2 -.64, -9 -.52, -16 -.44, -8 -.66", "ffffff", "8c9cc6", 1.8)
    hill = trace("-60 -1, -50 -13, -26 -19, 4 -16, 32 -20, 54 -12, 60 -1, 40 4, 0 5, -40 4")
    grass = [(x, -6 + abs(x) * 0.07, x * 0.5, 17) for x in (-38, -24, -8, 10, 26, 42)]
    meadow = shape(hill, "a8d46c", GREEN_LINE, 2) + leaflets(grass, GREEN, GREEN_LINE, 0.24)
    if stage == 5:
        stalks = [trace("-20 -6, -31 -40, -36 -76"), trace("22 -6, 36 -36, 42 -62"), trace("0 -6, -3 -70, 2 -130")]
        blooms_ = ((2, -138, 36, 0), (-40, -84, 27, 20), (45, -68, 25, -16))
        tops = "".join(poppy_bloom(*place, "bloom") for place in blooms_)
    else:
        stalks = ([(-14, -6), (-22, -high * 0.4), (-24, -high * 0.7)], [(4, -6), (2, -high * 0.7), (6, -high * 1.2)])
        tops = "".join(
            goblet(*stalk[-1], size * high / 66, turn, "{bloom}", "{bloom-58}")
            for stalk, size, turn in zip(stalks, (20, 28), (-14, 4))
        )
    return out + cords(stalks, GREEN, GREEN_LINE, 3) + meadow + tops


# A rose that grows among lavender.


def provence(stage):
    sprigs = ((-30, 124), (29, 132), (-21, 154), (20, 160), (-10, 170), (10, 174))
    size = staged(stage, 0.42, 0.7, 0.84)
    out = "".join(faraway.lavender(turn * 0.2, 0, high * size, turn, 1.2) for turn, high in sprigs)
    blooms_ = staged(stage, [], [(0, -84, 0.7, 0)], [(-34, -62, 0.62, -12), (36, -72, 0.66, 12), (-3, -112, 0.92, 0)])
    closed = staged(stage, [(0, -50, 0.8, 0)], [(-26, -54, 0.7, -22), (27, -60, 0.7, 22)], [])
    arms = [[(0, -16), (x * 0.5, -36), (x, y)] for x, y, *_ in blooms_ + closed]
    low = ((0, -12, -72, 54), (0, -12, 70, 54), (-5, -24, -38, 42), (5, -24, 40, 42))
    green = stems([[(0, 0), (0, -20)]] + arms) + leaves(low, staged(stage, 0.6, 0.8, 1))
    return out + plant(green, closed, blooms_)


# The Christmas tree brings its own lights.

TIERS = ((-12, 54, 60), (-50, 44, 54), (-86, 33, 48), (-118, 22, 38))  # where each ends, half its width, its height
BALLS = "-34 -17, -8 -13, 20 -17, 40 -14, -26 -52, 4 -49, 28 -54, -15 -87, 13 -88, -3 -118"


def fir(balls=10):
    out = raw("M-8 0L-8 -16L8 -16L8 0z", WOOD, BARK, 2.4)
    for low, wide, high in TIERS:
        half = trace("0 -1c, .26 -.6, .6 -.24, 1 0c, .8 .09, .56 .03c, .3 .13, 0 .05c")
        boughs = [(x * wide, low + y * high, *corner) for x, y, *corner in half]
        out += shape(both(boughs), "url(#fir)", "2f6f4a", 2.4)
        out += sliver([(-wide * 0.16, low - high * 0.62), (-wide * 0.4, low - high * 0.3)], "b4e0a0", 4, opacity=0.7)
    tones = (("f0607e", "a83450"), ("ffce5c", "b9741c"), ("8dcdf0", "3479a8"), ("d0a8f4", "6c4fa3"))
    for (x, y), (tone, line) in zip(trace(BALLS)[:balls], tones * 3):
        out += circle(x, y, 6, tone, line, 1.8) + circle(x - 2, y - 2, 1.6, "ffffff")
    return fade("fir", "{a+24}", "{a-18}") + out + at(0, -156, shape(star(15, 7.5), "ffd75e", "b9741c", 2.2))


def christmas_tree(stage):
    if stage < 5:
        return at(0, 0, fir(staged(stage, 0, 6)), 0, staged(stage, 0.42, 0.7))
    return fir() + parcel(-38, 17, "f7a0b4", "b84a68", "fff6e0") + parcel(36, 21, "8dcdf0", "3479a8", "ffe48a")


def parcel(x, high, tone, line, ribbon):
    wide = high * 0.6
    out = raw("M%s 4L%s 4L%s %sL%s %sz" % tuple(map(n, (-wide, wide, wide, 4 - high, -wide, 4 - high))), tone, line, 2)
    out += stroke([(0, 3), (0, 5 - high)], ribbon, 4)
    return at(x, 0, out + both_sides(shape(moved(trace("0 0c, 4 -8, 11 -7, 9 -1"), 0, 4 - high), ribbon, line, 1.6)))


# The pumpkin lies on the ground among its leaves, until one night it wakes and puts on its hat.


def pumpkin(stage):
    return "".join(pumpkin_parts(stage))


def pumpkin_parts(stage):
    """Itself, its face and its hat: in the garden each moves by itself."""
    vine = cord(trace("-50 -2, -34 -12, -10 -6, 14 -14, 40 -4, 56 -12, 54 -22, 47 -18"), GREEN, GREEN_LINE, 3.6)
    places = staged(stage, ((-34, -40), (-4, -8), (30, 44)), ((-38, -50), (40, 48)), ((-43, -50), (45, 48)))
    for x, turn in places:
        vine += at(x, -10, shape(VINE_LEAF, GREEN, GREEN_LINE, 2) + stroke([(0, -4), (0, -28)], GREEN_LINE, 1.4), turn)
    if stage == 3:
        flower = around(5, shape(leaf_of(-20, 8, "point"), "ffc94a", "c9822c", 1.8)) + circle(0, 0, 4, "fff0a8")
        return [vine + at(16, -34, flower)]
    if stage == 4:
        asleep = raw("M-27 -50Q-18 -41 -9 -50M9 -50Q18 -41 27 -50M-10 -30Q0 -23 10 -30", None, "4f7a34", 5)
        return [vine + at(0, 2, gourd("d4e08a", "a4c054", "5f8a3a"), 0, 0.76), at(0, 2, asleep, 0, 0.76)]
    return [vine + at(0, 3, gourd("ffc06a", "f08a34", "a8501c")), at(0, 3, LANTERN), at(3, -83, HAT, 8)]


VINE_LEAF = both(trace("0 0c, 9 5, 20 0, 15 -8c, 22 -17, 13 -23, 9 -22c, 6 -33, 0 -37c"))
EYES = both_sides(shape([(9, -46, "c"), (19, -65, "c"), (30, -48, "c"), (19, -44)], "ffe98a", "a8501c", 2.4))
GRIN = both(trace("0 -28, 16 -30, 34 -38c, 29 -21, 17 -11c, 15 -19c, 7 -17c, 6 -8c, 0 -7"))
LANTERN = EYES + shape(GRIN, "ffe98a", "a8501c", 2.4) + both_sides(ellipse(38, -36, 5, 3.4, "ff6a5a", opacity=0.5))
HAT = (
    shape(both(trace("0 -12, 30 -10, 48 2, 28 11, 0 13")), "9673cc", "563c86", 2.4)
    + shape(trace("-26 -2c, -17 -26, -8 -58, 16 -78c, 13 -60, 20 -30, 26 -2c, 0 4"), "a988dc", "563c86", 2.4)
    + stroke([(-23, -10), (0, -5), (23, -10)], "ffce5c", 7)
    + shape(moved(star(9, 4.6), 0, -7), "fff0b8", "b9741c", 1.7)
)


def gourd(light, tone, line):
    stalk = trace("-9 -84c, -5 -98, 4 -112, 17 -116c, 21 -107c, 10 -102, 8 -84c")
    ribs = ((-42, 26, 38), (42, 26, 38), (-23, 27, 43), (23, 27, 43), (0, 25, 45))
    out = fade("gourd", light, tone) + shape(stalk, "9cc25a", GREEN_LINE, 2.2)
    return out + "".join(ellipse(x, -44, wide, high, "url(#gourd)", line, 2.6) for x, wide, high in ribs)


# The bluebell bows, and all its bells hang to one side.


def bluebell(stage):
    stalks = staged(
        stage,
        [("0 0, -2 -30, 4 -58, 18 -72, 32 -70", 3)],
        [("0 0, -6 -50, 0 -96, 20 -120, 42 -116", 4), ("-2 0, -14 -30, -26 -56, -42 -60", 2)],
        [
            ("0 0, -12 -60, -16 -120, 6 -168, 46 -172, 58 -160", 4),
            ("-2 0, -16 -40, -26 -84, -43 -102, -61 -94", 3),
            ("3 0, 14 -34, 28 -66, 45 -84, 62 -78", 3),
        ],
    )
    size = staged(stage, 0.62, 0.84, 1)
    low = ((-3, 0, -50, 66), (3, 0, 52, 62), (-2, 0, -24, 84), (3, 0, 26, 76), (0, 0, 4, 56))
    green = stems([trace(line) for line, _ in stalks], 3) + blades(low, size)
    return plant(green, [], []) + BELL + "".join(bells(trace(line), count, size) for line, count in stalks)


BELL = fade("bell", "{a+30}", "{a-10}")


def bells(stalk, count, size):
    """They hang from its end, the smallest last."""
    half = trace("0 8, 7 9, 10 18, 11 28, 19 37c, 11 37, 6 34c, 4 40, 0 41")
    bell = stroke([(0, 0), (1, 5), (0, 10)], "{l}", 2.6) + shape(both(half), "url(#bell)", "{a-48}", 2)
    bell += sliver([(-5, 14), (-7, 24), (-8, 31)], "ffffff", 3, opacity=0.75)
    places = [(along(stalk, 1 - 22 * size * i / length_of(stalk))[0], 0.66 + 0.09 * i) for i in range(count)]
    return "".join(at(x, y, bell, 0, size * grown) for (x, y), grown in places)


def bluebell_emblem():
    stalk = trace("-26 44, -34 8, -22 -30, 12 -40, 32 -30")
    return BELL + cords([stalk], "{l}", "{l-42}", 4) + bells(stalk, 3, 1.5)


# Lavender grows as a bush of thin stalks.


def lavender(stage):
    high = {3: 0.5, 4: 0.78, 5: 1}[stage]
    stalks = trace("-44 104, 44 104, -30 128, 30 128, -15 142, 16 140, 0 156")
    if stage == 3:
        stalks = stalks[2:]
    leaves = [(x * 0.2, 0, x * 1.5, 30 + 26 * high) for x in (-48, 48, -34, 34, -18, 20, 0)]
    tops = "".join(faraway.lavender(turn * 0.3, -4, tall * high / 1.25, turn * 0.66, 1.25) for turn, tall in stalks)
    return tops + leaflets(leaves, "a9c48e", "5f7f5a", 0.12)


PLANTS = {
    "bluebell": bluebell,
    "lavender": lavender,
    "cherrytree": cherry,
    "lotusbowl": lotus,
    "firebowl": fire_lotus,
    "wisteria": wisteria,
    "magnolia": magnolia,
    "moonflower": moonflower,
    "nightqueen": night_queen,
    "bamboo": bamboo,
    "laurel": laurel,
    "phoenix": phoenix,
    "coral": coral,
    "alpine": alpine,
    "provence": provence,
    "firtree": christmas_tree,
    "pumpkin": pumpkin,
}


# ---------------------------------------------------------------- what stands for them on a bag of seeds, 84 units across


def alpine_emblem():
    return poppy_bloom(0, 0, 42, 0, "bloom")


def provence_emblem():
    sprigs = "".join(faraway.lavender(0, 36, 74, turn, 1.1) for turn in (-34, 34, -12, 12))
    return sprigs + faraway.big_rose(0, 14, 27, "main")


def lavender_emblem():
    return "".join(faraway.lavender(0, 42, 60, turn, 1.4) for turn in (-30, 30, 0))


def moon_emblem():
    return (
        shape(dreams.crescent(0, 0, 42, -42, 0.8, 0.42), "ffe08a", "c79a4e", 2.4)
        + dreams.moonbloom(-14, 14, 25)
        + dreams.moonbloom(22, 26, 13)
    )


def fire_emblem():
    tongues = [
        ([(x * 0.4, 14, 9), (x, -10, 10), (x * 0.9 + 3, high, 0.5)], tone)
        for x, high, tone in ((-18, -34, 0), (18, -36, 0), (0, -46, 1))
    ]
    petals = trace("-74 40, 74 40, -46 46, 46 46, -20 42, 20 42, 0 38")
    return (
        treasures.flame_defs("fire")
        + treasures.flames(tongues, "fire")
        + "".join(fire_petal(0, 32, turn, long) for turn, long in petals)
    )


def night_emblem():
    return dreams.night_bloom(0, 0, 44)


def dumpling_emblem():
    return leaflets([(0, 24, turn, 54) for turn in (-62, 62)], "97d672", "2f6a3a", 0.2) + dumpling(0, 4, 2.2)


def laurel_emblem():
    return "".join(
        faraway.branch(
            [(side * 30 * math.sin(math.pi * i / 8), 30 * math.cos(math.pi * i / 8)) for i in range(9)],
            7,
            24,
            0.04,
            0.97,
            40,
        )
        for side in (-1, 1)
    )


def phoenix_emblem():
    """A feather of fire."""
    feathers = [
        ([(0, 40, 3), (x * 0.6, 6, 9), (x, -16, 9), (x * 1.2, high, 0.5)], tone)
        for x, high, tone in ((-30, -30, 0), (30, -30, 0), (-15, -40, 1), (15, -40, 1), (0, -46, 2))
    ]
    return treasures.flame_defs("far") + treasures.flames(feathers, "far") + circle(0, 36, 6, "e63a50", "8c1f38", 1.8)


def coral_emblem():
    return treasures.coral_tree(0, 38, 0.8) + treasures.shell(20, 28, 13, 16, "{accent+45}", ACCENT_LINE)


EMBLEMS = {
    "bluebell": bluebell_emblem,
    "lavender": lavender_emblem,
    "moonflower": moon_emblem,
    "firebowl": fire_emblem,
    "nightqueen": night_emblem,
    "bamboo": dumpling_emblem,
    "laurel": laurel_emblem,
    "phoenix": phoenix_emblem,
    "coral": coral_emblem,
    "alpine": alpine_emblem,
    "provence": provence_emblem,
    "firtree": lambda: at(0, 42, fir(), 0, 0.5),
    "pumpkin": lambda: at(0, 40, gourd("ffc06a", "f08a34", "a8501c") + LANTERN, 0, 0.72),
}
