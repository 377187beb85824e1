import { chosenDay, dayAsMoment } from '@/domain/time/chosenDay';
import { readUserTimezoneFrom } from '@/domain/time/userTimezone';
import { toDayKey } from '@/domain/time/wallTime';
import { fromWall } from '@/domain/time/zoneClock';
import { replaceClock } from '@/platform/clock';
import {
  byCountdown,
  type CabinetCountdown,
  type CabinetUrgency,
  getCabinetCountdown,
  getDepletionDays,
  getItemUrgency,
} from './cabinetCountdown';
import { type CabinetItem, withoutUnits } from './cabinetItem';
import { COUNTDOWN_CASES } from './countdownCases';
import { dayFromToday } from './expiryDay';
import { getDaysRemaining } from './fridgeExpiry';
import { inferCategory, inferUnit } from './fridgeInference';

const DAY = 86_400_000;
const HOUR = 3_600_000;
const NOW = Date.parse('2026-05-10T12:00:00Z');

const supply = (fields: Partial<CabinetItem>) =>
  ({ id: 1, quantity: 1, consumptionDays: null, expiryDate: null, ...fields }) as CabinetItem;
const daysAgo = (days: number) => new Date(NOW - days * DAY).toISOString();

test.each<[string, Partial<CabinetItem>, CabinetCountdown | null, CabinetUrgency]>([
  ['nothing to count', {}, null, 'fresh'],
  [
    'three units of 30 days, begun ten days and five hours ago',
    { quantity: 3, consumptionDays: 30, consumptionStartDate: daysAgo(10 + 5 / 24) },
    { kind: 'deplete', days: 80 },
    'fresh',
  ],
  [
    'a quantity of 0 counts as one unit, from the day it was opened',
    { quantity: 0, consumptionDays: 30, openedDate: daysAgo(10) },
    { kind: 'deplete', days: 20 },
    'fresh',
  ],
  [
    'a tenth is left',
    { consumptionDays: 30, consumptionStartDate: daysAgo(27) },
    { kind: 'deplete', days: 3 },
    'low',
  ],
  [
    'a week is never low by use',
    { consumptionDays: 7, addedAt: daysAgo(6) },
    { kind: 'deplete', days: 1 },
    'fresh',
  ],
  ['used up today', { consumptionDays: 7, addedAt: daysAgo(7) }, { kind: 'deplete', days: 0 }, 'critical'],
  ['a start that is no date', { consumptionDays: 7, consumptionStartDate: '' }, null, 'fresh'],
  ['expires today', { expiryDate: daysAgo(0.1) }, { kind: 'expire', days: 0 }, 'low'],
  ['expired', { expiryDate: daysAgo(1.1) }, { kind: 'expire', days: -1 }, 'critical'],
  ['a week to the expiry', { expiryDate: daysAgo(-7) }, { kind: 'expire', days: 7 }, 'low'],
  ['eight days to the expiry', { expiryDate: daysAgo(-8) }, { kind: 'expire', days: 8 }, 'fresh'],
  [
    'both ends on one day',
    { consumptionDays: 10, addedAt: daysAgo(5), expiryDate: daysAgo(-5) },
    { kind: 'deplete', days: 5 },
    'low',
  ],
])('%s', (_, fields, countdown, urgency) => {
  expect(getCabinetCountdown(supply(fields), NOW)).toEqual(countdown);
  expect(getItemUrgency(supply(fields), NOW)).toBe(urgency);
});

test('the nearest end comes first, and what has none last', () => {
  const list = [5, null, -2, 5].map((days, id) =>
    supply({ id, expiryDate: days === null ? null : daysAgo(-days) }),
  );
  expect(byCountdown(list, (item) => getCabinetCountdown(item, NOW)).map(({ id }) => id)).toEqual([
    2, 0, 3, 1,
  ]);
});

test('each unit lasts its own days, however many are left', () => {
  let item = supply({ quantity: 3, consumptionDays: 30, consumptionStartDate: daysAgo(0) });
  for (const day of [30, 60]) item = { ...item, ...withoutUnits(item, NOW + day * DAY) };
  expect([item.quantity, getDepletionDays(item, NOW + 60 * DAY)]).toEqual([1, 30]);
  expect(withoutUnits(item, NOW)).toMatchObject({ quantity: 0, status: 'empty' });
  expect(withoutUnits(supply({ quantity: 2 }), NOW)).toMatchObject({ quantity: 1 });
});

test('a chosen day is counted down by calendar days, in the morning and in the evening, in any zone', () => {
  for (const zone of ['Asia/Tokyo', 'America/New_York', 'UTC']) {
    readUserTimezoneFrom(() => zone);
    const restore = replaceClock({ now: () => NOW });
    const kept = toDayKey(dayFromToday(3));
    const midnight = fromWall(Date.parse(kept), zone) - 3 * DAY;
    restore();
    const counted = [0, 1, 2, 3, 4].map((day) =>
      [1, 23].map((hour) => getDaysRemaining(kept, midnight + day * DAY + hour * HOUR)),
    );
    expect(counted).toEqual([
      [3, 3],
      [2, 2],
      [1, 1],
      [0, 0],
      [-1, -1],
    ]);
  }
  readUserTimezoneFrom(() => null);
});

test('a chosen day stays the same one when its user moves on, and older moments have theirs', () => {
  const daysOf = (kept: string) =>
    ['Asia/Tokyo', 'America/New_York', 'Pacific/Kiritimati'].map((zone) => {
      readUserTimezoneFrom(() => zone);
      return toDayKey(chosenDay(kept) as Date);
    });
  expect(daysOf('2026-03-10')).toEqual(['2026-03-10', '2026-03-10', '2026-03-10']);
  expect(daysOf(dayAsMoment(new Date(2026, 2, 10)))).toEqual(['2026-03-10', '2026-03-10', '2026-03-10']);
  expect(daysOf('2026-03-10T04:00:00.000Z')).toEqual(['2026-03-10', '2026-03-10', '2026-03-10']);
  expect(daysOf('2026-03-09T15:00:00.000Z')).toEqual(['2026-03-10', '2026-03-09', '2026-03-10']);
  readUserTimezoneFrom(() => null);
});

test.each(COUNTDOWN_CASES)('days are those of the calendar %s', (_, zone, now, expiryDate, days) => {
  readUserTimezoneFrom(() => zone);
  const started = supply({ consumptionDays: 10, consumptionStartDate: expiryDate });
  const counted = [getDaysRemaining(expiryDate, Date.parse(now)), getDepletionDays(started, Date.parse(now))];
  readUserTimezoneFrom(() => null);
  expect(counted).toEqual([days, 10 + days]);
});

test.each([
  ['水果', 'beverages', 'bottle'],
  ['冷冻水饺', 'beverages', 'bottle'],
  ['番茄酱', 'condiments', 'piece'],
  ['番茄', 'vegetables', 'piece'],
  ['苹果汁', 'beverages', 'box'],
  ['鸡蛋', 'meat', 'item'],
  ['食用油', 'other', 'bottle'],
  ['Milk', 'other', 'piece'],
])('%s goes under %s, by the %s', (name, category, unit) => {
  expect([inferCategory(name), inferUnit(name)]).toEqual([category, unit]);
});
