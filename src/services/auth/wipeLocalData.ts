import { flushPersisted, whenAllReadBack } from '@/platform/persistStorage';
import { useCommentsStore } from '@/store/comments';
import { useCompletionPromptStore } from '@/store/completionPrompt';
import { useOnboardingStore } from '@/store/onboarding';
import { useQuickTaskDraft } from '@/store/quickTaskDraft';
import { useSubtaskStore } from '@/store/subtasks';
import { useSyncStore } from '@/store/sync';
import { useTaskListStore } from '@/store/taskList';
import { clearAllCache } from '@/sync/clearAllCache';
import { Cache } from '@/sync/localCache';
import { requestQueue } from '@/sync/requestQueue';
import { TIMEZONE_SET } from './autoSetupNewUser';
import { clearSettingsOnLogout } from './settingsBootstrap';
import { type Clear, registeredClears, WIPE_ORDER, type WipeStep } from './signOutWipe';

export { clearKeptRecords, takeOverDevice } from './deviceOwner';

/** The stores and caches of each step. A new one that holds a user's data belongs in this list. */
const STORED: Partial<Record<WipeStep, Clear[]>> = {
  settings: [clearSettingsOnLogout],
  caches: [() => Cache.clearAll(), () => clearAllCache({ keep: [TIMEZONE_SET] })],
  onboarding: [() => useOnboardingStore.getState().reset()],
  tasks: [
    () => useTaskListStore.getState().clearAll(),
    () => useCommentsStore.getState().clearAll(),
    () => useCompletionPromptStore.getState().dismiss(),
    () => useQuickTaskDraft.getState().setText(''),
  ],
  subtasks: [() => useSubtaskStore.getState().clearAll()],
  sync: [() => useSyncStore.getState().reset()],
  requestQueue: [() => requestQueue.clearAll()],
};

/** Clears the device of its last user's data. A store that fails does not keep the others from it. */
export async function wipeLocalData(): Promise<void> {
  // A store that nothing has used yet reads its record only now, and would hold it after it was cleared.
  do await clearSteps();
  while (await whenAllReadBack());
  await attempt('persisted stores', flushPersisted);
}

async function clearSteps(): Promise<void> {
  for (const step of WIPE_ORDER) {
    const clears = [...(STORED[step] ?? []), ...registeredClears(step)];
    await Promise.all(clears.map((clear) => attempt(step, clear)));
  }
}

async function attempt(what: string, clear: Clear): Promise<void> {
  try {
    await clear();
  } catch (error) {
    console.error(`[Auth] Not cleared: ${what}:`, error);
  }
}
