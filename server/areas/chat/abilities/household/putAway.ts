/*
 * Takes the things named in a message, cleans their names, works out their expiry dates and sorts
 * them into food and supplies. Each group goes to its own store, where a matching entry is topped
 * up and anything else becomes a new one. No write happens until all quantities have passed the
 * check. Each group gives one answer; with both, the supplies' answer comes last and carries the
 * food's as an earlier one.
 */
import { calendarDaysBetween } from '../../../../../src/domain/household/calendarDaysBetween';
import { inferCategory, inferUnit } from '../../../../../src/domain/household/fridgeInference';
import { randomBase36 } from '../../../../../src/platform/randomId';
import type { Service } from '../../../../core/area';
import { cabinetActions } from '../../../household/cabinetActions';
import { dayFromToday } from '../../../household/dayFromToday';
import { announce, fridgeActions } from '../../../household/fridgeActions';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import type { Answer, Said } from '../../assistantTypes';
import { groceryIn } from '../../understanding/groceryWords';
import { type HouseholdCommand, isFridge } from '../../understanding/householdCommands';
import { readTime } from '../../understanding/readTime';
import { type Thing, thingsIn } from '../../understanding/thingsIn';
import { titleOf } from '../../understanding/titleOf';
import { stockAnswer } from './stockAnswer';

/** Puts what somebody has bought where it belongs, or where they say. */
export function putAway(service: Service) {
  const fridge = fridgeActions(service);
  const { items, categories } = cabinetActions(service);

  return ({ what, place }: HouseholdCommand, said: Said): Answer | null => {
    // Names are cleaned first because the grocery lookup, the search for an existing entry and the
    // stored name all use the result.
    const things = thingsIn(what).map((thing) => ({
      ...thing,
      name: titleOf(withoutDay(thing.name, said), said),
      expiryDate: thing.goodFor === null ? null : dayFromToday(said.zone, thing.goodFor),
    }));
    // A single quantity of zero or less refuses everything, so no half of the message is put away.
    if (things.some(({ quantity }) => quantity <= 0))
      return { text: HOUSEHOLD_TEXTS[said.language].noWholeUnits };
    // A place that was said decides for all things alike. Without one, only a known supply goes to
    // the cabinet; a word the grocery lookup doesn't know counts as food.
    const belongsInFridge = ({ name }: Thing) =>
      place ? isFridge(place) : groceryIn(name)?.kind !== 'supply';
    const food = things.filter(belongsInFridge);
    const supplies = things.filter((thing) => !belongsInFridge(thing));
    const answers = [
      ...(food.length > 0 ? [putFood(food, place, said)] : []),
      ...(supplies.length > 0 ? [putSupplies(supplies, said)] : []),
    ];
    const last = answers.at(-1);
    // Null when no thing was found in the words.
    return last ? { ...last, earlier: answers.slice(0, -1) } : null;
  };

  function putFood(
    food: Bought[],
    place: string | undefined,
    { userId, language, push, zone }: Said,
  ): Answer {
    // The list is read anew for each thing, so one named twice in a message can meet the entry its
    // first mention created.
    const put = food.map(({ name, quantity, unit, expiryDate }) => {
      // A unit that wasn't said matches any, so 2 more of something kept as 3 bottles make 5
      // bottles.
      const before = fridge.list(userId).find(
        ({ fields }) =>
          fields.name.toLowerCase() === name.toLowerCase() &&
          // Fresh milk doesn't last longer for the old one, and a bottle is no glass.
          isSameDay(fields.expiryDate, expiryDate, zone) &&
          (unit === null || unit === fields.unit),
      );
      const stored = before
        ? fridge.update(before, { quantity: before.fields.quantity + quantity })
        : fridge.create(
            userId,
            fridge.input.parse({
              name,
              quantity,
              expiryDate,
              unit: unit ?? inferUnit(name),
              category: groceryIn(name)?.category ?? inferCategory(name),
              ...(place && FREEZER.test(place) && { storageType: 'frozen' }),
            }),
          );
      const item = fridge.told(stored);
      announce(push, before ? 'updated' : 'created', item, 'assistant');
      return { before, item, more: { wasExisting: !!before } };
    });
    return stockAnswer({
      words: HOUSEHOLD_TEXTS[language].inFridge,
      place: 'fridge',
      type: put[0]?.before ? 'FRIDGE_ITEM_UPDATED' : 'FRIDGE_ITEM_ADDED',
      tool: 'addFridgeItem',
      changes: put,
    });
  }

  function putSupplies(supplies: Bought[], { userId, language, now, zone }: Said): Answer {
    // Archived entries are never matched, so buying such a thing again creates a new one. An empty
    // entry matches whatever its date, while an active one must share the day if a day was told.
    const put = supplies.map(({ name, quantity, unit, expiryDate }) => {
      const type = groceryIn(name)?.category ?? 'other';
      // Also what was used up is there again.
      const before = items
        .list(userId)
        .find(
          ({ fields }) =>
            fields.name.toLowerCase() === name.toLowerCase() &&
            fields.status !== 'archived' &&
            (expiryDate === null ||
              fields.status === 'empty' ||
              isSameDay(fields.expiryDate, expiryDate, zone)),
        );
      // The dates of what was used up went with it.
      const again = before?.fields.status === 'empty' && {
        expiryDate,
        consumptionStartDate: before.fields.consumptionDays ? new Date(now).toISOString() : null,
      };
      const category = categories.list(userId).find(({ fields }) => fields.type === type);
      // For an active entry "again" is false and spreads to nothing, so its dates stay. An empty
      // one with quantity 0 gets the new dates and, with 2 bought, ends as 2 and active.
      const stored = before
        ? items.update(before, {
            ...again,
            quantity: before.fields.quantity + quantity,
            status: 'active',
            // It is no count: what a device took before that still goes off.
            taken: { of: before.fields.quantity, id: randomBase36(10) },
          })
        : items.create(
            userId,
            items.input.parse({
              name,
              quantity,
              expiryDate,
              unit: unit ?? 'piece',
              categoryId: category?.id ?? null,
            }),
          );
      // The type comes from the grocery word, not from the category stored with the entry.
      return { before, item: items.told(stored), more: { categoryType: type } };
    });
    return stockAnswer({
      words: HOUSEHOLD_TEXTS[language].inCabinet,
      place: 'cabinet',
      type: put[0]?.before ? 'CABINET_ITEM_REFILLED' : 'CABINET_ITEM_ADDED',
      tool: 'addCabinetItem',
      changes: put,
    });
  }
}

/**
 * A thing whose "good for" days have been turned into a date; null where no duration was told.
 */
interface Bought extends Thing {
  expiryDate: string | null;
}

/** "Milk today" is milk, and a Sunday roast stays one. */
function withoutDay(name: string, { language, now, zone }: Said): string {
  // The rest is taken only if the name begins with it, that is, when the time stood at the end.
  // With the day in front the rest is no beginning of the name, and a repeating time also leaves
  // the name whole.
  const time = readTime(name, language, now, zone);
  return time?.rest && !time.repeat && name.startsWith(time.rest) ? time.rest : name;
}

/**
 * Tested only when an entry is created; topping one up changes nothing but its quantity.
 */
const FREEZER = /freezer|gefrier|congél|congelador|tủ đông|冷凍|냉동/i;

/** Some days of expiry were kept as moments. */
const isSameDay = (one: string | null, other: string | null, zone: string) =>
  one === other || calendarDaysBetween(one, other, zone) === 0;
