import { rmSync } from 'node:fs';
import type { SeededAccount } from '../../server/core/scenes';
import { type TestServer, testServer } from '../../server/testServer';

/** Small, so that devices turn many of them. */
const PAGE_SIZE = 9;

/** The real service, which goes down now and then and comes back with the same data. */
export class Service {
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

  ask: TestServer['ask'] = (...question) => {
    if (!this.server) throw new Error('The service is down');
    return this.server.ask(...question);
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
