/*
 * Checks the cycle record from reading to forecast: the limits put on stored data, the phases and
 * status computed from it, and the merging of changes from several devices. Most cases build their
 * record with withCycleChanges, so they also pass through its clean-up.
 */
import { type CycleSettings, NO_CYCLE, sanitizeCycleSettings } from './cycle';
import { changesOfDay, withCycleChanges } from './cycleChanges';
import { buildCyclePhases, classifyCycleDay, computeCycleStatus, latestPeriodStart } from './cycleStatus';

const withPeriod = (...dates: string[]): CycleSettings =>
  withCycleChanges(
    NO_CYCLE,
    dates.map((date) => ({ date, flow: 'unspecified' })),
  );
const JANUARY = withPeriod('2025-01-01', '2025-01-02', '2025-01-03', '2025-01-04', '2025-01-05');

test('a record keeps its latest days, and of them only what says something', () => {
  // 900 days in a row from 2024-01-01, of which the last ten have a flow that is not a known
  // level.
  const days = Object.fromEntries(
    Array.from({ length: 900 }, (_, i) => [
      new Date(Date.UTC(2024, 0, 1 + i)).toISOString().slice(0, 10),
      { flow: i >= 890 ? 'spotting' : 'light' },
    ]),
  );
  const kept = Object.keys(sanitizeCycleSettings({ days }).days);
  // The latest 800 days are taken first, from index 100, which is 2024-04-10; then the ten without
  // a valid flow drop out, which leaves 790.
  expect([kept.length, kept[0]]).toEqual([790, '2024-04-10']);

  const symptoms = [' cramps', 'cramps', '', 7, 'acne'];
  // Day keys are checked for their digits alone, so "2024-13-40" stays and "2024-1-05" goes. A
  // length given as text falls back to the usual 28, while the number 12 is brought down to 10.
  expect(
    sanitizeCycleSettings({
      days: { '2024-1-05': { flow: 'light' }, '2024-13-40': { symptoms }, '2024-01-06': { note: '  ' } },
      cycleLength: '30',
      periodLength: 12,
    }),
  ).toEqual({
    days: { '2024-13-40': { flow: null, symptoms: ['cramps', 'acne'], note: '' } },
    cycleLength: 28,
    periodLength: 10,
  });
  expect(
    [27.5, 27.4, 60, 3].map((cycleLength) => sanitizeCycleSettings({ cycleLength }).cycleLength),
  ).toEqual([28, 27, 45, 21]);
});

// With 21 and 5 ovulation is centred on day 7 and begins on day 6, right after the period, so the
// follicular phase has no day and is left out.
test.each([
  [28, 5, '1-5 6-12 13-15 16-28'],
  [21, 2, '1-2 3-5 6-8 9-21'],
  [21, 5, '1-5 6-8 9-21'],
  [45, 10, '1-10 11-29 30-32 33-45'],
])('a cycle of %s days with a period of %s has the phases %s', (cycleLength, periodLength, phases) => {
  expect(
    buildCyclePhases({ cycleLength, periodLength })
      .map(({ start, end }) => `${start}-${end}`)
      .join(' '),
  ).toBe(phases);
});

test('a date has its place in the cycle that began last', () => {
  const settings = withPeriod('2025-05-01', '2025-05-02', '2025-05-04');
  // The gap on 3 May makes 4 May the start of a new period, while 3 May itself still belongs to
  // the one that began on the 1st.
  expect(['2025-04-30', '2025-05-03', '2025-05-10'].map((date) => latestPeriodStart(settings, date))).toEqual(
    [null, '2025-05-01', '2025-05-04'],
  );
  // 28 days after the start, the count wraps round to day 1.
  expect(computeCycleStatus(JANUARY, '2025-01-29')).toEqual({
    dayOfCycle: 1,
    phase: 'menstrual',
    inPeriod: true,
    daysUntilNextPeriod: 28,
  });
  expect(computeCycleStatus(JANUARY, '2025-01-14')?.phase).toBe('ovulation');
  expect(computeCycleStatus(JANUARY, '2024-12-31')).toBeNull();
});

test('the calendar tells what was, and what is likely', () => {
  const days = ['2025-01-03', '2025-01-10', '2025-01-29', '2025-02-10', '2025-02-20'];
  // Seen from 20 January, the 10th is past and was not logged, so it shows nothing. 10 February is
  // 40 days after the start, which makes it day 13, the first of ovulation.
  expect(days.map((day) => classifyCycleDay(JANUARY, day, '2025-01-20'))).toEqual([
    'period',
    null,
    'predicted',
    'ovulation',
    null,
  ]);
  expect(classifyCycleDay(JANUARY, '2025-01-29', '2025-01-29')).toBe('predicted');
  expect(classifyCycleDay(NO_CYCLE, '2025-01-29', '2025-01-20')).toBeNull();
});

test('what two devices changed of one day is all there in the end', () => {
  const date = '2025-01-03';
  const before = withCycleChanges(JANUARY, [{ date, note: 'Tired', before: '' }]);
  // Both devices start from the same record, so each note change names "Tired" as what was there
  // before. The phone's replaces it; the tablet's then finds other text and is added on a new
  // line.
  const phone = changesOfDay(before, date, { symptoms: ['cramps'], note: 'Tired, slept long' });
  const tablet = changesOfDay(before, date, { flow: 'heavy', symptoms: ['acne'], note: 'Tired. Tea helps' });
  const entry = { flow: 'heavy', symptoms: ['cramps', 'acne'], note: 'Tired, slept long\nTired. Tea helps' };
  const both = withCycleChanges(before, [...phone, ...tablet]);
  expect(both.days[date]).toEqual(entry);
  // An answer that was lost makes the same change come again.
  expect(withCycleChanges(both, tablet)).toEqual(both);
  expect(changesOfDay(both, date, entry as never)).toEqual([]);
  // Once flow, symptoms and note are all empty, the clean-up removes the day itself.
  const emptied = changesOfDay(both, date, { flow: null, symptoms: [], note: '' });
  expect(withCycleChanges(both, emptied).days[date]).toBeUndefined();
});

test('a first record joins the one that another device has made meanwhile', () => {
  const held = withCycleChanges(withPeriod('2024-12-01'), [{ date: '2025-01-01', note: 'Old', before: '' }]);
  // On 1 January, which both have, the existing record's entry wins as a whole, so the note "Old"
  // is not kept; 1 December is added.
  expect(withCycleChanges(JANUARY, [{ held }]).days).toEqual({ ...held.days, ...JANUARY.days });
});
