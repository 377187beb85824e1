import type { ChatLanguage } from '../understanding/languageOf';

/** "$9.99", "9,99 €" or "¥72,000": as people write it in their language. */
export const moneyText = (amount: number, currency: string, language: ChatLanguage): string =>
  new Intl.NumberFormat(language, { style: 'currency', currency }).format(amount);
