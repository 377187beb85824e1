/*
 * Shows the focus screen, whose module is imported through lazyScreen's loader.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';

const FocusScreen = lazyScreen(async () => (await import('@/components/focus/FocusScreen')).FocusScreen);

export default function FocusRoute() {
  return <FocusScreen />;
}
