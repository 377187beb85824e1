import type { ChatLanguage } from '../understanding/languageOf';

/** "$9.99", "9,99 €" or "¥72,000": as people write it in their language; a number alone where nobody said of what. */
export const moneyText = (amount: number, currency: string | undefined, language: ChatLanguage): string =>
  new Intl.NumberFormat(language, currency ? { style: 'currency', currency } : {})
    .format(amount)
    // Of whose pesos they are, nobody said a word.
    .replace(/\s?(?:MXN?|\$)\s?(?=$)/, (sign) => (currency === 'MXN' ? ' pesos' : sign));
