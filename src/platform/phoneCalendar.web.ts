import type {
  EventChange,
  EventColumns,
  EventRow,
  PhoneCalendar,
  PhoneCalendarInfo,
} from './phoneCalendarTypes';
import { randomBase36 } from './randomId';

interface Store {
  id: string;
  isAllowed: boolean;
  lastId: number;
  calendars: PhoneCalendarInfo[];
  events: EventRow[];
}

const KEY = 'phone-calendar';

/** A browser has no calendars, so a few in the page's storage stand in for them. */
export const phoneCalendar: PhoneCalendar = {
  phoneId: () => read().id,
  isAllowed: () => read().isAllowed,
  async askForAccess() {
    save({ ...read(), isAllowed: true });
    return 'granted';
  },
  calendars: async () => read().calendars,
  events: async (calendarId) => read().events.filter((event) => event.calendarId === calendarId),
  event: async (id) => read().events.find((event) => event.id === id) ?? null,
  marked: async () => read().events.filter(({ marker }) => marker !== null),
  async write(change) {
    save(written(read(), change));
  },
  async createCalendar(title, color) {
    const store = read();
    const id = store.lastId + 1;
    const calendars = [...store.calendars, { ...calendar(id, title, color), isOwn: true }];
    save({ ...store, lastId: id, calendars });
    return id;
  },
  async removeCalendar(id) {
    const store = read();
    if (store.events.some(({ calendarId }) => calendarId === id))
      throw new Error('The calendar is not empty');
    save({ ...store, calendars: store.calendars.filter((other) => other.id !== id || !other.isOwn) });
  },
};

function written(store: Store, change: EventChange): Store {
  const { events, lastId } = store;
  if (!('id' in change)) {
    const event = { ...blank(lastId + 1), ...change.columns, marker: change.marker };
    return { ...store, lastId: event.id, events: [...events, event] };
  }
  const event = events.find(({ id, marker }) => id === change.id && marker === change.was);
  if (!event) throw new Error('The event has changed');
  if ('delete' in change) return { ...store, events: events.filter((other) => other !== event) };
  const changed = { ...event, ...change.columns, marker: change.marker ?? event.marker };
  return { ...store, events: events.map((other) => (other === event ? changed : other)) };
}

const blank = (id: number): Omit<EventRow, keyof EventColumns> => ({
  id,
  syncId: null,
  seriesId: null,
  status: null,
  answer: null,
  isDirty: 1,
  marker: null,
  bornId: id,
});

const calendar = (id: number, title: string, color: number): PhoneCalendarInfo => ({
  id,
  title,
  color,
  account: 'Browser',
  owner: null,
  isWritable: true,
  isPrimary: id === 1,
  isLocal: true,
  isOwn: false,
  isSynced: true,
});

const first = (): Store => ({
  id: randomBase36(10),
  isAllowed: false,
  lastId: 2,
  calendars: [calendar(1, 'Personal', 0xff4285f4), calendar(2, 'Family', 0xff34a853)],
  events: [],
});

function read(): Store {
  const stored = window.localStorage.getItem(KEY);
  return stored ? JSON.parse(stored) : save(first());
}

function save(store: Store): Store {
  window.localStorage.setItem(KEY, JSON.stringify(store));
  return store;
}
