import { act, fireEvent, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { renderInApp } from '@/components/ui/testing';
import { makeTask } from '@/domain/tasks/taskFixture';
import { websocketService } from '@/services/socket/websocketService';
import {
  archiveRecurrenceTemplate,
  getRecurringTemplateSubtasks,
} from '@/services/tasks/recurrenceTemplateApi';
import { getTask, getTasks } from '@/services/tasks/taskApi';
import { useTaskListStore } from '@/store/tasks/taskList';
import { editTask } from '@/sync/tasks/taskOperations';
import { RecurringTaskDetailScreen } from './RecurringTaskDetailScreen';

const mockRouter = { canGoBack: () => true, back: jest.fn(), push: jest.fn(), replace: jest.fn() };
jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  Stack: {
    Screen: ({ options }: { options: { headerRight?: () => React.ReactNode } }) =>
      options.headerRight?.() ?? null,
  },
  useRouter: () => mockRouter,
  useIsFocused: () => true,
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));
jest.mock('@/services/tasks/taskApi');
jest.mock('@/services/tasks/recurrenceTemplateApi');
jest.mock('@/sync/tasks/taskOperations', () => ({ editTask: jest.fn() }));

const template = makeTask({
  id: 4,
  title: 'Water the plants',
  rruleString: 'FREQ=WEEKLY;BYDAY=MO',
  isRecurrenceTemplate: true,
});
const refused = (status: number) =>
  new AxiosError('Refused', 'ERR_BAD_REQUEST', undefined, null, { status } as AxiosResponse);
const open = () => renderInApp(<RecurringTaskDetailScreen id="4" />);

beforeEach(() => {
  jest.clearAllMocks();
  useTaskListStore.getState().setRecurringTasks([]);
  jest.mocked(getTask).mockResolvedValue(template);
  jest.mocked(getTasks).mockResolvedValue({ tasks: [], pagination: { page: 1, totalPages: 1 } });
  jest.mocked(getRecurringTemplateSubtasks).mockResolvedValue([]);
});

test('an open page shows what another device makes of the series', async () => {
  const hear = jest.spyOn(websocketService, 'onTaskUpdate');
  await open();
  jest.mocked(getRecurringTemplateSubtasks).mockResolvedValue([makeTask({ id: 41, title: 'Fill the can' })]);
  const tell = hear.mock.lastCall?.[0];
  await act(async () => tell?.({ payload: { event: 'updated', taskId: 9 }, sourceClientId: 'tablet' }));
  expect(getRecurringTemplateSubtasks).toHaveBeenCalledTimes(1);
  await act(async () => tell?.({ payload: { event: 'updated', taskId: 4 }, sourceClientId: 'tablet' }));
  screen.getByText('Fill the can', { includeHiddenElements: true });
});

test('a series is held as one, so that an edit makes no open task of it', async () => {
  await open();
  screen.getByText('Every week on Mon');
  expect(useTaskListStore.getState().recurringTasks).toMatchObject([{ id: 4 }]);
  expect(useTaskListStore.getState().incompleteTasks).toEqual([]);
  fireEvent.press(screen.getByLabelText('Edit'));
  expect(mockRouter.push.mock.lastCall?.[0]).toMatchObject({
    pathname: '/task-form',
    params: { id: '4', recurringTemplateId: '4', returnTo: 'recurring-task-detail' },
  });
  fireEvent.press(screen.getByText('Medium Priority'));
  fireEvent.press(screen.getByText('High'));
  expect(editTask).toHaveBeenCalledWith(4, { priority: 'HIGH' });
});

test('only the service’s word takes a shown series away, a lost line does not', async () => {
  jest.mocked(getTask).mockRejectedValue(new AxiosError('Network Error'));
  const empty = await open();
  screen.getByText('Retry');
  empty.unmount();

  useTaskListStore.getState().setRecurringTasks([template]);
  const held = await open();
  screen.getByText('Water the plants');
  held.unmount();

  jest.mocked(getTask).mockRejectedValue(refused(404));
  await open();
  screen.getByText('Recurring task not found');
});

test('a series is archived after a question, and says so', async () => {
  jest
    .mocked(archiveRecurrenceTemplate)
    .mockResolvedValue({ ...template, status: 'COMPLETED', serverUpdatedAt: '2050-01-01T00:00:00Z' });
  await open();
  fireEvent.press(screen.getByLabelText('Archive'));
  await act(async () => {
    fireEvent.press(screen.getByText('Archive'));
  });
  screen.getByText('Archived. No new instances will be generated.');
  expect(screen.getByLabelText('Archive')).toBeDisabled();
});
