"""How common flowers grow: ten habits, each with its stages 3 to 5 above the root at (0, 0), 150 wide and 182 high. They are
templates: a seed's word "shape" names the blooms that they carry, "foliage" their leaves, {l} is the green and {a} the buds.

Of the blooms one opens first, so that one sees early what it will be.
"""
from fashion.blooms import TIPS, leaf_of
from pen import *

STEM, EDGE, WOOD, BARK = "{l}", "{l-42}", "b98a6a", "6b4432"


# ---------------------------------------------------------------- leaves, 40 units long; those that rise from the ground 80


def blade(half, veins=(), line=2.2):
    """A leaf from its right half, which runs from its foot to its tip."""
    out = shape(both(trace("0 0c," + half)), "url(#leaf)", EDGE, line)
    return out + lines(veins, EDGE, 1.3, opacity=0.6) if veins else out


def ribs(top, *pairs):
    """A middle vein up to top and pairs of veins that leave it: (from, x, y)."""
    return [[(0, -5), (0, -top)]] + [[(0, -low), (side * x, -y)] for low, x, y in pairs for side in (-1, 1)]


def leaflets(places, wide=0.3, half=((0.7, 0.18), (1, 0.42), (0.52, 0.74), (0.12, 0.93), (0, 1, "c"))):
    """A leaf of many: (x, y, turn, length), on their stalk."""
    outline = both([(0, 0, "c")] + [(x * wide, -y, *corner) for x, y, *corner in half])
    return stroke([(0, 0), places[-1][:2]], EDGE, 2.2) + "".join(
        shape(moved(outline, x, y, turn, long), "url(#leaf)", EDGE, 1.9) for x, y, turn, long in places
    )


LEAVES = {
    "spoon": blade("2 -12, 5 -20, 8.4 -25c, 7.6 -29, 8 -34c, 5 -37, 0 -40", ribs(32)),
    "feather": blade(
        "2 -9c, 8 -13, 9 -17, 3 -18c, 10 -24, 11 -29, 3 -28c, 8 -35, 8 -39, 2.4 -36c, 3 -42, 0 -46", ribs(36), 1.9
    ),
    "scalloped": blade(
        "2 -11c, 6 -13, 7.4 -17c, 9 -21, 7.6 -25c, 8.4 -30, 6 -34c, 4 -39, 0 -40", ribs(33, (17, 5, 21), (23, 5, 28))
    ),
    "heart": blade("9 4, 18 -3, 17 -15, 9 -29, 0 -41c", ribs(32, (7, 11, 10), (15, 9, 21))),
    "felt": blade("5 -10, 6.6 -22, 4 -33, 0 -40c", ribs(32)),
    "narrow": blade("3.6 -10, 4.4 -20, 2.6 -32, 0 -41c", line=1.8),
    "toothed": blade(
        "6 -3, 11 -8c, 11.4 -12, 14 -15c, 13 -19, 14 -23c, 11 -26, 11 -30c, 7 -33, 0 -42c",
        ribs(33, (10, 8, 15), (18, 7, 24)),
    ),
    "shining": blade("9 -8, 13 -19, 8 -32, 0 -41c", ribs(33)) + sliver([(-6, -10), (-8, -20), (-4, -31)], "{l+62}", 3),
    "rose": leaflets([(0, -6, -68, 18), (0, -6, 68, 18), (0, -16, -56, 18), (0, -16, 56, 18), (0, -23, 0, 22)], 0.34),
    "lobed": leaflets([(0, -7, -56, 28), (0, -7, 56, 28), (0, -13, 0, 30)], 0.24),
    "clover": leaflets([(0, -24, turn, 17) for turn in (-112, 112, 0)], 0.5, TIPS["clover"]),
    "broad": blade("9 -16, 12 -40, 8 -64, 0 -80c", ribs(66)),
    "strap": blade("4.4 -14, 5.6 -40, 4.6 -68, 0 -80c", ribs(70)),
    "grass": blade("2.8 -14, 3.4 -40, 2.4 -64, 0 -80c", line=2),
    "sword": blade("6 -8, 7 -36, 5.4 -62, 0 -80c", ribs(68)),
}


# ---------------------------------------------------------------- what all have


def staged(stage, *all_):
    """What belongs to the stage, of 3, 4 and 5."""
    return all_[stage - 3]


def leaf(x, y, turn, long, unit=40):
    return at(x, y, "{include:res/art/flower/leaf_{foliage}.svg}\n", turn, long / unit)


def leaves(places, size=1.0, unit=40):
    """Each (x, y, turn, length); a younger plant has smaller ones."""
    return "".join(leaf(x, y, turn, long * size, unit) for x, y, turn, long in places)


def blades(places, size):
    return leaves(places, size, 80)


def head(x, y, size, turn=0):
    return at(x, y, "{include:res/art/flower/{shape}.svg}\n", turn, size)


def bud(x, y, size, turn=0):
    """Its foot stands at (x, y)."""
    cup = trace("0 0, 9 -3, 11 -15c, 6 -13, 0 -20c")
    petals = "".join(shape(moved(leaf_of(-31, 7.6, "point"), 0, -5, t), "{a}", "{a-45}", 2) for t in (-13, 13, 0))
    return at(x, y, petals + shape(both(cup), STEM, EDGE, 2), turn, size)


def plant(green, closed, blooms):
    """Buds and blooms stand before all that is green."""
    out = fade("leaf", "{l+38}", "{l-16}") + green
    return out + "".join(bud(*place) for place in closed) + "".join(head(*place) for place in blooms)


def stems(all_, wide=4.6):
    return cords(all_, STEM, EDGE, wide, 3) if all_ else ""


def rising(places, foot):
    """Stalks from the ground, each to the foot of its bloom, which is given in the bloom's own space."""
    out = []
    for x, y, size, turn in places:
        end = moved(foot, x, y, turn, size)
        out.append([(x * 0.08, 0), (x * 0.4, end[0][1] * 0.5)] + end)
    return out


# ---------------------------------------------------------------- the habits


def tuft(stage):
    """A rosette of leaves, and blooms on bare stalks."""
    blooms = staged(stage, [], [(-4, -94, 0.76, -4)], [(-42, -70, 0.58, -14), (36, -92, 0.7, 10), (-13, -130, 1, -3)])
    closed = staged(stage, [(0, -48, 0.8, 0)], [(28, -60, 0.7, 16)], [])
    size = staged(stage, 0.74, 0.9, 1)
    low = ((-3, -3, -64, 50), (3, -3, 64, 50), (-3, 0, -33, 44), (3, 0, 35, 42), (0, 1, 1, 32))
    stalks = rising(blooms, [(0, 24)]) + rising(closed, [(0, 0)])
    return plant(stems(stalks, 3.6) + leaves(low, size), closed, blooms)


def reed(stage):
    """Blades, and a stalk for every bloom."""
    blooms = staged(stage, [], [(2, -100, 0.78, 3)], [(-39, -82, 0.62, -13), (40, -88, 0.66, 13), (0, -126, 1.08, 0)])
    closed = staged(stage, [(0, -54, 0.85, 0)], [], [])
    size = staged(stage, 0.62, 0.85, 1)
    stalks = zip(rising(blooms, [(0, 36)]) + rising(closed, [(0, 0)]), blooms + closed)
    green = blades([(-3, 0, -15, 92), (4, 0, 18, 86)], size)
    green += "".join(stems([line], 1.6 + 2.4 * bloom[2]) for line, bloom in stalks)
    return plant(green + blades([(-3, 0, -50, 66), (4, 0, 52, 62)], size), closed, blooms)


def fan(stage):
    """Swords that stand in a fan, and one stalk with a bloom above the other."""
    blooms = staged(stage, [], [(4, -104, 0.78, 3)], [(41, -80, 0.66, 12), (-4, -128, 1.04, 0)])
    closed = staged(stage, [(0, -62, 0.85, 0)], [(-19, -66, 0.7, -18)], [(-40, -74, 0.9, -20)])
    size = staged(stage, 0.62, 0.84, 1)
    swords = ((-7, 0, -42, 74), (7, 0, 44, 70), (-5, 0, -25, 100), (6, 0, 27, 88), (-2, 0, -9, 84), (4, 0, 11, 72))
    stalks = stems(rising(blooms, [(0, 26)]) + rising(closed, [(0, 0)]))
    return plant(blades(swords[:4], size) + stalks + blades(swords[4:], size), closed, blooms)


def spire(stage):
    """A straight stalk with narrow leaves all the way up; the blooms part at its top."""
    high = staged(stage, 60, 84, 100)
    blooms = staged(stage, [], [(0, -104, 0.76, 0)], [(-42, -96, 0.66, -18), (42, -102, 0.7, 18), (0, -132, 0.98, 0)])
    closed = staged(stage, [(0, -62, 0.85, 0)], [(-24, -78, 0.66, -32), (24, -74, 0.66, 34)], [])
    fork = -high * 0.56
    arms = [[(0, fork), (x * 0.6, (fork + y) / 2 - 2), (x, y)] for x, y, *_ in blooms + closed]
    places = []
    for i in range(8):
        side = 1 if i % 2 else -1
        places.append((0, -4 - high * 0.085 * i, side * (62 - 3 * i), (52 - 3 * i) * (0.55 + 0.09 * stage)))
    return plant(stems([[(0, 0), (0, fork)]] + arms, 4) + leaves(places), closed, blooms)


def bush(stage):
    """A stem that branches, with leaves wherever it does."""
    blooms = staged(stage, [], [(0, -104, 0.74, 0)], [(-42, -78, 0.6, -14), (42, -85, 0.64, 14), (0, -128, 1.06, 0)])
    closed = staged(stage, [(0, -62, 0.85, 0)], [(-30, -70, 0.76, -18), (30, -76, 0.76, 18)], [])
    arms = [[(0, -20), (x * 0.55, -44), (x, y)] for x, y, *_ in blooms + closed]
    places = staged(
        stage,
        ((0, -12, -62, 34), (0, -16, 60, 34), (0, -38, -48, 26), (0, -42, 50, 26)),
        ((0, -14, -68, 46), (0, -18, 66, 46), (-16, -46, -52, 32), (17, -48, 54, 32)),
        ((0, -16, -70, 56), (0, -20, 68, 56), (-17, -46, -66, 44), (18, -50, 66, 44)),
    )
    return plant(stems([[(0, 0), (0, -24)]] + arms) + leaves(places), closed, blooms)


def tall(stage):
    """One strong stalk with large leaves, and one great bloom."""
    blooms = staged(stage, [], [(0, -104, 0.92, 0)], [(0, -124, 1.24, 0)])
    closed = staged(stage, [(0, -64, 1, 0)], [], [])
    places = staged(
        stage,
        ((-5, -14, -62, 32), (5, -22, 60, 32), (-4, -44, -46, 24), (4, -48, 48, 22)),
        ((-7, -16, -66, 42), (7, -26, 62, 42), (-6, -50, -56, 34), (6, -58, 54, 32)),
        ((-9, -18, -68, 54), (9, -30, 62, 54), (-8, -60, -56, 42)),
    )
    stalk = [(0, 0), (-2, -30), (1, -64), (0, -100 if blooms else -64)]
    arms = [[(0, y + 6), (x * 1.4, y - 1)] for x, y, *_ in places]
    return plant(stems(arms, 2.4) + leaves(places) + stems([stalk], 6), closed, blooms)


def nodding(stage):
    """Bells that hang from bowed stalks, each by the hook that it has from its suit."""
    blooms = staged(stage, [], [(-9, -92, 0.9, 1)], [(-50, -58, 0.62, 1), (48, -67, 0.66, -1), (-13, -122, 1.16, 1)])
    closed = staged(stage, [(0, -50, 0.8, 0)], [(29, -46, 0.66, 26)], [])
    low = ((-3, 0, -52, 62), (3, 0, 54, 60), (-2, 0, -26, 76), (3, 0, 28, 70), (0, 0, -5, 52), (1, 0, 10, 48))
    stalks, bells = stems(rising(closed, [(0, 0)]), 3), ""
    for x, y, size, side in blooms:
        bow = [(x + side * a * size, y + b * size) for a, b in trace("28 46, 31 12, 29 -8, 24.8 -21, 22.6 -31")]
        stalks += cord([(0, 0)] + bow, STEM, EDGE, 3.4 * size, 2.7 * size)
        bells += at(x, y, head(0, 0, 1) if side > 0 else flipped(head(0, 0, 1)), 0, size)
        bells += stroke(bow[3:], STEM, 3.4 * size)  # over the hook's round end
    return plant(stalks + blades(low, staged(stage, 0.6, 0.8, 0.96)), closed, []) + bells


def spray(stage):
    """A bough of blooms that bends over under its weight."""
    bough = staged(
        stage,
        [(0, 0), (-6, -30), (0, -60)],
        trace("0 0, -16 -44, -10 -88, 16 -110, 38 -100, 42 -84"),
        trace("0 0, -20 -44, -28 -100, 2 -146, 42 -144, 62 -112, 61 -92"),
    )
    blooms = staged(
        stage, [], [(-10, -88, 0.78, -6)], [(43, -122, 0.64, 14), (-31, -87, 0.74, -12), (-1, -135, 0.94, 0)]
    )
    closed = staged(stage, [(0, -60, 0.85, 4)], [(42, -85, 0.7, 172)], [(61, -93, 0.62, 176)])
    size = staged(stage, 0.6, 0.84, 1)
    low = ((-3, 0, -68, 62), (3, 0, 66, 66), (-3, 0, -42, 44), (3, 0, 38, 52))
    return plant(stems([bough], 3.8) + blades(low, size), closed, blooms)


def climber(stage):
    """It winds up a trellis."""
    high = staged(stage, 92, 128, 166)
    wide = high * 0.3
    slats = [[(0, -2), (x * wide, -high + abs(x) * 6)] for x in (-1, 1, 0)]
    bars = [[(-wide * t - 6, -high * t), (wide * t + 6, -high * t)] for t in (0.42, 0.74)]
    out = cords(slats + bars, "e8c898", "9a6a3c", 3.2, 2.2)
    vine = trace("-5 0, 8 -18, -10 -40, 12 -62, -16 -88, 14 -112, 0 -136")
    vine = vine[: staged(stage, 5, 6, 7)]
    blooms = staged(stage, [], [(-4, -100, 0.74, 0)], [(-37, -72, 0.62, -12), (38, -90, 0.66, 12), (0, -132, 0.98, 0)])
    closed = staged(stage, [(-14, -86, 0.7, -8)], [(24, -64, 0.7, 40), (-22, -52, 0.66, -40)], [])
    arms = [[(0, -50), (x * 0.6, y + 6), (x, y)] for x, y, *_ in blooms[:2] + closed if stage > 3]
    places = [(8, -17, 72, 32), (-9, -38, -74, 32), (11, -60, 60, 32), (-15, -86, -60, 28), (2, -24, -40, 26)]
    if stage > 3:
        places += [(0, -48, 84, 30), (14, -110, 74, 28), (-24, -104, -70, 28)]
    if stage > 4:
        places += [(-20, -63, -112, 26), (20, -80, 116, 26)]
    return plant(out + stems([vine] + arms, 3) + leaves(places[: None if stage > 3 else 4]), closed, blooms)


def shrub(stage):
    """Wood that is full of leaves."""
    size = staged(stage, 0.6, 0.82, 1)
    boughs = [
        [(0, 0), (-2, -30), (1, -64), (0, -110)],
        [(0, -22), (-20, -44), (-36, -74)],
        [(0, -30), (22, -50), (37, -80)],
    ]
    boughs = [[(x * size, y * size) for x, y in bough] for bough in boughs]
    places = [(-36, -72, -78), (37, -78, 78), (-34, -76, -24), (35, -82, 26), (-22, -48, -104), (24, -52, 104)]
    places += trace("-2 -50 -36, 2 -54 40, 1 -76 -84, 1 -80 82, 0 -108 -48, 0 -108 48, 0 -110 0")
    blooms = staged(
        stage,
        [],
        [(0, -98, 0.74, 0)],
        [(-39, -84, 0.68, -14), (20, -79, 0.64, 8), (-16, -134, 0.84, -6), (39, -116, 0.74, 14)],
    )
    closed = staged(stage, [(0, -66, 0.8, 0)], [(-30, -58, 0.74, -22), (31, -64, 0.74, 22)], [])
    green = (
        cords(boughs[1:], WOOD, BARK, 5 * size, 2.6)
        + cord(boughs[0], WOOD, BARK, 8 * size, 2.6, "ddb592")
        + leaves([(x * size, y * size, turn, 14 + 20 * size) for x, y, turn in places])
    )
    return plant(green, closed, blooms)


HABITS = {draw.__name__: draw for draw in (tuft, reed, fan, spire, bush, tall, nodding, spray, climber, shrub)}
