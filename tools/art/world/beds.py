"""Draws the gardens' beds, and what happens on them."""
import things as t
from ink import *


def bed(soil, edge):
    shadow = "M40 20L180 20C200 20 214 40 216 62C218 88 204 104 182 104L38 104C16 104 2 88 4 62C6 40 20 20 40 20Z"
    rim = "M42 8L178 8C198 8 210 28 212 52C214 78 202 94 180 94L40 94C18 94 6 78 8 52C10 28 22 8 42 8Z"
    inside = "M46 16L174 16C190 16 201 32 203 52C204 72 196 82 178 82L42 82C24 82 16 72 17 52C19 32 30 16 46 16Z"
    return [path(shadow, "5d372b.2"), path(rim, edge[1], edge[3], 3.5), path(inside, soil, "8a5636", 2.5)]


def furrows():
    row = lambda i, x, y: f"M{x - i * 4} {y + i * 17}Q110 {y - 6 + i * 17} {220 - x + i * 4} {y + i * 17}"
    return [
        [path(row(i, 36, 32), None, "7a4b3a.45", 6) for i in range(3)],
        [path(row(i, 40, 28), None, "d9a47a.6", 3) for i in range(3)],
    ]


def locked():
    """Weeds around a sign with a lock."""
    return [
        [put(t.weed(), x, y, s) for x, y, s in ((44, 50, 0.6), (178, 56, 0.55), (72, 68, 0.4), (150, 40, 0.4))],
        put(
            [
                box(-5, -8, 10, 42, 3, WOOD[1], WOOD[3], 3),
                box(-32, -44, 64, 42, 8, f"{WOOD[0]}>{WOOD[1]}", WOOD[3], 3.5),
                put(t.lock(), 0, -23, 0.34),
            ],
            110,
            58,
        ),
    ]


def wilted():
    """A flower that gave no garment."""
    return [
        put(t.leaf(44, ASH), -6, 40, turn=-70),
        put(t.leaf(40, ASH), 6, 40, turn=70),
        path("M0 44C-2 10 6 -10 20 -22", None, ASH[3], 6),
        put(t.blossom(30, ASH, ASH), 26, -20, turn=30),
        path("M18 -22L22 -18M30 -22L34 -18M20 -10C24 -14 30 -14 34 -10", None, COCOA[2], 2.5),
        put(path("M0 -8C-7 2 -5 8 0 8C5 8 7 2 0 -8Z", SKY[1], SKY[3], 2), 40, 2),
    ]


def draw():
    land = lambda name, w, h, *items: save(f"pic/land/{name}.png", w, h, items)
    land("landItemBg_1", 220, 110, bed("cfc49a>b3a87c", ("d9d9a8", "b9c283", "98a566", "74824a")), locked())
    land("landItemBg_2", 220, 110, bed("b87d55>96603f", LEAF), furrows())
    chosen = "M46 7L190 7C212 7 226 34 229 61C231 96 216 118 192 118L44 118C20 118 5 96 7 61C10 34 24 7 46 7Z"
    land("select", 236, 126, path(chosen, "fff3a8.35", HONEY[1], 7), path(chosen, None, "ffffff", 2.5))
    land("weeds", 150, 70, [put(t.weed(), x, y, s) for x, y, s in ((30, 42, 0.75), (118, 44, 0.7), (74, 50, 0.6))])
    land("callFailIcon", 150, 150, put(wilted(), 70, 78, 1.3))
    # What the plots' small animations are made of.
    drop = "M10 2C3 13 2 17 2 19C2 24 6 26 10 26C14 26 18 24 18 19C18 17 17 13 10 2Z"
    clod = "M5 20C1 14 4 6 12 5C16 1 25 2 28 8C33 12 31 20 27 22C20 25 10 25 5 20Z"
    land("can", 120, 100, put(t.watering(), 64, 44, 1.15))
    land("drop", 20, 28, path(drop, f"{SKY[0]}>{SKY[2]}", SKY[3], 2))
    land("clod", 34, 26, path(clod, "b87d55>8a5433", "6b4028", 2.5))
