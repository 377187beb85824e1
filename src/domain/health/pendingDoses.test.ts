import { medTimeLabel, medTimeSortKey } from './doseTimes';
import { type HealthSummary, withDose } from './healthSummary';
import type { MedicationPlan } from './medication';
import { buildPendingDoses, isDoseDue } from './pendingDoses';

/** A Sunday. */
const DAY = '2026-03-08';
const plan = (id: number, fields: Partial<MedicationPlan> = {}): MedicationPlan => ({
  id,
  name: `Plan ${id}`,
  kind: 'medication',
  form: 'tablet',
  colors: [],
  frequency: 'daily',
  times: ['08:00'],
  ...fields,
});
const keysOf = (medications: HealthSummary['medications'], unchecked: string[] = []) =>
  buildPendingDoses({ medications }, DAY, new Set(unchecked)).map(({ key }) => key);

test.each<[string, Partial<MedicationPlan>, boolean]>([
  ['every day', {}, true],
  ['a way of counting that is new to this app', { frequency: 'yearly' as 'daily' }, true],
  ['on its first and last day', { startDate: DAY, endDate: DAY }, true],
  ['before it begins', { startDate: '2026-03-09' }, false],
  ['after its end', { endDate: '2026-03-07' }, false],
  ['on Sundays', { frequency: 'weekly', daysOfWeek: [7] }, true],
  ['on Mondays', { frequency: 'weekly', daysOfWeek: [1] }, false],
  ['on the eighth', { frequency: 'monthly', daysOfMonth: [1, 8] }, true],
  ['on no day of the month', { frequency: 'monthly', daysOfMonth: null }, false],
])('a plan has doses %s: %j, %s', (_case, fields, isDue) => {
  expect(keysOf({ plans: [plan(1, fields)] })).toHaveLength(isDue ? 1 : 0);
});

test('doses come in the order of the day, without those that were taken', () => {
  const plans = [plan(1, { times: ['bedtime', '08:00'] }), plan(2, { times: ['noon', '22:30'] })];
  const weekEntries = [
    { planId: 1, date: DAY, timeSlot: '08:00' },
    { planId: 2, date: '2026-03-07', timeSlot: 'noon' },
  ];
  expect(keysOf({ plans, weekEntries })).toEqual(['2|12:00', '1|22:30', '2|22:30']);
  // Its tick is being taken back.
  expect(keysOf({ plans, weekEntries }, ['1|08:00'])[0]).toBe('1|08:00');
  expect(keysOf(undefined)).toEqual([]);
});

test('a dose is the same by whatever name its time goes', () => {
  const plans = [plan(1, { times: ['12:00', 'noon', '19:00'] })];
  expect(keysOf({ plans })).toEqual(['1|12:00', '1|19:00']);
  // Taken when the plan still said it in words.
  expect(keysOf({ plans, weekEntries: [{ planId: 1, date: DAY, timeSlot: 'noon' }] })).toEqual(['1|19:00']);
});

test('a dose that comes or goes leaves those of other days alone', () => {
  const dose = (date: string) => ({ planId: 1, date, timeSlot: '08:00' });
  const weekEntries = [dose('2026-03-07')];
  const both = withDose({ medications: { weekEntries } }, dose(DAY), true);
  expect(both.medications?.weekEntries).toEqual([dose('2026-03-07'), dose(DAY)]);
  expect(withDose(both, dose(DAY), false).medications).toMatchObject({ weekEntries });
});

test('a dose shows from an hour ahead, and stays when it was missed', () => {
  const [morning, noon] = buildPendingDoses(
    { medications: { plans: [plan(1, { times: ['noon', '08:00'] })] } },
    DAY,
    new Set(),
  );
  const shownAt = (minute: number) => [morning, noon].map((dose) => dose && isDoseDue(dose, minute));
  expect([6 * 60 + 59, 7 * 60, 10 * 60 + 59, 11 * 60].map(shownAt)).toEqual([
    [false, false],
    [true, false],
    [true, false],
    [true, true],
  ]);
});

test('a named time reads as the clock does', () => {
  expect(['bedtime', '07:45', 'sometimes'].map(medTimeLabel)).toEqual(['22:30', '07:45', 'sometimes']);
  expect(['bedtime', '07:45', '7:30', 'constructor'].map(medTimeSortKey)).toEqual([1350, 465, 0, 0]);
});
