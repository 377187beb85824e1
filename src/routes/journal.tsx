import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'journal.title' };

const JournalScreen = lazyScreen(
  async () => (await import('@/components/reports/journal/JournalScreen')).JournalScreen,
);

export default function JournalRoute() {
  return <JournalScreen />;
}
