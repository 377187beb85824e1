import type { RemoteTrack } from 'livekit-client';
import { NativeModules } from 'react-native';

/** Whether this build can hold calls in rooms. */
export const hasVoiceRooms = (): boolean =>
  !!NativeModules.LivekitReactNativeModule && !!NativeModules.WebRTCModule;

let isPrepared = false;

/** Gives the room's client what it expects of a browser. */
export async function prepareRooms(): Promise<void> {
  if (isPrepared) return;
  (await import('@livekit/react-native')).registerGlobals();
  isPrepared = true;
}

/** From now on the phone treats the sound as that of a call, and plays it through its loudspeaker. */
export async function startVoiceSession(): Promise<void> {
  const { AudioSession, AndroidAudioTypePresets } = await import('@livekit/react-native');
  const android = {
    preferredOutputList: ['speaker' as const],
    audioTypeOptions: AndroidAudioTypePresets.communication,
  };
  await AudioSession.configureAudio({ android });
  await AudioSession.startAudioSession();
}

export async function stopVoiceSession(): Promise<void> {
  await (await import('@livekit/react-native')).AudioSession.stopAudioSession();
}

/** A phone plays whatever sound comes from a room. */
export const playTrack = (_track: RemoteTrack): void => undefined;
