"""Says how far two garments of one cut look apart: by their colors and motifs, each as much as it fills."""
import functools
import math
import re

import cuts
import extras
import hair
from pen import elements, placed

SHARED = hair.defs("") + extras.defs("shoe")  # the gradients that wardrobe.py adds
MOTIF = 150  # how much a motif covers


@functools.cache
def paints(drawing):
    """What is painted, each a color (or a word that stands for one) or "motif/NAME", and how much of it."""
    found = []
    fades = dict(re.findall(r'Gradient id="(\w+)".*?stop-color="(.*?)"', SHARED + drawing))
    for element, matrix in elements(drawing):
        size = abs(matrix[0] * matrix[3] - matrix[1] * matrix[2])
        if motif := re.search(r"garment/(motif/.*)\.svg", element.text or ""):
            found.append((motif[1], MOTIF * size))
        if element.tag == "path":
            line = placed(element, matrix)
            area = abs(sum(a[0] * b[1] - a[1] * b[0] for a, b in zip(line, line[1:] + line[:1]))) / 2
            edge = sum(map(math.dist, line, line[1:])) * float(element.get("stroke-width", 0)) * math.sqrt(size)
            fill = element.get("fill")
            found.append((fades[fill[5:-1]] if fill.startswith("url") else fill, area if fill != "none" else 0))
            found.append((element.get("stroke", "none"), edge))
    return [(paint, much) for paint, much in found if much and paint != "none"]


def meant(text, words):
    """What the words of a template stand for. How much lighter or darker it is doesn't matter: both share that."""
    while found := re.search(r"{(\w+)[-+\d]*(?:\|([^{}]*))?}", text):
        text = text.replace(found[0], words.get(found[1], found[2] or "none").lstrip("#"))
    return text


def differ(one, other):
    """How far two colors are apart, from 0 to 1, as the eye weighs them."""
    a, b = (bytes.fromhex(tone.lstrip("#")) for tone in (one, other))
    return math.sqrt(sum(much * (x - y) ** 2 for much, x, y in zip((0.3, 0.55, 0.15), a, b))) / 255


def apart(drawing, one, other):
    """How far a drawing looks apart in the words of two suits, from 0 to 1."""
    seen, whole = 0, 1
    for paint, much in paints(drawing):
        a, b = meant(paint, one), meant(paint, other)
        if a != b:
            seen += much * (1 if a.startswith("motif") else differ(a, b))
        elif a.startswith("motif"):
            seen += much * apart(cuts.MOTIFS.get(a[6:], ""), one, other)
        whole += much
    return seen / whole


@functools.cache
def drawing(part, cut):
    drawn = cuts.CUTS[part][cut][0]()
    return drawn if isinstance(drawn, str) else "".join(drawn)


def twins(part, one, other):
    """Whether two suits' garments can't be told apart in a list. Of an eye only the iris has a color."""
    least = 0.018 if part == "gaze" else 0.042
    return one[part] == other[part] and apart(drawing(part, one[part]), one, other) < least
