import { remembered } from '../../../core/remembered';
import { NUMBERS } from './amountWords';
import { DONT } from './answerWords';
import type { ChatLanguage } from './languageOf';
import { IS_OFF } from './taskWords';
import { ELSEWHERE, NO_REMINDER, STILL_GOING } from './tellingWords';
import { anyOf, asWord } from './words';

/** "Stop watering the plants", "skip the gym this week" */
const SKIPS = asWord('skips');

export const ASKING =
  /^(?:what(?! an? )|how|why|when|where|which|who|is|are|was|does|do i|did i|have i|can i|may i|should|shall|wie|was|warum|wann|we[nmr]|wo|welche\p{L}*|ist|sind|darf|soll|kann ich|habe? ich (?:(?:heute|schon) )*(?:d(?:as|ie|en)|mein\p{L}*)|combien|quel\p{L}*|comment|pourquoi|quand|qui|où|est-ce|puis-je|je peux|cuánt\p{L}*|qué|cómo|por qué|cuándo|quién\p{L}*|dónde|puedo|quant\p{L}*|che|chi|dov(?:e|['’]è)|cosa|come|perché|quando|posso|có phải|tại sao|bao nhiêu|khi nào|mấy giờ|(?:hôm|bữa|ngày) nào|chừng nào)(?!\p{L})|多少|[谁誰](?!も)|哪些|[几幾][号號]|在哪|ở đâu|(?<!\p{L})(?:ai|gì)$|(?<!\p{L})còn (?:việc )?gì(?!\p{L})|[了空在][没沒]有?$|[还還]有.{1,12}[没沒]$|뭐였|뭐더라|어디|누구|几[个個]?卡|幾[個]?卡|(?:remember|sure|know|idea) (?:if|whether) i(?!\p{L})|(?:sicher|mehr|ahnung),? ob ich(?!\p{L})|(?:souviens|sais|rappelle) plus si (?:je|j['’])|(?:acuerdo|sé) si (?:ya )?(?:me )?|(?:ricordo|so) (?:più )?se |không nhớ|[ただ]か(?:どうか)?(?:覚え|忘れ|わから|分から)|는지 (?:기억|모르|가물|까먹)|是不是|(?<deed>[吃喝服做])[没沒]\k<deed>|有[没沒]有|[了过過][没沒]有?$|什么|什麼|怎么|怎麼|(?<!(?:提醒|叫)我.{0,40})[吗嗎呢]|っけ|ですか|ますか|いくつ|何(?!か)|[았었했먹]나$|(?<!\p{L})chưa$|\s(?:o no|ou (?:pas|non)|oder nicht)$|(?:인가요|나요|까요|될까|돼\?|몇 ?칼로리|얼마)/iu;

/** What is to be done begins so, or ends so in the east. */
export const WISH =
  /^(?:(?:nudge|ping|remind|give me a)(?! (?:(?:me|mich) )?(?:what|when|who|where|how|if|whether|why|was|wann|wer|wo|ob|ce que|quand|qui|où|si|qué|cuándo|quién|dónde|cosa|quando|chi|dove|se)(?!\p{L}))|(?:(?:tu|vous) )?me (?:rappel|dire|dis (?:à|dans|quand)|préven|prévien|avis|recuerd)\p{L}*|mi (?:ricord|avvis|avvert)\p{L}*|(?:erinner|recu[eé]rda|avísa|ricorda|avvisa|rappel)\p{L}*|make|change|set|add|remove|delete|take (?:it|that|this) out|put|move|mach\p{L}*|änder\p{L}*|stell\p{L}*|füg\p{L}*|lösch\p{L}*|entfern\p{L}*|mett\p{L}*|mets|change\p{L}*|ajoute\p{L}*|supprim\p{L}*|pon\p{L}*|cambi\p{L}*|añad\p{L}*|agreg\p{L}*|borra\p{L}*|quita\p{L}*|aggiung\p{L}*|togli\p{L}*|cancel\p{L}*|annul\p{L}*|kündig\p{L}*|résili\p{L}*|disdi\p{L}*|hủy|huỷ|đổi|thêm|xóa|xoá)(?!\p{L})|(?<!\p{L})kündigen\s*\?*$|(?:して|教えて)(?:くれ|もらえ|ください)|(?:教え|知らせ|言っ|言う|声を?かけ|呼ん|入れ|起こし)[てで]$|(?:提醒|叫)我|(?<!\p{L})(?:(?:remind|nudge) me|erinnerst du mich|me (?:préviens|rappelles?|avisas?|recuerdas?|(?:l[eo] )?di(?:s|ces)(?=[\s?]*$))|mi (?:avvisi|ricordi))(?!\p{L})(?! (?:(?:me|mich) )?(?:what|when|who|where|how|if|whether|why|was|wann|wer|wo|ob|ce que|quand|qui|où|si|qué|cuándo|quién|dónde|cosa|quando|chi|dove|se)(?!\p{L}))|(?<!\p{L})nhắc (?:mình|tôi)|(?:改|换|換|加|删|刪).*[吗嗎]$|줄래|주세요|줄 수/iu;

/** What leaves something out, ends it, or goes only for some cases; the languages without blanks share theirs. */
const RESERVES: Record<'en' | 'de' | 'fr' | 'es' | 'it' | 'vi' | 'east', string> = {
  en: "not|no|never|without|except\\p{L}*|unless|\\p{L}+n't|dont|doesnt|instead|rather|if|when\\p{L}*|as needed|needed|prn|at most|max\\p{L}*|up to|or|but|than|too (?:much|many|little)|starting|from",
  de: 'nein|nicht\\p{L}*|nie|kein\\p{L}*|ohne|außer|ausser|statt|anstatt|sondern|wenn|falls|bei bedarf|bedarf|höchstens|maximal|oder|aber|zu viele?',
  fr: 'non|pas|ne|jamais|sans|sauf|aucune?|plutôt|lieu|si|besoin|maximum|au plus|ou|mais|plus de(?= \\d)|trop',
  es: 'no(?! (?:nos )?queda)|nunca|sin|salvo|excepto|menos|ningun\\p{L}*|vez|lugar|si|cuando|necesari\\p{L}*|máximo|como mucho|o|pero|demasiad\\p{L}*',
  it: 'non|mai|senza|tranne|eccetto|nessun\\p{L}*|invece|anziché|se|quando|bisogno|massimo|al più|ma|tropp\\p{L}*',
  vi: 'không|đừng|chưa|trừ|thay vì|nếu|khi|tối đa|hoặc|nhưng|khỏi',
  east:
    'ない|なし|ません|以外|除[いくき外]|じゃなく|ではなく|代わり|必要|とき|場合|最大|だけど' +
    '|不|别|別|[没沒](?!了)|冇|唔|无|無|除|而是|代替|如果|需要|最多|或|但' +
    '|안(?= |$)|않|없|말고|빼고|제외|아니|대신|필요|최대|또는|하지만|때만|경우',
};

/** To stop is a wish of its own and “until” one of a time, but what a medicine's plan says can't hold them. */
const STOPPING =
  'until|till?|ends?|bis|ab|jusqu\\p{L}*|hasta|fino|stop\\p{L}*|skip\\p{L}*|quit|forg[eo]t\\p{L}*(?! to (?:tick|note|log|mark|enter)(?!\\p{L}))|miss\\p{L}*|absetz\\p{L}*|abgesetzt|aufhör\\p{L}*|paus\\p{L}*|vergess\\p{L}*(?! (?:abzuhaken|einzutragen))|arrêt\\p{L}*|oubli\\p{L}*|dej[aoé]\\p{L}*|par[ao]r?|olvid\\p{L}*|smett\\p{L}*|ferm\\p{L}*|dimentic\\p{L}*|ngừng|ngưng|dừng|quên|đến|tới';
const STOPPING_IN_EAST = 'やめ|止め|中止|忘れ|まで|[停忘到]|까지|그만|중단|끊|잊';

const words = (source: string) => `(?<!\\p{L})(?:${source})(?!\\p{L})`;

const { east, ...western } = RESERVES;

/** Each language has its own: "ma" isn't "but" in all of them. */
export const reservesOf = remembered(
  20,
  (language: ChatLanguage) =>
    new RegExp(language in western ? words(western[language as keyof typeof western]) : east, 'giu'),
);

export const STOPS = new RegExp(`[→⇒>]|${words(STOPPING)}|${STOPPING_IN_EAST}`, 'iu');

export const EXCEPTION = asWord('reserveException');

/** What was not done, had or taken: "kein Wasser getrunken", "skipped my run", but not "ran though I didn't want to". */
export const NOT = anyOf('not');

/** "I nearly ate the cake" */
export const NEARLY = asWord('nearly');

/** "The library is closed today" is nothing to do, and no new time. */
export const CLOSED = asWord('closed');

/** Who can't at a time, or leaves it out, has named no other: "I can't tomorrow", 「明日は無理」, but not "all but not the gym". */
export const CANT = new RegExp(
  `(?<!(?:everything|all|alles|alle|tout|todo|tutto)(?: left)?(?: but| aber| mais| pero| ma)? )(?:${NOT.source}|${SKIPS.source}|(?<!\\p{L})(?:cant|cannot|skip|busy|beschäftigt|occupée?|ocupad[oa]|impegnat[oa]|bận|kẹt)(?!\\p{L})|${CLOSED.source}|無理|ムリ|[だダ][めメ]|[らけせき]ない(?![とで])|[不唔](?=[行得去跑来來能可用])|thì không|[没沒冇]空|바[쁘빠])`,
  'iu',
);

/** "Delete it? No, keep it", "scratch that, leave it" */
export const KEPT = new RegExp(
  [
    '^(?:(?:shall|should) i )?(?:delete|remove|cancel|erase|scratch|drop|forget|take)(?!\\p{L}).*[,;.!?…–-] *(?:.*(?!\\p{L}) )?(?:keep|leave) (?:it|that|this|them)(?: (?:there|in|on|on (?:the|my) list|as (?:it|they) (?:is|are)))?[\\s.!。！]*$',
    "^(?:soll ich )?(?:.+ )?(?:lösch|entfern|streich|nimm|weg|raus)\\p{L}*(?!\\p{L}).*[,;.!?…–-] *(?:.*(?!\\p{L}) )?(?:(?:lass|behalte?)(?:['’]?s| es| das| ihn| sie)?(?: (?:doch|lieber|mal))?(?: (?:drin|drauf|stehen|da))?|(?:drin |drauf |stehen ?)?(?:lassen|behalten)|(?:es |das )?bleibt(?: drin| drauf| stehen)?)[\\s.!。！]*$",
    "^(?:je )?(?:l[ea] |l['’])?(?:supprim|effac|enl[eè]v|retir|annul)\\p{L}*(?!\\p{L}).*[,;.!?…–-] *(?:.*(?!\\p{L}) )?(?:(?:garde|laisse)(?:[- ](?:l[ea]s?|ça))?|on (?:l[ea]s? |l['’])?(?:garde|laisse))[\\s.!。！]*$",
    '^(?:l[oa]s? )?(?:b[oó]rr|elim[ií]n|qu[ií]t|canc[eé]l)\\p{L}*(?!\\p{L}).*[,;.!?…–-] *(?:.*(?!\\p{L}) )?(?:d[eé]ja(?:l[oa]s?)?|(?:l[oa]s? )?dejo|mant[eé]n(?:l[oa]s?)?)[\\s.!。！]*$',
    '^(?:l[oa] )?(?:cancell|elimin|togli|toglie|rimuov)\\p{L}*(?!\\p{L}).*[,;.!?…–-] *(?:.*(?!\\p{L}) )?(?:lascia(?:l[oaie])?|tieni(?:l[oaie])?|(?:l[oa] )?(?:lascio|tengo))[\\s.!。！]*$',
    '^(?:xó?a|xoá|bỏ|hủy|huỷ)(?!\\p{L}).*[,;.!?…–-] *.*(?:giữ|để)(?: (?:lại|nó|nguyên|đó))*(?: đi)?[\\s.!。！]*$',
    '^(?:消|削除|キャンセル|取り消).*[、。,!?？！].*(?:残して(?:おいて)?|(?:その)?まま(?:で|に(?:して)?)?(?:いい)?)[\\s.!。！]*$',
    '^(?:지[우워울]|삭제|취소|빼).*[,.!?].*(?:그냥 )?(?:놔 ?둬|둬|두자|남겨 ?(?:둬|줘)?|그대로)(?:요)?[\\s.!。！]*$',
    '^(?:要)?(?:删|刪|取消|去掉|划掉|劃掉).*[，。,!?？！].*(?:留着|留著|留住|保留|留下(?:[来來])?|留返)[\\s.!。！]*$',
  ].join('|'),
  'iu',
);

/** Who wants something left as it is wants the opposite of what the other words say: "don't delete the dentist". */
export const LEAVE_IT = new RegExp(
  [
    `^(?:${DONT})$`,
    "^(?:do ?n['’]?t|do not|never) (?:delete|remove|cancel|erase|clear|drop|tick|check|mark|complete|move|postpone|push|reschedule|rename|add|throw)(?!\\p{L})",
    '^(?:lösch|entfern|streich|verschieb|sag|hak)\\p{L}* (?!.*(?<!\\p{L})(?:brauch|will|woll|mach|schaff|geh)\\p{L}* (?:ich|wir)(?!\\p{L})).*(?<!\\p{L})nicht(?: ab| weg)?$',
    '(?<!\\p{L})nicht (?:.+ )?(?:löschen|entfernen|streichen|verschieben|absagen|abhaken|hinzufügen|wegwerfen)$',
    "^(?:(?:le|la|l['’]) ?\\p{L}+ )?(?:ne |n['’])?(?:l['’]|l[ea]s? )?(?:supprim|enlèv|effac|retir|annul|coch|déplac|report|ajout|jet)\\p{L}* (?:pas|rien|jamais)(?!\\p{L})",
    '^(?:(?:el|la) \\p{L}+ )?(?:no|nunca) (?:l[oa]s? )?(?:borr|elimin|quit|cancel|march|marqu|muev|cambi|añad|agreg|tir)[ei]?\\p{L}*[ea]s(?!\\p{L})',
    '^non (?:cancell|elimin|rimuov|togli|spost|rimand|segn|aggiung|butt)\\p{L}*(?!\\p{L})',
    '^đừng (?:xó?a|xoá|hủy|huỷ|bỏ|dời|đánh dấu|thêm|vứt)(?!\\p{L})',
    '(?:消さ|外さ|動かさ|移さ|捨て|加え|(?:削除|キャンセル|変更|追加)し)ないで',
    '(?:지우|빼|옮기|버리|(?:삭제|취소|추가|변경)하)지 ?(?:마|말)',
    '^(?:先)?(?:不要|别|別|唔好)(?:把.+|将.+)?(?:删|刪|取消|移|划掉|劃掉|勾|加|扔)',
    KEPT.source,
    // "The walk stays today", "keep the gym"
    '^(?:(?:just|only) )?keep (?:the|my) \\p{L}+$',
    "^[^,;.]+ (?:stays?|bleib(?:t|en)|reste(?:nt)?|se quedan?|resta(?:no)?|rimane) (?:today|put|there|as (?:it|they) (?:is|are)|where (?:it|they) (?:is|are)|heute|da|stehen|wie (?:es|er|sie) ist|aujourd['’]hui|là|hoy|(?:ah|as)í|como está|oggi|lì|così|com['’]è)$",
    // "The dentist wasn't cancelled", "I haven't cancelled film club"
    "(?<!\\p{L})(?:not|never|\\p{L}+n['’]t)(?: (?:been|being|getting|actually))* (?:cancell?ed|called off)(?: [^,;.]+)?$",
    '(?<!\\p{L})nicht (?:abgesagt|ausgefallen|gestrichen|gekündigt|storniert)(?: (?:worden|wurde|habe))?$|(?<!\\p{L})(?:fällt nicht aus|entfällt nicht)$',
    '(?<!\\p{L})pas (?:été )?(?:annul|résili)ée?s?(?: [^,;.]+)?$',
    '(?<!\\p{L})no (?:(?:se|está|es|ha|han|he|hemos|fue|sido) )*(?:cancelad[oa]s?|canceló|anulad[oa]s?|suspendid[oa]s?)(?: [^,;.]+)?$',
    '(?<!\\p{L})non (?:(?:è|era|sono|ho|abbiamo|stat[oa]) )*(?:annullat|cancellat|disdett)[oaie](?: [^,;.]+)?$',
    '(?<!\\p{L})(?:không|chưa) (?:bị )?(?:hủy|huỷ)(?: [^,;.]+)?$',
    '(?:キャンセル|中止|休み)(?:に(?:は)?)?(?:なって|なら|して|され(?:て)?|し|じゃ|では)い?(?:ない|なかった|ません)(?:よ|です)?$',
    '취소(?:된 ?(?:거|게)|되지|하지)? ?(?:안 ?(?:됐|했|돼)|않았?|아니)[가-힣]*$',
    '(?:没有?|沒有?|未|冇|不[会會])(?:被)?取消$',
  ].join('|'),
  'iu',
);

/** "Don't forget the dentist" */
const DONT_FORGET = asWord('dontForget');

/** What needs no reminder, is closed or off is nothing to do. */
export const NOTHING_NEW = new RegExp(
  [NO_REMINDER, CLOSED, IS_OFF].map(({ source }) => source).join('|'),
  'iu',
);

/** Where it is, or that it stays as it is, changes nothing of a thing. */
export const UNCHANGED = new RegExp(`${ELSEWHERE.source}|${LEAVE_IT.source}`, 'iu');

/** Whoever says so neither did nor called off what they name. */
export const STAYS = new RegExp(
  [STILL_GOING, DONT_FORGET, LEAVE_IT].map(({ source }) => source).join('|'),
  'iu',
);

/** Who has bread but no milk needs milk, other than who bought, or is to buy, bread but no milk. */
const HAS =
  "(?:have(?! (?:bought|eaten|had|drunk|used|got (?:some|the)))|there(?:['’]s| is| are)|(?:habe?n?|gibt)(?!.{0,80}(?:ge|be|ver)\\p{L}+(?:t|en)(?!\\p{L}))|il y a|(?:on a|nous avons|j['’]ai)(?: encore| du| de la| des)|hay|tengo|tenemos|queda\\p{L}*|c['’]è|ci sono|(?:ho|abbiamo) (?:il|la|i|le|del|ancora)|có|còn)(?!\\p{L})";

const A_PART =
  '(?:(?!,(?!\\d)|[;.!?，、。；]|\\s(?:and|but|und|aber|et|mais|y|pero|e|ma|và|nhưng)\\s).){1,60}?';
/** In Japanese and Korean a clause ends on its verb. */
const EAST_PART = '(?:(?![、。，,;!?]|けど|って|んで|た[がし]|고\\s|는데|지만).){1,30}?';

/** "All but two" counts. */
const SOME = `(?:\\d|(?:eins|${[...NUMBERS.keys()].filter((word) => /^[a-zà-ỹ]{2,}$/.test(word)).join('|')})(?!\\p{L}))`;

/**
 * What somebody names only to say that it isn't meant, beside what is: "bread but no milk", "the milk is still there",
 * "oat milk instead of milk".
 */
export const LEFT_OUT = new RegExp(
  [
    // "Two of the ten eggs", 「10個のうち2個」
    `(?<=(?<![\\p{L}\\d])(?:\\d+|${[...NUMBERS.keys()].filter((word) => /^\p{Script=Latin}+$/u.test(word)).join('|')})) (?:(?:out )?of (?:the|my|our)|von (?:den|meinen|unseren)|de (?:l[ao]s|mis)|des|de[li]l?e?) (?:\\d+|ten|twelve|six|eight|zehn|zwölf|sechs|acht|diez|doce|seis|ocho|dix|douze|huit|dieci|dodici|sei|otto)(?= \\p{L}{3})|(?:\\d+|[二三四五六七八九十]+)[個本枚つ切れ]*のうち(?=[\\d一二三四五六七八九])|\\d+ ?[개병장] ?중(?:에서?)? ?(?=\\d|[한두세네] )|(?:\\d+|[两兩二三四五六七八九十]+)[个個颗顆只隻瓶盒](?=\\p{Script=Han}{1,4}(?:里面?|裡面?|中)?[，,]?[吃喝用食飲][了掉咗](?:\\d|[一两兩二三四五六七八九]))`,
    `(?<=\\S)(?=,?\\s+(?:but|aber|sondern|mais|pero|però|ma|nhưng)\\s|,\\s)(?<!(?<!\\p{L})${HAS}[^.;!?]{0,80})(?:,?\\s+(?:but|aber|sondern|mais|pero|però|ma|nhưng)\\s|,\\s+)(?:(?:i|we|they|ich|wir|je|on|mình) (?:\\p{L}+ )?)?(?:no|not|none|never|without|forgot|(?:did|could)(?:n['’]t| not)|do(?:n['’]t| not)|had no|kein\\p{L}*|nicht|ohne|pas|sans|no|sin|non|niente|senza|không|chưa|đừng)(?!\\p{L})(?! (?:forget|only|just|vergessen|nur|oublier|olvid\\p{L}+|dimentic\\p{L}+|quên|before|after|until|bevor|vor|nach|avant|après|antes|prima|trước|on|at|am|um|too|so|zu|trop|muy|tan|troppo)(?!\\p{L}))[^,;.!?]*`,
    `(?:(?<=[,;]\\s*|\\s(?:and|but|und|aber|et|mais|y|pero|e|ma|và|nhưng)\\s+)${A_PART}|^${A_PART}(?=\\s[^,;]{1,60},))\\s(?:(?:is|are|['’]s) still (?:there|here|left|full|in the|unopened)|(?:ist|sind|steht|stehen) (?:noch|immer noch) (?:da|hier|drin|voll|übrig|im|zu)|(?:est|sont) (?:encore|toujours) (?:là|dans|au|pleine?s?)|(?:sigue|siguen|todavía está|aún está|todavía queda|aún queda)n?(?: ahí| en)?|(?:c['’]è|ci sono) ancora|è ancora (?:lì|là|in)|(?:gab es|waren?|hatten sie) (?:kein\\p{L}*|nicht|aus|leider nicht)|(?:was|were) (?:sold out|not there)|était en rupture|n['’]y en avait pas|no había|no quedaban?|non c['’]erano?|hết hàng|(?:vẫn|thì vẫn|vẫn còn) còn|vẫn còn)(?!\\p{L})`,
    `,\\s*${A_PART}\\s(?:no|not|nicht|pas|non)(?=\\s*[.!]?$)`,
    `(?<!\\p{L})(?:instead of|rather than|(?:an)?statt|anstelle von|au lieu d(?:e|es|u)|plutôt que|en (?:vez|lugar) del?|invece (?:di|del(?:la|lo)?)|anziché|thay vì|thay cho|except(?: for)?|apart from|au(?:ß|ss)er|sauf|excepto|salvo|tranne|eccetto|ngoại trừ|trừ)\\s+(?!${SOME})(?:(?:the|my|some|der|die|das|dem|den|la|les?|el|los|las|il|i|gli|le)\\s+|l['’])?\\p{L}+`,
    `(?<=^|[、。，,;!?]\\s*|けど、?|って|んで|た[がし]、?|고\\s+|는데\\s+|지만\\s+)(?!(?:[\\d一二三四五六七八九十]+|한|두|세|네|다섯) ?[個本枚つ개병장알]\\s?(?:以外|빼고|말고|제외))${EAST_PART}(?:じゃなくて|ではなく|(?:の)?代わりに|以外|抜きで|は(?:まだ|そのまま)?(?:いらない|要らない|不要|買わ(?:ない|なかった|なくて)|買って(?:い)?ない|買えなかった|忘れた|まだある|まだ残って|残って|飲んでない|食べてない|使ってない|返してない|返していない)|\\s?(?:말고|빼고|대신(?:에)?)|[은는]\\s(?:아직 ?(?:있|남)|그대로|남아|안 ?(?:샀|사|먹|마셨|썼|돌려)|못 ?(?:샀|사)|사지 ?(?:마|말|않)|필요 ?없))`,
    '除[了咗](?!\\s?[\\d一两兩二三四五六七八九十半]+\\s?[个個颗顆只隻瓶盒罐包袋片块塊条條根])[^，,都]+|(?<=[，,])(?:不要|不用|不需要|唔要|唔使)(?!忘|唔記)[^，,。]+|(?:(?<=\\S)|(?=[^，,]+[，,]))(?:，|,|\\s)?(?:但是?|可是?|不过|不過)?(?:我)?(?:不要|不用|不必|别|別|唔使|唔好|唔要|不|没有?|沒有?|冇|忘[了記记]|唔記得)(?:再)?(?:[买買][到了]?|[吃喝用飲食还還])(?!完)[^，,。;；！？]+|而?不是[^，,。]+|(?<=[，,]|^)[^，,。]{1,8}(?:[还還]在|仲喺度|[还還][没沒](?:喝|吃|用|[买買]|[还還])|唔使[买買]?|不要|唔要|不用[买買]|[没沒冇][买買])了?(?=$|[，,。])',
  ].join('|'),
  'giu',
);

const BOUGHT =
  '(?<!\\p{L})(?:bought|got|picked up|(?:ein)?gekauft|geholt|besorgt|achetée?s?|pris|compr(?:é|ad[oa]s?|at[oaie])|preso)(?!\\p{L})';

/** Why something wasn't bought. */
const UNAVAILABLE =
  '(?:(?:is|are|was|were|ist|sind|waren?|était|étaient|estaban?|era|eran|erano) )?(?:(?:all|leider|schon|già|déjà) )*(?:sold out|out(?: of stock)?|(?:(?:way )?too|zu|viel zu|trop|demasiado|muy|tropp[oe]) (?:expensive|pricey|dear|teuer|ch(?:ère?|er)s?|car[oaie]s?)|forgotten|ausverkauft|vergriffen|(?<!nicht )vergessen|(?<!pas )oubliée?s?|épuisée?s?|(?<!no )olvidad[oa]s?|agotad[oa]s?|(?<!non )dimenticat[oaie]|esaurit[oaie])';

/** The same of food and supplies, of which more is told: what the shop didn't have, who gets the rest, and for whom it is. */
export const LEFT_OUT_OF_STOCK = new RegExp(
  [
    LEFT_OUT.source,
    // "Bought milk, eggs were too expensive"
    `(?<=${BOUGHT}[^.;!?]*(?:,|\\s(?:and|but|und|aber|et|mais|y|pero|e|ma))\\s*)${A_PART}\\s(?:${UNAVAILABLE})(?=\\s*(?:$|[,.;!]))`,
    // "We're out of milk, still have eggs"
    ",\\s*(?:(?:i|we|ich|wir|on|nous|j['’]) ?)?(?:(?:still (?:have|got)|have still|hab\\p{L}* (?:aber )?noch|(?:ai|a|avons) encore|(?:todavía|aún) (?:hay|tengo|tenemos|quedan?)|(?:ho|abbiamo) ancora|vẫn còn)(?!\\p{L}))(?! (?:to|zu|à|que|da)(?!\\p{L}))[^,;.!?]*",
    // "Anna is getting the eggs"
    ",\\s*(?!(?:i|we|ich|wir|je|on|nous|yo|io|it|es|das|this|that)(?!\\p{L}))\\p{L}+(?:(?: is|['’]s| are) (?:getting|buying|bringing|picking up)| (?:holt|bringt|kauft|besorgt|achète|apporte|trae|compra|porta))(?!\\p{L})[^,;.!?]*",
    // "Bought milk for grandma"
    `(?<=${BOUGHT}(?:(?!\\s(?:and|et|y|e)\\s)[^,.;!?])*(?<!good|enough))\\s(?:for|pour|para|per)\\s(?!${SOME})(?:(?:the|my|our|la|le|les|ma|mon|mi|el|los|las|il|i|mia|mio|nostra)\\s)*\\p{L}+`,
    `\\sfür\\s(?!${SOME})(?:(?:die|den|das|meine?n?|unsere?n?)\\s)*\\p{L}+(?=\\s(?:ein)?(?:gekauft|geholt|besorgt)(?!\\p{L}))`,
    `(?<=[、。，,]\\s*|けど、?|って|んで|た[がし]、?)${EAST_PART}は(?:売り切れ(?:だった|て(?:い)?た)?|高(?:すぎ(?:た|て)|かった))`,
    `(?<=[,，]\\s*|고\\s+|는데\\s+|지만\\s+)${EAST_PART}[은는]\\s(?:품절|다 팔|너무 비[싸쌌]|비쌌|깜빡|까먹)[가-힣]*`,
    '(?<=[，,])[^，,。]{1,8}(?:[还還仲]有|太[贵貴]|[卖賣][完光晒]|售罄|忘|唔記得|[没沒冇][货貨])[了咗]?(?=$|[，,。])',
  ].join('|'),
  'giu',
);
