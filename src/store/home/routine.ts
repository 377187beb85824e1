import type { RoutineTemplate } from '@/domain/home/routine';
import { userStore } from '@/store/userStore';

interface RoutineState {
  /** Null until they were first loaded. */
  templates: RoutineTemplate[] | null;
}

/** The user's routine as the service told it last. */
export const useRoutineStore = userStore<RoutineState>(() => ({ templates: null }), {
  name: 'routine-store',
  fields: ['templates'],
});

/** The one that counts. */
export const useRoutineTemplate = (): RoutineTemplate | null =>
  useRoutineStore(({ templates }) => templates?.find(({ isDefault }) => isDefault) ?? templates?.[0] ?? null);
