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

test('what was changed without the app is pulled at its next start, and only then', () => {
  const putBack = replaceClock({
    setTimeout: (task) => {
      task();
      return 0 as never;
    },
  });
  noteChangeWithoutApp();
  followOtherDevices()();
  followOtherDevices()();
  expect(syncIncremental).toHaveBeenCalledTimes(1);
  expect(syncIncremental).toHaveBeenCalledWith(undefined, undefined, { hasNews: true });
  putBack();
});

test('all kinds are pulled once the live connection is there, also while the start pulls its few', () => {
  jest.mocked(syncIncremental).mockClear();
  jest.spyOn(websocketService, 'onConnectionChange').mockImplementation((hear) => {
    hear(true);
    return () => {};
  });
  followOtherDevices()();
  expect(syncIncremental).toHaveBeenCalledWith();
});
