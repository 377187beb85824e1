import { router } from 'expo-router';
import { useState } from 'react';
import { useStepBack, withReturnTo } from '@/components/ui/navigation';
import { useFocusScreen } from '@/hooks/focus/useFocusScreen';
import { useFocusActions } from '@/store/focus/focus';
import { FocusScreenView } from './FocusScreenView';
import { useFocusControls } from './useFocusControls';
import { useWayBackToChat } from './wayBackToChat';

/** The focus tab: one thing to do, and a clock. */
export function FocusScreen() {
  const { refreshContext } = useFocusActions();
  const screen = useFocusScreen();
  const { target, steps } = screen;
  const { taskCardProps, timerGestures, ...controls } = useFocusControls(screen);
  const [refreshing, setRefreshing] = useState(false);
  const wayBack = useWayBackToChat();
  useStepBack(screen.fullscreen.onExitFullscreen ?? wayBack);

  const refresh = async () => {
    setRefreshing(true);
    await refreshContext();
    setRefreshing(false);
  };
  const openTask = () => {
    const taskId = steps.fullTaskDetail?.id ?? target.task?.id;
    if (taskId === undefined) return;
    const params = withReturnTo({ id: String(taskId) }, '/(app)/(focus)/focus');
    router.push({ pathname: '/task/[id]', params });
  };

  return (
    <FocusScreenView
      {...controls}
      currentTitle={target.title}
      taskCardProps={{ ...taskCardProps, onPress: openTask }}
      timerGestures={{ ...timerGestures, onPickMode: screen.switchMode }}
      refreshing={refreshing}
      onRefresh={refresh}
      {...screen.fullscreen}
    />
  );
}
