"""What the flowers of the garden call: every day's clothes, each in the shape of its flower."""
from body import bow
from clothes import *
from extras import CROWN, GOLD, GOLD_LIGHT, GOLD_LINE, bloom, leaf
from fashion import blooms, curls, posies
from fashion.blooms import around, great, leaf_of
from pen import *

GREEN, GREEN_LINE, GREEN_FOLD, GREEN_LIGHT = "{leaf|8fc766}", "{leaf-55|4f7f3e}", "{leaf-26|6fa54c}", "{leaf+45|c4e69a}"

# ---------------------------------------------------------------- petals as cloth


def hung(length, wide, turn=0.0, tip="broad", tone="main", fill="", x=None, y=262, rim=False, folds=True):
    """A petal that hangs from her waist; the further it is turned, the further out it begins."""
    fill = fill or {"main": "url(#q24)", "accent": "url(#q24b)"}.get(tone, "{%s}" % tone)
    line, dark, light = "{%s-58}" % tone, "{%s-28}" % tone, "{%s+45}" % tone
    out = shape(leaf_of(length, wide, tip), fill, line, 1.9)
    if rim:
        out += shape([(-wide * 0.9, length * 0.8, "c"), (-wide * 0.55, length * 0.94), (0, length), (wide * 0.55, length * 0.94), (wide * 0.9, length * 0.8, "c"), (wide * 0.5, length * 0.87), (0, length * 0.9),
                      (-wide * 0.5, length * 0.87)], "{%s+38}" % tone, line, 1.4)
    if folds:
        out += sliver([(0, length * 0.22), (1, length * 0.5), (0, length * 0.84)], dark, 3.6, opacity=0.65)
        out += sliver([(wide * 0.3, length * 0.3), (wide * 0.58, length * 0.55), (wide * 0.5, length * 0.8)], dark, 2.6, opacity=0.5)
        out += sliver([(-wide * 0.45, length * 0.34), (-wide * 0.72, length * 0.56), (-wide * 0.56, length * 0.8)], light, 4.6, opacity=0.6)
    return at(turn * -0.42 if x is None else x, y, out, turn)


def sepals(*turns, length=40, wide=8.5, y=261):
    """The green leaves between a flower and its stem: here they hold her skirt."""
    part = shape(leaf_of(length, wide, "point"), GREEN, GREEN_LINE, 1.7) + stroke([(0, length * 0.15), (0, length * 0.75)], GREEN_FOLD, 1.6)
    return "".join(at(turn * -0.5, y, part, turn) for turn in turns)


def belt(fill=GREEN, line=GREEN_LINE):
    return shape(both([(0, 260), (25.6, 257.5, "c"), (26.2, 267, "c"), (0, 271)]), fill, line, 1.7)


# ---------------------------------------------------------------- tops and sleeves that several of them have

HEART_NECK = [(0, 219), (9, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
ROUND_NECK = [(0, 205), (10, 201), (17, 194), (20, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]


def straps(line=LINE, fill=MAIN, points=((30, 212), (25.5, 197), (23.5, 189))):
    return both_sides(stroke(list(points), line, 5) + stroke(list(points), fill, 2.8))


def petal_sleeve(tip="round", back="accent", front="main"):
    """Two petals that lie over her shoulder."""
    fills = {"main": "url(#q26)", "accent": "url(#q26b)", "trim": "url(#q26t)"}
    out = ""
    for tone, length, wide, turn, x, y in ((back, 50, 12, -14, 43, 200), (front, 44, 14, -38, 37, 194)):
        inside = shape(leaf_of(length, wide, tip), fills[tone], "{%s-58}" % tone, 1.8) + sliver([(0, length * 0.2), (1, length * 0.5), (0, length * 0.82)], "{%s-28}" % tone, 2.8, opacity=0.7)
        out += at(x, y, inside + sliver([(-wide * 0.4, length * 0.3), (-wide * 0.7, length * 0.56), (-wide * 0.5, length * 0.8)], "{%s+45}" % tone, 3, opacity=0.6), turn)
    return out


def round_collar(fill=TRIM, line=TRIM_LINE):
    collar = [(20, 187, "c"), (16, 194), (8, 201), (1, 204, "c"), (4, 214), (16, 211), (27, 201), (31, 191, "c")]
    return both_sides(shape(collar, fill, line, 1.7))


def blouse():
    """What one sees of it under straps and bibs."""
    top = bodice(HIGH[:], TRIM, TRIM_LINE) + both_sides(sliver([(31, 222), (27, 242), (22, 258)], "{trim-22}", 5, opacity=0.8))
    return top, puff(fill="url(#q26t)", line=TRIM_LINE).replace(FOLD, "{trim-22}")


# ---------------------------------------------------------------- simple and merry


def rosebud():
    """A rose turned upside down: rolled petals, row upon row."""
    skirt = skirt_defs()
    for row, length, wide, turns in ((0, 144, 37, (-42, 42, -22, 22, 0)), (1, 114, 33, (-42, 42, -14, 14)), (0, 84, 27, (-46, 46, 0, -24, 24))):
        skirt += "".join(hung(length, wide, turn, tone=("main", "accent")[row], rim=True) for turn in turns)
    skirt += sepals(-58, 58, -30, 30, 0, length=44, wide=9)
    top = top_defs() + bodice(HEART_NECK) + darts() + straps(GREEN_LINE, GREEN) + belt()
    top += lace([(37, 216), (20, 211), (0, 219), (-20, 211), (-37, 216)], 7, "{main+38}", LINE, False)
    return skirt, top, sleeve_defs() + both_sides(petal_sleeve())


def daisy():
    """White rays around a yellow heart."""
    skirt = skirt_defs()
    for length, turns, tone in ((142, range(-48, 49, 12), "{main-9}"), (134, range(-54, 55, 12), "url(#q24)")):
        skirt += "".join(hung(length, 13, turn, "slim", fill=tone, x=turn * -0.3, y=266, folds=tone[0] == "u") for turn in turns)
    half = [(0, 258, "c"), (25, 257, "c"), (37, 272), (34, 288), (20, 299), (0, 302)]
    heart = shape(both(half), "url(#q24b)", ACCENT_LINE, 1.9)
    skirt += heart + "".join(circle(x, y, 1.7, ACCENT_LINE, opacity=0.6) for x, y in ((-26, 280), (-14, 288), (0, 291), (14, 288), (26, 280), (-20, 272), (-7, 279), (7, 279), (20, 272)))
    top = top_defs() + bodice(ROUND_NECK, "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    frill = around(9, shape(leaf_of(-19, 5.6, "slim"), MAIN, LINE, 1.5), 100)
    top += "".join(at(x, y, shape(leaf_of(21, 6, "slim"), MAIN, LINE, 1.5), -x * 1.9) for x, y in ((-21, 190), (21, 190), (-16, 196), (16, 196), (-9, 201), (9, 201), (0, 204)))
    return skirt, top, sleeve_defs() + both_sides(puff())


def tulip():
    """A tulip's closed cup, its leaves around her."""
    side = [(2, 262, "c"), (24.5, 262, "c"), (54, 284), (74, 324), (75, 368), (63, 402), (47, 432, "c"), (35, 410), (20, 370), (8, 310)]
    skirt = skirt_defs() + hung(168, 34, -13, "point", "accent") + hung(168, 34, 13, "point", "accent")
    skirt += both_sides(shape(side, "url(#q24)", LINE, 2) + sliver([(24, 272), (52, 330), (50, 414)], FOLD, 6, opacity=0.5)) + sliver([(-38, 282), (-64, 326), (-60, 380)], GLEAM, 7, opacity=0.6)
    skirt += hung(176, 40, 0, "point") + sepals(-40, 40, length=26, wide=8)
    blade = shape(leaf_of(-92, 12.5, "point"), GREEN, GREEN_LINE, 1.8) + stroke([(0, -8), (0, -78)], GREEN_LINE, 1.1) + sliver([(-5, -24), (-7, -46), (-3, -72)], GREEN_LIGHT, 3)
    top = top_defs() + bodice(HEART_NECK) + darts() + at(10, 270, blade, 15) + at(-10, 270, blade, -15) + belt()
    return skirt, top, sleeve_defs() + both_sides(petal_sleeve("point"))


def dungarees():
    """For work among the beds: wide legs, rolled up, and a bib with the flower."""
    leg = [(-0.5, 268, "c"), (25, 262, "c"), (34, 288), (41, 316), (42, 360), (38, 420), (36, 480), (34, 532, "c"), (4, 534, "c"), (3, 480), (2, 420), (1, 350)]
    skirt = skirt_defs() + both_sides(shape(leg, "url(#q24)", LINE, 2) + sliver([(9, 340), (12, 420), (11, 520)], FOLD, 6, opacity=0.55) + sliver([(30, 330), (27, 420), (26, 515)], FOLD, 4, opacity=0.5))
    skirt += sliver([(-38, 320), (-36, 380), (-33, 460)], GLEAM, 6, opacity=0.55) + sliver([(18, 340), (17, 400), (16, 470)], GLEAM, 5, opacity=0.45)
    skirt += both_sides(shape([(2, 524, "c"), (19, 528), (36.5, 523, "c"), (36, 541, "c"), (19, 546), (3, 542, "c")], "{main+30}", LINE, 1.8) +
                        shape([(17, 290, "c"), (36, 284, "c"), (39, 316, "c"), (28, 322), (18, 318, "c")], "url(#q24)", LINE, 1.6) + stroke([(19.5, 295), (35, 290)], ACCENT, 1.6))
    skirt += shape([(-34, 424, "c"), (-12, 426, "c"), (-12, 450, "c"), (-33, 448, "c")], "url(#q24b)", ACCENT_LINE, 1.6) + at(-22.5, 437, great(0, 0, 8))
    top, sleeves = blouse()
    bib = [(0, 213), (20, 212, "c"), (23, 236), (25.6, 259, "c"), (26.4, 271, "c"), (0, 274)]
    top = top_defs() + top + round_collar("url(#q19b)", ACCENT_LINE) + straps(LINE, MAIN, ((18, 216), (21, 200), (22, 188))) + shape(both(bib), "url(#q19)", LINE, 1.9)
    top += stroke([(-24, 262), (0, 265), (24, 262)], LINE, 1.3) + both_sides(circle(17, 217, 3, GOLD, GOLD_LINE, 1.2)) + great(0, 240, 15)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def crinkled(length, wide):
    """A poppy's petal: broad and thin, its edge in waves."""
    half = [(0, 0, "c"), (0.6, 0.16), (0.98, 0.42), (1.08, 0.6), (0.98, 0.72), (1, 0.82), (0.82, 0.88), (0.72, 0.97), (0.5, 0.94), (0.34, 1.02), (0.16, 0.96), (0, 1)]
    out = shape(both([(x * wide, y * length) + tuple(c) for x, y, *c in half]), "url(#q24)", LINE, 1.9)
    for x in (-0.7, -0.35, 0, 0.35, 0.7):
        out += sliver([(x * wide * 0.3, length * 0.25), (x * wide * 0.8, length * 0.6), (x * wide, length * 0.9)], FOLD if x != -0.7 else GLEAM, 4, opacity=0.55)
    return out + shape(leaf_of(length * 0.34, wide * 0.36, "round"), ACCENT, opacity=0.92)


def poppy():
    """Thin red petals around a black heart."""
    skirt = skirt_defs()
    for length, wide, turn in ((134, 44, -46), (134, 44, 46), (148, 52, -22), (148, 52, 22), (138, 54, 0)):
        skirt += at(turn * -0.3, 258, crinkled(length, wide), turn)
    for i in range(13):
        a = math.radians(-72 + 12 * i)
        end = (46 * math.sin(a), 262 + 40 * math.cos(a))
        skirt += stroke([(18 * math.sin(a), 262 + 8 * math.cos(a)), end], ACCENT_LINE, 1.5) + circle(*end, 2.6, ACCENT, ACCENT_LINE, 1)
    top = top_defs() + bodice([(0, 209), (12, 206), (21, 200), (24, 189, "c")] + ROUND_NECK[4:], "url(#q19b)", ACCENT_LINE) + darts("{accent-28}", "{accent+45}")
    top += "".join(circle(0, y, 2.3, "b9d08a", "5f7a44", 1.1) for y in (222, 234, 246)) + shape(both([(0, 259), (25.6, 256.5, "c"), (26.4, 267, "c"), (0, 271)]), "b9d08a", "5f7a44", 1.7)
    frill = [(33, 192, "c"), (46, 189), (55, 193), (58, 200), (66, 204), (66, 213), (70, 220), (63, 226), (58, 233), (51, 229), (45, 232), (41, 224), (36, 214)]
    sleeve = shape(frill, "url(#q26)", LINE, 1.9) + sliver([(38, 198), (48, 212), (57, 228)], FOLD, 3.4, opacity=0.6) + sliver([(42, 194), (56, 203), (64, 216)], GLEAM, 3.6, opacity=0.55)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def pansy():
    """A pansy's face, its eye at her waist, its dark petals behind her."""
    def marked(length, wide, turn, tip):
        mark = shape(leaf_of(length * 0.62, wide * 0.52, "round"), "{main-12}", opacity=0.95)
        mark += "".join(sliver([(x * 0.2 * wide, length * 0.36), (x * 0.62 * wide, length * 0.6), (x * 0.86 * wide, length * 0.83 - abs(x) * 9)], "{main-30}", 3.4) for x in (-0.8, -0.27, 0.27, 0.8))
        return at(turn * -0.3, 264, shape(leaf_of(length, wide, tip), "url(#q24b)", ACCENT_LINE, 2) + sliver([(-wide * 0.74, length * 0.42), (-wide * 0.92, length * 0.62), (-wide * 0.7, length * 0.84)], "{accent+60}", 5) + mark, turn)
    skirt = skirt_defs() + hung(110, 38, -66, "round") + hung(110, 38, 66, "round") + marked(126, 42, -38, "broad") + marked(126, 42, 38, "broad") + marked(146, 56, 0, "heart")
    skirt += shape(both([(0, 258), (20, 258, "c"), (17, 274), (0, 281)]), "ffe27a", "b07a2c", 1.8)
    top = top_defs() + bodice(HEART_NECK) + darts() + straps() + at(0, 214, bow(0, 0, 0.8, ACCENT)) + belt("url(#q19b)", ACCENT_LINE)
    wing = shape(leaf_of(-112, 42, "broad"), "{main-8}", LINE, 2) + sliver([(0, -30), (2, -60), (0, -96)], FOLD, 5, opacity=0.7) + sliver([(-22, -50), (-30, -72), (-18, -96)], GLEAM, 6, opacity=0.5)
    return skirt, top, sleeve_defs() + both_sides(puff()), both_sides(at(14, 272, wing, 44))


def bluebell():
    """A bell with a curled rim."""
    half = [(0, 262), (24.5, 262, "c"), (44, 268), (60, 288), (66, 330), (69, 380), (78, 420), (98, 444), (118, 440, "c"), (112, 456), (94, 464), (76, 460, "c"), (62, 474), (46, 486, "c"), (28, 474), (14, 462, "c"),
            (8, 472), (0, 484, "c")]
    clapper = "".join(stroke([(x * 0.5, 440), (x, 494)], "{trim-42}", 1.8) + ellipse(x, 496, 3.6, 5, "ffe27a", "b07a2c", 1.4) for x in (-16, 0, 16))
    skirt = skirt_defs() + clapper + shape(both(half), "url(#q24)", LINE, 2)
    for x in (14, 44):
        skirt += both_sides(sliver([(x * 0.5, 268), (x, 350), (x * 1.2, 462 - x * 0.2)], FOLD, 6, opacity=0.55))
    skirt += sliver([(-36, 276), (-56, 320), (-58, 400)], GLEAM, 8, opacity=0.6) + sliver([(2, 290), (3, 360), (0, 440)], GLEAM, 5, opacity=0.4)
    skirt += both_sides(sliver([(80, 424), (98, 450), (116, 442)], GLEAM, 4, opacity=0.7)) + sepals(-62, 62, -34, 34, 0, length=30, wide=8)
    top = top_defs() + bodice(ROUND_NECK) + darts() + round_collar() + belt() + bow(0, 207, 0.7, ACCENT)
    cap = [(31, 193), (42, 190.5), (53, 198), (57, 214), (62, 226), (70, 232, "c"), (62, 236), (56, 233, "c"), (50, 241), (44, 233, "c"), (37, 236, "c"), (34, 214)]
    sleeve = shape(cap, "url(#q26)", LINE, 1.9) + sliver([(40, 196), (48, 212), (50, 236)], FOLD, 3.4, opacity=0.6) + sliver([(45, 194), (53, 204), (56, 220)], GLEAM, 3.6, opacity=0.55)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def clover():
    """A pinafore of heart-shaped leaves."""
    def heart(length, wide, turn, tone="main"):
        mark = [(-wide * 0.84, length * 0.6), (-wide * 0.46, length * 0.76), (0, length * 0.5), (wide * 0.46, length * 0.76), (wide * 0.84, length * 0.6)]
        return hung(length, wide, turn, "clover", tone, folds=False)[:-5] + stroke([(0, length * 0.12), (0, length * 0.74)], "{%s-40}" % tone, 1.8) + stroke(mark, TRIM, 5.4, opacity=0.85) + "</g>\n"
    under = Cloth([(262, 24.5), (280, 40), (320, 58), (396, 78)], 12)
    skirt = skirt_defs() + under.lace(1.0, 9, 5, 3) + shape(under.outline(5, 3), TRIM, TRIM_LINE, 1.8) + heart(128, 40, -44) + heart(128, 40, 44) + heart(146, 47, 0)
    top, sleeves = blouse()
    bib = [(0, 226, "c"), (8, 217), (18, 216), (23, 226), (25.6, 259, "c"), (26.4, 270, "c"), (0, 274)]
    top = top_defs() + top + round_collar() + straps(LINE, MAIN, ((17, 220), (20, 203), (21, 188))) + shape(both(bib), "url(#q19)", LINE, 1.9) + sash(high=9, y=262) + bow(0, 203, 0.85, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def lavender():
    """A field of lavender grows up from the hem."""
    cloth = Cloth([(262, 24.5), (285, 38), (330, 50), (420, 66), (540, 84)], 12)
    skirt = skirt_defs() + cloth.lace(1.0, 9, 5, 3) + shape(cloth.outline(5, 3), "url(#q24)", LINE, 2) + cloth.folds((-0.66, -0.3, 0.3, 0.66), width=6)
    for u, v, size in ((-0.84, 0.72, 20), (0.84, 0.72, 20), (-0.5, 0.56, 26), (0.5, 0.6, 25), (-0.16, 0.68, 23), (0.2, 0.46, 28)):
        x, y = cloth.at(u, v)
        low = cloth.at(u * 1.04, 0.985)
        skirt += stroke([(x, y + size * 0.8), lerp((x, y + size), low, 0.5), low], "6f9a4c", 2.6) + great(x, y, size, u * -9)
    top = top_defs() + bodice([(0, 210), (14, 208), (30, 205), (41, 203, "c")], TRIM, TRIM_LINE) + both_sides(sliver([(31, 214), (27, 226), (25, 236)], "{trim-22}", 4))
    corset = [(0, 240, "c"), (12, 232), (22, 229), (31, 232, "c"), (27, 256), (25.6, 268, "c"), (0, 274)]
    top += shape(both(corset), "url(#q19)", LINE, 1.9) + "".join(stroke([(-6, y), (6, y + 6)], TRIM, 1.7) + stroke([(6, y), (-6, y + 6)], TRIM, 1.7) for y in (244, 253, 262)) + lace([(41, 204), (15, 209), (0, 211), (-15, 209), (-41, 204)], 7)
    sleeve = [(38, 203), (50, 199), (64, 212), (70, 232), (64, 250, "c"), (54, 254), (44, 251, "c"), (38, 230)]
    sleeves = lace([(65, 249), (54, 253), (44, 250)], 5.5, holes=False) + shape(sleeve, "url(#q26t)", TRIM_LINE, 1.9) + sliver([(45, 205), (55, 226), (57, 250)], "{trim-20}", 4) + sliver([(42, 212), (47, 230), (49, 248)], "{trim-20}", 3)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


MOTIFS = dict(blooms.MOTIFS)
CUTS = {
    "wig": curls.CUTS, **posies.CUTS,
    "dress": {
        "rosebud": (rosebud, "花瓣裙 / {} Bud Dress", "short"),
        "daisy": (daisy, "花瓣裙 / {} Petal Dress", "short"),
        "tulip": (tulip, "花苞裙 / {} Cup Dress", "short"),
        "dungarees": (dungarees, "背带裤 / Dungarees", "slim"),
        "poppy": (poppy, "薄纱裙 / {} Silk Dress", "short"),
        "pansy": (pansy, "花脸裙 / {} Face Dress", "short"),
        "bluebell": (bluebell, "铃铛裙 / Bell Dress", "long"),
        "clover": (clover, "背带裙 / Pinafore", "short"),
        "lavender": (lavender, "田园长裙 / Field Dress", "long")}}
