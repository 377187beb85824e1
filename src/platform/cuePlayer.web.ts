import type { Cue } from './cuePlayer';

export function loadCue(url: string, volume: number): Cue {
  const player = new Audio(url);
  player.preload = 'auto';
  player.volume = volume;
  return {
    isReady: () => player.readyState === HTMLMediaElement.HAVE_ENOUGH_DATA,
    play() {
      player.currentTime = 0;
      player.play().catch(() => undefined);
    },
    release() {
      player.pause();
      player.removeAttribute('src');
    },
  };
}
