import { anyOf, asWord, EAST, LATIN, wordsFor } from './words';

/** What people say around a part that they correct: "no, make it …". */
const AROUND = wordsFor('correcting');
const BEFORE_TIME = wordsFor('repeatIt');
const BEHIND = wordsFor('behindCorrection');
const PAUSE = '[\\s,.!、，。…]*';

/** What comes of it otherwise, or why. */
const OR_ELSE = asWord('orElse').source;

/**
 * The wish to be told of what stands before it, or was just spoken of, and why: "and tell me (half an hour before)",
 * "nudge me (3 weeks before) to renew it".
 */
export const TELL_ME = new RegExp(
  `(?:^|[\\s,、，¿]+)(?:(?:${wordsFor('tellMe')})(?!\\p{Script=Latin})[\\s,.?¿-]*)+(?:(?:for|wegen) [^,]+|(?:${OR_ELSE}).*|(?:to|so i can|damit ich|dass ich) (?:[^\\s,]+ )?(?:it|them|ihn|sie|es)(?!\\p{L})[^,]*)?$|(?:^|[\\s,，、]+)(?:${OR_ELSE}).*$`,
  'iu',
);

/** Who corrects themselves within a sentence: "on Monday at 9, actually Tuesday", "at 10 no wait 10:30". */
export const MENDED = new RegExp(
  `\\s*[,;，、.…–—-]+\\s*(?=${asWord('mended').source})|\\s+(?=(?:${wordsFor('mendedAmid')})[\\s,]+(?:${BEFORE_TIME}\\s+)?\\d)`,
  'iu',
);

/** The same before and behind anything else. */
export const CORRECTING = new RegExp(
  `^(?:(?:${AROUND})(?!\\p{Script=Latin})${PAUSE})+|(?:${PAUSE}(?<!\\p{Script=Latin})(?:${BEHIND}))+${PAUSE}$`,
  'giu',
);

/** What was deleted is to stay: "no wait", "oops, wrong one", "sorry, don't delete that". */
export const KEEP = new RegExp(
  `^(?:(?:${wordsFor('oops')}|${AROUND})(?!\\p{Script=Latin})${PAUSE}){0,6}(?:${wordsFor('wrongOne')}|${wordsFor('keep')})[\\s.!。！]*$`,
  'iu',
);

/** "No wait, I didn't take it", "not yet"; in `didNot` each language has its own verbs in place of DONE. */
const wasnt = (verbs: 'doneVerbs' | 'boughtVerbs' | 'doseVerbs') => {
  const didNot = [...LATIN, ...EAST].flatMap(
    (words) => words.didNot?.source.replace('DONE', `(?:${words[verbs]?.source})`) ?? [],
  );
  return new RegExp(
    `^(?:(?:${AROUND}|${wordsFor('inFact')})(?!\\p{Script=Latin})${PAUSE})*(?:${didNot.join('|')}|${wordsFor('stillOpen')})[\\s.!。！]*$`,
    'iu',
  );
};

/** "Ugh", "oh je", 「はぁ」 */
const GROANS =
  '(?:(?:wo+w|omg|ph+e+w+|lol|(?:ha){2,}h?|u+gh+|a+r+gh+|o+h (?:no|je|non|no+)|me+h|ya+y|bo+ah|pu+h|pf+|ba+h|u+f+a?|o+f+|i+h+|haizz*|trời ơi)(?!\\p{L})|はぁ+|あー+|うわー*|げー*|唉|哎|啊|아|으|에휴)[\\s,.!…、，。！]*';

/** "Rent is due on the 5th ugh", "ironing (ugh)", "ring the vet, oh and" */
export const GROANED = new RegExp(
  `(?:^|[\\s,]+)(?:${GROANS}|\\(${GROANS}\\))$|\\s*,\\s*(?:(?:oh|ach|ah|euh) )?(?:${wordsFor('and', LATIN)})$`,
  'iu',
);

/** "Omg the rent" */
export const GROANS_FIRST = new RegExp(`^${GROANS}(?=\\S)`, 'iu');

/** "Ugh", "ugh)", and nothing else. */
export const ONLY_GROANS = new RegExp(`^\\P{L}*(?:${GROANS})+\\P{L}*$`, 'iu');

/** What was done wasn't: "hab ich doch nicht", 「飲んでない」. */
export const NOT_DONE = wasnt('doneVerbs');

/** Nor was it taken: "I didn't eat yet" is said of no dose. */
export const NOT_TAKEN = wasnt('doseVerbs');

/** Nor was it bought: "I didn't get them". */
export const NOT_BOUGHT = wasnt('boughtVerbs');

/** What was planned won't be: "cancelled", "it's off, delete that". */
export const WONT_BE = new RegExp(
  `^(?:(?:${AROUND})(?!\\p{Script=Latin})${PAUSE})*(?:${wordsFor('wontBe')})(?:${PAUSE}(?:${wordsFor('deleteIt')}))?[\\s.!。！]*$`,
  'iu',
);

/** The same with its name: "the one at 7 can go", "milch weg". */
export const IS_OFF = new RegExp(
  `^(?<what>.+?)\\s*(?:${wordsFor('isThere')})?\\s*(?<!\\p{Script=Latin})(?:${wordsFor('wontBe')})[\\s.!。！]*$`,
  'iu',
);

/** What somebody does with several people or things: "call mum", and then "dad, too". */
export const DOING = anyOf('doing');

/** "I meant Tim" */
export const MEANT = asWord('meant');

/** "Saturday", "fridays at 7", and nothing else. */
const ONE_DAY = `(?:${wordsFor('oneDay')})(?:,? (?:(?:${wordsFor('at')}) )?\\d{1,2}(?:[:.h]\\d\\d)?(?: ?(?:[ap]m|uhr|h|giờ))?)?(?: (?:too|hinzu|dazu))?[.! ]*$`;

const ALSO_FIRST = `${wordsFor('alsoFirst', LATIN)}|cả`;

/** "And eggs", 「卵も」 */
export const ALSO = new RegExp(
  [
    `^(?:${wordsFor('add')}) (?=${ONE_DAY})|(?<=^(?:füge? .*)?(?:tags?|woch|\\d|uhr)) hinzu$`,
    // "Another one tomorrow at 10"
    `^(?:(?:${wordsFor('and')}) )?(?:${wordsFor('another', LATIN)}) (?=(?:(?:on|am|le|el|il) )?(?:${wordsFor('day', LATIN)})(?!\\p{L}))`,
    `^(?:(?:oh|ach ?so|ach|ah|äh|euh|um)[\\s,]+)?(?:${wordsFor('and')}|plus(?! d[e'’])|thêm|${ALSO_FIRST})(?:\\s+(?:${ALSO_FIRST}))?\\s+`,
    `^(?:${wordsFor('alsoFirst', EAST)})[\\s、，]*`,
    `(?<!(?<!\\p{L})(?:reicht|langt|genügt|geht|ginge|passt|fine|good|ok(?:ay)?|works|do))[\\s,]+(?:${wordsFor('alsoLast', LATIN)})$`,
    `(?:${wordsFor('alsoLast', EAST)})$`,
  ].join('|'),
  'giu',
);
