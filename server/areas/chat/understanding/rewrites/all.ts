import type { Rewrite } from './rewrite';

/** Who says that something ran out wants no more by it. */
const BUY_MORE = new RegExp(
  `(?<=\\p{L}{2})\\s*[,;.!，、。](?:\\s*(?:${[
    "(?:(?:please|so|and|we|i|should|must|have to|need to|let's|can you) )*(?:buy|get|order|grab) (?:some |a few )?more",
    '(?:bitte |also |und )?(?:(?:kaufen|holen|besorgen) wir nach|kauf nach|(?:(?:muss ich|müssen wir|bitte) )?nachkaufen)',
    '(?:(?:il )?fau(?:t|drait) |(?:je|on) doi[st] )?(?:en (?:r?acheter|reprendre)|rachète(?:s-en|-en)?|rachetons-en)',
    '(?:(?:hay|tengo|tenemos) que )?(?:comprar?|compramos) más',
    '(?:(?:bisogna|devo|dobbiamo) )?(?:ricompr(?:ar|iamo|a)(?:e|l[oaie]|ne)?|compr(?:arn|an)e (?:ancora|altr[oaie]))',
    '(?:(?:nhớ|cần|phải|đi) )?mua (?:thêm|tiếp|lại)(?: (?:nhé|nha|đi|với))?',
    '買い足(?:し(?:て(?:おいて)?|といて|とかなきゃ|なきゃ|ないと)|す|そう)',
    '(?:더|또|다시) ?(?:사(?:야 ?(?:돼|해|겠다|지)|자| ?줘| ?놔| ?와)|주문해 ?줘?)요?',
    '(?:[得要去该該]|[帮幫]我)*(?:再[去多]?[买買](?:一?[点點些])?|[买買]一?[点點些])[吧啦]?',
  ].join('|')}))[\\s.!。]*$`,
  'iu',
);

const AGAIN = '(?: (?:it|that|about (?:it|that)|again|otherwise|for sure|every time))*';
const WIEDER = "(?:['’ ]?(?:e?s|das|ihn|sie|wieder|eh|ja|bestimmt|immer|nur|noch|garantiert|sonst))*";
const FINE = '(?: (?:and|und|et|y|e) (?:\\p{L}+ ){1,3}(?:fine|fee|mahnung|strafe|amende|multa|mora))?';

/** Whether something counts is asked of what was eaten before, and is no thing of its own. */
const IT_COUNTS = new RegExp(
  `(?<=\\S{2})[\\s,，、。.;¿–-]+(?:${[
    '(?:(?:does|do) )?(?:that|it|this|they)(?: still| does| totally)? counts?(?: as [^?]+)?(?:,? (?:right|no|yeah|doesn.t it))?',
    '(?:das )?(?:zählt|gilt)(?: (?:das|doch|auch|schon|ja))*(?: als [^?]+)?(?:,? (?:oder|ne|nicht))?',
    '(?:ça |(?<=[,;.–-]\\s*)|(?=compte comme))compte(?: (?:quand même|aussi|bien))?(?: comme [^?]+)?(?:,? (?:non|hein))?',
    '(?:sí |eso |eso sí )?(?:(?<!(?:mi|la|una|tu) )cuenta|vale)(?: como [^?]+?)?(?:,? (?:no|verdad|o no|cierto))?',
    '(?:questo |così )?(?:conta|vale)(?: (?:come|lo stesso)[^?]*?)?(?:,? (?:no|vero))?',
    '(?:vậy |thế |cũng )*tính(?: là [^?]+?)?(?: (?:không|chứ|ha|nhỉ))?',
    'これも?(?:カウント|あり)(?:で(?:いい)?|だ)?(?:よね|かな)?|인정(?:이지|되지)?|[算][数數吧嗎吗对對]*',
  ].join('|')})\\s*[?？]+$`,
  'iu',
);

/** Why somebody wants to be reminded is no wish of its own, and "every year" no repetition then. */
const OR_FORGOTTEN = new RegExp(
  `(?<=\\S)[\\s,，、;–-]*(?:(?<![\\p{Script=Latin}\\d])(?:${[
    `(?:or(?: else)?|otherwise|because|cuz|before|and i know) i(?:['’]ll| will|['’]m going to)?(?: just| always| only| probably)* (?:forget|keep forgetting)${AGAIN}`,
    `sonst vergess\\p{L}* ich${WIEDER}`,
    `(?:weil|bevor|ehe) ich${WIEDER} vergess\\p{L}*`,
    "(?:sinon|parce que|car|avant que) (?:je |j['’])(?:vais |l['’]|les? |la |encore |toujours )*oubli\\p{L}+(?: (?:encore|toujours|à chaque fois))*",
    '(?:(?:que |porque )?si no|porque|antes de que) (?:siempre )?(?:se )?me (?:l[oa] |va a |voy a )*olvid\\p{L}+(?: (?:otra vez|de nuevo|siempre))*',
    "(?:sennò|se no|altrimenti|perché|prima che) (?:poi |sempre )?(?:me (?:l[oa] |ne |l['’])|mi )(?:sempre )?(?:scord|dimentic)\\p{L}+(?: (?:di nuovo|ancora|sempre))*",
    '(?:kẻo|không thì|không là|trước khi) (?:mình |tôi |em )?(?:lại |sẽ |là )*quên(?: (?:mất|nữa|luôn|béng))*',
    ...[
      '(?<=.{6}, )every (?:year|month|week|time) i forget',
      '(?<=.{6}, )i forget(?: it| about it)? every (?:year|month|week|time)',
      "(?<=.{6}, )(?:das )?(?:vergess\\p{L}* ich jede[sn]? (?:jahr|monat|woche|mal)|jede[sn]? (?:jahr|monat|woche|mal) vergess\\p{L}* ich)(?:['’ ]?e?s)?",
      "(?<=.{6}, )(?:chaque (?:année|mois|semaine|fois)|tous les (?:ans|mois)) (?:je |j['’])(?:l['’])?oublie",
      '(?<=.{6}, )(?:cada (?:año|mes|semana|vez)|todos los (?:años|meses)) se me olvida',
      '(?<=.{6}, )ogni (?:anno|mese|settimana|volta) (?:me (?:l[oa]|ne)|mi) (?:scord|dimentic)o',
      '(?<=.{6}, )(?:năm|tháng|tuần|lần) nào (?:mình |tôi )?cũng quên',
    ].map((often) => `${often}${AGAIN}${FINE}`),
  ].join('|')})|${[
    '(?:そうしないと|じゃないと|でないと)(?:また|すぐ|絶対)*忘れ(?:る|ちゃう|てしまう|そう|ます)(?:から|ので|し)?',
    '(?<=[、。 ])忘れ(?:たら|ると)[^。、]{1,15}(?:られる|れる|大変|困る|[やヤ]ばい|まずい|死ぬ)(?:から|ので|し)?',
    '(?<=[,. ])(?:까먹|잊어버리|잊)으?면 [^,.]{0,12}(?:혼나|죽|큰일|난리)[가-힣]*',
    '(?<=[、。 ])(?:また|すぐ|絶対|毎[年月週回])+忘れ(?:る|ちゃう|てしまう|そうだ?|ます)(?:から|ので)',
    '(?:안 ?그러면|안 ?그럼|아니면) (?:또 |내가 |맨날 |분명 )*(?:까먹|잊)[가-힣]*(?: (?:것|거) 같[가-힣]*)?',
    '(?<=[, ])(?:또|맨날|자꾸|매[년달번주]) (?:까먹|잊)[가-힣]*(?:니까|거든요?|서)',
    '(?:要?不然|否[则則]|免得|省得)我?(?:的[话話])?(?:肯定|一定|[又就会會要再得老])*忘(?:[记記掉光])?了?',
    '(?<=.{4}[,，])(?:我)?(?:每(?:年|次|[个個]?月|[周週])|年年|次次)都?[会會]?忘(?:[记記掉光])?了?',
  ].join('|')})(?=\\s*(?:$|[,.;!?)…，。；！？、\\n]))`,
  'giu',
);

const FORGOT_TO_SAY =
  /^(?:(?:oh|and|ah|ach|und|et|y|e|à|あ|아)[\s,、]+)?(?:(?:i )?(?:almost |nearly )?forgot to (?:say|mention|add|tell you)|(?:ich )?(?:hab(?:e)? )?(?:ganz )?vergessen zu (?:sagen|erwähnen)|(?:j['’]ai )?oublié de (?:te |vous )?(?:dire|préciser)|(?:se me |me )?olvid(?:ó|é|aba)(?: de)? (?:decir(?:te)?|comentar(?:te)?)|(?:ho |mi sono )?dimenticat[oa] di dir(?:e|ti)|(?:mình |tôi )?quên (?:nói|bảo)(?: là)?|言い忘れ(?:て(?:い)?た|た)(?:んだ)?けど|(?:말하는 걸|말한다는 걸) (?:깜빡|까먹)[가-힣]*|(?:剛|刚)?才?忘了[说說講讲])\s*[,:，、：]\s*(?=\S)/iu;

const THEIR_MEAL = '[^.;!?]{3,40}?[\\s,]+';

/** Only what somebody had themselves is kept, whatever the others ate. */
const OTHERS_ATE = new RegExp(
  `^(?=.{10,100}$)(?:${[
    `(?!(?:i|we) )(?:(?:the|my|our) )?\\p{L}+ (?:just )?(?:had|ate) (?!to )${THEIR_MEAL}(?:(?:and|but|so) )?(?=i (?:just )?(?:had|ate) (?!to ))`,
    `(?!(?:ich|wir) )(?:(?:die|der|das|meine?) )?\\p{L}+ (?:hatten?|aß(?:en)?) ${THEIR_MEAL}(?:(?:und|aber) )?(?=ich (?:hatte|aß|hab .*gegessen))`,
    `(?!(?:ich|wir) )(?:(?:die|der|das|meine?) )?\\p{L}+ (?:hat|haben) ${THEIR_MEAL}(?<=gegessen[\\s,]+)(?:(?:und|aber) )?(?=ich hab(?:e)? .*gegessen)`,
    `(?!on )(?:(?:les?|la|mon|ma|mes) )?\\p{L}+ (?:a|ont) mangé ${THEIR_MEAL}(?:(?:et|mais) )?(?:moi,? )?(?=j['’]ai mangé )`,
    `(?:(?:los|las|el|la|mis?) )?\\p{L}+ (?:comi(?:ó|eron)|han? comido) ${THEIR_MEAL}(?:(?:y|pero) )?(?:yo )?(?=(?:comí|he comido) )`,
    `(?:(?:i|le|il|la|mi[oa]) )?\\p{L}+ (?:ha|hanno) mangiato ${THEIR_MEAL}(?:(?:e|ma) )?(?:io )?(?=ho mangiato )`,
    `(?!(?:mình|tôi) )\\p{L}+(?: \\p{L}+)? ăn ${THEIR_MEAL}(?:(?:còn|và|nhưng) )?(?=(?:mình|tôi) ăn )`,
    '(?![私僕俺])[^、。]{1,8}は[^、。]{1,12}食べて、(?=[私僕俺]は.+食べ)',
    '(?!나|저)[^,.]{1,8}[은는] [^,.]{1,12} 먹(?:었)?고,? (?=(?:나는|난|저는|전) .+먹)',
    '(?!我)[^，。]{1,6}吃了?[^，。]{1,10}[，,](?=我吃)',
  ].join('|')})`,
  'iu',
);

/** The same in every language. */
export const SAID_BY_ALL: Rewrite[] = [
  [
    OTHERS_ATE,
    '',
    'Kids had fishfingers i had the leftovers',
    'Lena hatte Pizza, ich hatte einen Salat',
    'Die Kinder haben Nudeln gegessen, ich hab Salat gegessen',
    "Les enfants ont mangé des pâtes, moi j'ai mangé une salade",
    'Los niños comieron pizza, yo comí ensalada',
    'I bambini hanno mangiato la pizza, io ho mangiato insalata',
    'Bọn trẻ ăn pizza, mình ăn salad',
    '子供はパスタを食べて、私はサラダを食べた',
    '애들은 피자 먹고 나는 샐러드 먹었어',
    '孩子们吃了面，我吃了沙拉',
  ],
  [
    /(?<=\d[^,.;!?\n]{0,15}? (?:and|und|et|y|e|và)) (?:(?:one|another(?: one)?|(?:noch )?eine?[nr]?|une?|(?:un )?autre|otr[oa]|un[ao]|un['’]altra|một cái|cái)(?: more| noch)?) (?:(?:for|auf|für|pour) (?=\d)|(?=(?:at|um|à|a las?|alle|lúc) \d))/giu,
    ' ',
    'Set an alarm for 7 and one for 8',
    'Stell einen Wecker auf 7 und einen auf 8',
    'Un réveil à 7h et un à 8h',
    'Una alarma a las 7 y otra a las 8',
    'Una sveglia alle 7 e una alle 8',
    'Đặt báo thức lúc 7h và một cái lúc 8h',
  ],
  [
    FORGOT_TO_SAY,
    '',
    'Forgot to say, remind me the evening before',
    'Ganz vergessen zu sagen: erinnere mich am Abend davor',
    "J'ai oublié de te dire, rappelle-moi la veille",
    'Se me olvidó decirte, avísame la noche antes',
    'Ho dimenticato di dirti, ricordamelo la sera prima',
    'Quên nói, nhắc mình tối hôm trước',
    '言い忘れたけど、前の晩に教えて',
    '말하는 걸 깜빡했네, 전날 저녁에 알려줘',
    '忘了說，前一晚提醒我',
  ],
  [
    BUY_MORE,
    '',
    "We're out of milk, buy more",
    'Die Milch ist alle, bitte nachkaufen',
    'Le lait a tourné, faut en racheter',
    'Se acabó la leche, hay que comprar más',
    'È finito il latte, ricompralo',
    'Hết sữa rồi, mua thêm nhé',
    '牛乳がなくなった、買い足して',
    '우유 한 팩 남았어, 더 사야 돼',
    '牛奶喝完了，再买点',
  ],
  [
    OR_FORGOTTEN,
    '',
    "Remind me to call the garage, or I'll forget again",
    "Anna's birthday is on 3 May, every year I forget",
    "Anna's birthday is on 3 May, I forget it every year",
    "Erinnere mich an die Werkstatt, sonst vergess ich's wieder",
    "Schreib die Werkstatt auf, bevor ich's vergesse",
    'Anna hat am 3. Mai Geburtstag, das vergess ich jedes Jahr',
    'Rappelle-moi de payer la cantine, sinon je vais encore oublier',
    "L'anniversaire d'Anna est le 3 mai, chaque année j'oublie",
    'Avísame a las 5, que si no se me olvida',
    'El cumpleaños de Ana es el 3 de mayo, cada año se me olvida',
    'Ricordami di chiamare Anna, sennò me lo scordo',
    'Il compleanno di Anna è il 3 maggio, ogni anno me lo dimentico',
    'Nhắc mình đóng tiền điện kẻo lại quên',
    'Sinh nhật Lan là 3/5, năm nào cũng quên',
    '5時に美容院、じゃないとまた忘れちゃう',
    '暗証番号は0831、忘れたらほんと大変',
    '弁当箱の漂白、すぐ忘れるから',
    '5시에 엄마한테 전화, 안 그러면 또 까먹어',
    '엄마 생일 5월 3일, 까먹으면 큰일',
    '5시에 알려줘, 맨날 까먹거든',
    '下午3点交表格，不然又忘了',
    '5月3号是妈妈的生日，每年都忘',
  ],
  [
    IT_COUNTS,
    '',
    'Two tamales, that counts, right?',
    'Zwei Kekse, das zählt doch, oder?',
    'Deux biscuits, ça compte ?',
    'Dos galletas, ¿eso cuenta?',
    'Due biscotti, conta?',
    'Hai cái bánh, cũng tính chứ?',
    'クッキー2枚、これもカウント？',
    '쿠키 두 개, 인정?',
    '两块饼干，算吗？',
  ],
  // It is one thing.
  [
    /(?<=(?:arzt|ärztin|termin|doctor|dentist|gp|vet|appointment|ophtalmo|dentiste|médecin|kiné|rdv|vous|oculista|dentista|médic[oa]|cita|medico|visita)), (dra?|dott|prof|frau|herr|mrs?|ms)\.? (?=\p{L})/giu,
    ' $1 ',
    'Eye doctor, Dr. Wenzel',
  ],
  [/(?<=\S)\s*[✅✔☑]\ufe0f?\s*(?=\S)/gu, ', ', "Email sent ✅ what's next"],
  [/(?<=\S{2})[.。]\s*(?=\d+ ?(?:分[钟鐘間间]?|분)(?:だけ|만)?[\s.!。]*$)/gu, ', ', '論文書く。50分'],
  // Roman numbers and addresses stay. What stands before is looked at only where it matters.
  [
    /(?=(\p{Ll})\1\1)(?<!\d\p{L}*)(?<!\p{L}[.])(?!(?<=(?<!\p{L})[ivx]*)i)\1{3,}(?![\p{L}\d]|\.\p{L})/gu,
    '$1',
    'Sooo tired',
    'Hiii.',
  ],
];
