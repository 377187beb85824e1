import { replaceClock } from '@/platform/clock';
import { noteChangeWithoutApp } from './changesWithoutApp';
import { followOtherDevices } from './followOtherDevices';
import { syncIncremental } from './syncEngine';

jest.mock('./syncEngine', () => ({
  syncIfNeeded: jest.fn(),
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
