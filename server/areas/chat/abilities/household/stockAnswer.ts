import type { Answer } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import { type StockStep, undoBy } from './stockUndo';

/** What a card shows of a thing that came or went. */
interface Shown {
  id: number | string;
  name: string;
  /** What was eaten of it, and what is left. */
  consumed?: number;
  remaining?: number;
  [field: string]: unknown;
}

interface Change {
  text: string;
  place: 'fridge' | 'cabinet';
  /** What was done with one thing, and with several. */
  types: [one: string, several: string];
  tool: string;
  steps: StockStep[];
  things: Shown[];
}

/** Tells what changed in the stock, with its card and the way back; the app reads the fields from history, too. */
export function stockAnswer({ text, place, types, tool, steps, things }: Change): Answer {
  const isOne = things.length === 1;
  const type = types[isOne ? 0 : 1];
  return {
    text,
    action: { type, payload: {} },
    metadata: {
      actionType: type,
      ...undoBy({ [place]: steps }),
      ...(isOne ? oneOf(place, things) : listOf(type, things)),
    },
    tools: [{ name: tool, kind: 'write', ms: 400 }],
  };
}

/** "fridgeItemName" and its like. */
const oneOf = (place: string, [thing]: Shown[]) =>
  Object.fromEntries(
    Object.entries(thing ?? {}).map(([field, value]) => [
      field === 'consumed' || field === 'remaining' ? field : `${place}Item${asTitle(field)}`,
      value,
    ]),
  );

const listOf = (type: string, things: Shown[]) => ({
  [LISTS[type] ?? '']: things.map((thing) => ({ ...thing, success: true })),
  batchTotalProcessed: things.length,
  batchSuccessCount: things.length,
  batchFailureCount: 0,
});

const LISTS: Record<string, string> = {
  MULTIPLE_FRIDGE_ITEMS_ADDED: 'batchFridgeItems',
  MULTIPLE_FRIDGE_ITEMS_CONSUMED: 'batchConsumeItems',
  MULTIPLE_CABINET_ITEMS_ADDED: 'batchCabinetItems',
};
