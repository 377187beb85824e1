import type { Ask } from './examples/meanings';
import { foodsIn } from './foodsIn';
import type { ChatLanguage } from './languageOf';
import { isSure } from './likely';
import { plainWords } from './plainWords';
import { readTime } from './readTime';
import { TOWN } from './townWords';
import { partsOfPhrase } from './withoutAccents';

/**
 * Whether a question may be answered from an area. "How will I …", "can I …" and "where do I …" sound like many questions
 * of each, whatever else is in them, so that there has to be a word of that area, too: "how do I log out?" asks for no bills.
 */
export function namesArea(ask: Ask, text: string, language: ChatLanguage): boolean {
  const plain = plainWords(text).toLowerCase();
  if (!partsOfPhrase(ASKS_HOW, plain)) return true;
  const [area = ''] = ask.split('.');
  return (
    hasWordOf(area, text) ||
    (/^(?:weather|task)/.test(ask) && !!readTime(text, language)) ||
    (area === 'weather' && (OF_WEATHER.test(text) || TOWN.test(text))) ||
    (/^(?:food|meal)/.test(ask) && foodsIn(text).length > 0) ||
    // Whoever asks about a medicine by a name that nobody knows here is told to ask the pharmacy.
    (area === 'dose' && isSure(text, language, /^dose/))
  );
}

/** Whether a word of it stands in a text, whatever that is about. */
export function hasWordOf(area: string, text: string): boolean {
  const words = AREAS[area];
  return !!words && !!partsOfPhrase(words, plainWords(text).toLowerCase());
}

/** What it is like outside, and what is worn for it. */
export const OF_WEATHER =
  /(?<!\p{L})(?:weather|rain|snow|sun(?!day)|umbrella|brolly|coat|jacket|sweater|cold|warm|hot(?!el)|wind|storm|thunder|ic[ey]|frost|freez|fog|humid|degrees|forecast|temperature|dry|wet|hail|cloud|outside|shorts|scarf|gloves|boots|wetter|regn|regen|schnei|schnee|sonn(?!tag|abend)|schirm|jacke|mantel|kalt|heiß|sturm|gewitter|glatt|eis|frier|nebel|schwül|grad|trocken|nass|hagel|draußen|mütze|météo|temps|pleu|pluie|neig|soleil|parapluie|manteau|veste|froid|chaud|vent|orage|verglas|brouillard|degrés|grêle|nuage|dehors|bonnet|tiempo|llov|lluev|lluvia|niev|nevar|sol(?!\p{L})|paraguas|abrigo|chaqueta|frío|calor|viento|torment|hielo|helad|niebla|grados|fuera|tempo|piov|pioggia|sole|ombrello|cappotto|giacca|freddo|caldo|temporal|ghiaccio|nebbia|gradi|asciutto|nuvol|fuori|thời tiết|trời|mưa|nắng|tuyết|lạnh|nóng|ấm|gió|bão|sương|độ|áo)|天[気气氣]|雨|雪|晴|[傘伞]|コート|上着|外套|寒|暑|暖|冷|[热熱]|[風风]|嵐|霜|[霧雾]|[湿濕]|度|予報|[预預][报報]|気温|外|雷|날씨|비|눈|맑|우산|코트|춥|추[워운]|더[워운]|따뜻|바람|태풍|안개|기온|밖/iu;

/** How, where or whether something can be done or works. */
const ASKS_HOW = new RegExp(
  [
    "^(?:how (?:do|can|could|will|would|does|to)|where (?:do|can|is|are|did|does)|can i|could i|can you|could you|will you|will (?:it|this) work|does (?:it|this|that|the|my)|do you|is (?:it|this|there)|wie(?! (?:viele?|oft|lang|hoch|teuer|warm|kalt|heiß|spät|weit|war|ist|wird|sieht|schaut|steht))|wo|woher|kann (?:ich|man|mein)|kannst du|geht|gibt es|funktioniert|muss ich|läuft das|siehst du|comment|où|(?:est-ce que )?(?:je|on|tu) peu[xt]|peux-tu|puis-je|(?:est-ce que )?ça|il y a|cómo|dónde|(?:me |te )?puedo|(?:me )?puedes|se puede|funciona|hay|come|dov'è|dove|posso|puoi|si può|funziona|c'è|làm sao|làm thế nào|có thể|bạn có)(?!\\p{L})",
    'どう(?:やって|すれば|したら)|どこで|(?:でき|られ|使え)(?:る|ます)|てもいい|어떻게|어디서|수 ?있|怎[么麼样樣]|如何|[点點]樣|能不能|可不可以|可以',
  ].join('|'),
  'u',
);

const areaWords = (latin: string, east: string): RegExp =>
  new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${east}`, 'u');

/** What each area is about, where the names of its things don't tell it. */
const AREAS: Record<string, RegExp> = {
  bill: areaWords(
    "(?:off|out of|from) my account|vom konto|sur mon compte|de mi cuenta|dal mio conto|bills?|subscri\\p{L}*|invoices?|rent|pay\\p{L}*|paid|costs?|charg\\p{L}*|owe|insurance|mortgage|money|spend\\p{L}*|rechnung\\p{L}*|abos?|abonnement\\p{L}*|miete|\\p{L}*zahl\\p{L}*|kost\\p{L}*|\\p{L}*versicherung\\p{L}*|vertr[aä]g\\p{L}*|geld|factures?|abonn\\p{L}*|loyer|pa[iy]\\p{L}*|coût\\p{L}*|(?:l')?assurance|argent|recibos?|facturas?|suscri\\p{L}*|alquiler|pag\\p{L}*|cuesta\\p{L}*|seguro|dinero|bollett\\p{L}*|abbonament\\p{L}*|affitto|cost\\p{L}*|assicurazion\\p{L}*|soldi|hóa đơn|thuê bao|tiền|trả|phí",
    '請求|払|サブスク|家賃|料金|保険|お金|구독|청구|요금|월세|결제|보험|돈|납부|[订訂][阅閱]|[账帳][单單]|房租|付|[费費]|[钱錢]|保[险險]',
  ),
  cycle: areaWords(
    "period|cycle|ovulat\\p{L}*|fertil\\p{L}*|pregnan\\p{L}*|pms|periode|regel|tage bekomm\\p{L}*|zyklus|eisprung|fruchtbar\\p{L}*|schwanger\\p{L}*|règles|ovul\\p{L}*|(?:l')?ovulation|enceinte|regla|menstru\\p{L}*|ciclo|embaraz\\p{L}*|mestru\\p{L}*|incinta|kinh(?: nguyệt)?|chu kỳ|rụng trứng|thai",
    '生理|周期|排卵|妊娠|생리|주기|배란|임신|月[经經]|例假|姨[妈媽]|懷孕|怀孕|[经經]期',
  ),
  dose: areaWords(
    'med(?:s|icines?|ication)?|pills?|tablets?|dos(?:e|es|age)|tak(?:e|ing)|drugs?|\\p{L}*tabletten?|\\p{L}*pillen?|medi\\p{L}*|nehmen|dosis|médic\\p{L}*|cachets?|comprimés?|prendre|pilules?|pastillas?|medic\\p{L}*|tomar\\p{L}*|farmac[oi]|compress[ae]|pillol[ae]|prender\\p{L}*|thuốc|uống|viên',
    '薬|飲|錠|약|복용|먹|[药藥]|[服吃食][用]?',
  ),
  food: areaWords(
    '(?:some|any)thing (?:\\p{L}+ )*make|use up|left ?overs?|aufbrauch\\p{L}*|restes?|souper|faire quoi|vencer|refri\\p{L}*|heladera|eat\\p{L}*|cook\\p{L}*|food|meals?|breakfast|lunch|dinner|supper|snacks?|recipes?|fridge|freezer|cupboard|pantry|cabinet|hungry|expir\\p{L}*|essen|ess|isst|koch\\p{L}*|\\p{L}*essen|frühstück|rezepte?|kühlschrank|gefrier\\p{L}*|vorrat\\p{L}*|schrank|hunger|mang\\p{L}*|cuisin\\p{L}*|repas|recettes?|frigo|congél\\p{L}*|placard|faim|déjeuner|dîner|com(?:er|ida|o)\\p{L}*|cocin\\p{L}*|receta|nevera|congelador|despensa|hambre|cen\\p{L}*|almuerzo|desayuno|cibo|cucin\\p{L}*|ricett\\p{L}*|dispensa|fame|pranzo|colazione|ăn|nấu|món|tủ lạnh|đói|bữa',
    'できる(?:もの|やつ)|做|食|料理|レシピ|冷蔵|ご飯|ごはん|お腹|먹|요리|음식|냉장|밥|배고|吃|煮|菜|冰箱|[饭飯]|[饿餓]',
  ),
  water: areaWords(
    "water|drink\\p{L}*|drank|drunk|glass(?:es)?|wasser|trink\\p{L}*|getrunken|gläser|eau|l'eau|boire|bu|verres?|agua|beb\\p{L}*|vasos?|acqua|bev\\p{L}*|bere|bicchier\\p{L}*|nước|uống|ly|cốc",
    '水|飲|물|마시|마셔|喝|[饮飲]',
  ),
  habit: areaWords(
    'habits?|streaks?|gewohnheit\\p{L}*|serien?|habitudes?|séries?|hábitos?|rachas?|abitudin[ei]|thói quen|chuỗi',
    '習慣|습관|[习習][惯慣]|連続',
  ),
  weather: areaWords(
    'wash(?:ing)?|laundry|barbecue|bike|cycle|garden|beach|park|wäsche|grill\\p{L}*|rad|garten|strand|linge|vélo|plage|jardin|ropa|bici|playa|jardín|bucato|mare|spiaggia|giặt|phơi|biển',
    '洗濯|干[しせ]|빨래|자전거|洗衣|晾|曬|晒|海[边邊]',
  ),
  week: areaWords(
    'weeks?|reports?|done|achieved?|wochen?|\\p{L}*bericht|geschafft|semaines?|bilan|rapport|semanas?|informe|settiman[ae]|resoconto|tuần|báo cáo',
    '週|レポート|주|보고|리포트|周|星期|禮拜|礼拜|[报報]告',
  ),
  task: areaWords(
    "start|begin|first|anfange?n?|anfängt|fang\\p{L}*|fängt|zuerst|commenc\\p{L}*|attaqu\\p{L}*|empez\\p{L}*|empiezo|comienzo|inizi\\p{L}*|cominci\\p{L}*|bắt đầu|tasks?|lists?|to-?dos?|appointments?|meetings?|plans?|planned|reminders?|due|overdue|free|today|tonight|tomorrow|aufgaben?|listen?|termine?|geplant|plan|erinnerung(?:en)?|fällig|frei|heute|morgen|tâches?|rendez-vous|rdv|prévu\\p{L}*|rappels?|libre|aujourd'hui|demain|tareas?|lista|citas?|recordatorios?|hoy|mañana|attività|appuntament[oi]|promemoria|liber[oa]|oggi|domani|nhiệm vụ|việc|danh sách|lịch|hẹn|hôm nay|ngày mai",
    '始め|시작|[开開]始|タスク|リスト|予定|リマインダー|今日|明日|할 ?일|목록|일정|약속|오늘|내일|任[务務]|清[单單]|安排|待[办辦]|今天|明天|日程|行程|提醒',
  ),
};
AREAS.meal = AREAS.food as RegExp;
