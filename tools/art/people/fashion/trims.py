"""Trimmings for many a dress: fringes, scales, feathers, tassels."""
from clothes import ACCENT, ACCENT_LINE
from extras import GOLD, GOLD_LINE
from pen import *

RED, RED_LINE, WHITE, WHITE_LINE = "e8483c", "94302c", "fffaf2", "c4a598"


def tufts(line, size, long, fill, edge, width=1.5, ragged=0.25):
    """Points of fur or thread on a line which runs from right to left; they hang from it."""
    count = max(3, round(length_of(line) / size))
    stops = [along(line, i / count) for i in range(count + 1)]
    d = "M" + xy(stops[0][0])
    for i, ((a, turn), (b, _)) in enumerate(zip(stops, stops[1:])):
        reach = long * (1 - ragged * (i % 2))
        out = math.cos(math.radians(turn - 90)) * reach, math.sin(math.radians(turn - 90)) * reach
        tip = (a[0] + b[0]) / 2 + out[0], (a[1] + b[1]) / 2 + out[1]
        d += "C%s %s %s" % (
            xy((a[0] + out[0] * 0.6, a[1] + out[1] * 0.6)),
            xy(lerp(a, (tip[0], tip[1]), 0.86)),
            xy(tip),
        )
        d += "C%s %s %s" % (
            xy((b[0] + out[0] * 0.75, b[1] + out[1] * 0.75)),
            xy((b[0] + out[0] * 0.4, b[1] + out[1] * 0.4)),
            xy(b),
        )
    return raw(d + "".join("L" + xy(p) for p, _ in stops[-2:0:-1]) + "z", fill, edge, width)


def scales(cloth, high, low, rows, count, tone, width=1.3, **more):
    """Rows of fish scales, all of them one line."""
    d = ""
    for i in range(rows):
        v, deep = high + (low - high) * i / rows, (low - high) / rows * 1.25
        for k in range(count + i % 2):
            a, b = ((2 * (k + j) - i % 2) / count - 1 for j in (0, 1))
            a, b = max(-1, a), min(1, b)
            d += "M%sC%s %s %s" % tuple(xy(cloth.at(u, w)) for u, w in ((a, v), (a, v + deep), (b, v + deep), (b, v)))
    return raw(d, None, tone, width, **more)


def feather(long, wide):
    return [
        (0, 0, "c"),
        (wide, -long * 0.35),
        (wide * 0.94, -long * 0.82),
        (0, -long),
        (-wide * 0.94, -long * 0.82),
        (-wide, -long * 0.35),
    ]


def overlapped(outlines, fill, line, width=1.5):
    """A row in which every other one lies over its neighbours, in two paths."""
    return many(outlines[1::2], fill, line, width) + many(outlines[::2], fill, line, width)


def plumage(line, size, long, fill, edge, width=1.5):
    """Round feathers side by side on a line which runs from right to left; they hang from it."""
    count = max(2, round(length_of(line) / size))
    stops = [along(line, (i + 0.5) / count) for i in range(count)]
    whole = [
        moved(feather(long * (1 - 0.12 * (i % 2)), size * 0.62), x, y, turn) for i, ((x, y), turn) in enumerate(stops)
    ]
    quills = [[lerp(a, b, 0.35), lerp(a, b, 0.85)] for a, b in ((one[0], one[3]) for one in whole)]
    return overlapped(whole, fill, edge, width) + lines(quills, edge, 1.1, opacity=0.5)


def tassel(x, y, long=20, fill=ACCENT, line=ACCENT_LINE, wide=3.4):
    """A gold cap with threads."""
    body = [
        (x - 1.6, y + 4, "c"),
        (x + 1.6, y + 4, "c"),
        (x + wide, y + 9),
        (x + wide, y + long, "c"),
        (x, y + long + 1.5),
        (x - wide, y + long, "c"),
        (x - wide, y + 9),
    ]
    return (
        shape(body, fill, line, 1.2)
        + stroke([(x, y + 9), (x, y + long - 1)], "{accent+45}" if fill == ACCENT else "ffffff", 1, opacity=0.7)
        + circle(x, y + 3.4, 2.6, GOLD, GOLD_LINE, 1)
    )
