"""What the flowers of the garden call: every day's clothes, each in the shape of its flower."""
from body import bow
from clothes import *
from extras import GOLD, GOLD_LINE
from fashion import blooms, curls, posies
from fashion.blooms import great, leaf_of
from pen import *

GREEN, GREEN_LINE, GREEN_FOLD, GREEN_LIGHT = "{leaf|8fc766}", "{leaf-55|4f7f3e}", "{leaf-26|6fa54c}", "{leaf+45|c4e69a}"

# ---------------------------------------------------------------- petals as cloth


def hung(length, wide, turn=0.0, tip="broad", tone="main", fill="", x=None, y=262, rim=False, folds=True):
    """A petal that hangs from her waist; the further it is turned, the further out it begins."""
    fill = fill or {"main": "url(#q24)", "accent": "url(#q24b)"}.get(tone, "{%s}" % tone)
    line, dark, light = "{%s-58}" % tone, "{%s-28}" % tone, "{%s+45}" % tone
    out = shape(leaf_of(length, wide, tip), fill, line, 1.9)
    if rim:
        out += shape(
            [
                (-wide * 0.9, length * 0.8, "c"),
                (-wide * 0.55, length * 0.94),
                (0, length),
                (wide * 0.55, length * 0.94),
                (wide * 0.9, length * 0.8, "c"),
                (wide * 0.5, length * 0.87),
                (0, length * 0.9),
                (-wide * 0.5, length * 0.87),
            ],
            "{%s+38}" % tone,
            line,
            1.4,
        )
    if folds:
        out += sliver([(0, length * 0.22), (1, length * 0.5), (0, length * 0.84)], dark, 3.6, opacity=0.65)
        out += sliver(
            [(wide * 0.3, length * 0.3), (wide * 0.58, length * 0.55), (wide * 0.5, length * 0.8)],
            dark,
            2.6,
            opacity=0.5,
        )
        out += sliver(
            [(-wide * 0.45, length * 0.34), (-wide * 0.72, length * 0.56), (-wide * 0.56, length * 0.8)],
            light,
            4.6,
            opacity=0.6,
        )
    return at(turn * -0.42 if x is None else x, y, out, turn)


def sepals(*turns, length=40, wide=8.5, y=261):
    """The green leaves between a flower and its stem: here they hold her skirt."""
    part = shape(leaf_of(length, wide, "point"), GREEN, GREEN_LINE, 1.7) + stroke(
        [(0, length * 0.15), (0, length * 0.75)], GREEN_FOLD, 1.6
    )
    return "".join(at(turn * -0.5, y, part, turn) for turn in turns)


def belt(fill=GREEN, line=GREEN_LINE):
    return shape(both([(0, 260), (25.6, 257.5, "c"), (26.2, 267, "c"), (0, 271)]), fill, line, 1.7)


# ---------------------------------------------------------------- tops and sleeves that several of them have


def straps(line=LINE, fill=MAIN, points=((30, 212), (25.5, 197), (23.5, 189))):
    return both_sides(cord(list(points), fill, line, 2.8))


def petal_sleeve(tip="round"):
    """Two petals that lie over her shoulder."""
    fills = {"main": "url(#q26)", "accent": "url(#q26b)", "trim": "url(#q26t)"}
    out = ""
    for tone, length, wide, turn, x, y in (("accent", 50, 12, -14, 43, 200), ("main", 44, 14, -38, 37, 194)):
        inside = shape(leaf_of(length, wide, tip), fills[tone], "{%s-58}" % tone, 1.8)
        inside += sliver([(0, length * 0.2), (1, length * 0.5), (0, length * 0.82)], "{%s-28}" % tone, 2.8, opacity=0.7)
        out += at(
            x,
            y,
            inside
            + sliver(
                [(-wide * 0.4, length * 0.3), (-wide * 0.7, length * 0.56), (-wide * 0.5, length * 0.8)],
                "{%s+45}" % tone,
                3,
                opacity=0.6,
            ),
            turn,
        )
    return out


def round_collar(fill=TRIM, line=TRIM_LINE):
    collar = trace("20 187c, 16 194, 8 201, 1 204c, 4 214, 16 211, 27 201, 31 191c")
    return both_sides(shape(collar, fill, line, 1.7))


# ---------------------------------------------------------------- simple and merry


def rosebud():
    """A rose turned upside down: rolled petals, row upon row."""
    skirt = skirt_defs()
    for row, length, wide, turns in (
        (0, 144, 37, (-42, 42, -22, 22, 0)),
        (1, 114, 33, (-42, 42, -14, 14)),
        (0, 84, 27, (-46, 46, 0, -24, 24)),
    ):
        skirt += "".join(hung(length, wide, turn, tone=("main", "accent")[row], rim=True) for turn in turns)
    skirt += sepals(-58, 58, -30, 30, 0, length=44, wide=9)
    top = top_defs() + bodice(HEART_NECK) + darts() + straps(GREEN_LINE, GREEN) + belt()
    top += lace([(37, 216), (20, 211), (0, 219), (-20, 211), (-37, 216)], 7, "{main+38}", LINE, False)
    return skirt, top, sleeve_defs() + both_sides(petal_sleeve())


def daisy():
    """White rays around a yellow heart."""
    skirt = skirt_defs()
    for length, turns, tone in ((142, range(-48, 49, 12), "{main-9}"), (134, range(-54, 55, 12), "url(#q24)")):
        skirt += "".join(
            hung(length, 13, turn, "slim", fill=tone, x=turn * -0.3, y=266, folds=tone[0] == "u") for turn in turns
        )
    half = [(0, 258, "c"), (25, 257, "c"), (37, 272), (34, 288), (20, 299), (0, 302)]
    heart = shape(both(half), "url(#q24b)", ACCENT_LINE, 1.9)
    skirt += heart + "".join(
        circle(x, y, 1.7, ACCENT_LINE, opacity=0.6)
        for x, y in trace("-26 280, -14 288, 0 291, 14 288, 26 280, -20 272, -7 279, 7 279, 20 272")
    )
    top = top_defs() + bodice(ROUND_NECK, "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    top += "".join(
        at(x, y, shape(leaf_of(21, 6, "slim"), MAIN, LINE, 1.5), -x * 1.9)
        for x, y in trace("-21 190, 21 190, -16 196, 16 196, -9 201, 9 201, 0 204")
    )
    return skirt, top, sleeve_defs() + both_sides(puff())


def tulip():
    """A tulip's closed cup, its leaves around her."""
    side = trace("2 262c, 24.5 262c, 54 284, 74 324, 75 368, 63 402, 47 432c, 35 410, 20 370, 8 310")
    skirt = skirt_defs() + hung(168, 34, -13, "point", "accent") + hung(168, 34, 13, "point", "accent")
    skirt += both_sides(
        shape(side, "url(#q24)", LINE, 2) + sliver([(24, 272), (52, 330), (50, 414)], FOLD, 6, opacity=0.5)
    )
    skirt += sliver([(-38, 282), (-64, 326), (-60, 380)], GLEAM, 7, opacity=0.6)
    skirt += hung(176, 40, 0, "point") + sepals(-40, 40, length=26, wide=8)
    blade = (
        shape(leaf_of(-92, 12.5, "point"), GREEN, GREEN_LINE, 1.8)
        + stroke([(0, -8), (0, -78)], GREEN_LINE, 1.1)
        + sliver([(-5, -24), (-7, -46), (-3, -72)], GREEN_LIGHT, 3)
    )
    top = top_defs() + bodice(HEART_NECK) + darts() + at(10, 270, blade, 15) + at(-10, 270, blade, -15) + belt()
    return skirt, top, sleeve_defs() + both_sides(petal_sleeve("point"))


def sunflower():
    """For work among the beds: a bib, and for a skirt the whole head of the flower with its seeds."""
    skirt = skirt_defs() + fade("q24s", (0, "a8683a"), (1, "5f3a24"))

    def rays(count, long, wide, fill, start):
        ray = shape(leaf_of(long, wide, "point"), fill, ACCENT_LINE, 1.8)
        ray += sliver([(0, long * 0.5), (0.6, long * 0.7), (0, long * 0.94)], "{accent-34}", 3)
        return "".join(at(0, 356, ray, start + 360 * k / count) for k in range(count))

    skirt += rays(16, 124, 16, "{accent-16}", 11) + rays(16, 116, 15.5, "url(#q24b)", 0)
    skirt += circle(0, 356, 60, "url(#q24s)", "4a2c1e", 2.2) + circle(0, 356, 38, "6f4428")
    seeds = [(6.4 * math.sqrt(k), k * 2.39996) for k in range(2, 76)]
    skirt += raw(
        "".join("M%s %sh.1" % (n(r * math.cos(a)), n(356 + r * math.sin(a))) for r, a in seeds), None, "e0a050", 4.6
    )
    bib = [(0, 213), (20, 212, "c"), (23, 236), (25.6, 259, "c"), (26.4, 271, "c"), (0, 274)]
    top = (
        top_defs()
        + blouse()
        + round_collar("url(#q19b)", ACCENT_LINE)
        + straps(LINE, MAIN, ((18, 216), (21, 200), (22, 188)))
        + shape(both(bib), "url(#q19)", LINE, 1.9)
    )
    top += (
        stroke([(-24, 262), (0, 265), (24, 262)], LINE, 1.3)
        + both_sides(circle(17, 217, 3, GOLD, GOLD_LINE, 1.2))
        + great(0, 240, 15)
    )
    return skirt, top, sleeve_defs() + both_sides(blouse_puff())


def crinkled(length, wide):
    """A poppy's petal: broad and thin, its edge in waves."""
    half = trace(
        "0 0c, 0.6 0.16, 0.98 0.42, 1.08 0.6, 0.98 0.72, 1 0.82, 0.82 0.88, 0.72 0.97, 0.5 0.94, 0.34 1.02, 0.16 0.96, 0 1"
    )
    out = shape(both([(x * wide, y * length) + tuple(c) for x, y, *c in half]), "url(#q24)", LINE, 1.9)
    for x in (-0.7, -0.35, 0, 0.35, 0.7):
        out += sliver(
            [(x * wide * 0.3, length * 0.25), (x * wide * 0.8, length * 0.6), (x * wide, length * 0.9)],
            FOLD if x != -0.7 else GLEAM,
            4,
            opacity=0.55,
        )
    return out + shape(leaf_of(length * 0.34, wide * 0.36, "round"), ACCENT, opacity=0.92)


def poppy():
    """Thin red petals around a black heart."""
    skirt = skirt_defs()
    for length, wide, turn in ((134, 44, -46), (134, 44, 46), (148, 52, -22), (148, 52, 22), (138, 54, 0)):
        skirt += at(turn * -0.3, 258, crinkled(length, wide), turn)
    for i in range(13):
        a = math.radians(-72 + 12 * i)
        end = (46 * math.sin(a), 262 + 40 * math.cos(a))
        skirt += stroke([(18 * math.sin(a), 262 + 8 * math.cos(a)), end], ACCENT_LINE, 1.5) + circle(
            *end, 2.6, ACCENT, ACCENT_LINE, 1
        )
    top = (
        top_defs()
        + bodice([(0, 209), (12, 206), (21, 200), (24, 189, "c")] + SHOULDER, "url(#q19b)", ACCENT_LINE)
        + darts("{accent-28}", "{accent+45}")
    )
    top += "".join(circle(0, y, 2.3, "b9d08a", "5f7a44", 1.1) for y in (222, 234, 246)) + shape(
        both([(0, 259), (25.6, 256.5, "c"), (26.4, 267, "c"), (0, 271)]), "b9d08a", "5f7a44", 1.7
    )
    frill = trace(
        "33 192c, 46 189, 55 193, 58 200, 66 204, 66 213, 70 220, 63 226, 58 233, 51 229, 45 232, 41 224, 36 214"
    )
    sleeve = (
        shape(frill, "url(#q26)", LINE, 1.9)
        + sliver([(38, 198), (48, 212), (57, 228)], FOLD, 3.4, opacity=0.6)
        + sliver([(42, 194), (56, 203), (64, 216)], GLEAM, 3.6, opacity=0.55)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def pansy():
    """A pansy's face, its eye at her waist, its dark petals behind her."""

    def marked(length, wide, turn, tip):
        mark = shape(leaf_of(length * 0.62, wide * 0.52, "round"), "{main-12}", opacity=0.95)
        mark += "".join(
            sliver(
                [
                    (x * 0.2 * wide, length * 0.36),
                    (x * 0.62 * wide, length * 0.6),
                    (x * 0.86 * wide, length * 0.83 - abs(x) * 9),
                ],
                "{main-30}",
                3.4,
            )
            for x in (-0.8, -0.27, 0.27, 0.8)
        )
        return at(
            turn * -0.3,
            264,
            shape(leaf_of(length, wide, tip), "url(#q24b)", ACCENT_LINE, 2)
            + sliver(
                [(-wide * 0.74, length * 0.42), (-wide * 0.92, length * 0.62), (-wide * 0.7, length * 0.84)],
                "{accent+60}",
                5,
            )
            + mark,
            turn,
        )

    skirt = (
        skirt_defs()
        + hung(110, 38, -66, "round")
        + hung(110, 38, 66, "round")
        + marked(126, 42, -38, "broad")
        + marked(126, 42, 38, "broad")
        + marked(146, 56, 0, "heart")
    )
    skirt += shape(both([(0, 258), (20, 258, "c"), (17, 274), (0, 281)]), "ffe27a", "b07a2c", 1.8)
    top = (
        top_defs()
        + bodice(HEART_NECK)
        + darts()
        + straps()
        + at(0, 214, bow(0, 0, 0.8, ACCENT))
        + belt("url(#q19b)", ACCENT_LINE)
    )
    wing = shape(leaf_of(-112, 42, "broad"), "{main-8}", LINE, 2) + sliver(
        [(0, -30), (2, -60), (0, -96)], FOLD, 5, opacity=0.7
    )
    wing += sliver([(-22, -50), (-30, -72), (-18, -96)], GLEAM, 6, opacity=0.5)
    return skirt, top, sleeve_defs() + both_sides(puff()), both_sides(at(14, 272, wing, 44))


def bluebell():
    """A bell with a curled rim."""
    half = trace(
        "0 262, 24.5 262c, 44 268, 60 288, 66 330, 69 380, 78 420, 98 444, 118 440c, 112 456, 94 464, 76 460c, 62 474, 46 486c, 28 474, 14 462c, 8 472, 0 484c"
    )
    inside = trace("0 450, 98 452c, 74 476, 54 470c, 34 490, 16 474c, 0 478")
    skirt = skirt_defs() + shape(both(inside), "{main-40}", LINE, 2) + shape(both(half), "url(#q24)", LINE, 2)
    for x in (14, 44):
        skirt += both_sides(sliver([(x * 0.5, 268), (x, 350), (x * 1.2, 462 - x * 0.2)], FOLD, 6, opacity=0.55))
    skirt += sliver([(-36, 276), (-56, 320), (-58, 400)], GLEAM, 8, opacity=0.6) + sliver(
        [(2, 290), (3, 360), (0, 440)], GLEAM, 5, opacity=0.4
    )
    skirt += both_sides(sliver([(80, 424), (98, 450), (116, 442)], GLEAM, 4, opacity=0.7)) + sepals(
        -62, 62, -34, 34, 0, length=30, wide=8
    )
    top = top_defs() + bodice(ROUND_NECK) + darts() + round_collar() + belt() + bow(0, 207, 0.7, ACCENT)
    cap = trace("31 193, 42 190.5, 53 198, 57 214, 62 226, 70 232c, 62 236, 56 233c, 50 241, 44 233c, 37 236c, 34 214")
    sleeve = (
        shape(cap, "url(#q26)", LINE, 1.9)
        + sliver([(40, 196), (48, 212), (50, 236)], FOLD, 3.4, opacity=0.6)
        + sliver([(45, 194), (53, 204), (56, 220)], GLEAM, 3.6, opacity=0.55)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def clover():
    """A pinafore of heart-shaped leaves."""

    def heart(length, wide, turn, tone="main"):
        mark = [
            (-wide * 0.84, length * 0.6),
            (-wide * 0.46, length * 0.76),
            (0, length * 0.5),
            (wide * 0.46, length * 0.76),
            (wide * 0.84, length * 0.6),
        ]
        return (
            hung(length, wide, turn, "clover", tone, folds=False)[:-5]
            + stroke([(0, length * 0.12), (0, length * 0.74)], "{%s-40}" % tone, 1.8)
            + stroke(mark, TRIM, 5.4, opacity=0.85)
            + "</g>\n"
        )

    under = Cloth([(262, 24.5), (280, 40), (320, 58), (396, 78)], 12)
    skirt = (
        skirt_defs()
        + under.lace(1.0, 9, 5, 3)
        + shape(under.outline(5, 3), TRIM, TRIM_LINE, 1.8)
        + heart(128, 40, -44)
        + heart(128, 40, 44)
        + heart(146, 47, 0)
    )
    bib = trace("0 226c, 8 217, 18 216, 23 226, 25.6 259c, 26.4 270c, 0 274")
    top = (
        top_defs()
        + blouse()
        + round_collar()
        + straps(LINE, MAIN, ((17, 220), (20, 203), (21, 188)))
        + shape(both(bib), "url(#q19)", LINE, 1.9)
        + sash(high=9, y=262)
    )
    return skirt, top, sleeve_defs() + both_sides(blouse_puff())


def lavender():
    """A field of lavender grows up from the hem, spike beside slim spike."""
    cloth = Cloth([(262, 24.5), (285, 38), (330, 50), (420, 66), (540, 84)], 12)
    skirt = (
        skirt_defs()
        + cloth.lace(1.0, 9, 5, 3)
        + shape(cloth.outline(5, 3), "url(#q24)", LINE, 2)
        + cloth.folds((-0.66, -0.3, 0.3, 0.66), width=6)
    )
    spikes = [
        (u, v, size, cloth.at(u, v))
        for u, v, size in trace(
            "-0.66 0.5 48, -0.22 0.4 52, 0.24 0.46 50, 0.68 0.53 47, -0.87 0.67 42, -0.44 0.63 46, 0.02 0.66 45, 0.46 0.69 44, 0.88 0.71 40"
        )
    ]
    skirt += lines(
        [[(x + u * size * 0.1, y + size * 0.9), cloth.at(u * 1.03, 0.985)] for u, _, size, (x, y) in spikes],
        "6f9a4c",
        2.4,
    )
    skirt += "".join(great(x, y, size, u * 9) for u, _, size, (x, y) in spikes)
    skirt += "".join(
        at(*cloth.at(u, 0.98), shape(leaf_of(-long_, 4, "slim"), GREEN, GREEN_LINE, 1.3), turn)
        for u, long_, turn in trace("-0.78 44 -16, -0.55 38 12, -0.1 44 -13, 0.14 38 12, 0.56 42 -12, 0.8 44 15")
    )
    top = (
        top_defs()
        + bodice([(0, 210), (14, 208), (30, 205), (41, 203, "c")], TRIM, TRIM_LINE)
        + both_sides(sliver([(31, 214), (27, 226), (25, 236)], "{trim-22}", 4))
    )
    corset = trace("0 240c, 12 232, 22 229, 31 232c, 27 256, 25.6 268c, 0 274")
    top += shape(both(corset), "url(#q19)", LINE, 1.9) + "".join(
        stroke([(-6, y), (6, y + 6)], TRIM, 1.7) + stroke([(6, y), (-6, y + 6)], TRIM, 1.7) for y in (244, 253, 262)
    )
    top += lace([(41, 204), (15, 209), (0, 211), (-15, 209), (-41, 204)], 7)
    sleeve = trace("38 203, 50 199, 64 212, 70 232, 64 250c, 54 254, 44 251c, 38 230")
    sleeves = (
        lace([(65, 249), (54, 253), (44, 250)], 5.5, holes=False)
        + shape(sleeve, "url(#q26t)", TRIM_LINE, 1.9)
        + sliver([(45, 205), (55, 226), (57, 250)], "{trim-20}", 4)
    )
    sleeves += sliver([(42, 212), (47, 230), (49, 248)], "{trim-20}", 3)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


# ---------------------------------------------------------------- prettier


def lily():
    """A long trumpet that opens into six pointed petals."""
    skirt = skirt_defs()
    for x, low in ((-30, 566), (30, 566)):
        skirt += stroke([(x * 0.5, 500), (x, low)], "9dbb6a", 2.6) + at(
            x, low, ellipse(0, 0, 8, 3.6, "c8683a", "7c3c24", 1.5), x * 0.8
        )
    back = trace("0 300c, 40 380, 62 470, 66 540, 58 596c, 34 560, 12 470")
    side = trace("3 262c, 24.5 262c, 37 300, 47 380, 62 462, 90 516, 132 520c, 108 552, 76 560, 46 528, 24 440, 9 340")
    skirt += both_sides(
        shape(back, "{main-12}", LINE, 1.9)
        + shape(side, "url(#q24)", LINE, 2)
        + sliver([(14, 290), (40, 440), (104, 534)], "{accent-6}", 5, opacity=0.8)
        + sliver([(30, 300), (48, 430), (90, 524)], FOLD, 5, opacity=0.5)
    )
    skirt += hung(322, 43, 0, "point") + sliver([(0, 300), (1, 420), (0, 560)], "{accent-6}", 6, opacity=0.8)
    skirt += "".join(
        circle(x, y, 2, "{accent-30}", opacity=0.7)
        for x, y in trace("-14 400, 12 420, -10 450, 14 470, -62 480, 62 480, -54 450, 54 450")
    )
    skirt += sliver([(-32, 300), (-42, 380), (-54, 450)], "ffffff", 6, opacity=0.8)
    top = top_defs() + bodice(HEART_NECK) + darts() + belt("url(#q19b)", ACCENT_LINE)
    part = shape(leaf_of(48, 12.5, "point"), "url(#q26)", LINE, 1.8) + sliver(
        [(0, 6), (0.5, 24), (0, 42)], "{accent-6}", 3, opacity=0.9
    )
    collar = "".join(
        at(x, y, part, turn)
        for x, y, turn in trace("36 196 -62, -36 196 62, 27 199 -34, -27 199 34, 11 204 -12, -11 204 12")
    )
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + collar
            + cord([(40, 197), (20, 201), (0, 206), (-20, 201), (-40, 197)], ACCENT, ACCENT_LINE, 2.8)
        ),
    )


def ruffled(length, wide, tip="spoon", waves=6, depth=3.6):
    """A petal's outline whose rim lies in waves."""
    half = [(0, 0)] + [(x * wide, y * length) for x, y, *_ in blooms.TIPS[tip]]
    edge = [along(half, t)[0] for t in (0.14, 0.26)]
    for i in range(2 * waves):
        (x, y), turn = along(half, 0.34 + 0.64 * i / (2 * waves - 1))
        out = math.radians(turn - 90)
        edge.append(
            (x + math.cos(out) * depth * (1 if i % 2 else -1), y + math.sin(out) * depth * (1 if i % 2 else -1))
        )
    return both([(0, 0, "c")] + edge + [(0, length + depth)])


def iris():
    """Three ruffled petals hang, three arch up behind her, and she stands among leaves like swords."""

    def fall(length, wide, turn, x):
        out = shape(ruffled(length, wide), "{main+34}", LINE, 2) + shape(
            leaf_of(length * 0.93, wide * 0.84, "spoon"), "url(#q24)"
        )
        veins = [
            [
                (s * wide * 0.05, length * 0.3),
                (s * wide * a * 0.62, length * (0.5 + b * 0.12)),
                (s * wide * a, length * b),
            ]
            for s in (-1, 1)
            for a, b in ((0.74, 0.6), (0.76, 0.76), (0.56, 0.88), (0.2, 0.92))
        ]
        out += lines(veins, "{main-42}", 1.8, opacity=0.85) + sliver(
            [(-wide * 0.42, length * 0.46), (-wide * 0.64, length * 0.64), (-wide * 0.56, length * 0.8)],
            GLEAM,
            6,
            opacity=0.5,
        )
        beard = "".join(
            sliver([(0, length * 0.05), (0, length * middle), (0, length * low)], tone, width)
            for middle, low, tone, width in (
                (0.3, 0.58, TRIM, 21),
                (0.27, 0.49, ACCENT_LINE, 14.5),
                (0.27, 0.48, ACCENT, 11),
                (0.25, 0.42, "{accent+55}", 3.4),
            )
        )
        return at(x, 262, out + beard, turn)

    def blade(x, turn, length, fill=GREEN, wide=12.0):
        """A leaf that stands on the hem and bends outwards at its tip."""
        way = (turn > 0) - (turn < 0)
        leaf = [
            (0, 0),
            (-wide * 0.8, -length * 0.12),
            (-wide, -length * 0.42),
            (-wide * 0.6 + way * 2, -length * 0.78),
            (way * 9, -length, "c"),
            (wide * 0.8 + way * 2, -length * 0.7),
            (wide, -length * 0.36),
            (wide * 0.7, -length * 0.1),
        ]
        return at(
            x,
            610 - abs(x) * 0.14,
            shape(leaf, fill, GREEN_LINE, 1.8)
            + sliver(
                [(-wide * 0.5, -length * 0.14), (-wide * 0.56, -length * 0.5), (way * 6, -length * 0.9)],
                GREEN_LIGHT,
                3.4,
            ),
            turn,
        )

    cloth = Cloth([(262, 24.5), (284, 33), (320, 40), (420, 42), (520, 46), (596, 50)], 8)
    skirt = skirt_defs() + shape(cloth.outline(), GREEN_FOLD, GREEN_LINE, 2)
    for x, turn, length, fill in (
        (-40, -19, 236, GREEN_FOLD),
        (40, 19, 222, GREEN_FOLD),
        (-31, -9, 264, GREEN),
        (31, 10, 256, GREEN),
        (-12, -3, 250, GREEN_FOLD),
        (14, 4, 262, GREEN),
        (-38, -29, 168, GREEN),
        (38, 30, 156, GREEN),
        (0, 0, 150, GREEN),
    ):
        skirt += blade(x, turn, length, fill, 13)
    skirt += fall(168, 48, -37, 12) + fall(168, 48, 37, -12) + fall(226, 58, 0, 0)
    top = (
        top_defs()
        + bodice(HEART_NECK)
        + darts()
        + straps()
        + belt("url(#q19b)", ACCENT_LINE)
        + sliver([(0, 222), (1, 240), (0, 258)], ACCENT, 7)
    )
    arch = trace(
        "4 262c, 44 256, 70 250, 84 252, 98 242, 110 240, 118 226, 129 218, 129 202, 136 190, 130 176, 131 162, 121 152, 116 139, 103 135, 92 126, 80 130, 68 127c, 78 146, 76 172, 58 204, 30 232"
    )
    up = shape(arch, "url(#q30i)", LINE, 2) + lines(
        [
            [(24, 250), (80, 226), (112, 186), (104, 146)],
            [(24, 248), (72, 214), (98, 176), (92, 142)],
            [(30, 254), (90, 236), (122, 200)],
        ],
        FOLD,
        1.7,
        opacity=0.8,
    )
    up += sliver([(74, 214), (92, 180), (84, 140)], GLEAM, 7, opacity=0.6)
    sleeves = along_arm(2, 7, 1.4, "url(#q26)", LINE, shoulder=False) + at(
        47, 240, shape(ruffled(32, 12, "broad", 3, 1.6), "url(#q26)", LINE, 1.7), -24
    )
    sleeves += at(47, 240, shape(leaf_of(26, 9, "broad"), "url(#q26b)", ACCENT_LINE, 1.7), 14)
    return skirt, top, sleeve_defs() + both_sides(sleeves), fade("q30i", "{main+40}", "{main+6}") + both_sides(up)


def peony():
    """A skirt from her chest down, as at the court of Tang, a veil of sleeves and a long scarf."""
    cloth = Cloth([(234, 34), (262, 42), (320, 58), (420, 80), (520, 98), (606, 112)], 12)
    skirt = (
        skirt_defs()
        + shape(cloth.outline(7, 4), "url(#q24)", LINE, 2)
        + cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), width=7)
    )
    skirt += cloth.band(0.95, 1.0, "url(#q24b)", ACCENT_LINE, 7, 4)
    for x, y, r, turn in ((-36, 516, 42, 0), (40, 452, 25, 20)):
        skirt += blooms.green(r * 1.5, -70, x, y) + blooms.green(r * 1.5, 64, x, y) + great(x, y, r, turn)
    top = top_defs() + bodice(
        [(0, 224), (14, 218), (30, 215), (40, 214, "c")],
        "{trim}",
        TRIM_LINE,
        side=SIDE[1:3],
        low=[(34, 240, "c"), (0, 242)],
    )
    chest = [(0, 222), (20, 220), (36, 216, "c"), (35.4, 232, "c"), (18, 236), (0, 238)]
    ribbon = trace("-4 236c, 4 236c, 7 300, 4 360, 10 416c, 4 412c, -2 418c, -3 360, 0 300")
    top += (
        shape(both(chest), "url(#q19b)", ACCENT_LINE, 1.8)
        + stroke([(-33, 224), (0, 230), (33, 224)], GOLD, 1.8)
        + at(5, 0, shape(ribbon, "url(#q19b)", ACCENT_LINE, 1.6))
    )
    top += at(-6, 0, shape([(-x, y * 0.88 + 28) + tuple(c) for x, y, *c in ribbon], "url(#q19b)", ACCENT_LINE, 1.6))
    top += bow(0, 232, 1.1, ACCENT)
    wide = trace(
        "24 188c, 41 192.5, 53 206, 66 240, 82 276, 94 302c, 80 326, 58 346c, 46 330, 42 300, 40 256, 36 224, 30 206"
    )
    sleeve = shape(wide, "url(#q26t)", "{main-30}", 1.9, opacity=0.82) + sliver(
        [(46, 216), (56, 270), (60, 336)], "{main-12}", 6, opacity=0.5
    )
    sleeve += sliver([(44, 202), (58, 236), (74, 276)], "ffffff", 5, opacity=0.7)
    hem = [(94, 302), (80, 326), (58, 346)]
    sleeve += cord(hem, ACCENT, ACCENT_LINE, 5.2, 2.8) + stroke(hem, GOLD, 1.4)
    scarf = trace(
        "46 262c, 62 268, 74 262c, 92 300, 104 380, 100 460, 116 540, 112 580c, 100 574, 94 582c, 92 530, 84 460, 90 380, 78 306"
    )
    sleeve += shape(scarf, "url(#q26b)", ACCENT_LINE, 1.8, opacity=0.9) + sliver(
        [(70, 274), (96, 360), (94, 470), (106, 570)], "{accent+45}", 4.5, opacity=0.6
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def floret(x, y, r, turn, fill="url(#q24)", line=LINE, points=6):
    """One of the many small flowers that make a hyacinth or a hydrangea."""
    around_ = [
        (i / points * math.tau + lean, reach)
        for i in range(points)
        for lean, reach in (
            ((0, 1), (math.pi / points, 0.5)) if points > 4 else ((-0.36, 0.98), (0.36, 0.98), (math.pi / 4, 0.44))
        )
    ]
    edge = [(math.sin(a) * r * reach, -math.cos(a) * r * reach) for a, reach in around_]
    return at(x, y, shape(edge, fill, line, 1.5) + circle(0, 0, r * 0.17, TRIM, line, 0.9), turn)


def ball_of(r, points, wide, top, step=0.0):
    """A skirt of florets; wide says half its width at each row."""
    out = ""
    for i, half in enumerate(wide):
        count = max(3, round(half * 2 / (r * 1.5)))
        for k in range(count):
            u = (k + 0.5) / count * 2 - 1
            fill, line = (("url(#q24)", LINE), ("{main+26}", LINE), ("url(#q24b)", ACCENT_LINE))[
                (i * 2 + k * 3) % 5 % 3
            ]
            out += floret(
                half * u, top + i * (step or r * 1.45) + 8 * (1 - u * u), r, i * 31 + k * 23, fill, line, points
            )
    return out


def hyacinth():
    """A dense spike of curled stars between long leaves."""
    widths = (36, 54, 63, 65, 61, 53, 40)
    body = Cloth([(262, 26), (290, 54), (340, 66), (400, 58), (430, 42)], 12)
    skirt = skirt_defs() + shape(body.outline(), "{main-24}", LINE, 2) + ball_of(18, 6, widths, 274)
    strap = (
        shape(leaf_of(128, 9.5, "slim"), GREEN, GREEN_LINE, 1.8)
        + stroke([(0, 12), (0, 112)], GREEN_FOLD, 1.8)
        + sliver([(-4, 20), (-5, 60), (-3, 104)], GREEN_LIGHT, 2.6)
    )
    skirt += (
        at(-14, 262, strap, 37) + at(14, 262, strap, -37) + at(-5, 262, strap, 12, 0.82) + at(6, 262, strap, -14, 0.82)
    )
    top = top_defs() + bodice(HALTER_NECK) + darts() + belt() + bow(0, 264, 1, ACCENT)
    top += cord([(-13, 181.5), (0, 186), (13, 181.5)], ACCENT, ACCENT_LINE, 4, 2.4)
    sleeves = "".join(
        floret(x, y, r, turn, fill, line)
        for x, y, r, turn, fill, line in (
            (45, 204, 12, 0, "url(#q26)", LINE),
            (54, 220, 12, 24, "url(#q26b)", ACCENT_LINE),
            (43, 224, 12, 40, "url(#q26)", LINE),
            (52, 236, 10, 10, "url(#q26)", LINE),
        )
    )
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def jasmine():
    """A hedge in the evening: white stars and blushed buds on deep green; a standing collar."""
    cloth = Cloth([(262, 24.5), (286, 44), (330, 66), (390, 84), (446, 95)], 14)
    skirt = skirt_defs() + fade("q24j", (0, "5fa865"), (1, "35784c"))
    edge = [
        (x, y + (7 if i % 2 else -3), "c") for i, (x, y) in enumerate(flatten(cloth.hem(), steps=2))
    ]  # leaves all along the hem
    right = cloth.edge(1)[:-1]
    outline = [(-24.5, 262, "c"), (24.5, 262, "c")] + right[1:] + edge + [(-x, y) for x, y in right[:0:-1]]
    skirt += shape(outline, "url(#q24j)", "24543a", 2) + cloth.folds((-0.7, -0.2, 0.3, 0.75), "2c6a44", "86c684", 5)
    spray = shape(leaf_of(-30, 8.5, "point"), "7cc07a", "24543a", 1.6) + stroke([(0, -3), (0, -24)], "24543a", 1.1)
    # Buds are blushed, and longer than the open flowers are wide.
    bud = shape([(0, 0, "c"), (2.6, -12), (5.6, -22), (0, -34, "c"), (-5.6, -22), (-2.6, -12)], "fffafc", "a8788c", 1.6)
    bud += sliver([(0, -32), (-3.6, -22), (-1.6, -11)], "f2b6c8", 3)
    places = trace(
        "-68 416 23 10, -24 430 25 40, 24 424 23 12, 68 418 24 50, -46 366 25 30, 2 372 27 0, 48 364 25 20, -24 312 23 50, 26 314 23 8"
    )
    for k, (x, y, r, turn) in enumerate(places):
        skirt += at(x, y, spray, turn + 75) + at(x, y, spray, turn + 215)
        skirt += at(x, y, bud, turn - 24) if k % 2 else ""
    skirt += "".join(great(x, y, r, turn) for x, y, r, turn in places)
    top = top_defs() + bodice(CLOSE_NECK) + darts() + belt()
    opening = [(1, 189), (4, 201), (18, 210), (33, 216)]
    top += cord(opening, ACCENT, ACCENT_LINE, 3, 2)
    top += shape(
        trace("0 181, 10.8 175.5c, 12.5 186.5c, 0 192, -12.5 186.5c, -10.8 175.5c"), "url(#q19b)", ACCENT_LINE, 1.8
    )
    top += "".join(circle(x, y, 2.8, GOLD, GOLD_LINE, 1.2) for x, y in ((2.4, 194), (16, 209.5), (29, 215))) + great(
        -13, 236, 12
    )
    return skirt, top, sleeve_defs() + both_sides(petal_sleeve("spoon"))


def carnation():
    """The flower hangs from its green cup, and each of its many petals is cut into teeth."""
    skirt = skirt_defs()

    def ring(count, reach, wide, high, fill, line, rim):
        """Fans from her waist; the middle one lies on top."""
        out = ""
        for k in sorted(range(count), key=lambda k: -abs(k - (count - 1) / 2)):
            turn = ((k + 0.5) / count * 2 - 1) * reach
            a = math.radians(turn)
            long = 1 / math.hypot(math.sin(a) / wide, math.cos(a) / high)
            half = long * 0.27
            teeth = [
                (half * u, long - (half * u) ** 2 / long * 1.3 - (0 if i % 2 else 7), "c")
                for i, u in enumerate([1 - i / 6 for i in range(13)])
            ]
            fan = shape([(-7, 20, "c"), (7, 20, "c")] + teeth, fill, line, 1.9)
            fan += stroke([(x * 0.97, y - 6) + tuple(c) for x, y, *c in teeth[1:-1]], rim, 3)
            folds = [[(half * u * 0.4, long * 0.45), (half * u * 0.9, long * 0.86)] for u in (-0.55, 0, 0.55)]
            out += at(0, 258, fan + lines(folds, line, 1.5, opacity=0.5), turn)
        return out

    skirt += ring(7, 76, 116, 178, "url(#q24b)", ACCENT_LINE, "{accent+70}")
    skirt += ring(8, 74, 98, 146, "url(#q24)", LINE, TRIM) + ring(
        7, 68, 80, 114, "url(#q24b)", ACCENT_LINE, "{accent+70}"
    )
    skirt += ring(6, 60, 62, 84, "url(#q24)", LINE, TRIM)
    cup = trace("0 258, 24.8 260c, 32 276, 36 304c, 24 292, 13 310c, 6 297, 0 294")
    skirt += shape(both(cup), GREEN, GREEN_LINE, 2) + sliver([(-24, 266), (-28, 280), (-28, 292)], GREEN_LIGHT, 4)
    top = top_defs() + bodice(HEART_NECK, GREEN, GREEN_LINE) + darts(GREEN_FOLD, GREEN_LIGHT)
    frill = [(40, 212), (22, 212), (0, 221), (-22, 212), (-40, 212)]

    def toothed(line, deep, fill, edge):
        flat = flatten(line, steps=5)
        return shape(
            [(x, y + deep + (4.5 if i % 2 else 0), "c") for i, (x, y) in enumerate(flat)]
            + [(x, y - 3, "c") for x, y in flat[::-1]],
            fill,
            edge,
            1.6,
        )

    top += toothed(frill, 9, "url(#q19b)", ACCENT_LINE) + toothed(frill, 3, "{main+20}", LINE)
    sleeves = ""
    for hem, fill, line in (
        ([(76, 232), (66, 246), (52, 252), (36, 248)], "url(#q26b)", ACCENT_LINE),
        ([(70, 216), (62, 229), (50, 234), (36, 230)], "url(#q26)", LINE),
    ):
        teeth = [
            (x + (3 if i % 2 else 0) * 0.5, y + (5 if i % 2 else 0), "c")
            for i, (x, y) in enumerate(flatten(hem, steps=4))
        ]
        sleeves += shape([(35, 206, "c"), (46, 200), (57, 204, "c")] + teeth, fill, line, 1.8)
        sleeves += sliver(
            [(46, 206), (52, 220), (54, hem[1][1] + 2)],
            "{main-28}" if line == LINE else "{accent-28}",
            3.4,
            opacity=0.7,
        )
    return skirt, top, sleeve_defs() + both_sides(sleeves)


GLOSS, GLOSS_LINE, GLOSS_LIGHT = "3f9460", "235c40", "8fd0a0"


def glossy(length, turn, x=0.0, y=262, wide=0.26):
    """A thick dark leaf that shines, as those of camellias and gardenias do; it hangs before it is turned."""
    return at(
        x,
        y,
        shape(leaf_of(length, length * wide, "point"), GLOSS, GLOSS_LINE, 1.8)
        + stroke([(0, length * 0.1), (0, length * 0.86)], GLOSS_LINE, 1.3)
        + sliver(
            [(length * s * wide, length * t) for s, t in ((-0.4, 0.3), (-0.62, 0.52), (-0.3, 0.78))], GLOSS_LIGHT, 5
        ),
        turn,
    )


def camellia():
    """She stands in the heart of a flower: round petals in rings, and its golden brush below her belt."""
    skirt = skirt_defs() + "".join(
        glossy(length, turn) for turn, length in ((-64, 142), (64, 142), (-26, 200), (26, 200))
    )

    def ring(count, reach, wide, high, size, fill):
        out = ""
        for k in sorted(range(count), key=lambda k: -abs(k - (count - 1) / 2)):
            turn = ((k + 0.5) / count * 2 - 1) * reach
            a = math.radians(turn)
            long = 1 / math.hypot(math.sin(a) / wide, math.cos(a) / high)
            out += at(
                0,
                262,
                shape(leaf_of(long, size, "broad"), fill, LINE, 2)
                + sliver(
                    [(-size * 0.62, long * 0.72), (-size * 0.5, long * 0.88), (-size * 0.1, long * 0.93)], GLEAM, 6
                )
                + sliver([(0, long * 0.4), (1, long * 0.6), (0, long * 0.82)], FOLD, 4, opacity=0.6),
                turn,
            )
        return out

    skirt += ring(5, 78, 122, 172, 54, "url(#q24)") + ring(4, 66, 88, 122, 46, "{main+20}")
    brush = [
        ((6 * math.sin(a), 262), (long * math.sin(a), 262 + long * math.cos(a)))
        for a, long in ((math.radians(k * 13), 58 if k % 2 else 47) for k in range(-6, 7))
    ]
    skirt += lines(brush, "c98a2c", 5) + lines(brush, "ffe9a0", 2.4)
    skirt += "".join(ellipse(x, y, 4.4, 4.4, "ffd75e", "b07a2c", 1.5) for _, (x, y) in brush)
    top = top_defs() + bodice(CLOSE_NECK) + darts() + belt("url(#q19b)", ACCENT_LINE)
    cape = ""
    for row, (y, count, half, length, wide) in enumerate(
        ((214, 6, 45, 44, 15.5), (199, 5, 34, 38, 15), (186, 4, 20, 31, 13))
    ):
        for k in sorted(range(count), key=lambda k: -abs(k - (count - 1) / 2)):
            u = (k + 0.5) / count * 2 - 1
            part = shape(leaf_of(length, wide, "broad"), ("url(#q26)", "{main+22}")[row % 2], LINE, 1.7)
            part += sliver(
                [(-wide * 0.5, length * 0.5), (-wide * 0.7, length * 0.72), (-wide * 0.2, length * 0.92)],
                GLEAM,
                2.6,
                opacity=0.75,
            )
            cape += at(half * u, y + 2 - 9 * u * u + 4, part, u * -46)
    cape += shape(
        trace("0 184, 10.8 180c, 14 190c, 0 197, -14 190c, -10.8 180c"), "url(#q26b)", ACCENT_LINE, 1.8
    ) + circle(0, 190, 4, GOLD, GOLD_LINE, 1.4)
    return skirt, top, sleeve_defs() + both_sides(along_arm(2, 7, 2, "url(#q26)", LINE, shoulder=False)) + cape


def narcissus():
    """A frilled trumpet comes out of a star."""
    rim = [
        (
            78 * math.cos(math.pi * i / 22),
            484 + (13 + (5 if i % 2 else -1)) * math.sin(math.pi * i / 22) + (5 if i % 2 else 0),
        )
        for i in range(23)
    ]
    skirt = skirt_defs() + shape(
        both([(0, 470), (60, 474), (78, 484), (50, 497), (0, 501)]), "{accent-34}", ACCENT_LINE, 1.8
    )
    tube = (
        [(-24, 290, "c"), (24, 290, "c"), (33, 330), (36, 390), (45, 440), (62, 468)]
        + [(x, y) for x, y in rim]
        + [(-62, 468), (-45, 440), (-36, 390), (-33, 330)]
    )
    skirt += shape(tube, "url(#q24b)", ACCENT_LINE, 2)
    for x in (-26, -9, 9, 26):
        skirt += sliver([(x * 0.7, 320), (x, 400), (x * 2, 488)], "{accent-28}", 5, opacity=0.6)
    skirt += sliver([(-24, 330), (-27, 400), (-48, 470)], "{accent+50}", 7, opacity=0.7) + stroke(
        [(x * 0.94, y - 9) for x, y in rim[1:-1]], "{accent+50}", 2, opacity=0.8
    )
    skirt += "".join(
        hung(124 - abs(turn) * 0.2, 29, turn, "point", tone=tone, fill=fill)
        for turn, tone, fill in (
            (-70, "main", "{main-10}"),
            (70, "main", "{main-10}"),
            (-48, "main", ""),
            (48, "main", ""),
            (-17, "main", ""),
            (17, "main", ""),
        )
    )
    top = (
        top_defs()
        + bodice(ROUND_NECK)
        + darts()
        + round_collar("url(#q19b)", ACCENT_LINE)
        + belt()
        + bow(0, 208, 0.8, GREEN)
    )
    trumpet = trace(
        "33 192, 44 191, 54 202, 60 222, 74 240c, 66 243, 61 249c, 54 246, 47 250c, 42 243, 35 241c, 38 220"
    )
    sleeve = (
        shape(trumpet, "url(#q26)", LINE, 1.9)
        + sliver([(42, 196), (50, 216), (54, 244)], FOLD, 3.6, opacity=0.6)
        + sliver([(46, 194), (55, 208), (62, 228)], "ffffff", 4, opacity=0.7)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def cherry():
    """Five notched petals below a wide sash, sleeves like wings."""

    def part(length, wide, turn, tone):
        rays = "".join(
            stroke([(x * 0.3, length * 0.1), (x, length * 0.42 - abs(x) * 0.5)], "{accent-20}", 1.8)
            + circle(x, length * 0.43 - abs(x) * 0.5, 2.7, GOLD, GOLD_LINE, 1)
            for x in (-9, 0, 9)
        )
        return (
            at(turn * -0.42, 262, shape(leaf_of(length, wide, "clover"), tone, "{accent-34}", 2), turn)[:-5]
            + sliver(
                [(-wide * 0.8, length * 0.5), (-wide * 0.96, length * 0.7), (-wide * 0.66, length * 0.92)],
                "ffffff",
                6,
                opacity=0.75,
            )
            + sliver([(0, length * 0.46), (1, length * 0.6), (0, length * 0.74)], FOLD, 3.4)
            + rays
            + "</g>\n"
        )

    cloth = Cloth([(262, 24.5), (284, 44), (330, 66), (410, 84)], 13)
    skirt = (
        skirt_defs()
        + fade("q24s", (0, ACCENT), (0.4, MAIN), (1, "{main+55}"))
        + cloth.lace(1.0, 9, 5, 3)
        + shape(cloth.outline(5, 3), "url(#q24b)", ACCENT_LINE, 1.9)
    )
    for turn in (-54, 54, -27, 27, 0):
        skirt += part(122 if abs(turn) > 40 else 134, 31 if turn else 34, turn, "url(#q24s)")
    top = top_defs() + bodice(CROSSED_NECK) + darts()
    for side in (-1, 1):
        line = [(side * 12, 183), (side * 9, 200), (side * 0.5, 216), (side * -12, 236)]
        top += cord(line, TRIM, TRIM_LINE, 6.4, 2.6) + stroke([(x + side * 2, y) for x, y in line], ACCENT, 1.4)
    obi = [(0, 238), (14, 237), (30.4, 234, "c"), (26, 256), (26.4, 271, "c"), (0, 275)]
    top += (
        shape(both(obi), "url(#q19b)", ACCENT_LINE, 1.9)
        + cord([(-27, 253), (0, 257), (27, 253)], TRIM, TRIM_LINE, 3, 2)
        + great(0, 256, 12)
    )
    wide = trace("31 193, 41 193.5, 52 206, 64 236, 80 266, 95 292c, 84 314, 64 328, 46 326c, 40 300, 40 256, 36 224")
    sleeve = (
        shape(wide, "url(#q26)", LINE, 1.9)
        + sliver([(46, 216), (54, 260), (56, 318)], FOLD, 6, opacity=0.55)
        + sliver([(46, 202), (60, 234), (78, 272)], GLEAM, 4.5, opacity=0.6)
    )
    hem = [(94, 293), (83, 313), (64, 326), (47, 324)]
    sleeve += great(67, 292, 13, 12) + great(50, 262, 7, -10) + cord(hem, ACCENT, ACCENT_LINE, 4, 2.4)
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeve)),
        (
            both_sides(
                at(
                    6,
                    250,
                    shape(
                        [(0, 0, "c"), (20, -26), (52, -30), (62, -6), (46, 18), (18, 16)], "url(#q30c)", ACCENT_LINE, 2
                    )
                    + sliver([(10, -4), (30, -12), (50, -10)], "{accent-28}", 3),
                )
            )
            + fade("q30c", (0, "{accent+14}"), (1, "{accent-14}"))
        ),
    )


def first_bloom():
    """The first flower one ever grew: it has just opened in its pot."""
    skirt = skirt_defs() + fade("q24p", (0, "e8996a"), (0.6, "d67f52"), (1, "b9643f"))
    pot = [(0, 330), (74, 330, "c"), (55, 452, "c"), (30, 459), (0, 461)]
    rim = [(0, 314), (60, 310), (86, 304, "c"), (83, 336, "c"), (50, 344), (0, 347)]
    line = "8a4a30"
    skirt += shape(both(pot), "url(#q24p)", line, 2.2) + sliver([(-60, 352), (-55, 400), (-47, 444)], "ffc89c", 9)
    skirt += sliver([(62, 352), (56, 400), (48, 446)], "a85a38", 9, opacity=0.6)
    skirt += ellipse(0, 304, 85, 17, "7a4f3c", line, 2) + "".join(
        circle(x, y, 2.6, "a87658") for x, y in ((-66, 303), (-48, 311), (58, 309), (72, 302), (38, 314), (-30, 315))
    )
    skirt += shape(both(rim), "url(#q24p)", line, 2.2) + sliver([(-78, 314), (-50, 321), (-20, 323)], "ffc89c", 6)
    heart = trace("0 424c, -24 402, -23 384, -11 379, 0 389c, 11 379, 23 384, 24 402")
    skirt += shape(heart, "url(#q24b)", ACCENT_LINE, 2) + sliver([(-17, 396), (-16, 388), (-10, 385)], "ffffff", 4)
    part = (
        shape(leaf_of(66, 17, "point"), "url(#q24)", LINE, 1.9)
        + stroke([(0, 8), (0, 54)], "{main-40}", 1.7)
        + sliver([(-8, 18), (-10, 34), (-5, 52)], GLEAM, 4, opacity=0.7)
    )
    skirt += "".join(at(turn * -0.3, 261, part, turn) for turn in (-66, 66, -34, 34, 0))
    top = (
        top_defs()
        + bodice(ROUND_NECK)
        + darts()
        + belt("url(#q19b)", ACCENT_LINE)
        + "".join(circle(0, y, 2.4, TRIM, TRIM_LINE, 1.1) for y in (226, 238, 250))
    )
    for x, y, turn in ((19, 189, -40), (-19, 189, 40), (9, 199, -18), (-9, 199, 18)):
        top += at(
            x,
            y,
            shape(leaf_of(25, 7.5, "point"), "{main+24}", LINE, 1.6) + stroke([(0, 4), (0, 18)], "{main-30}", 1.2),
            turn,
        )
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(
                puff(fill="url(#q26b)", line=ACCENT_LINE).replace(FOLD, "{accent-28}").replace(GLEAM, "{accent+45}")
            )
        ),
    )


# ---------------------------------------------------------------- rich


def orchid():
    """A moth orchid: its broad petals are her wings, its lip hangs from her waist."""
    cloth = Cloth(trace("262 24.5, 284 31, 314 39, 380 38, 460 42, 540 54, 606 74"), 10)
    skirt = (
        skirt_defs()
        + shape(cloth.outline(5, 3.5), "url(#q24)", LINE, 2)
        + cloth.folds((-0.6, 0.1, 0.6), width=6, start=0.3)
        + cloth.band(0.94, 0.965, "url(#q24b)", None, 5, 3.5)
    )
    skirt += (
        sliver([(-28, 300), (-30, 360), (-27, 440)], GLEAM, 6, opacity=0.6)
        + at(-10, 262, petal_leaf(), 15)
        + at(10, 262, petal_leaf(), -15)
    )
    lip = trace("0 262, 17 262c, 40 276, 46 300, 32 312, 20 304, 22 330, 14 362, 0 384c")
    for side in (-1, 1):
        curl = [
            (side * 3, 378),
            (side * 10, 412),
            (side * 2, 440),
            (side * 14, 462),
            (side * 24, 452),
            (side * 18, 444),
        ]
        skirt += cord(curl, ACCENT, ACCENT_LINE, 2.8)
    skirt += shape(both(lip), "url(#q24b)", ACCENT_LINE, 2)
    skirt += both_sides(
        sliver([(8, 272), (26, 284), (36, 300)], "{accent+45}", 4)
        + sliver([(4, 300), (10, 330), (4, 366)], "{accent-30}", 4)
    )
    skirt += "".join(circle(x, y, 2.2, "{accent+60}") for x, y in ((0, 300), (-6, 314), (6, 314), (0, 330))) + ellipse(
        0, 277, 11, 9, "fff0b8", "b07a2c", 1.8
    )
    skirt += circle(-3, 274, 2.4, "ffffff")
    top = top_defs() + bodice(HALTER_NECK) + darts()
    top += stroke([(-13, 181.5), (0, 186), (13, 181.5)], ACCENT_LINE, 6.4)
    top += stroke([(-13, 181.5), (0, 186), (13, 181.5)], ACCENT, 4) + "".join(
        sliver([(0, 268), (x * 0.6, 244), (x, 218)], "{accent+20}", 3, opacity=0.8) for x in (-22, -9, 9, 22)
    )
    wing = trace("0 0c, 24 -46, 66 -72, 108 -54, 124 -10, 112 34, 76 54, 34 44")
    back = fade("q30o", (0, "{trim}"), (0.5, "{main+40}"), (1, MAIN))
    veins = "".join(
        sliver([(16, 0), (56, y * 0.6), (104, y)], "{accent-6}", 3.4, opacity=0.6) for y in (-44, -20, 4, 28)
    )
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(along_arm(3, 7, 1.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent"))),
        (back + both_sides(at(8, 248, shape(wing, "url(#q30o)", LINE, 2) + veins))),
    )


def petal_leaf():
    """A long, narrow petal that hangs; for those that are turned by hand."""
    return (
        shape(leaf_of(238, 28, "slim"), "url(#q24)", LINE, 2)
        + sliver([(0, 47.6), (1, 119), (0, 214.2)], FOLD, 4, opacity=0.6)
        + sliver([(-14, 71.4), (-19.6, 142.8), (-14, 209.4)], GLEAM, 5, opacity=0.6)
    )


def lotus():
    """She stands in the flower, the flower on its leaf."""
    cloth = Cloth([(262, 25), (288, 37), (320, 56), (380, 82), (440, 104), (478, 116)], 18)
    skirt = (
        skirt_defs()
        + fade("q24l", (0, "{leaf|6fbb7c}"), (1, "{leaf+30|a6dc9a}"))
        + fade("q24p", (0, "{main-4}"), (0.6, "{main+30}"), (1, TRIM))
    )
    skirt += shape(cloth.outline(6, 6), "url(#q24l)", GREEN_LINE, 2.2)
    for u in (-0.86, -0.56, -0.28, 0, 0.28, 0.56, 0.86):
        skirt += stroke([cloth.at(u * 0.7, 0.05), cloth.at(u * 0.94, 0.55), cloth.at(u, 0.94)], GREEN_LIGHT, 2.2)
        skirt += stroke([cloth.at(u * 0.94, 0.55), cloth.at(u + 0.09, 0.8)], GREEN_LIGHT, 1.6)
    skirt += "".join(
        circle(*cloth.at(u, v), r, "ffffff", opacity=0.75)
        for u, v, r in ((-0.42, 0.66, 3.4), (0.4, 0.84, 4), (0.12, 0.72, 2.6))
    )

    def part(length, wide, turn, x, y, fill):
        return at(
            x,
            y,
            shape(leaf_of(-length, wide, "point"), fill, LINE, 2)
            + sliver([(0, -length * 0.16), (1, -length * 0.46), (0, -length * 0.84)], FOLD, 3, opacity=0.7)
            + sliver(
                [(-wide * 0.5, -length * 0.3), (-wide * 0.68, -length * 0.54), (-wide * 0.3, -length * 0.82)],
                "ffffff",
                3.6,
                opacity=0.7,
            ),
            turn,
        )

    for turn, length, fill in (
        (-74, 104, "{main-8}"),
        (74, 104, "{main-8}"),
        (-54, 106, "{main-8}"),
        (54, 106, "{main-8}"),
        (-38, 94, "url(#q24p)"),
        (38, 94, "url(#q24p)"),
    ):
        skirt += part(length, 23, turn, turn * 0.1, 342, fill)
    for turn, length in trace("-88 88, 88 88, -62 84, 62 84, -34 76, 34 76, 0 70"):
        skirt += part(length, 21, turn, turn * 0.2, 350 - abs(turn) * 0.12, "url(#q24p)")
    top = (
        top_defs()
        + bodice(HEART_NECK)
        + darts()
        + straps(ACCENT_LINE, ACCENT)
        + cord([(-37, 216), (-20, 212), (0, 221), (20, 212), (37, 216)], GOLD, GOLD_LINE, 2.8)
    )
    top += circle(0, 226, 5, ACCENT, ACCENT_LINE, 1.5) + "".join(
        stroke([(x, 231), (x * 1.4, 246)], GOLD_LINE, 1.4) + circle(x * 1.4, 247, 2, GOLD, GOLD_LINE, 0.9)
        for x in (-5, 0, 5)
    )
    scarf = trace(
        "40 208c, 56 214, 66 240, 82 262, 104 300, 112 350, 104 400, 120 450c, 108 446, 98 456c, 92 400, 98 350, 88 306, 66 270, 50 262c, 48 236"
    )
    sleeves = shape(scarf, "url(#q26b)", ACCENT_LINE, 1.8, opacity=0.86) + sliver(
        [(50, 216), (64, 250), (98, 312), (100, 420)], "{accent+55}", 4, opacity=0.7
    )
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeves + cord([(58.5, 258), (54, 262), (47, 262)], GOLD, GOLD_LINE, 3.6, 2.4))),
    )


def hydrangea():
    """A ball of small flowers, and a clear cape for the rain in which it blooms."""
    body = Cloth([(262, 26), (284, 60), (330, 84), (384, 80), (424, 50)], 12)
    skirt = skirt_defs() + "".join(
        at(
            turn * -0.4,
            262,
            shape(leaf_of(112, 30, "point"), GREEN, GREEN_LINE, 1.9) + stroke([(0, 10), (0, 96)], GREEN_FOLD, 2),
            turn,
        )
        for turn in (-66, 66)
    )
    skirt += shape(body.outline(), "{main-24}", LINE, 2) + ball_of(21, 4, (40, 64, 78, 80, 74, 54), 276, 27)
    skirt += sepals(-56, 56, -24, 24, length=44, wide=11)
    top = (
        top_defs()
        + bodice(ROUND_NECK)
        + darts()
        + belt()
        + "".join(circle(0, y, 2.4, TRIM, TRIM_LINE, 1.1) for y in (226, 238, 250))
    )
    cape = trace("0 190, 14 184c, 30 187, 48 196, 64 222, 78 262, 84 284c, 62 294, 34 292c, 16 262, 3 214c")
    over = shape(cape, "{trim}", "{main-40}", 1.9, opacity=0.62) + sliver(
        [(34, 192), (56, 226), (70, 280)], "ffffff", 6, opacity=0.8
    )
    over += stroke([(82, 281), (62, 289), (35, 287)], ACCENT, 2.6, opacity=0.9)
    over += "".join(
        shape([(x, y - 6, "c"), (x + 3, y), (x, y + 3.4), (x - 3, y)], "bfe0fa", "7fa9d0", 1)
        for x, y in ((46, 232), (58, 262), (34, 256), (68, 276))
    )
    collar = [(0, 188), (10, 180, "c"), (22, 186), (26, 198, "c"), (12, 208), (1, 204, "c")]
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(puff() + over + shape(collar, "url(#q26b)", ACCENT_LINE, 1.8))
            + bow(0, 204, 0.9, ACCENT)
        ),
    )


def strings(*places):
    """Wisteria that hangs: where, how long, how it is turned."""
    return "".join(spot(x, y, turn, length / 100, "raceme") for x, y, length, turn in places)


def wisteria():
    """Strings of blossom hang from her waist and from her sleeves."""
    cloth = Cloth([(262, 24.5), (284, 36), (320, 47), (420, 64), (520, 82), (606, 100)], 11)
    skirt = (
        skirt_defs()
        + fade("q24w", (0, MAIN), (0.5, "{main+40}"), (1, TRIM))
        + shape(cloth.outline(6, 3.5), "url(#q24w)", LINE, 2)
    )
    skirt += cloth.folds((-0.8, -0.48, -0.16, 0.16, 0.48, 0.8), width=6) + cloth.lace(1.0, 9, 6, 3.5)
    skirt += strings((-50, 306, 128, 10), (50, 306, 128, -10), (-29, 288, 182, 5), (29, 288, 182, -5), (0, 282, 206, 0))
    skirt += "".join(
        blooms.green(length, turn, x, 276, 0.34)
        for x, turn, length in trace(
            "-40 -112 34, 40 112 34, -26 -150 34, 26 150 34, -8 170 30, 10 -170 30, -14 -104 30, 14 104 30"
        )
    )
    top = top_defs() + bodice(CROSSED_NECK) + darts()
    for side in (-1, 1):
        line = [(side * 12, 183), (side * 9, 200), (side * 0.5, 216), (side * -12, 240), (side * -17, 258)]
        top += cord(line, ACCENT, ACCENT_LINE, 5.4, 2.6)
    top += shape(both([(0, 252), (26, 249, "c"), (26.4, 269, "c"), (0, 273)]), "{main-34}", LINE, 1.8) + stroke(
        [(-25, 259), (0, 263), (25, 259)], GOLD, 2.2
    )
    wide = trace("31 193, 41 193.5, 52 206, 63 236, 78 266, 95 294c, 84 314, 64 328, 46 326c, 41 296, 40 256, 36 224")
    sleeve = (
        strings((92, 290, 128, -4))
        + shape(wide, "url(#q26)", LINE, 1.9)
        + sliver([(46, 216), (54, 262), (56, 318)], FOLD, 6, opacity=0.55)
    )
    sleeve += sliver([(46, 202), (60, 234), (78, 274)], GLEAM, 4.5, opacity=0.6)
    hem = [(94, 295), (83, 313), (64, 326), (47, 324)]
    return skirt, top, sleeve_defs() + both_sides(sleeve + cord(hem, ACCENT, ACCENT_LINE, 3.8))


def magnolia():
    """Thick petals, purple where they begin, over a long petticoat; she wears its bare twig."""
    veil = Cloth([(262, 24.5), (300, 44), (400, 64), (500, 80), (590, 94)], 10)
    skirt = (
        skirt_defs()
        + fade("q24v", (0.5, "{accent+40}"), (0.72, "{accent+70}"))
        + fade("q24m", (0, ACCENT), (0.3, "{accent+45}"), (0.7, MAIN), (1, "{main+30}"))
        + shape(veil.outline(6, 3.5), "url(#q24v)", ACCENT_LINE, 1.8)
    )
    skirt += veil.folds((-0.7, -0.35, 0, 0.35, 0.7), "{accent+30}", TRIM, 6)

    def part(length, wide, turn):
        return at(
            turn * -0.42,
            262,
            shape(leaf_of(length, wide, "spoon"), "url(#q24m)", ACCENT_LINE, 2)
            + sliver([(0, length * 0.08), (2, length * 0.4), (0, length * 0.72)], "{accent-10}", 6, opacity=0.7)
            + sliver(
                [(-wide * 0.5, length * 0.46), (-wide * 0.72, length * 0.7), (-wide * 0.4, length * 0.9)],
                "ffffff",
                7,
                opacity=0.85,
            ),
            turn,
        )

    skirt += part(168, 39, -37) + part(168, 39, 37) + part(204, 42, -19) + part(204, 42, 19) + part(190, 46, 0)
    top = (
        top_defs()
        + bodice([(0, 214), (12, 206), (20, 197), (24, 188.5, "c")] + SHOULDER, "url(#q19b)", ACCENT_LINE)
        + darts("{accent-28}", "{accent+45}")
    )
    twig = [(-27, 262), (-8, 268), (10, 262), (27, 266)]
    top += cord(twig, "a5785c", "5d3a30", 4, 3) + cord([(6, 263), (16, 240), (10, 222)], "a5785c", "5d3a30", 2.6, 2.4)
    top += at(9, 224, shape(leaf_of(-18, 6, "point"), "d8cfc0", "8a7a68", 1.5), -10) + great(-16, 250, 16, -16)
    stole = trace("31 192c, 46 192, 60 206, 70 236, 74 264c, 60 270, 44 264c, 40 236, 34 212")
    sleeves = along_arm(3, 7, 1.6, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim") + shape(
        stole, "url(#q26)", LINE, 1.9
    )
    sleeves += sliver([(44, 198), (56, 226), (62, 262)], FOLD, 5, opacity=0.6) + sliver(
        [(48, 196), (62, 218), (68, 246)], "ffffff", 4, opacity=0.8
    )
    return (
        skirt,
        top,
        (sleeve_defs() + both_sides(sleeves + cord([(73, 262), (60, 267), (45, 262)], ACCENT, ACCENT_LINE, 3, 2))),
    )


def gardenia():
    """One flower that turns around itself: creamy petals in a whorl, butter at its heart, on thick dark leaves."""
    x0, y0 = 0, 372
    skirt = skirt_defs() + "".join(
        glossy(long, turn, x0, y0, 0.21)
        for long, turn in ((140, -58), (140, 58), (133, -98), (133, 98), (146, -20), (146, 20))
    )

    def whorl(count, long, wide, start, fill):
        """Each petal lies over the next one, and its tip leans that way."""
        petal = [
            (0, 0, "c"),
            (-wide * 0.9, -long * 0.3),
            (-wide * 0.95, -long * 0.72),
            (-wide * 0.2, -long),
            (wide * 0.75, -long * 0.96),
            (wide * 1.15, -long * 0.72, "c"),
            (wide * 0.72, -long * 0.4),
        ]
        inside = shape(petal, fill, LINE, 2)
        inside += sliver([(wide * 0.1, -long * 0.44), (wide * 0.5, -long * 0.7), (wide * 0.96, -long * 0.74)], FOLD, 5)
        inside += sliver(
            [(-wide * 0.62, -long * 0.5), (-wide * 0.6, -long * 0.74), (-wide * 0.1, -long * 0.9)], "ffffff", 6
        )
        return "".join(at(x0, y0, inside, start + 360 * k / count) for k in range(count))

    skirt += whorl(7, 110, 46, 12, "url(#q24)") + whorl(6, 80, 37, 40, "fffbea") + whorl(5, 53, 27, 10, "fff3cc")
    skirt += whorl(4, 31, 17, 30, "ffe9a6") + circle(x0, y0, 6, "ffdf82", "c09a48", 1.6)
    top = top_defs() + bodice(HEART_NECK) + darts() + belt("url(#q19b)", ACCENT_LINE)
    wrap = [(42, 200), (24, 211), (0, 226), (-24, 211), (-42, 200)]
    top += (
        cord(wrap, MAIN, LINE, 11.6, 3.4)
        + stroke([(x, y - 2) for x, y in wrap], "ffffff", 3, opacity=0.9)
        + stroke([(x, y + 3) for x, y in wrap], FOLD, 1.6)
    )
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(
                along_arm(3, 7, 1.5, "url(#q26)", LINE, shoulder=False)
                + cord([(60, 258), (55, 263), (46.5, 263.5)], ACCENT, ACCENT_LINE, 3, 2)
            )
        ),
    )


def snowdrop():
    """Three white drops hang over a cup with green marks."""
    cup = Cloth([(262, 25), (286, 42), (330, 54), (404, 60)], 12)
    skirt = skirt_defs() + shape(cup.outline(4, 5), TRIM, LINE, 2) + cup.folds((-0.5, 0.5), FOLD, "ffffff", 5)
    for u in (-0.72, -0.24, 0.24, 0.72):
        x, y = cup.at(u, 0.9)
        skirt += stroke([(x - 9, y), (x, y - 17), (x + 9, y)], GREEN, 6)

    def drop(length, wide, turn):
        return at(
            turn * -0.4,
            262,
            shape(leaf_of(length, wide, "drop"), "url(#q24)", LINE, 2)
            + sliver([(0, length * 0.2), (1, length * 0.5), (0, length * 0.88)], FOLD, 4, opacity=0.6)
            + sliver(
                [(wide * 0.3, length * 0.4), (wide * 0.62, length * 0.64), (wide * 0.4, length * 0.88)],
                FOLD,
                3,
                opacity=0.5,
            )
            + sliver(
                [(-wide * 0.4, length * 0.42), (-wide * 0.7, length * 0.66), (-wide * 0.4, length * 0.9)],
                "ffffff",
                7,
                opacity=0.9,
            ),
            turn,
        )

    skirt += drop(178, 37, -35) + drop(178, 37, 35) + drop(200, 36, 0)
    top = top_defs() + bodice(HIGH_NECK, GREEN, GREEN_LINE) + darts(GREEN_FOLD, GREEN_LIGHT)
    top += shape(both([(0, 256), (26, 252, "c"), (28, 266), (25, 274, "c"), (0, 279)]), GREEN, GREEN_LINE, 1.9)
    top += "".join(circle(0, y, 2.5, TRIM, TRIM_LINE, 1.1) for y in (218, 230, 242))
    cape = trace("0 192, 12 185c, 28 188, 44 195, 56 212, 62 230c, 50 240, 36 232c, 24 240, 12 231c, 0 237")
    over = shape(both(cape), "url(#q26)", LINE, 2) + both_sides(
        sliver([(22, 192), (33, 210), (37, 230)], FOLD, 4, opacity=0.55)
    )
    over += sliver([(-32, 194), (-47, 208), (-54, 226)], "ffffff", 5, opacity=0.9)
    return (
        skirt,
        top,
        (
            sleeve_defs()
            + both_sides(along_arm(0, 7, 2.4, "url(#q26)", LINE))
            + over
            + fur([(18, 186), (10, 194), (0, 197), (-10, 194), (-18, 186)], 6)
            + bow(0, 205, 0.9, ACCENT)
        ),
    )


def edelweiss():
    """A dirndl from the high meadows, with its apron and silver laces."""
    cloth = Cloth([(262, 24.5), (284, 46), (330, 70), (420, 94), (476, 106)], 14)
    skirt = (
        skirt_defs()
        + cloth.lace(1.0, 9, 6, 4)
        + shape(cloth.outline(6, 4), "url(#q24)", LINE, 2)
        + cloth.folds((-0.86, -0.62, 0.62, 0.86), width=7)
    )
    skirt += cloth.band(0.86, 0.91, "url(#q24b)", ACCENT_LINE, 6, 4)
    apron = trace("0 264, 18 263c, 34 300, 48 370, 56 446c, 30 455, 0 458")
    skirt += lace([(56, 446), (30, 455), (0, 458), (-30, 455), (-56, 446)], 9) + shape(both(apron), TRIM, TRIM_LINE, 2)
    skirt += both_sides(sliver([(10, 276), (24, 350), (30, 446)], "{trim-18}", 6))
    skirt += (
        stroke([(-52, 428), (-28, 437), (0, 440), (28, 437), (52, 428)], ACCENT, 3.4)
        + blooms.green(34, -76, -12, 384)
        + blooms.green(34, 76, 12, 384)
        + great(0, 382, 27)
    )
    top = top_defs() + bodice([(0, 210), (13, 207), (22, 200), (27, 190, "c")] + SHOULDER, TRIM, TRIM_LINE)
    top += lace([(27, 191), (14, 206), (0, 210), (-14, 206), (-27, 191)], 6, holes=False)
    vest = trace(
        "5 236c, 14 224, 25 208, 31 192c, 37 193, 42 201, 38 214c, 34.5 228, 31.5 243, 27 256, 25.3 269c, 5 273c"
    )
    top += shape([(-5, 236, "c"), (5, 236, "c"), (5, 273, "c"), (-5, 273, "c")], "{accent+50}", ACCENT_LINE, 1.2)
    top += both_sides(
        shape(vest, "url(#q19b)", ACCENT_LINE, 1.9)
        + sliver([(32, 204), (28, 230), (22, 262)], "{accent-28}", 4, opacity=0.6)
    )
    top += "".join(
        stroke([(-7, y), (7, y + 7)], "f2f2f8", 1.8)
        + stroke([(7, y), (-7, y + 7)], "f2f2f8", 1.8)
        + both_sides(circle(7.4, y, 1.8, GOLD, GOLD_LINE, 0.8))
        for y in (240, 250, 260)
    )
    top += at(-18, 268, bow(0, 0, 1, ACCENT))
    return skirt, top, sleeve_defs() + both_sides(blouse_puff(1.4))


MOTIFS = dict(blooms.MOTIFS)
CUTS = {
    "wig": curls.CUTS,
    **posies.CUTS,
    "dress": {
        "rosebud": (rosebud, "层瓣裙 / Layered Dress", "short"),
        "daisy": (daisy, "花瓣裙 / Petal Dress", "short"),
        "tulip": (tulip, "花苞裙 / Cup Dress", "short"),
        "sunflower": (sunflower, "花盘背带裙 / Pinafore", "short"),
        "poppy": (poppy, "薄纱裙 / Silk Dress", "short"),
        "pansy": (pansy, "蝶瓣裙 / Flutter Dress", "short"),
        "bluebell": (bluebell, "铃铛裙 / Bell Dress", "long"),
        "clover": (clover, "背带裙 / Pinafore", "short"),
        "lavender": (lavender, "田园长裙 / Field Dress", "long"),
        "lily": (lily, "花瓣礼服 / Petal Gown", "long"),
        "iris": (iris, "垂瓣礼服 / Gown", "long"),
        "peony": (peony, "齐胸长裙 / Tang Dress", "long"),
        "hyacinth": (hyacinth, "花穗裙 / Cluster Dress", "short"),
        "jasmine": (jasmine, "花篱旗袍 / Hedge Qipao", "short"),
        "carnation": (carnation, "齿瓣裙 / Frilled Dress", "short"),
        "camellia": (camellia, "花心披肩裙 / Caped Dress", "short"),
        "narcissus": (narcissus, "喇叭裙 / Trumpet Dress", "long"),
        "cherry": (cherry, "和风裙 / Kimono", "short"),
        "bud": (first_bloom, "花盆裙 / Pot Dress", "short"),
        "orchid": (orchid, "蝶翼礼服 / Wing Gown", "slim"),
        "lotus": (lotus, "碧叶裙 / Leaf Dress", "long"),
        "hydrangea": (hydrangea, "雨衣裙 / Rain Dress", "short"),
        "wisteria": (wisteria, "垂花长裙 / Gown", "long"),
        "magnolia": (magnolia, "花瓣纱裙 / Veil Gown", "long"),
        "gardenia": (gardenia, "旋瓣裙 / Swirl Dress", "short"),
        "snowdrop": (snowdrop, "垂瓣裙 / Dress", "short"),
        "edelweiss": (edelweiss, "阿尔卑斯裙 / Dirndl", "long"),
    },
}
