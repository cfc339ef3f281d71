"""The girl herself, in the space that all garments share: x = 0 is her middle, y goes down, her soles stand on 616."""
from pen import *

SKIN, SKIN_SHADE, SKIN_LINE = "ffe9dc", "f7c5ae", "c98a76"
LINEN, LINEN_SHADE, LINEN_LINE = "fffaf4", "ecdcd6", "bb9c98"
LASH = "5a3540"

# Limbs as middle lines with radii; sleeves, stockings and shoes are drawn around the same lines.
ARM = trace("39.5 203.5 6, 42.4 216 8.6, 48.6 240 8.8, 55 266 8.2, 62 292 7.8, 69 316 6.2, 73.5 331 5.2")
LEG = trace(
    "17.5 318 19.5, 18 350 17.4, 17 385 14.6, 15.4 420 11.4, 14.8 444 10, 15.2 468 10.6, 15.2 496 10, 14 530 7.4, 13 560 5.6, 12.6 580 5.2, 12.8 590 5.6"
)

# The right half of her trunk from the neck to the hips.
NECK = [(0, 158), (10.5, 158, "c"), (10.5, 174), (12.5, 183)]
SHOULDER = [(24, 189.5), (36, 194), (41.5, 201)]
TRUNK = trace("36 214, 32.5 228, 30 242, 25.5 256, 23.5 268, 26 282, 32 298, 36.5 314, 37 324")


# Her loosely closed fingers from the knuckles to the tips, and her thumb, which meets them.
FINGERS = (
    [(84.6, 334.6, 2.5), (81, 337, 3.1), (76.8, 342.4, 2.6)],
    [(86.4, 339.4, 2.5), (82.8, 342.4, 3.1), (78.6, 347.8, 2.6)],
    [(86.8, 344.8, 2.4), (84, 347.8, 2.9), (80.4, 352.6, 2.4)],
    [(86.2, 350, 2), (84.4, 352.4, 2.3), (82.2, 356, 1.9)],
)
THUMB = trace("68 334.4c, 67.6 338.4, 69 344, 72 349, 75 349, 75 344.6, 73.8 339.6, 73.4 335c")


def curled(skin):
    outlines = [tube(finger) for finger in FINGERS]
    between = [[lerp(p, q, 0.5) for p, q in zip(a, b)] for a, b in zip(FINGERS, FINGERS[1:])]
    return (
        many(outlines, None, SKIN_LINE, 3)
        + many(outlines, skin)
        + lines(between, SKIN_LINE, 1, opacity=0.6)
        + shape(THUMB, skin)
        + stroke(THUMB, SKIN_LINE, 1.5)
    )


def hand(skin="url(#handskin)"):
    """At ease, loosely closed: it looks well with and without a thing in it."""
    back = trace("69 326, 67.8 332, 68.4 340, 73 347, 81 350, 86.4 346, 87 338, 83.4 332.4, 79.4 329, 78.4 326")
    return raw(path(back), skin, SKIN_LINE, 1.6) + curled(skin)


def fingers():
    """Her fingers once more: they lie over what she carries, so that she holds it."""
    return fade("fingers", "ffe0d1", "ffd9c8") + both_sides(curled("url(#fingers)"))


def arm():
    left, right = sides(ARM)
    d = path(left + right[::-1])
    return (
        hand()
        + raw(d, "url(#armskin)")
        + stroke([(35, 193.6), (42, 198)] + left[1:], SKIN_LINE, 1.7)
        + stroke(right[2:], SKIN_LINE, 1.7)
        + sliver([(p[0] + 2.4, p[1]) for p in right[2:-1]], SKIN_SHADE, 4, opacity=0.55)
    )


def arms():
    return fade("armskin", SKIN, "ffe3d4") + fade("handskin", "ffe3d4", "ffd9c8") + arm() + flipped(arm())


def leg():
    left, right = sides(LEG)
    foot = trace("7.6 582, 7 592, 7.2 602, 9.4 611, 14.5 615.5, 20 614, 22.4 608, 20.6 598, 18.6 588, 17.8 581")
    return (
        raw(path(foot), "url(#legskin)", SKIN_LINE, 1.7)
        + raw(path(left + right[::-1]), "url(#legskin)")
        + stroke(left[1:], SKIN_LINE, 1.7)
        + stroke(right[1:], SKIN_LINE, 1.7)
        + sliver([(p[0] + 3, p[1]) for p in right[1:-1]], SKIN_SHADE, 5.5, opacity=0.5)
        + sliver([(10, 446), (14.5, 449), (19, 446)], SKIN_SHADE, 2.4, opacity=0.8)
    )


def trunk():
    half = NECK + SHOULDER + TRUNK + [(37, 330, "c"), (0, 334)]
    out = fade("legskin", SKIN, "ffe1d2") + fade("trunk", SKIN, "ffe3d5")
    out += leg() + flipped(leg())
    out += shape(both(half), "url(#trunk)")
    for way in (lambda p: p, mirror):
        out += stroke(way(NECK[1:] + SHOULDER[:2]), SKIN_LINE, 1.7) + stroke(way(TRUNK), SKIN_LINE, 1.7)
    # the chin's shadow, collar bones
    out += shape(trace("-10.3 160c, 10.3 160c, 10.6 172c, 4 179, -4 179, -10.6 172c"), SKIN_SHADE, opacity=0.75)
    for way in (lambda p: p, mirror):
        out += sliver(way([(5, 194), (14, 192), (24, 194.5)]), SKIN_SHADE, 2.2)
    # underclothes: a slip with lace
    slip = trace(
        "0 226, 12 219.5, 25 216, 35.5 218c, 33.4 228, 30.8 242, 26.3 256, 24.3 268, 26.8 282, 32.8 298, 37 314, 37.4 330, 36.6 347c, 18 350, 1.5 346c, 0 333c"
    )
    out += fade("slip", LINEN, LINEN, LINEN_SHADE)
    out += shape(both(slip), "url(#slip)", LINEN_LINE, 1.7)
    for way in (lambda p: p, mirror):
        out += sliver(way([(22, 262), (20, 290), (25, 330)]), LINEN_SHADE, 4, opacity=0.8)
        out += stroke(way([(2.5, 340), (18, 344), (36, 341)]), LINEN_LINE, 1, opacity=0.7)
    out += bow(0, 225, 0.5, "f7b9c6")
    return out


def bow(x, y, size, tone, dark="c46f86", light="ffdfe6"):
    """A small ribbon bow. Its tone may be a word, which then says the others, too."""
    if tone.startswith("{"):
        dark, light = "{%s-55}" % tone[1:-1], "{%s+35}" % tone[1:-1]
    wing = [(0, 0), (8, -9), (17, -9), (19, 0), (16, 7), (8, 5)]
    tail = [(0, 0, "c"), (5, 8), (12, 17, "c"), (8, 17.5, "c"), (5, 20, "c"), (1, 10)]
    inside = ""
    for way in (lambda p: p, mirror):
        inside += shape(way(tail), tone, dark, 1.6)
    for way in (lambda p: p, mirror):
        inside += shape(way(wing), tone, dark, 1.6) + sliver(way([(2, -1), (8, -2), (13, -4)]), dark, 1.8, opacity=0.6)
        inside += sliver(way([(7, -6), (12, -7), (16, -6)]), light, 2)
    inside += ellipse(0, 0, 3.6, 4.2, tone, dark, 1.6)
    return at(x, y, inside, size=size)


def shadow():
    """On the floor below her."""
    soft = glow("shadow", 0, 0, 88, (0, "5d372b", 0.38), (0.55, "5d372b", 0.24), (1, "5d372b", 0))
    return soft + group(circle(0, 0, 88, "url(#shadow)"), transform="translate(0 616) scale(1 0.16)")


# ---------------------------------------------------------------- head

FACE = trace("0 50, 30 56, 48 78, 52 104, 50.5 124, 45 140.5, 32.5 155, 14 166, 0 169")


def face():
    out = fade("face", "fff0e6", SKIN, "ffe0d0") + glow("blush", 0, 0, 13, ("ff8f95"), (1, "ff8f95", 0)).replace(
        '<stop offset="0" stop-color="#ff8f95"/>', '<stop offset="0" stop-color="#ff8f95" stop-opacity="0.5"/>'
    )
    ear = [(49, 112), (56, 108), (60, 114), (58.5, 125), (53, 133), (48, 132)]
    for way in (lambda p: p, mirror):
        out += shape(way(ear), SKIN, SKIN_LINE, 1.7) + sliver(way([(53, 114), (56, 118), (52.5, 126)]), SKIN_SHADE, 2.4)
    out += shape(both(FACE), "url(#face)", SKIN_LINE, 1.8)
    for x in (-34, 34):
        out += at(x, 144, ellipse(0, 0, 12, 7, "url(#blush)"))
    for x in (-37, -32.5, 29.5, 34):
        out += stroke([(x + 2, 142.5), (x, 146)], "f2848c", 1.1, opacity=0.5)
    out += sliver([(-1, 143), (1.2, 145.5), (-0.5, 146.5)], "dd9480", 2)
    return out


LIP, LIP_LINE, TONGUE = "b84a5a", "98394a", "ff9da3"


def smile():
    """A small one, that is about to say something."""
    out = shape(
        [(-7.5, 152, "c"), (0, 154), (7.5, 152, "c"), (5, 157.6), (0, 159.6), (-5, 157.6)], "c9505f", "a8404f", 1.3
    )
    out += shape([(-3.6, 158, "c"), (0, 156.4), (3.6, 158, "c"), (0, 159.3)], TONGUE)
    return out + both_sides(sliver([(9.5, 151), (7.5, 152.2), (5, 152.6)], "a8404f", 1.4))


def laugh():
    """Wide and round, the corners lift her cheeks."""
    upper = [(-10.6, 149.6), (-5.4, 151.3), (0, 151.8), (5.4, 151.3), (10.6, 149.6)]
    bowl = [(9.6, 155.6), (5.6, 161), (0, 162.8), (-5.6, 161), (-9.6, 155.6)]
    whole = [upper[0] + ("c",)] + upper[1:-1] + [upper[-1] + ("c",)] + bowl
    out = shape(whole, LIP)
    out += shape([(-6.4, 160, "c"), (-3.4, 157.4), (0, 158.1), (3.4, 157.4), (6.4, 160, "c"), (0, 162.6)], TONGUE)
    teeth = [(9.4, 152.4, "c"), (5, 154.5), (0, 155), (-5, 154.5), (-9.4, 152.4, "c")]
    out += shape([upper[0] + ("c",)] + upper[1:-1] + [upper[-1] + ("c",)] + teeth, "fffaf4")
    out += shape(whole, None, LIP_LINE, 1.3)
    return out + both_sides(sliver([(13.2, 147.4), (11.6, 149.6), (8.6, 150.8)], LIP_LINE, 1.7))


def gasp():
    """Surprised."""
    out = shape(
        trace("0 150.6, 3.8 152.2, 4.5 156, 2.8 159.4, 0 160.4, -2.8 159.4, -4.5 156, -3.8 152.2"), LIP, LIP_LINE, 1.3
    )
    return out + shape([(-2.8, 158.2, "c"), (0, 156.4), (2.8, 158.2, "c"), (0, 159.7)], TONGUE)


def brows():
    half = [(14.5, 99.5), (24, 95.5), (35, 98.5)]
    return sliver(half, "a06c58", 3) + sliver(mirror(half), "a06c58", 3)


EYE = (24.5, 124)  # the middle of her left eye; the other one mirrors it


def lid_skin(line, above=True):
    """Skin that leaves the eye open only below (or above) a line from its inner corner to the outer one."""
    far = (
        [(17, -16), (8, -21), (-6, -21), (-16, -12)]
        if above
        else [(14, 9.6), (9.5, 14.4), (3, 16), (-6.4, 15), (-13.4, 9.6)]
    )
    return shape(
        [(line[0][0], line[0][1], "c")] + line[1:-1] + [(line[-1][0], line[-1][1], "c")] + far,
        "ffe8db" if above else "ffe4d8",
    )


def lower_lashes(*places):
    return "".join(sliver([(x, y), (x + 1, y + 2), (x + 2.6, y + 4)], LASH, 1.7) for x, y in places)


LOW_LID = [(-15, 1), (-11, -5.5), (-1, -8.5), (9, -7.5), (16, -2)]
FLAT_LID = [(-16, -4), (-10, -9.5), (0, -11.5), (9, -12), (16.5, -10)]
SMILE = [(-15, 8), (-8, 7), (0.5, 6), (9, 5.5), (15.5, 2)]

# Looks of the eyes: the line of the upper lashes, the lashes that stick out of it, more lights in the iris, what lies over
# the eye, and what garments with them are called.
EYES = {
    "bright": (
        [(-15.5, 0), (-12, -11.5), (-2, -17.5), (9, -14.5), (15, -5), (19, -5.5)],
        [((13, -9), (18, -13)), ((9, -14), (13, -19))],
        "",
        "",
        "明亮眼 / Bright {} Eyes",
    ),
    "gentle": (
        [(-15.5, 1), (-12, -11), (-2, -17), (9, -14), (15, -4), (17, 2)],
        [((13, -9), (17, -11))],
        circle(-4, 6.5, 1.3, "ffffff", opacity=0.9),
        "",
        "温柔眼 / Gentle {} Eyes",
    ),
    "starry": (
        [(-15, 2), (-12.5, -10), (-3, -17), (8, -15.5), (15.5, -8), (21, -11)],
        [((14, -9), (19, -15.5)), ((10, -14), (14, -20)), ((4, -16.5), (6, -21.5))],
        raw("M5 -9.5l1 2.6 2.6 1-2.6 1-1 2.6-1-2.6-2.6-1 2.6-1z", "ffffff"),
        "",
        "闪亮眼 / Starry {} Eyes",
    ),
    "sleepy": (LOW_LID + [(19.5, 2.5)], [((14, -3), (19, -4.5))], "", lid_skin(LOW_LID), "瞌睡眼 / Sleepy {} Eyes"),
    "cat": (
        [(-16.5, 5), (-13, -8), (-3, -15.5), (8, -15.5), (16, -11), (22, -17)],
        [((11, -14.5), (15.5, -21))],
        "",
        sliver([(-17, 4.5), (-14, 6), (-11.5, 9.5)], LASH, 2)
        + sliver([(11, 10.5), (15.5, 1), (17, -6), (21, -16)], LASH, 3),
        "猫咪眼 / Cat Eyes",
    ),
    "proud": (
        FLAT_LID + [(22, -14)],
        [((13, -12), (18, -18)), ((8, -12.5), (11, -18.5))],
        "",
        lid_skin(FLAT_LID) + lower_lashes((10, 11)),
        "骄傲眼 / Proud {} Eyes",
    ),
    "dreamy": (
        [(-15.5, 3), (-12.5, -10.5), (-2, -17.5), (9, -15), (15.5, -5), (18, 3)],
        [((15, -5), (20.5, -6.5)), ((12.5, -10), (18, -14)), ((8, -14.5), (11.5, -20.5)), ((2, -17), (3, -22.5))],
        circle(-3.6, 6.8, 2, "ffffff", opacity=0.9)
        + circle(1, 9.6, 1.2, "ffffff", opacity=0.9)
        + circle(4.4, -7.6, 1.4, "ffffff"),
        lower_lashes((7, 13), (11.5, 9.5)),
        "梦幻眼 / Dreamy {} Eyes",
    ),
    "sunny": (
        [(-15.5, 4), (-12, -9.5), (-1, -16.5), (9.5, -14), (15.5, -4), (20, -1)],
        [((13.5, -8), (19, -10.5))],
        "",
        lid_skin(SMILE, above=False) + sliver(SMILE, "a8604f", 2.4),
        "微笑眼 / Sunny {} Eyes",
    ),
}
PUPILS = {"cat": (2.2, 10)}  # half as wide and high as they are


def eyes(iris="{eye}", lash=LASH, cut="bright", name="eye"):
    """Both eyes. `iris` is a color or a word; each cut has its own lashes and lights."""
    dark, light = shades(iris)
    out = fade(name, (0, dark), (0.45, iris), (1, light))
    white = trace("-14.5 -1, -11 -11.5, -1 -16.5, 9 -13, 14.5 -3, 11.5 9, 3 14.5, -6 13.5, -12.5 8")
    upper, flicks, more_light, over, _ = EYES[cut]
    for side in (1, -1):
        eye = shape(white, "ffffff", "e3c3bb", 0.8)
        eye += shape(trace("-13 -4, -9 -12, 0 -16, 9 -13, 14 -4, 6 -8, -5 -9"), "d9c2d2", opacity=0.7)
        lamp = ellipse(0.5, 0, 10.4, 14, "url(#%s)" % name, dark, 1.3)
        lamp += ellipse(0.5, -1.5, *PUPILS.get(cut, (4.8, 7.2)), dark)
        lamp += shape([(-6.5, 5), (0.5, 8.4), (7.5, 5), (5, 11), (0.5, 12.8), (-4, 11)], light, opacity=0.85)
        eye += lamp + sliver([(4, 15), (9, 12.5), (12.5, 7)], lash, 1.6, opacity=0.75)
        eye = eye if side == 1 else flipped(eye)
        # the light comes from one side for both eyes
        glint = ellipse(-3.6, -6.5, 4, 4.8, "ffffff") + circle(4.8, 5.2, 2, "ffffff", opacity=0.95) + more_light
        lid = over + lashes(upper, lash, flicks)
        lid = lid if side == 1 else flipped(lid)
        out += at(side * EYE[0], EYE[1], eye + glint + lid, size=1.07)
    return out


def lashes(upper, lash, flicks):
    out = sliver([(-11, -17), (0, -21.5), (11, -18)], "c98a76", 1.5, opacity=0.8)
    left, right = sides([(p[0], p[1], w) for p, w in zip(upper, (0.6, 1.9, 2.5, 2.6, 2.3, 0.4))])
    out += shape(left + right[::-1], lash)
    for a, b in flicks:
        middle = (b[0] - (b[0] - a[0]) * 0.3, a[1] + (b[1] - a[1]) * 0.45)
        out += shape(
            [
                (a[0] - 1.6, a[1] - 0.8, "c"),
                middle,
                (b[0], b[1], "c"),
                (middle[0] + 1.2, middle[1] + 1.4),
                (a[0] + 1.2, a[1] + 1.4, "c"),
            ],
            lash,
        )
    return out


def shades(tone):
    """A darker and a lighter tone of a color or a word."""
    if tone.startswith("{"):
        return "{%s-62}" % tone[1:-1], "{%s+55}" % tone[1:-1]
    rgb = [int(tone[i : i + 2], 16) for i in (0, 2, 4)]
    dark = [c * (0.38 + 0.62 * k) for c, k in zip(rgb, (0.42, 0.22, 0.38))]
    light = [c + (255 - c) * 0.55 for c in rgb]
    return tuple("".join("%02x" % round(c) for c in tone) for tone in (dark, light))


LIDS = {  # the middle of the lashes
    "half": [(-15.5, -0.5), (-8.5, -7), (0.5, -9), (9.5, -7), (16, -1.5)],  # keeps the arch of the open eye
    "shut": [(-15.5, 4), (-8, 9.8), (1, 11), (10, 8.6), (16.5, 4)],  # hangs
    "glad": [(-14.5, 7.5), (-8.5, -0.5), (0.5, -4), (9.5, -1), (16, 7)],  # pushed up by a laughing cheek
}


def lids(look, eyes_=(1, -1)):
    """Skin over the eyes: it hides the lashes of any pair of them."""
    line = LIDS[look]
    out = fade(look + "lid", "ffebdf", "ffe4d7")
    edge = (
        [(22, -4)] + line[::-1] if look == "half" else trace("21.5 0, 17 13, 10 17.8, 1 17, -8 16.5, -16 11, -19.5 3")
    )
    for side in eyes_:
        lid = shape([(-18, -6), (-14, -19), (-2, -23), (12, -23), (21, -22), (23, -12)] + edge, "url(#%slid)" % look)
        left, right = sides([(p[0], p[1], w) for p, w in zip(line, (0.5, 1.5, 1.9, 1.9, 0.5))])
        lid += shape(left + right[::-1], LASH)
        if look == "glad":
            lid += sliver([(12.5, 2), (17, 2.4), (20.5, 0.4)], LASH, 2.2) + sliver(
                [(14.6, 5), (18.4, 6.2), (21.6, 5.2)], LASH, 2
            )
        else:
            lid += sliver([(12, line[3][1] - 1), (17, line[3][1] + 2), (19, line[3][1] + 1)], LASH, 2.4)
        out += at(side * EYE[0], EYE[1], lid if side == 1 else flipped(lid), size=1.07)
    return out
