"""Draws the moods' places: a landscape for the top of a window (`view`) and one that fills it (`view_tall`).

Both are rounded cards of the same drawing; the tall one has more sky and more ground. `view_open` and
`view_tall_open` are without what stands in the middle: there the window has something of its own.
"""
import festive as f
import scenes
import things as t
from ink import *

W = 560
LOW, TALL = 280, 740


def ground(y, h, fill, wave=12):
    """Everything below a soft line, with the card's round lower corners."""
    return path(
        f"M0 {y}C{W * .2:.0f} {y - wave} {W * .35:.0f} {y + wave} {W * .52:.0f} {y}C{W * .7:.0f} {y - wave} {W * .86:.0f} {y + wave} {W} {y}L{W} {h - 26}C{W} {h - 8} {W - 10} {h - 1} {W - 27} {h - 1}L27 {h - 1}C10 {h - 1} 0 {h - 8} 0 {h - 26}Z",
        fill,
    )


class Middle(Group):
    """What stands where a window may have something of its own: a template says `middle=` to leave it out."""

    def write(self, sheet):
        return "{middle|" + super().write(sheet) + "}"


def middle(*things):
    return Middle(things)


def stand(thing, x, y, scale, foot, half):
    """On the ground, in its shade: `foot` below its middle it is twice `half` wide."""
    return [
        oval(x, y + foot * scale, half * scale * 1.25, half * scale * 0.22 + 2, "5d372b.25"),
        put(thing, x, y, scale),
    ]


def hills(y, peaks, fill):
    """Round hills between points (x, height); the line ends at both edges."""
    d = f"M0 {y}"
    for i, (x, high) in enumerate(peaks):
        x0 = peaks[i - 1][0] if i else 0
        d += f"C{x0 + (x - x0) * .3:.0f} {y - high} {x0 + (x - x0) * .7:.0f} {y - high} {x} {y - 8}"
    return path(d + f"L{W} {y + 12}L0 {y + 12}Z", fill)


def twinkles(places, colour="ffffff"):
    return [put(poly(star_points(4, r, r * 0.3), 1, colour), x, y) for x, y, r in places]


def across(things, y=18, sag=34, line=COCOA[1]):
    """Hangs things on a line from edge to edge."""
    n = len(things)
    spots = [(W * (i + 0.5) / n, 1 - (2 * (i + 0.5) / n - 1) ** 2) for i in range(n)]
    return [
        path(f"M0 {y}Q{W / 2:.0f} {y + 2 * sag} {W} {y}", None, line, 3),
        [put(thing, x, y + sag * d) for thing, (x, d) in zip(things, spots)],
    ]


def gate():
    """A painted gate with a curved roof."""
    roof = path(
        "M-118 -96C-96 -100 -84 -112 -76 -126L76 -126C84 -112 96 -100 118 -96C100 -88 -100 -88 -118 -96Z",
        f"{f.SEA[2]}>{f.SEA[3]}",
        "1f5a78",
        3,
    )
    return [
        [box(x, -92, 16, 94, 3, f"{f.RED[1]}>{f.RED[2]}", f.RED[3], 3) for x in (-84, -38, 22, 68)],
        box(-96, -92, 192, 16, 4, HONEY[1], HONEY[3], 3),
        box(-34, -112, 68, 26, 5, "fffaf0", f.RED[3], 3),
        put(roof, 0, 0),
        [put(f.lantern(), x, -52, 0.42) for x in (-53, 53)],
        put(t.blossom(9), 0, -99),
    ]


def spring(h, y):
    return [
        hills(y, ((150, 60), (330, 84), (560, 52)), "f6b89a"),
        put(gate(), 280, y + 16, 1.12),
        put(scenes.round_tree(("ffe3e6", "ffb9c4", "f5879c", "b84a68")), 70, y + 18, 0.8),
        put(scenes.round_tree(("ffe3e6", "ffb9c4", "f5879c", "b84a68")), 498, y + 18, 0.9),
        ground(y + 14, h, "f8d9a4>e9b478"),
        path(
            f"M236 {y + 16}L324 {y + 16}L{420 if h > 400 else 380} {h - 2}L{140 if h > 400 else 180} {h - 2}Z",
            "fff1d0.7",
        ),
        across([put(f.lantern(), 0, 26, s) for s in (0.5, 0.56, 0.6, 0.56, 0.5)], 26, -10),
        stand(f.drum(), 118, y + 56, 0.62, 37, 34),
        stand(f.firecracker(), 452, y + 50, 0.62, 52, 24),
        twinkles(((40, 86, 8), (190, 74, 7), (372, 80, 8), (528, 92, 6)), "fff3c0"),
    ]


def may(h, y):
    tones = (("ffd3d8", "fb8f9c", "e8586e", "a82f4a"), HONEY, LILAC, f.ORANGE)
    beds = [
        put(f.tulip(tones[(i + j) % 4]), x, y + 34 + j * 32, 0.34 + j * 0.09)
        for j in range(2 if h < 400 else 3)
        for i, x in enumerate(range(24 + j * 14, 552, 47 + j * 9))
    ]
    return [
        circle(470, h * 0.2, 30, "fff3b8"),
        circle(470, h * 0.2, 44, "fff3b8.4"),
        put(scenes.cloud(), 130, h * 0.2, 0.55),
        middle(put(scenes.cloud(), 330, h * 0.12, 0.4)),
        hills(y, ((190, 74), (400, 96), (560, 60)), "cfeba2"),
        middle(put(scenes.cottage(), 150, y + 8, 0.56)),
        put(scenes.round_tree(fruit=ROSE), 440, y + 10, 0.68),
        put(scenes.round_tree(), 510, y + 8, 0.5),
        put(scenes.round_tree(), 48, y + 8, 0.6),
        ground(y + 6, h, "bfe67e>86c056"),
        beds,
    ]


def boat(h, y):
    cliffs = [
        path(
            f"M{x - w} {y + 6}C{x - w * .8:.0f} {y - high * .7:.0f} {x - w * .4:.0f} {y - high} {x} {y - high}C{x + w * .5:.0f} {y - high} {x + w * .8:.0f} {y - high * .5:.0f} {x + w} {y + 6}Z",
            tone,
        )
        for x, w, high, tone in (
            (120, 60, 96, "c9e4c6"),
            (420, 74, 112, "bfdfc0"),
            (230, 50, 66, "b4d8b2"),
            (520, 52, 70, "a9d0a4"),
            (30, 50, 74, "a9d0a4"),
        )
    ]
    ripples = "".join(
        f"M{x} {yy}q12 -6 24 0t24 0"
        for x, yy in ((60, y + 40), (380, y + 34), (460, y + 74), (90, y + 96), (250, y + 112))
        if yy < h - 20
    )
    cane = [
        [put(f.bamboo(), x + (i % 2) * 2, y + 72 - i * 84 * s, s) for i in range(4) if y + 72 - i * 84 * s > 44]
        for x, s in ((26, 0.9), (58, 0.7), (536, 0.9), (506, 0.66))
    ]
    return [
        circle(330, h * 0.22, 26, "fff6d0"),
        circle(330, h * 0.22, 40, "fff6d0.4"),
        cliffs,
        ground(y, h, "a9e0dc>5cb7b8", 3),
        path(ripples, None, "ffffff.7", 4),
        middle(put(f.dragonboat(), 280, y + 44, 1.25)),
        cane,
        [
            put(t.leaf(60, f.BAMBOO, 0.3), x, h - 4, turn=turn)
            for x, turn in ((40, -30), (60, 24), (500, -24), (524, 30))
        ],
    ]


def umbrella():
    return [
        path("M0 -96L14 40", None, WOOD[3], 7),
        path("M0 -96L14 40", None, "fffdf6", 3),
        path(
            "M-70 -44C-66 -92 -30 -104 -2 -104C28 -106 60 -92 70 -58C54 -66 42 -62 34 -54C24 -64 8 -62 0 -50C-10 -60 -26 -58 -34 -46C-44 -56 -60 -54 -70 -44Z",
            f"{f.RED[0]}>{f.RED[1]}",
            f.RED[3],
            3,
        ),
        path(
            "M-34 -46C-32 -72 -20 -92 -2 -104M0 -50C2 -72 0 -90 -2 -104M34 -54C30 -76 16 -94 -2 -104", None, "fffdf6", 6
        ),
    ]


def palm():
    return [
        path("M-6 6C-2 -40 2 -80 16 -116", None, WOOD[3], 17),
        path("M-6 6C-2 -40 2 -80 16 -116", None, WOOD[1], 11),
        [put(t.leaf(72, LEAF, 0.24), 16, -116, turn=turn) for turn in (-112, -72, -30, 14, 58, 102)],
        [circle(16 + x, -110 + yy, 7, WOOD[2], WOOD[3], 2) for x, yy in ((-8, 0), (7, 3))],
    ]


def summer(h, y):
    foam = f"M0 {y + 46}C70 {y + 34} 140 {y + 60} 220 {y + 48}C310 {y + 34} 400 {y + 62} 480 {y + 48}C520 {y + 40} 540 {y + 42} 560 {y + 46}"
    return [
        circle(120, h * 0.2, 32, "fff3b8"),
        circle(120, h * 0.2, 48, "fff3b8.45"),
        middle(put(scenes.cloud(), 300, h * 0.16, 0.55)),
        put(scenes.cloud(), 470, h * 0.26, 0.42),
        box(0, y - 18, W, 80, 0, "7fd6ea>43aed2"),
        middle(put(scenes.boat(), 372, y - 20, 0.7)),
        path(
            f"M40 {y + 4}q12 -6 24 0t24 0M190 {y + 12}q12 -6 24 0t24 0M440 {y + 10}q12 -6 24 0t24 0",
            None,
            "ffffff.7",
            4,
        ),
        ground(y + 50, h, "fff0c8>f5d391", 10),
        path(foam, None, "ffffff", 9),
        put(palm(), 500, y + 88, 1.05),
        middle(
            put(umbrella(), 96, y + 78, 0.92),
            stand(f.sandcastle(), 270, y + 88, 0.72, 38, 38),
            put(f.starfish(), 376, y + 94, 0.32),
            put(f.shell(), 190, y + 100, 0.3),
        ),
    ]


def autumn(h, y):
    warm = (
        ("ffe3b0", "ffb765", "ef8a3a", "a3501a"),
        ("ffd9b8", "fb9a5e", "dd6a38", "96391c"),
        ("fff0b8", "ffd166", "efa93c", "a86c1a"),
    )
    return [
        circle(420, h * 0.22, 34, "fff6d0"),
        circle(420, h * 0.22, 52, "fff6d0.4"),
        put(scenes.cloud(), 180, h * 0.18, 0.5),
        hills(y, ((170, 80), (370, 64), (560, 92)), "f5c98c"),
        [
            put(scenes.round_tree(tone), x, y + 12, s)
            for tone, x, s in ((warm[0], 56, 0.85), (warm[2], 124, 0.6), (warm[1], 508, 0.9), (warm[2], 432, 0.62))
        ],
        ground(y + 8, h, "f2cd86>dda75c"),
        middle(
            stand(t.stall(), 280, y - 12, 1.5, 41, 40),
            stand(f.cupcake(), 176, y + 44, 0.5, 42, 24),
            stand(f.mooncake(), 392, y + 44, 0.45, 46, 28),
        ),
        [
            put(f.maple(), x, y + yy, 0.22, turn=x)
            for x, yy in ((40, 60), (150, 42), (400, 50), (520, 66), (220, 76), (350, 84))
        ],
    ]


def halloween(h, y):
    house = [
        box(-34, -70, 68, 72, 3, "6a5296", "44306e", 3),
        poly([(-46, -66), (0, -112), (46, -66)], 4, "7d64ab", "44306e", 3),
        [box(x, -50, 17, 20, 5, "ffd76a", "44306e", 3) for x in (-24, 7)],
        path("M-9 2L-9 -18C-9 -28 9 -28 9 -18L9 2Z", "ffb04f", "44306e", 3),
    ]
    bare = [path("M0 4C2 -30 -4 -50 2 -84M0 -36C-14 -48 -22 -54 -26 -72M1 -50C12 -60 22 -64 26 -84", None, "56407f", 8)]
    return [
        circle(400, h * 0.28, 46, "fff0b8"),
        circle(400, h * 0.28, 66, "fff0b8.25"),
        twinkles(((60, 40, 6), (130, 74, 5), (230, 34, 6), (310, 66, 4), (510, 48, 6), (470, 120, 4))),
        hills(y, ((160, 60), (340, 78), (560, 50)), "8e74bb"),
        put(house, 168, y + 8, 1.0),
        put(bare, 60, y + 4, 1.1),
        put(bare, 510, y + 6, 1.2, flip=True),
        ground(y + 2, h, "7a61a8>57428a"),
        [put(f.bat(), x, yy, s) for x, yy, s in ((300, h * 0.2, 0.5), (450, h * 0.42, 0.4), (90, h * 0.3, 0.42))],
        [
            stand(f.pumpkin(i % 2 == 0), x, y + yy, s, 38, 36)
            for i, (x, yy, s) in enumerate(
                ((92, 60, 0.8), (168, 78, 0.55), (462, 62, 0.85), (382, 80, 0.56), (300, 44, 0.42))
            )
        ],
        put(f.ghost(), 248, y + 14, 0.42, opacity=0.95),
    ]


def christmas(h, y):
    flakes = [
        circle(x, yy * h / 280, r, "ffffff.9")
        for x, yy, r in (
            (40, 40, 4),
            (96, 84, 3),
            (150, 30, 3.5),
            (220, 66, 4),
            (268, 24, 3),
            (330, 54, 4),
            (392, 92, 3),
            (440, 34, 4),
            (500, 70, 3.5),
            (536, 28, 3),
        )
    ]
    return [
        hills(y, ((180, 70), (380, 92), (560, 60)), "e3f0fa"),
        [put(scenes.fir(), x, y + 10, s) for x, s in ((40, 0.75), (92, 0.55), (520, 0.8), (462, 0.58))],
        middle(put(scenes.cottage(snow=True), 190, y + 12, 0.68)),
        ground(y + 6, h, "ffffff>cfe3f2"),
        middle(
            stand(t.fir(), 344, y - 16, 1.35, 42, 24),
            stand(f.snowman(), 430, y + 32, 0.8, 45, 22),
            stand(t.giftbox(), 300, y + 46, 0.42, 42, 34),
            stand(t.giftbox(LEAF, f.RED), 386, y + 50, 0.36, 42, 34),
        ),
        flakes,
    ]


def shop(h, y):
    stripes = "".join(f"M{x} 70L{x} {y}" for x in range(24, 560, 48))
    awning = [
        path(f"M{x} 0L{x + 56} 0L{x + 56} 44C{x + 56} 66 {x} 66 {x} 44Z", tone, ROSE[3], 2.5)
        for x, tone in zip(range(0, 560, 56), (ROSE[1], "fffdf6") * 5)
    ]
    awning = [
        awning[1:-1],
        path("M24 0L56 0L56 44C56 66 0 66 0 44L0 24C0 8 10 0 24 0Z", ROSE[1], ROSE[3], 2.5),
        path("M536 0L504 0L504 44C504 66 560 66 560 44L560 24C560 8 550 0 536 0Z", "fffdf6", ROSE[3], 2.5),
    ]
    shelf = lambda yy, goods: [
        box(40, yy, 480, 13, 5, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3),
        [put(thing, x, yy - 40 * s, s) for thing, x, s in goods],
    ]
    low = shelf(
        y - 8,
        (
            (t.pot(), 84, 0.9),
            (t.bag(), 166, 0.85),
            (t.giftbox(), 250, 0.9),
            (t.chest(), 336, 0.9),
            (t.bottle(LILAC), 414, 0.85),
            (t.basket(), 484, 0.85),
        ),
    )
    more = (
        [
            shelf(y - 150 - 140 * i, goods)
            for i, goods in enumerate(
                (
                    (
                        (t.bottle(LEAF), 90, 0.9),
                        (t.dress(), 180, 1),
                        (t.bag(LILAC), 280, 0.9),
                        (t.dress(SKY), 380, 1),
                        (t.pot(), 472, 0.9),
                    ),
                )
            )
        ]
        if h > 400
        else None
    )
    return [path(stripes, None, "ffffff.5", 22), more, low, ground(y + 46, h, "f8d9b4>eebd8c", 0), awning]


def daily(h, y):
    bow = [
        path(
            f"M{60 + i * 13} {y + 20}C{60 + i * 13} {y - 190 + i * 13} {500 - i * 13} {y - 190 + i * 13} {500 - i * 13} {y + 20}",
            None,
            tone + ".75",
            13,
        )
        for i, tone in enumerate(("f8a0a0", "ffcf8a", "fff0a0", "bfe8a0", "a8d8f5", "cdb6f0"))
    ]
    return [
        bow,
        put(f.sun(), 280, y - 60 if h < 400 else y - 90, 1.0),
        put(scenes.cloud(), 90, y - 40, 0.7),
        put(scenes.cloud(), 470, y - 52, 0.72),
        hills(y + 4, ((190, 46), (380, 60), (560, 40)), "d8efae"),
        ground(y + 6, h, "c2e887>8fca5f"),
        [put(scenes.bush(LEAF, tone), x, y + 50, 0.62) for x, tone in ((60, ROSE), (500, HONEY))],
        [
            put(t.blossom(13, tone), x, y + yy)
            for tone, x, yy in ((ROSE, 160, 50), (HONEY, 230, 66), (LILAC, 330, 54), (SKY, 410, 70))
        ],
    ]


def breeding(h, y):
    panes = [
        path(
            f"M{x} {y}L{x} {y - 70}C{x} {y - 130} {x + 100} {y - 130} {x + 100} {y - 70}L{x + 100} {y}Z",
            "e6f8fb>f4fbe6",
            "b6a0dc",
            4,
        )
        for x in (20, 160, 300, 440)
    ]
    vines = [
        [
            path(f"M{x} 0C{x - 10} 16 {x + 10} 34 {x} {n}", None, LEAF[3], 3.5),
            [put(t.leaf(18, LEAF, 0.42), x, yy, turn=turn) for yy, turn in zip(range(8, n, 13), (70, -70) * 6)],
            put(t.blossom(10, tone), x, n),
        ]
        for x, n, tone in ((60, 60, LILAC), (140, 36, ROSE), (430, 40, ROSE), (506, 66, LILAC))
    ]
    return [
        panes,
        put(scenes.round_tree(), 70, y, 0.5, opacity=0.5),
        put(scenes.round_tree(), 490, y, 0.5, opacity=0.5),
        ground(y + 30, h, "e9d9f6>cdb4e6", 0),
        box(0, y - 4, W, 36, 0, f"{WOOD[0]}>{WOOD[1]}", None),
        path(f"M0 {y - 4}L{W} {y - 4}M0 {y + 32}L{W} {y + 32}", None, WOOD[3], 3),
        put(t.dome(), 280, y - 50, 1.35),
        put(t.bottle(LEAF), 180, y - 38, 0.8),
        put(t.bottle(ROSE), 382, y - 38, 0.8),
        put(t.pot(), 96, y - 36, 0.82),
        put(t.pot(), 466, y - 36, 0.82),
        vines,
    ]


SKIES = {
    "spring": "ffd3a8>ffe9c8",
    "may": "9fdcf6>eefae8",
    "boat": "c8ecd9>f6f8dc",
    "summer": "8fdcf5>e3f8fb",
    "autumn": "ffdfae>fff2d2",
    "halloween": "6d5aa8>b596d6",
    "christmas": "a9cdec>e8f3fb",
    "shop": "ffe3ea>ffd3de",
    "daily": "a9dff7>fff6dc",
    "breeding": "f1e8fb>e0d0f4",
}
LEVELS = {"shop": 0.8, "breeding": 0.76}  # of what stands on a shelf


def draw():
    for name, sky in SKIES.items():
        for piece, h, level in (("view", LOW, 0.56), ("view_tall", TALL, 0.42)):
            scene = globals()[name](h, round(h * LEVELS.get(name, level) if h == LOW else h * level))
            drawing = [box(0, 0, W, h, 26, sky), scene, box(2, 2, W - 4, h - 4, 25, None, "{leafDeep}", 4)]
            template(f"mood/{piece}_{name}", W, h, drawing)
    for piece, h in (("view", LOW), ("view_tall", TALL)):
        template(f"mood/{piece}", W, h, Raw("{include:res/art/mood/%s_{mood}.svg}" % piece))
        template(f"mood/{piece}_open", W, h, Raw("{include:res/art/mood/%s_{mood}.svg middle=}" % piece))
        save(f"pic/ui/{piece}_open.png", W, h, Raw("{include:res/pic/ui/%s.png.svg middle=}" % piece))
        save(
            f"pic/ui/{piece}.png",
            W,
            h,
            [
                box(0, 0, W, h, 26, SKIES["may"]),
                may(h, round(h * (0.56 if h == LOW else 0.42))),
                box(2, 2, W - 4, h - 4, 25, None, LEAF[2], 4),
            ],
        )
