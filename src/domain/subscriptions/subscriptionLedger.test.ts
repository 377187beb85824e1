import { clock } from '@/platform/clock';
import { nextChargeOnceSaved, onItsCalendar } from './billTimeline';
import { dateOfWall, firstCharge, firstChargeAfter, wallTime } from './charges';
import type { SubscriptionEvent, TrackedSubscription } from './subscription';
import { buildLedger } from './subscriptionLedger';
import { buildSubscriptionStats } from './subscriptionStats';

const bill = {
  id: 7,
  name: 'Film club',
  price: 10,
  currency: 'EUR',
  billingCycle: 'monthly',
  startDate: '2025-01-31',
  category: null,
  isActive: true,
  createdAt: '2025-02-01T08:00',
  updatedAt: '2025-02-01T08:00',
} as TrackedSubscription;
const cancelled = { ...bill, isActive: false };

const event = (
  kind: string,
  occurredAt: string,
  changes?: SubscriptionEvent['changes'],
): SubscriptionEvent => {
  const { price, currency, billingCycle } = bill;
  const isActive = kind !== 'paused';
  return { id: 1, kind, source: 'app', occurredAt, price, currency, billingCycle, isActive, changes };
};
const until = (day: string) => ({ endsAt: { from: null, to: day } });
const now = new Date('2025-06-10T12:00');
const dayOf = (date: Date | null | undefined) => date?.toLocaleDateString('sv') ?? null;

// Charged on 31 January, and on the 28th of each month from February on.
test.each<[string, Partial<TrackedSubscription>, SubscriptionEvent[], number[], string | null]>([
  ['goes on', bill, [], [5, 50, 0], null],
  ['is still to begin', { startDate: '2025-07-01' }, [], [0, 0, 0], null],
  ['begins on no day', { startDate: 'soon' }, [], [0, 0, 0], null],
  ['was paid once', { billingCycle: 'once' }, [], [1, 10, 0], null],
  ['has run for 150 years', { startDate: '1875-01-01' }, [], [1200, 12_000, 0], null],
  [
    'was cancelled before there was a history',
    { ...cancelled, updatedAt: '2025-03-10T08:00' },
    [],
    [2, 20, 30],
    '2025-03-28',
  ],
  ['was cancelled nobody knows when', { ...cancelled, updatedAt: '?' }, [], [0, 0, 50], null],
  [
    'was cancelled to the day of a charge',
    cancelled,
    [event('paused', '2025-03-01T08:00', until('2025-04-28'))],
    [3, 30, 20],
    '2025-04-28',
  ],
  [
    'was cancelled on two devices',
    cancelled,
    [
      event('paused', '2025-03-01T08:00', until('2025-03-28')),
      event('paused', '2025-03-05T08:00', until('2025-04-28')),
    ],
    [3, 30, 20],
    '2025-04-28',
  ],
  [
    'was cancelled without a day',
    cancelled,
    [event('paused', '2025-03-01T08:00')],
    [2, 20, 30],
    '2025-03-28',
  ],
  [
    'was taken up again before its end',
    bill,
    [event('resumed', '2025-03-20T08:00'), event('paused', '2025-03-01T08:00')],
    [5, 50, 0],
    null,
  ],
  [
    'was taken up again after a pause',
    bill,
    [event('paused', '2025-03-01T08:00'), event('resumed', '2025-05-01T08:00'), event('paused', 'never')],
    [3, 30, 20],
    null,
  ],
  [
    'was cancelled again, which the service has yet to hear',
    { ...cancelled, cancelledAt: '2025-04-02T08:00', endsAt: '2025-05-28', updatedAt: '2025-06-01T08:00' },
    [event('resumed', '2025-03-20T08:00'), event('paused', '2025-03-01T08:00')],
    [4, 40, 10],
    '2025-05-28',
  ],
  [
    'goes on, which the service has yet to hear',
    { updatedAt: '2025-05-01T08:00' },
    [event('paused', '2025-03-01T08:00')],
    [3, 30, 20],
    null,
  ],
  [
    'goes on in the moment of its end',
    bill,
    [event('paused', '2025-03-01T08:00'), event('resumed', '2025-03-28T00:00')],
    [5, 50, 0],
    null,
  ],
  [
    'became dearer',
    bill,
    [event('updated', '2025-04-29T08:00', { price: { from: 6, to: 10 } })],
    [5, 34, 0],
    null,
  ],
  [
    'was mistyped at first',
    bill,
    [
      { ...event('created', '2025-04-01T08:00'), price: 1000 },
      event('updated', '2025-04-01T08:05', { price: { from: 1000, to: 10 } }),
    ],
    [5, 50, 0],
    null,
  ],
  [
    'was paid in another currency',
    bill,
    [event('updated', '2025-02-01T08:00', { currency: { from: 'USD', to: 'EUR' } })],
    [5, 10 / 1.08 + 40, 0],
    null,
  ],
  [
    'became a yearly one',
    { billingCycle: 'yearly' },
    [
      {
        ...event('updated', '2025-03-01T08:00', { billingCycle: { from: 'monthly', to: 'yearly' } }),
        billingCycle: 'yearly',
      },
    ],
    [3, 30, 0],
    null,
  ],
])('a bill that %s', (_, changes, events, [count, spent, saved], end) => {
  const ledger = buildLedger({ ...bill, ...changes }, events, now);
  expect([ledger.chargeCount, dayOf(ledger.endsAt)]).toEqual([count, end]);
  expect(ledger.spent).toBeCloseTo(spent ?? 0);
  expect(ledger.saved).toBeCloseTo(saved ?? 0);
});

test('the next charge of a bill with another cycle is the one that its sum counts next', () => {
  const yearly = { ...bill, startDate: '2024-09-15', billingCycle: 'yearly' } as const;
  const changes = { billingCycle: { from: 'monthly', to: 'yearly' } };
  const events = [{ ...event('updated', '2025-03-01T08:00', changes), billingCycle: 'yearly' as const }];
  const { startDate, billingCycle } = onItsCalendar(yearly, events);
  const next = firstChargeAfter(wallTime(now), firstCharge(startDate), billingCycle);
  const day = dateOfWall(next?.at ?? 0);
  expect(dayOf(day)).toBe('2026-03-15');
  const countAt = (time: Date) => buildLedger(yearly, events, time).chargeCount;
  expect(countAt(day) - countAt(new Date(day.getTime() - 1))).toBe(1);
});

test('the form of a bill tells the same next charge, before and after another cycle is saved', () => {
  jest.spyOn(clock, 'now').mockReturnValue(new Date('2025-03-01T08:00').getTime());
  const monthly = { ...bill, startDate: '2024-09-15' };
  const yearly = { ...monthly, billingCycle: 'yearly' } as const;
  const changes = { billingCycle: { from: 'monthly', to: 'yearly' } };
  const saved = { ...event('updated', '2025-03-01T08:00', changes), billingCycle: 'yearly' as const };
  const days = [
    nextChargeOnceSaved(monthly, monthly, []),
    nextChargeOnceSaved(yearly, monthly, []),
    nextChargeOnceSaved(yearly, yearly, [saved]),
    nextChargeOnceSaved(yearly, undefined, []),
  ];
  expect(days.map(dayOf)).toEqual(['2025-03-15', '2025-03-15', '2025-03-15', '2025-09-15']);
});

test('the history tells the newest first, with the end of what was cancelled', () => {
  const events = [
    event('created', '2025-02-01T08:00'),
    event('paused', '2025-02-10T08:00'),
    event('resumed', '2025-03-20T08:00'),
    event('paused', '2025-04-02T08:00'),
    event('resumed', '2025-04-05T08:00'),
    event('paused', '2025-06-01T08:00'),
  ];
  const { entries } = buildLedger(cancelled, events, now);
  expect(entries.map(({ kind, at, endsAt }) => [kind, dayOf(at), dayOf(endsAt)])).toEqual([
    ['paused', '2025-06-01', '2025-06-28'],
    // Taken up again in time, it has not ended.
    ['resumed', '2025-04-05', null],
    ['paused', '2025-04-02', null],
    ['resumed', '2025-03-20', null],
    ['ended', '2025-02-28', null],
    ['paused', '2025-02-10', '2025-02-28'],
    ['created', '2025-02-01', null],
    ['started', '2025-01-31', null],
  ]);
  expect(new Set(entries.map(({ key }) => key)).size).toBe(entries.length);
});

test('the statistics add up the charges of all ledgers in one currency', () => {
  const old = { ...bill, id: 8, billingCycle: 'yearly', startDate: '2023-07-01', category: 'other' } as const;
  const ended = { ...cancelled, id: 9 };
  const ahead = { ...bill, id: 10, startDate: '2025-07-01' };
  const events = { 9: [event('paused', '2025-03-01T08:00')] };
  const stats = buildSubscriptionStats([bill, old, ended, ahead], events, 'USD', now);
  const { months, byCategory, bySubscription, ...sums } = stats;
  const inEuros = (amount: number) => Math.round((amount / 1.08) * 100) / 100;
  expect(Object.entries(sums).map(([name, sum]) => [name, inEuros(sum)])).toEqual([
    ['windowTotal', 80],
    ['thisYear', 70],
    ['allTime', 90],
    ['saved', 30],
  ]);
  expect(months.map(({ spent }) => inEuros(spent))).toEqual([10, 0, 0, 0, 0, 0, 20, 20, 10, 10, 10, 0]);
  expect([months[0], months[11]].map((month) => dayOf(month?.start))).toEqual(['2024-07-01', '2025-06-01']);
  expect(byCategory.map(({ key, amount }) => [key, inEuros(amount)])).toEqual([
    ['none', 70],
    ['other', 10],
  ]);
  expect(bySubscription.map(({ key }) => key)).toEqual(['7', '9', '8']);
});
