import { heldAt, NO_HOLD, pulledBy } from './pastTheEnds';

const [END, HEIGHT] = [4000, 800];

/** How far a list at `offset` gives way while the finger goes from place to place. */
function pullsOf(offset: number, [first = 0, ...places]: number[]): number[] {
  let hold = { ...NO_HOLD, finger: first };
  return places.map((finger) => {
    hold = heldAt(hold, finger, offset, END);
    return Math.round(pulledBy(hold, offset, END, HEIGHT));
  });
}

test('a list gives way at its ends alone, to the outside, less and less, and follows the finger back', () => {
  expect(pullsOf(2000, [700, 500, 100])).toEqual([0, 0]);
  const below = pullsOf(END, [700, 600, 500, 400, 300, 500, 700]);
  expect(below.every((pull) => pull >= 0 && pull < HEIGHT)).toBe(true);
  const [one = 0, two = 0, three = 0, four = 0, back, home] = below;
  expect(
    [one, two - one, three - two, four - three].every(
      (step, index, all) => step > 0 && step <= (all[index - 1] ?? 100),
    ),
  ).toBe(true);
  expect([back, home]).toEqual([two, 0]);
  expect(pullsOf(0, [100, 200, 300, 400])).toEqual([one, two, three].map((pull) => -pull));
});
