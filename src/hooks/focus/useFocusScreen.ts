import { useLocalSearchParams } from 'expo-router';
import { useFocusActions } from '@/store/focus/focus';
import { useFocusRouteTaskSync } from './useFocusRouteTaskSync';
import { useFocusSession } from './useFocusSession';
import { useFocusTarget } from './useFocusTarget';
import { useFullscreen } from './useFullscreen';

/** All that the focus tab knows and does by itself; the screen adds what the touches mean. */
export function useFocusScreen() {
  const session = useFocusSession(useFocusTarget(), { hasPepTalk: true });
  const { timerState, activeSession, dialogs, isScreenFocused } = session;
  const fullscreen = useFullscreen({
    isActive: timerState === 'running' || timerState === 'paused',
    isPepTalkShown: dialogs.showPepTalkDialog,
    isScreenFocused,
  });
  const { selectTask, setCurrentTask } = useFocusActions();
  useFocusRouteTaskSync(useLocalSearchParams(), (task) => {
    // A session that runs moves along, if the service can be told.
    if (activeSession) selectTask(task).catch(() => undefined);
    else setCurrentTask(task);
  });
  return { ...session, fullscreen };
}
