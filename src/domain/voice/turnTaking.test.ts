import { NO_VOICE, type VadState } from './transcript';
import { type Moment, Utterance } from './turnTaking';

const SPEAKS: VadState = { seen: true, speaking: true, speechConfirmed: true, silenceSince: 0 };
const silentSince = (silenceSince: number): VadState => ({ ...SPEAKS, speaking: false, silenceSince });

interface Case {
  text?: string;
  vad?: VadState;
  isSpeaking?: boolean;
  isBatch?: boolean;
  /** The input's level at each moment. */
  level?: number;
}

/** Asks every 100 ms, and answers the first step with its time; the text is heard after a second. */
function firstStep({ text = '', level = 0, ...given }: Case) {
  const utterance = new Utterance(0, false);
  const moment: Moment = { now: 0, vad: NO_VOICE, isSpeaking: false, isBatch: false, ...given };
  for (let now = 0; now < 70_000; now += 100) {
    utterance.hearLevel(level, now);
    if (now === 1000) utterance.hearText(text, { ...moment, now });
    const step = utterance.step({ ...moment, now });
    if (step) return [step, now];
  }
  return null;
}

test.each<[string, Case, string, number]>([
  ['a sentence without news of voices', { text: 'Buy milk.' }, 'finish', 1900],
  ['a comma without news of voices', { text: 'Buy milk,' }, 'finish', 2400],
  ['a noisy room: only the longest time ends it', { text: 'Buy milk,', level: 0.12 }, 'finish', 60_100],
  ['a sentence, silence heard', { text: 'Buy milk.', vad: silentSince(900) }, 'finish', 1300],
  ['no text yet, silence heard', { vad: silentSince(900) }, 'finish', 2200],
  ['the same where texts come at the end', { vad: silentSince(900), isBatch: true }, 'finish', 1500],
  ['somebody who talks on and on', { text: 'And then.', vad: SPEAKS }, 'finish', 60_100],
  ['nobody says anything', {}, 'finish', 10_100],
  ['nobody interrupts a long reply', { isSpeaking: true }, 'drop', 10_100],
  ['the reply hears itself', { isSpeaking: true, text: 'I can do that.' }, 'drop', 10_100],
  ['somebody talks over the reply', { isSpeaking: true, vad: SPEAKS }, 'bargeIn', 0],
])('%s', (_, given, step, at) => {
  expect(firstStep(given)).toEqual([step, at]);
});

test('an interruption begins the utterance anew', () => {
  const utterance = new Utterance(0, true);
  const moment: Moment = { now: 9000, vad: SPEAKS, isSpeaking: true, isBatch: false };
  expect(utterance.step(moment)).toBe('bargeIn');
  expect(utterance.step({ ...moment, isSpeaking: false, now: 68_900 })).not.toBe('finish');
  expect(utterance.step({ ...moment, isSpeaking: false, now: 69_100 })).toBe('finish');
});

test('whoever talks at length hears a listener, whether or not the last sound could be played', () => {
  const utterance = new Utterance(0, true, () => 0.5);
  const cues = [];
  for (let now = 0; now < 40_000; now += 100) {
    if (utterance.step({ now, vad: SPEAKS, isSpeaking: false, isBatch: false }) === 'cue') cues.push(now);
  }
  expect(cues).toEqual([11_500, 23_000, 34_500]);
});
