import { userStore } from '@/store/userStore';

/** What a completion note is about. */
export interface CompletionPromptTarget {
  /** The title that the user sees. */
  subject: string;
  taskId?: number;
  habitId?: number;
}

interface CompletionPromptState {
  target: CompletionPromptTarget | null;
  /** Offers a note; an earlier offer goes. */
  show(target: CompletionPromptTarget): void;
  dismiss(): void;
  /** The task is open again, as after two taps in a row. */
  withdraw(taskId: number): void;
}

/** The offer to jot down a note after something was finished. */
export const useCompletionPromptStore = userStore<CompletionPromptState>((set) => ({
  target: null,
  show: (target) => set({ target }),
  dismiss: () => set({ target: null }),
  withdraw: (taskId) => set(({ target }) => (target?.taskId === taskId ? { target: null } : {})),
}));
