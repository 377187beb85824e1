import { refuse } from '../../core/endpoint';
import type { MessageStore, StoredMessage } from './messageStore';
import type { TurnInput } from './turnInput';
import type { TurnStore } from './turnStore';
import type { RewriteResult } from './turnTypes';

interface Rewritten {
  conversationId: string;
  /** Null for a message that came without a turn. */
  turnId: number | null;
  /** Whatever is answered anew: also what was sent with the latest message as one turn. */
  words: StoredMessage[];
  result: RewriteResult;
}

/** Takes back the replies to the latest message, and changes its text when it was edited. */
export function rewriter({ messages, turns }: { messages: MessageStore; turns: TurnStore }) {
  return (userId: string, { rewrite, message: text }: TurnInput): Rewritten => {
    const { mode, targetMessageId = '' } = rewrite ?? {};
    if (mode !== 'regenerate' && mode !== 'edit') throw no(400, 'TURN_REWRITE_INVALID');
    const target = messages.find(userId, targetMessageId);
    if (target?.role !== 'user') throw no(404, 'TURN_NOT_FOUND');
    const { conversationId } = target;
    if (turns.isBusy(conversationId)) throw no(409, 'TURN_REWRITE_IN_FLIGHT');
    if (messages.lastOf(conversationId, 'user')?.id !== target.id) throw no(409, 'TURN_NOT_LATEST');
    const content = mode === 'edit' ? text.trim() : target.text;
    if (mode === 'edit' && !content) throw no(400, 'EDIT_CONTENT_REQUIRED');
    const replies = messages.after(target);
    if (replies.some(({ metadata }) => JSON.parse(metadata).process?.hasSideEffects)) {
      throw no(409, 'TURN_HAS_SIDE_EFFECTS');
    }

    for (const reply of replies) messages.remove(reply);
    const changed = messages.note({ ...target, text: content }, { aiReaction: undefined });
    const others = messages
      .ofTurn(target.turnId)
      .filter(({ id, role }) => role === 'user' && id !== target.id);
    const result = {
      mode,
      userMessageId: target.id,
      userClientMessageId: target.clientId ?? target.id,
      removedMessageIds: replies.map(({ id }) => id),
      content,
    } as const;
    return { conversationId, turnId: target.turnId, words: [...others, changed], result };
  };
}

const no = (status: number, code: string) => refuse(status, code, { code });
