/** A random UUID where the platform offers one, else null. */
export function randomUuid(): string | null {
  const platform = globalThis as { crypto?: { randomUUID?: () => string } };
  return platform.crypto?.randomUUID?.() ?? null;
}

/** `length` random characters from 0-9 and a-z. */
export function randomBase36(length: number): string {
  let text = '';
  while (text.length < length) text += Math.random().toString(36).slice(2);
  return text.slice(0, length);
}
