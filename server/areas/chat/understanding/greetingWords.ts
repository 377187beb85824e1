import type { CheckinStyle } from '../../../../src/domain/home/ritual';

export const GREETING = new RegExp(
  [
    '\\bgreet me\\b|\\bgreeting me\\b|\\b(?:your|the|my) greetings?\\b|\\bcheck(?:ing)? in (?:with|on) me\\b|\\b(?:say|saying|wish|wishing) (?:me )?(?:hello|hi|good (?:morning|night|evening))(?: to)? me\\b',
    '\\bcheck in (?:every|once|daily|weekly)[ \\p{L}\\d]*[.!?]*$',
    'begrüß\\p{L}* mich|grüß\\p{L}* mich|mich (?:\\p{L}+ )*(?:be)?grüß\\p{L}*|(?:deine|deinen|bei den) (?:grüße|begrüßung)\\p{L}*|meld\\p{L}* dich (?:bei mir|um|alle|jeden|täglich)',
    '(?:sag|wünsch)\\p{L}* mir (?:\\p{L}+ )*gute\\p{L}? (?:morgen|nacht|abend)',
    'salue\\p{L}*[- ]moi|me salue\\p{L}*|dis-moi bonjour|tes (?:salutations|petits bonjours|messages de bienvenue)',
    'sal[uú]dame|saludarme|me saludes?|tus saludos',
    'salutami|salutarmi|mi saluti|i tuoi saluti',
    'chào (?:tôi|mình)|hỏi thăm (?:tôi|mình)|lời chào của bạn',
    '(?<!の)(?:あいさつ|挨拶)|인사|(?:向|跟|和|给|給)?我?(?:打招呼|问候|問候|问好|問好)',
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

export const STOP =
  /(?<!\p{L})(?:stop|don't|do not|no more|never|hör\p{L}* auf|nicht(?: mehr)?|keine?|arrête\p{L}*|ne|deja|dejes|no|basta|smetti\p{L}*|non|đừng|ngừng|thôi)(?!\p{L})|やめ|いらない|不要ない|しないで|그만|하지 ?마|不要|不用|别|別再|停止/iu;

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

/** What is to be said, or not: this morning is no time. */
export const GOOD_MORNING = /good (?:morning|night|evening)|gute\p{L}? (?:morgen|nacht|abend)/iu;
