import type { Service } from '../../../../core/area';
import type { StoredTask } from '../../../tasks/taskStore';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { CORRECTING, CORRECTION } from '../../understanding/correctionWords';
import { firstPart, partsOf } from '../../understanding/focusCommands';
import { isSure } from '../../understanding/likely';
import { matterOf } from '../../understanding/matterOf';
import { readNames } from '../../understanding/meaningOf';
import { readTime, timeRuns } from '../../understanding/readTime';
import { NOT } from '../../understanding/reserveWords';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { refersBack } from '../../understanding/toDosIn';
import { isNew } from '../../understanding/wishesOf';
import { withHour } from '../../understanding/withHour';
import { behindYes, yesOrNo } from '../../understanding/yesOrNo';
import { isButton } from '../areaMemory';
import { changeIn, lacksTime } from '../openOffers';
import { tryOut } from '../tryOut';
import { sharedWords } from './matchTasks';
import { idsOn, isAll, pickedTasks } from './meantTasks';

/** From here on the examples speak for a name, and not for a verb that stands where names do: "geht erst um 5". */
const LEAST = 0.05;
/** So likely is it that this is the thing, and none that is told beside it. */
const SURE = 0.5;

/**
 * Nothing is asked or done with a task because it was spoken of last, or shares a person or a weekday with what somebody
 * tells: "he moved the midterm, it's the 18th now" after "add eggs". What names a thing of its own is heard as if the others
 * weren't there, so it is something new or only talk. And which of several is meant is asked of an order alone.
 */
export function onlyMeant(service: Service, ability: Ability): Ability {
  const attempt = tryOut(service);

  return (said) => {
    if (isButton(said)) return ability(said);
    const known = said.openTasks();
    let others: StoredTask[] = [];
    const heard = attempt(said, (trying) => {
      const answer = ability(trying);
      others = answer ? notMeant(answer, known, said) : [];
      return others.length ? null : answer;
    });
    if (!others.length) return heard;
    const ids = others.map(({ id }) => id);
    // What was only offered is no task yet, and "his mass is at 10" says no yes to it.
    const isOffered = others.some(({ id }) => !known.some((one) => one.id === id));
    const isOther = ({ metadata }: Said['before'][number], at: number) =>
      (isOffered && at === 0) || idsOn(metadata).some((id) => ids.includes(Number(id)));
    return ability({
      ...said,
      openTasks: () => said.openTasks().filter(({ id }) => !ids.includes(id)),
      before: said.before.map((one, at) => (isOther(one, at) ? { ...one, metadata: {} } : one)),
    });
  };
}

/** The tasks that an answer asks about or gives another time, although nobody spoke of them. */
function notMeant(answer: Answer, known: StoredTask[], said: Said): StoredTask[] {
  const { text, language } = said;
  const { command, what = text } = hearTaskCommand(text, language) ?? {};
  // "Cancel everything after 5:30"
  const isForAll = isAll(matterOf(readTime(what, language)?.rest ?? what, language));
  if (isForAll || yesOrNo(text) !== null || behindYes(text) !== null) return [];
  const [question] = [...(answer.earlier ?? []), answer].flatMap(
    ({ metadata }) => changeIn(metadata?.question) ?? [],
  );
  const { change } = question ?? {};
  const isAsked = !!change && /^(?:move|remove|finish)$/.test(change.command);
  const isOrder = command && !isNew(command);
  const was = Object(Object(answer.metadata?.undo).changed?.[0]?.was);
  // "No, at 3", "just sent it"
  const isDone = 'status' in was || ((!!answer.metadata?.instead || 'dueAt' in was) && namesOther(said));
  if (!isAsked && (isOrder || !isDone)) return [];
  const ids = isAsked ? question?.ids.map(String) : idsOn(answer.metadata);
  // What was only offered is new by now, and what was ticked off isn't open any more.
  const all = [...known, ...said.openTasks().filter(({ id }) => !known.some((one) => one.id === id))];
  const open = all.filter(({ id }) => ids?.includes(String(id)));
  const picked = pickedTasks(text, said);
  const meant = open.filter((task) => picked.includes(task) || isMeant(task, said));
  // "Cancel the call with mina" is said of "Call w mina", and not of her logo.
  const shares = meant.map(({ title }) => sharedWords(text, title));
  const isRow = isOrder && !!readNames('task.remove', text, language).names[1];
  const nearest = isRow ? meant : meant.filter((_, at) => shares[at] === Math.max(...shares));
  // "Which one do you mean?", "when exactly is that?"
  const isUnclear = isAsked && (nearest[1] || lacksTime(change));
  // "Not in the morning"
  const isDenied = NOT.test(text) && !partsOf(text)[1];
  const isSaid = command || isDenied || isReminder(text) || isSure(text, language, /^task/);
  return isUnclear && !isSaid ? open : open.filter((task) => !nearest.includes(task));
}

/** "Tyler can't do friday": somebody or something that no list knows. */
function namesOther({ text, language, openTasks }: Said): boolean {
  const { names, chance } = readNames('task.move', text, language);
  const isKnown = (name: string) => openTasks().some(({ title }) => sharedWords(name, title) > 0);
  return chance > SURE && !names.every(isKnown);
}

/** Whether somebody speaks of a task: by its name, or by words that name nothing: "friday is better". */
function isMeant({ title }: StoredTask, said: Said): boolean {
  const { text, language, context } = said;
  const told = context ? `${context}. ${text}` : text;
  const { names, chance } = readNames('task.move', told, language);
  // "Mum rang, dinner is at 7": of two things the time is for the one beside it.
  const [time] = timeRuns(told, language);
  const beside = names.filter((name) => !time || told.indexOf(name) < time.start).at(-1);
  if ((names[1] || chance > SURE) && beside && time && !sharedWords(beside, nameOf(title))) return false;
  if (sharedWords(nameOf(title), told) > 0.5 || isNamedIn(told, title, language)) return true;
  // "Ah no, half past two, she's having lunch with her mum", "9 is better, mum needs me at 10"
  const mended = told.replace(CORRECTING, '');
  const isMended = mended !== told && timeRuns(mended, language)[0]?.start === 0;
  const { rest } = readTime(withHour(firstPart(mended)), language) ?? {};
  const isFirst = rest !== undefined && (!rest || CORRECTION.test(rest));
  // "Rang them, all good"
  const isOwn = (name: string) => sharedWords(name, name) > 0 && !refersBack(name, language);
  return isMended || isFirst || chance < LEAST || !names.some(isOwn);
}

/** Whether what a sentence names is this thing, and not another one that only shares a word with it. */
export const isNamedIn = (text: string, title: string, language: Said['language'], least = 0): boolean =>
  (['task.move', 'task.remove'] as const).some((meaning) => {
    const { names, chance } = readNames(meaning, text, language);
    const isIt = (name: string) => {
      const share = sharedWords(name, nameOf(title));
      // "Laundry, ugh"
      return share > 0.5 || (share === 0.5 && sharedWords(name.split(' ')[0] ?? '', nameOf(title)) === 1);
    };
    return chance >= least && names.some(isIt);
  });

/** "Ring them (the oil is very low)" is a call, and no oil. */
const nameOf = (title: string) => title.replace(/(?<=.)\s*[(（].*$/su, '');
