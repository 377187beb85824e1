import { AMOUNT, AMOUNT_BEHIND } from '../amountWords';
import type { ChatLanguage } from '../languageOf';
import { matterOf } from '../matterOf';
import { readTime } from '../readTime';
import { lacksThing } from '../refersBack';
import { sizeOf } from '../sizeOf';
import { hearTaskCommand } from '../taskCommands';
import { isOnlyKin } from '../wholeThings';
import { PAUSES } from '../wishWords';
import { EAST, LATIN, wordsFor } from '../words';

/** Where the name alone says too little, its clause stands as it was told: "the prescription I can (fetch)", "my mum (comes)". */
export function clauseFor(name: string, text: string, language: ChatLanguage): string {
  const matter = matterOf(name, language);
  const isPart = isOnlyKin(matter) || (!/ /.test(name) && lacksThing(name, language));
  const clause = isPart ? text.split(PAUSES).find((one) => one?.includes(name)) : undefined;
  // "I must not forget mum"
  const isOrder = clause && hearTaskCommand(clause, language);
  const told = clause && !isOrder && (readTime(clause, language)?.rest ?? clause);
  return told && sizeOf(told) < MOST_TOLD ? matterOf(told, language) : matter;
}

/** What is longer is no name. */
const MOST_TOLD = 8;

/** "500 g flour", 「卵2パック」; behind a comma the amount is the next thing's. */
export function withAmount(name: string, text: string): string {
  const start = text.indexOf(name);
  if (start < 0) return name;
  const end = start + name.length;
  const { 0: behind = '', index = 0 } = AMOUNT_BEHIND.exec(text.slice(end).replace(/^[,，、].*/s, '')) ?? {};
  const [size = ''] = behind ? [] : (SIZE_BEHIND.exec(text.slice(end)) ?? []);
  return `${AMOUNT.exec(text.slice(0, start))?.[0] ?? ''}${text.slice(start, end + index)}${behind}${size}`;
}

/** "Nappies size 4", 「尿布L號」, "batteries, AAA" */
const SIZE_BEHIND = new RegExp(
  `^,? ?(?:(?:${wordsFor('sizeBehind', LATIN)}) ?(?:\\d{1,3}|[SMLX]{1,3})|A{2,3}|${wordsFor('sizeBehind', EAST)})(?![\\p{L}\\d])`,
  'iu',
);
