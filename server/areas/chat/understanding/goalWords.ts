const yearOf = (latin: string, other: string) =>
  new RegExp(`(?<!\\p{L})(?:${latin})(?!\\p{L})|${other}`, 'iu');

const END = `(?:(?:the )?end of |ende |(?:la )?fin de |final(?:es)? de(?:l)? |(?:la )?fine del(?:l['’])?|cuối )?`;

/** "But not this year" leaves open when. */
const NOT_IN =
  '(?<!(?<!\\p{L})(?:not|nicht(?: in)?|pas|no|non|không phải|chưa phải)(?: (?:by|until|before|bis|avant|en|in|per|trong|de))? (?:(?:the )?end of )?)';

export const NEXT_YEAR = yearOf(
  `${END}(?:next year|(?<!(?:before|by|until) )(?:the )?new year|(?<!vor dem )neue[sn]? jahr|(?<!avant la )nouvelle année|(?<!antes del )año nuevo|(?<!prima del)l['’]anno nuovo|(?<!prima del )nuovo anno|sang năm|năm mới|(?:nächste[sn]?|kommende[sn]?) jahr(?:es)?|(?:l['’])?an(?:née)? prochaine?|próximo año|año que viene|año próximo|(?:l['’])?anno prossimo|prossimo anno|năm (?:sau|tới))`,
  '[到在]?[明来來]年(?:[底末]|中に?|は)?|(?<!前.{0,3})新年(?!快)|내년(?:엔|은)?|새해(?:엔|에는)?',
);

export const THIS_YEAR = yearOf(
  `${NOT_IN}(?:${END}(?:(?:this |the )year|(?:diese[sn]? )?jahr(?:es)|jahresende|dieses jahr|(?:cette |l['’])année|este año|(?<!este )año|quest['’]anno|(?<!quest['’])anno)|fin d['’]année|fine anno|(?:cuối )?năm nay|cuối năm)`,
  '(?<!(?:不是|别在|別在|不在|唔係))今年(?!(?:じゃな|ではな|は(?:無理|やら)|(?:은|는)? ?말고|不|唔))(?:[底末内內]|中に?|は)?|年[底末]|올해(?! ?(?:는|은|엔)? ?(?:말고|아니|안 ))(?: ?안에|는|엔)?|연말',
);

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

/** What somebody has done, by the form of the verb alone; "read" is no such form. */
const DONE = `(?:${[
  'saved|earned|lost|gained|called|rang|phoned|texted|e?mailed|messaged|paid|bought|washed|cleaned|mowed|watered|wrote|written|ran|walked|swam|did|done|finished|completed|sent|sold|got|fixed|ironed|vacuumed|hoovered|ordered|picked up|collected|returned|took|ate|drank|had|used|studied|learn(?:ed|t)|practi[sc]ed|visited|met|asked|managed',
  '(?:an|ab|ein|weg|zurück|auf)?ge(?:spart|lesen|rufen|kauft|holt|zahlt|waschen|mäht|putzt|räumt|saugt|gossen|schrieben|laufen|joggt|schwommen|gangen|schafft|schickt|packt|backen|bügelt|bracht|nommen|gessen|trunken|lernt|übt|troffen|fragt)|(?<!draus )gemacht|zurückgelegt|bezahlt|überwiesen|verloren|verkauft|verschickt|erledigt|besorgt|besucht|verdient',
  '(?:économis|épargn|gagn|appel|téléphon|pay|achet|lav|nettoy|tond|arros|nag|envoy|rang|termin|repass|command|mang|visit|étudi)ée?s?|(?:perd|l|tond|vend|b|cour)ue?s?|écrite?s?|faite?s?|prise?s?',
  '(?:ahorr|gan|pag|compr|llam|lav|limpi|cort|reg|camin|nad|envi|termin|planch|visit|estudi|tom)(?:ad[oa]s?|é)|(?:perd|vend)id[oa]s?|(?:perd|le|corr|vend|com|beb)í|leíd[oa]s?|pagué|regué|escrit[oa]s?|escribí|hech[oa]s?|hice',
  '(?:risparmi|guadagn|pag|compr|chiam|lav|tagli|annaffi|cammin|nuot|mand|invi|stir|visit|studi|mangi)at[oaie]|(?:vend|bev)ut[oaie]|pers[oaie]|pulit[oaie]|lett[oi]|scritt[oaie]|fatt[oaie]|pres[oi]',
  '(?:đã|vừa|mới) (?:tiết kiệm|để dành|giảm|đọc|gọi|trả|đóng|mua|rửa|giặt|dọn|cắt|tưới|viết|chạy|gửi|bán|làm|ăn|uống)(?: được)?|(?:tiết kiệm|để dành|giảm|đọc|gọi|trả|mua|viết|chạy|làm) được',
].join('|')})(?!\\p{L})`;

const BEFORE_DONE =
  "(?:(?:i|we|i['’]?ve|we['’]?ve|have|already|just|only|so far|ich|wir|habe?n?|schon|erst|bisher|bis jetzt|j['’](?:en )?ai|on (?:en )?a|déjà|he|hemos|ya|(?:ne )?ho|(?:ne )?abbiamo|già|mình|tôi)[\\s,]+)*";

/** "Got moved to 4" tells a new time. */
const NO_MOVE =
  '(?!.*(?<!\\p{L})(?:moved|changed|pushed|instead|now|verschoben|verlegt|déplacé|décalé|cambiad[oa]|movid[oa]|spostat[oa]|đổi|dời)(?!\\p{L}))';

const NOT = '(?:not|nicht|pas|no|non|không phải|chưa)(?!\\p{L})';

/** "Saved 200", "3 Bücher gelesen", "cheese bought, not bread", 「3冊読んだ」 */
const TOLD = [
  `^${NO_MOVE}${BEFORE_DONE}(?<!\\p{L})${DONE}(?! (?:and|it|them|him|her|und|et|y|e|và)(?!\\p{L}))[^,]*$`,
  `^[^,]*(?<!\\p{L})${DONE}[\\s.!]*$`,
  `(?<!\\p{L})${DONE}[^,]*[,\\s]+(?:but |aber |mais |pero |ma |nhưng )?${NOT}`,
  `^${NOT}[^,]*,.*(?<!\\p{L})${DONE}`,
  '^read (?:\\d+|one|two|three|four|five|six|ten)$',
  '(?:読ん|貯め|貯まっ|痩せ|やせ|減っ|払っ|買っ|電話し|掛け|かけ|洗っ|書い|走っ|歩い|送っ|出し|終わっ|飲ん|食べ|でき|やっ)(?:た|ました|だ)(?!ら|けど|から)',
  '(?:읽었|모았|뺐|빠졌|냈|샀|전화했|통화했|걸었|씻었|닦았|썼|보냈|뛰었|달렸|끝냈|먹었|마셨|했)(?!는데|더니)',
  '^(?!.*[改换換变變])(?=.*(?:存|[读讀看]|攒|儲|储|[减減]|瘦|打|交|付|[缴繳]|[还還]|走|跑|[写寫]|洗|寄|[买買]|[卖賣]|做|吃|喝)(?:了|咗|[过過]|完|到))|^只有[\\d一两兩二三四五六七八九十]+(?![\\d点點:：号號])',
].join('|');

/** What tells how far something planned has come, by the area that it is of, and corrects no part of it: "now 300". */
export const SO_FAR: Record<string, RegExp> = {
  tasks: new RegExp(TOLD, 'iu'),
  habits: new RegExp(TOLD, 'iu'),
  goals: new RegExp(
    `${TOLD}|^(?:now|jetzt|maintenant|ahora|adesso|ora|bây giờ|so far|bisher|already|schon|déjà|ya|già)(?!\\p{L})|^(?:今|现在|現在|이제|지금)`,
    'iu',
  ),
};

/** What was done may be only a part of it then: "100 überwiesen", 「交了一半」, but not "done 5 minutes ago". */
export const PARTLY = new RegExp(
  `^(?=.*(?:${TOLD})).*(?:(?<![\\d:.])\\d+(?![\\d:.]*\\d| ?(?:min|h(?!\\p{L})|hour|sec|stunde|uhr|heure|hora|or[ae]|am|pm|phút|giờ|分|時|时|小|点|點|분|시))|(?<!\\p{L})(?:half|hälfte|halb|moitié|mitad|metà|(?:một )?nửa|partly|teilweise)(?!\\p{L})|一半|半分|절반|반만)`,
  'iu',
);
