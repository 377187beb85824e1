import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'none' };

export default lazyScreen(
  async () => (await import('@/components/reports/yearReview/YearReviewScreen')).YearReviewScreen,
);
