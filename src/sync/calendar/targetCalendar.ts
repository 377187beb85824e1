import { clock } from '@/platform/clock';
import { phoneCalendar } from '@/platform/phoneCalendar';
import type { PhoneCalendarInfo } from '@/platform/phoneCalendarTypes';
import { useCalendarSyncStore } from '@/store/calendar/calendarSync';

const CORVANTA_CALENDAR_CONFIG = { title: 'Corvanta Tasks', color: 0xffff6b35 };

/** The calendar for the tasks. The app's own is made when it is missing; null when the user has to choose another. */
export async function findTargetCalendar(): Promise<number | null> {
  const { settings, calendarOwner } = useCalendarSyncStore.getState();
  const calendars = await phoneCalendar.calendars();
  const same = calendars.filter((calendar) => ownerOf(calendar) === calendarOwner);
  if (same.some(({ id }) => id === settings.selectedCalendarId)) return settings.selectedCalendarId;
  // An account that was removed and added again has its calendars under other ids.
  const [found, ...others] = same;
  const isBack = found && others.length === 0 && !found.isLocal;
  if (!isBack && !settings.createDedicatedCalendar) return null;
  const { id, owner } = isBack ? { id: found.id, owner: ownerOf(found) } : await ownCalendar(calendars);
  useCalendarSyncStore.setState({
    settings: { ...settings, selectedCalendarId: id },
    calendarOwner: owner,
    // What stood in the lost calendar was not taken out by the user.
    links: [],
    newestId: 0,
  });
  return id;
}

/** Switches the sync on, with the app's own calendar or with another one. */
export async function selectTargetCalendar(choice: 'create_new' | number): Promise<boolean> {
  const calendars = await phoneCalendar.calendars();
  const chosen = calendars.find(({ id }) => id === choice);
  if (!chosen && choice !== 'create_new') return false;
  const { id, owner } = chosen ? { id: chosen.id, owner: ownerOf(chosen) } : await ownCalendar(calendars);
  const { settings, connectedAt } = useCalendarSyncStore.getState();
  useCalendarSyncStore.setState({
    settings: {
      ...settings,
      enabled: true,
      direction: 'bidirectional',
      selectedCalendarId: id,
      createDedicatedCalendar: !chosen || chosen.isOwn,
    },
    calendarOwner: owner,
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

async function ownCalendar(calendars: PhoneCalendarInfo[]): Promise<{ id: number; owner: string }> {
  const own = calendars.find(({ isOwn }) => isOwn);
  if (own) return { id: own.id, owner: ownerOf(own) };
  const { title, color } = CORVANTA_CALENDAR_CONFIG;
  const id = await phoneCalendar.createCalendar(title, color);
  const made = (await phoneCalendar.calendars()).find((calendar) => calendar.id === id);
  if (!made) throw new Error('The new calendar is missing');
  return { id, owner: ownerOf(made) };
}

const ownerOf = ({ account, owner }: PhoneCalendarInfo) => `${account} ${owner ?? ''}`;
