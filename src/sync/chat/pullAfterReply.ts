import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { replyHasSideEffects } from '@/domain/chat/turnReplies';
import type { ChatAction } from '@/domain/socket/protocol';
import { clock } from '@/platform/clock';
import { syncIncremental } from '@/sync/syncEngine';

/** The service tells of its change at the same moment; one pull takes both in. */
const DELAY_MS = 100;

/** Takes in what the assistant did: its reply tells that it changed something, but not all of what. */
export function pullAfterReply({
  message,
  action,
}: {
  message: ChatMessageRecord;
  action?: ChatAction;
}): void {
  const hasWritten = replyHasSideEffects(message);
  if (!hasWritten && !isAboutTasks(action?.type ?? '')) return;
  const types = hasWritten ? undefined : (['tasks'] as const);
  clock.setTimeout(() => void syncIncremental(types, undefined, { hasNews: true }), DELAY_MS);
}

const isAboutTasks = (type: string) => type.includes('TASK') || type.startsWith('RECURRENCE_TEMPLATE_');
