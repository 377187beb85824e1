import { billTermsIn } from './billTermsIn';
import { BILL, PRICED, TO_LIST } from './billWords';
import type { ChatLanguage } from './languageOf';
import { hearOrder } from './orders';
import { plainWords } from './plainWords';
import { startIn } from './startIn';
import { partsOfPhrase } from './withoutAccents';

export interface SubscriptionCommand {
  command: 'add' | 'list';
  /** The words for the bill, with its price and all else. */
  what: string;
  language: ChatLanguage;
}

/** What people say of their bills: that there is a new one, or which there are. */
export function hearSubscriptionCommand(text: string, own: ChatLanguage): SubscriptionCommand | null {
  const plain = plainWords(text);
  const order = hearOrder(BILL, text, own);
  if (order && !(order.before && order.after)) {
    const { verb, language } = order;
    const what = order.before || order.after;
    if (verb === 'make' && what && !TO_LIST.test(what)) return { command: 'add', what, language };
    if (!what && (!verb || verb === 'show')) return { command: 'list', what, language };
  }
  const priced = PRICED.map((phrase) => partsOfPhrase(phrase, plain)?.what?.trim()).find(Boolean);
  // "I subscribed to the news" tells no bill as long as it costs nothing.
  if (priced && billTermsIn(priced, own).price !== null)
    return { command: 'add', what: priced, language: own };
  return isBareBill(plain, own) ? { command: 'add', what: plain, language: own } : null;
}

/** "Film club, 9.99 a month since May": a name, and then nothing but what it costs. */
function isBareBill(plain: string, language: ChatLanguage): boolean {
  const [, name = '', terms = ''] = /^([^,，、:：\n]{2,40})[,，、:：]\s*(.+)$/s.exec(plain) ?? [];
  if (!name || /\d/.test(name)) return false;
  const { rest } = startIn(terms, language, 0, 'UTC');
  const { price, billingCycle, words } = billTermsIn(rest, language);
  return price !== null && !!billingCycle && words === '';
}
