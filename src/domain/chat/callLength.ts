import { runningTime } from '@/domain/time/runningTime';
import { type ChatMessageRecord, messageTime } from './chatMessage';

interface KnownTimes {
  /** As this device noted them, in milliseconds. */
  answeredAt?: number;
  endedAt?: number;
  /** When the call began, as its id says. */
  startedAt?: number;
}

/**
 * How long a voice call took, such as 03:27 or 1:02:05: by what this device has noted, else by what the service says,
 * else by the times of its messages, the oldest first.
 */
export function callLength(messages: readonly ChatMessageRecord[], times: KnownTimes): string {
  const [start, end] = callSpan(messages, times);
  return runningTime(Math.floor((end - start) / 1000));
}

function callSpan(
  messages: readonly ChatMessageRecord[],
  { answeredAt, endedAt, startedAt }: KnownTimes,
): [start: number, end: number] {
  const begun = answeredAt ?? startedAt;
  if (endedAt !== undefined && begun !== undefined) return [begun, endedAt];
  for (const { metadata } of messages) {
    const { voiceCallStartedAt: start, voiceCallEndedAt: end } = metadata ?? {};
    if (typeof start === 'number' && typeof end === 'number') return [start, end];
  }
  const times = messages.map(messageTime);
  const first = times[0] ?? 0;
  return [Math.min(startedAt ?? first, first), times.at(-1) ?? first];
}
