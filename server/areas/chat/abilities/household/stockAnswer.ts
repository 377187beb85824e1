import { say } from '../../answers/say';
import type { Answer } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import { type Stocked, undoBy } from './stockUndo';

/** A thing that came or went. */
interface Change {
  /** As it was; nothing for what is new. */
  before?: { fields: Stocked };
  /** As it is now. */
  item: Stocked & { id: number; name: string };
  /** What its card shows beside that, or in place of it. */
  more?: Record<string, unknown>;
}

interface Changes {
  /** What is said of their names. */
  words: string;
  names?: string;
  place: keyof typeof SHOWN;
  /** What was done, if it was with one thing. */
  type: string;
  tool: string;
  changes: Change[];
}

/** Tells what changed in the stock, with its card and the way back; the app reads the fields from history, too. */
export function stockAnswer({ words, names, place, type: ofOne, tool, changes }: Changes): Answer {
  const things = changes.map(({ item, more }) => ({
    ...Object.fromEntries(Object.entries(item).filter(([field]) => SHOWN[place].includes(field))),
    id: String(item.id),
    ...more,
  }));
  const [type, list] = (things.length > 1 && OF_SEVERAL[tool]) || [ofOne];
  const steps = changes.map(({ before, item: { id, quantity } }) => ({
    id,
    before: before?.fields ?? null,
    units: quantity - (before?.fields.quantity ?? 0),
  }));
  return {
    text: say(words, { names: names ?? changes.map(({ item }) => item.name).join(', ') }),
    action: { type, payload: {} },
    metadata: {
      actionType: type,
      ...undoBy({ [place]: steps }),
      ...(list
        ? {
            [list]: things.map((thing) => ({ ...thing, success: true })),
            batchTotalProcessed: things.length,
            batchSuccessCount: things.length,
            batchFailureCount: 0,
          }
        : oneOf(place, things[0])),
    },
    tools: [{ name: tool, kind: 'write', ms: 400 }],
  };
}

const SHOWN = {
  fridge: ['name', 'quantity', 'unit', 'category', 'expiryDate', 'icon'],
  cabinet: ['name', 'quantity', 'unit', 'brand', 'status'],
};

/** "fridgeItemName" and its like. */
const oneOf = (place: string, thing = {}) =>
  Object.fromEntries(
    Object.entries(thing).map(([field, value]) => [
      field === 'consumed' || field === 'remaining' ? field : `${place}Item${asTitle(field)}`,
      value,
    ]),
  );

/** What a tool did with several things, and where the app looks for them. */
const OF_SEVERAL: Record<string, [type: string, list: string]> = {
  addFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_ADDED', 'batchFridgeItems'],
  consumeFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_CONSUMED', 'batchConsumeItems'],
  addCabinetItem: ['MULTIPLE_CABINET_ITEMS_ADDED', 'batchCabinetItems'],
};
