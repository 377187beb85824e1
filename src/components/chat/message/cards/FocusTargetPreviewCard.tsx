import { useEffect, useState } from 'react';
import { DurationPickerModal } from '@/components/focus/DurationPickerModal';
import { openFocusFromChat } from '@/components/focus/wayBackToChat';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { getLocalizedTimerConfigs, TIMER_CONFIGS } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import { useFocusActions, useFocusStore } from '@/store/focus/focus';
import { FocusPreviewCard } from './FocusPreviewCard';
import { FocusTargetChoices } from './FocusTargetChoices';

/** Asks what to focus on; with the answer it starts the session, and becomes its clock. */
export function FocusTargetPreviewCard() {
  const { t } = useLocalization();
  const { setCurrentTask, setCurrentMode, startTimer, finishTimer } = useFocusActions();
  const [started, setStarted] = useState<{ mode: 'focus' | 'countup'; minutes?: number } | null>(null);
  /** Undefined while the picker is closed, null for a session without a task. */
  const [picking, setPicking] = useState<Task | null>();
  const activeId = useFocusStore((state) => (started ? (state.activeSession?.id ?? null) : null));
  const [lastId, setLastId] = useState<number | null>(null);
  useEffect(() => {
    if (activeId !== null) setLastId(activeId);
  }, [activeId]);

  const start = (task: Task | null, seconds: number) => {
    const { activeSession: held, timerState } = useFocusStore.getState();
    if (held && (timerState === 'running' || timerState === 'paused')) {
      // It goes on with its own task, and the card is its clock.
      void startTimer();
      const { mode, plannedDurationSec } = held;
      setStarted({
        mode: mode === 'countup' ? mode : 'focus',
        minutes: plannedDurationSec ? Math.round(plannedDurationSec / 60) : undefined,
      });
      return;
    }
    // One that has run out is kept with its own task, too.
    if (held) void finishTimer();
    const mode = seconds > 0 ? 'focus' : 'countup';
    setCurrentTask(task);
    setCurrentMode(mode);
    if (seconds > 0) useFocusStore.setState({ timeLeft: seconds });
    void startTimer();
    setStarted({ mode, minutes: seconds > 0 ? Math.round(seconds / 60) : undefined });
  };

  const sessionId = activeId ?? lastId;
  if (started && sessionId !== null) {
    return (
      <FocusPreviewCard
        sessionId={sessionId}
        mode={started.mode}
        durationMinutes={started.minutes}
        onPress={openFocusFromChat}
      />
    );
  }
  const { focus, countup } = getLocalizedTimerConfigs(t);
  return (
    <>
      <FocusTargetChoices onPick={setPicking} onCountUp={() => start(null, 0)} />
      <DurationPickerModal
        visible={picking !== undefined}
        currentDuration={TIMER_CONFIGS.focus.duration}
        currentMode="focus"
        timerConfigs={{ focus, countup }}
        onCancel={() => setPicking(undefined)}
        onSelect={(seconds) => {
          setPicking(undefined);
          start(picking ?? null, seconds);
        }}
      />
    </>
  );
}
