import { isCommonWord } from './commonWords';
import { isFillerWord } from './fillerWords';
import { groceryIn } from './groceryWords';

export interface Thing {
  name: string;
  /** Whole units; 0 or less only if somebody says so. */
  quantity: number;
  /** Null when only a number was said. */
  unit: string | null;
  /** Days from today to its last one; null when nobody spoke of it. */
  goodFor: number | null;
}

/** A sign that no keyboard has says how many days a thing is good: the rest reads as if nobody had spoken of it. */
export const signFor = (days: number): string => String.fromCharCode(TODAY_SIGN + days);
export const SIGN = /\s*([\ue000-\uf8ff])\s*/u;
const TODAY_SIGN = 0xe400;

/** "Two bottles of wine", "6 eggs" and 「牛乳2本」 as what there is and how much of it. */
function thingIn(words: string): Thing {
  const sign = SIGN.exec(words)?.[1];
  const goodFor = sign ? sign.charCodeAt(0) - TODAY_SIGN : null;
  const rest = words.replace(SIGN, ' ');
  const plain = rest.trim().replace(MORE, '').replace(ARTICLE, '');
  const first = FIRST.exec(plain)?.groups ?? LAST.exec(plain)?.groups;
  if (!first?.name) return { name: plain, quantity: 1, unit: null, goodFor };
  const { count = '', unit = '', name } = first;
  const number = NUMBERS.get(count.toLowerCase()) ?? Number(count.replace(',', '.').replace('−', '-'));
  const known = UNITS.find(([, pattern]) => pattern.test(unit));
  // Stocks are counted in whole units.
  const [factor, small] =
    number % 1 && known?.[0] === 'liter' ? [1000, 'ml'] : [unit === '斤' ? 500 : 1, known?.[0] ?? null];
  const quantity = number > 0 ? Math.max(1, Math.round(number * factor)) : number;
  return { name: name.trim(), quantity, unit: small, goodFor };
}

export const withoutArticle = (words: string): string => words.replace(ARTICLE, '');

const ARTICLE =
  /^(?:some|the|my|our|d(?:er|ie|as|en)|de la|du|des|les?|la|el|l[ao]s|del|dei|della|il|lo|gli|ít|chút)\s+|^[dl]'/i;

/** Those of what somebody names in one breath. */
export const thingsIn = (words: string): Thing[] => partsOf(words).map(thingIn);

const partsOf = (words: string): string[] => words.split(BETWEEN).filter((part) => part.trim());

const BETWEEN =
  /\s*[,;&，、和跟與与]\s*(?:(?:and|und|et|y|e|và|그리고)\s+)?|\s+(?:and|n|und|et|ni|y|e|và|với|그리고)\s+|(?<=\p{Script=Hangul})(?:이랑|랑|하고)\s+|(?<=\p{Script=Han}|\p{Script=Katakana}|\p{Script=Hiragana})(?<!あ)と(?=.)/u;

/** The groceries of a sentence without what else it tells: "back from the shop with eggs, for mum" has eggs. */
export const groceriesIn = (text: string): string[] =>
  partsOf(text).flatMap((part) => namesIn(part).filter((name) => groceryIn(name)));

/** "Milk for mum" is more than the name of a thing. */
export const isOnlyName = (words: string): boolean => namesIn(words).join() === words.trim();

/** What stands between words that are no part of a name. */
const namesIn = (part: string): string[] =>
  part
    .replace(/\S+/g, (word) => (isBeside(word.toLowerCase()) ? '\n' : word))
    .split(/\s*\n\s*/)
    .map((name) => name.replace(LINKS, '').trim())
    .filter((name) => name);

const isBeside = (word: string): boolean =>
  (isCommonWord(word) || isFillerWord(word)) && !NUMBERS.has(word) && !/^(?:of|de|di|del|du)$/.test(word);

const LINKS = /^(?:(?:of|de|di|del|du)(?!\p{L})\s*)+|(?:\s+(?:of|de|di|del|du))+$|^[dl]'/giu;

const NUMBERS = new Map(
  [
    'a an one ein eine einen einer un une uno una một 一 한 하나',
    'two zwei deux dos due hai 二 两 兩 두 둘',
    'three drei trois tres tre ba 三 세 셋',
    'four vier quatre cuatro quattro bốn 四 네 넷',
    'five fünf cinq cinco cinque năm 五 다섯',
    'six sechs seis sei sáu 六 여섯',
    'seven sieben sept siete sette bảy 七 일곱',
    'eight acht huit ocho otto tám 八 여덟',
    'nine neun neuf nueve nove chín 九 아홉',
    'ten zehn dix diez dieci mười 十 열',
    'eleven elf onze once undici',
    'twelve zwölf douze doce dodici dozen dutzend douzaine docena dozzina',
  ].flatMap((words, place) => words.split(' ').map((word) => [word, place + 1] as const)),
);

const UNITS: [unit: string, pattern: RegExp][] = [
  ['bottle', /^(?:bottles?|flaschen?|bouteilles?|botellas?|bottigli[ae]|chai|本|瓶|병)$/i],
  ['box', /^(?:box(?:es)?|cartons?|schachteln?|kartons?|boîtes?|cajas?|scatol[ae]|hộp|箱|盒|상자)$/i],
  [
    'bag',
    /^(?:bags?|beutel|tüten?|säcke?|sacs?|sachets?|bolsas?|bust[ae]|sacchett[oi]|túi|gói|袋|包|봉지?)$/i,
  ],
  ['can', /^(?:cans?|tins?|dosen?|canettes?|latas?|lattin[ae]|lon|罐|缶|캔)$/i],
  ['pack', /^(?:packs?|packets?|packung(?:en)?|päckchen|paquets?|paquetes?|pacchett[oi]|パック|팩)$/i],
  ['liter', /^(?:l|lit(?:er|re)s?|litros?|litr[oi]|lít|リットル|升|리터)$/i],
  ['ml', /^(?:ml|millilit(?:er|re)s?|毫升)$/i],
  ['gram', /^(?:g|gr|grams?|gramm|grammes?|gramos?|gramm[oi]|グラム|克|斤|그램)$/i],
  ['kg', /^(?:kg|kilos?|kilogramm?s?|chil[oi]|ký|公斤|キロ|킬로)$/i],
  ['tube', /^(?:tubes?|tuben?|tubos?|tubett[oi]|tuýp|支|튜브)$/i],
  ['roll', /^(?:rolls?|rollen?|rouleaux?|rollos?|rotol[oi]|cuộn|卷|ロール|롤)$/i],
  [
    'piece',
    /^(?:pieces?|stück|stücke|laibe?|miches?|barras?|pagnott[ae]|pièces?|piezas?|pezz[oi]|quả|trái|cái|個|个|颗|顆|つ|枚|개)$/i,
  ],
];

const COUNT = String.raw`(?<count>[-−]?\d+(?:[.,]\d+)?|${[...NUMBERS.keys()].join('|')})`;
const UNIT = UNITS.map(([, { source }]) => source.slice(4, -2)).join('|');
/** "Four more eggs" are eggs. */
const MORE = new RegExp(
  `^(?:noch|encore|otr[oa]s|altr[ei]|thêm)\\s+(?=${COUNT.replace('?<count>', '?:')}\\s)` +
    `|(?<=^${COUNT.replace('?<count>', '?:')}\\s)(?:more|weitere[nrs]?|extra|autres|otr[oa]s|altr[ei])\\s` +
    '|(?<=\\d.*)\\s+(?:de plus|en plus|más|in più|더|nữa)$|を?(?:あと|もう)(?=\\d)',
  'giu',
);
/** "Two loaves of bread" are bread. */
const FIRST = new RegExp(
  String.raw`^(?!一半|두[부유])(?:a\s+|(?:ein|une|una)\s+(?=d[ou]))?${COUNT}(?:\s+|(?=[^\x00-\x7f])|(?<=\d)(?=[a-z]))(?:(?<unit>${UNIT})(?:\s+|(?=\P{Script=Latin}))|\p{L}+ (?=of ))?(?:of |de |d'|di |の|的)?(?<name>.+)$`,
  'iu',
);
const LAST = new RegExp(String.raw`^(?<name>.*?\P{Script=Latin})\s*${COUNT}\s*(?<unit>${UNIT})$`, 'iu');
