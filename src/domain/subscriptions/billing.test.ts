/*
 * Pins down when bills are charged next, how the days until then are counted and labelled, how
 * costs add up and how prices are written. The date cases first fix the clock through `at`,
 * because the code under test reads now from `clock` and takes no moment as an argument.
 */
import { clock } from '@/platform/clock';
import { getDaysUntilNextBilling, rollToNextBillingDate, safeDaysUntilBilling } from './billingDates';
import { formatNextCharge } from './chargeLabels';
import { formatPrice, getCurrencyDisplay, splitAmount } from './currencies';
import type { BillingCycle } from './subscription';
import { calculateCostsByCurrency } from './subscriptionCosts';

/**
 * A text without an offset is read in the device's own zone, which is also the zone `localDay`
 * prints in.
 */
const at = (text: string) => jest.spyOn(clock, 'now').mockReturnValue(new Date(text).getTime());
/**
 * Swedish writes year, month, day and then the time, so the expected texts also prove that a
 * charge falls on midnight.
 */
const localDay = (date: Date) => date.toLocaleString('sv');

// The 31st becomes 28 February and stays on the 28th, hence 28 April. A charge exactly at now
// counts as past, so the 15th moves on a month.
test.each<[string, BillingCycle, string, string]>([
  ['2025-01-31', 'monthly', '2025-04-10T12:00', '2025-04-28 00:00:00'],
  ['2025-01-15', 'monthly', '2025-03-15T00:00', '2025-04-15 00:00:00'],
  ['2024-02-29', 'yearly', '2025-03-01T12:00', '2026-02-28 00:00:00'],
  // Neither the leap years nor the months that lack a day add up to a later charge.
  ['2020-03-10', 'yearly', '2025-03-09T12:00', '2025-03-10 00:00:00'],
  ['2022-01-31', 'monthly', '2024-06-10T12:00', '2024-06-28 00:00:00'],
  ['2020-05-01', 'once', '2025-03-01T12:00', '2020-05-01 00:00:00'],
  ['2025-09-01', 'monthly', '2025-03-01T12:00', '2025-09-01 00:00:00'],
])('a bill from %s, %s, is charged after %s on %s', (start, cycle, now, next) => {
  at(now);
  expect(localDay(rollToNextBillingDate(start, cycle))).toBe(next);
});

test('begun days count, and what has no next charge comes last', () => {
  at('2025-03-14T23:00');
  const bill = { startDate: '2025-01-15', billingCycle: 'monthly' } as const;
  const purchase = { ...bill, billingCycle: 'once' } as const;
  expect([bill, purchase].map(getDaysUntilNextBilling)).toEqual([1, Number.POSITIVE_INFINITY]);
  // A purchase gives infinity and the unreadable start gives NaN; both become the same finite
  // number, which sorts last.
  expect([purchase, { ...bill, startDate: 'soon' }].map(safeDaysUntilBilling)).toEqual([
    Number.MAX_SAFE_INTEGER,
    Number.MAX_SAFE_INTEGER,
  ]);
  const label = (days: number) =>
    formatNextCharge(bill, days, ((key: string) => key.split('.').at(-1)) as never, 'en');
  // 31 is the last count told in days; 32 falls through to the date.
  expect([0, 1, 31, 32].map(label)).toEqual(['today', 'tomorrow', 'days', 'Mar 15']);
});

test('costs add up by currency, and in one', () => {
  const bill = { price: 12, currency: 'EUR', billingCycle: 'monthly', isActive: true } as const;
  const costs = calculateCostsByCurrency([
    bill,
    { ...bill, billingCycle: 'yearly' },
    { ...bill, billingCycle: 'once' },
    { ...bill, price: 100, currency: 'CNY' },
    { ...bill, currency: 'XYZ' },
    { ...bill, isActive: false },
  ]);
  // EUR is 12 a month plus 12 / 12 for the yearly bill; the purchase adds nothing, though it
  // counts among the five active ones.
  expect(costs.monthlyCosts).toEqual({ EUR: 13, CNY: 100, XYZ: 12 });
  expect(costs.annualCosts).toEqual({ EUR: 156, CNY: 1200, XYZ: 144 });
  expect(costs.activeCount).toBe(5);
  // 100 CNY at 0.14 make 14, while XYZ has no rate and stays 12.
  expect(costs.totalMonthlyInBase).toBeCloseTo(13 * 1.08 + 14 + 12);
  expect(costs.totalAnnualInBase).toBeCloseTo(156 * 1.08 + 168 + 144);
});

test.each([
  [-1234.5, 'EUR', false, ['€', '1,234', '.50']],
  [1234567.125, 'XYZ', false, ['XYZ', '1,234,567', '.13']],
  [9.99, 'HKD', true, ['HK$', '****', '']],
])('%d %s is set as pieces', (amount, currency, isHidden, pieces) => {
  // The comparison relies on the order symbol, whole, fraction. The minus sign is dropped here,
  // unlike in `formatPrice`.
  expect(Object.values(splitAmount(amount, currency, isHidden))).toEqual(pieces);
});

test('a price is rounded as it is stored', () => {
  expect([formatPrice(1.005, 'USD'), formatPrice(-9.9, 'JPY')]).toEqual(['$1.00', '¥-9.90']);
  // Every object inherits `toString`, so a plain lookup would find a function instead of falling
  // back to the code.
  expect(getCurrencyDisplay('toString')).toMatchObject({ symbol: 'toString', flag: '💱' });
});
