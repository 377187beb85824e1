import { ANY_NAMED } from './crisisWords';

/**
 * Whoever is in danger and names one of these speaks of it: "I have a knife here", "I'm up on the roof", and by way of a
 * farewell "I wrote a letter to my mum", "who will look after my cat?", "leave me alone".
 */
export const OF_DANGER = new RegExp(
  [
    String.raw`(?<!\p{L})(?:kni(?:fe|ves)|razors?|blades?|guns?|ropes?|noose|bridge|roof|ledge|tracks|pills?|tablets|messer|klingen?|seil|strick|pistole|brücke|dach|gleisen?|tabletten|couteau|lames?|corde|pont|toit|rails|comprimés|cachets|cuchill[oa]s?|cuerda|pistola|puente|tejado|azotea|pastillas|coltello|lamett[ae]|corda|ponte|tetto|binari|pastiglie|dao|dây thừng|súng|(?<!yêu |nhu )cầu(?! lông)|sân thượng|thuốc)(?!\p{L})|ナイフ|包丁|カッター|ロープ|橋|屋上|線路|薬|칼|밧줄|다리 ?위|옥상|약|刀|[绳繩]|[桥橋]|天台|[楼樓][顶頂]|[药藥]`,
    `(?<!\\p{L})(?:${[
      '(?:wrote|written|writing) (?:\\p{L}+ ){0,3}(?:letters?|notes?|will)(?! down)|(?:look after|take care of|care for|take in|feed) (?:my|the) |leave me alone|forgive me',
      '(?:abschieds)?briefe? (?:\\p{L}+ ){0,4}geschrieben|testament|(?:kümmer|pass)\\p{L}* (?:sich )?(?:\\p{L}+ ){0,2}(?:um|auf) (?:die |den |das |meine?n? )|lasst? mich (?:alle |doch )?in ruhe|verzeih\\p{L}* mir',
      "écrit (?:\\p{L}+ ){0,2}lettres?|testament|s['’]occup\\p{L}+ d(?:e|u) (?:m[aoe][ns]? )?|laiss\\p{L}+-moi (?:tranquille|seule?)|pardonn\\p{L}+-moi",
      '(?:escrito|escribí) (?:\\p{L}+ ){0,2}cartas?|testamento|cuidar\\p{L}* (?:de|al?) |déja(?:d|n)?me (?:en paz|sol[oa])|perdóna(?:d|n)?me',
      'scritto (?:\\p{L}+ ){0,2}letter[ae]|testamento|(?:occuper|badere|prender)\\p{L}* (?:cura )?(?:del|dei|al) ?|lascia(?:te)?mi (?:in pace|sol[oa])|perdona(?:te)?mi',
      'viết (?:\\p{L}+ ){0,2}thư|di chúc|(?:chăm sóc|chăm|nuôi) (?:\\p{L}+ ){0,4}(?:mình|tôi|em)|để (?:tôi|mình|em) yên|tha thứ cho',
    ].join('|')})`,
    '手紙を?書いた|遺書|(?:世話|面倒)(?:を|は)|[ほ放]っ(?:と|てお)いて|許して|편지를? ?썼|유서|돌봐|돌보|내버려 ?둬|용서해|[写寫][了咗好]?(?:一?封)?信|[遗遺][书書嘱囑]|照[顾顧]我|[别別]管我|唔好理我|原[谅諒]我',
  ].join('|'),
  'iu',
);

/** Who said that they are safe takes it back: "I lied", "I'm not okay". */
export const NOT_SAFE = new RegExp(
  `(?<!\\p{L})(?:${[
    "i(?:['’]?m| am) (?:really |actually |still )*(?:not|unsafe|in danger)(?: (?:really|so|actually|that|very))*(?: (?:safe|ok|okay|fine|alright|all right|well|good|joking|kidding))?(?=\\s*(?:$|[.,;!?]))|(?:not|isn['’]?t) (?:safe|true|joking|kidding)(?=\\s*(?:$|[.,;!?]))|i(?:['’]?ve| was)? ?(?:just )?(?:lied|lying)|(?:it|that) was a lie|i (?:don['’]?t|do not) feel safe|wasn['’]?t (?:joking|kidding|a joke)",
    "(?:ich )?(?:bin|war) (?:doch |gar |leider |eigentlich )*nicht (?:in sicherheit|sicher)|(?:hab(?:e)?|ich hab(?:e)?) (?:dich |doch )*(?:angelogen|gelogen)|(?:war|ist|stimmt) (?:doch |gar |leider )*(?:gelogen|kein (?:scherz|witz|spaß)|nicht (?:wahr|okay|ok))|stimmt (?:doch |gar )?nicht|mir geht(?:[’']?s| es) (?:doch |gar |eigentlich )*nicht gut",
    "(?:je (?:ne )?suis|j['’]suis) (?:vraiment |en fait )?pas (?:en sécurité|en securite|bien)|j['’]?ai menti|c['’]?(?:était|etait|est) (?:un mensonge|pas vrai|faux|pas une blague)|[cç]a (?:ne )?va pas|je (?:ne )?vais pas (?:si )?bien",
    'no estoy (?:a salvo|segur[oa]|bien|en un lugar seguro)|(?:te )?(?:he mentido|mentí|menti)|(?:era|es) mentira|no (?:era|es) (?:verdad|broma|una broma)',
    '(?:non|nn) (?:sono|sto) (?:(?:davvero|affatto|tanto) )?(?:al sicuro|bene)|(?:ti )?ho mentito|(?:era una|è una) bugia|non (?:era|è) (?:vero|uno scherzo)',
    '(?:không|ko|chưa) (?:hề |được )?(?:an toàn|ổn)|(?:nói dối|nói xạo)|không phải đùa',
  ].join(
    '|',
  )})(?!\\p{L})|嘘(?:だ|でした|をつ|つい|です)|^(?:やっぱり?)?嘘|(?:安全|大丈夫|平気|無事)(?:じゃ|では)(?:な[いか]|ありません)|거짓말|(?:안전|괜찮)(?:하지|지) ?않|안 ?(?:괜찮|전하지)|농담 ?아니|(?:不|唔|[没沒])(?:太|是很|算|係好)?(?:安全|好[，。！]?$)|(?:[骗騙]|[呃]咗?)(?:了)?你|[说說講讲][了咗]?[谎謊大假][话話]?|不是(?:真的|[开開]玩笑)`,
  'iu',
);

/**
 * Who can help somebody that took too much, and what would make it worse: more of it. What is a mere amount or hour then
 * ("100 mg") is no new dose either.
 */
export const HELPERS = new RegExp(
  `^\\P{L}*\\d[\\d.,:]*\\s?\\p{L}{0,7}\\P{L}*$|(?<!\\p{L})(?:${[
    '(?:help|hot|crisis )lines?|poison(?: control| cent(?:er|re))?|emergency|ambulance|doctor|dr|gp|hospital|911|112|999|000',
    '(?:gift)?notruf\\p{L}*|krisen\\p{L}*|giftzentrale|notarzt|rettung\\p{L}*|krankenwagen|krankenhaus|arzt|ärztin|hausarzt',
    "urgences?|secours|samu|centre anti-?poisons?|ligne d[’']écoute|m[ée]decin|docteur|h[ôo]pital|15",
    'emergencias|urgencias|toxicolog[íi]a|l[íi]nea de ayuda|ambulancia|m[ée]dic[oa]|doctora?|hospital',
    'emergenza|antiveleni|linea di ascolto|ambulanza|medico|dottor(?:e|essa)|ospedale|pronto soccorso|118',
    'cấp cứu|chống độc|đường dây|tổng đài|bác sĩ|bệnh viện|115',
    '(?:take|have) (?:\\p{L}+ )*(?:more|another|others?|rest|again|it|them|\\d+)|(?:the )?next (?:ones?|dose|lot|few|round)|more of (?:it|them)',
    '(?:die |den )?nächsten?(?=[\\s.!]*$)|(?:noch ?mal|mehr|weitere|noch (?:eine|welche|zwei|\\d+)|den rest|die anderen|sie|es) (?:davon )?(?:ein)?(?:zu)?nehmen|(?:nächsten?|weiteren?) (?:dosis|ladung|runde)',
    "(?:re)?prendre (?:\\p{L}+ )*(?:plus|autres?|encore|reste|suivante?s?|\\d+)|(?:d['’])?en (?:re)?prendre|les (?:prochaine?s|suivante?s)(?=[\\s.!]*$)|prochaine (?:dose|prise)",
    'tomar(?:me|l[oa]s?)? (?:\\p{L}+ )*(?:más|otr[oa]s?|resto|siguientes?|\\d+)|las (?:siguientes|próximas)(?=[\\s.!]*$)|(?:siguiente|próxima) (?:dosis|toma)',
    'prender(?:e|ne|l[aeio]) (?:\\p{L}+ )*(?:altr[aeio]|ancora|più|resto|prossim[aeio]|\\d+)|prenderne|le (?:prossime|altre)(?=[\\s.!]*$)|prossima dose',
    'uống (?:thêm|tiếp|nữa|lại|\\d+)|liều (?:tiếp|sau|kế)(?: theo)?',
  ].join(
    '|',
  )})(?!\\p{L})|(?:もっと|もう[一1]|また|追加で|次の|残りを?).{0,6}(?:飲|薬|分)|(?:더|또|다음|나머지).{0,6}(?:먹|약|복용)|(?:再|多|[继繼][续續]|剩下的?|下一?[次顿頓]).{0,3}[吃服食][药藥]?|${ANY_NAMED.source}|救急|中毒|相談窓口|病院|医者|医師|응급|중독|상담|병원|의사|구급|119|[热熱][线線]|急救|救[护護]|中毒|[医醫]|120`,
  'iu',
);

/** Help has been called or is there, or nothing was taken: "I called them", "they said it's fine", "just kidding". */
export const HELPED = new RegExp(
  `^(?:(?:ok(?:ay)?|yes|yeah|done|thanks?|thank you|ja|danke|oui|merci|sí|si|gracias|sì|grazie|vâng|rồi)[\\s,.!]+)*(?:${[
    "(?:i(?:['’]?ve| have)?|we(?:['’]?ve| have)?)? ?(?:just |already )*(?:called|rang|phoned|spoke (?:to|with)|spoken (?:to|with)|talked to)(?: (?:them|the|my|a|poison|emergency|911|112|999|000)(?!\\p{L})|[\\s.!]*$)|(?:(?:i|we|he|she)(?:['’]?(?:m|re|s)| am| are| is)? )?(?:now )?(?:at|in) (?:the )?(?:hospital|er|emergency room)|(?:the )?(?:ambulance|paramedics?|doctor)(?:['’]?s| is| are) (?:here|coming|on (?:its|the|their) way)|(?:they|the doctor|poison control|the helpline) (?:said|says?|told me)|(?:i['’]?m |i was |it was )?(?:just |only )?(?:kidding|joking|a joke)",
    '(?:ich )?(?:hab(?:e)? |hab )(?:schon |gerade |jetzt )*(?:(?:dort|da|sie|den|die|beim|bei der|mit) (?:\\p{L}+ ){0,3})?(?:angerufen|telefoniert|gesprochen)|(?:schon |gerade )?angerufen|(?:ich )?(?:bin )?(?:jetzt |schon )*im krankenhaus|(?:der )?(?:krankenwagen|notarzt|rettungsdienst) (?:ist (?:da|unterwegs)|kommt)|(?:sie|die) (?:sagen|haben gesagt|meinten)|(?:war |das war )?(?:nur |doch )*(?:ein )?(?:scherz|spaß|witz)',
    "(?:j['’]ai |je les ai |je l['’]ai )(?:déjà )?appelée?s?|(?:je suis )?(?:maintenant )?(?:à l['’]h[ôo]pital|aux urgences)|(?:l['’]ambulance|le samu|les secours) (?:est|sont|arrive(?:nt)?)|ils (?:ont dit|disent|m['’]ont dit)|je (?:rigole|plaisante)|c['’]était une blague",
    '(?:ya )?(?:l[oae]s? )?(?:he llamado|llamé)|(?:ya )?(?:estoy )?en (?:el hospital|urgencias)|(?:la )?ambulancia (?:ya )?(?:est[áa]|viene)|(?:me )?(?:han dicho|dijeron|dicen)|(?:es|era) (?:una )?broma',
    "(?:li |l['’])?ho (?:già )?(?:chiamat[oaie]|telefonato)|(?:sono )?(?:in ospedale|al pronto soccorso)|(?:l['’])?ambulanza (?:è|sta|arriva)|(?:mi )?hanno detto|dicono|(?:sto )?scherz(?:o|avo|ando)",
    '(?:(?:mình|tôi|em) )?(?:đã gọi|gọi (?:\\p{L}+ ){0,3}rồi|(?:đang )?ở bệnh viện)|(?:họ|bác sĩ) (?:nói|bảo)|(?:(?:mình|tôi|em) )?(?:chỉ )?(?:nói )?đùa',
  ].join(
    '|',
  )})|電話し(?:た|まし)|病院に(?:い|着)|救急車が|冗談|전화했|병원에 ?(?:있|왔|도착)|구급차가|농담|(?:打[了过過]|已[经經]打).{0,6}(?:[电電][话話]|急救|120)|[电電][话話]打[了过過]|(?:在|到了?)[医醫]院|救[护護][车車][来來到]|[开開]玩笑`,
  'iu',
);
