/** For "twice a day", until the user says when. */
export const USUAL_TIMES: Record<number, string[]> = {
  1: ['08:00'],
  2: ['08:00', '20:00'],
  3: ['08:00', '14:00', '20:00'],
  4: ['08:00', '12:00', '16:00', '20:00'],
};

/** Stand for the words of each of `MED_SLOTS`. */
export const SLOT_SIGNS = '\ue100\ue101\ue102\ue103';

/** The words for each of `MED_SLOTS`. */
export const SLOTS = [
  /(?<!\p{L})(?:(?:in the |every )?mornings?|(?:at |with )?breakfast|morgens|(?:am |jeden )morgen|zum frühstück|früh|(?:le |du |chaque |au )?matin|(?:por la |de la |cada )mañana|desayuno|(?:la |ogni |di |del )?mattin[ao]|colazione|(?:buổi |mỗi )?sáng)(?!\p{L})|(?<!\p{L})morgen(?=dosis|tablette|pille)|毎朝|朝早|朝|早上|早晨|早餐|早(?!く)|아침/giu,
  /(?<!\p{L})(?:(?:at )?noon|midday|(?:at |with )?lunch(?:time)?|mittags?|(?:à )?midi|mediodía|almuerzo|mezzogiorno|pranzo|(?:buổi )?trưa)(?!\p{L})|(?<!\p{L})mittag(?=dosis|tablette|pille)|昼|中午|午餐|午(?![前後后])|점심|정오/giu,
  /(?<!\p{L})(?:(?:in the |every )?evenings?|(?:at |with )?dinner|abends|(?:am |jeden )abend|(?:le |du |chaque )?soir|(?:por la |de la |cada )(?:tarde|noche)|cena|(?:la |ogni |di |della )?sera|(?:buổi |mỗi )?tối)(?!\p{L})|(?<!\p{L})abend(?=dosis|tablette|pille)|毎晩|夕方|晩|夜晚|夜|晚上|晚餐|傍晚|晚|저녁/giu,
  /(?<!\p{L})(?:(?:at |before )?bed(?:time)?|(?:at |every |each )?night|before sleep(?:ing)?|vor dem (?:schlafen(?:gehen)?|schlafengehen)|nachts|au coucher|antes de (?:dormir|acostarme)|prima di (?:dormire|andare a letto)|trước khi ngủ)(?!\p{L})|寝る前|就寝前|睡前|자기 전|취침 전/giu,
];

/** Somebody may have had half a litre of something else, and says so. */
export const WATER = /water(?!ed|ing)|wasser|eau|agua|acqua|nước|水|물|litre|liter|litro|lít|リットル|ml/iu;

export const GLASS =
  /(?<!\p{L})(?:glass|glas|gläser|verres?|vasos?|bicchier[ei]|cốc|ly)(?!\p{L})|コップ|杯|컵|잔(?=\s|$)/iu;

export const WATER_UNITS: [RegExp, number][] = [
  [/(?<!\p{L})(?:ml|cc|millil\p{L}+)(?!\p{Script=Latin})|毫升|ミリ/iu, 1],
  [/bottle|flasche|bouteille|botella|bottiglia|(?<!\p{L})chai(?!\p{L})|本|瓶|樽|병/iu, 500],
  [/(?<!\p{L})(?:l|lit(?:er|re|ro|ri|ros|res|ers|ry)?|lít)(?!\p{Script=Latin})|リットル|升|리터/iu, 1000],
];

/** Whose order it is, or what it is called by those who don't say its name. */
export const PRESCRIBED =
  /prescri(?:bed|t)|m[ée]dic(?:a[tm]|in)|antibio|(?<!\p{L})meds(?!\p{L})|verschr|rezept|medikament|ordonnance|recet|ricetta|farmac|thuốc|kháng sinh|[处處処]方|抗[生菌]|[药藥薬]|처방|항생|(?<!예)약(?!속)|(?<=\p{L}{3})(?<!maschinen)tablette|(?:médecin|docteur) m['’]a|(?:doctor|gp) (?:gave|put) me|dottore mi ha|arzt hat mir|医生给|醫生給/iu;

export const ANY_MEDICINE =
  /(?<!\p{L})(?:med(?:s|is|ication|icine|icines)?|pills?|tablets?|medikamente?|tabletten?|pillen?|médicaments?|médocs?|cachets?|traitement|pastillas?|pastis?|medicación|medicinas?|medicamentos?|pastigli[ae]|medicin[ae]|pillol[ae]|compress[ae]|comprimés?|thuốc)(?!\p{L})|薬|药|藥|(?<!예)약(?!속)/iu;

/** Somebody may ask how much they drank, and mean water. */
export const DRINK =
  /(?<!\p{L})(?:waters?|dr[aiu]nk|wasser|getrunken|trinken|eau|bu|boire|agua|beb(?:er|ido)|acqua|bevuto|bere|nước|uống)(?!\p{L})|水|喝|飲ん|물|마[시셨신]/iu;

export const UNKNOWN =
  /don['’]?t know|not sure|no idea|weiß (?:ich |es )?nicht|keine ahnung|sais pas|aucune idée|no (?:lo )?sé|non (?:lo )?so|không (?:biết|rõ)|わから|知らな|不知道|不确定|不確定|唔知|몰라|모르/i;

export const VAGUE =
  /(?<!\p{L})(?:cancel|that|this|das|dies|ça|cela|eso|esto|quello|questo|cái (?:đó|này))(?!\p{L})|それ|これ|那[个個]|[这這][个個]|그거|이거/iu;

const NOT_BEFORE =
  "(?<!(?<!\\p{L})(?:not|never|\\p{L}+n['’]t|dont|nicht|nie|pas|no(?= (?:me|se|l[aeo]s?|h[ae]|olvid))|nunca|non|không|chưa|đừng)(?: \\p{L}+){0,3} )";
const unnegated = (words: string[]) => `${NOT_BEFORE}(?<!\\p{L})(?:${words.join('|')})(?!\\p{L})`;

/** What was taken after all: "forgot it, just took it". */
const TAKEN = [
  unnegated([
    'took|taken|had (?:it|them|one)|swallowed|(?:ein)?genommen|geschluckt|pris|(?<=ai )prises?|viens de',
    'tomé|tomad[oa]s?|acabo de|pres[oaie]|(?:đã|vừa|mới) uống|uống rồi',
  ]),
  '飲んだ|飲みました|飲んで(?!い?な)|(?<![안못까빼] ?)먹[었음]|복용했|[吃服食][了过過咗完]|[补補][吃服]',
].join('|');

/** What was forgotten and not done later; to tick it off, to buy more, or a recipe, is something else. */
export const MISSED = new RegExp(
  `^(?!.*(?:rezept|recet|ricett|ordonnance|prescription|(?<!\\p{L})(?:(?:ab|auf|ein)zu\\p{L}+|zu (?!nehmen|schlucken)\\p{L}+en)(?!\\p{L}))).*(?:${[
    unnegated([
      '(?:forgot(?:ten)?|missed|skipped)(?! to (?!take|have|swallow|bring|pack))',
      'vergessen|verschwitzt|verpasst|ausgelassen',
      "(?:oubli|saut|rat|zapp)ée?s?(?! (?:de |d['’])(?!(?:l[ae]s? )?(?:prendre|avaler)))",
      '(?:olvid(?:[eéoó]|aron|ad[oa]s?)|salt(?:[eé]|ad[oa]s?))(?!(?: de)? (?!tom)\\p{L}+[aei]r(?:l[oa]s?)?(?!\\p{L}))',
      '(?:dimentic|scord|salt)at[oaie](?! di (?!nuovo|prend|assum))',
      'quên(?: uống)?(?! (?:đánh dấu|ghi|báo|nói|mua|lấy))',
    ]),
    '(?<!(?:チェック|記録|[付つ]け|[買言][いう]|もら[いう]|取りに).{0,4})忘れ(?:た|まし|ちゃ|て(?:い?た|い?まし|しま))|飲み(?:損ね|そびれ)',
    '(?<!(?:안|(?:체크|기록|표시|말)(?:하는 ?[거것걸])?|[사받적]는 ?[거것걸]) ?)(?:까먹[었음]|깜[빡박]|잊(?:었|어버)|빼먹[었음]|걸렀|건너뛰었)',
    '(?<![没沒别別不勿]|不要|[让讓]我)(?:忘[记記了掉]*|漏(?=[吃服食])|唔[记記]得)(?![れ记記了掉去跟告说說勾打标標登买買拿取领領配])[吃服食]?[了咗]*',
  ].join('|')})(?!.*(?:${TAKEN}))`,
  'isu',
);
