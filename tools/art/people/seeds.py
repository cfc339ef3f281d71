"""Says how each seed looks. It wears the colors of the suit that it gives, and most often that suit's own bloom.

A seed has a bloom, which is on its bag, too, and a growth: a habit that it shares with others, with leaves of its kind (both in
grown/habits.py), or one of its own (grown/plants.py). {a} colors the petals, {b} is a second color, {c} the heart, {l} leaves.
"""
import json
import re

import make
from grown.blooms import BLOOMS
from grown.habits import HABITS, LEAVES
from grown.plants import EMBLEMS, PLANTS, pumpkin_parts
from paper import complaints, drawn, write
from pen import *


def words_of(line):
    return dict(word.split("=") for word in line)


# What holds for all seeds; the words of the suit are known, too. The badge is the picture on the bag.
PLAIN = words_of("shape=worn badge={shape} a={bloom|{accent}} b={a+30} c={core|ffd05a} l=86c25a sack={a}".split())

# no growth     what differs from PLAIN
TABLE = """
01 bush       foliage=rose
02 tuft       foliage=spoon
03 reed       foliage=broad
04 tall       foliage=heart
05 tuft       foliage=feather
06 tuft       foliage=scalloped
07 bluebell   foliage=grass
08 tuft       foliage=clover shape=fourleaf l=5fa552
09 lavender
10 spire      foliage=narrow
11 fan        foliage=sword
12 tall       foliage=lobed shape=peony
13 reed       foliage=strap shape=hyacinth
14 climber    foliage=felt shape=jasmine sack={accent}
15 spire      foliage=narrow l=8fb88a
16 shrub      foliage=shining l=5fa552 shape=camellia
17 reed       foliage=strap
18 cherrytree
19 spray      foliage=broad
20 lotusbowl
21 shrub      foliage=toothed shape=puff b={accent} c=fff6d8
22 wisteria
23 magnolia
24 shrub      foliage=shining l=4a9a62 shape=gardenia sack={accent}
25 nodding    foliage=strap l=8fc766 sack={accent}
26 tuft       foliage=felt l=a3bf94 sack={main}
27 moonflower sack={main}
28 climber    foliage=heart shape=starflower a={main}
29 bush       foliage=rose shape=crystalrose a={main}
30 spire      foliage=narrow shape=goldlily a={main}
31 firebowl   a={main}
32 spray      foliage=broad shape=iceorchid a={main}
33 reed       foliage=broad shape=rainbowtulip a=ff9f93
34 tall       foliage=lobed shape=cloudpeony
35 fan        foliage=sword shape=dawniris
36 tuft       foliage=feather shape=dreampoppy
37 tall       foliage=shining shape=surprise a=f7a0c0
38 nodding    foliage=grass l=8fc766 shape=fairybell a={main}
39 nightqueen sack={main}
40 bamboo     a={main}
41 laurel     a={accent}
42 shrub      foliage=shining shape=cocoa a=8a5638 b=f799ae
43 firtree    a=5fb06a
44 tall       foliage=toothed shape=lion a=f0583f b=ffcf5e c=f799ae
45 phoenix    a={main}
46 coral      a={main}
47 provence   foliage=rose shape=oldrose a={main}
48 alpine     a={bloom}
49 tuft       foliage=spoon shape=dreamdaisy sack={main}
50 pumpkin    a=f7953a
"""


def suit_of_seed():
    flowers = {row["id"]: (row["name_cn"], row["name_en"]) for row in make.read("flowers.txt")}
    grown = {row["seedId"]: row["id"] for row in make.suits(make.read("suits.txt"), flowers)}
    return {**grown, **{seed: suit for seed, (suit, *_) in make.OTHERS.items()}}


def seeds():
    """The words of each seed; which picture takes them stands in rules/kit.json."""
    suits, sets = suit_of_seed(), {}
    for line in TABLE.strip().splitlines():
        number, growth, *more = line.split()
        sets[number] = {"suit": "%02d" % (suits[1000 + int(number)] - 1000), "grow": growth}
        if growth in EMBLEMS:
            sets[number]["badge"] = growth
        sets[number].update(words_of(more))
    return sets


def whole(name, words):
    """A drawing with all that it includes."""

    def included(match):
        return whole(re.sub(r"{(\w+)}", lambda word: words[word[1]], match[1]), words)

    return re.sub(r"{include:((?:[^{}]|{\w+})+)}", included, re.sub("</?svg.*?>", "", drawn[name]))


def measure(sets):
    """Names the seeds that lack a word of their growth, and those whose pictures would be cut off."""
    suits = json.loads(drawn["res/art/rules/dress.json"])["sets"]["suit"]
    for number, seed in sets.items():
        words = {**suits[seed["suit"]], **PLAIN, **seed}
        for stage in (3, 4, 5):
            try:
                x, y, wide, high = bounds(whole("res/art/flower/%s_%d.svg" % (seed["grow"], stage), words))
            except KeyError as missing:
                complaints.append("seed %s: %s_%d finds no %s" % (number, seed["grow"], stage, missing))
                break
            if min(x + 75, y + 182, 75 - x - wide, 8 - y - high) < -1:
                edges = x, y, x + wide, y + high
                complaints.append("seed %s: %s_%d reaches out of its picture: %d %d %d %d" % (number, seed["grow"], stage, *edges))


GROWTH = (-75, -182, 150, 190)


def draw():
    for name, bloom in {**BLOOMS, **EMBLEMS}.items():
        write("res/art/flower/%s.svg" % name, svg((-50, -50, 100, 100), bloom()))
    # The flower that the suit itself wears.
    worn = '<g transform="scale(6)">{include:res/art/garment/motif/{great}.svg}</g>\n'
    write("res/art/flower/worn.svg", svg((-50, -50, 100, 100), worn))
    for name, leaf in LEAVES.items():
        write("res/art/flower/leaf_%s.svg" % name, svg((-50, -90, 100, 100), leaf))
    shadow = ellipse(0, 0, 40, 7, "7a4b3a", opacity=0.25)
    for name, plant in {**PLANTS, **HABITS}.items():
        for stage in (3, 4, 5):
            write("res/art/flower/%s_%d.svg" % (name, stage), svg(GROWTH, shadow + plant(stage)))
    for stage, name in ((4, "nangua_2"), (5, "nangua_3")):
        for part, inside in zip(("", "_1", "_2"), pumpkin_parts(stage)):
            write("res/pic/seed/%s%s.png.svg" % (name, part), svg(GROWTH, inside if part else shadow + inside))
    sets = seeds()
    lines_ = ",\n".join("  %s: %s" % (json.dumps(k), json.dumps(v)) for k, v in {"*": PLAIN, **sets}.items())
    write("res/art/rules/flowers.json", '{"sets": {"flower": {\n' + lines_ + "\n}}}\n")
    measure(sets)
