import type { CurrencyCode } from '../../../../src/domain/subscriptions/currencies';
import type { BillingCycle } from '../../../../src/domain/subscriptions/subscription';
import type { ChatLanguage } from './languageOf';

export const GAP = '\ufffc';

export const CYCLE = '\ufffb';

const word = (words: string) => String.raw`(?<![\p{Script=Latin}])(?:${words})(?![\p{Script=Latin}])`;

const per = (unit: string) =>
  String.raw`(?:/\s*|(?<![\p{Script=Latin}])(?:an?|per|each|every|pro|im|jeden|jedes|je|par|chaque|al|por|cada|a la|all'|ogni|mỗi|một|hàng)\s+)(?:${unit})(?![\p{Script=Latin}])`;

const anyOf = (...parts: string[]) => new RegExp(parts.join('|'), 'iu');

export const CYCLES: [BillingCycle | 'other', RegExp][] = [
  [
    'other',
    anyOf(
      per('weeks?|quarter|woche|quartal|semaine|trimestre|semana|settimana|tuần|quý'),
      word(
        'weekly|quarterly|wöchentlich|vierteljährlich|hebdomadaire|trimestriel|semanal|trimestral|settimanale|trimestrale',
      ),
      '每周|每週|每季度?|毎週|週額|3か月ごと|매주|분기마다',
    ),
  ],
  [
    'monthly',
    anyOf(
      per('months?|mo|monat|mois|mes|mese|tháng'),
      word('monthly|monatlich|mensuel(?:lement)?|mensual(?:es|mente)?|mensil[ei]|mensilmente'),
      '毎月|月々|月額|ひと月|1[かヶ]月|[每一]个?個?月|月付|月费|月費|매달|매월|월간|한 달에?|(?<!\\d)월 ?(?=[\\d₩$])',
    ),
  ],
  [
    'yearly',
    anyOf(
      per('years?|yr|jahr|ans?|année|año|anno|năm'),
      word('yearly|annually|jährlich|annuel(?:lement)?|anual(?:es|mente)?|annual[ei]|annualmente'),
      '毎年|年額|年間|(?<![\\d今来去])年 ?(?=[\\d¥￥])|[每一]年|年付|年费|年費|매년|연간|일 ?년에?|1년에|연 ?(?=[\\d₩$])',
    ),
  ],
  [
    'once',
    anyOf(
      word('once|one[- ]time|einmalig|une (?:seule )?fois|una (?:sola )?vez|pago único|una tantum|một lần'),
      '買い切り|一回のみ|一次性|买断|買斷|일회성|한 번만?',
    ),
  ],
];

/** "HK$" stands before "$", so that it is found whole. The last row has what bills can't be kept in. */
export const CURRENCIES: [CurrencyCode | null, string][] = [
  ['HKD', 'HK\\$|HKD|港[币幣元]|蚊'],
  [null, 'NT\\$|TWD|新?[台臺][币幣]|₫|VND|đồng|đ|CHF|Franken|francs?|₹|rupees?|CA\\$|A\\$|CAD|AUD'],
  ['USD', 'US\\$|USD|US dollars?|dollars?|bucks|dólares?|dollari|美[元金]|ドル|달러|đô(?: la)?(?: Mỹ)?'],
  ['EUR', '€|EUR|euros?|[欧歐](?:元|(?![洲美盟]))|ユーロ|유로'],
  ['GBP', '£|GBP|pounds?|quid|Pfund|livres?|libras?|sterline|英[镑鎊]|ポンド|파운드'],
  ['JPY', 'JP¥|JPY|yen|円|日[元圓]|엔'],
  ['KRW', '₩|KRW|won|원|[韩韓]元'],
  ['CNY', 'CN¥|CNY|RMB|yuan|人民[币幣]'],
];

/** Signs of several currencies. */
const SHARED = '¥|\\$|元|块钱?|塊錢?';

const SIGN = [...CURRENCIES.map(([, signs]) => signs), SHARED].join('|');

export const THOUSANDS: Record<string, number> = {
  ...{ k: 1000, 천: 1000, 千: 1000, 만: 10_000, 万: 10_000, 萬: 10_000 },
};

const NUMBER = String.raw`(?<number>(?:\d(?:[\d.,]*\d)?|(?=만))(?:k(?![\p{L}])|[천千]|[만万萬](?: ?\d[천千]|\d{4}(?!\d))?)?)`;

export const PRICES = [
  // "12 euros 50", "12€50"
  String.raw`(?<![\d.,])(?<number>\d+)\s*(?<after>${SIGN})\s*(?<cents>\d\d)(?=\s*(?:[,，${CYCLE}]|$))`,
  String.raw`(?<before>(?<!\p{Script=Latin}|\d\s*)(?:${SIGN}))\s*${NUMBER}`,
  String.raw`${NUMBER}\s*(?<after>(?:${SIGN})(?![\p{Script=Latin}]))`,
  String.raw`${NUMBER}\s*(?=(?:(?:of|del?|di)\s)?${CYCLE})`,
  String.raw`(?<=${CYCLE}\s*)${NUMBER}`,
  String.raw`(?<=${CYCLE}.{1,5}\s)${NUMBER}(?=\s*$)`,
  // A number that ends the sentence, but not that of "Club 21".
  String.raw`(?<=[,:，、：]\s*)${NUMBER}(?=\s*$)|(?<![\d.,])(?<last>\d+[.,]\d\d)(?!\d)`,
].map((price) => new RegExp(price, 'iu'));

export const OWN_CURRENCY: Partial<Record<ChatLanguage, CurrencyCode>> = {
  ...{ en: 'USD', de: 'EUR', fr: 'EUR', es: 'EUR', it: 'EUR' },
  ...{ ja: 'JPY', ko: 'KRW', zh: 'CNY', 'zh-HK': 'HKD' },
};

/** What stands around a name, and is no part of it. */
export const LEADS =
  /^(?:[\s"“”„«»「」『』()\-–.]|(?:for|to|it['’]s|it costs|costs?|at|für|zu|(?:das |es )?sind|kostet|c['’]est|son|sono|pour|à|coûte|para|por|a|cuesta|per|costa|với giá|giá|は|が|で|を|に|的|是|은|는|이|가)(?=\s|$))+/i;

export const TRAILS =
  /(?:[\s"“”„«»「」『』()\-–.!?。！？]|(?<!\S)(?:for|at|is|costs?|für|kostet|zu|pour|à|coûte|por|a|cuesta|per|costa|với giá|giá)|(?<=.)(?:は|が|で|を|に|的|要|은|는|이|가|에|이고))+$/i;

/** What it cost before: "25 instead of 20" */
export const INSTEAD =
  /(?<!\p{L})(?:instead of|rather than|(?:an)?statt|au lieu de|en (?:vez|lugar) de|invece di|anziché|thay vì)\P{L}*\d[\d.,]*/iu;

/** "The water bill is paid" */
export const PAID =
  /(?<!\p{L})(?:paid|bezahlt|überwiesen|payée?s?|réglée?s?|pagad[oa]s?|pagué|pagat[oaie]|(?:trả|đóng) (?:tiền|rồi))(?!\p{L})|払った|払いました|支払い済|交了|交过|付了|缴了|繳了|繳過|付過|(?:요금|세|비|값) ?(?:냈|납부)/iu;

/** Somebody has still to cancel it: "cancel netflix for me", not "cancelled netflix". */
export const TO_END =
  /(?<!\p{L})(?:cancel(?:l?ing)?|unsubscribe|terminate|get (?:me )?(?:rid|out) of|(?:don't|do not) renew|kündige?n?|stornieren?|absagen|(?:ab(?:zu)?)(?:bestellen|melden)|(?:bestelle?|melde?)(?= .* ab(?!\p{L}))|résilie[rz]?|annule[rz]?|désabonne[rz]?|cancel(?:a|ar|[ae]rl[oae])|anula(?:r(?:l[oa])?)?|da(?:r|me|rme) de baja|disdi(?:re|ci|rl[oa])|(?:annull|cancell|disattiv)a(?:re|rl[oa])?|(?<!(?:đã|vừa|mới|cũng) )(?:hủy|huỷ|ngưng|ngừng)(?![^,.]*(?:rồi|xong)))(?!\p{L})|(?:解約|退会|キャンセル)(?:し(?:て(?![いきあし])|た[いく]|と[いか]|な[きいくけ])|する)|(?:해지|취소|탈퇴)(?:해(?!지|[서요]? ?(?:버|놨|뒀))|하(?:고 ?싶|기|자|려|러|면))|끊(?:어 ?[줘야]|고 ?싶|어야)|(?:取消|退[订訂掉]|停掉|解[约約])(?![ぁ-ん]|.*[了过過])|[别別]再?[续續]|不要再?[续續]/iu;

/** "Add the subscription renewal to my tasks", "add cancel netflix subscription" */
export const TO_LIST =
  /^(?:renewal|cancel|résili|annul|disd|kündig|hủy|huỷ)|(?:list|tasks?|to-?dos?|calendar|liste|aufgaben|kalender|tâches|lista|tareas|attività|danh sách|リストに|清单里?|清單裡?|목록에)$/i;

/** These may tell of anything, unless it has a price. */
export const PRICED = [
  /^(?:add|track|log|new)\s+(?:an? |my |another )?(?:new |monthly |yearly )*(?:bill|membership)(?: for| to)?\s*:?\s+(?<what>.+)$/,
  /^(?:add|track|log)\s+(?:an? |my |the )?(?<what>\S.*?\s(?:membership|subscription)(?!\p{L}).+)$/u,
];

/** "Das Zeitungsabo" is that of the newspaper, and "gym's" is short for "gym is". */
export const CONTRACT =
  /(?<=\p{L})['’]s(?!\p{L})|(?<=\p{L}{3})s?-?(?:abo(?:nnement)?|vertrag|mitgliedschaft|rechnung)(?!\p{L})/giu;
