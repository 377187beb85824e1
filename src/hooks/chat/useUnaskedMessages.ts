import { useEffect } from 'react';
import { useToast } from '@/components/ui/toast';
import { chatEventEmitter } from '@/domain/chat/chatEvents';
import { i18n } from '@/i18n';
import { useAuthStore } from '@/store/account/auth';

/** Shows over any other screen what the assistant says by itself; the root navigator mounts it once. */
export function useUnaskedMessages(): void {
  const { showInfo } = useToast();
  useEffect(
    () =>
      chatEventEmitter.on('chat:saidUnasked', ({ text }) => {
        const name = useAuthStore.getState().user?.companionName?.trim();
        showInfo(name || i18n.t('chat.title'), text);
      }),
    [showInfo],
  );
}
