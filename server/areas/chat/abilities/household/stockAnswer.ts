import { expiryLabel, getDaysRemaining } from '../../../../../src/domain/household/fridgeExpiry';
import { appTexts } from '../../answers/appTexts';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import type { Change, Place, Step } from './stocks';

export const AREA = 'household';

export type StockUndo = Partial<Record<Place, Step[]>>;

/** Tells what changed in the stock, with its cards and the way back; null when nothing did. */
export function stockAnswer(changes: Change[], said: Said): Answer | null {
  const groups = new Map<string, Change[]>();
  for (const change of changes) {
    const { tool, words, item } = change;
    const key = `${tool} ${words} ${OF_SEVERAL[tool] ? '' : item.id}`;
    groups.set(key, [...(groups.get(key) ?? []), change]);
  }
  const answers = [...groups.values()].map((group) => answerTo(group as [Change, ...Change[]], said));
  const last = answers.at(-1);
  return last ? { ...last, earlier: answers.slice(0, -1) } : null;
}

/** The app reads the fields from history, too. */
function answerTo(changes: [Change, ...Change[]], said: Said): Answer {
  const [{ place, tool, words, type: ofOne }] = changes;
  const things = changes.map(({ item, more }) => ({
    ...Object.fromEntries(Object.entries(item).filter(([field]) => SHOWN[place].includes(field))),
    id: String(item.id),
    ...more,
  }));
  const [type = ofOne, list] = (things.length > 1 && OF_SEVERAL[tool]) || [];
  const steps = changes.map(({ before, item: { id, quantity } }) => ({
    id,
    before: before?.fields ?? null,
    units: quantity - (before?.fields.quantity ?? 0),
  }));
  return {
    text: say(HOUSEHOLD_TEXTS[said.language][words], {
      names: changes.map((change) => nameOf(change, said)).join(', '),
    }),
    action: { type, payload: {} },
    metadata: {
      actionType: type,
      undo: { area: AREA, [place]: steps } satisfies StockUndo & { area: string },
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

/** What is left has its last day with it. */
function nameOf({ before, item }: Change, { language, now, zone }: Said): string {
  const hasGone = item.quantity < (before?.fields.quantity ?? 0);
  if (hasGone || !item.expiryDate) return item.name;
  return `${item.name} (${expiryLabel(getDaysRemaining(item.expiryDate, now, zone), appTexts(language))})`;
}

const SHOWN = {
  fridge: ['name', 'quantity', 'unit', 'category', 'expiryDate', 'icon'],
  cabinet: ['name', 'quantity', 'unit', 'brand', 'status'],
};

/** "fridgeItemName" and its like. */
const oneOf = (place: Place, thing = {}) =>
  Object.fromEntries(
    Object.entries(thing).map(([field, value]) => [
      field === 'consumed' || field === 'remaining' ? field : `${place}Item${asTitle(field)}`,
      value,
    ]),
  );

/** What a tool did with several things, and where the app looks for them; others have a card for each. */
const OF_SEVERAL: Record<string, [type: string, list: string]> = {
  addFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_ADDED', 'batchFridgeItems'],
  consumeFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_CONSUMED', 'batchConsumeItems'],
  addCabinetItem: ['MULTIPLE_CABINET_ITEMS_ADDED', 'batchCabinetItems'],
};
