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

/** "$9.99"; a currency that the table lacks stands as its own symbol. */
export function formatPrice(amount: number, currency: string): string {
  const symbol = Object.hasOwn(CURRENCY_CONFIG, currency)
    ? CURRENCY_CONFIG[currency as keyof typeof CURRENCY_CONFIG].symbol
    : currency;
  return symbol + amount.toFixed(2);
}
