import type { GoalStatus } from '@/domain/goals/goal';
import { dynamicKey, type MessageKey, type Translate } from '@/i18n';

/** A category that the app has no word for is shown as it is stored. */
export const categoryText = (category: string | null | undefined, t: Translate): string =>
  category ? t(dynamicKey('goals', `category_${category.toLowerCase()}`), { defaultValue: category }) : '';

/** Nothing is said of a goal that is simply under way. */
export const goalStatusText = (status: GoalStatus, t: Translate): string =>
  status in STATUS_TEXTS ? t(STATUS_TEXTS[status as keyof typeof STATUS_TEXTS]) : '';

const STATUS_TEXTS = {
  PAUSED: 'goals.status_paused',
  COMPLETED: 'goals.status_completed',
  ABANDONED: 'goals.status_abandoned',
} satisfies Partial<Record<GoalStatus, MessageKey>>;
