import { remembered } from '../../../core/remembered';
import { GROANS_FIRST } from './correctionWords';
import type { ChatLanguage } from './languageOf';
import { FORMS, PROMISES } from './matterForms';
import { wordsFor, wordsOf } from './words';

/** Nobody puts a thing into more, one within the other. */
const MOST_FRAMES = 9;

/** Turns what stood in a sentence into what stands on a list: "daran, Mama anzurufen" is "Mama anrufen". */
export function matterOf(words: string, language: ChatLanguage): string {
  const { edges, forms } = framesOf(language);
  const quotes = words.match(QUOTED) ?? [];
  let matter = words.replace(QUOTED, QUOTE);
  for (let last = '', times = 0; last !== matter && times < MOST_FRAMES; times++) {
    last = matter;
    matter = last.replace(QUOTES, '').replace(GROANS_FIRST, '').replace(edges, '');
  }
  const listed = forms.reduce((said, [form, listed]) => said.replace(form, listed), matter);
  // What somebody puts into quotes is the name, where it is all: "return “Dune” to the library" is more.
  const isAll = listed.replace(NAMED, '') === QUOTE;
  return isAll ? `${quotes[0]?.slice(1, -1).trim()}` : listed.replaceAll(QUOTE, () => `${quotes.shift()}`);
}

const framesOf = remembered(20, (language: ChatLanguage) => {
  const [before, after] = [wordsOf(language, 'beforeMatter'), wordsOf(language, 'afterMatter')];
  // Only between blanks words have ends.
  const [start, end] = /^(?:ja|ko|zh)/.test(language)
    ? ['(?<=.)', '']
    : ['(?:^|[\\s,]+)', "(?:(?<=')|[\\s,]+)"];
  return {
    edges: new RegExp(`^(?:${before})${end}(?=\\S)|${start}(?:${after})$`, 'iu'),
    forms: [...(PROMISES[language] ?? []), ...(FORMS[language] ?? [])],
  };
});

/** Lists begin with a capital. */
export const asTitle = (words: string): string =>
  words.replace(/^\p{Ll}(?!\w+:\/\/)/u, (letter) => letter.toUpperCase());

const QUOTES =
  /^[\s"'“”„«»‘’「」『』《》:：,，]+|[\s"'“”„«»‘’「」『』《》,，、:：!！。]+$|(?<=\p{Ll}{2})\.+$/gu;

const QUOTED = /["“„«「『](.+?)["”“»」』]/g;

/** Stands for what was quoted, while the words around it are weighed. */
const QUOTE = '\ue000';

/** Before or behind a name in quotes. */
const NAMED = new RegExp(
  `^(?:${wordsFor('named')})[\\s:]*|\\s*(?:down|という名前の?|という|이?라는(?: 할 ?일)?|的?(?:任务|任務|待办|待辦|事项|事項))$`,
  'giu',
);
