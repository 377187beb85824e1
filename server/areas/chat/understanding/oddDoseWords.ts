import { ANY_MEDICINE, OTHER_DOSE } from './doseWords';
import { ANY_NAMED } from './isOverdose';
import { BY_OTHERS } from './mealWords';
import { REMINDER } from './tellingWords';
import { asWord, asWordStart, EAST, LATIN, wordsFor } from './words';

/** Nobody says that they took it. */
const NOT_TAKEN = `^(?!.*(?:${asWord('took').source}))`;

/** "Took my omega-3 twice", "only half of it", "and threw it up", "instead of the magnesium", "by mistake" */
const TAKEN_OTHERWISE = `^(?!.{200}|.*(?:${REMINDER.source}))(?=.*(?:${asWordStart('takenOtherwise').source}))(?=.*(?:${ANY_MEDICINE.source}|${ANY_NAMED.source}))`;

/** What only its form can take: "add a medicine", another dose than that of the plan, or "oops, took my husband's pills", but not "to the pharmacy". */
export const ODD_DOSE = new RegExp(
  [
    OTHER_DOSE.source,
    `^(?:${wordsFor('addMedicine')})[\\s.!]*$`,
    TAKEN_OTHERWISE,
    `(?<!\\p{L})(?:${wordsFor('tookOthers', LATIN)})(?: (?:${wordsFor('byMistake')}))?[\\s.!…]*$`,
    wordsFor('tookOthers', EAST),
  ].join('|'),
  'iu',
);

/** "Gave mia her antibiotics" */
export const GAVE_DOSE = asWord('gaveDose');

/** It was bought, or somebody else took it: "gave the dog his tablet". */
export const NOT_OWN_DOSE = new RegExp(
  `${BY_OTHERS.source}|${GAVE_DOSE.source}|${NOT_TAKEN}.*(?:${asWord('gotMedicine').source})`,
  'iu',
);

/** A dose that is still to come: "vitamin D tonight", but not "took it later than usual" nor "done with my pills for tonight". */
export const TO_TAKE = new RegExp(
  `${NOT_TAKEN}(?!.*(?:${asWord('settled').source})).*(?:${asWord('takesLater').source})`,
  'iu',
);

/** "I forgot if I took my meds" asks for it, too. Behind a no "si me la tomé" and "si, je l’ai pris" are a yes. */
export const DOUBTS_TAKEN = new RegExp(
  `(?<!^(?:(?:ah|ay|oh|uy|ya|espera|perdón|mais)[\\s,.!]+)*(?:no|non|mais)[\\s,.!]+)${asWord('doubtsTaken').source}|(?<!\\p{L})(?:si (?:je l|j)['’]ai pas (?:déjà |bien )*pris|ob ich .{0,40} genommen)`,
  'iu',
);

/** "Both", "the 2", "las dos", 「両方」, but not "a las dos" nor "the 2pm one" */
export const BOTH = new RegExp(
  `(?<!(?<!\\p{L})(?:a|de) )${asWord('bothOf').source}|両方|どっちも|(?<!\\p{L})(?:the (?:2|two)|die (?:2|zwei)|les 2|le (?:2|due))(?!\\p{L}| ?(?:[\\d:.]|[ap]\\.?m|o['’]?clock|uhr|h(?!\\p{L})|one))`,
  'iu',
);

/** "Took it out of the box" is not yet swallowed. */
export const OUT_OF_BOX =
  /(?<!\p{L})(?:out of (?:(?:the|its|my) )?(?:\p{L}+ )?(?:box|pack\p{L}*|bottle|drawer|cupboard|cabinet|bag|blister)|aus (?:de[rm]|meine[rm]) \p{L}+|(?:de|dans) (?:la boîte|l['’]armoire|le tiroir|le sac)|de(?:l| la) (?:caja|bote|frasco|cajón|bolso|blíster)|dal(?:la)? (?:scatola|confezione|flacone|cassetto|borsa)|ra khỏi (?:hộp|vỉ|lọ))(?!\p{L})|取り出|箱から|꺼냈|拿出|取出/iu;
