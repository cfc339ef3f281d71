#!/usr/bin/env python3
"""Makes the tables of res/config/ from the short lists beside this file. Change a list or a rule, run it, commit both.

    tools/tables/make.py            writes the tables
    tools/tables/make.py --check    only says which ones are out of date (exit status 1)

lists.py tells how a list is written. rows/NAME.txt becomes NAME.json as it stands, unless a rule below adds to it.
"""
import json
import math
import re
import sys

from lists import GAME, HERE, by_number, known, pair, read, wrong

sys.path.append(str(HERE.parent / "art/people"))
import cuts  # how garments are cut, and what they are called
import suits as drawn  # how each suit looks

OUT = HERE.parent.parent / "res/config"
EDITIONS = ["_Gp", "_Drelk_Normal", "_Drelk_TF_QV", "_Drelk_TF_JR", "_Drelk_Ios", "_Ios"]
STORES = ("_Gp", "_Ios")  # prices in hundredths
HARVEST, DRESSES = "res/pic/seed/", "res/pic/dress/dressIcon/"


def every(column, value):
    """The same value in all editions."""
    return {column + edition: value for edition in EDITIONS}


def text(value):
    """A list as the text that a cell holds."""
    return json.dumps(value, separators=(",", ":"))


def between(first, last, place, places, step=1):
    """From first to last in equal steps, rounded."""
    return int(round((first + (last - first) * place / max(places - 1, 1)) / step)) * step


# ---------------------------------------------------------------- the garden

MINUTE, HOUR = 60, 3600
# For each grade its seeds and, from the first of them to the last: price, seconds of the four stages, coins and
# experience that all stages pay, price and success of a call for coins and for gems. No stage is over before one can
# tap "Finish now".
GRADES = {
    1: dict(
        seeds=range(1001, 1010),
        buy=1,
        price=(40, 160),
        time=((22, 22, 22, 22), (22, 25, 35, 45)),
        coins=(100, 300),
        exp=(30, 45),
        call=(30, 110, 100),
        gems=(3, 5, 100),
        rare=1,
        speed=3,
    ),
    2: dict(
        seeds=range(1010, 1019),
        buy=1,
        price=(200, 520),
        time=((1, 1, 1, 2), (2, 2, 3, 5)),
        unit=MINUTE,
        coins=(400, 880),
        exp=(70, 110),
        call=(150, 310, 65),
        gems=(8, 10, 95),
        rare=2,
        speed=2,
    ),
    3: dict(
        seeds=range(1019, 1027),
        buy=1,
        price=(600, 1300),
        time=((2, 2, 3, 4), (2, 3, 3, 4)),
        unit=MINUTE,
        coins=(1100, 2150),
        exp=(200, 280),
        call=(400, 750, 50),
        gems=(15, 18, 90),
        rare=3,
        speed=2,
    ),
    # What coins are for once the garden stands: seeds and calls cost more than the flowers earn.
    4: dict(
        seeds=[*range(1027, 1037), 1039, 1041],
        buy=1,
        price=(4000, 20000),
        time=((1, 2, 3, 30), (2, 2, 3, 60)),
        unit=MINUTE,
        coins=(2500, 4700),
        exp=(700, 1100),
        call=(2000, 4000, 75),
        gems=(25, 30, 90),
        rare=4,
        speed=1,
        round=100,
    ),
    # Bred, never sold; the price is what one would be worth.
    5: dict(
        seeds=range(1045, 1049),
        buy=2,
        price=(60, 60),
        time=((1.5, 2, 3, 4), (1.5, 2, 3, 4)),
        unit=HOUR,
        coins=(5000, 5000),
        exp=(1200, 1200),
        call=(2500, 2500, 35),
        gems=(40, 40, 80),
        rare=5,
        speed=1,
    ),
    6: dict(
        seeds=[1049],
        buy=2,
        price=(100, 100),
        time=((1.5, 2, 3, 4), (1.5, 2, 3, 4)),
        unit=HOUR,
        coins=(7000, 7000),
        exp=(1500, 1500),
        call=(2500, 2500, 35),
        gems=(40, 40, 80),
        rare=5,
        speed=1,
    ),
    # Those of events grow like grade 2.
    10: dict(
        seeds=[1037, 1038, 1040, 1042, 1043, 1044, 1050],
        buy=2,
        price=(5, 10),
        time=((5, 8, 10, 12), (10, 15, 20, 25)),
        unit=MINUTE,
        coins=(450, 930),
        exp=(120, 200),
        call=(150, 310, 60),
        gems=(8, 10, 95),
        rare=3,
        speed=2,
    ),
}
GRADE_OF = {seed: grade for grade, rule in GRADES.items() for seed in rule["seeds"]}
# Flowers that give something else than a suit of their own. They name one nevertheless.
OTHERS = {
    1037: (1001, "C级或B级套装中的一件", "a piece of any grade C or B suit"),
    1040: (1039, "两片粽叶", "a pair of leaves"),
    1042: (1045, "巧克力", "chocolate"),
    1044: (1056, "舞狮部件", "a part of the dancing lion"),
    1050: (1047, "南瓜", "a pumpkin"),
}
PICKED = 1040, 1050  # these need no call
SHARES = (0.15, 0.2, 0.25, 0.4)  # how the four stages share coins and experience


def shared(total):
    parts = [int(total * share) for share in SHARES]
    return parts[:3] + [total - sum(parts[:3])]


def mutation(seed):
    """What a flower may turn into: its neighbour of the next grade, the last of a grade into 1038. The first four stay what
    they are, since a newcomer is waiting for their suits."""
    if seed in (1009, 1018, 1026, 1037):
        return 1038
    return seed + 9 if 1005 <= seed <= 1025 else 0


def duration(seconds):
    """As one says it after "about"."""
    minutes = max(1, round(seconds / 60))
    if minutes >= 30:
        minutes = round(minutes / 5) * 5
    hours, minutes = divmod(minutes, 60)
    cn = (f"{hours}小时" if hours else "") + (f"{minutes}分钟" if minutes else "")
    en = " ".join(([f"{hours} h"] if hours else []) + ([f"{minutes} min"] if minutes else []))
    return cn, en


def shop_text(time, sure, what_cn, what_en):
    """Each stage waits for water: who stays away finds a thirsty plant. A call may fail, where it isn't sure."""
    cn, en = duration(sum(time))
    gives_cn, gives_en = ("能得到", "gives") if sure else ("有机会得到", "may give")
    return pair(
        "showInfo",
        f"浇{len(time)}次水，大约长{cn}，{gives_cn}{what_cn}。",
        f"Water it {len(time)} times. It grows for about {en} in all and {gives_en} {what_en}.",
    )


def seeds(flowers, suit_of):
    for flower in flowers:
        seed = flower["id"]
        if seed not in GRADE_OF:
            wrong(flower.place, f"flower {seed} is in no grade of GRADES in make.py")
        rule = GRADES[GRADE_OF[seed]]
        at, of = list(rule["seeds"]).index(seed), len(rule["seeds"])
        unit, round_to = rule.get("unit", 1), rule.get("round", 5)
        time = [between(a * unit, b * unit, at, of, 1 if unit == 1 else 60) for a, b in zip(*rule["time"])]
        if seed in OTHERS:
            suit, *gives = OTHERS[seed]
        else:
            if seed not in suit_of:
                wrong(flower.place, f"flower {seed} gives no suit of suits.txt, nor anything of OTHERS in make.py")
            own = suit_of[seed]
            suit, gives = own["id"], (own["name_cn"] + "套装中的一件", f"a piece of the {own['name_en']} Suit")
        turns = mutation(seed)
        yield {
            "id": seed,
            "iconRes": f"{seed}.png",
            "unlockFame": GRADE_OF[seed],
            "buyType": rule["buy"],
            "price": between(*rule["price"], at, of, round_to if rule["buy"] == 1 else 1),
            "growPicIds": text([picture_id(seed, stage) for stage in range(1, 6)]),
            "growTime": text(time),
            "rewardCoins": text(shared(between(*rule["coins"], at, of, 5))),
            "rewardExps": text(shared(between(*rule["exp"], at, of, 5))),
            "jiasuPrice": text([math.ceil(t / 30) for t in time]),
            "canVariate": int(turns > 0),
            "variateRate": 15 if turns else 0,
            "variateId": turns,
            "callCoins": between(*rule["call"][:2], at, of, round_to),
            "callCoinsRate": rule["call"][2],
            "callGems": between(*rule["gems"][:2], at, of),
            "callGemsRate": rule["gems"][2],
            "suitId": suit,
            "rare": rule["rare"],
            "growSpeed": rule["speed"],
            "animTag": 3 if seed == 1050 else 1 + seed % 2,
            **{k: v for k, v in flower.items() if k != "id"},
            **pair("seedName", flower["name_cn"] + "种子", flower["name_en"] + " seed"),
            **shop_text(time, seed in PICKED or rule["call"][2] == 100, *gives),
            "picRevisePos": text([18, 95]),
        }


def picture_id(seed, stage):
    return 100000 + 1000 * stage + seed - 1000


def growth_pictures(flowers):
    for stage in range(1, 6):
        for flower in flowers:
            # Sprouts look alike; from the third stage on one can tell what it will be.
            name = f"stage_{stage}" if stage < 3 else f"{flower['id']}_{stage}"
            yield {
                "id": picture_id(flower["id"], stage),
                "name": f"{flower['name_en']} {stage}",
                "textureType": 1,
                **pair("path", HARVEST + name + ".png", HARVEST + name + ".png"),
            }


# ---------------------------------------------------------------- the wardrobe

ANIMATIONS = {"short": 1, "long": 2, "slim": 3}
# The slots of the dressed model that each part fills, the hindmost first.
SLOTS = [
    ["toufa11", "toufa01"],
    ["toushi01"],
    ["yanjing01"],
    ["q24", "q19", "q26"],
    ["xie01", "xie02"],
    ["bao01"],
    ["huan01"],
    ["erhuan01"],
    ["xianglian01"],
]
# What a second garment is worth, by grade: 1 coins, 2 gems.
WORTH = {1: (1, 30), 2: (1, 80), 3: (1, 200), 4: (2, 3), 5: (2, 4), 6: (2, 5), 10: (2, 4)}


def suits(listed, flower_names):
    given = dict.fromkeys(OTHERS, "something else")
    ways = {row["way"]: row for row in read("ways.txt")}
    for suit in listed:
        number, seed, named = suit["id"] - 1000, 0, []
        styles = re.fullmatch(r"(\d+),(\d+)", suit["styles"]) or wrong(suit.place, "styles are two numbers, like 1,5")
        for style in styles.groups():
            known(by_number("rows/themeModel.txt"), 10000 + int(style), suit.place, "style")
        for way in suit["from"].split(", "):
            if flower := re.fullmatch(r"flower (\d+)", way):
                seed = int(flower[1])
                cn, en = known(flower_names, seed, suit.place, "flower")
                if seed in given:
                    wrong(suit.place, f"flower {seed} gives {given[seed]} already")
                given[seed] = f"suit {suit['id']}"
                ways.setdefault(way, {"open": 0, **pair("text", f"召唤{cn}", f"Called from the {en}")})
            elif way.startswith("suit shop "):
                way = "suit shop"
            named.append(known(ways, way, suit.place, "way"))
        if seed and GRADE_OF[seed] < 10:  # gifts of a grade draw from all of its suits
            named.append(ways["gifts"])
        yield {
            "id": suit["id"],
            "seedId": seed,
            "showPic": f"{suit['id']}.png",
            "dressIds": text([10000 + 100 * number + part for part in range(1, 10)]),
            "fame": GRADE_OF[seed] if seed else 10,
            **pair("name", suit["name_cn"] + "套装", suit["name_en"], ("CN", "EN")),
            **pair("getpath", *("\n".join(way["text" + language] for way in named) for language in ("_cn", "_en"))),
            "ways": text([way["open"] for way in named]),
        }


def item_of(suit):
    """The purchase item that the Christmas suit shop sells it as; 0 for a suit from elsewhere."""
    sold = re.search(r"\bsuit shop *(\d*)", suit["from"])
    if not sold:
        return 0
    if not sold[1]:
        wrong(suit.place, 'behind "suit shop" stands what is bought there, a number of rows/purchaseItem.txt')
    return known(by_number("rows/purchaseItem.txt"), int(sold[1]), suit.place, "item")["id"]


def garments(listed, grade_of_suit):
    looks = drawn.suits()
    for suit in listed:
        grade, number = grade_of_suit[suit["id"]], suit["id"] - 1000
        if f"{number:02}" not in looks:
            wrong(suit.place, f"tools/art/people/suits.py has no line {number:02}, which says how it looks")
        look = looks[f"{number:02}"]
        kind, worth = WORTH[grade]
        own = {
            language: suit["name" + language] if suit["garments" + language] == "-" else suit["garments" + language]
            for language in ("_cn", "_en")
        }
        for part, (word, slots) in enumerate(zip(drawn.PARTS, SLOTS), 1):
            garment = 10000 + 100 * number + part
            cut = look[word]
            cn, en = cuts.name(word, cut)
            if word == "dress":
                slots = [*cuts.behind(cut), *slots]
            yield {
                "id": garment,
                "suitId": suit["id"],
                "partTag": part,
                "aniType": ANIMATIONS[cuts.CUTS[word][cut][2]] if word == "dress" else 0,
                "iconRes": f"{garment}.png",
                "slotName": ",".join(slots),
                "slotRes": ",".join(f"{garment}_{slot}.png" for slot in slots),
                "fame": grade,
                "rare": {6: 5, 10: 4}.get(grade, grade),
                "sellType": kind,
                "sellPrice": worth,
                "buytype": kind,
                "price": worth * 5,
                **pair("name", joined(own["_cn"], cn), titled(en, own["_en"])),
                "themeStyle": suit["styles"],
            }


def titled(look, suit):
    return look.replace("{}", suit) if "{}" in look else joined(suit, look, " ", 4)


def joined(name, more, blank="", least=1):
    """Says once what one ends and the other begins with: 樱花 + 花冠 = 樱花冠, Moonflower + Flower Earrings."""
    return re.sub(rf"(?i)(\w{{{least},}})\|\1", r"\1", f"{name}|{more}").replace("|", blank)


PET_ANIMATIONS = {
    "petNormalAnim": "idle",
    "petActiveAnim1": "hello",
    "petActiveAnim2": "jump",
    "petActiveAnim3": "turn",
    "petActiveAnim4": "laugh",
}


def flower_elves(rows, flower_names, suit_names):
    for row in rows:
        pet, (cn, en) = row["id"], flower_names[row["flower"]]
        suit_cn, suit_en = suit_names[row["suit"]]
        yield {
            "id": pet,
            **pair("petName", cn + "精灵", en + " Elf"),
            "petPath1": f"res/spine/pet/{pet}.atlas",
            "petPath2": f"res/spine/pet/{pet}.json",
            "petIcon": f"res/pic/form/petShop/pet_{pet}.png",
            "petPriceType": 1,
            "petPrice": row["price"],
            "conditionSuitId": row["suit"],
            **PET_ANIMATIONS,
            "scale": 100,
            "petPosx": 0,
            "petPosy": 0,
            **pair("petInfo", row["info_cn"], row["info_en"]),
            **pair("petUnlockInfo", f"集齐{suit_cn}以后就能买", f"Complete the {suit_en} Suit first"),
            **pair("petTalk", row["talk_cn"], row["talk_en"]),
        }


# Of the words that a child knows before she can read them: flowers, fruit, animals, and the like.
KNOWN_BY_EAR = set("堇薰鸢茉馨栀曦昙莓粽淇蝙蝠咪铛瞌")


def hard_to_read(rows):
    """Garments whose names take more than the 3755 common characters, which are rows 16 to 55 of GB 2312."""
    common = range(0xA0 + 16, 0xA0 + 56)
    for row in rows:
        hard = {one for one in row["name_cn"] if one.encode("gb18030")[0] not in common} - KNOWN_BY_EAR
        if hard:
            hard = " ".join(sorted(hard))
            yield f"suits.txt, garment {row['id']}: no child can read {hard} in {row['name_cn']}. Choose easier words."


def model_slots():
    for i, slot in enumerate((*(slot for slots in SLOTS for slot in slots), *cuts.BEHIND), 1001):
        yield {"id": i, "slotName": slot, "attachName": "p_" + slot}


# ---------------------------------------------------------------- progress


def levels():
    for level in range(1, 51):
        if level % 2:
            reward = 1, 100 + 50 * level
        else:
            reward = 2, 5 if level < 20 else 10
        yield {
            "level": level,
            "exp": 5 * level * level + 20 * level + 15,
            "fame": 1 if level < 10 else 2 if level < 20 else 3,
            "rewardType": reward[0],
            "rewardPra": text([reward[1]]),
        }


# Each pass: what its levels give in turn, free and paid, and the special ones. Kinds as in the rewards' own list.
PASSES = {
    "tongXingReward": dict(
        free=[[(1, [200])], None, [(12, [1, 2])], [(2, [5])], None],
        paid=[[(2, [20])], [(1, [1000])], [(11, [2, 2])], [(10, [1, 1])], [(1, [1500]), (2, [10])]],
        top={10: [(16, [1, 1])], 20: [(16, [2, 1])], 30: [(16, [4, 1]), (2, [200])]},
    ),
    "FlowPass_21_1Reward": dict(
        free=[[(1, [200])], None, [(2, [5])], None, [(12, [1, 2])]],
        paid=[[(2, [20])], [(1, [1000])], [(12, [2, 2])], [(14, [1, 1])], [(1, [1500]), (2, [10])]],
        top={10: [(16, [1, 1])], 20: [(16, [2, 1])], 30: [(16, [3, 1]), (2, [200])]},
    ),
    "FlowPass_21_2Reward": dict(
        free=[[(2, [5])], None, [(1, [300])], None, [(12, [2, 1])]],
        paid=[[(1, [1200])], [(12, [3, 2])], [(2, [25])], [(14, [2, 1])], [(18, [2]), (19, [2])]],
        top={10: [(17, [1, 2, 1])], 20: [(16, [3, 1])], 30: [(9, [1027, 1036, 1]), (2, [200])]},
    ),
    "FlowPass_21_3Reward": dict(
        free=[[(1, [300])], None, [(11, [1, 2])], [(2, [5])], None],
        paid=[[(2, [25])], [(11, [3, 2])], [(1, [1500])], [(15, [2, 3, 1])], [(1, [1500]), (19, [3])]],
        top={10: [(16, [2, 1])], 20: [(16, [3, 1])], 30: [(17, [3, 4, 1]), (2, [300])]},
    ),
}


def pass_levels(rule):
    for level in range(31):
        tracks = {"normal": rule["free"][level % 5], "tongXing": rule["top"].get(level) or rule["paid"][level % 5]}
        row = {"id": level + 1, "level": level, "exp": 1000 + 100 * level}
        for track, rewards in tracks.items():
            row[track + "Reward"] = text([kind for kind, _ in rewards]) if rewards else "null"
            row[track + "RewardPra"] = text([pra for _, pra in rewards]) if rewards else "null"
        yield row


# ---------------------------------------------------------------- money


def product(item):
    return f"vellumtide.{item['id']}"


def name_items(items, offers):
    """Who sells an item in a list of its own names it there. An item has one seller: what it brings must be one thing."""
    for item, name, contents in offers:
        if items[item]["name"] != "-":
            wrong(items[item].place, f"item {item} is {items[item]['name']}, and can't be {name}, too")
        items[item].update(name=name, des=contents)
    for item in items.values():
        if item["name"] == "-":
            wrong(item.place, f"no list sells item {item['id']}, and it has no name of its own")


def purchase_items(items):
    for item in items:
        own = item["id"] if item["sold"] else 0
        kinds, pras = (item[column].replace("-", "[]") for column in ("rewardType", "rewardPra"))
        channels, _, stores = pras.partition(" / ")
        yield {
            "purchaseId": item["id"],
            "itemId_Gp": product(item),
            "itemId_Ios": "ios." + product(item),
            "itemId_Drelk_Normal": own,
            "itemId_Drelk_TF_QV": own,
            "itemId_Drelk_TF_JR": own,
            "itemId_Drelk_Ios": "drelk." + product(item) if own else "null",
            "itemName_Drelk": item["name"],
            "itemDes_Drelk": item["des"],
            "rewardType": kinds,
            **{"rewardPra" + edition: stores if stores and edition in STORES else channels for edition in EDITIONS},
        }


def prices(items):
    for item in items:
        row = {"priceId": item["id"], "purchaseItemId": item["id"]}
        for old, now in (("oldYuan", "yuan"), ("oldCents", "cents")):
            if item[old] < item[now]:
                wrong(item.place, f"{old}, the price before a discount, is {item[old]}, and {now} is more: {item[now]}")
        for column, yuan, cents in (("pirce", "yuan", "cents"), ("oldPirce", "oldYuan", "oldCents")):
            row.update({column + edition: item[cents if edition in STORES else yuan] for edition in EDITIONS})
        yield row


def sold(rows, items, price):
    """Puts product ids and prices in place of the column "item"."""
    for row in rows:
        item = items[row.pop("item")]
        yield {
            **row,
            price: item["yuan"],
            "Price_HKD": round(item["cents"] * 0.078),
            "AndroidKey": product(item),
            "IosKey": "ios." + product(item),
        }


def more_for_more(store, items):
    """Whoever buys more gems at once gets more for the same money, in yuan and in cents."""
    for currency in ("yuan", "cents"):
        gems, money = 0, 1
        for row in store:
            less, little = gems, money
            gems, money = json.loads(row["rewardPra"])[0], items[row["item"]][currency]
            if gems * little <= less * money or money < little:
                wrong(
                    row.place,
                    f"{gems} gems for {money} {currency} must be more for the same money than {less} for {little}. "
                    "The prices are in rows/purchaseItem.txt.",
                )


def gems_for(pack, store, items):
    """The most gems that a pack's price buys in the shop, in yuan or in cents."""

    def buys(currency):
        money = items[pack["item"]][currency]
        most = [0] * (money + 1)
        for spent in range(1, money + 1):
            most[spent] = max(
                [most[spent - 1]]
                + [
                    most[spent - items[row["item"]][currency]] + json.loads(row["rewardPra"])[0]
                    for row in store
                    if items[row["item"]][currency] <= spent
                ]
            )
        return most[money]

    return max(buys("yuan"), buys("cents")) or wrong(
        pack.place, "it costs less than any gems, and would bring none. The prices are in rows/purchaseItem.txt."
    )


GRADE = {1: "C", 2: "B", 3: "A", 4: "S"}


def contents(row, suits_by_id, in_figures=()):
    """What a pack holds, in words: all but the kinds that stand beside them in figures."""
    parts, tickets, magic, materials = [], 0, 0, 0
    grades = lambda ids: sorted({GRADE[suits_by_id[suit]["fame"]] for suit in ids}, key="CBAS".index)
    for kind, pra in zip(json.loads(row["rewardType"]), json.loads(row["rewardPra"])):
        number = pra[-1]
        if kind in in_figures:
            continue
        if kind == 1:
            parts.append((f"{number}金币", f"{number} coins"))
        elif kind == 2:
            parts.append((f"{number}颗钻石", f"{number} gems"))
        elif kind == 5:
            grade = GRADE[GRADE_OF[pra[0]]]
            parts.append(
                (f"{number}颗{grade}级种子", f"{number} grade {grade} seeds" if number > 1 else f"a grade {grade} seed")
            )
        elif kind == 7:
            (grade,) = grades(1000 + garment // 100 - 100 for garment in pra[:2])
            parts.append((f"1件{grade}级服装", f"1 grade {grade} piece"))
        elif kind == 8:
            parts.append((suits_by_id[pra[0]]["nameCN"], suits_by_id[pra[0]]["nameEN"] + " Suit"))
        elif kind == 9:
            both = grades(range(pra[0], pra[1] + 1))
            parts.append((f"一整套{'或'.join(grade + '级' for grade in both)}服装", f"a whole grade {' or '.join(both)} suit"))
        elif kind == 18:
            magic += number
        elif kind == 19:
            materials += number
        elif kind == 20:  # each with all that two seeds need
            tickets, magic, materials = tickets + number, magic + 2 * number, materials + 2 * number
    if tickets:
        parts.append((f"{tickets}张培育券", f"{tickets} ticket" + "s" * (tickets > 1)))
    if materials:
        parts.append((f"{min(magic, materials)}份培育材料", f"materials for {min(magic, materials)} seeds"))
    elif magic:
        parts.append((f"{magic}颗魔法种子", f"{magic} magic seeds"))
    cn, en = zip(*parts)
    english = " and ".join(filter(None, (", ".join(en[:-1]), en[-1])))
    return "、".join(cn), english[0].upper() + english[1:]


def packs(rows, suits_by_id):
    for row in rows:
        del row["title_cn"], row["title_en"]
        name, in_figures = f"libao_{row['id']}", row.pop("in_figures")
        yield {
            **row,
            **pair("info", *contents(row, suits_by_id, in_figures)),
            "titlePicRes1": name + "_bg.png",
            "titlePicRes2": name + "_title.png",
            "iconRes": name + ".png",
            "iconRes2": name + ".png",
        }


def suit_shop(listed, items):
    """In the order in which they came to the shop, since what she has collected there is saved by the row."""
    for i, suit in enumerate(sorted(filter(item_of, listed), key=item_of), 1):
        previews = {
            f"correct{what}_{n}": value for n in (1, 2, 3) for what, value in (("Posx", 0), ("Posy", 0), ("Scale", 100))
        }
        item = items[item_of(suit)]
        reduced = int(item["oldYuan"] > item["yuan"] or item["oldCents"] > item["cents"])
        yield {
            "id": i,
            "suitId": suit["id"],
            "purchasePriceId": item["id"],
            "isOff": reduced,
            "rewardcount": 10,
            **previews,
        }


# ---------------------------------------------------------------- dice boards

UI, COMMON, BREEDING = "res/pic/ui/", "res/pic/common/", "res/pic/huodong/peiyu/common/brisle_synthesize_icon"
# Kind: name, picture (Chinese, English when it differs)
TILES = {
    1: ("金币", "Coins", COMMON + "tag_jb.png"),
    2: ("钻石", "Gems", COMMON + "tag_zsh.png"),
    3: ("杀虫剂", "Bug Spray", UI + "potion_bug.png"),
    4: ("除草剂", "Weed Killer", UI + "potion_weed.png"),
    5: ("魔法种子", "Magic Seed", BREEDING + "1.png", BREEDING + "2.png"),
    6: ("培育券", "Greenhouse Ticket", BREEDING + "6.png"),
}
GARMENT = "garment"
# The piece starts on the first tile. Garments come in the order of their parts.
BOARD = [
    None,
    (1, 100),
    GARMENT,
    (3, 1),
    (1, 200),
    (2, 5),
    GARMENT,
    None,
    (4, 2),
    (1, 300),
    GARMENT,
    (5, 1),
    (2, 5),
    None,
    GARMENT,
    (1, 300),
    (6, 1),
    GARMENT,
    (3, 2),
    (2, 10),
    None,
    GARMENT,
    (1, 500),
    (4, 2),
    GARMENT,
    (5, 1),
    (2, 10),
    GARMENT,
    (6, 1),
    (1, 800),
    (2, 20),
    GARMENT,
]

# Each event's board: its table and the suit that lies on it. The first three count their tiles twice, under these names.
BOARDS = {
    "XHXLReward": (1069, "XHXLId", "XHXLTag"),
    "XRJ2021XCReward": (1074, "XRJ2021XCId", "XRJ2021XCTag"),
    "ShiYi2021SweetReward": (1080, "XHXLId", "XHXLTag"),
}


def board(names, suit, key="id", tag=None):
    part = 0
    for tile, content in enumerate(BOARD, 1):
        row = {key: 1000 + tile, **({tag: tile} if tag else {})}
        if content is None:
            row.update(rewardType=0, rewardCount=0, **pair("rewardInfo", "", ""), **pair("rewardIcon", "", ""))
        elif content == GARMENT:
            part += 1
            garment = 10000 + 100 * (suit - 1000) + part
            row.update(
                rewardType=7,
                rewardCount=garment,
                **pair("rewardInfo", *names[garment]),
                **pair("rewardIcon", f"{DRESSES}{garment}.png", f"{DRESSES}{garment}.png"),
            )
        else:
            kind, count = content
            cn, en, *icons = TILES[kind]
            row.update(
                rewardType=kind,
                rewardCount=count,
                **pair("rewardInfo", f"{cn}x{count}", f"{en} x{count}"),
                **pair("rewardIcon", icons[0], icons[-1]),
            )
        yield row


# ---------------------------------------------------------------- ads and reports


def placements(kind):
    """The places that show ads, by the names that the game gives them."""
    names = (GAME / "VideoId.h").read_text(encoding="utf-8").split(f"namespace {kind} {{")[1]
    return {name: int(id) for name, id in re.findall(r"int (\w+) = (\d+);", names.split("}  // namespace")[0])}


def videos():
    for ad in range(1001, max(placements("video").values()) + 1):
        yield {"adId": ad, **every("adTag", f"video_{ad}"), "adTag_Gp": ad, "adTag_Ios": ad}


def ads():
    places = placements("ad")
    breaks = places["miniGameRests"], places["backInTheGame"]  # a video only where the player takes one anyway
    for ad in range(1001, max(places.values()) + 1):
        yield {
            "adId": ad,
            **every("playType", 2 if ad in breaks else 1),
            **every("adTag", f"ad_{ad}"),
            "adTag_Gp": ad,
            "adTag_Ios": ad,
        }


def reports(key, column, name):
    """Both services count up to the last number that the game names."""
    named = re.findall(r"\b(?:um|adjust)\((\d+)", (GAME / "Moment.h").read_text(encoding="utf-8"))
    for moment in range(1001, max(map(int, named)) + 1):
        yield {key: moment, **every(column, f"{name}_{moment}")}


# ---------------------------------------------------------------- all of them


def tables():
    flowers, listed = read("flowers.txt"), read("suits.txt")
    items = {item["id"]: item for item in read("rows/purchaseItem.txt")}
    names = {flower["id"]: (flower["name_cn"], flower["name_en"]) for flower in flowers}
    suit_rows = list(suits(listed, names))
    of_flower = {row["seedId"]: suit for row, suit in zip(suit_rows, listed) if row["seedId"]}
    dresses = list(garments(listed, {row["id"]: row["fame"] for row in suit_rows}))
    dress_names = {row["id"]: (row["name_cn"], row["name_en"]) for row in dresses}

    out = {path.stem: read(f"rows/{path.name}") for path in sorted((HERE / "rows").glob("*.txt"))}
    for row in out["achive"]:
        row["iconRes"] = f"type_{row['achievetype']}.png"
    for row in out["renwu"]:
        row["iconRes"] = f"type_{row['type']}.png"
    for row in out["events"]:
        row["eventName"] = f"{row.pop('eventName_cn')} / {row.pop('eventName_en')}"
        row.update(pair("eventPicPath", f"event_{row['eventId']}_cn.png", f"event_{row['eventId']}_en.png"))
    out["pet"] += flower_elves(
        read("elves.txt"), names, {row["id"]: (row["nameCN"], row["nameEN"]) for row in suit_rows}
    )
    more_for_more(out["store"], items)
    for row in out["libao"]:
        item = items[row["item"]]
        row["in_figures"] = ()
        if row["rewardPra"] == "-":
            row["rewardType"], row["rewardPra"] = item["rewardType"], item["rewardPra"].partition(" / ")[0]
            row["in_figures"] = 1, 2  # they differ by edition
        if "gems" in row["rewardPra"]:
            row["rewardPra"] = row["rewardPra"].replace("gems", str(gems_for(row, out["store"], items)))
    suits_by_id = {row["id"]: row for row in suit_rows}
    name_items(
        items,
        [
            *((row["item"], row["info_cn"], row["info_cn"]) for row in out["store"]),
            *((row["item"], row["title_cn"], contents(row, suits_by_id)[0]) for row in out["libao"]),
            *((item_of(suit), suit["name_cn"] + "套装", suit["name_cn"] + "整套服装") for suit in filter(item_of, listed)),
        ],
    )
    out.update(
        {
            "seed": seeds(flowers, of_flower),
            "ResPath": growth_pictures(flowers),
            "dress": [row for row in dresses if row["suitId"] <= 1042],
            "dress2": [row for row in dresses if row["suitId"] > 1042],
            "suit": suit_rows,
            "personSpine": model_slots(),
            "level": levels(),
            "purchaseItem": purchase_items(items.values()),
            "purchaseItemPrice": prices(items.values()),
            "store": sold(out["store"], items, "price"),
            "libao": packs(sold(out["libao"], items, "Price"), suits_by_id),
            "clothShop": suit_shop(listed, items),
            "load": (
                {"id": i, "type": 1, **pair("resPath", *2 * [f"res/pic/load/bg_load_{i:02}.jpg"])} for i in range(1, 7)
            ),
            "rewardVedioType": videos(),
            "popAdType": ads(),
            "umengToken": reports("umId", "umToken", "um"),
            "adjustToken": reports("adjustId", "token", "adj"),
            "UITexture": [],
        }
    )
    out.update({name: pass_levels(rule) for name, rule in PASSES.items()})
    out.update({name: board(dress_names, *rule) for name, rule in BOARDS.items()})
    return {name: list(rows) for name, rows in out.items()}


def differences(name, old, new):
    """What a table had and what the lists say, cell by cell. Of many the first ones tell enough."""
    was, now = ({next(iter(row.values())): row for row in rows} for rows in (old, new))
    found = [f"{name}: {key} is gone" for key in was if key not in now]
    for key, row in now.items():
        if key not in was:
            found.append(f"{name}: {key} is new")
            continue
        before = was[key]
        found += [
            f"{name}: {column} of {key}: {before.get(column)!r} -> {row.get(column)!r}"
            for column in {**row, **before}
            if row.get(column) != before.get(column)
        ]
    more = len(found) - 12
    return found[:12] + [f"{name}: and {more} more"] * (more > 0) or [f"{name}: the order"]


def main():
    check, changes, faults = "--check" in sys.argv, [], list(drawn.twins())
    for name, rows in tables().items():
        if name in ("dress", "dress2"):
            faults += hard_to_read(rows)
        lines = [json.dumps(row, ensure_ascii=False, separators=(",", ":")) for row in rows]
        content = "[\n" + ",\n".join(lines) + "\n]\n" if lines else "[]\n"
        path = OUT / f"{name}.json"
        old = path.read_text(encoding="utf-8") if path.exists() else "[]"
        if old == content:
            continue
        changes += differences(path.name, json.loads(old), rows)
        if not check:
            path.write_text(content, encoding="utf-8")
    if changes or not faults:
        print("\n".join(changes) or "all tables are as their lists say", flush=True)
    if faults:
        sys.exit("\n".join(faults))
    if check and changes:
        sys.exit(
            """
This program writes res/config/ from the lists beside it: what is changed there by hand is lost when it runs. Change the
list or the rule, run tools/tables/make.py and commit both. NAME.json comes from rows/NAME.txt, all that is sold for
money has its price in rows/purchaseItem.txt, flowers and suits are in flowers.txt and suits.txt, the rest in make.py."""
        )


if __name__ == "__main__":
    main()
