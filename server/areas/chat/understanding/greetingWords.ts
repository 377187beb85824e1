import type { CheckinStyle } from '../../../../src/domain/home/ritual';

export const GREETING = new RegExp(
  [
    '\\bgreet me\\b|\\bgreeting me\\b|\\b(?:your|the|my) greetings?\\b|\\bcheck(?:ing)? in (?:with|on) me\\b|\\b(?:say|saying|wish|wishing) (?:me )?(?:hello|hi|good (?:morning|night|evening))(?: to)? me\\b',
    '\\bcheck in (?:every|once|daily|weekly)[ \\p{L}\\d]*[.!?]*$',
    '(?:no more|stop) (?:\\p{L}+ ){0,2}greetings?|meld\\p{L}* dich (?:\\p{L}+ ){0,3}nicht mehr|begrüß\\p{L}* mich|grüß\\p{L}* mich|mich (?:\\p{L}+ )*(?:be)?grüß\\p{L}*|(?:deine|deinen|bei den) (?:grüße|begrüßung)\\p{L}*|meld\\p{L}* dich (?:bei mir|um|alle|jeden|täglich)',
    '(?:sag|wünsch)\\p{L}* mir (?:\\p{L}+ )*gute\\p{L}? (?:morgen|nacht|abend)',
    'salue\\p{L}*[- ]moi|me saluer|(?:^|tu )(?:ne )?me salues?(?!\\p{L})|dis-moi bonjour|tes (?:salutations|petits bonjours|messages de bienvenue)',
    'sal[uú]dame|saludarme|me saludes?|tus saludos',
    'salutami|salutarmi|mi saluti|i tuoi saluti',
    'chào (?:tôi|mình)|hỏi thăm (?:tôi|mình)|lời chào của bạn',
    '(?<!の)(?:あいさつ|挨拶)|(?<!(?:[께게테] ?(?:\\p{L}+ )?|새해|감사|작별|첫|명절|안부) ?)인사(?!팀|과(?! 함)|부(?!터)|처|고과|이동|이트|발령|규정|평가|담당|관리| ?드[리려])|(?:向|跟|和|给|給)?我?(?:打招呼|问候|問候|问好|問好)',
  ].join('|'),
  'iu',
);

/** The whole of what is said, as a letter may have its tone too. */
export const TONE_WISH = new RegExp(
  [
    "(?:i(?:'d| would)? (?:want|like|prefer)|use|take) (?:an?|your) (?:\\p{L}+ )*tone(?:, [ \\p{L}]+)?",
    '(?:ich (?:möchte|hätte gern|will|mag)|nimm|nutze) (?:bitte )?einen (?:\\p{L}+ )*ton(?:, [ \\p{L}]+)?',
    '(?:je (?:veux|voudrais|préfère)|prends|utilise) un ton [ \\p{L}]+',
    '(?:quiero|quisiera|prefiero|usa|voglio|vorrei|preferisco) un tono [ \\p{L}]+',
    '(?:hãy )?(?:dùng|nói) (?:bằng )?giọng [ \\p{L}]+',
    '(?:もっと|もう少し)?\\p{L}{1,8}口調(?:で話して|にして|で|がいい)',
    '(?:请|請)?(?:用|换|換|我想要|我要)\\p{L}{1,8}(?:语气|語氣)',
    '(?:좀 )?(?:더 )?[ \\p{L}]{1,10} 말투로[ \\p{L}]*',
  ]
    .map((wish) => `^(?:(?:please|bitte) )?(?:${wish})(?: please| bitte)?[.!?。！？]*$`)
    .join('|'),
  'iu',
);

/** All of it wants no more greetings: "no more emails from the bank" and "my neighbour stopped greeting me" don't. */
export const NO_GREETINGS = new RegExp(
  `^(?:${[
    "(?:no more|i (?:don't|do not) (?:want|need)(?: any(?: more)?| your| these)?) (?:daily )?greetings?|i (?:don't|do not) want you to greet me|(?:(?:please )?(?:stop|quit|no more)|(?:don't|do not|never)|you (?:don't|do not) (?:have|need) to) (?:greet(?:ing)? me|say(?:ing)? (?:hello|hi|good (?:morning|night|evening))(?: to me)?|check(?:ing)? in (?:on|with) me|(?:the|your|these) greetings)",
    '(?:bitte )?(?:meld\\p{L}* dich|(?:be)?grüß\\p{L}* mich) (?:bitte )?(?:nicht|nie)(?: mehr| wieder)+(?: bei mir)?|(?:bitte )?keine (?:begrüßung(?:en)?|grüße) mehr|(?:bitte )?sag\\p{L}* mir (?:bitte )?nicht mehr (?:hallo|gute\\p{L}? (?:morgen|tag|abend|nacht))|hör\\p{L}* (?:bitte )?auf,? mich zu (?:be)?grüßen|du (?:brauchst|musst) (?:mich nicht mehr (?:zu )?(?:be)?grüßen|dich nicht mehr (?:zu )?melden)',
    "(?:ne )?me salue[sz]? (?:plus|pas)(?: jamais)?|arrête[sz]? de me (?:saluer|dire (?:bonjour|bonsoir|bonne nuit))|(?:ne )?me dis plus (?:bonjour|bonsoir|bonne nuit)|(?:plus|assez|fini|stop)(?: de| les| tes)* (?:salutations|petits bonjours)|(?:tu n'as |t'as )?(?:plus|pas) besoin de me saluer",
    '(?:ya )?no me saludes(?: más| ya)*|no (?:quiero )?más saludos|basta de saludos|deja de (?:saludarme|darme (?:los buenos días|las buenas noches))|(?:ya )?no (?:hace falta que me saludes|tienes que saludarme)(?: más)?',
    "(?:non (?:mi salutare|salutarmi)|non darmi)(?: più)?(?: il buongiorno| la buonanotte)?|(?:basta|niente più|stop)(?: con)?(?: i)?(?: tuoi)? saluti|smetti(?:la)? di (?:salutarmi|darmi (?:il buongiorno|la buonanotte))|non (?:serve|c'è bisogno)(?: più)? (?:che mi saluti|salutarmi)(?: più)?",
    '(?:(?:thôi|từ nay) )?(?:đừng|không cần|khỏi|ngừng) (?:chào|hỏi thăm) (?:mình|tôi|tớ|em|anh|chị)(?: (?:nữa|đâu|nhé|nha|đi))*|(?:bỏ|tắt|thôi|không cần) lời chào(?: (?:nữa|nhé|nha|đi))*',
    '(?:もう|これから(?:は)?)*(?:あいさつ|挨拶)(?:は|を|も)?(?:もう)?(?:し(?:ないで|なくて(?:も)?(?:いい|大丈夫))|いらない|要らない|不要|やめて|なしで|結構)(?:です|ください|よ|ね)*',
    '(?:(?:이제|더 ?이상|앞으로) ?)*인사(?:는|도|를)? ?(?:이제 ?)?(?:그만(?:해|하자)?|하지 ?마|안 ?해도 ?(?:돼|괜찮아)|필요 ?없어)(?: ?줘|요|세요)*',
    '(?:以[后後]|以后都|[请請])?(?:[别別]|不要|不用|不必|停止|唔(?:使|好))再?(?:(?:向|跟|和|给|給|同)我(?:打招呼|[问問][候好]|[说說講道]早[安晨])|[问問]候我?|[早晚]安[问問]候)[了啦喇吧]*',
  ].join('|')})(?: (?:any ?more|again|please|ever|bitte|por favor|per favore))*[\\s.!。！]*$`,
  'iu',
);

export const TONES: [CheckinStyle, RegExp][] = [
  ['warm', /warm|herzlich|chaleureu|cálid|calid|caloros|ấm áp|温|溫|あたたか|따뜻/iu],
  ['professional', /profes|sachlich|专业|專業|プロ|ビジネス|chuyên nghiệp|전문/iu],
  [
    'minimal',
    /minimal|short|brief|kurz|knapp|bref|brèv|courte?|breve|corto|ngắn|简|簡|短|シンプル|간단|짧/iu,
  ],
  [
    'motivational',
    /motiv|encourag|anspornen|ermutig|alentador|incoragg|động viên|động lực|激励|激勵|鼓励|鼓勵|励ま|やる気|응원|격려|동기/iu,
  ],
];
