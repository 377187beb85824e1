import { act, renderHook } from '@testing-library/react-native';
import { otaUpdates } from '@/platform/otaUpdates';
import { useOtaUpdates } from './useOtaUpdates';

let mockReturnToApp: () => void;
jest.mock('@/platform/appState', () => ({
  isAppActive: () => true,
  onAppActive: (listener: () => void) => {
    mockReturnToApp = listener;
    return () => {};
  },
}));
jest.mock('@/platform/otaUpdates', () => ({
  otaUpdates: { isEnabled: jest.fn(), isAvailable: jest.fn(), download: jest.fn(), restart: jest.fn() },
}));
const updates = jest.mocked(otaUpdates);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.clearAllMocks();
  updates.isEnabled.mockReturnValue(true);
  updates.isAvailable.mockResolvedValue(true);
});

test('only code that is new to the device is announced, and checks keep their distance', async () => {
  const { result } = renderHook(useOtaUpdates);
  await pass(300_000);
  mockReturnToApp();
  await pass(10_000);
  expect(updates.isAvailable).toHaveBeenCalledTimes(1);
  expect(result.current.showUpdateDialog).toBe(false);

  updates.download.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(true);
  await pass(290_000);
  expect(result.current.showUpdateDialog).toBe(false);
  await pass(600_000);
  expect(updates.isAvailable).toHaveBeenCalledTimes(3);
  expect(result.current.showUpdateDialog).toBe(true);
});

test('a build without such updates asks for none', async () => {
  updates.isEnabled.mockReturnValue(false);
  renderHook(useOtaUpdates);
  await pass(3_600_000);
  expect(updates.isAvailable).not.toHaveBeenCalled();
});

test('a restart that fails leaves the notice to the user', async () => {
  updates.restart.mockRejectedValue(new Error('no'));
  const { result } = renderHook(useOtaUpdates);
  await act(async () => {
    const restarts = [result.current.safeReloadAsync(), result.current.safeReloadAsync()];
    await jest.advanceTimersByTimeAsync(300);
    await Promise.all(restarts);
  });
  expect(updates.restart).toHaveBeenCalledTimes(1);
  expect(result.current.showUpdateDialog).toBe(true);
});
