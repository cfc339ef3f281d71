"""How the girls of the garden wear their hair."""
from hair import *


def drill(points, wide):
    """A lock that is wound like a corkscrew."""
    out, count = "", 11
    for i in range(count, -1, -1):
        (x, y), turn = along(points, i / count)
        r = wide * (1 - 0.6 * (i / count) ** 1.6)
        coil = [(-r, -r * 0.62), (-r * 0.2, -r * 0.4), (r, -r * 0.9), (r * 1.05, -r * 0.1), (r * 0.2, r * 0.66), (-r * 0.94, r * 0.34)]
        out += at(x, y, shape(coil, "url(#lock)", LINE, 1.8) + sliver([(-r * 0.8, -r * 0.1), (-r * 0.2, r * 0.24), (r * 0.4, r * 0.1)], LIGHT, r * 0.24, opacity=0.6) +
                  sliver([(-r * 0.2, r * 0.54), (r * 0.5, r * 0.34), (r * 0.96, -r * 0.2)], SHADE, r * 0.2), turn - 90)
    return out


def ringlets():
    half = [(0, 40), (40, 48), (61, 84), (62, 118), (54, 148), (38, 160), (0, 164)]
    curls_ = drill([(74, 104), (84, 150), (84, 200), (90, 258)], 20) + drill([(54, 136), (62, 170), (62, 204), (66, 236)], 13)
    return side_locks(158, 6.5) + fringe_soft() + pair(at(66, 92, bow(0, 0, 0.95, "{tie}"), 64)), back(half) + pair(curls_)


def flip():
    """To her chin, the ends turned outwards."""
    half = [(0, 40), (42, 48), (65, 84), (69, 120), (70, 144), (77, 161), (91, 161, "c"), (86, 174), (66, 179), (48, 172), (0, 172)]
    wing = lock([(55, 78, 5), (61, 106, 9.5), (61, 136, 11), (65, 158, 9), (76, 166, 6), (90, 158, 0.5)])
    return pair(wing + lock([(53, 86, 3.5), (54, 110, 5), (52, 134, 5), (50, 156, 0.5)])) + fringe_swept(), back(half, [[(64, 124), (66, 148), (74, 168)]])


def tufts():
    """Short as a boy's."""
    half = [(0, 40), (42, 48), (64, 80), (70, 104), (76, 122, "c"), (67, 120), (70, 142, "c"), (59, 136), (56, 154, "c"), (44, 148), (30, 158, "c"), (0, 154)]
    side = lock([(54, 80, 4), (60, 98, 7), (61, 116, 6.5), (66, 136, 0.5)]) + lock([(52, 86, 3.5), (54, 106, 5), (52, 124, 4), (49, 142, 0.5)])
    crest = lock([(4, 44, 4), (10, 32, 6), (22, 25, 4.5), (34, 27, 0.5)], light=False) + lock([(-2, 44, 4), (0, 32, 5), (6, 24, 3.5), (14, 21, 0.5)], light=False)
    return pair(side) + fringe_swept(), crest + back(half)


def knots(points, size, count):
    """A plait without ends."""
    out = ""
    for i in range(count):
        (x, y), turn = along(points, (i + 0.5) / count)
        r = size
        knot = shape([(-r, -r * 0.7), (0, -r * 0.2), (r, -r * 0.7), (r * 0.95, r * 0.3), (0, r * 1.2), (-r * 0.95, r * 0.3)], "url(#lock)", LINE, 1.8) + sliver([(-r * 0.7, -r * 0.25), (-r * 0.3, r * 0.25), (0, r * 0.6)], LIGHT, 2.2, opacity=0.6)
        out += at(x, y, knot, turn - 90)
    return out


def coronet():
    """A plait around her head."""
    half = [(0, 40), (40, 48), (60, 82), (61, 114), (54, 140), (38, 156), (0, 160)]
    side = [(0, 37), (20, 39), (40, 49), (55, 68), (62, 92), (60, 116)]
    return pair(lock([(54, 92, 3), (55, 112, 4.5), (51, 134, 4), (53, 158, 0.5)]) + knots(side, 9, 8)) + fringe_parted(), back(half)


def plait():
    """One thick plait over her shoulder."""
    half = [(0, 40), (40, 48), (62, 84), (66, 120), (62, 152), (46, 172), (0, 176)]
    front = side_locks(158, 7) + braid([(56, 148), (54, 180), (42, 216), (38, 258)], 14.5) + fringe_swept()
    return front, back(half, [[(58, 120), (56, 150), (44, 168)]])


def loops():
    """Plaits that are tied up in rings."""
    half = [(0, 40), (40, 48), (61, 84), (64, 118), (58, 146), (42, 160), (0, 164)]
    ring_ = [(58, 128), (74, 142), (80, 166), (72, 190), (56, 196), (48, 178), (52, 152)]
    return pair(knots(ring_, 8.6, 10) + at(59, 132, bow(0, 0, 0.8, "{tie}"), 20)) + side_locks(152, 6) + fringe_soft(), back(half)


def puffs():
    """Two soft balls."""
    def ball():
        edge = [(86 + (29 if i % 2 else 25.5) * math.cos(math.tau * i / 18), 72 + (29 if i % 2 else 25.5) * math.sin(math.tau * i / 18)) for i in range(18)]
        return shape(edge, "url(#lock)", LINE, 2) + sliver([(70, 70), (76, 54), (92, 50)], LIGHT, 5, opacity=0.55) + sliver([(74, 86), (90, 90), (102, 78)], SHADE, 3.4) + sliver([(82, 76), (92, 76), (96, 66)], SHADE, 2.6)
    half = [(0, 40), (40, 48), (61, 84), (62, 118), (52, 146), (36, 158), (0, 160)]
    return side_locks(156, 6.5) + fringe_airy() + pair(at(62, 74, bow(0, 0, 0.9, "{tie}"), 70)), pair(ball()) + back(half)


def bunhigh():
    """All of it in one great knot."""
    ball = shape(both([(0, 7), (18, 9), (31, 20), (33, 34), (24, 46), (0, 50)]), "url(#lock)", LINE, 2) + sliver([(-22, 36), (-14, 18), (8, 13)], LIGHT, 4.5, opacity=0.6) + sliver([(-8, 40), (12, 34), (22, 18)], SHADE, 3)
    half = [(0, 40), (40, 48), (60, 84), (60, 114), (50, 138), (34, 150), (0, 152)]
    wisp = lock([(54, 90, 3.5), (57, 112, 5.5), (53, 138, 5), (57, 164, 4), (52, 188, 0.5)])
    return pair(wisp) + fringe_parted(), ball + back(half)


CUTS = {
    "corkscrews": (ringlets, "螺旋卷发 / Ringlets"),
    "flip": (flip, "外翘短发 / Flipped Bob"),
    "tufts": (tufts, "俏皮短发 / Pixie Cut"),
    "coronet": (coronet, "盘辫 / Crown Braid"),
    "plait": (plait, "侧编发 / Side Braid"),
    "ringbraids": (loops, "环形辫 / Looped Braids"),
    "puffs": (puffs, "双团子 / Hair Puffs"),
    "bunhigh": (bunhigh, "高发髻 / High Bun")}
