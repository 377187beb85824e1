import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { createReadStream, mkdirSync, renameSync, rmSync } from 'node:fs';
import { mkdir, readdir, rm, stat, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { Readable } from 'node:stream';
import { bodyLimit } from 'hono/body-limit';
import { z } from 'zod';
import { clock } from '../../src/platform/clock';
import type { Area, Service } from '../core/area';
import { whenIdle } from '../core/database';
import { endpoint, Refusal, refuse } from '../core/endpoint';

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
/** Longer than any file takes to be written, also by another instance on the same data. */
const PART_LIFE_MS = 60 * 60_000;

/**
 * Files lie under names that the service makes up: `<user>/<random>.<kind>`. Others see only the second half, which
 * doesn't tell whose they are; older addresses have both.
 */
const FILE = /^(?:[A-Za-z0-9_-]+\/)?[0-9a-f-]{36}\.([a-z]{3,4})$/;

export const storage: Area = {
  name: 'storage',
  migrations: [
    `CREATE TABLE files (
      name TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES user(id) ON DELETE CASCADE, bytes INTEGER NOT NULL
    ) STRICT;
    CREATE INDEX files_of_user ON files (user_id, bytes)`,
  ],
  resume: removeOldParts,
  endpoints: (service) => [
    endpoint({
      method: 'POST',
      path: '/api/storage/generate-upload-url',
      // The client's file name is of no use here.
      body: z.object({ contentType: z.string() }),
      handle({ user, body, serviceUrl }) {
        const file = nameFile(user.id, body.contentType);
        checkRoom(service, file);
        const expires = clock.now() + URL_LIFE_MS;
        const query = new URLSearchParams({
          expires: String(expires),
          signature: sign(service.secrets.uploads, file, expires),
        });
        return {
          signedUrl: `${serviceUrl}/uploads/${file}?${query}`,
          publicUrl: publicUrl(serviceUrl, file),
        };
      },
    }),
  ],

  routes(app, service) {
    const { db, secrets, settings } = service;
    const findOwner = db.prepare<[string], string>('SELECT user_id FROM files WHERE name = ?').pluck();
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
        try {
          await save(service, file, await c.req.arrayBuffer());
          return c.body(null, 200);
        } catch (error) {
          if (error instanceof Refusal) return c.text(error.error, error.status as 403);
          throw error;
        }
      },
    );

    app.get('/files/*', async (c) => {
      const file = c.req.path.slice('/files/'.length);
      const ending = FILE.exec(file)?.[1];
      const type = [...KINDS.keys()].find((kind) => KINDS.get(kind) === ending);
      const path = join(settings.dataDir, 'files', findOwner.get(file) ?? '', file);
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
  await save(service, file, bytes);
  return publicUrl(serviceUrl, file);
}

/** Where one of the user's own files lies, by its address; null for any other address. */
export function fileOf({ db, settings }: Service, userId: string, url: string): string | null {
  const name = url.slice(url.lastIndexOf('/files/') + '/files/'.length);
  if (!FILE.test(name)) return null;
  const find = db.prepare<[string, string], string>('SELECT name FROM files WHERE name = ? AND user_id = ?');
  return find.get(basename(name), userId) ? join(settings.dataDir, 'files', userId, basename(name)) : null;
}

/**
 * The address of one of the user's own pictures. Others see it, so it lies nowhere else: that place would learn who
 * looks at it.
 */
export function ownPicture(service: Service, serviceUrl: string, userId: string, url: string): string {
  const file = fileOf(service, userId, url);
  if (!file) throw refuse(400, 'This is no picture of yours');
  return publicUrl(serviceUrl, file);
}

export function removeFiles({ settings }: Service, userId: string): void {
  rmSync(join(settings.dataDir, 'files', userId), { recursive: true, force: true });
}

/** What a service was writing when it was killed. */
async function removeOldParts({ settings }: Service): Promise<void> {
  const folder = join(settings.dataDir, 'files');
  const names = await readdir(folder).catch(() => []);
  for (const name of names.filter((one) => one.endsWith('.part'))) {
    const part = join(folder, name);
    const found = await stat(part).catch(() => null);
    if (found && found.mtimeMs < clock.now() - PART_LIFE_MS) await rm(part, { force: true });
  }
}

function nameFile(userId: string, type: string): string {
  const ending = KINDS.get(type);
  if (!ending) throw refuse(415, 'Only pictures can be uploaded');
  return `${userId}/${randomUUID()}.${ending}`;
}

const publicUrl = (serviceUrl: string, file: string) => `${serviceUrl}/files/${basename(file)}`;

async function save(service: Service, file: string, bytes: ArrayBuffer): Promise<void> {
  const { db, settings } = service;
  const part = join(settings.dataDir, 'files', `${randomUUID()}.part`);
  const path = join(settings.dataDir, 'files', file);
  await mkdir(dirname(part), { recursive: true });
  try {
    // A reader never meets half a file, and a full disk keeps none.
    await writeFile(part, Buffer.from(bytes));
    await whenIdle(db);
    const userId = dirname(file);
    // Nothing may come back once an account's files have been removed.
    if (!db.prepare('SELECT 1 FROM user WHERE id = ?').get(userId))
      throw refuse(403, 'This account no longer exists');
    checkRoom(service, file, bytes.byteLength);
    db.prepare('INSERT OR REPLACE INTO files VALUES (?, ?, ?)').run(basename(file), userId, bytes.byteLength);
    mkdirSync(dirname(path), { recursive: true });
    renameSync(part, path);
  } finally {
    rmSync(part, { force: true });
  }
}

function checkRoom({ db, settings }: Service, file: string, bytes = 1): void {
  const others = db.prepare<[string, string], number>(
    'SELECT total(bytes) FROM files WHERE user_id = ? AND name != ?',
  );
  const used = others.pluck().get(dirname(file), basename(file)) ?? 0;
  if (used + bytes > settings.userRoom.pictures) {
    throw refuse(413, 'There is no room for more pictures of yours');
  }
}

function sign(secret: string, file: string, expires: number): string {
  return createHmac('sha256', secret).update(`${file}\n${expires}`).digest('base64url');
}
