import { flushPersisted } from '@/platform/persistStorage';
import { useOnboardingStore } from '@/store/onboarding';
import { useSettingsStore } from '@/store/settings';
import { requestQueue } from '@/sync/requestQueue';

/** What belongs to a user on the device, in the order in which it goes. */
const ORDER = [
  'settings',
  'focusHistory',
  'caches',
  'chat',
  'conversations',
  'onboarding',
  'habits',
  'tasks',
  'subtasks',
  'goals',
  'projects',
  'plans',
  'subscriptions',
  'directMessages',
  'routine',
  'rituals',
  'dailyReports',
  'weeklyReports',
  'fridge',
  'profileShortcuts',
  'sync',
  'requestQueue',
] as const;

export type WipeStep = (typeof ORDER)[number];
type Clear = () => unknown;

/** How each step clears its stores and caches. A new one that holds a user's data belongs into this list. */
const STORED: Partial<Record<WipeStep, Clear>> = {
  settings: () => useSettingsStore.getState().clearAll(),
  onboarding: () => useOnboardingStore.getState().reset(),
  requestQueue: () => requestQueue.clearAll(),
};

const registered = new Map<WipeStep, Set<Clear>>();

/** Adds what only a running module holds, such as a timer or an answer in memory, to a step. */
export function onSignOutWipe(step: WipeStep, clear: Clear): () => void {
  const ofStep = registered.get(step) ?? new Set();
  registered.set(step, ofStep.add(clear));
  return () => {
    ofStep.delete(clear);
  };
}

/** Clears the device of its last user's data. A step that fails does not keep the others from running. */
export async function wipeLocalData(): Promise<void> {
  for (const step of ORDER) {
    const clears = [STORED[step], ...(registered.get(step) ?? [])];
    await Promise.all(clears.map((clear) => attempt(step, clear)));
  }
  await attempt('persisted stores', flushPersisted);
}

async function attempt(what: string, clear: Clear | undefined): Promise<void> {
  try {
    await clear?.();
  } catch (error) {
    console.error(`[Auth] Not cleared: ${what}:`, error);
  }
}
