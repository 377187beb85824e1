/*
 * Shows the design sheet in builds or settings that allow developer pages, and the not-found
 * screen otherwise.
 */
import { Stack } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import { NotFoundScreen } from '@/components/shell/NotFoundScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';
import { config } from '@/platform/config';

export const header: RouteHeader = { needsNobody: true };

const DesignSheet = lazyScreen(async () => (await import('@/components/ui/sheet/DesignSheet')).DesignSheet, {
  fetchedWhenIdle: false,
});

export default function DesignSheetRoute() {
  // Returning here means DesignSheet isn't rendered, and the page looks like an address that
  // doesn't exist.
  if (!config.developerPages) return <NotFoundScreen />;
  return (
    <>
      {/* For people who build the app, whatever language they speak. */}
      <Stack.Screen options={{ title: 'Design sheet' }} />
      <DesignSheet />
    </>
  );
}
