import { type PushOrigin, pushes } from '../../src/domain/socket/protocol';
import type { Life } from './life';
import type { Network } from './network';
import type { Service } from './service';

const LOOK_MS = 1000;
const LATENCY_MS = 30;

type Listener = (payload?: unknown) => void;

/** As much of a socket as tells a device that tasks have changed, as long as the service can be reached. */
export class LiveConnection {
  connected = false;
  /** The app wants to be connected. */
  active = true;
  readonly io = { on() {}, off() {} };
  private readonly listeners = new Map<string, Listener[]>();

  constructor(
    private readonly life: Life,
    private readonly network: Network,
    private readonly service: Service,
  ) {
    service.followers.add(this.hear);
    this.look();
  }

  on(event: string, listener: Listener): void {
    this.listeners.set(event, [...(this.listeners.get(event) ?? []), listener]);
  }

  off(): void {
    this.listeners.clear();
  }

  connect(): this {
    if (!this.active) this.service.followers.add(this.hear);
    this.active = true;
    return this;
  }

  disconnect(): this {
    this.active = false;
    this.service.followers.delete(this.hear);
    this.settle();
    return this;
  }

  private look = (): void => {
    this.settle();
    this.life.after(LOOK_MS, this.look);
  };

  private settle(): void {
    const isUp = this.active && this.service.isUp && this.network.link !== 'none';
    if (isUp === this.connected) return;
    this.connected = isUp;
    this.tell(isUp ? 'connect' : 'disconnect');
  }

  private hear = (origin: PushOrigin): void => {
    this.life.after(LATENCY_MS, () => {
      if (this.connected && this.network.link !== 'none') this.tell(pushes.taskUpdate, origin);
    });
  };

  private tell(event: string, payload?: unknown): void {
    for (const listener of this.listeners.get(event) ?? []) listener(payload);
  }
}
