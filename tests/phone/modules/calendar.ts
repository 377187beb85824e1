import type { EventChange, PhoneCalendarInfo } from '../../../src/platform/phoneCalendarTypes';
import { type Device, permission } from '../device';

/** The app's own module, over the phone's calendar store. Its user allows it when they are asked. */
export const calendar = ({ calendar }: Device) => {
  let isAllowed = false;
  return {
    PhoneCalendar: {
      isAllowed: () => isAllowed,
      async askForAccess() {
        isAllowed = true;
        return permission(true);
      },
      calendars: async () => calendar.shownCalendars.map(rowOf),
      async events(calendarId: number, after: number, limit: number) {
        const rows = (await calendar.events(calendarId)).filter(({ id }) => id > after);
        return rows.sort((a, b) => a.id - b.id).slice(0, limit);
      },
      event: (id: number) => calendar.event(id),
      marked: () => calendar.marked(),
      write: (change: EventChange) => calendar.write(change),
      createCalendar: (title: string, color: number) => calendar.createCalendar(title, color),
      removeCalendar: (id: number) => calendar.removeCalendar(id),
    },
  };
};

const rowOf = (info: PhoneCalendarInfo) => ({
  id: info.id,
  title: info.title,
  color: info.color,
  accountName: info.account,
  accountType: info.isLocal ? 'LOCAL' : 'com.google',
  ownerAccount: info.owner,
  accessLevel: info.isWritable ? 700 : 200,
  isPrimary: info.isPrimary ? 1 : 0,
  isSynced: info.isSynced ? 1 : 0,
});
