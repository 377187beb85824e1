import type { RemoteTrack } from 'livekit-client';

/** Whether this browser can hold calls in rooms, which takes a microphone. */
export const hasVoiceRooms = (): boolean =>
  typeof RTCPeerConnection !== 'undefined' && !!navigator.mediaDevices?.getUserMedia;

export const prepareRooms = async (): Promise<void> => undefined;
export const startVoiceSession = async (): Promise<void> => undefined;
export const stopVoiceSession = async (): Promise<void> => undefined;

/** It ends with its room. */
export function playTrack(track: RemoteTrack): void {
  if (track.kind === 'audio') track.attach();
}
