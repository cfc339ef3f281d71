"""What flowers from far away call: from the fairies, from Greece and Provence, from the mountains, and from behind a wall."""
from body import SKIN, bow
from clothes import *
from extras import CROWN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, SOLE, leaf, shaft, stocking, thick_sole, welt
from fashion.shapes import poly
from fashion.wonders import *
from hair import LIGHT, SHADE, back, braid, fringe_airy, fringe_parted, fringe_soft, fringe_swept, lock, side_locks
from hair import LINE as HAIR_LINE
from motifs import star
from pen import *


def big_rose(x, y, r, word="accent"):
    """A rose of the old kind: round, and full to the brim."""
    line = "{%s-55}" % word
    out = ruffle(r, 5, 0, "{%s-6}" % word, line, 1.7)
    if r > 12:
        out += ruffle(r * 0.78, 5, 36, "{%s+16}" % word, line, 1.4)
    out += circle(0, 0, r * (0.5 if r > 12 else 0.62), "{%s+34}" % word, line, 1.3)
    coil = [(math.cos(i * 1.1) * r * (0.44 - 0.053 * i), math.sin(i * 1.1) * r * (0.44 - 0.053 * i)) for i in range(8)]
    out += stroke(coil, line, max(0.9, r * 0.055))
    if r > 12:
        out += sliver(
            [(-r * 0.8, -r * 0.1), (-r * 0.62, -r * 0.54), (-r * 0.16, -r * 0.8)], "ffffff", r * 0.1, opacity=0.55
        )
    return at(x, y, out)


# ---------------------------------------------------------------- fairy bell


def little_bell(x, y, r, turn=0):
    return at(
        x,
        y,
        circle(0, r * 0.82, r * 0.28, GOLD_LINE)
        + shape(
            [
                (-r * 0.2, -r * 0.9),
                (r * 0.2, -r * 0.9),
                (r * 0.56, -r * 0.3),
                (r * 0.62, r * 0.3),
                (r * 0.94, r * 0.72, "c"),
                (-r * 0.94, r * 0.72, "c"),
                (-r * 0.62, r * 0.3),
                (-r * 0.56, -r * 0.3),
            ],
            GOLD,
            GOLD_LINE,
            1.3,
        )
        + stroke([(-r * 0.3, -r * 0.3), (-r * 0.4, r * 0.3)], GOLD_LIGHT, 1.2),
        turn,
    )


def bellflower(length, wide, fill, width=2):
    """It hangs from (0, 0) and opens in five tips, three of which one sees."""
    edge = [
        (wide * 0.26, 0, "c"),
        (wide * 0.5, length * 0.12),
        (wide * 0.62, length * 0.4),
        (wide * 0.72, length * 0.66),
        (wide, length * 0.9, "c"),
    ]
    hem = [
        (wide * 0.66, length * 0.86),
        (wide * 0.42, length * 0.8, "c"),
        (wide * 0.22, length * 0.92),
        (0, length, "c"),
    ]
    return shape(both([(0, 0)] + edge + hem), fill, LINE, width)


def fairy_bell():
    """A single bellflower, with a fairy for its clapper."""
    wings = fade("q30", (0, "ffffff", 0.9), (0.5, "{main+45}", 0.8), (1, "{bloom}", 0.75))
    upper = trace("8 226c, 44 176, 92 140, 130 136, 136 164, 112 206, 64 236, 20 242")
    lower = trace("10 244c, 56 244, 100 258, 120 288, 104 310, 66 300, 30 272")
    wings += both_sides(
        shape(lower, "url(#q30)", LINE, 1.8)
        + shape(upper, "url(#q30)", LINE, 1.8)
        + stroke([(14, 232), (66, 188), (128, 146)], LINE, 1.1, opacity=0.55)
        + stroke([(40, 208), (76, 206), (118, 188)], LINE, 1, opacity=0.45)
        + stroke([(66, 186), (88, 160), (100, 142)], LINE, 1, opacity=0.45)
        + stroke([(16, 248), (66, 266), (108, 296)], LINE, 1, opacity=0.5)
        + glint(108, 160, 7)
        + glint(92, 276, 5)
    )
    skirt = skirt_defs()
    skirt += at(
        0, 256, both_sides(shape([(10, 40), (60, 150, "c"), (64, 196, "c"), (30, 152)], "{main-24}", LINE, 1.8))
    )
    skirt += at(0, 256, bellflower(162, 98, "url(#q24)"))
    for line in ([(10, 264), (30, 320), (62, 404)], [(20, 262), (56, 310), (92, 398)]):
        skirt += both_sides(sliver(line, FOLD, 4.4, opacity=0.65))
    skirt += (
        sliver([(0, 270), (1, 340), (0, 410)], FOLD, 4.4, opacity=0.65)
        + sliver([(-30, 278), (-52, 318), (-64, 368)], GLEAM, 8, opacity=0.7)
        + sliver([(-10, 290), (-16, 330), (-18, 376)], GLEAM, 5, opacity=0.55)
    )
    hem = [(98, 402, "c"), (65, 394), (41, 384, "c"), (22, 403), (0, 418, "c")]
    skirt += cord(hem + mirror(hem)[1:], "{bloom}", "{bloom-52}", 2.6, 2)
    skirt += both_sides(little_bell(99, 410, 8, -10) + little_bell(62, 458, 7)) + little_bell(0, 427, 8)
    top = top_defs() + bodice([(0, 218), (8, 213), (20, 209), (33, 213), (38.5, 217, "c")]) + darts()
    blade = [(0, 0, "c"), (6, 8), (6.6, 20), (0, 34, "c"), (-6.6, 20), (-6, 8)]
    for x in (-24, 24, -12, 12, 0):
        top += at(
            x, 262, shape(blade, "a6d98a", "4f7f3e", 1.5) + sliver([(0, 5), (0, 28)], "6fa858", 1.8), -x * 1.6, 0.95
        )
    top += (
        shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 266, "c"), (0, 269.5)]), "a6d98a", "4f7f3e", 1.6)
        + both_sides(cord([(30, 212), (25.5, 197), (23.5, 189)], "a6d98a", "4f7f3e", 2.4, 1.8))
        + little_bell(0, 228, 7)
    )
    cup = at(
        43,
        194,
        bellflower(42, 26, "url(#q26)", 1.8)
        + sliver([(-6, 6), (-12, 18), (-15, 30)], GLEAM, 3, opacity=0.7)
        + sliver([(4, 6), (8, 18), (10, 32)], FOLD, 2.4, opacity=0.6),
        -14,
    )
    return skirt, top, sleeve_defs() + both_sides(little_bell(54, 238, 5, -14) + cup), wings


def fairy_hair():
    """Short and tousled, as the wind leaves it."""
    half = trace("0 40, 42 48, 66 82, 74 104c, 68 112, 76 132c, 66 134, 70 152c, 56 148, 50 164c, 40 154, 0 156")
    tuft = both_sides(
        lock([(52, 74, 5), (64, 92, 9), (68, 116, 7), (82, 128, 0.5)])
        + lock([(54, 88, 4), (60, 112, 7), (60, 134, 6), (70, 152, 0.5)])
        + lock([(52, 96, 3), (52, 116, 4.5), (51, 134, 3.5), (46, 152, 0.5)])
    )
    return tuft + fringe_swept(), back(half)


def bell_wreath():
    """Pointed ears, and a wreath that rings whenever she nods."""
    ear = trace("50 112c, 62 98, 78 92, 91 78c, 90 102, 78 121, 60 130c")
    out = both_sides(
        shape(ear, "ffe9dc", "c98a76", 1.8) + sliver([(60, 114), (76, 104), (90, 88)], "f7c5ae", 5)
    ) + stroke(CROWN, "4f7f3e", 3.6)
    for i in range(13):
        (x, y), turn = along(CROWN, (i + 0.5) / 13)
        out += leaf(x, y + 2, turn + (-42 if i % 2 else 36), 0.86)
    for side in (1, -1):
        for stem, r in (
            ([(0, 44), (12, 14), (34, 4), (48, 18)], 1.0),
            ([(14, 44), (34, 26), (58, 24), (70, 42)], 0.84),
        ):
            line = [(side * x, y) for x, y in stem]
            out += cord(line, "a6d98a", "4f7f3e", 1.6, 1.8)
            x, y = line[-1]
            out += at(
                x,
                y,
                bellflower(30, 16, MAIN, 1.6)
                + sliver([(-4, 5), (-7, 14), (-8, 22)], GLEAM, 2.8)
                + circle(0, 34, 3, GOLD, GOLD_LINE, 1),
                -side * 8,
                r,
            )
    out += stroke([(0, 44), (-2, 12), (0, -16)], "4f7f3e", 3.4) + at(
        0,
        -22,
        bellflower(36, 19, MAIN, 1.7)
        + sliver([(-5, 6), (-8, 16), (-10, 26)], GLEAM, 3.2)
        + circle(0, 40, 3.4, GOLD, GOLD_LINE, 1),
    )
    return out + little_bell(0, 50, 8) + both_sides(little_bell(22, 54, 6) + little_bell(40, 63, 5.4))


def bell_wand():
    """Twelve small bells; they never ring the same."""
    out = staff(246)
    for y, wide, count in ((262, 11, 3), (280, 18, 4), (300, 25, 5)):
        x = 75 + (y - 246) * 0.05
        arc = [(x - wide, y), (x, y + 3), (x + wide, y)]
        out += cord(arc, GOLD, GOLD_LINE, 2.4, 2)
        for i in range(count):
            u = i / (count - 1) * 2 - 1
            out += little_bell(x + u * wide, y + 9 - u * u * 2, 5.4)
    for i, x in enumerate((70, 77, 84)):
        line = [(79, 318), (x + 14, 336 + i * 4), (x + 12, 362), (x + 22, 386 - i * 6)]
        out += cord(line, (MAIN, "ffffff", "a6d98a")[i], LINE, 2.4, 1.8)
    return out + circle(75, 244, 4.4, GOLD, GOLD_LINE, 1.4)


def ear_bells():
    x, y = EAR
    return HOOK + stroke([(x, y), (x, y + 6)], GOLD_LINE, 1.2) + little_bell(x, y + 13, 6.4)


def pixie_shoe():
    """A folded leaf, with a bell so that nobody is frightened."""
    out = (
        shape(SOLE, "a6d98a", "4f7f3e", 1.8)
        + shape([(10, 592, "c"), (18.4, 590, "c"), (19.6, 599), (14.6, 604), (9.4, 600)], "ffe3d4", "4f7f3e", 1.2)
        + stroke([(14.4, 604), (14.6, 613)], "4f7f3e", 1.2)
    )
    for x, turn in ((9, -16), (20, 30), (14, 2)):
        out += at(x, 588, shape(trace("0 4c, 4 -3, 3 -10, 0 -16c, -3 -10, -4 -3"), "a6d98a", "4f7f3e", 1.4), turn)
    return out + little_bell(14.5, 609, 4.6)


# ---------------------------------------------------------------- laurel


def branch(line, count, size, start=0.03, end=0.97, angle=38):
    """Leaves on both sides of a twig and one at its tip, green, with gold on the veins."""
    blade = [(0, 0, "c"), (0.22, -0.3), (0.2, -0.68), (0, -1, "c"), (-0.2, -0.68), (-0.22, -0.3)]
    leaves, veins, berries = ([], []), "", ""
    for i in range(count):
        (x, y), turn = along(line, start + (end - start) * i / (count - 1))
        grown = size * (1 - 0.35 * i / count)
        for side in (1, -1) if i < count - 1 else (0,):
            t = turn + 90 + side * angle
            leaves[side == 1].append(moved(blade, x, y, t, grown))
            a, b = moved([(0, -0.12), (0, -0.8)], x, y, t, grown)
            veins += "M" + xy(a) + "L" + xy(b)
        if i % 3 == 1:
            berries += circle(x, y, size * 0.11, GOLD, GOLD_LINE, 1)
    return (
        cord(line, "a9c86a", "5f7f3a", 1.8)
        + many(leaves[0], "{accent+8}", "{accent-55}")
        + many(leaves[1], "{accent+36}", "{accent-55}")
        + raw(veins, None, "{accent-40}", 1, opacity=0.7)
        + berries
    )


def meander(cloth, v, wide, tone):
    """The Greeks' endless line, along a skirt."""
    count, out = 9, ""
    for i in range(count):
        u = -0.86 + 1.72 * i / (count - 1)
        x, y = cloth.at(u, v)
        w = wide
        points = [(-w, w), (-w, -w), (w, -w), (w, w * 0.5), (-w * 0.2, w * 0.5), (-w * 0.2, -w * 0.25)]
        out += "M" + "L".join(xy((x + a, y + b)) for a, b in points)
    return raw(out, None, tone, 2)


def laurel():
    """A victor's wreath as tall as she is."""
    wreath_ = trace("6 600, 56 586, 94 540, 110 460, 112 376, 104 296, 90 226, 68 168, 56 146")
    tall = both_sides(branch(wreath_, 15, 38))
    cloth = Cloth([(262, 24.5), (286, 37), (330, 44), (420, 52), (520, 60), (602, 72)], 8)
    skirt = (
        skirt_defs()
        + shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2)
        + cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), width=5.5)
    )
    skirt += cloth.band(0.9, 0.985, "{accent}", ACCENT_LINE, 6, 3) + meander(cloth, 0.945, 5.4, GOLD_LIGHT)
    over = trace("0 262, 24.5 262c, 42 300, 54 352, 60 396c, 42 378c, 36 414c, 20 390c, 13 424c, 0 400c")
    skirt += shape(both(over), "{main+30}", LINE, 1.9)
    for line in (
        [(4, 270), (8, 330), (6, 404)],
        [(10, 268), (20, 330), (22, 406)],
        [(16, 266), (32, 324), (40, 394)],
        [(20, 266), (42, 324), (54, 380)],
    ):
        skirt += both_sides(sliver(line, FOLD, 4, opacity=0.65))
    edge = [(60, 396, "c"), (42, 378, "c"), (36, 414, "c"), (20, 390, "c"), (13, 424, "c"), (0, 400, "c")]
    skirt += cord(edge + mirror(edge)[1:], GOLD, GOLD_LINE, 2.4, 2)
    neck = [(0, 218), (10, 211), (22, 198), (28, 190, "c")] + SHOULDER
    top = top_defs() + bodice(neck)
    for line in ([(30, 196), (20, 222), (4, 244)], [(34, 204), (26, 230), (8, 252)], [(26, 192), (14, 214), (2, 234)]):
        top += both_sides(sliver(line, FOLD, 3.6, opacity=0.7))
    for a, b in (((-33, 220), (25, 262)), ((33, 220), (-25, 262))):
        top += cord([a, lerp(a, b, 0.5), b], GOLD, GOLD_LINE, 2.6, 2)
    top += (
        shape(both([(0, 259), (25.6, 256.5, "c"), (26.4, 268, "c"), (0, 272)]), GOLD, GOLD_LINE, 1.7)
        + stroke([(-22, 262), (0, 265), (22, 262)], GOLD_LIGHT, 1.4)
        + circle(0, 241, 5, "{accent}", ACCENT_LINE, 1.5)
        + circle(-1.4, 239.6, 1.4, "ffffff")
    )
    drape = trace("30 194, 42 190.5, 54 202, 62 226, 66 252c, 56 258, 44 250c, 38 228")
    sleeves = (
        shape(drape, "url(#q26)", LINE, 1.9)
        + sliver([(42, 200), (52, 226), (58, 252)], FOLD, 4, opacity=0.65)
        + sliver([(38, 204), (44, 228), (48, 248)], FOLD, 3.4, opacity=0.6)
    )
    sleeves += cord([(66, 251), (56, 257), (44, 249)], GOLD, GOLD_LINE, 2.4, 2) + "".join(
        circle(x, y, 3.4, GOLD, GOLD_LINE, 1.2) for x, y in ((40, 193), (52, 203), (59, 219))
    )
    band = [(61.6, 303), (70, 307), (79, 300)]
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeves + cord(band, GOLD, GOLD_LINE, 4.6, 2.4) + stroke(band, GOLD_LIGHT, 1.2))),
        tall,
    )


def laurel_hair():
    """Put up with ribbons, as on an old vase."""
    half = trace("0 40, 40 48, 61 84, 62 116, 52 142, 36 156, 0 158")
    knot = (
        shape(trace("36 62, 58 36, 88 36, 104 56, 98 80, 74 92, 50 84"), "url(#lock)", HAIR_LINE, 2)
        + sliver([(48, 74), (72, 50), (96, 58)], SHADE, 3)
        + sliver([(56, 82), (80, 66), (98, 74)], SHADE, 2.6)
        + sliver([(52, 52), (70, 42), (88, 44)], LIGHT, 5, opacity=0.6)
    )
    for t in ([(66, 36), (74, 62), (70, 92)], [(84, 36), (92, 60), (86, 86)]):
        knot += cord(t, GOLD, GOLD_LINE, 2.2, 2)
    curl = lock([(96, 70, 5), (108, 92, 7), (102, 116, 7), (112, 138, 5), (104, 156, 0.5)]) + lock(
        [(84, 80, 4), (92, 104, 6), (86, 126, 5), (94, 146, 0.5)]
    )
    ringlets = both_sides(lock([(55, 90, 4), (60, 114, 6), (55, 138, 6), (62, 162, 5), (55, 188, 4), (60, 206, 0.5)]))
    return ringlets + fringe_parted(), curl + knot + back(half)


def laurel_crown():
    sides_ = "".join(
        branch([(side * 58, 86), (side * 50, 60), (side * 31, 44), (side * 6, 37)], 7, 26, 0.02, 1, 34)
        for side in (-1, 1)
    )
    return sides_ + shape(star(9, 4), GOLD, GOLD_LINE, 1.5, transform="translate(0 40)")


def panpipes():
    """Seven reeds, cut by a shepherd."""
    out = ""
    for i in range(7):
        x, low = 60 + i * 8.6, 352 - i * 6.4
        out += shape(
            [(x, 292, "c"), (x + 8, 292, "c"), (x + 8, low), (x + 4, low + 3), (x, low)],
            "e8c98a" if i % 2 else "f2dba6",
            "8a6a3c",
            1.6,
        ) + ellipse(x + 4, 292, 3.6, 1.8, "a9824c", "8a6a3c", 1)
    for y in (304, 318):
        out += poly([(58, y), (122, y - 2), (122, y + 5), (58, y + 7)], "{accent}", ACCENT_LINE, 1.5)
    return at(15, 20, out + at(94, 311, bow(0, 0, 0.7, ACCENT)))


def amphora():
    out = (
        stroke([(-95, 368), (-106, 374), (-100, 392)], "7a4630", 6)
        + stroke([(-69, 368), (-58, 374), (-64, 392)], "7a4630", 6)
        + stroke([(-95, 368), (-106, 374), (-100, 392)], "e08a54", 3.4)
        + stroke([(-69, 368), (-58, 374), (-64, 392)], "e08a54", 3.4)
    )
    out += cord([(-92, 364), (-82, 338), (-72, 364)], GOLD, GOLD_LINE, 1.8, 1.6)
    body_ = trace(
        "-94 362c, -70 362c, -74 374, -60 390, -66 412, -75 424, -72 431c, -92 431c, -89 424, -98 412, -104 390, -90 374"
    )
    out += (
        shape(body_, "e08a54", "7a4630", 2)
        + stroke([(-93, 365), (-71, 365)], "7a4630", 2)
        + stroke([(-102, 386), (-82, 389), (-62, 386)], "7a4630", 1.8)
        + stroke([(-98, 411), (-82, 414), (-66, 411)], "7a4630", 1.8)
    )
    return (
        out
        + at(-82, 409, branch([(-14, -8), (0, -2), (14, -8)], 5, 10))
        + sliver([(-98, 396), (-99, 388), (-92, 380)], "ffffff", 3.4, opacity=0.6)
    )


def sandal():
    gold = ((GOLD_LINE, 3.8), (GOLD, 2))
    out = shape([(8, 606), (8.8, 612), (14.6, 617), (20.8, 615), (23, 608), (14.6, 611)], "c99a66", "7a5436", 1.6)
    for line in (
        [(7, 604), (14, 606), (22.6, 602)],
        [(8, 594), (14, 597), (21, 593)],
        [(14.4, 606), (14, 596), (13, 584)],
        [(7, 580), (19, 572)],
        [(18.6, 581), (6.8, 571)],
        [(5.8, 560), (21, 550)],
        [(20.4, 561), (5.4, 549)],
        [(4.6, 538), (24, 537)],
    ):
        for tone, wide in gold:
            out += stroke(line, tone, wide)
    wing = trace("0 0c, 6 -9, 14 -13c, 13 -7c, 15 -3c, 11 1c, 10 5c, 4 4")
    return out + at(18, 578, shape(wing, "ffffff", GOLD_LINE, 1.3), 0, 0.95)


# ---------------------------------------------------------------- secret garden

IVY = trace("0 2c, 3 -1, 9 1c, 6 -5, 8 -10c, 3 -9, 0 -15c, -3 -9, -8 -10c, -6 -5, -9 1c, -3 -1")

BRICK, BRICK_LINE = ("d99a80", "cf8a72", "e2ab8f", "c98470"), "8e5446"


def ivy(places, tone="6fb060", line="38693f"):
    """Leaves (x, y, turn, size), all as one shape."""
    return raw("".join("M" + "L".join(xy(p) for p in moved(IVY, *place)) + "z" for place in places), tone, line, 1.3)


def secret_garden():
    """A wall, a hedge over it, and a door that stands ajar."""
    skirt = (
        skirt_defs()
        + fade("q24w", "e8b49a", "d99a80")
        + fade("q24l", "fffbe0", "fff0a8", "c4e59a")
        + fade("q24h", "7cba68", "4f9458")
    )
    wall = [(70, 366), (84, 430), (98, 520), (112, 598, "c"), (60, 606), (0, 608)]
    skirt += shape(both([(0, 350)] + wall), "url(#q24w)", BRICK_LINE, 2.1)
    lines, tinted = "", []
    for row in range(10):  # courses of bricks
        y, half = 374 + row * 23, 70 + row * 4.3
        if row:
            lines += "M%s %sL%s %s" % (n(-half), n(y), n(half), n(y))
        for k in range(-3, 4):
            x = (k + (0.5 if row % 2 else 0)) * 31 * (1 + row * 0.035)
            if abs(x) < half - 6 and y + 23 < 606:
                lines += "M%s %sL%s %s" % (n(x), n(y), n(x * 1.03), n(y + 23))
                if (row * 3 + k * 5) % 7 == 0:
                    tinted.append([(x + 1, y + 1), (x + 30, y + 1), (x + 30, y + 22), (x + 1, y + 22)])
    skirt += "".join(
        poly(b, BRICK[i % 4], opacity=0.8)
        for i, b in enumerate(tinted)
        if max(p[0] for p in b) < 70 + (b[0][1] - 374) * 0.186
    ) + raw(lines, None, "b87a64", 1.3, opacity=0.75)
    arch_ = trace("-33 603c, -33 500, -24 468, 0 455, 24 468, 33 500, 33 603c")
    skirt += shape(arch_, "f3dcc4", BRICK_LINE, 2) + shape(
        [(x * 0.8, 603 - (603 - y) * 0.93) + tuple(c) for x, y, *c in arch_], "url(#q24l)", "6f8a4a", 1.6
    )
    for x, y, r, word in ((10, 584, 8, "accent"), (20, 572, 6, "accent"), (3, 568, 6, "accent")):
        skirt += stroke([(x, 602), (x, y)], "5f9a48", 1.8) + big_rose(x, y, r, word)
    skirt += glint(12, 506, 7, "ffffff") + glint(18, 536, 5, "ffffff") + glint(2, 530, 4, "ffffff")
    door = [(-27, 602, "c"), (-27, 502), (-20, 476), (-8, 466, "c"), (-6, 520), (-6, 612, "c")]
    skirt += (
        shape(door, "{main+10}", LINE, 2)
        + stroke([(-17, 474), (-17, 606)], LINE, 1.2, opacity=0.6)
        + cord([(-26, 520), (-12, 516)], GOLD, GOLD_LINE, 1.8, 1.8)
        + cord([(-26, 580), (-12, 582)], GOLD, GOLD_LINE, 1.8, 1.8)
        + circle(-10.5, 550, 2.6, GOLD, GOLD_LINE, 1)
    )
    grass = [(-113, 604, "c")]
    for i in range(18):
        grass += [(-106 + i * 12.4, 586 + (i * 7) % 9, "c"), (-100 + i * 12.4, 602 + 4 * math.cos((i - 9) / 6), "c")]
    skirt += shape(
        [p for p in grass if abs(p[0]) > 34 and p[0] < 0] + [(-36, 608, "c")], "7cba68", "38693f", 1.4
    ) + shape([(36, 608, "c")] + [p for p in grass if p[0] > 34] + [(113, 606, "c")], "7cba68", "38693f", 1.4)
    hedge = trace(
        "-24 262, -44 276, -60 300, -74 330, -84 362, -74 386, -52 380, -30 392, -6 380, 18 394, 44 380, 66 390, 84 364, 74 330, 60 300, 44 276, 24 262"
    )
    skirt += bank(hedge, [], "url(#q24h)", "38693f", 0.26)
    leaves = [(math.sin(i * 2.4) * (10 + i * 2.4), 276 + i * 3.8, (i * 67) % 90 - 45, 0.95) for i in range(27)]
    skirt += ivy([p for p in leaves if abs(p[0]) < 24 + (p[1] - 262) * 0.42], "8fce7c", "4a8a4c")
    trail = trace(
        "-70 384 170 1, -78 404 200 1, -74 424 160 0.9, -84 444 190 0.85, -80 464 170 0.75, 74 388 190 1, 70 408 160 0.95, 80 428 190 0.9, 78 450 170 0.85, 88 472 200 0.8, 86 494 170 0.7, -30 398 180 0.9, -34 416 160 0.8, 30 400 190 0.9, 34 420 170 0.8"
    )
    skirt += (
        ivy(trail)
        + big_rose(-48, 344, 14)
        + big_rose(-18, 372, 11)
        + big_rose(36, 352, 15)
        + big_rose(58, 376, 10)
        + big_rose(6, 322, 10)
        + big_rose(-64, 374, 9)
    )
    top = (
        top_defs()
        + bodice([(0, 188), (11, 184, "c")] + HIGH_NECK[1:])
        + darts()
        + lace([(12, 186), (0, 191), (-12, 186)], 5, holes=False)
    )
    hole = [(0, 204), (7, 207), (8.6, 214), (4.6, 220, "c"), (8, 238, "c"), (0, 239)]
    top += (
        shape(both(hole), SKIN, GOLD_LINE, 4.2)
        + shape(both(hole), SKIN, GOLD, 2)
        + shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 268, "c"), (0, 272)]), "8a5a3c", "5c3a2c", 1.7)
        + shape([(-6, 258, "c"), (6, 258, "c"), (6, 273, "c"), (-6, 273, "c")], GOLD, GOLD_LINE, 1.5)
    )
    sleeve = (
        puff(fill="url(#q26)")
        + ivy(trace("42 200 -20 0.9, 54 208 60 0.9, 46 216 10 0.85, 57 224 80 0.8, 42 230 -30 0.8"), "8fce7c", "38693f")
        + big_rose(50, 205, 7.5)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def secret_hair():
    """A thick plait over one shoulder, ivy grown into it."""
    half = trace("0 40, 40 48, 62 84, 64 120, 56 150, 40 166, 0 168")
    plait = braid([(40, 166), (54, 188), (52, 222), (44, 262)], 14)
    front = (
        plait
        + ivy([(62, 176, 70, 0.8), (40, 196, -60, 0.75), (64, 212, 80, 0.75), (38, 232, -70, 0.7)])
        + big_rose(56, 190, 7)
        + big_rose(45, 220, 6)
    )
    front += lock([(54, 84, 5), (61, 112, 10), (58, 142, 11), (44, 168, 6), (36, 176, 0.5)]) + lock(
        [(-54, 84, 4), (-59, 110, 7), (-57, 140, 6), (-62, 172, 5), (-55, 192, 0.5)]
    )
    return front + fringe_soft(), back(half, [[(56, 120), (52, 148), (36, 162)]])


def robin_crown():
    """A robin has his nest in her hair; he knows where the key lies."""
    out = stroke(CROWN, "38693f", 3.4)
    places = []
    for i in range(15):
        (x, y), turn = along(CROWN, (i + 0.4) / 15)
        places.append((x, y + 2, turn + (-50 if i % 2 else 40), 0.95))
    out += ivy(places) + big_rose(-46, 58, 11) + big_rose(-30, 48, 8) + big_rose(52, 66, 8)
    nest = [(-8, 34, "c"), (18, 40), (46, 40, "c"), (42, 54), (18, 58), (-4, 50)]
    bird = shape(trace("4 20, 10 4, 26 0, 38 10, 44 24, 62 22c, 50 34, 34 44, 14 42"), "a9795c", "6a4434", 1.9)
    bird += (
        shape([(5, 14), (14, 12), (22, 20), (24, 34), (16, 42), (6, 32)], "f2764a", "b04a2c", 1.4)
        + shape([(6, 10, "c"), (-4, 13, "c"), (5, 17, "c")], "f2b84a", "9a6a2c", 1.3)
        + circle(16, 10, 2.8, "4a3030")
        + circle(15.2, 9, 1, "ffffff")
    )
    bird += shape([(28, 18), (44, 22), (54, 30, "c"), (38, 34), (28, 30)], "8a5e48", "6a4434", 1.5)
    out += (
        bird
        + shape(nest, "c99a66", "7a5436", 1.8)
        + "".join(
            stroke(l, "7a5436", 1.2, opacity=0.8)
            for l in (
                [(-4, 40), (16, 46), (40, 44)],
                [(0, 48), (18, 52), (38, 50)],
                [(6, 38), (12, 54)],
                [(28, 41), (24, 56)],
            )
        )
    )
    return out + ivy([(-12, 44, -70, 0.9), (48, 46, 70, 0.9)])


def old_key():
    out = ""
    for tone, wide in ((GOLD_LINE, 8), (GOLD, 5), (GOLD_LIGHT, 1.4)):
        out += (
            stroke([(83, 350), (88, 412)], tone, wide)
            + stroke([(88, 404), (100, 403)], tone, wide)
            + stroke([(87, 390), (97, 389)], tone, wide)
        )
        out += "".join(circle(x, y, 9, None, tone, wide) for x, y in ((72, 330), (92, 328), (81, 314)))
    return (
        out
        + circle(82, 325, 4.4, ACCENT, ACCENT_LINE, 1.3)
        + stroke([(81, 304), (80, 290)], "38693f", 2)
        + ivy([(80, 294, -50, 0.7), (81, 300, 60, 0.7)])
    )


# ---------------------------------------------------------------- provence rose


def lavender(x, y, high, turn=0, size=1.0):
    """A spike of small flowers on a thin stalk."""
    spike, right, dots = min(high * 0.62, 56), [], ""
    count = int(spike / 8)
    for k in range(count):
        far, low = 6.6 * (1 - k / count * 0.6), spike - high - k * 8
        right += [(far * 0.5, low, "c"), (far, low - 4.4)]
        dots += "M%s %sL%s %s" % (n(-far * 0.3), n(low - 4), n(far * 0.4), n(low - 6))
    edge = [(0, spike - high + 2)] + right + [(0, -high - 2, "c")] + mirror(right)
    return at(
        x,
        y,
        stroke([(0, 0), (0, spike - high)], "6f9a5c", 1.8)
        + shape(edge, "a98be6", "6a4fa0", 1.1)
        + raw(dots, None, "dccdfa", 1.8),
        turn,
        size,
    )


def provence():
    """A rose of a hundred leaves, turned over, and behind it the lavender in rows."""
    field = fade("q30", (0, "cdbcf2"), (1, "9a7fd8"))
    for x, y, high, turn in trace(
        "60 604 232 8, 70 604 198 13, 80 604 212 9, 86 604 166 14, 96 604 182 8, 100 604 128 13, 112 604 148 6, 118 604 96 7"
    ):
        field += both_sides(lavender(x, y, high, turn))
    skirt = (
        skirt_defs()
        + fade("q24a", "{main-30}", "{main-4}", "{main+30}")
        + fade("q24c", "{main-20}", "{main+12}", "{main+50}")
    )
    leaf_ = trace(
        "-0.5 -1c, -0.94 -0.56, -0.98 -0.2, -0.66 0, -0.16 -0.03c, 0.3 0.06, 0.8 -0.06, 1 -0.3, 0.9 -0.62, 0.5 -1c"
    )
    rim = trace(
        "-0.96 -0.24, -0.66 0, -0.16 -0.03c, 0.3 0.06, 0.8 -0.06, 1 -0.3, 0.74 -0.17, 0.3 -0.07, -0.16 -0.13c, -0.62 -0.1"
    )
    for x, y, wide, high, turn, fill in (
        (-72, 588, 37, 170, 8, "a"),
        (72, 592, 37, 170, -8, "a"),
        (-40, 604, 40, 190, 4, "c"),
        (42, 602, 40, 190, -4, "c"),
        (0, 609, 40, 200, 0, "a"),
        (-64, 508, 37, 170, 10, "c"),
        (66, 512, 37, 170, -10, "c"),
        (-26, 530, 40, 180, 4, "a"),
        (30, 526, 40, 180, -4, "c"),
        (-50, 436, 34, 150, 12, "a"),
        (52, 438, 34, 150, -12, "a"),
        (4, 452, 42, 170, 0, "c"),
        (-28, 384, 35, 124, 8, "c"),
        (32, 384, 35, 124, -8, "c"),
    ):

        def set_(points):
            return [((p[0] * wide), p[1] * high) + tuple(p[2:]) for p in points]

        skirt += at(
            x,
            y,
            shape(set_(leaf_), "url(#q24%s)" % fill, LINE, 1.9) + shape(set_(rim), "{main+66}", "{main-30}", 1.1),
            turn,
        )
    apron = trace("0 262, 20 262c, 34 300, 44 350, 46 392, 30 408, 0 414")
    skirt += lace([(48, 390), (31, 407), (0, 413), (-31, 407), (-48, 390)], 8, "ffffff", "b9a0b4") + shape(
        both(apron), "ffffff", "b9a0b4", 1.8
    )
    check = "".join(
        "M%s %sL%s %s" % (n(a), n(b), n(c), n(d))
        for a, b, c, d in trace(
            "-12 264 -22 408, 0 264 0 412, 12 264 22 408, -30 292 30 292, -38 320 38 320, -43 348 43 348, -45 376 45 376"
        )
    )
    pocket = raw("M-24 330L-22 356C-20 366 -8 367 0 367C8 367 20 366 22 356L24 330z", "ffffff", "b9a0b4", 1.5)
    skirt += raw(check, None, "{accent+40}", 4.6, opacity=0.55) + pocket
    skirt += (
        lavender(-9, 350, 44, -14)
        + lavender(-1, 350, 52, -2)
        + lavender(7, 350, 44, 12)
        + pocket
        + big_rose(0, 350, 9, "main")
    )
    neck = [(0, 217), (10, 213), (22, 210), (33, 213), (39, 211, "c")]
    top = (
        top_defs()
        + bodice(neck, "{accent}", ACCENT_LINE)
        + darts("{accent-28}", "{accent+45}")
        + shape([(-8, 215, "c"), (8, 215, "c"), (4, 262, "c"), (-4, 262, "c")], "ffffff", "b9a0b4", 1.2)
    )
    top += "".join(
        stroke([(-6, y), (6, y + 5)], "{main-10}", 1.8) + stroke([(6, y), (-6, y + 5)], "{main-10}", 1.8)
        for y in (222, 232, 242, 252)
    )
    frill = trace("44 208, 32 214, 18 212, 0 218, -18 212, -32 214, -44 208")
    top += (
        lace(frill, 9, "ffffff", "b9a0b4")
        + shape(both([(0, 258), (25.8, 255.5, "c"), (26.6, 268, "c"), (0, 272)]), "ffffff", "b9a0b4", 1.7)
        + bow(0, 264, 1.05, "{accent}")
    )
    sleeve = trace("36 204, 50 199, 66 208, 72 224, 64 238c, 50 242, 38 232c, 34 216")
    sleeves = (
        lace([(65, 236), (50, 241), (38, 231)], 6, "ffffff", "b9a0b4", False)
        + shape(sleeve, "ffffff", "b9a0b4", 1.9)
        + sliver([(44, 204), (54, 218), (58, 238)], "{main+40}", 4)
        + sliver([(40, 208), (45, 222), (47, 238)], "{main+40}", 3.4)
        + stroke([(64, 235), (50, 239), (38, 229)], "{accent}", 3)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), field


def provence_hair():
    """Loose curls under a hat, tied low on both sides."""
    half = trace("0 40, 40 48, 63 84, 66 120, 60 150, 44 168, 0 170")
    tail = lock([(58, 140, 8), (70, 162, 12), (66, 190, 14), (76, 216, 11), (68, 244, 8), (80, 264, 0.5)]) + lock(
        [(54, 144, 6), (58, 176, 9), (52, 206, 9), (64, 232, 6), (56, 252, 0.5)]
    )
    front = both_sides(tail + at(61, 147, bow(0, 0, 0.85, "{tie}"), 10)) + side_locks(158, 7)
    return front + fringe_airy(), back(half)


def straw_hat():
    """As wide as the noon is hot, roses and lavender around it."""
    brim = trace("-91 62, -79 42, -44 34, 0 32, 44 34, 80 42, 93 62, 90 76, 70 74, 40 66, 0 63, -40 66, -70 74, -88 76")
    dome = trace("-46 48c, -44 22, -28 2, 0 -5, 28 2, 44 22, 46 48c, 24 42, 0 40, -24 42")
    out = fade("toushi", "fff0c4", "f2d28e", "dcb06a") + shape(brim, "url(#toushi)", "9a6f3c", 2)
    out += "".join(
        stroke(l, "c4955a", 1.3, opacity=0.7)
        for l in (
            [(-84, 60), (-46, 48), (0, 46), (46, 48), (86, 60)],
            [(-88, 69), (-48, 56), (0, 54), (48, 56), (90, 69)],
        )
    ) + shape(dome, "url(#toushi)", "9a6f3c", 2)
    out += "".join(
        stroke(l, "c4955a", 1.3, opacity=0.7) for l in ([(-38, 16), (0, 4), (38, 16)], [(-43, 27), (0, 16), (43, 27)])
    ) + sliver([(-34, 24), (-26, 10), (-10, 2)], "ffffff", 4.4, opacity=0.7)
    band = trace("-46.5 33c, 0 25, 46.5 33c, 47 48c, 24 42, 0 40, -24 42, -47 48c")
    out += shape(band, "{accent}", ACCENT_LINE, 1.7)
    for x, y, turn in ((-44, 42, -66), (-38, 36, -44), (14, 36, 50), (20, 42, 72)):
        out += lavender(x, y, 40, turn, 0.95)
    return (
        out
        + leaf(-36, 44, -110, 1.2)
        + leaf(4, 42, 100, 1.2)
        + big_rose(-16, 35, 19, "main")
        + big_rose(-39, 42, 12, "main")
        + big_rose(7, 42, 12, "main")
    )


def market_basket():
    """Bread, lavender and a rose from the market."""
    handle = [(-108, 390), (-102, 352), (-82, 338), (-62, 352), (-56, 390)]
    out = cord(handle, "e0b070", "9a6a3c", 3, 2.4)
    loaf = trace("0 0, 6 -4, 7 -30, 4 -50, 0 -54, -5 -50, -7 -30, -6 -4")
    out += at(
        -94,
        392,
        shape(loaf, "eeb468", "9a5f2c", 1.7)
        + "".join(stroke([(-4, y), (4, y - 4)], "fbe0b0", 2.4) for y in (-14, -24, -34, -44)),
        -16,
    )
    out += (
        lavender(-74, 394, 50, 8)
        + lavender(-67, 394, 44, 13)
        + lavender(-81, 394, 48, -2)
        + big_rose(-72, 385, 10, "main")
    )
    body_ = [(-112, 386, "c"), (-82, 391), (-52, 386, "c"), (-58, 414, "c"), (-82, 419), (-106, 414, "c")]
    out += (
        shape(body_, "e8bc80", "9a6a3c", 2)
        + "".join(
            stroke([(-110 + i, 394 + i * 1.1), (-82, 399 + i * 1.1), (-54 - i, 394 + i * 1.1)], "b98248", 1.5)
            for i in (0, 7, 14)
        )
        + "".join(stroke([(x, 390), (x * 0.9 - 8.2, 416)], "b98248", 1.3) for x in (-100, -89, -75, -64))
    )
    return out


# ---------------------------------------------------------------- alpine poppy


def alpine_poppy():
    """She wears the mountain: snow from her waist, rock, and at its foot the meadow with blue poppies."""
    skirt = (
        skirt_defs()
        + fade("q24r", "a9b8d8", "8c9cc6", "7f8fb8")
        + fade("q24w", "ffffff", "eef4ff")
        + fade("q24m", "b6dc8a", "7fb868")
    )
    skirt += shape(
        both(trace("0 262, 24.5 262c, 44 300, 62 352, 86 410, 106 462c, 60 472, 0 476")), "url(#q24r)", "56648e", 2
    )
    for points in (
        trace("10 264, 34 330, 26 366, 58 430, 50 470, 96 462, 62 352, 40 296"),
        trace("-30 330, -14 380, -40 440, -18 470, -4 420, 4 370, -10 330"),
    ):
        skirt += poly(points, "6a79a6", opacity=0.5)
    snow = trace(
        "0 262, 24.5 262, 44 300, 62 352, 54 346, 48 372, 38 346, 28 390, 18 356, 8 378, 0 350, -10 394, -20 352, -32 380, -42 344, -52 368, -56 346, -62 352, -44 300, -24.5 262"
    )
    skirt += poly(snow, "url(#q24w)", "8c9cc6", 1.8) + poly(
        trace("8 264, 24 264, 60 350, 50 344, 44 352, 30 320, 26 352, 16 322"), "c4d4f2", opacity=0.75
    )
    meadow = trace(
        "-108 462, -84 436, -50 446, -16 430, 24 442, 58 432, 88 442, 108 462, 114 486c, 60 498, 0 502, -60 498, -114 486c"
    )
    skirt += shape(meadow, "url(#q24m)", "4f7f4a", 2) + lace(
        [(113, 486), (60, 497), (0, 501), (-60, 497), (-113, 486)], 10, "ffffff", "8c9cc6"
    )
    stems = [
        ((-84, 480), (-80, 440), (-72, 414)),
        ((-36, 484), (-38, 430), (-30, 384)),
        ((12, 486), (12, 450), (14, 428)),
        ((52, 484), (56, 420), (46, 372)),
        ((90, 480), (92, 446), (84, 420)),
        ((-10, 484), (-14, 440), (-8, 402), (2, 396), (6, 408)),
        ((72, 482), (74, 446), (70, 408), (62, 402), (58, 412)),
    ]
    skirt += cords(stems, "8fc766", "4f7f3e", 2.2, 2.2)
    skirt += "".join(ellipse(*line[-1], 5, 7.4, "a9cf78", "4f7f3e", 1.5) for line in stems[5:])
    skirt += "".join(
        poppy_bloom(*line[-1], r, 12 + 7 * k, "bloom") for k, (line, r) in enumerate(zip(stems, (23, 25, 22, 27, 22)))
    )
    skirt += "".join(leaf(x, 488, turn) for x, turn in ((-92, -30), (-62, 24), (-24, -20), (30, 26), (64, -16)))
    top = (
        top_defs()
        + bodice([(0, 188), (11, 184, "c")] + HIGH_NECK[1:], "ffffff", "8c9cc6")
        + shape(both([(0, 254), (27.6, 250, "c"), (25.8, 270, "c"), (0, 274)]), "{accent}", ACCENT_LINE, 1.8)
        + stroke([(-25, 259), (0, 263), (25, 259)], "{accent+55}", 1.6)
    )
    wool = trace("0 186, 13 182c, 32 189, 50 198, 62 220, 66 238c, 40 244, 20 256, 0 272c")
    shawl = shape(both(wool), "url(#q26)", LINE, 2)
    for up, tone, wide in ((38, "{accent}", 5), (27, "ffffff", 3), (16, "{accent}", 5)):
        half = 61 - up * 0.22
        shawl += raw(
            "M%s %sL%s %sL0 %sL%s %sL%s %s"
            % tuple(n(v) for v in (half, 237 - up, 38, 245 - up, 271 - up, -38, 245 - up, -half, 237 - up)),
            None,
            tone,
            wide,
        )
    fringe = "".join(
        "M%s %sv9" % (n(x), n(y))
        for x, y in [
            along(trace("65 239, 40 245, 20 257, 0 272, -20 257, -40 245, -65 239"), i / 26)[0] for i in range(27)
        ]
    )
    shawl = (
        raw(fringe, None, LINE, 3.4)
        + raw(fringe, None, "{main+40}", 1.8)
        + shawl
        + fur([(17, 187), (9, 195), (0, 198), (-9, 195), (-17, 187)], 6, "ffffff", "8c9cc6")
        + poppy_bloom(0, 210, 15, 10, "bloom")
    )
    sleeve = along_arm(0, 7, 2.6, "url(#q26t)", "8c9cc6", tone="trim") + shape(
        trace("61.4 300c, 70 304.6, 79.6 297.4c, 81.4 304c, 71.6 311, 63 307c"), "{accent}", ACCENT_LINE, 1.6
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve) + shawl


def alpine_hair():
    """Plaits wound into a wheel over each ear, as in the valley."""
    wheel = circle(69, 122, 19, "url(#lock)", HAIR_LINE, 2)
    for i in range(11):
        a = math.radians(i * 33)
        wheel += at(
            69 + math.cos(a) * 14,
            122 + math.sin(a) * 15,
            shape([(-7, -4), (0, -6.6), (7, -3), (6, 4), (0, 6), (-6, 4)], "url(#lock)", HAIR_LINE, 1.4),
            i * 33 + 60,
        )
    wheel += circle(69, 122, 7.5, "{hair-12}", HAIR_LINE, 1.5)
    half = trace("0 40, 40 48, 62 84, 64 118, 54 146, 36 158, 0 160")
    front = both_sides(wheel + poppy_bloom(69, 122, 11, 10, "bloom")) + both_sides(
        lock([(52, 86, 3), (55, 106, 5), (51, 128, 4), (47, 148, 0.5)])
    )
    return front + fringe_parted(), back(half)


def peak_crown():
    """Two peaks in the snow, and the poppies that grow nowhere else."""
    out = fade("toushi", "a9b8d8", "7f8fb8")
    for x, top, half, low in ((34, 2, 34, 58), (-38, 10, 30, 62), (0, -26, 46, 56)):
        high = low - top
        out += poly([(x - half, low), (x, top), (x + half, low), (x, low - 8)], "url(#toushi)", "56648e", 2) + poly(
            [(x + half * 0.1, low - 9), (x, top), (x + half, low)], "6a79a6", opacity=0.55
        )
        snow = trace("0 0, 0.5 0.5, 0.34 0.46, 0.24 0.62, 0.08 0.44, -0.1 0.66, -0.24 0.46, -0.36 0.56, -0.5 0.5")
        out += poly([(x + half * a, top + high * b) for a, b in snow], "ffffff", "8c9cc6", 1.6) + poly(
            [
                (x, top + 2),
                (x + half * 0.46, top + high * 0.47),
                (x + half * 0.34, top + high * 0.43),
                (x + half * 0.22, top + high * 0.54),
            ],
            "c4d4f2",
            opacity=0.8,
        )
    band = trace("-56 76, -46 60, -26 50, 0 47, 26 50, 46 60, 56 76")
    out += cord(band, "ffffff", "8c9cc6", 10, 3)
    for x, y, turn in ((-34, 56, -80), (-6, 48, -70), (8, 48, 70), (36, 56, 80)):
        out += leaf(x, y, turn, 1.1)
    return (
        out
        + poppy_bloom(-44, 62, 15, 0, "bloom")
        + poppy_bloom(44, 62, 15, 40, "bloom")
        + poppy_bloom(0, 48, 24, 12, "bloom")
    )


def hiking_boot():
    """Stout and brown, with a woollen sock."""
    out = stocking(494) + "".join(stroke([(7, y), (15, y + 1.6), (23, y)], ACCENT, 2.4) for y in (506, 514))
    out += thick_sole(0.14, "b98258", "6f4630") + shaft(525, 3, "b98258", "6f4630")
    out += (
        shape([(7.8, 590, "c"), (19.6, 588, "c"), (21, 602), (8, 602)], "b98258")
        + sliver([(9, 562), (9, 592)], "94623f", 4, opacity=0.7)
        + welt("6f4630")
    )
    out += "".join(
        stroke([(10, y), (18, y + 5)], "f2604c", 1.6) + stroke([(18, y), (10, y + 5)], "f2604c", 1.6)
        for y in (546, 559, 572, 585)
    )
    return out + cord([(6.4, 530), (14, 532.6), (21.6, 530)], "f0dcc0", "6f4630", 4.4, 2.6)


def alpenstock():
    staff = [(90, 420), (83, 350), (76, 262)]
    out = cord(staff, "c99a66", "7a5436", 4, 2.4) + stroke([(x - 0.8, y) for x, y in staff], "f0d0a0", 1.2)
    out += cord([(60, 262), (76, 258), (96, 268)], "c4d0ea", "56648e", 4.2, 2.8)
    return out + at(79, 292, bow(0, 0, 0.85, ACCENT)) + poppy_bloom(79, 290, 11, 0, "bloom")


CUTS = {
    "wig": {
        "fairybell": (fairy_hair, "精灵短发 / Pixie Cut"),
        "laurel": (laurel_hair, "希腊盘发 / Greek Updo"),
        "secretgarden": (secret_hair, "常春藤侧辫 / Ivy Braid"),
        "provence": (provence_hair, "低双马尾 / Low Pigtails"),
        "alpine": (alpine_hair, "麻花盘发 / Braid Buns"),
    },
    "head": {
        "fairybell": (bell_wreath, "铃花环 / Wreath"),
        "laurel": (laurel_crown, "冠 / Wreath"),
        "secretgarden": (robin_crown, "知更鸟花环 / Robin"),
        "provence": (straw_hat, "草帽 / Straw Hat"),
        "alpine": (peak_crown, "雪峰冠 / Crown"),
    },
    "dress": {
        "fairybell": (fairy_bell, "铃翼裙 / Winged Dress", "short"),
        "laurel": (laurel, "希腊长裙 / Greek Gown", "long"),
        "secretgarden": (secret_garden, "花墙裙 / Gown", "long"),
        "provence": (provence, "层瓣长裙 / Layered Gown", "long"),
        "alpine": (alpine_poppy, "雪峰裙 / Dress", "short"),
    },
    "shoe": {
        "hiking": (hiking_boot, "登山靴 / Boots"),
        "wingsandals": (sandal, "飞翼凉鞋 / Winged Sandals"),
        "pixieshoes": (pixie_shoe, "叶片鞋 / Leaf Shoes"),
    },
    "bag": {"market": (market_basket, "集市篮 / Market Basket"), "amphora": (amphora, "陶罐包 / Amphora")},
    "ring": {
        "panpipes": (panpipes, "排笛 / Panpipes"),
        "oldkey": (old_key, "金钥匙 / Key"),
        "alpenstock": (alpenstock, "登山杖 / Ice Axe"),
        "bellwand": (bell_wand, "铃铛杖 / Bell Wand"),
    },
    "ear": {"bellears": (ear_bells, "铃铛耳坠 / Earrings")},
}
