import { readPrice } from '../../../../src/domain/subscriptions/readPrice';
import { CURRENCIES, CYCLE, CYCLES, OWN_CURRENCY, PRICES, SPOKEN_PRICES, THOUSANDS } from './billWords';
import type { ChatLanguage } from './languageOf';
import { LATIN, wordsFor } from './words';

export type BillTerms = ReturnType<typeof billTermsIn>;

/** What a sentence says of a bill's price: "Film club for $9.99 a month". Dates are taken out before, and `more` may be prices. */
export function billTermsIn(text: string, language: ChatLanguage, more = /(?!)/) {
  const spoken = ` ${text.normalize('NFKC')} `;
  const plain = SPOKEN_PRICES.reduce((all, [said, written]) => all.replace(said, written as string), spoken);
  const [billingCycle, cycle] = CYCLES.find(([, words]) => words.test(plain)) ?? [];
  const rest = cycle ? plain.replace(cycle, CYCLE) : plain;
  const priced = rest.replace(DOSES, (dose) => dose.replace(/\d/g, ' '));
  const found = [...PRICES, more].map((price) => price.exec(priced)).find(Boolean);
  const { number, last = number, before, after: sign = before, cents } = found?.groups ?? {};
  return {
    price: last === undefined ? null : priceOf(cents ? `${last}.${cents}` : last),
    ...(sign && { currency: currencyOf(sign, language) }),
    ...(billingCycle && { billingCycle }),
    /** What else was said. */
    rest: found ? rest.replace(found[0], ' ') : rest,
  };
}

/** "20 mg every morning" costs nothing. */
const DOSES = new RegExp(
  `\\d[\\d.,]*\\s*(?:m[gl]|mcg|[µμ]g|${wordsFor('anyMedicine', LATIN)})(?!\\p{L})|\\d+\\s*(?:毫[克升]|ミリ|밀리|[粒錠锭片정])`,
  'giu',
);

/** The words that tell how often it is charged, such as "a month". */
export const cycleWordsIn = (text: string): string | undefined =>
  CYCLES.map(([, words]) => words.exec(text)?.[0]).find((words) => words !== undefined);

/** What no bill costs is no price: a slip of the finger, or less than a cent. */
function priceOf(number: string): number | null {
  // "260k", "1만 5천"
  const price = number
    .split(/(?<=[k천千만万萬])/i)
    .reduce((sum, part) => sum + (readPrice(part) ?? 1) * (THOUSANDS[part.slice(-1).toLowerCase()] ?? 1), 0);
  return price >= 0.01 && price < 1e10 ? price : null;
}

function currencyOf(sign: string, language: ChatLanguage): string {
  const known = CURRENCIES.find(([, signs]) => new RegExp(`^(?:${signs})$`, 'iu').test(sign));
  if (known) return known[0];
  if (sign === '¥' && language !== 'ja') return 'CNY';
  // "元" is the money of each place, and "$" that of few.
  return sign === '$' && !language.startsWith('zh-') ? 'USD' : OWN_CURRENCY[language];
}
