import { rmSync } from 'node:fs';
import type { SeededAccount } from '../../server/core/scenes';
import { type TestServer, testServer } from '../../server/testServer';
import type { PushOrigin } from '../../src/domain/socket/protocol';

/** Small, so that devices turn many of them. */
const PAGE_SIZE = 9;

/** The real service, which goes down now and then and comes back with the same data. */
export class Service {
  /** Hear of each change of tasks, and who made it. */
  readonly followers = new Set<(origin: PushOrigin) => void>();

  private constructor(
    private server: TestServer | null,
    private readonly dataDir: string,
    readonly account: SeededAccount,
  ) {}

  static async start(): Promise<Service> {
    const server = await testServer({ syncPageSize: PAGE_SIZE, webDir: '' });
    return new Service(server, server.dataDir, await server.seed());
  }

  get isUp(): boolean {
    return this.server !== null;
  }

  async goDown(): Promise<void> {
    const { server } = this;
    this.server = null;
    await server?.close();
  }

  async comeBack(): Promise<void> {
    this.server ??= await testServer({ dataDir: this.dataDir, syncPageSize: PAGE_SIZE, webDir: '' });
  }

  ask: TestServer['ask'] = async (method, path, body, asking) => {
    if (!this.server) throw new Error('The service is down');
    const answer = await this.server.ask(method, path, body, asking);
    const isChange = method !== 'GET' && /^\/api\/(tasks|sync)/.test(path) && answer.status < 300;
    const origin = { sourceClientId: asking?.headers?.['x-client-id'] };
    if (isChange) for (const follower of [...this.followers]) follower(origin);
    return answer;
  };

  /** What the service tells the account's owner. */
  async read<T>(path: string): Promise<T> {
    return (await this.ask('GET', path, undefined, { token: this.account.token })).body.data;
  }

  async end(): Promise<void> {
    await this.goDown();
    rmSync(this.dataDir, { recursive: true, force: true });
  }
}
