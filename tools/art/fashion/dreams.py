"""What the rarest flowers call: moonlight, crystal, fire and dreams."""
from body import bow, shades
from clothes import *
from extras import CHAIN, CROWN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, LEG, NECK, SOLE, bloom, defs, leaf, shoe, stocking
from hair import HAIR, LIGHT, SHADE, back, braid, cap, fringe_airy, fringe_parted, fringe_soft, fringe_straight, fringe_swept, lock, pair, side_locks
from hair import LINE as HAIR_LINE
from motifs import EDGE, PETAL, star
from motifs import LIGHT as LIGHT_PETAL
from pen import *

# ---------------------------------------------------------------- shapes of dreams


def crescent(x, y, r, turn, inner=0.8, off=0.42):
    """The outline of a moon that opens towards turn (degrees, 0 to the right, 90 down)."""
    far, small = r * off, r * inner
    a = math.acos((r * r + far * far - small * small) / (2 * r * far))
    b = math.acos((r * r - far * far - small * small) / (2 * far * small))
    t = math.radians(turn)
    cx, cy = x + far * math.cos(t), y + far * math.sin(t)
    out = [t + a + (2 * math.pi - 2 * a) * i / 12 for i in range(13)]
    back_ = [t - b - (2 * math.pi - 2 * b) * i / 10 for i in range(11)]
    line = [(x + r * math.cos(v), y + r * math.sin(v)) for v in out] + [(cx + small * math.cos(v), cy + small * math.sin(v)) for v in back_[1:-1]]
    line[0], line[12] = line[0] + ("c",), line[12] + ("c",)
    return line


def glint(x, y, r, fill="ffffff", **more):
    """A sparkle with four rays."""
    k = r * 0.17
    return shape([(x, y - r, "c"), (x + k, y - k), (x + r, y, "c"), (x + k, y + k), (x, y + r, "c"), (x - k, y + k), (x - r, y, "c"), (x - k, y - k)], fill, **more)


def flat(points, fill, line=None, width=1.4, **more):
    """Straight edges, as crystals have them."""
    return raw("M" + "L".join(xy(p) for p in points) + "z", fill, line, width, **more)


def starry(x, y, r, fill, line=None, width=1.6, turn=0, inner=0.45, **more):
    return at(x, y, shape(star(r, r * inner), fill, line, width, **more), turn)


def tongue(spine, fill, line, gleam=None, width=1.8):
    """A flame, a feather, a ribbon: it ends in a point; radii along its middle line."""
    left, right = sides(spine)
    out = shape([left[0] + ("c",)] + left[1:-1] + [spine[-1][:2] + ("c",)] + right[-2:0:-1] + [right[0] + ("c",)], fill, line, width)
    return out + (sliver([lerp(a, b, 0.34) for a, b in zip(left, right)], gleam, spine[len(spine) // 2][2] * 0.3, opacity=0.7) if gleam else "")


def puffs(balls, fill, line, width=2):
    """A cloud of balls (x, y, r) with one outline around all."""
    return "".join(circle(x, y, r + width / 2, line) for x, y, r in balls) + "".join(circle(x, y, r - width / 2, fill) for x, y, r in balls)


def bank(valleys, low, fill, line, swell=0.36):
    """Clouds that pile up: their edge swells between the valleys, which run from left to right; below they rest on low."""
    edge = []
    for (x, y), (v, w) in zip(valleys, valleys[1:] + valleys[-1:]):
        edge.append((x, y, "c"))
        if (x, y) != (v, w):
            edge += [(x + (v - x) * t + (w - y) * swell * h, y + (w - y) * t - (v - x) * swell * h) for t, h in ((0.1, 0.62), (0.5, 1.0), (0.9, 0.62))]
    return shape(edge + [p + ("c",) for p in low], fill, line, 2.1)


# ---------------------------------------------------------------- moonflower


def moonbloom(x, y, r, turn=0):
    """A white trumpet seen from the front: a round face with a star folded into it."""
    edge = []
    for i in range(10):
        a = math.pi * i / 5
        edge.append((math.sin(a) * r * (1 if i % 2 == 0 else 0.93), -math.cos(a) * r * (1 if i % 2 == 0 else 0.93)))
    out = shape(edge, "fffef6", "a9a6cf", 1.6) + shape(star(r * 0.86, r * 0.2), "e3ecc4", opacity=0.9)
    return at(x, y, out + circle(0, 0, r * 0.2, "ffe9a0", "c9a95a", 1) + sliver([(-r * 0.74, -r * 0.1), (-r * 0.6, -r * 0.55), (-r * 0.2, -r * 0.78)], "ffffff", r * 0.12), turn)


def moonflower():
    """The moon itself stands behind her; her gown is the night under it."""
    moon = "<defs>" + fade("q30", "fffbe0", "ffeaa6", "f7cf7a") + glow("q30g", 0, 262, 138, (0, "fff3c0", 0.5), (0.7, "fff3c0", 0.22), (1, "fff3c0", 0)) + "</defs>"
    moon += circle(0, 262, 138, "url(#q30g)") + shape(crescent(0, 262, 134, -28, 0.83, 0.36), "url(#q30)", "c79a4e", 2.2)
    moon += sliver([(-60, 150), (-112, 196), (-126, 258), (-112, 316)], "ffffff", 8, opacity=0.7)
    for x, y, r in ((-104, 236, 9), (-92, 300, 12), (-112, 274, 5), (-56, 352, 8)):
        moon += circle(x, y, r, "f3cd7c", opacity=0.45)
    for x, y, r in ((98, 150, 9), (122, 200, 6), (84, 186, 5)):
        moon += glint(x, y, r, "fff6cc", line="c79a4e", width=1)
    cloth = Cloth([(262, 24.5), (284, 31), (312, 38.5), (360, 40), (430, 45), (500, 60), (560, 86), (606, 122)], 9)
    skirt = skirt_defs(fade("q24v", (0, "{accent}", 0), (0.3, "{accent}", 0.55), (1, "{accent+50}", 0.9)))
    skirt += shape(cloth.outline(6, 4), "url(#q24)", LINE, 2) + cloth.folds((-0.75, -0.3, 0.2, 0.7), width=6)
    veil = [(-36, 300, "c"), (-6, 352), (26, 420), (44, 500), (56, 600, "c"), (20, 612), (-30, 613), (-80, 608), (-121, 600, "c"), (-88, 560), (-60, 500), (-45, 430), (-40, 360)]
    skirt += shape(veil, "url(#q24v)", ACCENT_LINE, 1.5) + sliver([(-30, 330), (-14, 420), (-24, 596)], "{accent+60}", 6, opacity=0.6) + sliver([(-36, 350), (-38, 450), (-70, 590)], "{accent+60}", 6, opacity=0.6)
    vine = [(108, 598), (74, 566), (66, 520), (42, 490), (44, 440), (24, 410), (22, 372), (6, 350)]
    skirt += stroke(vine, "5f7f74", 2.4)
    for t, turn in ((0.12, 60), (0.26, -60), (0.4, 70), (0.54, -40), (0.68, 60), (0.82, -50), (0.95, 20)):
        (x, y), _ = along(vine, t)
        skirt += at(x, y, shape([(0, 0, "c"), (7, -5), (5, -12), (0, -16, "c"), (-5, -12), (-7, -5)], "8fb89a", "4f7466", 1.3), turn, 0.8)
    skirt += moonbloom(90, 584, 17, 10) + moonbloom(62, 536, 13, -12) + moonbloom(46, 462, 10.5, 20) + moonbloom(24, 392, 8.5)
    skirt += "".join(glint(x, y, r, "fff6cc") for x, y, r in ((-14, 330, 4), (10, 300, 3), (-26, 400, 4), (2, 450, 5), (-44, 520, 5), (12, 540, 4), (-84, 588, 5), (-4, 590, 5)))
    neck = [(0, 218), (10, 210), (20, 206), (33, 211), (38.5, 216, "c")]
    top = top_defs() + bodice(neck) + darts() + shape(both([(0, 218), (10, 210), (20, 206), (33, 211), (38.5, 216, "c"), (36, 222, "c"), (22, 215), (11, 219), (0, 227)]), "ffe9a0", "b98e46", 1.4)
    top += sash(high=7, y=264) + shape(crescent(0, 248, 10, -90, 0.84, 0.4), "ffe9a0", "b98e46", 1.3) + glint(0, 244, 4)
    sleeves = along_arm(0, 7, 1.6, "{accent}", ACCENT_LINE, tone="accent").replace('fill="#{accent}"', 'fill="#{accent}" fill-opacity="0.55"', 1)
    fall = [(33, 196, "c"), (46, 192), (58, 204), (62, 222, "c"), (50, 226), (38, 216)]
    sleeves += shape(fall, "url(#q26)", LINE, 1.8) + shape(crescent(49, 208, 9, -50, 0.84, 0.4), "ffe9a0", "b98e46", 1.2) + "".join(glint(x, y, 3.4, "fff6cc") for x, y in ((53, 244), (60, 272), (67, 300)))
    return skirt, top, sleeve_defs() + both_sides(sleeves), moon


def moon_hair():
    """Gathered at the nape so that the moon is seen; one long wave over her shoulder."""
    half = [(0, 40), (40, 48), (62, 84), (63, 120), (54, 152), (38, 168), (0, 170)]
    coil = shape([(-30, 150), (-50, 140), (-74, 146), (-82, 166), (-72, 186), (-50, 190), (-32, 178)], "url(#lock)", HAIR_LINE, 2)
    coil += sliver([(-40, 178), (-62, 180), (-72, 164), (-60, 152), (-46, 158), (-52, 168)], SHADE, 3) + sliver([(-72, 156), (-60, 146), (-46, 147)], LIGHT, 4, opacity=0.6)
    wave = lock([(54, 86, 5), (60, 116, 10), (58, 146, 11), (48, 178, 11), (54, 208, 10), (46, 236, 8), (52, 258, 5), (46, 276, 0.5)])
    front = lock([(-54, 86, 4), (-59, 112, 7), (-58, 140, 6), (-62, 170, 0.5)]) + wave + fringe_swept()
    return front + at(53, 182, circle(0, 0, 3, "fffef6", "a9a6cf", 1)) + circle(51, 214, 2.4, "fffef6", "a9a6cf", 1), coil + back(half, [[(56, 120), (52, 148), (34, 164)]])


def moon_crown():
    out = "<defs>" + fade("toushi", "fffbe0", "ffe490", "f2bd5c") + "</defs>"
    out += shape(crescent(0, 16, 40, -90, 0.86, 0.34), "url(#toushi)", "b98e46", 1.9) + sliver([(-35, 14), (-30, 34), (-14, 49)], "ffffff", 4, opacity=0.8)
    for x, y, r in ((0, -4, 9), (-13, 8, 4), (13, 8, 4)):
        out += glint(x, y, r, "fffbe0", line="b98e46", width=1)
    return out + leaf(-12, 54, -70, 0.9) + leaf(12, 54, 70, 0.9) + moonbloom(0, 48, 15) + moonbloom(-21, 52, 8.5, 20) + moonbloom(21, 52, 8.5, -20)


def moon_staff():
    staff = [(84, 412), (80, 352), (75, 284)]
    out = stroke(staff, GOLD_LINE, 5) + stroke(staff, GOLD, 2.8) + shape(crescent(73, 262, 21, -40, 0.82, 0.4), "ffe9a0", "b98e46", 1.7)
    out += glint(80, 254, 8, "fffbe0", line="b98e46", width=1)
    return out + stroke([(90, 276), (91, 296)], GOLD_LINE, 1) + circle(91, 299, 3, ACCENT, ACCENT_LINE, 1)


# ---------------------------------------------------------------- starflower


def starbloom(x, y, r, turn=0, petal="{main+8}", line=LINE):
    """Five pointed petals, a white star in their middle and a golden cone."""
    out = blades(r, 5, -36, petal, line, 1.6 if r > 10 else 1.2, 0.14, 0.5)
    if r > 14:
        out += "".join(at(0, 0, sliver([(0, -r * 0.3), (0, -r * 0.6), (0, -r * 0.9)], "{main+58}", r * 0.12), 72 * i) for i in range(5))
    return at(x, y, out + shape(star(r * 0.42, r * 0.2), "ffffff", line, 1) + circle(0, 0, r * 0.15, "{bloom|ffe47a}", "b98e46", 1), turn)


def great_lily(x, y, r):
    """Six petals that bend back at their tips, wide open."""
    out = ""
    for turn, tone in ((50, "a"), (-50, "a"), (130, "a"), (-130, "a"), (90, "b"), (-90, "b")):
        wide = 0.17 if tone == "a" else 0.2
        petal = [(0, 0, "c"), (r * wide * 0.6, -r * 0.24), (r * wide, -r * 0.56), (r * wide * 0.62, -r * 0.82), (0, -r, "c")]
        inside = shape(both(petal), "url(#q30%s)" % tone, GOLD_LINE, 2.1) + sliver([(0, -r * 0.2), (0, -r * 0.6), (0, -r * 0.95)], "d9902c", r * 0.045, opacity=0.7) + sliver([(-r * wide * 0.5, -r * 0.4), (-r * wide * 0.66, -r * 0.6), (-r * wide * 0.36, -r * 0.8)], "ffffff", r * 0.05, opacity=0.7)
        inside += "".join(ellipse(r * a, -r * b, 1.8, 2.6, "{accent-24}", opacity=0.7) for a, b in ((0.1, 0.42), (-0.09, 0.48), (0.13, 0.56), (-0.1, 0.64), (0.08, 0.68)))
        out += at(0, 0, inside, turn, 1 if tone == "b" else 1.1)
    for turn in (70, -70, 110, -110):
        a = math.radians(turn)
        tip = (math.sin(a) * r * 0.86, -math.cos(a) * r * 0.86)
        out += stroke([(0, 0), lerp((0, 0), tip, 0.5), tip], "7a9a4a", 3) + stroke([(0, 0), lerp((0, 0), tip, 0.5), tip], "d6e88a", 1.4) + at(*tip, ellipse(0, 0, 3.6, 8, "e07a34", "96481c", 1.4), turn + 70)
    return at(x, y, out)


def starflower():
    """Her skirt is one blossom, a star of five; the others trail behind her on their stalks."""
    spray = ""
    stalks = (([(14, 380), (70, 430), (108, 520)], 16), ([(10, 400), (48, 480), (70, 582)], 17), ([(6, 400), (24, 490), (30, 546)], 12), ([(16, 370), (88, 410), (124, 456)], 12), ([(30, 390), (86, 510), (112, 588)], 11))
    for line, r in stalks:
        spray += both_sides(stroke(line, "4f7f3e", 3.6) + stroke(line, "a6cf7e", 1.8))
    for line, r in stalks:
        (x, y), turn = along(line, 0.55)
        spray += both_sides(leaf(x, y, turn + 40, 1) + leaf(x, y, turn + 150, 0.9) + starbloom(*line[-1], r, x))
    skirt = skirt_defs(fade("q24n", "ffffff", "{main+40}", MAIN, "{main-10}") + fade("q24m", "ffffff", "{main+40}", MAIN, "{main-10}", turn=0) + fade("q24o", "{main-10}", MAIN, "{main+40}", "ffffff", turn=0))
    for points in ([(20, 280), (90, 350), (126, 384, "c"), (80, 386), (24, 350)], [(-14, 370), (-10, 430), (0, 474, "c"), (10, 430), (14, 370)]):
        sepal = shape(points, "a6cf7e", "4f7f3e", 1.7)
        skirt += both_sides(sepal) if points[0][0] > 0 else sepal
    low = [(0, 262, "c"), (22, 268), (46, 320), (74, 384), (88, 460, "c"), (48, 438), (16, 400), (0, 366, "c")]
    skirt += both_sides(shape(low, "url(#q24n)", LINE, 2) + sliver([(10, 290), (42, 370), (78, 446)], "{main+62}", 7) + sliver([(14, 290), (58, 376), (84, 452)], FOLD, 3, opacity=0.6))
    for side in (1, -1):
        petal = [(0, 262, "c"), (25, 261, "c"), (70, 258), (133, 278, "c"), (108, 308), (74, 334), (44, 342), (14, 316)]
        one = shape([(side * p[0],) + tuple(p[1:]) for p in petal], "url(#q24%s)" % ("m" if side > 0 else "o"), LINE, 2)
        skirt += one + sliver([(side * 26, 274), (side * 76, 286), (side * 124, 281)], "{main+62}", 8) + sliver([(side * 24, 280), (side * 70, 300), (side * 120, 288)], FOLD, 3, opacity=0.6)
    skirt += flat([(-25, 261), (25, 261), (40, 276), (16, 286), (22, 316), (0, 298), (-22, 316), (-16, 286), (-40, 276)], "ffffff", LINE, 1.6)
    skirt += both_sides(glint(96, 300, 5) + glint(60, 400, 5) + glint(56, 318, 4))
    top = top_defs() + bodice([(0, 214, "c"), (16, 204, "c"), (20, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]) + darts() + starbloom(0, 232, 17, 0, "{main+36}")
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "a6cf7e", "4f7f3e", 1.6)
    collar = [(12, 183, "c"), (8, 194), (0, 212, "c"), (18, 206), (34, 222, "c"), (36, 204), (30, 190, "c")]
    top += both_sides(shape(collar, "ffffff", LINE, 1.7))
    cap_ = [(31, 193, "c"), (46, 188), (74, 184, "c"), (66, 204), (72, 228, "c"), (54, 222), (42, 234, "c"), (36, 214)]
    sleeves = shape(cap_, "url(#q26)", LINE, 1.9) + sliver([(38, 200), (54, 194), (70, 186)], "{main+62}", 4) + sliver([(40, 208), (56, 214), (69, 225)], "{main+62}", 4)
    sleeves += along_arm(4, 7, 1.4, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim") + starbloom(59, 270, 9)
    return skirt, top, sleeve_defs() + both_sides(sleeves), spray


def comet_hair():
    """Two streams of it, down to her knees, with blossoms caught in them."""
    stream = (lock([(56, 66, 7), (84, 70, 14), (98, 108, 16), (92, 160, 15), (102, 214, 14), (96, 268, 12), (108, 318, 8), (100, 362, 0.5)]) +
              lock([(60, 70, 5), (80, 96, 9), (82, 150, 9), (78, 206, 9), (88, 262, 7), (80, 312, 0.5)]) + lock([(64, 62, 5), (98, 74, 8), (116, 120, 8), (110, 176, 7), (120, 226, 6), (114, 272, 0.5)]))
    half = [(0, 40), (40, 48), (61, 84), (62, 120), (52, 146), (36, 158), (0, 160)]
    blossoms = starbloom(106, 150, 9, 10) + starbloom(92, 220, 8, 30)
    return side_locks(164, 7, 4) + fringe_airy() + pair(starbloom(62, 68, 14, 14)), back(half) + pair(stream + blossoms)


def star_crown():
    """A wreath, and small ones that shoot up from it."""
    out = stroke(CROWN, "4f7f3e", 3.4)
    for i in range(12):
        (x, y), turn = along(CROWN, (i + 0.5) / 12)
        out += leaf(x, y + 2, turn + (-38 if i % 2 else 32), 0.8)
    for x, y, r in ((-36, 6, 7), (-20, -12, 8), (20, -12, 8), (36, 6, 7), (0, -22, 9)):
        out += stroke([(x * 0.3, 42), (x * 0.7, (y + 36) / 2), (x, y)], "4f7f3e", 2.2) + starbloom(x, y, r, x)
    return out + starbloom(0, 38, 25) + starbloom(-27, 47, 14, 20) + starbloom(27, 47, 14, -20) + starbloom(-47, 61, 10, 10) + starbloom(47, 61, 10, -10)


# ---------------------------------------------------------------- crystal rose


def glass_petal(x, y, wide, high, turn=0, word="main"):
    """A drop of cut glass that hangs from (x, y): light on its left, shade on its right."""
    top, side, low, heart = (-wide * 0.5, 0), (wide, high * 0.56), (0, high), (0, high * 0.36)
    right, left = (-top[0], 0), (-side[0], side[1])
    out = flat([top, right, side, low, left], "{%s+22}" % word, LINE, 1.8)
    for three, tone, dense in (((top, heart, left), "ffffff", 0.75), ((left, heart, low), "{%s+55}" % word, 0.9), ((right, heart, side), "{%s-6}" % word, 0.8), ((side, heart, low), "{%s-26}" % word, 0.75)):
        out += flat(three, tone, opacity=dense)
    return at(x, y, out, turn)


def crystal_rose(x, y, r, turn=0):
    """Petals of cut glass, wound into each other."""
    tones = ("{main-16}", "{main+30}", "{main-34}", "{main+62}", "{main}")
    out = ""
    for ring, (size, spin) in enumerate(((1, 0), (0.78, 30), (0.57, 56), (0.37, 84), (0.19, 108))):
        corners = [(math.sin(math.radians(spin + 60 * i)) * r * size, -math.cos(math.radians(spin + 60 * i)) * r * size) for i in range(6)]
        out += flat(corners, tones[ring], LINE, 1.7 if ring == 0 else 1.1)
        for i in ((4, 5), (5, 0)):
            out += flat([corners[i[0]], corners[i[1]], (0, 0)], "ffffff", opacity=0.35)
        out += flat([corners[2], corners[3], (0, 0)], "{main-50}", opacity=0.28)
    return at(x, y, out + glint(-r * 0.45, -r * 0.45, r * 0.34), turn)


def crystal():
    """A rose turned over, each of its petals cut like a gem."""
    skirt = skirt_defs() + flat([(-24, 262), (24, 262), (70, 330), (100, 460), (104, 540), (-104, 540), (-100, 460), (-70, 330)], "{main-20}")
    for y, high, wide, spread, count, lean in ((424, 174, 27, 93, 7, 9), (424, 186, 28, 82, 6, 8), (330, 176, 28, 74, 6, 12), (330, 186, 28, 56, 5, 10), (262, 150, 25, 34, 5, 26), (262, 150, 25, 22, 4, 17)):
        for i in sorted(range(count), key=lambda i: -abs(2 * i - count + 1)):
            u = 2 * i / (count - 1) - 1
            skirt += glass_petal(u * spread, y - abs(u) * 6, wide, high * (1 - 0.06 * abs(u)), -u * lean, "accent" if (i * 2 + count + y) % 5 == 0 else "main")
    skirt += "".join(glint(x, y, r) for x, y, r in ((-58, 392, 8), (-18, 500, 7), (44, 420, 7), (-92, 540, 8), (84, 560, 7), (12, 604, 6), (26, 330, 6)))
    top = top_defs() + flat([(0, 218), (20, 208), (39, 213), (31, 243), (25.5, 270), (-25.5, 270), (-31, 243), (-39, 213), (-20, 208)], "url(#q19)", LINE, 2)
    top += flat([(-39, 213), (-20, 208), (-24, 244)], "ffffff", opacity=0.6) + flat([(20, 208), (39, 213), (16, 246)], "{accent+40}", opacity=0.8) + flat([(0, 218), (16, 246), (0, 270)], "{main-22}", opacity=0.6)
    top += flat([(0, 218), (-20, 208), (-24, 244)], "{accent+60}", opacity=0.7) + flat([(39, 213), (16, 246), (25.5, 270)], "{main-26}", opacity=0.55) + flat([(-24, 244), (0, 218), (0, 270)], "{main+50}", opacity=0.7)
    top += crystal_rose(0, 276, 27)
    shards = "".join(flat(points, tone, LINE, 1.6) for points, tone in (([(36, 212), (74, 186), (56, 216)], "{accent+35}"), ([(36, 206), (58, 178), (54, 208)], "{main+40}"), ([(38, 216), (76, 214), (50, 232)], "{main+5}"), ([(33, 198), (50, 190), (56, 212), (44, 226), (35, 214)], "url(#q26)")))
    shards += flat([(33, 198), (50, 190), (45, 208)], "ffffff", opacity=0.6)
    glove = along_arm(3, 7, 1.3, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim")
    return skirt, top, sleeve_defs() + both_sides(glove + flat([(50, 240), (68, 236), (61, 262)], "{accent+30}", ACCENT_LINE, 1.4) + shards)


def drill(x, y, low, wide, turns=6, lean=0.0):
    """A ringlet, wound like a drill."""
    out, high = "", (low - y) / turns
    for i in range(turns, -1, -1):
        r = wide * (0.82 + 0.18 * math.sin(math.pi * min(1, i / 3))) * (1 - (i / turns) ** 1.7 * 0.86)
        rise, thick = r * 0.5, high * 0.62 * (1 - 0.35 * i / turns)
        coil = shape([(-r, rise), (-r * 0.55, rise * 0.3 - thick), (r * 0.3, -rise * 0.5 - thick * 1.1), (r, -rise), (r * 0.62, -rise * 0.1 + thick), (-r * 0.3, rise * 0.8 + thick)], "url(#lock)", HAIR_LINE, 1.8)
        coil += sliver([(-r * 0.78, rise * 0.7 + thick * 0.1), (-r * 0.1, rise * 0.25 + thick * 0.35), (r * 0.72, -rise * 0.5)], LIGHT, thick * 0.5, opacity=0.6)
        out += at(x + lean * i, y + high * i, coil)
    return out


def crystal_hair():
    half = [(0, 40), (40, 48), (62, 84), (64, 120), (56, 150), (40, 164), (0, 166)]
    return pair(lock([(54, 84, 4), (58, 108, 6), (56, 136, 5), (58, 166, 0.5)])) + fringe_parted() + pair(crystal_rose(66, 82, 10, 15)), back(half) + pair(drill(60, 160, 270, 13, 5) + drill(76, 94, 322, 23, 7, 2.4))


def crystal_crown():
    out = ""
    for x, y, high, wide, lean, tone in ((-42, 58, 34, 9, -16, "{accent+30}"), (42, 58, 34, 9, 16, "{accent+30}"), (-26, 50, 50, 10, -9, "{main+35}"), (26, 50, 50, 10, 9, "{main+35}"), (-9, 46, 62, 10, -3, "{accent+50}"), (10, 46, 58, 10, 4, "{main+15}")):
        shard = flat([(-wide, 0), (-wide * 0.9, -high * 0.66), (0, -high), (wide * 0.9, -high * 0.66), (wide, 0)], tone, LINE, 1.7)
        shard += flat([(-wide, 0), (-wide * 0.9, -high * 0.66), (0, -high), (-wide * 0.2, -high * 0.6), (-wide * 0.2, 0)], "ffffff", opacity=0.55)
        out += at(x, y, shard, lean)
    return out + crystal_rose(0, 48, 20, 8) + crystal_rose(-30, 55, 11) + crystal_rose(30, 55, 11, 20) + glint(-10, -8, 7)


# ---------------------------------------------------------------- golden lily


def golden_lily():
    """The gown is a lily that hangs from her waist, its tips rolled up; another one opens behind her."""
    skirt = skirt_defs(fade("q24d", (0, "{accent+10}"), (1, "{main-10}")))
    behind = [(0, 262, "c"), (20, 262, "c"), (50, 400), (84, 520), (66, 600, "c"), (36, 570), (14, 480)]
    skirt += both_sides(shape(behind, "url(#q24d)", "{accent-50}", 2) + sliver([(30, 400), (52, 500), (64, 588)], "{accent-45}", 4, opacity=0.6))
    for x, low in ((-40, 594), (-14, 608), (14, 608), (40, 594)):
        skirt += stroke([(x * 0.4, 500), (x * 0.8, 560), (x, low)], "4f7f3e", 3.2) + stroke([(x * 0.4, 500), (x * 0.8, 560), (x, low)], "cfe08a", 1.6)
        skirt += at(x, low, ellipse(0, 0, 7, 3.4, "e07a34", "96481c", 1.4), x / 2)
    side = [(4, 262, "c"), (24.5, 262, "c"), (44, 312), (62, 390), (80, 462), (104, 516), (135, 528, "c"), (126, 556), (102, 576), (72, 570), (48, 530), (26, 440), (10, 340)]
    rolled = [(72, 430), (84, 470), (104, 516), (135, 528, "c"), (112, 536), (90, 520), (76, 480)]
    petal = shape(side, "url(#q24)", LINE, 2) + shape(rolled, "{accent+14}", LINE, 1.5) + sliver([(22, 280), (52, 430), (112, 552)], "{main-38}", 5, opacity=0.75)
    petal += "".join(ellipse(x, y, 1.8, 2.6, "{accent-24}", opacity=0.75) for x, y in ((54, 470), (64, 500), (72, 484), (80, 530), (62, 524), (92, 544), (46, 440), (78, 552)))
    skirt += petal + flipped(petal) + sliver([(-30, 300), (-48, 390), (-62, 448)], "fffbe0", 6, opacity=0.7)
    front = [(0, 262), (14, 262, "c"), (34, 350), (46, 450), (36, 540), (0, 598, "c")]
    skirt += shape(both(front), "url(#q24)", LINE, 2) + sliver([(0, 280), (1, 440), (0, 586)], "{main-38}", 6, opacity=0.75) + sliver([(-18, 320), (-34, 440), (-24, 530)], "fffbe0", 7, opacity=0.7)
    skirt += "".join(ellipse(x, y, 1.9, 2.8, "{accent-24}", opacity=0.75) for x, y in ((14, 450), (-12, 464), (22, 480), (10, 496), (-20, 496), (16, 524), (-10, 528), (28, 448), (-8, 556)))
    neck = [(0, 220), (10, 210), (18, 199), (23, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck) + darts()
    blade = [(0, 0, "c"), (8, 12), (7, 28), (0, 42, "c"), (-7, 28), (-8, 12)]
    for turn in (-58, 58, -30, 30, 0):
        top += at(turn * 0.26, 262, shape(blade, "url(#q19b)", ACCENT_LINE, 1.6) + sliver([(0, 6), (0, 34)], "{accent+60}", 2.4), -turn * 0.9)
    top += shape(both([(0, 259), (25.6, 256.5, "c"), (26.3, 266, "c"), (0, 270)]), "fff3c4", GOLD_LINE, 1.6) + stroke([(23, 190), (17, 200), (9, 211), (0, 221), (-9, 211), (-17, 200), (-23, 190)], GOLD_LINE, 4.6) + stroke([(23, 190), (17, 200), (9, 211), (0, 221), (-9, 211), (-17, 200), (-23, 190)], "fff3c4", 2.6)
    petal = [(32, 194, "c"), (52, 184), (76, 192), (96, 214, "c"), (76, 214), (60, 222), (42, 222)]
    low = [(36, 202, "c"), (52, 212), (64, 236), (66, 262, "c"), (50, 250), (40, 228)]
    sleeves = along_arm(3, 7, 1.4, "url(#q26t)", GOLD_LINE, shoulder=False, tone="trim")
    sleeves += shape(low, "url(#q26b)", ACCENT_LINE, 1.8) + shape(petal, "url(#q26)", LINE, 1.9) + sliver([(40, 202), (64, 202), (88, 212)], "{main-38}", 3.4, opacity=0.7) + sliver([(48, 192), (66, 191), (80, 200)], "fffbe0", 4, opacity=0.7)
    light = "<defs>" + fade("q30a", "ffdf7c", "f0ac3c") + fade("q30b", "fff0b0", GOLD, "f2b44a") + "</defs>" + great_lily(0, 258, 137)
    return skirt, top, sleeve_defs() + both_sides(sleeves), light


def golden_hair():
    """Waves down her back."""
    half = [(0, 40), (40, 48), (63, 84), (67, 122), (62, 160), (68, 196), (62, 232), (70, 266), (64, 300), (70, 330, "c"), (50, 318), (36, 336, "c"), (18, 320), (0, 334)]
    strands = [[(54, 170), (58, 220), (58, 270), (62, 316)], [(36, 180), (40, 240), (38, 290), (38, 326)], [(14, 200), (16, 260), (18, 312)]]
    front = side_locks(178, 8) + pair(lock([(56, 100, 2), (61, 126, 7), (58, 156, 8), (52, 184, 7), (58, 212, 5), (54, 234, 0.5)])) + fringe_parted()
    return front, back(half, strands) + pair(sliver([(60, 180), (64, 220), (60, 260)], LIGHT, 5, opacity=0.6))


def golden_crown():
    """A lily in full bloom on her head."""
    out = "<defs>" + fade("toushi", "fffbe0", GOLD, "f0a93c") + "</defs>"
    blade = [(0, 0, "c"), (10, -14), (11, -32), (0, -54, "c"), (-11, -32), (-10, -14)]
    for turn, size in ((-84, 0.98), (84, 0.98), (-52, 1), (52, 1), (-20, 1.06), (20, 1.06)):
        out += at(0, 48, shape(blade, "url(#toushi)", GOLD_LINE, 1.9) + sliver([(0, -6), (0, -48)], "d9902c", 3.4, opacity=0.8) + sliver([(-5, -16), (-6, -32), (-2, -44)], "ffffff", 3, opacity=0.8), turn, size)
    for x, y in ((-26, 16), (-9, 4), (9, 4), (26, 16)):
        out += stroke([(0, 46), (x * 0.7, (y + 46) / 2 - 4), (x, y)], "7a9a4a", 2) + at(x, y, ellipse(0, 0, 5, 2.4, "e07a34", "96481c", 1.1), x)
    return out + circle(0, 47, 6, "d6e88a", "7a9a4a", 1.4)


# ---------------------------------------------------------------- fire lotus

FLAME, FLAME_LINE = ("e9502e", "ff9038", "ffcf4c"), ("a82f2a", "cf5a22", "d98a24")


def flames(spines, name):
    """Tongues of fire, each with a lighter one inside; (spine, 0 red, 1 orange, 2 yellow)."""
    return "".join(tongue(spine, "url(#%s%d)" % (name, tone), FLAME_LINE[tone], "fff0b0" if tone else "ff9a5c") for spine, tone in spines)


def flame_defs(name):
    return fade(name + "0", FLAME[0], "f5762f", "ffb03c") + fade(name + "1", FLAME[1], "ffb844", "ffe27a") + fade(name + "2", FLAME[2], "ffe884", "fff6c4")


def fire_petal(length, wide, fill, line=FLAME_LINE[0]):
    """Stands on (0, 0)."""
    half = [(0, 0, "c"), (wide * 0.7, -length * 0.18), (wide, -length * 0.48), (wide * 0.6, -length * 0.8), (0, -length, "c")]
    return (shape(both(half), fill, line, 1.9) + sliver([(0, -length * 0.1), (0, -length * 0.5), (0, -length * 0.9)], "fff0b0", wide * 0.16, opacity=0.8) +
            both_sides(sliver([(wide * 0.3, -length * 0.12), (wide * 0.52, -length * 0.46), (wide * 0.26, -length * 0.8)], "d9502c", 2.2, opacity=0.55)) +
            sliver([(-wide * 0.62, -length * 0.26), (-wide * 0.78, -length * 0.5), (-wide * 0.44, -length * 0.78)], "fff6d4", wide * 0.16, opacity=0.7))


def fire_lotus():
    """She stands in a lotus, and the lotus burns."""
    fire = "<defs>" + flame_defs("q30") + "</defs>"
    side = [([(66, 600, 30), (104, 540, 25), (112, 470, 18), (96, 410, 12), (118, 350, 0.5)], 0), ([(50, 600, 34), (84, 500, 30), (92, 400, 20), (70, 320, 14), (92, 246, 8), (84, 196, 0.5)], 0),
            ([(30, 600, 30), (58, 480, 30), (66, 370, 20), (50, 290, 10), (62, 228, 0.5)], 1), ([(78, 596, 20), (96, 540, 17), (96, 490, 10), (106, 446, 0.5)], 1), ([(40, 600, 24), (62, 500, 20), (66, 430, 12), (76, 376, 0.5)], 2)]
    fire += both_sides(flames(side, "q30"))
    for x, y, r in ((104, 300, 5), (124, 420, 4), (72, 170, 4), (112, 226, 3.4)):
        fire += both_sides(tongue([(x, y + r * 2, r), (x + 1, y, r * 0.9), (x - 1, y - r * 2.4, 0.4)], "ffcf4c", FLAME_LINE[2], width=1.2))
    skirt = skirt_defs(fade("q24p", (0, "f2492f"), (0.45, "ff8f3c"), (1, "ffdc70")) + fade("q24o", (0, "d8383c"), (0.5, "f2653a"), (1, "ffb850")) + flame_defs("q24f"))
    for turn, size in ((-74, 0.96), (74, 0.96), (-50, 1.08), (50, 1.08), (-22, 1.16), (22, 1.16)):
        skirt += at(turn * 0.1, 596, fire_petal(126, 30, "url(#q24o)"), turn, size)
    cloth = Cloth([(262, 24.5), (284, 31), (312, 38.5), (360, 38), (430, 37), (500, 44), (590, 62)], 8)
    skirt += shape(cloth.outline(4, 3), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.2, 0.3, 0.75), width=5)
    licks = [([(-30, 590, 14), (-34, 500, 12), (-22, 430, 8), (-30, 370, 0.5)], 0), ([(30, 590, 14), (34, 510, 12), (20, 440, 8), (30, 384, 0.5)], 0), ([(0, 590, 16), (-4, 500, 14), (8, 420, 9), (-2, 340, 0.5)], 1),
             ([(-18, 590, 10), (-18, 530, 9), (-12, 490, 5), (-18, 452, 0.5)], 2), ([(18, 590, 10), (18, 536, 9), (12, 498, 5), (18, 466, 0.5)], 2)]
    skirt += flames(licks, "q24f")
    for turn, size in ((-66, 0.88), (66, 0.88), (-36, 0.88), (36, 0.88), (0, 0.86)):
        skirt += at(turn * 0.3, 613 - abs(turn) * 0.22, fire_petal(116, 30, "url(#q24p)"), turn, size)
    neck = [(0, 218), (7, 211), (18, 207), (33, 211), (38.5, 216, "c")]
    top = top_defs() + bodice(neck) + darts()
    edge = [(38, 214), (33, 210), (18, 206), (7, 210), (0, 217), (-7, 210), (-18, 206), (-33, 210), (-38, 214)]
    top += stroke(edge, GOLD_LINE, 5) + stroke(edge, GOLD, 3) + both_sides(stroke([(30, 210), (25, 196), (15, 184)], GOLD_LINE, 3.6) + stroke([(30, 210), (25, 196), (15, 184)], GOLD, 2))
    for turn in (-56, 56, -28, 28, 0):
        top += at(turn * 0.4, 274 - abs(turn) * 0.06, fire_petal(28, 8.5, "ff9a3c"), turn * 0.75)
    top += shape(both([(0, 266), (25.4, 263, "c"), (26.6, 272, "c"), (0, 277)]), GOLD, GOLD_LINE, 1.6)
    sleeves = at(34, 212, fire_petal(46, 13, "{main+10}"), 76) + at(34, 210, fire_petal(38, 12, "ff9a3c"), 46)
    sleeves += along_arm(3, 7, 1.5, "url(#q26)", LINE, shoulder=False) + flames([([(50, 258, 5), (47, 240, 5), (52, 222, 0.5)], 1), ([(58, 258, 5), (62, 238, 5), (57, 216, 0.5)], 0), ([(54, 260, 4), (54, 246, 4), (55, 234, 0.5)], 2)], "q26f")
    band = [(46.6, 260), (55, 264), (64.5, 257)]
    sleeves += stroke(band, GOLD_LINE, 5.4) + stroke(band, GOLD, 3.2)
    return skirt, top, sleeve_defs() + "<defs>" + flame_defs("q26f") + "</defs>" + both_sides(sleeves), fire


def fire_hair():
    """It burns upwards and away."""
    burn = "<defs>" + fade("toufafire", (0, "ffd76a"), (0.3, "ff9a48"), (0.7, "{hair}"), (1, "{hair-14}")) + "</defs>"
    tongues = ([(40, 120, 20), (84, 104, 24), (108, 62, 16), (96, 30, 8), (112, 8, 0.5)], [(44, 130, 18), (94, 132, 20), (119, 100, 11), (114, 76, 6), (127, 52, 0.5)], [(20, 90, 20), (54, 50, 22), (70, 28, 12), (62, 18, 5), (72, 8, 0.5)],
               [(44, 140, 16), (86, 164, 19), (114, 154, 12), (116, 134, 6), (126, 118, 0.5)], [(40, 150, 16), (74, 190, 16), (104, 196, 10), (112, 184, 5), (126, 176, 0.5)])
    out = "".join(tongue(t, "url(#toufafire)", HAIR_LINE, "ffe9a0", 2) for t in tongues)
    half = [(0, 40), (40, 48), (62, 84), (64, 120), (56, 152), (40, 170), (0, 172)]
    locks = pair(lock([(54, 84, 4), (59, 110, 8), (56, 138, 7), (64, 166, 5), (56, 186, 0.5)]))
    return locks + fringe_airy(), burn + pair(out) + back(half)


def fire_crown():
    out = "<defs>" + fade("toushi", "fff0b0", GOLD, "f2903a") + flame_defs("toushif") + "</defs>"
    out += flames([([(0, 40, 12), (-3, 16, 12), (5, -6, 6), (-1, -28, 0.5)], 0), ([(0, 40, 8), (-1, 22, 8), (3, 6, 4), (0, -10, 0.5)], 2)], "toushif")
    for turn, size in ((-76, 0.9), (76, 0.9), (-44, 1), (44, 1), (-16, 0.86), (16, 0.86)):
        out += at(turn * 0.1, 50, fire_petal(38, 10.5, "url(#toushi)", GOLD_LINE), turn, size)
    drop = [(0, 52, "c"), (5, 60), (0, 66), (-5, 60)]
    return out + both_sides(stroke([(10, 48), (34, 52), (54, 74)], GOLD_LINE, 3.4) + stroke([(10, 48), (34, 52), (54, 74)], GOLD, 1.8)) + shape(drop, "f2492f", FLAME_LINE[0], 1.4) + circle(-1.4, 59, 1.4, "ffffff")


# ---------------------------------------------------------------- ice orchid


def orchid(x, y, r, turn=0, petal="{trim}", line=ACCENT_LINE, lip="{bloom|{accent}}"):
    """A moth orchid: three narrow leaves behind, two wide ones before them, a small lip."""
    narrow = [(0, 0, "c"), (r * 0.3, -r * 0.4), (r * 0.28, -r * 0.8), (0, -r, "c"), (-r * 0.28, -r * 0.8), (-r * 0.3, -r * 0.4)]
    wide = [(0, 0, "c"), (r * 0.3, -r * 0.52), (r * 0.78, -r * 0.62), (r * 1.04, -r * 0.2), (r * 0.82, r * 0.24), (r * 0.36, r * 0.24)]
    out = "".join(at(0, 0, shape(narrow, petal, line, 1.6), t) for t in (0, 132, -132))
    out += both_sides(shape(wide, petal, line, 1.6) + sliver([(r * 0.16, -r * 0.08), (r * 0.5, -r * 0.24), (r * 0.9, -r * 0.26)], "{accent+30}", r * 0.09, opacity=0.8) + sliver([(r * 0.14, 0), (r * 0.46, r * 0.04), (r * 0.78, 0)], "{accent+30}", r * 0.08, opacity=0.8))
    tongue_ = [(0, -r * 0.12, "c"), (r * 0.2, r * 0.08), (r * 0.26, r * 0.3, "c"), (r * 0.08, r * 0.3), (0, r * 0.52, "c"), (-r * 0.08, r * 0.3), (-r * 0.26, r * 0.3, "c"), (-r * 0.2, r * 0.08)]
    return at(x, y, out + shape(tongue_, lip, line, 1.3) + circle(0, -r * 0.06, r * 0.1, "fff0a8", "c9a55a", 0.9), turn)


def icicles(line, sizes, fill="url(#q24i)", edge=ACCENT_LINE):
    """They hang along a line which runs from right to left."""
    out = ""
    for i, size in enumerate(sizes):
        (a, _), (b, _) = along(line, i / len(sizes)), along(line, (i + 1) / len(sizes))
        low = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + size)
        out += shape([(a[0], a[1] - 3, "c"), lerp(a, low, 0.5)[:1] + (lerp(a, low, 0.5)[1] + size * 0.04,), low + ("c",), lerp(b, low, 0.5), (b[0], b[1] - 3, "c")], fill, edge, 1.5)
        out += sliver([(b[0] + 2, b[1]), lerp(b, low, 0.5), (low[0], low[1] - 4)], "ffffff", 2.4, opacity=0.9)
    return out


def ice_orchid():
    """A frozen moth orchid unfolds behind her; its dew has turned to icicles."""
    ice = "<defs>" + fade("q30", (0, "{trim}"), (0.5, "{main+35}"), (1, "{accent+10}")) + "</defs>"
    long_ = [(8, 250, "c"), (44, 330), (70, 440), (74, 540), (52, 612, "c"), (26, 540), (10, 440), (0, 340)]
    ice += both_sides(shape(long_, "url(#q30)", ACCENT_LINE, 2, opacity=0.95) + sliver([(14, 290), (38, 430), (52, 596)], ACCENT, 4, opacity=0.6))
    wide = [(8, 238, "c"), (36, 172), (84, 142), (124, 162), (137, 214), (126, 276), (92, 318), (50, 314), (20, 282)]
    wing = shape(wide, "url(#q30)", ACCENT_LINE, 2.1)
    for points in ([(24, 236), (70, 190), (112, 172)], [(26, 244), (80, 222), (130, 214)], [(28, 254), (80, 260), (122, 264)], [(28, 264), (64, 288), (92, 306)]):
        wing += sliver(points, "{bloom|{accent}}", 3.6, opacity=0.6)
    ice += both_sides(wing + glint(104, 186, 8) + glint(116, 248, 6)) + sliver([(-60, 158), (-96, 152), (-124, 184)], "ffffff", 7, opacity=0.85)
    ice += both_sides(icicles([(126, 276), (112, 300), (92, 317), (66, 317)], (44, 62, 40, 54), "url(#q30)"))
    skirt = skirt_defs(fade("q24i", (0, "{main+40}"), (0.5, "{main+70}"), (1, "ffffff")))
    cloth = Cloth([(262, 24.5), (284, 36), (312, 48), (350, 58), (388, 64)], 8)
    hem = cloth.hem(0, 0, 0.98)
    skirt += icicles(hem, (40, 66, 48, 84, 56, 96, 54, 78, 46, 62, 36))
    skirt += shape(cloth.outline(), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.25, 0.3, 0.75), width=5)
    frost = cloth.hem(0, 0, 0.86)
    skirt += icicles(frost, (14, 24, 16, 28, 18, 30, 16, 24, 12), "{trim}", TRIM_LINE) + cloth.band(0.84, 0.9, "{trim}", None) + "".join(glint(x, y, r) for x, y, r in ((-26, 306, 5), (24, 326, 4), (4, 296, 3.4), (-40, 340, 4)))
    over = [(0, 262), (24, 262, "c"), (46, 290), (54, 326, "c"), (30, 322), (12, 304), (0, 286, "c")]
    skirt += both_sides(shape(over[1:], "{trim}", ACCENT_LINE, 1.8, opacity=0.92) + sliver([(14, 272), (32, 296), (50, 320)], ACCENT, 3, opacity=0.6))
    neck = [(0, 218), (6, 208), (12, 196), (11, 182, "c"), (17.5, 184, "c"), (28, 200), (34, 210), (38.5, 216, "c")]
    top = top_defs() + bodice(neck) + darts() + stroke([(-12, 181), (0, 186), (12, 181)], ACCENT_LINE, 6) + stroke([(-12, 181), (0, 186), (12, 181)], "{trim}", 3.8)
    top += sash(high=8, y=262) + orchid(0, 262, 22)
    sleeves = along_arm(2, 7, 1.3, "url(#q26t)", ACCENT_LINE, shoulder=False, tone="accent") + icicles([(60, 240), (50, 244), (39, 240)], (14, 20, 13), "{trim}") + stroke([(60, 239), (50, 243), (39, 239)], ACCENT_LINE, 4.6) + stroke([(60, 239), (50, 243), (39, 239)], ACCENT, 2.6)
    return skirt, top, sleeve_defs() + both_sides(sleeves), ice


def ice_hair():
    """Short behind, long and sharp in front."""
    half = [(0, 40), (42, 48), (66, 84), (72, 112), (70, 136), (60, 158, "c"), (52, 146), (40, 162, "c"), (30, 150), (14, 164, "c"), (0, 152)]
    blades_ = pair(lock([(56, 78, 5), (65, 106, 10), (66, 138, 12), (66, 170, 9), (74, 214, 0.5)]) + lock([(54, 84, 4), (57, 110, 7), (56, 140, 7), (54, 166, 5), (58, 192, 0.5)]))
    edge = [(58, 112, "c"), (52, 88, "c"), (42, 102, "c"), (36, 84, "c"), (26, 99, "c"), (19, 82, "c"), (8, 101, "c"), (0, 82, "c"), (-10, 100, "c"), (-19, 82, "c"), (-28, 99, "c"), (-36, 84, "c"), (-43, 102, "c"), (-52, 88, "c"), (-58, 112, "c")]
    strands_ = [[(x, 86), (x * 0.85, 64), (x * 0.3, 42)] for x in (-52, -36, -19, 0, 19, 36, 52)]
    return blades_ + cap(edge, strands_), back(half, [[(62, 110), (60, 136), (50, 150)]])


def orchid_cloche():
    """One that is never to melt."""
    out = "<defs>" + fade("huan", (0, "ffffff", 0.75), (0.6, "{main+30}", 0.55), (1, "{accent+40}", 0.7)) + "</defs>" + stroke([(80, 352), (86, 338), (92, 330)], GOLD_LINE, 3) + stroke([(80, 352), (86, 338), (92, 330)], GOLD, 1.4)
    out += stroke([(92, 322), (90, 300), (94, 284)], "4f7f8a", 3) + orchid(94, 284, 15, 6) + orchid(86, 304, 9, -20)
    glass = [(68, 322, "c"), (67, 284), (76, 262), (92, 256), (108, 262), (117, 284), (116, 322, "c")]
    out += shape(glass, "url(#huan)", ACCENT_LINE, 1.9) + sliver([(74, 310), (74, 286), (82, 268)], "ffffff", 5, opacity=0.9) + circle(92, 253, 4, GOLD, GOLD_LINE, 1.3)
    return out + shape([(62, 321, "c"), (122, 321, "c"), (117, 331), (92, 334), (67, 331)], "{accent}", ACCENT_LINE, 1.8) + stroke([(66, 325), (92, 327), (118, 325)], "{accent+55}", 1.6)


def orchid_spray():
    """A spray of orchids bows over her head; its buds have frozen."""
    stem = [(-56, 78), (-50, 40), (-22, 10), (18, 2), (56, 12), (80, 40), (86, 70)]
    ice = "<defs>" + fade("toushi", "ffffff", "{main+50}", "{accent+25}") + "</defs>"
    out = ice + stroke(stem, "4f7f8a", 4) + stroke(stem, "a9d8d0", 2)
    for t, high in ((0.5, 26), (0.6, 34), (0.7, 26), (0.8, 30), (0.9, 22), (0.99, 26)):
        (x, y), _ = along(stem, t)
        out += shape([(x - 3.4, y, "c"), (x + 3.4, y, "c"), (x + 1.4, y + high * 0.5), (x, y + high, "c"), (x - 1.4, y + high * 0.5)], "url(#toushi)", ACCENT_LINE, 1.3)
    for t, r, turn in ((0.97, 6, 60), (0.88, 9, 50), (0.76, 12, 36), (0.62, 15, 22), (0.45, 18, 6)):
        (x, y), _ = along(stem, t)
        out += orchid(x, y, r, turn)
    leaf_ = [(0, 0, "c"), (10, -10), (12, -26), (4, -40, "c"), (-4, -24), (-6, -10)]
    out += at(-54, 72, shape(leaf_, "a9d8d0", "4f7f8a", 1.6), -60) + at(-52, 70, shape(leaf_, "a9d8d0", "4f7f8a", 1.6), -104, 0.9)
    return out + orchid(-36, 44, 24, -16) + orchid(-54, 70, 14, -40) + glint(-48, 32, 6)


# ---------------------------------------------------------------- rainbow tulip

RAINBOW = ("ff8f93", "ffb677", "ffe07a", "a6dc8e", "8fc9f3", "b8a3ec")
RAINBOW_LINE = ("b5505e", "b8703c", "b8923c", "5c9450", "4a82b4", "7258ac")


def arch(x, y, r, wide, start=180, end=360):
    """The six bands of a rainbow, and one line around them."""
    def bow_(size):
        return [(x + size * math.cos(math.radians(start + (end - start) * i / 12)), y + size * math.sin(math.radians(start + (end - start) * i / 12))) for i in range(13)]
    out = stroke(bow_(r - wide * 2.5), "a8809a", wide * 6 + 3.6, stroke_linecap="butt").replace(' stroke-linecap="round"', "", 1)
    return out + "".join(stroke(bow_(r - wide * i), tone, wide + 0.6).replace(' stroke-linecap="round"', "") for i, tone in enumerate(RAINBOW))


def tulip_petal(length, wide, tone, belly=0.55):
    """Hangs from (0, 0), round above, its tip turned out a little."""
    dark, light = RAINBOW_LINE[tone], "ffffff"
    half = [(0, 0), (wide * 0.62, length * 0.08), (wide, length * belly * 0.8), (wide * 0.94, length * 0.74), (wide * 0.5, length * 0.92), (0, length, "c")]
    return (shape(both(half), "url(#q24r%d)" % tone, dark, 2) + sliver([(0, length * 0.3), (0, length * 0.66), (0, length * 0.95)], dark, 3, opacity=0.45) + both_sides(sliver([(wide * 0.4, length * 0.3), (wide * 0.56, length * 0.6), (wide * 0.34, length * 0.88)], dark, 2.4, opacity=0.35)) +
            sliver([(-wide * 0.62, length * 0.2), (-wide * 0.8, length * 0.5), (-wide * 0.66, length * 0.76)], light, 6, opacity=0.6))


def rainbow_tulip():
    """A closed tulip of six colors, and the rainbow that it drank."""
    sky = arch(0, 302, 134, 9)
    for side in (1, -1):
        sky += puffs([(side * 80, 312, 12), (side * 93, 304, 15), (side * 110, 302, 16), (side * 124, 312, 12), (side * 110, 316, 11), (side * 95, 317, 10)], "ffffff", "b9a9c4")
    skirt = skirt_defs("".join(fade("q24r%d" % i, (0, shades(tone)[1]), (0.5, tone), (1, tone)) for i, tone in enumerate(RAINBOW)))
    skirt += at(-52, 282, tulip_petal(186, 33, 0), 3) + at(52, 282, tulip_petal(186, 33, 5), -3) + at(-18, 290, tulip_petal(194, 30, 4), 2) + at(18, 290, tulip_petal(194, 30, 4), -2)
    skirt += at(-34, 272, tulip_petal(202, 38, 1), 3) + at(34, 272, tulip_petal(202, 38, 3), -3) + at(0, 266, tulip_petal(196, 36, 2))
    blade = [(0, 0, "c"), (7, 10), (8, 24), (0, 40, "c"), (-8, 24), (-7, 10)]
    for x, turn in ((-24, 30), (24, -30), (-12, 14), (12, -14), (0, 0)):
        skirt += at(x * 0.9, 262, shape(blade, "9bd06a", "4f7f3e", 1.6) + sliver([(0, 6), (0, 34)], "5f9a48", 2.2), turn, 0.95)
    top = top_defs() + bodice([(0, 206), (12, 202), (19, 194), (21, 188, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")], "{trim}", "c9a08a")
    side = [(38.5, 213), (35.4, 225), (33.2, 235), (30.8, 245), (27.4, 255), (25.6, 264), (25.6, 272)]
    for i, tone in enumerate(RAINBOW):
        (a, y), (b, z) = side[i], side[i + 1]
        top += shape([(-a + 1, y, "c"), (0, y + 7), (a - 1, y, "c"), (b - 1, z + 0.6, "c"), (0, z + 7.6), (-b + 1, z + 0.6, "c")], tone)
    top += shape(both([(0, 260), (25.8, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "8cc45e", "4f7f3e", 1.6)
    collar = [(11, 183, "c"), (6, 194), (0, 204, "c"), (12, 214), (26, 210), (34, 200, "c"), (30, 191, "c"), (21, 187)]
    top += both_sides(shape(collar, "9bd06a", "4f7f3e", 1.7) + sliver([(12, 196), (18, 204), (26, 202)], "d2ecab", 3))
    bell = "<defs>" + "".join(fade("q26r%d" % i, (0, shades(RAINBOW[i])[1]), (0.6, RAINBOW[i])) for i in (0, 1, 2)) + "</defs>"
    sleeve = shape([(35, 198), (56, 196), (70, 212), (70, 232), (62, 248, "c"), (56, 234), (50, 248, "c"), (40, 232), (34, 214)], "url(#q26r1)", RAINBOW_LINE[1], 1.9)
    sleeve += shape([(33, 194), (45, 190), (58, 200), (62, 220), (54, 244, "c"), (42, 234), (36, 214)], "url(#q26r0)", RAINBOW_LINE[0], 1.9) + sliver([(44, 196), (54, 206), (57, 222)], "ffffff", 4, opacity=0.6) + sliver([(42, 204), (50, 220), (53, 238)], RAINBOW_LINE[0], 2.6, opacity=0.5)
    return skirt, top, sleeve_defs() + bell + both_sides(sleeve), sky


def rainbow_hair():
    """Turned out at the ends like a tulip's rim, a color in each strand."""
    def strand(spine, tone):
        return lock(spine, RAINBOW[tone], RAINBOW_LINE[tone], False) + sliver([(x - r * 0.3, y) for x, y, r in spine[:-1]], "ffffff", 2.6, opacity=0.6)
    half = [(0, 40), (42, 48), (66, 84), (70, 116), (66, 142), (70, 160), (86, 172, "c"), (66, 182), (44, 180), (0, 176)]
    locks = ""
    for side, tones in ((1, (5, 4, 3)), (-1, (0, 1, 2))):
        one = strand([(58, 74, 5), (67, 104, 9), (66, 134, 10), (74, 158, 8), (92, 168, 0.5)], tones[0]) + strand([(56, 80, 4), (61, 108, 7), (60, 138, 8), (66, 164, 7), (84, 180, 0.5)], tones[1])
        one += strand([(53, 86, 3), (55, 110, 5), (53, 138, 6), (55, 164, 6), (70, 184, 0.5)], tones[2])
        locks += one if side == 1 else flipped(one)
    return locks + fringe_soft(), back(half)


def tulip_crown():
    out = stroke(CROWN, "4f7f3e", 4.4) + stroke(CROWN, "8cc45e", 2.4)
    for x, y, turn, size, tone in ((-50, 60, -46, 0.9, 0), (50, 60, 46, 0.9, 5), (-30, 47, -26, 1.1, 1), (30, 47, 26, 1.1, 4), (-10, 41, -8, 1.3, 2), (12, 41, 9, 1.25, 3)):
        cup = shape([(-7, -22), (0, -30, "c"), (7, -22), (6, -8), (0, -4), (-6, -8)], shades(RAINBOW[tone])[1], RAINBOW_LINE[tone], 1.4)
        cup += both_sides(shape([(0, -4), (-9, -8), (-11, -19), (-8, -28, "c"), (-2, -20), (1, -10)], RAINBOW[tone], RAINBOW_LINE[tone], 1.5)) + sliver([(-8, -12), (-8.6, -18), (-7, -24)], "ffffff", 2, opacity=0.8)
        out += at(x, y, stroke([(0, 0), (0, -5)], "4f7f3e", 3) + cup, turn, size)
    for x, y, turn in ((-42, 54, -70), (-22, 44, -60), (2, 41, 20), (24, 45, 66), (42, 54, 80)):
        out += leaf(x, y + 2, turn, 0.95)
    return out


# ---------------------------------------------------------------- cloud peony


def ruffle(r, count, turn, fill, line, width=1.6, heart=0.2):
    """A ring of petals with notched edges, as one shape with lines between them."""
    edge, seams = [], ""
    for i in range(count):
        seam = len(edge)
        for t, far, corner in ((0, 0.76, 1), (0.2, 0.97, 0), (0.42, 1, 0), (0.5, 0.93, 1), (0.58, 1, 0), (0.8, 0.97, 0)) if r > 12 else ((0, 0.76, 1), (0.25, 1, 0), (0.75, 1, 0)):
            a = math.radians(turn + 360 * (i + t) / count)
            edge.append((math.sin(a) * r * far, -math.cos(a) * r * far) + (("c",) if corner else ()))
        seams += "M" + xy(edge[seam]) + "L" + xy((edge[seam][0] * heart, edge[seam][1] * heart))
    return shape(edge, fill, line, width) + raw(seams, None, line, width * 0.7, opacity=0.7)


def peony(x, y, r, turn=0, word="accent"):
    """Ruffled leaves, ring in ring, around gold."""
    line = "{%s-58}" % word
    out = ruffle(r, 7, 0, "{%s}" % word, line) + ruffle(r * 0.74, 6, 20, "{%s+24}" % word, line, 1.4)
    if r > 16:
        out += sliver([(-r * 0.84, -r * 0.1), (-r * 0.66, -r * 0.56), (-r * 0.2, -r * 0.84)], "ffffff", r * 0.09, opacity=0.6)
    return at(x, y, out + ruffle(r * 0.46, 5, 50, "{%s+48}" % word, line, 1.2) + circle(0, 0, r * 0.15, "ffe07a", "c9963c", 1), turn)


def cloud_peony():
    """Pink leaves over a bank of clouds; they follow her like a train."""
    mist = "<defs>" + fade("q30", (0, "{accent+72}"), (0.5, "{main+40}"), (1, "{main}")) + "</defs>"
    mist += both_sides(bank([(20, 470), (34, 440), (62, 424), (92, 438), (104, 470), (117, 510), (119, 556)], [(20, 560)], "url(#q30)", "{main-40}"))
    skirt = skirt_defs(fade("q24w", (0, "ffffff"), (0.5, "ffffff"), (1, "{main}")) + fade("q24x", (0, "ffffff"), (1, "{main+10}")) + fade("q24y", (0, "{accent+65}"), (1, "{accent+8}")) + fade("q24z", "{accent+20}", "{accent}") +
                       fade("q24s", (0, "{main-24}"), (0.6, "{main+10}"), (1, "ffffff")))
    cloth = Cloth([(262, 24.5), (300, 46), (400, 76), (500, 96), (596, 112)], 8)
    skirt += shape(cloth.outline(), "url(#q24s)", LINE, 2) + cloth.folds((-0.7, -0.25, 0.3, 0.75), width=6)
    skirt += bank([(-98, 524), (-90, 486), (-62, 468), (-34, 474), (-4, 452), (34, 458), (56, 476), (88, 484), (98, 526)], [(90, 560), (-90, 560)], "url(#q24x)", "{main-40}")
    skirt += bank([(-116, 566), (-108, 534), (-78, 520), (-50, 524), (-26, 506), (8, 518), (36, 508), (70, 514), (102, 530), (116, 566)], [(108, 590), (-108, 590)], "url(#q24x)", "{main-40}")
    skirt += bank([(-124, 604), (-122, 570), (-92, 556), (-62, 562), (-38, 546), (-4, 562), (26, 550), (58, 562), (88, 554), (120, 572), (124, 604), (92, 608), (58, 604), (20, 609), (-18, 605), (-56, 609), (-90, 605), (-124, 604)], [], "url(#q24w)", "{main-40}")
    for x, y, r in ((-88, 578, 13), (-28, 572, 13), (40, 574, 14), (98, 580, 11), (-70, 534, 9), (10, 530, 10), (78, 530, 9), (-44, 484, 9), (20, 472, 10)):
        skirt += stroke([(x - r, y + r * 0.5), (x - r * 0.6, y - r * 0.4), (x + r * 0.2, y - r * 0.6), (x + r * 0.8, y)], "{main-16}", 2.2, opacity=0.8)
    petal = [(0, 0, "c"), (14, 18), (30, 62), (34, 104), (22, 120, "c"), (12, 128), (2, 118, "c"), (-8, 128), (-20, 120, "c"), (-34, 104), (-30, 62), (-14, 18)]
    for turns, fill, size in (((-30, 30, -10, 10), "url(#q24z)", 1.06), ((-40, 40, -20, 20, 0), "url(#q24y)", 0.88)):
        for turn in turns:
            skirt += at(turn * 0.4, 262, shape(petal, fill, ACCENT_LINE, 1.9) + sliver([(0, 14), (1, 62), (0, 110)], "{accent-30}", 3, opacity=0.6) + sliver([(-10, 26), (-23, 64), (-25, 100)], "ffffff", 5, opacity=0.6), -turn, size)
    neck = [(0, 220), (9, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
    top = top_defs() + bodice(neck) + darts() + puffs([(x, 213 + (4 if x == 0 else 0), 7.5) for x in (-34, -23, -12, 0, 12, 23, 34)], "ffffff", LINE, 1.8)
    top += sash(high=8, y=261) + peony(0, 268, 17)
    balls = [(44, 206, 14), (58, 212, 13), (60, 228, 11), (46, 228, 12)]
    sleeves = puffs(balls, "url(#q26w)", LINE, 2) + stroke([(36, 206), (40, 197), (48, 197)], "{main-16}", 1.8, opacity=0.7) + stroke([(50, 222), (55, 215), (63, 218)], "{main-16}", 1.8, opacity=0.7)
    sleeves += puffs([(68, 316, 8), (78, 310, 8), (76, 320, 7)], "ffffff", LINE, 1.8)
    return skirt, top, sleeve_defs() + "<defs>" + fade("q26w", (0, "ffffff"), (1, "{main+20}"), box=(0, 190, 0, 242)) + "</defs>" + both_sides(sleeves), mist


def cloud_hair():
    """Combed into clouds."""
    puff = [(66, 92, 20), (84, 76, 19), (104, 92, 20), (108, 116, 19), (92, 134, 20), (72, 122, 19), (88, 104, 24)]
    tail = [(94, 160, 14), (106, 172, 12), (98, 186, 12), (108, 200, 8)]
    half = [(0, 40), (40, 48), (62, 84), (63, 120), (54, 148), (36, 160), (0, 162)]
    out = puffs(tail, "url(#lock)", HAIR_LINE, 2.2) + puffs(puff, "{hair}", HAIR_LINE, 2.2)
    for x, y, r in ((80, 86, 12), (102, 96, 12), (88, 122, 13), (100, 174, 8)):
        out += stroke([(x - r, y + 3), (x - r * 0.5, y - r * 0.7), (x + r * 0.4, y - r * 0.8), (x + r, y)], SHADE, 2.2, opacity=0.8) + sliver([(x - r * 0.7, y - r * 0.8), (x, y - r * 1.3), (x + r * 0.6, y - r * 1.1)], LIGHT, 3.4, opacity=0.7)
    curl = [(-46, 88, 13), (-30, 80, 13), (-12, 78, 13), (6, 77, 13), (24, 79, 13), (40, 84, 13), (52, 96, 11), (-55, 99, 10)]
    edge = [(60, 112), (0, 74), (-60, 112)]
    front = cap(curls_edge(curl), shine=True)
    return pair(lock([(54, 88, 4), (58, 112, 6), (56, 136, 5), (60, 160, 0.5)])) + front, back(half) + pair(out)


def curls_edge(balls):
    """A fringe whose edge is a row of soft curls, from her left to her right."""
    line = []
    for x, y, r in sorted(balls, reverse=True):
        line += [(x + r * 0.66, y + r * 0.2, "c"), (x + r * 0.3, y + r * 0.92), (x - r * 0.34, y + r * 0.9)]
    return line + [(-60, 104, "c")]


def cloud_crown():
    out = "<defs>" + fade("toushi", (0, "ffffff"), (1, "{main+20}"), box=(0, 20, 0, 70)) + "</defs>"
    balls = [(-46, 58, 12), (-32, 48, 13), (-14, 42, 13), (4, 40, 13), (22, 44, 13), (38, 52, 13), (50, 62, 10)]
    return out + puffs(balls, "url(#toushi)", LINE, 2) + leaf(-40, 50, -60, 1.3) + leaf(4, 40, 60, 1.3) + peony(-20, 34, 27, 10) + peony(14, 46, 13) + peony(-48, 58, 11, 30)


# ---------------------------------------------------------------- dawn iris


def iris(x, y, r, turn=0, word="accent"):
    """Three leaves stand, three fall, each with a golden beard."""
    line, light = "{%s-58}" % word, "{%s+48}" % word
    stand = [(0, 0, "c"), (-r * 0.34, -r * 0.3), (-r * 0.4, -r * 0.72), (-r * 0.14, -r, "c"), (0, -r * 0.92), (r * 0.14, -r, "c"), (r * 0.4, -r * 0.72), (r * 0.34, -r * 0.3)]
    fall = [(0, 0, "c"), (r * 0.26, r * 0.14), (r * 0.42, r * 0.52), (r * 0.3, r * 0.86), (r * 0.1, r * 0.82, "c"), (0, r * 0.94), (-r * 0.1, r * 0.82, "c"), (-r * 0.3, r * 0.86), (-r * 0.42, r * 0.52), (-r * 0.26, r * 0.14)]
    out = "".join(at(0, 0, shape(stand, light, line, 1.5), t, size) for t, size in ((-46, 0.86), (46, 0.86), (0, 1)))
    for t, size in ((66, 0.9), (-66, 0.9), (0, 1)):
        out += at(0, 0, shape(fall, "{%s}" % word, line, 1.5) + sliver([(0, r * 0.02), (0, r * 0.3), (0, r * 0.6)], "ffd65c", r * 0.17), t, size)
    return at(x, y, out, turn)


def dawn_iris():
    """The sun comes up over her hem; an iris stands around her, its leaves falling from her waist."""
    stand = [(10, 262, "c"), (40, 214), (62, 162), (84, 128), (104, 138), (118, 128), (134, 154), (128, 200), (110, 240), (70, 268)]
    tall = "<defs>" + fade("q30", "ffe0a8", "ffb3a0", "{accent+20}", ACCENT) + "</defs>"
    tall += both_sides(shape(stand, "url(#q30)", ACCENT_LINE, 2.1) + sliver([(30, 250), (74, 196), (106, 146)], "{accent-20}", 4, opacity=0.6) + sliver([(40, 256), (94, 216), (124, 166)], "{accent-20}", 3, opacity=0.5) + sliver([(52, 204), (70, 162), (88, 138)], "ffffff", 5, opacity=0.7))
    cloth = Cloth([(262, 24.5), (286, 42), (330, 58), (420, 78), (520, 96), (606, 112)], 9)
    skirt = skirt_defs(fade("q24k", (0, "{accent}"), (0.3, "{accent+30}"), (0.58, "ffb3a0"), (0.8, "ffd08a"), (1, "fff0b4")) + fade("q24u", "fffbe0", "ffdc6a", "ffb84e") + fade("q24p", ACCENT, "{accent+16}", "f2a0b0", "ffc48a") +
                        glow("q24g", 0, 606, 210, (0, "fff6c4", 0.95), (0.5, "ffe9a0", 0.6), (1, "ffe9a0", 0)))
    skirt += shape(cloth.outline(6, 3.5), "url(#q24k)", ACCENT_LINE, 2)
    for a in (-64, -45, -27, -9, 9, 27, 45, 64):  # rays, each a wedge that ends inside the skirt
        t, u, far = math.radians(a - 5), math.radians(a + 5), min(232, 86 / max(0.1, math.sin(math.radians(abs(a) + 5))))
        skirt += flat([(math.sin(t) * 58, 600 - math.cos(t) * 58), (math.sin(t) * far, 600 - math.cos(t) * far), (math.sin(u) * far, 600 - math.cos(u) * far), (math.sin(u) * 58, 600 - math.cos(u) * 58)], "url(#q24g)")
    sun = [(52 * math.cos(math.radians(180 + 15 * i)), 604 + 52 * math.sin(math.radians(180 + 15 * i))) for i in range(13)]
    skirt += shape([sun[0] + ("c",)] + sun[1:-1] + [sun[-1] + ("c",), (26, 613), (0, 610), (-26, 613)], "url(#q24u)", "c9803c", 2) + sliver([(-40, 590), (-28, 566), (-6, 558)], "ffffff", 5, opacity=0.85)
    for side, x, y in ((1, 62, 556), (-1, 70, 540), (1, 88, 584), (-1, 84, 580)):
        skirt += sliver([(side * (x - 24), y), (side * x, y - 5), (side * (x + 22), y)], "ffffff", 7, opacity=0.75)
    fall = [(2, 262, "c"), (24.5, 262, "c"), (62, 274), (100, 316), (122, 372), (116, 412), (100, 408, "c"), (96, 436), (76, 440), (68, 426, "c"), (54, 430), (44, 396), (34, 330)]
    petal = shape(fall, "url(#q24p)", ACCENT_LINE, 2) + sliver([(18, 270), (54, 310), (78, 380)], "ffd65c", 13) + sliver([(20, 272), (54, 314), (74, 366)], "fff3b0", 4)
    for line in ([(36, 276), (84, 320), (108, 394)], [(26, 286), (50, 344), (60, 416)], [(30, 278), (74, 336), (92, 424)]):
        petal += sliver(line, "{accent-34}", 2.8, opacity=0.6)
    skirt += petal + flipped(petal) + sliver([(-50, 276), (-88, 312), (-108, 360)], "ffffff", 5, opacity=0.65)
    neck = [(0, 218), (8, 209), (18, 201), (24, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck, "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}") + stroke([(24, 190), (18, 202), (8, 210), (0, 219), (-8, 210), (-18, 202), (-24, 190)], "c9803c", 5) + stroke([(24, 190), (18, 202), (8, 210), (0, 219), (-8, 210), (-18, 202), (-24, 190)], "ffdc7a", 3)
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 267, "c"), (0, 271)]), "ffdc7a", "c9803c", 1.6) + iris(0, 264, 20)
    drop = [(32, 194, "c"), (48, 190), (64, 200), (76, 222), (78, 248), (68, 254, "c"), (62, 264), (52, 254), (48, 258, "c"), (40, 236), (34, 214)]
    sleeves = along_arm(4, 7, 1.4, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim")
    sleeves += shape(drop, "url(#q26b)", ACCENT_LINE, 1.9) + sliver([(40, 198), (54, 218), (60, 246)], "ffd65c", 5.5) + sliver([(50, 196), (66, 212), (72, 238)], "{accent+55}", 3.4, opacity=0.7)
    return skirt, top, sleeve_defs() + both_sides(sleeves), tall


def dawn_hair():
    """Night at the crown, morning at the ends; swept over one shoulder."""
    dawn = "<defs>" + fade("toufadawn", (0, "{hair}"), (0.35, "b06ca4"), (0.7, "f59a94"), (1, "ffcf8c")) + "</defs>"
    half = [(0, 40), (40, 48), (62, 84), (65, 120), (60, 150), (44, 170), (0, 172)]
    wave = [(58, 128, 3), (60, 152, 13), (56, 186, 17), (66, 224, 17), (58, 258, 12), (70, 284, 0.5)]
    front = dawn + tongue([(60, 110, 3), (70, 136, 9), (73, 168, 11), (80, 200, 9), (74, 232, 5), (86, 252, 0.5)], "url(#toufadawn)", "{hair-50}", "ffffff", 2) + tongue(wave, "url(#toufadawn)", "{hair-50}", "ffffff", 2)
    front += tongue([(54, 132, 2), (48, 160, 8), (42, 194, 9), (46, 224, 6), (40, 246, 0.5)], "url(#toufadawn)", "{hair-50}", "ffffff", 1.8)
    front += lock([(-54, 84, 4), (-59, 110, 7), (-57, 138, 6), (-61, 168, 0.5)]) + lock([(54, 84, 5), (60, 108, 9), (58, 134, 8), (56, 158, 0.5)])
    return front + fringe_swept() + iris(56, 156, 13, -10), back(half, [[(56, 120), (52, 150), (36, 166)]])


def dawn_crown():
    """The sun half risen."""
    out = "<defs>" + fade("toushi", "fffbe0", "ffd862", "f7a84a") + "</defs>"
    for i, a in enumerate(range(-78, 79, 13)):
        long_ = i % 2 == 0
        ray = [(-5 if long_ else -3.4, -26, "c"), (0, -60 if long_ else -46, "c"), (5 if long_ else 3.4, -26, "c")]
        out += at(0, 52, shape(ray, "url(#toushi)", "b9742c", 1.6), a)
    disc = [(32 * math.cos(math.radians(180 + 15 * i)), 52 + 32 * math.sin(math.radians(180 + 15 * i))) for i in range(13)]
    out += shape([disc[0] + ("c",)] + disc[1:-1] + [disc[-1] + ("c",), (0, 47)], "url(#toushi)", "b9742c", 1.9) + sliver([(-24, 44), (-16, 30), (-2, 25)], "ffffff", 4, opacity=0.85)
    return out + iris(-36, 54, 14, -24) + iris(36, 54, 14, 24) + iris(0, 46, 18)


# ---------------------------------------------------------------- dream poppy


def swirl(x, y, r, turns, start, way=1, inner=0.14):
    """A line that winds itself up towards (x, y)."""
    steps = int(turns * 10)
    return [(x + math.cos(math.radians(start + way * 36 * i)) * r * (1 - (1 - inner) * i / steps), y + math.sin(math.radians(start + way * 36 * i)) * r * (1 - (1 - inner) * i / steps)) for i in range(steps + 1)]


def poppy_bloom(x, y, r, turn=0, word="main"):
    """Four crumpled leaves, dark at their heart."""
    line = "{%s-58}" % word
    petal = [(0, 0, "c"), (r * 0.62, -r * 0.4), (r * 0.6, -r * 0.88), (r * 0.16, -r * 0.92, "c"), (-r * 0.3, -r * 1.02), (-r * 0.68, -r * 0.78), (-r * 0.54, -r * 0.34)]
    out = ""
    for t, tone in ((90, "{%s-10}"), (-90, "{%s-10}"), (0, "{%s+16}"), (180, "{%s+16}")):
        out += at(0, 0, shape(petal, tone % word, line, 1.6) + (sliver([(-r * 0.2, -r * 0.3), (-r * 0.3, -r * 0.6), (-r * 0.24, -r * 0.88)], "{%s+55}" % word, r * 0.09, opacity=0.8) if r > 15 else ""), t)
    out += circle(0, 0, r * 0.36, "5c4478", opacity=0.55) + circle(0, 0, r * 0.17, "cfe0a0", "6f8a56", 1.2)
    if r > 10:
        out += raw("".join("M%s %sh.1" % (n(math.sin(math.pi * i / 4) * r * 0.3), n(math.cos(math.pi * i / 4) * r * 0.3)) for i in range(8)), None, "ffe9a0", r * 0.09 + 0.8)
    return at(x, y, out, turn)


def dream_poppy():
    """A poppy turned over, and the dreams that rise from it."""
    dream = "<defs>" + fade("q30", "{accent+66}", "{main+60}", "{main+76}") + "</defs>"
    for line, wide in (([(20, 430), (46, 400), (86, 372)] + swirl(98, 326, 34, 1.5, 62, -1), 11), ([(70, 590), (84, 552), (76, 516)] + swirl(100, 482, 28, 1.4, 160, 1), 10)):
        dream += both_sides(stroke(line, "{main+4}", wide + 3) + stroke(line, "url(#q30)", wide) + stroke([(x - 1, y - 2) for x, y in line], "ffffff", 2, opacity=0.7))
    dream += bank([(-118, 600), (-116, 578), (-88, 564), (-56, 572), (-28, 558), (4, 570), (34, 558), (62, 570), (92, 564), (117, 582), (118, 600), (84, 604), (44, 601), (4, 605), (-38, 601), (-80, 604), (-118, 600)], [], "url(#q30)", "{main+4}")
    for x, y, r in ((104, 250, 8), (128, 408, 7), (58, 440, 6), (126, 530, 6), (72, 224, 5)):
        dream += both_sides(glint(x, y, r, "fff3b8", line="b98e56", width=0.9))
    skirt = skirt_defs(fade("q24p", (0, "6d4f92"), (0.22, "{main-14}"), (0.55, MAIN), (1, "{main+36}")) + fade("q24o", (0, "6d4f92"), (0.3, "{accent-12}"), (1, "{accent+24}")))
    back_ = [(0, 262), (24, 262, "c"), (72, 300), (104, 360), (112, 410), (94, 424, "c"), (76, 440), (54, 430, "c"), (34, 450), (14, 438, "c"), (0, 448)]
    skirt += shape(both(back_), "url(#q24o)", ACCENT_LINE, 2)
    side = [(4, 262, "c"), (24.5, 262, "c"), (76, 284), (112, 332), (120, 382), (106, 392, "c"), (100, 410), (80, 406, "c"), (62, 418), (46, 404, "c"), (30, 410), (20, 350)]
    petal = shape(side, "url(#q24p)", LINE, 2)
    for line in ([(20, 268), (70, 310), (106, 384)], [(16, 270), (50, 330), (70, 404)], [(22, 266), (84, 300), (112, 354)], [(12, 274), (32, 340), (40, 398)]):
        petal += sliver(line, FOLD, 3.4, opacity=0.6)
    skirt += petal + flipped(petal) + sliver([(-44, 276), (-84, 304), (-104, 346)], "ffffff", 6, opacity=0.6)
    front = [(0, 262), (20, 262, "c"), (46, 320), (54, 380), (42, 412), (26, 406, "c"), (12, 424), (0, 412, "c")]
    skirt += shape(both(front), "url(#q24p)", LINE, 2) + "".join(sliver(l, FOLD, 3.4, opacity=0.6) for l in ([(-8, 272), (-26, 340), (-32, 402)], [(0, 274), (2, 340), (-2, 404)], [(8, 272), (28, 336), (36, 396)])) + sliver([(-14, 290), (-36, 340), (-42, 384)], "ffffff", 6, opacity=0.6)
    for i in range(13):
        a = math.radians(-66 + 11 * i)
        x, y = math.sin(a) * (44 + i % 2 * 8), 262 + math.cos(a) * (34 + i % 2 * 10)
        skirt += stroke([(math.sin(a) * 14, 264), (x, y)], "5c4478", 1.2) + circle(x, y, 2.6, "ffe48a", "9a7040", 0.9)
    neck = [(0, 216), (12, 212), (22, 204), (25, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck, "{trim}", LINE) + both_sides(sliver([(31, 222), (27, 242), (22, 258)], "{main+30}", 6) + sliver([(12, 226), (13, 244), (10, 260)], "{main+50}", 4)) + lace([(24, 192), (20, 204), (10, 212), (0, 215), (-10, 212), (-20, 204), (-24, 192)], 6, holes=False)
    top += shape(both([(0, 258), (25.8, 255.5, "c"), (26.6, 267, "c"), (0, 271)]), "cfe0a0", "6f8a56", 1.7) + "".join(stroke([(x, 259), (x * 1.03, 269)], "6f8a56", 1.2) for x in (-20, -12, -4, 4, 12, 20)) + bow(0, 216, 0.8, ACCENT)
    wide = [(31, 193), (42, 190.5), (55, 201), (64, 228), (74, 262), (84, 292, "c"), (72, 304), (58, 302), (44, 290, "c"), (44, 256), (38, 222)]
    sleeves = lace([(84, 292), (72, 303), (58, 301), (44, 290)], 6.5, holes=False) + shape(wide, "{trim}", LINE, 1.9, opacity=0.94)
    sleeves += sliver([(46, 204), (56, 246), (64, 298)], "{main+40}", 5) + sliver([(42, 214), (49, 250), (52, 294)], "{main+50}", 4) + "".join(glint(x, y, 4, "{accent}") for x, y in ((58, 226), (66, 264), (50, 270)))
    return skirt, top, sleeve_defs() + both_sides(sleeves), dream


def dream_hair():
    """It curls up as if it slept."""
    half = [(0, 40), (40, 48), (64, 84), (68, 120), (64, 160), (68, 200), (54, 236), (0, 230)]
    out = ""
    for line, wide in (([(58, 120), (70, 160), (72, 200)] + swirl(94, 226, 22, 1.2, 190, -1), 15), ([(46, 150), (50, 200), (46, 250)] + swirl(68, 284, 20, 1.2, 200, -1), 14), ([(60, 100), (84, 122)] + swirl(94, 152, 20, 1.25, 262, 1), 13)):
        out += stroke(line, HAIR_LINE, wide + 3.6) + stroke(line, HAIR, wide) + stroke([(x - 1.5, y - 3) for x, y in line], LIGHT, 2.6, opacity=0.6)
    locks = pair(lock([(54, 84, 4), (60, 112, 8), (58, 144, 8), (64, 176, 6), (56, 202, 0.5)]))
    return locks + fringe_soft(), pair(out) + back(half, [[(52, 170), (52, 200), (44, 228)]])


def nightcap():
    hat = [(-60, 68, "c"), (-56, 38), (-36, 14), (-4, 0), (32, -2), (64, 10), (86, 38), (92, 78), (86, 116, "c"), (78, 86), (68, 62), (56, 50, "c"), (60, 68, "c"), (28, 56), (0, 53), (-28, 56)]
    out = defs("toushi") + shape(hat, "url(#toushi)", LINE, 2)
    for stripe in ([(-32, 14), (-18, 32), (-14, 54)], [(0, 0), (10, 26), (12, 53)], [(32, -1), (36, 24), (36, 57)], [(62, 9), (60, 28), (54, 48)], [(84, 36), (76, 46), (67, 60)], [(92, 72), (86, 76), (78, 86)]):
        out += stroke(stripe, "{main+52}", 7, opacity=0.8).replace(' stroke-linecap="round"', "")
    out += sliver([(-46, 40), (-30, 20), (-8, 8)], "ffffff", 5, opacity=0.5) + stroke([(56, 50), (44, 40), (30, 38)], LINE, 1.3, opacity=0.5)
    rim = [(62, 74), (32, 61), (0, 57), (-32, 61), (-62, 74)]
    out += lace(rim, 10, ACCENT, ACCENT_LINE, False) + stroke(rim, ACCENT_LINE, 8) + stroke(rim, "{accent+45}", 5)
    return out + starry(86, 122, 12, "ffe48a", "b98e46", 1.6, 12) + poppy_bloom(-42, 56, 17, 12, "accent")


def pillow():
    """For naps on the way."""
    soft = [(-110, 374, "c"), (-82, 382), (-54, 374, "c"), (-60, 398), (-54, 422, "c"), (-82, 415), (-110, 422, "c"), (-104, 398)]
    out = defs("bao") + stroke([(-100, 382), (-92, 352), (-81, 340), (-72, 352), (-64, 382)], ACCENT_LINE, 4.4) + stroke([(-100, 382), (-92, 352), (-81, 340), (-72, 352), (-64, 382)], ACCENT, 2.4)
    out += shape(soft, "url(#baot)", LINE, 2) + "".join(circle(x, y, 4, ACCENT, ACCENT_LINE, 1.2) for x in (-110, -54) for y in (374, 422))
    return out + stroke([(-98, 396), (-93, 400), (-88, 396)], LINE, 1.8) + stroke([(-76, 396), (-71, 400), (-66, 396)], LINE, 1.8) + stroke([(-85, 405), (-82, 407), (-79, 405)], LINE, 1.4) + ellipse(-98, 405, 4, 2.4, "ffb3c4", opacity=0.8) + ellipse(-66, 405, 4, 2.4, "ffb3c4", opacity=0.8)


# ---------------------------------------------------------------- fairy bell


def little_bell(x, y, r, turn=0):
    return at(x, y, circle(0, r * 0.82, r * 0.28, GOLD_LINE) + shape([(-r * 0.2, -r * 0.9), (r * 0.2, -r * 0.9), (r * 0.56, -r * 0.3), (r * 0.62, r * 0.3), (r * 0.94, r * 0.72, "c"), (-r * 0.94, r * 0.72, "c"), (-r * 0.62, r * 0.3), (-r * 0.56, -r * 0.3)], GOLD, GOLD_LINE, 1.3) +
              stroke([(-r * 0.3, -r * 0.3), (-r * 0.4, r * 0.3)], GOLD_LIGHT, 1.2), turn)


def bellflower(length, wide, lobes, fill, line, width=2):
    """It hangs from (0, 0) and opens in five tips, three of which one sees."""
    edge = [(wide * 0.26, 0, "c"), (wide * 0.5, length * 0.12), (wide * 0.62, length * 0.4), (wide * 0.72, length * 0.66), (wide, length * 0.9, "c")]
    hem = [(wide * 0.66, length * 0.86), (wide * 0.42, length * 0.8, "c"), (wide * 0.22, length * 0.92), (0, length, "c")]
    out = shape(both([(0, 0)] + edge + hem) if lobes else both([(0, 0)] + edge), fill, line, width)
    return out


def fairy_bell():
    """A single bellflower, with a fairy for its clapper."""
    wings = "<defs>" + fade("q30", (0, "ffffff", 0.9), (0.5, "{main+45}", 0.8), (1, "{bloom}", 0.75)) + "</defs>"
    upper = [(8, 226, "c"), (44, 176), (92, 140), (130, 136), (136, 164), (112, 206), (64, 236), (20, 242)]
    lower = [(10, 244, "c"), (56, 244), (100, 258), (120, 288), (104, 310), (66, 300), (30, 272)]
    wings += both_sides(shape(lower, "url(#q30)", LINE, 1.8) + shape(upper, "url(#q30)", LINE, 1.8) + stroke([(14, 232), (66, 188), (128, 146)], LINE, 1.1, opacity=0.55) + stroke([(40, 208), (76, 206), (118, 188)], LINE, 1, opacity=0.45) + stroke([(66, 186), (88, 160), (100, 142)], LINE, 1, opacity=0.45) +
                        stroke([(16, 248), (66, 266), (108, 296)], LINE, 1, opacity=0.5) + glint(108, 160, 7) + glint(92, 276, 5))
    skirt = skirt_defs()
    skirt += at(0, 256, both_sides(shape([(10, 40), (60, 150, "c"), (64, 196, "c"), (30, 152)], "{main-24}", LINE, 1.8)))
    skirt += at(0, 256, bellflower(162, 98, True, "url(#q24)", LINE))
    for line in ([(10, 264), (30, 320), (62, 404)], [(20, 262), (56, 310), (92, 398)]):
        skirt += both_sides(sliver(line, FOLD, 4.4, opacity=0.65))
    skirt += sliver([(0, 270), (1, 340), (0, 410)], FOLD, 4.4, opacity=0.65) + sliver([(-30, 278), (-52, 318), (-64, 368)], GLEAM, 8, opacity=0.7) + sliver([(-10, 290), (-16, 330), (-18, 376)], GLEAM, 5, opacity=0.55)
    hem = [(98, 402, "c"), (65, 394), (41, 384, "c"), (22, 403), (0, 418, "c")]
    skirt += stroke(hem + mirror(hem)[1:], "{bloom-52}", 4.6) + stroke(hem + mirror(hem)[1:], "{bloom}", 2.6)
    skirt += both_sides(little_bell(99, 410, 8, -10) + little_bell(62, 458, 7)) + little_bell(0, 427, 8)
    top = top_defs() + bodice([(0, 218), (8, 213), (20, 209), (33, 213), (38.5, 217, "c")]) + darts()
    blade = [(0, 0, "c"), (6, 8), (6.6, 20), (0, 34, "c"), (-6.6, 20), (-6, 8)]
    for x in (-24, 24, -12, 12, 0):
        top += at(x, 262, shape(blade, "a6d98a", "4f7f3e", 1.5) + sliver([(0, 5), (0, 28)], "6fa858", 1.8), -x * 1.6, 0.95)
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 266, "c"), (0, 269.5)]), "a6d98a", "4f7f3e", 1.6) + both_sides(stroke([(30, 212), (25.5, 197), (23.5, 189)], "4f7f3e", 4.2) + stroke([(30, 212), (25.5, 197), (23.5, 189)], "a6d98a", 2.4)) + little_bell(0, 228, 7)
    cup = at(43, 194, bellflower(42, 26, True, "url(#q26)", LINE, 1.8) + sliver([(-6, 6), (-12, 18), (-15, 30)], GLEAM, 3, opacity=0.7) + sliver([(4, 6), (8, 18), (10, 32)], FOLD, 2.4, opacity=0.6), -14)
    return skirt, top, sleeve_defs() + both_sides(little_bell(54, 238, 5, -14) + cup), wings


def fairy_hair():
    """Short and tousled, as the wind leaves it."""
    half = [(0, 40), (42, 48), (66, 82), (74, 104, "c"), (68, 112), (76, 132, "c"), (66, 134), (70, 152, "c"), (56, 148), (50, 164, "c"), (40, 154), (0, 156)]
    tuft = pair(lock([(52, 74, 5), (64, 92, 9), (68, 116, 7), (82, 128, 0.5)]) + lock([(54, 88, 4), (60, 112, 7), (60, 134, 6), (70, 152, 0.5)]) + lock([(52, 96, 3), (52, 116, 4.5), (51, 134, 3.5), (46, 152, 0.5)]))
    return tuft + fringe_swept(), back(half)


def bell_wreath():
    """Pointed ears, and a wreath that rings whenever she nods."""
    ear = [(50, 112, "c"), (62, 98), (78, 92), (91, 78, "c"), (90, 102), (78, 121), (60, 130, "c")]
    out = both_sides(shape(ear, "ffe9dc", "c98a76", 1.8) + sliver([(60, 114), (76, 104), (90, 88)], "f7c5ae", 5)) + stroke(CROWN, "4f7f3e", 3.6)
    for i in range(13):
        (x, y), turn = along(CROWN, (i + 0.5) / 13)
        out += leaf(x, y + 2, turn + (-42 if i % 2 else 36), 0.86)
    for side in (1, -1):
        for stem, r in (([(0, 44), (12, 14), (34, 4), (48, 18)], 1.0), ([(14, 44), (34, 26), (58, 24), (70, 42)], 0.84)):
            line = [(side * x, y) for x, y in stem]
            out += stroke(line, "4f7f3e", 3.4) + stroke(line, "a6d98a", 1.6)
            x, y = line[-1]
            out += at(x, y, bellflower(30, 16, True, MAIN, LINE, 1.6) + sliver([(-4, 5), (-7, 14), (-8, 22)], GLEAM, 2.8) + circle(0, 34, 3, GOLD, GOLD_LINE, 1), -side * 8, r)
    out += stroke([(0, 44), (-2, 12), (0, -16)], "4f7f3e", 3.4) + at(0, -22, bellflower(36, 19, True, MAIN, LINE, 1.7) + sliver([(-5, 6), (-8, 16), (-10, 26)], GLEAM, 3.2) + circle(0, 40, 3.4, GOLD, GOLD_LINE, 1))
    return out + little_bell(0, 50, 8) + both_sides(little_bell(22, 54, 6) + little_bell(40, 63, 5.4))


# ---------------------------------------------------------------- queen of the night


def blades(r, count, turn, fill, line, width=1.5, inner=0.3, broad=0.6):
    """A ring of pointed petals, as one shape with lines between them."""
    edge, seams = [], ""
    for i in range(count):
        for t, far, corner in ((0, inner + 0.16, 1), (0.5 - broad / 2, 0.74, 0), (0.5, 1, 1), (0.5 + broad / 2, 0.74, 0)):
            a = math.radians(turn + 360 * (i + t) / count)
            edge.append((math.sin(a) * r * far, -math.cos(a) * r * far) + (("c",) if corner else ()))
        seams += "M" + xy(edge[-4]) + "L" + xy((edge[-4][0] * 0.4, edge[-4][1] * 0.4))
    return shape(edge, fill, line, width) + raw(seams, None, line, width * 0.7, opacity=0.6)


def night_bloom(x, y, r, turn=0, name=None):
    """The flower that opens for one night."""
    line = "8d86b8"
    out = blades(r, 13, 0, "dcd2ee", line, 1.6, 0.36, 0.62) + blades(r * 0.86, 10, 10, "f6f2ff", line, 1.6, 0.4, 0.74) + blades(r * 0.62, 8, 30, "ffffff", line, 1.4, 0.44, 0.8)
    if r > 30:
        for i in range(11):
            a = math.radians(10 + 360 * (i + 0.5) / 11)
            out += sliver([(math.sin(a) * r * 0.5, -math.cos(a) * r * 0.5), (math.sin(a) * r * 0.64, -math.cos(a) * r * 0.64), (math.sin(a) * r * 0.8, -math.cos(a) * r * 0.8)], "c4badf", r * 0.024)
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
    night = "<defs>" + fade("q30", (0, "{main+10}"), (0.5, "{main-20}"), (1, "{main-45}")) + "</defs>"
    wide = [(0, 186), (34, 190), (62, 204), (88, 260), (112, 350), (130, 460), (137, 560), (128, 600, "c"), (110, 588), (96, 612, "c"), (76, 598), (56, 616, "c"), (0, 604)]
    night += shape(both(wide), "url(#q30)", LINE, 2.2)
    collar = [(12, 200, "c"), (30, 176), (58, 140), (88, 124, "c"), (86, 160), (70, 200), (44, 224)]
    night += both_sides(shape(collar, "{main-10}", LINE, 2) + stroke([(58, 142), (87, 126), (85, 160), (70, 198)], "{accent-30}", 2.4) + sliver([(80, 250), (104, 350), (122, 480)], "{main+34}", 5, opacity=0.5))
    for x, y, r in ((94, 300, 5), (108, 372, 4), (98, 430, 6), (122, 470, 4), (114, 530, 6), (84, 256, 3.4), (128, 566, 3.6)):
        night += both_sides(glint(x, y, r, "fff6cc"))
    cloth = Cloth([(262, 24.5), (286, 36), (320, 45), (420, 62), (520, 80), (606, 94)], 9)
    skirt = skirt_defs(fade("q24n", (0, "{main+26}"), (1, "{main-6}"))) + shape(cloth.outline(5, 3.5), "url(#q24n)", LINE, 2) + cloth.folds((-0.7, -0.2, 0.3, 0.75), width=6)
    skirt += night_bloom(0, 468, 126, 6) + "".join(glint(x, y, r, "fff6cc") for x, y, r in ((-14, 300, 5), (18, 322, 4), (-30, 336, 3.4), (34, 292, 3)))
    moth = [(0, 0, "c"), (7, -9), (16, -9, "c"), (13, 0), (9, 5, "c"), (5, 9), (0, 3, "c")]
    for x, y, turn, size in ((-70, 372, -30, 1), (84, 350, 24, 0.9), (96, 556, 10, 0.8)):
        skirt += at(x, y, both_sides(shape(moth, "fff3c4", "a98e56", 1.3)) + ellipse(0, 1, 1.8, 6, "d9c08a", "a98e56", 0.9), turn, size)
    neck = [(0, 218), (6, 208), (14, 197), (18, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck) + darts() + stroke([(18, 189), (14, 198), (6, 209), (0, 219), (-6, 209), (-14, 198), (-18, 189)], "8d86b8", 5) + stroke([(18, 189), (14, 198), (6, 209), (0, 219), (-6, 209), (-14, 198), (-18, 189)], "ffffff", 2.8)
    top += shape(both([(0, 257), (25.8, 255, "c"), (26.6, 266, "c"), (12, 272), (0, 288, "c")]), "{accent}", ACCENT_LINE, 1.7) + night_bloom(0, 262, 13)
    sleeves = along_arm(0, 7, 1.8) + "".join(glint(x, y, r, "fff6cc") for x, y, r in ((52, 236, 4), (58, 262, 3), (66, 290, 4)))
    sleeves += night_bloom(72, 316, 13) + night_bloom(42, 202, 18, 20)
    return skirt, top, sleeve_defs() + both_sides(sleeves), night


def queen_hair():
    """Loops as high as her rank, the rest down to her knees."""
    half = [(0, 40), (40, 48), (63, 84), (66, 130), (64, 190), (70, 260), (76, 330), (70, 380, "c"), (36, 366), (0, 380)]
    loops = ""
    for line, wide in (([(28, 52), (44, 18), (74, 12), (88, 34), (72, 58), (50, 62)], 12), ([(40, 66), (70, 52), (96, 62), (98, 86), (76, 96), (56, 84)], 11)):
        loops += stroke(line, HAIR_LINE, wide + 3.6) + stroke(line, HAIR, wide) + stroke([(x, y - 2.6) for x, y in line], LIGHT, 2.4, opacity=0.6)
    locks = pair(lock([(55, 88, 4), (58, 114, 7), (56, 150, 7), (58, 196, 6), (54, 240, 0.5)])) + fringe_parted()
    return locks + pair(circle(52, 64, 4.4, "ffffff", "8d86b8", 1.2) + circle(62, 74, 3.4, "ffffff", "8d86b8", 1.1)), pair(loops) + back(half, [[(52, 170), (54, 260), (58, 366)], [(34, 180), (36, 270), (36, 360)]]) + pair(sliver([(58, 190), (63, 250), (67, 330)], LIGHT, 5, opacity=0.5))


def queen_crown():
    silver = ("ffffff", "dcd8f2", "a9a2d4")
    out = "<defs>" + fade("toushi", *silver) + "</defs>"
    half = [(0, -22, "c"), (4, 6), (12, 20, "c"), (18, -6, "c"), (22, 18), (30, 30, "c"), (40, 10, "c"), (40, 34), (46, 52, "c"), (24, 46), (0, 43)]
    out += shape(both(half), "url(#toushi)", "6f68a8", 1.9) + "".join(circle(x, y, r, "fff3b8", "a98e56", 1.1) for x, y, r in ((0, -24, 3.6), (18, -8, 3), (-18, -8, 3), (40, 8, 2.8), (-40, 8, 2.8)))
    return out + stroke([(-44, 50), (-24, 43), (0, 40), (24, 43), (44, 50)], "ffffff", 2) + night_bloom(0, 38, 24) + both_sides(night_bloom(34, 48, 12, 10))


# ---------------------------------------------------------------- laurel


def joined(shapes, fill, line=None, width=1.6, **more):
    """Many closed shapes as one: what a tree has a hundred of."""
    return raw("".join(path(points, True) for points in shapes), fill, line, width, **more)


def placed(points, x, y, turn, size=1.0):
    """A shape's points, turned and moved."""
    c, s = math.cos(math.radians(turn)) * size, math.sin(math.radians(turn)) * size
    return [(x + p[0] * c - p[1] * s, y + p[0] * s + p[1] * c) + tuple(p[2:]) for p in points]


def branch(line, count, size, start=0.03, end=0.97, angle=38):
    """Leaves on both sides of a twig and one at its tip, green, with gold on the veins."""
    blade = [(0, 0, "c"), (0.22, -0.3), (0.2, -0.68), (0, -1, "c"), (-0.2, -0.68), (-0.22, -0.3)]
    leaves, veins, berries = ([], []), "", ""
    for i in range(count):
        (x, y), turn = along(line, start + (end - start) * i / (count - 1))
        grown = size * (1 - 0.35 * i / count)
        for side in (1, -1) if i < count - 1 else (0,):
            t = turn + 90 + side * angle
            leaves[side == 1].append(placed(blade, x, y, t, grown))
            a, b = placed([(0, -0.12), (0, -0.8)], x, y, t, grown)
            veins += "M" + xy(a) + "L" + xy(b)
        if i % 3 == 1:
            berries += circle(x, y, size * 0.11, GOLD, GOLD_LINE, 1)
    return (stroke(line, "5f7f3a", 4) + stroke(line, "a9c86a", 1.8) + joined(leaves[0], "{accent+8}", "{accent-55}") + joined(leaves[1], "{accent+36}", "{accent-55}") + raw(veins, None, "{accent-40}", 1, opacity=0.7) + berries)


def meander(cloth, v, wide, tone, width=2):
    """The Greeks' endless line, along a skirt."""
    count, out = 9, ""
    for i in range(count):
        u = -0.86 + 1.72 * i / (count - 1)
        x, y = cloth.at(u, v)
        w = wide
        points = [(-w, w), (-w, -w), (w, -w), (w, w * 0.5), (-w * 0.2, w * 0.5), (-w * 0.2, -w * 0.25)]
        out += "M" + "L".join(xy((x + a, y + b)) for a, b in points)
    return raw(out, None, tone, width)


def laurel():
    """A victor's wreath as tall as she is."""
    wreath_ = [(6, 600), (56, 586), (94, 540), (110, 460), (112, 376), (104, 296), (90, 226), (68, 168), (56, 146)]
    tall = both_sides(branch(wreath_, 15, 38))
    cloth = Cloth([(262, 24.5), (286, 37), (330, 44), (420, 52), (520, 60), (602, 72)], 8)
    skirt = skirt_defs() + shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2) + cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), width=5.5)
    skirt += cloth.band(0.9, 0.985, "{accent}", ACCENT_LINE, 6, 3) + meander(cloth, 0.945, 5.4, GOLD_LIGHT)
    over = [(0, 262), (24.5, 262, "c"), (42, 300), (54, 352), (60, 396, "c"), (42, 378, "c"), (36, 414, "c"), (20, 390, "c"), (13, 424, "c"), (0, 400, "c")]
    skirt += shape(both(over), "{main+30}", LINE, 1.9)
    for line in ([(4, 270), (8, 330), (6, 404)], [(10, 268), (20, 330), (22, 406)], [(16, 266), (32, 324), (40, 394)], [(20, 266), (42, 324), (54, 380)]):
        skirt += both_sides(sliver(line, FOLD, 4, opacity=0.65))
    edge = [(60, 396, "c"), (42, 378, "c"), (36, 414, "c"), (20, 390, "c"), (13, 424, "c"), (0, 400, "c")]
    skirt += stroke(edge + mirror(edge)[1:], GOLD_LINE, 4.4) + stroke(edge + mirror(edge)[1:], GOLD, 2.4)
    neck = [(0, 218), (10, 211), (22, 198), (28, 190, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck)
    for line in ([(30, 196), (20, 222), (4, 244)], [(34, 204), (26, 230), (8, 252)], [(26, 192), (14, 214), (2, 234)]):
        top += both_sides(sliver(line, FOLD, 3.6, opacity=0.7))
    for a, b in (((-33, 220), (25, 262)), ((33, 220), (-25, 262))):
        top += stroke([a, lerp(a, b, 0.5), b], GOLD_LINE, 4.6) + stroke([a, lerp(a, b, 0.5), b], GOLD, 2.6)
    top += shape(both([(0, 259), (25.6, 256.5, "c"), (26.4, 268, "c"), (0, 272)]), GOLD, GOLD_LINE, 1.7) + stroke([(-22, 262), (0, 265), (22, 262)], GOLD_LIGHT, 1.4) + circle(0, 241, 5, "{accent}", ACCENT_LINE, 1.5) + circle(-1.4, 239.6, 1.4, "ffffff")
    drape = [(30, 194), (42, 190.5), (54, 202), (62, 226), (66, 252, "c"), (56, 258), (44, 250, "c"), (38, 228)]
    sleeves = shape(drape, "url(#q26)", LINE, 1.9) + sliver([(42, 200), (52, 226), (58, 252)], FOLD, 4, opacity=0.65) + sliver([(38, 204), (44, 228), (48, 248)], FOLD, 3.4, opacity=0.6)
    sleeves += stroke([(66, 251), (56, 257), (44, 249)], GOLD_LINE, 4.4) + stroke([(66, 251), (56, 257), (44, 249)], GOLD, 2.4) + "".join(circle(x, y, 3.4, GOLD, GOLD_LINE, 1.2) for x, y in ((40, 193), (52, 203), (59, 219)))
    band = [(61.6, 303), (70, 307), (79, 300)]
    return skirt, top, sleeve_defs() + both_sides(sleeves + stroke(band, GOLD_LINE, 7) + stroke(band, GOLD, 4.6) + stroke(band, GOLD_LIGHT, 1.2)), tall


def laurel_hair():
    """Put up with ribbons, as on an old vase."""
    half = [(0, 40), (40, 48), (61, 84), (62, 116), (52, 142), (36, 156), (0, 158)]
    knot = shape([(36, 62), (58, 36), (88, 36), (104, 56), (98, 80), (74, 92), (50, 84)], "url(#lock)", HAIR_LINE, 2) + sliver([(48, 74), (72, 50), (96, 58)], SHADE, 3) + sliver([(56, 82), (80, 66), (98, 74)], SHADE, 2.6) + sliver([(52, 52), (70, 42), (88, 44)], LIGHT, 5, opacity=0.6)
    for t in ([(66, 36), (74, 62), (70, 92)], [(84, 36), (92, 60), (86, 86)]):
        knot += stroke(t, GOLD_LINE, 4.2) + stroke(t, GOLD, 2.2)
    curl = lock([(96, 70, 5), (108, 92, 7), (102, 116, 7), (112, 138, 5), (104, 156, 0.5)]) + lock([(84, 80, 4), (92, 104, 6), (86, 126, 5), (94, 146, 0.5)])
    ringlets = pair(lock([(55, 90, 4), (60, 114, 6), (55, 138, 6), (62, 162, 5), (55, 188, 4), (60, 206, 0.5)]))
    return ringlets + fringe_parted(), curl + knot + back(half)


def laurel_crown():
    out = ""
    for turn, tone, size in ((-1, "{accent+8}", 1), (1, "{accent+8}", 1)):
        line = [(turn * 58, 86), (turn * 50, 60), (turn * 31, 44), (turn * 6, 37)]
        out += branch(line, 7, 26, 0.02, 1, 34)
    return out + shape(star(9, 4), GOLD, GOLD_LINE, 1.5, transform="translate(0 40)")


def panpipes():
    """Seven reeds, cut by a shepherd."""
    out = ""
    for i in range(7):
        x, low = 60 + i * 8.6, 352 - i * 6.4
        out += shape([(x, 292, "c"), (x + 8, 292, "c"), (x + 8, low), (x + 4, low + 3), (x, low)], "e8c98a" if i % 2 else "f2dba6", "8a6a3c", 1.6) + ellipse(x + 4, 292, 3.6, 1.8, "a9824c", "8a6a3c", 1)
    for y in (304, 318):
        out += flat([(58, y), (122, y - 2), (122, y + 5), (58, y + 7)], "{accent}", ACCENT_LINE, 1.5)
    return out + at(90, 311, bow(0, 0, 0.7, ACCENT))


# ---------------------------------------------------------------- dream daisy


def daisy_bloom(x, y, r, count=13, heart=0.3, turn=0, tone="ffffff", line="{main-45}"):
    edge, seams = [], ""
    for i in range(count):
        for t, far, corner in ((0, 0.56, 1), (0.16, 0.92, 0), (0.5, 1, 0), (0.84, 0.92, 0)):
            a = math.radians(turn + 360 * (i + t) / count)
            edge.append((math.sin(a) * r * far, -math.cos(a) * r * far) + (("c",) if corner else ()))
        seams += "M" + xy(edge[-4]) + "L" + xy((edge[-4][0] * 0.4, edge[-4][1] * 0.4))
    out = shape(edge, tone, line, 1.7) + raw(seams, None, line, 1.1, opacity=0.7)
    return at(x, y, out + circle(0, 0, r * heart, "ffd04e", "b9822c", 1.5) + sliver([(-r * heart * 0.6, r * heart * 0.1), (-r * heart * 0.4, -r * heart * 0.5), (r * heart * 0.2, -r * heart * 0.66)], "fff3b0", r * heart * 0.24))


def dream_daisy():
    """A daisy as wide as the sky in which she sleeps."""
    sky = "<defs>" + fade("q30", "ffffff", "f6f0ff", "{main+20}") + "</defs>" + daisy_bloom(0, 262, 136, 17, 0.4, 4, "url(#q30)")
    for i in range(17):
        a = math.radians(4 + 360 * (i + 0.5) / 17)
        sky += sliver([(math.sin(a) * 66, 262 - math.cos(a) * 66), (math.sin(a) * 92, 262 - math.cos(a) * 92), (math.sin(a) * 122, 262 - math.cos(a) * 122)], "{main-8}", 3.4, opacity=0.6)
    under = Cloth([(262, 24.5), (290, 40), (360, 58), (460, 80), (540, 98), (600, 114)], 8)
    skirt = skirt_defs(fade("q24v", (0, "{main+20}"), (0.6, "{main}"), (1, "{main-20}"))) + shape(under.outline(6, 4), "url(#q24v)", LINE, 2) + under.folds((-0.78, -0.4, 0, 0.4, 0.78), width=7)
    skirt += "".join(glint(x, y, r, "fff6cc") for x, y, r in ((-14, 420, 6), (26, 452, 5), (-44, 470, 5), (54, 500, 6), (4, 500, 4), (-30, 516, 4), (34, 398, 4)))
    moon_ = shape(crescent(6, 466, 17, -30, 0.82, 0.42), "fff0a8", "b98e46", 1.5)
    skirt += moon_
    for x, y, r in ((-86, 574, 27), (86, 574, 27), (-46, 582, 30), (46, 582, 30), (0, 584, 32)):
        skirt += daisy_bloom(x, y, r, 12, 0.32, x)
    veil = [(0, 262), (24.5, 262, "c"), (50, 296), (66, 346), (74, 392, "c"), (58, 384), (44, 398, "c"), (30, 384), (14, 398, "c"), (0, 388)]
    skirt += shape(both(veil), "ffffff", "{main-40}", 1.8, opacity=0.88)
    for line in ([(4, 270), (8, 330), (8, 386)], [(12, 268), (28, 330), (36, 386)], [(18, 266), (48, 324), (66, 378)]):
        skirt += both_sides(sliver(line, "{main+10}", 4.4, opacity=0.8))
    top = top_defs() + bodice([(0, 218), (10, 212), (22, 209), (33, 213), (38.5, 217, "c")], "ffffff", "{main-45}") + both_sides(sliver([(31, 222), (27, 242), (22, 258)], "{main+10}", 6) + sliver([(14, 224), (14, 244), (10, 260)], "{main+30}", 4))
    top += lace([(38, 214), (22, 208), (0, 217), (-22, 208), (-38, 214)], 7, "{main+20}", LINE, False) + both_sides(stroke([(28, 210), (24.5, 198), (23, 189)], LINE, 4) + stroke([(28, 210), (24.5, 198), (23, 189)], "{main+20}", 2.2))
    top += sash("url(#q19)", LINE, 261, 9) + daisy_bloom(0, 267, 14, 10, 0.34)
    sleeve = [(35, 202), (50, 197), (64, 208), (76, 236), (88, 262, "c"), (74, 264), (64, 274, "c"), (54, 258), (44, 256, "c"), (38, 226)]
    sleeves = shape(sleeve, "ffffff", "{main-45}", 1.8, opacity=0.9) + sliver([(44, 204), (58, 230), (66, 266)], "{main+10}", 4.4, opacity=0.8) + sliver([(52, 202), (68, 226), (80, 256)], "{main+10}", 3.4, opacity=0.8)
    return skirt, top, sleeve_defs() + both_sides(sleeves + daisy_bloom(41, 203, 9, 9, 0.36)), sky


def daisy_dreams():
    """Very long, in two loose plaits, feathers at their ends."""
    def feather(x, y, turn):
        return at(x, y, shape([(0, 0, "c"), (5, 10), (4.4, 24), (0, 36, "c"), (-4.4, 24), (-5, 10)], "ffffff", "{hair-50}", 1.4) + stroke([(0, 2), (0, 32)], "{hair-30}", 1.1), turn)
    half = [(0, 40), (40, 48), (63, 84), (68, 122), (64, 156), (46, 178), (0, 182)]
    plait = braid([(64, 152), (74, 180), (70, 210), (76, 238)], 12)
    ends = feather(78, 250, 16) + feather(74, 250, -14) + feather(76, 252, 1)
    front = pair(ends + plait + circle(76, 242, 4, "ffd04e", "b9822c", 1.2)) + side_locks(166, 8)
    return front + fringe_soft(), back(half, [[(58, 120), (56, 150), (42, 172)]])


def sleep_mask():
    """Pushed up, for she is awake."""
    out = defs("toushi") + stroke([(-60, 82), (-48, 66), (48, 66), (60, 82)], LINE, 8) + stroke([(-60, 82), (-48, 66), (48, 66), (60, 82)], MAIN, 5)
    mask = [(0, 50), (22, 46), (42, 52), (50, 66), (44, 80), (26, 86), (10, 82), (0, 74, "c")]
    out += shape(both(mask), "url(#toushit)", LINE, 2) + both_sides(stroke([(3, 50), (22, 50), (39, 55), (46, 66), (41, 76), (26, 81.5), (12, 78)], "{accent}", 1.6)) + both_sides(ellipse(42, 74, 4, 2.2, "ffb3c4", opacity=0.8))
    for x in (-25, 25):
        out += stroke([(x - 11, 66), (x, 73), (x + 11, 66)], LINE, 2.6) + "".join(stroke([(x + a, 70 - abs(a) * 0.2), (x + a * 1.5, 76.5 - abs(a) * 0.3)], LINE, 1.9) for a in (-7, 0, 7))
    return out + daisy_bloom(0, 38, 23, 12, 0.32) + daisy_bloom(-28, 44, 14, 10, 0.34, 10) + daisy_bloom(28, 44, 14, 10, 0.34, 20) + daisy_bloom(-48, 56, 10, 9, 0.36) + daisy_bloom(48, 56, 10, 9, 0.36)


def dreamcatcher():
    out = stroke([(80, 350), (84, 336)], GOLD_LINE, 2) + circle(88, 312, 25, "{main+50}", GOLD_LINE, 6, fill_opacity=0.5).replace("fill-opacity", "fill-opacity") + circle(88, 312, 25, None, GOLD, 3.4)
    web = [(88 + 22 * math.cos(math.pi * i * 3 / 4 + 0.4), 312 + 22 * math.sin(math.pi * i * 3 / 4 + 0.4)) for i in range(8)]
    out += flat(web, "none", "a58ad0", 1.1) + daisy_bloom(88, 312, 11, 10, 0.36)
    for x, y in ((70, 332), (88, 339), (106, 332)):
        out += stroke([(x, y), (x, y + 10)], GOLD_LINE, 1.2) + circle(x, y + 7, 2.4, "{main}", LINE, 0.9)
        out += shape([(x, y + 10, "c"), (x + 5, y + 20), (x + 4, y + 32), (x, y + 42, "c"), (x - 4, y + 32), (x - 5, y + 20)], "ffffff", LINE, 1.3) + stroke([(x, y + 12), (x, y + 38)], "{main-20}", 1.1)
    return out


# ---------------------------------------------------------------- secret garden

IVY = [(0, 2, "c"), (3, -1), (9, 1, "c"), (6, -5), (8, -10, "c"), (3, -9), (0, -15, "c"), (-3, -9), (-8, -10, "c"), (-6, -5), (-9, 1, "c"), (-3, -1)]
BRICK, BRICK_LINE = ("d99a80", "cf8a72", "e2ab8f", "c98470"), "8e5446"


def ivy(places, tone="6fb060", line="38693f"):
    """Leaves (x, y, turn, size), all as one shape."""
    return raw("".join("M" + "L".join(xy(p) for p in placed(IVY, *place)) + "z" for place in places), tone, line, 1.3)


def big_rose(x, y, r, turn=0, word="accent"):
    """A rose of the old kind: round, and full to the brim."""
    line = "{%s-55}" % word
    out = ruffle(r, 5, 0, "{%s-6}" % word, line, 1.7) + ruffle(r * 0.78, 5, 36, "{%s+16}" % word, line, 1.4) + circle(0, 0, r * 0.5, "{%s+34}" % word, line, 1.3)
    coil = [(math.cos(i * 1.1) * r * (0.44 - 0.053 * i), math.sin(i * 1.1) * r * (0.44 - 0.053 * i)) for i in range(8)]
    if r <= 12:
        return at(x, y, out + stroke(coil, line, 0.9), turn)
    return at(x, y, out + stroke(coil, line, max(0.9, r * 0.055)) + sliver([(-r * 0.8, -r * 0.1), (-r * 0.62, -r * 0.54), (-r * 0.16, -r * 0.8)], "ffffff", r * 0.1, opacity=0.55), turn)


def secret_garden():
    """A wall, a hedge over it, and a door that stands ajar."""
    skirt = skirt_defs(fade("q24w", "e8b49a", "d99a80") + fade("q24l", "fffbe0", "fff0a8", "c4e59a") + fade("q24h", "7cba68", "4f9458"))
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
    skirt += "".join(flat(b, BRICK[i % 4], opacity=0.8) for i, b in enumerate(tinted) if max(p[0] for p in b) < 70 + (b[0][1] - 374) * 0.186) + raw(lines, None, "b87a64", 1.3, opacity=0.75)
    arch_ = [(-33, 603, "c"), (-33, 500), (-24, 468), (0, 455), (24, 468), (33, 500), (33, 603, "c")]
    skirt += shape(arch_, "f3dcc4", BRICK_LINE, 2) + shape([(x * 0.8, 603 - (603 - y) * 0.93) + tuple(c) for x, y, *c in arch_], "url(#q24l)", "6f8a4a", 1.6)
    for x, y, r, word in ((10, 584, 8, "accent"), (20, 572, 6, "accent"), (3, 568, 6, "accent")):
        skirt += stroke([(x, 602), (x, y)], "5f9a48", 1.8) + big_rose(x, y, r, 0, word)
    skirt += glint(12, 506, 7, "ffffff") + glint(18, 536, 5, "ffffff") + glint(2, 530, 4, "ffffff")
    door = [(-27, 602, "c"), (-27, 502), (-20, 476), (-8, 466, "c"), (-6, 520), (-6, 612, "c")]
    skirt += shape(door, "{main+10}", LINE, 2) + stroke([(-17, 474), (-17, 606)], LINE, 1.2, opacity=0.6) + stroke([(-26, 520), (-12, 516)], GOLD_LINE, 3.6) + stroke([(-26, 520), (-12, 516)], GOLD, 1.8) + stroke([(-26, 580), (-12, 582)], GOLD_LINE, 3.6) + stroke([(-26, 580), (-12, 582)], GOLD, 1.8) + circle(-10.5, 550, 2.6, GOLD, GOLD_LINE, 1)
    grass = [(-113, 604, "c")]
    for i in range(18):
        grass += [(-106 + i * 12.4, 586 + (i * 7) % 9, "c"), (-100 + i * 12.4, 602 + 4 * math.cos((i - 9) / 6), "c")]
    skirt += shape([p for p in grass if abs(p[0]) > 34 and p[0] < 0] + [(-36, 608, "c")], "7cba68", "38693f", 1.4) + shape([(36, 608, "c")] + [p for p in grass if p[0] > 34] + [(113, 606, "c")], "7cba68", "38693f", 1.4)
    hedge = [(-24, 262), (-44, 276), (-60, 300), (-74, 330), (-84, 362), (-74, 386), (-52, 380), (-30, 392), (-6, 380), (18, 394), (44, 380), (66, 390), (84, 364), (74, 330), (60, 300), (44, 276), (24, 262)]
    skirt += bank(hedge, [], "url(#q24h)", "38693f", 0.26)
    leaves = [(math.sin(i * 2.4) * (10 + i * 2.4), 276 + i * 3.8, (i * 67) % 90 - 45, 0.95) for i in range(27)]
    skirt += ivy([p for p in leaves if abs(p[0]) < 24 + (p[1] - 262) * 0.42], "8fce7c", "4a8a4c")
    trail = [(-70, 384, 170, 1), (-78, 404, 200, 1), (-74, 424, 160, 0.9), (-84, 444, 190, 0.85), (-80, 464, 170, 0.75), (74, 388, 190, 1), (70, 408, 160, 0.95), (80, 428, 190, 0.9), (78, 450, 170, 0.85), (88, 472, 200, 0.8), (86, 494, 170, 0.7), (-30, 398, 180, 0.9), (-34, 416, 160, 0.8), (30, 400, 190, 0.9), (34, 420, 170, 0.8)]
    skirt += ivy(trail) + big_rose(-48, 344, 14) + big_rose(-18, 372, 11) + big_rose(36, 352, 15) + big_rose(58, 376, 10) + big_rose(6, 322, 10) + big_rose(-64, 374, 9)
    top = top_defs() + bodice([(0, 188), (11, 184, "c")] + HIGH[1:]) + darts() + lace([(12, 186), (0, 191), (-12, 186)], 5, holes=False)
    hole = [(0, 204), (7, 207), (8.6, 214), (4.6, 220, "c"), (8, 238, "c"), (0, 239)]
    top += shape(both(hole), SKIN_, GOLD_LINE, 4.2) + shape(both(hole), SKIN_, GOLD, 2) + shape(both([(0, 260), (25.6, 257.5, "c"), (26.3, 268, "c"), (0, 272)]), "8a5a3c", "5c3a2c", 1.7) + shape([(-6, 258, "c"), (6, 258, "c"), (6, 273, "c"), (-6, 273, "c")], GOLD, GOLD_LINE, 1.5)
    sleeve = puff(fill="url(#q26)") + ivy([(42, 200, -20, 0.9), (54, 208, 60, 0.9), (46, 216, 10, 0.85), (57, 224, 80, 0.8), (42, 230, -30, 0.8)], "8fce7c", "38693f") + big_rose(50, 205, 7.5)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


SKIN_ = "ffe9dc"


def secret_hair():
    """A thick plait over one shoulder, ivy grown into it."""
    half = [(0, 40), (40, 48), (62, 84), (64, 120), (56, 150), (40, 166), (0, 168)]
    plait = braid([(40, 166), (54, 188), (52, 222), (44, 262)], 14)
    front = plait + ivy([(62, 176, 70, 0.8), (40, 196, -60, 0.75), (64, 212, 80, 0.75), (38, 232, -70, 0.7)]) + big_rose(56, 190, 7) + big_rose(45, 220, 6)
    front += lock([(54, 84, 5), (61, 112, 10), (58, 142, 11), (44, 168, 6), (36, 176, 0.5)]) + lock([(-54, 84, 4), (-59, 110, 7), (-57, 140, 6), (-62, 172, 5), (-55, 192, 0.5)])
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
    bird = shape([(4, 20), (10, 4), (26, 0), (38, 10), (44, 24), (62, 22, "c"), (50, 34), (34, 44), (14, 42)], "a9795c", "6a4434", 1.9)
    bird += shape([(5, 14), (14, 12), (22, 20), (24, 34), (16, 42), (6, 32)], "f2764a", "b04a2c", 1.4) + shape([(6, 10, "c"), (-4, 13, "c"), (5, 17, "c")], "f2b84a", "9a6a2c", 1.3) + circle(16, 10, 2.8, "4a3030") + circle(15.2, 9, 1, "ffffff")
    bird += shape([(28, 18), (44, 22), (54, 30, "c"), (38, 34), (28, 30)], "8a5e48", "6a4434", 1.5)
    out += bird + shape(nest, "c99a66", "7a5436", 1.8) + "".join(stroke(l, "7a5436", 1.2, opacity=0.8) for l in ([(-4, 40), (16, 46), (40, 44)], [(0, 48), (18, 52), (38, 50)], [(6, 38), (12, 54)], [(28, 41), (24, 56)]))
    return out + ivy([(-12, 44, -70, 0.9), (48, 46, 70, 0.9)])


def old_key():
    out = ""
    for tone, wide in ((GOLD_LINE, 8), (GOLD, 5), (GOLD_LIGHT, 1.4)):
        out += stroke([(83, 350), (88, 412)], tone, wide) + stroke([(88, 404), (100, 403)], tone, wide) + stroke([(87, 390), (97, 389)], tone, wide)
        out += "".join(circle(x, y, 9, None, tone, wide) for x, y in ((72, 330), (92, 328), (81, 314)))
    return out + circle(82, 325, 4.4, ACCENT, ACCENT_LINE, 1.3) + stroke([(81, 304), (80, 290)], "38693f", 2) + ivy([(80, 294, -50, 0.7), (81, 300, 60, 0.7)])


# ---------------------------------------------------------------- phoenix

TEAL, TEAL_LINE = "35b5ac", "1f7a7c"


def plume(line, wide, eye, fill="url(#q30f)", edge=LINE):
    """A tail feather along a line, an eye at its end."""
    spine = []
    for t, far in ((0, 0.3), (0.3, 0.46), (0.55, 0.6), (0.74, 0.96), (0.88, 0.8), (1, 0.1)):
        (x, y), _ = along(line, t)
        spine.append((x, y, wide * far))
    out = tongue(spine, fill, edge, None, 1.8) + stroke([p[:2] for p in spine[:-1]], "{accent+30}", 1.8)
    (x, y), turn = along(line, 0.78)
    drop = [(-eye * 1.2, 0, "c"), (0, -eye * 0.74), (eye, -eye * 0.5), (eye * 1.2, 0), (eye, eye * 0.5), (0, eye * 0.74)]
    return out + at(x, y, shape(drop, "{accent+10}", "{accent-50}", 1.4) + ellipse(eye * 0.36, 0, eye * 0.54, eye * 0.4, TEAL, TEAL_LINE, 1.2) + circle(eye * 0.5, 0, eye * 0.17, "fff3c4"), turn)


def wing_row(root, tips, wide, fill, line):
    """Feathers from one bow of roots to their tips."""
    out = shafts = ""
    for (a, b), (x, y) in zip(root, tips):
        dx, dy = x - a, y - b
        out += tongue([(a, b, wide * 0.5), (a + dx * 0.5, b + dy * 0.5 - 3, wide), (a + dx * 0.82, b + dy * 0.82 - 2, wide * 0.86), (x, y, 0.5)], fill, line, None, 1.7)
        shafts += "M%s %sL%s %s" % (n(a + dx * 0.4), n(b + dy * 0.4 - 2), n(a + dx * 0.86), n(b + dy * 0.86 - 2))
    return out + raw(shafts, None, "{accent+40}", 1.8)


def phoenix():
    """Wings behind her arms, and a tail that sweeps the floor."""
    bird = "<defs>" + fade("q30f", "{main-8}", MAIN, "{accent-6}") + fade("q30w", ACCENT, "{main+14}", "{main-14}", turn=0) + "</defs>"
    tails_ = ([(10, 270), (56, 330), (94, 400), (108, 480), (98, 556)], [(8, 280), (40, 380), (70, 470), (74, 560), (58, 612)], [(14, 264), (70, 310), (106, 360), (122, 420), (118, 476)], [(4, 290), (20, 420), (30, 520), (24, 610)])
    for line, wide, eye in ((tails_[2], 13, 11), (tails_[0], 16, 14), (tails_[1], 16, 14), (tails_[3], 13, 11)):
        bird += both_sides(plume(line, wide, eye))
    far = [(118, 124), (133, 144), (136, 172), (135, 200), (131, 228), (122, 256), (108, 282), (90, 302)]
    root = [(48, 184), (50, 190), (52, 198), (52, 206), (50, 214), (46, 222), (40, 230), (34, 238)]
    bird += both_sides(wing_row(root[::-1], far[::-1], 10.5, "url(#q30w)", LINE) + wing_row([(x - 8, y) for x, y in root[:7]][::-1], [(94, 140), (102, 158), (104, 178), (102, 200), (96, 220), (86, 240), (74, 256)][::-1], 9.5, "{accent-4}", ACCENT_LINE))
    bird += both_sides(shape([(20, 200), (42, 166), (66, 146), (90, 130, "c"), (82, 152), (80, 170, "c"), (74, 182), (70, 198, "c"), (58, 208), (30, 230)], "{main+12}", LINE, 1.9) + sliver([(34, 184), (58, 158), (80, 140)], "{accent+50}", 5, opacity=0.8))
    skirt = skirt_defs()
    low = Cloth([(262, 24.5), (286, 33), (312, 39), (380, 42), (460, 50), (520, 60)], 8)
    for x, turn, long_ in ((-48, 14, 100), (48, -14, 100), (-26, 8, 112), (26, -8, 112), (0, 0, 118)):
        skirt += at(x, 486, plume([(0, 0), (0, long_ * 0.34), (0, long_ * 0.68), (0, long_)], 17, 12, "url(#q24b)" if x in (-26, 26) else "url(#q24)", ACCENT_LINE if x in (-26, 26) else LINE), turn)
    skirt += shape(low.outline(), "url(#q24)", LINE, 2)
    for row in range(9, -1, -1):  # small feathers, lapping like tiles
        count = 4 + row // 3 + row % 2
        scales = []
        for k in range(count):
            x, y = low.at(((k + 0.5) / count * 2 - 1) * 0.97, 0.1 + row * 0.09)
            w = low.half(y) / count * 1.04
            scales.append([(x - w, y - 14, "c"), (x - w * 0.94, y), (x - w * 0.5, y + 12), (x, y + 17), (x + w * 0.5, y + 12), (x + w * 0.94, y), (x + w, y - 14, "c")])
        skirt += joined(scales, ("{accent+30}", "{accent+4}", "{accent-8}", "ff9a3c", "f9823a", "f9823a", "{main+12}", "{main+6}", "{main}", "{main-8}")[row], LINE if row > 2 else ACCENT_LINE, 1.4)
    neck = [(0, 218), (8, 209), (15, 196), (14, 183, "c"), (19, 184, "c"), (28, 200), (34, 211), (38.5, 216, "c")]
    top = top_defs() + bodice(neck) + darts() + stroke([(-14, 182), (0, 187), (14, 182)], GOLD_LINE, 7) + stroke([(-14, 182), (0, 187), (14, 182)], GOLD, 4.4)
    breast = [[(x - 8, y - 6, "c"), (x - 7, y + 3), (x, y + 9), (x + 7, y + 3), (x + 8, y - 6, "c")] for x, y in ((0, 251), (-15, 249), (15, 249), (-8, 241), (8, 241), (-23, 239), (23, 239), (0, 232), (-16, 231), (16, 231))]
    top += joined(breast, ACCENT, ACCENT_LINE, 1.3) + shape(both([(0, 258), (25.6, 255.5, "c"), (26.6, 267, "c"), (12, 274), (0, 290, "c")]), GOLD, GOLD_LINE, 1.7) + ellipse(0, 268, 6, 7.5, TEAL, TEAL_LINE, 1.4) + circle(-1.8, 265, 1.7, "ffffff")
    sleeves = ""
    for turn, size in ((70, 1), (44, 1.1), (18, 1.1)):
        sleeves += at(37, 204, shape([(-6, 0, "c"), (-8, 14), (0, 34, "c"), (8, 14), (6, 0, "c")], "url(#q26)" if turn != 44 else ACCENT, LINE if turn != 44 else ACCENT_LINE, 1.7) + stroke([(0, 3), (0, 28)], "{accent+40}", 1.5), -turn, size)
    sleeves += along_arm(4, 7, 1.4, "url(#q26)", LINE, shoulder=False) + stroke([(49, 268), (57, 271), (65, 265)], GOLD_LINE, 6.4) + stroke([(49, 268), (57, 271), (65, 265)], GOLD, 4)
    return skirt, top, sleeve_defs() + both_sides(sleeves), bird


def phoenix_hair():
    """A crest that falls like plumage."""
    half = [(0, 40), (40, 48), (63, 84), (66, 118), (58, 146), (44, 166), (0, 176)]
    long_ = ([(40, 130, 10), (58, 160, 12), (66, 190, 8), (84, 206, 0.5)], [(20, 140, 12), (36, 176, 13), (42, 206, 9), (56, 232, 0.5)], [(0, 150, 14), (12, 200, 14), (14, 240, 9), (24, 266, 0.5)], [(50, 104, 9), (72, 132, 10), (80, 156, 6), (98, 164, 0.5)])
    tips = "<defs>" + fade("toufaphoenix", (0, "{hair}"), (0.6, "{hair+10}"), (1, "ffc24a")) + "</defs>"
    out = "".join(tongue(t, "url(#toufaphoenix)", HAIR_LINE, "ffd98a", 1.9) for t in (long_[3], long_[0], long_[1], long_[2]))
    front = pair(lock([(54, 80, 5), (62, 104, 9), (60, 134, 8), (72, 160, 5), (84, 172, 0.5)]) + lock([(52, 90, 3), (53, 112, 5), (51, 136, 4), (56, 160, 0.5)]))
    return front + fringe_airy(), tips + back(half) + pair(out)


def phoenix_crest():
    out = "<defs>" + fade("toushif", "{main-8}", MAIN, "{accent-6}") + fade("toushi", GOLD_LIGHT, GOLD, "f0a93c") + "</defs>"
    for line, wide, eye in (([(20, 46), (44, 26), (66, 6), (80, 4)], 9, 8), ([(-20, 46), (-44, 26), (-66, 6), (-80, 4)], 9, 8), ([(8, 44), (22, 18), (36, -8), (46, -20)], 10, 9), ([(-8, 44), (-22, 18), (-36, -8), (-46, -20)], 10, 9), ([(0, 44), (0, 14), (0, -14), (0, -30)], 11, 10)):
        out += plume(line, wide, eye, "url(#toushif)")
    wing = [(0, 62, "c"), (10, 48), (26, 44), (52, 54), (62, 80, "c"), (50, 66), (44, 68, "c"), (36, 60), (28, 64, "c"), (18, 60), (10, 66, "c")]
    out += both_sides(shape(wing, "url(#toushi)", GOLD_LINE, 1.8) + stroke([(14, 52), (30, 50), (50, 60)], GOLD_LIGHT, 1.6))
    return out + shape([(0, 38, "c"), (8, 50), (5, 62), (0, 74, "c"), (-5, 62), (-8, 50)], GOLD, GOLD_LINE, 1.7) + ellipse(0, 54, 3.6, 5, TEAL, TEAL_LINE, 1.2) + circle(-1, 52, 1.2, "ffffff")


def plume_fan():
    """One of his feathers, given, not plucked."""
    out = "<defs>" + fade("huanf", "{main-8}", MAIN, "{accent-6}") + "</defs>" + stroke([(82, 372), (84, 346)], GOLD_LINE, 5) + stroke([(82, 372), (84, 346)], GOLD, 2.8)
    for x, y in ((64, 268), (120, 284), (78, 252), (108, 262), (94, 246)):
        out += plume([(84, 348), lerp((84, 348), (x, y), 0.35), lerp((84, 348), (x, y), 0.7), (x, y)], 11, 9, "url(#huanf)")
    return out + shape([(74, 350, "c"), (84, 338), (94, 350, "c"), (84, 360, "c")], GOLD, GOLD_LINE, 1.6)


# ---------------------------------------------------------------- coral


def coral_tree(x, y, size, turn=0, tone="{main}", line=LINE, wide=7):
    """It branches like an antler, with round tips."""
    twigs = ([(0, 0), (-2, -24), (4, -48), (0, -74), (6, -100)], [(3, -44), (20, -58), (24, -80)], [(-1, -30), (-20, -46), (-24, -68), (-18, -84)], [(1, -70), (-12, -84), (-12, -100)], [(18, -58), (34, -62), (40, -76)], [(-20, -48), (-36, -52), (-40, -64)])
    out = ""
    for grow, ink in ((3.4, line), (0, tone)):
        for i, twig in enumerate(twigs):
            out += stroke(twig, ink, wide * (1 if i == 0 else 0.78) / 1.0 + grow / size)
    for i, twig in enumerate(twigs[:3]):
        out += stroke([(a - 1.4, b) for a, b in twig], "{main+55}" if tone != "ffffff" else "ffffff", 1.6, opacity=0.8)
    return at(x, y, out, turn, size)


def shell(x, y, r, turn=0, tone="{accent+45}", line=ACCENT_LINE):
    """A scallop, its hinge below."""
    edge = []
    for i in range(7):
        a = math.radians(-72 + 24 * i)
        edge.append((math.sin(a) * r * 0.96, -math.cos(a) * r))
        if i < 6:
            a = math.radians(-60 + 24 * i)
            edge.append((math.sin(a) * r * 0.9, -math.cos(a) * r * 0.9, "c"))
    out = shape([(-r * 0.26, r * 0.3, "c")] + edge + [(r * 0.26, r * 0.3, "c"), (0, r * 0.24)], tone, line, 1.7)
    ribs = "".join("M0 %sL%s" % (n(r * 0.2), xy((math.sin(math.radians(a)) * r * 0.84, -math.cos(math.radians(a)) * r * 0.84))) for a in (-60, -36, -12, 12, 36, 60))
    return at(x, y, out + raw(ribs, None, line, max(0.8, r * 0.06), opacity=0.6) + sliver([(-r * 0.7, -r * 0.3), (-r * 0.5, -r * 0.66), (-r * 0.1, -r * 0.84)], "ffffff", r * 0.12, opacity=0.8), turn)


def small_fish(x, y, size, tone, line, way=1):
    body_ = [(14, 0), (6, -7), (-5, -5), (-10, -1, "c"), (-18, -7, "c"), (-16, 0), (-18, 7, "c"), (-10, 1, "c"), (-5, 5), (6, 7)]
    inside = shape(body_, tone, line, 1.6) + circle(8, -1.4, 1.5, line) + stroke([(2, -5), (0, 0), (2, 5)], "ffffff", 2.2, opacity=0.85)
    return at(x, y, inside if way > 0 else flipped(inside), 0, size)


def coral():
    """A reef grows up from her hem into the clear water of her gown."""
    reef = "".join(coral_tree(x, y, size, turn, tone, line) for x, y, size, turn, tone, line in ((90, 600, 0.94, 2, "{main+20}", "{main-40}"), (-90, 600, 0.94, -2, "{main+20}", "{main-40}"), (56, 604, 1.56, 6, "{main+44}", "{main-24}"), (-56, 604, 1.56, -6, "{main+44}", "{main-24}")))
    cloth = Cloth([(262, 24.5), (284, 32), (312, 39.5), (370, 42), (440, 52), (520, 78), (602, 112)], 9)
    skirt = skirt_defs(fade("q24s", (0, "{accent+62}"), (0.45, "{accent+20}"), (0.8, ACCENT), (1, "{accent-20}"))) + shape(cloth.outline(7, 4), "url(#q24s)", ACCENT_LINE, 2) + cloth.folds((-0.7, -0.25, 0.3, 0.75), "{accent-24}", "{accent+62}", 6)
    for v, w in ((0.3, 0.9), (0.47, 0.85), (0.62, 0.8)):  # light on the water
        line = [cloth.at(u / 6 * w, v) for u in range(-6, 7)]
        skirt += stroke([(x, y + (3 if i % 2 else -3)) for i, (x, y) in enumerate(line)], "ffffff", 1.8, opacity=0.55)
    skirt += coral_tree(-66, 602, 1.12, -10, "{main+14}") + coral_tree(62, 604, 1.2, 8, "{main+14}") + coral_tree(-22, 608, 1.42, -4) + coral_tree(28, 610, 0.86, 10, "ffd0a8", "b8764e") + coral_tree(92, 604, 0.72, 16, "ffd0a8", "b8764e") + coral_tree(-96, 604, 0.72, -14, "ffd0a8", "b8764e")
    skirt += small_fish(34, 470, 0.95, "ffd65c", "b07a2c", -1) + small_fish(-14, 420, 0.75, "ffd65c", "b07a2c") + small_fish(54, 520, 0.7, "ff9ab0", "b0506a", -1)
    skirt += "".join(circle(x, y, r, None, "ffffff", 1.6, opacity=0.9) for x, y, r in ((14, 386, 4), (20, 372, 2.6), (-26, 350, 3.4), (-20, 336, 2.2), (44, 440, 3), (-50, 500, 3.6), (8, 330, 2.4)))
    skirt += shell(-44, 600, 11, -10, "fff0e0", "b8866e") + shell(8, 604, 10, 12, "fff0e0", "b8866e") + shell(74, 600, 11, 8, "fff0e0", "b8866e")
    neck = [(0, 217), (10, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
    top = top_defs() + bodice(neck, "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    top += both_sides(shell(17.5, 232, 18, 10, "{main+30}", LINE)) + circle(0, 226, 3.6, "ffffff", "b9a9b0", 1.1) + both_sides(stroke([(26, 214), (22, 198), (16, 186)], TRIM_LINE, 3.4) + stroke([(26, 214), (22, 198), (16, 186)], "ffffff", 1.8))
    for i in range(13):
        u = -1 + i / 6
        top += circle(u * 25.5, 266 - abs(u) ** 2 * 3 + 3, 3.3, "ffffff", "b9a9b0", 1)
    top += shell(0, 272, 11, 180, "{main+30}", LINE)
    fin = [(38, 210, "c"), (58, 200), (80, 206, "c"), (74, 216), (84, 226, "c"), (72, 232), (76, 246, "c"), (58, 242), (44, 232)]
    sleeves = along_arm(4, 7, 1.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent") + shape(fin, "{main+30}", LINE, 1.8, opacity=0.95) + "".join(stroke([(42, 216), p], LINE, 1.1, opacity=0.6) for p in ((78, 207), (80, 226), (73, 243))) + shell(45, 212, 11, 60, "fff0e0", "b8866e")
    return skirt, top, sleeve_defs() + both_sides(sleeves), reef


def coral_hair():
    """As if the tide still moved it."""
    half = [(0, 40), (42, 48), (66, 82), (76, 112), (70, 142), (84, 170), (100, 194), (90, 222), (104, 250, "c"), (86, 252), (78, 276, "c"), (62, 256), (46, 274, "c"), (30, 250), (0, 254)]
    strands = [[(66, 140), (76, 186), (74, 230), (78, 264)], [(50, 160), (58, 204), (56, 258)], [(30, 180), (34, 220), (32, 244)]]
    front = pair(lock([(54, 82, 5), (63, 110, 9), (58, 140, 9), (68, 170, 9), (60, 200, 8), (72, 226, 6), (66, 248, 0.5)]) + lock([(53, 92, 3), (54, 116, 5), (50, 140, 4), (54, 164, 0.5)]))
    front += pair(circle(62, 156, 3, "ffffff", "b9a9b0", 1) + circle(66, 186, 3, "ffffff", "b9a9b0", 1) + circle(66, 214, 2.6, "ffffff", "b9a9b0", 1))
    return front + fringe_swept(), back(half, strands) + pair(sliver([(76, 150), (90, 190), (84, 224)], LIGHT, 5, opacity=0.6))


def coral_crown():
    out = coral_tree(-34, 58, 0.8, -24, "{main+10}") + coral_tree(34, 58, 0.8, 24, "{main+10}") + coral_tree(-12, 46, 0.64, -6, "{main+34}", "{main-44}") + coral_tree(14, 46, 0.6, 8, "{main+34}", "{main-44}")
    for i in range(15):
        (x, y), _ = along([(-50, 66), (-30, 50), (0, 44), (30, 50), (50, 66)], i / 14)
        out += circle(x, y + 3, 3.4, "ffffff", "b9a9b0", 1)
    return out + shell(0, 46, 17, 0, "fff0e0", "b8866e") + shell(-40, 60, 11, -30, "{accent+55}") + shell(40, 60, 11, 30, "{accent+55}") + at(-22, 54, shape(star(9, 4.6), "ffd65c", "b07a2c", 1.4), 10) + circle(0, 51, 3, "ffffff", "b9a9b0", 1)


def shell_purse():
    out = ""
    for i in range(13):
        a = math.pi * i / 12
        out += circle(-82 + 16 * math.cos(a), 384 - 42 * math.sin(a), 2.5, "ffffff", "b9a9b0", 1)
    return out + shell(-82, 406, 28, 0, "{main+34}", LINE) + circle(-82, 412, 3.6, "ffffff", "b9a9b0", 1.1)


def trident():
    staff = [(84, 414), (80, 352), (75, 292)]
    out = stroke(staff, ACCENT_LINE, 5.4) + stroke(staff, ACCENT, 3.2)
    return out + coral_tree(76, 304, 0.62, -4) + shell(77, 308, 10, 0, "fff0e0", "b8866e")


# ---------------------------------------------------------------- provence rose


def lavender(x, y, high, turn=0, size=1.0):
    """A spike of small flowers on a thin stalk."""
    spike, right, dots = min(high * 0.62, 56), [], ""
    count = int(spike / 7)
    for k in range(count):
        far, low = 6.4 * (1 - k / count * 0.6), spike - high - k * 7
        right += [(far * 0.5, low, "c"), (far, low - 4.4)]
        dots += "M%s %sL%s %s" % (n(-far * 0.3), n(low - 4), n(far * 0.4), n(low - 6))
    edge = [(0, spike - high + 2)] + right + [(0, -high - 2, "c")] + mirror(right)
    return at(x, y, stroke([(0, 0), (0, spike - high)], "6f9a5c", 1.8) + shape(edge, "a98be6", "6a4fa0", 1.1) + raw(dots, None, "dccdfa", 1.8), turn, size)


def provence():
    """A rose of a hundred leaves, turned over, and behind it the lavender in rows."""
    field = "<defs>" + fade("q30", (0, "cdbcf2"), (1, "9a7fd8")) + "</defs>"
    for x, y, high, turn in ((60, 604, 232, 7), (66, 604, 196, 13), (74, 604, 216, 10), (80, 604, 172, 15), (88, 604, 190, 9), (94, 604, 140, 14), (102, 604, 158, 8), (106, 604, 104, 11), (116, 604, 122, 6), (122, 604, 78, 4)):
        field += both_sides(lavender(x, y, high, turn))
    skirt = skirt_defs(fade("q24a", "{main-30}", "{main-4}", "{main+30}") + fade("q24c", "{main-20}", "{main+12}", "{main+50}"))
    leaf_ = [(-0.5, -1, "c"), (-0.94, -0.56), (-0.98, -0.2), (-0.66, 0), (-0.16, -0.03, "c"), (0.3, 0.06), (0.8, -0.06), (1, -0.3), (0.9, -0.62), (0.5, -1, "c")]
    rim = [(-0.96, -0.24), (-0.66, 0), (-0.16, -0.03, "c"), (0.3, 0.06), (0.8, -0.06), (1, -0.3), (0.74, -0.17), (0.3, -0.07), (-0.16, -0.13, "c"), (-0.62, -0.1)]
    for x, y, wide, high, turn, fill in ((-72, 588, 37, 170, 8, "a"), (72, 592, 37, 170, -8, "a"), (-40, 604, 40, 190, 4, "c"), (42, 602, 40, 190, -4, "c"), (0, 609, 40, 200, 0, "a"), (-64, 508, 37, 170, 10, "c"), (66, 512, 37, 170, -10, "c"), (-26, 530, 40, 180, 4, "a"),
                                         (30, 526, 40, 180, -4, "c"), (-50, 436, 34, 150, 12, "a"), (52, 438, 34, 150, -12, "a"), (4, 452, 42, 170, 0, "c"), (-28, 384, 35, 124, 8, "c"), (32, 384, 35, 124, -8, "c")):
        def set_(points):
            return [((p[0] * wide), p[1] * high) + tuple(p[2:]) for p in points]
        skirt += at(x, y, shape(set_(leaf_), "url(#q24%s)" % fill, LINE, 1.9) + shape(set_(rim), "{main+66}", "{main-30}", 1.1), turn)
    apron = [(0, 262), (20, 262, "c"), (34, 300), (44, 350), (46, 392), (30, 408), (0, 414)]
    skirt += lace([(48, 390), (31, 407), (0, 413), (-31, 407), (-48, 390)], 8, "ffffff", "b9a0b4") + shape(both(apron), "ffffff", "b9a0b4", 1.8)
    check = "".join("M%s %sL%s %s" % (n(a), n(b), n(c), n(d)) for a, b, c, d in ((-12, 264, -22, 408), (0, 264, 0, 412), (12, 264, 22, 408), (-30, 292, 30, 292), (-38, 320, 38, 320), (-43, 348, 43, 348), (-45, 376, 45, 376)))
    skirt += raw(check, None, "{accent+40}", 4.6, opacity=0.55) + raw("M-24 330L-22 356Q-20 366 0 367Q20 366 22 356L24 330z".replace("Q-20 366 0 367Q20 366 22 356", "C-20 366 -8 367 0 367C8 367 20 366 22 356"), "ffffff", "b9a0b4", 1.5)
    skirt += lavender(-9, 350, 44, -14) + lavender(-1, 350, 52, -2) + lavender(7, 350, 44, 12) + raw("M-24 330L-22 356C-20 366 -8 367 0 367C8 367 20 366 22 356L24 330z", "ffffff", "b9a0b4", 1.5) + big_rose(0, 350, 9, 0, "main")
    neck = [(0, 217), (10, 213), (22, 210), (33, 213), (39, 211, "c")]
    top = top_defs() + bodice(neck, "{accent}", ACCENT_LINE) + darts("{accent-28}", "{accent+45}") + shape([(-8, 215, "c"), (8, 215, "c"), (4, 262, "c"), (-4, 262, "c")], "ffffff", "b9a0b4", 1.2)
    top += "".join(stroke([(-6, y), (6, y + 5)], "{main-10}", 1.8) + stroke([(6, y), (-6, y + 5)], "{main-10}", 1.8) for y in (222, 232, 242, 252))
    frill = [(44, 208), (32, 214), (18, 212), (0, 218), (-18, 212), (-32, 214), (-44, 208)]
    top += lace(frill, 9, "ffffff", "b9a0b4") + shape(both([(0, 258), (25.8, 255.5, "c"), (26.6, 268, "c"), (0, 272)]), "ffffff", "b9a0b4", 1.7) + bow(0, 264, 1.05, "{accent}")
    sleeve = [(36, 204), (50, 199), (66, 208), (72, 224), (64, 238, "c"), (50, 242), (38, 232, "c"), (34, 216)]
    sleeves = lace([(65, 236), (50, 241), (38, 231)], 6, "ffffff", "b9a0b4", False) + shape(sleeve, "ffffff", "b9a0b4", 1.9) + sliver([(44, 204), (54, 218), (58, 238)], "{main+40}", 4) + sliver([(40, 208), (45, 222), (47, 238)], "{main+40}", 3.4) + stroke([(64, 235), (50, 239), (38, 229)], "{accent}", 3)
    return skirt, top, sleeve_defs() + both_sides(sleeves), field


def provence_hair():
    """Loose curls under a hat, tied low on both sides."""
    half = [(0, 40), (40, 48), (63, 84), (66, 120), (60, 150), (44, 168), (0, 170)]
    tail = (lock([(58, 140, 8), (70, 162, 12), (66, 190, 14), (76, 216, 11), (68, 244, 8), (80, 264, 0.5)]) + lock([(54, 144, 6), (58, 176, 9), (52, 206, 9), (64, 232, 6), (56, 252, 0.5)]))
    front = pair(tail + at(61, 147, bow(0, 0, 0.85, "{tie}"), 10)) + side_locks(158, 7)
    return front + fringe_airy(), back(half)


def straw_hat():
    """As wide as the noon is hot, roses and lavender around it."""
    brim = [(-91, 62), (-79, 42), (-44, 34), (0, 32), (44, 34), (80, 42), (93, 62), (90, 76), (70, 74), (40, 66), (0, 63), (-40, 66), (-70, 74), (-88, 76)]
    dome = [(-46, 48, "c"), (-44, 22), (-28, 2), (0, -5), (28, 2), (44, 22), (46, 48, "c"), (24, 42), (0, 40), (-24, 42)]
    out = "<defs>" + fade("toushi", "fff0c4", "f2d28e", "dcb06a") + "</defs>" + shape(brim, "url(#toushi)", "9a6f3c", 2)
    out += "".join(stroke(l, "c4955a", 1.3, opacity=0.7) for l in ([(-84, 60), (-46, 48), (0, 46), (46, 48), (86, 60)], [(-88, 69), (-48, 56), (0, 54), (48, 56), (90, 69)])) + shape(dome, "url(#toushi)", "9a6f3c", 2)
    out += "".join(stroke(l, "c4955a", 1.3, opacity=0.7) for l in ([(-38, 16), (0, 4), (38, 16)], [(-43, 27), (0, 16), (43, 27)])) + sliver([(-34, 24), (-26, 10), (-10, 2)], "ffffff", 4.4, opacity=0.7)
    band = [(-46.5, 33, "c"), (0, 25), (46.5, 33, "c"), (47, 48, "c"), (24, 42), (0, 40), (-24, 42), (-47, 48, "c")]
    out += shape(band, "{accent}", ACCENT_LINE, 1.7)
    for x, y, turn in ((-44, 42, -66), (-38, 36, -44), (14, 36, 50), (20, 42, 72)):
        out += lavender(x, y, 40, turn, 0.95)
    return out + leaf(-36, 44, -110, 1.2) + leaf(4, 42, 100, 1.2) + big_rose(-16, 35, 19, 0, "main") + big_rose(-39, 42, 12, 0, "main") + big_rose(7, 42, 12, 0, "main")


def market_basket():
    """Bread, lavender and a rose from the market."""
    handle = [(-108, 390), (-102, 352), (-82, 338), (-62, 352), (-56, 390)]
    out = stroke(handle, "9a6a3c", 5.4) + stroke(handle, "e0b070", 3)
    loaf = [(0, 0), (6, -4), (7, -30), (4, -50), (0, -54), (-5, -50), (-7, -30), (-6, -4)]
    out += at(-94, 392, shape(loaf, "eeb468", "9a5f2c", 1.7) + "".join(stroke([(-4, y), (4, y - 4)], "fbe0b0", 2.4) for y in (-14, -24, -34, -44)), -16)
    out += lavender(-74, 394, 50, 8) + lavender(-67, 394, 44, 13) + lavender(-81, 394, 48, -2) + big_rose(-72, 385, 10, 0, "main")
    body_ = [(-112, 386, "c"), (-82, 391), (-52, 386, "c"), (-58, 414, "c"), (-82, 419), (-106, 414, "c")]
    out += shape(body_, "e8bc80", "9a6a3c", 2) + "".join(stroke([(-110 + i, 394 + i * 1.1), (-82, 399 + i * 1.1), (-54 - i, 394 + i * 1.1)], "b98248", 1.5) for i in (0, 7, 14)) + "".join(stroke([(x, 390), (x * 0.9 - 8.2, 416)], "b98248", 1.3) for x in (-100, -89, -75, -64))
    return out


# ---------------------------------------------------------------- alpine poppy


def alpine_poppy():
    """She wears the mountain: snow from her waist, rock, and at its foot the meadow with blue poppies."""
    skirt = skirt_defs(fade("q24r", "a9b8d8", "8c9cc6", "7f8fb8") + fade("q24w", "ffffff", "eef4ff") + fade("q24m", "b6dc8a", "7fb868"))
    skirt += shape(both([(0, 262), (24.5, 262, "c"), (44, 300), (62, 352), (86, 410), (106, 462, "c"), (60, 472), (0, 476)]), "url(#q24r)", "56648e", 2)
    for points in ([(10, 264), (34, 330), (26, 366), (58, 430), (50, 470), (96, 462), (62, 352), (40, 296)], [(-30, 330), (-14, 380), (-40, 440), (-18, 470), (-4, 420), (4, 370), (-10, 330)]):
        skirt += flat(points, "6a79a6", opacity=0.5)
    snow = [(0, 262), (24.5, 262), (44, 300), (62, 352), (54, 346), (48, 372), (38, 346), (28, 390), (18, 356), (8, 378), (0, 350), (-10, 394), (-20, 352), (-32, 380), (-42, 344), (-52, 368), (-56, 346), (-62, 352), (-44, 300), (-24.5, 262)]
    skirt += flat(snow, "url(#q24w)", "8c9cc6", 1.8) + flat([(8, 264), (24, 264), (60, 350), (50, 344), (44, 352), (30, 320), (26, 352), (16, 322)], "c4d4f2", opacity=0.75)
    meadow = [(-108, 462), (-84, 436), (-50, 446), (-16, 430), (24, 442), (58, 432), (88, 442), (108, 462), (114, 486, "c"), (60, 498), (0, 502), (-60, 498), (-114, 486, "c")]
    skirt += shape(meadow, "url(#q24m)", "4f7f4a", 2) + lace([(113, 486), (60, 497), (0, 501), (-60, 497), (-113, 486)], 10, "ffffff", "8c9cc6")
    for x, y, r in ((-88, 464, 12), (-56, 470, 14), (-22, 460, 13), (12, 472, 15), (46, 462, 13), (80, 468, 13)):
        skirt += poppy_bloom(x, y, r, x, "accent" if round(x) % 4 else "main")
    skirt += "".join(leaf(x, y, turn) for x, y, turn in ((-72, 484, -30), (-38, 484, 20), (-4, 486, -20), (30, 484, 30), (64, 484, -10), (98, 480, 30)))
    top = top_defs() + bodice([(0, 188), (11, 184, "c")] + HIGH[1:], "ffffff", "8c9cc6") + shape(both([(0, 254), (27.6, 250, "c"), (25.8, 270, "c"), (0, 274)]), "{accent}", ACCENT_LINE, 1.8) + stroke([(-25, 259), (0, 263), (25, 259)], "{accent+55}", 1.6)
    wool = [(0, 186), (13, 182, "c"), (32, 189), (50, 198), (62, 220), (66, 238, "c"), (40, 244), (20, 256), (0, 272, "c")]
    shawl = shape(both(wool), "url(#q26)", LINE, 2)
    for up, tone, wide in ((38, "{accent}", 5), (27, "ffffff", 3), (16, "{accent}", 5)):
        half = 61 - up * 0.22
        shawl += raw("M%s %sL%s %sL0 %sL%s %sL%s %s" % tuple(n(v) for v in (half, 237 - up, 38, 245 - up, 271 - up, -38, 245 - up, -half, 237 - up)), None, tone, wide)
    fringe = "".join("M%s %sv9" % (n(x), n(y)) for x, y in [along([(65, 239), (40, 245), (20, 257), (0, 272), (-20, 257), (-40, 245), (-65, 239)], i / 26)[0] for i in range(27)])
    shawl = raw(fringe, None, LINE, 3.4) + raw(fringe, None, "{main+40}", 1.8) + shawl + fur([(17, 187), (9, 195), (0, 198), (-9, 195), (-17, 187)], 6, "ffffff", "8c9cc6") + poppy_bloom(0, 210, 12, 10, "accent")
    sleeve = along_arm(0, 7, 2.6, "url(#q26t)", "8c9cc6", tone="trim") + shape([(61.4, 300, "c"), (70, 304.6), (79.6, 297.4, "c"), (81.4, 304, "c"), (71.6, 311), (63, 307, "c")], "{accent}", ACCENT_LINE, 1.6)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + shawl

def alpine_hair():
    """Plaits wound into a wheel over each ear, as in the valley."""
    wheel = circle(69, 122, 19, "url(#lock)", HAIR_LINE, 2)
    for i in range(11):
        a = math.radians(i * 33)
        wheel += at(69 + math.cos(a) * 14, 122 + math.sin(a) * 15, shape([(-7, -4), (0, -6.6), (7, -3), (6, 4), (0, 6), (-6, 4)], "url(#lock)", HAIR_LINE, 1.4), i * 33 + 60)
    wheel += circle(69, 122, 7.5, "{hair-12}", HAIR_LINE, 1.5)
    half = [(0, 40), (40, 48), (62, 84), (64, 118), (54, 146), (36, 158), (0, 160)]
    front = pair(wheel + poppy_bloom(69, 122, 8, 10, "accent")) + pair(lock([(52, 86, 3), (55, 106, 5), (51, 128, 4), (47, 148, 0.5)]))
    return front + fringe_parted(), back(half)


def peak_crown():
    """Two peaks in the snow, and the poppies that grow nowhere else."""
    out = "<defs>" + fade("toushi", "a9b8d8", "7f8fb8") + "</defs>"
    for x, top, half, low in ((34, 2, 34, 58), (-38, 10, 30, 62), (0, -26, 46, 56)):
        high = low - top
        out += flat([(x - half, low), (x, top), (x + half, low), (x, low - 8)], "url(#toushi)", "56648e", 2) + flat([(x + half * 0.1, low - 9), (x, top), (x + half, low)], "6a79a6", opacity=0.55)
        snow = [(0, 0), (0.5, 0.5), (0.34, 0.46), (0.24, 0.62), (0.08, 0.44), (-0.1, 0.66), (-0.24, 0.46), (-0.36, 0.56), (-0.5, 0.5)]
        out += flat([(x + half * a, top + high * b) for a, b in snow], "ffffff", "8c9cc6", 1.6) + flat([(x, top + 2), (x + half * 0.46, top + high * 0.47), (x + half * 0.34, top + high * 0.43), (x + half * 0.22, top + high * 0.54)], "c4d4f2", opacity=0.8)
    band = [(-56, 76), (-46, 60), (-26, 50), (0, 47), (26, 50), (46, 60), (56, 76)]
    out += stroke(band, "8c9cc6", 13) + stroke(band, "ffffff", 10)
    for x, y, turn in ((-34, 56, -80), (-6, 48, -70), (8, 48, 70), (36, 56, 80)):
        out += leaf(x, y, turn, 1.1)
    return out + poppy_bloom(0, 48, 17, 12, "accent") + poppy_bloom(-25, 53, 12, 30, "main") + poppy_bloom(25, 53, 12, 4, "main") + poppy_bloom(-46, 65, 11, 0, "accent") + poppy_bloom(46, 65, 11, 40, "accent")


def hiking_boot():
    """Stout and brown, with a woollen sock."""
    spine = [(x, y, r + 3) for x, y, r in LEG if y >= 525]
    left, right = sides(spine)
    out = stocking(494) + "".join(stroke([(7, y), (15, y + 1.6), (23, y)], ACCENT, 2.4) for y in (506, 514))
    out += shape([(p[0] + (p[0] - 14.6) * 0.14, p[1] + 0.4) for p in SOLE], "b98258", "6f4630", 1.8) + shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], "b98258", "6f4630", 1.8)
    out += shape([(7.8, 590, "c"), (19.6, 588, "c"), (21, 602), (8, 602)], "b98258") + sliver([(9, 562), (9, 592)], "94623f", 4, opacity=0.7) + stroke([(8, 613), (14.6, 617), (22.4, 614)], "6f4630", 3)
    out += "".join(stroke([(10, y), (18, y + 5)], "f2604c", 1.6) + stroke([(18, y), (10, y + 5)], "f2604c", 1.6) for y in (546, 559, 572, 585))
    return out + stroke([(6.4, 530), (14, 532.6), (21.6, 530)], "6f4630", 7) + stroke([(6.4, 530), (14, 532.6), (21.6, 530)], "f0dcc0", 4.4)


def alpenstock():
    staff = [(90, 420), (83, 350), (76, 262)]
    out = stroke(staff, "7a5436", 6.4) + stroke(staff, "c99a66", 4) + stroke([(x - 0.8, y) for x, y in staff], "f0d0a0", 1.2)
    out += stroke([(60, 262), (76, 258), (96, 268)], "56648e", 7) + stroke([(60, 262), (76, 258), (96, 268)], "c4d0ea", 4.2)
    return out + at(79, 292, bow(0, 0, 0.85, ACCENT)) + poppy_bloom(79, 290, 9, 0, "accent")


# ---------------------------------------------------------------- what she carries


def staff(high=290, tone=GOLD, line=GOLD_LINE, light=GOLD_LIGHT):
    points = [(84, 412), (80, 352), (75, high)]
    return stroke(points, line, 5) + stroke(points, tone, 2.8) + stroke([(x - 0.7, y) for x, y in points], light, 1)


def star_wand():
    out = staff(286)
    for i, (x, y) in enumerate(((98, 330), (108, 316), (112, 300))):
        out += stroke([(76, 284), (92, 290 + i * 6), (x, y + 10), (x + 8, y + 34 - i * 6)], LINE, 4.6 - i * 0.6) + stroke([(76, 284), (92, 290 + i * 6), (x, y + 10), (x + 8, y + 34 - i * 6)], "{main+%d}" % (30 + 20 * i), 2.6)
    return out + starry(74, 266, 25, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.9, -6, 0.5) + glint(67, 258, 6) + starry(110, 256, 6, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.2, 20) + starry(100, 276, 5, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.2)


def glass_rose():
    out = stroke([(84, 410), (80, 352), (76, 284)], ACCENT_LINE, 5.4) + stroke([(84, 410), (80, 352), (76, 284)], "{accent+50}", 3)
    for x, y, turn in ((79, 330, 66), (78, 314, -60)):
        out += at(x, y, flat([(0, 0), (7, -9), (0, -22), (-7, -9)], "{accent+30}", ACCENT_LINE, 1.4) + flat([(0, 0), (0, -22), (-7, -9)], "ffffff", opacity=0.6), turn)
    return out + crystal_rose(75, 264, 24, 10)


def lily_stalk():
    line = [(84, 414), (82, 352), (88, 300)]
    out = stroke(line, "4f7f3e", 5) + stroke(line, "a9cf6e", 2.8) + leaf(83, 380, 60, 1.5) + leaf(84, 330, -62, 1.6)
    blade = [(0, 0, "c"), (7, -12), (7.6, -26), (0, -42, "c"), (-7.6, -26), (-7, -12)]
    for turn in (-62, 62, -32, 32, 0):
        out += at(88, 302, shape(blade, GOLD if abs(turn) != 32 else "ffe9a0", GOLD_LINE, 1.7) + sliver([(0, -6), (0, -36)], "d9902c", 2.4, opacity=0.7), turn)
    return out + "".join(stroke([(88, 300), (x, y)], "7a9a4a", 1.4) + ellipse(x, y, 3.6, 1.9, "e07a34", "96481c", 1) for x, y in ((80, 274), (88, 268), (96, 274)))


def lotus_lamp():
    out = "<defs>" + flame_defs("huan") + "</defs>" + stroke([(80, 352), (90, 330), (92, 318)], GOLD_LINE, 4.6) + stroke([(80, 352), (90, 330), (92, 318)], GOLD, 2.4)
    out += flames([([(92, 306, 13), (88, 284, 12), (98, 264, 7), (90, 240, 0.5)], 0), ([(92, 306, 8), (90, 290, 8), (95, 276, 4), (91, 262, 0.5)], 2)], "huan")
    for turn in (-74, 74, -42, 42, 0):
        out += at(92, 320, fire_petal(34, 9.5, "ff9a3c" if turn else "ffc45c"), turn, 0.95 if turn else 0.8)
    return out + stroke([(92, 322), (92, 340)], GOLD_LINE, 1.2) + shape([(92, 338, "c"), (95.6, 346), (95, 360, "c"), (89, 360, "c"), (88.4, 346)], ACCENT, ACCENT_LINE, 1.3)


def rainbow_streamer():
    out = stroke([(82, 368), (80, 352), (74, 262)], "a8809a", 5) + stroke([(82, 368), (80, 352), (74, 262)], "ffffff", 2.8)
    curve = [(74, 262), (98, 252), (118, 270), (108, 296), (96, 312), (108, 332), (122, 352), (112, 382), (118, 402)]
    out += stroke(curve, "a8809a", 15.6)
    for i, tone in enumerate(RAINBOW):
        out += stroke([(x + (i - 2.5) * 2 * (0.3 if k == 0 else 1), y + (i - 2.5) * 0.9) for k, (x, y) in enumerate(curve)], tone, 2.6)
    return out + starry(74, 260, 9, "ffe07a", "b8923c", 1.4)


def cloud_kite():
    """A cloud that she keeps on a string."""
    out = "<defs>" + fade("huanw", (0, "ffffff"), (1, "{main}"), box=(0, 244, 0, 300)) + "</defs>" + stroke([(80, 352), (96, 330), (86, 312), (92, 296)], "{main-50}", 1.8)
    out += bank([(56, 292), (62, 272), (80, 256), (104, 260), (124, 274), (127, 292), (104, 298), (78, 298), (56, 292)], [], "url(#huanw)", "{main-40}", 0.3)
    out += stroke([(78, 278), (82, 282), (86, 278)], "{main-60}", 1.8) + stroke([(98, 278), (102, 282), (106, 278)], "{main-60}", 1.8) + stroke([(90, 286), (93, 288), (96, 286)], "{main-60}", 1.4) + ellipse(78, 286, 4, 2.4, "ffb3c4", opacity=0.8) + ellipse(107, 286, 4, 2.4, "ffb3c4", opacity=0.8)
    return out + at(81, 350, bow(0, 0, 0.6, ACCENT))


def sun_fan():
    """The morning, to fold and unfold."""
    out = ""
    for i in range(9):
        a, b = math.radians(-72 + 17 * i), math.radians(-55 + 17 * i)
        far = 62
        blade = [(0, 0), (math.sin(a) * far, -math.cos(a) * far), (math.sin((a + b) / 2) * (far + 7), -math.cos((a + b) / 2) * (far + 7)), (math.sin(b) * far, -math.cos(b) * far)]
        out += flat(blade, ("{accent}", "{accent+35}", "ffb3a0", "ffd08a", "ffe9a0", "ffd08a", "ffb3a0", "{accent+35}", "{accent}")[i], ACCENT_LINE, 1.4)
    arc = [(math.sin(math.radians(-72 + 19 * i)) * 24, -math.cos(math.radians(-72 + 19 * i)) * 24) for i in range(9)]
    return at(82, 346, out + shape([(0, 0, "c"), arc[0] + ("c",)] + arc[1:-1] + [arc[-1] + ("c",)], "ffdc6a", "c9803c", 1.6) + circle(0, 0, 3.6, GOLD, GOLD_LINE, 1.3) + stroke([(0, 4), (-1, 22)], "{accent}", 2) + circle(-1, 24, 3, "{accent}", ACCENT_LINE, 1.1), 16, 0.68)


def sheep():
    """One to count: she floats."""
    out = stroke([(80, 352), (90, 334), (86, 314)], LINE, 1.6) + "".join(stroke([(x, 302), (x, 312)], "6a4c7c", 4) for x in (78, 84, 98, 104))
    out += bank([(64, 296), (64, 276), (80, 262), (102, 264), (118, 278), (116, 298), (98, 306), (80, 306), (64, 296)], [], "ffffff", "{main-40}", 0.3)
    out += ellipse(72, 278, 12, 13, "{main+40}", LINE, 1.7) + shape([(62, 270, "c"), (52, 270), (50, 278), (60, 278)], "{main+40}", LINE, 1.4) + shape([(82, 270, "c"), (92, 270), (94, 278), (84, 278)], "{main+40}", LINE, 1.4)
    return out + stroke([(65, 279), (68, 282), (71, 279)], LINE, 1.6) + stroke([(74, 279), (77, 282), (80, 279)], LINE, 1.6) + bank([(62, 268), (66, 258), (78, 258), (83, 268), (62, 268)], [], "ffffff", "{main-40}", 0.3) + starry(112, 252, 6, "ffe48a", "b98e46", 1.2, 12)


def bell_wand():
    """Twelve small bells; they never ring the same."""
    out = staff(246)
    for y, wide, count in ((262, 11, 3), (280, 18, 4), (300, 25, 5)):
        x = 75 + (y - 246) * 0.05
        arc = [(x - wide, y), (x, y + 3), (x + wide, y)]
        out += stroke(arc, GOLD_LINE, 4.4) + stroke(arc, GOLD, 2.4)
        for i in range(count):
            u = i / (count - 1) * 2 - 1
            out += little_bell(x + u * wide, y + 9 - u * u * 2, 5.4)
    for i, x in enumerate((70, 77, 84)):
        line = [(79, 318), (x + 14, 336 + i * 4), (x + 12, 362), (x + 22, 386 - i * 6)]
        out += stroke(line, LINE, 4.2) + stroke(line, (MAIN, "ffffff", "a6d98a")[i], 2.4)
    return out + circle(75, 244, 4.4, GOLD, GOLD_LINE, 1.4)


def moth_lantern():
    """A light for the moths, so that they leave her bloom alone."""
    out = "<defs>" + glow("huang", 92, 306, 44, (0, "fff3b0", 0.9), (1, "fff3b0", 0)) + fade("huanl", "fffbe0", "ffe48a") + "</defs>" + circle(92, 306, 44, "url(#huang)")
    out += stroke([(80, 350), (80, 262), (92, 254), (94, 270)], "6f68a8", 5) + stroke([(80, 350), (80, 262), (92, 254), (94, 270)], "dcd8f2", 2.6)
    out += shape([(82, 284, "c"), (106, 284, "c"), (110, 322, "c"), (78, 322, "c")], "url(#huanl)", "6f68a8", 2) + shape([(78, 285, "c"), (86, 274), (94, 269), (102, 274), (110, 285, "c")], "{accent}", ACCENT_LINE, 1.7) + shape([(75, 321, "c"), (113, 321, "c"), (109, 329, "c"), (79, 329, "c")], "{accent}", ACCENT_LINE, 1.7)
    out += stroke([(94, 285), (94, 320)], "6f68a8", 1.4)
    moth = [(0, 0, "c"), (7, -9), (16, -9, "c"), (13, 0), (9, 5, "c"), (5, 9), (0, 3, "c")]
    for x, y, turn, size in ((118, 276, 20, 0.8), (66, 330, -26, 0.7)):
        out += at(x, y, both_sides(shape(moth, "fff3c4", "a98e56", 1.4)) + ellipse(0, 1, 1.8, 6, "d9c08a", "a98e56", 0.9), turn, size)
    return out


def star_purse():
    out = ""
    for i in range(13):
        a = math.pi * i / 12
        out += circle(-82 + 15 * math.cos(a), 382 - 40 * math.sin(a), 2.2, GOLD, GOLD_LINE, 1)
    out += defs("bao") + starry(-82, 400, 34, "url(#bao)", LINE, 2, 0, 0.56) + starry(-82, 400, 17, "{bloom|ffe47a}", "{bloom-52|b98e46}", 1.5, 0, 0.5)
    return out + glint(-95, 394, 5)


def amphora():
    out = stroke([(-95, 368), (-106, 374), (-100, 392)], "7a4630", 6) + stroke([(-69, 368), (-58, 374), (-64, 392)], "7a4630", 6) + stroke([(-95, 368), (-106, 374), (-100, 392)], "e08a54", 3.4) + stroke([(-69, 368), (-58, 374), (-64, 392)], "e08a54", 3.4)
    out += stroke([(-92, 364), (-82, 338), (-72, 364)], GOLD_LINE, 3.4) + stroke([(-92, 364), (-82, 338), (-72, 364)], GOLD, 1.8)
    body_ = [(-94, 362, "c"), (-70, 362, "c"), (-74, 374), (-60, 390), (-66, 412), (-75, 424), (-72, 431, "c"), (-92, 431, "c"), (-89, 424), (-98, 412), (-104, 390), (-90, 374)]
    out += shape(body_, "e08a54", "7a4630", 2) + stroke([(-93, 365), (-71, 365)], "7a4630", 2) + stroke([(-102, 386), (-82, 389), (-62, 386)], "7a4630", 1.8) + stroke([(-98, 411), (-82, 414), (-66, 411)], "7a4630", 1.8)
    return out + at(-82, 409, branch([(-14, -8), (0, -2), (14, -8)], 5, 10)) + sliver([(-98, 396), (-99, 388), (-92, 380)], "ffffff", 3.4, opacity=0.6)


def golden_egg():
    """It is warm to the touch."""
    nest = [(-110, 404, "c"), (-82, 412), (-54, 404, "c"), (-58, 422), (-82, 428), (-106, 422)]
    out = "<defs>" + fade("bao", "fff6c4", GOLD, "f0933c") + "</defs>" + stroke([(-106, 406), (-102, 356), (-82, 338), (-62, 356), (-58, 406)], GOLD_LINE, 4.4) + stroke([(-106, 406), (-102, 356), (-82, 338), (-62, 356), (-58, 406)], GOLD, 2.4)
    out += shape([(-82, 358), (-66, 374), (-61, 396), (-68, 412), (-82, 417), (-96, 412), (-103, 396), (-98, 374)], "url(#bao)", GOLD_LINE, 2) + sliver([(-95, 398), (-95, 384), (-88, 371)], "ffffff", 5, opacity=0.85)
    out += stroke([(-100, 386), (-92, 391), (-84, 384), (-76, 391), (-68, 384), (-64, 386)], MAIN, 2.6) + shape(nest, MAIN, LINE, 1.9)
    return out + joined([placed([(0, 0, "c"), (4, -7), (0, -16, "c"), (-4, -7)], x, 416, t) for x, t in ((-102, -46), (-92, -24), (-82, 0), (-72, 24), (-63, 42))], ACCENT, ACCENT_LINE, 1.2)


def pot_of_gold():
    """Found where it ended."""
    out = stroke([(-106, 390), (-100, 352), (-82, 340), (-64, 352), (-58, 390)], "a8809a", 8.6)
    for i, tone in enumerate(RAINBOW[::2]):
        out += stroke([(-106 + (i - 1) * 2, 390), (-100 + (i - 1) * 1.6, 352 + (i - 1) * 1.4), (-82, 340 + (i - 1) * 2), (-64 - (i - 1) * 1.6, 352 + (i - 1) * 1.4), (-58 - (i - 1) * 2, 390)], tone, 2.3)
    out += "".join(circle(x, y, 6, GOLD, GOLD_LINE, 1.4) + circle(x - 1, y - 1, 2.6, GOLD_LIGHT) for x, y in ((-98, 384), (-66, 384), (-88, 378), (-76, 378), (-82, 385)))
    body_ = [(-110, 387, "c"), (-82, 391), (-54, 387, "c"), (-55, 402), (-64, 418), (-82, 422), (-100, 418), (-109, 402)]
    return out + shape(body_, "6fa860", "38603f", 2) + stroke([(-109, 389), (-82, 393), (-55, 389)], "38603f", 6) + stroke([(-109, 389), (-82, 393), (-55, 389)], "a6dc8e", 3.4) + sliver([(-101, 408), (-102, 401), (-98, 397)], "ffffff", 3.4, opacity=0.7) + bloom(-82, 406, 1.25)


def glass_shoe():
    out = shape(SOLE, "{accent+62}", ACCENT_LINE, 1.8) + flat([(9.6, 592), (18.4, 590), (19.6, 599), (14.6, 605.5), (9.4, 600)], "ffe3d4", ACCENT_LINE, 1.2)
    return out + flat([(7.4, 602), (14.6, 606), (11, 613)], "ffffff", opacity=0.8) + flat([(14.6, 606), (22.4, 604), (18, 614)], "{accent}", opacity=0.5) + crystal_rose(14.4, 606, 5.4, 10) + glint(19, 592, 3.6)


def sandal():
    gold = ((GOLD_LINE, 3.8), (GOLD, 2))
    out = shape([(8, 606), (8.8, 612), (14.6, 617), (20.8, 615), (23, 608), (14.6, 611)], "c99a66", "7a5436", 1.6)
    for line in ([(7, 604), (14, 606), (22.6, 602)], [(8, 594), (14, 597), (21, 593)], [(14.4, 606), (14, 596), (13, 584)], [(7, 580), (19, 572)], [(18.6, 581), (6.8, 571)], [(5.8, 560), (21, 550)], [(20.4, 561), (5.4, 549)], [(4.6, 538), (24, 537)]):
        for tone, wide in gold:
            out += stroke(line, tone, wide)
    wing = [(0, 0, "c"), (6, -9), (14, -13, "c"), (13, -7, "c"), (15, -3, "c"), (11, 1, "c"), (10, 5, "c"), (4, 4)]
    return out + at(18, 578, shape(wing, "ffffff", GOLD_LINE, 1.3), 0, 0.95)


def fluffy_slipper():
    out = shape([(p[0] + (p[0] - 14.6) * 0.16, p[1] + 0.2) for p in SOLE], "url(#shoe)", LINE, 1.8) + shape([(8.6, 589, "c"), (19.4, 588, "c"), (20, 597), (14.4, 600), (8.4, 597)], "ffe3d4", LINE, 1.2)
    out += both_ears() + fur([(22.4, 597), (14.4, 600.6), (6.6, 597)], 4)
    return out + circle(11, 608, 1.1, LINE) + circle(18, 608, 1.1, LINE) + ellipse(14.5, 611, 1.6, 1.1, "f2848c")


def both_ears():
    return "".join(at(x, 600, shape([(0, 0, "c"), (3, -6), (2, -14), (-2, -14), (-3, -6)], TRIM, LINE, 1.3) + ellipse(0, -8, 1.1, 4, "ffc0cc"), t) for x, t in ((10, -24), (19, 24)))


def rain_boot():
    spine = [(x, y, r + 3) for x, y, r in LEG if y >= 530]
    left, right = sides(spine)
    out = shape([(p[0] + (p[0] - 14.6) * 0.12, p[1] + 0.4) for p in SOLE], "url(#shoe)", LINE, 1.8) + shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], "url(#shoe)", LINE, 1.8) + shape([(8, 586, "c"), (19, 585, "c"), (20.6, 602), (8.4, 602)], MAIN)
    for i, tone in enumerate(RAINBOW[1:5]):
        out += stroke([(5.6 + i * 0.2, 533 + i * 4.4), (14, 535 + i * 4.4), (23.6 - i * 0.4, 533 + i * 4.4)], tone, 4.6).replace(' stroke-linecap="round"', "")
    return out + sliver([(9, 556), (9, 592)], GLEAM, 3.4, opacity=0.8) + stroke([(8, 613), (14.6, 617), (22.4, 614)], TRIM, 2.6) + sliver([(10, 606), (12, 602), (15, 601)], "ffffff", 2.4, opacity=0.8)


def ear_moons():
    x, y = EAR
    return HOOK + shape(crescent(x, y + 11, 7.5, -30, 0.8, 0.42), "ffe9a0", "b98e46", 1.3) + circle(x + 2, y + 11, 1.7, "ffffff", "b98e46", 0.8)


def ear_feathers():
    x, y = EAR
    return HOOK + circle(x, y + 5, 2.4, TEAL, TEAL_LINE, 1) + shape([(x, y + 7, "c"), (x + 4.6, y + 15), (x + 3.6, y + 25), (x, y + 31, "c"), (x - 3.6, y + 25), (x - 4.6, y + 15)], "{main+10}", LINE, 1.3) + stroke([(x, y + 9), (x, y + 28)], "{accent+30}", 1.2)


def ear_icicles():
    x, y = EAR
    return HOOK + "".join(shape([(a - 2.2, y + 3, "c"), (a + 2.2, y + 3, "c"), (a, y + low, "c")], "{main+50}", ACCENT_LINE, 1.2) for a, low in ((x - 4, 15), (x + 4, 13), (x, 23)))


def ear_bells():
    x, y = EAR
    return HOOK + stroke([(x, y), (x, y + 6)], GOLD_LINE, 1.2) + little_bell(x, y + 13, 6.4)


def ear_shells():
    x, y = EAR
    return HOOK + shell(x, y + 13, 7, 0, "{main+36}", LINE) + circle(x, y + 21, 2.4, "ffffff", "b9a9b0", 0.9)


def sun_collar():
    """Beaten gold, as wide as her shoulders allow."""
    wide = [(12, 181, "c"), (22, 187), (20, 199), (11, 209), (0, 214)]
    inner = [(0, 196), (8, 192), (12, 181, "c")]
    out = shape(wide + mirror(wide)[1:] + [(-12, 181, "c"), (-8, 192), (0, 196), (8, 192)], GOLD, GOLD_LINE, 1.7)
    out += stroke([(-17, 186), (-14, 196), (0, 205), (14, 196), (17, 186)], GOLD_LIGHT, 1.6)
    return out + "".join(circle(x, y, 2.4, ACCENT, ACCENT_LINE, 1) for x, y in ((-15, 195), (15, 195), (-8.4, 202), (8.4, 202))) + shape([(0, 200, "c"), (4.4, 206), (0, 214, "c"), (-4.4, 206)], MAIN, LINE, 1.3)


def gem_drops():
    out = CHAIN
    for t, size in ((0.14, 0.7), (0.32, 0.85), (0.5, 1.2), (0.68, 0.85), (0.86, 0.7)):
        (x, y), _ = along(NECK, t)
        out += at(x, y, flat([(0, 0), (4, 5), (0, 12), (-4, 5)], "{accent+30}", ACCENT_LINE, 1.2) + flat([(0, 0), (0, 12), (-4, 5)], "ffffff", opacity=0.65), 0, size)
    return out


def bead_handle(tone=GOLD, line=GOLD_LINE, low=384):
    return "".join(circle(-82 + 16 * math.cos(math.pi * i / 12), low - (low - 342) * math.sin(math.pi * i / 12), 2.3, tone, line, 1) for i in range(13))


def glass_heart():
    """Cut so that it cannot break."""
    rim = [(-82, 386), (-70, 374), (-56, 376), (-52, 392), (-60, 408), (-82, 428), (-104, 408), (-112, 392), (-108, 376), (-94, 374)]
    out = bead_handle() + flat(rim, "{accent+30}", ACCENT_LINE, 2)
    for i, tone in enumerate(("{accent+10}", "{accent-6}", "{accent-14}", "{accent-20}", "{accent-8}", "{accent+24}", "{accent+52}", "{accent+70}", "ffffff", "{accent+40}")):
        out += flat([rim[i], rim[(i + 1) % 10], (-82, 398)], tone, opacity=0.85)
    table = [(-82, 392), (-72, 386), (-64, 392), (-82, 412), (-100, 392), (-92, 386)]
    return out + flat(table, "{accent+58}", "ffffff", 1.2) + glint(-98, 384, 6)


def peony_purse():
    return bead_handle("ffffff", "b9a9b0", 388) + leaf(-102, 414, -124, 0.9) + leaf(-62, 414, 124, 0.9) + peony(-82, 402, 26, 10)


def rooster():
    """He is always the first to know."""
    out = stroke([(-100, 392), (-94, 352), (-82, 340), (-70, 352), (-62, 386)], ACCENT_LINE, 4.4) + stroke([(-100, 392), (-94, 352), (-82, 340), (-70, 352), (-62, 386)], ACCENT, 2.4)
    for x, y, low, tone in ((-55, 386, 404, "{accent}"), (-58, 376, 400, "f2a0b0"), (-64, 370, 398, "{accent+30}")):
        out += tongue([(-72, 408, 5), (-60, low - 4, 6), (x, (y + low) / 2, 5), (x - 3, y, 0.5)], tone, ACCENT_LINE, None, 1.5)
    body_ = [(-104, 376), (-98, 370), (-90, 374), (-84, 392), (-66, 396), (-58, 404), (-64, 420), (-82, 426), (-100, 418), (-106, 398)]
    out += shape(body_, "fff0c8", "b07a4a", 1.9) + shape([(-94, 402, "c"), (-78, 398), (-66, 406, "c"), (-74, 416), (-88, 414)], "ffc48a", "b07a4a", 1.5)
    out += shape([(-104, 372, "c"), (-106, 362), (-101, 366, "c"), (-98, 358), (-94, 366, "c"), (-88, 362), (-90, 374, "c")], "f2604c", "a83a34", 1.5) + shape([(-106, 380, "c"), (-116, 384, "c"), (-106, 388, "c")], "ffc042", "b07a2c", 1.4)
    return out + shape([(-106, 388), (-102, 394), (-105, 400), (-109, 394)], "f2604c", "a83a34", 1.3) + circle(-98, 379, 2.2, "5a3a34") + circle(-98.7, 378.3, 0.8, "ffffff") + stroke([(-88, 425), (-88, 434), (-93, 437)], "d98a24", 2) + stroke([(-76, 425), (-76, 434), (-81, 437)], "d98a24", 2)


def hourglass():
    """It holds one night."""
    out = bead_handle("dcd8f2", "6f68a8", 372) + "<defs>" + fade("bao", (0, "ffffff", 0.8), (1, "{accent+20}", 0.8)) + "</defs>"
    out += "".join(stroke([(x, 374), (x, 424)], "6f68a8", 4.4) + stroke([(x, 374), (x, 424)], "dcd8f2", 2.2) for x in (-102, -62))
    out += shape([(-98, 374, "c"), (-66, 374, "c"), (-67, 386), (-79, 399), (-67, 412), (-66, 424, "c"), (-98, 424, "c"), (-97, 412), (-85, 399), (-97, 386)], "url(#bao)", "6f68a8", 1.8)
    out += shape([(-93, 386, "c"), (-71, 386, "c"), (-82, 398, "c")], "ffe48a") + shape([(-94, 422, "c"), (-82, 408), (-70, 422, "c")], "ffe48a") + stroke([(-82, 396), (-82, 412)], "ffe48a", 1.4)
    for y in (371, 427):
        out += shape([(-108, y - 4, "c"), (-56, y - 4, "c"), (-56, y + 4, "c"), (-108, y + 4, "c")], "{main+20}", LINE, 1.7)
    return out + glint(-91, 381, 4) + night_bloom(-82, 371, 9)


def ember_pot():
    """Coals from the first hearth; they never go out."""
    out = "<defs>" + flame_defs("bao") + "</defs>" + stroke([(-104, 394), (-98, 354), (-82, 339), (-66, 354), (-60, 394)], GOLD_LINE, 4.6) + stroke([(-104, 394), (-98, 354), (-82, 339), (-66, 354), (-60, 394)], GOLD, 2.6)
    out += flames([([(-92, 396, 9), (-95, 384, 8), (-89, 374, 4), (-93, 362, 0.5)], 0), ([(-71, 396, 9), (-69, 384, 8), (-75, 374, 4), (-70, 364, 0.5)], 0), ([(-82, 398, 9), (-84, 384, 8), (-79, 372, 4), (-82, 354, 0.5)], 1)], "bao")
    out += shape([(-110, 392, "c"), (-82, 397), (-54, 392, "c"), (-58, 412), (-72, 422), (-92, 422), (-106, 412)], MAIN, LINE, 2) + stroke([(-108, 395), (-82, 400), (-56, 395)], GOLD_LINE, 5) + stroke([(-108, 395), (-82, 400), (-56, 395)], GOLD, 2.8)
    return out + stroke([(-98, 420), (-102, 430)], GOLD_LINE, 4) + stroke([(-66, 420), (-62, 430)], GOLD_LINE, 4) + "".join(at(-82, 417, fire_petal(14, 4.4, "ffb844", FLAME_LINE[1]), t) for t in (-56, 56, -28, 28, 0))


def honey_pot():
    """The bees knew the way to the lily."""
    out = stroke([(-104, 384), (-98, 352), (-82, 339), (-66, 352), (-60, 384)], GOLD_LINE, 4.4) + stroke([(-104, 384), (-98, 352), (-82, 339), (-66, 352), (-60, 384)], GOLD_LIGHT, 2.4)
    out += shape([(-98, 378, "c"), (-66, 378, "c"), (-55, 392), (-56, 412), (-68, 423), (-96, 423), (-108, 412), (-109, 392)], "f7b23e", "9a5f1c", 2) + sliver([(-102, 408), (-103, 396), (-96, 386)], "fff3c4", 5, opacity=0.8)
    drip = [(-102, 374, "c"), (-62, 374, "c"), (-60, 384), (-64, 390), (-69, 384, "c"), (-73, 398), (-78, 399), (-80, 386, "c"), (-86, 392), (-90, 386, "c"), (-94, 396), (-99, 394), (-104, 384)]
    out += shape(drip, "ffe07a", "b07a2c", 1.7)
    bee = ellipse(0, 0, 7, 5, "ffd24c", "6a4a2c", 1.4) + stroke([(-1.6, -4), (-1.6, 4)], "6a4a2c", 1.8) + stroke([(2.4, -4), (2.4, 4)], "6a4a2c", 1.8) + ellipse(-1, -6.4, 3.4, 4, "ffffff", "8fa0b8", 1) + ellipse(4, -6, 2.8, 3.6, "ffffff", "8fa0b8", 1) + circle(-5, -1, 0.9, "6a4a2c")
    return out + at(-58, 372, bee, -14) + bloom(-82, 409, 1.25)


def pixie_shoe():
    """A folded leaf, with a bell so that nobody is frightened."""
    out = shape(SOLE, "a6d98a", "4f7f3e", 1.8) + shape([(10, 592, "c"), (18.4, 590, "c"), (19.6, 599), (14.6, 604), (9.4, 600)], "ffe3d4", "4f7f3e", 1.2) + stroke([(14.4, 604), (14.6, 613)], "4f7f3e", 1.2)
    for x, turn in ((9, -16), (20, 30), (14, 2)):
        out += at(x, 588, shape([(0, 4, "c"), (4, -3), (3, -10), (0, -16, "c"), (-3, -10), (-4, -3)], "a6d98a", "4f7f3e", 1.4), turn)
    return out + little_bell(14.5, 609, 4.6)


def cut_rose():
    out = ""
    for size, spin, tone in ((7.6, 0, "{accent}"), (5.7, 30, "{accent+45}"), (3.9, 56, "{accent-20}"), (2, 84, "{accent+60}")):
        out += flat([(math.sin(math.radians(spin + 60 * i)) * size, -math.cos(math.radians(spin + 60 * i)) * size) for i in range(6)], tone, ACCENT_LINE, 0.9)
    return out


MOTIFS = {"iris": iris(0, 0, 8), "softpoppy": poppy_bloom(0, 0, 8, 20, "accent"), "nightbloom": blades(8, 9, 0, PETAL, EDGE, 0.9, 0.3, 0.7) + blades(5.2, 7, 20, LIGHT_PETAL, EDGE, 0.7, 0.3, 0.7) + circle(0, 0, 1.5, "ffe07a", "c9963c", 0.7),
          "cutrose": cut_rose(), "ruffle": ruffle(7.6, 6, 0, PETAL, EDGE, 1) + ruffle(4.8, 5, 24, LIGHT_PETAL, EDGE, 0.8) + circle(0, 0, 1.5, "ffe07a", "c9963c", 0.7)}
CUTS = {
    "wig": {
        "moonflower": (moon_hair, "低盘长卷 / Moonlit Updo"),
        "starflower": (comet_hair, "星河双马尾 / Starry Tails"),
        "crystal": (crystal_hair, "螺旋卷发 / Ringlets"),
        "goldlily": (golden_hair, "长波浪 / Long Waves"),
        "firelotus": (fire_hair, "火焰发 / Blazing Hair"),
        "iceorchid": (ice_hair, "冰棱短发 / Icicle Bob"),
        "rainbow": (rainbow_hair, "七彩外翘短发 / Bob"),
        "cloudpeony": (cloud_hair, "云团双髻 / Cloud Puffs"),
        "dawniris": (dawn_hair, "霞光侧卷 / Sunrise Waves"),
        "dreampoppy": (dream_hair, "梦旋卷 / Swirls"),
        "fairybell": (fairy_hair, "精灵短发 / Pixie Cut"),
        "nightqueen": (queen_hair, "飞仙髻 / High Loops"),
        "laurel": (laurel_hair, "希腊盘发 / Greek Updo"),
        "dreamdaisy": (daisy_dreams, "羽毛长辫 / Braids"),
        "secretgarden": (secret_hair, "常春藤侧辫 / Ivy Braid"),
        "phoenix": (phoenix_hair, "翎羽长发 / Plumage"),
        "coral": (coral_hair, "海潮卷发 / Sea Waves"),
        "provence": (provence_hair, "低双马尾 / Curls"),
        "alpine": (alpine_hair, "麻花盘髻 / Coils")},
    "head": {
        "moonflower": (moon_crown, "弯月冠 / Crescent"),
        "starflower": (star_crown, "星花环 / Wreath"),
        "crystal": (crystal_crown, "晶簇冠 / Crown"),
        "goldlily": (golden_crown, "盛放之冠 / Crown"),
        "firelotus": (fire_crown, "莲焰冠 / Crown"),
        "iceorchid": (orchid_spray, "兰枝头饰 / Spray"),
        "rainbow": (tulip_crown, "花环 / Crown"),
        "cloudpeony": (cloud_crown, "云上花冠 / Headdress"),
        "dawniris": (dawn_crown, "旭日冠 / Sun Crown"),
        "dreampoppy": (nightcap, "睡帽 / Nightcap"),
        "fairybell": (bell_wreath, "铃花环 / Wreath"),
        "nightqueen": (queen_crown, "夜之冠 / Crown"),
        "laurel": (laurel_crown, "冠 / Wreath"),
        "dreamdaisy": (sleep_mask, "睡眠眼罩 / Mask"),
        "secretgarden": (robin_crown, "知更鸟花环 / Robin"),
        "phoenix": (phoenix_crest, "凤翎冠 / Crest"),
        "coral": (coral_crown, "枝冠 / Branch Crown"),
        "provence": (straw_hat, "草帽 / Straw Hat"),
        "alpine": (peak_crown, "雪峰冠 / Crown")},
    "dress": {
        "moonflower": (moonflower, "揽月长裙 / Moon Gown", "slim"),
        "starflower": (starflower, "星瓣裙 / Blossom Dress", "short"),
        "crystal": (crystal, "切面礼裙 / Glass Gown", "long"),
        "goldlily": (golden_lily, "垂瓣礼裙 / Petal Gown", "long"),
        "firelotus": (fire_lotus, "踏焰长裙 / Flame Gown", "slim"),
        "iceorchid": (ice_orchid, "冰翼裙 / Winged Dress", "short"),
        "rainbow": (rainbow_tulip, "花苞裙 / Cup Dress", "short"),
        "cloudpeony": (cloud_peony, "云海长裙 / Gown", "long"),
        "dawniris": (dawn_iris, "日出长裙 / Sunrise Gown", "long"),
        "dreampoppy": (dream_poppy, "花梦裙 / Dream Dress", "short"),
        "fairybell": (fairy_bell, "铃翼裙 / Winged Dress", "short"),
        "nightqueen": (night_queen, "夜幕披风裙 / Caped Gown", "long"),
        "laurel": (laurel, "希腊长裙 / Greek Gown", "long"),
        "dreamdaisy": (dream_daisy, "好梦长裙 / Gown", "long"),
        "secretgarden": (secret_garden, "花墙裙 / Gown", "long"),
        "phoenix": (phoenix, "展翅长裙 / Plume Gown", "slim"),
        "coral": (coral, "礁海长裙 / Reef Gown", "slim"),
        "provence": (provence, "百叶长裙 / Gown", "long"),
        "alpine": (alpine_poppy, "雪峰裙 / Dress", "short")},
    "ring": {
        "moonstaff": (moon_staff, "弯月手杖 / Moon Staff"),
        "panpipes": (panpipes, "排箫 / Panpipes"),
        "dreamcatcher": (dreamcatcher, "捕梦网 / Dreamcatcher"),
        "oldkey": (old_key, "古铜钥匙 / Key"),
        "firefeathers": (plume_fan, "翎羽扇 / Feather Fan"),
        "trident": (trident, "珊瑚权杖 / {} Staff"),
        "alpenstock": (alpenstock, "登山杖 / Ice Axe"),
        "starwand": (star_wand, "流星杖 / Comet Wand"),
        "glassrose": (glass_rose, "手杖 / Scepter"),
        "lilystalk": (lily_stalk, "花枝 / Stem"),
        "lotuslamp": (lotus_lamp, "莲灯 / Lamp"),
        "cloche": (orchid_cloche, "玻璃罩 / Cloche"),
        "streamer": (rainbow_streamer, "彩带 / Streamer"),
        "cloudkite": (cloud_kite, "牵线云朵 / Kite"),
        "sunfan": (sun_fan, "日出折扇 / Sunrise Fan"),
        "countedsheep": (sheep, "数羊气球 / Sheep"),
        "bellwand": (bell_wand, "铃铛杖 / Bell Wand"),
        "mothlamp": (moth_lantern, "引蛾灯 / Lantern")},
    "bag": {
        "pillow": (pillow, "小枕头 / Pillow"),
        "shellpurse": (shell_purse, "贝壳包 / Shell Purse"),
        "market": (market_basket, "集市篮 / Market Bag"),
        "starpurse": (star_purse, "星星包 / Star Purse"),
        "amphora": (amphora, "陶罐包 / Amphora"),
        "goldenegg": (golden_egg, "金蛋 / Golden Egg"),
        "potofgold": (pot_of_gold, "金币罐 / Gold Pot"),
        "glassheart": (glass_heart, "琉璃心包 / Glass Heart"),
        "peonypurse": (peony_purse, "花团包 / Bloom Purse"),
        "rooster": (rooster, "报晓鸡包 / Rooster Bag"),
        "hourglass": (hourglass, "沙漏 / Hourglass"),
        "emberpot": (ember_pot, "火炉包 / Brazier"),
        "honeypot": (honey_pot, "蜂蜜罐 / Honey Pot")},
    "shoe": {
        "hiking": (hiking_boot, "登山靴 / Hiking Boots"),
        "glassshoes": (glass_shoe, "水晶鞋 / Glass Shoes"),
        "wingsandals": (sandal, "飞翼凉鞋 / Winged Sandals"),
        "bunnyslippers": (fluffy_slipper, "小兔拖鞋 / Slippers"),
        "rainbowboots": (rain_boot, "雨靴 / Rain Boots"),
        "pixieshoes": (pixie_shoe, "叶片鞋 / Leaf Shoes")},
    "ear": {
        "moonears": (ear_moons, "弯月耳坠 / Moon Earrings"),
        "plumeears": (ear_feathers, "羽毛耳坠 / Feather Earrings"),
        "icicleears": (ear_icicles, "冰棱耳坠 / Ice Earrings"),
        "bellears": (ear_bells, "铃铛耳坠 / Earrings"),
        "shellears": (ear_shells, "贝壳耳坠 / Shell Earrings")},
    "neck": {
        "suncollar": (sun_collar, "黄金项圈 / Gold Collar"),
        "gemdrops": (gem_drops, "碎钻项链 / Gem Chain")}}
