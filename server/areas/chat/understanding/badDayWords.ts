import { NOT } from './reserveWords';

/** "Today sucked", "war ein mieser Tag", "cried on the kitchen floor": how a day was by what somebody says of it, and not by its tasks. */
export const tellsOfBadDay = (text: string): boolean => {
  if (NO_GOOD_DAY.test(text)) return true;
  const { index, 0: words } = BAD_DAY.exec(text) ?? {};
  // "Not a bad day", 「悪くない一日」
  const around = index === undefined ? '' : text.slice(0, index).slice(-25) + words;
  return index !== undefined && !(NOT.test(around) || NOT_BAD.test(text)) && !FOR_JOY.test(text);
};

const BAD = {
  en: 'bad|lousy|awful|terrible|horrible|horrid|shit(?:ty)?|crap(?:py)?|rough|rotten|miserable|hard|tough|dreadful|rubbish|worst|difficult',
  de: '(?:mies|schei(?:ß|ss)|beschissen|schlimm|furchtbar|schrecklich|schlecht|übel|hart|schwer|kack|grauenhaft|katastroph)\\p{L}*',
  es: 'mal[oa]?|peor|horrible|terrible|fatal|p[eé]simo|dur[oa]|dif[ií]cil|asqueroso|de mierda',
  fr: 'mauvaise?|pires?|horribles?|affreuse|pourrie?|nulle?|dure|difficile|de merde|sale',
  it: 'brutt[ao]|pessim[ao]|peggiore?|orribile|terribile|difficile|dur[ao]|schifos[ao]|di merda',
  vi: 'tệ|tồi tệ|tồi|kinh khủng|khó khăn|chán|khủng khiếp',
};

/** Said of the day, or of what somebody cried or failed at on it. */
const BAD_DAY = new RegExp(
  [
    `(?:(?:${BAD.en}) day|(?:today|day) (?:was |has been |is |’s been )?(?:\\p{L}+ ){0,2}(?:${BAD.en}|sucked|sucks)|everything (?:went|is going) wrong|^cried|i (?:\\p{L}+ )?(?:cried|was crying|sobbed))(?!\\p{L})`,
    `(?:${BAD.de}) tag|(?:schei(?:ß|ss)|kack|horror)-?tag|(?:heute|tag) (?:war|ist|lief) (?:\\p{L}+ ){0,2}(?:${BAD.de})|(?:alles|ging) (?:\\p{L}+ )?schief|mir geht['’]?s (?:\\p{L}+ )?(?:${BAD.de})|(?<!(?:hat|haben) [^,.]{0,40})(?:geweint|geheult)(?!\\p{L})`,
    `(?:(?:${BAD.es}) d[ií]a|d[ií]a (?:(?:muy|tan|m[aá]s) )?(?:${BAD.es})|hoy (?:fue|ha sido) (?:(?:muy|tan) )?(?:${BAD.es})|(?:sali[oó]|sale) (?:todo )?mal|llor[eé]|he llorado)(?!\\p{L})`,
    `(?:(?:${BAD.fr}) journée|journée (?:(?:très|vraiment|trop) )?(?:${BAD.fr})|de travers|j['’]ai (?:\\p{L}+ )?pleuré)(?!\\p{L})`,
    `(?:(?:${BAD.it}) giornata|giornata (?:(?:molto|davvero|proprio) )?(?:${BAD.it})|andato (?:tutto )?storto|ho (?:\\p{L}+ )?pianto)(?!\\p{L})`,
    `(?:ngày|hôm nay) (?:\\p{L}+ ){0,2}(?:${BAD.vi})(?!\\p{L})|(?:^|mình |tôi |em )(?:(?:đã|vừa|lại) )?khóc`,
    '(?:最悪|ひどい|酷い|つらい|辛い|しんどい|散々な|最低な?)(?:の)?(?:一)?日|(?:今日|一日)[はも、]?.{0,4}(?:最悪|ひど|酷|つら|辛|しんど|散々|最低)|(?<!子(?:ども|供)?[がは].{0,6})泣い(?:た|てし|ちゃ)|うまくいかな',
    '(?:최악의|힘든|끔찍한|엉망인|괴로운|최악인) ?(?:하루|날)|(?:오늘|하루).{0,6}(?:최악|힘들|끔찍|엉망|망했|별로)|(?<!아이?가.{0,6})울었|펑펑',
    '(?:糟糕|倒霉|倒楣|难熬|難熬|难过|難過|很糟|很差)的?一[天日]|今[天日].{0,3}(?:糟|差|烂|爛|倒霉|倒楣|惨|慘|难熬|難熬|灰)|(?:^|我)[^，。,.]{0,10}(?:哭了|喊咗)',
  ]
    .map((words) => `(?<!\\p{Script=Latin})(?:${words})`)
    .join('|'),
  'iu',
);

const NO_GOOD_DAY =
  /(?:not|wasn['’]?t) (?:a |been )*(?:very |so )?(?:good|great|nice) day|kein(?:e[rn]?)? (?:so )?(?:guter|schöner|toller) tag|no (?:fue|ha sido|es) (?:un )?buen d[ií]a|pas (?:été )?une (?:bonne|belle) journée|non è stat[ao] una (?:bella|buona) giornata|không phải (?:là )?(?:một )?ngày (?:tốt|vui)|(?:いい|良い|よい)一?日(?:で|じゃ)は?な|좋은 (?:하루|날)[은이가]? ?아니|不是[个個]?好日子/iu;

const NOT_BAD = /(?:悪|酷|ひど|辛|つら)くな|나쁘지 ?않|힘들지 ?않|不(?:算|太)?[糟差]|冇咁差/u;

/** "Laughed till I cried" */
const FOR_JOY =
  /laugh|happy tears|for joy|lach|freude|ris[ao]|reír|alegr[ií]a|felicidad|\brire|joie|ridere|gioia|cười|vui|笑|嬉し|うれし|웃|기뻐|기쁨|高兴|高興|开心|開心|感動/iu;
