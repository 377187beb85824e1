import { byCountdown, getCabinetCountdown } from '../../../../../src/domain/household/cabinetCountdown';
import { withoutUnits } from '../../../../../src/domain/household/cabinetItem';
import { calendarDaysBetween } from '../../../../../src/domain/household/calendarDaysBetween';
import { inferUnit } from '../../../../../src/domain/household/fridgeInference';
import type { Service } from '../../../../core/area';
import type { StoredRecord } from '../../../../core/simpleRecords';
import { type CabinetItemFields, cabinetActions } from '../../../household/cabinetActions';
import { announce, type FridgeFields, fridgeActions } from '../../../household/fridgeActions';
import type { Said } from '../../assistantTypes';
import { groceryIn } from '../../understanding/groceryWords';
import { WASTED } from '../../understanding/householdWords';

export type Place = 'fridge' | 'cabinet';

type Stocked = Pick<FridgeFields, 'name' | 'quantity' | 'unit' | 'expiryDate'>;
type Held = StoredRecord<Stocked>;

/** A thing before and after; by that a change is taken back, with whatever the user's devices have changed since. */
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

/** Its unit is null when only a number was said. */
type Bought = Omit<Stocked, 'unit'> & { unit: string | null; storageType?: 'frozen' };

/** What is particular to the fridge, or to the cabinet; changes answer with the thing as it is then. */
interface Shelf {
  list(userId: string): Held[];
  find(userId: string, id: number): Held | null;
  add(thing: Bought, said: Said): Held;
  /** With so many units more, or fewer. */
  change(held: Held, units: number, changes: Partial<Stocked>, said: Said): Held;
  use(held: Held, units: number, said: Said, isWasted: boolean): Held | null;
  remove(held: Held, said: Said): unknown;
  forgetConsumption?(userId: string, id: number): void;
  /** The drawer's type, by which a card gets a picture. */
  typeOf?(held: Held): string | undefined;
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
      ...{ ...held.fields, categoryType: shelf.typeOf?.(held), id: String(held.id) },
      ...{ wasExisting: deed === 'more', success: true },
      // Of food it shows how much was eaten.
      ...{ quantity: (place === 'fridge' && eaten) || quantity, consumed: eaten, remaining: quantity },
    };
    return { place, deed, card, id: held.id, before: before?.fields, after: after?.fields };
  };
  return {
    /** What is there, the nearest end first. */
    items(said: Said) {
      const items = shelf.list(said.userId).flatMap((held) => {
        const createdAt = new Date(held.createdAt).toISOString();
        const item = { consumptionDays: null, ...held.fields, id: held.id, createdAt };
        if (!item.quantity) return [];
        return {
          ...item,
          countdown: getCabinetCountdown(item, said.now, said.zone),
          take: (units: number) => {
            const isWasted = WASTED.test(said.text);
            return { ...changeOf(held, shelf.use(held, units, said, isWasted)), isWasted };
          },
          keepUntil: (expiryDate: string) => changeOf(held, shelf.change(held, 0, { expiryDate }, said)),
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

    takeBack({ id, before, after, isWasted }: Omit<Change, 'place'>, said: Said): void {
      const units = (before?.quantity ?? 0) - (after?.quantity ?? 0);
      if (units > 0 && !isWasted) shelf.forgetConsumption?.(said.userId, id);
      const was = (before ?? after) as Stocked;
      // What was eaten up comes back as something new.
      const held = shelf.find(said.userId, id) ?? shelf.list(said.userId).find(isLike(was, said));
      const dates = Object.entries(before ?? {}).filter(
        ([field, value]) => /Date$/.test(field) && after && after[field as keyof Stocked] !== value,
      );
      if (!held && units > 0) shelf.add({ ...was, quantity: units }, said);
      else if (held && held.fields.quantity + units <= 0 && (!before || place === 'fridge'))
        shelf.remove(held, said);
      else if (held) shelf.change(held, units, Object.fromEntries(dates), said);
    },
  };
}

/** Fresh milk doesn't last longer for the old one, and a bottle is no glass; but what was used up is there again. */
const isLike =
  ({ name, expiryDate, unit }: Bought, { zone }: Said) =>
  ({ fields }: Held): boolean => {
    if (fields.name.toLowerCase() !== name.toLowerCase()) return false;
    if (fields.quantity === 0) return true;
    if (unit !== null && unit !== fields.unit) return false;
    // Some days of expiry were kept as moments.
    const days = calendarDaysBetween(fields.expiryDate, expiryDate, zone);
    return days === 0 || fields.expiryDate === expiryDate;
  };

function fridgeShelf(service: Service): Shelf {
  const fridge = fridgeActions(service);
  type Food = StoredRecord<FridgeFields>;
  const tell = (event: 'created' | 'updated' | 'deleted', food: Food, { push }: Said): Food => {
    announce(push, event, fridge.told(food), 'assistant');
    return food;
  };
  return {
    ...fridge,
    remove: (food: Food, said) => fridge.remove(tell('deleted', food, said)),
    add(thing, said) {
      const { name, unit } = thing;
      const category = groceryIn(name)?.category;
      const food = fridge.input.parse({ category, ...thing, unit: unit ?? inferUnit(name) });
      return tell('created', fridge.create(said.userId, food), said);
    },
    change(food: Food, units, changes, said) {
      const counted = units && { quantity: food.fields.quantity + units };
      return tell('updated', fridge.update(food, { ...changes, ...counted }), said);
    },
    use(food: Food, units, { userId, push }, isWasted) {
      announce(push, 'consumed', fridge[isWasted ? 'takeOut' : 'consume'](food, units), 'assistant');
      return fridge.find(userId, food.id);
    },
  };
}

function cabinetShelf(service: Service): Shelf {
  const { items, categories } = cabinetActions(service);
  type Supply = StoredRecord<CabinetItemFields>;
  return {
    ...items,
    list: (userId) => items.list(userId).filter(({ fields }) => fields.status !== 'archived'),
    add({ unit, ...thing }, { userId }) {
      const type = groceryIn(thing.name)?.category;
      const category = categories.list(userId).find(({ fields }) => fields.type === type);
      const supply = { categoryId: category?.id ?? null, ...thing, unit: unit ?? 'piece' };
      return items.create(userId, items.input.parse(supply));
    },
    change(supply: Supply, units, changes, { now }) {
      // It is no count, as what a device took before still goes off.
      const { quantity, taken } = withoutUnits(supply.fields, now, -units);
      const begun = !supply.fields.quantity && { consumptionStartDate: new Date(now).toISOString() };
      return items.update(supply, { ...begun, ...changes, ...(units && { quantity, taken }) });
    },
    use: (supply: Supply, units, { now }) => items.update(supply, withoutUnits(supply.fields, now, units)),
    typeOf({ userId, fields }: Supply) {
      const category = fields.categoryId && categories.find(userId, fields.categoryId);
      return category ? category.fields.type : groceryIn(fields.name)?.category;
    },
  };
}
