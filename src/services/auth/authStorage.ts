import type { AppUser, UserId } from '@/domain/account/appUser';
import { secureStore } from '@/platform/secureStore';

const CURRENT = 'current_user_id';
const userKey = (id: UserId) => `auth_user_${id}`;
const tokenKey = (id: UserId) => `auth_token_${id}`;

/**
 * The record of the device's last user, with which the app opens before the session has been read. The id
 * outlasts an expired session: it says whose data the device holds.
 */
export const authStorage = {
  setCurrentUserId: async (id: UserId) => secureStore.setItem(CURRENT, String(id)),
  getCurrentUserId: async () => secureStore.getItem(CURRENT) || null,
  clearCurrentUserId: async () => secureStore.deleteItem(CURRENT),

  async saveUser(user: AppUser) {
    secureStore.setItem(userKey(user.id), JSON.stringify(user));
    secureStore.setItem(CURRENT, String(user.id));
  },
  async getUser(id: UserId): Promise<AppUser | null> {
    const text = secureStore.getItem(userKey(id));
    return text ? (JSON.parse(text) as AppUser) : null;
  },
  removeUser: async (id: UserId) => secureStore.deleteItem(userKey(id)),

  saveToken: async (token: string, id: UserId) => secureStore.setItem(tokenKey(id), token),
  getToken: async (id: UserId) => secureStore.getItem(tokenKey(id)),
  removeToken: async (id: UserId) => secureStore.deleteItem(tokenKey(id)),

  /** Forgets that user, or the last one. */
  async clearAuth(id?: UserId): Promise<void> {
    const owner = id ?? (await authStorage.getCurrentUserId());
    if (owner === null) return;
    await Promise.all([
      authStorage.removeToken(owner),
      authStorage.removeUser(owner),
      authStorage.clearCurrentUserId(),
    ]);
  },
};
