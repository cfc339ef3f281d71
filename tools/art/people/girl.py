"""The girl's skeleton. All slots that lie on one part of her are bent by the same field of weights, so that a sleeve
stays on its arm and a stocking on its leg whatever she does."""
import json

FLOOR = 616  # her soles in the pictures' space; the skeleton's origin lies there, y goes up

#        joint in the pictures' space, parent
BONES = {
    "root": ((0, 616), None),
    "floor": ((0, 616), "root"),
    "feet": ((0, 616), "root"),
    "hip": ((0, 304), "feet"),
    "chest": ((0, 264), "hip"),
    "head": ((0, 176), "chest"),
    "look": ((0, 125), "head"),
    "mouth": ((0, 153), "look"),
    "brows": ((0, 98), "look"),
    "arm_l": ((38, 205), "chest"),
    "fore_l": ((55, 265), "arm_l"),
    "arm_r": ((-38, 205), "chest"),
    "fore_r": ((-55, 265), "arm_r"),
    "hem": ((0, 262), "hip"),
    "hair": ((0, 96), "head"),
    "lock": ((0, 120), "head"),
    "drop": ((0, 134), "head"),
    "bag": ((-82, 342), "fore_r"),
    "ring": ((82, 344), "fore_l"),
}


def ramp(value, low, high):
    t = max(0.0, min(1.0, (value - low) / (high - low)))
    return t * t * (3 - 2 * t)


def trunk(x, y):
    up, legs = 1 - ramp(y, 256, 300), ramp(y, 330, 575)
    neck = (1 - ramp(y, 166, 190)) * 0.7
    return {"feet": legs, "chest": up - neck, "head": neck}


def skirt(x, y):
    swing = ramp(y, 276, 430) * 0.92
    return dict({bone: share * (1 - swing) for bone, share in trunk(x, y).items()}, hem=swing)


def behind(x, y):
    """Wings hold to her back, a train follows the skirt."""
    swing = ramp(y, 276, 430) * 0.92
    return {"hip": ramp(y, 250, 300) * (1 - swing), "hem": swing}


def arms(x, y):
    side = "l" if x > 0 else "r"
    on_arm = ramp(abs(x), 27, 40) if y < 250 else ramp(abs(x), 18, 32)
    fore, cloak = ramp(y, 250, 280), ramp(y, 380, 560) * 0.8
    return {
        "chest": (1 - on_arm) * (1 - cloak),
        "arm_" + side: on_arm * (1 - fore) * (1 - cloak),
        "fore_" + side: on_arm * fore * (1 - cloak),
        "hem": cloak,
    }


def back_hair(x, y):
    return {"hair": ramp(y, 96, 300)}


def front_hair(x, y):
    fringe = 0.55 * (1 - ramp(y, 100, 126)) * (1 - ramp(abs(x), 30, 58)) * ramp(y, 40, 80)
    return {"look": fringe, "lock": ramp(y, 136, 250)}


def face(x, y):
    return {"look": 1 - ramp((x / 52) ** 2 + ((y - 128) / 44) ** 2, 0.45, 1.0)}


def jewel(x, y):
    return {"drop": ramp(y, 132, 160)}


# From the back to the front: slot, its bone, how it is bent, the cells of its mesh, attachments and their pictures.
SLOTS = (
    ("shadow", "floor", None, None),
    ("q30", "chest", behind, (8, 14)),
    ("toufa11", "head", back_hair, (6, 12)),
    ("body", "hip", trunk, (4, 24)),
    ("xie01", "feet", trunk, (1, 9)),
    ("xie02", "feet", trunk, (1, 9)),
    ("shade", "feet", trunk, (1, 12)),
    ("q24", "hip", skirt, (6, 20)),
    ("q19", "hip", skirt, (4, 16)),
    ("arms", "chest", arms, (16, 14)),
    ("q26", "chest", arms, (22, 24)),
    ("xianglian01", "chest", None, None),
    ("face", "head", face, (8, 8)),
    ("mouth", "mouth", None, None),
    ("eyes", "look", None, None),
    ("yanjing01", "look", None, None),
    ("lid", "look", None, None),
    ("brows", "brows", None, None),
    ("toufa01", "head", front_hair, (8, 12)),
    ("erhuan01", "head", jewel, (2, 3)),
    ("toushi01", "head", None, None),
    ("huan01", "ring", None, None),
    ("bao01", "bag", None, None),
    ("fingers", "chest", arms, (16, 1)),
)
OWN = {
    "shadow": ("shadow",),
    "body": ("body",),
    "arms": ("arms",),
    "face": ("face",),
    "mouth": ("smile", "laugh", "gasp"),
    "eyes": ("eyes",),
    "lid": ("half", "shut", "glad", "winking", "wink"),
    "brows": ("brows",),
    "fingers": ("fingers",),
}  # what she is made of herself
BASE = ("toufa01", "toufa11", "shade", "q19", "q24", "q26")


def up(point):
    return point[0], FLOOR - point[1]


def attachment(box, bone, field, grid):
    x, y, w, h = box
    joint, middle = up(BONES[bone][0]), up((x + w / 2, y + h / 2))
    made = {"size": [w, h], "at": [round(middle[0] - joint[0], 2), round(middle[1] - joint[1], 2)]}
    if not field:
        return made
    columns, rows = grid
    pulls = {}
    for row in range(rows + 1):
        for column in range(columns + 1):
            shares = field(x + w * column / columns, y + h * (1 - row / rows))
            for name, share in shares.items():
                if name != bone:
                    pulls.setdefault(name, {})[row * (columns + 1) + column] = round(share, 3)
    made.update(kind="mesh", grid=[columns, rows], weights={})
    for name, shares in pulls.items():
        if any(shares.values()):
            made["weights"][name] = [shares.get(i, 0) or 0 for i in range((columns + 1) * (rows + 1))]
    return made


# All of them begin and end in the set-up pose, so that one can follow the other at any time.
ANIMATIONS = {
    "idle": {  # she breathes, looks about and blinks, and now and then swings her skirt
        "length": 9,
        "bones": {
            "hip": {
                "waves": [["x", 2, 4.5], ["y", 0.6, 3]],
                "move": [
                    [0, 0, 0],
                    [5.1, 0, 0],
                    [5.55, -3.2, -1],
                    [6.1, 3.6, 0],
                    [6.65, -2.6, -0.6],
                    [7.2, 0, 0],
                    [9, 0, 0],
                ],
            },
            "chest": {
                "waves": [["y", 1.5, 3], ["rotate", 0.8, 4.5], ["scaleX", 0.008, 3]],
                "rotate": [[0, 0], [5.1, 0], [5.55, 1.4], [6.1, -1.6], [6.65, 1], [7.2, 0], [9, 0]],
            },
            "head": {
                "waves": [["rotate", 1.7, 4.5], ["y", 0.7, 3]],
                "rotate": [[0, 0], [5, 0], [5.7, 4], [6.9, 4], [7.7, 0], [9, 0]],
            },
            "look": {
                "move": [
                    [0, 0, 0],
                    [1, 0, 0],
                    [1.5, 2.8, 0.4],
                    [2.9, 2.8, 0.4],
                    [3.4, -2.2, -0.3],
                    [4.8, -2.2, -0.3],
                    [5.6, 1, -2],
                    [6.9, 1, -2],
                    [7.5, 0, 0.6],
                    [9, 0, 0],
                ]
            },
            "arm_l": {
                "waves": [["rotate", -1.6, 3]],
                "rotate": [[0, 0], [5, 0], [5.7, -13], [6.8, -12], [7.7, 0], [9, 0]],
            },
            "arm_r": {
                "waves": [["rotate", 1.6, 3]],
                "rotate": [[0, 0], [5, 0], [5.7, 13], [6.8, 12], [7.7, 0], [9, 0]],
            },
            "fore_l": {
                "waves": [["rotate", -1.4, 4.5]],
                "rotate": [[0, 0], [5.1, 0], [5.8, -7], [6.8, -6], [7.8, 0], [9, 0]],
            },
            "fore_r": {
                "waves": [["rotate", -1.4, 4.5]],
                "rotate": [[0, 0], [5.1, 0], [5.8, 7], [6.8, 6], [7.8, 0], [9, 0]],
            },
            "hem": {
                "waves": [["rotate", 1.1, 3], ["rotate", 0.5, 1.5]],
                "rotate": [[0, 0], [5.1, 0], [5.6, 3.6], [6.15, -4.2], [6.7, 3], [7.25, -1.6], [7.8, 0], [9, 0]],
            },
            "hair": {
                "waves": [["rotate", 1.5, 3], ["rotate", 0.7, 1.5]],
                "rotate": [[0, 0], [5.2, 0], [5.8, -2.6], [6.35, 3], [6.9, -2], [7.6, 0], [9, 0]],
            },
            "lock": {
                "waves": [["rotate", 1.6, 3], ["rotate", 0.6, 1.5]],
                "rotate": [[0, 0], [5.2, 0], [5.8, -2.4], [6.35, 2.6], [6.9, -1.6], [7.6, 0], [9, 0]],
            },
            "drop": {"waves": [["x", 1.2, 1.5]]},
            "bag": {
                "waves": [["rotate", 3.4, 3]],
                "rotate": [[0, 0], [5.1, 0], [5.8, -12], [6.4, -4], [7, -10], [7.8, 2], [8.4, 0], [9, 0]],
            },
            "ring": {
                "waves": [["rotate", 2.4, 3]],
                "rotate": [[0, 0], [5.1, 0], [5.8, 11], [6.4, 4], [7, 9], [7.8, -2], [8.4, 0], [9, 0]],
            },
        },
    },
    "duanqun": {  # a short skirt: a little hop, the skirt flies
        "length": 2.4,
        "loop": False,
        "bones": {
            "feet": {"move": [[0, 0, 0], [0.25, 0, 0], [0.5, 0, 26, "in"], [0.75, 0, 0], [2.4, 0, 0]]},
            "floor": {"scale": [[0, 1], [0.25, 1], [0.5, 0.78, "in"], [0.75, 1], [2.4, 1]]},
            "hip": {
                "move": [
                    [0, 0, 0],
                    [0.22, 0, -12],
                    [0.45, 0, 2],
                    [0.75, 0, 0],
                    [0.88, 0, -9],
                    [1.15, 0, 0],
                    [1.5, 4, 0],
                    [2, -2, 0],
                    [2.4, 0, 0],
                ],
                "rotate": [[0, 0], [1.1, 0], [1.5, 2], [2.4, 0]],
            },
            "chest": {"rotate": [[0, 0], [0.5, -2], [0.9, 2], [1.5, -3], [2.4, 0]]},
            "head": {"rotate": [[0, 0], [0.25, -3], [0.6, 3], [1.1, 0], [1.5, 8], [1.9, 8], [2.4, 0]]},
            "look": {"move": [[0, 0, 0], [0.5, 0, 1.5], [1.5, 3.4, 0.5], [1.9, 3.4, 0.5], [2.4, 0, 0]]},
            "arm_l": {"rotate": [[0, 0], [0.22, 5], [0.5, -34], [0.95, -10], [1.5, -24], [1.9, -24], [2.4, 0]]},
            "arm_r": {"rotate": [[0, 0], [0.22, -5], [0.5, 34], [0.95, 8], [1.5, 12], [1.9, 12], [2.4, 0]]},
            "fore_l": {"rotate": [[0, 0], [0.5, -14], [0.95, 0], [1.5, -22], [1.9, -20], [2.4, 0]]},
            "fore_r": {"rotate": [[0, 0], [0.5, 14], [0.95, 0], [2.4, 0]]},
            "hem": {
                "rotate": [[0, 0], [0.3, 2], [0.6, -2], [1, 3], [1.5, -4], [1.95, 2], [2.4, 0]],
                "scale": [
                    [0, 1, 1],
                    [0.25, 0.97, 1.02],
                    [0.6, 1.13, 0.94],
                    [0.9, 0.97, 1.03],
                    [1.2, 1.02, 1],
                    [1.5, 1, 1],
                    [2.4, 1, 1],
                ],
            },
            "hair": {
                "rotate": [[0, 0], [0.5, 2], [1, -3], [1.6, 5], [2, -1.5], [2.4, 0]],
                "scale": [[0, 1, 1], [0.4, 1, 1.03], [0.65, 1.06, 0.93], [0.95, 1, 1.03], [1.3, 1, 1], [2.4, 1, 1]],
            },
            "lock": {"rotate": [[0, 0], [0.6, -3], [1, 3], [1.6, 5], [2.4, 0]]},
            "bag": {"rotate": [[0, 0], [0.5, -26], [0.9, 12], [1.4, -14], [1.9, -6], [2.4, 0]]},
            "ring": {"rotate": [[0, 0], [0.5, 22], [0.95, -6], [1.5, 20], [2.4, 0]]},
        },
    },
    "changqun": {  # a long skirt: a curtsy
        "length": 2.8,
        "loop": False,
        "bones": {
            "hip": {"move": [[0, 0, 0], [0.9, 0, -24], [1.4, 0, -24], [2.1, 0, 0], [2.8, 0, 0]]},
            "chest": {
                "rotate": [[0, 0], [0.9, 3], [1.4, 3], [2.2, -1.5], [2.8, 0]],
                "scale": [[0, 1, 1], [0.9, 1, 0.985], [1.4, 1, 0.985], [2.1, 1, 1], [2.8, 1, 1]],
            },
            "head": {
                "rotate": [[0, 0], [0.9, 7], [1.4, 7], [2.2, -4], [2.8, 0]],
                "move": [[0, 0, 0], [0.9, 0, -3], [1.4, 0, -3], [2.1, 0, 0], [2.8, 0, 0]],
            },
            "look": {"move": [[0, 0, 0], [0.9, 1, -4], [1.4, 1, -4], [2.1, -2.5, 0.6], [2.5, -2.5, 0.6], [2.8, 0, 0]]},
            "arm_l": {"rotate": [[0, 0], [0.9, -25], [1.4, -25], [2.3, -5], [2.8, 0]]},
            "arm_r": {"rotate": [[0, 0], [0.9, 25], [1.4, 25], [2.3, 5], [2.8, 0]]},
            "fore_l": {"rotate": [[0, 0], [0.9, -16], [1.4, -16], [2.3, 0], [2.8, 0]]},
            "fore_r": {"rotate": [[0, 0], [0.9, 16], [1.4, 16], [2.3, 0], [2.8, 0]]},
            "hem": {
                "scale": [[0, 1, 1], [0.9, 1.1, 0.94], [1.4, 1.1, 0.94], [2.1, 0.98, 1], [2.8, 1, 1]],
                "rotate": [[0, 0], [0.5, -1], [1.2, 0.6], [1.9, 2.4], [2.4, -1], [2.8, 0]],
            },
            "hair": {"rotate": [[0, 0], [0.9, -5], [1.5, -6], [2.3, 3], [2.8, 0]]},
            "lock": {"rotate": [[0, 0], [0.9, -7], [1.5, -7], [2.3, 3], [2.8, 0]]},
            "bag": {"rotate": [[0, 0], [0.9, -30], [1.5, -36], [2.2, 4], [2.8, 0]]},
            "ring": {"rotate": [[0, 0], [0.9, 22], [1.5, 24], [2.8, 0]]},
        },
    },
    "jinshenyi": {  # something tight: a step to each side, as on a catwalk
        "length": 2.6,
        "loop": False,
        "bones": {
            "hip": {
                "move": [[0, 0, 0], [0.5, 8, -3], [1.1, -8, -3], [1.7, 7, -2], [2.1, 7, -2], [2.6, 0, 0]],
                "rotate": [[0, 0], [0.5, -3], [1.1, 3], [1.7, -3.5], [2.1, -3.5], [2.6, 0]],
            },
            "chest": {"rotate": [[0, 0], [0.5, 5], [1.1, -5], [1.7, 6], [2.1, 6], [2.6, 0]]},
            "head": {"rotate": [[0, 0], [0.5, -4], [1.1, 4], [1.7, -8], [2.1, -8], [2.6, 0]]},
            "look": {"move": [[0, 0, 0], [0.5, 3, 0], [1.1, -3, 0], [1.7, 3.6, 0.6], [2.1, 3.6, 0.6], [2.6, 0, 0]]},
            "arm_l": {"rotate": [[0, 0], [0.5, -8], [1.1, 4], [1.7, -36], [2.1, -36], [2.6, 0]]},
            "fore_l": {"rotate": [[0, 0], [1.1, 0], [1.7, 34], [2.1, 34], [2.6, 0]]},
            "arm_r": {"rotate": [[0, 0], [0.5, -4], [1.1, 10], [1.7, 4], [2.6, 0]]},
            "fore_r": {"rotate": [[0, 0], [1.1, 6], [2.6, 0]]},
            "hem": {"rotate": [[0, 0], [0.5, 3], [1.1, -3], [1.7, 3.5], [2.1, 3.5], [2.6, 0]]},
            "hair": {"rotate": [[0, 0], [0.6, -4], [1.2, 5], [1.8, -4], [2.6, 0]]},
            "lock": {"rotate": [[0, 0], [0.6, -5], [1.2, 5], [1.8, -3], [2.6, 0]]},
            "bag": {"rotate": [[0, 0], [0.6, 10], [1.2, -14], [1.8, 8], [2.6, 0]]},
            "ring": {"rotate": [[0, 0], [1.7, 4], [2.6, 0]]},
        },
    },
}


# What her face says meanwhile: (from, until, look) of her lids, (from, look) of her mouth, (time, height) of her brows.
FACES = {
    "idle": (
        [(2.3, 2.49, "shut"), (4.7, 4.89, "shut"), (5.75, 6.6, "glad"), (8.1, 8.29, "shut")],
        [(5.25, "laugh"), (7.2, "smile")],
        [(0, 0), (1, 0), (1.5, 1.6), (2.9, 1.6), (3.4, 0), (5.1, 0), (5.5, 2), (7, 2), (7.5, 0), (9, 0)],
    ),
    "duanqun": (
        [(1.42, 2, "wink")],
        [(0.22, "gasp"), (0.8, "laugh"), (2.16, "smile")],
        [(0, 0), (0.25, 0), (0.45, 4), (0.75, 3.6), (1, 1), (2, 1), (2.4, 0)],
    ),
    "changqun": (
        [(0.7, 1.6, "shut")],
        [(1.75, "laugh"), (2.55, "smile")],
        [(0, 0), (0.9, 1), (1.5, 1), (2, 2.4), (2.5, 2), (2.8, 0)],
    ),
    "jinshenyi": (
        [(0.75, 0.94, "shut"), (1.6, 2.15, "wink")],
        [(1.35, "laugh"), (2.35, "smile")],
        [(0, 0), (0.5, 1.4), (1.1, 1.4), (1.7, 2), (2.1, 2), (2.6, 0)],
    ),
}
ON_THE_WAY = {"shut": "half", "glad": "half", "wink": "winking"}


def add_face(animation, lids, mouths, brows):
    """A lid passes half way, and a mouth closes a little before it takes another shape."""
    shut, said, size = [[0, ""]], [[0, "smile"]], [[0, 1, 1]]
    for start, end, look in lids:
        way = ON_THE_WAY[look]
        shut += [[start, way], [round(start + 0.05, 2), look], [round(end - 0.05, 2), way], [end, ""]]
    for time, look in mouths:
        said.append([time, look])
        size += [[round(time + after, 2), *scale] for after, *scale in ((-0.1, 1, 1), (0, 0.84, 0.4), (0.14, 1, 1))]
    animation["bones"].update(mouth={"scale": size}, brows={"move": [[time, 0, high] for time, high in brows]})
    animation["slots"] = {"lid": {"show": shut}, "mouth": {"show": said}}


for name, animation in ANIMATIONS.items():
    add_face(animation, *FACES[name])


def write_skeleton(write, boxes):
    bones, slots, attachments, atlas = [], [], {}, "# What she is made of, and what she wears when a part is empty\n"
    for name, (joint, parent) in BONES.items():
        here, there = up(joint), up(BONES[parent][0]) if parent else (0, 0)
        bones.append(
            dict(
                {"name": name}, **({"parent": parent, "at": [here[0] - there[0], here[1] - there[1]]} if parent else {})
            )
        )
    for slot, bone, field, grid in SLOTS:
        own = OWN.get(slot, ("p_" + slot,))
        slots.append(dict({"name": slot, "bone": bone}, **({} if slot == "lid" else {"show": own[0]})))
        attachments[slot] = {name: attachment(boxes[name if slot in OWN else slot], bone, field, grid) for name in own}
        if slot in OWN:
            atlas += "".join("%s = res/art/garment/%s.svg\n" % (name, name) for name in own)
    atlas += "".join("p_%s = res/pic/dress/dressPic/base_000_%s.png\n" % (slot, slot) for slot in BASE)
    write("res/spine/person/pemtiora.atlas", atlas)

    def lines(things):
        return ",\n".join(
            "    "
            + (json.dumps(k) + ": " if k else "")
            + json.dumps(v, separators=(",", ":" if len(json.dumps(v)) > 400 else ": "))
            for k, v in things
        )

    text = (
        '{\n  "mix": 0.2,\n'
        + ",\n".join(
            '  "%s": %s\n%s\n  %s' % (name, marks[0], lines(things), marks[1])
            for name, marks, things in (
                ("bones", "[]", [(None, b) for b in bones]),
                ("slots", "[]", [(None, s) for s in slots]),
                ("attachments", "{}", attachments.items()),
                ("animations", "{}", ANIMATIONS.items()),
            )
        )
        + "\n}\n"
    )
    write("res/spine/person/pemtiora.json", text)
