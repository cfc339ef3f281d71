"""A figure of parts that move about joints. From its drawings it writes pictures, atlas and skeleton; from a few lines for
each animation, how it moves.

    elf = Figure("res/art/pet/1004")
    elf.joint(body=(0, 140), head=(0, 100, "body"))     # the head's joint hangs on the body's
    elf.part("head", drawing)                           # hangs on the joint of its name
    elf.part("eyes", on="head", open=drawing, shut=...) # several pictures, one at a time

An animation is a text, a line for each thing that moves: joint, what, then time:values; it begins and ends at rest.

    arm    turn  .3:-78  1.2:-50                        # degrees, clockwise
    all    move  .5:0,46,in  .8:0,0                     # right and up
    all    grow  .2:1.1,.9
    wing   wave  scaleX .14 .5                          # reach, seconds, start
    eyes   show  .3:happy  1.2:open
    mist   alpha 0:0  1:1  2:0

Drawings share one space, y downwards, the soles on 170. A fill may run from top to bottom: "d9f0b0>9bd06a"."""
import json
import math
import re

from paper import write
from pen import *

SOLES = 170
REST = {"turn": ("rotate", [0]), "move": ("move", [0, 0]), "grow": ("scale", [1, 1])}


def number(text):
    value = float(text)
    return int(value) if value == int(value) else value


def clip(length, score, loop=False):
    bones, slots = {}, {}
    for line in score.strip().splitlines():
        name, what, *keys = line.split()
        if what == "wave":
            bones.setdefault(name, {}).setdefault("waves", []).append([keys[0], *map(number, keys[1:])])
            continue
        made = [
            [
                number(time),
                *("" if word == "hidden" else word if word.isalpha() else number(word) for word in values.split(",")),
            ]
            for time, values in (key.split(":") for key in keys)
        ]
        if what in ("show", "alpha"):
            slots.setdefault(name, {})[what] = made
            continue
        word, rest = REST[what]
        bones.setdefault(name, {})[word] = (
            ([] if made[0][0] == 0 else [[0, *rest]]) + made + ([] if made[-1][0] == length else [[length, *rest]])
        )
    return dict(
        {"length": length},
        **({} if loop else {"loop": False}),
        **({"bones": bones} if bones else {}),
        **({"slots": slots} if slots else {}),
    )


SHADOW = "res/art/pet/shadow.svg"


def on_the_floor(bones, slots, attachments, clips):
    """Below whoever has no shadow of her own lies one: it follows her, and shrinks while she is in the air."""
    if "shadow" in attachments:
        return
    soft = glow("shadow", 0, 0, 50, (0, "5d372b", 0.36), (0.55, "5d372b", 0.22), (1, "5d372b", 0))
    write(SHADOW, svg((-50, -9, 100, 18), soft + group(circle(0, 0, 50, "url(#shadow)"), transform="scale(1 0.18)")))
    bones.append({"name": "floor", "parent": "root"})
    slots.insert(0, {"name": "shadow", "bone": "floor", "show": "shadow"})
    attachments["shadow"] = {"shadow": {"size": [100, 18]}}
    for each in clips.values():
        if jumps := each.get("bones", {}).get("all", {}).get("move"):
            each["bones"]["floor"] = {
                "move": [[time, x, 0, *way] for time, x, _, *way in jumps],
                "scale": [[time, round(1 - y / 110, 2), *way] for time, _, y, *way in jumps],
            }


def write_skeleton(name, bones, slots, attachments, clips):
    on_the_floor(bones, slots, attachments, clips)
    rows = [",\n".join("    " + json.dumps(each) for each in part) for part in (bones, slots)]
    rows += [
        ",\n".join("    %s: %s" % (json.dumps(name), json.dumps(value)) for name, value in part.items())
        for part in (attachments, clips)
    ]
    write(
        name + ".json",
        '{\n  "mix": 0.2,\n  "bones": [\n%s\n  ],\n  "slots": [\n%s\n  ],\n  "attachments": {\n%s\n  },\n  "animations": {\n%s\n  }\n}\n'
        % tuple(rows),
    )


class Figure:
    def __init__(self, name):
        self.name, self.joints, self.slots, self.paints = (
            name,
            {"root": (0, SOLES, None), "all": (0, SOLES, "root")},
            [],
            0,
        )

    def joint(self, **joints):
        for name, (x, y, *on) in joints.items():
            self.joints[name] = (x, y, *(on or ["all"]))

    def part(self, slot, drawing=None, on=None, **pictures):
        """From the back to the front. The first of several pictures is the one it begins with; `hidden` is none."""
        self.slots.append((slot, on or slot, pictures or {slot: drawing}))

    def painted(self, drawing):
        """With the gradients that its fills name."""
        stops = {}
        for fill in re.findall(r'fill="#([0-9a-f>]+>[0-9a-f]+)"', drawing):
            stops.setdefault(fill, "e%s_%d" % (self.name.split("/")[-1], self.paints + len(stops)))
        self.paints += len(stops)
        for fill, name in stops.items():
            drawing = drawing.replace('"#%s"' % fill, '"url(#%s)"' % name)
        return "".join(fade(name, *fill.split(">")) for fill, name in stops.items()) + drawing

    def save(self, skeleton, clips):
        regions, slots, attachments = [], [], {}
        for slot, joint, pictures in self.slots:
            shown = next(iter(pictures))
            for each in clips.values():  # what is shown later isn't there from the beginning
                keys = each.get("slots", {}).get(slot, {}).get("show")
                if keys and keys[0][0] > 0:
                    keys.insert(0, [0, "" if shown == "hidden" else shown])
            slots.append({"name": slot, "bone": joint, **({} if shown == "hidden" else {"show": shown})})
            attachments[slot] = {}
            for name, drawing in pictures.items():
                if name == "hidden":
                    continue
                region = slot if name == slot else "%s_%s" % (slot, name)
                left, top, wide, high = bounds(drawing)
                x, y = math.floor(left - 1), math.floor(top - 1)
                w, h = math.ceil(left + wide + 1) - x, math.ceil(top + high + 1) - y
                write("%s_%s.svg" % (self.name, region), svg((x, y, w, h), self.painted(drawing)))
                regions.append("%s = %s_%s.svg" % (region, self.name, region))
                jx, jy, _ = self.joints[joint]
                attachments[slot][name] = {
                    **({} if region == name else {"region": region}),
                    "at": [x + w / 2 - jx, jy - y - h / 2],
                    "size": [w, h],
                }
        bones = [
            {"name": name, **({"parent": on, "at": [x - self.joints[on][0], self.joints[on][1] - y]} if on else {})}
            for name, (x, y, on) in self.joints.items()
        ]
        if "shadow" not in attachments:
            regions.append("shadow = " + SHADOW)
        write(skeleton + ".atlas", "\n".join(regions) + "\n")
        write_skeleton(skeleton, bones, slots, attachments, clips)

    def whole(self):
        """As it stands before it moves, for a picture of its own."""
        shown = [(slot, next(iter(pictures))) for slot, _, pictures in self.slots]
        return "".join(
            "{include:%s_%s.svg}\n" % (self.name, slot if name == slot else "%s_%s" % (slot, name))
            for slot, name in shown
            if name != "hidden"
        )
