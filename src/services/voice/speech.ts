import { stripForSpeech } from '@/domain/voice/stripForSpeech';
import { queueClip, stopSpeaking } from './clipQueue';
import { queueText } from './queueText';
import { onApiOrigin } from './synthesis';

export { stopSpeaking } from './clipQueue';
export { beginServerSpeech } from './serverSpeech';
export { getSpeechPreferences } from './speechPreferences';
export { beginStreamingSpeech } from './streamingSpeech';
export { synthesizeSpeech, synthesizeSpeechInVoice } from './synthesis';

// All that the app says goes through one player and one queue: whoever speaks a whole text ends what was being said, and
// `stopSpeaking` ends everything that sounds or is on its way.

export function speakReply(text: string, { voice }: { voice?: string } = {}): void {
  const said = stripForSpeech(text);
  if (!said) return;
  stopSpeaking();
  queueText(said, voice);
}

/** Plays a sound that is there already: a path of the service, an address or a file. */
export function playSpeechClip(url: string): void {
  stopSpeaking();
  queueClip(Promise.resolve(url.startsWith('/') ? onApiOrigin(url) : url));
}
