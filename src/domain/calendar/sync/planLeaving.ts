import type { EventRow } from '@/platform/phoneCalendarTypes';
import { isOriginal, readMarker } from './marker';
import type { CalendarView, SyncStep } from './syncPlan';

type Stay = Pick<CalendarView, 'device'> & { userId?: string; calendarId?: number };

/** Takes away what this phone wrote for another user, or into another calendar than the chosen one. */
export function planLeaving(rows: Iterable<EventRow>, stay: Stay): SyncStep[][] {
  const groups: SyncStep[][] = [];
  for (const row of rows) {
    const marker = row.seriesId === null ? readMarker(row.marker) : null;
    if (marker?.device !== stay.device || !isOriginal(row, marker, stay.device)) continue;
    if (marker.userId !== stay.userId || row.calendarId !== stay.calendarId) groups.push(erase(row));
  }
  return groups;
}

export const erase = (row: EventRow): SyncStep[] =>
  row.marker === null ? [] : [{ do: 'edit', row, change: { id: row.id, was: row.marker, delete: true } }];
