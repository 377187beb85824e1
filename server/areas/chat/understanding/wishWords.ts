import type { ChatLanguage } from './languageOf';
import { wordsFor } from './words';

const CHINESE: [RegExp, string] = [
  /[他她它]|^((?:[要得去来來先]|把|[找请請叫]人)*(?:拿|取|买|買|付|交|缴|繳|还|還|修|寄|扔|换|換|晾|收|切|倒|洗|热|熱|(?<=人[来來]?)看)(?:[齐齊]|[出回][来來]|[\d一两兩二三四五六七八九十]+[盒瓶袋包箱罐板把条條串卷捲])?)$/u,
  '$1~',
];

const AND_THEN =
  'and(?: then| also)?|then|plus|und(?: dann| auch)?|außerdem|dann|et(?: puis| aussi)?|puis|y(?: luego| también)?|luego|e(?: poi| anche)?|poi|và|rồi|sau đó';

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
    String.raw`(?=\s*[;，、,])${WITHIN_PLACE}\s*(?:[;，、]|,(?!(?<=\d,)\d+(?!\d|:)))\s*(?:(?:${AND_THEN})\s+|それから|あと|そして|然后|然後|还有|還有|그리고\s+)*`,
    // “Il y a” has no “and”.
    String.raw`(?<!\bil)\s+(?:${AND_THEN}|그리고)\s+`,
    String.raw`(?<=(?:\p{Script=Hangul}{2}(?<![라다냐자])|(?<!\p{L})[넣적])고)${WITHIN_PLACE}\s+`,
    '(?:然后|然後|还有|還有|それから|そして)',
  ].join('|'),
  'giu',
);

/** "Stop, buy bread" is one thing to do, and so is "oh" no other; "ok so:" stands above several. */
export const EXCLAIMED =
  /^(?:(?:ok(?:ay)?|right|so|then|also|gut|bon|alors|donc|bueno|pues|a ver|entonces|allora|dunque|vậy|rồi|好|那)[\s,]*)+[:：]\s*|(?<=^|[,;]\s*)(?:oh|ach|ah|ay|à|stopp?|halt|wait|warte|moment|attends|espera|aspetta|khoan|あっ?|아)(?:\s*[,!.…、]+\s*|\s+(?=(?:and|und|et|y|e|và)[\s,]))(?=\S)/giu;

const INTO_LIST =
  '(?: ?(?:(?:on|onto|to|in|into) (?:my |the )?|(?:auf|in|zu) (?:die |meine |den |der )?|(?:sur|à|dans) (?:la |ma |le |mon |les |mes )?|(?:en|a) (?:la |mi |el )?|(?:in|nel(?:la)?|alla|sulla) (?:mi[ao] )?|(?:vào|vô) )(?:(?:l.)?agenda|calendar|diary|kalender|calendrier|planning|calendario|lịch|subscriptions|abos|abonnements|suscripciones|abbonamenti|list|liste|lista|zettel|danh sách|fridge|freezer|kühlschrank|frigo|nevera|tủ lạnh)(?: mua)?)';
const A_LITTLE =
  '(?: (?:please|pls|down|up|back|too|also|for me|bitte|mal|schnell|kurz|noch|wieder|auch|doch|stp|aussi|vite|porfa|también|per favore|anche|lại|vào|vô|(?:giúp|giùm|dùm|hộ|cho|với)(?: (?:mình|tôi|tui|em|anh|chị|cô|chú|bác|ông|bà|cháu|con|t|mik))?|mua|nha|nhé|nghe|với|would you|will you|could you|ta))*';

/** Closes what was said before it: "…, put it on the list", "…, notier mal". */
export const NOTE_IT = new RegExp(
  `^(?:${[
    `(?:put|add|write|note|jot|stick|pop|bung|chuck|get)(?: (?:it|them|that|this|those|both|all of (?:it|them|that)))?(?: in(?!to| ))?${A_LITTLE}`,
    `(?:setze?|stelle?|lege?|schreibe?|packe?|tue?|nimm|notiere?|merke?|trage?|füge?)(?: (?:dir|mir))?(?: (?:sie|ihn|es|das|die|den|beides?))?${A_LITTLE}`,
    `(?:(?:tr[aä]gst|schreibst|notierst|packst) du (?:(?:das|es|die|sie|dir|mir) )*(?:ein|auf|rein)|(?:(?:das|es|sie|mir) )*(?:eintragen|notieren|aufschreiben))${A_LITTLE}`,
    `(?:(?:tu|vous) )?(?:(?:peux|pouvez|pourr(?:ais|iez))(?:[- ](?:tu|vous))? )?(?:(?:me|l[ea]s?) |l['’])*(?:re)?(?:met(?:s|tre|tez)|ajoute[rsz]*|note[rsz]*|écris|inscri(?:s|re|vez)|marque[rsz]*)(?:[- ](?:l[ea]s?|ça|moi))*${A_LITTLE}`,
    `(?:me l[oa]s? (?:apuntas|anotas|pones|metes)|(?:p[oó]n|m[eé]te|añ[aá]d[ea]|agr[eé]ga|ap[uú]nta|an[oó]ta|agénda)(?:me)?(?:l[oa]s?)?)${A_LITTLE}`,
    `(?:me l[oaie] (?:segni|metti|scrivi)|(?:ri)?(?:metti|aggiungi|segna|scrivi|annota|inserisci)(?:me|te)?(?:l[oaie])?)${A_LITTLE}`,
    `(?:ghi|thêm|note|lưu|bỏ|cho)(?: nó| cả hai| hết)?${A_LITTLE}`,
    `remind me(?: (?:of|about) (?:it|that))?${A_LITTLE}`,
    `(?:(?:set|make|add|create)(?: me)? a reminder|(?:stell|mach|setz|leg)e?(?: mir)? (?:eine? )?(?:erinnerung|einen reminder)(?: an)?|(?:mets|ajoute|crée|fais)(?:[- ]moi)? un rappel|(?:p[oó]n|crea)(?:me)? un (?:recordatorio|aviso)|(?:metti|imposta|crea)(?:mi)? un promemoria|(?:đặt|tạo)(?: lời)? nhắc(?: nhở)?)${A_LITTLE}`,
    `erinner(?:e|st)?(?: du)? mich(?: da?ran)?${A_LITTLE}|mich${A_LITTLE}(?: da?ran)? erinnern`,
    `(?:tu (?:peux |pourrais )?)?(?:me |m')(?:le |l'|y )?(?:rappell?e[rsz]?|(?:fai[st]|faire) penser)${A_LITTLE}|rappelle[- ](?:le[- ])?moi${A_LITTLE}`,
    `me l[oa] (?:recuerdas|puedes recordar)${A_LITTLE}|recu[eé]rdamel[oa]${A_LITTLE}|recordármel[oa]${A_LITTLE}`,
    `me l[oa] ricordi${A_LITTLE}|ricorda(?:r?mel[oa]|mi)${A_LITTLE}`,
    `nhắc (?:mình|tôi)${A_LITTLE}`,
  ].join('|')})${INTO_LIST}?${A_LITTLE}(?: (?:hinzu|ein|auf|drauf))?$` +
    '|^(?:とりあえず|一応|絶対に?|念のため)*(?:忘れ(?:(?:る|そう)(?:だ|なの)?(?:から|で)|ない(?:ように|うちに)))?(?:(?:リスト|カレンダー|予定表?|スケジュール|手帳|やること|目標|習慣)(?:に|へ))?(?:繰り返しで)?(?:追加|登録|入れ|書い|メモ|リマインド|教え|知らせ)(?:お願い(?:します)?|し?(?:て|と(?:いて)?|ておいて|とく)(?:くれる|ください|下さい|もらえますか?|ほしいです?)?|(?<=に(?:登録|追加|メモ)))$' +
    '|^(?:(?:그거 ?)?(?:목록|리스트|달력|캘린더|일정|할 ?일|목표)에?)?\\s*(?:좀 ?|꼭 ?)?(?:추가|등록|표시|적어|넣어|메모|알려|올려)(?:해)?\\s*(?:놔|둬)?\\s*(?:줘|놔|둬|주세요|줄래)?요?$' +
    '|^(?:[记記]得|到(?:[点點]|[时時]候?))?(?:提醒|叫)我?(?:一下|一[声聲])?$|^[别別](?:让我|讓我)?忘[记記了]*$|^(?:[帮幫给給]我|[帮幫]忙|麻[烦煩]|都)*(?:把它)?(?:[加写寫放记記存][到在进進入上]{1,2}|[加写寫放存]|[记記](?:[着著][点點]?|一?下[来來]?)?)(?:我的)?(?:清单|清單|列表|日[历曆]|行事[历曆]|[日行]程|待[办辦]|目[标標])?[里裡上中表]?[吧喔哦]?$|^放(?:[进進到])?冰箱[里裡]?$|^冷蔵庫に入れ(?:て|た|といて)$',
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
