import { createAudioPlayer } from 'expo-audio';

/** A short sound that can be played again and again beside all others. */
export interface Cue {
  /** Its sound has been fetched. */
  isReady(): boolean;
  play(): void;
  release(): void;
}

export function loadCue(url: string, volume: number): Cue {
  const player = createAudioPlayer(url, { downloadFirst: true, keepAudioSessionActive: true });
  player.volume = volume;
  return {
    isReady: () => player.isLoaded,
    play: () =>
      void player.seekTo(0).then(
        () => player.play(),
        () => undefined,
      ),
    release() {
      player.pause();
      player.remove();
      player.release();
    },
  };
}
