import type { ServedTurn } from '../../../../src/services/chat/chatTurnReply';
import { refuse } from '../../../core/endpoint';
import { refuseByScene, sceneNamed } from '.';

/** Spoils the answer to a plain request in the way that the scene asks for. */
export function faultyReply(reply: ServedTurn | null, text: string): unknown {
  const scene = sceneNamed(text);
  refuseByScene(scene);
  switch (scene) {
    case 'plain refusal':
      throw refuse(200, 'The assistant is resting');
    case 'plain emptiness':
      return { ...reply, response: undefined, action: undefined };
    default:
      return reply;
  }
}
