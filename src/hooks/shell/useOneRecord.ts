import { useCallback } from 'react';
import { useStore } from 'zustand';
import type { SimpleRecord } from '@/domain/records/recordWrites';
import type { ServedRecords } from '@/sync/servedRecords';
import { useEachReturn } from './useEachReturn';
import { type ListLoad, useListLoad } from './useListLoad';

/**
 * One record for its screen: what the device holds at once, and the newest state whenever the user comes back. Without the
 * record, `failed` also means that it is gone.
 */
export function useOneRecord<R extends SimpleRecord>(
  kind: Pick<ServedRecords<R>, 'useStore' | 'useRecord' | 'loadOne'>,
  id: number,
): ListLoad & { record: R | undefined } {
  const record = kind.useRecord(id);
  const isReady = useStore(kind.useStore, (state) => state.isReady);
  const isHeld = record !== undefined;
  const load = useListLoad(
    useCallback(() => kind.loadOne(id), [kind, id]),
    isHeld,
  );
  const { fetch } = load;
  useEachReturn(
    useCallback(() => {
      // Also when it disappears: the answer tells whether it is gone.
      if (id !== 0 && (isReady || isHeld)) void fetch();
    }, [id, fetch, isReady, isHeld]),
  );
  // Nobody can be asked for one without an id, or for one that the service has refused.
  const isNone = id <= 0 && isReady && !isHeld;
  return { record, ...load, state: isNone ? 'failed' : load.state };
}
