import type { AppUser } from '@/domain/account/appUser';
import type { Task } from '@/domain/tasks/task';
import { replaceClock } from '@/platform/clock';
import { useAuthStore } from '@/store/account/auth';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { refreshWidgets } from './refreshWidgets';
import { readWidgetSnapshot } from './widgetSnapshotStore';
import { initWidgetSync } from './widgetSync';

test('the widgets name nothing once the session has ended, though the app keeps its records', () => {
  const putBack = replaceClock({ setTimeout: (run: () => void) => run() as never });
  const dueAt = new Date().toISOString();
  const task = { id: 7, title: 'Call the dentist', status: 'PENDING', dueAt } as Task;
  useAuthStore.setState({ user: { id: 'ann' } as AppUser, isInitializing: false });
  useTaskListStore.setState({ incompleteTasks: [task] });
  initWidgetSync();
  const titles = () => readWidgetSnapshot()?.tasks.map(({ title }) => title);
  expect(titles()).toEqual(['Call the dentist']);
  useAuthStore.setState({ user: null });
  expect(titles()).toEqual([]);
  putBack();
});

test('the widgets of a traveller keep the day of home, and know when it ends', () => {
  const putBack = replaceClock({ now: () => Date.parse('2024-05-10T23:30:00Z') });
  useAuthStore.setState({ user: { id: 'ann' } as AppUser, isInitializing: false });
  useSettingsStore.getState().applyServerUpdate({ timezone: 'America/New_York' });
  refreshWidgets();
  expect(readWidgetSnapshot()).toMatchObject({ date: '2024-05-10', timezone: 'America/New_York' });
  putBack();
});
