import { isTaskSyncable, passesSyncRules } from '@/domain/calendar/sync/syncableTasks';
import type { Task } from '@/domain/tasks/task';
import { getUserTimezone } from '@/domain/time/userTimezone';
import { i18n } from '@/i18n';
import { clock } from '@/platform/clock';
import { flushPersisted, whenPersisted } from '@/platform/persistStorage';
import { phoneCalendar } from '@/platform/phoneCalendar';
import { logClientError } from '@/services/clientErrorLog';
import {
  type CalendarSyncState,
  isCalendarConnected,
  useCalendarSyncStore,
} from '@/store/calendar/calendarSync';
import { accountInForce } from '@/sync/accountInForce';
import { isPassingFailure } from '@/sync/networkErrors';
import { whenReadBack } from '@/sync/readBack';
import { usersWork } from '@/sync/usersWork';
import { giveWayToGoogle } from './giveWayToGoogle';
import { inCalendarTurn } from './leavePhoneCalendar';
import { type CalendarRun, runCalendarSync } from './runCalendarSync';
import { syncedTasks } from './syncedTasks';
import { findTargetCalendar, removeSpareCalendars } from './targetCalendar';

export interface DeviceCalendarSyncOutcome {
  status: 'synced' | 'failed' | 'skipped';
  /** Why the whole of it has failed. */
  error?: { kind: 'permission' } | { kind: 'tasks_unavailable' } | { kind: 'unknown'; message: string };
  /** How many tasks and events are not in step. */
  failedItems: number;
}

type Settings = CalendarSyncState['settings'];

const MANY = 200;

const SKIPPED: DeviceCalendarSyncOutcome = { status: 'skipped', failedItems: 0 };

let running: { towards: Settings; outcome: Promise<DeviceCalendarSyncOutcome> } | null = null;

/**
 * Brings the phone's calendar and the tasks in step, and asks the user nothing. Who comes during a run gets its outcome,
 * unless another calendar has been chosen since it began: that run ends by itself. Never rejects.
 */
export async function triggerDeviceCalendarSync(reason: string): Promise<DeviceCalendarSyncOutcome> {
  await whenReadBack(useCalendarSyncStore);
  while (running && running.towards !== useCalendarSyncStore.getState().settings) await running.outcome;
  if (running) return running.outcome;
  const outcome = inCalendarTurn(() => run(reason)).finally(() => {
    running = null;
  });
  running = { towards: useCalendarSyncStore.getState().settings, outcome };
  return outcome;
}

async function run(reason: string): Promise<DeviceCalendarSyncOutcome> {
  const userId = accountInForce();
  if (!userId || !isCalendarConnected(useCalendarSyncStore.getState())) return SKIPPED;
  const isStillThere = usersWork();
  const isUserThere = () => isStillThere() && accountInForce() === userId;
  try {
    if (!phoneCalendar.isAllowed()) return failed({ kind: 'permission' });
    const calendarId = await findTargetCalendar();
    if (calendarId === null || (await giveWayToGoogle(calendarId))) return withoutCalendar();
    const { settings, connectedAt } = useCalendarSyncStore.getState();
    if (running) running.towards = settings;
    const isOver = () => !isUserThere() || useCalendarSyncStore.getState().settings !== settings;
    const outcome = await runCalendarSync({
      userId,
      device: phoneCalendar.phoneId(),
      calendarId,
      isOver,
      now: () => ({
        now: clock.now(),
        zone: getUserTimezone(),
        reads: settings.direction !== 'corvanta_to_calendar',
        wants: (task) => isWanted(task, settings, connectedAt),
      }),
      phone: phoneCalendar,
      tasks: syncedTasks(),
      memory: {
        read: useCalendarSyncStore.getState,
        async save(changes) {
          if (!isUserThere()) return;
          useCalendarSyncStore.setState(changes);
          // Many new links become text bit by bit, which takes up to a second.
          await ((changes.links?.length ?? 0) > MANY ? whenPersisted() : flushPersisted());
        },
      },
    });
    if (isOver()) return SKIPPED;
    await removeSpareCalendars(calendarId);
    return outcomeOf(outcome);
  } catch (error) {
    if (!phoneCalendar.isAllowed()) return failed({ kind: 'permission' });
    logClientError('device_calendar', error, { op: 'auto_sync', reason });
    return failed({ kind: 'unknown', message: error instanceof Error ? error.message : String(error) });
  }
}

/** A task that the user touches gets an event, also one that is due much later. */
function isWanted(task: Task, settings: Settings, connectedAt: string | null): boolean {
  if (settings.direction === 'calendar_to_corvanta') return false;
  const isTouched = connectedAt !== null && task.updatedAt > connectedAt;
  return passesSyncRules(task, settings) || (isTouched && isTaskSyncable(task, settings.syncTaskTypes));
}

function outcomeOf(run: CalendarRun): DeviceCalendarSyncOutcome {
  if (run.is === 'withoutTasks') return failed({ kind: 'tasks_unavailable' });
  if (run.is === 'notSynced') return withoutCalendar();
  if (run.is === 'unfinished') return { status: 'failed', failedItems: run.left };
  for (const error of run.errors) {
    if (!isPassingFailure(error)) logClientError('device_calendar', error, { op: 'sync_item' });
  }
  return { status: run.errors.length > 0 ? 'failed' : 'synced', failedItems: run.errors.length };
}

const withoutCalendar = () =>
  failed({ kind: 'unknown', message: i18n.t('calendar_sync.select_calendar_first') });

const failed = (error: NonNullable<DeviceCalendarSyncOutcome['error']>): DeviceCalendarSyncOutcome => ({
  status: 'failed',
  error,
  failedItems: 0,
});
