import { phoneCalendar } from '@/platform/phoneCalendar';
import { googleCalendarSyncService } from '@/services/calendar/googleCalendarSyncService';
import { forgetEvents } from './leavePhoneCalendar';
import { takeEventsOut } from './runCalendarSync';

/**
 * Two syncs in one calendar would each write every task. When the user has since let the service have this one, on
 * another device, the phone's events go. Answers whether it is so.
 */
export async function giveWayToGoogle(calendarId: number): Promise<boolean> {
  const calendar = (await phoneCalendar.calendars()).find(({ id }) => id === calendarId);
  if (!calendar || calendar.isLocal) return false;
  const google = await googleCalendarSyncService.getStatus().catch(() => null);
  if (!google?.enabled || google.calendarId !== calendar.owner) return false;
  await forgetEvents();
  await takeEventsOut(phoneCalendar, phoneCalendar.phoneId());
  return true;
}
