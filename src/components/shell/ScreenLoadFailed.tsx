import { useLocalization } from './LocalizationProvider';
import { ScreenMessage } from './ScreenMessage';

/** Stands in for a screen whose code did not arrive. */
export function ScreenLoadFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocalization();
  return (
    <ScreenMessage
      doodle="globe"
      text={t('errors.api.fetch_failed')}
      action={t('common.retry')}
      onAction={onRetry}
    />
  );
}
