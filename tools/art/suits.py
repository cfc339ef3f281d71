"""How each suit looks. The letters are the cuts of its nine parts, in their order: hair, head ornament, eyes, clothes,
shoes, bag, ring, earrings, necklace (see CUTS and the like in hair.py, clothes.py, extras.py). Clothes: short a e f h j,
long b d i m, slim c g k, as tools/tables/suits.txt says. Words behind the letters change single colors."""

TONES = {"brown": "8a5a48", "chestnut": "b5694a", "honey": "e6b45e", "blonde": "f4d296", "black": "4c3d4c", "wine": "8e4258", "pink": "f2aac2", "lilac": "b9a5e6",
         "mint": "9ad2bf", "silver": "dcd8ea", "sky": "92b8ec", "red": "d8604c", "ginger": "ea8f50", "plum": "6a4c7c", "night": "46508c", "cocoa": "6b4a48"}

#  no  main   accent trim   hair     eyes   motif   cuts
TABLE = """
01 f89cb2 d8506e fff4ee brown    7aa05a rose    aaaaababa
02 fffaf0 f7b93e fff0b8 honey    6a9a50 daisy   faahabaec bloom=ffffff core=f7a93e hem=ffe79a
03 fb8f8a ffcf62 fff6e4 chestnut a06a3a tulip   gbbibaaab
04 ffcb42 a06a38 fff4d0 ginger   7aa05a daisy   fdaaebccd bloom=ffb52e core=7a4a24
05 f25c46 5a3c48 ffe6d4 black    b0503c poppy   ceccbcbda bloom=ffd0b0 core=4a3440
06 9068c8 ffd25a fff6e0 honey    7a58b0 pansy   cbaeeeaeb bloom=ffd25a
07 86a4f2 c4a8f4 ffffff sky      5a7ad0 bell    bccbbcdbb
08 8fd070 ffd873 fffbe8 brown    5a9a48 clover  fbbeadcce bloom=fff3c0
09 b99deb 84a262 fff6ff lilac    7a5cb8 sprig   daaibbaae bloom=8e68d0
10 fffbf4 a9d890 f6f2dc blonde   6aa070 lily    dccmbcdab bloom=ffe08a hem=e2f0cc
11 5f76dc ffd25a f4f0ff plum     5a6ad0 lily    gcccbcdeb bloom=ffe48a
12 f58db2 c63f62 fff0f2 black    b04a68 rose    eebddebdd
13 93aef4 f5a6d4 fff4fc pink     7a8ae0 cluster bbajfcaba
14 fffdf2 7cba70 f4f4dc black    5a8a58 blossom decgdebdd bloom=ffffff hem=dcefc8
15 ff9cab d8445c fff6f0 chestnut a0584a rose    abafgfaeb
16 da3b52 ffd26a fff0dc black    8a4a3a rose    eebgdebdd
17 fff0a4 f7a044 fffdf0 honey    5a9a80 daisy   fabbbbaab bloom=fffbe8 core=f79a30
18 ffc2d6 e8779c fff6fa pink     c0608a blossom bachfbaec
19 c87adc f6c8f2 fff2ff plum     9a50b0 lily    gcccbcdab bloom=ffe0ff
20 faa9c4 6fbb9c fff6f4 black    5a9a80 lotus   eebddebdd bloom=ff8fb4
21 9ec3f6 c9a6f2 ffffff blonde   5a8ad0 cluster bbaaaacba
22 a98de2 e2c6ff fbf4ff lilac    8a68c8 sprig   dacddebdd bloom=f4dcff
23 fbe4ee c8648e fffafc wine     a0587a lotus   eecgdebdd bloom=f4a6c6
24 fffdf6 78b682 f2f6e4 brown    5a8a58 rose    aabibaaeb bloom=ffffff hem=d8ecd0
25 e2f4ee 74bf8a ffffff silver   5aa88a bell    cbafgfcca bloom=ffffff
26 78a4da e0566a ffffff honey    5a88c8 daisy   faaaedcce bloom=ffffff
27 6069b8 9aa6ee f2eeff night    7a80e0 moon    dccmbedbb bloom=ffe9a0
28 8493f4 ffd95e fffbe6 sky      6a78e0 star    bbcjfcdba bloom=ffe47a
29 f9c4da 9fd4f8 ffffff pink     6ab0e0 rose    acbbbcdab
30 ffd464 d99430 fff8dc blonde   c08a30 lily    dccbbcdeb bloom=fff2b8
31 f25f34 ffc440 ffe8c8 red      d0702c lotus   geccbcbda bloom=ffd36a hem=c8304a
32 a9def8 6c9ee4 ffffff silver   5a9ae0 snow    dcccbcdab
33 ff9d8c 74c4f0 fff3ae ginger   5ab0a0 tulip   gbaaacaec hem=ffd27a
34 d6eaff f5b4d0 ffffff sky      7aa0e0 cloud   aabibcbbb flower=rose
35 ffb68c a284e4 fff2e2 plum     a070c0 lily    ccccbcbda hem=c89af0
36 b58eea f589b4 fff4ff pink     a060c8 poppy   accmbcdba
37 b8e2fa ffd87a ffffff mint     5ab0c8 bell    baahfbdba bloom=ffe9a0
38 45528e dcd6ff f4f0ff black    7a80d0 lily    dccbbcdab bloom=ffffff
39 2f9f80 ffc440 fff6d8 black    4a9a70 wave    cecgdebdd flower=leaf
40 c98a55 e5535f fffaf4 brown    9a643c heart   fbafgfcca
41 fbf6e2 8ab45a fffdf0 honey    7a9a4a leaf    abbibcdec hem=e0e9bc
42 aee494 ff9cb6 fffdf2 chestnut 5a9a58 blossom faaaabaae
43 3fa062 e5444f fff2b4 brown    4a9a5a star    baahgbcca bloom=ffdf6a leaf=6fc47a
44 ffdc64 f0626a fffdf0 honey    d08a3a star    bbceecdba bloom=ff8a7a
45 ff8fa0 86cc70 fff6e6 pink     c85a70 berry   bbajfccba flower=berry
46 c0e2fa ec7482 ffffff silver   6aa4e0 snow    acbbgcdbb
47 7450a6 f7a043 ffe9c4 plum     a060d0 pumpkin ahcacfdbc flower=pumpkin
48 ffffff a4c6f2 f4faff silver   6a9ad8 feather dccjfcdab bloom=d8e8fa hem=dcebfb
49 f2626a 5fa6ea fff4be ginger   4a98c8 star    bbaaeaaba bloom=ffdb5c
50 c9b2fa ffdf7c ffffff lilac    8a70d8 daisy   aacbbbaeb bloom=ffffff core=ffc83a
51 4b8f70 f5a8c2 fff4ea wine     4a9a70 rose    aacmbbaae
52 c93c4e ffd574 fff6e8 chestnut 8a5a3c note    fgbibedbb bloom=ffe08a flower=rose
53 f2563a ffc642 ffeec8 red      d8702c feather gccmbcdab
54 ff947e 72d6ce fff4ea ginger   3aa8a8 wave    acccbcaba flower=lily
55 e9aaca a68ce2 fff4fa brown    a060a0 rose    aabibbaae
56 e93f33 ffc741 fff4dc black    b0502c cloud   efakcebdd flower=blossom
57 f24b50 ffd35e fff6e4 black    a04a38 blossom eeafgebdd bloom=ffdc7a
58 db2c40 ffe6cc fff2e4 black    983a3a blossom eecgdebdd
59 f26540 ffcf5c fff2d4 cocoa    c0602c lantern eebddebdd bloom=ffd35e flower=lantern
60 fdf0f2 c9345a ffffff black    98405a blossom febgdebdd
61 c9e9fd 7dabf2 ffffff silver   5aa0e8 snow    dccmbcdab
62 ab7450 da4450 fffaf2 brown    8a5a3c snow    cfafgfcca
63 da3e4c 3f5ca4 fff8ec honey    4a6ab8 star    ccakcddab bloom=ffd874
64 92b06e c9a06c fffae6 chestnut 6a8a4a leaf    fdakcdcce flower=daisy
65 ba8df2 ff9f54 fff2ff lilac    a060e0 candy   bhcjffdba flower=candy
66 ffffff ffe49a fffcf0 blonde   6aa8e0 feather accmfcdbb bloom=fff0c0 hem=fff0cc
67 f9dde6 b93c5e ffffff wine     a0486a rose    abbbgcabb
68 f8b450 c96e3e fff4dc ginger   b0702c star    gfaeefcca bloom=ffe08a
69 93d3a4 ff8f90 fffdf0 honey    5a9a68 cherry  fdaaabaae flower=cherry
70 bba86c 718f4e fff6de brown    6a8a48 leaf    cdakcdcce flower=lily
71 3a4c84 ffd468 fffdf4 cocoa    4a5a98 star    dbakeddab
72 8dd2b4 e98f60 fffaee black    4a9a80 lotus   eebddebdd
73 6f7fe4 ffe07c f8f4ff night    7a80e8 star    accbbcdbb
74 ffd2de a6e6d6 fffbe4 mint     5ab8a8 cherry  bbajfccba flower=cherry
75 ff9150 ffd8a4 fff6e8 red      d8703c wave    bachfbaba flower=lotus
76 41706e e6ee7e faffd8 mint     5ab088 spark   dacmbbdba bloom=f2f6a0 flower=star
77 5ed2c2 a97cf2 f2fffc sky      5ac8c0 spark   dcccbcdab hem=a98cf4 flower=star
78 fdd6e0 e9a3b8 fffafc brown    b06a80 heart   ecbjfcdbb
79 805040 ead2a2 fffaec cocoa    8a5a3c note    ddakeddcc flower=rose
80 baeeda ffa9ca fffdf2 pink     5ab8a0 candy   bbaaaccba flower=candy
81 4d9e6e ffd678 f8fff0 honey    4a9a58 clover  gcakcdded bloom=ffe08a
82 5f4fa0 f6a48c ffeee2 plum     a070d0 moon    accbbcdab bloom=ffe0a0 hem=f09a98
83 8d2f5f ffd35c ffeef4 wine     a04a80 gem     gccbbcbda
84 f6de62 7badea fffdf0 ginger   5a90d0 poppy   fdbkgdaec bloom=fff2ae
85 da3842 43a264 fffaf4 honey    4a9a5a snow    fgafgfcca flower=candy
"""

PARTS = ("wig", "head", "gaze", "dress", "shoe", "bag", "ring", "ear", "neck")


def suits():
    """The words of each suit, by its number."""
    made = {}
    for line in TABLE.strip().splitlines():
        number, main, accent, trim, hair, eye, motif, cuts, *more = line.split()
        words = {"main": main, "accent": accent, "trim": trim, "hair": TONES[hair], "eye": eye, "motif": motif, "flower": motif, "tie": accent}
        words.update(zip(PARTS, cuts))
        words.update(word.split("=") for word in more)
        made[number] = words
    return made
