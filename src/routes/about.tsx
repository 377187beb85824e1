/*
 * Shows the about screen through a lazy import and exports its header settings, which carry the
 * needsNobody mark.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'about.title', needsNobody: true };

const AboutScreen = lazyScreen(async () => (await import('@/components/profile/AboutScreen')).AboutScreen);

export default function AboutRoute() {
  return <AboutScreen />;
}
