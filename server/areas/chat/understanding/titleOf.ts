import type { Said } from '../assistantTypes';
import { unsigned } from './goodUntil';
import { asTitle } from './matterOf';
import { spellOut } from './spellOut';

type Words = Pick<Said, 'written' | 'language'>;

/** What a record is called after the words for it: letter by letter as its user wrote them. */
export const titleOf = (matter: string, said: Words): string => asTitle(asWritten(matter, said));

/** Takes back what was spelled out to be understood. */
export const asWritten = (words: string, { written, language }: Words): string =>
  written.split(/[\s,.;:!?]+/).reduce(
    (own, word) => {
      const long = word && spellOut(word, language);
      return long === word ? own : own.replace(long, () => word);
    },
    unsigned(words, written, language),
  );
