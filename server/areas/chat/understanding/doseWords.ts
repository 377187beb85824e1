import { REMINDER } from './tellingWords';
import { asWord } from './words';

/** Stand for the words of each of `MED_SLOTS`. */
export const SLOT_SIGNS = '\ue100\ue101\ue102\ue103';

/** The words for each of `MED_SLOTS`. */
export const SLOTS = [
  /(?<!\p{L})(?:(?:in the |every )?mornings?|(?:at |with )?breakfast|morgens|(?:am |jeden )morgen|zum frühstück|früh|(?:le |du |chaque |au )?matin|(?:por la |de la |cada )mañana|desayuno|(?:la |ogni |di |del )?mattin[ao]|colazione|(?:buổi |mỗi )?sáng)(?!\p{L})|(?<!\p{L})morgen(?=dosis|tablette|pille)|毎朝|朝早|朝|早上|早晨|早餐|早(?!く)|아침/giu,
  /(?<!\p{L})(?:(?:at )?noon|midday|(?:at |with )?lunch(?:time)?|mittags?|(?:à )?midi|mediodía|almuerzo|mezzogiorno|pranzo|(?:buổi )?trưa)(?!\p{L})|(?<!\p{L})mittags?(?=dosis|tablette|pille)|昼|中午|午餐|午(?![前後后])|점심|정오/giu,
  /(?<!\p{L})(?:(?:in the |every )?evenings?|(?:at |with )?dinner|abends|(?:am |jeden )abend|(?:le |du |chaque )?soir|(?:por la |de la |cada )(?:tarde|noche)|cena|(?:la |ogni |di |della )?sera|(?:buổi |mỗi )?tối)(?!\p{L})|(?<!\p{L})abend(?=dosis|tablette|pille)|毎晩|夕方?|晩|夜晚|夜|晚上|晚餐|傍晚|晚|저녁/giu,
  /(?<!\p{L})(?:(?:at |before )?bed(?:time)?|(?:at |every |each )night|night(?! nurse)|before sleep(?:ing)?|vor dem (?:schlafen(?:gehen)?|schlafengehen)|nachts|au coucher|avant (?:de (?:dormir|me coucher)|le coucher|d'aller au lit)|antes de (?:dormir|acostarme)|prima di (?:dormire|andare a letto)|trước khi ngủ)(?!\p{L})|寝る前|就寝前|睡前|자기 전|취침 전/giu,
];

export const WATER_UNITS: [RegExp, number][] = [
  [
    /(?:2|two|zwei|deux|d[ou]s?e?|hai) ?(?:lit\p{L}*|l|lít) (?:and a half|et demi|y medio|e mezzo|rưỡi)|(?:(?:two|2) and a|zweiein|2,5 ?) ?half?b? ?l(?:it)?|[2二两兩] ?(?:リットル|升|리터) ?[半반]/iu,
    2500,
  ],
  [
    /(?:lit\p{L}*|lít|(?<=1 ?)l) (?:and a half|et demi|y medio|e mezzo|rưỡi)|(?:(?:one|1) and a half|anderthalb|einein?halb) ?l(?:it)?|(?:リットル|升|리터) ?[半반]/iu,
    1500,
  ],
  [/(?<!\p{L})cl(?!\p{L})/iu, 10],
  [/(?<!\p{L})(?:pints?|pintes?|pintas?)(?!\p{L})/iu, 568],
  [
    /(?<!\p{L})(?:ml|cc|millil\p{L}+)(?!\p{Script=Latin})|毫升|ミリ|[미밀]리|(?<=(?<!\d)\d{3})(?=$|[.,!?\s]*$)/iu,
    1,
  ],
  [
    /(?<!\p{L})(?:l|lit(?:er|re|ro|ri|ros|res|ers|ry)?|lít)(?!\p{Script=Latin}|['’])|リットル|升|리터/iu,
    1000,
  ],
  [/bottle|flasche|bouteille|botella|bottiglia|(?<!\p{L})chai(?!\p{L})|本|瓶|樽|병/iu, 500],
  [/glass|gl[aä]s|verre|vaso|bicchier|(?<!\p{L})(?:cốc|ly)(?!\p{L})|杯|잔|컵/iu, 250],
];

/** Before or behind what one of them holds: "2 bottles of 500 ml", "500 ml x 2". */
export const SEVERAL =
  /\S+ ?(?:[x×*]|bottles?|flaschen?|bouteilles?|botellas?|bottiglie?|chai|瓶|병) ?(?:(?:of|à|mit|von|de|da|water|wasser|eau|agua|acqua|nước|水|的) ?)*(?=\d+(?:[.,]\d+)? ?(?:ml|cl|l|毫升))|(?<=\d ?(?:ml|cl|l|毫升|ミリ)の?(?:水|ペットボトル)?[をの]? ?)(?:[x×*] ?\d+|[\d一二两兩三四두세]+ ?[本瓶병])/iu;

export const ANY_MEDICINE = asWord('anyMedicine');

/** The same within a longer word, as a reminder may be called: "Schilddrüsentablette". */
export const MEDICINE_TITLE = new RegExp(
  `${ANY_MEDICINE.source}|(?:tabletten?|pillen?|kapseln?|tropfen|(?:eye|ear|nose) ?drops|gouttes|gotas|gocce|insulin[ae]?|inhaler|antibiotics?|antibiotik(?:um|a)|antibiotiques?|antibióticos?|antibiotic[oi]|kháng sinh|nhỏ (?:mắt|mũi|tai)|xịt mũi)(?!\\p{L})|안약|インスリン|인슐린|胰[岛島]素`,
  'iu',
);

/** The second day of a period, the third, and so on. */
export const PERIOD_DAYS = [
  /(?<!\p{L})(?:second day|day (?:two|2)|2nd day|zweite[rn]? tag|tag (?:zwei|2)|(?:deuxième|second|2e|2ème) jour|jour 2|j2|segundo día|día (?:dos|2)|secondo giorno|giorno 2|ngày (?:thứ )?(?:hai|2))(?!\p{L})|[2二]日目|이틀째|둘째 ?날|2일 ?차|第[二2]天/iu,
  /(?<!\p{L})(?:third day|day (?:three|3)|3rd day|dritte[rn]? tag|tag (?:drei|3)|(?:troisième|3e|3ème) jour|jour 3|j3|tercer día|día (?:tres|3)|terzo giorno|giorno 3|ngày (?:thứ )?(?:ba|3))(?!\p{L})|[3三]日目|사흘째|셋째 ?날|3일 ?차|第[三3]天/iu,
  /(?<!\p{L})(?:fourth day|day (?:four|4)|4th day|vierte[rn]? tag|tag (?:vier|4)|(?:quatrième|4e|4ème) jour|jour 4|j4|cuarto día|día (?:cuatro|4)|quarto giorno|giorno 4|ngày (?:thứ )?(?:tư|4))(?!\p{L})|[4四]日目|나흘째|넷째 ?날|4일 ?차|第[四4]天/iu,
];

/** What was not taken stands behind these words, or before them: "everything but the ibuprofen". */
export const ALL_BUT =
  /(?:(?<!\p{L}|(?:nothing|anything|nichts|rien|nada|niente) )(?:(?<=(?<!\p{L})(?:all|everything)(?: \p{L}+){0,3} )but|but not|except(?: for)?|apart from|außer|bis auf|nur nicht|sauf|excepto|menos|salvo|tranne|trừ)(?!\p{L})|除了)(.+)|^(.+?)(?:以外|\s*(?:빼고|말고|제외하고))/iu;

/**
 * Every second of these days, or a part of them, is left out: "except every other Sunday", "but Sunday evening"; or a
 * number may be an hour or another amount: "5 mg at 8 and 10 before bed", but not "8 in the morning and 8 in the evening".
 */
export const NO_PLAN =
  /(?<![\d:.])(\d+)(?::\d\d)?(?!\d)\D*?(?:[,、;/&+]|(?<!\p{L})(?:and|und|et|y|e|và|plus|then|dann|puis))\s*(?!\1(?!\d))\d+\s*[\ue100-\ue103]|(?<!\p{L})(?:except|but|außer|sauf|excepto|salvo|menos|tranne|trừ)(?:\s+\p{L}+)*\s+(?:(?:other|second|zweiten|alternos?|sur deux)(?!\p{L})|[\ue100-\ue103])/iu;

/** "The doctor told me to halve my pills" */
export const OTHER_DOSE = new RegExp(
  `^(?!.*(?:${REMINDER.source}))(?=.*(?:${[
    "(?<!\\p{L})(?:(?:doctor|gp|psychiatrist|pharmacist) (?:said|says|told|wants|thinks)|(?:was|been|got) told to|(?:arzt|ärztin) (?:sagt|meint|will|hat gesagt|hat gemeint)|m[ée]decin (?:m['’]a dit|a dit|dit|veut)|(?:m[ée]dic[oa]|doctora?|dottor(?:e|essa)) (?:me |mi )?(?:ha )?(?:dijo|dicho|dice|detto)|bác sĩ (?:bảo|nói|dặn))(?!\\p{L})",
    '言われ|(?:医者|医師|先生)が|(?:의사|선생님)(?:이|가|께서)|[医醫]生(?:[说說让讓叫话話]|要我|建[议議])',
  ].join('|')}))(?=.*(?:${ANY_MEDICINE.source}|(?<!\\p{L})(?:dos(?:e|age|is)|liều)(?!\\p{L})))(?=.*(?:${[
    '(?<!\\p{L})(?:halve|half|reduce|lower|increase|double|halbier\\p{L}*|halbe?n?|hälfte|reduzier\\p{L}*|erhöh\\p{L}*|verdoppel\\p{L}*|moitié|diviser|réduire|augmenter|doubler|mitad|medi[oa]|reducir|aumentar|doblar|metà|mezza|dimezzare|ridurre|raddoppiare|giảm|tăng|nửa)(?!\\p{L})',
    '半分|半錠|減ら|増や|倍に|반으로|절반|반 ?알|줄이|줄여|늘리|늘려|[减減]半|[减減][少量]|加[倍量]|一半|半[片粒颗顆]',
  ].join('|')}))`,
  'iu',
);

/** "The morning one, but not the one at noon" */
export const NEXT_DOSE =
  /[,，、;。]|(?<!\p{L})(?:but|and|aber|und|mais|et|pero|y|ma|e|nhưng|còn|và)(?!\p{L})|但是?|[和跟與与]|けど|(?<=飲んで)(?![いるなま])|는데|(?<=먹고) (?!싶)/iu;

/** Whether to take something again, or more of it: "retake it?", "should I take two now?" */
export const RETAKE = new RegExp(
  `(?<!\\p{L})(?:${[
    '(?:should|shall|can|may|could|must|do) i (?:just |still |now |then |have to |need to )*(?:re-?take|double|(?:take|have) (?:it|them|one|two|2|both|another|more|extra|double|the (?:missed|next))(?!\\p{L}))|re-?take (?:it|them|one)|take (?:it|them|one) again\\s*[?]|double up',
    '(?:soll|darf|kann|muss) ich (?:\\p{L}+ ){0,2}(?:sie|es|eine|zwei|2|beide|die doppelte|mehr|noch ?mal)(?: \\p{L}+){0,3} nehmen|(?:noch ?mal|nach)nehmen',
    "(?:dois-je|je dois|puis-je|je peux|faut-il|il faut) (?:que j['’])?(?:(?:en|l[ae]s?) )?(?:reprendre|prendre (?:deux|2|le double|les deux)|en prendre)|j['’]en (?:re)?prends (?:deux|2|une autre)|(?:je )?l[ea]s? reprends",
    '(?:debo|puedo|tengo que|debería) (?:volver a tomar|tomar(?:l[oa]s?|me)?(?: (?:dos|2|el doble|otra|otra vez|más))?(?=\\s*(?:ahora|hoy|$|[?])))|(?:me )?l[oa]s? vuelvo a tomar|(?:me )?tomo (?:dos|2|otra)(?= (?:ahora|hoy)|\\s*[?])',
    '(?:devo|posso|dovrei) (?:riprender|prender(?:ne|l[oa]) )\\p{L}*|(?:devo|posso|dovrei) prendere (?:due|2|il doppio)|l[oa]? riprendo|ne prendo (?:due|2)',
    '(?:có nên|có cần|có phải|có được|được) uống (?:lại|bù|hai|2|thêm|gấp đôi)|uống (?:lại|bù|thêm|gấp đôi) (?:không|được không)',
  ].join(
    '|',
  )})|飲み直|(?:もう[一1][度回錠]|[2二]錠|[2二]回分|また)飲(?:む(?:べき|の)|んだほう|んで(?:も)?(?:いい|大丈夫)|めば)|(?:다시|또|두 ?(?:알|개|배)|2알|더) ?먹어(?:야|도)|(?:[要该該能可以]+|是不是)(?:再|[补補]|重新|多)[吃服]|[吃服][两兩2](?:[片颗顆粒]|次)?(?:行|可以|好)?[吗嗎]`,
  'iu',
);
