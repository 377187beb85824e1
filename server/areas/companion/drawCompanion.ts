import sharp from 'sharp';
import { COMPANION_EMOTIONS } from '../../../src/domain/companion/companion';
import { drawSticker } from './drawSticker';

/** The companion of scenes, in one of its moods or as its round look; null for any other name. */
export async function drawCompanion(name: string): Promise<Buffer | null> {
  const emotion = name === 'look' ? 'thumbsup' : COMPANION_EMOTIONS.find((mood) => mood === name);
  if (!emotion) return null;
  const sticker = await drawSticker(emotion, { body: '#28405A', accent: '#F2A98F' });
  return name === 'look'
    ? sharp(GROUND)
        .composite([{ input: sticker }])
        .png()
        .toBuffer()
    : sticker;
}

const GROUND = Buffer.from(
  '<svg width="480" height="480"><circle cx="240" cy="240" r="240" fill="#F8E3B8"/></svg>',
);
