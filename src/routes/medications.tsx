import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function MedicationsRoute() {
  return <PlaceholderScreen title="health.titles.medications" />;
}
