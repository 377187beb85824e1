import { type CalendarPlace, switchView, turnPage } from './calendarPlace';

const place: CalendarPlace = { mode: 'day', selectedDate: '2024-05-10', currentMonth: '2024-03-15' };

test('the month and the selected day follow each other from view to view', () => {
  const month = switchView(place, 'month');
  expect(month).toEqual({ mode: 'month', selectedDate: '2024-05-10', currentMonth: '2024-05-01' });
  expect(switchView(turnPage(month, 1), 'week').selectedDate).toBe('2024-06-01');
  expect(switchView(month, 'week').selectedDate).toBe('2024-05-10');
  expect(switchView(place, 'agenda').selectedDate).toBe('2024-05-10');
});

test.each([
  ['day', '2024-05-11'],
  ['3day', '2024-05-13'],
  ['week', '2024-05-17'],
] as const)('a page of the view "%s" leads to %s', (mode, date) => {
  expect(turnPage({ ...place, mode }, 1).selectedDate).toBe(date);
});
