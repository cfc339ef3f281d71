"""Draws the interface kit, res/pic/ui. What is there and how it is used: res/art/STYLE.md."""
import things as t
from ink import *


def ui(name, w, h, *items):
    save(f"pic/ui/{name}.png", w, h, items)


def soft(x, y, w, h, r, colour="5d372b", strength=0.07, steps=3):
    """A shadow of a few faint layers."""
    return [
        box(
            x + i * 1.5 - 3,
            y + i * 1.5 - 1,
            w + 6 - i * 3,
            h + 6 - i * 3,
            r + 3 - i,
            f"{colour}.{int(strength * 100):02d}",
        )
        for i in range(steps)
    ]


def panels():
    corner = lambda x, flip: put(
        [put(t.leaf(30), 0, 0, turn=-72), put(t.leaf(24), 2, 2, turn=-20), put(t.blossom(12, ROSE), 0, 0)],
        x,
        171,
        flip=flip,
    )
    ui(
        "panel",
        200,
        200,
        *soft(7, 10, 186, 184, 38),
        box(7, 10, 186, 182, 38, LEAF[3]),
        box(7, 6, 186, 182, 38, f"{LEAF[0]}>{LEAF[1]}", LEAF[3], 3),
        box(17, 16, 166, 162, 29, "fffaf0>fff3de", LEAF[2], 2.5),
        box(22.5, 21.5, 155, 151, 24, None, "f3d9b0", 2),
        corner(27, True),
        corner(173, False),
    )
    ui("corner", 54, 54, put(corner(0, False), 27, -144))
    ui(
        "decor",
        230,
        150,
        put(t.daisy(30), 44, 104, turn=-14),
        put(t.blossom(30, LILAC), 188, 108),
        put(t.basket(), 116, 82, 1.35),
    )
    ui(
        "panel_inner",
        80,
        80,
        box(2, 2, 76, 76, 20, "f1d3a6"),
        box(2, 5, 76, 73, 19, "faE5c4>fdeed6"),
        box(2, 2, 76, 76, 20, None, "e6c08d", 2),
    )
    cards = {
        "card": ("fffefb", "fff4e0", "e2b988"),
        "card_grey": (ASH[0], "ddd5cb", ASH[2]),
        "card_green": ("f4fbe3", LEAF[0], LEAF[2]),
        "card_pink": ("fff3f5", ROSE[0], ROSE[1]),
        "card_blue": ("f2fbff", SKY[0], SKY[1]),
        "card_yellow": ("fffbe8", HONEY[0], HONEY[2]),
    }
    for name, (light, deep, line) in cards.items():
        ui(
            name,
            80,
            80,
            box(3, 6, 74, 72, 18, line),
            box(3, 3, 74, 71, 18, f"{light}>{deep}", line, 2.5),
            path("M20 8L60 8", None, "ffffff.8", 3),
        )
    ui(
        "card_on",
        80,
        80,
        box(2, 2, 76, 76, 20, HONEY[3]),
        box(4, 4, 72, 71, 18, HONEY[1], HONEY[2], 3),
        box(8, 8, 64, 63, 14, "fffefb>fff4d6"),
    )
    ui(
        "frame_on",
        80,
        80,
        box(5, 5, 70, 70, 18, None, HONEY[3], 9),
        box(5, 5, 70, 70, 18, None, HONEY[1], 5),
        box(5, 5, 70, 70, 18, None, "ffffff.9", 1.5),
    )
    ui("tip", 64, 64, box(1, 1, 62, 62, 28, "4a2c20.82"), box(3, 3, 58, 58, 26, None, "ffe3bd.45", 2))
    ui(
        "drawer",
        80,
        80,
        box(2, 3, 76, 76, 30, "5d372b.25"),
        box(2, 1, 76, 76, 30, "fffaf0.93>fff1d9.93", "e2b988", 2.5),
    )
    ui(
        "field",
        80,
        56,
        box(2, 2, 76, 52, 20, "e2b988"),
        box(3, 6, 74, 47, 18, "fffefb"),
        box(2, 2, 76, 52, 20, None, "cf9f6b", 2.5),
    )
    ui(
        "bubble",
        140,
        110,
        path(
            "M24 4L116 4C128 4 136 12 136 24L136 62C136 74 128 82 116 82L58 82C50 94 36 102 24 104C30 96 33 90 32 82L24 82C12 82 4 74 4 62L4 24C4 12 12 4 24 4Z",
            "5d372b.18",
        ),
        path(
            "M24 2L116 2C128 2 136 10 136 22L136 60C136 72 128 80 116 80L58 80C50 92 36 100 24 102C30 94 33 88 32 80L24 80C12 80 4 72 4 60L4 22C4 10 12 2 24 2Z",
            "fffefb>fff4e0",
            "c9966b",
            3,
        ),
    )
    ui(
        "bubble_side",
        158,
        124,
        path(
            "M56 4L132 4C144 4 154 14 154 26L154 98C154 110 144 120 132 120L56 120C44 120 34 110 34 98L34 84C22 84 14 80 4 72C18 72 26 68 34 58L34 26C34 14 44 4 56 4Z",
            "5d372b.18",
        ),
        path(
            "M56 2L132 2C144 2 154 12 154 24L154 96C154 108 144 118 132 118L56 118C44 118 34 108 34 96L34 82C22 82 14 78 4 70C18 70 26 66 34 56L34 24C34 12 44 2 56 2Z",
            "fffefb>fff4e0",
            "c9966b",
            3,
        ),
    )
    for name, tone in (("title", ROSE), ("title_green", LEAF), ("title_blue", SKY), ("title_yellow", HONEY)):
        light, main, deep, line = tone
        tail = [path("M70 28L6 28L24 56L6 84L70 84Z", f"{deep}>{line}", line, 3), path("M48 74L78 74L78 88Z", line)]
        ui(
            name,
            400,
            96,
            tail,
            put(tail, 400, 0, flip=True),
            box(46, 10, 308, 66, 14, line),
            box(46, 6, 308, 66, 14, f"{main}>{deep}", line, 3),
            path("M60 14L340 14", None, light + ".8", 4),
            path("M62 64L338 64", None, light + ".55", 2),
            [put(t.blossom(13, ("ffffff", "fff6f8", light, line)), x, 40) for x in (70, 330)],
        )
    for name, fill, line in (
        ("plate", "fff6e2>f9dfb6", "cf9f6b"),
        ("plate_dark", "6b4232.72>4a2c20.72", "ffe3bd.5"),
        ("plate_white", "ffffff>fff6e8", "e6c9a0"),
        ("plate_green", "d9f0b0>9bd06a", "6aae45"),
    ):
        ui(name, 160, 44, box(2, 2, 156, 40, 20, fill, line, 2.5))
    ui("line", 200, 8, path("M8 4L70 4M130 4L192 4", None, "e6c08d", 3), path("M70 4L130 4", None, "e6c08d", 3))


def pill(w, h, tone):
    light, main, deep, line = tone
    r = h / 2 - 4
    return [
        box(2, 5, w - 4, h - 6, r + 1, line),
        box(3.5, 3, w - 7, h - 11, r, f"{main}>{deep}", line, 2.5),
        box(r * 0.55, 6.5, w - r * 1.1, h * 0.27, h * 0.135, "ffffff.6>ffffff.08"),
        path(f"M{r * .9:.0f} {h - 14}L{w - r * .9:.0f} {h - 14}", None, light + ".35", 2.5),
    ]


def rounded(size, tone, sign=()):
    _, main, deep, line = tone
    c, r = size / 2, size / 2 - 4
    return [
        circle(c, c + 2.5, r + 1.5, line),
        circle(c, c - 0.5, r, "ffffff", line, 2),
        circle(c, c - 0.5, r * 0.86, f"{main}>{deep}"),
        oval(c, c - r * 0.48, r * 0.55, r * 0.26, "ffffff.55>ffffff.05"),
        put(sign, c, c - 0.5, size / 90),
    ]


def sign(d, tone, w=10):
    return [path(d, None, tone[3], w + 5), path(d, None, "ffffff", w)]


def tabs(draw, frame, accent, paper):
    draw(
        "tab_on",
        150,
        66,
        path("M4 66L4 28C4 13 13 4 28 4L122 4C137 4 146 13 146 28L146 66Z", f"{paper[0]}>{paper[1]}", frame[3], 3),
        path("M26 12L124 12", None, accent[1], 4),
    )
    draw(
        "tab_off",
        150,
        66,
        path("M4 66L4 34C4 19 13 10 28 10L122 10C137 10 146 19 146 34L146 66Z", f"{frame[1]}>{frame[2]}", frame[3], 3),
        path("M26 17L124 17", None, "ffffff.4", 4),
    )


def stages(draw, frame, accent, paper):
    """What boards and suits stand on: a stepping stone, a round stand, a small name ribbon."""
    draw(
        "tile",
        104,
        104,
        box(4, 10, 96, 90, 24, frame[3]),
        box(4, 4, 96, 88, 24, f"{frame[0]}>{frame[1]}", frame[3], 3),
        box(14, 13, 76, 70, 17, f"{paper[0]}>{paper[1]}", frame[2], 2),
        path("M26 9L78 9", None, "ffffff.8", 3),
    )
    draw(
        "stand",
        320,
        96,
        oval(160, 54, 154, 38, accent[3]),
        oval(160, 44, 154, 38, f"{accent[0]}>{accent[1]}", accent[3], 3),
        oval(160, 42, 128, 28, f"{paper[0]}>{paper[1]}", accent[2], 2.5),
        path("M52 60C90 74 230 74 268 60", None, "ffffff.7", 4),
    )
    tail = path("M44 14L4 14L16 30L4 46L44 46Z", f"{accent[2]}>{accent[3]}", accent[3], 2.5)
    draw(
        "ribbon_s",
        220,
        52,
        tail,
        put(tail, 220, 0, flip=True),
        box(26, 7, 168, 36, 9, accent[3]),
        box(26, 4, 168, 36, 9, f"{accent[1]}>{accent[2]}", accent[3], 2.5),
        path("M36 9L184 9", None, accent[0] + ".7", 2.5),
    )


def card_back(draw, accent, crest):
    lattice = "".join(
        f"M{20 + dx} {22 + dy}L{56 + dx} {58 + dy}M{56 + dx} {22 + dy}L{20 + dx} {58 + dy}"
        for dx in (0, 36, 72)
        for dy in (0, 36, 72, 108)
    )
    draw(
        "card_back",
        150,
        190,
        box(4, 8, 142, 178, 20, accent[3]),
        box(4, 4, 142, 178, 20, "ffffff", accent[3], 3),
        box(14, 14, 122, 158, 13, f"{accent[1]}>{accent[2]}", accent[3], 2),
        path(lattice, None, "ffffff.28", 4),
        circle(75, 93, 38, "fffdf6", accent[3], 3),
        crest,
    )


def buttons():
    for colour, tone in MATERIALS.items():
        ui(f"btn_{colour}", 200, 76, pill(200, 76, tone))
        ui(f"btn_s_{colour}", 131, 54, pill(131, 54, tone))
        ui(f"btn_l_{colour}", 270, 92, pill(270, 92, tone))
        ui(f"round_{colour}", 84, 84, rounded(84, tone))
    ui("btn_close", 68, 68, rounded(68, ROSE, sign("M-15 -15L15 15M15 -15L-15 15", ROSE)))
    for name, turn in (("left", 0), ("right", 180), ("up", 90), ("down", 270)):
        ui(f"btn_{name}", 68, 68, rounded(68, HONEY, put(sign("M7 -18L-11 0L7 18", HONEY), turn=turn)))
    ui("btn_back", 68, 68, rounded(68, SKY, sign("M-4 -18L-18 -5L-4 8M-17 -5L6 -5C22 -5 22 18 6 18L-4 18", SKY, 8)))
    ui("btn_plus", 44, 44, rounded(44, LEAF, sign("M0 -18L0 18M-18 0L18 0", LEAF, 12)))
    ui("btn_minus", 44, 44, rounded(44, HONEY, sign("M-18 0L18 0", HONEY, 12)))
    ui("btn_info", 56, 56, rounded(56, SKY, [*sign("M0 -4L0 19", SKY, 10), *sign("M0 -21L0 -20", SKY, 11)]))
    ui("btn_help", 56, 56, rounded(56, LILAC, t.mark("?", 58, LILAC)))
    tabs(ui, LEAF, ROSE, ("fffaf0", "fff3de"))
    stages(ui, LEAF, ROSE, ("fffaf0", "fff3de"))
    card_back(ui, ROSE, put(t.blossom(25), 75, 93))
    for name, tone, x in (("on", LEAF, 78), ("off", ASH, 26)):
        ui(
            f"switch_{name}",
            104,
            52,
            box(2, 3, 100, 48, 24, tone[3]),
            box(4, 6, 96, 43, 21, f"{tone[2]}>{tone[1]}"),
            circle(x, 26, 21, tone[3]),
            circle(x, 24, 20, "ffffff>ffeeda", tone[3], 2),
        )


def bars():
    ui("bar_bg", 240, 28, box(1, 1, 238, 26, 13, "b98a6d"), box(3, 4, 234, 22, 11, "e7c9a4>f3dfc2"))
    for colour in ("green", "pink", "yellow", "blue"):
        _, main, deep, line = MATERIALS[colour]
        ui(
            f"bar_{colour}",
            240,
            28,
            box(4, 4, 232, 20, 10, f"{main}>{deep}", line, 1.5),
            box(11, 6.5, 218, 6, 3, "ffffff.5"),
        )


def badges():
    ui(
        "dot",
        28,
        28,
        circle(14, 15, 12, "a82f42"),
        circle(14, 13.5, 12, "ff8a8f>ee4a55", "ffffff", 2.5),
        oval(11, 9, 4, 2.5, "ffffff.8"),
    )
    words = {
        "new": ("NEW", "新", ROSE),
        "sale": ("SALE", "特惠", ("ff9a8f", "f8736b", "e04a4f", "a82f42")),
        "free": ("FREE", "免费", LEAF),
        "hot": ("HOT", "热卖", ("ffc58a", "ffa04f", "ee7a2c", "a84c12")),
    }
    for name, (english, chinese, tone) in words.items():
        for tongue, text in (("en", english), ("cn", chinese)):
            ui(
                f"{name}_{tongue}",
                76,
                40,
                path(
                    "M10 4L66 4C72 4 74 10 72 14L69 19L72 24C74 30 72 34 66 34L10 34C4 34 2 30 4 24L7 19L4 14C2 10 4 4 10 4Z",
                    f"{tone[1]}>{tone[2]}",
                    "ffffff",
                    4,
                ),
                path(
                    "M10 4L66 4C72 4 74 10 72 14L69 19L72 24C74 30 72 34 66 34L10 34C4 34 2 30 4 24L7 19L4 14C2 10 4 4 10 4Z",
                    None,
                    tone[3],
                    1.5,
                ),
                letters(text, 21 if tongue == "cn" else 19, 38, 27 if tongue == "cn" else 26, "ffffff", tone[3], 1.6),
            )


SIGNS = {
    "coin": t.coin(),
    "gem": t.gem(),
    "exp": [*t.star(45, LILAC), *letters("EXP", 25, 0, 12, "ffffff", LILAC[3], 3)],
    "ticket": t.ticket(),
    "candy": t.candy(),
    "star": t.star(),
    "star_off": t.star(42, ASH),
    "heart": t.heart(36),
    "lock": t.lock(),
    "check": t.check(),
    "cross": t.cross(),
    "video": t.video(),
    "clock": t.clock(),
    "arrow": t.arrow(),
    "question": t.question(),
}
ICONS = {
    "shop": t.stall(),
    "task": t.clipboard(),
    "sign": t.calendar(),
    "wheel": t.wheel(),
    "arena": t.trophy(),
    "online": t.online(),
    "set": t.gear(),
    "collect": t.book(),
    "achieve": t.medal(),
    "camera": t.camera(),
    "dress": t.dress(),
    "garden": t.pot(),
    "seed": t.bag(),
    "potion": t.bottle(),
    "event": t.balloons(),
    "pet": t.cat(),
    "scene": t.framed(),
    "capsule": t.gachapon(),
    "game": t.gamepad(),
    "breed": t.dome(),
    "fuse": t.fuse(),
    "pass": t.season(),
    "video": t.video(),
    "blindbox": t.mystery(),
    "suitshop": t.shopper(),
    "newcomer": t.beginner(),
    "benefit": t.envelope(),
    "menu": t.tools(),
    "business": t.basket(),
    "surprise": t.wand(),
    "share": t.share(),
    "music": t.note(),
    "sound": t.speaker(),
    "free": t.freebie(),
    "home": t.house(),
    "tree": t.fir(),
}


def icons():
    for name, items in SIGNS.items():
        ui(name, 48, 48, put(items, 24, 24, 0.5))
    for name, items in ICONS.items():
        ui(f"icon_{name}", 92, 92, put(sticker(items, 5.5), 46, 44, 0.79))
    ui("potion_weed", 110, 110, put(t.bottle(LEAF, put(t.weed(), 0, 20, 0.42)), 55, 55, 1.12))
    ui("potion_bug", 110, 110, put(t.bottle(LILAC, put(t.bug(ROSE), 0, 18, 0.45)), 55, 55, 1.12))
    petals = [
        put(oval(0, -38, 11, 20, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 2.5), turn=45 * i, opacity=0.2 + 0.1 * i)
        for i in range(8)
    ]
    ui("wait", 130, 130, put([petals, circle(0, 0, 13, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 2.5)], 65, 65))
    ui("shovel", 110, 110, put(t.spade(), 55, 55, 1.12))
    ui("hand", 90, 100, put(t.pointer(), 18, 14, 0.95))


def rewards():
    heap = lambda thing, places, scale: [put(thing, x, y, scale, turn=turn) for x, y, turn in places]
    few, some, many = (
        [(-18, 10, -8), (18, 8, 10), (0, -12, 0)],
        [(-26, 18, -12), (26, 18, 12), (0, 20, 0), (-14, -4, -8), (14, -4, 8), (0, -24, 0)],
        [
            (-34, 22, -10),
            (34, 22, 10),
            (-12, 26, 0),
            (12, 26, 4),
            (-24, 4, -12),
            (24, 4, 12),
            (0, 8, 0),
            (-13, -14, -8),
            (13, -14, 8),
            (0, -32, 0),
        ],
    )
    for i, places in enumerate((few, some, many), 1):
        size = (0.72, 0.6, 0.52)[i - 1]
        ui(f"coins_{i}", 120, 120, put(heap(t.coin(), places, size), 60, 60, 1.02))
        ui(f"gems_{i}", 120, 120, put(heap(t.gem(), places, size), 60, 60, 1))
    ui("chest", 120, 120, put(t.chest(), 60, 62, 1.2))
    ui("giftbox", 120, 120, put(t.giftbox(), 60, 62, 1.22))
    rays = [
        put(path("M0 0L-22 -216L22 -216Z" if i % 2 else "M0 0L-13 -190L13 -190Z", "fff3c4.0>ffeeb0.5"), turn=22.5 * i)
        for i in range(16)
    ]
    ui(
        "glow",
        440,
        440,
        put(
            [circle(0, 0, 215, "fff6cf.75*ffedae.3*ffedae.0"), rays, circle(0, 0, 120, "ffffff.85*fff3c4.4*fff3c4.0")],
            220,
            220,
        ),
    )
    ui("halo", 300, 300, circle(150, 150, 148, "ffffff.9*fff0c0.5*fff0c0.0"))


def plots():
    """What hangs over a plot and lies on it."""
    for name, thing, tone in (
        ("water", put(t.watering(), 1, 0, 0.56), SKY),
        ("coin", put(t.coin(), 0, 0, 0.6), HONEY),
        ("ripe", put(t.wand(), 0, 0, 0.6), ROSE),
        ("grow", put(t.clock(), 0, 0, 0.62), LEAF),
    ):
        ui(
            f"pop_{name}",
            76,
            88,
            path("M38 84C30 76 28 72 24 69A34 33 0 1 1 52 69C48 72 46 76 38 84Z", "fffefb>fff1d9", tone[3], 3.5),
            circle(38, 36, 27, tone[0]),
            put(thing, 38, 36),
        )


def sparks():
    """Pictures of the particles below res/pic/plist."""
    dust = lambda name, size, *items: save(
        f"pic/plist/{name}.png", size, size, items, (-size / 2, -size / 2, size, size)
    )
    dust("flake", 24, circle(0, 0, 11, "a9cbe8.55*a9cbe8.0"), circle(0, 0, 8, "ffffff", "b9d6ec", 1.5))
    dust("light", 48, circle(0, 0, 23, "fffbe0.9*fff0a8.45*fff0a8.0"))
    dust("twinkle", 32, poly(star_points(4, 15, 4.5), 2, "ffffff"), circle(0, 0, 7, "fff6c0.9*fff6c0.0"))
    dust("bubble", 28, circle(0, 0, 12, "ffffff.25", "ffffff.9", 2), oval(-4, -5, 3.5, 2.2, "ffffff.9"))
    dust(
        "plum",
        26,
        put(path("M0 12C-13 4 -11 -10 -3 -11L0 -7L3 -11C11 -10 13 4 0 12Z", "ffe3e6>ff9fae", "ee6a80", 1.5), 0, 0),
    )
    dust("bamboo", 30, put(t.leaf(26, LEAF, 0.26), 0, 13))
    dust("star", 28, put(t.star(13), 0, 0))


def draw():
    for step in (panels, buttons, bars, badges, icons, rewards, plots, sparks):
        step()
