import { categoriesOf, withLingering } from './locallyFiltered';
import { makeTask } from './taskFixture';

const ALL = { category: '', projectId: null };
const tasks = [1, 2, 3].map((id) => makeTask({ id, category: id === 2 ? ' Home ' : 'Work', projectId: id }));
const told = (...args: Parameters<typeof withLingering>) =>
  withLingering(...args).map(({ id, status }) => (status === 'COMPLETED' ? `${id} done` : `${id}`));
const keep = (id: number, place: number) => ({
  task: makeTask({ id, category: 'Work', status: 'COMPLETED' }),
  place,
});

test('tasks that were finished just now keep their places, whether or not the view has dropped them', () => {
  expect(told(tasks, [keep(8, 1), keep(7, 0)], ALL)).toEqual(['7 done', '8 done', '1', '2', '3']);
  expect(told(tasks, [keep(2, 1), keep(9, 50)], ALL)).toEqual(['1', '2 done', '3', '9 done']);
});

test('only tasks of the chosen category and project are left', () => {
  expect(told(tasks, [keep(9, 0)], { category: 'Home', projectId: null })).toEqual(['2']);
  expect(told(tasks, [], { category: 'Work', projectId: 3 })).toEqual(['3']);
});

test('the forty most used categories are offered', () => {
  const many = Array.from({ length: 41 }, (_, place) => makeTask({ category: `C${10 + place}` }));
  const offered = categoriesOf([...many, makeTask({ category: 'C50' }), makeTask({ category: ' ' })]);
  expect(offered).toHaveLength(40);
  expect([offered[0], offered.at(-1)?.value]).toEqual([{ value: 'C50', count: 2 }, 'C48']);
});
