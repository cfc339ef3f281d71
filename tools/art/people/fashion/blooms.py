"""The garden's flowers as she wears them: one large flower of its true shape, 60 units across, from the front or from the side.
A suit's word "great" names its own. Words: bloom (the petals, else the accent), core (a flower's heart)."""
from clothes import LINE, spot
from motifs import around
from pen import *

PETAL, EDGE, LIGHT, DEEP = (
    "{bloom|{accent}}",
    "{bloom-50|{accent-50}}",
    "{bloom+55|{accent+55}}",
    "{bloom-24|{accent-24}}",
)
CORE, CORE_EDGE, CORE_LIGHT = "{core|ffd75e}", "{core-48|b07a2c}", "{core+50|fff0b0}"
LEAF, LEAF_EDGE, LEAF_LIGHT = "8fc766", "4f7f3e", "c4e69a"
FILL, FILL2 = "url(#great)", "url(#great2)"
DEFS = fade("great", (0, "{bloom+34|{accent+34}}"), (0.7, PETAL), (1, DEEP)) + fade(
    "great2", (0, PETAL), (1, "{bloom-34|{accent-34}}")
)

# Half a petal from its base to its tip, in parts of its width and length.
TIPS = {
    "round": trace("0.5 0.22, 1 0.6, 0.74 0.9, 0 1"),
    "point": trace("0.62 0.22, 1 0.5, 0.6 0.8, 0 1c"),
    "spear": [(1, 0.56), (0, 1, "c")],
    "notch": trace("0.55 0.25, 1 0.64, 0.8 0.95, 0.3 1.01, 0 0.9c"),
    "spoon": trace("0.3 0.25, 0.9 0.6, 0.9 0.86, 0 1"),
    "slim": trace("0.8 0.2, 1 0.6, 0.8 0.92, 0 1"),
    "broad": trace("0.75 0.2, 1.05 0.55, 0.85 0.9, 0 1"),
    "drop": trace("0.35 0.2, 0.95 0.62, 0.85 0.86, 0 1"),
    "heart": trace("0.6 0.2, 1.05 0.6, 0.92 0.9, 0.45 1.02, 0 0.84c"),
    "clover": trace("0.62 0.26, 1.1 0.62, 1.08 0.88, 0.62 1.02, 0.2 0.93, 0 0.76c"),
}


def leaf_of(length, wide, tip="round"):
    """A petal's outline from the origin down; a length below zero leads up."""
    return both([(0, 0, "c")] + [(x * wide, y * length) + tuple(c) for x, y, *c in TIPS[tip]])


def petal(length, wide, tip="round", fill=FILL, line=EDGE, width=1.6, vein=True):
    """A petal that points up."""
    out = shape(leaf_of(-length, wide, tip), fill, line, width)
    return out + (
        sliver([(0, -length * 0.3), (0.4, -length * 0.55), (0, -length * 0.8)], DEEP, 1.8, opacity=0.7) if vein else ""
    )


def ring(count, length, wide, tip, start=0.0):
    """Petals of one row, with their folds in one path."""
    folds = [
        moved([(0, -length * 0.3), (0.9, -length * 0.55), (0, -length * 0.8), (-0.9, -length * 0.55)], 0, 0, turn)
        for turn in (start + 360 * i / count for i in range(count))
    ]
    return around(count, sharp(petal(length, wide, tip, vein=False)), start) + many(folds, DEEP, opacity=0.7)


def behind(count, length, wide, start, tip=()):
    """A row of which one sees only tips, in one path."""
    half = both([(0, -length, *tip), (wide, -length * 0.74), (wide * 0.6, -length * 0.45, "c")])
    return sharp(many([moved(half, 0, 0, start + 360 * i / count) for i in range(count)], FILL2, EDGE, 1.6))


def sharp(drawn):
    """Without round joins, which are dear where there are many."""
    return drawn.replace(' stroke-linejoin="round"', "")


def dots(count, r, size, fill, start=0.0):
    places = [start + math.tau * i / count for i in range(count)]
    return many([moved(DOT, r * math.cos(a), r * math.sin(a), 0, size) for a in places], fill)


DOT = trace("1 0, 0.5 0.87, -0.5 0.87, -1 0, -0.5 -0.87, 0.5 -0.87")


def heart(r, seeds=True):
    return (
        circle(0, 0, r, CORE, CORE_EDGE, 1.6)
        + sliver([(-r * 0.6, r * 0.1), (-r * 0.4, -r * 0.5), (r * 0.2, -r * 0.66)], CORE_LIGHT, r * 0.28)
        + (dots(7, r * 0.55, r * 0.1, CORE_EDGE, 0.4) if seeds else "")
    )


def green(length, turn, x=0.0, y=0.0, wide=0.3):
    """A leaf that points up before it is turned."""
    return at(
        x,
        y,
        shape(leaf_of(-length, length * wide, "point"), LEAF, LEAF_EDGE, 1.6)
        + stroke([(0, -length * 0.1), (0, -length * 0.8)], LEAF_EDGE, 1.1)
        + sliver(
            [
                (-length * wide * 0.4, -length * 0.3),
                (-length * wide * 0.5, -length * 0.52),
                (-length * wide * 0.25, -length * 0.74),
            ],
            LEAF_LIGHT,
            2.2,
        ),
        turn,
    )


def stalk(points, width=3.4):
    return cord(points, LEAF, LEAF_EDGE, width)


def rose():
    curl = petal(30, 19, "broad", vein=False) + sliver([(-13, -22), (0, -28), (13, -22)], LIGHT, 3)
    inner = petal(22.5, 15, "broad", vein=False) + sliver([(-9, -17), (0, -20.8), (9, -17)], LIGHT, 2.4)
    bud = circle(0, 0, 11.5, FILL2, EDGE, 1.7) + stroke(
        trace("-11 1, -6 -8, 4 -8, 8 -1, 4 6, -3 5, -4 -1, 1 -3"), EDGE, 1.7
    )
    return around(5, curl) + around(5, inner, 36) + bud + sliver([(-8, 5), (-2, 9), (6, 7)], LIGHT, 2)


def daisy():
    return behind(13, 30, 4.6, 14) + ring(13, 29.5, 4.8, "slim") + heart(10)


def sunflower():
    return (
        behind(13, 30, 5.8, 14, "c")
        + ring(13, 28, 5.8, "spear")
        + heart(14, False)
        + dots(11, 10.4, 1.3, CORE_LIGHT)
        + dots(6, 6, 1.3, CORE_LIGHT, 0.3)
        + circle(0, 0, 2.2, CORE_EDGE)
    )


def tulip():
    side = trace("0 26, -16 22, -24 6, -21 -14, -23 -27c, -12 -20, -4 -8")
    middle = leaf_of(-56, 15, "point")
    return (
        both_sides(shape(side, FILL2, EDGE, 1.6) + sliver([(-19, -17), (-19, 0), (-14, 16)], LIGHT, 3))
        + at(0, 26, shape([(x, y, *c) for x, y, *c in middle], FILL, EDGE, 1.6))
        + sliver([(-5, -14), (-8, 0), (-5, 16)], LIGHT, 3.4)
        + sliver([(1, -18), (2, 2), (0, 20)], DEEP, 2.2)
    )


def poppy():
    half = trace("0 0c, 15 -5, 23 -14, 20 -21, 15 -23, 11 -28, 5 -26.5, 0 -29.5")
    crinkled = shape(both(half), FILL, EDGE, 1.6) + "".join(
        sliver([(x * 0.5, -13), (x * 0.8, -19), (x, -24)], DEEP, 1.8) for x in (-13, -5, 5, 13)
    )
    blotch = shape(leaf_of(-14, 6.5, "round"), "{core|4a3440}")
    pod = circle(0, 0, 6.4, "b9d08a", "5f7a44", 1.7) + "".join(
        stroke([(0, 0), (5 * math.cos(a), 5 * math.sin(a))], "5f7a44", 1.1)
        for a in [math.tau * i / 7 for i in range(7)]
    )
    return (
        around(2, crinkled)
        + around(2, crinkled, 90)
        + around(4, blotch)
        + dots(14, 11.4, 1.5, "{core-40|3a2430}")
        + pod
    )


def pansy():
    back = shape(leaf_of(-31, 17, "round"), "{main}", LINE, 1.9) + sliver(
        [(-8, -20), (-2, -27), (7, -25)], "{main+45}", 2.6
    )
    side = shape(leaf_of(-28, 14.5, "broad"), FILL, EDGE, 1.6)
    low = shape(leaf_of(-29, 19, "heart"), FILL, EDGE, 1.6)
    mark = shape(leaf_of(-15, 7, "round"), "{main-30}")
    whiskers = "".join(stroke([(x * 0.3, -7), (x, -19 + abs(x) * 0.3)], "{main-58}", 1.3) for x in (-7, -2.5, 2.5, 7))
    out = (
        at(0, -1, back, -27)
        + at(0, -1, back, 27)
        + at(0, 1, side + mark + whiskers, -99)
        + at(0, 1, side + mark + whiskers, 99)
    )
    return (
        out
        + at(0, 1, low + mark + whiskers, 180)
        + circle(0, 0, 4.2, "ffe27a", "b07a2c", 1.5)
        + sliver([(-3, -4), (0, -6), (3, -4)], "ffffff", 2)
    )


def bell():
    half = trace("0 -21, 8 -20, 15 -10, 16 4, 19 14, 28 20c, 22 24, 15 20c, 9 27, 0 26")
    out = stalk([(0, -20), (2, -27), (11, -31), (19, -27)]) + shape(both(half), FILL, EDGE, 1.6)
    out += both_sides(sliver([(5, -14), (8, 2), (12, 17)], DEEP, 2.4)) + sliver(
        [(-11, -10), (-12, 2), (-14, 12)], LIGHT, 3.6
    )
    return (
        out
        + shape(trace("-6 -17c, -7 -23, 0 -25, 7 -23, 6 -17c, 0 -19"), LEAF, LEAF_EDGE, 1.6)
        + stroke([(0, 26), (0, 30)], CORE_EDGE, 1.6)
        + circle(0, 31, 2.4, CORE, CORE_EDGE, 1.2)
    )


def clover_leaf():
    """A quarter of one that brings luck."""
    part = shape(leaf_of(-27, 15, "clover"), FILL, EDGE, 1.6) + sliver([(0, -6), (0, -16), (0, -23)], EDGE, 1.4)
    return part + stroke(trace("-11 -14, -6 -18, 0 -12, 6 -18, 11 -14"), LIGHT, 2.4, opacity=0.9)


def clover():
    return stalk([(0, 0), (3, 20), (9, 33)], 3) + around(4, clover_leaf(), 45)


def lavender():
    """Whorl above whorl on a slim stalk, the lowest one apart."""

    def whorl(y, wide, size):
        return [
            moved(leaf_of(-size, size * 0.38, "slim"), x, y + abs(x) * 0.12, turn)
            for x, turn in ((-wide, -38), (wide, 38), (0, 0))
        ]

    rows = ((21, 3.6, 9.5), (8, 3.8, 10), (0.5, 3.6, 9.8), (-7, 3.2, 9.2), (-14, 2.6, 8.4), (-20.5, 1.8, 7.4))
    out = stalk([(0, 34), (0, -20)], 1.6)
    return out + many(
        [one for row in rows[::-1] for one in whorl(*row)] + [moved(leaf_of(-9, 2.6, "point"), 0, -25)],
        PETAL,
        EDGE,
        1.1,
    )


def lily():
    curved = trace("0 0c, 7 -9, 8 -18, 2.5 -26, 1 -33c, -5 -25, -8 -16, -6 -7")
    part = shape(curved, FILL, EDGE, 1.6) + stroke([(0, -5), (0, -16), (-1, -26)], "{core|f0c060}", 1.7)
    stamen = stroke([(0, 0), (1.4, -13)], "9dbb6a", 1.6) + ellipse(1.5, -14.5, 3.3, 1.9, "c8683a", "7c3c24", 0.9)
    return around(3, part, 60) + around(3, part) + around(6, stamen, 30) + circle(0, 0, 3, "e4efb4", "7c9a4c", 1.2)


def iris():
    """Three petals stand in a dome, three hang down, each with a golden beard."""
    stand = shape(trace("0 4c, -8 -6, -14 -18, -10 -29, 0 -34, 10 -29, 14 -18, 8 -6"), FILL, EDGE, 1.6)
    fall = trace("0 0c, 10 -8, 22 -6, 30 6, 31 20, 25 31, 17 26, 13 13, 6 6")
    side = shape(fall, FILL2, EDGE, 1.6) + sliver([(4, -1), (14, -1), (21, 7)], "fffbea", 6.4)
    side += sliver([(4, -1), (13, -1), (19, 5)], CORE, 3.6) + lines([[(24, 13), (26, 19), (25, 25)]], EDGE, 1.3)
    front = shape(both(trace("0 -4c, 6 2, 12 14, 10 27, 0 33")), FILL2, EDGE, 1.6)
    front += sliver([(0, -2), (0, 8), (0, 19)], "fffbea", 8) + sliver([(0, -2), (0, 6), (0, 15)], CORE, 4.8)
    front += lines([[(-5, 18), (-5, 23), (-4, 27)], [(5, 18), (5, 23), (4, 27)]], EDGE, 1.3)
    dome = both_sides(at(0, 0, stand, 34, 0.9)) + stand + sliver([(-8, -13), (-9, -21), (-4, -29)], LIGHT, 3)
    return dome + both_sides(side) + front


def peony():
    """A bowl of broad petals, full to the brim with ruffles."""
    ruffled = trace("0 0c, -9 -12, -14 -24, -9 -31, -4 -29, 0 -33, 5 -30, 10 -31, 14 -24, 9 -12")
    broad = trace("0 0c, -12 -5, -18 -17, -14 -28, -4 -30, 0 -27c, 5 -31, 15 -27, 18 -16, 12 -5")

    def row(outline, places, fill):
        return "".join(
            at(x, y, shape(outline, fill, EDGE, 1.7) + sliver([(-9, -22), (-3, -26), (5, -26)], LIGHT, 2.4), turn, size)
            for x, y, turn, size in places
        )

    return (
        row(broad, [(0, 2, turn, 1.04) for turn in (-112, 112, -72, 72, -34, 34, 0)], FILL2)
        + row(ruffled, [(x, 3 + abs(x) * 0.3, x * 3.4, 0.86) for x in (-16, 16, -8, 8, 0)], FILL)
        + row(ruffled, [(x, 9 + abs(x) * 0.2, x * 3, 0.7) for x in (-11, 11, 0)], PETAL)
        + row(broad, [(-2, 31, -48, 0.96), (2, 31, 48, 0.96), (0, 32, 0, 0.92)], FILL)
    )


def floret(size=1.0, points=6, fill=FILL):
    reach = [size * (11.5 if i % 2 == 0 else 5.6) for i in range(2 * points)]
    return shape(
        [(r * math.sin(math.pi * i / points), -r * math.cos(math.pi * i / points)) for i, r in enumerate(reach)],
        fill,
        EDGE,
        1.2,
    ) + circle(0, 0, 1.8 * size, LIGHT)


def hyacinth():
    """The whole plant: a thick spike of stars between leaves like straps."""

    def strap(length, wide, turn):
        return at(
            0,
            36,
            shape(leaf_of(-length, wide, "slim"), LEAF, LEAF_EDGE, 1.7)
            + stroke([(0, -6), (0, -length * 0.84)], LEAF_EDGE, 1.1)
            + sliver([(-wide * 0.4, -8), (-wide * 0.5, -length * 0.5), (-wide * 0.3, -length * 0.85)], LEAF_LIGHT, 2),
            turn,
        )

    out = (
        strap(54, 5.6, -36)
        + strap(54, 5.6, 36)
        + stalk([(0, 35), (0, 10)], 6)
        + shape(both(trace("0 -36, 9 -28, 14 -8, 12 10, 0 15")), "{bloom-36|{accent-36}}", EDGE, 1.4)
    )
    for x, y, size in trace(
        "0 -32 0.66, -8 -26 0.74, 8 -26 0.74, 0 -20 0.82, -11 -14 0.84, 11 -14 0.84, 0 -7 0.9, -12 -1 0.86, 12 -1 0.86, -5 8 0.84, 6 8 0.84"
    ):
        out += at(x, y, floret(size), x * 3)
    return out + strap(38, 5.4, -19) + strap(36, 5.4, 21)


def jasmine():
    bud = stroke([(0, 0), (0, -18)], "9dbb6a", 2.6) + shape(leaf_of(-14, 4.2, "point"), FILL, EDGE, 1.4)
    out = (
        green(27, -128)
        + green(27, 118)
        + at(0, 0, at(0, -20, bud[bud.index("<path", 5) :]) + stroke([(0, 0), (0, -21)], "7c9a4c", 2.4), 52)
    )
    return (
        out
        + around(5, petal(30, 9.6, "point", vein=False) + sliver([(0, -7), (0.6, -15), (0, -24)], "cfd8a8", 2))
        + circle(0, 0, 4, "f6e48a", "a0963c", 1.5)
    )


def carnation():
    def fan(length, wide, fill):
        edge = [
            (wide * u, -length + (wide * u) ** 2 / length * 0.5 + (3 if i % 2 else 0), "c")
            for i, u in enumerate((1, 0.74, 0.46, 0.16, -0.16, -0.46, -0.74, -1))
        ]
        return sharp(shape([(2, 0, "c")] + edge + [(-2, 0, "c")], fill, EDGE, 1.5))

    return (
        around(8, fan(30.5, 13, FILL2))
        + around(7, fan(23.5, 11.5, FILL), 20)
        + around(5, fan(16.5, 10, FILL2), 8)
        + around(4, fan(10, 6.5, FILL), 40)
    )


def camellia(leaves=True):
    gleam = sliver([(-8, -21), (0, -26), (8, -22)], LIGHT, 2.6)
    threads = lines([moved([(0, -2), (0, -9)], 0, 0, 30 * i) for i in range(12)], "c98a2c", 1.5)
    brush = threads + dots(12, 9.6, 2.3, "b07a2c") + dots(12, 9.6, 1.6, "ffd75e")
    return (
        (green(33, -62) + green(33, 66) if leaves else "")
        + around(6, petal(30, 17, "notch", vein=False) + gleam)
        + around(5, petal(22, 13, "notch", FILL2, vein=False), 24)
        + circle(0, 0, 8.5, "fff0b0")
        + brush
        + circle(0, 0, 2.6, "ffe48a")
    )


def narcissus():
    frill = [
        (
            (13.6 if i % 2 else 11.4) * math.cos(math.tau * i / 20),
            (13.6 if i % 2 else 11.4) * math.sin(math.tau * i / 20),
        )
        for i in range(20)
    ]
    cup = (
        shape(frill, CORE, CORE_EDGE, 1.6)
        + circle(0, 0.6, 7.6, "{core-24|d9952c}", CORE_EDGE, 1.3)
        + around(10, stroke([(0, -8), (0, -11)], CORE_EDGE, 0.9))
        + dots(3, 2.4, 1.7, "ffe99a")
    )
    return around(3, petal(31, 12, "point"), 60) + around(3, petal(31, 12, "point")) + cup


def cherry():
    stamens = around(5, stroke([(0, 0), (0, -11)], DEEP, 1.3) + circle(0, -11.8, 1.7, CORE, CORE_EDGE, 0.6), 36)
    return (
        around(
            5,
            petal(31, 17, "heart", vein=False) + sliver([(-8, -14), (-10, -21), (-6, -27)], "ffffff", 2.6, opacity=0.8),
        )
        + around(5, shape(leaf_of(-10, 4, "point"), DEEP, opacity=0.8))
        + stamens
        + circle(0, 0, 2.2, CORE)
    )


def orchid():
    wing = shape(trace("0 0c, 8 -9, 20 -18, 31 -14, 33 -2, 26 9, 12 9"), FILL, EDGE, 1.6)
    wing += "".join(sliver([(8, -1), (17, y * 0.6), (27, y)], DEEP, 1.5) for y in (-9, -2, 4))
    lip = shape(both(trace("0 2, 6 1, 11 7, 6 13, 5 19, 0 25")), "{core|d04a8c}", "{core-46|8a2c5c}", 1.8)
    lip += both_sides(stroke([(2, 23), (5, 29), (9, 27)], "{core-46|8a2c5c}", 1.4))
    sepal = petal(31, 10, "slim")
    return (
        sepal
        + at(0, 0, sepal, 142)
        + at(0, 0, sepal, -142)
        + both_sides(wing)
        + lip
        + ellipse(0, 2, 4, 5, "fff4d0", "b07a2c", 1.2)
    )


def lotus():
    out = "".join(
        at(0, 24, petal(length, 9.5, "point", fill), turn)
        for turn, length, fill in (
            (-72, 36, FILL2),
            (72, 36, FILL2),
            (-48, 44, FILL2),
            (48, 44, FILL2),
            (-16, 50, FILL2),
            (16, 50, FILL2),
        )
    )
    out += ellipse(0, -6, 9, 4, "d9d36a", "8c8a3c", 1.4)
    return out + "".join(
        at(0, 25, petal(length, 10, "point"), turn)
        for turn, length in trace("-82 31, 82 31, -58 36, 58 36, -30 39, 30 39, 0 40")
    )


def quad(size, fill=FILL):
    """One of the small flowers that make a hydrangea."""
    return group(
        around(4, shape(leaf_of(-9, 6, "broad"), fill, EDGE, 1.2), 45) + circle(0, 0, 1.6, CORE),
        transform="scale(%.2f)" % size,
    )


def hydrangea():
    out = green(36, -118, wide=0.36) + green(36, 118, wide=0.36) + circle(0, 0, 26, DEEP, EDGE, 1.6)
    spots = [(21 * math.cos(math.tau * i / 9), 21 * math.sin(math.tau * i / 9), 0.95) for i in range(9)]
    spots += [
        (10.5 * math.cos(math.tau * i / 5 + 0.5), 10.5 * math.sin(math.tau * i / 5 + 0.5), 1.05) for i in range(5)
    ] + [(0, 0, 1.1)]
    return out + "".join(
        at(x, y, quad(size, (FILL, FILL2, "{trim}")[i % 3 if i % 4 else 0]), i * 23)
        for i, (x, y, size) in enumerate(spots)
    )


def raceme(rows, size=1.0):
    """Wisteria: small butterflies that hang in a string, wide above, buds at the end."""
    out = stroke([(0, -4), (0, rows * 5.4)], LEAF_EDGE, 1.6)
    for i in range(rows):
        wide, r = 9.5 * (1 - i / rows) ** 0.7 + 1.5, 7 - 3.6 * i / rows
        for x in (-wide, wide) if i % 2 == 0 else (0,):
            out += at(
                x,
                i * 5.4 + 2,
                shape(
                    [
                        (0, r, "c"),
                        (-r * 1.1, r * 0.1),
                        (-r * 0.7, -r * 0.9),
                        (0, -r * 0.5, "c"),
                        (r * 0.7, -r * 0.9),
                        (r * 1.1, r * 0.1),
                    ],
                    (FILL, PETAL, LIGHT)[i % 3],
                    EDGE,
                    1.2,
                ),
                -x * 2,
            )
        if i % 4 == 1:
            out += circle(0, i * 5.4 + 2, r * 0.26, CORE)
    out += ellipse(0, rows * 5.4 + 3, 2.2, 3.4, DEEP, EDGE, 1)
    return group(out, transform="scale(%.2f)" % size) if size != 1 else out


def wisteria():
    return at(
        0,
        -26,
        green(20, -70)
        + green(20, 70)
        + green(16, -20)
        + green(16, 24)
        + at(-12, 3, raceme(6, 0.85))
        + at(12, 3, raceme(7, 0.85))
        + at(0, 0, raceme(11, 0.95)),
    )


def magnolia():
    cup = fade("great3", (0, "{trim}"), (0.5, "{bloom+50|{accent+50}}"), (1, PETAL))

    def leaf(length, wide, turn, x=0):
        return at(
            x,
            24,
            shape(leaf_of(-length, wide, "spoon"), "url(#great3)", EDGE, 1.6)
            + sliver([(0, -6), (0.6, -length * 0.4), (0, -length * 0.66)], DEEP, 2.2, opacity=0.7),
            turn,
        )

    out = cup + leaf(54, 13, -13) + leaf(54, 13, 13) + leaf(49, 14, -31) + leaf(49, 14, 31) + leaf(51, 15, 0)
    return out + shape([(-7, 21, "c"), (7, 21, "c"), (5, 30), (-5, 30)], "a5785c", "5d3a30", 1.7)


def gardenia(leaves=True):
    """Petals that turn like a windmill around a bud, and dark shining leaves behind."""
    outer = shape(trace("0 0c, 8 -8, 15 -19, 10 -30, 0 -33c, -9 -27, -12 -15, -5 -5"), FILL, EDGE, 1.7)
    outer += sliver([(4, -8), (9, -18), (6, -27)], DEEP, 2.6)
    inner = shape(trace("0 0c, 8 -5, 12 -14, 6 -22, -2 -22c, -8 -16, -7 -6"), FILL, EDGE, 1.6)
    inner += sliver([(3, -5), (7, -12), (3, -19)], "{core+45}", 3)
    leaf = (
        shape(leaf_of(-37, 15, "point"), "{accent}", "{accent-52}", 1.7)
        + stroke([(0, -6), (0, -33)], "{accent-40}", 1.5)
        + sliver([(-6, -14), (-8, -21), (-4, -30)], "{accent+55}", 3.4)
    )
    heart_ = circle(0, 0, 7.4, "{core+60}", EDGE, 1.5) + stroke(trace("-5 2, -3 -4, 3 -4, 4 1, 0 3"), CORE_EDGE, 1.4)
    return (around(3, leaf, -20) if leaves else "") + around(6, outer) + around(5, inner, 20) + heart_


def snowdrop():
    drop = shape(leaf_of(44, 10.5, "drop"), FILL, EDGE, 1.6)
    light = sliver([(-4, 18), (-5.6, 28), (-2, 37)], "ffffff", 3)
    out = stalk(trace("0 -16, 0 -27, 8 -33, 17 -30, 20 -20"), 2.8)
    out += at(
        0,
        -12,
        shape(leaf_of(31, 10, "heart"), "ffffff", EDGE, 1.6) + stroke([(-4.5, 26), (0, 20), (4.5, 26)], "6fae4c", 2.8),
    )
    return (
        out
        + at(-1, -12, drop + light, 27)
        + at(1, -12, drop + light, -27)
        + ellipse(0, -13, 6, 7, LEAF, LEAF_EDGE, 1.6)
        + sliver([(-3, -15), (-2, -18), (1, -19)], LEAF_LIGHT, 2)
    )


def edelweiss():
    out = around(7, petal(31, 6.6, "point", FILL2)) + around(7, petal(24, 6, "point"), 26)
    return out + "".join(
        circle(x, y, 4.6, CORE, CORE_EDGE, 1.3) + circle(x - 1, y - 1.2, 1.4, CORE_LIGHT)
        for x, y in [(7.4 * math.cos(math.tau * i / 6), 7.4 * math.sin(math.tau * i / 6)) for i in range(6)] + [(0, 0)]
    )


def bud():
    """The first flower, as it opens: the green has let go, and the petals begin to turn out."""
    out = stalk([(0, 24), (1, 36)], 4)
    out += "".join(
        at(0, 20, petal(length, 11, "round", fill, vein=False), turn)
        for turn, length, fill in ((-19, 50, FILL2), (19, 50, FILL2), (0, 55, FILL))
    )
    left = trace("0 25c, -15 19, -22 4, -18 -12, -27 -23c, -14 -22, -3 -13, 5 4, 8 18")
    right = trace("0 25c, 15 19, 22 3, 17 -14, 25 -27c, 11 -24, -2 -10, -9 6, -10 18")
    out += (
        shape(left, FILL2, EDGE, 1.7)
        + shape(right, FILL, EDGE, 1.7)
        + sliver([(14, -20), (2, -8), (-5, 8)], LIGHT, 3)
        + sliver([(15, -8), (17, 4), (10, 17)], DEEP, 2.6)
    )
    return out + "".join(
        at(
            0,
            25,
            shape(leaf_of(-length, 6.6, "point"), LEAF, LEAF_EDGE, 1.7)
            + stroke([(0, -4), (0, -length * 0.7)], LEAF_EDGE, 1),
            turn,
        )
        for turn, length in ((-72, 30), (72, 30), (-24, 23), (26, 23))
    )


FLOWERS = (
    rose,
    daisy,
    sunflower,
    tulip,
    poppy,
    pansy,
    bell,
    clover,
    lavender,
    lily,
    iris,
    peony,
    hyacinth,
    jasmine,
    carnation,
    camellia,
    narcissus,
    cherry,
    orchid,
    lotus,
    hydrangea,
    wisteria,
    magnolia,
    gardenia,
    snowdrop,
    edelweiss,
    bud,
)


def as_motif(inside):
    """As large as the small motifs, so that one can stand for the other."""
    x, y, wide, high = bounds(inside)
    return (DEFS if "url(" in inside else "") + group(
        inside, transform="scale(%.3f)" % (7 / max(30, -x - 1, -y - 1, x + wide - 1, y + high - 1))
    )


MOTIFS = {"great_" + draw.__name__: as_motif(draw()) for draw in FLOWERS}
MOTIFS["raceme"] = DEFS + raceme(15)


def small(count, length, wide, tip="round", start=0.0, tone=PETAL, heart_=2.0):
    """As simple as what is strewn over cloth."""
    return around(count, shape(leaf_of(-length, wide, tip), tone, EDGE, 0.9), start) + (
        circle(0, 0, heart_, CORE, CORE_EDGE, 0.7) if heart_ else ""
    )


MOTIFS.update(
    {
        "fleur": at(0, -1, small(2, 7, 3.4, "broad", 112, DEEP, 0)).replace("rotate(292)", "rotate(248)")
        + at(
            0,
            -1,
            small(3, 7.5, 2.8, "drop", -38, heart_=0)
            .replace("rotate(82)", "rotate(0)")
            .replace("rotate(202)", "rotate(38)"),
        )
        + at(0, -1, shape(leaf_of(8, 3.8, "broad"), PETAL, EDGE, 0.9) + shape(leaf_of(5, 1.2, "slim"), CORE)),
        "ruffles": small(8, 7.4, 3.3, "notch", 0, DEEP, 0) + small(6, 4.8, 2.8, "notch", 20, PETAL, 1.3),
        "windmill": small(6, 7.4, 3.6, "spoon", 0, PETAL, 0) + circle(0, 0, 2.6, LIGHT, EDGE, 0.8),
        "moth": small(3, 7.4, 2.4, "slim", 0, PETAL, 0)
        + both_sides(ellipse(4.2, -1.2, 3.8, 3.2, PETAL, EDGE, 0.9))
        + shape(leaf_of(5, 2.2, "point"), "{core|d04a8c}", "{core-46|8a2c5c}", 0.8),
        "hanging": "".join(
            ellipse(x, y, r, r * 0.9, PETAL if x else LIGHT, EDGE, 0.7)
            for x, y, r in trace("-3 -5 2.4, 3 -5 2.4, 0 -3 2.4, -2.2 0 2, 2.2 0 2, 0 3.4 1.8, 0 6.6 1.2")
        ),
        "goblet": "".join(
            at(0, 6, shape(leaf_of(-12, 3.2, "spoon"), tone, EDGE, 0.9), turn)
            for turn, tone in ((-34, PETAL), (34, PETAL), (0, LIGHT))
        )
        + ellipse(0, 6.4, 1.8, 1.4, "a5785c", "5d3a30", 0.7),
        "droplet": stroke([(0, -6), (2.6, -8.4), (5, -6.6)], LEAF_EDGE, 1.2)
        + "".join(
            at(0, -5, shape(leaf_of(11.5, 2.9, "drop"), "{bloom|ffffff}", EDGE, 0.9), turn) for turn in (32, -32, 0)
        )
        + ellipse(0, -5.4, 1.9, 2.2, LEAF, LEAF_EDGE, 0.8),
        "felt": small(8, 7.8, 2, "point", 0, PETAL, 2.6),
        "trumpet": small(6, 7.6, 3, "point", 0, PETAL, 3) + circle(0, 0, 1.4, CORE_EDGE),
        "tea": small(5, 7.2, 4.4, "notch", 0, PETAL, 2.4),
    }
)


def great(x, y, r, turn=0.0):
    """The suit's own flower, r units from its middle to its petals' tips."""
    return spot(x, y, turn, r / 7, "{great}")
