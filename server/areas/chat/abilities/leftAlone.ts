import { TASK_TEXTS } from '../answers/taskTexts';
import type { Answer, Said } from '../assistantTypes';
import { plainWords } from '../understanding/plainWords';
import { LEAVE_IT } from '../understanding/reserveWords';

/** "Don't delete the dentist" is no wish to be asked about: a yes would do what nobody wants. */
export const leftAlone = ({ text, language }: Said): Answer | null =>
  LEAVE_IT.test(plainWords(text)) ? { text: TASK_TEXTS[language].leftAlone } : null;
