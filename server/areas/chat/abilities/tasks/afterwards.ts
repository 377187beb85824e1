import type { Service } from '../../../../core/area';
import { MINUTE_MS } from '../../../../core/wallClock';
import { taskActions } from '../../../tasks/taskActions';
import type { StoredTask } from '../../../tasks/taskStore';
import { TASK_TEXTS } from '../../answers/taskTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { PARTLY } from '../../understanding/doneWords';
import { firstPart, longerBy, partsOf } from '../../understanding/focusCommands';
import { shiftIn } from '../../understanding/hearShift';
import { isAchieved } from '../../understanding/isAchieved';
import { isLikely, isSure, NEW_TO_DO } from '../../understanding/likely';
import { matterOf } from '../../understanding/matterOf';
import { chanceOf, namesFor, readPlan } from '../../understanding/meaningOf';
import { THE_OTHER } from '../../understanding/placeWords';
import { plainWords } from '../../understanding/plainWords';
import { readTime, type SpokenTime } from '../../understanding/readTime';
import { NOT, STAYS } from '../../understanding/reserveWords';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { AND_THESE, BOTH, BOTH_TO, DETAIL_OF } from '../../understanding/taskWords';
import { isNew } from '../../understanding/wishesOf';
import { asWord, wordsFor } from '../../understanding/words';
import { FIRST_NO } from '../../understanding/yesOrNo';
import { isButton, isOneMoreReminder, isSpokenOf } from '../areaMemory';
import { askWhich, changeTask, scopeIn } from './changeTask';
import { isNewTime, LATER, type Later, laterChange } from './laterChange';
import { isOnlyNamed, spokenOf } from './matchTasks';
import { idsOn, isAll, isIt, tasksByPlace } from './meantTasks';
import type { Change } from './question';
import { isAppointed } from './reminderFor';
import { about } from './taskAnswer';
import { namesThing } from './timedTasks';

/**
 * What is said right after something was planned rarely names it again: "AA ones, a pack of 8", "just sent it", "half past
 * five is better, I'm at work until 5", "she's bringing it herself", "and sticky tape". The examples that begin with ">"
 * tell.
 */
export function afterwards(service: Service): Ability {
  const actions = taskActions(service);

  return (said) => {
    const planned = justPlanned(said);
    if (!planned[0]) return null;
    const again = isReminded(said) || isOneMoreReminder(said) ? timeAgain(said) : null;
    if (again) return changeTask({ command: 'remind', time: again }, planned, said, actions);
    if (isReminded(said))
      return PUT_OFF.test(said.text) ? askWhich({ command: 'move', time: null }, planned, said) : null;
    return hearAbout(planned, said);
  };

  /** What is said of things that were planned, without a name for them or with it. */
  function hearAbout(planned: StoredTask[], said: Said): Answer | null {
    const [first, other] = planned;
    const order = orderIn(said);
    if (DETAIL_OF.test(order.what) || BOTH.test(order.thing) || BOTH_TO.test(said.text)) return null;
    // "And remind me to bring the papers" is for when it is.
    if (first && !other && isToBring(order, said) && isAppointed(first, said))
      return changeTask({ command: 'detail', detail: said.written }, planned, said, actions);
    const meaning = isOfOwn(order, said) ? null : meaningOf(said, order);
    const named = meaning && namedOf(planned, meaning, said);
    return named ? changeThem(meaning, named, planned, said) : null;
  }

  function changeThem(meaning: Later, named: StoredTask[], planned: StoredTask[], said: Said): Answer | null {
    const { text, language } = said;
    const isNamed = meaning === 'task.finish' && isOnlyNamed(namesFor(meaning, text, language), said);
    // "The tax letter", but not "printed my essay"
    if (named[0] && isNamed && !isAchieved(said)) return about(named[0], TASK_TEXTS[language].stillOpen);
    const change = laterChange(meaning, named, planned, said);
    // "Done with the gym and the dentist" is heard by those who can do it with each.
    if (!change || (named.length > 1 && meaning !== 'detail')) return null;
    const meant = named.length ? named : planned;
    // Who names a thing may only speak of it, or of another: "dishes washed".
    return isPlain(change, meaning, named[0] || planned[1] ? undefined : planned[0], said)
      ? changeTask(change, meant, said, actions)
      : askWhich(change, meant, said);
  }
}

const isReminded = ({ before: [last] }: Said) => last?.metadata.actionType === 'TASK_REMINDER';

/** A change was offered for it, so that the rest is an answer: "her train is late", "done, got her". */
const isOffered = ({ text, language, before: [last] }: Said) =>
  Object(last?.metadata.question).command === 'change' && !scopeIn(text, language);

/** What the last answer planned, offered to change or reminded of, as far as the words may be said of it. */
function justPlanned(said: Said): StoredTask[] {
  const { text, language, request } = said;
  const { metadata } = said.before[0] ?? {};
  const isDone = !!metadata?.undo && !metadata.question;
  const isPlanned = (isOffered(said) || isDone) && !shiftIn(text, language, true);
  const isTied = !!request.quotedMessage || !!request.taskMentions?.length;
  if (!(isPlanned || isReminded(said)) || isTied || isButton(said) || STAYS.test(plainWords(text))) return [];
  return said.openTasks().filter(({ id }) => idsOn(metadata).includes(String(id)));
}

type Order = ReturnType<typeof orderIn>;

/** An order for the list, with all that it names, and the `thing` alone: "move milk to 8pm" says itself what is meant. */
function orderIn({ text, language }: Said) {
  const { command = 'mention', what = '' } = hearTaskCommand(text, language) ?? {};
  return { command, what, thing: matterOf(readTime(what, language)?.rest ?? what, language) };
}

const isToBring = ({ command, thing }: Order, { text, language }: Said) =>
  isNew(command) && TO_BRING.test(thing || text) && !readTime(text, language);

/** Whether it is an order for a thing of its own, new or not, and none for what was just planned. */
function isOfOwn({ command, what, thing }: Order, said: Said): boolean {
  if (command === 'mention') return false;
  if (/^(?:rename|rank|undo)$/.test(command)) return true;
  if (isNew(command)) return isNewThing(said);
  // "Cancel tomorrow" names a day.
  const isNamed = thing ? !isIt(firstPart(thing)) : command === 'finish' || (command === 'remove' && !!what);
  // "HR says it's moved to 3" and "did that just now" name nobody's thing.
  const isNews =
    /^move|finish|check/.test(command) && readPlan('task.move', said.text, said.language).chance < 0.1;
  return isNamed && (isAll(thing) || !isNews);
}

/** "Make that 10:20, they just called" and "remind me sunday eve" only sound like something new. */
function isNewThing({ text, language }: Said): boolean {
  const [add = 0, move = 0] = [NEW_TO_DO, /^task\.move/].map((of) => chanceOf(text, language, of, 'after'));
  return add * 2 > move;
}

/** What is said of the things that were planned; null when it is something else, or isn't certain enough. */
function meaningOf(said: Said, { what }: Order): Later | null {
  const { text, language } = said;
  const isMeant = (one: Later) => isLikely(text, language, new RegExp(`^${one}$`), 'after');
  const meaning = isOnlyTime(said) ? 'task.move' : LATER.find(isMeant);
  // "Forget it" turns an offer down.
  if (!meaning || (isOffered(said) && /move|remove/.test(meaning))) return null;
  if (said.isSure) return isNewTime(text, language) || isClear(meaning, said) ? meaning : null;
  // What has its order is heard by it: "remind me an hour before the dentist".
  const isOrder = !!what && (isReminder(text) || (isNewThing(said) && !isClear(meaning, said)));
  return isOrder ? null : meaning;
}

const isOnlyTime = ({ text, language }: Said) => !!readTime(text, language) && isNewTime(text, language);
const isClear = (meaning: Later, said: Said) =>
  isOnlyTime(said) || isSure(said.text, said.language, new RegExp(`^${meaning}$`), 'after');

/** Those of the planned things that the words name, which may be none; null when they speak of something else. */
function namedOf(planned: StoredTask[], meaning: Later, said: Said): StoredTask[] | null {
  const { text, language } = said;
  const names = namesFor(meaning, text, language);
  const named = spokenOf(names, text, said.openTasks(), tasksByPlace(text, said));
  // "The post office one is done": what is named may be older.
  if (named.some((task) => !planned.includes(task))) return null;
  // "My flight got cancelled" after "call the bank", and "no, the other one"
  if (!named.length && (meaning === 'detail' ? THE_OTHER.test(text) : namesThing(said, meaning))) return null;
  // "The bins are out and I've called grandma"
  const isOfSeveral = text.split(AND_THESE).filter((part) => spokenOf([], part, planned).length === 1)[1];
  return meaning === 'task.finish' && isOfSeveral ? null : named;
}

/** Whether it is done at once, as there is only one way to hear it; else it is asked. */
function isPlain(change: Change, meaning: Later, only: StoredTask | undefined, said: Said): boolean {
  const { text, language } = said;
  const isDetail = meaning === 'detail';
  if (!isDetail && (!only || isOfPart(change, only, said))) return false;
  if (said.isSure) return true;
  // "She has cancelled" and "I'm at work until 8" may be said of anything.
  const isOwnWish = (part: string) => !!hearTaskCommand(part, language)?.what || isNewTime(part, language);
  const isTold = !/move|remove/.test(meaning) || [text, ...partsOf(text)].some(isOwnWish);
  return isTold && isSpokenOf(said) && (isDetail || isClear(meaning, said));
}

/** "On weekends at 9" may leave the other days of what comes on several, and who paid 40 may owe more. */
function isOfPart(change: Change, { rrule }: StoredTask, { text }: Said): boolean {
  // "Fridays only until 2" is clear.
  const { day, isEnd } = Object(change).time ?? {};
  return PARTLY.test(text) || (!!day && !isEnd && /Y$|,|=[-\d]|INT/.test(`${rrule}`));
}

/** "In 10 minutes", "10 more minutes", "again at 6pm", said to a reminder: then it is to come again. */
function timeAgain({ text, language, now, zone }: Said): SpokenTime | null {
  // "In an hour, I'm still in a meeting"
  const time = readTime(firstPart(text), language, now, zone);
  // "Hoy no", but "no, i'm eating. 20 min"; "what's left today" asks for the list.
  if (NOT.test(text.replace(FIRST_NO, '')) || hearTaskCommand(text, language)?.command === 'list')
    return null;
  if (time && isIt(time.rest)) return time.isOpen || time.at < now ? null : time;
  const minutes = longerBy(text, language, true);
  return minutes ? { at: now + minutes * MINUTE_MS, names: 'both', rest: '' } : null;
}

/** Said to a reminder, which is to come again then. */
const PUT_OFF = new RegExp(
  `^(?:(?:${wordsFor('notAtOnce')})[\\s,，、]*)?(?:${wordsFor('putOff')})[\\s.!。！]*$`,
  'iu',
);

/** What is to be there when somebody goes: "bring the papers", "Unterlagen mitnehmen", 「帶印章」. */
const TO_BRING = asWord('toBring');
