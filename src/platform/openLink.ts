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

/** For addresses that come from elsewhere: they may open a web page, but not choose the app that starts. */
export const openWebPage = async (url: string): Promise<boolean> =>
  /^https?:\/\//i.test(url) && openLink(url);
