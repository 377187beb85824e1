import { useStore } from 'zustand';
import type { SimpleRecord } from '@/domain/records/recordWrites';
import type { ServedRecords } from '@/sync/servedRecords';
import { type ListLoad, useListLoad } from './useListLoad';

/** All records of a kind for a screen that lists them; the screen calls `fetch` whenever it comes to the front. */
export function useRecordList<R extends SimpleRecord>(
  kind: Pick<ServedRecords<R>, 'useStore' | 'load'>,
): ListLoad & { records: R[] } {
  const records = useStore(kind.useStore, (state) => state.records);
  const isKnown = useStore(kind.useStore, (state) => state.isReady && state.isKnown);
  return { records, ...useListLoad(kind.load, isKnown || records.length > 0) };
}
