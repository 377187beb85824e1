/** What speech is written down from: numbers of 16 bits, the low byte first, so many a second. */
export const PCM_RATE = 16_000;
const SAMPLES_OF_100_MS = PCM_RATE / 10;

/** The loudness of a chunk, from 0 to 1. */
export function calculateAudioLevelFromPCM(base64: string): number {
  const bytes = decode(base64);
  if (bytes.length < 2) return 0;
  let sum = 0;
  for (let i = 0; i + 1 < bytes.length; i += 2) {
    const unsigned = bytes.charCodeAt(i) | (bytes.charCodeAt(i + 1) << 8);
    sum += (((unsigned << 16) >> 16) / 32768) ** 2;
  }
  return Math.min(1, 3 * Math.sqrt(sum / (bytes.length / 2)));
}

/** The same of a level in decibels below the loudest, as recorders tell it; below -50 it counts as silence. */
export const levelOfDecibels = (decibels = -50): number => Math.min(1, Math.max(0, (decibels + 50) / 50));

function decode(base64: string): string {
  try {
    return atob(base64);
  } catch {
    return '';
  }
}

/** Makes chunks of 100 ms, as Base64, of sound that comes at a microphone's own rate and in pieces of any size. */
export function pcmChunks(rate: number, onChunk: (base64: string) => void): (samples: Int16Array) => void {
  const chunk = new Int16Array(SAMPLES_OF_100_MS);
  let filled = 0;
  /** How much of the next sample the sound already covers, and what it consists of. */
  let covered = 0;
  let sum = 0;
  let count = 0;
  return (samples) => {
    for (const sample of samples) {
      sum += sample;
      count++;
      covered += PCM_RATE;
      if (covered < rate) continue;
      for (; covered >= rate; covered -= rate) {
        chunk[filled++] = sum / count;
        if (filled < chunk.length) continue;
        onChunk(btoa(String.fromCharCode(...new Uint8Array(chunk.buffer))));
        filled = 0;
      }
      sum = 0;
      count = 0;
    }
  };
}
