import { act, renderHook } from '@testing-library/react-native';
import type { HabitLogEntry, HabitLogPage } from '@/domain/habits/habit';
import { listHabitLogEntries } from '@/sync/habits';
import { useHabitLogEntries } from './useHabitLogEntries';

jest.mock('@/sync/habits', () => ({ listHabitLogEntries: jest.fn() }));
const list = jest.mocked(listHabitLogEntries);

const entry = (id: number): HabitLogEntry => ({
  id,
  habitLogId: 1,
  note: null,
  createdAt: `2030-05-${10 + id}T08:00:00.000Z`,
  logDate: `2030-05-${10 + id}`,
});
const page = (ids: number[], nextCursor: string | null = null) => ({ entries: ids.map(entry), nextCursor });

async function open(habitId = 7) {
  const hook = renderHook((id: number) => useHabitLogEntries({ habitId: id }), { initialProps: habitId });
  await act(async () => {});
  const ids = () => hook.result.current.entries.map(({ id }) => id);
  return { ...hook, ids, do: (act_: () => unknown) => act(async () => void (await act_())) };
}

test('pages join without doubling a check-in that was made meanwhile, which stands in its place by time', async () => {
  list.mockResolvedValueOnce(page([9, 8], 'more'));
  const { result, ids, do: run } = await open();
  await run(() => result.current.prependEntry(entry(10)));
  expect(ids()).toEqual([10, 9, 8]);
  list.mockResolvedValueOnce(page([8, 5]));
  await run(() => result.current.loadMore());
  expect(ids()).toEqual([10, 9, 8, 5]);
  expect(result.current.hasMore).toBe(false);
  await run(() => result.current.prependEntry(entry(6)));
  expect(ids()).toEqual([10, 9, 8, 6, 5]);
});

test.each(['load', 'loadMore'] as const)(
  'an answer to %s that comes for another habit is dropped',
  async (ask) => {
    list.mockResolvedValueOnce(page([9], 'more'));
    const { result, ids, rerender, do: run } = await open();
    let answer: (late: HabitLogPage) => void = () => {};
    list.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    await run(() => void result.current[ask]());
    list.mockResolvedValueOnce(page([3]));
    await run(() => rerender(8));
    await run(() => answer(page([1])));
    expect(ids()).toEqual([3]);
    expect(result.current.loadingMore).toBe(false);
  },
);

test('a failed page leaves what is there, and can be asked for again', async () => {
  list.mockRejectedValueOnce(new Error('The service rests'));
  const { result, ids, do: run } = await open();
  expect([ids(), result.current.error]).toEqual([[], 'The service rests']);
  list.mockResolvedValueOnce(page([9], 'more'));
  await run(() => result.current.loadMore());
  list.mockRejectedValueOnce(new Error('The service rests'));
  await run(() => result.current.loadMore());
  expect([ids(), result.current.error, result.current.hasMore]).toEqual([[9], 'The service rests', true]);
  list.mockResolvedValueOnce(page([8]));
  await run(() => result.current.loadMore());
  expect(ids()).toEqual([9, 8]);
});
