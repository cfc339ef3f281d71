"""Writes the first pets: a sunflower elf, a cherry elf and a little demon from Halloween, who share a skeleton. The other elves
are in elves.py."""
from figure import SHADOW, write_skeleton
from motifs import drop
from paper import write
from pen import *

FLOOR = 170
LASH = "5a3540"

# Each part's picture: its window of the pet's space, which is 200 wide with the soles on 170.
BOXES = {
    "wing": (2, 62, 74, 74),
    "back": (-62, -6, 124, 124),
    "leg": (0, 138, 30, 34),
    "body": (-32, 96, 64, 56),
    "arm": (14, 96, 38, 36),
    "head": (-60, -14, 120, 126),
    "tail": (10, 100, 60, 52),
    "open": (-30, 50, 60, 30),
    "shut": (-30, 50, 60, 30),
    "happy": (-30, 50, 60, 30),
    "smile": (-12, 76, 24, 16),
    "laugh": (-12, 76, 24, 16),
}

ELVES = {
    "1001": {
        "skin": "ffe6d2",
        "skin_line": "c98a6a",
        "hair": "b5793e",
        "dress": "8fcb62",
        "dress_line": "4f8538",
        "wing": "d9f2b4",
        "wing_line": "7fae58",
        "eye": "6a4630",
    },
    "1002": {
        "skin": "ffeade",
        "skin_line": "cf8f80",
        "hair": "f2a3bd",
        "dress": "ffc6d8",
        "dress_line": "c46a88",
        "wing": "fff0f6",
        "wing_line": "e39ab4",
        "eye": "a84a6a",
    },
    "1003": {
        "skin": "ffe2cf",
        "skin_line": "c08064",
        "hair": "6a4a92",
        "dress": "7c58b0",
        "dress_line": "46306e",
        "wing": "5b4088",
        "wing_line": "372558",
        "eye": "c85a28",
    },
}


def tone(color_, part):
    """Towards white above 0, towards a warm shadow below."""
    rgb = [int(color_[i : i + 2], 16) for i in (0, 2, 4)]
    goal = (255, 255, 255) if part > 0 else [c * k for c, k in zip(rgb, (0.42, 0.22, 0.38))]
    return "".join("%02x" % round(c + (g - c) * abs(part)) for c, g in zip(rgb, goal))


def wing(pet, w):
    if pet == "1003":  # a bat's
        outline = trace("10 106c, 22 84, 44 68, 70 70c, 66 84, 72 100c, 58 98, 54 112c, 42 106, 34 118c, 26 112")
        return (
            shape(outline, w["wing"], w["wing_line"], 2)
            + stroke([(12, 106), (40, 92), (68, 74)], w["wing_line"], 1.4)
            + stroke([(12, 106), (36, 104), (54, 110)], w["wing_line"], 1.4)
        )
    high = [(10, 106, "c"), (24, 76), (50, 64), (70, 74), (66, 94), (40, 108)]
    low = [(10, 106, "c"), (34, 106), (54, 114), (54, 128), (34, 130), (18, 118)]
    out = shape(low, w["wing"], w["wing_line"], 1.8, opacity=0.9) + shape(
        high, w["wing"], w["wing_line"], 1.8, opacity=0.9
    )
    return (
        out
        + sliver([(16, 102), (36, 84), (58, 76)], "ffffff", 5, opacity=0.8)
        + stroke([(18, 110), (34, 114), (46, 122)], w["wing_line"], 1, opacity=0.6)
    )


def back(pet, w):
    if pet == "1001":  # a sunflower's petals
        out = ""
        for count, size, fill in ((14, 57, "f6a92e"), (14, 54, "ffcf46")):
            for i in range(count):
                petal = shape(drop(size, 9.5), fill, "b5701f", 1.6) + sliver(
                    [(0, -34), (0, -size + 6)], "e08f1f", 2, opacity=0.7
                )
                out += at(0, 56, petal, 360 / count * (i + (0.5 if size == 57 else 0)))
        return out + circle(0, 56, 38, "9a5f2c", "6d3f1c", 2)
    if pet == "1002":
        half = trace("0 16, 30 22, 46 48, 46 78, 52 98, 44 110c, 30 104, 0 106")
        return shape(both(half), tone(w["hair"], -0.14), tone(w["hair"], -0.6), 2)
    half = trace("0 16, 30 22, 44 48, 43 72, 36 88, 20 92, 0 94")
    return shape(both(half), tone(w["hair"], -0.2), tone(w["hair"], -0.6), 2)


def leg(pet, w):
    sock = {"1001": "fff4d8", "1002": "ffffff", "1003": "f7a043"}[pet]
    out = shape([(5, 140, "c"), (15, 140, "c"), (15.4, 158), (5, 158)], sock, tone(sock, -0.4), 1.6)
    return out + shape(trace("4 156, 10 152, 17 156, 23 163, 20 170, 6 170, 3 164"), w["dress"], w["dress_line"], 1.8)


def body(pet, w):
    trunk = trace("0 98, 9 99, 15 104, 18 116, 26 138, 27 145c, 14 148, 0 147")
    out = fade("pet", tone(w["dress"], 0.25), w["dress"], tone(w["dress"], -0.12))
    if pet == "1001":
        for x in (-20, 20, -7, 7):
            out += at(
                x * 0.6,
                110,
                shape(
                    [(0, 0, "c"), (9, 14), (7, 30), (0, 41, "c"), (-7, 30), (-9, 14)], "url(#pet)", w["dress_line"], 1.7
                )
                + stroke([(0, 8), (0, 34)], w["dress_line"], 1, opacity=0.6),
                -x * 1.5,
            )
        return (
            out
            + shape(both([(0, 98), (10, 99), (15, 106), (14, 118, "c"), (0, 122)]), "url(#pet)", w["dress_line"], 1.7)
            + circle(0, 108, 3, "ffcf46", "b5701f", 1.3)
        )
    if pet == "1002":
        for turn in (-52, 52, -26, 26, 0):
            out += at(
                0,
                108,
                shape(
                    trace("0 0c, 11 20, 9 36, 3 40c, 0 36c, -3 40c, -9 36, -11 20"), "url(#pet)", w["dress_line"], 1.7
                )
                + sliver([(0, 10), (0, 32)], "e88aa8", 2, opacity=0.6),
                turn * 0.72,
            )
        return (
            out
            + shape(both([(0, 98), (10, 99), (15, 106), (13, 117, "c"), (0, 120)]), "fff4f8", w["dress_line"], 1.7)
            + circle(0, 110, 3, "f0567a", "a83052", 1.3)
        )
    out += shape(both(trunk), "url(#pet)", w["dress_line"], 1.9) + shape(
        both([(0, 114), (16.5, 110, "c"), (18.5, 118, "c"), (0, 122)]), "f7a043", "a8541c", 1.5
    )
    return out + "".join(
        at(x, 135, shape(trace("0 -5c, 2 -1, 5.4 0c, 2 1, 0 5c, -2 1, -5.4 0c, -2 -1"), "ffd45c", "b5701f", 0.9))
        for x in (-13, 0, 13)
    )


def arm(pet, w):
    hand = circle(43, 125, 5, w["skin"], w["skin_line"], 1.6)
    sleeve = [(16, 102), (24, 100), (38, 112), (44, 121), (37, 126), (24, 118)]
    return hand + shape(sleeve, "fff4f8" if pet == "1002" else w["dress"], w["dress_line"], 1.8)


def tail(pet, w):
    if pet != "1003":
        return ""
    line = [(12, 140), (30, 148), (46, 138), (50, 120)]
    return cord(line, w["wing"], w["wing_line"], 3, 3) + shape(
        [(50, 104, "c"), (60, 116, "c"), (51, 122), (41, 115, "c")], w["wing"], w["wing_line"], 1.8
    )


def sprout():
    out = stroke([(0, 16), (2, 6), (-4, 0)], "4f8538", 3) + shape(
        [(-4, 1, "c"), (-16, -4), (-22, -12, "c"), (-10, -12)], "8fcb62", "4f8538", 1.6
    )
    return out + shape([(0, 4, "c"), (12, 0), (20, -10, "c"), (8, -10)], "8fcb62", "4f8538", 1.6)


def head(pet, w):
    out = (
        glow("petblush", 0, 0, 8, (0, "ff8f95", 0.55), (1, "ff8f95", 0))
        + fade("petface", tone(w["skin"], 0.35), w["skin"])
        + fade("pethair", tone(w["hair"], 0.18), w["hair"], tone(w["hair"], -0.15))
    )
    face = trace("0 22, 24 28, 36 48, 36 70, 26 88, 10 95, 0 96")
    line, light = tone(w["hair"], -0.6), tone(w["hair"], 0.5)
    if pet != "1001":
        for x in (-36, 36):  # an elf's ears
            side = 1 if x > 0 else -1
            out += shape(
                [(side * 33, 60, "c"), (side * 46, 50), (side * 55, 48, "c"), (side * 50, 62), (side * 34, 74, "c")],
                w["skin"],
                w["skin_line"],
                1.8,
            )
    out += shape(both(face), "url(#petface)", w["skin_line"], 2)
    out += "".join(at(x, 79, ellipse(0, 0, 8, 5.4, "url(#petblush)")) for x in (-23, 23))
    top = trace("-39 66c, -40 44, -24 20, 0 14, 24 20, 40 44, 39 66c")
    fringe = {
        "1001": trace("33 52, 24 56c, 18 44c, 6 54c, 0 42c, -10 54c, -18 43c, -26 56c, -33 52"),
        "1002": trace("34 50, 27 42, 16 36c, 2 50, -14 54c, -12 46c, -26 54, -33 58"),
        "1003": trace("34 50, 29 58c, 22 42c, 13 54c, 6 40c, 0 58c, -6 40c, -13 54c, -22 42c, -29 58c, -34 50"),
    }[pet]
    out += shape(top + fringe, "url(#pethair)", line, 2) + sliver(
        [(-30, 40), (-18, 28), (0, 24), (14, 26)], light, 5, opacity=0.55
    )
    if pet == "1001":
        out += sprout()
    if pet == "1002":
        for x, y, size in ((-28, 26, 1.5), (-14, 16, 1.0), (30, 30, 1.0)):
            petals = "".join(
                at(
                    0,
                    0,
                    shape(trace("0 0c, 5 -6, 3.4 -10.4, 0 -8.6c, -3.4 -10.4, -5 -6"), "fff0f5", "d97a98", 1.2),
                    72 * i,
                )
                for i in range(5)
            )
            out += at(x, y, petals + circle(0, 0, 2.4, "ffd45c", "d97a98", 1), 10, size * 0.9)
        out += (
            stroke([(38, 52), (42, 66)], "6f9a4a", 1.6)
            + stroke([(38, 52), (34, 68)], "6f9a4a", 1.6)
            + circle(42, 70, 4.6, "ee4f68", "9c2e48", 1.3)
            + circle(33.6, 72, 4.6, "ee4f68", "9c2e48", 1.3)
        )
        out += circle(40.6, 68.4, 1.2, "ffffff") + circle(32.2, 70.4, 1.2, "ffffff")
    if pet == "1003":
        hat = trace("-34 28c, -38 14, -26 2, -10 0, 0 2, 10 0, 26 2, 38 14, 34 28c, 16 21, 0 19, -16 21")
        out += "".join(
            shape(
                [(side * 24, 10, "c"), (side * 30, -6), (side * 42, -12, "c"), (side * 41, 4), (side * 36, 16, "c")],
                "e0506a",
                "8a2c46",
                1.8,
            )
            for side in (-1, 1)
        )
        out += stroke([(0, 2), (2, -7), (8, -10)], "4f7f3e", 4.4) + shape(hat, "f7963a", "a8541c", 2)
        out += "".join(
            stroke(way([(8, 1), (15, 10), (15, 21)]), "d9742a", 1.6) for way in (lambda p: p, mirror)
        ) + stroke([(-26, 12), (-18, 6), (-10, 5)], "ffd09a", 3, opacity=0.8)
        out += shape([(-3, 88, "c"), (3, 88, "c"), (0, 88.2)], "ffffff")
    return out


def eye(way, w):
    out = ""
    for side in (-1, 1):
        x = side * 17
        if way == "open":
            out += (
                ellipse(x, 66, 6.4, 8.6, tone(w["eye"], -0.55))
                + ellipse(x, 69.4, 4.6, 4.6, tone(w["eye"], 0.25))
                + ellipse(x, 65.6, 2.6, 3.6, tone(w["eye"], -0.8))
            )
            out += (
                circle(x - 2.2, 62, 2.5, "ffffff")
                + circle(x + 2.4, 69.6, 1.2, "ffffff")
                + sliver([(x - side * 7, 60), (x, 56.4), (x + side * 7, 60), (x + side * 9.6, 58)], LASH, 3)
            )
        else:
            bend = 5 if way == "shut" else -6
            out += stroke([(x - 7, 67 - bend * 0.4), (x, 67 + bend * 0.6), (x + 7, 67 - bend * 0.4)], LASH, 2.6)
    return out


def mouth(way, pet):
    tooth = (
        shape([(-5, 80.6, "c"), (-1.6, 81.2, "c"), (-3.2, 84.6, "c")], "ffffff", "a8404f", 0.6) if pet == "1003" else ""
    )
    if way == "smile":
        return stroke([(-6, 80), (0, 83.6), (6, 80)], "a8404f", 2) + tooth
    return (
        shape([(-8, 79, "c"), (0, 80.4), (8, 79, "c"), (5.4, 87), (0, 90), (-5.4, 87)], "c9505f", "a8404f", 1.5)
        + ellipse(0, 87, 3.4, 2, "ff9da3")
        + tooth
    )


def up(x, y):
    return x, FLOOR - y


BONES = {
    "root": ((0, 170), None),
    "all": ((0, 170), "root"),
    "body": ((0, 140), "all"),
    "head": ((0, 100), "body"),
    "face": ((0, 66), "head"),
    "wing_l": ((8, 108), "body"),
    "wing_r": ((-8, 108), "body"),
    "arm_l": ((18, 106), "body"),
    "arm_r": ((-18, 106), "body"),
    "leg_l": ((10, 142), "all"),
    "leg_r": ((-10, 142), "all"),
    "tail": ((12, 140), "body"),
}
SLOTS = (
    ("wing_r", "wing"),
    ("wing_l", "wing"),
    ("tail", "tail"),
    ("back", "back"),
    ("leg_r", "leg"),
    ("leg_l", "leg"),
    ("body", "body"),
    ("arm_r", "arm"),
    ("arm_l", "arm"),
    ("head", "head"),
    ("eyes", "open"),
    ("mouth", "smile"),
)
ON = {"back": "head", "eyes": "face", "mouth": "face"}

BLINK = [[0, "open"], [2.2, "shut"], [2.32, "open"]]
SWAY = {"tail": {"waves": [["rotate", 8, 1.5]]}}


def flutter(seconds):
    return {"wing_l": {"waves": [["scaleX", 0.14, seconds]]}, "wing_r": {"waves": [["scaleX", 0.14, seconds]]}}


ANIMATIONS = {
    "idle": {
        "length": 3,
        "bones": dict(
            {
                "all": {"waves": [["y", 2.5, 3]]},
                "body": {"waves": [["scaleY", 0.014, 1.5]]},
                "head": {"waves": [["rotate", 3, 3]]},
                "arm_l": {"waves": [["rotate", 5, 1.5]]},
                "arm_r": {"waves": [["rotate", -5, 1.5]]},
            },
            **flutter(0.5),
            **SWAY
        ),
        "slots": {"eyes": {"show": BLINK}},
    },
    "hello": {
        "length": 2,
        "loop": False,
        "bones": dict(
            {
                "arm_l": {
                    "rotate": [
                        [0, 0],
                        [0.3, -78],
                        [0.55, -50],
                        [0.8, -82],
                        [1.05, -50],
                        [1.3, -82],
                        [1.55, -70],
                        [2, 0],
                    ]
                },
                "head": {"rotate": [[0, 0], [0.4, 9], [1.5, 9], [2, 0]]},
                "body": {"rotate": [[0, 0], [0.4, -3], [1.5, -3], [2, 0]]},
            },
            **flutter(0.25)
        ),
        "slots": {"mouth": {"show": [[0, "smile"], [0.3, "laugh"], [1.6, "smile"]]}},
    },
    "jump": {
        "length": 1.6,
        "loop": False,
        "bones": dict(
            {
                "all": {
                    "move": [
                        [0, 0, 0],
                        [0.2, 0, 0],
                        [0.5, 0, 46, "in"],
                        [0.8, 0, 0],
                        [0.95, 0, 0],
                        [1.15, 0, 18, "in"],
                        [1.35, 0, 0],
                        [1.6, 0, 0],
                    ],
                    "scale": [
                        [0, 1, 1],
                        [0.18, 1.1, 0.86],
                        [0.4, 0.94, 1.08],
                        [0.78, 1, 1],
                        [0.86, 1.12, 0.85],
                        [1.05, 0.98, 1.03],
                        [1.36, 1, 1],
                        [1.42, 1.05, 0.94],
                        [1.6, 1, 1],
                    ],
                },
                "arm_l": {"rotate": [[0, 0], [0.2, 10], [0.5, -95], [0.85, 0], [1.15, -50], [1.4, 0]]},
                "arm_r": {"rotate": [[0, 0], [0.2, -10], [0.5, 95], [0.85, 0], [1.15, 50], [1.4, 0]]},
                "leg_l": {"rotate": [[0, 0], [0.5, -18], [0.8, 0]]},
                "leg_r": {"rotate": [[0, 0], [0.5, 18], [0.8, 0]]},
            },
            **flutter(0.2)
        ),
        "slots": {
            "eyes": {"show": [[0, "open"], [0.35, "happy"], [0.9, "open"]]},
            "mouth": {"show": [[0, "smile"], [0.3, "laugh"], [1.4, "smile"]]},
        },
    },
    "turn": {
        "length": 1.8,
        "loop": False,
        "bones": dict(
            {
                "all": {
                    "scale": [
                        [0, 1, 1],
                        [0.25, 0.12, 1.02],
                        [0.5, -1, 1],
                        [0.75, -0.12, 1.02],
                        [1, 1, 1],
                        [1.12, 1.08, 0.94],
                        [1.3, 1, 1],
                        [1.8, 1, 1],
                    ],
                    "move": [[0, 0, 0], [0.5, 0, 22], [1, 0, 0]],
                },
                "arm_l": {"rotate": [[0, 0], [0.4, -60], [1, -20], [1.4, -80], [1.8, 0]]},
                "arm_r": {"rotate": [[0, 0], [0.4, 60], [1, 20], [1.4, 80], [1.8, 0]]},
                "head": {"rotate": [[0, 0], [1, 0], [1.35, -8], [1.8, 0]]},
            },
            **flutter(0.2)
        ),
        "slots": {"mouth": {"show": [[0, "smile"], [1, "laugh"], [1.6, "smile"]]}},
    },
    "laugh": {
        "length": 1.8,
        "loop": False,
        "bones": dict(
            {
                "body": {
                    "scale": [[0, 1, 1]]
                    + [[0.2 * i, 1, 1.035 if i % 2 else 0.985] for i in range(1, 8)]
                    + [[1.8, 1, 1]],
                    "rotate": [[0, 0], [0.3, -5], [1.4, -5], [1.8, 0]],
                },
                "head": {"rotate": [[0, 0], [0.3, -8], [0.8, 6], [1.3, -6], [1.8, 0]]},
                "arm_l": {"rotate": [[0, 0], [0.3, 38], [1.4, 38], [1.8, 0]]},
                "arm_r": {"rotate": [[0, 0], [0.3, -38], [1.4, -38], [1.8, 0]]},
            },
            **flutter(0.3)
        ),
        "slots": {
            "eyes": {"show": [[0, "open"], [0.2, "happy"], [1.55, "open"]]},
            "mouth": {"show": [[0, "smile"], [0.2, "laugh"], [1.55, "smile"]]},
        },
    },
}


def write_skeletons():
    bones, slots, attachments = [], [], {}
    for name, (joint, parent) in BONES.items():
        here, there = up(*joint), up(*BONES[parent][0]) if parent else (0, 0)
        bone = {"name": name}
        if parent:
            bone.update(parent=parent, at=[here[0] - there[0], here[1] - there[1]])
        if name.endswith("_r"):
            bone["scale"] = [-1, 1]  # its picture is her left one's
        bones.append(bone)
    for slot, shown in SLOTS:
        bone = ON.get(slot, slot)
        slots.append({"name": slot, "bone": bone, "show": shown})
        attachments[slot] = {}
        for name in {"eyes": ("open", "shut", "happy"), "mouth": ("smile", "laugh")}.get(slot, (shown,)):
            x, y, w, h = BOXES[name]
            joint, middle = up(*BONES[bone][0]), up(x + w / 2, y + h / 2)
            side = -1 if slot.endswith("_r") else 1
            attachments[slot][name] = {"size": [w, h], "at": [middle[0] - joint[0] * side, middle[1] - joint[1]]}
    for pet in ELVES:
        write(
            "res/spine/pet/%s.atlas" % pet,
            "".join("%s = res/art/pet/%s_%s.svg\n" % (part, pet, part) for part in BOXES) + "shadow = %s\n" % SHADOW,
        )
        if pet != "1001":
            write("res/spine/pet/%s.json" % pet, '{"like": "res/spine/pet/1001.json"}\n')
    write_skeleton("res/spine/pet/1001", bones, slots, attachments, ANIMATIONS)


def parts_of(pet, w):
    return {
        "wing": wing(pet, w),
        "back": back(pet, w),
        "leg": leg(pet, w),
        "body": body(pet, w),
        "arm": arm(pet, w),
        "tail": tail(pet, w),
        "head": head(pet, w),
        "open": eye("open", w),
        "shut": eye("shut", w),
        "happy": eye("happy", w),
        "smile": mouth("smile", pet),
        "laugh": mouth("laugh", pet),
    }


def whole(pet):
    """All its parts."""
    put = lambda part: "{include:res/art/pet/%s_%s.svg}\n" % (pet, part)
    both_ = lambda part: put(part) + '<g transform="scale(-1 1)">' + put(part) + "</g>\n"
    return (
        both_("wing")
        + put("tail")
        + put("back")
        + both_("leg")
        + put("body")
        + both_("arm")
        + put("head")
        + put("open")
        + put("smile")
    )


def draw():
    for pet, w in ELVES.items():
        for part, inside in parts_of(pet, w).items():
            write("res/art/pet/%s_%s.svg" % (pet, part), svg(BOXES[part], inside))
        for name, size in (("pet_" + pet, (160, 190)), ("petGetTipIcon_%d" % (int(pet) - 1000), (272, 323))):
            write("res/pic/form/petShop/%s.png.svg" % name, svg((-80, -16, 160, 190), whole(pet), size))
    write_skeletons()
