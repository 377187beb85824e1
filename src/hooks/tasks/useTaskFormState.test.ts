import { act, renderHook } from '@testing-library/react-native';
import { useFormDrafts } from '@/store/shell/formDrafts';
import { useTaskFormState } from './useTaskFormState';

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
