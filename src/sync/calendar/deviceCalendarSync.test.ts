import { makeTask } from '@/domain/tasks/taskFixture';
import { phoneCalendar } from '@/platform/phoneCalendar';
import { clearsAtSignOut } from '@/services/auth/signOutWipe';
import { googleCalendarSyncService } from '@/services/calendar/googleCalendarSyncService';
import { useCalendarSyncStore } from '@/store/calendar/calendarSync';
import { triggerDeviceCalendarSync } from './deviceCalendarSync';
import { type CalendarRun, type CalendarSyncWorld, runCalendarSync, takeEventsOut } from './runCalendarSync';

jest.mock('@/sync/accountInForce', () => ({ accountInForce: () => 'ada', onAccountChange: () => () => {} }));
jest.mock('@/platform/phoneCalendar', () => ({
  phoneCalendar: {
    isAllowed: jest.fn(() => true),
    phoneId: () => 'phone',
    calendars: async () => [
      { id: 1, owner: 'ada@example.org' },
      { id: 2, owner: 'plans' },
    ],
  },
}));
jest.mock('@/services/calendar/googleCalendarSyncService', () => ({
  googleCalendarSyncService: { getStatus: jest.fn() },
}));
jest.mock('./targetCalendar', () => ({
  findTargetCalendar: async () =>
    jest.requireActual('@/store/calendar/calendarSync').useCalendarSyncStore.getState().settings
      .selectedCalendarId,
  removeSpareCalendars: jest.fn(),
}));
jest.mock('./runCalendarSync', () => ({ runCalendarSync: jest.fn(), takeEventsOut: jest.fn() }));

const run = jest.mocked(runCalendarSync);

function choose(selectedCalendarId: number | null): void {
  const { settings } = useCalendarSyncStore.getState();
  useCalendarSyncStore.setState({ settings: { ...settings, enabled: true, selectedCalendarId } });
}

beforeEach(() => {
  run.mockReset().mockResolvedValue({ is: 'finished', errors: [] });
  jest.mocked(googleCalendarSyncService.getStatus).mockRejectedValue(new Error('Network Error'));
  choose(1);
});

test.each<[CalendarRun, object]>([
  [
    { is: 'finished', errors: [] },
    { status: 'synced', failedItems: 0 },
  ],
  [
    { is: 'finished', errors: [new Error('Network Error'), new Error('Network Error')] },
    { status: 'failed', failedItems: 2 },
  ],
  [
    { is: 'unfinished', left: 3 },
    { status: 'failed', failedItems: 3 },
  ],
  [{ is: 'withoutTasks' }, { status: 'failed', error: { kind: 'tasks_unavailable' }, failedItems: 0 }],
])('%j is told as %j', async (outcome, told) => {
  run.mockResolvedValue(outcome);
  expect(await triggerDeviceCalendarSync('test')).toEqual(told);
});

test('without a chosen calendar nothing runs', async () => {
  choose(null);
  expect((await triggerDeviceCalendarSync('test')).status).toBe('skipped');
  expect(run).not.toHaveBeenCalled();
});

test('a calendar that the service has taken over meanwhile is left to it', async () => {
  const google = { connected: true, enabled: true, calendarId: 'ada@example.org', calendarSummary: 'Ada' };
  const link = { taskId: 1, calendarId: 1, eventId: 5, syncId: null, kind: 'made', changedAt: '' } as const;
  useCalendarSyncStore.setState({ links: [link] });
  jest.mocked(googleCalendarSyncService.getStatus).mockResolvedValue({ ...google, enabled: false });
  expect((await triggerDeviceCalendarSync('test')).status).toBe('synced');
  run.mockClear();
  jest.mocked(googleCalendarSyncService.getStatus).mockResolvedValue(google);
  expect((await triggerDeviceCalendarSync('test')).status).toBe('failed');
  expect(run).not.toHaveBeenCalled();
  expect(takeEventsOut).toHaveBeenCalledTimes(1);
  // Else the tasks would go with their events, should the calendar come back to the phone.
  expect(useCalendarSyncStore.getState().links).toEqual([]);
  choose(2);
  expect((await triggerDeviceCalendarSync('test')).status).toBe('synced');
});

test('two that come together share a run; one towards another calendar ends it and gets its own', async () => {
  const towards: number[] = [];
  run.mockImplementation(async ({ calendarId, isOver }: CalendarSyncWorld) => {
    towards.push(calendarId);
    for (let step = 0; step < 20 && !isOver(); step++) await new Promise((next) => setTimeout(next, 5));
    return isOver() ? { is: 'unfinished', left: 1 } : { is: 'finished', errors: [] };
  });
  const together = [triggerDeviceCalendarSync('one'), triggerDeviceCalendarSync('two')];
  await new Promise((next) => setTimeout(next, 20));
  choose(2);
  const other = triggerDeviceCalendarSync('change_target');
  expect((await Promise.all(together)).map(({ status }) => status)).toEqual(['skipped', 'skipped']);
  expect((await other).status).toBe('synced');
  expect(towards).toEqual([1, 2]);
});

test('a permission that is taken back during a run is told as such', async () => {
  run.mockImplementation(async () => {
    jest.mocked(phoneCalendar.isAllowed).mockReturnValueOnce(false);
    throw new Error('Permission Denial: reading CalendarProvider');
  });
  expect((await triggerDeviceCalendarSync('test')).error).toEqual({ kind: 'permission' });
});

test('when the user leaves, their run ends and stores nothing for the next one', async () => {
  run.mockImplementation(async ({ isOver, memory }: CalendarSyncWorld) => {
    expect(isOver()).toBe(false);
    for (const clear of clearsAtSignOut) await clear();
    await memory.save({ newestId: 7 });
    return { is: 'finished', errors: [] };
  });
  expect((await triggerDeviceCalendarSync('test')).status).toBe('skipped');
  expect(useCalendarSyncStore.getState().newestId).toBe(0);
});

test('what the user has touched gets an event, however late it is due', async () => {
  useCalendarSyncStore.setState({ connectedAt: '2030-05-01T08:00:00.000Z' });
  await triggerDeviceCalendarSync('test');
  const { wants } = run.mock.calls[0]?.[0].now() ?? {};
  const late = { dueAt: '2099-01-01T08:00:00.000Z' };
  expect(wants?.(makeTask({ ...late, updatedAt: '2030-04-30T08:00:00.000Z' }))).toBe(false);
  expect(wants?.(makeTask({ ...late, updatedAt: '2030-05-02T08:00:00.000Z' }))).toBe(true);
});
