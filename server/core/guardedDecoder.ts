import type { Socket } from 'socket.io';
import { Decoder } from 'socket.io-parser';
import { isTangled } from './isTangled';

/** More than any device needs to say whose it is. */
const LONGEST_GREETING = 10_000;

/** Reads what comes over one connection. Until that is somebody's, it takes a short greeting and nothing else. */
export class GuardedDecoder extends Decoder {
  private isGreeted = false;
  private isTrusted = false;

  /** To be called once it is known whose connection it is. */
  static trust({ client }: Pick<Socket, 'client'>): void {
    // The library gives no other way to it.
    const { decoder } = client as unknown as { decoder: GuardedDecoder };
    decoder.isTrusted = true;
  }

  /** What it throws ends the connection. */
  override add(packet: string | Buffer): void {
    if (!this.isTrusted && (this.isGreeted || packet.length > LONGEST_GREETING)) {
      throw new Error('Nobody is signed in on this connection');
    }
    if (typeof packet === 'string' && isTangled(packet)) throw new Error('Nobody sends so many parts');
    this.isGreeted = true;
    super.add(packet);
  }
}
