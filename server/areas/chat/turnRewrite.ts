import type { Db } from '../../core/database';
import { refuse } from '../../core/endpoint';
import { messageStore } from './messageStore';
import type { TurnInput } from './turnInput';
import { turnStore } from './turnStore';

/** So far back the latest message of a user is looked for. */
const LOOKED_AT = 100;

/** Takes back the replies to the latest message, and changes its text when it was edited. */
export function rewriter(db: Db) {
  const messages = messageStore(db);
  const turns = turnStore(db);
  return (userId: string, { mode, targetMessageId }: NonNullable<TurnInput['rewrite']>, text: string) => {
    const target = messages.find(userId, targetMessageId);
    if (target?.role !== 'user') throw refuseTurn(404, 'TURN_NOT_FOUND');
    const { conversationId, turnId } = target;
    if (turns.get(turnId)?.status === 'running') throw refuseTurn(409, 'TURN_REWRITE_IN_FLIGHT');
    const latest = messages.latest(conversationId, LOOKED_AT);
    const place = latest.findIndex(({ role }) => role === 'user');
    if (latest[place]?.id !== target.id) throw refuseTurn(409, 'TURN_NOT_LATEST');
    const content = mode === 'edit' ? text.trim() : target.text;
    if (mode === 'edit' && !content) throw refuseTurn(400, 'EDIT_CONTENT_REQUIRED');
    // What the assistant has said unasked since then stays.
    const replies = latest.slice(0, place).filter((one) => one.turnId === turnId);
    if (replies.some(({ metadata }) => JSON.parse(metadata).process?.hasSideEffects))
      throw refuseTurn(409, 'TURN_HAS_SIDE_EFFECTS');

    for (const reply of replies) messages.remove(reply);
    const changed = messages.note({ ...target, text: content }, { aiReaction: undefined });
    const ids = { userMessageId: target.id, userClientMessageId: target.clientId ?? target.id };
    const sentAlong = latest.filter((one) => turnId && one.turnId === turnId && one.role === 'user').slice(1);
    return {
      id: turnId ?? undefined,
      conversationId,
      /** Whatever is answered anew: also what was sent with the latest message as one turn. */
      words: [...sentAlong.reverse(), changed],
      result: { mode, ...ids, removedMessageIds: replies.map(({ id }) => id), content },
    };
  };
}

export const refuseTurn = (status: number, code: string) => refuse(status, code, { code });
