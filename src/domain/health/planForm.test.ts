import { i18n } from '@/i18n';
import type { MedicationPlan } from './medication';
import {
  movedDoses,
  planFormProblem,
  planFormValues,
  planInputOf,
  timesSince,
  toggledDay,
  withClockTime,
} from './planForm';
import { scheduleSummary } from './scheduleSummary';

const plan = (more: object): MedicationPlan =>
  ({
    id: 7,
    name: 'Iron',
    kind: 'medication',
    frequency: 'daily',
    times: ['08:00'],
    ...more,
  }) as MedicationPlan;

test('a form is filled with what it can show of a plan', () => {
  const timesOf = (times: string[]) => planFormValues(plan({ times })).times;
  expect([['morning', '08:00', 'evening'], []].map(timesOf)).toEqual([['08:00', '19:00'], ['08:00']]);
  const odd = planFormValues(plan({ kind: 'food', frequency: 'hourly', form: 'powder', colors: [''] }));
  expect(odd).toMatchObject({
    kind: 'supplement',
    frequency: 'daily',
    pillForm: 'tablet',
    color1: '#FCD34D',
  });
});

test('a plan that is opened and saved keeps all that it has', () => {
  const input = {
    name: 'Iron',
    kind: 'medication',
    dosage: '1 tablet',
    note: 'With juice',
    frequency: 'monthly',
    daysOfWeek: [],
    daysOfMonth: [1, 15],
    times: ['08:00', '20:00'],
    startDate: '2026-01-01',
    endDate: '2026-03-01',
    form: 'capsule',
    colors: ['#EF4444', '#FFFFFF'],
    photoUrls: ['https://x/front.jpg', 'https://x/back.jpg'],
  };
  const values = planFormValues(plan({ ...input, pillPhotoUrl: 'https://x/old.jpg' }));
  expect(planInputOf(values)).toEqual(input);
  const pillPhotoUrl = 'https://x/pill.jpg';
  expect(planInputOf({ ...values, pillPhotoUrl, pillPhotoChanged: true })).toEqual({
    ...input,
    pillPhotoUrl,
  });
});

test('a form that lacks something says what', () => {
  const problem = (more: object) => planFormProblem({ ...planFormValues(plan({})), ...more });
  expect([
    problem({}),
    problem({ name: '  ', times: [] }),
    problem({ frequency: 'weekly', daysOfMonth: [1] }),
    problem({ frequency: 'monthly', daysOfWeek: [1] }),
    problem({ times: [] }),
    problem({ startDate: '2026-03-10', endDate: '2026-03-09' }),
  ]).toEqual([
    null,
    'health.med_form.name_required',
    'health.med_form.weekly_required',
    'health.med_form.monthly_required',
    'health.med_form.time_required',
    'health.med_form.end_before_start',
  ]);
});

test('the service gets days of the chosen frequency only, and neither blank texts nor a photo that it has', () => {
  const values = {
    ...planFormValues(plan({ dosage: '1', endDate: '2026-01-02' })),
    daysOfWeek: [1],
    dosage: ' ',
  };
  const sent = planInputOf({ ...values, endDate: '' });
  expect(sent).toMatchObject({ dosage: null, daysOfWeek: [], endDate: null, colors: ['#FCD34D'] });
  expect(sent).not.toHaveProperty('pillPhotoUrl');
  expect(toggledDay(toggledDay([3, 5], 1), 5)).toEqual([1, 3]);
});

test('a dose that was taken stays taken when the clock moves its time', () => {
  const before = ['08:00', '12:00'];
  const taken = [
    { planId: 7, date: '2026-01-01', timeSlot: 'morning' },
    { planId: 8, date: '2026-01-01', timeSlot: '08:00' },
  ];
  const clock = (...changes: [time: string, replaced?: string][]) => {
    const start = { times: before, changedTimes: {} };
    const after = changes.reduce((times, change) => withClockTime(times, ...change), start);
    return [
      after.times.join(),
      movedDoses(taken, 7, before, after)
        .map(({ timeSlot }) => timeSlot)
        .join(),
    ];
  };
  expect([
    clock(['09:00', '08:00']),
    clock(['09:00', '08:00'], ['10:00', '09:00']),
    clock(['09:00', '08:00'], ['08:00', '09:00']),
    // A dose of its own, or one that was open before.
    clock(['09:00']),
    clock(['09:00', '08:00'], ['08:00']),
    clock(['12:00', '08:00']),
  ]).toEqual([
    ['12:00,09:00', '09:00'],
    ['12:00,10:00', '10:00'],
    ['12:00,08:00', ''],
    ['08:00,12:00,09:00', ''],
    ['12:00,09:00,08:00', ''],
    ['12:00', ''],
  ]);
  // The dose of noon was open, and its time was taken out before the other one moved there.
  expect(movedDoses(taken, 7, before, { times: ['12:00'], changedTimes: { '12:00': '08:00' } })).toEqual([]);
});

test('a line tells when a plan has doses', () => {
  const line = (more: object) => scheduleSummary(plan(more), i18n.t.bind(i18n));
  expect([
    line({ times: ['22:30', '08:00'] }),
    line({ frequency: 'weekly', daysOfWeek: [1, 3], times: ['evening', '08:00'] }),
    line({ frequency: 'weekly', times: [] }),
    line({ frequency: 'monthly', daysOfMonth: [1, 15], times: [] }),
  ]).toEqual(['Every day · 08:00 / 22:30', 'Weekly Mo·We · 08:00 / 19:00', 'Weekly', 'Monthly on 1·15']);
});

test('a time that is new to a plan counts from its day on, and one that was moved from that of the first', () => {
  const held = plan({ times: ['morning', '20:00'], timesSince: { '20:00': '2026-03-02' } });
  const since = (times: string[], changedTimes = {}) =>
    timesSince(held, { times, changedTimes }, '2026-03-05');
  expect(since(['08:00', '20:00'])).toEqual({ '20:00': '2026-03-02' });
  expect(since(['08:00', '12:00'])).toEqual({ '12:00': '2026-03-05' });
  expect(since(['09:00', '21:00'], { '09:00': '08:00', '21:00': '20:00' })).toEqual({
    '21:00': '2026-03-02',
  });
  expect(since(['08:00', '09:00'], { '09:00': '08:00' })).toEqual({ '09:00': '2026-03-05' });
});
