import type { CurrencyCode } from '../../../../src/domain/subscriptions/currencies';
import { readPrice } from '../../../../src/domain/subscriptions/readPrice';
import type { BillingCycle } from '../../../../src/domain/subscriptions/subscription';
import { CURRENCIES, CYCLE, CYCLES, GAP, LEADS, OWN_CURRENCY, PRICES, THOUSANDS, TRAILS } from './billWords';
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

/** "It's 45 pounds" says no more than what something costs. */
export const isPrice = (text: string): boolean => {
  const { price, words } = billTermsIn(text, 'en');
  return price !== null && !words;
};

/** The words that tell how often it is charged, such as "a month". */
export const cycleWordsIn = (text: string): string | undefined =>
  CYCLES.map(([, words]) => words.exec(text)?.[0]).find((words) => words !== undefined);

/** What no bill costs is no price: a slip of the finger, or less than a cent. */
function priceOf(number: string): number | null {
  // "260k", "1만 5천"
  const price = [...number.matchAll(/([\d.,]*)([k천千만万萬]?)/giu)].reduce(
    (sum, [part, digits = '', unit = '']) =>
      part ? sum + (readPrice(digits) ?? 1) * (THOUSANDS[unit.toLowerCase()] ?? 1) : sum,
    0,
  );
  return price >= 0.01 && price < 1e10 ? price : null;
}

function currencyOf(sign: string, language: ChatLanguage): CurrencyCode | null {
  if (!sign) return OWN_CURRENCY[language] ?? null;
  const known = CURRENCIES.find(([, signs]) => new RegExp(`^(?:${signs})$`, 'iu').test(sign));
  if (known) return known[0];
  if (sign === '¥') return language === 'ja' ? 'JPY' : 'CNY';
  if (sign === '$') return language === 'zh-HK' ? 'HKD' : language === 'zh-TW' ? null : 'USD';
  // "元" is the money of each place.
  return OWN_CURRENCY[language] ?? null;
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
