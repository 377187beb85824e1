import { getCabinetCountdown } from '../../../../../src/domain/household/cabinetCountdown';
import { withoutUnits } from '../../../../../src/domain/household/cabinetItem';
import { calendarDaysBetween } from '../../../../../src/domain/household/calendarDaysBetween';
import { getDaysRemaining } from '../../../../../src/domain/household/fridgeExpiry';
import { inferCategory, inferUnit } from '../../../../../src/domain/household/fridgeInference';
import { randomBase36 } from '../../../../../src/platform/randomId';
import type { Service } from '../../../../core/area';
import type { StoredRecord } from '../../../../core/simpleRecords';
import { type CabinetItemFields, cabinetActions } from '../../../household/cabinetActions';
import { announce, type FridgeFields, fridgeActions } from '../../../household/fridgeActions';
import type { HouseholdTexts } from '../../answers/householdTexts';
import type { Said } from '../../assistantTypes';
import { groceryIn } from '../../understanding/groceryWords';

export type Place = 'fridge' | 'cabinet';

type Stocked = Pick<FridgeFields, 'name' | 'quantity' | 'unit' | 'expiryDate'>;

/** A thing that came or went, or whose last day is another one. */
export interface Change {
  place: Place;
  /** What is said of it. */
  words: keyof HouseholdTexts;
  tool: string;
  /** Of its card. */
  type: string;
  /** As it was; nothing for what is new. */
  before?: { fields: Stocked };
  /** As it is now. */
  item: Stocked & { id: number };
  /** What its card shows beside that, or in place of it. */
  more?: Record<string, unknown>;
}

/** How a change is taken back, with whatever the user's devices have changed since. */
export interface Step {
  id: number;
  /** As it was; null for what is new. */
  before: Stocked | null;
  /** How many units came; less than 0 for those that went. */
  units: number;
}

interface Bought extends Omit<Stocked, 'unit'> {
  /** Null when only a number was said. */
  unit: string | null;
  isFrozen: boolean;
}

export interface StockItem extends Stocked {
  id: number;
  createdAt?: string | null;
  /** Until its end; null when nobody knows that. */
  days: number | null;
  take(units: number): Change;
  keepUntil(expiryDate: string): Change;
}

interface Stock {
  items(said: Said): StockItem[];
  put(thing: Bought, said: Said): Change;
  takeBack(step: Step, said: Said): void;
}

/** The fridge and the cabinet: each keeps its things in its own way, and both are spoken of alike. */
export const stocks = (service: Service): Record<Place, Stock> => ({
  fridge: fridgeStock(service),
  cabinet: cabinetStock(service),
});

function fridgeStock(service: Service): Stock {
  const fridge = fridgeActions(service);
  const place = 'fridge';
  const words = 'inFridge';
  const told = (event: 'created' | 'updated' | 'deleted', stored: StoredRecord<FridgeFields>, said: Said) => {
    const item = fridge.told(stored);
    announce(said.push, event, item, 'assistant');
    return item;
  };
  /** What was eaten up comes back as something new, by a name that tells older steps of it. */
  const idNow = (userId: string, id: number): number => {
    const again = fridge.find(userId, againName(id))?.id ?? fridge.deletedId(userId, againName(id));
    return again ? idNow(userId, again) : id;
  };
  return {
    items: (said) =>
      fridge.list(said.userId).map((before) => ({
        ...fridge.told(before),
        days: getDaysRemaining(before.fields.expiryDate, said.now, said.zone),
        take(units) {
          const item = fridge.consume(before, units);
          announce(said.push, 'consumed', item, 'assistant');
          // The card shows how much was eaten.
          const quantity = Math.min(units, before.fields.quantity);
          const more = { quantity, consumed: quantity, remaining: item.quantity };
          const words = item.quantity ? 'eaten' : 'eatenUp';
          return {
            place,
            words,
            tool: 'consumeFridgeItem',
            type: 'FRIDGE_ITEM_CONSUMED',
            before,
            item,
            more,
          };
        },
        keepUntil(expiryDate) {
          const item = told('updated', fridge.update(before, { expiryDate }), said);
          return { place, words, tool: 'updateFridgeItem', type: 'FRIDGE_ITEM_UPDATED', before, item };
        },
      })),

    put({ name, quantity, unit, expiryDate, isFrozen }, said) {
      const tool = 'addFridgeItem';
      const before = fridge.list(said.userId).find(
        ({ fields }) =>
          isSameName(fields.name, name) &&
          // Fresh milk doesn't last longer for the old one, and a bottle is no glass.
          isSameDay(fields.expiryDate, expiryDate, said.zone) &&
          (unit === null || unit === fields.unit),
      );
      if (before) {
        const more = { quantity: before.fields.quantity + quantity };
        const item = told('updated', fridge.update(before, more), said);
        return { place, words, tool, type: 'FRIDGE_ITEM_UPDATED', before, item, more: { wasExisting: true } };
      }
      const food = fridge.input.parse({
        ...{ name, quantity, expiryDate },
        unit: unit ?? inferUnit(name),
        category: groceryIn(name)?.category ?? inferCategory(name),
        ...(isFrozen && { storageType: 'frozen' }),
      });
      const item = told('created', fridge.create(said.userId, food), said);
      return { place, words, tool, type: 'FRIDGE_ITEM_ADDED', item, more: { wasExisting: false } };
    },

    takeBack({ id: idThen, before, units }, said) {
      const { userId } = said;
      const id = idNow(userId, idThen);
      const held = fridge.find(userId, id);
      const quantity = (held?.fields.quantity ?? 0) - units;
      if (units < 0) fridge.forgetConsumption(userId, idThen);
      if (held && quantity > 0) {
        // Nothing came or went: it was about its last day.
        const was = units === 0 ? { expiryDate: before?.expiryDate } : { quantity };
        told('updated', fridge.update(held, was), said);
      } else if (held) {
        told('deleted', held, said);
        fridge.remove(held);
      } else if (quantity > 0) {
        const again = { ...(before as FridgeFields), quantity, clientId: againName(id) };
        told('created', fridge.create(userId, again), said);
      }
    },
  };
}

function cabinetStock(service: Service): Stock {
  const { items, categories } = cabinetActions(service);
  const place = 'cabinet';
  const words = 'inCabinet';
  /** With its drawer's type, by which its card gets a picture. */
  const told = (stored: StoredRecord<CabinetItemFields>) => {
    const item = items.told(stored) as ReturnType<typeof items.told> & { category?: { type: string } };
    return { item, more: { categoryType: item.category?.type ?? typeOf(item.name) } };
  };
  return {
    items: (said) =>
      items.list(said.userId).flatMap((before) => {
        if (before.fields.status !== 'active') return [];
        const { item } = told(before);
        return {
          ...item,
          days: getCabinetCountdown(item, said.now, said.zone)?.days ?? null,
          take(units) {
            const left = told(items.update(before, withoutUnits(before.fields, said.now, units)));
            const [words, type] = left.item.quantity
              ? (['eaten', 'CABINET_ITEM_UPDATED'] as const)
              : (['usedUp', 'CABINET_ITEM_DEPLETED'] as const);
            return { place, words, tool: 'consumeCabinetItem', type, before, ...left };
          },
          keepUntil(expiryDate) {
            const kept = told(items.update(before, { expiryDate }));
            return { place, words, tool: 'updateCabinetItem', type: 'CABINET_ITEM_UPDATED', before, ...kept };
          },
        };
      }),

    put({ name, quantity, unit, expiryDate }, { userId, now, zone }) {
      const tool = 'addCabinetItem';
      // Also what was used up is there again.
      const before = items
        .list(userId)
        .find(
          ({ fields }) =>
            isSameName(fields.name, name) &&
            fields.status !== 'archived' &&
            (expiryDate === null ||
              fields.status === 'empty' ||
              isSameDay(fields.expiryDate, expiryDate, zone)),
        );
      if (!before) {
        const category = categories.list(userId).find(({ fields }) => fields.type === typeOf(name));
        const supply = {
          name,
          quantity,
          expiryDate,
          unit: unit ?? 'piece',
          categoryId: category?.id ?? null,
        };
        const made = items.create(userId, items.input.parse(supply));
        return { place, words, tool, type: 'CABINET_ITEM_ADDED', ...told(made) };
      }
      const { fields } = before;
      // The dates of what was used up went with it.
      const dates = fields.status === 'empty' && {
        expiryDate,
        consumptionStartDate: fields.consumptionDays ? new Date(now).toISOString() : null,
      };
      const stored = items.update(before, { ...dates, ...unitsOf(fields, quantity) });
      return { place, words, tool, type: 'CABINET_ITEM_REFILLED', before, ...told(stored) };
    },

    takeBack({ id, before, units }, { userId }) {
      const held = items.find(userId, id);
      if (held && before) {
        const { expiryDate, consumptionStartDate } = before as CabinetItemFields;
        items.update(held, { expiryDate, consumptionStartDate, ...unitsOf(held.fields, -units) });
      } else if (held) items.remove(held);
    },
  };
}

/** With some more units; it is no count, as what a device took before still goes off. */
function unitsOf({ quantity: of }: Pick<Stocked, 'quantity'>, more: number) {
  const quantity = Math.max(0, of + more);
  return {
    quantity,
    status: quantity > 0 ? ('active' as const) : ('empty' as const),
    taken: { of, id: randomBase36(10) },
  };
}

const typeOf = (name: string) => groceryIn(name)?.category ?? 'other';

const againName = (id: number) => `again ${id}`;

const isSameName = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

/** Some days of expiry were kept as moments. */
const isSameDay = (one: string | null, other: string | null, zone: string) =>
  one === other || calendarDaysBetween(one, other, zone) === 0;
