import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function YearReviewRoute() {
  return <PlaceholderScreen title="year_review.title" />;
}
