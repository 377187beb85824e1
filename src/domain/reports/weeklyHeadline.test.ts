import { weeklyHeadline } from './weeklyHeadline';

const stat = (value: string, change = 0) => ({ value, change, label: '' });

test.each([
  [{ focus: stat('5h 20m', -8), tasks: stat('12/15'), habits: stat('about 85%') }, ['5h 20m', 12, 85, -8]],
  [{ focus: stat(''), tasks: stat('none'), habits: stat('') }, ['0m', 0, 0, 0]],
  [{}, ['0m', 0, 0, 0]],
])('of %j the headline is %j', (stats, figures) => {
  const headline = weeklyHeadline({ summary: { stats } } as Parameters<typeof weeklyHeadline>[0]);
  expect(Object.values(headline ?? {})).toEqual(figures);
});
