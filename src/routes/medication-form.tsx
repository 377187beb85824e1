import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function MedicationFormRoute() {
  return <PlaceholderScreen title="health.titles.medication_add" />;
}
