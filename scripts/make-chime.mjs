import { mkdirSync, writeFileSync } from 'node:fs';

/** Makes the sound that ends a focus session: three soft bells that climb and fade. */
const RATE = 22_050;
const SECONDS = 2.2;
const BELLS = [
  { at: 0, pitch: 523.25 },
  { at: 0.18, pitch: 659.25 },
  { at: 0.36, pitch: 783.99 },
];
/** Of a struck bar: pitch, loudness and how fast it fades. */
const OVERTONES = [
  [1, 1, 2.6],
  [2.76, 0.25, 6],
  [5.4, 0.08, 12],
];

const samples = Int16Array.from({ length: RATE * SECONDS }, (_, at) => {
  const time = at / RATE;
  let sum = 0;
  for (const bell of BELLS) {
    const age = time - bell.at;
    if (age < 0) continue;
    const strike = Math.min(1, age / 0.004);
    for (const [pitch, loudness, fading] of OVERTONES) {
      sum += strike * loudness * Math.exp(-age * fading) * Math.sin(2 * Math.PI * bell.pitch * pitch * age);
    }
  }
  const end = Math.min(1, (SECONDS - time) / 0.2);
  return Math.round(Math.tanh(sum * 0.45) * end * 0.8 * 32_767);
});

const head = Buffer.alloc(44);
head.write('RIFF', 0);
head.writeUInt32LE(36 + samples.byteLength, 4);
head.write('WAVEfmt ', 8);
head.writeUInt32LE(16, 16);
head.writeUInt16LE(1, 20);
head.writeUInt16LE(1, 22);
head.writeUInt32LE(RATE, 24);
head.writeUInt32LE(RATE * 2, 28);
head.writeUInt16LE(2, 32);
head.writeUInt16LE(16, 34);
head.write('data', 36);
head.writeUInt32LE(samples.byteLength, 40);

mkdirSync('assets/audio', { recursive: true });
writeFileSync('assets/audio/focus-chime.wav', Buffer.concat([head, Buffer.from(samples.buffer)]));
