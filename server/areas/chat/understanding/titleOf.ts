import { asPattern } from '../../../core/asPattern';
import type { Said } from '../assistantTypes';
import { unsigned } from './goodUntil';
import { asTitle } from './matterOf';
import { spellOut } from './spellOut';
import { bare } from './withoutAccents';

type Words = Pick<Said, 'written' | 'language'>;

/** What a record is called after the words for it: letter by letter as its user wrote them. */
export const titleOf = (matter: string, said: Words): string => asTitle(asWritten(matter, said));

/** Takes back what was changed to be understood: what was short is spelled out, and apostrophes are straight. */
export function asWritten(words: string, { written, language }: Words): string {
  const short = written.split(/[\s,.;:!?]+|(?<=\p{Script=Han})(?=\d)|(?<=\d)(?=\p{Script=Han})/u).reduce(
    (own, word) => {
      const long = spellOut(word, language);
      // Of "q" for "que", cheese keeps its "queso".
      const spelt = new RegExp(`(?<!\\p{Script=Latin})${asPattern(long)}(?!\\p{Script=Latin})`, 'u');
      return long === word ? own : own.replace(spelt, () => word);
    },
    unsigned(words, written, language),
  );
  // Accents that were added, too: "hop to dan pho".
  const isBare = language === 'vi' && !/[^\p{ASCII}]/u.test(written);
  const plain = (said: string) => (isBare ? bare(said.toLowerCase()) : said);
  const start = plain(written.replaceAll('’', "'")).indexOf(plain(short));
  // "[Home] fix the tap" begins with its bracket.
  const isOpen = /^[^[(]*[\])]/.test(short) && /[[(]/.test(`${written[start - 1]}`);
  return start === -1 ? short : written.slice(start - Number(isOpen), start + short.length);
}
