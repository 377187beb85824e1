import type { SoundEvents } from './soundPlayer';

/** Plays a sound from its address; the returned function ends it. */
export function playSound(url: string, { onPlaying, onEnd }: SoundEvents): () => void {
  const sound = new Audio(url);
  sound.onplaying = () => onPlaying();
  sound.onended = () => onEnd();
  sound.onerror = () => onEnd(sound.error?.message);
  // Also refused while the user hasn't touched the page yet.
  sound.play().catch((error: unknown) => onEnd(String(error)));
  return () => {
    sound.onplaying = null;
    sound.onended = null;
    sound.onerror = null;
    sound.pause();
    sound.removeAttribute('src');
  };
}
