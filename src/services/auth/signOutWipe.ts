/** What belongs to a user on the device, in the order in which it goes. */
export const WIPE_ORDER = [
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

/** What is kept for the user's return goes only when somebody else signs in. */
export type WipeStep = (typeof WIPE_ORDER)[number] | 'keptForReturn';
export type Clear = () => unknown;

const registered = new Map<WipeStep, Set<Clear>>();

/**
 * Adds to a step what only a running module holds, such as a timer or an answer in memory. Stores and caches are
 * listed in `wipeLocalData`, which clears them whether they run or not.
 */
export function onSignOutWipe(step: WipeStep, clear: Clear): () => void {
  const ofStep = registered.get(step) ?? new Set();
  registered.set(step, ofStep.add(clear));
  return () => {
    ofStep.delete(clear);
  };
}

export const registeredClears = (step: WipeStep): Clear[] => [...(registered.get(step) ?? [])];
