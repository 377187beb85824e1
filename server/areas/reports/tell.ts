import { formatFocusDuration } from '../../../src/domain/focus/durationTexts';
import type { ReportedDay } from '../../../src/domain/reports/weeklyReport';
import { PRIORITY_WEIGHT } from '../../../src/domain/tasks/task';
import { REPORT_TEXTS } from '../chat/answers/reportTexts';
import { say } from '../chat/answers/say';
import type { ChatLanguage } from '../chat/understanding/languageOf';
import { type DayRecords, type DoneSession, type DoneTask, keptHabits } from './dayRecords';
import { figuresOf, totalOf } from './figures';

const MINUTE = 60;

/** A sentence each on the tasks, the focus and the habits of some days; `quote` puts a title into its text. */
export function tell(
  days: DayRecords[],
  language: ChatLanguage,
  quote = (title: string): string => title,
): string[] {
  const texts = REPORT_TEXTS[language];
  const told: string[] = [];

  const tasks = days.flatMap((day) => day.tasks);
  const task = worthMost(tasks);
  if (task) {
    const text = tasks.length > 1 ? texts.manyTasks : texts.oneTask;
    told.push(say(text, { count: tasks.length, title: quote(task.title) }));
  }

  const { focusSec } = totalOf(days.map(figuresOf));
  if (focusSec >= MINUTE) {
    const subject = mainSubject(days.flatMap((day) => day.sessions));
    const text = subject ? texts.focusOn : texts.focus;
    told.push(say(text, { time: durationText(focusSec), title: quote(subject ?? '') }));
  }

  const habits = [...new Set(days.flatMap(keptHabits))];
  if (habits[0]) {
    const text = habits.length > 1 ? texts.manyHabits : texts.oneHabit;
    told.push(say(text, { count: habits.length, title: quote(habits[0]) }));
  }
  return told;
}

/** Whole minutes, as the screens write them: "8h 20m". */
export const durationText = (sec: number): string =>
  sec < MINUTE ? '0m' : formatFocusDuration(sec - (sec % MINUTE));

/** How each day was, against those of them on which something was done. */
export function moodsOf(days: DayRecords[]): ReportedDay['mood'][] {
  const weights = days.map(weightOf);
  const active = weights.filter(Boolean);
  const usual = active.reduce((sum, weight) => sum + weight, 0) / active.length;
  return weights.map((weight) => {
    if (weight > usual * 1.2) return 'up';
    return weight === 0 || weight < usual * 0.6 ? 'down' : 'steady';
  });
}

/** A task counts as much as half an hour of focus, or as three check-ins. */
export function weightOf(day: Omit<DayRecords, 'messages'>): number {
  const { tasks, focusSec, checkIns } = figuresOf({ ...day, messages: 0 });
  return tasks * 30 + focusSec / MINUTE + checkIns * 10;
}

/** The most urgent one; what returns every day is no news. */
function worthMost(tasks: DoneTask[]): DoneTask | undefined {
  const worth = ({ isRepeated, priority }: DoneTask) => PRIORITY_WEIGHT[priority] - isRepeated * 10;
  return [...tasks].sort((a, b) => worth(b) - worth(a))[0];
}

/** What more than half of the time went into. */
function mainSubject(sessions: DoneSession[]): string | null {
  const times = new Map<string | null, number>();
  let total = 0;
  for (const { title, sec } of sessions) {
    times.set(title, (times.get(title) ?? 0) + sec);
    total += sec;
  }
  return [...times].find(([, sec]) => sec > total / 2)?.[0] ?? null;
}
