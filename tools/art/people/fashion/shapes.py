"""Shapes of which several collections are made: ice, gold, curls, sweets."""
from clothes import *
from extras import GOLD, GOLD_LIGHT, GOLD_LINE
from hair import LIGHT
from hair import LINE as HAIR_LINE
from pen import *


def poly(points, fill, line=None, width=1.7, **more):
    """Straight edges: ice, paper, diamonds."""
    return raw("M" + "L".join(xy(p) for p in points) + "z", fill, line, width, **more)


def gold_line(points, wide=4.4):
    return cord(points, GOLD, GOLD_LINE, wide - 2.4, 2.4, GOLD_LIGHT)


def ringlet(points, size=9):
    """A long curl that winds along a line."""
    count = max(4, round(length_of(points) / size / 0.95))
    out = ""
    for i in range(count, -1, -1):
        (x, y), turn = along(points, i / count)
        r = size * (1 - 0.5 * (i / count) ** 2)
        coil = shape([(r * 1.12, 0), (0, r * 0.78), (-r * 1.12, 0), (0, -r * 0.78)], "url(#lock)", HAIR_LINE, 1.6)
        coil += raw(
            "M%s %sQ%s %s %s %s" % tuple(n(v * r) for v in (-0.72, -0.05, -0.1, -0.62, 0.66, -0.22)),
            None,
            LIGHT,
            1.7,
            opacity=0.65,
        )
        out += at(x, y, coil, turn - 90 + 24)
    return out


def gumdrop(x, y, tone, line, r=5.6):
    return shape(
        [
            (x - r, y + r * 0.7, "c"),
            (x - r * 0.8, y - r * 0.5),
            (x, y - r),
            (x + r * 0.8, y - r * 0.5),
            (x + r, y + r * 0.7, "c"),
        ],
        tone,
        line,
        1.6,
    ) + circle(x - r * 0.3, y - r * 0.3, r * 0.24, "ffffff")
