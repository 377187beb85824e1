import { appTexts } from '../../answers/appTexts';
import { IN_PASSING_TEXTS, type InPassingTexts } from '../../answers/inPassingTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';

/** Nothing of a plan is ever guessed, and nobody here knows whether two are too many, or it is too late for one. */
export const tellPlan = (said: Said, words: 'dose.plan' | 'dose.unknown' = 'dose.plan') =>
  tellPlace(said, words, 'medication_add');

/** Names the place in Health where something is kept that can't be told here. */
export const tellPlace = (
  { language }: Said,
  words: keyof InPassingTexts,
  page: 'activity' | 'medication_add',
): Answer => ({
  text: say(IN_PASSING_TEXTS[language][words], { name: appTexts(language)(`health.titles.${page}`) }),
});
