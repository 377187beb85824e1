import { onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { onUserLeft, useAuthStore } from '@/store/account/auth';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { refreshWidgets } from './refreshWidgets';

const REFRESH_AFTER_MS = 800;

let isRunning = false;
let timer: ReturnType<typeof clock.setTimeout> | null = null;

/** Keeps the home screen's widgets current as long as the app runs, whoever is signed in, and empty when nobody is. */
export function initWidgetSync(): void {
  if (isRunning) return;
  isRunning = true;
  for (const store of [useAuthStore, useTaskListStore, useHabitListStore, useSettingsStore]) {
    store.subscribe(scheduleWidgetRefresh);
  }
  // The app may end before the changes have come to rest, and others would go on reading what is theirs.
  onUserLeft(refreshNow);
  onAppStateChange((isActive) => {
    if (isActive) scheduleWidgetRefresh();
    // Now the user sees the widgets, and timers stand still in the background.
    else refreshNow();
  });
  scheduleWidgetRefresh();
}

/** Whether the app's own records are there; a tap on a widget may run without them. */
export const isWidgetSyncRunning = (): boolean => isRunning;

/** Refreshes the widgets once the changes have come to rest. */
function scheduleWidgetRefresh(): void {
  clock.clearTimeout(timer);
  timer = clock.setTimeout(refreshNow, REFRESH_AFTER_MS);
}

function refreshNow(): void {
  clock.clearTimeout(timer);
  timer = null;
  refreshWidgets();
}
