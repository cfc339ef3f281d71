"""Shapes of which the rarest clothes are made."""
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE
from pen import *


def glint(x, y, r, fill="ffffff", **more):
    """A sparkle with four rays."""
    k = r * 0.17
    return shape(
        [
            (x, y - r, "c"),
            (x + k, y - k),
            (x + r, y, "c"),
            (x + k, y + k),
            (x, y + r, "c"),
            (x - k, y + k),
            (x - r, y, "c"),
            (x - k, y - k),
        ],
        fill,
        **more
    )


def band(points, tone, width, **more):
    """A line with flat ends."""
    return raw(path(points), "none", tone, width, **more)


def tongue(spine, fill, line, gleam=None, width=1.8):
    """A flame, a feather, a ribbon: it ends in a point; radii along its middle line."""
    left, right = sides(spine)
    out = shape(pointed(spine), fill, line, width)
    return out + (
        sliver([lerp(a, b, 0.34) for a, b in zip(left, right)], gleam, spine[len(spine) // 2][2] * 0.3, opacity=0.7)
        if gleam
        else ""
    )


def bank(valleys, low, fill, line, swell=0.36):
    """Clouds that pile up: their edge swells between the valleys, which run from left to right; below they rest on low."""
    edge = []
    for (x, y), (v, w) in zip(valleys, valleys[1:] + valleys[-1:]):
        edge.append((x, y, "c"))
        if (x, y) != (v, w):
            edge += [
                (x + (v - x) * t + (w - y) * swell * h, y + (w - y) * t - (v - x) * swell * h)
                for t, h in ((0.1, 0.62), (0.5, 1.0), (0.9, 0.62))
            ]
    return shape(edge + [p + ("c",) for p in low], fill, line, 2.1)


def petal_ring(petal, r, count, turn, fill, line, width=1.6, heart=0.4):
    """Petals in one shape with lines between them. One petal's edge: parts of its width and of r; it begins with a corner."""
    edge, seams = [], ""
    for i in range(count):
        for t, far, *corner in petal:
            a = math.radians(turn + 360 * (i + t) / count)
            edge.append((math.sin(a) * r * far, -math.cos(a) * r * far, *corner))
        x, y, _ = edge[-len(petal)]
        seams += "M" + xy((x, y)) + "L" + xy((x * heart, y * heart))
    return shape(edge, fill, line, width) + raw(seams, None, line, width * 0.7, opacity=0.7)


def ruffle(r, count, turn, fill, line, width=1.6):
    """Petals with notched edges."""
    petal = (
        ((0, 0.76, "c"), (0.2, 0.97), (0.42, 1), (0.5, 0.93, "c"), (0.58, 1), (0.8, 0.97))
        if r > 16
        else ((0, 0.76, "c"), (0.25, 1), (0.75, 1))
    )
    return petal_ring(petal, r, count, turn, fill, line, width, 0.2)


def poppy_bloom(x, y, r, turn=0, word="main"):
    """A bowl of four crumpled leaves, and in it a green pod among golden dust."""
    line = "{%s-58}" % word
    half = trace("0 0c, 0.5 -0.16, 0.84 -0.5, 0.78 -0.76, 0.56 -0.8, 0.44 -0.96, 0.2 -0.9, 0 -1")
    petal = both([(a * r, b * r) + tuple(c) for a, b, *c in half])
    out = ""
    for t, tone in ((90, "{%s-14}"), (-90, "{%s-14}"), (0, "{%s+10}"), (180, "{%s+10}")):
        leaf = shape(petal, tone % word, line, 1.6)
        if r > 15:
            leaf += "".join(
                sliver(
                    [(a * r * 0.4, -r * 0.4), (a * r * 0.8, -r * 0.62), (a * r, -r * 0.8)], "{%s-34}" % word, r * 0.07
                )
                for a in (-0.4, 0, 0.4)
            )
        out += at(0, 0, leaf, t)
    dust = [(math.sin(math.tau * i / 10) * r * 0.34, math.cos(math.tau * i / 10) * r * 0.34) for i in range(10)]
    dots = "".join("M%s %sh.1" % (n(a), n(b)) for a, b in dust)
    out += raw(dots, None, line, r * 0.12 + 2.2) + raw(dots, None, "ffe98a", r * 0.12 + 0.6)
    return at(x, y, out + circle(0, 0, r * 0.2, "a9cf78", "4f7f3e", 1.3), turn)


def staff(high=290, tone=GOLD, line=GOLD_LINE, light=GOLD_LIGHT):
    points = [(84, 412), (80, 352), (75, high)]
    return cord(points, tone, line, 2.8) + stroke([(x - 0.7, y) for x, y in points], light, 1)


def bead_handle(tone=GOLD, line=GOLD_LINE, low=384):
    return "".join(
        circle(
            -82 + 16 * math.cos(math.pi * i / 12), low - (low - 342) * math.sin(math.pi * i / 12), 2.3, tone, line, 1
        )
        for i in range(13)
    )
