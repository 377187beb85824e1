import { secureStore } from '@/platform/secureStore';
import { signedInUserId } from '@/store/account/auth';

const KEY = 'quillbeam_device_token';

/** The token of the signed-in user's desktop: the secure store outlasts a sign-out, so the record names its owner. */
export function readStoredToken(): string | null {
  try {
    const { userId, token } = JSON.parse(secureStore.getItem(KEY) ?? '{}');
    return userId === signedInUserId() && typeof token === 'string' ? token : null;
  } catch {
    return null;
  }
}

/** A phone that refuses it asks the service again at the next start. */
export function storeToken(token: string): void {
  try {
    secureStore.setItem(KEY, JSON.stringify({ userId: signedInUserId(), token }));
  } catch (error) {
    console.warn('[Quillbeam] The token was not stored:', error);
  }
}
