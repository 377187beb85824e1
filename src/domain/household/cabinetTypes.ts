/** What the cabinet keeps, each with a glyph of the material set. The last one stands for all that is unknown. */
export const CABINET_TYPES = [
  { key: 'daily_necessities', icon: 'bottle-tonic', color: '#3B82F6', emoji: '🧴' },
  { key: 'cosmetics', icon: 'lipstick', color: '#EC4899', emoji: '💄' },
  { key: 'medicine', icon: 'pill', color: '#10B981', emoji: '💊' },
  { key: 'cleaning', icon: 'broom', color: '#F59E0B', emoji: '🧹' },
  { key: 'personal_care', icon: 'toothbrush', color: '#8B5CF6', emoji: '🪥' },
  { key: 'office', icon: 'paperclip', color: '#6B7280', emoji: '📎' },
  { key: 'other', icon: 'package-variant', color: '#9CA3AF', emoji: '📦' },
] as const;

export type CabinetType = (typeof CABINET_TYPES)[number];

export const getTypeConfig = (type: string | null | undefined): CabinetType =>
  CABINET_TYPES.find(({ key }) => key === type) ?? CABINET_TYPES[6];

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
