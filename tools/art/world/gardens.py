"""Draws the four gardens. Each is one drawing, wherever it is seen: around the beds, as an icon, at the title, in the pictures
to wait by.

A garden is a place with a house and the way from its door, in layers from far to near (clouds and boats pass between them);
what there is to discover at both sides; and what stands beside it all on a wide screen, where the place goes on without its
`home`: house, way, and all that is there once. It begins high above the screen, so that other pictures may look further up.

The beds stand before x 134 to 346 and 374 to 598, with flowers from y 310 on: behind them the ground is quiet. On a high screen
they reach down to 1095 and the buttons begin at 1270; a low one shows 220 to 1180, its beds end at 945 and its buttons begin at
1060. Buttons, gift and pet leave room at the left from 690 to 1050 and at the right from 560 to 890: there things stand, paler
than what can be tapped, and none across 850, where the album's pictures end. The pond is a picture of its own: the game puts it
below the beds where the screen is high enough.
"""
import math
import random
from typing import Callable, NamedTuple

import festive as f
import finds
import things as t
from ink import *
from scenes import *
from sides import wide

TOP = -480
FAR_HILLS = "M0 214C110 214 210 222 280 256C360 200 480 206 560 206C640 206 670 212 720 212L720 340L0 340Z"
NEAR_HILLS = "M0 270C120 270 260 280 360 304C450 276 560 266 720 266L720 340L0 340Z"
MEADOW = f"M0 {H}L0 334C200 320 520 320 720 334L720 {H}Z"
LEFT, RIGHT = (58, 870, 126, 970), (606, 696, 672, 726)  # between what there is to discover
ORCHARD = (20, 480, 330, 1100), (390, 560, 700, 1100)

# The way: its middle, the height, half its breadth. Below the beds it turns aside.
WAY = [(360 + 0.0012 * max(0, y - 1090) ** 2, y, 26 + (y - 344) * 0.025) for y in range(344, 1430, 18)]


def way(fill, edge, w=5, beyond=lambda y: 0):
    """`beyond` says how much broader it is at that height."""
    left, right = ([(x + side * (half + beyond(y)), y) for x, y, half in WAY] for side in (-1, 1))
    return path("M" + "L".join(f"{x:.0f} {y}" for x, y in left + right[::-1]) + "Z", fill, edge, w)


def strewn(seed, areas):
    """Places in the grass; an area is x, y, x, y."""
    dice = random.Random(seed)
    often = lambda x0, y0, x1, y1: range(3 + (x1 - x0) * (y1 - y0) // 20000)
    return [(dice.randint(*area[::2]), dice.randint(*area[1::2])) for area in areas for _ in often(*area)]


def grass(seed, colour, *areas):
    spots = strewn(seed, areas)
    blades = "".join(f"M{x} {y}q-3 -7 -8 -12M{x} {y}q0 -10 2 -18M{x} {y}q5 -6 10 -10" for x, y in spots)
    return path(blades, None, colour, 3.5)


def daisies(seed, *areas):
    """Small flowers in the grass."""
    tones = "ffffff", ROSE[0], "fff3b8"
    heads = strewn(seed, areas)
    petals = lambda some: [(x + dx, y + dy) for x, y in some for dx, dy in around(5, 4.4)]
    blooms = [dots(petals(heads[i :: len(tones)]), 3.3, tone) for i, tone in enumerate(tones)]
    return [blooms, dots(heads, 2.4, HONEY[0])]


# The air of each garden, over whatever is not for tapping.
morning = lambda *things: seen_through("f4f8e4", 0.15, things)
frosty = lambda *things: seen_through("eef4fb", 0.1, things)
indoors = lambda *things: seen_through("fbf3e0", 0.15, things)
evening = lambda *things: seen_through("fff3e0", 0.12, things)


def house(**look):
    """With its round window and a step before the door."""
    return [
        cottage(**look),
        circle(0, -112, 13, look.get("glass", "cfeefb"), WOOD[3], 3),
        path("M0 -124L0 -100M-12 -112L12 -112", None, "ffffff", 2.5),
        box(-26, -1, 52, 7, 3, finds.STONE[1], finds.STONE[3], 2),
    ]


def fenced(home):
    """From side to side, open where the way begins."""
    return [fence(-8, 308, 372), fence(412, 738, 372)] if home else fence(-8, 738, 372)


# ---------------------------------------------------------------- Green Fields: a summer morning


def sky(home=True):
    return [
        box(0, TOP, W, 830, 0, "62bdef>8fd3f5>e3f6fd"),
        home and [glow(236, 160, 100, 100, "fff7c8", ".9"), circle(236, 160, 27, "fff6c4")],
        [put(cloud(), x, y, s) for x, y, s in ((190, 168, 0.6), (530, 170, 0.55), (500, -60, 0.9), (212, -170, 0.8))],
    ]


def fields(home=True):
    vine = [(-64 + y % 3 * 3, y) for y in range(-72, 0, 7)] + [(x, -76 + x % 3 * 3) for x in range(-64, -14, 7)]
    roses = [dots(vine, 7, LEAF[2]), dots(vine, 4, LEAF[1]), dots(vine[::3], 4, ROSE[0])]
    return [
        path(FAR_HILLS, "cfe9b4"),
        path(NEAR_HILLS, "b9e08e"),
        morning(
            put(round_tree(BLOOM), 197, 342, 0.8),
            put(round_tree(fruit=ROSE), 517, 342, 0.86),
            home and put([house(), roses], 360, 340, 1.08),
        ),
        path(MEADOW, "c6e892>a3d36f"),
        morning(fenced(home)),
        glow(230, 620, 330, 190, "fbffd8", ".5"),
        home and [way("f8ecca", "dfe0a4"), dots([(x + y * 7 % 41 - 20, y) for x, y, _ in WAY[3:]], 3, "e6d3a2", 0.7)],
    ]


def in_the_fields():
    return [
        grass(1, "8cc45f", LEFT, RIGHT),
        daisies(2, LEFT, RIGHT),
        morning(
            put(finds.birdhouse(), 88, 838, 0.9),
            put(finds.lavender(), 70, 843, 0.8),
            put(finds.lavender(("ffffff", "fff0f3"), 5), 108, 846, 0.7),
            put(finds.bench(), 88, 1034, 0.74),
            put(finds.sleeper(), 86, 1008, 0.68),
            put(finds.scarecrow(), 638, 690, 0.62),
            put(finds.well(), 640, 838, 0.62),
            put(finds.lavender(seed=3), 622, 846, 0.5),
        ),
    ]


def duck_pond():
    chicks = [put(finds.duck(finds.CHICK), x, y, 0.36) for x, y in ((38, 4), (54, -2), (70, 3))]
    swimming = [put(finds.lily(ROSE), -56, 4, 0.7), put(finds.duck(), 6, 0, 0.7), chicks]
    return morning([finds.pond(), swimming])


def orchard():
    trees = (100, 700, ROSE), (360, 900, ROSE), (130, 1010, HONEY), (600, 800, HONEY), (560, 1080, ROSE)
    return [
        grass(3, "8cc45f", *ORCHARD),
        daisies(4, *ORCHARD),
        morning([put([shade(0, 0, 50), round_tree(fruit=tone)], x, y, 1.1) for x, y, tone in trees]),
    ]


# ---------------------------------------------------------------- Snow Land: lights in the windows


def snow_land(home=True):
    wood = (130, 0.76), (184, 0.92), (228, 0.6), (500, 0.7), (556, 0.94)
    lamps = [(x, 344 + 6 * math.sin(x / 15)) for x in (*range(6, 316, 22), *range(412, 720, 22))]
    heaps = lambda y: 2 + y * 7 % 13
    steps = "".join(f"M{x + side:.0f} {y}l1 7" for (x, y, _), side in zip(WAY[3:], (-9, 9) * 30))
    return [
        box(0, TOP, W, 830, 0, "8db8ea>a9cbef>fdeee4"),
        [put(cloud(), x, y, s) for x, y, s in ((178, 158, 0.6), (550, 180, 0.5))],
        path(FAR_HILLS, "dfeaf7"),
        path(NEAR_HILLS, "eef5fc"),
        seen_through("eaf2fb", 0.3, [put(fir(), x, 344, s) for x, s in wood]),
        home
        and [
            path("M412 160C400 144 426 132 412 118C404 108 420 98 414 90", None, "ffffff.8", 11),
            put([house(snow=True, glass="ffe69a"), put(f.holly(), 0, -40, 0.24)], 360, 340, 1.08),
        ],
        path(MEADOW, "f3f8fd>cfe0f1"),
        fenced(home),
        [dots(lamps[i::2], 5, tone) for i, tone in enumerate((HONEY[1], ROSE[1]))],
        [glow(x, y, 170, 46, "9dbfe4", ".3") for x, y in ((110, 700), (620, 840), (140, 1060))],
        home
        and [
            way("ffffff", "ffffff", 18, heaps),
            way("d6e4f3", None),
            glow(360, 372, 110, 46, "ffe9a8", ".8"),
            path(steps, None, "a9c3e0", 7),
        ],
    ]


def in_the_snow():
    baubles = [(-30, -36), (4, -30), (34, -40), (-16, -74), (20, -80), (-8, -112), (12, -122)]
    balls = [dots(baubles[i::3], 6, tone) for i, tone in enumerate((f.RED[1], HONEY[1], SKY[1]))]
    return frosty(
        put([shade(0, 0, 44), fir(), balls, put(t.star(15), 0, -172)], 80, 820, 0.68),
        put([shade(0, 44, 34), f.snowman()], 98, 898, 0.86),
        put([finds.sledge(), put(finds.hare(), -4, -18)], 87, 1042, 0.83),
        put(finds.feeder(), 640, 696, 0.88),
        put(finds.lamp(), 640, 844, 0.38),
    )


def frozen_pond():
    curl = "M-70 4C-30 -16 20 -12 10 2C0 14 -40 10 -20 -2C10 -16 60 -8 84 4"
    cap = path("M-29 -26C-30 -40 -8 -40 -8 -26Z", f.RED[1], f.RED[3], 2.4)
    return [
        oval(0, 0, 100, 27, "d8ecf8", "b9d3ea", 3),
        path(curl, None, "ffffff", 3),
        put([finds.duck(), cap], 24, 0, 0.7),
    ]


def forest():
    trees = (80, 640, 1.1), (146, 690, 0.8), (360, 800, 1.2), (110, 1000, 1.2), (610, 760, 1.2), (540, 1060, 1)
    return frosty([put([shade(0, 0, 54), fir()], *tree) for tree in trees])


# ---------------------------------------------------------------- the Glass House: a warm afternoon among green leaves


def glass_house(home=True):
    """Its door stands open, and beyond it lies the meadow."""
    posts = (-120, 0, 120, 240, 480, 600, 720, 840)
    bows = "".join(f"M{a} 120Q{(a + b) / 2:.0f} 20 {b} 120" for a, b in zip(posts, posts[1:]))
    frame = "".join(f"M{x} {TOP}L{x} 346" for x in posts) + bows + "M0 200L240 200M480 200L720 200"
    tiles = [(x, y) for y in range(378, H, 56) for x in range(y // 56 % 2 * 90 - 45, W, 180)]
    walls = ((-9, 249), (480, 249)) if home else ((-9, W + 18),)
    trees = (72, 0.9, MOSS), (176, 0.8, BLOOM), (300, 0.6, LEAF), (436, 0.66, MOSS), (546, 0.8, LEAF), (648, 0.9, BLOOM)
    return [
        box(0, TOP, W, 830, 0, "bfe6f5>c6ebf5>eefaea"),
        path("M0 284C200 270 520 270 720 284L720 380L0 380Z", "cfeab0"),
        seen_through("eaf8ee", 0.45, [put(round_tree(tone), x, 330, s) for x, s, tone in trees]),
        outlined(path(frame, None, "fbfdf2", 7), "a9cdb0"),
        path(f"M0 {H}L0 346L720 346L720 {H}Z", "fdecd0>f1d0a4"),
        [box(x, 330, w, 48, 0, "c9dfb2", "a9cdb0", 3) for x, w in walls],
        path("".join(f"M{x} {y}l90 0l0 56l-90 0Z" for x, y in tiles), "fff8e8.45"),
        home
        and [
            way("fdf5e6", "e3c79c", 4),
            path("".join(f"M{x:.0f} {y - 12}l10 12l-10 12l-10 -12Z" for x, y, _ in WAY[4::2]), "cfe3c0"),
        ],
    ]


def in_the_glass_house():
    vines = (120, 70, ROSE), (240, 96, LILAC), (480, 84, ROSE)
    return indoors(
        [box(x, 320, 150, 13, 4, WOOD[0], WOOD[3], 2.8) for x in (112, 472)],
        put(t.pot(), 148, 290, 0.72),
        put(t.watering(), 208, 297, 0.6),
        [put(t.bag(), x, 294, 0.6) for x in (506, 552)],
        [put(finds.creeper(high, tone), x, 110) for x, high, tone in vines],
        put(finds.pot(finds.agave(MOSS)), 88, 840, 0.84),
        put(finds.pot(put(round_tree(fruit=f.ORANGE), 0, 10, 0.62)), 640, 700, 0.78),
        put(finds.chair(), 640, 842, 0.74),
    )


def palms():
    pots = (90, 660, LEAF), (360, 800, LEAF), (600, 720, MOSS), (560, 1000, LEAF)
    return indoors([put(finds.pot(finds.agave(tone)), x, y, 1.2) for x, y, tone in pots])


# ---------------------------------------------------------------- Lights on the Water: a terrace by the lake, at dusk


def lake(home=True):
    """Evening sky and water. Boats cross it at 310."""
    ripples = (40, 330), (180, 352), (300, 360), (560, 332), (90, 376)
    lilies = (128, 326, ROSE), (206, 362, HONEY), (290, 324, LILAC), (450, 326, ROSE), (560, 340, HONEY)
    return [
        box(0, TOP, W, 780, 0, "8fb2f0>a9c8f5>f8cfdc>ffe6b8"),
        home and [glow(360, 236, 150, 150, "fff6d0", ".9"), circle(360, 236, 42, "ffe39a")],
        [put(cloud(), x, y, s) for x, y, s in ((190, 150, 0.6), (540, 140, 0.5))],
        box(0, 284, W, 200, 0, "a9dcf0>6fb8dd"),
        home and path("M300 300L420 300M316 316L404 316M330 332L390 332", None, "fff3c8.8", 5),
        path("".join(f"M{x} {y}q14 -6 28 0t28 0" for x, y in ripples), None, "ffffff.75", 4),
        [put(floating_light(tone), x, y, 0.8) for x, y, tone in lilies],
    ]


def isles(home=True):
    land = "M-9 296L-9 254C70 254 130 250 180 262C220 272 240 286 260 296ZM470 296C520 256 620 256 729 256L729 296Z"
    lighthouse = [
        box(-12, -96, 24, 98, 4, "fffaf0", ROSE[3], 3),
        path("M-12 -72L12 -72M-12 -46L12 -46M-12 -20L12 -20", None, ROSE[1], 9),
        path("M-18 -96L0 -116L18 -96Z", ROSE[2], ROSE[3], 3),
    ]
    return [
        path(land, "b5cf9a", "8fae7c"),
        [put(round_tree(), x, 272, s) for x, s in ((212, 0.36), (610, 0.4))],
        home and [put(cottage(LILAC, glass="ffe69a"), 158, 266, 0.5), put(lighthouse, 560, 272, 0.9)],
    ]


def terrace(home=True):
    """Clear above, where lake and isles lie behind it."""
    planks = "".join(f"M{x - half + 4:.0f} {y}L{x + half - 4:.0f} {y}" for x, y, half in WAY[1:])
    shore = "M0 384C110 384 240 416 372 400C520 382 610 376 720 376"
    return [
        path(f"{shore}L720 {H}L0 {H}Z", "fbe7c2>ecdfa6>c3d992>a5cb85"),
        path(shore, None, "ffffff.8", 8),
        home and [way("f6e3c2", "cda67a", 4), path(planks, None, "dcbf94")],
    ]


def at_the_water():
    return [
        grass(5, "93bd6a", LEFT),
        evening(
            put(finds.lamp(), 90, 840, 0.42),
            put([finds.rowing(), put(finds.lavender(), 0, -12, 0.9)], 90, 1030, 0.9),
            put(finds.lamp(), 640, 704, 0.4),
            put(finds.parasol(), 640, 840, 0.73),
        ),
    ]


def lily_pond():
    return [
        finds.pond(),
        [put(floating_light(tone), x, y, 0.8) for x, y, tone in ((-50, 4, ROSE), (0, -2, HONEY), (54, 6, LILAC))],
    ]


def floating_light(tone):
    return [glow(0, -4, 46, 40, "fff2b8", ".9"), finds.lily(tone)]


def shore():
    return [
        grass(6, "93bd6a", *ORCHARD),
        evening(
            [put([shade(0, 0, 50), round_tree(MOSS)], x, y, 1.1) for x, y in ((100, 740), (360, 860), (600, 840))],
            [put(bush(LEAF, ROSE), x, y, 0.8) for x, y in ((130, 1000), (540, 1060))],
        ),
    ]


# ----------------------------------------------------------------


class Garden(NamedTuple):
    layers: tuple[Callable, ...]
    discoveries: Callable
    beside: Callable
    pond: Callable | None = None

    def place(self):
        """Without what is discovered there."""
        return [layer() for layer in self.layers]

    def place_beside(self):
        return [layer(home=False) for layer in self.layers]


FIELDS = Garden((sky, fields), in_the_fields, orchard, duck_pond)
SNOW_LAND = Garden((snow_land,), in_the_snow, forest, frozen_pond)
GLASS_HOUSE = Garden((glass_house,), in_the_glass_house, palms)
WATERSIDE = Garden((lake, isles, terrace), at_the_water, shore, lily_pond)


def draw():
    """The last layer carries the number of the garden's scene."""

    for scene, garden in {1001: FIELDS, 1002: SNOW_LAND, 1003: GLASS_HOUSE, 1004: WATERSIDE}.items():
        near = garden.layers[-1]
        wide(f"pic/land/scene_{scene}.png", W, H, [near(), garden.discoveries()], [near(home=False), garden.beside()])
        whole = icon(put(garden.place(), -54, -46, 1.15), 0)
        save(f"pic/land/scene_{scene}_icon.png", 200, 200, whole, (0, 0, 640, 640))
        if garden.pond:
            save(f"pic/land/scene_{scene}_pond.png", 240, 84, put(garden.pond(), 120, 42))
    wide("pic/land/scene_1001_sky.png", W, 340, sky(), sky(home=False))
    wide("pic/land/bg_1.png", W, H, lake(), lake(home=False))
    wide("pic/land/bg_2.png", W, H, isles(), isles(home=False))
    save("pic/land/chuan.png", 110, 100, put(boat(), 55, 68))
    save("pic/land/yunduo.png", 180, 90, put(cloud(), 90, 50))
