"""What winter and Christmas bring: snow, firs, bells and angels."""
from body import bow
from clothes import *
from extras import CROWN, GOLD, GOLD_LIGHT, GOLD_LINE, SOLE, bloom, calf, leaf, shaft
from hair import LIGHT, SHADE, back, fringe_airy, fringe_parted, fringe_soft, fringe_swept, lock, side_locks
from hair import LINE as HAIR_LINE
from motifs import HEART, star
from pen import *
from fashion.shapes import gold_line, gumdrop, poly, ringlet
from fashion.wonders import glint


def spire(length, wide, fill="{main+30}", line=ACCENT_LINE, width=1.5):
    """A crystal that stands on 0, 0."""
    out = poly(
        [(-wide * 0.6, 0), (wide * 0.6, 0), (wide, -length * 0.64), (0, -length), (-wide, -length * 0.7)],
        fill,
        line,
        width,
    )
    out += poly(
        [
            (-wide * 0.45, -1),
            (-wide * 0.05, -1),
            (wide * 0.12, -length * 0.6),
            (0, -length * 0.94),
            (-wide * 0.8, -length * 0.69),
        ],
        "ffffff",
        opacity=0.7,
    )
    return out + poly(
        [(wide * 0.5, -1), (wide * 0.14, -length * 0.6), (wide * 0.86, -length * 0.63)], "{accent}", opacity=0.3
    )


def bell(x, y, r=5.0):
    out = circle(x, y, r, GOLD, GOLD_LINE, 1.3) + circle(x - r * 0.35, y - r * 0.4, r * 0.26, "ffffff")
    return (
        out
        + stroke([(x - r * 0.7, y + r * 0.3), (x, y + r * 0.5), (x + r * 0.7, y + r * 0.3)], GOLD_LINE, 1)
        + circle(x, y + r * 0.62, r * 0.2, GOLD_LINE)
    )


def holly(x, y, size=1.0, turn=0):
    leaf_ = trace("0 0c, 5 -3c, 5 -8c, 9 -11c, 6 -15c, 6 -20c, 0 -25c, -6 -20c, -6 -15c, -9 -11c, -5 -8c, -5 -3c")
    one = poly([p[:2] for p in leaf_], "5fae62", "2f6b3c", 1.3) + stroke([(0, -2), (0, -20)], "2f6b3c", 0.9)
    berries = "".join(
        circle(bx, by, 4, "ee4a58", "98283c", 1.2) + circle(bx - 1.2, by - 1.3, 1.1, "ffffff")
        for bx, by in ((-3.4, 2), (4, 1.4), (0.4, -3.6))
    )
    return at(x, y, at(0, 0, one, -62) + at(0, 0, one, 62) + berries, turn, size)


# ---------------------------------------------------------------- the snow queen


def ice_gown():
    """Icicles hang from her waist, spires stand behind her shoulders, frost trails after her."""
    behind = fade("q30", (0, "{main+50}"), (0.55, "{main}"), (1, "{accent+20}")) + fade(
        "q30s", (0, "ffffff"), (1, "{accent+15}")
    )
    fan = "".join(
        at(14, 214, spire(length, wide, "url(#q30s)"), turn)
        for turn, length, wide in ((92, 92, 8), (78, 118, 9), (63, 104, 8.5), (50, 122, 9.5), (34, 110, 8))
    )
    behind += both_sides(fan)
    train = trace(
        "0 196c, 34 198, 52 216, 66 270, 86 370, 108 480, 137 584c, 124 586c, 120 614c, 104 594c, 94 618c, 78 598c, 0 600c"
    )
    behind += shape(both(train), "url(#q30)", ACCENT_LINE, 1.9)
    fern = ""
    for x, y, turn, size in ((106, 586, 0, 1.0), (92, 600, -10, 1.1), (121, 582, -3, 0.7)):
        twig = stroke([(0, 0), (0, -86)], "ffffff", 1.7) + "".join(
            stroke([(-w, -h - w * 0.8), (0, -h), (w, -h - w * 0.8)], "ffffff", 1.3)
            for h, w in ((10, 9), (24, 10), (38, 8), (52, 6), (66, 4))
        )
        fern += at(x, y, twig, turn - 14, size)
    behind += group(both_sides(fern), opacity=0.85)

    cloth = Cloth([(262, 24.5), (284, 36), (320, 46), (420, 62), (520, 78), (606, 96)], 11)
    skirt = (
        skirt_defs()
        + fade("q24i", (0, "{accent+35}"), (0.55, "{main+45}"), (1, "ffffff"))
        + shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2)
    )
    skirt += (
        cloth.folds((-0.82, -0.45, 0, 0.45, 0.82), width=7, start=0.3)
        + cloth.strewn([(0.72, 4), (0.88, 6)], 1.15)
        + cloth.lace(1.0, 9, 6, 3.5)
    )
    for u in (-0.92, 0.92, -0.62, 0.62, -0.32, 0.32, 0):
        low = 540 - 165 * abs(u) ** 1.3
        a, b, c = (u * 20, 264), (u * 47, 264 + (low - 264) * 0.36), (u * 66, low)
        wide = 14 - 3 * abs(u)
        skirt += poly(
            [(a[0] - 6, 263), (a[0] + 6, 263), (b[0] + wide, b[1]), c, (b[0] - wide, b[1] + 8)],
            "url(#q24i)",
            ACCENT_LINE,
            1.6,
        )
        skirt += poly(
            [(a[0] - 4, 266), (a[0], 266), (b[0] + 1, b[1] + 10), (c[0], low - 12), (b[0] - wide + 2.4, b[1] + 8)],
            "ffffff",
            opacity=0.5,
        )
        skirt += poly([(a[0] + 4.5, 266), (b[0] + 2, b[1] + 10), (b[0] + wide - 1.6, b[1])], "{accent}", opacity=0.25)
    top = top_defs() + bodice([(0, 226, "c"), (10, 214), (18, 200), (23, 188.5, "c")] + SHOULDER) + darts()
    neck = [(24, 189), (18, 200), (10, 214), (0, 226)]
    top += both_sides(
        cord(neck, "ffffff", ACCENT_LINE, 2.6, 2.4)
        + "".join(
            poly([(x, y - 5), (x + 3.4, y), (x, y + 5), (x - 3.4, y)], "{accent}", ACCENT_LINE, 1.1)
            for x, y in (along(neck, t)[0] for t in (0.2, 0.5, 0.8))
        )
    )
    top += both_sides(
        stroke([(30, 214), (20, 236), (9, 262)], "ffffff", 2, opacity=0.9)
        + "".join(
            stroke([(x - 5, y - 6), (x, y), (x + 6, y - 4)], "ffffff", 1.5, opacity=0.9)
            for x, y in ((25, 226), (19, 239), (14, 251))
        )
    )
    top += poly([(0, 218), (7, 232), (0, 268), (-7, 232)], "{accent+20}", ACCENT_LINE, 1.6) + poly(
        [(0, 220), (-5.6, 232), (0, 262)], "ffffff", opacity=0.6
    )
    point = trace("-26 258, 0 268, 26 258, 26.5 267, 12 275, 0 292, -12 275, -26.5 267")
    top += poly(point, "url(#q19b)", ACCENT_LINE, 1.7) + at(0, 275, spot(0, 0, 0, 1.1))
    sleeve = along_arm(0, 7, 1.7, "url(#q26t)", ACCENT_LINE, tone="trim")
    cuff = poly([(62, 304), (79, 299), (84, 322), (80, 344), (76, 328), (69, 326)], "url(#q26)", ACCENT_LINE, 1.5)
    pads = "".join(at(44, 204, spire(length, 5.6), turn) for turn, length in ((112, 26), (84, 32), (56, 30), (30, 22)))
    return skirt, top, sleeve_defs() + both_sides(sleeve + cuff + pads), behind


def ice_crown():
    out = fade("toushi", (0, "ffffff"), (1, "{accent+10}"))
    for x, y, turn, length, wide in ((47, 64, 42, 42, 6), (39, 56, 30, 56, 7), (27, 50, 19, 58, 7), (14, 46, 9, 70, 8)):
        out += both_sides(at(x, y, spire(length, wide, "url(#toushi)"), turn))
    out += at(0, 46, spire(76, 9.5, "url(#toushi)"))
    band = trace("-52 66, -40 54, -22 46, 0 43, 22 46, 40 54, 52 66")
    out += cord(band, "{main+50}", ACCENT_LINE, 4, 2.4, "ffffff")
    return out + "".join(
        poly([(x, y - 6), (x + 4, y), (x, y + 6), (x - 4, y)], "{accent}", ACCENT_LINE, 1.1)
        for x, y in ((0, 44), (24, 48), (-24, 48), (42, 57), (-42, 57))
    )


def icicle_hair():
    """Smooth, and it ends in points like ice from a roof."""
    half = trace(
        "0 40, 40 48, 62 84, 66 130, 64 190, 70 262, 78 352c, 66 318c, 60 378c, 50 326c, 42 372c, 32 322c, 22 364c, 12 320c, 0 372c"
    )
    strands = [[(x, 170), (x + 1, 250), (x + 4, 320)] for x in (20, 36, 50, 60)]
    light = "".join(sliver(w([(62, 180), (64, 240), (70, 310)]), LIGHT, 5, opacity=0.5) for w in (lambda p: p, mirror))
    front = (
        both_sides(
            lock([(54, 86, 5), (59, 112, 8), (59, 150, 8.5), (58, 200, 7), (64, 282, 0.5)])
            + lock([(52, 92, 3), (50, 120, 4.5), (48, 150, 4), (45, 190, 0.5)])
        )
        + fringe_parted()
    )
    return front, back(half, strands) + light


def frost_staff():
    staff = [(82, 414), (80, 352), (78, 296)]
    out = cord(staff, "{main+30}", ACCENT_LINE, 3, 2.4, "ffffff")
    arms = "".join(
        at(
            0,
            0,
            spire(31, 4.4, "{main+40}") + cord([(-6, -21), (0, -14), (6, -21)], "ffffff", ACCENT_LINE, 1.5, 1.5),
            turn,
        )
        for turn in range(0, 360, 60)
    )
    return out + at(78, 271, arms + circle(0, 0, 5.5, ACCENT, ACCENT_LINE, 1.3) + circle(-1.6, -1.8, 1.5, "ffffff"))


def crystal_purse():
    """A silver shell full of ice."""
    out = fade("bao", (0, "ffffff"), (1, "{accent+20}")) + cord(
        [(-106, 398), (-102, 360), (-82, 342), (-62, 360), (-58, 398)], "ffffff", ACCENT_LINE, 2, 2.4
    )
    out += "".join(
        at(x, 404, spire(length, 6.4, "url(#bao)"), turn)
        for x, turn, length in ((-98, -34, 30), (-66, 34, 30), (-92, -16, 38), (-72, 16, 38), (-82, 0, 44))
    )
    shell = trace("-110 396c, -96 401, -82 397c, -68 401, -54 396c, -58 414, -82 428, -106 414")
    out += shape(shell, "{main+20}", ACCENT_LINE, 2) + sliver(
        [(-104, 404), (-100, 413), (-90, 420)], "ffffff", 3.4, opacity=0.9
    )
    return out + at(-82, 411, spot(0, 0, 0, 1.1))


# ---------------------------------------------------------------- the little reindeer


def reindeer_romper():
    """A plush romper with a light belly, a red harness and bells, and a saddle cloth over her hips."""
    skirt = skirt_defs() + fade("q24t", (0, "{trim}"), (1, "{trim-14}"))
    leg = trace("0 262c, 25 262c, 38 280, 48 306, 52 334, 46 360c, 26 366, 6 362c, 1 346")
    skirt += both_sides(
        shape(leg, "url(#q24)", LINE, 2)
        + sliver([(20, 276), (30, 316), (28, 356)], FOLD, 6, opacity=0.55)
        + sliver([(8, 320), (12, 342), (12, 358)], FOLD, 5, opacity=0.5)
    )
    skirt += shape(both([(0, 258), (20, 262), (25, 288), (22, 318), (12, 340), (0, 346)]), "url(#q24t)") + "".join(
        stroke([(x - 4, y), (x, y + 4), (x + 4, y)], TRIM_LINE, 1.1, opacity=0.6)
        for x, y in ((-10, 284), (9, 290), (-2, 304), (-10, 318), (10, 320))
    )
    skirt += both_sides(fur([(50, 358), (27, 365), (5, 362)], 7.5))
    cloth = trace("24 262c, 40 274, 54 300, 66 340, 72 374c, 56 382, 38 382c, 36 340, 30 300")
    side = "".join(
        stroke([(x, y), (x + 1.6, y + 11)], GOLD_LINE, 3.4) + stroke([(x, y), (x + 1.6, y + 10)], GOLD, 1.8)
        for x, y in ((40, 382), (46, 382.5), (52, 382), (58, 381), (64, 378.5), (70, 375))
    )
    side += (
        shape(cloth, "url(#q24b)", ACCENT_LINE, 2)
        + stroke([(31, 300), (38, 340), (40, 375), (56, 375), (68, 369)], GOLD, 2.2)
        + spot(50, 332, -10, 1.3)
        + spot(55, 358, 8, 1.0)
        + spot(42, 302, -16, 0.9)
    )
    skirt += both_sides(side)
    top = top_defs() + bodice(HIGH_NECK) + both_sides(sliver([(32, 220), (28, 242), (24, 258)], FOLD, 5, opacity=0.5))
    top += shape(both([(0, 196), (14, 202), (19, 224), (17, 250), (14, 270), (0, 272)]), TRIM, TRIM_LINE, 1.4)
    top += "".join(
        stroke([(x - 4, y), (x, y + 4), (x + 4, y)], TRIM_LINE, 1.1, opacity=0.6)
        for x, y in ((-8, 214), (8, 220), (-5, 244), (7, 250))
    )
    for strap in ([(28, 190), (14, 212), (0, 228)], [(34, 232), (17, 233), (0, 230)], [(0, 232), (0, 250), (0, 264)]):
        top += cord(strap, ACCENT, ACCENT_LINE, 5, 2.4) + cord(mirror(strap), ACCENT, ACCENT_LINE, 5, 2.4)
    top += (
        "".join(bell(x, y, 3.7) for x, y in ((20, 203), (-20, 203), (18, 233), (-18, 233), (29, 232), (-29, 232)))
        + circle(0, 230, 9.4, "f2384a", "9c1f34", 1.8)
        + ellipse(-3, 226.6, 2.8, 2, "ffffff", opacity=0.9)
    )
    top += sash(y=261) + "".join(bell(x, y, 3.9) for x, y in ((-18, 269), (-9, 270.4), (0, 271), (9, 270.4), (18, 269)))
    sleeve = (
        along_arm(0, 6, 4, flare=1.6)
        + fur([(79, 309), (69, 314), (59, 313)], 7)
        + circle(52, 226, 2.6, TRIM)
        + circle(58, 240, 2.1, TRIM)
        + circle(50, 246, 2, TRIM)
    )
    ruff = fur([(35, 194), (22, 203), (0, 206), (-22, 203), (-35, 194)], 8.5)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + ruff


def antlers():
    def horn():
        lines = (
            [(40, 16), (26, 4), (22, -14)],
            [(34, 32), (52, 30), (62, 19)],
            [(54, 2), (74, 0), (86, -14)],
            [(24, 52), (34, 30), (44, 12), (58, -4), (62, -24)],
        )
        return (
            "".join(stroke(line, "8a5a34", 10.4 if i == 3 else 8.6) for i, line in enumerate(lines))
            + "".join(stroke(line, "e2b277", 6.8 if i == 3 else 5.2) for i, line in enumerate(lines))
            + sliver([(27, 42), (40, 14), (55, -4)], "fff0d0", 2.4)
        )

    ear = trace("46 64c, 60 50, 84 50, 92 58c, 84 74, 62 82, 52 80c")
    inner = [(56, 66, "c"), (66, 57), (86, 58, "c"), (76, 69), (62, 75)]
    out = fade("toushi", (0, "{main+16}"), (1, "{main-8}")) + both_sides(
        horn() + shape(ear, "url(#toushi)", LINE, 2) + shape(inner, "{trim}", "{main-20}", 1.2)
    )
    out += cord(trace("-54 74, -46 58, -27 45, 0 40.5, 27 45, 46 58, 54 74"), ACCENT, ACCENT_LINE, 5.2, 2.4) + holly(
        0, 42, 1.0
    )
    return (
        out
        + bell(26, 46, 5)
        + bell(-26, 46, 5)
        + bell(64, 26, 4.4)
        + bell(-64, 26, 4.4)
        + bell(87, -6, 4)
        + bell(-87, -6, 4)
    )


def flick_hair():
    """Short and fluffy, its ends turn out."""
    half = trace(
        "0 40, 42 48, 66 84, 73 118, 76 146, 94 166c, 78 174, 70 188c, 58 180, 46 194c, 34 182, 18 190c, 0 182"
    )
    front = (
        both_sides(
            lock([(55, 76, 5), (64, 104, 10), (65, 132, 11), (70, 156, 8), (90, 168, 0.5)])
            + lock([(53, 84, 4), (56, 112, 6), (54, 138, 6), (62, 164, 0.5)])
        )
        + fringe_airy()
    )
    return front, back(half, [[(66, 120), (68, 150), (78, 168)], [(50, 150), (50, 170), (46, 186)]])


def jingle_bell():
    """A large bell on a red ribbon."""
    out = fade("bao", GOLD_LIGHT, GOLD, "eda53e") + cord(
        [(-92, 382), (-96, 356), (-82, 341), (-68, 356), (-72, 382)], ACCENT, ACCENT_LINE, 2.6, 2.4
    )
    out += (
        circle(-82, 402, 25, "url(#bao)", GOLD_LINE, 2)
        + gold_line([(-106, 398), (-82, 403), (-58, 398)], 5)
        + sliver([(-101, 396), (-98, 387), (-89, 381)], "ffffff", 4.6, opacity=0.9)
    )
    out += (
        stroke([(-82, 412), (-82, 422)], GOLD_LINE, 4)
        + circle(-93, 412, 3, GOLD_LINE)
        + circle(-71, 412, 3, GOLD_LINE)
        + circle(-82, 411, 3, GOLD_LINE)
    )
    return out + holly(-82, 380, 0.85)


def hoof_boots():
    hoof = trace("5 588c, 24 587c, 26.6 606, 24.6 617c, 15.4 615c, 14.8 604c, 14 615c, 5 617c, 3 606")
    out = shape(hoof, "6b4638", "43281f", 1.8)
    out += shaft(496, 3.2) + sliver([(8, 520), (9.6, 560), (9.6, 586)], FOLD, 4, opacity=0.6)
    return (
        out
        + fur([(26, 588), (14, 592), (3.4, 588)], 5.6)
        + fur([(28, 508), (14.6, 511), (2.6, 508)], 6.4)
        + bell(18, 522, 3.6)
        + stroke([(17, 508), (18, 518)], ACCENT, 1.6)
    )


# ---------------------------------------------------------------- the nutcracker


def nutcracker():
    """A toy soldier's coat with gold cords, his teeth on her collar and his beard for a jabot."""
    skirt = skirt_defs() + fade("q24t", (0, "{trim}"), (1, "{trim-10}"))
    leg = trace(
        "-0.5 268c, 25 264c, 32 290, 38.3 314, 38.5 332, 37 358, 34 392, 31 424, 29 446, 28 470c, 15 473, 2.6 470c, 2.4 444, 2.2 420, 1.4 380, 0.4 340"
    )
    stripe = [(35, 318), (34.4, 356), (31.4, 400), (27.4, 440), (26.4, 466)]
    skirt += both_sides(
        shape(leg, "url(#q24t)", TRIM_LINE, 1.9)
        + sliver([(7, 350), (8, 410), (8, 462)], "{trim-26}", 5, opacity=0.7)
        + cord(stripe, GOLD, GOLD_LINE, 2.6, 1.8)
        + cord([(27.6, 467), (15, 470), (6, 468)], ACCENT, ACCENT_LINE, 6, 2.4)
        + circle(26, 467.4, 2.6, GOLD, GOLD_LINE, 1.1)
    )
    coat = trace("0 262c, 25 261c, 38 282, 54 316, 62 350, 64 372c, 46 380, 24 372, 9 352c, 2 300")
    skirt += both_sides(
        shape(coat, "url(#q24)", LINE, 2)
        + sliver([(20, 274), (34, 320), (38, 372)], FOLD, 6, opacity=0.55)
        + sliver([(28, 274), (46, 316), (54, 366)], FOLD, 5, opacity=0.45)
        + gold_line([(62.5, 362), (45, 371), (25, 364), (13, 347)], 5)
        + shape([(28, 300, "c"), (47, 296, "c"), (50, 306), (30, 312)], "url(#q24b)", ACCENT_LINE, 1.5)
        + circle(39, 304, 2.4, GOLD, GOLD_LINE, 1)
    )
    top = (
        top_defs()
        + bodice(HIGH_NECK)
        + both_sides(sliver([(32, 222), (28, 242), (23, 258)], FOLD, 5, opacity=0.5))
        + stroke([(0, 196), (0, 264)], LINE, 1.4)
    )
    for y, wide in ((214, 27), (225, 25), (236, 23), (247, 20.5)):
        top += gold_line([(-wide, y - 2.5), (0, y + 2), (wide, y - 2.5)], 4.2)
        top += "".join(
            circle(x, h, 3, GOLD, GOLD_LINE, 1.2) + circle(x - 0.9, h - 0.9, 0.9, "ffffff")
            for x, h in ((-wide, y - 2.5), (0, y + 2), (wide, y - 2.5))
        )
    top += (
        shape(both([(0, 257), (26, 254.5, "c"), (26.8, 269.5, "c"), (0, 273)]), TRIM, TRIM_LINE, 1.7)
        + poly([(-8, 257), (8, 257), (8, 273), (-8, 273)], GOLD, GOLD_LINE, 1.7)
        + poly([(-4, 261), (4, 261), (4, 269), (-4, 269)], TRIM, GOLD_LINE, 1.1)
    )
    beard = trace("-17 190c, 17 190c, 15 202, 11 214, 6 220c, 0 230c, -6 220c, -11 214, -15 202")
    top += shape(beard, "ffffff", TRIM_LINE, 1.7) + "".join(
        sliver([(x, 194), (x * 0.8, 206), (x * 0.35, 222)], "{trim-28}", 2) for x in (-11, -4, 4, 11)
    )
    jaw = [(-15, 174), (15, 174), (19, 191), (0, 196), (-19, 191)]
    top += poly(jaw, "url(#q19b)", ACCENT_LINE, 1.8) + shape(
        trace("-13 178c, 0 180.5, 13 178c, 14.6 188c, 0 191.5, -14.6 188c"), "ffffff", "{accent-40}", 1.4
    )
    top += "".join(stroke([(x, 179), (x * 1.12, 190)], "{accent-40}", 1.2) for x in (-9, -4.5, 0, 4.5, 9)) + stroke(
        [(-14, 183.4), (0, 186), (14, 183.4)], "{accent-40}", 1.2
    )
    sleeve = along_arm(0, 7, 2.6)
    cuff = [(60.5, 298, "c"), (77, 293, "c"), (83.5, 319, "c"), (67.5, 325.5, "c")]
    sleeve += (
        shape(cuff, "url(#q26b)", ACCENT_LINE, 1.7)
        + gold_line([(61.6, 301), (70, 301), (78, 296)], 4)
        + "".join(circle(x, y, 2, GOLD, GOLD_LINE, 1) for x, y in ((74, 307), (76, 314)))
    )
    sleeve += "".join(
        stroke([(x, y), (x + dx, y + 15)], GOLD_LINE, 4.6) + stroke([(x, y), (x + dx, y + 14.4)], GOLD, 2.8)
        for x, y, dx in ((36, 203, -1), (41, 205, 0), (46, 206, 0.6), (51, 206, 1.6), (56, 205, 2.6), (60, 202, 4))
    )
    pad = trace("29 194c, 40 187, 54 190, 64 201c, 52 209, 36 207, 30 202c")
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(
                sleeve
                + shape(pad, GOLD, GOLD_LINE, 1.8)
                + sliver([(36, 196), (46, 193), (56, 198)], GOLD_LIGHT, 3.4)
                + stroke([(33, 203), (46, 203), (60, 200)], GOLD_LINE, 1.2)
            )
        ),
    )


def shako():
    hat = trace("-45 58c, -46 30, -54 -8c, -28 -15, 0 -17, 28 -15, 54 -8c, 46 30, 45 58c, 0 48")
    out = fade("toushi", (0, "{accent+8}"), (1, "{accent-18}")) + shape(hat, "url(#toushi)", ACCENT_LINE, 2)
    out += sliver([(-41, 4), (-36, 26), (-36, 46)], "{accent+50}", 6, opacity=0.6) + sliver(
        [(40, 2), (36, 26), (36, 46)], "{accent-34}", 6, opacity=0.6
    )
    out += gold_line([(-53, -5), (-28, -11), (0, -13), (28, -11), (53, -5)], 5.6)
    for low, wide in ((28, 46), (36, 45.5)):
        out += gold_line([(-wide, 10), (-28, low - 7), (0, low), (28, low - 7), (wide, 10)], 3.6)
    out += both_sides(
        circle(46, 11, 4.4, GOLD, GOLD_LINE, 1.3)
        + "".join(
            stroke([(46, 14), (46 + x, 30)], GOLD_LINE, 2.6) + stroke([(46, 14), (46 + x, 29.6)], GOLD, 1.3)
            for x in (-3, 0, 3)
        )
    )
    out += shape(trace("-46.5 48c, -24 41.5, 0 39.5, 24 41.5, 46.5 48c, 46 58c, 0 49, -46 58c"), MAIN, LINE, 1.7)
    out += shape(
        trace("-46 57c, -24 50.5, 0 48.5, 24 50.5, 46 57c, 30 65, 0 69, -30 65"), "{accent-34}", "{accent-64}", 1.8
    ) + sliver([(-30, 59), (-10, 55), (10, 54.6)], "{accent+40}", 2.6, opacity=0.8)
    plume = trace("-6 10c, -13 -4, -11 -20, 0 -30, 11 -20, 13 -4, 6 10c")
    out += shape(plume, "ffffff", TRIM_LINE, 1.8) + "".join(
        sliver([(x * 0.4, 8), (x, -6), (x * 0.9, -20)], "{trim-24}", 2.2) for x in (-7, 0, 7)
    )
    return out + at(
        0,
        19,
        poly([(-10, -9), (10, -9), (10, 4), (0, 13), (-10, 4)], GOLD, GOLD_LINE, 1.7)
        + shape(star(6.4, 2.9), MAIN, LINE, 1.1),
    )


def soldier_curls():
    """Two rolls on each side and a short tail with a ribbon, as drummers wore them."""
    half = trace("0 40, 40 48, 61 84, 62 118, 52 148, 34 158, 0 160")
    tail = lock([(6, 150, 10), (-36, 176, 13), (-58, 214, 13), (-54, 256, 9), (-68, 286, 0.5)]) + lock(
        [(4, 152, 6), (-28, 186, 8), (-40, 224, 7), (-36, 262, 0.5)]
    )

    def roll(x, y, r):
        return (
            shape(
                [
                    (x - r * 1.1, y - r * 0.6),
                    (x, y - r),
                    (x + r * 1.1, y - r * 0.5),
                    (x + r * 1.2, y + r * 0.4),
                    (x, y + r),
                    (x - r * 1.1, y + r * 0.6),
                ],
                "url(#lock)",
                HAIR_LINE,
                1.9,
            )
            + stroke(
                [
                    (x + r * 0.7, y + r * 0.1),
                    (x + r * 0.2, y + r * 0.55),
                    (x - r * 0.5, y + r * 0.2),
                    (x - r * 0.2, y - r * 0.4),
                    (x + r * 0.5, y - r * 0.3),
                ],
                HAIR_LINE,
                1.3,
            )
            + sliver(
                [(x - r * 0.9, y - r * 0.3), (x - r * 0.2, y - r * 0.75), (x + r * 0.6, y - r * 0.6)],
                LIGHT,
                3,
                opacity=0.7,
            )
        )

    front = fringe_swept() + both_sides(roll(64, 130, 13) + roll(65, 107, 12.5))
    return front, tail + back(half) + bow(-44, 188, 1.3, "{tie}")


def sabre():
    blade = trace("79 340c, 86 300, 100 262, 119 238c, 112 268, 98 302, 86 341c")
    out = shape(blade, "eef3fb", "8792ac", 1.8) + sliver([(84, 330), (92, 296), (110, 254)], "b8c4dc", 2.4)
    out += (
        gold_line([(80, 346), (77, 368)], 6.6)
        + gold_line([(70, 341), (83, 345), (96, 341)], 5.6)
        + gold_line([(94, 342), (98, 358), (88, 372), (77, 370)], 4)
    )
    return (
        out
        + circle(77, 372, 4.2, GOLD, GOLD_LINE, 1.3)
        + stroke([(77, 375), (74, 390)], ACCENT, 2)
        + shape([(74, 388, "c"), (78, 396), (78, 408, "c"), (70, 408, "c"), (70, 396)], ACCENT, ACCENT_LINE, 1.4)
    )


def walnut():
    out = gold_line([(-68, 384), (-70, 354), (-81, 340), (-93, 354), (-96, 384)], 4.4)
    nut = trace("-82 370c, -66 373, -56 388, -58 408, -70 421, -82 425c, -94 421, -106 408, -108 388, -98 373")
    out += shape(nut, "d9a566", "80522c", 2) + stroke([(-82, 371), (-79, 390), (-84, 406), (-82, 424)], "80522c", 2.4)
    for line in (
        [(-94, 378), (-100, 390), (-92, 398), (-99, 410)],
        [(-88, 382), (-92, 392), (-88, 404), (-91, 416)],
        [(-70, 378), (-64, 390), (-72, 398), (-65, 410)],
        [(-75, 384), (-71, 394), (-76, 404), (-73, 416)],
    ):
        out += stroke(line, "a8733f", 1.9)
    return (
        out
        + sliver([(-102, 394), (-99, 382), (-90, 376)], "ffe6ba", 4, opacity=0.8)
        + circle(-82, 370, 4.2, GOLD, GOLD_LINE, 1.4)
    )


def guard_boots():
    dark, line = "{accent-38}", "{accent-68}"
    out = (
        shape(SOLE, dark, line, 1.8)
        + shaft(468, 2.4, dark, line)
        + shape([(8, 586, "c"), (18.6, 585, "c"), (20.4, 602), (14, 605), (8.2, 602)], dark)
    )
    out += sliver([(p[0] - 5, p[1]) for p in calf(468, 2.4)[0][:-1]], "{accent+45}", 3.2, opacity=0.8) + sliver(
        [(10, 606), (11, 611), (15, 613)], "{accent+45}", 2.2, opacity=0.8
    )
    top = trace("0.6 460.6, 7 463, 15.6 470, 24 463, 29.8 460.6, 28.6 477, 15 482, 2 477")
    return (
        out
        + shape([p + ("c",) if i in (0, 2, 4, 5, 7) else p for i, p in enumerate(top)], dark, line, 1.7)
        + stroke([(3, 465), (15.6, 474), (28, 465)], GOLD, 2.4)
        + circle(15.5, 478, 2.8, GOLD, GOLD_LINE, 1.1)
    )


# ---------------------------------------------------------------- the angel


def plumes(arm, tips, count, wide, fill, first=0.12, quills=True):
    """A row of a wing's feathers: they hang from its arm and end on a line of their own; the outer ones lie above."""
    out = ""
    for i in range(count):
        t = i / (count - 1)
        root, tip = along(arm, first + (1 - first) * t)[0], along(tips, t)[0]
        bend = 5 + 9 * t
        spine = [
            (*root, wide * 0.5),
            (lerp(root, tip, 0.3)[0] + bend * 0.8, lerp(root, tip, 0.3)[1], wide * 0.9),
            (lerp(root, tip, 0.65)[0] + bend, lerp(root, tip, 0.65)[1], wide),
            (lerp(root, tip, 0.9)[0] + bend * 0.4, lerp(root, tip, 0.9)[1], wide * 0.76),
        ]
        left, right = sides(spine)
        out += shape(left + [tip] + right[::-1], fill, "{accent-45}", 1.6) + (
            stroke([p[:2] for p in spine[1:]], "{accent-14}", 1.3) if quills else ""
        )
    return out


COOL = "{hem+32}"  # the shadows of white cloth


def angel_dress():
    """White upon white, a hem of clouds, and wings."""
    behind = fade("q30", (0, "fffdf4"), (0.62, "fffaf0"), (1, "{accent+10}")) + fade("q30s", "ffffff", "fff4d4")
    arm = [(20, 232), (38, 180), (66, 143), (92, 134), (110, 150)]
    wing = plumes(arm, [(48, 420), (78, 446), (97, 454), (112, 436)], 6, 13, "url(#q30)", 0.3) + plumes(
        arm, [(44, 332), (74, 346), (96, 342), (112, 320)], 6, 13, "url(#q30)", 0.24
    )
    wing += plumes(arm, [(40, 268), (68, 270), (92, 258), (115, 236)], 6, 12, "url(#q30s)", 0.16)
    wing += shape(
        tube([(x, y, r) for (x, y), r in zip(arm, (4, 8, 11, 12, 8))]), "ffffff", "{accent-45}", 1.7
    ) + plumes(
        [(x, y + 3) for x, y in arm], [(38, 224), (64, 210), (90, 202), (115, 190)], 5, 11.6, "url(#q30s)", 0.2, False
    )
    behind += both_sides(wing)
    cloth = Cloth([(250, 27), (284, 40), (330, 52), (420, 68), (520, 84), (590, 98)], 12)
    skirt = (
        skirt_defs()
        + fade("q24c", (0, "ffffff"), (1, COOL))
        + shape(cloth.outline(6, 4), "url(#q24)", "{accent-45}", 2)
    )
    skirt += cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), COOL, "ffffff", 6, 0.04)
    drape = trace(
        "-27 252c, 27 252c, 44 284, 60 330, 78 400c, 58 404, 34 440, 8 470c, -24 430, -54 374, -58 330, -44 284"
    )
    skirt += shape(drape, "url(#q24c)", "{accent-45}", 1.7, opacity=0.93)
    for a, b, c in (
        ((20, 262), (40, 320), (58, 396)),
        ((10, 264), (20, 340), (32, 432)),
        ((0, 264), (0, 340), (8, 456)),
        ((-12, 264), (-20, 330), (-22, 424)),
    ):
        skirt += sliver([a, b, c], COOL, 5, opacity=0.8)
    edge = [(78, 400), (58, 404), (34, 440), (8, 470), (-24, 430), (-54, 374)]
    skirt += gold_line(edge, 4) + "".join(
        at(x, y + 4, shape(star(6.6, 2.8), GOLD, GOLD_LINE, 1))
        for x, y in (along(edge, t)[0] for t in (0.02, 0.22, 0.42, 0.6, 0.8, 0.98))
    )
    puffs = trace("-104 594, -86 579, -66 582, -48 593, -26 586, -4 595, 18 586, 40 593, 62 580, 84 580, 104 594")
    cloud = [(-116, 606, "c")]
    for x, y in puffs:
        cloud += [(x - 8, y - 2), (x, y - 7), (x + 8, y - 2), (x + 11, y + 8, "c")]
    cloud += trace(
        "116 608, 104 616, 84 613c, 62 620, 42 615c, 20 621, -2 616c, -24 621, -44 615c, -66 620, -86 613c, -104 616"
    )
    skirt += shape(cloud, "ffffff", "{accent-40}", 1.8) + "".join(
        stroke([(x - 6, y + 14), (x - 1, y + 7), (x + 6, y + 11)], COOL, 2) for x, y in puffs[::2]
    )
    top = top_defs().replace("{main-8}", COOL) + bodice(
        [(0, 222, "c"), (10, 208), (16, 198), (20, 188, "c")] + SHOULDER, line="{accent-45}"
    )
    top += both_sides(
        sliver([(24, 192), (16, 216), (3, 238)], COOL, 3) + sliver([(34, 198), (26, 222), (8, 244)], COOL, 3.4)
    )
    for line in (
        [(30, 222), (0, 246), (-29, 258)],
        [(-30, 222), (0, 246), (29, 258)],
        [(-30, 246), (0, 250), (30, 246)],
    ):
        top += gold_line(line, 4)
    top += "".join(
        gold_line([(x * 0.2, 250), (x, 290), (x * 0.8, low)], 3.4) + circle(x * 0.8, low + 3, 3.4, GOLD, GOLD_LINE, 1.2)
        for x, low in ((-9, 330), (8, 346))
    )
    top += at(0, 247, shape(star(9, 4), GOLD, GOLD_LINE, 1.4) + circle(0, 0, 2.4, "ffffff"))
    wide = trace(
        "31 193, 41 192, 52 204, 62 234, 74 268, 90 304, 104 348, 110 398c, 92 386, 76 398c, 62 372, 52 330, 45 280, 40 240, 36 216"
    )
    sleeve = (
        shape(wide, "url(#q26)", "{accent-45}", 1.8, opacity=0.9)
        + sliver([(48, 212), (66, 280), (92, 380)], COOL, 5)
        + sliver([(43, 226), (56, 300), (76, 388)], COOL, 4.4)
    )
    rim = trace("60 368, 59 346, 66 331, 78 327, 91 333, 103 356, 110 398")
    sleeve += (
        mouth(rim, [(92, 386), (76, 398, "c")], "{hem-6}", line="{accent-45}")
        + gold_line([(109, 398), (92, 386), (76, 397), (62, 370)], 3.6)
        + gold_line([(37, 222), (48, 224), (59, 217)], 4)
    )
    return skirt, top, sleeve_defs().replace("{main-10}", COOL) + both_sides(sleeve), behind


def halo():
    out = glow("toushi", 0, 0, 62, (0.5, "fff0a8", 0), (0.72, "fff0a8", 0.75), (1, "fff0a8", 0))
    out += group(circle(0, 0, 62, "url(#toushi)"), transform="translate(0 0) scale(1 0.46)")
    for tone, wide in ((GOLD_LINE, 9.4), (GOLD, 6.8), ("fffbe0", 2.4)):
        out += ellipse(0, 0, 45, 14, None, tone, wide)
    band = trace("-56 80, -48 61, -28 46.5, 0 42, 28 46.5, 48 61, 56 80")
    out += gold_line(band, 4)
    for i in range(8):
        (x, y), turn = along(band, (i + 0.5) / 8)
        lean = 28 if i < 4 else -28
        out += at(x, y, shape([(0, 0, "c"), (4.4, -7), (0, -15, "c"), (-4.4, -7)], GOLD, GOLD_LINE, 1.2), turn + lean)
    return out + at(0, 42, shape(star(9, 4), "fffbe0", GOLD_LINE, 1.4))


def angel_curls():
    half = trace(
        "0 40, 40 48, 64 84, 70 120, 72 150, 82 176, 78 200, 86 226, 74 250c, 62 240, 48 256c, 34 242, 16 254c, 0 242"
    )
    front = (
        both_sides(
            ringlet([(58, 112), (62, 150), (60, 190), (64, 232)], 9)
            + lock([(52, 88, 3), (51, 112, 5), (48, 136, 4.4), (46, 164, 0.5)])
        )
        + fringe_parted()
    )
    return front, (
        back(half, [[(58, 150), (62, 190), (60, 240)], [(40, 170), (42, 210), (46, 246)]])
        + both_sides(ringlet([(74, 150), (80, 190), (77, 226), (82, 256)], 8.5))
    )


def harp():
    """A small lyre."""
    half = trace("8 340, 22 330, 29 306, 24 282, 20 264, 28 250, 35 254")
    out = "".join(stroke([(x, 272), (x * 0.9, 336)], "c99a48", 1.3) for x in (-12, -6, 0, 6, 12)) + gold_line(
        [(-25, 273), (0, 270), (25, 273)], 6
    )
    out += both_sides(gold_line(half, 7.6) + circle(34, 255, 4.4, GOLD, GOLD_LINE, 1.4)) + shape(
        [(-14, 336, "c"), (14, 336, "c"), (10, 348), (0, 354), (-10, 348)], GOLD, GOLD_LINE, 1.8
    )
    return at(
        97, 34, out + at(0, 270, shape(star(8, 3.6), "fffbe0", GOLD_LINE, 1.3)) + bow(0, 345, 0.8, "{trim}"), size=0.95
    )


def star_lantern():
    """A star with a light in it, on a chain."""
    out = (
        glow("bao", -82, 394, 34, (0, "fff4b0", 0.95), (0.55, "ffe68a", 0.5), (1, "ffe68a", 0))
        + gold_line([(-80, 342), (-82, 372)], 3.2)
        + circle(-82, 394, 34, "url(#bao)")
    )
    return out + at(
        -82,
        397,
        shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(star(26, 13))], GOLD, GOLD_LINE, 2)
        + shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(star(16, 8))], "fffbe0", opacity=0.9),
    )


def winged_sandals():
    out = ""
    for y, wide in ((552, 9), (566, 7.6), (580, 7)):
        out += gold_line([(13 - wide, y), (13, y + 4), (13 + wide, y)], 3.8)
    out += (
        shape(SOLE, "url(#shoe)", GOLD_LINE, 1.7)
        + shape([(9.4, 589, "c"), (18.6, 588, "c"), (20, 602), (14.6, 607), (9, 602)], "ffe3d4", GOLD_LINE, 1.2)
        + gold_line([(8.6, 596), (14, 600), (20.6, 595)], 3.8)
    )
    return out + "".join(
        at(19, 574, shape([(0, 0, "c"), (4, -7), (1.6, -15, "c"), (-2.6, -8)], "ffffff", "{accent-45}", 1.2), turn)
        for turn in (66, 42, 20)
    )


# ---------------------------------------------------------------- the winter rose


def frosted_petal(x, y, length, wide, turn, fill, line, lip):
    """A rose's petal that hangs, its edge rolled back, thin rime on it."""
    half = [
        (0, 0, "c"),
        (wide * 0.62, length * 0.08),
        (wide, length * 0.42),
        (wide * 1.02, length * 0.72),
        (wide * 0.8, length * 0.92),
        (wide * 0.36, length * 1.01),
        (0, length),
    ]
    rolled = [
        (0, length * 0.9),
        (wide * 0.4, length * 0.9),
        (wide * 0.74, length * 0.8),
        (wide * 1.01, length * 0.58, "c"),
        (wide * 1.04, length * 0.76),
        (wide * 0.82, length * 0.93),
        (wide * 0.36, length * 1.015),
        (0, length),
    ]
    rime = [
        (wide * 0.98, length * 0.76),
        (wide * 0.78, length * 0.91),
        (wide * 0.34, length * 0.985),
        (-wide * 0.34, length * 0.985),
        (-wide * 0.78, length * 0.91),
        (-wide * 0.98, length * 0.76),
    ]
    out = shape(both(half), fill, line, 1.9) + sliver(
        [(-wide * 0.3, length * 0.3), (-wide * 0.56, length * 0.5), (-wide * 0.56, length * 0.72)],
        "ffffff",
        6,
        opacity=0.35,
    )
    return at(x, y, out + shape(both(rolled), lip, line, 1.4) + sliver(rime, "ffffff", 3.6), turn)


def rose_gown():
    """A rose turned over: its heart is her bodice, its petals fall to the floor, ever paler, and rime lies on their rims."""
    skirt = (
        skirt_defs()
        + fade("q24o", (0, "{accent+35}"), (0.6, "{main-4}"), (1, "{main+25}"))
        + fade("q24m", (0, "{accent+10}"), (1, "{accent+58}"))
        + fade("q24i", (0, "{accent-12}"), (1, "{accent+26}"))
    )
    under = Cloth([(262, 24.5), (290, 50), (340, 72), (420, 92), (520, 106), (601, 111)], 16)
    skirt += shape(under.outline(8, 4), "url(#q24b)", ACCENT_LINE, 2)
    rows = (
        ((-72, 440, 150, 45, 6), (72, 440, 150, 45, -6), (-32, 424, 182, 54, 4), (36, 420, 184, 54, -4)),
        ((-64, 350, 160, 46, 11), (64, 350, 160, 46, -11), (4, 336, 196, 60, -2)),
        ((34, 282, 168, 50, -22), (-30, 278, 172, 54, 16)),
        ((-18, 262, 118, 38, 32), (14, 260, 132, 46, -14)),
        ((-8, 258, 84, 32, 12),),
    )
    looks = (
        ("url(#q24o)", LINE, "{main+45}"),
        ("url(#q24o)", LINE, "{main+45}"),
        ("url(#q24m)", "{accent-24}", "{accent+74}"),
        ("url(#q24m)", "{accent-34}", "{accent+66}"),
        ("url(#q24i)", "{accent-50}", "{accent+48}"),
    )
    for row, look in zip(rows, looks):
        skirt += "".join(frosted_petal(*one, *look) for one in row)
    skirt += "".join(
        glint(x, y, r) for x, y, r in ((-70, 470, 6), (52, 430, 5), (-30, 590, 6), (84, 560, 5), (20, 506, 5))
    )
    top = (
        top_defs()
        + bodice([(0, 222, "c"), (9, 213), (22, 210), (33, 213), (39, 211, "c")], "url(#q19b)", ACCENT_LINE)
        + darts("{accent-28}", "{accent+40}")
    )
    top += "".join(
        stroke([(-6, y), (6, y + 5)], TRIM, 1.7) + stroke([(6, y), (-6, y + 5)], TRIM, 1.7) for y in (228, 238, 248)
    )
    for x, turn in ((-22, 34), (22, -34), (-11, 17), (11, -17), (0, 0)):  # the calyx
        top += at(
            x,
            262,
            shape([(-6, 0, "c"), (6, 0, "c"), (7, 14), (0, 36, "c"), (-7, 14)], "7fb08a", "3f6b52", 1.6)
            + sliver([(-2, 4), (-3, 14), (0, 28)], "dff2e4", 2.4),
            turn * 1.1,
        )
    top += shape(both([(0, 260), (25.6, 257.5, "c"), (26.2, 267, "c"), (0, 271)]), "7fb08a", "3f6b52", 1.6)
    glove = along_arm(3, 7, 1.5, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent") + fur(
        [(66, 262), (56, 267), (46, 268)], 5.2
    )
    stole = fur([(62, 236), (60, 216), (48, 204), (30, 207), (14, 216), (0, 221)], 12.5)
    over = both_sides(glove) + flipped(stole) + stole
    for x, y, size in ((0, 222, 1.6), (-13, 219, 1.0), (13, 219, 1.0)):
        over += leaf(x - 7, y + 4, -70 if x <= 0 else 70, 0.8) + bloom(x, y, size)
    return skirt, top, sleeve_defs() + over


def fur_hat():
    out = fade("toushi", (0, "ffffff"), (1, "{trim-12}"))
    dome = trace("-50 52c, -52 26, -34 4, 0 -4, 34 4, 52 26, 50 52c")
    out += shape(dome, "{accent}", ACCENT_LINE, 2) + sliver(
        [(-34, 24), (-20, 8), (-2, 3)], "{accent+45}", 5, opacity=0.7
    )
    tufts = []
    for i in range(25):
        t = i / 24
        (x, y), _ = along(trace("-62 70, -64 46, -44 30, 0 24, 44 30, 64 46, 62 70"), t)
        tufts.append((x, y + (2.6 if i % 2 else -2.4)))
    for i in range(21):
        (x, y), _ = along([(58, 78), (34, 64), (0, 60), (-34, 64), (-58, 78)], i / 20)
        tufts.append((x, y + (3 if i % 2 else -1)))
    out += shape(tufts, "url(#toushi)", TRIM_LINE, 1.8) + "".join(
        stroke([(x - 3, y - 3), (x, y + 2), (x + 4, y - 2)], TRIM_LINE, 1.2, opacity=0.5)
        for x, y in trace("-46 52, -30 44, -12 48, 6 40, 12 54, -26 56, 52 62")
    )
    out += leaf(22, 34, -64, 1.5) + leaf(54, 36, 76, 1.5) + leaf(44, 58, 150, 1.3) + bloom(39, 40, 2.9)
    return out + "".join(circle(x, y, 3.6, "ffffff", TRIM_LINE, 1.2) for x, y in ((16, 45), (13, 37), (62, 50)))


def braid_loops():
    """Two plaits, each turned up into a loop."""
    half = trace("0 40, 40 48, 62 84, 64 118, 56 148, 40 168, 0 172")

    def loop():
        line = trace("60 122, 76 140, 82 166, 72 190, 56 188, 50 166, 54 142")
        out = ""
        for i in range(13, -1, -1):
            (x, y), turn = along(line, i / 13)
            knot = shape(
                [(-8, -5), (0, -1.6), (8, -5), (7.6, 3), (0, 9), (-7.6, 3)], "url(#lock)", HAIR_LINE, 1.7
            ) + sliver([(-5, -1.6), (-2, 2.4), (0, 5)], LIGHT, 2.2, opacity=0.65)
            out += at(x, y, knot, turn - 90)
        return out + bow(55, 140, 0.85, "{tie}")

    front = (
        both_sides(loop())
        + both_sides(lock([(53, 86, 4), (54, 106, 6.5), (52, 130, 6), (47, 160, 0.5)]))
        + fringe_soft()
    )
    return front, back(half, [[(58, 120), (54, 148), (40, 164)]])


def muff():
    """White fur on a ribbon, with a rose."""
    out = cord([(-106, 388), (-100, 356), (-82, 340), (-64, 356), (-58, 388)], ACCENT, ACCENT_LINE, 2.6, 2.4) + fur(
        [(-106, 398), (-94, 395), (-82, 394), (-70, 395), (-58, 398)], 20
    )
    out += ellipse(-104, 399, 5, 12, "{trim-20}", TRIM_LINE, 1.4) + ellipse(
        -60, 399, 5, 12, "{trim-20}", TRIM_LINE, 1.4
    )
    return out + leaf(-90, 404, -70, 1.1) + leaf(-74, 404, 70, 1.1) + bloom(-82, 399, 2)


# ---------------------------------------------------------------- the aurora


def light(name, low, high, first, second):
    """What fills a curtain of light: strong below, gone above."""
    bottom = max(y for _, y, *_ in low)
    return fade(
        name, (0, second, 0), (0.4, second, 0.75), (0.8, first, 0.95), (1, first, 1), box=(0, bottom - high, 0, bottom)
    )


def curtain(name, low, high, narrow=0.0, seed=0, rays=12):
    """Light that stands on a line and fades upward."""
    up = [(x * (1 - narrow), y - high) for x, y in low]
    out = shape(
        [low[0] + ("c",)] + low[1:-1] + [low[-1] + ("c",)] + [up[-1] + ("c",)] + up[-2:0:-1] + [up[0] + ("c",)],
        "url(#%s)" % name,
    )
    for i in range(rays):
        (x, y), _ = along(low, (i + 0.5) / rays)
        tall = high * (0.4 + 0.4 * ((i * 37 + seed * 17) % 10) / 10)
        out += sliver(
            [(x, y - 2), (x * (1 - narrow * 0.5), y - tall / 2), (x * (1 - narrow * tall / high), y - tall)],
            "ffffff",
            3.4 + (i * 7 + seed) % 3,
            opacity=0.5,
        )
    return out + stroke(low, "{trim}", 3, opacity=0.95)


def beam(x, y, high, wide, lean, fill):
    """One ray of such a curtain, pointed above and below."""
    return shape(
        [
            (x, y, "c"),
            (x + wide, y - high * 0.3),
            (x + lean + wide * 0.4, y - high * 0.8),
            (x + lean * 1.2, y - high, "c"),
            (x + lean - wide * 0.4, y - high * 0.75),
            (x - wide, y - high * 0.3),
        ],
        fill,
    ) + sliver([(x, y - 8), (x + lean * 0.4, y - high * 0.4), (x + lean, y - high * 0.85)], "ffffff", 3, opacity=0.6)


def drape(low, high, count, wide, fill):
    """A curtain of light in the sky: rays that stand on a line, and fade above, below and to its ends."""
    out = ""
    for i in range(count):
        (x, y), _ = along(low, i / (count - 1))
        tall = high * (0.5 + 0.5 * math.sin(math.pi * i / (count - 1))) * (1, 0.84, 0.95, 0.76)[i % 4]
        out += shape(
            [
                (x, y, "c"),
                (x + wide, y - tall * 0.22),
                (x + wide * 0.7, y - tall * 0.7),
                (x, y - tall, "c"),
                (x - wide * 0.7, y - tall * 0.7),
                (x - wide, y - tall * 0.22),
            ],
            fill,
        )
    return out


def aurora_gown():
    """A winter's night: curtains of light over snow and firs."""
    behind = fade(
        "q30", (0, "{accent}", 0), (0.34, "{accent}", 0.6), (0.72, "{main}", 0.85), (1, "{main+30}", 0)
    ) + fade("q30a", (0, "{main}", 0), (0.5, "{main+20}", 0.5), (1, "{accent}", 0))
    behind += drape([(30, 470), (70, 420), (104, 350), (123, 262)], 200, 9, 13, "url(#q30a)") + drape(
        [(-30, 500), (-66, 440), (-104, 380), (-123, 290)], 220, 9, 13, "url(#q30a)"
    )
    behind += drape([(14, 560), (44, 590), (72, 560), (96, 500), (120, 470)], 330, 13, 11, "url(#q30)") + drape(
        [(-14, 540), (-46, 560), (-74, 600), (-102, 560), (-122, 450)], 340, 13, 11, "url(#q30)"
    )
    cloth = Cloth([(262, 24.5), (284, 34), (320, 44), (420, 66), (520, 88), (606, 112)], 12)
    first = [
        cloth.at(u, v)
        for u, v in ((-0.96, 0.82), (-0.62, 0.74), (-0.25, 0.83), (0.12, 0.75), (0.5, 0.84), (0.96, 0.76))
    ]
    second = [cloth.at(u, v) for u, v in ((-0.95, 0.46), (-0.5, 0.6), (-0.1, 0.5), (0.3, 0.62), (0.95, 0.5))]
    skirt = (
        fade("q24", (0, "{accent-20}"), (0.3, "5a62ac"), (1, "2c3a72"))
        + light("q24l", second, 170, "{main}", "{accent}")
        + light("q24m", first, 150, "{main+20}", "{accent+10}")
    )
    skirt += (
        shape(cloth.outline(6, 3.5), "url(#q24)", "1f2a58", 2)
        + curtain("q24m", first, 150, 0.14, 2, 14)
        + curtain("q24l", second, 170, 0.42, 6, 12)
    )
    skirt += "".join(
        shape(
            [
                (x + a * r, y + b * r, "c")
                for a, b in trace("0 -1, 0.22 -0.22, 1 0, 0.22 0.22, 0 1, -0.22 0.22, -1 0, -0.22 -0.22")
            ],
            "ffffff",
        )
        for x, y, r in trace(
            "-14 300 4, 18 330 5, -30 372 4, 6 396 3.4, 46 410 5, -58 440 5, 30 500 4, -40 520 4, 74 500 4.4, -6 466 3.6"
        )
    )
    hem = cloth.hem(6, 3.5, 1.0)
    snow = [
        cloth.at(-0.985, 0.93) + ("c",),
        cloth.at(-0.6, 0.885),
        cloth.at(-0.15, 0.945),
        cloth.at(0.3, 0.9),
        cloth.at(0.7, 0.94),
        cloth.at(0.985, 0.9) + ("c",),
    ]
    firs = ""
    for u, v, size in trace(
        "-0.82 0.93 1.1, -0.64 0.92 0.85, -0.46 0.93 1.25, -0.24 0.95 0.8, 0.08 0.94 0.9, 0.28 0.92 1.3, 0.46 0.93 0.9, 0.72 0.95 1.15, 0.88 0.94 0.8"
    ):
        x, y = cloth.at(u, v)
        firs += (
            "M"
            + "L".join(
                xy((x + a * size, y + b * size))
                for a, b in trace(
                    "0 -40, 6 -27, 3.4 -27, 10 -13, 5 -13, 13 2, -13 2, -5 -13, -10 -13, -3.4 -27, -6 -27"
                )
            )
            + "z"
        )
    skirt += raw(firs, "1f3358", "8fd8d8", 1.1) + shape(
        snow + [hem[0] + ("c",)] + hem[1:-1] + [hem[-1] + ("c",)], "f4fbff", "8aa4cc", 1.7
    )
    top = fade("q19", (0, "{main+25}"), (0.55, "{main}"), (1, "{accent}")) + fade(
        "q19b", (0, "{accent+10}"), (1, "{accent-10}")
    )
    top += bodice([(0, 218, "c"), (10, 206), (20, 205), (32, 212), (38.5, 217, "c")])
    top += "".join(
        sliver([(x, 258), (x * 1.12, 236), (x * 1.25, 218)], "ffffff", 3.2, opacity=0.55)
        for x in (-20, -13, -5, 3, 11, 18)
    ) + both_sides(cord([(29, 212), (25.5, 197), (23.5, 189)], "{main+30}", LINE, 1.8, 2.4))
    top += (
        cord(trace("38 216, 31 211, 20 205, 10 206, 0 217, -10 206, -20 205, -31 211, -38 216"), TRIM, LINE, 2, 2.4)
        + sash(high=8, y=262)
        + at(0, 267, shape(star(9, 2.6, 4), "ffffff", ACCENT_LINE, 1.2))
    )
    veil = trace(
        "37 214c, 50 208, 61 218, 70 250, 84 290, 104 336, 124 396c, 110 390, 101 404c, 95 366, 84 330c, 74 333, 65 328c, 52 286, 43 248"
    )
    sleeve = fade("q26", (0, "{accent+20}", 0.95), (0.5, "{accent}", 0.8), (1, "{main}", 0.92))
    one = shape(veil, "url(#q26)", LINE, 1.7) + "".join(
        sliver(line, "ffffff", 3.4, opacity=0.5)
        for line in (
            [(50, 222), (66, 280), (78, 324)],
            [(56, 220), (82, 300), (112, 386)],
            [(46, 232), (56, 280), (68, 322)],
        )
    )
    return (
        skirt,
        top,
        (
            sleeve
            + both_sides(
                one
                + cord([(62, 221), (49, 216), (37, 218)], TRIM, LINE, 1.8, 2.4)
                + cord([(65, 327), (74, 332), (84, 329)], TRIM, LINE, 2.2, 2.4)
            )
        ),
        behind,
    )


def ray_crown():
    """Rays of light that stand on a silver band."""
    out = fade("toushi", (0, "{accent}", 0.3), (0.4, "{accent}", 0.9), (1, "{main}", 1))
    heights = (34, 50, 44, 62, 54, 70, 58, 75, 58, 70, 54, 62, 44, 50, 34)
    for i in (0, 14, 2, 12, 4, 10, 6, 8, 1, 13, 3, 11, 5, 9, 7):
        (x, y), _ = along(CROWN, 0.04 + 0.92 * i / 14)
        out += beam(x, y + 6, min(heights[i], y + 36), 6, x * 0.42, "url(#toushi)")
    out += cord([(x, y + 1) for x, y in CROWN], "{trim}", "{main-50}", 3.6, 2.4)
    return out + "".join(
        at(x, y, shape(star(r, r * 0.3, 4), "ffffff", "{accent-50}", 1.2))
        for x, y, r in ((0, 39, 12), (-30, 45, 8), (30, 45, 8), (-49, 61, 6), (49, 61, 6))
    )


def light_hair():
    """Very long, with strands in the colors of the sky."""
    half = trace(
        "0 40, 40 48, 62 84, 66 130, 64 180, 70 230, 66 280, 76 330, 70 380c, 56 366, 42 382c, 28 368, 12 381c, 0 370"
    )
    strands = [[(28, 170), (26, 250), (32, 360)], [(46, 170), (46, 250), (54, 362)]]
    colors = "".join(
        sliver(way(line), tone, wide, opacity=0.9)
        for way in (lambda p: p, mirror)
        for line, tone, wide in (
            ([(56, 150), (56, 220), (60, 290), (64, 368)], "{main}", 8),
            ([(38, 170), (36, 240), (44, 310), (46, 372)], "{accent}", 7),
            ([(62, 170), (66, 230), (62, 280), (72, 330)], "{accent+20}", 5),
        )
    )
    front = (
        both_sides(
            lock([(54, 84, 5), (61, 112, 9), (58, 150, 8.5), (64, 196, 8), (58, 240, 6.5), (66, 286, 0.5)])
            + sliver([(58, 110), (56, 150), (62, 196), (58, 250)], "{main}", 5)
            + sliver([(62, 120), (61, 156), (67, 200)], "{accent}", 3.4)
            + lock([(52, 88, 3), (51, 110, 4.5), (48, 136, 4), (47, 164, 0.5)])
        )
        + fringe_airy()
    )
    return front, back(half, strands) + colors


def polar_bear():
    """A purse like a white bear with a shining scarf."""
    out = cord([(-100, 388), (-98, 356), (-82, 341), (-66, 356), (-64, 388)], ACCENT, ACCENT_LINE, 2.2, 2.4)
    out += "".join(
        circle(x, 380, 8, "ffffff", "8aa4cc", 1.9) + circle(x, 380.6, 4, "c9dcf0") for x in (-100, -64)
    ) + ellipse(-82, 398, 27, 21.5, "ffffff", "8aa4cc", 2)
    out += (
        ellipse(-82, 404.6, 10.6, 7.6, "e6f0fa", "8aa4cc", 1.2)
        + ellipse(-82, 401.4, 3.6, 2.5, "41507c")
        + "".join(circle(x, 395, 2.7, "41507c") + circle(x - 0.9, 394, 0.9, "ffffff") for x in (-93, -71))
        + stroke([(-86, 406.6), (-82, 408.6), (-78, 406.6)], "41507c", 1.3)
    )
    return (
        out
        + cord([(-104, 413), (-82, 420), (-60, 413)], MAIN, LINE, 5, 2.4, "ffffff")
        + shape([(-70, 416, "c"), (-62, 415, "c"), (-58, 432, "c"), (-70, 433, "c")], ACCENT, ACCENT_LINE, 1.6)
    )


def light_ribbon():
    """A dancer's ribbon that shines like the sky."""
    curve = trace(
        "84 302, 96 276, 118 268, 128 286, 112 304, 96 318, 108 336, 126 344, 118 362, 98 374, 106 392, 126 398"
    )
    out = fade("huan", (0, "{accent}"), (0.5, "{main}"), (1, "{accent+10}"))
    out += shape(
        tube([(x, y, 6.6 - 0.36 * i) for i, (x, y) in enumerate(curve)]), "url(#huan)", "{accent-45}", 1.6
    ) + stroke(curve, "ffffff", 1.5, opacity=0.8)
    out += cord([(77, 366), (80, 346), (84, 306)], "ffffff", "8aa4cc", 3, 2.4)
    return out + "".join(
        at(x, y, shape(star(r, r * 0.28, 4), "ffffff", ACCENT_LINE, 1.1))
        for x, y, r in ((84, 302, 9), (128, 262, 6), (94, 398, 6), (76, 270, 6))
    )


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
            out += sliver(
                [(high * u + (x - high * u) * 0.25, top + (low - top) * 0.3), (x * 0.92, y - 24), (x, y - 10)],
                FOLD,
                4,
                opacity=0.7,
            )
        else:
            out += sliver(
                [(high * u + (x - high * u) * 0.35, top + (low - top) * 0.4), (x * 0.93, y - 14), (x, y + 3)],
                GLEAM,
                3.6,
                opacity=0.6,
            )
    if snow:
        line = [(x * 0.985, y - 4.4) + tuple(c) for x, y, *c in hem]
        out += stroke(line, "ffffff", 3)
    return out


def baubles(points, r=5.0):
    out = ""
    for i, (x, y) in enumerate(points):
        tone, line = (("f0505c", "a8434c"), ("ffd76a", "b07a2c"), ("ffffff", "6a7fa8"), ("6fb8f0", "6a7fa8"))[i % 4]
        out += circle(x, y, r, tone, line, 1.3) + circle(x - r * 0.34, y - r * 0.36, r * 0.28, "ffffff")
    return out


def tinsel(low, high, wide, sag):
    line = [(wide * u, low + (high - low) * (0.5 - u / 2) + sag * (1 - u * u)) for u in (1, 0.5, 0, -0.5, -1)]
    return cord(line, GOLD, GOLD_LINE, 2.8, 1.8) + stroke(line, "fffbe0", 1)


def fir_dress():
    """She is the tree: storey over storey of boughs, with tinsel and baubles."""
    skirt = skirt_defs()
    trunk = Cloth([(420, 30), (470, 34)], 4)
    skirt += trunk.lace(1.0, 8) + shape(trunk.outline(), "url(#q24b)", ACCENT_LINE, 1.8)
    for i, (top, high, low, wide, tips) in enumerate(
        ((352, 58, 446, 116, 8), (300, 40, 378, 90, 7), (260, 24.5, 316, 64, 5))
    ):
        skirt += boughs(top, high, low, wide, tips, 12)
        skirt += tinsel(low - 22 - i * 2, low - 36 + i * 2, wide * 0.83, 16)
        count = 5 - i
        skirt += baubles(
            [
                (wide * 0.76 * u, low - 12 - 6 * u + 10 * (1 - u * u))
                for u in ((k + 0.5) / count * 2 - 1 for k in range(count))
            ],
            r=5.6,
        )
    top = top_defs() + bodice(HIGH_NECK) + darts() + sash("url(#q19b)") + bow(0, 268, 1, ACCENT)
    sleeve = along_arm(0, 6, 2.2) + fur([(78, 308), (69, 313), (60, 312)], 5.6)
    cape = (
        boughs(186, 12, 236, 66, 5, 10, "url(#q26)")
        + tinsel(216, 208, 52, 12)
        + baubles([(-42, 222), (-15, 232), (15, 232), (42, 222)], r=4.8)
    )
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeve) + cape + fur([(18, 186), (9, 193), (0, 195), (-9, 193), (-18, 186)], 5.6)),
    )


def pixie():
    """Cropped short, with a few wisps."""
    half = trace("0 40, 42 48, 64 82, 68 112, 62 136, 54 148c, 44 140, 0 146")
    wisps = both_sides(
        lock([(54, 76, 5), (62, 100, 8.5), (60, 124, 7.5), (66, 146, 0.5)])
        + lock([(52, 84, 4), (54, 106, 6), (50, 126, 4.5), (47, 144, 0.5)])
    )
    tuft = lock([(4, 44, 4), (12, 30, 5), (26, 25, 4), (36, 31, 0.5)]) + lock(
        [(2, 44, 3), (2, 32, 4), (10, 22, 0.5)], light=False
    )
    return wisps + fringe_swept() + tuft, back(half)


def treetop():
    """The star on the tree, over a few twigs."""
    out = glow("toushi", 0, 14, 42, (0, "fff2a0", 0.9), (0.5, "ffe98a", 0.45), (1, "ffe98a", 0)) + fade(
        "toushib", GOLD_LIGHT, GOLD, "f6b545"
    )
    twigs = ""
    for i in range(13):
        (x, y), turn = along(CROWN, (i + 0.5) / 13)
        for lean in (-34, 26):
            twigs += at(
                x,
                y + 2,
                shape(
                    trace("-3 0c, -4.6 -9c, 0 -19c, 4.6 -9c, 3 0c"), "5fb070" if lean > 0 else "469a5c", "2c6340", 1.3
                ),
                turn + lean,
            )
    twigs += baubles([along(CROWN, t)[0] for t in (0.08, 0.22, 0.35, 0.65, 0.78, 0.92)], r=5)
    out += circle(0, 14, 42, "url(#toushi)") + twigs
    big = star(36, 17)
    out += at(
        0,
        14,
        shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(big)], "url(#toushib)", GOLD_LINE, 2),
    )
    return out + at(
        0, 14, "".join(poly([(0, 0), big[i][:2], big[i + 1][:2]], "fffbe0", opacity=0.65) for i in (0, 2, 4, 6, 8))
    )


# ---------------------------------------------------------------- the snow globe


def globe_dress():
    """A glass ball on its stand, and in it a house in the snow."""
    x0, y0, r = 0, 356, 103
    skirt = skirt_defs() + glow("q24g", -22, 326, 132, (0, "{main+55}"), (0.6, "{main+10}"), (1, "{main-28}"))
    stand = trace("-66 434c, 66 434c, 74 446, 86 462, 88 476c, 0 489, -88 476c, -86 462, -74 446")
    skirt += (
        shape(stand, "url(#q24b)", ACCENT_LINE, 2)
        + gold_line([(84, 462), (44, 472), (0, 475), (-44, 472), (-84, 462)], 4.4)
        + "".join(
            at(x, y, shape(star(6, 2.8), GOLD, GOLD_LINE, 1.1))
            for x, y in ((-58, 454), (-30, 460), (0, 462), (30, 460), (58, 454))
        )
    )
    skirt += circle(x0, y0, r, "url(#q24g)", LINE, 2.2)
    for x, y, size in ((-66, 404, 1.0), (66, 402, 1.15), (-46, 408, 1.3), (48, 412, 0.9)):
        fir = trace("0 -44, 8 -28, 5 -28, 13 -13, 8 -13, 17 4, -17 4, -8 -13, -13 -13, -5 -28, -8 -28")
        skirt += at(
            x,
            y,
            poly(fir, "6fb58a", "3c7a5c", 1.6)
            + raw("M-4 -32L0 -44L4 -32zM-8 -16L-4 -24L0 -17L4 -24L8 -16L0 -20z", "ffffff"),
            0,
            size,
        )
    hill = trace("-92 400c, -60 396, -24 404, 20 398, 60 402, 92 400c, 70 432, 36 452, 0 458, -36 452, -70 432")
    skirt += shape(hill, "ffffff", "a9c4de", 1.6)
    house = (
        poly([(-24, 366), (24, 366), (24, 408), (-24, 408)], "f6dcb8", "a06c48", 1.8)
        + poly([(12, 338), (21, 338), (21, 358), (12, 350)], "d98a6a", "9a4a3c", 1.5)
        + poly([(-34, 370), (0, 334), (34, 370)], "{accent}", ACCENT_LINE, 2)
    )
    snow = trace(
        "-36 372c, -18 351, 0 331, 18 351, 36 372c, 29 374, 20 364, 12 362, 4 350, -5 354, -13 361, -22 365, -29 374"
    )
    house += shape(snow, "ffffff", "a9c4de", 1.5)
    house += poly([(-6, 386), (6, 386), (6, 408), (-6, 408)], "a8644a", "6e3c30", 1.4) + "".join(
        poly([(x, 378), (x + 10, 378), (x + 10, 390), (x, 390)], "ffe58a", "a06c48", 1.4)
        + raw("M%s 384h10M%s 378v12" % (n(x), n(x + 5)), None, "a06c48", 1)
        for x in (-20, 10)
    )
    skirt += house + stroke([(0, 410), (6, 424), (-6, 440)], "c8dbec", 3)
    flakes = trace(
        "-70 332 3, -48 306 2.4, -30 344 2.6, -62 366 2.6, 40 310 3, 66 334 2.4, 76 366 3, 46 346 2.4, -12 312 2.8, 18 322 2.2, -82 354 2, 56 380 2.2, -40 376 2"
    )
    skirt += "".join(circle(x, y, s, "ffffff", opacity=0.95) for x, y, s in flakes)
    skirt += (
        sliver([(-72, 298), (-89, 332), (-90, 376), (-76, 410)], "ffffff", 10, opacity=0.75)
        + sliver([(-50, 281), (-58, 286), (-64, 292)], "ffffff", 8, opacity=0.75)
        + sliver([(86, 390), (74, 416), (52, 436)], "ffffff", 5, opacity=0.55)
    )
    top = (
        top_defs()
        + bodice(HIGH_NECK, TRIM, TRIM_LINE)
        + both_sides(sliver([(33, 214), (29, 240), (24, 262)], "{trim-22}", 5, opacity=0.8))
    )
    for x in (-12, 0, 12):  # a knitted plait
        top += "".join(stroke([(x - 3.4, y), (x, y + 4), (x + 3.4, y)], "{trim-28}", 1.7) for y in range(206, 258, 9))
    top += shape(both([(0, 176), (13.6, 172, "c"), (16, 188, "c"), (0, 194)]), "{trim}", TRIM_LINE, 1.8) + "".join(
        stroke([(x, 177.5 - abs(x) * 0.16), (x * 1.1, 191 - abs(x) * 0.2)], "{trim-28}", 1.3)
        for x in (-9, -4.5, 0, 4.5, 9)
    )
    top += sash() + bow(0, 267, 1, ACCENT)
    sleeve = along_arm(0, 6, 3.6, "url(#q26t)", TRIM_LINE, flare=1, tone="trim") + "".join(
        stroke([(x - 4, y), (x, y + 4), (x + 4, y)], "{trim-28}", 1.7)
        for x, y in trace("48 218, 51 231, 54 244, 57 257, 60 270, 63 283, 66 295")
    )
    cuff = shape(trace("58 300c, 68 303, 78 297c, 82 311c, 72 317, 62 315c"), "url(#q26b)", ACCENT_LINE, 1.7)
    return skirt, top, sleeve_defs() + both_sides(sleeve + cuff)


def bubble_tails():
    """Two long tails, tied again and again into balls."""
    half = trace("0 40, 40 48, 62 84, 65 118, 57 148, 40 164, 0 168")
    out = ""
    for x, y, r in ((76, 276, 8), (80, 252, 12), (80, 222, 15), (76, 188, 17.5), (67, 152, 18)):
        out += (
            ellipse(x, y, r, r * 1.08, "url(#lock)", HAIR_LINE, 1.9)
            + sliver([(x - r * 0.6, y + r * 0.3), (x - r * 0.55, y - r * 0.4), (x, y - r * 0.8)], LIGHT, 4, opacity=0.7)
            + sliver([(x + r * 0.1, y - r * 0.9), (x + r * 0.35, y), (x + r * 0.1, y + r * 0.9)], SHADE, 2.6)
        )
        if r > 8:
            out += circle(x + (1 if r > 15 else -1), y + r * 1.05, 4.4, "{tie}", "{tie-55}", 1.5)
    return side_locks(160, 6.5) + fringe_soft(), back(half) + both_sides(out)


def earmuffs():
    out = fade("toushi", (0, "ffffff"), (1, "{trim-12}"))
    hoop = trace("-64 104, -62 72, -46 46, -24 35, 0 31.5, 24 35, 46 46, 62 72, 64 104")
    out += cord(hoop, ACCENT, ACCENT_LINE, 7, 2.4, "{accent+45}")
    tufts = []
    for i in range(22):
        a = math.pi * 2 * i / 22
        tufts.append((69 + math.sin(a) * (20 if i % 2 else 17.4), 112 - math.cos(a) * (22 if i % 2 else 19.4)))
    one = shape(tufts, "url(#toushi)", TRIM_LINE, 1.9) + "".join(
        stroke([(x - 3, y - 2), (x, y + 2), (x + 4, y - 2)], TRIM_LINE, 1.2, opacity=0.5)
        for x, y in ((62, 104), (74, 102), (66, 120), (78, 116))
    )
    return out + both_sides(one) + at(30, 38, bow(0, 0, 1.05, ACCENT), 24)


def little_globe():
    """A snow globe to carry, with a snowman."""
    out = cord([(-102, 392), (-98, 356), (-82, 341), (-66, 356), (-62, 392)], ACCENT, ACCENT_LINE, 2, 2.4) + circle(
        -82, 393, 26, "d6ecfb", "6f95b8", 2
    )
    out += shape([(-103, 406, "c"), (-82, 400), (-61, 406, "c"), (-70, 417), (-82, 419), (-94, 417)], "ffffff")
    out += (
        circle(-82, 401, 9, "ffffff", "9db6cf", 1.4)
        + circle(-82, 388, 6.6, "ffffff", "9db6cf", 1.4)
        + stroke([(-88, 393.6), (-82, 395), (-76, 393.6)], ACCENT, 3)
        + circle(-84.4, 387, 1, "4c5a78")
        + circle(-79.6, 387, 1, "4c5a78")
        + stroke([(-82, 389), (-78, 390)], "f08a3c", 2)
    )
    out += "".join(
        circle(x, y, 1.6, "ffffff") for x, y in ((-98, 388), (-94, 376), (-70, 378), (-66, 392), (-84, 373))
    ) + sliver([(-103, 396), (-103, 384), (-94, 374)], "ffffff", 4, opacity=0.9)
    return (
        out
        + shape([(-100, 415, "c"), (-64, 415, "c"), (-59, 429, "c"), (-105, 429, "c")], ACCENT, ACCENT_LINE, 1.9)
        + gold_line([(-98, 422), (-66, 422)], 3)
    )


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


def cookie_suit():
    """A gingerbread man from head to toe: round legs, piped edges, sweets for buttons."""
    skirt = skirt_defs()
    leg = trace(
        "0 262c, 25.4 262c, 36 284, 45 314, 47 350, 44 400, 41 450, 42 500, 45 536, 41 562, 24 571, 6 562, 1.6 536, 2 480, 2 400, 0.6 352c"
    )
    skirt += both_sides(
        shape(leg, "url(#q24)", LINE, 2) + sliver([(12, 360), (13, 440), (12, 550)], FOLD, 6, opacity=0.45)
    )
    skirt += both_sides(
        icing([(41, 300), (41.6, 350), (38, 400), (35.6, 450), (36.6, 500), (39, 534)], width=2.6)
        + icing([(43, 540), (24, 546), (3.4, 540)], 4, 4.4)
        + icing([(41, 520), (23, 525), (4, 520)], width=2.6)
    )
    skirt += sliver([(-31, 312), (-32, 400), (-30, 500)], GLEAM, 6, opacity=0.5) + sliver(
        [(28, 312), (28, 400), (27, 500)], GLEAM, 5, opacity=0.35
    )
    skirt += "".join(
        circle(x, y, 1.7, FOLD, opacity=0.8)
        for x, y in trace("-22 330, 20 350, -18 420, 26 430, -27 480, 18 490, 8 310, -8 300")
    )
    for way in (1, -1):
        skirt += at(24 * way, 438, shape(HEART, ACCENT, ACCENT_LINE, 1.2), -6 * way, 1.5)
    top = (
        top_defs()
        + bodice(HIGH_NECK, low=[(26.6, 272, "c"), (12, 276), (0, 277)])
        + both_sides(sliver([(33, 214), (29, 240), (24, 262)], FOLD, 5, opacity=0.5))
    )
    top += icing([(34, 212), (29, 236), (25, 256)], width=2.6) + icing([(-34, 212), (-29, 236), (-25, 256)], width=2.6)
    for y, tone, line in ((222, "{accent}", ACCENT_LINE), (240, "8fcb62", "4f7f3e"), (258, "ffd76a", "b07a2c")):
        top += gumdrop(0, y, tone, line, 7)
    top += icing([(25.6, 270), (12, 273), (0, 274), (-12, 273), (-25.6, 270)], 7, 3)
    sleeve = (
        along_arm(0, 6, 4.6, flare=2.4)
        + icing([(79.6, 303), (69, 308), (58, 306)], 3, 3.6)
        + icing([(76, 290), (66, 295), (55.4, 293)], width=2.6)
    )
    collar = trace("0 194c, 13 183c, 27 188, 35 200, 27 209, 14 211, 3 206")
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(sleeve)
            + both_sides(shape(collar, TRIM, TRIM_LINE, 1.8))
            + bow(0, 199, 1.15, ACCENT)
        ),
    )


def bakery_rolls():
    """A bun on each side, rolled like pastry."""
    half = trace("0 40, 40 48, 62 84, 64 118, 58 146, 42 162, 0 166")
    coil = []
    for i in range(17):
        a, r = i * 0.72 + 2.6, 17 * (1 - i / 18)
        coil.append((72 + math.sin(a) * r, 128 - math.cos(a) * r))
    roll = (
        circle(72, 128, 19, "url(#lock)", HAIR_LINE, 2)
        + cord(coil, HAIR_LINE, SHADE, 1.4)
        + sliver([(58, 128), (62, 117), (71, 112)], LIGHT, 4, opacity=0.8)
    )
    return both_sides(roll) + side_locks(150, 5.5) + fringe_soft(), back(half)


def gingerman():
    """The cookie itself, about 52 high, around 0, 0."""
    body_ = trace("0 -27, 10 -23, 12 -13, 7 -5c, 14 -6, 24 -9, 28 -2, 22 4, 11 6c, 12 14, 19 24, 13 30, 5 25, 0 17c")
    out = shape(both(body_), "d99a5b", "8a5230", 2) + both_sides(
        stroke([(22, -7.4), (25, 1)], "fffdf8", 2.2)
        + stroke([(8, 23), (15, 19)], "fffdf8", 2.2)
        + circle(4.4, -16, 1.7, "6b3c28")
    )
    return (
        out
        + stroke([(-4.6, -11), (0, -8.6), (4.6, -11)], "fffdf8", 2)
        + circle(0, 0, 2.4, "ee5468", "98283c", 1)
        + circle(0, 8, 2.4, "8fcb62", "4f7f3e", 1)
    )


def cookie_clip():
    """A gingerbread man who sits on a band of icing."""
    band = trace("-57 82, -48 59, -28 45, 0 40.5, 28 45, 48 59, 57 82")
    out = cord(band, "d99a5b", "8a5230", 6.4, 2.6)
    wave = []
    for i in range(25):
        (x, y), _ = along(band, i / 24)
        wave.append((x, y + (1.9 if i % 2 else -1.9)))
    out += stroke(wave, "fffdf8", 2.2)
    return (
        out
        + at(-31, 26, gingerman(), -16, 1.32)
        + at(22, 43, shape(HEART, ACCENT, ACCENT_LINE, 1.3), 8, 1.3)
        + at(40, 53, shape(HEART, "fffdf8", "c9a07a", 1.3), 22, 0.95)
    )


def cookie_house():
    """A purse like a gingerbread house."""
    out = cord([(-100, 384), (-97, 354), (-82, 341), (-67, 354), (-64, 384)], ACCENT, ACCENT_LINE, 2.2, 2.4)
    out += poly([(-104, 392), (-60, 392), (-60, 428), (-104, 428)], "d99a5b", "8a5230", 2) + poly(
        [(-112, 396), (-82, 366), (-52, 396)], "b9763f", "8a5230", 2
    )
    out += stroke(
        trace("-112 396, -104 401, -97 395, -89 402, -82 395, -75 402, -67 395, -60 401, -52 396"), "fffdf8", 3.6
    ) + stroke([(-110, 394), (-82, 366), (-54, 394)], "fffdf8", 3)
    out += shape(
        [(-88, 428, "c"), (-88, 413), (-82, 407), (-76, 413), (-76, 428, "c")], "8a5230", "fffdf8", 2
    ) + "".join(poly([(x, 408), (x + 8, 408), (x + 8, 416), (x, 416)], "ffe58a", "fffdf8", 1.8) for x in (-100, -72))
    return (
        out
        + gumdrop(-82, 384, "{accent}", ACCENT_LINE, 4.6)
        + gumdrop(-95, 389, "8fcb62", "4f7f3e", 3.6)
        + gumdrop(-69, 389, "ffd76a", "b07a2c", 3.6)
    )


def candy_cane():
    cane = trace("82 416, 80 352, 78 290, 80 266, 94 254, 109 262, 112 280")
    out = cord(cane, "fffdf8", "a8434c", 9, 3)
    for i in range(15):
        (x, y), turn = along(cane, (i + 0.6) / 15.4)
        a = math.radians(turn)
        dx, dy = math.cos(a), math.sin(a)
        out += poly(
            [
                (x - dy * 4.4 - dx * 3.6, y + dx * 4.4 - dy * 3.6),
                (x - dy * 4.4 + dx * 0.8, y + dx * 4.4 + dy * 0.8),
                (x + dy * 4.4 + dx * 3.6, y - dx * 4.4 + dy * 3.6),
                (x + dy * 4.4 - dx * 0.8, y - dx * 4.4 - dy * 0.8),
            ],
            "ee4a58",
        )
    return out + stroke([(77, 400), (75, 340), (73.4, 292)], "ffffff", 1.3, opacity=0.8) + bow(78, 306, 1, ACCENT)


def iced_shoes():
    out = shape(trace("4 566, 26 565, 28 590, 27 607, 15 617.4, 4 610, 2 590"), "url(#shoe)", LINE, 1.9)
    return out + icing([(26, 586), (15, 590), (3.6, 586)], 3, 3, 2.6) + gumdrop(15, 602, "{accent}", ACCENT_LINE, 4)


# ---------------------------------------------------------------- the carol


def notes(x, y, size=1.0, turn=0, double=False):
    tone, line = "{accent}", "{accent-58}"
    if double:
        one = (
            stroke([(-5, 6), (-5, -12)], line, 3.4)
            + stroke([(9, 3), (9, -15)], line, 3.4)
            + poly([(-6.6, -13), (10.6, -17), (10.6, -11), (-6.6, -7)], tone, line, 1.3)
            + ellipse(-8, 7, 4.8, 3.8, tone, line, 1.4)
            + ellipse(6, 4, 4.8, 3.8, tone, line, 1.4)
        )
    else:
        one = (
            stroke([(3.6, 6), (3.6, -13)], line, 3.4)
            + shape([(3, -14, "c"), (11, -7), (11, 1, "c"), (8, -4), (3, -7, "c")], tone, line, 1.3)
            + ellipse(0, 7, 5, 4, tone, line, 1.4)
        )
    return at(x, y, one, turn, size)


def clef(x, y, size=1.0):
    whole = trace("2 24, -1 -14, 1 -24, 6 -27, 7 -20, 0 -10, -9 0, -8 10, 0 13, 8 8, 6 0, -1 0, -4 5")
    return at(x, y, cord(whole, ACCENT, ACCENT_LINE, 2.8) + circle(0, 25, 3.4, ACCENT, ACCENT_LINE, 1.3), 8, size)


def bell_gown():
    """A skirt like a bell, and a song that winds around it."""
    cloth = Cloth(trace("262 24.5, 278 50, 310 72, 380 84, 470 94, 540 108, 584 126, 600 132"), 13)
    skirt = skirt_defs() + fade("q24k", GOLD_LIGHT, GOLD, "e8a23c") + shape(cloth.outline(), "url(#q24)", LINE, 2)
    skirt += cloth.folds((-0.86, -0.56, -0.22, 0.22, 0.56, 0.86), width=8)
    staff = []
    for k in range(5):
        staff.append(
            [
                cloth.at(u, v + k * 0.036)
                for u, v in ((0.985, 0.32), (0.62, 0.47), (0.2, 0.5), (-0.3, 0.44), (-0.7, 0.47), (-0.985, 0.6))
            ]
        )
    band = [(p[0], p[1] - 9) for p in staff[0]], [(p[0], p[1] + 9) for p in staff[-1]]
    skirt += shape(
        [band[0][0] + ("c",)]
        + band[0][1:-1]
        + [band[0][-1] + ("c",), band[1][-1] + ("c",)]
        + band[1][-2:0:-1]
        + [band[1][0] + ("c",)],
        TRIM,
        TRIM_LINE,
        1.8,
    )
    skirt += (
        "".join(stroke(line, "{main-20}", 1.2) for line in staff) + gold_line(band[0], 3.6) + gold_line(band[1], 3.6)
    )
    skirt += clef(*cloth.at(0.72, 0.53), 1.0)
    for u, v, double, turn in (
        (0.38, 0.555, True, 4),
        (0.12, 0.56, False, 0),
        (-0.14, 0.53, True, -2),
        (-0.42, 0.52, False, 0),
        (-0.68, 0.55, True, 8),
    ):
        skirt += notes(*cloth.at(u, v), 1.0, turn, double)
    lip, top_ = cloth.hem(0, 0, 1.0), cloth.hem(0, 0, 0.93)
    skirt += (
        shape(
            [top_[0] + ("c",)] + top_[1:-1] + [top_[-1] + ("c",), lip[-1] + ("c",)] + lip[-2:0:-1] + [lip[0] + ("c",)],
            "url(#q24k)",
            GOLD_LINE,
            2,
        )
        + stroke(cloth.hem(0, 0, 0.96), GOLD_LIGHT, 2)
        + gold_line(cloth.hem(0, 0, 0.885), 3.4)
    )
    skirt += "".join(holly(*cloth.at(u, 0.945), 0.72) for u in (-0.8, -0.4, 0, 0.4, 0.8))
    top = (
        top_defs()
        + bodice(HIGH_NECK)
        + darts()
        + buttons((238, 248), 0, GOLD, GOLD_LINE, 2.6)
        + sash()
        + at(0, 268, bell(0, 0, 7))
    )
    sleeve = along_arm(0, 7, 2.6) + fur([(83, 318), (75, 323), (66, 324)], 6)
    cape = trace("0 188, 14 184c, 30 188, 50 197, 66 222, 76 256, 78 268c, 60 268, 40 262, 20 256, 0 254")
    over = shape(both(cape), "url(#q26)", LINE, 2) + both_sides(
        sliver([(24, 192), (40, 222), (48, 262)], FOLD, 6, opacity=0.55)
        + sliver([(36, 194), (56, 222), (66, 262)], GLEAM, 4.4, opacity=0.5)
        + sliver([(12, 196), (16, 226), (18, 252)], FOLD, 5, opacity=0.5)
    )
    edge = trace("78 266, 60 267, 40 261, 20 255, 0 253, -20 255, -40 261, -60 267, -78 266")
    over += (
        gold_line([(x * 0.97, y - 9) for x, y in edge], 3.4)
        + fur(edge, 5.4)
        + stroke([(0, 196), (0, 250)], LINE, 1.5)
        + both_sides(notes(30, 232, 0.72, 8) + notes(54, 240, 0.66, -10, True))
    )
    over += lace([(22, 190), (10, 198), (0, 200), (-10, 198), (-22, 190)], 7) + bow(0, 203, 1.15, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over


def bonnet():
    """Its brim frames her face, as on old Christmas cards."""
    out = fade("toushi", (0, "{main+14}"), (1, "{main-10}"))
    outer = [(62, 132), (77, 110), (82, 78), (71, 42), (45, 14), (0, 2)]
    inner = [(0, 36), (26, 41), (47, 56), (59, 80), (62, 106), (60, 126, "c")]
    right = [(60, 130, "c")] + outer[1:]
    frill = [(64, 130)] + [(x * 1.03, y - 1) for x, y in outer[1:]]
    line = frill + [(-x, y) for x, y in frill[-2::-1]]
    out += lace(line[::-1], 8, TRIM, TRIM_LINE, False)
    rim = right[:-1] + [(0, 2)] + [(-x, y) + tuple(c) for x, y, *c in right[-2::-1]]
    hollow = [(-x, y) + tuple(c) for x, y, *c in inner[:0:-1]] + inner
    out += shape(rim + hollow, "url(#toushi)", LINE, 2)
    out += stroke(
        trace("-72 112, -76 80, -66 48, -42 24, 0 13, 42 24, 66 48, 76 80, 72 112"), "{main-22}", 1.6
    ) + sliver([(-70, 70), (-58, 42), (-34, 24)], GLEAM, 6, opacity=0.7)
    ribbon = trace("-61 128, -62 102, -57 78, -46 56, -26 42, 0 37, 26 42, 46 56, 57 78, 62 102, 61 128")
    out += cord(ribbon, ACCENT, ACCENT_LINE, 4, 2.4, "{accent+45}") + both_sides(bow(64, 127, 0.78, ACCENT))
    return out + holly(30, 27, 1.0, 30) + bell(30, 22, 5)


def carol_curls():
    """Three short curls at each cheek."""
    half = trace("0 40, 40 48, 62 84, 64 118, 58 150, 44 166, 0 168")
    curls_ = (
        ringlet([(70, 112), (74, 146), (71, 180)], 9)
        + ringlet([(50, 124), (53, 160), (50, 190)], 7.6)
        + ringlet([(61, 112), (63, 156), (60, 202)], 9)
    )
    return both_sides(curls_) + fringe_parted(), back(half)


def song_book():
    page, line = "fffaf0", "a8907a"
    out = shape(trace("61 302c, 92 308c, 124 298c, 126 342c, 93 352c, 60 346c"), MAIN, LINE, 2)
    out += shape(
        [(64, 300, "c"), (78, 299), (92, 306, "c"), (92, 347, "c"), (78, 340), (64, 342, "c")], page, line, 1.5
    ) + shape(
        [(92, 306, "c"), (106, 296), (121, 295, "c"), (122, 338, "c"), (106, 338), (92, 347, "c")], page, line, 1.5
    )
    for y in (308, 320, 332):
        out += "".join(
            stroke([(67, y + d), (78, y - 0.6 + d), (89, y + 4 + d)], "c9b4a0", 0.9)
            + stroke([(95, y + 3 + d), (106, y - 4 + d), (118, y - 5 + d)], "c9b4a0", 0.9)
            for d in (0, 3, 6)
        )
    out += "".join(
        ellipse(x, y, 2.2, 1.8, "8a4a54") + stroke([(x + 1.8, y), (x + 1.8, y - 8)], "8a4a54", 1.3)
        for x, y in trace("71 313, 80 314, 72 326, 84 329, 76 337, 100 313, 110 307, 99 326, 112 320, 106 332")
    )
    return at(
        13,
        5,
        out
        + shape(
            [(90, 346, "c"), (95, 346, "c"), (96, 372, "c"), (92.6, 367, "c"), (89, 372, "c")], ACCENT, ACCENT_LINE, 1.3
        ),
    )


def lantern():
    out = (
        glow("bao", -83, 398, 34, (0, "fff0a0", 0.95), (0.55, "ffdf7a", 0.4), (1, "ffdf7a", 0))
        + circle(-83, 398, 34, "url(#bao)")
        + gold_line([(-82, 344), (-82, 362)], 3.4)
        + circle(-82, 362, 5, None, GOLD_LINE, 3)
    )
    out += (
        poly([(-98, 380), (-66, 380), (-64, 418), (-100, 418)], "fff6cc", GOLD_LINE, 2)
        + shape([(-82, 388, "c"), (-76, 399), (-82, 407), (-88, 399)], "ff9a3c", "d8642c", 1.3)
        + ellipse(-82, 401, 2.4, 4, "fff6cc")
        + poly([(-86, 407), (-78, 407), (-78, 418), (-86, 418)], "ffffff", "c9b4a0", 1.2)
    )
    out += (
        poly([(-102, 381), (-82, 364), (-62, 381)], ACCENT, ACCENT_LINE, 2)
        + poly([(-104, 417), (-60, 417), (-62, 426), (-102, 426)], ACCENT, ACCENT_LINE, 2)
        + stroke([(-92, 382), (-92.6, 417)], GOLD_LINE, 1.4)
        + stroke([(-72, 382), (-71.4, 417)], GOLD_LINE, 1.4)
    )
    return out + holly(-82, 381, 0.62)


# ---------------------------------------------------------------- merry Christmas


def parcel(x, y, wide, high, tone, line, ribbon, ribbon_line_, turn=0):
    out = poly([(-wide, -high), (wide, -high), (wide, high), (-wide, high)], tone, line, 1.9) + poly(
        [(-wide * 0.17, -high), (wide * 0.17, -high), (wide * 0.17, high), (-wide * 0.17, high)],
        ribbon,
        ribbon_line_,
        1.3,
    )
    return at(
        x,
        y,
        out
        + poly(
            [(-wide, -high * 0.2), (wide, -high * 0.2), (wide, high * 0.2), (-wide, high * 0.2)],
            ribbon,
            ribbon_line_,
            1.3,
        )
        + bow(0, -high - 1, wide / 19, ribbon if ribbon.startswith("{") else "{accent}"),
        turn,
    )


def santa_dress():
    """A dress tied up like a parcel, and the sack with all the others on her shoulder."""
    behind = fade("q30", (0, "d9a878"), (1, "b98252"))
    cane = [(-112, 196), (-116, 160), (-112, 138), (-98, 130), (-88, 140)]
    behind += cord(cane, "fffdf8", "a8434c", 8, 2.6) + "".join(
        stroke([(x - 3.4, y - 3), (x + 3.4, y + 3)], "ee4a58", 4)
        for x, y in (along(cane, t)[0] for t in (0.1, 0.28, 0.46, 0.64, 0.82))
    )
    behind += parcel(-76, 178, 20, 20, "{accent}", ACCENT_LINE, "ffd76a", GOLD_LINE, -10) + parcel(
        -110, 196, 14, 15, "6fb8f0", "3f6c98", "ffffff", "9db6cf", 12
    )
    sack = trace(
        "-34 200c, -62 206, -96 202, -122 210c, -134 240, -136 290, -122 332, -86 348, -46 338, -22 300, -18 250"
    )
    behind += (
        shape(sack, "url(#q30)", "7a5030", 2)
        + "".join(
            sliver(line, "9a6a3e", 5, opacity=0.7)
            for line in ([(-60, 214), (-66, 260), (-58, 320)], [(-92, 212), (-100, 262), (-94, 330)])
        )
        + sliver([(-122, 226), (-127, 264), (-122, 304)], "ffe0b8", 6, opacity=0.7)
    )
    behind += gold_line([(-126, 214), (-96, 212), (-62, 216), (-32, 210)], 5.4) + at(
        -106,
        268,
        poly([(-11, -11), (11, -11), (11, 11), (-11, 11)], "{main}", LINE, 1.5)
        + stroke([(-11, -11), (11, 11)], "fff4d8", 1.4),
        14,
    )
    cloth = Cloth([(262, 24.5), (274, 54), (292, 74), (340, 84), (404, 92)], 13)
    skirt = (
        skirt_defs()
        + fade("q24r", (0, "{accent+16}"), (1, "{accent-10}"))
        + shape(cloth.outline(), "url(#q24)", LINE, 2)
        + cloth.folds((-0.8, 0.48, -0.45, 0.8), width=7)
    )
    ribbon = [
        cloth.at(-0.16, 0.03),
        cloth.at(0.16, 0.03),
        cloth.at(0.15, 0.5),
        cloth.at(0.15, 1),
        cloth.at(-0.15, 1),
        cloth.at(-0.15, 0.5),
    ]
    skirt += (
        cloth.band(0.46, 0.6, "url(#q24r)", ACCENT_LINE)
        + gold_line(cloth.hem(0, 0, 0.46), 3)
        + gold_line(cloth.hem(0, 0, 0.6), 3)
        + poly(ribbon, "url(#q24r)", ACCENT_LINE, 1.6)
        + both_sides(gold_line([cloth.at(0.16, 0.03), cloth.at(0.15, 0.5), cloth.at(0.15, 0.98)], 3))
    )
    skirt += (
        cloth.strewn([(0.3, 4), (0.77, 6)], 1.1)
        + fur(cloth.hem(0, 0, 0.99), 11)
        + at(0, 351, bow(0, 0, 2.1, "{accent}") + bell(0, 1, 7))
    )
    top = (
        top_defs()
        + bodice(HIGH_NECK)
        + darts()
        + fur([(0, 200), (0, 222), (0, 248)], 6)
        + "".join(circle(x, y, 3.4, GOLD, GOLD_LINE, 1.3) for x, y in ((12, 216), (12, 232), (-12, 216), (-12, 232)))
    )
    top += (
        shape(both([(0, 256), (26, 253.5, "c"), (27, 269.5, "c"), (0, 273)]), "7a4a3c", "48281f", 1.8)
        + poly([(-10, 254), (10, 254), (10, 274), (-10, 274)], GOLD, GOLD_LINE, 2)
        + poly([(-5, 259), (5, 259), (5, 269), (-5, 269)], "7a4a3c", GOLD_LINE, 1.3)
    )
    sleeve = along_arm(0, 6, 4, flare=1.4) + fur([(80, 308), (69, 314), (59, 313)], 8)
    cape = trace("0 190, 12 185c, 28 188, 45 195, 57 210, 63 226c, 44 232, 22 229, 0 226")
    over = shape(both(cape), "url(#q26)", LINE, 2) + both_sides(
        sliver([(24, 192), (36, 208), (42, 228)], FOLD, 5, opacity=0.55)
        + sliver([(34, 194), (48, 206), (55, 222)], GLEAM, 4, opacity=0.5)
    )
    over += (
        fur(trace("62 225, 42 232, 20 230, 0 227, -20 230, -42 232, -62 225"), 7)
        + fur([(20, 186), (10, 194), (0, 197), (-10, 194), (-20, 186)], 6.4)
        + holly(0, 205, 0.95)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over, behind


def long_santa():
    """The long kind, with a bell at its tip."""
    cap_ = trace(
        "-60 60c, -54 28, -34 2, -4 -16, 32 -18, 62 -2, 80 30, 88 70, 86 108c, 76 104c, 74 74, 64 50, 56 46, 60 60c, 26 50, 0 47, -26 50"
    )
    out = (
        fade("toushi", (0, "{main+14}"), (1, "{main-10}"))
        + shape(cap_, "url(#toushi)", LINE, 2)
        + sliver([(-42, 34), (-28, 8), (0, -7)], GLEAM, 7, opacity=0.65)
    )
    out += (
        sliver([(14, -4), (42, 12), (58, 40)], FOLD, 5, opacity=0.65)
        + sliver([(34, -10), (62, 12), (74, 50)], FOLD, 5, opacity=0.65)
        + sliver([(-10, 8), (12, 16), (30, 34)], FOLD, 4, opacity=0.5)
    )
    out += (
        fur([(63, 72), (36, 59), (0, 54), (-36, 59), (-63, 72)], 11)
        + fur([(72, 106), (81, 108), (90, 106)], 6)
        + bell(81, 121, 9)
    )
    return (
        out
        + holly(-36, 52, 1.25, -16)
        + at(10, 26, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), 10)
        + at(-18, 18, shape(star(6, 2.7), GOLD, GOLD_LINE, 1.2), -8)
        + at(38, 30, shape(star(6, 2.7), GOLD, GOLD_LINE, 1.2), 14)
    )


def fluffy_tails():
    """Two full, low tails, each with a bobble of fur."""
    half = trace("0 40, 40 48, 62 84, 65 118, 58 150, 42 166, 0 168")

    def tail():
        out = lock([(56, 152, 6), (72, 176, 12.5), (75, 208, 14.5), (66, 242, 12), (73, 276, 0.5)]) + lock(
            [(54, 154, 5), (56, 184, 9), (56, 216, 9), (50, 244, 6), (56, 264, 0.5)]
        )
        rim = []
        for i in range(16):
            a = math.pi * 2 * i / 16
            rim.append((60 + math.sin(a) * (12 if i % 2 else 9.6), 154 - math.cos(a) * (12 if i % 2 else 9.6)))
        return out + shape(rim, "ffffff", "c9b4ac", 1.7) + stroke([(55, 152), (59, 155), (64, 151)], "c9b4ac", 1.3)

    front = both_sides(tail() + lock([(54, 84, 5), (59, 108, 7.4), (57, 132, 6.4), (52, 156, 0.5)])) + fringe_soft()
    return front, back(half)


def stocking_bag():
    out = cord([(-76, 372), (-72, 354), (-80, 342)], ACCENT, ACCENT_LINE, 2, 2.4)
    out += cord([(-92, 374), (-94, 358), (-102, 354), (-106, 362)], "fffdf8", "a8434c", 4.8) + parcel(
        -78, 368, 9, 9, "6fb8f0", "3f6c98", "ffffff", "9db6cf", 10
    )
    stocking = trace("-100 380c, -66 380c, -66 402, -70 418, -84 428, -104 430, -114 420, -108 408, -98 400")
    out += fade("bao", (0, "{main+16}"), (1, "{main-10}")) + shape(stocking, "url(#bao)", LINE, 2)
    out += shape([(-114, 421), (-108, 409), (-101, 413), (-102, 429), (-108, 430)], ACCENT, ACCENT_LINE, 1.5) + shape(
        [(-66, 400, "c"), (-77, 406), (-80, 416), (-76, 424, "c"), (-68, 414)], ACCENT, ACCENT_LINE, 1.5
    )
    return (
        out
        + fur([(-62, 378), (-82, 380), (-103, 378)], 7.4)
        + at(-85, 400, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), -8)
    )


CUTS = {
    "dress": {
        "icegown": (ice_gown, "冰晶长裙 / Ice Gown", "long"),
        "reindeer": (reindeer_romper, "铃铛连体裤 / Bell Romper", "short"),
        "nutcracker": (nutcracker, "士兵礼服 / Soldier Coat", "slim"),
        "angel": (angel_dress, "羽翼长裙 / Winged Gown", "long"),
        "rosegown": (rose_gown, "绽放礼裙 / Bloom Gown", "long"),
        "aurora": (aurora_gown, "光幕长裙 / Gown of Light", "long"),
        "fir": (fir_dress, "彩灯裙 / Dress", "short"),
        "globe": (globe_dress, "雪景裙 / Dress", "short"),
        "cookie": (cookie_suit, "糖霜连体裤 / Jumpsuit", "slim"),
        "carol": (bell_gown, "音符长裙 / Music Gown", "long"),
        "parcel": (santa_dress, "礼物裙 / Gift Dress", "short"),
    },
    "wig": {
        "icicles": (icicle_hair, "冰凌长发 / Icicle Hair"),
        "flicks": (flick_hair, "外翘短发 / Flipped Bob"),
        "rolls": (soldier_curls, "卷筒发 / Rolled Curls"),
        "ringlets": (angel_curls, "螺旋卷发 / Ringlets"),
        "loops": (braid_loops, "环形辫 / Loop Braids"),
        "skystrands": (light_hair, "流光长发 / Flowing Hair"),
        "cheekcurls": (carol_curls, "颊边卷发 / Side Curls"),
        "furtails": (fluffy_tails, "毛球双尾 / Fluffy Tails"),
        "pixie": (pixie, "俏皮短发 / Pixie Cut"),
        "bubbletails": (bubble_tails, "泡泡双尾 / Bubble Tails"),
        "bakeryrolls": (bakery_rolls, "面包卷盘发 / Swirl Buns"),
    },
    "head": {
        "icecrown": (ice_crown, "冰冠 / Ice Crown"),
        "antlers": (antlers, "鹿角 / Antlers"),
        "shako": (shako, "高筒军帽 / Tall Hat"),
        "halo": (halo, "光环 / Halo"),
        "furhat": (fur_hat, "毛绒帽 / Fluffy Hat"),
        "rays": (ray_crown, "光之冠 / Crown of Light"),
        "treetop": (treetop, "树顶星 / Treetop Star"),
        "earmuffs": (earmuffs, "毛绒耳罩 / Earmuffs"),
        "cookieclip": (cookie_clip, "小人发箍 / Headband"),
        "carolbonnet": (bonnet, "软帽 / Bonnet"),
        "longsanta": (long_santa, "长尾帽 / Long Santa Hat"),
    },
    "shoe": {
        "hooves": (hoof_boots, "蹄靴 / Hoof Boots"),
        "guardboots": (guard_boots, "卫兵长靴 / Guard Boots"),
        "sandals": (winged_sandals, "飞翼凉鞋 / Winged Sandals"),
        "icedshoes": (iced_shoes, "糖霜鞋 / Iced Shoes"),
    },
    "bag": {
        "walnut": (walnut, "核桃包 / Walnut Purse"),
        "starlamp": (star_lantern, "星星灯 / Star Lantern"),
        "muff": (muff, "暖手筒 / Hand Warmer"),
        "miniglobe": (little_globe, "雪人包 / Snowman Bag"),
        "cookiehouse": (cookie_house, "小屋包 / House Purse"),
        "lantern": (lantern, "提灯 / Lantern"),
        "stocking": (stocking_bag, "圣诞袜 / Stocking"),
        "jingle": (jingle_bell, "铃铛包 / Jingle Bell"),
        "geode": (crystal_purse, "冰晶包 / Crystal Purse"),
        "polarbear": (polar_bear, "白熊包 / Polar Bear Bag"),
    },
    "ring": {
        "froststaff": (frost_staff, "霜雪法杖 / Frost Staff"),
        "sabre": (sabre, "佩剑 / Sabre"),
        "harp": (harp, "竖琴 / Harp"),
        "candycane": (candy_cane, "拐杖糖 / Candy Cane"),
        "songbook": (song_book, "歌本 / Songbook"),
        "skyribbon": (light_ribbon, "流光彩带 / Ribbon of Light"),
    },
}
