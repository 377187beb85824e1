import { isWholeYear, type YearReviewData } from '@/domain/reports/yearReview';
import { i18n } from '@/i18n';
import { apiClient } from '@/services/http/apiClient';

/** What the service has counted of a year. A refusal fails in the app's words, not in the service's. */
export async function fetchYearReview(year: number): Promise<YearReviewData> {
  const { data: reply } = await apiClient.get(`/api/year-review/${year}`);
  if (!reply?.success || !isWholeYear(reply.data)) throw new Error(i18n.t('errors.year_review_load_failed'));
  return reply.data;
}
