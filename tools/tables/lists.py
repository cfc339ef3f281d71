"""Reads the lists beside this file. Whoever makes a slip in one is told its line, and what may stand there.

A list is a text with one row a line, cells between " | ". Its first line names the columns: "NAME:i" holds whole
numbers, "NAME:d" days, "NAME±" a pair "中文 / English" that becomes NAME_cn and NAME_en, anything else a text.
"""
import functools
import re
import sys
from pathlib import Path

HERE = Path(__file__).parent
GAME = HERE.parent.parent / "Classes/data"
FORMS = {
    ":i": (r"-?\d+", "a whole number"),
    ":d": (r"\[20\d\d,(1[012]|[1-9]),(3[01]|[12]\d|[1-9])\]", "a day like [2021,12,24]"),
    "±": (r"-|((?! / ).)+ / ((?! / )[^一-鿿])+", "a pair 中文 / English"),
    "": (".+", "a text"),
}
# A column of this name leads to a row of that list, and so does what a reward calls so.
LEADS = {"flower": "flowers.txt", "seed": "flowers.txt", "suit": "suits.txt", "item": "rows/purchaseItem.txt"}


def wrong(place, what):
    sys.exit(f"{place}: {what}")


def known(rows, key, place, what):
    """The row of this key. Whoever names another is told which there are."""
    if key not in rows:
        there = f"{min(rows)} to {max(rows)}" if isinstance(key, int) else ", ".join(rows)
        wrong(place, f"there is no {what} {key}: there are {there}")
    return rows[key]


class Row(dict):
    """The cells of a line, by column."""

    def __init__(self, place):
        self.place = place

    def __missing__(self, column):
        wrong(self.place, f"its list has no column {column}")


@functools.cache
def by_number(name):
    return {next(iter(row.values())): row for row in read(name)}


def read(name):
    rows, head, seen = [], None, {}
    for number, line in enumerate((HERE / name).read_text(encoding="utf-8-sig").splitlines(), 1):
        if not line.strip() or line.startswith("#"):
            continue
        cells = [cell.strip() for cell in line.split(" | ")]
        if head is None:
            head = cells
            continue
        row = Row(f"{name}, line {number}")
        if len(cells) != len(head):
            wrong(row.place, f"{len(cells)} cells in place of {len(head)}: {' | '.join(head)}")
        for column, cell in zip(head, cells):
            row.update(value(column, cell, row.place))
        # No two rows have the same number, nor the same name where it stands right behind.
        for cell in [*row.values()][: 3 if head[1] == "name±" else 1]:
            if cell in seen:
                wrong(row.place, f"{cell} stands in line {seen[cell]}, too")
            seen[cell] = number
        if "rewardPra" in row:
            rewards(row)
        rows.append(row)
    return rows


def value(column, cell, place):
    name, form = re.fullmatch(r"(.*?)(:i|:d|±|)", column).groups()
    pattern, what = FORMS[form]
    if not re.fullmatch(pattern, cell):
        wrong(place, f"{name} is {what}, not {cell or 'empty'}")
    if form == "±":
        return pair(name, *(cell.split(" / ") if cell != "-" else "--"))
    if form == ":i":
        cell = int(cell)
        if name in LEADS:
            known(by_number(LEADS[name]), cell, place, name)
    return {name: cell}


def pair(column, cn, en, ends=("_cn", "_en")):
    return {column + ends[0]: cn.replace("␣", " "), column + ends[1]: en.replace("␣", " ")}


@functools.cache
def kinds():
    """What each kind of reward takes, as "first seed, last seed, count"."""
    header = (GAME / "RewardData.h").read_text(encoding="utf-8")
    return {int(kind): takes for kind, takes in re.findall(r"(?<!UNUSED) = (\d+), +// \[(.*?)\]", header)}


def rewards(row):
    """rewardPra holds what each kind in rewardType takes."""
    types, lists = str(row["rewardType"]), row["rewardPra"]
    if types == lists == "-":
        return
    if not re.fullmatch(r"\d+|\[\d+(,\d+)*\]", types):
        wrong(row.place, f"rewardType is a list like [1,5], not {types}")
    takes = re.sub(r"\d+", lambda kind: f"[{known(kinds(), int(kind[0]), row.place, 'reward')}]", types)
    form = re.sub(r"[\w ]+", r"(\\d+)", re.sub(r"([][])", r"\\\1", takes.replace(", ", ",")))
    for some in lists.replace("gems", "1").split(" / "):
        found = re.fullmatch(form, some) or wrong(row.place, f"rewardPra is {takes}, not {some}")
        for what, number in zip(re.findall(r"(\w+)[],]", takes), map(int, found.groups())):
            if what == "garment":
                what, number = "suit", number // 100 + 900
            if what in LEADS:
                known(by_number(LEADS[what]), number, row.place, what)
