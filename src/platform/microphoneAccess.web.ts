import type { MicrophoneAccess } from './microphoneAccess';

export async function readMicrophoneAccess(): Promise<MicrophoneAccess> {
  // Browsers have none for pages that came without encryption.
  if (!navigator.mediaDevices) return 'denied';
  const { state } = await navigator.permissions.query({ name: 'microphone' });
  return state === 'prompt' ? 'undetermined' : state;
}

/** A browser asks when somebody listens. */
export async function askForMicrophone(): Promise<boolean> {
  const sound = await navigator.mediaDevices.getUserMedia({ audio: true });
  for (const track of sound.getTracks()) track.stop();
  return true;
}
