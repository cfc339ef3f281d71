"""What all drawings share: where they go, and the palette of res/art/STYLE.md."""
from pathlib import Path

ROOT = Path(__file__).resolve().parents[2]

# light, main, deep, line
LEAF = ("d9f0b0", "9bd06a", "6aae45", "4a8536")
ROSE = ("ffdbe2", "f799ae", "e26b88", "b84a68")
HONEY = ("fff0b8", "ffce5c", "f0a531", "b9741c")
SKY = ("d8f0fb", "8dcdf0", "55a5d6", "3479a8")
LILAC = ("ece0fa", "c0a2e8", "9673cc", "6c4fa3")
ASH = ("efeae3", "cfc6bb", "a99e92", "81766c")
PAPER = ("fffaf0", "fff1d9", "f6dcb4", "c9966b")
COCOA = ("b98a6d", "96654c", "7a4b3a", "5d372b")
WOOD = ("f0cfa0", "dca671", "c08150", "8a5433")

drawn = {}  # what was drawn so far: each file's name, from the project's folder, and its text
complaints = []  # what a maker finds wrong with its drawings


def write(name, text):
    drawn[name] = text
