import { act, fireEvent, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { renderInApp } from '@/components/ui/testing';
import { createAndDecomposeTask, type TaskBreakdownResult } from '@/services/tasks/breakdownApi';
import { getTask } from '@/services/tasks/taskApi';
import { speakCached } from '@/services/voice/cachedSpeech';
import { useFocusStore } from '@/store/focus/focus';
import { useZenBreakdownStore } from '@/store/home/zenBreakdown';
import { useFormDrafts } from '@/store/shell/formDrafts';
import { useSubtaskStore } from '@/store/tasks/subtasks';
import { useTaskListStore } from '@/store/tasks/taskList';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';
import { TaskBreakdown } from './TaskBreakdown';

const mockRouter = { canGoBack: () => true, back: jest.fn(), push: jest.fn() };
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRouter: () => mockRouter,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/tasks/breakdownApi');
jest.mock('@/services/tasks/taskApi');
jest.mock('@/services/voice/cachedSpeech');
jest.mock('@/sync/syncEngine', () => ({ syncIncremental: jest.fn() }));
jest.mock('@/sync/tasks/taskMutations', () => ({ syncTaskMutationOnlineFirst: jest.fn() }));

const task = (id: number, title: string) => ({ id, title, description: null, status: 'PENDING' as const });
const made: TaskBreakdownResult = {
  parentTask: task(7, 'Tidy the cellar'),
  subtasks: [task(71, 'Take a bag'), task(72, 'Begin')],
  coachTip: 'You only have to begin.',
};
const offline = new AxiosError('Network Error');
const gone = new AxiosError('Gone', '', undefined, null, { status: 404 } as AxiosResponse);
const field = () => screen.getByPlaceholderText('Enter a task to break down...');
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const requestIds = () =>
  jest.mocked(createAndDecomposeTask).mock.calls.map(([title, , , { headers }]) => [title, headers]);

beforeEach(() => {
  jest.clearAllMocks();
  useFormDrafts.setState({ drafts: {} });
  useTaskListStore.setState({ incompleteTasks: [], completedTasks: [] });
  useSubtaskStore.getState().clearAll();
  useZenBreakdownStore.getState().clearLastTask();
});

test('a task that got lost on its way is sent again as the same one, and its text stays until then', async () => {
  jest.mocked(createAndDecomposeTask).mockRejectedValueOnce(offline).mockResolvedValueOnce(made);
  const left = await renderInApp(<TaskBreakdown />);
  fireEvent.changeText(field(), ' Tidy the cellar ');
  await press('Send');
  screen.getByText('Please check network connection and try again');
  left.unmount();
  const page = await renderInApp(<TaskBreakdown />);
  expect(field().props.value).toBe(' Tidy the cellar ');
  await press('Send');
  const [[title, id] = []] = requestIds();
  expect(title).toBe('Tidy the cellar');
  expect(requestIds()).toEqual([
    [title, id],
    [title, id],
  ]);

  screen.getByText('Broken down into 2 actionable steps');
  expect(speakCached).toHaveBeenCalledWith(made.coachTip);
  fireEvent.press(screen.getByRole('checkbox', { name: 'Take a bag' }));
  expect(screen.getByRole('checkbox', { name: 'Take a bag' })).toBeChecked();
  await press('Break down new task');
  expect(field().props.value).toBe('');
  screen.getByText('Pick up where you left off · 1 of 2 steps done');
  page.unmount();
});

test('who leaves meanwhile finds the task on their return, as long as there is something to do', async () => {
  let answer: (result: TaskBreakdownResult) => void = () => {};
  jest.mocked(createAndDecomposeTask).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const left = await renderInApp(<TaskBreakdown />);
  fireEvent.changeText(field(), 'Tidy the cellar');
  await press('Send');
  left.unmount();
  await act(async () => answer(made));

  await renderInApp(<TaskBreakdown />);
  screen.getByText('Tidy the cellar');
  act(() => void updateTaskStatusLocalFirst(7, 'COMPLETED'));
  expect(screen.queryByText('Tidy the cellar')).toBeNull();
});

test.each([
  ['that was deleted elsewhere is forgotten', gone, 0],
  ['that can’t be asked for stays', offline, 1],
])('a last task %s', async (_case, failure, count) => {
  jest.mocked(getTask).mockRejectedValue(failure);
  useZenBreakdownStore.getState().setLastTask(made.parentTask);
  await renderInApp(<TaskBreakdown />);
  expect(screen.queryAllByText('Tidy the cellar')).toHaveLength(count);
});

test('a timer that runs keeps its task', async () => {
  const selectTask = jest.fn(async () => null);
  const { actions } = useFocusStore.getState();
  useFocusStore.setState({ timerState: 'running', actions: { ...actions, selectTask } });
  jest.mocked(getTask).mockRejectedValue(offline);
  useZenBreakdownStore.getState().setLastTask(made.parentTask);
  await renderInApp(<TaskBreakdown />);
  fireEvent.press(screen.getByText('Tidy the cellar'));
  expect([selectTask.mock.calls.length, mockRouter.push.mock.calls]).toEqual([0, [['/deep-focus']]]);
  act(() => useFocusStore.setState({ timerState: 'idle' }));
  fireEvent.press(screen.getByText('Tidy the cellar'));
  expect(selectTask).toHaveBeenCalledWith(expect.objectContaining({ id: 7 }));
  useFocusStore.setState({ actions });
});
