/*
 * Feeds made-up sound to the level meters and to the chunk maker, and compares loudness, chunk
 * sizes and pitch.
 */
import { calculateAudioLevelFromPCM, levelOfDecibels, pcmChunks } from './pcm';

const base64 = (samples: ArrayLike<number>) =>
  Buffer.from(Int16Array.from(samples).buffer).toString('base64');
const sine = (rate: number, ms: number, height = 32767) =>
  Int16Array.from(
    { length: (rate * ms) / 1000 },
    (_, i) => height * Math.sin((2 * Math.PI * 200 * i) / rate),
  );

// The level is three times the root mean square, capped at 1. The quiet sine gives 3 * 0.1 / √2,
// about 0.21.
test.each([
  ['nothing', '', 0],
  ['one byte', Buffer.from([7]).toString('base64'), 0],
  ['no Base64 at all', '*', 0],
  ['silence', base64([0, 0, 0]), 0],
  ['a square wave as loud as can be', base64([32767, -32768, 32767, -32768]), 1],
  ['a sine of a tenth of that', base64(sine(16_000, 100, 3277)), 0.21],
])('the level of %s', (_, chunk, level) => {
  expect(calculateAudioLevelFromPCM(chunk)).toBeCloseTo(level, 2);
});

test.each([
  [undefined, 0],
  [-160, 0],
  [-25, 0.5],
  [3, 1],
])('%s decibels are a level of %s', (decibels, level) => {
  expect(levelOfDecibels(decibels)).toBe(level);
});

// Pieces of 128 samples don't line up with the chunks, so the state kept between calls is tested
// too. Of 1010 ms, ten chunks of 1600 samples, 3200 bytes each, come out; the last 10 ms stay
// unsent.
test.each([8000, 16_000, 44_100, 48_000])('sound of %s Hz leaves as chunks of 100 ms at 16 kHz', (rate) => {
  const chunks: string[] = [];
  const write = pcmChunks(rate, (chunk) => chunks.push(chunk));
  const sound = sine(rate, 1010);
  for (let at = 0; at < sound.length; at += 128) write(sound.subarray(at, at + 128));
  expect(chunks.map((chunk) => Buffer.from(chunk, 'base64').length)).toEqual(Array(10).fill(3200));
  // Still the same tone, as loud as before.
  const second = Buffer.concat(chunks.map((chunk) => Buffer.from(chunk, 'base64')));
  const heard = Array.from({ length: 16_000 }, (_, i) => second.readInt16LE(2 * i));
  // Counts rises through zero: one second of a 200 Hz tone has about 200.
  const crossings = heard.filter((sample, i) => i > 0 && sample >= 0 && (heard[i - 1] ?? 0) < 0).length;
  expect(Math.abs(crossings - 200)).toBeLessThanOrEqual(1);
  expect(Math.max(...heard)).toBeGreaterThan(32_000);
});
