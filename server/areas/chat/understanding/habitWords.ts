const MONTHS =
  'jan(?:uar[y]?|vier)|jänner|enero|gennaio|februar[y]?|février|febrero|febbraio|march|märz|mars|marzo|a[pv]ril\\p{L}*|abril|ma[iy]|mayo|maggio|jun[ei]|juin|junio|giugno|jul[iy]|juillet|julio|luglio|august|août|agosto|sept\\p{L}+|settembre|o[ck]t\\p{L}+|ottobre|nov\\p{L}+|d[eéi][cz]\\p{L}+|tháng \\d+';
const SOON =
  "now|today|tomorrow|next (?:week|month|year)|(?:the )?new year|jetzt|heute|morgen|nächste[rmn]? (?:woche|monat|jahr)|(?:dem )?neue[nm] jahr|maintenant|aujourd'hui|demain|la (?:semaine|rentrée) prochaine|ahora|hoy|mañana|la semana que viene|adesso|oggi|domani|(?:la )?(?:prossima settimana|settimana prossima)|giờ|hôm nay|mai|(?:tuần|tháng|năm) (?:sau|tới)";

/** Every habit begins when somebody speaks of it, or soon after. */
export const START = new RegExp(
  `(?<!\\p{L})(?:from|starting(?: in)?|ab|von|à partir d[e']|dès|a partir de|desde|da|từ) ?(?:${SOON}|${MONTHS})(?: on| an)?(?!\\p{L})|(?<!\\p{L})(?:after|nach|après|después de|dopo|sau|qua) (?:the |den |les |las |le )?(?:new year'?s?|christmas|holidays|neujahr|silvester|weihnachten|feiertagen|fêtes|fiestas|reyes|feste|capodanno|tết|năm mới)(?!\\p{L})|[从從由](?:今[天日]|[明聽]日|明[天年]|[现現]在|下(?:[周週]|[个個]?月)|[\\d一二三四五六七八九十]+月)(?:[开開]始|起)?|(?:明年|下(?:[周週]|[个個]月)|[\\d一二三四五六七八九十]+月)(?:[开開]始|起)|(?:[今明]日|来[週月年]|年明け|\\d+月)から|年(?:が|も)明けたら|(?:오늘|내일|새해|내년|다음 ?[주달]|\\d+월)부터`,
  'iu',
);

/** Until when a thing is to be done, or before what. */
export const DEADLINE =
  /(?<!\p{L})(?:before|by|be?vor(?! *$)|avant|antes|prima|trước)(?!\p{L})|[之以]?前|(?<=[点點]半?)[之以]?[后後]|まで|까지|전에/iu;

/** What a habit hangs on, which is part of it: "read before bed", 「下班後拉筋」. */
export const OCCASION =
  /(?<!\p{L})(?:(?:right |just )?(?:before|after)|vorm?|nach|avant|après|antes del?|después del?|prima d(?:i|el|ella|ell['’])|dopo|trước|sau)(?: (?:the|every|each|my|de[rmn]|jede[rmn]|meine[rmn]|dem|zu|le|la|les|chaque|mon|ma|de|me|el|cada|mi|il|ogni|khi|giờ|đi))* (?:[\p{L}'’-]+)(?: \p{L}+(?=\s*(?:$|[,.;!?])))?|睡前|[起上下][床班学學课課]之?[前后後]|(?:吃完)?[早午晚][饭飯餐]之?[前后後]|吃完[早午晚]?[饭飯餐]|寝る前に?|(?:仕事|朝食|昼食|夕食|お風呂|散歩)の?[前後]に?|お?(?:朝|昼|夕|晩)(?:ご飯|ごはん)?の(?:前|後|あと)に?|(?:日勤|夜勤|休み)の日[はに]?|(?:아침|점심|저녁|밥)(?:을)? ?먹(?:고 ?나서|고|은 ?[뒤후]에?|기 ?전에?)|(?:자기|잠자기|출근|퇴근|식사|운동) ?(?:하기 ?)?[전후]에?/iu;

/** How much of it each day, and the verb that ends it: "영어 단어 (하루에 20개 외우기)". */
export const COUNTED = /(?:하루에? )?\d+\p{L}* \S*기(?!\p{L})/u;

/** These may stand between a thing and its time. */
export const BESIDE = String.raw`(?:[\s,，、は之以前后後]|(?<!\p{L})(?:for|on|in|at|by|before|am|um|vor|bis|pendant|avant|à|les?|durante|antes|de|a|los|entro|prima|per|trước|lúc|trong)(?!\p{L}))*`;

/** "A new dish a week" */
export const PER_WEEK =
  /(?<!\p{L})(?:(?:a|per|each) week|(?:pro|die|in der) woche|par semaine|(?:a la|por) semana|(?:a|alla) settimana|(?:một|mỗi) tuần)(?!\p{L})|[每一][周週]|每?[个個]?星期|週に|일주일에|한 주에/iu;
