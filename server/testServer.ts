import assert from 'node:assert/strict';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { io, type Socket } from 'socket.io-client';
import { SOCKET_PATH } from '../src/domain/socket/protocol';
import { areas } from './areas';
import type { Area } from './core/area';
import type { Mail } from './core/outbox';
import type { SeededAccount } from './core/scenes';
import type { ServiceSettings } from './core/settings';
import { startServer } from './startServer';
import { USERS_ZONE } from './testZones';

interface Answer {
  status: number;
  headers: Headers;
  // biome-ignore lint/suspicious/noExplicitAny: tests read whatever came
  body: any;
}

interface Asking {
  token?: string;
  headers?: Record<string, string>;
}

/** A really started service on a free port, with data of its own; the app's pages come with a `webDir`. */
export async function testServer(options: Partial<ServiceSettings> = {}, extraAreas: Area[] = []) {
  const dataDir = options.dataDir ?? mkdtempSync(join(tmpdir(), 'corvanta-'));
  const own = { port: 0, test: true, demo: false, log: () => {}, dataDir, webDir: '' };
  const sockets: Socket[] = [];
  const server = await startServer({ ...own, ...options }, [...areas, ...extraAreas]);

  async function ask(method: string, path: string, body?: unknown, asking: Asking = {}): Promise<Answer> {
    const isPlain = typeof body === 'string' || body instanceof FormData;
    const response = await fetch(new URL(path, server.url), {
      method,
      body: isPlain ? body : JSON.stringify(body),
      headers: {
        ...(!(body instanceof FormData) && { 'content-type': 'application/json' }),
        // To pack and unpack each answer takes a twentieth of all that tests do.
        'accept-encoding': 'identity',
        // As the phone's auth client does; a browser sends its page's origin instead.
        ...(!asking.headers?.origin && { 'expo-origin': 'corvanta://' }),
        ...(asking.token && { authorization: `Bearer ${asking.token}` }),
        ...asking.headers,
      },
    });
    const text = await response.text();
    const isJson = response.headers.get('content-type')?.includes('json');
    return { status: response.status, headers: response.headers, body: isJson ? JSON.parse(text) : text };
  }

  const seed = async (scene = 'empty', email?: string, timezone = USERS_ZONE): Promise<SeededAccount> =>
    (await ask('POST', '/test/seed', { scene, email, timezone })).body;

  /** Somebody's device, at first with a new account. */
  async function device(account?: { token: string }) {
    const { token } = account ?? (await seed());
    const refused = async (method: string, path: string, body?: unknown) => {
      const answer = await ask(method, `/api/${path}`, body, { token });
      return { status: answer.status, ...answer.body };
    };
    return {
      token,
      refused,
      /** Fails the test unless it is answered well. */
      async ask(method: string, path: string, body?: unknown) {
        const answer = await refused(method, path, body);
        assert.equal(answer.status, 200, `${method} ${path}: ${JSON.stringify(answer.error)}`);
        return answer.data;
      },
      /** Its live connection. */
      async connect(clientId = '') {
        const auth = { token, clientId };
        const socket = io(server.url, {
          path: SOCKET_PATH,
          auth,
          transports: ['websocket'],
          forceNew: true,
        });
        sockets.push(socket);
        await new Promise<void>((resolve) => socket.once('connect', resolve));
        return socket;
      },
    };
  }

  const lastMail = async (to: string) => ((await ask('GET', `/test/mails?to=${to}`)).body as Mail[]).at(-1);

  return {
    ...server,
    /** A test that failed leaves its connections open, and they would keep the process waiting. */
    async close() {
      for (const socket of sockets) socket.close();
      await server.close();
    },
    dataDir,
    ask,
    seed,
    device,
    lastMail,
    /** The newest code that was mailed to an address. */
    mailedCode: (email: string) =>
      mailed(email, async () => JSON.stringify((await lastMail(email)) ?? '').match(/\b\d{6}\b/)?.[0]),
    /** Opens the newest link that was mailed to an address, and answers the page that it leads to. */
    openMailedLink: async (email: string): Promise<string> =>
      (await fetch(await mailed(email, async () => (await lastMail(email))?.link))).text(),
  };
}

/** Some mails go out after the answer to what asked for them. */
async function mailed(to: string, find: () => Promise<string | undefined>): Promise<string> {
  for (let tries = 0; tries < 500; tries++) {
    const found = await find();
    if (found) return found;
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  throw new Error(`Nothing was mailed to ${to}`);
}

export type TestServer = Awaited<ReturnType<typeof testServer>>;
