import { useEffect, useRef } from 'react';
import { useLocalization } from './LocalizationProvider';
import { useNetworkContext } from './NetworkProvider';
import { ScreenMessage } from './ScreenMessage';

/** Stands in for a screen whose code did not arrive; it tries again by itself once the service is back. */
export function ScreenLoadFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocalization();
  const { isConnected } = useNetworkContext();
  const wasConnected = useRef(isConnected);
  useEffect(() => {
    if (isConnected && !wasConnected.current) onRetry();
    wasConnected.current = isConnected;
  }, [isConnected, onRetry]);
  return (
    <ScreenMessage
      doodle="globe"
      text={t('errors.api.fetch_failed')}
      action={t('common.retry')}
      onAction={onRetry}
    />
  );
}
