import type { ServiceSettings } from '../../core/settings';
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
}

/**
 * A sound file of the text, by a model where one is connected. Tests read in it what was said; everybody else hears a robot, or at
 * least its melody.
 */
export async function sayAloud(settings: ServiceSettings, speech: Speech): Promise<Buffer> {
  const { text, language } = speech;
  const spoken = settings.speech.url ? await speechModel(settings).speak(speech) : null;
  if (spoken) return spoken;
  if (settings.test) return wavFile(toneVoice(text));
  const voice = findVoice(speech.voice);
  return (await robotVoice(text, languageOf(text, language), voice)) ?? wavFile(hum(text, voice?.pitch));
}
