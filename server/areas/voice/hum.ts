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
  /** There are few heights and lengths. */
  const tones = new Map<string, Int16Array>();
  let start = 0;
  for (const [at, sign] of signs.entries()) {
    const count = Math.round((lengths[at] ?? 0) * PCM_RATE);
    if (/[\p{L}\p{N}]/u.test(sign)) {
      const pitch = height * (170 + ((sign.codePointAt(0) ?? 0) % 12) * 9);
      const tone = tones.get(`${pitch} ${count}`) ?? toneOf(pitch, count);
      tones.set(`${pitch} ${count}`, tone);
      samples.set(tone.subarray(0, Math.max(0, samples.length - start)), Math.min(start, samples.length));
    }
    start += count;
  }
  return samples;
}

const toneOf = (pitch: number, count: number): Int16Array =>
  Int16Array.from({ length: count }, (_, at) => {
    const phase = (2 * Math.PI * pitch * at) / PCM_RATE;
    const swell = Math.sin((Math.PI * at) / count);
    return 5000 * swell * (Math.sin(phase) + 0.3 * Math.sin(2 * phase));
  });
