import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

export default function CabinetItemFormRoute() {
  return <PlaceholderScreen title="cabinet.form.add_title" />;
}
