/*
 * Checks in tables of cases when rituals and greetings fall due, with moments given in UTC and
 * judged by Berlin's clock.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { CheckinConfig } from '../../../src/domain/home/ritual';
import { isGreetingDue, isRitualDue } from './ritualTimes';

const BERLIN = 'Europe/Berlin';
const minute = (at: string, zone = BERLIN) => ({ at: Date.parse(at), zone });

test('a ritual comes at its time on the user’s clock, also when the clocks change', () => {
  // Each case holds the moment, the times, the weekdays from 1 for Monday to 7 for Sunday, and the
  // answer. No weekdays means every day.
  const cases: [string, string[], number[], boolean][] = [
    ['2026-06-01T05:30Z', ['07:30'], [], true],
    ['2026-06-01T05:31Z', ['07:30'], [], false],
    ['2026-06-01T05:30Z', ['06:00', '07:30'], [1], true],
    ['2026-06-01T05:30Z', ['07:30'], [2, 7], false],
    // The Sunday has begun in Berlin only.
    ['2026-06-06T22:10Z', ['00:10'], [7], true],
    // 2:30 never came, and comes twice.
    ['2026-03-29T01:30Z', ['02:30'], [], true],
    ['2026-10-25T00:30Z', ['02:30'], [], true],
    ['2026-10-25T01:30Z', ['02:30'], [], false],
  ];
  for (const [at, times, weekdays, expected] of cases)
    assert.equal(isRitualDue({ times, weekdays }, minute(at)), expected, `${at} ${times}`);
});

test('greetings keep their days of rest', () => {
  const config: CheckinConfig = { enabled: true, hours: [9, 21], instruction: null };
  // Nine in the morning in Berlin, two hours ahead of UTC in June. Days are counted from this
  // date: the 7th is six days on and too early for `weekly`, the 8th is due. `every_x_days` falls
  // back to two days here.
  const last = Date.parse('2026-06-01T07:00Z');
  const cases: [string, string | undefined, boolean][] = [
    ['2026-06-01T19:00Z', 'weekly', true],
    ['2026-06-02T07:00Z', undefined, true],
    ['2026-06-02T07:00Z', 'every_x_days', false],
    ['2026-06-03T07:00Z', 'every_x_days', true],
    ['2026-06-07T07:00Z', 'weekly', false],
    ['2026-06-08T07:00Z', 'weekly', true],
  ];
  for (const [at, frequency, expected] of cases)
    assert.equal(isGreetingDue({ ...config, frequency }, last, minute(at)), expected, `${at} ${frequency}`);
});
