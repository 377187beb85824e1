import { act, renderHook, waitFor } from '@testing-library/react-native';
import { clearKeptRecords } from '@/services/auth/wipeLocalData';
import { followNotifications } from '@/services/messages/followNotifications';
import { openNotification } from '@/services/messages/openNotification';
import { useNotificationTaps } from './useNotificationTaps';

jest.mock('@/services/messages/followNotifications', () => ({
  followNotifications: jest.fn(() => () => {}),
}));
jest.mock('@/services/messages/openNotification', () => ({ openNotification: jest.fn() }));

const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

test.each([
  ['opens once its user has signed in', async () => {}, 1],
  ['opens for nobody else who signs in', clearKeptRecords, 0],
])('what was tapped while nobody was signed in %s', async (_, takeOver, opened) => {
  jest.clearAllMocks();
  const { rerender } = renderHook(useNotificationTaps, { initialProps: false });
  await waitFor(() => expect(followNotifications).toHaveBeenCalled());
  act(() => jest.mocked(followNotifications).mock.lastCall?.[0]({ taskId: '7' }));
  await act(async () => takeOver());
  rerender(true);
  await act(settle);
  expect(openNotification).toHaveBeenCalledTimes(opened);
});
