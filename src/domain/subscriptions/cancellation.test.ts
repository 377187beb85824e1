/*
 * Checks on which day a cancelled bill ends and which moment is stored for the cancellation.
 */
import { toDayKey } from '@/domain/time/wallTime';
import { cancellationOf, chargeDayAfter } from './cancellation';

// A charge on the day of cancelling counts as paid, so 15 March runs to 15 April. An unreadable
// start gives back the day itself.
test.each([
  ['2025-01-15', 'monthly', '2025-03-15', '2025-04-15'],
  ['2025-01-31', 'monthly', '2025-03-01', '2025-03-28'],
  ['2025-05-20', 'monthly', '2025-03-01', '2025-05-20'],
  ['2024-02-29', 'yearly', '2025-03-01', '2026-02-28'],
  ['soon', 'monthly', '2025-03-01', '2025-03-01'],
] as const)('a bill from %s, %s, that is cancelled on %s ends on %s', (startDate, billingCycle, day, end) => {
  expect(toDayKey(chargeDayAfter(new Date(`${day}T00:00`), { startDate, billingCycle }))).toBe(end);
});

test('a cancellation of today has its moment, an earlier one stands at noon', () => {
  const now = new Date('2025-03-10T17:45');
  const end = new Date('2025-03-28T00:00');
  // Only the cancellation keeps a time; the end is a bare day.
  expect(cancellationOf(new Date('2025-03-10T00:00'), end, now)).toEqual({
    cancelledAt: now.toISOString(),
    endsAt: '2025-03-28',
  });
  expect(cancellationOf(new Date('2025-03-09T00:00'), end, now).cancelledAt).toBe(
    new Date('2025-03-09T12:00').toISOString(),
  );
});
