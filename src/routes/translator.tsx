import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'translator.title' };

const TranslatorScreen = lazyScreen(
  async () => (await import('@/components/voice/translator/TranslatorScreen')).TranslatorScreen,
);

export default function TranslatorRoute() {
  return <TranslatorScreen />;
}
