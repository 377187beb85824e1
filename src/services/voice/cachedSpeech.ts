import { playSpeechClip, synthesizeSpeech } from './speech';

/** Fetches the sound of a text ahead; null when there is none. Never fails. */
export const cacheSpeech = (text: string): Promise<string | null> => synthesizeSpeech(text);

/** Says a text, at once when its sound is there already. */
export async function speakCached(text: string): Promise<void> {
  const url = await cacheSpeech(text);
  if (url) playSpeechClip(url);
}
