import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; false when the device refuses. */
export async function copyText(text: string): Promise<boolean> {
  return setStringAsync(text).catch(() => false);
}
