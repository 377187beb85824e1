import type { ChatLanguage } from './languageOf';
import { EAST, LATIN, wordsFor } from './words';

const CHINESE: [RegExp, string] = [
  /[他她它]|^((?:[要得去来來先]|把|[找请請叫]人)*(?:拿|取|买|買|付|交|缴|繳|还|還|修|寄|扔|换|換|晾|收|切|倒|洗|热|熱|(?<=人[来來]?)看)(?:[齐齊]|[出回][来來]|[\d一两兩二三四五六七八九十]+[盒瓶袋包箱罐板把条條串卷捲])?)$/u,
  '$1~',
];

const AND_THEN = wordsFor('andThen', LATIN);

/** "… and I'm nervous about it" */
export const OF_ONESELF = new RegExp(
  `^(?:(?:but|aber|mais|pero|ma|nhưng) )?(?:${wordsFor('ofOneself')})`,
  'i',
);

/** "… to my list" and "… in the fridge" close all that was named before it. */
export const TO_LIST = new RegExp(`(?:${wordsFor('toList')})(?: hinzu)?[.!]?$`, 'i');

/** The same where a verb comes last: 「牛乳をリストに入れて」 */
export const ON_LIST = new RegExp(`${TO_LIST.source}|リスト|清[单單]|목록`, 'iu');

/** Of 「冷蔵庫に卵、牛乳を追加」 all goes where the first does, as long as no verb has closed it. */
const WITHIN_PLACE =
  '(?<!^(?:(?:冷蔵庫|キャビネット|戸棚)[にへ](?:(?![がは。！？]|入れ|追加).)*(?<![てでたるいし])|(?:냉장고|캐비닛|수납장)에(?:(?!넣|추가|있|없|사고|샀|먹|[.!?]).)*))';

/** Where somebody may go on to something else: after a sentence, or within one if another wish follows. */
export const PAUSES = new RegExp(
  [
    String.raw`(?<end>(?<=[!?]|(?<!\d|\b(?:Dr|Mr|Mrs|Ms|St|Prof|Nr|B|g|ca|bzw))\.)\s+|(?<=[。！？])|\n+)`,
    String.raw`(?=\s*[;，、,])${WITHIN_PLACE}\s*(?:[;，、]|,(?!(?<=\d,)\d+(?!\d|:)))\s*(?:(?:${AND_THEN})\s+|${wordsFor('andThen', EAST)})*`,
    // “Il y a” has no “and”.
    String.raw`(?<!\bil)\s+(?:${AND_THEN}|그리고)\s+`,
    String.raw`(?<=(?:\p{Script=Hangul}{2}(?<![라다냐자])|(?<!\p{L})[넣적])고)${WITHIN_PLACE}\s+`,
    '(?:然后|然後|还有|還有|それから|そして)',
  ].join('|'),
  'giu',
);

/** "Stop, buy bread" is one thing to do, and so is "oh" no other; "ok so:" stands above several. */
export const EXCLAIMED = new RegExp(
  `^(?:(?:${wordsFor('leadsOver')})[\\s,]*)+[:：]\\s*|(?<=^|[,;]\\s*)(?:${wordsFor('exclaims')})(?:\\s*[,!.…、]+\\s*|\\s+(?=(?:and|und|et|y|e|và)[\\s,]))(?=\\S)`,
  'giu',
);

const A_LITTLE = `(?: (?:${wordsFor('aLittle')}))*`;

/** Closes what was said before it: "…, put it on the list", "…, notier mal". */
export const NOTE_IT = new RegExp(
  `^(?:${wordsFor('noteIt', LATIN)})${A_LITTLE}(?: ?(?:${wordsFor('intoList')}))?${A_LITTLE}(?: (?:hinzu|ein|auf|drauf))?$|${wordsFor('noteIt', EAST)}`,
  'iu',
);

/** Where the words for a thing to do lack the thing, and where it stands in them. */
export const LACKS_THING: Record<ChatLanguage, [lacking: RegExp, whole: string]> = {
  en: [
    /(?<!\p{L})(?!(?:for|to|with|from|about) )(\p{L}+) (?:it|them|him|her(?= (?:to|back|up|at)(?!\p{L})|$))(?!\p{L}| (?:easy|a day|over))/iu,
    '$1 ~',
  ],
  de: [
    /(?<!\p{L})(?:sie|ihn|es)(?!\p{L})|^((?:(?:ab|zurück|weg|um|raus|rüber|vorbei|hin)?(?:holen|geben|bringen|tauschen|kaufen|schicken)|(?:nach|neu )(?:kaufen|bestellen)|bestellen|besorgen|reparieren|beantworten|wechseln|bezahlen|unterschreiben|ausfüllen))$/iu,
    '~ $1',
  ],
  fr: [
    /(?:l[ea]s? |l'|en )((?:r[ée]cup[éè]r|cherch|pay|envoy|répar|appel|rappel|rapport|dépos|retir|jet|lav|achet|chang|arros)(?:er|e|le)|rendre|prendre|sortir)(?![\p{L}-])/iu,
    '$1 ~',
  ],
  es: [/((?<!\p{L})\p{L}{2,}[aei]r(?=l[oa]s?(?!\p{L}))|^comprar(?=(?: más)?$))(?:l[oa]s?| más)?/iu, '$1 ~'],
  it: [/(?<!\p{L})(\p{L}{2,}[aei]r)l[oaie](?!\p{L})/iu, '$1e ~'],
  vi: [/^((?:đi )?(?:lấy|mua|trả|sửa|gửi|nộp|đón|nhận|đổi|đóng|thanh toán))(?: nó| về)?$/iu, '$1 ~'],
  ja: [/^((?:取りに行|受け取|買|払|返|直|送|捨て|出[しさす])[^をが]*)$/u, '~を$1'],
  ko: [
    /^((?:찾아|찾으러|받아|받으러|사[야러기]|내[야놔놓]|돌려|고쳐|보내|버려|가져|가지러)[^을를]*)$/u,
    '~ $1',
  ],
  ...{ zh: CHINESE, 'zh-TW': CHINESE, 'zh-HK': CHINESE },
};

/** Who asks whether to do something names what may be for the list: "should I call mom?" is "I should call mom". */
export const SHOULD_I: [asked: RegExp, told: string][] = [
  [/^(?:do you think (?:i|we) should|sh(?:ould|all) (?:i|we)) /i, 'i should '],
  [/^soll(?:te)?(?: ich|e?n wir) /i, 'ich muss '],
  [/^(?:est-ce que je (?:devrais|dois)|(?:devrais|dois)-je|je (?:devrais|dois)(?=.*\?)) /i, 'je dois '],
  [/^¿? ?deb(?:o|ería|eríamos)(?=.*\?) /i, 'debo '],
  [/^(?:dovrei|devo|dovremmo)(?=.*\?) /i, 'devo '],
  [/(?<!\p{L})có nên (.+?) không(?!\p{L})/iu, 'phải $1'],
  [/す(?:る)?べき(?:かな|ですか|でしょうか|か)?[\s?？]*$/u, 'しなきゃ'],
  [/べき(?:かな|ですか|でしょうか|か)?[\s?？]*$/u, ''],
  [/た(?:ほう|方)が(?:いい|良い)(?:かな|ですか|でしょうか|の)?[\s?？]*$/u, 'て'],
  [/だ(?:ほう|方)が(?:いい|良い)(?:かな|ですか|でしょうか|の)?[\s?？]*$/u, 'で'],
  [/야 ?(?:할까|하나|될까|되나)요?[\s?？]*$/u, '야 해'],
  // 「问妈妈要不要来」 is a question for her.
  [/(?<![问問].{1,9})(?:要不要|[应應][该該]?[不唔][应應][该該]|[该該]不[该該]|使唔使)/u, '要'],
  [/(?<![你您妳])(?:[应應]?[该該]|需?要)(.{2,})[吗嗎][\s?？]*$/u, '要$1'],
];
