import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'own' };

export default function NotebookRoute() {
  return <PlaceholderScreen title="notebook.title" />;
}
