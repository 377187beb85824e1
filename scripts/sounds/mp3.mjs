import { createMp3Encoder } from 'wasm-media-encoders';
import { LENGTH, RATE } from './loop.mjs';

const KBITS = 48;
const FRAME = 576;
/** How much later than it came the encoder hands out a sound. */
const ENCODER_DELAY = 576;
/** The loop's end before its beginning, and the other way round: so the encoder hears no seam either. */
const LEAD = 2 * FRAME;

/** A loop as MP3, which every phone and browser plays. Its head says what players have to leave out at both ends. */
export async function mp3Loop(sound) {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: KBITS });
  const whole = Float32Array.from(
    { length: LENGTH + 2 * LEAD },
    (_, at) => sound[(at - LEAD + LENGTH) % LENGTH],
  );
  const body = Buffer.concat([Buffer.from(encoder.encode([whole])), Buffer.from(encoder.finalize())]);
  const frames = countFrames(body);
  const before = ENCODER_DELAY + LEAD;
  return Buffer.concat([head(body, frames, before, frames * FRAME - LENGTH - before), body]);
}

const frameLength = (header) => 3 * KBITS + ((header >> 9) & 1);

function countFrames(body) {
  let frames = 0;
  for (let at = 0; at < body.length; at += frameLength(body.readUInt32BE(at))) frames++;
  return frames;
}

/** A silent frame that describes the others; it needs more room than they have. */
function head(body, frames, before, after) {
  const frame = Buffer.alloc(3 * 64);
  frame.writeInt32BE((body.readInt32BE(0) & ~0xf200) | 0x8000, 0);
  // After the space of a single channel's settings.
  const about = frame.subarray(13);
  about.write('Xing');
  about.writeUInt32BE(15, 4);
  about.writeUInt32BE(frames, 8);
  about.writeUInt32BE(frame.length + body.length, 12);
  for (let percent = 0; percent < 100; percent++) about[16 + percent] = (percent * 256) / 100;
  about.write('LAME3.100', 120);
  about.writeUIntBE((before << 12) | after, 141, 3);
  return frame;
}
