import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScreensButtons, ScreensTitle } from '@/components/ui/header';
import { renderInApp } from '@/components/ui/testing';
import { makeTask } from '@/domain/tasks/taskFixture';
import { replaceClock } from '@/platform/clock';
import { useTaskListStore } from '@/store/tasks/taskList';
import { CalendarScreen } from './CalendarScreen';

jest.mock('expo-router', () => ({
  ...jest.requireActual('expo-router'),
  useRoute: () => ({ key: 'calendar' }),
}));

const calendar = (
  <>
    <ScreensTitle />
    <ScreensButtons />
    <CalendarScreen />
  </>
);

let now = new Date(2026, 2, 5, 23, 58).getTime();
const timers: (() => void)[] = [];

beforeAll(() => {
  replaceClock({
    now: () => now,
    setTimeout: (task) => {
      timers.push(task);
      return 0 as never;
    },
    clearTimeout: () => {},
  });
  const at = (id: number, title: string, day: string) =>
    makeTask({ id, title, startAtLocal: `${day} 09:00:00`, dueAtLocal: `${day} 10:00:00` });
  useTaskListStore.setState({
    isInitialized: true,
    incompleteTasks: [
      at(1, 'Dentist', '2026-03-05'),
      at(2, 'Flight', '2026-03-31'),
      makeTask({ id: 3, title: 'Call Ada', dueAtLocal: '2026-03-06 23:50:00' }),
    ],
  });
});

const runTimers = () =>
  act(async () => {
    for (const task of timers.splice(0)) task();
  });
const press = (name: string | RegExp, role = 'button') =>
  act(async () => void fireEvent.press(screen.getByRole(role as 'button', { name })));

test('the drawer marks each day of its month that has tasks, and leads there', async () => {
  const { unmount } = await renderInApp(calendar);
  screen.getByRole('button', { name: 'Dentist, 09:00 - 10:00' });
  expect(screen.queryByText('Flight')).toBeNull();
  await press('March');
  screen.getByRole('radio', { name: 'Monday, March 30' });
  await press('Tuesday, March 31, Tasks', 'radio');
  screen.getByRole('button', { name: 'Flight, 09:00 - 10:00' });
  expect(screen.queryByText('Dentist')).toBeNull();
  unmount();
});

test('a calendar that is left open on today goes on with the next day', async () => {
  await renderInApp(calendar);
  screen.getByRole('button', { name: 'Dentist, 09:00 - 10:00' });
  now += 3 * 60_000;
  await runTimers();
  screen.getByTestId('now-line');
  screen.getByRole('button', { name: 'Call Ada, 23:50 - 24:00' });
});
