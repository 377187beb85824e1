/*
 * Checks the settings screen for guests, users and translators, and then the time zone reminder
 * through a failed and a repeated attempt. The auth and settings stores are real, while the
 * profile service is mocked, so the tests set the stores first and read the result from the screen
 * and the stores.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { config } from '@/platform/config';
import { hasTimezoneBeenManuallyUpdated } from '@/services/auth/autoSetupNewUser';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { pushSettingsWith, useSettingsStore } from '@/store/shell/settings';
import { SettingsScreen } from './SettingsScreen';

// Focus has to be true, or the time zone reminder would stay shut.
jest.mock('expo-router', () => ({ router: {}, useIsFocused: () => true }));
jest.mock('@/hooks/messages/useNotifications', () => ({ useNotifications: () => ({}) }));
jest.mock('@/services/userService');
jest.mock('@/services/auth/refreshUser');

/**
 * A null email means that nobody is signed in.
 */
const signIn = (email: string | null) =>
  useAuthStore.setState({ user: email ? ({ id: 1, email } as AppUser) : null, isInitializing: false });

config.translatorAllowedEmails.push('translator@x.co');
pushSettingsWith(async () => 'synced');

test.each([
  ['nobody', null, [false, false, false]],
  ['a user', 'ann@x.co', [true, true, false]],
  ['a translator', 'Translator@x.co', [true, true, true]],
])('the settings of %s have only rows that lead somewhere for them', async (_, email, expected) => {
  signIn(email);
  await renderInApp(<SettingsScreen />);
  // Proves that the screen is drawn, so that a row missing below is truly left out.
  screen.getByText('Launch Page');
  const rows = ['AI Memory', 'Devices', 'Conversation Translator'];
  expect(rows.map((row) => !!screen.queryByText(row))).toEqual(expected);
  expect(!!screen.queryByText('Log Out')).toBe(!!email);
});

test('another time zone that could not be taken over is not said to be, and can be tried again', async () => {
  // Set before the render, so that timers started by the screen run on the fake clock that is
  // moved on by a second below.
  jest.useFakeTimers();
  signIn('ann@x.co');
  useSettingsStore.getState().applyServerUpdate({ timezone: 'Asia/Tokyo' });
  // Fails the first call only; the second gets the automatic mock's plain result and succeeds.
  jest.mocked(updateUserProfile).mockRejectedValueOnce(new Error('Not now'));
  await renderInApp(<SettingsScreen />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Looks the button up anew each time, as its text changes while the update runs.
  const update = () => screen.getByRole('button', { name: 'Update Time Zone' });
  await act(async () => fireEvent.press(update()));
  screen.getByText('Update Failed');
  expect(useSettingsStore.getState().settings.timezone).toBe('Asia/Tokyo');
  await act(async () => fireEvent.press(update()));
  screen.getByText('Time Zone Updated');
  expect(useSettingsStore.getState().settings.timezone).toBe('Europe/Berlin');
  expect(await hasTimezoneBeenManuallyUpdated()).toBe(true);
});
