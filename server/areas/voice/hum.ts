import { PCM_RATE } from '../../../src/domain/voice/pcm';

/** How long a sign is heard: one of Chinese or Japanese is a syllable, a letter a part of one. */
const LETTER_S = 0.065;
const SYLLABLE_S = 0.18;
const LONGEST_S = 60;

/** Hums a text's melody: as long as somebody would read it, with a pause where the text has one. */
export function hum(text: string, height = 1): Int16Array {
  const signs = [...text.normalize('NFC')];
  const lengths = signs.map((sign) => (/[\p{Script=Latin}\p{P}\s\d]/u.test(sign) ? LETTER_S : SYLLABLE_S));
  const seconds = Math.min(
    LONGEST_S,
    lengths.reduce((sum, length) => sum + length, 0.2),
  );
  const samples = new Int16Array(Math.round(seconds * PCM_RATE));
  let start = 0;
  for (const [at, sign] of signs.entries()) {
    const count = Math.round((lengths[at] ?? 0) * PCM_RATE);
    if (/[\p{L}\p{N}]/u.test(sign)) {
      const pitch = height * (170 + ((sign.codePointAt(0) ?? 0) % 12) * 9);
      for (let i = 0; i < count && start + i < samples.length; i++) {
        const phase = (2 * Math.PI * pitch * i) / PCM_RATE;
        const swell = Math.sin((Math.PI * i) / count);
        samples[start + i] = 5000 * swell * (Math.sin(phase) + 0.3 * Math.sin(2 * phase));
      }
    }
    start += count;
  }
  return samples;
}
