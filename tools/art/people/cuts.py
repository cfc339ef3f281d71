"""All cuts that a suit can name in suits.py: by part and name, how each is drawn, what a garment of it is called ("{}" is the
suit's name, which else stands in front), and for clothes how she moves in them. Where a cut shows the suit's motif its name
doesn't say which: what is a flower on one suit is a star or a pumpkin on the next. What many suits wear stands in the
modules of the parts; each of fashion/ is a collection that belongs together from head to toe."""
import functools

import body
import clothes
import extras
import hair
import light
import motifs
from fashion import dreams, faraway, festivals, garden, stage, summer, treasures, winter

COLLECTIONS = (garden, dreams, treasures, faraway, summer, festivals, stage, winter)

EYES = {name: (functools.partial(body.eyes, cut=name), row[-1]) for name, row in body.EYES.items()}
CUTS = {
    "wig": dict(hair.CUTS),
    "head": dict(extras.HEADS),
    "gaze": EYES,
    "dress": dict(clothes.CUTS),
    "shoe": dict(extras.SHOES),
    "bag": dict(extras.BAGS),
    "ring": dict(extras.RINGS),
    "ear": dict(extras.EARS),
    "neck": dict(extras.NECKS),
}
MOTIFS = dict(motifs.MOTIFS)


def add(known, more):
    for name, cut in more.items():
        assert name not in known, "two are called " + name
        known[name] = cut


for collection in COLLECTIONS:
    add(MOTIFS, getattr(collection, "MOTIFS", {}))
    for part, more in collection.CUTS.items():
        add(CUTS[part], more)


BEHIND = ("q30", "shade")


@functools.cache
def behind(dress):
    """The slots that only some clothes fill: with a train, wings or a tail, and with a hem's shadow on her legs."""
    drawn = CUTS["dress"][dress][0]()
    return [slot for slot, there in zip(BEHIND, (len(drawn) > 3, light.of_hem(drawn[0]))) if there]


def name(part, cut):
    """What a garment of this cut is called, Chinese and English."""
    return tuple(CUTS[part][cut][1].split(" / "))
