import * as SplashScreen from 'expo-splash-screen';

/** The picture that stands until the first screen is there. */
export const splash = {
  keep: (): void => {
    SplashScreen.preventAutoHideAsync().catch(() => undefined);
  },
  hide: (): void => {
    SplashScreen.hideAsync().catch(() => undefined);
  },
};
