import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import type { AppUser } from '@/domain/account/appUser';
import { getProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { EmailNotificationsScreen } from './EmailNotificationsScreen';

jest.mock('@/services/userService');
jest.mock('expo-router', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

test('a mail that was switched off on another device is off here too', async () => {
  const ann = { id: 1 } as AppUser;
  useAuthStore.setState({ user: ann });
  jest.mocked(getProfile).mockResolvedValue({ ...ann, blogDigestEmailEnabled: false });
  await renderInApp(<EmailNotificationsScreen />);
  const isOn = (title: string) => screen.getByLabelText(title).props.on;
  expect(['Product updates', 'Blog highlights'].map(isOn)).toEqual([true, false]);
});
