/** The currencies that bills can be kept in, in the order in which they are offered. */
export const CURRENCY_CONFIG = {
  USD: { labelKey: 'subscription.currency_names.usd', symbol: '$', flag: '🇺🇸' },
  CNY: { labelKey: 'subscription.currency_names.cny', symbol: '¥', flag: '🇨🇳' },
  EUR: { labelKey: 'subscription.currency_names.eur', symbol: '€', flag: '🇪🇺' },
  JPY: { labelKey: 'subscription.currency_names.jpy', symbol: '¥', flag: '🇯🇵' },
  GBP: { labelKey: 'subscription.currency_names.gbp', symbol: '£', flag: '🇬🇧' },
  KRW: { labelKey: 'subscription.currency_names.krw', symbol: '₩', flag: '🇰🇷' },
  HKD: { labelKey: 'subscription.currency_names.hkd', symbol: 'HK$', flag: '🇭🇰' },
} as const;

export type CurrencyCode = keyof typeof CURRENCY_CONFIG;

/** The rates' base, and the currency in which sums show at first. */
export const BASE_CURRENCY: CurrencyCode = 'USD';

/** What one unit is worth in US dollars; nothing updates it. The last ones come from bills that were told in words. */
export const EXCHANGE_RATES: Record<string, number> = {
  USD: 1,
  CNY: 0.14,
  EUR: 1.08,
  JPY: 0.007,
  GBP: 1.27,
  KRW: 0.00076,
  HKD: 0.13,
  TWD: 0.031,
  VND: 0.00004,
  CHF: 1.13,
  CAD: 0.73,
  AUD: 0.66,
  INR: 0.012,
  MXN: 0.055,
};

/** Stands for an amount's digits while the user hides them. */
export const MASKED_AMOUNT = '****';

interface CurrencyDisplay {
  labelKey: string;
  symbol: string;
  flag: string;
}

/** A currency that the table lacks stands as its own name and symbol. */
export const getCurrencyDisplay = (code: string): CurrencyDisplay =>
  isKnown(code) ? CURRENCY_CONFIG[code] : { labelKey: code, symbol: code, flag: '💱' };

/** "$9.99" */
export const formatPrice = (amount: number, currency: string): string =>
  getCurrencyDisplay(currency).symbol + amount.toFixed(2);

/** An amount in the pieces that screens set in different sizes: "$", "1,234" and ".50". */
export function splitAmount(
  amount: number,
  currency: string,
  isHidden = false,
): { symbol: string; whole: string; fraction: string } {
  const { symbol } = getCurrencyDisplay(currency);
  if (isHidden) return { symbol, whole: MASKED_AMOUNT, fraction: '' };
  const [whole = '', fraction] = Math.abs(amount).toFixed(2).split('.');
  return { symbol, whole: whole.replace(/\B(?=(\d{3})+$)/g, ','), fraction: `.${fraction}` };
}

/** Without a rate an amount stays as it is. */
export function convertCurrency(amount: number, from: string, to: string): number {
  const { [from]: worth, [to]: other } = EXCHANGE_RATES;
  return from === to || !worth || !other ? amount : (amount * worth) / other;
}

export const convertToBaseCurrency = (amount: number, currency: string): number =>
  convertCurrency(amount, currency, BASE_CURRENCY);

const isKnown = (code: string): code is CurrencyCode => Object.hasOwn(CURRENCY_CONFIG, code);
