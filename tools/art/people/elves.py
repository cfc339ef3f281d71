"""Draws the flowers' elves, each a person: a face, a figure and a way to move of her or his own. One is a function that says how
it is made and returns how it moves; its name, words and price are its line in tools/tables/elves.txt.

They walk to the left and come back mirrored ("jump", again and again), so that who looks aside looks to the left."""
import math

import make
from figure import Figure, clip
from motifs import drop
from paper import HONEY, LEAF, ROSE, SKY, WOOD, write
from pen import *
from pets import LASH, tone

WHITE = ("ffffff", "fffaf2", "f3e4d6", "b99a86")
TIN = ("eef7fb", "c3dbe6", "95b6c6", "5f8496")
FAIR, WARM, BROWN = (
    ("fff3e8", "ffe2cd", "f6c8ac", "c98a6a"),
    ("ffe6cc", "f8cda6", "e9b083", "a8694a"),
    ("e0ad86", "c98e66", "ad7049", "75452f"),
)


def dye(main):
    """light, main, deep and line of a colour."""
    return tone(main, 0.3), main, tone(main, -0.18), tone(main, -0.58)


def cut(points, dyed, width=1.9, **more):
    return shape(points, "%s>%s" % (dyed[0], dyed[1]), dyed[3], width, **more)


def ball(x, y, rx, ry, dyed, width=1.9):
    return ellipse(x, y, rx, ry, "%s>%s" % (dyed[0], dyed[1]), dyed[3], width)


def limb(points, dyed, width=1.8):
    """points: x, y, radius from the shoulder to the hand, where it is round."""
    (ax, ay, _), (bx, by, r) = points[-2:]
    far = math.dist((ax, ay), (bx, by)) / r
    return cut(tube([*points, (bx + (bx - ax) / far * 0.75, by + (by - ay) / far * 0.75, r * 0.6)]), dyed, width)


def leaf(length, wide, dyed=LEAF):
    """From the origin upwards."""
    return cut([(0, 0, "c"), (wide, -length * 0.45), (0, -length, "c"), (-wide, -length * 0.45)], dyed) + stroke(
        [(0, -length * 0.1), (0, -length * 0.75)], dyed[3], 1.1, opacity=0.6
    )


def ring(count, petal, start=0):
    return "".join(at(0, 0, petal, start + 360 * i / count) for i in range(count))


def lying(x, y, inside, flat=0.4):
    """Seen from the side: a flower worn as a hat or a skirt."""
    return group(inside, transform="translate(%s %s) scale(1 %.2f)" % (n(x), n(y), flat))


# ---------------------------------------------------------------- faces, about their own middle


def face(skin=FAIR, wide=1.0, chin=36, ears=1, blush="ff8f95"):
    """About 72 wide; ears: how long."""
    out = ""
    for side in (-1, 1) if ears else ():
        out += cut(
            [
                (side * 32 * wide, 0, "c"),
                (side * (34 * wide + 12 * ears), -11),
                (side * (34 * wide + 20 * ears), -13, "c"),
                (side * (34 * wide + 14 * ears), 3),
                (side * 33 * wide, 14, "c"),
            ],
            skin,
            1.8,
        )
    out += cut(
        both(
            [
                (0, -38),
                (24 * wide, -32),
                (36 * wide, -12),
                (36 * wide, 10),
                (26 * wide, chin - 9),
                (10, chin - 1),
                (0, chin),
            ]
        ),
        skin,
        2,
    )
    return out + "".join(ellipse(side * 23 * wide, 19, 7.4, 4.8, blush, opacity=0.34) for side in (-1, 1))


def eyes(iris, lash=True, wink=False):
    """The pictures of a pair of eyes."""

    def pair(left, right):
        return at(-17, 6, left(-1)) + at(17, 6, right(1))

    def open_(side):
        out = (
            ellipse(0, 0, 6.4, 8.6, tone(iris, -0.55))
            + ellipse(0, 3.4, 4.6, 4.6, tone(iris, 0.25))
            + ellipse(0, -0.4, 2.6, 3.6, tone(iris, -0.8))
            + circle(-2.2, -4, 2.5, "ffffff")
            + circle(2.4, 3.6, 1.2, "ffffff")
        )
        return out + (
            sliver([(-side * 7, -6), (0, -9.6), (side * 7, -6), (side * 9.6, -8)], LASH, 3)
            if lash
            else sliver([(-7.4, -5), (0, -9.4), (7.4, -5)], LASH, 2.6)
        )

    def bent(bend):
        return lambda side: stroke([(-7, 1 - bend * 0.4), (0, 1 + bend * 0.6), (7, 1 - bend * 0.4)], LASH, 2.6)

    both_ = {name: pair(one, one) for name, one in (("open", open_), ("shut", bent(5)), ("happy", bent(-6)))}
    return dict(both_, wink=pair(bent(-6), open_)) if wink else both_


def drowsy(iris):
    """Half closed."""

    def one(side):
        half = [(-6.4, 1, "c"), (0, -0.4), (6.4, 1, "c"), (4.4, 7), (0, 8.8), (-4.4, 7)]
        return (
            shape(half, tone(iris, -0.45))
            + ellipse(0, 5, 4, 2.8, tone(iris, 0.25))
            + circle(-2.2, 3.4, 1.7, "ffffff")
            + sliver([(-side * 9, 2.6), (0, -1.2), (side * 8, 1.8), (side * 11, 3.8)], LASH, 3.4)
        )

    return "".join(at(side * 17, 6, one(side)) for side in (-1, 1))


MOUTHS = {
    "smile": stroke([(-6, 20), (0, 23.6), (6, 20)], "a8404f", 2),
    "small": stroke([(-3.4, 21), (0, 22.6), (3.4, 21)], "a8404f", 2),
    "o": ellipse(0, 23, 3.6, 4.4, "c9505f", "a8404f", 1.4),
    "laugh": shape([(-8, 19, "c"), (0, 20.4), (8, 19, "c"), (5.4, 27), (0, 30), (-5.4, 27)], "c9505f", "a8404f", 1.5)
    + ellipse(0, 27, 3.4, 2, "ff9da3"),
}
MOUTHS["tongue"] = MOUTHS["laugh"] + cut([(-4, 26, "c"), (4, 26, "c"), (4, 34), (0, 37), (-4, 34)], ROSE, 1.2)


def look(elf, x, y, size=1.0, iris="6a4630", mouths="smile laugh", on="head", name="", **more):
    """Eyes and mouth, each with its pictures."""
    kinds = eyes(iris, **more) if isinstance(iris, str) else iris
    elf.part(name + "eyes", on=on, **{kind: at(x, y, drawing, 0, size) for kind, drawing in kinds.items()})
    elf.part(name + "mouth", on=on, **{kind: at(x, y, MOUTHS[kind], 0, size) for kind in mouths.split()})


def wings(elf, x, y, outline, dyed, on="body", name="", inside=""):
    """A pair from the shoulders at x, y; outline: the right one's, about its root."""
    for side in (1, -1):
        joint = name + ("wing_l" if side > 0 else "wing_r")
        elf.joint(**{joint: (x + side * 4, y, on)})
        one = cut(outline, dyed, 1.7, opacity=0.92) + inside
        elf.part(joint, at(x + side * 4, y, one if side > 0 else flipped(one)))


def flutter(elf, clips):
    """All wings beat, as fast as fits into the animation, unless it moves them itself."""
    for each in clips.values():
        beat = each["length"] / round(each["length"] / (0.5 if "loop" not in each else 0.3))
        for joint in elf.joints:
            if joint.endswith(("wing_l", "wing_r")):
                each["bones"].setdefault(joint, {"waves": [["scaleX", 0.13, round(beat, 4)]]})


# ---------------------------------------------------------------- how they breathe

STAND = """
body  wave scaleY .014 1.5
head  wave rotate 2.5 3
eyes  show 0:open 2.2:shut 2.32:open"""

# ---------------------------------------------------------------- the elves


def daisy(elf):
    """The gardener: rubber boots, dungarees, a daisy for a hat, and never without her can."""
    hair, cloth, shirt, boots, petal = (
        dye("d98a4a"),
        dye("7fb2e0"),
        dye("fff0c0"),
        dye("f2b63c"),
        ("ffffff", "fffdf6", "f6e6d8", "c9a58c"),
    )
    elf.joint(
        body=(0, 140),
        head=(0, 100, "body"),
        hat=(0, 40, "head"),
        wing_r=(-10, 112, "body"),
        wing_l=(10, 112, "body"),
        arm_r=(-17, 108, "body"),
        arm_l=(17, 108, "body"),
        can=(40, 114, "arm_l"),
        leg_r=(-10, 142),
        leg_l=(10, 142),
        sprout=(64, 170),
        drops=(66, 136, "can"),
    )
    for name, turn in (("wing_r", -52), ("wing_l", 52)):
        elf.part(name, at(0, 112, at(0, 0, leaf(56, 12), turn) + at(0, 4, leaf(40, 9), turn * 1.75)))
    elf.part(
        "sprout",
        hidden="",
        up=at(
            64,
            170,
            stroke([(0, 0), (1, -12), (0, -20)], LEAF[3], 3)
            + at(0, -4, leaf(15, 5), -60)
            + at(0, -7, leaf(15, 5), 60)
            + at(0, -22, ring(8, shape(drop(10, 3), "ffffff", "c9a58c", 1)) + circle(0, 0, 3.4, HONEY[1], HONEY[3], 1)),
        ),
    )
    braids = "".join(
        at(
            side * 35,
            78,
            "".join(ball(0, y, r, r * 0.86, hair, 1.7) for y, r in ((0, 8), (10, 7), (19, 6)))
            + cut([(0, 25, "c"), (6, 36), (0, 33), (-6, 36)], hair, 1.6)
            + cut([(0, 25), (-8, 20), (-8, 30), (0, 26), (8, 30), (8, 20)], ROSE, 1.4),
            -side * 20,
        )
        for side in (-1, 1)
    )
    elf.part("braids", braids, on="head")
    for name, x in (("leg_r", -1), ("leg_l", 1)):
        boot = (
            cut([(4, 146, "c"), (17, 146, "c"), (17, 158), (24, 162), (25, 170, "c"), (4, 170, "c")], boots)
            + stroke([(4, 150), (17, 150)], boots[3], 1.2)
            + sliver([(8, 153), (8, 164)], "ffffff", 3, opacity=0.7)
        )
        elf.part(name, boot if x > 0 else flipped(boot))
    trunk = both(trace("0 98, 11 99, 17 106, 19 120, 21 138, 20 150c, 3 150, 0 144c"))
    bib = both(trace("0 112, 10 112c, 12 122, 20 126, 21 138, 20 150c, 3 150, 0 144c"))
    elf.part(
        "body",
        cut(trunk, shirt)
        + cut(bib, cloth)
        + stroke([(-9, 113), (-13, 100)], cloth[3], 4.6)
        + stroke([(9, 113), (13, 100)], cloth[3], 4.6)
        + stroke([(-9, 113), (-13, 100)], cloth[1], 2.4)
        + stroke([(9, 113), (13, 100)], cloth[1], 2.4)
        + cut([(-7, 122, "c"), (7, 122, "c"), (6, 133), (-6, 133)], cloth, 1.4)
        + circle(-9, 113, 2, HONEY[1], HONEY[3], 1)
        + circle(9, 113, 2, HONEY[1], HONEY[3], 1)
        + at(0, 123, at(0, 0, leaf(11, 4), -20) + at(0, 0, leaf(11, 4), 24)),
    )
    elf.part(
        "arm_r",
        circle(-20, 129, 5, FAIR[1], FAIR[3], 1.7)
        + limb([(-14, 104, 5), (-25, 109, 5.2), (-32, 117, 5), (-30, 124, 4.6), (-25, 127, 4.4)], shirt),
    )
    can = cut([(40, 128, "c"), (66, 128, "c"), (68, 150), (64, 154), (42, 154), (38, 150)], TIN) + cord(
        [(46, 128), (44, 112), (60, 110), (64, 126)], TIN[1], TIN[3], 2.4, 2.6
    )
    can = (
        cut([(64, 148, "c"), (64, 138, "c"), (76, 124), (79, 127, "c"), (72, 146)], TIN)
        + cut([(72, 120, "c"), (83, 129, "c"), (79, 133), (70, 125)], TIN)
        + can
        + sliver([(45, 134), (44, 148)], "ffffff", 4, opacity=0.8)
        + at(53, 142, ring(6, shape(drop(7, 2.6), "ffffff", TIN[3], 0.8)) + circle(0, 0, 2.2, HONEY[1]))
    )
    elf.part(
        "drops",
        hidden="",
        pour=at(
            -9,
            2,
            "".join(
                cut([(x, y, "c"), (x + 3, y + 6), (x, y + 9), (x - 3, y + 6)], SKY, 1.2)
                for x, y in ((80, 134), (74, 144), (83, 150), (78, 160))
            ),
        ),
    )
    elf.part("can", at(-9, 2, can))
    elf.part(
        "arm_l", limb([(17, 106, 5), (28, 114, 5), (38, 115, 4.4)], shirt) + circle(42, 113, 5.2, FAIR[1], FAIR[3], 1.7)
    )
    fringe = trace("-38 62c, -39 42, -20 22, 20 22, 39 42, 38 62c, 30 54, 24 44, 8 50c, -2 44, -14 52c, -26 50, -33 56")
    elf.part(
        "head",
        at(0, 60, face())
        + cut(fringe, hair, 2)
        + "".join(
            circle(x, y, 1.1, "d98a62") for x, y in ((-14, 75), (-9, 77.5), (-18, 78), (14, 75), (9, 77.5), (18, 78))
        ),
    )
    look(elf, 0, 60, iris="5a8a48")
    brim = ring(
        15, shape(drop(58, 10.5), "ffffff>fbeee2", petal[3], 1.7) + stroke([(0, -30), (0, -48)], "e0c6b4", 1.1), 12
    )
    elf.part(
        "hat",
        lying(0, 36, brim, 0.36)
        + cut(trace("-25 35c, -24 18, -12 6, 0 3, 12 6, 24 18, 25 35c, 12 40, 0 41, -12 40"), HONEY, 2)
        + "".join(
            circle(x, y, 1.5, HONEY[3], opacity=0.5)
            for x, y in trace("-12 18, 0 13, 12 18, -16 28, -5 25, 6 25, 17 28, 0 34")
        ),
    )
    return {
        "idle": clip(
            3,
            STAND
            + """
arm_l  wave rotate 4 1.5
can    wave rotate -5 1.5
hat    wave rotate 2 3 .2
wing_l wave rotate 5 .75
wing_r wave rotate -5 .75
leg_r  turn 1:0 1.15:14 1.3:0 1.45:14 1.6:0""",
            True,
        ),
        "hello": clip(
            2.6,
            """
arm_l  turn .3:-24 1.7:-24 2.2:0
can    turn .4:48 1.6:48 2:0
drops  show .5:pour 1.6:hidden
drops  move .5:0,6 .7:0,-8,in .71:0,6 .9:0,-8,in .91:0,6 1.1:0,-8,in 1.11:0,6 1.3:0,-8,in 1.31:0,6 1.5:0,-8
sprout show .8:up
sprout grow 0:0,0 .8:0,0 1.2:1.2,1.25 1.35:.95,.95 1.5:1,1 2.3:1,1 2.6:0,0
head   turn .4:9 1.6:9 1.9:-5
hat    move 1.7:0,0 1.9:0,9 2.2:0,0
eyes   show 1.2:happy 2.2:open
mouth  show 1.2:laugh 2.3:smile""",
        ),
        "jump": clip(
            1,
            """
all    move .25:0,9 .5:0,0 .75:0,9
body   turn .25:-5 .75:5
head   turn .25:4 .75:-4
leg_l  turn .25:-30 .5:0 .75:16
leg_r  turn .25:-16 .5:0 .75:30
arm_l  turn .25:-12 .75:10
can    turn .25:14 .75:-14
arm_r  turn .25:10 .75:-10""",
            True,
        ),
        "turn": clip(
            1.8,
            """
all    grow .25:.1,1.02 .5:-1,1 .75:-.1,1.02 1:1,1 1.12:1.06,.95 1.3:1,1
arm_l  turn .5:-60 1:-50 1.4:0
can    turn .5:-30 1:40 1.4:0
hat    move .5:0,16 1:0,18 1.15:0,0
mouth  show 1:laugh 1.6:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body   grow .2:1,1.04 .4:1,.98 .6:1,1.04 .8:1,.98 1:1,1.04 1.2:1,.98 1.4:1,1.03
head   turn .3:-9 .8:7 1.3:-7
hat    turn .4:10 .9:-10 1.4:8
can    turn .3:12 .7:-12 1.1:12 1.5:-6
eyes   show .2:happy 1.55:open
mouth  show .2:laugh 1.55:smile""",
        ),
    }


def clover(elf):
    """Rides a snail, which would not take a step without the leaf on his rod."""
    hair, cloth, shirt, slug, shell = (
        dye("8a5a3c"),
        LEAF,
        dye("fff4dc"),
        ("fff3cf", "fbdca0", "e3b772", "a8743c"),
        ("ffe0c8", "f6ac86", "dd8465", "9a4f3e"),
    )
    elf.joint(
        foot=(0, 168),
        neck=(-38, 158, "foot"),
        stalk_r=(-64, 106, "neck"),
        stalk_l=(-52, 104, "neck"),
        shell=(14, 156, "foot"),
        body=(14, 92, "shell"),
        head=(12, 68, "body"),
        arm_r=(2, 74, "body"),
        arm_l=(24, 74, "body"),
        rod=(-12, 80, "arm_r"),
        bait=(-62, 42, "rod"),
        leg=(18, 90, "body"),
        lucky=(12, 12, "head"),
    )
    heart = trace("0 0c, 8 -5, 9.6 -12, 5 -16, 0 -12.4c, -5 -16, -9.6 -12, -8 -5")
    four = lambda size: at(
        0, 0, ring(4, cut(heart, LEAF, 1.7) + sliver([(0, -2), (0, -10)], "ffffff", 1.8, opacity=0.6), 45), 0, size
    )
    for name, x, y, tip in (("stalk_r", -64, 106, (-73, 86)), ("stalk_l", -52, 104, (-50, 82))):
        elf.part(
            name,
            cord([(x, y), lerp((x, y), tip, 0.5), tip], slug[1], slug[3], 3, 3)
            + circle(*tip, 6.6, "ffffff", slug[3], 1.7)
            + circle(tip[0] - 1.6, tip[1] - 1, 3.2, "5a3540")
            + circle(tip[0] - 2.6, tip[1] - 2, 1.1, "ffffff"),
        )
    neck = trace(
        "-26 168c, -28 156, -42 142, -44 126, -42 112, -50 102, -64 101, -75 109, -77 121, -70 131, -68 146, -62 160, -50 169c"
    )
    elf.part(
        "neck",
        cut(neck, slug, 2)
        + stroke([(-72, 121), (-66, 125), (-59, 123)], "a8404f", 2)
        + ellipse(-54, 118, 5, 3.4, "ff8f95", opacity=0.45),
    )
    elf.part(
        "foot",
        cut(trace("79 169c, 58 160, 28 152, -20 152, -46 157, -64 163, -66 168, -60 170c, 77 170c"), slug, 2)
        + stroke([(-40, 164), (-10, 162), (30, 163), (56, 166)], slug[2], 1.6, opacity=0.8),
    )
    spiral = [
        (14 + (4 + 27 * i / 30) * math.cos(0.42 * i), 121 + (4 + 27 * i / 30) * math.sin(0.42 * i)) for i in range(31)
    ]
    elf.part(
        "shell",
        ball(14, 121, 37, 36, shell, 2)
        + stroke(spiral, shell[2], 4.4)
        + sliver([(-14, 108), (-6, 96), (8, 90)], "ffffff", 5, opacity=0.65)
        + cut([(-8, 90), (14, 82), (36, 90), (34, 99), (14, 93), (-6, 99)], ROSE, 1.7),
    )
    wing = trace("0 0c, 10 -20, 25 -28, 36 -18, 30 -8c, 37 1, 27 12, 10 8")
    wings(elf, 14, 80, wing, (LEAF[0], "c4e89c", LEAF[1], LEAF[3]))
    elf.part(
        "body",
        cut(trace("6 68, 14 66, 24 69, 27 82, 28 94c, 2 94c, 2 80"), shirt)
        + cut([(5, 69, "c"), (11, 80), (13, 94, "c"), (1, 94, "c"), (1, 80)], cloth, 1.6)
        + cut([(23, 69, "c"), (18, 80), (17, 94, "c"), (29, 94, "c"), (28, 80)], cloth, 1.6),
    )
    elf.part(
        "leg",
        limb([(8, 88, 6.6), (17, 90, 7), (24, 96, 6.6), (25, 104, 5.6), (23, 112, 5)], dye("5f9ac8"), 1.7)
        + cut(trace("16 111c, 28 112c, 28 120, 24 125c, 8 125c, 9 119, 16 117"), dye("d9683e"), 1.7),
    )
    elf.part("lucky", stroke([(12, 14), (13, 6), (11, 0)], LEAF[3], 3) + at(11, -2, four(0.82), 10))
    tufts = trace(
        "-19 46c, -20 26, -10 11, 2 12c, 10 5, 20 10c, 34 12, 43 27, 43 46c, 38 38, 33 32c, 27 38, 20 30c, 12 38, 5 30c, -3 39, -9 32c, -14 38"
    )
    elf.part(
        "head",
        at(12, 40, face(WARM, ears=0.9), 0, 0.78)
        + cut(tufts, hair, 2)
        + "".join(circle(x, y, 1, "b06a46") for x, y in ((3, 53), (7, 55), (17, 55), (21, 53))),
    )
    look(elf, 11, 40, 0.78, "4f7f3e", lash=False)
    elf.part(
        "arm_l",
        circle(27, 94, 4, WARM[1], WARM[3], 1.5)
        + limb([(21, 73, 4.2), (30, 77, 4.4), (34, 84, 4.2), (31, 90, 4)], shirt, 1.7),
    )
    elf.part("bait", stroke([(-62, 42), (-62, 56)], WOOD[3], 1.4) + at(-62, 66, four(0.72), 6))
    elf.part("rod", cord([(-10, 84), (-34, 58), (-62, 42)], WOOD[1], WOOD[3], 2, 2.4))
    elf.part(
        "arm_r",
        circle(-13, 80, 4.2, WARM[1], WARM[3], 1.5) + limb([(6, 72, 4.2), (0, 78, 4.4), (-8, 81, 4)], shirt, 1.7),
    )
    return {
        "idle": clip(
            3,
            """
neck    wave rotate 4 3
stalk_r wave rotate 9 1.5
stalk_l wave rotate 9 1.5 .3
shell   wave scaleY .012 1.5
head    wave rotate 4 3 .2
rod     wave rotate 3 1.5
bait    wave rotate 16 1.5 .25
lucky   wave rotate 8 1.5
leg     wave rotate 9 1
eyes    show 0:open 1.9:shut 2.02:open""",
            True,
        ),
        "hello": clip(
            2.2,
            """
neck    turn .3:14 1.7:14
neck    grow .3:1,1.1 1.7:1,1.1
stalk_r turn .4:-24 .7:16 1:-24 1.3:16 1.6:0
stalk_l turn .4:24 .7:-16 1:24 1.3:-16 1.6:0
arm_l   turn .3:-108 .55:-72 .8:-112 1.05:-72 1.3:-112 1.7:-90
head    turn .4:8 1.6:8
bait    turn .4:30 .9:-30 1.4:20
mouth   show .3:laugh 1.7:smile""",
        ),
        "jump": clip(
            1.5,
            """
foot    grow .5:1.1,.94 1:.93,1.05
all     move .5:-4,0 1:3,0
neck    turn .5:-12 1:8
stalk_r turn .5:-12 1:8
stalk_l turn .5:-12 1:8
body    turn .5:7 1:-6
head    turn .5:-6 1:5
bait    turn .3:24 .8:-24 1.2:10
lucky   turn .5:16 1:-16""",
            True,
        ),
        "turn": clip(
            2,
            """
all     grow .35:.1,1 .7:-1,1 1.05:-.1,1 1.4:1,1
stalk_r turn .7:-30 1.4:20
stalk_l turn .7:-20 1.4:26
body    turn .35:14 1.2:-12 1.6:5
bait    turn .5:60 1.2:-50 1.7:20
eyes    show .3:shut 1.5:open
mouth   show 1.4:laugh 1.9:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body    grow .2:1,1.06 .4:1,.96 .6:1,1.06 .8:1,.96 1:1,1.06 1.2:1,.96 1.4:1,1.04
head    turn .3:12 1.4:12
leg     turn .2:-24 .4:10 .6:-24 .8:10 1:-24 1.2:10
shell   turn .3:-2 .6:2 .9:-2 1.2:2
neck    turn .4:18 1.3:18
arm_l   turn .3:-30 .6:10 .9:-30 1.2:10
eyes    show .2:happy 1.55:open
mouth   show .2:laugh 1.55:smile""",
        ),
    }


def lavender(elf):
    """The sleepy one: a spike of lavender for a nightcap, and the pillow comes along."""
    hair, gown, cap, pillow = (
        dye("c99adf"),
        ("fbf4ff", "e4d2f7", "c3a6e6", "7d5aa8"),
        ("d9c2f4", "ab84de", "8a60c2", "5f3f92"),
        ("ffffff", "fff4e6", "f0d9c0", "b58a66"),
    )
    elf.joint(
        body=(0, 165),
        head=(0, 100, "body"),
        cap=(14, 18, "head"),
        tip=(50, 12, "cap"),
        arm_r=(-14, 106, "body"),
        arm_l=(14, 106, "body"),
        dream=(-44, 30, "head"),
    )
    elf.part(
        "back",
        cut(both(trace("0 20, 30 26, 44 50, 46 84, 40 104, 22 100, 0 104")), (hair[1], hair[2], hair[2], hair[3]), 2),
        on="head",
    )
    wings(elf, 0, 112, trace("0 0c, 24 -10, 46 2, 56 26, 47 38, 34 30, 18 16"), ("f6eeff", "dcc8f6", cap[1], cap[3]))
    for side in (-1, 1):
        elf.part(
            "slipper_%s" % "rl"[side > 0],
            cut(
                [
                    (side * 2, 163),
                    (side * 8, 157),
                    (side * 20, 160),
                    (side * 25, 166),
                    (side * 22, 170, "c"),
                    (side * 3, 170, "c"),
                ],
                ROSE,
            )
            + circle(side * 19, 161, 3.6, "ffffff", ROSE[3], 1.2),
            on="all",
        )
    sprigs = "".join(
        at(
            x,
            y,
            stroke([(0, 6), (0, -4)], "84a262", 1.2)
            + "".join(circle(a, b, 1.7, cap[1]) for a, b in ((0, -5), (-2.2, -2), (2.2, -2))),
            turn,
        )
        for x, y, turn in ((-14, 146, -10), (10, 138, 8), (20, 154, 14), (-2, 122, 0))
    )
    hem = trace("0 98, 10 99, 16 106, 20 128, 31 158, 26 164, 16 161, 8 165, 0 162")
    elf.part(
        "body",
        cut(both(hem), gown, 2)
        + sprigs
        + "".join(ball(side * 6, 102, 7, 4.4, WHITE, 1.4) for side in (-1, 1))
        + circle(0, 103, 2.4, cap[1], cap[3], 1),
    )
    elf.part(
        "arm_l",
        limb([(14, 107, 5.4), (24, 118, 6.4), (27, 131, 7.4)], gown) + circle(27, 139, 4.8, FAIR[1], FAIR[3], 1.6),
    )
    puff = trace("-25 -16, 0 -19, 25 -16, 28 0, 25 16, 0 19, -25 16, -28 0")
    seams = "".join(
        stroke([(x - 3, -12 * side), (x, 0), (x - 3, 12 * side)], cap[0], 3) for x, side in ((-17, 1), (18, -1))
    )
    elf.part(
        "pillow",
        at(
            -33,
            133,
            "".join(ball(x, y, 4, 4, cap, 1.4) for x in (-25, 25) for y in (-15, 15))
            + cut(puff, pillow, 2)
            + seams
            + ring(5, shape(drop(7.6, 3), cap[0], cap[2], 0.9))
            + circle(0, 0, 2.2, HONEY[1]),
            22,
        ),
        on="arm_r",
    )
    elf.part(
        "arm_r",
        limb([(-14, 107, 5.4), (-27, 115, 6.2), (-34, 126, 6.6)], gown) + circle(-36, 132, 4.8, FAIR[1], FAIR[3], 1.6),
    )
    fringe = trace(
        "-38 66c, -40 46, -30 28, 30 28, 40 46, 38 68c, 33 58, 30 46c, 18 54, 8 44c, -6 56, -16 45c, -26 58, -33 58"
    )
    elf.part("head", at(0, 60, face()) + cut(fringe, hair, 2))
    look(elf, 0, 60, iris={"half": drowsy("7a5cb8"), **eyes("7a5cb8")}, mouths="small o smile laugh")
    florets = "".join(
        at(x, y, ball(0, 0, 5.6, 4.8, (cap[0], cap[1] if i % 2 else "bf9cea", cap[2], cap[3]), 1.3))
        for i, (x, y) in enumerate(trace("57 22, 67 25, 54 32, 64 34, 72 36, 57 43, 67 46, 61 54, 65 62"))
    )
    elf.part("tip", stroke([(48, 12), (58, 18), (63, 40)], "6f8f4c", 4) + florets)
    nightcap = trace("-38 36c, -34 14, -14 -6, 16 -12, 42 -2, 56 14, 54 22, 44 18, 34 14, 40 36c, 20 28, 0 26, -20 28")
    elf.part(
        "cap",
        cut(nightcap, cap, 2)
        + stroke([(22, -6), (30, 4), (33, 14)], cap[2], 2)
        + stroke([(-12, -2), (-4, 10), (-4, 22)], cap[2], 2, opacity=0.7)
        + cut(trace("-42 38, -22 28, 0 25, 22 28, 43 38, 42 47, 22 38, 0 35, -22 38, -41 47"), WHITE, 1.8),
    )
    zed = lambda x, y, size: at(
        x, y, cord([(-5, -6, "c"), (5, -6, "c"), (-5, 6, "c"), (5, 6, "c")], cap[2], "ffffff", 3, 3.4), -8, size
    )
    elf.part("dream", zed(-52, 24, 0.8) + zed(-64, 4, 1.15))
    return {
        "idle": clip(
            6,
            """
body   wave scaleY .02 3
body   turn 1.5:0 3.4:5 3.7:-1 4.2:0
head   turn 1:0 3.4:17 3.65:-7 4.2:0
tip    wave rotate 7 3
tip    turn 3.4:-14 3.7:20 4.1:-8 4.6:0
arm_l  wave rotate 3 3
dream  alpha 0:0 1.2:0 2:1 3.3:1 3.5:0
dream  move 1.2:8,-10 3.4:-4,8
eyes   show 0:half 1.5:shut 3.5:open 4.4:half
mouth  show 0:small 1.8:o 3.5:small""",
            True,
        ),
        "hello": clip(
            3,
            """
dream  alpha 0:0
body   grow .7:1,1.05 1.5:1,1.05 1.8:1,.99
head   turn .7:-14 1.5:-14 1.9:6 2.6:6
arm_l  turn .7:-112 1.5:-118 1.9:-100 2.1:-72 2.3:-104 2.5:-72
tip    turn .8:24 1.6:24 1.9:-16
eyes   show .2:shut 1.7:half 2:happy 2.7:half
mouth  show .3:o 1.6:smile 2.7:small
mouth  alpha 0:1""",
        ),
        "jump": clip(
            2,
            """
dream  alpha 0:1
dream  move .5:-3,4 1.5:3,0
all    move .5:0,8 1:0,0 1.5:0,8
body   turn .5:-9 1:-3 1.5:-9
head   turn .5:12 1.5:2
tip    turn .5:16 1.5:-16
arm_r  turn .5:24 1:14 1.5:24
arm_l  turn .5:-18 1.5:-10
eyes   show 0:shut
mouth  show 0:small 1:o 1.6:small""",
            True,
        ),
        "turn": clip(
            2.4,
            """
dream  alpha 0:0
all    grow .4:.1,1 .8:-1,1 1.2:-.1,1 1.6:1,1
body   turn .4:6 1.2:-6 1.9:7 2.1:-3
head   turn .8:12 1.6:-12 1.9:10
tip    turn .5:60 1.2:40 1.7:-30 2:10
eyes   show 0:half 1.6:open 2.1:half""",
        ),
        "laugh": clip(
            2,
            """
dream  alpha 0:0
body   grow .3:1,1.03 .6:1,.98 .9:1,1.03 1.2:1,.98 1.5:1,1.02
head   turn .4:-8 1:6 1.5:-5
arm_r  turn .4:-16 1.5:-16
arm_l  turn .4:50 1.5:50
tip    turn .3:12 .6:-12 .9:12 1.2:-12 1.5:8
eyes   show .2:happy 1.7:half
mouth  show .2:laugh 1.7:small""",
        ),
    }


def poppy(elf):
    """The dancer: on the tip of one toe in a skirt of petals."""
    red, hair, tights, shoe, dark = (
        ("ff9c82", "f25c46", "d23b32", "9a2a2c"),
        dye("54404e"),
        ("fff4ee", "ffe0d8", "f3bfb4", "c07f76"),
        dye("e8476a"),
        dye("5a3c52"),
    )
    elf.joint(
        leg=(0, 112),
        knee=(4, 112),
        body=(0, 112),
        skirt=(0, 106, "body"),
        head=(0, 78, "body"),
        arm_r=(-12, 86, "body"),
        arm_l=(12, 86, "body"),
        wing_r=(-6, 92, "body"),
        wing_l=(6, 92, "body"),
    )
    gauze = cut(
        trace("4 92c, 20 72, 46 62, 62 70, 52 88, 26 98"), ("ffffff", "ffe3dc", "f3bfb4", "d98a80"), 1.6, opacity=0.85
    )
    elf.part("wing_r", flipped(gauze))
    elf.part("wing_l", gauze)
    elf.part(
        "knee",
        limb([(4, 112, 6), (19, 121, 5.4), (32, 130, 4.8), (18, 138, 4.2), (8, 142, 3.6)], tights, 1.7)
        + cut([(13, 136), (4, 140), (-4, 147), (2, 149), (13, 145)], shoe, 1.6),
    )
    elf.part(
        "leg",
        limb([(-2, 110, 6.2), (-2, 130, 5), (-1, 142, 4.6), (0, 156, 3.8), (0, 160, 3.6)], tights, 1.7)
        + cut([(-4.4, 154, "c"), (4.4, 154, "c"), (4, 162), (2, 170, "c"), (-2, 170, "c"), (-4, 162)], shoe, 1.6)
        + stroke([(-4, 151), (4, 147)], shoe[1], 1.6)
        + stroke([(4, 151), (-4, 147)], shoe[1], 1.6),
    )
    petal = trace("0 0c, 20 -24, 24 -50, 12 -60, 0 -56, -12 -60, -24 -50, -20 -24")
    one = cut(petal, red, 2.2) + stroke([(-7, -30), (-8, -50)], red[2], 1.6) + stroke([(7, -30), (8, -50)], red[2], 1.6)
    elf.part("skirt", lying(0, 108, ring(7, one, 26), 0.36) + lying(0, 104, ring(6, at(0, 0, one, 0, 0.78)), 0.36))
    elf.part(
        "body",
        cut(both(trace("0 82, 8 80, 13 86, 11 94, 8 104, 9 109, 0 111")), red)
        + cut(both([(0, 101), (9, 99), (9, 107), (0, 109)]), dark, 1.4)
        + circle(0, 104, 2.2, HONEY[1], HONEY[3], 1),
    )
    for name, way in (("arm_r", flipped), ("arm_l", str)):
        elf.part(
            name,
            way(
                limb(trace("12 86 4, 32 74 4, 45 52 3.8, 44 26 3.6, 33 8 3.4, 22 -3 3.2, 17 -5 3"), FAIR, 1.7)
                + cut([(8, 80), (18, 79), (22, 86), (14, 93), (8, 90)], red, 1.6)
            ),
        )
    elf.part(
        "back", ball(0, 10, 13, 11, hair, 2) + cut(both(trace("0 14, 22 20, 31 42, 28 62, 0 66")), hair, 2), on="head"
    )
    sleek = trace("-30 50c, -31 32, -16 16, 16 16, 31 32, 30 50c, 26 38, 12 28, 1 24c, -12 28, -26 38")
    elf.part(
        "head",
        at(0, 46, face(ears=0.8), 0, 0.8)
        + cut(sleek, hair, 2)
        + sliver([(-20, 30), (-10, 21), (0, 18)], hair[0], 4, opacity=0.7)
        + at(
            -17,
            20,
            ring(4, cut([(0, 0, "c"), (6, -4), (5, -10), (0, -11), (-5, -10), (-6, -4)], red, 1.3), 20)
            + circle(0, 0, 2.8, dark[1]),
            -8,
        ),
    )
    look(elf, 0, 46, 0.8, "a8503c")
    return {
        "idle": clip(
            4,
            """
all    wave rotate 1.6 4
leg    wave scaleY .012 2
body   wave y 1 2
skirt  wave rotate 3 2 .1
skirt  wave scaleX .03 1
arm_l  turn 1.3:0 2:34 2.7:0
arm_r  turn 1.3:0 2:-34 2.7:0
knee   turn 1.3:0 2:-12 2.7:0
head   turn 1.2:0 2:7 2.8:0
eyes   show 0:open 1.7:shut 2.2:open""",
            True,
        ),
        "hello": clip(
            2.4,
            """
body   move .7:0,-12 1.5:0,-12
leg    grow .7:1,.8 1.5:1,.8
knee   move .7:0,-12 1.5:0,-12
knee   turn .7:14 1.5:14
body   turn .7:-6 1.5:-6
head   turn .7:14 1.5:14
arm_l  turn .7:74 1.5:74
arm_r  turn .7:-66 1.5:-66
skirt  grow .7:1.08,1.1 1.5:1.08,1.1
eyes   show .5:happy 1.7:open""",
        ),
        "jump": clip(
            1.2,
            """
all    move .15:0,0 .5:0,40,in .85:0,0
all    grow .12:1.06,.9 .3:.96,1.06 .85:1.06,.92 1:1,1
leg    turn .2:0 .5:62 .8:0
knee   turn .2:0 .5:-66 .8:0
arm_l  turn .5:44 .9:0
arm_r  turn .5:-44 .9:0
skirt  turn .4:-6 .7:6
skirt  grow .35:1,.8 .6:1.06,1.35 .9:1,1""",
            True,
        ),
        "turn": clip(
            2,
            """
all    grow .2:.1,1 .4:-1,1 .6:-.1,1 .8:1,1 .95:.1,1 1.1:-1,1 1.25:-.1,1 1.4:1,1
all    move .3:0,5 1.4:0,0
skirt  grow .4:1.12,.84 1.2:1.12,.84 1.6:.97,1.06 1.8:1,1
arm_l  turn 1.3:0 1.6:70 1.85:0
arm_r  turn 1.3:0 1.6:-70 1.85:0
mouth  show 1.3:laugh 1.8:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body   grow .2:1,1.03 .4:1,.98 .6:1,1.03 .8:1,.98 1:1,1.03 1.2:1,.98 1.4:1,1.02
body   turn .3:-4 1.4:-4
head   turn .3:-9 .8:6 1.3:-8
arm_r  turn .3:-30 1.4:-30
arm_l  turn .3:18 1.4:18
skirt  wave rotate 4 .3
eyes   show .2:happy 1.55:open
mouth  show .2:laugh 1.55:smile""",
        ),
    }


def pansy(elf):
    """Two of them, and only one parasol."""
    purple, gold, dark, lilac = (
        ("b79aec", "8a62cc", "6a44a8", "472c7c"),
        ("ffe98f", "ffcf46", "f0a92f", "a96a1c"),
        dye("54386e"),
        ("e6d2fa", "c4a2ee", "9f7ad6", "6c4a9c"),
    )
    elf.joint(parasol=(0, 108))
    broad = trace("0 0c, 20 -12, 27 -32, 12 -44, 0 -41, -12 -44, -27 -32, -20 -12")
    rays = "".join(stroke([(0, -6), (x, -20)], dark[3], 2.4) for x in (-9, -3, 3, 9))
    bloom = "".join(
        at(0, 0, cut(broad, tint, 2.4) + rays_, turn, size)
        for turn, tint, rays_, size in (
            (-36, purple, "", 1.22),
            (36, purple, "", 1.22),
            (-106, lilac, rays, 1.12),
            (106, lilac, rays, 1.12),
            (180, gold, rays, 1.16),
        )
    )
    elf.part(
        "parasol",
        cord([(0, 122), (0, 26)], LEAF[1], LEAF[3], 2.4, 2.6)
        + lying(0, 22, bloom + circle(0, 0, 6, gold[0], gold[3], 2), 0.6),
    )
    for name, x, cloth, shirt, hair, iris in (
        ("a", -31, purple, gold, dye("e8894a"), "5a8a48"),
        ("b", 31, gold, purple, dye("e8894a"), "5a8a48"),
    ):
        side = -1 if x < 0 else 1
        elf.joint(
            **{
                name: (x, 168),
                name + "head": (x, 103, name),
                name + "out": (x + side * 9, 108, name),
                name + "in": (x - side * 9, 108, name),
                name + "leg1": (x - 6, 146),
                name + "leg2": (x + 6, 146),
            }
        )
        place = lambda inside: at(x, 0, inside)
        wings(elf, x, 112, trace("0 0c, 10 -15, 24 -17, 28 -6, 20 2c, 22 11, 8 9"), shirt, name, name)
        if name == "b":
            elf.part(
                "btails",
                place(
                    "".join(
                        at(
                            way * 25,
                            70,
                            cut([(0, 0, "c"), (way * 10, -8), (way * 16, 2), (way * 10, 16), (way * 3, 12)], hair, 1.7)
                            + circle(0, 1, 3.4, purple[1], purple[3], 1.2),
                        )
                        for way in (-1, 1)
                    )
                ),
                on="bhead",
            )
        for leg, lx in (("leg1", -6), ("leg2", 6)):
            elf.part(
                name + leg,
                place(
                    at(
                        lx,
                        0,
                        cut([(-3.6, 142, "c"), (3.6, 142, "c"), (3.4, 162), (-3.4, 162)], FAIR, 1.5)
                        + cut(trace("-4 159, 0 157, 5 159, 7 166, 5 170, -5 170, -6 165"), shirt, 1.6),
                    )
                ),
            )
        trunk = both(trace("0 98, 8 99, 12 106, 14 122, 17 140, 12 148, 0 147"))
        collar = cut(both([(0, 98), (8, 99), (11, 105), (6, 110), (0, 107)]), shirt, 1.5)
        elf.part(
            name + "body",
            place(
                cut(trunk, cloth)
                + collar
                + "".join(circle(0, y, 1.7, shirt[0], cloth[3], 0.9) for y in (118, 126, 134))
            ),
            on=name,
        )
        elf.part(
            name + "out",
            place(
                at(
                    side * 9,
                    0,
                    circle(side * 12, 129, 4, FAIR[1], FAIR[3], 1.5)
                    + limb([(0, 106, 4), (side * 8, 114, 4.2), (side * 11, 125, 3.8)], cloth, 1.6),
                )
            ),
        )
        crown = {
            "a": trace(
                "-25 70c, -27 54, -22 42c, -14 43, -8 34c, 0 40, 10 34c, 14 42, 24 43c, 26 54, 25 70c, 20 62, 14 58c, 6 64, -2 57c, -10 64, -18 59c, -21 65"
            ),
            "b": trace("-25 70c, -27 54, -16 39, 0 36, 16 39, 27 54, 25 70c, 20 60, 6 52, 0 49c, -6 52, -20 60"),
        }[name]
        freckles = "".join(circle(a, 80, 0.9, "d98a62") for a in (-11, -8, 8, 11))
        elf.part(name + "head", place(at(0, 75, face(ears=0.7), 0, 0.66) + at(0, 4, cut(crown, hair, 1.8) + freckles)))
        look(elf, x, 75, 0.66, iris, "smile laugh tongue", on=name + "head", name=name, lash=name == "b", wink=True)
        elf.part(
            name + "in",
            place(
                at(
                    -side * 9,
                    0,
                    limb([(0, 106, 4), (-side * 10, 111, 4.2), (-side * 18, 107, 3.8)], cloth, 1.6)
                    + circle(-side * 21, 105, 4, FAIR[1], FAIR[3], 1.5),
                )
            ),
        )
    return {
        "idle": clip(
            4,
            """
a       wave rotate 2.6 2
b       wave rotate 2.6 2 .5
ahead   wave rotate 3 4
bhead   wave rotate -3 4 .2
ahead   turn 1:0 1.4:7 2.3:7 2.7:0
bhead   turn 1.2:0 1.6:-7 2.3:-7 2.7:0
parasol wave rotate 2.5 4
aeyes   show 0:open 1.5:wink 2.3:open
amouth  show 0:smile 1.5:tongue 2.3:smile
beyes   show 0:open 1.8:happy 2.5:open 3.4:shut 3.5:open
bmouth  show 0:smile 1.8:laugh 2.6:smile""",
            True,
        ),
        "hello": clip(
            2.2,
            """
a       turn .3:-8 1.7:-8
b       turn .3:8 1.7:8
aout    turn .3:108 .55:76 .8:112 1.05:76 1.3:112 1.7:90
bout    turn .45:-108 .7:-76 .95:-112 1.2:-76 1.45:-112 1.8:-90
ahead   turn .3:-8 1.6:-8
bhead   turn .3:8 1.6:8
parasol move .4:0,6 .8:0,0 1.2:0,6 1.6:0,0
amouth  show .2:laugh 1.8:smile
bmouth  show .4:laugh 1.9:smile
aeyes   show .2:happy 1.6:open
beyes   show 1:wink 1.7:open""",
        ),
        "jump": clip(
            1,
            """
a       move .25:0,16,in .5:0,0
b       move .5:0,0 .75:0,16,in 1:0,0
a       grow .08:1.05,.93 .25:.98,1.04 .5:1.05,.94 .62:1,1
b       grow .5:1,1 .58:1.05,.93 .75:.98,1.04 .95:1.04,.95
aleg1   move .25:0,13,in .5:0,0
aleg2   move .25:0,16,in .5:0,0
bleg1   move .5:0,0 .75:0,16,in 1:0,0
bleg2   move .5:0,0 .75:0,13,in 1:0,0
parasol turn .25:5 .75:-5
parasol move .25:0,8 .5:0,0 .75:0,8
aout    turn .25:60 .6:0
bout    turn .5:0 .75:-60""",
            True,
        ),
        "turn": clip(
            2.2,
            """
a       move .3:0,0 .9:62,0 1.3:62,0 1.9:0,0
aleg1   move .3:0,0 .9:62,0 1.3:62,0 1.9:0,0
aleg2   move .3:0,0 .9:62,0 1.3:62,0 1.9:0,0
b       move .3:0,0 .9:-62,0 1.3:-62,0 1.9:0,0
bleg1   move .3:0,0 .9:-62,0 1.3:-62,0 1.9:0,0
bleg2   move .3:0,0 .9:-62,0 1.3:-62,0 1.9:0,0
a       turn .3:0 .6:10 .9:0 1.3:0 1.6:-10 1.9:0
b       turn .3:0 .6:-10 .9:0 1.3:0 1.6:10 1.9:0
parasol grow .6:.2,1 .9:1,1 1.3:1,1 1.6:.2,1 1.9:1,1
amouth  show .9:tongue 1.3:smile
bmouth  show .9:laugh 1.4:smile""",
        ),
        "laugh": clip(
            1.8,
            """
a       turn .3:-7 .6:-2 .9:-7 1.2:-2 1.5:-6
b       turn .3:7 .6:2 .9:7 1.2:2 1.5:6
ahead   turn .3:-8 1.4:-8
bhead   turn .3:8 1.4:8
a       grow .3:1,.97 .6:1,1.03 .9:1,.97 1.2:1,1.03
b       grow .3:1,1.03 .6:1,.97 .9:1,1.03 1.2:1,.97
parasol turn .3:6 .6:-6 .9:6 1.2:-6
aeyes   show .2:happy 1.55:open
beyes   show .2:happy 1.55:open
amouth  show .2:laugh 1.55:smile
bmouth  show .2:laugh 1.55:smile""",
        ),
    }


def snowdrop(elf):
    """The shy one, who has found a leaf to stand behind."""
    hair, petal, cloth = (
        dye("e9e2f4"),
        ("ffffff", "f7fbfa", "dcebe4", "86a99c"),
        ("f4fbf0", "d9eecb", "b4d8a0", "6c9a5c"),
    )
    elf.joint(
        body=(0, 166),
        head=(0, 104, "body"),
        gaze=(0, 70, "head"),
        bell=(0, 20, "head"),
        leaf=(0, 170),
        hand_r=(-30, 112, "leaf"),
        hand_l=(30, 112, "leaf"),
        wave=(16, 112, "body"),
        leg_r=(-8, 150),
        leg_l=(8, 150),
    )
    for name, side in (("leg_r", -1), ("leg_l", 1)):
        elf.part(
            name,
            cut([(side * 4, 150, "c"), (side * 11, 150, "c"), (side * 11, 163), (side * 4, 163)], WHITE, 1.5)
            + cut(
                [
                    (side * 3, 160),
                    (side * 9, 158),
                    (side * 16, 162),
                    (side * 18, 168),
                    (side * 14, 170, "c"),
                    (side * 3, 170, "c"),
                ],
                LEAF,
                1.7,
            ),
        )
    wings(elf, 0, 112, trace("0 0c, 28 -16, 52 -15, 60 -2, 50 9, 24 10"), ("ffffff", "e9f6e6", LEAF[0], petal[3]))
    elf.part(
        "body",
        cut(both(trace("0 102, 9 103, 14 110, 20 136, 25 156, 12 154, 0 158")), cloth)
        + stroke([(-15, 146), (0, 149), (15, 146)], LEAF[1], 2.4),
    )
    elf.part(
        "wave",
        circle(20, 134, 4.4, FAIR[1], FAIR[3], 1.5) + limb([(13, 111, 4.4), (20, 119, 4.4), (20, 130, 4)], cloth, 1.7),
    )
    veil = trace("0 12c, 18 16, 37 42, 43 74, 34 96, 20 86, 0 92")
    elf.part("behind", cut(both(veil), ("f4f8f6", "e3eeea", "cfe0d8", petal[3]), 2), on="head")
    fringe = trace("-32 66c, -34 46, -18 30, 18 30, 34 46, 32 66c, 25 56, 14 50, 0 56c, -14 50, -25 56")
    elf.part("head", at(0, 67, face(ears=0, blush="ff7f8c"), 0, 0.9) + cut(fringe, hair, 1.9))
    look(elf, 0, 67, 0.9, "5aa88a", "small smile laugh", on="gaze")
    side_petal = trace("0 14c, 14 12, 34 34, 47 66, 44 88, 36 92, 29 78, 27 56, 14 36")
    cap = cut(trace("-13 22c, -15 10, -8 2, 8 2, 15 10, 13 22c, 6 25, 0 22c, -6 25"), LEAF, 1.9) + cord(
        [(0, 3), (3, -9), (16, -12), (24, -4)], LEAF[1], LEAF[3], 2.4, 2.6
    )
    middle = cut(trace("0 14c, 15 22, 17 40, 8 48, 0 44c, -8 48, -17 40, -15 22"), petal, 1.9) + stroke(
        [(-8, 40), (-4, 35), (0, 39), (4, 35), (8, 40)], LEAF[2], 2.6
    )
    elf.part(
        "bell",
        cut(side_petal, petal, 2)
        + flipped(cut(side_petal, petal, 2))
        + stroke([(18, 24), (36, 54), (39, 78)], petal[2], 1.8)
        + stroke([(-18, 24), (-36, 54), (-39, 78)], petal[2], 1.8)
        + middle
        + cap,
    )
    blade = trace("0 169c, 22 160, 37 132, 34 102, 14 84, -3 79c, -22 92, -37 114, -34 144, -16 164")
    veins = stroke([(0, 166), (3, 130), (-3, 86)], LEAF[3], 2.2) + "".join(
        stroke([(1, y), (side * 14, y - 10), (side * 26, y - 14)], LEAF[3], 1.4, opacity=0.6)
        for y in (152, 136, 120)
        for side in (-1, 1)
    )
    elf.part(
        "leaf",
        cut(blade, ("c9ec9a", "8ecb62", "6aae45", LEAF[3]), 2.2)
        + veins
        + sliver([(-29, 112), (-30, 130), (-24, 146)], "ffffff", 4, opacity=0.45)
        + ball(18, 116, 5.4, 4.6, ("ff9c8c", "ee5448", "c23a34", "8a2a2a"), 1.5)
        + stroke([(18, 111), (18, 121)], "8a2a2a", 1.2)
        + circle(18, 110, 2.2, "6a3a3a"),
    )
    for name, side in (("hand_r", -1), ("hand_l", 1)):
        elf.part(name, "".join(ball(side * (35 - i * 0.8), 108 + i * 5, 4.4, 3, FAIR, 1.4) for i in range(3)))
    return {
        "idle": clip(
            5,
            """
body   wave scaleY .01 2.5
leaf   wave rotate 1.2 2.5
gaze   move .8:0,0 1:-3,0 1.8:-3,0 2.1:3,0 2.9:3,0 3.1:0,0
head   turn .8:0 1:-4 1.8:-4 2.1:4 2.9:4 3.1:0
head   move 3.1:0,0 3.3:0,-15 4.1:0,-15 4.6:0,0
bell   wave rotate 2 2.5
eyes   show 0:open 1.5:shut 1.6:open 3.2:shut 3.7:open
mouth  show 0:small""",
            True,
        ),
        "hello": clip(
            3,
            """
leaf   turn .5:-2 .9:-32 2.2:-32 2.45:4
leaf   move .5:0,0 .9:-22,-8 2.2:-22,-8 2.45:0,2
body   turn .9:5 2.2:5 2.45:0
wave   turn .9:-124 1.15:-94 1.4:-128 1.65:-94 1.9:-124 2.2:-60
head   turn .9:8 2.2:8 2.45:0
head   move 2.2:0,0 2.45:0,-12 2.8:0,-12
eyes   show 1:happy 2:open 2.4:shut 2.8:open
mouth  show .9:smile 2.3:small""",
        ),
        "jump": clip(
            0.8,
            """
body   move .2:0,3 .4:0,0 .6:0,3
leaf   turn .2:-3 .6:3
leaf   move .2:0,4 .4:0,0 .6:0,4
leg_r  turn .2:20 .4:0 .6:-16
leg_l  turn .2:-16 .4:0 .6:20
head   turn .2:4 .6:-4
bell   turn .2:-3 .6:3
mouth  show 0:small""",
            True,
        ),
        "turn": clip(
            2,
            """
all    grow .3:.1,1 .6:-1,1 .9:-.1,1 1.2:1,1
head   turn .6:10 1.2:-6 1.6:0
leaf   turn .6:6 1.3:-6 1.6:0
head   move 1.2:0,0 1.4:0,-14 1.7:0,-14
eyes   show .2:shut 1.1:open 1.4:shut 1.8:open""",
        ),
        "laugh": clip(
            1.8,
            """
head   move .2:0,2 .4:0,-3 .6:0,2 .8:0,-3 1:0,2 1.2:0,-3 1.4:0,0
leaf   turn .2:3 .4:-3 .6:3 .8:-3 1:3 1.2:-3 1.4:2
leaf   move .3:0,-9 1.3:0,-9
bell   turn .3:3 .6:-3 .9:3 1.2:-3
eyes   show .2:happy 1.55:open
mouth  show .2:laugh 1.55:small""",
        ),
    }


def edelweiss(elf):
    """The proud old one from the mountain. Moss grows in his beard, and somebody lives under his hat."""
    moss, loden, leather, felt, wool = (
        ("dcebc0", "b4d08c", "8fb268", "5c7c42"),
        dye("7f9a72"),
        dye("a8764a"),
        dye("8c8f78"),
        dye("f4ead6"),
    )
    elf.joint(
        body=(0, 150),
        head=(0, 92, "body"),
        hat=(0, 34, "head"),
        beard=(0, 76, "head"),
        arm_l=(22, 104, "body"),
        arm_r=(-22, 104, "body"),
        staff=(-48, 118, "arm_r"),
        leg_r=(-11, 148),
        leg_l=(11, 148),
    )
    for name, side in (("leg_r", -1), ("leg_l", 1)):
        elf.part(
            name,
            cut([(side * 4, 146, "c"), (side * 18, 146, "c"), (side * 17, 160), (side * 5, 160)], wool, 1.7)
            + stroke([(side * 5, 152), (side * 17, 152)], loden[1], 2.4)
            + cut(
                [
                    (side * 3, 158, "c"),
                    (side * 18, 157, "c"),
                    (side * 25, 164),
                    (side * 25, 170, "c"),
                    (side * 3, 170, "c"),
                ],
                leather,
                1.8,
            ),
        )
    patch = cut([(42, -16, "c"), (51, -18, "c"), (53, -9, "c"), (44, -7, "c")], dye("e8b04a"), 1) + stroke(
        [(16, -6), (38, -18)], moss[3], 1.1, opacity=0.5
    )
    wings(elf, 0, 112, trace("0 0c, 26 -24, 50 -28, 61 -14, 52 -2, 56 8c, 26 8"), moss, inside=patch)
    elf.part(
        "body",
        cut(both(trace("0 92, 16 94, 26 104, 30 126, 27 148, 14 152, 0 149")), loden, 2)
        + cut(both([(0, 138), (28, 136, "c"), (26, 152), (3, 153, "c"), (0, 148, "c")]), leather)
        + "".join(circle(side * 20, y, 2.4, HONEY[1], HONEY[3], 1.1) for y in (112, 124) for side in (-1, 1)),
    )
    elf.part(
        "arm_l", circle(38, 138, 5.4, WARM[1], WARM[3], 1.7) + limb([(21, 104, 6.6), (33, 113, 7), (38, 128, 6)], loden)
    )
    elf.part(
        "staff",
        cord([(-50, 26), (-48, 100), (-46, 168)], WOOD[1], WOOD[3], 3.4, 3)
        + cord([(-50, 27), (-57, 16), (-50, 8), (-43, 15)], WOOD[1], WOOD[3], 3.4, 3)
        + stroke([(-53, 44), (-46, 48)], ROSE[2], 4)
        + cut([(-50, 46), (-58, 58), (-52, 56), (-50, 62), (-46, 48)], ROSE, 1.3),
    )
    elf.part(
        "arm_r",
        limb([(-21, 104, 6.6), (-34, 112, 7), (-44, 117, 6)], loden) + circle(-48, 118, 5.8, WARM[1], WARM[3], 1.7),
    )
    elf.part("head", at(0, 58, face(WARM, wide=1.02), 0, 0.94))
    bird = (
        cut(trace("-13 22, -10 8, 0 2, 10 8, 13 18, 10 26, -8 27"), dye("b98a5c"), 1.7)
        + cut([(-7, 24), (-6, 14), (0, 12), (7, 15), (8, 23), (0, 27)], dye("f2845c"), 1.2)
        + circle(-4.4, 9.4, 1.8, "3c2a30")
        + circle(4.4, 9.4, 1.8, "3c2a30")
        + cut([(-2.6, 12, "c"), (2.6, 12, "c"), (0, 16, "c")], HONEY, 1)
    )
    elf.part("bird", bird, on="head")
    look(elf, 0, 55, 0.84, "5f7fa8", "smile laugh", lash=False)
    curls = trace(
        "-34 62c, -40 76, -34 84, -39 97, -30 106, -30 120, -19 126, -12 138, -4 138, 0 146, 6 138, 13 137, 19 126, 30 120, 30 106, 39 97, 34 84, 40 76, 34 62c, 26 74, 14 79c, 0 84, -14 79c, -26 74"
    )
    strands = "".join(
        stroke(points, moss[3], 1.5, opacity=0.5)
        for points in (
            [(-25, 88), (-20, 106), (-12, 122)],
            [(25, 88), (20, 106), (12, 122)],
            [(-8, 98), (-4, 114), (0, 132)],
            [(10, 96), (7, 110), (6, 120)],
        )
    )
    star = ring(
        8, cut([(0, 0, "c"), (3.4, -6), (0, -11.5, "c"), (-3.4, -6)], ("ffffff", "fbf8f0", "e6ddcc", "a89a84"), 1.1)
    ) + "".join(circle(2.4 * math.cos(a), 2.4 * math.sin(a), 1.7, HONEY[1], HONEY[3], 0.7) for a in (0, 2.1, 4.2))
    tiny = ring(5, shape(drop(5.4, 2.2), "ffffff", "a89a84", 0.7)) + circle(0, 0, 1.5, HONEY[1])
    toadstool = (
        cut([(-2, 0, "c"), (2, 0, "c"), (2.4, 7), (-2.4, 7)], wool, 1.1)
        + cut([(-7, 1, "c"), (-4, -5), (4, -5), (7, 1, "c"), (0, 2.4)], ("ff9a8c", "ee5448", "c23a34", "8a2a2a"), 1.3)
        + circle(-2, -2, 1.1, "ffffff")
        + circle(2.4, -1.6, 0.9, "ffffff")
    )
    elf.part(
        "beard", cut(curls, moss, 2) + strands + at(-18, 100, tiny) + at(13, 112, tiny, 20) + at(22, 90, toadstool, 12)
    )
    moustache = trace("0 73, 10 69, 22 73, 30 68c, 25 81, 12 83, 0 78c, -12 83, -25 81, -30 68c, -22 73, -10 69")
    elf.part(
        "moustache",
        cut(moustache, (moss[0], "c9dfa6", moss[2], moss[3]), 1.8)
        + ball(0, 67, 8, 6.4, ("ffd2b4", "f2aa88", "e08a68", "a8694a"), 1.8)
        + "".join(
            cut([(side * 6, 48), (side * 15, 42), (side * 27, 47, "c"), (side * 16, 48.5)], moss, 1.5)
            for side in (-1, 1)
        ),
        on="head",
    )
    brim = cut(trace("-47 40, -30 30, 0 27, 30 30, 47 40, 30 45, 0 41, -30 45"), felt, 2)
    elf.part(
        "hat",
        cut(trace("-29 36c, -26 14, -12 -6, 2 -12, 15 -4, 25 14, 29 36c, 0 33"), felt, 2)
        + cut([(-29, 36, "c"), (-28, 26, "c"), (0, 22), (28, 26, "c"), (29, 36, "c"), (0, 32)], LEAF, 1.6)
        + cut([(20, 26, "c"), (32, 6), (46, -10, "c"), (44, 8), (28, 28)], dye("f0d9a8"), 1.5)
        + stroke([(24, 24), (41, -4)], "a8764a", 1.2)
        + brim
        + at(15, 24, star),
    )
    return {
        "idle": clip(
            4,
            """
body  wave scaleY .014 2
head  wave rotate 1.6 4
beard wave rotate 2 2 .2
arm_l turn 1:0 1.4:36 1.7:28 2:38 2.3:28 2.8:0
beard grow 1.4:1,1 1.7:1,1.03 2:1,1 2.3:1,1.03 2.6:1,1
eyes  show 0:open 1.4:shut 2.4:open""",
            True,
        ),
        "hello": clip(
            2.8,
            """
arm_l turn .5:-92 .8:-70 1.1:-94 1.4:-70 1.7:-90 2.2:0
hat   move .3:0,0 .6:2,41 .9:1,37 1.2:2,41 1.5:1,37 1.8:2,41 2.2:0,0
hat   turn .3:0 .6:7 .9:-4 1.2:7 1.5:-4 1.8:6 2.2:0
head  turn .6:6 1.8:6 2.2:0
body  turn .6:4 1.8:4 2.2:0
eyes  show .6:happy 1.9:open
mouth show .6:laugh 1.9:smile""",
        ),
        "jump": clip(
            1.2,
            """
all   move .3:0,7 .6:0,0 .9:0,7
body  turn .3:-3 .9:3
arm_r turn .3:12 .6:0 .9:-5
staff turn .3:-4 .6:0 .9:7
leg_r turn .3:26 .6:0 .9:-16
leg_l turn .3:-16 .6:0 .9:26
beard turn .3:6 .9:-6
arm_l turn .3:-14 .9:14
hat   move .3:0,0 .6:0,3 .9:0,0""",
            True,
        ),
        "turn": clip(
            2.2,
            """
all   grow .35:.1,1 .7:-1,1 1.05:-.1,1 1.4:1,1
beard turn .7:16 1.4:-20 1.7:10 2:-4
hat   move 1.3:0,0 1.5:0,9 1.75:0,0
eyes  show 1.5:shut 1.9:open""",
        ),
        "laugh": clip(
            2,
            """
body  grow .2:1.03,.97 .4:.98,1.03 .6:1.03,.97 .8:.98,1.03 1:1.03,.97 1.2:.98,1.03 1.4:1.02,.98 1.6:1,1
head  turn .3:-6 1.5:-6
beard grow .2:1,1.07 .4:1,.95 .6:1,1.07 .8:1,.95 1:1,1.07 1.2:1,.95 1.4:1,1.04
arm_l turn .3:44 1.5:44
hat   move .2:0,4 .4:0,0 .6:0,4 .8:0,0 1:0,4 1.2:0,0
eyes  show .2:happy 1.7:open
mouth show .2:laugh 1.7:smile""",
        ),
    }


def chocolate(elf):
    """The cook. What he carries is always still warm."""
    jacket, cocoa, curls, scarf = (
        ("ffffff", "fdf6ec", "ecd9c4", "a98a70"),
        ("b98462", "8a5a40", "6a4030", "472a20"),
        dye("4a3434"),
        ("ff9c8c", "ee5f52", "c9443c", "8e2e2c"),
    )
    elf.joint(
        body=(0, 150),
        head=(4, 96, "body"),
        hat=(4, 38, "head"),
        puff=(4, 24, "hat"),
        arm_l=(25, 106, "body"),
        arm_r=(-22, 104, "body"),
        tray=(-48, 88, "arm_r"),
        cake=(-48, 82, "tray"),
        steam=(-48, 44, "tray"),
        leg_r=(-11, 148),
        leg_l=(11, 148),
    )
    for name, side in (("leg_r", -1), ("leg_l", 1)):
        elf.part(
            name,
            cut([(side * 3, 146, "c"), (side * 18, 146, "c"), (side * 16, 162), (side * 4, 162)], cocoa, 1.7)
            + cut(
                [(side * 2, 160), (side * 12, 157), (side * 21, 162), (side * 22, 170, "c"), (side * 2, 170, "c")],
                scarf,
                1.8,
            ),
        )
    wing = trace("0 0c, 34 -24, 56 -26, 63 -10, 54 0c, 60 14, 50 22, 30 12")
    wings(
        elf,
        2,
        112,
        wing,
        ("d9a884", "b8805c", cocoa[1], cocoa[3]),
        inside=circle(52, -14, 4.4, "ffeccf", cocoa[3], 1) + circle(50, 11, 3, "ffeccf", cocoa[3], 1),
    )
    apron = both([(0, 118), (18, 116, "c"), (24, 130), (27, 150), (14, 157), (0, 158)])
    elf.part(
        "body",
        cut(both(trace("0 94, 16 96, 27 106, 34 128, 30 148, 14 153, 0 153")), jacket, 2)
        + cut(apron, cocoa, 1.8)
        + "".join(circle(x, 109, 2, cocoa[1], cocoa[3], 0.9) for x in (-7, 7))
        + at(
            0,
            138,
            ring(8, cut([(0, 0, "c"), (3.6, -7), (0, -11), (-3.6, -7)], ("f0b49c", "d98468", "b8604a", "6a3428"), 1))
            + circle(0, 0, 3, HONEY[1], HONEY[3], 0.9),
        ),
    )
    elf.part(
        "arm_l",
        circle(30, 132, 5, BROWN[1], BROWN[3], 1.7)
        + limb([(24, 104, 6), (38, 112, 6.4), (42, 122, 6), (36, 130, 5.4)], jacket),
    )
    hair = trace(
        "-33 62c, -39 52, -35 42, -24 34, 24 34, 35 42, 39 52, 33 62c, 28 50c, 20 54, 12 46c, 3 53, -6 46c, -16 54, -25 48c"
    )
    elf.part(
        "head",
        at(4, 62, face(BROWN, wide=1.06, ears=0.8, blush="e8604a"), 0, 0.92)
        + at(4, 0, cut(hair, curls, 1.9))
        + cut([(-12, 97), (4, 93), (20, 97), (12, 106), (4, 102), (-4, 106)], scarf, 1.7),
    )
    look(elf, 4, 62, 0.92, "5a3a2c", "smile laugh o", lash=False)
    cloud = both(trace("0 -14, 9 -12, 15 -5c, 29 -7, 41 7, 35 23, 24 34c, 0 30"))
    bloom = ring(
        8, cut([(0, 0, "c"), (5, -8), (3, -14), (-3, -14), (-5, -8)], ("b8785c", "8f4f3c", "6c3428", "43201a"), 1.2)
    ) + circle(0, 0, 4, HONEY[1], HONEY[3], 1.1)
    elf.part(
        "puff",
        at(
            4,
            0,
            cut(cloud, jacket, 2)
            + stroke([(-12, 26), (-14, 12)], jacket[2], 2.2)
            + stroke([(0, 25), (0, 8)], jacket[2], 2.2)
            + stroke([(12, 26), (14, 12)], jacket[2], 2.2),
        ),
    )
    elf.part(
        "hat",
        at(4, 0, cut([(-28, 44, "c"), (-26, 27, "c"), (0, 23), (26, 27, "c"), (28, 44, "c"), (0, 40)], jacket, 2))
        + at(22, 26, bloom, 10, 0.86),
    )
    whiff = lambda x, y: stroke([(x, y), (x - 4, y - 7), (x + 3, y - 13), (x - 1, y - 20)], "d9b49a", 3.4, opacity=0.7)
    elf.part("steam", whiff(-56, 52) + whiff(-42, 48))
    icing = trace("-69 64, -66 57, -48 54, -30 57, -27 64, -30 71, -36 65, -42 73, -49 66, -56 74, -61 66, -66 70")
    cake = (
        cut([(-68, 80, "c"), (-67, 62, "c"), (-48, 59), (-29, 62, "c"), (-28, 80, "c"), (-48, 83)], cocoa, 1.8)
        + cut(icing, ("ffdfe6", "fbb6c6", "f08ca4", "b05068"), 1.6)
        + ball(-48, 51, 5, 5, ("ff9a9a", "e8475c", "c02c44", "861c30"), 1.5)
        + stroke([(-48, 46), (-46, 40)], LEAF[3], 1.8)
    )
    elf.part("cake", cake)
    elf.part("tray", cut([(-78, 82), (-48, 79), (-18, 82), (-26, 88), (-48, 90), (-70, 88)], TIN, 1.8))
    elf.part(
        "arm_r",
        limb([(-20, 104, 6), (-34, 110, 6.4), (-44, 104, 5.8), (-47, 97, 5.2)], jacket)
        + circle(-48, 92, 5.2, BROWN[1], BROWN[3], 1.7),
    )
    return {
        "idle": clip(
            3,
            """
body  wave scaleY .016 1.5
head  wave rotate 2.5 3
puff  wave scaleY .05 1.5 .2
tray  wave rotate 3 3
cake  wave rotate 2 1.5
steam wave y 3 1.5
steam wave scaleX .2 1.5
arm_r wave rotate 2 3
eyes  show 0:open 2:shut 2.12:open""",
            True,
        ),
        "hello": clip(
            2.4,
            """
arm_r turn .5:-34 1.8:-34
tray  turn .5:34 1.8:34
arm_l turn .5:-112 .75:-90 1:-115 1.25:-90 1.5:-112 1.8:-90
body  turn .5:-5 1.8:-5
head  turn .5:7 1.8:7
cake  grow .5:1,1 .7:1.12,.9 .9:.94,1.1 1.1:1.04,.97 1.3:1,1
puff  turn .5:-10 .9:8 1.4:-5
eyes  show .5:happy 1.7:open
mouth show .4:laugh 1.8:smile""",
        ),
        "jump": clip(
            1.2,
            """
all   move .3:0,5 .6:0,0 .9:0,5
body  turn .3:-7 .9:7
head  turn .3:5 .9:-5
leg_r turn .3:24 .6:0 .9:-12
leg_l turn .3:-12 .6:0 .9:24
tray  turn .3:14 .9:-14
cake  move .3:5,0 .9:-5,0
cake  turn .3:9 .9:-9
puff  turn .3:9 .9:-9
arm_l turn .3:-30 .9:6
mouth show 0:smile .3:o .9:smile""",
            True,
        ),
        "turn": clip(
            2,
            """
all   grow .3:.1,1 .6:-1,1 .9:-.1,1 1.2:1,1
arm_r move .3:0,8 1:0,8 1.3:0,0
cake  move .5:0,14 1:0,18 1.3:0,0
cake  turn .6:30 1:-20 1.3:0
cake  grow 1.3:1,1 1.38:1.15,.85 1.55:1,1
puff  turn .6:14 1.3:-14 1.6:6
mouth show .3:o 1.4:laugh 1.85:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body  grow .2:1.04,.97 .4:.98,1.03 .6:1.04,.97 .8:.98,1.03 1:1.04,.97 1.2:.98,1.03 1.4:1,1
head  turn .3:-7 .8:5 1.3:-6
arm_l turn .3:22 1.4:22
cake  turn .2:6 .4:-6 .6:6 .8:-6 1:6 1.2:-6
puff  grow .2:1,1.1 .4:1,.94 .6:1,1.1 .8:1,.94 1:1,1.1 1.2:1,.96
eyes  show .2:happy 1.55:open
mouth show .2:laugh 1.55:smile""",
        ),
    }


def lion(elf):
    """The drummer, in a lion's hood. Where he is, there is a festival."""
    red, fur, mane, stick = (
        ("ff9a84", "ee4f44", "cc3234", "8a2228"),
        ("ffffff", "fff8e6", "f2dfba", "b8925a"),
        ("ffe88e", "ffc63e", "f29a2c", "a85f1a"),
        dye("c98a52"),
    )
    elf.joint(
        body=(0, 150),
        head=(0, 98, "body"),
        ear_r=(-30, 18, "head"),
        ear_l=(30, 18, "head"),
        tail=(20, 146, "body"),
        arm_r=(-18, 104, "body"),
        arm_l=(18, 104, "body"),
        stick_r=(-46, 98, "arm_r"),
        stick_l=(46, 98, "arm_l"),
        drum=(0, 130, "body"),
        leg_r=(-11, 148),
        leg_l=(11, 148),
    )
    tuft = ring(7, cut([(0, 0, "c"), (6, -8), (0, -17, "c"), (-6, -8)], mane, 1.5), 10)
    elf.part("tail", cord([(18, 146), (44, 150), (58, 132), (56, 114)], red[1], red[3], 4.6, 3.4) + at(56, 108, tuft))
    for name, side in (("leg_r", -1), ("leg_l", 1)):
        elf.part(
            name,
            cut(
                [(side * 3, 146, "c"), (side * 19, 146, "c"), (side * 21, 154), (side * 17, 160), (side * 4, 160)],
                mane,
                1.8,
            )
            + cut(
                [
                    (side * 2, 160),
                    (side * 12, 156),
                    (side * 21, 161),
                    (side * 23, 168),
                    (side * 18, 170, "c"),
                    (side * 2, 170, "c"),
                ],
                red,
                1.8,
            ),
        )
    elf.part(
        "body",
        cut(both(trace("0 96, 14 98, 21 106, 24 126, 25 148, 12 153, 0 151")), red, 2)
        + cut(both([(0, 142), (25, 140), (26, 149), (12, 154), (0, 152)]), fur, 1.6),
    )
    puffs = [(46 * math.cos(a), 54 + 45 * math.sin(a)) for a in (math.pi * 2 * i / 15 - 1.57 for i in range(15))]
    outline = [
        (x, y, "c") if i % 2 == 0 else (x, y)
        for i, (x, y) in enumerate(
            point
            for (ax, ay), (bx, by) in zip(puffs, puffs[1:] + puffs[:1])
            for point in ((ax * 0.92, 54 + (ay - 54) * 0.92), ((ax + bx) / 2 * 1.2, 54 + ((ay + by) / 2 - 54) * 1.2))
        )
    ]
    elf.part("mane", cut(outline, mane, 2), on="head")
    for name, side in (("ear_r", -1), ("ear_l", 1)):
        elf.part(
            name,
            cut(
                [(side * 24, 22, "c"), (side * 28, 2), (side * 46, -4), (side * 50, 12), (side * 40, 28, "c")], red, 1.9
            )
            + cut(
                [(side * 31, 18, "c"), (side * 34, 6), (side * 43, 3), (side * 43, 13), (side * 38, 22, "c")], fur, 1.2
            ),
        )
    hood = trace("-38 64c, -42 40, -30 14, 0 4, 30 14, 42 40, 38 64c, 33 50, 18 40, 0 37, -18 40, -33 50")
    trim = "".join(
        ball(x, y, 6.4, 5.4, fur, 1.4)
        for x, y in trace("-35 57, -30 48, -21 42, -11 39, 35 57, 30 48, 21 42, 11 39, 0 38")
    )
    gaze = "".join(
        circle(side * 16, 22, 9, "ffffff", red[3], 1.9)
        + circle(side * 15, 24, 4.6, "5a2c34")
        + circle(side * 15 - 1.6, 22, 1.6, "ffffff")
        + stroke([(side * 6, 13), (side * 16, 9), (side * 27, 14)], mane[1], 5)
        + stroke([(side * 6, 11), (side * 16, 7), (side * 27, 12)], mane[3], 1.4)
        for side in (-1, 1)
    )
    elf.part(
        "head",
        at(0, 64, face(WARM, ears=0), 0, 0.94)
        + cut(hood, red, 2)
        + trim
        + gaze
        + ball(0, 3, 7.4, 7, mane)
        + circle(-2, 1, 2, "ffffff", opacity=0.8)
        + ball(0, 30, 4, 3, ("ffb2a4", "f07a6c", "d0524a", red[3]), 1.3),
    )
    look(elf, 0, 63, 0.92, "7a4a2c", "smile laugh o", lash=False)
    drum = (
        cut(trace("-31 116c, -37 130, -30 147c, 0 153, 30 147c, 37 130, 31 116c"), red, 2)
        + ball(0, 116, 31, 9, ("ffffff", "fff3da", "f0d9b0", "a8743c"), 2)
        + "".join(
            circle(x, y, 2.1, mane[1], mane[3], 1)
            for x, y in trace("-26 126, -14 130, 0 131.5, 14 130, 26 126, -25 143, -13 147, 0 148.5, 13 147, 25 143")
        )
        + at(0, 139, ring(5, cut([(0, 0, "c"), (3.6, -3.6), (0, -7.4, "c"), (-3.6, -3.6)], mane, 0.9)))
    )
    elf.part("drum", drum)
    for name, side in (("r", -1), ("l", 1)):
        elf.part(
            "arm_" + name,
            limb([(side * 17, 103, 6), (side * 30, 111, 6.2), (side * 40, 107, 5.8), (side * 43, 102, 5.4)], red)
            + ball(side * 44, 100, 6.6, 5.8, fur, 1.5),
        )
        elf.part(
            "stick_" + name,
            cord([(side * 51, 91), (side * 20, 108)], stick[1], stick[3], 2.6, 2.4)
            + ball(side * 18, 109, 5.4, 5, red, 1.6)
            + circle(side * 46, 94, 4.8, WARM[1], WARM[3], 1.6),
        )
    return {
        "idle": clip(
            2,
            """
body    wave scaleY .014 1
head    wave rotate 4 2
ear_l   wave rotate 8 1
ear_r   wave rotate -8 1
tail    wave rotate 10 1
arm_r   turn .2:20 .35:-4 .5:0 1.2:20 1.35:-4 1.5:0 1.6:14 1.7:-4 1.8:0
arm_l   turn .7:-20 .85:4 1:0
stick_r turn .2:16 .35:-8 .5:0 1.2:16 1.35:-8 1.5:0 1.6:12 1.7:-8 1.8:0
stick_l turn .7:-16 .85:8 1:0
drum    grow .35:1,1 .42:1.04,.95 .55:1,1 .85:1,1 .92:1.04,.95 1.05:1,1 1.35:1,1 1.42:1.04,.95 1.55:1,1
eyes    show 0:open 1.5:shut 1.62:open""",
            True,
        ),
        "hello": clip(
            2.4,
            """
arm_r   turn .1:26 .2:-6 .3:26 .4:-6 .5:26 .6:-6 .7:26 .8:-6 1.05:44 1.9:44
arm_l   turn .1:6 .2:-26 .3:6 .4:-26 .5:6 .6:-26 .7:6 .8:-26 1.05:-44 1.9:-44
stick_r turn .8:0 1.05:-160 1.3:-140 1.6:-160 1.9:-145 2.02:0
stick_l turn .8:0 1.05:160 1.3:140 1.6:160 1.9:145 2.02:0
drum    wave rotate 2 .2
all     move .8:0,0 1.1:0,20,in 1.4:0,0
body    grow .8:1,.96 1.1:1,1.04 1.4:1.03,.95 1.6:1,1
ear_l   turn 1.1:26 1.5:-10
ear_r   turn 1.1:-26 1.5:10
head    turn .4:-5 .8:5 1.1:0
eyes    show 1:happy 2:open
mouth   show .1:o .9:laugh 2:smile""",
        ),
        "jump": clip(
            1,
            """
all     move .25:0,12 .5:0,0 .75:0,12
body    turn .25:-5 .75:5
head    turn .25:-7 .75:7
leg_r   turn .25:34 .5:0 .75:-10
leg_l   turn .25:-10 .5:0 .75:34
arm_r   turn .25:34 .5:-6 .75:6
arm_l   turn .25:-6 .5:6 .75:-34
tail    turn .25:14 .75:-14
ear_l   turn .25:-12 .75:12
ear_r   turn .25:12 .75:-12
mouth   show 0:laugh""",
            True,
        ),
        "turn": clip(
            1.8,
            """
all     grow .25:.1,1.02 .5:-1,1 .75:-.1,1.02 1:1,1 1.1:1.08,.93 1.3:1,1
all     move .5:0,14 1:0,0
arm_r   turn .4:40 .9:40 1.1:-6 1.3:20 1.4:-6
arm_l   turn .4:-40 .9:-40 1.1:6 1.3:-20 1.4:6
stick_r turn .4:-155 .9:-155 1.1:0
stick_l turn .4:155 .9:155 1.1:0
tail    turn .5:30 1.1:-24 1.5:8
mouth   show .2:laugh 1.6:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body    grow .2:1,1.04 .4:1,.98 .6:1,1.04 .8:1,.98 1:1,1.04 1.2:1,.98 1.4:1,1.02
head    turn .3:-10 .7:9 1.1:-9 1.4:5
ear_l   wave rotate 9 .3
ear_r   wave rotate -9 .3
arm_r   turn .2:14 .4:-6 .6:14 .8:-6 1:14 1.2:-6
arm_l   turn .2:6 .4:-14 .6:6 .8:-14 1:6 1.2:-14
tail    turn .3:14 .7:-14 1.1:14
eyes    show .2:happy 1.55:open
mouth   show .2:laugh 1.55:smile""",
        ),
    }


def coral(elf):
    """Homesick for the sea, until somebody filled her a cup."""
    hair, branch, china, scale, water = (
        dye("ff9a86"),
        ("ffc0b4", "f7705f", "d94c48", "9a3036"),
        ("ffffff", "eaf8f6", "c4e2e2", "5f949c"),
        ("b8f0dc", "64cbb4", "3ba596", "256e6e"),
        ("e4fbff", "9fdff0", "6cc0dd", "3f8fb0"),
    )
    elf.joint(
        cup=(0, 168),
        tail=(34, 112, "cup"),
        fin=(54, 74, "tail"),
        body=(-6, 116, "cup"),
        head=(-6, 88, "body"),
        curls=(-6, 40, "head"),
        arm_r=(-18, 94, "body"),
        arm_l=(6, 94, "body"),
        drops=(0, 104, "cup"),
    )
    fin = trace("54 78c, 40 64, 34 46c, 50 50, 58 62c, 62 46, 76 38c, 76 58, 64 76c")
    elf.part(
        "fin",
        cut(fin, scale, 2)
        + stroke([(53, 71), (44, 56)], scale[3], 1.3, opacity=0.7)
        + stroke([(63, 70), (70, 52)], scale[3], 1.3, opacity=0.7),
    )
    elf.part(
        "tail",
        limb([(22, 122, 12), (40, 114, 11), (52, 100, 9), (58, 84, 6.4), (59, 77, 5)], scale, 2)
        + "".join(
            stroke([(x - 5, y - 3), (x, y + 2), (x + 5, y - 3)], scale[3], 1.3, opacity=0.6)
            for x, y in ((38, 110), (48, 106), (50, 97), (57, 92))
        ),
    )
    locks = trace(
        "-6 22, 22 28, 36 46, 36 66, 44 80, 36 96, 24 92, 14 104, -6 98, -26 104, -36 92, -50 94, -52 78, -47 64, -48 46, -34 28"
    )
    elf.part(
        "curls",
        cut(locks, (hair[1], hair[2], hair[2], hair[3]), 2)
        + stroke([(-40, 62), (-42, 76), (-38, 88)], hair[3], 1.3, opacity=0.5)
        + stroke([(28, 62), (34, 78), (30, 88)], hair[3], 1.3, opacity=0.5),
    )
    shells = trace("-19 96, -13 92, -6 97c, 1 92, 7 96, 6 105, -6 106, -18 105")
    elf.part(
        "body",
        cut(trace("-18 90, -6 88, 6 90, 8 102, 10 118c, -22 118c, -20 102"), WARM, 1.8)
        + cut(shells, ("e8d4fb", "bd98e6", "9870c8", "66468f"), 1.6)
        + stroke([(-13, 94), (-13, 103)], "66468f", 1)
        + stroke([(1, 94), (1, 103)], "66468f", 1),
    )
    fringe = trace("-40 64c, -42 46, -32 30, -6 20, 20 30, 30 46, 28 64c, 21 54, 10 40c, -6 52, -24 54, -34 58")
    twig = "".join(
        stroke(points, branch[3], 6.4)
        for points in (
            [(-6, 28), (-6, 4)],
            [(-6, 18), (-17, 8), (-18, -4)],
            [(-6, 14), (4, 6), (6, -6)],
            [(-22, 30), (-28, 14)],
            [(10, 30), (17, 14)],
            [(-26, 20), (-34, 12)],
            [(14, 20), (23, 13)],
        )
    )
    twig += "".join(
        stroke(points, branch[1], 3.4)
        for points in (
            [(-6, 28), (-6, 4)],
            [(-6, 18), (-17, 8), (-18, -4)],
            [(-6, 14), (4, 6), (6, -6)],
            [(-22, 30), (-28, 14)],
            [(10, 30), (17, 14)],
            [(-26, 20), (-34, 12)],
            [(14, 20), (23, 13)],
        )
    )
    shell = cut(
        [(0, 6, "c"), (-8, 0), (-7, -7), (0, -9), (7, -7), (8, 0)], ("fff6e8", "ffe2b8", "f0bc7c", "a8743c"), 1.4
    ) + "".join(stroke([(0, 5), (x, -6)], "c98f4e", 1) for x in (-4.4, 0, 4.4))
    elf.part(
        "head",
        twig
        + at(-6, 62, face(WARM, ears=0), 0, 0.88)
        + cut([(-38, 60), (-50, 50, "c"), (-47, 60), (-52, 66, "c"), (-38, 70)], scale, 1.6)
        + cut([(26, 60), (38, 50, "c"), (35, 60), (40, 66, "c"), (26, 70)], scale, 1.6)
        + cut(fringe, hair, 2)
        + at(-27, 36, shell, -24, 1.1),
    )
    look(elf, -6, 62, 0.88, "3f9a94")
    elf.part("arm_l", limb([(5, 94, 4), (16, 100, 4), (24, 108, 3.8)], WARM, 1.7))
    elf.part("arm_r", limb([(-17, 94, 4), (-28, 100, 4), (-36, 107, 3.8)], WARM, 1.7))
    elf.part(
        "drops",
        hidden="",
        splash="".join(
            cut([(x, y, "c"), (x + 3.4, y + 7), (x, y + 10.5), (x - 3.4, y + 7)], water, 1.3)
            for x, y in ((-34, 84), (-22, 70), (18, 72), (32, 88), (2, 62))
        ),
    )
    rim = cut(trace("-46 110c, -24 104, 0 107, 26 104, 46 110c, 24 117, 0 118, -24 117"), water, 1.8)
    bowl = trace("-49 110c, -28 117, 0 119, 28 117, 49 110c, 45 136, 30 156, 18 161c, -18 161c, -30 156, -45 136")
    star = cut(
        [
            (a, b, "c") if i % 2 else (a, b)
            for i, (a, b) in enumerate(
                (
                    math.sin(math.pi * k / 5) * (10 if k % 2 == 0 else 5),
                    -math.cos(math.pi * k / 5) * (10 if k % 2 == 0 else 5),
                )
                for k in range(10)
            )
        ],
        ("ffd9a8", "fbab5c", "e08a3c", "a05a1e"),
        1.6,
    )
    wave = stroke(
        trace("-40 146, -32 140, -24 146, -16 140, -8 146, 0 140, 8 146, 16 140, 24 146, 32 140, 40 146"), water[2], 3
    )
    elf.part(
        "cup",
        cord([(44, 122), (66, 118), (66, 138), (38, 146)], china[1], china[3], 5.4, 3.6)
        + cut([(-56, 162), (-20, 158), (20, 158), (56, 162), (36, 170), (-36, 170)], china, 1.9)
        + rim
        + cut(bowl, china, 2.1)
        + wave
        + at(-14, 129, star, 12)
        + at(16, 128, shell, -8, 1.1)
        + sliver([(-40, 120), (-38, 134), (-30, 148)], "ffffff", 5),
    )
    return {
        "idle": clip(
            3,
            """
cup    wave rotate 1.2 3
body   wave y 1.6 1.5
head   wave rotate 3.4 3
curls  wave rotate 1.6 1.5 .3
tail   wave rotate 5 1.5
fin    wave rotate 12 1.5 .2
arm_l  wave rotate 3 1.5
eyes   show 0:open 1.8:shut 1.92:open""",
            True,
        ),
        "hello": clip(
            2.4,
            """
tail   turn .25:-20 .45:14 .7:-8 1:0
fin    turn .25:-30 .5:30 .8:-14 1.1:0
drops  show .42:splash 1.1:hidden
drops  move .42:0,-16 .75:0,16,in 1.1:0,-18
drops  grow .42:.7,.7 .75:1.1,1.1 1.1:1.2,1
body   move .5:0,7 1.8:0,7
arm_r  turn .5:74 .75:44 1:78 1.25:44 1.5:78 1.8:50
head   turn .5:-8 1.7:-8
eyes   show .4:happy 1.8:open
mouth  show .4:laugh 1.9:smile""",
        ),
        "jump": clip(
            1.1,
            """
cup    move .12:0,0 .45:0,26,in .75:0,0
cup    grow .1:1.05,.92 .3:.97,1.05 .75:1.07,.91 .95:1,1
cup    turn .4:-6 .75:3
body   move .35:0,0 .6:0,7 .85:0,-4
tail   turn .4:14 .8:-12
fin    turn .4:26 .8:-26
drops  show .7:splash 1:hidden
drops  move .7:0,-20 .85:0,0 1:0,-12
arm_r  turn .45:60 .8:0
arm_l  turn .45:-60 .8:0
mouth  show 0:laugh""",
            True,
        ),
        "turn": clip(
            2,
            """
cup    grow .25:.1,1 .5:-1,1 .75:-.1,1 1:1,1 1.12:1.05,.95 1.35:1,1
tail   turn .5:20 1.1:-18 1.5:6
fin    turn .5:30 1.1:-30 1.5:10
arm_r  turn .4:66 1.4:66
arm_l  turn .4:-66 1.4:-66
drops  show 1:splash 1.4:hidden
drops  move 1:0,-14 1.2:0,10 1.4:0,-12
eyes   show .2:happy 1.3:open
mouth  show .2:laugh 1.6:smile""",
        ),
        "laugh": clip(
            1.8,
            """
body   move .2:0,3 .4:0,-1 .6:0,3 .8:0,-1 1:0,3 1.2:0,-1 1.4:0,0
head   turn .3:8 .8:-7 1.3:6
tail   turn .2:-14 .4:8 .6:-14 .8:8 1:-14 1.2:8
fin    turn .2:20 .4:-20 .6:20 .8:-20 1:20 1.2:-20
cup    turn .3:-2 .6:2 .9:-2 1.2:2
arm_r  turn .3:30 1.4:30
eyes   show .2:happy 1.55:open
mouth  show .2:laugh 1.55:smile""",
        ),
    }


def cloud(elf):
    """Lighter than air. The ribbon keeps her here, and the pebble keeps the ribbon."""
    puff, blush, ribbon, pebble = (
        ("ffffff", "f6faff", "d5e4f6", "8fa9cf"),
        ("fff0f6", "ffd3e2", "f4a9c4", "b8688c"),
        ("ffc0d4", "f27fa4", "d95c86", "9c3a60"),
        dye("b4a59a"),
    )
    elf.joint(
        float=(0, 92),
        head=(0, 76, "float"),
        hair=(0, 40, "head"),
        dress=(0, 82, "float"),
        arm_r=(-12, 82, "float"),
        arm_l=(12, 82, "float"),
        leg_r=(-6, 122, "float"),
        leg_l=(6, 122, "float"),
        ribbon=(26, 160),
        pebble=(26, 166),
        shadow=(0, 168),
    )
    elf.part("shadow", ellipse(0, 168, 26, 4, "5d372b", opacity=0.16))
    band = [(13, 112), (34, 122), (17, 136), (33, 148), (26, 164)]
    elf.part("ribbon", cord(band, ribbon[1], ribbon[3], 2.8, 2.6))
    elf.part(
        "pebble",
        cut(trace("10 168, 13 158, 26 153, 39 158, 43 168c, 36 170, 14 170"), pebble, 1.9)
        + stroke([(17, 160), (24, 157)], "ffffff", 2.4, opacity=0.6)
        + cut([(26, 157, "c"), (15, 149), (14, 160), (26, 157), (38, 160), (37, 149)], ribbon, 1.6)
        + circle(26, 157, 3, ribbon[1], ribbon[3], 1.2),
    )
    tufts = [
        (x * side, y, r)
        for side in (-1, 1)
        for x, y, r in ((14, 12, 14), (34, 18, 14), (45, 37, 14), (47, 58, 13), (34, 72, 13), (14, 76, 12))
    ]
    elf.part(
        "hair",
        "".join(circle(x, y, r + 1, puff[1], puff[3], 2.4) for x, y, r in tufts)
        + "".join(circle(x, y, r, "%s>%s" % (puff[0], puff[1])) for x, y, r in tufts)
        + circle(0, 44, 40, puff[1])
        + "".join(
            stroke([(x - 5, y + 2), (x, y - 4), (x + 6, y)], puff[2], 2.4)
            for x, y in ((-46, 38), (46, 60), (-46, 62), (46, 34))
        ),
    )
    for name, side in (("leg_r", -1), ("leg_l", 1)):
        elf.part(
            name,
            cut([(side * 3, 114, "c"), (side * 9.6, 114, "c"), (side * 9, 130), (side * 4, 130)], FAIR, 1.6)
            + cut(
                [(side * 3, 128), (side * 10, 128), (side * 12, 136), (side * 8, 143, "c"), (side * 3, 136)],
                ribbon,
                1.6,
            ),
        )
    wings(elf, 0, 94, trace("0 0c, 22 -9, 50 -6c, 42 3, 46 8c, 36 11, 38 17c, 12 13"), puff, "float")
    layers = ""
    for y, wide, count, tint in ((116, 37, 7, blush), (106, 30, 6, puff), (97, 21, 5, blush)):
        lobes = [((i + 0.5) / count * 2 - 1, 0) for i in range(count)]
        layers += "".join(ball(x * wide, y - 4 * x * x, wide / count * 1.34, 9, tint, 1.7) for x, _ in lobes) + shape(
            [(-wide * 0.92, y - 2), (-wide * 0.5, y - 16), (wide * 0.5, y - 16), (wide * 0.92, y - 2), (0, y + 3)],
            tint[1],
        )
    elf.part(
        "dress",
        layers
        + cut(both([(0, 78), (9, 79), (13, 86), (12, 93), (0, 95)]), blush, 1.7)
        + cut([(0, 93), (-9, 88), (-10, 97), (0, 94), (10, 97), (9, 88)], ribbon, 1.4)
        + circle(0, 93, 2.4, ribbon[1], ribbon[3], 1),
    )
    for name, side in (("arm_r", -1), ("arm_l", 1)):
        elf.part(
            name,
            limb([(side * 11, 83, 3.8), (side * 24, 86, 3.8), (side * 36, 80, 3.4)], FAIR, 1.7)
            + "".join(ball(side * x, y, 5.4, 5, puff, 1.5) for x, y in ((12, 81), (17, 84), (15, 79))),
        )
    fringe = trace(
        "-33 54c, -37 38, -28 22, -15 14c, 0 8, 15 14c, 28 22, 37 38, 33 54c, 25 44, 16 44c, 8 36, 0 42c, -8 36, -16 44c, -25 44"
    )
    peony = "".join(
        ring(
            count,
            cut(
                [
                    (0, 0, "c"),
                    (size * 0.42, -size * 0.5),
                    (size * 0.3, -size),
                    (0, -size * 0.9, "c"),
                    (-size * 0.3, -size),
                    (-size * 0.42, -size * 0.5),
                ],
                tint,
                1.3,
            ),
            turn,
        )
        for count, size, tint, turn in ((7, 17, ribbon, 0), (6, 12.4, blush, 20), (5, 8, ribbon, 8))
    )
    elf.part(
        "head",
        at(0, 50, face(ears=0.8, blush="ff86a4"), 0, 0.88)
        + cut(fringe, ("ffffff", "edf4ff", "cfe0f6", puff[3]), 2)
        + at(24, 18, peony + circle(0, 0, 2.6, HONEY[1]), 0, 0.94),
    )
    look(elf, 0, 50, 0.88, "7a8fd8", "smile o laugh")
    return {
        "idle": clip(
            4,
            """
float  wave y 5 4
float  wave rotate 3 4 .25
ribbon wave scaleY .07 4
ribbon wave scaleX .14 2
shadow wave scaleX -.1 4
hair   wave scaleX .025 2
hair   wave scaleY .025 2 .5
dress  wave scaleX .03 2
arm_l  wave rotate 9 2
arm_r  wave rotate -9 2 .1
leg_l  wave rotate 9 2
leg_r  wave rotate 9 2 .3
eyes   show 0:open 2.6:shut 2.75:open""",
            True,
        ),
        "hello": clip(
            2.8,
            """
float  move .5:0,30 .62:0,27 .75:0,31 .9:0,24 1.9:0,22 2.5:0,-3
ribbon grow .5:.3,1.62 .62:.3,1.56 .75:.3,1.64 .9:.4,1.5 1.9:.5,1.45 2.5:1,.95
pebble move .5:0,0 .62:0,4 .75:0,0
shadow grow .5:.7,1 1.9:.7,1
arm_l  turn .9:-46 1.15:-14 1.4:-48 1.65:-14 1.9:-46
arm_r  turn .5:40 .9:12 1.9:12
leg_l  turn .5:-14 .75:16 1:-8
leg_r  turn .5:14 .75:-12 1:8
head   turn .9:8 1.9:8
eyes   show .9:happy 2:open
mouth  show .3:o .9:laugh 2.1:smile""",
        ),
        "jump": clip(
            2,
            """
float  move .5:-5,8 1:-8,2 1.5:-5,9
float  turn .5:-9 1:-5 1.5:-9
ribbon turn .5:-7 1:-9 1.5:-7
ribbon grow .5:.7,1.14 1:.8,1.05 1.5:.7,1.15
pebble move .2:0,0 .35:0,7,in .5:0,0 .85:0,0 1:0,6,in 1.15:0,0 1.5:0,0 1.65:0,7,in 1.8:0,0
pebble turn .35:12 .5:0 1:-12 1.15:0 1.65:12 1.8:0
leg_l  turn .5:-16 1:-6 1.5:-16
leg_r  turn .5:-6 1:-16 1.5:-6
arm_l  turn .5:-20 1:10 1.5:-20
arm_r  turn .5:10 1:-20 1.5:10""",
            True,
        ),
        "turn": clip(
            2.4,
            """
all    grow .35:.1,1 .7:-1,1 1.05:-.1,1 1.4:1,1
float  move .7:0,16 1.4:0,12 2:0,-2
ribbon grow .7:.5,1.3 1.4:.6,1.22 2:1,.97
arm_l  turn .4:-24 1.4:-24
arm_r  turn .4:24 1.4:24
dress  grow .7:1.1,.95 1.5:1.1,.95 1.9:1,1.03
mouth  show .4:laugh 1.8:smile""",
        ),
        "laugh": clip(
            2,
            """
float  move .2:0,6 .4:0,0 .6:0,8 .8:0,2 1:0,9 1.2:0,2 1.5:0,6
ribbon grow .2:1,1.1 .4:1,1 .6:1,1.14 .8:1,1.03 1:1,1.15 1.2:1,1.03 1.5:1,1.1
float  turn .4:-6 .9:6 1.4:-4
head   turn .4:8 .9:-8 1.4:6
hair   grow .3:1.05,1.05 .6:1,1 .9:1.05,1.05 1.2:1,1
leg_l  wave rotate 16 .4
leg_r  wave rotate -16 .4
eyes   show .2:happy 1.7:open
mouth  show .2:laugh 1.7:smile""",
        ),
    }


def moonflower(elf):
    """The night's own. She glows, and comes on the moon."""
    moon, gown, hair, wing = (
        ("fffbe0", "ffeaa0", "f7cd62", "b5862c"),
        ("ffffff", "eef0ff", "c9cdf6", "7a80c4"),
        ("ffffff", "e9e6fa", "c6c2ea", "7f7ab4"),
        ("f2fff2", "c2f0d8", "8cd4bc", "4f9a8c"),
    )
    elf.joint(
        moon=(0, 100),
        halo=(0, 96, "moon"),
        body=(12, 120, "moon"),
        head=(12, 86, "body"),
        hair=(12, 50, "head"),
        wing_r=(20, 94, "body"),
        wing_l=(20, 94, "body"),
        arm_r=(2, 92, "body"),
        arm_l=(22, 92, "body"),
        star=(-36, 66, "arm_r"),
        legs=(6, 122, "body"),
        dust=(0, 90, "moon"),
        shadow=(0, 168),
    )
    elf.part("shadow", ellipse(0, 168, 34, 4, "5d372b", opacity=0.16))
    elf.part(
        "halo",
        glow("moonhalo", 0, 92, 78, (0, "fff3b0", 0.75), (0.55, "fff0b4", 0.4), (1, "fff3c4", 0))
        + circle(0, 92, 78, "url(#moonhalo)"),
    )
    upper = trace("22 94c, 33 62, 52 38, 75 22c, 77 46, 65 80, 42 96")
    lower = trace("22 94c, 42 92, 60 98, 66 112, 62 126, 70 142, 66 152c, 54 140, 48 124, 32 112")
    spots = at(55, 66, ellipse(0, 0, 6, 4.6, moon[1], wing[3], 1.4) + circle(0, 0, 2, wing[3]), -40) + circle(
        52, 110, 3.6, moon[1], wing[3], 1.2
    )
    one = (
        cut(lower, wing, 1.9)
        + cut(upper, wing, 1.9)
        + stroke([(30, 88), (46, 64), (68, 38)], wing[3], 1.2, opacity=0.5)
        + spots
    )
    elf.part("wing_r", at(20, 94, at(-20, -94, one), -20, 0.92))  # she sits half turned: both are behind her back
    elf.part("wing_l", one)
    flow = trace(
        "12 16, 36 22, 48 42, 50 62, 60 78, 56 94c, 50 88, 48 102c, 36 96, 12 98, -12 96, -20 84, -24 60, -24 42, -12 22"
    )
    elf.part(
        "hair",
        cut(flow, hair, 2)
        + stroke([(42, 60), (48, 76), (46, 90)], hair[3], 1.2, opacity=0.5)
        + "".join(
            at(x, y, shape(trace("0 -4.4c, 1.2 -1.2, 4.4 0c, 1.2 1.2, 0 4.4c, -1.2 1.2, -4.4 0c, -1.2 -1.2"), moon[2]))
            for x, y in ((44, 72), (-18, 76), (50, 88))
        ),
    )
    crescent = trace(
        "-40 24c, -62 50, -71 88, -61 124, -34 149, 4 157, 40 147, 62 118c, 36 128, 4 126, -26 110, -43 82, -46 50"
    )
    elf.part(
        "moon",
        cut(crescent, moon, 2.2)
        + sliver([(-59, 64), (-64, 90), (-56, 116)], "ffffff", 6, opacity=0.9)
        + "".join(
            circle(x, y, r, moon[2], opacity=0.6)
            for x, y, r in ((-47, 104, 5), (-27, 132, 6), (12, 143, 4.4), (-53, 84, 2.6), (30, 137, 3))
        ),
    )
    elf.part(
        "legs",
        limb([(8, 118, 5), (-4, 124, 4.8), (-8, 138, 4), (-7, 146, 3.4)], BROWN, 1.7)
        + cut([(-12, 143), (-3, 144), (-4, 152), (-14, 158, "c"), (-14, 150)], gown, 1.6)
        + limb([(14, 120, 5), (6, 127, 4.8), (5, 141, 4), (7, 149, 3.4)], BROWN, 1.7)
        + cut([(2, 146), (11, 147), (10, 155), (0, 161, "c"), (0, 153)], gown, 1.6),
    )
    bell = trace(
        "4 86, 12 84, 20 86, 24 98, 32 116, 42 126c, 28 127, 20 134c, 8 128, -6 133c, -8 124, -20 120c, -6 112, 1 98"
    )
    elf.part(
        "body",
        cut(bell, gown, 2)
        + stroke([(10, 100), (4, 114), (-6, 130)], gown[2], 1.8)
        + stroke([(15, 100), (18, 116), (20, 131)], gown[2], 1.8)
        + cut([(1, 98), (12, 95), (23, 98), (23, 103), (12, 101), (1, 103)], moon, 1.4),
    )
    elf.part("arm_l", limb([(21, 91, 3.8), (34, 98, 3.8), (39, 110, 3.6), (42, 118, 3.4)], BROWN, 1.7))
    fringe = trace("-18 66c, -22 46, -10 28, 12 21, 34 28, 46 46, 42 66c, 36 54, 28 42c, 14 52, 0 56, -12 58")
    trumpet = ring(
        5,
        cut([(0, 0, "c"), (9, -7), (7, -15), (0, -17.4, "c"), (-7, -15), (-9, -7)], gown, 1.5)
        + stroke([(0, -3), (0, -14)], moon[2], 1.8),
    ) + circle(0, 0, 3.2, moon[1], moon[3], 1.1)
    elf.part(
        "head",
        at(12, 60, face(BROWN, ears=0.9, blush="f0705c"), 0, 0.84)
        + cut(fringe, hair, 2)
        + at(-6, 30, trumpet, -16, 0.96)
        + cut(trace("13 24, 17 16, 24 13c, 21 18, 23 23, 29 25c, 21 29"), moon, 1.4),
    )
    look(elf, 12, 60, 0.84, "6a70c8", "smile laugh")
    glint = [
        (
            math.sin(math.pi * k / 5) * (11 if k % 2 == 0 else 5.4),
            -math.cos(math.pi * k / 5) * (11 if k % 2 == 0 else 5.4),
        )
        for k in range(10)
    ]
    elf.part(
        "star",
        stroke([(-31, 76), (-34, 62)], moon[3], 1.4)
        + at(-35, 52, cut([(x, y, "c") if i % 2 else (x, y) for i, (x, y) in enumerate(glint)], moon, 1.7)),
    )
    elf.part("arm_r", limb([(3, 91, 3.8), (-10, 94, 3.8), (-22, 86, 3.6), (-29, 78, 3.4)], BROWN, 1.7))
    speck = shape(trace("0 -7c, 1.8 -1.8, 7 0c, 1.8 1.8, 0 7c, -1.8 1.8, -7 0c, -1.8 -1.8"), "fff6c0", moon[3], 0.8)
    elf.part(
        "dust",
        "".join(
            at(x, y, speck, 0, size)
            for x, y, size in ((-70, 30, 0.8), (-22, 12, 0.9), (70, 10, 1), (66, 138, 0.8), (-68, 138, 0.9))
        ),
    )
    return {
        "idle": clip(
            4,
            """
moon   wave rotate 4 4
moon   wave y 4 4 .25
shadow wave scaleX -.08 4 .25
halo   alpha 0:.7 2:1 4:.7
halo   wave scaleX .05 4
halo   wave scaleY .05 4
dust   alpha 0:1 1:.3 2:1 3:.3 4:1
dust   wave rotate 4 4
legs   wave rotate 6 2
head   wave rotate 3 4 .2
hair   wave rotate 2.4 2 .3
star   wave rotate 14 2
eyes   show 0:open 2.4:shut 2.55:open""",
            True,
        ),
        "hello": clip(
            2.8,
            """
arm_r  turn .5:-24 .8:20 1.1:-24 1.4:20 1.7:-14
star   turn .5:-30 .8:30 1.1:-30 1.4:30
star   grow .8:1.3,1.3 1.1:1,1 1.4:1.3,1.3 1.8:1,1
dust   grow .6:1,1 1.3:1.25,1.25 2:1,1
dust   turn .6:0 1.7:40 2.8:72
dust   alpha 0:1 2.2:1 2.5:0 2.7:0 2.8:1
halo   grow .8:1.12,1.12 1.8:1.12,1.12
moon   turn .6:-7 1.3:6 2:-3
head   turn .6:-7 1.8:-7
eyes   show .5:happy 1.8:open
mouth  show .5:laugh 1.9:smile""",
        ),
        "jump": clip(
            2,
            """
moon   turn .5:-9 1.5:7
moon   move .5:0,9 1:0,3 1.5:0,9
shadow grow .5:.85,1 1:.95,1 1.5:.85,1
legs   turn .5:12 1.5:-12
hair   turn .5:-7 1:-4 1.5:-7
head   turn .5:5 1.5:-5
star   turn .5:20 1.5:-20
dust   alpha 0:1 1:.3 2:1""",
            True,
        ),
        "turn": clip(
            2.2,
            """
moon   turn .2:14 .5:14 1.5:-360,out 1.501:0 2.2:0
moon   move .5:0,4 1:0,16 1.5:0,2
hair   turn .7:20 1.3:26 1.7:-8
legs   turn .7:-20 1.3:-20 1.7:10
eyes   show .5:happy 1.6:open
mouth  show .5:laugh 1.8:smile""",
        ),
        "laugh": clip(
            2,
            """
body   grow .2:1,1.03 .4:1,.98 .6:1,1.03 .8:1,.98 1:1,1.03 1.2:1,.98 1.5:1,1
moon   turn .3:-6 .8:6 1.3:-5
head   turn .3:9 .8:-6 1.3:7
legs   turn .2:14 .5:-14 .8:14 1.1:-14 1.4:8
halo   grow .5:1.1,1.1 1:1,1 1.5:1.08,1.08
eyes   show .2:happy 1.7:open
mouth  show .2:laugh 1.7:smile""",
        ),
    }


# By the number of their flower.
ELVES = {
    1002: daisy,
    1005: poppy,
    1006: pansy,
    1008: clover,
    1009: lavender,
    1025: snowdrop,
    1026: edelweiss,
    1027: moonflower,
    1034: cloud,
    1042: chocolate,
    1044: lion,
    1046: coral,
}


def draw():
    for row in make.read("elves.txt"):
        number = row["id"]
        elf = Figure("res/art/pet/%d" % number)
        clips = ELVES[row["flower"]](elf)
        flutter(elf, clips)
        elf.save("res/spine/pet/%d" % number, clips)
        for name, size in (("pet_%d" % number, (160, 190)), ("petGetTipIcon_%d" % (number - 1000), (272, 323))):
            write("res/pic/form/petShop/%s.png.svg" % name, svg((-80, -16, 160, 190), elf.whole(), size))
