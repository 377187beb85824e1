const DAY_MS = 86_400_000;
const DAYS_UNKNOWN = 7;

interface Named {
  nickname?: string | null;
  email?: string | null;
}

/** What to call the user: the nickname, else the e-mail's part before the at sign; empty when there is neither. */
export function displayName(user: Named | null | undefined): string {
  return user?.nickname?.trim() || user?.email?.split('@')[0] || '';
}

/** Whole days since a moment; a week when it is not known. */
export function daysSince(createdAt: string | null | undefined, now: number): number {
  const since = createdAt ? Date.parse(createdAt) : Number.NaN;
  return Number.isNaN(since) ? DAYS_UNKNOWN : Math.max(0, Math.floor((now - since) / DAY_MS));
}
