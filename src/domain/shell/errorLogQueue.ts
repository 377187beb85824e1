export interface ClientErrorLogEntry {
  /** Where the error arose, in a word. */
  source: string;
  message: string;
  context?: Record<string, unknown>;
  /** ISO time. */
  occurredAt: string;
}

const MAX_ENTRIES = 100;

export function appendEntry(queue: ClientErrorLogEntry[], entry: ClientErrorLogEntry): ClientErrorLogEntry[] {
  return [...queue, entry].slice(-MAX_ENTRIES);
}

/** Takes out the entries that were sent; new ones may have pushed some of them out already. */
export function withoutSent(
  queue: ClientErrorLogEntry[],
  sent: readonly ClientErrorLogEntry[],
): ClientErrorLogEntry[] {
  const gone = new Set(sent.map((entry) => JSON.stringify(entry)));
  return queue.filter((entry) => !gone.has(JSON.stringify(entry)));
}

/** The queue as it was stored; a damaged one counts as empty. */
export function parseQueue(text: string | undefined): ClientErrorLogEntry[] {
  try {
    const value: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(value) ? value : [];
  } catch {
    return [];
  }
}

export function messageOf(error: unknown): string {
  if (error instanceof Error) {
    const { code } = error as { code?: unknown };
    return code ? `[${code}] ${error.message}` : error.message;
  }
  if (typeof error === 'string') return error;
  try {
    return JSON.stringify(error) ?? String(error);
  } catch {
    return String(error);
  }
}
