import type { FocusMode, TimerConfigs } from '@/domain/focus/focusRecords';
import type { AppSettings } from '@/domain/settings/appSettings';
import type { FocusTimerState } from '@/store/focusState';
import type { FocusBackgroundAudioSettings } from '@/store/settings';

export type AmbientTrack = AppSettings['focusBackgroundAudioTrack'];

interface AmbientPlayback {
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
export function useFocusAmbientPlayback(_: AmbientPlayback): void {}
