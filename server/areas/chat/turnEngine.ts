import { clock } from '../../../src/platform/clock';
import type { Service } from '../../core/area';
import { type Call, Refusal, refuse } from '../../core/endpoint';
import { assistant } from './assistant';
import type { TimedEvent } from './assistantTypes';
import { tellChat } from './chatNews';
import { conversationStore } from './conversationStore';
import { idsOf, messageStore, type StoredMessage } from './messageStore';
import { notifyOfMessage } from './notifyOfMessage';
import { titleFrom } from './titleFrom';
import type { TurnInput } from './turnInput';
import { composeTurn } from './turnReply';
import { rewriter } from './turnRewrite';
import { turnStore } from './turnStore';
import type { Answered, Asker, TurnReply } from './turnTypes';

export type StartedTurn =
  /** It was answered before: the same reply again, and nothing happens twice. */
  | { state: 'answered'; reply: TurnReply }
  | { state: 'running'; turnId: number; events: TimedEvent[] }
  /** The user's messages are stored, and a retry under the same id may bring the reply. */
  | { state: 'failed'; error: string };

export type TurnEngine = ReturnType<typeof turnEngine>;

/**
 * Leads a turn from the user's words to the stored reply, whichever way it came. `start` does all that the turn does,
 * in one transaction with the user's messages, and keeps the reply aside; `finish` puts it into the conversation.
 * What lies between them is only for the eye, so a turn that the end of the service broke off lacks nothing.
 * Both run in their caller's transaction.
 */
export function turnEngine(service: Service) {
  const { db, settings } = service;
  const conversations = conversationStore(db);
  const messages = messageStore(db);
  const turns = turnStore(db);
  const rewrite = rewriter({ messages, turns });
  const answer = assistant(service, messages);

  /** A message that is there already was sent again, or is answered anew. */
  function storeWords(userId: string, conversationId: string, turnId: number, input: TurnInput) {
    const { message: content, clientMessageId, images, messageKind, batchMessages = [] } = input;
    const { taskMentions, quotedMessage, voiceSessionId, chatMode } = input;
    const single = { content, clientMessageId, images, messageKind };
    return (batchMessages.length > 1 ? batchMessages : [single]).map((entry) => {
      const { content: text, clientMessageId: clientId, messageKind, images } = entry;
      const known = clientId === undefined ? undefined : messages.find(userId, clientId);
      if (known) return messages.save({ ...known, turnId });
      const mode = { chatMode: chatMode ?? undefined };
      const metadata = { messageKind, taskMentions, quotedMessage, voiceSessionId, ...mode };
      return messages.add({ userId, conversationId, turnId, clientId, role: 'user', text, metadata, images });
    });
  }

  function react(answers: Answered[]): void {
    for (const { word, answer } of answers) {
      if (!answer.reaction) continue;
      const aiReaction = { emoji: answer.reaction, createdAt: new Date(clock.now()).toISOString() };
      messages.note(word, { aiReaction });
    }
  }

  return {
    start(asker: Asker, input: TurnInput): StartedTurn {
      const { userId, push } = asker;
      const { clientMessageId = null } = input;
      const known = clientMessageId === null ? undefined : turns.find(userId, clientMessageId);
      if (known?.status === 'running') throw refuse(409, IN_FLIGHT, { code: IN_FLIGHT });
      if (known?.status === 'done') {
        if (!known.outcome) throw refuse(410, 'This message was deleted');
        return { state: 'answered', reply: known.outcome.reply };
      }

      const rewritten = input.rewrite && rewrite(userId, input);
      const conversationId = rewritten?.conversationId ?? known?.conversationId ?? input.conversationId;
      const conversation = conversationId
        ? conversations.get(userId, conversationId)
        : conversations.main(userId);
      const turnId = rewritten?.turnId ?? known?.id ?? turns.add(userId, conversation.id, clientMessageId);
      const tries = turns.begin(turnId);
      const words = rewritten?.words ?? storeWords(userId, conversation.id, turnId, input);
      const newest = words.at(-1);
      if (!rewritten && newest) tellChat(push, conversation, { event: 'message_added', ...idsOf(newest) });
      for (const messageId of rewritten?.result.removedMessageIds ?? []) {
        tellChat(push, conversation, { event: 'message_deleted', messageId }, { sourceClientId: null });
      }
      if (rewritten) {
        const { userMessageId: messageId, userClientMessageId: clientMessageId } = rewritten.result;
        // Devices keep what a copy leaves out.
        const metadataPatch = { aiReaction: null };
        tellChat(push, conversation, { event: 'message_updated', messageId, clientMessageId, metadataPatch });
      }

      try {
        // A transaction in the caller's: a failure undoes what the assistant did and keeps what the user wrote.
        return db.transaction((): StartedTurn => {
          const isUntitled = !conversation.isMain && !conversation.title;
          const title = isUntitled ? titleFrom(words.map(({ text }) => text)) : null;
          const answers = answer({ asker, input, conversation, words, tries });
          const { voiceSessionId } = input;
          const frame = {
            conversationId: conversation.id,
            title,
            rewrite: rewritten?.result,
            voiceSessionId,
          };
          const { outcome, events } = composeTurn(answers, frame);
          react(answers);
          if (title) conversations.rename(conversation.id, title);
          turns.keep(turnId, outcome);
          return { state: 'running', turnId, events };
        })();
      } catch (error) {
        turns.fail(turnId);
        if (error instanceof Refusal) return { state: 'failed', error: error.error };
        settings.log(`✗ chat turn: ${error instanceof Error ? error.stack : error}`);
        return { state: 'failed', error: 'The assistant could not answer. Please try again.' };
      }
    },

    /** Null when its conversation has been deleted meanwhile. */
    finish(turnId: number, push: Call['push']): TurnReply | null {
      const turn = turns.get(turnId);
      if (!turn?.outcome) return null;
      const { reply, replies } = turn.outcome;
      // Another instance on the same data may have been faster.
      if (turn.status === 'done') return reply;
      const { userId, conversationId } = turn;
      const added = replies.map((reply) =>
        messages.add({ ...reply, userId, conversationId, turnId, role: 'model' }),
      );
      const last = added.at(-1) as StoredMessage;
      conversations.touch(conversationId, last.at);
      turns.finish(turnId, { reply, replies: [] });
      const conversation = conversations.get(userId, conversationId);
      const { generatedTitle } = reply;
      tellChat(push, conversation, { event: 'message_added', ...idsOf(last) });
      if (generatedTitle) {
        tellChat(push, conversation, { event: 'conversation_updated', conversationTitle: generatedTitle });
      }
      if (!conversation.isPrivate) notifyOfMessage(service, last);
      return reply;
    },

    /** Turns that the end of the service broke off. */
    interrupted: () => turns.running(),
  };
}

const IN_FLIGHT = 'DUPLICATE_REQUEST_IN_FLIGHT';
