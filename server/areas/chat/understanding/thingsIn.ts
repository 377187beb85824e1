import { DAY_MS, toWall } from '../../../core/wallClock';
import { AMOUNT, AMOUNT_BEHIND, ARTICLE, FIRST, LAST, MORE, NUMBERS, PARTICLE, UNITS } from './amountWords';
import type { Meaning } from './examples/meanings';
import type { ChatLanguage } from './languageOf';
import { namesFor } from './meaningOf';

export interface Thing {
  name: string;
  /** As it was named, with its amount. */
  words: string;
  /** Whole units; 0 or less only if somebody says so. */
  quantity: number;
  /** Null when only a number was said. */
  unit: string | null;
  /** YYYY-MM-DD; null when nobody spoke of it. */
  expiryDate: string | null;
}

/** A sign that no keyboard has stands for a thing's last day: the rest reads as if nobody had spoken of it. */
export const signFor = (at: number, zone: string): string =>
  String.fromCodePoint(FIRST_SIGN + Math.min(Math.max(0, Math.floor(toWall(at, zone) / DAY_MS)), 0xfffd));
export const SIGN = /\s*([\u{f0000}-\u{ffffd}])\s*/u;
const SIGN_BEFORE = /[\u{f0000}-\u{ffffd}]\s*$/u;
/** It is for the first day of 1970. */
const FIRST_SIGN = 0xf0000;

/** "Two bottles of wine", "6 eggs" and 「牛乳2本」 as what there is and how much of it. */
export function thingIn(words: string): Thing {
  const sign = SIGN.exec(words)?.[1]?.codePointAt(0);
  const expiryDate = sign ? new Date((sign - FIRST_SIGN) * DAY_MS).toISOString().slice(0, 10) : null;
  const whole = words.replace(SIGN, ' ').trim().replace(MORE, '');
  const plain = whole.replace(ARTICLE, '');
  const said = FIRST.exec(plain)?.groups ?? LAST.exec(plain)?.groups;
  const { count = '', unit = '', name = '' } = said ?? {};
  const number = NUMBERS.get(count.toLowerCase()) ?? Number(count.replace(',', '.').replace('−', '-'));
  if (!name || number > MOST) return { name: plain, words: whole, quantity: 1, unit: null, expiryDate };
  const [known = null, , size = 1] = UNITS.find(([, pattern]) => pattern.test(unit)) ?? [];
  // Stocks are counted in whole units.
  const isInMl = known === 'liter' && number % 1 > 0;
  const quantity = number > 0 ? Math.max(1, Math.round(number * (isInMl ? 1000 : size))) : number;
  return { name: name.trim(), words: whole, quantity, unit: isInMl ? 'ml' : known, expiryDate };
}

/** Nobody has more of a thing at home. */
const MOST = 9999;

/** What a sentence names of the household, one by one, with how much of it there is and until when it is good. */
export function thingsFor(meaning: Meaning, text: string, language: ChatLanguage): Thing[] {
  // "2 bottles" are none.
  const isThing = (name: string) => AMOUNT.exec(name)?.[0] !== name.replace(PARTICLE, '');
  const names = namesFor(meaning, text, language).filter(isThing);
  let rest = text;
  return names.map((name, at) => {
    const start = rest.indexOf(name);
    const before = rest.slice(0, start);
    rest = rest.slice(start + name.length);
    const [behind = '', next] = rest.split(names[at + 1] ?? '\n');
    const [amount = ''] = AMOUNT.exec(before) ?? [];
    const [after = ''] = AMOUNT_BEHIND.exec(behind) ?? [];
    // 「鸡蛋一袋水饺」: the bag is of what follows.
    const isOwn = !amount && (next === undefined || after.trim() !== behind.trim());
    const [sign = ''] = SIGN_BEFORE.exec(before) ?? SIGN.exec(behind) ?? [];
    return thingIn(amount + name.replace(PARTICLE, '') + (isOwn ? after : '') + sign);
  });
}
