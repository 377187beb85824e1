import type { MessageKey, Translate } from '@/i18n';
import { hasUnsupportedTokens, parseRruleTokens } from './rruleTokens';

export type RepeatPreset = 'none' | 'daily' | 'weekly' | 'monthly' | 'yearly' | 'custom';
/** The presets whose rule is made by controls. */
export type SimpleRepeatPreset = Exclude<RepeatPreset, 'none' | 'custom'>;

/** What the repeat editor offers, in its order. */
export const REPEAT_PRESETS = [
  { id: 'none', icon: 'ban' },
  { id: 'daily', icon: 'sun-o' },
  { id: 'weekly', icon: 'calendar-check-o' },
  { id: 'monthly', icon: 'calendar-o' },
  { id: 'yearly', icon: 'calendar' },
  { id: 'custom', icon: 'code' },
] as const satisfies readonly { id: RepeatPreset; icon: string }[];

export const getRepeatPresetLabelKey = (id: RepeatPreset): MessageKey => `task_form.repeat_option_${id}`;

/** The place of a weekday in the list is its number, Sunday 0. */
export const WEEKDAY_TOKENS = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'] as const;
export type WeekdayToken = (typeof WEEKDAY_TOKENS)[number];

export const WEEKDAY_TOKEN_TO_INDEX: Partial<Record<string, number>> = Object.fromEntries(
  WEEKDAY_TOKENS.map((token, index) => [token, index]),
);

export const WEEKDAY_LABEL_KEYS: Record<WeekdayToken, MessageKey> = {
  SU: 'task_form.weekday.su',
  MO: 'task_form.weekday.mo',
  TU: 'task_form.weekday.tu',
  WE: 'task_form.weekday.we',
  TH: 'task_form.weekday.th',
  FR: 'task_form.weekday.fr',
  SA: 'task_form.weekday.sa',
};

export type MonthlyWeekPosition = 1 | 2 | 3 | 4 | -1;

/** The nearest position that the editor offers; -1 is the last week. */
export function normalizeMonthlyWeekPosition(position: number): MonthlyWeekPosition {
  if (position < 0) return -1;
  return position === 2 || position === 3 || position === 4 ? position : 1;
}

export const formatMonthlyDay = (day: number, t: Translate): string =>
  day === -1 ? t('task_form.repeat_monthly_last_day') : String(day);

export function formatMonthlyWeek(position: number, t: Translate): string {
  if (position === -1) return t('task_form.repeat_monthly_week_last');
  const known = position === 2 || position === 3 || position === 4 ? position : 1;
  return t(`task_form.repeat_monthly_week_${known}`);
}

export const formatMonthlyDayOfWeek = (index: number, t: Translate): string =>
  t(WEEKDAY_LABEL_KEYS[WEEKDAY_TOKENS[index] ?? 'MO']);

const LIMITS = ['FREQ', 'INTERVAL', 'COUNT', 'UNTIL'];

/** The tokens that each preset's editor can show. */
const PRESETS_BY_FREQUENCY: Partial<Record<string, { id: RepeatPreset; tokens: string[] }>> = {
  DAILY: { id: 'daily', tokens: LIMITS },
  WEEKLY: { id: 'weekly', tokens: [...LIMITS, 'BYDAY'] },
  MONTHLY: { id: 'monthly', tokens: [...LIMITS, 'BYMONTHDAY', 'BYDAY', 'BYSETPOS'] },
  YEARLY: { id: 'yearly', tokens: [...LIMITS, 'BYMONTH', 'BYMONTHDAY'] },
};

/** The preset that can edit a rule. */
export function derivePresetFromRrule(rule: string | null | undefined): RepeatPreset {
  const tokens = parseRruleTokens(rule ?? '');
  if (!tokens.FREQ || tokens.FREQ === 'NONE') return 'none';
  const preset = PRESETS_BY_FREQUENCY[tokens.FREQ];
  return preset && !hasUnsupportedTokens(tokens, preset.tokens) ? preset.id : 'custom';
}

/** The preset of a frequency, whatever else its rule holds. */
export const presetOfFrequency = (frequency: string | undefined): RepeatPreset | undefined =>
  PRESETS_BY_FREQUENCY[frequency ?? '']?.id;
