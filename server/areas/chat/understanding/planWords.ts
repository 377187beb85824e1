import { medTimeSortKey } from '../../../../src/domain/health/doseTimes';
import { doseTimesIn, SLOTS } from './doseTimesIn';
import { ANY_MEDICINE } from './doseWords';
import type { ChatLanguage } from './languageOf';
import { AMOUNTS } from './medicineWords';
import { GAP, timeRuns } from './readTime';
import { asWord } from './words';

/**
 * What is said of a medicine's plan that changes. Nothing is learnt with these words, so they stand apart from those in `words`,
 * where a new one has the assistant learn all its languages again.
 */
const heard = (latin: string[], east: string[], flags = 'iu') =>
  new RegExp(`(?<!\\p{L})(?:${latin.join('|')})(?!\\p{L})|${east.join('|')}`, flags);

/** "I stopped taking it", "I don't take it anymore", "nimm es raus", 「もう飲んでいない」 */
export const IS_OVER = heard(
  [
    "stopped(?! by)|stopping|(?:stop|turn)(?=.* (?:reminders?|alarms?|reminding)(?!\\p{L}))|quit(?:ting)?|no longer|no more|discontinued?|(?:came|come|coming|went|been|am|i['’]?m|me) off",
    "(?:do ?n['’]?t|does ?n['’]?t|not) (?:\\p{L}+ )?(?:take|taking|need|on|use)(?=.* any ?(?:more|longer))|(?:take|get)(?=.* (?:off|out)(?!\\p{L}))",
    'abgesetzt|absetzen|stopp?e?(?=.* erinnerung)|setze?(?=.* ab(?!\\p{L}))|aufgehört|aufhören|(?:kein\\p{L}*|nicht)(?=.* mehr(?!\\p{L}| als))',
    '(?:nimm|nehm\\p{L}*)(?=.* (?:(?:he)?(?:raus|weg|runter)|von (?:mein|d)er (?:\\p{L}+)?liste)(?!\\p{L}))',
    'arr[êe]t(?:e[rz]?|é)e?s?|(?:prends?|dois)(?=.* plus(?!\\p{L}))|enlève\\p{L}*|retire\\p{L}*',
    'ya no|desactiva\\p{L}*|dej(?:é|e|o|ar|ado)(?: de)? (?:tomar|usar|el|la)|suspend\\p{L}*|quit(?:ó|aron|ad[oa])|sáca\\p{L}*|saca',
    'non (?:\\p{L}+ )?(?:prendo|prendere|uso)(?=.* più)|smesso|disattiva\\p{L}*|smett\\p{L}*|sospes[oa]|sospend\\p{L}*|togli\\p{L}*',
    '(?:không|ko|k)(?: còn)?(?: phải)? (?:uống|dùng)(?=.* nữa)|ngừng|ngưng|dừng',
  ],
  [
    'やめ(?=[たてるま])|止め(?=[たてるま])|中止|もう.*飲(?:ん|ま|み).*(?:な[いく]|ません)|飲まなくなっ',
    '끊|그만|중단|(?:이제|더 ?이상).*(?:안|않)',
    '不再|(?:不用?|唔使?)[吃服食用].*[了喇啦]|停(?=[了用掉止吃服药藥食])|戒',
  ],
);

/** "They upped my zoloft", "from now on", "pause it": something is to be otherwise, whatever else is said. */
export const CHANGES = heard(
  [
    'from (?:now|today|tomorrow)(?: on)?|starting|as of|upped|raised?|lower(?:ed)?|increased?|reduced?|decreased?|halved?|doubled?|went (?:up|down)|cut(?: back| down)? to|bumped|dropped to|(?:up|down|back) to|switch(?:ed)?|changed?|rename|call(?:ed)?|pause|on hold|break from|taper\\p{L}*|instead',
    'ab (?:jetzt|sofort|heute|morgen)|von jetzt an|erhöh\\p{L}*|reduzier\\p{L}*|halbier\\p{L}*|verdoppel\\p{L}*|gesenkt|umgestellt|geändert|änder\\p{L}*|gewechselt|wechsel\\p{L}*|pausier\\p{L}*|pause|stattdessen|heißt',
    'a partir de|desde (?:hoy|ahora|mañana)|sub(?:ió|ieron|ir|e)|baj(?:ó|aron|ar|a)|aument\\p{L}*|redu[cj]\\p{L}*|cambi\\p{L}*|pausa\\p{L}*|en (?:vez|lugar) de|se llama',
    "à partir d\\p{L}*|désormais|dorénavant|augment\\p{L}*|diminu\\p{L}*|baiss\\p{L}*|chang\\p{L}*|pause|rédui\\p{L}*|au lieu d\\p{L}*|s['’]appelle",
    "d['’]ora in poi|da (?:oggi|domani)|ridott\\p{L}*|ridurre|diminui\\p{L}*|cambia\\p{L}*|invece|si chiama",
    'từ (?:nay|giờ|mai)|tăng|giảm|đổi|chuyển|tạm (?:ngưng|ngừng|dừng)',
  ],
  [
    'これから|今後|(?:今日|明日)から|増[えや]|減[っらり]|変[わえ更]|休[みむん]|代わり',
    '앞으로|(?:오늘|내일|이제)부터|늘[었려]|줄[었여]|바[꿔뀌꾸]|변경|쉬|대신',
    '以[后後]|[从從][今明]|[今明]天起|改|增加|加[到量]|[减減]|[换換]|[暂暫]停|休息',
  ],
);

/** "From monday on": what is told with it begins then. */
export const BEGINS = heard(
  ['from|starting|beginning|as of|ab|à partir d\\p{L}*|dès|a partir d\\p{L}*|desde|da(?:l|lla)?|(?:kể )?từ'],
  ['から|より', '부터', '[从從自].*(?:起|[开開]始)|起'],
);

/** "It should say (25 mg)", "(and) make it (1:30)", "y que sea (a la 1 y media)" */
export const SHOULD_BE = heard(
  [
    '(?:and )?(?:(?:it|that|this) )?(?:should|is supposed to|ought to|needs? to|has to|must) (?:say|be|read)',
    '(?:y )?(?:que sea|deber[ií]a (?:decir|ser|poner)|tiene que (?:decir|ser))',
    '(?:und )?(?:(?:das|es|da|sie) )?(?:soll(?:te)?|m[uü]ss(?:te)?)(?: da| es)?(?=.* (?:heißen|stehen|sein)$)|heißen$|stehen$|sein$',
    '(?:et )?(?:(?:ça|il|elle) )?(?:devrait|doit) (?:dire|être)',
    '(?:e )?(?:dovrebbe|deve) (?:dire|essere)|(?:e )?che sia',
    '(?:và )?(?:nó )?(?:phải là|đáng lẽ là)',
  ],
  ['(?:が正しい|のはず)(?:です|だよ?)?$', '[应應][该該]是'],
  'giu',
);

/** "And zoloft rather at 9:30" is none more, whatever it begins with. */
export const RATHER = heard(
  ['rather|better|instead|lieber|besser|eher|mejor|más bien|plutôt|mieux|meglio|piuttosto|thì hơn'],
  ['ほうがいい|方がいい|にしたい', '차라리|더 좋', '最好|[还還]是|[宁寧][愿願]'],
);

/** "It was 20, not 10": said of a dose that was taken, where "it is" is said of its plan. */
export const WAS = heard(
  ['was|were|war(?:en)?|fue(?:ron)?|eran?|était|étaient|erano|(?:è|sono) stat[aeio]|(?:lúc|hồi) nãy|vừa nãy'],
  ['だった|でした', '였[어다습]|이었', '[刚剛][才刚剛]是|[刚剛]才[吃服食]的?是'],
);

/** "(I think so, but) I'm not sure", "can't remember" */
export const NOT_SURE = heard(
  [
    "(?:not|is ?n['’]?t) (?:\\p{L}+ )?sure|unsure|(?:do|ca) ?n['’]?t (?:really )?(?:know|remember)|no idea|idk",
    'nicht (?:\\p{L}+ )?sicher|unsicher|weiß (?:(?:ich|es|das) )*nicht|keine ahnung',
    'no (?:estoy|ando) (?:\\p{L}+ )?segur[oa]|no (?:lo )?sé|no (?:me acuerdo|recuerdo)|ni idea',
    'pas (?:\\p{L}+ )?s[uû]re?|(?:sais|souviens) (?:plus|pas)|aucune idée',
    'non (?:(?:lo|sono|ne|mi) )*(?:sicur[oa]|so|ricordo)|boh|không (?:chắc|biết|nhớ)',
  ],
  [
    '[分わ]か(?:らな|りませ)|覚えてな|自信が?な',
    '모르겠|확실(?:하지|치)? ?않|기억이? ?안',
    '不太?(?:[确確]定|[记記]得|知道)|唔(?:記得|知|肯定)',
  ],
);

/** One more was taken, where no word says "again": "j'ai repris une ritaline", "I took it, and I had already taken it". */
export const TOOK_MORE = heard(
  [
    "(?:took|taken)(?=.*(?:had|['’]d) already (?:taken|had|took))",
    'genommen(?=.*(?:schon|bereits) genommen)',
    'repris\\p{L}*|viens? de reprendre|pris(?=.*avais déjà pris)',
    'volv[íi] a tomar\\p{L}*|tom[ée](?=.*ya (?:me )?l[oa]s? había tomado)',
    'ripres[oaie]|pres[oaie](?=.*avevo già pres[oaie])',
  ],
  ['又[吃食服]', 'また飲ん(?:だ|じゃ|でしま)', '또 ?먹(?:었|어 ?버)'],
);

/** "I had already taken one at 12", "that was my second one": which medicine it was, what was said before tells. */
export const ONE_BEFORE = heard(
  [
    'already (?:took|taken|had) (?:one|1)(?= *(?:$|[,.;!]|(?:at|earlier|before|today|this|around|with)(?!\\p{L})))',
    'that was (?:already )?(?:my|the) second(?: (?:one|pill|dose))?(?= *(?:$|[,.;!]|(?:today|this|at)(?!\\p{L})))',
    '(?:schon|bereits) (?:eine?|ne|1) (?:genommen|gehabt|geschluckt)|hatte?(?=.* (?:schon|bereits) (?:eine|ne)\\P{L}*$)',
    'das war (?:schon |bereits )?(?:die|meine) zweite(?= *(?:$|[,.;!]|heute?(?!\\p{L})))',
    "en (?:ai|avais) déjà pris une?|c['’]était (?:déjà )?(?:la|ma) deuxième(?= *(?:$|[,.;!]|aujourd))",
    'ya (?:me )?(?:había tomado|he tomado|tomé) una(?= *(?:$|[,.;!]|(?:a|antes|hoy)(?!\\p{L})))|(?:era|fue) (?:ya )?la segunda(?= *(?:$|[,.;!]|hoy))',
    'ne (?:ho|avevo) già pres[oa] una?|era (?:già )?la seconda(?= *(?:$|[,.;!]|oggi))',
    '(?:đã|lỡ) uống (?:một|1) viên(?=.* rồi(?!\\p{L}))|(?:đó|đây) là viên thứ (?:hai|2)',
  ],
  [
    '(?:もう|さっき)(?:1|一)[錠つ個]飲んで|(?:2|二)[錠つ個]目(?:だった|かも)',
    '(?:이미|아까) ?(?:한 ?알|하나) ?먹었|두 ?번째 ?(?:약|알)?(?:이었|였)',
    '已[经經][吃食服][過过了]?一[片粒颗顆]|(?:是|係)第(?:二|2)[片粒颗顆]',
  ],
);

/** "Had a metformin with lunch by mistake" */
export const BY_MISTAKE = heard(
  [
    '(?:by|on) (?:mistake|accident)|accidentally|aus versehen|versehentlich|por error|sin querer|par erreur|per (?:sbaglio|errore)|uống nhầm|lỡ uống',
  ],
  ['間違えて|うっかり', '실수로', '不小心|[误誤][吃食服]'],
);

/** "I only took one of them", of what was told as a whole dose */
export const ONLY_PART = heard(
  [
    '(?:only|just) (?:took|had|taken) (?:(?:one|1) of (?:them|those|the (?:two|2))|half)',
    '(?:nur|bloß) (?:(?:eine|ne|1) (?:davon|von (?:den|beiden)\\p{L}*)|die hälfte|eine halbe)',
    "(?:seulement|juste|que|qu['’]) ?(?:une? (?:des|sur) deux|la moitié)",
    'solo (?:me )?(?:tomé|he tomado) (?:una de (?:ellas|las dos)|la mitad)',
    'pres[oa] solo (?:una? (?:di loro|dei due|delle due)|metà)',
    'chỉ uống (?:một|1|nửa) viên',
  ],
  [
    '(?:1|一|半)[錠つ個分]?(?:だけ|しか)飲',
    '(?:한 ?알|하나|반)(?:만|밖에) ?(?:안 ?)?먹',
    '只[吃食服][了咗]?(?:其中)?(?:一|1|半)[片粒颗顆]',
  ],
);

/** A dose comes besides the one that is there, or in its place, as it is typed in answer to that question. */
export const BESIDES = heard(
  [
    'in addition|additional(?:ly)?|on top|extra|as well|plus|obendrauf|beides?|aparte|ambas|(?:las|los) dos|les deux|inoltre|entramb[ei]|cả hai',
  ],
  ['両方|加えて|プラス|둘 ?다|另外|[额額]外|加上'],
);
export const IN_PLACE = heard(
  [
    'replace[sd]?|swap(?:ped)?|instead|ersetzt?\\p{L}*|statt|re+mpla[cz]a?\\p{L}*|en (?:vez|lugar)|sostitui\\p{L}*|al posto|invece|thay',
  ],
  ['代わり|置き換え|대신|代替|取代|[换換]成'],
);

/** "Skip the metformin", "I'll leave it tonight" */
export const LEAVES_OUT = heard(
  [
    'skip(?:ping)?|leav(?:e|ing)|omit|pass on',
    '(?:lass|lasse)(?=.* (?:weg|aus)(?!\\p{L}))|(?:weg|aus)lassen|überspring\\p{L}*',
    's[áa]lt[ao]\\p{L}*|omit\\p{L}*|dej[ao]|déjal[oa]|laisse\\p{L}*|saute[rz]?|lasci[ao]|bỏ',
  ],
  ['飛ば|とばし|抜[いきく]', '건너', '跳[过過]'],
);

/** That it was taken; many leave out the accent of "me la tomé". */
export const TOOK = new RegExp(
  `${asWord('took').source}|${heard(['(?:ya|me) (?:l[oa]s? )?tome|prises|avalées?|did (?:take|have)|viens? de (?:l[ea]s? )?prendre|acabo de tomar\\p{L}*'], ['是.*[吃服食]的']).source}|${TOOK_MORE.source}`,
  'iu',
);

/** "I'll take it (in 20 minutes)" */
export const TAKES_IT = new RegExp(
  `^(?:ok(?:ay)?[ ,]+)?(?:${
    heard(
      [
        "(?:i['’]?ll|i will|(?:i['’]?m )?gonna) (?:take|have) (?:it|them|that|one|mine)",
        '(?:ich )?nehme?(?: ich)?(?: (?:sie|die|es|ihn|das))?(?: dann)?',
        '(?:me )?l[oa]s? (?:tomo|tomaré|voy a tomar)',
        'je (?:vais )?l[ea]s? (?:prends|prendrai|prendre)',
        'l[oaei] (?:prendo|prenderò)',
        '(?:mình |tôi )?(?:sẽ )?uống',
      ],
      ['(?:に)?飲(?:む|みます)[ねよ]?', '먹(?:을게|을 ?거야|을래)요?', '我?再?[吃服食]'],
    ).source
  })[\\s.!。]*$`,
  'iu',
);

/** "Tick the 3pm ritalin", "hak es ab", "coche la ritaline de 15h": an order, and nothing that was told. */
export const TICKS = heard(
  [
    "(?:tick|check|mark)(?: off)?(?=.* (?:off|(?:as )?(?:taken|done))$)|(?:tick|check|mark) off|(?<!['’\\p{L}] ?)tick",
    'hake?(?=.* ab(?!\\p{L}))|abhaken|(?:mach|setz)\\p{L}*(?=.* (?:haken|häkchen)(?!\\p{L}))',
    '(?<=^(?:\\p{L}{1,5}[ ,!.]+)?)coche|cocher|(?:mets?|mettre|ajoute[rz]?)(?=.* coche(?!\\p{L}))',
    '(?<=^(?:\\p{L}{1,5}[ ,!.]+)?)(?:marca|palomea|tilda)|(?:marca|palomea|tilda)r',
    '(?<=^(?:\\p{L}{1,5}[ ,!.]+)?)(?:spunta|segna)|spuntare',
    '(?:đánh dấu|tích|tick)(?! bỏ)',
  ],
  [
    'チェック(?:マーク)?(?:を?(?:入れ|付け|つけ)|し)[てろよ]',
    '체크(?:해|표시)',
    '打[勾钩鉤]|勾[选選上]|剔咗?佢?|[标標][记記]',
  ],
);
/** "Untick it", "enlève la coche de la ritaline": the tick goes, and not the medicine. */
export const UNTICKS = heard(
  [
    'un-?(?:tick|check|mark)(?:ed)?|mark(?=.* (?:not|un) ?(?:taken|done)(?!\\p{L}))|(?:remove|take|clear|delete|undo|get)(?=.* (?:tick|check ?mark|check)(?!\\p{L}))',
    '(?:haken|häkchen)(?=.* (?:weg|raus|heraus|entfernen|löschen|zurück|wegnehmen)(?!\\p{L}))|(?:entfern|lösch)\\p{L}*(?=.* (?:haken|häkchen)(?!\\p{L}))',
    'd[ée]coch\\p{L}*|(?:enl[èe]v|retir|supprim|annul|effac)\\p{L}*(?=.* coche(?!\\p{L}))',
    'des(?:marc|palome|tild)\\p{L}*|(?:quit|borr|elimin|sac)\\p{L}*(?=.* (?:marca|palomita|tilde)(?!\\p{L}))',
    '(?:togli|rimuov|cancell|lev)\\p{L}*(?=.* (?:spunta|segno di spunta)(?!\\p{L}))|deselezion\\p{L}*',
    'bỏ (?:đánh dấu|dấu|tích|tick|chọn)',
  ],
  [
    'チェック(?:マーク)?を?(?:外|はず|消|取)',
    '체크\\S* ?(?:해제|취소|지워|풀어|없애|빼)',
    '取消.*(?:勾|打[钩鉤]|剔|[标標][记記])|去掉.*[勾钩鉤]|(?:勾|[钩鉤])(?:去掉|取消)',
  ],
);

/** "(Took it at 8,) just forgot to tick it off": what was done was done. */
export const NOT_TICKED = new RegExp(
  `(?<=\\S)[\\s,，、;.–-]*(?:${
    heard(
      [
        "(?:(?:just|only|but|i) )*(?:forgot to|did ?n['’]?t|have ?n['’]?t|never|not) (?:tick|check|mark|log)(?:g?ed)?(?: (?:it|them|that))?(?: (?:off|here))?",
        '(?:(?:nur|bloß|aber|ich|habe?) )*(?:(?:e?s|sie|ihn|die|das) )?(?:nur )?(?:(?:nicht|nie) (?:abgehakt|eingetragen)|vergessen (?:abzuhaken|einzutragen)|(?:abzuhaken|einzutragen) vergessen)',
        '(?:(?:s[oó]lo|nom[aá]s|pero) )*(?:(?:se )?me olvid(?:ó|é)(?: de)?|olvid(?:é|e)|no l[oa]s?) (?:marc|palome|anot)(?:u?[eé]|ar(?:l[oa]s?)?)',
        "(?:(?:juste|mais|j['’]ai|je) )*(?:oublié de (?:l[ea]s? )?cocher|(?:ne )?(?:l['’]ai|les ai) (?:juste )?pas cochée?s?|pas cochée?s?)",
        "(?:(?:solo|ma|però|ho) )*(?:dimenticato di (?:spuntar|segnar)l[aoei]|non (?:l['’]ho|l[ei] ho) (?:spuntat|segnat)[aoei])",
        '(?:(?:chỉ|nhưng|mà) )*(?:quên|chưa|không) (?:đánh dấu|tích|tick)(?: thôi)?',
      ],
      [
        '(?:ただ)?チェック(?:を|するの)?(?:し?忘れ|しなかった|してな)\\S{0,6}',
        '(?:그냥 ?)?(?:체크|표시)\\S{0,2} ?(?:하는 (?:걸|거) ?)?(?:깜빡|까먹|안 ?했|못 ?했|잊)\\S{0,6}',
        '(?:只是|就是|但是?)?(?:忘[記记]?了?|[没沒]有?)(?:打[勾钩鉤]|勾|[标標][记記])了?',
      ],
    ).source
  })[\\s.!。！]*$`,
  'iu',
);

/** "Take the adderall off my list": what stands there goes, and not the medicine. */
export const ON_LIST = heard(
  [
    'lists?|tasks?|to-?dos?|(?:\\p{L}+-?)?liste|aufgaben|listas?|tareas|tâches|attività|impegni|danh sách|việc cần làm',
  ],
  ['リスト|タスク', '목록|할 ?일', '清[单單]|任[务務]|待[办辦]'],
);

/** "I keep forgetting my pills, can you help me?" */
export const HELP_ME = heard(
  [
    "help me|(?:can|could) (?:yo)?u (?:pls |please )?help|mir (?:\\p{L}+ ){0,3}helfen|hilf mir|me (?:\\p{L}+ )?ayud\\p{L}*|ayúdame|m['’]aider|aide[- ]moi|aiutarmi|aiutami|giúp (?:mình|tôi|em)",
  ],
  ['手伝って|助けて', '도와', '[帮幫]助?我'],
);

export const FORGETS = heard(
  [
    'forget\\p{L}*|remember\\p{L}*|verg[ei]ss\\p{L}*|denken|(?:me )?olvid\\p{L}*|recordar\\p{L}*|oubli\\p{L}*|dimentic\\p{L}*|quên|nhớ',
  ],
  ['忘|覚え', '잊|까먹|깜빡', '[记記]得'],
);

/** On this day alone */
export const TODAY = heard(
  ["today|tonight|heute|hoy|esta noche|aujourd['’]hui|ce soir|oggi|stasera|hôm nay|tối nay"],
  ['今日(?!から)|今夜|今晩', '오늘(?! ?부터)', '今[天日晚]'],
);

/** "From 8 to 7:30", 「8時から7時半に」: what was, and what is to be. */
const OLD_HOUR = '(?<wrong>\\d\\S*?(?: ?(?:[ap]\\.?m\\.?|uhr|giờ))?)';
export const FROM_TO = new RegExp(
  [
    '(?:(?<=(?<!\\p{L})(?:from|von|de(?: las?)?|dalle|từ) )|(?=\\d[\\d:]* ?[時时点點시]))',
    '(?: (?:to|auf|à|a(?: las?)?|alle|sang|thành) |から|에서 ?|[改调調换換移挪]?[到成至])(?<right>\\d.*)$',
  ].join(OLD_HOUR),
  'iu',
);

/** "(20 mg in the evening,) the morning one stays 40" */
export const STAYS = heard(
  ['stays?|remains?|unchanged|bleib(?:t|en)|rest(?:e(?:nt)?|a|ano)|sigue|queda|rimane|vẫn'],
  ['のまま|変わら', '그대로', '不[变變]|保持'],
);

/** It is so by now: "it's 850 now" */
export const NOW = heard(
  ['now|jetzt|ahora|maintenant|adesso|ora|(?:bây )?giờ'],
  ['今|いま|現在|现在|而家', '이제|지금'],
);

/** On these days it is left out: "no ritalin on sundays" */
export const NOT_THEN = heard(
  [
    "no|not|(?:do|wo) ?n['’]?t|never|without|skip(?:ping)?|except|kein\\p{L}*|nicht?|nie|ohne|außer|lass\\p{L}*(?=.* (?:aus|weg)(?!\\p{L}))|pas|sauf|sans|jamais|saute|non|mai|tranne|senza|salto|nunca|salvo|excepto|menos|sin|không|trừ|bỏ",
  ],
  ['な[いし]|ません|以外|休|抜', '안|빼고|않|말고|쉬|건너', '不|除|唔|跳'],
);

/** "(I don't) need it (at the weekend)" is so each time, where "skip it" may be said of the next one. */
export const NEEDS = heard(
  ['need|take|brauch\\p{L}*|nehm\\p{L}*|necesito|tomo|besoin|prends|bisogno|prendo|cần|uống'],
  ['いら|要ら|必要|飲', '필요|먹', '需要|用|吃|食'],
);
export const AT_WEEKEND = heard(
  [
    '(?:at|on|over) (?:the )?weekend|am wochenende|le week-?end|el fin de semana|(?:il|nel) (?:weekend|fine settimana)|vào cuối tuần',
  ],
  ['(?<!今)週末', '(?<!이번 )주말', '(?<![这這本])[周週]末'],
);

/** "It's called concerta now" */
export const RENAMES = heard(
  [
    'rename|called?|umbenenn\\p{L}*|benenn\\p{L}*|heißt|llama|renombra\\p{L}*|renomm\\p{L}*|appelle|rinomina\\p{L}*|chiama|tên',
  ],
  ['名前|という|이름', '叫|名'],
);

/** What reminds of a medicine, and not that itself: "delete the zoloft reminder". */
export const ITS_REMINDER = heard(
  [
    'remind\\p{L}*|alarms?|erinner\\p{L}*|rec(?:ord|uérd)\\p{L}*|rappel\\p{L}*|promemoria|avvis\\p{L}*|ricord\\p{L}*|nhắc\\p{L}*',
  ],
  ['リマインダー|リマインド|通知|アラーム', '알림|알람', '提醒|[闹鬧][钟鐘]'],
);

/** "The 8 o'clock one", "la de la tarde", "my evening dose": one of the doses of a day is spoken of, and no appointment. */
export const OF_DOSE = new RegExp(
  `${ANY_MEDICINE.source}|${
    heard(
      [
        'ones?|dos(?:e|es|is|i|en|age)|(?:morgen|mittag|abend|nacht)s?dosis|l[ao]s? de(?:l| las?)?|el de(?:l| las?)?|toma|quell[ao]|celui|celle|prise|die (?:a[mb]|um|vom|von|zum|morgens|mittags|abends)|liều|cữ',
      ],
      ['の(?:分|ほう|方|やつ)|回', '거|것|분|용량', '那|次|[剂劑]量|[片粒颗顆]'],
    ).source
  }`,
  'iu',
);

/** "Change the dose to 75mg" names no medicine. */
export const DOSE = /(?<!\p{L})(?:dos(?:e|age|is|i)|dosierung|liều)(?!\p{L})|[药藥薬]?の?量|용량/iu;

/** "How much ritalin do I take?", "welche Dosis?" */
export const HOW_MUCH = heard(
  [
    'how (?:much|many)|what(?=.* (?:dose|dosage)(?!\\p{L}))|wie ?viele?|welche dosis|cu[aá]nt[oa]s?|qué dosis',
    'combien|quelle dose|quant[oaie]|che dose|bao nhiêu',
  ],
  [
    '(?:何|なん|どの)(?:mg|ミリ|錠|[くぐ]らい)',
    '얼마나|몇 ?(?:mg|밀리|알)',
    '多少|[幾几](?:多|毫克|mg|[顆颗粒片])',
  ],
);

const AFTERNOON = heard(
  ['afternoons?', 'nachmittags?', 'après-midi', 'pomeriggio'],
  ['午後|午后|下午|下晝', '오후'],
  'giu',
);
/** These go on into the evening. */
const LATE_DAY = heard(['tarde', 'chiều'], ['(?!)'], 'giu');

/** In minutes of the day: where a dose is that is called after this part of it. */
const PARTS: [RegExp, from: number, to: number][] = [
  [AFTERNOON, 12 * 60, 18 * 60],
  [LATE_DAY, 12 * 60, 21 * 60],
  ...[
    [4 * 60, 12 * 60],
    [11 * 60, 15 * 60],
    [16 * 60, 24 * 60],
    [19 * 60, 28 * 60],
  ].map(([from = 0, to = 0], at): [RegExp, number, number] => [SLOTS[at] as RegExp, from, to]),
];

/** Where a text tells when a dose is, and whether one that is planned may be meant by it. */
export interface ToldTime {
  start: number;
  end: number;
  fits(time: string): boolean;
}

/** Each hour and each part of the day that a text names: "(my) morning (ritalin is at) 7:30 (now)"; "8 in the evening" is one. */
export function timesNamed(text: string, language: ChatLanguage): ToldTime[] {
  const plain = text.replace(AMOUNTS, (amount) => GAP.repeat(amount.length));
  // "At 8:30, at 8 I'm still eating" is no row of hours.
  const clocks = [...plain.matchAll(/[^,，、]+/g)].flatMap(({ index, 0: part }) =>
    timeRuns(part, language).flatMap(({ start, end, words }): ToldTime[] => {
      const [clock, other] = doseTimesIn(words, language).clocks;
      const fits = (time: string) => !!clock?.halves.includes(medTimeSortKey(time));
      return clock && !other ? [{ start: index + start, end: index + end, fits }] : [];
    }),
  );
  const told = [...clocks];
  for (const part of partsNamed(text)) {
    const { start, end } = part;
    const isBeside = ({ start: from, end: to }: ToldTime) =>
      to <= start ? BESIDE.test(plain.slice(to, start)) : from < end || BESIDE.test(plain.slice(end, from));
    if (!told.some(isBeside)) told.push(part);
  }
  return told.sort((one, other) => one.start - other.start);
}

/** Each part of the day, also beside an hour: "(move the one) du soir (à 20h30)". */
export const partsNamed = (text: string): ToldTime[] =>
  PARTS.flatMap(([words, from, to]) =>
    [...text.matchAll(words)].map(({ index: start, 0: found }) => {
      const fits = (time: string) => {
        const at = medTimeSortKey(time);
        return [at, at + 24 * 60].some((one) => one >= from && one < to);
      };
      return { start, end: start + found.length, fits };
    }),
  );

/** "(8) in the (evening)", "(morgens) um (8)" */
const BESIDE = /^[\s,]*(?:(?:in the|at|um|am|a(?: las?)?|de la|por la|alle|del|di|à|du|lúc)\s+)?$/iu;
