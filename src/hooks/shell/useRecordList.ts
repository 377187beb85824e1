import { useStore } from 'zustand';
import type { SimpleRecord } from '@/domain/records/recordWrites';
import type { ServedRecords } from '@/sync/servedRecords';
import { useEachReturn } from './useEachReturn';
import { type ListLoad, useListLoad } from './useListLoad';

type Listed<R extends SimpleRecord> = Pick<ServedRecords<R>, 'useStore' | 'load'>;

/** All records of a kind for a `RecordListScreen`, brought up to date whenever the user comes back. */
export function useRecordList<R extends SimpleRecord>(kind: Listed<R>): ListLoad & { records: R[] } {
  const list = useHeldRecords(kind);
  useEachReturn(list.fetch);
  return list;
}

/** The same for who decides when to `fetch`. */
export function useHeldRecords<R extends SimpleRecord>(kind: Listed<R>): ListLoad & { records: R[] } {
  const records = useStore(kind.useStore, (state) => state.records);
  const isKnown = useStore(kind.useStore, (state) => state.isReady && state.isKnown);
  return { records, ...useListLoad(kind.load, isKnown || records.length > 0) };
}
