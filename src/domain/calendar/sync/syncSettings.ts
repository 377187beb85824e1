export interface CalendarSyncSettings {
  enabled: boolean;
  /** Towards the calendar nothing is read back; towards the app no task gets a new event. */
  direction: 'corvanta_to_calendar' | 'calendar_to_corvanta' | 'bidirectional';
  selectedCalendarId: number | null;
  /** The target is the app's own calendar, and is made anew when it disappears. */
  createDedicatedCalendar: boolean;
  syncTaskTypes: CalendarSyncTaskTypes;
  syncRules: CalendarSyncRules;
}

/** Which kinds of dated tasks may get an event. */
export interface CalendarSyncTaskTypes {
  /** Due, and without a start. */
  withDueDate: boolean;
  withStartTime: boolean;
  recurring: boolean;
}

export interface CalendarSyncRules {
  timeRange: 'today' | 'week' | 'month' | 'all';
  priorityFilter: 'all' | 'high_and_urgent' | 'urgent_only';
  includeSubtasks: boolean;
  includeOverdue: boolean;
}

export const DEFAULT_SYNC_RULES: CalendarSyncRules = {
  timeRange: 'week',
  priorityFilter: 'all',
  includeSubtasks: false,
  includeOverdue: true,
};

export const DEFAULT_SYNC_SETTINGS: CalendarSyncSettings = {
  enabled: false,
  direction: 'corvanta_to_calendar',
  selectedCalendarId: null,
  createDedicatedCalendar: true,
  syncTaskTypes: { withDueDate: true, withStartTime: true, recurring: true },
  syncRules: DEFAULT_SYNC_RULES,
};
