import { expiryLabel, getDaysRemaining } from '../../../../../src/domain/household/fridgeExpiry';
import { appTexts } from '../../answers/appTexts';
import { HOUSEHOLD_TEXTS, type HouseholdTexts } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import type { Change, Place, Step } from './stocks';

export const AREA = 'household';

export interface StockUndo {
  place: Place;
  steps: Step[];
}

/** What did it, and for each place what is said of it and what its card is called. */
const DEEDS: Record<Change['deed'], [verb: string, Record<Place, [keyof HouseholdTexts, type: string]>]> = {
  new: ['add', { fridge: ['inFridge', 'ITEM_ADDED'], cabinet: ['inCabinet', 'ITEM_ADDED'] }],
  more: ['add', { fridge: ['inFridge', 'ITEM_UPDATED'], cabinet: ['inCabinet', 'ITEM_REFILLED'] }],
  kept: ['update', { fridge: ['inFridge', 'ITEM_UPDATED'], cabinet: ['inCabinet', 'ITEM_UPDATED'] }],
  less: ['consume', { fridge: ['eaten', 'ITEM_CONSUMED'], cabinet: ['eaten', 'ITEM_UPDATED'] }],
  gone: ['consume', { fridge: ['eatenUp', 'ITEM_CONSUMED'], cabinet: ['usedUp', 'ITEM_DEPLETED'] }],
};

/** What a tool did with several things, and where the app looks for them; others have a card for each. */
const OF_SEVERAL: Record<string, [type: string, list: string]> = {
  addFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_ADDED', 'batchFridgeItems'],
  consumeFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_CONSUMED', 'batchConsumeItems'],
  addCabinetItem: ['MULTIPLE_CABINET_ITEMS_ADDED', 'batchCabinetItems'],
};

const toolOf = ({ place, deed }: Change) => `${DEEDS[deed][0]}${asTitle(place)}Item`;

/** Tells what changed in the stock, with its cards and the way back; null when nothing did. */
export function stockAnswer(changes: Change[], said: Said): Answer | null {
  const groups = new Map<string, Change[]>();
  for (const change of changes) {
    const { place, deed, id } = change;
    const [words] = DEEDS[deed][1][place];
    const key = `${words} ${OF_SEVERAL[toolOf(change)] ? place : id}`;
    groups.set(key, [...(groups.get(key) ?? []), change]);
  }
  const answers = [...groups.values()].map((group) => answerTo(group as [Change, ...Change[]], said));
  const last = answers.pop();
  return last ? { ...last, earlier: answers } : null;
}

/** The app reads the fields from history, too. */
function answerTo(changes: [Change, ...Change[]], said: Said): Answer {
  const [change] = changes;
  const { place, deed } = change;
  const [words, ofOne] = DEEDS[deed][1][place];
  const count = changes.length;
  const name = toolOf(change);
  const [type, list] = (count > 1 && OF_SEVERAL[name]) || [`${place.toUpperCase()}_${ofOne}`];
  const names = changes.map((one) => nameOf(one, said)).join(', ');
  const counts = { batchTotalProcessed: count, batchSuccessCount: count, batchFailureCount: 0 };
  const cards = changes.map(cardOf);
  return {
    text: say(HOUSEHOLD_TEXTS[said.language][words], { names }),
    action: { type, payload: {} },
    metadata: {
      actionType: type,
      undo: { area: AREA, place, steps: changes.map(({ id, before, after }) => ({ id, before, after })) },
      ...(list
        ? { [list]: cards.map((card) => ({ ...card, success: true })), ...counts }
        : ofItem(place, cards[0])),
    },
    tools: [{ name, kind: 'write', ms: 400 }],
  };
}

function cardOf({ place, deed, card, id, before, after }: Change) {
  const eaten = (before?.quantity ?? 0) - (after?.quantity ?? 0);
  // The card shows how much was eaten.
  const meal = place === 'fridge' &&
    eaten > 0 && { quantity: eaten, consumed: eaten, remaining: after?.quantity ?? 0 };
  return { ...card, id: String(id), wasExisting: deed === 'more', ...meal };
}

/** What is left has its last day with it. */
function nameOf({ deed, before, after = before }: Change, { language, now, zone }: Said): string {
  const { name = '', expiryDate } = after ?? {};
  const days = /less|gone/.test(deed) ? null : getDaysRemaining(expiryDate, now, zone);
  return days === null ? name : `${name} (${expiryLabel(days, appTexts(language))})`;
}

/** "fridgeItemName" and its like. */
const ofItem = (place: Place, card = {}) =>
  Object.fromEntries(
    Object.entries(card).map(([field, value]) => [
      field === 'consumed' || field === 'remaining' ? field : `${place}Item${asTitle(field)}`,
      value,
    ]),
  );
