import { type Href, router } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useStepBack, withReturnTo } from '@/components/ui/navigation';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';
import { useFocusScreen } from '@/hooks/focus/useFocusScreen';
import { useFocusActions, useFocusStore } from '@/store/focus/focus';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';
import { FocusScreenView } from './FocusScreenView';

/** The focus tab: one thing to do, and a clock. */
export function FocusScreen() {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { showError } = useToast();
  const { refreshContext, startTimer } = useFocusActions();
  const isRestoring = useFocusStore((state) => state.isRestoring);
  const screen = useFocusScreen();
  const { timerState, currentMode, target, steps, dialogs, completion, switchMode } = screen;
  const [refreshing, setRefreshing] = useState(false);
  const [isEnding, setIsEnding] = useState(false);
  /** The length from which the picker sets out, in seconds. */
  const [pickedFrom, setPickedFrom] = useState<number | null>(null);
  const taskId = steps.fullTaskDetail?.id ?? target.task?.id;
  const taskTitle = target.title ?? t('focus.task_placeholder');
  useStepBack(screen.fullscreen.onExitFullscreen ?? null);

  const refresh = async () => {
    setRefreshing(true);
    await refreshContext();
    setRefreshing(false);
  };
  const reset = () => {
    setIsEnding(false);
    screen.reset().catch(() => showError(t('errors.operation_failed'), t('common.check_network')));
  };
  const openTask = () => {
    if (taskId === undefined) return;
    const params = withReturnTo({ id: String(taskId) }, '/(app)/(focus)/focus');
    router.push({ pathname: '/task/[id]', params } as Href);
  };

  return (
    <FocusScreenView
      currentTitle={target.title}
      taskCardProps={{
        ...screen.speech,
        task: target.task,
        focusTitle: target.title ?? '',
        fullTaskDetail: steps.fullTaskDetail,
        currentSubtask: steps.currentSubtask,
        allSubtasks: steps.allSubtasks,
        isRestoring,
        onPress: openTask,
        onSubtaskComplete: steps.handleSubtaskComplete,
        onSubtaskUncomplete: steps.handleSubtaskUncomplete,
        onTaskComplete: () => {
          if (taskId !== undefined)
            updateTaskStatusLocalFirst(taskId, 'COMPLETED', steps.fullTaskDetail ?? undefined);
        },
      }}
      timerControlsProps={{
        timerState,
        currentMode,
        focusPrimaryColor: WHATS_NEXT_BUTTON[currentTheme].solidBg,
        pauseColor: '#C96A50',
        onToggle: screen.toggle,
        onComplete: screen.endEarly,
        onStuck: () => void dialogs.openStuckSupport(),
        onReset: reset,
      }}
      timerGestures={{
        onTap: timerState === 'idle' ? () => setPickedFrom(useFocusStore.getState().timeLeft) : screen.toggle,
        onHoldWhileActive: () => setIsEnding(true),
        onPickDuration: (timeLeft) => {
          useFocusStore.setState({ timeLeft });
          void startTimer();
        },
        onPickMode: switchMode,
      }}
      durationProps={{
        visible: pickedFrom !== null,
        currentDuration: pickedFrom || screen.timerConfigs[currentMode].duration,
        currentMode,
        timerConfigs: screen.timerConfigs,
        onModeChange: switchMode,
        onSelect: (timeLeft) => {
          useFocusStore.setState({ timeLeft });
          setPickedFrom(null);
        },
        onCancel: () => setPickedFrom(null),
      }}
      dialogsProps={{
        isScreenFocused: screen.isScreenFocused,
        taskTitle,
        dialogState: { ...dialogs, ...completion },
        handlers: {
          onPepTalkConfirm: screen.begin,
          onPepTalkCancel: dialogs.closePepTalk,
          onStuckClose: dialogs.closeStuckSupport,
          onChatAboutStuck: dialogs.handleChatAboutStuck,
          onCompletionClose: completion.handleCompletionClose,
          onCompletionSubmit: completion.handleCompletionSubmit,
          onBreakEndReady: () => {
            dialogs.closeBreakEnd();
            switchMode('focus');
          },
          onBreakEndRestMore: dialogs.closeBreakEnd,
        },
      }}
      endDialogProps={{
        visible: isEnding,
        onClose: () => setIsEnding(false),
        title: taskTitle,
        message: t('focus.zen_end_message'),
        icon: 'check-circle',
        dismissOnBackdrop: true,
        primaryButton: {
          text: t('focus.i_completed'),
          onPress: () => {
            setIsEnding(false);
            screen.endEarly();
          },
        },
        secondaryButton: { text: t('focus.reset'), onPress: reset },
      }}
      refreshing={refreshing}
      onRefresh={refresh}
      {...screen.fullscreen}
    />
  );
}
