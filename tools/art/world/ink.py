"""Words to draw with: shapes, colours and letters that end up as small SVG files.

A colour is "rrggbb", or a template's "{word}", with ".5" behind it for its opacity. "a>b" runs from top to bottom, "a*b" from an
upper left light outwards. What is written here is what nanosvg draws: no text, clips, masks or filters.
"""
import math
import re
from pathlib import Path

from letters import SANS, SCRIPT, SERIF, glyph
from paper import *

MATERIALS = {"green": LEAF, "pink": ROSE, "yellow": HONEY, "blue": SKY, "purple": LILAC, "grey": ASH}


def num(v):
    return ("%.2f" % v).rstrip("0").rstrip(".") if isinstance(v, float) else str(v)


def ended(d):
    """Closed outlines that end where they began stop a hair before: nanosvg cuts a closing line of no length into a thousand
    pieces, which costs more than all the rest."""

    def stop(match):
        start, inside = match[1], match[2]
        if not re.search(rf"[A-Z][^A-Za-z]*(?<=[A-Z ]){re.escape(start)}$", inside):
            return match[0]
        x, y = start.split()
        return f"M{start}{inside[:-len(y)]}{num(float(y) - 0.06)}Z"

    return re.sub(r"M(-?[\d.]+ -?[\d.]+)([^MZ]*)Z", stop, d)


def rounded(x, y, width, height, rx, ry):
    """A box with round corners, or without sides a circle, as a path: nanosvg's own ones close with a line of no length."""
    right, low, kx, ky = x + width, y + height, rx * 0.4477, ry * 0.4477
    corners = (
        (right, (low - ry)),
        (right, (low - ky), (right - kx), low, (right - rx), low),
        ((x + rx), low),
        ((x + kx), low, x, (low - ky), x, (low - ry)),
        (x, (y + ry)),
        (x, (y + ky), (x + kx), y, (x + rx), y),
        ((right - rx), y),
        ((right - kx), y, right, (y + ky), right, (y + ry)),
    )
    d, last = "", corners[-1][-2:]
    for corner in (last, *corners):
        if not d or math.dist(corner[-2:], last) > 0.05:
            d += ("M" if not d else "L" if len(corner) == 2 else "C") + " ".join(num(float(v)) for v in corner)
        last = corner[-2:]
    return ended(d + "Z")


class Shape:
    """One drawn thing; `fill` and `line` are colours as above, `w` the line's width."""

    def __init__(self, tag, geometry, fill=None, line=None, w=3):
        self.tag, self.geometry, self.fill, self.line, self.w = tag, geometry, fill, line, w

    def write(self, sheet):
        tag, geometry = self.tag, self.geometry
        if tag in ("circle", "ellipse"):
            rx, ry = (geometry["r"],) * 2 if tag == "circle" else (geometry["rx"], geometry["ry"])
            tag, geometry = "path", {"d": rounded(geometry["cx"] - rx, geometry["cy"] - ry, 2 * rx, 2 * ry, rx, ry)}
        elif tag == "rect" and min(geometry["rx"], geometry["ry"]) > 0:
            geometry = dict(
                geometry, rx=min(geometry["rx"], geometry["width"] / 2), ry=min(geometry["ry"], geometry["height"] / 2)
            )
            tag, geometry = "path", {"d": rounded(**geometry)}
        words = [f'{k}="{num(v)}"' for k, v in geometry.items()]
        words.append(sheet.paint("fill", self.fill))
        if self.line:
            words.append(sheet.paint("stroke", self.line) + f' stroke-width="{num(self.w)}"')
            if self.tag != "path":
                words.append('stroke-linejoin="miter"')  # round joins on a curve cost nanosvg half its time
        return f"<{tag} {' '.join(words)}/>"

    def silhouette(self, colour, grow):
        """This shape in one colour, `grow` larger on every side."""
        own = self.w if self.line else 0
        more = grow + own / 2
        if self.fill and self.tag != "path":
            change = {"r": more, "rx": more, "ry": more, "x": -more, "y": -more, "width": 2 * more, "height": 2 * more}
            return Shape(self.tag, {k: v + change.get(k, 0) for k, v in self.geometry.items()}, colour)
        return Shape(self.tag, self.geometry, colour if self.fill else None, colour, own + 2 * grow)


class Raw:
    """SVG as it stands, such as a template's include; it has no silhouette."""

    def __init__(self, text):
        self.text = text

    def write(self, sheet):
        return self.text

    def silhouette(self, colour, grow):
        return Raw("")


class Group:
    def __init__(self, items, transform="", opacity=1):
        self.items, self.transform, self.opacity = flat(items), transform, opacity

    def write(self, sheet):
        words = f' transform="{self.transform}"' if self.transform else ""
        words += f' opacity="{num(self.opacity)}"' if self.opacity != 1 else ""
        return f"<g{words}>" + "".join(i.write(sheet) for i in self.items) + "</g>"

    def silhouette(self, colour, grow):
        scale = re.search(r"scale\(([-\d.]+)", self.transform)
        return Group(
            [i.silhouette(colour, grow / abs(float(scale[1])) if scale else grow) for i in self.items], self.transform
        )


def flat(items):
    if isinstance(items, (Shape, Group, Raw)):
        return [items]
    return [one for item in items if item for one in flat(item)]


def path(d, fill=None, line=None, w=3):
    return Shape("path", {"d": ended(d)}, fill, line, w)


def circle(x, y, r, fill=None, line=None, w=3):
    return Shape("circle", {"cx": x, "cy": y, "r": r}, fill, line, w)


def oval(x, y, rx, ry, fill=None, line=None, w=3):
    return Shape("ellipse", {"cx": x, "cy": y, "rx": rx, "ry": ry}, fill, line, w)


def box(x, y, w, h, r=0, fill=None, line=None, width=3):
    return Shape("rect", {"x": x, "y": y, "width": w, "height": h, "rx": r, "ry": r}, fill, line, width)


def put(items, x=0, y=0, scale=1, turn=0, flip=False, opacity=1):
    """Moves, turns (degrees clockwise) and scales a drawing about its origin."""
    words = f"translate({num(float(x))} {num(float(y))})" if x or y else ""
    words += f" rotate({num(float(turn))})" if turn else ""
    if flip:
        words += f" scale({num(-float(scale))} {num(float(scale))})"
    elif scale != 1:
        words += f" scale({num(float(scale))})"
    return Group(items, words.strip(), opacity)


def outlined(items, line, w=3):
    """One line around the whole of a drawing, none between its parts."""
    return [i.silhouette(line, w) for i in flat(items)] + flat(items)


def edges(items):
    """The shapes that make a drawing's outer edge: those with a line, without the fine lines inside."""
    out = []
    for item in flat(items):
        if isinstance(item, Group):
            out.append(Group(edges(item.items), item.transform))
        elif isinstance(item, Shape) and item.line and "." not in item.line and (item.fill or item.w > 3):
            out.append(item)
    return out


def sticker(items, rim=5):
    """The white rim with its thin edge that lifts a thing from any background."""
    items, around_it = flat(items), edges(items)
    return (
        [put([i.silhouette("cf9f78", rim) for i in around_it], 0, 3)]
        + [i.silhouette("ffffff", rim) for i in around_it]
        + items
    )


def poly(points, soft=0, fill=None, line=None, w=3):
    """A polygon whose corners are rounded by `soft`."""
    d = []
    for i, (x, y) in enumerate(points):
        cut = []
        for px, py in (points[i - 1], points[(i + 1) % len(points)]):
            far = math.hypot(px - x, py - y) or 1
            part = min(soft / far, 0.5)
            cut.append((x + (px - x) * part, y + (py - y) * part))
        (ax, ay), (bx, by) = cut
        begins = f"{'L' if d else 'M'}{ax:.1f} {ay:.1f}"
        if d and d[-1].endswith(begins.replace("L", " ")):
            begins = ""  # where two corners touch there is no line between them: it would cost as much as the whole
        d.append(f"{begins}Q{x:.1f} {y:.1f} {bx:.1f} {by:.1f}")
    return path("".join(d) + "Z", fill, line, w)


def around(n, r, start=-90):
    return [
        (r * math.cos(math.radians(start + 360 * i / n)), r * math.sin(math.radians(start + 360 * i / n)))
        for i in range(n)
    ]


def star_points(n, outer, inner):
    return [p for pair in zip(around(n, outer), around(n, inner, -90 + 180 / n)) for p in pair]


class Sheet:
    """Gathers the gradients of one file. (nanosvg reads a gradient's places rightly only as percents.)"""

    def __init__(self, prefix="g"):
        self.gradients, self.prefix = {}, prefix

    @staticmethod
    def split(colour):
        end = colour.index("}") + 1 if colour.startswith("{") else 6
        return colour[:end], colour[end:] and "0" + colour[end:]

    def paint(self, what, colour):
        if not colour:
            return f'{what}="none"'
        if ">" in colour or "*" in colour:
            name = self.gradients.setdefault(colour, f"{self.prefix}{len(self.gradients)}")
            return f'{what}="url(#{name})"'
        tone, alpha = self.split(colour)
        return f'{what}="#{tone}"' + (f' {what}-opacity="{alpha}"' if alpha else "")

    def definitions(self):
        out = []
        for colour, name in self.gradients.items():
            tones = re.split("[>*]", colour)
            stops = "".join(
                f'<stop offset="{num(i / (len(tones) - 1))}" stop-color="#{tone}"'
                + (f' stop-opacity="{alpha}"' if alpha else "")
                + "/>"
                for i, (tone, alpha) in enumerate(map(self.split, tones))
            )
            if ">" in colour:
                out.append(f'<linearGradient id="{name}" x1="0%" y1="0%" x2="0%" y2="100%">{stops}</linearGradient>')
            else:
                spot = 'cx="50%" cy="50%" r="50%"' if "." in tones[-1] else 'cx="36%" cy="30%" r="75%"'
                out.append(f'<radialGradient id="{name}" {spot}>{stops}</radialGradient>')
        return f"<defs>{''.join(out)}</defs>" if out else ""


def svg(w, h, items, view=None, prefix="g"):
    sheet = Sheet(prefix)
    inside = "\n".join(i.write(sheet) for i in flat(items))
    x, y, vw, vh = view or (0, 0, w, h)
    return (
        f'<svg xmlns="http://www.w3.org/2000/svg" width="{num(w)}" height="{num(h)}" viewBox="{num(x)} {num(y)} {num(vw)} {num(vh)}">\n'
        f'{sheet.definitions()}<g stroke-linejoin="round" stroke-linecap="round">\n{inside}\n</g></svg>\n'
    )


def save(name, w, h, items, view=None):
    """`name` is the picture as the game asks for it, below res/."""
    write(f"res/{name}.svg", svg(w, h, items, view))


def template(name, w, h, items, view=None):
    """`name` is below res/art/; its gradients carry its own name, so that templates can include each other."""
    write(f"res/art/{name}.svg", svg(w, h, items, view, Path(name).stem + "_"))


# ---------------------------------------------------------------- letters


def width(text, size, font=SANS, gap=0):
    return math.fsum(glyph(c, font)[1] * size / 1000 + gap for c in text) - gap


def letters(text, size, x, y, fill, line=None, w=3, font=SANS, gap=0):
    """A line of text about x, standing on y. The line lies behind the letters, so that they stay as thin as drawn."""
    x -= width(text, size, font, gap) / 2
    d = []
    for character in text:
        commands, advance = glyph(character, font)
        for letter, points in commands:
            d.append(
                ("Z" if letter == "M" and d and d[-1] != "Z" else "")
                + letter
                + " ".join(f"{x + px * size / 1000:.1f} {y + py * size / 1000:.1f}" for px, py in points)
            )
        x += advance * size / 1000 + gap
    d = "".join(d) + "Z"
    return [path(d, line, line, 2 * w) if line else None, path(d, fill)]
