import type { PhoneCalendarInfo } from '@/platform/phoneCalendarTypes';
import { useCalendarSyncStore } from '@/store/calendar/calendarSync';
import { findTargetCalendar, selectTargetCalendar } from './targetCalendar';

let mockCalendars: PhoneCalendarInfo[] = [];

jest.mock('@/platform/phoneCalendar', () => ({
  phoneCalendar: {
    calendars: async () => mockCalendars,
    createCalendar: async (title: string) => {
      const id = Math.max(0, ...mockCalendars.map((other) => other.id)) + 1;
      const own = { account: 'Corvanta', owner: 'Corvanta', isLocal: true, isOwn: true };
      mockCalendars = [...mockCalendars, { ...mockCalendars[0], ...own, id, title } as PhoneCalendarInfo];
      return id;
    },
  },
}));

const google = (id: number, owner: string) =>
  ({
    id,
    title: owner,
    account: 'ada@example.org',
    owner,
    isWritable: true,
    isSynced: true,
  }) as PhoneCalendarInfo;

const LINK = { taskId: 1, calendarId: 1, eventId: 5, syncId: null, kind: 'made', changedAt: '' } as const;
const linkCount = () => useCalendarSyncStore.getState().links.length;

beforeEach(() => {
  useCalendarSyncStore.setState(useCalendarSyncStore.getInitialState(), true);
  mockCalendars = [google(1, 'ada'), google(2, 'holidays')];
});

test('a chosen calendar is found again under another id, and no other one that has got its id', async () => {
  await selectTargetCalendar(1);
  mockCalendars = [google(1, 'holidays'), google(7, 'ada')];
  expect(await findTargetCalendar()).toBe(7);
  mockCalendars = [google(7, 'holidays')];
  expect(await findTargetCalendar()).toBeNull();
  expect(mockCalendars).toHaveLength(1);
});

test('another calendar of the same owner doesn’t take the place of a deleted one', async () => {
  const [work, tasks] = ['Work', 'Tasks'].map((title, at) => ({ ...google(at + 1, 'ada'), title }));
  mockCalendars = [work, tasks] as PhoneCalendarInfo[];
  await selectTargetCalendar(2);
  expect(await findTargetCalendar()).toBe(2);
  mockCalendars = [work] as PhoneCalendarInfo[];
  expect(await findTargetCalendar()).toBeNull();
  mockCalendars = [
    { ...work, id: 2 },
    { ...tasks, id: 3 },
  ] as PhoneCalendarInfo[];
  expect(await findTargetCalendar()).toBe(3);
});

test('the app’s own calendar is made once, and anew when it is gone with all that the app remembers of it', async () => {
  await selectTargetCalendar('create_new');
  await selectTargetCalendar('create_new');
  expect(mockCalendars.map(({ title }) => title)).toEqual(['ada', 'holidays', 'Corvanta Tasks']);
  useCalendarSyncStore.setState({ links: [LINK] });
  expect(await findTargetCalendar()).toBe(3);
  expect(linkCount()).toBe(1);

  mockCalendars = [google(3, 'ada')];
  expect(await findTargetCalendar()).toBe(4);
  expect(linkCount()).toBe(0);
});

test('a calendar that is gone can’t be chosen', async () => {
  expect(await selectTargetCalendar(9)).toBe(false);
  expect(useCalendarSyncStore.getState().settings.enabled).toBe(false);
});
