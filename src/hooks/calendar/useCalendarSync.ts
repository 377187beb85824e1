import { useEffect, useEffectEvent, useState } from 'react';
import { describeDeviceSyncFailure } from '@/components/calendar/sync/describeDeviceSyncFailure';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import type { MessageKey } from '@/i18n';
import { phoneCalendar } from '@/platform/phoneCalendar';
import type { PhoneCalendarInfo } from '@/platform/phoneCalendarTypes';
import {
  type GoogleCalendarSyncStatus,
  googleCalendarSyncService,
} from '@/services/calendar/googleCalendarSyncService';
import { failureText } from '@/services/failureText';
import { isCalendarConnected, useCalendarSyncStore } from '@/store/calendar/calendarSync';
import {
  type DeviceCalendarSyncOutcome,
  triggerDeviceCalendarSync,
} from '@/sync/calendar/deviceCalendarSync';
import { selectTargetCalendar } from '@/sync/calendar/targetCalendar';
import { whenReadBack } from '@/sync/readBack';
import { useCalendarAccess } from './useCalendarAccess';

type CalendarChoice = 'create_new' | number;

/** What the user waits for: a source that is being connected, a calendar that is being chosen, or a run. */
type Work = 'device' | 'google' | 'sync' | 'refresh' | CalendarChoice;

/** Connects the phone's calendar and Google's with the tasks, and lets the user have them synced now. */
export function useCalendarSync() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const askForAccess = useCalendarAccess();
  const isChosen = useCalendarSyncStore(isCalendarConnected);
  const selectedId = useCalendarSyncStore(({ settings }) => settings.selectedCalendarId);
  /** Null as long as nothing is known of them. */
  const [calendars, setCalendars] = useState<PhoneCalendarInfo[] | null>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  const [google, setGoogle] = useState<GoogleCalendarSyncStatus | null>(null);
  const [isPicking, setIsPicking] = useState(false);
  const [work, setWork] = useState<Work | null>(null);
  const [, begin] = useOneAtATime();

  const isDeviceConnected = isAllowed && isChosen;
  const selected = calendars?.find(({ id }) => id === selectedId);

  const loadCalendars = async () => {
    const mayRead = phoneCalendar.isAllowed();
    const all = mayRead ? await phoneCalendar.calendars() : [];
    const usable = all.filter(({ isWritable, isSynced }) => isWritable && isSynced);
    setIsAllowed(mayRead);
    setCalendars(usable);
    return usable;
  };
  const load = async () => {
    try {
      await whenReadBack(useCalendarSyncStore);
      await loadCalendars();
      setGoogle(await googleCalendarSyncService.getStatus());
    } catch (error) {
      console.log('Failed to initialize calendar sync:', error instanceof Error ? error.message : error);
      setCalendars((known) => known ?? []);
    }
  };
  const loadAtFirst = useEffectEvent(load);
  useEffect(() => {
    void loadAtFirst();
  }, []);

  /** One thing at a time; a failure is told under that title. */
  const during = (what: Work, failedTitle: MessageKey, task: () => Promise<void>) =>
    begin(async () => {
      setWork(what);
      try {
        await task();
      } catch (error) {
        showError(t(failedTitle), failureText(error));
      }
      setWork(null);
    });
  const tell = (outcome: DeviceCalendarSyncOutcome, success: MessageKey | null) => {
    const failure = describeDeviceSyncFailure(outcome, t);
    if (failure) showError(t('calendar_sync.sync_failed'), failure);
    else if (success) showSuccess(t(success));
  };
  const select = async (choice: CalendarChoice, failure: MessageKey) => {
    if (!(await selectTargetCalendar(choice).catch(() => false))) throw new Error(t(failure));
  };

  /** Answers why it has failed. */
  const syncGoogle = async (): Promise<string | null> => {
    try {
      const { success, errors } = await googleCalendarSyncService.sync();
      return success ? null : errors[0] || t('errors.api.request_failed');
    } catch (error) {
      return failureText(error) || t('errors.api.request_failed');
    }
  };

  return {
    isLoading: calendars === null,
    isDeviceConnected,
    selected,
    google,
    work,
    isPicking,
    /** Two syncs in one calendar would each write every task. */
    choices: calendars?.filter(({ owner }) => !google?.enabled || owner !== google.calendarId) ?? [],
    closePicker: () => setIsPicking(false),

    openDevice: () =>
      during('device', 'calendar_sync.sync_failed', async () => {
        if (!(await askForAccess())) return;
        const usable = await loadCalendars();
        if (isDeviceConnected) return setIsPicking(true);
        // Until now it may not have been allowed to read them.
        const chosen = usable.find(({ id }) => id === selectedId);
        await select(chosen?.id ?? 'create_new', 'calendar_sync.calendar_create_failed');
        const outcome = await triggerDeviceCalendarSync('connect');
        await loadCalendars();
        tell(outcome, 'calendar_sync.sync_success');
      }),

    choose: (choice: CalendarChoice) => {
      if (choice === selectedId) return setIsPicking(false);
      void during(choice, 'calendar_sync.calendar_select_failed', async () => {
        await select(choice, 'calendar_sync.calendar_select_failed');
        const outcome = await triggerDeviceCalendarSync('change_target');
        await loadCalendars();
        setIsPicking(false);
        tell(outcome, 'calendar_sync.calendar_selected');
      });
    },

    connectGoogle: () =>
      during('google', 'calendar_sync.google_connect_failed', async () => {
        await googleCalendarSyncService.connect();
        const entries = await googleCalendarSyncService.listCalendars();
        const free = entries.filter(({ id }) => !isDeviceConnected || id !== selected?.owner);
        const entry = free.find(({ primary }) => primary) ?? free[0];
        if (!entry) throw new Error(t('calendar_sync.no_calendars'));
        const settings = { calendarId: entry.id, calendarSummary: entry.summary, enabled: true };
        setGoogle(await googleCalendarSyncService.updateSettings(settings));
        const failure = await syncGoogle();
        if (failure) showError(t('calendar_sync.sync_failed'), failure);
        else showSuccess(t('calendar_sync.google_connected'));
      }),

    syncNow: () =>
      during('sync', 'calendar_sync.sync_failed', async () => {
        const failures: string[] = [];
        if (isDeviceConnected) {
          const outcome = await triggerDeviceCalendarSync('manual_button');
          failures.push(describeDeviceSyncFailure(outcome, t) ?? '');
        }
        if (google?.connected) {
          failures.push((await syncGoogle()) ?? '');
          setGoogle(await googleCalendarSyncService.getStatus().catch(() => google));
        }
        const told = failures.filter(Boolean).join('\n');
        if (told) showError(t('calendar_sync.sync_failed'), told);
        else showSuccess(t('calendar_sync.sync_success'));
      }),

    refresh: () =>
      during('refresh', 'calendar_sync.sync_failed', async () => {
        await load();
        tell(await triggerDeviceCalendarSync('manual_refresh'), null);
      }),
  };
}

export type CalendarSync = ReturnType<typeof useCalendarSync>;
