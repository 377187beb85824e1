import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { MATTER_WORDS, QUOTED, QUOTES } from './matterWords';

/** Turns what stood in a sentence into what stands on a list: "daran, Mama anzurufen" is "Mama anrufen". */
export function matterOf(words: string, language: ChatLanguage): string {
  const { edges, forms } = framesOf(language);
  // What somebody puts into quotes is the name.
  let matter = QUOTED.exec(words)?.[1] ?? words;
  for (let last = ''; last !== matter; ) {
    last = matter;
    matter = last.replace(QUOTES, '').replace(edges, '');
  }
  return forms.reduce((said, [form, listed]) => said.replace(form, listed), matter);
}

const framesOf = remembered(20, (language: ChatLanguage) => {
  const { before = '(?!)', after = '(?!)', forms = [] } = MATTER_WORDS[language];
  // Only between blanks words have ends.
  const [start, end] = /^(?:ja|ko|zh)/.test(language)
    ? ['(?<=.)', '']
    : ['(?:^|[\\s,]+)', "(?:(?<=')|[\\s,]+)"];
  return { edges: new RegExp(`^(?:${before})${end}(?=\\S)|${start}(?:${after})$`, 'iu'), forms };
});

/** Lists begin with a capital. */
export const asTitle = (words: string): string =>
  words.replace(/^\p{Ll}(?!\w+:\/\/)/u, (letter) => letter.toUpperCase());
