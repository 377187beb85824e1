/*
 * Gathers last night's sleep, today's workouts and the finished focus sessions into one list,
 * sorted by when each began. Each source has its own function that makes items of the same shape,
 * and batteryTimeline filters, joins and sorts them.
 */
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { beginningOf } from '@/domain/focus/sessionTime';
import { type DoodleName, focusActivityIcon, workoutActivityIcon } from '@/domain/vocabulary';
import type { Translate } from '@/i18n';
import type { ActivityWorkout, BodyBatteryDetail } from './activity';
import { formatDuration, hmFromISO, hoursAndMinutes } from './healthFormats';
import { workoutMeta } from './workouts';

/** Something that has moved the body battery today. */
export interface BatteryTimelineItem {
  /**
   * Prefixed with the kind, since a workout and a session may have the same id.
   */
  key: string;
  timeMs: number;
  icon: DoodleName;
  title: string;
  /** When it was, and how much of it. */
  meta: string;
}

interface Day {
  /** The device's day, to which sleep and workouts belong. */
  today: string;
  /** When the user's own day began, to which focus sessions belong. */
  startMs: number;
  inputs: BodyBatteryDetail['inputs'] | null;
  workouts: readonly ActivityWorkout[];
  sessions: readonly FocusHistoryRecord[];
}

/** The earliest first. */
export function batteryTimeline({ today, startMs, inputs, workouts, sessions }: Day, t: Translate) {
  // Workouts are chosen by their date, sessions by their end: one from 03:50 to 04:15 counts for a
  // day that starts at 04:00, and one that is still running does not.
  const items = [
    ...sleepOf(inputs, t),
    ...workouts.filter(({ date }) => date === today).map((workout) => workoutItem(workout, t)),
    ...sessions
      .filter(({ finishedAt }) => finishedAt && Date.parse(finishedAt) >= startMs)
      .map((session) => focusItem(session, t)),
  ];
  // The array was made here, so sorting in place leaves the caller's lists alone. Items with equal
  // times stay in the order sleep, workouts, focus.
  return items.sort((a, b) => a.timeMs - b.timeMs);
}

function sleepOf(inputs: Day['inputs'], t: Translate): BatteryTimelineItem[] {
  const { sleepStart, sleepEnd, sleepMinutes } = inputs ?? {};
  // Both ends are needed for the span; a missing length is merely written as zero.
  if (!sleepStart || !sleepEnd) return [];
  const meta = `${hmFromISO(sleepStart)} - ${hmFromISO(sleepEnd)} · ${hoursAndMinutes(sleepMinutes ?? 0)}`;
  const title = t('health.battery.timeline_sleep');
  return [{ key: 'sleep', timeMs: Date.parse(sleepStart), icon: 'moon', title, meta }];
}

function workoutItem(workout: ActivityWorkout, t: Translate): BatteryTimelineItem {
  const { id, activityType, title, startedAt, durationSec, calories } = workout;
  // Calories that are missing or zero are not mentioned.
  const amounts = [formatDuration(durationSec, t), ...(calories ? [`${calories} kcal`] : [])];
  return {
    key: `workout-${id}`,
    timeMs: Date.parse(startedAt),
    icon: workoutActivityIcon(activityType),
    title: title || workoutMeta(activityType, t).label,
    meta: [hmFromISO(startedAt), ...amounts].join(' · '),
  };
}

function focusItem(session: FocusHistoryRecord, t: Translate): BatteryTimelineItem {
  const { id, task, habit, createdAt, finishedAt, elapsedSec } = session;
  // The start is worked out from the end and the length too, not taken from createdAt alone, since
  // a session's timer may have been started late and its length corrected.
  const began = beginningOf(createdAt, finishedAt, elapsedSec);
  return {
    key: `focus-${id}`,
    timeMs: began,
    icon: focusActivityIcon(task),
    title: task?.title || habit?.title || t('health.battery.timeline_focus'),
    meta: `${hmFromISO(began)} · ${formatDuration(elapsedSec, t)}`,
  };
}
