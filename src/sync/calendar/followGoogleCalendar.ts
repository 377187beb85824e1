import { taskEventEmitter } from '@/domain/tasks/taskEvents';
import { onAppActive } from '@/platform/appState';
import { clock } from '@/platform/clock';
import type { StartPart } from '@/platform/runPart';
import { googleCalendarSyncService } from '@/services/calendar/googleCalendarSyncService';

const AFTER_START_MS = 2000;
/** A burst of edits leads to one run. */
const AFTER_CHANGE_MS = 8000;
const MIN_GAP_MS = 60_000;

/** Has the service bring the user's tasks into their Google calendar soon after they have changed any. */
export const followGoogleCalendar: StartPart = () => {
  let timer: ReturnType<typeof clock.setTimeout> | null = null;
  let lastRun = Number.NEGATIVE_INFINITY;
  /** The user has changed tasks since the last run. */
  let hasNews = false;
  const schedule = (delay: number) => {
    clock.clearTimeout(timer);
    timer = clock.setTimeout(() => {
      const wait = lastRun + MIN_GAP_MS - clock.passed();
      if (wait <= 0) void run();
      else if (hasNews) schedule(wait);
    }, delay);
  };
  const run = async () => {
    hasNews = false;
    try {
      const { connected, enabled } = await googleCalendarSyncService.getStatus();
      if (!connected || !enabled) return;
      lastRun = clock.passed();
      const { success, errors } = await googleCalendarSyncService.sync();
      if (!success) console.warn('[GoogleCalendar] Not synced:', errors[0]);
    } catch (error) {
      console.warn('[GoogleCalendar] Not synced:', error instanceof Error ? error.message : error);
    }
  };
  const afterChange = ({ source }: { source?: string }) => {
    if (source === 'sync') return;
    hasNews = true;
    schedule(AFTER_CHANGE_MS);
  };
  const endings = [
    taskEventEmitter.on('task:created', afterChange),
    taskEventEmitter.on('task:updated', afterChange),
    taskEventEmitter.on('task:deleted', afterChange),
    taskEventEmitter.on('task:status', () => afterChange({})),
    onAppActive(() => schedule(AFTER_START_MS)),
  ];
  schedule(AFTER_START_MS);
  return () => {
    clock.clearTimeout(timer);
    for (const end of endings) end();
  };
};
