import { requireNativeModule } from 'expo';
import { getAndroidId } from 'expo-application';
import type { EventChange, EventRow, PhoneCalendar, PhoneCalendarInfo } from './phoneCalendarTypes';

interface NativeCalendarRow {
  id: number;
  title: string | null;
  color: number | null;
  accountName: string;
  accountType: string;
  ownerAccount: string | null;
  accessLevel: number;
  isPrimary: 0 | 1 | null;
  isSynced: 0 | 1;
}

/** `modules/phone-calendar`, which reads and writes the rows of the phone's store. */
interface NativeModule {
  isAllowed(): boolean;
  askForAccess(): Promise<{ granted: boolean; canAskAgain: boolean }>;
  calendars(): Promise<NativeCalendarRow[]>;
  events(calendarId: number, after: number, limit: number): Promise<EventRow[]>;
  event(id: number): Promise<EventRow | null>;
  marked(): Promise<EventRow[]>;
  write(change: EventChange): Promise<number>;
  createCalendar(title: string, color: number): Promise<number>;
  removeCalendar(id: number): Promise<void>;
}

/** The rows of one call reach the app at once, and hold it up meanwhile. */
const PAGE_SIZE = 200;
/** From this level on, events can be written. */
const CONTRIBUTOR = 500;

const native = () => requireNativeModule<NativeModule>('PhoneCalendar');

export const phoneCalendar: PhoneCalendar = {
  phoneId: getAndroidId,
  isAllowed: () => native().isAllowed(),
  async askForAccess() {
    const { granted, canAskAgain } = await native().askForAccess();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },
  calendars: async () => (await native().calendars()).map(infoOf),
  async events(calendarId) {
    const all: EventRow[] = [];
    while (true) {
      const page = await native().events(calendarId, all.at(-1)?.id ?? 0, PAGE_SIZE);
      all.push(...page);
      if (page.length < PAGE_SIZE) return all;
    }
  },
  event: (id) => native().event(id),
  marked: () => native().marked(),
  async write(change) {
    await native().write(change);
  },
  createCalendar: (title, color) => native().createCalendar(title, color),
  removeCalendar: (id) => native().removeCalendar(id),
};

function infoOf(row: NativeCalendarRow): PhoneCalendarInfo {
  const isLocal = row.accountType === 'LOCAL';
  return {
    id: row.id,
    title: row.title ?? row.accountName,
    color: row.color,
    account: row.accountName,
    owner: row.ownerAccount,
    isWritable: row.accessLevel >= CONTRIBUTOR,
    isPrimary: row.isPrimary === 1,
    isLocal,
    isOwn: isLocal && row.accountName === 'Corvanta',
    isSynced: row.isSynced === 1,
  };
}
