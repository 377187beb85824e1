import { appStorage } from '@/platform/storage';
import { type QueuedRequest, readQueuedRequests } from './queuedRequest';

const KEY = 'pending_requests_queue';

/** The queue's items and their copy on the device. */
export class StoredRequests {
  items: readonly QueuedRequest[] = [];
  isRead = false;
  /** All that were ever held here: what else the copy has comes from another tab of the browser. */
  private readonly known = new Set<string>();
  /** What goes from the copy, whoever added it. */
  private removals: ((item: QueuedRequest) => boolean)[] = [];
  /** Taken out, but not yet of the copy. */
  private settled: readonly QueuedRequest[] = [];
  private reading: Promise<void> | null = null;
  private lastWrite: Promise<void> = Promise.resolve();
  private nextWrite: Promise<void> | null = null;

  /** Puts the stored items before those that came meanwhile; after a failure the next call tries again. */
  read(): Promise<void> {
    if (this.isRead) return Promise.resolve();
    this.reading ??= this.readOnce().finally(() => {
      this.reading = null;
    });
    return this.reading;
  }

  /**
   * Resolves once everything changed so far is stored, and never fails. Changes that come while a write runs share
   * the next one. Before the stored items are read, nothing may take their place.
   */
  write(): Promise<void> {
    if (!this.isRead) return Promise.resolve();
    this.nextWrite ??= this.lastWrite.then(() => {
      this.nextWrite = null;
      return this.writeOnce();
    });
    this.lastWrite = this.nextWrite;
    return this.nextWrite;
  }

  async add(item: QueuedRequest): Promise<void> {
    this.known.add(item.id);
    this.items = [...this.items, item];
    await this.read();
    await this.write();
  }

  async removeAll(isRemoved: (item: QueuedRequest) => boolean): Promise<void> {
    const removeNow = () => {
      this.items = this.items.filter((item) => !isRemoved(item));
      this.settled = this.settled.filter((item) => !isRemoved(item));
    };
    removeNow();
    if (!this.isRead) {
      await this.read();
      removeNow();
    }
    this.removals.push(isRemoved);
    await this.write();
  }

  /** Takes an item out now, and of the copy once `until` has resolved. */
  async settle(id: string, until: Promise<void>): Promise<void> {
    const settled = this.items.find((item) => item.id === id);
    if (!settled) return;
    this.items = this.items.filter((item) => item !== settled);
    this.settled = [...this.settled, settled];
    await until.catch(() => undefined);
    this.settled = this.settled.filter((item) => item !== settled);
    await this.write();
  }

  private async readOnce(): Promise<void> {
    let text: string | null;
    try {
      text = await appStorage.getItem(KEY);
    } catch (error) {
      console.log('[RequestQueue] 初始化失败:', error);
      return;
    }
    const added = this.items;
    const stored = this.parse(text);
    for (const { id } of stored) this.known.add(id);
    this.items = [...stored, ...added];
    this.isRead = true;
    if (added.length > 0) await this.write();
  }

  /** A text that can't be read will never be: the queue goes on without it. */
  private parse(text: string | null): QueuedRequest[] {
    try {
      return readQueuedRequests(text);
    } catch (error) {
      console.log('[RequestQueue] 初始化失败:', error);
      return [];
    }
  }

  private async writeOnce(): Promise<void> {
    try {
      const ofOthers = await this.readOthers();
      await appStorage.setItem(KEY, JSON.stringify([...ofOthers, ...this.settled, ...this.items]));
    } catch (error) {
      console.log('[RequestQueue] 持久化队列失败:', error);
    }
  }

  /** Another tab writes the same record. It sends its items itself, or the next run does. */
  private async readOthers(): Promise<QueuedRequest[]> {
    const removals = this.removals.splice(0);
    const stored = this.parse(await appStorage.getItem(KEY).catch(() => null));
    return stored.filter(
      (item) => !this.known.has(item.id) && !removals.some((isRemoved) => isRemoved(item)),
    );
  }
}
