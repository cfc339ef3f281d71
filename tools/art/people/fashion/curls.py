"""How the girls of the garden wear their hair."""
from hair import *


def drill(points, wide):
    """A lock that is wound like a corkscrew."""
    out, count = "", 9
    for i in range(count, -1, -1):
        (x, y), turn = along(points, 1 - (1 - i / count) ** 1.3)
        r = wide * (1 - 0.6 * (i / count) ** 1.6)
        coil = [
            (-r, -r * 0.7),
            (-r * 0.2, -r * 0.5),
            (r, -r * 1.05),
            (r * 1.05, -r * 0.1),
            (r * 0.2, r * 0.7),
            (-r * 0.94, r * 0.4),
        ]
        out += at(
            x,
            y,
            shape(coil, "url(#lock)", LINE, 1.8)
            + sliver([(-r * 0.8, -r * 0.1), (-r * 0.2, r * 0.24), (r * 0.4, r * 0.1)], LIGHT, r * 0.24, opacity=0.6),
            turn - 90,
        )
    return out


def ringlets():
    half = trace("0 40, 40 48, 61 84, 62 118, 54 148, 38 160, 0 164")
    curls_ = drill([(74, 104), (84, 150), (84, 200), (90, 258)], 20) + drill(
        [(54, 136), (62, 170), (62, 204), (66, 236)], 13
    )
    return (side_locks(158, 6.5) + fringe_soft() + both_sides(at(66, 92, bow(0, 0, 0.95, "{tie}"), 64))), (
        back(half) + both_sides(curls_)
    )


def flip():
    """To her chin, the ends turned outwards."""
    half = trace("0 40, 42 48, 65 84, 69 120, 70 144, 77 161, 91 161c, 86 174, 66 179, 48 172, 0 172")
    wing = lock([(55, 78, 5), (61, 106, 9.5), (61, 136, 11), (65, 158, 9), (76, 166, 6), (90, 158, 0.5)])
    return (
        both_sides(wing + lock([(53, 86, 3.5), (54, 110, 5), (52, 134, 5), (50, 156, 0.5)])) + fringe_swept()
    ), back(half, [[(64, 124), (66, 148), (74, 168)]])


def tufts():
    """Short as a boy's."""
    half = trace("0 40, 42 48, 64 80, 70 104, 76 122c, 67 120, 70 142c, 59 136, 56 154c, 44 148, 30 158c, 0 154")
    side = lock([(54, 80, 4), (60, 98, 7), (61, 116, 6.5), (66, 136, 0.5)]) + lock(
        [(52, 86, 3.5), (54, 106, 5), (52, 124, 4), (49, 142, 0.5)]
    )
    crest = lock([(4, 44, 4), (10, 32, 6), (22, 25, 4.5), (34, 27, 0.5)], light=False) + lock(
        [(-2, 44, 4), (0, 32, 5), (6, 24, 3.5), (14, 21, 0.5)], light=False
    )
    return both_sides(side) + fringe_swept(), crest + back(half)


def knots(points, size, count):
    """A plait without ends."""
    out = ""
    for i in range(count):
        (x, y), turn = along(points, (i + 0.5) / count)
        out += at(x, y, plait_knot(size, 2.2), turn - 90)
    return out


def coronet():
    """A plait around her head."""
    half = trace("0 40, 40 48, 60 82, 61 114, 54 140, 38 156, 0 160")
    side = [(0, 37), (20, 39), (40, 49), (55, 68), (62, 92), (60, 116)]
    return (
        both_sides(lock([(54, 92, 3), (55, 112, 4.5), (51, 134, 4), (53, 158, 0.5)]) + knots(side, 9, 8))
        + fringe_parted()
    ), back(half)


def plait():
    """One thick plait over her shoulder."""
    half = trace("0 40, 40 48, 62 84, 66 120, 62 152, 46 172, 0 176")
    front = side_locks(158, 7) + braid([(56, 148), (54, 180), (42, 216), (38, 258)], 14.5) + fringe_swept()
    return front, back(half, [[(58, 120), (56, 150), (44, 168)]])


def loops():
    """Plaits that are tied up in rings."""
    half = trace("0 40, 40 48, 61 84, 64 118, 58 146, 42 160, 0 164")
    ring_ = trace("58 128, 74 142, 80 166, 72 190, 56 196, 48 178, 52 152")
    return (
        both_sides(knots(ring_, 8.6, 10) + at(59, 132, bow(0, 0, 0.8, "{tie}"), 20))
        + side_locks(152, 6)
        + fringe_soft()
    ), back(half)


def puffs():
    """Two soft balls."""

    def ball():
        edge = []
        for i in range(11):
            edge += [
                (86 + r * math.cos(math.tau * (i + t) / 11), 72 + r * math.sin(math.tau * (i + t) / 11)) + c
                for t, r, c in ((0, 25.5, ("c",)), (0.5, 30, ()))
            ]
        return (
            shape(edge, "url(#lock)", LINE, 2)
            + sliver([(70, 70), (76, 54), (92, 50)], LIGHT, 5, opacity=0.55)
            + sliver([(74, 86), (90, 90), (102, 78)], SHADE, 3.4)
            + sliver([(82, 76), (92, 76), (96, 66)], SHADE, 2.6)
        )

    half = trace("0 40, 40 48, 61 84, 62 118, 52 146, 36 158, 0 160")
    return (side_locks(156, 6.5) + fringe_airy() + both_sides(at(62, 74, bow(0, 0, 0.9, "{tie}"), 70))), (
        both_sides(ball()) + back(half)
    )


def bunhigh():
    """All of it in one great knot."""
    ball = shape(both([(0, 7), (18, 9), (31, 20), (33, 34), (24, 46), (0, 50)]), "url(#lock)", LINE, 2) + sliver(
        [(-22, 36), (-14, 18), (8, 13)], LIGHT, 4.5, opacity=0.6
    )
    ball += sliver([(-8, 40), (12, 34), (22, 18)], SHADE, 3)
    half = trace("0 40, 40 48, 60 84, 60 114, 50 138, 34 150, 0 152")
    wisp = lock([(54, 90, 3.5), (57, 112, 5.5), (53, 138, 5), (57, 164, 4), (52, 188, 0.5)])
    return both_sides(wisp) + fringe_parted(), ball + back(half)


def side_tail():
    """Loosely tied, over one shoulder."""
    half = trace("0 40, 40 48, 62 84, 65 118, 58 146, 42 164, 0 168")
    tail = lock([(44, 150, 7), (58, 174, 12), (62, 204, 15), (54, 236, 13), (60, 262, 9), (52, 284, 0.5)]) + lock(
        [(40, 152, 5), (46, 178, 8), (46, 206, 8), (38, 230, 5), (42, 250, 0.5)]
    )
    return side_locks(150, 6.5) + tail + at(47, 158, bow(0, 0, 1, "{tie}"), -24) + fringe_swept(), back(half)


def low_tails():
    """Two that hang before her shoulders."""
    half = trace("0 40, 40 48, 62 84, 65 118, 58 146, 42 162, 0 166")
    tail = lock([(55, 146, 5.5), (62, 170, 10), (62, 204, 11), (56, 232, 8), (62, 258, 0.5)]) + lock(
        [(52, 148, 4), (52, 174, 6), (50, 202, 6), (46, 226, 0.5)]
    )
    return (
        both_sides(tail + at(55, 150, bow(0, 0, 0.72, "{tie}"), 10)) + side_locks(146, 6) + fringe_straight()
    ), back(half)


def half_up():
    """Plaited above, long and loose below."""
    half = trace(
        "0 40, 40 48, 63 84, 68 124, 66 160, 74 200, 78 244, 72 280, 80 316, 74 352c, 62 346, 52 362c, 38 350, 20 364c, 0 352"
    )
    strands = [
        [(60, 150), (66, 200), (64, 250), (66, 336)],
        [(46, 170), (50, 230), (50, 280), (50, 344)],
        [(30, 190), (32, 250), (34, 300), (30, 350)],
    ]
    side = [(12, 40), (32, 46), (48, 60), (58, 80), (62, 102)]
    front = (
        both_sides(
            lock([(56, 96, 3), (60, 120, 7), (60, 150, 8), (56, 180, 7.5), (60, 212, 5), (56, 240, 0.5)])
            + knots(side, 7.6, 7)
        )
        + fringe_parted()
    )
    return front, back(half, strands)


CUTS = {
    "corkscrews": (ringlets, "螺旋卷发 / Ringlets"),
    "flip": (flip, "外翘短发 / Flipped Bob"),
    "tufts": (tufts, "俏皮短发 / Pixie Cut"),
    "coronet": (coronet, "盘辫 / Crown Braid"),
    "plait": (plait, "侧麻花辫 / Side Braid"),
    "ringbraids": (loops, "环形辫 / Loop Braids"),
    "puffs": (puffs, "双丸子头 / Hair Puffs"),
    "bunhigh": (bunhigh, "高盘发 / High Bun"),
    "sidetail": (side_tail, "侧马尾 / Side Ponytail"),
    "lowtails": (low_tails, "低双马尾 / Low Pigtails"),
    "halfup": (half_up, "公主头 / Half Updo"),
}
