"""Hair: a front picture (cap, fringe, locks before the ears) and a back one for each cut. Words: hair, tie."""
from body import bow
from pen import *

HAIR, LINE, SHADE, LIGHT = "{hair}", "{hair-60}", "{hair-32}", "{hair+45}"


def curls(points, bulge):
    """Corners joined by lines that swell: a fringe from tips and notches. Positive swells to the left of the way."""
    out = []
    for i, p in enumerate(points):
        out.append((p[0], p[1], "c"))
        if i + 1 < len(points):
            q = points[i + 1]
            dx, dy = q[0] - p[0], q[1] - p[1]
            sign = p[2] if len(p) > 2 else 1
            out.append(((p[0] + q[0]) / 2 + dy * bulge * sign, (p[1] + q[1]) / 2 - dx * bulge * sign))
    return out


def lock(spine, fill="url(#lock)", line=LINE, light=True):
    """A strand that ends in a point, with a light along it."""
    left, right = sides(spine)
    out = shape(pointed(spine), fill, line, 1.9)
    if light and len(spine) > 3:
        inner = [lerp(l, r, 0.3) for l, r in zip(left[1:-1], right[1:-1])]
        out += sliver(inner, LIGHT, 3.2, opacity=0.55)
        out += sliver([lerp(l, r, 0.68) for l, r in zip(left[:-1], right[:-1])], SHADE, 2.2, opacity=0.8)
    return out


def defs(name):
    return fade("cap" + name, (0, "{hair+12}"), (0.5, HAIR), (1, "{hair-14}"), box=(0, 36, 0, 130)) + fade(
        "lock" + name, HAIR, HAIR, "{hair-22}"
    )


def named(inside, name):
    """Front and back may stand in one picture: their gradients need names of their own."""
    return defs(name) + inside.replace("url(#cap)", "url(#cap%s)" % name).replace("url(#lock)", "url(#lock%s)" % name)


TOP = [(62, 118, "c"), (63.5, 98), (60, 74), (48, 52), (27, 39.5), (0, 36)]


def cap(edge, strands=(), shine=True):
    """The crown with the fringe's edge, which runs from her left (x > 0) to her right."""
    top = mirror(TOP)[::-1][:-1] + TOP[::-1]
    out = shape(top + edge, "url(#cap)", LINE, 2)
    for strand in strands:  # each from its notch up to the parting
        out += sliver(strand, SHADE, 2.6, opacity=0.85)
    if shine:
        out += ring()
    return out


def ring():
    """The band of light around the crown."""
    band = trace(
        "-47 79c, -38 67, -20 59.5, 0 58, 20 59.5, 38 67, 47 79c, 41 77, 37 82c, 30 71.5, 26 76c, 17 67, 12 73c, 4 65.5, -3 72c, -10 66.5, -16 74c, -24 69.5, -30 78c, -35 74, -41 83c, -43 78"
    )
    return shape(band, LIGHT, opacity=0.4)


# ---------------------------------------------------------------- fringes


def fringe_soft():
    notch_tips = trace(
        "62 118, 56 98, 51 110, 44 90, 35 103, 26 88, 12 101, 5 86, -9 102, -16 88, -31 103, -38 89, -50 110, -55 97, -62 118"
    )
    edge = curls(notch_tips, 0.1)[1:-1]
    strands = [
        [(44, 91), (37, 68), (14, 42)],
        [(26, 89), (21, 64), (8, 41)],
        [(5, 87), (6, 62), (3, 41)],
        [(-16, 89), (-12, 64), (-1, 41)],
        [(-38, 90), (-31, 64), (-8, 42)],
        [(-55, 97), (-47, 68), (-20, 44)],
        [(56, 98), (50, 72), (24, 44)],
    ]
    return cap(edge, strands)


def fringe_swept():
    edge = curls([(62, 118), (56, 92), (49, 98), (36, 76), (24, 64)], 0.1)[1:] + trace(
        "6 82, -12 93, -30 101c, -24 92c, -40 103, -52 108c, -51 97c, -57 106"
    )
    strands = [
        [(24, 64), (22, 52), (14, 42)],
        [(-22, 90), (2, 74), (18, 46)],
        [(-50, 97), (-26, 76), (12, 42)],
        [(-56, 84), (-40, 60), (-6, 42)],
        [(52, 86), (42, 60), (22, 44)],
        [(40, 76), (34, 58), (20, 44)],
    ]
    return cap(edge, strands)


def fringe_straight():
    edge = trace(
        "56 104c, 50 97c, 38 94.5, 33 94c, 32 90c, 30 94.5c, 12 96, 9 96c, 8 92c, 6 96c, -14 96, -16 95.5c, -17 91c, -19 95c, -36 94.5, -50 97c, -56 104c"
    )
    strands = [[(x, 92), (x * 0.85, 68), (x * 0.3, 42)] for x in (-43, -30, -17, -5, 8, 20, 32, 44)]
    return cap(edge, strands)


def fringe_parted():
    half = [(57, 112, "c"), (54, 103), (47, 90), (32, 77), (14, 68)]
    edge = half + [(0, 60, "c")] + mirror(half)
    strands = [[(56, 104), (46, 70), (10, 41)], [(49, 91), (38, 62), (6, 40)], [(31, 76), (19, 55), (3, 40)]]
    strands += [mirror(s) for s in strands] + [[(0, 60), (0.6, 48), (0, 38)]]
    light = [(20, 46), (36, 56), (47, 72), (51, 84)]
    return (
        cap(edge, strands, shine=False)
        + sliver(light, LIGHT, 6, opacity=0.5)
        + sliver(mirror(light), LIGHT, 6, opacity=0.5)
    )


def fringe_airy():
    notch_tips = trace(
        "62 118, 54 88, 44 78, 35 95, 29 78, 21 74, 15 94, 8 77, -1 92, -6 76, -18 95, -22 75, -32 80, -40 98, -45 80, -54 88, -62 118"
    )
    edge = curls(notch_tips, 0.09)[1:-1]
    strands = [
        [(29, 78), (22, 60), (8, 41)],
        [(8, 77), (7, 60), (3, 41)],
        [(-6, 76), (-5, 60), (-1, 41)],
        [(-22, 76), (-17, 58), (-5, 41)],
        [(-45, 80), (-34, 58), (-10, 42)],
        [(44, 78), (34, 58), (12, 42)],
    ]
    return cap(edge, strands)


# ---------------------------------------------------------------- cuts


def side_locks(low, wide=8.5, turn=0):
    return both_sides(
        lock(
            [
                (54, 84, 5),
                (57, 104, wide),
                (56, 126, wide),
                (52 + turn, (126 + low) / 2 + 4, wide * 0.75),
                (54 + turn, low, 0.5),
            ]
        )
        + lock([(52, 88, 3), (51, 108, 4.5), (48, 130, 4), (47.5, min(low - 8, 158), 0.5)])
    )


def plait_knot(r, gleam):
    outline = [(-r, -r * 0.7), (0, -r * 0.2), (r, -r * 0.7), (r * 0.95, r * 0.3), (0, r * 1.2), (-r * 0.95, r * 0.3)]
    light = [(-r * 0.7, -r * 0.25), (-r * 0.3, r * 0.25), (0, r * 0.6)]
    return shape(outline, "url(#lock)", LINE, 1.8) + sliver(light, LIGHT, gleam, opacity=0.6)


def braid(points, size=10):
    """A plait along a line, its knots overlapping like scales."""
    out = ""
    count = 9
    for i in range(count, -1, -1):
        (x, y), turn = along(points, i / count * 0.93)
        r = size * (1 - 0.35 * i / count)
        shade = sliver([(r * 0.7, -r * 0.25), (r * 0.35, r * 0.3), (0, r * 0.7)], SHADE, 1.8)
        out += at(x, y, plait_knot(r, 2.4) + shade, turn - 90)
    (x, y), turn = along(points, 1)
    tuft = lock([(0, -2, size * 0.35), (0, 6, size * 0.55), (1, 14, size * 0.5), (0, 24, 0.5)], light=False)
    return at(x, y, tuft, turn - 90) + out + bow(x, y + 1, 0.6, "{tie}")


def back(points, strands=(), line=2):
    """A mass of hair behind her, from its right half."""
    out = shape(both(points), "url(#lock)", LINE, line)
    for strand in strands:
        out += sliver(strand, SHADE, 3.4, opacity=0.9) + sliver(mirror(strand), SHADE, 3.4, opacity=0.9)
    return out


def wavy():
    half = trace(
        "0 40, 40 48, 64 84, 70 120, 66 150, 74 178, 86 206, 82 234, 92 262, 100 290, 90 316, 96 336c, 80 334, 70 346c, 58 330, 44 340c, 30 322, 12 330c, 0 318"
    )
    strands = [
        [(62, 150), (68, 190), (70, 230), (80, 270), (80, 326)],
        [(52, 180), (56, 230), (64, 270), (58, 322)],
        [(78, 210), (74, 240), (88, 280), (90, 310)],
        [(40, 190), (40, 240), (48, 280), (44, 330)],
        [(26, 200), (24, 250), (32, 290), (30, 316)],
    ]
    light = "".join(
        sliver(w([(72, 176), (78, 206), (74, 236), (84, 268)]), LIGHT, 5, opacity=0.5) for w in (lambda p: p, mirror)
    )
    front = (
        side_locks(176)
        + both_sides(lock(trace("56 96 2, 60 118 7, 62 146 9, 58 174 9, 64 204 8, 58 228 6, 62 250 0.5")))
        + fringe_soft()
    )
    return front, back(half, strands) + light


def tails():
    def tail():
        return (
            lock(trace("58 86 7, 84 92 13, 102 124 19, 104 168 19, 110 214 17, 102 258 12, 112 300 0.5"))
            + lock([(66, 90, 5), (88, 110, 9), (94, 150, 11), (90, 196, 10), (94, 236, 7), (86, 268, 0.5)])
            + lock([(70, 84, 5), (98, 96, 9), (116, 130, 9), (120, 172, 8), (128, 206, 5), (124, 232, 0.5)])
        )

    half = trace("0 40, 40 48, 61 84, 62 120, 54 150, 40 164, 0 168")
    knot = both_sides(at(65, 87, bow(0, 0, 1, "{tie}"), 62))
    return side_locks(166, 7) + fringe_soft() + knot, back(half) + both_sides(tail())


def bob():
    half = trace("0 40, 42 48, 66 84, 73 116, 74 144, 66 166, 54 178c, 44 174, 0 172")
    front = (
        both_sides(
            lock([(56, 76, 5), (63, 104, 10), (64, 132, 12), (58, 156, 11), (44, 176, 0.5)])
            + lock([(53, 84, 4), (55, 108, 6), (53, 134, 6), (44, 160, 0.5)])
        )
        + fringe_airy()
    )
    return front, back(half, [[(66, 120), (66, 148), (56, 172)]])


def straight():
    half = trace("0 40, 40 48, 63 84, 69 130, 71 190, 74 260, 78 330, 80 372c, 40 376, 0 374")
    strands = [[(x, 170), (x + 2, 260), (x + 5, 366)] for x in (28, 42, 54, 64)]
    light = "".join(sliver(w([(64, 190), (67, 240), (70, 300)]), LIGHT, 5, opacity=0.45) for w in (lambda p: p, mirror))
    front = (
        both_sides(
            shape([(49, 86), (62, 92), (65, 130), (64, 178, "c"), (48, 178, "c"), (50, 140)], "url(#lock)", LINE, 1.9)
            + sliver([(57, 100), (59, 130), (58, 172)], LIGHT, 4, opacity=0.5)
            + sliver([(53, 110), (54, 140), (53, 174)], SHADE, 2)
        )
        + fringe_straight()
    )
    return front, back(half, strands) + light


def buns():
    def bun():
        loop = shape(trace("30 46, 34 24, 50 12, 68 16, 76 34, 70 54, 54 64, 38 60"), "url(#lock)", LINE, 2)
        loop += sliver([(42, 52), (44, 32), (56, 24), (66, 32), (64, 46), (56, 52)], SHADE, 3) + sliver(
            [(40, 34), (48, 22), (60, 19)], LIGHT, 4.5, opacity=0.6
        )
        return loop

    half = trace("0 40, 40 48, 61 84, 63 120, 58 160, 58 220, 64 280, 58 320, 48 350c, 30 330, 0 336")
    strands = [[(50, 170), (50, 240), (54, 310)], [(36, 180), (36, 250), (40, 320)]]
    front = (
        both_sides(lock([(55, 88, 4), (56, 112, 6), (53, 140, 6), (56, 176, 4.5), (52, 206, 0.5)])) + fringe_parted()
    )
    front += both_sides(at(46, 55, bow(0, 0, 0.8, "{tie}"), 40))
    return front, back(half, strands) + both_sides(bun())


def braids():
    half = trace("0 40, 40 48, 62 84, 65 120, 58 154, 44 174, 0 176")
    front = both_sides(braid([(57, 150), (56, 180), (50, 214), (46, 250)])) + side_locks(160, 7.5) + fringe_swept()
    return front, back(half, [[(58, 120), (54, 150), (40, 170)]])


def pony():
    tail = (
        lock(trace("22 46 8, 58 26 16, 92 52 21, 104 100 20, 96 150 18, 106 200 15, 98 240 10, 112 272 0.5"))
        + lock([(30, 44, 5), (62, 44, 10), (82, 78, 12), (84, 130, 12), (78, 176, 9), (88, 214, 0.5)])
        + lock([(50, 30, 5), (96, 40, 9), (120, 84, 10), (118, 130, 9), (126, 168, 6), (120, 196, 0.5)])
    )
    half = trace("0 40, 40 48, 61 84, 62 118, 52 148, 36 160, 0 162")
    front = side_locks(172, 6.5, 2) + fringe_airy() + at(35, 42, bow(0, 0, 1.1, "{tie}"), 28)
    return front, tail + back(half)


def plain():
    """What she wears when she wears no other: hair to her shoulders."""
    half = trace("0 40, 40 48, 62 84, 68 120, 68 160, 74 190, 70 212c, 56 206, 44 214c, 24 206, 0 210")
    return (side_locks(170, 7.5) + fringe_swept()), back(
        half, [[(62, 150), (62, 180), (60, 204)], [(48, 170), (46, 190), (46, 206)]]
    )


CUTS = {
    "wavy": (wavy, "波浪卷发 / Curls"),
    "tails": (tails, "双马尾 / Pigtails"),
    "bob": (bob, "短发 / Bob"),
    "straight": (straight, "长直发 / Long Hair"),
    "buns": (buns, "丸子头 / Hair Buns"),
    "braids": (braids, "麻花辫 / Braids"),
    "pony": (pony, "高马尾 / Ponytail"),
}
