import { emitTaskCreated, emitTaskStatusChanged } from '@/domain/tasks/taskEvents';
import { makeTask } from '@/domain/tasks/taskFixture';
import { googleCalendarSyncService } from '@/services/calendar/googleCalendarSyncService';
import { followGoogleCalendar } from './followGoogleCalendar';

jest.mock('@/services/calendar/googleCalendarSyncService', () => ({
  googleCalendarSyncService: {
    getStatus: jest.fn(),
    sync: jest.fn(async () => ({ success: true, errors: [] })),
  },
}));

const { getStatus, sync } = jest.mocked(googleCalendarSyncService);

test('a burst of the user’s changes leads to one run, at the soonest a minute after the last', async () => {
  jest.useFakeTimers();
  const status = { connected: true, enabled: false, calendarId: null, calendarSummary: null };
  getStatus.mockResolvedValue(status);
  const end = followGoogleCalendar() as () => void;
  await jest.advanceTimersByTimeAsync(2000);
  expect(getStatus).toHaveBeenCalledTimes(1);
  expect(sync).not.toHaveBeenCalled();

  getStatus.mockResolvedValue({ ...status, enabled: true });
  for (let change = 0; change < 5; change++) {
    emitTaskStatusChanged(1, 'COMPLETED');
    await jest.advanceTimersByTimeAsync(1500);
  }
  emitTaskCreated(makeTask(), 'sync');
  await jest.advanceTimersByTimeAsync(7000);
  expect(sync).toHaveBeenCalledTimes(1);
  emitTaskStatusChanged(1, 'PENDING');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(sync).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(40_000);
  expect(sync).toHaveBeenCalledTimes(2);

  end();
  emitTaskStatusChanged(1, 'COMPLETED');
  await jest.advanceTimersByTimeAsync(90_000);
  expect(sync).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
