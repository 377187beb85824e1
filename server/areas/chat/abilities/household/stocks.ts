import { byCountdown, getCabinetCountdown } from '../../../../../src/domain/household/cabinetCountdown';
import { withoutUnits } from '../../../../../src/domain/household/cabinetItem';
import { calendarDaysBetween } from '../../../../../src/domain/household/calendarDaysBetween';
import { inferUnit } from '../../../../../src/domain/household/fridgeInference';
import type { Service } from '../../../../core/area';
import type { SimpleRecords, StoredRecord } from '../../../../core/simpleRecords';
import { iso } from '../../../../core/wallClock';
import { type CabinetItemFields, cabinetActions } from '../../../household/cabinetActions';
import { announce, type FridgeFields, fridgeActions } from '../../../household/fridgeActions';
import type { Said } from '../../assistantTypes';
import { groceryIn } from '../../understanding/groceryWords';
import { WASTED } from '../../understanding/householdWords';

export type Place = 'fridge' | 'cabinet';

type Stocked = Pick<FridgeFields, 'name' | 'quantity' | 'unit' | 'expiryDate'>;
type Held = StoredRecord<Stocked>;

/** A thing before and after; by that a change is taken back, unless the user's devices have changed it since. */
export interface Change {
  place: Place;
  id: number;
  before?: Stocked;
  after?: Stocked;
  /** It came, or more of it, some or all of it went, or its last day is another one. */
  deed: 'new' | 'more' | 'less' | 'gone' | 'kept';
  /** Nobody ate it. */
  isWasted?: boolean;
  card: { name: string; [field: string]: unknown };
}

/** It has no unit when only a number was said. */
type Bought = Omit<Stocked, 'unit'> & { unit?: string; storageType?: 'frozen' };

/** What is particular to the fridge, or to the cabinet; changes answer with the thing as it is then. */
interface Shelf extends Pick<SimpleRecords<Stocked>, 'list' | 'find'> {
  add(thing: Bought, said: Said): Held;
  /** With so many units more, or fewer; of food it is remembered whether they were eaten. */
  change(held: Held, units: number, changes: Partial<Stocked>, said: Said, isEaten?: boolean): Held | null;
  /** Leaves nothing of what never came. */
  remove?(held: Held): void;
  forgetConsumption?(userId: string, id: number): void;
}

/** The fridge and the cabinet: each keeps its things in its own way, and both are spoken of alike. */
export const stocks = (service: Service) => ({
  fridge: stockOf('fridge', fridgeShelf(service)),
  cabinet: stockOf('cabinet', cabinetShelf(service)),
});

function stockOf(place: Place, shelf: Shelf) {
  const changeOf = (before: Held | null, after: Held | null): Change => {
    const held = (after ?? before) as Held;
    const [was = 0, quantity = 0] = [before, after].map((one) => one?.fields.quantity);
    const moved = quantity > was ? 'more' : quantity < was ? 'less' : 'kept';
    const deed = !before ? 'new' : quantity ? moved : 'gone';
    const eaten = Math.max(0, was - quantity);
    const card = {
      ...{ categoryType: groceryIn(held.fields.name)?.category, ...held.fields, id: String(held.id) },
      ...{ wasExisting: deed === 'more', success: true },
      // Of food it shows how much was eaten.
      ...{ quantity: (place === 'fridge' && eaten) || quantity, consumed: eaten, remaining: quantity },
    };
    return { place, deed, card, id: held.id, before: before?.fields, after: after?.fields };
  };
  /** What was eaten up comes back as something new. */
  const heldOf = ({ id, before, after }: Change, said: Said) =>
    shelf.find(said.userId, id) ?? shelf.list(said.userId).find(isLike((before ?? after) as Stocked, said));
  return {
    /** What is there, the nearest end first. */
    items(said: Said) {
      const held = shelf.list(said.userId).filter(({ fields }) => fields.quantity);
      const items = held.map((one) => {
        const item = { consumptionDays: null, ...one.fields, id: one.id, createdAt: iso(one.createdAt) };
        return {
          ...item,
          place,
          countdown: getCabinetCountdown(item, said.now, said.zone),
          take: (units: number) => {
            const isWasted = WASTED.test(said.text);
            return { ...changeOf(one, shelf.change(one, -units, {}, said, !isWasted)), isWasted };
          },
          keepUntil: (expiryDate: string) => changeOf(one, shelf.change(one, 0, { expiryDate }, said)),
        };
      });
      return byCountdown(items, ({ countdown }) => countdown);
    },

    put(thing: Bought, said: Said): Change {
      const held = shelf.list(said.userId).find(isLike(thing, said));
      if (!held) return changeOf(null, shelf.add(thing, said));
      // The last day of what was used up went with it.
      return changeOf(held, shelf.change(held, thing.quantity, { expiryDate: thing.expiryDate }, said));
    },

    /** Whether only the assistant has changed it since. */
    isOwn(change: Change, said: Said): boolean {
      const held = change.after && heldOf(change, said);
      return !held || !said.isChangedElsewhere(held.changedAt);
    },

    takeBack(change: Change, said: Said): void {
      const { id, before, after, isWasted } = change;
      const units = (before?.quantity ?? 0) - (after?.quantity ?? 0);
      if (units > 0 && !isWasted) shelf.forgetConsumption?.(said.userId, id);
      const held = heldOf(change, said);
      const dates = Object.entries(before ?? {}).filter(([field]) => /Date$/.test(field));
      if (!held && units > 0) shelf.add({ ...((before ?? after) as Stocked), quantity: units }, said);
      if (held) shelf.change(held, units, Object.fromEntries(dates), said);
      if (held && !before && held.fields.quantity + units <= 0) shelf.remove?.(held);
    },
  };
}

/** Fresh milk doesn't last longer for the old one, and a bottle is no glass; but what was used up is there again. */
const isLike =
  ({ name, expiryDate, unit }: Bought, { zone }: Said) =>
  ({ fields }: Held): boolean => {
    if (fields.name.toLowerCase() !== name.toLowerCase()) return false;
    if (fields.quantity === 0) return true;
    if (unit && unit !== fields.unit) return false;
    // Some days of expiry were kept as moments.
    return fields.expiryDate === expiryDate || calendarDaysBetween(fields.expiryDate, expiryDate, zone) === 0;
  };

function fridgeShelf(service: Service): Shelf {
  // What is used up is removed there by itself.
  const { remove: _, ...fridge } = fridgeActions(service);
  return {
    ...fridge,
    add(thing, { userId, push }) {
      const known = { category: groceryIn(thing.name)?.category, unit: thing.unit ?? inferUnit(thing.name) };
      const food = fridge.create(userId, fridge.input.parse({ ...thing, ...known }));
      announce(push, 'created', fridge.told(food), 'assistant');
      return food;
    },
    change(food: StoredRecord<FridgeFields>, units, changes, { userId, push }, isEaten) {
      if (units < 0) {
        announce(push, 'consumed', fridge[isEaten ? 'consume' : 'takeOut'](food, -units), 'assistant');
        return fridge.find(userId, food.id);
      }
      const counted = units && { quantity: food.fields.quantity + units };
      const changed = fridge.update(food, { ...changes, ...counted });
      announce(push, 'updated', fridge.told(changed), 'assistant');
      return changed;
    },
  };
}

function cabinetShelf(service: Service): Shelf {
  const { items, categories } = cabinetActions(service);
  return {
    ...items,
    list: (userId) => items.list(userId).filter(({ fields }) => fields.status !== 'archived'),
    add(thing, { userId }) {
      const type = groceryIn(thing.name)?.category;
      const category = categories.list(userId).find(({ fields }) => fields.type === type);
      return items.create(userId, items.input.parse({ categoryId: category?.id, ...thing }));
    },
    change(supply: StoredRecord<CabinetItemFields>, units, changes, { now }, isEaten) {
      // It is no count, as what a device took before still goes off.
      const { quantity, taken, ...next } = withoutUnits(supply.fields, now, -units);
      const begun = !supply.fields.quantity && { consumptionStartDate: iso(now) };
      const counted = units && { quantity, taken, ...(isEaten !== undefined && next) };
      return items.update(supply, { ...begun, ...changes, ...counted });
    },
  };
}
