"""Pictures that go on beside a wide screen, in mirrored copies of themselves or of their "_beside".

Nobody sees where one ends when whatever reaches a side is its own mirror image there: a line crosses it at a right angle, a tile
has its middle on it, and both pictures have the same there. Only what lies across the whole picture may end at its sides.
So let things end well inside, or draw them on beyond. `wide` names what does neither.
"""
import re

from ink import *

STEEP = 0.12  # how far a line may fall or rise, of the way it goes, and still seem level


def move(transform):
    """The six numbers of an SVG's transform."""
    a, b, c, d, e, f = 1, 0, 0, 1, 0, 0
    for word, numbers in re.findall(r"(\w+)\(([^)]*)\)", transform):
        n = [float(one) for one in numbers.split()]
        if word == "translate":
            p, q, r, s, t, u = 1, 0, 0, 1, *n
        elif word == "scale":
            p, q, r, s, t, u = n[0], 0, 0, n[-1], 0, 0
        else:
            turn = math.radians(n[0])
            p, q, r, s, t, u = math.cos(turn), math.sin(turn), -math.sin(turn), math.cos(turn), 0, 0
        a, b, c, d, e, f = a * p + c * q, b * p + d * q, a * r + c * s, b * r + d * s, a * t + c * u + e, b * t + d * u + f
    return lambda x, y: (a * x + c * y + e, b * x + d * y + f)


def outlines(d):
    """A path's lines, each as its points: curves in short pieces."""
    lines, at, start = [], (0, 0), (0, 0)
    for word, numbers in re.findall(r"([A-Za-z])([^A-Za-z]*)", d):
        n = [float(one) for one in re.findall(r"-?[\d.]+", numbers)]
        if word in "Zz":
            lines[-1].append(start)
            at = start
            continue
        if word in "Aa":
            n = [one for i, one in enumerate(n) if i % 7 > 4]  # where the arc ends is enough
        size = {"Q": 4, "C": 6}.get(word.upper(), 2)
        for i in range(0, len(n), size):
            bend = [(n[j] + at[0] * word.islower(), n[j + 1] + at[1] * word.islower()) for j in range(i, i + size, 2)]
            if word in "Tt":
                bend.insert(0, (2 * at[0] - pull[0], 2 * at[1] - pull[1]))
            pull = bend[0]
            if word in "Mm" and i == 0:
                start = bend[0]
                lines.append([start])
            elif len(bend) == 1:
                lines[-1].append(bend[0])
            else:
                for step in range(1, 17):
                    points, u = [at, *bend], step / 16
                    while len(points) > 1:
                        points = [(x + (p - x) * u, y + (q - y) * u) for (x, y), (p, q) in zip(points, points[1:])]
                    lines[-1].append(points[0])
            at = bend[-1]
    return lines


def shapes(items, place=lambda x, y: (x, y)):
    """Each drawn thing with its lines as they lie in the picture; no glow, which ends nowhere."""
    for item in flat(items):
        if isinstance(item, Group):
            own = move(item.transform)
            yield from shapes(item.items, lambda x, y, own=own: place(*own(x, y)))
        elif isinstance(item, Shape) and not re.search(r"[*>]\w+\.0$", item.fill or ""):
            g = item.geometry
            if item.tag == "path":
                d = g["d"]
            elif item.tag == "rect":
                d = rounded(g["x"], g["y"], g["width"], g["height"], g["rx"], g["ry"])
            else:
                rx, ry = g.get("rx", g.get("r")), g.get("ry", g.get("r"))
                d = rounded(g["cx"] - rx, g["cy"] - ry, 2 * rx, 2 * ry, rx, ry)
            yield item, [[place(x, y) for x, y in line] for line in outlines(d)]


def ways(line, side, inwards):
    """Where a line leaves a side of the picture, and how steeply: those that go inwards, and those that go out."""
    into, out = [], []
    for (x, y), (p, q) in zip(line, line[1:]):
        x, p = (x - side) * inwards, (p - side) * inwards
        if abs(x - p) < 0.05 or min(x, p) > 0.05 or max(x, p) < -0.05:
            continue
        slope = (q - y) / (p - x)
        here = y - x * slope
        if max(x, p) > 0.05:
            into.append((here, slope))
        if min(x, p) < -0.05:
            out.append((here, -slope))
    return into, out


def meets(items, w, h):
    """What reaches the sides, and what of it is not its own mirror image."""
    found, wrong = set(), set()
    for shape, lines in shapes(items):
        for side, inwards in ((0, 1), (w, -1)):
            into, out = [], []
            for line in lines:
                xs = [x for x, _ in line]
                across = min(xs) < 1 and max(xs) > w - 1
                here, beyond = ways(line, side, inwards)
                into += here
                out += beyond + [(y, slope) for y, slope in here if (across or not shape.fill) and abs(slope) < STEEP]
            into, out = ([one for one in some if 0 < one[0] < h] for some in (into, out))
            found |= {(side, round(y / 2), shape.fill, shape.line) for y, _ in into}
            for one, other in ((into, out), (out, into)):
                for y, slope in one:
                    if not any(abs(y - v) < 1.5 and abs(slope - s) < 2 * STEEP for v, s in other):
                        wrong.add((side, round(y), shape.fill or shape.line))
    return found, wrong


def wide(name, w, h, here, beside=None):
    """Saves a picture, and how its place goes on beside it if that is another one."""
    pictures = {name: here}
    if beside:
        ending = name.rindex(".")
        pictures[f"{name[:ending]}_beside{name[ending:]}"] = beside
    reached = []
    for picture, items in pictures.items():
        found, wrong = meets(items, w, h)
        reached.append(found)
        for side, y, look in sorted(wrong):
            complaints.append(f"{picture} does not go on beyond its side: {look} at {side}, {y}")
        save(picture, w, h, items)
    for side, y, *look in sorted(reached[0] ^ reached[-1], key=str):
        complaints.append(f"{name} and its _beside don't meet: {look} at {side}, {y}")
