"""What the Chinese festivals bring: lions, lanterns, the dragon boat, cut paper, brocade and old books."""
import extras
import hair
import motifs
from body import bow
from clothes import *
from extras import EAR, GOLD, GOLD_LIGHT, GOLD_LINE, HOOK, bloom, leaf
from fashion.trims import RED, RED_LINE, WHITE, WHITE_LINE, scales, tassel, tufts
from pen import *


def crossed():
    """The crossed collar: her left side lies over the right one, as the living wear it."""
    under = [(-12.4, 183), (-9, 200), (0, 215), (5, 221)]
    over = [(12.4, 183), (9, 200), (0.5, 215), (-13, 233), (-24, 250)]
    return "".join(
        stroke(edge, ACCENT_LINE, 9.4)
        + stroke(edge, ACCENT, 6.4)
        + stroke([(x + 1.28, y + 1) for x, y in edge], TRIM, 1.2, opacity=0.9)
        for edge in (under, over)
    )


def cloud_shoes():
    """Silk shoes whose toes turn up into a cloud."""
    out = extras.shoe() + shape([(9.6, 590, "c"), (18.6, 589, "c"), (20, 598), (14.6, 602), (9, 599)], TRIM, LINE, 1.4)
    cloud = trace("6.6 612c, 4.4 606, 8.4 602, 11.6 604, 14.6 599.5, 17.8 604, 21.4 601.6, 25 605, 22.8 612c, 14.8 616")
    return (
        out
        + shape(cloud, "url(#shoeb)", ACCENT_LINE, 1.5)
        + lines([[(9, 609), (9.4, 606), (12, 607)], [(20.4, 609), (20.2, 605.6), (17.6, 607)]], ACCENT_LINE, 1.1)
        + circle(14.8, 607, 1.7, TRIM, ACCENT_LINE, 0.9)
    )


def rope_sandals():
    """Plaited straw and a ribbon: good in a wet boat."""
    out = shape(extras.SOLE, "ffe3d4")
    straps = [
        [(8, 602), (15, 598), (22.4, 602)],
        [(8.4, 607.5), (15, 604), (22.4, 607)],
        [(7.4, 583), (13, 586), (18.6, 582)],
        [(13, 586), (15, 598)],
    ]
    return (
        out
        + cord([(7.4, 608), (10, 614.6), (15, 617), (20.6, 615.4), (23, 609)], "ecc88c", "a87a3c", 2.4)
        + cords(straps, "ecc88c", "a87a3c", 2.4)
        + at(13, 584, bow(0, 0, 0.42, ACCENT))
    )


def ear_bells():
    x, y = EAR
    bell = (
        circle(x, y + 10, 6, GOLD, GOLD_LINE, 1.4)
        + stroke([(x - 5.6, y + 9.4), (x + 5.6, y + 9.4)], GOLD_LINE, 1.2)
        + circle(x, y + 13, 1.3, GOLD_LINE)
        + circle(x - 2, y + 6.6, 1.2, "ffffff")
    )
    return HOOK + bell + cord([(x, y + 16), (x, y + 25)], ACCENT, ACCENT_LINE, 1.6, edge=1.4)


# ---------------------------------------------------------------- the dancing lion


def fleece(line, size=6.5, long=22):
    """White wool over a golden fringe; the line runs from right to left."""
    return tufts(line, 6.4, long, ACCENT, ACCENT_LINE, 1.4, 0.12) + fur(line, size)


def sequins(places):
    """Bows of gold thread that overlap like a lion's scales."""
    return lines([[(x + 8, y), (x, y + 6.4), (x - 8, y)] for x, y in places], ACCENT, 2)


def dancing_lion():
    """The dancers' woolly trousers, the lion's cape and its tail."""
    skirt, leg = skirt_defs(), ""
    for high, low, wide in ((498, 562, 40), (432, 508, 45), (366, 444, 49), (300, 380, 49)):
        puffed = [
            (1, high, "c"),
            (wide - 7, high, "c"),
            (wide + 3, (high + low) / 2 + 4),
            (wide - 1, low, "c"),
            (wide * 0.5, low + 3),
            (1, low, "c"),
        ]
        leg += shape(puffed, "url(#q24)", LINE, 1.9) + sequins(
            [
                (x * wide / 46, y)
                for y, row in ((low - 34, (13, 32)), (low - 25, (4, 22, 39)), (low - 16, (13, 31)))
                for x in row
            ]
        )
        leg += fleece([(wide, low + 1), (wide * 0.5, low + 4), (2, low + 1)])
    hips = trace("0 260c, 25 260c, 33 284, 43 312, 46 330c, 22 338, 0 346c")
    skirt += (
        both_sides(leg)
        + shape(both(hips), "url(#q24)", LINE, 1.9)
        + sequins(
            [(x, y) for y, row in ((296, (-18, 0, 18)), (305, (-27, -9, 9, 27)), (314, (-18, 0, 18))) for x in row]
        )
    )
    skirt += fleece([(46, 328), (22, 337), (0, 345), (-22, 337), (-46, 328)])
    top = top_defs() + bodice(CLOSE_NECK) + darts()
    top += (
        lines([[(-4, y), (4, y)] for y in (222, 232, 242, 252)], ACCENT, 2.6)
        + stroke([(0, 208), (0, 262)], LINE, 1.4)
        + sash(high=11, y=261)
    )
    top += both_sides(tassel(9, 268, 34)) + circle(0, 268, 6, GOLD, GOLD_LINE, 1.4) + circle(0, 268, 2.6, RED)
    sleeve = along_arm(0, 7, 3.6, flare=1.8) + fleece([(84, 306), (75, 312), (64, 314)], 6, 18)
    cape = trace("0 186, 14 184c, 34 190, 52 198, 65 216, 68 232c, 46 240, 22 244, 0 246c")
    over = shape(both(cape), "url(#q26)", LINE, 1.9)
    over += sequins(
        [
            (x, y)
            for y, row in (
                (208, (-36, -18, 0, 18, 36)),
                (217, (-45, -27, -9, 9, 27, 45)),
                (226, (-54, -36, -18, 0, 18, 36, 54)),
            )
            for x in row
        ]
    )
    over += fleece(trace("68 230, 46 239, 22 243, 0 245, -22 243, -46 239, -68 230"), 7, 24)
    over += (
        both_sides(shape([(0, 184), (14, 181, "c"), (29, 190), (16, 198), (0, 201)], TRIM))
        + fur([(32, 191), (17, 199), (0, 202), (-17, 199), (-32, 191)], 7.5)
        + circle(0, 207, 7, ACCENT, ACCENT_LINE, 1.4)
        + stroke([(-6, 206), (6, 206)], ACCENT_LINE, 1.3)
    )
    tail = [(8, 300, 8), (52, 306, 9), (92, 290, 9), (108, 250, 8), (104, 214, 7), (112, 190, 6)]
    behind = fade("q30", "{main+10}", "{main-12}") + shape(tube(tail), "url(#q30)", LINE, 1.9)
    behind += "".join(
        stroke([(x - 8, y + 2), (x, y - 1), (x + 8, y + 3)], ACCENT, 3.4)
        for x, y in ((107, 250), (104, 232), (105, 214))
    )
    flame = trace(
        "112 200c, 96 196, 86 178c, 95 178, 90 152c, 102 162, 110 132c, 117 158, 132 146c, 127 172, 136 176c, 128 194"
    )
    behind += shape(flame, TRIM, TRIM_LINE, 1.8) + shape(moved(flame, 47.04, 82.74, 0, 0.58), ACCENT, None)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over, behind


def lion_head():
    """Its great head is her hat: she looks out of its mouth."""
    out = extras.defs("toushi")
    ear = [(46, 22, "c"), (60, 0), (84, -6, "c"), (90, 16), (74, 42, "c")]
    out += both_sides(
        shape(ear, "url(#toushi)", LINE, 1.9) + shape(moved(ear, 28, 7, 0, 0.56), ACCENT, ACCENT_LINE, 1.2)
    )
    out += fur(trace("72 96, 70 60, 54 24, 28 2, 0 -4, -28 2, -54 24, -70 60, -72 96"), 9)
    head = trace("0 -8, 28 -2, 52 20, 65 56, 68 94c, 56 92c, 50 70, 28 56, 0 52")
    out += shape(both(head), "url(#toushi)", LINE, 2) + both_sides(
        stroke([(59, 88), (56, 62), (47, 40)], ACCENT, 2.6) + stroke([(63, 80), (60, 56), (52, 36)], ACCENT, 1.6)
    )
    mouth = trace("61 94, 51 71, 28 57, 0 53, -28 57, -51 71, -61 94")
    out += fur(mouth, 6.5) + cord([(x * 0.98, y - 8) for x, y in mouth[1:-1]], ACCENT, ACCENT_LINE, 2.8)
    out += shape(trace("-11 46c, -15 38, -7 31, 0 33, 7 31, 15 38, 11 46c, 0 49"), ACCENT, ACCENT_LINE, 1.6) + circle(
        0, 36, 5, "url(#toushi)", LINE, 1.3
    )
    for x in (29, -29):  # its eyes roll and its brows are fluffy
        out += tufts([(x - 18, 24), (x - 12, 6), (x, 0), (x + 12, 6), (x + 18, 24)], 8, 10, TRIM, TRIM_LINE, 1.3)
        out += (
            circle(x, 21, 16, ACCENT, ACCENT_LINE, 1.7)
            + circle(x, 22, 12, WHITE, ACCENT_LINE, 1.3)
            + circle(x * 0.94, 25, 7.4, "4a3440")
            + circle(x - 4, 21, 3, "ffffff")
        )
    out += (
        circle(0, 10, 8.5, GOLD, GOLD_LINE, 1.6)
        + circle(0, 10, 5.4, "e4f4fa", "7a9ab0", 1)
        + circle(-1.8, 8.4, 1.6, "ffffff")
    )
    out += shape([(-7, -2, "c"), (-5, -17), (5, -29, "c"), (7, -15), (8, -2, "c")], ACCENT, ACCENT_LINE, 1.7) + lines(
        [[(-5.4, -9), (7, -9)], [(-4, -16), (6, -16)]], ACCENT_LINE, 1.2
    )
    balls = "".join(
        stroke([(x, y), (x * 0.8, y + 16)], GOLD_LINE, 1.4)
        + circle(x, y, r, "url(#toushib)", ACCENT_LINE, 1.5)
        + circle(x - 2, y - 2.4, r * 0.3, "ffffff", opacity=0.7)
        for x, y, r in ((23, -20, 7), (47, -10, 6.4))
    )
    return out + both_sides(
        balls
        + tassel(73, 108, 32)
        + circle(73, 102, 9, "url(#toushi)", LINE, 1.6)
        + circle(70.6, 99, 2.6, "ffffff", opacity=0.7)
    )


def lion_braids():
    """Two plaits, looped up under the ears."""
    half = trace("0 40, 40 48, 62 84, 65 120, 58 154, 44 172, 0 174")
    loop = [(56, 146), (68, 172), (81, 196), (73, 222), (56, 214), (52, 186)]
    return both_sides(hair.braid(loop, 9)) + hair.side_locks(158, 7) + hair.fringe_parted(), hair.back(half)


def paws():
    out = extras.stocking(560) + shape(
        trace("5 590, 2.6 604, 6 614, 14.6 618, 24 614, 27 603, 23 590"), "url(#shoe)", LINE, 1.8
    )
    out += "".join(
        shape(
            [(x - 4, 606), (x, 602), (x + 4, 606), (x + 3.6, 615), (x, 617.5), (x - 3.6, 615)], ACCENT, ACCENT_LINE, 1.3
        )
        for x in (7.6, 22, 14.8)
    )
    return (
        out
        + tufts([(25, 585), (14, 589), (3, 585)], 5, 10, TRIM, TRIM_LINE)
        + stroke([(24, 584), (14, 587.5), (4, 584)], ACCENT, 4)
    )


def silk_ball():
    """What leads the lion: a ball of silk on a ribbon."""
    out = extras.defs("huan") + cord([(80, 346), (87, 356), (90, 366)], ACCENT, ACCENT_LINE, 2.4)
    out += shape(
        [(88, 404, "c"), (84, 412), (76, 420, "c"), (88, 418), (92, 408, "c")], ACCENT, ACCENT_LINE, 1.4
    ) + shape([(92, 404, "c"), (100, 410), (110, 418, "c"), (98, 418), (90, 408, "c")], ACCENT, ACCENT_LINE, 1.4)
    out += circle(92, 386, 22, "url(#huan)", LINE, 2)
    out += lines(
        [[(72, 378), (92, 386), (112, 378)], [(72, 396), (92, 386), (112, 396)], [(92, 364), (92, 408)]], ACCENT, 3
    )
    out += "".join(
        bloom(x, y, size)
        for x, y, size in trace("92 386 1.3, 80 386 0.7, 104 386 0.7, 85 373 0.7, 99 373 0.7, 85 399 0.7, 99 399 0.7")
    )
    return out + at(92, 364, bow(0, 0, 0.8, ACCENT))


def drum():
    """The drum that the lion dances to."""
    out = extras.defs("bao") + cord(
        [(-106, 386), (-96, 352), (-82, 340), (-68, 352), (-58, 386)], ACCENT, ACCENT_LINE, 2.8
    )
    out += shape(trace("-107 382c, -57 382c, -53 400, -58 422c, -82 429, -106 422c, -111 400"), "url(#bao)", LINE, 2)
    out += cord([(-106, 420), (-82, 426.5), (-58, 420)], GOLD, GOLD_LINE, 3.8)
    out += ellipse(-82, 382, 26, 9, GOLD, GOLD_LINE, 1.8) + ellipse(-82, 381, 21, 6, "fff0d4", GOLD_LINE, 1.2)
    out += "".join(
        circle(x, y, 1.6, GOLD_LIGHT, GOLD_LINE, 0.8)
        for x, y in ((-105, 390), (-94, 394), (-82, 396), (-70, 394), (-59, 390))
    )
    for a, b in (((-112, 366), (-86, 380)), ((-54, 364), (-78, 378))):
        out += cord([a, b], "d8a470", "8a5a3c", 2.4) + circle(b[0], b[1], 3.4, RED, RED_LINE, 1.1)
    return out + bloom(-82, 409, 1.3)


# ---------------------------------------------------------------- the lantern


def lantern_body(x, y, wide, high, fill, ribs=3, cap=0.42, width=1.9):
    """A round lantern with gold caps; x, y is its middle."""
    w, h = wide / 2, high / 2
    side = [(cap, -1, "c"), (0.66, -0.86), (0.86, -0.6), (1, 0), (0.86, 0.6), (0.66, 0.86), (cap, 1, "c")]
    body = [(x + a * w, y + b * h) + tuple(c) for a, b, *c in side + mirror(side)]
    out = shape(body, fill, LINE, width)
    arcs = [
        [(x + s * w * cap * k / ribs, y - h), (x + s * w * k / ribs, y), (x + s * w * cap * k / ribs, y + h)]
        for k in range(1, ribs)
        for s in (1, -1)
    ]
    return out + lines(arcs + [[(x, y - h), (x, y + h)]], GOLD, width, opacity=0.9)


def small_lantern(x, y, size=1.0):
    """One that hangs, with its tassel."""
    out = tassel(0, 11, 24) + lantern_body(0, 0, 27, 23, MAIN, 2, width=1.4)
    out += "".join(
        shape([(-6.4, v - 2, "c"), (6.4, v - 2, "c"), (6.4, v + 2, "c"), (-6.4, v + 2, "c")], GOLD, GOLD_LINE, 1.2)
        for v in (-12, 12)
    )
    return at(x, y, out, size=size)


def lantern_dress():
    """A ribbed lantern for a skirt, lit from within, and two for sleeves."""
    skirt = (
        skirt_defs()
        + glow("q24g", 0, 372, 112, (0, "fff2b0"), (0.42, "{main+34}"), (1, MAIN))
        + fade("q24c", GOLD_LIGHT, GOLD, "f0a93c")
    )
    for k in range(9):
        x = (k - 4) * 10.4
        skirt += tassel(x, 456 + 5 * (1 - (x / 46) ** 2), 44 - abs(x) * 0.3, wide=3.8)
    skirt += lantern_body(0, 370, 216, 172, "url(#q24g)", 4, width=2)
    skirt += "".join(
        bloom(x, y, size, turn)
        for x, y, size, turn in trace("0 372 2.9 0, -56 338 1.7 20, 56 338 1.7 -20, -62 408 1.5 0, 62 408 1.5 10")
    )
    skirt += (
        leaf(-20, 392, -130, 1.2)
        + leaf(20, 392, 130, 1.2)
        + leaf(0, 346, 0, 1.2)
        + sliver([(-64, 306), (-92, 344), (-94, 386)], "ffffff", 7, opacity=0.45)
    )
    for y, wide, high in ((455, 48, 13), (284, 47, 12)):
        cap = [(0, y), (wide, y - 3, "c"), (wide + 1, y + high - 3, "c"), (0, y + high + 1)]
        skirt += shape(both(cap), "url(#q24c)", GOLD_LINE, 1.8) + lines(
            [[(-wide + 4, y + 3), (0, y + 6), (wide - 4, y + 3)]], GOLD_LINE, 1.2, opacity=0.6
        )
        skirt += "".join(circle(x, y + 5.6 - abs(x) * 0.05, 2.4, RED, RED_LINE, 0.9) for x in (-32, -16, 0, 16, 32))
    skirt += shape(
        both([(0, 262), (24.6, 260, "c"), (33, 272), (46, 282, "c"), (0, 287)]), "url(#q24)", LINE, 1.8
    ) + both_sides(sliver([(16, 264), (22, 274), (30, 283)], FOLD, 4, opacity=0.6))
    top = top_defs() + bodice(CROSSED_NECK) + darts() + crossed() + sash(high=12, y=258)
    top += (
        both_sides(tassel(8, 266, 26))
        + circle(0, 265, 5.4, GOLD, GOLD_LINE, 1.3)
        + shape([(-8, 201, "c"), (8, 201, "c"), (0.6, 214, "c")], TRIM, TRIM_LINE, 1.2)
    )
    sleeve = along_arm(4, 7, 1.8, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent") + along_arm(0, 3, 3)
    inside = lantern_body(0, 0, 46, 44, "url(#q26g)", 3, width=1.7, cap=0.5)
    inside += "".join(
        shape([(-12, v - 2.6, "c"), (12, v - 2.6, "c"), (12, v + 2.6, "c"), (-12, v + 2.6, "c")], GOLD, GOLD_LINE, 1.3)
        for v in (-22, 22)
    ) + bloom(0, 0, 1.1)
    sleeve += at(53, 252, inside, -14)
    return (
        skirt,
        top,
        (sleeve_defs() + glow("q26g", 0, 0, 25, (0, "fff2b0"), (0.5, "{main+30}"), (1, MAIN)) + both_sides(sleeve)),
    )


def lantern_pins():
    """A golden comb, and a lantern on each side."""
    out = fade("toushi", GOLD_LIGHT, GOLD, "f0a93c")
    out += cord(extras.CROWN, GOLD, GOLD_LINE, 3.8)
    comb = trace("0 8c, 6 18, 15 19c, 18 28, 28 30c, 28 43c, 0 39")
    out += (
        shape(both(comb), "url(#toushi)", GOLD_LINE, 1.8)
        + bloom(0, 29, 1.3)
        + both_sides(circle(16, 31, 2.6, RED, RED_LINE, 1))
    )
    arm = [(52, 64), (66, 58), (76, 64), (76, 80)]
    side = (
        cord(arm, GOLD, GOLD_LINE, 2.4)
        + small_lantern(76, 94, 1.12)
        + leaf(50, 58, 50, 0.9)
        + leaf(60, 76, 130, 0.9)
        + bloom(54, 68, 1.7)
    )
    return out + both_sides(side)


def sky_loops():
    """Two high loops, as the ladies of old pictures wear them."""
    loop = trace("12 44, 14 14, 38 9, 62 15, 76 36, 70 58, 48 62")
    rings = both_sides(
        cord(loop, "{hair}", hair.LINE, 13.4, edge=3.6)
        + sliver([(20, 20), (38, 12), (60, 18)], hair.LIGHT, 3.6, opacity=0.6)
        + stroke([(18, 34), (20, 20), (38, 15), (56, 20), (68, 38)], hair.SHADE, 1.4)
    )
    half = trace("0 40, 40 48, 61 84, 63 120, 58 160, 54 220, 56 270, 46 312c, 24 330, 0 340")
    front = (
        both_sides(hair.lock([(55, 88, 4), (57, 112, 6), (54, 142, 6.5), (58, 180, 5), (52, 214, 0.5)]))
        + hair.fringe_parted()
    )
    tie = both_sides(cord([(16, 40), (24, 46)], "{tie}", "{tie-55}", 6.4))
    return front + tie, hair.back(half, [[(48, 170), (46, 240), (42, 300)], [(30, 180), (28, 250), (24, 316)]]) + rings


def lantern_on_a_stick():
    stick = [(76, 362), (82, 340), (94, 292), (114, 270)]
    out = glow("huan", 114, 316, 24, (0, "fff2b0"), (0.45, "{main+30}"), (1, MAIN)) + glow(
        "huang", 114, 314, 22, (0, "ffe28a", 0.9), (1, "ffe28a", 0)
    )
    out += (
        cord(stick, "d8a470", "8a5a3c", 2.8) + stroke([(114, 270), (114, 294)], GOLD_LINE, 1.6) + tassel(114, 336, 34)
    )
    out += lantern_body(114, 316, 42, 38, "url(#huan)", 3, width=1.7)
    out += "".join(
        shape(
            [(104, v - 2.4, "c"), (124, v - 2.4, "c"), (124, v + 2.4, "c"), (104, v + 2.4, "c")], GOLD, GOLD_LINE, 1.3
        )
        for v in (297, 335)
    )
    return out + bloom(114, 316, 1.1)


def rabbit_lantern():
    """A rabbit of paper on wheels, with a candle in it."""
    out = glow("bao", -84, 404, 30, (0, "ffe9a0"), (0.6, "fff6e2"), (1, "ffffff"))
    out += cord([(-80, 344), (-84, 362), (-84, 386)], RED, RED_LINE, 1.6)
    for x, turn in ((-100, -16), (-90, 8)):
        out += at(
            x,
            392,
            shape([(-4, 0, "c"), (-5, -16), (0, -26), (5, -16), (4, 0, "c")], WHITE, WHITE_LINE, 1.5)
            + shape([(-1.6, -3), (-2, -14), (0, -19), (2, -14), (1.6, -3)], "ffb0b8"),
            turn,
        )
    out += (
        ellipse(-76, 410, 25, 17, "url(#bao)", WHITE_LINE, 1.8)
        + circle(-53, 405, 5, WHITE, WHITE_LINE, 1.4)
        + lines([[(-82, 394), (-76, 410), (-82, 426)], [(-66, 395), (-60, 410), (-66, 425)]], RED, 1.5, opacity=0.7)
    )
    out += (
        circle(-96, 401, 15, "url(#bao)", WHITE_LINE, 1.8)
        + circle(-101, 399, 2.2, RED)
        + circle(-89, 399, 2.2, RED)
        + stroke([(-98, 405), (-95, 407), (-92, 405)], RED, 1.5)
    )
    out += stroke([(-96, 427), (-58, 427)], RED_LINE, 3.4) + "".join(
        circle(x, 430, 6, GOLD, GOLD_LINE, 1.6) + circle(x, 430, 1.8, RED) for x in (-94, -60)
    )
    return out + bow(-86, 419, 0.5, RED, RED_LINE)


# ---------------------------------------------------------------- the dragon boat


def crests(y, wide, count, high, low, fill, line, lean=1):
    """A row of waves that curl over: their upper edge, down to the line low."""
    step, top = 2 * wide / count, []
    d = "M%s" % xy((-wide, y))
    for i in range(count):
        x = -wide + i * step if lean > 0 else wide - i * step
        s = step * lean
        d += "C%s %s %s" % (
            xy((x + s * 0.1, y - high * 0.5)),
            xy((x + s * 0.4, y - high)),
            xy((x + s * 0.78, y - high * 0.9)),
        )
        d += "C%s %s %s" % (xy((x + s * 0.62, y - high * 0.75)), xy((x + s * 0.6, y - high * 0.2)), xy((x + s, y)))
        top.append([(x + s * 0.14, y - high * 0.1), (x + s * 0.34, y - high * 0.62), (x + s * 0.6, y - high * 0.74)])
    if lean < 0:
        d = d.replace("M%s" % xy((-wide, y)), "M%s" % xy((wide, y)), 1)
    end = wide if lean > 0 else -wide
    d += "C%s %s %s" % (xy((end * 0.98, lerp((0, y), (0, low), 0.5)[1])), xy((end * 0.7, low)), xy((0, low + 4)))
    d += "C%s %s %sz" % (xy((-end * 0.7, low)), xy((-end * 0.98, lerp((0, y), (0, low), 0.5)[1])), xy((-end, y + 0.1)))
    return raw(d, fill, line, 1.8) + lines(top, "ffffff", 2.6, opacity=0.9)


def dragon(size=1.0):
    """A dragon's head that looks to the right."""
    mane = trace("-6 -12c, -20 -24c, -18 -12, -32 -14c, -23 -2, -35 4c, -22 8, -30 20c, -14 18, -4 8")
    out = shape(mane, "f25a3c", "94302c", 1.6) + shape(
        [(-5, -12, "c"), (-10, -24), (-20, -32, "c"), (-8, -30), (2, -13, "c")], GOLD, GOLD_LINE, 1.4
    )
    out += shape([(6, 3, "c"), (22, 2, "c"), (18, 12, "c"), (4, 12)], "c23a44")
    head = trace(
        "-16 24c, -18 4, -12 -9, 0 -15, 9 -9, 17 -10, 25 -12, 29 -4, 25 3c, 8 4c, 10 10, 20 10c, 18 16, 6 18, 0 26c"
    )
    out += shape(head, "url(#q24d)", LINE, 1.8)
    out += (
        shape([(12, 3.4, "c"), (14, 8, "c"), (16.4, 3.2, "c")], WHITE)
        + shape([(20, 3, "c"), (22, 7.4, "c"), (24, 2.6, "c")], WHITE)
        + circle(1, -5, 4.6, WHITE, LINE, 1.2)
        + circle(2.2, -4.6, 2.2, "3a3040")
    )
    out += (
        stroke([(-4, -11), (2, -12.6), (7, -9)], GOLD, 2.4)
        + circle(24, -8, 1.3, LINE)
        + cord([(26, -10), (30, -17), (27, -25)], GOLD, GOLD_LINE, 1.4, edge=1.4)
    )
    return group(out, transform="scale(%.2f)" % size)


def dragon_boat():
    """She wears the boat, as dancers do on land, and under it the waves."""
    skirt = (
        skirt_defs()
        + fade("q24d", (0, "{main+26}"), (1, "{main-6}"))
        + fade("q24h", (0, "f0603c"), (1, "b8323a"))
        + fade("q24w", (0, "8fe0dc"), (1, "3aa4b4"))
        + fade("q24x", (0, "5cc4cc"), (1, "2c7f9c"))
    )
    skirt += shape(Cloth([(262, 24.5), (290, 44), (330, 62), (372, 74)], 10).outline(), "url(#q24)", LINE, 1.9)
    skirt += (
        crests(366, 92, 6, 28, 420, "url(#q24w)", "2a6a84")
        + crests(396, 88, 5, 28, 446, "url(#q24x)", "2a5a7c", -1)
        + crests(426, 84, 5, 28, 458, "url(#q24w)", "2a6a84")
    )
    skirt += lace([(80, 440), (50, 455), (0, 461), (-50, 455), (-80, 440)], 13, "ffffff", "5aa4b8")
    stern = [(-70, 306, 13), (-98, 302, 9.4), (-117, 284, 7), (-122, 262, 5)]
    fan = [(0, 4, "c"), (-6, -8), (0, -26, "c"), (6, -8)]
    skirt += "".join(
        shape(moved(fan, -121, 262, turn, size), tone, edge, 1.5)
        for turn, size, tone, edge in (
            (-46, 0.8, GOLD, GOLD_LINE),
            (46, 0.8, GOLD, GOLD_LINE),
            (0, 1.05, "f25a3c", "94302c"),
        )
    )
    skirt += shape(tube(stern), "url(#q24d)", LINE, 1.8) + lines(
        [[(-100, 293), (-94, 311)], [(-113, 279), (-105, 295)], [(-125, 272), (-112, 277)]], GOLD, 2.2
    )
    neck = [(64, 318, 14), (92, 308, 12), (105, 290, 10), (101, 272, 9)]
    skirt += shape(tube(neck), "url(#q24d)", LINE, 1.8) + lines(
        [[(84, 300), (92, 318)], [(94, 293), (108, 306)], [(94, 282), (114, 290)]], GOLD, 2.2
    )
    hull = trace("-100 296c, -50 306, 0 309, 50 306, 94 298c, 88 330, 62 352, 0 360, -62 352, -92 328")
    skirt += shape(hull, "url(#q24h)", RED_LINE, 2)
    side = Cloth([(304, 92), (330, 84), (352, 56)], 8)
    skirt += scales(side, 0.16, 0.98, 3, 13, GOLD, 1.8, opacity=0.95)
    rail = [(-101, 296), (-50, 306), (0, 309), (50, 306), (95, 298)]
    skirt += cord(rail, GOLD, GOLD_LINE, 5.4) + "".join(
        circle(x, 309.4 - (x / 50) ** 2 * 2.8, 2, RED, RED_LINE, 0.8) for x in (-75, -50, -25, 0, 25, 50, 75)
    )
    skirt += at(100, 273, dragon(1.17))
    top = (
        top_defs()
        + bodice(CROSSED_NECK)
        + darts()
        + crossed()
        + shape([(-8, 201, "c"), (8, 201, "c"), (0.6, 214, "c")], TRIM, TRIM_LINE, 1.2)
    )
    top += sash("f0603c", RED_LINE, 256, 15) + at(-9, 264, bow(0, 0, 0.85, "f0603c", RED_LINE, "ffb49c"))
    cap = [(31, 193, "c"), (44, 190), (58, 199), (66, 214, "c"), (52, 218), (37, 212, "c")]
    sleeve = (
        tufts([(65, 213), (52, 217), (38, 211)], 6, 12, ACCENT, ACCENT_LINE)
        + shape(cap, "url(#q26)", LINE, 1.9)
        + lines(
            [[(52, 194), (46, 201), (40, 196)], [(62, 204), (54, 210), (47, 203)], [(47, 205), (42, 211), (38, 204)]],
            ACCENT,
            1.6,
        )
    )
    for i, tone in enumerate((RED, "ffd24f", "f6f6f2", "4aa8e0", "6a5ac8")):  # five threads keep her well
        sleeve += stroke(
            [(62 + i * 0.8, 300 + i * 2.8), (70 + i * 0.9, 301 + i * 2.8), (77 + i * 0.9, 295 + i * 2.8)], tone, 2.6
        )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def dragon_horns():
    """A rower's band with a dragon's horns."""
    horn = tube([(40, 52, 8), (39, 32, 7), (46, 12, 5.6), (60, -6, 4), (66, -24, 0.8)])
    prong = tube([(46, 18, 4.6), (62, 16, 4), (78, 2, 0.8)])
    flame = [(0, 0, "c"), (8, -9), (28, -12, "c"), (20, 0), (2, 9, "c")]
    out = extras.defs("toushi") + fade("toushig", GOLD_LIGHT, GOLD, "f0a93c")
    mane = "".join(
        shape(moved(flame, 54, y, turn), tone, edge, 1.6)
        for y, turn, tone, edge in (
            (84, 44, GOLD, GOLD_LINE),
            (58, -34, GOLD, GOLD_LINE),
            (78, 20, "f25a3c", "94302c"),
            (66, -10, "f25a3c", "94302c"),
        )
    )
    out += both_sides(
        mane
        + shape(prong, "url(#toushig)", GOLD_LINE, 1.8)
        + shape(horn, "url(#toushig)", GOLD_LINE, 1.8)
        + lines([[(33, 36), (40, 38), (46, 36)], [(36, 24), (43, 27), (48, 25)]], GOLD_LINE, 1.3)
        + sliver([(36, 30), (41, 12), (55, -6)], "ffffff", 2.6, opacity=0.8)
    )
    band = trace("-58 84, -49 62, -28 48, 0 43.5, 28 48, 49 62, 58 84")
    out += cord(band, "f0603c", RED_LINE, 9, edge=3) + stroke(band, GOLD, 1.6)
    return (
        out
        + shape([(0, 26, "c"), (10, 34), (13, 45), (0, 57), (-13, 45), (-10, 34)], "url(#toushi)", LINE, 1.7)
        + circle(0, 43, 5.4, "fff6d8", GOLD_LINE, 1.4)
        + circle(-1.6, 41, 1.6, "ffffff")
    )


def topknot():
    """Tied up high for a race; its end swings."""
    tail = hair.lock(
        [(0, 30, 8), (30, 24, 13), (66, 26, 15), (92, 40, 14), (104, 76, 10), (100, 112, 0.5)]
    ) + hair.lock([(10, 22, 6), (44, 22, 10), (72, 44, 11), (84, 76, 8), (78, 104, 0.5)])
    half = trace("0 40, 40 48, 61 84, 62 116, 52 144, 36 156, 0 158")
    knot = hair.shape(trace("-22 44, -28 26, -14 11, 6 10, 24 17, 28 34, 20 46"), "url(#lock)", hair.LINE, 2) + sliver(
        [(-18, 34), (-10, 18), (6, 14)], hair.LIGHT, 4, opacity=0.6
    )
    front = both_sides(hair.lock([(55, 92, 3), (57, 112, 4.5), (54, 136, 4), (57, 164, 0.5)])) + hair.fringe_airy()
    return front, tail + hair.back(half) + knot


def zongzi():
    """Rice in leaves, tied with a red thread."""
    out = cord([(-80, 342), (-83, 360), (-82, 378)], RED, RED_LINE, 1.8)
    out += shape(
        [(-82, 374, "c"), (-66, 396), (-52, 424, "c"), (-82, 432), (-112, 424, "c"), (-98, 396)], "6db457", "3a6a3c", 2
    ) + shape(trace("-82 374c, -80 400, -66 429c, -88 432, -112 424c, -98 396"), "8ccc68", "3a6a3c", 1.7)
    out += lines(
        [
            [(-84, 384), (-92, 404), (-102, 422)],
            [(-82, 388), (-86, 408), (-90, 428)],
            [(-76, 390), (-68, 408), (-60, 424)],
        ],
        "4f8f45",
        1.5,
    )
    out += cords([[(-97, 398), (-82, 403), (-67, 398)], [(-104, 411), (-82, 416), (-60, 411)]], RED, RED_LINE, 2.4)
    out += "".join(
        stroke([(-82, 431), (-82 + x, 443)], tone, 2)
        for x, tone in ((-5, RED), (-1.6, "ffc740"), (1.6, "4aa8e0"), (5, RED))
    )
    return out + at(-82, 402, bow(0, 0, 0.7, RED, RED_LINE))


def paddle():
    """Short, broad, with a painted blade."""
    out = fade("huan", (0, "f0603c"), (1, "b8323a"))
    whole = cord([(0, -92), (0, 30)], "e0a868", "8a5a3c", 4.2, edge=2.8) + cord(
        [(-7, -93), (7, -93)], "e0a868", "8a5a3c", 5, edge=3
    )
    whole += (
        shape(trace("-5 18c, 5 18c, 13 30, 13 66, 0 74, -13 66, -13 30"), "url(#huan)", RED_LINE, 1.9)
        + lines([[(-13, 36), (0, 40), (13, 36)], [(-13, 58), (0, 62), (13, 58)]], GOLD, 2.6)
        + circle(0, 50, 4, GOLD, GOLD_LINE, 1.2)
    )
    return out + at(80, 344, whole, -9)


# ---------------------------------------------------------------- paper cuttings


def polar(r, turn, y=262):
    """A point on a disc around her waist; 0 degrees is straight down."""
    a = math.radians(turn)
    return r * math.sin(a), y + r * math.cos(a)


def window_flower(count, r, span=180, middle=0, y=262):
    """The outline and the holes of a folded paper that was cut: all its sectors alike."""
    step = span / count
    edge, holes = [], []
    tear, moon = [(0, 0, "c"), (2.8, 7), (0, 12, "c"), (-2.8, 7)], [(-9, 0, "c"), (0, 4.4), (9, 0, "c"), (0, 9)]
    heart = [(0, 8, "c"), (-6, 1), (-4.6, -4.6), (0, -2, "c"), (4.6, -4.6), (6, 1)]
    for i in range(count):
        a = middle - span / 2 + (i + 0.5) * step
        edge += [
            polar(r * 0.9, a - step / 2, y) + ("c",),
            polar(r * 0.985, a - step * 0.3, y),
            polar(r, a, y),
            polar(r * 0.985, a + step * 0.3, y),
        ]
        size = r / 134 * step / 18

        def cut(outline, at_r, turn=0.0, scale=1.0):
            holes.append(moved(outline, *polar(r * at_r, a + turn * step, y), -a - turn * step, size * scale))

        cut(heart, 0.9, scale=1.2)
        cut(moon, 0.74, scale=1.7)
        cut(tear, 0.79, -0.4, 1.0)
        for turn in (-0.3, -0.1, 0.1, 0.3):
            cut(tear, 0.66 - abs(turn) * 0.16, turn, 0.72)
        for turn in (-0.24, 0.24):
            cut(tear, 0.4, turn, 1.05)
    return edge + [polar(r * 0.9, middle + span / 2, y) + ("c",)], holes


def paper_cut():
    """Half a window flower for a skirt: its holes show what lies under it."""
    skirt = skirt_defs() + fade("q24u", (0, "{accent}"), (1, "{accent-12}"))
    under = Cloth([(262, 24.5), (300, 40), (380, 52), (470, 60), (560, 68)], 9)
    skirt += shape(under.outline(9, 2.4), "url(#q24u)", ACCENT_LINE, 1.8) + lines(
        [[under.at(u * 0.8, 0.1), under.at(u, 0.98)] for u in [k / 6 for k in range(-5, 6)]], "{accent-22}", 1.7
    )
    border = [
        moved([(-8.5, 0, "c"), (0, -20, "c"), (8.5, 0, "c"), (0, 4)], *under.at(-0.875 + i * 0.25, 0.93), 0, 0.95)
        for i in range(8)
    ]
    skirt += (
        under.band(0.93, 1.0, MAIN, LINE, 9, 2.4)
        + many(border, MAIN)
        + many(
            [
                moved([(0, -3, "c"), (2.4, -8), (0, -14, "c"), (-2.4, -8)], *under.at(-0.875 + i * 0.25, 0.93))
                for i in range(8)
            ],
            ACCENT,
        )
    )
    edge, holes = window_flower(9, 135, 156)
    skirt += shape([(-24, 262, "c")] + edge + [(24, 262, "c")], "url(#q24)", LINE, 2) + many(
        holes, "{accent+40}", "{main-40}", 1.1
    )
    skirt += lines([[polar(r, a) for a in range(-72, 73, 12)] for r in (42, 72.5)], "{accent+40}", 1.7)
    top = top_defs() + bodice(CLOSE_NECK) + darts()
    opening = [(-1, 189), (-4, 201), (-18, 210), (-33, 216)]
    top += (
        cord(opening, ACCENT, ACCENT_LINE, 3)
        + shape(both([(0, 181), (10.8, 175.5, "c"), (12.5, 186.5, "c"), (0, 192)]), "url(#q19)", LINE, 1.8)
        + stroke([(-11.5, 177), (0, 182), (11.5, 177)], ACCENT, 2)
    )
    top += "".join(
        stroke([(x - 4, y - 2), (x + 4, y + 2)], ACCENT_LINE, 3.4) + circle(x, y, 2.7, ACCENT, ACCENT_LINE, 1.2)
        for x, y in ((-2.4, 194), (-16, 209.5), (-29, 215))
    )
    petals_ = [moved([(0, -3, "c"), (4, -8), (0, -14, "c"), (-4, -8)], 5, 237, k * 45) for k in range(8)] + [
        moved([(0, 0, "c"), (1.6, -3), (0, -6, "c"), (-1.6, -3)], 5, 237, k * 45 + 22, 2.6) for k in range(8)
    ]
    top += many(petals_[:8], "{accent+40}", "{main-40}", 1) + circle(5, 237, 2, "{accent+40}") + sash(high=8, y=260)
    bell = trace("31 193, 42 192, 53 203, 63 232, 76 262, 92 290c, 76 302, 58 304, 42 296c, 42 262, 37 222")
    sleeve = (
        shape(bell, "url(#q26)", LINE, 1.9)
        + sliver([(42, 208), (52, 250), (58, 284)], FOLD, 5, opacity=0.5)
        + sliver([(48, 204), (60, 236), (74, 264)], GLEAM, 4.5, opacity=0.5)
    )
    rim = [(91, 288), (76, 299), (58, 301), (42, 294)]
    cuts_ = [
        moved([(0, -2, "c"), (3.2, -8), (0, -14, "c"), (-3.2, -8)], *along(rim, t)[0], along(rim, t)[1] + 180)
        for t in (0.1, 0.3, 0.5, 0.7, 0.9)
    ]
    sleeve += (
        lace(rim, 9.5, MAIN, LINE)
        + many(cuts_, "{accent+40}", "{main-40}", 1)
        + lines([[(x * 0.93 + 1, y - 17) for x, y in rim]], "{accent+40}", 1.5)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def paper_crown():
    """Half a window flower, set up on a comb, with two swallows."""
    edge, holes = window_flower(7, 60, 168, 180, 46)
    out = (
        extras.defs("toushi")
        + shape([(8, 46, "c")] + edge + [(-8, 46, "c")], "url(#toushi)", LINE, 1.9)
        + many(holes, "{accent+40}", "{main-40}", 0.8)
    )
    out += cord(extras.CROWN, ACCENT, ACCENT_LINE, 3.8)
    disc = [moved([(-6.6, -14.6, "c"), (-5, -18.4), (0, -20), (5, -18.4)], 0, 0, k * 45) for k in range(8)]
    strip = [(-5, 14, "c"), (5, 14, "c"), (5, 50, "c"), (0, 44, "c"), (-5, 50, "c")]
    side = shape(strip, "url(#toushi)", LINE, 1.6) + shape(
        [p for lobe in disc for p in lobe], "url(#toushi)", LINE, 1.7
    )
    side += many(
        [moved([(0, -5, "c"), (3.4, -10), (0, -15, "c"), (-3.4, -10)], 0, 0, k * 45) for k in range(8)]
        + [[(0, y - 4, "c"), (3, y), (0, y + 4, "c"), (-3, y)] for y in (26, 36)],
        "{accent+40}",
        "{main-40}",
        1,
    )
    return out + both_sides(at(60, 74, side + circle(0, 0, 2.4, "{accent+40}")))


def jagged_bob():
    """Wide, flat and cut to teeth."""
    half = [(0, 40), (42, 48), (66, 84), (76, 124), (88, 178, "c")]
    teeth = [(88 - i * 8, 178 + (9 if i % 2 else 0) + i * 0.6, "c") for i in range(1, 12)]
    side = trace("50 84, 62 92, 68 126, 70 164c, 64 156c, 59 165c, 53 157c, 48 165c, 50 130")
    front = (
        both_sides(
            shape(side, "url(#lock)", hair.LINE, 1.9)
            + sliver([(57, 98), (61, 126), (61, 152)], hair.LIGHT, 4, opacity=0.5)
            + sliver([(53, 108), (54, 130), (52, 154)], hair.SHADE, 2.2)
        )
        + hair.fringe_straight()
    )
    return front, hair.back(
        half + teeth + [(0, 186)], [[(70, 130), (76, 176)], [(50, 160), (54, 182)], [(30, 168), (32, 184)]]
    )


def scissors():
    """What made all this."""
    out, steel, edge = fade("huan", (0, "f4f8fc"), (1, "b8c4d4")), "url(#huan)", "6a7484"
    for side in (1, -1):
        blade = [(-3.6 * side, 8, "c"), (4 * side, -12), (12 * side, -62, "c"), (2 * side, -34), (-5 * side, -6, "c")]
        out += at(
            84,
            340,
            shape(blade, steel, edge, 1.7)
            + circle(-9 * side, 24, 10.5, None, LINE, 8)
            + circle(-9 * side, 24, 10.5, None, MAIN, 5)
            + cord([(-3 * side, 6), (-6 * side, 14)], MAIN, LINE, 4.8, edge=2.8),
            24,
        )
    return out + at(84, 340, circle(0, 0, 3, GOLD, GOLD_LINE, 1.2) + at(-9, 36, bow(0, 0, 0.6, ACCENT)), 24)


def paper_bag():
    """A paper folded to a bag, with a flower cut into it."""
    out = extras.defs("bao") + cord(
        [(-100, 382), (-96, 354), (-82, 342), (-68, 354), (-64, 382)], ACCENT, ACCENT_LINE, 2.2
    )
    paper = trace("-110 380c, -101 384c, -92 380c, -82 384c, -72 380c, -63 384c, -54 380c, -56 434c, -108 434c")
    out += shape(paper, "url(#bao)", LINE, 1.9)
    cut = [moved([(0, -4, "c"), (4.6, -10), (0, -17, "c"), (-4.6, -10)], -82, 410, k * 60) for k in range(6)] + [
        moved([(0, -9, "c"), (2, -13), (0, -18, "c"), (-2, -13)], -82, 410, k * 60 + 30) for k in range(6)
    ]
    cut += [moved([(0, -3, "c"), (3, 0), (0, 3, "c"), (-3, 0)], x, y) for x in (-102, -62) for y in (394, 426)]
    return out + many(cut, "{accent+40}", "{main-40}", 1) + circle(-82, 410, 2.4, "{accent+40}")


# ---------------------------------------------------------------- plum blossom

BARK, BARK_LINE = "7a5450", "4e3438"


def twig(spine, flowers=(), buds=()):
    """A dark, crooked branch with plum blossoms on it."""
    out = shape(tube(spine), BARK, BARK_LINE, 1.4)
    out += "".join(circle(x, y, r, ACCENT, ACCENT_LINE, 1.1) for x, y, r in buds)
    return out + "".join(bloom(x, y, size, turn) for x, y, size, turn in flowers)


def plum_gown():
    """White as snow, with a branch in flower, a blossom around her neck and a red cloak for the cold."""
    # Behind her feet there is none of it.
    cloak = trace("0 190, 30 192, 56 230, 82 320, 106 430, 122 540, 128 592c, 98 597, 60 594, 0 580")
    behind = fade("q30", (0, "{accent+10}"), (1, "{accent-14}")) + shape(both(cloak), "url(#q30)", ACCENT_LINE, 2)
    behind += both_sides(
        sliver([(56, 250), (88, 420), (104, 580)], "{accent-34}", 9, opacity=0.7)
        + sliver([(70, 300), (100, 440), (116, 560)], "{accent+30}", 5, opacity=0.5)
    )
    behind += fur(trace("128 592, 98 599, 60 596, 0 582, -60 596, -98 599, -128 592"), 9, WHITE, WHITE_LINE)
    skirt = skirt_defs() + fade("q24p", (0, "ffffff"), (1, "{main-6}"))
    cloth = Cloth([(262, 24.5), (300, 44), (400, 62), (500, 76), (586, 88)], 9)
    skirt += shape(cloth.outline(0), "url(#q24p)", LINE, 2)
    skirt += "".join(
        shape(
            [cloth.at(u * 0.9, 0.03) + ("c",), cloth.at(u, 1) + ("c",), cloth.at(u + 0.07 * s, 1) + ("c",)],
            FOLD,
            opacity=0.75,
        )
        + stroke([cloth.at(u * 0.9, 0.03), cloth.at(u, 1)], LINE, 1.2, opacity=0.75)
        for s in (1, -1)
        for u in (0.5 * s, 0.62 * s, 0.74 * s, 0.86 * s)
    )  # pleats at the sides, a smooth panel in front
    skirt += cloth.band(0.93, 1.0, "url(#q24b)", ACCENT_LINE)
    trunk_ = trace(
        "74 560 2, 62 556 5.8, 34 526 5, 38 490 4.4, 6 450 4, -2 410 3.4, -28 378 2.6, -24 340 1.8, -34 316 0.8"
    )
    side = [(36, 500, 3.4), (54, 470, 2.4), (50, 440, 1.6), (60, 420, 0.7)]
    low = [(4, 452, 3), (-24, 456, 2.4), (-42, 486, 1.6), (-58, 492, 0.7)]
    up = [(-2, 414, 2.6), (16, 384, 2), (12, 354, 1.2), (20, 336, 0.6)]
    for spine in (side, low, up):
        skirt += twig(spine)
    blossoms = trace(
        "30 522 2 0, 52 452 1.7 20, 6 440 2.3 10, -44 484 1.9 0, -24 376 2 30, 15 366 1.7 0, -30 330 1.3 12, 38 484 1.3 40, -16 462 1.3 0"
    )
    skirt += twig(trunk_, blossoms, trace("62 428 3.4, -58 494 3.6, 20 334 3.2, -36 312 2.8, -8 398 3, 48 540 3.4"))
    top = (
        top_defs()
        + bodice(CLOSE_NECK)
        + darts()
        + sash(high=10, y=260)
        + stroke([(0, 200), (0, 260)], LINE, 1.5)
        + buttons((236, 248), 0, GOLD, GOLD_LINE, 2.6)
        + at(0, 267, bow(0, 0, 0.8, ACCENT))
    )
    wide = trace("31 193, 42 192.5, 53 205, 64 240, 76 282, 84 314c, 76 328, 58 330c, 46 306, 42 262, 37 222")
    sleeve = (
        shape(wide, "url(#q26)", LINE, 1.9)
        + sliver([(46, 214), (56, 270), (64, 322)], FOLD, 5, opacity=0.7)
        + fur([(84, 314), (74, 324), (58, 328)], 6.6, WHITE, WHITE_LINE)
    )
    sleeve += bloom(62, 284, 1.4, 10) + bloom(54, 256, 0.9)
    over = ""
    # Three petals of the blossom; two lie on her back.
    for x, y, turn, wide, high in ((0, 216, 0, 21, 17), (31, 205, -34, 20, 16), (-31, 205, 34, 20, 16)):
        over += at(
            x,
            y,
            ellipse(0, 0, wide, high, "url(#q26b)", ACCENT_LINE, 1.9)
            + sliver([(-13, 4), (-11, -7), (-2, -11)], "{accent+45}", 4, opacity=0.6),
            turn,
        )
    over += ellipse(0, 197, 14, 11, "{accent}")
    over += "".join(
        stroke([(math.sin(a) * 12, 190 + math.cos(a) * 9), (math.sin(a) * 30, 194 + math.cos(a) * 24)], GOLD, 1.5)
        + circle(math.sin(a) * 31, 195 + math.cos(a) * 25, 2.4, GOLD, GOLD_LINE, 1)
        for a in [k * 0.42 for k in range(-4, 5)]
    )
    over += fur([(17, 190), (10, 196), (0, 199), (-10, 196), (-17, 190)], 6, WHITE, WHITE_LINE)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over, behind


def plum_twigs():
    """Branches in flower, set into her hair."""
    left = [(-50, 66, 4.6), (-62, 40, 3.8), (-54, 18, 3.2), (-70, -4, 2.2), (-64, -22, 0.8)]
    right = [(48, 62, 3.6), (62, 46, 3), (66, 24, 2.2), (80, 12, 0.8)]
    out = cord(extras.CROWN, BARK, BARK_LINE, 3.2)
    out += (
        twig([(-56, 28, 2.8), (-38, 10, 2.2), (-36, -10, 1.4), (-26, -22, 0.6)])
        + twig([(-66, 4, 2.2), (-84, -2, 1.2), (-88, -12, 0.6)])
        + twig([(-60, 46, 2.6), (-78, 38, 1.6), (-86, 26, 0.6)])
    )
    out += twig(
        left,
        trace("-50 64 2.3 0, -57 20 1.7 20, -36 0 1.5 0, -69 -6 1.5 10, -78 37 1.4 30, -32 48 1.7 20, -62 46 1.2 0"),
        ((-26, -22, 3), (-63, -22, 3.2), (-88, -12, 2.8), (-86, 25, 2.6)),
    )
    return (
        out
        + twig([(64, 36, 2.2), (52, 24, 1.4), (52, 10, 0.6)])
        + twig(
            right,
            ((50, 62, 1.9, 10), (65, 30, 1.5, 0), (30, 46, 1.3, 30), (52, 22, 1.1, 0)),
            ((80, 11, 3), (52, 9, 2.6)),
        )
    )


def falling_knot():
    """The knot that hangs to one side, and a long tress over her shoulder."""
    knot = trace("40 46, 52 22, 78 16, 98 34, 102 62, 88 84, 64 84")
    half = trace("0 40, 40 48, 61 84, 63 120, 56 158, 54 220, 58 280, 48 330c, 30 318, 16 334c, 0 322")
    back = (
        shape(knot, "url(#lock)", hair.LINE, 2)
        + sliver([(54, 40), (74, 30), (90, 44), (90, 64)], hair.SHADE, 3.4)
        + sliver([(60, 60), (76, 50), (84, 62)], hair.SHADE, 3)
        + sliver([(52, 36), (64, 24), (82, 24)], hair.LIGHT, 4.5, opacity=0.6)
    )
    tress = hair.lock([(-56, 92, 4), (-60, 130, 8), (-56, 170, 10), (-48, 210, 10), (-52, 246, 7), (-44, 280, 0.5)])
    tie = at(-53, 176, bow(0, 0, 0.75, "{tie}"))
    return (
        tress + tie + hair.lock([(55, 92, 3), (57, 116, 5.5), (53, 146, 5.5), (56, 178, 0.5)]) + hair.fringe_parted()
    ), (hair.back(half, [[(44, 170), (44, 250), (46, 312)], [(24, 180), (24, 250), (22, 318)]]) + back)


def plum_branch():
    out = twig([(82, 350, 2.4), (96, 324, 1.8), (112, 322, 1.2), (122, 308, 0.6)]) + twig(
        [(90, 316, 2.6), (78, 296, 1.8), (80, 278, 1), (72, 264, 0.6)]
    )
    return out + twig(
        [(76, 402, 3.6), (80, 350, 3.6), (92, 312, 3), (94, 284, 2.4), (110, 262, 1.6), (108, 244, 0.7)],
        trace("92 312 1.9 0, 79 286 1.7 20, 102 272 1.8 0, 114 318 1.6 10, 84 346 1.2 30, 110 252 1.1 0"),
        ((72, 262, 3), (122, 306, 3), (94, 292, 2.6)),
    )


def hand_warmer():
    """A copper stove with coals in it, for cold fingers."""
    copper, edge = "url(#bao)", "8a4a2c"
    out = fade("bao", (0, "f6c088"), (0.5, "d88a50"), (1, "b4643a")) + cord(
        [(-108, 392), (-104, 358), (-82, 341), (-60, 358), (-56, 392)], "e8a468", edge, 3
    )
    out += shape(
        trace("-108 394c, -56 394c, -54 412, -62 430c, -82 434, -102 430c, -110 412"), copper, edge, 2
    ) + shape([(-108, 395, "c"), (-102, 380), (-82, 373), (-62, 380), (-56, 395, "c"), (-82, 399)], copper, edge, 1.8)
    holes = [moved([(0, 0, "c"), (2.4, -4), (0, -7, "c"), (-2.4, -4)], -82, 386, k * 72, 1.1) for k in range(5)] + [
        moved([(0, 3), (2.4, 0), (0, -3), (-2.4, 0)], x, y) for x, y in ((-98, 388), (-66, 388), (-92, 380), (-72, 380))
    ]
    return (
        out
        + many(holes, "ff7a3c", edge, 0.9)
        + sliver([(-102, 422), (-103, 410), (-100, 400)], "ffe8c8", 4, opacity=0.8)
        + bloom(-82, 415, 1.7)
    )


# ---------------------------------------------------------------- brocade


def medallion(x, y, size=1.0):
    """A round figure woven in gold: four clouds around a flower."""
    cloud = trace("-7 -7c, -8.6 -11.4, -4 -12.4, 0 -15.4, 4 -12.4, 8.6 -11.4, 7 -7c, 0 -8.6")
    return at(
        x,
        y,
        circle(0, 0, 17, None, ACCENT, 1.6)
        + many([moved(cloud, 0, 0, k * 90) for k in range(4)], ACCENT)
        + extras.bloom(0, 0, 0.95),
        size=size,
    )


def brocade():
    """A lady's robe of the Ming: great sleeves, the long stole, and gold woven into her skirt."""
    train = Cloth([(240, 30), (330, 66), (450, 96), (560, 118), (604, 128)], -16)  # its hem rises behind her feet
    behind = (
        fade("q30", (0, MAIN), (1, "{main-20}"))
        + shape(train.outline(), "url(#q30)", LINE, 2)
        + train.band(0.945, 1.0, TRIM, TRIM_LINE)
        + lines([train.hem(0, 0, 0.94)], ACCENT, 3)
    )
    behind += both_sides(medallion(102, 540, 0.9) + medallion(88, 470, 0.75)) + lines(
        [train.hem(0, 0, 0.915)], ACCENT, 1.5
    )
    skirt = skirt_defs() + fade("q24m", (0, "{trim}"), (1, "{trim-10}"))
    cloth = Cloth([(262, 24.5), (300, 44), (400, 62), (500, 78), (592, 92)], 9)
    skirt += shape(cloth.outline(), "url(#q24m)", TRIM_LINE, 2)
    for v1, v2 in ((0.66, 0.76), (0.86, 0.995)):  # the knee band and the hem band
        skirt += cloth.band(v1, v2, "url(#q24)", LINE) + lines(
            [cloth.hem(0, 0, v1 + 0.012), cloth.hem(0, 0, v2 - 0.012)], ACCENT, 2.4
        )
    skirt += "".join(bloom(*cloth.at(u, 0.925), 1.25, 0) for u in (-0.84, -0.62, -0.4, 0.4, 0.62, 0.84))
    wave = [cloth.at(-0.9 + i * 0.1, 0.71 + (0.016 if i % 2 else -0.016)) for i in range(19)]
    skirt += lines([wave], ACCENT, 2.2)
    skirt += "".join(
        stroke([cloth.at(u * 0.9, 0.03), cloth.at(u, 0.99)], TRIM_LINE, 1.5, opacity=0.85)
        for s in (1, -1)
        for u in (0.45 * s, 0.57 * s, 0.69 * s, 0.81 * s, 0.92 * s)
    )
    skirt += medallion(0, 541, 1.35) + both_sides(
        circle(25, 541, 2.6, ACCENT) + circle(25, 553, 1.6, ACCENT) + circle(25, 529, 1.6, ACCENT)
    )
    top = (
        top_defs()
        + bodice(CLOSE_NECK, TRIM, TRIM_LINE)
        + stroke([(0, 192), (0, 262)], TRIM_LINE, 1.5)
        + shape(both([(0, 180), (10.8, 174.5, "c"), (12.5, 186.5, "c"), (0, 191)]), TRIM, TRIM_LINE, 1.7)
    )
    top += "".join(
        raw("M-5 %sh10M-1.4 %sh2.8" % (n(y), n(y)), None, GOLD_LINE, 4) + raw("M-5 %sh10" % n(y), None, GOLD, 2)
        for y in (226, 244)
    )
    robe = trace("12 184c, 36 192c, 41 208, 34 236, 29 262, 46 330, 50 424c, 32 426, 17 424c, 16 330, 12 262, 14 220")
    stole = trace("13 184c, 25 188c, 25 230, 22 268, 27 340, 22 396c, 7 408c, 10 340, 8 268, 12 230")
    half = (
        shape(robe, "url(#q19)", LINE, 1.9)
        + medallion(38, 376, 0.62)
        + sliver([(36, 214), (30, 250), (40, 320)], FOLD, 4, opacity=0.6)
        + shape(stole, "url(#q19b)", ACCENT_LINE, 1.8)
    )
    half += lines(
        [
            [(15.4, 190), (14.6, 230), (11, 268), (13, 340), (10, 402)],
            [(22.4, 190), (22.6, 230), (19.4, 268), (24.2, 340), (19.6, 394)],
        ],
        "{main}",
        1.5,
    ) + "".join(bloom(x, y, 0.85) for x, y in ((19, 210), (18, 240), (15.4, 270), (18, 302), (18.6, 334), (17, 366)))
    top += (
        both_sides(half)
        + shape([(-9, 402, "c"), (0, 397), (9, 402, "c"), (11, 412), (0, 424, "c"), (-11, 412)], GOLD, GOLD_LINE, 1.7)
        + circle(0, 410, 4, "ff8fa4", "a84a5c", 1.1)
    )
    wide = trace(
        "31 193, 42 192.5, 54 206, 66 244, 78 288, 84 316c, 92 360, 94 408, 88 448c, 62 456, 38 446c, 38 380, 42 300, 39 244, 36 220"
    )
    sleeve = (
        shape(wide, "url(#q26)", LINE, 2)
        + sliver([(46, 214), (58, 290), (56, 440)], FOLD, 7, opacity=0.55)
        + sliver([(49, 206), (60, 244), (72, 296)], GLEAM, 5, opacity=0.5)
    )
    rim = [(84, 317), (92, 360), (94, 408), (88, 447)]
    sleeve += (
        mouth(
            trace("84 317, 76 331, 65 335, 59 362, 62 404, 74 434, 88 447"), rim[:0:-1], TRIM, ACCENT, ACCENT_LINE, 7.6
        )
        + medallion(50, 410, 0.62)
        + medallion(56, 256, 0.7)
        + medallion(50, 330, 0.5)
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def spool(x, y, size, tone, edge, turn=0):
    """Silk thread on gold."""
    out = shape([(-15, -19, "c"), (15, -19, "c"), (17, 0), (15, 19, "c"), (-15, 19, "c"), (-17, 0)], tone, edge, 1.8)
    out += lines([[(-16, v - 2), (0, v + 1.6), (16, v - 2)] for v in (-13, -7, -1, 5, 11, 16)], edge, 1.3, opacity=0.7)
    out += sliver([(-9, -16), (-10.6, 0), (-9, 16)], "ffffff", 4, opacity=0.6)
    for v in (-21, 20):
        out += shape(
            [(-20, v - 3.4, "c"), (20, v - 3.4, "c"), (21, v + 3.6, "c"), (-21, v + 3.6, "c")], GOLD, GOLD_LINE, 1.8
        )
    return at(x, y, out, turn, size)


def spool_crown():
    """What she weaves with: spools of silk on a golden band, and a needle with its thread."""
    out = extras.defs("toushi") + cord(
        [(52, 22), (74, 34), (80, 62), (70, 92), (80, 124)], "{bloom}", "{bloom-58}", 2.4
    )
    out += cord([(-76, 54), (58, 14)], "f4f2fa", "8a86a4", 4, 2.6) + ellipse(56, 14.6, 6, 3, "8a86a4")
    out += spool(0, 6, 1.16, "url(#toushi)", LINE) + spool(-40, 34, 0.8, "{bloom}", "{bloom-58}", -24)
    out += spool(40, 36, 0.8, "5cc0c8", "2a7280", 24)
    band = [(x, y - 1) for x, y in extras.CROWN]
    out += cord(band, GOLD, GOLD_LINE, 6, 2.6, GOLD_LIGHT)
    return out + both_sides(circle(30, 45, 2.6, MAIN, LINE, 1.2)) + at(0, 40, bloom(0, 0, 1.2))


def cloud_knot():
    """All of it put up, in clouds."""
    cloud = trace("44 66, 58 62, 72 72, 78 92, 74 112, 80 128, 70 146, 54 148, 46 130")
    half = trace("0 40, 40 48, 61 84, 62 118, 52 142, 38 152, 0 154")
    front = (
        both_sides(
            shape(trace("44 72c, 58 78, 67 96, 66 118, 55 126c, 53 108, 50 92"), "url(#lock)", hair.LINE, 1.9)
            + sliver([(52, 82), (60, 96), (60, 114)], hair.LIGHT, 4, opacity=0.5)
        )
        + hair.fringe_parted()
    )
    puff_ = (
        shape(cloud, "url(#lock)", hair.LINE, 2)
        + sliver([(62, 72), (72, 90), (68, 110)], hair.LIGHT, 4, opacity=0.5)
        + sliver([(66, 114), (72, 130), (62, 142)], hair.SHADE, 3)
    )
    top = shape(trace("-30 44, -34 24, -18 10, 0 7, 18 10, 34 24, 30 44"), "url(#lock)", hair.LINE, 2)
    return front, top + both_sides(puff_) + hair.back(half)


def shuttle():
    """It carries the thread through the loom."""
    out = fade("huan", (0, "f8d49c"), (1, "c88a4c"))
    body = shape(trace("0 -58c, 9 -30, 11 0, 9 30, 0 58c, -9 30, -11 0, -9 -30"), "url(#huan)", "8a5630", 2) + shape(
        [(0, -30), (5.4, -18), (5.4, 18), (0, 30), (-5.4, 18), (-5.4, -18)], "7a4a2c"
    )
    body += shape(
        [(-4.6, -17, "c"), (4.6, -17, "c"), (4.6, 17, "c"), (-4.6, 17, "c")], "url(#huanb)", ACCENT_LINE, 1.2
    ) + lines([[(-4.6, y), (4.6, y + 3)] for y in range(-14, 14, 5)], ACCENT_LINE, 1, opacity=0.7)
    body += (
        circle(0, -52, 3, GOLD, GOLD_LINE, 1)
        + circle(0, 52, 3, GOLD, GOLD_LINE, 1)
        + sliver([(-6, -34), (-8, 0), (-6, 34)], "fff0d4", 2.6, opacity=0.8)
    )
    thread = [(88, 352), (110, 366), (104, 390), (118, 402), (108, 418)]
    return (
        extras.defs("huan").replace('id="huan"', 'id="huanx"')
        + out
        + cord(thread, ACCENT, ACCENT_LINE, 1.6, edge=1.4)
        + at(93, 340, body, 30)
    )


def silk_bolts():
    """Three bolts of silk, tied together."""
    out = extras.defs("bao") + cord(
        [(-100, 388), (-94, 356), (-82, 342), (-70, 356), (-64, 388)], ACCENT, ACCENT_LINE, 2.4
    )
    for y, fill, line in ((384, "url(#baot)", TRIM_LINE), (421, "url(#baob)", ACCENT_LINE), (403, "url(#bao)", LINE)):
        out += (
            shape([(-108, y - 10, "c"), (-60, y - 10, "c"), (-60, y + 10, "c"), (-108, y + 10, "c")], fill, line, 1.8)
            + ellipse(-59, y, 5.4, 10, fill, line, 1.7)
            + stroke([(-59, y - 5), (-57, y), (-60, y + 3)], line, 1.2)
        )
    out += "".join(bloom(x, 403, 1) for x in (-99, -71)) + "".join(
        circle(x, 384, 1.8, MAIN) for x in (-100, -92, -72, -66)
    )
    return (
        out
        + cord([(-85, 374), (-87, 403), (-85, 431)], RED, RED_LINE, 4.2)
        + at(-86, 394, bow(0, 0, 0.75, RED, RED_LINE))
    )


# ---------------------------------------------------------------- the New Year


def fortune(tone, width=1.8):
    """The character for good fortune, in a square of 20."""
    return raw(
        "M-7-9l1.6 1.8M-9.4-4.8H-4L-9.4 1.8M-6.4-1.4V9.4M-5 0l2 2.4M-1.4-8.6H9.4M.8-5.6H7.4V-1.8H.8zM-.6 1.4H8.8V9.2H-.6zM4.1 1.4V9.2M-.6 5.2H8.8",
        None,
        tone,
        width,
    )


def fortune_sheet(size=1.0):
    """A red sheet on its corner, as it hangs on doors."""
    return group(
        shape([(0, -21, "c"), (21, 0, "c"), (0, 21, "c"), (-21, 0, "c")], GOLD, GOLD_LINE, 1.7)
        + shape([(0, -16.6, "c"), (16.6, 0, "c"), (0, 16.6, "c"), (-16.6, 0, "c")], None, "{main-10}", 1.1)
        + group(fortune("{main-20}", 2.3), transform="scale(0.88)"),
        transform="scale(%.2f)" % size,
    )


def firework(x, y, r, tone, rays=12):
    """A burst: rays that end in sparks."""
    tips = [
        (math.sin(math.tau * k / rays), -math.cos(math.tau * k / rays), r if k % 2 else r * 0.72) for k in range(rays)
    ]
    out = lines(
        [[(x + a * r * 0.22, y + b * r * 0.22), (x + a * long, y + b * long)] for a, b, long in tips], tone, 2.2
    )
    return out + raw(
        "".join("M%s %sh.1" % (n(x + a * (long + 3.4)), n(y + b * (long + 3.4))) for a, b, long in tips),
        None,
        "fff6c8",
        3.6,
    )


def new_year():
    """A warm padded jacket with the sign of good fortune, above a night full of fireworks."""
    cloth = Cloth([(262, 26), (284, 60), (320, 84), (370, 104), (430, 118)], 14)
    skirt = (
        skirt_defs()
        + fade("q24n", (0, "4a3a8c"), (1, "2b2a62"))
        + shape(cloth.outline(5, 3), "url(#q24n)", "1f1d48", 2)
        + cloth.folds((-0.8, -0.4, 0.4, 0.8), "23214f", "6a5ab4")
    )
    for x, y, r, tone in (
        (-64, 382, 29, "ffd35e"),
        (60, 372, 31, "ff8a9a"),
        (0, 408, 24, "8fe0f0"),
        (-97, 418, 13, "ff9fb0"),
        (96, 420, 13, "ffd35e"),
        (-34, 430, 9, "c4f09a"),
        (36, 424, 10, "ffe9a0"),
    ):
        skirt += firework(x, y, r, tone, 12 if r > 15 else 8)
    skirt += fur(cloth.hem(5, 2, 0.99), 8.5)
    flap = [(0, 262), (30, 262, "c"), (56, 290), (66, 322), (58, 338), (0, 350)]
    skirt += shape(both(flap), "url(#q24)", LINE, 2) + lines(
        [[(x, 268), (x * 1.7 + 16, 342)] for x in (-24, -8, 8)]
        + [[(x, 268), (x * 1.7 - 16, 342)] for x in (24, 8, -8)],
        FOLD,
        1.5,
    )
    skirt += fur([(65, 328), (34, 344), (0, 350), (-34, 344), (-65, 328)], 6.4) + at(0, 308, fortune_sheet(1.5))
    top = (
        top_defs()
        + bodice(CLOSE_NECK)
        + lines(
            [[(-26, 222), (20, 264)], [(-6, 212), (25, 244)], [(26, 222), (-20, 264)], [(6, 212), (-25, 244)]],
            FOLD,
            1.5,
        )
    )
    opening = [(-1, 192), (-5, 203), (-18, 211), (-33, 216)]
    top += cord(opening, ACCENT, ACCENT_LINE, 3) + "".join(
        stroke([(x - 4.6, y - 2), (x + 4.6, y + 2)], ACCENT_LINE, 3.6) + circle(x, y, 3, ACCENT, ACCENT_LINE, 1.2)
        for x, y in ((-5, 203), (-18, 211), (-30, 215))
    )
    sleeve = (
        along_arm(0, 6, 5, flare=1.4)
        + lines(
            [
                [(44, 216), (56, 232)],
                [(48, 238), (62, 258)],
                [(54, 266), (69, 286)],
                [(54, 214), (43, 232)],
                [(59, 236), (50, 258)],
                [(66, 262), (57, 286)],
            ],
            FOLD,
            1.4,
        )
        + fur([(81, 306), (71, 312), (60, 312)], 7.4)
    )
    over = fur([(20, 186), (11, 194), (0, 197), (-11, 194), (-20, 186)], 7)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over


def pompoms():
    """Red balls of wool on a ribbon."""
    out = extras.defs("toushi") + cord(extras.CROWN, MAIN, LINE, 4.4)
    ball = (
        tufts(
            [(12 * math.cos(a), 12 * math.sin(a)) for a in [k * math.pi / 8 for k in range(17)]],
            5.6,
            -4,
            "url(#toushi)",
            LINE,
            1.5,
        )
        + circle(0, 0, 12, "url(#toushi)")
        + circle(-4, -4, 3.4, "ffffff", opacity=0.6)
    )
    return out + both_sides(at(52, 62, ball) + tassel(58, 76, 34)) + at(0, 38, bloom(0, 0, 1.5))


def nian_buns():
    """Two round buns and a straight fringe, like the children on New Year's pictures."""
    half = trace("0 40, 42 48, 65 84, 70 120, 66 148, 50 162c, 30 158, 0 158")
    bun = (
        circle(50, 34, 24, "url(#lock)", hair.LINE, 2)
        + sliver([(34, 40), (42, 22), (58, 20)], hair.LIGHT, 5, opacity=0.6)
        + sliver([(40, 46), (56, 44), (64, 30)], hair.SHADE, 3)
    )
    return hair.side_locks(152, 7) + hair.fringe_straight(), both_sides(bun) + hair.back(half)


def firecrackers():
    """A string of them, and the first has gone off."""
    out = stroke([(82, 346), (90, 372), (92, 414)], GOLD_LINE, 2.6)
    for i in range(5):
        for side in (1, -1):
            x, y = 90 + side * 3 + i * 0.5, 360 + i * 11
            out += at(
                x,
                y,
                shape([(-3.4, 0, "c"), (3.4, 0, "c"), (3.4, 15, "c"), (-3.4, 15, "c")], RED, RED_LINE, 1.4)
                + raw("M-3.4 3h6.8M-3.4 12h6.8", None, GOLD, 1.8),
                -side * 48,
            )
    return (
        out
        + at(
            94,
            412,
            shape(
                [
                    (
                        math.sin(k * math.pi / 7) * (10 if k % 2 else 4.5),
                        math.cos(k * math.pi / 7) * (10 if k % 2 else 4.5),
                        "c",
                    )
                    for k in range(14)
                ],
                "ffe06a",
                "d8702c",
                1.3,
            ),
        )
        + at(84, 350, bow(0, 0, 0.6, GOLD, GOLD_LINE))
    )


def red_envelope():
    out = cord([(-98, 384), (-94, 354), (-82, 342), (-70, 354), (-66, 384)], GOLD, GOLD_LINE, 1.8)
    out += fade("bao", (0, "f25a4a"), (1, "c8303a")) + shape(
        [(-106, 374, "c"), (-58, 374, "c"), (-58, 438, "c"), (-106, 438, "c")], "url(#bao)", RED_LINE, 2
    )
    out += (
        shape([(-106, 374, "c"), (-58, 374, "c"), (-62, 388), (-82, 397), (-102, 388)], "f8705c", RED_LINE, 1.7)
        + circle(-82, 395, 6, GOLD, GOLD_LINE, 1.4)
        + raw("M-84 393h4v4h-4z", None, GOLD_LINE, 1.2)
    )
    return out + at(-82, 418, group(fortune(GOLD, 2.2), transform="scale(0.95)"))


# ---------------------------------------------------------------- the scholar


def book(x, y, wide, high, tone, edge):
    """A thread-bound book that lies: its cover, its pages and its label."""
    return shape(
        [(x, y, "c"), (x + wide, y, "c"), (x + wide, y + high, "c"), (x, y + high, "c")], "fff8e4", edge, 1.5
    ) + raw("M%s %sh%sM%s %sh%s" % (n(x), n(y + 1.6), n(wide), n(x), n(y + high - 1.6), n(wide)), None, tone, 3)


# What children copied first, when they learned to write: 上大人孔乙己化三千七十士, each stroke from point to point in a square of 10.
COPYBOOK = (
    "5 1, 5 9; 5 4.6, 8.6 4.6; 1 9, 9.4 9",
    "1 4, 9 4; 5 1, 4.4 6, 1 9.4; 5 4.4, 6.6 7.6, 9.4 9.4",
    "5 1, 4.4 6, 1 9.4; 4.8 3.8, 6.6 7.6, 9.4 9.4",
    "1 1.6, 4.6 1.6, 3 4, 3 9, 1.8 8.4; 0.6 5.6, 5 4.8; 6.6 1, 6.6 8.8, 9.4 8.8, 9.4 7",
    "1.4 1.6, 8 1.6, 2 7.4, 2 9, 9 9, 9 7.2",
    "2 1.6, 8 1.6, 8 4.8, 2 4.8, 2 9, 9 9, 9 7.2",
    "3.6 1, 1 5; 2.8 3.6, 2.8 9.4; 8.6 2.6, 5.2 5.6; 5.4 1, 5.4 8.8, 9.2 8.8, 9.2 7",
    "2 1.8, 8 1.8; 2.4 5, 7.6 5; 1 8.8, 9.2 8.8",
    "7.6 1, 2.4 2.2; 1 4.8, 9 4.8; 5 2, 5 9.4",
    "1 5, 9 3.6; 4.4 1, 4.4 8.8, 8.8 8.8, 8.8 7.2",
    "1 4.6, 9 4.6; 5 1, 5 9.4",
    "1 3.8, 9 3.8; 5 1, 5 8.8; 2.4 8.8, 7.6 8.8",
)


def scholar():
    """The robe of those who passed the first examination: jade, with dark borders; on her back she carries her books."""
    wood, edge = "d8a868", "84582e"
    behind = ""
    for x, y, turn, tone in (
        (72, 176, 24, "fff6dc"),
        (88, 182, 40, "f4dcae"),
        (56, 170, 10, "f4dcae"),
    ):  # scrolls look out of the rack
        for s in (1, -1):
            behind += at(
                s * x,
                y,
                shape([(-6, -46, "c"), (6, -46, "c"), (6, 40, "c"), (-6, 40, "c")], tone, edge, 1.6)
                + ellipse(0, -46, 6, 3.2, "fffdf2", edge, 1.4)
                + raw("M0-47v-5", None, edge, 5)
                + raw("M-6-18h12", None, "c8503c", 3.6),
                s * turn,
            )
    behind += shape([(-98, 200, "c"), (98, 200, "c"), (98, 338, "c"), (-98, 338, "c")], "f2dcb4", edge, 2)
    stacks = ""
    for i, (tone, wide) in enumerate(
        (
            ("4a7aa0", 42),
            ("c8604c", 38),
            ("5a9470", 43),
            ("4a7aa0", 40),
            ("b88a3c", 42),
            ("c8604c", 41),
            ("5a9470", 38),
            ("4a7aa0", 42),
        )
    ):
        stacks += book(92 - wide, 209 + i * 15.4 + (8 if i > 3 else 0) - 4, wide, 12.6, tone, edge)
    behind += both_sides(stacks) + cords(
        [
            [(-100, 200), (100, 200)],
            [(-100, 269), (100, 269)],
            [(-100, 338), (100, 338)],
            [(-98, 196), (-98, 356)],
            [(98, 196), (98, 356)],
        ],
        wood,
        edge,
        5,
        edge=3,
    )
    skirt = skirt_defs() + fade("q24p", "fffaec", "f4e4c0")
    cloth = Cloth([(262, 24.5), (300, 42), (400, 56), (500, 66), (592, 75)], 8)
    skirt += (
        shape(cloth.outline(), "url(#q24)", LINE, 2)
        + cloth.folds((-0.8, -0.6, 0.6, 0.8), width=6)
        + cloth.band(0.66, 0.69, FOLD, None)
        + cloth.band(0.93, 1.0, "url(#q24b)", ACCENT_LINE)
    )
    scroll = [(-25, 284, "c"), (25, 284, "c"), (27, 548, "c"), (-27, 548, "c")]
    skirt += shape(scroll, "{accent+12}", ACCENT_LINE, 1.8) + shape(
        [(-19, 306, "c"), (19, 306, "c"), (21, 530, "c"), (-21, 530, "c")], "url(#q24p)", "c8a870", 1.3
    )
    peaks = trace("-20 480c, -12 448, -6 430, 2 452, 8 440, 15 462, 20.4 474c, 21 500c, -20.6 500c")
    skirt += shape(peaks, "8fa8b4", None, opacity=0.75) + shape(
        trace("-20 504c, -8 482, 4 490, 20 478c, 20.4 520c, -20.4 520c"), "5c7888", None, opacity=0.8
    )
    skirt += (
        circle(10, 426, 6, "e8604c")
        + stroke([(-13, 500), (-11, 476), (-15, 462)], "4a5a5c", 2)
        + ellipse(-14, 461, 7, 3.6, "6a9478")
        + ellipse(-8, 470, 5, 2.8, "6a9478")
    )
    ink = [
        [(x + a * 1.25 - 6, 314 + i * 15 + b * 1.25) for a, b in trace(line)]
        for x, column in ((8.5, COPYBOOK[:6]), (-8.5, COPYBOOK[6:]))
        for i, letter in enumerate(column)
        for line in letter.split(";")
    ]
    skirt += raw("".join("M" + "L".join(xy(p) for p in line) for line in ink), None, "4c4a5c", 1.6) + raw(
        "M-14 407h9v9h-9z", "e8604c"
    )
    for y, wide in ((284, 30), (550, 33)):
        skirt += cord([(-wide, y), (wide, y)], wood, edge, 7, edge=3) + "".join(
            circle(s * (wide + 4), y, 5, "c8604c", "84382c", 1.5) for s in (1, -1)
        )
    top = top_defs() + bodice(CLOSE_NECK) + darts()
    collar = trace("12.6 183, 10 193, 0 199, -10 193, -12.6 183")  # a round collar, closed at her right shoulder
    top += (
        cord(collar, ACCENT, ACCENT_LINE, 7.4)
        + stroke([(-10, 196), (-22, 206), (-36, 212)], ACCENT_LINE, 1.7)
        + circle(-14, 199, 2.8, GOLD, GOLD_LINE, 1)
    )
    top += (
        cord([(-26, 264), (0, 268), (26, 264)], ACCENT, ACCENT_LINE, 6.4)
        + circle(0, 268, 6, "c4f0dc", "5a9a84", 1.5)
        + circle(0, 268, 2, "5a9a84")
    )
    for string in ([(-5, 270), (-30, 280), (-36, 330)], [(-5, 271), (-28, 290), (-42, 350)]):
        top += cord(string, "{accent+25}", ACCENT_LINE, 2) + tassel(*string[-1], 26)
    wide = trace(
        "31 193, 42 192.5, 53 206, 64 244, 75 286, 83 316c, 86 352, 80 392c, 60 398, 42 390c, 42 320, 41 256, 36 220"
    )
    sleeve = (
        shape(wide, "url(#q26)", LINE, 2)
        + sliver([(46, 214), (57, 280), (58, 384)], FOLD, 6, opacity=0.6)
        + sliver([(48, 206), (60, 246), (70, 290)], GLEAM, 5, opacity=0.6)
    )
    rim = [(83, 317), (86, 352), (80, 391)]
    sleeve += mouth(
        trace("83 317, 76 331, 66 334, 59 354, 64 378, 80 391"), rim[1:2], "{main+40}", ACCENT, ACCENT_LINE, 8
    )
    return skirt, top, sleeve_defs() + both_sides(sleeve), behind


def scholar_cap():
    """The soft square cap, with its two ribbons."""
    out = extras.defs("toushi")
    ribbon = trace("46 58c, 62 74, 72 102, 70 132, 78 143c, 64 143c, 58 132, 60 104, 50 82")
    out += both_sides(shape(ribbon, "url(#toushib)", ACCENT_LINE, 1.7))
    cap_ = trace("-50 62c, -50 30, -44 -2c, -16 4, 0 5, 16 4, 44 -2c, 50 30, 50 62c, 26 50, 0 47, -26 50")
    out += shape(cap_, "url(#toushib)", ACCENT_LINE, 2)
    out += sliver([(-38, 44), (-40, 24), (-36, 6)], "{accent+45}", 6, opacity=0.6) + lines(
        [[(-16, 5), (-14, 24), (-15, 46)], [(16, 5), (14, 24), (15, 46)]], "{accent-30}", 1.8
    )
    band = [(-50, 56), (-26, 45), (0, 42), (26, 45), (50, 56)]
    return (
        out
        + cord(band, "{accent+18}", ACCENT_LINE, 6.4)
        + shape([(-8, 33, "c"), (8, 33, "c"), (8, 50, "c"), (-8, 50, "c")], "c4f0dc", "5a9a84", 1.6)
        + sliver([(-5, 46), (-5, 40), (-3, 36)], "ffffff", 2.6)
    )


def scholar_hair():
    """Half of it up under a cap, the rest tied low with a cord."""
    half = trace("0 40, 40 48, 61 84, 62 118, 54 150, 42 176, 30 200, 30 240, 36 290, 30 330, 16 350c, 8 336, 0 344")
    front = (
        both_sides(hair.lock([(55, 86, 4), (58, 114, 6), (55, 148, 6.5), (59, 190, 5), (53, 236, 0.5)]))
        + hair.fringe_parted()
    )
    ribbon = both_sides(cord([(0, 205), (20, 204), (31, 200)], "{tie}", "{tie-55}", 6, edge=3))
    return front, hair.back(half, [[(44, 150), (28, 196), (22, 260)], [(14, 210), (16, 270), (14, 330)]]) + ribbon


def writing_brush():
    """As long as her arm, for great characters."""
    out = fade("huan", (0, "fffaf0"), (0.55, "e4d4c4"), (1, "5a5468"))
    whole = (
        cord([(0, 74), (0, -48)], "e0b474", "84582e", 5.2, edge=2.8)
        + stroke([(-1.2, 70), (-1.2, -44)], "fff0cc", 1.3)
        + cord([(0, -46), (0, -54)], "c8604c", "84382c", 8, edge=3)
    )
    hairs = trace("-6 -58c, -10 -72, -6 -88, 1 -101c, 7 -86, 10 -72, 6 -58c")
    whole += shape(hairs, "url(#huanb2)", "4c4a5c", 1.7) + circle(0, 76, 3, "c8604c", "84382c", 1.2)
    out = out.replace('id="huan"', 'id="huanb2" gradientTransform="rotate(180 .5 .5)"')
    return out + at(82, 342, whole, 9)


def bound_books():
    """Three volumes in a cord."""
    out = cord([(-98, 388), (-94, 354), (-82, 341), (-70, 354), (-66, 388)], "e0b474", "84582e", 2.2)
    for i, tone in enumerate(("c8604c", "5a9470", "4a7aa0")):
        out += book(-109 + i * 2, 380 + i * 17, 54, 16, tone, "6a4a3c")
    out += cord([(-82, 380), (-82, 430)], "e0b474", "84582e", 3) + at(
        -82, 382, bow(0, 0, 0.75, "e0b474", "84582e", "fff0cc")
    )
    return out + tassel(-82, 427, 13, "e0b474", "84582e", 3)


# ---------------------------------------------------------------- what they are called

MOTIFS = {
    "plum": shape(
        [
            point
            for k in range(5)
            for point in (
                moved([(0, -2.6, "c")], 0, 0, k * 72 - 36)
                + moved([(-3.1, -3.6), (-2.2, -6.8), (0, -7.7), (2.2, -6.8), (3.1, -3.6)], 0, 0, k * 72)
            )
        ],
        motifs.PETAL,
        motifs.EDGE,
        1,
    )
    + lines([moved([(0, -1), (0, -4.4)], 0, 0, k * 72) for k in range(5)], motifs.CORE, 0.9)
    + circle(0, 0, 1.5, motifs.CORE, motifs.CORE_EDGE, 0.6)
}
CUTS = {
    "wig": {
        "lionbraids": (lion_braids, "环形辫 / Loop Braids"),
        "skyloops": (sky_loops, "双环盘发 / High Loops"),
        "topknot": (topknot, "高马尾 / High Ponytail"),
        "jaggedbob": (jagged_bob, "锯齿短发 / Jagged Bob"),
        "fallingknot": (falling_knot, "侧盘发 / Side Bun"),
        "cloudknot": (cloud_knot, "云朵盘发 / Cloud Bun"),
        "nianbuns": (nian_buns, "年画双丸子 / Round Buns"),
        "scholarhair": (scholar_hair, "低束长发 / Tied Hair"),
    },
    "head": {
        "lionhead": (lion_head, "狮头帽 / Lion Hat"),
        "lanternpins": (lantern_pins, "灯笼头饰 / Headdress"),
        "dragonhorns": (dragon_horns, "龙角 / Horns"),
        "papercrown": (paper_crown, "窗花冠 / Crown"),
        "plumtwigs": (plum_twigs, "花枝发饰 / Twigs"),
        "spools": (spool_crown, "线轴冠 / Spool Crown"),
        "pompoms": (pompoms, "绒球头饰 / Pompoms"),
        "scholarcap": (scholar_cap, "书生帽 / Cap"),
    },
    "dress": {
        "liondance": (dancing_lion, "舞狮服 / Costume", "slim"),
        "lantern": (lantern_dress, "灯笼裙 / Lantern Dress", "short"),
        "dragonboat": (dragon_boat, "旱船裙 / Dress", "short"),
        "papercut": (paper_cut, "窗花裙 / Dress", "long"),
        "plumgown": (plum_gown, "斗篷袄裙 / Cloak Dress", "long"),
        "brocade": (brocade, "大袖长袍 / Court Robe", "long"),
        "padded": (new_year, "烟花棉袄裙 / Fireworks Dress", "short"),
        "scholarrobe": (scholar, "长衫 / Robe", "long"),
    },
    "shoe": {
        "paws": (paws, "狮爪鞋 / Paw Shoes"),
        "cloudshoes": (cloud_shoes, "云头鞋 / Cloud Shoes"),
        "ropesandals": (rope_sandals, "草编凉鞋 / Sandals"),
    },
    "bag": {
        "drum": (drum, "小鼓 / Drum"),
        "rabbitlamp": (rabbit_lantern, "兔子灯 / Rabbit Lamp"),
        "zongzi": (zongzi, "粽子包 / Zongzi Bag"),
        "paperbag": (paper_bag, "窗花包 / Bag"),
        "handwarmer": (hand_warmer, "手炉 / Hand Warmer"),
        "silkbolts": (silk_bolts, "锦缎 / Silk Rolls"),
        "envelope": (red_envelope, "红包 / Red Packet"),
        "books": (bound_books, "线装书 / Books"),
    },
    "ring": {
        "silkball": (silk_ball, "绣球 / Silk Ball"),
        "lampstick": (lantern_on_a_stick, "提灯 / Hand Lamp"),
        "paddle": (paddle, "船桨 / Paddle"),
        "scissors": (scissors, "剪刀 / Scissors"),
        "plumbranch": (plum_branch, "折枝 / Branch"),
        "shuttle": (shuttle, "织梭 / Shuttle"),
        "firecrackers": (firecrackers, "鞭炮 / Firecrackers"),
        "brush": (writing_brush, "毛笔 / Brush"),
    },
    "ear": {"bells": (ear_bells, "铃铛耳坠 / Earrings")},
}
