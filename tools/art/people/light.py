"""Soft shadows that hair and skirts throw on her, found from the drawings themselves: each cut has its own."""
import re

from body import FACE, LEG
from pen import *

SHADE = "a04a3c"
STEP = 2  # between two places where an edge is looked for


def outlines(inside):
    """Every filled shape of a drawing as a closed line of points; a glow is none."""
    glows = ["url(#%s)" % name for name in re.findall(r'<radialGradient id="(\w+)".*stop-opacity="0.00"', inside)]
    for element, (a, b, c, d, e, f) in elements(inside):
        if element.tag != "path" or element.get("fill") in ("none", *glows) or float(element.get("opacity", 1)) < 0.9:
            continue
        if re.search("[a-y]", element.get("d")):  # a spark, drawn from place to place
            continue
        for part in element.get("d").split("M")[1:]:
            line = []
            for letter, rest in re.findall(r"([CL]?)([^CLz]+)", part):
                v = [float(x) for x in re.findall(r"-?[\d.]+", rest)]
                points = list(zip(v[::2], v[1::2]))
                if letter == "C":
                    for i in range(0, len(points) - 2, 3):
                        line += curve(line[-1], *points[i : i + 3], 4)
                else:
                    line += points
            if len(line) > 2:
                yield [(a * x + c * y + e, b * x + d * y + f) for x, y in line]


def lower_edge(shapes, x, y):
    """Down to where shapes hide all that lies below a point, without a gap; None where they leave it open."""
    spans = []
    for line in shapes:
        cuts = sorted(
            a[1] + (b[1] - a[1]) * (x - a[0]) / (b[0] - a[0])
            for a, b in zip(line, line[1:] + line[:1])
            if (a[0] > x) != (b[0] > x)
        )
        spans += zip(cuts[::2], cuts[1::2])
    edge = None
    for top, low in sorted(spans):
        if top <= (y if edge is None else edge + 1) and low > y:
            edge = max(low, edge or low)
    return edge


def below(inside, ground, start, deep, shift=0, fading=1, tone=SHADE):
    """The shadow of what hangs over the ground, a closed line, and surely covers it at the height start(x). It grows
    thin towards both ends, over so many steps."""
    shapes, ground = list(outlines(inside)), [flatten(ground, True)]
    left, right = min(x for x, _ in ground[0]), max(x for x, _ in ground[0])
    runs = [[]]
    for i in range(math.ceil((right - left) / STEP)):
        x = left + (i + 0.5) * STEP
        edge, end = lower_edge(shapes, x - shift, start(x)), lower_edge(ground, x, start(x))
        if edge and end and edge < end - 4:
            runs[-1].append((x, edge, end))
        elif runs[-1]:
            runs.append([])
    out = ""
    for part in (1, 0.55):  # two layers make it soft
        d = ""
        for run in runs:
            if len(run) > 2:
                hidden = [(x, edge - deep * 0.6) for x, edge, _ in run]
                reach = [deep * part * min(1, (i + 1) / fading, (len(run) - i) / fading) for i in range(len(run))]
                low = [(x, min(end, edge + more)) for (x, edge, end), more in zip(run, reach)]
                d += "M" + "L".join(xy(p) for p in hidden + low[::-1]) + "z"
        out += raw(d, tone, opacity=0.2) if d else ""
    return out


def of_fringe(front):
    """On her face. The icons of the lists show hair without one: there the word is "none"."""
    return below(front, both(FACE), lambda x: 54 + abs(x) * 0.45, 9, 1.5, 6, "{shade|%s}" % SHADE)


def of_hem(skirt):
    """On her legs, or on nothing below a long skirt."""
    left, right = sides([part for part in LEG if part[1] < 565])  # nobody sees one on her shoes
    leg = left + right[::-1]
    return "".join(below(skirt, way(leg), lambda x: 332, 15) for way in (lambda p: p, mirror))
