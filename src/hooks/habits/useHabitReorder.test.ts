import { act, renderHook } from '@testing-library/react-native';
import { makeHabit } from '@/domain/habits/habitFixture';
import { useHabitListStore } from '@/store/habits/habitList';
import { reorderHabits } from '@/sync/habits';
import { useHabitReorder } from './useHabitReorder';

jest.mock('@/sync/habits', () => ({ reorderHabits: jest.fn(async () => {}) }));

test('an order is saved at the end, and only when it is another one', () => {
  useHabitListStore.getState().setHabits([1, 2].map((id) => makeHabit({ id, sortOrder: id })));
  const { result } = renderHook(useHabitReorder);
  const move = (...orders: number[][]) => {
    act(result.current.enter);
    for (const order of orders) act(() => result.current.note(order));
    expect(reorderHabits).not.toHaveBeenCalled();
    act(result.current.finish);
  };
  move([2, 1], [1, 2]);
  expect(reorderHabits).not.toHaveBeenCalled();
  move([2, 1]);
  expect(jest.mocked(reorderHabits).mock.calls).toEqual([[[2, 1]]]);
  expect(result.current.editMode).toBe(false);
});
