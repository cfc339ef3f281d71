"""Dresses: for each cut a skirt (q24), a top (q19) and sleeves (q26) that fit the girl of body.py.
Words: main, accent, trim, hem (the skirt's color below), motif (a small picture that is strewn over the cloth)."""
from body import ARM, SHOULDER, TRUNK, bow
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
        return ([(last[0], last[1], "c"), (first[0], first[1], "c")] + right[1:] + [hem[0] + ("c",)] + hem[1:-1] + [hem[-1] + ("c",)] +
                left[:0:-1])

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


def spot(x, y, turn=0, size=1.0):
    return '<g transform="translate(%s %s) rotate(%s) scale(%.2f)">{include:res/art/garment/motif/{motif|none}.svg}</g>\n' % (n(x), n(y), n(turn), size)


def lace(line, size=7, fill=TRIM, edge=TRIM_LINE, holes=True):
    """Scallops that hang from a line which runs from right to left."""
    flat = flatten(line)
    length = sum(math.dist(a, b) for a, b in zip(flat, flat[1:]))
    count = max(3, round(length / size))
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


def both_sides(inside):
    return inside + flipped(inside)


def skirt_defs(extra=""):
    return ("<defs>" + fade("q24", (0, "{main+8}"), (0.35, MAIN), (1, "{hem|{main-12}}")) + fade("q24b", (0, ACCENT), (1, "{accent-14}")) + extra +
            "</defs>")


def top_defs():
    return ("<defs>" + fade("q19", (0, "{main+14}"), (1, "{main-8}")) + fade("q19b", (0, "{accent+10}"), (1, "{accent-10}")) + "</defs>")


def sleeve_defs():
    return ("<defs>" + fade("q26", (0, "{main+14}"), (1, "{main-10}")) + fade("q26b", (0, "{accent+10}"), (1, "{accent-10}")) +
            fade("q26t", (0, TRIM), (1, "{trim-12}")) + "</defs>")


# ---------------------------------------------------------------- tops

SIDE = [(38.5, 213), (34.5, 228), (31.5, 243), (27, 256), (25.3, 268)]
WAIST = [(25.3, 269, "c"), (12, 272), (0, 272.5)]
HIGH = [(11.5, 183, "c"), (24, 188), (36, 192.8), (42.5, 200), (40.5, 208, "c")]  # closed up to the neck


def bodice(neck, fill="url(#q19)", line=LINE, side=SIDE, low=WAIST):
    return shape(both(neck + side[1 if neck[-1][1] > 208 else 0:] + low), fill, line, 1.9)


def darts(tone=FOLD, light=GLEAM):
    return both_sides(sliver([(17, 226), (18, 246), (14, 268)], tone, 3, opacity=0.7) + sliver([(31, 222), (27, 242), (22, 258)], tone, 5, opacity=0.45)
                      ) + sliver([(-24, 222), (-21, 240), (-18, 256)], light, 4, opacity=0.6)


def sash(fill="url(#q19b)", line=ACCENT_LINE, y=262, high=12):
    half = [(0, y + 1.5), (14, y + 0.8), (26.5, y - 1.5, "c"), (26.6, y + high - 1.5, "c"), (13, y + high + 1.2), (0, y + high + 2)]
    return shape(both(half), fill, line, 1.7) + stroke([(-23, y + 3.5), (0, y + 6), (23, y + 3.5)], line, 1, opacity=0.45)


def buttons(ys, x=0, fill=TRIM, line=TRIM_LINE, r=2.3):
    return "".join(circle(x, y, r, fill, line, 1.1) for y in ys)


# ---------------------------------------------------------------- sleeves


def puff(length=1.0, fill="url(#q26)", line=LINE, cuff=True):
    low = 238 + 8 * (length - 1)
    shape_ = [(31, 193), (42, 190.5), (55, 199), (62, 215), (62, 229), (57, 238, "c"), (48, low + 3), (37.5, 235, "c"), (35, 222), (33, 208)]
    out = shape(shape_, fill, line, 1.9)
    out += sliver([(40, 196), (49, 212), (54, 234)], FOLD, 3.4, opacity=0.65) + sliver([(36, 200), (41, 216), (45, 236)], FOLD, 3, opacity=0.65)
    out += sliver([(45, 194), (55, 204), (59, 220)], GLEAM, 4, opacity=0.55)
    if cuff:
        band = [(37, 233, "c"), (47, 238.5), (57.6, 236, "c"), (58.5, 241.5, "c"), (48, 245), (37.5, 240, "c")]
        out += lace([(59, 240), (48, 243.5), (37.5, 239)], 5, holes=False) + shape(band, "url(#q26b)", ACCENT_LINE, 1.5)
    return out


def along_arm(start, end, wide, fill="url(#q26)", line=LINE, flare=0, shoulder=True, tone="main"):
    """A sleeve around the arm's own middle line between two of its points."""
    spine = [(x, y, r + wide + (flare * i / (end - start - 1) if end - start > 1 else 0)) for i, (x, y, r) in enumerate(ARM[start:end])]
    left, right = sides(spine)
    top = [(31, 193), (40, 192.5)] if shoulder and start == 0 else []
    left = [p for p in left if not top or p[1] > 199]
    low = left[-1] + ("c",), right[-1] + ("c",)
    out = shape(top + left[:-1] + [low[0], lerp(low[0], low[1], 0.5)[:1] + (lerp(low[0], low[1], 0.5)[1] + 1.5,), low[1]] + right[-2::-1], fill, line, 1.9)
    inner = [lerp(l, r, 0.72) for l, r in zip(left[1:], right[-len(left) + 1:])]
    if len(inner) > 2:
        out += sliver(inner, "{%s-28}" % tone, 4, opacity=0.5)
        out += sliver([lerp(l, r, 0.2) for l, r in zip(left[1:], right[-len(left) + 1:])], "{%s+45}" % tone, 3.4, opacity=0.5)
    return out


def fur(line, size=8, fill=TRIM, edge=TRIM_LINE):
    """A soft roll of fur along a line."""
    left, right = sides([(x, y, size) for x, y in line])
    body = [left[0]] + left[1:] + right[::-1]
    flat = flatten(body, closed=True, steps=3)
    middle = (sum(p[0] for p in flat) / len(flat), sum(p[1] for p in flat) / len(flat))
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
    neck = [(0, 209), (10, 203), (17, 195), (20, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck) + darts()
    collar = [(20, 187, "c"), (16, 196), (8, 205), (1, 209, "c"), (5, 218), (16, 214), (27, 203), (31, 192, "c")]
    top += both_sides(shape(collar, TRIM, TRIM_LINE, 1.7)) + buttons((228, 239, 250)) + sash() + bow(0, 213, 0.82, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(puff())


def gown():
    """A ball gown: the overskirt opens over lace."""
    under = Cloth([(262, 24.5), (285, 58), (330, 90), (400, 110), (500, 124), (604, 132)], 13)
    skirt = skirt_defs(fade("q24t", (0, "{accent+55}"), (0.5, "{accent+80}"), (1, "{accent+68}")))
    skirt += shape(under.outline(7, 4), "url(#q24t)", TRIM_LINE, 2)
    for v in (0.5, 0.68, 0.86):
        middle = [p for p in under.hem(0, 0, v) if abs(p[0]) < 74]
        skirt += lace(middle, 9, TRIM, TRIM_LINE)
    skirt += under.lace(0.985, 9, 7, 4)
    half = [(0, 262, "c"), (24.5, 262, "c"), (44, 271), (62, 288), (90, 330), (110, 400), (124, 500), (131, 590, "c"), (112, 601), (96, 597), (78, 605), (64, 600, "c"),
            (66, 520), (56, 430), (34, 340), (10, 285)]
    panel = shape(half, "url(#q24)", LINE, 2)
    for a, b, c in (((22, 270), (62, 360), (78, 590)), ((28, 268), (84, 370), (98, 585)), ((34, 272), (100, 380), (116, 580))):
        panel += sliver([a, b, c], FOLD, 8, opacity=0.55) + sliver([(a[0] - 4, a[1] + 10), (b[0] - 8, b[1]), (c[0] - 9, c[1] - 20)], GLEAM, 5, opacity=0.45)
    for x, y, turn, size in ((48, 322, 10, 0.9), (74, 398, -12, 1.1), (98, 452, 14, 1.1), (80, 500, 0, 1.2), (110, 544, -10, 1.1), (88, 566, 20, 1)):
        panel += spot(x, y, turn, size)
    edge = [(10, 285), (34, 340), (56, 430), (66, 520), (64, 600)]
    panel += lace(edge, 9, ACCENT, ACCENT_LINE, False)
    skirt += panel + flipped(panel) + both_sides(bow(49, 401, 1.15, ACCENT))
    neck = [(0, 217), (9, 212.5), (22, 210), (33, 213), (39, 211, "c")]
    top = top_defs() + bodice(neck) + darts()
    top += shape([(-9, 216, "c"), (9, 216, "c"), (5, 268, "c"), (-5, 268, "c")], TRIM, TRIM_LINE, 1.3) + buttons((226, 236, 246, 256), 0, ACCENT, ACCENT_LINE, 2)
    frill = [(44, 208), (32, 215), (18, 213), (0, 220), (-18, 213), (-32, 215), (-44, 208)]
    top += lace(frill, 9, TRIM, TRIM_LINE) + stroke(frill, ACCENT_LINE, 4.6) + stroke(frill, ACCENT, 2.6) + bow(0, 219, 0.75, ACCENT)
    sleeve = [(36, 204), (46, 200), (58, 206), (64, 219), (60, 231, "c"), (48, 233), (38, 226, "c"), (35, 214)]
    sleeves = shape(sleeve, "url(#q26)", LINE, 1.9) + sliver([(43, 205), (50, 216), (54, 230)], FOLD, 3.4, opacity=0.6) + sliver([(48, 203), (57, 210), (60, 219)], GLEAM, 3.6, opacity=0.55)
    sleeves += lace([(61, 229), (49, 231.5), (38, 225)], 5.5, holes=False)
    glove = along_arm(3, 7, 1.3, "url(#q26t)", TRIM_LINE, shoulder=False, tone="trim")
    return skirt, top, sleeve_defs() + both_sides(sleeves + glove)


def mermaid():
    """Slim to the knees, then a wave of frills."""
    cloth = Cloth([(262, 24.5), (284, 30), (312, 38.5), (360, 36), (410, 30), (450, 29), (500, 40), (550, 64), (600, 92)], 11)
    skirt = skirt_defs()
    low = Cloth([(440, 29), (480, 36), (530, 56), (572, 80), (602, 97)], 12)
    skirt += low.band(0.5, 1.0, "{trim-12}", TRIM_LINE, 6, 4) + low.lace(1.0, 9, 6, 4)
    skirt += shape(Cloth([(440, 29), (480, 37), (530, 60), (580, 85)], 13).outline(6, 5), "url(#q24b)", ACCENT_LINE, 2)
    skirt += Cloth([(440, 29), (480, 37), (530, 60), (580, 85)], 13).folds((-0.75, -0.35, 0.05, 0.45, 0.82), "{accent-30}", "{accent+45}", 6, 0.2)
    upper = Cloth([(262, 24.5), (284, 30), (312, 38.5), (360, 36.5), (410, 32), (450, 31), (490, 41), (528, 58)], 12)
    skirt += shape(upper.outline(5, 4), "url(#q24)", LINE, 2)
    for a, b, c in (((-24, 276), (0, 300), (34, 306)), ((-32, 296), (0, 326), (35, 330)), ((-35, 324), (0, 352), (33, 352)), ((-30, 470), (-14, 420), (16, 380))):
        skirt += sliver([a, b, c], FOLD, 4.5, opacity=0.6)
    skirt += sliver([(-29, 300), (-29, 350), (-24, 420)], GLEAM, 6, opacity=0.55) + upper.folds((-0.5, 0.1, 0.6), width=5, start=0.7)
    skirt += upper.strewn([(0.36, 2), (0.52, 1), (0.66, 2), (0.86, 3)], 0.9) + upper.lace(1.0, 8, 5, 4)
    neck = [(0, 214), (10, 203), (14.5, 190), (12.8, 180, "c"), (17.5, 181, "c"), (24, 200), (32, 212), (38, 215, "c")]
    top = top_defs() + bodice(neck) + darts()
    top += stroke([(-13, 181.5), (0, 186), (13, 181.5)], ACCENT_LINE, 6.4) + stroke([(-13, 181.5), (0, 186), (13, 181.5)], ACCENT, 4)
    top += both_sides(stroke([(1, 215), (11, 204), (15.5, 190), (15, 184)], ACCENT_LINE, 3.4) + stroke([(1, 215), (11, 204), (15.5, 190), (15, 184)], ACCENT, 1.8))
    top += sash(high=9, y=263) + at(0, 270, spot(0, 0, 0, 1.15))
    sleeves = along_arm(2, 7, 1.4, "url(#q26b)", ACCENT_LINE, shoulder=False, tone="accent")
    sleeves += lace([(59.5, 238), (49, 242), (38.5, 240)], 5, holes=False)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def hanfu():
    """A crossed collar, wide sleeves, a high skirt with long ribbons."""
    cloth = Cloth([(238, 32.5), (262, 34), (310, 46), (400, 64), (500, 80), (606, 95)], 11)
    skirt = skirt_defs() + shape(cloth.outline(6, 3.5), "url(#q24)", LINE, 2)
    skirt += cloth.folds((-0.84, -0.56, -0.28, 0, 0.28, 0.56, 0.84), width=5.5, start=0.05)
    skirt += cloth.strewn([(0.6, 3), (0.74, 4), (0.87, 5)], 1.1) + cloth.band(0.945, 1.0, "url(#q24b)", ACCENT_LINE, 6, 3.5)
    neck = HIGH[:]
    neck[0] = (9, 184, "c")
    top = top_defs() + bodice([(0, 214, "c"), (6, 202), (12.5, 183.5, "c")] + HIGH[1:], "{trim}", TRIM_LINE, low=[(27, 250, "c"), (0, 252)], side=SIDE[:3])
    top += both_sides(sliver([(32, 206), (30, 222), (28, 236)], "{trim-20}", 5, opacity=0.8))
    for side in (-1, 1):  # her left side lies over the right one
        line = [(side * 12, 183), (side * 9, 200), (side * 0.5, 216), (side * -12, 236)]
        top += stroke(line, ACCENT_LINE, 9.4) + stroke(line, ACCENT, 6.4) + stroke([(x + side * 1.6, y) for x, y in line], TRIM, 1.2, opacity=0.9)
    chest = [(0, 234), (20, 232), (34.5, 228, "c"), (33.8, 243, "c"), (18, 247), (0, 248.5)]
    top += shape(both(chest), "url(#q19)", LINE, 1.8) + stroke([(-31, 234), (0, 239.5), (31, 234)], "{main-40}", 1, opacity=0.6)
    ribbon = [(-4, 244, "c"), (3, 244, "c"), (6, 300), (3, 360), (8, 420, "c"), (3.5, 417, "c"), (-1.5, 422, "c"), (-4, 360), (0, 300)]
    top += at(4, 0, shape(ribbon, "url(#q19b)", ACCENT_LINE, 1.6)) + at(-5, 0, shape([(-x, y * 0.86 + 34) + tuple(c) for x, y, *c in ribbon], "url(#q19b)", ACCENT_LINE, 1.6))
    top += bow(0, 244, 0.95, ACCENT)
    wide = [(31, 193), (41, 193.5), (51, 206), (60, 236), (69, 268), (78, 300), (81, 319, "c"), (74, 340), (68, 366), (62, 396, "c"), (48, 394), (41, 380),
            (40, 340), (40, 296), (40, 256), (36, 224)]
    sleeve = shape(wide, "url(#q26)", LINE, 1.9)
    sleeve += sliver([(46, 216), (56, 270), (58, 380)], FOLD, 6, opacity=0.55) + sliver([(42, 240), (47, 300), (49, 384)], FOLD, 5, opacity=0.5)
    sleeve += sliver([(46, 202), (56, 232), (66, 272)], GLEAM, 4.5, opacity=0.55) + spot(57, 338, 10, 0.95) + spot(50, 294, -14, 0.75)
    hem = [(81, 319), (74, 340), (68, 366), (62, 396)]
    sleeve += stroke(hem, ACCENT_LINE, 8.4) + stroke(hem, ACCENT, 5.6)
    return skirt, top, sleeve_defs() + both_sides(sleeve)


def sailor():
    """A pleated skirt and a sailor's collar."""
    cloth = Cloth([(262, 25), (280, 38), (320, 54), (384, 72)], 9)
    pleats, hem = 9, []
    for i in range(pleats + 1):
        x, y = cloth.at(1 - 2 * i / pleats, 1)
        hem.append((x, y, "c"))
        if i < pleats:
            x, y = cloth.at(1 - 2 * (i + 0.82) / pleats, 1)
            hem.append((x, y + 4.5, "c"))
    edge = cloth.edge()
    outline = [(-25, 262, "c"), (25, 262, "c")] + edge[1:-1] + hem + [(-x, y) for x, y in edge[-2:0:-1]]
    skirt = skirt_defs() + shape(outline, "url(#q24)", LINE, 2)
    for v1, v2 in ((0.8, 0.845), (0.88, 0.905)):
        skirt += cloth.band(v1, v2, TRIM)
    for i in range(1, pleats):
        u = 1 - 2 * i / pleats
        dark = [cloth.at(u * 0.8, 0.05) + ("c",), cloth.at(u, 1) + ("c",), cloth.at(u + 0.1, 1.01) + ("c",)]
        skirt += shape(dark, FOLD, opacity=0.75) + stroke([cloth.at(u * 0.8, 0.05), cloth.at(u, 1)], LINE, 1.1, opacity=0.8)
        skirt += stroke([cloth.at(u * 0.86 - 0.06, 0.2), cloth.at(u - 0.07, 0.75)], GLEAM, 1.8, opacity=0.5)
    skirt += cloth.strewn([(0.52, 4)], 0.7)
    top = top_defs() + bodice([(0, 214, "c"), (6, 202), (12.5, 183.5, "c")] + HIGH[1:], "{trim}", TRIM_LINE, low=[(27.5, 274, "c"), (0, 278)])
    top += both_sides(sliver([(30, 222), (26, 246), (22, 268)], "{trim-22}", 5, opacity=0.8) + sliver([(14, 236), (14, 256), (11, 272)], "{trim-16}", 3))
    top += shape([(-9, 198, "c"), (9, 198, "c"), (1, 214, "c")], TRIM, TRIM_LINE, 1.2) + stroke([(-6, 203.5), (6, 203.5)], MAIN, 1.6)
    collar = [(12.5, 182.5, "c"), (8, 200), (0, 216, "c"), (4, 226, "c"), (20, 222), (36, 211, "c"), (37, 202), (31, 191, "c"), (22, 187)]
    top += both_sides(shape(collar, "url(#q19)", LINE, 1.8) + stroke([(5, 221.5), (19, 217.5), (32, 208.5), (32.5, 201)], TRIM, 1.7))
    top += bow(0, 219, 1.2, ACCENT) + shape(both([(0, 262), (25.8, 259.5, "c"), (26.6, 270, "c"), (0, 274)]), "url(#q19)", LINE, 1.7)
    sleeve = [(31, 193), (41, 192), (53, 202), (60, 220), (62, 236, "c"), (50, 243), (38.5, 241, "c"), (35.5, 224)]
    sleeves = shape(sleeve, "url(#q26t)", TRIM_LINE, 1.9) + sliver([(42, 200), (48, 216), (50, 238)], "{trim-22}", 3.4) + sliver([(37, 210), (40, 226), (42, 240)], "{trim-18}", 3)
    cuff = [(38, 234, "c"), (50, 236.5), (61.5, 229.5, "c"), (62.6, 238, "c"), (50, 245), (38.5, 242.5, "c")]
    sleeves += shape(cuff, "url(#q26)", LINE, 1.7) + stroke([(40, 238.5), (50, 240.5), (60.5, 234)], TRIM, 1.4)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def coat():
    """For winter days: a cape and soft fur."""
    cloth = Cloth([(262, 26), (282, 42), (330, 58), (404, 77)], 12)
    skirt = skirt_defs() + shape(cloth.outline(4, 3), "url(#q24)", LINE, 2) + cloth.folds((-0.78, -0.42, 0.42, 0.78))
    skirt += stroke([(3, 264), (5, 330), (6, 408)], LINE, 1.7) + sliver([(6, 270), (9, 335), (11, 405)], FOLD, 5, opacity=0.55)
    skirt += both_sides(shape([(26, 304, "c"), (44, 299, "c"), (46, 306, "c"), (28, 311.5, "c")], "url(#q24b)", ACCENT_LINE, 1.5))
    skirt += cloth.strewn([(0.55, 4), (0.76, 5)], 0.95) + fur(cloth.hem(4, 2, 0.99), 8)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:]) + darts() + stroke([(2.5, 196), (3, 266)], LINE, 1.6)
    top += buttons((236, 249), -6, ACCENT, ACCENT_LINE, 2.9) + buttons((236, 249), 10, ACCENT, ACCENT_LINE, 2.9)
    top += sash(y=259) + shape([(-7, 259.5, "c"), (7, 259.5, "c"), (7, 274, "c"), (-7, 274, "c")], TRIM, ACCENT_LINE, 1.7) + shape(
        [(-3.6, 263, "c"), (3.6, 263, "c"), (3.6, 270.5, "c"), (-3.6, 270.5, "c")], ACCENT, ACCENT_LINE, 1.2)
    sleeve = along_arm(0, 6, 3.4, flare=1.2) + fur([(78, 309), (69, 313.5), (60, 313)], 6.4)
    cape = [(0, 190), (12, 185, "c"), (28, 188), (45, 195), (56, 212), (61, 231, "c"), (44, 237), (22, 236), (0, 233)]
    over = shape(both(cape), "url(#q26)", LINE, 2) + stroke([(1.5, 194), (2, 232)], LINE, 1.5)
    over += both_sides(sliver([(22, 192), (34, 210), (40, 234)], FOLD, 5, opacity=0.55) + sliver([(32, 194), (48, 208), (54, 228)], GLEAM, 4, opacity=0.5))
    over += both_sides(spot(23, 217, 8, 0.85) + spot(44, 214, -8, 0.75)) + fur([(60, 229), (42, 236), (20, 236), (0, 234), (-20, 236), (-42, 236), (-60, 229)], 5.4)
    over += fur([(19, 186), (10, 194), (0, 197), (-10, 194), (-19, 186)], 6.2) + bow(0, 203, 0.95, ACCENT)
    return skirt, top, sleeve_defs() + both_sides(sleeve) + over


def qipao():
    """Slim, with a standing collar and a slit."""
    skirt = skirt_defs()
    main = [(-24.8, 262, "c"), (24.8, 262, "c"), (29, 280), (37.5, 306), (39.5, 326), (37, 390), (35.5, 470, "c"), (14, 477), (-8, 475, "c"), (-18, 430), (-30, 372),
            (-39.8, 330, "c"), (-38, 306), (-29, 280)]
    skirt += shape(main, "url(#q24)", LINE, 2)
    trim = [(35, 467), (14, 473.5), (-6, 471.5), (-16, 429), (-28, 371), (-37.5, 331)]
    skirt += stroke(trim, ACCENT_LINE, 6) + stroke(trim, ACCENT, 3.6)
    skirt += sliver([(-26, 282), (-4, 300), (30, 306)], FOLD, 4.5, opacity=0.5) + sliver([(-34, 312), (0, 330), (34, 330)], FOLD, 4.5, opacity=0.5)
    skirt += sliver([(33, 320), (31, 390), (29, 456)], FOLD, 7, opacity=0.45) + sliver([(-27, 292), (-26, 330), (-18, 372)], GLEAM, 5.5, opacity=0.5)
    for x, y, turn, size in ((18, 318, 10, 1), (-10, 342, -12, 0.9), (16, 372, 0, 1.1), (3, 410, 16, 1.15), (22, 436, -14, 1.15), (6, 452, 0, 0.9)):
        skirt += spot(x, y, turn, size)
    top = top_defs() + bodice([(0, 187), (11, 184, "c")] + HIGH[1:]) + darts()
    opening = [(-1, 189), (-4, 201), (-18, 210), (-33, 216)]  # it closes on her right side
    top += stroke(opening, ACCENT_LINE, 5) + stroke(opening, ACCENT, 3)
    collar = [(0, 181), (10.8, 175.5, "c"), (12.5, 186.5, "c"), (0, 192)]
    top += shape(both(collar), "url(#q19)", LINE, 1.8) + stroke([(-11.5, 177), (0, 182), (11.5, 177)], ACCENT, 2)
    for x, y in ((-2.4, 194), (-16, 209.5), (-29, 215)):
        top += stroke([(x + 4, y + 2), (x, y), (x - 4, y - 2)], ACCENT_LINE, 3.4) + circle(x, y, 2.7, ACCENT, ACCENT_LINE, 1.2)
    top += spot(15, 224, 10, 1.05) + spot(-12, 244, -12, 0.95)
    cap = [(31, 193), (41, 191.5), (51, 199), (56.5, 211), (57, 219, "c"), (45, 219), (37, 214, "c"), (34, 204)]
    sleeves = shape(cap, "url(#q26)", LINE, 1.9) + sliver([(42, 196), (50, 203), (53, 213)], GLEAM, 3.4, opacity=0.5)
    sleeves += stroke([(56, 218), (46, 218), (37.5, 213.5)], ACCENT_LINE, 4.6) + stroke([(56, 218), (46, 218), (37.5, 213.5)], ACCENT, 2.6)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def petals():
    """A flower turned upside down."""
    def petal(length, wide, fill, line, vein, light):
        leaf = [(0, -2, "c"), (wide * 0.55, length * 0.3), (wide, length * 0.66), (wide * 0.62, length * 0.93), (0, length, "c"), (-wide * 0.62, length * 0.93), (-wide, length * 0.66),
                (-wide * 0.55, length * 0.3)]
        out = shape(leaf, fill, line, 1.9) + sliver([(0, length * 0.2), (1, length * 0.55), (0, length * 0.9)], vein, 3.4, opacity=0.7)
        out += both_sides(sliver([(wide * 0.25, length * 0.36), (wide * 0.48, length * 0.6), (wide * 0.38, length * 0.82)], vein, 2.4, opacity=0.5))
        return out + sliver([(-wide * 0.55, length * 0.4), (-wide * 0.8, length * 0.64), (-wide * 0.58, length * 0.84)], light, 5, opacity=0.55)
    back = petal(142, 30, "url(#q24b)", ACCENT_LINE, "{accent-30}", "{accent+45}")
    front = petal(134, 33, "url(#q24)", LINE, FOLD, GLEAM)
    skirt = skirt_defs()
    for turn in (-38, 38, -19, 19, 0):
        skirt += at(turn * -0.45, 262, back, turn * 1.12)
    for turn in (-47, 47, -28, 28, -9.5, 9.5):
        skirt += at(turn * -0.42, 260, front, turn, 0.94)
    skirt += "".join(spot(x, y, x, 0.9) for x, y in ((-62, 330), (62, 330), (-40, 356), (40, 356), (-14, 366), (14, 366)))
    neck = [(0, 221), (8, 214), (20, 209), (33, 213), (38.5, 217, "c")]
    top = top_defs() + bodice(neck) + darts()
    leaf = [(0, 0, "c"), (6, 8), (7, 18), (0, 29, "c"), (-7, 18), (-6, 8)]
    for x, y, turn in ((31, 213, 16), (-31, 213, -16), (16, 211, 8), (-16, 211, -8), (0, 218, 0)):
        top += at(x, y - 2, shape(leaf, "{leaf|8fc46a}", "{leaf-55|4f7a3a}", 1.6) + sliver([(0, 4), (0, 22)], "{leaf-35|5f8f45}", 1.8), turn, 0.8)
    top += both_sides(stroke([(30, 211), (25, 196), (23, 189)], LINE, 4.2) + stroke([(30, 211), (25, 196), (23, 189)], MAIN, 2.2))
    calyx = "".join(at(x, 263, shape(leaf, "{leaf|8fc46a}", "{leaf-55|4f7a3a}", 1.6), -x * 1.5, 0.85) for x in (-22, 22, -11, 11, 0))
    top += calyx + shape(both([(0, 260), (25.6, 257.5, "c"), (26, 266, "c"), (0, 269.5)]), "url(#q19b)", ACCENT_LINE, 1.6)
    wing = [(33, 194, "c"), (48, 190), (64, 200), (72, 220), (66, 236, "c"), (52, 232), (40, 218)]
    low = [(34, 200, "c"), (44, 208), (54, 226), (52, 250, "c"), (42, 240), (35, 222)]
    sleeves = shape(low, "url(#q26b)", ACCENT_LINE, 1.8) + shape(wing, "url(#q26)", LINE, 1.9)
    sleeves += sliver([(38, 198), (52, 208), (64, 230)], FOLD, 3.4, opacity=0.65) + sliver([(46, 194), (60, 201), (67, 216)], GLEAM, 4, opacity=0.55)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def tiers():
    """Long and light, frill upon frill."""
    whole = [(262, 24.5), (300, 42), (400, 66), (500, 86), (602, 102)]
    skirt = skirt_defs(fade("q24c", (0, "{main+28}"), (1, "{main+6}")))
    for i, (high, low) in reversed(list(enumerate(((262, 356), (340, 442), (424, 526), (508, 603))))):
        line = Cloth(whole, 0)
        tier = Cloth([(high, line.half(high)), ((high + low) / 2, line.half((high + low) / 2) + 3), (low, line.half(low) + 6)], 12)
        skirt += tier.lace(1.0, 8, 5 + i, 4) + shape(tier.outline(5 + i, 4), "url(#q24)" if i % 2 == 0 else "url(#q24c)", LINE, 1.9)
        skirt += tier.folds([(k + 0.5) / (3 + i) * 2 - 1 for k in range(3 + i)], width=5, start=0.2) + tier.strewn([(0.66, 3 + i)], 0.95)
    neck = [(0, 212), (14, 211, "c"), (17, 198), (19, 187.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck) + darts()
    top += lace([(15, 211), (0, 212), (-15, 211)], 5, holes=False) + stroke([(0, 218), (0, 258)], LINE, 1.2, opacity=0.6) + "".join(
        stroke([(-5, y), (5, y + 5)], ACCENT, 1.8) + stroke([(5, y), (-5, y + 5)], ACCENT, 1.8) for y in (222, 232, 242, 252)) + sash(high=9, y=262) + bow(0, 268, 1, ACCENT)
    trumpet = [(62, 262), (70, 284), (82, 306), (92, 322, "c"), (78, 332), (60, 331), (46, 322, "c"), (48, 296), (47, 270)]
    sleeves = lace([(92, 321), (78, 331), (60, 330), (46, 321)], 6.5) + shape(trumpet, "url(#q26)", LINE, 1.9)
    sleeves += sliver([(57, 270), (64, 296), (72, 328)], FOLD, 4, opacity=0.6) + sliver([(52, 272), (54, 298), (56, 328)], FOLD, 4, opacity=0.6)
    sleeves += along_arm(0, 4, 2.6) + stroke([(63.5, 262), (55, 267), (46.5, 267.5)], ACCENT_LINE, 5) + stroke([(63.5, 262), (55, 267), (46.5, 267.5)], ACCENT, 3)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def tutu():
    """Layers of tulle, for those who dance."""
    skirt = skirt_defs(fade("q24n", (0, "{main+20}"), (1, "{main+60}")))
    for i, (low, wide) in enumerate(((386, 92), (366, 90), (342, 84))):
        cloth = Cloth([(262, 24.5), (276, 46), (300, wide * 0.78), (low, wide)], 16)
        skirt += shape(cloth.outline(7, 4.5), "url(#q24n)" if i != 1 else "url(#q24b)", LINE if i != 1 else ACCENT_LINE, 1.7, opacity=0.92)
        skirt += cloth.folds([(k + 0.5) / 7 * 2 - 1 for k in range(7)], FOLD if i != 1 else "{accent-28}", width=4, start=0.1)
        if i == 2:
            skirt += cloth.strewn([(0.62, 4), (0.86, 5)], 0.8)
    top = top_defs() + bodice([(0, 219), (9, 213), (22, 209.5), (33, 213), (38.5, 217, "c")]) + darts()
    top += both_sides(stroke([(30, 212), (25.5, 197), (23.5, 189)], LINE, 4.2) + stroke([(30, 212), (25.5, 197), (23.5, 189)], MAIN, 2.2))
    top += lace([(37, 216), (20, 211), (0, 219), (-20, 211), (-37, 216)], 6, holes=False) + at(0, 222, spot(0, 0, 0, 1.1))
    point = [(0, 262), (25.4, 258, "c"), (27, 267, "c"), (12, 274), (0, 288, "c")]
    top += shape(both(point), "url(#q19b)", ACCENT_LINE, 1.7) + bow(0, 266, 1.1, ACCENT)
    frill = [(35, 203), (47, 199), (60, 208), (63, 222, "c"), (56, 220), (52, 226, "c"), (46, 221), (41, 224, "c"), (36, 214)]
    sleeves = shape(frill, "url(#q26)", LINE, 1.8, opacity=0.94) + sliver([(42, 204), (50, 210), (55, 220)], FOLD, 3, opacity=0.6)
    return skirt, top, sleeve_defs() + both_sides(sleeves)


def riding():
    """A fitted jacket with tails over slim trousers."""
    skirt = skirt_defs(fade("q24t", (0, "{accent+10}"), (1, "{accent-16}")))
    tail = [(20, 262, "c"), (32, 290), (42, 330), (47, 384), (40, 428, "c"), (28, 400), (16, 330)]
    skirt += both_sides(shape(tail, "{main-30}", LINE, 1.9))
    leg = [(-0.5, 268, "c"), (25, 264, "c"), (32, 290), (38.3, 314), (38.5, 332), (37, 358), (34, 392), (31, 424), (29.8, 446), (29.8, 474), (28, 502), (24, 532), (20.6, 562, "c"),
           (5.8, 562, "c"), (3.4, 530), (1.8, 496), (1, 468), (1, 444), (1, 420), (0.8, 380), (0.4, 340)]
    skirt += both_sides(shape(leg, "url(#q24t)", ACCENT_LINE, 1.9) + sliver([(7, 350), (9, 420), (9, 540)], "{accent-28}", 5, opacity=0.55) +
                        sliver([(12, 446), (20, 450), (25, 445)], "{accent-28}", 2.6, opacity=0.7))
    skirt += sliver([(28, 320), (24, 380), (20, 440)], "{accent+40}", 4.5, opacity=0.5) + sliver([(-31, 320), (-28, 380), (-21, 440)], "{accent+40}", 4.5, opacity=0.5)
    skirt += both_sides(sliver([(6, 318), (16, 314), (28, 318)], "{accent-28}", 2.4, opacity=0.6))
    front = [(0, 262, "c"), (25, 261, "c"), (31, 280), (39, 304), (42, 322, "c"), (28, 326), (15, 314), (3, 285, "c")]
    skirt += both_sides(shape(front, "url(#q24)", LINE, 1.9) + stroke([(40, 318.5), (28, 322), (17, 311), (4, 284)], ACCENT, 1.8)) + spot(27, 302, 8, 0.9) + spot(-27, 302, -8, 0.9)
    top = top_defs() + bodice(HIGH[:]) + darts()
    top += shape([(-11, 184, "c"), (11, 184, "c"), (9, 212), (0, 232, "c"), (-9, 212)], TRIM, TRIM_LINE, 1.5)
    lapel = [(12, 183, "c"), (9.5, 206), (0.5, 233, "c"), (12, 226), (22, 212, "c"), (18, 206, "c"), (25, 201, "c"), (19, 188, "c")]
    top += both_sides(shape(lapel, "url(#q19b)", ACCENT_LINE, 1.7)) + stroke([(0.5, 233), (1, 264)], LINE, 1.5)
    frill = [(-6, 190, "c"), (6, 190, "c"), (9, 199), (5, 203), (8, 211), (0, 219, "c"), (-8, 211), (-5, 203), (-9, 199)]
    top += shape(frill, TRIM, TRIM_LINE, 1.5) + stroke([(-4, 202), (0, 204), (4, 202)], TRIM_LINE, 1, opacity=0.7) + at(0, 191, spot(0, 0, 0, 0.95))
    top += "".join(buttons((y,), x, "ffe08a", "b07a2c", 2.4) for y in (238, 250) for x in (-9, 9)) + spot(-25, 222, 0, 0.7)
    sleeve = along_arm(0, 7, 2.5)
    cuff = [(61.5, 302, "c"), (78, 297, "c"), (83.5, 319, "c"), (67.5, 325.5, "c")]
    sleeve += lace([(84, 317.5), (76, 323), (67.5, 325)], 5, holes=False) + shape(cuff, "url(#q26b)", ACCENT_LINE, 1.7) + buttons((310,), 78, "ffe08a", "b07a2c", 2)
    pad = [(31, 193, "c"), (43, 189.5), (53, 199), (54, 207, "c"), (42, 204), (33, 201, "c")]
    return skirt, top, sleeve_defs() + both_sides(sleeve + shape(pad, "url(#q26b)", ACCENT_LINE, 1.6))


def cloak():
    """A still, long dress under a cloak that shines."""
    cloth = Cloth([(262, 24.5), (284, 36), (320, 47), (420, 62), (520, 76), (606, 90)], 11)
    skirt = skirt_defs() + shape(cloth.outline(5, 3.5), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.35, 0, 0.35, 0.7), width=7)
    skirt += cloth.strewn([(0.3, 1), (0.46, 2), (0.62, 3), (0.76, 4), (0.9, 5)], 1.05) + cloth.lace(1.0, 9, 5, 3.5)
    neck = [(0, 213), (12, 206), (20, 197), (24, 188.5, "c"), (36, 192.8), (42.5, 200), (40.5, 208, "c")]
    top = top_defs() + bodice(neck) + darts()
    point = [(0, 259), (25.6, 256.5, "c"), (26.5, 266, "c"), (10, 274), (0, 292, "c")]
    top += shape(both(point), "url(#q19b)", ACCENT_LINE, 1.7) + at(0, 268, spot(0, 0, 0, 1.1)) + stroke([(20, 198), (12, 207), (0, 214), (-12, 207), (-20, 198)], ACCENT_LINE, 5)
    top += stroke([(20, 198), (12, 207), (0, 214), (-12, 207), (-20, 198)], ACCENT, 3)
    side = [(22, 187, "c"), (36, 190), (50, 199), (62, 226), (74, 268), (90, 330), (106, 420), (120, 520), (128, 588, "c"), (112, 594), (98, 588), (84, 594, "c"), (84, 500), (80, 420),
            (72, 350), (56, 292), (46, 250), (36, 216)]
    wrap = shape(side, "url(#q26b)", ACCENT_LINE, 2)
    for a, b, c, d in (((40, 202), (62, 270), (88, 400), (98, 584)), ((46, 204), (70, 270), (98, 400), (113, 586))):
        wrap += sliver([a, b, c, d], "{accent-28}", 7, opacity=0.55) + sliver([(a[0] + 6, a[1] + 6), (b[0] + 6, b[1]), (c[0] + 7, c[1]), (d[0] + 6, d[1] - 30)], "{accent+45}", 4, opacity=0.45)
    edge = [(24, 189), (37, 217), (47, 250), (57, 292), (73, 350), (81, 420), (85, 500), (85, 592)]
    wrap += stroke(edge, TRIM_LINE, 6) + stroke(edge, TRIM, 3.8)
    wrap += "".join(spot(x, y, 10, size) for x, y, size in ((72, 300, 0.8), (92, 380, 0.9), (94, 452, 1), (106, 520, 1), (100, 566, 0.9)))
    clasp = stroke([(-23, 190), (0, 203), (23, 190)], ACCENT_LINE, 4.4) + stroke([(-23, 190), (0, 203), (23, 190)], "ffe08a", 2.4)
    sleeve = along_arm(0, 7, 1.8)
    return skirt, top, sleeve_defs() + both_sides(sleeve + wrap) + clasp


def plain():
    """What she wears when she wears no other: a blouse and a skirt with braces."""
    cloth = Cloth([(260, 25), (280, 37), (330, 52), (392, 66)], 10)
    skirt = skirt_defs() + shape(cloth.outline(4, 3), "url(#q24)", LINE, 2) + cloth.folds((-0.7, -0.25, 0.25, 0.7)) + cloth.band(0.86, 0.9, TRIM, None, 4, 3)
    skirt += cloth.strewn([(0.6, 3)], 0.9)
    top = top_defs() + bodice(HIGH[:1] + HIGH[1:], TRIM, TRIM_LINE) + both_sides(sliver([(31, 222), (27, 242), (22, 258)], "{trim-22}", 5, opacity=0.8))
    top += buttons((206, 218, 230, 242), 0, "{trim-8}")
    brace = [(21, 188), (18, 220), (15, 262)]
    top += both_sides(stroke(brace, LINE, 8) + stroke(brace, MAIN, 5)) + both_sides(circle(15.4, 257, 2.6, TRIM, TRIM_LINE, 1.2))
    top += shape(both([(0, 262), (25.6, 259.5, "c"), (26.2, 269.5, "c"), (0, 273)]), "url(#q19)", LINE, 1.8)
    collar = [(12, 182, "c"), (5, 189), (0, 193, "c"), (3, 203), (14, 203), (23, 196), (24, 187.5, "c")]
    top += both_sides(shape(collar, TRIM, TRIM_LINE, 1.7)) + bow(0, 195, 0.72, ACCENT)
    sleeves = puff(fill="url(#q26t)", line=TRIM_LINE).replace(FOLD, "{trim-22}")
    return skirt, top, sleeve_defs() + both_sides(sleeves)


# How a cut is drawn, what a garment of it is called, and how she moves in it: short, long or slim.
CUTS = {
    "flared": (flared, "蓬蓬裙 / Flared Dress", "short"),
    "gown": (gown, "礼服裙 / Ball Gown", "long"),
    "mermaid": (mermaid, "鱼尾裙 / Mermaid Dress", "slim"),
    "hanfu": (hanfu, "汉服 / Hanfu", "long"),
    "sailor": (sailor, "水手裙 / Sailor Dress", "short"),
    "coat": (coat, "毛绒外套 / Winter Coat", "short"),
    "qipao": (qipao, "旗袍 / Qipao", "slim"),
    "petals": (petals, "花瓣裙 / Petal Dress", "short"),
    "tiers": (tiers, "蛋糕裙 / Tiered Dress", "long"),
    "tutu": (tutu, "纱裙 / Tutu", "short"),
    "riding": (riding, "燕尾服 / Tailcoat", "slim"),
    "cloak": (cloak, "披风长裙 / Caped Gown", "long")}
