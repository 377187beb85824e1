/*
 * Builds the two cabinet replies of the chat, bound to one service. Listing only reads: the active
 * items are sorted by countdown, cut to a maximum and turned into text. Taking out finds one
 * active item by name, writes its new quantity and status, and builds the answer from the item as
 * it stands after that write.
 */
import { amountText } from '../../../../../src/domain/household/amountText';
import { byCountdown, getCabinetCountdown } from '../../../../../src/domain/household/cabinetCountdown';
import { withoutOneUnit } from '../../../../../src/domain/household/cabinetItem';
import type { Service } from '../../../../core/area';
import { cabinetActions } from '../../../household/cabinetActions';
import { appTexts } from '../../answers/appTexts';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { stockAnswer } from './stockAnswer';
import { meansAll, thingCalled } from './stockWords';

/** What the assistant tells of the cabinet, and what it takes out of it. */
export function cabinetTalk(service: Service) {
  const { items, categories } = cabinetActions(service);
  const active = (userId: string) => items.list(userId).filter(({ fields }) => fields.status === 'active');
  return {
    list({ userId, language, now, zone }: Said): Answer {
      const texts = HOUSEHOLD_TEXTS[language];
      const t = appTexts(language);
      const supplies = byCountdown(active(userId).map(items.told), (item) =>
        getCabinetCountdown(item, now, zone),
      );
      if (supplies.length === 0) return { text: texts.noSupplies, tools: [QUERY] };
      // The cut comes after the sorting, so what falls away is the end of the countdown order.
      const rows = supplies
        .slice(0, MOST_ROWS)
        .map(({ name, quantity, unit }) =>
          say('- {name} ({amount})', { name, amount: amountText(quantity, unit, 'cabinet.units', t) }),
        );
      return { text: [texts.cabinet, '', ...rows].join('\n'), tools: [QUERY] };
    },

    /** Null when nothing there is called so. */
    takeOut(what: string, said: Said): Answer | null {
      // Only active items are searched, so one whose status is already "empty" is not found and
      // gives null.
      const before = thingCalled(what, active(said.userId));
      if (!before) return null;
      // "Empty" is one bottle, "we're out of it" all of them.
      const rest = meansAll(said.text)
        ? { quantity: 0, status: 'empty' as const }
        : withoutOneUnit(before.fields, said.now);
      const item = items.told(items.update(before, rest));
      const { quantity, categoryId } = item;
      const texts = HOUSEHOLD_TEXTS[said.language];
      // An item without a category, or whose category isn't found, is told as "other".
      const category = categoryId === null ? null : categories.find(said.userId, categoryId);
      // Wording and type both hang on the quantity left: 3 bottles all gone leave 0, hence usedUp
      // and CABINET_ITEM_DEPLETED.
      return stockAnswer({
        words: quantity > 0 ? texts.eaten : texts.usedUp,
        place: 'cabinet',
        type: quantity > 0 ? 'CABINET_ITEM_UPDATED' : 'CABINET_ITEM_DEPLETED',
        tool: 'consumeCabinetItem',
        changes: [{ before, item, more: { categoryType: category?.fields.type ?? 'other' } }],
      });
    },
  };
}

const MOST_ROWS = 30;

const QUERY: ToolUse = { name: 'queryCabinetItems', kind: 'read', ms: 300 };
