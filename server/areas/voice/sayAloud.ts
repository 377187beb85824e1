import type { Service } from '../../core/area';
import { languageOf } from '../chat/understanding/languageOf';
import { hum } from './hum';
import { robotVoice } from './robotVoice';
import { speechModel } from './speechModel';
import { toneVoice } from './tones';
import { findVoice } from './voices';
import { wavFile } from './wavFile';

export interface Speech {
  text: string;
  voice?: string;
  /** That of the app, where the text doesn't show its own. */
  language?: string | null;
  /** Who wants to hear it, and has so many requests a day. */
  userId?: string;
}

/**
 * A sound file of the text, by a model where one is connected. Tests read in it what was said; everybody else hears a robot, or at
 * least its melody.
 */
export async function sayAloud(service: Service, speech: Speech): Promise<Buffer> {
  const { text, language } = speech;
  const spoken = await speechModel(service)?.speak(speech);
  if (spoken) return spoken;
  if (service.settings.test) return wavFile(toneVoice(text));
  const voice = findVoice(speech.voice);
  return (await robotVoice(text, languageOf(text, language), voice)) ?? wavFile(hum(text, voice?.pitch));
}
