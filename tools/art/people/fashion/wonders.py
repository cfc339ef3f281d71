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
    out = shape(
        [left[0] + ("c",)] + left[1:-1] + [spine[-1][:2] + ("c",)] + right[-2:0:-1] + [right[0] + ("c",)],
        fill,
        line,
        width,
    )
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


def ruffle(r, count, turn, fill, line, width=1.6, heart=0.2):
    """Petals with notched edges."""
    petal = (
        ((0, 0.76, "c"), (0.2, 0.97), (0.42, 1), (0.5, 0.93, "c"), (0.58, 1), (0.8, 0.97))
        if r > 16
        else ((0, 0.76, "c"), (0.25, 1), (0.75, 1))
    )
    return petal_ring(petal, r, count, turn, fill, line, width, heart)


def poppy_bloom(x, y, r, turn=0, word="main"):
    """Four crumpled leaves, dark at their heart."""
    line = "{%s-58}" % word
    petal = [
        (0, 0, "c"),
        (r * 0.62, -r * 0.4),
        (r * 0.6, -r * 0.88),
        (r * 0.16, -r * 0.92, "c"),
        (-r * 0.3, -r * 1.02),
        (-r * 0.68, -r * 0.78),
        (-r * 0.54, -r * 0.34),
    ]
    out = ""
    for t, tone in ((90, "{%s-10}"), (-90, "{%s-10}"), (0, "{%s+16}"), (180, "{%s+16}")):
        out += at(
            0,
            0,
            shape(petal, tone % word, line, 1.6)
            + (
                sliver(
                    [(-r * 0.2, -r * 0.3), (-r * 0.3, -r * 0.6), (-r * 0.24, -r * 0.88)],
                    "{%s+55}" % word,
                    r * 0.09,
                    opacity=0.8,
                )
                if r > 15
                else ""
            ),
            t,
        )
    out += circle(0, 0, r * 0.36, "5c4478", opacity=0.55) + circle(0, 0, r * 0.17, "cfe0a0", "6f8a56", 1.2)
    if r > 10:
        out += raw(
            "".join(
                "M%s %sh.1" % (n(math.sin(math.pi * i / 4) * r * 0.3), n(math.cos(math.pi * i / 4) * r * 0.3))
                for i in range(8)
            ),
            None,
            "ffe9a0",
            r * 0.09 + 0.8,
        )
    return at(x, y, out, turn)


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
