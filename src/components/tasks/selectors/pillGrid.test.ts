import { pillColumns } from './pillGrid';

test.each([
  [['Low', 'Medium', 'High', 'Urgent'], 256, 4],
  [['Pending', 'In progress', 'Completed', 'Cancelled'], 326, 4],
  [['Ausstehend', 'In Bearbeitung', 'Abgeschlossen', 'Abgebrochen'], 326, 2],
  [['Ausstehend', 'In Bearbeitung', 'Abgeschlossen', 'Abgebrochen'], 700, 4],
])('%s in a width of %i stand %i in a line', (labels, width, columns) => {
  expect(pillColumns(labels, width)).toBe(columns);
});
