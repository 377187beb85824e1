import { draggedTo, heightAt, pageAfterDrag } from './pagerRules';

test.each([
  ['a quarter is too little', 0, -100, 0, 0],
  ['a little more turns the page', 0, -101, 0, 1],
  ['so does a flick', 0, -17, -501, 1],
  ['but not a slow one', 0, -17, -500, 0],
  ['back', 1, 101, 0, 0],
  ['nothing lies before the first', 0, 300, 900, 0],
  ['or behind the last', 2, -300, -900, 2],
])('a finger lets go: %s', (_case, base, travel, velocity, page) => {
  expect(pageAfterDrag(base, travel, velocity, 400, 2)).toBe(page);
});

test('pages follow the finger, and slowly beyond their ends', () => {
  expect([-100, 100].map((travel) => draggedTo(0, travel, 400, 1))).toEqual([0.25, -0.0625]);
  expect(draggedTo(1, -200, 400, 1)).toBe(1.125);
});

test('the height goes from one page to the next, once all are known', () => {
  expect(heightAt(0.5, [100, 0])).toBeUndefined();
  expect([-0.1, 0.5, 1.2].map((offset) => heightAt(offset, [100, 300]))).toEqual([100, 200, 300]);
});
