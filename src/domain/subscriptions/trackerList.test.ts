/*
 * Checks the order of the rows in the list of bills and the places of the coming charges on the
 * rail. Both depend on today, so the clock stands still at noon on 10 March 2025, local time, and
 * the expected days count from there.
 */
import { clock } from '@/platform/clock';
import { renewalMarkers } from './renewalRail';
import type { TrackedSubscription } from './subscription';
import { trackerRows } from './trackerRows';

/**
 * A higher id means a later creation and a later update, which decides between bills that are
 * otherwise equal. The id has to be a single digit, or the dates become invalid.
 */
const bill = (id: number, startDate: string, more: Partial<TrackedSubscription> = {}) =>
  ({
    id,
    startDate,
    price: 16,
    currency: 'USD',
    billingCycle: 'monthly',
    isActive: true,
    createdAt: `2025-01-0${id}T08:00:00Z`,
    updatedAt: `2025-01-0${id}T08:00:00Z`,
    ...more,
  }) as TrackedSubscription;

beforeEach(() => jest.spyOn(clock, 'now').mockReturnValue(new Date('2025-03-10T12:00').getTime()));

// Bills 4 and 5 are both due on 20 March, so the newer one, 5, goes first; bill 3 follows on 19
// April. The cancelled ones go by their last update, 7 before 6.
test('what is charged next stands first, single purchases last and cancelled bills in a folder', () => {
  const bills = [
    bill(1, '2020-01-01', { billingCycle: 'once' }),
    bill(2, '2020-01-02', { billingCycle: 'once' }),
    bill(3, '2024-04-19', { billingCycle: 'yearly' }),
    bill(4, '2025-02-20'),
    bill(5, '2025-01-20'),
    bill(6, '2025-01-11', { isActive: false }),
    bill(7, '2025-01-11', { isActive: false }),
  ];
  const shown = (isOpen: boolean) =>
    trackerRows(bills, isOpen).map((row) =>
      row.kind === 'item'
        ? `${row.item.id}${row.isFirst ? ' first' : ''}${row.isLast ? ' last' : ''}`
        : row.items.map(({ id }) => id),
    );
  expect(shown(false)).toEqual(['5 first', '4', '3', '2', '1 last', [7, 6]]);
  expect(shown(true).slice(5)).toEqual([[7, 6], '7 first', '6 last']);
  // Without cancelled bills there is no folder, even when it is said to be open.
  expect(trackerRows(bills.slice(0, 5), true)).toHaveLength(5);
});

test('the next charges stand on the rail by their day, the dearer the larger', () => {
  const markers = renewalMarkers(
    [
      bill(1, '2025-03-11', { price: 4 }),
      bill(2, '2025-04-10'),
      bill(3, '2025-04-12'),
      bill(4, '2025-03-12', { isActive: false }),
      bill(5, '2025-03-12', { billingCycle: 'once' }),
    ],
    'USD',
    310,
  );
  // Markers stay whole within the width of 310: 15 is half of 30, and 292 is 310 less half of 36.
  // Bill 3 is 33 days away and gets no marker, nor do the cancelled bill and the single purchase.
  expect(markers.map(({ item, ...place }) => [item.id, place])).toEqual([
    [1, { days: 1, size: 30, x: 15, lane: 0 }],
    [2, { days: 31, size: 36, x: 292, lane: 0 }],
  ]);
});

test('of many charges on one day, the later ones cover the lane that ends first', () => {
  const markers = renewalMarkers(
    [16, 12, 9, 4, 1].map((price, place) => bill(place + 1, '2025-03-20', { price })),
    'USD',
    310,
  );
  // The third marker is the smallest of the first three, so its lane ends first, and the two
  // cheaper ones that follow land there too.
  expect(markers.map(({ lane }) => lane)).toEqual([0, 1, 2, 2, 2]);
});
