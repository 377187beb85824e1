import { billTermsIn } from './billTermsIn';
import type { ChatLanguage } from './languageOf';
import { plainWords } from './plainWords';
import { startIn } from './startIn';
import { languagesOf } from './taskCommands';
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
  for (const language of languagesOf(plain, own)) {
    const { list, add, priced } = PHRASES[language];
    if (list.some((phrase) => partsOfPhrase(phrase, plain)) && !ADVICE.test(plain))
      return { command: 'list', what: '', language };
    for (const phrase of [...add, ...priced]) {
      const what = partsOfPhrase(phrase, plain)?.what?.trim();
      if (!what || TO_LIST.test(what)) continue;
      // "I subscribed to the news" tells no bill as long as it costs nothing.
      if (add.includes(phrase) || billTermsIn(what, language).price !== null)
        return { command: 'add', what, language };
    }
  }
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

/** "Add the subscription renewal to my tasks" */
const TO_LIST =
  /^renewal|(?:list|tasks?|to-?dos?|calendar|liste|aufgaben|kalender|tâches|lista|tareas|attività|danh sách|リストに|清单里?|清單裡?|목록에)$/i;

/** Wants another answer than the list of one's own. */
const ADVICE =
  /(?<!\p{L})(?:should|best|good|cancel|recommend|soll(?:te)?|beste[nrs]?|gute[nrs]?|kündigen|devrais|meilleurs?|résilier|debería|mejor(?:es)?|cancelar|dovrei|miglior[ei]?|disdire|nên|hủy)(?!\p{L})|取消|推荐|推薦|怎么|怎麼|解約|おすすめ|취소|해지|추천/iu;

type Phrases = Record<'list' | 'add' | 'priced', RegExp[]>;

const CHINESE: Phrases = {
  list: [
    /^(?:我)?(?:现在|現在)?(?:有|订了|訂了)?(?:什么|什麼|哪些|多少)(?:个|個)?(?:订阅|訂閱).*$/,
    /^(?:看看|看一下|查看|显示|顯示|列出|打开|打開)?(?:我)?的?(?:所有)?(?:订阅|訂閱)(?:列表|清单|清單|一共多少钱|一共多少錢|每月多少钱|每月多少錢)?$/,
  ],
  add: [
    /^(?:帮我|幫我)?(?:添加|新增|增加|新建|记录|記錄|加)(?:一?(?:个|個|项|項))?新?的?(?:订阅|訂閱)[:：，,\s]*(?<what>.+)$/,
    /^新(?:订阅|訂閱)[:：，,\s]*(?<what>.+)$/,
    /^把(?<what>.+?)(?:加到|加入|添加到|新增到)(?:我的)?(?:订阅|訂閱).*$/,
  ],
  priced: [/^我?(?:刚|剛)?(?:订阅|訂閱|订|訂)了(?<what>.+)$/],
};

const PHRASES: Record<ChatLanguage, Phrases> = {
  en: {
    list: [
      /^(?:show|list|see|what|which|how (?:much|many))\b.*\bsubscriptions?\b.*$/,
      /^(?:all )?(?:of )?my subscriptions$/,
    ],
    add: [
      /^(?:(?:add|track|create|log|new|remember|keep track of)\s+)(?:an? |the |my |another )?(?:new |monthly |yearly )*subscription(?: to| for| called| named)?\s*:?\s+(?<what>.+)$/,
      /^(?:add|track|log)\s+(?<what>.+?)\s+(?:as an?|to my|to the) (?:new )?subscriptions?$/,
    ],
    priced: [
      /^i(?:'ve| have|'m| am)? (?:just |now )?(?:subscribed?|signed up) (?:to|for)\s+(?<what>.+)$/,
      /^(?:add|track|log|new)\s+(?:an? |my |another )?(?:new |monthly |yearly )*(?:bill|membership)(?: for| to)?\s*:?\s+(?<what>.+)$/,
      /^(?:add|track|log)\s+(?:an? |my |the )?(?<what>\S.*?\s(?:membership|subscription)(?!\p{L}).+)$/u,
    ],
  },
  de: {
    list: [
      /^(?:zeig|zeige|welche|was|wie ?viele?|liste)\b.*(?:\babos?\b|abonnements?).*$/,
      /^(?:alle )?meine (?:abos|abonnements)$/,
    ],
    add: [
      /^(?:(?:füge?|erstelle?|leg|lege|trag|trage|nimm|merk dir|merke dir)\s+)?(?:mir )?(?:ein |das |mein )?(?:neues )?(?:abo|abonnement)(?: hinzu| an| ein| auf)?(?: für| namens)?\s*:?\s+(?!ist|war|ich\b)(?<what>.+?)(?: (?:hinzu|an|ein|auf|hinzufügen|anlegen|eintragen))?$/,
      /^(?:füge?|nimm|trag|trage)\s+(?<what>.+?)\s+(?:als|zu meinen) (?:neues )?(?:abos?|abonnements?)(?: hinzu| auf| ein)?$/,
    ],
    priced: [/^ich habe (?:gerade |jetzt )?(?<what>.+?) (?:abonniert|abgeschlossen)$/],
  },
  ja: {
    list: [
      /^(?:私の|今の)?(?:サブスク|定期購読)(?:リプション)?(?:は|を|って)?(?:何|なに|どれ|いくら|見せ|教え|一覧|リスト|確認|表示).*$/,
      /^(?:私の)?サブスクは?$/,
    ],
    add: [
      /^新しい(?:サブスク|定期購読)\s*[:：、は]?\s*(?<what>.+)$/,
      /^(?:サブスク|定期購読)(?:リプション)?(?:を|に)?(?:追加|登録|記録)(?:して(?:ください)?)?\s*[:：、]\s*(?<what>.+)$/,
      /^(?:サブスク|定期購読)に(?<what>.+?)を?(?:追加|登録|加え).*$/,
      /^(?<what>.+?)を(?:サブスク|定期購読)に(?:追加|登録|加え).*$/,
    ],
    priced: [/^(?<what>.+?)(?:を|に)(?:契約|登録|加入)し(?:た|ました)$/],
  },
  zh: CHINESE,
  'zh-TW': CHINESE,
  'zh-HK': CHINESE,
  ko: {
    list: [
      /^(?:내 |나의 |제 )?구독(?:은|이|을|들|들은|들을)?\s*(?:뭐|무엇|얼마|보여|알려|목록|리스트|확인).*$/,
      /^(?:내 |나의 |제 )구독$/,
    ],
    add: [
      /^(?:새|새로운) 구독\s*:?\s*(?<what>.+?)$/,
      /^구독(?:을|에)?\s*(?:추가|등록)(?:\s*해)?(?:\s*줘)?(?:요)?\s*[:：,]?\s+(?<what>.+)$/,
      /^구독에\s*(?<what>.+?)(?:을|를)?\s*(?:추가|등록|넣어).*$/,
      /^(?<what>.+?)(?:을|를)?\s*구독에\s*(?:추가|등록|넣).*$/,
    ],
    priced: [/^(?<what>.+?)(?:을|를)?\s*구독(?:했어|했어요|했습니다|하기 시작했어)$/],
  },
  fr: {
    list: [
      /^(?:montre|affiche|liste|quels?|voir|combien)\b.*\babonnements?\b.*$/,
      /^(?:tous )?mes abonnements$/,
    ],
    add: [
      /^(?:(?:ajoute|crée|créer|ajouter|note|noter)[rz]?\s+)?(?:moi )?(?:un |l'|mon )?(?:nouvel )?abonnement(?: à| pour| au)?\s*:?\s+(?!est|que\b)(?<what>.+)$/,
      /^(?:ajoute|mets|note)\s+(?<what>.+?)\s+(?:comme|à|dans) (?:un |mes )?(?:nouvel )?abonnements?$/,
    ],
    priced: [/^je (?:me suis|suis) abonnée? (?:à|au)\s+(?<what>.+)$/],
  },
  es: {
    list: [
      /^(?:muestra|muéstrame|enséñame|lista|qué|cuáles|cuántas?|cuánto|ver)\b.*\bsuscripci(?:ón|ones)\b.*$/,
      /^(?:todas )?mis suscripciones$/,
    ],
    add: [
      /^(?:(?:añade|añadir|agrega|agregar|crea|crear|apunta|anota)\s+)?(?:la |una |mi )?(?:nueva )?suscripción(?: nueva)?(?: a| de| para)?\s*:?\s+(?!es\b|que\b)(?<what>.+)$/,
      /^(?:añade|agrega|pon|apunta)\s+(?<what>.+?)\s+(?:como|a) (?:una |mis )?(?:nueva )?suscripci(?:ón|ones)$/,
    ],
    priced: [/^me he suscrito a\s+(?<what>.+)$/, /^me suscribí a\s+(?<what>.+)$/],
  },
  it: {
    list: [
      /^(?:mostra|mostrami|elenca|quali|quanti|quanto|vedi)\b.*\babbonament[oi]\b.*$/,
      /^(?:tutti )?(?:i )?miei abbonamenti$/,
    ],
    add: [
      /^(?:(?:aggiungi|crea|segna|annota)\s+)?(?:l'|un |il mio )?(?:nuovo )?abbonamento(?: a| per| di)?\s*:?\s+(?!è|che\b)(?<what>.+)$/,
      /^(?:aggiungi|metti|segna)\s+(?<what>.+?)\s+(?:come|ai|tra i) (?:un |miei )?(?:nuovo )?abbonament[oi]$/,
    ],
    priced: [/^mi sono abbonat[oa] a\s+(?<what>.+)$/],
  },
  vi: {
    list: [
      /^(?:xem|cho (?:mình|tôi) xem|liệt kê|những|có)\s.*(?:gói đăng ký|thuê bao).*$/,
      /^(?:các |những )?gói đăng ký(?: của (?:mình|tôi))?$/,
    ],
    add: [
      /^(?:thêm|tạo|ghi|lưu)\s+(?:một )?(?:gói )?đăng ký(?: mới)?\s*:?\s+(?<what>.+)$/,
      /^gói đăng ký mới\s*:?\s+(?<what>.+)$/,
      /^(?:thêm|đưa)\s+(?<what>.+?)\s+vào (?:các )?gói đăng ký$/,
    ],
    priced: [/^(?:mình|tôi) (?:vừa |đã )?đăng ký\s+(?<what>.+)$/],
  },
};
