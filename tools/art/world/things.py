"""Things of the game's world, each drawn about its own origin, some 90 high and wide."""
import math

from ink import *


def shine(x, y, rx, ry, turn=-35, strength=".75"):
    return put(oval(0, 0, rx, ry, "ffffff" + strength), x, y, turn=turn)


def blossom(r=40, tone=ROSE, core=HONEY, petals=5, line=True):
    light, main, deep, edge = tone
    out = [circle(x, y, r * 0.42, f"{light}*{main}*{deep}") for x, y in around(petals, r * 0.56)]
    head = outlined(out, edge, 2.5) if line else out
    return head + [circle(0, 0, r * 0.3, f"{core[0]}*{core[1]}*{core[2]}", core[3] if line else None, 2)]


def daisy(r=40, tone=("ffffff", "fff6ee", "ffe1e6", "d98ba0"), core=HONEY, petals=10):
    light, _, deep, edge = tone
    out = [put(oval(0, -r * 0.62, r * 0.2, r * 0.38, f"{light}>{deep}"), turn=360 * i / petals) for i in range(petals)]
    return outlined(out, edge, 2.5) + [circle(0, 0, r * 0.3, f"{core[0]}*{core[1]}*{core[2]}", core[3], 2)]


def leaf(length=40, tone=LEAF, wide=0.34):
    """From the origin upwards."""
    w = length * wide
    return [
        path(
            f"M0 0C{-w * 1.5:.1f} {-length * .3:.1f} {-w:.1f} {-length * .8:.1f} 0 {-length}C{w:.1f} {-length * .8:.1f} {w * 1.5:.1f} {-length * .3:.1f} 0 0Z",
            f"{tone[0]}>{tone[2]}",
            tone[3],
            2.5,
        ),
        path(f"M0 {-length * .12:.1f}L0 {-length * .72:.1f}", None, tone[3] + ".5", 2),
    ]


def sprout(size=40, tone=LEAF):
    return [
        path(f"M0 0C-2 {-size * .3:.1f} 2 {-size * .5:.1f} 0 {-size * .7:.1f}", None, tone[3], size * 0.12),
        put(leaf(size * 0.75, tone, 0.4), 0, -size * 0.55, turn=-58),
        put(leaf(size * 0.75, tone, 0.4), 0, -size * 0.55, turn=58),
    ]


def coin(r=40):
    flower = [circle(x, y, r * 0.17, "fff3c0") for x, y in around(5, r * 0.24)]
    return [
        circle(0, r * 0.08, r, "b9741c"),
        circle(0, 0, r, "ffe694>f2a92f", "b9741c", r * 0.07),
        circle(0, 0, r * 0.74, "ffc53f>ffd768", "e49a26", r * 0.07),
        *outlined(flower, "e49a26", r * 0.06),
        circle(0, 0, r * 0.11, "f0a531"),
        path(
            f"M{-r * .84:.1f} {-r * .2:.1f}A{r * .87:.1f} {r * .87:.1f} 0 0 1 {-r * .2:.1f} {-r * .84:.1f}",
            None,
            "ffffff.85",
            r * 0.1,
        ),
    ]


def gem(s=40, tone=None):
    light, main, deep, edge = tone or ("e3f7ff", "7fd0fb", "4a97e8", "3465b0")
    p = lambda *pts: "M" + "L".join(f"{x * s:.1f} {y * s:.1f}" for x, y in pts) + "Z"
    outer = [(-0.58, -0.78), (0.58, -0.78), (1, -0.2), (0, 0.95), (-1, -0.2)]
    return [
        path(p(*outer), main, edge, s * 0.16),
        path(p(*outer), f"{main}>{deep}"),
        path(p((-0.58, -0.78), (-0.3, -0.2), (-1, -0.2)), light + ".8"),
        path(p((-0.58, -0.78), (0, -0.78), (-0.3, -0.2)), "ffffff.75"),
        path(p((0, -0.78), (0.3, -0.2), (-0.3, -0.2)), light + ".55"),
        path(p((0.58, -0.78), (1, -0.2), (0.3, -0.2)), deep + ".6"),
        path(p((-1, -0.2), (-0.3, -0.2), (0, 0.95)), light + ".4"),
        path(p((1, -0.2), (0.3, -0.2), (0, 0.95)), edge + ".3"),
        path(f"M{-.62 * s:.1f} {-.5 * s:.1f}L{-.45 * s:.1f} {-.68 * s:.1f}", None, "ffffff", s * 0.1),
    ]


def star(r=42, tone=HONEY, soft=9):
    light, main, deep, edge = tone
    return [
        poly(star_points(5, r, r * 0.56), soft, f"{light}>{main}>{deep}", edge, r * 0.08),
        shine(-r * 0.22, -r * 0.3, r * 0.16, r * 0.08),
    ]


def heart(s=40, tone=ROSE):
    _, main, deep, edge = tone
    d = f"M0 {s * .85:.1f}C{-s * 1.5:.1f} {-s * .1:.1f} {-s * .95:.1f} {-s * 1.1:.1f} 0 {-s * .4:.1f}C{s * .95:.1f} {-s * 1.1:.1f} {s * 1.5:.1f} {-s * .1:.1f} 0 {s * .85:.1f}Z"
    return [path(d, f"{main}>{deep}", edge, s * 0.09), shine(-s * 0.45, -s * 0.35, s * 0.2, s * 0.12)]


def lock():
    return [
        path("M-19 -6L-19 -18A19 19 0 0 1 19 -18L19 -6", None, ASH[3], 14),
        path("M-19 -6L-19 -18A19 19 0 0 1 19 -18L19 -6", None, "e7e0d8", 7),
        box(-32, -8, 64, 48, 12, "ffe08a>f0a531", HONEY[3], 4),
        circle(0, 11, 7, HONEY[3]),
        path("M0 12L0 25", None, HONEY[3], 7),
        shine(-20, 0, 7, 3, 0),
    ]


def check(tone=LEAF):
    d = "M-30 2L-9 24L32 -24"
    return [
        path(d, None, tone[3], 25),
        path(d, None, "ffffff", 19),
        path(d, None, tone[2], 13),
        path("M-29 0L-9 21L31 -25", None, tone[0] + ".7", 4),
    ]


def cross(tone=ROSE):
    d = "M-24 -24L24 24M24 -24L-24 24"
    return [path(d, None, tone[3], 25), path(d, None, "ffffff", 19), path(d, None, tone[2], 13)]


def video():
    return [
        box(-42, -30, 84, 60, 16, f"{SKY[1]}>{SKY[2]}", SKY[3], 4),
        box(-32, -20, 64, 40, 9, "ffffff.3"),
        poly([(-12, -18), (20, 0), (-12, 18)], 6, "ffffff", SKY[3], 3),
    ]


def clock():
    return [
        circle(0, 0, 38, f"{SKY[0]}>{SKY[1]}", SKY[3], 4),
        circle(0, 0, 28, "fffdf6", SKY[2], 3),
        path("M0 -16L0 0L12 8", None, COCOA[2], 6),
        circle(0, 0, 3, ROSE[2]),
    ]


def ticket(tone=ROSE):
    light, main, _, edge = tone
    d = "M-42 -26L42 -26L42 -10A10 10 0 0 0 42 10L42 26L-42 26L-42 10A10 10 0 0 0 -42 -10Z"
    return [
        path(d, f"{light}>{main}", edge, 4),
        path("M20 -18L20 -8M20 -3L20 7M20 12L20 19", None, edge + ".6", 3),
        put(star(15, HONEY, 3), -10, 1),
    ]


def candy():
    return [
        poly([(-18, 0), (-42, -20), (-38, 0), (-42, 20)], 5, f"{HONEY[1]}>{HONEY[2]}", HONEY[3], 3),
        poly([(18, 0), (42, -20), (38, 0), (42, 20)], 5, f"{HONEY[1]}>{HONEY[2]}", HONEY[3], 3),
        circle(0, 0, 25, f"{ROSE[0]}*{ROSE[1]}*{ROSE[2]}", ROSE[3], 3),
        path("M-14 -14C-2 -8 -2 8 -12 16M3 -22C14 -10 14 10 4 22", None, "ffffff.85", 6),
    ]


def arrow(tone=LEAF):
    return [
        poly(
            [(-38, -13), (2, -13), (2, -33), (40, 0), (2, 33), (2, 13), (-38, 13)],
            7,
            f"{tone[0]}>{tone[1]}>{tone[2]}",
            tone[3],
            4,
        )
    ]


def mark(text, size, tone=HONEY):
    return letters(text, size, 0, size * 0.37, "ffffff", tone[3], size * 0.07)


def question():
    return [circle(0, 0, 38, f"{LILAC[1]}>{LILAC[2]}", LILAC[3], 4), *mark("?", 58, LILAC)]


def bag(tone=WOOD, badge=None):
    """A linen bag of seeds."""
    return [
        path("M-30 -16C-46 8 -44 44 -18 44L18 44C44 44 46 8 30 -16Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3]),
        path(
            "M-30 -16C-26 -24 -34 -34 -28 -42C-18 -38 -10 -44 0 -40C10 -44 18 -38 28 -42C34 -34 26 -24 30 -16Z",
            f"{tone[0]}>{tone[1]}",
            tone[3],
        ),
        path("M-31 -16C-12 -10 12 -10 31 -16", None, ROSE[3], 9),
        path("M-31 -16C-12 -10 12 -10 31 -16", None, ROSE[1], 5),
        path("M-33 8C-34 18 -32 26 -28 32", None, "ffffff.55", 4),
        badge or put(sprout(34), 0, 32),
    ]


def giftbox(tone=ROSE, band=HONEY):
    return [
        box(-34, -8, 68, 50, 7, f"{tone[1]}>{tone[2]}", tone[3]),
        box(-8, -8, 16, 50, 0, f"{band[0]}>{band[1]}", band[3], 2),
        box(-40, -20, 80, 18, 7, f"{tone[0]}>{tone[1]}", tone[3]),
        box(-9, -20, 18, 18, 2, f"{band[0]}>{band[1]}", band[3], 2),
        path(
            "M0 -22C-12 -48 -36 -42 -32 -28C-29 -20 -12 -20 0 -22C12 -20 29 -20 32 -28C36 -42 12 -48 0 -22Z",
            f"{band[0]}>{band[2]}",
            band[3],
        ),
        circle(0, -24, 7, band[1], band[3]),
    ]


def chest():
    return [
        box(-42, -8, 84, 46, 8, f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 3.5),
        path("M-42 -6C-42 -48 42 -48 42 -6Z", f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3.5),
        path("M-24 -33L-24 36M24 -33L24 36", None, HONEY[3], 11),
        path("M-24 -33L-24 36M24 -33L24 36", None, HONEY[1], 6),
        box(-43, -12, 86, 9, 4, HONEY[1], HONEY[3], 2.5),
        box(-10, -16, 20, 24, 6, f"{HONEY[0]}>{HONEY[2]}", HONEY[3]),
        circle(0, -5, 4, HONEY[3]),
    ]


def bottle(tone=LILAC, badge=None):
    """A round flask with a cork."""
    return [
        box(-8, -45, 16, 14, 4, f"{WOOD[0]}>{WOOD[2]}", WOOD[3]),
        path(
            "M-11 -32L11 -32L11 -16C30 -10 38 6 36 20C34 36 20 44 0 44C-20 44 -34 36 -36 20C-38 6 -30 -10 -11 -16Z",
            "ffffff.9",
            tone[3],
            3.5,
        ),
        path(
            "M-32 10C-20 4 -10 16 2 10C14 4 22 12 32 8C36 30 20 40 0 40C-20 40 -34 30 -32 10Z", f"{tone[1]}>{tone[2]}"
        ),
        circle(14, 20, 4, "ffffff.6"),
        circle(-10, 30, 3, "ffffff.6"),
        circle(20, 30, 2.5, "ffffff.6"),
        box(-14, -34, 28, 8, 4, tone[0], tone[3], 2.5),
        path("M-27 4C-25 -2 -20 -7 -15 -9", None, "ffffff", 5),
        badge,
    ]


def fir():
    """A Christmas tree."""
    tier = lambda y, w, h: path(f"M0 {y}L{w} {y + h}Q0 {y + h + 9} {-w} {y + h}Z", f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3)
    balls = [
        circle(x, y, 4.5, tone[1], tone[3], 1.5)
        for x, y, tone in ((-16, 28, ROSE), (14, 30, HONEY), (-8, 6, SKY), (9, 8, ROSE), (0, -14, HONEY))
    ]
    return [
        box(-7, 34, 14, 13, 3, WOOD[2], WOOD[3], 2.5),
        tier(6, 34, 28),
        tier(-12, 27, 24),
        tier(-32, 20, 22),
        *balls,
        put(star(11), 0, -36),
    ]


def watering():
    return [
        path("M22 -16C44 -22 46 12 24 18", None, SKY[3], 12),
        path("M22 -16C44 -22 46 12 24 18", None, SKY[1], 6),
        path("M-16 20L-42 -12L-34 -20L-14 4Z", f"{SKY[0]}>{SKY[2]}", SKY[3]),
        put(oval(0, 0, 12, 6, SKY[0], SKY[3]), -39, -17, turn=-45),
        path("M-20 -10L24 -10L28 36C28 42 -24 42 -24 36Z", f"{SKY[0]}>{SKY[1]}>{SKY[2]}", SKY[3]),
        oval(2, -11, 22, 6, SKY[3]),
        put(blossom(11, ROSE, line=False), 2, 14),
    ]


def dress(tone=ROSE):
    light, main, deep, edge = tone
    return [
        path(
            "M-13 -40L-20 -38C-18 -26 -16 -16 -14 -8C-24 8 -34 24 -40 36C-30 42 -24 36 -16 40C-8 44 8 44 16 40C24 36 30 42 40 36C34 24 24 8 14 -8C16 -16 18 -26 20 -38L13 -40C8 -30 -8 -30 -13 -40Z",
            f"{light}>{main}>{deep}",
            edge,
            3.5,
        ),
        path("M-14 -9C-5 -5 5 -5 14 -9", None, edge, 9),
        path("M-14 -9C-5 -5 5 -5 14 -9", None, HONEY[1], 4.5),
        path("M-16 8C-20 18 -24 26 -27 33M0 8L0 37M16 8C20 18 24 26 27 33", None, edge + ".4", 2.5),
        path("M0 -8C-8 -18 -16 -10 0 -5C16 -10 8 -18 0 -8Z", HONEY[0], HONEY[3], 2),
    ]


def suit(tone=ROSE):
    """A dress with all that goes with it."""
    light, main, deep, edge = tone
    ground = f"{light}>{main}>{deep}"
    shoe = [path("M-12 3C-12 -6 -4 -9 0 -3C4 1 12 -1 13 5C13 9 -12 9 -12 3Z", ground, edge, 2.6)]
    return [
        put(dress(tone), 0, 7, 0.8),
        path("M-31 -31C-30 -41 30 -41 31 -31C30 -25 -30 -25 -31 -31Z", ground, edge, 3),
        path("M-16 -33C-17 -55 17 -55 16 -33C8 -29 -8 -29 -16 -33Z", ground, edge, 3),
        path("M-16 -36C-8 -32 8 -32 16 -36", None, HONEY[1], 4),
        put(shoe, 12, 46),
        put(shoe, -12, 46, flip=True),
        path("M30 -2C30 -14 44 -14 44 -2", None, edge, 3),
        box(25, -3, 24, 19, 6, ground, edge, 3),
        circle(37, 5, 3, HONEY[1], HONEY[3], 1.5),
    ]


def hanger():
    d = "M0 -20C-2 -28 12 -28 8 -38C4 -46 -8 -42 -7 -35M0 -20L-40 6C-46 12 -40 16 -36 16L36 16C40 16 46 12 40 6Z"
    return [path(d, None, WOOD[3], 11), path(d, None, WOOD[1], 6)]


def trophy(tone=HONEY):
    return [
        path("M-24 -30C-50 -32 -44 4 -18 4M24 -30C50 -32 44 4 18 4", None, tone[3], 11),
        path("M-24 -30C-50 -32 -44 4 -18 4M24 -30C50 -32 44 4 18 4", None, tone[1], 5.5),
        box(-7, 10, 14, 20, 3, f"{tone[1]}>{tone[2]}", tone[3]),
        box(-24, 28, 48, 15, 6, f"{WOOD[1]}>{WOOD[2]}", WOOD[3]),
        path("M-27 -40L27 -40C28 -8 18 14 0 14C-18 14 -28 -8 -27 -40Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        put(star(14, ("ffffff", "fff6d8", "ffe9a8", tone[3]), 3), 0, -16),
        path("M-19 -32C-19 -20 -16 -10 -12 -5", None, "ffffff.8", 4.5),
    ]


def medal(tone=HONEY):
    return [
        path("M-10 2L-28 -42L-8 -42L6 -4Z", f"{SKY[1]}>{SKY[2]}", SKY[3]),
        path("M10 2L28 -42L8 -42L-6 -4Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3]),
        circle(0, 16, 27, f"{tone[0]}*{tone[1]}*{tone[2]}", tone[3], 3.5),
        circle(0, 16, 19, None, tone[3] + ".4", 2.5),
        put(star(14, ("ffffff", "fff6d8", "ffe9a8", tone[3]), 3), 0, 16),
    ]


def camera():
    return [
        path("M-16 -24L-10 -36L12 -36L18 -24Z", f"{COCOA[0]}>{COCOA[1]}", COCOA[3]),
        box(-43, -26, 86, 62, 15, f"{ROSE[0]}>{ROSE[1]}>{ROSE[2]}", ROSE[3], 3.5),
        box(-43, -8, 86, 12, 0, "ffffff.45"),
        circle(0, 5, 25, "fffdf6", ROSE[3]),
        circle(0, 5, 18, f"{SKY[1]}*{SKY[2]}*{SKY[3]}", SKY[3]),
        shine(-6, -2, 7, 4.5),
        circle(31, -15, 4.5, HONEY[1], HONEY[3], 2),
    ]


def gear(tone=SKY):
    teeth = [put(box(-10, -43, 20, 24, 6, f"{tone[1]}"), turn=45 * i) for i in range(8)]
    return outlined(teeth + [circle(0, 0, 31, f"{tone[1]}")], tone[3], 3.5) + [
        circle(0, 0, 31, f"{tone[0]}>{tone[1]}>{tone[2]}"),
        circle(0, 0, 13, "fffdf6", tone[3], 3.5),
        shine(-17, -17, 8, 4),
    ]


def book(tone=LEAF):
    return [
        path(
            "M-40 -30L-40 32C-26 26 -10 28 0 36C10 28 26 26 40 32L40 -30C26 -36 10 -34 0 -26C-10 -34 -26 -36 -40 -30Z",
            tone[2],
            tone[3],
            7,
        ),
        path("M-37 -30C-24 -35 -10 -33 0 -25L0 32C-10 24 -24 23 -37 28Z", "fffdf6>fbe9cd", tone[3], 2),
        path("M37 -30C24 -35 10 -33 0 -25L0 32C10 24 24 23 37 28Z", "fffdf6>fbe9cd", tone[3], 2),
        put(blossom(15), -18, -4),
        path("M-18 8L-18 18", None, LEAF[3], 3),
        path("M10 -12L28 -16M10 -1L28 -5M10 10L24 7", None, PAPER[3], 4),
    ]


def clipboard():
    rows = [
        [path(f"M-20 {y}L-15 {y + 5}L-7 {y - 5}", None, LEAF[2], 5), path(f"M2 {y}L22 {y}", None, PAPER[3], 5)]
        for y in (-12, 6, 24)
    ]
    return [
        box(-34, -36, 68, 80, 11, f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 3.5),
        box(-27, -27, 54, 64, 6, "fffdf6"),
        box(-15, -44, 30, 17, 7, f"{ASH[0]}>{ASH[1]}", ASH[3]),
        *rows,
    ]


def calendar(tone=ROSE):
    return [
        box(-38, -34, 76, 74, 13, "fffdf6>fbe9cd", tone[3], 3.5),
        path(
            "M-38 -10L-38 -21C-38 -29 -32 -34 -25 -34L25 -34C32 -34 38 -29 38 -21L38 -10Z",
            f"{tone[1]}>{tone[2]}",
            tone[3],
        ),
        path("M-18 -43L-18 -27M18 -43L18 -27", None, COCOA[2], 8),
        path("M-18 -42L-18 -29M18 -42L18 -29", None, "fffdf6", 3),
        put(check(LEAF), 0, 15, 0.52),
    ]


def wheel():
    tones = [ROSE, HONEY, LEAF, SKY, LILAC, ("ffe3cf", "ffb98c", "f08f5a", "b9602c")]
    slices = []
    for i, tone in enumerate(tones):
        a, b = math.radians(60 * i - 90), math.radians(60 * i - 30)
        slices.append(
            path(
                f"M0 0L{34 * math.cos(a):.1f} {34 * math.sin(a):.1f}A34 34 0 0 1 {34 * math.cos(b):.1f} {34 * math.sin(b):.1f}Z",
                tone[1],
                "ffffff.8",
                2,
            )
        )
    return [
        circle(0, 2, 41, f"{HONEY[1]}>{HONEY[2]}", HONEY[3], 3.5),
        put(slices, 0, 2),
        *[circle(x, y + 2, 3, "ffffff") for x, y in around(12, 37.5)],
        circle(0, 2, 11, "fffdf6>ffe9a8", HONEY[3]),
        poly([(-9, -45), (9, -45), (0, -24)], 3, ROSE[2], ROSE[3]),
    ]


def house():
    return [
        box(-30, -8, 60, 48, 5, "fffdf6>fbe3c0", WOOD[3]),
        path("M-44 -4L0 -43L44 -4L36 2L0 -28L-36 2Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3.5),
        path("M-10 40L-10 16C-10 4 10 4 10 16L10 40Z", f"{WOOD[1]}>{WOOD[2]}", WOOD[3]),
        circle(5, 25, 2, WOOD[3]),
        put(blossom(9), -21, 14),
        circle(0, -10, 6, SKY[1], WOOD[3], 2.5),
        put(leaf(15), 24, 40, turn=12),
        put(leaf(12), 32, 40, turn=40),
    ]


def pot():
    return [
        path("M0 2C-2 -8 2 -16 0 -24", None, LEAF[3], 6),
        put(leaf(24), 0, -2, turn=-62),
        put(leaf(24), 0, -4, turn=62),
        put(blossom(24), 0, -24),
        path("M-25 10L25 10L19 40C18 44 -18 44 -19 40Z", "f2b088>d98055", "a05632", 3.5),
        box(-30, 0, 60, 14, 6, "f9c4a0>e5956b", "a05632", 3.5),
    ]


def stall():
    cloth = [
        path(
            f"M{x} -34L{x + 17} -34L{x + 17 + (x + 8) * .12:.1f} -8A{9:.0f} 9 0 0 1 {x + (x + 8) * .12 - 1:.1f} -8Z",
            f"{t[1]}>{t[2]}",
            ROSE[3],
            2,
        )
        for x, t in zip(
            (-42, -25, -8, 9, 26),
            (ROSE, ("ffffff", "fffdf6", "f6e3d2", ""), ROSE, ("ffffff", "fffdf6", "f6e3d2", ""), ROSE),
        )
    ]
    return [
        path("M-33 -10L-33 38M33 -10L33 38", None, WOOD[3], 8),
        path("M-33 -10L-33 38M33 -10L33 38", None, WOOD[1], 3.5),
        box(-27, -10, 54, 26, 0, "fff1d9"),
        put(blossom(11), -14, 6),
        put(blossom(11, SKY), 14, 6),
        put(blossom(11, HONEY, ROSE), 0, 2),
        box(-41, 13, 82, 28, 7, f"{WOOD[0]}>{WOOD[1]}>{WOOD[2]}", WOOD[3], 3.5),
        put(heart(8), 0, 27),
        *cloth,
    ]


def cat(tone=HONEY):
    return [
        poly([(-38, 0), (-34, -42), (-4, -28)], 8, f"{tone[0]}>{tone[1]}", tone[3], 3.5),
        poly([(38, 0), (34, -42), (4, -28)], 8, f"{tone[0]}>{tone[1]}", tone[3], 3.5),
        poly([(-30, -14), (-28, -32), (-14, -24)], 4, ROSE[1]),
        poly([(30, -14), (28, -32), (14, -24)], 4, ROSE[1]),
        oval(0, 6, 41, 34, f"{tone[0]}>{tone[0]}>{tone[1]}", tone[3], 3.5),
        oval(0, 19, 18, 13, "fffdf6"),
        oval(-17, 4, 4.5, 6.5, COCOA[3]),
        oval(17, 4, 4.5, 6.5, COCOA[3]),
        circle(-15.5, 1.5, 1.8, "ffffff"),
        circle(18.5, 1.5, 1.8, "ffffff"),
        path("M-4 12L4 12L0 16Z", ROSE[2], ROSE[3], 2),
        path("M0 17C-1 22 -7 23 -9 20M0 17C1 22 7 23 9 20", None, COCOA[2], 2.5),
        oval(-28, 16, 6, 4, ROSE[1] + ".6"),
        oval(28, 16, 6, 4, ROSE[1] + ".6"),
    ]


def framed():
    return [
        box(-42, -36, 84, 72, 9, f"{HONEY[0]}>{HONEY[1]}>{HONEY[2]}", HONEY[3], 3.5),
        box(-32, -26, 64, 52, 4, "bfe8fb>f5fbe4", HONEY[3], 2.5),
        circle(17, -13, 7, "ffe08a"),
        path("M-31 8C-18 -8 -4 2 4 6C14 -4 24 -2 31 6L31 24L-31 24Z", f"{LEAF[0]}>{LEAF[1]}"),
        path("M-31 18C-12 8 10 20 31 13L31 25L-31 25Z", LEAF[2]),
        put(blossom(7, line=False), -16, 14),
        put(blossom(6, LILAC, line=False), 13, 18),
    ]


def capsule(tone=ROSE):
    return [
        path("M-37 0A37 37 0 0 1 37 0Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M-37 0A37 37 0 0 0 37 0Z", "fffdf6>f3dcc0", tone[3], 3.5),
        box(-40, -5, 80, 10, 5, "ffffff", tone[3]),
        put(star(13, HONEY, 3), 0, 17),
        shine(-18, -20, 9, 5),
    ]


def gachapon():
    balls = [
        put(capsule(t), x, y, 0.3, turn=r)
        for x, y, t, r in (
            (-16, -6, ROSE, 20),
            (5, -4, SKY, -30),
            (20, -12, HONEY, 50),
            (-6, -22, LEAF, -10),
            (12, -25, LILAC, 15),
        )
    ]
    return [
        path("M-28 6L28 6L34 42L-34 42Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3.5),
        circle(0, -14, 32, "ffffff.85>d8f0fb.9", SKY[3]),
        *balls,
        path("M-24 -28C-20 -36 -12 -40 -5 -41", None, "ffffff", 5),
        box(-32, 4, 64, 10, 5, f"{HONEY[1]}>{HONEY[2]}", HONEY[3]),
        circle(-12, 27, 7, "fffdf6", ROSE[3]),
        path("M-12 23L-12 31", None, ROSE[3], 3),
        box(4, 20, 20, 16, 5, COCOA[2], ROSE[3]),
    ]


def gamepad():
    return [
        path(
            "M-26 -22L26 -22C44 -22 48 30 34 30C24 30 24 14 14 14L-14 14C-24 14 -24 30 -34 30C-48 30 -44 -22 -26 -22Z",
            f"{LILAC[0]}>{LILAC[1]}>{LILAC[2]}",
            LILAC[3],
            3.5,
        ),
        path("M-23 -12L-23 6M-32 -3L-14 -3", None, "ffffff", 8),
        circle(17, 3, 5, ROSE[1], LILAC[3], 2),
        circle(28, -4, 5, HONEY[1], LILAC[3], 2),
        circle(19, -12, 5, LEAF[1], LILAC[3], 2),
        path("M-4 -3L4 -3", None, LILAC[3], 4),
    ]


def dome():
    return [
        path("M-30 28L-30 -8C-30 -50 30 -50 30 -8L30 28Z", "ffffff.8>d8f0fb.9", SKY[3], 3.5),
        path("M-26 28C-16 16 16 16 26 28Z", f"{COCOA[0]}>{COCOA[1]}"),
        put(sprout(38), 0, 22),
        put(blossom(12, LILAC), 0, -12),
        path("M-21 -6C-21 -20 -16 -28 -8 -32", None, "ffffff", 5),
        box(-40, 26, 80, 16, 7, f"{WOOD[0]}>{WOOD[2]}", WOOD[3], 3.5),
        circle(0, -42, 5, HONEY[1], HONEY[3]),
    ]


def fuse():
    return [
        path("M-34 14C-30 34 -8 42 8 36M34 -14C30 -34 8 -42 -8 -36", None, LILAC[3], 11),
        path("M-34 14C-30 34 -8 42 8 36M34 -14C30 -34 8 -42 -8 -36", None, LILAC[1], 5.5),
        poly([(6, 24), (24, 32), (8, 46)], 3, LILAC[1], LILAC[3]),
        poly([(-6, -24), (-24, -32), (-8, -46)], 3, LILAC[1], LILAC[3]),
        put(blossom(23), -15, -6),
        put(blossom(23, SKY), 17, 8),
    ]


def season():
    return [
        box(-32, -42, 64, 84, 12, f"{LILAC[1]}>{LILAC[2]}", LILAC[3], 3.5),
        box(-24, -34, 48, 68, 7, "ffffff.25"),
        put(star(24, HONEY, 5), 0, -6),
        box(-17, 20, 34, 7, 3.5, "ffffff.9"),
        path("M-24 -20L-24 -26C-24 -31 -20 -34 -16 -34L-10 -34", None, "ffffff", 4),
    ]


def mystery():
    return [
        poly([(-38, -20), (0, -40), (38, -20), (0, -2)], 5, f"{LILAC[0]}>{LILAC[1]}", LILAC[3], 3.5),
        poly([(-38, -20), (0, -2), (0, 42), (-38, 22)], 5, f"{LILAC[1]}>{LILAC[2]}", LILAC[3], 3.5),
        poly([(38, -20), (0, -2), (0, 42), (38, 22)], 5, f"{LILAC[2]}>{LILAC[2]}", LILAC[3], 3.5),
        put(mark("?", 36, LILAC), -19, 11, turn=10),
        put(mark("?", 36, LILAC), 19, 11, turn=-10),
    ]


def shopper():
    return [
        path("M-16 -12L-16 -24C-16 -46 16 -46 16 -24L16 -12", None, ROSE[3], 8),
        path("M-16 -12L-16 -24C-16 -46 16 -46 16 -24L16 -12", None, "fffdf6", 3.5),
        path("M-34 -18L34 -18L40 38C40 44 -40 44 -40 38Z", f"{ROSE[0]}>{ROSE[1]}>{ROSE[2]}", ROSE[3], 3.5),
        put(dress(("ffffff", "fffdf6", "ffe9ee", ROSE[3])), 0, 14, 0.55),
    ]


def beginner():
    return [
        path(
            "M0 -42L36 -30L36 4C36 26 16 38 0 44C-16 38 -36 26 -36 4L-36 -30Z",
            f"{HONEY[0]}>{HONEY[1]}>{HONEY[2]}",
            HONEY[3],
            3.5,
        ),
        path("M0 -34L28 -25L28 4C28 20 13 30 0 35Z", "ffffff.3"),
        put(sprout(46), 0, 26),
    ]


def envelope():
    return [
        box(-32, -42, 64, 84, 10, "f6818b>df4d5d", "a82f42", 3.5),
        path(
            "M-32 -30C-32 -38 -28 -42 -22 -42L22 -42C28 -42 32 -38 32 -30L32 -22C14 -4 -14 -4 -32 -22Z",
            "ff9aa1>ee6572",
            "a82f42",
        ),
        put(coin(15), 0, -9),
        path("M-18 22L18 22M-10 31L10 31", None, "ffd98a", 4),
    ]


def tools():
    return [
        box(x, y, 35, 35, 10, f"{t[1]}>{t[2]}", t[3], 3)
        for x, y, t in ((-39, -39, ROSE), (4, -39, HONEY), (-39, 4, SKY), (4, 4, LEAF))
    ] + [
        put(heart(9, ("ffffff", "ffffff", "ffffff", ROSE[3])), -21, -21),
        put(star(11, ("ffffff", "ffffff", "ffffff", HONEY[3]), 2), 21.5, -21),
        put(mark("♪", 22, SKY), -21.5, 21.5),
        put(blossom(11, ("ffffff", "ffffff", "ffffff", LEAF[3]), HONEY), 21.5, 21.5),
    ]


def basket():
    return [
        path("M-30 -4C-28 -52 28 -52 30 -4", None, WOOD[3], 10),
        path("M-30 -4C-28 -52 28 -52 30 -4", None, WOOD[0], 5),
        put(blossom(17), -17, -10),
        put(blossom(17, LILAC), 16, -11),
        put(blossom(17, SKY), 0, -16),
        path("M-40 -4L40 -4L32 36C31 42 -31 42 -32 36Z", f"{WOOD[0]}>{WOOD[1]}>{WOOD[2]}", WOOD[3], 3.5),
        path("M-36 10L36 10M-34 24L34 24M-18 -2L-14 38M0 -2L0 39M18 -2L14 38", None, WOOD[3] + ".45", 3),
        box(-43, -10, 86, 13, 6, f"{WOOD[0]}>{WOOD[1]}", WOOD[3]),
    ]


def wand():
    return [
        path("M-32 36L4 0", None, LILAC[3], 14),
        path("M-32 36L4 0", None, LILAC[1], 8),
        path("M-32 36L-25 29", None, HONEY[1], 8),
        put(star(27, HONEY, 6), 12, -12, turn=14),
        put(star(9, ROSE, 2), -25, -20, turn=10),
        put(star(8, SKY, 2), 31, 26),
        put(star(6, LEAF, 1), -8, -36),
    ]


def share():
    return [
        path("M-22 2L20 -24M-22 2L20 26", None, LEAF[3], 12),
        path("M-22 2L20 -24M-22 2L20 26", None, LEAF[1], 6),
        *[circle(x, y, 15, f"{LEAF[0]}>{LEAF[1]}>{LEAF[2]}", LEAF[3], 3.5) for x, y in ((-24, 2), (22, -25), (22, 27))],
    ]


def note(tone=ROSE):
    d = [
        path("M-14 24L-14 -30L26 -38L26 14", None, tone[2], 8),
        path("M-14 -22L26 -30", None, tone[2], 10),
        oval(-23, 25, 13, 10, tone[2]),
        oval(17, 16, 13, 10, tone[2]),
    ]
    return outlined(d, tone[3], 3) + [
        path("M-12 -30L26 -38", None, tone[0], 3),
        shine(-26, 21, 5, 3),
        shine(14, 12, 5, 3),
    ]


def speaker(tone=SKY):
    return [
        path("M-40 -12L-24 -12L0 -32L0 32L-24 12L-40 12Z", f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 4),
        path("M13 -14C20 -6 20 6 13 14M24 -25C38 -10 38 10 24 25", None, tone[3], 9),
        path("M13 -14C20 -6 20 6 13 14M24 -25C38 -10 38 10 24 25", None, tone[1], 4),
    ]


def balloon(tone):
    return [
        oval(0, 0, 20, 25, f"{tone[0]}*{tone[1]}*{tone[2]}", tone[3], 3),
        poly([(-5, 30), (5, 30), (0, 23)], 1, tone[2], tone[3], 2),
        shine(-7, -10, 5, 8, 30),
    ]


def balloons():
    one = lambda x, y, tone, turn: put(
        [path("M0 26C-3 40 3 48 0 60", None, COCOA[1], 2.5), balloon(tone)], x, y, turn=turn
    )
    return [one(-21, -12, SKY, 10), one(21, -12, HONEY, -10), one(0, -19, ROSE, 0)]


def freebie():
    return [
        put(giftbox(SKY, ROSE), -5, 0, 0.92),
        circle(25, 24, 18, f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3),
        poly([(20, 15), (34, 24), (20, 33)], 3, "ffffff"),
    ]


def online():
    return [put(giftbox(), -5, 0, 0.92), put(clock(), 24, 24, 0.52)]


def spade():
    return [
        put(
            [
                path("M0 -28L0 8", None, WOOD[3], 13),
                path("M0 -28L0 8", None, WOOD[1], 7),
                path("M-13 -36L13 -36", None, ROSE[3], 14),
                path("M-13 -36L13 -36", None, ROSE[1], 8),
                path("M-18 6L18 6C20 26 12 40 0 46C-12 40 -20 26 -18 6Z", f"{ASH[0]}>{SKY[1]}>{SKY[2]}", SKY[3], 3.5),
                path("M-10 12C-10 22 -7 30 -3 34", None, "ffffff.85", 4),
            ],
            turn=35,
        )
    ]


def weed(tone=("cfe39a", "9cba58", "6f9138", "4c6a22")):
    return [
        put(leaf(h, tone, 0.2), x, 26, turn=t)
        for x, h, t in ((-6, 44, -48), (6, 44, 48), (-3, 58, -20), (4, 56, 22), (0, 50, 2))
    ]


def bug(tone=LILAC):
    return [
        path("M-6 -24C-10 -34 -16 -36 -20 -36M6 -24C10 -34 16 -36 20 -36", None, COCOA[3], 3),
        circle(-21, -36, 3.5, COCOA[3]),
        circle(21, -36, 3.5, COCOA[3]),
        path("M-24 2L-36 -4M-25 14L-38 15M-21 26L-32 33M24 2L36 -4M25 14L38 15M21 26L32 33", None, COCOA[3], 4),
        oval(0, 14, 26, 26, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 3.5),
        path("M0 -8L0 40", None, tone[3], 3),
        *[circle(x, y, r, tone[3] + ".7") for x, y, r in ((-13, 6, 5), (13, 6, 5), (-12, 24, 4.5), (12, 24, 4.5))],
        path("M-18 -6C-18 -28 18 -28 18 -6C8 -11 -8 -11 -18 -6Z", COCOA[2], COCOA[3], 3),
        circle(-7, -14, 3.5, "ffffff"),
        circle(7, -14, 3.5, "ffffff"),
    ]


def pointer():
    """A hand whose finger tip is at the origin."""
    d = "M-9 2C-13 -6 -2 -14 4 -5L22 26C24 20 32 18 36 24C40 18 49 18 51 26C57 22 64 26 64 34C68 52 62 66 56 76L30 80C20 70 6 62 0 52C-4 44 6 38 13 44L18 48Z"
    return [
        path(d, "fffdf6>ffe2cd", COCOA[2], 4),
        path("M36 26L42 42M51 28L54 42", None, COCOA[1] + ".5", 3),
        put(box(-18, -7, 36, 14, 6, f"{ROSE[1]}>{ROSE[2]}", ROSE[3]), 44, 80, turn=-8),
    ]
