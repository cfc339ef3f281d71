"""What the flowers of the night and of dreams call: the moon, stars, the dawn, clouds, a rainbow."""
from body import bow, shades
from clothes import *
from extras import CROWN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, SOLE, bloom, defs, leaf, shaft, thick_sole, welt
from fashion.blooms import great
from fashion.shapes import poly
from fashion.wonders import *
from hair import (
    HAIR,
    LIGHT,
    SHADE,
    back,
    braid,
    cap,
    fringe_airy,
    fringe_parted,
    fringe_soft,
    fringe_swept,
    lock,
    side_locks,
)
from hair import LINE as HAIR_LINE
from motifs import EDGE, PETAL, star
from motifs import LIGHT as LIGHT_PETAL
from pen import *


def crescent(x, y, r, turn, inner=0.8, off=0.42):
    """The outline of a moon that opens towards turn (degrees, 0 to the right, 90 down)."""
    far, small = r * off, r * inner
    a = math.acos((r * r + far * far - small * small) / (2 * r * far))
    b = math.acos((r * r - far * far - small * small) / (2 * far * small))
    t = math.radians(turn)
    cx, cy = x + far * math.cos(t), y + far * math.sin(t)
    out = [t + a + (2 * math.pi - 2 * a) * i / 12 for i in range(13)]
    back_ = [t - b - (2 * math.pi - 2 * b) * i / 10 for i in range(11)]
    line = [(x + r * math.cos(v), y + r * math.sin(v)) for v in out] + [
        (cx + small * math.cos(v), cy + small * math.sin(v)) for v in back_[1:-1]
    ]
    line[0], line[12] = line[0] + ("c",), line[12] + ("c",)
    return line


def starry(x, y, r, fill, line=None, width=1.6, turn=0, inner=0.45, **more):
    return at(x, y, shape(star(r, r * inner), fill, line, width, **more), turn)


def puffs(balls, fill, line, width=2):
    """A cloud of balls (x, y, r) with one outline around all."""
    return "".join(circle(x, y, r + width / 2, line) for x, y, r in balls) + "".join(
        circle(x, y, r - width / 2, fill) for x, y, r in balls
    )


def blades(r, count, turn, fill, line, width=1.5, inner=0.3, broad=0.6):
    """Pointed petals."""
    return petal_ring(
        ((0, inner + 0.16, "c"), (0.5 - broad / 2, 0.74), (0.5, 1, "c"), (0.5 + broad / 2, 0.74)),
        r,
        count,
        turn,
        fill,
        line,
        width,
    )


# ---------------------------------------------------------------- moonflower


def moonbloom(x, y, r, turn=0):
    """A white trumpet seen from the front: a round face with a star folded into it."""
    edge = []
    for i in range(10):
        a = math.pi * i / 5
        edge.append((math.sin(a) * r * (1 if i % 2 == 0 else 0.93), -math.cos(a) * r * (1 if i % 2 == 0 else 0.93)))
    out = shape(edge, "fffef6", "a9a6cf", 1.6) + shape(star(r * 0.86, r * 0.2), "e3ecc4", opacity=0.9)
    return at(
        x,
        y,
        out
        + circle(0, 0, r * 0.2, "ffe9a0", "c9a95a", 1)
        + sliver([(-r * 0.74, -r * 0.1), (-r * 0.6, -r * 0.55), (-r * 0.2, -r * 0.78)], "ffffff", r * 0.12),
        turn,
    )


def moonflower():
    """The moon itself stands behind her; her gown is the night under it."""
    moon = fade("q30", "fffbe0", "ffeaa6", "f7cf7a") + glow(
        "q30g", 0, 262, 138, (0, "fff3c0", 0.5), (0.7, "fff3c0", 0.22), (1, "fff3c0", 0)
    )
    moon += circle(0, 262, 138, "url(#q30g)") + shape(
        crescent(0, 262, 134, -28, 0.83, 0.36), "url(#q30)", "c79a4e", 2.2
    )
    moon += sliver([(-60, 150), (-112, 196), (-126, 258), (-112, 316)], "ffffff", 8, opacity=0.7)
    for x, y, r in ((-104, 236, 9), (-92, 300, 12), (-112, 274, 5), (-56, 352, 8)):
        moon += circle(x, y, r, "f3cd7c", opacity=0.45)
    for x, y, r in ((98, 150, 9), (122, 200, 6), (84, 186, 5)):
        moon += glint(x, y, r, "fff6cc", line="c79a4e", width=1)
    cloth = Cloth(trace("262 24.5, 284 31, 312 38.5, 360 40, 430 45, 500 60, 560 86, 606 122"), 9)
    skirt = skirt_defs() + fade("q24v", (0, "{accent}", 0), (0.3, "{accent}", 0.55), (1, "{accent+50}", 0.9))
    skirt += shape(cloth.outline(6, 4), "url(#q24)", LINE, 2) + cloth.folds((-0.75, -0.3, 0.2, 0.7), width=6)
    veil = trace(
        "-36 300c, -6 352, 26 420, 44 500, 56 600c, 20 612, -30 613, -80 608, -121 600c, -88 560, -60 500, -45 430, -40 360"
    )
    skirt += (
        shape(veil, "url(#q24v)", ACCENT_LINE, 1.5)
        + sliver([(-30, 330), (-14, 420), (-24, 596)], "{accent+60}", 6, opacity=0.6)
        + sliver([(-36, 350), (-38, 450), (-70, 590)], "{accent+60}", 6, opacity=0.6)
    )
    vine = trace("108 598, 74 566, 66 520, 42 490, 44 440, 24 410, 22 372, 6 350")
    skirt += stroke(vine, "5f7f74", 2.4)
    for t, turn in trace("0.12 60, 0.26 -60, 0.4 70, 0.54 -40, 0.68 60, 0.82 -50, 0.95 20"):
        (x, y), _ = along(vine, t)
        skirt += at(x, y, shape(trace("0 0c, 7 -5, 5 -12, 0 -16c, -5 -12, -7 -5"), "8fb89a", "4f7466", 1.3), turn, 0.8)
    skirt += (
        moonbloom(90, 584, 17, 10)
        + moonbloom(62, 536, 13, -12)
        + moonbloom(46, 462, 10.5, 20)
        + moonbloom(24, 392, 8.5)
    )
    skirt += "".join(
        glint(x, y, r, "fff6cc")
        for x, y, r in trace("-14 330 4, 10 300 3, -26 400 4, 2 450 5, -44 520 5, 12 540 4, -84 588 5, -4 590 5")
    )
    neck = [(0, 218), (10, 210), (20, 206), (33, 211), (38.5, 216, "c")]
    top = (
        top_defs()
        + bodice(neck)
        + darts()
        + shape(
            both(trace("0 218, 10 210, 20 206, 33 211, 38.5 216c, 36 222c, 22 215, 11 219, 0 227")),
            "ffe9a0",
            "b98e46",
            1.4,
        )
    )
    top += sash(high=7, y=264) + shape(crescent(0, 248, 10, -90, 0.84, 0.4), "ffe9a0", "b98e46", 1.3) + glint(0, 244, 4)
    sleeves = along_arm(0, 7, 1.6, "url(#q26v)", ACCENT_LINE, tone="accent")
    fall = [(33, 196, "c"), (46, 192), (58, 204), (62, 222, "c"), (50, 226), (38, 216)]
    sleeves += (
        shape(fall, "url(#q26)", LINE, 1.8)
        + shape(crescent(49, 208, 9, -50, 0.84, 0.4), "ffe9a0", "b98e46", 1.2)
        + "".join(glint(x, y, 3.4, "fff6cc") for x, y in ((53, 244), (60, 272), (67, 300)))
    )
    thin = fade("q26v", (0, ACCENT, 0.5), (1, "{accent+20}", 0.75))
    return skirt, top, sleeve_defs() + thin + both_sides(sleeves), moon


def moon_hair():
    """Gathered at the nape so that the moon is seen; one long wave over her shoulder."""
    half = trace("0 40, 40 48, 62 84, 63 120, 54 152, 38 168, 0 170")
    coil = shape(trace("-30 150, -50 140, -74 146, -82 166, -72 186, -50 190, -32 178"), "url(#lock)", HAIR_LINE, 2)
    coil += sliver([(-40, 178), (-62, 180), (-72, 164), (-60, 152), (-46, 158), (-52, 168)], SHADE, 3) + sliver(
        [(-72, 156), (-60, 146), (-46, 147)], LIGHT, 4, opacity=0.6
    )
    wave = lock(trace("54 86 5, 60 116 10, 58 146 11, 48 178 11, 54 208 10, 46 236 8, 52 258 5, 46 276 0.5"))
    front = lock([(-54, 86, 4), (-59, 112, 7), (-58, 140, 6), (-62, 170, 0.5)]) + wave + fringe_swept()
    return (
        front + at(53, 182, circle(0, 0, 3, "fffef6", "a9a6cf", 1)) + circle(51, 214, 2.4, "fffef6", "a9a6cf", 1)
    ), (coil + back(half, [[(56, 120), (52, 148), (34, 164)]]))


def moon_crown():
    out = fade("toushi", "fffbe0", "ffe490", "f2bd5c")
    out += shape(crescent(0, 16, 40, -90, 0.86, 0.34), "url(#toushi)", "b98e46", 1.9) + sliver(
        [(-35, 14), (-30, 34), (-14, 49)], "ffffff", 4, opacity=0.8
    )
    for x, y, r in ((0, -4, 9), (-13, 8, 4), (13, 8, 4)):
        out += glint(x, y, r, "fffbe0", line="b98e46", width=1)
    return (
        out
        + leaf(-12, 54, -70, 0.9)
        + leaf(12, 54, 70, 0.9)
        + moonbloom(0, 48, 15)
        + moonbloom(-21, 52, 8.5, 20)
        + moonbloom(21, 52, 8.5, -20)
    )


def moon_staff():
    staff = [(84, 412), (80, 352), (75, 284)]
    out = cord(staff, GOLD, GOLD_LINE, 2.8) + shape(crescent(73, 262, 21, -40, 0.82, 0.4), "ffe9a0", "b98e46", 1.7)
    out += glint(80, 254, 8, "fffbe0", line="b98e46", width=1)
    return out + stroke([(90, 276), (91, 296)], GOLD_LINE, 1) + circle(91, 299, 3, ACCENT, ACCENT_LINE, 1)


def ear_moons():
    x, y = EAR
    return (
        HOOK
        + shape(crescent(x, y + 11, 7.5, -30, 0.8, 0.42), "ffe9a0", "b98e46", 1.3)
        + circle(x + 2, y + 11, 1.7, "ffffff", "b98e46", 0.8)
    )


# ---------------------------------------------------------------- starflower


def starbloom(x, y, r, turn=0, petal="{main+8}", line=LINE):
    """Five pointed petals, a white star in their middle and a golden cone."""
    out = blades(r, 5, -36, petal, line, 1.6 if r > 10 else 1.2, 0.14, 0.5)
    if r > 20:
        out += "".join(
            at(0, 0, sliver([(0, -r * 0.3), (0, -r * 0.6), (0, -r * 0.9)], "{main+58}", r * 0.12), 72 * i)
            for i in range(5)
        )
    return at(
        x,
        y,
        out + shape(star(r * 0.42, r * 0.2), "ffffff", line, 1) + circle(0, 0, r * 0.15, "{bloom|ffe47a}", "b98e46", 1),
        turn,
    )


def starflower():
    """Her skirt is one blossom, a star of five; the others trail behind her on their stalks."""
    spray = ""
    stalks = (
        ([(14, 380), (70, 430), (108, 520)], 16),
        ([(10, 400), (48, 480), (70, 582)], 17),
        ([(6, 400), (24, 490), (30, 546)], 12),
        ([(16, 370), (88, 410), (124, 456)], 12),
        ([(30, 390), (86, 510), (112, 588)], 11),
    )
    for line, r in stalks:
        spray += both_sides(cord(line, "a6cf7e", "4f7f3e", 1.8, 1.8))
    for line, r in stalks:
        (x, y), turn = along(line, 0.55)
        spray += both_sides(leaf(x, y, turn + 40, 1) + leaf(x, y, turn + 150, 0.9) + starbloom(*line[-1], r, x))
    skirt = (
        skirt_defs()
        + fade("q24n", "ffffff", "{main+40}", MAIN, "{main-10}")
        + fade("q24m", "ffffff", "{main+40}", MAIN, "{main-10}", turn=0)
        + fade("q24o", "{main-10}", MAIN, "{main+40}", "ffffff", turn=0)
    )
    for points in (
        [(20, 280), (90, 350), (126, 384, "c"), (80, 386), (24, 350)],
        [(-14, 370), (-10, 430), (0, 474, "c"), (10, 430), (14, 370)],
    ):
        sepal = shape(points, "a6cf7e", "4f7f3e", 1.7)
        skirt += both_sides(sepal) if points[0][0] > 0 else sepal
    low = trace("0 262c, 22 268, 46 320, 74 384, 88 460c, 48 438, 16 400, 0 366c")
    skirt += both_sides(
        shape(low, "url(#q24n)", LINE, 2)
        + sliver([(10, 290), (42, 370), (78, 446)], "{main+62}", 7)
        + sliver([(14, 290), (58, 376), (84, 452)], FOLD, 3, opacity=0.6)
    )
    for side in (1, -1):
        petal = trace("0 262c, 25 261c, 70 258, 133 278c, 108 308, 74 334, 44 342, 14 316")
        one = shape([(side * p[0],) + tuple(p[1:]) for p in petal], "url(#q24%s)" % ("m" if side > 0 else "o"), LINE, 2)
        skirt += (
            one
            + sliver([(side * 26, 274), (side * 76, 286), (side * 124, 281)], "{main+62}", 8)
            + sliver([(side * 24, 280), (side * 70, 300), (side * 120, 288)], FOLD, 3, opacity=0.6)
        )
    skirt += poly(
        trace("-25 261, 25 261, 40 276, 16 286, 22 316, 0 298, -22 316, -16 286, -40 276"), "ffffff", LINE, 1.6
    )
    skirt += both_sides(glint(96, 300, 5) + glint(60, 400, 5) + glint(56, 318, 4))
    top = (
        top_defs()
        + bodice([(0, 214, "c"), (16, 204, "c"), (20, 189, "c")] + SHOULDER)
        + darts()
        + starbloom(0, 232, 17, 0, "{main+36}")
    )
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "a6cf7e", "4f7f3e", 1.6)
    collar = trace("12 183c, 8 194, 0 212c, 18 206, 34 222c, 36 204, 30 190c")
    top += both_sides(shape(collar, "ffffff", LINE, 1.7))
    cap_ = trace("31 193c, 46 188, 74 184c, 66 204, 72 228c, 54 222, 42 234c, 36 214")
    sleeves = (
        shape(cap_, "url(#q26)", LINE, 1.9)
        + sliver([(38, 200), (54, 194), (70, 186)], "{main+62}", 4)
        + sliver([(40, 208), (56, 214), (69, 225)], "{main+62}", 4)
    )
    sleeves += along_arm(4, 7, 1.4, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim") + starbloom(59, 270, 9)
    return skirt, top, sleeve_defs() + both_sides(sleeves), spray


def comet_hair():
    """Two streams of it, down to her knees, with blossoms caught in them."""
    stream = (
        lock(trace("56 66 7, 84 70 14, 98 108 16, 92 160 15, 102 214 14, 96 268 12, 108 318 8, 100 362 0.5"))
        + lock([(60, 70, 5), (80, 96, 9), (82, 150, 9), (78, 206, 9), (88, 262, 7), (80, 312, 0.5)])
        + lock([(64, 62, 5), (98, 74, 8), (116, 120, 8), (110, 176, 7), (120, 226, 6), (114, 272, 0.5)])
    )
    half = trace("0 40, 40 48, 61 84, 62 120, 52 146, 36 158, 0 160")
    blossoms = starbloom(106, 150, 9, 10) + starbloom(92, 220, 8, 30)
    return (side_locks(164, 7, 4) + fringe_airy() + both_sides(starbloom(62, 68, 14, 14))), (
        back(half) + both_sides(stream + blossoms)
    )


def star_crown():
    """A wreath, and small ones that shoot up from it."""
    out = stroke(CROWN, "4f7f3e", 3.4)
    for i in range(12):
        (x, y), turn = along(CROWN, (i + 0.5) / 12)
        out += leaf(x, y + 2, turn + (-38 if i % 2 else 32), 0.8)
    for x, y, r in ((-36, 6, 7), (-20, -12, 8), (20, -12, 8), (36, 6, 7), (0, -22, 9)):
        out += stroke([(x * 0.3, 42), (x * 0.7, (y + 36) / 2), (x, y)], "4f7f3e", 2.2) + starbloom(x, y, r, x)
    return (
        out
        + starbloom(0, 38, 25)
        + starbloom(-27, 47, 14, 20)
        + starbloom(27, 47, 14, -20)
        + starbloom(-47, 61, 10, 10)
        + starbloom(47, 61, 10, -10)
    )


def star_wand():
    out = staff(286)
    for i, (x, y) in enumerate(((98, 330), (108, 316), (112, 300))):
        out += stroke(
            [(76, 284), (92, 290 + i * 6), (x, y + 10), (x + 8, y + 34 - i * 6)], LINE, 4.6 - i * 0.6
        ) + stroke(
            [(76, 284), (92, 290 + i * 6), (x, y + 10), (x + 8, y + 34 - i * 6)], "{main+%d}" % (30 + 20 * i), 2.6
        )
    return (
        out
        + starry(74, 266, 25, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.9, -6, 0.5)
        + glint(67, 258, 6)
        + starry(110, 256, 6, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.2, 20)
        + starry(100, 276, 5, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.2)
    )


def star_purse():
    out = ""
    for i in range(13):
        a = math.pi * i / 12
        out += circle(-82 + 15 * math.cos(a), 382 - 40 * math.sin(a), 2.2, GOLD, GOLD_LINE, 1)
    out += (
        defs("bao")
        + starry(-82, 400, 34, "url(#bao)", LINE, 2, 0, 0.56)
        + starry(-82, 400, 17, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.5, 0, 0.5)
    )
    return out + glint(-95, 394, 5)


# ---------------------------------------------------------------- rainbow tulip

RAINBOW = ("ff8f93", "ffb677", "ffe07a", "a6dc8e", "8fc9f3", "b8a3ec")

RAINBOW_LINE = ("b5505e", "b8703c", "b8923c", "5c9450", "4a82b4", "7258ac")


def arch(x, y, r, wide, start=180, end=360):
    """The six bands of a rainbow, and one line around them."""

    def bow_(size):
        return [
            (
                x + size * math.cos(math.radians(start + (end - start) * i / 12)),
                y + size * math.sin(math.radians(start + (end - start) * i / 12)),
            )
            for i in range(13)
        ]

    out = band(bow_(r - wide * 2.5), "a8809a", wide * 6 + 3.6)
    return out + "".join(band(bow_(r - wide * i), tone, wide + 0.6) for i, tone in enumerate(RAINBOW))


def tulip_petal(length, wide, tone):
    """Hangs from (0, 0), round above, its tip turned out a little."""
    dark, light = RAINBOW_LINE[tone], "ffffff"
    half = [
        (0, 0),
        (wide * 0.62, length * 0.08),
        (wide, length * 0.44),
        (wide * 0.94, length * 0.74),
        (wide * 0.5, length * 0.92),
        (0, length, "c"),
    ]
    return (
        shape(both(half), "url(#q24r%d)" % tone, dark, 2)
        + sliver([(0, length * 0.3), (0, length * 0.66), (0, length * 0.95)], dark, 3, opacity=0.45)
        + both_sides(
            sliver(
                [(wide * 0.4, length * 0.3), (wide * 0.56, length * 0.6), (wide * 0.34, length * 0.88)],
                dark,
                2.4,
                opacity=0.35,
            )
        )
        + sliver(
            [(-wide * 0.62, length * 0.2), (-wide * 0.8, length * 0.5), (-wide * 0.66, length * 0.76)],
            light,
            6,
            opacity=0.6,
        )
    )


def rainbow_tulip():
    """A closed tulip of six colors, and the rainbow that it drank."""
    sky = arch(0, 302, 134, 9)
    for side in (1, -1):
        sky += puffs(
            [
                (side * 80, 312, 12),
                (side * 93, 304, 15),
                (side * 110, 302, 16),
                (side * 124, 312, 12),
                (side * 110, 316, 11),
                (side * 95, 317, 10),
            ],
            "ffffff",
            "b9a9c4",
        )
    skirt = skirt_defs() + "".join(
        fade("q24r%d" % i, (0, shades(tone)[1]), (0.5, tone), (1, tone)) for i, tone in enumerate(RAINBOW)
    )
    skirt += (
        at(-52, 282, tulip_petal(186, 33, 0), 3)
        + at(52, 282, tulip_petal(186, 33, 5), -3)
        + at(-18, 290, tulip_petal(194, 30, 4), 2)
        + at(18, 290, tulip_petal(194, 30, 4), -2)
    )
    skirt += (
        at(-34, 272, tulip_petal(202, 38, 1), 3)
        + at(34, 272, tulip_petal(202, 38, 3), -3)
        + at(0, 266, tulip_petal(196, 36, 2))
    )
    blade = [(0, 0, "c"), (7, 10), (8, 24), (0, 40, "c"), (-8, 24), (-7, 10)]
    for x, turn in ((-24, 30), (24, -30), (-12, 14), (12, -14), (0, 0)):
        skirt += at(
            x * 0.9, 262, shape(blade, "9bd06a", "4f7f3e", 1.6) + sliver([(0, 6), (0, 34)], "5f9a48", 2.2), turn, 0.95
        )
    top = top_defs() + bodice([(0, 206), (12, 202), (19, 194), (21, 188, "c")] + SHOULDER, "{trim}", "c9a08a")
    side = trace("38.5 213, 35.4 225, 33.2 235, 30.8 245, 27.4 255, 25.6 264, 25.6 272")
    for i, tone in enumerate(RAINBOW):
        (a, y), (b, z) = side[i], side[i + 1]
        top += shape(
            [
                (-a + 1, y, "c"),
                (0, y + 7),
                (a - 1, y, "c"),
                (b - 1, z + 0.6, "c"),
                (0, z + 7.6),
                (-b + 1, z + 0.6, "c"),
            ],
            tone,
        )
    top += shape(both([(0, 260), (25.8, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "8cc45e", "4f7f3e", 1.6)
    collar = trace("11 183c, 6 194, 0 204c, 12 214, 26 210, 34 200c, 30 191c, 21 187")
    top += both_sides(shape(collar, "9bd06a", "4f7f3e", 1.7) + sliver([(12, 196), (18, 204), (26, 202)], "d2ecab", 3))
    bell = "".join(fade("q26r%d" % i, (0, shades(RAINBOW[i])[1]), (0.6, RAINBOW[i])) for i in (0, 1, 2))
    puff = trace("35 198, 56 196, 70 212, 70 232, 62 248c, 56 234, 50 248c, 40 232, 34 214")
    sleeve = shape(puff, "url(#q26r1)", RAINBOW_LINE[1], 1.9)
    sleeve += (
        shape(trace("33 194, 45 190, 58 200, 62 220, 54 244c, 42 234, 36 214"), "url(#q26r0)", RAINBOW_LINE[0], 1.9)
        + sliver([(44, 196), (54, 206), (57, 222)], "ffffff", 4, opacity=0.6)
        + sliver([(42, 204), (50, 220), (53, 238)], RAINBOW_LINE[0], 2.6, opacity=0.5)
    )
    return skirt, top, sleeve_defs() + bell + both_sides(sleeve), sky


def rainbow_hair():
    """Turned out at the ends like a tulip's rim, a color in each strand."""

    def strand(spine, tone):
        return lock(spine, RAINBOW[tone], RAINBOW_LINE[tone], False) + sliver(
            [(x - r * 0.3, y) for x, y, r in spine[:-1]], "ffffff", 2.6, opacity=0.6
        )

    half = trace("0 40, 42 48, 66 84, 70 116, 66 142, 70 160, 86 172c, 66 182, 44 180, 0 176")
    locks = ""
    for side, tones in ((1, (5, 4, 3)), (-1, (0, 1, 2))):
        one = strand([(58, 74, 5), (67, 104, 9), (66, 134, 10), (74, 158, 8), (92, 168, 0.5)], tones[0]) + strand(
            [(56, 80, 4), (61, 108, 7), (60, 138, 8), (66, 164, 7), (84, 180, 0.5)], tones[1]
        )
        one += strand([(53, 86, 3), (55, 110, 5), (53, 138, 6), (55, 164, 6), (70, 184, 0.5)], tones[2])
        locks += one if side == 1 else flipped(one)
    return locks + fringe_soft(), back(half)


def tulip_crown():
    out = cord(CROWN, "8cc45e", "4f7f3e", 2.4, 2)
    for x, y, turn, size, tone in trace(
        "-50 60 -46 0.9 0, 50 60 46 0.9 5, -30 47 -26 1.1 1, 30 47 26 1.1 4, -10 41 -8 1.3 2, 12 41 9 1.25 3"
    ):
        cup = shape(
            trace("-7 -22, 0 -30c, 7 -22, 6 -8, 0 -4, -6 -8"), shades(RAINBOW[tone])[1], RAINBOW_LINE[tone], 1.4
        )
        cup += both_sides(
            shape(trace("0 -4, -9 -8, -11 -19, -8 -28c, -2 -20, 1 -10"), RAINBOW[tone], RAINBOW_LINE[tone], 1.5)
        ) + sliver([(-8, -12), (-8.6, -18), (-7, -24)], "ffffff", 2, opacity=0.8)
        out += at(x, y, stroke([(0, 0), (0, -5)], "4f7f3e", 3) + cup, turn, size)
    for x, y, turn in ((-42, 54, -70), (-22, 44, -60), (2, 41, 20), (24, 45, 66), (42, 54, 80)):
        out += leaf(x, y + 2, turn, 0.95)
    return out


def rainbow_streamer():
    out = cord([(82, 368), (80, 352), (74, 262)], "ffffff", "a8809a", 2.8)
    curve = trace("74 262, 98 252, 118 270, 108 296, 96 312, 108 332, 122 352, 112 382, 118 402")
    out += stroke(curve, "a8809a", 15.6)
    for i, tone in enumerate(RAINBOW):
        out += stroke(
            [(x + (i - 2.5) * 2 * (0.3 if k == 0 else 1), y + (i - 2.5) * 0.9) for k, (x, y) in enumerate(curve)],
            tone,
            2.6,
        )
    return out + starry(74, 260, 9, "ffe07a", "b8923c", 1.4)


def pot_of_gold():
    """Found where it ended."""
    out = stroke([(-106, 390), (-100, 352), (-82, 340), (-64, 352), (-58, 390)], "a8809a", 8.6)
    for i, tone in enumerate(RAINBOW[::2]):
        out += stroke(
            [
                (-106 + (i - 1) * 2, 390),
                (-100 + (i - 1) * 1.6, 352 + (i - 1) * 1.4),
                (-82, 340 + (i - 1) * 2),
                (-64 - (i - 1) * 1.6, 352 + (i - 1) * 1.4),
                (-58 - (i - 1) * 2, 390),
            ],
            tone,
            2.3,
        )
    out += "".join(
        circle(x, y, 6, GOLD, GOLD_LINE, 1.4) + circle(x - 1, y - 1, 2.6, GOLD_LIGHT)
        for x, y in ((-98, 384), (-66, 384), (-88, 378), (-76, 378), (-82, 385))
    )
    body_ = trace("-110 387c, -82 391, -54 387c, -55 402, -64 418, -82 422, -100 418, -109 402")
    return (
        out
        + shape(body_, "6fa860", "38603f", 2)
        + cord([(-109, 389), (-82, 393), (-55, 389)], "a6dc8e", "38603f", 3.4, 2.6)
        + sliver([(-101, 408), (-102, 401), (-98, 397)], "ffffff", 3.4, opacity=0.7)
        + bloom(-82, 406, 1.25)
    )


def rain_boot():
    out = thick_sole(0.12) + shaft(530, 3) + shape([(8, 586, "c"), (19, 585, "c"), (20.6, 602), (8.4, 602)], MAIN)
    for i, tone in enumerate(RAINBOW[1:5]):
        out += band([(5.6 + i * 0.2, 533 + i * 4.4), (14, 535 + i * 4.4), (23.6 - i * 0.4, 533 + i * 4.4)], tone, 4.6)
    return (
        out
        + sliver([(9, 556), (9, 592)], GLEAM, 3.4, opacity=0.8)
        + welt()
        + sliver([(10, 606), (12, 602), (15, 601)], "ffffff", 2.4, opacity=0.8)
    )


# ---------------------------------------------------------------- cloud peony


def peony(x, y, r, turn=0, word="accent"):
    """Ruffled leaves, ring in ring, around gold."""
    line = "{%s-58}" % word
    out = ruffle(r, 7, 0, "{%s}" % word, line) + ruffle(r * 0.74, 6, 20, "{%s+24}" % word, line, 1.4)
    if r > 16:
        out += sliver(
            [(-r * 0.84, -r * 0.1), (-r * 0.66, -r * 0.56), (-r * 0.2, -r * 0.84)], "ffffff", r * 0.09, opacity=0.6
        )
    return at(
        x,
        y,
        out + ruffle(r * 0.46, 5, 50, "{%s+48}" % word, line, 1.2) + circle(0, 0, r * 0.15, "ffe07a", "c9963c", 1),
        turn,
    )


def cloud_peony():
    """Pink leaves over a bank of clouds; they follow her like a train."""
    mist = fade("q30", (0, "{accent+72}"), (0.5, "{main+40}"), (1, "{main}"))
    mist += both_sides(
        bank(trace("20 470, 34 440, 62 424, 92 438, 104 470, 117 510, 119 556"), [(20, 560)], "url(#q30)", "{main-40}")
    )
    skirt = (
        skirt_defs()
        + fade("q24w", (0, "ffffff"), (0.5, "ffffff"), (1, "{main}"))
        + fade("q24x", (0, "ffffff"), (1, "{main+10}"))
        + fade("q24y", (0, "{accent+65}"), (1, "{accent+8}"))
        + fade("q24z", "{accent+20}", "{accent}")
        + fade("q24s", (0, "{main-24}"), (0.6, "{main+10}"), (1, "ffffff"))
    )
    cloth = Cloth([(262, 24.5), (300, 46), (400, 76), (500, 96), (596, 112)], 8)
    skirt += shape(cloth.outline(), "url(#q24s)", LINE, 2) + cloth.folds((-0.7, -0.25, 0.3, 0.75), width=6)
    high = trace("-98 524, -90 486, -62 468, -34 474, -4 452, 34 458, 56 476, 88 484, 98 526")
    skirt += bank(high, [(90, 560), (-90, 560)], "url(#q24x)", "{main-40}")
    middle = trace("-116 566, -108 534, -78 520, -50 524, -26 506, 8 518, 36 508, 70 514, 102 530, 116 566")
    skirt += bank(middle, [(108, 590), (-108, 590)], "url(#q24x)", "{main-40}")
    low = trace(
        "-124 604, -122 570, -92 556, -62 562, -38 546, -4 562, 26 550, 58 562, 88 554, 120 572, 124 604, 92 608, 58 604, 20 609, -18 605, -56 609, -90 605, -124 604"
    )
    skirt += bank(low, [], "url(#q24w)", "{main-40}")
    for x, y, r in trace(
        "-88 578 13, -28 572 13, 40 574 14, 98 580 11, -70 534 9, 10 530 10, 78 530 9, -44 484 9, 20 472 10"
    ):
        skirt += stroke(
            [(x - r, y + r * 0.5), (x - r * 0.6, y - r * 0.4), (x + r * 0.2, y - r * 0.6), (x + r * 0.8, y)],
            "{main-16}",
            2.2,
            opacity=0.8,
        )
    petal = trace("0 0c, 14 18, 30 62, 34 104, 22 120c, 12 128, 2 118c, -8 128, -20 120c, -34 104, -30 62, -14 18")
    for turns, fill, size in (((-30, 30, -10, 10), "url(#q24z)", 1.06), ((-40, 40, -20, 20, 0), "url(#q24y)", 0.88)):
        for turn in turns:
            skirt += at(
                turn * 0.4,
                262,
                shape(petal, fill, ACCENT_LINE, 1.9)
                + sliver([(0, 14), (1, 62), (0, 110)], "{accent-30}", 3, opacity=0.6)
                + sliver([(-10, 26), (-23, 64), (-25, 100)], "ffffff", 5, opacity=0.6),
                -turn,
                size,
            )
    neck = [(0, 220), (9, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
    top = (
        top_defs()
        + bodice(neck)
        + darts()
        + puffs([(x, 213 + (4 if x == 0 else 0), 7.5) for x in (-34, -23, -12, 0, 12, 23, 34)], "ffffff", LINE, 1.8)
    )
    top += sash(high=8, y=261) + peony(0, 268, 17)
    balls = [(44, 206, 14), (58, 212, 13), (60, 228, 11), (46, 228, 12)]
    sleeves = (
        puffs(balls, "url(#q26w)", LINE, 2)
        + stroke([(36, 206), (40, 197), (48, 197)], "{main-16}", 1.8, opacity=0.7)
        + stroke([(50, 222), (55, 215), (63, 218)], "{main-16}", 1.8, opacity=0.7)
    )
    sleeves += puffs([(68, 316, 8), (78, 310, 8), (76, 320, 7)], "ffffff", LINE, 1.8)
    return (
        skirt,
        top,
        (sleeve_defs() + fade("q26w", (0, "ffffff"), (1, "{main+20}"), box=(0, 190, 0, 242)) + both_sides(sleeves)),
        mist,
    )


def cloud_hair():
    """Combed into clouds."""
    puff = trace("66 92 20, 84 76 19, 104 92 20, 108 116 19, 92 134 20, 72 122 19, 88 104 24")
    tail = [(94, 160, 14), (106, 172, 12), (98, 186, 12), (108, 200, 8)]
    half = trace("0 40, 40 48, 62 84, 63 120, 54 148, 36 160, 0 162")
    out = puffs(tail, "url(#lock)", HAIR_LINE, 2.2) + puffs(puff, "{hair}", HAIR_LINE, 2.2)
    for x, y, r in ((80, 86, 12), (102, 96, 12), (88, 122, 13), (100, 174, 8)):
        out += stroke(
            [(x - r, y + 3), (x - r * 0.5, y - r * 0.7), (x + r * 0.4, y - r * 0.8), (x + r, y)],
            SHADE,
            2.2,
            opacity=0.8,
        ) + sliver([(x - r * 0.7, y - r * 0.8), (x, y - r * 1.3), (x + r * 0.6, y - r * 1.1)], LIGHT, 3.4, opacity=0.7)
    curl = trace("-46 88 13, -30 80 13, -12 78 13, 6 77 13, 24 79 13, 40 84 13, 52 96 11, -55 99 10")
    front = cap(curls_edge(curl), shine=True)
    return (both_sides(lock([(54, 88, 4), (58, 112, 6), (56, 136, 5), (60, 160, 0.5)])) + front), (
        back(half) + both_sides(out)
    )


def curls_edge(balls):
    """A fringe whose edge is a row of soft curls, from her left to her right."""
    line = []
    for x, y, r in sorted(balls, reverse=True):
        line += [(x + r * 0.66, y + r * 0.2, "c"), (x + r * 0.3, y + r * 0.92), (x - r * 0.34, y + r * 0.9)]
    return line + [(-60, 104, "c")]


def cloud_crown():
    out = fade("toushi", (0, "ffffff"), (1, "{main+20}"), box=(0, 20, 0, 70))
    balls = trace("-46 58 12, -32 48 13, -14 42 13, 4 40 13, 22 44 13, 38 52 13, 50 62 10")
    return (
        out
        + puffs(balls, "url(#toushi)", LINE, 2)
        + leaf(-40, 50, -60, 1.3)
        + leaf(4, 40, 60, 1.3)
        + peony(-20, 34, 27, 10)
        + peony(14, 46, 13)
        + peony(-48, 58, 11, 30)
    )


def cloud_kite():
    """A cloud that she keeps on a string."""
    out = fade("huanw", (0, "ffffff"), (1, "{main}"), box=(0, 244, 0, 300)) + stroke(
        [(80, 352), (96, 330), (86, 312), (92, 296)], "{main-50}", 1.8
    )
    cloud = trace("56 292, 62 272, 80 256, 104 260, 124 274, 127 292, 104 298, 78 298, 56 292")
    out += bank(cloud, [], "url(#huanw)", "{main-40}", 0.3)
    out += (
        stroke([(78, 278), (82, 282), (86, 278)], "{main-60}", 1.8)
        + stroke([(98, 278), (102, 282), (106, 278)], "{main-60}", 1.8)
        + stroke([(90, 286), (93, 288), (96, 286)], "{main-60}", 1.4)
        + ellipse(78, 286, 4, 2.4, "ffb3c4", opacity=0.8)
        + ellipse(107, 286, 4, 2.4, "ffb3c4", opacity=0.8)
    )
    return out + at(81, 350, bow(0, 0, 0.6, ACCENT))


def peony_purse():
    return (
        bead_handle("ffffff", "b9a9b0", 388)
        + leaf(-102, 414, -124, 0.9)
        + leaf(-62, 414, 124, 0.9)
        + peony(-82, 402, 26, 10)
    )


# ---------------------------------------------------------------- dawn iris


def iris(x, y, r, turn=0, word="accent"):
    """Three leaves stand, three fall, each with a golden beard."""
    line, light = "{%s-58}" % word, "{%s+48}" % word
    stand = [
        (0, 0, "c"),
        (-r * 0.34, -r * 0.3),
        (-r * 0.4, -r * 0.72),
        (-r * 0.14, -r, "c"),
        (0, -r * 0.92),
        (r * 0.14, -r, "c"),
        (r * 0.4, -r * 0.72),
        (r * 0.34, -r * 0.3),
    ]
    fall = [
        (0, 0, "c"),
        (r * 0.26, r * 0.14),
        (r * 0.42, r * 0.52),
        (r * 0.3, r * 0.86),
        (r * 0.1, r * 0.82, "c"),
        (0, r * 0.94),
        (-r * 0.1, r * 0.82, "c"),
        (-r * 0.3, r * 0.86),
        (-r * 0.42, r * 0.52),
        (-r * 0.26, r * 0.14),
    ]
    out = "".join(at(0, 0, shape(stand, light, line, 1.5), t, size) for t, size in ((-46, 0.86), (46, 0.86), (0, 1)))
    for t, size in ((66, 0.9), (-66, 0.9), (0, 1)):
        out += at(
            0,
            0,
            shape(fall, "{%s}" % word, line, 1.5)
            + sliver([(0, r * 0.02), (0, r * 0.3), (0, r * 0.6)], "ffd65c", r * 0.17),
            t,
            size,
        )
    return at(x, y, out, turn)


def dawn_iris():
    """The sun comes up over her hem; an iris stands around her, its leaves falling from her waist."""
    stand = trace("10 262c, 40 214, 62 162, 84 128, 104 138, 118 128, 134 154, 128 200, 110 240, 70 268")
    tall = fade("q30", "ffe0a8", "ffb3a0", "{accent+20}", ACCENT)
    tall += both_sides(
        shape(stand, "url(#q30)", ACCENT_LINE, 2.1)
        + sliver([(30, 250), (74, 196), (106, 146)], "{accent-20}", 4, opacity=0.6)
        + sliver([(40, 256), (94, 216), (124, 166)], "{accent-20}", 3, opacity=0.5)
        + sliver([(52, 204), (70, 162), (88, 138)], "ffffff", 5, opacity=0.7)
    )
    cloth = Cloth([(262, 24.5), (286, 42), (330, 58), (420, 78), (520, 96), (606, 112)], 9)
    skirt = (
        skirt_defs()
        + fade("q24k", (0, "{accent}"), (0.3, "{accent+30}"), (0.58, "ffb3a0"), (0.8, "ffd08a"), (1, "fff0b4"))
        + fade("q24u", "fffbe0", "ffdc6a", "ffb84e")
        + fade("q24p", ACCENT, "{accent+16}", "f2a0b0", "ffc48a")
        + glow("q24g", 0, 606, 210, (0, "fff6c4", 0.95), (0.5, "ffe9a0", 0.6), (1, "ffe9a0", 0))
    )
    skirt += shape(cloth.outline(6, 3.5), "url(#q24k)", ACCENT_LINE, 2)
    for a in (-64, -45, -27, -9, 9, 27, 45, 64):  # rays, each a wedge that ends inside the skirt
        t, u, far = (
            math.radians(a - 5),
            math.radians(a + 5),
            min(232, 86 / max(0.1, math.sin(math.radians(abs(a) + 5)))),
        )
        skirt += poly(
            [
                (math.sin(t) * 58, 600 - math.cos(t) * 58),
                (math.sin(t) * far, 600 - math.cos(t) * far),
                (math.sin(u) * far, 600 - math.cos(u) * far),
                (math.sin(u) * 58, 600 - math.cos(u) * 58),
            ],
            "url(#q24g)",
        )
    sun = [
        (52 * math.cos(math.radians(180 + 15 * i)), 604 + 52 * math.sin(math.radians(180 + 15 * i))) for i in range(13)
    ]
    skirt += shape(
        [sun[0] + ("c",)] + sun[1:-1] + [sun[-1] + ("c",), (26, 613), (0, 610), (-26, 613)], "url(#q24u)", "c9803c", 2
    ) + sliver([(-40, 590), (-28, 566), (-6, 558)], "ffffff", 5, opacity=0.85)
    for side, x, y in ((1, 62, 556), (-1, 70, 540), (1, 88, 584), (-1, 84, 580)):
        skirt += sliver([(side * (x - 24), y), (side * x, y - 5), (side * (x + 22), y)], "ffffff", 7, opacity=0.75)
    fall = trace(
        "2 262c, 24.5 262c, 62 274, 100 316, 122 372, 116 412, 100 408c, 96 436, 76 440, 68 426c, 54 430, 44 396, 34 330"
    )
    petal = (
        shape(fall, "url(#q24p)", ACCENT_LINE, 2)
        + sliver([(18, 270), (54, 310), (78, 380)], "ffd65c", 13)
        + sliver([(20, 272), (54, 314), (74, 366)], "fff3b0", 4)
    )
    for line in (
        [(36, 276), (84, 320), (108, 394)],
        [(26, 286), (50, 344), (60, 416)],
        [(30, 278), (74, 336), (92, 424)],
    ):
        petal += sliver(line, "{accent-34}", 2.8, opacity=0.6)
    skirt += both_sides(petal) + sliver([(-50, 276), (-88, 312), (-108, 360)], "ffffff", 5, opacity=0.65)
    neck = [(0, 218), (8, 209), (18, 201), (24, 189, "c")] + SHOULDER
    top = (
        top_defs()
        + bodice(neck, "url(#q19b)", ACCENT_LINE)
        + darts("{accent-28}", "{accent+45}")
        + cord(trace("24 190, 18 202, 8 210, 0 219, -8 210, -18 202, -24 190"), "ffdc7a", "c9803c", 3, 2)
    )
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "ffdc7a", "c9803c", 1.6) + iris(
        0, 264, 20
    )
    drop = trace("32 194c, 48 190, 64 200, 76 222, 78 248, 68 254c, 62 264, 52 254, 48 258c, 40 236, 34 214")
    sleeves = along_arm(4, 7, 1.4, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim")
    sleeves += (
        shape(drop, "url(#q26b)", ACCENT_LINE, 1.9)
        + sliver([(40, 198), (54, 218), (60, 246)], "ffd65c", 5.5)
        + sliver([(50, 196), (66, 212), (72, 238)], "{accent+55}", 3.4, opacity=0.7)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), tall


def dawn_hair():
    """Night at the crown, morning at the ends; swept over one shoulder."""
    dawn = fade("toufadawn", (0, "{hair}"), (0.35, "b06ca4"), (0.7, "f59a94"), (1, "ffcf8c"))
    half = trace("0 40, 40 48, 62 84, 65 120, 60 150, 44 170, 0 172")
    wave = [(58, 128, 3), (60, 152, 13), (56, 186, 17), (66, 224, 17), (58, 258, 12), (70, 284, 0.5)]
    front = (
        dawn
        + tongue(
            [(60, 110, 3), (70, 136, 9), (73, 168, 11), (80, 200, 9), (74, 232, 5), (86, 252, 0.5)],
            "url(#toufadawn)",
            "{hair-50}",
            "ffffff",
            2,
        )
        + tongue(wave, "url(#toufadawn)", "{hair-50}", "ffffff", 2)
    )
    front += tongue(
        trace("54 132 2, 48 160 8, 42 194 9, 46 224 6, 40 246 0.5"), "url(#toufadawn)", "{hair-50}", "ffffff", 1.8
    )
    front += lock([(-54, 84, 4), (-59, 110, 7), (-57, 138, 6), (-61, 168, 0.5)]) + lock(
        [(54, 84, 5), (60, 108, 9), (58, 134, 8), (56, 158, 0.5)]
    )
    return front + fringe_swept() + iris(56, 156, 13, -10), back(half, [[(56, 120), (52, 150), (36, 166)]])


def dawn_crown():
    """The sun half risen."""
    out = fade("toushi", "fffbe0", "ffd862", "f7a84a")
    for i, a in enumerate(range(-78, 79, 13)):
        long_ = i % 2 == 0
        ray = [(-5 if long_ else -3.4, -26, "c"), (0, -60 if long_ else -46, "c"), (5 if long_ else 3.4, -26, "c")]
        out += at(0, 52, shape(ray, "url(#toushi)", "b9742c", 1.6), a)
    disc = [
        (32 * math.cos(math.radians(180 + 15 * i)), 52 + 32 * math.sin(math.radians(180 + 15 * i))) for i in range(13)
    ]
    out += shape(
        [disc[0] + ("c",)] + disc[1:-1] + [disc[-1] + ("c",), (0, 47)], "url(#toushi)", "b9742c", 1.9
    ) + sliver([(-24, 44), (-16, 30), (-2, 25)], "ffffff", 4, opacity=0.85)
    return out + iris(-36, 54, 14, -24) + iris(36, 54, 14, 24) + iris(0, 46, 18)


def sun_fan():
    """The morning, to fold and unfold."""
    out = ""
    for i in range(9):
        a, b = math.radians(-72 + 17 * i), math.radians(-55 + 17 * i)
        far = 62
        blade = [
            (0, 0),
            (math.sin(a) * far, -math.cos(a) * far),
            (math.sin((a + b) / 2) * (far + 7), -math.cos((a + b) / 2) * (far + 7)),
            (math.sin(b) * far, -math.cos(b) * far),
        ]
        out += poly(
            blade,
            ("{accent}", "{accent+35}", "ffb3a0", "ffd08a", "ffe9a0", "ffd08a", "ffb3a0", "{accent+35}", "{accent}")[i],
            ACCENT_LINE,
            1.4,
        )
    arc = [(math.sin(math.radians(-72 + 19 * i)) * 24, -math.cos(math.radians(-72 + 19 * i)) * 24) for i in range(9)]
    return at(
        82,
        346,
        out
        + shape([(0, 0, "c"), arc[0] + ("c",)] + arc[1:-1] + [arc[-1] + ("c",)], "ffdc6a", "c9803c", 1.6)
        + circle(0, 0, 3.6, GOLD, GOLD_LINE, 1.3)
        + stroke([(0, 4), (-1, 22)], "{accent}", 2)
        + circle(-1, 24, 3, "{accent}", ACCENT_LINE, 1.1),
        16,
        0.68,
    )


def rooster():
    """He is always the first to know."""
    out = cord([(-100, 392), (-94, 352), (-82, 340), (-70, 352), (-62, 386)], ACCENT, ACCENT_LINE, 2.4, 2)
    for x, y, low, tone in ((-55, 386, 404, "{accent}"), (-58, 376, 400, "f2a0b0"), (-64, 370, 398, "{accent+30}")):
        out += tongue(
            [(-72, 408, 5), (-60, low - 4, 6), (x, (y + low) / 2, 5), (x - 3, y, 0.5)], tone, ACCENT_LINE, None, 1.5
        )
    body_ = trace("-104 376, -98 370, -90 374, -84 392, -66 396, -58 404, -64 420, -82 426, -100 418, -106 398")
    out += shape(body_, "fff0c8", "b07a4a", 1.9) + shape(
        [(-94, 402, "c"), (-78, 398), (-66, 406, "c"), (-74, 416), (-88, 414)], "ffc48a", "b07a4a", 1.5
    )
    out += shape(
        trace("-104 372c, -106 362, -101 366c, -98 358, -94 366c, -88 362, -90 374c"), "f2604c", "a83a34", 1.5
    ) + shape([(-106, 380, "c"), (-116, 384, "c"), (-106, 388, "c")], "ffc042", "b07a2c", 1.4)
    return (
        out
        + shape([(-106, 388), (-102, 394), (-105, 400), (-109, 394)], "f2604c", "a83a34", 1.3)
        + circle(-98, 379, 2.2, "5a3a34")
        + circle(-98.7, 378.3, 0.8, "ffffff")
        + stroke([(-88, 425), (-88, 434), (-93, 437)], "d98a24", 2)
        + stroke([(-76, 425), (-76, 434), (-81, 437)], "d98a24", 2)
    )


# ---------------------------------------------------------------- dream poppy


def swirl(x, y, r, turns, start, way=1, inner=0.14):
    """A line that winds itself up towards (x, y)."""
    steps = int(turns * 10)
    return [
        (
            x + math.cos(math.radians(start + way * 36 * i)) * r * (1 - (1 - inner) * i / steps),
            y + math.sin(math.radians(start + way * 36 * i)) * r * (1 - (1 - inner) * i / steps),
        )
        for i in range(steps + 1)
    ]


def dream_poppy():
    """A poppy turned over, and the dreams that rise from it."""
    dream = fade("q30", "{accent+66}", "{main+60}", "{main+76}")
    line = [(20, 430), (46, 400), (86, 372)] + swirl(98, 326, 34, 1.5, 62, -1)
    dream += both_sides(
        cord(line, "url(#q30)", "{main+4}", 11, 3) + stroke([(x - 1, y - 2) for x, y in line], "ffffff", 2, opacity=0.7)
    )
    stems = [
        [(74, 590), (84, 540), (92, 480)],
        [(-70, 590), (-82, 550), (-90, 506)],
        [(56, 590), (46, 540), (52, 500)],
        [(-52, 590), (-44, 530), (-50, 466)],
    ]
    dream += cords(stems, "a9cf94", "5f8a5c", 3) + great(93, 470, 40, 12) + great(-92, 498, 36, -10)
    for x, y, turn in ((52, 496, 150), (-50, 462, 200)):  # buds still nod
        dream += at(
            x,
            y,
            shape(both([(0, -16), (8, -9), (9, 2), (0, 10)]), "a9cf94", "5f8a5c", 1.8)
            + shape([(-3, -15, "c"), (0, -3), (0, 9, "c"), (4, -2)], ACCENT, ACCENT_LINE, 1.1),
            turn,
        )
    clouds = trace(
        "-118 600, -116 578, -88 564, -56 572, -28 558, 4 570, 34 558, 62 570, 92 564, 117 582, 118 600, 84 604, 44 601, 4 605, -38 601, -80 604, -118 600"
    )
    dream += bank(clouds, [], "url(#q30)", "{main+4}")
    for x, y, r in ((104, 250, 8), (128, 408, 7), (58, 440, 6), (126, 530, 6), (72, 224, 5)):
        dream += both_sides(glint(x, y, r, "fff3b8", line="b98e56", width=0.9))
    skirt = (
        skirt_defs()
        + fade("q24p", (0, "6d4f92"), (0.22, "{main-14}"), (0.55, MAIN), (1, "{main+36}"))
        + fade("q24o", (0, "6d4f92"), (0.3, "{accent-12}"), (1, "{accent+24}"))
    )
    back_ = trace("0 262, 24 262c, 72 300, 104 360, 112 410, 94 424c, 76 440, 54 430c, 34 450, 14 438c, 0 448")
    skirt += shape(both(back_), "url(#q24o)", ACCENT_LINE, 2)
    side = trace(
        "4 262c, 24.5 262c, 76 284, 112 332, 120 382, 106 392c, 100 410, 80 406c, 62 418, 46 404c, 30 410, 20 350"
    )
    petal = shape(side, "url(#q24p)", LINE, 2)
    for line in (
        [(20, 268), (70, 310), (106, 384)],
        [(16, 270), (50, 330), (70, 404)],
        [(22, 266), (84, 300), (112, 354)],
        [(12, 274), (32, 340), (40, 398)],
    ):
        petal += sliver(line, FOLD, 3.4, opacity=0.6)
    skirt += both_sides(petal) + sliver([(-44, 276), (-84, 304), (-104, 346)], "ffffff", 6, opacity=0.6)
    front = trace("0 262, 20 262c, 46 320, 54 380, 42 412, 26 406c, 12 424, 0 412c")
    skirt += (
        shape(both(front), "url(#q24p)", LINE, 2)
        + "".join(
            sliver(l, FOLD, 3.4, opacity=0.6)
            for l in (
                [(-8, 272), (-26, 340), (-32, 402)],
                [(0, 274), (2, 340), (-2, 404)],
                [(8, 272), (28, 336), (36, 396)],
            )
        )
        + sliver([(-14, 290), (-36, 340), (-42, 384)], "ffffff", 6, opacity=0.6)
    )
    for i in range(13):
        a = math.radians(-66 + 11 * i)
        x, y = math.sin(a) * (44 + i % 2 * 8), 262 + math.cos(a) * (34 + i % 2 * 10)
        skirt += stroke([(math.sin(a) * 14, 264), (x, y)], "5c4478", 1.2) + circle(x, y, 2.6, "ffe48a", "9a7040", 0.9)
    neck = [(0, 216), (12, 212), (22, 204), (25, 189, "c")] + SHOULDER
    top = (
        top_defs()
        + bodice(neck, "{trim}", LINE)
        + both_sides(
            sliver([(31, 222), (27, 242), (22, 258)], "{main+30}", 6)
            + sliver([(12, 226), (13, 244), (10, 260)], "{main+50}", 4)
        )
        + lace(trace("24 192, 20 204, 10 212, 0 215, -10 212, -20 204, -24 192"), 6, holes=False)
    )
    top += (
        shape(both([(0, 258), (25.8, 255.5, "c"), (26.6, 267, "c"), (0, 271)]), "cfe0a0", "6f8a56", 1.7)
        + "".join(stroke([(x, 259), (x * 1.03, 269)], "6f8a56", 1.2) for x in (-20, -12, -4, 4, 12, 20))
        + bow(0, 216, 0.8, ACCENT)
    )
    wide = trace("31 193, 42 190.5, 55 201, 64 228, 74 262, 84 292c, 72 304, 58 302, 44 290c, 44 256, 38 222")
    sleeves = lace([(84, 292), (72, 303), (58, 301), (44, 290)], 6.5, holes=False) + shape(
        wide, "{trim}", LINE, 1.9, opacity=0.94
    )
    sleeves += (
        sliver([(46, 204), (56, 246), (64, 298)], "{main+40}", 5)
        + sliver([(42, 214), (49, 250), (52, 294)], "{main+50}", 4)
        + "".join(glint(x, y, 4, "{accent}") for x, y in ((58, 226), (66, 264), (50, 270)))
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), dream


def dream_hair():
    """It curls up as if it slept."""
    half = trace("0 40, 40 48, 64 84, 68 120, 64 160, 68 200, 54 236, 0 230")
    out = ""
    for line, wide in (
        ([(58, 120), (70, 160), (72, 200)] + swirl(94, 226, 22, 1.2, 190, -1), 15),
        ([(46, 150), (50, 200), (46, 250)] + swirl(68, 284, 20, 1.2, 200, -1), 14),
        ([(60, 100), (84, 122)] + swirl(94, 152, 20, 1.25, 262, 1), 13),
    ):
        out += (
            stroke(line, HAIR_LINE, wide + 3.6)
            + stroke(line, HAIR, wide)
            + stroke([(x - 1.5, y - 3) for x, y in line], LIGHT, 2.6, opacity=0.6)
        )
    locks = both_sides(lock([(54, 84, 4), (60, 112, 8), (58, 144, 8), (64, 176, 6), (56, 202, 0.5)]))
    return locks + fringe_soft(), both_sides(out) + back(half, [[(52, 170), (52, 200), (44, 228)]])


def nightcap():
    hat = trace(
        "-60 68c, -56 38, -36 14, -4 0, 32 -2, 64 10, 86 38, 92 78, 86 116c, 78 86, 68 62, 56 50c, 60 68c, 28 56, 0 53, -28 56"
    )
    out = defs("toushi") + shape(hat, "url(#toushi)", LINE, 2)
    for stripe in (
        [(-32, 14), (-18, 32), (-14, 54)],
        [(0, 0), (10, 26), (12, 53)],
        [(32, -1), (36, 24), (36, 57)],
        [(62, 9), (60, 28), (54, 48)],
        [(84, 36), (76, 46), (67, 60)],
        [(92, 72), (86, 76), (78, 86)],
    ):
        out += band(stripe, "{main+52}", 7, opacity=0.8)
    out += sliver([(-46, 40), (-30, 20), (-8, 8)], "ffffff", 5, opacity=0.5) + stroke(
        [(56, 50), (44, 40), (30, 38)], LINE, 1.3, opacity=0.5
    )
    rim = [(62, 74), (32, 61), (0, 57), (-32, 61), (-62, 74)]
    out += lace(rim, 10, ACCENT, ACCENT_LINE, False) + cord(rim, "{accent+45}", ACCENT_LINE, 5, 3)
    return out + starry(86, 122, 12, "ffe48a", "b98e46", 1.6, 12) + great(-40, 46, 31, -14)


def pillow():
    """For naps on the way."""
    soft = trace("-110 374c, -82 382, -54 374c, -60 398, -54 422c, -82 415, -110 422c, -104 398")
    out = defs("bao") + cord([(-100, 382), (-92, 352), (-81, 340), (-72, 352), (-64, 382)], ACCENT, ACCENT_LINE, 2.4, 2)
    out += shape(soft, "url(#baot)", LINE, 2) + "".join(
        circle(x, y, 4, ACCENT, ACCENT_LINE, 1.2) for x in (-110, -54) for y in (374, 422)
    )
    return (
        out
        + stroke([(-98, 396), (-93, 400), (-88, 396)], LINE, 1.8)
        + stroke([(-76, 396), (-71, 400), (-66, 396)], LINE, 1.8)
        + stroke([(-85, 405), (-82, 407), (-79, 405)], LINE, 1.4)
        + ellipse(-98, 405, 4, 2.4, "ffb3c4", opacity=0.8)
        + ellipse(-66, 405, 4, 2.4, "ffb3c4", opacity=0.8)
    )


def sheep():
    """One to count: she floats on a ribbon."""
    ribbon = cord([(86, 371), (79, 362), (81, 344), (88, 328), (94, 312), (98, 296)], "{accent}", ACCENT_LINE, 1.8, 1.8)
    out = "".join(stroke([(x, 302), (x, 312)], "6a4c7c", 4) for x in (78, 84, 98, 104))
    wool = trace("64 296, 64 276, 80 262, 102 264, 118 278, 116 298, 98 306, 80 306, 64 296")
    out += bank(wool, [], "ffffff", "{main-40}", 0.3)
    out += (
        ellipse(72, 278, 12, 13, "{main+40}", LINE, 1.7)
        + shape([(62, 270, "c"), (52, 270), (50, 278), (60, 278)], "{main+40}", LINE, 1.4)
        + shape([(82, 270, "c"), (92, 270), (94, 278), (84, 278)], "{main+40}", LINE, 1.4)
    )
    out += (
        stroke([(65, 279), (68, 282), (71, 279)], LINE, 1.6)
        + stroke([(74, 279), (77, 282), (80, 279)], LINE, 1.6)
        + bank([(62, 268), (66, 258), (78, 258), (83, 268), (62, 268)], [], "ffffff", "{main-40}", 0.3)
    )
    return ribbon + at(14, -12, out)


def fluffy_slipper():
    out = shape([(p[0] + (p[0] - 14.6) * 0.16, p[1] + 0.2) for p in SOLE], "url(#shoe)", LINE, 1.8) + shape(
        [(8.6, 589, "c"), (19.4, 588, "c"), (20, 597), (14.4, 600), (8.4, 597)], "ffe3d4", LINE, 1.2
    )
    ears = "".join(
        at(
            x,
            600,
            shape([(0, 0, "c"), (3, -6), (2, -14), (-2, -14), (-3, -6)], TRIM, LINE, 1.3)
            + ellipse(0, -8, 1.1, 4, "ffc0cc"),
            t,
        )
        for x, t in ((10, -24), (19, 24))
    )
    out += ears + fur([(22.4, 597), (14.4, 600.6), (6.6, 597)], 4)
    return out + circle(11, 608, 1.1, LINE) + circle(18, 608, 1.1, LINE) + ellipse(14.5, 611, 1.6, 1.1, "f2848c")


# ---------------------------------------------------------------- queen of the night


def moth(width):
    wing = trace("0 0c, 7 -9, 16 -9c, 13 0, 9 5c, 5 9, 0 3c")
    return both_sides(shape(wing, "fff3c4", "a98e56", width)) + ellipse(0, 1, 1.8, 6, "d9c08a", "a98e56", 0.9)


def night_bloom(x, y, r, turn=0):
    """The flower that opens for one night."""
    line = "8d86b8"
    out = (
        blades(r, 13, 0, "dcd2ee", line, 1.6, 0.36, 0.62)
        + blades(r * 0.86, 10, 10, "f6f2ff", line, 1.6, 0.4, 0.74)
        + blades(r * 0.62, 8, 30, "ffffff", line, 1.4, 0.44, 0.8)
    )
    if r > 30:
        for i in range(11):
            a = math.radians(10 + 360 * (i + 0.5) / 11)
            out += sliver(
                [
                    (math.sin(a) * r * 0.5, -math.cos(a) * r * 0.5),
                    (math.sin(a) * r * 0.64, -math.cos(a) * r * 0.64),
                    (math.sin(a) * r * 0.8, -math.cos(a) * r * 0.8),
                ],
                "c4badf",
                r * 0.024,
            )
        out += circle(0, 0, r * 0.3, "eef2c4", opacity=0.9)
        for i in range(18):
            a, far = math.radians(20 * i), r * (0.2 + 0.08 * (i % 3))
            out += circle(math.sin(a) * far, -math.cos(a) * far, r * 0.02 + 0.6, "ffd65c", "c9963c", 0.8)
        out += shape(star(r * 0.13, r * 0.05, 8), "ffffff", "a9b070", 1)
    else:
        out += circle(0, 0, r * 0.2, "fff0a8", "c9b25a", 1)
    return at(x, y, out, turn)


def night_queen():
    """A cloak of night, and on it the one bloom that all the moths have come for."""
    night = fade("q30", (0, "{main+10}"), (0.5, "{main-20}"), (1, "{main-45}"))
    wide = trace(
        "0 186, 34 190, 62 204, 88 260, 112 350, 130 460, 137 560, 128 600c, 110 588, 96 612c, 76 598, 56 616c, 0 604"
    )
    night += shape(both(wide), "url(#q30)", LINE, 2.2)
    collar = trace("12 200c, 30 176, 58 140, 88 124c, 86 160, 70 200, 44 224")
    night += both_sides(
        shape(collar, "{main-10}", LINE, 2)
        + stroke([(58, 142), (87, 126), (85, 160), (70, 198)], "{accent-30}", 2.4)
        + sliver([(80, 250), (104, 350), (122, 480)], "{main+34}", 5, opacity=0.5)
    )
    for x, y, r in trace("94 300 5, 108 372 4, 98 430 6, 122 470 4, 114 530 6, 84 256 3.4, 128 566 3.6"):
        night += both_sides(glint(x, y, r, "fff6cc"))
    cloth = Cloth([(262, 24.5), (286, 36), (320, 45), (420, 62), (520, 80), (606, 94)], 9)
    skirt = (
        skirt_defs()
        + fade("q24n", (0, "{main+26}"), (1, "{main-6}"))
        + shape(cloth.outline(5, 3.5), "url(#q24n)", LINE, 2)
        + cloth.folds((-0.7, -0.2, 0.3, 0.75), width=6)
    )
    skirt += night_bloom(0, 468, 126, 6) + "".join(
        glint(x, y, r, "fff6cc") for x, y, r in ((-14, 300, 5), (18, 322, 4), (-30, 336, 3.4), (34, 292, 3))
    )
    for x, y, turn, size in ((-70, 372, -30, 1), (84, 350, 24, 0.9), (96, 556, 10, 0.8)):
        skirt += at(x, y, moth(1.3), turn, size)
    neck = [(0, 218), (6, 208), (14, 197), (18, 187.5, "c")] + SHOULDER
    top = (
        top_defs()
        + bodice(neck)
        + darts()
        + cord(trace("18 189, 14 198, 6 209, 0 219, -6 209, -14 198, -18 189"), "ffffff", "8d86b8", 2.8)
    )
    top += shape(
        both([(0, 257), (25.8, 255, "c"), (26.6, 266, "c"), (12, 272), (0, 288, "c")]), "{accent}", ACCENT_LINE, 1.7
    ) + night_bloom(0, 262, 13)
    sleeves = along_arm(0, 7, 1.8) + "".join(
        glint(x, y, r, "fff6cc") for x, y, r in ((52, 236, 4), (58, 262, 3), (66, 290, 4))
    )
    sleeves += night_bloom(72, 316, 13) + night_bloom(42, 202, 18, 20)
    return skirt, top, sleeve_defs() + both_sides(sleeves), night


def queen_hair():
    """Loops as high as her rank, the rest down to her knees."""
    half = trace("0 40, 40 48, 63 84, 66 130, 64 190, 70 260, 76 330, 70 380c, 36 366, 0 380")
    loops = ""
    for line, wide in (
        ([(28, 52), (44, 18), (74, 12), (88, 34), (72, 58), (50, 62)], 12),
        ([(40, 66), (70, 52), (96, 62), (98, 86), (76, 96), (56, 84)], 11),
    ):
        loops += (
            stroke(line, HAIR_LINE, wide + 3.6)
            + stroke(line, HAIR, wide)
            + stroke([(x, y - 2.6) for x, y in line], LIGHT, 2.4, opacity=0.6)
        )
    locks = both_sides(lock([(55, 88, 4), (58, 114, 7), (56, 150, 7), (58, 196, 6), (54, 240, 0.5)])) + fringe_parted()
    return (
        locks + both_sides(circle(52, 64, 4.4, "ffffff", "8d86b8", 1.2) + circle(62, 74, 3.4, "ffffff", "8d86b8", 1.1))
    ), (
        both_sides(loops)
        + back(half, [[(52, 170), (54, 260), (58, 366)], [(34, 180), (36, 270), (36, 360)]])
        + both_sides(sliver([(58, 190), (63, 250), (67, 330)], LIGHT, 5, opacity=0.5))
    )


def queen_crown():
    silver = ("ffffff", "dcd8f2", "a9a2d4")
    out = fade("toushi", *silver)
    half = trace("0 -22c, 4 6, 12 20c, 18 -6c, 22 18, 30 30c, 40 10c, 40 34, 46 52c, 24 46, 0 43")
    out += shape(both(half), "url(#toushi)", "6f68a8", 1.9) + "".join(
        circle(x, y, r, "fff3b8", "a98e56", 1.1)
        for x, y, r in ((0, -24, 3.6), (18, -8, 3), (-18, -8, 3), (40, 8, 2.8), (-40, 8, 2.8))
    )
    return (
        out
        + stroke([(-44, 50), (-24, 43), (0, 40), (24, 43), (44, 50)], "ffffff", 2)
        + night_bloom(0, 38, 24)
        + both_sides(night_bloom(34, 48, 12, 10))
    )


def moth_lantern():
    """A light for the moths, so that they leave her bloom alone."""
    out = (
        glow("huang", 103, 302, 32, (0, "fff3b0", 0.95), (1, "fff3b0", 0))
        + fade("huanl", "fffbe0", "ffe48a")
        + circle(103, 302, 32, "url(#huang)")
    )
    out += cord([(73, 412), (78, 350), (79, 268), (90, 250), (103, 256), (104, 268)], "dcd8f2", "6f68a8", 3, 2.4)
    lamp = shape([(-12, 0, "c"), (12, 0, "c"), (16, 36, "c"), (-16, 36, "c")], "url(#huanl)", "6f68a8", 2) + shape(
        [(-16, 1, "c"), (-8, -10), (0, -15), (8, -10), (16, 1, "c")], "{accent}", ACCENT_LINE, 1.7
    )
    out += at(
        104,
        283,
        lamp
        + shape([(-19, 35, "c"), (19, 35, "c"), (15, 43, "c"), (-15, 43, "c")], "{accent}", ACCENT_LINE, 1.7)
        + stroke([(0, 1), (0, 34)], "6f68a8", 1.4),
    )
    for x, y, turn, size in ((122, 268, 20, 0.75), (64, 318, -26, 0.7)):
        out += at(x, y, moth(1.4), turn, size)
    return out


def hourglass():
    """It holds one night."""
    out = bead_handle("dcd8f2", "6f68a8", 372) + fade("bao", (0, "ffffff", 0.8), (1, "{accent+20}", 0.8))
    out += "".join(cord([(x, 374), (x, 424)], "dcd8f2", "6f68a8", 2.2) for x in (-102, -62))
    glass = trace("-98 374c, -66 374c, -67 386, -79 399, -67 412, -66 424c, -98 424c, -97 412, -85 399, -97 386")
    out += shape(glass, "url(#bao)", "6f68a8", 1.8)
    out += (
        shape([(-93, 386, "c"), (-71, 386, "c"), (-82, 398, "c")], "ffe48a")
        + shape([(-94, 422, "c"), (-82, 408), (-70, 422, "c")], "ffe48a")
        + stroke([(-82, 396), (-82, 412)], "ffe48a", 1.4)
    )
    for y in (371, 427):
        out += shape(
            [(-108, y - 4, "c"), (-56, y - 4, "c"), (-56, y + 4, "c"), (-108, y + 4, "c")], "{main+20}", LINE, 1.7
        )
    return out + glint(-91, 381, 4) + night_bloom(-82, 371, 9)


# ---------------------------------------------------------------- dream daisy


def daisy_bloom(x, y, r, count=13, heart=0.3, turn=0, tone="ffffff"):
    out = petal_ring(((0, 0.56, "c"), (0.16, 0.92), (0.5, 1), (0.84, 0.92)), r, count, turn, tone, "{main-45}")
    return at(
        x,
        y,
        out
        + circle(0, 0, r * heart, "ffd04e", "b9822c", 1.5)
        + sliver(
            [
                (-r * heart * 0.6, r * heart * 0.1),
                (-r * heart * 0.4, -r * heart * 0.5),
                (r * heart * 0.2, -r * heart * 0.66),
            ],
            "fff3b0",
            r * heart * 0.24,
        ),
    )


def dream_daisy():
    """A daisy as wide as the sky in which she sleeps."""
    sky = fade("q30", "ffffff", "f6f0ff", "{main+20}") + daisy_bloom(0, 262, 136, 17, 0.4, 4, "url(#q30)")
    for i in range(17):
        a = math.radians(4 + 360 * (i + 0.5) / 17)
        sky += sliver(
            [
                (math.sin(a) * 66, 262 - math.cos(a) * 66),
                (math.sin(a) * 92, 262 - math.cos(a) * 92),
                (math.sin(a) * 122, 262 - math.cos(a) * 122),
            ],
            "{main-8}",
            3.4,
            opacity=0.6,
        )
    under = Cloth([(262, 24.5), (290, 40), (360, 58), (460, 80), (540, 98), (600, 114)], 8)
    skirt = (
        skirt_defs()
        + fade("q24v", (0, "{main+20}"), (0.6, "{main}"), (1, "{main-20}"))
        + shape(under.outline(6, 4), "url(#q24v)", LINE, 2)
        + under.folds((-0.78, -0.4, 0, 0.4, 0.78), width=7)
    )
    skirt += "".join(
        glint(x, y, r, "fff6cc")
        for x, y, r in trace("-14 420 6, 26 452 5, -44 470 5, 54 500 6, 4 500 4, -30 516 4, 34 398 4")
    )
    moon_ = shape(crescent(6, 466, 17, -30, 0.82, 0.42), "fff0a8", "b98e46", 1.5)
    skirt += moon_
    for x, y, r in ((-86, 574, 27), (86, 574, 27), (-46, 582, 30), (46, 582, 30), (0, 584, 32)):
        skirt += daisy_bloom(x, y, r, 12, 0.32, x)
    veil = trace("0 262, 24.5 262c, 50 296, 66 346, 74 392c, 58 384, 44 398c, 30 384, 14 398c, 0 388")
    skirt += shape(both(veil), "ffffff", "{main-40}", 1.8, opacity=0.88)
    for line in ([(4, 270), (8, 330), (8, 386)], [(12, 268), (28, 330), (36, 386)], [(18, 266), (48, 324), (66, 378)]):
        skirt += both_sides(sliver(line, "{main+10}", 4.4, opacity=0.8))
    top = (
        top_defs()
        + bodice([(0, 218), (10, 212), (22, 209), (33, 213), (38.5, 217, "c")], "ffffff", "{main-45}")
        + both_sides(
            sliver([(31, 222), (27, 242), (22, 258)], "{main+10}", 6)
            + sliver([(14, 224), (14, 244), (10, 260)], "{main+30}", 4)
        )
    )
    top += lace([(38, 214), (22, 208), (0, 217), (-22, 208), (-38, 214)], 7, "{main+20}", LINE, False) + both_sides(
        cord([(28, 210), (24.5, 198), (23, 189)], "{main+20}", LINE, 2.2, 1.8)
    )
    top += sash("url(#q19)", LINE, 261, 9) + daisy_bloom(0, 267, 14, 10, 0.34)
    sleeve = trace("35 202, 50 197, 64 208, 76 236, 88 262c, 74 264, 64 274c, 54 258, 44 256c, 38 226")
    sleeves = (
        shape(sleeve, "ffffff", "{main-45}", 1.8, opacity=0.9)
        + sliver([(44, 204), (58, 230), (66, 266)], "{main+10}", 4.4, opacity=0.8)
        + sliver([(52, 202), (68, 226), (80, 256)], "{main+10}", 3.4, opacity=0.8)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves + daisy_bloom(41, 203, 9, 9, 0.36)), sky


def daisy_dreams():
    """Very long, in two loose plaits, feathers at their ends."""

    def feather(x, y, turn):
        return at(
            x,
            y,
            shape([(0, 0, "c"), (5, 10), (4.4, 24), (0, 36, "c"), (-4.4, 24), (-5, 10)], "ffffff", "{hair-50}", 1.4)
            + stroke([(0, 2), (0, 32)], "{hair-30}", 1.1),
            turn,
        )

    half = trace("0 40, 40 48, 63 84, 68 122, 64 156, 46 178, 0 182")
    plait = braid([(64, 152), (74, 180), (70, 210), (76, 238)], 12)
    ends = feather(78, 250, 16) + feather(74, 250, -14) + feather(76, 252, 1)
    front = both_sides(ends + plait + circle(76, 242, 4, "ffd04e", "b9822c", 1.2)) + side_locks(166, 8)
    return front + fringe_soft(), back(half, [[(58, 120), (56, 150), (42, 172)]])


def sleep_mask():
    """Pushed up, for she is awake."""
    out = defs("toushi") + cord([(-60, 82), (-48, 66), (48, 66), (60, 82)], MAIN, LINE, 5, 3)
    mask = trace("0 50, 22 46, 42 52, 50 66, 44 80, 26 86, 10 82, 0 74c")
    out += (
        shape(both(mask), "url(#toushit)", LINE, 2)
        + both_sides(stroke(trace("3 50, 22 50, 39 55, 46 66, 41 76, 26 81.5, 12 78"), "{accent}", 1.6))
        + both_sides(ellipse(42, 74, 4, 2.2, "ffb3c4", opacity=0.8))
    )
    for x in (-25, 25):
        out += stroke([(x - 11, 66), (x, 73), (x + 11, 66)], LINE, 2.6) + "".join(
            stroke([(x + a, 70 - abs(a) * 0.2), (x + a * 1.5, 76.5 - abs(a) * 0.3)], LINE, 1.9) for a in (-7, 0, 7)
        )
    return (
        out
        + daisy_bloom(0, 38, 23, 12, 0.32)
        + daisy_bloom(-28, 44, 14, 10, 0.34, 10)
        + daisy_bloom(28, 44, 14, 10, 0.34, 20)
        + daisy_bloom(-48, 56, 10, 9, 0.36)
        + daisy_bloom(48, 56, 10, 9, 0.36)
    )


def dreamcatcher():
    out = circle(88, 312, 25, "{main+50}", GOLD_LINE, 6, fill_opacity=0.5) + circle(88, 312, 25, None, GOLD, 3.4)
    web = [
        (88 + 22 * math.cos(math.pi * i * 3 / 4 + 0.4), 312 + 22 * math.sin(math.pi * i * 3 / 4 + 0.4))
        for i in range(8)
    ]
    out += poly(web, "none", "a58ad0", 1.1) + daisy_bloom(88, 312, 11, 10, 0.36)
    for x, y in ((70, 332), (88, 339), (106, 332)):
        out += stroke([(x, y), (x, y + 10)], GOLD_LINE, 1.2) + circle(x, y + 7, 2.4, "{main}", LINE, 0.9)
        out += shape(
            [(x, y + 10, "c"), (x + 5, y + 20), (x + 4, y + 32), (x, y + 42, "c"), (x - 4, y + 32), (x - 5, y + 20)],
            "ffffff",
            LINE,
            1.3,
        ) + stroke([(x, y + 12), (x, y + 38)], "{main-20}", 1.1)
    return at(15, 12, out)


MOTIFS = {
    "iris": iris(0, 0, 8),
    "softpoppy": poppy_bloom(0, 0, 8, 20, "accent"),
    "nightbloom": blades(8, 9, 0, PETAL, EDGE, 0.9, 0.3, 0.7)
    + blades(5.2, 7, 20, LIGHT_PETAL, EDGE, 0.7, 0.3, 0.7)
    + circle(0, 0, 1.5, "ffe07a", "c9963c", 0.7),
    "ruffle": ruffle(7.6, 6, 0, PETAL, EDGE, 1)
    + ruffle(4.8, 5, 24, LIGHT_PETAL, EDGE, 0.8)
    + circle(0, 0, 1.5, "ffe07a", "c9963c", 0.7),
}
CUTS = {
    "wig": {
        "moonflower": (moon_hair, "月夜卷发 / Moonlit Updo"),
        "starflower": (comet_hair, "星河双马尾 / Starry Tails"),
        "rainbow": (rainbow_hair, "七彩短发 / Bob"),
        "cloudpeony": (cloud_hair, "双丸子头 / Hair Puffs"),
        "dawniris": (dawn_hair, "霞光侧卷 / Sunrise Waves"),
        "dreampoppy": (dream_hair, "旋涡卷发 / Swirls"),
        "nightqueen": (queen_hair, "飞仙盘发 / High Loops"),
        "dreamdaisy": (daisy_dreams, "长辫 / Braids"),
    },
    "head": {
        "moonflower": (moon_crown, "弯月冠 / Crescent"),
        "starflower": (star_crown, "花环 / Wreath"),
        "rainbow": (tulip_crown, "花环 / Crown"),
        "cloudpeony": (cloud_crown, "花冠 / Headdress"),
        "dawniris": (dawn_crown, "旭日冠 / Sun Crown"),
        "dreampoppy": (nightcap, "睡帽 / Nightcap"),
        "nightqueen": (queen_crown, "夜之冠 / Crown"),
        "dreamdaisy": (sleep_mask, "眼罩 / Sleep Mask"),
    },
    "dress": {
        "moonflower": (moonflower, "弯月长裙 / Moon Gown", "slim"),
        "starflower": (starflower, "星瓣裙 / Blossom Dress", "short"),
        "rainbow": (rainbow_tulip, "花苞裙 / Cup Dress", "short"),
        "cloudpeony": (cloud_peony, "层叠长裙 / Gown", "long"),
        "dawniris": (dawn_iris, "日出长裙 / Sunrise Gown", "long"),
        "dreampoppy": (dream_poppy, "花海裙 / Dress", "short"),
        "nightqueen": (night_queen, "夜幕披风裙 / Caped Gown", "long"),
        "dreamdaisy": (dream_daisy, "好梦长裙 / Gown", "long"),
    },
    "shoe": {"bunnyslippers": (fluffy_slipper, "小兔拖鞋 / Slippers"), "rainbowboots": (rain_boot, "雨靴 / Rain Boots")},
    "bag": {
        "pillow": (pillow, "小枕头 / Pillow"),
        "starpurse": (star_purse, "星形包 / Star Purse"),
        "potofgold": (pot_of_gold, "金币罐 / Pot of Gold"),
        "peonypurse": (peony_purse, "花团包 / Bloom Purse"),
        "rooster": (rooster, "大公鸡包 / Rooster Bag"),
        "hourglass": (hourglass, "沙漏 / Hourglass"),
    },
    "ring": {
        "moonstaff": (moon_staff, "弯月手杖 / Moon Staff"),
        "dreamcatcher": (dreamcatcher, "捕梦网 / Dreamcatcher"),
        "starwand": (star_wand, "流星杖 / Comet Wand"),
        "streamer": (rainbow_streamer, "彩带 / Streamer"),
        "cloudkite": (cloud_kite, "气球 / Balloon"),
        "sunfan": (sun_fan, "日出折扇 / Sunrise Fan"),
        "countedsheep": (sheep, "数羊气球 / Sheep"),
        "mothlamp": (moth_lantern, "引蛾灯 / Lantern"),
    },
    "ear": {"moonears": (ear_moons, "弯月耳坠 / Moon Earrings")},
}
