import { queueClip } from './clipQueue';
import { synthesizeMemoized } from './synthesis';
import { markVoiceTurn } from './voiceTurnTiming';

/** Its sound is fetched at once, while others play. */
export function queueText(text: string, voice?: string): void {
  markVoiceTurn('firstSentence');
  queueClip(synthesizeMemoized(text, voice));
}
