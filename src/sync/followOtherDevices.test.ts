import { replaceClock } from '@/platform/clock';
import { websocketService } from '@/services/socket/websocketService';
import { noteChangeWithoutApp } from './changesWithoutApp';
import { followOtherDevices } from './followOtherDevices';
import { syncIncremental } from './syncEngine';

jest.mock('./syncEngine', () => ({
  // As long as the start's own pull runs.
  syncIfNeeded: jest.fn(async () => null),
  syncIncremental: jest.fn(async () => ({ success: true })),
}));

const WITHOUT_WAITING = {
  setTimeout: (task: () => void) => {
    task();
    return 0 as never;
  },
};

test('what was changed without the app is pulled at its next start, and only then', () => {
  const putBack = replaceClock(WITHOUT_WAITING);
  noteChangeWithoutApp();
  followOtherDevices()();
  followOtherDevices()();
  expect(syncIncremental).toHaveBeenCalledTimes(1);
  expect(syncIncremental).toHaveBeenCalledWith(undefined, undefined, { hasNews: true });
  putBack();
});

test('with the live connection comes what other devices changed before it, also right after another pull', () => {
  const putBack = replaceClock(WITHOUT_WAITING);
  jest.mocked(syncIncremental).mockClear();
  jest.spyOn(websocketService, 'onConnectionChange').mockImplementation((hear) => {
    hear(true);
    return () => {};
  });
  followOtherDevices()();
  expect(syncIncremental).toHaveBeenCalledWith(undefined, undefined, { hasNews: true });
  putBack();
});
