import type { MedicationPlan, PillForm } from './medication';

/** What a plan's pill may look like; the first is the colour of a pill that has none. */
export const PILL_COLORS = [
  '#FCD34D',
  '#FB923C',
  '#34D399',
  '#A78BFA',
  '#EF4444',
  '#60A5FA',
  '#F472B6',
  '#FFFFFF',
  '#A16207',
  '#334155',
] as const;

/** How one pill is drawn. */
export interface PillAppearance {
  form?: PillForm;
  /** One or two. */
  colors?: readonly string[];
  /** The user's own pill, in place of a drawn one. */
  cutoutUrl?: string | null;
}

export const planAppearance = ({
  form,
  colors,
  cutoutUrl,
  cutoutStatus,
}: MedicationPlan): PillAppearance => ({
  form,
  colors,
  cutoutUrl: cutoutStatus === 'ready' ? cutoutUrl : null,
});

/** A #RRGGBB colour nearer to white; anything else stays. */
export function lighten(color: string, amount = 0.45): string {
  if (!/^#[\da-f]{6}$/i.test(color)) return color;
  const channels = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
  return `#${channels
    .map((value) => Math.round(value + (255 - value) * amount))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}
