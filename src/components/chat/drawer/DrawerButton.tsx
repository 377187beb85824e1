import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header } from '@/components/ui/header';
import { useThemeContext } from '@/components/ui/theme';
import { useConversationStore } from '@/store/chat/conversations';
import { ConversationDrawer } from './ConversationDrawer';

/** Opens the drawer from the chat's header; what is chosen there becomes the open conversation. */
export function DrawerButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const select = (id: string) => {
    useConversationStore.getState().setCurrentConversationId(id);
    close();
  };
  return (
    <>
      <Header.Button
        icon="reorder-two-outline"
        iconFamily="rounded"
        size={26}
        color={colors.text}
        accessibilityLabel={t('chat.conversation.other_conversations')}
        onPress={() => setIsOpen(true)}
        testID="open-drawer"
      />
      {isOpen ? <ConversationDrawer visible onClose={close} onConversationSelect={select} /> : null}
    </>
  );
}
