import { useEffect, useEffectEvent } from 'react';
import type { FocusMode, TimerConfigs } from '@/domain/focus/focusRecords';
import {
  type AmbientTrack,
  buildFocusLockScreenMetadata,
  focusAmbientAudio,
} from '@/services/focus/ambientAudio';
import { useFocusStore } from '@/store/focus/focus';
import { useFocusScreensStore } from '@/store/focus/focusScreens';
import type { FocusTimerState } from '@/store/focus/focusState';
import type { FocusBackgroundAudioSettings } from '@/store/shell/settings';

interface AmbientPlayback {
  /** Of several focus screens only one plays. */
  isActing: boolean;
  settings: FocusBackgroundAudioSettings;
  timerState: FocusTimerState;
  currentMode: FocusMode;
  currentTitle?: string;
  plannedDurationSec?: number | null;
  /** How the tracks are called. */
  labelMap: Record<AmbientTrack, string>;
  timerConfigs: TimerConfigs;
  /** The name of a session without a title, and of a track without a label. */
  titleFallback: string;
  audioTitle: string;
}

/** Lets the chosen sound go along with the timer. */
export function useFocusAmbientPlayback(playback: AmbientPlayback): void {
  const { isActing, settings, timerState, currentMode, currentTitle, timerConfigs } = playback;
  const { enabled, track, volume, muted } = settings;
  const title = currentTitle || playback.titleFallback;
  const albumTitle = playback.labelMap[track] || playback.audioTitle;
  const plannedDurationSec = playback.plannedDurationSec || timerConfigs[currentMode].duration;

  const follow = useEffectEvent(() => {
    const { timeLeft } = useFocusStore.getState();
    const metadata = buildFocusLockScreenMetadata({
      title,
      mode: currentMode,
      timeLeft,
      plannedDurationSec,
      albumTitle,
    });
    if (enabled && timerState === 'running') {
      focusAmbientAudio
        .play({ track, volume: muted ? 0 : volume, metadata })
        .catch((error) => console.log('[Focus] Ambient audio playback failed:', error));
    } else if (enabled && timerState === 'paused') {
      focusAmbientAudio.pause(metadata);
    } else {
      focusAmbientAudio.stop();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever of them changes, the player has to follow
  useEffect(() => {
    if (isActing) follow();
  }, [
    isActing,
    timerState,
    enabled,
    track,
    volume,
    muted,
    currentMode,
    title,
    albumTitle,
    plannedDurationSec,
  ]);
  useEffect(() => stopWithSession, []);
}

/** The sound goes on when its screen is left. Once no other focus screen is open, it ends with the session here. */
function stopWithSession(): void {
  const forget = useFocusStore.subscribe(({ timerState }) => {
    if (timerState === 'running') return;
    forget();
    if (useFocusScreensStore.getState().screens.length === 0) focusAmbientAudio.stop();
  });
}
