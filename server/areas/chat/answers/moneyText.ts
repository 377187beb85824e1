import type { ChatLanguage } from '../understanding/languageOf';

/** "$9.99", "9,99 €" or "¥72,000": as people write it in their language; a number alone where nobody said of what. */
export const moneyText = (amount: number, currency: string | undefined, language: ChatLanguage): string =>
  new Intl.NumberFormat(
    language,
    // "87,40", and not "87,4"
    currency ? { style: 'currency', currency } : { minimumFractionDigits: amount % 1 ? 2 : 0 },
  )
    .format(amount)
    // Of whose pesos they are, nobody said a word.
    .replace(/\s?(?:MXN?|\$)\s?(?=$)/, (sign) => (currency === 'MXN' ? ' pesos' : sign));
