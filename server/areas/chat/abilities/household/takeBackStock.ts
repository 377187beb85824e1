import { randomBase36 } from '../../../../../src/platform/randomId';
import type { Service } from '../../../../core/area';
import { type CabinetItemFields, cabinetActions } from '../../../household/cabinetActions';
import { announce, type FridgeFields, fridgeActions } from '../../../household/fridgeActions';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import type { Ability, Said, ToolUse } from '../../assistantTypes';
import { takenBack } from '../areaMemory';
import { AREA, type StockUndo } from './stockUndo';

/** Takes the assistant's last change of the stock back; what somebody has eaten or used since stays so. */
export function takeBackStock(service: Service): Ability {
  const fridge = fridgeActions(service);
  const { items } = cabinetActions(service);
  /** What was eaten up comes back as something new, by a name that tells older steps of it. */
  const idNow = (userId: string, id: number): number => {
    const again = fridge.find(userId, againName(id))?.id ?? fridge.deletedId(userId, againName(id));
    return again ? idNow(userId, again) : id;
  };
  const undo = (
    { fridge: food = [], cabinet: supplies = [] }: StockUndo,
    { userId, push, language }: Said,
  ) => {
    for (const { id: idThen, before, units } of food) {
      const id = idNow(userId, idThen);
      const held = fridge.find(userId, id);
      const quantity = (held?.fields.quantity ?? 0) - units;
      if (units < 0) fridge.forgetConsumption(userId, idThen);
      if (held && quantity > 0) {
        // Nothing came or went: it was about its last day.
        const was = units === 0 ? { expiryDate: (before as FridgeFields).expiryDate } : { quantity };
        announce(push, 'updated', fridge.told(fridge.update(held, was)), 'assistant');
      } else if (held) {
        announce(push, 'deleted', fridge.told(held), 'assistant');
        fridge.remove(held);
      } else if (quantity > 0) {
        const fields = { ...(before as FridgeFields), quantity };
        const item = fridge.create(userId, { ...fields, clientId: againName(id) });
        announce(push, 'created', fridge.told(item), 'assistant');
      }
    }
    for (const { id, before, units } of supplies) {
      const held = items.find(userId, id);
      if (held && before) {
        const { expiryDate, consumptionStartDate } = before as CabinetItemFields;
        const quantity = Math.max(0, held.fields.quantity - units);
        const status = quantity > 0 ? 'active' : 'empty';
        const taken = { of: held.fields.quantity, id: randomBase36(10) };
        items.update(held, { expiryDate, consumptionStartDate, quantity, status, taken });
      } else if (held) items.remove(held);
    }
    return HOUSEHOLD_TEXTS[language].undone;
  };
  return (said) => takenBack<StockUndo>(AREA, said, SAVE, (way) => undo(way, said));
}

const SAVE: ToolUse = { name: 'updateFridgeItem', kind: 'write', ms: 300 };

const againName = (id: number) => `again ${id}`;
