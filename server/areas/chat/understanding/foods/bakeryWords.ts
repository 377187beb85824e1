import type { FoodRow } from './dishWords';

/** Of flour, and what goes on it. */
export const BAKERY: FoodRow[] = [
  [
    'waffle',
    'waffles?|waffeln?|gaufres?|gofres?',
    'ワッフル|[华華]夫[饼餅]?|窩夫|와플',
    [290, 33, 7, 14, 1, 100],
  ],
  [
    'french toast',
    'french toast|arme ritter|pain perdu|torrijas?',
    'フレンチトースト|法式吐司|西多士|프렌치 ?토스트',
    [300, 36, 10, 12, 1, 130],
  ],
  ['fried dough', 'youtiao|quẩy', '油[条條]', [230, 25, 4, 13, 1, 60]],
  ['pretzels', 'pretzels|salzstangen', 'プレッツェル|프레첼', [115, 24, 3, 1, 1, 30]],
  [
    'crispbread',
    'crisp ?bread|knäckebrot|zwieback|reiswaffeln?|rice cakes?|crackers?|biscottes?|galettes? de riz|fett[ae] biscottat[ae]|taralli',
    'クラッカー|せんべい|仙[贝貝]|크래커',
    [40, 8, 1, 0.5, 0.5, 10],
  ],
  [
    'pastry',
    'croissants?|do(?:ugh)?nuts?|muffins?|bagels?|brezeln?|krapfen|cornett[oi]|brioches?|churros?|pain au chocolat|bánh bao|br[eö]t?zen|zimtschnecken?|(?:cinnamon|sausage) rolls?|scones?|pains? aux raisins|chaussons? aux pommes|medialunas?|pan dulce|magdalenas?',
    'クロワッサン|ドーナツ|肉まん|甜甜圈|可颂|可頌|包子|[馒饅][头頭]|크루아상|도넛|호빵|スコーン|メロンパン|カレーパン|あんパン|菠[萝蘿][包麵]|牛角包|베이글|머핀|스콘|소금빵|단팥빵',
    [260, 32, 6, 12, 1, 70],
  ],
  [
    'roll',
    '(?:bread|crusty) rolls?|(?<!(?:toilet|paper|kitchen|film) )rolls|buns|brötchen|semmeln?|schrippen?|weckerl|petits pains(?! au)|panecillos?|bolillos?',
    'ロールパン|餐包|小[面麵]包|모닝빵',
    [160, 30, 5, 1.5, 2, 60],
  ],
  [
    'flatbread',
    'tortillas?|naan|pita|fladenbrot|chapatis?|focacc?ia',
    'トルティーヤ|烙[饼餅]|또띠아',
    [180, 33, 6, 3, 2, 70],
  ],
  [
    'bread',
    'toasts?|bread|brote?|pain|pan|tostadas?|pane|bánh mì|baguettes?|tartines?|ciabatta|(?:butter|vollkorn|schwarz|toast|marmeladen|honig)brote?',
    'トースト|パン(?!ケ)|吐司|多士|面包|麵包|토스트|빵|바게트|식빵',
    [90, 16, 3, 1, 1, 35],
  ],
  [
    'nut spread',
    "nutella|peanut butter|erdnussbutter|beurre de cacahuètes?|(?:crema|mantequilla) de (?:cacahuate|cacahuete|maní)|burro d['’]arachidi|bơ đậu phộng",
    'ピーナッツバター|花生[酱醬]|땅콩버터|누텔라',
    [100, 8, 3, 7, 1, 18],
  ],
  [
    'jam',
    '(?<!(?:traffic|paper) )jam|marmalade|marmeladen?|konfitüren?|confitures?|mermeladas?|marmellat[ae]|mứt',
    'ジャム|果[酱醬]|딸기잼|(?<![가-힣])잼(?!있)',
    [50, 13, 0, 0, 0.2, 20],
  ],
  [
    'sauce',
    '\\p{L}*sauces?|ketchup|mayonnaise|mustard|\\p{L}*soßen?|senf|moutarde|mayonesa|salsa d[ei] \\p{L}+|maionese|nước mắm',
    '(?<![ァ-ヶ])ソース(?!コ)|ケチャップ|マヨネーズ|[番蕃]茄[酱醬]|케첩|마요네즈',
    [60, 5, 1, 4, 0.5, 50],
  ],
  ['honey', 'honey|honig|miele?|mật ong', 'はちみつ|ハチミツ|蜂蜜|벌꿀', [60, 17, 0, 0, 0, 20]],
  [
    'butter',
    'butter|margarine?|beurre|mantequilla|burro|(?<=mì )bơ',
    'バター|[黄黃]油|牛油(?!果)|버터',
    [75, 0, 0, 8, 0, 10],
  ],
  [
    'cottage cheese',
    'cottage cheese|quark|hüttenkäse|skyr|fromage blanc|requesón|ricotta',
    'カッテージチーズ|코티지 ?치즈',
    [120, 6, 15, 4, 0, 150],
  ],
  [
    'cheese',
    'cheese|käse|fromages?|quesos?|formaggi[oo]?|phô mai|feta|mozz?arella|parmesan|parmigiano|camembert|gouda|frischkäse',
    'チーズ|奶酪|芝士|起司|치즈|모짜렐라',
    [110, 1, 7, 9, 0, 30],
  ],
  [
    'cold cuts',
    'ham|bacon|salami|salame|schinken|speck|aufschnitt|leberwurst|jambon|jamón|chorizo|prosciutto|mortadella|chả lụa',
    'ハム(?!スター)|ベーコン|火腿|培根|베이컨|(?<![가-힣])햄(?![버스])',
    [90, 1, 8, 6, 0, 40],
  ],
  [
    'sausage',
    'sausages?|\\p{L}*(?:würst\\p{L}*|wurst)|saucisses?|salchichas?|salsicc[ei]a?|wurstel|xúc xích|lạp xưởng',
    'ソーセージ|ウインナー|香[肠腸]|소시지',
    [250, 2, 12, 21, 0, 90],
  ],
  [
    'cereal',
    'cereals?|m[uü]e?sli|cornflakes|céréales|granola',
    'シリアル|グラノーラ|麦片|麥片|시리얼|그래놀라',
    [220, 42, 6, 4, 5, 60],
  ],
];
