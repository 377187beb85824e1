import { renderHook } from '@testing-library/react-native';
import { clearAppBadge } from '@/services/messages/appBadge';
import { useAppBadge } from './useAppBadge';

jest.mock('@/services/messages/appBadge', () => ({ clearAppBadge: jest.fn() }));

test('a start with the stored user clears the badge once, and the next sign-in again', () => {
  jest.useFakeTimers();
  const { rerender } = renderHook(useAppBadge, { initialProps: false });
  rerender(true);
  jest.runAllTimers();
  expect(clearAppBadge).toHaveBeenCalledTimes(1);
  rerender(false);
  rerender(true);
  jest.runAllTimers();
  expect(clearAppBadge).toHaveBeenCalledTimes(2);
});
