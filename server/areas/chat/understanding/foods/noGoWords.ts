import { LATIN, wordsFor } from '../words';

/** Words of languages that set them apart, and of those that don't. */
const found = (latin: string, east: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin})${east && `|${east}`}`, 'giu');

/** What people can't or won't eat, by the word that says so of a dish. The first that fits takes the words. */
export const NO_GO_FOODS = {
  soy: found(
    'soy(?:a|beans?)?(?!\\p{L})(?! (?:al[eé]rg|intol))|tofu|miso|soja\\p{L}*|soia|đậu (?:nành|phụ|hũ|tương)',
    '大豆|[黄黃]豆|豆腐|豆乳|豆奶|味噌|みそ|納豆|[醤酱醬]油|콩|두부|된장',
  ),
  nuts: found(
    '(?:pea|wal|hazel|tree ?)?nuts?(?!\\p{L})|almonds?|cashews?|pistachios?|pecans?|(?:erd|hasel|wal|para|cashew)?n[uü]ss\\p{L}*|mandeln?|noix|noisettes?|cacahu[eè]tes?|arachid\\p{L}*|amandes?|pistaches?|fruits à coque|nuez|nueces|frutos secos|maní|almendras?|avellanas?|anacard\\p{L}*|noc[ei](?!\\p{L})|nocciol\\p{L}*|frutta secca|mandorl\\p{L}*|(?:các loại )?hạt(?!\\p{L})|đậu phộng|lạc(?!\\p{L})',
    '[坚堅]果|花生|核桃|杏仁|腰果|ナッツ類?|ピーナッツ?|落花生|くるみ|アーモンド|カシュー|견과류?|땅콩|호두|아몬드',
  ),
  fish: found(
    '(?:shell)?fish(?!\\p{L})|tuna|salmon|seafood|prawns?|shrimps?|crabs?|(?:thun)?fisch\\p{L}*|lachs|meeresfrüchten?|garnelen?|muscheln?|krustentieren?|poissons?|thon(?!\\p{L})|saumon|fruits de mer|crustacés?|crevettes?|pescados?|atún|mariscos?|gambas?|pesce|tonno|salmone?|frutti di mare|crostacei|gamber\\p{L}*|cá(?!\\p{L})|tôm|hải sản',
    '海[鲜鮮]|[鱼魚][类類介]?|鮪|ツナ|鮭|エビ|海老|カニ|甲殻類|貝類?|[虾蝦]|蟹|シーフード|생선|참치|연어|새우|해산물|조개|갑각류',
  ),
  egg: found(
    'eggs?(?!\\p{L})|ei(?:er\\p{L}*)?(?!\\p{L})|œufs?|oeufs?|huevos?|uov[ao]|trứng',
    '[鸡雞]?蛋|卵|たまご|玉子|달걀|계란',
  ),
  milk: found(
    'milk(?: products?)?|dairy|lactose|cheese|yogh?urt|butter(?!\\p{L})|cream(?!\\p{L})|(?:kuh)?milch\\p{L}*|laktose\\p{L}*|käse|joghurt|sahne|lait(?:iers?)?(?!\\p{L})|fromages?|yaourts?|beurre|crème|leche|lácteos?|lactosa|queso|yogur|mantequilla|latte(?!\\p{L})|latticini|lattosio|formaggi\\p{L}*|burro(?!\\p{L})|panna(?!\\p{L})|sữa|phô mai|lactoza?',
    '牛?奶(?:[制製]品)?|牛?乳(?:糖|[制製]品)?|芝士|起司|[黄黃]油|牛油(?!果)|ミルク|チーズ|バター|ヨーグルト|우유|유제품|유당|치즈|버터|요[거구]르트',
  ),
  meat: found(
    'meat|beef|pork|chicken|poultry|turkey|lamb|bacon|ham(?!\\p{L})|sausages?|(?:rind|schweine)?fleisch|rind|schwein|hähnchen|hühnchen|huhn|geflügel|pute|lamm|speck|schinken|wurst|viandes?|b(?:œ|oe)uf|porc(?!\\p{L})|poulet|volaille|dinde|agneau|jambon|carnes?(?!\\p{L})|cerdo|pollo|ternera|cordero|pavo|jamón|manzo|maiale|tacchino|agnello|prosciutto|thịt(?: (?:bò|gà|heo|lợn))?|gà(?!\\p{L})|bò(?!\\p{L})',
    '[猪豬牛羊鸡雞鸭鴨豚鶏]?肉|[猪豬豚羊鴨鸭鶏鸡雞]|牛(?!油)|ハム|ベーコン|(?:돼지|소|쇠|닭|양)?고기|닭|베이컨',
  ),
  gluten: found(
    'gluten\\p{L}*|wheat|c(?:o?e|œ)lia[ck]\\p{L}*|bread|pasta|noodles?|flour|weizen|zöliakie|brot|nudeln?|mehl|blé|pain(?!\\p{L})|p[âa]tes|farine|trigo|pan(?!\\p{L})|harina|celiachia|frumento|grano|pane(?!\\p{L})|farina|lúa mì|bột mì|bánh mì',
    '麸[质質]|麩質|小[麦麥]|面[包粉条]|麵[包粉條]?|グルテン|パン|麺類?|글루텐|밀가루|밀(?= ?알)|빵|국수',
  ),
  tomato: found(
    'tomato(?:es)?|tomaten?(?!\\p{L})|tomates?|pomodor[oi]|cà chua',
    '番茄|西[红紅]柿|トマト|토마토',
  ),
  potato: found(
    'potato(?:es)?|kartoffeln?|pommes? de terre|patat[ae]s?|papas|khoai(?: (?:tây|lang))?',
    '土豆|[马馬][铃鈴]薯|地瓜|[红紅]薯|じゃがいも|감자|고구마',
  ),
  rice: found('(?:rice|reis|riz|arroz|riso)(?!\\p{L})|cơm|gạo', '[白大]?米[饭飯]?|白飯|ご[は飯]ん?|쌀밥?'),
  mushrooms: found(
    'mushrooms?|pilzen?|pilze|champignons?|setas|champiñones|hongos|funghi|nấm',
    '蘑菇|香菇|菇|きのこ|キノコ|버섯',
  ),
  beans: found(
    'beans?|lentils?|bohnen?|linsen|hülsenfrüchten?|haricots?|lentilles?|alubias|judías|frijoles|lentejas|legumbres|fagioli|lenticchie|legumi|đậu(?!\\p{L})',
    '豆[类類]?|콩류|렌틸콩?',
  ),
  peppers: found(
    'peppers?|paprikas?|poivrons?|pimientos?|peperon[ei]|ớt chuông',
    '[青甜彩]椒|ピーマン|パプリカ|피망|파프리카',
  ),
  coriander: found(
    'coriander|cilantro|koriander|coriandre|coriandolo|rau mùi|ngò',
    '香菜|芫荽|パクチー|고수',
  ),
  spicy: found(
    'spicy|hot(?!\\p{L})|curry|chil[il](?:es?|i)?|scharf\\p{L}*|épicée?s?|piment\\p{L}*|picante|piccant\\p{L}*|peperoncino|(?:đồ )?cay|ớt(?!\\p{L})',
    '辣椒?|辛(?:い|さ|口)|カレー|咖[哩喱]|맵게|맵지|매운|매콤한?|고추|카레',
  ),
  fruit: found(
    'fruits?(?!\\p{L})|berr(?:y|ies)|obst|früchten?|beeren|frutas?|frutta|trái cây|hoa quả',
    '水果|莓果?|果物|ベリー|과일|베리',
  ),
} satisfies Record<string, RegExp>;

export type NoGoFood = keyof typeof NO_GO_FOODS;

/** Ways to eat, and what they leave out. */
export const KNOWN_DIETS: [asked: RegExp, without: NoGoFood[]][] = [
  [
    found(
      'vegan\\p{L}*|végan\\p{L}*|végétalien\\p{L}*|(?:ăn )?thuần chay|plant[- ]based|(?:rein )?pflanzlich\\p{L}*|végétale?s?(?!\\p{L})|(?:a base )?vegetale?(?!\\p{L})|thực vật',
      '[纯純全]素|[ヴビ]ィ?ーガン|비건|植物性|식물성',
    ),
    ['meat', 'fish', 'egg', 'milk'],
  ],
  [found('(?:soy )?c(?:o?e|œ)l[ií]a[ck]\\p{L}*|zöliakie', ''), ['gluten']],
  [found('pes[ck][ae]t\\p{L}*', 'ペスカタリアン|페스코'), ['meat']],
  [found(`${wordsFor('meatless')}|ăn chay`, '素食者?|[吃食]素|菜食|채식\\p{L}*'), ['meat', 'fish']],
];

/** That somebody can't or won't eat something. */
export const NO_GO = found(
  [
    `(?:${wordsFor('withoutIt', LATIN)})(?!\\p{L})`,
    '\\p{L}*allerg\\p{L}*|\\p{L}*intol+[eé]r\\p{L}*|ana(?:ph|f)[iy]l\\p{L}*|(?:leav(?:e|ing)|skip)(?!\\p{L})|verzicht\\p{L}*|r[eé]a(?:ct|gi|cci)\\p{L}*|\\p{L}*frei(?:e[nrs]?)?(?!\\p{L})|free(?!\\p{L})',
    "(?:not|non|never|nothing|none|less|avoid|hate|dislike|except|cannot|(?:ca|do|wo)n['’]?t)(?!\\p{L})",
    '(?:kein\\p{L}*|nichts?|nie|weniger|meide|hasse|vertrage|unverträglich\\p{L}*)(?!\\p{L})',
    '(?:pas|ni|jamais|aucune?|moins|évitez?|déteste)(?!\\p{L})',
    '(?:no|nada|nunca|ningún|evit[ao]r?|odio|poco|menos|alérgic[oa]s?|alergi\\p{L}*)(?!\\p{L})',
    '(?:nessun\\p{L}*|né|mai|evitare|meno)(?!\\p{L})',
    '(?:không|đừng|ít|kiêng|tránh|ghét|dị ứng)(?!\\p{L})',
  ].join('|'),
  '[过過]敏|[不没沒无無忌别別避唔戒]|少(?!し)|アレルギー|なし|ない|ません|抜き|以外|[だダ][めメ]|苦手|嫌い|控えめ?|避け|(?<!\\p{Script=Latin})ng(?!\\p{Script=Latin})|알레르기|알러지|없이|없는|빼고|말고|못|안(?= )|않\\p{L}*|싫\\p{L}*|제외|금지|불내증|덜',
);

/** Ways to eat of which nobody here can tell what fits them. */
export const UNKNOWN_DIET = found(
  'keto|low[- ]?carb|paleo|fodmap|halal|kosher|koscher|cas?her|diabet|diabét|tiểu đường|histamin|pregnan|schwanger|enceinte|embarazad|incinta|mang thai',
  '糖尿病|清真|[怀懷]孕|妊娠|ハラル|ハラール|糖質制限|당뇨|할랄|임신|저탄',
);

/** What somebody likes is no no-go, whatever else is said. */
export const LIKED = found(
  "(?:i(?:’d|'d)? |we )?(?:like|love|enjoy|prefer)|favou?rite|mag(?!\\p{L})|liebe|gern|am liebsten|aime|adore|préfère|gusta|encanta|prefiero|piac|adoro|preferisco|thích",
  '喜[欢歡]|[爱愛]吃|好き|좋아',
);

/** "I love cheese, but it gives me cramps" tells of more than a taste. */
export const BUT = found('(?:but|aber|mais|pero|però|ma|nhưng)(?!\\p{L})', '但|可是|でも|けど|지만|는데');

const ILL = 'cramps?|sick|ill|badly|krank|malade|sienta|mal|male|đau bụng';

/** What a food does to people who had better leave it out. */
export const MAKES_ILL = found(`(?:${ILL})(?!\\p{L})`, 'かゆ|痒|拉肚子|[难難]受|배탈|가려');

/** Where one is remembered, it counts whatever it is against. */
export const ALLERGY = found(
  '\\p{L}*allerg\\p{L}*|alergi\\p{L}*|alérgic[oa]s?|\\p{L}*intol+[eé]r\\p{L}*|ana(?:ph|f)[iy]l\\p{L}*|dị ứng',
  '[过過]敏|アレルギー|알레르기|알러지|불내증',
);

/** What may stand beside a no-go without another one in it: small words, and tastes that the examples of the form name. */
export const BESIDE_NO_GO = found(
  [
    "i['’]?m|i(?:['’]ve)?|am|we|are|is|have|has|got|my|me|to|and|or|any|a|an|the|with|of|from|in|for|at|but|please|very|strictly|severe(?:ly)?|bad|eat|eating|food|foods|dish(?:es)?|too|also|anything|contain(?:s|ing)?|products?",
    ILL,
    'gives?|makes?|out|bekommt|mir|macht|rend|mi|fa|uống',
    // Allergies that no dish has to heed.
    'cats?|dogs?|pets?|pollen|dust|mites?|bees?|wasps?|penicillin\\p{L}*|katze\\p{L}*|hunde\\p{L}*|(?:haus)?staub\\p{L}*|bienen\\p{L}*|wespen\\p{L}*|chats?|chiens?|acariens|pénicilline|gatos?|perros?|polen|ácaros|penicilina|gatt[oi]|can[ei]|polline|acari|penicillina|phấn hoa|lông (?:chó|mèo)',
    'light|quick|easy|simple|healthy|warm|cold|small|big|dinners?|lunch(?:es)?|breakfasts?|meals?|evenings?|portions?|two|three|four|people|persons?|one',
    'ich|bin|wir|auch|habe|gegen|auf|und|oder|esse|essen|bitte|so|zu|sehr|mit|produkte|das|die|der|den|eine?|leicht\\p{L}*|schnell\\p{L}*|einfach\\p{L}*|gesund\\p{L}*|abends|mittags|morgens|für|zwei|drei|vier|personen|portionen|strikt|stark\\p{L}*',
    "je|j['’]|suis|nous|ai|une?|à|aux?|la|les?|l['’]|de|du|des|d['’]|et|ou|en|mange|trop|très|produits|pour|deux|trois|quatre|personnes|léger|légère|légers|légères|soir|midi|rapide|simple|sain",
    'soy|tengo|como|el|los|las|al?|y|o|e|con|muy|por favor|una?|productos|para|dos|tres|cuatro|personas|cenas?|comidas?|ligeras?|ligeros?|rápid[oa]s?|fácil(?:es)?|san[oa]s?',
    "sono|ho|mangio|il|lo|gli|i|alle?|agli|ai|dei|delle|di|per favore|molto|prodotti|per|due|tre|quattro|persone|porzioni|cene?|leggere?|leggeri|veloci?|semplici?|all['’]|l['’]",
    'tôi|mình|em|bị|có|ăn|với|và|hoặc|được|các|món|đồ|nhé|bữa|tối|trưa|sáng|nhẹ|khẩu phần|hai|ba|bốn|người|nhanh|đơn giản|rất',
  ]
    .map((words) => `(?:${words})(?!\\p{L})`)
    .join('|'),
  '花粉|[猫貓狗犬]毛?|[尘塵][螨蟎]|ハウスダスト|ペニシリン|[青盘盤]霉素|꽃가루|고양이|개털|페니실린|我|[对對]|有|吃|喝|要|能|可以|喜[欢歡]|含|放|的|和|跟|或者?|也|了|太|点|點|想|做|清淡|晚餐|午餐|早餐|[两兩二三四]?人份|[严嚴]重|食物|制品|食べ(?:られ)?|入れ|があ(?:ります|る)|(?<![ぁ-ゖ])(?:[はがをのもとやにで]|です|ます|に?して|ください)(?![ぁ-ゖ])|量|[一二三四]?人分|夜|昼|朝|軽めに?|少し|私|있어요?|있습니다|있음|먹어요?|먹는|먹습니다|먹지|음식|들어간|저녁|점심|아침|가볍게|인분|으로|하고|주세요|저|제|나|요|[가은는을를이에의도와과랑로]',
);
