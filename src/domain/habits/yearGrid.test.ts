import { yearGrid } from './yearGrid';

const cellsIn = (path: string) => path.split('M').length - 1;

test.each([
  ['an ordinary day', '2026-12-24', 53],
  ['a Monday, which begins a week', '2026-12-28', 54],
  ['a leap day', '2028-02-29', 53],
])('covers a year of whole weeks on %s', (_, today, weeks) => {
  const { width, openPath, todayAt } = yearGrid({}, today, 326);
  expect(cellsIn(openPath)).toBe(weeks * 7);
  expect(todayAt.x).toBeCloseTo(width - 326 / 53 + 1);
});

test('fills the days with a check-in, wherever the grid still shows them', () => {
  const heatmap = { '2026-12-24': 3, '2026-03-01': 1, '2026-03-02': 0, '2025-12-22': 1, '2025-12-21': 1 };
  const { donePath, openPath, cell, todayAt } = yearGrid(heatmap, '2026-12-24', 326);
  expect(cellsIn(donePath)).toBe(3);
  expect(cellsIn(openPath)).toBe(53 * 7 - 3);
  // A Thursday: the fourth row.
  expect(todayAt.y).toBeCloseTo(3 * (cell + 2) + 1);
});
