import type { CheckinConfig, SupervisionConfig } from '@/domain/home/ritual';
import { userStore } from '@/store/userStore';

interface RitualsState {
  /** Null until it was first loaded, as is the next. */
  checkinConfig: CheckinConfig | null;
  supervisionConfig: SupervisionConfig | null;
  /** How many rituals the user may have; null for any number, or while that isn't known. */
  mostRituals: number | null;
}

/** The rituals that everybody has; what the user wrote stands in `sync/home/rituals`. */
export const useRitualsStore = userStore<RitualsState>(
  () => ({ checkinConfig: null, supervisionConfig: null, mostRituals: null }),
  { name: 'rituals-store', fields: ['checkinConfig', 'supervisionConfig', 'mostRituals'] },
);
