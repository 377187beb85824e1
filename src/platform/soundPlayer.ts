import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface SoundEvents {
  /** It can be heard. */
  onPlaying(): void;
  /** It has come to its end, or can't be played. */
  onEnd(failure?: string): void;
}

/** A sound's address, or a file of the app. */
export type Sound = string | number;

/** Plays a sound; the returned function ends it. */
export function playSound(sound: Sound, { onPlaying, onEnd }: SoundEvents): () => void {
  const player = createAudioPlayer(sound);
  const subscription = player.addListener('playbackStatusUpdate', ({ playing, didJustFinish, error }) => {
    if (didJustFinish || error) onEnd(error ? String(error) : undefined);
    else if (playing) onPlaying();
  });
  player.play();
  return () => {
    subscription.remove();
    player.pause();
    // The phone would keep the player until somebody tidies up.
    player.remove();
    player.release();
  };
}

/** From now on the app is heard though the phone is silent or in a pocket, and others' music makes way for it. */
export const soundThroughSilence = (): Promise<void> =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: 'doNotMix',
  });
