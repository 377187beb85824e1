import { phoneCalendar } from './phoneCalendar';

jest.mock('expo', () => ({
  requireNativeModule: () => ({
    calendars: async () => [
      { id: 1, accountType: 'com.google', accountName: 'Corvanta', accessLevel: 200, isSynced: 1 },
      { id: 2, accountType: 'LOCAL', accountName: 'Phone', accessLevel: 700, isSynced: 0 },
      { id: 3, accountType: 'LOCAL', accountName: 'Corvanta', accessLevel: 700, isSynced: 1 },
    ],
    events: async (_: number, after: number, limit: number) =>
      Array.from({ length: 450 }, (_, at) => ({ id: at + 1 })).slice(after, after + limit),
  }),
}));

test('a calendar is read to its end: what is missing would seem to be taken out', async () => {
  const ids = (await phoneCalendar.events(1)).map(({ id }) => id);
  expect(ids).toEqual(Array.from({ length: 450 }, (_, at) => at + 1));
});

test('only a calendar of the app’s own on this phone counts as made by it', async () => {
  const calendars = await phoneCalendar.calendars();
  expect(calendars.map(({ isOwn }) => isOwn)).toEqual([false, false, true]);
  expect(calendars.map(({ isWritable }) => isWritable)).toEqual([false, true, true]);
  expect(calendars.map(({ isSynced }) => isSynced)).toEqual([true, false, true]);
});
