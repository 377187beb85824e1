import {
  ofToday,
  type WidgetSnapshot,
  withHabitCheckIn,
  withTaskDone,
} from '@/domain/widgets/widgetSnapshot';
import { widgetStore } from '@/platform/widgetStore';

export const WIDGET_SNAPSHOT_KEY = 'todayWidget';

/** The stored snapshot as it counts today, or null before the app's first one. */
export function readWidgetSnapshot(): WidgetSnapshot | null {
  try {
    const text = widgetStore.getString(WIDGET_SNAPSHOT_KEY);
    return text ? ofToday(JSON.parse(text)) : null;
  } catch {
    return null;
  }
}

export function writeWidgetSnapshot(snapshot: WidgetSnapshot): void {
  widgetStore.set(WIDGET_SNAPSHOT_KEY, JSON.stringify(snapshot));
}

export const markSnapshotTaskDone = (id: string, done = true) =>
  mutateWidgetSnapshot((snapshot) => withTaskDone(snapshot, id, done));

/** Adds a check-in; -1 takes one back. */
export const incrementSnapshotHabit = (id: string, change = 1) =>
  mutateWidgetSnapshot((snapshot) => withHabitCheckIn(snapshot, id, change));

/** Changes what is shown today: a change of an older day's record would be read as that day's. */
function mutateWidgetSnapshot(change: (snapshot: WidgetSnapshot) => WidgetSnapshot): void {
  const snapshot = readWidgetSnapshot();
  if (!snapshot) return;
  try {
    writeWidgetSnapshot(change(snapshot));
  } catch (error) {
    console.warn('[Widgets] The snapshot was not changed:', error);
  }
}
