"""What autumn and winter bring: sweets, witches, snow and the stage."""
from body import ARM, LEG, bow
from clothes import *
from extras import CHAIN, SOLE, CROWN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, NECK, bloom, leaf
from hair import HAIR, LIGHT, SHADE, back, braid, cap, curls, fringe_airy, fringe_parted, fringe_soft, fringe_straight, fringe_swept, lock, side_locks
from hair import LINE as HAIR_LINE
from motifs import HEART, star
from pen import *

# ---------------------------------------------------------------- shapes that several of them need


def poly(points, fill, line=None, width=1.7, **more):
    """Straight edges: ice, paper, diamonds."""
    return raw("M" + "L".join(xy(p) for p in points) + "z", fill, line, width, **more)


def ribbon_line(points, line, fill, wide, light=None):
    """A cord or a band: its edge, itself, and a light along it."""
    out = stroke(points, line, wide) + stroke(points, fill, wide - 2.4)
    return out + (stroke(points, light, 1.1) if light else "")


def gold_line(points, wide=4.4):
    return ribbon_line(points, GOLD_LINE, GOLD, wide, GOLD_LIGHT)


def spire(length, wide, fill="{main+30}", line=ACCENT_LINE, width=1.5):
    """A crystal that stands on 0, 0."""
    out = poly([(-wide * 0.6, 0), (wide * 0.6, 0), (wide, -length * 0.64), (0, -length), (-wide, -length * 0.7)], fill, line, width)
    out += poly([(-wide * 0.45, -1), (-wide * 0.05, -1), (wide * 0.12, -length * 0.6), (0, -length * 0.94), (-wide * 0.8, -length * 0.69)], "ffffff", opacity=0.7)
    return out + poly([(wide * 0.5, -1), (wide * 0.14, -length * 0.6), (wide * 0.86, -length * 0.63)], "{accent}", opacity=0.3)


def bell(x, y, r=5.0):
    out = circle(x, y, r, GOLD, GOLD_LINE, 1.3) + circle(x - r * 0.35, y - r * 0.4, r * 0.26, "ffffff")
    return out + stroke([(x - r * 0.7, y + r * 0.3), (x, y + r * 0.5), (x + r * 0.7, y + r * 0.3)], GOLD_LINE, 1) + circle(x, y + r * 0.62, r * 0.2, GOLD_LINE)


def holly(x, y, size=1.0, turn=0):
    leaf_ = [(0, 0, "c"), (5, -3, "c"), (5, -8, "c"), (9, -11, "c"), (6, -15, "c"), (6, -20, "c"), (0, -25, "c"), (-6, -20, "c"), (-6, -15, "c"), (-9, -11, "c"), (-5, -8, "c"), (-5, -3, "c")]
    one = poly([p[:2] for p in leaf_], "5fae62", "2f6b3c", 1.3) + stroke([(0, -2), (0, -20)], "2f6b3c", 0.9)
    berries = "".join(circle(bx, by, 4, "ee4a58", "98283c", 1.2) + circle(bx - 1.2, by - 1.3, 1.1, "ffffff") for bx, by in ((-3.4, 2), (4, 1.4), (0.4, -3.6)))
    return at(x, y, at(0, 0, one, -62) + at(0, 0, one, 62) + berries, turn, size)


def ringlet(points, size=9, coils=None):
    """A long curl that winds along a line."""
    flat = flatten(points)
    length = sum(math.dist(a, b) for a, b in zip(flat, flat[1:]))
    count = coils or max(4, round(length / size / 0.95))
    out = ""
    for i in range(count, -1, -1):
        (x, y), turn = along(points, i / count)
        r = size * (1 - 0.5 * (i / count) ** 2)
        coil = ellipse(0, 0, r * 1.12, r * 0.78, "url(#lock)", HAIR_LINE, 1.6) + sliver([(-r * 0.75, r * 0.05), (-r * 0.1, -r * 0.4), (r * 0.7, -r * 0.25)], LIGHT, 2.6, opacity=0.65)
        out += at(x, y, coil, turn - 90 + 24)
    return out


# ---------------------------------------------------------------- the snow queen


def ice_gown():
    """Icicles hang from her waist, spires stand behind her shoulders, frost trails after her."""
    behind = "<defs>" + fade("q30", (0, "{main+50}"), (0.55, "{main}"), (1, "{accent+20}")) + fade("q30s", (0, "ffffff"), (1, "{accent+15}")) + "</defs>"
    fan = "".join(at(14, 214, spire(length, wide, "url(#q30s)"), turn) for turn, length, wide in ((92, 92, 8), (78, 118, 9), (63, 104, 8.5), (50, 122, 9.5), (34, 110, 8)))
    behind += both_sides(fan)
    train = [(0, 196, "c"), (34, 198), (52, 216), (66, 270), (86, 370), (108, 480), (137, 584, "c"), (124, 586, "c"), (120, 614, "c"), (104, 594, "c"), (94, 618, "c"), (78, 598, "c"), (0, 600, "c")]
    behind += shape(both(train), "url(#q30)", ACCENT_LINE, 1.9)
    fern = ""
    for x, y, turn, size in ((112, 588, 6, 1.0), (98, 600, -10, 1.15), (124, 580, 16, 0.8)):
        twig = stroke([(0, 0), (0, -86)], "ffffff", 1.7) + "".join(stroke([(-w, -h - w * 0.8), (0, -h), (w, -h - w * 0.8)], "ffffff", 1.3) for h, w in ((10, 9), (24, 10), (38, 8), (52, 6), (66, 4)))
        fern += at(x, y, twig, turn - 14, size)
    behind += group(both_sides(fern), opacity=0.85)

    cloth = Cloth([(262, 24.5), (284, 36), (320, 46), (420, 62), (520, 78), (606, 96)], 11)
    skirt = skirt_defs(fade("q24i", (0, "{accent+35}"), (0.55, "{main+45}"), (1, "ffffff"))) + shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2)
    skirt += cloth.folds((-0.82, -0.45, 0, 0.45, 0.82), width=7, start=0.3) + cloth.strewn([(0.72, 4), (0.88, 6)], 1.15) + cloth.lace(1.0, 9, 6, 3.5)
    for u in (-0.92, 0.92, -0.62, 0.62, -0.32, 0.32, 0):
        low = 540 - 165 * abs(u) ** 1.3
        a, b, c = (u * 20, 264), (u * 47, 264 + (low - 264) * 0.36), (u * 66, low)
        wide = 14 - 3 * abs(u)
        skirt += poly([(a[0] - 6, 263), (a[0] + 6, 263), (b[0] + wide, b[1]), c, (b[0] - wide, b[1] + 8)], "url(#q24i)", ACCENT_LINE, 1.6)
        skirt += poly([(a[0] - 4, 266), (a[0], 266), (b[0] + 1, b[1] + 10), (c[0], low - 12), (b[0] - wide + 2.4, b[1] + 8)], "ffffff", opacity=0.5)
        skirt += poly([(a[0] + 4.5, 266), (b[0] + 2, b[1] + 10), (b[0] + wide - 1.6, b[1])], "{accent}", opacity=0.25)
    top = top_defs() + bodice([(0, 226, "c"), (10, 214), (18, 200), (23, 188.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]) + darts()
    for x, y, turn, length in ((30, 222, 20, 34), (21, 232, 14, 34), (12, 242, 8, 32)):
        top += both_sides(at(x, y, spire(length, 5.4), turn))
    top += poly([(0, 218), (7, 232), (0, 268), (-7, 232)], "{accent+20}", ACCENT_LINE, 1.6) + poly([(0, 220), (-5.6, 232), (0, 262)], "ffffff", opacity=0.6)
    point = [(-26, 258), (0, 268), (26, 258), (26.5, 267), (12, 275), (0, 292), (-12, 275), (-26.5, 267)]
    top += poly(point, "url(#q19b)", ACCENT_LINE, 1.7) + at(0, 275, spot(0, 0, 0, 1.1))
    sleeve = along_arm(0, 7, 1.7, "url(#q26t)", ACCENT_LINE, tone="trim")
    cuff = poly([(62, 304), (79, 299), (84, 322), (80, 344), (76, 328), (69, 326)], "url(#q26)", ACCENT_LINE, 1.5)
    pads = "".join(at(44, 204, spire(length, 5.6), turn) for turn, length in ((112, 26), (84, 32), (56, 30), (30, 22)))
    return skirt, top, sleeve_defs() + both_sides(sleeve + cuff + pads), behind


def ice_crown():
    out = "<defs>" + fade("toushi", (0, "ffffff"), (1, "{accent+10}")) + "</defs>"
    for x, y, turn, length, wide in ((47, 64, 42, 42, 6), (39, 56, 30, 56, 7), (27, 50, 19, 58, 7), (14, 46, 9, 70, 8)):
        out += both_sides(at(x, y, spire(length, wide, "url(#toushi)"), turn))
    out += at(0, 46, spire(76, 9.5, "url(#toushi)"))
    band = [(-52, 66), (-40, 54), (-22, 46), (0, 43), (22, 46), (40, 54), (52, 66)]
    out += ribbon_line(band, ACCENT_LINE, "{main+50}", 6.4, "ffffff")
    return out + "".join(poly([(x, y - 6), (x + 4, y), (x, y + 6), (x - 4, y)], "{accent}", ACCENT_LINE, 1.1) for x, y in ((0, 44), (24, 48), (-24, 48), (42, 57), (-42, 57)))


def icicle_hair():
    """Smooth, and it ends in points like ice from a roof."""
    half = [(0, 40), (40, 48), (62, 84), (66, 130), (64, 190), (70, 262), (78, 352, "c"), (66, 318, "c"), (60, 378, "c"), (50, 326, "c"), (42, 372, "c"), (32, 322, "c"), (22, 364, "c"), (12, 320, "c"), (0, 372, "c")]
    strands = [[(x, 170), (x + 1, 250), (x + 4, 320)] for x in (20, 36, 50, 60)]
    light = "".join(sliver(w([(62, 180), (64, 240), (70, 310)]), LIGHT, 5, opacity=0.5) for w in (lambda p: p, mirror))
    front = both_sides(lock([(54, 86, 5), (59, 112, 8), (59, 150, 8.5), (58, 200, 7), (64, 282, 0.5)]) + lock([(52, 92, 3), (50, 120, 4.5), (48, 150, 4), (45, 190, 0.5)])) + fringe_parted()
    return front, back(half, strands) + light


def frost_staff():
    staff = [(82, 414), (80, 352), (78, 296)]
    out = ribbon_line(staff, ACCENT_LINE, "{main+30}", 5.4, "ffffff")
    arms = "".join(at(0, 0, spire(31, 4.4, "{main+40}") + stroke([(-6, -21), (0, -14), (6, -21)], ACCENT_LINE, 3) + stroke([(-6, -21), (0, -14), (6, -21)], "ffffff", 1.5), turn) for turn in range(0, 360, 60))
    return out + at(78, 271, arms + circle(0, 0, 5.5, ACCENT, ACCENT_LINE, 1.3) + circle(-1.6, -1.8, 1.5, "ffffff"))


# ---------------------------------------------------------------- the little reindeer


def reindeer_romper():
    """A plush romper with a light belly, a red harness and bells, and a saddle cloth over her hips."""
    skirt = skirt_defs(fade("q24t", (0, "{trim}"), (1, "{trim-14}")))
    leg = [(0, 262, "c"), (25, 262, "c"), (38, 280), (48, 306), (52, 334), (46, 360, "c"), (26, 366), (6, 362, "c"), (1, 346)]
    skirt += both_sides(shape(leg, "url(#q24)", LINE, 2) + sliver([(20, 276), (30, 316), (28, 356)], FOLD, 6, opacity=0.55) + sliver([(8, 320), (12, 342), (12, 358)], FOLD, 5, opacity=0.5))
    skirt += shape(both([(0, 258), (20, 262), (25, 288), (22, 318), (12, 340), (0, 346)]), "url(#q24t)") + "".join(stroke([(x - 4, y), (x, y + 4), (x + 4, y)], TRIM_LINE, 1.1, opacity=0.6) for x, y in ((-10, 284), (9, 290), (-2, 304), (-10, 318), (10, 320)))
    skirt += both_sides(fur([(50, 358), (27, 365), (5, 362)], 7.5))
    cloth = [(24, 262, "c"), (40, 274), (54, 300), (66, 340), (72, 374, "c"), (56, 382), (38, 382, "c"), (36, 340), (30, 300)]
    side = "".join(stroke([(x, y), (x + 1.6, y + 11)], GOLD_LINE, 3.4) + stroke([(x, y), (x + 1.6, y + 10)], GOLD, 1.8) for x, y in ((40, 382), (46, 382.5), (52, 382), (58, 381), (64, 378.5), (70, 375)))
    side += shape(cloth, "url(#q24b)", ACCENT_LINE, 2) + stroke([(31, 300), (38, 340), (40, 375), (56, 375), (68, 369)], GOLD, 2.2) + spot(50, 332, -10, 1.3) + spot(55, 358, 8, 1.0) + spot(42, 302, -16, 0.9)
    skirt += both_sides(side)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + both_sides(sliver([(32, 220), (28, 242), (24, 258)], FOLD, 5, opacity=0.5))
    top += shape(both([(0, 196), (14, 202), (19, 224), (17, 250), (14, 270), (0, 272)]), TRIM, TRIM_LINE, 1.4)
    top += "".join(stroke([(x - 4, y), (x, y + 4), (x + 4, y)], TRIM_LINE, 1.1, opacity=0.6) for x, y in ((-8, 214), (8, 220), (-5, 244), (7, 250)))
    for strap in ([(28, 190), (14, 212), (0, 228)], [(34, 232), (17, 233), (0, 230)], [(0, 232), (0, 250), (0, 264)]):
        top += ribbon_line(strap, ACCENT_LINE, ACCENT, 7.4) + ribbon_line(mirror(strap), ACCENT_LINE, ACCENT, 7.4)
    top += "".join(bell(x, y, 3.7) for x, y in ((20, 203), (-20, 203), (18, 233), (-18, 233), (29, 232), (-29, 232))) + circle(0, 230, 9.4, "f2384a", "9c1f34", 1.8) + ellipse(-3, 226.6, 2.8, 2, "ffffff", opacity=0.9)
    top += sash(y=261) + "".join(bell(x, y, 3.9) for x, y in ((-18, 269), (-9, 270.4), (0, 271), (9, 270.4), (18, 269)))
    sleeve = along_arm(0, 6, 4, flare=1.6) + fur([(79, 309), (69, 314), (59, 313)], 7) + circle(52, 226, 2.6, TRIM) + circle(58, 240, 2.1, TRIM) + circle(50, 246, 2, TRIM)
    ruff = fur([(35, 194), (22, 203), (0, 206), (-22, 203), (-35, 194)], 8.5)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + ruff


def antlers():
    def horn():
        lines = ([(40, 16), (26, 4), (22, -14)], [(34, 32), (52, 30), (62, 19)], [(54, 2), (74, 0), (86, -14)], [(24, 52), (34, 30), (44, 12), (58, -4), (62, -24)])
        return "".join(stroke(line, "8a5a34", 10.4 if i == 3 else 8.6) for i, line in enumerate(lines)) + "".join(stroke(line, "e2b277", 6.8 if i == 3 else 5.2) for i, line in enumerate(lines)) + sliver(
            [(27, 42), (40, 14), (55, -4)], "fff0d0", 2.4)
    ear = [(46, 64, "c"), (60, 50), (84, 50), (92, 58, "c"), (84, 74), (62, 82), (52, 80, "c")]
    inner = [(56, 66, "c"), (66, 57), (86, 58, "c"), (76, 69), (62, 75)]
    out = "<defs>" + fade("toushi", (0, "{main+16}"), (1, "{main-8}")) + "</defs>" + both_sides(horn() + shape(ear, "url(#toushi)", LINE, 2) + shape(inner, "{trim}", "{main-20}", 1.2))
    out += ribbon_line([(-54, 74), (-46, 58), (-27, 45), (0, 40.5), (27, 45), (46, 58), (54, 74)], ACCENT_LINE, ACCENT, 7.6) + holly(0, 42, 1.0)
    return out + bell(26, 46, 5) + bell(-26, 46, 5) + bell(64, 26, 4.4) + bell(-64, 26, 4.4) + bell(87, -6, 4) + bell(-87, -6, 4)


def flick_hair():
    """Short and fluffy, its ends turn out."""
    half = [(0, 40), (42, 48), (66, 84), (73, 118), (76, 146), (94, 166, "c"), (78, 174), (70, 188, "c"), (58, 180), (46, 194, "c"), (34, 182), (18, 190, "c"), (0, 182)]
    front = both_sides(lock([(55, 76, 5), (64, 104, 10), (65, 132, 11), (70, 156, 8), (90, 168, 0.5)]) + lock([(53, 84, 4), (56, 112, 6), (54, 138, 6), (62, 164, 0.5)])) + fringe_airy()
    return front, back(half, [[(66, 120), (68, 150), (78, 168)], [(50, 150), (50, 170), (46, 186)]])


def hoof_boots():
    spine = [(x, y, r + 3.2) for x, y, r in LEG if y >= 496]
    left, right = sides(spine)
    out = shape([(5, 588, "c"), (24, 587, "c"), (26.6, 606), (24.6, 617, "c"), (15.4, 615, "c"), (14.8, 604, "c"), (14, 615, "c"), (5, 617, "c"), (3, 606)], "6b4638", "43281f", 1.8)
    out += shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], "url(#shoe)", LINE, 1.8) + sliver([(8, 520), (9.6, 560), (9.6, 586)], FOLD, 4, opacity=0.6)
    return out + fur([(26, 588), (14, 592), (3.4, 588)], 5.6) + fur([(28, 508), (14.6, 511), (2.6, 508)], 6.4) + bell(18, 522, 3.6) + stroke([(17, 508), (18, 518)], ACCENT, 1.6)


# ---------------------------------------------------------------- the nutcracker


def nutcracker():
    """A toy soldier's coat with gold cords, his teeth on her collar and his beard for a jabot."""
    skirt = skirt_defs(fade("q24t", (0, "{trim}"), (1, "{trim-10}")))
    leg = [(-0.5, 268, "c"), (25, 264, "c"), (32, 290), (38.3, 314), (38.5, 332), (37, 358), (34, 392), (31, 424), (29.8, 446), (29, 470, "c"), (15, 473), (1, 470, "c"), (1, 444), (1, 420), (0.8, 380), (0.4, 340)]
    stripe = [(35, 318), (34.4, 356), (31.4, 400), (27.4, 440), (26.4, 466)]
    skirt += both_sides(shape(leg, "url(#q24t)", TRIM_LINE, 1.9) + sliver([(7, 350), (8, 410), (8, 462)], "{trim-26}", 5, opacity=0.7) + stroke(stripe, GOLD_LINE, 4.4) + stroke(stripe, GOLD, 2.6))
    coat = [(0, 262, "c"), (25, 261, "c"), (38, 282), (54, 316), (62, 350), (64, 372, "c"), (46, 380), (24, 372), (9, 352, "c"), (2, 300)]
    skirt += both_sides(shape(coat, "url(#q24)", LINE, 2) + sliver([(20, 274), (34, 320), (38, 372)], FOLD, 6, opacity=0.55) + sliver([(28, 274), (46, 316), (54, 366)], FOLD, 5, opacity=0.45) +
                        gold_line([(62.5, 362), (45, 371), (25, 364), (13, 347)], 5) + shape([(28, 300, "c"), (47, 296, "c"), (50, 306), (30, 312)], "url(#q24b)", ACCENT_LINE, 1.5) + circle(39, 304, 2.4, GOLD, GOLD_LINE, 1))
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + both_sides(sliver([(32, 222), (28, 242), (23, 258)], FOLD, 5, opacity=0.5)) + stroke([(0, 196), (0, 264)], LINE, 1.4)
    for y, wide in ((214, 27), (225, 25), (236, 23), (247, 20.5)):
        top += gold_line([(-wide, y - 2.5), (0, y + 2), (wide, y - 2.5)], 4.2)
        top += "".join(circle(x, h, 3, GOLD, GOLD_LINE, 1.2) + circle(x - 0.9, h - 0.9, 0.9, "ffffff") for x, h in ((-wide, y - 2.5), (0, y + 2), (wide, y - 2.5)))
    top += shape(both([(0, 257), (26, 254.5, "c"), (26.8, 269.5, "c"), (0, 273)]), TRIM, TRIM_LINE, 1.7) + poly([(-8, 257), (8, 257), (8, 273), (-8, 273)], GOLD, GOLD_LINE, 1.7) + poly([(-4, 261), (4, 261), (4, 269), (-4, 269)], TRIM, GOLD_LINE, 1.1)
    beard = [(-17, 190, "c"), (17, 190, "c"), (15, 202), (11, 214), (6, 220, "c"), (0, 230, "c"), (-6, 220, "c"), (-11, 214), (-15, 202)]
    top += shape(beard, "ffffff", TRIM_LINE, 1.7) + "".join(sliver([(x, 194), (x * 0.8, 206), (x * 0.35, 222)], "{trim-28}", 2) for x in (-11, -4, 4, 11))
    jaw = [(-15, 174), (15, 174), (19, 191), (0, 196), (-19, 191)]
    top += poly(jaw, "url(#q19b)", ACCENT_LINE, 1.8) + shape([(-13, 178, "c"), (0, 180.5), (13, 178, "c"), (14.6, 188, "c"), (0, 191.5), (-14.6, 188, "c")], "ffffff", "{accent-40}", 1.4)
    top += "".join(stroke([(x, 179), (x * 1.12, 190)], "{accent-40}", 1.2) for x in (-9, -4.5, 0, 4.5, 9)) + stroke([(-14, 183.4), (0, 186), (14, 183.4)], "{accent-40}", 1.2)
    sleeve = along_arm(0, 7, 2.6)
    cuff = [(60.5, 298, "c"), (77, 293, "c"), (83.5, 319, "c"), (67.5, 325.5, "c")]
    sleeve += shape(cuff, "url(#q26b)", ACCENT_LINE, 1.7) + gold_line([(61.6, 301), (70, 301), (78, 296)], 4) + "".join(circle(x, y, 2, GOLD, GOLD_LINE, 1) for x, y in ((74, 307), (76, 314)))
    sleeve += "".join(stroke([(x, y), (x + dx, y + 15)], GOLD_LINE, 4.6) + stroke([(x, y), (x + dx, y + 14.4)], GOLD, 2.8) for x, y, dx in ((36, 203, -1), (41, 205, 0), (46, 206, 0.6), (51, 206, 1.6), (56, 205, 2.6), (60, 202, 4)))
    pad = [(29, 194, "c"), (40, 187), (54, 190), (64, 201, "c"), (52, 209), (36, 207), (30, 202, "c")]
    return skirt, top, sleeve_defs() + both_sides(sleeve + shape(pad, GOLD, GOLD_LINE, 1.8) + sliver([(36, 196), (46, 193), (56, 198)], GOLD_LIGHT, 3.4) + stroke([(33, 203), (46, 203), (60, 200)], GOLD_LINE, 1.2))


def shako():
    hat = [(-45, 58, "c"), (-46, 30), (-54, -8, "c"), (-28, -15), (0, -17), (28, -15), (54, -8, "c"), (46, 30), (45, 58, "c"), (0, 48)]
    out = "<defs>" + fade("toushi", (0, "{accent+8}"), (1, "{accent-18}")) + "</defs>" + shape(hat, "url(#toushi)", ACCENT_LINE, 2)
    out += sliver([(-41, 4), (-36, 26), (-36, 46)], "{accent+50}", 6, opacity=0.6) + sliver([(40, 2), (36, 26), (36, 46)], "{accent-34}", 6, opacity=0.6)
    out += gold_line([(-53, -5), (-28, -11), (0, -13), (28, -11), (53, -5)], 5.6)
    for low, wide in ((28, 46), (36, 45.5)):
        out += gold_line([(-wide, 10), (-28, low - 7), (0, low), (28, low - 7), (wide, 10)], 3.6)
    out += both_sides(circle(46, 11, 4.4, GOLD, GOLD_LINE, 1.3) + "".join(stroke([(46, 14), (46 + x, 30)], GOLD_LINE, 2.6) + stroke([(46, 14), (46 + x, 29.6)], GOLD, 1.3) for x in (-3, 0, 3)))
    out += shape([(-46.5, 48, "c"), (-24, 41.5), (0, 39.5), (24, 41.5), (46.5, 48, "c"), (46, 58, "c"), (0, 49), (-46, 58, "c")], MAIN, LINE, 1.7)
    out += shape([(-46, 57, "c"), (-24, 50.5), (0, 48.5), (24, 50.5), (46, 57, "c"), (30, 65), (0, 69), (-30, 65)], "{accent-34}", "{accent-64}", 1.8) + sliver([(-30, 59), (-10, 55), (10, 54.6)], "{accent+40}", 2.6, opacity=0.8)
    plume = [(-6, 10, "c"), (-13, -4), (-11, -20), (0, -30), (11, -20), (13, -4), (6, 10, "c")]
    out += shape(plume, "ffffff", TRIM_LINE, 1.8) + "".join(sliver([(x * 0.4, 8), (x, -6), (x * 0.9, -20)], "{trim-24}", 2.2) for x in (-7, 0, 7))
    return out + at(0, 19, poly([(-10, -9), (10, -9), (10, 4), (0, 13), (-10, 4)], GOLD, GOLD_LINE, 1.7) + shape(star(6.4, 2.9), MAIN, LINE, 1.1))


def soldier_curls():
    """Two rolls on each side and a short tail with a ribbon, as drummers wore them."""
    half = [(0, 40), (40, 48), (61, 84), (62, 118), (52, 148), (34, 158), (0, 160)]
    tail = lock([(6, 150, 10), (-36, 176, 13), (-58, 214, 13), (-54, 256, 9), (-68, 286, 0.5)]) + lock([(4, 152, 6), (-28, 186, 8), (-40, 224, 7), (-36, 262, 0.5)])

    def roll(x, y, r):
        return (shape([(x - r * 1.1, y - r * 0.6), (x, y - r), (x + r * 1.1, y - r * 0.5), (x + r * 1.2, y + r * 0.4), (x, y + r), (x - r * 1.1, y + r * 0.6)], "url(#lock)", HAIR_LINE, 1.9) +
                stroke([(x + r * 0.7, y + r * 0.1), (x + r * 0.2, y + r * 0.55), (x - r * 0.5, y + r * 0.2), (x - r * 0.2, y - r * 0.4), (x + r * 0.5, y - r * 0.3)], HAIR_LINE, 1.3) +
                sliver([(x - r * 0.9, y - r * 0.3), (x - r * 0.2, y - r * 0.75), (x + r * 0.6, y - r * 0.6)], LIGHT, 3, opacity=0.7))
    front = fringe_swept() + both_sides(roll(64, 130, 13) + roll(65, 107, 12.5))
    return front, tail + back(half) + bow(-44, 188, 1.3, "{tie}")


def sabre():
    blade = [(79, 340, "c"), (86, 300), (100, 262), (119, 238, "c"), (112, 268), (98, 302), (86, 341, "c")]
    out = shape(blade, "eef3fb", "8792ac", 1.8) + sliver([(84, 330), (92, 296), (110, 254)], "b8c4dc", 2.4)
    out += gold_line([(80, 346), (77, 368)], 6.6) + gold_line([(70, 341), (83, 345), (96, 341)], 5.6) + gold_line([(94, 342), (98, 358), (88, 372), (77, 370)], 4)
    return out + circle(77, 372, 4.2, GOLD, GOLD_LINE, 1.3) + stroke([(77, 375), (74, 390)], ACCENT, 2) + shape([(74, 388, "c"), (78, 396), (78, 408, "c"), (70, 408, "c"), (70, 396)], ACCENT, ACCENT_LINE, 1.4)


def walnut():
    out = gold_line([(-68, 384), (-70, 354), (-81, 340), (-93, 354), (-96, 384)], 4.4)
    nut = [(-82, 370, "c"), (-66, 373), (-56, 388), (-58, 408), (-70, 421), (-82, 425, "c"), (-94, 421), (-106, 408), (-108, 388), (-98, 373)]
    out += shape(nut, "d9a566", "80522c", 2) + stroke([(-82, 371), (-79, 390), (-84, 406), (-82, 424)], "80522c", 2.4)
    for line in ([(-94, 378), (-100, 390), (-92, 398), (-99, 410)], [(-88, 382), (-92, 392), (-88, 404), (-91, 416)], [(-70, 378), (-64, 390), (-72, 398), (-65, 410)], [(-75, 384), (-71, 394), (-76, 404), (-73, 416)]):
        out += stroke(line, "a8733f", 1.9)
    return out + sliver([(-102, 394), (-99, 382), (-90, 376)], "ffe6ba", 4, opacity=0.8) + circle(-82, 370, 4.2, GOLD, GOLD_LINE, 1.4)


def guard_boots():
    spine = [(x, y, r + 2.4) for x, y, r in LEG if y >= 468]
    left, right = sides(spine)
    dark, line = "{accent-38}", "{accent-68}"
    out = shape(SOLE, dark, line, 1.8) + shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], dark, line, 1.8) + shape([(8, 586, "c"), (18.6, 585, "c"), (20.4, 602), (14, 605), (8.2, 602)], dark)
    out += sliver([(p[0] - 5, p[1]) for p in left[:-1]], "{accent+45}", 3.2, opacity=0.8) + sliver([(10, 606), (11, 611), (15, 613)], "{accent+45}", 2.2, opacity=0.8)
    top = [(0.6, 460.6), (7, 463), (15.6, 470), (24, 463), (29.8, 460.6), (28.6, 477), (15, 482), (2, 477)]
    return out + shape([p + ("c",) if i in (0, 2, 4, 5, 7) else p for i, p in enumerate(top)], dark, line, 1.7) + stroke([(3, 465), (15.6, 474), (28, 465)], GOLD, 2.4) + circle(15.5, 478, 2.8, GOLD, GOLD_LINE, 1.1)


# ---------------------------------------------------------------- the angel


def feather(length, wide, fill="url(#q30)", line="{accent-45}"):
    return (shape([(0, 0, "c"), (wide, length * 0.45), (wide * 0.8, length * 0.86), (0, length), (-wide * 0.8, length * 0.6)], fill, line, 1.5) +
            raw("M0 %sL1 %s" % (n(length * 0.4), n(length * 0.92)), None, "{accent-10}", 1.3))


def angel_dress():
    """White upon white, a hem of clouds, and wings."""
    behind = "<defs>" + fade("q30", (0, "ffffff"), (0.6, "fffdf8"), (1, "{accent+35}")) + "</defs>"
    wing = ""
    arm = [(22, 226), (42, 180), (70, 146), (98, 142), (110, 164)]
    for count, start, low, high, wide, first, last in ((8, 0.25, 130, 292, 14, 22, -3), (8, 0.2, 90, 168, 13, 24, -5), (7, 0.14, 46, 84, 12, 26, -8)):
        for i in range(count):
            t = i / (count - 1)
            (x, y), _ = along(arm, start + (1 - start) * t)
            wing += at(x, y, feather(low + (high - low) * t ** 1.3, wide), first + (last - first) * t)
    ridge = [(14, 240, "c"), (30, 182), (62, 138), (98, 125), (124, 146), (124, 178, "c"), (108, 166), (82, 164), (56, 188), (34, 236)]
    wing += shape(ridge, "ffffff", "{accent-45}", 1.8) + "".join(stroke([(x - 5, y - 2), (x, y + 4), (x + 6, y - 1)], "{accent-10}", 1.5) for x, y in ((47, 172), (62, 156), (78, 145), (95, 142), (110, 152), (36, 196)))
    behind += both_sides(wing)
    cloth = Cloth([(250, 27), (284, 40), (330, 52), (420, 68), (520, 84), (590, 98)], 12)
    skirt = skirt_defs(fade("q24c", (0, "ffffff"), (1, "{main-5}"))) + shape(cloth.outline(6, 4), "url(#q24)", "{accent-45}", 2)
    skirt += cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), "{main-11}", "ffffff", 6, 0.04)
    over = Cloth([(250, 27), (284, 42), (330, 56), (400, 70)], 12)
    drape = [(-27, 252, "c"), (27, 252, "c"), (44, 284), (60, 330), (78, 400, "c"), (58, 404), (34, 440), (8, 470, "c"), (-24, 430), (-54, 374), (-58, 330), (-44, 284)]
    skirt += shape(drape, "url(#q24c)", "{accent-45}", 1.7, opacity=0.93)
    for a, b, c in (((20, 262), (40, 320), (58, 396)), ((10, 264), (20, 340), (32, 432)), ((0, 264), (0, 340), (8, 456)), ((-12, 264), (-20, 330), (-22, 424))):
        skirt += sliver([a, b, c], "{main-11}", 5, opacity=0.8)
    edge = [(78, 400), (58, 404), (34, 440), (8, 470), (-24, 430), (-54, 374)]
    skirt += gold_line(edge, 4) + "".join(at(x, y + 4, shape(star(6.6, 2.8), GOLD, GOLD_LINE, 1)) for x, y in (along(edge, t)[0] for t in (0.02, 0.22, 0.42, 0.6, 0.8, 0.98)))
    puffs = [(-104, 600), (-86, 585), (-66, 588), (-48, 600), (-26, 592), (-4, 602), (18, 592), (40, 600), (62, 586), (84, 586), (104, 600)]
    cloud = [(-116, 612, "c")]
    for x, y in puffs:
        cloud += [(x - 8, y - 2), (x, y - 7), (x + 8, y - 2), (x + 11, y + 8, "c")]
    cloud += [(116, 612), (104, 622), (84, 618, "c"), (62, 626), (42, 620, "c"), (20, 628), (-2, 621, "c"), (-24, 628), (-44, 620, "c"), (-66, 626), (-86, 618, "c"), (-104, 622)]
    skirt += shape(cloud, "ffffff", "{accent-40}", 1.8) + "".join(stroke([(x - 6, y + 14), (x - 1, y + 7), (x + 6, y + 11)], "{main-11}", 2) for x, y in puffs[::2])
    top = top_defs() + bodice([(0, 222, "c"), (10, 208), (16, 198), (20, 188, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")], line="{accent-45}")
    top += both_sides(sliver([(24, 192), (16, 216), (3, 238)], "{main-11}", 3) + sliver([(34, 198), (26, 222), (8, 244)], "{main-11}", 3.4))
    for line in ([(30, 222), (0, 246), (-29, 258)], [(-30, 222), (0, 246), (29, 258)], [(-30, 246), (0, 250), (30, 246)]):
        top += gold_line(line, 4)
    top += "".join(gold_line([(x * 0.2, 250), (x, 290), (x * 0.8, low)], 3.4) + circle(x * 0.8, low + 3, 3.4, GOLD, GOLD_LINE, 1.2) for x, low in ((-9, 330), (8, 346)))
    top += at(0, 247, shape(star(9, 4), GOLD, GOLD_LINE, 1.4) + circle(0, 0, 2.4, "ffffff"))
    wide = [(31, 193), (41, 192), (52, 204), (62, 234), (74, 268), (90, 304), (104, 348), (110, 398, "c"), (92, 386), (76, 398, "c"), (62, 372), (52, 330), (45, 280), (40, 240), (36, 216)]
    sleeve = shape(wide, "url(#q26)", "{accent-45}", 1.8, opacity=0.9) + sliver([(48, 212), (66, 280), (92, 380)], "{main-11}", 5) + sliver([(43, 226), (56, 300), (76, 388)], "{main-11}", 4.4)
    sleeve += gold_line([(110, 398), (92, 386), (76, 398), (62, 372)], 3.6) + gold_line([(37, 222), (48, 224), (59, 217)], 4)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def halo():
    out = "<defs>" + glow("toushi", 0, 0, 62, (0.5, "fff0a8", 0), (0.72, "fff0a8", 0.75), (1, "fff0a8", 0)) + "</defs>"
    out += group(circle(0, 0, 62, "url(#toushi)"), transform="translate(0 0) scale(1 0.46)")
    for tone, wide in ((GOLD_LINE, 9.4), (GOLD, 6.8), ("fffbe0", 2.4)):
        out += ellipse(0, 0, 45, 14, None, tone, wide)
    band = [(-56, 80), (-48, 61), (-28, 46.5), (0, 42), (28, 46.5), (48, 61), (56, 80)]
    out += gold_line(band, 4)
    for i in range(8):
        (x, y), turn = along(band, (i + 0.5) / 8)
        lean = 28 if i < 4 else -28
        out += at(x, y, shape([(0, 0, "c"), (4.4, -7), (0, -15, "c"), (-4.4, -7)], GOLD, GOLD_LINE, 1.2), turn + lean + (180 if False else 0))
    return out + at(0, 42, shape(star(9, 4), "fffbe0", GOLD_LINE, 1.4))


def angel_curls():
    half = [(0, 40), (40, 48), (64, 84), (70, 120), (72, 150), (82, 176), (78, 200), (86, 226), (74, 250, "c"), (62, 240), (48, 256, "c"), (34, 242), (16, 254, "c"), (0, 242)]
    front = both_sides(ringlet([(58, 112), (62, 150), (60, 190), (64, 232)], 9) + lock([(52, 88, 3), (51, 112, 5), (48, 136, 4.4), (46, 164, 0.5)])) + fringe_parted()
    return front, back(half, [[(58, 150), (62, 190), (60, 240)], [(40, 170), (42, 210), (46, 246)]]) + both_sides(ringlet([(74, 150), (80, 190), (77, 226), (82, 256)], 8.5))


def harp():
    frame = [(78, 346), (74, 318), (72, 286), (84, 262), (100, 272), (116, 262), (122, 278)]
    out = "".join(stroke([(82 + i * 6, 272 + abs(i - 2) * 1.5), (82 + i * 5, 342 - i * 9)], "c99a48", 1.2) for i in range(6))
    out += gold_line([(122, 278), (118, 304), (102, 328), (80, 346)], 8) + gold_line(frame, 7) + circle(123, 276, 5, GOLD, GOLD_LINE, 1.4) + circle(79, 347, 5, GOLD, GOLD_LINE, 1.4)
    return out + at(84, 262, shape(star(8, 3.6), "fffbe0", GOLD_LINE, 1.3)) + bow(112, 314, 0.8, "{trim}")


def star_lantern():
    """A star with a light in it, on a chain."""
    out = "<defs>" + glow("bao", -82, 394, 34, (0, "fff4b0", 0.95), (0.55, "ffe68a", 0.5), (1, "ffe68a", 0)) + "</defs>" + gold_line([(-80, 342), (-82, 372)], 3.2) + circle(-82, 394, 34, "url(#bao)")
    return out + at(-82, 397, shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(star(26, 13))], GOLD, GOLD_LINE, 2) + shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(star(16, 8))], "fffbe0", opacity=0.9))


def winged_sandals():
    out = ""
    for y, wide in ((552, 9), (566, 7.6), (580, 7)):
        out += gold_line([(13 - wide, y), (13, y + 4), (13 + wide, y)], 3.8)
    out += shape(SOLE, "url(#shoe)", GOLD_LINE, 1.7) + shape([(9.4, 589, "c"), (18.6, 588, "c"), (20, 602), (14.6, 607), (9, 602)], "ffe3d4", GOLD_LINE, 1.2) + gold_line([(8.6, 596), (14, 600), (20.6, 595)], 3.8)
    return out + "".join(at(19, 574, shape([(0, 0, "c"), (4, -7), (1.6, -15, "c"), (-2.6, -8)], "ffffff", "{accent-45}", 1.2), turn) for turn in (66, 42, 20))


# ---------------------------------------------------------------- the winter rose


def rose_petal(x, y, wide, high, turn, spread, reach, fill, line, rim="ffffff"):
    """One petal of a great rose whose heart is at x, y: `turn` and `spread` in degrees, `reach` from 0 to 1."""
    def p(a, r):
        a = math.radians(turn + a * spread)
        return x + math.sin(a) * r * reach * wide, y - math.cos(a) * r * reach * high
    outline = [p(-1, 0.3) + ("c",), p(-1.1, 0.72), p(-0.7, 0.98), p(0, 1.0), p(0.7, 0.98), p(1.1, 0.72), p(1, 0.3) + ("c",)]
    out = shape(outline, fill, line, 1.8)
    return out + sliver([p(-0.9, 0.88), p(-0.5, 0.95), p(0.1, 0.955), p(0.6, 0.94), p(0.95, 0.82)], rim, 7 * reach + 1, opacity=0.9)


def rose_gown():
    """Her skirt is one large rose with frost on its petals."""
    skirt = skirt_defs(fade("q24o", (0, "{main-6}"), (1, "{main+25}")) + fade("q24m", (0, "{accent+62}"), (1, "{accent+45}")) + fade("q24i", (0, "{accent+38}"), (1, "{accent+15}")))
    under = Cloth([(262, 24.5), (290, 56), (340, 82), (420, 100), (520, 112), (606, 122)], 12)
    skirt += shape(under.outline(8, 4), "url(#q24b)", ACCENT_LINE, 2) + under.folds((-0.85, -0.6, -0.3, 0, 0.3, 0.6, 0.85), "{accent-30}", "{accent+30}", 6, 0.7)
    for x, y, turn, size in ((60, 560, 146, 3.0), (92, 540, 116, 2.7), (32, 574, 168, 2.4)):
        frosted = leaf(0, 0, 0).replace("9bd06a", "8fbf9c").replace("4f7f3e", "3f6b52") + stroke([(-3.4, -5), (-3, -11), (0, -15)], "ffffff", 1.3)
        skirt += at(x, y, frosted, turn, size) + at(-x, y, frosted, -turn, size)
    skirt += fur(under.hem(8, 2, 0.985), 10)
    for turn in (180, 128, -128, 78, -78, 30, -30):
        skirt += rose_petal(0, 424, 126 if abs(turn) < 170 else 120, 162, turn, 36, 1.0, "url(#q24o)", LINE)
    for turn in (152, -152, 100, -100, 50, -50, 0):
        skirt += rose_petal(0, 426, 122, 160, turn, 34, 0.78, "url(#q24o)", LINE)
    for turn in (176, 112, -120, 60, -56, 4):
        skirt += rose_petal(0, 428, 120, 150, turn, 40, 0.57, "url(#q24m)", "{accent-20}")
    for turn in (150, -150, 75, -70, 10):
        skirt += rose_petal(0, 430, 118, 140, turn, 48, 0.385, "url(#q24i)", "{accent-45}", "{accent+60}")
    for turn, reach in ((200, 0.24), (80, 0.23), (-40, 0.22)):
        skirt += rose_petal(0, 430, 118, 135, turn, 66, reach, "url(#q24b)", "{accent-55}", "{accent+45}")
    skirt += stroke([(-7, 434), (-5, 422), (6, 422), (8, 434), (0, 439), (-3, 431), (3, 429)], "{accent-60}", 1.8)
    top = top_defs() + bodice([(0, 222, "c"), (9, 213), (22, 210), (33, 213), (39, 211, "c")], "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+40}")
    top += "".join(stroke([(-6, y), (6, y + 5)], TRIM, 1.7) + stroke([(6, y), (-6, y + 5)], TRIM, 1.7) for y in (228, 238, 248))
    for x, turn in ((-22, 34), (22, -34), (-11, 17), (11, -17), (0, 0)):  # the calyx
        top += at(x, 262, shape([(-6, 0, "c"), (6, 0, "c"), (7, 14), (0, 36, "c"), (-7, 14)], "7fb08a", "3f6b52", 1.6) + sliver([(-2, 4), (-3, 14), (0, 28)], "dff2e4", 2.4), turn * 1.1)
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.2, 267, "c"), (0, 271)]), "7fb08a", "3f6b52", 1.6)
    glove = along_arm(3, 7, 1.5, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent") + fur([(66, 262), (56, 267), (46, 268)], 5.2)
    stole = fur([(62, 236), (60, 216), (48, 204), (30, 207), (14, 216), (0, 221)], 12.5)
    over = both_sides(glove) + flipped(stole) + stole
    for x, y, size in ((0, 222, 1.6), (-13, 219, 1.0), (13, 219, 1.0)):
        over += leaf(x - 7, y + 4, -70 if x <= 0 else 70, 0.8) + bloom(x, y, size)
    return skirt, top, sleeve_defs() + over


def fur_hat():
    out = "<defs>" + fade("toushi", (0, "ffffff"), (1, "{trim-12}")) + "</defs>"
    dome = [(-50, 52, "c"), (-52, 26), (-34, 4), (0, -4), (34, 4), (52, 26), (50, 52, "c")]
    out += shape(dome, "{accent}", ACCENT_LINE, 2) + sliver([(-34, 24), (-20, 8), (-2, 3)], "{accent+45}", 5, opacity=0.7)
    tufts = []
    for i in range(25):
        t = i / 24
        (x, y), _ = along([(-62, 70), (-64, 46), (-44, 30), (0, 24), (44, 30), (64, 46), (62, 70)], t)
        tufts.append((x, y + (2.6 if i % 2 else -2.4)))
    for i in range(21):
        (x, y), _ = along([(58, 78), (34, 64), (0, 60), (-34, 64), (-58, 78)], i / 20)
        tufts.append((x, y + (3 if i % 2 else -1)))
    out += shape(tufts, "url(#toushi)", TRIM_LINE, 1.8) + "".join(stroke([(x - 3, y - 3), (x, y + 2), (x + 4, y - 2)], TRIM_LINE, 1.2, opacity=0.5) for x, y in ((-46, 52), (-30, 44), (-12, 48), (6, 40), (12, 54), (-26, 56), (52, 62)))
    rose = "".join(rose_petal(0, 0, 21, 21, turn, 40, 1.0, "{accent+20}", ACCENT_LINE) for turn in (0, 72, 144, 216, 288))
    rose += "".join(rose_petal(0, 0, 21, 21, turn, 52, 0.64, ACCENT, ACCENT_LINE, "{accent+50}") for turn in (40, 160, 280)) + stroke([(-4, 2), (-2, -4), (4, -3), (4, 3), (-1, 3)], ACCENT_LINE, 1.6)
    out += leaf(22, 34, -64, 1.5) + leaf(54, 36, 76, 1.5) + leaf(44, 58, 150, 1.3) + at(39, 40, rose)
    return out + "".join(circle(x, y, 3.6, "ffffff", TRIM_LINE, 1.2) for x, y in ((16, 45), (13, 37), (62, 50)))


def braid_loops():
    """Two plaits, each turned up into a loop."""
    half = [(0, 40), (40, 48), (62, 84), (64, 118), (56, 148), (40, 168), (0, 172)]

    def loop():
        line = [(60, 122), (76, 140), (82, 166), (72, 190), (56, 188), (50, 166), (54, 142)]
        out = ""
        for i in range(13, -1, -1):
            (x, y), turn = along(line, i / 13)
            knot = shape([(-8, -5), (0, -1.6), (8, -5), (7.6, 3), (0, 9), (-7.6, 3)], "url(#lock)", HAIR_LINE, 1.7) + sliver([(-5, -1.6), (-2, 2.4), (0, 5)], LIGHT, 2.2, opacity=0.65)
            out += at(x, y, knot, turn - 90)
        return out + bow(55, 140, 0.85, "{tie}")
    front = both_sides(loop()) + both_sides(lock([(53, 86, 4), (54, 106, 6.5), (52, 130, 6), (47, 160, 0.5)])) + fringe_soft()
    return front, back(half, [[(58, 120), (54, 148), (40, 164)]])


def muff():
    """White fur on a ribbon, with a rose."""
    cord = [(-106, 388), (-100, 356), (-82, 340), (-64, 356), (-58, 388)]
    out = ribbon_line(cord, ACCENT_LINE, ACCENT, 5) + fur([(-106, 398), (-94, 395), (-82, 394), (-70, 395), (-58, 398)], 20)
    out += ellipse(-104, 399, 5, 12, "{trim-20}", TRIM_LINE, 1.4) + ellipse(-60, 399, 5, 12, "{trim-20}", TRIM_LINE, 1.4)
    return out + leaf(-90, 404, -70, 1.1) + leaf(-74, 404, 70, 1.1) + bloom(-82, 399, 2)


# ---------------------------------------------------------------- the aurora


def light(name, low, high, first, second):
    """What fills a curtain of light: strong below, gone above."""
    bottom = max(y for _, y, *_ in low)
    return fade(name, (0, second, 0), (0.4, second, 0.75), (0.8, first, 0.95), (1, first, 1), box=(0, bottom - high, 0, bottom))


def curtain(name, low, high, narrow=0.0, seed=0, rays=12):
    """Light that stands on a line and fades upward."""
    up = [(x * (1 - narrow), y - high) for x, y in low]
    out = shape([low[0] + ("c",)] + low[1:-1] + [low[-1] + ("c",)] + [up[-1] + ("c",)] + up[-2:0:-1] + [up[0] + ("c",)], "url(#%s)" % name)
    for i in range(rays):
        (x, y), _ = along(low, (i + 0.5) / rays)
        tall = high * (0.4 + 0.4 * ((i * 37 + seed * 17) % 10) / 10)
        out += sliver([(x, y - 2), (x * (1 - narrow * 0.5), y - tall / 2), (x * (1 - narrow * tall / high), y - tall)], "ffffff", 3.4 + (i * 7 + seed) % 3, opacity=0.5)
    return out + stroke(low, "{trim}", 3, opacity=0.95)


def beam(x, y, high, wide, lean, fill):
    """One ray of such a curtain, pointed above and below."""
    return (shape([(x, y, "c"), (x + wide, y - high * 0.3), (x + lean + wide * 0.4, y - high * 0.8), (x + lean * 1.2, y - high, "c"), (x + lean - wide * 0.4, y - high * 0.75), (x - wide, y - high * 0.3)], fill) +
            sliver([(x, y - 8), (x + lean * 0.4, y - high * 0.4), (x + lean, y - high * 0.85)], "ffffff", 3, opacity=0.6))


def aurora_gown():
    """A winter's night: curtains of light over snow and firs."""
    behind = "<defs>" + fade("q30", (0, "{accent}", 0.25), (0.3, "{accent}", 0.85), (0.75, "{main}", 0.9), (1, "{main+30}", 1)) + "</defs>"
    rays = ((28, 566, 420, 0), (44, 592, 440, 6), (60, 560, 424, 8), (74, 530, 396, 12), (88, 556, 408, 14), (100, 520, 366, 15), (111, 480, 312, 15), (121, 440, 250, 9), (126, 396, 180, 4))
    behind += both_sides("".join(beam(x, y, high, 11, lean * 0.6, "url(#q30)") for x, y, high, lean in rays) + stroke([(30, 560), (46, 584), (62, 552), (76, 524), (90, 548), (102, 512), (113, 470), (123, 428), (131, 380)], "{trim}", 2.6))
    cloth = Cloth([(262, 24.5), (284, 34), (320, 44), (420, 66), (520, 88), (606, 112)], 12)
    first = [cloth.at(u, v) for u, v in ((-0.96, 0.82), (-0.62, 0.74), (-0.25, 0.83), (0.12, 0.75), (0.5, 0.84), (0.96, 0.76))]
    second = [cloth.at(u, v) for u, v in ((-0.95, 0.46), (-0.5, 0.6), (-0.1, 0.5), (0.3, 0.62), (0.95, 0.5))]
    skirt = "<defs>" + fade("q24", (0, "{accent-20}"), (0.3, "5a62ac"), (1, "2c3a72")) + light("q24l", second, 170, "{main}", "{accent}") + light("q24m", first, 150, "{main+20}", "{accent+10}") + "</defs>"
    skirt += shape(cloth.outline(6, 3.5), "url(#q24)", "1f2a58", 2) + curtain("q24m", first, 150, 0.14, 2, 14) + curtain("q24l", second, 170, 0.42, 6, 12)
    skirt += "".join(shape([(x + a * r, y + b * r, "c") for a, b in ((0, -1), (0.22, -0.22), (1, 0), (0.22, 0.22), (0, 1), (-0.22, 0.22), (-1, 0), (-0.22, -0.22))], "ffffff") for x, y, r in
                     ((-14, 300, 4), (18, 330, 5), (-30, 372, 4), (6, 396, 3.4), (46, 410, 5), (-58, 440, 5), (30, 500, 4), (-40, 520, 4), (74, 500, 4.4), (-6, 466, 3.6)))
    hem = cloth.hem(6, 3.5, 1.0)
    snow = [cloth.at(-0.985, 0.93) + ("c",), cloth.at(-0.6, 0.885), cloth.at(-0.15, 0.945), cloth.at(0.3, 0.9), cloth.at(0.7, 0.94), cloth.at(0.985, 0.9) + ("c",)]
    firs = ""
    for u, v, size in ((-0.82, 0.93, 1.1), (-0.64, 0.92, 0.85), (-0.46, 0.93, 1.25), (-0.24, 0.95, 0.8), (0.08, 0.94, 0.9), (0.28, 0.92, 1.3), (0.46, 0.93, 0.9), (0.72, 0.95, 1.15), (0.88, 0.94, 0.8)):
        x, y = cloth.at(u, v)
        firs += "M" + "L".join(xy((x + a * size, y + b * size)) for a, b in ((0, -40), (6, -27), (3.4, -27), (10, -13), (5, -13), (13, 2), (-13, 2), (-5, -13), (-10, -13), (-3.4, -27), (-6, -27))) + "z"
    skirt += raw(firs, "1f3358", "8fd8d8", 1.1) + shape(snow + [hem[0] + ("c",)] + hem[1:-1] + [hem[-1] + ("c",)], "f4fbff", "8aa4cc", 1.7)
    top = "<defs>" + fade("q19", (0, "{main+25}"), (0.55, "{main}"), (1, "{accent}")) + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}")) + "</defs>"
    top += bodice([(0, 218, "c"), (10, 206), (20, 205), (32, 212), (38.5, 217, "c")])
    top += "".join(sliver([(x, 258), (x * 1.12, 236), (x * 1.25, 218)], "ffffff", 3.2, opacity=0.55) for x in (-20, -13, -5, 3, 11, 18)) + both_sides(ribbon_line([(29, 212), (25.5, 197), (23.5, 189)], LINE, "{main+30}", 4.2))
    top += ribbon_line([(38, 216), (31, 211), (20, 205), (10, 206), (0, 217), (-10, 206), (-20, 205), (-31, 211), (-38, 216)], LINE, TRIM, 4.4) + sash(high=8, y=262) + at(0, 267, shape(star(9, 2.6, 4), "ffffff", ACCENT_LINE, 1.2))
    veil = [(37, 214, "c"), (50, 208), (61, 218), (70, 250), (84, 300), (100, 350), (122, 404, "c"), (108, 400), (98, 414, "c"), (86, 398), (72, 404, "c"), (62, 340), (52, 290), (44, 250)]
    sleeve = "<defs>" + fade("q26", (0, "{accent+20}", 0.95), (0.5, "{accent}", 0.8), (1, "{main}", 0.92)) + "</defs>"
    one = shape(veil, "url(#q26)", LINE, 1.7) + "".join(sliver(line, "ffffff", 3.4, opacity=0.5) for line in ([(50, 222), (66, 290), (96, 404)], [(56, 220), (78, 300), (112, 396)], [(46, 232), (58, 300), (80, 396)]))
    return skirt, top, sleeve + both_sides(one + ribbon_line([(62, 221), (49, 216), (37, 218)], LINE, TRIM, 4.2)), behind


def ray_crown():
    """Rays of light that stand on a silver band."""
    out = "<defs>" + fade("toushi", (0, "{accent}", 0.3), (0.4, "{accent}", 0.9), (1, "{main}", 1)) + "</defs>"
    heights = (34, 50, 44, 62, 54, 70, 58, 75, 58, 70, 54, 62, 44, 50, 34)
    for i in (0, 14, 2, 12, 4, 10, 6, 8, 1, 13, 3, 11, 5, 9, 7):
        (x, y), _ = along(CROWN, 0.04 + 0.92 * i / 14)
        out += beam(x, y + 6, min(heights[i], y + 36), 6, x * 0.42, "url(#toushi)")
    out += ribbon_line([(x, y + 1) for x, y in CROWN], "{main-50}", "{trim}", 6)
    return out + "".join(at(x, y, shape(star(r, r * 0.3, 4), "ffffff", "{accent-50}", 1.2)) for x, y, r in ((0, 39, 12), (-30, 45, 8), (30, 45, 8), (-49, 61, 6), (49, 61, 6)))


def light_hair():
    """Very long, with strands in the colors of the sky."""
    half = [(0, 40), (40, 48), (62, 84), (66, 130), (64, 180), (70, 230), (66, 280), (76, 330), (70, 380, "c"), (56, 366), (42, 382, "c"), (28, 368), (12, 381, "c"), (0, 370)]
    strands = [[(28, 170), (26, 250), (32, 360)], [(46, 170), (46, 250), (54, 362)]]
    colors = "".join(sliver(way(line), tone, wide, opacity=0.9) for way in (lambda p: p, mirror) for line, tone, wide in
                     (([(56, 150), (56, 220), (60, 290), (64, 368)], "{main}", 8), ([(38, 170), (36, 240), (44, 310), (46, 372)], "{accent}", 7), ([(62, 170), (66, 230), (62, 280), (72, 330)], "{accent+20}", 5)))
    front = both_sides(lock([(54, 84, 5), (61, 112, 9), (58, 150, 8.5), (64, 196, 8), (58, 240, 6.5), (66, 286, 0.5)]) + sliver([(58, 110), (56, 150), (62, 196), (58, 250)], "{main}", 5) + sliver(
        [(62, 120), (61, 156), (67, 200)], "{accent}", 3.4) + lock([(52, 88, 3), (51, 110, 4.5), (48, 136, 4), (47, 164, 0.5)])) + fringe_airy()
    return front, back(half, strands) + colors


# ---------------------------------------------------------------- the ballet


def pancake_tutu():
    """Tulle that stands out like a plate, and a bow's long ends."""
    behind = "<defs>" + fade("q30", (0, "{accent+30}"), (1, "{accent}")) + "</defs>"
    end = [(4, 262, "c"), (30, 300), (48, 370), (56, 450), (80, 540, "c"), (62, 534, "c"), (50, 556, "c"), (34, 460), (24, 370)]
    behind += both_sides(shape(end, "url(#q30)", ACCENT_LINE, 1.9) + sliver([(28, 320), (42, 420), (56, 530)], "{accent-28}", 5, opacity=0.6))
    skirt = skirt_defs(fade("q24n", (0, "ffffff"), (1, "{main+45}")) + glow("q24p", 0, 284, 128, (0, "{main-6}"), (0.55, "{main+25}"), (1, "ffffff")))
    for low, wide in ((356, 44), (342, 52)):
        frill = Cloth([(280, 34), (310, wide - 8), (low, wide)], 8)
        skirt += frill.lace(1.0, 7, 5, 3) + shape(frill.outline(5, 3), "url(#q24n)", LINE, 1.6)
    for lift, wide, low in ((26, 118, 42), (18, 126, 40), (10, 131, 37), (0, 134, 33)):
        edge = []
        count = 22
        for i in range(count + 1):
            a = math.pi * i / count
            r = 1.0 if i % 2 else 0.965
            edge.append((wide * math.cos(a) * r, 284 + lift * 0.8 + math.sin(a) * low * r) + (() if i % 2 else ("c",)))
        skirt += shape([(-24, 262, "c"), (24, 262, "c"), (72, 268 + lift * 0.5), (118, 274 + lift * 0.7)] + edge + [(-118, 274 + lift * 0.7), (-72, 268 + lift * 0.5)], "url(#q24p)" if not lift else "url(#q24n)", LINE, 1.7)
    for i in range(1, 16):
        a = math.pi * i / 16
        skirt += sliver([(24 * math.cos(a), 270 + 6 * math.sin(a)), (78 * math.cos(a), 277 + 22 * math.sin(a)), (124 * math.cos(a), 284 + 31 * math.sin(a))], FOLD, 2.4, opacity=0.6)
    for i in range(11):
        a = math.pi * (i + 0.5) / 11
        skirt += bloom(100 * math.cos(a), 281 + 25 * math.sin(a), 0.95, i * 40)
    swag = [(112 * math.cos(math.pi * i / 10), 282 + 28 * math.sin(math.pi * i / 10)) for i in range(11)]
    top = top_defs() + bodice([(0, 222, "c"), (9, 212), (22, 208), (33, 213), (38.5, 217, "c")]) + darts()
    top += both_sides(ribbon_line([(30, 211), (25.5, 197), (23.5, 189)], LINE, MAIN, 4.2)) + lace([(38, 216), (22, 208), (9, 212), (0, 221), (-9, 212), (-22, 208), (-38, 216)], 6, holes=False)
    basque = [(0, 257), (25.6, 255, "c"), (30, 275, "c"), (14, 284), (0, 302, "c")]
    top += shape(both(basque), "url(#q19b)", ACCENT_LINE, 1.7) + gold_line([(29, 274), (14, 282), (0, 299), (-14, 282), (-29, 274)], 3.4)
    for points in ([(0, 292), (-9, 276), (-6, 262)], [(0, 292), (9, 276), (6, 262)], [(-22, 270), (-14, 266), (-12, 258)], [(22, 270), (14, 266), (12, 258)]):
        top += stroke(points, GOLD, 1.7)
    top += stroke([(0, 252), (0, 230)], GOLD, 1.7) + both_sides(stroke([(2, 248), (10, 240), (8, 230), (15, 222)], GOLD, 1.7)) + bloom(0, 226, 1.0) + at(0, 268, bloom(0, 0, 1.1))
    puff_ = [(36, 206), (47, 201), (59, 208), (65, 221), (58, 230, "c"), (52, 226, "c"), (46, 231, "c"), (41, 226, "c"), (37, 226, "c")]
    sleeve = shape(puff_, "url(#q26)", LINE, 1.7, opacity=0.9) + sliver([(44, 206), (51, 214), (54, 226)], FOLD, 3, opacity=0.6) + bloom(50, 211, 0.9)
    sleeve += ribbon_line([(63, 303), (71, 306), (79, 301)], ACCENT_LINE, ACCENT, 5) + bow(71, 305, 0.42, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def high_bun():
    """A dancer's knot with a plait around it."""
    half = [(0, 40), (40, 48), (60, 84), (59, 118), (50, 144), (34, 156), (0, 158)]
    bun = ellipse(0, 31, 34, 25, "url(#lock)", HAIR_LINE, 2) + stroke([(-20, 36), (-14, 18), (6, 14), (20, 26), (12, 40)], SHADE, 2.6) + sliver([(-22, 26), (-12, 14), (4, 11)], LIGHT, 4.4, opacity=0.7)
    half_edge = [(57, 112, "c"), (57, 100), (49, 82), (32, 66), (14, 59)]
    front = both_sides(lock([(56, 92, 2), (59, 112, 3.6), (56, 134, 3), (60, 158, 0.5)], light=False))
    front += cap(half_edge + [(0, 57)] + mirror(half_edge), [w for s in ([(52, 86), (40, 62), (8, 40)], [(36, 69), (24, 54), (5, 39)], [(14, 59), (9, 48), (2, 38)]) for w in (s, mirror(s))], shine=False)
    light = [(14, 47), (30, 54), (42, 68), (49, 84)]
    return front + both_sides(sliver(light, LIGHT, 5, opacity=0.6)), back(half) + bun


def rose_tiara():
    """Roses around the knot and a row of points before it."""
    out = "<defs>" + fade("toushi", GOLD_LIGHT, GOLD, "f0a93c") + "</defs>"
    for x, y, turn in ((-40, 38, -80), (40, 38, 80), (-32, 28, -30), (32, 28, 30)):
        out += leaf(x, y, turn, 0.9)
    for x, y, size in ((-36, 35, 1.45), (36, 35, 1.45), (-25, 38, 1.1), (25, 38, 1.1)):
        out += bloom(x, y, size)
    half = [(0, 32, "c"), (4, 43), (10, 48, "c"), (13, 39, "c"), (18, 50), (25, 54, "c"), (29, 46, "c"), (32, 57), (38, 62, "c"), (43, 56, "c"), (46, 72, "c"), (38, 66), (22, 59), (0, 56)]
    out += shape(both(half), "url(#toushi)", GOLD_LINE, 1.7)
    return out + "".join(circle(x, y, r, "ffffff", GOLD_LINE, 1.1) for x, y, r in ((0, 31, 3.4), (13, 38, 2.8), (-13, 38, 2.8), (29, 45, 2.6), (-29, 45, 2.6), (43, 55.5, 2.2), (-43, 55.5, 2.2))) + at(
        0, 50, shape(HEART, ACCENT, ACCENT_LINE, 1.2), 0, 0.75)


def pointe_pair():
    """Her dancing shoes, tied together by their ribbons."""
    out = ribbon_line([(-80, 342), (-88, 362), (-96, 384)], ACCENT_LINE, "{accent+20}", 4) + ribbon_line([(-80, 342), (-74, 364), (-70, 388)], ACCENT_LINE, "{accent+20}", 4)
    one = shape([(-8, 0, "c"), (8, 0, "c"), (10, 14), (7, 32), (3, 42, "c"), (-3, 42, "c"), (-7, 32), (-10, 14)], "{accent+28}", ACCENT_LINE, 1.9)
    one += shape([(-6, 1, "c"), (6, 1, "c"), (6, 12), (0, 18), (-6, 12)], "{accent-20}", ACCENT_LINE, 1.3) + sliver([(-6, 16), (-5, 28), (-2, 38)], "ffffff", 3, opacity=0.8)
    return out + at(-97, 384, one, 14) + at(-70, 390, one, -10, 1) + bow(-81, 350, 0.9, ACCENT)


def pointe_shoes():
    out = ""
    for a, b in (((4.6, 486), (25, 504)), ((25, 486), (4.6, 504)), ((4.8, 508), (24.4, 526)), ((25, 508), (5, 526)), ((5.6, 530), (21.6, 546)), ((22.6, 530), (6, 546)), ((6.6, 552), (19, 568)), ((19.4, 552), (6.6, 568))):
        out += ribbon_line([a, ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 1), b], ACCENT_LINE, "{accent+25}", 4)
    out += shape([(7.4, 584), (6.8, 600), (10, 613, "c"), (12, 617, "c"), (17.4, 617, "c"), (20, 613, "c"), (22, 600), (19.4, 583)], "{accent+28}", ACCENT_LINE, 1.8)
    out += shape([(9.2, 583, "c"), (18.2, 582, "c"), (18.6, 596), (14.4, 601), (9.6, 596)], "ffe3d4", ACCENT_LINE, 1.3) + sliver([(9.6, 600), (11, 608), (13, 613)], "ffffff", 2.4, opacity=0.9)
    return out + bow(15, 487, 0.62, ACCENT)


# ---------------------------------------------------------------- the masquerade


def harlequin():
    """A skirt as wide as a door, harlequin's diamonds and a collar like a fan."""
    behind = "<defs>" + fade("q30", (0, "ffffff"), (1, "{trim-8}")) + "</defs>"
    fan = [(16, 214, "c"), (40, 150)]
    for i in range(9):
        a = math.radians(28 + i * 9.5)
        r = 106 if i % 2 == 0 else 97
        fan.append((18 + math.sin(a) * r, 218 - math.cos(a) * r * 0.98))
    fan += [(60, 226, "c")]
    behind += both_sides(shape(fan, "url(#q30)", GOLD_LINE, 1.8) + "".join(stroke([(30, 206), (18 + math.sin(math.radians(t)) * 92, 218 - math.cos(math.radians(t)) * 90)], GOLD, 1.8) for t in (34, 47, 60, 73, 86, 99)) +
                         "".join(circle(18 + math.sin(math.radians(t)) * 93, 218 - math.cos(math.radians(t)) * 91, 3, ACCENT, GOLD_LINE, 1.1) for t in (34, 47, 60, 73, 86, 99)))
    cloth = Cloth([(262, 24.5), (272, 74), (292, 104), (330, 114), (420, 119), (520, 124), (602, 129)], 13)
    skirt = skirt_defs(fade("q24t", (0, "{trim-10}"), (1, "{trim}"))) + cloth.lace(1.0, 9, 8, 4) + shape(cloth.outline(8, 4), "url(#q24t)", TRIM_LINE, 2)
    dark, gold = "", ""
    columns, rows = 10, 6
    for r in range(rows * 2 + 1):
        for c in range(columns + 1):
            if (r + c) % 2:
                continue
            u, v = c / columns * 2 - 1, 0.12 + r * 0.074
            ring = [(u, v - 0.074), (min(1, u + 1 / columns * 2), v), (u, v + 0.074), (max(-1, u - 1 / columns * 2), v)]
            text = "M" + "L".join(xy(cloth.at(a * 0.985, min(b, 0.985))) for a, b in ring) + "z"
            if r % 2:
                dark += text
            elif r % 4:
                gold += text
    skirt += raw(dark, "url(#q24)", LINE, 1.3) + raw(gold, "{accent}", GOLD_LINE, 1.3) + cloth.folds((-0.72, -0.36, 0.36, 0.72), "{main-45}", "ffffff", 7, 0.05)
    half = [(6, 262, "c"), (24.5, 262, "c"), (74, 270), (106, 288), (119, 322), (124, 410), (130, 470, "c"), (118, 490), (98, 478, "c"), (84, 470), (66, 446, "c"), (50, 420), (36, 380, "c"), (28, 330)]
    drape = shape(half, "url(#q24)", LINE, 2)
    for a, b, c in (((30, 268), (60, 340), (66, 444)), ((40, 270), (86, 340), (98, 474)), ((54, 272), (106, 340), (118, 480))):
        drape += sliver([a, b, c], FOLD, 7, opacity=0.6) + sliver([(a[0] + 7, a[1] + 4), (b[0] + 9, b[1]), (c[0] + 6, c[1] - 16)], GLEAM, 4.6, opacity=0.5)
    edge = [(8, 266), (28, 330), (36, 380), (50, 420), (66, 446), (84, 470), (98, 478), (118, 490), (130, 470)]
    drape += lace(edge[::-1], 9, TRIM, TRIM_LINE, False) + gold_line(edge, 5)
    for x, y in ((36, 384), (66, 450), (99, 482)):
        drape += at(x, y, bow(0, 0, 0.95, ACCENT) + poly([(0, -5), (4, 0), (0, 5), (-4, 0)], "ffffff", GOLD_LINE, 1))
    skirt += both_sides(drape)
    top = top_defs() + bodice([(0, 218), (9, 212.5), (22, 210), (33, 213), (39, 211, "c")]) + darts()
    panel, light = "", ""
    for i, y in enumerate(range(220, 272, 12)):
        wide = 13 - i * 1.7
        panel += "M" + "L".join(xy(p) for p in ((0, y - 2), (wide / 2 + 1, y + 6), (0, y + 13), (-wide / 2 - 1, y + 6))) + "z"
    top += poly([(-15, 213), (15, 213), (5, 280), (0, 288), (-5, 280)], TRIM, GOLD_LINE, 1.8) + raw(panel, MAIN, GOLD_LINE, 1.1) + gold_line([(-16, 212), (-6, 278), (0, 288), (6, 278), (16, 212)], 3.8)
    top += lace([(39, 211), (22, 210), (0, 218), (-22, 210), (-39, 211)], 6, holes=False)
    sleeve = along_arm(0, 4, 2.6) + lace([(90, 296), (78, 304), (62, 304), (48, 292)], 8)
    frill = [(64, 258), (76, 276), (90, 296, "c"), (78, 304), (62, 304), (48, 292, "c"), (47, 266)]
    sleeve += shape(frill, "url(#q26t)", TRIM_LINE, 1.8) + "".join(sliver(l, "{trim-22}", 3) for l in ([(56, 266), (64, 284), (70, 302)], [(52, 268), (55, 286), (58, 302)], [(61, 264), (72, 282), (82, 298)]))
    sleeve += gold_line([(65, 258), (56, 265), (46.5, 266)], 5) + bow(56, 264, 0.7, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def half_mask(fill="url(#huan)", line=LINE):
    """Half a mask for both eyes, about 60 wide, around 0, 0."""
    half = [(0, -7), (10, -13), (24, -15), (33, -20, "c"), (32, -4), (26, 9), (14, 13), (5, 6), (0, 2)]
    eye = [(6, -2, "c"), (13, -7), (23, -5, "c"), (17, 2), (10, 2.6)]
    out = shape(both(half), fill, line, 1.9) + both_sides(shape(eye, "{trim}", GOLD_LINE, 1.7) + gold_line([(3, -8), (11, -12), (23, -13), (31, -17)], 3))
    return out + poly([(0, -11), (4, -5), (0, 1), (-4, -5)], ACCENT, GOLD_LINE, 1.1) + both_sides(circle(27, 2, 1.7, ACCENT) + circle(22, 7, 1.4, ACCENT))


def plume(points, wide, fill, line, soft):
    """An ostrich feather along a line."""
    left, right = sides([(x, y, wide * (0.5 + 0.5 * math.sin(math.pi * min(1, 0.15 + i / (len(points) - 1) * 0.8)))) for i, (x, y) in enumerate(points)])
    rim = []
    for i, p in enumerate(flatten(left + right[::-1], steps=2)):
        rim.append(p if i % 2 else (p[0], p[1]) + ("c",))
    return shape(rim, fill, line, 1.7) + stroke(points, soft, 1.8) + "".join(sliver([lerp(a, b, 0.12), lerp(a, b, 0.42)], soft, 2) for a, b in zip(left[1:], right[1:]))


def tricorn():
    out = "<defs>" + fade("toushi", (0, "{main+14}"), (1, "{main-14}")) + "</defs>"
    out += plume([(34, 34), (50, 12), (46, -8), (26, -18), (8, -13)], 12, "ffffff", TRIM_LINE, "{trim-24}") + plume([(38, 36), (66, 20), (79, 0), (72, -15), (56, -19)], 12, "{accent+20}", GOLD_LINE, "{accent-20}")
    hat = [(-84, 52, "c"), (-58, 20), (-30, 6), (0, 2), (30, 6), (58, 20), (84, 52, "c"), (50, 50), (22, 58), (0, 66, "c"), (-22, 58), (-50, 50)]
    out += shape(hat, "url(#toushi)", LINE, 2)
    brim = [(-84, 52, "c"), (-54, 28), (-26, 30), (0, 44, "c"), (26, 30), (54, 28), (84, 52, "c"), (50, 50), (22, 58), (0, 66, "c"), (-22, 58), (-50, 50)]
    out += shape(brim, "{main+10}", LINE, 1.8) + sliver([(-66, 44), (-44, 34), (-24, 36)], GLEAM, 4, opacity=0.7) + gold_line([(-83, 51), (-54, 28), (-26, 30), (0, 44), (26, 30), (54, 28), (83, 51)], 5)
    out += "".join(poly([(x, y - 6), (x + 4.4, y), (x, y + 6), (x - 4.4, y)], ACCENT, GOLD_LINE, 1.1) for x, y in ((-46, 41), (-27, 46), (27, 46), (46, 41)))
    return out + at(0, 54, bow(0, 0, 0.85, ACCENT) + circle(0, 0, 4.6, "ffffff", GOLD_LINE, 1.3))


def side_ringlets():
    """All gathered on one shoulder."""
    half = [(0, 40), (40, 48), (62, 84), (63, 118), (54, 148), (36, 160), (0, 162)]
    front = ringlet([(60, 128), (62, 160), (56, 200), (60, 238)], 10) + ringlet([(48, 150), (46, 184), (42, 220), (45, 256)], 10.5) + ringlet([(70, 122), (77, 156), (74, 190), (79, 222)], 9)
    front += bow(58, 136, 1.05, "{tie}") + lock([(-54, 84, 4), (-57, 108, 6.5), (-54, 136, 5.5), (-58, 166, 0.5)]) + fringe_swept()
    return front, back(half) + lock([(-30, 150, 8), (10, 168, 12), (46, 160, 12), (62, 140, 0.5)])


def mask_on_a_stick():
    staff = [(77, 386), (80, 350), (88, 296)]
    out = "<defs>" + fade("huan", (0, "{main+25}"), (1, "{main-5}")) + "</defs>" + gold_line(staff, 5)
    out += plume([(108, 262), (118, 250), (129, 244)], 6, "ffffff", TRIM_LINE, "{trim-24}") + plume([(98, 262), (102, 250), (110, 243)], 5, "{accent+20}", GOLD_LINE, "{accent-20}")
    out += at(93, 282, half_mask(), -6, 1.36)
    return out + "".join(ribbon_line([(52, 276), (48 + x, 300), (52 + x, 324 + x)], GOLD_LINE, ACCENT, 3.6) for x in (0, 6))


MOTIFS = {}
CUTS = {
    "dress": {
        "icegown": (ice_gown, "冰晶长裙 / Ice Gown", "long"),
        "reindeer": (reindeer_romper, "铃铛连体裤 / Bell Romper", "short"),
        "nutcracker": (nutcracker, "士兵礼服 / Soldier's Coat", "slim"),
        "angel": (angel_dress, "羽翼长裙 / Winged Gown", "long"),
        "rosegown": (rose_gown, "绽放礼裙 / Blooming Gown", "long"),
        "aurora": (aurora_gown, "光幕长裙 / Gown of Light", "long"),
        "pancake": (pancake_tutu, "圆盘舞裙 / Stage Tutu", "short"),
        "harlequin": (harlequin, "菱格宫裙 / Harlequin Gown", "long"),
    },
    "wig": {
        "icicles": (icicle_hair, "冰凌长发 / Icicle Hair"),
        "flicks": (flick_hair, "外翘短发 / Flicked Bob"),
        "rolls": (soldier_curls, "卷筒发 / Rolled Curls"),
        "ringlets": (angel_curls, "螺旋卷发 / Ringlets"),
        "loops": (braid_loops, "环形辫 / Braided Loops"),
        "skystrands": (light_hair, "流光长发 / Strands of Light"),
        "highbun": (high_bun, "芭蕾盘发 / High Bun"),
        "shoulder": (side_ringlets, "侧肩卷发 / Side Ringlets"),
    },
    "head": {
        "icecrown": (ice_crown, "冰冠 / Ice Crown"),
        "antlers": (antlers, "鹿角 / Antlers"),
        "shako": (shako, "高筒军帽 / Tall Hat"),
        "halo": (halo, "光环 / Halo"),
        "furhat": (fur_hat, "毛皮帽 / Fur Hat"),
        "rays": (ray_crown, "光之冠 / Crown of Light"),
        "rosetiara": (rose_tiara, "玫瑰头饰 / Rose Tiara"),
        "tricorn": (tricorn, "三角帽 / Tricorn"),
    },
    "shoe": {
        "hooves": (hoof_boots, "蹄靴 / Hoof Boots"),
        "guardboots": (guard_boots, "卫兵长靴 / Guard Boots"),
        "sandals": (winged_sandals, "飞翼凉鞋 / Winged Sandals"),
        "pointe": (pointe_shoes, "足尖鞋 / Pointe Shoes"),
    },
    "bag": {
        "walnut": (walnut, "核桃包 / Walnut Purse"),
        "starlamp": (star_lantern, "星星灯 / Star Lantern"),
        "muff": (muff, "暖手筒 / Muff"),
        "pointes": (pointe_pair, "舞鞋挂饰 / Hanging Shoes"),
    },
    "ring": {
        "froststaff": (frost_staff, "霜雪法杖 / Frost Staff"),
        "sabre": (sabre, "佩剑 / Sabre"),
        "harp": (harp, "竖琴 / Harp"),
        "mask": (mask_on_a_stick, "手持面具 / Mask"),
    },
}
