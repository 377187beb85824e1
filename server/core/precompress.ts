import { createReadStream, createWriteStream } from 'node:fs';
import { readdir, rename, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';

const ENCODERS = {
  br: () => createBrotliCompress({ params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gz: () => createGzip({ level: 9 }),
};

/** Packs the built app's texts once, beside themselves, rather than at every request. */
export async function precompress(folder: string): Promise<void> {
  const files = await readdir(folder, { recursive: true }).catch(() => []);
  const texts = files
    .filter((file) => /\.(js|css|json|svg|ttf|otf)$/.test(file))
    .map((file) => join(folder, file));
  await Promise.all(texts.flatMap((text) => [pack(text, 'br'), pack(text, 'gz')]));
}

async function pack(file: string, ending: keyof typeof ENCODERS): Promise<void> {
  const packed = `${file}.${ending}`;
  const [source, known] = await Promise.all([stat(file), stat(packed).catch(() => null)]);
  if (known && known.mtimeMs >= source.mtimeMs) return;
  const part = `${packed}.${process.pid}`;
  await pipeline(createReadStream(file), ENCODERS[ending](), createWriteStream(part));
  await rename(part, packed);
}
