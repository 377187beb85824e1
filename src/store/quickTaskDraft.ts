import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { persistStorageOf } from '@/platform/persistStorage';

interface QuickTaskDraft {
  text: string;
  setText(text: string): void;
}

/** What stands in the field for a quick new task: it is there again after a change of screens or of the day. */
export const useQuickTaskDraft = create<QuickTaskDraft>()(
  persist((set) => ({ text: '', setText: (text) => set({ text }) }), {
    name: 'quick-task-draft',
    storage: persistStorageOf<Pick<QuickTaskDraft, 'text'>>(),
    partialize: ({ text }) => ({ text }),
  }),
);
