import { fileURLToPath } from 'node:url';
import { type App, buildApp, type World } from '../buildApp';
import { Device } from '../device';
import { Network } from '../network';
import { Random } from '../random';
import { disturb, heal } from '../run';
import { Service } from '../service';
import { dateAt, VirtualTime } from '../virtualTime';
import { judgeChats } from './verdict';

export type ChatApp = typeof import('./app');

const MINUTE = 60_000;
const SENDS = 300;

export interface ChatOutcome {
  complaints: string[];
  /** What happened, line by line. */
  diary: string[];
}

let apps: Promise<Record<'phone' | 'browser', (world: World) => App>> | null = null;

async function builtApps() {
  const entry = fileURLToPath(new URL('./app.ts', import.meta.url));
  return { phone: await buildApp('phone', entry), browser: await buildApp('browser', entry) };
}

/** Two devices of one account talk with the assistant while everything goes wrong that can; in the end all has to fit. */
export async function runChatChaos(seed: number, sends = SENDS): Promise<ChatOutcome> {
  apps ??= builtApps();
  const start = await apps;
  const random = new Random(seed);
  const time = new VirtualTime(Date.UTC(2026, 0, 1) + random.below(365 * 24 * 60) * MINUTE);
  const { Date: realDate } = globalThis;
  globalThis.Date = dateAt(() => time.now);
  const service = await Service.start({ syncPageSize: 500 });
  const diary: string[] = [];
  const said: Said = new Map();
  try {
    const devices = (['phone', 'browser'] as const).map((name) => {
      const log = (text: string) =>
        diary.push(`${new Date(time.now).toISOString().slice(5, 23)} ${name}: ${text}`);
      const network = new Network(service, random, log);
      const parts = { name, platform: name, start: start[name], time, random, network, service, log };
      const device = new Device(parts);
      device.disk.onWritten = noteStored(said);
      device.signIn(service.account.cookie);
      device.startApp();
      return device;
    });
    await time.pass(5000);

    while (said.size < sends) {
      await time.pass(random.chance(0.8) ? random.below(900) : random.below(20_000));
      const device = random.pick(devices) as Device;
      if (random.chance(0.15)) await disturb(device, service, time, random);
      else if (device.app && device.isSettled) act(device, random, said);
    }
    await heal(devices, service, time);
    const stored = [...said.keys()].filter((text) => said.get(text)?.isStored);
    return { complaints: await judgeChats(devices, service, stored, time), diary };
  } finally {
    await service.end();
    globalThis.Date = realDate;
  }
}

/** What was written, in which conversation, and whether its device has had the time to store both. */
type Said = Map<string, { id: string; isStored: boolean }>;

function noteStored(said: Said): Device['disk']['onWritten'] {
  const records: Record<string, string> = {};
  return (key, value) => {
    records[key] = String(value);
    const { 'chat-storage-v2': chats = '', 'conversation-storage': list = '' } = records;
    for (const [text, one] of said) {
      const isListed = !one.id.startsWith('temp-') || list.includes(one.id);
      if (!one.isStored && isListed && chats.includes(`"${text}"`)) one.isStored = true;
    }
  };
}

/** Apps whose chat was opened: the next start begins anew. */
const opened = new WeakSet<ChatApp>();

function act(device: Device, random: Random, said: Said): void {
  const app = device.app as ChatApp;
  const { log } = device.parts;
  if (!opened.has(app)) {
    opened.add(app);
    app.followOpenChat();
    return void app.loadConversations().catch(() => undefined);
  }
  const id = random.chance(0.02) ? app.newChat() : random.pick(app.conversationIds());
  if (!id) return;
  void app.openChat(id);
  const messages = app.messages(id);
  const failed = messages.find(({ _status }) => _status === 'failed');
  const isAnswered = messages[0]?.isUser === false && !messages[0]._isStreaming;
  const deed = random.weighted({ say: 12, retry: failed ? 6 : 0, regenerate: isAnswered ? 2 : 0 });
  if (deed === 'retry' && failed) {
    log(`tries ${failed.content} again`);
    void app.retry(id, failed);
  } else if (deed === 'regenerate') {
    log(`wants another reply in ${id}`);
    void app.rewrite(id, 'regenerate');
  } else {
    const text = `m${said.size}.`;
    log(`says ${text} in ${id}`);
    said.set(text, { id, isStored: false });
    void app.send(id, text);
    if (random.chance(0.1)) device.killApp(random.below(6), 3000);
  }
}
