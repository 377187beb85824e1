import { stripForSpeech } from '@/domain/voice/stripForSpeech';
import { addSpeaker, isClipWaiting, type LiveSpeaker, removeSpeaker, speakingGoesOn } from './clipQueue';
import { queueText } from './queueText';

/** Shorter pieces wait for more text, so that not every exclamation is a request of its own. */
const LEAST_NEW_CHARACTERS = 16;
/** The full stop after a list's number ends nothing: it isn't read, so what was said would no longer fit the text. */
const SENTENCE_END = /[。！？!?；;…\n]|(?<!^\s*\d+)\.(?=\s)/gm;

/** Speaks a reply sentence by sentence while it comes. */
export function beginStreamingSpeech() {
  const goesOn = speakingGoesOn();
  let raw = '';
  /** How far `raw` is made of whole sentences, and those as they are read. */
  let end = 0;
  let sentences = '';
  let spoken = '';
  let isFinished = false;

  const speakRest = (text: string): boolean => {
    const rest = text.startsWith(spoken) ? text.slice(spoken.length).trim() : '';
    if (!rest) return false;
    spoken = text;
    addSpeaker(speaker);
    queueText(rest);
    return true;
  };
  const speakSentences = () => {
    const fresh = sentences.length - spoken.length;
    if (fresh > 0 && (!spoken || !isClipWaiting() || fresh >= LEAST_NEW_CHARACTERS)) speakRest(sentences);
  };
  const speaker: LiveSpeaker = { flushIfStarved: speakSentences, holdsFloor: () => spoken !== '' };
  const close = () => {
    isFinished = true;
    removeSpeaker(speaker);
  };

  return {
    push(chunk: string): void {
      if (isFinished || !goesOn()) return;
      raw += chunk;
      const last = [...raw.slice(end).matchAll(SENTENCE_END)].at(-1);
      if (last) {
        end += last.index + 1;
        sentences = stripForSpeech(raw.slice(0, end));
      }
      speakSentences();
    },
    finish(finalText: string): void {
      if (isFinished || !goesOn()) return;
      const final = stripForSpeech(finalText || raw);
      if (!speakRest(final) && !final.startsWith(spoken)) speakRest(stripForSpeech(raw));
      close();
    },
    /** What waits already is still played. */
    abort: close,
  };
}
