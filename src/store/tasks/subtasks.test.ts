import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { findSubtask, useSubtaskStore } from './subtasks';

const store = () => useSubtaskStore.getState();
const step = (id: number, fields: Partial<Task> = {}) => makeTask({ id, parentId: 5, ...fields });
const idsOf = (parentId: number) => store().subtasksByParentId[parentId]?.map(({ id }) => id);

beforeEach(() => {
  store().clearAll();
  store().setSubtasks(5, [step(1, { description: 'kept' }), step(-2, { clientId: 'c' })]);
});
afterAll(flushPersisted);

test('a step is laid over its older copy, also when the service has named it meanwhile', () => {
  store().upsertSubtask(5, { ...step(1, { title: 'new' }), description: 'kept' });
  store().upsertSubtask(5, step(7, { clientId: 'c' }));
  store().upsertSubtask(5, step(-2, { clientId: 'c', title: 'late snapshot' }));
  store().upsertSubtask(5, step(8));
  store().upsertSubtask(6, step(9));
  expect([idsOf(5), idsOf(6)]).toEqual([[8, 1, 7], [9]]);
  expect(findSubtask(7)).toMatchObject({ parentId: 5, subtask: { title: 'late snapshot' } });
});

test('a step goes from every list that holds it; nothing changes where none does', () => {
  store().setManySubtasks({ 6: [step(1)], 7: [] });
  store().updateSubtaskPepTalks(1, { en: ['go'] });
  expect(findSubtask(1)?.subtask.pepTalks).toEqual({ en: ['go'] });
  store().removeSubtaskById(1);
  expect([idsOf(5), idsOf(6), idsOf(7)]).toEqual([[-2], [], []]);

  const before = store().subtasksByParentId;
  store().removeSubtaskById(1);
  store().updateSubtask(99, 1, { title: 'x' });
  store().removeSubtask(99, 1);
  store().setManySubtasks({});
  expect(store().subtasksByParentId).toBe(before);
});
