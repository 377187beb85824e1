import { renderHook } from '@testing-library/react-native';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { syncIncremental } from '@/sync/syncEngine';
import { useChatActions } from './useChatActions';

const mockToasts: string[] = [];
jest.mock('expo-router', () => ({ router: {} }));
jest.mock('@/components/ui/toast', () => ({
  useToast: () => ({
    showSuccess: (text: string) => mockToasts.push(text),
    showError: (text: string) => mockToasts.push(`! ${text}`),
  }),
}));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key.replace('chat.toast.', '') }),
}));
jest.mock('@/sync/syncEngine', () => ({ syncIncremental: jest.fn(async () => ({})) }));

afterEach(() => jest.useRealTimers());

test.each([
  ['TASK_UPDATED', { task: { status: 'COMPLETED' } }, 'task_completed', true],
  ['TASK_UPDATED', { task: { status: 'PENDING' } }, 'task_updated', true],
  ['TASKS_QUERIED', {}, undefined, true],
  ['MULTIPLE_TASKS_FAILED', {}, 'tasks_generic', true],
  ['RECURRENCE_TEMPLATE_PAUSED', {}, 'recurrence_paused', true],
  ['TASK_DECOMPOSED', { parentTask: { id: 7 }, subtasks: [{ id: 8 }] }, 'task_decomposed', true],
  ['TASK_DECOMPOSED', { subtasks: 'none' }, 'task_decomposed', true],
  ['FRIDGE_ITEM_CONSUME_FAILED', { error: 'Nothing left' }, '! Nothing left', false],
  ['HABIT_CHECKED_IN', {}, undefined, false],
])('%s %j says %s', (type, payload, toast, isRefreshed) => {
  jest.useFakeTimers();
  mockToasts.length = 0;
  jest.mocked(syncIncremental).mockClear();
  renderHook(() => useChatActions()).result.current.handleActionToast({ type, payload });
  jest.runAllTimers();
  expect(mockToasts).toEqual(toast ? [toast] : []);
  expect(syncIncremental).toHaveBeenCalledTimes(isRefreshed ? 1 : 0);
});

test('the steps of a task that was broken down are there at once', () => {
  const subtasks = [{ id: 8 }];
  const { handleActionToast } = renderHook(() => useChatActions()).result.current;
  handleActionToast({ type: 'TASK_DECOMPOSED', payload: { parentTask: { id: 7 }, subtasks } });
  expect(useSubtaskStore.getState().subtasksByParentId[7]).toEqual(subtasks);
});
