import type { Service } from '../../../../core/area';
import { cabinetDesk } from '../../../household/cabinetDesk';
import { announce, type FridgeFields, fridgeDesk } from '../../../household/fridgeDesk';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import type { Ability } from '../../assistantTypes';
import { toTakeBack } from '../areaMemory';
import { AREA, type StockUndo } from './stockUndo';

/** Puts the stock back as it was before the assistant's last change. */
export function takeBackStock(service: Service): Ability {
  const fridge = fridgeDesk(service);
  const { items } = cabinetDesk(service);
  return (said) => {
    const done = toTakeBack<StockUndo>(AREA, said);
    if (!done) return null;
    for (const { id, before } of done.way.fridge ?? []) {
      const held = fridge.find(said.userId, id);
      if (!before && held) {
        announce(said.push, 'deleted', fridge.told(held), 'assistant');
        fridge.remove(held);
      } else if (before) {
        // What was eaten up is gone, and comes back as something new.
        const item = held ? fridge.update(held, before) : fridge.create(said.userId, before as FridgeFields);
        fridge.forgetConsumption(said.userId, id);
        announce(said.push, held ? 'updated' : 'created', fridge.told(item), 'assistant');
      }
    }
    for (const { id, before } of done.way.cabinet ?? []) {
      const held = items.find(said.userId, id);
      if (held && before) items.update(held, before);
      else if (held) items.remove(held);
    }
    return {
      text: HOUSEHOLD_TEXTS[said.language].undone,
      metadata: { undoneMessageId: done.id },
      tools: [{ name: 'updateFridgeItem', kind: 'write', ms: 300 }],
    };
  };
}
