"""Blooms that only one seed has, most of them as its suit wears them: 84 units across, for the habits beside this."""
from clothes import ACCENT_LINE
from fashion import blooms, dreams, faraway, treasures
from fashion.blooms import leaf_of
from fashion.wonders import glint, petal_ring
from motifs import around, star
from pen import *


def fourleaf():
    """A clover without its stalk."""
    return blooms.DEFS + at(0, 0, around(4, blooms.clover_leaf(), 45), 0, 1.3)


def gardenia():
    return blooms.DEFS + at(0, 0, blooms.gardenia(leaves=False), 0, 1.16)


def camellia():
    return blooms.DEFS + at(0, 0, blooms.camellia(leaves=False), 0, 1.36)


def peony():
    return blooms.DEFS + at(0, -4, blooms.peony(), 0, 1.16)


def hyacinth():
    """A thick spike of small stars."""

    def small_star(x, y, r, turn):
        petal = ((0, 0.5, "c"), (0.25, 0.86), (0.5, 1), (0.75, 0.86))
        return at(x, y, petal_ring(petal, r, 6, turn, "{a+22}", "{a-42}", 1.5) + circle(0, 0, r * 0.24, "{a+66}"))

    rows = trace("0 1 9, 11 2 10, 23 3 11, 36 2 12, 49 3 12, 62 2 12, 74 3 10")
    core = shape(both(trace("0 -42, 10 -30, 17 -6, 17 24, 0 38")), "{a-20}", "{a-45}", 2)
    return core + "".join(
        small_star((i - (count - 1) / 2) * 1.45 * r, y - 40, r, 19 * i + y)
        for y, count, r in rows
        for i in range(count)
    )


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
    """A moth orchid with a rim of icicles."""
    ice = [
        [
            (x - 5, y - 12, "c"),
            (x + 5, y - 12, "c"),
            (x + 3, y + long * 0.4),
            (x, y + long, "c"),
            (x - 3, y + long * 0.4),
        ]
        for x, y, long in ((-32, 0, 16), (-22, 8, 22), (-11, 24, 17), (11, 24, 17), (22, 8, 22), (32, 0, 16))
    ]
    return many(ice, "c4e8fa", "6a9ad0", 1.7) + at(0, -3, treasures.orchid(0, 0, 38, 0, "{trim}", ACCENT_LINE))


def rainbowtulip():
    """No two petals of one color."""
    out = ellipse(0, 31, 9, 7, dreams.RAINBOW[3], dreams.RAINBOW_LINE[3])
    for tone, x, turn, length, wide in trace(
        "0 -6 -29 66 13, 5 6 29 66 13, 4 4 12 74 14, 1 -4 -12 74 14, 3 4 18 62 14, 2 -2 -5 68 16"
    ):
        out += at(
            x,
            36,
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
    cloud = trace("-32 32 9, -15 27 14, 9 29 13, 30 32 9, -22 34 7, 20 35 7, 0 34 7")
    return (
        blooms.DEFS
        + at(0, -13, blooms.peony(), 0, 1.06)
        + dreams.puffs(cloud, "ffffff", "8fb0d4", 2)
        + sliver([(-32, 32), (-14, 36), (8, 39), (33, 33)], "cfe2f6", 6)
        + lines([[(-23, 24), (-18, 18), (-10, 19)], [(4, 26), (9, 20), (17, 23)]], "b4cdea", 2)
    )


def dawniris():
    """The sun rises behind it."""
    return shape(star(46, 30, 12), "ffe08a", "d9923c", 1.8) + circle(0, 0, 27, "fff3c0") + dreams.iris(0, -2, 40)


def dreampoppy():
    """It nods off, and the stars come out."""
    stars = "".join(
        glint(x, y, r, "fff0a8", line="b98e46", width=1.2) for x, y, r in ((-35, -35, 9), (35, -35, 10), (36, 35, 8))
    )
    return blooms.DEFS + at(0, 0, blooms.poppy(), 0, 1.36) + stars


def fairybell():
    """A lost bell, with wings."""
    wing = shape(trace("0 0c, 16 -22, 38 -26, 42 -8, 26 4, 10 6"), "f0fbff", "8fb4c8", 1.8, opacity=0.9)
    cap = trace("-13 -28c, -8 -38, 0 -42, 8 -38, 13 -28c, 5 -31, 0 -24c, -5 -31")
    bell = (
        at(0, -10, both_sides(wing + stroke([(8, -4), (22, -12), (34, -16)], "8fb4c8", 1.2)))
        + circle(0, 36, 5, "ffd873", "b98435", 1.8)
        + at(0, -34, faraway.bellflower(64, 34, "{main}", 2.2))
        + sliver([(-10, -22), (-15, -4), (-20, 12)], "{main+60}", 6)
        + shape(cap, "9bd06a", "4f7f3e", 1.8)
    )
    hook = trace("0 -19, 0 -32, 9.6 -39.6, 20.4 -36, 24 -24")  # a snowdrop's
    return cord(hook, "8fc766", "4f7f3e", 3.4, 2.6) + at(0, 13.5, bell, 0, 0.84)


def oldrose():
    return faraway.big_rose(0, 0, 42, "main")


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
        fourleaf,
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
        oldrose,
        gardenia,
        camellia,
        peony,
        hyacinth,
        dreamdaisy,
    )
}
