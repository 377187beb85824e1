import { createAudioPlayer } from 'expo-audio';

export interface SoundEvents {
  /** It can be heard. */
  onPlaying(): void;
  /** It has come to its end, or can't be played. */
  onEnd(failure?: string): void;
}

/** Plays a sound from its address; the returned function ends it. */
export function playSound(url: string, { onPlaying, onEnd }: SoundEvents): () => void {
  const player = createAudioPlayer(url);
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
