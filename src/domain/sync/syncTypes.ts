/** The kinds of data that are kept in step with the service, in the order in which they are merged. */
export const SYNC_TYPES = [
  'tasks',
  'habits',
  'focus',
  'fridge',
  'cabinet',
  'messages',
  'subscriptions',
  'dailyReports',
  'weeklyReports',
] as const;

export type SyncType = (typeof SYNC_TYPES)[number];

/** What every pull answers; it never fails. */
export interface SyncResult {
  success: boolean;
  serverTime: string | null;
  syncedTypes: SyncType[];
  error: string | null;
}
