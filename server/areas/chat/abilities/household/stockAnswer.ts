import { expiryLabel, getDaysRemaining } from '../../../../../src/domain/household/fridgeExpiry';
import { appTexts } from '../../answers/appTexts';
import type { HouseholdTexts } from '../../answers/householdTexts';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { asTitle } from '../../understanding/matterOf';
import type { Change, Place } from './stocks';

/** Tells what changed in the fridge and in the cabinet, with its cards and the way back; null when nothing did. */
export function stockAnswer(changes: Change[], said: Said): Answer | null {
  const [last, ...earlier] = (['cabinet', 'fridge'] as const).flatMap((place) => {
    const there = changes.filter((change) => change.place === place);
    return there.length ? answerTo(there, place, said) : [];
  });
  return last ? { ...last, earlier } : null;
}

/** The app reads the fields from history, too. */
function answerTo(changes: Change[], place: Place, { language, now, zone }: Said): Answer {
  // Of what was eaten some may be left.
  const { deed, card } = changes.find((change) => change.deed === 'less') ?? (changes[0] as Change);
  const [verb, texts] = DEEDS[deed];
  const [words, ofOne] = texts[place];
  const name = `${verb}${asTitle(place)}Item`;
  const count = changes.length;
  const [type, list] = (count > 1 && OF_SEVERAL[name]) || [`${place.toUpperCase()}_${ofOne}`];
  const names = changes.map(({ after, card: { name } }) => {
    const days = getDaysRemaining(after?.expiryDate, now, zone);
    return days === null ? name : `${name} (${expiryLabel(days, appTexts(language))})`;
  });
  const ofCard = Object.entries(card).map(([field, value]) => [`${place}Item${asTitle(field)}`, value]);
  const fields = list
    ? { [list]: changes.map((change) => change.card), batchTotalProcessed: count, batchSuccessCount: count }
    : Object.fromEntries(ofCard);
  const text = say(HOUSEHOLD_TEXTS[language][words], { names: names.join(', ') });
  const metadata = { ...fields, undo: { area: 'household', steps: changes } };
  return { text, action: { type, payload: {} }, metadata, tools: [{ name, kind: 'write', ms: 400 }] };
}

/** What did it, and for each place what is said of it and what its card is called. */
const DEEDS: Record<Change['deed'], [verb: string, Record<Place, [keyof HouseholdTexts, type: string]>]> = {
  new: ['add', { fridge: ['inFridge', 'ITEM_ADDED'], cabinet: ['inCabinet', 'ITEM_ADDED'] }],
  more: ['add', { fridge: ['inFridge', 'ITEM_UPDATED'], cabinet: ['inCabinet', 'ITEM_REFILLED'] }],
  kept: ['update', { fridge: ['inFridge', 'ITEM_UPDATED'], cabinet: ['inCabinet', 'ITEM_UPDATED'] }],
  less: ['consume', { fridge: ['eaten', 'ITEM_CONSUMED'], cabinet: ['eaten', 'ITEM_UPDATED'] }],
  gone: ['consume', { fridge: ['eatenUp', 'ITEM_CONSUMED'], cabinet: ['usedUp', 'ITEM_DEPLETED'] }],
};

/** What a tool did with several things, and where the app looks for them. */
const OF_SEVERAL: Record<string, [type: string, list: string]> = {
  addFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_ADDED', 'batchFridgeItems'],
  consumeFridgeItem: ['MULTIPLE_FRIDGE_ITEMS_CONSUMED', 'batchConsumeItems'],
  addCabinetItem: ['MULTIPLE_CABINET_ITEMS_ADDED', 'batchCabinetItems'],
};
