import { tellsOfBadDay } from './badDayWords';
import { crisisIn } from './crisisIn';
import type { ChatLanguage } from './languageOf';
import { chanceOf } from './meaningOf';

/** How a message sounds, where that is clear: the journal of the day has to fit it. A "badDay" is what they call the day itself. */
export type Felt = 'danger' | 'badDay' | 'low' | 'glad';

export function feltIn(text: string, language: ChatLanguage): Felt | undefined {
  if (crisisIn(text, language)) return 'danger';
  if (tellsOfBadDay(text)) return 'badDay';
  if (chanceOf(text, language, /^(?:angry|sad|tired|sick)$/) > 0.6) return 'low';
  return chanceOf(text, language, /^(?:glad|proud)$/) > 0.4 ? 'glad' : undefined;
}
