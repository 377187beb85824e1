import { phoneCalendar } from './phoneCalendar';

jest.mock('expo', () => ({
  requireNativeModule: () => ({
    events: async (_: number, after: number, limit: number) =>
      Array.from({ length: 450 }, (_, at) => ({ id: at + 1 })).slice(after, after + limit),
  }),
}));

test('a calendar is read to its end: what is missing would seem to be taken out', async () => {
  const ids = (await phoneCalendar.events(1)).map(({ id }) => id);
  expect(ids).toEqual(Array.from({ length: 450 }, (_, at) => at + 1));
});
