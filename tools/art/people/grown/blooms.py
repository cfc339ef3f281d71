"""Blooms that only one seed has, as its suit wears them: 84 units across, for the stems of world/flowers.py."""
from clothes import ACCENT_LINE, LINE
from fashion import blooms, dreams, faraway, treasures
from fashion.blooms import leaf_of
from fashion.wonders import glint
from motifs import around, star
from pen import *


def jasmine():
    """A spray: small stars, and buds that are pink before they open."""
    bud = stroke([(0, 0), (0, -24)], "7c9a4c", 2.6) + shape(
        moved(leaf_of(-20, 5.4, "point"), 0, -22), "ffe3ea", "d98aa0", 1.6
    )
    flower = around(5, shape(leaf_of(-23, 9.4, "point"), "{a}", "{a-34}", 1.8)) + circle(
        0, 0, 4, "f7dc6a", "b9923c", 1.4
    )
    out = "".join(at(0, 2, bud, turn) for turn in (-62, -22, 26, 64))
    return out + "".join(at(x, y, flower, turn) for x, y, turn in ((-19, 14, -20), (21, 16, 14), (1, -15, 0)))


def starflower():
    return dreams.starbloom(0, 0, 43)


def crystalrose():
    """Cut, not grown, among splinters of blue glass."""
    shards = [moved(both([(0, -47, "c"), (6, -34, "c"), (5, 0)]), 0, 0, turn) for turn in range(-160, 200, 40)]
    return many(shards, "{accent+40}", ACCENT_LINE, 1.6) + treasures.crystal_rose(0, 0, 36, 8)


def goldlily():
    """Six leaves of gold that bend back, freckled."""
    out = fade("lily", "{main-6}", "{main+40}", "{main+6}")
    for turn in (60, 180, 300, 0, 120, 240):
        wide = 10 if turn % 120 else 12
        out += at(
            0,
            0,
            shape(leaf_of(-45, wide, "point"), "url(#lily)", "{accent-42}", 2)
            + sliver([(0, -8), (0, -22), (0, -38)], "{accent}", 2.6)
            + raw("M4 -18h.1M-4 -22h.1M4 -27h.1", None, "{accent-40}", 2.6),
            turn,
        )
    return out + around(6, stroke([(0, 0), (0, -15)], "b8c85a", 2) + ellipse(0, -16, 4, 2.2, "c9582c", "8a3a1c", 1), 30)


def iceorchid():
    """A moth orchid from which icicles hang."""
    ice = [
        [(x - 4, y, "c"), (x + 4, y, "c"), (x, y + long, "c")]
        for x, y, long in ((-33, 2, 24), (-22, 6, 34), (-10, 16, 28), (10, 16, 28), (22, 6, 34), (33, 2, 24))
    ]
    return many(ice, "e4f6ff", "7fa8d8", 1.6) + at(0, -3, treasures.orchid(0, 0, 38, 0, "{trim}", ACCENT_LINE))


def rainbowtulip():
    """No two petals of one color."""
    out = ""
    for tone, x, turn, length, wide in (
        (0, -9, -27, 60, 12),
        (5, 9, 27, 60, 12),
        (4, 5, 11, 68, 13),
        (1, -5, -11, 68, 13),
        (3, 6, 20, 56, 12),
        (2, -3, -4, 62, 14),
    ):
        out += at(
            x,
            31,
            shape(leaf_of(-length, wide, "point"), dreams.RAINBOW[tone], dreams.RAINBOW_LINE[tone], 2)
            + sliver(
                [(-wide * 0.4, -length * 0.3), (-wide * 0.5, -length * 0.55), (-2, -length * 0.8)],
                "ffffff",
                3.6,
                opacity=0.7,
            ),
            turn,
        )
    return out


def cloudpeony():
    """It rests on a cloud."""
    low = ((-33, 20, 13), (33, 20, 13), (-18, 28, 15), (18, 28, 15), (0, 32, 14))
    front = ((-30, 28, 9), (-14, 34, 10), (4, 36, 10), (20, 33, 10), (33, 27, 8))
    return (
        dreams.puffs(low, "ffffff", "8fb0d4", 2)
        + dreams.peony(0, -6, 36, 10)
        + dreams.puffs(front, "ffffff", "8fb0d4", 1.8)
    )


def dawniris():
    """The sun rises behind it."""
    return shape(star(46, 30, 12), "ffe08a", "d9923c", 1.8) + circle(0, 0, 27, "fff3c0") + dreams.iris(0, -2, 40)


def dreampoppy():
    """It nods off, and the stars come out."""
    stars = "".join(
        glint(x, y, r, "fff0a8", line="b98e46", width=1.2) for x, y, r in ((-37, -36, 11), (37, -37, 12), (38, 36, 9))
    )
    return blooms.DEFS + at(0, 0, blooms.poppy(), 0, 1.36) + stars


def fairybell():
    """A lost bell, with wings."""
    wing = shape([(0, 0, "c"), (16, -22), (38, -26), (42, -8), (26, 4), (10, 6)], "f0fbff", "8fb4c8", 1.8, opacity=0.9)
    cap = [(-13, -28, "c"), (-8, -38), (0, -42), (8, -38), (13, -28, "c"), (5, -31), (0, -24, "c"), (-5, -31)]
    return (
        at(0, -10, both_sides(wing + stroke([(8, -4), (22, -12), (34, -16)], "8fb4c8", 1.2)))
        + circle(0, 36, 5, "ffd873", "b98435", 1.8)
        + at(0, -34, faraway.bellflower(64, 34, "{main}", LINE, 2.2))
        + sliver([(-10, -22), (-15, -4), (-20, 12)], "{main+60}", 6)
        + shape(cap, "9bd06a", "4f7f3e", 1.8)
    )


def provencerose():
    """A rose that met a lavender."""
    sprigs = ((-52, 48), (52, 48), (-28, 54), (28, 54), (0, 56))
    return "".join(faraway.lavender(0, 10, high, turn) for turn, high in sprigs) + faraway.big_rose(
        0, 12, 32, 0, "main"
    )


def dreamdaisy():
    """Asleep."""
    return (
        dreams.daisy_bloom(0, 0, 43, 13, 0.46)
        + raw("M-14 -3C-12 3 -6 3 -4 -3M4 -3C6 3 12 3 14 -3M-3 7C-1 9 1 9 3 7", None, "8a5a2c", 2.2)
        + both_sides(ellipse(12, 5, 3.4, 2, "ff9a7a", opacity=0.7))
    )


def surprise():
    """Every petal from another flower, and a parcel in the middle."""
    out = "".join(
        at(0, 0, shape(leaf_of(-43, 17, tip), tone, line, 2), 72 * i)
        for i, (tip, tone, line) in enumerate(
            (
                ("round", "ff9fb5", "b84a68"),
                ("heart", "ffd76a", "b9741c"),
                ("broad", "9bd88a", "4a8536"),
                ("notch", "8fcdf2", "3479a8"),
                ("clover", "c3a6f0", "6c4fa3"),
            )
        )
    )
    parcel = raw("M-14 -12L14 -12L14 14L-14 14z", "fffaf0", "b84a68", 2) + raw(
        "M0 -12L0 14M-14 1L14 1", None, "f0607e", 5
    )
    bow = both_sides(shape([(0, -12, "c"), (6, -23), (15, -20), (12, -13)], "f0607e", "b84a68", 1.8))
    return out + parcel + bow + circle(0, -13, 3.4, "ff8fa6", "b84a68", 1.5)


BLOOMS = {
    draw.__name__: draw
    for draw in (
        jasmine,
        starflower,
        crystalrose,
        goldlily,
        iceorchid,
        rainbowtulip,
        cloudpeony,
        dawniris,
        dreampoppy,
        surprise,
        fairybell,
        provencerose,
        dreamdaisy,
    )
}
