import type { ChatHistoryView } from '@/domain/chat/messageHistory';

/** The subjects that the service sorts messages by, and "all" for any. */
export const CATEGORIES = [
  'all',
  'work',
  'learning',
  'life',
  'wellness',
  'finance',
  'social',
  'idea',
  'chat',
] as const;

/** What the user has chosen to see of the history. */
export interface ChatHistoryFilters extends ChatHistoryView {
  category: (typeof CATEGORIES)[number];
  keyword: string | null;
}

export const NO_FILTERS: ChatHistoryFilters = {
  category: 'all',
  keyword: null,
  messageType: 'user',
  sortOrder: 'newest',
  dateRange: { startDate: null, endDate: null },
};

/** What the header's parts get to show and to change the filters. */
export interface FilterProps {
  filters: ChatHistoryFilters;
  onChange: (change: Partial<ChatHistoryFilters>) => void;
}

/**
 * Why no message is shown. `searching`: the service's answer is on its way; `narrowed`: there may be some without the
 * filters.
 */
export type HistorySituation = 'searching' | 'failed' | 'narrowed' | 'empty';
