import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'translator.title' };

export default function TranslatorRoute() {
  return <PlaceholderScreen title="translator.title" />;
}
