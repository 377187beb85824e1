import type { HintFacts } from '@/domain/home/hints';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';

interface StatusPanelHintState extends HintFacts {
  /** The last hint that the user has closed. */
  dismissedHintKey: string | null;
  ensureBaseline(): void;
  /** Of two times the newer one counts. */
  noteMoodLogged(time: number): void;
  noteWaterLogged(time: number): void;
  noteWaterTotal(ml: number, day: string): void;
  dismissHint(key: string): void;
}

const later = (known: number | null, time: number) =>
  Number.isFinite(time) ? Math.max(known ?? 0, time) : known;

/** When somebody last told their mood and drank something, as far as this device knows. */
export const useStatusPanelHintStore = userStore<StatusPanelHintState>(
  (set) => ({
    baselineAt: null,
    lastMoodLogAt: null,
    lastWaterLogAt: null,
    waterDay: null,
    waterMl: 0,
    dismissedHintKey: null,
    ensureBaseline: () => set(({ baselineAt }) => ({ baselineAt: baselineAt ?? clock.now() })),
    noteMoodLogged: (time) => set(({ lastMoodLogAt }) => ({ lastMoodLogAt: later(lastMoodLogAt, time) })),
    noteWaterLogged: (time) => set(({ lastWaterLogAt }) => ({ lastWaterLogAt: later(lastWaterLogAt, time) })),
    noteWaterTotal: (waterMl, waterDay) => set({ waterMl, waterDay }),
    dismissHint: (dismissedHintKey) => set({ dismissedHintKey }),
  }),
  {
    name: 'status-panel-hint-storage',
    fields: ['baselineAt', 'lastMoodLogAt', 'lastWaterLogAt', 'waterDay', 'waterMl', 'dismissedHintKey'],
  },
);
