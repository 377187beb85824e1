import { habitDoodleFor } from '@/domain/vocabulary';
import type { DoodleName } from '@/domain/vocabulary/doodleNames';
import type { Translate } from '@/i18n';

/** What the cabinet keeps, each with a glyph of the material set. The last one stands for all that is unknown. */
export const CABINET_TYPES = [
  { key: 'daily_necessities', icon: 'bottle-tonic', color: '#3B82F6', emoji: '🧴', doodle: 'lotion' },
  { key: 'cosmetics', icon: 'lipstick', color: '#EC4899', emoji: '💄', doodle: 'lipstick' },
  { key: 'medicine', icon: 'pill', color: '#10B981', emoji: '💊', doodle: 'pill' },
  { key: 'cleaning', icon: 'broom', color: '#F59E0B', emoji: '🧹', doodle: 'broom' },
  { key: 'personal_care', icon: 'toothbrush', color: '#8B5CF6', emoji: '🪥', doodle: 'toothbrush' },
  { key: 'office', icon: 'paperclip', color: '#6B7280', emoji: '📎', doodle: 'paperclip' },
  { key: 'other', icon: 'package-variant', color: '#9CA3AF', emoji: '📦', doodle: 'box' },
] as const satisfies { key: string; icon: string; color: string; emoji: string; doodle: DoodleName }[];

type CabinetType = (typeof CABINET_TYPES)[number];

export const getTypeConfig = (type: string | null | undefined): CabinetType =>
  CABINET_TYPES.find(({ key }) => key === type) ?? CABINET_TYPES[6];

/** The user's words for a category; one that is called like a type bears its name in their language. */
export function getCategoryDisplayName(name: string, t: Translate): string {
  const type = CABINET_TYPES.find(({ key }) => key === name.trim().toLowerCase().replace(/\s+/g, '_'));
  return type ? t(`cabinet.types.${type.key}`) : name;
}

/** The drawing for an item's emoji; null where only the emoji itself can show it. */
export function cabinetEmojiDoodle(icon: string): DoodleName | null {
  const type = CABINET_TYPES.find(({ emoji }) => emoji === icon);
  if (type) return type.doodle;
  return isEmoji(icon) ? (habitDoodleFor(icon) ?? null) : null;
}

/** Older items bear the name of a glyph instead. */
export const isEmoji = (icon: string): boolean => /[^\0-\x7f]/.test(icon);

export const CABINET_UNITS = [
  'piece',
  'item',
  'box',
  'bottle',
  'bag',
  'pack',
  'tube',
  'roll',
  'set',
] as const;

/** How long a unit may last, with the text of each. */
export const QUICK_CONSUMPTION_DAYS_OPTIONS = [
  { label: '1_week', value: 7 },
  { label: '2_weeks', value: 14 },
  { label: '1_month', value: 30 },
  { label: '2_months', value: 60 },
  { label: '3_months', value: 90 },
  { label: '6_months', value: 180 },
  { label: '1_year', value: 365 },
] as const;

/** Colours for how much of a thing is left; the same in both themes. */
export const CONSUMPTION_STATUS_CONFIGS = {
  full: { status: 'full', color: '#10B981', bgColor: '#D1FAE5' },
  high: { status: 'high', color: '#22C55E', bgColor: '#DCFCE7' },
  medium: { status: 'medium', color: '#EAB308', bgColor: '#FEF9C3' },
  low: { status: 'low', color: '#F97316', bgColor: '#FFEDD5' },
  critical: { status: 'critical', color: '#EF4444', bgColor: '#FEE2E2' },
  empty: { status: 'empty', color: '#6B7280', bgColor: '#F3F4F6' },
  no_tracking: { status: 'no_tracking', color: '#9CA3AF', bgColor: '#F9FAFB' },
} as const;

/** By the percentage that is left. */
export function getConsumptionStatusConfig(percentage: number) {
  const { empty, critical, low, medium, high, full } = CONSUMPTION_STATUS_CONFIGS;
  if (percentage <= 0) return empty;
  if (percentage <= 10) return critical;
  if (percentage <= 25) return low;
  if (percentage <= 50) return medium;
  return percentage <= 75 ? high : full;
}
