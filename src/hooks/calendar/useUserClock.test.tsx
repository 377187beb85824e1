import { act, renderHook } from '@testing-library/react-native';
import { TaskTimeDisplay } from '@/components/tasks/TaskTimeDisplay';
import { renderInApp } from '@/components/ui/testing';
import { readUserTimezoneFrom } from '@/domain/time/userTimezone';
import { useSettingsStore } from '@/store/shell/settings';
import { useUserDay } from './useUserClock';

beforeEach(() => jest.useFakeTimers());
afterEach(() => readUserTimezoneFrom(() => null));

test('a screen that is left open follows the user’s day, in their zone', () => {
  // Half past eight in the evening in New York; the next day in most of the world.
  jest.setSystemTime(new Date('2024-05-11T00:30:00Z'));
  readUserTimezoneFrom(() => 'America/New_York');
  const { result } = renderHook(useUserDay);
  expect(result.current).toBe('2024-05-10');
  act(() => jest.advanceTimersByTime(3.5 * 3_600_000));
  expect(result.current).toBe('2024-05-11');
  act(() => useSettingsStore.getState().applyServerUpdate({ dayStartMinute: 240 }));
  expect(result.current).toBe('2024-05-10');
});

test('a task in a list that is left open becomes late, and is yesterday’s in the morning', async () => {
  jest.setSystemTime(new Date(2024, 4, 10, 22, 29));
  const task = { status: 'PENDING', startAtLocal: null, dueAtLocal: '2024-05-10 22:30:00' } as const;
  const { getByText } = await renderInApp(<TaskTimeDisplay task={task} isCompleted={false} compact />);
  getByText('22:30');
  await act(async () => jest.advanceTimersByTime(9 * 3_600_000));
  getByText('5/10 22:30');
});
