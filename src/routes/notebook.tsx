import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'notebook.title' };

const NotebookScreen = lazyScreen(
  async () => (await import('@/components/companion/notebook/NotebookScreen')).NotebookScreen,
);

export default function NotebookRoute() {
  return <NotebookScreen />;
}
