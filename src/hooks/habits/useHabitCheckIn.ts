import { startTransition, useRef, useState } from 'react';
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
  /** The same before it is drawn. */
  const asked = useRef<CheckIn | null>(null);
  const ask = (about: CheckIn | null) => {
    asked.current = about;
    setLatest(about);
  };
  const close = () => ask(null);
  /** Another check-in may have taken its place meanwhile. */
  const change = (result: CheckIn['result'], to: Partial<CheckIn> | null) => {
    const last = asked.current;
    if (last?.result === result) ask(to && { ...last, ...to });
  };

  const checkIn = (habit: Habit) => {
    // A habit that is done leaves its place to the next one, which then gets the second tap of two quick ones.
    if (asked.current && asked.current.habit.id !== habit.id) return;
    const result = logHabit(habit.id);
    notify('success');
    // The habit itself changes first.
    startTransition(() => ask({ habit, result, isKept: false, isSavingNote: false }));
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
