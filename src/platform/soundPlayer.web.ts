import { Asset } from 'expo-asset';
import type { Sound, SoundEvents } from './soundPlayer';

/** Plays a sound; the returned function ends it. */
export function playSound(source: Sound, { onPlaying, onEnd }: SoundEvents): () => void {
  const sound = new Audio(typeof source === 'number' ? Asset.fromModule(source).uri : source);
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

/** A page has no say in that. */
export const soundThroughSilence = async (): Promise<void> => undefined;
