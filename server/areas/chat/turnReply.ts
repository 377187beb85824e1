import { randomUUID } from 'node:crypto';
import type { AiReactionNews } from '../../../src/domain/chat/chatTurn';
import type { ProcessTrace } from '../../../src/domain/chat/liveProcess';
import type { Answer, TimedEvent, ToolUse } from './assistantTypes';
import { chunksOf } from './chunksOf';
import type { StoredMessage } from './messageStore';
import type { Answered, RewriteResult, TurnOutcome, TurnReply } from './turnTypes';

interface Frame {
  conversationId: string;
  title: string | null;
  rewrite?: RewriteResult;
  /** The voice call in which it was said. */
  voiceSessionId?: string;
}

/**
 * Makes of the assistant's answers the messages to store, and the events that show them being written. All but the last
 * are finished on the way; what ends the turn is not among the events.
 */
export function composeTurn(
  answers: Answered[],
  { conversationId, title, rewrite, voiceSessionId }: Frame,
): { outcome: TurnOutcome; events: TimedEvent[] } {
  const events: TimedEvent[] = [
    { after: 0, event: { type: 'status', stage: 'thinking', statusKey: thoughtOf(answers) } },
  ];
  if (rewrite) events.unshift({ after: 0, event: { type: 'turn_rewrite', ...rewrite } });

  const replies = answers.map(({ word, answer }, at): TurnReply => {
    const aiReaction = answer.reaction ? reactionTo(word, answer.reaction) : undefined;
    const written = [
      ...(aiReaction ? [{ after: 50, event: { type: 'reaction' as const, ...aiReaction } }] : []),
      ...writingOf(answer),
    ];
    events.push(...written);
    const id = `ai-${randomUUID()}`;
    const reply = {
      response: answer.text,
      ...(answer.action && { action: answer.action }),
      metadata: {
        ...(answer.action && { actionType: answer.action.type }),
        process: traceOf(answer.tools ?? [], written),
        ...(voiceSessionId && { voiceSessionId }),
        ...answer.metadata,
      },
      aiMessageId: id,
      aiClientMessageId: id,
      conversationId,
      ...(aiReaction && { aiReaction }),
    };
    if (at < answers.length - 1)
      events.push({ after: 50, event: { type: 'intermediate_message', ...reply } });
    return reply;
  });

  const last = replies.at(-1);
  if (!last) throw new Error('A turn needs an answer');
  const reply = { ...last, ...(title !== null && { generatedTitle: title }), ...(rewrite && { rewrite }) };
  const stored = replies.map(({ aiMessageId: id, response: text, metadata }) => ({
    id,
    clientId: id,
    text,
    metadata,
  }));
  return { outcome: { reply, replies: stored }, events };
}

/** What the app says while the assistant thinks. */
function thoughtOf(answers: Answered[]): string {
  const tools = answers.flatMap(({ answer }) => answer.tools ?? []);
  if (tools.some(({ kind }) => kind === 'write')) return 'thinking_write';
  return tools.length > 0 ? 'thinking_read' : 'thinking_help';
}

const reactionTo = (word: StoredMessage, emoji: string): AiReactionNews => ({
  emoji,
  userMessageId: word.id,
  ...(word.clientId && { userClientMessageId: word.clientId }),
});

function writingOf({ tools = [], text, events }: Answer): TimedEvent[] {
  const work = tools.flatMap(({ name, ms, hasFailed }): TimedEvent[] => [
    { after: 100, event: { type: 'function_call', name, args: {} } },
    { after: ms, event: { type: 'function_result', name, result: { success: !hasFailed } } },
  ]);
  return [...work, ...(events ?? chunksOf(text))];
}

function traceOf(tools: ToolUse[], written: TimedEvent[]): ProcessTrace {
  return {
    steps: tools.map(({ name, kind, ms, hasFailed }) => ({
      name,
      kind,
      status: hasFailed ? 'error' : 'done',
      durationMs: ms,
    })),
    durationMs: written.reduce((sum, { after }) => sum + after, 0),
    hasSideEffects: tools.some(({ kind, hasFailed }) => kind === 'write' && !hasFailed),
  };
}
