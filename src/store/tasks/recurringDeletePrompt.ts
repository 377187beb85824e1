import { create } from 'zustand';
import type { RecurringDeleteScope, Task } from '@/domain/tasks/task';
import { onUserLeft } from '@/store/account/auth';

type Answer = (scope: RecurringDeleteScope | null) => void;

interface RecurringDeletePromptState {
  /** The task that is asked about; null while no prompt is open. */
  task: Task | null;
  resolve: Answer | null;
  /** Closes the prompt and answers it; null cancels. */
  settle: Answer;
}

/** The one prompt that asks which occurrences of a repeating task are to be deleted. */
export const useRecurringDeletePromptStore = create<RecurringDeletePromptState>()((set, get) => ({
  task: null,
  resolve: null,
  settle(scope) {
    const { resolve } = get();
    set({ task: null, resolve: null });
    resolve?.(scope);
  },
}));

/** Resolves with the user's choice, or null when they cancel or another task is asked about instead. */
export function askRecurringDeleteScope(task: Task): Promise<RecurringDeleteScope | null> {
  useRecurringDeletePromptStore.getState().settle(null);
  return new Promise((resolve) => useRecurringDeletePromptStore.setState({ task, resolve }));
}

// It names the task.
onUserLeft(() => useRecurringDeletePromptStore.getState().settle(null));
