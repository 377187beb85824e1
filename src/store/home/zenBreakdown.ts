import { userStore } from '@/store/userStore';

interface BrokenDownTask {
  id: number;
  title: string;
}

interface ZenBreakdownState {
  /** The task that was broken down last. */
  lastTask: BrokenDownTask | null;
  setLastTask(task: BrokenDownTask): void;
  /** With an id, only when it is still that one. */
  clearLastTask(id?: number): void;
}

export const useZenBreakdownStore = userStore<ZenBreakdownState>(
  (set, get) => ({
    lastTask: null,
    setLastTask: ({ id, title }) => set({ lastTask: { id, title } }),
    clearLastTask(id) {
      if (id === undefined || get().lastTask?.id === id) set({ lastTask: null });
    },
  }),
  { name: 'zen-breakdown', fields: ['lastTask'] },
);
