import { AxiosError, type AxiosResponse } from 'axios';
import type { SyncOperation, SyncPushResponse } from '@/domain/sync/syncWire';
import type { Task } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';

/** For tests: a service that keeps tasks, and a line to it that can fail in every way. */
export class FakeService {
  readonly tasks = new Map<number, Task>();
  /** What was asked, as "PUT /api/tasks/1" or, in a push, "update status". */
  readonly log: string[] = [];
  /** "down": nothing arrives. "deaf": the service acts, but its answer is lost. A number refuses changes. */
  state: 'up' | 'down' | 'deaf' | number = 'up';
  /** Requests wait for it before they arrive. */
  gate: Promise<void> = Promise.resolve();
  /** Refuses pushes of more operations. */
  longestPush = Infinity;
  private lastId = 100;

  readonly client = {
    get: (path: string) => this.answer('GET', path),
    post: (path: string, body: object) => this.answer('POST', path, body),
    put: (path: string, body: object) => this.answer('PUT', path, body),
    delete: (path: string) => this.answer('DELETE', path),
  };

  /** Stores a task as another device would change it. */
  store(fields: Partial<Task>): Task {
    const held = this.find(fields.clientId ?? fields.id);
    if (held && Date.parse(fields.clientUpdatedAt ?? '') < Date.parse(held.clientUpdatedAt ?? ''))
      return held;
    const id = held?.id ?? fields.id ?? ++this.lastId;
    const now = new Date().toISOString();
    const last = held ?? makeTask({ id, clientUpdatedAt: now });
    const task = { ...last, ...fields, id, serverUpdatedAt: now };
    this.tasks.set(id, task);
    return task;
  }

  private find(key: string | number | null | undefined): Task | undefined {
    return [...this.tasks.values()].find(
      ({ id, clientId }) => clientId === key || String(id) === String(key),
    );
  }

  private async answer(method: string, path: string, body?: object): Promise<{ data: unknown }> {
    await this.gate;
    if (this.state === 'down') throw new AxiosError('Network Error');
    const isPush = path === '/api/sync/push';
    if (!isPush) this.log.push(`${method} ${path}`);
    if (typeof this.state === 'number' && method !== 'GET' && !isPush) throw refused(this.state);
    const data = isPush
      ? this.push((body as { operations: SyncOperation[] }).operations)
      : this.act(method, path, body);
    if (this.state === 'deaf') throw new AxiosError('Network Error');
    return { data: { success: true, data } };
  }

  private act(method: string, path: string, body: Partial<Task> = {}): unknown {
    const id = Number(path.split('/').at(-1));
    if (method === 'POST') return this.store(body);
    const held = this.tasks.get(id);
    if (!held) throw refused(404);
    if (method === 'PUT') return this.store({ ...body, id });
    if (method === 'DELETE') this.tasks.delete(id);
    return method === 'DELETE' ? { nextInstanceId: null } : held;
  }

  private push(operations: SyncOperation[]): SyncPushResponse {
    if (operations.length > this.longestPush) throw refused(413);
    const results = operations.map(({ id, type, entityId, data, clientUpdatedAt }) => {
      this.log.push(
        `${type} ${Object.keys(data ?? {})
          .filter((key) => !key.startsWith('client'))
          .join()}`,
      );
      const held = this.find(entityId);
      if (typeof this.state === 'number' || (!held && type !== 'create')) return [id, { status: 'refused' }];
      if (held && type === 'delete') this.tasks.delete(held.id);
      const task = held && type === 'delete' ? held : this.store({ ...data, id: held?.id, clientUpdatedAt });
      return [id, { status: 'ok', serverId: task.id, serverUpdatedAt: task.serverUpdatedAt }];
    });
    return { results: Object.fromEntries(results) };
  }
}

const refused = (status: number) =>
  new AxiosError('Request failed', 'ERR_BAD_REQUEST', undefined, null, { status } as AxiosResponse);
