import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { isLikely } from './likely';
import { ORDER_WORDS, type RecordThing, type Thing, type Verb } from './orderWords';
import { plainWords } from './plainWords';
import { phraseIn } from './taskCommands';
import { partsOfPhrase } from './withoutAccents';

/** What is wanted with a thing that an area calls by a word of its own: "add reading to my habits", "timer stoppen". */
export interface Order {
  verb: Verb | null;
  /** Its name, or what it is for; empty when nothing but the thing is named. */
  what: string;
  /** Only a name can come after it: "a page called …". */
  isNamed?: boolean;
}

/** Nobody gives an order in more signs. */
const MOST_SIGNS = 1000;

/** Null when the thing isn't spoken of. All words of each language stand in `ORDER_WORDS`. */
export function hearOrder(thing: Thing, text: string, own: ChatLanguage): Order | null {
  const said = plainWords(text);
  if (said.length > MOST_SIGNS) return null;
  const heard = phraseIn(said, own, (language) => [[thing, thingIn(thing, language)]]);
  if (!heard) return null;
  const { head, tail } = heard.parts;
  const parts = partsOfPhrase(framesOf(heard.language).order, `${head}${SIGN}${tail}`) ?? {};
  const { before = '', after = '', name = after, colon } = parts;
  const verbs = Object.keys(parts).filter((key) => parts[key] && /\d$/.test(key));
  // "Mach den Timer weiter", "reading: a new habit"
  const verb = verbs.find((key) => !key.startsWith('make')) ?? verbs[0] ?? (colon && 'make');
  return {
    verb: verb ? (verb.replace(/\d/, '') as Verb) : null,
    what: (before || name).trim(),
    isNamed: !before && name !== after,
  };
}

/** The same where there is nothing to do but to make one, to tick it off, and to show all. */
export function hearRecordOrder(thing: RecordThing, text: string, language: ChatLanguage): Order | null {
  const order = hearOrder(thing, text, language);
  if (!order?.what) return order;
  // "Write down my goals", "nimm das Ziel nicht zu ernst"
  const isMeant = order.isNamed || isLikely(text, language, new RegExp(`^${thing}\\.add`));
  return (order.verb === 'make' && isMeant) || (order.verb === 'check' && thing === 'habit') ? order : null;
}

/** Whether the words are for what was just talked about: "keep *our ideas* as a page". */
export const isThis = (words: string, language: ChatLanguage): boolean =>
  !!partsOfPhrase(framesOf(language).justThis, words);

/** Stands for the thing, so that one pattern a language does for all things. */
const SIGN = '\ufffc';

const wholeIn = (language: ChatLanguage) => (source: string) =>
  /^(?:ja|zh)/.test(language) ? `(?:${source})` : `(?<![\\p{L}-])(?:${source})(?:(?<=')|(?!\\p{L}))`;

const thingIn = remembered(100, (thing: Thing, language: ChatLanguage): RegExp => {
  const word = ORDER_WORDS[language].things[thing];
  // Korean particles stand right behind it.
  const whole = language === 'ko' ? `(?:${word})` : wholeIn(language)(word);
  return new RegExp(`^(?<head>.*?)${whole}(?<tail>.*)$`);
});

/** What stands around the names of an order. */
const framesOf = remembered(20, (language: ChatLanguage) => {
  const { first, last, named = '(?!)', ...words } = ORDER_WORDS[language];
  const whole = wholeIn(language);
  const verbs = (of: typeof first = {}, place: number) =>
    `(?:${['(?!)', ...Object.entries(of).map(([verb, source]) => `(?<${verb}${place}>${whole(source)})`)].join('|')})`;
  const link = language === 'ko' ? `(?:${words.links})(?!\\p{L})` : whole(words.links);
  // "Keep this as a page", "a page of this"
  const small = `(?!${whole(words.this)}\\s*(?:${link}|$))${whole(words.small)}\\s*`;
  const filler = `\\s*(?:${small}|${link}\\s*){0,5}`;
  const ending = whole(Object.values(last ?? {}).join('|') || '(?!)');
  const order = [
    // "Add my …"
    `^(?:(?:${small}){0,5}?${verbs(first, 1)}\\s*)?(?:${small}){0,5}(?<before>.*?)`,
    // "… to my (habits)"
    `${filler}${verbs(last, 2)}?${filler}${SIGN}(?:`,
    // "(A page) called …", where "new habit: phone off" is no end of it.
    `${filler}(?:${verbs(last, 3)}\\s*)?(?:(?<colon>[:：])|[,，、]|${whole(named)})\\s*(?<name>\\S.*)|`,
    // "(A habit) of …", "(füge die Gewohnheit) … hinzu", "(timer) aus"
    `(?:(?=${filler}${ending}\\s*$)|${filler})(?<after>.*?)(?:${filler}${verbs(last, 4)})?\\s*)$`,
  ];
  return { order: new RegExp(order.join('')), justThis: new RegExp(`^${whole(words.this)}$`) };
});
