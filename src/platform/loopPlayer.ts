import { createAudioPlayer } from 'expo-audio';

/** How a sound that goes on in the background shows on the lock screen. */
export interface LockScreenItem {
  title: string;
  artist: string;
  albumTitle: string;
  artworkUrl?: string;
  /** In seconds, for what has an end. */
  duration?: number;
  elapsedTime?: number;
}

export interface LoopPlayer {
  /** Goes on where it was paused. */
  play(): void;
  pause(): void;
  rewind(): void;
  setVolume(volume: number): void;
  replace(sound: number): void;
  showOnLockScreen(item: LockScreenItem): void;
  leaveLockScreen(): void;
  /** Gives the sound back; the player is of no use afterwards. */
  release(): void;
}

/** Plays a file of the app round and round; it starts once it is loaded. */
export function openLoop(sound: number): LoopPlayer {
  const player = createAudioPlayer(sound, { keepAudioSessionActive: true });
  player.loop = true;
  let isShown = false;
  return {
    play: () => player.play(),
    pause: () => player.pause(),
    rewind: () => void player.seekTo(0),
    setVolume: (volume) => {
      player.volume = volume;
    },
    replace: (next) => player.replace(next),
    showOnLockScreen(item) {
      if (isShown) return player.updateLockScreenMetadata(item);
      isShown = true;
      // The place in the loop tells nobody anything.
      const options = { showSeekBackward: false, showSeekForward: false, isLiveStream: true };
      player.setActiveForLockScreen(true, item, options);
    },
    leaveLockScreen() {
      if (isShown) player.clearLockScreenControls();
      isShown = false;
    },
    release() {
      player.loop = false;
      // The phone would keep the player until somebody tidies up.
      player.remove();
      player.release();
    },
  };
}
