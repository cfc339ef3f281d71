"""The outlines of letters inside pictures. Those in use are kept in letters.json, so that every machine draws the same; a new
one is taken from its font, which must be installed then. All three are under the SIL Open Font Licence."""
import ctypes
import json
from pathlib import Path

# The font's Debian package, its file, and which of the file's fonts it is.
SANS = ("fonts-noto-cjk", "opentype/noto/NotoSansCJK-Bold.ttc", 2)
SERIF = ("fonts-noto-cjk-extra", "opentype/noto/NotoSerifCJK-Bold.ttc", 2)
SCRIPT = ("fonts-leckerli-one", "truetype/leckerli-one/LeckerliOne-Regular.ttf", 0)

KEPT = Path(__file__).with_suffix(".json")
kept = json.loads(KEPT.read_text("utf-8"))


def glyph(character, font=SANS):
    """The outline of one character at 1000 to the em, y downwards, as commands, and its advance."""
    letters = kept.setdefault(Path(font[1]).stem, {})
    if character not in letters:
        letters[character] = outline(character, font)
        rows = (
            f'"{name}": {{\n'
            + ",\n".join(json.dumps(c, ensure_ascii=False) + ": " + json.dumps(letter[c]) for c in sorted(letter))
            + "\n}"
            for name, letter in sorted(kept.items())
        )
        KEPT.write_text("{\n" + ",\n".join(rows) + "\n}\n", "utf-8")
    advance, words = letters[character]
    commands = []
    for word in words.split():
        values = [int(v) / 64 for v in word[1:].split(",")]
        commands.append((word[0], list(zip(values[::2], values[1::2]))))
    return commands, advance / 64


def outline(character, font):
    """As it is kept: the advance, and commands with their points, in 64ths."""
    free, face = opened(font)
    free.FT_Load_Char(face, ctypes.c_ulong(ord(character)), 0x2)  # unhinted
    slot = ctypes.c_void_p.from_address(face.value + 152).value  # FT_FaceRec.glyph
    advance = ctypes.c_long.from_address(slot + 128).value  # FT_GlyphSlotRec.advance.x
    words = []

    def pen(letter):
        def stroke(*points):
            words.append(letter + ",".join(f"{p[0].x},{-p[0].y}" for p in points[:-1]))
            return 0

        return stroke

    pens = Pens(MOVE(pen("M")), MOVE(pen("L")), CONIC(pen("Q")), CUBIC(pen("C")), 0, 0)
    free.FT_Outline_Decompose(ctypes.c_void_p(slot + 200), ctypes.byref(pens), None)  # FT_GlyphSlotRec.outline
    return [advance, " ".join(words)]


class Point(ctypes.Structure):
    _fields_ = [("x", ctypes.c_long), ("y", ctypes.c_long)]


MOVE = ctypes.CFUNCTYPE(ctypes.c_int, ctypes.POINTER(Point), ctypes.c_void_p)
CONIC = ctypes.CFUNCTYPE(ctypes.c_int, ctypes.POINTER(Point), ctypes.POINTER(Point), ctypes.c_void_p)
CUBIC = ctypes.CFUNCTYPE(ctypes.c_int, *[ctypes.POINTER(Point)] * 3, ctypes.c_void_p)


class Pens(ctypes.Structure):
    _fields_ = [
        ("move", MOVE),
        ("line", MOVE),
        ("conic", CONIC),
        ("cubic", CUBIC),
        ("shift", ctypes.c_int),
        ("delta", ctypes.c_long),
    ]


faces = {}


def opened(font):
    """FreeType, and the font's face in it."""
    if font not in faces:
        package, file, number = font
        try:
            free, root, face = ctypes.CDLL("libfreetype.so.6"), ctypes.c_void_p(), ctypes.c_void_p()
        except OSError:
            raise SystemExit("a new letter needs FreeType: please install libfreetype6")
        free.FT_Init_FreeType(ctypes.byref(root))
        if free.FT_New_Face(root, f"/usr/share/fonts/{file}".encode(), ctypes.c_long(number), ctypes.byref(face)):
            raise SystemExit(f"a new letter needs its font: please install {package}")
        free.FT_Set_Char_Size(face, 0, 1000 * 64, 72, 72)
        faces[font] = free, face
    return faces[font]
