import type { Service } from '../../core/area';
import { type Endpoint, endpoint, Refusal } from '../../core/endpoint';
import { faultyReply } from './scenes/faultyReply';
import type { TurnEngine } from './turnEngine';
import { turnInput } from './turnInput';

/** A turn as a plain request: for a device without a live connection, or one that lost it on the way. */
export const turnEndpoint = ({ settings }: Service, engine: TurnEngine): Endpoint =>
  endpoint({
    method: 'POST',
    path: '/api/ai/chat',
    body: turnInput,
    handle({ user, body, push }) {
      const turn = engine.start({ userId: user.id, push }, body);
      if (turn instanceof Refusal) return turn;
      const reply = engine.finish(turn.turnId, push);
      return settings.test ? faultyReply(reply, body.message) : reply;
    },
  });
