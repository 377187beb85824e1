import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';

/** Stands in place of messages that the device has not, and could not get. */
export function HistoryFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocalization();
  return (
    <ScreenMessage
      doodle="alert"
      backgroundColor="transparent"
      title={t('chat.toast.history_load_failed')}
      text={t('common.check_network')}
      action={t('common.retry')}
      onAction={onRetry}
    />
  );
}
