import Constants from 'expo-constants';

/** The version of the framework that the app was built with. */
export function getFrameworkVersion(): string {
  return Constants.expoConfig?.sdkVersion ?? '?';
}
