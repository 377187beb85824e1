import type { FoodRow } from './dishWords';

/** What is drunk. */
export const DRINKS: FoodRow[] = [
  [
    'water',
    'water|(?:mineral)?wasser|sprudel|eau|agua|acqua|nước lọc',
    '(?<=[杯瓶喝])水(?!果)|お水|(?<![가-힣])물(?=[을도이]? |$)',
    [0, 0, 0, 0, 0, 250],
  ],
  [
    'milk tea',
    'bubble tea|boba|milk tea|trà sữa',
    'タピオカ|珍[珠奶]奶?茶?|奶茶|버블티|밀크티',
    [300, 50, 3, 9, 0, 500],
  ],
  [
    'iced tea',
    'iced? tea|eistee|thé glacé|té helado|tè freddo|trà (?:chanh|đào)',
    'アイスティー|冰[红紅]茶|[柠檸]檬茶|아이스티',
    [90, 22, 0, 0, 0, 330],
  ],
  [
    'hot chocolate',
    'hot chocolate|cocoa|hei(?:ß|ss)e schokolade|kakao|chocolats? chauds?|chocolate caliente|cioccolat[ae] cald[ae]',
    'ココア|[热熱]巧克力|핫초코|코코아',
    [190, 27, 8, 6, 2, 250],
  ],
  [
    'smoothie',
    'smoothies?|(?:protein|eiweiß|milk) ?shakes?|shakes|batidos?|licuados?|frullat[oi]|sinh tố',
    'スムージー|プロテイン(?!バー)|奶昔|蛋白粉|스무디|[쉐셰]이크',
    [220, 32, 12, 4, 3, 350],
  ],
  [
    'energy drink',
    'energy ?drinks?|boissons? énergisantes?|bebidas? energéticas?|nước tăng lực',
    'エナジードリンク|能量[饮飲]料|에너지 ?드링크',
    [115, 28, 0, 0, 0, 250],
  ],
  [
    'cocktail',
    'cocktails?|(?:aperol )?spritz|gin tonic|mojitos?',
    'カクテル|ハイボール|チューハイ|[鸡雞]尾酒|칵테일|하이볼',
    [180, 15, 0, 0, 0, 200],
  ],
  [
    'spirits',
    'whiske?y|[vw]odka|schnaps|tequila|soju|grappa|gin(?! tonic)|rh?um|ron|ginebra|brandy|rượu(?! vang)',
    '日本酒|焼酎|ウイスキー|ウォッカ|白酒|威士忌|伏特加|高粱酒?|소주|막걸리|위스키|보드카',
    [120, 2, 0, 0, 0, 60],
  ],
  [
    'latte',
    'latte|cappuccin[oi]|milchkaffee|café au lait|macchiato|flat white|café crème|cortados?|cà phê sữa|bạc xỉu',
    'ラテ|拿铁|拿鐵|라[테떼]|カフェオレ',
    [120, 12, 8, 4, 0, 250],
  ],
  [
    'coffee',
    'coffees?|kaffee|cafés?|caffè|cà phê|espress[oi]|americanos?',
    'コーヒー|咖啡|커피|エスプレッソ|アメリカーノ|[冰热熱]美式|아메리카노|에스프레소',
    [5, 0, 0, 0, 0, 200],
  ],
  [
    'yogurt',
    'yogh?urts?|joghurts?|yaourts?|yogur(?:es)?|sữa chua',
    'ヨーグルト|酸奶|優格|乳酪|요거트|요구르트',
    [120, 10, 10, 4, 0, 150],
  ],
  [
    'juice',
    'juices?|säfte|saft|\\p{L}+saft|jus|zumos?|jugos?|succ[oh]i?|nước ép|\\p{L}*schorle|nước (?:cam|mía|dừa)',
    'ジュース|果汁|주스',
    [110, 26, 1, 0, 0, 250],
  ],
  [
    'soda',
    '[ck]ola|coca|coke|soda|limonade|refrescos?|nước ngọt|limo|lemonade|fanta|gaseosas?',
    'コーラ|サイダー|可乐|可樂|汽水|콜라|사이다|雪碧',
    [140, 35, 0, 0, 0, 330],
  ],
  ['beer', 'beers?|biere?|bières?|cervezas?|birr[ae]|bia', 'ビール|啤酒|맥주', [150, 13, 1.5, 0, 0, 330]],
  [
    'wine',
    'wine|wein|vins?|vinos?|vin[oi]|rượu vang|champagner?|prosecco|sekt|cava',
    'ワイン|葡萄酒|红酒|紅酒|와인|シャンパン|香[槟檳]|샴페인',
    [125, 4, 0, 0, 0, 150],
  ],
  ['milk', 'milk|milch|lait|leche|sữa', '牛乳|ミルク|豆乳|牛奶|豆[浆漿]|우유|두유', [120, 12, 8, 5, 0, 250]],
  ['tea', 'tea|tee|thé|té|tè|trà', '紅茶|お茶|茶|녹차|홍차', [2, 0, 0, 0, 0, 250]],
];
