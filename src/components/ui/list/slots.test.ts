import { idsInOrder, objectMove, slotsFor, slotUnder } from './slots';

const PITCH = { x: 0, y: 100 };
const IDS = ['11', '3', '25', '7', '40'];

test.each([
  ['down by 2.4 rows', 1, 240, ['11', '25', '7', '3', '40']],
  ['up by one and a half', 3, -151, ['11', '7', '3', '25', '40']],
  ['by less than half a row', 2, 49, IDS],
  ['beyond the end', 0, 5000, ['3', '25', '7', '40', '11']],
  ['beyond the beginning', 4, -5000, ['40', '11', '3', '25', '7']],
])('a row dragged %s', (_, from, y, expected) => {
  const slot = slotUnder(from, { x: 0, y }, PITCH, IDS.length, 1);
  expect(idsInOrder(objectMove(slotsFor(IDS), from, slot))).toEqual(expected);
});

test.each([
  ['to the side', 0, { x: 130, y: 20 }, 1],
  ['down and to the side', 0, { x: 70, y: 70 }, 4],
  ['to a place that is empty', 2, { x: 0, y: 100 }, 4],
  ['beyond the side', 1, { x: 900, y: 0 }, 2],
])('a tile of three columns dragged %s', (_, from, dragged, slot) => {
  expect(slotUnder(from, dragged, { x: 110, y: 100 }, 5, 3)).toBe(slot);
});

test('records that come or go meanwhile leave the user’s order of the others as it is', () => {
  const moved = objectMove(slotsFor(IDS), 0, 4);
  expect(idsInOrder(slotsFor(['99', '11', '3', '7', '40'], moved))).toEqual(['3', '7', '40', '11', '99']);
});
