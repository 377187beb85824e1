/** 0 and 1 say no and yes, as the phone's store does. */
type Flag = 0 | 1;

export interface PhoneCalendarInfo {
  id: number;
  title: string;
  color: number | null;
  account: string;
  /** The address of its user's account; of a calendar that others share, theirs. */
  owner: string | null;
  isWritable: boolean;
  isPrimary: boolean;
  /** Whether it belongs to this phone alone. */
  isLocal: boolean;
  /** Whether the app has made it. */
  isOwn: boolean;
  /** While a calendar is not synced, its events are missing on the phone. */
  isSynced: boolean;
}

/** What an event is made of; instants are milliseconds. A series has a `duration` and no `end`, any other event the reverse. */
export interface EventColumns {
  calendarId: number;
  title: string | null;
  notes: string | null;
  start: number;
  end: number | null;
  /** Such as "PT30M" or "P1D". */
  duration: string | null;
  /** Then start and end are midnights in UTC, and the time zone is "UTC". */
  isAllDay: Flag;
  timezone: string;
  /** RFC 5545. */
  rule: string | null;
}

/** One row of the phone's calendar store. */
export interface EventRow extends EventColumns {
  /** Another one on each phone, and another one after the calendar was set up anew. */
  id: number;
  /** The same on every device; none before the account's first sync, and never in a calendar of this phone alone. */
  syncId: string | null;
  /** Of an occurrence that was moved or cancelled: its series. */
  seriesId: number | null;
  /** 2 is a cancelled one. */
  status: number | null;
  /** The user's own to an invitation; 2 is a no. */
  answer: number | null;
  /** Whether its account still has to learn of its last change. */
  isDirty: Flag;
  marker: string | null;
  /** The `id` under which the app wrote it. Stored beside the marker, and copied with it. */
  bornId: number | null;
}

/** `reminders` are all that the event shall have, in minutes before its start. */
export type EventChange =
  | { columns: EventColumns; marker: string; reminders?: number[] }
  /** `was` is the marker that the event must still have; else nothing is changed. */
  | { id: number; was: string; columns?: Partial<EventColumns>; marker?: string; reminders?: number[] }
  | { id: number; was: string; delete: true };

/** "blocked": the system doesn't ask any more; only its settings can allow it. */
type CalendarAccess = 'granted' | 'denied' | 'blocked';

/** The calendars of the phone. What can't be read or written throws. */
export interface PhoneCalendar {
  /** Names this phone, also after the app was installed anew. */
  phoneId(): string;
  isAllowed(): boolean;
  askForAccess(): Promise<CalendarAccess>;
  calendars(): Promise<PhoneCalendarInfo[]>;
  /** All of a calendar, also of one that the user has hidden. */
  events(calendarId: number): Promise<EventRow[]>;
  event(id: number): Promise<EventRow | null>;
  /** All events that carry a marker, in whatever calendar. */
  marked(): Promise<EventRow[]>;
  write(change: EventChange): Promise<void>;
  /** Belongs to this phone alone, so that no account's sync removes it. */
  createCalendar(title: string, color: number): Promise<number>;
  /** Only one that the app has made, and only while it is empty; else it throws. */
  removeCalendar(id: number): Promise<void>;
}
