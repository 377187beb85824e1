import { INK, TERRACOTTA } from '@/components/ui/theme';

/** The line colour on light and on dark screens. */
export const DOODLE_INK = { light: INK, dark: '#EFE6D3' } as const;

/** The soft fills; they are the same on light and dark screens. */
export const DOODLE_COLORS = {
  blue: '#A9BEDC',
  amber: '#F2C46B',
  sage: '#A9C5A0',
  terracotta: '#E7A38C',
  leaf: '#CFE0BE',
} as const;

/** The colour of a charge from 0 to 100: good, middling or low. */
export function doodleLevelColor(level: number): string {
  if (level >= 60) return '#6E9A6A';
  return level >= 30 ? '#D89A3E' : TERRACOTTA;
}
