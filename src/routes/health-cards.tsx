import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function HealthCardsRoute() {
  return <PlaceholderScreen title="health.titles.cards" />;
}
