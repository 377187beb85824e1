import { act, renderHook } from '@testing-library/react-native';
import * as api from '@/services/subscriptions/subscriptionApi';
import { useSubscriptionStats } from './useSubscriptionStats';

test('nothing is summed up on a new device before it knows the bills', async () => {
  jest.spyOn(api, 'getAllSubscriptionEvents').mockResolvedValue({});
  let tell = (_bills: []) => {};
  jest.spyOn(api.subscriptionApi, 'list').mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  const { result } = renderHook(() => useSubscriptionStats('USD'));
  await act(async () => {});
  expect(result.current).toMatchObject({ stats: null, isLoading: true });
  await act(async () => tell([]));
  expect(result.current.stats).not.toBeNull();
});
