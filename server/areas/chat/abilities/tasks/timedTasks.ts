import type { Service } from '../../../../core/area';
import { DAY_MS, MINUTE_MS, onDayOf, toWall } from '../../../../core/wallClock';
import { taskActions } from '../../../tasks/taskActions';
import { dateIn } from '../../answers/timeTexts';
import type { Ability, Said } from '../../assistantTypes';
import { ANY_MEDICINE } from '../../understanding/doseWords';
import type { Meaning } from '../../understanding/examples/meanings';
import { AGAIN, WAKE_ME } from '../../understanding/hourWords';
import { matterOf } from '../../understanding/matterOf';
import { chanceOf, readPlan } from '../../understanding/meaningOf';
import { readTime, type SpokenTime, severalTimes } from '../../understanding/readTime';
import { NUMBER } from '../../understanding/sentence';
import { hearTaskCommand, isReminder } from '../../understanding/taskCommands';
import { ENDS_ON_AND } from '../../understanding/taskWords';
import { marksIn } from '../../understanding/time/marksIn';
import { isButton } from '../areaMemory';
import { addTasks, type Planned, thingsToDo } from './addTasks';
import { goingOn } from './goingOn';
import { openTasks, tasksBy } from './meantTasks';

type Told = ReturnType<typeof readPlan>['times'];

/** So likely is it that a sentence is there to be planned, and that each of its times is for what it was taken for. */
const LEAST = 0.6;
const SURE = 0.5;

/**
 * Adds what has several times in its sentence, each with its own: "the exam is on friday at 10, and tell me the evening
 * before to pack". What the times are for is learnt from the examples with braces.
 */
export function timedTasks(service: Service): Ability {
  const actions = taskActions(service);
  const findOpen = openTasks(service.db);
  return (said) => {
    const { text, language, before } = said;
    // Who is to be woken hears that the phone's own alarm has to ring.
    const isOther = text.includes('\n') || ANY_MEDICINE.test(text) || WAKE_ME.test(text);
    if (isOther || isButton(said) || before[0]?.metadata.question) return null;
    if (chanceOf(text, language, /^task\.add/) < LEAST) return null;
    const { names, times, chance } = readPlan('task.add', text, language);
    if (chance < SURE || times.length < 2 || !names.length) return null;
    // "At 8, and at 18 once more" is the same thing twice.
    if (!names[1] && AGAIN.test(text) && severalTimes(text, language).length > 1) return null;
    // "Parcel 3, parcel 4" has no times, and "except Sundays" is read with the repetition.
    if (
      times.every(({ word }) => word.word === NUMBER) ||
      marksIn(text, language).some(({ sign }) => sign === '!')
    )
      return null;
    const things = names.map((name, at) => plannedAs(name, at, !names[1], said));
    const isKnown = things.some(({ matter }) => tasksBy(matter, said, findOpen(said)).length);
    // "An hour before" needs a thing ahead of it, and nothing is planned for a time that is over.
    const isWhole = things.every(
      ({ time, reminder }, place) =>
        time && time.at > said.now && (!time.isOpen || (place > 0 && !!time.before)) && !reminder?.isOpen,
    );
    return isKnown || !isWhole ? null : addTasks(things, null, said, actions);
  };
}

/** "The dentist is on friday at 3" names a thing of its own, "half five, I'm at work until 5" only a reason. */
export function namesThing({ text, language }: Said, meaning: Meaning = 'task.move'): boolean {
  const { names, chance } = readPlan(meaning, text, language);
  // "HR says it's moved to 3" tells who said it.
  const isMoved = hearTaskCommand(text, language)?.command === 'move';
  return names.length > 0 && chance > 0.75 && !isMoved;
}

/** When something is to be, and when somebody wants to hear of it. "A month before" counts from what else they tell of. */
export function timesTold(meaning: Meaning, said: Said, at?: number) {
  const { names, times } = readPlan(meaning, said.text, said.language);
  const name = at === undefined ? undefined : names[at];
  const [time = null, reminder = null, other = null] = [/[<>*]/, /!/, /^$/].map((use) => {
    const own = times.filter(
      (one) => use.test(one.use) && (at === undefined || one.use === '*' || one.name === at),
    );
    return own.length ? readAlone(own, times, said, name) : null;
  });
  // "My licence runs out on 6 March, tell me a month before", "we're off on Saturday, defrost the freezer before"
  if (time && other && isEarly(time)) {
    const timeBefore = { at: other.at, hasDay: true, rule: other.repeat?.rule };
    return isReminder(said.text)
      ? { time: other, reminder: time }
      : { time: goingOn(time, { timeBefore, zone: said.zone }), reminder };
  }
  return { time: time ?? (isEarly(reminder) ? other : null), reminder };
}

/** "An hour before" something else. */
const isEarly = (time: SpokenTime | null): boolean => !!time?.before && !!time.isOpen && !time.day;

/** Reads some of the times of a sentence, with the thing's name, or with all that is told beside the other times. */
function readAlone(
  own: Told,
  times: Told,
  { text, language, now, zone }: Said,
  name?: string,
): SpokenTime | null {
  const wordsOf = ({ word: { word, start, end } }: Told[number]) =>
    text.slice(start, end) + (word === NUMBER ? 'h' : '');
  // Only "at 10" is a time by itself, and "el 11" a day.
  const leadTo = ({ word }: Told[number]) =>
    word.word !== NUMBER && /^\d+$/.test(word.said)
      ? (/\S+\s+$/.exec(text.slice(0, word.start))?.[0] ?? '')
      : '';
  if (name) {
    const said = own.map((one) => leadTo(one) + wordsOf(one));
    return readTime(`${said.join(' ')} ${name}`, language, now, zone);
  }
  const words = [...times].reverse().reduce((rest, one) => {
    const isOwn = own.includes(one);
    return rest.slice(0, one.word.start) + (isOwn ? wordsOf(one) : '\u2026') + rest.slice(one.word.end);
  }, text);
  return readTime(words, language, now, zone);
}

function plannedAs(name: string, place: number, isOnly: boolean, said: Said): Planned {
  const { text, language, now, zone } = said;
  const { time, reminder } = timesTold('task.add', said, isOnly ? undefined : place);
  // "Dentist thursday 9": the hour is no part of the name, but the number of a chapter is.
  const timed = readPlan('task.add', text, language).times.reduceRight((rest, { word }, at, all) => {
    const isHour = word.word === NUMBER && text.slice(all[at - 1]?.word.end, word.start) === ' ';
    return isHour ? `${rest.slice(0, word.end)}h${rest.slice(word.end)}` : rest;
  }, text);
  let matter = matterOf(name.replace(ENDS_ON_AND, ''), language);
  if (isOnly) {
    const words = hearTaskCommand(timed, language)?.what ?? timed;
    const rest = matterOf(readTime(words, language, now, zone)?.rest ?? words, language);
    matter = thingsToDo(rest, said)[0] ?? name;
  }
  if (!reminder || !time) return { matter, time: time ?? reminder };
  // Of "friday at 9 or 10" nobody knows which.
  if (time.isOpen) return { matter, time: null };
  const { clock, before, again = [] } = reminder;
  const thatDayAt = (clock: number) => ({ months: 0, days: 0, minutes: 0, clock });
  if (before) {
    // "At six the day before" is one reminder, "at 8, and the night before" are two.
    const isOne = before.days > 0 && before.clock === undefined;
    const more = clock === undefined || isOne ? [] : [thatDayAt(clock)];
    return {
      matter,
      time: { ...time, before: isOne ? { ...before, clock } : before, again: [...again, ...more] },
    };
  }
  // "Tell me at 8": on the same day, and before it begins, or else it is its own hour.
  if (reminder.names === 'clock') {
    const { at, orAt = at } = reminder;
    const hours = [at, orAt].map((one) => onDayOf(time.at, one, zone));
    const early = time.clock === undefined ? [] : hours.filter((one) => one < time.at);
    if (!early.length) {
      const own = goingOn(reminder, { timeBefore: { at: time.at, hasDay: true }, zone });
      return { matter, time: { ...time, ...own, names: 'both' } };
    }
    const minutes = (toWall(Math.max(...early), zone) % DAY_MS) / MINUTE_MS;
    return { matter, time: { ...time, before: thatDayAt(minutes) } };
  }
  // What has no hour is put where the reminder is, and keeps its day in the name: "Car tax (31 December)".
  return time.names === 'day' && reminder.names === 'both' && !time.repeat
    ? { matter: `${matter} (${dateIn(time.at, said)})`, time: reminder }
    : { matter, time, reminder };
}
