import { isCommonWord } from '../commonWords';
import { matterOf } from '../matterOf';
import { NOT } from '../reserveWords';
import { PAUSE } from '../sentence';
import { sizeOf } from '../sizeOf';
import { FINITE_VERB, OVER, REMINDER } from '../tellingWords';
import { clauseFor, withAmount } from './matterIn';
import type { Named } from './named';

/** The only thing of a sentence, with what is told beside its name: "haircut with Jo" tells more than "haircut". */
export function aloneAsTold({ text, language, told, isFood, things: [first = ''] }: Named): string {
  const name = isFood && first ? withAmount(first, text) : first;
  const around = told.split(PAUSE).find((one) => one.includes(name)) ?? told;
  // "Jonas (muss ich noch) Bescheid sagen", "my sister's wedding (is)"
  const part = /^(?:de|en)/.test(language) ? matterOf(around, language) : around;
  const more = part.replace(name, '');
  const clause = text.split(/[;!?，、。；]|,(?!\d)|(?<!\d)\./).find((one) => one.includes(first)) ?? text;
  const isLonger =
    !/^(?:ja|zh)/.test(language) &&
    sizeOf(part) <= sizeOf(name) + 3 &&
    ![FINITE_VERB, REMINDER].some((words) => words.test(part)) &&
    // "Lab report, haven't started"
    ![NOT, OVER].some((words) => words.test(more)) &&
    part.split(' ').every((word) => clause.split(/[\s'’]+/).includes(word.replace(/.+['’]/, ''))) &&
    part.split(' ').some((word) => !name.includes(word) && !isCommonWord(word.toLowerCase()));
  const own = clauseFor(name, text, language);
  const isTold = told.includes(name) || told.includes(own);
  return (part && (isLonger || !isTold) ? matterOf(part, language) : own) || told;
}
