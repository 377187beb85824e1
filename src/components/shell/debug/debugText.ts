import type { DebugLogEntry } from '@/store/shell/debug';

/** The log as text to send to somebody, one line an entry. */
export function debugText(logs: readonly DebugLogEntry[]): string {
  return logs
    .map(
      ({ timestamp, tag, message, data }) =>
        `[${clockText(timestamp)}] [${tag}] ${message}${data === undefined ? '' : ` ${JSON.stringify(data)}`}`,
    )
    .join('\n');
}

/** A time of day as 09:05:37. */
export function clockText(timestamp: number): string {
  const time = new Date(timestamp);
  return [time.getHours(), time.getMinutes(), time.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
