import type { CurrencyCode } from '../../../../src/domain/subscriptions/currencies';
import { readPrice } from '../../../../src/domain/subscriptions/readPrice';
import type { BillingCycle } from '../../../../src/domain/subscriptions/subscription';
import type { ChatLanguage } from './languageOf';

export interface BillTerms {
  price: number | null;
  /** Null when none was said and the language tells none, and for those that bills can't be kept in. */
  currency: CurrencyCode | null;
  /** Whether it was said, and isn't only the usual one of the language. */
  isCurrencySaid: boolean;
  /** Null when none was said; "other" for weeks and quarters. */
  billingCycle: BillingCycle | 'other' | null;
  /** What is left: the name, if it was said. */
  words: string;
}

/** What a sentence says of a bill's price: "Film club for $9.99 a month". Dates are taken out before. */
export function billTermsIn(text: string, language: ChatLanguage): BillTerms {
  let rest = ` ${text.normalize('NFKC')} `;
  let billingCycle: BillTerms['billingCycle'] = null;
  for (const [cycle, words] of CYCLES) {
    if (!words.test(rest)) continue;
    rest = rest.replace(words, CYCLE);
    billingCycle = cycle;
    break;
  }
  const found = PRICES.map((price) => price.exec(rest)).find((one) => one !== null);
  const { number, last = number, before, after, cents } = found?.groups ?? {};
  const sign = (before || after || '').trim();
  if (found) rest = rest.slice(0, found.index) + GAP + rest.slice(found.index + found[0].length);
  return {
    price: last === undefined ? null : priceOf(cents ? `${last}.${cents}` : last),
    currency: currencyOf(sign, language),
    isCurrencySaid: !!sign,
    billingCycle,
    words: nameIn(rest),
  };
}

/** The words that tell how often it is charged, such as "a month". */
export const cycleWordsIn = (text: string): string | undefined =>
  CYCLES.map(([, words]) => words.exec(text)?.[0]).find((words) => words !== undefined);

/** What no bill costs is no price: a slip of the finger, or less than a cent. */
function priceOf(number: string): number | null {
  // "260k"
  const price = (readPrice(number) ?? 0) * (/k$/i.test(number) ? 1000 : 1);
  return price >= 0.01 && price < 1e10 ? price : null;
}

const GAP = '\ufffc';
const CYCLE = '\ufffb';

const word = (words: string) => String.raw`(?<![\p{Script=Latin}])(?:${words})(?![\p{Script=Latin}])`;
const per = (unit: string) =>
  String.raw`(?:/\s*|(?<![\p{Script=Latin}])(?:an?|per|each|every|pro|im|jeden|jedes|je|par|chaque|al|por|cada|a la|all'|ogni|mỗi|một|hàng)\s+)(?:${unit})(?![\p{Script=Latin}])`;
const anyOf = (...parts: string[]) => new RegExp(parts.join('|'), 'iu');

const CYCLES: [Exclude<BillTerms['billingCycle'], null>, RegExp][] = [
  [
    'other',
    anyOf(
      per('weeks?|quarter|woche|quartal|semaine|trimestre|semana|settimana|tuần|quý'),
      word(
        'weekly|quarterly|wöchentlich|vierteljährlich|hebdomadaire|trimestriel|semanal|trimestral|settimanale|trimestrale',
      ),
      '每周|每週|每季度?|毎週|週額|3か月ごと|매주|분기마다',
    ),
  ],
  [
    'monthly',
    anyOf(
      per('months?|mo|monat|mois|mes|mese|tháng'),
      word('monthly|monatlich|mensuel(?:lement)?|mensual(?:es|mente)?|mensil[ei]|mensilmente'),
      '毎月|月々|月額|ひと月|1[かヶ]月|[每一]个?個?月|月付|月费|月費|매달|매월|월간|한 달에?|월 ?(?=[\\d₩$])',
    ),
  ],
  [
    'yearly',
    anyOf(
      per('years?|yr|jahr|ans?|année|año|anno|năm'),
      word('yearly|annually|jährlich|annuel(?:lement)?|anual(?:es|mente)?|annual[ei]|annualmente'),
      '毎年|年額|年間|[每一]年|年付|年费|年費|매년|연간|일 ?년에?|1년에|연 ?(?=[\\d₩$])',
    ),
  ],
  [
    'once',
    anyOf(
      word('once|one[- ]time|einmalig|une (?:seule )?fois|una (?:sola )?vez|pago único|una tantum|một lần'),
      '買い切り|一回のみ|一次性|买断|買斷|일회성|한 번만?',
    ),
  ],
];

/** "HK$" stands before "$", so that it is found whole. The last row has what bills can't be kept in. */
const CURRENCIES: [CurrencyCode | null, string][] = [
  ['HKD', 'HK\\$|HKD|港[币幣元]|蚊'],
  [null, 'NT\\$|TWD|新?[台臺][币幣]|₫|VND|đồng|đ|CHF|Franken|francs?|₹|rupees?|CA\\$|A\\$|CAD|AUD'],
  ['USD', 'US\\$|USD|US dollars?|dollars?|bucks|dólares?|dollari|美[元金]|ドル|달러|đô(?: la)?(?: Mỹ)?'],
  ['EUR', '€|EUR|euros?|[欧歐](?:元|(?![洲美盟]))|ユーロ|유로'],
  ['GBP', '£|GBP|pounds?|quid|Pfund|livres?|libras?|sterline|英[镑鎊]|ポンド|파운드'],
  ['JPY', 'JP¥|JPY|yen|円|日[元圓]|엔'],
  ['KRW', '₩|KRW|won|원|[韩韓]元'],
  ['CNY', 'CN¥|CNY|RMB|yuan|人民[币幣]'],
];
/** Signs of several currencies. */
const SHARED = '¥|\\$|元|块钱?|塊錢?';

const SIGN = [...CURRENCIES.map(([, signs]) => signs), SHARED].join('|');
const NUMBER = String.raw`(?<number>\d(?:[\d.,]*\d)?(?:k(?![\p{L}]))?)`;
const PRICES = [
  // "12 euros 50", "12€50"
  String.raw`(?<![\d.,])(?<number>\d+)\s*(?<after>${SIGN})\s*(?<cents>\d\d)(?=\s*(?:[,，${CYCLE}]|$))`,
  String.raw`(?<before>(?<![\p{Script=Latin}])(?:${SIGN}))\s*${NUMBER}`,
  String.raw`${NUMBER}\s*(?<after>(?:${SIGN})(?![\p{Script=Latin}]))`,
  String.raw`${NUMBER}\s*(?=${CYCLE})`,
  String.raw`(?<=${CYCLE}\s*)${NUMBER}`,
  // A number that ends the sentence, but not that of "Club 21".
  String.raw`(?<=[,:，、：]\s*)${NUMBER}(?=\s*$)|(?<![\d.,])(?<last>\d+[.,]\d\d)(?!\d)`,
].map((price) => new RegExp(price, 'iu'));

const OWN: Partial<Record<ChatLanguage, CurrencyCode>> = {
  ...{ en: 'USD', de: 'EUR', fr: 'EUR', es: 'EUR', it: 'EUR' },
  ...{ ja: 'JPY', ko: 'KRW', zh: 'CNY', 'zh-HK': 'HKD' },
};

function currencyOf(sign: string, language: ChatLanguage): CurrencyCode | null {
  if (!sign) return OWN[language] ?? null;
  const known = CURRENCIES.find(([, signs]) => new RegExp(`^(?:${signs})$`, 'iu').test(sign));
  if (known) return known[0];
  if (sign === '¥') return language === 'ja' ? 'JPY' : 'CNY';
  if (sign === '$') return language === 'zh-HK' ? 'HKD' : language === 'zh-TW' ? null : 'USD';
  // "元" is the money of each place.
  return OWN[language] ?? null;
}

/** The first words that are more than what led to the price. */
function nameIn(rest: string): string {
  for (const part of rest.split(/[\ufffb\ufffc,，、:：;；\n]/)) {
    let name = part.trim();
    for (let last = ''; last !== name; ) {
      last = name;
      name = name.replace(LEADS, '').replace(TRAILS, '').trim();
    }
    if (/[\p{L}\p{N}]/u.test(name)) return name;
  }
  return '';
}

const LEADS =
  /^[\s"“”„«»「」『』()\-–.]+|^(?:for|to|it costs|costs?|at|für|zu|kostet|pour|à|coûte|para|por|a|cuesta|per|costa|với giá|giá)(?=\s|$)\s*|^(?:は|が|で|を|に|的|是|은|는|이|가)(?=\s|$)/i;
const TRAILS =
  /[\s"“”„«»「」『』()\-–.!?。！？]+$|(?:^|\s+)(?:for|at|is|costs?|für|kostet|zu|pour|à|coûte|por|a|cuesta|per|costa|với giá|giá)$|(?<=.)(?:は|が|で|を|に|的|要|은|는|이|가|에|이고)$/i;
