import type { Habit } from '@/domain/habits/habit';
import { medTimeSortKey } from '@/domain/health/doseTimes';
import { type HealthSummary, readSummary } from '@/domain/health/healthSummary';
import { doseKey } from '@/domain/health/medication';
import { dosesOf, plansOn } from '@/domain/health/planDays';
import type { Task } from '@/domain/tasks/task';
import { getFilteredIncompleteTasks } from '@/domain/tasks/taskFilters';
import { getTodayStartTime } from '@/domain/time/dayStart';

interface Shared {
  key: string;
  title: string;
  /** After midnight; null for what has no time. */
  minutes: number | null;
  done: boolean;
}

export type TodayActivityItem =
  | (Shared & { kind: 'task'; task: Task })
  /** `progress` such as "1/3", for more than one check-in a day. */
  | (Shared & { kind: 'habit'; habit: Habit; progress: string | null })
  | (Shared & { kind: 'medication'; timeSlot: string; dosage: string | null });

interface Day {
  openTasks: Task[];
  completedTasks: Task[];
  habits: Habit[];
  summary: HealthSummary;
  /** The device's calendar date. */
  date: string;
  timezone: string;
  dayStartMinute: number;
}

const DAY_MS = 86_400_000;

/** All that somebody has to do today, by the time of day; what has none comes last. */
export function todayActivities(day: Day): TodayActivityItem[] {
  const items = [...tasksOf(day), ...day.habits.flatMap(habitItem), ...dosesOfDay(day)];
  const place = ({ minutes }: Shared) => minutes ?? Number.POSITIVE_INFINITY;
  return items.sort((a, b) => (place(a) === place(b) ? 0 : place(a) - place(b)));
}

function tasksOf({ openTasks, completedTasks, date, timezone, dayStartMinute }: Day): TodayActivityItem[] {
  const start = getTodayStartTime(timezone, dayStartMinute);
  // Times of the service compare as text.
  const [from, to] = [start, new Date(start.getTime() + DAY_MS)].map((time) => time.toISOString()) as [
    string,
    string,
  ];
  const isInDay = (time: string) => time >= from && time < to;
  const item = (task: Task, done: boolean): TodayActivityItem => ({
    ...{ kind: 'task', key: `task-${task.id}`, title: task.title, done, task },
    minutes: minutesOfTask(task, isInDay),
  });
  const open = getFilteredIncompleteTasks(openTasks, 'TODAY', date, timezone, dayStartMinute)
    // What was left behind on earlier days has its own place, in the tasks.
    .filter(({ dueAt }) => !dueAt || dueAt >= from);
  const done = completedTasks.filter(
    ({ parentId, completedAt }) => !parentId && completedAt && isInDay(completedAt),
  );
  return [...open.map((task) => item(task, false)), ...done.map((task) => item(task, true))];
}

/** On the device's clock. Midnight is how a whole day is written. */
function minutesOfTask({ startAt, dueAt }: Task, isInDay: (time: string) => boolean): number | null {
  for (const time of [startAt, dueAt]) {
    if (!time || !isInDay(time)) continue;
    const date = new Date(time);
    const minutes = date.getHours() * 60 + date.getMinutes();
    if (minutes > 0) return minutes;
  }
  return null;
}

function habitItem(habit: Habit): TodayActivityItem[] {
  const { id, title, archivedAt, frequency, isCompletedToday, reminderEnabled, reminderTime } = habit;
  const target = habit.targetCountPerDay || 1;
  const count = habit.todayCount || 0;
  const isWeekDone = frequency === 'weekly' && habit.weeklyCount >= (habit.targetDays || 1);
  if (archivedAt || (isWeekDone && !isCompletedToday)) return [];
  return [
    {
      ...{ kind: 'habit', key: `habit-${id}`, title, habit },
      minutes: reminderEnabled ? minutesIn(reminderTime) : null,
      done: count >= target || isCompletedToday,
      progress: target > 1 ? `${Math.min(count, target)}/${target}` : null,
    },
  ];
}

function minutesIn(time: string | null | undefined): number | null {
  const [, hours, minutes] = /^(\d{1,2}):(\d\d)/.exec(time ?? '') ?? [];
  return hours === undefined ? null : Number(hours) * 60 + Number(minutes);
}

function dosesOfDay({ summary, date }: Day): TodayActivityItem[] {
  const { plans, taken } = readSummary(summary);
  const takenKeys = new Set(taken.filter((dose) => dose.date === date).map(doseKey));
  return plansOn(plans, date)
    .flatMap(dosesOf)
    .map(({ key, timeSlot, plan: { name, dosage } }) => ({
      ...{ kind: 'medication', key: `med-${key}`, title: name, timeSlot, dosage: dosage || null },
      minutes: medTimeSortKey(timeSlot),
      done: takenKeys.has(key),
    }));
}
