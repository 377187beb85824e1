import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { meaningsOf } from './meaningOf';
import { plainWords } from './plainWords';
import { phraseIn } from './taskCommands';
import { anyOf, wordsOf } from './words';

/** Between what is to be remembered and "remember that". */
const JOIN = "(?:\\s*[,;.:!]\\s*|(?<=\\d) | (?=don't let me))";

/** "that" is said of what came before it. */
type Command = 'remember' | 'forget' | 'forgetAll' | 'list' | 'that';

/**
 * What people want the assistant to know of them for good, as a sentence of theirs. "Remember that I have to call mom" is
 * a task.
 */
export function hearMemoryCommand(text: string, own: ChatLanguage) {
  const heard = phraseIn(plainWords(text).replace(FOR_ME, ''), own, phrasesFor);
  if (!heard) return null;
  const { that, self, told, forget } = heard.parts;
  const said = (that ?? self ?? told ?? '').trim();
  const what = heard.language === 'de' && that && !/ und /.test(that) ? asMainClause(said) : said;
  // What is to be done, or comes on one of the next days, is a matter for the list of tasks.
  if (DUTY.test(what) || meaningsOf(what, heard.language)[0] === 'task.add') return null;
  return { command: forget ? 'forget' : heard.said, what };
}

/** "(dass) ich Vegetarier bin" is "ich bin Vegetarier" when it stands alone. */
const asMainClause = (what: string): string => what.replace(CLAUSE, '$<who> $<verb> $<rest>');

/** How somebody tells the assistant what to know of them. */
const phrasesFor = remembered(20, (language: ChatLanguage): [Command, RegExp][] => {
  const words = (name: Parameters<typeof wordsOf>[1]) => wordsOf(language, name);
  const whole = (source: string) => new RegExp(`^(?:${source})$`, 'u');
  // An order, what joins it with the sentence that follows, or a sentence that needs nothing, as it can only be about them.
  const order = (verb: string) =>
    whole(
      `(?:${verb})[\\s,，:：]*(?:(?<!\\p{L})(?:${words('leadsMemory')})\\s*(?<that>.+?)(?: đi)?|(?<self>${words('ofMyself')}))`,
    );
  // "I like tea, remember that"
  const sentence = `(?<told>(?:${words('tellsMemory')})(?:(?<=')|(?!\\p{Script=Latin})).*?)`;
  const join = /^(?:ja|ko|zh)/.test(language) ? words('joinsMemory') : JOIN;
  return [
    ['that', whole(words('rememberIt'))],
    ['forgetAll', whole(words('forgetAll'))],
    ['list', whole(words('listMemories'))],
    ['remember', whole(`${sentence}${join}(?:${words('rememberIt')})`)],
    ['remember', order(words('remember'))],
    ['forget', order(words('forgetThat'))],
  ];
});

/** What is to be done is none of the memory's, nor is a journey on one of the next days. */
const DUTY = anyOf('duty');

/** "Remember that for me" */
const FOR_ME =
  /(?<=(?<!\p{L})(?:that|this|it|das|es|dir|ça|cela|t'en|eso|esto|\p{L}+l[oa]|questo|điều này))\s+(?:for me|für mich|pour moi|por mí|para mí|per me)$/iu;

/** German puts the verb of such a clause last: "(dass) ich Vegetarier bin". */
const CLAUSE =
  /^(?<who>ich|wir|er|sie|es|(?:mein|unser|der|die|das)\p{L}{0,2} \p{L}+|(?!(?:[aiu]m|in|bei|auf|ab|heute|morgen|man|jede\p{L}) )\p{L}+) (?<rest>.+) (?<verb>\p{Ll}+)$/iu;
