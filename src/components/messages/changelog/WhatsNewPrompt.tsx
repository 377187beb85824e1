import { useIsFocused } from 'expo-router';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { useUpdateModal } from '@/hooks/messages/useUpdateModal';
import { lazyPart } from '@/platform/lazyPart';

export const UpdateModal = lazyPart(async () => (await import('./UpdateModal')).UpdateModal);

/** Tells once what a new version brought. The screen that asks stays mounted behind others, which it leaves alone. */
export function WhatsNewPrompt() {
  const { shouldShowModal, isLoading, closeModal } = useUpdateModal();
  const isVisible = useIsFocused() && shouldShowModal && !isLoading;
  return (
    <OnceOpened isOpen={isVisible}>
      <UpdateModal visible={isVisible} onClose={() => void closeModal()} />
    </OnceOpened>
  );
}
