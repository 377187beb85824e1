import { DEFAULT_HEALTH_CARDS, type HealthCardId, readHealthCards } from '@/domain/health/healthCards';
import { appStorage } from '@/platform/storage';

const KEY = 'health_cards_v1';

/** The cards that the user wants to see, in their order. */
export async function getHealthCards(): Promise<readonly HealthCardId[]> {
  try {
    const stored = readHealthCards(JSON.parse((await appStorage.getItem(KEY)) || 'null'));
    return stored ?? DEFAULT_HEALTH_CARDS;
  } catch {
    return DEFAULT_HEALTH_CARDS;
  }
}

export async function setHealthCards(ids: readonly HealthCardId[]): Promise<void> {
  try {
    await appStorage.setItem(KEY, JSON.stringify(ids));
  } catch {
    // The older choice stays.
  }
}
