import { anyOf, asWord } from './words';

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
export const DEADLINE = asWord('deadline');

/** What a habit hangs on, which is part of it: "read before bed", 「下班後拉筋」. */
export const OCCASION = anyOf('occasion');
