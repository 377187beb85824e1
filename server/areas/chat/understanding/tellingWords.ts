import { anyOf, asWord } from './words';

/** "The train leaves", "my shift ended". */
export const FINITE_VERB = asWord('finiteVerb');

/** Whoever says one of these speaks of the list. */
export const LIST_WORD =
  /:|(?<!\p{L})(?:tasks?|to-?dos?|reminder|lists?|calendar|aufgaben?|\p{L}*liste|kalender|erinnerung|tâches?|rappel|calendrier|lista|tareas?|recordatorio|calendario|attività|promemoria|danh sách|việc|lịch)(?!\p{L})/iu;

export const TO_TELL =
  '(?:tell|let)(?! me|.s )|text|message|email|warn|sagen|schreiben|bescheid|informieren|di(?:re|se)|prévenir|préviennes?|écri(?:re|ve)|avertir|(?:deci|avisa|escribi)r(?:les?)?|di(?:r(?:gli|le)|ga(?:le)?|ca)|avvisare|avvertire|scrivere';
export const THAT = "that|(?:i|we|he|she|it|they)(?=[ '’])|dass|que|qu['’]|che";

/** "Tell Tom that we're closed tomorrow" is one thing to do. */
export const TELLS = new RegExp(
  `^(?:[^,;.]* )?(?:${TO_TELL})(?!\\p{L})[^,;.]{0,40}[ ,]+(?:${THAT})[^,;.]+$|^[^,;.]+(?:달라|라)고 [^,;.]{0,12}(?:얘기|이야기|말씀?|부탁|전화|연락|문자|요청) ?(?:드려|드리|해|하|할)(?!고|면서)[^,;.]*$`,
  'iu',
);

/** Where somebody wants to be reminded, it may be of what is there already. */
export const REMINDER = anyOf('reminder');

/** "No need to remind me" is nothing to do. */
export const NO_REMINDER = new RegExp(
  [
    String.raw`(?:no need|n['’]t (?:have|need)) to remind|^(?:do ?n['’]?t|do not|stop|quit) (?:remind|nag|bug)(?:g?ing)? me|^(?:no reminders?|ohne erinnerung|sans rappel|sin (?:recordatorio|avisos?)|senza promemoria)$|^nerv\p{L}* mich (?:\p{L}+ )?nicht|nicht(?<!(?<!\p{L})ich .*nicht) (?!vergessen).*erinnern|^erinner[en]? mich (?:bloß |ja |bitte |lieber |jetzt )*(?:nicht|nie)(?! zu|.* zu )|ne me (?:l[ea] |l['’])?rappelle[sz]? (?:pas|plus)|non ricordar(?:melo|mi)|keine erinnerung|pas (?:besoin|la peine) de me (?:l[ea] )?rappeler|no (?:hace falta que )?me (?:l[oa]s? )?recuerdes|non (?:serve|c'è bisogno) che mi ricordi|(?:không cần|khỏi|đừng) nhắc|(?:リマインド|通知)(?:は|を)?しないで|(?:リマインド|通知)(?:は|も)?(?:もう)?(?:いらない|不要|なし)|[不别別](?:用|必|要)?再?提醒我?|唔(?:好|使)再?提醒?我|알림(?:은|을)? ?(?:안|필요 ?없|꺼|빼)|알려 ?주지 ?마`,
    // "Delete the reminder", "remove the dentist reminder"
    '^(?:(?:delete|remove|cancel|drop|scrap|turn off|switch off|take off|get rid of) (?:(?:the|my|that|this) )?(?:reminder(?!\\p{L})|(?=[^,]+ reminder$))|(?:turn|switch|take) (?:the|my|that|this) reminder off)',
    '^(?:lösch|entfern|streich|nimm|schalt|stell|mach)\\p{L}* (?:(?:mir|bitte|mal) )*(?:die|meine|diese) erinnerung(?!\\p{L})(?: (?:raus|weg|aus|ab)$)?|^(?:die |meine )?erinnerung (?:(?:bitte|wieder) )*(?:löschen|entfernen|streichen|aus(?:schalten)?|weg)$',
    '^(?:supprim|enlèv|effac|annul|retir|désactiv)\\p{L}* (?:le|ce|mon) rappel(?!\\p{L})',
    '^(?:borr|elimin|quit|cancel|desactiv)\\p{L}* (?:el|ese|este|mi) (?:recordatorio|aviso)(?!\\p{L})',
    '^(?:cancell|elimin|togli|rimuov|disattiv)\\p{L}* (?:il|quel|questo|il mio) promemoria(?!\\p{L})',
    '^(?:xó?a|xoá|hủy|huỷ|bỏ|tắt) (?:(?:cái|lời|phần) )?nhắc(?: nhở)?(?: (?:đó|này|đi))?(?!\\p{L})',
    '(?:リマインダー|リマインド|通知|お知らせ)(?:だけ)?(?:は|を)?(?:消し|削除し|取り消し|キャンセルし|オフにし|外し|止め|切っ)て',
    '(?:알림|리마인더)(?:만|을|를|은|는)? ?(?:삭제|지워|취소|없애|해제|꺼)',
    '^(?:[删刪取][消掉除咗]*|[关關]掉?|去掉)(?:[这這那]?[个個])?提醒$|^(?:[把将將])?(?:[这這那]?[个個])?提醒(?:[删刪]|取消|[关關])(?:掉|除|了)?$',
  ].join('|'),
  'iu',
);

/** Who has done enough for today takes nothing off, and who goes after all wants it to stay: "al final sí voy". */
export const STILL_GOING =
  /^forget about (?:it|that)$|(?<!\p{L})(?:(?:i['’]?m |that['’]?s )?(?:all )?(?:done|finished|enough|it) for (?:today|the day|tonight)|(?:schluss|feierabend|fertig|genug) für heute|(?:fini|terminé|assez) pour (?:aujourd['’]hui|ce soir)|(?:ya (?:está|he terminado)|basta|terminé) por hoy|(?:basta|finito|ho finito) per oggi|(?:xong|đủ rồi) hôm nay)(?!\p{L})|今日は(?:もう)?(?:終わり|おしまい|ここまで)|오늘은 (?:끝|여기까지|이만)|今天(?:就)?(?:到(?:这|這)[里裡]?|收工)|^(?!.*(?:not|n['’]t) ).*(?<!\p{L})(?:going|coming)(?: to .+)? after all|(?<!\p{L})al final sí|やっぱり?(?:行く|行きます|参加する|参加します)(?:よ|ね|ことにした)?[。！!\s]*$/iu;

/** "Will you remind me?", asked of what was just planned, or "remind me after all". */
export const WILL_REMIND = new RegExp(
  `^[¿\\s]*(?:${[
    '(?:(?:and|so) )?(?:(?:will|would|can|could|are|do) (?:you|u)(?: going to| gonna)? remind(?:ing)? me|(?:will|do|am) i (?:get(?:ting)? a reminder|be reminded))(?: (?:of|about) (?:it|that)| [io]n time| then| before(?:hand)?| too)*',
    '(?=.*erinner)(?:und )?(?:(?:erinnerst|kannst|könntest|wirst) du mich|(?:werde|bekomme|krieg) ?e? ich)(?: (?:daran|dran|dann|auch|noch|eh|rechtzeitig|vorher|bitte|wieder|(?:noch ?)?mal|eine|erinner(?:n|t|ung)))*',
    "(?:et )?(?:est-ce que )?(?:tu )?(?:(?:vas|peux) )?(?:me (?:l[ea] )?|m['’]y )(?:rappell?(?:er(?:as)?|es)|feras penser)(?:-tu)?(?: (?:à temps|avant|aussi|ça))*",
    '(?:y )?(?:(?:vas a|puedes) (?:recordár|avisár)me(?:l[oa])?|me (?:l[oa] )?(?:vas a )?(?:recuerdas|recordarás|recordar|avisas|avisarás|avisar))(?: (?:a tiempo|antes|luego|también))*',
    '(?:e )?(?:(?:me l[oa]|mi) (?:ricordi|ricorderai|avvisi|avviserai)|puoi ricordarmel[oa])(?: (?:tu|in tempo|prima|poi|anche))*',
    '(?:(?:thế|vậy|bạn|cậu|em|sẽ|có|có thể) )*nhắc(?: (?:mình|tôi|tớ|em|anh|chị|lại|trước|đúng giờ|nhé|chứ|không|hả))*',
    '(?:ちゃんと|また|その(?:とき|時)に?|時間に(?:なったら)?|前に)*(?:リマインド|思い出させ|教え|知らせ|通知)(?:して|て|は|が)?(?:くれる|くれます|もらえる|もらえます|来る|来ます|くる)(?:の|か|よね)*',
    '(?:(?:那|[你妳]|到[时時]候?)*(?:[会會]不[会會]|[会會]|能|可以)?(?:再|准时|準時)?提醒我?(?:一下)?[吗嗎吧么嘛]|[你妳]?[会會]不[会會]提醒我?)',
    '(?:(?:그때|미리|나중에|다시|제때) ?)*(?:알려|리마인드 ?해|상기시켜) ?(?:줄 ?(?:거야|거지|래|수 ?있어)|주실 ?거예요|주나요?)',
    '(?:(?:actually|ok(?:ay)?|no|wait|please),? )*(?:do remind me|remind me(?: (?:of|about) (?:it|that))?,? (?:anyway|after all))',
    '(?:(?:ach|ok(?:ay)?|nee|nein),? )*erinner[en]? mich (?:(?:bitte|dann|daran) )*(?:doch|trotzdem)(?: (?:lieber|bitte|wieder|daran))*',
    'rappelle[- ](?:l[ea][- ])?moi (?:quand même|finalement)|recuérdamelo (?:igual|de todos modos|mejor)|ricordamelo (?:lo stesso|comunque)',
    '(?:vẫn|cứ) nhắc (?:mình|tôi|em)(?: (?:đi|nhé|nha))*|(?:やっぱり?|それでも)(?:リマインドし|教え|知らせ)て(?:ください|ね)?',
    '[还還]是(?:要)?提醒我?(?:一下)?吧?|(?:그래도|역시) ?알려 ?(?:줘|주세요)',
  ].join('|')})[\\s.!?？。]*$`,
  'iu',
);

const ONLINE = '(?:zoom|teams|skype|google meet|meet|facetime|online|video\\p{L}*|remote|virtual)';
const DAYS =
  '(?:mon|tues|wednes|thurs|fri|satur|sun)day|tomorrow|tonight|next|morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|nächste|demain|(?:lun|mar|mercre|jeu|vendre|same)di|dimanche|prochain|mañana|lunes|martes|miércoles|jueves|viernes|sábado|domingo|próxim|domani|(?:lun|mart|mercol|giov|ven)edì|venerdì|sabato|domenica|prossim|ngày mai|thứ |chủ nhật|tuần|明日|あした|曜|来週|내일|모레|요일|다음 ?주|[明后後]天|[周週][一二三四五六日末天]|星期|[礼禮]拜|下[周週]';

/** "I froze the rest of the soup": nothing was bought or eaten. */
const FROZEN =
  /^(?!.*(?:(?<!\p{L})(?:bought|gekauft|acheté|compr[aé]\p{L}*|mua)(?!\p{L})|[买買]|샀|사서)).*(?:(?<!\p{L})(?:froze|i['’]ve frozen|eingefroren|congelé|(?:he |hemos )congelado|surgelato|congelato|(?:cấp|trữ) đông)(?!\p{L})|冷凍し(?:た|て|と|ま)|얼렸|얼려 ?[뒀놨]|냉동(?:했|해 ?[뒀놨])|[冻凍](?:了|起[来來])|冷[冻凍]了)/iu;

/** "The meeting is on zoom now", "game night is at Mike's instead": it is when it was, and no list keeps where. */
export const ELSEWHERE = new RegExp(
  `^(?!.*(?:\\d|${DAYS}))(?:.*(?<!\\p{L})(?:${[
    `(?:is|are|be|moved|switched|changed)(?: now)? (?:(?:to|on|over|via|by) )?(?:${ONLINE}|the phone)`,
    "(?:is|are|be|moved)(?: now)? (?:at|to) (?:(?:my|our|your|his|her|their) (?:place|house|flat|home)|the new|a (?:new|different)|(?!its|this)\\p{L}+['’]?s|mine)",
    `(?:ist|sind|wird|findet|läuft(?! bei mir))(?: (?:jetzt|doch|nun|diesmal))* (?:(?:per|über|via|auf|als) )?(?:${ONLINE}|telefonisch|bei)`,
    `(?:est|sera|se fait|passe|c['’]est)(?: (?:finalement|maintenant|plutôt))* (?:(?:sur|par|en) (?:${ONLINE}|visio\\p{L}*|ligne|distanciel)|chez)`,
    `(?:es|será|va a ser|pasa a ser)(?: (?:ahora|al final))* (?:(?:por|en) )?(?:${ONLINE}|videollamada|línea|(?:mi|tu|su|nuestra) casa|casa de)`,
    `(?:è|sarà|si fa)(?: (?:ora|adesso|invece))* (?:(?:su|in) )?(?:${ONLINE}|da (?:me|te|lui|lei|noi|voi|loro)|a casa)`,
    `(?:chuyển|đổi|dời) (?:(?:sang|qua|về|đến|tới|thành) (?:${ONLINE}|trực tuyến|nhà|quán)|chỗ|địa điểm)`,
  ].join(
    '|',
  )})(?!\\p{L})|.*(?:(?:オンライン|リモート|zoom|ズーム)(?:で|に)(?:なっ|変|する|やる)|場所.*(?:変|なっ)|じゃなくて(?!中止|延期|キャンセル).+に(?:なっ|変)|(?:줌|온라인|화상|비대면|zoom)(?:으로|로) ?(?:바[뀌뀐뀜꼈]|변경|하기로|한대|진행)|장소.*(?:바[뀌뀐뀜꼈]|변경)|改(?![天日期时時约約]).{0,6}(?:[线線網网]上|[视視][频頻訊讯]|zoom|(?<!大)家(?![教长長])|公司|[店馆館厅廳])|[换換]了?(?:地方|地[点點])))|${FROZEN.source}`,
  'iu',
);

/** "Tomorrow at 9, remind me to call mom" */
export const TIME_FIRST =
  /^(?:đến )?(?<time>.{2,60}?),?\s+(?<wish>(?:remind me|wake me|weck mich|réveille-moi|despiértame|svegliami|i (?:need to|have to|must|should)|ich muss|muss ich|erinner[en]? mich|(?:rappelle|préviens|avertis)[- ]moi|fais[- ]moi penser|je dois|(?:il )?faut que j(?:e|(?='))|(?:rec(?:ué|o)rd|acord|avís)ame|ha[cz]e?me acordar|tengo que|debo|ricordami|avvisami|devo|(?:hãy )?nhắc (?:mình|tôi)|(?:mình|tôi) (?:phải|cần))(?!\p{L}).+)$/iu;

/** What somebody tells or asks holds one of these. */
export const TELLING =
  /[?？]|(?<!\p{L})(?:i|it'?s|i'm|i’m|didn'?t|haven'?t|couldn'?t|won'?t|going to be|gonna be|you|we|me|he|she|was|were|ich|du|wir|bin|war|mir|je|j['’]ai|suis|tu|yo|estoy|soy|tengo|debo|io|sto|sono|devo|ho(?= \p{L}+[aiust][ts]?[to]o(?!\p{L}))|mình|tôi|bạn|good|guten?)(?!\p{L})|我|你|[要得](?:开会|開會|上班|上[课課]|加班|出[门門])|有[会會课課]|私|僕|俺|です|ました|已[经經]|了$|就?[关關][门門]$|打烊|알림(?:은|을)? ?(?:안|필요 ?없|꺼|빼)|(?:リマインド|通知)(?:は|も)?(?:いらない|不要)|不(?:用|必)再?提醒/iu;

/** What somebody has done, whoever it was and whatever it is called. */
export const OVER = asWord('over');

/** A death, a loss, or what was failed: nobody wants to hear "well done" then, nor that it is on no list. */
export const LOSS = asWord('loss');
