import { act, renderHook } from '@testing-library/react-native';
import type { PushDevice } from '@/domain/account/appUser';
import { refreshUser } from '@/services/auth/refreshUser';
import * as service from '@/services/userService';
import { usePushDevices } from './usePushDevices';

const mockToast = { showSuccess: jest.fn(), showError: jest.fn() };
jest.mock('@/components/ui/toast', () => ({ useToast: () => mockToast }));
jest.mock('@/components/shell/LocalizationProvider', () => ({
  useLocalization: () => ({ t: (key: string) => key }),
}));
jest.mock('@/hooks/messages/useNotifications', () => ({ useNotifications: () => ({}) }));
jest.mock('@/services/auth/refreshUser');
jest.mock('@/services/userService');
const { getPushTokens, deletePushToken, toggleDeviceNotification } = jest.mocked(service);

const phone: PushDevice = { token: 'one', deviceId: 'p1', platform: 'android', disabled: false };
const browser: PushDevice = { token: 'two', platform: 'web', disabled: true };
const before = [phone, browser];
const afterFirst = [{ ...phone, disabled: true }, browser];
const afterBoth = [
  { ...phone, disabled: true },
  { ...browser, disabled: false },
];

async function openDevices() {
  getPushTokens.mockResolvedValueOnce(before);
  const { result } = renderHook(usePushDevices);
  await act(async () => {});
  return result;
}

beforeEach(() => jest.clearAllMocks());

test('two switches in a row stand as the service said last, whichever answer comes first', async () => {
  const devices = await openDevices();
  let answerFirst = (_: PushDevice[]) => {};
  getPushTokens.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  getPushTokens.mockResolvedValueOnce(afterBoth);
  await act(async () => void devices.current.handleToggleDevice(phone));
  await act(async () => void devices.current.handleToggleDevice(browser));
  await act(async () => answerFirst(afterFirst));
  expect(devices.current.others).toEqual(afterBoth);
  expect(deletePushToken.mock.calls).toEqual([[{ deviceId: 'p1' }]]);
  expect(toggleDeviceNotification.mock.calls).toEqual([[{ pushToken: 'two' }]]);
  // The settings tell whether any device is on.
  expect(refreshUser).toHaveBeenCalledTimes(2);
});

test('a refused switch says so and stays', async () => {
  const devices = await openDevices();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  deletePushToken.mockRejectedValueOnce(new Error('Not now'));
  await act(() => devices.current.handleToggleDevice(phone));
  expect(mockToast.showError).toHaveBeenCalledWith('smart_reminders.toggle_failed', 'Not now');
  expect(mockToast.showSuccess).not.toHaveBeenCalled();
  expect(devices.current).toMatchObject({ others: before, busyToken: null });
});
