import sharp from 'sharp';
import { cutFromGround } from '../health/cutFromGround';
import type { LookColors } from './drawSticker';

const SIDE = 480;
/** More than any phone's camera takes; a small file may unfold to far more than memory holds. */
export const MOST_PIXELS = 120_000_000;
/** Of the photo's sides: what is smaller on a plain ground is no portrait. */
const LEAST_SHARE = 0.25;
const TONES = 10;

/**
 * Makes a companion's look of a photo: what lies on a plain ground is cut out, the rest is cropped to what strikes the
 * eye, and it is drawn in a few flat colours with dark lines, on a round of its own colour. Fails with what is no picture.
 */
export async function drawLook(photo: Uint8Array): Promise<{ picture: Buffer; colors?: LookColors }> {
  const upright = await sharp(photo, { limitInputPixels: MOST_PIXELS })
    .rotate()
    .resize(SIDE * 2, SIDE * 2, { fit: 'inside', withoutEnlargement: true })
    .flatten({ background: '#ffffff' })
    .toColourspace('srgb')
    .png()
    .toBuffer();
  const subject = (await cutOut(upright)) ?? (await crop(upright));
  const colors = await colorsOf(subject);
  const ground = await sharp({
    create: { width: SIDE, height: SIDE, channels: 4, background: colors ? colors.ground : '#F8E3B8' },
  })
    .composite([{ input: await inFlatColors(subject), gravity: 'south' }])
    .png()
    .toBuffer();
  const picture = await sharp(ground)
    .composite([{ input: ROUND, blend: 'dest-in' }])
    .png()
    .toBuffer();
  return { picture, colors: colors && { body: colors.body, accent: colors.accent } };
}

const ROUND = Buffer.from(
  `<svg width="${SIDE}" height="${SIDE}"><circle cx="50%" cy="50%" r="50%" fill="#fff"/></svg>`,
);

async function cutOut(photo: Buffer): Promise<Buffer | null> {
  const small = sharp(photo).resize(SIDE, SIDE, { fit: 'inside' }).ensureAlpha();
  const { data, info } = await small.raw().toBuffer({ resolveWithObject: true });
  const box = cutFromGround(data, info.width, info.height);
  if (!box || box.width < info.width * LEAST_SHARE || box.height < info.height * LEAST_SHARE) return null;
  const { width, height } = info;
  const inner = Math.round(SIDE * 0.8);
  return sharp(data, { raw: { width, height, channels: 4 } })
    .extract(box)
    .resize(inner, inner, { fit: 'inside' })
    .png()
    .toBuffer();
}

const crop = (photo: Buffer): Promise<Buffer> =>
  sharp(photo).resize(SIDE, SIDE, { fit: 'cover', position: 'attention' }).ensureAlpha().png().toBuffer();

async function inFlatColors(picture: Buffer): Promise<Buffer> {
  const smooth = sharp(picture).median(7);
  const flat = await smooth
    .clone()
    .modulate({ saturation: 1.25, brightness: 1.05 })
    .png({ palette: true, colours: TONES, dither: 0 })
    .toBuffer();
  const lines = await smooth
    .clone()
    .flatten({ background: '#808080' })
    .greyscale()
    .blur(1.6)
    .convolve({ width: 3, height: 3, kernel: [-1, -1, -1, -1, 8, -1, -1, -1, -1], scale: 1 })
    .linear(-9, 300)
    .toColourspace('srgb')
    .png()
    .toBuffer();
  return sharp(flat)
    .ensureAlpha()
    .composite([
      { input: lines, blend: 'multiply' },
      { input: picture, blend: 'dest-in' },
    ])
    .png()
    .toBuffer();
}

/** Of the colour that there is most of; nothing for a picture without any. */
async function colorsOf(picture: Buffer): Promise<(LookColors & { ground: string }) | undefined> {
  const { data } = await sharp(picture)
    .resize(48, 48, { fit: 'inside' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  const weights = new Array<number>(HUES).fill(0);
  for (let at = 0; at < data.length; at += 4) {
    const [red = 0, green = 0, blue = 0, alpha = 0] = data.subarray(at, at + 4);
    const most = Math.max(red, green, blue);
    const spread = most - Math.min(red, green, blue);
    if (alpha < 128 || spread < 30) continue;
    const turn =
      most === red
        ? (green - blue) / spread
        : most === green
          ? 2 + (blue - red) / spread
          : 4 + (red - green) / spread;
    const place = Math.floor((((turn + 6) % 6) / 6) * HUES) % HUES;
    weights[place] = (weights[place] ?? 0) + spread;
  }
  const strongest = Math.max(...weights);
  if (strongest === 0) return undefined;
  const hue = ((weights.indexOf(strongest) + 0.5) / HUES) * 360;
  return { body: hex(hue, 0.35, 0.24), accent: hex(hue, 0.6, 0.7), ground: hex(hue + 180, 0.5, 0.87) };
}

const HUES = 24;

function hex(hue: number, saturation: number, lightness: number): string {
  const channel = (shift: number) => {
    const place = (shift + hue / 30) % 12;
    const share =
      lightness -
      saturation * Math.min(lightness, 1 - lightness) * Math.max(-1, Math.min(place - 3, 9 - place, 1));
    return Math.round(share * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}
