import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import type { StartPart } from '@/platform/runPart';
import { websocketService } from '@/services/socket/websocketService';
import { isCalendarConnected, useCalendarSyncStore } from '@/store/calendar/calendarSync';
import { useTaskListStore } from '@/store/tasks/taskList';
import { whenReadBack } from '@/sync/readBack';
import { triggerDeviceCalendarSync } from './deviceCalendarSync';
import { leavePhoneCalendar } from './leavePhoneCalendar';

const AFTER_START_MS = 2000;
/** Until then the change is shown, and the service has heard of it. */
const AFTER_CHANGE_MS = 3000;
const MIN_GAP_MS = 60_000;

/** Keeps tasks and the phone's calendar in step, whoever changes them: the user, another device or the assistant. */
export const followPhoneCalendar: StartPart = () => {
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  let lastRun = Number.NEGATIVE_INFINITY;
  /** What has changed must not be forgotten because the app comes to the front meanwhile. */
  let gap = MIN_GAP_MS;
  const schedule = (reason: string, delay: number, minGap = 0) => {
    if (!isCalendarConnected(useCalendarSyncStore.getState())) return;
    gap = Math.min(gap, minGap);
    clock.clearTimeout(timer);
    timer = clock.setTimeout(() => {
      const isTooSoon = clock.passed() - lastRun < gap;
      gap = MIN_GAP_MS;
      if (isTooSoon) return;
      lastRun = clock.passed();
      void triggerDeviceCalendarSync(reason);
    }, delay);
  };
  const stopListening = [
    useTaskListStore.subscribe((now, before) => {
      const lists = ['incompleteTasks', 'completedTasks', 'recurringTasks'] as const;
      if (lists.some((list) => !hasSame(now[list], before[list]))) schedule('tasks_changed', AFTER_CHANGE_MS);
    }),
    onAppActive(() => schedule('app_foreground', AFTER_START_MS, MIN_GAP_MS)),
    // What happened in the calendar meanwhile has waited for the service.
    websocketService.onConnectionChange(
      (isConnected) => isConnected && schedule('back_online', AFTER_CHANGE_MS),
    ),
  ];
  void whenReadBack(useCalendarSyncStore).then(() => {
    if (isCalendarConnected(useCalendarSyncStore.getState())) schedule('app_startup', AFTER_START_MS);
    // The last user's tasks may still stand there.
    else void leavePhoneCalendar();
  });
  return () => {
    clock.clearTimeout(timer);
    for (const stop of stopListening) stop();
  };
};

const hasSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one === other || (one.length === other.length && one.every((task, place) => task === other[place]));
