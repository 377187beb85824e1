import { requestWidgetUpdate } from 'react-native-android-widget';
import { widgetHabitRows, widgetTaskRows } from '@/domain/widgets/widgetRows';
import { currentWidgetDayKey, type WidgetSnapshot, withoutRows } from '@/domain/widgets/widgetSnapshot';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { getCurrentHabitDayKey } from '@/services/habits/habitDay';
import { useAuthStore } from '@/store/account/auth';
import { useHabitListStore } from '@/store/habits/habitList';
import { useSettingsStore } from '@/store/shell/settings';
import { useTaskListStore } from '@/store/tasks/taskList';
import { WIDGETS } from './renderWidgets';
import { writeWidgetSnapshot } from './widgetSnapshotStore';

/** Brings the widgets to what the app holds now. */
export function refreshWidgets(): void {
  const { user, isInitializing } = useAuthStore.getState();
  if (isInitializing) return;
  try {
    const snapshot = buildTodayWidgetSnapshot();
    // The app keeps its records for a user whose session has ended.
    showOnWidgets(user ? snapshot : withoutRows(snapshot));
  } catch (error) {
    console.warn('[widget-sync] refresh failed:', error);
  }
}

export function showOnWidgets(snapshot: WidgetSnapshot): void {
  writeWidgetSnapshot(snapshot);
  for (const name of WIDGETS.keys()) void redrawWidgets(name, snapshot);
}

/** Draws every placed widget of that name, each in its own size. */
export async function redrawWidgets(widgetName: string, snapshot: WidgetSnapshot | null): Promise<void> {
  const draw = WIDGETS.get(widgetName);
  if (!draw) return;
  try {
    await requestWidgetUpdate({ widgetName, renderWidget: (size) => draw(snapshot, size) });
  } catch {
    // It is drawn again with the next change.
  }
}

function buildTodayWidgetSnapshot(): WidgetSnapshot {
  const { timezone, dayStartMinute = 0 } = useSettingsStore.getState().settings;
  return {
    date: currentWidgetDayKey(dayStartMinute, timezone),
    dayStartMinute,
    timezone,
    updatedAt: new Date(clock.now()).toISOString(),
    strings: {
      tasksTitle: i18n.t('status_panel.tasks_title'),
      tasksEmpty: i18n.t('status_panel.tasks_empty'),
      habitsTitle: i18n.t('status_panel.habits_title'),
      habitsEmpty: i18n.t('habits.empty_title'),
      habitsAllDone: i18n.t('status_panel.habits_empty'),
    },
    tasks: widgetTaskRows(useTaskListStore.getState().incompleteTasks, timezone, dayStartMinute),
    habits: widgetHabitRows(useHabitListStore.getState().habits, getCurrentHabitDayKey()),
  };
}
