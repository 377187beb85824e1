import { useEffect, useState } from 'react';
import type { YearReviewData } from '@/domain/reports/yearReview';
import { i18n } from '@/i18n';
import { fetchYearReview } from '@/services/reports/fetchYearReview';

interface YearReview {
  data: YearReviewData | null;
  isLoading: boolean;
  error: string | null;
}

/** What the service has counted of a year. Nothing of it is kept: the next visit asks anew. */
export function useYearReviewData(year: number) {
  const [review, setReview] = useState<YearReview>({ data: null, isLoading: true, error: null });
  /** Counts up with each wish for another try. */
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    let isWanted = true;
    setReview(({ data }) => ({ data, isLoading: true, error: null }));
    fetchYearReview(year)
      .then(
        (data) => ({ data, error: null }),
        (error: Error) => {
          console.error('[YearReview] Failed to fetch data:', error);
          return { error: error.message || i18n.t('errors.year_review_load_failed') };
        },
      )
      .then((outcome) => {
        if (isWanted) setReview(({ data }) => ({ data, ...outcome, isLoading: false }));
      });
    return () => {
      isWanted = false;
    };
  }, [year, attempt]);

  return { ...review, refetch: () => setAttempt(attempt + 1) };
}
