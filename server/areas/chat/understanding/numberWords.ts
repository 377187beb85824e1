import type { ChatLanguage } from './languageOf';

/** From one to nineteen, from twenty to sixty and ninety, and how a ten and a one are joined. */
type NumberWords = [ones: string, tens: string, join: (ten: string, one: string) => string];

export const WORDS: Partial<Record<ChatLanguage, NumberWords>> = {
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

/** 「二十分後」, "이십 분 뒤"; 「十分」 alone is "enough". */
export const EAST =
  /[二三四五六七八九]十[一二三四五六七八九]?(?=分|日間|時間|週間)|十[一二三四五六七八九](?=分|日間|時間)|[一二三四五六七八九十]+(?=時間|(?:分|日間?|週間|[かヶケ]月)(?:後|前|以内|おき|ごと|したら|経ったら|たったら)|分(?:間|だけ))|(?<![가-힣])(?:[이삼사오육칠팔구]?십[일이삼사오육칠팔구]?|[일이삼사오육칠팔구])(?= ?(?:분|일|주|개월) ?(?:뒤|후|전|동안|간|만|안에|마다))|(?<![가-힣])(?:[이삼사오육칠팔구]십[일이삼사오육칠팔구]?|십[일이삼사오육칠팔구])(?= ?분)/g;
