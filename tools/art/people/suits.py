"""How each suit looks: its colors, its motif, and the cuts of its nine parts, which cuts.py knows by name. Words behind
them change single colors. A star marks what is rare, sold or an event's great prize: its hair, headdress and clothes are
worn by no other suit."""
import re

import alike
import cuts
from lists import known, wrong

TONES = {
    "brown": "8a5a48",
    "chestnut": "b5694a",
    "honey": "e6b45e",
    "blonde": "f4d296",
    "black": "4c3d4c",
    "wine": "8e4258",
    "pink": "f2aac2",
    "lilac": "b9a5e6",
    "mint": "9ad2bf",
    "silver": "dcd8ea",
    "sky": "92b8ec",
    "red": "d8604c",
    "ginger": "ea8f50",
    "plum": "6a4c7c",
    "night": "46508c",
    "cocoa": "6b4a48",
}

# no main   accent trim   hair     eyes   motif   hair     headdress eyes  clothes shoes     bag     ring   earrings necklace
TABLE = """
01  f48aa2 c9405f fff4ee brown 7aa05a rose corkscrews hairflower starry rosebud petalshoes flowerbag stem drops pendant great=rose bloom=e4506e
02  ffffff ffc845 fff6d0 honey 6a9a50 daisy coronet flowerhat dreamy daisy buckles ladybird hoop rings ribbontie bloom=ffffff core=f7a93e great=daisy
03  fb8078 ffb85c fff6e4 chestnut a06a3a tulip plait flowerhat bright tulip clogs handbag bouquet petals pearls great=tulip bloom=fb7068
04  6fa552 ffcb42 fff8e2 ginger 7aa05a daisy ringbraids bonnet sunny sunflower rainboots bee can studs locket bloom=ffb52e core=7a4a24 great=sunflower
05  f25c46 5a3c48 ffe6d4 black b0503c poppy wavy floppy starry poppy heels heart parasol drops choker bloom=f25c46 core=4a3440
06  8a62c6 ffd25a fff6e0 honey 7a58b0 pansy puffs beret sunny pansy sneakers flowerbag lacefan rings pearls bloom=ffd25a
07  86a4f2 c4a8f4 ffffff sky 5a7ad0 bell flip bellspray dreamy bluebell petalshoes pouch nodding flowers pendant great=bell bloom=86a4f2
08  7cc25e ffd873 fffbe8 brown 5a9a48 clover tufts beret cat clover buckles satchel ribbon studs locket bloom=8fd070
09  b99deb 84a262 fff6ff lilac 7a5cb8 sprig straight sprigs sleepy lavender leafsandals basket bunch petals ribbontie bloom=8e68d0 hem=c9dca0 great=lavender
10  fffdf6 a9d890 f6f2dc chestnut 6aa070 lily straight hairflower bright lily heels heart stem drops pearls bloom=fff6e4 hem=fbf0dc core=e8b45a great=lily
11  7a78e4 ffd25a f4f0ff plum 5a6ad0 fleur pony flowerhat proud iris heels flacon wand rings pendant bloom=7a78e4 core=ffd25a great=iris
12  f8a6c0 c63f62 fff0f2 black b04a68 ruffles bunhigh beret dreamy peony slippers pouch fan tassels lock bloom=ec6a92 great=peony
13  9a9cf0 f5a6d4 fff4fc pink 7a8ae0 cluster tails flowerhat bright hyacinth ballet flowerbag bulbglass flowers ribbontie bloom=a88cf0 great=hyacinth
14  ffffff 8cc27c f4f4dc black 5a8a58 blossom buns hairpins starry jasmine slippers teapot fan petals garland bloom=ffffff hem=f2f6e0 great=jasmine
15  ff9cab d8445c fff6f0 chestnut a0584a ruffles sidetail hairflower proud carnation heels handbag bouquet rings choker bloom=e04a66 great=carnation
16  da3b52 ffd26a fff0dc black 8a4a3a tea lowtails hairflower cat camellia slippers pouch fan tassels lock bloom=ee5a6c great=camellia
17  fff8d8 f9a83e fffdf0 honey 5a9a80 trumpet braids flowerhat sunny narcissus petalshoes basket stem drops ribbontie bloom=fff8dc core=f79a30 great=narcissus
18  ffd0de e8779c fff6fa black c0608a blossom tails twigs starry cherry clogs pouch parasol studs choker bloom=ffb4cc great=cherry
19  f0ccf4 b850b0 fff6ff plum 9a50b0 moth coronet hairflower cat orchid heels heart nodding drops pearls bloom=f6d8fa core=c04a9c great=orchid
20  ff9dbc 6fbb9c fff6f4 black 5a9a80 lotus puffs flowerhat gentle lotus leafsandals pouch leafparasol tassels lock bloom=ff8fb4 leaf=62b074 great=lotus
21  92aef4 c9a6f2 ffffff blonde 5a8ad0 cluster flip hairflower sunny hydrangea rainboots snail parasol flowers pendant bloom=92aef4 great=hydrangea
22  b49ae8 8a5ecc fbf4ff lilac 8a68c8 hanging halfup strings dreamy wisteria slippers pouch fan drops pendant bloom=a67ee0 great=wisteria
23  fff2f6 b4507c fffafc wine a0587a goblet bunhigh twigs sleepy magnolia heels handbag stem drops pearls bloom=d06a9a great=magnolia
24  fffdf4 3f8a5c f6f6ea brown 5a8a58 windmill wavy hairflower gentle gardenia petalshoes flacon hoop rings pearls bloom=fffdf6 core=ffd75e hem=f8f4e0 great=gardenia
25  f6fbff 74bf8a ffffff silver 5aa88a droplet bob dropcap sleepy snowdrop snowboots bear nodding flowers pendant bloom=ffffff great=snowdrop
26  5f86c8 d4505e ffffff honey 5a88c8 felt ringbraids felthat bright edelweiss buckles cowbell bouquet studs ribbontie bloom=ffffff great=edelweiss
27* 6069b8 9aa6ee f2eeff night    7a80e0 moon    moonflower moonflower starry moonflower heels     pouch   moonstaff moonears    pearls bloom=ffe9a0
28* 8493f4 ffd95e fffbe6 sky      6a78e0 star    starflower starflower bright starflower ballet    starpurse starwand flowers  pendant bloom=ffe47a
29* f9c4da 9fd4f8 ffffff pink     6ab0e0 cutrose crystal  crystal  gentle crystal glassshoes glassheart glassrose drops    gemdrops
30* ffd464 e59c30 fff8dc blonde   c08a30 lily    goldlily goldlily starry goldlily heels     honeypot lilystalk rings    suncollar bloom=fff2b8
31* f25f34 ffc440 ffe8c8 red      d0702c lotus   firelotus firelotus starry firelotus heels     emberpot lotuslamp tassels  pendant bloom=ffd36a hem=c8304a
32* c6d8fc 8f8ee8 ffffff lilac    7a78d8 snow    iceorchid iceorchid gentle iceorchid glassshoes glassheart cloche icicleears gemdrops bloom=dc8ae6
33* ff9d8c 74c4f0 fff3ae ginger   5ab0a0 tulip   rainbow  rainbow  sunny  rainbow rainbowboots potofgold     streamer rings    choker hem=ffd27a
34* d6eaff f5b4d0 ffffff sky      7aa0e0 ruffle  cloudpeony cloudpeony gentle cloudpeony heels     peonypurse cloudkite flowers  pearls
35* ffb68c a284e4 fff2e2 plum     a070c0 iris    dawniris dawniris sunny  dawniris heels     rooster sunfan tassels  pendant hem=c89af0
36* b58eea f589b4 fff4ff pink     a060c8 softpoppy dreampoppy dreampoppy sleepy dreampoppy bunnyslippers    pillow  countedsheep  flowers  pendant great=poppy bloom=f589b4 core=6d4f92
37* f8bcd8 ffd87a ffffff mint     4aa890 bell    fairybell fairybell bright fairybell pixieshoes basket  bellwand bellears pendant bloom=ffe9a0
38* 45528e dcd6ff f4f0ff black    7a80d0 nightbloom nightqueen nightqueen proud  nightqueen heels     hourglass mothlamp drops    pearls bloom=ffffff
39* 2f9f80 ffc440 fff6d8 black    4a9a70 wave    topknot dragonhorns bright dragonboat ropesandals zongzi paddle rings choker flower=leaf
40  c98a55 e5535f fffaf4 brown    9a643c heart   bakeryrolls   cookieclip sunny cookie  icedshoes cookiehouse candycane studs choker
41* fbf6e2 8ab45a fffdf0 honey    7a9a4a leaf    laurel   laurel   gentle laurel  wingsandals amphora panpipes leaves    choker hem=e0e9bc
42  9ad67e ff9cb6 fffdf2 chestnut 5a9a58 blossom braids sprout bright bud petalshoes flowerbag can studs locket bloom=ff9cb6 great=bud
43  3fa062 e5444f fff2b4 brown    4a9a5a star    pixie    treetop  gentle fir     snowboots basket  wand drops pendant bloom=ffdf6a leaf=6fc47a
44* ffdc64 f0626a fffdf0 honey    d08a3a star    rolledtails springs gentle paperstar sneakers starjar wand flowers choker bloom=ff8a7a
45  ff8fa0 86cc70 fff6e6 pink     c85a70 berry   drills   berryhat bright cake    ballet    cakeslice fork flowers pendant flower=berry
46  c0e2fa ec7482 ffffff silver   6aa4e0 snow    bubbletails     earmuffs sunny globe   snowboots miniglobe ribbon studs pendant
47* 7450a6 f7a043 ffe9c4 plum     a060d0 pumpkin rolledends crooked cat  bat       witchboots cauldron broom flowers choker flower=pumpkin
48* ffffff a4c6f2 f4faff silver   6a9ad8 feather swanhair swancrown dreamy swan ballet cygnet plumes drops pearls bloom=d8e8fa hem=dcebfb
49  f2626a 5fa6ea fff4be ginger   4a98c8 star    twopuffs clowncone sunny bigtop  sneakers  popcorn balloons tassels pendant bloom=ffdb5c
50* c9b2fa ffdf7c ffffff lilac    8a70d8 daisy   dreamdaisy dreamdaisy sleepy dreamdaisy bunnyslippers    basket  dreamcatcher drops    pearls bloom=ffffff core=ffc83a
51* 4b8f70 f5a8c2 fff4ea wine     4a9a70 rose    secretgarden secretgarden starry secretgarden heels     basket  oldkey drops    locket
52* c93c4e ffd574 fff6e8 chestnut 8a5a3c note    cheekcurls carolbonnet gentle carol   heels     lantern songbook flowers pearls bloom=ffe08a flower=rose
53* f2563a ffc642 ffeec8 red      d8702c feather phoenix  phoenix  proud  phoenix heels     goldenegg     firefeathers plumeears   suncollar
54* ff947e 72d6ce fff4ea ginger   3aa8a8 wave    coral    coral    starry coral   heels     shellpurse trident shellears   pendant flower=lily
55* f2a4c4 a68ce2 fff4fa brown    a060a0 rose    provence provence gentle provence heels     market  hoop   drops    garland bloom=f29ab8
56* e93f33 ffc741 fff4dc black    b0502c cloud   lionbraids lionhead sunny liondance paws   drum    silkball bells lock flower=blossom
57  f24b50 ffd35e fff6e4 black    a04a38 blossom nianbuns pompoms gentle padded snowboots envelope firecrackers tassels choker bloom=ffdc7a flower=coin
58* db2c40 ffe6cc fff2e4 black    983a3a blossom jaggedbob papercrown cat papercut cloudshoes paperbag scissors tassels choker
59* f26540 ffcf5c fff2d4 cocoa    c0602c lantern skyloops lanternpins gentle lantern cloudshoes rabbitlamp lampstick tassels choker bloom=ffd35e
60* fdf0f2 c9345a ffffff black    98405a plum    fallingknot plumtwigs proud plumgown cloudshoes handwarmer plumbranch studs choker
61* c9e9fd 7dabf2 ffffff silver   5aa0e8 snow    icicles  icecrown proud  icegown heels     geode   froststaff drops pearls
62* ab7450 da4450 fffaf2 brown    8a5a3c snow    flicks   antlers  bright reindeer hooves   jingle  ribbon studs   lock flower=jingle
63* da3e4c 3f5ca4 fff8ec honey    4a6ab8 star    rolls    shako    bright nutcracker guardboots walnut sabre rings pendant bloom=ffd874
64* 92b06e c9a06c fffae6 chestnut 6a8a4a leaf    pencilbun seedling bright glasshouse boots vasculum magnifier studs garland flower=daisy bloom=ff9ab0
65* ba8df2 ff9f54 fff2ff lilac    a060e0 candy   lollybuns sugarhat starry sweet   ballet    pail    lollipop flowers pendant flower=candy
66* ffffff ffe49a fffcf0 blonde   6aa8e0 feather ringlets halo     bright angel   sandals   starlamp harp  drops   pendant bloom=fff0c0 hem=bfd4ff
67* f9dde6 b93c5e ffffff wine     a0486a rose    loops    furhat   gentle rosegown snowboots muff   hoop   flowers pearls
68* f8b450 c96e3e fff4dc ginger   b0702c star    mane crownedears cat cub paws drumstick yarn tassels choker bloom=ffe08a
69* 93d3a4 ff8f90 fffdf0 honey    5a9a68 cherry  merryplaits picnichat dreamy picnic buckles hamper lemonade drops garland flower=daisy bloom=ffffff
70* bba86c 718f4e fff6de brown    6a8a48 leaf    wildcut toucanhat sunny explorer boots canteen map studs binoculars flower=lily bloom=ff9a6a
71* 3a4c84 ffd468 fffdf4 cocoa    4a5a98 star    flicked squarecap proud gradgown buckles gradbear diploma tassels choker
72* 8e4a9c f4b64a fff4e0 black    8a4a9a lotus   cloudknot spools proud brocade cloudshoes silkbolts shuttle drops pearls bloom=ff9cb0 flower=lotus
73* 6f7fe4 ffe07c f8f4ff night    7a80e8 star    starwaves fallingstar dreamy wishgown heels wishjar wishcard studs pearls
74* ffc4d6 a6e6d6 fffbe4 mint     5ab8a8 cherry  softserve fallencone bright icecream ballet popsicle cone flowers choker flower=cherry
75* ff9150 ffd8a4 fff6e8 red      d8703c wave    veils   fisheyes gentle goldfish fins  fishbag bubbles bubbles pearls flower=lotus
76* 41706e e6ee7e faffd8 mint     5ab088 spark   glowbob feelers dreamy firefly ballet jar grasswand drops choker bloom=f2f6a0 flower=star
77* 5ed2c2 a97cf2 f2fffc sky      5ac8c0 spark   skystrands rays   starry aurora heels     polarbear skyribbon studs choker hem=a98cf4 flower=star
78* fdd6e0 e9a3b8 fffafc brown    b06a80 heart   highbun  rosetiara gentle pancake pointe   pointes ribbon flowers choker flower=rose bloom=f9b4c8
79* b9d6ca 4c5c74 fffaec cocoa    8a5a3c note    scholarhair scholarcap starry scholarrobe cloudshoes books brush drops pendant flower=lotus
80* baeeda ffa9ca fffdf2 pink     5ab8a0 candy   scallops shellberet gentle macaron buckles  tower   whisk   flowers pearls  flower=macaron
81* 4d9e6e ffd678 f8fff0 honey    4a9a58 clover  guardbraid leafhelm proud leafarmour greaves wateringcan shield rings lock bloom=ffe08a
82* 5f4fa0 f6a48c ffeee2 plum     a070d0 moon    duskclouds eveningstar dreamy dusk heels  sunsetpurse wand drops  choker bloom=ffe0a0 hem=f09a98
83* 8d2f5f ffd35c ffeef4 wine     a04a80 gem     shoulder tricorn  proud  harlequin heels   heart   mask   drops pendant
84* f6de62 7badea fffdf0 ginger   5a90d0 poppy   alpine   alpine   gentle alpine  hiking    satchel alpenstock rings    choker bloom=ff9a4a core=8a5a2c
85* da3842 43a264 fffaf4 honey    4a9a5a snow    furtails longsanta sunny parcel  snowboots stocking candycane studs choker flower=candy
"""

PARTS = ("wig", "head", "gaze", "dress", "shoe", "bag", "ring", "ear", "neck")
COLUMNS = ("main", "accent", "trim", "hair", "eye", "motif", *PARTS)
COLORS = ("main", "accent", "trim", "hair", "eye", "tie", "bloom", "core", "hem", "leaf")
ALONE = ("wig", "head", "dress")  # what a starred suit shares with none
ALIKE = 5  # how many of the nine cuts two suits may share


def suits():
    """The words of each suit, by its number."""
    made = {}
    for line in TABLE.strip().splitlines():
        number, *given = line.split()
        place = f"tools/art/people/suits.py, suit {number}"
        if ["=" in word for word in given] != [n >= len(COLUMNS) for n in range(max(len(given), len(COLUMNS)))]:
            wrong(place, f"its words are {' '.join(COLUMNS)}, and behind them those like bloom=ffffff")
        main, accent, trim, hair, eye, motif, *more = given
        words = {
            "main": main,
            "accent": accent,
            "trim": trim,
            "hair": known(TONES, hair, place, "hair"),
            "eye": eye,
            "motif": motif,
            "flower": motif,
            "tie": accent,
        }
        words.update(zip(PARTS, more))
        words.update(word.split("=") for word in more[len(PARTS) :])
        for word, value in words.items():
            if word in PARTS:
                known(cuts.CUTS[word], value, place, word)
            elif word in ("motif", "flower", "great"):
                known(cuts.MOTIFS, "great_" + value if word == "great" else value, place, word)
            elif word not in COLORS:
                wrong(place, f"there is no color {word}: there are {', '.join(COLORS)}")
            elif not re.fullmatch("[0-9a-f]{6}", value):
                wrong(place, f"{word} is a color like 9ad2bf, not {value}")
        if number.rstrip("*") in made:
            wrong(place, "it has two lines")
        made[number.rstrip("*")] = words
    return made


def twins():
    """Says which suits, and which garments of one part, look too much like another."""
    starred = {line.split()[0][:-1] for line in TABLE.strip().splitlines() if line.split()[0].endswith("*")}
    all_ = [(number, {"great": words["flower"]} | words) for number, words in suits().items()]
    for i, (one, words) in enumerate(all_):
        place = f"tools/art/people/suits.py, suit {one}"
        for other, others in all_[:i]:
            same = [part for part in PARTS if words[part] == others[part]]
            if len(same) > ALIKE:
                yield f"{place}: it may share {ALIKE} cuts with suit {other}, not {len(same)}: {' '.join(same)}"
            for part in ALONE:
                if part in same and starred & {one, other}:
                    yield f"{place}: its {part} {words[part]} is worn by suit {other}, and one has a star. Choose another cut."
            for part in PARTS:
                if alike.twins(part, others, words):
                    yield (
                        f"{place}: its {part} {words[part]} looks like that of suit {other}. "
                        "Choose another cut, or colors further apart."
                    )
