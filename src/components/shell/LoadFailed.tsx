import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { useLocalization } from './LocalizationProvider';
import { ScreenMessage } from './ScreenMessage';

interface Props {
  title?: string;
  /** What went wrong; where it has no words of its own, `text` is said. */
  failure?: unknown;
  text?: string;
  retryText?: MessageKey;
  onRetry: () => unknown;
  backgroundColor?: string;
}

/** Stands in place of what could not be loaded, and offers another try. */
export function LoadFailed({
  title,
  failure,
  text,
  retryText = 'common.retry',
  onRetry,
  backgroundColor,
}: Props) {
  const { t } = useLocalization();
  return (
    <ScreenMessage
      doodle="alert"
      title={title}
      text={failureText(failure) || (text ?? t('common.check_network'))}
      action={t(retryText)}
      onAction={() => void onRetry()}
      backgroundColor={backgroundColor}
    />
  );
}
