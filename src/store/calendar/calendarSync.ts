import type { CalendarLink } from '@/domain/calendar/sync/links';
import { type CalendarSyncSettings, DEFAULT_SYNC_SETTINGS } from '@/domain/calendar/sync/syncSettings';
import { userStore } from '@/store/userStore';

export interface CalendarSyncState {
  settings: CalendarSyncSettings;
  /** Whose the chosen calendar is: another one may have got its id since. */
  calendarOwner: string | null;
  calendarTitle: string | null;
  /** What was changed since then gets an event, whatever the rules say. */
  connectedAt: string | null;
  /** Whose events stand in the calendar. */
  userId: string | null;
  links: CalendarLink[];
  /** The newest event of the calendar at the end of the last run. */
  newestId: number;
}

/** How the phone's calendar is kept in step with the tasks. */
export const useCalendarSyncStore = userStore<CalendarSyncState>(
  () => ({
    settings: DEFAULT_SYNC_SETTINGS,
    calendarOwner: null,
    calendarTitle: null,
    connectedAt: null,
    userId: null,
    links: [],
    newestId: 0,
  }),
  {
    name: '@corvanta/calendar_sync_state',
    fields: ['settings', 'calendarOwner', 'calendarTitle', 'connectedAt', 'userId', 'links', 'newestId'],
  },
);

export const isCalendarConnected = ({ settings }: CalendarSyncState): boolean =>
  settings.enabled && settings.selectedCalendarId !== null;
