import { makeTask } from '@/domain/tasks/taskFixture';
import { onAppActive } from '@/platform/appState';
import { websocketService } from '@/services/socket/websocketService';
import { useCalendarSyncStore } from '@/store/calendar/calendarSync';
import { useTaskListStore } from '@/store/tasks/taskList';
import { triggerDeviceCalendarSync } from './deviceCalendarSync';
import { followPhoneCalendar } from './followPhoneCalendar';
import { leavePhoneCalendar } from './leavePhoneCalendar';

jest.mock('@/platform/appState', () => ({
  ...jest.requireActual('@/platform/appState'),
  onAppActive: jest.fn(() => () => {}),
}));
jest.mock('@/services/socket/websocketService', () => ({
  websocketService: { onConnectionChange: jest.fn(() => () => {}) },
}));
jest.mock('./deviceCalendarSync', () => ({ triggerDeviceCalendarSync: jest.fn() }));
jest.mock('./leavePhoneCalendar', () => ({ leavePhoneCalendar: jest.fn() }));

const run = jest.mocked(triggerDeviceCalendarSync);
const comeToFront = () => jest.mocked(onAppActive).mock.lastCall?.[0]();
const changeTask = () => useTaskListStore.setState({ incompleteTasks: [makeTask()] });
let end = () => {};

async function follow(enabled: boolean): Promise<void> {
  const { settings } = useCalendarSyncStore.getState();
  useCalendarSyncStore.setState({ settings: { ...settings, enabled, selectedCalendarId: 1 } });
  end = followPhoneCalendar() as () => void;
  await jest.advanceTimersByTimeAsync(5000);
}

beforeEach(() => {
  jest.useFakeTimers();
  run.mockClear();
});
afterEach(() => {
  end();
  jest.useRealTimers();
});

test('a change reaches the calendar soon, also when the app comes to the front right after it', async () => {
  await follow(true);
  expect(run).toHaveBeenCalledTimes(1);
  comeToFront();
  await jest.advanceTimersByTimeAsync(5000);
  expect(run).toHaveBeenCalledTimes(1);
  changeTask();
  comeToFront();
  await jest.advanceTimersByTimeAsync(5000);
  expect(run).toHaveBeenCalledTimes(2);
  comeToFront();
  await jest.advanceTimersByTimeAsync(5000);
  expect(run).toHaveBeenCalledTimes(2);
  jest.mocked(websocketService.onConnectionChange).mock.lastCall?.[0](true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(run).toHaveBeenCalledTimes(3);
});

test('without a connected calendar nothing runs, and what the last user left in one goes', async () => {
  await follow(false);
  changeTask();
  await jest.advanceTimersByTimeAsync(5000);
  expect(run).not.toHaveBeenCalled();
  expect(leavePhoneCalendar).toHaveBeenCalledTimes(1);
});
