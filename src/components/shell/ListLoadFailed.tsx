import type { ReactElement } from 'react';
import { PillButton } from '@/components/ui/dialogs';
import { ListMessage } from './ListMessage';
import { useLocalization } from './LocalizationProvider';

interface Props {
  picture: ReactElement;
  onRetry: () => void;
}

/** Stands in place of a list's rows that could not be loaded, where `LoadFailed` would take the whole screen. */
export function ListLoadFailed({ picture, onRetry }: Props) {
  const { t } = useLocalization();
  return (
    <ListMessage picture={picture} title={t('errors.api.fetch_failed')} text={t('common.check_network')}>
      <PillButton text={t('common.retry')} onPress={onRetry} />
    </ListMessage>
  );
}
