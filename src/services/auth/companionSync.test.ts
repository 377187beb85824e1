import type { AppUser } from '@/domain/account/appUser';
import { getProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { syncCompanionFields } from './companionSync';

jest.mock('@/services/userService', () => ({ getProfile: jest.fn() }));

test.each([
  ['joins its user', 'u1', 'Mo'],
  ['is not shown to whoever has signed in meanwhile', 'u2', undefined],
])('a companion that arrives late %s', async (_name, userThen, companionName) => {
  let answer = (_profile: AppUser) => {};
  jest.mocked(getProfile).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  useAuthStore.setState({ user: { id: 'u1' } as AppUser });
  const synced = syncCompanionFields('u1');
  useAuthStore.setState({ user: { id: userThen } as AppUser });
  answer({ id: 'u1', companionName: 'Mo' } as AppUser);
  await synced;
  expect(useAuthStore.getState().user?.companionName).toBe(companionName);
});
