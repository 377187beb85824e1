import { appStorage } from '@/platform/storage';
import { type QueuedRequest, readQueuedRequests } from './queuedRequest';

const KEY = 'pending_requests_queue';

/** The queue's items and their copy on the device. */
export class StoredRequests {
  items: readonly QueuedRequest[] = [];
  isRead = false;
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
    this.items = [...this.parse(text), ...added];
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
      await appStorage.setItem(KEY, JSON.stringify([...this.settled, ...this.items]));
    } catch (error) {
      console.log('[RequestQueue] 持久化队列失败:', error);
    }
  }
}
