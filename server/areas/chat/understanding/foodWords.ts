/** What its names are, in letters and in signs, and its portion; the more particular comes first. */
const FOOD_WORDS: [
  food: string,
  letters: string,
  signs: string,
  portion: [kcal: number, carbs: number, protein: number, fat: number, fiber: number, grams: number],
][] = [
  [
    'pizza slice',
    '(?:slices?|stücke?|parts?|porci[oó]n(?:es)?|fett[ae]|miếng)\\P{L}+(?:(?:of|de|di)\\P{L}+)?pizza',
    'ピザ.*切れ|(?:片|块|塊).*(?:比萨|披萨|披薩)|피자.*조각',
    [280, 34, 12, 10, 2, 110],
  ],
  ['pizza', 'pizzas?', 'ピザ|比萨|披萨|披薩|피자', [800, 95, 33, 30, 6, 330]],
  [
    'lunch box',
    'bento|lunch ?box|cơm hộp',
    '(?:お)?弁当|便[當当]|盒[饭飯]|도시락|김밥',
    [650, 90, 25, 20, 5, 450],
  ],
  [
    'milk tea',
    'bubble tea|boba|milk tea|trà sữa',
    'タピオカ|珍[珠奶]奶?茶?|奶茶|버블티|밀크티',
    [300, 50, 3, 9, 0, 500],
  ],
  [
    'curry',
    'curry|currys|cà ri',
    'カレー(?:ライス)?|咖[喱哩][饭飯]?|카레(?:라이스)?',
    [450, 50, 20, 18, 5, 350],
  ],
  [
    'ice cream',
    'ice ?creams?|eis|glaces?|helados?|gelat[oi]|kem',
    'アイス|冰淇淋|雪糕|아이스크림',
    [210, 24, 4, 11, 1, 100],
  ],
  [
    'noodles',
    'noodles?|pasta|spaghetti|ramen|nudeln?|nouilles|p[âa]tes|fideos|(?<!bánh )mì|phở|bún',
    '麺|ラーメン|うどん|そば|パスタ|面条|麵|拉面|拉麵|意面|面(?!包)|국수|라면|면|파스타',
    [350, 65, 12, 4, 3, 250],
  ],
  [
    'rice',
    'rice|reis|riz|arroz|riso|cơm',
    '(?<![朝昼夜晩])(?:ご飯|ごはん)|ライス|おにぎり|丼|米饭|米飯|白饭|白飯|(?<![早午晚中夜吃ご朝昼夕晩])(?:饭|飯)|밥',
    [260, 57, 5, 0.5, 1, 200],
  ],
  [
    'chicken',
    'chicken(?: breasts?)?|hähnchen\\p{L}*|huhn|poulet|pollo|gà|ức gà',
    '鶏(?!卵)|チキン|鸡(?!蛋)|雞(?!蛋)|닭',
    [240, 0, 45, 5, 0, 150],
  ],
  [
    'egg',
    'eggs?|eier|ei|[œo]e?ufs?|huevos?|uov[ao]|trứng',
    '卵|玉子|たまご|鸡蛋|雞蛋|蛋(?![糕饼餅])|달걀|계란',
    [75, 0.5, 6.5, 5, 0, 50],
  ],
  [
    'salad',
    'salads?|salate?|salades?|ensaladas?|insalat[ae]',
    'サラダ|沙拉|沙律|샐러드',
    [120, 10, 3, 8, 4, 200],
  ],
  [
    'quiche',
    'quiches?|zwiebelkuchen|tortilla de patatas?|torta salata',
    'キッシュ|乳蛋饼|鹹派|키슈',
    [400, 25, 14, 28, 2, 160],
  ],
  [
    'sandwich',
    'sandwich(?:es)?|toasties?|wraps?|burritos?|tacos?|quesadillas?|empanadas?|bocatas?|gimbap|piadin[ae]|tramezzin[oi]|belegte?s? brötchen|(?:käse|wurst|schinken)brote?|panin[oi]|bocadillos?|bánh mì kẹp',
    'サンドイッチ|三明治|샌드위치',
    [350, 38, 18, 14, 3, 200],
  ],
  [
    'bread',
    'toasts?|bread|brote?|brötchen|pain|pan|tostadas?|pane|bánh mì',
    'トースト|パン(?!ケ)|吐司|多士|面包|麵包|토스트|빵',
    [90, 16, 3, 1, 1, 35],
  ],
  [
    'banana',
    'bananas?|bananen?|bananes?|pl[áa]tanos?|banan[ae]|chuối',
    'バナナ|香蕉|바나나',
    [105, 27, 1.3, 0.4, 3, 120],
  ],
  [
    'fries',
    'fries|chips|pommes frites|(?<!(?:des|les|deux|trois|quatre|cinq|\\d) )pommes|frites|patatas fritas|patatine|(?<=burg\\p{L}* )(?:patat[ae]s?|potatoes|kartoffeln)|khoai tây chiên',
    'フライドポテト|薯条|薯條|감자튀김',
    [365, 48, 4, 17, 4, 120],
  ],
  [
    'apple',
    'apples?|äpfel|apfel|pommes?(?! de terre)|manzanas?|mel[ae]|táo',
    'りんご|リンゴ|苹果|蘋果|사과',
    [95, 25, 0.5, 0.3, 4, 180],
  ],
  [
    'latte',
    'latte|cappuccin[oi]|milchkaffee|café au lait',
    'ラテ|拿铁|拿鐵|라[테떼]',
    [120, 12, 8, 4, 0, 250],
  ],
  ['coffee', 'coffees?|kaffee|cafés?|caffè|cà phê', 'コーヒー|咖啡|커피', [5, 0, 0, 0, 0, 200]],
  [
    'yogurt',
    'yogh?urts?|joghurts?|yaourts?|yogur(?:es)?|sữa chua',
    'ヨーグルト|酸奶|優格|乳酪|요거트|요구르트',
    [120, 10, 10, 4, 0, 150],
  ],
  [
    'cheese',
    'cheese|käse|fromages?|quesos?|formaggi[oo]?|phô mai',
    'チーズ|奶酪|芝士|起司|치즈',
    [110, 1, 7, 9, 0, 30],
  ],
  ['burger', '(?:ham|cheese)?burgers?|hamburguesas?', 'バーガー|汉堡|漢堡|버거', [550, 42, 28, 30, 2, 220]],
  [
    'soup',
    'soups?|\\p{L}*suppen?|\\p{L}*eintopf|soupes?|sopas?|zupp[ae]|minestron[ei]|canh|súp',
    'スープ|味噌汁|汤|湯|국|찌개|수프',
    [150, 15, 8, 6, 2, 300],
  ],
  [
    'beans',
    'beans?|lentils?|bohnen|linsen|haricots?|lentilles?|lentejas?|judías|frijoles|garbanzos|fagioli|lenticchie|ceci|đậu',
    '豆(?!腐|浆|漿|奶|乳)|렌틸콩|콩(?!나물)',
    [230, 38, 16, 1, 14, 200],
  ],
  [
    'meat',
    'steaks?|beef|pork|meat|ham|bacon|sausages?|würst\\p{L}*|wurst|schinken|jambon|saucisses?|jamón|salchichas?|prosciutto|salsicc[ei]a?|rindfleisch|schwein\\p{L}*|fleisch|schnitzel|viande|b[œo]e?uf|porc|carne|ternera|cerdo|manzo|maiale|thịt(?: bò| heo| lợn)?',
    'ステーキ|牛肉|豚肉|肉(?!ま)|香[肠腸]|火腿|ハム|ソーセージ|고기|스테이크|소시지',
    [350, 0, 38, 21, 0, 180],
  ],
  [
    'fish',
    'fish|salmon|tuna|fisch|lachs|poisson|saumon|thon|pescado|salm[óo]n|atún|pesce|salmone|tonno|cá(?: hồi)?',
    '魚|鮭|サーモン|鱼|생선|연어',
    [280, 0, 34, 16, 0, 160],
  ],
  ['sushi', 'sushi', '寿司|壽司|초밥', [350, 60, 15, 5, 2, 220]],
  [
    'potato',
    'potato(?:es)?|kartoffeln?|pommes? de terre|patatas?|papas?|patat[ae]|khoai tây',
    'じゃがいも|ポテト|土豆|馬鈴薯|감자',
    [160, 37, 4, 0.2, 4, 200],
  ],
  [
    'vegetables',
    'vegetables|veggies|broccoli|carrots?|gemüse|légumes|verduras?|verdur[ae]|rau',
    '野菜|蔬菜|青菜|야채|채소',
    [60, 12, 3, 0.5, 5, 150],
  ],
  [
    'porridge',
    'porridge|oatmeal|oats|haferflocken|haferbrei|avena|flocons d.avoine|cháo',
    'オートミール|お粥|おかゆ|粥|燕麦|燕麥|죽|오트밀',
    [180, 30, 6, 4, 4, 250],
  ],
  [
    'cereal',
    'cereals?|m[uü]e?sli|cornflakes|céréales',
    'シリアル|グラノーラ|麦片|麥片|시리얼',
    [220, 42, 6, 4, 5, 60],
  ],
  ['milk', 'milk|milch|lait|leche|sữa', '牛乳|ミルク|豆乳|牛奶|豆[浆漿]|우유|두유', [120, 12, 8, 5, 0, 250]],
  [
    'juice',
    'juices?|säfte|saft|\\p{L}+saft|jus|zumos?|jugos?|succ[oh]i?|nước ép',
    'ジュース|果汁|주스',
    [110, 26, 1, 0, 0, 250],
  ],
  [
    'soda',
    '[ck]ola|coca|coke|soda|limonade|refrescos?|nước ngọt',
    'コーラ|サイダー|可乐|可樂|汽水|콜라|사이다',
    [140, 35, 0, 0, 0, 330],
  ],
  ['beer', 'beers?|biere?|bières?|cervezas?|birr[ae]|bia', 'ビール|啤酒|맥주', [150, 13, 1.5, 0, 0, 330]],
  [
    'wine',
    'wine|wein|vins?|vinos?|vin[oi]|rượu vang',
    'ワイン|葡萄酒|红酒|紅酒|와인',
    [125, 4, 0, 0, 0, 150],
  ],
  [
    'chocolate',
    'chocolate|schoko\\p{L}*|chocolat|cioccolat[oa]|sô cô la',
    'チョコ|巧克力|초콜릿|초코',
    [210, 24, 3, 13, 3, 40],
  ],
  [
    'cake',
    'cakes?|kuchen|torten?|gâteaux?|pastel(?:es)?|tartas?|tort[ae]|bánh ngọt',
    'ケーキ|蛋糕|케이크',
    [350, 50, 4, 15, 1, 100],
  ],
  [
    'biscuit',
    'cookies?|biscuits?|kekse?|galletas?|biscott[oi]|bánh quy',
    'クッキー|ビスケット|饼干|餅乾|曲奇|쿠키',
    [80, 11, 1, 4, 0.3, 17],
  ],
  [
    'kebab',
    'd[öo]ners?|kebabs?|gyros|shawarma|falafel|dürüm',
    'ケバブ|烤肉卷|沙威瑪|케밥',
    [650, 55, 32, 32, 5, 350],
  ],
  [
    'pastry',
    'croissants?|do(?:ugh)?nuts?|muffins?|bagels?|brezeln?|krapfen|cornett[oi]|brioches?|churros?|pain au chocolat|bánh bao',
    'クロワッサン|ドーナツ|肉まん|甜甜圈|可颂|可頌|包子|[馒饅][头頭]|크루아상|도넛|호빵',
    [260, 32, 6, 12, 1, 70],
  ],
  [
    'omelette',
    'omelett?es?|pancakes?|pfannkuchen|crêpes?|tortitas?|frittat[ae]|bánh xèo',
    'オムレツ|パンケーキ|お好み焼き|蛋[饼餅]|煎[饼餅]|오믈렛|부침개|팬케이크',
    [300, 25, 14, 16, 1, 150],
  ],
  [
    'hotpot',
    'hot ?pot|fondue|lẩu',
    '鍋(?!を)|火[锅鍋]|麻辣[烫燙]|전골|마라탕|샤브샤브',
    [550, 35, 35, 28, 5, 500],
  ],
  [
    'fruit',
    'fruits?|oranges?|grapes?|strawberr(?:y|ies)|pears?|obst|trauben|erdbeeren|birnen?|raisins?|fraises?|poires?|frutas?|naranjas?|uvas?|fresas?|peras?|frutta|aranc[ei]a?|fragole|trái cây|cam|nho|dâu',
    '果物|フルーツ|みかん|いちご|水果|橙子?|葡萄(?!酒)|草莓|과일|귤|포도(?!주)|딸기',
    [90, 22, 1, 0.3, 3, 150],
  ],
  ['tofu', 'tofu|đậu phụ', '豆腐|두부', [150, 4, 16, 9, 1, 150]],
  [
    'filled pasta',
    'maultaschen?|tortellini|ravioli|lasagn[ea]s?|pierogi|cannelloni',
    'ラザニア|千层面|千層麵|라자냐',
    [450, 48, 20, 18, 4, 300],
  ],
  ['dumpling', 'dumplings?|gyoza', '餃子|饺子|水餃|만두', [45, 5, 2, 2, 0.3, 25]],
  [
    'nuts',
    'nuts|almonds|nüsse|mandeln|noix|amandes|nueces|almendras|noci|mandorle|hạt',
    'ナッツ|坚果|堅果|견과',
    [170, 6, 6, 15, 3, 30],
  ],
  ['avocado', 'avocados?|avocats?|aguacates?', 'アボカド|牛油果|酪梨|아보카도', [240, 12, 3, 22, 10, 150]],
  ['tea', 'tea|tee|thé|té|tè|trà', '紅茶|お茶|茶|녹차|홍차', [2, 0, 0, 0, 0, 250]],
];

export const INGREDIENTS =
  'chicken egg cheese meat fish potato beans vegetables banana apple fruit chocolate nuts avocado milk tofu'.split(
    ' ',
  );

export const SIDES = 'rice fries bread noodles coffee tea soda beer wine'.split(' ');

export const BETWEEN =
  /[,;+&、，。]|(?<!\p{L})(?:and|with|und|mit|et|avec|y|con|e|và|với)(?!\p{L})|(?<!あ)と(?!つ)|[和同]|还有|還有|하고|그리고|(?<=[가-힣])이?랑(?=\s)|配/iu;

export const WEIGHT =
  /(\d+(?:[.,]\d+)?)\s*(?:g|gr|gram(?:m|s|mes?|os|mi)?|ml|克|毫升|グラム|그램)(?![\p{Script=Latin}])/iu;

/** The names of each as they stand in a sentence. */
export const FOOD_NAMES = FOOD_WORDS.map(
  ([food, letters, signs]) =>
    [food, new RegExp(`(?<!\\p{L})(?:${letters})(?!\\p{L})|${signs}`, 'iu')] as const,
);

/** What stands in the table of a usual portion. */
export const PORTIONS = new Map(FOOD_WORDS.map(([food, , , portion]) => [food, portion]));
