import type { Translate } from '@/i18n';

/** As the service counted; the entries that came with it may be fewer. */
export interface BatchCounts {
  totalProcessed: number;
  successCount: number;
  failureCount: number;
}

export type BatchOutcome = 'all_success' | 'partial_success' | 'all_failed';

export function batchOutcomeOf({ successCount, failureCount }: BatchCounts): BatchOutcome {
  if (failureCount <= 0) return 'all_success';
  return successCount === 0 ? 'all_failed' : 'partial_success';
}

interface Named {
  name: string;
  /** Undefined for an entry that doesn't say. */
  success?: boolean;
}

/** The first three names of what went well, or of what failed when nothing did. */
export function batchSummary(
  entries: readonly Named[],
  { successCount, failureCount }: BatchCounts,
  t: Translate,
): string {
  if (successCount <= 0 && failureCount <= 0) return '';
  const shown = entries.filter(({ success }) => success === successCount > 0);
  return (
    shown
      .slice(0, 3)
      .map(({ name }) => name)
      .join('、') + (shown.length > 3 ? t('common.etc') : '')
  );
}
