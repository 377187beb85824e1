import { startTransition, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { Habit, HabitLogResult } from '@/domain/habits/habit';
import { notify } from '@/platform/haptics';
import { failureText } from '@/services/failureText';
import { logHabit, noteCheckIn } from '@/sync/habits';

interface CheckIn {
  habit: Habit;
  result: Promise<HabitLogResult>;
  /** The service, or without a network the queue, has it. */
  isKept: boolean;
  isSavingNote: boolean;
}

interface Options {
  onRecorded?: (result: HabitLogResult) => void;
  onNoted?: (entryId: number, note: string) => void;
}

/** Checks a habit in with one tap, and then holds what is asked about it. */
export function useHabitCheckIn({ onRecorded, onNoted }: Options = {}) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [latest, setLatest] = useState<CheckIn | null>(null);
  const close = () => setLatest(null);
  /** Another check-in may have taken its place meanwhile. */
  const change = (result: CheckIn['result'], to: Partial<CheckIn> | null) =>
    setLatest((last) => (last?.result === result ? to && { ...last, ...to } : last));

  const checkIn = (habit: Habit) => {
    const result = logHabit(habit.id);
    notify('success');
    // The habit itself changes first.
    startTransition(() => setLatest({ habit, result, isKept: false, isSavingNote: false }));
    result.then(
      (answer) => {
        change(result, { isKept: true });
        onRecorded?.(answer);
      },
      (error) => showError(failureText(error) || t('habits.checkin_failed')),
    );
  };
  const saveNote = (note: string) => {
    if (!latest) return;
    const { result, isKept } = latest;
    // A slow network holds nobody up: the note follows its check-in.
    change(result, isKept ? { isSavingNote: true } : null);
    noteCheckIn(result, note)
      .then(() => result)
      .then(
        ({ entryId }) => {
          if (entryId) onNoted?.(entryId, note);
          change(result, null);
        },
        (error) => {
          // The words stay where they were written.
          change(result, { isSavingNote: false });
          showError(failureText(error) || t('errors.save_note_failed'));
        },
      );
  };
  return { checkIn, close, saveNote, habit: latest?.habit, isSavingNote: latest?.isSavingNote ?? false };
}
