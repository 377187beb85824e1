import { failureText } from '@/services/failureText';
import { useLocalization } from './LocalizationProvider';
import { ScreenMessage } from './ScreenMessage';

interface Props {
  title?: string;
  /** What went wrong; where it has no words of its own, `text` is said. */
  failure?: unknown;
  text?: string;
  onRetry: () => unknown;
  backgroundColor?: string;
}

/** Stands in place of what could not be loaded, and offers another try. */
export function LoadFailed({ title, failure, text, onRetry, backgroundColor }: Props) {
  const { t } = useLocalization();
  return (
    <ScreenMessage
      doodle="alert"
      title={title}
      text={failureText(failure) || (text ?? t('common.check_network'))}
      action={t('common.retry')}
      onAction={() => void onRetry()}
      backgroundColor={backgroundColor}
    />
  );
}
