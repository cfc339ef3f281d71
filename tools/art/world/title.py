"""Draws the game's name and everything that greets the player: title, splash and loading pictures, plates of the styles."""
import math

import gardens
import scenes
import things as t
import waiting
from ink import *
from sides import wide

PLUM = "9c3558"


def name(text, size, font, gap=0, wave=(0, -7, 3, -5, 4, -3, 5, -6, 0), lean=(-5, 3, -2, 4, -3, 2, -4, 3, 4)):
    """Letters that stand a little uneven, like flowers in a bed; about the origin, standing on it."""
    x, drawn = -width(text, size, font, gap) / 2, []
    for i, character in enumerate(text):
        far = width(character, size, font)
        drawn.append((character, x + far / 2, wave[i % len(wave)] * size / 110, lean[i % len(lean)]))
        x += far + gap
    rim = lambda colour, w: [
        put(letters(c, size, 0, 0, colour, colour, w, font), px, py, turn=turn) for c, px, py, turn in drawn
    ]
    return [
        put(rim("7c2945", size * 0.115), 0, size * 0.05),
        rim(PLUM, size * 0.115),
        rim("ffffff", size * 0.075),
        [
            put(letters(c, size, 0, 0, "ffb0c4>f4708f>dd4a75", None, 0, font), px, py, turn=turn)
            for c, px, py, turn in drawn
        ],
    ]


def logo_en():
    return [
        put(t.leaf(54), -274, 14, turn=-64),
        put(t.leaf(54), 280, 16, turn=62),
        name("Vellumtide", 118, SCRIPT),
        put(t.blossom(26, HONEY, ROSE), -280, 10),
        put(t.daisy(26), 286, 14),
        put(t.blossom(15, LILAC), 254, 34),
    ]


def logo_cn():
    return [
        put(t.leaf(54), -244, 6, turn=-64),
        put(t.leaf(54), 248, 8, turn=62),
        name("绮潮花园", 104, SANS, 6, (0, -10, 4, -6), (-5, 3, -3, 5)),
        put(t.blossom(27, HONEY, ROSE), -250, 2),
        put(t.daisy(27), 254, 4),
        put(t.blossom(15, LILAC), 226, 28),
    ]


def ribbon(text, font, size=25, scale=1.0):
    return put(
        [
            path("M-176 -16L-204 -16L-192 2L-204 20L-160 20M176 -16L204 -16L192 2L204 20L160 20", LEAF[2], LEAF[3], 3),
            box(-166, -24, 332, 40, 12, f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3),
            letters(text, size, 0, size * 0.2, "ffffff", LEAF[3], 2, font),
        ],
        0,
        0,
        scale,
    )


def whole_logo(chinese):
    """Name and ribbon within 600 x 230 about the origin."""
    return [
        put(logo_cn() if chinese else logo_en(), 0, 20),
        put(
            ribbon("Vellumtide", SCRIPT, 36, 1.25) if chinese else ribbon("Grow · Dress · Dream", SCRIPT),
            0,
            86 if chinese else 82,
        ),
    ]


def splash(ground):
    petals = [
        put(t.blossom(r, tone), x, y, turn=x)
        for x, y, r, tone in (
            (90, 420, 40, ROSE),
            (640, 380, 30, HONEY),
            (610, 1100, 46, LILAC),
            (120, 1080, 30, SKY),
            (360, 1230, 24, ROSE),
            (330, 260, 22, SKY),
        )
    ]
    return [box(0, 0, 720, 1500, 0, ground), petals]


def arch():
    """A rose arch, 500 wide and 670 high, about its middle."""
    bow = "M-250 340L-250 0A250 330 0 0 1 250 0L250 340"
    spots = [(side * 250, y) for y in range(320, 0, -36) for side in (-1, 1)]
    spots += [(250 * math.cos(math.radians(a)), -330 * math.sin(math.radians(a))) for a in range(0, 181, 9)]
    tones = (ROSE, HONEY, LILAC, SKY, ROSE)
    leaves = [put(t.leaf(46, LEAF, 0.4), x, y, turn=i * 97 % 360) for i, (x, y) in enumerate(spots)]
    blossoms = [
        put(t.blossom((30, 21, 25)[i % 3], tones[i % 5]), x, y, turn=i * 31)
        for i, (x, y) in enumerate(spots)
        if i % 3 != 1
    ]
    return [path(bow, None, WOOD[3], 20), path(bow, None, WOOD[0], 12), leaves, blossoms]


MOTIFS = {
    "heart": t.heart,
    "star": t.star,
    "blossom": t.blossom,
    "daisy": t.daisy,
    "note": t.note,
    "gem": t.gem,
    "trophy": t.trophy,
    "leaf": lambda: put(t.leaf(80), 0, 40),
    "candy": t.candy,
    "balloons": t.balloons,
    "book": t.book,
    "wand": t.wand,
    "cat": t.cat,
}


def themes():
    """A plate for the name of each style, with the style's sign at its left. Words: a (colour), motif."""
    sign = put(Raw("{include:res/art/motif/{motif}.svg}"), 26, 27, 0.42, turn=-8)
    template(
        "theme",
        150,
        54,
        [box(2, 2, 146, 50, 25, "{a+60}>{a+10}", "{a-30}", 3), box(14, 7, 122, 10, 5, "ffffff.35"), sign],
    )
    for key, draw in MOTIFS.items():
        template(f"motif/{key}", 100, 100, draw(), (-50, -50, 100, 100))


def draw():
    for file, chinese in (
        ("gp_en", False),
        ("gp_cn", True),
        ("drelk_qv", True),
        ("drelk_zk", True),
        ("drelk_jr", True),
    ):
        save(f"pic/common/gamelogo/tag_gameLogo_{file}.png", 330, 125, whole_logo(chinese), (-330, -125, 660, 250))

    # One picture, so that nothing of it comes before the rest; a wide screen goes on with the place alone.
    def greeting(name, place, beside, things):
        wide(f"pic/{name}.jpg", 720, 1500, [place, things], beside)

    for number, picture in waiting.pictures().items():
        greeting(f"load/bg_load_{number:02d}", *picture)
    for file, ground in (("qv", "fff3f5>ffd9e2"), ("zk", "f6fbe6>d9f0b0"), ("jr", "f2fbff>cfeafa")):
        for number, chinese in ((1, True), (2, False)):
            greeting(
                f"shap/ShapImage_{file}_{number}",
                splash(ground),
                splash(ground),
                [circle(360, 750, 300, "ffffff.85*ffffff.4*ffffff.0"), put(whole_logo(chinese), 360, 740, 1.05)],
            )
    themes()

    # the title: a still ground, and the pieces that res/spine/home moves
    home = lambda file, w, h, items: save(f"pic/home/{file}.png", w, h, put(items, w / 2, h / 2))
    near = lambda garden: scenes.seen_through("fffaf0", 0.16, put(garden, -216, 272, 1.6))  # she stands before her door
    wide("pic/home/bg.png", 720, 1500, near(gardens.FIELDS.place()), near(gardens.FIELDS.place_beside()))
    home("name_en", 680, 180, put(logo_en(), 0, 30))
    home("name_cn", 620, 180, put(logo_cn(), 0, 36))
    home("ribbon_en", 430, 70, put(ribbon("Grow · Dress · Dream", SCRIPT), 0, 2))
    home("ribbon_cn", 540, 88, put(ribbon("Vellumtide", SCRIPT, 36, 1.25), 0, 2))
    home("icon", 64, 64, put(t.blossom(28, HONEY, ROSE), 0, 0))  # the logo's flower, for the window
    home("cloud", 170, 90, put(scenes.cloud(), 0, 4))
    home("arch", 620, 760, arch())
    home(
        "grass",
        860,
        190,
        [
            put(t.leaf(h, LEAF, 0.2), x, 100, turn=turn)
            for x, h, turn in (
                (-350, 120, -8),
                (-310, 150, 6),
                (-268, 110, 14),
                (350, 120, 8),
                (306, 156, -6),
                (262, 112, -14),
                (-220, 70, 20),
                (216, 74, -18),
            )
        ],
    )
    for key, thing in {
        "rose": put(t.blossom(44, ROSE)),
        "honey": put(t.blossom(44, HONEY, ROSE)),
        "lilac": put(t.blossom(44, LILAC)),
        "daisy": put(t.daisy(44)),
        "sky": put(t.blossom(44, SKY)),
    }.items():
        home(
            f"flower_{key}",
            110,
            250,
            [
                path("M0 124C-8 70 6 10 0 -70", None, LEAF[3], 11),
                path("M0 124C-8 70 6 10 0 -70", None, LEAF[1], 6),
                put(t.leaf(60, LEAF, 0.3), 0, 70, turn=-50),
                put(t.leaf(56, LEAF, 0.3), 0, 60, turn=50),
                put(thing, 0, -74),
            ],
        )
    wing = path(
        "M0 0C-10 -34 -46 -44 -50 -20C-52 -4 -30 2 0 4C-26 6 -38 22 -28 34C-16 44 -4 22 0 6Z",
        f"{SKY[0]}>{SKY[1]}>{LILAC[1]}",
        SKY[3],
        3,
    )
    save(
        "pic/home/wing.png",
        60,
        84,
        put([wing, circle(-32, -20, 5, "ffffff.85"), circle(-21, 22, 4, "ffffff.85")], 54, 46),
    )
    home(
        "butterfly",
        20,
        60,
        [
            path("M0 -14C-2 -24 -6 -26 -8 -27M0 -14C2 -24 6 -26 8 -27", None, COCOA[3], 2.5),
            oval(0, 4, 4.5, 19, COCOA[2], COCOA[3], 2),
        ],
    )
    home("petal", 30, 30, path("M0 -12C-14 -8 -10 10 0 12C10 10 14 -8 0 -12Z", f"{ROSE[0]}>{ROSE[1]}", ROSE[2], 2))
    play = [poly([(-24, -34), (38, 0), (-24, 34)], 12, "ffffff", ROSE[3], 5)]
    home(
        "start",
        330,
        130,
        [
            box(-156, -50, 312, 108, 54, ROSE[3]),
            box(-156, -58, 312, 106, 53, f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 4),
            box(-146, -49, 292, 88, 44, None, "ffffff.85", 4),
            box(-118, -46, 236, 30, 15, "ffffff.55>ffffff.05"),
            put(play, 0, -5, 0.95),
            put(t.leaf(30), -84, 10, turn=-40),
            put(t.blossom(21, HONEY, ROSE), -92, -5),
            put(t.leaf(30), 84, 10, turn=40),
            put(t.blossom(21, HONEY, ROSE), 92, -5),
        ],
    )
    save("pic/home/shine.png", 60, 60, poly(star_points(4, 28, 7), 4, "ffffff"), (-30, -30, 60, 60))
