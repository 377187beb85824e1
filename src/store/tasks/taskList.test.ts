/*
 * Drives the real task list store through its actions and checks which tasks end up in the open
 * and the finished list. The tests share one store, so it is emptied before each of them, and
 * pending writes are flushed at the end. The later tests also put text into the device's storage
 * by hand and let the store read it back, which works only if earlier writes are flushed first.
 */
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';
import { flushPersisted } from '@/platform/persistStorage';
import { appStorage } from '@/platform/storage';
import { findListedTask, useTaskListStore } from './taskList';

const store = () => useTaskListStore.getState();
/**
 * The open ids come first, then the finished ones: `[[-5, 3], [2]]` means that 2 is finished.
 */
const ids = () => [store().incompleteTasks, store().completedTasks].map((list) => list.map(({ id }) => id));
const at = (minute: string) => `2024-05-10T10:${minute}:00.000Z`;
const unconfirmed = (fields: Partial<Task>) =>
  makeTask({ _isOptimistic: true, clientUpdatedAt: at('30'), ...fields });
const finished = (fields: Partial<Task>) =>
  makeTask({ status: 'COMPLETED', completedAt: at('00'), ...fields });

beforeEach(() => store().clearAll());
afterAll(flushPersisted);

test('what the service has not confirmed survives every refresh', () => {
  store().upsertTask(unconfirmed({ id: -5, clientId: 'c' }));
  store().upsertTask(unconfirmed({ id: 2, status: 'COMPLETED' }));
  // Only 3 is new and open. The copy of 2 gives way to the unconfirmed finished one, 8 shares its
  // `clientId` with -5, and 4 is already finished.
  store().setIncompleteTasks([
    makeTask({ id: 2 }),
    makeTask({ id: 8, clientId: 'c' }),
    makeTask({ id: 3 }),
    finished({ id: 4 }),
  ]);
  expect(ids()).toEqual([[-5, 3], [2]]);

  store().setCompletedTasks([finished({ id: 2 }), finished({ id: 6 })], true, 1);
  // Pages may overlap: 6 is held already, so only 7 is added.
  store().appendCompletedTasks([finished({ id: 6 }), finished({ id: 7 })], false, 2);
  expect(ids()[1]).toEqual([2, 6, 7]);
  expect(store()).toMatchObject({ completedHasMore: false, completedPage: 2 });

  store().clearCompletedTasks();
  expect(ids()[1]).toEqual([2]);
  expect(store()).toMatchObject({ completedHasMore: true, completedPage: 0 });
});

// The held task was changed at minute 30. While it is unconfirmed, an answer to minute 20 leaves
// it finished, and one to minute 30 reopens it. In each case the answer's `serverUpdatedAt` is
// still taken over.
test.each([
  ['a late answer to an older change leaves a tick', at('20'), true, [[], [1]]],
  ['an answer to the tick itself counts', at('30'), true, [[1], []]],
  ['a confirmed task follows every answer', at('20'), false, [[1], []]],
])('%s', (_name, clientUpdatedAt, _isOptimistic, expected) => {
  store().upsertTask(unconfirmed({ status: 'COMPLETED', _isOptimistic }));
  store().upsertTask(makeTask({ title: 'answer', clientUpdatedAt, serverUpdatedAt: at('40') }));
  expect(ids()).toEqual(expected);
  expect(findListedTask(1)?.serverUpdatedAt).toBe(at('40'));
});

test('a task moves between the lists and keeps the rest of itself', () => {
  jest.useFakeTimers({ now: new Date(at('50')) });
  store().setIncompleteTasks([makeTask({ id: 1, title: 'mine' }), makeTask({ id: 2 })]);
  store().moveTaskToCompleted(1);
  expect(ids()).toEqual([[2], [1]]);
  expect(findListedTask(1)).toMatchObject({ title: 'mine', status: 'COMPLETED', completedAt: at('50') });
  // The task is no longer open, so this second move finds nothing and changes nothing.
  store().moveTaskToCompleted(1);
  store().moveTaskToIncomplete(1, 'IN_PROGRESS');
  expect(ids()).toEqual([[1, 2], []]);
  expect(findListedTask(1)).toMatchObject({
    status: 'IN_PROGRESS',
    completedAt: null,
    clientUpdatedAt: at('50'),
  });
  store().updateTaskPepTalks(2, { en: ['go'] });
  // Talks are merged by language, so adding `de` keeps `en`.
  store().updateTaskPepTalks(2, { de: ['los'] });
  expect(findListedTask(2)?.pepTalks).toEqual({ en: ['go'], de: ['los'] });
  jest.useRealTimers();
});

test('the lists are written without the flags and read back under what came meanwhile', async () => {
  store().setIncompleteTasks([makeTask({ id: 1 }), makeTask({ id: 2 })]);
  store().setRecurringTasks([makeTask({ id: 9 })]);
  await flushPersisted();
  const text = (await appStorage.getItem('task-list-store')) ?? '';
  expect(Object.keys(JSON.parse(text).state).sort()).toEqual([
    'completedTasks',
    'incompleteTasks',
    'lastSyncAt',
    'recurringTasks',
  ]);

  store().clearAll();
  // The emptied lists are written first. Left pending, that write could replace the text put back
  // below.
  await flushPersisted();
  await appStorage.setItem('task-list-store', text);
  store().upsertTask(unconfirmed({ id: 2, status: 'COMPLETED' }));
  store().upsertTask(unconfirmed({ id: -5 }));
  await flushPersisted();
  // The flush has stored the two new tasks, so the earlier text is put back once more. Reading it
  // must then merge open 1 and 2 with finished 2 and new -5.
  await appStorage.setItem('task-list-store', text);
  await useTaskListStore.persist.rehydrate();
  expect(ids()).toEqual([[-5, 1], [2]]);
  expect(store()).toMatchObject({ hasHydrated: true, recurringTasks: [{ id: 9 }] });

  const write = jest.spyOn(appStorage, 'setItem');
  await flushPersisted();
  // Forgets writes that the reading itself caused, so that only those after `setInitialized`
  // count. That flag is not among the stored fields.
  write.mockClear();
  store().setInitialized(true);
  await flushPersisted();
  expect(write).not.toHaveBeenCalled();
});

test('damaged records are left out of the stored lists, and a damaged list is empty', async () => {
  // The null entry is dropped, the null list becomes empty, and the absent `recurringTasks` keeps
  // its first value.
  const state = { incompleteTasks: [null, makeTask({ id: 3 })], completedTasks: null };
  await flushPersisted();
  await appStorage.setItem('task-list-store', JSON.stringify({ state, version: 0 }));
  await useTaskListStore.persist.rehydrate();
  expect(ids()).toEqual([[3], []]);
  expect(store().recurringTasks).toEqual([]);
});
