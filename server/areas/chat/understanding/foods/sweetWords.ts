import type { FoodRow } from './dishWords';

/** What is eaten in between. */
export const SWEETS: FoodRow[] = [
  [
    'ice cream',
    'ice ?creams?|eis|glaces?|helados?|gelat[oi]|kem',
    'アイス|冰淇淋|雪糕|아이스크림',
    [210, 24, 4, 11, 1, 100],
  ],
  [
    'bar',
    '(?:granola|protein|cereal|energy|muesli|chocolate) bars?|(?:müsli|protein|eiweiß|schoko)riegel|barres? (?:de céréales|protéinées?|chocolatées?)|barritas? (?:de|energéticas?|proteicas?)|barrett[ae] (?:proteic\\p{L}*|ai cereali|energetic\\p{L}*)',
    'プロテインバー|蛋白棒|能量棒|(?:단백질|프로틴|에너지) ?바',
    [190, 22, 10, 7, 3, 50],
  ],
  [
    'crisps',
    'crisps|(?:potato |tortilla |kartoffel)?chips|nachos|bim ?bim',
    'ポテトチップス?|ポテチ|薯片|감자칩',
    [270, 26, 3, 17, 2, 50],
  ],
  ['popcorn', 'pop-?corn|palomitas|bắp rang(?: bơ)?', 'ポップコーン|爆米花|팝콘', [150, 18, 2, 8, 3, 30]],
  [
    'sweets',
    'sweets|candy|candies|gummy bears|süßigkeiten|gummibär\\p{L}+|bonbons?|lakritze?|caramelos?|golosinas|gominolas|chuches|caramell[ae]|kẹo',
    'キャンディー?|グミ|飴|糖果|[软軟]糖|사탕|젤리',
    [130, 32, 1, 0, 0, 40],
  ],
  [
    'pudding',
    'puddings?|flans?|crème (?:brûlée|caramel|dessert)|mousse au chocolat|compotes?|apfelmus|panna cotta|tiramis[uù]|milchreis|rice pudding|riz au lait|natillas|budin[oi]|chè',
    '(?<![ァ-ヶ])プリン(?![ァ-ヶ])|ゼリー|布丁|双皮奶|豆花|푸딩',
    [200, 28, 5, 7, 0, 130],
  ],
  [
    'pie',
    '(?:apple|cherry|pumpkin|pecan|meat|chicken) pies?|crumbles?|\\p{L}*strudel|tartes?|tartelettes?|crostat[ae]',
    'アップルパイ|タルト|(?:苹果|蘋果)派|蛋[挞撻塔]|에그타르트',
    [320, 42, 4, 15, 2, 120],
  ],
  [
    'rice cake',
    'mochi|bánh (?:dẻo|giò)',
    'お餅|大福|団子|年糕|麻糬|[汤湯][圆圓]|찹쌀떡|인절미|송편|가래떡',
    [130, 28, 2, 0.5, 0.5, 55],
  ],
  [
    'filled cake',
    'dorayaki|taiyaki',
    'たい焼き|どら焼き|車輪餅|红豆[饼餅]|붕어빵|호떡',
    [220, 42, 5, 4, 2, 80],
  ],
  [
    'cake',
    'cakes?|kuchen|torten?|gâteaux?|pastel(?:es)?|tartas?|tort[ae]|bánh ngọt|brownies?|cupcakes?|cheesecakes?|\\p{L}+kuchen|\\p{L}+torten?|stollen|panetton[ei]|pandoro|bizcochos?|roscón|bánh (?:kem|bông lan|trung thu)',
    'ケーキ|蛋糕|케이크|カステラ|月[饼餅]',
    [350, 50, 4, 15, 1, 100],
  ],
  [
    'chocolate',
    'chocolate|schoko\\p{L}*|chocolat|cioccolat[oa]|sô cô la',
    'チョコ|巧克力|초콜릿|초코',
    [210, 24, 3, 13, 3, 40],
  ],
  [
    'biscuit',
    'cookies?|biscuits?|kekse?|galletas?|biscott[oi]|bánh quy|plätzchen|lebkuchen|galletitas?',
    'クッキー|ビスケット|饼干|餅乾|曲奇|쿠키|(?<![가-힣])과자',
    [80, 11, 1, 4, 0.3, 17],
  ],
];
