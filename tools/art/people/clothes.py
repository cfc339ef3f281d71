"""Dresses: for each cut a skirt (q24), a top (q19) and sleeves (q26) that fit the girl of body.py.
Words: main, accent, trim, hem (the skirt's color below), motif (a small picture that is strewn over the cloth)."""
from body import ARM, bow, hand
from pen import *

MAIN, ACCENT, TRIM = "{main}", "{accent}", "{trim}"
LINE, ACCENT_LINE, TRIM_LINE = "{main-58}", "{accent-58}", "{trim-42}"
FOLD, GLEAM = "{main-28}", "{main+45}"

# ---------------------------------------------------------------- cloth as a surface


class Cloth:
    """A skirt or a tier: half its width at some heights; u runs from -1 to 1 across, v from 0 to 1 down."""

    def __init__(self, widths, sag=10):
        self.widths, self.sag = widths, sag
        self.top, self.low = widths[0][0], widths[-1][0]

    def half(self, y):
        line = [(w, h) for h, w in self.widths]
        best = min(flatten(line, steps=12), key=lambda p: abs(p[1] - y))
        return best[0]

    def at(self, u, v):
        y = self.top + (self.low - self.top) * v
        return (self.half(y) * u, y + self.sag * (1 - u * u) * v)

    def edge(self, side=1):
        return [(w * side, y) for y, w in self.widths]

    def hem(self, waves=0, depth=4, v=1.0):
        """From her left to her right; waves are the folds that reach the hem."""
        if not waves:
            return [self.at(1 - i / 4, v) for i in range(9)]
        line = []
        for i in range(2 * waves + 1):
            x, y = self.at(1 - i / waves, v)
            line.append((x, y + (depth if i % 2 else -depth * 0.6)))
        return line

    def outline(self, waves=0, depth=4, v=1.0):
        hem = self.hem(waves, depth, v)
        right = [p for p in self.edge(1) if p[1] < hem[0][1] - 6]
        left = [(-x, y) for x, y in right]
        first, last = right[0], left[0]
        return (
            [(last[0], last[1], "c"), (first[0], first[1], "c")]
            + right[1:]
            + [hem[0] + ("c",)]
            + hem[1:-1]
            + [hem[-1] + ("c",)]
            + left[:0:-1]
        )

    def folds(self, places, dark=FOLD, light=GLEAM, width=6, start=0.06, end=0.97):
        out = ""
        for u in places:
            line = [self.at(u * (0.75 + 0.25 * v), v) for v in (start, (start + end) / 2, end)]
            out += sliver(line, dark, width, opacity=0.6)
            line = [self.at(u * (0.75 + 0.25 * v) - 0.09, v) for v in (start + 0.1, (start + end) / 2, end - 0.05)]
            out += sliver(line, light, width * 0.62, opacity=0.5)
        return out

    def band(self, v1, v2, fill, line=None, waves=0, depth=4, **more):
        a, b = self.hem(waves, depth, v1), self.hem(waves, depth, v2)
        a[0], a[-1], b[0], b[-1] = a[0] + ("c",), a[-1] + ("c",), b[0] + ("c",), b[-1] + ("c",)
        return shape(a + b[::-1], fill, line, 1.4, **more)

    def lace(self, v=1.0, size=7, waves=0, depth=4, fill=TRIM, line=TRIM_LINE, holes=True):
        return lace(self.hem(waves, depth, v), size, fill, line, holes)

    def strewn(self, rows, size=1.0):
        """The suit's motif on the cloth: rows of (v, how many)."""
        out = ""
        for i, (v, count) in enumerate(rows):
            for k in range(count):
                u = (k + 0.5) / count * 2 - 1
                x, y = self.at(u * 0.93, v)
                out += spot(x, y, u * -16 + (k * 53 + i * 31) % 30 - 15, size * (1 - 0.22 * abs(u)))
        return out


def spot(x, y, turn=0, size=1.0, motif="{motif|none}"):
    return '<g transform="translate(%s %s) rotate(%s) scale(%.2f)">{include:res/art/garment/motif/%s.svg}</g>\n' % (
        n(x),
        n(y),
        n(turn),
        size,
        motif,
    )


def lace(line, size=7, fill=TRIM, edge=TRIM_LINE, holes=True):
    """Scallops that hang from a line which runs from right to left."""
    count = max(3, round(length_of(line) / size))
    stops = [along(line, i / count) for i in range(count + 1)]
    d, dots = "M" + xy(stops[0][0]), ""
    for (a, turn), (b, _) in zip(stops, stops[1:]):
        wide = math.dist(a, b)
        out = (math.cos(math.radians(turn - 90)) * wide * 0.95, math.sin(math.radians(turn - 90)) * wide * 0.95)
        d += "C%s %s %s" % (xy((a[0] + out[0], a[1] + out[1])), xy((b[0] + out[0], b[1] + out[1])), xy(b))
        if holes:
            x, y = (a[0] + b[0]) / 2 + out[0] * 0.38, (a[1] + b[1]) / 2 + out[1] * 0.38
            dots += "M%s %sh.1" % (n(x), n(y))
    back = [p for p, _ in stops[::-1]]
    d += "".join("L" + xy((x, y - 3)) for x, y in back) + "z"
    out = raw(d, fill, edge, 1.4)
    return out + (raw(dots, None, edge, 1.9, opacity=0.6) if holes else "")


def skirt_defs():
    return fade("q24", (0, "{main+8}"), (0.35, MAIN), (1, "{hem|{main-12}}")) + fade(
        "q24b", (0, ACCENT), (1, "{accent-14}")
    )


def top_defs():
    return fade("q19", (0, "{main+14}"), (1, "{main-8}")) + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}"))


def sleeve_defs():
    return (
        fade("q26", (0, "{main+14}"), (1, "{main-10}"))
        + fade("q26b", (0, "{accent+10}"), (1, "{accent-10}"))
        + fade("q26t", (0, TRIM), (1, "{trim-12}"))
    )


# ---------------------------------------------------------------- tops

SIDE = [(38.5, 213), (34.5, 228), (31.5, 243), (27, 256), (25.3, 268)]
WAIST = [(25.3, 269, "c"), (12, 272), (0, 272.5)]

# Necklines, from her middle to her arm.
SHOULDER = [(36, 192.8), (42.5, 200), (40.5, 208, "c")]
HIGH_NECK = [(11.5, 183, "c"), (24, 188)] + SHOULDER  # under a collar
CLOSE_NECK = [(0, 187), (11, 184, "c")] + HIGH_NECK[1:]
CROSSED_NECK = [(0, 214, "c"), (6, 202), (12.5, 183.5, "c")] + HIGH_NECK[1:]
ROUND_NECK = [(0, 205), (10, 201), (17, 194), (20, 187.5, "c")] + SHOULDER
SCOOP_NECK = [(0, 212), (10, 205), (17, 196), (20, 187.5, "c")] + SHOULDER
HEART_NECK = [(0, 219), (9, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]
HALTER_NECK = trace("0 214, 10 203, 14.5 190, 12.8 180c, 17.5 181c, 24 200, 32 212, 38 215c")


def bodice(neck, fill="url(#q19)", line=LINE, side=SIDE, low=WAIST):
    return shape(both(neck + side[1 if neck[-1][1] > 208 else 0 :] + low), fill, line, 1.9)


def blouse(neck=HIGH_NECK):
    return bodice(neck, TRIM, TRIM_LINE) + both_sides(
        sliver([(31, 222), (27, 242), (22, 258)], "{trim-22}", 5, opacity=0.8)
    )


def darts(tone=FOLD, light=GLEAM):
    return both_sides(
        sliver([(17, 226), (18, 246), (14, 268)], tone, 3, opacity=0.7)
        + sliver([(31, 222), (27, 242), (22, 258)], tone, 5, opacity=0.45)
    ) + sliver([(-24, 222), (-21, 240), (-18, 256)], light, 4, opacity=0.6)


def sash(fill="url(#q19b)", line=ACCENT_LINE, y=262, high=12):
    half = [
        (0, y + 1.5),
        (14, y + 0.8),
        (26.5, y - 1.5, "c"),
        (26.6, y + high - 1.5, "c"),
        (13, y + high + 1.2),
        (0, y + high + 2),
    ]
    return shape(both(half), fill, line, 1.7) + stroke(
        [(-23, y + 3.5), (0, y + 6), (23, y + 3.5)], line, 1, opacity=0.45
    )


def buttons(ys, x=0, fill=TRIM, line=TRIM_LINE, r=2.3):
    return "".join(circle(x, y, r, fill, line, 1.1) for y in ys)


# ---------------------------------------------------------------- sleeves


def puff(length=1.0, fill="url(#q26)", line=LINE, cuff=True):
    low = 238 + 8 * (length - 1)
    shape_ = [
        (31, 193),
        (42, 190.5),
        (55, 199),
        (62, 215),
        (62, 229),
        (57, 238, "c"),
        (48, low + 3),
        (37.5, 235, "c"),
        (35, 222),
        (33, 208),
    ]
    out = shape(shape_, fill, line, 1.9)
    out += sliver([(40, 196), (49, 212), (54, 234)], FOLD, 3.4, opacity=0.65) + sliver(
        [(36, 200), (41, 216), (45, 236)], FOLD, 3, opacity=0.65
    )
    out += sliver([(45, 194), (55, 204), (59, 220)], GLEAM, 4, opacity=0.55)
    if cuff:
        band = [(37, 233, "c"), (47, 238.5), (57.6, 236, "c"), (58.5, 241.5, "c"), (48, 245), (37.5, 240, "c")]
        out += lace([(59, 240), (48, 243.5), (37.5, 239)], 5, holes=False) + shape(band, "url(#q26b)", ACCENT_LINE, 1.5)
    return out


def blouse_puff(length=1.0):
    return puff(length, "url(#q26t)", TRIM_LINE).replace(FOLD, "{trim-22}")


def along_arm(start, end, wide, fill="url(#q26)", line=LINE, flare=0, shoulder=True, tone="main"):
    """A sleeve around the arm's own middle line between two of its points."""
    spine = [
        (x, y, r + wide + (flare * i / (end - start - 1) if end - start > 1 else 0))
        for i, (x, y, r) in enumerate(ARM[start:end])
    ]
    left, right = sides(spine)
    top = [(31, 193), (40, 192.5)] if shoulder and start == 0 else []
    left = [p for p in left if not top or p[1] > 199]
    low = left[-1] + ("c",), right[-1] + ("c",)
    out = shape(
        top
        + left[:-1]
        + [low[0], lerp(low[0], low[1], 0.5)[:1] + (lerp(low[0], low[1], 0.5)[1] + 1.5,), low[1]]
        + right[-2::-1],
        fill,
        line,
        1.9,
    )
    inner = [lerp(l, r, 0.72) for l, r in zip(left[1:], right[-len(left) + 1 :])]
    if len(inner) > 2:
        out += sliver(inner, "{%s-28}" % tone, 4, opacity=0.5)
        out += sliver(
            [lerp(l, r, 0.2) for l, r in zip(left[1:], right[-len(left) + 1 :])], "{%s+45}" % tone, 3.4, opacity=0.5
        )
    return out


PALM = "#ffdecd"


def hides_hand(sleeves):
    return topmost(sleeves, 79, 347) not in (None, PALM)


def mouth(front, hem, lining, tone=None, line=LINE, wide=4.6):
    """Where a wide sleeve opens: its inside, and her hand, which holds things and must not drown in cloth. `front` is the edge
    that crosses her wrist, about y 330, from her body outwards; `hem` hangs behind her hand and leads back."""
    out = shape([front[0] + ("c",)] + front[1:-1] + [front[-1] + ("c",)] + hem, lining, line, 1.7) + hand(PALM)
    return out + (cord(front, tone, line, wide - 2.2) if tone else stroke(front, line, 1.9))


def fur(line, size=8, fill=TRIM, edge=TRIM_LINE):
    """A soft roll of fur along a line."""
    left, right = sides([(x, y, size) for x, y in line])
    body = [left[0]] + left[1:] + right[::-1]
    flat = flatten(body, closed=True, steps=3)
    middle = (math.fsum(p[0] for p in flat) / len(flat), math.fsum(p[1] for p in flat) / len(flat))
    tufted = []
    for i, p in enumerate(flat[:-1]):
        out = 1.6 if i % 2 else -0.4
        size_ = math.dist(p, middle) or 1
        tufted.append((p[0] + (p[0] - middle[0]) / size_ * out, p[1] + (p[1] - middle[1]) / size_ * out))
    out = shape(tufted, fill, edge, 1.5)
    for t in (0.15, 0.4, 0.62, 0.86):
        (x, y), _ = along(line, t)
        out += stroke([(x - 2.5, y - 1), (x, y + 1.6), (x + 2.5, y - 0.5)], edge, 1, opacity=0.55)
    return out


# ---------------------------------------------------------------- the cuts


def flared():
    """Short and merry, with a petticoat."""
    cloth = Cloth([(262, 24.5), (280, 42), (320, 64), (365, 80), (402, 90)], 13)
    under = Cloth([(262, 24.5), (280, 42), (320, 62), (365, 77), (411, 89)], 13)
    skirt = skirt_defs() + under.band(0.8, 1.0, "{trim-10}", TRIM_LINE, 5, 3) + under.lace(1.0, 8, 5, 3)
    skirt += shape(cloth.outline(5, 4), "url(#q24)", LINE, 2) + cloth.folds((-0.8, -0.4, 0, 0.4, 0.8))
    skirt += cloth.strewn([(0.38, 3), (0.62, 5)]) + cloth.band(0.83, 0.9, "url(#q24b)", ACCENT_LINE, 5, 4)
    neck = [(0, 209), (10, 203), (17, 195), (20, 187.5, "c")] + SHOULDER
    top = top_defs() + bodice(neck) + darts()
    collar = trace("20 187c, 16 196, 8 205, 1 209c, 5 218, 16 214, 27 203, 31 192c")
    top += (
        both_sides(shape(collar, TRIM, TRIM_LINE, 1.7)) + buttons((228, 239, 250)) + sash() + bow(0, 213, 0.82, ACCENT)
    )
    return skirt, top, sleeve_defs() + both_sides(puff())


def plain():
    """What she wears when she wears no other: a blouse and a skirt with braces."""
    cloth = Cloth([(260, 25), (280, 37), (330, 52), (392, 66)], 10)
    skirt = (
        skirt_defs()
        + shape(cloth.outline(4, 3), "url(#q24)", LINE, 2)
        + cloth.folds((-0.7, -0.25, 0.25, 0.7))
        + cloth.band(0.86, 0.9, TRIM, None, 4, 3)
    )
    skirt += cloth.strewn([(0.6, 3)], 0.9)
    top = top_defs() + blouse() + buttons((206, 218, 230, 242), 0, "{trim-8}")
    brace = [(21, 188), (18, 220), (15, 262)]
    top += both_sides(cord(brace, MAIN, LINE, 5, 3)) + both_sides(circle(15.4, 257, 2.6, TRIM, TRIM_LINE, 1.2))
    top += shape(both([(0, 262), (25.6, 259.5, "c"), (26.2, 269.5, "c"), (0, 273)]), "url(#q19)", LINE, 1.8)
    collar = trace("12 182c, 5 189, 0 193c, 3 203, 14 203, 23 196, 24 187.5c")
    top += both_sides(shape(collar, TRIM, TRIM_LINE, 1.7)) + bow(0, 195, 0.72, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(blouse_puff())


# How a cut is drawn, what a garment of it is called, and how she moves in it: short, long or slim.
CUTS = {"flared": (flared, "蓬蓬裙 / Flared Dress", "short")}
