import type { Answer, Said } from '../../assistantTypes';
import type { Wish } from '../../understanding/examples/meanings';

/** Something that can be done after a yes. */
export interface Offer {
  /** What the question names. */
  values: Record<string, string>;
  accept: () => Answer | null;
  /** What has to be asked instead, as more was said than could be done. */
  question?: Answer;
}

/** How wishes are taken up; null when the sentence names nothing that it could be done with. */
export type Offers<Wishes extends Wish = Wish> = Record<Wishes, (said: Said) => Offer | null>;
