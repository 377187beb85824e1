/*
 * Renders a tip card whose button leads to the chat with a translated prompt as the requested
 * draft. A press picks the conversation, puts the prefill request in the draft store and only then
 * pushes the chat route, so the request is already stored when navigation starts.
 */
import { router } from 'expo-router';
import { memo } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { TealTipCard } from '@/components/ui/whatsNext/TealTipCard';
import { useChatDraftStore } from '@/store/chat/chatDrafts';
import { useConversationStore } from '@/store/chat/conversations';

/** Invites to tell the assistant of a bill, with the beginning of the sentence in the chat's field. */
export const AiAddTipCard = memo(function AiAddTipCard() {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const openChat = () => {
    // Read through getState() at the moment of the press, so the card doesn't subscribe to the
    // conversation store and isn't redrawn when it changes.
    const { currentConversationId, mainConversationId } = useConversationStore.getState();
    // The main conversation stands in when none is current.
    const conversation = currentConversationId ?? mainConversationId;
    useChatDraftStore.getState().requestPrefill(conversation, t('subscription.ai_tip.prompt'));
    router.push('/(app)/(chat)/chat');
  };
  return (
    <TealTipCard
      icon="bubbleBlank"
      title={t('subscription.ai_tip.title')}
      description={t('subscription.ai_tip.description')}
      buttonLabel={t('subscription.ai_tip.button')}
      isDark={currentTheme === 'dark'}
      onPress={openChat}
    />
  );
});
