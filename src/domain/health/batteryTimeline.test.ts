/*
 * Checks in one go which events the battery timeline takes in, how they are ordered and how they
 * are worded. The events are given out of order, beside some that must be left out, and the result
 * is compared as lines of text.
 */
import type { FocusHistoryRecord } from '@/domain/focus/focusHistory';
import { i18n } from '@/i18n';
import { batteryTimeline } from './batteryTimeline';

const today = '2026-03-05';
/**
 * Without a zone the time is read as local, so the cases are set in the clock time of the machine
 * that runs the test.
 */
const at = (time: string, date = today) => new Date(`${date}T${time}:00`).toISOString();

test('sleep, workouts and focus sessions of today stand in the order in which they began', () => {
  // The length stays at 1500 seconds, 25 minutes, whatever the two times say; session 5 relies on
  // that.
  const session = (id: number, from: string, to: string | null, more: object = {}) =>
    ({
      id,
      createdAt: from,
      finishedAt: to,
      elapsedSec: 1500,
      task: null,
      habit: null,
      ...more,
    }) as FocusHistoryRecord;
  const workout = {
    id: 1,
    date: today,
    activityType: 'ice_hockey',
    startedAt: at('18:00'),
    durationSec: 3600,
  };
  const items = batteryTimeline(
    {
      today,
      startMs: Date.parse(at('04:00')),
      inputs: {
        sleepStart: at('23:10', '2026-03-04'),
        sleepEnd: at('07:00'),
        sleepMinutes: 455,
        steps: 0,
        exerciseMinutes: 0,
        focusMinutes: 0,
        mindfulMinutes: 0,
      },
      workouts: [
        workout,
        {
          ...workout,
          id: 2,
          activityType: 'yoga',
          title: 'Morning flow',
          startedAt: at('08:00'),
          calories: 90,
        },
        { ...workout, id: 3, date: '2026-03-04' },
      ],
      sessions: [
        session(1, at('09:00'), at('09:25'), { task: { title: 'Slides', tags: [], category: 'work' } }),
        // It began before the user's day did.
        session(2, at('03:50'), at('04:15')),
        session(3, at('03:00'), at('03:59')),
        session(4, at('10:00'), null),
        // Its timer was started late, and its length corrected.
        session(5, at('11:15'), at('11:20')),
      ],
    },
    i18n.t.bind(i18n),
  );
  // Session 3 ended at 03:59, before the day's start at 04:00, session 4 has not ended, and
  // workout 3 is of the day before, so none of them appears. Session 5 is placed at 10:55, 25
  // minutes before its end at 11:20.
  expect(items.map(({ icon, title, meta }) => `${icon}: ${title}, ${meta}`)).toEqual([
    'moon: Sleep, 23:10 - 07:00 · 7h35m',
    'hourglass: Focus, 03:50 · 25 min',
    'sprout: Morning flow, 08:00 · 1 hr · 90 kcal',
    'laptop: Slides, 09:00 · 25 min',
    'hourglass: Focus, 10:55 · 25 min',
    'footprints: ice hockey, 18:00 · 1 hr',
  ]);
});
