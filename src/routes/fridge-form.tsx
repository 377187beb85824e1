import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

export default function FridgeFormRoute() {
  return <PlaceholderScreen title="fridge.form.add_title" />;
}
