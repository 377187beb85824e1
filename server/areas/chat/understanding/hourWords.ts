import { anyOf, asWord } from './words';

/** "By Friday" */
export const DUE = asWord('due');

/** What leaves long before work begins, and where somebody has to be for it; they may as well fetch others there later. */
export const LEAVES_EARLY =
  /(?<!\p{L})(?:flight|fly|plane|train|ferry|flug|flieger|fliege|zug|fähre|vol|avion|vuelo|avión|tren|volo|aereo|treno|chuyến bay|máy bay|bay|tàu|(?:be|get|go|head|leave|drive|taxi|cab|uber) (?:at|to|for) the (?:airport|(?:train )?station)|(?:am|zum) (?:flughafen|bahnhof)(?!.* (?:abhol|treff))|(?:être|aller|partir|arriver) (?:à|pour) (?:l['’]aéroport|la gare)|(?:estar|llegar|ir|salir) (?:en|a|al|para) ?(?:el |la )?(?:aeropuerto|estación)|(?:essere|arrivare|andare|partire) (?:in|all['’]|per l['’]) ?(?:aeroporto|stazione)|(?:ra|đến|tới|có mặt (?:ở|tại)) (?:sân bay|ga)(?!.* đón))(?!\p{L})|空港(?:に|へ)(?!.*迎)|공항(?:에|으로)(?!.*(?:마중|데리러))|[到去](?:机场|機場)(?!接)|飛行機|フライト|新幹線|비행기|기차|ktx|[航飞]班|[飞飛][机機]|航班|火[车車]|高[铁鐵]/iu;

/** Of these twelve is never noon, nor a quarter to it before noon, unless they are still to be bought. */
export const AT_MIDNIGHT =
  /^(?!.*(?:buy|pick(?:ing)? up|order|kauf|besorg|hol|achet|cherch|compra|recog|ordina|mua |[买買購]|사[기러]|사야)).*(?:(?<!\p{L})(?:midnight mass|fireworks|mitternachtsmesse|christmette|feuerwerk|messe de minuit|feux? d['’]artifice|misa de(?:l)? gallo|uvas|campanadas|fuegos artificiales|messa di mezzanotte|fuochi d['’]artificio|pháo hoa|giao thừa)(?!\p{L})|カウントダウン|年越し|除夜の鐘|자정 ?미사|불꽃놀이|子夜[弥彌]撒|倒[数數]|跨年)/isu;

/** "The workshop runs until 3pm", "dinner ends at 10": when it begins stays as it is. */
export const ENDS = anyOf('ends');

/** It goes for all that are to come. */
export const FROM_NOW_ON = asWord('fromNowOn');

/** What leads to a month, by its day; 0 is the last one, and a week ends on the 7th: "erste Januarwoche". */
export const PARTS_OF_MONTH: Record<number, string> = {
  0: "(?:end of|ende|fin(?:es|al(?:es)?)?(?: d['’]| de)?|fine(?: di)?|(?:le dernier jour|el último día|l['’]ultimo giorno) d(?:e|i|['’])|(?:que )?(?:acabe|termine)|(?:che )?finisca)",
  1: "(?:(?:start|beginning) of|early(?: in)?|anfang|(?:au |le )?début(?: d['’]| de)?|(?:a )?(?:principios|comienzos|inicios|primeros) de|(?:[ad]?i )?primi d(?:i|['’])|(?:a )?inizio(?: di)?|đầu)",
  7: "(?:first week (?:of|in)|erste[nr]? (?:woche (?:im|des))?|(?:la )?première semaine d(?:e|['’])|(?:la )?primera semana de|(?:la )?prima settimana d(?:i|['’]))",
  15: '(?:mid-?|(?:the )?middle of|mitte|(?:la )?mi-?|(?:a )?mediados de|(?:a )?met[aà](?: di)?|giữa)',
};

/** "(Every Thursday,) starting in (January)" */
const BEGINS =
  'start(?:s|ing|et)?|begin(?:s|ning|n(?:t|end))|commencing|commen(?:ce|[cç]ant)|empieza|empezando|comienza|comenzando|(?:inizi|cominci)a(?:ndo)?';

/** What leads to a month alone: it is done by its end, before it, or goes on from its first day. */
export const TO_MONTH = {
  within: `(?:(?<=(?<!\\p{L})(?<!(?<!\\p{L})(?:${BEGINS}) )(?:in|im|en|ad?|by|bis|d['’]ici|para|entro) )|(?<=(?<!\\p{L})(?:tod[oa]s|tous|toutes|tutt[ie]|ogni|cada|chaque) [^.;,]{3,30} (?<!partire? )d[ei] )|(?:au mois de|en el mes de|nel mese di) )`,
  before: '(?<=(?<!\\p{L})(?:before|vor|avant|antes de|prima di) )',
  since: `(?<=(?<!\\p{L})(?:since|from|until|till|hasta|seit|ab|depuis|dès|desde|[aà] partir de|dal?|(?:${BEGINS})(?: (?:in|im|en|a))?) )`,
};

/** An hour by which something has to be done. */
export const DONE_BY =
  /(?<!\p{L})(?:by|before|avant|antes de las?|entro le|prima delle|bis|(?<!(?:viertel|fünf|zehn|zwanzig|kurz) )vor|trước) ?\d{1,2}(?![\d.]*\d)|(?<!\p{L})(?:(?:by|before|bis|(?<!(?:viertel|fünf|zehn|zwanzig|kurz) )vor) (?:spätestens )?(?:half|quarter|halb|(?:drei)?viertel|one|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|eins|zwei|drei|vier|fünf|sechs|sieben|acht|neun|zehn|elf|zwölf)|avant (?:une|deux|trois|quatre|cinq|six|sept|huit|neuf|dix|onze) heures?|(?:antes de las?|para las) (?:una|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez|once|doce)|(?:entro|prima del)(?:le| le|l['’]) ?(?:una|due|tre|quattro|cinque|sei|sette|otto|nove|dieci|undici|dodici))(?!\p{L})|(?<!\p{L})(?:(?:by|before) noon|avant midi|antes del? mediodía|prima di mezzogiorno|(?:bis|vor) mittag|trước trưa)(?!\p{L})|[時时点點]半?(?:\d+分)?(?:まで|[之以]?前)|시(?:가|이)? ?(?:반(?:이)? ?)?(?:까지|(?:(?:되|넘|지나)기 ?)?전에)/iu;

/** It waits for a number that isn't known as an hour yet: "to 9". */
export const TO_HOUR = /(?:^|\s)(?:to|at|auf|um|à|a las?|alle|lúc) \d{1,2}$/iu;

/** A number that may be an hour, and counts nobody. */
export const HOUR =
  /(?<![\p{L}\d:.,])(\d|1\d|2[0-4])(?![\d:.,]*\d| ?(?:(?:h|uhr|[ap]\.?m|giờ|hours?|hrs?|min\p{L}*|stunden?|tiếng|phút|people|ppl|persons?|of us|guests|leute|personen|gäste|pers(?:onnes?)?|invités|personas|persone|người)(?!\p{L})|[時时点點시下人名명位]|[個个]人))(?: o['’]clock)?/giu;

const ROW_DAYS =
  'tomorrow|(?:mon|tues|wednes|thurs|fri|satur|sun)day|mon|tues?|wed|thu(?:rs?)?|fri|sat|sun|morgen|(?:mon|diens|donners|frei|sams|sonn)tag|mittwoch|mo|di|mi|do|fr|sa|so';
const ROW_HOUR = String.raw`(?:1?\d|2[0-3])(?= (?!(?:k|k?m|min\p{L}*|x|reps?|pages?|seiten?|people|ppl|guests|friends|kids|leute|gäste|personen|freunde|kinder|uhr|h|[ap]m)(?!\p{L}))\p{L}`;

/** "Mon 9 dentist, tue 10 bank": in a row the number behind a day is an hour, where dates have a sign of their own. */
export const HOUR_OF_DAY = new RegExp(
  String.raw`(?<=^(?:${ROW_DAYS}) )${ROW_HOUR}[^,;]*[,;] ?(?:${ROW_DAYS}) \d)|(?<=^(?:${ROW_DAYS}) \d.*[,;] ?(?:${ROW_DAYS}) )${ROW_HOUR})`,
  'giu',
);

/** The small words that lead to times or follow them, with the signs that stand for the times. */
export const AROUND_TIMES =
  /(?:(?<![\p{L}\p{N}-])(?:but|only|nur|so|(?:starting|beginning|commencing|beginnend|en commençant|empezando|comenzando|iniziando|cominciando)(?: in| en| a)?|bắt đầu(?= từ)|como(?= a )|tipo|or|aber|erst|frühestens|spätestens|noch|oder|mais|seulement|[àa] partire?(?: d[eu])?|partir de|ou|pero|solo|día|dia|giorno|ma|nhưng|between|zwischen|entre|tra|fra|after|an|(?<!(?<!\p{L})check(?:ing)? )in the|(?<!(?<!\p{L})check(?:ing)? )in|nel|this|(?:on|over|by|until|before|for) the|the|on|at|by|around|for|to|until|till|before|due|from|since|seit|depuis|dès|desde|dal?|vom|avec|con|avant|entro|prima di|antes de|trước|z?um|am|von|bis|jeweils|immer|auf|für|pendant|durant(?=\s+\ufffc)|durante|trong|ab|vor|nach|gegen|vers|sobre|a eso de|hacia|verso|khoảng|tầm|de[lmnr]?|du|d['’]ici(?: à)?|pour|à|au|en|pa(?:ra)?|ad?|al|le|les|el|este|il|per|d?alle|vào|dịp|lúc|từ|đến|tới|(?<!(?<!\p{L})de )sang|im|(?<!hôm )qua)\s+){0,6}(?:(?:[从從到]|(?<![不存])在|最[晚迟遲])+\ufffc+(?:[开開]始|起)?|\ufffc+[开開]始(?=\ufffc)|(?:(?<!\p{L})(?:jusqu['’](?:à |au )?|(?:l|d?all|dell)['’]))?\ufffc+)(?:\s*(?:ごろに?|頃に?|[くぐ]らいに?|過ぎに?|あたりに?|左右|之[间間]|之?[内內](?![科衣部容])|の?間に?|사이에?|までに|まで|には|にも(?!う)|に|の|は|へ|で(?![すもき])|から|부터|까지[가-힣]*|에(?:는|도)?(?![가-힣])|마다|前に|(?:(?:되|넘|지나)기 ?)?전(?:에|까지)|넘어서|之前|以前|以降|以来|以來|이후|前(?![台往面后後天一])|的时候|的時候|除外|[为為]止|(?:(?:or|oder) so|pile|précises?|[ei]n punto)(?!\p{L})|[,:，：、]|(?:of the month|des monats|du mois|del mese?|lang)(?!\p{L})|동안))*/giu;

/** "… so I have to be up by 5, can you wake me" */
export const WAKE_ME = asWord('wakeMe');
