import { asWhole, asWord, EAST, LATIN, wordsFor } from './words';

/** The place of one in a row, as in "my third glass", but not "a third of it". */
export const ORDINAL = new RegExp(asWord('ordinal'), 'giu');

export const ARTICLE = new RegExp(
  `^(?:(?:${wordsFor('article', LATIN)})\\s+|[dl]'|${wordsFor('article', EAST)})`,
  'iu',
);

/** What stands between the things of a list, and not within the name of a dish. */
const AND = wordsFor('and');

/** What stands between the things of a list, and not within the name of a dish. */
export const BESIDES = new RegExp(
  `\\s+[还還]有\\s*|\\s*[,;&，、和跟與与]\\s*(?:(?:${AND}|그리고)\\s+)?|\\s+(?:${AND}|${wordsFor('orWith')})\\s+|(?<=\\p{Script=Hangul})(?:이랑|랑|하고)\\s+|(?<=\\p{Script=Han}|\\p{Script=Katakana}|\\p{Script=Hiragana})(?<!あ)と(?=.)`,
  'u',
);

const NUMBER_WORDS: [number, string][] = [
  [0.25, 'quarter, viertel, quart, cuarto, cuarta, quarto, quarta, 四分之一, 4分の1, ¼, 1/4'],
  [1 / 3, 'third, drittel, tiers, tercio, terzo, terza, 三分之一, 3分の1, 1/3'],
  [
    0.5,
    'half a, half an, a half, half, einen halben, eine halbe, ein halbes, un demi, une demie, un medio, un mezzo, halb, halbe, halber, halben, halbes, hälfte, demi, demie, moitié, medio, media, medios, medias, mitad, mezzo, mezza, metà, nửa, 半, 半分, 반, 절반, ½, 1/2',
  ],
  [1, 'a, an, one, ein, eine, einen, einer, un, une, uno, una, một, 一, ひとつ, 한, 하나'],
  [
    2,
    'two, twice, double, zwei, doppelt, doppelte, deux, dos, doble, due, doppio, hai, đôi, 二, 两, 兩, 俩, 倆, ふたつ, 두, 둘',
  ],
  [0.75, 'dreiviertel, 3/4, ¾'],
  [3, 'three, drei, trois, tres, tre, ba, 三, みっつ, 세, 셋'],
  [4, 'four, vier, quatre, cuatro, quattro, bốn, 四, 네, 넷'],
  [5, 'five, fünf, cinq, cinco, cinque, năm, 五, 다섯'],
  [6, 'six, sechs, seis, sei, sáu, 六, 여섯'],
  [7, 'seven, sieben, sept, siete, sette, bảy, 七, 일곱'],
  [8, 'eight, acht, huit, ocho, otto, tám, 八, 여덟'],
  [9, 'nine, neun, neuf, nueve, nove, chín, 九, 아홉'],
  [10, 'ten, zehn, dix, diez, dieci, mười, chục, 十, 열'],
  [11, 'eleven, elf, onze, once, undici'],
  [12, 'twelve, zwölf, douze, doce, dodici, dozen, dutzend, douzaine, docena, dozzina'],
];
export const NUMBERS = new Map(
  NUMBER_WORDS.flatMap(([number, words]) => words.split(', ').map((word) => [word, number] as const)),
);

/** A dozen are as many of whatever it is. */
export const UNITS: [unit: string | null, pattern: RegExp, size?: number][] = [
  ['bottle', asWhole('bottle')],
  ['box', asWhole('box')],
  ['bag', asWhole('bag')],
  ['can', asWhole('can')],
  ['pack', asWhole('pack')],
  [null, asWhole('dozen'), 12],
  [null, /^chục$/i, 10],
  ['liter', asWhole('litre')],
  ['ml', /^(?:ml|millilit(?:er|re)s?|毫升)$/i],
  ['gram', asWhole('gram')],
  ['kg', /^斤$/, 0.5],
  ['kg', asWhole('kilo')],
  ['tube', asWhole('tube')],
  ['roll', asWhole('roll')],
  ['piece', asWhole('piece')],
];

/** 「五百」, 「十二」 */
const OF_SIGNS =
  '[一二两兩三四五六七八九]?[十百](?<=十|[^十]百)[一二三四五六七八九十]*|[일이삼사오육칠팔구]백(?![가-힣]*[님일])';

const COUNT = String.raw`(?:${OF_SIGNS}|-?\d+(?:[.,]\d+)?(?![-/])|(?:${[...NUMBERS.keys()].join('|')})(?!\p{Script=Latin}))`;

const UNIT = String.raw`(?:${UNITS.map(([, { source }]) => source.slice(1, -1)).join('|')})(?!\p{Script=Latin})`;

const MORE = String.raw`(?:more|weitere[nrs]?|extra|autres|otr[oa]s|altr[ei])\s+`;

/** "Two of the ", "3 out of my 10 ": some of those that are there. */
const OUT_OF = String.raw`(?:${wordsFor('outOf')}) (?:(?:${wordsFor('thoseThere')}) )?(?:\d+ (?:(?:quả|trái|cái) )?)?`;

/** "Two bags of ", "4 more ", "3 slices of " */
const HOW_MUCH = String.raw`(?<count>${COUNT})[\s-]*(?:${MORE})?(?:(?:(?<unit>${UNIT})|(?!plus )\p{L}+(?= (?:of|de|di|d')))\s*(?:(?:of|de|di) |d'|の|的)?)?(?:(?<=\s)${OUT_OF})?`;

/** How much there is of what follows. */
export const AMOUNT = new RegExp(String.raw`(?<![\p{Script=Latin}\p{Script=Hangul}\d])${HOW_MUCH}$`, 'iu');

/** The same behind a name: "eggs 6 pieces", "eggs (12)", 「卵を6個」. */
export const AMOUNT_BEHIND = new RegExp(
  String.raw`(?<=^[\s,，をはがもは은는이가]*(?:${wordsFor('thereAre')}|\s)*)\(?(?<count>${COUNT})\s*(?:(?<unit>${UNIT})\)?|(?<=\(\d+)\))`,
  'iu',
);

/** The same in another part of the sentence: 「鸡蛋打折，囤了30个」. */
export const AMOUNT_TOLD = new RegExp(
  String.raw`(?<=[了共囤扛拎搬装裝买買])(?<count>${COUNT})\s*(?<unit>${UNIT})`,
  'giu',
);

/** The same within a name, where a word alone may be a part of it: 「三文鱼」, "ba chỉ". */
export const AMOUNT_WITHIN = new RegExp(
  String.raw`^(?=\d|(?!ba |double )\p{Script=Latin}+\s|${COUNT}\s*${UNIT})${HOW_MUCH}|^(?:${UNIT} (?:of|de|di)|[mk]?[gl]) |(?!\p{Script=Latin})\s*${COUNT}\s*${UNIT}$`,
  'iu',
);

const numberWords = [...NUMBERS.keys()];
const isLatin = (word: string) => /\p{Script=Latin}/u.test(word);
/** What only begins like a number, or ends so: a sandwich, salmon, tofu, dumplings. */
const NO_NUMBER = '(?!三明治|三文[鱼魚]|五花|八[宝寶]|두[부유])(?<!만(?=두))';

/** A number in digits or words. */
export const NUMBER = new RegExp(
  `${NO_NUMBER}(?:${OF_SIGNS}|${numberWords.filter((word) => !isLatin(word)).join('|')})|\\d+(?:[.,]\\d+)?|(?<!\\p{L})(?:${numberWords.filter(isLatin).join('|')})(?!\\p{L})`,
  'giu',
);

/** With no more than a word behind it: "a large (glass)". */
export const LAST_NUMBER = new RegExp(`(?:${NUMBER.source})(?=\\s*[^\\s\\d,，、。]*\\s*$)`, 'iu');

/** Each of several bills up to the next one: "the phone, $20 a month". */
export const PRICED = new RegExp(
  `(?:${BESIDES.source})?(\\D+\\d+(?:[.,]\\d+)*.*?)(?=${BESIDES.source}|$)`,
  'gu',
);
