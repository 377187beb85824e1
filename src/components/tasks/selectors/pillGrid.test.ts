import { pillGrid } from './pillGrid';

test.each([
  [['Pending', 'In progress', 'Completed', 'Cancelled'], 326, 4],
  [['Ausstehend', 'In Bearbeitung', 'Abgeschlossen', 'Abgebrochen'], 326, 2],
  [['Ausstehend', 'In Bearbeitung', 'Abgeschlossen', 'Abgebrochen'], 700, 4],
])('%s in a width of %i stand %i in a line, in letters that can be read', (labels, width, columns) => {
  const grid = pillGrid(labels, width);
  expect(grid.columns).toBe(columns);
  expect(grid.fontSize).toBeGreaterThanOrEqual(11);
});
