import { NUMBER } from './amountWords';
import { CORRECTING } from './correctionWords';
import { doseTimesIn } from './doseTimesIn';
import { TO_HOUR } from './hourWords';
import type { ChatLanguage } from './languageOf';
import { matterOf } from './matterOf';
import { BY_OTHERS } from './mealWords';
import { plainWords } from './plainWords';
import { hasReserve, isAskedOfHealth } from './reserves';
import { withHour } from './withHour';
import { anyOf, asWord, wordsFor } from './words';

/** What somebody tells of a medicine; what they leave out isn't there. */
export interface MedicineWords {
  name?: string;
  dosage?: string;
  /** How it is taken: "with food". */
  note?: string;
  times?: string[];
  frequency?: 'daily' | 'weekly';
  /** Monday is 1; missing where all that is known is that it isn't each day. */
  daysOfWeek?: number[];
}

export interface HeardMedicine {
  words: MedicineWords;
  /** "Twice a day" tells of all doses. */
  isCounted: boolean;
  /** "On Friday" may be about the next one only, "only on Friday" is about each. */
  isOnce: boolean;
  /** The hours were not said, and are the usual ones. */
  areUsual: boolean;
  wish?: 'add' | 'remove' | 'rename';
  /** "20 mg per day" tells of all doses together. */
  isForDay: boolean;
  /** What stands there besides amounts, times and little words. */
  left: string;
  /** "For 7 days", "on Sundays", "at 6": it tells when it is taken, so it is more than an amount, or none. */
  isWhen: boolean;
  /** There is more to it than a plan can hold: a question, an exception, an end, a second amount. */
  isOpen: boolean;
}

/** `known` is what the medicine is called already, and numbers are hours in an answer to when it is taken. */
export function hearMedicine(
  text: string,
  language: ChatLanguage,
  known = '',
  areHours = false,
): HeardMedicine {
  const said = withoutName(text, known);
  const isThere = (words: RegExp) => said.search(words) >= 0;
  const wish = isThere(REMOVE) ? 'remove' : isThere(CALLED) ? 'rename' : isThere(ADD) ? 'add' : undefined;
  // "Magnesium plus" is a name while there is none.
  const whole = plainWords(known ? said.replace(REMOVE, ' ').replace(ADD, ' ') : said);
  const note = [...whole.matchAll(HOW)].map(([how]) => how.trim()).join(', ');
  const plain = whole.replace(HOW, ' , ');
  // "Two tablets", before the numbers that are times.
  const found = [...plain.matchAll(DOSE)];
  const doses = [...new Set(found.map(([dose]) => dose.replace(/\s+/g, ' ').trim()))];
  // "10 mg, 1 tablet" is one amount, unless each has its own time.
  const [one, other] = found;
  const isOneAmount =
    doses.length < 2 ||
    (found.length === 2 &&
      STRENGTH.test(one?.[0] ?? '') !== STRENGTH.test(other?.[0] ?? '') &&
      doseTimesIn(plain.slice(one?.index, other?.index).slice(one?.[0].length), language).times.length === 0);
  const doseless = plain.replace(DOSE, '#');
  // Nobody takes it at 8 and at 2 in the night.
  const areSure = !/(?<![\d:.])[1-6](?![\d:.]| ?[ap]m)/.test(doseless) && !WITH_MINUTES.test(doseless);
  const hours = (areHours || wish === 'remove') && areSure ? withHour : String;
  const { times, rest, isOnce, isCounted, areUsual, isLong, isOpen, ...days } = doseTimesIn(
    hours(doseless.replace(FOR_DAY, '#').replaceAll('#', ' , ')),
    language,
  );
  const isForDay = !isCounted && FOR_DAY.test(doseless);
  const left = rest.replace(FILLERS, ' , ');
  const [name, ...others] = left
    .split(/(?:[,;:、，。.!?！？]|(?<=\s)[-–—](?=\s|$))+/)
    .map((part) => matterOf(part.trim().replace(OF, ''), language))
    .filter((part) => /[\p{L}\p{N}]/u.test(part.replace(ADD, '')));
  return {
    words: {
      ...days,
      ...(doses.length > 0 && { dosage: doses.join(', ') }),
      ...(note && { note }),
      ...(times.length > 0 && { times }),
      ...(name && { name }),
    },
    isOnce: isOnce && !isThere(ONLY),
    isCounted,
    areUsual,
    isForDay,
    left,
    isWhen: isLong || !!days.daysOfWeek || TO_HOUR.test(text),
    ...(wish && { wish }),
    // "Nur noch abends" is one dose less, not one more.
    isOpen:
      isOpen ||
      // "(At 8 and) 10 after dinner" is another amount.
      (times.length > 1 && (isForDay || (ONE_MEAL.test(note) && !note.includes(',')))) ||
      (wish === 'add' && isThere(ONLY)) ||
      !isOneAmount ||
      found.some(({ index }) => AMOUNT_BEGUN.test(plain.slice(0, index))) ||
      others.length > 0 ||
      isUnsure(text, language) ||
      hasReserve(left, language),
  };
}

/** "3 tablets" are as strong as before, but "400 mg" may be in each of two tablets or in both: then it is undefined. */
export function doseAfter(before = '', told: string): string | undefined {
  const [strength, count] = [true, false].map((isStrength) =>
    before.split(', ').find((part) => STRENGTH.test(part) === isStrength),
  );
  if (told.split(', ').some((part) => STRENGTH.test(part)))
    return count && !told.includes(', ') ? undefined : told;
  return strength ? `${strength}, ${told}` : told;
}

/**
 * "No, 100 mg" says no more than the amount, where a "no" in other words may leave something out. "No, 100" has its unit
 * from before, unless it may be an hour; right after another amount (`isDose`) it is none. Nobody takes 300 tablets.
 */
export function correctedDose(
  text: string,
  language: ChatLanguage,
  before: string,
  isDose = false,
): string | undefined {
  if (DENIED.test(`${language} ${text}`) || UNSURE.test(plainWords(text))) return undefined;
  const told = text.replace(CORRECTING, '').trim();
  if (told && !told.replace(DOSE, '')) return told;
  const count = told.match(NUMBERED)?.[0] === told ? Number(told.replace(',', '.')) : 0;
  const isAmount = STRENGTH.test(before) ? isDose || count > 24 : isDose && count <= MOST_TABLETS;
  return count && isAmount && before.match(NUMBERED)?.length === 1
    ? before.replace(NUMBERED, told)
    : undefined;
}

const MOST_TABLETS = 4;

/** "Non 100 mg" is "not 100 mg" in Italian, and "no, 100 mg" in French. */
const DENIED = new RegExp(`^(?:${wordsFor('denied')})`, 'i');

const NUMBERED = /\d+(?:[.,]\d+)?/g;

/** Whether words only point at a medicine, or at an amount, in place of saying it: "the other one", "see the photo". */
export const isPointing = (words: string): boolean => POINTING.test(words) || SEEN_THERE.test(words);

/** Where it could be read, that it was taken, or that something else comes first. */
const SEEN_THERE = new RegExp(
  `^[^,，、]*(?:(?<!\\p{L})(?:${[
    'photos?|pictures?|pics?|box|package|packet|label|leaflet|(?:i|we|already) (?:took|had)|took|taken|let me|buy',
    'fotos?|bild(?:er)?|packung|schachtel|etikett|beipackzettel|genommen|siehst|egal|kaufen',
    'boîte|étiquette|notice|pris|peu importe|caja|etiqueta|prospecto|tomad[oa]|tomé|da igual|scatola|confezione|etichetta|pres[oa]',
    'hộp|ảnh|hình|uống rồi|để sau',
  ].join(
    '|',
  )})(?!\\p{L})|写真|箱|飲[んみ](?:だ|ま|$)|사진|상자|먹었|照片|盒|包[装裝]|[吃食服][了过過咗]|^了$)` +
    '|^(?:next|do|weiter|dopo|rồi)$',
  'iu',
);

const POINTING = new RegExp(
  `^(?:(?:${[
    'double|twice as much|verdopp(?:le|eln?)|(?:das )?doppelte?|le double|double[rz]?|(?:el )?doble|(?:d[oó]bla|dupl[ií]ca)(?:l[oa])?|(?:il )?doppio|raddoppia(?:l[oa])?|gấp đôi',
    'it|the|that|this|my|other|same|usual|new|old|blue|white|red|pink|yellow|green|small|little|big|round|first|second|last|ones?|as always',
    'de[nr]|die|das|andere[nrs]?|gleiche[nrs]?|selbe[nrs]?|übliche[nrs]?|neue[nrs]?|alte[nrs]?|blaue[nrs]?|weiße[nrs]?|rote[nrs]?|gelbe[nrs]?|grüne[nrs]?|kleine[nrs]?|große[nrs]?|runde[nrs]?|wie immer',
    "l['’]|la|le|celles?|autre|même|nouve(?:au|lle)|bleue?|blanc(?:he)?|rouge|rose|jaune|verte?|petite?|grande?|ronde?|comme d['’]habitude",
    'el|l[ao]s?|list[oa]|hecho|otr[oa]|mism[oa]|nuev[oa]|azul|blanc[oa]|roj[oa]|rosa|amarill[oa]|verde|pequeñ[oa]|grande|redond[oa]|como siempre',
    'il|altr[oa]|stess[oa]|nuov[oa]|blu|azzurr[oa]|bianc[oa]|ross[oa]|giall[oa]|piccol[oa]|roton[dt]a|quell[oa]|come sempre',
    'cái|viên|loại|kia|khác|này|đó|màu|xanh|trắng|đỏ|vàng|hồng|nhỏ|to|như mọi khi',
  ].join('|')})(?:\\s+|(?<=['’])|$))+$` +
    '|^(?:もう(?:一つ|1つ|ひとつ)|別|他|ほか|青い?|白い?|赤い?|黄色い?|小さい|大きい|同じ|いつも)(?:の|ほう|方|やつ|薬)*$|^[2二]?倍に?$|^두 ?배로?(?: ?늘려)?$|^(?:加|翻|[两兩双雙])倍$' +
    '|^(?:다른|같은|파란|하얀|흰|빨간|노란|작은|큰|저|그|늘 먹던)\\s*(?:거|것|걸|약|알약)?$' +
    '|^(?:另[一外]?|别|別|其他|同[一样樣]|那|这|這|[蓝藍白红紅黄黃绿綠]色?|小|大)[一个個种種颗顆片的]*$',
  'iu',
);

/** A note that names one meal of the day tells when it is taken, too. */
export const ONE_MEAL = anyOf('oneMeal');

const withoutName = (text: string, name: string): string => {
  const at = text.toLowerCase().indexOf(name.toLowerCase());
  return !name || at < 0 ? text : `${text.slice(0, at)} , ${text.slice(at + name.length)}`;
};

const DOSE = new RegExp(
  `(?<![\\p{Script=Latin}\\d])(?:(?:\\d+/\\d+|\\.\\d+|½|half an?|anderthalb|eineinhalb|(?:eine und )?eine halbe|(?!an? )(?:${NUMBER.source}))\\s*(?:${[
    'mg|ml|mcg|µg|μg|g|i\\.?[eu]\\.?|u\\.?i\\.?|units?|tablets?|tabs?|pills?|capsules?|caps|drops?|(?:puff|spray)s?|spoons?',
    'einheit(?:en)?|tabletten?|pillen?|kapseln?|tropfen|h[uü]be?|sprühst(?:oß|öße)|spritzer',
    'unités?|comprimés?|gélules?|gouttes?|bouffées?|pulvérisations?|inhalations?',
    'unidad(?:es)?|comprimidos?|pastillas?|cápsulas?|gotas?|inhalaci(?:ón|ones)|pulverizaci(?:ón|ones)',
    'unità|compress[ae]|capsul[ae]|gocc[ei]|pillol[ae]|puff|spruzz[oi]|inalazion[ei]',
    'đơn vị|viên|giọt|nhát(?: xịt)?|lần xịt',
  ].join('|')})(?![\\p{L}])(?:\\s+(?:and a half|et demie?|y medi[oa]|e mezz[oa]|rưỡi)(?!\\p{L}))?` +
    '|[\\d一二两兩三四五六七八九十半½]+\\s*(?:毫克|毫升|微克|[单單単]位|片|粒|颗|顆|滴|[喷噴吸]|錠|カプセル|包|プッシュ|ミリグラム)半?' +
    '|(?:\\d+|한|두|세|네|반)\\s*(?:정|알|캡슐|방울|포|밀리그램|단위|퍼프|[번회] ?(?:흡입|분무))(?:\\s*반)?)',
  'giu',
);

/** An amount, here "#", for the whole day. */
const FOR_DAY =
  /#\s*(?:(?:(?:per|a|pro|am|par|al|por|một|trong|\/) ?(?:day|tag|jour|día|giorno|ngày)|daily|täglich|diari[oa]s?)(?!\p{L})|\/?[日天])|(?:1日|一天|一日|하루)(?:に|에|[总總]?共)?\s*#/iu;

/** Whether somebody asks, isn't sure themselves, or tells what somebody else takes: "my husband takes 5 mg". */
export const isUnsure = (text: string, language: ChatLanguage): boolean =>
  UNSURE.test(plainWords(text)) ||
  isAskedOfHealth(text, language) ||
  (BY_OTHERS.test(text.replace(FOR, '').replace(',', ' ')) && (FOR.test(text) || TAKES.test(text)));

/** "For my son" */
const FOR = new RegExp(`^(?:${wordsFor('forWhom')}) `, 'i');

/** "Baby aspirin" is taken by whoever speaks. */
const TAKES = asWord('takes');

/**
 * No plan is changed by what somebody only remembers, by a time that is only near, by a scheme, by the most of
 * a day, or by less than nothing: "was it 2 tablets", "before 9", "1-0-1", "max. 3 tablets", "- 5 mg"; nor by what only
 * begins on a day, or is for the weekend alone: "dès lundi", but not 「月曜から金曜」, and "7am, 9am weekends".
 */
const UNSURE =
  /至多|多くても|많아도|(?:日|曜)は?休み|で終わり|쉬어|끝[나내]|[结結]束|(?<!\p{L})(?:(?<=days? )off|last (?:one|dose)|aussetz\p{L}*|descans\p{L}*|nghỉ|hal(?:ve|bier\p{L}*)|double[rz]?|verdopp\p{L}*|d(?:obl|upl|imezz)\p{L}*|divise\p{L}*|raddopp\p{L}*|gấp đôi|giảm nửa)(?!\p{L})|[减減]半|加倍|半分に|倍に|반으로|두 ?배|(?<!\p{L})m[aá]x[i.]? (?=\d|ein|zwei|drei|vier|un|deux|trois|quatre|d[ou]s?e|tres?|cuatro|quattro)|(?:^|,)\s*[-−–]\s*\d|(?<![\d:.])\d(?:\s?[-–]\s?\d){2,3}(?!\d)|(?<!\p{L})(?:were|waren|c'était|(?:était|étaient|eran?|erano)(?= \d)|war(?= es)|(?<!\p{L} )was(?= it))(?!\p{L})|(?<!\p{L})(?:before|after|by|around|about|vor|nach|gegen|avant|après|vers|antes de|después de|sobre|hacia|prima d(?:i|el|elle)|dopo|verso|entro|trước|sau|khoảng)(?: (?:the|las?|le|l'|um|lúc))* ?(?=\d|noon|midday|midnight|mittag|midi|minuit|mediod|mezzog)|\dish(?!\p{L})|(?<=\d(?:時|点|點|시)半?\s*)(?:(?:ちょっと|少し)?(?:前|すぎ|過ぎ)|[之以][前后後]|[前后後]|左右|まで|までに|以降|ごろ|頃|くらい|ぐらい|전|이후|이전|쯤|경)|(?<!\p{L})(?:(?:[àa] )?partir d[eu]|từ(?= thứ| chủ)|dès|depuis|seit|since|(?:desde(?= el )|a partir del?)(?!.* hasta )|a partire da\p{L}*)(?!\p{L})|\d\s*\p{L}{0,5}\s*(?:,|(?<!\p{L})(?:and|und|et|y|e|và))\s*(?:(?:at|um|à|a las?|alle|lúc)\s+)?\d[\d:.]*\s*(?:h\d*|uhr|[ap]m|giờ)?\s+(?:(?:on|at|the|am|les?|en|el|los|il|la|nel|vào)\s+){0,2}(?:weekends?|saturdays?|sundays?|wochenenden?|samstags?|sonntags?|week-ends?|samedis?|dimanches?|fin(?:es)? de semana|sábados?|domingos?|sabato|domenica|cuối tuần|thứ bảy|chủ nhật)(?!\p{L})|曜日?から(?!.*(?:曜|まで))|요일부터(?!.*까지)|(?:[周週]|星期|[礼禮]拜)[一二三四五六日天](?:[开開]始|起(?!床))|(?<=\d\p{L}?\s*)(?:だった|でした|이었|였)|是不是|[係系]唔[係系]|大[概约約]|差不多/iu;

/** "7 Uhr 20", "8 20" and "eight 15" are one time, and its minutes are no hour. */
const WITH_MINUTES = new RegExp(
  `(?<![\\p{L}\\d:.])(?:${NUMBER.source})(?: ?(?:uhr|h|heures?|giờ))? \\d`,
  'iu',
);

/** Before words that are only the end of an amount: "1 (1/2 tablets)", "2 x (500 mg)", "5 to (10 mg)", ".(25 mg)". */
const AMOUNT_BEGUN = new RegExp(
  `(?:(?<![\\p{Script=Latin}\\d:-])(?!an? )(?:${NUMBER.source})\\s*(?:${[
    '[-x×*~〜～–—]|から|か|에서|到|至|或',
    '(?:to|or|and|times|bis|oder|und|mal|à|ou|et|fois|a|o|u|e|y|por|veces|per|volte|đến|tới|hoặc|và|lần)(?:\\s+an?)?(?!\\p{L})',
  ].join('|')})?\\s*|(?<!\\p{L}),|(?<![\\d:])\\d、|[.'])$`,
  'iu',
);

/** "One capsule of Omega-3". */
const OF = /^(?:(?:of|von|de|di)\s+|d['’])/i;

/** Before, with or after food. */
const HOW = new RegExp(
  `(?<!\\p{L})(?:${[
    '(?:on|with) an? empty stomach|(?:before|with|after|without) (?:food|eating|milk|water|(?:a |each |every |my )?meals?)|(?:before|after) (?:breakfast|lunch|dinner|supper)',
    '(?:auf )?nüchtern(?:e[nm]? magen)?|(?:vor|nach|zu) (?:de[nmr]|jeder) mahlzeit(?:en)?|(?:(?:vor|nach|mit) dem|beim|zum) essen|(?:vor|nach) dem (?:frühstück|mittagessen|abend(?:essen|brot))|mit (?:viel )?wasser',
    "à jeun|(?:avant|pendant|après|avec) (?:le |les |un |chaque )?repas|(?:avant|après) le (?:petit[- ])?(?:déjeuner|dîner)|en mangeant|avec de l['’]eau",
    'en ayunas|(?:antes de|con|después de) (?:la comida|las comidas|comer)|(?:antes|después) (?:del?|de la) (?:desayun(?:o|ar)|almuerzo|cenar?)|con agua',
    'a digiuno|a stomaco (?:vuoto|pieno)|(?:prima|dopo) (?:de[il] past[io]|mangiato|mangiare)|(?:prima|dopo) (?:di|della?|il|la)? ?(?:colazione|pranzo|cena)|durante i pasti|ai pasti|con acqua',
    '(?:lúc |khi )?(?:bụng )?đói|(?:trước|trong|sau) (?:khi ăn|bữa (?:ăn|sáng|trưa|tối)|ăn)',
  ].join('|')})(?!\\p{L})|食の?[前間後]|空腹[時时]?|[饭飯餐][前后後]|식(?:사 ?)?[전후](?:에)?|공복(?:에)?`,
  'giu',
);

const STRENGTH = new RegExp(`^\\S+\\s*(?:${wordsFor('strength')})$`, 'iu');

/** What stands around the name and the times. */
const FILLERS = new RegExp(
  `(?<!\\p{L})(?:${[
    "new dos(?:e|age)(?: is)?|it['’]?s|it is|this is|it|i|we|i take|i need|take|taking|called|named|the name is|name|please|add|every day|daily|each day|a day|per day|make|set|change|move|now|actually|wrong time|push|this|that|nvm|only|just|(?<!up )to|at|in the|on|for|my|the|an?|every|each|doses?|tablets?|pills?|medication|medicine|meds?|plan|of|and|also|but|(?<=, *)ones?(?=[ ,]*$)",
    'neue dosis(?: ist)?|es ist|das ist|es heißt|heißt|ich nehme|nehme ich|nimm|nehmen|bitte|täglich|am tag|mache?|doch|lieber|erst|wieder|setze?|stelle?|ändere?|jetzt|nur|es|das|die|den|der|ein|eine[nr]?|um|auf|und|am|im|an|jeden|jede|dosis|dosen|einnahme|tabletten?|medikamente?|meine[nr]?|plan|füge?|hinzu',
    "nouvelle dose(?: est)?|en fait|finalement|c['’]est|il s['’]appelle|ça s['’]appelle|je (?:le |la )?prends|s['’]il te plaît|par jour|chaque jour|mets|change|passe|seulement|maintenant|à|et|au|le|la|les|du|une?|prise|dose|médicaments?|comprimés?|en|pour|tous|celle|mais|prendre|mes",
    'nueva dosis(?: es)?|es|mejor|se llama|lo tomo|tomo|por favor|al día|cada día|a las?|ponl[oa]|pon|cambia|cámbial[oa]|ahora|solo|sólo|el|la|los|las|una?|toma|dosis|pastillas?|medicamentos?|medicinas?|todos|de|al|y|en|sino|tomar',
    "nuova dose(?: è)?|è|anzi|meglio|piano|si chiama|lo prendo|prendo|per favore|al giorno|ogni giorno|alle|all['’]|mettilo|metti|cambia|ora|adesso|solo|quella|delle|il|la|lo|i|le|un[oa]?|dose|dosi|pastigli[ae]|medicin[ae]|medicinal[ei]|farmac[oi]|di|e|a|ma|prendere",
    'là|tên là|kế hoạch|mình uống|uống|mỗi ngày|lúc|đổi (?:thành|sang)|chỉ|liều|thuốc|vào|mỗi|và|một|cử',
  ].join('|')})(?!\\p{L})` +
    '|毎日|每天|每日|매일|プラン|[计計][划劃畫]|계획|我吃|我在吃|吃的是|这是|這是|叫做?|改成|改做|改为|改為|改到|这个药|這個藥|药|藥|只|都(?=[吃食服要])|各|(?<=, *)的(?=[ ,]*$)|[吃食服]|在|要|[那嗰]?一?次|です|という薬|という|名前は|飲(?:みます|む|んでいます)|薬|やっぱり|だけ|毎|の?分|(?:に|の?[をは]|(?<!ま)で|の|と)(?:して)?(?=\\s|$|,)|変更(?:して)?|同埋?(?=\\s|$|,)' +
    '|이에요|예요|이라는|라는|먹어요?|먹습니다|먹기|거(?=\\s|$|,)|(?:에|으로|로|을|를|은|는|만)(?=\\s|$|,)|바꿔 ?줘(?:요)?|해 ?줘(?:요)?|약|한 번',
  'giu',
);

const REMOVE =
  /(?<!\p{L})(?:delete|remove|(?<!(?:\d|one|a|half) )drop|undo|take out|abbrech\p{L}*|rückgängig|annul\p{L}*|cancel\p{L}*|deshacer|deshaz|hủy|huỷ|hoàn tác|lösch\p{L}*|entfern\p{L}*|streich\p{L}*|weg|raus|supprime\p{L}*|retire|enlève\p{L}*|borra\p{L}*|elimina\p{L}*|quita\p{L}*|cancella\p{L}*|togli\p{L}*|xóa|xoá|bỏ)(?!\p{L})|取消|撤[销銷]|キャンセル|取り消して?|취소(?:해)?(?: ?줘(?:요)?)?|删[除掉]?|刪[除掉咗]?|去掉|削除(?:して)?|消して|삭제(?:해)?(?: ?줘(?:요)?)?|지워(?: ?줘(?:요)?)?|빼(?!고)(?: ?줘(?:요)?)?/giu;
/** What moves a dose has the new time behind it: "and make it 8", which is none more, as "and at 8" is. */
const MOVED =
  '(?:then )?(?:(?:make|set|put) (?:it|that)|change|move|push|switch|(?:mach|stell|setz)\\p{L}* (?:es|das|sie|die|\\d)|änder|verschieb|verleg|mets-l|change|passe|décale|déplace|ponl|c[aá]mbia|pása|muév|mettil|sposta|đổi|chuyển|dời)';
const ADD = new RegExp(
  `(?<!\\p{L})(?:${[
    'add(?: an?| another)?|(?:another one|one more)(?= at )|also|too|another|as well|auch|außerdem|zusätzlich|noch|dazu|füge?|hinzu\\p{L}*|aussi|encore(?: une(?= à ))?|ajoute\\p{L}*',
    'también|además|otra(?= a las? )|altra(?= alle )|añad\\p{L}*|agrega\\p{L}*|anche|inoltre|aggiung\\p{L}*|thêm|nữa|cũng|(?<=^[\\s,]*)(?:and|und|et|y|e|và)',
  ].join('|')})(?!\\p{L}| ${MOVED})` +
    '|(?<=^[\\s,]*)(?:(?:それ)?と(?!\\p{Script=Hiragana})|それから|あと|그리고|[和跟與与]|同埋?|然[后後])(?!.*(?:変[更え]|바꿔|변경|옮겨|改))' +
    '|(?<=^[^和同、到至]*(?:[点點半]|(?:星期|[周週]|[礼禮]拜)[一二三四五六日]))都|也|[还還][要有]?(?!改)|再(?:加上?)?|加[上多]?|追加(?:して)?|もう[一1]回|도(?=\\s|$)|も(?!う)|더|추가(?:해)?(?: ?줘(?:요)?)?',
  'giu',
);
const ONLY =
  /(?<!\p{L})(?:only|just|nur|bloß|seulement|uniquement|sol[oa]|sólo|solamente|soltanto|chỉ)(?!\p{L})|[只净淨]|だけ|만(?=\s|$)/giu;
const CALLED =
  /(?<!\p{L})(?:called|named?|heißt|appelle|llama|chiama|tên)(?!\p{L})|叫|名前|名字|という|이름/giu;
