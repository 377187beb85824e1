import { changedChecklists } from './checklists';
import { type MergeOptions, mergeIncrementalTasks, replaceAllTasks, type TaskLists } from './mergeTaskLists';
import type { Task } from './task';
import { makeTask } from './taskFixture';

const SERVER = '2024-05-10T10:00:00.000Z';
const served = (fields: Partial<Task>) =>
  makeTask({ serverUpdatedAt: SERVER, clientUpdatedAt: SERVER, ...fields });
const local = (fields: Partial<Task>) =>
  makeTask({ _isOptimistic: true, clientUpdatedAt: '2024-05-10T11:00:00.000Z', ...fields });

let lists: TaskLists;
const get = () => lists;
const set = (next: TaskLists) => {
  lists = next;
};
const merge = (tasks: Task[], deletedIds: number[] = [], options?: MergeOptions) =>
  mergeIncrementalTasks(set, get, tasks, deletedIds, options);
const ids = () => [lists.incompleteTasks, lists.completedTasks].map((list) => list.map(({ id }) => id));

beforeEach(() => {
  lists = {
    incompleteTasks: [
      served({ id: 1, dueAtLocal: '2024-05-12 09:00:00', dueAt: SERVER }),
      local({ id: 2, title: 'mine' }),
    ],
    completedTasks: [served({ id: 3, status: 'COMPLETED', completedAt: '2024-05-01T00:00:00Z' })],
  };
});

test('changes are folded in, each task into the list of its status', () => {
  merge(
    [
      served({ id: 1, status: 'COMPLETED', completedAt: '2024-05-02T00:00:00Z' }),
      served({ id: 4, dueAt: SERVER, dueAtLocal: '2024-05-11 09:00:00' }),
      served({ id: 2, title: 'theirs' }),
    ],
    [3],
  );
  expect(ids()).toEqual([[4, 2], [1]]);
  expect(lists.incompleteTasks[1]).toMatchObject({ title: 'mine', _isOptimistic: true });
});

test('the confirmed copy of a task made here takes its place, also when it comes twice', () => {
  lists.incompleteTasks.push(local({ id: -5, clientId: 'c' }));
  merge([served({ id: 8, clientId: 'c', title: 'old' }), served({ id: 8, clientId: 'c', title: 'new' })]);
  expect(ids()[0]).toEqual([1, 2, 8]);
  expect(lists.incompleteTasks[2]?.title).toBe('new');
});

test('the steps that come along are counted', () => {
  const subtasks = [served({ id: 11, parentId: 1, status: 'COMPLETED' }), served({ id: 12, parentId: 1 })];
  merge([served({ id: 1, subtasks, _count: { subTasks: 9, completedSubTasks: 9 } })]);
  expect(lists.incompleteTasks.find(({ id }) => id === 1)?._count).toEqual({
    subTasks: 2,
    completedSubTasks: 1,
  });
});

test.each([
  ['with tasks it drops what they do not name', [served({ id: 1 })], [[2, 1], []]],
  ['without tasks it drops nothing', [], [[1, 2], [3]]],
])('a full merge: %s', (_name, tasks, expected) => {
  merge(tasks, [], { isFullSync: true });
  expect(ids().map((list) => [...list].sort())).toEqual(expected.map((list) => [...list].sort()));
});

test("the service's whole set replaces the lists but for what it has not seen", () => {
  lists.incompleteTasks.push(local({ id: -5, clientId: 'c', title: 'made here' }));
  lists.completedTasks.push(local({ id: 6, status: 'COMPLETED' }));
  replaceAllTasks(set, get, [
    served({ id: 8, clientId: 'c', title: 'older' }),
    served({ id: 6 }),
    served({ id: 9, status: 'CANCELLED' }),
  ]);
  expect(ids().map((list) => [...list].sort())).toEqual([
    [2, 8],
    [6, 9],
  ]);
  expect(lists.incompleteTasks.find(({ id }) => id === 8)?.title).toBe('made here');

  replaceAllTasks(set, get, []);
  expect(ids().map((list) => [...list].sort())).toEqual([[2, 8], [6]]);
});

test('open tasks go by due time, then by change; finished ones by completion', () => {
  lists = { incompleteTasks: [], completedTasks: [] };
  merge([
    served({ id: 1, updatedAt: '2024-05-01T00:00:00Z' }),
    served({ id: 2, updatedAt: '2024-05-02T00:00:00Z' }),
    served({ id: 3, dueAt: SERVER, dueAtLocal: '2024-05-12 09:00:00' }),
    served({ id: 4, dueAt: SERVER, dueAtLocal: '2024-05-11 09:00:00' }),
    served({ id: 5, status: 'COMPLETED', completedAt: '2024-05-01T00:00:00Z' }),
    served({ id: 6, status: 'COMPLETED', completedAt: '2024-05-03T00:00:00Z' }),
  ]);
  expect(ids()).toEqual([
    [4, 3, 2, 1],
    [6, 5],
  ]);
});

test('a checklist that was read before its newest step was stored replaces nothing, and none the steps made here', () => {
  const step = served({ id: 11, parentId: 1, serverUpdatedAt: '2024-05-10T10:00:01.000Z' });
  const read = (serverUpdatedAt: string) => [served({ id: 1, subtasks: [], serverUpdatedAt })];
  expect(changedChecklists({ 1: [step] }, read(SERVER))).toEqual({});
  const unsent = local({ id: -5, parentId: 1 });
  expect(changedChecklists({ 1: [unsent, step] }, read('2024-05-10T10:00:02.000Z'))).toEqual({ 1: [unsent] });
});
