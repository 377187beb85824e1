import type { ChatLanguage } from '../languageOf';
import type { readPlan } from '../meaningOf';

export type TimeTold = ReturnType<typeof readPlan>['times'][number];

/** What a sentence names that is to be done. */
export interface Named {
  text: string;
  language: ChatLanguage;
  /** Without its time and the order to remember it. */
  told: string;
  isFood: boolean;
  /** In the words and in the order of the sentence. */
  things: string[];
  /** One of them is a bill that is only told of with its day. */
  isWithBill: boolean;
  times: (TimeTold & {
    /** The thing for which the time was taken. */
    owner?: string;
  })[];
}
