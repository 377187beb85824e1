import { lazyScreen } from '@/components/shell/lazyScreen';
import { NotFoundScreen } from '@/components/shell/NotFoundScreen';
import { config } from '@/platform/config';

const DesignSheet = lazyScreen(async () => (await import('@/components/ui/sheet/DesignSheet')).DesignSheet, {
  fetchedWhenIdle: false,
});

export default function DesignSheetRoute() {
  return config.developerPages ? <DesignSheet /> : <NotFoundScreen />;
}
