import { Asset } from 'expo-asset';
import type { LoopPlayer } from './loopPlayer';

/** Plays a file of the app round and round. A browser may want a touch of its page first. */
export function openLoop(source: number): LoopPlayer {
  const addressOf = (sound: number) => Asset.fromModule(sound).uri;
  const player = new Audio(addressOf(source));
  player.loop = true;
  let stopWaiting = () => {};

  const play = () => {
    stopWaiting();
    player.play().catch((refusal: Error) => {
      if (refusal.name !== 'NotAllowedError') return;
      console.log('[Sound] Waits for a touch of the page');
      const touched = new AbortController();
      stopWaiting = () => touched.abort();
      for (const touch of ['pointerup', 'keydown']) {
        document.addEventListener(touch, play, { signal: touched.signal });
      }
    });
  };

  return {
    play,
    pause() {
      stopWaiting();
      player.pause();
    },
    rewind: () => {
      player.currentTime = 0;
    },
    setVolume(volume) {
      player.volume = volume;
      // Some phones leave the volume to their keys.
      player.muted = volume === 0;
    },
    replace(next) {
      const wasPlaying = !player.paused;
      player.src = addressOf(next);
      if (wasPlaying) play();
    },
    showOnLockScreen({ title, artist, albumTitle: album, artworkUrl }) {
      if (!navigator.mediaSession) return;
      const artwork = artworkUrl ? [{ src: artworkUrl }] : [];
      navigator.mediaSession.metadata = new MediaMetadata({ title, artist, album, artwork });
    },
    leaveLockScreen() {
      if (navigator.mediaSession) navigator.mediaSession.metadata = null;
    },
    release() {
      stopWaiting();
      player.pause();
      player.removeAttribute('src');
    },
  };
}
