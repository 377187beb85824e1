import type { ImagePart, ModelMessage } from 'ai';
import sharp from 'sharp';
import { HOUR_MS } from '../../../core/wallClock';
import { MOST_PIXELS } from '../../companion/drawLook';

/** More would fill what a small one reads at once. */
const MOST_PICTURES = 5;

/** Asks a model about a picture, and answers its words. */
type Ask = (content: [{ type: 'text'; text: string }, ImagePart]) => Promise<string>;

/** Pictures as a model takes them; none where it doesn't see, or nobody here can read them. `name` tells it from others. */
export async function shownTo(name: string, ask: Ask, files: string[]): Promise<ImagePart[]> {
  const read = await Promise.allSettled(files.slice(0, MOST_PICTURES).map(asJpeg));
  const pictures = read.flatMap((one) => (one.status === 'fulfilled' ? one.value : []));
  return pictures.length && (await sees(name, ask)) ? pictures.map(asPart) : [];
}

const asPart = (image: Buffer): ImagePart => ({ type: 'image', image, mediaType: 'image/jpeg' });

/** Small enough, and upright. */
const asJpeg = (file: string): Promise<Buffer> =>
  sharp(file, { limitInputPixels: MOST_PIXELS })
    .rotate()
    .resize(1024, 1024, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: '#ffffff' })
    .jpeg()
    .toBuffer();

const sighted = new Map<string, Promise<boolean>>();

/**
 * Some services drop a picture without a word, and their model makes up what a medicine's pack says. So each is shown one
 * that nobody can guess; where it didn't see that, it is shown no other for an hour.
 */
function sees(name: string, ask: Ask): Promise<boolean> {
  const known = sighted.get(name);
  if (known) return known;
  const forget = () => sighted.delete(name);
  const checked = check(ask).then(
    (isSeen) => {
      if (!isSeen) setTimeout(forget, HOUR_MS).unref();
      return isSeen;
    },
    () => {
      // It is down or busy, and may see all the same.
      forget();
      return false;
    },
  );
  sighted.set(name, checked);
  return checked;
}

const COLORS = ['red', 'green', 'blue', 'yellow', 'black', 'white'];

async function check(ask: Ask): Promise<boolean> {
  const colors = [...COLORS].sort(() => Math.random() - 0.5).slice(0, 3);
  const stripes = colors.map(
    (color, at) => `<rect x="${at * 100}" width="100" height="200" fill="${color}"/>`,
  );
  const picture = await sharp(Buffer.from(`<svg width="300" height="200">${stripes.join('')}</svg>`))
    .jpeg()
    .toBuffer();
  const text = `Which colours do the three stripes have, from left to right? Choose from ${COLORS.join(', ')}. Answer with three words.`;
  const told = await ask([{ type: 'text', text }, asPart(picture)]).catch((error) => {
    // So services refuse pictures.
    if (/^(?:4(?:00|04|15|22)|50[01])$/.test(`${error.statusCode}`)) return '';
    throw error;
  });
  return `${told.toLowerCase().match(new RegExp(COLORS.join('|'), 'g'))}` === `${colors}`;
}

/** Stands with what the user has said, as long as the model sees nothing of it. */
export const UNSEEN = '(with a photo that you can’t see)';

/** The talk with pictures beside what was said last. */
export function withPictures(messages: ModelMessage[], pictures: ImagePart[]): ModelMessage[] {
  const last = messages.at(-1);
  if (last?.role !== 'user' || !pictures.length) return messages;
  const text = `${last.content}`.replace(UNSEEN, '(with a photo)');
  return [...messages.slice(0, -1), { role: 'user', content: [{ type: 'text', text }, ...pictures] }];
}
