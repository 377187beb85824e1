import { calendarDaysBetween } from '../../../../../src/domain/household/calendarDaysBetween';
import { inferCategory, inferUnit } from '../../../../../src/domain/household/fridgeInference';
import { randomBase36 } from '../../../../../src/platform/randomId';
import type { Service } from '../../../../core/area';
import { cabinetActions } from '../../../household/cabinetActions';
import { dayFromToday } from '../../../household/dayFromToday';
import { announce, fridgeActions } from '../../../household/fridgeActions';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';
import { groceryIn } from '../../understanding/groceryWords';
import { type HouseholdCommand, isFridge } from '../../understanding/householdCommands';
import { readTime } from '../../understanding/readTime';
import { type Thing, thingsIn } from '../../understanding/thingsIn';
import { titleOf } from '../../understanding/titleOf';
import { shownOf } from './fridgeTalk';
import { stockAnswer } from './stockAnswer';
import { stepOf } from './stockUndo';
import { listed } from './stockWords';

/** Puts what somebody has bought where it belongs, or where they say. */
export function putAway(service: Service) {
  const fridge = fridgeActions(service);
  const { items, categories } = cabinetActions(service);

  return ({ what, place }: HouseholdCommand, said: Said): Answer | null => {
    const things = thingsIn(what).map((thing) => ({
      ...thing,
      name: titleOf(withoutDay(thing.name, said), said),
      expiryDate: thing.goodFor === null ? null : dayFromToday(said.zone, thing.goodFor),
    }));
    if (things.some(({ quantity }) => quantity <= 0))
      return { text: HOUSEHOLD_TEXTS[said.language].noWholeUnits };
    const belongsInFridge = ({ name }: Thing) =>
      place ? isFridge(place) : groceryIn(name)?.kind !== 'supply';
    const food = things.filter(belongsInFridge);
    const supplies = things.filter((thing) => !belongsInFridge(thing));
    const answers = [
      ...(food.length > 0 ? [putFood(food, place, said)] : []),
      ...(supplies.length > 0 ? [putSupplies(supplies, said)] : []),
    ];
    const last = answers.at(-1);
    return last ? { ...last, earlier: answers.slice(0, -1) } : null;
  };

  function putFood(
    food: Bought[],
    place: string | undefined,
    { userId, language, push, zone }: Said,
  ): Answer {
    const put = food.map(({ name, quantity, unit, expiryDate }) => {
      const held = fridge.list(userId).find(
        ({ fields }) =>
          fields.name.toLowerCase() === name.toLowerCase() &&
          // Fresh milk doesn't last longer for the old one, and a bottle is no glass.
          isSameDay(fields.expiryDate, expiryDate, zone) &&
          (unit === null || unit === fields.unit),
      );
      const item = held
        ? fridge.update(held, { quantity: held.fields.quantity + quantity })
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
      const told = fridge.told(item);
      announce(push, held ? 'updated' : 'created', told, 'assistant');
      return { told, step: stepOf(held ?? item, told.quantity, !held), wasExisting: !!held };
    });
    return stockAnswer({
      text: say(HOUSEHOLD_TEXTS[language].inFridge, { names: listed(put.map(({ told }) => told.name)) }),
      place: 'fridge',
      types: [
        put[0]?.wasExisting ? 'FRIDGE_ITEM_UPDATED' : 'FRIDGE_ITEM_ADDED',
        'MULTIPLE_FRIDGE_ITEMS_ADDED',
      ],
      tool: 'addFridgeItem',
      steps: put.map(({ step }) => step),
      things: put.map(({ told, wasExisting }) => ({ ...shownOf(told), wasExisting })),
    });
  }

  function putSupplies(supplies: Bought[], { userId, language, now, zone }: Said): Answer {
    const put = supplies.map(({ name, quantity, unit, expiryDate }) => {
      const type = groceryIn(name)?.category ?? 'other';
      // Also what was used up is there again.
      const held = items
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
      const again = held?.fields.status === 'empty' && {
        expiryDate,
        consumptionStartDate: held.fields.consumptionDays ? new Date(now).toISOString() : null,
      };
      const category = categories.list(userId).find(({ fields }) => fields.type === type);
      const item = held
        ? items.update(held, {
            ...again,
            quantity: held.fields.quantity + quantity,
            status: 'active',
            // It is no count: what a device took before that still goes off.
            taken: { of: held.fields.quantity, id: randomBase36(10) },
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
      return { item, type, step: stepOf(held ?? item, item.fields.quantity, !held) };
    });
    return stockAnswer({
      text: say(HOUSEHOLD_TEXTS[language].inCabinet, {
        names: listed(put.map(({ item }) => item.fields.name)),
      }),
      place: 'cabinet',
      types: [
        put[0]?.step.before ? 'CABINET_ITEM_REFILLED' : 'CABINET_ITEM_ADDED',
        'MULTIPLE_CABINET_ITEMS_ADDED',
      ],
      tool: 'addCabinetItem',
      steps: put.map(({ step }) => step),
      things: put.map(({ item: { id, fields }, type: categoryType }) => {
        const { name, quantity, unit, status } = fields;
        return { id, name, quantity, unit, categoryType, status };
      }),
    });
  }
}

interface Bought extends Thing {
  expiryDate: string | null;
}

/** "Milk today" is milk, and a Sunday roast stays one. */
function withoutDay(name: string, { language, now, zone }: Said): string {
  const time = readTime(name, language, now, zone);
  return time?.rest && !time.repeat && name.startsWith(time.rest) ? time.rest : name;
}

const FREEZER = /freezer|gefrier|congél|congelador|tủ đông|冷凍|냉동/i;

/** Some days of expiry were kept as moments. */
const isSameDay = (one: string | null, other: string | null, zone: string) =>
  one === other || calendarDaysBetween(one, other, zone) === 0;
