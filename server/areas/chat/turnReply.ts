import type { ProcessTrace } from '../../../src/domain/chat/liveProcess';
import type { ChatStreamEvent } from '../../../src/domain/socket/protocol';
import type { ServedTurn } from '../../../src/services/chat/chatTurnReply';
import type { Answered, ToolUse } from './assistantTypes';
import type { TurnOutcome } from './turnStore';

interface TimedEvent {
  /** Milliseconds after the one before. */
  after: number;
  event: ChatStreamEvent;
}

/**
 * Makes of the assistant's answers the messages to store, and the events that show them being written. All but the last
 * are finished on the way; what ends the turn is not among the events.
 */
export function composeTurn(
  answers: Answered[],
  conversationId: string,
  voiceSessionId?: string,
): TurnOutcome & { events: TimedEvent[] } {
  const thinking = { type: 'status', stage: 'thinking', statusKey: thoughtOf(answers) } as const;
  const events: TimedEvent[] = [{ after: 0, event: thinking }];
  const replies: TurnOutcome['replies'] = [];
  let reply: ServedTurn = {};
  for (const { id, word, answer } of answers) {
    if (replies.length > 0) events.push({ after: 50, event: { type: 'intermediate_message', ...reply } });
    const { text, action, reaction: emoji, tools = [] } = answer;
    const ofWord = { userMessageId: word.id, userClientMessageId: word.clientId ?? undefined };
    const aiReaction = emoji ? { emoji, ...ofWord } : undefined;
    const written: TimedEvent[] = [...tools.flatMap(useOf), ...chunksOf(text)];
    if (aiReaction) written.unshift({ after: 50, event: { type: 'reaction', ...aiReaction } });
    events.push(...written);
    const of = { answeredId: word.id, actionType: action?.type };
    const metadata = { ...of, process: traceOf(tools, written), voiceSessionId, ...answer.metadata };
    replies.push({ id, clientId: id, text, metadata });
    const ids = { aiMessageId: id, aiClientMessageId: id, conversationId };
    reply = { response: text, action, metadata, ...ids, aiReaction };
  }
  return { reply, replies, events };
}

/** What the app says while the assistant thinks. */
function thoughtOf(answers: Answered[]): string {
  const kinds = answers.flatMap(({ answer }) => answer.tools?.map(({ kind }) => kind) ?? []);
  return kinds.includes('write') ? 'thinking_write' : kinds[0] ? 'thinking_read' : 'thinking_help';
}

const useOf = ({ name, ms }: ToolUse): TimedEvent[] => [
  { after: 100, event: { type: 'function_call', name, args: {} } },
  { after: ms, event: { type: 'function_result', name, result: { success: true } } },
];

const traceOf = (tools: ToolUse[], written: TimedEvent[]): ProcessTrace => ({
  steps: tools.map(({ ms: durationMs, ...tool }) => ({ status: 'done', ...tool, durationMs })),
  durationMs: written.reduce((sum, { after }) => sum + after, 0),
  hasSideEffects: tools.some(({ kind }) => kind === 'write'),
});

const words = new Intl.Segmenter(undefined, { granularity: 'word' });
/** Long replies come in larger pieces, so that none takes much longer than ten seconds. */
const MOST_CHUNKS = 200;

/** A reply as it is written: a few words at a time, never half a character. */
function chunksOf(text: string): TimedEvent[] {
  const size = Math.max(6, text.length / MOST_CHUNKS);
  const events: TimedEvent[] = [];
  let start = 0;
  for (const { segment, index } of words.segment(text)) {
    const end = index + segment.length;
    if (end - start < size && end < text.length) continue;
    const [content, accumulated] = [text.slice(start, end), text.slice(0, end)];
    events.push({ after: events.length ? 45 : 250, event: { type: 'chunk', content, accumulated } });
    start = end;
  }
  return events;
}
