import { act, renderHook } from '@testing-library/react-native';
import * as api from '@/services/subscriptions/subscriptionApi';
import { useSubscriptionStats } from './useSubscriptionStats';

test('nothing is summed up on a new device before it knows the bills and what happened to them', async () => {
  let tellBills = (_bills: []) => {};
  let tellHistories = (_histories: object) => {};
  jest.spyOn(api.subscriptionApi, 'list').mockReturnValue(
    new Promise((resolve) => {
      tellBills = resolve;
    }),
  );
  jest.spyOn(api, 'getAllSubscriptionEvents').mockReturnValue(
    new Promise((resolve) => {
      tellHistories = resolve as typeof tellHistories;
    }),
  );
  const { result } = renderHook(() => useSubscriptionStats('USD'));
  await act(async () => {});
  expect(result.current).toMatchObject({ stats: null, isLoading: true });
  await act(async () => tellBills([]));
  expect(result.current).toMatchObject({ stats: null, isLoading: true });
  await act(async () => tellHistories({}));
  expect(result.current.stats).not.toBeNull();
});
