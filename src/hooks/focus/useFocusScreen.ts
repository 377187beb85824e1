import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { AMBIENT_TRACKS } from '@/domain/focus/ambientTracks';
import { getLocalizedTimerConfigs } from '@/domain/focus/focusRecords';
import type { AmbientTrack } from '@/services/focus/ambientAudio';
import { useFocusActions } from '@/store/focus/focus';
import { useFocusBackgroundAudioSettings } from '@/store/shell/settings';
import { useFocusAmbientPlayback } from './useFocusAmbientPlayback';
import { useFocusFlow } from './useFocusFlow';
import { useFocusRouteTaskSync } from './useFocusRouteTaskSync';
import { useFocusStartConflictAlert } from './useFocusStartConflictAlert';
import { useFocusTarget } from './useFocusTarget';
import { useFullscreen } from './useFullscreen';
import { useIsActingFocusScreen } from './useIsActingFocusScreen';
import { useSpokenSubtasks } from './useSpokenSubtasks';

/** All that the focus tab knows and does by itself; the screen adds what the touches mean. */
export function useFocusScreen() {
  const { t } = useLocalization();
  const isScreenFocused = useIsFocused();
  const isActing = useIsActingFocusScreen(isScreenFocused);
  const timerConfigs = getLocalizedTimerConfigs(t);
  const target = useFocusTarget();
  const flow = useFocusFlow({ target, timerConfigs, isScreenFocused, isActing });
  const { timerState, currentMode, activeSession, steps, dialogs } = flow;
  const isRunning = timerState === 'running';
  const speech = useSpokenSubtasks({ isRunning, isActing, allSubtasks: steps.allSubtasks });
  const fullscreen = useFullscreen({
    isActive: isRunning || timerState === 'paused',
    isPepTalkShown: dialogs.showPepTalkDialog,
    isScreenFocused,
  });
  useFocusStartConflictAlert(isScreenFocused);
  const { selectTask, setCurrentTask } = useFocusActions();
  useFocusRouteTaskSync(useLocalSearchParams(), (task) => {
    // A session that runs moves along, if the service can be told.
    if (activeSession) selectTask(task).catch(() => undefined);
    else setCurrentTask(task);
  });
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
  return { ...flow, isScreenFocused, timerConfigs, target, speech, fullscreen };
}

type Labels = Record<AmbientTrack, string>;
