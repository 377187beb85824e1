import { phoneCalendar } from '@/platform/phoneCalendar';
import { takeEventsOut } from './runCalendarSync';
import { removeSpareCalendars } from './targetCalendar';

let leaving: Promise<unknown> = Promise.resolve();

/** Takes all tasks out of the phone's calendars, so that the next user doesn't read them there. Never rejects. */
export function leavePhoneCalendar(): Promise<unknown> {
  leaving = leaving.then(leave).catch((error) => console.warn('[Calendar] Not left:', error));
  return leaving;
}

/** Resolves once nothing is being taken out any more. */
export const whenPhoneCalendarLeft = (): Promise<unknown> => leaving;

async function leave(): Promise<void> {
  if (!phoneCalendar.isAllowed()) return;
  if (await takeEventsOut(phoneCalendar, phoneCalendar.phoneId())) await removeSpareCalendars(null);
}
