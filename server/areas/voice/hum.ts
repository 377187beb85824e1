const RATE = 16_000;
/** How long a sign is heard: one of Chinese or Japanese is a syllable, a letter a part of one. */
const LETTER_S = 0.065;
const SYLLABLE_S = 0.18;
const LONGEST_S = 60;

/** A WAV file that hums a text's melody: as long as somebody would read it, with a pause where the text has one. */
export function hum(text: string): Buffer {
  const signs = [...text.normalize('NFC')];
  const lengths = signs.map((sign) => (/[\p{Script=Latin}\p{P}\s\d]/u.test(sign) ? LETTER_S : SYLLABLE_S));
  const seconds = Math.min(
    LONGEST_S,
    lengths.reduce((sum, length) => sum + length, 0.2),
  );
  const samples = new Int16Array(Math.round(seconds * RATE));
  let start = 0;
  for (const [at, sign] of signs.entries()) {
    const count = Math.round((lengths[at] ?? 0) * RATE);
    if (/[\p{L}\p{N}]/u.test(sign)) {
      const pitch = 170 + ((sign.codePointAt(0) ?? 0) % 12) * 9;
      for (let i = 0; i < count && start + i < samples.length; i++) {
        const phase = (2 * Math.PI * pitch * i) / RATE;
        const swell = Math.sin((Math.PI * i) / count);
        samples[start + i] = 5000 * swell * (Math.sin(phase) + 0.3 * Math.sin(2 * phase));
      }
    }
    start += count;
  }
  return Buffer.concat([wavHead(samples.byteLength), Buffer.from(samples.buffer)]);
}

function wavHead(bytes: number): Buffer {
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + bytes, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(RATE, 24);
  head.writeUInt32LE(RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(bytes, 40);
  return head;
}
