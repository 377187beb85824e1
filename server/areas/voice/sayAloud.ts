import type { ServiceSettings } from '../../core/settings';
import { hum } from './hum';
import { toneVoice } from './tones';
import { findVoice } from './voices';
import { wavFile } from './wavFile';

/** A sound file of the text. Tests read in it what was said. */
export async function sayAloud({ test }: ServiceSettings, text: string, voice?: string): Promise<Buffer> {
  return wavFile(test ? toneVoice(text) : hum(text, findVoice(voice)?.pitch));
}
