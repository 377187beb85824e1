import { FROM_NOW_ON } from './hourWords';
import { asWord } from './words';

/** What people say around a part that they correct: "no, make it …". */
const AROUND =
  "(?:ja){2,}(?!ja)|(?:ha){2,}(?!ha)|lol|though|tho|but|let'?s say|lets say|make that|(?:change|edit|correct) (?:it|that|this) to|ändere? (?:es|das) (?:auf|in|zu)|change(?:-l[ea]| ça) (?:en|à|pour)|c[aá]mbial[oa] (?:a|por)|cambial[oa] (?:in|a)|take|aber|allerdings|nimm|prends(?:[- ](?:en|moi))?|(?:re)?mets(?:[- ](?:en|l[ea]|ça))?|enfin|mais|coge|toma|pon(?:l[oa])?|pásal[oa]|pero|prendi(?:ne)?|fai|metti|però|que (?:sean?|dure)|qu['’]elle dure|lấy|哈+(?!哈)|ㅋ+(?!ㅋ)|actually|ay|uy|ach|u+gh|argh|あっ?|euh+|eh+m?|uhm?|ähm?|no+|nah|nope?|nan(?=,? ?(?:pas|c'est|\\d))|oh|ah|oops|ups|oups|ops|uffa|typo|sorry|wait|make|it was|it's|its|it|was|were|now|is|(?:they|he|she|it)(?:'ve|'s)? (?:moved|changed|pushed)(?: it)?|that's|thats|that|rather|better|instead|then|dann(?= (?:am|zum|de[rn]) \\d)|alors(?= le \\d)|entonces(?= el \\d)|allora(?= il \\d)|vậy(?= ngày \\d)|i mean|i meant|my bad|mistake|wrong|" +
  '(?:geht|ginge|passt|reicht)(?: auch)?(?= (?:um )?\\d)|doch|nein|nee?|ne(?= )|nö|ach|lieber|besser|eher|eigentlich|mach|das|es|ist|war|waren|ich mein(?:e|te)|sorry|falsch|vertippt|verschrieben|quatsch|moment|warte(?: mal)?|' +
  "espera|attends|mejor|perdón|perdona|al final|en realidad|son|era|facciamo|eran|fueron|digo|quise decir|quería decir|me equivoqué|mieux|plut[oô]t|non|pardon|en fait|finalement|c'est|c'était|je voulais dire|" +
  'aspetta|meglio|anzi|alla fine|scusa|ho sbagliato|è|erano|sono|volevo dire|intendevo|à|ủa|(?:ghi |viết |nói )?(?:nhầm|lộn|sai)(?: rồi)?|ý (?:mình|tôi) là|là|thôi|đi|đổi(?: thành)?|không|khoan(?: đã)?|' +
  'やっぱり?|(?:ちょっと)?待って|いや|ごめん(?:なさい)?|(?:打ち)?間違えた|間違い|違う|違った|じゃなくて|아(?![가-힣])|오타|아니(?:야|다)?|아냐|미안|잘못 말했(?:어|다)|그냥|还是|還是|不对|不對|不是|[啊哦喔欸诶誒]|搞[错錯]了?|[打写寫][错錯]了?|错了|錯了|说错了|說錯了|算了|应该是|應該是|改[成到为為做]?|那就|是|唔係|不(?=[\\s,，、]|$)|いいえ|ううん|' +
  'nur noch|plus que|(?:only|just|nur|seulement|sol[oi]|sólo|soltanto|chỉ)(?= )|只有?|' +
  '(?:jetzt|maintenant|ahora|adesso|ora|bây giờ|今は?|现在|現在|이제)(?= ?\\d)';
const BEFORE_TIME =
  '(?:on|an)(?![a-z])|at|um|a las?|alle|lúc|do|repeat|wiederhole?|(?:fais|répète)-le|hazlo|repítelo|fallo|ripetilo|lặp lại|반복|都?[这這][样樣]|重[复複]|繰り返';
/** "(The bins go) out on Thursdays" names nothing new. */
const OUT =
  '(?:(?:(?:goes|go|put) (?:it |them )?)?out|(?:(?:kommt|muss|müssen|stell|bring) )?(?:(?:er|sie|es|ihn|die) )?(?:raus|rein)(?:stellen|bringen|tragen)?|à sortir|dehors|sacarl[ao]s?|(?:da )?portar(?:l[aoi]|e) fuori|fuori)(?![a-z])';
const BEHIND =
  '오타(?:야|였어|임)?|typo|vertippt|verschrieben|i meant?|(?:hab |habe )?ich (?:gemeint|meine|meinte)|(?:mein(?:te?)?|wollte?) ich(?: [a-zäöüß]+)?|draus|en fait|en realidad|je v(?:oulais|eux) dire|(?:quer[ií]a|quise|quiero) decir|vo(?:levo|glio) dire|intend(?:ev)?o|のつもり(?:です|だった|でした)?|のこと(?:です|だよ?)?|말이야|말이에요|' +
  '(?:is|would be) (?:fine|good|ok(?:ay)?|enough|better|best)(?: too| as well)?|works(?: better| too| for me)?|will do|suits (?:me|us)(?: better)?|(?:reicht|langt|genügt|passt|ginge|geht)(?: (?:auch|mir|uns|besser|schon|völlig))*|(?:wäre?|ist|is) (?:besser|gut|ok(?:ay)?|mir lieber)|' +
  'instead|rather|actually|sorry|though|tho|then|aber|allerdings|dann|alors|entonces|allora|vậy|par contre|finalement|al final|alla fine|però|pero|lieber|besser|doch|mejor|meglio|plutôt|piuttosto|invece|nhé|thôi|đi|mới đúng|にして|にする|に?変えて|でした|だった(?:わ|よ|な|ね)?|だよ|です|して|お願い|で|に|好了|吧|才对|才對|으로|로|해 ?줘|바꿔 ?줘|이었어|였어|이야|야';
const PAUSE = '[\\s,.!、，。…]*';

/** What comes of it otherwise, or why. */
const OR_ELSE = `(?:(?:or(?: else)?|otherwise|else|because|cos|cause|so (?:that )?(?:i|we)(?= (?:can|don|have|know|get|find)(?!\\p{L}))|damit(?= (?:ich|wir)(?!\\p{L}))|sonst|weil|denn|sinon|parce que|car|que si no|si no|porque|sen?n[oò]|(?:che )?altrimenti|perch[eé]|chứ|kẻo|không thì|vì)(?!\\p{L})|否[则則]|不然|要不然|因[为為]|じゃないと|안 그러면)`;

/**
 * The wish to be told of what stands before it, or was just spoken of, and why: "and tell me (half an hour before)",
 * "nudge me (3 weeks before) to renew it".
 */
export const TELL_ME = new RegExp(
  `(?:^|[\\s,、，¿]+)(?:(?:and|then|again|once more|also|too|as well|please|(?:can|could) you|tell|nudge|remind|ping|warn|wake|let|me|us|know|one more time|(?:about|of) it|it|give|a (?:nudge|shout|heads[- ]up)|und|dann|noch ?(?:ein)?mal|auch|bitte|sag|gib|mir|mich|bescheid|erinner\\p{L}*|da?ran|et|puis|encore(?: une fois)?|(?:à|de) nouveau|aussi|préviens|prévenir|rappelle(?:-l[ea])?|avertis|dis|moi|tu|vous|puedes|y|luego|otra vez|de nuevo|tambi[eé]n|me|avis(?:a|as|es)|avísame|recuérdame(?:lo)?|e|poi|ancora|di nuovo|anche|mi|avvis[ai]|avvisami|avvertimi|ricorda(?:me(?:lo)?|mi)|và|rồi|lần nữa|nha|ạ|nhắc(?: lại)?|báo|mình|tôi|cũng|nữa|nhé|也|再|又|次|一[声聲次]|[記记]得|能|可以|[吗嗎]|叫(?:我|醒我)|提(?:醒我?|我)|告[诉訴]我|跟我[说說](?:一[声聲])?|通知我|다시|한 ?번(?: 더)?|좀|말(?= ?(?:좀 ?)?해)|해|찔러|알려|줘|주세요|도|もう[一1][度回]|教えて|リマインド|知らせて|して|も)(?!\\p{Script=Latin})[\\s,.?¿-]*)+(?:(?:for|wegen) [^,]+|${OR_ELSE}.*|(?:to|so i can|damit ich|dass ich) (?:[^\\s,]+ )?(?:it|them|ihn|sie|es)(?!\\p{L})[^,]*)?$|(?:^|[\\s,，、]+)${OR_ELSE}.*$`,
  'iu',
);

/** Nothing but words around a new time. */
export const CORRECTION = new RegExp(
  `^(?:(?:${AROUND}|${BEFORE_TIME}|${OUT}|${BEHIND})${PAUSE}){1,12}$`,
  'i',
);

/** Who corrects themselves within a sentence: "on Monday at 9, actually Tuesday". */
export const MENDED =
  /\s*[,;，、.…–—-]+\s*(?=(?:no(?! (?:por|di|de|a las?|al|alle|antes|prima|in the) )|nope|wait|actually|sorry|i mean|make (?:it|that)|nein|nee?|quatsch|ach|moment|eigentlich|ich meine|besser|lieber|non(?! (?:di|la|alle|prima) )|pardon|en fait|plutôt|enfin|perdón|digo|mejor|anzi|scusa|volevo dire|à không|à nhầm|nhầm|không)(?!\p{L})|いや|やっぱり?|違う|아니|不[对對是]?[,，]?(?!用)|[还還]是|啊不)/iu;

/** The same before and behind anything else. */
export const CORRECTING = new RegExp(
  `^(?:(?:${AROUND})(?!\\p{Script=Latin})${PAUSE})+|(?:${PAUSE}(?<!\\p{Script=Latin})(?:${BEHIND}))+${PAUSE}$`,
  'giu',
);

/** So many of them, or for so many people. */
export const COUNTED =
  /^(?:(?:only|just|for|nur|für|seulement|juste|pour|s[oó]lo|para|solo|per|chỉ|cho) \d+|(?:(?:only|just|nur|seulement|juste|s[oó]lo|solo|chỉ)[ ,]+){0,2}(?:one|two|three|half|eine[nr]?|zwei|drei|une?|deux|trois|una|uno|dos|due|tre|một|hai)|\d+ ?(?:だけ|人|名|명|개만|[个個]))$/iu;

/** What was wrong and what is right: "7, not 6", "nicht 80, sondern 85", "不是周五，是周六". */
export const INSTEAD_OF = [
  /^(?:c['’ ]?(?:est)? ?pas|it['’]?s not|(?:das |es )?ist nicht|no es|non è|không phải(?: là)?)\s+(?<wrong>[^,]+?)[\s,]+(?:c['’ ]?(?:est)?|it['’]?s|(?:das |es )ist|es|è|mà là|là)\s+(?<right>[^,!]+)$/iu,
  /^(?:not|nicht|kein\p{L}*|no|non|pas|không phải(?: là)?)\s+(?<wrong>(?:[^,]|,(?=\d))+?)(?:\s*,(?!\d)\s*(?:(?:but|sondern|sino|mais|ma|bensì|mà(?: là)?)\s+)?|\s+(?:but|sondern|sino|mais|ma|bensì|mà(?: là)?)\s+)(?<right>(?:[^,!]|,(?=\d))+)$/iu,
  /^(?!.*(?:oubli|verg[ei]ss|olvid|dimentic|forget|(?<!\p{L})(?:n(?:e |['’])|(?:annul|enl[eè]v|supprim|effac|retir|d[ée]cal|d[ée]plac|repouss|boug|chang)e[rz]? pas )))(?<right>(?:[^,?？]|,(?=\d))+?)(?<! (?:but|aber|mais|pero|ma|nhưng))[\s,]+(?:not|nicht|no|non|pas|(?:chứ )?không phải)\s+(?<wrong>(?:[^,]|,(?=\d))+)$/iu,
  /^(?!.*(?:oubli|verg[ei]ss|olvid|dimentic|forget))(?<wrong>(?:[^,]|,(?=\d))+?)\s+(?:no|non|nicht),\s+(?<right>(?:[^,]|,(?=\d))+)$/iu,
  /^(?<wrong>.+?)(?:じゃなくて?|ではなくて?|\s*말고|이? ?아니라|이? ?아니고)[\s、,]*(?<right>.+)$/u,
  /^不是(?<wrong>[^，,]+?)[，,\s]*而?是(?<right>.+)$/u,
  /^是?(?<right>[^，,]+?)[，,\s]*而?不是(?<wrong>.+)$/u,
];

/** "No wait, I didn't take it", "not yet", with the verbs of English, German, French, Spanish and so on. */
const wasnt = ([en, de, fr, es, it, vi, ja, ko, zh]: string[]) =>
  new RegExp(
    `^(?:(?:${AROUND}|gar|aber|but|finalement|al final|in realtà|thật ra|まだ|사실|아직|其实|其實|等等|我)(?!\\p{Script=Latin})${PAUSE})*(?:${[
      `i (?:didn'?t|haven'?t|did not)(?: actually| even)?(?: (?:${en}))?(?: (?:it|them|that|any|(?:the|my) (?:pills?|meds?|medicine|tablets?)))?(?: yet| after all| actually)?`,
      `(?:ich )?(?:hab|habe) (?:ich )?(?:(?:sie|es|das|ihn|(?:die|das|meine) (?:tabletten?|pillen?|medikamente?|medizin)|die) )?(?:ja )?(?:doch |noch )?(?:gar )?nicht(?: (?:${de}))?`,
      `je (?:ne )?l(?:['’]|es )ai (?:finalement |en fait )?pas (?:encore )?(?:${fr})e?s?`,
      `no (?:l[oa]s? |me l[oa]s? )(?:he )?(?:${es})`,
      `non l(?:['’]|[ie] )ho (?:ancora )?(?:${it})[oaie]`,
      `(?:mình |tôi )?(?:chưa|không có) (?:${vi})(?: đâu| mà)?`,
      `(?:${ja})い?(?:ない|なかった|ません)(?:です|よ|や|わ)?`,
      `안 ?(?:${ko})(?:어|다|네)요?`,
      `(?:还|還)?[没沒]有?[${zh}](?:呢|啦)?`,
      "(?:(?:they|he|she|that) )?(?:isn'?t|aren'?t|not)(?: (?:done|true|yet))*|(?:doch |noch )+nicht|stimmt nicht|pas encore|(?:todavía|aún) no|(?:non )?ancora(?: no)?|chưa(?: xong)?(?: đâu)?|まだ(?:だった|でした|です|だ)?|아직(?:이야|이에요|요)?|[还還][没沒](?:有|呢)?|still (?:there|some|have some)(?: left)?|there(?:['’]s| is| are) still some(?: left)?|noch (?:was |welche )?da|il en reste(?: encore)?|(?:todavía|aún) (?:queda|hay)n?|ce n['’]è ancora|vẫn còn|まだ(?:ある|残ってる)(?:よ)?|아직 있어요?|[还還]有(?:呢)?",
    ].join('|')})[\\s.!。！]*$`,
    'iu',
  );

/** What was done wasn't: "hab ich doch nicht", 「飲んでない」. */
export const NOT_DONE = wasnt([
  'take|taken|drink|eat|have|had|do|done',
  'genommen|getrunken|gegessen|gemacht|geschafft',
  'pris|bu|mangé|fait',
  'tomado|tomé|bebido|bebí|comido|comí|hecho|hice',
  'pres|bevut|mangiat|fatt',
  'uống|ăn|làm',
  '飲んで|食べて|やって|して',
  '먹었|마셨|했',
  '吃喝做交付缴繳寄洗写寫订訂买買打',
]);

/** Nor was it bought: "I didn't get them". */
export const NOT_BOUGHT = wasnt([
  'buy|bought|get|got|gotten',
  'gekauft|geholt|besorgt|bekommen',
  'acheté|pris',
  'comprado|compré|traído|traje',
  'comprat|pres',
  'mua',
  '買って|買えて',
  '샀',
  '买買',
]);

/** What was planned won't be: "cancelled", "it's off, delete that". */
export const WONT_BE = new RegExp(
  `^(?:(?:${AROUND}|finalement|al final|alla fine)(?!\\p{Script=Latin})${PAUSE})*(?:${[
    "(?:the |that )?(?:last )?(?:one|thing)(?: from just now| i just said)? (?:isn'?t|is not|not) needed(?: any ?more| after all)?|(?:i )?(?:don'?t|do not) need (?:that|it)(?: one)?(?: any ?more| after all)|" +
      '(?:been |got )?cancell?ed|(?:called )?off|not happening',
    '(?:wurde |ist |wird )?(?:doch )?(?:abgesagt|gestrichen)|entfällt(?: doch)?|fällt (?:doch )?(?:aus|flach)',
    '(?:(?:ça )?a été )?annulée?|(?:(?:se|l[oa]) )?(?:han? |está )?cancelad[oa]|(?:se )?canceló|(?:stat[oa] )?(?:annullat[oa]|cancellat[oa])|saltat[oa]',
    '(?:đã )?bị (?:hủy|huỷ)(?: rồi)?|(?:hủy|huỷ) rồi|(?:キャンセル|中止|なし)(?:に)?(?:なった|なりました|された|されました)?|취소(?:됐어|됐어요|되었어|되었어요|됐습니다|됐다|됨)?|被?取消[了咗]?|不去了|(?:[刚剛][刚剛才]的?)?(?:那|[这這])?[个個]?(?:就|都)?不(?:用|需要)了|(?:방금|아까) (?:그거|그건|말한 (?:거|건))(?:는|은)? (?:이제 )?(?:필요 ?없(?:어|어졌어)|안 해도 (?:돼|되겠다)|됐어|취소)|さっきの(?:は)?(?:もう)?(?:いらない|いい(?:や|です)?|なしで)|キャンセル(?:で|して)?',
  ].join(
    '|',
  )})(?:${PAUSE}(?:(?:so |also |dann )?(?:delete|remove|cancel|lösch|streich|nimm|supprime|borra|quita|cancella|elimina|xóa|xoá)(?:\\p{L}*)(?: (?:it|that|das|es|ihn|ça|le|eso|lo|raus|weg|đi))*|消して|削除して|지워 ?줘|删掉|刪掉))?[\\s.!。！]*$`,
  'iu',
);

/** What somebody does with several people or things: "call mum", and then "dad, too". */
export const DOING = new RegExp(
  [
    '^(?:call|ring|phone|text|email|message|write(?: to)?|visit|meet|ask|invite|tell|pay|buy|get|pick up|appeler|écrire à|inviter|acheter|payer|llamar a|escribir a|invitar a|comprar|pagar|chiamare|scrivere a|invitare|comprare|pagare|gọi(?: cho)?|nhắn(?: cho)?|mời|mua|trả) ',
    ' (?:anrufen|schreiben|besuchen|treffen|fragen|einladen|bezahlen|kaufen|besorgen|abholen)$',
    '(?:に(?:電話(?:する)?|連絡(?:する)?|メール(?:する)?)|を(?:誘う|招待(?:する)?)|を?買う)$|(?:에게|한테) ?(?:전화|연락)(?:하기)?$| (?:사기|초대(?:하기)?)$|^(?:邀请|邀請|约|約)',
  ].join('|'),
  'iu',
);

/** "I meant Tim" */
export const MEANT = asWord('meant');

/** "Saturday", "fridays at 7", and nothing else. */
const ONE_DAY =
  '(?:(?:on|every|am|jeden|le|tous les|el|los|il|la|anche il) )?(?:(?:mon|tue|wed|thu|fri|sat|sun)(?:s|r?s?|nes|ur)?(?:days?)?|(?:(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch)s?|(?:(?:lun|mar|mercre|jeu|vendre|same)di|dimanche)s?|lunes|martes|miércoles|jueves|viernes|sábados?|domingos?|(?:luned|marted|mercoled|gioved|venerd)ì|sabato|domenica|thứ (?:\\d|hai|ba|tư|năm|sáu|bảy)|chủ nhật)(?:,? (?:(?:at|um|à|a las?|alle|lúc) )?\\d{1,2}(?:[:.h]\\d\\d)?(?: ?(?:[ap]m|uhr|h|giờ))?)?(?: (?:too|hinzu|dazu))?[.! ]*$';

/** "And eggs", 「卵も」 */
export const ALSO = new RegExp(
  [
    `^(?:add|füge?|ajouter?|añade|agrega|aggiungi) (?=${ONE_DAY})|(?<=^(?:füge? .*)?(?:tags?|woch|\\d|uhr)) hinzu$`,
    "^(?:(?:oh|ach|ah)[\\s,]+)?(?:and|also|plus(?! d[e'’])|und|auch|noch|et|aussi|y|tambi[eé]n|e|anche|và|thêm|cả)(?:\\s+(?:also|auch|noch|aussi|tambi[eé]n|anche|cả))?\\s+",
    '^(?:あと|それと|それから|还有|還有|仲有|还要|還要|仲要|再加上?|加上(?=.*[点點]|[周週]|星期|[礼禮]拜)|그리고|또)[\\s、，]*',
    '(?<!(?<!\\p{L})(?:reicht|langt|genügt|geht|ginge|passt|fine|good|ok(?:ay)?|works|do))[\\s,]+(?:too|as well|also|auch|dazu|noch dazu|aussi|tambi[eé]n|anche|nữa)$',
    '(?:(?<!か)も(?:追加(?:して)?)?|도(?: ?추가(?:해 ?(?:줘|주세요))?)?|也(?:要)?)$',
  ].join('|'),
  'giu',
);

/** Whoever says so moves not just the next one of what comes again: "from now on at 5", "and tomorrow at 10". */
export const NOT_ONCE = new RegExp(`${FROM_NOW_ON.source}|${ALSO.source}`, 'iu');

const RANGE =
  "(?:[-–—~〜～至到]|から|부터|(?<!\\p{L})(?:to|till?|until|through|bis|à|au|jusqu['’]?(?:à|au)|al?|hasta|alle|fino|đến|tới)(?!\\p{L}))";
const RANGE_TIME = '\\d{1,2}(?:[:.]\\d\\d)?(?!\\d)';

/** A new end or begin of what lasts, and where the old one stands: "until the 7th" after "Berlin 4-6 January", "ab 15". */
export const RANGE_ENDS: [said: RegExp, old: RegExp][] = [
  [
    new RegExp(
      `^(?:(?:only |nur |solo |sólo |seulement )?(?:(?:un)?till?(?: the)?|bis(?: (?:zum|um|auf))?|jusqu['’](?:à|au)|hasta(?: el| las?)?|fino (?:al?|alle|all['’])|(?:đến|tới)(?: lúc| ngày)?|[到至]) ?)${RANGE_TIME}(?:\\.|st|nd|rd|th| ?(?:uhr|h|giờ|[点點号號日時]))?$|^${RANGE_TIME}(?:[日時]まで|[일시] ?까지)(?:이야|야|이에요|예요|로)?(?:だよ|です|に)?$`,
      'iu',
    ),
    new RegExp(`(?<=\\d\\D{0,12}${RANGE}\\D{0,9})${RANGE_TIME}`, 'iu'),
  ],
  [
    new RegExp(
      `^(?:(?:erst |only |not before |pas avant )?(?:from|starting(?: at)?|ab|à partir de|desde(?: las?)?|a partir de(?: las?)?|dalle|từ)|not before|nicht vor|erst um) ${RANGE_TIME}(?: ?(?:uhr|h|giờ))?$|^${RANGE_TIME}(?:時から|시 ?부터)(?:だよ|です|야|이야)?$`,
      'iu',
    ),
    new RegExp(`(?<!\\d|[:.])${RANGE_TIME}(?=\\D{0,9}${RANGE}\\D{0,12}\\d)`, 'iu'),
  ],
];

/** "Wait a minute" names no length. */
export const WAITING =
  /^(?:(?:no|oh|ach|oh non|ay)[\s,]+)?(?:wait|hold on|hang on|just|one|give me|warte?|einen?|attends|espera|aspetta|đợi|chờ|ちょっと|等|잠깐)(?: mal)?[\s,]*(?:an?|one|eine?n?|une?|uno?|một)?\s*(?:min(?:ute|uto|utes?)?|sec(?:ond)?s?|moment[o]?|sekunde|seconde|segundo|secondo|phút|giây|待って|一下|一分钟|一分鐘|1분)$/iu;

/** "Same time", "everything else stays the same": nothing more is to change. */
export const AS_IT_WAS = new RegExp(
  `[\\s,，、.。(]*(?<!\\p{Script=Latin})(?:(?:but|and|aber|und|mais|et|pero|y|ma|e|nhưng)[ ,]+)?(?:${[
    '(?:at )?(?:the )?same (?:time|hour|place)(?: as before)?|(?:everything|all|the (?:rest|time|day|place))(?: else)? (?:stays|remains|is)(?: the same| as (?:it is|is|before)| fine)',
    '(?:(?:zur |die |um die )?(?:gleichen?|selben?) (?:uhr)?zeit|(?:die )?(?:uhr)?zeit (?:stimmt|bleibt|passt)|(?:der )?rest (?:bleibt|passt|stimmt)|(?:sonst )?bleibt alles)(?: (?:gleich|so|wie (?:es ist|gehabt|vorher)))?',
    "(?:à la |la )?même heure|(?:le reste|tout le reste|l['’]heure) (?:ne change pas|change pas|reste pareil|reste|est bonne)|(?:a la |la )?misma hora|(?:lo demás|el resto|la hora) (?:sigue|queda|es)(?: igual| la misma)?",
    "(?:alla )?stess[ao] or(?:a|ario)|(?:il resto|l['’]ora|l['’]orario) (?:resta|rimane|è)(?: uguale| lo stesso| la stessa| giusta)?|(?:vẫn )?(?:giờ (?:đó|cũ|như cũ|vẫn vậy|vẫn thế|giữ nguyên|không đổi)|cùng giờ)",
    '(?:時間|じかん)(?:は|も)?(?:同じ|そのまま|変わらず|一緒)(?:で|です|ね|だよ)?|同じ時間(?:で|に)?|시간은? ?(?:그대로|똑같이|같아|동일)(?:야|이야|고|요|해)?|같은 시간(?:에|으로)?',
    '(?:please |bitte )?(?:fix|correct) (?:it|that)(?: please)?|korrigier(?:e|s)?(?: das)?(?: bitte)?|(?:tu peux |peux-tu )?corriger?(?:s)?(?: ça)?|corr[ií]gelo|corrige|correggi(?:lo)?|sửa (?:lại )?(?:giúp|hộ|dùm|giùm) (?:mình|tôi|em|anh|chị)',
    '(?:[时時][间間]|[点點][钟鐘])(?:都|也)?(?:一[样樣]|不[变變]|照[旧舊]|[没沒][变變])|同[样樣一]?[个個]?[时時][间間]|其[他它]的?(?:都)?(?:一[样樣]|不[变變])',
  ].join('|')})(?!\\p{Script=Latin})`,
  'giu',
);
