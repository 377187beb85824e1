import type { AppUser } from '@/domain/account/appUser';
import type { SubscriptionEvent } from '@/domain/subscriptions/subscription';
import { wipeLocalData } from '@/services/auth/wipeLocalData';
import * as api from '@/services/subscriptions/subscriptionApi';
import { useAuthStore } from '@/store/account/auth';
import { loadHistories, loadHistory, useBillHistories } from './billHistories';

const event = (id: number) => ({ id, kind: 'updated' }) as SubscriptionEvent;
const askForAll = jest.spyOn(api, 'getAllSubscriptionEvents');
const held = () => useBillHistories.getState().histories;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  await wipeLocalData();
  askForAll.mockResolvedValue({ 7: [event(1)], 8: [event(2)] });
});

test('news of one bill, or a lost network, leaves the other histories as they are', async () => {
  await loadHistories();
  jest.spyOn(api, 'getSubscriptionEvents').mockResolvedValue([event(1), event(3)]);
  await loadHistory(7);
  askForAll.mockRejectedValue(new Error('Network Error'));
  await loadHistories();
  expect(held()).toEqual({ 7: [event(1), event(3)], 8: [event(2)] });
});
