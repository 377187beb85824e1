import type { BillingCycle } from '../../../../src/domain/subscriptions/subscription';
import type { ChatLanguage } from './languageOf';
import { eastNumber } from './time/eastNumbers';
import { asWord } from './words';

export const CYCLE = '\ufffb';

const word = (words: string) => String.raw`(?<![\p{Script=Latin}])(?:${words})(?![\p{Script=Latin}])`;

const per = (unit: string) =>
  String.raw`(?:/\s*|(?<![\p{Script=Latin}])(?:an?|per|each|every|pro|im|jeden|jedes|je|par|chaque|al|por|cada|a la|all'|ogni|mỗi|một|hàng)\s+)(?:${unit})(?![\p{Script=Latin}])`;

const THREE = 'three|drei|trois|tres|tre|ba|三|세';
const SIX = 'six|sechs|seis|sei|sáu|六|여섯';

/** "Every three months" */
const everyFew = (number: string) =>
  [
    `(?:every|alle|tous les|cada|ogni|mỗi) (?:${number}) (?:months|monate|mois|meses|mesi|tháng)(?!\\p{L})`,
    `(?:${number}) tháng (?:một|1) lần|每隔?(?:${number})[个個]?月`,
    `(?:${number})(?:[かヶカ]月(?:ごと|に[一1]?回)| ?개월(?:마다|에 한 ?번))`,
  ].join('|');

const everyFewWeeks =
  '(?:every|alle|toutes les|cada|ogni|mỗi) (?:\\d|other|second|two|three|four|zwei|drei|vier|deux|trois|quatre|dos|tres|cuatro|due|tre|quattro|hai|ba|bốn) (?:weeks?|wochen|semaines|semanas|settimane|tuần)(?!\\p{L})|(?:fortnight|bi-?week|quincenal|vierzehntäg|14-tägig)\\p{L}*|每[两兩2](?:周|週|个?星期|個?禮拜)|隔[周週]|隔週|[2二]週間(?:ごと|に[一1]?回)|격주|[2이두] ?주(?:에 한 ?번|마다)|[两兩2](?:周|週)一次|季付|按季';

const oneOf = (...parts: string[]) => new RegExp(parts.join('|'), 'iu');

/** Bills can't be kept in "other" ones, but tasks can. */
export const CYCLES: [BillingCycle | 'other', RegExp][] = [
  [
    'other',
    oneOf(
      per('weeks?|woche|semaine|semana|settimana|tuần|fortnight|quincena'),
      everyFewWeeks,
      '(?:[2二][かヶカ]月|隔月)(?:ごと|に[一1]?回|払い)?|(?:2 ?개월|두 ?달)(?:마다|에 한 ?번)|격월',
      word('weekly|wöchentlich|hebdomadaire|semanal|settimanale'),
      '每周|每週|每個?星期|毎週|週額|매주|주마다',
      per('quarter|quartal|trimestre|quý'),
      everyFew(`3|6|${THREE}|${SIX}`),
      word('quarterly|(?:viertel|quartals)(?:jährlich|weise)|trimestriel|trimestral(?:mente)?|trimestrale'),
      '每(?:个|個)?季度?|一(?:个|個)?季度?(?=[ ，,]?[\\d¥￥$一二三四五六七八九两兩]|交|付|繳|缴)|분기마다|四半期(?:ごと)?',
      per('half[- ]year|halbjahr|semestre'),
      word('half[- ]yearly|halbjährlich|semestriel|semestral(?:mente)?|semestrale'),
      '每半年|半年(?:ごと|一次)|반년마다',
    ),
  ],
  [
    'monthly',
    oneOf(
      per('months?|mo|monat|mois|mes|mese|tháng'),
      '(?<=ogni \\d+ )del mese',
      word('monthly|monatlich|mensuel(?:lement)?|mensual(?:es|mente)?|mensil[ei]|mensilmente'),
      '毎月|月々|月額|月払い|ひと月|1[かヶ]月|每[个個]?月|一[个個]月|(?<=[\\d元块塊] ?)一月|一月 ?(?=[\\d¥￥])|月付|月费|月費|매달|매월|월간|한 달에?|(?<!\\d)월 ?(?=[\\d₩$])|(?<![\\d今来去先毎半個个か])月 ?(?=[\\d¥￥])',
    ),
  ],
  [
    'yearly',
    oneOf(
      per('years?|yr|jahr|ans?|année|año|anno|năm'),
      word(
        "yearly|annual(?:ly)?|per annum|jährlich|annuel(?:le|lement)?|à l'année|anual(?:es|mente)?|annual[ei]|annualmente",
      ),
      '毎年|年額|年間|年払い|年会費|一年[交付缴繳]|包年|연납|연회비|1년치|(?<![\\d今来去])年 ?(?=[\\d¥￥])|[每一]年|年付|年费|年費|매년|연간|일 ?년에?|1년에|연 ?(?=[\\d₩$])',
    ),
  ],
  [
    'once',
    oneOf(
      word('once|one[- ]time|einmalig|une (?:seule )?fois|una (?:sola )?vez|pago único|una tantum|một lần'),
      '買い切り|一回のみ|一次性|买断|買斷|일회성|한 번만?',
    ),
  ],
];

/** "HK$" stands before "$", so that it is found whole. Bills can't be kept in all of them. */
export const CURRENCIES: [string, string][] = [
  ['HKD', 'HK\\$|HKD|港[币幣元]|蚊'],
  ['TWD', 'NT\\$|TWD|新?[台臺][币幣]'],
  ['VND', '₫|VND|đồng|đ'],
  ['CHF', 'CHF|Franken|francs?'],
  ['MXN', 'MX\\$|MXN|pesos?'],
  ['INR', '₹|INR|rupees?'],
  ['CAD', 'CA\\$|CAD'],
  ['AUD', 'A\\$|AUD'],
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

/** Signs and words of money, wherever they stand. */
export const MONEY = new RegExp(word(SIGN), 'giu');

const EAST = '[一二三四五六七八九两兩十百千万萬일이삼사오육칠팔구십백천만]+';

/** How prices are said, and as they are written. */
export const SPOKEN_PRICES: [said: RegExp, written: string | ((said: string) => string)][] = [
  // "4tr5", "4 triệu 5" and "4 triệu rưỡi" are four and a half, "1 triệu 50 nghìn" is 1.05.
  [
    /\d+\s?(?:tr(?:iệu)?|củ)(?:\d{1,3}(?![\d\p{L}])|\s\d(?![\d\p{L}/]| (?:ngày|tuần|tháng|năm)(?!\p{L}))|\s?\d{2,3}(?:\s?(?:k|nghìn|ngàn)(?!\p{L})|(?=\s?(?:[,.]|$))))/giu,
    (said) => {
      const [millions, rest = ''] = said.match(/\d+/g) ?? [];
      return `${Number(millions) * 1000 + Number(rest[1] ? rest : `${rest}00`)}k`;
    },
  ],
  [/(\d)\s?(?:tr(?:iệu)?|củ) rưỡi(?!\p{L})/giu, '$1.5tr'],
  [
    new RegExp(
      `(?<![\\d\\p{L}]|\\d\\s)${EAST}(?: ${EAST})*(?=\\s?[원円元块塊](?![儿兒]))|(?<=[\\p{Script=Han}])(?<![每一])${EAST}(?=\\s?[円元块塊])`,
      'gu',
    ),
    (said) => String(eastNumber(said)),
  ],
  // "83 con 40", "42 lucas", and nobody pays 9.990 euros a month.
  [/(\d\d) (?:con|e) (\d\d)(?![\d\p{L}])/giu, '$1,$2'],
  [/(\d) ?lucas?(?!\p{L})/giu, '$1 mil pesos'],
  [
    /(?<![\d.,])(?:[5-9]|\d\d\d?|\d+\.\d{3})\.\d{3}(?= (?:mensual|(?:al|por|cada) mes)(?!\p{L}))|\d ?mil(?=\s*(?:[,.!]|$))/giu,
    '$& pesos',
  ],
  // "房租三千五", "一萬二"
  [
    /(?<![第一二三四五六七八九十百千万萬])[一二三四五六七八九两兩十]+[千万萬][一二三四五六七八九两兩十百千零]*(?=$|[\s，,。])/gu,
    (said) => `${eastNumber(said.replace(/千(.)$/u, '$&百').replace(/[万萬](.)$/u, '$&千'))}`,
  ],
  // "136块五"
  [
    /(?<=\d)[块塊][一二三四五六七八九\d](?![\d\p{L}])/gu,
    ([sign = '', tenth]) => `.${eastNumber(tenth)}${sign}`,
  ],
];

export const THOUSANDS: Record<string, number> = {
  ...{ k: 1000, 천: 1000, 千: 1000, 만: 10_000, 万: 10_000, 萬: 10_000 },
  // "Tr", "triệu" and "củ"
  ...{ r: 1e6, u: 1e6, ủ: 1e6 },
  // "Thousand" and "tausend", "mille", "mil", "mila", "nghìn" and "ngàn"
  ...{ d: 1000, e: 1000, l: 1000, a: 1000, n: 1000 },
};

const NUMBER = String.raw`(?<number>(?:\d(?:[\d.,]*\d)?|(?=만))(?:k(?![\p{L}])|\s?(?:thousand|tausend|mille|mil|mila|nghìn|ngàn)(?!\p{L})|\s?(?:tr(?:iệu)?|củ)(?!\p{L})|[천千]|[만万萬](?: ?\d[천千]| ?\d{4}(?!\d))?)?)`;

export const PRICES = [
  // "12 euros 50", "12€50", "12 euro e 50"
  String.raw`(?<![\d.,])(?<number>\d+)\s*(?<after>${SIGN})\s*(?:(?:and|und|et|y|con|e)\s+)?(?<cents>\d\d)(?=\s*(?:[,，.${CYCLE}]|$))`,
  String.raw`(?<before>(?<!\p{Script=Latin}|\d\s*)(?:${SIGN}))\s*${NUMBER}`,
  String.raw`${NUMBER}\s*(?<after>(?:${SIGN})(?![\p{Script=Latin}]))`,
  String.raw`${NUMBER}\s*(?=(?:(?:of|del?|di)\s)?${CYCLE})`,
  String.raw`(?<=${CYCLE}\s*)${NUMBER}`,
  String.raw`(?<=${CYCLE}.{1,5}\s)${NUMBER}(?=\s*$)`,
  String.raw`(?<![\d.,])(?<number>\d[\d.,]*(?:k|\s?(?:nghìn|ngàn|tr(?:iệu)?|củ)))(?!\p{L})`,
  // A number that ends the sentence, but not that of "Club 21".
  String.raw`(?<=(?:[:，、：]|,(?!\d))\s*)${NUMBER}(?=\s*$)|(?<![\d.,])(?<last>\d+[.,]\d\d)(?!\d)`,
].map((price) => new RegExp(price, 'iu'));

/** Where a bill is spoken of, this is what it costs. */
export const LAST_NUMBER = new RegExp(String.raw`${NUMBER}(?!.*\d)`, 'iu');

export const OWN_CURRENCY: Record<ChatLanguage, string> = {
  ...{ en: 'USD', de: 'EUR', fr: 'EUR', es: 'EUR', it: 'EUR' },
  ...{ ja: 'JPY', ko: 'KRW', zh: 'CNY', 'zh-HK': 'HKD', 'zh-TW': 'TWD', vi: 'VND' },
};

/** "The water bill is paid" */
export const PAID = asWord('paid');

/** Somebody has still to cancel it: "cancel netflix for me", not "cancelled netflix". */
export const TO_END = asWord('toEnd');

/** These may tell of anything, unless it has a price. */
export const PRICED = [
  /^(?:(?:neue |füge (?:eine |die )?)rechnung(?: hinzu)?|(?:(?:ajoute|note)(?: une| la)?|nouvelle) facture|(?:(?:añade|agrega|anota|apunta)(?: una?| la| el)?|nuev[ao]) (?:factura|boleta|recibo|cuenta)|(?:(?:aggiungi|segna)(?: una| la)?|nuova) (?:bolletta|fattura|spesa)|(?:thêm|ghi) (?:hóa|hoá) đơn|[帮幫]?我?(?:添加|新增|加)(?:一[笔筆张張])?(?:账单|帳單)|請求(?:書)?を追加|(?:공과금|청구서|고지서) ?추가(?:해 ?줘)?)\s*[:：]\s*(?<what>.+)$/,
  /^(?:add|track|log|new)\s+(?:an? |my |another )?(?:new |monthly |yearly )*(?:bill|membership)(?: for| to)?\s*:?\s+(?<what>.+)$/,
  /^(?=.*(?:(?:im|pro|jeden) (?:monat|jahr)|par (?:mois|an)|al? (?:mes|año|mese)|all'anno|mỗi|每|毎|월))(?:neue rechnung|(?:ajoute une |nouvelle )facture|(?:añade una |nueva )factura|(?:aggiungi una |nuova )bolletta|thêm hóa đơn|[帮幫]?我?(?:添加|新增)(?:账单|帳單)|請求を追加|공과금 추가)\s*[:：]?\s*(?<what>.+)$/,
  /^(?:add|track|log)\s+(?:an? |my |the )?(?<what>\S.*?\s(?:membership|subscription)(?!\p{L}).+)$/u,
];

/** "Das Zeitungsabo" is that of the newspaper, and "gym's" is short for "gym is". */
export const CONTRACT =
  /(?<=\p{L})['’]s(?!\p{L})|(?<=\p{L}{3})s?-?(?:abo(?:nnement)?|vertrag|mitgliedschaft|rechnung|gebühr(?:en)?|beitrag)(?!\p{L})|(?<=[\p{Script=Han}]{2})[费費代]|(?<=[가-힣]{2})비(?=[는은가도]?(?!\p{L}))|的?(?:会员|會員|订阅|訂閱)|の?(?:サブスク|会員|契約)|\s?(?:구독|멤버십|회원권?)/giu;

/** What people call them in their own letters, or for short. */
export const BRANDS: [brand: string, names: RegExp][] = [
  ['Netflix', /ネトフリ|ネットフリックス|넷플(?:릭스)?|[奈网網]飞|網飛/g],
  ['Spotify', /スポティファイ|スポチファイ|스포티파이/g],
  ['YouTube', /ユーチューブ|ようつべ|유튜브|유튭|油管/g],
  ['Amazon Prime', /アマプラ|アマゾン ?プライム|아마존 ?프라임|亚马逊|亞馬遜/g],
  ['Disney', /ディズニー|디즈니|디플(?!\p{L})|迪士尼/gu],
  ['Apple', /アップル|애플|苹果|蘋果/g],
  ['iCloud', /アイクラウド|아이클라우드/g],
  ['ChatGPT', /チャッピー|チャット ?GPT|챗 ?(?:GPT|지피티)|쳇지피티/gi],
  ['Canva', /キャンバ|캔바/g],
  ['Adobe', /アドビ|어도비/g],
  ['Kindle', /キンドル|킨들/g],
  [
    'rent',
    /(?<!\p{L})(?:landlord|miete|vermieter(?:in)?|loyer|proprio|propriétaire|alquiler|arriendo|caser[oa]|affitto|padron[ea] di casa|tiền (?:nhà|trọ)|chủ (?:nhà|trọ))(?!\p{L})|家賃|大家さん|월세|집세|집주인|房租|租金|房[东東]/giu,
  ],
  [
    'gym',
    /(?<!\p{L})(?:gimnasio|palestra|fitnessstudio|salle(?: de sport)?|phòng gym)(?!\p{L})|ジム|헬스장?|健身房/giu,
  ],
];
