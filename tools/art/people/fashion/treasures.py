"""What the flowers of glass, gold, fire and ice call, and the two that are half a beast: phoenix and coral."""
from clothes import *
from extras import CHAIN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, NECK, SOLE, bloom, leaf
from fashion.shapes import poly
from fashion.wonders import *
from hair import LIGHT, back, cap, fringe_airy, fringe_parted, fringe_swept, lock, side_locks
from hair import LINE as HAIR_LINE
from motifs import star
from pen import *


def crystal_rose(x, y, r, turn=0):
    """Petals of cut glass, wound into each other."""
    tones = ("{main-16}", "{main+30}", "{main-34}", "{main+62}", "{main}")
    out = ""
    for ring, (size, spin) in enumerate(((1, 0), (0.78, 30), (0.57, 56), (0.37, 84), (0.19, 108))):
        corners = [
            (math.sin(math.radians(spin + 60 * i)) * r * size, -math.cos(math.radians(spin + 60 * i)) * r * size)
            for i in range(6)
        ]
        out += poly(corners, tones[ring], LINE, 1.7 if ring == 0 else 1.1)
        for i in ((4, 5), (5, 0)):
            out += poly([corners[i[0]], corners[i[1]], (0, 0)], "ffffff", opacity=0.35)
        out += poly([corners[2], corners[3], (0, 0)], "{main-50}", opacity=0.28)
    return at(x, y, out + glint(-r * 0.45, -r * 0.45, r * 0.34), turn)


# ---------------------------------------------------------------- crystal rose


def glass_petal(x, y, wide, high, turn=0, word="main"):
    """A drop of cut glass that hangs from (x, y): light on its left, shade on its right."""
    top, side, low, heart = (-wide * 0.5, 0), (wide, high * 0.56), (0, high), (0, high * 0.36)
    right, left = (-top[0], 0), (-side[0], side[1])
    out = poly([top, right, side, low, left], "{%s+22}" % word, LINE, 1.8)
    for three, tone, dense in (
        ((top, heart, left), "ffffff", 0.75),
        ((left, heart, low), "{%s+55}" % word, 0.9),
        ((right, heart, side), "{%s-6}" % word, 0.8),
        ((side, heart, low), "{%s-26}" % word, 0.75),
    ):
        out += poly(three, tone, opacity=dense)
    return at(x, y, out, turn)


def crystal():
    """A rose turned over, each of its petals cut like a gem."""
    skirt = skirt_defs() + poly(
        trace("-24 262, 24 262, 70 330, 100 460, 104 540, -104 540, -100 460, -70 330"), "{main-20}"
    )
    for y, high, wide, spread, count, lean in trace(
        "424 174 27 93 7 9, 424 186 28 82 6 8, 330 176 28 74 6 12, 330 186 28 56 5 10, 262 150 25 34 5 26, 262 150 25 22 4 17"
    ):
        for i in sorted(range(count), key=lambda i: -abs(2 * i - count + 1)):
            u = 2 * i / (count - 1) - 1
            skirt += glass_petal(
                u * spread,
                y - abs(u) * 6,
                wide,
                high * (1 - 0.06 * abs(u)),
                -u * lean,
                "accent" if (i * 2 + count + y) % 5 == 0 else "main",
            )
    skirt += "".join(
        glint(x, y, r) for x, y, r in trace("-58 392 8, -18 500 7, 44 420 7, -92 540 8, 84 560 7, 12 604 6, 26 330 6")
    )
    top = top_defs() + poly(
        trace("0 218, 20 208, 39 213, 31 243, 25.5 270, -25.5 270, -31 243, -39 213, -20 208"), "url(#q19)", LINE, 2
    )
    top += (
        poly([(-39, 213), (-20, 208), (-24, 244)], "ffffff", opacity=0.6)
        + poly([(20, 208), (39, 213), (16, 246)], "{accent+40}", opacity=0.8)
        + poly([(0, 218), (16, 246), (0, 270)], "{main-22}", opacity=0.6)
    )
    top += (
        poly([(0, 218), (-20, 208), (-24, 244)], "{accent+60}", opacity=0.7)
        + poly([(39, 213), (16, 246), (25.5, 270)], "{main-26}", opacity=0.55)
        + poly([(-24, 244), (0, 218), (0, 270)], "{main+50}", opacity=0.7)
    )
    top += crystal_rose(0, 276, 27)
    shards = "".join(
        poly(points, tone, LINE, 1.6)
        for points, tone in (
            ([(36, 212), (74, 186), (56, 216)], "{accent+35}"),
            ([(36, 206), (58, 178), (54, 208)], "{main+40}"),
            ([(38, 216), (76, 214), (50, 232)], "{main+5}"),
            ([(33, 198), (50, 190), (56, 212), (44, 226), (35, 214)], "url(#q26)"),
        )
    )
    shards += poly([(33, 198), (50, 190), (45, 208)], "ffffff", opacity=0.6)
    glove = along_arm(3, 7, 1.3, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim")
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(glove + poly([(50, 240), (68, 236), (61, 262)], "{accent+30}", ACCENT_LINE, 1.4) + shards)
        ),
    )


def drill(x, y, low, wide, turns=6, lean=0.0):
    """A ringlet, wound like a drill."""
    out, high = "", (low - y) / turns
    for i in range(turns, -1, -1):
        r = wide * (0.82 + 0.18 * math.sin(math.pi * min(1, i / 3))) * (1 - (i / turns) ** 1.7 * 0.86)
        rise, thick = r * 0.5, high * 0.62 * (1 - 0.35 * i / turns)
        coil = shape(
            [
                (-r, rise),
                (-r * 0.55, rise * 0.3 - thick),
                (r * 0.3, -rise * 0.5 - thick * 1.1),
                (r, -rise),
                (r * 0.62, -rise * 0.1 + thick),
                (-r * 0.3, rise * 0.8 + thick),
            ],
            "url(#lock)",
            HAIR_LINE,
            1.8,
        )
        coil += sliver(
            [(-r * 0.78, rise * 0.7 + thick * 0.1), (-r * 0.1, rise * 0.25 + thick * 0.35), (r * 0.72, -rise * 0.5)],
            LIGHT,
            thick * 0.5,
            opacity=0.6,
        )
        out += at(x + lean * i, y + high * i, coil)
    return out


def crystal_hair():
    half = trace("0 40, 40 48, 62 84, 64 120, 56 150, 40 164, 0 166")
    return (
        both_sides(lock([(54, 84, 4), (58, 108, 6), (56, 136, 5), (58, 166, 0.5)]))
        + fringe_parted()
        + both_sides(crystal_rose(66, 82, 10, 15))
    ), (back(half) + both_sides(drill(60, 160, 270, 13, 5) + drill(76, 94, 322, 23, 7, 2.4)))


def crystal_crown():
    out = ""
    for x, y, high, wide, lean, tone in (
        (-42, 58, 34, 9, -16, "{accent+30}"),
        (42, 58, 34, 9, 16, "{accent+30}"),
        (-26, 50, 50, 10, -9, "{main+35}"),
        (26, 50, 50, 10, 9, "{main+35}"),
        (-9, 46, 62, 10, -3, "{accent+50}"),
        (10, 46, 58, 10, 4, "{main+15}"),
    ):
        shard = poly(
            [(-wide, 0), (-wide * 0.9, -high * 0.66), (0, -high), (wide * 0.9, -high * 0.66), (wide, 0)],
            tone,
            LINE,
            1.7,
        )
        shard += poly(
            [(-wide, 0), (-wide * 0.9, -high * 0.66), (0, -high), (-wide * 0.2, -high * 0.6), (-wide * 0.2, 0)],
            "ffffff",
            opacity=0.55,
        )
        out += at(x, y, shard, lean)
    return (
        out + crystal_rose(0, 48, 20, 8) + crystal_rose(-30, 55, 11) + crystal_rose(30, 55, 11, 20) + glint(-10, -8, 7)
    )


def glass_rose():
    out = cord([(84, 410), (80, 352), (76, 284)], "{accent+50}", ACCENT_LINE, 3, 2.4)
    for x, y, turn in ((79, 330, 66), (78, 314, -60)):
        out += at(
            x,
            y,
            poly([(0, 0), (7, -9), (0, -22), (-7, -9)], "{accent+30}", ACCENT_LINE, 1.4)
            + poly([(0, 0), (0, -22), (-7, -9)], "ffffff", opacity=0.6),
            turn,
        )
    return out + crystal_rose(75, 264, 24, 10)


def glass_shoe():
    out = shape(SOLE, "{accent+62}", ACCENT_LINE, 1.8) + poly(
        [(9.6, 592), (18.4, 590), (19.6, 599), (14.6, 605.5), (9.4, 600)], "ffe3d4", ACCENT_LINE, 1.2
    )
    return (
        out
        + poly([(7.4, 602), (14.6, 606), (11, 613)], "ffffff", opacity=0.8)
        + poly([(14.6, 606), (22.4, 604), (18, 614)], "{accent}", opacity=0.5)
        + crystal_rose(14.4, 606, 5.4, 10)
        + glint(19, 592, 3.6)
    )


def gem_drops():
    out = CHAIN
    for t, size in ((0.14, 0.7), (0.32, 0.85), (0.5, 1.2), (0.68, 0.85), (0.86, 0.7)):
        (x, y), _ = along(NECK, t)
        out += at(
            x,
            y,
            poly([(0, 0), (4, 5), (0, 12), (-4, 5)], "{accent+30}", ACCENT_LINE, 1.2)
            + poly([(0, 0), (0, 12), (-4, 5)], "ffffff", opacity=0.65),
            0,
            size,
        )
    return out


def glass_heart():
    """Cut so that it cannot break."""
    rim = trace("-82 386, -70 374, -56 376, -52 392, -60 408, -82 428, -104 408, -112 392, -108 376, -94 374")
    out = bead_handle() + poly(rim, "{accent+30}", ACCENT_LINE, 2)
    for i, tone in enumerate(
        (
            "{accent+10}",
            "{accent-6}",
            "{accent-14}",
            "{accent-20}",
            "{accent-8}",
            "{accent+24}",
            "{accent+52}",
            "{accent+70}",
            "ffffff",
            "{accent+40}",
        )
    ):
        out += poly([rim[i], rim[(i + 1) % 10], (-82, 398)], tone, opacity=0.85)
    table = [(-82, 392), (-72, 386), (-64, 392), (-82, 412), (-100, 392), (-92, 386)]
    return out + poly(table, "{accent+58}", "ffffff", 1.2) + glint(-98, 384, 6)


def cut_rose():
    out = ""
    for size, spin, tone in (
        (7.6, 0, "{accent}"),
        (5.7, 30, "{accent+45}"),
        (3.9, 56, "{accent-20}"),
        (2, 84, "{accent+60}"),
    ):
        out += poly(
            [
                (math.sin(math.radians(spin + 60 * i)) * size, -math.cos(math.radians(spin + 60 * i)) * size)
                for i in range(6)
            ],
            tone,
            ACCENT_LINE,
            0.9,
        )
    return out


# ---------------------------------------------------------------- golden lily


def great_lily(x, y, r):
    """Six petals that bend back at their tips, wide open."""
    out = ""
    for turn, tone in ((50, "a"), (-50, "a"), (130, "a"), (-130, "a"), (90, "b"), (-90, "b")):
        wide = 0.17 if tone == "a" else 0.2
        petal = [
            (0, 0, "c"),
            (r * wide * 0.6, -r * 0.24),
            (r * wide, -r * 0.56),
            (r * wide * 0.62, -r * 0.82),
            (0, -r, "c"),
        ]
        inside = (
            shape(both(petal), "url(#q30%s)" % tone, GOLD_LINE, 2.1)
            + sliver([(0, -r * 0.2), (0, -r * 0.6), (0, -r * 0.95)], "d9902c", r * 0.045, opacity=0.7)
            + sliver(
                [(-r * wide * 0.5, -r * 0.4), (-r * wide * 0.66, -r * 0.6), (-r * wide * 0.36, -r * 0.8)],
                "ffffff",
                r * 0.05,
                opacity=0.7,
            )
        )
        inside += "".join(
            ellipse(r * a, -r * b, 1.8, 2.6, "{accent-24}", opacity=0.7)
            for a, b in ((0.1, 0.42), (-0.09, 0.48), (0.13, 0.56), (-0.1, 0.64), (0.08, 0.68))
        )
        out += at(0, 0, inside, turn, 1 if tone == "b" else 1.1)
    for turn in (70, -70, 110, -110):
        a = math.radians(turn)
        tip = (math.sin(a) * r * 0.86, -math.cos(a) * r * 0.86)
        out += cord([(0, 0), lerp((0, 0), tip, 0.5), tip], "d6e88a", "7a9a4a", 1.4, 1.6) + at(
            *tip, ellipse(0, 0, 3.6, 8, "e07a34", "96481c", 1.4), turn + 70
        )
    return at(x, y, out)


def golden_lily():
    """The gown is a lily that hangs from her waist, its tips rolled up; another one opens behind her."""
    skirt = skirt_defs() + fade("q24d", (0, "{accent+10}"), (1, "{main-10}"))
    behind = trace("0 262c, 20 262c, 50 400, 84 520, 66 600c, 36 570, 14 480")
    skirt += both_sides(
        shape(behind, "url(#q24d)", "{accent-50}", 2)
        + sliver([(30, 400), (52, 500), (64, 588)], "{accent-45}", 4, opacity=0.6)
    )
    for x, low in ((-40, 594), (-14, 608), (14, 608), (40, 594)):
        skirt += cord([(x * 0.4, 500), (x * 0.8, 560), (x, low)], "cfe08a", "4f7f3e", 1.6, 1.6)
        skirt += at(x, low, ellipse(0, 0, 7, 3.4, "e07a34", "96481c", 1.4), x / 2)
    side = trace(
        "4 262c, 24.5 262c, 44 312, 62 390, 80 462, 104 516, 135 528c, 126 556, 102 576, 72 570, 48 530, 26 440, 10 340"
    )
    rolled = trace("72 430, 84 470, 104 516, 135 528c, 112 536, 90 520, 76 480")
    petal = (
        shape(side, "url(#q24)", LINE, 2)
        + shape(rolled, "{accent+14}", LINE, 1.5)
        + sliver([(22, 280), (52, 430), (112, 552)], "{main-38}", 5, opacity=0.75)
    )
    petal += "".join(
        ellipse(x, y, 1.8, 2.6, "{accent-24}", opacity=0.75)
        for x, y in trace("54 470, 64 500, 72 484, 80 530, 62 524, 92 544, 46 440, 78 552")
    )
    skirt += both_sides(petal) + sliver([(-30, 300), (-48, 390), (-62, 448)], "fffbe0", 6, opacity=0.7)
    front = [(0, 262), (14, 262, "c"), (34, 350), (46, 450), (36, 540), (0, 598, "c")]
    skirt += (
        shape(both(front), "url(#q24)", LINE, 2)
        + sliver([(0, 280), (1, 440), (0, 586)], "{main-38}", 6, opacity=0.75)
        + sliver([(-18, 320), (-34, 440), (-24, 530)], "fffbe0", 7, opacity=0.7)
    )
    skirt += "".join(
        ellipse(x, y, 1.9, 2.8, "{accent-24}", opacity=0.75)
        for x, y in trace("14 450, -12 464, 22 480, 10 496, -20 496, 16 524, -10 528, 28 448, -8 556")
    )
    neck = [(0, 220), (10, 210), (18, 199), (23, 189, "c")] + SHOULDER
    top = top_defs() + bodice(neck) + darts()
    blade = [(0, 0, "c"), (8, 12), (7, 28), (0, 42, "c"), (-7, 28), (-8, 12)]
    for turn in (-58, 58, -30, 30, 0):
        top += at(
            turn * 0.26,
            262,
            shape(blade, "url(#q19b)", ACCENT_LINE, 1.6) + sliver([(0, 6), (0, 34)], "{accent+60}", 2.4),
            -turn * 0.9,
        )
    top += shape(both([(0, 259), (25.6, 256.5, "c"), (26.3, 266, "c"), (0, 270)]), "fff3c4", GOLD_LINE, 1.6) + cord(
        trace("23 190, 17 200, 9 211, 0 221, -9 211, -17 200, -23 190"), "fff3c4", GOLD_LINE, 2.6, 2
    )
    petal = trace("32 194c, 52 184, 76 192, 96 214c, 76 214, 60 222, 42 222")
    low = [(36, 202, "c"), (52, 212), (64, 236), (66, 262, "c"), (50, 250), (40, 228)]
    sleeves = along_arm(3, 7, 1.4, "url(#q26t)", GOLD_LINE, shoulder=False, tone="trim")
    sleeves += (
        shape(low, "url(#q26b)", ACCENT_LINE, 1.8)
        + shape(petal, "url(#q26)", LINE, 1.9)
        + sliver([(40, 202), (64, 202), (88, 212)], "{main-38}", 3.4, opacity=0.7)
        + sliver([(48, 192), (66, 191), (80, 200)], "fffbe0", 4, opacity=0.7)
    )
    light = fade("q30a", "ffdf7c", "f0ac3c") + fade("q30b", "fff0b0", GOLD, "f2b44a") + great_lily(0, 258, 137)
    return skirt, top, sleeve_defs() + both_sides(sleeves), light


def golden_hair():
    """Waves down her back."""
    half = trace(
        "0 40, 40 48, 63 84, 67 122, 62 160, 68 196, 62 232, 70 266, 64 300, 70 330c, 50 318, 36 336c, 18 320, 0 334"
    )
    strands = [
        [(54, 170), (58, 220), (58, 270), (62, 316)],
        [(36, 180), (40, 240), (38, 290), (38, 326)],
        [(14, 200), (16, 260), (18, 312)],
    ]
    front = (
        side_locks(178, 8)
        + both_sides(lock([(56, 100, 2), (61, 126, 7), (58, 156, 8), (52, 184, 7), (58, 212, 5), (54, 234, 0.5)]))
        + fringe_parted()
    )
    return front, back(half, strands) + both_sides(sliver([(60, 180), (64, 220), (60, 260)], LIGHT, 5, opacity=0.6))


def golden_crown():
    """A lily in full bloom on her head."""
    out = fade("toushi", "fffbe0", GOLD, "f0a93c")
    blade = [(0, 0, "c"), (10, -14), (11, -32), (0, -54, "c"), (-11, -32), (-10, -14)]
    for turn, size in ((-84, 0.98), (84, 0.98), (-52, 1), (52, 1), (-20, 1.06), (20, 1.06)):
        out += at(
            0,
            48,
            shape(blade, "url(#toushi)", GOLD_LINE, 1.9)
            + sliver([(0, -6), (0, -48)], "d9902c", 3.4, opacity=0.8)
            + sliver([(-5, -16), (-6, -32), (-2, -44)], "ffffff", 3, opacity=0.8),
            turn,
            size,
        )
    for x, y in ((-26, 16), (-9, 4), (9, 4), (26, 16)):
        out += stroke([(0, 46), (x * 0.7, (y + 46) / 2 - 4), (x, y)], "7a9a4a", 2) + at(
            x, y, ellipse(0, 0, 5, 2.4, "e07a34", "96481c", 1.1), x
        )
    return out + circle(0, 47, 6, "d6e88a", "7a9a4a", 1.4)


def lily_stalk():
    line = [(84, 414), (82, 352), (88, 300)]
    out = cord(line, "a9cf6e", "4f7f3e", 2.8) + leaf(83, 380, 60, 1.5) + leaf(84, 330, -62, 1.6)
    blade = [(0, 0, "c"), (7, -12), (7.6, -26), (0, -42, "c"), (-7.6, -26), (-7, -12)]
    for turn in (-62, 62, -32, 32, 0):
        out += at(
            88,
            302,
            shape(blade, GOLD if abs(turn) != 32 else "ffe9a0", GOLD_LINE, 1.7)
            + sliver([(0, -6), (0, -36)], "d9902c", 2.4, opacity=0.7),
            turn,
        )
    return out + "".join(
        stroke([(88, 300), (x, y)], "7a9a4a", 1.4) + ellipse(x, y, 3.6, 1.9, "e07a34", "96481c", 1)
        for x, y in ((80, 274), (88, 268), (96, 274))
    )


def sun_collar():
    """Beaten gold, as wide as her shoulders allow."""
    wide = [(12, 181, "c"), (22, 187), (20, 199), (11, 209), (0, 214)]
    out = shape(wide + mirror(wide)[1:] + [(-12, 181, "c"), (-8, 192), (0, 196), (8, 192)], GOLD, GOLD_LINE, 1.7)
    out += stroke([(-17, 186), (-14, 196), (0, 205), (14, 196), (17, 186)], GOLD_LIGHT, 1.6)
    return (
        out
        + "".join(
            circle(x, y, 2.4, ACCENT, ACCENT_LINE, 1) for x, y in ((-15, 195), (15, 195), (-8.4, 202), (8.4, 202))
        )
        + shape([(0, 200, "c"), (4.4, 206), (0, 214, "c"), (-4.4, 206)], MAIN, LINE, 1.3)
    )


def honey_pot():
    """The bees knew the way to the lily."""
    out = cord([(-104, 384), (-98, 352), (-82, 339), (-66, 352), (-60, 384)], GOLD_LIGHT, GOLD_LINE, 2.4, 2)
    out += shape(
        trace("-98 378c, -66 378c, -55 392, -56 412, -68 423, -96 423, -108 412, -109 392"), "f7b23e", "9a5f1c", 2
    ) + sliver([(-102, 408), (-103, 396), (-96, 386)], "fff3c4", 5, opacity=0.8)
    drip = trace(
        "-102 374c, -62 374c, -60 384, -64 390, -69 384c, -73 398, -78 399, -80 386c, -86 392, -90 386c, -94 396, -99 394, -104 384"
    )
    out += shape(drip, "ffe07a", "b07a2c", 1.7)
    bee = (
        ellipse(0, 0, 7, 5, "ffd24c", "6a4a2c", 1.4)
        + stroke([(-1.6, -4), (-1.6, 4)], "6a4a2c", 1.8)
        + stroke([(2.4, -4), (2.4, 4)], "6a4a2c", 1.8)
        + ellipse(-1, -6.4, 3.4, 4, "ffffff", "8fa0b8", 1)
        + ellipse(4, -6, 2.8, 3.6, "ffffff", "8fa0b8", 1)
        + circle(-5, -1, 0.9, "6a4a2c")
    )
    return out + at(-58, 372, bee, -14) + bloom(-82, 409, 1.25)


# ---------------------------------------------------------------- fire lotus

FLAME, FLAME_LINE = ("e9502e", "ff9038", "ffcf4c"), ("a82f2a", "cf5a22", "d98a24")


def flames(spines, name):
    """Tongues of fire, each with a lighter one inside; (spine, 0 red, 1 orange, 2 yellow)."""
    return "".join(
        tongue(spine, "url(#%s%d)" % (name, tone), FLAME_LINE[tone], "fff0b0" if tone else "ff9a5c")
        for spine, tone in spines
    )


def flame_defs(name):
    return (
        fade(name + "0", FLAME[0], "f5762f", "ffb03c")
        + fade(name + "1", FLAME[1], "ffb844", "ffe27a")
        + fade(name + "2", FLAME[2], "ffe884", "fff6c4")
    )


def fire_petal(length, wide, fill, line=FLAME_LINE[0]):
    """Stands on (0, 0)."""
    half = [
        (0, 0, "c"),
        (wide * 0.7, -length * 0.18),
        (wide, -length * 0.48),
        (wide * 0.6, -length * 0.8),
        (0, -length, "c"),
    ]
    return (
        shape(both(half), fill, line, 1.9)
        + sliver([(0, -length * 0.1), (0, -length * 0.5), (0, -length * 0.9)], "fff0b0", wide * 0.16, opacity=0.8)
        + both_sides(
            sliver(
                [(wide * 0.3, -length * 0.12), (wide * 0.52, -length * 0.46), (wide * 0.26, -length * 0.8)],
                "d9502c",
                2.2,
                opacity=0.55,
            )
        )
        + sliver(
            [(-wide * 0.62, -length * 0.26), (-wide * 0.78, -length * 0.5), (-wide * 0.44, -length * 0.78)],
            "fff6d4",
            wide * 0.16,
            opacity=0.7,
        )
    )


def fire_lotus():
    """She stands in a lotus, and the lotus burns."""
    fire = flame_defs("q30")
    side = [
        ([(66, 600, 30), (104, 540, 25), (112, 470, 18), (96, 410, 12), (118, 350, 0.5)], 0),
        ([(50, 600, 34), (84, 500, 30), (92, 400, 20), (70, 320, 14), (92, 246, 8), (84, 196, 0.5)], 0),
        ([(30, 600, 30), (58, 480, 30), (66, 370, 20), (50, 290, 10), (62, 228, 0.5)], 1),
        ([(78, 596, 20), (96, 540, 17), (96, 490, 10), (106, 446, 0.5)], 1),
        ([(40, 600, 24), (62, 500, 20), (66, 430, 12), (76, 376, 0.5)], 2),
    ]
    fire += both_sides(flames(side, "q30"))
    for x, y, r in ((104, 300, 5), (124, 420, 4), (72, 170, 4), (112, 226, 3.4)):
        fire += both_sides(
            tongue(
                [(x, y + r * 2, r), (x + 1, y, r * 0.9), (x - 1, y - r * 2.4, 0.4)], "ffcf4c", FLAME_LINE[2], width=1.2
            )
        )
    skirt = (
        skirt_defs()
        + fade("q24p", (0, "f2492f"), (0.45, "ff8f3c"), (1, "ffdc70"))
        + fade("q24o", (0, "d8383c"), (0.5, "f2653a"), (1, "ffb850"))
        + flame_defs("q24f")
    )
    for turn, size in ((-74, 0.96), (74, 0.96), (-50, 1.08), (50, 1.08), (-22, 1.16), (22, 1.16)):
        skirt += at(turn * 0.1, 596, fire_petal(126, 30, "url(#q24o)"), turn, size)
    cloth = Cloth(trace("262 24.5, 284 31, 312 38.5, 360 38, 430 37, 500 44, 590 62"), 8)
    skirt += shape(cloth.outline(4, 3), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.2, 0.3, 0.75), width=5)
    licks = [
        ([(-30, 590, 14), (-34, 500, 12), (-22, 430, 8), (-30, 370, 0.5)], 0),
        ([(30, 590, 14), (34, 510, 12), (20, 440, 8), (30, 384, 0.5)], 0),
        ([(0, 590, 16), (-4, 500, 14), (8, 420, 9), (-2, 340, 0.5)], 1),
        ([(-18, 590, 10), (-18, 530, 9), (-12, 490, 5), (-18, 452, 0.5)], 2),
        ([(18, 590, 10), (18, 536, 9), (12, 498, 5), (18, 466, 0.5)], 2),
    ]
    skirt += flames(licks, "q24f")
    for turn, size in ((-66, 0.88), (66, 0.88), (-36, 0.88), (36, 0.88), (0, 0.86)):
        skirt += at(turn * 0.3, 613 - abs(turn) * 0.22, fire_petal(116, 30, "url(#q24p)"), turn, size)
    neck = [(0, 218), (7, 211), (18, 207), (33, 211), (38.5, 216, "c")]
    top = top_defs() + bodice(neck) + darts()
    edge = trace("38 214, 33 210, 18 206, 7 210, 0 217, -7 210, -18 206, -33 210, -38 214")
    top += cord(edge, GOLD, GOLD_LINE, 3, 2) + both_sides(
        cord([(30, 210), (25, 196), (15, 184)], GOLD, GOLD_LINE, 2, 1.6)
    )
    for turn in (-56, 56, -28, 28, 0):
        top += at(turn * 0.4, 274 - abs(turn) * 0.06, fire_petal(28, 8.5, "ff9a3c"), turn * 0.75)
    top += shape(both([(0, 266), (25.4, 263, "c"), (26.6, 272, "c"), (0, 277)]), GOLD, GOLD_LINE, 1.6)
    sleeves = at(34, 212, fire_petal(46, 13, "{main+10}"), 76) + at(34, 210, fire_petal(38, 12, "ff9a3c"), 46)
    sleeves += along_arm(3, 7, 1.5, "url(#q26)", LINE, shoulder=False) + flames(
        [
            ([(50, 258, 5), (47, 240, 5), (52, 222, 0.5)], 1),
            ([(58, 258, 5), (62, 238, 5), (57, 216, 0.5)], 0),
            ([(54, 260, 4), (54, 246, 4), (55, 234, 0.5)], 2),
        ],
        "q26f",
    )
    band = [(46.6, 260), (55, 264), (64.5, 257)]
    sleeves += cord(band, GOLD, GOLD_LINE, 3.2)
    return skirt, top, sleeve_defs() + flame_defs("q26f") + both_sides(sleeves), fire


def fire_hair():
    """It burns upwards and away."""
    burn = fade("toufafire", (0, "ffd76a"), (0.3, "ff9a48"), (0.7, "{hair}"), (1, "{hair-14}"))
    tongues = (
        [(40, 120, 20), (84, 104, 24), (108, 62, 16), (96, 30, 8), (112, 8, 0.5)],
        [(44, 130, 18), (94, 132, 20), (119, 100, 11), (114, 76, 6), (127, 52, 0.5)],
        [(20, 90, 20), (54, 50, 22), (70, 28, 12), (62, 18, 5), (72, 8, 0.5)],
        [(44, 140, 16), (86, 164, 19), (114, 154, 12), (116, 134, 6), (126, 118, 0.5)],
        [(40, 150, 16), (74, 190, 16), (104, 196, 10), (112, 184, 5), (126, 176, 0.5)],
    )
    out = "".join(tongue(t, "url(#toufafire)", HAIR_LINE, "ffe9a0", 2) for t in tongues)
    half = trace("0 40, 40 48, 62 84, 64 120, 56 152, 40 170, 0 172")
    locks = both_sides(lock([(54, 84, 4), (59, 110, 8), (56, 138, 7), (64, 166, 5), (56, 186, 0.5)]))
    return locks + fringe_airy(), burn + both_sides(out) + back(half)


def fire_crown():
    out = fade("toushi", "fff0b0", GOLD, "f2903a") + flame_defs("toushif")
    out += flames(
        [
            ([(0, 40, 12), (-3, 16, 12), (5, -6, 6), (-1, -28, 0.5)], 0),
            ([(0, 40, 8), (-1, 22, 8), (3, 6, 4), (0, -10, 0.5)], 2),
        ],
        "toushif",
    )
    for turn, size in ((-76, 0.9), (76, 0.9), (-44, 1), (44, 1), (-16, 0.86), (16, 0.86)):
        out += at(turn * 0.1, 50, fire_petal(38, 10.5, "url(#toushi)", GOLD_LINE), turn, size)
    drop = [(0, 52, "c"), (5, 60), (0, 66), (-5, 60)]
    return (
        out
        + both_sides(cord([(10, 48), (34, 52), (54, 74)], GOLD, GOLD_LINE, 1.8, 1.6))
        + shape(drop, "f2492f", FLAME_LINE[0], 1.4)
        + circle(-1.4, 59, 1.4, "ffffff")
    )


def lotus_lamp():
    out = flame_defs("huan") + cord([(80, 352), (90, 330), (92, 318)], GOLD, GOLD_LINE, 2.4)
    out += flames(
        [
            ([(92, 306, 13), (88, 284, 12), (98, 264, 7), (90, 240, 0.5)], 0),
            ([(92, 306, 8), (90, 290, 8), (95, 276, 4), (91, 262, 0.5)], 2),
        ],
        "huan",
    )
    for turn in (-74, 74, -42, 42, 0):
        out += at(92, 320, fire_petal(34, 9.5, "ff9a3c" if turn else "ffc45c"), turn, 0.95 if turn else 0.8)
    return (
        out
        + stroke([(92, 322), (92, 340)], GOLD_LINE, 1.2)
        + shape([(92, 338, "c"), (95.6, 346), (95, 360, "c"), (89, 360, "c"), (88.4, 346)], ACCENT, ACCENT_LINE, 1.3)
    )


def ember_pot():
    """Coals from the first hearth; they never go out."""
    out = flame_defs("bao") + cord(
        [(-104, 394), (-98, 354), (-82, 339), (-66, 354), (-60, 394)], GOLD, GOLD_LINE, 2.6, 2
    )
    out += flames(
        [
            ([(-92, 396, 9), (-95, 384, 8), (-89, 374, 4), (-93, 362, 0.5)], 0),
            ([(-71, 396, 9), (-69, 384, 8), (-75, 374, 4), (-70, 364, 0.5)], 0),
            ([(-82, 398, 9), (-84, 384, 8), (-79, 372, 4), (-82, 354, 0.5)], 1),
        ],
        "bao",
    )
    out += shape(trace("-110 392c, -82 397, -54 392c, -58 412, -72 422, -92 422, -106 412"), MAIN, LINE, 2) + cord(
        [(-108, 395), (-82, 400), (-56, 395)], GOLD, GOLD_LINE, 2.8
    )
    return (
        out
        + stroke([(-98, 420), (-102, 430)], GOLD_LINE, 4)
        + stroke([(-66, 420), (-62, 430)], GOLD_LINE, 4)
        + "".join(at(-82, 417, fire_petal(14, 4.4, "ffb844", FLAME_LINE[1]), t) for t in (-56, 56, -28, 28, 0))
    )


# ---------------------------------------------------------------- ice orchid


def orchid(x, y, r, turn=0, petal="{trim}", line=ACCENT_LINE, lip="{bloom|{accent}}"):
    """A moth orchid: three narrow leaves behind, two wide ones before them, a small lip."""
    narrow = [
        (0, 0, "c"),
        (r * 0.3, -r * 0.4),
        (r * 0.28, -r * 0.8),
        (0, -r, "c"),
        (-r * 0.28, -r * 0.8),
        (-r * 0.3, -r * 0.4),
    ]
    wide = [
        (0, 0, "c"),
        (r * 0.3, -r * 0.52),
        (r * 0.78, -r * 0.62),
        (r * 1.04, -r * 0.2),
        (r * 0.82, r * 0.24),
        (r * 0.36, r * 0.24),
    ]
    out = "".join(at(0, 0, shape(narrow, petal, line, 1.6), t) for t in (0, 132, -132))
    out += both_sides(
        shape(wide, petal, line, 1.6)
        + sliver(
            [(r * 0.16, -r * 0.08), (r * 0.5, -r * 0.24), (r * 0.9, -r * 0.26)], "{accent+30}", r * 0.09, opacity=0.8
        )
        + sliver([(r * 0.14, 0), (r * 0.46, r * 0.04), (r * 0.78, 0)], "{accent+30}", r * 0.08, opacity=0.8)
    )
    tongue_ = [
        (0, -r * 0.12, "c"),
        (r * 0.2, r * 0.08),
        (r * 0.26, r * 0.3, "c"),
        (r * 0.08, r * 0.3),
        (0, r * 0.52, "c"),
        (-r * 0.08, r * 0.3),
        (-r * 0.26, r * 0.3, "c"),
        (-r * 0.2, r * 0.08),
    ]
    return at(x, y, out + shape(tongue_, lip, line, 1.3) + circle(0, -r * 0.06, r * 0.1, "fff0a8", "c9a55a", 0.9), turn)


def icicles(line, sizes, fill="url(#q24i)", edge=ACCENT_LINE):
    """They hang along a line which runs from right to left."""
    out = ""
    for i, size in enumerate(sizes):
        (a, _), (b, _) = along(line, i / len(sizes)), along(line, (i + 1) / len(sizes))
        low = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + size)
        out += shape(
            [
                (a[0], a[1] - 3, "c"),
                lerp(a, low, 0.5)[:1] + (lerp(a, low, 0.5)[1] + size * 0.04,),
                low + ("c",),
                lerp(b, low, 0.5),
                (b[0], b[1] - 3, "c"),
            ],
            fill,
            edge,
            1.5,
        )
        out += sliver([(b[0] + 2, b[1]), lerp(b, low, 0.5), (low[0], low[1] - 4)], "ffffff", 2.4, opacity=0.9)
    return out


def ice_orchid():
    """A frozen moth orchid unfolds behind her; its dew has turned to icicles."""
    ice = fade("q30", (0, "{trim}"), (0.5, "{main+35}"), (1, "{accent+10}"))
    long_ = trace("8 250c, 44 330, 70 440, 74 540, 52 612c, 26 540, 10 440, 0 340")
    ice += both_sides(
        shape(long_, "url(#q30)", ACCENT_LINE, 2, opacity=0.95)
        + sliver([(14, 290), (38, 430), (52, 596)], ACCENT, 4, opacity=0.6)
    )
    wide = trace("8 238c, 36 172, 84 142, 124 162, 137 214, 126 276, 92 318, 50 314, 20 282")
    wing = shape(wide, "url(#q30)", ACCENT_LINE, 2.1)
    for points in (
        [(24, 236), (70, 190), (112, 172)],
        [(26, 244), (80, 222), (130, 214)],
        [(28, 254), (80, 260), (122, 264)],
        [(28, 264), (64, 288), (92, 306)],
    ):
        wing += sliver(points, "{bloom|{accent}}", 3.6, opacity=0.6)
    ice += both_sides(wing + glint(104, 186, 8) + glint(116, 248, 6)) + sliver(
        [(-60, 158), (-96, 152), (-124, 184)], "ffffff", 7, opacity=0.85
    )
    ice += both_sides(icicles([(126, 276), (112, 300), (92, 317), (66, 317)], (44, 62, 40, 54), "url(#q30)"))
    skirt = skirt_defs() + fade("q24i", (0, "{main+40}"), (0.5, "{main+70}"), (1, "ffffff"))
    cloth = Cloth([(262, 24.5), (284, 36), (312, 48), (350, 58), (388, 64)], 8)
    hem = cloth.hem(0, 0, 0.98)
    skirt += icicles(hem, (40, 66, 48, 84, 56, 96, 54, 78, 46, 62, 36))
    skirt += shape(cloth.outline(), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.25, 0.3, 0.75), width=5)
    frost = cloth.hem(0, 0, 0.86)
    skirt += (
        icicles(frost, (14, 24, 16, 28, 18, 30, 16, 24, 12), "{trim}", TRIM_LINE)
        + cloth.band(0.84, 0.9, "{trim}", None)
        + "".join(glint(x, y, r) for x, y, r in ((-26, 306, 5), (24, 326, 4), (4, 296, 3.4), (-40, 340, 4)))
    )
    over = trace("0 262, 24 262c, 46 290, 54 326c, 30 322, 12 304, 0 286c")
    skirt += both_sides(
        shape(over[1:], "{trim}", ACCENT_LINE, 1.8, opacity=0.92)
        + sliver([(14, 272), (32, 296), (50, 320)], ACCENT, 3, opacity=0.6)
    )
    neck = trace("0 218, 6 208, 12 196, 11 182c, 17.5 184c, 28 200, 34 210, 38.5 216c")
    top = top_defs() + bodice(neck) + darts() + cord([(-12, 181), (0, 186), (12, 181)], "{trim}", ACCENT_LINE, 3.8)
    top += sash(high=8, y=262) + orchid(0, 262, 22)
    sleeves = (
        along_arm(2, 7, 1.3, "url(#q26t)", ACCENT_LINE, shoulder=False, tone="accent")
        + icicles([(60, 240), (50, 244), (39, 240)], (14, 20, 13), "{trim}")
        + cord([(60, 239), (50, 243), (39, 239)], ACCENT, ACCENT_LINE, 2.6, 2)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), ice


def ice_hair():
    """Short behind, long and sharp in front."""
    half = trace("0 40, 42 48, 66 84, 72 112, 70 136, 60 158c, 52 146, 40 162c, 30 150, 14 164c, 0 152")
    blades_ = both_sides(
        lock([(56, 78, 5), (65, 106, 10), (66, 138, 12), (66, 170, 9), (74, 214, 0.5)])
        + lock([(54, 84, 4), (57, 110, 7), (56, 140, 7), (54, 166, 5), (58, 192, 0.5)])
    )
    edge = trace(
        "58 112c, 52 88c, 42 102c, 36 84c, 26 99c, 19 82c, 8 101c, 0 82c, -10 100c, -19 82c, -28 99c, -36 84c, -43 102c, -52 88c, -58 112c"
    )
    strands_ = [[(x, 86), (x * 0.85, 64), (x * 0.3, 42)] for x in (-52, -36, -19, 0, 19, 36, 52)]
    return blades_ + cap(edge, strands_), back(half, [[(62, 110), (60, 136), (50, 150)]])


def orchid_cloche():
    """One that is never to melt."""
    out = fade("huan", (0, "ffffff", 0.75), (0.6, "{main+30}", 0.55), (1, "{accent+40}", 0.7))
    out += stroke([(92, 322), (90, 300), (94, 284)], "4f7f8a", 3) + orchid(94, 284, 15, 6) + orchid(86, 304, 9, -20)
    glass = trace("68 322c, 67 284, 76 262, 92 256, 108 262, 117 284, 116 322c")
    out += (
        shape(glass, "url(#huan)", ACCENT_LINE, 1.9)
        + sliver([(74, 310), (74, 286), (82, 268)], "ffffff", 5, opacity=0.9)
        + circle(92, 253, 4, GOLD, GOLD_LINE, 1.3)
    )
    out += shape(
        [(62, 321, "c"), (122, 321, "c"), (117, 331), (92, 334), (67, 331)], "{accent}", ACCENT_LINE, 1.8
    ) + stroke([(66, 325), (92, 327), (118, 325)], "{accent+55}", 1.6)
    return at(9, 15, out)


def orchid_spray():
    """A spray of orchids bows over her head; its buds have frozen."""
    stem = trace("-56 78, -50 40, -22 10, 18 2, 56 12, 80 40, 86 70")
    ice = fade("toushi", "ffffff", "{main+50}", "{accent+25}")
    out = ice + cord(stem, "a9d8d0", "4f7f8a", 2, 2)
    for t, high in ((0.5, 26), (0.6, 34), (0.7, 26), (0.8, 30), (0.9, 22), (0.99, 26)):
        (x, y), _ = along(stem, t)
        out += shape(
            [
                (x - 3.4, y, "c"),
                (x + 3.4, y, "c"),
                (x + 1.4, y + high * 0.5),
                (x, y + high, "c"),
                (x - 1.4, y + high * 0.5),
            ],
            "url(#toushi)",
            ACCENT_LINE,
            1.3,
        )
    for t, r, turn in ((0.97, 6, 60), (0.88, 9, 50), (0.76, 12, 36), (0.62, 15, 22), (0.45, 18, 6)):
        (x, y), _ = along(stem, t)
        out += orchid(x, y, r, turn)
    leaf_ = [(0, 0, "c"), (10, -10), (12, -26), (4, -40, "c"), (-4, -24), (-6, -10)]
    out += at(-54, 72, shape(leaf_, "a9d8d0", "4f7f8a", 1.6), -60) + at(
        -52, 70, shape(leaf_, "a9d8d0", "4f7f8a", 1.6), -104, 0.9
    )
    return out + orchid(-36, 44, 24, -16) + orchid(-54, 70, 14, -40) + glint(-48, 32, 6)


def ear_icicles():
    x, y = EAR
    return HOOK + "".join(
        shape([(a - 2.2, y + 3, "c"), (a + 2.2, y + 3, "c"), (a, y + low, "c")], "{main+50}", ACCENT_LINE, 1.2)
        for a, low in ((x - 4, 15), (x + 4, 13), (x, 23))
    )


# ---------------------------------------------------------------- phoenix

RUBY, RUBY_LINE = "e63a50", "8c1f38"


def flame(size):
    """It burns towards the right, three times as long as wide."""
    outer = trace(
        "-1 0, -0.6 -0.86, 0.3 -1.04, 1.1 -0.62, 1.9 -0.42, 3 -0.8c, 2.5 0.1, 1.8 0.36, 1.9 1.1c, 1.2 0.86, 0.3 1.04, -0.6 0.84"
    )
    inner = [(-0.55, 0.04), (-0.1, -0.5), (0.6, -0.4), (1.8, -0.2, "c"), (1, 0.34), (0.2, 0.56)]
    return shape(moved(outer, 0, 0, 0, size), "{accent+4}", "{main-30}", 1.5) + shape(
        moved(inner, 0, 0, 0, size), "fff6cc"
    )


def plume(line, wide, fire, fill="url(#q30f)", edge=LINE):
    """A tail feather along a line, on fire at its end."""
    root = 1 - 2.9 * fire / length_of(line)
    spine = []
    for t, far in ((0, 0.3), (0.35, 0.5), (0.7, 0.62), (1, 0.6)):
        (x, y), turn = along(line, t * root)
        spine.append((x, y, wide * far))
    return (
        tongue(spine + [along(line, root + 0.02)[0] + (0.1,)], fill, edge, None, 1.8)
        + stroke([p[:2] for p in spine], "{accent+30}", 1.8)
        + at(*along(line, root)[0], flame(fire), turn)
    )


def wing_row(root, tips, wide, fill, line):
    """Feathers from one bow of roots to their tips."""
    out = shafts = ""
    for (a, b), (x, y) in zip(root, tips):
        dx, dy = x - a, y - b
        out += tongue(
            [
                (a, b, wide * 0.5),
                (a + dx * 0.5, b + dy * 0.5 - 3, wide),
                (a + dx * 0.82, b + dy * 0.82 - 2, wide * 0.86),
                (x, y, 0.5),
            ],
            fill,
            line,
            None,
            1.7,
        )
        shafts += "M%s %sL%s %s" % (n(a + dx * 0.4), n(b + dy * 0.4 - 2), n(a + dx * 0.86), n(b + dy * 0.86 - 2))
    return out + raw(shafts, None, "{accent+40}", 1.8)


def phoenix():
    """Wings behind her arms, and a tail that sweeps the floor."""
    bird = fade("q30f", "{main-8}", MAIN, "{accent-6}") + fade("q30w", ACCENT, "{main+14}", "{main-14}", turn=0)
    tails_ = (
        [(10, 270), (56, 330), (94, 400), (108, 480), (98, 556)],
        [(8, 280), (40, 380), (70, 470), (74, 560), (58, 612)],
        [(14, 264), (70, 310), (106, 360), (122, 420), (118, 476)],
        [(4, 290), (20, 420), (30, 520), (24, 610)],
    )
    for line, wide, eye in ((tails_[2], 13, 11), (tails_[0], 16, 14), (tails_[1], 16, 14), (tails_[3], 13, 11)):
        bird += both_sides(plume(line, wide, eye))
    bird += many(
        [
            [(x, y - r * 1.5, "c"), (x + r, y), (x, y + r), (x - r, y)]
            for x, y, r in trace(
                "-116 330 4, -74 318 3, -128 372 3, -84 440 4, -120 560 4, -76 596 3, 112 326 3, 78 344 4, 129 352 4, 86 452 3, 124 548 3, 78 600 4"
            )
        ],
        ACCENT,
        "{main-20}",
        1.2,
    )
    far = trace("118 124, 133 144, 136 172, 135 200, 131 228, 122 256, 108 282, 90 302")
    root = trace("48 184, 50 190, 52 198, 52 206, 50 214, 46 222, 40 230, 34 238")
    bird += both_sides(
        wing_row(root[::-1], far[::-1], 10.5, "url(#q30w)", LINE)
        + wing_row(
            [(x - 8, y) for x, y in root[:7]][::-1],
            trace("94 140, 102 158, 104 178, 102 200, 96 220, 86 240, 74 256")[::-1],
            9.5,
            "{accent-4}",
            ACCENT_LINE,
        )
    )
    wing = trace("20 200, 42 166, 66 146, 90 130c, 82 152, 80 170c, 74 182, 70 198c, 58 208, 30 230")
    bird += both_sides(
        shape(wing, "{main+12}", LINE, 1.9) + sliver([(34, 184), (58, 158), (80, 140)], "{accent+50}", 5, opacity=0.8)
    )
    skirt = skirt_defs()
    low = Cloth([(262, 24.5), (286, 33), (312, 39), (380, 42), (460, 50), (520, 60)], 8)
    for x, turn, long_ in ((-48, 14, 100), (48, -14, 100), (-26, 8, 112), (26, -8, 112), (0, 0, 118)):
        skirt += at(
            x,
            486,
            plume(
                [(0, 0), (0, long_ * 0.34), (0, long_ * 0.68), (0, long_)],
                17,
                12,
                "url(#q24b)" if x in (-26, 26) else "url(#q24)",
                ACCENT_LINE if x in (-26, 26) else LINE,
            ),
            turn,
        )
    skirt += shape(low.outline(), "url(#q24)", LINE, 2)
    for row in range(9, -1, -1):  # small feathers, lapping like tiles
        count = 4 + row // 3 + row % 2
        scales = []
        for k in range(count):
            x, y = low.at(((k + 0.5) / count * 2 - 1) * 0.97, 0.1 + row * 0.09)
            w = low.half(y) / count * 1.04
            scales.append(
                [
                    (x - w, y - 14, "c"),
                    (x - w * 0.94, y),
                    (x - w * 0.5, y + 12),
                    (x, y + 17),
                    (x + w * 0.5, y + 12),
                    (x + w * 0.94, y),
                    (x + w, y - 14, "c"),
                ]
            )
        skirt += many(
            scales,
            (
                "{accent+30}",
                "{accent+4}",
                "{accent-8}",
                "ff9a3c",
                "f9823a",
                "f9823a",
                "{main+12}",
                "{main+6}",
                "{main}",
                "{main-8}",
            )[row],
            LINE if row > 2 else ACCENT_LINE,
            1.4,
        )
    neck = trace("0 218, 8 209, 15 196, 14 183c, 19 184c, 28 200, 34 211, 38.5 216c")
    top = top_defs() + bodice(neck) + darts() + cord([(-14, 182), (0, 187), (14, 182)], GOLD, GOLD_LINE, 4.4, 2.6)
    for y, places, tone in (
        (250, (-16.5, -5.5, 5.5, 16.5), "{accent-10}"),
        (241, (-22, -11, 0, 11, 22), ACCENT),
        (232, (-16.5, -5.5, 5.5, 16.5), "{accent+16}"),
        (224, (-11, 0, 11), "{accent+34}"),
    ):
        top += many(
            [
                [(x, y - 8, "c"), (x + 6.4, y - 3), (x + 5, y + 5), (x, y + 10, "c"), (x - 5, y + 5), (x - 6.4, y - 3)]
                for x in places
            ],
            tone,
            ACCENT_LINE,
            1.3,
        )
    top += (
        shape(both([(0, 258), (25.6, 255.5, "c"), (26.6, 267, "c"), (12, 274), (0, 290, "c")]), GOLD, GOLD_LINE, 1.7)
        + ellipse(0, 268, 6, 7.5, RUBY, RUBY_LINE, 1.4)
        + circle(-1.8, 265, 1.7, "ffffff")
    )
    sleeves = ""
    for turn, size in ((70, 1), (44, 1.1), (18, 1.1)):
        sleeves += at(
            37,
            204,
            shape(
                [(-6, 0, "c"), (-8, 14), (0, 34, "c"), (8, 14), (6, 0, "c")],
                "url(#q26)" if turn != 44 else ACCENT,
                LINE if turn != 44 else ACCENT_LINE,
                1.7,
            )
            + stroke([(0, 3), (0, 28)], "{accent+40}", 1.5),
            -turn,
            size,
        )
    sleeves += along_arm(4, 7, 1.4, "url(#q26)", LINE, shoulder=False) + cord(
        [(49, 268), (57, 271), (65, 265)], GOLD, GOLD_LINE, 4, 2.4
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), bird


def phoenix_hair():
    """A crest that falls like plumage."""
    half = trace("0 40, 40 48, 63 84, 66 118, 58 146, 44 166, 0 176")
    long_ = (
        [(40, 130, 10), (58, 160, 12), (66, 190, 8), (84, 206, 0.5)],
        [(20, 140, 12), (36, 176, 13), (42, 206, 9), (56, 232, 0.5)],
        [(0, 150, 14), (12, 200, 14), (14, 240, 9), (24, 266, 0.5)],
        [(50, 104, 9), (72, 132, 10), (80, 156, 6), (98, 164, 0.5)],
    )
    tips = fade("toufaphoenix", (0, "{hair}"), (0.6, "{hair+10}"), (1, "ffc24a"))
    out = "".join(
        tongue(t, "url(#toufaphoenix)", HAIR_LINE, "ffd98a", 1.9) for t in (long_[3], long_[0], long_[1], long_[2])
    )
    front = both_sides(
        lock([(54, 80, 5), (62, 104, 9), (60, 134, 8), (72, 160, 5), (84, 172, 0.5)])
        + lock([(52, 90, 3), (53, 112, 5), (51, 136, 4), (56, 160, 0.5)])
    )
    return front + fringe_airy(), tips + back(half) + both_sides(out)


def phoenix_crest():
    out = fade("toushif", "{main-8}", MAIN, "{accent-6}") + fade("toushi", GOLD_LIGHT, GOLD, "f0a93c")
    for line, wide, eye in (
        ([(20, 46), (44, 26), (66, 6), (80, 4)], 9, 8),
        ([(-20, 46), (-44, 26), (-66, 6), (-80, 4)], 9, 8),
        ([(8, 44), (22, 18), (36, -8), (46, -20)], 10, 9),
        ([(-8, 44), (-22, 18), (-36, -8), (-46, -20)], 10, 9),
        ([(0, 44), (0, 14), (0, -14), (0, -30)], 11, 10),
    ):
        out += plume(line, wide, eye, "url(#toushif)")
    wing = trace("0 62c, 10 48, 26 44, 52 54, 62 80c, 50 66, 44 68c, 36 60, 28 64c, 18 60, 10 66c")
    out += both_sides(
        shape(wing, "url(#toushi)", GOLD_LINE, 1.8) + stroke([(14, 52), (30, 50), (50, 60)], GOLD_LIGHT, 1.6)
    )
    return (
        out
        + shape([(0, 38, "c"), (8, 50), (5, 62), (0, 74, "c"), (-5, 62), (-8, 50)], GOLD, GOLD_LINE, 1.7)
        + ellipse(0, 54, 3.6, 5, RUBY, RUBY_LINE, 1.2)
        + circle(-1, 52, 1.2, "ffffff")
    )


def plume_fan():
    """One of his feathers, given, not plucked."""
    out = fade("huanf", "{main-8}", MAIN, "{accent-6}") + cord([(82, 372), (84, 346)], GOLD, GOLD_LINE, 2.8)
    for x, y in ((64, 268), (120, 284), (78, 252), (108, 262), (94, 246)):
        out += plume(
            [(84, 348), lerp((84, 348), (x, y), 0.35), lerp((84, 348), (x, y), 0.7), (x, y)], 11, 9, "url(#huanf)"
        )
    return out + shape([(74, 350, "c"), (84, 338), (94, 350, "c"), (84, 360, "c")], GOLD, GOLD_LINE, 1.6)


def golden_egg():
    """It is warm to the touch."""
    nest = [(-110, 404, "c"), (-82, 412), (-54, 404, "c"), (-58, 422), (-82, 428), (-106, 422)]
    out = fade("bao", "fff6c4", GOLD, "f0933c") + cord(
        [(-106, 406), (-102, 356), (-82, 338), (-62, 356), (-58, 406)], GOLD, GOLD_LINE, 2.4, 2
    )
    out += shape(
        trace("-82 358, -66 374, -61 396, -68 412, -82 417, -96 412, -103 396, -98 374"), "url(#bao)", GOLD_LINE, 2
    ) + sliver([(-95, 398), (-95, 384), (-88, 371)], "ffffff", 5, opacity=0.85)
    out += stroke([(-100, 386), (-92, 391), (-84, 384), (-76, 391), (-68, 384), (-64, 386)], MAIN, 2.6) + shape(
        nest, MAIN, LINE, 1.9
    )
    return out + many(
        [
            moved([(0, 0, "c"), (4, -7), (0, -16, "c"), (-4, -7)], x, 416, t)
            for x, t in ((-102, -46), (-92, -24), (-82, 0), (-72, 24), (-63, 42))
        ],
        ACCENT,
        ACCENT_LINE,
        1.2,
    )


def ear_feathers():
    x, y = EAR
    return (
        HOOK
        + circle(x, y + 5, 2.4, RUBY, RUBY_LINE, 1)
        + shape(
            [
                (x, y + 7, "c"),
                (x + 4.6, y + 15),
                (x + 3.6, y + 25),
                (x, y + 31, "c"),
                (x - 3.6, y + 25),
                (x - 4.6, y + 15),
            ],
            "{main+10}",
            LINE,
            1.3,
        )
        + stroke([(x, y + 9), (x, y + 28)], "{accent+30}", 1.2)
    )


# ---------------------------------------------------------------- coral


def coral_tree(x, y, size, turn=0, tone="{main}", line=LINE):
    """It branches like an antler, with round tips."""
    twigs = (
        [(0, 0), (-2, -24), (4, -48), (0, -74), (6, -100)],
        [(3, -44), (20, -58), (24, -80)],
        [(-1, -30), (-20, -46), (-24, -68), (-18, -84)],
        [(1, -70), (-12, -84), (-12, -100)],
        [(18, -58), (34, -62), (40, -76)],
        [(-20, -48), (-36, -52), (-40, -64)],
    )
    out = ""
    for ink, grow in ((line, 3.4 / size), (tone, 0)):
        out += stroke(twigs[0], ink, 7 + grow) + lines(twigs[1:], ink, 5.46 + grow)
    out += lines([[(a - 1.4, b) for a, b in twig] for twig in twigs[:3]], "{main+55}", 1.6, opacity=0.8)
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
    ribs = "".join(
        "M0 %sL%s" % (n(r * 0.2), xy((math.sin(math.radians(a)) * r * 0.84, -math.cos(math.radians(a)) * r * 0.84)))
        for a in (-60, -36, -12, 12, 36, 60)
    )
    return at(
        x,
        y,
        out
        + raw(ribs, None, line, max(0.8, r * 0.06), opacity=0.6)
        + sliver([(-r * 0.7, -r * 0.3), (-r * 0.5, -r * 0.66), (-r * 0.1, -r * 0.84)], "ffffff", r * 0.12, opacity=0.8),
        turn,
    )


def small_fish(x, y, size, tone, line, way=1):
    body_ = trace("14 0, 6 -7, -5 -5, -10 -1c, -18 -7c, -16 0, -18 7c, -10 1c, -5 5, 6 7")
    inside = (
        shape(body_, tone, line, 1.6)
        + circle(8, -1.4, 1.5, line)
        + stroke([(2, -5), (0, 0), (2, 5)], "ffffff", 2.2, opacity=0.85)
    )
    return at(x, y, inside if way > 0 else flipped(inside), 0, size)


def coral():
    """A reef grows up from her hem into the clear water of her gown."""
    reef = "".join(
        coral_tree(x, y, size, turn, tone, line)
        for x, y, size, turn, tone, line in (
            (90, 600, 0.94, 2, "{main+20}", "{main-40}"),
            (-90, 600, 0.94, -2, "{main+20}", "{main-40}"),
            (56, 604, 1.56, 6, "{main+44}", "{main-24}"),
            (-56, 604, 1.56, -6, "{main+44}", "{main-24}"),
        )
    )
    cloth = Cloth(trace("262 24.5, 284 32, 312 39.5, 370 42, 440 52, 520 78, 602 112"), 9)
    skirt = (
        skirt_defs()
        + fade("q24s", (0, "{accent+62}"), (0.45, "{accent+20}"), (0.8, ACCENT), (1, "{accent-20}"))
        + shape(cloth.outline(7, 4), "url(#q24s)", ACCENT_LINE, 2)
        + cloth.folds((-0.7, -0.25, 0.3, 0.75), "{accent-24}", "{accent+62}", 6)
    )
    for v, w in ((0.3, 0.9), (0.47, 0.85), (0.62, 0.8)):  # light on the water
        line = [cloth.at(u / 6 * w, v) for u in range(-6, 7)]
        skirt += stroke([(x, y + (3 if i % 2 else -3)) for i, (x, y) in enumerate(line)], "ffffff", 1.8, opacity=0.55)
    skirt += (
        coral_tree(-66, 602, 1.12, -10, "{main+14}")
        + coral_tree(62, 604, 1.2, 8, "{main+14}")
        + coral_tree(-22, 608, 1.42, -4)
        + coral_tree(28, 610, 0.86, 10, "ffd0a8", "b8764e")
        + coral_tree(92, 604, 0.72, 16, "ffd0a8", "b8764e")
        + coral_tree(-96, 604, 0.72, -14, "ffd0a8", "b8764e")
    )
    skirt += (
        small_fish(34, 470, 0.95, "ffd65c", "b07a2c", -1)
        + small_fish(-14, 420, 0.75, "ffd65c", "b07a2c")
        + small_fish(54, 520, 0.7, "ff9ab0", "b0506a", -1)
    )
    skirt += "".join(
        circle(x, y, r, None, "ffffff", 1.6, opacity=0.9)
        for x, y, r in trace("14 386 4, 20 372 2.6, -26 350 3.4, -20 336 2.2, 44 440 3, -50 500 3.6, 8 330 2.4")
    )
    skirt += (
        shell(-44, 600, 11, -10, "fff0e0", "b8866e")
        + shell(8, 604, 10, 12, "fff0e0", "b8866e")
        + shell(74, 600, 11, 8, "fff0e0", "b8866e")
    )
    neck = [(0, 217), (10, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
    top = top_defs() + bodice(neck, "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    top += (
        both_sides(shell(17.5, 232, 18, 10, "{main+30}", LINE))
        + circle(0, 226, 3.6, "ffffff", "b9a9b0", 1.1)
        + both_sides(cord([(26, 214), (22, 198), (16, 186)], "ffffff", TRIM_LINE, 1.8, 1.6))
    )
    for i in range(13):
        u = -1 + i / 6
        top += circle(u * 25.5, 266 - abs(u) ** 2 * 3 + 3, 3.3, "ffffff", "b9a9b0", 1)
    top += shell(0, 272, 11, 180, "{main+30}", LINE)
    fin = trace("38 210c, 58 200, 80 206c, 74 216, 84 226c, 72 232, 76 246c, 58 242, 44 232")
    sleeves = (
        along_arm(4, 7, 1.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent")
        + shape(fin, "{main+30}", LINE, 1.8, opacity=0.95)
        + "".join(stroke([(42, 216), p], LINE, 1.1, opacity=0.6) for p in ((78, 207), (80, 226), (73, 243)))
        + shell(45, 212, 11, 60, "fff0e0", "b8866e")
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves), reef


def coral_hair():
    """As if the tide still moved it."""
    half = trace(
        "0 40, 42 48, 66 82, 76 112, 70 142, 84 170, 100 194, 90 222, 104 250c, 86 252, 78 276c, 62 256, 46 274c, 30 250, 0 254"
    )
    strands = [
        [(66, 140), (76, 186), (74, 230), (78, 264)],
        [(50, 160), (58, 204), (56, 258)],
        [(30, 180), (34, 220), (32, 244)],
    ]
    front = both_sides(
        lock(trace("54 82 5, 63 110 9, 58 140 9, 68 170 9, 60 200 8, 72 226 6, 66 248 0.5"))
        + lock([(53, 92, 3), (54, 116, 5), (50, 140, 4), (54, 164, 0.5)])
    )
    front += both_sides(
        circle(62, 156, 3, "ffffff", "b9a9b0", 1)
        + circle(66, 186, 3, "ffffff", "b9a9b0", 1)
        + circle(66, 214, 2.6, "ffffff", "b9a9b0", 1)
    )
    return (front + fringe_swept()), (
        back(half, strands) + both_sides(sliver([(76, 150), (90, 190), (84, 224)], LIGHT, 5, opacity=0.6))
    )


def coral_crown():
    out = (
        coral_tree(-34, 58, 0.8, -24, "{main+10}")
        + coral_tree(34, 58, 0.8, 24, "{main+10}")
        + coral_tree(-12, 46, 0.64, -6, "{main+34}", "{main-44}")
        + coral_tree(14, 46, 0.6, 8, "{main+34}", "{main-44}")
    )
    for i in range(15):
        (x, y), _ = along([(-50, 66), (-30, 50), (0, 44), (30, 50), (50, 66)], i / 14)
        out += circle(x, y + 3, 3.4, "ffffff", "b9a9b0", 1)
    return (
        out
        + shell(0, 46, 17, 0, "fff0e0", "b8866e")
        + shell(-40, 60, 11, -30, "{accent+55}")
        + shell(40, 60, 11, 30, "{accent+55}")
        + at(-22, 54, shape(star(9, 4.6), "ffd65c", "b07a2c", 1.4), 10)
        + circle(0, 51, 3, "ffffff", "b9a9b0", 1)
    )


def shell_purse():
    out = stroke([(-98, 384), (-96, 358), (-82, 342), (-68, 358), (-66, 384)], LINE, 2)
    for i in range(13):
        a = math.pi * i / 12
        out += circle(-82 + 16 * math.cos(a), 384 - 42 * math.sin(a), 2.5, "ffffff", "b9a9b0", 1)
    return out + shell(-82, 406, 28, 0, "{main+34}", LINE) + circle(-82, 412, 3.6, "ffffff", "b9a9b0", 1.1)


def trident():
    staff = [(84, 414), (80, 352), (75, 292)]
    out = cord(staff, ACCENT, ACCENT_LINE, 3.2)
    return out + coral_tree(76, 304, 0.62, -4) + shell(77, 308, 10, 0, "fff0e0", "b8866e")


def ear_shells():
    x, y = EAR
    return HOOK + shell(x, y + 13, 7, 0, "{main+36}", LINE) + circle(x, y + 21, 2.4, "ffffff", "b9a9b0", 0.9)


MOTIFS = {"cutrose": cut_rose()}
CUTS = {
    "wig": {
        "crystal": (crystal_hair, "螺旋卷发 / Ringlets"),
        "goldlily": (golden_hair, "长波浪 / Long Waves"),
        "firelotus": (fire_hair, "烈焰长发 / Blazing Hair"),
        "iceorchid": (ice_hair, "冰棱短发 / Icicle Bob"),
        "phoenix": (phoenix_hair, "彩羽长发 / Plumage"),
        "coral": (coral_hair, "海潮卷发 / Sea Waves"),
    },
    "head": {
        "crystal": (crystal_crown, "晶石冠 / Crown"),
        "goldlily": (golden_crown, "盛放之冠 / Crown"),
        "firelotus": (fire_crown, "莲焰冠 / Crown"),
        "iceorchid": (orchid_spray, "兰枝头饰 / Headband"),
        "phoenix": (phoenix_crest, "凤羽冠 / Crest"),
        "coral": (coral_crown, "枝冠 / Branch Crown"),
    },
    "dress": {
        "crystal": (crystal, "切面礼裙 / Glass Gown", "long"),
        "goldlily": (golden_lily, "垂瓣礼裙 / Petal Gown", "long"),
        "firelotus": (fire_lotus, "踏焰长裙 / Flame Gown", "slim"),
        "iceorchid": (ice_orchid, "冰翼裙 / Winged Dress", "short"),
        "phoenix": (phoenix, "展翅长裙 / Plume Gown", "slim"),
        "coral": (coral, "海底长裙 / Reef Gown", "slim"),
    },
    "shoe": {"glassshoes": (glass_shoe, "玻璃鞋 / Glass Shoes")},
    "bag": {
        "shellpurse": (shell_purse, "贝壳包 / Shell Purse"),
        "goldenegg": (golden_egg, "金蛋 / Golden Egg"),
        "glassheart": (glass_heart, "玻璃爱心包 / Glass Heart"),
        "emberpot": (ember_pot, "火炉包 / Ember Pot"),
        "honeypot": (honey_pot, "蜂蜜罐 / Honey Pot"),
    },
    "ring": {
        "firefeathers": (plume_fan, "羽毛扇 / Feather Fan"),
        "trident": (trident, "海神杖 / Staff"),
        "glassrose": (glass_rose, "手杖 / Sceptre"),
        "lilystalk": (lily_stalk, "花枝 / Single {}"),
        "lotuslamp": (lotus_lamp, "莲灯 / Lamp"),
        "cloche": (orchid_cloche, "玻璃罩 / Glass Dome"),
    },
    "ear": {
        "plumeears": (ear_feathers, "羽毛耳坠 / Feather Earrings"),
        "icicleears": (ear_icicles, "冰棱耳坠 / Earrings"),
        "shellears": (ear_shells, "贝壳耳坠 / Shell Earrings"),
    },
    "neck": {"suncollar": (sun_collar, "宝石项圈 / Jewel Collar"), "gemdrops": (gem_drops, "碎钻项链 / Gem Chain")},
}
