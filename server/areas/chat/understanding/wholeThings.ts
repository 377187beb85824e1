import { CORRECTING, ONLY_GROANS } from './correctionWords';
import { PRICE } from './dayWords';
import { wordsFor } from './words';

/** "486 euros", "380.", "ugh)" */
export const isNoName = (name: string): boolean =>
  ONLY_GROANS.test(name) || !/[\p{L}\p{Extended_Pictographic}]/u.test(name.replace(PRICE, ''));

/** Whether what is left beside a time names nothing: "nee der ist (am Freitag)", "it's (at 3)". */
export const saysOnlyWhen = (rest: string): boolean =>
  ONLY_IS.test(rest.replaceAll('’', "'").replace(CORRECTING, ''));

const ONLY_IS = new RegExp(`^(?:(?:${wordsFor('whichIs')})(?!\\p{L})[\\s,]*)*[\\s.!。！]*$`, 'iu');
