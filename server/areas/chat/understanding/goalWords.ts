const yearOf = (latin: string, other: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${other}`, 'iu');

const END = `(?:(?:the )?end of |ende |(?:la )?fin de |final(?:es)? de(?:l)? |(?:la )?fine del(?:l['’])?|cuối )?`;

/** "But not this year" leaves open when. */
const NOT_IN =
  '(?<!(?<!\\p{L})(?:not|nicht(?: in)?|pas|no|non|không phải|chưa phải)(?: (?:by|until|before|bis|avant|en|in|per|trong|de))? (?:(?:the )?end of )?)';

/** Stays in its name then. */
export const NOT_YET =
  /(?<=(?:not|nicht|pas|no|non) )(?:this year|dieses jahr|cette année|este año|quest['’]anno)(?!\p{L})/iu;

export const NEXT_YEAR = yearOf(
  `${END}(?:next year|(?<!(?:before|by|until) )(?:the )?new year|(?<!vor dem )neue[sn]? jahr|(?<!avant la )nouvelle année|(?<!antes del )año nuevo|(?<!prima del)l['’]anno nuovo|(?<!prima del )nuovo anno|sang năm|năm mới|(?:nächste[sn]?|kommende[sn]?) jahr(?:es)?|(?:l['’])?an(?:née)? prochaine?|próximo año|año que viene|año próximo|(?:l['’])?anno prossimo|prossimo anno|năm (?:sau|tới))`,
  '[到在]?[明来來]年(?:[底末]|中に?|は)?|(?<!前.{0,3})新年(?!快)|내년(?:엔|은)?|새해(?:엔|에는)?',
);

export const THIS_YEAR = yearOf(
  `${NOT_IN}(?:${END}(?:(?:this |the )year|(?:diese[sn]? )?jahr(?:es)|jahresende|dieses jahr|(?:cette |l['’])année|este año|(?<!este )año|quest['’]anno|(?<!quest['’])anno)|fin d['’]année|fine anno|(?:cuối )?năm nay|cuối năm)`,
  '(?<!(?:不是|别在|別在|不在|唔係))今年(?!(?:じゃな|ではな|は(?:無理|やら)|(?:은|는)? ?말고|不|唔))(?:[底末内內]|中に?|は)?|年[底末]|올해(?! ?(?:는|은|엔)? ?(?:말고|아니|안 ))(?: ?안에|는|엔)?|연말',
);

/** "Goal for 2027", but not "2000 euros" nor "2030 km". */
export const YEAR =
  /(?<![\d-])(20[2-9]\d)(?![\d-]|\s*(?:[$€£¥₩%元円원块塊đ]|(?:km|k?m|eur|dollar|usd|pound|quid|won|yen|kcal|step|schritt|pas(?!\p{L})|word|wörter|wort)))(?:年|년)?(?:[底末内內]|中に?)?/iu;

/** The seasons, with the day before which they haven't begun, and the one by which they are over. */
export const SEASONS: [words: RegExp, first: string, last: string][] = [
  [
    yearOf(
      '(?:the )?spring|frühling|frühjahr|printemps|primavera|mùa xuân',
      '春(?:天|までに|に)|봄(?:까지|에는?|엔)?(?!\\p{L})',
    ),
    '03-20',
    '05-31',
  ],
  [
    yearOf(
      "(?:the )?summer(?: holidays)?|sommer(?:ferien)?|(?<=l['’]|d['’]|cet )été|verano|(?<=l['’]|in |questa )estate|(?:mùa )?hè",
      '夏(?:天|休み|までに|に)?|暑假|여름(?:방학)?(?: ?전에?|까지|에는?|엔)?',
    ),
    '06-20',
    '08-31',
  ],
  [
    yearOf(
      '(?:the )?autumn|(?<=(?:next|this|by|the) )fall|herbst|automne|otoño|autunno|mùa thu',
      '秋(?:天|までに|に)?|가을(?: ?전에?|까지|에는?|엔)?',
    ),
    '09-22',
    '11-30',
  ],
  [
    yearOf(
      '(?:the )?winter|hiver|invierno|inverno|mùa đông',
      '冬(?:天|までに|に)?|겨울(?: ?전에?|까지|에는?|엔)?',
    ),
    '12-20',
    '12-31',
  ],
];

/** "Now 300" tells how far it has come. */
export const SO_FAR =
  /^(?:now|jetzt|maintenant|ahora|adesso|ora|bây giờ|so far|bisher|already|schon|déjà|ya|già)(?!\p{L})|^(?:今|现在|現在|이제|지금)/iu;
