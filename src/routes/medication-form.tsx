import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const MedicationFormScreen = lazyScreen(
  async () => (await import('@/components/health/medications/MedicationFormScreen')).MedicationFormScreen,
);

export default function MedicationFormRoute() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  return <MedicationFormScreen id={id} />;
}
