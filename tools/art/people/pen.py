"""Draws SVG from lists of points. A drawing is a text of shapes; colors may be the words of a template: "{main-40}".

A short curve is a list, [(0, 0, "c"), (12, -4)]; a long one, from about seven points on, a text: trace("0 0c, 12 -4, ...").
"""
import math
import re
from xml.etree import ElementTree

# ---------------------------------------------------------------- points


def n(value):
    text = "%.1f" % value
    return text[:-2] if text.endswith(".0") else text


def xy(point):
    return n(point[0]) + " " + n(point[1])


def trace(text):
    """The points of a curve from their text. A "c" makes a corner; a point may have more numbers, as a spine its radii."""
    return [
        tuple(float(value) if "." in value else int(value) for value in point.rstrip("c").split())
        + ("c",) * point.endswith("c")
        for point in text.split(",")
    ]


def mirror(points):
    """The same line on the other side of x = 0, drawn on from where this one ends."""
    return [(-p[0],) + tuple(p[1:]) for p in reversed(points)]


def both(points):
    """A closed outline from its right half, which runs from the top middle to the bottom middle."""
    return points + mirror([p for p in points if p[0] != 0])


def lerp(a, b, t):
    return (a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t)


def length_of(points):
    flat = flatten(points)
    return math.fsum(math.dist(a, b) for a, b in zip(flat, flat[1:]))


def along(points, t):
    """The point at part t of a line's length, and its direction in degrees."""
    flat = flatten(points)
    lengths = [math.dist(a, b) for a, b in zip(flat, flat[1:])]
    left = max(0, min(1, t)) * math.fsum(lengths)
    for a, b, length in zip(flat, flat[1:], lengths):
        if left <= length and length > 0:
            return lerp(a, b, left / length), math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))
        left -= length
    a, b = flat[-2:]
    return b, math.degrees(math.atan2(b[1] - a[1], b[0] - a[0]))


def pieces(points, closed=False):
    """Cubic pieces through all points. A point with a third value "c" is a corner."""
    count = len(points)
    corner = [len(p) > 2 and p[2] == "c" for p in points]
    made = []
    for i in range(count if closed else count - 1):
        a, b = points[i], points[(i + 1) % count]
        before = points[i - 1] if closed or i > 0 else a
        after = points[(i + 2) % count] if closed or i + 2 < count else b
        if corner[i]:
            before = a
        if corner[(i + 1) % count]:
            after = b
        reach = math.dist(a[:2], b[:2])

        def tangent(p, r):  # long neighbours must not throw a short piece into a loop
            dx, dy = r[0] - p[0], r[1] - p[1]
            size = math.hypot(dx, dy) or 1
            pull = min(size / 6, reach / 2.6)
            return dx / size * pull, dy / size * pull

        ta, tb = tangent(before, b), tangent(a, after)
        made.append(((a[0], a[1]), (a[0] + ta[0], a[1] + ta[1]), (b[0] - tb[0], b[1] - tb[1]), (b[0], b[1])))
    return made


def flatten(points, closed=False, steps=8):
    flat = [tuple(points[0][:2])]
    for piece in pieces(points, closed):
        flat += curve(*piece, steps)
    return flat


def curve(a, b, c, d, steps=8):
    """Points along a cubic piece, without its first."""
    flat = []
    for i in range(1, steps + 1):
        t = i / steps
        s = 1 - t
        flat.append(
            tuple(s * s * s * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t * t * t * d[k] for k in (0, 1))
        )
    return flat


def path(points, closed=False):
    """The "d" of a smooth line through the points."""
    curves = pieces(points, closed)
    out = "M" + xy(points[0])
    for _, b, c, d in curves[:-1] if closed else curves:
        out += "C" + xy(b) + " " + xy(c) + " " + xy(d)
    if not closed:
        return out
    # The drawing library cuts a closing line of no length into a thousand pieces: stop a hair before the start.
    a, b, c, d = curves[-1]
    before = c if math.dist(c, d) > 0.05 else a
    size = math.dist(before, d) or 1
    end = (d[0] + (before[0] - d[0]) / size * 0.06, d[1] + (before[1] - d[1]) / size * 0.06)
    return out + "C%s %s %.2f %.2fz" % (xy(b), xy(c), end[0], end[1])


def moved(points, x, y, turn=0, size=1.0):
    """The same points elsewhere."""
    c, s = math.cos(math.radians(turn)) * size, math.sin(math.radians(turn)) * size
    return [(x + p[0] * c - p[1] * s, y + p[0] * s + p[1] * c) + tuple(p[2:]) for p in points]


def sides(spine):
    """Both edges of a limb from its middle line with radii: [(x, y, r)]."""
    left, right = [], []
    for i, (x, y, r) in enumerate(spine):
        a, b = spine[max(0, i - 1)], spine[min(len(spine) - 1, i + 1)]
        dx, dy = b[0] - a[0], b[1] - a[1]
        size = math.hypot(dx, dy) or 1
        left.append((x + dy / size * r, y - dx / size * r))
        right.append((x - dy / size * r, y + dx / size * r))
    return left, right


def tube(spine):
    """A limb's closed outline."""
    left, right = sides(spine)
    return left + right[::-1]


def pointed(spine):
    """The outline of what ends in a point: a lock, a flame, a ribbon."""
    left, right = sides(spine)
    return [left[0] + ("c",)] + left[1:-1] + [spine[-1][:2] + ("c",)] + right[-2:0:-1] + [right[0] + ("c",)]


# ---------------------------------------------------------------- shapes


def attributes(fill, line, width, more, corners=True, ends=False):
    """Round joins and ends are dear to draw: only where there are any."""
    out = ' fill="%s"' % (color(fill) if fill else "none")
    if line:
        out += ' stroke="%s" stroke-width="%s"' % (color(line), n(width))
        out += (' stroke-linecap="round"' if ends else "") + (' stroke-linejoin="round"' if corners else "")
    for name, value in more.items():
        out += ' %s="%s"' % (
            name.replace("_", "-"),
            value if isinstance(value, str) else n(value) if value > 2 else ("%.2f" % value).rstrip("0").rstrip("."),
        )
    return out


def color(name):
    return name if name.startswith(("url", "none", "#")) else "#" + name


def shape(points, fill, line=None, width=2, **more):
    return '<path d="%s"%s/>\n' % (path(points, True), attributes(fill, line, width, more, cornered(points)))


def stroke(points, line, width=2, **more):
    return '<path d="%s"%s/>\n' % (path(points), attributes(None, line, width, more, cornered(points), width > 1.2))


def raw(d, fill, line=None, width=2, **more):
    return '<path d="%s"%s/>\n' % (d, attributes(fill, line, width, more, "c" in d or "L" in d, fill is None))


def many(outlines, fill, line=None, width=1.4, **more):
    """Outlines in one path: copies that share their colors are cheap to draw so."""
    return raw("".join(path(o, True) for o in outlines), fill, line, width, **more)


def lines(all_, line, width=1.4, **more):
    """Strokes in one path."""
    return raw("".join(path(one) for one in all_), None, line, width, **more)


def cord(points, fill, line, width, edge=2.2, light=None):
    """A line with an outline, and with a light along it: a strap, a branch, a piping."""
    return (
        stroke(points, line, width + edge) + stroke(points, fill, width) + (stroke(points, light, 1.1) if light else "")
    )


def cords(all_, fill, line, width, edge=2.2):
    return lines(all_, line, width + edge) + lines(all_, fill, width)


def cornered(points):
    return any(len(p) > 2 for p in points)


def sliver(points, fill, width=2.4, **more):
    """A line that is thin at both ends: folds, strands, lashes."""
    flat = [tuple(p[:2]) for p in points]
    if len(flat) == 2:
        flat.insert(1, lerp(flat[0], flat[1], 0.5))
    last = len(flat) - 1
    spine = [
        (x, y, width / 2 * math.sin(math.pi * i / last) ** 0.6 if 0 < i < last else 0) for i, (x, y) in enumerate(flat)
    ]
    left, right = sides(spine)
    return shape([flat[0] + ("c",)] + left[1:-1] + [flat[-1] + ("c",)] + right[-2:0:-1], fill, **more)


def ellipse(x, y, rx, ry, fill, line=None, width=2, **more):
    kx, ky = rx * 0.5523, ry * 0.5523
    curves = (
        (x + rx, y + ky, x + kx, y + ry, x, y + ry),
        (x - kx, y + ry, x - rx, y + ky, x - rx, y),
        (x - rx, y - ky, x - kx, y - ry, x, y - ry),
        (x + kx, y - ry, x + rx, y - ky, x + rx, y - 0.06),
    )
    d = "M" + xy((x + rx, y)) + "".join("C%.2f %.2f %.2f %.2f %.2f %.2f" % c for c in curves) + "z"
    return '<path d="%s"%s/>\n' % (d, attributes(fill, line, width, more, False))


def circle(x, y, r, fill, line=None, width=2, **more):
    return ellipse(x, y, r, r, fill, line, width, **more)


def group(inside, **more):
    return "<g%s>\n%s</g>\n" % ("".join(' %s="%s"' % (k.replace("_", "-"), v) for k, v in more.items()), inside)


def at(x, y, inside, turn=0, size=1):
    move = "translate(%s %s)" % (n(x), n(y))
    if turn:
        move += " rotate(%s)" % n(turn)
    if size != 1:
        move += " scale(%.2f)" % size
    return group(inside, transform=move)


def flipped(inside):
    return group(inside, transform="scale(-1 1)")


def both_sides(inside):
    return inside + flipped(inside)


def fade(name, *stops, turn=90, box=None):
    """A gradient from top to bottom (turn 0: from left to right) over the shape, or over box (x1, y1, x2, y2).
    Stops are colors, or (place, color), or (place, color, opacity)."""
    where = ' x1="0%" y1="0%" x2="0%" y2="100%"' if turn == 90 else ' x1="0%" y1="0%" x2="100%" y2="0%"'
    if box:
        where = ' gradientUnits="userSpaceOnUse" x1="%s" y1="%s" x2="%s" y2="%s"' % tuple(n(v) for v in box)
    return '<linearGradient id="%s"%s>%s</linearGradient>\n' % (name, where, stops_of(stops))


def glow(name, x, y, r, *stops):
    return '<radialGradient id="%s" gradientUnits="userSpaceOnUse" cx="%s" cy="%s" r="%s">%s</radialGradient>\n' % (
        name,
        n(x),
        n(y),
        n(r),
        stops_of(stops),
    )


def stops_of(stops):
    out = ""
    for i, stop in enumerate(stops):
        place, tone, opacity = (stop + (1,))[:3] if isinstance(stop, tuple) else (i / max(1, len(stops) - 1), stop, 1)
        out += '<stop offset="%s" stop-color="%s"%s/>' % (
            ("%.2f" % place).rstrip("0").rstrip("."),
            color(tone),
            "" if opacity == 1 else ' stop-opacity="%.2f"' % opacity,
        )
    return out


def svg(box, inside, size=None):
    """A whole picture: box is x, y, width, height of the drawing's own space."""
    wide, high = size or box[2:]
    return '<svg xmlns="http://www.w3.org/2000/svg" width="%s" height="%s" viewBox="%s">\n%s</svg>\n' % (
        n(wide),
        n(high),
        " ".join(n(v) for v in box),
        inside,
    )


# ---------------------------------------------------------------- measuring


def elements(inside):
    """Each element of a drawing with the matrix that places it, in the order in which they are drawn."""

    def walk(element, matrix):
        for kind, numbers in re.findall(r"(\w+)\(([^)]*)\)", element.get("transform", "")):
            v = [float(x) for x in numbers.split()]
            if kind == "translate":
                step = (1, 0, 0, 1, v[0], v[1])
            elif kind == "scale":
                step = (v[0], 0, 0, v[-1], 0, 0)
            else:
                t = math.radians(v[0])
                step = (math.cos(t), math.sin(t), -math.sin(t), math.cos(t), 0, 0)
            a, b, c, d, e, f = matrix
            g, h, i, j, k, l = step
            matrix = (a * g + c * h, b * g + d * h, a * i + c * j, b * i + d * j, a * k + c * l + e, b * k + d * l + f)
        yield element, matrix
        for child in element:
            if child.tag != "defs":
                yield from walk(child, matrix)

    return walk(ElementTree.fromstring("<g>" + inside + "</g>"), (1, 0, 0, 1, 0, 0))


def placed(element, matrix):
    """The points through which a path runs."""
    a, b, c, d, e, f = matrix
    return [
        (a * float(x) + c * float(y) + e, b * float(x) + d * float(y) + f)
        for x, y in re.findall(r"(-?[\d.]+) (-?[\d.]+)", element.get("d"))
    ]


def bounds(inside, include=7):
    """x, y, width, height of a drawing; an include counts as a circle of that radius."""
    box = [1e9, 1e9, -1e9, -1e9]

    def add(x, y, r):
        box[0], box[1] = min(box[0], x - r), min(box[1], y - r)
        box[2], box[3] = max(box[2], x + r), max(box[3], y + r)

    for element, matrix in elements(inside):
        grown = math.hypot(matrix[0], matrix[1])
        reach = max(2.0, float(element.get("stroke-width", 0))) / 2 * grown
        if "{include" in (element.text or ""):
            add(matrix[4], matrix[5], include * grown)
        if element.tag == "path":
            for x, y in placed(element, matrix):
                add(x, y, reach)
    return box[0], box[1], box[2] - box[0], box[3] - box[1]


def topmost(inside, x, y):
    """The fill of the uppermost shape that covers a point, or None."""
    found = None
    for element, matrix in elements(inside):
        if element.tag == "path" and element.get("fill") != "none" and float(element.get("opacity", 1)) > 0.4:
            line = placed(element, matrix)
            if (
                sum(
                    (a[1] > y) != (b[1] > y) and x < a[0] + (b[0] - a[0]) * (y - a[1]) / (b[1] - a[1])
                    for a, b in zip(line, line[1:] + line[:1])
                )
                % 2
            ):
                found = element.get("fill")
    return found
