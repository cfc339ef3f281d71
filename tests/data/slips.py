"""Plants slips in every list of tools/tables and in the looks of the suits: in each column, and in each word. Whoever
makes one must be told its place, in one line."""
import sys
from pathlib import Path
from unittest import mock

sys.dont_write_bytecode = True
sys.path.append(str(Path(__file__).parents[2] / "tools/tables"))
import lists
import make

read_text = Path.read_text
SLIPS = {":i": ["", "x", "1.5"], ":d": ["", "2021,4,28", "[2021,13,1]"], "±": ["", "Rose", "Rose / 玫瑰"], "": [""]}
planted = missed = 0


def tried(place, slip, run):
    global planted, missed
    planted += 1
    lists.by_number.cache_clear()
    try:
        run()
        said = "nothing"
    except SystemExit as end:
        said = str(end)
    except Exception as fault:
        said = repr(fault)
    if not said.startswith(place + ": ") or "\n" in said:
        missed += 1
        print(f"{place}, {slip!r}: it says {said}")


def other_line(name, number, line, run=lambda name: lists.read(name), place=None):
    """Tries a list that has another text in one line."""

    def read(path, **how):
        lines = read_text(path, **how).splitlines()
        if path == lists.HERE / name:
            lines[number - 1] = line
        return "\n".join(lines)

    with mock.patch.object(Path, "read_text", read):
        tried(place or f"{name}, line {number + line.count(chr(10))}", line, lambda: run(name))


whole = lambda name: make.tables()
for path in sorted(lists.HERE.rglob("*.txt")):
    name = str(path.relative_to(lists.HERE))
    lines = path.read_text(encoding="utf-8").splitlines()
    head, row = [(number, line) for number, line in enumerate(lines, 1) if line[:1] not in ("#", "")][:2]
    columns, (number, line) = head[1].split(" | "), row
    cells = line.split(" | ")
    for wrong in (cells[:-1], [*cells, "1"]):
        other_line(name, number, " | ".join(wrong))
    other_line(name, number, f"{line}\n{line}")
    for at, column in enumerate(columns):
        form = next(form for form in SLIPS if column.endswith(form))
        more = ["9999"] if column.removesuffix(form) in lists.LEADS else []
        more += ["[1", "[1,2,3,4]", "[[1],[2],[3],[4]]"] if column in ("rewardType", "rewardPra") else []
        for slip in SLIPS[form] + more:
            other_line(name, number, " | ".join([*cells[:at], slip, *cells[at + 1 :]]))
    if name == "suits.txt":
        for at, slips in (3, ("1", "1,99", "1;5")), (4, ("moon", "flower", "flower 9999", "suit shop", "suit shop 9999")):
            for slip in slips:
                other_line(name, number, " | ".join([*cells[:at], slip, *cells[at + 1 :]]), whole)

# Promises about money: an earlier price is no lower, more money brings more gems, and a pack what it costs.
items = "rows/purchaseItem.txt"
other_line(items, 5, "1001 | 9 | 6 | 99 | 99 | 1 | - | - | - | -", whole)
other_line(items, 6, "1002 | 30 | 30 | 299 | 299 | 1 | - | - | - | -", whole, "rows/store.txt, line 5")
other_line(items, 5, "1001 | 9 | 9 | 199 | 199 | 1 | - | - | - | -", whole, "rows/libao.txt, line 6")

first, rest = make.drawn.TABLE.strip().split("\n", 1)
words = first.split()
for looks in (
    *([*words[:at], slip, *words[at + 1 :]] for at in range(1, len(words)) for slip in ("nonesuch", "blom=ffffff")),
    words[:10],
    [*words, "hat"],
    [*words, "\n" + first],
):
    with mock.patch.object(make.drawn, "TABLE", " ".join(looks) + "\n" + rest):
        tried(f"tools/art/people/suits.py, suit {words[0]}", " ".join(looks), make.drawn.suits)

print(f"{planted} slips, {missed} of them not told plainly")
sys.exit(missed > 0 or planted < 100)
