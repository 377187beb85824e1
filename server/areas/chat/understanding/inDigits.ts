import type { ChatLanguage } from './languageOf';
import { eastNumber } from './time/eastNumbers';
import { bare } from './withoutAccents';
import { wordsFor } from './words';

/** From one to nineteen, from twenty to sixty and ninety, and how a ten and a one are joined. */
type NumberWords = [ones: string, tens: string, join: (ten: string, one: string) => string];

const WORDS: Partial<Record<ChatLanguage, NumberWords>> = {
  en: [
    'one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen',
    'twenty thirty forty fifty sixty ninety',
    (ten, one) => `${ten} ${one}`,
  ],
  de: [
    'ein zwei drei vier fünf sechs sieben acht neun zehn elf zwölf dreizehn vierzehn fünfzehn sechzehn siebzehn achtzehn neunzehn',
    'zwanzig dreißig vierzig fünfzig sechzig neunzig',
    (ten, one) => `${one}und${ten}`,
  ],
  fr: [
    'une deux trois quatre cinq six sept huit neuf dix onze douze treize quatorze quinze seize dix_sept dix_huit dix_neuf',
    'vingt trente quarante cinquante soixante quatre_vingt_dix',
    (ten, one) => `${ten} ${one.replace('une', 'et un')}`,
  ],
  es: [
    'uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince dieciséis diecisiete dieciocho diecinueve',
    'veinte treinta cuarenta cincuenta sesenta noventa',
    (ten, one) => (ten === 'veinte' ? `veinti${one}` : `${ten} y ${one}`),
  ],
  it: [
    'uno due tre quattro cinque sei sette otto nove dieci undici dodici tredici quattordici quindici sedici diciassette diciotto diciannove',
    'venti trenta quaranta cinquanta sessanta novanta',
    (ten, one) => (/^[uo]/.test(one) ? ten.slice(0, -1) : ten) + one,
  ],
};

const TO_MINUTES = '(?:(?: uhr| heures?)?(?: y| e| et)? )';

/** What leads to the hour of "at eight thirty" and of "huit heures trente", and on to its minutes. */
const BEFORE_HOUR = `(?<=(?<!\\p{L})(?:${wordsFor('beforeHour')}) )`;

const plainName = (words: string): string => bare(words.toLowerCase()).replaceAll(/[-_]/g, ' ');

const NAMES = Object.fromEntries(
  Object.entries(WORDS).map(([language, [ones, tens, join]]) => {
    const small = ones.split(' ').map(plainName);
    const values = new Map(small.map((name, at) => [name, at + 1]));
    for (const [at, ten] of tens.split(' ').map(plainName).entries()) {
      const value = at === 5 ? 90 : 20 + at * 10;
      values.set(ten, value);
      for (const [place, one] of small.slice(0, 9).entries()) values.set(join(ten, one), value + place + 1);
    }
    // The longest first, so that "twenty-five" isn't "20-five".
    const names = [...values.keys()].sort((one, other) => other.length - one.length);
    const anyOf = (some: string[]) => `(?:${some.join('|')})`.replaceAll(' ', '[- ]');
    const hours = anyOf(names.filter((name) => Number(values.get(name)) <= 12));
    const others = anyOf(names.filter((name) => Number(values.get(name)) > 12));
    const pattern = new RegExp(
      `${BEFORE_HOUR}${hours}(?=${TO_MINUTES}${others}(?!\\p{L}))|(?<![\\p{L}\\d-]|(?:menos|moins|meno) )${others}(?![\\p{L}-]| (?:past|to) )`,
      'giu',
    );
    return [language, { values, pattern }];
  }),
);

/** "In twenty minutes" as "in 20 minutes"; up to twelve the words are as common as digits, and mean more. */
export function inDigits(text: string, language: ChatLanguage): string {
  const names = NAMES[language];
  if (!names) return text.replace(EAST, (said) => `${eastNumber(said)}`);
  let [end, hour] = [0, false];
  const parts = [...bare(text).matchAll(names.pattern)].map(({ 0: said, index }) => {
    const value = names.values.get(plainName(said)) ?? 0;
    const between = text.slice(end, index);
    // "At seven thirty"
    const part = (hour && between === ' ' ? ':' : between) + value;
    [end, hour] = [index + said.length, value <= 12];
    return part;
  });
  return parts.join('') + text.slice(end);
}

/** 「二十分後」, "이십 분 뒤"; 「十分」 alone is "enough". */
const EAST =
  /[二三四五六七八九]十[一二三四五六七八九]?(?=分|日間|時間|週間)|十[一二三四五六七八九](?=分|日間|時間)|[一二三四五六七八九十]+(?=時間|(?:分|日間?|週間|[かヶケ]月)(?:後|前|以内|おき|ごと|したら|経ったら|たったら)|分(?:間|だけ))|(?<![가-힣])(?:[이삼사오육칠팔구]?십[일이삼사오육칠팔구]?|[일이삼사오육칠팔구])(?= ?(?:분|일|주|개월) ?(?:뒤|후|전|동안|간|만|안에|마다))|(?<![가-힣])(?:[이삼사오육칠팔구]십[일이삼사오육칠팔구]?|십[일이삼사오육칠팔구])(?= ?분)/g;
