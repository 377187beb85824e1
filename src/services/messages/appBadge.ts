import { setBadgeCount } from '@/platform/badge';
import { resetBadgeCount } from '@/services/userService';

/** Sets the number on the app's icon to 0, here and at the service; never rejects. */
export async function clearAppBadge(): Promise<void> {
  try {
    await Promise.all([setBadgeCount(0), resetBadgeCount()]);
  } catch (error) {
    console.warn('[Notifications] Badge not cleared:', error);
  }
}
