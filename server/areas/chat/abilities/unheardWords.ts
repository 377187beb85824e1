import { DEAF } from '../../voice/deaf';
import { DEAF_TEXTS } from '../answers/deafTexts';
import type { Answer, Said } from '../assistantTypes';

/** Answers somebody who speaks to a service that understands no speech. */
export function unheardWords({ written, language }: Said): Answer | null {
  return Object.values(DEAF).includes(written) ? { text: DEAF_TEXTS[language] } : null;
}
