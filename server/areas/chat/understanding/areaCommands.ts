import { billTermsIn } from './billTermsIn';
import { PRICED, TO_LIST } from './billWords';
import { hearMemoryCommand } from './companionCommands';
import { hearFocusCommand } from './focusCommands';
import { hearGreetingCommand } from './greetingCommands';
import { hearHouseholdCommand } from './householdCommands';
import type { ChatLanguage } from './languageOf';
import { hearOrder, hearRecordOrder, isThis, type Order, partedByLink } from './orders';
import { plainWords } from './plainWords';
import { type Rhythm, rhythmIn } from './rhythmIn';
import { partsOfPhrase } from './withoutAccents';

/** Whether somebody wants something of an area other than the tasks, which hear what is left. */
export const isForArea = (text: string, own: ChatLanguage): boolean =>
  [
    hearFocusCommand,
    hearMemoryCommand,
    hearHouseholdCommand,
    hearBillOrder,
    hearPageOrder,
    hearGreetingCommand,
    hearHabitOrder,
  ].some((hear) => hear(text, own) !== null) || hearRecordOrder('goal', text, own) !== null;

/** With how often and when. */
export type HabitOrder = Order & { rhythm?: Rhythm['habit'] };

/** What people say of their habits, as far as they call them so, and of checking in. */
export function hearHabitOrder(text: string, own: ChatLanguage): HabitOrder | null {
  // "A daily habit"
  const { habit: rhythm, rest } = rhythmIn(text, own);
  const checkIn = hearOrder('checkIn', rest, own);
  if (checkIn?.what) return { ...checkIn, verb: 'check' };
  const order = hearRecordOrder('habit', rest, own, text);
  return order && { ...order, rhythm };
}

/** What is to be written down, and on which page; all that was talked about when it isn't named. */
export type PageOrder = Pick<Order, 'what' | 'language'> & { page?: string };

/** What people say to have something kept on a page. */
export function hearPageOrder(text: string, own: ChatLanguage): PageOrder | null {
  const order = hearOrder('page', text, own);
  if (!order) return null;
  const { verb, what, beside, isNamed, language } = order;
  if (isThis(what, language)) return { what: '', language };
  if (verb !== 'make') return null;
  if (isNamed) return { what, language };
  // "Mint to my balcony (page)"
  const { first, second } = beside ? { first: what, second: beside } : partedByLink(what, language);
  const [item, page] = /^(?:ja|ko)$/.test(language) ? [second, first] : [first, second];
  return item && page ? { what: item, page, language } : null;
}

/** What people want with their bills; `inPassing` hears what they only tell of them. */
export function hearBillOrder(text: string, own: ChatLanguage): Order | null {
  const order = hearRecordOrder('bill', text, own);
  if (order && !TO_LIST.test(order.what)) return order;
  const what = PRICED.map((phrase) => partsOfPhrase(phrase, plainWords(text))?.what).find(Boolean);
  return what && billTermsIn(what, own).price !== null ? { verb: 'make', what, language: own } : null;
}
