import { idsInOrder, objectMove, slotsFor, slotUnder } from './slots';

const PITCH = 100;
const IDS = [11, 3, 25, 7, 40];

test.each([
  ['down by 2.4 rows', 1, 240, [11, 25, 7, 3, 40]],
  ['up by one and a half', 3, -151, [11, 7, 3, 25, 40]],
  ['by less than half a row', 2, 49, IDS],
  ['beyond the end', 0, 5000, [3, 25, 7, 40, 11]],
  ['beyond the beginning', 4, -5000, [40, 11, 3, 25, 7]],
])('a row dragged %s', (_, from, dragged, expected) => {
  const slots = slotsFor(IDS);
  expect(idsInOrder(objectMove(slots, from, slotUnder(from, dragged, PITCH, IDS.length)))).toEqual(expected);
});

test('habits that come or go meanwhile leave the user’s order of the others as it is', () => {
  const moved = objectMove(slotsFor(IDS), 0, 4);
  expect(idsInOrder(slotsFor([99, 11, 3, 7, 40], moved))).toEqual([3, 7, 40, 11, 99]);
});
