/** The cards that the health screen can show under the pillbox, in the order in which they are offered. */
export const HEALTH_CARD_CATALOG = [
  { id: 'activity', half: true },
  { id: 'sleep', half: true },
  { id: 'hrv', half: true },
  { id: 'cycle', half: true },
  { id: 'mood', half: false },
  { id: 'today_extras', half: false },
  { id: 'cardio', half: false },
  { id: 'body', half: false },
  { id: 'mobility', half: false },
  { id: 'running', half: false },
  { id: 'metabolic', half: false },
  { id: 'life', half: false },
] as const;

export type HealthCardId = (typeof HEALTH_CARD_CATALOG)[number]['id'];

export const DEFAULT_HEALTH_CARDS: readonly HealthCardId[] = ['activity', 'sleep', 'hrv', 'cycle'];

/** What somebody has chosen, as it was stored; null for what is no choice. An empty one is. */
export function readHealthCards(stored: unknown): HealthCardId[] | null {
  if (!Array.isArray(stored)) return null;
  return stored.filter((id) => HEALTH_CARD_CATALOG.some((card) => card.id === id));
}

/** Two half cards in a row share it; one that stands alone keeps its half. */
export function healthCardRows(ids: readonly HealthCardId[]): HealthCardId[][] {
  const rows: HealthCardId[][] = [];
  for (const id of ids) {
    const last = rows.at(-1);
    if (last?.length === 1 && isHalf(id) && last.every(isHalf)) last.push(id);
    else rows.push([id]);
  }
  return rows;
}

export const isHalf = (id: HealthCardId): boolean =>
  HEALTH_CARD_CATALOG.some((card) => card.id === id && card.half);
