import { keyValueStore } from '@/platform/storage';

const KEY = 'changed_without_app';

/** The user has changed something while the app itself wasn't running, as by a tap on a widget. */
export const noteChangeWithoutApp = (): void => keyValueStore.set(KEY, true);

/** Whether that has happened since the last time this was asked. */
export function takeChangeWithoutApp(): boolean {
  const hasChange = keyValueStore.contains(KEY);
  if (hasChange) keyValueStore.delete(KEY);
  return hasChange;
}
