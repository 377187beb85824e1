import { useEffect, useRef } from 'react';
import { otaUpdates } from '@/platform/otaUpdates';
import { flushPersisted } from '@/platform/persistStorage';
import { askHealth } from '@/services/reachability';
import { useLocalization } from './LocalizationProvider';
import { useNetworkContext } from './NetworkProvider';
import { ScreenMessage } from './ScreenMessage';

/** Stands in for a screen whose code did not arrive; it tries again by itself once the service is back. */
export function ScreenLoadFailed({ onRetry }: { onRetry: () => Promise<boolean> }) {
  const { t } = useLocalization();
  const { isConnected } = useNetworkContext();
  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current) void onRetry();
    wasConnected.current = isConnected;
  }, [isConnected, onRetry]);
  const retry = async () => {
    if ((await onRetry()) || !(await askHealth())) return;
    // A newer release has taken the place of the page's own, and no longer has its files.
    await flushPersisted().catch(() => undefined);
    await otaUpdates.restart();
  };
  return (
    <ScreenMessage
      doodle="globe"
      text={t('errors.api.fetch_failed')}
      action={t('common.retry')}
      onAction={() => void retry()}
    />
  );
}
