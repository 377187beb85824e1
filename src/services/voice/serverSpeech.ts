/*
 * Feeds the pieces of a reply into the shared clip queue and stays registered as a speaker in
 * between, so that the app counts as speaking even while nothing plays. It ends with the final
 * piece, an abort, a piece that comes after a stop, or 15 seconds without a piece.
 */
import type { VoiceSpeechSegment } from '@/domain/socket/protocol';
import { clock } from '@/platform/clock';
import { addSpeaker, type LiveSpeaker, queueClip, removeSpeaker, speakingGoesOn } from './clipQueue';
import { queueText } from './queueText';
import { onApiOrigin } from './synthesis';
import { markVoiceTurn } from './voiceTurnTiming';

/** The service never pauses longer between two pieces. */
const LONGEST_GAP_MS = 15_000;

/** Plays a reply that the service speaks itself, piece by piece. */
export function beginServerSpeech() {
  const goesOn = speakingGoesOn();
  let isClosed = false;
  let gap: ReturnType<typeof clock.setTimeout>;
  const speaker: LiveSpeaker = { flushIfStarved: () => {}, holdsFloor: () => !isClosed };

  const close = () => {
    isClosed = true;
    clock.clearTimeout(gap);
    removeSpeaker(speaker);
  };
  const awaitNext = () => {
    clock.clearTimeout(gap);
    gap = clock.setTimeout(close, LONGEST_GAP_MS);
  };
  addSpeaker(speaker);
  awaitNext();

  return {
    handle({ text, audioUrl, final }: VoiceSpeechSegment): void {
      // Once stopped, `goesOn` stays false, so a late piece only clears the timer and is dropped.
      if (!goesOn()) close();
      if (isClosed) return;
      awaitNext();
      if (text && audioUrl) {
        markVoiceTurn('firstSentence');
        queueClip(Promise.resolve(onApiOrigin(audioUrl)));
      } else if (text) {
        queueText(text);
      }
      // Closing before the clip is queued could briefly report silence.
      if (final) close();
    },
    /** What waits already is still played. */
    abort: close,
  };
}
