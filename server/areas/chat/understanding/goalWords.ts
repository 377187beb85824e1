const yearOf = (latin: string, other: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${other}`, 'iu');

const END = `(?:(?:the )?end of |ende |(?:la )?fin de |final(?:es)? de(?:l)? |(?:la )?fine del(?:l['’])?|cuối )?`;

export const NEXT_YEAR = yearOf(
  `${END}(?:next year|(?:nächste[sn]?|kommende[sn]?) jahr(?:es)?|(?:l['’])?an(?:née)? prochaine?|próximo año|año que viene|año próximo|(?:l['’])?anno prossimo|prossimo anno|năm (?:sau|tới))`,
  '[明来來]年(?:[底末]|中に?|は)?|내년(?:엔|은)?',
);

export const THIS_YEAR = yearOf(
  `${END}(?:(?:this |the )year|(?:diese[sn]? )?jahr(?:es)|jahresende|dieses jahr|(?:cette |l['’])année|este año|año|quest['’]anno|anno)|fin d['’]année|fine anno|(?:cuối )?năm nay|cuối năm`,
  '今年(?:[底末内內]|中に?|は)?|年[底末]|올해(?: ?안에|는|엔)?|연말',
);

/** "Goal for 2027", but not "2000 euros" nor "2030 km". */
export const YEAR =
  /(?<![\d-])(20[2-9]\d)(?![\d-]|\s*(?:[$€£¥₩%元円원块塊đ]|(?:km|k?m|eur|dollar|usd|pound|quid|won|yen|kcal|step|schritt|pas(?!\p{L})|word|wörter|wort)))(?:年|년)?(?:[底末内內]|中に?)?/iu;
