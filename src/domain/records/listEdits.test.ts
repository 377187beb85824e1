import { editOver } from './listEdits';

test.each([
  ['both have added one', [1], [1, 5], [1, 3], [1, 3, 5]],
  ['each has taken one out', [1, 3, 5], [1, 3], [3, 5], [3]],
  ['one was moved while another was added', [8, 20], [9, 20], [8, 12, 20], [9, 12, 20]],
  ['the same was done twice', [1], [1, 5], [1, 5], [1, 5]],
  ['nobody else has changed it, so that its order counts', [8], [20, 8], [8], [20, 8]],
  ['none, which means every day, was chosen', [1, 3], [], [1, 3, 5], []],
  ['another device has chosen every day', [1], [1, 3], [], [1, 3]],
  ['nothing would be left', [8, 20], [8], [20], [8]],
])('a list is right when %s', (_, before, after, now, expected) => {
  expect(editOver({ days: after, name: 'x' }, { days: before }, { days: now })).toEqual({
    days: expected,
    name: 'x',
  });
});
