import { isCommonWord } from './commonWords';
import { namesMedicine } from './crisisIn';
import type { ChatLanguage } from './languageOf';
import { isKind } from './medicineKind';
import { hearMedicine } from './medicineWords';

/** Nothing else is measured so finely: 500 g are of flour. */
export const IN_MILLIGRAMS =
  /\d ?(?:(?:mg|mcg|[µμ]g|i\.?[eu]\.?|einheiten|unidades|unités)(?![a-z])|[単单單]位|đơn vị|단위)/i;

/** Beside the name and how much it is nothing is told: "refill zoloft 50mg at 5" is to be done. */
export function isMeasuredDose(text: string, language: ChatLanguage): boolean {
  const { words, left } = hearMedicine(text, language);
  const told = (left.match(/\p{L}{2,}/gu) ?? []).filter((word) => !isCommonWord(word) && !isKind(word));
  return (
    !!words.dosage &&
    ((told.length === 1 && IN_MILLIGRAMS.test(text)) || (!!told[0] && told.every(namesMedicine)))
  );
}
