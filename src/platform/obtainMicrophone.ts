import { askForMicrophone, readMicrophoneAccess } from './microphoneAccess';

/** Whether the microphone may be used; unless `mayAsk` is false, the user is asked when that isn't known. Never fails. */
export async function obtainMicrophone(mayAsk = true): Promise<boolean> {
  const access = await readMicrophoneAccess().catch(() => null);
  return access === 'granted' || (mayAsk && (await askForMicrophone().catch(() => false)));
}
