import type { StoredRecord } from '../../../../core/simpleRecords';

export const AREA = 'household';

/** How to put the stock back as it was: what is new goes, and what changed gets these fields again. */
export interface StockUndo {
  fridge?: StockStep[];
  cabinet?: StockStep[];
}

interface StockStep {
  id: number;
  /** As it was; null for what is new. */
  before: object | null;
}

export const stepOf = (record: StoredRecord<object>, isNew: boolean): StockStep => ({
  id: record.id,
  before: isNew ? null : record.fields,
});

export const undoBy = (undo: StockUndo) => ({ undo: { area: AREA, ...undo } });
