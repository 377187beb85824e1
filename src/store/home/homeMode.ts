import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface HomeModeState {
  /** The calm home screen alone, or the full app behind its tab bar. */
  mode: 'zen' | 'pro';
  /** ISO time; null before anything was recorded. */
  lastActiveAt: string | null;
  setMode(mode: HomeModeState['mode']): void;
  touchActivity(): void;
  /** Whoever has been away for three days starts calmly again. */
  maybeResetToZen(): void;
}

const AWAY_MS = 72 * 60 * 60 * 1000;

export const useHomeModeStore = userStore<HomeModeState>(
  (set, get) => ({
    mode: 'zen',
    lastActiveAt: null,
    setMode: (mode) => set({ mode }),
    touchActivity: () => set({ lastActiveAt: new Date(clock.now()).toISOString() }),
    maybeResetToZen: () => {
      const { mode, lastActiveAt } = get();
      if (mode === 'pro' && lastActiveAt && clock.now() - Date.parse(lastActiveAt) >= AWAY_MS) {
        set({ mode: 'zen' });
      }
    },
  }),
  { name: 'home-mode-store', fields: ['mode', 'lastActiveAt'] },
);
