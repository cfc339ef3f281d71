"""What days out in spring and summer bring: sweets and fish, a swan and a firefly, lions, jungles and falling stars."""
import extras
import hair
import motifs
from body import bow
from clothes import *
from extras import EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, bloom, leaf
from fashion.trims import RED, RED_LINE, WHITE, WHITE_LINE, feather, overlapped, plumage, scales, tassel, tufts
from pen import *

# ---------------------------------------------------------------- the goldfish


def fin(points, rays, fill, line=LINE, ray="{main-22}", **more):
    """Thin skin between rays that all come from one side."""
    return shape(points, fill, line, 1.7, **more) + lines(rays, ray, 1.3, opacity=0.7)


def goldfish():
    """Scales, a frill of fins, and a tail like four veils."""
    soft = fade("q30", (0, MAIN), (0.45, "{main+22}", 0.95), (1, "{trim}", 0.78))
    lobe = trace(
        "6 300c, 40 318, 82 350, 118 410, 134 478, 128 520c, 116 512, 108 536c, 94 524, 84 552c, 66 520, 48 450, 20 380"
    )
    long = trace("0 300c, 30 340, 62 420, 78 500, 80 572c, 66 562, 56 594c, 42 576, 28 600c, 16 560, 8 470, 0 400c")
    tail = fin(
        long,
        [[(8, 330), (34, 440), (42, 570)], [(8, 330), (20, 450), (24, 580)], [(8, 330), (46, 430), (66, 556)]],
        "url(#q30)",
    )
    tail += fin(
        lobe,
        [
            [(14, 310), (76, 390), (118, 508)],
            [(14, 310), (62, 400), (98, 518)],
            [(14, 310), (48, 400), (78, 526)],
            [(14, 310), (92, 384), (128, 486)],
        ],
        "url(#q30)",
    )
    behind = soft + both_sides(tail)
    cloth = Cloth([(262, 24.5), (276, 40), (300, 54), (330, 60), (360, 54), (380, 42)], 15)
    skirt = (
        skirt_defs()
        + fade("q24f", (0, "{main+18}"), (1, "{trim}", 0.85))
        + fade("q24s", (0, "{main+6}"), (0.55, MAIN), (1, "{accent+35}"))
    )
    for low, wide, waves in ((424, 78, 6), (404, 68, 5)):
        frill = Cloth([(350, 48), (376, 52), (low, wide)], 12)
        skirt += shape(frill.outline(waves, 5), "url(#q24f)", LINE, 1.7) + lines(
            [[frill.at(u * 0.7, 0.2), frill.at(u, 0.93)] for u in [(k + 0.5) / 11 * 2 - 1 for k in range(11)]],
            "{main-22}",
            1.3,
            opacity=0.7,
        )
    skirt += (
        shape(cloth.outline(4, 2), "url(#q24s)", LINE, 2)
        + scales(cloth, 0.08, 0.96, 7, 8, "{main-34}", 1.5)
        + sliver([(-38, 292), (-50, 326), (-42, 362)], "ffffff", 7, opacity=0.5)
    )
    neck = [(0, 212), (12, 205), (20, 196), (24, 188.5, "c")] + SHOULDER
    top = (
        top_defs()
        + bodice(neck)
        + scales(Cloth([(214, 34), (240, 31), (266, 25)], 3), 0.05, 0.92, 5, 6, "{main-34}", 1.3, opacity=0.9)
    )
    top += (
        shape(
            both([(0, 258), (25.8, 255.5, "c"), (26.6, 265, "c"), (12, 270), (0, 274)]), "url(#q19b)", ACCENT_LINE, 1.6
        )
        + circle(0, 265, 5, "ffffff", ACCENT_LINE, 1.3)
        + circle(-1.4, 263.4, 1.6, "{accent+20}")
    )
    collar = trace(
        "24 187c, 36 184, 48 190c, 44 196, 50 206c, 36 206, 30 214c, 20 208, 12 216c, 6 211, 0 217c, 0 209, 12 202"
    )
    over = both_sides(
        fin(
            collar,
            [[(24, 194), (42, 192)], [(20, 198), (44, 203)], [(16, 201), (29, 210)], [(9, 206), (11, 213)]],
            "url(#q26t)",
        )
    )
    wing = trace(
        "46 226c, 62 232, 88 252, 112 282, 124 316c, 112 314, 112 336c, 98 326, 94 348c, 80 328, 66 334c, 56 300, 44 260"
    )
    sleeve = fin(
        wing,
        [
            [(50, 236), (86, 276), (110, 326)],
            [(50, 236), (76, 280), (92, 338)],
            [(50, 236), (64, 284), (68, 326)],
            [(50, 236), (92, 264), (120, 310)],
        ],
        "url(#q26f)",
        opacity=0.93,
    )
    sleeve += along_arm(0, 3, 3.2) + lace([(61, 238), (49, 243), (38, 240)], 5.5, holes=False)
    return (
        skirt,
        top,
        (sleeve_defs() + fade("q26f", (0, MAIN), (0.5, "{main+30}"), (1, TRIM)) + both_sides(sleeve) + over),
        behind,
    )


def fish_eyes():
    """A cap with the goldfish's round eyes and the fin of its back."""
    out = extras.defs("toushi")
    back = trace("-6 44c, -22 12, -20 -14c, -8 -12, 2 -28c, 12 -12, 26 -20c, 26 0, 36 6c, 22 42c")
    out += fin(
        back, [[(4, 40), (-16, -8)], [(6, 40), (2, -22)], [(8, 40), (23, -14)], [(10, 40), (31, 6)]], "url(#toushit)"
    )
    band = trace("-62 84c, -54 52, -30 33, 0 27, 30 33, 54 52, 62 84c, 46 66, 26 54, 0 50, -26 54, -46 66")
    out += shape(band, "url(#toushi)", LINE, 2)
    out += lines(
        [
            [(x - 8, y), (x - 6, y + 7), (x + 6, y + 7), (x + 8, y)]
            for x, y in ((-16, 34), (0, 32), (16, 34), (-8, 41), (8, 41))
        ],
        "{main-34}",
        1.4,
    )
    for x in (-52, 52):
        out += (
            circle(x, 48, 22, "url(#toushi)", LINE, 2)
            + circle(x, 48, 16.5, GOLD_LIGHT, LINE, 1.5)
            + circle(x * 1.02, 50, 9.6, "4a3440")
            + circle(x - 4, 45, 3.8, "ffffff")
            + circle(x + 4, 54, 1.7, "ffffff")
        )
    return out


def veil_hair():
    """Two low tails that open like a goldfish's own."""

    def veil():
        fan = trace(
            "54 138c, 74 140, 96 164, 112 206, 130 246, 126 270c, 114 258, 108 286c, 96 264, 86 292c, 78 262, 66 280c, 66 240, 64 190"
        )
        out = shape(fan, "url(#lock)", hair.LINE, 2) + "".join(
            sliver(s, hair.SHADE, 3, opacity=0.8)
            for s in (
                [(68, 150), (92, 206), (106, 270)],
                [(64, 152), (80, 210), (87, 274)],
                [(70, 148), (104, 206), (122, 254)],
            )
        )
        return out + sliver([(74, 150), (92, 180), (106, 222)], hair.LIGHT, 5, opacity=0.55)

    half = trace("0 40, 40 48, 62 84, 65 120, 60 150, 44 166, 0 168")
    knot = both_sides(circle(62, 142, 7, "{tie}", "{tie-55}", 1.6) + circle(60, 140, 2, "ffffff", opacity=0.7))
    return hair.side_locks(168, 6) + hair.fringe_soft() + knot, hair.back(half) + both_sides(veil())


def fish_in_a_bag():
    """Won at the fair: a small goldfish in clear water."""
    bag = trace("-88 374c, -82 376, -76 374c, -62 390, -54 412, -62 434, -82 440, -102 434, -110 412, -102 390")
    water = trace("-105 396c, -92 393, -76 397, -60 394c, -55 412, -63 433, -82 438.5, -101 433, -109 412")
    out = (
        shape(bag, "eaf8ff", "7aa8c4", 1.8, opacity=0.75)
        + shape(water, "9edcf4", None, opacity=0.8)
        + stroke([(-105, 396), (-92, 393), (-76, 397), (-60, 394)], "ffffff", 1.6)
    )
    out += shape(
        [(-74, 416, "c"), (-62, 404), (-59, 412, "c"), (-64, 417), (-59, 426, "c"), (-66, 427)], "{main+30}", LINE, 1.4
    )
    out += shape(
        [(-72, 417, "c"), (-82, 407), (-96, 410), (-101, 418), (-94, 426), (-82, 427)], MAIN, LINE, 1.6
    ) + shape([(-90, 409, "c"), (-84, 400), (-78, 410, "c")], "{main+30}", LINE, 1.2)
    out += (
        circle(-95, 416, 2.8, "ffffff", LINE, 1)
        + circle(-95.4, 416, 1.4, LINE)
        + lines([[(-86, 412), (-83, 417), (-86, 422)], [(-80, 412), (-77, 417), (-80, 422)]], "{main-34}", 1.2)
    )
    out += "".join(
        circle(x, y, r, "ffffff", opacity=0.85) for x, y, r in ((-103, 405, 2), (-98, 401, 1.4), (-66, 432, 1.6))
    )
    out += sliver([(-103, 426), (-107, 410), (-98, 392)], "ffffff", 3, opacity=0.8)
    out += shape(
        [(-90, 376, "c"), (-94, 362, "c"), (-82, 366), (-70, 362, "c"), (-74, 376, "c")], "eaf8ff", "7aa8c4", 1.5
    ) + stroke([(-80, 344), (-83, 358), (-82, 374)], ACCENT_LINE, 3.6)
    return out + stroke([(-80, 344), (-83, 358), (-82, 374)], ACCENT, 1.8) + at(-82, 376, bow(0, 0, 0.6, RED))


def bubbles():
    """A ring on a stick, and what she blew with it."""
    out = cord([(80, 372), (80, 344), (84, 312)], ACCENT, GOLD_LINE, 2.6) + circle(
        87, 298, 13, "d8f4ff", None, opacity=0.5
    )
    out += circle(87, 298, 13, None, GOLD_LINE, 4.4) + circle(87, 298, 13, None, ACCENT, 2.4)
    for x, y, r in ((110, 276, 11), (94, 262, 7), (120, 254, 6), (106, 246, 4), (116, 298, 5)):
        out += (
            circle(x, y, r, "dff6ff", "84bcd8", 1.2, opacity=0.8)
            + circle(x - r * 0.35, y - r * 0.35, r * 0.28, "ffffff")
            + stroke([(x + r * 0.5, y + r * 0.35), (x + r * 0.2, y + r * 0.62)], "f5a8d0", 1.2)
        )
    return out


def fin_shoes():
    out = extras.shoe() + shape(
        [(10, 590, "c"), (18, 589, "c"), (19.4, 599), (14.4, 604), (9.6, 599)], "ffe3d4", LINE, 1.4
    )
    wing = trace("18 578c, 24 566, 32 560c, 30 570, 33 576c, 27 580, 28 588c, 20 586")
    return (
        out
        + fin(wing, [[(19, 582), (29, 564)], [(20, 583), (30, 575)]], TRIM)
        + cord([(7, 581), (13, 584), (19.4, 581)], MAIN, LINE, 2.4)
    )


def ear_bubbles():
    x, y = EAR
    return HOOK + "".join(
        circle(x + a, y + b, r, "dff6ff", "6aa4c4", 1.1) + circle(x + a - r * 0.3, y + b - r * 0.3, r * 0.3, "ffffff")
        for a, b, r in ((0, 7, 4), (2, 16, 5.4), (-3, 24, 2.6))
    )


# ---------------------------------------------------------------- ice cream

WAFER_LINE, WAFER_SHADE = "a8683a", "d89a54"


def wafer(points, cross, fill="url(#q24w)"):
    """A piece of cone: its outline and the lines on it."""
    return shape(points, fill, WAFER_LINE, 1.9) + lines(cross, WAFER_SHADE, 1.7)


def dripping(x, y, wide, high, fill, line):
    """A scoop whose rim melts; x, y is the middle of its rim."""
    w = wide / 2
    rim = [(x + w, y, "c")]
    for i, t in enumerate((0.08, 0.3, 0.52, 0.74, 0.94)):
        rim += [
            (x + w - wide * t, y + high * (0.24 if i % 2 else 0.1)),
            (x + w - wide * min(1, t + 0.11), y + high * 0.02),
        ]
    ball = [
        (x - w, y, "c"),
        (x - w * 0.93, y - high * 0.42),
        (x - w * 0.57, y - high * 0.85),
        (x, y - high),
        (x + w * 0.57, y - high * 0.85),
        (x + w * 0.93, y - high * 0.42),
    ]
    return shape(ball + rim[:-1], fill, line, 1.9) + sliver(
        [(x - w * 0.72, y - high * 0.34), (x - w * 0.6, y - high * 0.7), (x - w * 0.2, y - high * 0.86)],
        "ffffff",
        high * 0.1,
        opacity=0.75,
    )


def sprinkles(places, width=2.6):
    out = ""
    for tone, step in (("ff7f9c", 0), ("ffd24f", 1), ("7cc8f0", 2)):
        out += lines(
            [
                [(x - 2.2 * math.cos(i), y - 2.2 * math.sin(i)), (x + 2.2 * math.cos(i), y + 2.2 * math.sin(i))]
                for i, (x, y) in enumerate(places)
                if i % 3 == step
            ],
            tone,
            width,
        )
    return out


def ice_cream():
    """She stands in the cone; three scoops are her hips."""
    skirt = skirt_defs() + fade("q24w", (0, "ffd898"), (1, "eab068"))
    cone = trace("-66 322c, 66 322c, 50 402, 34 486, 25 556c, 0 561, -25 556c, -34 486, -50 402")
    cross = []
    for k in range(-5, 6):
        for side in (1, -1):
            a, b = (k * 26, 322), (k * 26 + side * 92, 560)
            inside = [lerp(a, b, i / 24) for i in range(25)]
            inside = [
                p for p in inside if abs(p[0]) < 65 - (p[1] - 322) * 0.178 + (0 if p[1] > 400 else (p[1] - 322) * -0.02)
            ]
            if len(inside) > 2:
                cross.append([inside[0], inside[-1]])
    skirt += (
        wafer(cone, cross)
        + sliver([(-52, 336), (-40, 420), (-26, 530)], "fff0cc", 7, opacity=0.7)
        + sliver([(54, 336), (40, 430), (24, 544)], WAFER_SHADE, 9, opacity=0.5)
    )
    skirt += (
        dripping(-46, 330, 78, 62, "url(#q24b)", ACCENT_LINE)
        + dripping(46, 330, 78, 62, "{trim}", "{trim-50}")
        + dripping(0, 340, 92, 74, "url(#q24)", LINE)
    )
    grains = trace(
        "-20 298, 2 288, 24 300, -8 312, 14 318, -30 318, 32 318, -62 300, -70 314, -54 286, 62 302, 72 314, 54 286"
    )
    skirt += sprinkles(grains)
    top = top_defs() + bodice([(0, 221), (8, 214), (20, 209), (33, 213), (38.5, 217, "c")]) + darts()
    top += lines(
        [[(x, 216 + abs(x) * 0.02), (x * 0.76, 266)] for x in (-27, -18, -9, 0, 9, 18, 27)],
        "{main-28}",
        1.4,
        opacity=0.8,
    )
    top += both_sides(cord([(30, 211), (25, 196), (23, 189)], ACCENT, ACCENT_LINE, 3.8))
    cream = trace(
        "40 212, 30 222, 20 213, 10 225, 0 218, -10 225, -20 213, -30 222, -40 212, -30 204, -16 206, 0 211, 16 206, 30 204"
    )
    top += shape(cream, TRIM, TRIM_LINE, 1.7) + at(0, 214, extras.bloom(0, 0, 1.25)) + sash(high=10, y=260)
    sleeve = dripping(48, 226, 34, 34, "url(#q26b)", ACCENT_LINE) + sprinkles(
        [(42, 208), (52, 203), (56, 214), (46, 217)], 2.2
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def fallen_cone():
    """Upside down on her head, and melting."""
    out = extras.defs("toushi") + fade("toushiw", (0, "ffd898"), (1, "eab068"))
    cone = [(-25, 20, "c"), (-3, -29), (3, -29), (25, 20, "c"), (0, 24)]
    inside = wafer(
        cone,
        [
            [(-20, 10), (9, -18)],
            [(-10, 22), (15, -4)],
            [(8, 23), (21, 9)],
            [(20, 10), (-9, -18)],
            [(10, 22), (-15, -4)],
            [(-8, 23), (-21, 9)],
        ],
        "url(#toushiw)",
    )
    inside += dripping(0, 50, 92, 38, "url(#toushi)", LINE) + sprinkles(
        trace("-28 36, -14 26, 2 32, 16 24, 30 36, -20 45, 10 44")
    )
    out += (
        inside
        + stroke([(30, 24), (36, 10), (44, 4)], "7a4a34", 1.8)
        + circle(30, 26, 8.5, "ee4a62", "9c2e48", 1.7)
        + circle(27.4, 23, 2.4, "ffffff", opacity=0.85)
    )
    return out


def soft_serve():
    """Two swirls, as from the machine."""

    def swirl():
        out = ""
        for y, w, h in ((76, 31, 15), (58, 25, 14), (41, 18, 13)):
            out += shape(
                [
                    (88 - w, y),
                    (88 - w * 0.7, y - h * 0.8),
                    (88, y - h),
                    (88 + w * 0.7, y - h * 0.95),
                    (88 + w, y - 3),
                    (88 + w * 0.7, y + h * 0.7),
                    (88, y + h * 0.9),
                    (88 - w * 0.7, y + h * 0.75),
                ],
                "url(#lock)",
                hair.LINE,
                1.9,
            )
            out += sliver(
                [(88 - w * 0.8, y - 2), (88 - w * 0.3, y - h * 0.6), (88 + w * 0.3, y - h * 0.62)],
                hair.LIGHT,
                3.6,
                opacity=0.65,
            ) + sliver([(88 - w * 0.5, y + h * 0.5), (88 + w * 0.2, y + h * 0.45), (88 + w * 0.8, y)], hair.SHADE, 2.6)
        return out + shape(
            [(77, 31, "c"), (80, 20), (96, 10, "c"), (96, 22), (100, 31, "c"), (88, 35)], "url(#lock)", hair.LINE, 1.9
        )

    half = trace("0 40, 40 48, 62 84, 65 120, 60 148, 44 164, 0 166")
    cup = wafer(
        [(60, 80, "c"), (116, 80, "c"), (104, 112, "c"), (88, 116), (70, 112, "c")],
        [[(68, 84), (92, 114)], [(84, 84), (104, 108)], [(108, 84), (84, 114)], [(92, 84), (72, 108)]],
        "ffd898",
    )
    return (hair.side_locks(172, 7.5) + hair.fringe_airy() + both_sides(at(64, 98, bow(0, 0, 0.8, "{tie}"), 60))), (
        hair.back(half) + both_sides(cup + swirl())
    )


def popsicle():
    out = extras.defs("bao") + cord(
        [(-92, 372), (-90, 352), (-80, 342), (-72, 352), (-70, 372)], ACCENT, ACCENT_LINE, 2.6
    )
    out += shape([(-87, 420, "c"), (-77, 420, "c"), (-77, 438), (-82, 442), (-87, 438)], "f6dcae", WAFER_LINE, 1.6)
    ice = trace("-104 420c, -105 386, -98 368, -82 363, -66 368, -59 386, -60 420c, -82 425")
    out += shape(ice, "url(#baob)", ACCENT_LINE, 2)
    glaze = trace(
        "-105 398c, -105 386, -98 368, -82 363, -66 368, -59 386, -59.4 400c, -64 408, -70 399, -78 412, -86 400, -94 407"
    )
    out += shape(glaze, "url(#bao)", LINE, 1.8)
    return (
        out
        + sprinkles([(-92, 388), (-80, 380), (-70, 390), (-84, 396), (-94, 376)])
        + sliver([(-99, 396), (-98, 380), (-90, 370)], "ffffff", 4, opacity=0.75)
    )


def cone_in_hand():
    out = extras.defs("huan") + fade("huanw", (0, "ffd898"), (1, "eab068"))
    out += wafer(
        [(66, 316, "c"), (102, 316, "c"), (84, 372, "c")],
        [[(72, 322), (90, 350)], [(82, 318), (95, 338)], [(96, 322), (78, 350)], [(86, 318), (73, 338)]],
        "url(#huanw)",
    )
    out += (
        dripping(84, 320, 42, 34, "url(#huan)", LINE)
        + dripping(84, 294, 36, 30, "url(#huanb)", ACCENT_LINE)
        + sprinkles([(76, 302), (90, 300), (94, 310), (80, 278), (90, 282)])
    )
    return (
        out
        + circle(86, 262, 6.5, "ee4a62", "9c2e48", 1.5)
        + circle(84, 260, 1.9, "ffffff", opacity=0.85)
        + stroke([(87, 256), (92, 246)], "7a4a34", 1.6)
    )


# ---------------------------------------------------------------- the swan


def swan():
    """Her skirt is a swan's body: on one side its neck rises, on the other a wing."""
    edge = "{accent-30}"
    behind = fade("q30", (0, "ffffff"), (1, "{hem}")) + fade("q30b", (0, "{hem}"), (1, "{accent}"))
    for fill, shorter, wide in (("url(#q30b)", 1.0, 13), ("url(#q30)", 0.76, 12), ("{main}", 0.52, 11)):
        turns = trace("-6 196, -18 196, -30 186, -42 150, -55 126, -69 110, -84 102")
        behind += overlapped(
            [
                moved(feather(long * shorter, wide), -30 - i, 326, turn)
                for i, (turn, long) in reversed(list(enumerate(turns)))
            ],
            fill,
            edge,
            1.6,
        )
    neck = trace("56 350 20, 96 338 17, 119 310 12.5, 119 276 10.4, 106 246 9.4, 98 216 8.8, 104 188 8.6, 116 176 9")
    behind += shape(tube(neck), "url(#q30)", edge, 1.9) + sliver(
        [(111, 306), (110, 278), (98, 248), (91, 218), (97, 190)], "ffffff", 5
    )
    head = trace("127 186, 126 172, 116 162, 103 163, 95 171c, 98 181c, 108 186, 118 196")
    behind += (
        shape([(98, 168, "c"), (88, 173), (79, 183, "c"), (88, 184), (99, 181, "c")], "f79b46", "a8561e", 1.5)
        + shape(head, "url(#q30)", edge, 1.8)
        + shape([(99, 166, "c"), (104, 170), (101, 178, "c"), (95, 175)], "4a4456")
    )
    behind += circle(108, 171, 2.3, "4a4456") + shape(
        trace("104 162c, 105 152c, 110 157c, 115 149c, 118 158c, 125 155c, 123 166c, 113 161"), GOLD, GOLD_LINE, 1.3
    )
    skirt = skirt_defs() + fade("q24w", (0, "ffffff"), (1, "{hem}"))
    for low, wide in ((424, 92), (408, 98)):
        tulle = Cloth([(262, 24.5), (300, 62), (340, 84), (low, wide)], 14)
        skirt += shape(tulle.outline(8, 5), "url(#q24b)", ACCENT_LINE, 1.5, opacity=0.6) + lines(
            [[tulle.at(u * 0.8, 0.5), tulle.at(u, 0.96)] for u in [(k + 0.5) / 12 * 2 - 1 for k in range(12)]],
            "ffffff",
            1.3,
            opacity=0.6,
        )
    body = Cloth([(258, 22), (276, 44), (302, 72), (336, 92), (362, 96)], 15)
    for v, size, long in ((0.84, 17, 42), (0.64, 16, 40), (0.44, 15, 38), (0.24, 14, 36), (0.04, 12, 34)):
        skirt += plumage(body.hem(0, 0, v), size, long, "url(#q24w)", edge)
    top = (
        top_defs()
        + bodice([(0, 222), (8, 213), (20, 208), (33, 213), (38.5, 217, "c")], "url(#q19)", edge)
        + both_sides(
            sliver([(17, 226), (18, 246), (14, 268)], "{hem}", 4)
            + sliver([(31, 222), (27, 242), (22, 258)], "{hem}", 6)
        )
    )
    top += plumage(trace("38 212, 22 205, 8 209, 0 217, -8 209, -22 205, -38 212"), 8.5, 17, WHITE, edge, 1.3)
    top += lines(
        [[(-8, y), (8, y + 7)] for y in (232, 241, 250)] + [[(8, y), (-8, y + 7)] for y in (232, 241, 250)],
        "{accent}",
        1.6,
    )
    top += shape(
        both([(0, 256), (25.8, 254, "c"), (26.4, 263, "c"), (12, 270), (0, 282, "c")]), "url(#q19b)", ACCENT_LINE, 1.6
    ) + shape([(0, 258, "c"), (5, 265), (0, 275, "c"), (-5, 265)], "ffffff", ACCENT_LINE, 1.2)
    sleeve = plumage([(62, 226), (50, 217), (38, 213)], 9, 26, WHITE, edge, 1.4) + plumage(
        [(60, 214), (51, 205), (39, 204)], 9, 22, "url(#q26)", edge, 1.4
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def swan_crown():
    """Feathers over her ears, and a crown, as on the stage."""
    out = fade("toushi", (0, "ffffff"), (1, "{hem|{main-8}}")) + fade("toushig", GOLD_LIGHT, GOLD, "f0a93c")
    side = overlapped(
        [moved(feather(long, 9), 57, 116, turn) for turn, long in ((74, 31), (56, 40), (38, 49), (18, 56), (0, 58))],
        "url(#toushi)",
        "{accent-30}",
        1.5,
    )
    side += (
        overlapped(
            [moved(feather(long, 7), 57, 112, turn) for turn, long in ((56, 26), (30, 32), (6, 36))],
            "ffffff",
            "{accent-30}",
            1.3,
        )
        + circle(57, 107, 5, "{accent}", ACCENT_LINE, 1.4)
        + circle(55.4, 105.4, 1.5, "ffffff")
    )
    out += both_sides(side) + cord(extras.CROWN, "ffffff", "{accent-30}", 3)
    crown = trace("0 -8c, 7 14, 14 18c, 18 3c, 23 20, 30 25c, 36 14c, 36 44c, 18 39, 0 37")
    out += shape(both(crown), "url(#toushig)", GOLD_LINE, 1.7) + "".join(
        circle(x, y, r, "ffffff", GOLD_LINE, 1.1)
        for x, y, r in ((0, -8, 3.6), (18, 3, 3), (-18, 3, 3), (36, 14, 2.6), (-36, 14, 2.6))
    )
    return (
        out
        + shape([(0, 14, "c"), (6, 23), (0, 33, "c"), (-6, 23)], "{accent}", ACCENT_LINE, 1.3)
        + circle(-1.8, 21, 1.5, "ffffff")
        + both_sides(circle(20, 31, 2.8, "{accent}", ACCENT_LINE, 1))
    )


def swan_hair():
    """Parted, laid over the ears and tied low."""
    half = trace("0 40, 40 48, 62 84, 66 120, 60 146, 46 160, 0 164")
    knot = [(0, 142), (30, 144), (46, 158), (46, 178), (30, 192), (0, 196)]
    wing = trace("46 76c, 60 88, 67 112, 64 134, 54 148, 46 154c, 50 134, 52 108")
    front = (
        both_sides(
            shape(wing, "url(#lock)", hair.LINE, 1.9)
            + sliver([(54, 90), (60, 114), (56, 140)], hair.LIGHT, 4, opacity=0.55)
            + sliver([(51, 90), (55, 116), (51, 146)], hair.SHADE, 2.4)
        )
        + hair.fringe_parted()
    )
    return front, (
        hair.back(knot, [[(14, 150), (36, 160), (38, 180)], [(8, 166), (24, 172), (20, 188)]]) + hair.back(half)
    )


def cygnet():
    """One that has not grown white yet."""
    out = extras.defs("bao") + cord(
        [(-98, 390), (-94, 354), (-82, 341), (-70, 354), (-64, 390)], ACCENT, ACCENT_LINE, 2.6
    )
    down, edge = "d3d3de", "8a88a0"
    out += shape(
        trace("-56 404c, -50 392c, -52 412, -62 428, -84 432, -104 424, -108 406, -94 396, -76 402"), down, edge, 1.9
    )
    out += (
        circle(-96, 388, 14.5, down, edge, 1.9)
        + shape([(-108, 389, "c"), (-118, 394, "c"), (-107, 398, "c")], "6a6478", "4a4456", 1.2)
        + circle(-100, 386, 2.4, "4a4456")
        + circle(-100.8, 385.2, 0.8, "ffffff")
    )
    out += (
        shape([(-94, 408, "c"), (-78, 404), (-58, 408, "c"), (-66, 421), (-84, 422)], "e6e6ee", edge, 1.5)
        + stroke([(-96, 374), (-95, 367), (-90, 365)], edge, 1.8)
        + sliver([(-106, 384), (-102, 377), (-94, 375)], "ffffff", 3, opacity=0.7)
    )
    return out + at(-88, 402, bow(0, 0, 0.55, ACCENT))


def feather_bangle():
    out = ""
    for turn, long in ((150, 34), (118, 28), (182, 38), (206, 28)):
        out += at(
            72,
            324,
            shape(feather(long, 6), WHITE, "{accent-30}", 1.4)
            + stroke([(0, -6), (0, -long * 0.8)], "{accent-30}", 1, opacity=0.6),
            turn,
        )
    arc = [(62.4, 318), (71, 321), (80, 315)]
    return out + cord(arc, ACCENT, ACCENT_LINE, 5.6) + circle(72, 320, 4, "ffffff", ACCENT_LINE, 1.3)


# ---------------------------------------------------------------- graduation


def graduation():
    """The gown, open over white pleats, and a stole worked in gold."""
    skirt = skirt_defs() + fade("q24t", (0, "{trim}"), (1, "{trim-12}"))
    inner = Cloth([(262, 24.5), (300, 42), (360, 56), (436, 66)], 10)
    skirt += shape(inner.outline(9, 3), "url(#q24t)", TRIM_LINE, 1.9) + lines(
        [[inner.at(u * 0.85, 0.1), inner.at(u, 0.98)] for u in [k / 6 for k in range(-5, 6)]], "{trim-30}", 1.6
    )
    skirt += inner.band(0.86, 0.9, ACCENT)
    robe = trace("9 262c, 25 262c, 40 290, 58 350, 74 430, 86 530c, 68 540, 48 536, 36 542c, 34 460, 26 360")
    panel = (
        shape(robe, "url(#q24)", LINE, 2)
        + sliver([(26, 280), (48, 400), (58, 532)], FOLD, 8, opacity=0.7)
        + sliver([(32, 282), (62, 400), (76, 526)], FOLD, 7, opacity=0.6)
        + sliver([(24, 290), (40, 400), (46, 520)], GLEAM, 4.5, opacity=0.4)
    )
    hem = [(86, 527), (68, 537), (48, 533), (36, 539)]
    panel += (
        stroke([(10, 264), (27, 360), (35, 460), (37, 536)], ACCENT, 3.4)
        + stroke([(x, y - 6) for x, y in hem], ACCENT, 3)
        + stroke([(x - 0.6, y - 13) for x, y in hem], ACCENT, 1.4)
    )
    twig = [(70, 506), (66, 470), (56, 430)]
    panel += stroke(twig, ACCENT, 1.8) + many(
        [
            moved(feather(14 - i, 3.4), *along(twig, i / 6)[0], along(twig, i / 6)[1] + 90 + side * 42)
            for i in range(7)
            for side in (1, -1)
        ],
        ACCENT,
    )
    skirt += both_sides(panel)
    top = (
        top_defs()
        + bodice(CROSSED_NECK)
        + both_sides(lines([[(30, 212), (26, 240), (21, 264)], [(35, 214), (30, 240), (24, 262)]], FOLD, 2))
    )
    top += (
        shape([(-12, 184, "c"), (12, 184, "c"), (8, 202), (0, 216, "c"), (-8, 202)], TRIM, TRIM_LINE, 1.4)
        + both_sides(shape([(12, 182, "c"), (2, 192, "c"), (10, 203, "c"), (19, 190, "c")], WHITE, WHITE_LINE, 1.5))
        + at(0, 196, bow(0, 0, 0.72, RED))
    )
    stole = trace("15 186c, 27 189c, 26 230, 24 270, 30 340, 34 386c, 24 398c, 14 388c, 12 330, 8 270, 9 226")
    sides_ = (
        shape(stole, "url(#q19b)", ACCENT_LINE, 1.8)
        + stroke([(24.6, 192), (23, 230), (21, 270), (27, 340), (31, 383)], "ffffff", 1.4, opacity=0.8)
        + spot(23, 370, -6, 1.25)
        + spot(19.5, 340, 4, 0.8)
        + spot(17, 232, 0, 0.8)
    )
    sides_ += tufts([(34, 385), (24, 397), (14, 387)], 4, 12, ACCENT, ACCENT_LINE, 1.2, 0)
    top += both_sides(sides_)
    wide = trace(
        "31 193, 42 192.5, 53 204, 64 236, 80 276, 98 318, 108 352c, 92 366, 72 366, 56 356c, 50 320, 44 270, 37 220"
    )
    sleeve = (
        shape(wide, "url(#q26)", LINE, 2)
        + sliver([(44, 210), (60, 270), (68, 324)], FOLD, 7, opacity=0.6)
        + sliver([(50, 206), (72, 260), (90, 322)], GLEAM, 5, opacity=0.4)
    )
    sleeve += mouth(
        [(56, 356), (59, 341), (68, 331), (80, 328), (94, 333), (108, 352)], [(92, 366), (72, 366)], "{main-40}"
    )
    for a, b, c in (
        ((44, 254), (56, 254), (68, 245)),
        ((46, 266), (60, 265), (73, 256)),
        ((48, 278), (64, 276), (78, 267)),
    ):
        sleeve += cord([a, b, c], ACCENT, ACCENT_LINE, 4)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def square_cap():
    """The square cap with its tassel."""
    out = extras.defs("toushi")
    out += shape(trace("-55 72c, -52 46, -40 28c, 40 28c, 52 46, 55 72c, 30 56, 0 51, -30 56"), "url(#toushi)", LINE, 2)
    out += cord([(-53, 66), (-29, 51), (0, 46), (29, 51), (53, 66)], ACCENT, ACCENT_LINE, 3)
    out += shape(trace("-88 18c, 0 40c, 88 18c, 88 23c, 0 46c, -88 23c"), "{main-34}", LINE, 1.8) + shape(
        [(-88, 18, "c"), (0, -6, "c"), (88, 18, "c"), (0, 40, "c")], "{main+10}", LINE, 2
    )
    out += lines([[(-74, 18), (0, -2), (74, 18)]], "{main+45}", 1.6, opacity=0.6)
    string = [(0, 16), (34, 20), (66, 26), (70, 44), (69, 74)]
    return (
        out
        + cord(string, ACCENT, ACCENT_LINE, 2.2)
        + tassel(69, 70, 38, wide=5)
        + ellipse(0, 16, 6, 3.6, ACCENT, ACCENT_LINE, 1.4)
        + at(-30, 50, extras.bloom(0, 0, 1.1))
    )


def flicked():
    """To her shoulders, and turned up there."""
    half = trace("0 40, 40 48, 63 84, 68 126, 68 160, 74 186, 92 196, 102 188c, 100 208, 82 222, 58 218, 30 224, 0 222")
    front = (
        both_sides(
            hair.lock([(55, 84, 5), (61, 112, 9), (62, 146, 10), (64, 178, 10), (76, 204, 8), (92, 206, 0.5)])
            + hair.lock([(53, 90, 3), (53, 116, 5), (51, 142, 5), (54, 172, 0.5)])
        )
        + hair.fringe_swept()
    )
    return front, hair.back(half, [[(40, 170), (42, 200), (50, 216)], [(22, 180), (22, 204), (26, 218)]])


def diploma():
    """Rolled, with a ribbon."""
    out = extras.defs("huan")
    roll = (
        shape([(-9, -44, "c"), (9, -44, "c"), (9, 46, "c"), (-9, 46, "c")], "fff6e0", WAFER_LINE, 1.9)
        + ellipse(0, -44, 9, 4.4, "fffdf4", WAFER_LINE, 1.7)
        + stroke([(-4, -44), (0, -46), (4, -43), (0, -42)], WAFER_LINE, 1.1)
    )
    roll += (
        ellipse(0, 46, 9, 3.6, "f0dcb4", WAFER_LINE, 1.5)
        + stroke([(-5, -34), (-5, 38)], "ffffff", 2.4)
        + cord([(-9, 12), (0, 15), (9, 12)], RED, RED_LINE, 4.8)
    )
    return out + at(86, 342, roll + at(0, 14, bow(0, 0, 0.8, RED)), 28)


def bear_in_cap():
    """A bear that has passed, too."""
    fur_, edge = "d9a066", "8a5632"
    out = cord([(-100, 392), (-96, 356), (-82, 341), (-68, 356), (-64, 392)], ACCENT, ACCENT_LINE, 2.4)
    out += (
        "".join(circle(x, 389, 8, fur_, edge, 1.8) + circle(x, 389, 4, "f6d0a4") for x in (-101, -63))
        + ellipse(-82, 408, 26, 21, fur_, edge, 2)
        + ellipse(-82, 415, 10.5, 7.6, "fbe6c8", edge, 1.2)
    )
    out += (
        ellipse(-82, 411.6, 3.2, 2.3, "5a3a2c")
        + "".join(circle(x, 405, 2.7, "5a3a2c") + circle(x - 0.9, 404, 0.9, "ffffff") for x in (-93, -71))
        + stroke([(-86, 417), (-82, 419), (-78, 417)], edge, 1.3)
    )
    out += shape(
        [(-96, 392, "c"), (-94, 382, "c"), (-70, 382, "c"), (-68, 392, "c"), (-82, 388)], "{main}", LINE, 1.5
    ) + shape([(-110, 380, "c"), (-82, 371, "c"), (-54, 380, "c"), (-82, 389, "c")], "{main+10}", LINE, 1.7)
    return (
        out
        + stroke([(-82, 380), (-62, 382), (-60, 392)], ACCENT, 1.8)
        + shape([(-62, 391, "c"), (-58, 391, "c"), (-57, 402, "c"), (-63, 402, "c")], ACCENT, ACCENT_LINE, 1.1)
    )


# ---------------------------------------------------------------- the firefly

LAMP = "eef98a"


def lights(name, places):
    """Small lamps in the dusk: each a point in its own halo. The gradient is drawn around 0."""
    out = glow(name, 0, 0, 10, (0, "ffffff"), (0.22, LAMP), (0.4, LAMP, 0.45), (1, LAMP, 0))
    return out + "".join(at(x, y, circle(0, 0, 10, "url(#%s)" % name), size=size) for x, y, size in places)


def firefly():
    """A tail that glows, wings as clear as glass, and a train with the evening's lights."""
    glass = [(0, "f4fff0", 0.5), (0.6, "d8f6e4", 0.32), (1, "b8ecd8", 0.5)]
    behind = fade("q30", *glass) + fade("q30t", (0, "{main-20}", 0.95), (0.5, MAIN, 0.8), (1, "{main+40}", 0.4))
    train = Cloth([(270, 30), (330, 72), (430, 96), (520, 112), (598, 126)], 12)
    behind += shape(train.outline(7, 5), "url(#q30t)", LINE, 1.6) + lines(
        [[train.at(u * 0.7, 0.1), train.at(u, 0.97)] for u in (-0.78, -0.5, -0.2, 0.2, 0.5, 0.78)],
        "{main-40}",
        1.8,
        opacity=0.5,
    )
    upper = trace("10 226c, 44 184, 88 146, 126 132, 137 152, 126 196, 94 232, 48 246c")
    lower = trace("14 240c, 60 248, 106 266, 132 300, 128 334, 106 344, 70 318, 34 276")
    veins = [
        [(14, 230), (70, 184), (128, 146)],
        [(14, 230), (76, 204), (124, 188)],
        [(14, 232), (64, 222), (98, 224)],
        [(52, 196), (62, 214)],
        [(86, 170), (94, 196)],
        [(106, 158), (116, 180)],
        [(20, 246), (76, 272), (126, 320)],
        [(20, 246), (64, 288), (104, 334)],
        [(74, 252), (78, 274), (70, 294)],
        [(104, 268), (104, 296), (94, 322)],
    ]
    wings = (
        shape(lower, "url(#q30)", "{main+30}", 1.8)
        + shape(upper, "url(#q30)", "{main+30}", 1.8)
        + lines(veins, "{main+40}", 1.2, opacity=0.8)
    )
    behind += both_sides(
        wings
        + sliver([(40, 198), (84, 158), (120, 142)], "ffffff", 6, opacity=0.7)
        + sliver([(60, 254), (100, 274), (122, 304)], "ffffff", 5, opacity=0.6)
    )
    behind += lights(
        "q30l",
        [
            (x * s, y, size)
            for x, y, size in ((100, 470, 1), (76, 520, 1.3), (112, 548, 1.1), (60, 572, 1), (44, 468, 0.8))
            for s in (1, -1)
        ]
        + [(0, 548, 1.3)],
    )
    skirt = (
        skirt_defs()
        + fade("q24s", (0, "{main+12}"), (1, "{main-22}"))
        + fade("q24l", (0, "b6d85a"), (0.35, LAMP), (0.7, "fdffd8"), (1, LAMP))
        + glow("q24h", 0, 392, 92, (0, LAMP, 0.95), (0.5, LAMP, 0.45), (0.8, LAMP, 0.1), (1, LAMP, 0))
    )
    tail = Cloth(trace("262 24.5, 276 46, 304 68, 338 78, 372 74, 404 60, 430 38"), 14)
    skirt += circle(0, 392, 92, "url(#q24h)") + shape(tail.outline(), "url(#q24l)", "8aa83c", 1.9)
    skirt += lines([tail.hem(0, 0, v)[1:-1] for v in (0.68, 0.84)], "a8c84c", 2) + sliver(
        [(-58, 372), (-50, 398), (-34, 420)], "ffffff", 6, opacity=0.9
    )
    for v, low in ((0.4, 0.56), (0.22, 0.42), (0.0, 0.25)):  # plates, the upper ones over the lower ones
        skirt += tail.band(v, low, "url(#q24s)", LINE) + lines(
            [tail.hem(0, 0, low - 0.03)[1:-1]], "{accent}", 1.5, opacity=0.8
        )
    skirt += sliver([(-36, 282), (-56, 306), (-64, 334)], GLEAM, 6, opacity=0.5)
    top = top_defs() + bodice(HALTER_NECK) + darts()
    top += (
        lines([[(-16, y), (0, y + 4), (16, y)] for y in (228, 238, 248)], ACCENT, 1.6)
        + sash(high=9, y=260, fill="url(#q19b)")
        + lights("q19l", ((0, 265, 0.95),))
    )
    shell = trace("10 187c, 30 188, 50 198, 64 222, 70 256, 64 286c, 48 272, 36 244, 24 214")
    sleeve = along_arm(2, 7, 1.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent")
    over = (
        shape(shell, "url(#q26)", LINE, 2)
        + sliver([(30, 194), (50, 216), (58, 260)], GLEAM, 6, opacity=0.5)
        + stroke([(15, 192), (28, 216), (40, 246), (60, 278)], ACCENT, 2)
    )
    collar = trace("0 196, 13 181c, 30 184, 38 194, 28 204, 12 206, 0 209")
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(sleeve + over)
            + shape(both(collar), "f58a5c", "a84a34", 1.8)
            + both_sides(sliver([(14, 188), (24, 190), (31, 195)], "ffd0a8", 3))
        ),
        behind,
    )


def feelers():
    """Two feelers with lamps, on a band of grass."""
    out = ""
    for x, low in trace("-50 62, -40 54, -30 49, -18 45, -6 43, 6 43, 18 45, 30 49, 40 54, 50 62"):
        out += at(x, low, shape(trace("-3 3c, -1 -8, 3 -17c, 3.4 -6, 3 3c"), "a8d86c", "4f7f3e", 1.2), x * 0.5 - 8)
    out += cord(extras.CROWN, MAIN, LINE, 4)
    arm = [(16, 42), (20, 16), (36, -4), (56, -12)]
    out += both_sides(cord(arm, "{main+30}", LINE, 2.6))
    return (
        out
        + lights("toushil", [(57, -12, 1.9), (-57, -12, 1.9)])
        + both_sides(circle(57, -12, 5.6, LAMP, "8aa83c", 1.4) + circle(55, -14, 1.8, "ffffff"))
        + bloom(0, 40, 1.5)
        + both_sides(bloom(42, 56, 0.9))
    )


def glow_bob():
    """A cap of short hair that is lit at its ends."""

    def light(name):
        return fade("toufa" + name, (0, "{hair}"), (0.6, "{hair}"), (1, LAMP), box=(0, 90, 0, 182))

    half = trace(
        "0 40, 42 48, 68 84, 78 116, 84 140, 92 152c, 78 154, 78 170c, 64 164, 56 180c, 44 168, 30 176c, 18 168, 0 172"
    )
    side = hair.lock(
        [(56, 74, 5), (65, 102, 10), (69, 128, 11), (74, 152, 7), (84, 168, 0.5)], "url(#toufaf)"
    ) + hair.lock([(54, 84, 4), (58, 110, 8), (58, 138, 8), (50, 170, 0.5)], "url(#toufaf)")
    return (light("f") + both_sides(side) + hair.fringe_airy()), (
        light("b") + shape(both(half), "url(#toufab)", hair.LINE, 2)
    )


def jar():
    """Fireflies for an evening; she lets them go at home."""
    out = cord([(-102, 376), (-96, 352), (-82, 341), (-68, 352), (-62, 376)], "d8dce4", "8a8a94", 1.6)
    glass = trace("-100 378c, -64 378c, -57 390, -56 426, -62 435, -82 437, -102 435, -108 426, -107 390")
    out += shape(glass, "2f5a5c", "{main-50}", 1.9, opacity=0.62)
    out += lines(
        [
            [(-92, 434), (-96, 420), (-102, 412)],
            [(-84, 435), (-84, 418), (-80, 408)],
            [(-74, 434), (-72, 420), (-64, 414)],
        ],
        "9bd06a",
        2.4,
    )
    out += lights(
        "baol", ((-94, 402, 1.3), (-72, 396, 1.5), (-82, 418, 1.2), (-68, 418, 0.9), (-88, 388, 0.9))
    ) + sliver([(-102, 428), (-104, 406), (-99, 388)], "ffffff", 4, opacity=0.7)
    return (
        out
        + shape(trace("-102 368c, -62 368c, -61 380c, -82 383, -103 380c"), "{accent}", ACCENT_LINE, 1.7)
        + at(-82, 384, bow(0, 0, 0.6, "{trim}").replace("{trim-55}", "{accent-50}"))
    )


def grass_wand():
    """A blade of grass with a light at its tip."""
    blade = [(78, 392, 1.4), (82, 344, 2.8), (88, 300, 2.6), (104, 266, 1.6), (116, 256, 0.5)]
    out = shape(tube(blade), "8fcf5c", "4f7f3e", 1.5)
    out += shape(
        [(80, 372, "c"), (90, 346), (108, 330, "c"), (100, 352), (82, 382, "c")], "a8dc74", "4f7f3e", 1.4
    ) + shape([(82, 330, "c"), (72, 304), (56, 292, "c"), (66, 316), (83, 344, "c")], "a8dc74", "4f7f3e", 1.4)
    return out + lights("huanl", ((114, 259, 2), (98, 284, 0.8), (62, 270, 0.9))) + star_at(114, 258)


def star_at(x, y, size=1.0, tone="ffffff", edge="a8b84c"):
    """A four-pointed glint."""
    return at(x, y, raw("M0 -10L2.6 -2.6L10 0L2.6 2.6L0 10L-2.6 2.6L-10 0L-2.6 -2.6z", tone, edge, 1), size=size)


# ---------------------------------------------------------------- the botanist

GLASS, GLASS_LINE = "d4f2ea", "7fb0a4"


def fern(x, y, turn, long=60, tone="7fc25c", edge="3f7a3e"):
    """A frond: its leaflets grow shorter towards the tip."""
    leaves = []
    for i in range(6):
        t = 0.16 + i * 0.14
        size = long * 0.3 * (1.05 - t * 0.8)
        leaves += [
            moved([(0, 0, "c"), (3.4, -size * 0.55), (0, -size, "c"), (-3.4, -size * 0.55)], 0, -long * t, side * 62)
            for side in (1, -1)
        ]
    return at(x, y, stroke([(0, 0), (0, -long)], edge, 2) + many(leaves, tone, edge, 0.9), turn)


def glasshouse():
    """A greenhouse that she takes along: brass, glass and what grows in it."""
    skirt = (
        skirt_defs()
        + fade("q24v", (0, GLASS, 0.42), (0.6, "e8fbf4", 0.3), (1, GLASS, 0.62))
        + fade("q24g", GLASS, "c2e8dc")
        + fade("q24e", (0, "a86f4c"), (1, "7c4c38"))
    )
    dome = Cloth([(262, 24.5), (272, 52), (292, 78), (324, 98), (366, 106), (408, 105)], 15)
    under = Cloth([(262, 24.5), (290, 44), (330, 57), (372, 66)], 10)
    skirt += (
        under.lace(1.0, 9, 5, 3)
        + shape(under.outline(5, 3), TRIM, TRIM_LINE, 1.6)
        + under.folds((-0.7, -0.3, 0.3, 0.7), "{trim-20}", "ffffff", 6)
    )
    skirt += shape(dome.outline(), "url(#q24v)", GLASS_LINE, 1.8)
    soil = trace("-104 398, -60 396, -20 404, 20 397, 64 402, 104 397c, 104 410c, 52 421, 0 424, -52 421, -104 410c")
    for x, y, turn, long in trace("-78 404 -14 84, -50 406 6 104, 82 404 12 92, 52 408 -6 70, -96 404 -8 46"):
        skirt += fern(x, y, turn, long, *(("a6d873", "4f8a45") if x in (-78, 52) else ()))
    for x, top_, size in ((-24, 330, 2.6), (24, 314, 3.2), (66, 330, 2.1), (-64, 352, 1.9), (2, 366, 1.9)):
        skirt += (
            stroke([(x * 0.9, 408), (x + 3, (408 + top_) / 2), (x, top_)], "4f8a45", 2.6)
            + leaf(x * 0.96 + 1, 384, 56, 1.1)
            + leaf(x * 0.96, 392, -56, 1.1)
            + bloom(x, top_, size)
        )
    skirt += shape(soil, "url(#q24e)", "5c3a30", 1.7) + "".join(
        stroke([(x, 404), (x, 396)], "f6e8d4", 4)
        + shape([(x - 7, 397, "c"), (x - 5, 389), (x, 387), (x + 5, 389), (x + 7, 397, "c")], "ec6a5c", "94402c", 1.3)
        + circle(x - 2, 392, 1.2, "ffffff")
        for x in (-36, 40)
    )
    ribs = [[dome.at(u * 0.9, 0.02), dome.at(u, 0.2), dome.at(u, 0.55), dome.at(u, 0.98)] for u in (-0.62, 0, 0.62)] + [
        dome.hem(0, 0, v) for v in (0.3, 0.66)
    ]
    skirt += (
        cords(ribs, GOLD, GOLD_LINE, 2.2)
        + sliver([(-66, 296), (-92, 332), (-96, 380)], "ffffff", 9, opacity=0.65)
        + sliver([(50, 284), (72, 300), (84, 324)], "ffffff", 6, opacity=0.5)
    )
    rim = [(108, 405), (54, 419), (0, 424), (-54, 419), (-108, 405)]
    skirt += (
        lace([(x * 0.98, y + 5) for x, y in rim], 11)
        + cord(rim, GOLD, GOLD_LINE, 8, edge=3)
        + "".join(
            circle(x, 424.5 - (x / 108) ** 2 * 18, 2, GOLD_LIGHT, GOLD_LINE, 0.9)
            for x in (-80, -54, -27, 0, 27, 54, 80)
        )
    )
    top = top_defs() + bodice(HIGH_NECK, TRIM, TRIM_LINE) + buttons((200, 210), 0, "{trim-12}")
    vest = trace(
        "0 234c, 10 212, 20 188c, 36 192.8, 42.5 200, 38 214, 34.5 228, 31.5 243, 27 256, 27 272c, 14 276, 6 283c, 0 274c"
    )
    top += both_sides(
        shape(vest, "url(#q19)", LINE, 1.8)
        + shape([(13, 250, "c"), (26, 247, "c"), (25.4, 259, "c"), (14, 261, "c")], "{main-14}", LINE, 1.3)
    ) + buttons((242, 252, 262), 0, GOLD, GOLD_LINE, 2.2)
    top += (
        leaf(17, 250, -14, 0.9)
        + leaf(22, 249, 14, 0.8)
        + cord([(-17, 250), (-15, 240)], "ffd24f", ACCENT_LINE, 1.6, edge=1.4)
        + both_sides(shape([(12, 182, "c"), (3, 190, "c"), (10, 201, "c"), (21, 189, "c")], WHITE, WHITE_LINE, 1.5))
        + at(0, 195, bow(0, 0, 0.75, ACCENT))
    )
    sleeves = blouse_puff() + along_arm(4, 7, 2.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent")
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def seedling():
    """Spectacles, pushed up, and a seedling that has chosen her."""
    out = fade("toushi", "b4e27a", "6fb04e")
    out += cord([(0, 42), (-2, 24), (2, 6)], "8fcf5c", "3f7a3e", 2.8)
    blade = [(2, 8, "c"), (10, -14), (30, -25), (50, -20, "c"), (44, -2), (24, 12)]
    out += both_sides(
        shape(blade, "url(#toushi)", "3f7a3e", 1.9)
        + stroke([(5, 6), (22, -6), (43, -17)], "3f7a3e", 1.4)
        + sliver([(12, -8), (24, -18), (38, -19)], "e4ffc0", 3.4, opacity=0.8)
    )
    for x in (-24, 24):
        out += (
            circle(x, 58, 18, "e4f6ff", None, opacity=0.45)
            + circle(x, 58, 18, None, GOLD_LINE, 5)
            + circle(x, 58, 18, None, GOLD, 2.8)
            + sliver([(x - 11, 62), (x - 9, 52), (x - 1, 46)], "ffffff", 4, opacity=0.9)
        )
    bridge = [[(-7, 54), (0, 50), (7, 54)], [(42, 56), (54, 66)], [(-42, 56), (-54, 66)]]
    return out + cords(bridge, GOLD, GOLD_LINE, 2.8)


def pencil_bun():
    """Put up in a hurry, with the pencils that she had at hand."""
    half = trace("0 40, 40 48, 63 84, 67 122, 64 152, 72 178, 66 200c, 54 194, 42 204c, 26 196, 10 202c, 0 198")
    bun = trace("-30 46, -34 28, -20 12, 0 8, 20 12, 34 28, 30 46")
    pencils = ""
    for turn, tone, edge in ((58, "ffc84a", "a87424"), (-58, "f2706a", "9c3c40")):
        pencils += at(
            0,
            36,
            shape([(-3.4, 52, "c"), (3.4, 52, "c"), (3.4, -42, "c"), (0, -51, "c"), (-3.4, -42, "c")], tone, edge, 1.5)
            + shape([(-3.4, -42, "c"), (3.4, -42, "c"), (0, -51, "c")], "f8e0bc", edge, 1.1),
            turn,
        )
    back = (
        hair.back(half, [[(58, 150), (60, 176), (56, 192)], [(40, 170), (40, 188), (38, 198)]])
        + pencils
        + shape(bun, "url(#lock)", hair.LINE, 2)
        + sliver([(-24, 30), (-8, 18), (10, 20)], hair.LIGHT, 4, opacity=0.6)
        + sliver([(-14, 40), (8, 32), (26, 34)], hair.SHADE, 3)
    )
    front = hair.side_locks(186, 7.5, 3) + hair.fringe_swept()
    return front, back


def vasculum():
    """The tin in which botanists carry plants home."""
    out = extras.defs("bao") + cord(
        [(-108, 388), (-98, 354), (-82, 341), (-66, 354), (-56, 388)], ACCENT, ACCENT_LINE, 3
    )
    out += (
        fern(-96, 388, -26, 30)
        + fern(-68, 388, 22, 32)
        + bloom(-82, 376, 1.6)
        + leaf(-90, 386, -20, 1)
        + leaf(-75, 386, 24, 1)
    )
    out += shape(
        trace("-104 384c, -60 384c, -54 392, -54 416, -60 424c, -104 424c, -110 416, -110 392"), "url(#bao)", LINE, 2
    ) + stroke([(-109, 396), (-55, 396)], LINE, 1.5)
    out += (
        shape([(-97, 401, "c"), (-67, 401, "c"), (-67, 417, "c"), (-97, 417, "c")], "fff6e0", GOLD_LINE, 1.4)
        + lines([[(-92, 406), (-78, 406)], [(-92, 411), (-82, 411)]], "a88a6c", 1.4)
        + leaf(-72, 415, 10, 0.75)
    )
    return (
        out
        + sliver([(-104, 416), (-105, 402), (-103, 392)], "ffffff", 3, opacity=0.6)
        + "".join(circle(x, 390, 1.8, GOLD, GOLD_LINE, 0.9) for x in (-100, -64))
    )


def magnifier():
    out = (
        fade("huan", "eefaff", "c4e6f4")
        + cord([(80, 372), (88, 326)], "b4784c", "6c4630", 5.6, edge=3)
        + cord([(88, 326), (90, 316)], GOLD, GOLD_LINE, 3.6)
    )
    out += circle(97, 288, 27, "url(#huan)", GOLD_LINE, 8, opacity=0.9) + at(
        97,
        302,
        stroke([(0, 0), (-1, -14)], "4f8a45", 2.6) + leaf(0, 0, -56, 1.4) + leaf(0, 0, 56, 1.4) + bloom(-1, -16, 1.9),
    )
    return (
        out + circle(97, 288, 27, None, GOLD, 4.6) + sliver([(78, 294), (80, 276), (92, 266)], "ffffff", 5, opacity=0.9)
    )


# ---------------------------------------------------------------- the little lion


def cub():
    """A romper as soft as a cub, and already a king's cape."""
    cape = trace("0 190, 34 194, 58 232, 78 300, 94 380, 104 452c, 70 464, 34 470, 0 472")
    behind = (
        fade("q30", (0, "f0604c"), (1, "b8323e"))
        + fade("q30t", MAIN, "{main-14}")
        + shape(both(cape), "url(#q30)", RED_LINE, 2)
        + both_sides(
            sliver([(52, 240), (72, 340), (80, 452)], "9c2a38", 7, opacity=0.6)
            + sliver([(60, 250), (86, 360), (94, 440)], "ff9c84", 4, opacity=0.5)
        )
    )
    hem = trace("104 452, 70 465, 34 471, 0 473, -34 471, -70 465, -104 452")
    behind += fur(hem, 9, WHITE, WHITE_LINE) + "".join(
        shape([(x, y - 5, "c"), (x + 2.6, y + 3), (x, y + 5), (x - 2.6, y + 3)], "7a5a50")
        for x, y in ((84, 460), (52, 468), (18, 472), (-18, 472), (-52, 468), (-84, 460))
    )
    tail = [(20, 356, 6), (64, 392, 6), (104, 388, 5.6), (122, 350, 5), (114, 312, 4.6), (120, 286, 4.4)]
    tuft = trace("118 298c, 102 288, 98 266c, 106 268, 108 244c, 117 256, 126 240c, 129 260, 137 262c, 134 284")
    behind += (
        shape(tube(tail), "url(#q30t)", LINE, 1.9)
        + shape(tuft, ACCENT, ACCENT_LINE, 1.8)
        + sliver([(106, 280), (108, 262), (116, 254)], "{accent+45}", 4, opacity=0.7)
    )
    skirt = skirt_defs()
    leg = trace("-1 262c, 25 262c, 38 284, 48 316, 53 350, 48 374c, 28 380, 6 374c, 1 350")
    skirt += both_sides(
        shape(leg, "url(#q24)", LINE, 2)
        + sliver([(30, 280), (40, 320), (38, 366)], FOLD, 5, opacity=0.5)
        + fur([(49, 374), (28, 381), (6, 375)], 6.6)
    )
    skirt += (
        ellipse(0, 312, 27, 35, "{trim}", TRIM_LINE, 1.6)
        + sliver([(-17, 324), (-18, 304), (-8, 288)], "ffffff", 6, opacity=0.8)
        + stroke([(0, 346), (0, 362)], LINE, 1.6)
    )
    top = (
        top_defs()
        + bodice(CLOSE_NECK)
        + darts()
        + shape(both([(0, 222), (14, 216), (21, 232), (18, 254), (0, 280)]), TRIM, TRIM_LINE, 1.5)
    )
    top += (
        both_sides(sliver([(4, 240), (9, 246), (6, 254)], "{trim-20}", 2.4))
        + sash("f0604c", RED_LINE, 259, 10)
        + shape([(-8, 258, "c"), (8, 258, "c"), (8, 273, "c"), (-8, 273, "c")], GOLD, GOLD_LINE, 1.6)
        + shape([(-3.4, 262, "c"), (3.4, 262, "c"), (3.4, 269, "c"), (-3.4, 269, "c")], "f0604c", GOLD_LINE, 1)
    )
    sleeve = along_arm(0, 6, 4, flare=1) + fur([(80, 304), (71, 310), (60, 311)], 7.4)
    ruff = fur(trace("54 203, 36 212, 18 217, 0 219, -18 217, -36 212, -54 203"), 9, WHITE, WHITE_LINE) + both_sides(
        shape(trace("0 187, 14 184c, 36 190, 52 200, 34 207, 16 211, 0 212"), "f0604c", RED_LINE, 1.7)
    )
    ruff += (
        circle(0, 209, 8.4, GOLD, GOLD_LINE, 1.7)
        + stroke([(-7, 208), (7, 208)], GOLD_LINE, 1.5)
        + circle(0, 212.6, 1.8, GOLD_LINE)
        + "".join(
            shape([(x, y - 4, "c"), (x + 2, y + 2), (x, y + 4), (x - 2, y + 2)], "7a5a50")
            for x, y in ((30, 213), (-30, 213), (46, 206), (-46, 206))
        )
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve) + ruff, behind


def mane():
    """Tufts all around her face."""

    def ring(count, r, wide, start):
        """Tufts that all lean the same way, the next over the last."""
        tuft = [
            (-wide, 0, "c"),
            (-wide * 1.1, -r * 0.6),
            (-wide * 0.5, -r * 0.88),
            (wide * 0.9, -r, "c"),
            (wide * 0.75, -r * 0.8),
            (wide * 1.05, -r * 0.6),
            (wide, 0, "c"),
        ]
        return [
            [(p[0] * 1.14, 106 + p[1]) + p[2:] for p in moved(tuft, 0, 0, start + 360 * k / count)]
            for k in range(count)
        ]

    back = many(ring(15, 100, 19, 0), "{hair-24}", hair.LINE, 1.9) + many(
        ring(15, 86, 17, 12), "url(#lock)", hair.LINE, 1.7
    )
    back += hair.back(trace("0 40, 40 48, 63 84, 66 120, 58 154, 40 172, 0 176"))
    back += lines(
        [
            [(x * 1.14, 106 + y) for x, y in moved([(-8, -60), (-7, -68), (-2, -76)], 0, 0, 12 + 24 * k)]
            for k in range(15)
        ],
        hair.LIGHT,
        3,
        opacity=0.7,
    )
    front = (
        both_sides(
            hair.lock([(54, 84, 5), (61, 108, 9), (60, 134, 9), (68, 156, 0.5)])
            + hair.lock([(52, 96, 4), (54, 122, 7), (50, 148, 6), (54, 170, 0.5)])
        )
        + hair.fringe_airy()
    )
    return front, back


def crowned_ears():
    """Round ears, and between them a crown that is still too big."""
    out = extras.defs("toushi") + fade("toushig", GOLD_LIGHT, GOLD, "f0a93c")
    out += both_sides(
        circle(54, 30, 23, "url(#toushi)", LINE, 2)
        + circle(53, 33, 13, "{trim}", TRIM_LINE, 1.5)
        + tufts([(64, 42), (53, 47), (42, 42)], 6, -13, WHITE, WHITE_LINE, 1.2)
        + sliver([(36, 28), (42, 14), (56, 10)], GLEAM, 4, opacity=0.7)
    )
    crown = [(0, -12, "c"), (7, 8), (13, 12, "c"), (23, -5, "c"), (24, 34, "c"), (0, 39)]
    return out + at(
        4,
        6,
        shape(both(crown), "url(#toushig)", GOLD_LINE, 1.9)
        + stroke([(-22, 29), (0, 33), (22, 29)], GOLD_LINE, 1.4)
        + "".join(
            circle(x, y, r, tone, GOLD_LINE, 1.1)
            for x, y, r, tone in (
                (0, -12, 3.6, RED),
                (23, -5, 3, RED),
                (-23, -5, 3, RED),
                (0, 20, 4.6, "f0604c"),
                (14, 20, 2.4, "ffffff"),
                (-14, 20, 2.4, "ffffff"),
            )
        ),
        8,
    )


def drumstick():
    """For a hungry cub."""
    out = cord([(-96, 376), (-94, 354), (-82, 342), (-70, 354), (-68, 376)], ACCENT, ACCENT_LINE, 2.4) + fade(
        "bao", (0, "f2a45e"), (1, "b85a34")
    )
    bone = trace("-78 412c, -70 424, -72 434, -66 438, -61 432, -55 431, -55 423, -62 420, -71 407c")
    out += shape(bone, "fff6e8", WHITE_LINE, 1.8) + shape(
        trace("-66 411c, -77 420c, -96 414, -110 398, -107 378, -90 369, -70 375, -61 392"), "url(#bao)", "8a4228", 2
    )
    return (
        out
        + sliver([(-102, 396), (-98, 381), (-86, 377)], "ffe4c0", 5, opacity=0.85)
        + lines(
            [[(-88, 404), (-82, 408)], [(-78, 396), (-72, 401)], [(-92, 392), (-86, 395)]], "8a4228", 1.6, opacity=0.6
        )
    )


def yarn():
    """A ball of wool that has run away a little."""
    thread = [(80, 344), (98, 352), (88, 364), (94, 372)]
    loose = [(108, 404), (122, 412), (118, 396), (130, 398)]
    out = "".join(cord(t, "f0604c", RED_LINE, 2.2) for t in (thread, loose)) + circle(
        94, 392, 23, "f0604c", RED_LINE, 2
    )
    curls_ = [
        [(74, 384), (90, 380), (112, 398)],
        [(72, 392), (88, 389), (106, 410)],
        [(75, 402), (86, 400), (96, 413)],
        [(82, 374), (100, 376), (115, 388)],
        [(112, 378), (100, 392), (98, 414)],
        [(104, 372), (92, 386), (88, 408)],
    ]
    return out + lines(curls_, "b8323e", 1.7) + sliver([(78, 386), (84, 376), (94, 372)], "ffb4a0", 3.6, opacity=0.8)


# ---------------------------------------------------------------- the spring picnic


def gingham(across, down, width=9):
    """Checked cloth: where bands cross they are darker."""
    bands = "".join(lines(way, ACCENT, width, opacity=0.42) for way in (across, down))
    return bands.replace(' stroke-linecap="round"', "")


def sandwich(x, y):
    return at(
        x,
        y,
        shape([(-17, 6, "c"), (0, -13, "c"), (17, 6, "c"), (0, 10)], "f4cf94", WAFER_LINE, 1.6)
        + shape(trace("-17 3c, -9 7, -4 3, 2 8, 8 3, 17 3c, 14 9c, 0 13, -14 9c"), "9bd66a", "4f8a45", 1.3)
        + stroke([(-13, 10), (0, 13.5), (13, 10)], "f0604c", 3)
        + shape(
            [(-16, 11, "c"), (0, 15), (16, 11, "c"), (14, 17, "c"), (0, 20), (-14, 17, "c")], "ffe2b0", WAFER_LINE, 1.5
        ),
    )


def picnic():
    """A meadow for a skirt, and on it a cloth that is laid for friends."""
    skirt = skirt_defs() + fade("q24g", (0, "b8e08c"), (1, "74bc6c"))
    meadow = Cloth([(300, 70), (350, 88), (410, 102), (456, 110)], 20)
    grass, edge = "url(#q24g)", "4a8a50"
    skirt += (
        tufts(meadow.hem(0, 0, 0.97), 9, 20, "5aa85c", edge)
        + shape(meadow.outline(), grass, edge, 1.9)
        + tufts(meadow.hem(0, 0, 0.86), 10, 16, "98d27c", edge, 1.3)
    )
    skirt += "".join(
        bloom(*meadow.at(u, v), size, u * 40)
        for u, v, size in ((-0.8, 0.8, 1.4), (-0.42, 0.92, 1.2), (0, 0.8, 1.5), (0.4, 0.93, 1.2), (0.8, 0.8, 1.4))
    )
    hang = trace(
        "-108 306c, 108 306c, 106 350, 112 396c, 84 386, 56 392, 30 424c, 0 402, -30 424c, -56 392, -84 386, -112 396c, -106 350"
    )
    skirt += shape(hang, TRIM, ACCENT_LINE, 1.9)
    drop = [-86, -62, -36, -12, 12, 36, 62, 86]
    low = {86: 384, 62: 388, 36: 410, 12: 406}
    skirt += gingham(
        [[(-106, y - 6), (-50, y + 5), (0, y + 9), (50, y + 5), (106, y - 6)] for y in (330, 351, 372)],
        [[(x * 0.98, 318 - abs(x) * 0.06), (x * 1.02, low[abs(x)])] for x in drop],
    )
    skirt += sliver([(-92, 326), (-96, 352), (-94, 376)], "{accent-20}", 4, opacity=0.5) + both_sides(
        sliver([(46, 330), (47, 360), (42, 392)], "{accent-20}", 4.5, opacity=0.45)
    )
    skirt += ellipse(0, 300, 109, 22, TRIM, ACCENT_LINE, 2)
    skirt += gingham(
        [[(-104 + d, 300 + s), (104 - d, 300 + s)] for s, d in ((-12, 14), (0, 0), (12, 14))],
        [
            [(x * 0.94, 300 - 20 * (1 - (x / 109) ** 2) ** 0.5), (x, 300 + 20 * (1 - (x / 109) ** 2) ** 0.5)]
            for x in (-86, -62, -36, -12, 12, 36, 62, 86)
        ],
        width=6,
    )
    skirt += ellipse(-33, 308, 23, 6.6, WHITE, WHITE_LINE, 1.4) + sandwich(-33, 292)
    skirt += ellipse(33, 308, 22, 6.4, WHITE, WHITE_LINE, 1.4) + "".join(
        at(x, y, motifs.MOTIFS["berry"], turn, 1.15)
        for x, y, turn in ((24, 300, -14), (42, 300, 14), (33, 303, 0), (33, 290, 4))
    )
    top = top_defs() + blouse([(0, 212), (14, 211, "c"), (17, 198), (19, 187.5, "c")] + SHOULDER)
    corset = trace("0 232, 16 228, 33.5 231c, 31.5 243, 27 256, 26.5 272c, 12 277, 0 279")
    top += (
        shape(both(corset), "url(#q19)", LINE, 1.8)
        + both_sides(cord([(18, 190), (17, 214), (20, 230)], MAIN, LINE, 4))
        + lines(
            [[(-7, y), (7, y + 7)] for y in (238, 249, 260)] + [[(7, y), (-7, y + 7)] for y in (238, 249, 260)],
            WHITE,
            2,
        )
    )
    top += (
        lace([(16, 211), (0, 212), (-16, 211)], 5, holes=False)
        + both_sides(bloom(19, 250, 0.85))
        + at(0, 236, bow(0, 0, 0.7, ACCENT))
    )
    return skirt, top, sleeve_defs() + both_sides(blouse_puff())


def picnic_hat():
    """Straw, a ribbon cut from the tablecloth, and the first strawberry."""
    straw, edge = "url(#toushi)", "a9783c"
    out = fade("toushi", (0, "ffeab0"), (1, "eec476")) + shape(
        trace("-88 56, -70 38, -40 26, 0 22, 40 26, 70 38, 88 56, 70 66, 40 57, 0 53, -40 57, -70 66"), straw, edge, 2
    )
    out += lines(
        [trace("-80 55, -42 41, 0 37, 42 41, 80 55"), trace("-74 61, -40 49, 0 45, 40 49, 74 61")], "d2a052", 1.5
    )
    crown = trace("-45 36c, -45 8, -34 -12, 0 -20, 34 -12, 45 8, 45 36c, 0 29")
    out += (
        shape(crown, straw, edge, 2)
        + lines([[(-38, -4), (0, -11), (38, -4)], [(-43, 7), (0, 0), (43, 7)]], "d2a052", 1.5)
        + sliver([(-36, 6), (-30, -6), (-16, -13)], "fff8dc", 4.4)
    )
    ribbon = [(-45.6, 14, "c"), (0, 7), (45.6, 14, "c"), (46, 36, "c"), (0, 29), (-46, 36, "c")]
    out += shape(ribbon, TRIM, ACCENT_LINE, 1.8) + gingham(
        [[(-45, 25), (0, 18), (45, 25)]],
        [[(x, 8 + abs(x) * 0.14), (x, 28 + abs(x) * 0.14)] for x in (-36, -18, 0, 18, 36)],
        width=8,
    )
    return out + at(-33, 25, bow(0, 0, 1.05, ACCENT), -8) + at(29, 18, motifs.MOTIFS["berry"], 14, 2.5)


def merry_plaits():
    """Plaits that stand out to both sides."""
    half = trace("0 40, 40 48, 62 84, 65 120, 58 150, 44 164, 0 166")
    plait = hair.braid([(58, 128), (70, 138), (75, 158), (69, 180), (77, 196)], 10.5)
    return both_sides(plait) + hair.side_locks(150, 6.5) + hair.fringe_soft(), hair.back(half)


def hamper():
    """Bread, a bottle and a checked napkin."""
    handle = [(-108, 394), (-104, 356), (-82, 340), (-60, 356), (-56, 394)]
    out = fade("bao", "ecc084", "c88e50") + at(
        -70,
        390,
        shape([(-5, 0, "c"), (-6, -26), (0, -34), (6, -26), (5, 0, "c")], "f0b468", WAFER_LINE, 1.7)
        + lines([[(-4, -8), (4, -12)], [(-4, -17), (4, -21)]], WAFER_LINE, 1.4),
        16,
    )
    out += shape(
        trace("-102 392c, -102 374, -98 366c, -98 357c, -91 357c, -91 366c, -87 374, -87 392c"), "ff9aa8", "a84a5c", 1.6
    ) + raw("M-99 358h9", None, GOLD_LINE, 4)
    out += cord(handle, "dca868", "8a5a34", 3.6) + shape(
        trace("-110 392c, -82 398, -54 392c, -60 428c, -82 433, -104 428c"), "url(#bao)", "8a5a34", 2
    )
    out += lines(
        [[(-107, 404), (-82, 410), (-57, 404)], [(-106, 415), (-82, 421), (-58, 415)]]
        + [[(x, 396), (x * 0.9 - 8.2, 430)] for x in (-99, -90, -74, -65)],
        "a8703c",
        1.5,
    )
    out += shape(
        trace("-111 390c, -82 395, -53 390c, -58 400, -66 412c, -82 404, -96 414c, -104 400"), TRIM, ACCENT_LINE, 1.7
    )
    return out + gingham(
        [[(-108, 395), (-82, 400), (-56, 395)]],
        [[(-98, 394), (-96, 409)], [(-82, 396), (-82, 404)], [(-67, 394), (-68, 408)]],
        width=4.6,
    )


def lemonade():
    """A glass with a straw and a slice of lemon."""
    out = fade("huan", "fff4a8", "ffd45a") + cord([(90, 330), (96, 286), (110, 280)], "ff9aa8", RED_LINE, 2.6)
    out += shape(trace("70 300c, 102 300c, 97 352c, 86 355, 75 352c"), "f2fcff", "84b4c4", 1.9, opacity=0.75) + shape(
        trace("71.6 314c, 86 317, 100.4 314c, 96 350c, 86 353, 76 350c"), "url(#huan)", None, opacity=0.95
    )
    out += (
        circle(72, 299, 11, "ffe45c", "b08a2c", 1.7)
        + circle(72, 299, 7.6, "fff6b4")
        + lines([moved([(0, 0), (0, -7)], 72, 299, k * 60) for k in range(6)], "ffd83c", 1.5)
    )
    out += "".join(
        shape(
            moved([(-5, -5, "c"), (5, -5, "c"), (5, 5, "c"), (-5, 5, "c")], x, y, t),
            "ffffff",
            "b4dcea",
            1.1,
            opacity=0.75,
        )
        for x, y, t in ((82, 322, 14), (93, 328, -18))
    )
    return at(8, 10, out + sliver([(76, 346), (74, 326), (73, 312)], "ffffff", 3, opacity=0.9))


# ---------------------------------------------------------------- the jungle


def monstera(x, y, turn, size=1.0, fill="url(#q30g)", edge="2f6a44"):
    """A great leaf with deep cuts."""
    half = trace(
        "0 -4c, 14 4, 30 -6, 38 -24c, 22 -28c, 40 -34, 42 -52c, 20 -48c, 38 -60, 34 -76c, 16 -66c, 24 -84, 14 -96, 0 -104c"
    )
    whole = shape(half + mirror(half)[1:], fill, edge, 1.9 / size)
    return at(
        x,
        y,
        whole
        + lines(
            [[(0, 0), (0, -96)]]
            + [[(0, b), (s * 27, t)] for b, t in ((-10, -16), (-30, -42), (-50, -68)) for s in (1, -1)],
            edge,
            1.4 / size,
            opacity=0.7,
        ),
        turn,
        size,
    )


def palm(x, y, turn, long=110, fill="8ccc5c", edge="3a7a3e"):
    """A palm's leaf."""
    fingers = [
        moved(feather(long * (0.42 - abs(t - 0.45) * 0.3), 4.6), 0, -long * t, s * (74 - 46 * t))
        for t in (0.18, 0.32, 0.46, 0.6, 0.74, 0.87)
        for s in (1, -1)
    ]
    return at(
        x,
        y,
        many(fingers + [moved(feather(long * 0.24, 4.4), 0, -long * 0.82)], fill, edge, 1.3)
        + stroke([(0, 0), (0, -long * 0.92)], edge, 2.2),
        turn,
    )


def explorer():
    """Many pockets, a rope, and half the jungle in her pack."""
    behind = fade("q30g", "6cc468", "2f8a58") + fade("q30h", "a4dc6c", "5cae50") + fade("q30k", ACCENT, "{accent-20}")
    behind += both_sides(
        palm(40, 300, 74, 88)
        + palm(30, 262, 30, 118)
        + monstera(36, 290, 52, 0.98)
        + monstera(34, 330, 94, 0.84, "url(#q30h)", "4a8a44")
    ) + palm(44, 350, 122, 80)
    behind += both_sides(
        shape(trace("20 196c, 50 200, 58 230, 58 304, 48 320c, 10 322c"), "url(#q30k)", ACCENT_LINE, 2)
    )
    skirt = skirt_defs() + fade("q24t", (0, "{main+6}"), (1, "{main-14}"))
    leg = trace("-0.5 268c, 25 262c, 34 288, 42 316, 45 350, 46 384c, 24 390, 3 385c, 1 350")
    skirt += both_sides(
        shape(leg, "url(#q24t)", LINE, 1.9)
        + shape(trace("46 373c, 24 379, 2.6 374c, 3 385c, 24 390, 46.4 384c"), "{main+14}", LINE, 1.6)
        + shape([(24, 326, "c"), (43, 322, "c"), (45, 352, "c"), (26, 356, "c")], "{main+10}", LINE, 1.5)
        + shape([(23, 324, "c"), (43, 320, "c"), (44, 331, "c"), (34, 337), (24, 334, "c")], "{main+20}", LINE, 1.5)
        + circle(34, 332, 2, GOLD, GOLD_LINE, 0.9)
    )
    skirt += sliver([(8, 290), (12, 330), (10, 368)], FOLD, 4, opacity=0.6) + sliver(
        [(-8, 290), (-12, 330), (-10, 368)], FOLD, 4, opacity=0.6
    )
    flap = [(0, 268, "c"), (26, 264, "c"), (34, 286), (42, 308, "c"), (24, 314), (4, 310, "c")]
    skirt += both_sides(
        shape(flap, "url(#q24)", LINE, 1.9)
        + shape([(14, 284, "c"), (32, 281, "c"), (35, 300, "c"), (15, 303, "c")], "{main+12}", LINE, 1.4)
        + shape([(13, 282, "c"), (32, 279, "c"), (33, 287, "c"), (23, 292), (13.6, 290, "c")], "{main+24}", LINE, 1.4)
    )
    rope = [(33, 276), (46, 290), (50, 314), (42, 332), (34, 318), (32, 296)]
    skirt += "".join(
        stroke([(x + dx, y) for x, y in rope], tone, width)
        for dx in (0, 5)
        for tone, width in (("8a6236", 6), ("e8c48c", 3.8))
    )
    top = (
        top_defs()
        + bodice([(0, 222, "c"), (6, 204), (12.5, 183.5, "c")] + HIGH_NECK[1:])
        + darts()
        + stroke([(0, 222), (0, 262)], LINE, 1.6)
        + shape([(-10, 190, "c"), (10, 190, "c"), (0, 221, "c")], WHITE, WHITE_LINE, 1.3)
    )
    top += both_sides(
        shape(trace("12 182.5c, 6 203, 0.6 222c, 14 217, 22 206c, 25 190c"), "{main+14}", LINE, 1.6)
        + shape([(10, 226, "c"), (26, 224, "c"), (24, 243, "c"), (10, 244, "c")], "{main+10}", LINE, 1.4)
        + shape([(9, 224, "c"), (27, 222, "c"), (26, 230, "c"), (18, 234), (9.6, 232, "c")], "{main+22}", LINE, 1.4)
    ) + buttons((234, 248), 0, GOLD, GOLD_LINE, 2.2)
    top += (
        sash(high=11, y=259)
        + shape([(-8, 258, "c"), (8, 258, "c"), (8, 274, "c"), (-8, 274, "c")], GOLD, GOLD_LINE, 1.6)
        + shape([(-4, 262, "c"), (4, 262, "c"), (4, 270, "c"), (-4, 270, "c")], ACCENT, GOLD_LINE, 1)
    )
    top += both_sides(cord([(28, 190), (31, 214), (30, 240)], ACCENT, ACCENT_LINE, 4.6))
    sleeve = along_arm(0, 4, 4, flare=1)
    roll = [(67, 255, "c"), (54, 263), (43, 261, "c"), (42, 271, "c"), (56, 274), (70, 265, "c")]
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeve + shape(roll, "{main+20}", LINE, 1.7)) + at(50, 226, bloom(0, 0, 0.9))),
        behind,
    )


def toucan_hat():
    """A sun helmet; a toucan has come along."""
    brim = trace("-80 76, -64 54, -34 44, 0 41, 34 44, 64 54, 80 76, 64 79, 34 67, 0 63, -34 67, -64 79")
    out = extras.defs("toushi") + shape(brim, "url(#toushi)", LINE, 2)
    dome = trace("-50 56c, -48 30, -30 8, 0 0, 30 8, 48 30, 50 56c, 26 48, 0 46, -26 48")
    out += (
        shape(dome, "url(#toushi)", LINE, 2)
        + lines([[(0, 1), (0, 36)], [(-14, 3), (-30, 20), (-36, 40)], [(14, 3), (30, 20), (36, 40)]], FOLD, 1.7)
        + sliver([(-40, 34), (-32, 18), (-18, 9)], GLEAM, 6, opacity=0.6)
    )
    band = trace("-50 44c, -26 37, 0 35, 26 37, 50 44c, 50.6 56c, 26 48, 0 46, -26 48, -50.6 56c")
    out += (
        shape(band, "url(#toushib)", ACCENT_LINE, 1.7)
        + leaf(-40, 50, -50, 1.5)
        + leaf(-38, 50, 12, 1.5)
        + bloom(-38, 46, 1.3)
    )
    bird, edge = "4a4660", "2e2a44"
    out += shape([(52, 32, "c"), (60, 52), (64, 70, "c"), (54, 66), (44, 44)], bird, edge, 1.6) + shape(
        trace("28 26, 26 6, 32 -12, 44 -18, 54 -12, 56 2, 62 18, 58 36, 44 44, 32 38"), bird, edge, 1.8
    )
    out += shape([(29, 20), (29, 0), (36, -8), (46, -4), (46, 12), (40, 24)], "fff2d8", WHITE_LINE, 1.2) + shape(
        trace("36 -15c, 20 -24, 0 -20, -8 -6c, 4 -7, 20 -5, 35 -2c"), "ffae3c", "b0622c", 1.8
    )
    out += (
        shape([(-8, -6, "c"), (-2, -16), (6, -20), (2, -7, "c")], "e8503c", "94302c", 1.2)
        + stroke([(-4, -7), (14, -11), (35, -8)], "b0622c", 1.4)
        + circle(42, -8, 4.4, "6cc8ea", "2e6a94", 1.2)
        + circle(41.6, -8, 2.2, edge)
        + circle(40.8, -8.8, 0.8, "ffffff")
    )
    return (
        out
        + sliver([(50, 6), (57, 20), (52, 34)], "7c78a0", 4, opacity=0.8)
        + lines([[(40, 42), (39, 49)], [(48, 42), (48, 50)]], "ffae3c", 3)
    )


def wild_cut():
    """Short on top, wild and long at the neck."""
    half = trace(
        "0 40, 42 48, 67 84, 76 110, 88 126c, 76 130, 84 152c, 72 152, 80 178c, 64 172, 70 204c, 52 188, 50 222c, 36 196, 26 218c, 14 196, 0 208"
    )
    front = (
        both_sides(
            hair.lock([(55, 78, 5), (65, 100, 10), (67, 122, 9), (80, 140, 0.5)])
            + hair.lock([(53, 88, 4), (58, 114, 8), (57, 140, 7), (66, 164, 0.5)])
        )
        + hair.fringe_soft()
    )
    return front, hair.back(half, [[(60, 150), (58, 176), (50, 196)], [(40, 160), (36, 186), (34, 204)]])


def binoculars():
    out = (
        stroke([(-13, 184), (-12, 198), (-8, 208)], ACCENT_LINE, 3.4)
        + stroke([(13, 184), (12, 198), (8, 208)], ACCENT_LINE, 3.4)
        + stroke([(-13, 184), (-12, 198), (-8, 208)], ACCENT, 1.7)
        + stroke([(13, 184), (12, 198), (8, 208)], ACCENT, 1.7)
    )
    one = (
        shape([(2, 205, "c"), (11, 205, "c"), (13, 220, "c"), (1, 220, "c")], "6c5a54", "3e3038", 1.5)
        + ellipse(7, 220.6, 6.2, 3.6, "a8d8ea", "3e3038", 1.4)
        + sliver([(4, 220), (6, 218.6), (9, 218.6)], "ffffff", 1.8)
    )
    return out + both_sides(one) + raw("M-3 209h6v5h-6z", GOLD, GOLD_LINE, 1.1)


def canteen():
    out = extras.defs("bao") + cord(
        [(-98, 376), (-94, 354), (-82, 341), (-70, 354), (-66, 376)], ACCENT, ACCENT_LINE, 2.8
    )
    out += (
        shape([(-89, 378, "c"), (-89, 366, "c"), (-75, 366, "c"), (-75, 378, "c")], "d8dce4", "7a8090", 1.7)
        + circle(-82, 402, 27, "url(#bao)", LINE, 2)
        + circle(-82, 402, 20, None, "{main+35}", 2.4)
    )
    out += cord([(-108, 396), (-82, 400), (-56, 396)], ACCENT, ACCENT_LINE, 5.4) + sliver(
        [(-102, 412), (-103, 396), (-94, 384)], "ffffff", 4, opacity=0.5
    )
    return out + bloom(-82, 400, 1.7)


def treasure_map():
    """Torn, folded and full of promises."""
    sheet = trace("-26 -20c, -8 -24, 8 -19, 27 -23c, 24 -8, 28 6, 24 22c, 8 19, -8 24, -27 20c, -24 6, -28 -6")
    inside = (
        shape(sheet, "f8e2b0", "a87a44", 1.9)
        + lines([[(-9, -23), (-9, 23)], [(9, -19), (9, 19)]], "d8b478", 1.6)
        + shape([(-20, 6), (-12, -2), (-2, 2), (2, 12), (-8, 17), (-19, 14)], "a8d47c", "5a8a4c", 1.2)
    )
    inside += (
        raw("M-12 8l4 -4M-3 1l4 -4M6 -5l4 -3", None, "c8503c", 2)
        + raw("M13 -14l7 7M20 -14l-7 7", None, "d8402c", 3)
        + raw("M14 6l3 8l3 -8l-3 -5z", "6cb0d8", "3a6a94", 1)
    )
    return at(106, 352, inside, 10, 1.06)


# ---------------------------------------------------------------- the wishing star


def big_star(r):
    """A five-pointed star with soft points."""
    return [p for k in range(5) for p in moved([(0, -r), (r * 0.29, -r * 0.45)], 0, 0, k * 72)]


def trail(spine, fills):
    """A star's tail: bands one in the other, the inner ones brighter."""
    return "".join(
        shape(tube([(x, y, w * wide) for x, y, w in spine]), fill, None, opacity=opacity)
        for wide, fill, opacity in zip((1, 0.66, 0.3), fills, (0.55, 0.7, 0.9))
    )


def wish_gown():
    """A star falls across the evening, and her wishes hang on threads."""
    tail = [
        (tone, fade("q30" + name, (0, tone, 0.5), (0.45, tone, 0.95), (1, tone), box=(112, 134, 70, 300)))
        for name, tone in (("a", ACCENT), ("b", "{accent+40}"), ("c", "ffffff"))
    ]
    behind = fade("q30", MAIN, "{main-14}") + "".join(made for _, made in tail)
    behind += trail(
        trace("20 316 20, 66 290 18, 98 240 14, 115 184 8, 121 130 1"), ("url(#q30a)", "url(#q30b)", "url(#q30c)")
    )
    train = Cloth([(268, 28), (340, 62), (450, 92), (560, 118), (604, 130)], 12)
    behind += shape(train.outline(6, 4), "url(#q30)", LINE, 2) + train.folds((-0.8, -0.6, 0.6, 0.8), width=7)
    skirt = (
        skirt_defs() + fade("q24n", (0, MAIN), (0.55, "{main-24}"), (1, "{main-50}")) + fade("q24s", GOLD_LIGHT, ACCENT)
    )
    cloth = Cloth([(262, 24.5), (290, 38), (360, 54), (470, 74), (596, 100)], 12)
    skirt += shape(cloth.outline(6, 4), "url(#q24n)", LINE, 2) + cloth.folds(
        (-0.6, -0.2, 0.25, 0.65), "{main-46}", "{main+40}", 7
    )
    dust = trace(
        "-30 380, -52 440, -14 420, 10 560, 52 520, 70 566, 36 580, -72 574, 62 470, -40 330, 24 500, -8 470, 46 430"
    )
    spark = trace("0 -4.4c, 1.1 -1.1c, 4.4 0c, 1.1 1.1c, 0 4.4c, -1.1 1.1c, -4.4 0c, -1.1 -1.1c")
    skirt += many([moved(spark, x, y, 0, 0.8 + i % 3 * 0.4) for i, (x, y) in enumerate(dust)], "ffffff")
    skirt += trail(
        trace("-34 524 24, 8 472 19, 34 410 15, 39 350 12, 30 306 9, 13 272 7"), (ACCENT, "{accent+40}", "ffffff")
    )
    skirt += at(
        -34,
        524,
        shape(big_star(38), "url(#q24s)", ACCENT_LINE, 2)
        + sliver([(-19, 4), (-13, -11), (0, -24)], "ffffff", 6, opacity=0.9),
        -14,
    )
    for x, y, tone in (
        (-66, 372, "ff9cb4"),
        (70, 392, "9ce0c8"),
        (-50, 352, "fff0a8"),
        (56, 366, "ffc08a"),
    ):  # wishes on slips of paper
        skirt += stroke([(x * 0.42, 270), (x * 0.86, (270 + y) / 2), (x, y)], "{accent+30}", 1.3) + at(
            x,
            y,
            shape([(-5.4, 0, "c"), (5.4, 0, "c"), (5.4, 27, "c"), (-5.4, 27, "c")], tone, "{main-50}", 1.4)
            + lines([[(0, 6), (0, 21)]], "{main-50}", 1.6, opacity=0.55),
            x * -0.12,
        )
    top = (
        top_defs()
        + bodice([(0, 222), (8, 213), (21, 208), (33, 212), (38.5, 217, "c")])
        + darts()
        + lines([[(-30, 236), (0, 250), (24, 268)], [(-32, 228), (2, 240), (27, 256)]], ACCENT, 1.6)
    )
    point = [(0, 259), (25.6, 256.5, "c"), (26.5, 266, "c"), (10, 274), (0, 290, "c")]
    top += shape(both(point), "url(#q19b)", ACCENT_LINE, 1.7) + at(
        0, 268, shape(big_star(10), "ffffff", ACCENT_LINE, 1.4)
    )
    edge = trace("42 213, 31 206, 20 207, 8 213, 0 221, -8 213, -20 207, -31 206, -42 213")
    top += cord(edge, ACCENT, ACCENT_LINE, 3)
    veil = trace("38 206c, 52 202, 66 222, 84 262, 100 310, 112 358c, 98 344, 88 333c, 76 335, 65 329c, 57 292, 46 246")
    sleeve = shape(veil, "url(#q26v)", LINE, 1.5) + lines(
        [[(48, 214), (76, 276), (100, 338)], [(46, 222), (62, 280), (74, 328)]], "{main+50}", 1.4, opacity=0.8
    )
    sleeve += many([moved(big_star(4.4), x, y) for x, y in ((64, 244), (78, 286), (92, 322), (72, 322))], ACCENT)
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + fade("q26v", (0, MAIN, 0.85), (0.5, "{main+40}", 0.55), (1, "{trim}", 0.4))
            + both_sides(sleeve)
            + at(44, 206, shape(big_star(9), ACCENT, ACCENT_LINE, 1.4))
            + at(-44, 206, shape(big_star(9), ACCENT, ACCENT_LINE, 1.4))
        ),
        behind,
    )


def falling_star():
    """A star lands in her hair; its tail is the circlet."""
    out = fade("toushi", GOLD_LIGHT, ACCENT)
    tail = [(-34, 34, 15), (0, 33, 11), (32, 44, 7.6), (54, 66, 4.4), (66, 96, 0.6)]
    more = [(-30, 26, 7), (10, 14, 6), (48, 18, 4), (84, 40, 0.5)]
    out += (
        shape(tube(more), "{accent+40}", None, opacity=0.85)
        + cord(extras.CROWN, ACCENT, ACCENT_LINE, 3)
        + shape(tube(tail), "{accent+20}", ACCENT_LINE, 1.6)
        + shape(tube([(x, y, r * 0.42) for x, y, r in tail]), "ffffff", None, opacity=0.85)
    )
    out += at(
        -36,
        26,
        shape(big_star(32), "url(#toushi)", ACCENT_LINE, 2)
        + sliver([(-16, 4), (-11, -9), (0, -20)], "ffffff", 5, opacity=0.9),
        -14,
    )
    return out + "".join(
        star_at(x, y, size, ACCENT, ACCENT_LINE) for x, y, size in ((34, 6, 0.75), (72, 14, 0.6), (86, 62, 0.5))
    )


def starlit_waves():
    """Very long, blown to one side, with light in its ends."""

    def light(name):
        return fade("toufa" + name, (0, "{hair}"), (0.55, "{hair+8}"), (1, "{tie}"), box=(0, 130, 0, 376))

    whole = trace(
        "0 40, 40 48, 62 84, 68 124, 74 170, 96 208, 112 250, 108 290, 124 326, 128 366c, 108 352, 96 374c, 78 346, 58 364c, 44 330, 24 340c, 4 310, -16 318c, -34 288, -52 284c, -58 240, -62 180, -66 124, -62 84, -40 48"
    )
    back = light("b") + shape(whole, "url(#toufab)", hair.LINE, 2)
    back += "".join(
        sliver(s, hair.SHADE, 3.6, opacity=0.7)
        for s in (
            [(62, 160), (84, 230), (92, 300), (110, 350)],
            [(46, 180), (62, 250), (72, 310), (88, 356)],
            [(20, 190), (34, 260), (46, 310)],
            [(-30, 190), (-24, 240), (-6, 300)],
            [(-48, 180), (-44, 230), (-36, 276)],
        )
    )
    back += sliver([(66, 160), (90, 214), (102, 262), (104, 300)], "ffffff", 4.5, opacity=0.4)
    front = hair.side_locks(206, 7.5, 2) + hair.fringe_swept()
    return front, flipped(back)


def wish_jar():
    """Each folded star is a wish."""
    out = cord([(-100, 378), (-96, 354), (-82, 341), (-68, 354), (-64, 378)], ACCENT, ACCENT_LINE, 2.2)
    glass = trace("-98 380c, -66 380c, -57 392, -55 426, -62 436, -82 438, -102 436, -109 426, -107 392")
    out += shape(glass, "eaf4ff", "8498c8", 1.9, opacity=0.8)
    for i, (x, y, turn) in enumerate(
        trace("-98 426 10, -82 428 -12, -66 425 20, -91 412 30, -74 412 0, -99 403 -20, -84 398 14, -66 400 -8")
    ):
        out += at(x, y, shape(big_star(9), ("ffe07c", "ff9cb4", "9ce0c8", "a8b4ff")[i % 4], "{main-50}", 1.3), turn)
    out += sliver([(-103, 428), (-105, 406), (-99, 390)], "ffffff", 4.4, opacity=0.85) + shape(
        [(-99, 371, "c"), (-65, 371, "c"), (-67, 384, "c"), (-82, 386), (-97, 384, "c")], "e0b07c", WAFER_LINE, 1.7
    )
    return out + at(-82, 386, bow(0, 0, 0.65, "ff9cb4"))


def wish_card():
    """What she wishes for stands on the other side."""
    card = (
        shape(
            [(-13, 0, "c"), (0, -9, "c"), (13, 0, "c"), (13, 50, "c"), (-13, 50, "c")], "url(#huan)", ACCENT_LINE, 1.9
        )
        + circle(0, -1, 2.6, "ffffff", ACCENT_LINE, 1.2)
        + shape(big_star(8.6), "ffffff", ACCENT_LINE, 1.3).replace("<path", '<path transform="translate(0 15)"')
    )
    return (
        fade("huan", GOLD_LIGHT, ACCENT)
        + at(
            92,
            366,
            card
            + lines([[(-6, 30), (6, 30)], [(-6, 37), (6, 37)], [(-6, 44), (2, 44)]], ACCENT_LINE, 1.5, opacity=0.7),
            -10,
        )
        + cord([(80, 344), (88, 352), (92, 365)], "ffffff", ACCENT_LINE, 1.4, edge=1.6)
    )


# ---------------------------------------------------------------- what they are called

CUTS = {
    "wig": {
        "veils": (veil_hair, "鱼尾双辫 / Veil Tails"),
        "softserve": (soft_serve, "旋风双丸子 / Swirl Buns"),
        "swanhair": (swan_hair, "低盘发 / Low Bun"),
        "flicked": (flicked, "外翘发 / Flipped Hair"),
        "glowbob": (glow_bob, "微光短发 / Glow Bob"),
        "pencilbun": (pencil_bun, "铅笔盘发 / Pencil Bun"),
        "mane": (mane, "鬃毛 / Mane"),
        "merryplaits": (merry_plaits, "俏皮麻花辫 / Merry Braids"),
        "wildcut": (wild_cut, "狼尾短发 / Wild Cut"),
        "starwaves": (starlit_waves, "星光长发 / Long Waves"),
    },
    "head": {
        "fisheyes": (fish_eyes, "泡泡眼帽 / Bubble-Eye Cap"),
        "fallencone": (fallen_cone, "甜筒帽 / Cone Hat"),
        "swancrown": (swan_crown, "羽冠 / Plume Crown"),
        "squarecap": (square_cap, "学士帽 / Cap"),
        "feelers": (feelers, "触角发箍 / Feelers"),
        "seedling": (seedling, "小苗眼镜 / Sprout Glasses"),
        "crownedears": (crowned_ears, "狮耳王冠 / Crown"),
        "picnichat": (picnic_hat, "草莓草帽 / Straw Hat"),
        "toucanhat": (toucan_hat, "巨嘴鸟帽 / Toucan Hat"),
        "fallingstar": (falling_star, "流星冠 / Circlet"),
    },
    "dress": {
        "goldfish": (goldfish, "纱尾裙 / Veil Dress", "short"),
        "icecream": (ice_cream, "甜筒裙 / Cone Dress", "slim"),
        "swan": (swan, "羽翼裙 / Winged Dress", "short"),
        "gradgown": (graduation, "学士服 / Gown", "long"),
        "firefly": (firefly, "微光裙 / Glow Dress", "short"),
        "glasshouse": (glasshouse, "玻璃花房裙 / Glass Dress", "short"),
        "cub": (cub, "连体装 / Romper", "short"),
        "picnic": (picnic, "餐桌裙 / Table Dress", "short"),
        "explorer": (explorer, "探险装 / Outfit", "short"),
        "wishgown": (wish_gown, "流星长裙 / Gown", "long"),
    },
    "shoe": {"fins": (fin_shoes, "鱼尾鞋 / Fin Shoes")},
    "bag": {
        "fishbag": (fish_in_a_bag, "金鱼袋 / Fish Bag"),
        "popsicle": (popsicle, "雪糕包 / Popsicle Bag"),
        "cygnet": (cygnet, "丑小鸭包 / Cygnet Bag"),
        "gradbear": (bear_in_cap, "学士熊 / Bear"),
        "jar": (jar, "微光瓶 / Glow Jar"),
        "vasculum": (vasculum, "标本箱 / Plant Tin"),
        "drumstick": (drumstick, "鸡腿包 / Drumstick"),
        "hamper": (hamper, "野餐篮 / Basket"),
        "canteen": (canteen, "水壶 / Canteen"),
        "wishjar": (wish_jar, "折纸星瓶 / Star Jar"),
    },
    "ring": {
        "bubbles": (bubbles, "泡泡棒 / Bubble Wand"),
        "cone": (cone_in_hand, "甜筒 / Cone"),
        "plumes": (feather_bangle, "羽毛手环 / Feather Bangle"),
        "diploma": (diploma, "证书 / Diploma"),
        "grasswand": (grass_wand, "草叶杖 / Grass Wand"),
        "magnifier": (magnifier, "放大镜 / Magnifier"),
        "yarn": (yarn, "毛线球 / Yarn Ball"),
        "lemonade": (lemonade, "柠檬水 / Lemonade"),
        "map": (treasure_map, "地图 / Map"),
        "wishcard": (wish_card, "心愿签 / Wish Card"),
    },
    "ear": {"bubbles": (ear_bubbles, "泡泡耳坠 / Bubble Earrings")},
    "neck": {"binoculars": (binoculars, "望远镜 / Binoculars")},
}
