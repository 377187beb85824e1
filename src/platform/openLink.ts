import { Linking } from 'react-native';

/** Opens a web page or another app's link; false when nothing on the device can. */
export async function openLink(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
