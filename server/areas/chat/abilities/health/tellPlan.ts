import { appTexts } from '../../answers/appTexts';
import { IN_PASSING_TEXTS } from '../../answers/inPassingTexts';
import { say } from '../../answers/say';
import type { Answer, Said } from '../../assistantTypes';

/** Nothing of a plan is ever guessed, and nobody here knows whether two are too many, or it is too late for one. */
export function tellPlan({ language }: Said, words: 'dose.plan' | 'dose.unknown' = 'dose.plan'): Answer {
  const name = appTexts(language)('health.titles.medication_add');
  return { text: say(IN_PASSING_TEXTS[language][words], { name }) };
}
