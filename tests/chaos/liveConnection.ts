import { type ChatStreamEvent, pushes, requests, type SocketReply } from '../../src/domain/socket/protocol';
import type { Life } from './life';
import type { Network } from './network';
import type { Service } from './service';

const LOOK_MS = 1000;
const LATENCY_MS = 30;
/** Between two events of a turn. */
const EVENT_MS = 80;

type Listener = (payload?: unknown) => void;

type Answer = (failure: Error | null, reply?: SocketReply) => void;

/**
 * As much of a socket as tells a device what others have changed, and carries turns with the assistant, as long as the
 * service can be reached.
 */
export class LiveConnection {
  connected = false;
  /** The app wants to be connected. */
  active = true;
  readonly io = { on() {}, off() {} };
  /** Counts the connections: what one carried doesn't come over the next. */
  private connections = 0;
  /** The start of the service that it is connected to. */
  private start = 0;
  private readonly listeners = new Map<string, Listener[]>();

  constructor(
    private readonly life: Life,
    private readonly network: Network,
    private readonly service: Service,
    private readonly clientId: string,
    private readonly userId: () => string,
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

  emit(): void {}

  timeout(ms: number) {
    return {
      emit: (event: string, turn: { turnId: string; request: object }, answer: Answer) => {
        const timer = this.life.after(ms, () => answer(new Error('operation has timed out')));
        if (event !== requests.chatTurnStart || !this.life.goesOn()) return;
        this.startTurn(turn, (reply) => {
          timer();
          answer(null, reply);
        });
      },
    };
  }

  /** The service gets it, or it is lost with the connection; so is each event on its way back. */
  private startTurn(
    { turnId, request }: { turnId: string; request: object },
    accept: (reply: SocketReply) => void,
  ) {
    const { connections } = this;
    const isThere = () => this.connected && this.connections === connections && this.network.reachesService;
    const later = (ms: number, run: () => void) => this.life.after(ms, () => isThere() && run());
    this.life.outlivedBy(LATENCY_MS, async () => {
      if (!isThere() || !this.service.isUp) return;
      const { answer, events } = await this.service.stream(request, this.clientId);
      later(LATENCY_MS, () => accept(answer));
      events.forEach((event: ChatStreamEvent, at) => {
        later(LATENCY_MS + (at + 1) * EVENT_MS, () => this.tell(pushes.chatTurnEvent, { turnId, event }));
      });
    });
  }

  private look = (): void => {
    this.settle();
    this.life.after(LOOK_MS, this.look);
  };

  private settle(): void {
    const { isUp, starts } = this.service;
    const canBe = this.active && isUp && this.network.reachesService;
    if (this.connected && (!canBe || starts !== this.start)) {
      this.connected = false;
      this.tell('disconnect');
    }
    if (!canBe || this.connected) return;
    this.connected = true;
    this.start = starts;
    this.connections++;
    this.tell('connect');
  }

  private hear = (userId: string, event: string, payload: unknown, except?: string | null): void => {
    if (userId !== this.userId() || except === this.clientId) return;
    this.life.after(LATENCY_MS, () => {
      if (this.connected && this.network.reachesService) this.tell(event, payload);
    });
  };

  private tell(event: string, payload?: unknown): void {
    for (const listener of this.listeners.get(event) ?? []) listener(payload);
  }
}
