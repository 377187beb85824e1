/*
 * Checks how the mail switches settle between what the account answers and what the user does
 * meanwhile. Each test puts a user without any preferences into the store, renders the screen and
 * reads the switches by their titles.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { getProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { EmailNotificationsScreen } from './EmailNotificationsScreen';

jest.mock('@/services/userService');
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

const ann = { id: 1 } as AppUser;
const isOn = (title: string) => screen.getByLabelText(title).props.on;

// The store outlives a single test, so the user is put back before each one.
beforeEach(() => useAuthStore.setState({ user: ann }));

test('a mail that was switched off on another device is off here too', async () => {
  // The answer says nothing about product updates, so that switch is on, while the blog mail is
  // off by an explicit false.
  jest.mocked(getProfile).mockResolvedValue({ ...ann, blogDigestEmailEnabled: false });
  await renderInApp(<EmailNotificationsScreen />);
  expect(['Product updates', 'Blog highlights'].map(isOn)).toEqual([true, false]);
});

test('a switch that was turned before the account has answered stays turned', async () => {
  let answer = (_: AppUser) => {};
  // The promise stays open until the test calls answer, which is assigned as soon as the promise
  // is created.
  jest.mocked(getProfile).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await renderInApp(<EmailNotificationsScreen />);
  await act(async () => fireEvent(screen.getByLabelText('Product updates'), 'valueChange', false));
  // The late answer still says true for the switch just turned off. That one keeps the user's
  // choice, while the untouched blog switch takes over the false.
  await act(async () => answer({ ...ann, productUpdateEmailEnabled: true, blogDigestEmailEnabled: false }));
  expect(['Product updates', 'Blog highlights'].map(isOn)).toEqual([false, false]);
});
