import { useCallback, useState } from 'react';
import { useEachReturn } from './useEachReturn';
import { useListLoad } from './useListLoad';

/**
 * What was put away, for a `RecordListScreen`: asked for whenever the user comes back, as something may have been restored
 * on another screen or device. Both functions must stay the same.
 */
export function useArchive<T>(ask: () => Promise<T[]>, onFailure: (error: unknown) => void) {
  const [items, setItems] = useState<T[] | null>(null);
  const load = useCallback(async () => {
    try {
      setItems(await ask());
    } catch (error) {
      onFailure(error);
      throw error;
    }
  }, [ask, onFailure]);
  const listLoad = useListLoad(load, items !== null);
  useEachReturn(listLoad.fetch);
  return { items: items ?? [], setItems, load: listLoad };
}
