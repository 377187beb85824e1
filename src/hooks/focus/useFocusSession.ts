import { useIsFocused } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { AMBIENT_TRACKS } from '@/domain/focus/ambientTracks';
import { getLocalizedTimerConfigs } from '@/domain/focus/focusRecords';
import type { AmbientTrack } from '@/services/focus/ambientAudio';
import { useFocusBackgroundAudioSettings } from '@/store/shell/settings';
import { useFocusAmbientPlayback } from './useFocusAmbientPlayback';
import { type FocusFlowOptions, useFocusFlow } from './useFocusFlow';
import { useFocusStartConflictAlert } from './useFocusStartConflictAlert';
import type { FocusTargetInView } from './useFocusTarget';
import { useIsActingFocusScreen } from './useIsActingFocusScreen';
import { useSpokenSubtasks } from './useSpokenSubtasks';

/** What every screen with the focus timer does: it leads through a session, reads the steps aloud and plays the sound. */
export function useFocusSession(
  target: FocusTargetInView,
  options: Pick<FocusFlowOptions, 'reported' | 'hasPepTalk' | 'chatPathname'> = {},
) {
  const { t } = useLocalization();
  const isScreenFocused = useIsFocused();
  const isActing = useIsActingFocusScreen(isScreenFocused);
  const timerConfigs = getLocalizedTimerConfigs(t);
  const flow = useFocusFlow({ ...options, target, timerConfigs, isScreenFocused, isActing });
  const { timerState, currentMode, activeSession, steps } = flow;
  const speech = useSpokenSubtasks({
    isRunning: timerState === 'running',
    isActing,
    allSubtasks: steps.allSubtasks,
  });
  useFocusStartConflictAlert(isScreenFocused);
  useFocusAmbientPlayback({
    isActing,
    settings: useFocusBackgroundAudioSettings(),
    timerState,
    currentMode,
    currentTitle: target.title,
    plannedDurationSec: activeSession?.plannedDurationSec,
    labelMap: Object.fromEntries(AMBIENT_TRACKS.map(({ key, label }) => [key, t(label)])) as Labels,
    timerConfigs,
    titleFallback: t('focus.title'),
    audioTitle: t('focus.audio.title'),
  });
  return { ...flow, isScreenFocused, timerConfigs, target, speech };
}

type Labels = Record<AmbientTrack, string>;
