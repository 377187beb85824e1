export const AREA = 'household';

/** How to take a change of the stock back, with whatever the user's devices have changed since. */
export interface StockUndo {
  fridge?: StockStep[];
  cabinet?: StockStep[];
}

interface StockStep {
  id: number;
  /** As it was; null for what is new. */
  before: Stocked | null;
  /** How many units came; less than 0 for those that went. */
  units: number;
}

export interface Stocked {
  quantity: number;
}

export const undoBy = (undo: StockUndo) => ({ undo: { area: AREA, ...undo } });
