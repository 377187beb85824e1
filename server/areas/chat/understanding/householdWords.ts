export type StockCommand = 'fridge' | 'expiring' | 'cabinet' | 'put' | 'eat' | 'empty';

/** 「スーパーで卵を買った」: where it was bought. */
export const SHOP = /^[^\s、,と]{1,8}で(?=\S)|^\S+에서\s+/u;

/** "Milk, but no bread": the bread didn't come. */
export const BUT_NONE =
  /[\s,]+(?:(?:but|aber|mais|pero|ma|nhưng) (?:no|not|kein\p{L}*|pas|sin|non|niente|không)|sondern kein\p{L}*)(?!\p{L}).*$/iu;

export const DENIED =
  /^(?:no|none|not|kein\p{L}*|nicht|pas|aucune?|ningun\p{L}*|nada|nessun\p{L}*|niente|không)(?!\p{L})|(?<!\p{L})(?:not|nicht)$|(?:^|\s)(?:안|못)$/iu;

const FRIDGE =
  'fridge|refrigerator|freezer|kühlschrank|gefrierfach|gefrierschrank|frigo(?:rífico|rifero)?|réfrigérateur|congélateur|nevera|refrigerador|congelador|tủ lạnh|tủ đông|冷蔵庫|冷凍庫|냉장고|냉동실|冰箱|雪櫃|冰櫃|冰柜';

export const FRIDGE_NAMED = new RegExp(FRIDGE, 'i');

const CABINET =
  'cabinet|cupboard|household supplies|(?:vorrats)?schrank|vorräte|vorrat|armoire|placard|armario|despensa|armadio|dispensa|tủ đồ|キャビネット|戸棚|캐비닛|수납장|橱柜|櫥櫃|柜子|櫃子|储物柜|儲物櫃';

const PLACE = `(?<place>${FRIDGE}|${CABINET})`;

/** Around what is there already: "there's (chicken) in the fridge". */
export const THERE = new RegExp(
  `^(?:there(?:'?s| is| are)|we(?:'ve| have)(?: got)?|es gibt|wir haben|il y a|on a|hay|tenemos|c'è|ci sono|abbiamo|có|(?:in|im|dans|au|en|trong)(?: (?:the|my|our|le|la|mon|el|mi))? (?:${FRIDGE})(?: (?:is|are|ist|sind|liegt|steht|hay|c'è|ci sono|còn|có))?(?!\\p{L})|(?:${FRIDGE})(?:[里裡](?:[还還]?有)?|に|에))(?:\\s+(?:still|some|noch|encore|todavía|ancora))*\\s*` +
    `|\\s+(?:in|im|dans|au|en|nel(?:la)?|trong)(?: (?:the|my|our|le|la|mon|el|mi))? (?:${FRIDGE})$|があ(?:って|るけど|る)$|\\s*있(?:는데|고|어)$`,
  'giu',
);

/** What stands before the verb: "we have just", "ich habe gerade", "j'ai". */
const WHO =
  "(?:(?:i|we|i've|we've|i'm|we're|have|am|are|just|all|ich|wir|habe?|haben|gerade|eben|heute|j'ai|on a|nous avons|juste|tout|me|nos|he|hemos|ho|abbiamo|appena|mình|tôi|em|chúng|tụi) )*";

/** The German verb comes last. */
const HAVE = `(?:ich |wir )?hab(?:en?)? ${WHO}`;

const PAST = '(?:(?:vừa|mới|đã) )+';

const PUT =
  'add|put|place|store|lege?|packe?|tu|stelle?|füge?|ajoute[sr]?|mets|range[sr]?|añade|agrega|pon|mete|guarda|aggiungi|metti|thêm|bỏ|để|cất';

const ATE = `ate|eaten|drank|drunk|mangé|bu|comido|bebido|tomado|comí|comimos|bebí|bebimos|mangiato|bevuto|${PAST}(?:ăn|uống)`;

const BOUGHT = `bought|(?:(?<=\\S )|(?=got (?:\\d|some )))got|picked up|acheté|comprado|compré|compramos|comprato|${PAST}mua`;

const EAST_WHO = '(?:我们|我們|我)?(?:刚刚|剛剛|刚|剛|今天)?';

/** "What's in my fridge?" */
const listOf = (place: string) =>
  new RegExp(
    `^(?:what|show|list|see|check|look|was|zeige?|welche|schau|qu'est-ce|que|quoi|il y a quoi|montre|liste|voir|qué|muestra|muéstrame|lista|ver|cosa|che|mostra|mostrami|elenca|vedi)(?!\\p{L}).*(?<!\\p{L})(?:${place})(?: ist| habe?)?$` +
      // Where the words for it may stand on either side.
      `|^(?:${EAST_ASKING})*(?:${place})(?:${EAST_ASKING})*$`,
  );

const EAST_ASKING =
  '\\s|xem|liệt kê|trong|đồ|của (?:mình|tôi)|có|còn|những|gì|私の|の|中身?|に|は|を|が|何|なに|ある|あります|入って|残って|い?る|見せて|教えて|か|看看|看一下|查看|显示|顯示|打开|打開|我|的|里|裡|裏|面|还|還|有|剩|些|什么|什麼|啥|哪些|乜|东西|東西|嘢|내|에|안에|뭐가?|무엇이|있어|있나요|있지|남았어|보여 ?줘';

export const PHRASES: [command: StockCommand, phrase: RegExp][] = [
  [
    'expiring',
    /^(?:what|qu'est-ce qui|quoi|qué|cosa|che|cái gì|(?:món|đồ|thứ) (?:gì|nào))(?!\p{L}).{0,30}(?:expir|going (?:off|bad)|périme|caduc|venc|scad|hết hạn)|^was (?:läuft|wird) .*(?:ab|schlecht)$|期限が?(?:近い|切れそう|もうすぐ)|(?:유통|소비)기한.*(?:임박|뭐|있|얼마|지난|곧)|(?:什么|什麼|哪些|啥)(?![时時]候.*到期).*(?:过期|過期|到期)/u,
  ],
  ['fridge', listOf(FRIDGE)],
  ['cabinet', listOf(CABINET)],
  [
    'put',
    new RegExp(
      `^(?:${PUT}) (?<what>.+?) (?:(?:to|in(?:to|side)?|ins|zum|au|à|dans|al?|en|nel(?:la)?|alla|vào)(?: (?:the|my|our|den|die|meinen|le|la|mon|notre|el|mi|mio))? |(?:à |dans |nel|al)l')${PLACE}(?: hinzu)?$`,
    ),
  ],
  [
    'put',
    new RegExp(`^${PLACE}(?:に|へ|에)\\s*(?<what>.+?)(?:を|을|를)?\\s*(?:入れ|追加|しま|넣|추가|보관)`),
  ],
  [
    'put',
    new RegExp(`^(?<what>.+?)(?:を|을|를)?\\s*${PLACE}(?:に|へ|에)\\s*(?:入れ|追加|しま|넣|추가|보관)`),
  ],
  ['put', new RegExp(`^把?(?<what>.+?)(?:放[进進到入]|[加存][到进進])(?:我的?)?${PLACE}[里裡裏]?了?$`)],
  ['put', new RegExp(`^[往在给給]?(?:我的?)?${PLACE}[里裡裏]?(?:放|加|添加|新增)[了入]?(?<what>.+)$`)],
  [
    'put',
    new RegExp(
      `^${WHO}(?:${BOUGHT}) (?<what>.+?)(?: (?:bỏ|để|cất|cho)(?: vào| vô| trong)? ${PLACE})?(?: (?:rồi|r))?(?: (?:á|nha|nhé))?$`,
    ),
  ],
  ['put', new RegExp(`^(?:${HAVE}|(?=\\S+ \\S+$))(?<what>.+?) (?:(?:ein)?gekauft|besorgt|geholt)$`)],
  [
    'put',
    /^(?<what>.+?)(?:を?買(?:った|いました|ってき(?:た|ました))よ?|(?:을|를)?\s*(?:샀|사 ?왔)(?:어요?|다|습니다))$/,
  ],
  ['put', new RegExp(`^${EAST_WHO}[买買]好?了(?<what>.+)$`)],
  ['eat', new RegExp(`^${WHO}(?:${ATE})(?: up| all| hết)? (?<what>.+?)(?: rồi)?$`)],
  ['eat', new RegExp(`^${HAVE}(?<what>.+?) (?:auf|aus)?(?:gegessen|getrunken)$`)],
  [
    'eat',
    /^(?<what>.+?)(?:を?(?:全部)?(?:食べ(?:た|ました|ちゃった|終わった|きった)|飲(?:んだ|みました|んじゃった|み終わった|みきった))よ?|(?:을|를)?\s*(?:다\s*)?(?:먹었|마셨)(?:어요?|다|습니다))$/,
  ],
  ['eat', new RegExp(`^${EAST_WHO}把?(?<what>.+?)[吃喝][完掉光]?了$`)],
  ['eat', new RegExp(`^${EAST_WHO}[吃喝][完掉光]?了(?!多少|几|幾)(?<what>.+)$`)],
  [
    'empty',
    /^(?<what>.+?) (?:(?:is|are|ist|sind|est|sont|está|están|è|sono)(?: all| now| jetzt)? (?:empty|gone|used up|leer|alle|aufgebraucht|vides?|finie?s?|épuisée?s?|vací[oa]s?|agotad[oa]s?|vuot[oaie]|finit[oaie])|(?:đã )?hết rồi)$/,
  ],
  [
    'empty',
    new RegExp(
      `^${WHO}(?:(?:run |ran )?out of|used up|(?:il |on |je )?(?:n')?(?:y'? ?)?(?:ai? )?plus (?:de(?! \\d)|d')|se (?:(?:nos |me )?ha|han) (?:acabado|terminado)|no queda|ya no hay|non c'è più|(?:è|sono) finit[oaie]|hết)(?: |(?<=d'))(?<what>.+?)(?: rồi)?$`,
    ),
  ],
  ['empty', new RegExp(`^(?:es gibt )?${WHO}keine?n? (?<what>.+?) mehr$`)],
  [
    'empty',
    /^(?<what>.+?)(?:(?:が|は|も|を)?(?:もう(?:ない|ありません)|空(?:っぽ)?(?:だ|です|になった|になりました)?|なくな(?:った|りました)|切れ(?:た|ました)|使い切(?:った|りました))|(?:이|가|은|는|을|를)?\s*(?:다\s*)?(?:떨어졌|비었|썼)(?:어요?|다|습니다)|(?<!快)都?(?:用[完光]|[没沒]有?|空)了)$/,
  ],
];

/** What was thrown away, or ought to be, was not eaten. */
export const WASTED =
  /(?<!\p{L})(?:thr[eo]w\p{L}* (?:.* )?(?:out|away)|bin(?:ned|ning)?|toss(?:ed)?|chucked|trash(?:ed)?|mou?ld\p{L}*|rott\p{L}+|spoil\p{L}*|slimy|expired|(?:(?:is|was|are|were|smell\p{L}*|gone|went) )(?:off|bad)|down the (?:sink|drain)|weg(?:ge)?(?:w[eo]rf|schm[ei]i?[sß]+|kipp|schütt)\p{L}*|entsorgt?|müll|(?:ver)?schimm\p{L}*|ver(?:dorben|gammelt|fault)|schlecht|abgelaufen|jet(?:é|er)\p{L}*|poubelle|pourri\p{L}*|mois[ie]\p{L}*|périmée?s?|tir(?:é|ad[oa]s?|ar|amos|a)|basura|podrid\p{L}*|moho|caducad\p{L}*|estropead\p{L}*|mal[oa]s?|butt(?:at[oaie]|are|o)|(?:patt|spazz)\p{L}+|muffa|marci\p{L}*|scadut\p{L}*|andat[oaie] a male|vứt|quăng|(?:đổ|bỏ) (?:.* )?đi|hỏng|hư|thiu|mốc|ôi)(?!\p{L})|捨て|腐[っり]|カビ|傷ん|期限切れ|(?<![아어여셔써해] ?)버[렸려리린림]|상했|상한|상해서|곰팡|썩|扔|丢|丟|倒[掉了]|坏了|壞了|[烂爛馊餿]|臭了|[发發]霉|[过過]期/iu;

export const FREEZER = /freezer|gefrier|congél|congelador|tủ đông|冷凍|냉동/i;

/** What is asked of the weather has a word for it, for the sky or for what to wear; "can you dance?" has none. */
export const WEATHER =
  /weather|forecast|rain|snow|storm|wind|sun(?:ny|shine|screen)|cloud|fog|frost|degrees|temperature|outside|(?<!\p{L})(?:cold|warm|hot|dry|wet|freezing|chilly|humid|icy|coat|jacket|parka|boots|sweater|jumper|scarf|hat|gloves|umbrella|shorts)(?!\p{L})|wetter|regne|regen|schnei|schnee|gewitter|sturm|grad(?!e)|kalt|warm|heiß|sonn(?!tag)|schirm|jacke|mantel|pulli|stiefel|handschuh|mütze|schal|draußen|trocken|glatt|météo|quel temps|pleu[tv]|pluie|neige|orage|vent(?!\p{L})|soleil|froid|chaud|(?:fait|faire|fera) (?:beau|combien|doux)|degrés|gèle|dehors|blouson|pull(?!\p{L})|veste|manteau|bottes|parapluie|bonnet|gants|rester sec|tiempo|llov|lluev|lluvia|niev|nevar|tormenta|viento|(?<!\p{L})sol(?!\p{L})|frío|calor|nubl|grados|hacer bueno|fuera|abrigo|chubasquero|jersey|botas|paraguas|chaqueta|guantes|meteo|che tempo|piov|piogg|nevic|neve|temporale|vento|freddo|caldo|gradi|fuori|(?:sarà|fa) bello|giubbotto|maglione|ombrello|cappotto|stivali|giacca|guanti|thời tiết|mưa|nắng|lạnh|nóng|gió|bão|tuyết|trời|độ(?!\p{L})|(?<!\p{L})ô(?!\p{L})|áo|天気|雨|雪|寒|暑|暖|晴|曇|風|台風|傘|コート|上着|手袋|長靴|セーター|外|何度|洗濯物|날씨|비(?:가)? ?[와오올]|눈(?:이)? ?[와오올]|추[워운울]|더[워운울]|따뜻|맑|흐[리림]|바람|태풍|우산|코트|패딩|장화|장갑|겉옷|입[을어]|몇 ?도|밖|天[气氣]|[热熱冷]|[风風]|多少度|[几幾]度|[伞傘]|穿|手套|外面/iu;
