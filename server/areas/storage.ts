import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { createReadStream, mkdirSync, renameSync, rmSync } from 'node:fs';
import { mkdir, stat, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { Readable } from 'node:stream';
import { bodyLimit } from 'hono/body-limit';
import { z } from 'zod';
import { clock } from '../../src/platform/clock';
import type { Area, Service } from '../core/area';
import { endpoint, refuse } from '../core/endpoint';

/** What may be uploaded, with the ending it is kept under. Nothing here can run in a browser. */
const KINDS = new Map([
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
  ['image/webp', 'webp'],
  ['image/gif', 'gif'],
  ['image/heic', 'heic'],
  ['image/heif', 'heif'],
]);
const MAX_BYTES = 10 * 1024 * 1024;
const URL_LIFE_MS = 10 * 60_000;

/** Files have names that the service makes up: `<user>/<random>.<kind>`. */
const FILE = /^[A-Za-z0-9_-]+\/[0-9a-f-]{36}\.([a-z]{3,4})$/;

export const storage: Area = {
  name: 'storage',
  endpoints: ({ secrets }) => [
    endpoint({
      method: 'POST',
      path: '/api/storage/generate-upload-url',
      // The client's file name is of no use here.
      body: z.object({ contentType: z.string() }),
      handle({ user, body, serviceUrl }) {
        const file = nameFile(user.id, body.contentType);
        const expires = clock.now() + URL_LIFE_MS;
        const query = new URLSearchParams({
          expires: String(expires),
          signature: sign(secrets.uploads, file, expires),
        });
        return {
          signedUrl: `${serviceUrl}/uploads/${file}?${query}`,
          publicUrl: `${serviceUrl}/files/${file}`,
        };
      },
    }),
  ],

  routes(app, service) {
    const { secrets, settings } = service;
    app.put(
      '/uploads/*',
      bodyLimit({ maxSize: MAX_BYTES, onError: (c) => c.text('The file is too large', 413) }),
      async (c) => {
        const file = c.req.path.slice('/uploads/'.length);
        const expires = Number(c.req.query('expires'));
        const expected = Buffer.from(sign(secrets.uploads, file, expires));
        const given = Buffer.from(c.req.query('signature') ?? '');
        const signed = given.length === expected.length && timingSafeEqual(given, expected);
        if (!signed || expires < clock.now()) return c.text('This upload address is not valid', 403);
        if (KINDS.get(c.req.header('content-type') ?? '') !== FILE.exec(file)?.[1])
          return c.text('Another kind of file', 415);
        const isSaved = await save(service, file, await c.req.arrayBuffer());
        return isSaved ? c.body(null, 200) : c.text('This account no longer exists', 403);
      },
    );

    app.get('/files/*', async (c) => {
      const file = c.req.path.slice('/files/'.length);
      const ending = FILE.exec(file)?.[1];
      const type = [...KINDS.keys()].find((kind) => KINDS.get(kind) === ending);
      const path = join(settings.dataDir, 'files', file);
      const found = type && (await stat(path).catch(() => null));
      if (!type || !found) return c.notFound();
      return c.body(Readable.toWeb(createReadStream(path)) as ReadableStream, 200, {
        'Content-Type': type,
        'Content-Length': String(found.size),
        'X-Content-Type-Options': 'nosniff',
        'Cache-Control': 'public, max-age=31536000, immutable',
      });
    });
  },
};

/** Keeps a picture that came with a request, and answers its address. */
export async function storeImage(
  service: Service,
  serviceUrl: string,
  userId: string,
  type: string,
  bytes: ArrayBuffer,
): Promise<string> {
  if (bytes.byteLength > MAX_BYTES) throw refuse(413, 'The file is too large');
  const file = nameFile(userId, type);
  if (!(await save(service, file, bytes))) throw refuse(403, 'This account no longer exists');
  return `${serviceUrl}/files/${file}`;
}

export function removeFiles({ settings }: Service, userId: string): void {
  rmSync(join(settings.dataDir, 'files', userId), { recursive: true, force: true });
}

function nameFile(userId: string, type: string): string {
  const ending = KINDS.get(type);
  if (!ending) throw refuse(415, 'Only pictures can be uploaded');
  return `${userId}/${randomUUID()}.${ending}`;
}

/** Whether the account is still there: nothing may come back once its files have been removed. */
async function save({ db, settings }: Service, file: string, bytes: ArrayBuffer): Promise<boolean> {
  const part = join(settings.dataDir, 'files', `${randomUUID()}.part`);
  const path = join(settings.dataDir, 'files', file);
  await mkdir(dirname(part), { recursive: true });
  // A reader never meets half a file.
  await writeFile(part, Buffer.from(bytes));
  const isKept = !!db.prepare('SELECT 1 FROM user WHERE id = ?').get(file.split('/')[0]);
  if (isKept) {
    mkdirSync(dirname(path), { recursive: true });
    renameSync(part, path);
  } else rmSync(part);
  return isKept;
}

function sign(secret: string, file: string, expires: number): string {
  return createHmac('sha256', secret).update(`${file}\n${expires}`).digest('base64url');
}
