import { namesMedicine } from './crisisIn';
import { IN_MILLIGRAMS, MEDICINE_TITLE } from './doseWords';
import { exactHours } from './exactDoses';
import type { ChatLanguage } from './languageOf';
import { chanceOf } from './meaningOf';
import { medicinesIn } from './medicinesIn';
import { hearMedicine, type MedicineWords } from './medicineWords';
import { hasOwnWords } from './ownWords';
import { isReminder } from './taskCommands';
import { TO_BUY } from './taskWords';
import { asWord, wordsFor } from './words';

/** Whether somebody tells what they take again and again, be it all clear or not. */
export function isOfPlans(
  text: string,
  told: Pick<MedicineWords, 'dosage' | 'note'>[] | null,
  language: ChatLanguage,
): boolean {
  const names = medicinesIn(text, language);
  const chance = (meaning: RegExp) => chanceOf(text, language, meaning);
  const [plan, task] = [chance(/^dose\.plan/), chance(/^task/)];
  if (isErrand(text)) return false;
  const { left } = hearMedicine(exactHours(text), language);
  // "Levotiroxina 50 a digiuno"
  const isMedicine =
    isRemedy(text) ||
    IN_MILLIGRAMS.test(text) ||
    DOSED.test(text) ||
    (!!told?.every(({ dosage, note }) => dosage && (note || I_TAKE.test(text))) && chance(/^dose/) > 0.3);
  if (plan > Math.max(task, chance(/^dose\.(?:take|skip)/), isMedicine ? 0 : 0.5)) return true;
  const rest = names.reduce((words, name) => words.replace(name, ' '), left);
  const isDosed = !!told || (IN_MILLIGRAMS.test(text) && namesMedicine(text));
  return isMedicine && ((isDosed && task < SURE) || !hasOwnWords(rest));
}
const SURE = 0.7;
const I_TAKE = asWord('iTake');
/** Whether a medicine is named, by itself or as what it is. */
export const isRemedy = (text: string): boolean => MEDICINE_TITLE.test(text) || namesMedicine(text);
/** "1 puff", where 500 g are of flour */
const DOSED = new RegExp(`\\d ?(?!m?[gl](?!\\p{L}))(?:${wordsFor('doseUnit')})(?!\\p{Script=Latin})`, 'iu');

/** "Nearly out of ritalin, need a prescription" is to be done, and tells of no dose. */
export const isErrand = (text: string): boolean => ERRAND.some((words) => words.test(text));
const ERRAND = [TO_BUY, asWord('refill'), asWord('toFetch')];

/** "Remind me to take ritalin at 8" is an order for the list, where "I take ritalin at 8, remind me" isn't. */
export function isToRemindOf(name: string, text: string): boolean {
  const sentence = text.split(/[.!?。！？\n]+/).find((one) => one.toLowerCase().includes(name.toLowerCase()));
  return isReminder(sentence?.toLowerCase().split(name.toLowerCase())[0] ?? '');
}
