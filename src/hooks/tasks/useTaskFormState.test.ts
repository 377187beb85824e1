import { act, renderHook } from '@testing-library/react-native';
import { useFormDrafts } from '@/store/shell/formDrafts';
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

test('a repeat whose days were cleared goes along with the next one, also after a restart', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4) });
  const friday = { startAt: new Date(2026, 2, 6, 9).toISOString(), rruleString: 'FREQ=WEEKLY;BYDAY=FR' };
  const first = renderHook(() => useTaskFormState({ id: '5', ...friday }));
  act(() => first.result.current.changeSchedule({ startAt: null }));
  first.unmount();
  useFormDrafts.setState(({ drafts }) => ({ drafts: JSON.parse(JSON.stringify(drafts)) }));
  const { result } = renderHook(() => useTaskFormState({ id: '5', ...friday }));
  expect(result.current.state.startAt).toBeNull();
  act(() => result.current.changeSchedule({ startAt: new Date(2026, 2, 9, 9) }));
  expect(result.current.state.recurrenceRule).toBe('FREQ=WEEKLY;BYDAY=MO');
});
