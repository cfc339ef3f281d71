"""Shoes, bags, jewels and what she wears on her head, placed on the girl of body.py.
Words as for clothes.py; motifs.py draws the flowers on them ("bloom" is the suit's own)."""
from body import LEG, bow
from clothes import ACCENT, ACCENT_LINE, FOLD, GLEAM, LINE, MAIN, TRIM, TRIM_LINE, fur, lace, spot
from pen import *

GOLD, GOLD_LINE, GOLD_LIGHT = "ffd874", "b07a2c", "fff3c4"


def bloom(x, y, size=1.0, turn=0):
    return spot(x, y, turn, size, "{flower|blossom}")


def defs(name):
    return (
        fade(name, (0, "{main+16}"), (1, "{main-12}"))
        + fade(name + "b", (0, "{accent+16}"), (1, "{accent-12}"))
        + fade(name + "t", (0, TRIM), (1, "{trim-14}"))
    )


def leaf(x, y, turn, size=1.0):
    return at(
        x,
        y,
        shape([(0, 0, "c"), (4.5, -5), (4, -11), (0, -16, "c"), (-4, -11), (-4.5, -5)], "9bd06a", "4f7f3e", 1.4)
        + stroke([(0, -2), (0, -12)], "4f7f3e", 0.9),
        turn,
        size,
    )


# ---------------------------------------------------------------- shoes, her left one; the other mirrors it

SOLE = trace("8 592, 6.6 603, 8.8 612, 14.6 616.6, 20.8 615, 23.4 608.5, 21.6 598, 19.2 590")


def calf(top, wide):
    """Both edges of her leg below a height, so much wider."""
    return sides([(x, y, r + wide) for x, y, r in LEG if y >= top])


def shaft(top, wide, fill="url(#shoe)", line=LINE, width=1.8):
    """What a boot or a stocking is above the ankle."""
    left, right = calf(top, wide)
    return shape([left[0] + ("c",)] + left[1:] + right[:0:-1] + [right[0] + ("c",)], fill, line, width)


def thick_sole(wide=0.14, fill="url(#shoe)", line=LINE):
    return shape([(x + (x - 14.6) * wide, y + 0.4) for x, y in SOLE], fill, line, 1.8)


def stocking(top):
    return shaft(top, 0.7, "{trim}", TRIM_LINE, 1.6) + sliver(
        [(p[0] + 3, p[1]) for p in calf(top, 0.7)[1][:-1]], "{trim-22}", 4, opacity=0.7
    )


def shoe(fill="url(#shoe)", line=LINE):
    return shape(SOLE, fill, line, 1.8) + sliver([(10, 607), (10.5, 612), (14.5, 614)], "{main+60}", 2, opacity=0.8)


def welt(tone="{trim}"):
    """The light edge of a sole, inside its outline."""
    return stroke([(9.4, 610.4), (14.6, 613.6), (21.2, 611.2)], tone, 2.4)


def mary_jane():
    out = stocking(528) + lace([(23, 529), (14, 531.5), (5.6, 529)], 4.4, holes=False) + shoe()
    out += shape([(10.4, 590, "c"), (17.4, 590, "c"), (18.6, 599), (14.4, 603), (10, 599)], TRIM, LINE, 1.4) + stroke(
        [(9, 596), (14, 598), (20.4, 595)], LINE, 3.8
    )
    return out + stroke([(9, 596), (14, 598), (20.4, 595)], MAIN, 1.9) + circle(14.4, 606, 2, ACCENT, ACCENT_LINE, 1)


def pump():
    """A shoe that shows her instep."""
    instep = [(9.6, 590, "c"), (18.4, 589, "c"), (19.6, 599), (14.6, 605.5), (9.4, 600)]
    return shoe() + shape(instep, "ffe3d4", LINE, 1.4)


def heel():
    out = pump()
    out += cord([(7.4, 580), (12.6, 582.5), (18, 579.5)], ACCENT, ACCENT_LINE, 2.2, 1.8)
    return out + bloom(14.6, 609, 0.52) + bow(18, 580, 0.45, ACCENT)


def boot():
    left, right = calf(468, 2.2)
    out = shape(SOLE, "url(#shoe)", LINE, 1.8) + shaft(468, 2.2)
    out += shape([(8.4, 586, "c"), (18.4, 585, "c"), (20.2, 600), (14, 604), (8.6, 600)], MAIN)
    out += sliver([(p[0] + 3.5, p[1]) for p in right[:-1]], FOLD, 4.5, opacity=0.6) + sliver(
        [(p[0] - 4.6, p[1]) for p in left[:-1]], GLEAM, 3, opacity=0.6
    )
    cuff = [(1.4, 462, "c"), (15, 466), (29, 462, "c"), (28.6, 474, "c"), (15, 478), (2, 474, "c")]
    out += shape(cuff, "url(#shoeb)", ACCENT_LINE, 1.6)
    return out + "".join(
        stroke([(10, y), (18, y + 5)], TRIM, 1.3) + stroke([(18, y), (10, y + 5)], TRIM, 1.3)
        for y in (498, 514, 530, 546, 562)
    )


def slipper():
    out = shoe("url(#shoeb)", ACCENT_LINE) + shape(
        [(9.4, 589, "c"), (18.6, 588, "c"), (20, 598), (14.6, 602), (9, 598)], TRIM, ACCENT_LINE, 1.4
    )
    out += welt() + bloom(14.6, 608.4, 0.62)
    return out


def sneaker():
    out = stocking(486) + "".join(stroke([(5, y), (15, y + 2), (25, y)], MAIN, 2.6) for y in (493, 500)) + shoe()
    out += shape([(10, 590, "c"), (18, 589, "c"), (18.4, 606), (14.6, 609), (10.8, 606)], TRIM, LINE, 1.3)
    out += "".join(stroke([(11, y), (18, y + 1)], ACCENT, 1.5) for y in (594, 598.5, 603)) + welt()
    return out


def ballet():
    out = ""
    for a, b in (
        ((5.6, 520), (23.6, 536)),
        ((23.6, 520), (5.2, 536)),
        ((6, 540), (21, 556)),
        ((21.4, 540), (6.4, 556)),
        ((7, 560), (18.4, 574)),
        ((18.8, 560), (7, 574)),
    ):
        line = [a, ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 1), b]
        out += cord(line, ACCENT, ACCENT_LINE, 1.8, 1.4)
    out += shoe("url(#shoeb)", ACCENT_LINE) + shape(
        [(9.6, 588, "c"), (18.4, 587, "c"), (19.8, 599), (14.6, 604), (9.4, 599)], "ffe3d4", ACCENT_LINE, 1.3
    )
    return out + bow(14.6, 520, 0.62, ACCENT) + bow(14.6, 606, 0.34, ACCENT)


def snow_boot():
    out = thick_sole() + shaft(545, 3.4) + shape([(7.8, 590, "c"), (19.6, 588, "c"), (21, 602), (8, 602)], MAIN)
    out += sliver([(9, 560), (9, 590)], FOLD, 4, opacity=0.6) + welt()
    return (
        out
        + fur([(24.6, 557), (14, 560), (3.4, 557)], 6)
        + circle(18, 571, 3.2, TRIM, TRIM_LINE, 1.2)
        + circle(22, 577, 3, TRIM, TRIM_LINE, 1.2)
    )


SHOES = {
    "buckles": (mary_jane, "搭扣鞋 / Buckle Shoes"),
    "heels": (heel, "蝴蝶结鞋 / Bow Shoes"),
    "boots": (boot, "靴子 / Boots"),
    "slippers": (slipper, "绣花鞋 / Silk Shoes"),
    "sneakers": (sneaker, "运动鞋 / Sneakers"),
    "ballet": (ballet, "舞鞋 / Ballet Shoes"),
    "snowboots": (snow_boot, "雪地靴 / Cosy Boots"),
}

# ---------------------------------------------------------------- on her head

CROWN = trace("-57 82, -48 58, -28 44, 0 39.5, 28 44, 48 58, 57 82")  # over the hair, from her right to her left


def great_bow():
    return at(-34, 46, bow(0, 0, 1.9, ACCENT) + bloom(0, 0, 1.05), -20)


HEADS = {"bow": (great_bow, "大蝴蝶结 / Big {} Bow")}

# ---------------------------------------------------------------- in and on her hands


def handbag():
    handle = [(-68, 378), (-70, 350), (-80, 338), (-92, 350), (-96, 378)]
    out = defs("bao") + cord(handle, ACCENT, ACCENT_LINE, 3, 2.4)
    body = trace("-106 378c, -58 378c, -54 398, -58 414, -82 418, -106 414, -110 398")
    flap = [(-107, 377, "c"), (-57, 377, "c"), (-60, 392), (-82, 401), (-104, 392)]
    out += (
        shape(body, "url(#bao)", LINE, 2)
        + shape(flap, "url(#baob)", ACCENT_LINE, 1.8)
        + sliver([(-102, 382), (-90, 381), (-74, 382)], "{accent+55}", 2.6, opacity=0.8)
    )
    return out + bloom(-82, 399, 1.2)


def basket():
    handle = [(-106, 384), (-102, 350), (-82, 336), (-62, 350), (-58, 384)]
    out = cord(handle, "e0b070", "9a6a3c", 3, 2.4)
    out += leaf(-104, 384, -40) + leaf(-60, 384, 40) + leaf(-82, 374, 8)
    for x, y, size in ((-98, 378, 1.3), (-68, 378, 1.3), (-90, 370, 1.2), (-75, 369, 1.2), (-82, 379, 1.6)):
        out += bloom(x, y, size)
    body = [(-110, 384, "c"), (-82, 389), (-54, 384, "c"), (-60, 412, "c"), (-82, 417), (-104, 412, "c")]
    out += shape(body, "e8bc80", "9a6a3c", 2) + "".join(
        stroke([(-108 + i, 392 + i * 1.1), (-82, 397 + i * 1.1), (-56 - i, 392 + i * 1.1)], "b98248", 1.5)
        for i in (0, 7, 14)
    )
    out += "".join(stroke([(x, 388), (x * 0.9 - 8.2, 414)], "b98248", 1.3) for x in (-98, -88, -76, -66))
    return out + bow(-82, 390, 0.85, ACCENT)


def heart_purse():
    out = ""
    for i in range(15):
        a = math.pi * (i / 14)
        out += circle(-82 + 17 * math.cos(a), 382 - 40 * math.sin(a), 2.2, GOLD, GOLD_LINE, 1)
    heart = trace("-82 424c, -108 402, -110 382, -96 374, -82 384c, -68 374, -54 382, -56 402")
    out = (
        defs("bao")
        + out
        + shape(heart, "url(#bao)", LINE, 2)
        + sliver([(-103, 394), (-102, 384), (-94, 380)], "ffffff", 4, opacity=0.75)
    )
    return out + lace([(-62, 398), (-82, 414), (-102, 398)], 5, holes=False) + bloom(-82, 395, 1.45)


def satchel():
    strap = [(-106, 384), (-100, 352), (-82, 340), (-64, 352), (-58, 384)]
    out = defs("bao") + cord(strap, MAIN, LINE, 3.6, 2.4)
    out += shape([(-110, 380, "c"), (-54, 380, "c"), (-54, 420, "c"), (-110, 420, "c")], "url(#bao)", LINE, 2)
    out += shape(trace("-111 379c, -53 379c, -55 402c, -82 405, -109 402c"), "url(#baob)", ACCENT_LINE, 1.8)
    for x in (-99, -65):
        out += cord([(x, 392), (x, 411)], TRIM, LINE, 2.8) + raw("M%s 402h6v5h-6z" % n(x - 3), GOLD, GOLD_LINE, 1)
    return out + bloom(-82, 392, 1.15)


def sachet():
    out = defs("bao") + cord([(-80, 340), (-83, 360), (-82, 376)], ACCENT, ACCENT_LINE, 1.8, 1.8)
    pouch = trace("-92 372c, -82 377, -72 372c, -75 383, -60 396, -62 414, -82 420, -102 414, -104 396, -89 383")
    out += shape(pouch, "url(#bao)", LINE, 2)
    out += cord([(-90, 383), (-82, 385), (-74, 383)], ACCENT, ACCENT_LINE, 3, 2) + bloom(-82, 402, 1.5)
    out += "".join(stroke([(-82, 421), (-82 + x, 440)], ACCENT, 2) for x in (-4, -1.4, 1.4, 4)) + circle(
        -82, 423, 3, GOLD, GOLD_LINE, 1
    )
    return out


def bear():
    strap = [(-100, 388), (-98, 354), (-82, 340), (-66, 354), (-64, 388)]
    out = defs("bao") + cord(strap, ACCENT, ACCENT_LINE, 2.6, 2)
    out += "".join(circle(x, 380, 8.5, "url(#bao)", LINE, 2) + circle(x, 380, 4.4, "{accent+45}") for x in (-101, -63))
    out += (
        ellipse(-82, 399, 27, 22, "url(#bao)", LINE, 2)
        + ellipse(-82, 406, 11, 8, TRIM, TRIM_LINE, 1.2)
        + ellipse(-82, 402.6, 3.4, 2.4, LINE)
    )
    out += "".join(circle(x, 396, 2.8, LINE) + circle(x - 0.9, 395, 1, "ffffff") for x in (-94, -70)) + stroke(
        [(-86, 408), (-82, 410), (-78, 408)], LINE, 1.3
    )
    return out + bloom(-64, 384, 1.1, 10) + sliver([(-102, 394), (-96, 384), (-86, 381)], GLEAM, 4, opacity=0.6)


BAGS = {
    "handbag": (handbag, "手提包 / Handbag"),
    "basket": (basket, "提篮 / Basket"),
    "heart": (heart_purse, "爱心包 / Heart Purse"),
    "satchel": (satchel, "书包 / Satchel"),
    "pouch": (sachet, "荷包 / Pouch"),
    "bear": (bear, "小熊包 / Bear Bag"),
}


def hoop():
    out = ""
    for color_, width in ((GOLD_LINE, 6.6), (GOLD, 4), (GOLD_LIGHT, 1.2)):
        out += circle(88, 378, 31, None, color_, width)
    ring = [(88 + 31 * math.sin(a), 378 + 31 * math.cos(a)) for a in [k * math.pi / 6 for k in range(-4, 5)]]
    for i in range(9):
        (x, y), turn = along(ring, i / 8)
        out += leaf(x, y, turn + (60 if i % 2 else 120), 0.66)
    for i, size in enumerate((0.9, 1.2, 1.6, 1.2, 0.9)):
        (x, y), _ = along(ring, (i + 0.5) / 5)
        out += bloom(x, y, size)
    return out + at(88, 346, bow(0, 0, 0.9, ACCENT))


def fan():
    out = defs("huan") + cord([(75.5, 376), (80, 352), (96, 300)], GOLD, GOLD_LINE, 2.8)
    out += circle(103, 276, 29, "url(#huant)", GOLD_LINE, 3) + circle(103, 276, 25.5, None, GOLD, 1.2)
    out += leaf(94, 290, -30) + leaf(110, 292, 34) + bloom(98, 272, 2) + bloom(113, 283, 1.2) + bloom(110, 262, 0.9)
    return out + shape(
        [(75.5, 375, "c"), (79.5, 385), (78.5, 399, "c"), (72.5, 399, "c"), (71.5, 385)], ACCENT, ACCENT_LINE, 1.4
    )


def bangles():
    out = ""
    for y, tone, line in ((317, GOLD, GOLD_LINE), (324, ACCENT, ACCENT_LINE)):
        arc = [(62.4 + (y - 317) * 0.3, y + 2), (70.6 + (y - 317) * 0.35, y + 3), (78.4 + (y - 317) * 0.3, y - 3)]
        out += cord(arc, tone, line, 3.2)
    ribbon = trace("72 322c, 84 340, 80 362, 92 384, 88 404c, 84 398c, 80 404c, 84 384, 72 362, 76 342")
    return (
        shape(ribbon, ACCENT, ACCENT_LINE, 1.6)
        + out
        + leaf(64, 322, -70, 0.7)
        + leaf(80, 318, 80, 0.7)
        + bloom(72, 321, 1.45)
    )


def wand():
    staff = [(84, 400), (80, 352), (76, 296)]
    out = defs("huan") + cord(staff, GOLD, GOLD_LINE, 2.8) + stroke([(x - 0.7, y) for x, y in staff], GOLD_LIGHT, 1)
    for color_, width in ((ACCENT_LINE, 7), (ACCENT, 4.4), ("{accent+60}", 1.3)):
        out += circle(74, 268, 22, None, color_, width)
    return out + bloom(74, 268, 1.9) + circle(74, 243, 3.4, GOLD, GOLD_LINE, 1.2) + at(76, 293, bow(0, 0, 0.85, ACCENT))


RINGS = {
    "hoop": (hoop, "花环 / Flower Hoop"),
    "fan": (fan, "团扇 / Fan"),
    "ribbon": (bangles, "丝带手环 / Wrist Ribbon"),
    "wand": (wand, "魔法棒 / Wand"),
}

# ---------------------------------------------------------------- jewels

# Her left earring; the other one mirrors it. It hangs from this point.
EAR = (57, 135)
HOOK = circle(*EAR, 2, GOLD, GOLD_LINE, 1)


def drops():
    x, y = EAR
    drop = [(x, y + 7, "c"), (x + 4.8, y + 16), (x, y + 22), (x - 4.8, y + 16)]
    out = shape(drop, ACCENT, ACCENT_LINE, 1.4) + circle(x - 1.6, y + 15.6, 1.4, "ffffff", opacity=0.8)
    return out + bloom(x, y + 4, 0.74)


def ear_flowers():
    x, y = EAR
    return HOOK + stroke([(x, y), (x, y + 9)], GOLD_LINE, 1.2) + bloom(x, y + 14, 0.95)


def studs():
    x, y = EAR
    return bloom(x, y + 2, 1.1) + circle(x, y + 12, 2.6, TRIM, TRIM_LINE, 1)


def tassels():
    x, y = EAR
    tassel = [(x, y + 8, "c"), (x + 3.8, y + 16), (x + 3.4, y + 27, "c"), (x - 3.4, y + 27, "c"), (x - 3.8, y + 16)]
    out = shape(tassel, ACCENT, ACCENT_LINE, 1.3) + stroke([(x, y + 14), (x, y + 26)], "{accent+45}", 1)
    return out + HOOK + bloom(x, y + 8, 0.74)


def ear_rings():
    """Hoops in which the motif hangs."""
    x, y = EAR
    out = circle(x, y + 10.5, 9, None, GOLD_LINE, 3) + circle(x, y + 10.5, 9, None, GOLD, 1.5)
    return out + HOOK + bloom(x, y + 11, 0.95)


EARS = {
    "drops": (drops, "水滴耳坠 / Earrings"),
    "flowers": (ear_flowers, "耳坠 / Earrings"),
    "studs": (studs, "耳钉 / Ear Studs"),
    "tassels": (tassels, "流苏耳坠 / Earrings"),
    "rings": (ear_rings, "耳环 / Earrings"),
}

NECK = [(-13, 184), (-10, 196), (0, 204), (10, 196), (13, 184)]  # how a chain lies
CHAIN = cord(NECK, GOLD, GOLD_LINE, 1.3, 1.3)


def pendant():
    gem = shape([(0, 207, "c"), (5.2, 214), (0, 222.5, "c"), (-5.2, 214)], ACCENT, ACCENT_LINE, 1.4)
    return CHAIN + gem + circle(-1.6, 213.6, 1.3, "ffffff", opacity=0.85) + bloom(0, 204.5, 0.72)


def pearls():
    out = ""
    for i in range(11):
        (x, y), _ = along(NECK, i / 10)
        out += circle(x, y, 2.9, TRIM, TRIM_LINE, 1) + circle(x - 0.8, y - 0.9, 0.8, "ffffff")
    return out + bloom(0, 206, 0.95)


def choker():
    band = [(-10.8, 176), (0, 180.5), (10.8, 176)]
    return cord(band, ACCENT, ACCENT_LINE, 4.2) + bloom(0, 183.5, 0.9)


def lucky_lock():
    out = cord(NECK, GOLD, GOLD_LINE, 2.6, 1.8)
    out += shape(
        trace("-10 205c, -5 203, 0 206, 5 203, 10 205c, 7 213, 0 216.5, -7 213"), GOLD, GOLD_LINE, 1.4
    ) + bloom(0, 209.6, 0.55)
    return out + "".join(
        stroke([(x, 215), (x, 220)], GOLD_LINE, 1) + circle(x, 221, 1.6, ACCENT, ACCENT_LINE, 0.8)
        for x in (-4.4, 0, 4.4)
    )


def garland():
    out = stroke(NECK, "5f8f45", 2)
    for i in range(7):
        (x, y), turn = along(NECK, i / 6)
        out += leaf(x, y, turn + (70 if i % 2 else 110), 0.4) + bloom(x, y, 0.62 if i != 3 else 0.95)
    return out


NECKS = {
    "pendant": (pendant, "宝石项链 / Pendant"),
    "pearls": (pearls, "珍珠项链 / Pearls"),
    "choker": (choker, "丝带项圈 / Choker"),
    "lock": (lucky_lock, "长命锁 / Lucky Lock"),
    "garland": (garland, "花朵项链 / Garland"),
}
