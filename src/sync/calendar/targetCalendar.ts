import { clock } from '@/platform/clock';
import { phoneCalendar } from '@/platform/phoneCalendar';
import type { PhoneCalendarInfo } from '@/platform/phoneCalendarTypes';
import { useCalendarSyncStore } from '@/store/calendar/calendarSync';

const CORVANTA_CALENDAR_CONFIG = { title: 'Corvanta Tasks', color: 0xffff6b35 };

/** The calendar for the tasks. The app's own is made when it is missing; null when the user has to choose another. */
export async function findTargetCalendar(): Promise<number | null> {
  const { settings, calendarOwner, calendarTitle } = useCalendarSyncStore.getState();
  const calendars = await phoneCalendar.calendars();
  const ofOwner = calendars.filter((calendar) => ownerOf(calendar) === calendarOwner);
  // Some accounts have several calendars of one owner.
  const same = ofOwner.filter(({ title }) => title === calendarTitle);
  const isThere = (same.length > 0 ? same : ofOwner).some(({ id }) => id === settings.selectedCalendarId);
  if (isThere) return settings.selectedCalendarId;
  // An account that was removed and added again has its calendars under other ids.
  const [found, ...others] = same;
  const isBack = found && others.length === 0 && !found.isLocal;
  if (!isBack && !settings.createDedicatedCalendar) return null;
  const target = isBack ? found : await ownCalendar(calendars);
  useCalendarSyncStore.setState({
    settings: { ...settings, selectedCalendarId: target.id },
    ...nameOf(target),
    // What stood in the lost calendar was not taken out by the user.
    links: [],
    newestId: 0,
  });
  return target.id;
}

/** Switches the sync on, with the app's own calendar or with another one. */
export async function selectTargetCalendar(choice: 'create_new' | number): Promise<boolean> {
  const calendars = await phoneCalendar.calendars();
  const chosen = calendars.find(({ id }) => id === choice);
  if (!chosen && choice !== 'create_new') return false;
  const target = chosen ?? (await ownCalendar(calendars));
  const { settings, connectedAt } = useCalendarSyncStore.getState();
  useCalendarSyncStore.setState({
    settings: {
      ...settings,
      enabled: true,
      direction: 'bidirectional',
      selectedCalendarId: target.id,
      createDedicatedCalendar: target.isOwn,
    },
    ...nameOf(target),
    connectedAt: connectedAt ?? new Date(clock.now()).toISOString(),
    newestId: 0,
  });
  return true;
}

/** Takes the app's own calendars away that are not in use any more. What has anything in it stays. */
export async function removeSpareCalendars(inUse: number | null): Promise<void> {
  for (const { id, isOwn } of await phoneCalendar.calendars()) {
    if (isOwn && id !== inUse) await phoneCalendar.removeCalendar(id).catch(() => undefined);
  }
}

async function ownCalendar(calendars: PhoneCalendarInfo[]): Promise<PhoneCalendarInfo> {
  const own = calendars.find(({ isOwn }) => isOwn);
  if (own) return own;
  const { title, color } = CORVANTA_CALENDAR_CONFIG;
  const id = await phoneCalendar.createCalendar(title, color);
  const made = (await phoneCalendar.calendars()).find((calendar) => calendar.id === id);
  if (!made) throw new Error('The new calendar is missing');
  return made;
}

const nameOf = (calendar: PhoneCalendarInfo) => ({
  calendarOwner: ownerOf(calendar),
  calendarTitle: calendar.title,
});

const ownerOf = ({ account, owner }: PhoneCalendarInfo) => `${account} ${owner ?? ''}`;
