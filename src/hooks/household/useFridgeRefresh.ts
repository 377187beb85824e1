import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { ListLoad } from '@/hooks/shell/useListLoad';

/** What a pull at the fridge does, which says so when it has brought nothing new. */
export function useFridgeRefresh(refresh: ListLoad['refresh']): () => Promise<void> {
  const { t } = useLocalization();
  const { showError } = useToast();
  return async () => {
    if (!(await refresh())) showError(t('common.refresh_failed'), t('common.check_network'));
  };
}
