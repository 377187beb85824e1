import type { AppUser } from '@/domain/account/appUser';
import { useAuthStore } from '@/store/account/auth';
import { readStoredToken, storeToken } from './storedToken';

test('a desktop’s token is only ever shown to its owner', () => {
  const signIn = (id: string) => useAuthStore.getState().setUser({ id } as AppUser);
  signIn('ann');
  storeToken('qb_ann');
  signIn('bob');
  expect(readStoredToken()).toBeNull();
  signIn('ann');
  expect(readStoredToken()).toBe('qb_ann');
});
