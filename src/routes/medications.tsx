import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'health.titles.medications' };

export default function MedicationsRoute() {
  return <PlaceholderScreen title="health.titles.medications" />;
}
