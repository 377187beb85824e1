/** What leads to it: "by (next year)". */
const UNTIL = String.raw`(?:(?<!\p{L})(?:by|before|until|till?|for|in|over|bis(?: zum| zur| ende)?|für(?: das| den)?|im|pour|d['’]ici(?: à)?|avant|en|para|antes del?|hasta|per|entro|nel(?:la)?|prima (?:di|del(?:la)?)|trước|vào|trong|đến)\s+)?(?:(?<!\p{L})(?:the|le|la|el|lo|il|das|den|l['’]|d['’]ici l['’]|nell['’]|dell['’]|entro l['’])\s*)?`;

const word = (words: string) => String.raw`(?<!\p{L})(?:${words})(?!\p{L})`;
const anyOf = (latin: string, other: string) => new RegExp(`${UNTIL}${word(latin)}|(?:${other})`, 'iu');

const END = `(?:(?:the )?end of |ende |(?:la )?fin de |final(?:es)? de(?:l)? |(?:la )?fine del(?:l['’])?)?`;

export const NEXT_YEAR = anyOf(
  `${END}(?:next year|(?:nächste[sn]?|kommende[sn]?) jahr(?:es)?|(?:an(?:née)? prochaine?)|próximo año|año que viene|año próximo|anno prossimo|prossimo anno|năm (?:sau|tới))`,
  '[明来來]年(?:[底末]|中に?|まで(?:に)?|は)?|내년(?:까지|에는|에|엔|은)?',
);

export const THIS_YEAR = anyOf(
  `${END}(?:(?:this |the )year|(?:diese[sn]? )?jahr(?:es)|jahresende|dieses jahr|(?:cette |l['’])année|este año|año|quest['’]anno|anno)|fin d['’]année|fine anno|(?:cuối )?năm nay|cuối năm`,
  '今年(?:[底末内內]|中に?|は)?|年[底末](?:まで(?:に)?|之?前)?|올해(?: ?안에|까지|는|엔)?|연말까지',
);

/** "Goal for 2027", but not "2000 euros" nor "2030 km". */
export const YEAR = new RegExp(
  String.raw`${UNTIL}(?<![\d-])(?<year>20[2-9]\d)(?![\d-]|\s*(?:[$€£¥₩%元円원块塊đ]|(?:km|k?m|eur|dollar|usd|pound|quid|won|yen|kcal|step|schritt|pas(?!\p{L})|word|wörter|wort)))(?:年|년)?(?:[底末内內]|中に?|まで(?:に)?|까지|에)?`,
  'iu',
);
