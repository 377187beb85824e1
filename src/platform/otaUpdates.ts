import * as Updates from 'expo-updates';

/** Updates of the app's own code between releases. */
export const otaUpdates = {
  isEnabled: (): boolean => Updates.isEnabled && !__DEV__,
  updateId: (): string | null => Updates.updateId,
  isAvailable: async (): Promise<boolean> => (await Updates.checkForUpdateAsync()).isAvailable,
  /** Downloads the newest update; true when it is new to this device. */
  download: async (): Promise<boolean> => (await Updates.fetchUpdateAsync()).isNew,
  restart: (): Promise<void> => Updates.reloadAsync(),
};
