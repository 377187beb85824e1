import { type Habit, habitProgress, isHabitDone } from '../../../../src/domain/habits/habit';
import { heatmapFigures } from '../../../../src/domain/habits/habitStats';
import type { Service } from '../../../core/area';
import { habitActions, habitNews } from '../../habits/habitActions';
import type { NewHabitInput } from '../../habits/habitInput';
import type { StoredHabit } from '../../habits/habitStore';
import { appTexts } from '../answers/appTexts';
import { HABIT_TEXTS } from '../answers/habitTexts';
import { say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import { dayText } from '../answers/timeTexts';
import type { Answer, Said, ToolUse } from '../assistantTypes';
import { hearHabitOrder } from '../understanding/areaCommands';
import { isCommon } from '../understanding/commonWords';
import type { Meaning } from '../understanding/examples/meanings';
import { firstPart } from '../understanding/focusCommands';
import { COUNTS, OCCASION } from '../understanding/habitWords';
import { matterOf } from '../understanding/matterOf';
import { nameFor, nameLeft } from '../understanding/meaningOf';
import { readTime, timeRuns } from '../understanding/readTime';
import { hasReserve } from '../understanding/reserves';
import { NOT } from '../understanding/reserveWords';
import { rhythmIn, withBeside } from '../understanding/rhythmIn';
import { dayPast } from '../understanding/startIn';
import { hearTaskCommand } from '../understanding/taskCommands';
import { DID_IT } from '../understanding/tellingWords';
import { titleOf } from '../understanding/titleOf';
import { takenBack } from './areaMemory';
import { atOnce, type Offers } from './inPassing/offer';
import { hintedTasks, matchTitles } from './tasks/matchTasks';
import { isIt, openTasks } from './tasks/meantTasks';

/** Makes, lists and checks in habits by the user's words, and tells how they go. */
export function habitTalk(service: Service) {
  const actions = habitActions(service);
  const findOpen = openTasks(service.db);
  const activeOf = ({ userId }: Said) => actions.store.active(userId);

  function hear(said: Said): Answer | null {
    const undone = takenBack<WayBack>(AREA, said, (way) => undo(way, said));
    if (undone) return undone;
    const { text, language } = said;
    const heard = hearHabitOrder(text, language);
    if (!heard) return hearDone(said);
    const { verb, what } = heard;
    if (verb === 'make') return atOnce(offers['habit.add'](said));
    if (!what) return list(said);
    // What is no habit may be a task.
    const [known] = matchTitles(matterOf(what, language), activeOf(said));
    return known ? checkIn(known, said) : null;
  }

  /** "Done stretching" */
  function hearDone(said: Said): Answer | null {
    // "I did run yesterday, I just didn't tick it"
    const first = { ...said, text: firstPart(said.text) };
    const { command = '', what = '' } = hearTaskCommand(first.text, said.language) ?? {};
    const isOfLast = command === 'finish' && (isIt(what) || DID_IT.test(first.text));
    const { habitId } = said.before[0]?.metadata ?? {};
    const spoken = isOfLast && activeOf(said).find(({ id }) => String(id) === habitId);
    const habit = spoken || meant('habit.done', said);
    if (!habit || matchTitles(what, findOpen(said)).length) return null;
    return leftOut(habit, first) ?? (/^(?:finish|report)$/.test(command) ? checkIn(habit, said) : null);
  }

  /** "No yoga today" leaves it undone, but "no sugar today" is what "No sugar" wants. */
  function leftOut({ title }: StoredHabit, { text, language }: Said): Answer | null {
    const time = NOT.test(text) && !hasReserve(title, language) && readTime(text, language);
    return time && !time.repeat ? { text: say(HABIT_TEXTS[language].skipped, { title }) } : null;
  }

  /** The one that somebody speaks of, in whatever words. */
  function meant(wish: Meaning, said: Said): StoredHabit | undefined {
    const active = activeOf(said);
    const name = nameFor(wish, said.text, said.language);
    // 「跑」 is of 「跑步」, and "médité" of "Méditation".
    const start = name.toLowerCase().slice(0, /^\p{Script=Latin}/u.test(name) ? 5 : 1);
    const within = active.filter(({ title }) => start && title.toLowerCase().includes(start));
    const found = [matchTitles(name, active), within, hintedTasks(said.text, active)];
    return found.find(({ length }) => length === 1)?.[0];
  }

  function make(title: string, rhythm: Partial<NewHabitInput>, said: Said): Answer {
    const texts = HABIT_TEXTS[said.language];
    const known = activeOf(said).find((habit) => habit.title.toLowerCase() === title.toLowerCase());
    if (known) return answer('HABITS_QUERIED', say(texts.known, { title }), actions.readOne(known));
    const habit = actions.readOne(actions.create(said.userId, { title, ...rhythm }));
    said.push(...habitNews('created', habit, 'assistant'));
    const when = habit.reminderTime ? ` (${habit.reminderTime})` : '';
    return answer('HABIT_CREATED', say(texts.created, { title: title + when }), habit, { id: habit.id });
  }

  function checkIn(stored: StoredHabit, said: Said): Answer {
    const texts = HABIT_TEXTS[said.language];
    const { title, targetCountPerDay } = stored;
    const date = actions.dayAt(said.userId, dayPast(said));
    if ((daysOf(stored)[date] ?? 0) >= (targetCountPerDay ?? 1))
      return answer('HABIT_ALREADY_CHECKED_IN', say(texts.already, { title }), actions.readOne(stored));
    const done = actions.checkIn(stored, { date });
    const habit = actions.readOne(done.habit);
    said.push(...habitNews('logged', habit, 'assistant'));
    const days = heatmapFigures(daysOf(stored), date).currentStreak;
    const text = say(days > 1 ? texts.streak : texts.checkedIn, { title, days });
    return answer('HABIT_CHECKED_IN', text, habit, { id: habit.id, date });
  }

  function undo({ id, date }: WayBack, { userId, push, isChangedElsewhere }: Said): boolean {
    const habit = actions.store.find(userId, id);
    if (!habit) return false;
    const isUsed = isChangedElsewhere(habit.changedAt) || Object.keys(daysOf(habit)).length > 0;
    if (!date && isUsed) return false;
    const left = date && actions.readOne(actions.takeBack(habit, { date }));
    if (!left) actions.store.remove(habit);
    push(...habitNews(left ? 'decremented' : 'deleted', left || id, 'assistant'));
    return true;
  }

  function list(said: Said): Answer {
    const texts = HABIT_TEXTS[said.language];
    const habits = actions.read(said.userId, activeOf(said));
    if (habits.length === 0) return { text: texts.none, tools: [SEARCH] };
    const rows = habits.map((habit) => {
      const { reached, target } = habitProgress(habit);
      const progress = target > 1 ? ` (${reached}/${target})` : '';
      return `- [${isHabitDone(habit) ? 'x' : ' '}] ${say('{title}', { title: habit.title })}${progress}`;
    });
    const head = habits.every(isHabitDone) ? texts.allDone : texts.list;
    return { text: [head, '', ...rows].join('\n'), tools: [SEARCH] };
  }

  const daysOf = ({ id }: StoredHabit) => actions.checkIns.heatmaps([id]).get(id) ?? {};

  const offers: Offers<'habit.done' | 'habit.add' | 'habit.change'> = {
    'habit.done': (said) => {
      const habit = meant('habit.done', said);
      const when = dayText(dayPast(said), said);
      return habit ? { values: { title: habit.title, when }, accept: () => checkIn(habit, said) } : null;
    },
    // What is to be rarer or to end has its place.
    'habit.change': (said) => {
      const { title } = meant('habit.change', said) ?? {};
      const place = appTexts(said.language)('navigation.habits');
      return title ? { text: say(TASK_TEXTS[said.language].elsewhere, { title, place }) } : null;
    },
    'habit.add': (said) => {
      const { text, language } = said;
      const { habit: rhythm, rest, isOpen } = rhythmIn(text, language);
      const name = nameLeft('habit.add', text, rest, language);
      // What is no time for a reminder belongs to it: "in bed before 11", "walk 30 minutes", "read before bed".
      const runs = timeRuns(rest, language).map(({ start, end }) => rest.slice(start, end));
      const whole = withBeside(name, rest, [...runs, OCCASION.exec(rest)?.[0]]);
      const title = titleOf(matterOf(whole, language), said);
      if (isOpen || !name || isIt(title) || isCommon(title)) return null;
      const when = rhythm.reminderTime ? ` (${rhythm.reminderTime})` : '';
      return { values: { title, when }, accept: () => make(title, rhythm, said) };
    },
  };

  /** Whether it was done on the day that is asked for, and how it goes; null when none is named. */
  function tell(said: Said): Answer | null {
    const habit = meant('habit.ask', said);
    if (!habit) return null;
    if (COUNTS.test(said.text)) return checkIn(habit, said);
    const at = dayPast(said);
    const days = daysOf(habit);
    const today = actions.dayAt(said.userId, said.now);
    const mark = days[actions.dayAt(said.userId, at)] ? 'x' : ' ';
    const when = [dayText(at, said), actions.readOne(habit).reminderTime].filter(Boolean).join(', ');
    const t = appTexts(said.language);
    const ofMonth = Object.entries(days).filter(([day, times]) => times && day.startsWith(today.slice(0, 7)));
    const count = t('habits.detail.checkin_count', { count: ofMonth.length });
    const rows = [
      say(`- [${mark}] {title} · {when}`, { title: habit.title, when }),
      `- ${t('habits.detail.sections.monthly_history')}: ${count}`,
      `- ${t('habits.detail.stats.current_streak')}: ${heatmapFigures(days, today).currentStreak}`,
    ];
    return { text: rows.join('\n'), tools: [SEARCH] };
  }

  return { hear, offers, tell };
}

const AREA = 'habits';

/** What was done with a habit, by its id. */
interface WayBack {
  id: number;
  /** The day that it was checked in for; without one it is new. */
  date?: string;
}

function answer(type: string, text: string, habit: Habit, undo?: WayBack): Answer {
  return {
    text,
    action: { type, payload: {} },
    metadata: {
      habitId: String(habit.id),
      habitTitle: habit.title,
      habitIcon: habit.icon,
      habitColor: habit.color,
      habitFrequency: habit.frequency,
      habitIsCompleted: habit.todayCount > 0,
      ...(undo && { undo: { area: AREA, ...undo } }),
    },
    tools: [undo ? SAVE : SEARCH],
  };
}

const SAVE: ToolUse = { name: 'createOrUpdateHabit', kind: 'write', ms: 400 };
const SEARCH: ToolUse = { name: 'queryHabits', kind: 'read', ms: 300 };
