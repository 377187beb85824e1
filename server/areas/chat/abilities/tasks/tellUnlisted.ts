import { say } from '../../answers/say';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Answer, Said } from '../../assistantTypes';
import { ANY_MEDICINE } from '../../understanding/doseWords';
import { matterOf } from '../../understanding/matterOf';
import { meaningsOf, nameFor } from '../../understanding/meaningOf';
import { plainWords } from '../../understanding/plainWords';
import type { SpokenTime } from '../../understanding/readTime';
import { NOT } from '../../understanding/reserveWords';
import { FILLERS, TO_CHANGE } from '../../understanding/taskWords';
import { LIST_WORD } from '../../understanding/tellingWords';
import { askWhich } from './changeTask';
import { hintedTasks, isSameTitle } from './matchTasks';
import { isItKnown } from './meantTasks';
import type { otherLists } from './otherLists';
import type { Change } from './question';
import { offerToAdd } from './questions';
import { SEARCH } from './taskAnswer';

type Find = ReturnType<typeof otherLists>;

/** Answers who wants to change a thing, or has done it, where nothing on the list has its name. */
export function tellUnlisted(wish: Change, thing: string, said: Said, findElsewhere: Find): Answer | null {
  const { text, language } = said;
  const [likeliest = 'talk'] = meaningsOf(text, language);
  const name = nameFor(likeliest, text, language);
  const hinted = hintedTasks(matterOf(name, language) || thing, said.openTasks(), 3);
  if (hinted.length) return askWhich(wish, hinted, said);
  if (!isOfList(likeliest, wish, thing, said)) return null;
  // "Me la han pasado al miércoles" names nothing.
  if (isItKnown(said) && !isSameTitle(thing, name)) return null;
  // Who has done what no list knows is `praised`.
  if (wish.command === 'finish') return null;
  const elsewhere = findElsewhere(thing, said);
  if (elsewhere) return elsewhere;
  const time = timeToDo(wish, thing, said);
  if (time) return offerToAdd(thing, said, time);
  return { text: say(TASK_TEXTS[language].notFound, { title: thing }), tools: [SEARCH] };
}

/** Whether it is said of this list: not of the world, nor of what another list may know. */
function isOfList(meaning: string, { command }: Change, thing: string, { text }: Said): boolean {
  // "All my meds are done" is said of what Health knows.
  if (command === 'finish' && (ANY_MEDICINE.test(thing) || NOT.test(text))) return false;
  // "The train was an hour late" moves nothing, and of the milk that is finished another list may know.
  const own = TO_CHANGE.test(text) ? /^(?!bill|food)/ : /^task/;
  return own.test(meaning) || LIST_WORD.test(text);
}

/** Who begins with the thing doesn't order it moved, but tells when it is to be done: "the parcel can wait till saturday". */
function timeToDo(wish: Change, thing: string, { text, now }: Said): SpokenTime | null {
  const [first] = plainWords(text)
    .split(' ')
    .filter((word) => !FILLERS.has(word));
  const time = wish.command === 'move' && thing.split(' ')[0] === first ? wish.time : null;
  return time?.day && !time.isOpen && time.at > now ? time : null;
}
