import type { Translate } from '@/i18n';

/** A few words on how much of a thing was eaten; the same name always gets the same ones. */
export function generateFunDescription(name: string, quantity: number, t: Translate): string {
  let sum = 0;
  for (let i = 0; i < name.length; i++) sum += name.charCodeAt(i);
  return t(`fridge.stats.consumption_description_${((sum % 4) + 1) as 1 | 2 | 3 | 4}`, {
    count: quantity,
    name,
  });
}

/** How far somebody has come in keeping their fridge. */
export function levelText(total: number, t: Translate): string {
  if (total > 100) {
    return t('fridge.stats.master_level', { total, daily: Math.round((total / 365) * 10) / 10 });
  }
  if (total > 50) return t('fridge.stats.good_level', { total });
  return t(total > 10 ? 'fridge.stats.starter_level' : 'fridge.stats.beginner_level');
}
