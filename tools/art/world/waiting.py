"""Draws the pictures that the player sees on her way from room to room: small scenes at the size of life."""
import festive as f
import gardens
import rooms
import scenes
import things as t
from finds import lamp
from ink import *
from scenes import shade

W, H = 720, 1500  # a tall phone is filled; a short one shows 270 to 1230, with the caption from 1020 on
MOON = ("f2f0ff", "c3c9ff", "98a2f0", "5f69b5")
PAINT = ("ffe3ea", "ffb3c4", "ee7f9a", "a84a68")
STARS = (120, 330, 12), (250, 400, 8), (340, 300, 10), (630, 330, 9), (460, 420, 7)
FIREFLIES = (120, 760), (190, 900), (430, 720), (600, 800), (640, 980), (80, 980)
FIRS = (84, 1180, 0.9), (148, 1196, 0.6), (636, 1190, 1), (90, 1450, 1), (572, 1460, 0.7), (646, 1450, 1.05)


def grown(head, high, bend=0, leaf=LEAF, turn=0):
    """A flower on its stem, standing on the origin."""
    d = f"M0 0C{-bend * .2:.0f} {-high * .4:.0f} {bend * .3:.0f} {-high * .7:.0f} {bend} {-high}"
    return put(
        [
            path(d, None, leaf[3], 9),
            path(d, None, leaf[1], 4.5),
            put(t.leaf(high * 0.42, leaf, 0.34), 0, -4, turn=-48),
            put(t.leaf(high * 0.36, leaf, 0.34), 0, -high * 0.12, turn=52),
            put(head, bend, -high, turn=bend / 2),
        ],
        turn=turn,
    )


def bed(x, y, heads, step=46, high=96):
    """A few flowers side by side; the middle ones are the highest."""
    middle = (len(heads) - 1) / 2
    spots = [(i - middle, head) for i, head in enumerate(heads)]
    spots.sort(key=lambda spot: -abs(spot[0]))
    return [
        shade(x, y, step * len(heads) * 0.55, 12),
        [
            put(grown(head, high * (1.25 - 0.22 * abs(i)), i * 12), x + i * step * 0.8, y + abs(i) % 2 * 8)
            for i, head in spots
        ],
    ]


def borders(kinds):
    """Flowers at both sides of the caption, and once more below them, where a tall phone ends."""
    return [
        bed(104, 1150, [kinds[i % len(kinds)] for i in (0, 1, 2)]),
        bed(620, 1130, [kinds[i % len(kinds)] for i in (3, 0, 1)]),
        bed(92, 1420, [kinds[i % len(kinds)] for i in (2, 3, 0)]),
        bed(636, 1440, [kinds[i % len(kinds)] for i in (1, 2, 3)]),
    ]


def butterfly(tone):
    wing = lambda side: [
        put(oval(0, 0, 15, 20, f"{tone[0]}>{tone[1]}", tone[3], 2.5), side * 14, -8, turn=side * 38),
        put(oval(0, 0, 10, 13, f"{tone[1]}>{tone[2]}", tone[3], 2.5), side * 11, 14, turn=side * -30),
    ]
    return [wing(-1), wing(1), box(-3, -16, 6, 36, 3, COCOA[2])]


def barrow():
    """A wheelbarrow full of flowers, some 400 wide; its wheel stands on the origin's height."""
    heads = [t.blossom(34, ROSE), t.daisy(32), t.blossom(32, HONEY, ROSE), t.blossom(34, LILAC), t.blossom(30, SKY)]
    heap = [
        (-96, -150, 0),
        (88, -150, 4),
        (-44, -176, 1),
        (44, -180, 3),
        (0, -204, 2),
        (-4, -148, 0),
        (-72, -116, 2),
        (74, -118, 1),
        (24, -122, 4),
        (-26, -118, 3),
    ]
    return [
        shade(0, 0, 170, 22),
        path("M-150 -34L-20 -46L206 -128", None, WOOD[3], 17),
        path("M-150 -34L-20 -46L206 -128", None, WOOD[1], 10),
        [
            put(t.leaf(74, LEAF, 0.4), x, -100, turn=turn)
            for x, turn in ((-104, -62), (-60, -30), (0, 8), (60, 34), (104, 64))
        ],
        [put(heads[i], x, y, turn=x) for x, y, i in heap],
        path("M-136 -116L132 -116L82 -22L-78 -22Z", f"{PAINT[1]}>{PAINT[2]}", PAINT[3], 5),
        path("M-142 -116L138 -116", None, PAINT[3], 17),
        path("M-142 -116L138 -116", None, PAINT[0], 9),
        put(t.heart(26, HONEY), 0, -64),
        path("M70 -22L84 0", None, WOOD[3], 13),
        circle(-124, -34, 35, WOOD[1], WOOD[3], 5),
        circle(-124, -34, 21, "fff1d0", WOOD[3], 4),
        path("M-124 -55L-124 -13M-145 -34L-103 -34", None, WOOD[3], 5),
    ]


def figure():
    """A dressmaker's figure with her newest dress."""
    return [
        shade(0, 2, 110, 20),
        path("M0 -40L-64 0M0 -40L64 0M0 -40L0 4", None, WOOD[3], 15),
        path("M0 -40L-64 0M0 -40L64 0M0 -40L0 4", None, WOOD[1], 8),
        box(-8, -150, 16, 120, 6, WOOD[1], WOOD[3], 4),
        put(t.dress(), 0, -246, 2.7),
        circle(0, -378, 15, HONEY[1], HONEY[3], 4),
    ]


def table():
    """A gardener's table, 560 wide; its top lies on the origin's height."""
    return [
        shade(0, 206, 290, 24),
        [box(x, 20, 30, 186, 6, f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 4) for x in (-250, 220)],
        box(-232, 116, 464, 22, 6, f"{WOOD[1]}>{WOOD[2]}", WOOD[3], 4),
        box(-286, -2, 572, 36, 10, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 4),
    ]


def blanket():
    """What lies on the grass for a picnic."""
    edge = "M-250 30L-170 -74L190 -74L262 30Z"
    return [
        shade(0, 40, 262, 20),
        path(edge, "fffaf0>ffeef0", ROSE[3], 5),
        path(
            "M-196 -40L214 -40M-222 -4L238 -4M-92 -74L-128 30M-12 -74L-12 30M74 -74L104 30M142 -74L190 30",
            None,
            ROSE[1] + ".75",
            13,
        ),
        path("M-250 30L262 30", None, ROSE[2], 9),
    ]


def balloons():
    """Three of them, tied to the origin."""
    spots = (-62, -172, SKY), (60, -178, HONEY), (0, -222, ROSE)
    strings = "".join(f"M0 0Q{x * .2:.0f} {y * .5:.0f} {x} {y + 54}" for x, y, _ in spots)
    return [path(strings, None, COCOA[1], 4), [put(t.balloon(tone), x, y, 1.9, turn=x / 6) for x, y, tone in spots]]


def pictures():
    """Each place, how it goes on beside a wide screen, and what stands in its middle once."""
    meadow = (t.daisy(30), t.blossom(28, ROSE), t.blossom(26, HONEY, ROSE), t.blossom(28, LILAC))
    glow = [t.blossom(r, MOON, HONEY) for r in (34, 30, 36, 28)]
    below = lambda y, items: put(items, 0, y)
    night = lambda fields: [
        box(0, 0, W, 600, 0, "3b4684>8d86c9>f3c6d8"),
        below(230, scenes.seen_through("2c5f9c", 0.48, fields)),
    ]
    fields, snow, glass = gardens.FIELDS, gardens.SNOW_LAND, gardens.GLASS_HOUSE
    attic = put(rooms.attic(furniture=False), (1 - H / scenes.H) * scenes.W / 2, 0, H / scenes.H)
    return {
        1: (
            below(230, fields.place()),
            below(230, fields.place_beside()),
            [
                put(barrow(), 380, 930, 1.12),
                shade(166, 962, 70),
                put(t.watering(), 160, 920, 1.25),
                put(butterfly(SKY), 196, 708, 1, turn=-18),
                put(butterfly(HONEY), 596, 660, 0.8, turn=20),
                borders(meadow),
            ],
        ),
        2: (
            attic,
            attic,
            [
                put(rooms.big_mirror(), 120, 1000, 1.05),
                put(figure(), 372, 1010, 1.08),
                put(rooms.pegs(), 612, 690),
                put(rooms.trunk(), 604, 1010, 1.05),
            ],
        ),
        3: (
            below(290, glass.place()),
            below(290, glass.place_beside()),
            [
                put(table(), 360, 846),
                put(t.dome(), 350, 742, 2.3),
                put(t.pot(), 164, 768, 1.7),
                put(t.bottle(), 490, 784, 1.35),
                put(t.bottle(ROSE), 582, 792, 1.15),
                put(t.bag(), 240, 916, 1.1),
                put(t.basket(), 430, 914, 1.15),
                [put(t.pot(), x, y, 1.7) for x, y in ((84, 1110), (636, 1110), (70, 1400), (650, 1400))],
            ],
        ),
        4: (
            night(gardens.fields()),
            night(gardens.fields(home=False)),
            [
                circle(206, 330, 40, "fff9dc"),
                [box(x, 510, 26, 26, 8, "ffe08a") for x in (300, 395)],
                [put(poly(star_points(4, r, r * 0.3), 1, "fffbe6"), x, y) for x, y, r in STARS],
                put(lamp(), 520, 930, 1.15),
                circle(300, 800, 230, "dfe2ff.4*dfe2ff.0"),
                bed(290, 970, [t.blossom(r, MOON, HONEY) for r in (38, 46, 56, 46, 38)], 84, 200),
                [circle(x, y, 16, "fff6b0.9*fff6b0.0") for x, y in FIREFLIES],
                borders(glow),
            ],
        ),
        5: (
            below(230, snow.place()),
            below(230, snow.place_beside()),
            [
                put(t.fir(), 520, 800, 3),
                shade(250, 950, 110),
                put(f.snowman(), 250, 830, 2.5),
                put(t.giftbox(), 440, 960, 1.1, turn=-4),
                put(t.giftbox(SKY, ROSE), 590, 966, 1.25, turn=4),
                [put(scenes.fir(), x, y, s) for x, y, s in FIRS],
            ],
        ),
        6: (
            below(180, [gardens.lake(), gardens.isles(), gardens.terrace(home=False)]),
            below(180, gardens.WATERSIDE.place_beside()),
            [
                put(scenes.boat(), 500, 510, 0.9),
                put(blanket(), 360, 930, 1.05),
                put(balloons(), 300, 778),
                put(t.basket(), 300, 850, 1.75),
                put(f.bow(), 300, 780, 0.5),
                put(f.pie(), 450, 894, 0.9),
                put(f.melon(), 520, 930, 0.8),
                borders(meadow),
            ],
        ),
    }
