import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'pages.title' };

const PageScreen = lazyScreen(async () => (await import('@/components/goals/pages/PageScreen')).PageScreen);

export default function PageRoute() {
  return <PageScreen {...useLocalSearchParams()} />;
}
