import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { meaningsOf } from './meaningOf';
import { CLAUSE, DUTY, FOR_ME, JOIN, MEMORY_WORDS } from './memoryWords';
import { plainWords } from './plainWords';
import { phraseIn } from './taskCommands';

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

const phrasesFor = remembered(20, (language: ChatLanguage): [Command, RegExp][] => {
  const { that, self, afterwards, join = JOIN, told, ...words } = MEMORY_WORDS[language];
  const whole = (source: string) => new RegExp(`^(?:${source})$`, 'u');
  const order = (verb: string) =>
    whole(`(?:${verb})[\\s,，:：]*(?:(?<!\\p{L})(?:${that})\\s*(?<that>.+?)(?: đi)?|(?<self>${self}))`);
  const sentence = `(?<told>(?:${told})(?:(?<=')|(?!\\p{Script=Latin})).*?)`;
  return [
    ['that', whole(afterwards)],
    ['forgetAll', whole(words.all)],
    ['list', whole(words.list)],
    ['remember', whole(`${sentence}${join}(?:${afterwards})`)],
    ['remember', order(words.remember)],
    ['forget', order(words.forget)],
  ];
});
