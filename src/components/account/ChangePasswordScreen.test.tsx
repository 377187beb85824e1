import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/components/ui/testing';
import { changePassword } from '@/services/auth/authClient';
import { ChangePasswordScreen } from './ChangePasswordScreen';

jest.mock('@/services/auth/authClient', () => ({
  changePassword: jest.fn(async () => ({ data: {} })),
  getSession: jest.fn(async () => ({ data: null })),
}));
jest.mock('expo-router', () => ({
  useNavigation: () => ({ isFocused: () => false, setOptions: () => {} }),
  useFocusEffect: () => {},
  router: {},
  Stack: { Screen: () => null },
}));

test.each([
  [7, 0],
  [128, 1],
  [129, 0],
])('a new password is sent only when the service can take it: %i signs', async (length, sent) => {
  jest.mocked(changePassword).mockClear();
  await renderInApp(<ChangePasswordScreen />);
  fireEvent.changeText(screen.getByLabelText('Current Password'), 'old password');
  fireEvent.changeText(screen.getByLabelText('New Password'), 'x'.repeat(length));
  await act(async () => fireEvent(screen.getByLabelText('New Password'), 'submitEditing'));
  expect(changePassword).toHaveBeenCalledTimes(sent);
  expect(!!screen.queryByText('At most 128 characters')).toBe(length > 128);
});
