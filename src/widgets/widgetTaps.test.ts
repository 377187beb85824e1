import type { Habit } from '@/domain/habits/habit';
import type { Task } from '@/domain/tasks/task';
import {
  currentWidgetDayKey,
  WIDGET_ACTION_CHECK_HABIT,
  WIDGET_ACTION_COMPLETE_TASK,
  type WidgetSnapshot,
} from '@/domain/widgets/widgetSnapshot';
import { useHabitListStore } from '@/store/habits/habitList';
import { useTaskListStore } from '@/store/tasks/taskList';
import { sendWidgetTap } from './sendWidgetTap';
import { writeWidgetSnapshot } from './widgetSnapshotStore';
import { WIDGET_TAPS } from './widgetTaps';

jest.mock('./sendWidgetTap', () => ({ sendWidgetTap: jest.fn() }));
jest.mock('./widgetSync', () => ({ isWidgetSyncRunning: () => true }));

test.each([
  ['is taken back in the app', false, 'IN_PROGRESS', 0],
  ['stands when the service has told of it', true, 'COMPLETED', 1],
])('a tap without an answer %s', (_, isTold, status, todayCount) => {
  const stamp = { serverUpdatedAt: '2026-05-10T08:00:00Z' };
  const told = { serverUpdatedAt: '2026-05-10T08:01:00Z' };
  const task = { ...stamp, id: 7, status: 'IN_PROGRESS' } as Task;
  const habit = { ...stamp, id: 3, todayCount: 0, targetCountPerDay: 2 } as Habit;
  useTaskListStore.setState({ incompleteTasks: [task], completedTasks: [] });
  useHabitListStore.setState({ habits: [habit] });
  const takeBacks = [
    WIDGET_TAPS[WIDGET_ACTION_COMPLETE_TASK]?.show('7'),
    WIDGET_TAPS[WIDGET_ACTION_CHECK_HABIT]?.show('3'),
  ];
  if (isTold) {
    useTaskListStore.getState().upsertTask({ ...task, ...told, status: 'COMPLETED' });
    useHabitListStore.getState().updateHabit(3, { ...told, todayCount: 1 });
  }
  for (const takeBack of takeBacks) takeBack?.();
  const { incompleteTasks, completedTasks } = useTaskListStore.getState();
  expect([...incompleteTasks, ...completedTasks]).toMatchObject([{ id: 7, status }]);
  expect(useHabitListStore.getState().habits).toMatchObject([{ todayCount }]);
});

test('of two quick taps the one that got no answer is made again under its own name', async () => {
  const water = { id: '3', count: 0, target: 4 };
  writeWidgetSnapshot({ date: currentWidgetDayKey(), habits: [water] } as unknown as WidgetSnapshot);
  const send = jest.mocked(sendWidgetTap).mockResolvedValue(true).mockResolvedValueOnce(false);
  const tap = () => WIDGET_TAPS[WIDGET_ACTION_CHECK_HABIT]?.send(3);
  await Promise.all([tap(), tap()]);
  await tap();
  await tap();
  const [first, second, again, next] = send.mock.calls.map(([, , , name]) => name);
  expect(again).toBe(first);
  expect(new Set([first, second, next]).size).toBe(3);
});

test('once the service has told of a habit, the next tap is another than the one that got no answer', async () => {
  const hear = (heardAt: number) =>
    writeWidgetSnapshot({
      date: currentWidgetDayKey(),
      habits: [{ id: '4', count: 0, target: 4, heardAt }],
    } as unknown as WidgetSnapshot);
  const send = jest.mocked(sendWidgetTap).mockReset().mockResolvedValue(false);
  for (const heardAt of [1, 2]) {
    hear(heardAt);
    await WIDGET_TAPS[WIDGET_ACTION_CHECK_HABIT]?.send(4);
  }
  const [first, next] = send.mock.calls.map(([, , , name]) => name);
  expect(next).not.toBe(first);
});
