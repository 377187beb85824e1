import { PCM_RATE } from '../../../src/domain/voice/pcm';

const HEAD = 44;

/** A sound file of samples of 16 bits, `PCM_RATE` a second. */
export function wavFile(samples: Int16Array): Buffer {
  const bytes = samples.byteLength;
  const head = Buffer.alloc(HEAD);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + bytes, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(PCM_RATE, 24);
  head.writeUInt32LE(PCM_RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(bytes, 40);
  return Buffer.concat([head, Buffer.from(samples.buffer, samples.byteOffset, bytes)]);
}

export const samplesOf = (file: Uint8Array): Int16Array => new Int16Array(file.slice(HEAD).buffer);
