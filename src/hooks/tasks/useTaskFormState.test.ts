import { act, renderHook } from '@testing-library/react-native';
import { useTaskFormState } from './useTaskFormState';

test('a new task begins when it is made, unless its user has chosen a time', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 22) });
  const { result } = renderHook(() => useTaskFormState({}));
  act(() => jest.advanceTimersByTime(9 * 3_600_000));
  expect(result.current.state.startAt).toEqual(new Date(2026, 2, 6, 7));
  const chosen = new Date(2026, 2, 7, 9);
  act(() => result.current.setters.setStartAt(chosen));
  act(() => jest.advanceTimersByTime(3_600_000));
  expect(result.current.state.startAt).toBe(chosen);
});
