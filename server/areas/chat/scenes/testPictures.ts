import { crc32, deflateSync } from 'node:zlib';
import type { Hono } from 'hono';

/** Pictures of any size for tests: `/test/assets/400x100.png`. */
export function serveTestPictures(app: Hono): void {
  app.get('/test/assets/:size{\\d{1,4}x\\d{1,4}\\.png}', (c) => {
    const [width = 1, height = 1] = c.req.param('size').split(/[x.]/).map(Number);
    return c.body(new Uint8Array(picture(width, height)), 200, { 'Content-Type': 'image/png' });
  });
}

/** A slope from blue to orange. */
function picture(width: number, height: number): Buffer {
  const row = Buffer.alloc(1 + width * 3);
  for (let x = 0; x < width; x++) {
    const part = x / width;
    row.set([90 + 150 * part, 140, 220 - 140 * part], 1 + x * 3);
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  head.set([8, 2], 8);
  const rows = deflateSync(Buffer.concat(Array(height).fill(row)));
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    part('IHDR', head),
    part('IDAT', rows),
    part('IEND', Buffer.alloc(0)),
  ]);
}

function part(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const framed = Buffer.alloc(body.length + 8);
  framed.writeUInt32BE(data.length, 0);
  body.copy(framed, 4);
  framed.writeUInt32BE(crc32(body), body.length + 4);
  return framed;
}
