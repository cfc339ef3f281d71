"""Draws the pieces that the skeletons below res/spine move (the girl and the pets have makers of their own)."""
import festive as f
import things as t
from ink import *

MACHINE = ROSE


def anim(name, w, h, *items):
    """Drawn about its middle."""
    save(f"pic/anim/{name}.png", w, h, items, (-w / 2, -h / 2, w, h))


def small():
    for name, thing in {
        "rose": t.blossom(20, ROSE),
        "honey": t.blossom(20, HONEY, ROSE),
        "lilac": t.blossom(20, LILAC),
        "daisy": t.daisy(20),
        "leaf": put(t.leaf(40), 0, 20),
        "star": t.star(20),
        "heart": t.heart(17),
    }.items():
        anim(name, 48, 48, thing)
    anim("puff", 48, 48, circle(0, 0, 22, "ffffff.95*e6f7d8.7*d9f0b0.0"))
    anim("drop", 24, 30, path("M0 -12C-10 2 -8 11 0 11C8 11 10 2 0 -12Z", f"{SKY[0]}>{SKY[1]}", SKY[3], 2))


def pests():
    green = ("e2f3a4", "b4d95e", "8db53c", "5d7f22")
    anim(
        "worm_body",
        40,
        40,
        circle(0, 0, 16, f"{green[0]}*{green[1]}*{green[2]}", green[3], 2.6),
        circle(0, 4, 4, green[2] + ".6"),
    )
    anim(
        "worm_head",
        56,
        64,
        path("M-8 -10C-12 -22 -16 -24 -18 -25M8 -10C12 -22 16 -24 18 -25", None, green[3], 3),
        circle(-19, -26, 3.5, ROSE[2]),
        circle(19, -26, 3.5, ROSE[2]),
        circle(0, 6, 21, f"{green[0]}*{green[1]}*{green[2]}", green[3], 2.8),
        oval(-7, 3, 4.5, 6, "ffffff", green[3], 1.6),
        oval(8, 3, 4.5, 6, "ffffff", green[3], 1.6),
        circle(-6, 4, 2.4, COCOA[3]),
        circle(9, 4, 2.4, COCOA[3]),
        path("M-5 15C-1 19 4 19 8 15", None, green[3], 2.6),
        oval(-14, 11, 4, 2.6, ROSE[1] + ".8"),
        oval(15, 11, 4, 2.6, ROSE[1] + ".8"),
    )
    can = lambda tone, sign: [
        path("M-6 -34L-6 -46L14 -46", None, ASH[3], 9),
        path("M-6 -34L-6 -46L14 -46", None, ASH[0], 4),
        box(-14, -38, 20, 14, 4, ASH[1], ASH[3], 2.6),
        box(-24, -26, 42, 70, 12, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3]),
        circle(-3, 10, 15, "fffdf6", tone[3], 2.2),
        put(sign, -3, 10, 0.3),
        path("M-17 -16L-17 30", None, "ffffff.6", 4),
    ]
    anim("spray_weed", 80, 104, can(LEAF, t.weed()))
    anim("spray_bug", 80, 104, can(LILAC, t.bug(ROSE)))


def indoors():
    anim(
        "lamp",
        130,
        190,
        path("M0 -92L0 -30", None, COCOA[1], 5),
        path("M-50 34C-50 -20 -24 -34 0 -34C24 -34 50 -20 50 34Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3),
        circle(0, 40, 13, "fffbe0", HONEY[3], 2.5),
        box(-56, 28, 112, 12, 6, HONEY[2], HONEY[3], 2.5),
        [put(t.blossom(9, ROSE, line=False), x, 12) for x in (-26, 0, 26)],
    )
    anim("cord", 10, 500, path("M0 -250L0 250", None, COCOA[1], 5))
    anim("lamp_light", 260, 240, path("M-50 -116L50 -116L126 116L-126 116Z", "fff3b8.17>fff3b8.0"))
    anim(
        "cat_body",
        130,
        110,
        path("M-50 50C-54 -10 -20 -40 10 -34C44 -28 56 10 50 50Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.2),
        path("M-20 50C-20 30 0 30 0 50M8 50C8 30 28 30 28 50", "fffdf6", HONEY[3], 2.6),
        path("M18 -30L14 -14M32 -22L26 -8", None, HONEY[2], 6),
    )
    anim("cat_head", 100, 100, t.cat())
    anim(
        "cat_tail",
        60,
        90,
        path("M-10 40C20 30 24 0 8 -16C0 -26 6 -34 14 -32", None, HONEY[3], 19),
        path("M-10 40C20 30 24 0 8 -16C0 -26 6 -34 14 -32", None, HONEY[1], 13),
    )
    anim(
        "bird",
        70,
        50,
        path(
            "M-24 4C-20 -10 4 -12 12 -2C18 -6 22 -4 24 0L30 2L24 5C20 16 -14 18 -24 4Z",
            f"{SKY[0]}>{SKY[1]}",
            SKY[3],
            2.6,
        ),
        circle(17, 0, 2, COCOA[3]),
        path("M-24 4L-34 -2L-32 10Z", SKY[1], SKY[3], 2.4),
    )
    anim("bird_wing", 40, 40, path("M-10 10C-16 -8 4 -18 10 -16C14 -4 8 10 -10 10Z", f"{SKY[1]}>{SKY[2]}", SKY[3], 2.4))


def boxes():
    anim(
        "gift_base",
        220,
        160,
        box(-86, -62, 172, 130, 14, f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 5),
        box(-20, -62, 40, 130, 0, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 4),
        [
            put(t.blossom(13, ("ffffff", "fff3f5", ROSE[0], ROSE[1]), line=False), x, y)
            for x, y in ((-56, -20), (54, -26), (-48, 36), (58, 34))
        ],
    )
    anim(
        "gift_lid",
        240,
        150,
        box(-102, 18, 204, 46, 14, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 5),
        box(-22, 18, 44, 46, 2, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 4),
        path(
            "M0 16C-30 -56 -92 -44 -82 -6C-74 18 -30 20 0 16C30 20 74 18 82 -6C92 -44 30 -56 0 16Z",
            f"{HONEY[0]}>{HONEY[2]}",
            HONEY[3],
            5,
        ),
        circle(0, 10, 17, HONEY[1], HONEY[3], 4),
    )
    for tongue, text in (("en", "Open me!"), ("cn", "打开看看")):
        anim(
            f"open_{tongue}",
            220,
            70,
            box(-96, -26, 192, 50, 25, "fffdf6", ROSE[2], 4),
            poly([(-12, 20), (12, 20), (0, 33)], 2, "fffdf6", ROSE[2], 3),
            box(-14, 10, 28, 12, 0, "fffdf6"),
            letters(text, 28, 0, 9, ROSE[3]),
        )
    cube = lambda tone: [
        box(-70, -56, 140, 120, 16, f"{tone[1]}>{tone[2]}", tone[3], 5),
        put(t.mark("?", 92, tone), 0, 4),
        path("M-56 -40L-56 40", None, "ffffff.4", 6),
    ]
    anim("blind_base", 160, 150, cube(LILAC))
    anim("blind_lid", 180, 80, box(-82, -18, 164, 40, 14, f"{LILAC[0]}>{LILAC[1]}", LILAC[3], 5), put(t.star(22), 0, 2))


def machine():
    anim(
        "gacha_body",
        340,
        470,
        path("M-112 60L112 60L138 216L-138 216Z", f"{MACHINE[1]}>{MACHINE[2]}", MACHINE[3], 6),
        box(-150, 196, 300, 32, 14, f"{HONEY[1]}>{HONEY[2]}", HONEY[3], 5),
        circle(0, -70, 140, "ffffff.85>d8f0fb.95", SKY[3], 6),
        box(-128, 40, 256, 34, 16, f"{HONEY[0]}>{HONEY[2]}", HONEY[3], 5),
        box(24, 112, 84, 70, 16, COCOA[2], MACHINE[3], 5),
        put(t.blossom(22, HONEY, ROSE), 0, -212),
    )
    anim("gacha_glass", 300, 300, path("M-104 -40C-92 -80 -66 -104 -34 -112M-110 -16L-111 -8", None, "ffffff.9", 12))
    anim(
        "gacha_knob",
        90,
        90,
        circle(0, 0, 36, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 5),
        box(-9, -28, 18, 56, 9, "fffdf6", HONEY[3], 4),
    )
    for name, tone in (("rose", ROSE), ("sky", SKY), ("honey", HONEY), ("leaf", LEAF), ("lilac", LILAC)):
        anim(f"ball_{name}", 80, 80, put(t.capsule(tone), 0, 0, 0.95))


PIPS = {
    1: [(0, 0)],
    2: [(-1, -1), (1, 1)],
    3: [(-1, -1), (0, 0), (1, 1)],
    4: [(-1, -1), (1, -1), (-1, 1), (1, 1)],
    5: [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
    6: [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
}


def dice():
    for n, places in PIPS.items():
        anim(
            f"die_{n}",
            170,
            170,
            box(-72, -66, 144, 144, 34, PAPER[3]),
            box(-72, -72, 144, 144, 34, "ffffff>fff1d9", PAPER[3], 5),
            [
                circle(
                    x * 36,
                    y * 36,
                    24 if n == 1 else 14,
                    f"{ROSE[1]}>{ROSE[2]}" if n in (1, 4) else f"{SKY[1]}>{SKY[2]}",
                    (ROSE if n in (1, 4) else SKY)[3],
                    3,
                )
                for x, y in places
            ],
        )
    shadow = oval(0, 0, 70, 14, "5d372b.25")
    anim("shadow", 150, 34, shadow)


def flowers():
    anim(
        "snap_stem",
        120,
        330,
        path("M0 160C-40 90 40 20 0 -150", None, LEAF[3], 32),
        path("M0 160C-40 90 40 20 0 -150", None, LEAF[1], 22),
        [
            path(f"M{x} {y}l{dx} -8l-2 14Z", LEAF[2], LEAF[3], 2)
            for x, y, dx in ((-20, 90, -16), (18, 30, 16), (8, -60, 16))
        ],
    )
    anim("snap_leaf", 220, 120, put(t.leaf(190, LEAF, 0.3), -95, 20, turn=80))
    anim("snap_petals", 256, 256, f.snapper_petals())
    anim("snap_throat", 200, 130, f.throat())
    anim("snap_top", 210, 120, put(f.jaw(), 0, 24))
    anim("snap_low", 210, 120, put(f.jaw(False), 0, -24))
    anim("snap_eyes", 120, 70, f.grumpy_eyes())
    petal = [
        path("M0 0C-50 -40 -44 -120 0 -140C44 -120 50 -40 0 0Z", f"{ROSE[0]}>{ROSE[1]}>{LILAC[1]}", ROSE[3], 4),
        path("M0 -20L0 -104", None, "ffffff.6", 4),
    ]
    anim("wish_petal", 110, 160, put(petal, 0, 72))
    anim(
        "wish_heart",
        130,
        130,
        circle(0, 0, 52, f"{HONEY[0]}*{HONEY[1]}*{HONEY[2]}", HONEY[3], 5),
        circle(-16, -4, 6, COCOA[3]),
        circle(16, -4, 6, COCOA[3]),
        path("M-11 14C-5 22 5 22 11 14", None, COCOA[3], 5),
        oval(-30, 10, 8, 5, ROSE[1] + ".8"),
        oval(30, 10, 8, 5, ROSE[1] + ".8"),
    )
    anim(
        "wish_stem",
        240,
        260,
        path("M0 -120C12 -40 -12 40 0 124", None, LEAF[3], 24),
        path("M0 -120C12 -40 -12 40 0 124", None, LEAF[1], 15),
        put(t.leaf(110), 0, 90, turn=-56),
        put(t.leaf(110), 0, 90, turn=56),
    )
    bat = path(
        "M0 -8C-6 -16 -8 -12 -9 -6C-18 -18 -34 -18 -44 -8C-34 -8 -30 0 -28 8C-20 2 -14 6 -10 12C-6 8 -2 10 0 14C2 10 6 8 10 12C14 6 20 2 28 8C30 0 34 -8 44 -8C34 -18 18 -18 9 -6C8 -12 6 -16 0 -8Z",
        "7d64a8",
        "4a3a80",
        3,
    )
    anim("bat", 100, 50, bat, circle(-4, -2, 2, "ffe27a"), circle(4, -2, 2, "ffe27a"))


def draw():
    for step in (small, pests, indoors, boxes, machine, dice, flowers):
        step()
