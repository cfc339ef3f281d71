"""What the garden's suits wear on the head, carry and put on their feet. "great" is the suit's own flower, large."""
from body import bow
from clothes import *
from extras import CHAIN, EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, SOLE, bloom, defs, pump, stocking, thick_sole, welt
from fashion.blooms import LEAF, LEAF_EDGE, LEAF_LIGHT, great, green, leaf_of, stalk
from pen import *

# ---------------------------------------------------------------- on her head


def hair_flower():
    """One large flower above her ear."""
    return green(36, -100, -52, 52) + green(34, 14, -36, 40) + green(30, 96, -20, 44, 0.32) + great(-38, 50, 30, -14)


def flower_hat():
    """The whole flower, standing in a ring of leaves."""
    out = green(46, -72, -10, 46, 0.26) + green(46, 72, 10, 46, 0.26) + great(0, 14, 44)
    return (
        out
        + green(34, -84, -6, 50)
        + green(34, 84, 6, 50)
        + green(24, -58, -18, 52, 0.36)
        + green(24, 58, 18, 52, 0.36)
        + green(20, -18, -6, 54, 0.4)
        + green(20, 18, 6, 54, 0.4)
    )


def flower_beret():
    """The flower lies flat on her hair, like a cap."""
    return green(30, -96, -50, 44) + great(-16, 32, 46, -14)


def petal_bonnet():
    """Petals all around her face."""
    rim = trace("-63 122, -63 92, -53 62, -31 43, 0 36, 31 43, 53 62, 63 92, 63 122")
    out = defs("toushi")
    for size, count, fill, part in ((29, 14, "url(#toushib)", 0.5), (27, 15, "{accent+12}", 0)):
        for i in range(count):
            (x, y), turn = along(rim, (i + part) / (count - 1 + 2 * part) if part else i / (count - 1))
            out += at(
                x,
                y,
                shape(leaf_of(-size, 9.4, "point"), fill, ACCENT_LINE, 1.7)
                + sliver([(0, -5), (0.4, -size * 0.5), (0, -size * 0.8)], "{accent-28}", 1.8, opacity=0.6),
                turn,
            )
    band = [(x * 0.985, y + 3) for x, y in rim]
    return (
        out
        + cord(band, "{core|7a4a24}", "{core-40|5a3a24}", 7.6, 3.4)
        + "".join(circle(*along(band, (i + 0.5) / 15)[0], 1.5, "{core+50|c09a6a}") for i in range(15))
    )


def floppy_hat():
    """A poppy to wear: its thin edge in waves, its capsule on top."""
    edge = trace("90 60, 93 70, 85 76, 82 90, 68 80, 58 88, 46 74, 34 77, 20 65, 0 67")
    brim = both([(0, 30), (34, 32), (66, 44)] + edge)
    out = defs("toushi") + shape(brim, "url(#toushi)", LINE, 2)
    out += both_sides(
        sliver([(36, 46), (60, 58), (74, 76)], FOLD, 4, opacity=0.6)
        + sliver([(46, 42), (72, 54), (88, 66)], FOLD, 3, opacity=0.5)
    )
    dome = trace("0 -12, 26 -7, 44 12, 51 40, 50 54c, 26 48, 0 46")
    out += (
        shape(both(dome), "url(#toushi)", LINE, 2)
        + sliver([(-36, 34), (-30, 10), (-10, -4)], GLEAM, 6, opacity=0.6)
        + sliver([(0, 2), (3, 20), (2, 40)], FOLD, 3.6, opacity=0.6)
    )
    out += sliver([(22, 4), (32, 20), (34, 42)], FOLD, 3.6, opacity=0.6)
    band = trace("51 40c, 26 34, 0 32, -26 34, -51 40c, -50.5 54c, -26 48, 0 46, 26 48, 50.5 54c")
    out += shape(band, "url(#toushib)", ACCENT_LINE, 1.8)
    out += shape(trace("-13 -12c, -9 -22, -12 -27c, 0 -30, 12 -27c, 9 -22, 13 -12c, 0 -7"), "b9d08a", "5f7a44", 1.8)
    return out + "".join(stroke([(0, -26), (x, -23)], "5f7a44", 1.3) for x in (-8, 8)) + great(30, 42, 17, 10)


def bell_spray():
    """A bluebell's stalk bends over her, its bells in a row."""
    way = trace("-62 74, -69 40, -54 6, -18 -15, 24 -17, 58 -2, 76 20, 80 30")
    bells = "".join(
        great(x, y, size, turn)
        for x, y, size, turn in trace("-42 25 20 16, -10 9 21 8, 26 7 21 -2, 57 24 19 -10, 77 49 16 -8")
    )
    band = trace("-60 84, -50 60, -29 45.5, 0 40.5, 29 45.5, 50 60, 60 84")
    return (
        cord(band, LEAF, LEAF_EDGE, 5, 2.6)
        + green(62, -12, -66, 82, 0.15)
        + green(46, 30, -58, 74, 0.17)
        + stalk(way, 3.6)
        + bells
        + at(-60, 76, bow(0, 0, 1, ACCENT), -20)
    )


def sprig_crown():
    """Flowers on their stalks, as feathers on a cap."""
    out = "".join(
        great(x, y, size, turn)
        for x, y, size, turn in trace(
            "-66 44 27 -58, 66 44 27 58, -49 24 32 -39, 49 24 32 39, -26 11 36 -19, 26 11 36 19, 0 7 37 0"
        )
    )
    band = trace("-60 84, -50 60, -29 45.5, 0 40.5, 29 45.5, 50 60, 60 84")
    return (
        out
        + cord(band, ACCENT, ACCENT_LINE, 7, 3)
        + stroke([(x, y - 1.6) for x, y in band], "{accent+45}", 1.6)
        + at(0, 43, bow(0, 0, 1.1, MAIN))
    )


def sprout():
    """Something grows on her."""
    out = stalk([(0, 46), (-1, 36), (1, 24)], 4.4)
    for turn, length in ((-72, 62), (70, 60)):
        out += green(length, turn, 0, 40, 0.32)
    out += great(1, 4, 36, 5)
    return out + "".join(
        green(length, turn, x, 47, 0.42) for turn, length, x in ((-78, 24, -8), (78, 24, 8), (-30, 18, -4), (30, 18, 4))
    )


TWIG, TWIG_LINE = "a5785c", "5d3a30"


def blossom_branch():
    """Twigs in flower, as antlers."""
    out = ""
    for side in (-1, 1):
        lines = [
            [(side * 24, 50), (side * 40, 30), (side * 62, 16), (side * 80, -8)],
            [(side * 46, 26), (side * 46, 6), (side * 38, -14)],
            [(side * 62, 16), (side * 80, 16), (side * 88, 22)],
        ]
        out += "".join(stroke(line, TWIG_LINE, w + 2.2) for line, w in zip(lines, (4.6, 3.2, 2.6))) + "".join(
            stroke(line, TWIG, w) for line, w in zip(lines, (4.6, 3.2, 2.6))
        )
        for x, y, r in ((38, -16, 13), (80, -12, 13.5), (84, 20, 9), (58, 10, 11), (36, 38, 17)):
            out += great(side * x, y, r, side * x * 0.4)
    return out


def hanging_strings():
    """Strings of blossom on both sides of her face."""
    out = ""
    for side in (-1, 1):
        for x, y, length, turn in ((60, 70, 66, -4), (74, 62, 88, -9)):
            out += spot(side * x, y, side * turn, length / 100, "raceme")
        out += "".join(
            green(30, side * turn, side * x, y, 0.36)
            for turn, x, y in ((130, 58, 62), (62, 58, 62), (96, 60, 66), (20, 50, 58))
        )
    band = trace("-58 72, -48 57, -28 44.5, 0 40, 28 44.5, 48 57, 58 72")
    return (
        out
        + cord(band, TWIG, TWIG_LINE, 3.6, 2.4)
        + "".join(
            green(19, turn, *along(band, t)[0], 0.4)
            for t, turn in ((0.26, -50), (0.36, 20), (0.5, -16), (0.64, -24), (0.74, 50))
        )
    )


def hairpins():
    """A comb, flowers above both ears, and strings of buds that swing below them."""
    out = ""
    for side in (-1, 1):
        for x, low in ((54, 122), (63, 130), (72, 120)):
            out += stroke([(side * x, 72), (side * x, low)], GOLD_LINE, 1.6) + "".join(
                circle(side * x, y, 2.5, GOLD, GOLD_LINE, 0.9) for y in (90, 99)
            )
            out += "".join(
                shape(moved(leaf_of(11, 3.4, "point"), side * x, y), "{bloom|{accent}}", "{bloom-50|{accent-50}}", 1.2)
                for y in range(102, low, 11)
            )
        out += (
            green(25, side * 70, side * 60, 66, 0.36)
            + green(24, side * -40, side * 56, 62, 0.36)
            + great(side * 59, 68, 17, side * 14)
        )
    comb = trace("-36 45c, -28 28, -10 17, 0 12c, 10 17, 28 28, 36 45c, 18 39, 0 37, -18 39")
    return (
        out
        + shape(comb, GOLD, GOLD_LINE, 1.8)
        + stroke([(-30, 40), (-14, 34), (0, 32.5), (14, 34), (30, 40)], GOLD_LIGHT, 2)
        + great(0, 24, 15)
        + great(-20, 33, 10)
        + great(20, 33, 10)
    )


def drop_cap():
    """A snowdrop that nods over her hair."""

    def flower(x, y, size, turn):
        part = (
            shape(leaf_of(46, 11.5, "drop"), "url(#toushit)", LINE, 2 / size)
            + sliver([(-4, 18), (-6.5, 28), (-3, 38)], "ffffff", 4)
            + sliver([(3, 14), (5, 26), (3, 38)], "{main-20}", 2)
        )
        cup = shape(leaf_of(33, 13, "heart"), TRIM, LINE, 1.8 / size) + cord(
            [(-7, 25), (0, 18), (7, 25)], LEAF, LEAF_EDGE, 2.4, 1.6
        )
        green_ = ellipse(0, -2, 7.4, 8.4, LEAF, LEAF_EDGE, 2 / size) + sliver(
            [(-4, -2), (-3.4, -6), (0, -8)], LEAF_LIGHT, 2.4
        )
        return at(x, y, at(0, 2, cup) + at(-1, 1, part, 30) + at(1, 1, part, -30) + green_, turn, size)

    out = defs("toushi") + green(74, -30, -8, 46, 0.13) + green(60, 8, 4, 46, 0.15) + green(50, -58, -14, 50, 0.17)
    out += (
        stalk([(0, 48), (-6, 8), (8, -20), (38, -25), (54, -4)], 3.8)
        + flower(55, 2, 1.3, -6)
        + stalk([(-4, 48), (-20, 22), (-40, 10), (-56, 22)], 3)
        + flower(-57, 28, 0.86, 8)
    )
    return out + "".join(
        green(length, turn, x, 50, 0.42) for turn, length, x in ((-80, 24, -6), (80, 24, 6), (-20, 18, 0))
    )


def alpine_hat():
    """Felt, a cord and a feather."""
    brim = trace("0 42, 34 44, 58 52, 70 58c, 66 70, 38 66, 0 63")
    dome = trace("0 -12, 12 -14, 26 -4, 40 20, 50 50c, 26 46, 0 45")
    out = defs("toushi") + shape(trace("46 44c, 62 26, 78 0, 80 -26c, 62 -10, 48 12, 40 40c"), "ffffff", "9aa6b8", 1.8)
    out += stroke([(44, 44), (60, 14), (76, -18)], "9aa6b8", 1.3)
    out += (
        shape(both(brim), "url(#toushi)", LINE, 2)
        + shape(both(dome), "url(#toushi)", LINE, 2)
        + sliver([(-38, 36), (-30, 12), (-16, -4)], GLEAM, 5, opacity=0.7)
    )
    out += sliver([(-14, -4), (2, 4), (16, -4)], FOLD, 4)
    for tone, width in ((ACCENT_LINE, 9), (ACCENT, 6)):
        out += stroke([(-48, 45), (-24, 39), (0, 37), (24, 39), (48, 45)], tone, width)
    return out + great(32, 42, 24, 8)


# ---------------------------------------------------------------- in her left hand


def long_stem():
    """One flower on its stalk."""
    way = [(70, 418), (78, 352), (90, 296), (94, 280)]
    return stalk(way, 3) + green(40, 64, 82, 330, 0.26) + green(30, -52, 74, 386, 0.3) + great(98, 262, 25, 13)


def bouquet():
    """Three of them, wrapped in paper."""
    out = (
        green(34, -36, 74, 292)
        + green(34, 46, 98, 292)
        + great(70, 278, 17, -22)
        + great(110, 280, 17, 24)
        + great(90, 264, 20, 0)
    )
    paper = trace(
        "58 288c, 74 297, 90 292, 106 299, 122 290c, 104 326, 90 356, 98 384c, 82 380, 68 386c, 79 356, 72 326"
    )
    out += (
        defs("huan")
        + shape(paper, "url(#huant)", TRIM_LINE, 1.9)
        + sliver([(70, 302), (80, 326), (85, 350)], "{trim-20}", 4)
        + sliver([(106, 304), (98, 326), (90, 348)], "{trim-20}", 4)
    )
    return out + at(86, 354, bow(0, 0, 0.95, ACCENT))


def bunch():
    """Long stalks, cut in the morning and tied."""
    spikes = ((76, 278, 31, -26), (107, 278, 31, 26), (82, 271, 33, -12), (101, 271, 33, 12), (91, 270, 34, 0))
    out = lines(
        [[(87 - turn * 0.36, 396), (87, 350), moved([(0, size * 0.9)], x, y, turn)[0]] for x, y, size, turn in spikes],
        LEAF_EDGE,
        2.6,
    )
    return out + "".join(great(*one) for one in spikes) + at(87, 346, bow(0, 0, 1.1, ACCENT))


def watering_can():
    """For those who water before they play."""
    can = [(72, 374, "c"), (104, 374, "c"), (109, 412, "c"), (88, 416), (67, 412, "c")]
    spout = [(104, 400, "c"), (116, 386), (121, 364, "c"), (126, 366, "c"), (122, 390), (108, 410, "c")]
    out = defs("huan") + cord([(74, 376), (76, 352), (92, 346), (102, 376)], ACCENT, ACCENT_LINE, 3.4, 2.6)
    out += shape(spout, "url(#huanb)", ACCENT_LINE, 1.8) + shape(
        [(114, 362, "c"), (131, 366, "c"), (130, 359, "c"), (117, 355, "c")], "url(#huanb)", ACCENT_LINE, 1.7
    )
    out += (
        shape(can, "url(#huanb)", ACCENT_LINE, 2)
        + sliver([(76, 380), (74, 394), (73, 406)], "{accent+60}", 4)
        + ellipse(88, 374, 16, 4, "{accent-30}", ACCENT_LINE, 1.6)
    )
    return out + great(89, 395, 11)


def lace_fan():
    """It opens with one flick: cloth between nine ribs, and a lace edge."""
    turns = [math.radians(-72 + 18 * i) for i in range(9)]
    arc = [(math.sin(a) * 58, -math.cos(a) * 58) for a in turns]
    ribs = lines([[(0, 0), (x * 0.97, y * 0.97)] for x, y in arc], ACCENT_LINE, 1.6)
    cloth = shape([(x * 0.36, y * 0.36) for x, y in arc] + [(x, y) for x, y in arc[::-1]], ACCENT, ACCENT_LINE, 1.6)
    seams = lines([[(x * 0.4, y * 0.4), (x * 0.96, y * 0.96)] for x, y in arc[1:-1]], "{accent+40}", 1.4)
    open_ = ribs + lace(arc, 8) + cloth + seams + "".join(bloom(x * 0.72, y * 0.72, 0.75) for x, y in arc[2:7:2])
    return at(82, 346, open_ + circle(0, 0, 3.4, GOLD, GOLD_LINE, 1.3), 20, 0.74)


def parasol():
    """A canopy of petals."""
    out = (
        defs("huan")
        + cord([(90, 252), (80, 352), (76, 398)], GOLD, GOLD_LINE, 2.6, 2.4)
        + stroke([(76, 396), (75, 408), (84, 410), (86, 402)], GOLD_LINE, 4)
    )
    canopy = trace(
        "90 247c, 110 250, 128 268, 134 292c, 123 286, 112 292c, 101 285, 90 291c, 79 285, 68 292c, 57 286, 46 292c, 52 268, 70 250"
    )
    out += shape(canopy, "url(#huan)", LINE, 2)
    for x in (112, 68):
        out += stroke([(90, 248), ((90 + x) / 2 + (x - 90) * 0.3, 266), (x, 291)], LINE, 1.4, opacity=0.8)
    out += stroke([(90, 248), (90, 290)], LINE, 1.4, opacity=0.8) + sliver(
        [(78, 256), (62, 268), (55, 282)], GLEAM, 5, opacity=0.6
    )
    return out + stroke([(90, 247), (90.5, 240)], GOLD_LINE, 4) + great(90, 268, 12)


def bell_branch():
    """An arching stalk from which the flowers nod."""
    way = [(74, 414), (77, 352), (72, 300), (83, 258), (106, 248), (122, 262)]
    return (
        stalk(way, 2.6)
        + green(40, -24, 76, 340, 0.22)
        + great(120, 277, 13, -8)
        + great(102, 267, 13, 0)
        + great(86, 284, 12, 8)
    )


def leaf_parasol():
    """A lotus leaf keeps off the rain."""
    way = [(76, 416), (79, 352), (86, 300), (90, 272)]
    out = stalk(way, 3.4)
    edge = trace(
        "46 276, 50 256, 66 243, 90 239, 114 243, 130 256, 134 276, 124 284, 112 280, 101 288, 90 283, 78 289, 67 281, 56 285"
    )
    out += shape(edge, "7cc07a", "3f7f4c", 2)
    out += "".join(
        stroke([(90, 254), ((90 + x) / 2, (254 + y) / 2 - 3), (x, y)], "b6e2a4", 1.8)
        for x, y in trace("56 278, 72 281, 90 279, 108 279, 125 277, 54 260, 126 260")
    )
    return (
        out
        + ellipse(90, 254, 4, 2.6, "d4efba")
        + circle(72, 264, 2.6, "ffffff", opacity=0.85)
        + circle(110, 268, 2, "ffffff", opacity=0.85)
    )


def bulb_glass():
    """The bulb sits above water, and the flower has come out of it."""
    out = fade("huan", (0, "ffffff", 0.75), (0.4, "dff2fb", 0.9), (1, "a9dcf0", 0.95)) + great(90, 298, 47)
    glass = trace("74 344c, 106 344c, 100 362, 110 384, 108 408c, 90 412, 72 408c, 70 384, 80 362")
    out += at(90, 352, shape(both([(0, -22), (6, -17), (15, -4), (11, 8), (0, 11)]), "c88aa8", "7c4a68", 1.8)) + shape(
        glass, "url(#huan)", "6fa8c4", 1.9
    )
    out += lines(
        [[(84, 362), (80, 380), (84, 398)], [(89, 364), (90, 384), (87, 402)], [(95, 362), (99, 382), (95, 398)]],
        "ffffff",
        2,
    ) + sliver([(77, 374), (74, 388), (77, 402)], "ffffff", 4)
    return (
        out + cord([(78, 362), (90, 365), (102, 362)], ACCENT, ACCENT_LINE, 2.8) + at(90, 366, bow(0, 0, 0.7, ACCENT))
    )


# ---------------------------------------------------------------- bags


def flower_bag():
    """A bag in the shape of the flower."""
    strap = [(-104, 396), (-98, 356), (-82, 341), (-66, 356), (-60, 396)]
    return cord(strap, ACCENT, ACCENT_LINE, 2.8) + great(-82, 404, 32) + at(-82, 372, bow(0, 0, 0.62, ACCENT))


def ladybird():
    """A beetle that brings luck."""
    strap = [(-100, 388), (-97, 354), (-82, 341), (-67, 354), (-64, 388)]
    out = stroke(strap, "4a3a44", 4.4) + ellipse(-82, 383, 14, 9, "5a4852", "3a2c36", 1.8)
    out += "".join(
        stroke([(-82 + x, 377), (-82 + 1.7 * x, 368)], "3a2c36", 1.7)
        + circle(-82 + 1.8 * x, 367, 2.4, "5a4852", "3a2c36", 1)
        for x in (-5, 5)
    )
    out += ellipse(-82, 406, 28, 23, "ee5a4c", "9c3030", 2) + stroke([(-82, 384), (-82, 428)], "9c3030", 1.8)
    out += "".join(
        circle(x, y, r, "4a3a44")
        for x, y, r in trace("-95 398 4.4, -69 398 4.4, -98 412 3.6, -66 412 3.6, -88 418 3.2, -76 418 3.2")
    )
    return (
        out
        + "".join(circle(x, 381, 2, "ffffff") for x in (-87, -77))
        + sliver([(-104, 402), (-99, 391), (-89, 386)], "ffc4b4", 4, opacity=0.85)
    )


def bee():
    """Striped and busy."""
    strap = [(-102, 396), (-98, 354), (-82, 341), (-66, 354), (-62, 396)]
    out = cord(strap, GOLD, "8a5a2c", 2.2) + "".join(
        at(-82 + x, 388, shape(leaf_of(-24, 11, "round"), "f4fbff", "9fb8c8", 1.7), turn)
        for x, turn in ((-6, -42), (6, 42))
    )
    out += ellipse(-82, 406, 29, 20, "ffcf4a", "8a5a2c", 2)
    for x, y in ((-88, 20), (-74, 19), (-62, 13)):
        out += sliver([(x, 406 - y), (x + 3, 406), (x, 406 + y)], "6a4630", 7)
    out += (
        circle(-101, 402, 2.6, "5a3a2c")
        + circle(-101.8, 401, 0.9, "ffffff")
        + stroke([(-103, 410), (-99, 412), (-96, 409)], "8a5a2c", 1.5)
    )
    out += stroke([(-99, 390), (-106, 380)], "8a5a2c", 1.7)
    return out + circle(-106, 379, 2.3, "8a5a2c") + sliver([(-104, 396), (-96, 389), (-84, 388)], "fff2b0", 3.6)


def teapot():
    """For the flowers that one drinks."""
    out = defs("bao") + cord([(-100, 388), (-99, 354), (-82, 341), (-65, 354), (-64, 388)], GOLD, GOLD_LINE, 2.6, 2.4)
    out += shape(trace("-62 402c, -53 394, -51 380c, -55 379c, -60 388, -68 392c"), "url(#baot)", TRIM_LINE, 1.8)
    out += cord([(-104, 394), (-115, 398), (-113, 412), (-102, 414)], TRIM, TRIM_LINE, 3, 3)
    out += shape(trace("-100 386c, -64 386c, -57 402, -66 420, -82 424, -98 420, -107 402"), "url(#baot)", TRIM_LINE, 2)
    out += shape(trace("-99 387c, -92 379, -82 377, -72 379, -65 387c, -82 391"), "url(#baob)", ACCENT_LINE, 1.8)
    return (
        out
        + circle(-82, 375, 3.4, ACCENT, ACCENT_LINE, 1.4)
        + great(-82, 406, 13)
        + sliver([(-101, 408), (-101, 398), (-95, 391)], "ffffff", 3.6)
    )


def snail():
    """Slow, and glad of rain."""
    strap = [(-98, 386), (-97, 354), (-82, 341), (-67, 354), (-66, 386)]
    out = cord(strap, ACCENT, ACCENT_LINE, 2.4, 2)
    foot = trace("-114 404, -110 392, -103 394, -101 406, -90 414, -58 416, -51 424c, -82 427, -104 425, -113 416")
    out += shape(foot, "f6d9a8", "a8784a", 1.9)
    out += (
        stroke([(-109, 394), (-114, 383)], "a8784a", 1.8)
        + stroke([(-105, 394), (-104, 382)], "a8784a", 1.8)
        + circle(-114, 382, 2.4, "5d4030")
        + circle(-104, 381, 2.4, "5d4030")
    )
    out += stroke([(-112, 409), (-109, 411), (-106, 410)], "a8784a", 1.4)
    out += circle(-78, 399, 22, "{main}", LINE, 2)
    out += stroke(
        trace("-61 408, -66 388, -82 383, -93 394, -89 408, -77 410, -69 402, -74 394, -82 397, -80 402"), LINE, 2.2
    )
    return out + sliver([(-95, 398), (-92, 387), (-83, 381)], GLEAM, 4.4, opacity=0.8)


def cow_bell():
    """It rings when she walks."""
    out = defs("bao") + cord([(-96, 382), (-94, 352), (-82, 341), (-70, 352), (-68, 382)], ACCENT, ACCENT_LINE, 6, 3)
    out += ellipse(-82, 424, 5.4, 6, GOLD_LINE) + shape(
        trace("-96 378c, -68 378c, -62 396, -57 422c, -82 428, -107 422c, -102 396"), GOLD, GOLD_LINE, 2
    )
    return (
        out
        + sliver([(-96, 386), (-100, 402), (-101, 416)], GOLD_LIGHT, 5)
        + stroke([(-104, 415), (-82, 420.5), (-60, 415)], GOLD_LINE, 1.6)
        + great(-82, 400, 12)
    )


def flacon():
    """Scent in a bottle."""
    out = defs("bao") + cord([(-88, 372), (-91, 354), (-82, 342), (-73, 354), (-76, 372)], GOLD, GOLD_LINE, 1.8, 1.8)
    glass = trace("-89 380c, -75 380c, -74 390, -60 398, -56 412, -64 425c, -100 425c, -108 412, -104 398, -90 390")
    out += shape(glass, "{main+58}", LINE, 2)
    out += shape(trace("-104 405c, -82 408, -60 405c, -58 413, -66 422c, -98 422c, -106 413"), "url(#bao)")
    out += shape([(-91, 370, "c"), (-73, 370, "c"), (-74, 381, "c"), (-90, 381, "c")], GOLD, GOLD_LINE, 1.8)
    return out + great(-82, 408, 13) + sliver([(-101, 412), (-100, 402), (-92, 396)], "ffffff", 3.6)


# ---------------------------------------------------------------- shoes


def petal_shoe():
    """Petals around her ankle."""
    out = pump()
    out += "".join(
        at(
            x,
            574,
            shape(leaf_of(16, 4.6, "point"), ACCENT if i % 2 else MAIN, ACCENT_LINE if i % 2 else LINE, 1.4),
            turn,
        )
        for i, (x, turn) in enumerate(((8.6, 24), (17, -24), (10.4, 8), (15.4, -8)))
    )
    return out + cord([(7.4, 573), (12.6, 575.5), (18, 572.5)], LEAF, LEAF_EDGE, 2.4, 2)


def rain_boot():
    """Rubber boots for wet meadows."""
    leg = trace("3.4 512c, 26.4 510c, 24 540, 21.4 572, 22 596c, 8 598c, 7 572, 5 540")
    out = thick_sole(0.12) + shape(leg, "url(#shoe)", LINE, 1.8)
    out += shape([(8.4, 586, "c"), (21, 584, "c"), (21.6, 602), (8.4, 603)], MAIN)
    out += sliver([(8.6, 522), (9.4, 550), (10.6, 580)], GLEAM, 4, opacity=0.75) + sliver(
        [(21, 520), (19, 560), (18.6, 596)], FOLD, 4, opacity=0.55
    )
    return (
        out
        + shape(trace("2.6 508c, 15 511, 27.2 506c, 26.8 517c, 15 521.5, 3 518c"), "url(#shoeb)", ACCENT_LINE, 1.7)
        + welt(ACCENT)
    )


def clog():
    """Carved from willow, with a turned-up tip."""
    out = stocking(520) + stroke([(6, 541), (14, 543.5), (22, 541)], MAIN, 3)
    carved = trace("6 592c, 14 595, 22.4 591c, 25.6 602, 24.4 612, 15 617, 5.4 613, 3.6 602")
    return (
        out
        + shape(carved, "f3c888", "9a6a3c", 1.9)
        + sliver([(6.6, 604), (7.4, 611), (13, 614)], "fff0cc", 2.6)
        + stroke([(6, 593), (14, 596.5), (22.4, 592)], "9a6a3c", 1.3)
        + bloom(14.8, 606, 0.6)
    )


def sandal():
    """Leaves on thin straps."""
    out = shape(SOLE, "ffe3d4", ACCENT_LINE, 1.5) + stroke([(7.4, 611), (14.6, 616.6), (22.6, 612)], ACCENT, 2.6)
    for a, b, c in (
        ((7.6, 604), (14, 600), (21.8, 602)),
        ((7.4, 586), (13, 588.5), (19.6, 585)),
        ((7, 572), (12.6, 574.5), (18.4, 571)),
    ):
        out += cord([a, b, c], ACCENT, ACCENT_LINE, 2.2, 1.6)
    return out + stroke([(13, 574), (13.4, 588), (14, 601)], ACCENT_LINE, 1.8) + bloom(14.2, 601, 0.6)


# ---------------------------------------------------------------- jewels


def ear_leaves():
    x, y = EAR
    return HOOK + at(
        x,
        y + 2,
        shape(leaf_of(19, 5.4, "point"), LEAF, LEAF_EDGE, 1.3)
        + stroke([(0, 3), (0, 14)], LEAF_EDGE, 0.9)
        + sliver([(-2, 5), (-2.6, 9), (-1, 14)], LEAF_LIGHT, 1.4),
        6,
    )


def ear_petals():
    x, y = EAR
    out = HOOK + "".join(
        at(x, y + 3, shape(leaf_of(15, 4, "drop"), fill, line, 1.2), turn)
        for turn, fill, line in ((30, ACCENT, ACCENT_LINE), (-30, ACCENT, ACCENT_LINE), (0, MAIN, LINE))
    )
    return out + circle(x, y + 4, 2.2, GOLD, GOLD_LINE, 0.9)


def ribbon_tie():
    band = [(-11, 177), (0, 182), (11, 177)]
    return cord(band, ACCENT, ACCENT_LINE, 3.2) + at(0, 184, bow(0, 0, 0.78, ACCENT))


def locket():
    return CHAIN + circle(0, 211, 7.4, GOLD, GOLD_LINE, 1.5) + great(0, 211, 5.4)


CUTS = {
    "head": {
        "hairflower": (hair_flower, "发饰 / Hair Flower"),
        "flowerhat": (flower_hat, "花帽 / Flower Hat"),
        "beret": (flower_beret, "头饰 / Headpiece"),
        "bonnet": (petal_bonnet, "花瓣帽 / Petal Bonnet"),
        "floppy": (floppy_hat, "宽边帽 / Floppy Hat"),
        "bellspray": (bell_spray, "垂铃花枝 / Spray"),
        "sprigs": (sprig_crown, "花穗发箍 / Headband"),
        "sprout": (sprout, "花苞帽 / Bud Hat"),
        "twigs": (blossom_branch, "花枝头饰 / Twigs"),
        "strings": (hanging_strings, "花串头饰 / Headdress"),
        "hairpins": (hairpins, "发夹 / Hairpins"),
        "dropcap": (drop_cap, "垂花头饰 / Headdress"),
        "felthat": (alpine_hat, "羽毛毡帽 / Felt Hat"),
    },
    "ring": {
        "stem": (long_stem, "花枝 / Single {}"),
        "bouquet": (bouquet, "花束 / Bouquet"),
        "bunch": (bunch, "花束 / Bunch"),
        "can": (watering_can, "洒水壶 / Watering Can"),
        "lacefan": (lace_fan, "折扇 / Lace Fan"),
        "parasol": (parasol, "阳伞 / Parasol"),
        "nodding": (bell_branch, "垂枝 / Nodding {}"),
        "leafparasol": (leaf_parasol, "绿叶伞 / Leaf Parasol"),
        "bulbglass": (bulb_glass, "水培瓶 / in a Glass"),
    },
    "bag": {
        "flowerbag": (flower_bag, "花朵包 / Flower Bag"),
        "ladybird": (ladybird, "瓢虫包 / Ladybird Bag"),
        "bee": (bee, "蜜蜂包 / Bee Bag"),
        "teapot": (teapot, "茶壶包 / Teapot Bag"),
        "snail": (snail, "蜗牛包 / Snail Bag"),
        "cowbell": (cow_bell, "铃铛包 / Bell Bag"),
        "flacon": (flacon, "香水瓶包 / Perfume Bottle"),
    },
    "shoe": {
        "petalshoes": (petal_shoe, "花瓣鞋 / Petal Shoes"),
        "rainboots": (rain_boot, "雨靴 / Rain Boots"),
        "clogs": (clog, "木鞋 / Clogs"),
        "leafsandals": (sandal, "凉鞋 / Sandals"),
    },
    "ear": {"leaves": (ear_leaves, "叶子耳坠 / Leaf Earrings"), "petals": (ear_petals, "花瓣耳坠 / Petal Earrings")},
    "neck": {"ribbontie": (ribbon_tie, "丝带领结 / Ribbon Tie"), "locket": (locket, "相片吊坠 / Locket")},
}
