/** The words for small numbers and parts of one, in all languages. */
export const AMOUNTS: [words: string, value: number][] = [
  [
    'half|halb\\p{L}*|hälfte|demie?|moitié|mitad|medi[oa]s?|metà|mezz[oa]|một nửa|nửa|半分|半|반|절반|½|1/2',
    0.5,
  ],
  ['quarter|viertel|quart|cuarto|quarto|四分之一|4分の1|¼|1/4', 0.25],
  ['third|drittel|tiers|tercio|terzo|三分之一|3分の1|1/3', 1 / 3],
  ['double|doppelt\\p{L}*|twice|le double|el doble|il doppio|gấp đôi|2倍|两倍|兩倍|두 배', 2],
  ['one|eine?[nmrs]?|une?|un[oa]?|một|一|ひとつ|한|하나', 1],
  ['two|zwei|deux|dos|due|hai|二|两|兩|ふたつ|두|둘', 2],
  ['three|drei|trois|tres|tre|ba|三|みっつ|세|셋', 3],
  ['four|vier|quatre|cuatro|quattro|bốn|四|네|넷', 4],
  ['five|fünf|cinq|cinco|cinque|năm|五|다섯', 5],
  ['six|sechs|seis|sei|sáu|六|여섯', 6],
];

/** The place of one in a row, as in "my third glass", but not "a third of it". */
export const ORDINAL = new RegExp(
  `(?<!\\p{L})(?:${[
    '\\d+(?:st|nd|rd|th|er|e|ème|[ºª°])|\\d+\\.(?= \\p{L})',
    '(?<!an? |one |two )third(?! of)|(?<!un[oa]? )(?:cuart[oa]|quart[oa]|terz[oa])(?! d)|thứ \\S+',
  ].join(
    '|',
  )})(?!\\p{L})|第[\\d一二三四五六七八九十]+|[\\d一二三四五六七八九十]+(?=[杯本個つ]目)|\\S+ ?번째|\\S+(?=[잔병]째)`,
  'giu',
);

export const ARTICLE =
  /^(?:some|those|the|my|our|d(?:er|ie|as|en)|de la|du|des?|les?|la|el|l[ao]s|del|dei|della|il|lo|gli|ít|chút)\s+|^[dl]'|^碗(?=[一-龥]{2})/i;

/** What stands between the things of a list, and not within the name of a dish. */
export const BESIDES =
  /\s+[还還]有\s*|\s*[,;&，、和跟與与]\s*(?:(?:and|und|et|y|e|và|그리고)\s+)?|\s+(?:and|n|or|und|oder|et|ni|ou|y|e|và|với|그리고)\s+|(?<=\p{Script=Hangul})(?:이랑|랑|하고)\s+|(?<=\p{Script=Han}|\p{Script=Katakana}|\p{Script=Hiragana})(?<!あ)と(?=.)/u;

/** "Bag of rice" */
export const LINK = /^(?:of|de|di|del|du)$/;

export const NUMBERS = new Map(
  [
    'a an one ein eine einen einer un une uno una một 一 한 하나',
    'two twice zwei deux dos due hai 二 两 兩 두 둘',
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

export const UNITS: [unit: string, pattern: RegExp, size?: number][] = [
  ['bottle', /^(?:bottles?|flaschen?|bouteilles?|botellas?|bottigli[ae]|chai|本|瓶|병)$/i],
  ['box', /^(?:box(?:es)?|cartons?|schachteln?|kartons?|boîtes?|cajas?|scatol[ae]|hộp|箱|盒|상자)$/i],
  [
    'bag',
    /^(?:bags?|beutel|tüten?|säcke?|sacs?|sachets?|bolsas?|bust[ae]|sacchett[oi]|túi|gói|袋|包|봉지?)$/i,
  ],
  ['can', /^(?:cans?|tins?|dosen?|canettes?|latas?|lattin[ae]|lon|罐|缶|캔)$/i],
  [
    'pack',
    /^(?:packs?|packets?|trays?|packung(?:en)?|päckchen|paquets?|paquetes?|pacchett[oi]|vỉ|khay|パック|팩|판)$/i,
  ],
  ['liter', /^(?:l|lit(?:er|re)s?|litros?|litr[oi]|lít|リットル|升|리터)$/i],
  ['ml', /^(?:ml|millilit(?:er|re)s?|毫升)$/i],
  ['gram', /^(?:g|gr|grams?|gramm|grammes?|gramos?|gramm[oi]|グラム|克|그램)$/i],
  ['gram', /^(?:斤)$/, 500],
  ['kg', /^(?:kg|kilos?|kilogramm?s?|chil[oi]|ký|公斤|キロ|킬로)$/i],
  ['tube', /^(?:tubes?|tuben?|tubos?|tubett[oi]|tuýp|支|튜브)$/i],
  ['roll', /^(?:rolls?|rollen?|rouleaux?|rollos?|rotol[oi]|cuộn|卷|ロール|롤)$/i],
  [
    'piece',
    /^(?:pieces?|stück|stücke|laibe?|miches?|barras?|pagnott[ae]|pièces?|piezas?|pezz[oi]|quả|trái|cái|bunch(?:es)?|blocks?|heads?|loa(?:f|ves)|jars?|gläser|glas|bocal|bocaux|tarros?|vasett[oi]|lọ|hũ|bunde?|köpfe?|bottes?|barquettes?|vaschett[ae]|bandejas?|schalen?|bechern?|punnets?|manojos?|mazz[oi]|bó|mớ|個|个|颗|顆|つ|枚|束|把|丁|玉|株|块|塊|条|條|根|개|단|모|마리)$/i,
  ],
];

const COUNT = String.raw`(?<count>[-−]?\d+(?:[.,]\d+)?|${[...NUMBERS.keys()].join('|')})`;

const UNIT = UNITS.map(([, { source }]) => source.slice(4, -2)).join('|');

/** How much there is of what follows: "two bags of ". */
export const AMOUNT = new RegExp(
  String.raw`(?:(?<![\p{Script=Latin}\d])${COUNT}\s*(?:(?:${UNIT})\s*(?:(?:of|de|di) |d'|の|的)?)?|[-−])$`,
  'iu',
);

/** The same behind a name: "eggs 6 pieces", 「卵を6個」. */
export const AMOUNT_BEHIND = new RegExp(
  String.raw`(?<=^[\s,，を]*(?:[买買]了)?\s*)${COUNT}\s*(?:${UNIT})(?!\p{Script=Latin})`,
  'iu',
);

/** What Korean adds to a name: "with (eggs)", "nothing but (kimchi)". */
export const PARTICLE = /(?<=[가-힣])(?:밖에|으?로|만|이?랑|하고|[은는을를])$/;

/** "Four more eggs" are eggs. */
export const MORE = new RegExp(
  `^(?:noch|encore|otr[oa]s|altr[ei]|thêm)\\s+(?=${COUNT.replace('?<count>', '?:')}\\s)` +
    `|(?<=^${COUNT.replace('?<count>', '?:')}\\s)(?:more|weitere[nrs]?|extra|autres|otr[oa]s|altr[ei])\\s` +
    '|(?<=\\d.*)\\s+(?:de plus|en plus|más|in più|더|nữa)$|を?(?:あと|もう)(?=\\d)',
  'giu',
);

/** "Two loaves of bread" are bread. */
export const FIRST = new RegExp(
  String.raw`^(?!一半)(?:a\s+|(?:ein|une|una)\s+(?=d[ou]))?${COUNT}(?:\s+|(?<![가-힣])(?=[^\x00-\x7f])|(?<=\d)(?=[a-z]))(?:(?<unit>${UNIT})(?:\s+|(?=\P{Script=Latin}))|\p{L}+ (?=of ))?(?:of |de |d'|di |の|的)?(?<name>.+)$`,
  'iu',
);

export const LAST = new RegExp(
  String.raw`^(?<name>.*?\P{Script=Latin})\s*${COUNT}\s*(?<unit>${UNIT})$`,
  'iu',
);

const numberWords = [...NUMBERS.keys()];
const isLatin = (word: string) => /\p{Script=Latin}/u.test(word);
/** A number in digits or words. */
export const NUMBER = new RegExp(
  `\\d+(?:[.,]\\d+)*|(?<!\\p{L})(?:${numberWords.filter(isLatin).join('|')})(?!\\p{L})|${numberWords.filter((word) => !isLatin(word)).join('|')}`,
  'giu',
);

export const MONEY = /^(?:[€$£¥]|eur(?:os?)?|dollars?|bucks|pounds|円|元|块|塊|원)$/;
