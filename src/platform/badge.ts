import { setBadgeCountAsync } from 'expo-notifications';

/** Sets the number on the app's icon. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}
