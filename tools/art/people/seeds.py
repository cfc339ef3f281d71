"""Says how each seed looks. It wears the colors of the suit that it gives, and most often that suit's own bloom.

A seed has a bloom, which is on its bag, too, and a growth. The common stems are drawn by world/flowers.py and color by {a}
the petals, {b} a second color, {c} the heart, {l} leaves; what grows its own way stands in grown/.
"""
import json

import make
from grown.blooms import BLOOMS
from grown.plants import EMBLEMS, PLANTS
from paper import write
from pen import *

# Words of all seeds; those of the suit are known, too.
PLAIN = {"shape": "worn", "a": "{bloom|{accent}}", "b": "{a+30}", "c": "{core|ffd05a}", "l": "86c25a", "sack": "{a}"}

# no growth     what differs from PLAIN
TABLE = """
01 bush
02 bush
03 reed
04 reed
05 bush
06 bush
07 reed       shape=bells
08 bush
09 lavender
10 reed
11 reed
12 bush
13 reed       shape=spike c=fff0b8
14 bush       shape=jasmine sack={accent}
15 reed
16 bush       l=5fa552
17 reed
18 cherrytree
19 reed
20 lotusbowl
21 bush       shape=puff b={accent} c=fff6d8
22 wisteria
23 magnolia
24 bush       sack={accent}
25 reed       sack={accent}
26 bush       l=a3bf94 sack={main}
27 moonflower sack={main}
28 bush       shape=starflower a={main}
29 bush       shape=crystalrose a={main}
30 reed       shape=goldlily a={main}
31 firebowl   a={main}
32 reed       shape=iceorchid a={main}
33 reed       shape=rainbowtulip a=ff9f93
34 bush       shape=cloudpeony
35 reed       shape=dawniris
36 bush       shape=dreampoppy
37 bush       shape=surprise a=f7a0c0
38 bush       shape=fairybell a={main}
39 nightqueen sack={main}
40 bamboo     a={main}
41 laurel     a={accent}
42 bush       shape=cocoa a=8a5638 b=f799ae
43 still      shape=tree a=5fb06a leaves=
44 bush       shape=lion a=f0583f b=ffcf5e c=f799ae
45 phoenix    a={main}
46 coral      a={main}
47 bush       shape=provencerose a={main}
48 alpine     a={bloom}
49 bush       shape=dreamdaisy sack={main}
50 still      shape=pumpkin a=f7953a
"""


def suit_of_seed():
    flowers = {row["id"]: (row["name_cn"], row["name_en"]) for row in make.read("flowers.txt")}
    grown = {row["seedId"]: row["id"] for row in make.suits(make.read("suits.txt"), flowers)}
    return {**grown, **{seed: suit for seed, (suit, *_) in make.OTHERS.items()}}


def rules():
    """The words of each seed; which picture takes them stands in rules/kit.json."""
    suits, sets = suit_of_seed(), {"*": PLAIN}
    for line in TABLE.strip().splitlines():
        number, growth, *more = line.split()
        sets[number] = {"suit": "%02d" % (suits[1000 + int(number)] - 1000), "grow": growth}
        if growth in EMBLEMS:
            sets[number]["shape"] = growth
        sets[number].update(word.split("=") for word in more)
    lines_ = ",\n".join("  %s: %s" % (json.dumps(k), json.dumps(v)) for k, v in sets.items())
    write("res/art/rules/flowers.json", '{"sets": {"flower": {\n' + lines_ + "\n}}}\n")


def draw():
    for name, bloom in {**BLOOMS, **EMBLEMS}.items():
        write("res/art/flower/%s.svg" % name, svg((-50, -50, 100, 100), bloom()))
    for name, plant in PLANTS.items():
        for stage in (3, 4, 5):
            inside = ellipse(0, 0, 40, 8, "7a4b3a", opacity=0.25) + plant(stage)
            x, y, wide, high = bounds(inside)
            if x < -76 or y < -183 or x + wide > 76 or y + high > 10:
                print("%s_%d reaches out of its picture: %d %d %d %d" % (name, stage, x, y, x + wide, y + high))
            write("res/art/flower/%s_%d.svg" % (name, stage), svg((-75, -182, 150, 190), inside))
    # The flower that the suit itself wears.
    write(
        "res/art/flower/worn.svg",
        svg((-50, -50, 100, 100), '<g transform="scale(6)">{include:res/art/garment/motif/{great}.svg}</g>\n'),
    )
    rules()
