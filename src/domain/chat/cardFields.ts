import { i18n } from '@/i18n';
import type { ChatMessageMetadata } from './chatMetadata';

interface HabitRecord {
  id?: number | string;
  title?: string;
  icon?: string;
  color?: string;
  frequency?: string;
}

export const textOf = (id: number | string | null | undefined): string | undefined =>
  id === null || id === undefined || id === '' ? undefined : String(id);

/** What a habit's card shows, of live and of stored replies. */
export const habitFields = ({ id, title, icon, color, frequency }: HabitRecord): ChatMessageMetadata => ({
  habitId: textOf(id),
  habitTitle: title || i18n.t('common.untitled_habit'),
  habitIcon: icon || 'star',
  habitColor: color || '#4A90E2',
  habitFrequency: frequency || 'daily',
});
