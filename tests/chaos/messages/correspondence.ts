import { isDeepStrictEqual } from 'node:util';
import type { Device } from '../device';
import type { Service } from '../service';
import type { VirtualTime } from '../virtualTime';

export type MessageApp = typeof import('./app');

interface Letter {
  device: string;
  text: string;
  /** It was stored, and nothing may lose it from then on. */
  counts: boolean;
}

/** What was written, and whether it is where it should be. */
export class Correspondence {
  readonly letters: Letter[] = [];

  constructor(
    private readonly conversationId: string,
    private readonly note: (text: string) => void,
  ) {}

  noteStored = (key: string, value: unknown): void => {
    if (key !== 'pending_requests_queue') return;
    for (const letter of this.letters) if (String(value).includes(letter.text)) letter.counts = true;
  };

  write(device: string, app: MessageApp): void {
    app.open(this.conversationId);
    const text = `<${this.letters.length + 1} ${device}>`;
    this.letters.push({ device, text, counts: false });
    this.note(`${device}: writes ${text}`);
    void app.write(text).catch((error) => this.note(`${device}: fails: ${error.message}`));
  }

  /** Whoever wrote something sees it from then on, once, and nothing twice. */
  glanceAt(device: string, app: MessageApp): string[] {
    app.open(this.conversationId);
    const shown = app.shown().map(({ content }) => content);
    const twice = shown.filter((text, at) => shown.indexOf(text) !== at);
    return twice.map((text) => `${device} shows ${text} twice: ${shown.join(' ')}`);
  }

  async judge(devices: Device[], service: Service, time: VirtualTime): Promise<string[]> {
    const stored = await this.historyOf(service);
    const complaints: string[] = [];
    for (const { text, counts } of this.letters) {
      const times = stored.filter((one) => one === text).length;
      if (times > 1 || (counts && times === 0)) complaints.push(`${text} arrived ${times} times`);
    }
    for (const { name, app } of devices) {
      const numbers = stored
        .filter((text) => text.includes(name))
        .map((text) => Number.parseInt(text.slice(1), 10));
      if (numbers.some((number, at) => number < (numbers[at - 1] ?? 0))) {
        complaints.push(`What ${name} wrote has the order ${numbers.join(' ')}`);
      }
      const screen = app as MessageApp | null;
      if (!screen) return [...complaints, `${name} does not run`];
      screen.open(this.conversationId);
      void screen.reopen();
      await time.pass(MINUTE);
      for (let pages = 0; screen.hasOlder() && pages < this.letters.length; pages++) {
        void screen.loadOlder();
        await time.pass(MINUTE);
      }
      const shown = screen.shown();
      const texts = shown.map(({ content }) => content);
      if (!isDeepStrictEqual(texts, stored) || shown.some(({ _status }) => _status !== 'sent')) {
        complaints.push(`${name} shows ${texts.join(' ')}, not ${stored.join(' ')}`);
      }
    }
    return complaints;
  }

  /** From the top. */
  private async historyOf(service: Service): Promise<string[]> {
    const texts: string[] = [];
    for (let page = 1, hasMore = true; hasMore; page++) {
      const query = new URLSearchParams({
        conversationId: this.conversationId,
        page: `${page}`,
        pageSize: '100',
      });
      const answer = await service.read<{ messages: { content: string }[]; hasMore: boolean }>(
        `/api/dm/history?${query}`,
      );
      texts.push(...answer.messages.map(({ content }) => content));
      hasMore = answer.hasMore;
    }
    return texts.reverse();
  }
}

const MINUTE = 60_000;
