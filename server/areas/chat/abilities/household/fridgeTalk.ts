/*
 * Answers what is in the fridge, notes how long something there keeps, and books what was eaten.
 * The listing only reads; the other two match the spoken names against the user's stock, write
 * through the shared actions, announce each written item and then build the answer from the
 * entries before and after. Eating may touch several entries in one message, and its amounts are
 * checked before the first of them is written.
 */
import { amountText } from '../../../../../src/domain/household/amountText';
import { expiryLabel, getDaysRemaining } from '../../../../../src/domain/household/fridgeExpiry';
import type { Service } from '../../../../core/area';
import { dayFromToday } from '../../../household/dayFromToday';
import { announce, fridgeActions } from '../../../household/fridgeActions';
import { appTexts } from '../../answers/appTexts';
import { HOUSEHOLD_TEXTS } from '../../answers/householdTexts';
import { say } from '../../answers/say';
import type { Answer, Said, ToolUse } from '../../assistantTypes';
import { thingsIn } from '../../understanding/thingsIn';
import { halfOf } from './halfOf';
import { stockAnswer } from './stockAnswer';
import { meansAll, thingCalled } from './stockWords';

/**
 * The limit is inclusive: 3 days left is listed, 4 is not. There is no lower bound, so a negative
 * count is listed too.
 */
const SOON_DAYS = 3;
/** Of these nobody means one unit by "we ate the chicken". */
const MEASURES = ['gram', 'ml', 'kg'];

/** What the assistant tells of the fridge, and what it takes out of it. */
export function fridgeTalk(service: Service) {
  const actions = fridgeActions(service);
  return {
    list(which: 'fridge' | 'expiring', { userId, language, now, zone }: Said): Answer {
      const texts = HOUSEHOLD_TEXTS[language];
      const t = appTexts(language);
      const items = actions.list(userId).map(({ fields }) => ({
        ...fields,
        days: getDaysRemaining(fields.expiryDate, now, zone),
      }));
      if (items.length === 0) return { text: texts.noFood, tools: [QUERY] };
      // Items without a date count as infinitely far off and go last. Two of them give Infinity
      // minus Infinity, which is NaN, and the "|| 0" turns that into a tie.
      const shown = items
        .filter(({ days }) => which === 'fridge' || (days !== null && days <= SOON_DAYS))
        .sort((a, b) => (a.days ?? Number.POSITIVE_INFINITY) - (b.days ?? Number.POSITIVE_INFINITY) || 0);
      if (shown.length === 0) return { text: texts.nothingExpires, tools: [QUERY] };
      const rows = shown.slice(0, MOST_ROWS).map(({ name, quantity, unit, days }) => {
        const about = [
          amountText(quantity, unit, 'fridge.units', t),
          ...(days === null ? [] : [expiryLabel(days, t)]),
        ];
        return `- ${say('{name}', { name })} (${about.join(' · ')})`;
      });
      return { text: [texts[which], '', ...rows].join('\n'), tools: [QUERY] };
    },

    /** Notes how long something is good that is there already. */
    lasts(what: string, said: Said): Answer | null {
      // Only the first thing named is looked at; the default keeps the destructuring from failing
      // when none is found.
      const [{ name, goodFor } = { name: '', goodFor: 0 }] = thingsIn(what);
      const before = thingCalled(name, actions.list(said.userId));
      // A null goodFor means that no duration was told, so the entry keeps its date.
      if (!before || goodFor === null) return null;
      const item = actions.told(actions.update(before, { expiryDate: dayFromToday(said.zone, goodFor) }));
      announce(said.push, 'updated', item, 'assistant');
      return stockAnswer({
        words: HOUSEHOLD_TEXTS[said.language].inFridge,
        names: `${item.name} (${expiryLabel(goodFor, appTexts(said.language))})`,
        place: 'fridge',
        type: 'FRIDGE_ITEM_UPDATED',
        tool: 'updateFridgeItem',
        changes: [{ before, item }],
      });
    },

    /** Null when nothing there is called so. */
    eat(what: string, said: Said): Answer | null {
      const texts = HOUSEHOLD_TEXTS[said.language];
      const isAll = meansAll(said.text);
      const stock = actions.list(said.userId);
      // Names become ids here without any writing. Half is reckoned from the stock: of 6 eggs it
      // is 3, of 3 it is 1.5.
      const meant = thingsIn(what).flatMap(({ name, quantity }) => {
        const halved = halfOf(name);
        const before = thingCalled(halved ?? name, stock);
        return before ? [{ id: before.id, quantity: halved ? before.fields.quantity / 2 : quantity }] : [];
      });
      // One bad amount refuses the whole message while the stock is still untouched: 1.5 % 1 is
      // 0.5, so it is turned down, and 3 passes.
      if (meant.some(({ quantity }) => quantity <= 0 || quantity % 1)) return { text: texts.noWholeUnits };
      const eaten = meant.flatMap(({ id, quantity }) => {
        // Each entry is fetched again by its id, since the same one may be named twice and the
        // first round has changed its quantity.
        const before = actions.find(said.userId, id);
        if (!before) return [];
        // A quantity of 1 on 500 gram takes all 500, while 200 takes just 200.
        const isMeasured = quantity === 1 && MEASURES.includes(before.fields.unit);
        const consumed = isAll || isMeasured ? before.fields.quantity : quantity;
        const item = actions.consume(before, consumed);
        announce(said.push, 'consumed', item, 'assistant');
        // The card shows how much was eaten.
        const went = Math.min(consumed, before.fields.quantity);
        return { before, item, more: { quantity: went, consumed: went, remaining: item.quantity } };
      });
      // This has to come before the check below, as "every" is true for an empty list.
      if (eaten.length === 0) return null;
      const isLast = eaten.every(({ item }) => item.quantity === 0);
      return stockAnswer({
        words: isLast ? texts.eatenUp : texts.eaten,
        place: 'fridge',
        type: 'FRIDGE_ITEM_CONSUMED',
        tool: 'consumeFridgeItem',
        changes: eaten,
      });
    },
  };
}

const MOST_ROWS = 30;

const QUERY: ToolUse = { name: 'queryFridgeItems', kind: 'read', ms: 300 };
