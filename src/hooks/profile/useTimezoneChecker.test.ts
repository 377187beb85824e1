import { act, renderHook } from '@testing-library/react-native';
import type { AppUser } from '@/domain/account/appUser';
import { markTimezoneAsUpdated } from '@/services/auth/autoSetupNewUser';
import { useAuthStore } from '@/store/account/auth';
import { useSettingsStore } from '@/store/shell/settings';
import { useTimezoneChecker } from './useTimezoneChecker';

const set = (timezone: string) => act(() => useSettingsStore.getState().applyServerUpdate({ timezone }));

async function openSettings() {
  const { result } = renderHook(useTimezoneChecker);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return result;
}

test('another time zone is told of until the setting is right, and never again after one was taken over here', async () => {
  jest.useFakeTimers();
  useAuthStore.setState({ user: { id: 'ann' } as AppUser, isInitializing: false });
  set('Asia/Tokyo');
  const reminder = await openSettings();
  expect(reminder.current).toEqual({
    shouldShow: true,
    deviceTimezone: 'Europe/Berlin',
    userTimezone: 'Asia/Tokyo',
  });
  set('Europe/Berlin');
  expect(reminder.current.shouldShow).toBe(false);

  await markTimezoneAsUpdated();
  set('America/Denver');
  expect((await openSettings()).current.shouldShow).toBe(false);
});
