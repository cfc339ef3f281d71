"""What sweets, the stage and the evening bring, and what goes about at Halloween."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE, SOLE, bloom, leaf, shaft
from hair import (
    LIGHT,
    SHADE,
    back,
    braid,
    cap,
    fringe_airy,
    fringe_soft,
    fringe_straight,
    fringe_swept,
    lock,
    side_locks,
)
from hair import LINE as HAIR_LINE
from motifs import HEART, star
from pen import *
from fashion.shapes import gold_line, gumdrop, poly, ringlet

# What hangs behind her when the rest of her hair is up, its right half.
NAPE = trace("0 40, 40 48, 61 84, 62 120, 54 150, 40 162, 0 166")

# ---------------------------------------------------------------- the ballet


def pancake_tutu():
    """Tulle that stands out like a plate, and a bow's long ends."""
    behind = fade("q30", (0, "{accent+30}"), (1, "{accent}"))
    end = trace("4 262c, 30 300, 48 370, 56 450, 80 540c, 62 534c, 50 556c, 34 460, 24 370")
    behind += both_sides(
        shape(end, "url(#q30)", ACCENT_LINE, 1.9)
        + sliver([(28, 320), (42, 420), (56, 530)], "{accent-28}", 5, opacity=0.6)
    )
    skirt = (
        skirt_defs()
        + fade("q24n", (0, "ffffff"), (1, "{main+45}"))
        + glow("q24p", 0, 284, 128, (0, "{main-6}"), (0.55, "{main+25}"), (1, "ffffff"))
    )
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
        skirt += shape(
            [(-24, 262, "c"), (24, 262, "c"), (72, 268 + lift * 0.5), (118, 274 + lift * 0.7)]
            + edge
            + [(-118, 274 + lift * 0.7), (-72, 268 + lift * 0.5)],
            "url(#q24p)" if not lift else "url(#q24n)",
            LINE,
            1.7,
        )
    for i in range(1, 16):
        a = math.pi * i / 16
        skirt += sliver(
            [
                (24 * math.cos(a), 270 + 6 * math.sin(a)),
                (78 * math.cos(a), 277 + 22 * math.sin(a)),
                (124 * math.cos(a), 284 + 31 * math.sin(a)),
            ],
            FOLD,
            2.4,
            opacity=0.6,
        )
    for i in range(11):
        a = math.pi * (i + 0.5) / 11
        skirt += bloom(100 * math.cos(a), 281 + 25 * math.sin(a), 0.95, i * 40)
    top = top_defs() + bodice([(0, 222, "c"), (9, 212), (22, 208), (33, 213), (38.5, 217, "c")]) + darts()
    top += both_sides(cord([(30, 211), (25.5, 197), (23.5, 189)], MAIN, LINE, 1.8, 2.4)) + lace(
        trace("38 216, 22 208, 9 212, 0 221, -9 212, -22 208, -38 216"), 6, holes=False
    )
    basque = [(0, 257), (25.6, 255, "c"), (30, 275, "c"), (14, 284), (0, 302, "c")]
    top += shape(both(basque), "url(#q19b)", ACCENT_LINE, 1.7) + gold_line(
        [(29, 274), (14, 282), (0, 299), (-14, 282), (-29, 274)], 3.4
    )
    top += both_sides(
        "".join(
            at(x, y, shape([(0, 0, "c"), (2.6, -5), (0, -10, "c"), (-2.6, -5)], GOLD, GOLD_LINE, 0.9), turn)
            for x, y, turn in ((2, 252, 24), (4, 243, 34), (6, 234, 44), (10, 264, 70), (14, 273, 62))
        )
    ) + stroke([(0, 256), (0, 232)], GOLD_LINE, 1.4)
    top += bloom(0, 226, 1.0) + at(0, 268, bloom(0, 0, 1.1))
    puff_ = trace("36 206, 47 201, 59 208, 65 221, 58 230c, 52 226c, 46 231c, 41 226c, 37 226c")
    sleeve = (
        shape(puff_, "url(#q26)", LINE, 1.7, opacity=0.9)
        + sliver([(44, 206), (51, 214), (54, 226)], FOLD, 3, opacity=0.6)
        + bloom(50, 211, 0.9)
    )
    sleeve += cord([(63, 303), (71, 306), (79, 301)], ACCENT, ACCENT_LINE, 2.6, 2.4) + bow(71, 305, 0.42, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def high_bun():
    """A dancer's knot with a plait around it."""
    half = trace("0 40, 40 48, 60 84, 59 118, 50 144, 34 156, 0 158")
    bun = (
        ellipse(0, 31, 34, 25, "url(#lock)", HAIR_LINE, 2)
        + stroke([(-20, 36), (-14, 18), (6, 14), (20, 26), (12, 40)], SHADE, 2.6)
        + sliver([(-22, 26), (-12, 14), (4, 11)], LIGHT, 4.4, opacity=0.7)
    )
    half_edge = [(57, 112, "c"), (57, 102), (50, 88), (34, 74), (15, 67)]
    front = both_sides(lock([(56, 92, 2), (59, 112, 3.6), (56, 134, 3), (60, 158, 0.5)], light=False))
    front += cap(
        half_edge + [(0, 65)] + mirror(half_edge),
        [
            w
            for s in ([(52, 92), (41, 66), (8, 40)], [(36, 76), (25, 57), (5, 39)], [(15, 67), (9, 51), (2, 38)])
            for w in (s, mirror(s))
        ],
        shine=False,
    )
    light = [(14, 50), (30, 58), (42, 72), (49, 88)]
    return front + both_sides(sliver(light, LIGHT, 5, opacity=0.6)), back(half) + bun


def rose_tiara():
    """Roses around the knot and a row of points before it."""
    out = fade("toushi", GOLD_LIGHT, GOLD, "f0a93c")
    for x, y, turn in ((-40, 38, -80), (40, 38, 80), (-32, 28, -30), (32, 28, 30)):
        out += leaf(x, y, turn, 0.9)
    for x, y, size in ((-36, 35, 1.45), (36, 35, 1.45), (-25, 38, 1.1), (25, 38, 1.1)):
        out += bloom(x, y, size)
    half = trace(
        "0 32c, 4 43, 10 48c, 13 39c, 18 50, 25 54c, 29 46c, 32 57, 38 62c, 43 56c, 46 72c, 38 66, 22 59, 0 56"
    )
    out += shape(both(half), "url(#toushi)", GOLD_LINE, 1.7)
    return (
        out
        + "".join(
            circle(x, y, r, "ffffff", GOLD_LINE, 1.1)
            for x, y, r in trace("0 31 3.4, 13 38 2.8, -13 38 2.8, 29 45 2.6, -29 45 2.6, 43 55.5 2.2, -43 55.5 2.2")
        )
        + at(0, 50, shape(HEART, ACCENT, ACCENT_LINE, 1.2), 0, 0.75)
    )


def pointe_pair():
    """Her dancing shoes, tied together by their ribbons."""
    out = cord([(-80, 342), (-88, 362), (-96, 384)], "{accent+20}", ACCENT_LINE, 1.6, 2.4) + cord(
        [(-80, 342), (-74, 364), (-70, 388)], "{accent+20}", ACCENT_LINE, 1.6, 2.4
    )
    one = shape(trace("-8 0c, 8 0c, 10 14, 7 32, 3 42c, -3 42c, -7 32, -10 14"), "{accent+28}", ACCENT_LINE, 1.9)
    one += shape([(-6, 1, "c"), (6, 1, "c"), (6, 12), (0, 18), (-6, 12)], "{accent-20}", ACCENT_LINE, 1.3) + sliver(
        [(-6, 16), (-5, 28), (-2, 38)], "ffffff", 3, opacity=0.8
    )
    return out + at(-97, 384, one, 14) + at(-70, 390, one, -10, 1) + bow(-81, 350, 0.9, ACCENT)


def pointe_shoes():
    out = ""
    for a, b in (
        ((4.6, 486), (25, 504)),
        ((25, 486), (4.6, 504)),
        ((4.8, 508), (24.4, 526)),
        ((25, 508), (5, 526)),
        ((5.6, 530), (21.6, 546)),
        ((22.6, 530), (6, 546)),
        ((6.6, 552), (19, 568)),
        ((19.4, 552), (6.6, 568)),
    ):
        out += cord([a, ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 1), b], "{accent+25}", ACCENT_LINE, 1.6, 2.4)
    satin = trace("7.4 584, 6.8 600, 10 613c, 12 617c, 17.4 617c, 20 613c, 22 600, 19.4 583")
    out += shape(satin, "{accent+28}", ACCENT_LINE, 1.8)
    out += shape(
        [(9.2, 583, "c"), (18.2, 582, "c"), (18.6, 596), (14.4, 601), (9.6, 596)], "ffe3d4", ACCENT_LINE, 1.3
    ) + sliver([(9.6, 600), (11, 608), (13, 613)], "ffffff", 2.4, opacity=0.9)
    return out + bow(15, 487, 0.62, ACCENT)


# ---------------------------------------------------------------- the masquerade


def harlequin():
    """A skirt as wide as a door, harlequin's diamonds and a collar like a fan."""
    behind = fade("q30", (0, "ffffff"), (1, "{trim-8}"))
    fan = [(16, 214, "c"), (40, 150)]
    for i in range(9):
        a = math.radians(28 + i * 9.5)
        r = 106 if i % 2 == 0 else 97
        fan.append((18 + math.sin(a) * r, 218 - math.cos(a) * r * 0.98))
    fan += [(60, 226, "c")]
    behind += both_sides(
        shape(fan, "url(#q30)", GOLD_LINE, 1.8)
        + "".join(
            stroke([(30, 206), (18 + math.sin(math.radians(t)) * 92, 218 - math.cos(math.radians(t)) * 90)], GOLD, 1.8)
            for t in (34, 47, 60, 73, 86, 99)
        )
        + "".join(
            circle(18 + math.sin(math.radians(t)) * 93, 218 - math.cos(math.radians(t)) * 91, 3, ACCENT, GOLD_LINE, 1.1)
            for t in (34, 47, 60, 73, 86, 99)
        )
    )
    cloth = Cloth(trace("262 24.5, 272 74, 292 104, 330 114, 420 119, 520 123, 602 126.5"), 13)
    skirt = (
        skirt_defs()
        + fade("q24t", (0, "{trim-10}"), (1, "{trim}"))
        + cloth.lace(1.0, 9, 8, 4, holes=False)
        + shape(cloth.outline(8, 4), "url(#q24t)", TRIM_LINE, 2)
    )
    dark, gold = "", ""
    columns, rows = 10, 6
    for r in range(rows * 2 + 1):
        for c in range(columns + 1):
            if (r + c) % 2:
                continue
            u, v = c / columns * 2 - 1, 0.12 + r * 0.074
            x, y = cloth.at(u, v)
            if abs(x) > 50 + max(0, y - 350) * 0.5 and y < 452:  # the drape hides it
                continue
            ring = [(u, v - 0.074), (min(1, u + 1 / columns * 2), v), (u, v + 0.074), (max(-1, u - 1 / columns * 2), v)]
            text = "M" + "L".join(xy(cloth.at(a * 0.985, min(b, 0.985))) for a, b in ring) + "z"
            if r % 2:
                dark += text
            elif r % 4:
                gold += text
    skirt += (
        raw(dark, "url(#q24)", LINE, 1.3)
        + raw(gold, "{accent}", GOLD_LINE, 1.3)
        + cloth.folds((-0.72, -0.36, 0.36, 0.72), "{main-45}", "ffffff", 7, 0.05)
    )
    half = trace(
        "6 262c, 24.5 262c, 74 270, 106 288, 119 322, 124 410, 129 470c, 118 490, 98 478c, 84 470, 66 446c, 50 420, 36 380c, 28 330"
    )
    drape = shape(half, "url(#q24)", LINE, 2)
    for a, b, c in (
        ((30, 268), (60, 340), (66, 444)),
        ((40, 270), (86, 340), (98, 474)),
        ((54, 272), (106, 340), (118, 480)),
    ):
        drape += sliver([a, b, c], FOLD, 7, opacity=0.6) + sliver(
            [(a[0] + 7, a[1] + 4), (b[0] + 9, b[1]), (c[0] + 6, c[1] - 16)], GLEAM, 4.6, opacity=0.5
        )
    edge = trace("8 266, 28 330, 36 380, 50 420, 66 446, 84 470, 98 478, 118 490, 129 470")
    drape += lace(edge[::-1], 9, TRIM, TRIM_LINE, False) + gold_line(edge, 5)
    for x, y in ((36, 384), (66, 450), (99, 482)):
        drape += at(x, y, bow(0, 0, 0.95, ACCENT) + poly([(0, -5), (4, 0), (0, 5), (-4, 0)], "ffffff", GOLD_LINE, 1))
    skirt += both_sides(drape)
    top = top_defs() + bodice([(0, 218), (9, 212.5), (22, 210), (33, 213), (39, 211, "c")]) + darts()
    panel = ""
    for i, y in enumerate(range(220, 272, 12)):
        wide = 13 - i * 1.7
        panel += (
            "M"
            + "L".join(xy(p) for p in ((0, y - 2), (wide / 2 + 1, y + 6), (0, y + 13), (-wide / 2 - 1, y + 6)))
            + "z"
        )
    top += (
        poly([(-15, 213), (15, 213), (5, 280), (0, 288), (-5, 280)], TRIM, GOLD_LINE, 1.8)
        + raw(panel, MAIN, GOLD_LINE, 1.1)
        + gold_line([(-16, 212), (-6, 278), (0, 288), (6, 278), (16, 212)], 3.8)
    )
    top += lace([(39, 211), (22, 210), (0, 218), (-22, 210), (-39, 211)], 6, holes=False)
    sleeve = along_arm(0, 4, 2.6) + lace([(90, 296), (78, 304), (62, 304), (48, 292)], 8)
    frill = trace("64 258, 76 276, 90 296c, 78 304, 62 304, 48 292c, 47 266")
    sleeve += shape(frill, "url(#q26t)", TRIM_LINE, 1.8) + "".join(
        sliver(l, "{trim-22}", 3)
        for l in (
            [(56, 266), (64, 284), (70, 302)],
            [(52, 268), (55, 286), (58, 302)],
            [(61, 264), (72, 282), (82, 298)],
        )
    )
    sleeve += gold_line([(65, 258), (56, 265), (46.5, 266)], 5) + bow(56, 264, 0.7, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def half_mask():
    """Half a mask for both eyes, about 60 wide, around 0, 0."""
    half = trace("0 -7, 10 -13, 24 -15, 33 -20c, 32 -4, 26 9, 14 13, 5 6, 0 2")
    eye = [(6, -2, "c"), (13, -7), (23, -5, "c"), (17, 2), (10, 2.6)]
    out = shape(both(half), "url(#huan)", LINE, 1.9) + both_sides(
        shape(eye, "{trim}", GOLD_LINE, 1.7) + gold_line([(3, -8), (11, -12), (23, -13), (31, -17)], 3)
    )
    return (
        out
        + poly([(0, -11), (4, -5), (0, 1), (-4, -5)], ACCENT, GOLD_LINE, 1.1)
        + both_sides(circle(27, 2, 1.7, ACCENT) + circle(22, 7, 1.4, ACCENT))
    )


def plume(points, wide, fill, line, soft):
    """An ostrich feather along a line."""
    left, right = sides(
        [
            (x, y, wide * (0.5 + 0.5 * math.sin(math.pi * min(1, 0.15 + i / (len(points) - 1) * 0.8))))
            for i, (x, y) in enumerate(points)
        ]
    )
    rim = []
    for i, p in enumerate(flatten(left + right[::-1], steps=2)):
        rim.append(p if i % 2 else (p[0], p[1]) + ("c",))
    return (
        shape(rim, fill, line, 1.7)
        + stroke(points, soft, 1.8)
        + "".join(sliver([lerp(a, b, 0.12), lerp(a, b, 0.42)], soft, 2) for a, b in zip(left[1:], right[1:]))
    )


def tricorn():
    out = fade("toushi", (0, "{main+14}"), (1, "{main-14}"))
    out += plume([(34, 34), (50, 12), (46, -8), (26, -18), (8, -13)], 12, "ffffff", TRIM_LINE, "{trim-24}") + plume(
        [(38, 36), (66, 20), (79, 0), (72, -15), (56, -19)], 12, "{accent+20}", GOLD_LINE, "{accent-20}"
    )
    hat = trace("-84 52c, -58 20, -30 6, 0 2, 30 6, 58 20, 84 52c, 50 50, 22 58, 0 66c, -22 58, -50 50")
    out += shape(hat, "url(#toushi)", LINE, 2)
    brim = trace("-84 52c, -54 28, -26 30, 0 44c, 26 30, 54 28, 84 52c, 50 50, 22 58, 0 66c, -22 58, -50 50")
    out += (
        shape(brim, "{main+10}", LINE, 1.8)
        + sliver([(-66, 44), (-44, 34), (-24, 36)], GLEAM, 4, opacity=0.7)
        + gold_line(trace("-83 51, -54 28, -26 30, 0 44, 26 30, 54 28, 83 51"), 5)
    )
    out += "".join(
        poly([(x, y - 6), (x + 4.4, y), (x, y + 6), (x - 4.4, y)], ACCENT, GOLD_LINE, 1.1)
        for x, y in ((-46, 41), (-27, 46), (27, 46), (46, 41))
    )
    return out + at(0, 54, bow(0, 0, 0.85, ACCENT) + circle(0, 0, 4.6, "ffffff", GOLD_LINE, 1.3))


def side_ringlets():
    """All gathered on one shoulder."""
    half = trace("0 40, 40 48, 62 84, 63 118, 54 148, 36 160, 0 162")
    front = (
        ringlet([(60, 128), (62, 160), (56, 200), (60, 238)], 10)
        + ringlet([(48, 150), (46, 184), (42, 220), (45, 256)], 10.5)
        + ringlet([(70, 122), (77, 156), (74, 190), (79, 222)], 9)
    )
    front += (
        bow(58, 136, 1.05, "{tie}")
        + lock([(-54, 84, 4), (-57, 108, 6.5), (-54, 136, 5.5), (-58, 166, 0.5)])
        + fringe_swept()
    )
    return front, back(half) + lock([(-30, 150, 8), (10, 168, 12), (46, 160, 12), (62, 140, 0.5)])


def mask_on_a_stick():
    staff = [(77, 386), (80, 350), (88, 296)]
    out = fade("huan", (0, "{main+25}"), (1, "{main-5}")) + gold_line(staff, 5)
    out += plume([(108, 262), (118, 250), (129, 244)], 6, "ffffff", TRIM_LINE, "{trim-24}") + plume(
        [(98, 262), (102, 250), (110, 243)], 5, "{accent+20}", GOLD_LINE, "{accent-20}"
    )
    out += at(92, 282, half_mask(), -6, 1.34)
    return out + "".join(
        cord([(52, 276), (48 + x, 300), (52 + x, 324 + x)], ACCENT, GOLD_LINE, 1.2, 2.4) for x in (0, 6)
    )


# ---------------------------------------------------------------- the lucky star


def paper_star(r, fill, line, dark="{main-20}", width=1.8, up=1.0):
    """A star folded from a strip of paper: plump, with its folds."""
    rim = star(r, r * 0.5)
    rim[0] = (0, -r * up, "c")
    out = shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, _) in enumerate(rim)], fill, line, width)
    for i in range(0, 10, 2):
        tip, left, right = rim[i][:2], rim[i - 1][:2], rim[(i + 1) % 10][:2]
        base = lerp(left, right, 0.5)
        out += poly([lerp(tip, base, 0.12), lerp(left, base, 0.1), base], "fffbe8", opacity=0.6) + poly(
            [lerp(tip, base, 0.12), base, lerp(right, base, 0.1)], dark, opacity=0.35
        )
    inner = [rim[i][:2] for i in (1, 3, 5, 7, 9)]
    return (
        out
        + poly([lerp((0, 0), p, 0.94) for p in inner], "fffbe8", opacity=0.5)
        + poly(inner, None, line, 1.1, opacity=0.6)
    )


def star_dress():
    """A plump paper star for a skirt, and ribbons with small ones behind."""
    behind = fade("q30", (0, "{accent}"), (1, "{accent+40}"))
    for line, tone, edge in (
        ([(10, 270), (50, 330), (64, 400), (96, 452), (112, 520)], "url(#q30)", ACCENT_LINE),
        ([(-6, 270), (-46, 340), (-74, 400), (-88, 470), (-116, 500)], "url(#q30)", ACCENT_LINE),
        ([(16, 268), (70, 320), (96, 372), (124, 410)], "{trim}", GOLD_LINE),
        ([(-16, 268), (-72, 316), (-102, 366), (-126, 396)], "{trim}", GOLD_LINE),
    ):
        behind += shape(tube([(x, y, 6.4 - i * 0.4) for i, (x, y) in enumerate(line)]), tone, edge, 1.7)
    for x, y, r, turn in ((113, 526, 17, 12), (-118, 506, 15, -14), (124, 414, 13, 20), (-125, 402, 12, -8)):
        behind += at(x, y, paper_star(r, "{main}", LINE, width=1.6), turn)
    petticoat = Cloth([(262, 24.5), (300, 44), (350, 62), (398, 72)], 10)
    skirt = (
        skirt_defs()
        + fade("q24t", (0, "{trim-10}"), (1, "{trim}"))
        + petticoat.lace(1.0, 8, 7, 4, ACCENT, ACCENT_LINE, False)
        + shape(petticoat.outline(7, 4), "url(#q24t)", TRIM_LINE, 1.8)
    )
    skirt += petticoat.folds((-0.7, -0.35, 0, 0.35, 0.7), "{trim-20}", "ffffff", 5, 0.3)
    rim = star(119, 59)
    rim[0] = (0, -98, "c")
    skirt += at(
        0, 334, shape([(x, y) + (("c",) if i % 2 else ()) for i, (x, y, *_) in enumerate(rim)], ACCENT, ACCENT_LINE, 2)
    )
    skirt += at(0, 334, paper_star(104, "url(#q24)", LINE, width=2, up=0.84))
    skirt += at(0, 336, shape(star(19, 9.12), ACCENT, ACCENT_LINE, 1.4))
    top = top_defs() + bodice(SCOOP_NECK) + darts()
    collar = []
    for i in range(7):  # rays around her neck
        a = math.radians(-90 + i * 30)
        collar += (
            [
                (math.sin(a) * 26, 190 + math.cos(a) * 14, "c"),
                (math.sin(a + 0.26) * 48, 193 + math.cos(a + 0.26) * 38, "c"),
            ]
            if i < 6
            else [(math.sin(a) * 26, 190 + math.cos(a) * 14, "c")]
        )
    ring_ = [(-13, 184, "c"), (0, 198), (13, 184, "c")]
    top += sash("url(#q19b)") + buttons((236, 248), 0, ACCENT, ACCENT_LINE, 2.6)
    sleeve = (
        puff()
        + at(49, 214, shape(star(10, 4.6), TRIM, GOLD_LINE, 1.4), 12)
        + cord([(63, 303), (71, 306), (79, 301)], ACCENT, ACCENT_LINE, 2.6, 2.4)
        + at(71, 305, shape(star(8, 3.6), MAIN, LINE, 1.3))
    )
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(sleeve)
            + shape(collar + ring_[::-1], TRIM, GOLD_LINE, 1.8)
            + bow(0, 206, 0.9, ACCENT)
        ),
        behind,
    )


def star_springs():
    """A band with two stars that bob on springs."""
    out = fade("toushi", GOLD_LIGHT, GOLD, "f6b545")
    for way in (1, -1):
        spring = []
        for i in range(13):
            x, y = lerp((25, 44), (52, 6), i / 12)
            spring.append(((x + (4.6 if i % 2 else -4.6)) * way, y + (2 if i % 2 else -2)))
        out += cord(spring, GOLD_LIGHT, GOLD_LINE, 1.5, 1.7)
    band = trace("-57 82, -48 59, -28 45, 0 40.5, 28 45, 48 59, 57 82")
    out += cord(band, ACCENT, ACCENT_LINE, 4.6, 2.4)
    for x, turn in ((56, 14), (-56, -14)):
        out += at(x, -4, paper_star(25, "url(#toushi)", GOLD_LINE, dark="f0a93c"), turn)
    return (
        out
        + at(0, 42, shape(star(11, 5), TRIM, GOLD_LINE, 1.5))
        + at(24, 45, shape(star(7, 3.2), GOLD, GOLD_LINE, 1.2), 14)
        + at(-24, 45, shape(star(7, 3.2), GOLD, GOLD_LINE, 1.2), -14)
    )


def curled_tails():
    """Two short tails that roll up like a wave, high at the sides."""

    def tail():
        return (
            lock(trace("56 76 8, 82 70 15, 106 86 18, 114 120 17, 104 152 13, 84 160 9, 74 146 0.5"))
            + lock([(62, 78, 5), (84, 82, 8), (98, 104, 9), (96, 130, 7), (86, 140, 0.5)])
            + lock([(66, 72, 4), (96, 64, 7), (122, 82, 7), (128, 104, 0.5)])
        )

    knot = both_sides(at(63, 82, shape(star(13, 6), "{tie}", "{tie-55}", 1.7), 20))
    return side_locks(162, 6.5) + fringe_airy() + knot, back(NAPE) + both_sides(tail())


def star_jar():
    """Glass, full of paper stars."""
    out = gold_line([(-100, 380), (-98, 354), (-82, 341), (-66, 354), (-64, 380)], 4)
    jar = trace("-101 380c, -63 380c, -57 392, -56 418, -64 428, -100 428, -108 418, -107 392")
    out += shape(jar, "eaf6ff", "7d98b8", 2)
    for i, (x, y) in enumerate(
        trace("-98 419, -84 420, -70 419, -92 408, -77 408, -64 408, -100 406, -85 397, -71 396")
    ):
        tone, line = ((MAIN, LINE), (ACCENT, ACCENT_LINE), ("8fd0f0", "4a7ca0"))[i % 3]
        out += at(
            x,
            y,
            shape([(a, b) + (("c",) if k % 2 else ()) for k, (a, b, _) in enumerate(star(8.4, 4.4))], tone, line, 1.2),
            i * 31,
        )
    out += sliver([(-102, 394), (-103, 408), (-100, 420)], "ffffff", 4, opacity=0.9)
    return (
        out
        + shape([(-104, 372, "c"), (-60, 372, "c"), (-60, 383, "c"), (-104, 383, "c")], "d9a566", "80522c", 1.8)
        + bow(-82, 384, 0.9, ACCENT)
    )


# ---------------------------------------------------------------- the strawberry cake


def berry(x, y, size=1.0, turn=0):
    out = shape(
        [(0, 13, "c"), (-9.6, 3), (-9.4, -6), (0, -8.6), (9.4, -6), (9.6, 3)], "f4455e", "a3263f", 1.6
    ) + sliver([(-6.4, 0), (-6.4, -4.6), (-2.6, -6.2)], "ffc2c8", 2.4)
    out += "".join(ellipse(a, b, 0.9, 1.3, "ffe9a0") for a, b in ((-3.6, 1), (3.4, 0), (0, 5.4), (6, -3), (-0.6, -3.4)))
    calyx = trace("-9 -8c, -5 -5.6, -2.6 -3c, 0 -5.6, 3 -3c, 5 -5.6, 9 -8c, 4 -10, 0 -14c, -4 -10")
    return at(x, y, out + shape(calyx, "8fcb62", "4f7f3e", 1.3), turn, size)


def cream(x, y, size=1.0, turn=0):
    """A rosette from a piping bag."""
    out = shape(
        trace("-12 4, -11 -2, -6 -6, -4 -11, 1 -17c, 5 -10, 7 -6, 11.4 -2, 12 4, 6 8, -6 8"), "ffffff", "c9a7a4", 1.5
    )
    return at(
        x,
        y,
        out
        + stroke([(-10, 0), (0, 3.4), (9, -2.4)], "e6cdca", 1.7)
        + stroke([(-5, -6), (1, -4), (5, -8)], "e6cdca", 1.5),
        turn,
        size,
    )


def cake_dress():
    """Sponge, cream and strawberries, served with icing that runs down."""
    sponge, crumb = "ffdf9e", "d0975a"
    cloth = Cloth([(276, 80), (284, 86), (340, 88), (406, 91)], 13)
    skirt = skirt_defs() + fade("q24s", (0, sponge), (1, "f6c67c"))
    skirt += "".join(
        cream(x, y + 3, 0.95)
        for x, y in (cloth.at(u, 1.0) for u in (-0.92, -0.69, -0.46, -0.23, 0, 0.23, 0.46, 0.69, 0.92))
    )
    skirt += shape(cloth.outline(), "url(#q24s)", crumb, 2)
    skirt += "".join(
        ellipse(*cloth.at(u, v), 1.6, 1.1, "e0a862")
        for u, v in trace(
            "-0.8 0.5, -0.5 0.44, -0.1 0.47, 0.36 0.45, 0.74 0.5, -0.7 0.9, -0.3 0.93, 0.2 0.9, 0.6 0.93, 0.86 0.88"
        )
    )
    a, b = cloth.hem(0, 0, 0.56), cloth.hem(0, 0, 0.8)
    skirt += shape(
        [a[0] + ("c",)] + a[1:-1] + [a[-1] + ("c",), b[-1] + ("c",)] + b[-2:0:-1] + [b[0] + ("c",)],
        "ffffff",
        "d9b3ae",
        1.6,
    )
    for u in (-0.84, -0.5, -0.17, 0.17, 0.5, 0.84):
        x, y = cloth.at(u, 0.68)
        skirt += at(
            x,
            y,
            shape([(0, 9.4, "c"), (-7.4, 2), (-7, -5.4), (0, -7.6), (7, -5.4), (7.4, 2)], "f4455e", "a3263f", 1.3)
            + shape([(0, 6, "c"), (-3.6, 1), (-3, -3), (0, -4.4), (3, -3), (3.6, 1)], "ffb3ae"),
            u * -8,
        )
    drips = []
    edge = cloth.hem(0, 0, 0.12)
    for i in range(9):
        (x, y), _ = along(edge, (i + 0.5) / 9)
        low = y + (15, 27, 12, 30, 18, 26, 11, 30, 16)[i]
        drips += [(x + 6.4, y + 6), (x + 6, low - 4), (x, low + 2), (x - 6, low - 4), (x - 6.4, y + 6)]
    icing = (
        [(24.5, 262, "c"), (60, 266), (84, 274), (88, 286)]
        + drips
        + [(-88, 286), (-84, 274), (-60, 266), (-24.5, 262, "c")]
    )
    skirt += shape(icing, "url(#q24)", LINE, 2) + sliver(
        [(-74, 276), (-50, 284), (-16, 289)], "ffffff", 4.6, opacity=0.7
    )
    for i, u in enumerate((-1, -0.66, -0.33, 0, 0.33, 0.66, 1)):
        x, y = 70 * u, 272 + 13 * (1 - u * u)
        skirt += cream(x, y, 0.9) if i % 2 == 0 else berry(x, y - 5, 0.95, u * 16)
    top = (
        top_defs()
        + bodice([(0, 215), (9, 209), (22, 207), (33, 212), (38.5, 217, "c")])
        + darts()
        + both_sides(cord([(30, 210), (25.5, 197), (23.5, 189)], TRIM, LINE, 2.6, 2.4))
    )
    top += (
        lace(trace("38 215, 33 211, 22 206, 9 208, 0 214, -9 208, -22 206, -33 211, -38 215"), 7, holes=False)
        + berry(0, 222, 0.86)
        + buttons((243, 252), 0, "ffffff", TRIM_LINE, 2.6)
        + sash()
        + bow(0, 267, 0.95, ACCENT)
    )
    sleeve = (
        shape(trace("33 206, 36 196, 46 192, 58 198, 66 211, 65 225, 56 233, 44 231, 36 222"), "ffffff", "c9a7a4", 1.8)
        + stroke([(38, 200), (50, 208), (63, 206)], "e6cdca", 2)
        + stroke([(37, 212), (50, 220), (64, 218)], "e6cdca", 2)
        + berry(50, 196, 0.62, 14)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def berry_hat():
    """Half a strawberry on a dollop of cream, a little to the side."""
    puffs = "".join(
        cream(x, y, 1.35, turn) for x, y, turn in ((-26, 12, -20), (26, 12, 20), (-13, 15, -8), (13, 15, 8), (0, 16, 0))
    )
    red = shape(trace("-25 8c, -27 -8, -15 -27, 0 -35, 15 -27, 27 -8, 25 8c, 0 13"), "f4455e", "a3263f", 2) + sliver(
        [(-18, -2), (-15, -18), (-4, -27)], "ffc2c8", 5, opacity=0.9
    )
    red += "".join(
        ellipse(a, b, 1.5, 2.2, "ffe9a0") for a, b in trace("-13 0, 0 2, 13 0, -7 -10, 7 -10, 17 -11, 0 -20, 9 -21")
    )
    green = "".join(
        at(0, -30, shape([(0, 0, "c"), (5, -5), (17, -4, "c"), (9, 4)], "8fcb62", "4f7f3e", 1.4), turn)
        for turn in (20, 70, 120, 175)
    ) + stroke([(0, -30), (2, -38)], "4f7f3e", 3.4)
    return at(-24, 37, red + green + puffs, -19, 0.94) + cream(24, 45, 0.8, 14) + cream(41, 56, 0.65, 30)


def drills():
    """Two long curls like piped cream."""
    long = ringlet([(70, 92), (88, 124), (94, 168), (92, 220), (96, 268)], 17)
    return (side_locks(162, 6.5) + fringe_soft() + both_sides(at(64, 84, bow(0, 0, 1, "{tie}"), 50))), (
        back(NAPE) + both_sides(long)
    )


def dessert_fork():
    staff = [(82, 418), (80, 352), (77, 292)]
    out = gold_line(staff, 6) + shape(
        [(66, 262, "c"), (88, 261, "c"), (87, 278), (81, 292), (73, 292), (67, 279)], GOLD, GOLD_LINE, 1.8
    )
    out += "".join(gold_line([(x, 266), (x - 0.6, 241)], 5.4) for x in (68.6, 77, 85.4))
    return out + bow(78, 300, 0.8, ACCENT)


def cake_slice():
    out = cord([(-104, 392), (-98, 356), (-81, 341), (-66, 356), (-60, 392)], ACCENT, ACCENT_LINE, 2.4, 2.4)
    out += poly([(-110, 390), (-54, 384), (-54, 420), (-106, 424)], "ffdf9e", "c78f52", 2) + poly(
        [(-109, 402), (-54, 397), (-54, 407), (-108, 411)], "ffffff", "d9b3ae", 1.3
    )
    out += "".join(ellipse(x, y, 3.4, 3.6, "f4455e", "a3263f", 1) for x, y in ((-99, 406), (-84, 405), (-69, 403)))
    icing = trace("-112 390c, -82 374, -54 383c, -54 391, -62 396, -70 390, -80 399, -90 392, -100 399, -108 395")
    out += shape(icing, "url(#bao)", LINE, 1.9)
    return fade("bao", "{main+40}", MAIN) + out + cream(-76, 382, 0.85) + berry(-76, 368, 0.8)


# ---------------------------------------------------------------- the little witch


def witch_dress():
    """A ragged skirt with a cobweb, and a cape like a bat's wings."""
    behind = fade("q30", (0, "{main-30}"), (1, "{main-12}"))
    tips = [(132, 292), (126, 360), (98, 408), (62, 440), (24, 452)]
    wing = [(16, 194, "c"), (44, 200), (88, 228), tips[0] + ("c",)]
    for a, b in zip(tips, tips[1:]):
        x, y = lerp(a, b, 0.5)
        wing += [(x - 12, y - 14), b + ("c",)]
    wing += [(0, 430, "c")]
    behind += both_sides(
        shape(wing, "url(#q30)", LINE, 2)
        + "".join(
            stroke(
                [(34, 204), lerp((34, 204), t, 0.55)[:1] + (lerp((34, 204), t, 0.55)[1] - 8,), (t[0] - 1, t[1] - 2)],
                LINE,
                1.7,
                opacity=0.8,
            )
            for t in tips[:4]
        )
        + "".join(
            at(x, y, shape(star(r, r * 0.45), ACCENT, ACCENT_LINE, 1.2), x)
            for x, y, r in ((104, 306, 6.5), (96, 356, 5), (76, 386, 6))
        )
    )
    under = Cloth([(262, 24.5), (282, 46), (330, 76), (392, 88)], 13)
    skirt = (
        skirt_defs()
        + fade("q24o", (0, "{accent-12}"), (1, "{accent+18}"))
        + under.lace(1.0, 8, 7, 4)
        + shape(under.outline(7, 4), "url(#q24o)", ACCENT_LINE, 2)
        + under.folds((-0.85, -0.5, -0.17, 0.17, 0.5, 0.85), "{accent-28}", "{accent+45}", 6, 0.5)
    )
    cloth = Cloth([(262, 24.5), (282, 47), (322, 76), (356, 86)], 13)
    rag = [(-24.5, 262, "c"), (24.5, 262, "c"), (47, 282), (76, 322)]
    for i in range(15):
        x, y = cloth.at(1 - i / 7, 1)
        rag.append((x, y + (15 if i % 2 == 0 else -13) + (i * 5) % 7, "c"))
    rag += [(-76, 322), (-47, 282)]
    skirt += shape(rag, "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.2, 0.3, 0.8), width=5, end=0.8)
    web = "".join(
        stroke([(0, 264), cloth.at(u, 0.93)], "{trim}", 1.3, opacity=0.75) for u in (-0.9, -0.56, -0.2, 0.2, 0.56, 0.9)
    )
    for v in (0.32, 0.56, 0.8):
        line = [cloth.at(u, v * (0.93 if abs(u) > 0.8 else 1)) for u in (-0.9, -0.56, -0.2, 0.2, 0.56, 0.9)]
        web += "".join(
            stroke([a, (lerp(a, b, 0.5)[0], lerp(a, b, 0.5)[1] - 4), b], "{trim}", 1.3, opacity=0.75)
            for a, b in zip(line, line[1:])
        )
    skirt += (
        web
        + at(
            12,
            348,
            circle(0, 0, 5, ACCENT, ACCENT_LINE, 1.4)
            + raw("M-5 -1L-11 -5M5 -1L11 -5M-5 2L-11 4M5 2L11 4M-4 4L-8 10M4 4L8 10", None, ACCENT_LINE, 1.3),
        )
        + stroke([(12, 320), (12, 343)], "{trim}", 1.1)
    )
    top = top_defs() + bodice([(0, 210), (10, 204), (17, 195), (20, 187.5, "c")] + SHOULDER) + darts()
    top += poly([(-11, 212), (11, 212), (7, 262), (-7, 262)], ACCENT, ACCENT_LINE, 1.5) + "".join(
        stroke([(-8, y), (7, y + 7)], LINE, 1.9) + stroke([(8, y), (-7, y + 7)], LINE, 1.9) for y in (220, 232, 244)
    )
    top += (
        shape(both([(0, 258), (26, 255.5, "c"), (26.8, 268.5, "c"), (0, 272)]), "{main-40}", "{main-68}", 1.7)
        + poly([(-9, 256), (9, 256), (9, 273), (-9, 273)], GOLD, GOLD_LINE, 1.8)
        + poly([(-4.6, 260.6), (4.6, 260.6), (4.6, 268.4), (-4.6, 268.4)], "{main-40}", GOLD_LINE, 1.1)
    )
    collar = []
    for i in range(9):
        a = math.radians(-104 + i * 26)
        r = (50, 25) if i % 2 == 0 else (31, 17)
        collar.append((math.sin(a) * r[0], 188 + math.cos(a) * r[1] * 1.25, "c"))
    neck = [(12, 183, "c"), (0, 195), (-12, 183, "c")]
    flared = trace("62 258, 72 280, 88 306c, 80 306c, 77 320c, 68 310c, 59 321c, 53 306c, 46 306c, 48 284, 47 262")
    sleeve = (
        shape(flared, "url(#q26)", LINE, 1.9)
        + sliver([(56, 264), (62, 284), (68, 306)], FOLD, 4, opacity=0.6)
        + along_arm(0, 4, 2.4)
        + cord([(63.5, 258), (55, 263), (46, 263)], ACCENT, ACCENT_LINE, 2.6, 2.4)
    )
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(sleeve)
            + shape(collar + neck, "url(#q26b)", ACCENT_LINE, 1.8)
            + at(0, 205, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3))
        ),
        behind,
    )


def crooked_hat():
    """It has seen some weather."""
    brim = trace("-92 74, -70 52, -30 44, 0 42, 34 44, 70 54, 95 80, 70 78, 36 66, 0 63, -40 66, -70 76")
    cone = trace(
        "-46 54c, -44 30, -30 12, -30 -2, -12 -22, 16 -29, 46 -22, 66 -2, 68 18c, 56 2, 42 -4, 30 2, 32 16, 42 32, 46 54c, 0 47"
    )
    out = fade("toushi", (0, "{main+8}"), (1, "{main-16}")) + fade("toushib", (0, "{accent+14}"), (1, "{accent-10}"))
    out += shape(brim, "url(#toushi)", LINE, 2) + stroke([(-84, 72), (-66, 59), (-30, 52)], GLEAM, 2.4, opacity=0.7)
    out += shape(cone, "url(#toushi)", LINE, 2) + sliver(
        [(-36, 38), (-24, 14), (-20, -4), (-4, -18)], GLEAM, 5.5, opacity=0.6
    )
    out += (
        sliver([(-30, 4), (-8, 8), (14, 2)], FOLD, 3.6, opacity=0.8)
        + sliver([(-22, -10), (4, -4), (24, -8)], FOLD, 3.2, opacity=0.8)
        + sliver([(30, 2), (22, -8), (20, -18)], FOLD, 3.2, opacity=0.8)
    )
    out += shape(
        trace("-45.5 40c, -20 34.6, 0 33.4, 20 34.6, 44 40c, 46 54c, 0 47, -46 54c"), "url(#toushib)", ACCENT_LINE, 1.8
    )
    out += poly([(-11, 31), (11, 31), (11, 51), (-11, 51)], GOLD, GOLD_LINE, 1.9) + poly(
        [(-5.6, 36), (5.6, 36), (5.6, 46), (-5.6, 46)], "{accent}", GOLD_LINE, 1.2
    )
    moon = trace("3 -10c, -7 -8, -10 1, -5 9, 5 9c, -1 4, -2 -4")
    out += stroke([(67, 17), (68, 28)], GOLD_LINE, 1.6) + at(69, 38, shape(moon, "ffe9a0", GOLD_LINE, 1.5), -12)
    return (
        out
        + at(-14, 18, shape(star(8, 3.5), GOLD, GOLD_LINE, 1.3), -12)
        + at(6, 6, shape(star(5.5, 2.4), GOLD, GOLD_LINE, 1.2), 14)
        + at(-34, 43, bloom(0, 0, 1.25), -8)
    )


def curl(x, y, r, turn=0, way=1):
    """A lock's end that rolls up."""
    coil = [
        (0, -r * 1.7, 3.4),
        (r * 0.2, -r * 0.7, 4.6),
        (r * 1.1, r * 0.4, 4.6),
        (r * 0.6, r * 1.35, 4),
        (-r * 0.4, r * 1.1, 3.2),
        (-r * 0.5, r * 0.3, 2.4),
        (r * 0.1, r * 0.1, 1),
    ]
    one = shape(tube(coil), "url(#lock)", HAIR_LINE, 1.7) + sliver(
        [(r * 0.2, -r * 0.8), (r * 1.0, r * 0.2), (r * 0.7, r * 1.1)], LIGHT, 2.4, opacity=0.6
    )
    return at(x, y, one if way > 0 else flipped(one), turn)


def rolled_ends():
    """Long hair whose ends roll up, with one strand that went another color."""
    half = trace("0 40, 40 48, 63 84, 68 124, 66 160, 74 196, 76 230, 66 252c, 48 246, 28 256c, 0 248")
    ends = "".join(curl(x, y, r, turn) for x, y, r, turn in ((76, 240, 13, -14), (54, 262, 12, 4), (28, 268, 11, 12)))
    strand = sliver([(52, 150), (56, 190), (56, 250)], "{tie}", 8)
    front = (
        both_sides(
            lock([(54, 84, 5), (60, 112, 9), (58, 148, 9), (64, 190, 8), (60, 226, 4)])
            + curl(62, 240, 10, -6)
            + lock([(52, 90, 3), (50, 114, 4.5), (48, 140, 4), (46, 166, 0.5)])
        )
        + fringe_swept()
    )
    return (front + sliver([(-57, 110), (-56, 150), (-62, 192), (-59, 224)], "{tie}", 5.4)), (
        back(half, [[(40, 170), (42, 210), (44, 240)]]) + both_sides(ends) + strand
    )


def broom():
    staff = [(96, 239), (90, 290), (80, 350), (76, 372)]
    out = cord(staff, "c98d56", "80522c", 4.8, 2.6) + stroke([(x - 1, y) for x, y in staff], "f0c890", 1.3)
    twigs = trace("70 366c, 83 368c, 92 392, 94 418c, 85 411c, 79 421c, 71 412c, 62 420c, 55 410c, 60 386")
    out += shape(twigs, "e8b964", "8a5a34", 1.9) + "".join(
        sliver([(76 + x * 0.3, 374), (76 + x * 0.8, 394), (76 + x, 411)], "b07a3c", 2) for x in (-14, -5, 4, 12)
    )
    return out + cord([(67, 372), (76, 375), (85, 374)], ACCENT, ACCENT_LINE, 3.2, 2.4) + bow(76, 374, 0.75, ACCENT)


def cauldron():
    dark, line = "6a5a78", "40344e"
    out = cord([(-106, 390), (-104, 358), (-82, 342), (-60, 358), (-58, 390)], "a898b4", line, 2, 2.6)
    out += (
        circle(-92, 380, 6, "b8f08a", "5a9a48", 1.5)
        + circle(-74, 376, 8, "b8f08a", "5a9a48", 1.5)
        + circle(-84, 368, 4, "b8f08a", "5a9a48", 1.3)
        + circle(-76.6, 373, 2.2, "ffffff")
        + circle(-94, 378, 1.6, "ffffff")
    )
    out += "".join(
        shape([(x - 4, 418, "c"), (x + 4, 418, "c"), (x + 2, 429), (x - 2, 429)], dark, line, 1.7) for x in (-97, -67)
    )
    out += shape(trace("-106 390c, -58 390c, -53 406, -64 421, -82 425, -100 421, -111 406"), dark, line, 2) + ellipse(
        -82, 389, 27, 6.4, "b8f08a", line, 2
    )
    return (
        out
        + sliver([(-104, 410), (-103, 400), (-99, 396)], "c8b8d8", 4, opacity=0.8)
        + at(-80, 409, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.3), 8)
    )


def witch_boots():
    out = shaft(458, 0.8, TRIM, TRIM_LINE, 1.7)
    for y in range(472, 545, 17):
        wide = 11.6 if y < 505 else 9.8 if y < 525 else 8.4
        out += shape(
            [
                (15 - wide, y, "c"),
                (15, y + 2.6),
                (15 + wide, y, "c"),
                (14.6 + wide * 0.97, y + 8, "c"),
                (14.6, y + 10.6),
                (14.6 - wide * 0.97, y + 8, "c"),
            ],
            ACCENT,
        )
    boot = trace(
        "4.4 546c, 22.4 546c, 20 574, 22 588, 25.6 602, 29 605, 32 600c, 32 611, 25 616.6, 11 616.6c, 6 609, 7 586, 6 566"
    )
    out += (
        shape(boot, "url(#shoe)", LINE, 1.9)
        + sliver([(9, 556), (10, 580), (10, 606)], GLEAM, 3, opacity=0.7)
        + shape(trace("2.6 544c, 13.6 548, 24.4 544c, 23.4 553c, 13.6 556.6, 4 553c"), "url(#shoeb)", ACCENT_LINE, 1.7)
    )
    return out + poly([(11, 584), (20, 583), (20, 591), (11, 592)], GOLD, GOLD_LINE, 1.4)


# ---------------------------------------------------------------- the circus


def striped(cloth, count, fill):
    """Every other of `count` stripes of a skirt, in one shape."""
    d = ""
    for i in range(0, count, 2):
        a, b = i / count * 2 - 1, (i + 1) / count * 2 - 1
        steps = [k / 4 for k in range(5)]
        d += (
            "M" + "L".join(xy(p) for p in [cloth.at(a, v) for v in steps] + [cloth.at(b, v) for v in steps[::-1]]) + "z"
        )
    return raw(d, fill)


def tent_dress():
    """The big top itself, with its curtain open."""
    skirt = skirt_defs() + fade("q24t", (0, "{trim+20}"), (1, "{trim-8}"))
    wall = Cloth([(330, 80), (350, 82), (414, 88)], 12)
    skirt += shape(wall.outline(), "url(#q24t)", LINE, 2) + striped(wall, 13, "{accent}")
    door = trace("-4 346c, 4 346c, 15 372, 22 426c, 0 427, -22 426c, -15 372")
    skirt += (
        shape(door, "ffe58a", GOLD_LINE, 1.8)
        + at(0, 396, shape(star(13, 6), MAIN, LINE, 1.5))
        + gold_line(wall.hem(0, 0, 0.98), 4.4)
    )
    flap = trace("3 344c, 30 346c, 36 372, 30 392, 38 424c, 24 426c, 25 394, 16 372")
    skirt += both_sides(shape(flap, "url(#q24)", LINE, 1.8) + gold_line([(25, 392), (31, 391)], 4))
    roof = Cloth([(258, 24.5), (272, 33), (300, 54), (328, 78), (352, 100)], 13)
    rim = roof.hem(0, 0, 1.0)
    for i in range(13):
        (x, y), _ = along(rim, (i + 0.5) / 13)
        skirt += shape(
            [(x - 8.4, y - 5, "c"), (x + 8.4, y - 5, "c"), (x + 8, y + 7), (x, y + 15), (x - 8, y + 7)],
            TRIM if i % 2 else ACCENT,
            ACCENT_LINE,
            1.6,
        )
    skirt += shape(roof.outline(), "url(#q24t)", LINE, 2) + striped(roof, 11, "url(#q24)") + gold_line(rim, 5)
    skirt += shape(roof.outline(), None, LINE, 2) + roof.folds((-0.55, 0.2, 0.62), width=5)
    skirt += both_sides(circle(100, 352, 5, GOLD, GOLD_LINE, 1.4))
    top = (
        top_defs()
        + bodice([(0, 206), (10, 200), (18, 189, "c")] + SHOULDER, "url(#q19b)", ACCENT_LINE)
        + darts("{accent-28}", "{accent+45}")
    )
    top += poly([(-12, 204), (12, 204), (6, 264), (-6, 264)], TRIM, TRIM_LINE, 1.5)
    for y in (220, 236, 251):
        top += circle(0, y, 5, MAIN, LINE, 1.4) + circle(-1.6, y - 1.6, 1.4, "ffffff")
    top += sash("url(#q19)", LINE) + at(0, 268, shape(star(9, 4.2), GOLD, GOLD_LINE, 1.4))
    sleeve = shape(
        trace("31 194, 42 189, 58 196, 68 212, 67 230, 58 241c, 47 244, 37 238c, 34 218"), "url(#q26t)", TRIM_LINE, 1.9
    )
    for line in (
        [(40, 190), (54, 210), (52, 242)],
        [(35, 198), (41, 218), (42, 240)],
        [(50, 192), (64, 212), (60, 238)],
    ):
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
        ruff += "".join(
            stroke(
                [
                    (math.sin(a) * r * 0.35, 187 + math.cos(a) * low * 0.45),
                    (math.sin(a) * r * 0.8, 187 + math.cos(a) * low * 0.8),
                ],
                "{trim-30}",
                1.3,
            )
            for a in (math.radians(-93 + i * 18.7) for i in range(11))
        )
    return skirt, top, sleeve_defs() + both_sides(sleeve) + ruff + circle(0, 206, 5.6, MAIN, LINE, 1.5)


def clown_cone():
    """A striped cone with bobbles, and a pennant on top."""
    out = fade("toushi", (0, "{main+12}"), (1, "{main-8}"))
    cone = [(-26, 8, "c"), (0, -62, "c"), (26, 8, "c"), (0, 14)]
    one = stroke([(0, -58), (0, -74)], GOLD_LINE, 3.4) + poly([(1, -75), (24, -69), (1, -62)], ACCENT, ACCENT_LINE, 1.7)
    one += shape(cone, "{trim}", LINE, 2) + "".join(
        poly(
            [
                (x1 * (1 - k1), -62 + 72 * (1 - k1)),
                (x2 * (1 - k2), -62 + 72 * (1 - k2)),
                (x2 * (1 - k2 - 0.2), -62 + 72 * (1 - k2 - 0.2)),
                (x1 * (1 - k1 - 0.2), -62 + 72 * (1 - k1 - 0.2)),
            ],
            "url(#toushi)",
        )
        for x1, x2, k1, k2 in ((-25, 25, 0.02, 0.2), (-25, 25, 0.36, 0.52), (-25, 25, 0.68, 0.8))
    )
    one += shape(cone, None, LINE, 2) + "".join(
        circle(0, y, 5.4, ACCENT, ACCENT_LINE, 1.5) + circle(-1.6, y - 1.7, 1.5, "ffffff") for y in (-34, -12)
    )
    ruff = []
    for i in range(19):
        a = math.pi * 2 * i / 18
        ruff.append((math.sin(a) * (33 if i % 2 else 28), 10 - math.cos(a) * (9 if i % 2 else 7)))
    return out + at(-20, 38, one + shape(ruff[:-1], GOLD, GOLD_LINE, 1.7), -17, 0.88)


def cloud_puffs():
    """Two round, fluffy puffs."""
    rim = []
    for i in range(24):
        a = math.pi * 2 * i / 24
        r = 32 if i % 2 else 27.5
        rim.append((80 + math.sin(a) * r, 72 - math.cos(a) * r))
    puff_ = (
        shape(rim, "url(#lock)", HAIR_LINE, 2)
        + "".join(
            stroke([(x - 5, y + 3), (x, y - 3), (x + 6, y + 1)], SHADE, 2.4)
            for x, y in ((70, 62), (88, 56), (96, 74), (80, 80), (90, 92), (70, 92))
        )
        + "".join(
            stroke([(x - 6, y + 3), (x, y - 3), (x + 6, y)], LIGHT, 2.4, opacity=0.8) for x, y in ((66, 50), (84, 46))
        )
    )
    front = (
        side_locks(164, 6.5)
        + fringe_airy()
        + both_sides(circle(59, 76, 5.6, "{tie}", "{tie-55}", 1.6) + circle(57.4, 74, 1.7, "ffffff"))
    )
    return front, back(NAPE) + both_sides(puff_)


def balloons():
    out = (
        stroke([(78, 352), (86, 320), (84, 300)], "a8a0b0", 1.6)
        + stroke([(78, 352), (98, 326), (110, 304)], "a8a0b0", 1.6)
        + stroke([(78, 352), (74, 368), (80, 382)], "a8a0b0", 1.6)
    )
    for x, y, tone, line in ((111, 276, ACCENT, ACCENT_LINE), (83, 270, MAIN, LINE)):
        out += shape(
            [
                (x, y - 29),
                (x + 19, y - 20),
                (x + 22, y),
                (x + 12, y + 18),
                (x, y + 26),
                (x - 12, y + 18),
                (x - 22, y),
                (x - 19, y - 20),
            ],
            tone,
            line,
            2,
        ) + poly([(x, y + 25), (x + 4.6, y + 32), (x - 4.6, y + 32)], tone, line, 1.5)
        out += sliver([(x - 14, y + 4), (x - 14, y - 12), (x - 5, y - 21)], "ffffff", 5, opacity=0.75)
    return out + at(83, 272, shape(star(9, 4.2), TRIM, LINE, 1.2))


def popcorn():
    out = cord([(-102, 386), (-98, 356), (-82, 341), (-66, 356), (-62, 386)], ACCENT, ACCENT_LINE, 2.2, 2.4)
    for x, y in trace("-100 382, -90 375, -79 372, -68 376, -61 383, -95 386, -83 382, -72 386"):
        out += shape(
            [(x - 7, y), (x - 4, y - 6), (x + 1, y - 5), (x + 5, y - 7), (x + 7.6, y), (x + 5, y + 6), (x - 4, y + 6)],
            "fff6d8",
            "d0a95c",
            1.4,
        )
    out += poly([(-108, 388), (-56, 388), (-62, 426), (-102, 426)], "ffffff", LINE, 2) + "".join(
        poly([(-108 + i * 10.4, 388), (-102.8 + i * 10.4, 388), (-98 + i * 8, 426), (-102 + i * 8, 426)], MAIN)
        for i in range(5)
    )
    return (
        out
        + poly([(-108, 388), (-56, 388), (-62, 426), (-102, 426)], None, LINE, 2)
        + at(-82, 407, shape(star(11, 5), GOLD, GOLD_LINE, 1.5))
    )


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
        d += path(
            [(x, y, "c"), p(0.35, 0.1), p(0.7, 0.45), out_edge[0] + ("c",)]
            + out_edge[1:3]
            + [out_edge[3] + ("c",), p(0.7, 0.45 + w), p(0.35, 0.1 + w)],
            True,
        )
    return out + raw(d, fill)


def wrapper(points, ribs, fill, line):
    """Cellophane: pleats that spread from a knot to a jagged edge."""
    knot = points[0]
    out = poly(points, fill, line, 1.8, opacity=0.9)
    return out + "".join(
        sliver(
            [lerp(knot, p, 0.08), lerp(knot, p, 0.5), lerp(knot, p, 0.93)],
            "ffffff" if i % 2 else line,
            2.8 if i % 2 else 1.8,
            opacity=0.8,
        )
        for i, p in enumerate(ribs)
    )


def candy_dress():
    """A great sweet: her skirt is the swirl, the wrapper stands out behind her."""
    behind = fade("q30", "{accent+50}", "{accent+10}", turn=0)
    fan, ribs = [(44, 336)], []
    for i in range(13):
        a = math.radians(44 + i * 7.6)
        r = 96 if i % 2 == 0 else 82
        fan.append((44 + math.sin(a) * r * 0.98, 336 - math.cos(a) * r * 1.15))
        ribs.append(fan[-1])
    behind += both_sides(
        wrapper(fan, ribs[1:-1], "url(#q30)", ACCENT_LINE)
        + "".join(
            at(x, y, shape(star(r, r * 0.3, 4), "ffffff", ACCENT_LINE, 1))
            for x, y, r in ((112, 290, 8), (122, 348, 6), (106, 394, 7))
        )
    )
    frill = Cloth([(380, 44), (400, 52), (428, 66)], 8)
    skirt = (
        skirt_defs()
        + frill.lace(1.0, 8, 7, 4)
        + shape(frill.outline(7, 4), "url(#q24b)", ACCENT_LINE, 1.9)
        + frill.folds((-0.7, -0.35, 0, 0.35, 0.7), "{accent-30}", "{accent+45}", 5)
    )
    skirt += (
        swirl(0, 336, 78, "url(#q24)", LINE, "{trim}", 7, 12)
        + circle(0, 336, 78, None, LINE, 2.2)
        + sliver([(-52, 292), (-66, 322), (-64, 358)], "ffffff", 9, opacity=0.85)
        + sliver([(64, 348), (54, 376), (32, 396)], "{main-20}", 7, opacity=0.5)
    )
    top = (
        top_defs()
        + bodice([(0, 219), (9, 210), (22, 207.5), (33, 212), (38.5, 217, "c")], "{trim}", LINE)
        + "".join(
            poly(
                [
                    (x - 3 + y1, 212 + abs(x) * 0.1),
                    (x + 3.6 + y1, 212 + abs(x) * 0.1),
                    (x * 0.72 + 3, 262),
                    (x * 0.72 - 2.6, 262),
                ],
                "url(#q19)",
            )
            for x, y1 in ((-27, 0), (-14, 0), (0, 0), (14, 0), (27, 0))
        )
    )
    neck = trace("38.5 215, 33 211, 22 206, 9 209, 0 217, -9 209, -22 206, -33 211, -38.5 215")
    top += lace(neck, 7, ACCENT, ACCENT_LINE, False) + both_sides(
        cord([(30, 210), (25.5, 197), (23.5, 189)], ACCENT, ACCENT_LINE, 2.2, 2.4)
    )
    top += (
        sash()
        + bow(0, 268, 1.35, ACCENT)
        + at(0, 268, circle(0, 0, 5, "{trim}", ACCENT_LINE, 1.5))
        + bloom(0, 219, 1.2)
    )
    sweet = at(
        52,
        212,
        poly(trace("-10 -6, -23 -15, -20 -6, -25 0, -20 5, -23 13, -10 6"), "url(#q26b)", ACCENT_LINE, 1.6)
        + poly(trace("10 -6, 23 -15, 20 -6, 25 0, 20 5, 23 13, 10 6"), "url(#q26b)", ACCENT_LINE, 1.6)
        + swirl(0, 0, 15, MAIN, LINE, "{trim}", 5),
        66,
    )
    sleeve = sweet + "".join(
        cord(
            [(x - 7, y), (x + 1, y + 3.4), (x + 8, y - 2)],
            MAIN if i % 2 else ACCENT,
            LINE if i % 2 else ACCENT_LINE,
            2.6,
            2.4,
        )
        for i, (x, y) in enumerate(((65, 296), (68, 304), (71, 312)))
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def lolly_buns():
    """Two flat coils, like lollipops."""
    half = trace("0 40, 40 48, 62 84, 66 124, 66 164, 74 204, 70 244, 80 284c, 62 276, 48 296c, 34 278, 18 292c, 0 280")
    coil = []
    for i in range(22):
        a, r = i * 0.62, 25 * (1 - i / 23)
        coil.append((64 + math.sin(a + 2.4) * r, 50 - math.cos(a + 2.4) * r))
    disc = (
        circle(64, 50, 27, "url(#lock)", HAIR_LINE, 2)
        + cord(coil, HAIR_LINE, SHADE, 1.5, 2.7)
        + sliver([(45, 50), (50, 34), (62, 27)], LIGHT, 4.6, opacity=0.8)
    )
    front = (
        both_sides(lock([(54, 84, 4), (59, 112, 7.4), (57, 148, 7), (63, 190, 6), (58, 226, 0.5)]))
        + fringe_straight()
        + both_sides(disc + bow(48, 72, 0.85, "{tie}"))
    )
    return front, back(half, [[(52, 160), (58, 210), (60, 270)], [(34, 170), (36, 220), (40, 276)]])


def sugar_hat():
    """A small striped wizard's hat with sweets on its brim."""
    cone = trace("-24 40c, -15 10, -8 -12, 12 -29c, 14 -8, 18 12, 24 40c, 0 36")
    out = (
        fade("toushi", (0, "{main+18}"), (1, "{main-8}"))
        + shape(trace("-46 46, -24 36, 0 33.6, 24 36, 46 46, 24 51, 0 48, -24 51"), "url(#toushi)", LINE, 2)
        + shape(cone, "{trim}", LINE, 2)
    )
    for a, b, c, d in (
        ((-23, 36), (22, 24), (20, 14), (-19, 25)),
        ((-16.6, 14), (18, 2), (16, -7), (-12.6, 4)),
        ((-9, -6), (14, -15), (13, -23), (-3, -16)),
    ):
        out += poly([a, b, c, d], ACCENT)
    out += (
        shape(cone, None, LINE, 2)
        + at(13, -23, shape(star(8, 3.6), GOLD, GOLD_LINE, 1.4))
        + sliver([(-14, 24), (-8, 4), (0, -10)], "ffffff", 3.4, opacity=0.9)
    )
    return out + bloom(-19, 41, 1.35, -14) + gumdrop(0, 41, "8fd0f0", "4a7ca0", 6) + bloom(19, 41, 1.35, 14)


def lollipop():
    out = cord([(82, 412), (80, 352), (82, 292)], "ffffff", "a8907a", 3.8)
    out += (
        swirl(86, 268, 29, MAIN, LINE, "{trim}", 6, 20)
        + circle(86, 268, 29, None, LINE, 2)
        + sliver([(66, 274), (66, 258), (76, 247)], "ffffff", 5, opacity=0.85)
    )
    return (
        out
        + bow(82, 302, 1.05, ACCENT)
        + "".join(
            at(x, y, shape(star(r, r * 0.3, 4), "fff6b0", GOLD_LINE, 1)) for x, y, r in ((122, 252, 8), (120, 300, 6))
        )
    )


def pumpkin_pail():
    out = cord([(-106, 392), (-102, 358), (-82, 342), (-62, 358), (-58, 392)], "ffd76a", "a8541c", 2.2, 2.4)
    out += (
        at(-96, 378, swirl(0, 0, 9, "ee5468", "98283c", "ffffff", 5))
        + at(
            -70,
            377,
            shape([(-5, 0, "c"), (-13, -6, "c"), (-12, 6, "c")], "8fd0f0", "4a7ca0", 1.3)
            + shape([(5, 0, "c"), (13, -6, "c"), (12, 6, "c")], "8fd0f0", "4a7ca0", 1.3)
            + circle(0, 0, 7, "b8e4fa", "4a7ca0", 1.5),
            -24,
        )
        + stroke([(-83, 384), (-83, 366)], "ffffff", 3)
        + circle(-83, 366, 7, "8fcb62", "4f7f3e", 1.5)
    )
    out += (
        shape(
            trace("-108 390c, -82 396, -56 390c, -50 406, -60 424, -82 428, -104 424, -114 406"), "f79a3c", "a8541c", 2
        )
        + stroke([(-96, 394), (-101, 408), (-95, 425)], "d8742c", 1.8)
        + stroke([(-68, 394), (-63, 408), (-69, 425)], "d8742c", 1.8)
    )
    return (
        out
        + "".join(poly([(x - 5, 407), (x, 399), (x + 5, 407)], "6e3a1c") for x in (-92, -72))
        + shape([(-95, 411, "c"), (-82, 415), (-69, 411, "c"), (-74, 420), (-82, 422), (-90, 420)], "6e3a1c")
    )


# ---------------------------------------------------------------- the macaron


def macaron(wide, high, fill, line, filling="{trim}", filling_line=TRIM_LINE, light=True):
    """Seen from the side, around 0, 0: two shells with their small feet, and cream between them."""
    half = [
        (wide, -high * 0.15, "c"),
        (wide * 0.965, -high * 0.28),
        (wide * 0.82, -high * 0.4),
        (wide * 0.5, -high * 0.49),
    ]
    foot = [
        (wide * 0.99, -high * 0.15),
        (wide * 0.5, -high * 0.125),
        (0, -high * 0.12),
        (-wide * 0.5, -high * 0.125),
        (-wide * 0.99, -high * 0.15),
    ]
    shell = lace(foot, max(3.4, wide / 7), fill, line, False) + shape(
        half + [(0, -high * 0.525)] + mirror(half) + foot[-2:0:-1], fill, line, 1.9
    )
    cream_ = [
        (-wide * 0.9, -high * 0.12),
        (0, -high * 0.14),
        (wide * 0.9, -high * 0.12),
        (wide * 0.96, 0),
        (wide * 0.9, high * 0.12),
        (0, high * 0.14),
        (-wide * 0.9, high * 0.12),
        (-wide * 0.96, 0),
    ]
    out = shape(cream_, filling, filling_line, 1.7) + group(shell, transform="scale(1 -1)") + shell
    return out + (
        sliver(
            [(-wide * 0.88, -high * 0.26), (-wide * 0.7, -high * 0.39), (-wide * 0.25, -high * 0.46)],
            "ffffff",
            high * 0.06,
            opacity=0.75,
        )
        if light
        else ""
    )


def macaron_dress():
    """A skirt like one great macaron, tied up with a bow as in a box from the baker's."""
    behind = fade("q30", (0, "{accent+45}"), (1, "{accent+8}"))
    loop = trace("10 262c, 44 218, 92 196, 128 212, 134 252, 120 288, 82 300, 40 284")
    end = trace("12 268c, 52 320, 88 390, 112 470c, 94 466c, 82 488c, 56 400, 26 330")
    behind += both_sides(
        shape(end, "url(#q30)", ACCENT_LINE, 2)
        + sliver([(30, 300), (62, 380), (92, 460)], "{accent-28}", 5, opacity=0.6)
        + shape(loop, "url(#q30)", ACCENT_LINE, 2)
        + shape([(40, 262, "c"), (74, 234), (112, 230), (116, 262), (80, 276)], "{accent-18}", ACCENT_LINE, 1.6)
        + sliver([(52, 224), (88, 206), (118, 214)], "ffffff", 5, opacity=0.7)
    )
    skirt = (
        skirt_defs()
        + fade("q24a", (0, "{main+30}"), (1, "{main-8}"))
        + fade("q24c", (0, "{accent+30}"), (1, "{accent-4}"))
    )
    hem = Cloth([(396, 68), (428, 76)], 10)
    skirt += hem.lace(1.0, 8, 6, 3) + shape(hem.outline(6, 3), "{trim}", TRIM_LINE, 1.7)
    skirt += at(0, 344, macaron(98, 148, "url(#q24a)", LINE, "url(#q24c)", ACCENT_LINE))
    top = top_defs() + bodice(SCOOP_NECK) + darts()
    top += shape(both([(0, 212), (9, 207), (12, 232), (8, 262), (0, 264)]), TRIM, TRIM_LINE, 1.4) + "".join(
        at(0, y, macaron(6.6, 10, tone, line, light=False))
        for y, tone, line in ((224, ACCENT, ACCENT_LINE), (238, MAIN, LINE), (252, "ffe08a", "b07a2c"))
    )
    top += sash() + bow(0, 267, 1.1, ACCENT)
    sleeve = (
        at(50, 216, macaron(25, 34, "url(#q26)", LINE, "{accent+50}", ACCENT_LINE), 66)
        + cord([(63, 303), (71, 306), (79, 301)], ACCENT, ACCENT_LINE, 2.6, 2.4)
        + at(71, 305, macaron(8, 11, MAIN, LINE, light=False), -10)
    )
    over = lace([(30, 190), (20, 204), (0, 210), (-20, 204), (-30, 190)], 8, TRIM, TRIM_LINE) + shape(
        trace("-12 183c, -30 189, -20 203, 0 209, 20 203, 30 189, 12 183c, 0 194"), TRIM, TRIM_LINE, 1.6
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over + bow(0, 198, 0.8, ACCENT), behind


def macaron_beret():
    out = fade("toushi", (0, "{accent+32}"), (1, "{accent-2}"))
    big = macaron(49, 62, "url(#toushi)", ACCENT_LINE, "{main+40}", LINE)
    return out + at(-18, 28, big, -13) + at(31, 47, bow(0, 0, 1.0, MAIN), 22) + at(-22, -5, berry(0, 0, 0.85), -10)


def scalloped_bob():
    """Round and short, its edge in small waves like a macaron's foot."""
    half = trace(
        "0 40, 42 48, 67 84, 76 116, 78 146c, 74 160, 64 160c, 58 172, 47 170c, 40 180, 28 176c, 20 184, 8 180c, 0 184"
    )
    front = (
        both_sides(
            lock([(56, 76, 5), (65, 104, 11), (67, 130, 12), (61, 152, 9), (48, 164, 0.5)])
            + lock([(53, 84, 4), (55, 108, 6), (53, 132, 5), (45, 152, 0.5)])
        )
        + fringe_soft()
    )
    return front, back(half, [[(66, 120), (66, 146), (58, 166)], [(48, 150), (46, 164), (42, 174)]])


def macaron_tower():
    """Three in a stack, on a ribbon."""
    out = cord([(-104, 404), (-102, 362), (-82, 342), (-62, 362), (-60, 404)], ACCENT, ACCENT_LINE, 2.2, 2.4)
    for x, y, wide, tone, line in (
        (-82, 418, 31, ACCENT, ACCENT_LINE),
        (-84, 397, 27, MAIN, LINE),
        (-80, 378, 22, "ffe08a", "b07a2c"),
    ):
        out += at(x, y, macaron(wide, 24, tone, line))
    return out + at(-82, 365, berry(0, 0, 0.6))


def whisk():
    out = gold_line([(84, 412), (80, 352)], 8) + gold_line([(80, 352), (79, 318)], 6)
    for wide in (21, 11):
        out += gold_line(
            [(79, 320), (79 - wide, 290), (79 - wide, 264), (78, 248), (77 + wide, 264), (78 + wide, 290), (79, 320)],
            3.6,
        )
    return out + gold_line([(79, 318), (78, 250)], 3.2) + cream(78, 284, 1.35) + bow(79, 324, 0.8, ACCENT)


# ---------------------------------------------------------------- the garden's guardian


def plate(long, wide, fill="url(#q24)"):
    """A leaf of green steel that hangs from 0, 0."""
    half = [(0, -2, "c"), (wide * 0.75, long * 0.12), (wide, long * 0.42), (wide * 0.7, long * 0.74), (0, long, "c")]
    out = shape(both(half), fill, LINE, 1.9) + stroke([(0, long * 0.08), (0, long * 0.9)], LINE, 1.4, opacity=0.8)
    out += both_sides(
        "".join(
            stroke([(0, long * k), (wide * 0.62, long * (k - 0.13))], LINE, 1.1, opacity=0.55)
            for k in (0.36, 0.56, 0.75)
        )
    )
    inner = [(wide * 0.58, long * 0.1), (wide * 0.82, long * 0.42), (wide * 0.56, long * 0.71), (0, long * 0.93)]
    return (
        out
        + both_sides(stroke(inner, GOLD, 1.7))
        + sliver(
            [(-wide * 0.3, long * 0.12), (-wide * 0.56, long * 0.4), (-wide * 0.4, long * 0.66)], GLEAM, 4, opacity=0.75
        )
    )


def leaf_armour():
    """Plates in the shape of leaves, and a cloak that is one large one."""
    behind = fade("q30", (0, "{main-34}"), (1, "{main-6}"))
    cloak_ = trace("0 194c, 30 196, 52 214, 78 290, 102 380, 104 452, 82 520, 44 572, 0 612c")
    behind += shape(both(cloak_), "url(#q30)", LINE, 2)
    for y, x2, y2 in ((330, 92, 312), (390, 100, 380), (446, 98, 446), (500, 80, 510)):
        behind += both_sides(sliver([(16, y + 30), (x2 * 0.6, y + 8), (x2, y2 - 4)], "{main+40}", 3.4, opacity=0.8))
    behind += both_sides(stroke(trace("50 214, 75 290, 98 380, 100 452, 79 518, 42 568, 0 606"), GOLD, 2.6))
    cloth = Cloth([(262, 24.5), (284, 40), (330, 56), (388, 68)], 10)
    skirt = (
        skirt_defs()
        + fade("q24t", (0, "{trim-12}"), (1, "{trim}"))
        + cloth.lace(1.0, 8, 6, 3, GOLD, GOLD_LINE, False)
        + shape(cloth.outline(6, 3), "url(#q24t)", TRIM_LINE, 1.9)
        + cloth.folds((-0.7, -0.3, 0.1, 0.5, 0.85), "{trim-24}", "ffffff", 5, 0.3)
    )
    for turn, long, wide in ((52, 104, 19), (30, 116, 20), (10, 118, 20)):
        for way in (1, -1):
            skirt += at(way * turn * 0.36, 264, plate(long, wide, "{main-16}"), -way * turn * 0.84)
    for turn, long, wide in ((44, 72, 17), (21, 82, 18), (0, 90, 19)):
        for way in (1, -1) if turn else (1,):
            skirt += at(way * turn * 0.42, 263, plate(long, wide), -way * turn * 0.84)
    top = fade("q19", (0, "{main+34}"), (0.5, "{main}"), (1, "{main-16}")) + fade(
        "q19b", (0, "{accent+10}"), (1, "{accent-10}")
    )
    top += bodice([(0, 203), (12, 200), (24, 194, "c"), (36, 193), (42.5, 200), (40.5, 208, "c")]) + sliver(
        [(-27, 206), (-25, 228), (-20, 250)], "ffffff", 6, opacity=0.55
    )
    top += gold_line([(27, 194), (13, 201), (0, 204), (-13, 201), (-27, 194)], 4.6) + both_sides(
        gold_line([(34, 226), (20, 236), (6, 254), (0, 268)], 3.6)
        + stroke([(30, 206), (16, 214), (8, 226)], LINE, 1.3, opacity=0.6)
    )
    top += shape(both([(0, 258), (26, 255.5, "c"), (26.8, 267, "c"), (0, 271)]), "9a6a44", "5e3c28", 1.8) + at(
        0, 265, circle(0, 0, 8.4, GOLD, GOLD_LINE, 1.7) + bloom(0, 0, 0.85)
    )
    top += at(
        0,
        226,
        "".join(
            at(
                0,
                0,
                shape(
                    [(0, 0, "c"), (6, -7), (4.4, -14), (0, -12, "c"), (-4.4, -14), (-6, -7)], "{trim}", GOLD_LINE, 1.4
                ),
                turn,
            )
            for turn in range(0, 360, 72)
        )
        + circle(0, 0, 4.4, GOLD, GOLD_LINE, 1.3),
    )
    sleeve = along_arm(0, 7, 1.4, "url(#q26t)", TRIM_LINE, tone="trim")
    guard = (
        shape(trace("54 270c, 66 266c, 76 292, 82 318c, 74 327c, 66 322c, 58 294"), "url(#q26)", LINE, 1.8)
        + gold_line([(53.6, 271), (60, 271.6), (66.4, 267)], 4)
        + stroke([(61, 276), (68, 298), (74, 322)], LINE, 1.3)
        + sliver([(59, 280), (62, 296), (67, 314)], GLEAM, 3, opacity=0.7)
    )
    sleeve += (
        guard
        + at(37, 196, plate(50, 14, "url(#q26)"), -36)
        + at(37, 195, plate(45, 14, "url(#q26)"), -62)
        + at(36, 193, plate(36, 13, "url(#q26)"), -88)
        + circle(37, 197, 5.4, GOLD, GOLD_LINE, 1.5)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def leaf_helm():
    """Open in front, with wings of leaves."""
    out = fade("toushi", (0, "{main+34}"), (0.6, "{main}"), (1, "{main-14}"))
    for turn, long, wide, x, y in ((168, 84, 13.5, 55, 62), (152, 70, 12.5, 57, 66), (135, 50, 11, 57, 72)):
        out += both_sides(at(x, y, plate(long, wide, "url(#toushi)"), -turn))
    dome = trace(
        "-62 92c, -60 62, -44 36, -22 25, 0 21, 22 25, 44 36, 60 62, 62 92c, 52 76, 36 62, 14 58, 0 72c, -14 58, -36 62, -52 76"
    )
    out += (
        shape(dome, "url(#toushi)", LINE, 2)
        + sliver([(-52, 64), (-38, 44), (-18, 33)], "ffffff", 6, opacity=0.6)
        + both_sides(stroke([(10, 56), (14, 40), (10, 24)], LINE, 1.3, opacity=0.6))
    )
    out += gold_line(trace("62 91, 52 76, 36 62, 14 58, 0 71, -14 58, -36 62, -52 76, -62 91"), 5)
    out += (
        at(0, 24, plate(-52, 10, "url(#toushi)"))
        + both_sides(at(4, 24, plate(-40, 8, "url(#toushi)"), 26))
        + at(
            0,
            44,
            "".join(
                at(0, 0, shape(trace("0 0c, 6 -7, 4.4 -14, 0 -12c, -4.4 -14, -6 -7"), "{trim}", GOLD_LINE, 1.4), turn)
                for turn in range(0, 360, 72)
            )
            + circle(0, 0, 4.6, GOLD, GOLD_LINE, 1.3),
        )
    )
    return out + both_sides(circle(59, 78, 6.4, GOLD, GOLD_LINE, 1.6) + circle(57.4, 76.4, 1.8, "ffffff"))


def guard_braid():
    """One thick plait over her shoulder."""
    half = trace("0 40, 40 48, 62 84, 63 118, 55 148, 36 162, 0 164")
    line = [(-52, 140), (-58, 172), (-50, 210), (-46, 250)]
    front = (
        braid(line, 14)
        + lock([(54, 84, 5), (59, 110, 7.4), (56, 138, 6.4), (60, 170, 0.5)])
        + lock([(-54, 84, 4), (-58, 108, 7), (-54, 140, 6)] + [(-50, 158, 0.5)])
        + fringe_airy()
    )
    return front, back(half, [[(58, 120), (52, 148), (38, 160)]])


def shield():
    """A garden's shield: oak, gold and one flower."""
    rim = trace("62 296c, 95 287c, 128 296c, 131 332, 121 370, 95 400c, 69 370, 59 332")
    out = fade("huan", (0, "{main+28}"), (1, "{main-12}")) + shape(rim, GOLD, GOLD_LINE, 2.2)
    inner = [(95 + (x - 95) * 0.83, 340 + (y - 340) * 0.85) + tuple(c) for x, y, *c in rim]
    out += (
        shape(inner, "url(#huan)", LINE, 1.8)
        + stroke([(95, 296), (95, 392)], LINE, 1.2, opacity=0.5)
        + sliver([(70, 310), (70, 336), (78, 360)], "ffffff", 5, opacity=0.6)
    )
    out += "".join(
        at(95, 340, shape(trace("0 -4c, 5 -14, 3.6 -26c, -3.6 -26c, -5 -14"), "9bd06a", "4f7f3e", 1.4), t)
        for t in (36, 108, 180, 252, 324)
    )
    out += (
        "".join(
            at(95, 340, shape(trace("0 0c, 9 -10, 7 -21, 0 -18c, -7 -21, -9 -10"), "{trim}", GOLD_LINE, 1.5), t)
            for t in range(0, 360, 72)
        )
        + circle(95, 340, 6.6, GOLD, GOLD_LINE, 1.5)
        + circle(93, 338, 1.8, "ffffff")
    )
    out += "".join(
        circle(x, y, 2.3, GOLD_LIGHT, GOLD_LINE, 1.1)
        for x, y in ((66, 300), (124, 300), (95, 393), (64, 340), (126, 340))
    )
    return at(26, 54, out, size=0.85)  # she holds it by its rim


def watering_can():
    out = fade("bao", (0, "{accent+20}"), (1, "{accent-14}")) + cord(
        [(-100, 386), (-98, 356), (-80, 343), (-64, 358), (-62, 386)], ACCENT, GOLD_LINE, 3.6, 2.4
    )
    out += poly([(-99, 412), (-112, 384), (-107, 381), (-92, 402)], "url(#bao)", GOLD_LINE, 1.8) + poly(
        [(-117, 383), (-106, 374), (-102, 380), (-113, 389)], "url(#bao)", GOLD_LINE, 1.8
    )
    out += (
        shape(trace("-100 384c, -60 384c, -57 424c, -80 428, -103 424c"), "url(#bao)", GOLD_LINE, 2)
        + ellipse(-80, 384, 20, 5, "{accent-30}", GOLD_LINE, 1.7)
        + gold_line([(-102, 417), (-80, 420), (-58, 417)], 3)
    )
    return (
        out
        + sliver([(-96, 392), (-97, 404), (-97, 414)], "ffffff", 4, opacity=0.75)
        + leaf(-86, 406, -60, 0.9)
        + leaf(-72, 406, 60, 0.9)
        + bloom(-79, 403, 1.5)
    )


def greaves():
    out = shape([(p[0] + (p[0] - 14.6) * 0.08, p[1]) for p in SOLE], "url(#shoe)", LINE, 1.8) + shaft(
        468, 2, "{trim}", TRIM_LINE
    )
    out += at(14.6, 592, plate(-112, 10.5, "url(#shoe)")) + gold_line([(3, 474), (15.6, 479), (28, 474)], 5)
    return (
        out
        + gold_line([(7, 578), (13, 582), (19.6, 577)], 4.6)
        + at(14.6, 600, shape([(-5, -6, "c"), (5, -6, "c"), (6, 3), (0, 11, "c"), (-6, 3)], "url(#shoe)", LINE, 1.4))
        + bloom(15.6, 477, 0.8)
    )


# ---------------------------------------------------------------- the twilight


def dusk_gown():
    """The sun goes down in her skirt, and behind her it is night already."""
    night, line = "453c86", "2c2660"
    behind = fade("q30", (0, "2f2b66"), (0.6, night), (1, "{main}"))
    veil = trace(
        "0 192c, 36 194, 62 214, 90 280, 114 370, 130 470, 136 560c, 122 574, 108 566c, 98 584, 80 576c, 66 592, 0 590"
    )
    behind += shape(both(veil), "url(#q30)", line, 2)
    behind += "".join(
        at(x, y, shape(star(r, r * 0.26, 4), "fff0b8"), 0)
        for x, y, r in trace(
            "76 262 7, 98 336 9, -84 288 9, -104 372 7, 112 420 6, -116 452 9, 122 500 8, -124 528 6, 104 470 5, -98 330 4.4, 88 300 4, -112 410 4, 118 546 5"
        )
    )
    cloth = Cloth([(262, 24.5), (284, 36), (320, 48), (420, 72), (520, 94), (606, 114)], 12)
    skirt = (
        fade(
            "q24",
            (0, "{main}"),
            (0.3, "a06cc0"),
            (0.52, "{hem|{accent}}"),
            (0.72, "ffc07a"),
            (0.76, "ffe2a0"),
            box=(0, 262, 0, 618),
        )
        + glow("q24s", 0, 530, 100, (0, "fff6c8", 1), (0.46, "ffe08a", 0.9), (0.5, "ffd070", 0.5), (1, "ffb070", 0))
        + fade("q24w", (0, "8a5cb0"), (1, "3f3880"))
    )
    skirt += (
        shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2)
        + shape(trace("-98 532c, -80 460, -44 432, 0 428, 44 432, 80 460, 98 532c"), "url(#q24s)")
        + circle(0, 530, 47, "fff0b0", "ffb45c", 1.8)
    )
    for x, y, wide, high, tone in (
        (-34, 372, 34, 7, "b67ccc"),
        (30, 398, 40, 8, "c98ac8"),
        (-44, 432, 36, 8, "e08fae"),
        (48, 452, 40, 8, "e88f9c"),
        (-40, 482, 48, 8, "f09a8c"),
        (36, 504, 52, 8, "e8848c"),
        (14, 340, 24, 6, "8f68bc"),
    ):
        cloud = [
            (x - wide, y, "c"),
            (x - wide * 0.62, y - high * 0.7),
            (x - wide * 0.34, y - high * 0.3, "c"),
            (x - wide * 0.1, y - high * 1.25),
            (x + wide * 0.26, y - high * 0.5, "c"),
            (x + wide * 0.5, y - high * 0.85),
            (x + wide, y, "c"),
            (x + wide * 0.3, y + high * 0.7),
            (x - wide * 0.4, y + high * 0.6),
        ]
        skirt += shape(cloud, tone) + sliver(
            [(x - wide * 0.7, y + high * 0.35), (x, y + high * 0.6), (x + wide * 0.7, y + high * 0.3)],
            "ffe6b8",
            2.6,
            opacity=0.9,
        )
    hem = cloth.hem(6, 3.5, 1.0)
    hills = [
        cloth.at(-0.985, 0.77) + ("c",),
        cloth.at(-0.7, 0.735),
        cloth.at(-0.3, 0.775),
        cloth.at(0.05, 0.78),
        cloth.at(0.45, 0.74),
        cloth.at(0.985, 0.78) + ("c",),
    ]
    skirt += shape(hills + [hem[0] + ("c",)] + hem[1:-1] + [hem[-1] + ("c",)], "url(#q24w)", line, 1.8)
    skirt += "".join(
        sliver([(-w, y), (0, y + 1.6), (w, y)], "ffd890", 3.4, opacity=0.9)
        for y, w in ((562, 34), (573, 24), (584, 30), (595, 17), (605, 10))
    )
    skirt += "".join(
        stroke(
            [
                (x - r, y - r * 0.5),
                (x - r * 0.4, y - r * 0.6),
                (x, y),
                (x + r * 0.4, y - r * 0.6),
                (x + r, y - r * 0.5),
            ],
            "5a4690",
            2,
        )
        for x, y, r in ((22, 424, 9), (38, 414, 7), (6, 412, 6))
    )
    skirt += cloth.folds((-0.8, -0.3, 0.3, 0.8), "{main-30}", "fff0e0", 5, 0.04, 0.5)
    top = (
        fade("q19", (0, "3c3678"), (1, "{main}"))
        + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}"))
        + bodice([(0, 224, "c"), (10, 212), (20, 203), (27, 189, "c")] + SHOULDER, line=line)
    )
    top += "".join(
        at(x, y, shape(star(r, r * 0.26, 4), "fff0b8"))
        for x, y, r in ((-20, 222, 5), (16, 232, 6), (-8, 244, 5), (26, 214, 4), (8, 252, 3.6), (-27, 206, 3.6))
    )
    top += gold_line(trace("28 189, 20 203, 10 212, 0 223, -10 212, -20 203, -28 189"), 4) + shape(
        both([(0, 259), (25.6, 256.5, "c"), (26.5, 266, "c"), (10, 273), (0, 284, "c")]), "url(#q19b)", ACCENT_LINE, 1.7
    )
    top += circle(0, 267, 7, "fff0b0", GOLD_LINE, 1.5)
    sleeve = fade("q26", (0, "3c3678"), (0.45, "{main+10}"), (0.75, "{accent}"), (1, "ffd08a"))
    wide = trace(
        "31 193, 41 192, 52 204, 61 234, 72 266, 88 296, 100 330, 104 364c, 95 378, 84 368c, 76 384, 63 372c, 56 380, 46 362c, 44 320, 44 280, 40 240, 36 216"
    )
    one = (
        shape(wide, "url(#q26)", line, 1.9)
        + sliver([(47, 214), (62, 290), (80, 362)], "{main-30}", 5, opacity=0.5)
        + sliver([(42, 226), (52, 300), (60, 364)], "{main-30}", 4.4, opacity=0.45)
        + sliver([(50, 208), (66, 262), (88, 320)], "ffffff", 3.6, opacity=0.45)
    )
    return (
        skirt,
        top,
        (
            sleeve
            + both_sides(
                one
                + mouth(
                    [(47, 362), (57, 342), (67, 331), (79, 328), (92, 334), (104, 364)],
                    [(95, 378), (84, 368, "c"), (76, 384), (63, 372, "c"), (56, 380)],
                    "{main+10}",
                    GOLD,
                    GOLD_LINE,
                    4,
                )
            )
        ),
        behind,
    )


def evening_star():
    """A sickle moon that lies on clouds, and the first star."""
    out = fade("toushi", (0, "fff6cc"), (1, "ffc87a"))
    moon = trace("-46 -10c, -40 12, -20 29, 0 33, 20 29, 40 12, 46 -10c, 30 8, 14 16, 0 17.6, -14 16, -30 8")
    out += (
        shape(moon, "url(#toushi)", GOLD_LINE, 2)
        + sliver([(-38, 8), (-20, 25), (2, 29)], "ffffff", 3, opacity=0.9)
        + at(0, -8, shape(star(21, 5.4, 4), "fffbe0", GOLD_LINE, 1.7))
        + circle(0, -8, 2.6, "ffffff")
    )
    puffs = trace("-54 74 11, -42 56 13, -24 45 13, 0 40 14, 24 45 13, 42 56 13, 54 74 11")
    upper, lower = [], []
    for x, y, r in puffs:
        upper += [(x - r * 0.5, y - r * 0.85), (x + r * 0.5, y - r * 0.9), (x + r * 0.85, y - r * 0.3, "c")]
    lower = trace("58 84c, 46 68, 26 55, 0 50, -26 55, -46 68, -58 84c, -64 72")
    out += shape(upper + lower, "{accent+30}", ACCENT_LINE, 1.8) + "".join(
        stroke([(x - 5, y + 2), (x, y - 4), (x + 6, y)], "ffffff", 2, opacity=0.9) for x, y, _ in puffs[1:6]
    )
    return out + "".join(
        at(x, y, shape(star(r, r * 0.26, 4), "fffbe0", GOLD_LINE, 1.2))
        for x, y, r in ((-60, 30, 8), (60, 30, 8), (-70, 50, 5), (72, 52, 5))
    )


def sunset_purse():
    """The same evening in a shell of night."""
    out = fade("bao", (0, "f08aa0"), (0.62, "ffc888")) + gold_line([(-102, 388), (-99, 354), (-82, 340)], 3.6)
    out += gold_line([(-62, 388), (-65, 354), (-82, 340)], 3.6) + circle(-82, 394, 27, "url(#bao)", LINE, 2)
    out += circle(-82, 401, 12.5, "fff0b0", "ffb45c", 1.6)
    out += shape([(-108, 400, "c"), (-82, 403), (-56, 400, "c"), (-65, 415), (-82, 421), (-99, 415)], MAIN, LINE, 1.8)
    out += stroke([(-92, 409), (-72, 409)], "ffe0a0", 1.8) + stroke([(-87, 414), (-77, 414)], "ffe0a0", 1.6)
    out += sliver([(-102, 389), (-93, 387), (-80, 389)], "fff0dc", 4) + circle(-82, 394, 27, None, GOLD_LINE, 4.4)
    return out + circle(-82, 394, 27, None, GOLD, 2.2) + at(-82, 367, shape(star(7, 2.6, 4), "fff6c8", GOLD_LINE, 1.2))


def cloud_hair():
    """Wide and soft like clouds in the evening, lit from below."""
    half = trace(
        "0 40, 40 46, 66 78, 82 110c, 96 122, 98 148, 90 160c, 108 172, 112 202, 100 218c, 116 232, 116 264, 98 278c, 102 300, 84 318, 66 308c, 54 328, 34 326, 26 312c, 12 324, 0 318"
    )
    lit = "".join(
        sliver(way(line), tone, wide, opacity=0.95)
        for way in (lambda p: p, mirror)
        for line, tone, wide in (
            ([(66, 304), (84, 312), (99, 298), (97, 280)], "{tie}", 7),
            ([(99, 276), (113, 262), (113, 236)], "{tie}", 6),
            ([(28, 312), (42, 323), (54, 324), (64, 306)], "{tie}", 7),
            ([(100, 216), (109, 200), (106, 178)], "{tie+20}", 5),
            ([(90, 158), (95, 146), (93, 126)], "{tie+20}", 4),
        )
    )
    swirls = "".join(
        stroke(way(line), SHADE, 2.6)
        for way in (lambda p: p, mirror)
        for line in (
            [(76, 150), (86, 140), (84, 128), (74, 126)],
            [(86, 206), (98, 196), (94, 182), (80, 184)],
            [(84, 264), (100, 256), (98, 240), (82, 242)],
            [(62, 300), (76, 292), (72, 276), (58, 278)],
            [(62, 190), (66, 220), (60, 250)],
        )
    )
    front = (
        both_sides(
            lock([(55, 84, 5), (63, 110, 9.5), (62, 140, 10), (70, 168, 9), (64, 196, 0.5)])
            + lock([(52, 90, 3), (50, 114, 4.5), (48, 138, 4), (46, 162, 0.5)])
        )
        + fringe_swept()
    )
    return front, back(half) + swirls + lit


CUTS = {
    "dress": {
        "pancake": (pancake_tutu, "圆盘舞裙 / Tutu", "short"),
        "harlequin": (harlequin, "菱格宫裙 / Diamond Gown", "long"),
        "paperstar": (star_dress, "折纸裙 / Folded Dress", "short"),
        "cake": (cake_dress, "奶油蛋糕裙 / Cake Dress", "short"),
        "bat": (witch_dress, "蝙蝠裙 / Bat Dress", "short"),
        "bigtop": (tent_dress, "帐篷裙 / Big Top Dress", "short"),
        "sweet": (candy_dress, "糖纸裙 / Dress", "short"),
        "macaron": (macaron_dress, "奶油夹心裙 / Cream Dress", "short"),
        "leafarmour": (leaf_armour, "叶子盔甲 / Leaf Armour", "short"),
        "dusk": (dusk_gown, "落日长裙 / Sunset Gown", "long"),
    },
    "wig": {
        "highbun": (high_bun, "芭蕾盘发 / High Bun"),
        "shoulder": (side_ringlets, "侧肩卷发 / Side Ringlets"),
        "rolledtails": (curled_tails, "卷卷双马尾 / Curly Tails"),
        "drills": (drills, "奶油卷双马尾 / Cream Curls"),
        "rolledends": (rolled_ends, "卷尾长发 / Curls"),
        "twopuffs": (cloud_puffs, "双丸子头 / Hair Puffs"),
        "lollybuns": (lolly_buns, "棒棒糖盘发 / Swirl Buns"),
        "scallops": (scalloped_bob, "波浪边短发 / Wavy Bob"),
        "guardbraid": (guard_braid, "侧麻花辫 / Side Braid"),
        "duskclouds": (cloud_hair, "云霞长发 / Cloudy Hair"),
    },
    "head": {
        "rosetiara": (rose_tiara, "玫瑰头饰 / Rose Tiara"),
        "tricorn": (tricorn, "三角帽 / Tricorn"),
        "springs": (star_springs, "弹簧发箍 / Headband"),
        "berryhat": (berry_hat, "奶油小帽 / Cream Hat"),
        "crooked": (crooked_hat, "歪歪尖帽 / Crooked Hat"),
        "clowncone": (clown_cone, "小丑帽 / Clown Hat"),
        "sugarhat": (sugar_hat, "条纹尖帽 / Striped Hat"),
        "shellberet": (macaron_beret, "贝雷帽 / Beret"),
        "leafhelm": (leaf_helm, "叶翼头盔 / Leaf Helm"),
        "eveningstar": (evening_star, "月牙头饰 / Crescent Crown"),
    },
    "shoe": {
        "pointe": (pointe_shoes, "足尖鞋 / Pointe Shoes"),
        "witchboots": (witch_boots, "翘头靴 / Curly Boots"),
        "greaves": (greaves, "护腿靴 / Boots"),
    },
    "bag": {
        "pointes": (pointe_pair, "舞鞋包 / Shoe Bag"),
        "starjar": (star_jar, "星星瓶 / Star Jar"),
        "cakeslice": (cake_slice, "切片蛋糕包 / Cake Purse"),
        "cauldron": (cauldron, "魔药锅 / Cauldron"),
        "popcorn": (popcorn, "爆米花桶 / Popcorn"),
        "pail": (pumpkin_pail, "南瓜桶 / Pumpkin Pail"),
        "tower": (macaron_tower, "点心塔 / Sweet Tower"),
        "sunsetpurse": (sunset_purse, "落日包 / Sunset Purse"),
        "wateringcan": (watering_can, "洒水壶 / Watering Can"),
    },
    "ring": {
        "mask": (mask_on_a_stick, "手持面具 / Mask"),
        "fork": (dessert_fork, "甜点叉 / Cake Fork"),
        "broom": (broom, "扫帚 / Broom"),
        "balloons": (balloons, "气球 / Balloons"),
        "lollipop": (lollipop, "棒棒糖 / Lollipop"),
        "whisk": (whisk, "打蛋器 / Whisk"),
        "shield": (shield, "盾牌 / Shield"),
    },
}
