import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { type LoopPlayer, openLoop } from '@/platform/loopPlayer';
import { focusAmbientAudio } from '@/services/focus/ambientAudio';

const VOLUME = 0.6;
const FADE_STEPS = 10;
const FADE_STEP_MS = 100;

/** The story's music, for as long as its screen is open and in view. */
export function useStoryMusic() {
  const isInFront = useIsFocused();
  const player = useRef<LoopPlayer | null>(null);
  const fading = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  const [isPlaying, setIsPlaying] = useState(true);

  const follow = useEffectEvent((isActive: boolean) => {
    if (isActive && isInFront && isPlaying) player.current?.play();
    else player.current?.pause();
  });
  useEffect(() => {
    const music = openLoop(require('../../../../../assets/audio/auld-lang-syne.mp3'));
    player.current = music;
    music.setVolume(VOLUME);
    const stopWatching = onAppStateChange((isActive) => follow(isActive));
    return () => {
      stopWatching();
      clock.clearTimeout(fading.current);
      player.current = null;
      music.release();
    };
  }, []);
  useEffect(() => {
    // Beside the sound of a focus session it waits until it is asked for.
    if (isInFront && focusAmbientAudio.isPlaying()) setIsPlaying(false);
    else follow(isAppActive());
  }, [isInFront]);

  const toggle = () => {
    if (isPlaying) player.current?.pause();
    else player.current?.play();
    setIsPlaying(!isPlaying);
  };

  /** Fades to silence within a second, once however often it is asked. */
  const fadeOut = (onSilent: () => void) => {
    if (fading.current !== null) return;
    const fade = (step: number) => {
      player.current?.setVolume(VOLUME * Math.max(0, 1 - step / FADE_STEPS));
      if (step < FADE_STEPS) {
        fading.current = clock.setTimeout(() => fade(step + 1), FADE_STEP_MS);
        return;
      }
      // Whoever stays after all, because another screen came in between, finds it as if they had paused it.
      fading.current = null;
      setIsPlaying(false);
      player.current?.pause();
      player.current?.setVolume(VOLUME);
      onSilent();
    };
    fading.current = clock.setTimeout(() => fade(1), FADE_STEP_MS);
  };

  return { isPlaying, toggle, fadeOut };
}
