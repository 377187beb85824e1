import { clock } from '@/platform/clock';
import { randomBase36 } from '@/platform/randomId';

/** Names a call, and holds its beginning: `voiceCallStartMs` reads it. */
export const newVoiceSessionId = (): string => `vs-${clock.now()}-${randomBase36(5)}`;

/** The time in a session id, such as "vs-1715328000000-ab12c". */
export function voiceCallStartMs(sessionId: string): number | undefined {
  const start = Number(sessionId.split('-')[1]);
  return Number.isFinite(start) && start > 0 ? start : undefined;
}
