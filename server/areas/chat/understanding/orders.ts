import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { ORDER_WORDS, type Verb } from './orderWords';
import { plainWords } from './plainWords';
import { languagesOf } from './taskCommands';
import { withoutAccents } from './withoutAccents';

/** What a thing is called in each language, as the source of a regular expression. */
export type Nouns = Partial<Record<ChatLanguage, string>>;

/** An order for a thing that is called by its own word, such as "add reading to my habits" or "timer stoppen". */
export interface Order {
  verb: Verb | null;
  /** What stands on either side of the thing's word beside the order; mostly one of them, as the name. */
  before: string;
  after: string;
  /** Only a name can come after it: "a page called …". */
  isNamed: boolean;
  language: ChatLanguage;
}

/** Nobody gives an order in more signs. */
const MOST_SIGNS = 1000;

/** What is wanted with a thing; null when it isn't spoken of. The words of each language stand in `ORDER_WORDS`. */
export function hearOrder(nouns: Nouns, text: string, own: ChatLanguage): Order | null {
  const said = plainWords(text);
  if (said.length > MOST_SIGNS) return null;
  const plain = withoutAccents(said);
  for (const language of languagesOf(said, own)) {
    // Korean particles stand right behind the word.
    const bound = language === 'ko' ? withoutAccents : wordsIn(language);
    const noun = new RegExp(bound(nouns[language] ?? '(?!)'), 'iu').exec(plain);
    if (!noun) continue;
    const { opening, joining, leading, naming, closing } = edgesOf(language);
    const [head, tail] = [plain.slice(0, noun.index), plain.slice(noun.index + noun[0].length)];
    const opened = opening.exec(head);
    const start = opened?.[0].length ?? 0;
    const joined = joining.exec(head.slice(start));
    const named = naming.exec(tail);
    // "New habit: phone off" is no end of it.
    const closed = named ? null : closing.exec(tail);
    const end = closed?.index ?? tail.length;
    const lead = (named ?? leading.exec(tail.slice(0, end)))?.[0].length ?? 0;
    // Each sign has kept its place.
    const part = (from: number, length: number) => said.slice(from, from + length).trim();
    // "Mach den Timer weiter", "reading: a new habit"
    const verbs = [opened, closed, joined].flatMap(verbsIn);
    const isMade = verbs.includes('make') || /[:：]/.test(named?.[0] ?? '');
    return {
      verb: verbs.find((verb) => verb !== 'make') ?? (isMade ? 'make' : null),
      before: part(start, joined?.index ?? 0),
      after: part(said.length - tail.length + lead, end - lead),
      isNamed: !!named,
      language,
    };
  }
  return null;
}

const verbsIn = (found: RegExpExecArray | null) =>
  Object.entries(found?.groups ?? {}).flatMap(([verb, said]) => (said === undefined ? [] : (verb as Verb)));

/** Whether the words are for what was just talked about: "keep *our ideas* as a page". */
export const isThis = (words: string, language: ChatLanguage): boolean =>
  new RegExp(`^${wordsIn(language)(ORDER_WORDS[language].this)}$`, 'iu').test(withoutAccents(words));

/** "Mint" and "balcony" of "mint to my balcony". */
export function partedByLink(words: string, language: ChatLanguage): string[] {
  const { small, links } = ORDER_WORDS[language];
  const bound = wordsIn(language);
  const link = `\\s*${bound(links)}\\s*(?:${bound(small)}\\s*){0,3}`;
  return words.split(new RegExp(`${link}(?!.*${link})`, 'iu'));
}

/** Matches whole words where there are blanks between them. */
const wordsIn = (language: ChatLanguage) => (source: string) => {
  const words = `(?:${withoutAccents(source)})`;
  return /^(?:ja|zh)/.test(language) ? words : `(?<![\\p{L}-])${words}(?:(?<=')|(?!\\p{L}))`;
};

/** What stands around the names of an order. */
const edgesOf = remembered(20, (language: ChatLanguage) => {
  const words = ORDER_WORDS[language];
  const bound = wordsIn(language);
  const verbs = (of: typeof words.first = {}) =>
    `(?:${['(?!)', ...Object.entries(of).map(([verb, source]) => `(?<${verb}>${bound(source)})`)].join('|')})`;
  const link = language === 'ko' ? `(?:${words.links})(?!\\p{L})` : bound(words.links);
  // "Keep this as a page", "a page of this"
  const small = (next: string) => `(?!${bound(words.this)}\\s*${next})${bound(words.small)}\\s*`;
  const filler = (next: string) => `\\s*(?:${small(next)}|${link}\\s*){0,5}`;
  const name = `(?:[:：,，、]|${bound(words.named ?? '(?!)')})\\s*(?=\\S)`;
  const edge = (source: string) => new RegExp(source, 'iu');
  return {
    /** "Add my …" */
    opening: edge(`^(?:(?:${small(link)}){0,5}?${verbs(words.first)}\\s*)?(?:${small(link)}){0,5}`),
    /** "… to my (habits)" */
    joining: edge(`${filler(link)}${verbs(words.last)}?${filler(link)}$`),
    /** "(A habit) of …" or "(a page) called …" */
    leading: edge(`^${filler('$')}`),
    naming: edge(`^${filler('$')}(?:${verbs(words.last)}\\s*)?${name}`),
    /** "… hinzu" */
    closing: edge(`${filler('$')}${verbs(words.last)}\\s*$`),
  };
});
