import { userStore } from '@/store/userStore';

interface QuickTaskDraft {
  text: string;
  setText(text: string): void;
}

/** What stands in the field for a quick new task: it is there again after a change of screens or of the day. */
export const useQuickTaskDraft = userStore<QuickTaskDraft>(
  (set) => ({ text: '', setText: (text) => set({ text }) }),
  { name: 'quick-task-draft', fields: ['text'] },
);
