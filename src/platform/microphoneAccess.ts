import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio';

/** "denied": the system doesn't ask any more; only its settings can allow it. */
export type MicrophoneAccess = 'granted' | 'undetermined' | 'denied';

export async function readMicrophoneAccess(): Promise<MicrophoneAccess> {
  const { granted, canAskAgain } = await getRecordingPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'undetermined' : 'denied';
}

/** Asks the user; whether they allowed it. */
export const askForMicrophone = async (): Promise<boolean> =>
  (await requestRecordingPermissionsAsync()).granted;
