import { router } from 'expo-router';
import { useCallback, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { FridgeItem } from '@/domain/household/fridgeItem';
import { failureText } from '@/services/failureText';
import { consumeFridgeItem, deleteFridgeItem } from '@/sync/household/fridge';

/** What people do with the food in the list. It shows at once; a change that doesn't get through is undone with a word. */
export function useFridgeActions() {
  const { t } = useLocalization();
  const { showSuccess, showError } = useToast();
  const [item, setItem] = useState<FridgeItem | null>(null);
  /** The dialog fades away with the name in it. */
  const [name, setName] = useState('');

  const consume = useCallback(
    ({ id, name }: FridgeItem) => {
      showSuccess(t('fridge.item.consumed_success'), t('fridge.item.consumed_desc', { name }));
      consumeFridgeItem(id).catch((error) =>
        showError(t('fridge.item.operation_failed'), failureText(error) || t('fridge.item.consume_failed')),
      );
    },
    [t, showSuccess, showError],
  );
  const askToDelete = useCallback((asked: FridgeItem) => {
    setName(asked.name);
    setItem(asked);
  }, []);

  return {
    consume,
    edit: openItem,
    askToDelete,
    deletion: {
      item,
      name,
      cancel: () => setItem(null),
      confirm() {
        if (!item) return;
        setItem(null);
        showSuccess(t('fridge.form.delete_success'), t('fridge.form.delete_success_desc', { name }));
        deleteFridgeItem(item.id).catch((error) =>
          showError(t('fridge.form.delete_failed'), failureText(error) || t('fridge.form.retry_later')),
        );
      },
    },
  };
}

const openItem = ({ id }: FridgeItem) => router.push(`/fridge-form?id=${id}`);
