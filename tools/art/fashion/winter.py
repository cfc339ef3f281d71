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
    neck = [(24, 189), (18, 200), (10, 214), (0, 226)]
    top += both_sides(ribbon_line(neck, ACCENT_LINE, "ffffff", 5) + "".join(poly([(x, y - 5), (x + 3.4, y), (x, y + 5), (x - 3.4, y)], "{accent}", ACCENT_LINE, 1.1) for x, y in (along(neck, t)[0] for t in (0.2, 0.5, 0.8))))
    top += both_sides(stroke([(30, 214), (20, 236), (9, 262)], "ffffff", 2, opacity=0.9) + "".join(stroke([(x - 5, y - 6), (x, y), (x + 6, y - 4)], "ffffff", 1.5, opacity=0.9) for x, y in ((25, 226), (19, 239), (14, 251))))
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


def crystal_purse():
    """A silver shell full of ice."""
    out = "<defs>" + fade("bao", (0, "ffffff"), (1, "{accent+20}")) + "</defs>" + ribbon_line([(-106, 398), (-102, 360), (-82, 342), (-62, 360), (-58, 398)], ACCENT_LINE, "ffffff", 4.4)
    out += "".join(at(x, 404, spire(length, 6.4, "url(#bao)"), turn) for x, turn, length in ((-98, -34, 30), (-66, 34, 30), (-92, -16, 38), (-72, 16, 38), (-82, 0, 44)))
    shell = [(-110, 396, "c"), (-96, 401), (-82, 397, "c"), (-68, 401), (-54, 396, "c"), (-58, 414), (-82, 428), (-106, 414)]
    out += shape(shell, "{main+20}", ACCENT_LINE, 2) + sliver([(-104, 404), (-100, 413), (-90, 420)], "ffffff", 3.4, opacity=0.9)
    return out + at(-82, 411, spot(0, 0, 0, 1.1))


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


def jingle_bell():
    """A large bell on a red ribbon."""
    out = "<defs>" + fade("bao", GOLD_LIGHT, GOLD, "eda53e") + "</defs>" + ribbon_line([(-92, 382), (-96, 356), (-82, 341), (-68, 356), (-72, 382)], ACCENT_LINE, ACCENT, 5)
    out += circle(-82, 402, 25, "url(#bao)", GOLD_LINE, 2) + gold_line([(-106, 398), (-82, 403), (-58, 398)], 5) + sliver([(-101, 396), (-98, 387), (-89, 381)], "ffffff", 4.6, opacity=0.9)
    out += stroke([(-82, 412), (-82, 422)], GOLD_LINE, 4) + circle(-93, 412, 3, GOLD_LINE) + circle(-71, 412, 3, GOLD_LINE) + circle(-82, 411, 3, GOLD_LINE)
    return out + holly(-82, 380, 0.85)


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
    puffs = [(-104, 594), (-86, 579), (-66, 582), (-48, 593), (-26, 586), (-4, 595), (18, 586), (40, 593), (62, 580), (84, 580), (104, 594)]
    cloud = [(-116, 606, "c")]
    for x, y in puffs:
        cloud += [(x - 8, y - 2), (x, y - 7), (x + 8, y - 2), (x + 11, y + 8, "c")]
    cloud += [(116, 608), (104, 616), (84, 613, "c"), (62, 620), (42, 615, "c"), (20, 621), (-2, 616, "c"), (-24, 621), (-44, 615, "c"), (-66, 620), (-86, 613, "c"), (-104, 616)]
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
    """A small lyre."""
    half = [(8, 340), (22, 330), (29, 306), (24, 282), (20, 264), (28, 250), (35, 254)]
    out = "".join(stroke([(x, 272), (x * 0.9, 336)], "c99a48", 1.3) for x in (-12, -6, 0, 6, 12)) + gold_line([(-25, 273), (0, 270), (25, 273)], 6)
    out += both_sides(gold_line(half, 7.6) + circle(34, 255, 4.4, GOLD, GOLD_LINE, 1.4)) + shape([(-14, 336, "c"), (14, 336, "c"), (10, 348), (0, 354), (-10, 348)], GOLD, GOLD_LINE, 1.8)
    return at(95, 3, out, 0) + at(95, 273, shape(star(8, 3.6), "fffbe0", GOLD_LINE, 1.3)) + bow(95, 348, 0.8, "{trim}")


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


def polar_bear():
    """A purse like a white bear with a shining scarf."""
    out = ribbon_line([(-100, 388), (-98, 356), (-82, 341), (-66, 356), (-64, 388)], ACCENT_LINE, ACCENT, 4.6)
    out += "".join(circle(x, 380, 8, "ffffff", "8aa4cc", 1.9) + circle(x, 380.6, 4, "c9dcf0") for x in (-100, -64)) + ellipse(-82, 398, 27, 21.5, "ffffff", "8aa4cc", 2)
    out += ellipse(-82, 404.6, 10.6, 7.6, "e6f0fa", "8aa4cc", 1.2) + ellipse(-82, 401.4, 3.6, 2.5, "41507c") + "".join(circle(x, 395, 2.7, "41507c") + circle(x - 0.9, 394, 0.9, "ffffff") for x in (-93, -71)) + stroke([(-86, 406.6), (-82, 408.6), (-78, 406.6)], "41507c", 1.3)
    return out + ribbon_line([(-104, 413), (-82, 420), (-60, 413)], LINE, MAIN, 7.4, "ffffff") + shape([(-70, 416, "c"), (-62, 415, "c"), (-58, 432, "c"), (-70, 433, "c")], ACCENT, ACCENT_LINE, 1.6)


def light_ribbon():
    """A dancer's ribbon that shines like the sky."""
    curve = [(84, 302), (96, 276), (118, 268), (128, 286), (112, 304), (96, 318), (108, 336), (126, 344), (118, 362), (98, 374), (106, 392), (126, 398)]
    out = "<defs>" + fade("huan", (0, "{accent}"), (0.5, "{main}"), (1, "{accent+10}")) + "</defs>"
    out += shape(tube([(x, y, 6.6 - 0.36 * i) for i, (x, y) in enumerate(curve)]), "url(#huan)", "{accent-45}", 1.6) + stroke(curve, "ffffff", 1.5, opacity=0.8)
    out += ribbon_line([(77, 366), (80, 346), (84, 306)], "8aa4cc", "ffffff", 5.4)
    return out + "".join(at(x, y, shape(star(r, r * 0.28, 4), "ffffff", ACCENT_LINE, 1.1)) for x, y, r in ((84, 302, 9), (128, 262, 6), (94, 398, 6), (76, 270, 6)))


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
    top += both_sides("".join(at(x, y, shape([(0, 0, "c"), (2.6, -5), (0, -10, "c"), (-2.6, -5)], GOLD, GOLD_LINE, 0.9), turn) for x, y, turn in ((2, 252, 24), (4, 243, 34), (6, 234, 44), (10, 264, 70), (14, 273, 62)))
                      ) + stroke([(0, 256), (0, 232)], GOLD_LINE, 1.4)
    top += bloom(0, 226, 1.0) + at(0, 268, bloom(0, 0, 1.1))
    puff_ = [(36, 206), (47, 201), (59, 208), (65, 221), (58, 230, "c"), (52, 226, "c"), (46, 231, "c"), (41, 226, "c"), (37, 226, "c")]
    sleeve = shape(puff_, "url(#q26)", LINE, 1.7, opacity=0.9) + sliver([(44, 206), (51, 214), (54, 226)], FOLD, 3, opacity=0.6) + bloom(50, 211, 0.9)
    sleeve += ribbon_line([(63, 303), (71, 306), (79, 301)], ACCENT_LINE, ACCENT, 5) + bow(71, 305, 0.42, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def high_bun():
    """A dancer's knot with a plait around it."""
    half = [(0, 40), (40, 48), (60, 84), (59, 118), (50, 144), (34, 156), (0, 158)]
    bun = ellipse(0, 31, 34, 25, "url(#lock)", HAIR_LINE, 2) + stroke([(-20, 36), (-14, 18), (6, 14), (20, 26), (12, 40)], SHADE, 2.6) + sliver([(-22, 26), (-12, 14), (4, 11)], LIGHT, 4.4, opacity=0.7)
    half_edge = [(57, 112, "c"), (57, 102), (50, 88), (34, 74), (15, 67)]
    front = both_sides(lock([(56, 92, 2), (59, 112, 3.6), (56, 134, 3), (60, 158, 0.5)], light=False))
    front += cap(half_edge + [(0, 65)] + mirror(half_edge), [w for s in ([(52, 92), (41, 66), (8, 40)], [(36, 76), (25, 57), (5, 39)], [(15, 67), (9, 51), (2, 38)]) for w in (s, mirror(s))], shine=False)
    light = [(14, 50), (30, 58), (42, 72), (49, 88)]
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
    cloth = Cloth([(262, 24.5), (272, 74), (292, 104), (330, 114), (420, 119), (520, 123), (602, 126.5)], 13)
    skirt = skirt_defs(fade("q24t", (0, "{trim-10}"), (1, "{trim}"))) + cloth.lace(1.0, 8, 8, 4) + shape(cloth.outline(8, 4), "url(#q24t)", TRIM_LINE, 2)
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
    half = [(6, 262, "c"), (24.5, 262, "c"), (74, 270), (106, 288), (119, 322), (124, 410), (129, 470, "c"), (118, 490), (98, 478, "c"), (84, 470), (66, 446, "c"), (50, 420), (36, 380, "c"), (28, 330)]
    drape = shape(half, "url(#q24)", LINE, 2)
    for a, b, c in (((30, 268), (60, 340), (66, 444)), ((40, 270), (86, 340), (98, 474)), ((54, 272), (106, 340), (118, 480))):
        drape += sliver([a, b, c], FOLD, 7, opacity=0.6) + sliver([(a[0] + 7, a[1] + 4), (b[0] + 9, b[1]), (c[0] + 6, c[1] - 16)], GLEAM, 4.6, opacity=0.5)
    edge = [(8, 266), (28, 330), (36, 380), (50, 420), (66, 446), (84, 470), (98, 478), (118, 490), (129, 470)]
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
    out += at(92, 282, half_mask(), -6, 1.34)
    return out + "".join(ribbon_line([(52, 276), (48 + x, 300), (52 + x, 324 + x)], GOLD_LINE, ACCENT, 3.6) for x in (0, 6))


# ---------------------------------------------------------------- the Christmas tree


def boughs(top, high, low, wide, tips, sag=10, fill="url(#q24)", snow=True):
    """One storey of a fir: half as wide as `high` above, as `wide` below, and its twigs hang over the next one."""
    hem = []
    for i in range(tips * 2 + 1):
        u = 1 - i / tips
        x, y = wide * u, low + sag * (1 - u * u)
        hem.append((x * 1.03, y + 8, "c") if i % 2 == 0 else (x, y - 8, "c"))
    side = [(high, top, "c"), (high + (wide - high) * 0.3, top + (low - top) * 0.5)]
    out = shape(side + hem + mirror(side), fill, LINE, 2)
    for i in range(1, tips * 2):
        u = 1 - i / tips
        x, y = wide * u, low + sag * (1 - u * u)
        if i % 2:
            out += sliver([(high * u + (x - high * u) * 0.25, top + (low - top) * 0.3), (x * 0.92, y - 24), (x, y - 10)], FOLD, 4, opacity=0.7)
        else:
            out += sliver([(high * u + (x - high * u) * 0.35, top + (low - top) * 0.4), (x * 0.93, y - 14), (x, y + 3)], GLEAM, 3.6, opacity=0.6)
    if snow:
        line = [(x * 0.985, y - 4.4) + tuple(c) for x, y, *c in hem]
        out += stroke(line, "ffffff", 3)
    return out


def baubles(points, tones=("f0505c", "ffd76a", "ffffff", "6fb8f0"), r=5.0):
    out = ""
    for i, (x, y) in enumerate(points):
        tone = tones[i % len(tones)]
        out += circle(x, y, r, tone, "a8434c" if tone == "f0505c" else "b07a2c" if tone == "ffd76a" else "6a7fa8", 1.3) + circle(x - r * 0.34, y - r * 0.36, r * 0.28, "ffffff")
    return out


def tinsel(low, high, wide, sag):
    line = [(wide * u, low + (high - low) * (0.5 - u / 2) + sag * (1 - u * u)) for u in (1, 0.5, 0, -0.5, -1)]
    return stroke(line, GOLD_LINE, 4.6) + stroke(line, GOLD, 2.8) + stroke(line, "fffbe0", 1)


def fir_dress():
    """She is the tree: storey over storey of boughs, with tinsel and baubles."""
    skirt = skirt_defs()
    trunk = Cloth([(420, 30), (470, 34)], 4)
    skirt += trunk.lace(1.0, 8) + shape(trunk.outline(), "url(#q24b)", ACCENT_LINE, 1.8)
    for i, (top, high, low, wide, tips) in enumerate(((352, 58, 446, 116, 8), (300, 40, 378, 90, 7), (260, 24.5, 316, 64, 5))):
        skirt += boughs(top, high, low, wide, tips, 12)
        skirt += tinsel(low - 22 - i * 2, low - 36 + i * 2, wide * 0.83, 16)
        count = 5 - i
        skirt += baubles([(wide * 0.76 * u, low - 12 - 6 * u + 10 * (1 - u * u)) for u in ((k + 0.5) / count * 2 - 1 for k in range(count))], r=5.6)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + darts() + sash("url(#q19b)") + bow(0, 268, 1, ACCENT)
    sleeve = along_arm(0, 6, 2.2) + fur([(78, 308), (69, 313), (60, 312)], 5.6)
    cape = boughs(186, 12, 236, 66, 5, 10, "url(#q26)") + tinsel(216, 208, 52, 12) + baubles([(-42, 222), (-15, 232), (15, 232), (42, 222)], r=4.8)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + cape + fur([(18, 186), (9, 193), (0, 195), (-9, 193), (-18, 186)], 5.6)


def pixie():
    """Cropped short, with a few wisps."""
    half = [(0, 40), (42, 48), (64, 82), (68, 112), (62, 136), (54, 148, "c"), (44, 140), (0, 146)]
    wisps = both_sides(lock([(54, 76, 5), (62, 100, 8.5), (60, 124, 7.5), (66, 146, 0.5)]) + lock([(52, 84, 4), (54, 106, 6), (50, 126, 4.5), (47, 144, 0.5)]))
    tuft = lock([(4, 44, 4), (12, 30, 5), (26, 25, 4), (36, 31, 0.5)]) + lock([(2, 44, 3), (2, 32, 4), (10, 22, 0.5)], light=False)
    return wisps + fringe_swept() + tuft, back(half)


def treetop():
    """The star on the tree, over a few twigs."""
    out = "<defs>" + glow("toushi", 0, 14, 42, (0, "fff2a0", 0.9), (0.5, "ffe98a", 0.45), (1, "ffe98a", 0)) + fade("toushib", GOLD_LIGHT, GOLD, "f6b545") + "</defs>"
    twigs = ""
    for i in range(13):
        (x, y), turn = along(CROWN, (i + 0.5) / 13)
        for lean in (-34, 26):
            twigs += at(x, y + 2, shape([(-3, 0, "c"), (-4.6, -9, "c"), (0, -19, "c"), (4.6, -9, "c"), (3, 0, "c")], "5fb070" if lean > 0 else "469a5c", "2c6340", 1.3), turn + lean)
    twigs += baubles([along(CROWN, t)[0] for t in (0.08, 0.22, 0.35, 0.65, 0.78, 0.92)], r=5)
    out += circle(0, 14, 42, "url(#toushi)") + twigs
    big = star(36, 17)
    out += at(0, 14, shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(big)], "url(#toushib)", GOLD_LINE, 2))
    return out + at(0, 14, "".join(poly([(0, 0), big[i][:2], big[i + 1][:2]], "fffbe0", opacity=0.65) for i in (0, 2, 4, 6, 8)))


# ---------------------------------------------------------------- the lucky star


def paper_star(r, fill, line, light="fffbe8", dark="{main-20}", width=1.8, up=1.0):
    """A star folded from a strip of paper: plump, with its folds."""
    rim = star(r, r * 0.5)
    rim[0] = (0, -r * up, "c")
    out = shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(rim)], fill, line, width)
    for i in range(0, 10, 2):
        tip, left, right = rim[i][:2], rim[i - 1][:2], rim[(i + 1) % 10][:2]
        base = lerp(left, right, 0.5)
        out += poly([lerp(tip, base, 0.12), lerp(left, base, 0.1), base], light, opacity=0.6) + poly([lerp(tip, base, 0.12), base, lerp(right, base, 0.1)], dark, opacity=0.35)
    inner = [rim[i][:2] for i in (1, 3, 5, 7, 9)]
    return out + poly([lerp((0, 0), p, 0.94) for p in inner], light, opacity=0.5) + poly(inner, None, line, 1.1, opacity=0.6)


def star_dress():
    """A plump paper star for a skirt, and ribbons with small ones behind."""
    behind = "<defs>" + fade("q30", (0, "{accent}"), (1, "{accent+40}")) + "</defs>"
    for line, tone, edge in (([(10, 270), (50, 330), (64, 400), (96, 452), (112, 520)], "url(#q30)", ACCENT_LINE), ([(-6, 270), (-46, 340), (-74, 400), (-88, 470), (-116, 500)], "url(#q30)", ACCENT_LINE),
                             ([(16, 268), (70, 320), (96, 372), (124, 410)], "{trim}", GOLD_LINE), ([(-16, 268), (-72, 316), (-102, 366), (-126, 396)], "{trim}", GOLD_LINE)):
        behind += shape(tube([(x, y, 6.4 - i * 0.4) for i, (x, y) in enumerate(line)]), tone, edge, 1.7)
    for x, y, r, turn in ((113, 526, 17, 12), (-118, 506, 15, -14), (124, 414, 13, 20), (-125, 402, 12, -8)):
        behind += at(x, y, paper_star(r, "{main}", LINE, width=1.6), turn)
    petticoat = Cloth([(262, 24.5), (300, 44), (350, 62), (398, 72)], 10)
    skirt = skirt_defs(fade("q24t", (0, "{trim-10}"), (1, "{trim}"))) + petticoat.lace(1.0, 8, 7, 4, ACCENT, ACCENT_LINE, False) + shape(petticoat.outline(7, 4), "url(#q24t)", TRIM_LINE, 1.8)
    skirt += petticoat.folds((-0.7, -0.35, 0, 0.35, 0.7), "{trim-20}", "ffffff", 5, 0.3)
    rim = star(119, 59)
    rim[0] = (0, -98, "c")
    skirt += at(0, 334, shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, *_) in enumerate(rim)], ACCENT, ACCENT_LINE, 2))
    skirt += at(0, 334, paper_star(104, "url(#q24)", LINE, width=2, up=0.84))
    for x, y, r, turn in ((0, 336, 19, 0),):
        skirt += at(x, y, shape(star(r, r * 0.48), ACCENT, ACCENT_LINE, 1.4), turn)
    top = top_defs() + bodice([(0, 212), (10, 205), (17, 196), (20, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]) + darts()
    collar = []
    for i in range(7):  # rays around her neck
        a = math.radians(-90 + i * 30)
        collar += [(math.sin(a) * 26, 190 + math.cos(a) * 14, "c"), (math.sin(a + 0.26) * 48, 193 + math.cos(a + 0.26) * 38, "c")] if i < 6 else [(math.sin(a) * 26, 190 + math.cos(a) * 14, "c")]
    ring_ = [(-13, 184, "c"), (0, 198), (13, 184, "c")]
    top += sash("url(#q19b)") + buttons((236, 248), 0, ACCENT, ACCENT_LINE, 2.6)
    sleeve = puff() + at(49, 214, shape(star(10, 4.6), TRIM, GOLD_LINE, 1.4), 12) + ribbon_line([(63, 303), (71, 306), (79, 301)], ACCENT_LINE, ACCENT, 5) + at(71, 305, shape(star(8, 3.6), MAIN, LINE, 1.3))
    return skirt, top, sleeve_defs() + both_sides(sleeve) + shape(collar + ring_[::-1], TRIM, GOLD_LINE, 1.8) + bow(0, 206, 0.9, ACCENT), behind


def star_springs():
    """A band with two stars that bob on springs."""
    out = "<defs>" + fade("toushi", GOLD_LIGHT, GOLD, "f6b545") + "</defs>"
    for way in (1, -1):
        spring = []
        for i in range(13):
            x, y = lerp((25, 44), (52, 6), i / 12)
            spring.append(((x + (4.6 if i % 2 else -4.6)) * way, y + (2 if i % 2 else -2)))
        out += stroke(spring, GOLD_LINE, 3.2) + stroke(spring, GOLD_LIGHT, 1.5)
    band = [(-57, 82), (-48, 59), (-28, 45), (0, 40.5), (28, 45), (48, 59), (57, 82)]
    out += ribbon_line(band, ACCENT_LINE, ACCENT, 7)
    for x, turn in ((56, 14), (-56, -14)):
        out += at(x, -4, paper_star(25, "url(#toushi)", GOLD_LINE, dark="f0a93c"), turn)
    return out + at(0, 42, shape(star(11, 5), TRIM, GOLD_LINE, 1.5)) + at(24, 45, shape(star(7, 3.2), GOLD, GOLD_LINE, 1.2), 14) + at(-24, 45, shape(star(7, 3.2), GOLD, GOLD_LINE, 1.2), -14)


def curled_tails():
    """Two short tails that roll up like a wave, high at the sides."""
    def tail():
        return (lock([(56, 76, 8), (82, 70, 15), (106, 86, 18), (114, 120, 17), (104, 152, 13), (84, 160, 9), (74, 146, 0.5)]) +
                lock([(62, 78, 5), (84, 82, 8), (98, 104, 9), (96, 130, 7), (86, 140, 0.5)]) + lock([(66, 72, 4), (96, 64, 7), (122, 82, 7), (128, 104, 0.5)]))
    half = [(0, 40), (40, 48), (61, 84), (62, 120), (54, 150), (40, 162), (0, 166)]
    knot = both_sides(at(63, 82, shape(star(13, 6), "{tie}", "{tie-55}", 1.7), 20))
    return side_locks(162, 6.5) + fringe_airy() + knot, back(half) + both_sides(tail())


def star_jar():
    """Glass, full of paper stars."""
    out = gold_line([(-100, 380), (-98, 354), (-82, 341), (-66, 354), (-64, 380)], 4)
    jar = [(-101, 380, "c"), (-63, 380, "c"), (-57, 392), (-56, 418), (-64, 428), (-100, 428), (-108, 418), (-107, 392)]
    out += shape(jar, "eaf6ff", "7d98b8", 2)
    for i, (x, y) in enumerate(((-98, 419), (-84, 420), (-70, 419), (-92, 408), (-77, 408), (-64, 408), (-100, 406), (-85, 397), (-71, 396))):
        tone, line = ((MAIN, LINE), (ACCENT, ACCENT_LINE), ("8fd0f0", "4a7ca0"))[i % 3]
        out += at(x, y, shape([(a, b) + (("c",) if k % 2 else ()) for k, (a, b, _) in enumerate(star(8.4, 4.4))], tone, line, 1.2), i * 31)
    out += sliver([(-102, 394), (-103, 408), (-100, 420)], "ffffff", 4, opacity=0.9)
    return out + shape([(-104, 372, "c"), (-60, 372, "c"), (-60, 383, "c"), (-104, 383, "c")], "d9a566", "80522c", 1.8) + bow(-82, 384, 0.9, ACCENT)


# ---------------------------------------------------------------- the strawberry cake


def berry(x, y, size=1.0, turn=0):
    out = shape([(0, 13, "c"), (-9.6, 3), (-9.4, -6), (0, -8.6), (9.4, -6), (9.6, 3)], "f4455e", "a3263f", 1.6) + sliver([(-6.4, 0), (-6.4, -4.6), (-2.6, -6.2)], "ffc2c8", 2.4)
    out += "".join(ellipse(a, b, 0.9, 1.3, "ffe9a0") for a, b in ((-3.6, 1), (3.4, 0), (0, 5.4), (6, -3), (-0.6, -3.4)))
    return at(x, y, out + shape([(-9, -8, "c"), (-5, -5.6), (-2.6, -3, "c"), (0, -5.6), (3, -3, "c"), (5, -5.6), (9, -8, "c"), (4, -10), (0, -14, "c"), (-4, -10)], "8fcb62", "4f7f3e", 1.3), turn, size)


def cream(x, y, size=1.0, turn=0):
    """A rosette from a piping bag."""
    out = shape([(-12, 4), (-11, -2), (-6, -6), (-4, -11), (1, -17, "c"), (5, -10), (7, -6), (11.4, -2), (12, 4), (6, 8), (-6, 8)], "ffffff", "c9a7a4", 1.5)
    return at(x, y, out + stroke([(-10, 0), (0, 3.4), (9, -2.4)], "e6cdca", 1.7) + stroke([(-5, -6), (1, -4), (5, -8)], "e6cdca", 1.5), turn, size)


def cake_dress():
    """Sponge, cream and strawberries, served with icing that runs down."""
    sponge, crumb = "ffdf9e", "d0975a"
    cloth = Cloth([(276, 80), (284, 86), (340, 88), (406, 91)], 13)
    skirt = skirt_defs(fade("q24s", (0, sponge), (1, "f6c67c")))
    skirt += "".join(cream(x, y + 3, 0.95) for x, y in (cloth.at(u, 1.0) for u in (-0.92, -0.69, -0.46, -0.23, 0, 0.23, 0.46, 0.69, 0.92)))
    skirt += shape(cloth.outline(), "url(#q24s)", crumb, 2)
    skirt += "".join(ellipse(*cloth.at(u, v), 1.6, 1.1, "e0a862") for u, v in ((-0.8, 0.5), (-0.5, 0.44), (-0.1, 0.47), (0.36, 0.45), (0.74, 0.5), (-0.7, 0.9), (-0.3, 0.93), (0.2, 0.9), (0.6, 0.93), (0.86, 0.88)))
    a, b = cloth.hem(0, 0, 0.56), cloth.hem(0, 0, 0.8)
    skirt += shape([a[0] + ("c",)] + a[1:-1] + [a[-1] + ("c",), b[-1] + ("c",)] + b[-2:0:-1] + [b[0] + ("c",)], "ffffff", "d9b3ae", 1.6)
    for u in (-0.84, -0.5, -0.17, 0.17, 0.5, 0.84):
        x, y = cloth.at(u, 0.68)
        skirt += at(x, y, shape([(0, 9.4, "c"), (-7.4, 2), (-7, -5.4), (0, -7.6), (7, -5.4), (7.4, 2)], "f4455e", "a3263f", 1.3) + shape([(0, 6, "c"), (-3.6, 1), (-3, -3), (0, -4.4), (3, -3), (3.6, 1)], "ffb3ae"), u * -8)
    drips = []
    edge = cloth.hem(0, 0, 0.12)
    for i in range(9):
        (x, y), _ = along(edge, (i + 0.5) / 9)
        low = y + (15, 27, 12, 30, 18, 26, 11, 30, 16)[i]
        drips += [(x + 6.4, y + 6), (x + 6, low - 4), (x, low + 2), (x - 6, low - 4), (x - 6.4, y + 6)]
    icing = [(24.5, 262, "c"), (60, 266), (84, 274), (88, 286)] + drips + [(-88, 286), (-84, 274), (-60, 266), (-24.5, 262, "c")]
    skirt += shape(icing, "url(#q24)", LINE, 2) + sliver([(-74, 276), (-50, 284), (-16, 289)], "ffffff", 4.6, opacity=0.7)
    for i, u in enumerate((-1, -0.66, -0.33, 0, 0.33, 0.66, 1)):
        x, y = 70 * u, 272 + 13 * (1 - u * u)
        skirt += cream(x, y, 0.9) if i % 2 == 0 else berry(x, y - 5, 0.95, u * 16)
    top = top_defs() + bodice([(0, 215), (9, 209), (22, 207), (33, 212), (38.5, 217, "c")]) + darts() + both_sides(ribbon_line([(30, 210), (25.5, 197), (23.5, 189)], LINE, TRIM, 5))
    top += lace([(38, 215), (33, 211), (22, 206), (9, 208), (0, 214), (-9, 208), (-22, 206), (-33, 211), (-38, 215)], 7, holes=False) + berry(0, 222, 0.86) + buttons((243, 252), 0, "ffffff", TRIM_LINE, 2.6) + sash() + bow(0, 267, 0.95, ACCENT)
    sleeve = shape([(33, 206), (36, 196), (46, 192), (58, 198), (66, 211), (65, 225), (56, 233), (44, 231), (36, 222)], "ffffff", "c9a7a4", 1.8) + stroke([(38, 200), (50, 208), (63, 206)], "e6cdca", 2) + stroke(
        [(37, 212), (50, 220), (64, 218)], "e6cdca", 2) + berry(50, 196, 0.62, 14)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def berry_hat():
    """Half a strawberry on a dollop of cream, a little to the side."""
    puffs = "".join(cream(x, y, 1.35, turn) for x, y, turn in ((-26, 12, -20), (26, 12, 20), (-13, 15, -8), (13, 15, 8), (0, 16, 0)))
    red = shape([(-25, 8, "c"), (-27, -8), (-15, -27), (0, -35), (15, -27), (27, -8), (25, 8, "c"), (0, 13)], "f4455e", "a3263f", 2) + sliver([(-18, -2), (-15, -18), (-4, -27)], "ffc2c8", 5, opacity=0.9)
    red += "".join(ellipse(a, b, 1.5, 2.2, "ffe9a0") for a, b in ((-13, 0), (0, 2), (13, 0), (-7, -10), (7, -10), (17, -11), (0, -20), (9, -21)))
    green = "".join(at(0, -30, shape([(0, 0, "c"), (5, -5), (17, -4, "c"), (9, 4)], "8fcb62", "4f7f3e", 1.4), turn) for turn in (20, 70, 120, 175)) + stroke([(0, -30), (2, -38)], "4f7f3e", 3.4)
    return at(-24, 37, red + green + puffs, -19, 0.94) + cream(24, 45, 0.8, 14) + cream(41, 56, 0.65, 30)


def drills():
    """Two long curls like piped cream."""
    half = [(0, 40), (40, 48), (61, 84), (62, 120), (54, 150), (40, 162), (0, 166)]
    long = ringlet([(70, 92), (88, 124), (94, 168), (92, 220), (96, 268)], 17)
    return side_locks(162, 6.5) + fringe_soft() + both_sides(at(64, 84, bow(0, 0, 1, "{tie}"), 50)), back(half) + both_sides(long)


def dessert_fork():
    staff = [(82, 418), (80, 352), (77, 292)]
    out = gold_line(staff, 6) + shape([(66, 262, "c"), (88, 261, "c"), (87, 278), (81, 292), (73, 292), (67, 279)], GOLD, GOLD_LINE, 1.8)
    out += "".join(gold_line([(x, 266), (x - 0.6, 241)], 5.4) for x in (68.6, 77, 85.4))
    return out + bow(78, 300, 0.8, ACCENT)


def cake_slice():
    out = ribbon_line([(-104, 392), (-98, 356), (-81, 341), (-66, 356), (-60, 392)], ACCENT_LINE, ACCENT, 4.8)
    out += poly([(-110, 390), (-54, 384), (-54, 420), (-106, 424)], "ffdf9e", "c78f52", 2) + poly([(-109, 402), (-54, 397), (-54, 407), (-108, 411)], "ffffff", "d9b3ae", 1.3)
    out += "".join(ellipse(x, y, 3.4, 3.6, "f4455e", "a3263f", 1) for x, y in ((-99, 406), (-84, 405), (-69, 403)))
    out += shape([(-112, 390, "c"), (-82, 374), (-54, 383, "c"), (-54, 391), (-62, 396), (-70, 390), (-80, 399), (-90, 392), (-100, 399), (-108, 395)], "url(#bao)", LINE, 1.9)
    return "<defs>" + fade("bao", "{main+40}", MAIN) + "</defs>" + out + cream(-76, 382, 0.85) + berry(-76, 368, 0.8)


# ---------------------------------------------------------------- the snow globe


def globe_dress():
    """A glass ball on its stand, and in it a house in the snow."""
    x0, y0, r = 0, 356, 103
    skirt = skirt_defs(glow("q24g", -22, 326, 132, (0, "{main+55}"), (0.6, "{main+10}"), (1, "{main-28}")))
    stand = [(-66, 434, "c"), (66, 434, "c"), (74, 446), (86, 462), (88, 476, "c"), (0, 489), (-88, 476, "c"), (-86, 462), (-74, 446)]
    skirt += shape(stand, "url(#q24b)", ACCENT_LINE, 2) + gold_line([(84, 462), (44, 472), (0, 475), (-44, 472), (-84, 462)], 4.4) + "".join(
        at(x, y, shape(star(6, 2.8), GOLD, GOLD_LINE, 1.1)) for x, y in ((-58, 454), (-30, 460), (0, 462), (30, 460), (58, 454)))
    skirt += circle(x0, y0, r, "url(#q24g)", LINE, 2.2)
    for x, y, size in ((-66, 404, 1.0), (66, 402, 1.15), (-46, 408, 1.3), (48, 412, 0.9)):
        fir = [(0, -44), (8, -28), (5, -28), (13, -13), (8, -13), (17, 4), (-17, 4), (-8, -13), (-13, -13), (-5, -28), (-8, -28)]
        skirt += at(x, y, poly(fir, "6fb58a", "3c7a5c", 1.6) + raw("M-4 -32L0 -44L4 -32zM-8 -16L-4 -24L0 -17L4 -24L8 -16L0 -20z", "ffffff"), 0, size)
    hill = [(-92, 400, "c"), (-60, 396), (-24, 404), (20, 398), (60, 402), (92, 400, "c"), (70, 432), (36, 452), (0, 458), (-36, 452), (-70, 432)]
    skirt += shape(hill, "ffffff", "a9c4de", 1.6)
    house = poly([(-24, 366), (24, 366), (24, 408), (-24, 408)], "f6dcb8", "a06c48", 1.8) + poly([(12, 338), (21, 338), (21, 358), (12, 350)], "d98a6a", "9a4a3c", 1.5) + poly([(-34, 370), (0, 334), (34, 370)], "{accent}", ACCENT_LINE, 2)
    house += shape([(-36, 372, "c"), (-18, 351), (0, 331), (18, 351), (36, 372, "c"), (29, 374), (20, 364), (12, 362), (4, 350), (-5, 354), (-13, 361), (-22, 365), (-29, 374)], "ffffff", "a9c4de", 1.5)
    house += poly([(-6, 386), (6, 386), (6, 408), (-6, 408)], "a8644a", "6e3c30", 1.4) + "".join(poly([(x, 378), (x + 10, 378), (x + 10, 390), (x, 390)], "ffe58a", "a06c48", 1.4) + raw("M%s 384h10M%s 378v12" % (n(x), n(x + 5)), None, "a06c48", 1) for x in (-20, 10))
    skirt += house + stroke([(0, 410), (6, 424), (-6, 440)], "c8dbec", 3)
    flakes = ((-70, 332, 3), (-48, 306, 2.4), (-30, 344, 2.6), (-62, 366, 2.6), (40, 310, 3), (66, 334, 2.4), (76, 366, 3), (46, 346, 2.4), (-12, 312, 2.8), (18, 322, 2.2), (-82, 354, 2), (56, 380, 2.2), (-40, 376, 2))
    skirt += "".join(circle(x, y, s, "ffffff", opacity=0.95) for x, y, s in flakes)
    skirt += sliver([(-72, 298), (-89, 332), (-90, 376), (-76, 410)], "ffffff", 10, opacity=0.75) + sliver([(-50, 281), (-58, 286), (-64, 292)], "ffffff", 8, opacity=0.75) + sliver([(86, 390), (74, 416), (52, 436)], "ffffff", 5, opacity=0.55)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:], TRIM, TRIM_LINE) + both_sides(sliver([(33, 214), (29, 240), (24, 262)], "{trim-22}", 5, opacity=0.8))
    for x in (-12, 0, 12):  # a knitted plait
        top += "".join(stroke([(x - 3.4, y), (x, y + 4), (x + 3.4, y)], "{trim-28}", 1.7) for y in range(206, 258, 9))
    top += shape(both([(0, 176), (13.6, 172, "c"), (16, 188, "c"), (0, 194)]), "{trim}", TRIM_LINE, 1.8) + "".join(stroke([(x, 177.5 - abs(x) * 0.16), (x * 1.1, 191 - abs(x) * 0.2)], "{trim-28}", 1.3) for x in (-9, -4.5, 0, 4.5, 9))
    top += sash() + bow(0, 267, 1, ACCENT)
    sleeve = along_arm(0, 6, 3.6, "url(#q26t)", TRIM_LINE, flare=1, tone="trim") + "".join(stroke([(x - 4, y), (x, y + 4), (x + 4, y)], "{trim-28}", 1.7) for x, y in ((48, 218), (51, 231), (54, 244), (57, 257), (60, 270), (63, 283), (66, 295)))
    cuff = shape([(58, 300, "c"), (68, 303), (78, 297, "c"), (82, 311, "c"), (72, 317), (62, 315, "c")], "url(#q26b)", ACCENT_LINE, 1.7)
    return skirt, top, sleeve_defs() + both_sides(sleeve + cuff)


def bubble_tails():
    """Two long tails, tied again and again into balls."""
    half = [(0, 40), (40, 48), (62, 84), (65, 118), (57, 148), (40, 164), (0, 168)]
    out = ""
    for x, y, r in ((76, 276, 8), (80, 252, 12), (80, 222, 15), (76, 188, 17.5), (67, 152, 18)):
        out += ellipse(x, y, r, r * 1.08, "url(#lock)", HAIR_LINE, 1.9) + sliver([(x - r * 0.6, y + r * 0.3), (x - r * 0.55, y - r * 0.4), (x, y - r * 0.8)], LIGHT, 4, opacity=0.7) + sliver([(x + r * 0.1, y - r * 0.9), (x + r * 0.35, y), (x + r * 0.1, y + r * 0.9)], SHADE, 2.6)
        if r > 8:
            out += circle(x + (1 if r > 15 else -1), y + r * 1.05, 4.4, "{tie}", "{tie-55}", 1.5)
    return side_locks(160, 6.5) + fringe_soft(), back(half) + both_sides(out)


def earmuffs():
    out = "<defs>" + fade("toushi", (0, "ffffff"), (1, "{trim-12}")) + "</defs>"
    out += ribbon_line([(-64, 104), (-62, 72), (-46, 46), (-24, 35), (0, 31.5), (24, 35), (46, 46), (62, 72), (64, 104)], ACCENT_LINE, ACCENT, 9.4, "{accent+45}")
    tufts = []
    for i in range(22):
        a = math.pi * 2 * i / 22
        tufts.append((69 + math.sin(a) * (20 if i % 2 else 17.4), 112 - math.cos(a) * (22 if i % 2 else 19.4)))
    one = shape(tufts, "url(#toushi)", TRIM_LINE, 1.9) + "".join(stroke([(x - 3, y - 2), (x, y + 2), (x + 4, y - 2)], TRIM_LINE, 1.2, opacity=0.5) for x, y in ((62, 104), (74, 102), (66, 120), (78, 116)))
    return out + both_sides(one) + at(30, 38, bow(0, 0, 1.05, ACCENT), 24)


def little_globe():
    """A snow globe to carry, with a snowman."""
    out = ribbon_line([(-102, 392), (-98, 356), (-82, 341), (-66, 356), (-62, 392)], ACCENT_LINE, ACCENT, 4.4) + circle(-82, 393, 26, "d6ecfb", "6f95b8", 2)
    out += shape([(-103, 406, "c"), (-82, 400), (-61, 406, "c"), (-70, 417), (-82, 419), (-94, 417)], "ffffff")
    out += circle(-82, 401, 9, "ffffff", "9db6cf", 1.4) + circle(-82, 388, 6.6, "ffffff", "9db6cf", 1.4) + stroke([(-88, 393.6), (-82, 395), (-76, 393.6)], ACCENT, 3) + circle(-84.4, 387, 1, "4c5a78") + circle(-79.6, 387, 1, "4c5a78") + stroke([(-82, 389), (-78, 390)], "f08a3c", 2)
    out += "".join(circle(x, y, 1.6, "ffffff") for x, y in ((-98, 388), (-94, 376), (-70, 378), (-66, 392), (-84, 373))) + sliver([(-103, 396), (-103, 384), (-94, 374)], "ffffff", 4, opacity=0.9)
    return out + shape([(-100, 415, "c"), (-64, 415, "c"), (-59, 429, "c"), (-105, 429, "c")], ACCENT, ACCENT_LINE, 1.9) + gold_line([(-98, 422), (-66, 422)], 3)


# ---------------------------------------------------------------- gingerbread


def icing(line, waves=0, size=4.0, width=3.4):
    """A piped line of white sugar; with waves it goes to and fro."""
    if waves:
        wavy = []
        for i in range(waves * 2 + 1):
            (x, y), turn = along(line, i / waves / 2)
            a, out = math.radians(turn + 90), size if i % 2 else -size
            wavy.append((x + math.cos(a) * out, y + math.sin(a) * out))
        line = wavy
    return stroke(line, "{main-36}", width + 1.6) + stroke(line, "fffdf8", width)


def gumdrop(x, y, tone, line, r=5.6):
    return shape([(x - r, y + r * 0.7, "c"), (x - r * 0.8, y - r * 0.5), (x, y - r), (x + r * 0.8, y - r * 0.5), (x + r, y + r * 0.7, "c")], tone, line, 1.6) + circle(x - r * 0.3, y - r * 0.3, r * 0.24, "ffffff")


def cookie_suit():
    """A gingerbread man from head to toe: round legs, piped edges, sweets for buttons."""
    skirt = skirt_defs()
    leg = [(0, 262, "c"), (25.4, 262, "c"), (36, 284), (45, 314), (47, 350), (44, 400), (41, 450), (42, 500), (45, 536), (41, 562), (24, 571), (6, 562), (1.6, 536), (2, 480), (2, 400), (0.6, 352, "c")]
    skirt += both_sides(shape(leg, "url(#q24)", LINE, 2) + sliver([(12, 360), (13, 440), (12, 550)], FOLD, 6, opacity=0.45))
    skirt += both_sides(icing([(41, 300), (41.6, 350), (38, 400), (35.6, 450), (36.6, 500), (39, 534)], width=2.6) + icing([(43, 540), (24, 546), (3.4, 540)], 4, 4.4) + icing([(41, 520), (23, 525), (4, 520)], width=2.6))
    skirt += sliver([(-31, 312), (-32, 400), (-30, 500)], GLEAM, 6, opacity=0.5) + sliver([(28, 312), (28, 400), (27, 500)], GLEAM, 5, opacity=0.35)
    skirt += "".join(circle(x, y, 1.7, FOLD, opacity=0.8) for x, y in ((-22, 330), (20, 350), (-18, 420), (26, 430), (-27, 480), (18, 490), (8, 310), (-8, 300)))
    for way in (1, -1):
        skirt += at(24 * way, 438, shape(HEART, ACCENT, ACCENT_LINE, 1.2), -6 * way, 1.5)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:], low=[(26.6, 272, "c"), (12, 276), (0, 277)]) + both_sides(sliver([(33, 214), (29, 240), (24, 262)], FOLD, 5, opacity=0.5))
    top += icing([(34, 212), (29, 236), (25, 256)], width=2.6) + icing([(-34, 212), (-29, 236), (-25, 256)], width=2.6)
    for y, tone, line in ((222, "{accent}", ACCENT_LINE), (240, "8fcb62", "4f7f3e"), (258, "ffd76a", "b07a2c")):
        top += gumdrop(0, y, tone, line, 7)
    top += icing([(25.6, 270), (12, 273), (0, 274), (-12, 273), (-25.6, 270)], 7, 3)
    sleeve = along_arm(0, 6, 4.6, flare=2.4) + icing([(79.6, 303), (69, 308), (58, 306)], 3, 3.6) + icing([(76, 290), (66, 295), (55.4, 293)], width=2.6)
    collar = [(0, 194, "c"), (13, 183, "c"), (27, 188), (35, 200), (27, 209), (14, 211), (3, 206)]
    return skirt, top, sleeve_defs() + both_sides(sleeve) + both_sides(shape(collar, TRIM, TRIM_LINE, 1.8)) + bow(0, 199, 1.15, ACCENT)


def bakery_rolls():
    """A bun on each side, rolled like pastry."""
    half = [(0, 40), (40, 48), (62, 84), (64, 118), (58, 146), (42, 162), (0, 166)]
    coil = []
    for i in range(17):
        a, r = i * 0.72 + 2.6, 17 * (1 - i / 18)
        coil.append((72 + math.sin(a) * r, 128 - math.cos(a) * r))
    roll = circle(72, 128, 19, "url(#lock)", HAIR_LINE, 2) + stroke(coil, SHADE, 3.6) + stroke(coil, HAIR_LINE, 1.4) + sliver([(58, 128), (62, 117), (71, 112)], LIGHT, 4, opacity=0.8)
    return both_sides(roll) + side_locks(150, 5.5) + fringe_soft(), back(half)


def gingerman(size=1.0):
    """The cookie itself, about 52 high, around 0, 0."""
    body_ = [(0, -27), (10, -23), (12, -13), (7, -5, "c"), (14, -6), (24, -9), (28, -2), (22, 4), (11, 6, "c"), (12, 14), (19, 24), (13, 30), (5, 25), (0, 17, "c")]
    out = shape(both(body_), "d99a5b", "8a5230", 2) + both_sides(stroke([(22, -7.4), (25, 1)], "fffdf8", 2.2) + stroke([(8, 23), (15, 19)], "fffdf8", 2.2) + circle(4.4, -16, 1.7, "6b3c28"))
    return out + stroke([(-4.6, -11), (0, -8.6), (4.6, -11)], "fffdf8", 2) + circle(0, 0, 2.4, "ee5468", "98283c", 1) + circle(0, 8, 2.4, "8fcb62", "4f7f3e", 1)


def cookie_clip():
    """A gingerbread man who sits on a band of icing."""
    band = [(-57, 82), (-48, 59), (-28, 45), (0, 40.5), (28, 45), (48, 59), (57, 82)]
    out = stroke(band, "8a5230", 9) + stroke(band, "d99a5b", 6.4)
    wave = []
    for i in range(25):
        (x, y), _ = along(band, i / 24)
        wave.append((x, y + (1.9 if i % 2 else -1.9)))
    out += stroke(wave, "fffdf8", 2.2)
    return out + at(-31, 26, gingerman(), -16, 1.32) + at(22, 43, shape(HEART, ACCENT, ACCENT_LINE, 1.3), 8, 1.3) + at(40, 53, shape(HEART, "fffdf8", "c9a07a", 1.3), 22, 0.95)


def cookie_house():
    """A purse like a gingerbread house."""
    out = ribbon_line([(-100, 384), (-97, 354), (-82, 341), (-67, 354), (-64, 384)], ACCENT_LINE, ACCENT, 4.6)
    out += poly([(-104, 392), (-60, 392), (-60, 428), (-104, 428)], "d99a5b", "8a5230", 2) + poly([(-112, 396), (-82, 366), (-52, 396)], "b9763f", "8a5230", 2)
    out += stroke([(-112, 396), (-104, 401), (-97, 395), (-89, 402), (-82, 395), (-75, 402), (-67, 395), (-60, 401), (-52, 396)], "fffdf8", 3.6) + stroke([(-110, 394), (-82, 366), (-54, 394)], "fffdf8", 3)
    out += shape([(-88, 428, "c"), (-88, 413), (-82, 407), (-76, 413), (-76, 428, "c")], "8a5230", "fffdf8", 2) + "".join(poly([(x, 408), (x + 8, 408), (x + 8, 416), (x, 416)], "ffe58a", "fffdf8", 1.8) for x in (-100, -72))
    return out + gumdrop(-82, 384, "{accent}", ACCENT_LINE, 4.6) + gumdrop(-95, 389, "8fcb62", "4f7f3e", 3.6) + gumdrop(-69, 389, "ffd76a", "b07a2c", 3.6)


def candy_cane():
    cane = [(82, 416), (80, 352), (78, 290), (80, 266), (94, 254), (109, 262), (112, 280)]
    out = stroke(cane, "a8434c", 12) + stroke(cane, "fffdf8", 9)
    for i in range(15):
        (x, y), turn = along(cane, (i + 0.6) / 15.4)
        a = math.radians(turn)
        dx, dy = math.cos(a), math.sin(a)
        out += poly([(x - dy * 4.4 - dx * 3.6, y + dx * 4.4 - dy * 3.6), (x - dy * 4.4 + dx * 0.8, y + dx * 4.4 + dy * 0.8), (x + dy * 4.4 + dx * 3.6, y - dx * 4.4 + dy * 3.6), (x + dy * 4.4 - dx * 0.8, y - dx * 4.4 - dy * 0.8)], "ee4a58")
    return out + stroke([(77, 400), (75, 340), (73.4, 292)], "ffffff", 1.3, opacity=0.8) + bow(78, 306, 1, ACCENT)


def iced_shoes():
    out = shape([(4, 566), (26, 565), (28, 590), (27, 607), (15, 617.4), (4, 610), (2, 590)], "url(#shoe)", LINE, 1.9)
    return out + icing([(26, 586), (15, 590), (3.6, 586)], 3, 3, 2.6) + gumdrop(15, 602, "{accent}", ACCENT_LINE, 4)


# ---------------------------------------------------------------- the little witch


def witch_dress():
    """A ragged skirt with a cobweb, and a cape like a bat's wings."""
    behind = "<defs>" + fade("q30", (0, "{main-30}"), (1, "{main-12}")) + "</defs>"
    tips = [(132, 292), (126, 360), (98, 408), (62, 440), (24, 452)]
    wing = [(16, 194, "c"), (44, 200), (88, 228), tips[0] + ("c",)]
    for a, b in zip(tips, tips[1:]):
        x, y = lerp(a, b, 0.5)
        wing += [(x - 12, y - 14), b + ("c",)]
    wing += [(0, 430, "c")]
    behind += both_sides(shape(wing, "url(#q30)", LINE, 2) + "".join(stroke([(34, 204), lerp((34, 204), t, 0.55)[:1] + (lerp((34, 204), t, 0.55)[1] - 8,), (t[0] - 1, t[1] - 2)], LINE, 1.7, opacity=0.8) for t in tips[:4]) +
                         "".join(at(x, y, shape(star(r, r * 0.45), ACCENT, ACCENT_LINE, 1.2), x) for x, y, r in ((104, 306, 6.5), (96, 356, 5), (76, 386, 6))))
    under = Cloth([(262, 24.5), (282, 46), (330, 76), (392, 88)], 13)
    skirt = skirt_defs(fade("q24o", (0, "{accent-12}"), (1, "{accent+18}"))) + under.lace(1.0, 8, 7, 4) + shape(under.outline(7, 4), "url(#q24o)", ACCENT_LINE, 2) + under.folds((-0.85, -0.5, -0.17, 0.17, 0.5, 0.85), "{accent-28}", "{accent+45}", 6, 0.5)
    cloth = Cloth([(262, 24.5), (282, 47), (322, 76), (356, 86)], 13)
    rag = [(-24.5, 262, "c"), (24.5, 262, "c"), (47, 282), (76, 322)]
    for i in range(15):
        x, y = cloth.at(1 - i / 7, 1)
        rag.append((x, y + (15 if i % 2 == 0 else -13) + (i * 5) % 7, "c"))
    rag += [(-76, 322), (-47, 282)]
    skirt += shape(rag, "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.2, 0.3, 0.8), width=5, end=0.8)
    web = "".join(stroke([(0, 264), cloth.at(u, 0.93)], "{trim}", 1.3, opacity=0.75) for u in (-0.9, -0.56, -0.2, 0.2, 0.56, 0.9))
    for v in (0.32, 0.56, 0.8):
        line = [cloth.at(u, v * (0.93 if abs(u) > 0.8 else 1)) for u in (-0.9, -0.56, -0.2, 0.2, 0.56, 0.9)]
        web += "".join(stroke([a, (lerp(a, b, 0.5)[0], lerp(a, b, 0.5)[1] - 4), b], "{trim}", 1.3, opacity=0.75) for a, b in zip(line, line[1:]))
    skirt += web + at(12, 348, circle(0, 0, 5, ACCENT, ACCENT_LINE, 1.4) + raw("M-5 -1L-11 -5M5 -1L11 -5M-5 2L-11 4M5 2L11 4M-4 4L-8 10M4 4L8 10", None, ACCENT_LINE, 1.3)) + stroke([(12, 320), (12, 343)], "{trim}", 1.1)
    top = top_defs() + bodice([(0, 210), (10, 204), (17, 195), (20, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]) + darts()
    top += poly([(-11, 212), (11, 212), (7, 262), (-7, 262)], ACCENT, ACCENT_LINE, 1.5) + "".join(stroke([(-8, y), (7, y + 7)], LINE, 1.9) + stroke([(8, y), (-7, y + 7)], LINE, 1.9) for y in (220, 232, 244))
    top += shape(both([(0, 258), (26, 255.5, "c"), (26.8, 268.5, "c"), (0, 272)]), "{main-40}", "{main-68}", 1.7) + poly([(-9, 256), (9, 256), (9, 273), (-9, 273)], GOLD, GOLD_LINE, 1.8) + poly([(-4.6, 260.6), (4.6, 260.6), (4.6, 268.4), (-4.6, 268.4)], "{main-40}", GOLD_LINE, 1.1)
    collar = []
    for i in range(9):
        a = math.radians(-104 + i * 26)
        r = (50, 25) if i % 2 == 0 else (31, 17)
        collar.append((math.sin(a) * r[0], 188 + math.cos(a) * r[1] * 1.25, "c"))
    neck = [(12, 183, "c"), (0, 195), (-12, 183, "c")]
    flared = [(62, 258), (72, 280), (88, 306, "c"), (80, 306, "c"), (77, 320, "c"), (68, 310, "c"), (59, 321, "c"), (53, 306, "c"), (46, 306, "c"), (48, 284), (47, 262)]
    sleeve = shape(flared, "url(#q26)", LINE, 1.9) + sliver([(56, 264), (62, 284), (68, 306)], FOLD, 4, opacity=0.6) + along_arm(0, 4, 2.4) + ribbon_line([(63.5, 258), (55, 263), (46, 263)], ACCENT_LINE, ACCENT, 5)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + shape(collar + neck, "url(#q26b)", ACCENT_LINE, 1.8) + at(0, 205, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3)), behind


def crooked_hat():
    """It has seen some weather."""
    brim = [(-92, 74), (-70, 52), (-30, 44), (0, 42), (34, 44), (70, 54), (95, 80), (70, 78), (36, 66), (0, 63), (-40, 66), (-70, 76)]
    cone = [(-46, 54, "c"), (-44, 30), (-30, 12), (-30, -2), (-12, -22), (16, -29), (46, -22), (66, -2), (68, 18, "c"), (56, 2), (42, -4), (30, 2), (32, 16), (42, 32), (46, 54, "c"), (0, 47)]
    out = "<defs>" + fade("toushi", (0, "{main+8}"), (1, "{main-16}")) + "</defs>" + shape(brim, "url(#toushi)", LINE, 2) + stroke([(-84, 72), (-66, 59), (-30, 52)], GLEAM, 2.4, opacity=0.7)
    out += shape(cone, "url(#toushi)", LINE, 2) + sliver([(-36, 38), (-24, 14), (-20, -4), (-4, -18)], GLEAM, 5.5, opacity=0.6)
    out += sliver([(-30, 4), (-8, 8), (14, 2)], FOLD, 3.6, opacity=0.8) + sliver([(-22, -10), (4, -4), (24, -8)], FOLD, 3.2, opacity=0.8) + sliver([(30, 2), (22, -8), (20, -18)], FOLD, 3.2, opacity=0.8)
    out += shape([(-45.5, 40, "c"), (-20, 34.6), (0, 33.4), (20, 34.6), (44, 40, "c"), (46, 54, "c"), (0, 47), (-46, 54, "c")], "url(#toushib)", ACCENT_LINE, 1.8)
    out = out.replace("</defs>", fade("toushib", (0, "{accent+14}"), (1, "{accent-10}")) + "</defs>", 1)
    out += poly([(-11, 31), (11, 31), (11, 51), (-11, 51)], GOLD, GOLD_LINE, 1.9) + poly([(-5.6, 36), (5.6, 36), (5.6, 46), (-5.6, 46)], "{accent}", GOLD_LINE, 1.2)
    moon = [(3, -10, "c"), (-7, -8), (-10, 1), (-5, 9), (5, 9, "c"), (-1, 4), (-2, -4)]
    out += stroke([(67, 17), (68, 28)], GOLD_LINE, 1.6) + at(69, 38, shape(moon, "ffe9a0", GOLD_LINE, 1.5), -12)
    return out + at(-14, 18, shape(star(8, 3.5), GOLD, GOLD_LINE, 1.3), -12) + at(6, 6, shape(star(5.5, 2.4), GOLD, GOLD_LINE, 1.2), 14) + at(-34, 43, bloom(0, 0, 1.25), -8)


def curl(x, y, r, turn=0, way=1):
    """A lock's end that rolls up."""
    coil = [(0, -r * 1.7, 3.4), (r * 0.2, -r * 0.7, 4.6), (r * 1.1, r * 0.4, 4.6), (r * 0.6, r * 1.35, 4), (-r * 0.4, r * 1.1, 3.2), (-r * 0.5, r * 0.3, 2.4), (r * 0.1, r * 0.1, 1)]
    one = shape(tube(coil), "url(#lock)", HAIR_LINE, 1.7) + sliver([(r * 0.2, -r * 0.8), (r * 1.0, r * 0.2), (r * 0.7, r * 1.1)], LIGHT, 2.4, opacity=0.6)
    return at(x, y, one if way > 0 else flipped(one), turn)


def rolled_ends():
    """Long hair whose ends roll up, with one strand that went another color."""
    half = [(0, 40), (40, 48), (63, 84), (68, 124), (66, 160), (74, 196), (76, 230), (66, 252, "c"), (48, 246), (28, 256, "c"), (0, 248)]
    ends = "".join(curl(x, y, r, turn) for x, y, r, turn in ((76, 240, 13, -14), (54, 262, 12, 4), (28, 268, 11, 12)))
    strand = sliver([(52, 150), (56, 190), (56, 250)], "{tie}", 8)
    front = both_sides(lock([(54, 84, 5), (60, 112, 9), (58, 148, 9), (64, 190, 8), (60, 226, 4)]) + curl(62, 240, 10, -6) + lock([(52, 90, 3), (50, 114, 4.5), (48, 140, 4), (46, 166, 0.5)])) + fringe_swept()
    return front + sliver([(-57, 110), (-56, 150), (-62, 192), (-59, 224)], "{tie}", 5.4), back(half, [[(40, 170), (42, 210), (44, 240)]]) + both_sides(ends) + strand


def broom():
    staff = [(96, 239), (90, 290), (80, 350), (76, 372)]
    out = stroke(staff, "80522c", 7.4) + stroke(staff, "c98d56", 4.8) + stroke([(x - 1, y) for x, y in staff], "f0c890", 1.3)
    twigs = [(70, 366, "c"), (83, 368, "c"), (92, 392), (94, 418, "c"), (85, 411, "c"), (79, 421, "c"), (71, 412, "c"), (62, 420, "c"), (55, 410, "c"), (60, 386)]
    out += shape(twigs, "e8b964", "8a5a34", 1.9) + "".join(sliver([(76 + x * 0.3, 374), (76 + x * 0.8, 394), (76 + x, 411)], "b07a3c", 2) for x in (-14, -5, 4, 12))
    return out + ribbon_line([(67, 372), (76, 375), (85, 374)], ACCENT_LINE, ACCENT, 5.6) + bow(76, 374, 0.75, ACCENT)


def cauldron():
    dark, line = "6a5a78", "40344e"
    out = stroke([(-106, 390), (-104, 358), (-82, 342), (-60, 358), (-58, 390)], line, 4.6) + stroke([(-106, 390), (-104, 358), (-82, 342), (-60, 358), (-58, 390)], "a898b4", 2)
    out += circle(-92, 380, 6, "b8f08a", "5a9a48", 1.5) + circle(-74, 376, 8, "b8f08a", "5a9a48", 1.5) + circle(-84, 368, 4, "b8f08a", "5a9a48", 1.3) + circle(-76.6, 373, 2.2, "ffffff") + circle(-94, 378, 1.6, "ffffff")
    out += "".join(shape([(x - 4, 418, "c"), (x + 4, 418, "c"), (x + 2, 429), (x - 2, 429)], dark, line, 1.7) for x in (-97, -67))
    out += shape([(-106, 390, "c"), (-58, 390, "c"), (-53, 406), (-64, 421), (-82, 425), (-100, 421), (-111, 406)], dark, line, 2) + ellipse(-82, 389, 27, 6.4, "b8f08a", line, 2)
    return out + sliver([(-104, 410), (-103, 400), (-99, 396)], "c8b8d8", 4, opacity=0.8) + at(-80, 409, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), 8)


def witch_boots():
    out = ""
    spine = [(x, y, r + 0.8) for x, y, r in LEG if y >= 458]
    left, right = sides(spine)
    out += shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], TRIM, TRIM_LINE, 1.7)
    for y in range(472, 545, 17):
        wide = 11.6 if y < 505 else 9.8 if y < 525 else 8.4
        out += shape([(15 - wide, y, "c"), (15, y + 2.6), (15 + wide, y, "c"), (14.6 + wide * 0.97, y + 8, "c"), (14.6, y + 10.6), (14.6 - wide * 0.97, y + 8, "c")], ACCENT)
    boot = [(4.4, 546, "c"), (22.4, 546, "c"), (20, 574), (22, 588), (25.6, 602), (29, 605), (32, 600, "c"), (32, 611), (25, 616.6), (11, 616.6, "c"), (6, 609), (7, 586), (6, 566)]
    out += shape(boot, "url(#shoe)", LINE, 1.9) + sliver([(9, 556), (10, 580), (10, 606)], GLEAM, 3, opacity=0.7) + shape([(2.6, 544, "c"), (13.6, 548), (24.4, 544, "c"), (23.4, 553, "c"), (13.6, 556.6), (4, 553, "c")], "url(#shoeb)", ACCENT_LINE, 1.7)
    return out + poly([(11, 584), (20, 583), (20, 591), (11, 592)], GOLD, GOLD_LINE, 1.4)


# ---------------------------------------------------------------- the circus


def striped(cloth, count, v1, v2, fill):
    """Every other of `count` stripes of a skirt between two heights, in one shape."""
    d = ""
    for i in range(0, count, 2):
        a, b = i / count * 2 - 1, (i + 1) / count * 2 - 1
        steps = [v1 + (v2 - v1) * k / 4 for k in range(5)]
        d += "M" + "L".join(xy(p) for p in [cloth.at(a, v) for v in steps] + [cloth.at(b, v) for v in steps[::-1]]) + "z"
    return raw(d, fill)


def tent_dress():
    """The big top itself, with its curtain open."""
    skirt = skirt_defs(fade("q24t", (0, "{trim+20}"), (1, "{trim-8}")))
    wall = Cloth([(330, 80), (350, 82), (414, 88)], 12)
    skirt += shape(wall.outline(), "url(#q24t)", LINE, 2) + striped(wall, 13, 0, 1, "{accent}")
    door = [(-4, 346, "c"), (4, 346, "c"), (15, 372), (22, 426, "c"), (0, 427), (-22, 426, "c"), (-15, 372)]
    skirt += shape(door, "ffe58a", GOLD_LINE, 1.8) + at(0, 396, shape(star(13, 6), MAIN, LINE, 1.5)) + gold_line(wall.hem(0, 0, 0.98), 4.4)
    flap = [(3, 344, "c"), (30, 346, "c"), (36, 372), (30, 392), (38, 424, "c"), (24, 426, "c"), (25, 394), (16, 372)]
    skirt += both_sides(shape(flap, "url(#q24)", LINE, 1.8) + gold_line([(25, 392), (31, 391)], 4))
    roof = Cloth([(258, 24.5), (272, 33), (300, 54), (328, 78), (352, 100)], 13)
    rim = roof.hem(0, 0, 1.0)
    for i in range(13):
        (x, y), _ = along(rim, (i + 0.5) / 13)
        skirt += shape([(x - 8.4, y - 5, "c"), (x + 8.4, y - 5, "c"), (x + 8, y + 7), (x, y + 15), (x - 8, y + 7)], TRIM if i % 2 else ACCENT, ACCENT_LINE, 1.6)
    skirt += shape(roof.outline(), "url(#q24t)", LINE, 2) + striped(roof, 11, 0, 1, "url(#q24)") + gold_line(rim, 5)
    skirt += shape(roof.outline(), None, LINE, 2) + roof.folds((-0.55, 0.2, 0.62), width=5)
    skirt += both_sides(circle(100, 352, 5, GOLD, GOLD_LINE, 1.4))
    top = top_defs() + bodice([(0, 206), (10, 200), (18, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")], "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    top += poly([(-12, 204), (12, 204), (6, 264), (-6, 264)], TRIM, TRIM_LINE, 1.5)
    for y in (220, 236, 251):
        top += circle(0, y, 5, MAIN, LINE, 1.4) + circle(-1.6, y - 1.6, 1.4, "ffffff")
    top += sash("url(#q19)", LINE) + at(0, 268, shape(star(9, 4.2), GOLD, GOLD_LINE, 1.4))
    sleeve = shape([(31, 194), (42, 189), (58, 196), (68, 212), (67, 230), (58, 241, "c"), (47, 244), (37, 238, "c"), (34, 218)], "url(#q26t)", TRIM_LINE, 1.9)
    for line in ([(40, 190), (54, 210), (52, 242)], [(35, 198), (41, 218), (42, 240)], [(50, 192), (64, 212), (60, 238)]):
        sleeve += stroke(line, MAIN, 5.4)
    sleeve += lace([(62, 241), (50, 246), (36, 240)], 6, GOLD, GOLD_LINE, False)
    ruff = ""
    for r, low in ((46, 25), (32, 17)):
        edge = []
        for i in range(25):
            a = math.radians(-106 + i * 212 / 24)
            k = 1.0 if i % 2 == 0 else 0.82
            edge.append((math.sin(a) * r * k, 187 + math.cos(a) * low * k))
        ruff += shape(edge + [(-10, 180, "c"), (0, 186), (10, 180, "c")], "ffffff", TRIM_LINE, 1.7)
        ruff += "".join(stroke([(math.sin(a) * r * 0.35, 187 + math.cos(a) * low * 0.45), (math.sin(a) * r * 0.8, 187 + math.cos(a) * low * 0.8)], "{trim-30}", 1.3) for a in (math.radians(-93 + i * 18.7) for i in range(11)))
    return skirt, top, sleeve_defs() + both_sides(sleeve) + ruff + circle(0, 206, 5.6, MAIN, LINE, 1.5)


def clown_cone():
    """A striped cone with bobbles, and a pennant on top."""
    out = "<defs>" + fade("toushi", (0, "{main+12}"), (1, "{main-8}")) + "</defs>"
    cone = [(-26, 8, "c"), (0, -62, "c"), (26, 8, "c"), (0, 14)]
    one = stroke([(0, -58), (0, -74)], GOLD_LINE, 3.4) + poly([(1, -75), (24, -69), (1, -62)], ACCENT, ACCENT_LINE, 1.7)
    one += shape(cone, "{trim}", LINE, 2) + "".join(poly([(x1 * (1 - k1), -62 + 72 * (1 - k1)), (x2 * (1 - k2), -62 + 72 * (1 - k2)), (x2 * (1 - k2 - 0.2), -62 + 72 * (1 - k2 - 0.2)), (x1 * (1 - k1 - 0.2), -62 + 72 * (1 - k1 - 0.2))], "url(#toushi)")
                                                    for x1, x2, k1, k2 in ((-25, 25, 0.02, 0.2), (-25, 25, 0.36, 0.52), (-25, 25, 0.68, 0.8)))
    one += shape(cone, None, LINE, 2) + "".join(circle(0, y, 5.4, ACCENT, ACCENT_LINE, 1.5) + circle(-1.6, y - 1.7, 1.5, "ffffff") for y in (-34, -12))
    ruff = []
    for i in range(19):
        a = math.pi * 2 * i / 18
        ruff.append((math.sin(a) * (33 if i % 2 else 28), 10 - math.cos(a) * (9 if i % 2 else 7)))
    return out + at(-20, 38, one + shape(ruff[:-1], GOLD, GOLD_LINE, 1.7), -17, 0.88)


def cloud_puffs():
    """Two round, fluffy puffs."""
    half = [(0, 40), (40, 48), (61, 84), (62, 120), (54, 150), (40, 162), (0, 166)]
    rim = []
    for i in range(24):
        a = math.pi * 2 * i / 24
        r = 32 if i % 2 else 27.5
        rim.append((80 + math.sin(a) * r, 72 - math.cos(a) * r))
    puff_ = shape(rim, "url(#lock)", HAIR_LINE, 2) + "".join(stroke([(x - 5, y + 3), (x, y - 3), (x + 6, y + 1)], SHADE, 2.4) for x, y in ((70, 62), (88, 56), (96, 74), (80, 80), (90, 92), (70, 92))) + "".join(
        stroke([(x - 6, y + 3), (x, y - 3), (x + 6, y)], LIGHT, 2.4, opacity=0.8) for x, y in ((66, 50), (84, 46)))
    front = side_locks(164, 6.5) + fringe_airy() + both_sides(circle(59, 76, 5.6, "{tie}", "{tie-55}", 1.6) + circle(57.4, 74, 1.7, "ffffff"))
    return front, back(half) + both_sides(puff_)


def balloons():
    out = stroke([(78, 352), (86, 320), (84, 300)], "a8a0b0", 1.6) + stroke([(78, 352), (98, 326), (110, 304)], "a8a0b0", 1.6) + stroke([(78, 352), (74, 368), (80, 382)], "a8a0b0", 1.6)
    for x, y, tone, line in ((111, 276, ACCENT, ACCENT_LINE), (83, 270, MAIN, LINE)):
        out += shape([(x, y - 29), (x + 19, y - 20), (x + 22, y), (x + 12, y + 18), (x, y + 26), (x - 12, y + 18), (x - 22, y), (x - 19, y - 20)], tone, line, 2) + poly([(x, y + 25), (x + 4.6, y + 32), (x - 4.6, y + 32)], tone, line, 1.5)
        out += sliver([(x - 14, y + 4), (x - 14, y - 12), (x - 5, y - 21)], "ffffff", 5, opacity=0.75)
    return out + at(83, 272, shape(star(9, 4.2), TRIM, LINE, 1.2))


def popcorn():
    out = ribbon_line([(-102, 386), (-98, 356), (-82, 341), (-66, 356), (-62, 386)], ACCENT_LINE, ACCENT, 4.6)
    for x, y in ((-100, 382), (-90, 375), (-79, 372), (-68, 376), (-61, 383), (-95, 386), (-83, 382), (-72, 386)):
        out += shape([(x - 7, y), (x - 4, y - 6), (x + 1, y - 5), (x + 5, y - 7), (x + 7.6, y), (x + 5, y + 6), (x - 4, y + 6)], "fff6d8", "d0a95c", 1.4)
    out += poly([(-108, 388), (-56, 388), (-62, 426), (-102, 426)], "ffffff", LINE, 2) + "".join(poly([(-108 + i * 10.4, 388), (-102.8 + i * 10.4, 388), (-98 + i * 8, 426), (-102 + i * 8, 426)], MAIN) for i in range(5))
    return out + poly([(-108, 388), (-56, 388), (-62, 426), (-102, 426)], None, LINE, 2) + at(-82, 407, shape(star(11, 5), GOLD, GOLD_LINE, 1.5))


# ---------------------------------------------------------------- the carol


def notes(x, y, size=1.0, turn=0, double=False):
    tone, line = "{accent}", "{accent-58}"
    if double:
        one = stroke([(-5, 6), (-5, -12)], line, 3.4) + stroke([(9, 3), (9, -15)], line, 3.4) + poly([(-6.6, -13), (10.6, -17), (10.6, -11), (-6.6, -7)], tone, line, 1.3) + ellipse(-8, 7, 4.8, 3.8, tone, line, 1.4) + ellipse(6, 4, 4.8, 3.8, tone, line, 1.4)
    else:
        one = stroke([(3.6, 6), (3.6, -13)], line, 3.4) + shape([(3, -14, "c"), (11, -7), (11, 1, "c"), (8, -4), (3, -7, "c")], tone, line, 1.3) + ellipse(0, 7, 5, 4, tone, line, 1.4)
    return at(x, y, one, turn, size)


def clef(x, y, size=1.0):
    line = [(-2, 22), (-7, 20), (-6, 14), (0, 14), (3, 20), (0, 26), (-6, 25)]
    whole = [(2, 24), (-1, -14), (1, -24), (6, -27), (7, -20), (0, -10), (-9, 0), (-8, 10), (0, 13), (8, 8), (6, 0), (-1, 0), (-4, 5)]
    return at(x, y, stroke(whole, ACCENT_LINE, 5) + stroke(whole, ACCENT, 2.8) + circle(0, 25, 3.4, ACCENT, ACCENT_LINE, 1.3), 8, size)


def bell_gown():
    """A skirt like a bell, and a song that winds around it."""
    cloth = Cloth([(262, 24.5), (278, 50), (310, 72), (380, 84), (470, 94), (540, 108), (584, 126), (600, 132)], 13)
    skirt = skirt_defs(fade("q24k", GOLD_LIGHT, GOLD, "e8a23c")) + shape(cloth.outline(), "url(#q24)", LINE, 2)
    skirt += cloth.folds((-0.86, -0.56, -0.22, 0.22, 0.56, 0.86), width=8)
    staff = []
    for k in range(5):
        staff.append([cloth.at(u, v + k * 0.036) for u, v in ((0.985, 0.32), (0.62, 0.47), (0.2, 0.5), (-0.3, 0.44), (-0.7, 0.47), (-0.985, 0.6))])
    rim = staff[0][:1] + staff[0][1:]
    band = [(p[0], p[1] - 9) for p in staff[0]], [(p[0], p[1] + 9) for p in staff[-1]]
    skirt += shape([band[0][0] + ("c",)] + band[0][1:-1] + [band[0][-1] + ("c",), band[1][-1] + ("c",)] + band[1][-2:0:-1] + [band[1][0] + ("c",)], TRIM, TRIM_LINE, 1.8)
    skirt += "".join(stroke(line, "{main-20}", 1.2) for line in staff) + gold_line(band[0], 3.6) + gold_line(band[1], 3.6)
    skirt += clef(*cloth.at(0.72, 0.53), 1.0)
    for u, v, double, turn in ((0.38, 0.555, True, 4), (0.12, 0.56, False, 0), (-0.14, 0.53, True, -2), (-0.42, 0.52, False, 0), (-0.68, 0.55, True, 8)):
        skirt += notes(*cloth.at(u, v), 1.0, turn, double)
    lip, top_ = cloth.hem(0, 0, 1.0), cloth.hem(0, 0, 0.93)
    skirt += shape([top_[0] + ("c",)] + top_[1:-1] + [top_[-1] + ("c",), lip[-1] + ("c",)] + lip[-2:0:-1] + [lip[0] + ("c",)], "url(#q24k)", GOLD_LINE, 2) + stroke(cloth.hem(0, 0, 0.96), GOLD_LIGHT, 2) + gold_line(cloth.hem(0, 0, 0.885), 3.4)
    skirt += "".join(holly(*cloth.at(u, 0.945), 0.72) for u in (-0.8, -0.4, 0, 0.4, 0.8))
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + darts() + buttons((238, 248), 0, GOLD, GOLD_LINE, 2.6) + sash() + at(0, 268, bell(0, 0, 7))
    sleeve = along_arm(0, 7, 2.6) + fur([(83, 318), (75, 323), (66, 324)], 6)
    cape = [(0, 188), (14, 184, "c"), (30, 188), (50, 197), (66, 222), (76, 256), (78, 268, "c"), (60, 268), (40, 262), (20, 256), (0, 254)]
    over = shape(both(cape), "url(#q26)", LINE, 2) + both_sides(sliver([(24, 192), (40, 222), (48, 262)], FOLD, 6, opacity=0.55) + sliver([(36, 194), (56, 222), (66, 262)], GLEAM, 4.4, opacity=0.5) + sliver([(12, 196), (16, 226), (18, 252)], FOLD, 5, opacity=0.5))
    edge = [(78, 266), (60, 267), (40, 261), (20, 255), (0, 253), (-20, 255), (-40, 261), (-60, 267), (-78, 266)]
    over += gold_line([(x * 0.97, y - 9) for x, y in edge], 3.4) + fur(edge, 5.4) + stroke([(0, 196), (0, 250)], LINE, 1.5) + both_sides(notes(30, 232, 0.72, 8) + notes(54, 240, 0.66, -10, True))
    over += lace([(22, 190), (10, 198), (0, 200), (-10, 198), (-22, 190)], 7) + bow(0, 203, 1.15, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over


def bonnet():
    """Its brim frames her face, as on old Christmas cards."""
    out = "<defs>" + fade("toushi", (0, "{main+14}"), (1, "{main-10}")) + "</defs>"
    outer, inner = [(62, 132), (77, 110), (82, 78), (71, 42), (45, 14), (0, 2)], [(0, 36), (26, 41), (47, 56), (59, 80), (62, 106), (60, 126, "c")]
    right = [(60, 130, "c")] + outer[1:]
    frill = [(64, 130)] + [(x * 1.03, y - 1) for x, y in outer[1:]]
    line = frill + [(-x, y) for x, y in frill[-2::-1]]
    out += lace(line[::-1], 8, TRIM, TRIM_LINE, False)
    rim = right[:-1] + [(0, 2)] + [(-x, y) + tuple(c) for x, y, *c in right[-2::-1]]
    hollow = [(-x, y) + tuple(c) for x, y, *c in inner[:0:-1]] + inner
    out += shape(rim + hollow, "url(#toushi)", LINE, 2)
    out += stroke([(-72, 112), (-76, 80), (-66, 48), (-42, 24), (0, 13), (42, 24), (66, 48), (76, 80), (72, 112)], "{main-22}", 1.6) + sliver([(-70, 70), (-58, 42), (-34, 24)], GLEAM, 6, opacity=0.7)
    ribbon = [(-61, 128), (-62, 102), (-57, 78), (-46, 56), (-26, 42), (0, 37), (26, 42), (46, 56), (57, 78), (62, 102), (61, 128)]
    out += ribbon_line(ribbon, ACCENT_LINE, ACCENT, 6.4, "{accent+45}") + both_sides(bow(64, 127, 0.78, ACCENT))
    return out + holly(30, 27, 1.0, 30) + bell(30, 22, 5)


def carol_curls():
    """Three short curls at each cheek."""
    half = [(0, 40), (40, 48), (62, 84), (64, 118), (58, 150), (44, 166), (0, 168)]
    curls_ = ringlet([(70, 112), (74, 146), (71, 180)], 9) + ringlet([(50, 124), (53, 160), (50, 190)], 7.6) + ringlet([(61, 112), (63, 156), (60, 202)], 9)
    return both_sides(curls_) + fringe_parted(), back(half)


def song_book():
    page, line = "fffaf0", "a8907a"
    out = shape([(61, 302, "c"), (92, 308, "c"), (124, 298, "c"), (126, 342, "c"), (93, 352, "c"), (60, 346, "c")], MAIN, LINE, 2)
    out += shape([(64, 300, "c"), (78, 299), (92, 306, "c"), (92, 347, "c"), (78, 340), (64, 342, "c")], page, line, 1.5) + shape([(92, 306, "c"), (106, 296), (121, 295, "c"), (122, 338, "c"), (106, 338), (92, 347, "c")], page, line, 1.5)
    for y in (308, 320, 332):
        out += "".join(stroke([(67, y + d), (78, y - 0.6 + d), (89, y + 4 + d)], "c9b4a0", 0.9) + stroke([(95, y + 3 + d), (106, y - 4 + d), (118, y - 5 + d)], "c9b4a0", 0.9) for d in (0, 3, 6))
    out += "".join(ellipse(x, y, 2.2, 1.8, "8a4a54") + stroke([(x + 1.8, y), (x + 1.8, y - 8)], "8a4a54", 1.3) for x, y in ((71, 313), (80, 314), (72, 326), (84, 329), (76, 337), (100, 313), (110, 307), (99, 326), (112, 320), (106, 332)))
    return out + shape([(90, 346, "c"), (95, 346, "c"), (96, 372, "c"), (92.6, 367, "c"), (89, 372, "c")], ACCENT, ACCENT_LINE, 1.3)


def lantern():
    out = "<defs>" + glow("bao", -83, 398, 34, (0, "fff0a0", 0.95), (0.55, "ffdf7a", 0.4), (1, "ffdf7a", 0)) + "</defs>" + circle(-83, 398, 34, "url(#bao)") + gold_line([(-82, 344), (-82, 362)], 3.4) + circle(-82, 362, 5, None, GOLD_LINE, 3)
    out += poly([(-98, 380), (-66, 380), (-64, 418), (-100, 418)], "fff6cc", GOLD_LINE, 2) + shape([(-82, 388, "c"), (-76, 399), (-82, 407), (-88, 399)], "ff9a3c", "d8642c", 1.3) + ellipse(-82, 401, 2.4, 4, "fff6cc") + poly([(-86, 407), (-78, 407), (-78, 418), (-86, 418)], "ffffff", "c9b4a0", 1.2)
    out += poly([(-102, 381), (-82, 364), (-62, 381)], ACCENT, ACCENT_LINE, 2) + poly([(-104, 417), (-60, 417), (-62, 426), (-102, 426)], ACCENT, ACCENT_LINE, 2) + stroke([(-92, 382), (-92.6, 417)], GOLD_LINE, 1.4) + stroke([(-72, 382), (-71.4, 417)], GOLD_LINE, 1.4)
    return out + holly(-82, 381, 0.62)


# ---------------------------------------------------------------- candy magic


def swirl(x, y, r, fill, line, light="{trim}", arms=6, turn=0):
    """A peppermint: curved rays in two colors."""
    out, d = circle(x, y, r, light, line, 2), ""
    for i in range(arms):
        a = math.radians(turn + 360 * i / arms)
        def p(k, b):
            return x + math.sin(a + b) * r * k, y - math.cos(a + b) * r * k
        w = math.pi / arms
        out_edge = [p(0.985, 1.0 + w * k / 3) for k in range(4)]
        d += path([(x, y, "c"), p(0.35, 0.1), p(0.7, 0.45), out_edge[0] + ("c",)] + out_edge[1:3] + [out_edge[3] + ("c",), p(0.7, 0.45 + w), p(0.35, 0.1 + w)], True)
    return out + raw(d, fill)


def wrapper(points, ribs, fill, line):
    """Cellophane: pleats that spread from a knot to a jagged edge."""
    knot = points[0]
    out = poly(points, fill, line, 1.8, opacity=0.9)
    return out + "".join(sliver([lerp(knot, p, 0.08), lerp(knot, p, 0.5), lerp(knot, p, 0.93)], "ffffff" if i % 2 else line, 2.8 if i % 2 else 1.8, opacity=0.8) for i, p in enumerate(ribs))


def candy_dress():
    """A great sweet: her skirt is the swirl, the wrapper stands out behind her."""
    behind = "<defs>" + fade("q30", "{accent+50}", "{accent+10}", turn=0) + "</defs>"
    fan, ribs = [(44, 336)], []
    for i in range(13):
        a = math.radians(44 + i * 7.6)
        r = 96 if i % 2 == 0 else 82
        fan.append((44 + math.sin(a) * r * 0.98, 336 - math.cos(a) * r * 1.15))
        ribs.append(fan[-1])
    behind += both_sides(wrapper(fan, ribs[1:-1], "url(#q30)", ACCENT_LINE) + "".join(at(x, y, shape(star(r, r * 0.3, 4), "ffffff", ACCENT_LINE, 1)) for x, y, r in ((112, 290, 8), (122, 348, 6), (106, 394, 7))))
    frill = Cloth([(380, 44), (400, 52), (428, 66)], 8)
    skirt = skirt_defs() + frill.lace(1.0, 8, 7, 4) + shape(frill.outline(7, 4), "url(#q24b)", ACCENT_LINE, 1.9) + frill.folds((-0.7, -0.35, 0, 0.35, 0.7), "{accent-30}", "{accent+45}", 5)
    skirt += swirl(0, 336, 78, "url(#q24)", LINE, "{trim}", 7, 12) + circle(0, 336, 78, None, LINE, 2.2) + sliver([(-52, 292), (-66, 322), (-64, 358)], "ffffff", 9, opacity=0.85) + sliver([(64, 348), (54, 376), (32, 396)], "{main-20}", 7, opacity=0.5)
    top = top_defs() + bodice([(0, 219), (9, 210), (22, 207.5), (33, 212), (38.5, 217, "c")], "{trim}", LINE) + "".join(
        poly([(x - 3 + y1, 212 + abs(x) * 0.1), (x + 3.6 + y1, 212 + abs(x) * 0.1), (x * 0.72 + 3, 262), (x * 0.72 - 2.6, 262)], "url(#q19)") for x, y1 in ((-27, 0), (-14, 0), (0, 0), (14, 0), (27, 0)))
    top += lace([(38.5, 215), (33, 211), (22, 206), (9, 209), (0, 217), (-9, 209), (-22, 206), (-33, 211), (-38.5, 215)], 7, ACCENT, ACCENT_LINE, False) + both_sides(ribbon_line([(30, 210), (25.5, 197), (23.5, 189)], ACCENT_LINE, ACCENT, 4.6))
    top += sash() + bow(0, 268, 1.35, ACCENT) + at(0, 268, circle(0, 0, 5, "{trim}", ACCENT_LINE, 1.5)) + bloom(0, 219, 1.2)
    sweet = at(52, 212, poly([(-10, -6), (-23, -15), (-20, -6), (-25, 0), (-20, 5), (-23, 13), (-10, 6)], "url(#q26b)", ACCENT_LINE, 1.6) + poly([(10, -6), (23, -15), (20, -6), (25, 0), (20, 5), (23, 13), (10, 6)], "url(#q26b)", ACCENT_LINE, 1.6) + swirl(0, 0, 15, MAIN, LINE, "{trim}", 5), 66)
    sleeve = sweet + "".join(ribbon_line([(x - 7, y), (x + 1, y + 3.4), (x + 8, y - 2)], LINE if i % 2 else ACCENT_LINE, MAIN if i % 2 else ACCENT, 5) for i, (x, y) in enumerate(((65, 296), (68, 304), (71, 312))))
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def lolly_buns():
    """Two flat coils, like lollipops."""
    half = [(0, 40), (40, 48), (62, 84), (66, 124), (66, 164), (74, 204), (70, 244), (80, 284, "c"), (62, 276), (48, 296, "c"), (34, 278), (18, 292, "c"), (0, 280)]
    coil = []
    for i in range(22):
        a, r = i * 0.62, 25 * (1 - i / 23)
        coil.append((64 + math.sin(a + 2.4) * r, 50 - math.cos(a + 2.4) * r))
    disc = circle(64, 50, 27, "url(#lock)", HAIR_LINE, 2) + stroke(coil, SHADE, 4.2) + stroke(coil, HAIR_LINE, 1.5) + sliver([(45, 50), (50, 34), (62, 27)], LIGHT, 4.6, opacity=0.8)
    front = both_sides(lock([(54, 84, 4), (59, 112, 7.4), (57, 148, 7), (63, 190, 6), (58, 226, 0.5)])) + fringe_straight() + both_sides(disc + bow(48, 72, 0.85, "{tie}"))
    return front, back(half, [[(52, 160), (58, 210), (60, 270)], [(34, 170), (36, 220), (40, 276)]])


def sugar_hat():
    """A small striped wizard's hat with sweets on its brim."""
    cone = [(-24, 40, "c"), (-15, 10), (-8, -12), (12, -29, "c"), (14, -8), (18, 12), (24, 40, "c"), (0, 36)]
    out = "<defs>" + fade("toushi", (0, "{main+18}"), (1, "{main-8}")) + "</defs>" + shape([(-46, 46), (-24, 36), (0, 33.6), (24, 36), (46, 46), (24, 51), (0, 48), (-24, 51)], "url(#toushi)", LINE, 2) + shape(cone, "{trim}", LINE, 2)
    for a, b, c, d in (((-23, 36), (22, 24), (20, 14), (-19, 25)), ((-16.6, 14), (18, 2), (16, -7), (-12.6, 4)), ((-9, -6), (14, -15), (13, -23), (-3, -16))):
        out += poly([a, b, c, d], ACCENT)
    out += shape(cone, None, LINE, 2) + at(13, -23, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.4)) + sliver([(-14, 24), (-8, 4), (0, -10)], "ffffff", 3.4, opacity=0.9)
    return out + bloom(-19, 41, 1.35, -14) + gumdrop(0, 41, "8fd0f0", "4a7ca0", 6) + bloom(19, 41, 1.35, 14)


def lollipop():
    out = stroke([(82, 412), (80, 352), (82, 292)], "a8907a", 6) + stroke([(82, 412), (80, 352), (82, 292)], "ffffff", 3.8)
    out += swirl(86, 268, 29, MAIN, LINE, "{trim}", 6, 20) + circle(86, 268, 29, None, LINE, 2) + sliver([(66, 274), (66, 258), (76, 247)], "ffffff", 5, opacity=0.85)
    return out + bow(82, 302, 1.05, ACCENT) + "".join(at(x, y, shape(star(r, r * 0.3, 4), "fff6b0", GOLD_LINE, 1)) for x, y, r in ((122, 252, 8), (120, 300, 6)))


def pumpkin_pail():
    out = ribbon_line([(-106, 392), (-102, 358), (-82, 342), (-62, 358), (-58, 392)], "a8541c", "ffd76a", 4.6)
    out += at(-96, 378, swirl(0, 0, 9, "ee5468", "98283c", "ffffff", 5)) + at(-70, 377, shape([(-5, 0, "c"), (-13, -6, "c"), (-12, 6, "c")], "8fd0f0", "4a7ca0", 1.3) + shape([(5, 0, "c"), (13, -6, "c"), (12, 6, "c")], "8fd0f0", "4a7ca0", 1.3) + circle(0, 0, 7, "b8e4fa", "4a7ca0", 1.5), -24) + stroke([(-83, 384), (-83, 366)], "ffffff", 3) + circle(-83, 366, 7, "8fcb62", "4f7f3e", 1.5)
    out += shape([(-108, 390, "c"), (-82, 396), (-56, 390, "c"), (-50, 406), (-60, 424), (-82, 428), (-104, 424), (-114, 406)], "f79a3c", "a8541c", 2) + stroke([(-96, 394), (-101, 408), (-95, 425)], "d8742c", 1.8) + stroke([(-68, 394), (-63, 408), (-69, 425)], "d8742c", 1.8)
    return out + "".join(poly([(x - 5, 407), (x, 399), (x + 5, 407)], "6e3a1c") for x in (-92, -72)) + shape([(-95, 411, "c"), (-82, 415), (-69, 411, "c"), (-74, 420), (-82, 422), (-90, 420)], "6e3a1c")


# ---------------------------------------------------------------- the macaron


def macaron(wide, high, fill, line, filling="{trim}", filling_line=TRIM_LINE, light=True):
    """Seen from the side, around 0, 0: two shells with their small feet, and cream between them."""
    half = [(wide, -high * 0.15, "c"), (wide * 0.965, -high * 0.28), (wide * 0.82, -high * 0.4), (wide * 0.5, -high * 0.49)]
    foot = [(wide * 0.99, -high * 0.15), (wide * 0.5, -high * 0.125), (0, -high * 0.12), (-wide * 0.5, -high * 0.125), (-wide * 0.99, -high * 0.15)]
    shell = lace(foot, max(3.4, wide / 7), fill, line, False) + shape(half + [(0, -high * 0.525)] + mirror(half) + foot[-2:0:-1], fill, line, 1.9)
    cream_ = [(-wide * 0.9, -high * 0.12), (0, -high * 0.14), (wide * 0.9, -high * 0.12), (wide * 0.96, 0), (wide * 0.9, high * 0.12), (0, high * 0.14), (-wide * 0.9, high * 0.12), (-wide * 0.96, 0)]
    out = shape(cream_, filling, filling_line, 1.7) + group(shell, transform="scale(1 -1)") + shell
    return out + (sliver([(-wide * 0.88, -high * 0.26), (-wide * 0.7, -high * 0.39), (-wide * 0.25, -high * 0.46)], "ffffff", high * 0.06, opacity=0.75) if light else "")


def macaron_dress():
    """A skirt like one great macaron, tied up with a bow as in a box from the baker's."""
    behind = "<defs>" + fade("q30", (0, "{accent+45}"), (1, "{accent+8}")) + "</defs>"
    loop = [(10, 262, "c"), (44, 218), (92, 196), (128, 212), (134, 252), (120, 288), (82, 300), (40, 284)]
    end = [(12, 268, "c"), (52, 320), (88, 390), (112, 470, "c"), (94, 466, "c"), (82, 488, "c"), (56, 400), (26, 330)]
    behind += both_sides(shape(end, "url(#q30)", ACCENT_LINE, 2) + sliver([(30, 300), (62, 380), (92, 460)], "{accent-28}", 5, opacity=0.6) + shape(loop, "url(#q30)", ACCENT_LINE, 2) +
                         shape([(40, 262, "c"), (74, 234), (112, 230), (116, 262), (80, 276)], "{accent-18}", ACCENT_LINE, 1.6) + sliver([(52, 224), (88, 206), (118, 214)], "ffffff", 5, opacity=0.7))
    skirt = skirt_defs(fade("q24a", (0, "{main+30}"), (1, "{main-8}")) + fade("q24c", (0, "{accent+30}"), (1, "{accent-4}")))
    hem = Cloth([(396, 68), (428, 76)], 10)
    skirt += hem.lace(1.0, 8, 6, 3) + shape(hem.outline(6, 3), "{trim}", TRIM_LINE, 1.7)
    skirt += at(0, 344, macaron(98, 148, "url(#q24a)", LINE, "url(#q24c)", ACCENT_LINE))
    top = top_defs() + bodice([(0, 212), (10, 205), (17, 196), (20, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]) + darts()
    top += shape(both([(0, 212), (9, 207), (12, 232), (8, 262), (0, 264)]), TRIM, TRIM_LINE, 1.4) + "".join(at(0, y, macaron(6.6, 10, tone, line, light=False)) for y, tone, line in ((224, ACCENT, ACCENT_LINE), (238, MAIN, LINE), (252, "ffe08a", "b07a2c")))
    collar = []
    for i in range(9):
        a = math.radians(-100 + i * 25)
        collar.append((math.sin(a) * 33, 188 + math.cos(a) * 22))
    top += sash() + bow(0, 267, 1.1, ACCENT)
    sleeve = at(50, 216, macaron(25, 34, "url(#q26)", LINE, "{accent+50}", ACCENT_LINE), 66) + ribbon_line([(63, 303), (71, 306), (79, 301)], ACCENT_LINE, ACCENT, 5) + at(71, 305, macaron(8, 11, MAIN, LINE, light=False), -10)
    over = lace([(30, 190), (20, 204), (0, 210), (-20, 204), (-30, 190)], 8, TRIM, TRIM_LINE) + shape([(-12, 183, "c"), (-30, 189), (-20, 203), (0, 209), (20, 203), (30, 189), (12, 183, "c"), (0, 194)], TRIM, TRIM_LINE, 1.6)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over + bow(0, 198, 0.8, ACCENT), behind


def macaron_beret():
    out = "<defs>" + fade("toushi", (0, "{accent+32}"), (1, "{accent-2}")) + "</defs>"
    big = macaron(49, 62, "url(#toushi)", ACCENT_LINE, "{main+40}", LINE)
    return out + at(-18, 28, big, -13) + at(31, 47, bow(0, 0, 1.0, MAIN), 22) + at(-22, -5, berry(0, 0, 0.85), -10)


def scalloped_bob():
    """Round and short, its edge in small waves like a macaron's foot."""
    half = [(0, 40), (42, 48), (67, 84), (76, 116), (78, 146, "c"), (74, 160), (64, 160, "c"), (58, 172), (47, 170, "c"), (40, 180), (28, 176, "c"), (20, 184), (8, 180, "c"), (0, 184)]
    front = both_sides(lock([(56, 76, 5), (65, 104, 11), (67, 130, 12), (61, 152, 9), (48, 164, 0.5)]) + lock([(53, 84, 4), (55, 108, 6), (53, 132, 5), (45, 152, 0.5)])) + fringe_soft()
    return front, back(half, [[(66, 120), (66, 146), (58, 166)], [(48, 150), (46, 164), (42, 174)]])


def macaron_tower():
    """Three in a stack, on a ribbon."""
    out = ribbon_line([(-104, 404), (-102, 362), (-82, 342), (-62, 362), (-60, 404)], ACCENT_LINE, ACCENT, 4.6)
    for x, y, wide, tone, line in ((-82, 418, 31, ACCENT, ACCENT_LINE), (-84, 397, 27, MAIN, LINE), (-80, 378, 22, "ffe08a", "b07a2c")):
        out += at(x, y, macaron(wide, 24, tone, line))
    return out + at(-82, 365, berry(0, 0, 0.6))


def whisk():
    out = gold_line([(84, 412), (80, 352)], 8) + gold_line([(80, 352), (79, 318)], 6)
    for wide in (21, 11):
        out += gold_line([(79, 320), (79 - wide, 290), (79 - wide, 264), (78, 248), (77 + wide, 264), (78 + wide, 290), (79, 320)], 3.6)
    return out + gold_line([(79, 318), (78, 250)], 3.2) + cream(78, 284, 1.35) + bow(79, 324, 0.8, ACCENT)


# ---------------------------------------------------------------- the garden's guardian


def plate(long, wide, fill="url(#q24)", line=LINE, rim=True, gleam=GLEAM):
    """A leaf of green steel that hangs from 0, 0."""
    half = [(0, -2, "c"), (wide * 0.75, long * 0.12), (wide, long * 0.42), (wide * 0.7, long * 0.74), (0, long, "c")]
    out = shape(both(half), fill, line, 1.9) + stroke([(0, long * 0.08), (0, long * 0.9)], line, 1.4, opacity=0.8)
    out += both_sides("".join(stroke([(0, long * k), (wide * 0.62, long * (k - 0.13))], line, 1.1, opacity=0.55) for k in (0.36, 0.56, 0.75)))
    inner = [(wide * 0.58, long * 0.1), (wide * 0.82, long * 0.42), (wide * 0.56, long * 0.71), (0, long * 0.93)]
    return out + (both_sides(stroke(inner, GOLD, 1.7)) if rim else "") + sliver([(-wide * 0.3, long * 0.12), (-wide * 0.56, long * 0.4), (-wide * 0.4, long * 0.66)], gleam, 4, opacity=0.75)


def leaf_armour():
    """Plates in the shape of leaves, and a cloak that is one large one."""
    behind = "<defs>" + fade("q30", (0, "{main-34}"), (1, "{main-6}")) + "</defs>"
    cloak_ = [(0, 194, "c"), (30, 196), (52, 214), (78, 290), (102, 380), (104, 452), (82, 520), (44, 572), (0, 612, "c")]
    behind += shape(both(cloak_), "url(#q30)", LINE, 2)
    for y, x2, y2 in ((330, 92, 312), (390, 100, 380), (446, 98, 446), (500, 80, 510)):
        behind += both_sides(sliver([(16, y + 30), (x2 * 0.6, y + 8), (x2, y2 - 4)], "{main+40}", 3.4, opacity=0.8))
    behind += both_sides(stroke([(50, 214), (75, 290), (98, 380), (100, 452), (79, 518), (42, 568), (0, 606)], GOLD, 2.6))
    cloth = Cloth([(262, 24.5), (284, 40), (330, 56), (388, 68)], 10)
    skirt = skirt_defs(fade("q24t", (0, "{trim-12}"), (1, "{trim}"))) + cloth.lace(1.0, 8, 6, 3, GOLD, GOLD_LINE, False) + shape(cloth.outline(6, 3), "url(#q24t)", TRIM_LINE, 1.9) + cloth.folds((-0.7, -0.3, 0.1, 0.5, 0.85), "{trim-24}", "ffffff", 5, 0.3)
    for turn, long, wide in ((52, 104, 19), (30, 116, 20), (10, 118, 20)):
        for way in (1, -1):
            skirt += at(way * turn * 0.36, 264, plate(long, wide, "{main-16}"), -way * turn * 0.84)
    for turn, long, wide in ((44, 72, 17), (21, 82, 18), (0, 90, 19)):
        for way in (1, -1) if turn else (1,):
            skirt += at(way * turn * 0.42, 263, plate(long, wide), -way * turn * 0.84)
    top = "<defs>" + fade("q19", (0, "{main+34}"), (0.5, "{main}"), (1, "{main-16}")) + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}")) + "</defs>"
    top += bodice([(0, 203), (12, 200), (24, 194, "c"), (36, 193), (42.5, 200), (40.5, 208, "c")]) + sliver([(-27, 206), (-25, 228), (-20, 250)], "ffffff", 6, opacity=0.55)
    top += gold_line([(27, 194), (13, 201), (0, 204), (-13, 201), (-27, 194)], 4.6) + both_sides(gold_line([(34, 226), (20, 236), (6, 254), (0, 268)], 3.6) + stroke([(30, 206), (16, 214), (8, 226)], LINE, 1.3, opacity=0.6))
    top += shape(both([(0, 258), (26, 255.5, "c"), (26.8, 267, "c"), (0, 271)]), "9a6a44", "5e3c28", 1.8) + at(0, 265, circle(0, 0, 8.4, GOLD, GOLD_LINE, 1.7) + bloom(0, 0, 0.85))
    top += at(0, 226, "".join(at(0, 0, shape([(0, 0, "c"), (6, -7), (4.4, -14), (0, -12, "c"), (-4.4, -14), (-6, -7)], "{trim}", GOLD_LINE, 1.4), turn) for turn in range(0, 360, 72)) + circle(0, 0, 4.4, GOLD, GOLD_LINE, 1.3))
    sleeve = along_arm(0, 7, 1.4, "url(#q26t)", TRIM_LINE, tone="trim")
    guard = shape([(54, 270, "c"), (66, 266, "c"), (76, 292), (82, 318, "c"), (74, 327, "c"), (66, 322, "c"), (58, 294)], "url(#q26)", LINE, 1.8) + gold_line([(53.6, 271), (60, 271.6), (66.4, 267)], 4) + stroke([(61, 276), (68, 298), (74, 322)], LINE, 1.3) + sliver([(59, 280), (62, 296), (67, 314)], GLEAM, 3, opacity=0.7)
    sleeve += guard + at(37, 196, plate(50, 14, "url(#q26)"), -36) + at(37, 195, plate(45, 14, "url(#q26)"), -62) + at(36, 193, plate(36, 13, "url(#q26)"), -88) + circle(37, 197, 5.4, GOLD, GOLD_LINE, 1.5)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def leaf_helm():
    """Open in front, with wings of leaves."""
    out = "<defs>" + fade("toushi", (0, "{main+34}"), (0.6, "{main}"), (1, "{main-14}")) + "</defs>"
    for turn, long, wide, x, y in ((168, 84, 13.5, 55, 62), (152, 70, 12.5, 57, 66), (135, 50, 11, 57, 72)):
        out += both_sides(at(x, y, plate(long, wide, "url(#toushi)"), -turn))
    dome = [(-62, 92, "c"), (-60, 62), (-44, 36), (-22, 25), (0, 21), (22, 25), (44, 36), (60, 62), (62, 92, "c"), (52, 76), (36, 62), (14, 58), (0, 72, "c"), (-14, 58), (-36, 62), (-52, 76)]
    out += shape(dome, "url(#toushi)", LINE, 2) + sliver([(-52, 64), (-38, 44), (-18, 33)], "ffffff", 6, opacity=0.6) + both_sides(stroke([(10, 56), (14, 40), (10, 24)], LINE, 1.3, opacity=0.6))
    out += gold_line([(62, 91), (52, 76), (36, 62), (14, 58), (0, 71), (-14, 58), (-36, 62), (-52, 76), (-62, 91)], 5)
    out += at(0, 24, plate(-52, 10, "url(#toushi)")) + both_sides(at(4, 24, plate(-40, 8, "url(#toushi)"), 26)) + at(0, 44, "".join(at(0, 0, shape([(0, 0, "c"), (6, -7), (4.4, -14), (0, -12, "c"), (-4.4, -14), (-6, -7)], "{trim}", GOLD_LINE, 1.4), turn) for turn in range(0, 360, 72)) + circle(0, 0, 4.6, GOLD, GOLD_LINE, 1.3))
    return out + both_sides(circle(59, 78, 6.4, GOLD, GOLD_LINE, 1.6) + circle(57.4, 76.4, 1.8, "ffffff"))


def guard_braid():
    """One thick plait over her shoulder."""
    half = [(0, 40), (40, 48), (62, 84), (63, 118), (55, 148), (36, 162), (0, 164)]
    line = [(-52, 140), (-58, 172), (-50, 210), (-46, 250)]
    front = braid(line, 14) + lock([(54, 84, 5), (59, 110, 7.4), (56, 138, 6.4), (60, 170, 0.5)]) + lock([(-54, 84, 4), (-58, 108, 7), (-54, 140, 6)] + [(-50, 158, 0.5)]) + fringe_airy()
    return front, back(half, [[(58, 120), (52, 148), (38, 160)]])


def shield():
    """A garden's shield: oak, gold and one flower."""
    rim = [(62, 296, "c"), (95, 287, "c"), (128, 296, "c"), (131, 332), (121, 370), (95, 400, "c"), (69, 370), (59, 332)]
    out = "<defs>" + fade("huan", (0, "{main+28}"), (1, "{main-12}")) + "</defs>" + shape(rim, GOLD, GOLD_LINE, 2.2)
    inner = [(95 + (x - 95) * 0.83, 340 + (y - 340) * 0.85) + tuple(c) for x, y, *c in rim]
    out += shape(inner, "url(#huan)", LINE, 1.8) + stroke([(95, 296), (95, 392)], LINE, 1.2, opacity=0.5) + sliver([(70, 310), (70, 336), (78, 360)], "ffffff", 5, opacity=0.6)
    out += "".join(at(95, 340, shape([(0, -4, "c"), (5, -14), (3.6, -26, "c"), (-3.6, -26, "c"), (-5, -14)], "9bd06a", "4f7f3e", 1.4), t) for t in (36, 108, 180, 252, 324))
    out += "".join(at(95, 340, shape([(0, 0, "c"), (9, -10), (7, -21), (0, -18, "c"), (-7, -21), (-9, -10)], "{trim}", GOLD_LINE, 1.5), t) for t in range(0, 360, 72)) + circle(95, 340, 6.6, GOLD, GOLD_LINE, 1.5) + circle(93, 338, 1.8, "ffffff")
    return out + "".join(circle(x, y, 2.3, GOLD_LIGHT, GOLD_LINE, 1.1) for x, y in ((66, 300), (124, 300), (95, 393), (64, 340), (126, 340)))


def watering_can():
    out = "<defs>" + fade("bao", (0, "{accent+20}"), (1, "{accent-14}")) + "</defs>" + ribbon_line([(-100, 386), (-98, 356), (-80, 343), (-64, 358), (-62, 386)], GOLD_LINE, ACCENT, 6)
    out += poly([(-99, 412), (-112, 384), (-107, 381), (-92, 402)], "url(#bao)", GOLD_LINE, 1.8) + poly([(-117, 383), (-106, 374), (-102, 380), (-113, 389)], "url(#bao)", GOLD_LINE, 1.8)
    out += shape([(-100, 384, "c"), (-60, 384, "c"), (-57, 424, "c"), (-80, 428), (-103, 424, "c")], "url(#bao)", GOLD_LINE, 2) + ellipse(-80, 384, 20, 5, "{accent-30}", GOLD_LINE, 1.7) + gold_line([(-102, 417), (-80, 420), (-58, 417)], 3)
    return out + sliver([(-96, 392), (-97, 404), (-97, 414)], "ffffff", 4, opacity=0.75) + leaf(-86, 406, -60, 0.9) + leaf(-72, 406, 60, 0.9) + bloom(-79, 403, 1.5)


def greaves():
    spine = [(x, y, r + 2) for x, y, r in LEG if y >= 468]
    left, right = sides(spine)
    out = shape([(p[0] + (p[0] - 14.6) * 0.08, p[1]) for p in SOLE], "url(#shoe)", LINE, 1.8) + shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], "{trim}", TRIM_LINE, 1.8)
    out += at(14.6, 592, plate(-112, 10.5, "url(#shoe)")) + gold_line([(3, 474), (15.6, 479), (28, 474)], 5)
    return out + gold_line([(7, 578), (13, 582), (19.6, 577)], 4.6) + at(14.6, 600, shape([(-5, -6, "c"), (5, -6, "c"), (6, 3), (0, 11, "c"), (-6, 3)], "url(#shoe)", LINE, 1.4)) + bloom(15.6, 477, 0.8)


# ---------------------------------------------------------------- the twilight


def dusk_gown():
    """The sun goes down in her skirt, and behind her it is night already."""
    night, line = "453c86", "2c2660"
    behind = "<defs>" + fade("q30", (0, "2f2b66"), (0.6, night), (1, "{main}")) + "</defs>"
    veil = [(0, 192, "c"), (36, 194), (62, 214), (90, 280), (114, 370), (130, 470), (136, 560, "c"), (122, 574), (108, 566, "c"), (98, 584), (80, 576, "c"), (66, 592), (0, 590)]
    behind += shape(both(veil), "url(#q30)", line, 2)
    behind += "".join(at(x, y, shape(star(r, r * 0.26, 4), "fff0b8"), 0) for x, y, r in ((76, 262, 7), (98, 336, 9), (-84, 288, 9), (-104, 372, 7), (112, 420, 6), (-116, 452, 9), (122, 500, 8), (-124, 528, 6), (104, 470, 5), (-98, 330, 4.4), (88, 300, 4), (-112, 410, 4), (118, 546, 5)))
    cloth = Cloth([(262, 24.5), (284, 36), (320, 48), (420, 72), (520, 94), (606, 114)], 12)
    skirt = "<defs>" + fade("q24", (0, "{main}"), (0.3, "a06cc0"), (0.52, "{hem|{accent}}"), (0.72, "ffc07a"), (0.76, "ffe2a0"), box=(0, 262, 0, 618)) + glow("q24s", 0, 530, 100, (0, "fff6c8", 1), (0.46, "ffe08a", 0.9), (0.5, "ffd070", 0.5), (1, "ffb070", 0)) + fade("q24w", (0, "8a5cb0"), (1, "3f3880")) + "</defs>"
    skirt += shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2) + shape([(-98, 532, "c"), (-80, 460), (-44, 432), (0, 428), (44, 432), (80, 460), (98, 532, "c")], "url(#q24s)") + circle(0, 530, 47, "fff0b0", "ffb45c", 1.8)
    for x, y, wide, high, tone in ((-34, 372, 34, 7, "b67ccc"), (30, 398, 40, 8, "c98ac8"), (-44, 432, 36, 8, "e08fae"), (48, 452, 40, 8, "e88f9c"), (-40, 482, 48, 8, "f09a8c"), (36, 504, 52, 8, "e8848c"), (14, 340, 24, 6, "8f68bc")):
        cloud = [(x - wide, y, "c"), (x - wide * 0.62, y - high * 0.7), (x - wide * 0.34, y - high * 0.3, "c"), (x - wide * 0.1, y - high * 1.25), (x + wide * 0.26, y - high * 0.5, "c"), (x + wide * 0.5, y - high * 0.85), (x + wide, y, "c"), (x + wide * 0.3, y + high * 0.7), (x - wide * 0.4, y + high * 0.6)]
        skirt += shape(cloud, tone) + sliver([(x - wide * 0.7, y + high * 0.35), (x, y + high * 0.6), (x + wide * 0.7, y + high * 0.3)], "ffe6b8", 2.6, opacity=0.9)
    hem = cloth.hem(6, 3.5, 1.0)
    hills = [cloth.at(-0.985, 0.77) + ("c",), cloth.at(-0.7, 0.735), cloth.at(-0.3, 0.775), cloth.at(0.05, 0.78), cloth.at(0.45, 0.74), cloth.at(0.985, 0.78) + ("c",)]
    skirt += shape(hills + [hem[0] + ("c",)] + hem[1:-1] + [hem[-1] + ("c",)], "url(#q24w)", line, 1.8)
    skirt += "".join(sliver([(-w, y), (0, y + 1.6), (w, y)], "ffd890", 3.4, opacity=0.9) for y, w in ((562, 34), (573, 24), (584, 30), (595, 17), (605, 10)))
    skirt += "".join(stroke([(x - r, y - r * 0.5), (x - r * 0.4, y - r * 0.6), (x, y), (x + r * 0.4, y - r * 0.6), (x + r, y - r * 0.5)], "5a4690", 2) for x, y, r in ((22, 424, 9), (38, 414, 7), (6, 412, 6)))
    skirt += cloth.folds((-0.8, -0.3, 0.3, 0.8), "{main-30}", "fff0e0", 5, 0.04, 0.5)
    top = "<defs>" + fade("q19", (0, "3c3678"), (1, "{main}")) + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}")) + "</defs>" + bodice([(0, 224, "c"), (10, 212), (20, 203), (27, 189, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")], line=line)
    top += "".join(at(x, y, shape(star(r, r * 0.26, 4), "fff0b8")) for x, y, r in ((-20, 222, 5), (16, 232, 6), (-8, 244, 5), (26, 214, 4), (8, 252, 3.6), (-27, 206, 3.6)))
    top += gold_line([(28, 189), (20, 203), (10, 212), (0, 223), (-10, 212), (-20, 203), (-28, 189)], 4) + shape(both([(0, 259), (25.6, 256.5, "c"), (26.5, 266, "c"), (10, 273), (0, 284, "c")]), "url(#q19b)", ACCENT_LINE, 1.7)
    top += circle(0, 267, 7, "fff0b0", GOLD_LINE, 1.5)
    sleeve = "<defs>" + fade("q26", (0, "3c3678"), (0.45, "{main+10}"), (0.75, "{accent}"), (1, "ffd08a")) + "</defs>"
    wide = [(31, 193), (41, 192), (52, 204), (61, 234), (72, 266), (88, 296), (100, 330), (104, 364, "c"), (95, 378), (84, 368, "c"), (76, 384), (63, 372, "c"), (56, 380), (46, 362, "c"), (44, 320), (44, 280), (40, 240), (36, 216)]
    one = shape(wide, "url(#q26)", line, 1.9) + sliver([(47, 214), (62, 290), (80, 362)], "{main-30}", 5, opacity=0.5) + sliver([(42, 226), (52, 300), (60, 364)], "{main-30}", 4.4, opacity=0.45) + sliver([(50, 208), (66, 262), (88, 320)], "ffffff", 3.6, opacity=0.45)
    return skirt, top, sleeve + both_sides(one + gold_line([(104, 363), (95, 376), (84, 367), (76, 382), (63, 371), (56, 378), (46, 361)], 3.4)), behind


def evening_star():
    """A sickle moon that lies on clouds, and the first star."""
    out = "<defs>" + fade("toushi", (0, "fff6cc"), (1, "ffc87a")) + "</defs>"
    moon = [(-46, -10, "c"), (-40, 12), (-20, 29), (0, 33), (20, 29), (40, 12), (46, -10, "c"), (30, 8), (14, 16), (0, 17.6), (-14, 16), (-30, 8)]
    out += shape(moon, "url(#toushi)", GOLD_LINE, 2) + sliver([(-38, 8), (-20, 25), (2, 29)], "ffffff", 3, opacity=0.9) + at(0, -8, shape(star(21, 5.4, 4), "fffbe0", GOLD_LINE, 1.7)) + circle(0, -8, 2.6, "ffffff")
    puffs = [(-54, 74, 11), (-42, 56, 13), (-24, 45, 13), (0, 40, 14), (24, 45, 13), (42, 56, 13), (54, 74, 11)]
    upper, lower = [], []
    for x, y, r in puffs:
        upper += [(x - r * 0.5, y - r * 0.85), (x + r * 0.5, y - r * 0.9), (x + r * 0.85, y - r * 0.3, "c")]
    lower = [(58, 84, "c"), (46, 68), (26, 55), (0, 50), (-26, 55), (-46, 68), (-58, 84, "c"), (-64, 72)]
    out += shape(upper + lower, "{accent+30}", ACCENT_LINE, 1.8) + "".join(stroke([(x - 5, y + 2), (x, y - 4), (x + 6, y)], "ffffff", 2, opacity=0.9) for x, y, _ in puffs[1:6])
    return out + "".join(at(x, y, shape(star(r, r * 0.26, 4), "fffbe0", GOLD_LINE, 1.2)) for x, y, r in ((-60, 30, 8), (60, 30, 8), (-70, 50, 5), (72, 52, 5)))


def cloud_hair():
    """Wide and soft like clouds in the evening, lit from below."""
    half = [(0, 40), (40, 46), (66, 78), (82, 110, "c"), (96, 122), (98, 148), (90, 160, "c"), (108, 172), (112, 202), (100, 218, "c"), (116, 232), (116, 264), (98, 278, "c"), (102, 300), (84, 318), (66, 308, "c"), (54, 328), (34, 326), (26, 312, "c"), (12, 324), (0, 318)]
    lit = "".join(sliver(way(line), tone, wide, opacity=0.95) for way in (lambda p: p, mirror) for line, tone, wide in
                  (([(66, 304), (84, 312), (99, 298), (97, 280)], "{tie}", 7), ([(99, 276), (113, 262), (113, 236)], "{tie}", 6), ([(28, 312), (42, 323), (54, 324), (64, 306)], "{tie}", 7), ([(100, 216), (109, 200), (106, 178)], "{tie+20}", 5), ([(90, 158), (95, 146), (93, 126)], "{tie+20}", 4)))
    swirls = "".join(stroke(way(line), SHADE, 2.6) for way in (lambda p: p, mirror) for line in ([(76, 150), (86, 140), (84, 128), (74, 126)], [(86, 206), (98, 196), (94, 182), (80, 184)], [(84, 264), (100, 256), (98, 240), (82, 242)], [(62, 300), (76, 292), (72, 276), (58, 278)], [(62, 190), (66, 220), (60, 250)]))
    front = both_sides(lock([(55, 84, 5), (63, 110, 9.5), (62, 140, 10), (70, 168, 9), (64, 196, 0.5)]) + lock([(52, 90, 3), (50, 114, 4.5), (48, 138, 4), (46, 162, 0.5)])) + fringe_swept()
    return front, back(half) + swirls + lit


# ---------------------------------------------------------------- merry Christmas


def parcel(x, y, wide, high, tone, line, ribbon, ribbon_line_, turn=0):
    out = poly([(-wide, -high), (wide, -high), (wide, high), (-wide, high)], tone, line, 1.9) + poly([(-wide * 0.17, -high), (wide * 0.17, -high), (wide * 0.17, high), (-wide * 0.17, high)], ribbon, ribbon_line_, 1.3)
    return at(x, y, out + poly([(-wide, -high * 0.2), (wide, -high * 0.2), (wide, high * 0.2), (-wide, high * 0.2)], ribbon, ribbon_line_, 1.3) + bow(0, -high - 1, wide / 19, ribbon if ribbon.startswith("{") else "{accent}"), turn)


def santa_dress():
    """A dress tied up like a parcel, and the sack with all the others on her shoulder."""
    behind = "<defs>" + fade("q30", (0, "d9a878"), (1, "b98252")) + "</defs>"
    cane = [(-112, 196), (-116, 160), (-112, 138), (-98, 130), (-88, 140)]
    behind += stroke(cane, "a8434c", 10.6) + stroke(cane, "fffdf8", 8) + "".join(stroke([(x - 3.4, y - 3), (x + 3.4, y + 3)], "ee4a58", 4) for x, y in (along(cane, t)[0] for t in (0.1, 0.28, 0.46, 0.64, 0.82)))
    behind += parcel(-76, 178, 20, 20, "{accent}", ACCENT_LINE, "ffd76a", GOLD_LINE, -10) + parcel(-110, 196, 14, 15, "6fb8f0", "3f6c98", "ffffff", "9db6cf", 12)
    sack = [(-34, 200, "c"), (-62, 206), (-96, 202), (-122, 210, "c"), (-134, 240), (-136, 290), (-122, 332), (-86, 348), (-46, 338), (-22, 300), (-18, 250)]
    behind += shape(sack, "url(#q30)", "7a5030", 2) + "".join(sliver(line, "9a6a3e", 5, opacity=0.7) for line in ([(-60, 214), (-66, 260), (-58, 320)], [(-92, 212), (-100, 262), (-94, 330)])) + sliver([(-122, 226), (-127, 264), (-122, 304)], "ffe0b8", 6, opacity=0.7)
    behind += gold_line([(-126, 214), (-96, 212), (-62, 216), (-32, 210)], 5.4) + at(-106, 268, poly([(-11, -11), (11, -11), (11, 11), (-11, 11)], "{main}", LINE, 1.5) + stroke([(-11, -11), (11, 11)], "fff4d8", 1.4), 14)
    cloth = Cloth([(262, 24.5), (274, 54), (292, 74), (340, 84), (404, 92)], 13)
    skirt = skirt_defs(fade("q24r", (0, "{accent+16}"), (1, "{accent-10}"))) + shape(cloth.outline(), "url(#q24)", LINE, 2) + cloth.folds((-0.8, 0.48, -0.45, 0.8), width=7)
    ribbon = [cloth.at(-0.16, 0.03), cloth.at(0.16, 0.03), cloth.at(0.15, 0.5), cloth.at(0.15, 1), cloth.at(-0.15, 1), cloth.at(-0.15, 0.5)]
    skirt += cloth.band(0.46, 0.6, "url(#q24r)", ACCENT_LINE) + gold_line(cloth.hem(0, 0, 0.46), 3) + gold_line(cloth.hem(0, 0, 0.6), 3) + poly(ribbon, "url(#q24r)", ACCENT_LINE, 1.6) + both_sides(gold_line([cloth.at(0.16, 0.03), cloth.at(0.15, 0.5), cloth.at(0.15, 0.98)], 3))
    skirt += cloth.strewn([(0.3, 4), (0.77, 6)], 1.1) + fur(cloth.hem(0, 0, 0.99), 11) + at(0, 351, bow(0, 0, 2.1, "{accent}") + bell(0, 1, 7))
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + darts() + fur([(0, 200), (0, 222), (0, 248)], 6) + "".join(circle(x, y, 3.4, GOLD, GOLD_LINE, 1.3) for x, y in ((12, 216), (12, 232), (-12, 216), (-12, 232)))
    top += shape(both([(0, 256), (26, 253.5, "c"), (27, 269.5, "c"), (0, 273)]), "7a4a3c", "48281f", 1.8) + poly([(-10, 254), (10, 254), (10, 274), (-10, 274)], GOLD, GOLD_LINE, 2) + poly([(-5, 259), (5, 259), (5, 269), (-5, 269)], "7a4a3c", GOLD_LINE, 1.3)
    sleeve = along_arm(0, 6, 4, flare=1.4) + fur([(80, 308), (69, 314), (59, 313)], 8)
    cape = [(0, 190), (12, 185, "c"), (28, 188), (45, 195), (57, 210), (63, 226, "c"), (44, 232), (22, 229), (0, 226)]
    over = shape(both(cape), "url(#q26)", LINE, 2) + both_sides(sliver([(24, 192), (36, 208), (42, 228)], FOLD, 5, opacity=0.55) + sliver([(34, 194), (48, 206), (55, 222)], GLEAM, 4, opacity=0.5))
    over += fur([(62, 225), (42, 232), (20, 230), (0, 227), (-20, 230), (-42, 232), (-62, 225)], 7) + fur([(20, 186), (10, 194), (0, 197), (-10, 194), (-20, 186)], 6.4) + holly(0, 205, 0.95)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over, behind


def long_santa():
    """The long kind, with a bell at its tip."""
    cap_ = [(-60, 60, "c"), (-54, 28), (-34, 2), (-4, -16), (32, -18), (62, -2), (80, 30), (88, 70), (86, 108, "c"), (76, 104, "c"), (74, 74), (64, 50), (56, 46), (60, 60, "c"), (26, 50), (0, 47), (-26, 50)]
    out = "<defs>" + fade("toushi", (0, "{main+14}"), (1, "{main-10}")) + "</defs>" + shape(cap_, "url(#toushi)", LINE, 2) + sliver([(-42, 34), (-28, 8), (0, -7)], GLEAM, 7, opacity=0.65)
    out += sliver([(14, -4), (42, 12), (58, 40)], FOLD, 5, opacity=0.65) + sliver([(34, -10), (62, 12), (74, 50)], FOLD, 5, opacity=0.65) + sliver([(-10, 8), (12, 16), (30, 34)], FOLD, 4, opacity=0.5)
    out += fur([(63, 72), (36, 59), (0, 54), (-36, 59), (-63, 72)], 11) + fur([(72, 106), (81, 108), (90, 106)], 6) + bell(81, 121, 9)
    return out + holly(-36, 52, 1.25, -16) + at(10, 26, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), 10) + at(-18, 18, shape(star(6, 2.7), GOLD, GOLD_LINE, 1.2), -8) + at(38, 30, shape(star(6, 2.7), GOLD, GOLD_LINE, 1.2), 14)


def fluffy_tails():
    """Two full, low tails, each with a bobble of fur."""
    half = [(0, 40), (40, 48), (62, 84), (65, 118), (58, 150), (42, 166), (0, 168)]

    def tail():
        out = lock([(56, 152, 6), (72, 176, 12.5), (75, 208, 14.5), (66, 242, 12), (73, 276, 0.5)]) + lock([(54, 154, 5), (56, 184, 9), (56, 216, 9), (50, 244, 6), (56, 264, 0.5)])
        rim = []
        for i in range(16):
            a = math.pi * 2 * i / 16
            rim.append((60 + math.sin(a) * (12 if i % 2 else 9.6), 154 - math.cos(a) * (12 if i % 2 else 9.6)))
        return out + shape(rim, "ffffff", "c9b4ac", 1.7) + stroke([(55, 152), (59, 155), (64, 151)], "c9b4ac", 1.3)
    front = both_sides(tail() + lock([(54, 84, 5), (59, 108, 7.4), (57, 132, 6.4), (52, 156, 0.5)])) + fringe_soft()
    return front, back(half)


def stocking_bag():
    out = ribbon_line([(-76, 372), (-72, 354), (-80, 342)], ACCENT_LINE, ACCENT, 4.4)
    out += stroke([(-92, 374), (-94, 358), (-102, 354), (-106, 362)], "a8434c", 7) + stroke([(-92, 374), (-94, 358), (-102, 354), (-106, 362)], "fffdf8", 4.8) + parcel(-78, 368, 9, 9, "6fb8f0", "3f6c98", "ffffff", "9db6cf", 10)
    out += "<defs>" + fade("bao", (0, "{main+16}"), (1, "{main-10}")) + "</defs>" + shape([(-100, 380, "c"), (-66, 380, "c"), (-66, 402), (-70, 418), (-84, 428), (-104, 430), (-114, 420), (-108, 408), (-98, 400)], "url(#bao)", LINE, 2)
    out += shape([(-114, 421), (-108, 409), (-101, 413), (-102, 429), (-108, 430)], ACCENT, ACCENT_LINE, 1.5) + shape([(-66, 400, "c"), (-77, 406), (-80, 416), (-76, 424, "c"), (-68, 414)], ACCENT, ACCENT_LINE, 1.5)
    return out + fur([(-62, 378), (-82, 380), (-103, 378)], 7.4) + at(-85, 400, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), -8)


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
        "fir": (fir_dress, "枞树裙 / Fir Dress", "short"),
        "paperstar": (star_dress, "纸星裙 / Paper Star Dress", "short"),
        "cake": (cake_dress, "奶油蛋糕裙 / Sponge Dress", "short"),
        "globe": (globe_dress, "玻璃球裙 / Glass Dress", "short"),
        "cookie": (cookie_suit, "糖霜连体裤 / Iced Jumpsuit", "slim"),
        "bat": (witch_dress, "蝙蝠披风裙 / Bat Cape Dress", "short"),
        "bigtop": (tent_dress, "帐篷裙 / Big Top Dress", "short"),
        "carol": (bell_gown, "铃铛长裙 / Bell Gown", "long"),
        "sweet": (candy_dress, "糖纸裙 / Wrapper Dress", "short"),
        "macaron": (macaron_dress, "奶油夹心裙 / Cream Dress", "short"),
        "leafarmour": (leaf_armour, "叶甲 / Leaf Armour", "short"),
        "dusk": (dusk_gown, "落日长裙 / Sunset Gown", "long"),
        "parcel": (santa_dress, "礼物裙 / Parcel Dress", "short"),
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
        "rolledtails": (curled_tails, "卷卷双马尾 / Rolled Tails"),
        "drills": (drills, "奶油卷双马尾 / Drill Curls"),
        "rolledends": (rolled_ends, "卷尾长发 / Rolled Ends"),
        "twopuffs": (cloud_puffs, "蓬蓬双球 / Two Puffs"),
        "cheekcurls": (carol_curls, "颊边卷发 / Cheek Curls"),
        "lollybuns": (lolly_buns, "棒棒糖发髻 / Lollipop Buns"),
        "scallops": (scalloped_bob, "波浪边短发 / Scalloped Bob"),
        "guardbraid": (guard_braid, "侧麻花辫 / Side Braid"),
        "duskclouds": (cloud_hair, "云霞长发 / Cloudy Hair"),
        "furtails": (fluffy_tails, "毛球双尾 / Fluffy Tails"),
        "pixie": (pixie, "俏皮短发 / Pixie Cut"),
        "bubbletails": (bubble_tails, "泡泡双尾 / Bubble Tails"),
        "bakeryrolls": (bakery_rolls, "面包卷发髻 / Pastry Rolls"),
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
        "treetop": (treetop, "树顶星 / Treetop Star"),
        "springs": (star_springs, "弹簧星发箍 / Bobbing Stars"),
        "berryhat": (berry_hat, "草莓小帽 / Berry Hat"),
        "earmuffs": (earmuffs, "毛绒耳罩 / Earmuffs"),
        "cookieclip": (cookie_clip, "小人发箍 / Cookie Band"),
        "crooked": (crooked_hat, "歪歪尖帽 / Crooked Hat"),
        "clowncone": (clown_cone, "小丑帽 / Clown Hat"),
        "carolbonnet": (bonnet, "软帽 / Bonnet"),
        "sugarhat": (sugar_hat, "糖霜小帽 / Sugar Hat"),
        "shellberet": (macaron_beret, "贝雷帽 / Beret"),
        "leafhelm": (leaf_helm, "叶翼头盔 / Leaf Helm"),
        "eveningstar": (evening_star, "月牙头饰 / Crescent Crown"),
        "longsanta": (long_santa, "长尾帽 / Long Santa Hat"),
    },
    "shoe": {
        "hooves": (hoof_boots, "蹄靴 / Hoof Boots"),
        "guardboots": (guard_boots, "卫兵长靴 / Guard Boots"),
        "sandals": (winged_sandals, "飞翼凉鞋 / Winged Sandals"),
        "pointe": (pointe_shoes, "足尖鞋 / Pointe Shoes"),
        "icedshoes": (iced_shoes, "糖霜鞋 / Iced Shoes"),
        "witchboots": (witch_boots, "翘头靴 / Pointed Boots"),
        "greaves": (greaves, "护腿靴 / Greaves"),
    },
    "bag": {
        "walnut": (walnut, "核桃包 / Walnut Purse"),
        "starlamp": (star_lantern, "星星灯 / Star Lantern"),
        "muff": (muff, "暖手筒 / Muff"),
        "pointes": (pointe_pair, "舞鞋挂饰 / Hanging Shoes"),
        "starjar": (star_jar, "星星瓶 / Jar of Stars"),
        "cakeslice": (cake_slice, "切块包 / Slice Purse"),
        "miniglobe": (little_globe, "雪人球 / Snowman Globe"),
        "cookiehouse": (cookie_house, "小屋包 / House Purse"),
        "cauldron": (cauldron, "坩埚 / Cauldron"),
        "popcorn": (popcorn, "爆米花桶 / Popcorn"),
        "lantern": (lantern, "提灯 / Lantern"),
        "pail": (pumpkin_pail, "南瓜桶 / Pumpkin Pail"),
        "tower": (macaron_tower, "点心塔 / Sweet Tower"),
        "wateringcan": (watering_can, "洒水壶 / Watering Can"),
        "stocking": (stocking_bag, "圣诞袜 / Stocking"),
        "jingle": (jingle_bell, "铃铛包 / Jingle Bell"),
        "geode": (crystal_purse, "冰晶包 / Crystal Purse"),
        "polarbear": (polar_bear, "白熊包 / Polar Bear Bag"),
    },
    "ring": {
        "froststaff": (frost_staff, "霜雪法杖 / Frost Staff"),
        "sabre": (sabre, "佩剑 / Sabre"),
        "harp": (harp, "竖琴 / Harp"),
        "mask": (mask_on_a_stick, "手持面具 / Mask"),
        "fork": (dessert_fork, "甜点叉 / Dessert Fork"),
        "candycane": (candy_cane, "拐杖糖 / Candy Cane"),
        "broom": (broom, "扫帚 / Broom"),
        "balloons": (balloons, "气球 / Balloons"),
        "songbook": (song_book, "歌本 / Songbook"),
        "lollipop": (lollipop, "棒棒糖 / Lollipop"),
        "whisk": (whisk, "打蛋器 / Whisk"),
        "shield": (shield, "盾牌 / Shield"),
        "skyribbon": (light_ribbon, "流光彩带 / Ribbon of Light"),
    },
}
