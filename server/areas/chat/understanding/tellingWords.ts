import { remembered } from '../../../core/remembered';
import type { ChatLanguage } from './languageOf';
import { anyOf, asWord, asWordOf, wordsFor } from './words';

/** "The train leaves", "my shift ended". */
export const FINITE_VERB = asWord('finiteVerb');

/** Whoever says one of these speaks of the list. */
export const LIST_WORD = new RegExp(`:|${asWord('listWord').source}`, 'iu');

export const TO_TELL = wordsFor('toTell');
export const THAT = wordsFor('toldThat');

/** "Tell Tom that we're closed tomorrow" is one thing to do. */
export const TELLS = new RegExp(
  `^(?:[^,;.]* )?(?:${TO_TELL})(?!\\p{L})[^,;.]{0,40}[ ,]+(?:${THAT})[^,;.]+$|^[^,;.]+(?:달라|라)고 [^,;.]{0,12}(?:얘기|이야기|말씀?|부탁|전화|연락|문자|요청) ?(?:드려|드리|해|하|할)(?!고|면서)[^,;.]*$`,
  'iu',
);

/** Where somebody wants to be reminded, it may be of what is there already. */
export const REMINDER = anyOf('reminder');

/** "No need to remind me" is nothing to do. */
export const NO_REMINDER = anyOf('noReminder');

/** Who has done enough for today takes nothing off, and who goes after all wants it to stay: "al final sí voy". */
export const STILL_GOING = asWord('stillGoing');

const ONLINE = '(?:zoom|teams|skype|google meet|meet|facetime|online|video\\p{L}*|remote|virtual)';
const DAYS = `${wordsFor('day')}|${wordsFor('otherDay')}`;

/** "I froze the rest of the soup": nothing was bought or eaten. */
const FROZEN = new RegExp(`^(?!.*(?:${asWord('gotIt').source})).*(?:${asWord('froze').source})`, 'iu');

/** "The meeting is on zoom now", "game night is at Mike's instead": it is when it was, and no list keeps where. */
export const ELSEWHERE = new RegExp(
  `^(?!.*(?:\\d|${DAYS})).*(?:${asWord('elsewhere').source.replaceAll('ONLINE', ONLINE)})|${FROZEN.source}`,
  'iu',
);

/** What somebody tells or asks holds one of these. */
export const TELLING = new RegExp(`[?？]|${asWord('telling').source}`, 'iu');

/** What somebody has done, whoever it was and whatever it is called. */
export const OVER = asWord('over');

/** A death, a loss, or what was failed: nobody wants to hear "well done" then, nor that it is on no list. */
export const LOSS = asWord('loss');

/** "Sent it", "ya lo saqué": what "it" is was said before. */
export const DID_IT = new RegExp(`^(?:${wordsFor('didIt')})[\\s.!~。！]*$`, 'iu');

/** Leaves out what comes of it otherwise, or why: "take it out or it'll stink", but not "call mum or dad". */
export const withoutReason = (text: string, language: ChatLanguage): string =>
  text.replace(reasonIn(language), '');

const reasonIn = remembered(
  20,
  (language: ChatLanguage) =>
    new RegExp(
      `(?<=\\S)[\\s,]+(?!or (?!(?:else|i|it|we|they|he|she|you)(?:['’]?(?:ll|d|m|s|re))?(?!\\p{L}))|so .*forget)${asWordOf(language, 'orElse').source}.*$`,
      'iu',
    ),
);
