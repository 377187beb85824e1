import type { CheckinConfig, CheckinStyle } from '../../../../src/domain/home/ritual';
import { amountIn } from './amountIn';

export type GreetingWish = Partial<
  Pick<CheckinConfig, 'enabled' | 'hours' | 'style' | 'frequency' | 'frequencyDays'>
>;

/** What people want of the assistant's greetings: when it is to greet them, how often, in which tone, or no more. */
export function hearGreetingCommand(text: string): GreetingWish | null {
  const plain = text.replaceAll('’', "'").toLowerCase();
  if (!GREETING.test(plain) && !TONE_WISH.test(plain)) return null;
  if (STOP.test(plain)) return { enabled: false };
  const { wish, rest } = rhythmOf(plain);
  const hours = hoursIn(rest);
  const style = TONES.find(([, words]) => words.test(plain))?.[0];
  const wanted = { ...wish, ...(hours.length > 0 && { hours }), ...(style && { style }) };
  return Object.keys(wanted).length > 0 ? { ...wanted, enabled: true } : null;
}

const GREETING = new RegExp(
  [
    '\\bgreet me\\b|\\bgreeting me\\b|\\b(?:your|the|my) greetings?\\b|\\bcheck(?:ing)? in (?:with|on) me\\b|\\bsay (?:hello|hi) to me\\b',
    '\\bcheck in (?:every|once|daily|weekly)[ \\p{L}\\d]*[.!?]*$',
    'begrüß\\p{L}* mich|grüß\\p{L}* mich|mich (?:\\p{L}+ )*(?:be)?grüß\\p{L}*|(?:deine|deinen|bei den) (?:grüße|begrüßung)\\p{L}*|meld\\p{L}* dich (?:bei mir|um|alle|jeden|täglich)',
    'salue\\p{L}*[- ]moi|me salue\\p{L}*|dis-moi bonjour|tes (?:salutations|petits bonjours|messages de bienvenue)',
    'sal[uú]dame|saludarme|me saludes?|tus saludos',
    'salutami|salutarmi|mi saluti|i tuoi saluti',
    'chào (?:tôi|mình)|hỏi thăm (?:tôi|mình)|lời chào của bạn',
    'あいさつ|挨拶|인사|(?:向|跟|和|给|給)?我?(?:打招呼|问候|問候|问好|問好)',
  ].join('|'),
  'iu',
);

/** The whole of what is said, as a letter may have its tone too. */
const TONE_WISH = new RegExp(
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

const STOP =
  /(?<!\p{L})(?:stop|don't|do not|no more|never|hör\p{L}* auf|nicht(?: mehr)?|keine?|arrête\p{L}*|ne|deja|dejes|no|basta|smetti\p{L}*|non|đừng|ngừng|thôi)(?!\p{L})|やめ|いらない|不要ない|しないで|그만|하지 ?마|不要|不用|别|別再|停止/iu;

const TONES: [CheckinStyle, RegExp][] = [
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

const DAILY =
  /every (?:day|morning|evening)|daily|täglich|jeden (?:tag|morgen|abend)|chaque (?:jour|matin|soir)|tous les (?:jours|matins|soirs)|(?:todos los|cada) d[ií]as?|ogni (?:giorno|mattina|sera)|(?:mỗi|hằng|hàng) ngày|每天|毎日|매일/iu;
const WEEKLY =
  /weekly|(?:once a|every) week|wöchentlich|(?:einmal (?:pro|die)|jede) woche|(?:une fois par|chaque) semaine|(?:cada|una vez (?:a la|por)) semana|(?:ogni|una volta (?:a|alla)) settimana|(?:mỗi|hằng|hàng) tuần|每(?:个|個)?(?:周|週|星期)|毎週|週に?1回|매주|일주일에 한 번/iu;
const EVERY_OTHER_DAY =
  /every (?:other|second) day|jeden zweiten tag|(?:un jour sur|tous les) deux(?: jours)?|un día sí y otro no|a giorni alterni|cách ngày|隔天|隔日|(?:一|1)日おき|격일|이틀(?:마다|에 한 번)/iu;
const EVERY_SOME_DAYS =
  /(?:every|alle|tous les|cada|ogni|mỗi|每隔?)\s*(?<days>\d+|\p{L}{1,6})\s*(?:days|tage|jours|d[ií]as|giorni|ngày|天)|(?<more>\d+|[二三四五六])\s*(?:日(?:ごと|おき|に(?:1|一)回)|일마다|일에 한 번|ngày một lần)/iu;

/** The days that it names are no hours. */
function rhythmOf(plain: string): { wish: GreetingWish; rest: string } {
  const every = EVERY_OTHER_DAY.exec(plain) ?? EVERY_SOME_DAYS.exec(plain);
  const frequencyDays = every && (every.groups ? amountIn(every.groups.days ?? every.groups.more ?? '') : 2);
  if (every && frequencyDays) {
    const isUsual = frequencyDays <= 1;
    return {
      wish: isUsual ? { frequency: 'daily' } : { frequency: 'every_x_days', frequencyDays },
      rest: plain.replace(every[0], ' '),
    };
  }
  if (WEEKLY.test(plain)) return { wish: { frequency: 'weekly' }, rest: plain.replace(WEEKLY, ' ') };
  return { wish: DAILY.test(plain) ? { frequency: 'daily' } : {}, rest: plain };
}

const LATER =
  /p\.?m\b|afternoon|evening|at night|nachmittag|abend|après-midi|soir|tarde|noche|pomeriggio|sera|chiều|tối|下午|晚上|傍晚|午後|夕方|夜|오후|저녁|밤/iu;
const EARLIER = /a\.?m\b|morning|morgen|früh|matin|mañana|mattin|sáng|早上|上午|早晨|午前|朝|오전|아침/iu;
const MOST = 6;

/** Full hours, each with what stands around it: "at 8 and at 9 in the evening". */
function hoursIn(text: string): number[] {
  const numbers = [...text.matchAll(/\d{1,2}(?=(?:[:.h]\d\d)?(?!\d))(?<!\d[:.h]?\d\d)/g)].filter(
    ({ index }) => !/\d[:.h]$/.test(text.slice(0, index)),
  );
  const hours = numbers.map(({ 0: digits, index }, at) => {
    const hour = Number(digits);
    const before = text.slice(at === 0 ? 0 : (numbers[at - 1]?.index ?? 0) + 2, index);
    const after = text.slice(index + digits.length, numbers[at + 1]?.index);
    // In the east the time of day comes first.
    const around = /[\u3040-\u30ff\p{Script=Han}\p{Script=Hangul}]/u.test(text) ? before : after;
    const isLater = LATER.test(around) && !EARLIER.test(around);
    return isLater && hour < 12 ? hour + 12 : hour;
  });
  return [...new Set(hours.filter((hour) => hour < 24))].sort((a, b) => a - b).slice(0, MOST);
}
