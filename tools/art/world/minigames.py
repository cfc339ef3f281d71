"""Draws everything that the mini-games show, and the clips of mice, hammer and cat boxes."""
import json

import festive as f
import gardens
import scenes
import things as t
from ink import *
from sides import wide

MOUSE_TONES = {
    "slow": ("f4eff8", "d5cadf", "b3a3c4", "7d6b93"),
    "zigzag": SKY,
    "fast": ("ffe9c4", "ffc078", "f0954a", "b0602a"),
}


def game(name, w, h, *items, middle=False):
    save(f"Minigames_ch/{name}.png", w, h, items, (-w / 2, -h / 2, w, h) if middle else None)


def across(name, w, h, *items):
    """What a wide screen continues with mirrored copies."""
    wide(f"Minigames_ch/{name}.png", w, h, items)


def words(name, w, h, draw):
    """In both languages: NAME.png is Chinese, NAME_en.png English."""
    for mark, tongue in (("", 1), ("_en", 0)):
        game(name + mark, w, h, draw(tongue), middle=True)


# --- what all of them share ---


def strip(name, size, tone, rim):
    """The characters 0 to 9 and the colon, in cells of one width."""
    cell = round(size * 0.66)
    game(
        f"Common/{name}",
        cell * 11,
        round(size * 1.16),
        [letters(c, size, cell * (i + 0.5), size * 0.94, tone, rim, size * 0.08) for i, c in enumerate("0123456789:")],
    )


def seconds(text, tone):
    return letters(text, 64, 0, 23, "ffffff", tone[3], 6)


def common():
    for number, name, tone in (("3", "03", SKY), ("2", "02", HONEY), ("1", "01", ROSE)):
        game(
            f"Common/countdown_{name}",
            200,
            220,
            letters(number, 210, 0, 76, f"{tone[0]}>{tone[1]}>{tone[2]}", "ffffff", 15),
            letters(number, 210, 0, 76, f"{tone[0]}>{tone[1]}>{tone[2]}", tone[3], 5),
            middle=True,
        )
    game(
        "Common/countdown_go",
        380,
        200,
        letters("GO!", 170, 0, 62, f"{LEAF[0]}>{LEAF[1]}>{LEAF[2]}", "ffffff", 15),
        letters("GO!", 170, 0, 62, f"{LEAF[0]}>{LEAF[1]}>{LEAF[2]}", LEAF[3], 5),
        middle=True,
    )
    game("Common/ui_minigame_floor_stars", 60, 60, put(t.star(26), 0, 2), middle=True)
    game("Common/mini_ui_info_time", 60, 60, put(t.clock(), 0, 0, 0.68), middle=True)
    for i, text in enumerate(("-2s", "-5s", "-10s"), 1):
        save(f"Minigames/Common/mouse_time_{i}.png", 150, 80, seconds(text, ROSE), (-75, -40, 150, 80))
    strip("digits", 34, "ffffff", COCOA[2])
    strip("digits_won", 72, f"{HONEY[0]}>{HONEY[1]}", HONEY[3])
    strip("digits_lost", 72, "ffffff", SKY[3])
    # An awning over the playground.
    cloth = [
        path(f"M{x} 0L{x + 64} 0L{x + 64} 66A32 24 0 0 1 {x} 66Z", f"{tone}", ROSE[2], 2)
        for x, tone in zip(range(-32, 640, 64), ("ffffff>fff1f3", f"{ROSE[0]}>{ROSE[1]}") * 6)
    ]
    across("Common/bar", 640, 96, put(cloth, 0, 5, opacity=0.25), cloth, box(0, 0, 640, 8, 0, ROSE[2]))
    game(
        "Common/pause",
        72,
        72,
        put(
            [
                circle(0, 3, 33, SKY[3]),
                circle(0, 0, 33, "ffffff", SKY[3], 2),
                circle(0, 0, 28, f"{SKY[1]}>{SKY[2]}"),
                path("M-8 -11L-8 11M8 -11L8 11", None, "ffffff", 9),
            ],
            36,
            34,
        ),
    )
    game(
        "Common/play",
        72,
        72,
        put(
            [
                circle(0, 3, 33, LEAF[3]),
                circle(0, 0, 33, "ffffff", LEAF[3], 2),
                circle(0, 0, 28, f"{LEAF[1]}>{LEAF[2]}"),
                poly([(-9, -15), (16, 0), (-9, 15)], 4, "ffffff", "ffffff", 2),
            ],
            36,
            34,
        ),
    )


# --- hit the mouse ---


def mouse_body(kind):
    """From above, running upwards."""
    light, main, deep, line = MOUSE_TONES[kind]
    ear = lambda x: [circle(x, -27, 16, f"{light}>{main}", line, 3), circle(x, -26, 9, ROSE[1])]
    extra = {
        "slow": [
            poly([(-20, 26), (22, 20), (4, 0)], 6, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3),
            circle(1, 17, 4, HONEY[2]),
            circle(10, 18, 2.6, HONEY[2]),
            circle(-8, 21, 2.6, HONEY[2]),
        ],
        "zigzag": [
            path("M-27 -2C-10 8 10 8 27 -2", None, ROSE[3], 14),
            path("M-27 -2C-10 8 10 8 27 -2", None, ROSE[1], 9),
            path("M14 6L24 28", None, ROSE[3], 13),
            path("M14 6L24 28", None, ROSE[1], 8),
        ],
        "fast": [
            path("M-24 -4L24 -4L32 40C16 34 -16 34 -32 40Z", f"{ROSE[1]}>{ROSE[2]}", ROSE[3], 3),
            poly([(4, 4), (-10, 20), (0, 20), (-5, 33), (11, 15), (1, 15)], 1, HONEY[0], HONEY[3], 2),
        ],
    }[kind]
    return [
        ear(-23),
        ear(23),
        path(
            "M0 -48C18 -48 26 -32 27 -14C35 4 34 42 0 44C-34 42 -35 4 -27 -14C-26 -32 -18 -48 0 -48Z",
            f"{light}>{main}>{deep}",
            line,
            3.2,
        ),
        circle(-12, -31, 4.6, COCOA[3]),
        circle(12, -31, 4.6, COCOA[3]),
        circle(-13.4, -32.5, 1.6, "ffffff"),
        circle(10.6, -32.5, 1.6, "ffffff"),
        circle(0, -46, 5, ROSE[2], line, 2),
        path("M-6 -42L-26 -45M-6 -39L-25 -38M6 -42L26 -45M6 -39L25 -38", None, line + ".7", 1.8),
        extra,
    ]


def whole_mouse(kind):
    light, _, _, line = MOUSE_TONES[kind]
    paws = [oval(x, y, 8, 11, light, line, 2.6) for x, y in ((-28, -14), (28, -4), (-30, 32), (30, 24))]
    return [mouse_tail(kind, 60), paws, mouse_body(kind)]


def mouse_tail(kind, y=0):
    line = MOUSE_TONES[kind][3]
    return put(
        [path("M0 -26C-14 -8 14 4 0 26", None, line, 8), path("M0 -26C-14 -8 14 4 0 26", None, ROSE[0], 4)], 0, y
    )


def mallet():
    """The end of the handle is the origin, the head lies to the left."""
    return [
        path("M-6 0L-128 0", None, WOOD[3], 20),
        path("M-6 0L-128 0", None, WOOD[0], 13),
        circle(-4, 0, 12, ROSE[1], ROSE[3], 3),
        box(-176, -58, 82, 116, 20, f"{WOOD[0]}>{WOOD[1]}>{WOOD[2]}", WOOD[3], 4),
        box(-176, -48, 82, 18, 2, ROSE[1], ROSE[3], 2.6),
        box(-176, 30, 82, 18, 2, ROSE[1], ROSE[3], 2.6),
        put(t.blossom(15, HONEY, ROSE), -135, 0),
        path("M-166 -20L-166 16", None, "ffffff.6", 5),
    ]


def hedge(x, h=710, wide=13):
    """A low hedge with blossoms, down the whole lawn."""
    bumps = range(0, h + 26, 26)
    left = "".join(f"Q{x - wide - 9} {y + 13} {x - wide + 3} {y + 26}" for y in bumps)
    right = "".join(f"Q{x + wide + 9} {y + 13} {x + wide - 3} {y}" for y in reversed(bumps))
    return [
        path(f"M{x - wide + 3} 0{left}L{x + wide - 3} {bumps[-1] + 26}{right}Z", f"{LEAF[1]}>{LEAF[2]}", LEAF[3], 3),
        path("".join(f"M{x - 7} {y + 10}q5 -6 11 -3" for y in bumps), None, LEAF[0] + ".8", 4),
        [
            put([circle(dx, dy, 4.2, tone[1]) for dx, dy in around(5, 5)] + [circle(0, 0, 3, tone[0])], x + side, y)
            for y, side, tone in zip(range(30, h, 65), (-5, 6, 0, -6, 5, 1) * 2, (ROSE, HONEY, SKY, LILAC) * 3)
        ],
    ]


def lawn(w=640, h=710):
    """The kitchen garden beside the lanes: a wide screen shows all of it."""
    beds = [
        [box(x - 52, 34, 104, h - 20, 26, "b87d55.55"), [put(plant, x, y, scale) for y in range(96, h, 104)]]
        for x, plant, scale in (
            (104, f.tulip(), 0.72),
            (248, f.pumpkin(False), 0.72),
            (392, t.sprout(60), 0.9),
            (536, f.tulip(HONEY), 0.72),
        )
    ]
    return [box(0, 0, w, h, 0, "c7ea90>9bd06a"), beds, hedge(11, h, 9), hedge(w - 11, h, 9)]


def lanes():
    """Four paths between hedges; where the hammer falls lies a round mat, from 70 to 170 below the upper edge."""
    stones = [(-30, 214, 25, 17), (28, 232, 27, 18), (-4, 276, 24, 16), (-36, 322, 20, 15), (32, 318, 24, 16)]
    sand, mats = [], []
    for i, tone in enumerate((ROSE, HONEY, SKY, LILAC)):
        x = 150 * i + 75
        paving = "".join(
            rounded(x + dx - rx, y - ry, 2.0 * rx, 2.0 * ry, rx, ry)
            for dx, first, rx, ry in stones
            for y in range(first, 720, 146)
        )
        sand += [box(x - 66, -20, 132, 760, 0, "fbeecb>f1d9a6"), path(paving, "fffaf0.75", "d9b27c.75", 3)]
        mats += [
            oval(x, 124, 66, 49, tone[3] + ".55"),
            oval(x, 120, 66, 49, f"{tone[0]}>{tone[1]}", tone[3], 3.5),
            oval(x, 120, 47, 34, None, "ffffff.8", 4),
            put(t.blossom(15, ("ffffff", "fffdf6", tone[0], tone[2]), line=False), x, 120),
        ]
    return [sand, [hedge(x) for x in (150, 300, 450)], mats]


def pantry(h=800):
    """What stands behind the wall with the holes: a house with a row of windows, and more rows for longer screens."""
    window = [
        box(-38, -34, 76, 60, 14, "a9def7>eaf8e0", WOOD[3], 5),
        path("M0 -34L0 26M-38 -4L38 -4", None, "fffdf6", 4),
        box(-46, 22, 92, 12, 4, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3),
        [circle(x, 18, 8, tone[1], tone[3], 2) for x, tone in ((-28, ROSE), (-9, HONEY), (9, LILAC), (28, ROSE))],
    ]
    return [
        box(0, 0, 640, h, 0, "fdf0d2>f7dfb4"),
        path("".join(f"M0 {y}L640 {y}" for y in range(h - 122, 0, -22)), None, "e3c08d.6", 2.5),
        [put(window, x, y) for y in range(h - 166, 0, -132) for x in (95, 245, 395, 545)],
        box(0, h - 114, 640, 114, 0, "5d372b>7a4b3a"),
    ]


def wall():
    """The house's foot, 760 x 126, with a hole for each lane."""
    arches = "".join(f"M{x - 46} 126L{x - 46} 74A46 46 0 0 1 {x + 46} 74L{x + 46} 126" for x in (155, 305, 455, 605))
    outline = (
        "M-6 10L766 10L766 126"
        + "".join(f"L{x + 46} 126L{x + 46} 74A46 46 0 0 0 {x - 46} 74L{x - 46} 126" for x in (605, 455, 305, 155))
        + "L-6 126Z"
    )
    return [
        path(outline, f"{ROSE[0]}>{ROSE[1]}", ROSE[3] + ".6", 3),
        path("".join(f"M{x} 14L{x} 26" for x in range(20, 760, 30)), None, "ffffff.6", 8),
        path(arches, None, WOOD[3], 12),
        path(arches, None, WOOD[0], 6),
        box(-4, 4, 768, 12, 4, "fffdf6", ROSE[3], 2.6),
    ]


def hit_mouse():
    for kind in MOUSE_TONES:
        game(f"HitMouse/mouse_{kind}", 90, 110, mouse_body(kind), middle=True)
        game(f"HitMouse/tail_{kind}", 30, 64, mouse_tail(kind), middle=True)
        game(
            f"HitMouse/paw_{kind}",
            24,
            30,
            oval(0, 0, 8, 11, MOUSE_TONES[kind][0], MOUSE_TONES[kind][3], 2.6),
            middle=True,
        )
    game("HitMouse/hammer", 200, 132, put(mallet(), 188, 66))
    game(
        "HitMouse/bump", 170, 120, [Group([poly(star_points(12, 82, 60), 6, "ffffff.9")], "scale(1 0.7)")], middle=True
    )
    game("HitMouse/lawn", 640, 710, lawn())
    game("HitMouse/lanes", 600, 710, lanes())
    across("HitMouse/house", 640, 800, pantry())
    game("HitMouse/wall", 760, 126, wall())
    across("HitMouse/step", 640, 22, box(-9, 2, 658, 18, 5, f"{ASH[0]}>{ASH[1]}", ASH[3], 2.6))


def hit_mouse_clips():
    bones = [
        {"name": "root"},
        {"name": "hand", "at": [90, -20], "parent": "root"},
        {"name": "blow", "at": [0, -122], "parent": "root"},
        {"name": "body", "parent": "root"},
        {"name": "tail", "at": [0, -34], "parent": "body"},
        {"name": "dizzy", "at": [0, 48], "parent": "root"},
    ]
    paws = {"paw1": (-28, 14), "paw2": (28, 6), "paw3": (-30, -30), "paw4": (30, -24)}
    bones += [{"name": name, "at": list(at), "parent": "root"} for name, at in paws.items()]
    kinds = list(MOUSE_TONES)
    slots = [
        {"name": "bump", "bone": "blow"},
        {"name": "hammer", "bone": "hand"},
        {"name": "tail", "bone": "tail"},
        *[{"name": paw, "bone": paw} for paw in paws],
        {"name": "body", "bone": "body"},
    ] + [{"name": f"star{i}", "bone": "dizzy"} for i in range(3)]
    show = {
        "bump": {"bump": {}},
        "hammer": {"hammer": {"at": [-88, 0]}},
        "tail": {f"tail_{k}": {"at": [0, -26]} for k in kinds},
        "body": {f"mouse_{k}": {} for k in kinds},
        **{paw: {f"paw_{k}": {} for k in kinds} for paw in paws},
        **{
            f"star{i}": {"star": {"at": [x, y], "size": [30, 30]}}
            for i, (x, y) in enumerate(((-26, 0), (0, 10), (26, 0)))
        },
    }
    down, up = -49.4, 25.6
    seen = lambda what: [[0, what]]
    clips = {
        # The blow has fallen when the finger has: the way back up is what one sees.
        "strike": {
            "length": 0.34,
            "loop": False,
            "bones": {
                "hand": {"rotate": [[0, down, "line"], [0.09, down, "out"], [0.3, up]]},
                "blow": {"scale": [[0, 0.7, "out"], [0.16, 1.15]]},
            },
            "slots": {
                "hammer": {"show": seen("hammer")},
                "bump": {"show": seen("bump"), "alpha": [[0, 1, "line"], [0.16, 0]]},
            },
        },
        "rest": {
            "length": 2,
            "bones": {"hand": {"rotate": [[0, up]], "waves": [["rotate", 3, 2]]}},
            "slots": {"hammer": {"show": seen("hammer")}},
        },
    }
    for kind, pace in (("zigzag", 0.3), ("fast", 0.18), ("slow", 0.44)):
        parts = {
            "body": {"show": seen(f"mouse_{kind}")},
            "tail": {"show": seen(f"tail_{kind}")},
            **{paw: {"show": seen(f"paw_{kind}")} for paw in paws},
        }
        steps = {paw: {"waves": [["y", 13, pace, start]]} for paw, start in zip(paws, (0, 0.5, 0.5, 0))}
        clips[f"{kind}_run"] = {
            "length": pace * 4,
            "bones": {
                "body": {"waves": [["rotate", 5, pace], ["scaleY", 0.04, pace / 2]]},
                "tail": {"waves": [["rotate", 24, pace * 2]]},
                **steps,
            },
            "slots": parts,
        }
        fade = {name: {**part, "alpha": [[0, 1], [0.55, 1, "line"], [0.8, 0]]} for name, part in parts.items()}
        clips[f"{kind}_die"] = {
            "length": 0.8,
            "loop": False,
            "bones": {
                "body": {
                    "scale": [[0, 1.3, 0.55, "out"], [0.12, 0.95, 1.06], [0.2, 1, 1]],
                    "rotate": [[0, 0], [0.8, 40]],
                },
                "tail": {"rotate": [[0, 0, "out"], [0.15, 60]]},
                "dizzy": {"rotate": [[0, 0, "line"], [0.8, 190]]},
                **{
                    paw: {"move": [[0, 0, 0, "out"], [0.1, 8 if x > 0 else -8, 4 if y > 0 else -6]]}
                    for paw, (x, y) in paws.items()
                },
            },
            "slots": {
                **fade,
                **{
                    f"star{i}": {"show": seen("star"), "alpha": [[0, 1], [0.55, 1, "line"], [0.8, 0]]} for i in range(3)
                },
            },
        }
    order = ["strike", "rest", "zigzag_run", "zigzag_die", "fast_run", "fast_die", "slow_run", "slow_die"]
    armature("HitMouse/HitMouseAni", bones, slots, show, clips, order, [100, 120])
    sheet(
        "HitMouse/hitmouse",
        {
            name: f"HitMouse/{name}"
            for name in ["hammer", "bump", *[f"{part}_{k}" for k in kinds for part in ("mouse", "tail", "paw")]]
        }
        | {"star": "Common/ui_minigame_floor_stars"},
    )


def sheet(name, frames):
    path_of = lambda picture: picture if picture.startswith("res/") else f"res/Minigames_ch/{picture}"
    rows = ",\n".join(f'  "{frame}.png": "{path_of(picture)}.png"' for frame, picture in frames.items())
    write(f"res/Minigames_ch/{name}.plist.json", '{"frames": {\n' + rows + "\n}}\n")


def armature(name, bones, slots, attachments, clips, order, hit):
    for slot in attachments.values():
        for region, look in slot.items():
            look["region"] = f"{region}.png"
    line = lambda v: json.dumps(v)
    rows = lambda things: ",\n".join("    " + line(v) for v in things)
    named = lambda things: ",\n".join(f"    {line(k)}: {line(v)}" for k, v in things.items())
    write(
        f"res/Minigames_ch/{name}.json",
        f'{{\n  "hit": {line(hit)},\n  "order": {line(order)},\n  "bones": [\n{rows(bones)}\n  ],\n  "slots": [\n{rows(slots)}\n  ],\n  "attachments": {{\n{named(attachments)}\n  }},\n  "animations": {{\n{named(clips)}\n  }}\n}}\n',
    )


# --- fishing ---


def eye(x, y, r=8):
    return [
        circle(x, y, r, "ffffff", COCOA[3], 2.4),
        circle(x - r * 0.2, y + r * 0.1, r * 0.5, COCOA[3]),
        circle(x - r * 0.4, y - r * 0.25, r * 0.18, "ffffff"),
    ]


def swimmer(tone, rx, ry, pattern=None, tail=1.0, mouth=True, cheeks=True):
    """A round fish that looks to the left, its middle at the origin."""
    light, main, deep, line = tone
    end = rx * 0.8
    fins = [
        path(
            f"M{end:.0f} 0C{end + 16 * tail:.0f} {-ry * 0.5:.0f} {end + 26 * tail:.0f} {-ry * 0.9:.0f} {end + 30 * tail:.0f} {-ry * 0.7:.0f}C{end + 22 * tail:.0f} {-ry * 0.2:.0f} {end + 22 * tail:.0f} {ry * 0.2:.0f} {end + 30 * tail:.0f} {ry * 0.7:.0f}C{end + 26 * tail:.0f} {ry * 0.9:.0f} {end + 16 * tail:.0f} {ry * 0.5:.0f} {end:.0f} 0Z",
            f"{main}>{deep}",
            line,
            3,
        ),
        path(
            f"M{-rx * 0.2:.0f} {-ry * 0.86:.0f}C{rx * 0.1:.0f} {-ry * 1.4:.0f} {rx * 0.5:.0f} {-ry * 1.25:.0f} {rx * 0.55:.0f} {-ry * 0.7:.0f}Z",
            deep,
            line,
            3,
        ),
    ]
    return [
        fins,
        oval(0, 0, rx, ry, f"{light}>{main}>{deep}", line, 3.2),
        pattern,
        path(
            f"M{rx * 0.15:.0f} {ry * 0.2:.0f}C{rx * 0.5:.0f} {ry * 0.1:.0f} {rx * 0.6:.0f} {ry * 0.5:.0f} {rx * 0.3:.0f} {ry * 0.65:.0f}Z",
            light,
            line,
            2.6,
        ),
        eye(-rx * 0.5, -ry * 0.18, ry * 0.26),
        path(
            f"M{-rx * 0.86:.0f} {ry * 0.3:.0f}C{-rx * 0.76:.0f} {ry * 0.46:.0f} {-rx * 0.62:.0f} {ry * 0.46:.0f} {-rx * 0.54:.0f} {ry * 0.36:.0f}",
            None,
            line,
            3,
        )
        if mouth
        else None,
        oval(-rx * 0.34, ry * 0.32, ry * 0.15, ry * 0.1, ROSE[1] + ".8") if cheeks else None,
    ]


def jelly(tone):
    light, main, _, line = tone
    legs = [path(f"M{x} 6C{x - 8} 20 {x + 8} 28 {x} 44", None, line, 9) for x in (-24, -8, 8, 24)] + [
        path(f"M{x} 6C{x - 8} 20 {x + 8} 28 {x} 44", None, main, 4) for x in (-24, -8, 8, 24)
    ]
    return [
        legs,
        path(
            "M-40 10C-44 -58 44 -58 40 10C30 18 22 6 14 12C6 18 -6 18 -14 12C-22 6 -30 18 -40 10Z",
            f"{light}>{main}",
            line,
            3.2,
        ),
        eye(-13, -10, 6.5),
        eye(13, -10, 6.5),
        path("M-5 2C-2 6 2 6 5 2", None, line, 2.6),
        shine(-20, -28),
    ]


def shine(x, y):
    return t.shine(x, y, 9, 5)


def star_fish():
    return [
        poly(star_points(5, 50, 29), 16, "ffd3a8>ff9f7a>f0705f", "b8483f", 3.2),
        eye(-9, -8, 6.5),
        eye(9, -8, 6.5),
        path("M-6 5C-2 10 2 10 6 5", None, "b8483f", 2.8),
        [circle(x, y, 3.4, "fff0d9.9") for x, y in around(5, 32)],
        oval(-18, 3, 4, 2.6, ROSE[2] + ".7"),
        oval(18, 3, 4, 2.6, ROSE[2] + ".7"),
    ]


def prickles(rx, ry, line, n=18):
    return poly([(x * rx, y * ry) for x, y in star_points(n, 1.24, 0.94)], 1, line, line, 1.5)


CORAL = ("ffe0d2", "ffb08f", "f07a5c", "b04a35")
GOLD = ("fff6cf", "ffdc6b", "f5ad36", "b9741c")
DUSK = ("dcd3f2", "9d8cc9", "6f5da5", "463878")


def fishes():
    """From left to right as they swim; a fish is as high as it is wide, or nearly: it is caught where it is seen."""
    bands = lambda rx, ry, tone, at: [
        path(
            f"M{x * rx:.0f} {-ry * 0.9 * (1 - x * x) ** 0.5:.0f}C{x * rx + 9:.0f} {-ry * 0.3:.0f} {x * rx + 9:.0f} {ry * 0.3:.0f} {x * rx:.0f} {ry * 0.9 * (1 - x * x) ** 0.5:.0f}",
            None,
            tone,
            9,
        )
        for x in at
    ]
    clock = lambda x, y, s: put(t.clock(), x, y, s)
    catch = {
        "01": (104, 80, put(swimmer(CORAL, 34, 27, bands(34, 27, "fffaf0", (-0.05, 0.5))), -10, 4)),
        "02": (92, 70, put(swimmer(SKY, 29, 23), -9, 4)),
        "03": (88, 104, put(jelly(LILAC), 0, 2)),
        "04": (
            104,
            92,
            put(
                [
                    prickles(32, 29, HONEY[3]),
                    swimmer(
                        HONEY,
                        34,
                        31,
                        [circle(x, y, 3.6, HONEY[2]) for x, y in ((2, -18), (16, -12), (10, -24))],
                        0.7,
                        cheeks=False,
                    ),
                    path("M-27 -16L-8 -12", None, HONEY[3], 4),
                ],
                -5,
                2,
            ),
        ),
        "05": (
            118,
            104,
            put(
                [
                    path("M-4 -32C-14 -58 -40 -52 -42 -36", None, DUSK[3], 4),
                    circle(-42, -32, 8, "fff3a0", HONEY[3], 2.5),
                    swimmer(DUSK, 41, 34, None, 0.8, False, False),
                    path("M-40 8C-26 20 -14 18 -4 10", None, DUSK[3], 3.5),
                    [
                        poly([(x - 4, y), (x + 4, y + 1), (x, y + 8)], 1, "ffffff", DUSK[3], 1.6)
                        for x, y in ((-32, 12), (-22, 15), (-12, 13))
                    ],
                    path("M-31 -21L-10 -14", None, DUSK[3], 4.5),
                ],
                -7,
                10,
            ),
        ),
        "06": (106, 86, put([swimmer(LEAF, 35, 30), clock(8, -3, 0.42)], -10, 4)),
        "07": (
            116,
            98,
            put([swimmer(ROSE, 40, 35, bands(40, 35, HONEY[0] + ".9", (0.62,))), clock(10, -4, 0.52)], -9, 4),
        ),
        "08": (104, 104, star_fish()),
        "09": (
            142,
            118,
            put(
                [
                    swimmer(
                        GOLD,
                        54,
                        45,
                        [
                            path(f"M{x} {y}c5 7 5 12 0 18", None, GOLD[2], 3.5)
                            for x, y in ((2, -30), (18, -28), (10, -8), (26, -8), (34, -18))
                        ],
                        1.0,
                    ),
                    poly(
                        [(-24, -41), (-20, -60), (-9, -50), (0, -63), (9, -50), (20, -60), (22, -41)],
                        2,
                        f"{ROSE[1]}>{ROSE[2]}",
                        ROSE[3],
                        3,
                    ),
                ],
                -9,
                10,
            ),
        ),
    }
    for number, (w, h, drawing) in catch.items():
        game(f"Fishing/fish_{number}", w, h, drawing, middle=True)
    return catch


def angler():
    """The cat in her boat, 300 x 190: the rod ends 5 from the left and 165 above the keel, the basket stands at 188, 88."""
    hat = [
        oval(0, -33, 47, 13, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.2),
        path("M-25 -36C-24 -66 24 -66 25 -36Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.2),
        path("M-25 -41C-10 -35 10 -35 25 -41", None, ROSE[2], 7),
    ]
    hull = [
        path(
            "M18 116L284 116C280 158 262 182 230 184L74 184C42 182 24 158 18 116Z",
            f"{ROSE[0]}>{ROSE[1]}>{ROSE[2]}",
            ROSE[3],
            4,
        ),
        path("M30 140L274 140", None, "fffdf6", 9),
        box(10, 104, 282, 17, 8, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3.5),
        put(t.heart(13, ("ffffff", "ffffff", ROSE[0], ROSE[3])), 150, 162),
    ]
    cat = [
        path("M-34 62C-36 20 -22 4 0 4C22 4 36 20 34 62Z", f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.4),
        path("M-12 62C-12 30 12 30 12 62Z", "fffdf6"),
        put([t.cat(), hat], 0, -12, 0.86),
    ]
    rod = [
        path("M122 96C90 84 40 50 5 25", None, WOOD[3], 8),
        path("M122 96C90 84 40 50 5 25", None, WOOD[0], 4),
        oval(98, 84, 11, 9, f"{HONEY[0]}", HONEY[3], 3),
    ]
    return [put(t.basket(), 194, 82, 0.86), put(cat, 122, 62, 0.88), rod, hull]


def sea(h=720):
    """From the waves down to the sand; the upper 20 are clear between the crests."""
    crest = lambda y, tone, shift: path(
        f"M-60 {y + 10}" + "".join(f"q20 {-18 if i % 2 else 10} 40 0" for i in range(19)) + f"L700 {h}L-60 {h}Z", tone
    )
    weed = lambda x, high, tone, lean=1: [
        path(
            f"M{x} {h}C{x - 18 * lean} {h - high * 0.35:.0f} {x + 20 * lean} {h - high * 0.6:.0f} {x} {h - high}",
            None,
            tone[3],
            15,
        ),
        path(
            f"M{x} {h}C{x - 18 * lean} {h - high * 0.35:.0f} {x + 20 * lean} {h - high * 0.6:.0f} {x} {h - high}",
            None,
            tone[1],
            9,
        ),
    ]
    coral = lambda x, tone: put(
        [
            path("M0 0L0 -46M0 -20L-22 -44M0 -26L20 -52M-22 -44L-22 -58M20 -52L30 -62", None, tone[3], 15),
            path("M0 0L0 -46M0 -20L-22 -44M0 -26L20 -52M-22 -44L-22 -58M20 -52L30 -62", None, tone[1], 8),
        ],
        x,
        h - 26,
    )
    return [
        crest(10, "bfe9f7", 0),
        crest(22, "8fd6ee>5fb3de>3f87c0>35609f", 0),
        [path(f"M{x} 40L{x + 70} 40L{x + 190} 560L{x + 40} 560Z", "ffffff.10>ffffff.0") for x in (60, 250, 430)],
        path(
            f"M-9 {h}L-9 {h - 54}C120 {h - 54} 220 {h - 30} 330 {h - 44}C450 {h - 66} 540 {h - 50} 649 {h - 50}L649 {h}Z",
            "f6e3b4>e3c383",
            "c9a265",
            3,
        ),
        weed(52, 150, LEAF),
        weed(84, 100, ("", "7fc9a0", "", "3d8a68"), -1),
        weed(584, 170, ("", "7fc9a0", "", "3d8a68")),
        weed(552, 96, LEAF, -1),
        coral(176, ROSE),
        coral(470, ("", "ffb98c", "", "b9602c")),
        put(star_fish(), 300, h - 24, 0.4, turn=20),
        put(oval(0, 0, 15, 11, "ffffff>ffe3ea", ROSE[3], 2.5), 396, h - 22),
        [
            circle(x, y, r, "ffffff.18", "ffffff.5", 2)
            for x, y, r in ((130, 300, 7), (146, 270, 5), (500, 420, 8), (516, 384, 5), (330, 520, 6))
        ],
    ]


def sky():
    """Its foot is seen on every screen, the clouds above it on longer ones."""
    shore = [
        put(scenes.cloud(), 130, 170, 0.75),
        put(scenes.cloud(), 400, 130, 0.5),
        path("M-9 300L-9 250C70 250 130 244 190 262C220 274 240 284 260 300Z", "b9dca0", "8fb97c", 3),
        put(scenes.cottage(LILAC), 84, 262, 0.42),
        put(scenes.round_tree(), 154, 272, 0.36),
    ]
    return [
        box(0, 0, 640, 820, 0, "7fcdf4>a5dcf7>eaf8fd"),
        [put(scenes.cloud(), x, y, s) for x, y, s in ((470, 470, 0.9), (150, 350, 0.6), (360, 190, 0.8))],
        put(shore, 0, 520),
    ]


def fishing():
    frames = {f"fishing_ani_fiah_{number}": f"Fishing/fish_{number}" for number in fishes()}
    game("Fishing/boat", 300, 190, angler())
    game(
        "Fishing/hook",
        34,
        52,
        path("M20 3L20 32C20 48 4 48 5 33L5 30", None, COCOA[3], 9),
        path("M20 3L20 32C20 48 4 48 5 33L5 30", None, ASH[0], 4.5),
        path("M5 24L12 34L1 34Z", ASH[0], COCOA[3], 2),
        circle(20, 5, 4, ROSE[1], ROSE[3], 2),
    )
    game("Fishing/fishrope", 8, 4, box(0, 0, 8, 4, 0, COCOA[3]))
    across("Fishing/sea", 640, 720, sea())
    across("Fishing/sky", 640, 820, sky())
    game("Fishing/sun", 120, 120, circle(0, 0, 38, "fff3b8"), circle(0, 0, 56, "fff3b8.4"), middle=True)
    game(
        "Fishing/flash", 64, 96, box(0, 0, 64, 96, 0, "f0585f.1")
    )  # a faint one: four bright flashes in half a second can bring on a seizure
    frames |= {
        "fishing_ani_chuang": "Fishing/boat",
        "fishing_ani_hook": "Fishing/hook",
        "fish_attack_effect": "Fishing/flash",
    }
    for text, name, tone in (
        ("+5s", "add_5s", LEAF),
        ("+10s", "add_10s", LEAF),
        ("-5s", "sub_5s", ROSE),
        ("-10s", "sub_10s", ROSE),
    ):
        game(f"Fishing/{name}", 150, 80, seconds(text, tone), middle=True)
        frames[f"fish_{name}"] = f"Fishing/{name}"
    for i in range(1, 7):  # sparks go round a fish that brings time, a small cloud thunders over one that takes it
        game(
            f"Fishing/good_{i}",
            130,
            110,
            [
                put(t.star(10 if (k + i) % 2 else 6, ("ffffff", "fffbd9", HONEY[0], HONEY[2]), 1.5), x * 1.12, y * 0.95)
                for k, (x, y) in enumerate(around(6, 50, -90 + i * 10))
            ],
            middle=True,
        )
        bolt = (
            poly([(4, 20), (-9, 36), (0, 36), (-5, 50), (11, 31), (2, 31)], 1, HONEY[0], HONEY[3], 2)
            if i in (2, 3, 5)
            else None
        )
        game(
            f"Fishing/bad_{i}",
            70,
            110,
            [
                bolt,
                *outlined(
                    [
                        circle(-13, 10 - i % 2, 10, DUSK[1]),
                        circle(0, 4, 13, DUSK[1]),
                        circle(13, 10 - i % 2, 10, DUSK[1]),
                    ],
                    DUSK[3],
                    2.5,
                ),
            ],
            middle=True,
        )
        frames |= {f"fish_ani_zengyi_{i:02d}": f"Fishing/good_{i}", f"fish_ani_jianyi_{i:02d}": f"Fishing/bad_{i}"}
    sheet("Fishing/Fishing", frames)


# --- find the cat ---


def box_front():
    return [
        box(-104, -62, 208, 156, 16, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 5),
        path("M-96 -42L96 -42", None, WOOD[2] + ".6", 5),
        path("M-90 -24L-90 60", None, "ffffff.5", 7),
        [
            put(
                [
                    oval(0, 9, 17, 14, ROSE[2]),
                    [oval(x, y, 7, 9, ROSE[2]) for x, y in ((-18, -8), (-7, -18), (7, -18), (18, -8))],
                ],
                0,
                18,
                1.25,
            )
        ],
        box(-88, 78, 176, 8, 4, WOOD[2] + ".6"),
    ]


def cat_up():
    """Stands on its lower edge."""
    light, main = HONEY[0], HONEY[1]
    return [
        path("M-50 90C-54 24 -34 0 0 0C34 0 54 24 50 90Z", f"{light}>{main}", HONEY[3], 4),
        path("M-20 90C-22 40 22 40 20 90Z", "fffdf6"),
        put(t.cat(), 0, -34, 1.42),
        [path(f"M{x} -66L{x * 0.8:.0f} -52", None, HONEY[2], 6) for x in (-12, 0, 12)],
        path("M-26 14C-10 24 10 24 26 14", None, ROSE[2], 9),
        circle(0, 25, 8, HONEY[1], HONEY[3], 2.5),
    ]


def parlour():
    """A corner of the living room; the boxes stand on the floor, up to two thirds of the screen."""
    w, h, y = 640, 960, 290
    stripes = "".join(f"M{x} 0L{x} {y}" for x in range(20, w, 64))
    return [
        box(0, 0, w, y, 0, "fff6e6>ffe7d0"),
        path(stripes, None, "ffd9c2.5", 26),
        box(0, y - 40, w, 40, 0, "fffdf6", "e2b988", 3),
        box(0, y, w, h - y, 0, "f3cfa0>dca671"),
        path(scenes.boards(y, h, 40), None, "a8703f.3", 4),
        put(t.framed(), 136, 176, 1.1),
        put(t.framed(), 506, 170, 0.9, flip=True),
        [
            box(258, 118, 124, 112, 46, "a9def7>eaf8e0", WOOD[3], 10),
            path("M320 118L320 230M258 178L382 178", None, "fffdf6", 7),
        ],
        put(t.pot(), 34, 268, 1.0),
        put(t.pot(), 606, 268, 1.0),
    ]


def rug():
    return [
        oval(0, 0, 300, 250, SKY[2], SKY[3], 5),
        oval(0, -5, 284, 236, f"{SKY[0]}>{SKY[1]}", "ffffff.8", 6),
        oval(0, -5, 226, 184, None, "ffffff.7", 6),
        [put(t.blossom(15, ROSE, line=False), x * 255, y2 * 210 - 5) for x, y2 in around(14, 1)],
    ]


def find_cat():
    game("FindCat/front", 224, 200, box_front(), middle=True)
    game("FindCat/inside", 212, 70, box(-100, -28, 200, 56, 12, "6b4232>8a5433", WOOD[3], 5), middle=True)
    game(
        "FindCat/lid",
        236,
        56,
        box(-112, -20, 224, 40, 12, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 5),
        box(-16, -20, 32, 40, 0, HONEY[1], HONEY[3], 3),
        path("M-98 -10L-30 -10", None, "ffffff.7", 5),
        middle=True,
    )
    game("FindCat/cat", 150, 200, put(cat_up(), 0, 8), middle=True)
    game(
        "FindCat/paw",
        44,
        34,
        oval(0, 0, 18, 13, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.5),
        path("M-6 -2L-6 7M5 -2L5 7", None, HONEY[3], 2.5),
        middle=True,
    )
    game(
        "FindCat/bone",
        120,
        76,
        put(
            [
                path("M-30 0L22 0", None, ASH[3], 9),
                path("M-30 0L22 0", None, "ffffff", 4),
                [
                    [
                        path(f"M{x} -{r}L{x + 5} 0L{x} {r}", None, ASH[3], 9),
                        path(f"M{x} -{r}L{x + 5} 0L{x} {r}", None, "ffffff", 4),
                    ]
                    for x, r in ((-16, 14), (-2, 17), (12, 14))
                ],
                path("M22 -18C48 -18 52 -4 50 0C52 4 48 18 22 18C16 8 16 -8 22 -18Z", "ffffff", ASH[3], 3),
                path("M34 -6L42 2M42 -6L34 2", None, ASH[3], 3),
                poly([(-32, 0), (-50, -16), (-44, 0), (-50, 16)], 2, "ffffff", ASH[3], 3),
            ]
        ),
        middle=True,
    )
    across("FindCat/parlour", 640, 960, parlour())
    game("FindCat/rug", 620, 520, rug(), middle=True)


def find_cat_clips():
    bones = [
        {"name": "root"},
        {"name": "box", "at": [0, -94], "parent": "root"},
        {"name": "cat", "at": [0, 40], "parent": "box"},
        {"name": "pop", "at": [0, 60], "parent": "box"},
        {"name": "lid", "at": [104, 164], "parent": "box"},
        {"name": "hearts", "at": [0, 240], "parent": "box"},
    ]
    slots = [
        {"name": "inside", "bone": "box"},
        {"name": "pop", "bone": "pop"},
        {"name": "cat", "bone": "cat"},
        {"name": "front", "bone": "box", "show": "front"},
        {"name": "paws1", "bone": "box"},
        {"name": "paws2", "bone": "box"},
        {"name": "lid", "bone": "lid", "show": "lid"},
        *[{"name": f"heart{i}", "bone": "hearts"} for i in range(3)],
    ]
    looks = {
        "inside": {"inside": {"at": [0, 150]}},
        "pop": {"bone": {}},
        "cat": {"cat": {"at": [0, 50]}},
        "front": {"front": {"at": [0, 94]}},
        "paws1": {"paw": {"at": [-58, 154]}},
        "paws2": {"paw": {"at": [58, 154]}},
        "lid": {"lid": {"at": [-104, 0]}},
        **{f"heart{i}": {"heart": {"at": [x, y]}} for i, (x, y) in enumerate(((-62, 6), (0, 34), (62, 10)))},
    }
    seen = lambda what, end=None: [[0, what]] + ([[end, ""]] if end else [])
    # The lid turns about its right end and lies behind the box while it is open.
    opening = lambda at=0.0: [[at, 0, "out"], [at + 0.2, 118], [at + 0.32, 108]]
    up = 96
    hearts = {
        f"heart{i}": {"show": seen("heart"), "alpha": [[0, 0], [0.25 + i * 0.08, 0], [0.4 + i * 0.08, 1]]}
        for i in range(3)
    }
    clips = {
        # She waves and hides; the others show that they are empty, and all close together.
        "hide": {
            "length": 1.8,
            "loop": False,
            "bones": {
                "cat": {
                    "move": [
                        [0, 0, up],
                        [0.2, 0, up + 10],
                        [0.4, 0, up],
                        [0.6, 0, up + 10],
                        [0.8, 0, up],
                        [1, 0, up, "in"],
                        [1.25, 0, -50],
                    ],
                    "rotate": [[0, -6], [0.3, 6], [0.6, -6], [0.9, 0]],
                },
                "lid": {"rotate": [[0, 108], [1.2, 108, "in"], [1.45, 0]]},
                "box": {"scale": [[1.4, 1, 1], [1.5, 1.05, 0.95], [1.65, 1, 1]]},
            },
            "slots": {
                "inside": {"show": seen("inside", 1.5)},
                "cat": {"show": seen("cat", 1.4)},
                "paws1": {"show": seen("paw", 1.02)},
                "paws2": {"show": seen("paw", 1.02)},
            },
        },
        "empty": {
            "length": 1.8,
            "loop": False,
            "bones": {
                "lid": {"rotate": [[0, 108], [1.2, 108, "in"], [1.45, 0]]},
                "box": {"scale": [[1.4, 1, 1], [1.5, 1.05, 0.95], [1.65, 1, 1]]},
            },
            "slots": {"inside": {"show": seen("inside", 1.5)}},
        },
        "purr": {"length": 1, "bones": {"box": {"waves": [["rotate", 1, 0.25]]}}},
        "still": {"length": 1},
        "found": {
            "length": 1.8,
            "loop": False,
            "bones": {
                "lid": {"rotate": [[0, 60, "out"], [0.14, 124], [0.26, 108]]},
                "cat": {
                    "move": [
                        [0, 0, 0, "out"],
                        [0.18, 0, up + 34],
                        [0.34, 0, up],
                        [0.6, 0, up + 14],
                        [0.85, 0, up],
                        [1.1, 0, up + 10],
                        [1.35, 0, up],
                    ]
                },
                "box": {"scale": [[0, 1.08, 0.92], [0.15, 0.96, 1.05], [0.3, 1, 1]]},
                "hearts": {"move": [[0.2, 0, -30, "out"], [1.4, 0, 26]]},
            },
            "slots": {
                "inside": {"show": seen("inside")},
                "cat": {"show": seen("cat")},
                "paws1": {"show": [[0, ""], [0.3, "paw"]]},
                "paws2": {"show": [[0, ""], [0.3, "paw"]]},
                **hearts,
            },
        },
        "nothing": {
            "length": 0.6,
            "loop": False,
            "bones": {"lid": {"rotate": opening()}},
            "slots": {"inside": {"show": seen("inside")}},
        },
        "wrong": {
            "length": 1.2,
            "loop": False,
            "bones": {
                "lid": {"rotate": [[0, 60, "out"], [0.14, 124], [0.26, 108]]},
                "pop": {
                    "move": [[0, 0, 40, "out"], [0.22, 0, 150], [0.4, 0, 136]],
                    "rotate": [[0, -30], [0.3, 12], [0.6, -8], [0.9, 0]],
                },
                "box": {"scale": [[0, 1.08, 0.92], [0.15, 0.96, 1.05], [0.3, 1, 1]]},
            },
            "slots": {"inside": {"show": seen("inside")}, "pop": {"show": seen("bone")}},
        },
    }
    armature(
        "FindCat/FindCatAni",
        bones,
        slots,
        looks,
        clips,
        ["hide", "empty", "purr", "still", "found", "nothing", "wrong"],
        [230, 200],
    )
    sheet(
        "FindCat/FindCatAni",
        {name: f"FindCat/{name}" for name in ("front", "inside", "lid", "cat", "paw", "bone")}
        | {"heart": "res/pic/anim/heart"},
    )


# --- the screens before a game ---


def open_box(thing=None):
    """As the clips show it, standing on its origin."""
    return [
        put([box(-100, -28, 200, 56, 12, "6b4232>8a5433", WOOD[3], 5)], 0, -150),
        thing,
        put(box_front(), 0, -94),
        [oval(x, -154, 18, 13, f"{HONEY[0]}>{HONEY[1]}", HONEY[3], 3.5) for x in (-58, 58)] if thing else None,
    ]


def cat_in_box():
    return open_box(put(cat_up(), 0, -200))


def pond(rx=150, ry=56):
    return [
        oval(0, 0, rx, ry, "6fb8dd", "e3c383", 8),
        oval(0, 3, rx - 10, ry - 9, "bfe9f7>7cc4e6"),
        path(f"M{-rx * 0.6:.0f} 14q12 -6 24 0t24 0M{rx * 0.2:.0f} 26q12 -6 24 0t24 0", None, "ffffff.8", 4),
    ]


def fair():
    """The meadow behind the lists, and all who play here, who stand there once."""
    flags = [(x, 150 + 40 * (1 - ((x - 320) / 320) ** 2)) for x in range(20, 640, 62)]
    line = [
        path("M-640 150Q-320 230 0 150Q320 230 640 150Q960 230 1280 150", None, WOOD[2], 4),
        [
            put(poly([(-19, 0), (19, 0), (0, 34)], 5, f"{tone[0]}>{tone[1]}", tone[3], 2.5), x, y - 2)
            for (x, y), tone in zip(flags, (ROSE, HONEY, SKY, LEAF, LILAC) * 3)
        ],
    ]
    return [put(gardens.FIELDS.place_beside(), -40, -60), line], [
        put(pond(160, 62), 470, 680),
        put(angler(), 372, 544, 0.68),
        path("M380 686q10 -7 20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0t20 0", None, "ffffff.85", 5),
        put(cat_in_box(), 160, 760, 0.86),
        [
            put(whole_mouse(k), x, y, 1.0, turn=turn)
            for k, x, y, turn in (("slow", 330, 850, 30), ("zigzag", 430, 880, 70), ("fast", 530, 850, 96))
        ],
    ]


def card(inside, sky_tone):
    """180 x 240; the game's name stands on the lower plate."""
    return [
        box(3, 7, 174, 230, 26, COCOA[1] + ".45"),
        box(3, 3, 174, 230, 26, "fffdf6", "e2b988", 3),
        box(12, 12, 156, 176, 18, sky_tone),
        inside,
        box(12, 192, 156, 32, 16, ROSE[2]),
    ]


def worth(count, x, y, size=15):
    return [put(t.star(size), x + (i - (count - 1) / 2) * size * 1.9, y) for i in range(count)]


def preview(inside, target, tone):
    """520 x 560: how it is played, and the stars that win."""
    goal = [
        box(170, 484, 180, 62, 31, "fffdf6", HONEY[3], 3.5),
        put(t.star(23), 212, 516),
        letters(str(target), 44, 280, 531, HONEY[2], HONEY[3], 3),
    ]
    return [box(2, 2, 516, 516, 40, tone, "e2b988", 4), inside, goal]


def tap(x, y, scale=0.8):
    return put(t.pointer(), x, y, scale)


def screens():
    meadow, players = fair()
    across("Common/fair", 640, 960, meadow)
    save("Minigames_ch/Common/players.png", 640, 460, players, (0, 490, 640, 460))
    mallet_up = lambda x, y, s: put(mallet(), x, y, s, turn=30)
    game(
        "HitMouse/mini_game_hitmouse",
        180,
        240,
        card(
            [
                oval(84, 146, 62, 32, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 3),
                put(whole_mouse("zigzag"), 82, 122, 1.0),
                mallet_up(158, 92, 0.62),
            ],
            "c7ea90>9bd06a",
        ),
    )
    game("FindCat/mini_game_findcat", 180, 240, card(put(cat_in_box(), 90, 184, 0.6), "ffe7d0>f3cfa0"))
    game(
        "Fishing/mini_game_fishingt",
        180,
        240,
        card(
            [
                path("M120 12L120 92", None, COCOA[3], 3),
                put(path("M8 -20L8 4C8 18 -8 18 -7 4L-7 1", None, COCOA[3], 5), 112, 112),
                put(
                    swimmer(
                        CORAL, 44, 36, [path("M-2 -32C8 -10 8 10 -2 32M20 -28C28 -10 28 10 20 28", None, "fffaf0", 10)]
                    ),
                    84,
                    134,
                ),
            ],
            "bfe9f7>5fb3de",
        ),
    )
    game("FindCat/sign", 60, 60, put(t.cat(), 30, 32, 0.62))

    def mice():
        rows = [
            [put(whole_mouse(k), x, 366, 0.82), worth(n, x, 440, 14)]
            for n, (k, x) in enumerate((("slow", 120), ("zigzag", 260), ("fast", 400)), 1)
        ]
        paths = [
            [
                box(x - 60, 22, 120, 262, 24, "fff3d6.9", "d9b27c.6", 3),
                oval(x, 150, 56, 42, f"{tone[0]}>{tone[1]}", tone[3], 3.5),
            ]
            for x, tone in ((120, ROSE), (260, HONEY), (400, SKY))
        ]
        return [
            paths,
            put(whole_mouse("slow"), 260, 168, 1.0),
            put(mallet(), 392, 112, 0.76, turn=22),
            tap(276, 210),
            put(whole_mouse("zigzag"), 120, 226, 0.8),
            box(30, 306, 460, 164, 30, "ffffff.5"),
            rows,
        ]

    def boxes():
        swap = [
            path("M196 238C222 216 298 216 324 238", None, ROSE[3], 15),
            path("M196 238C222 216 298 216 324 238", None, ROSE[1], 8),
            [
                put(poly([(-13, -13), (15, 0), (-13, 13)], 3, ROSE[1], ROSE[3], 3), x, 241, turn=turn)
                for x, turn in ((330, 42), (190, 138))
            ],
        ]
        closed = lambda x, y, s: put(
            [
                put(box_front(), 0, -94),
                box(-112, -184, 224, 40, 12, f"{ROSE[0]}>{ROSE[1]}", ROSE[3], 5),
                box(-16, -184, 32, 40, 0, HONEY[1], HONEY[3], 3),
            ],
            x,
            y,
            s,
        )
        return [
            put(cat_in_box(), 130, 218, 0.68),
            put(open_box(), 390, 218, 0.68),
            swap,
            closed(130, 462, 0.72),
            closed(390, 462, 0.72),
            tap(394, 400),
            worth(3, 390, 300, 13),
        ]

    def line():
        values = (
            (swimmer(CORAL, 34, 27), 92, worth(2, 92, 440, 13)),
            (
                put([swimmer(LEAF, 35, 30), put(t.clock(), 8, -3, 0.42)]),
                256,
                letters("+5s", 34, 256, 452, "ffffff", LEAF[3], 4),
            ),
            (
                put([prickles(32, 29, HONEY[3]), swimmer(HONEY, 34, 31, None, 0.7, cheeks=False)]),
                418,
                letters("-5s", 34, 418, 452, "ffffff", ROSE[3], 4),
            ),
        )
        return [
            box(8, 120, 504, 390, 34, "8fd6ee>3f87c0"),
            put(angler(), 216, 14, 0.8),
            path("M222 46L130 214", None, COCOA[3], 3.5),
            put(path("M8 -20L8 4C8 18 -8 18 -7 4L-7 1", None, "ffffff", 5), 122, 232, turn=26),
            put(swimmer(GOLD, 46, 38), 88, 276, 1, flip=False),
            tap(330, 214),
            [[put(fish, x, 384, 0.95), price] for fish, x, price in values],
        ]

    game("HitMouse/mini_preview_hitmouse", 520, 560, preview(mice(), 40, "c7ea90>9bd06a"))
    game("FindCat/mini_preview_findcat", 520, 560, preview(boxes(), 20, "ffe7d0>f3cfa0"))
    game("Fishing/mini_preview_fishing", 520, 560, preview(line(), 35, "d3effa>eaf8fd"))
    for name, names, tone in (
        ("HitMouse/ui_name_hitmouse", ("Hit the Mouse", "打地鼠"), ROSE),
        ("FindCat/ui_name_findcat", ("Find the Cat", "找猫咪"), HONEY),
        ("Fishing/ui_name_fishing", ("Fishing", "钓鱼"), SKY),
    ):
        words(
            name,
            460,
            110,
            lambda tongue: [
                letters(names[tongue], 66 if tongue else 58, 0, 24, f"{tone[0]}>{tone[1]}", "ffffff", 11),
                letters(names[tongue], 66 if tongue else 58, 0, 24, f"ffffff>{tone[0]}", tone[3], 5),
            ],
        )


def draw():
    for step in (common, hit_mouse, hit_mouse_clips, fishing, find_cat, find_cat_clips, screens):
        step()
