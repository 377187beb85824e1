import { billTermsIn } from './billTermsIn';
import type { ChatLanguage } from './languageOf';
import { hearOrder, type Nouns } from './orders';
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

/** "Add the subscription renewal to my tasks", "add cancel netflix subscription" */
const TO_LIST =
  /^(?:renewal|cancel|résili|annul|disd|kündig|hủy|huỷ)|(?:list|tasks?|to-?dos?|calendar|liste|aufgaben|kalender|tâches|lista|tareas|attività|danh sách|リストに|清单里?|清單裡?|목록에)$/i;

const CHINESE = '订阅|訂閱';
const BILL: Nouns = {
  en: 'subscriptions?',
  de: 'abos?|abonnements?',
  fr: 'abonnements?',
  es: 'suscripci(?:ón|ones)',
  it: 'abbonament[oi]',
  vi: '(?:gói )?đăng ký|thuê bao',
  ja: 'サブスク(?:リプション)?|定期購読',
  ko: '구독',
  ...{ zh: CHINESE, 'zh-TW': CHINESE, 'zh-HK': CHINESE },
};

/** These may tell of anything, unless it has a price. */
const PRICED = [
  /^i(?:'ve| have|'m| am)? (?:just |now )?(?:subscribed?|signed up) (?:to|for)\s+(?<what>.+)$/,
  /^(?:add|track|log|new)\s+(?:an? |my |another )?(?:new |monthly |yearly )*(?:bill|membership)(?: for| to)?\s*:?\s+(?<what>.+)$/,
  /^(?:add|track|log)\s+(?:an? |my |the )?(?<what>\S.*?\s(?:membership|subscription)(?!\p{L}).+)$/u,
  /^ich habe (?:gerade |jetzt )?(?<what>.+?) (?:abonniert|abgeschlossen)$/,
  /^je (?:me suis|suis) abonnée? (?:à|au)\s+(?<what>.+)$/,
  /^me (?:he suscrito|suscribí) a\s+(?<what>.+)$/,
  /^mi sono abbonat[oa] a\s+(?<what>.+)$/,
  /^(?:mình|tôi) (?:vừa |đã )?đăng ký\s+(?<what>.+)$/,
  /^(?<what>.+?)(?:を|に)(?:契約|登録|加入)し(?:た|ました)$/,
  /^(?<what>.+?)(?:을|를)?\s*구독(?:했어|했어요|했습니다|하기 시작했어)$/,
  /^我?[刚剛]?(?:订阅|訂閱|订|訂)了(?<what>.+)$/,
];
