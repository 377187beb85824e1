import type { ActionCard } from '@/domain/home/actionCard';
import type { MessageKey, Translate } from '@/i18n';

export const ENERGY_COLOR = { HIGH: '#34D399', MEDIUM: '#FB923C', LOW: '#60A5FA' } as const;

const ENERGY_KEYS = {
  HIGH: 'whats_next.energy_level_high',
  MEDIUM: 'whats_next.energy_level_medium',
  LOW: 'whats_next.energy_level_low',
} as const;

const CARD_TYPE_KEYS: Record<string, MessageKey> = {
  HYDRATE: 'whats_next.card_type_hydrate',
  REST: 'whats_next.card_type_rest',
  EXERCISE: 'whats_next.card_type_exercise',
  MEAL: 'whats_next.card_type_meal',
  SLEEP: 'whats_next.card_type_sleep',
};

export const cardTypeLabel = ({ cardType }: ActionCard, t: Translate): string =>
  t(CARD_TYPE_KEYS[cardType] ?? 'whats_next.card_type_action');

/** Null for a card that says nothing of its energy. */
export function energyOfCard({ energyLevel }: ActionCard, t: Translate) {
  if (!energyLevel || !(energyLevel in ENERGY_COLOR)) return null;
  return { color: ENERGY_COLOR[energyLevel], label: t(ENERGY_KEYS[energyLevel]) };
}

/** 45 m, 2 h; null for something that takes no fixed time. */
export function formatMinutes(minutes: number, t: Translate): { number: string; unit: string } | null {
  if (minutes <= 0) return null;
  if (minutes % 60 === 0) return { number: String(minutes / 60), unit: t('focus.hours_short') };
  return { number: String(minutes), unit: t('focus.minutes_short') };
}
