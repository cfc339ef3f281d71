"""Draws the pictures that the game's code and tables ask for by name: grades, titles, packs, tasks, events."""
import json

import festive as f
import make as tables
import things as t
from festive import RED
from ink import *
from lists import wrong
from moods import MOODS

GRADES = {
    "c": ("C", LEAF),
    "b": ("B", SKY),
    "a": ("A", LILAC),
    "s": ("S", HONEY),
    "ss": ("SS", ROSE),
    "sp": ("SP", ("ffd2c4", "ff9a84", "ee6350", "a83a30")),
}
WHITE = ("ffffff", "fffdf6", "ffeedd", "c9966b")
TONGUES = (("", 0), ("cn/", 1))


def pic(name, w, h, *items):
    save(f"pic/{name}.png", w, h, items)


def mid(items, w, h, scale=1.0, dy=0):
    return put(items, w / 2, h / 2 + dy, scale)


def lit(text, size, x, y, tone, w=3, font=SANS):
    """White letters with a line in the colour of their ground."""
    return letters(text, size, x, y, "ffffff", tone[3], w, font)


def word_art(text, size, w, h, tone):
    size = min(size, w / (width(text, 1) + 0.4))  # with its rim
    return [
        letters(text, size, w / 2, h / 2 + size * 0.37, tone[3], tone[3], size * 0.2),
        letters(text, size, w / 2, h / 2 + size * 0.34, "ffffff", "ffffff", size * 0.1),
        letters(text, size, w / 2, h / 2 + size * 0.34, f"{tone[1]}>{tone[2]}"),
    ]


def token(tone, thing, size=0.62):
    """A round badge with something on it."""
    return [
        circle(0, 3, 43, tone[3]),
        circle(0, 0, 42, f"{tone[0]}>{tone[1]}", tone[3], 3),
        circle(0, 0, 35, "fffdf6.75"),
        put(thing, 0, 0, size),
    ]


def common():
    pic("common/tag_jb", 64, 64, mid(t.coin(), 64, 64, 0.72, -1))
    pic("common/tag_zsh", 64, 64, mid(t.gem(), 64, 64, 0.7))
    for folder, i in TONGUES:
        pic(
            f"common/{folder}tag_exp",
            64,
            64,
            mid([*t.star(46, LILAC), *lit(("EXP", "经验")[i], 24, 0, 12, LILAC)], 64, 64, 0.66, 2),
        )
        pic(
            f"common/{folder}tag_removeAd",
            130,
            130,
            mid(
                [
                    put(t.video(), 0, -6, 1.05),
                    circle(0, -6, 52, None, RED[3], 12),
                    circle(0, -6, 52, None, RED[1], 7),
                    path("M-36 -42L36 30", None, RED[3], 12),
                    path("M-36 -42L36 30", None, RED[1], 7),
                    box(-50, 34, 100, 28, 14, RED[2], "ffffff", 3),
                    lit(("NO ADS", "没广告")[i], 18, 0, 54, RED, 1),
                ],
                130,
                130,
                0.9,
                2,
            ),
        )
        for n, (names, tone) in enumerate(
            ((("Little Gardener", "小园丁"), LEAF), (("Flower Stylist", "花艺师"), SKY), (("Garden Queen", "花园女王"), ROSE)), 1
        ):
            pic(
                f"common/{folder}tag_chenghao_{n}",
                190,
                54,
                path("M22 6L168 6L184 27L168 48L22 48L6 27Z", f"{tone[1]}>{tone[2]}", tone[3], 3),
                path("M28 13L162 13", None, "ffffff.5", 4),
                put((t.leaf(24), t.blossom(12, WHITE), t.star(13))[n - 1], 28, 38 if n == 1 else 27, 0.95),
                lit(names[i], 17 if i == 0 else 24, 102, 33 if i == 0 else 36, tone, 1.8),
            )
    for key, (sign, tone) in GRADES.items():
        shield = [
            path(
                "M0 -26L26 -18L26 6C26 20 12 27 0 31C-12 27 -26 20 -26 6L-26 -18Z",
                f"{tone[0]}>{tone[1]}>{tone[2]}",
                tone[3],
                3,
            ),
            path("M-18 -14L0 -20L18 -14", None, "ffffff.6", 3),
        ]
        pic(
            f"common/tag_{key}",
            62,
            66,
            mid(
                [shield, lit(sign, 34 if len(sign) == 1 else 26, 0, 14 if len(sign) == 1 else 11, tone, 2.6)],
                62,
                66,
                1,
                -2,
            ),
        )
        pic(
            f"common/tag_seed_{key}",
            100,
            100,
            mid(
                t.bag(
                    tone,
                    [
                        circle(0, 14, 21, "fffdf6", tone[3], 2.2),
                        lit(sign, 30 if len(sign) == 1 else 23, 0, 25 if len(sign) == 1 else 22, tone, 2.2),
                    ],
                ),
                100,
                100,
                1.02,
            ),
        )
    pic(
        "common/tag_seed_unknow",
        100,
        100,
        mid(t.bag(ASH, [circle(0, 14, 21, "fffdf6", ASH[3], 2.2), put(t.mark("?", 30, ASH), 0, 14)]), 100, 100, 1.02),
    )
    pic(
        "common/tag_dress_rand",
        100,
        100,
        mid(
            [put(t.hanger(), 0, 4, 0.9), put(t.dress(LILAC), 0, 8, 0.95), put(t.mark("?", 34, LILAC), 0, 24)],
            100,
            100,
            0.95,
        ),
    )
    pic("common/tag_suit_rand", 100, 100, mid([t.suit(LILAC), put(t.mark("?", 28, LILAC), 0, 22)], 100, 100, 0.9))
    pic("common/tag_rare_01", 40, 40, mid(t.star(), 40, 40, 0.43))
    pic("common/tag_rare_02", 40, 40, mid(t.star(42, ASH), 40, 40, 0.43))
    pic("common/hand", 90, 100, put(t.pointer(), 18, 14, 0.95))
    pic("common/bg/bg_11", 240, 311, box(0, 0, 240, 311, 24, "ffffff"))  # a mask: it shows a garden down to 850
    for name, text in (("tag_l", "EVENT"), ("tag_l_cn", "活动")):
        pic(
            f"newAdd/{name}",
            74,
            66,
            mid(
                [
                    path(
                        "M0 -26L32 -18L32 6C32 20 14 27 0 31C-14 27 -32 20 -32 6L-32 -18Z",
                        "5d4a9c>a45fb8>f08fa8",
                        "4a3a80",
                        3,
                    ),
                    lit(
                        text,
                        22 if text != "EVENT" else 17,
                        0,
                        11 if text != "EVENT" else 9,
                        ("", "", "", "4a3a80"),
                        2.4,
                    ),
                ],
                74,
                66,
                1,
                -2,
            ),
        )
    for name, text in (("btn_wuyi_duihuanjuan", "Tickets"), ("btn_wuyi_duihuanjuan_cn", "兑换券")):
        pic(
            f"newAdd/wuyi/{name}",
            120,
            110,
            mid([put(sticker(t.ticket()), 0, -12, 1.1), lit(text, 20, 0, 44, COCOA, 2.5)], 120, 110),
        )


def goals():
    for n, (tone, thing) in enumerate(
        (
            (HONEY, t.star()),
            (LEAF, put(t.sprout(60), 0, 26)),
            (ROSE, t.wand()),
            (LILAC, t.dress()),
            (SKY, t.framed()),
            (LEAF, t.clipboard()),
            (LEAF, [put(t.hanger(), 0, 6), lit("C", 40, 0, 34, LEAF, 3)]),
            (SKY, [put(t.hanger(), 0, 6), lit("B", 40, 0, 34, SKY, 3)]),
            (LILAC, [put(t.hanger(), 0, 6), lit("A", 40, 0, 34, LILAC, 3)]),
            (HONEY, [put(t.hanger(), 0, 6), lit("S", 40, 0, 34, HONEY, 3)]),
            (ROSE, t.medal()),
        ),
        1,
    ):
        pic(f"form/achive/icon/type_{n}", 96, 96, mid(token(tone, thing), 96, 96, 1, -1))
    for n, (tone, thing) in {
        1: (ROSE, t.wand()),
        2: (LEAF, t.pot()),
        4: (HONEY, t.wheel()),
        5: (SKY, t.camera()),
        6: (LILAC, t.trophy()),
        7: (SKY, t.video()),
    }.items():
        pic(f"form/renwu/type_{n}", 96, 96, mid(token(tone, thing), 96, 96, 1, -1))
    pic(
        "form/renwu/renwuicon_01",
        96,
        96,
        mid([put(t.coin(), x, y, 0.62) for x, y in ((-17, 12), (17, 12), (0, -14))], 96, 96),
    )
    pic(
        "form/renwu/renwuicon_all",
        96,
        96,
        mid([put(t.gem(), x, y, 0.62) for x, y in ((-17, 12), (17, 12), (0, -14))], 96, 96),
    )
    for n in range(1, 8):
        for folder, i in TONGUES:
            pic(
                f"form/sign/{folder}dayWorld_{n}",
                100,
                36,
                letters((f"Day {n}", "第" + "一二三四五六七"[n - 1] + "天")[i], 23, 50, 27, "7a4b3a"),
            )
    for n, tone in enumerate((LEAF, SKY, LILAC, HONEY), 1):
        pic(
            f"seedFame/SFame_{n}_1",
            120,
            120,
            mid(
                [
                    circle(0, 0, 50, "fffdf6", ASH[1], 10),
                    put(t.blossom(30, tone, HONEY, 4 + n), 0, -4),
                    box(-16, 22, 32, 20, 10, tone[2], "ffffff", 2.5),
                    lit(str(n), 17, 0, 38, tone, 1.2),
                ],
                120,
                120,
            ),
        )
        pic(f"seedFame/SFame_{n}_2", 120, 120, mid(circle(0, 0, 50, None, f"{tone[1]}", 10), 120, 120))


def shop():
    titles = {row["id"]: (row["title_en"], row["title_cn"]) for row in tables.read("rows/libao.txt")}
    pack = {
        1: (ROSE, [("coins", -1), ("gems", 1)]),
        2: (LEAF, [("coins", -1), ("gems", 1)]),
        3: (SKY, [("coins", -1), ("gems", 1)]),
        4: (HONEY, [("coins", -1), ("gems", 1)]),
        5: (LILAC, [("dress", -1), ("gems", 1)]),
        6: (LEAF, [("coins", -1), ("bag", 1)]),
        7: (ROSE, [("dress", -1), ("coins", 1)]),
        8: (LEAF, [("basket", -1), ("bag", 1)]),
        9: (SKY, [("dome", -1), ("ticket", 1)]),
        10: (LILAC, [("dress", -1), ("dome", 1)]),
    }
    heap = lambda thing: [put(thing, x, y, 0.62) for x, y in ((-22, 12), (22, 12), (0, -12))]
    goods = {
        "coins": heap(t.coin()),
        "gems": heap(t.gem()),
        "dress": t.dress(),
        "bag": t.bag(),
        "basket": t.basket(),
        "dome": t.dome(),
        "ticket": t.ticket(),
    }
    for n, (tone, inside) in pack.items():
        names = titles[n]
        heart_of_it = [
            [put(goods[key], 46 * side, -34, 0.86, turn=10 * side) for key, side in inside],
            put(
                [
                    box(-34, -8, 68, 50, 7, f"{tone[1]}>{tone[2]}", tone[3]),
                    box(-8, -8, 16, 50, 0, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 2),
                    box(-40, -20, 80, 18, 7, f"{tone[0]}>{tone[1]}", tone[3]),
                    path(
                        "M0 -4C-20 -26 -40 -14 -28 -2C-20 4 -8 0 0 -4C8 0 20 4 28 -2C40 -14 20 -26 0 -4Z",
                        f"{HONEY[0]}>{HONEY[2]}",
                        HONEY[3],
                    ),
                    circle(0, -4, 7, HONEY[1], HONEY[3]),
                ],
                0,
                32,
                1.15,
            ),
        ]
        pic(f"form/libao/libao_{n}", 190, 170, mid(heart_of_it, 190, 170, 0.95, 2))
        pic(
            f"form/libao/libao_{n}_bg",
            440,
            380,
            mid(
                [
                    circle(0, 10, 168, "fffdf0.95*ffeeb0.6*ffeeb0.0"),
                    put(sticker(heart_of_it, 3), 0, 14, 2),
                    [
                        put(t.star(13), x, y, turn=x)
                        for x, y in ((-170, -110), (176, -90), (-150, 130), (160, 140), (0, -166))
                    ],
                ],
                440,
                380,
            ),
        )
        for folder, i in TONGUES:
            pic(f"form/libao/{folder}libao_{n}_title", 420, 90, word_art(names[i], 50 if i == 0 else 58, 420, 90, tone))
            pic(f"form/shop/{folder}libao_{n}", 260, 60, word_art(names[i], 30 if i == 0 else 36, 260, 60, tone))
    ribbons = (
        ("Try it", "尝鲜", LEAF),
        ("Nice", "实惠", SKY),
        ("Popular", "人气", ROSE),
        ("Value", "超值", HONEY),
        ("Popular", "人气", ROSE),
        ("Value", "超值", HONEY),
        ("Best value", "最划算", RED),
    )
    for n, (english, chinese, tone) in enumerate(ribbons, 1):
        for folder, i in TONGUES:
            text = (english, chinese)[i]
            pic(
                f"form/shop/{folder}shop_zsh_jiaobiao_{n:02d}",
                120,
                44,
                path("M8 4L112 4L104 21L112 38L8 38L16 21Z", f"{tone[1]}>{tone[2]}", tone[3], 2.5),
                path("M20 10L100 10", None, "ffffff.45", 3),
                lit(text, 17 if i == 0 else 22, 60, 27 if i == 0 else 29, tone, 1.6),
            )
    burst = lambda tone: poly(star_points(14, 54, 45), 5, f"{tone[1]}>{tone[2]}", tone[3], 3)
    for folder, i in TONGUES:
        pic(
            f"form/shop/{folder}img_videoSeed",
            110,
            120,
            mid(
                [
                    put(t.bag(), 0, -4, 0.98),
                    put(
                        [
                            box(-46, -16, 92, 32, 8, "fffdf6.95", LEAF[2], 3),
                            letters(("GOT IT", "已领取")[i], 20, 0, 7, LEAF[3]),
                        ],
                        0,
                        14,
                        turn=-10,
                    ),
                ],
                110,
                120,
            ),
        )
        for n, (english, chinese, tone) in enumerate((("SALE", "特惠", RED), ("SUPER", "超值", HONEY)), 1):
            pic(
                f"form/shop/{folder}tag_cuxiao{n}",
                116,
                116,
                mid(
                    [burst(tone), put(lit((english, chinese)[i], 26 if i == 0 else 32, 0, 11, tone, 2.5), turn=-12)],
                    116,
                    116,
                ),
            )
    for n, tone in ((1, ROSE), (2, LEAF)):
        pic(
            f"form/shop/libao_tag_bg_{n:02d}",
            560,
            210,
            box(4, 8, 552, 198, 28, tone[3] + ".35"),
            box(4, 4, 552, 196, 28, f"{tone[0]}>{tone[1]}", tone[2], 3),
            box(14, 14, 532, 176, 20, "fffdf6.72"),
            circle(106, 102, 80, "ffffff.9*ffffff.0"),
            [put(t.blossom(13, tone, line=False), x, y) for x, y in ((534, 26), (514, 20), (26, 182))],
        )
    pic(
        "form/shop/shop_zsh_tag_01",
        120,
        120,
        mid(
            [put(t.gem(), x, y, 0.62) for x, y in ((-27, 16), (27, 16), (0, 18), (-14, -8), (14, -8), (0, -30))],
            120,
            120,
        ),
    )
    pic(
        "form/shop/shop_zsh_tag_02",
        100,
        100,
        mid([put(t.gem(), x, y, 0.66) for x, y in ((-18, 12), (18, 12), (0, -12))], 100, 100),
    )


def face(hair, eyes, cut):
    """A rival's portrait: `cut` chooses fringe and extras."""
    light, main, deep, line = hair
    back = (
        [circle(0, -4, 32, f"{main}>{deep}", line, 3), box(-32, -4, 64, 38, 14, f"{main}>{deep}", line, 3)]
        if cut % 2
        else [circle(-30, 8, 13, main, line, 3), circle(30, 8, 13, main, line, 3), circle(0, -6, 30, main, line, 3)]
    )
    fringe = (
        "M-25 -2C-28 -36 28 -36 25 -2C18 -10 12 -16 8 -20C2 -12 -14 -6 -25 -2Z",
        "M-25 0C-30 -36 30 -36 25 0C20 -6 18 -12 16 -16C8 -10 -8 -10 -16 -16C-18 -12 -20 -6 -25 0Z",
    )[cut % 2]
    extra = (
        put(t.blossom(10, ROSE), 20, -22),
        put(t.heart(8), -20, -24),
        put(t.blossom(10, HONEY, ROSE), -21, -22),
        put(t.star(11), 20, -24),
        put(t.leaf(20), 6, -28, turn=20),
    )[cut % 5]
    return [
        back,
        oval(0, 6, 24, 23, "ffe9da>ffd9c4", "c98a6d", 2.5),
        path(fringe, f"{light}>{main}", line, 2.5),
        oval(-10, 8, 3.6, 5, eyes),
        oval(10, 8, 3.6, 5, eyes),
        circle(-9, 6, 1.4, "ffffff"),
        circle(11, 6, 1.4, "ffffff"),
        oval(-15, 16, 4.5, 3, "ff9a9a.6"),
        oval(15, 16, 4.5, 3, "ff9a9a.6"),
        path("M-5 18C-2 21 2 21 5 18", None, "b85a5a", 2.2),
        extra,
    ]


def windows():
    hairs = ((HONEY, SKY[3]), (COCOA, COCOA[3]), (ROSE, LILAC[3]), (WOOD, LEAF[3]), (LILAC, ROSE[3]))
    for n, (hair, eyes) in enumerate(hairs, 1):
        pic(
            f"form/jingjichang/playerIcon_{n}",
            92,
            92,
            mid(
                [
                    circle(0, 0, 43, f"{(SKY, LEAF, HONEY, ROSE, PAPER)[n - 1][0]}", hair[3], 3),
                    put(face(hair, eyes, n), 0, 3, 0.92),
                ],
                92,
                92,
            ),
        )
    pic(
        "form/menu/playerLv_Pro",
        84,
        84,
        circle(42, 42, 40, f"{LEAF[0]}>{LEAF[1]}>{LEAF[2]}"),
        path("M14 34C18 20 28 12 40 10", None, "ffffff.6", 5),
    )
    for name, turn in (("btn_show", 0), ("btn_hide", 180)):
        arrow = [
            circle(0, 0, 26, f"{HONEY[1]}>{HONEY[2]}", HONEY[3], 3),
            put(
                [path("M-6 -12L7 0L-6 12", None, HONEY[3], 12), path("M-6 -12L7 0L-6 12", None, "ffffff", 7)], turn=turn
            ),
        ]
        pic(f"form/menu/{name}", 92, 92, put(sticker(t.tools(), 5.5), 46, 44, 0.79), put(arrow, 72, 46, 0.66))
    pic("form/camera/cover", 520, 700, box(0, 0, 520, 700, 26, "ffffff"))  # a mask
    for tongue, text in (("en", "Pet House"), ("cn", "宠物小屋")):
        pic(f"form/petShop/petShop_title_{tongue}", 300, 70, lit(text, 38, 150, 48, ROSE, 4))
    pic(
        "form/duanwu/icon_ruoye", 64, 64, mid([put(t.leaf(50, LEAF, 0.3), 0, 26, turn=x) for x in (-30, 34, 2)], 64, 64)
    )
    pic(
        "form/duanwu/icon_qiaokeli",
        64,
        64,
        mid(
            [
                put(
                    [
                        box(-24, -30, 48, 60, 8, "b07a55>8a5638", "5d372b", 3),
                        [box(x, y, 17, 15, 4, "a06a48", "5d372b", 2) for x in (-19, 2) for y in (-25, -7)],
                        path("M-25 10L-12 5L0 12L12 5L25 10L25 26L-25 26Z", ROSE[1], ROSE[3], 2.5),
                    ],
                    turn=10,
                )
            ],
            64,
            64,
            0.92,
        ),
    )
    pic("form/duanwu/tag_jb", 64, 64, mid(t.coin(), 64, 64, 0.72, -1))
    pic("form/duanwu/tag_zsh", 64, 64, mid(t.gem(), 64, 64, 0.7))
    pic(
        "form/duanwu/bg_niudan_sel_1",
        200,
        200,
        mid(
            [
                circle(0, 6, 88, LILAC[3]),
                circle(0, 0, 88, f"{LILAC[0]}>{LILAC[2]}", LILAC[3], 7),
                circle(0, 0, 68, f"{LILAC[1]}>{LILAC[0]}", LILAC[2], 5),
                put(t.capsule(), 0, 0, 1.25, turn=-18),
                t.shine(-52, -52, 16, 8),
            ],
            200,
            200,
        ),
    )  # a token of the capsule machine
    for name, tone, line in (
        ("btn_dressType", ("fffefb", "fff1d9"), "d9ab7b"),
        ("btn_dressType2", (ROSE[0], ROSE[1]), ROSE[3]),
    ):
        pic(
            f"dress/{name}",
            84,
            84,
            box(4, 7, 76, 74, 24, line),
            box(4, 4, 76, 73, 24, f"{tone[0]}>{tone[1]}", line, 3),
            path("M22 11L62 11", None, "ffffff.8", 4),
        )


def events():
    """Cards of the event centre: the season's view with the event's name; the names come from the events' table."""
    rows = json.loads((ROOT / "res/config/events.json").read_text())
    looks = {
        1001: ("may", f.tulip()),
        1002: ("may", f.snapper()),
        1003: ("may", t.giftbox(LEAF, ROSE)),
        1004: ("boat", f.zongzi()),
        1005: ("boat", t.book()),
        1006: ("summer", t.wand()),
        1007: ("summer", f.melon()),
        1008: ("summer", f.starfish()),
        1009: ("autumn", f.caterpillar()),
        1010: ("autumn", f.cupcake()),
    }

    def card(name, text, mood, thing):
        leaf, rose = MOODS[mood][:2]
        size = min(40, 400 / max(width(text, 1), 1))
        wide = max(260, width(text, size) + 70)
        ribbon = [
            path(
                f"M{270 - wide / 2 - 34:.0f} 214L{270 - wide / 2 + 20:.0f} 214L{270 - wide / 2 + 20:.0f} 268L{270 - wide / 2 - 34:.0f} 268L{270 - wide / 2 - 16:.0f} 241Z",
                f"{rose[2]}>{rose[3]}",
                rose[3],
                3,
            )
        ]
        pic(
            f"huodong/eventCenter/{name}",
            540,
            280,
            Raw(
                f'<g transform="scale({540 / 560:.4f})">{{include:res/art/mood/view_{mood}.svg leafDeep={leaf[2]}}}</g>'
            ),
            put(sticker(thing, 5), 96, 82, 1.35),
            ribbon,
            put(ribbon, 540, 0, flip=True),
            box(270 - wide / 2, 204, wide, 60, 14, f"{rose[1]}>{rose[2]}", rose[3], 3),
            path(f"M{270 - wide / 2 + 14:.0f} 211L{270 + wide / 2 - 14:.0f} 211", None, rose[0] + ".8", 3.5),
            letters(text, size, 270, 234 + size * 0.36, "ffffff", rose[3], 3.5),
        )

    for row in rows:
        if row["eventId"] not in looks:
            wrong(f"event {row['eventId']}", "it needs a mood and a thing in `looks` of tools/art/world/pictures.py")
        mood, thing = looks[row["eventId"]]
        chinese, english = row["eventName"].split(" / ")
        card(f"event_{row['eventId']}_cn", chinese, mood, thing)
        card(f"event_{row['eventId']}_en", english, mood, thing)
    for name, chinese, english, thing in (
        ("event_no", "还没有以前的活动", "No past events yet", t.cat()),
        ("event_comsoon", "快来了", "Coming soon", t.clock()),
    ):
        card(name + "_cn", chinese, "daily", thing)
        card(name + "_en", english, "daily", thing)


def event_things():
    seed = t.bag(LILAC, [circle(0, 14, 22, "fffdf6", LILAC[3], 2.2), put(t.star(17), 0, 15)])
    for n, thing in enumerate(
        (
            seed,
            seed,
            f.moonstone(),
            t.bottle(HONEY, put(f.sun(), 0, 16, 0.42)),
            t.bottle(SKY, put(f.dewdrop(), 0, 15, 0.42)),
            t.ticket(LILAC),
        ),
        1,
    ):
        pic(f"huodong/peiyu/common/brisle_synthesize_icon{n}", 100, 100, mid(thing, 100, 100, 1.02))
    pic("huodong/renwu/jiugong/yaoshi_1", 70, 80, mid(f.key(ASH), 70, 80, 0.8, -2))
    pic("huodong/renwu/jiugong/yaoshi_2", 70, 80, mid(f.key(HONEY), 70, 80, 0.8, -2))
    body = [
        path("M-40 0C-40 -30 40 -30 40 0L36 24C20 34 -20 34 -36 24Z", f"{RED[1]}>{RED[2]}", RED[3]),
        path("M-38 6Q-28 16 -18 6Q-8 16 0 6Q8 16 18 6Q28 16 38 6", None, HONEY[1], 6),
        [box(x, 20, 14, 20, 6, HONEY[1], HONEY[3]) for x in (-32, 18)],
    ]
    tail = [put(t.leaf(h, RED, 0.3), -14, 30, turn=turn) for h, turn in ((56, -20), (62, 50), (72, 14))] + [
        circle(-14, 30, 9, HONEY[1], HONEY[3])
    ]
    for name, thing in (("tou", f.lion()), ("shen", body), ("wei", tail)):
        pic(f"huodong/chunjie2021/event/tag_{name}", 96, 96, mid(thing, 96, 96, 0.98))
    pic(
        "huodong/FlowPass/21_1/brisle_passport_material",
        80,
        80,
        put(t.bottle(SKY, put(f.dewdrop(), 0, 15, 0.42)), 22, 36, 0.62),
        put(t.bottle(HONEY, put(f.sun(), 0, 16, 0.42)), 58, 36, 0.62),
        put(f.moonstone(), 40, 52, 0.56),
    )
    for tongue, take in (("en", "COLLECT"), ("cn", "领取")):
        pic(f"huodong/20210524/duanwu/ticket_1_{tongue}", 100, 70, mid(t.ticket(ASH), 100, 70, 1.08))
        pic(
            f"huodong/20210524/duanwu/ticket_2_{tongue}",
            100,
            70,
            mid(
                [
                    t.ticket(),
                    box(-36, 8, 72, 24, 12, RED[2], "ffffff", 2.5),
                    lit(take, 15 if tongue == "en" else 18, 0, 26, RED, 1),
                ],
                100,
                70,
                1.02,
                -4,
            ),
        )
    pic("huodong/ws2021/nangua", 80, 80, mid(f.pumpkin(), 80, 80, 0.85))
    pic("huodong/ws2021/tangguo", 80, 80, mid(t.candy(), 80, 80, 0.85))
    for n, tone in ((1, f.ORANGE), (2, RED)):
        pic(f"huodong/xrj2021/minigame/tag_yu_{n}", 96, 70, mid(f.koi(tone), 96, 70))
    for n, tone in ((1, ASH), (2, SKY)):  # used up, at hand
        net = [
            path("M0 -4L26 40", None, WOOD[3], 12),
            path("M0 -4L26 40", None, WOOD[1], 6),
            circle(-10, -14, 27, "ffffff.7", tone[3], 11),
            circle(-10, -14, 27, None, tone[1], 5),
            path("M-32 -22L12 -22M-36 -8L16 -8M-20 -40L-20 12M-4 -40L-4 12", None, tone[2] + ".6", 2),
        ]
        pic(f"huodong/xrj2021/minigame/yuwang_{n}", 96, 96, mid(put(net, opacity=0.5) if n == 1 else net, 96, 96))
    pic("huodong/xrj2021/minigame/xiannvbang", 96, 96, mid(t.wand(), 96, 96))
    pic(
        "huodong/xrj2021/minigame/xiannvbang-2",
        96,
        96,
        mid(
            [
                path("M-32 36L4 0", None, ASH[3], 14),
                path("M-32 36L4 0", None, ASH[1], 8),
                put(t.star(27, ASH, 6), 12, -12, turn=14),
            ],
            96,
            96,
        ),
    )
    pic("huodong/shengdan2021/clothShop/hongbaoshi_2", 80, 80, mid(f.redgem(), 80, 80, 0.92))


def draw():
    for step in (common, goals, shop, windows, events, event_things):
        step()
