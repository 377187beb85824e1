import { act, screen } from '@testing-library/react-native';
import { showAlert } from '@/components/ui/dialogs';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { config } from '@/platform/config';
import * as phone from '@/platform/pushNotifications';
import { appStorage } from '@/platform/storage';
import { getCurrentDeviceId } from '@/services/messages/deviceId';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { useNotifications } from './useNotifications';
import { useReminderHint } from './useReminderHint';

jest.mock('@/platform/pushNotifications', () => ({
  readNotificationAccess: jest.fn(),
  askForNotifications: jest.fn(),
  getProjectPushToken: jest.fn(),
  getNativePushToken: jest.fn(),
}));
jest.mock('@/services/userService');
jest.mock('@/components/ui/dialogs', () => ({
  ...jest.requireActual('@/components/ui/dialogs'),
  showAlert: jest.fn(),
}));
const { readNotificationAccess, askForNotifications, getProjectPushToken, getNativePushToken } =
  jest.mocked(phone);
const update = jest.mocked(updateUserProfile);

const USER = { id: 'ann', pushToken: null, nickname: 'Ann' } as AppUser;

let notifications: ReturnType<typeof useNotifications>;
function DevicesScreen() {
  notifications = useNotifications({ autoCheck: false });
  return null;
}

beforeEach(() => {
  jest.clearAllMocks();
  update.mockResolvedValue(USER);
  config.pushProjectId = 'project';
  readNotificationAccess.mockResolvedValue('granted');
  getProjectPushToken.mockResolvedValue('token');
  useAuthStore.setState({ user: USER });
});

async function register(): Promise<boolean> {
  await renderInApp(<DevicesScreen />);
  let isRegistered = false;
  await act(async () => {
    isRegistered = await notifications.registerForPushNotifications();
  });
  return isRegistered;
}

test('the service learns this phone’s token, and a profile that changed meanwhile stays', async () => {
  readNotificationAccess.mockResolvedValue('undetermined');
  askForNotifications.mockResolvedValue('granted');
  update.mockImplementation(async () => {
    useAuthStore.setState({ user: { ...USER, nickname: 'Anna' } });
    return { ...USER, pushToken: 'token', pushTokens: null };
  });
  expect(await register()).toBe(true);
  expect(update.mock.calls).toEqual([
    [
      {
        pushToken: 'token',
        pushTokenPlatform: 'android',
        pushTokenDeviceId: await getCurrentDeviceId(),
      },
    ],
  ]);
  expect(useAuthStore.getState().user).toMatchObject({ nickname: 'Anna', pushToken: 'token' });
  expect(notifications.notificationPermission).toBe('granted');
});

test('who refuses for good is led to the settings, and nothing is sent', async () => {
  readNotificationAccess.mockResolvedValue('denied');
  askForNotifications.mockResolvedValue('denied');
  expect(await register()).toBe(false);
  expect(jest.mocked(showAlert).mock.calls[0]?.[0]).toBe('Permission Required');
  expect(notifications.notificationPermission).toBe('denied');
  expect(update).not.toHaveBeenCalled();
});

test.each([
  ['no project', () => (config.pushProjectId = ''), 'Configuration Error', false],
  ['no network', () => getProjectPushToken.mockRejectedValue(new Error('Offline')), 'Offline', false],
  [
    'a build without keys',
    () => {
      getProjectPushToken.mockRejectedValue(new Error('Default FirebaseApp is not initialized'));
      getNativePushToken.mockResolvedValue('native');
    },
    'Development Mode',
    true,
  ],
  [
    'a refusal',
    () =>
      update.mockRejectedValue({ message: 'status 400', response: { data: { error: 'Too many devices' } } }),
    'Too many devices',
    false,
  ],
])('%s: the user is told why', async (_, arrange, told, isRegistered) => {
  arrange();
  expect(await register()).toBe(isRegistered);
  screen.getByText(told);
});

let hintAtReminders: () => void;
function Form() {
  hintAtReminders = useReminderHint();
  return null;
}

test('while no device gets reminders, the first form that sets one says where they come', async () => {
  await renderInApp(<Form />);
  const later = jest.spyOn(global, 'setTimeout');
  const note = jest.spyOn(appStorage, 'setItem');
  const isToldAfterSaving = async (pushToken: string | null) => {
    later.mockImplementationOnce((tell) => tell() as never);
    await act(async () => {
      useAuthStore.setState({ user: { ...USER, pushToken } });
      hintAtReminders();
    });
    return screen.queryByText(/under Settings → Devices/) !== null;
  };
  expect(await isToldAfterSaving('token')).toBe(false);
  expect([await isToldAfterSaving(null), await isToldAfterSaving(null)]).toEqual([true, true]);
  expect(note).toHaveBeenCalledTimes(1);
  later.mockRestore();
});
