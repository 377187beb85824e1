import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { CHAT_ROUTE_PARAMS, type ChatRouteParams, chatHandOff } from '@/services/chat/chatHandOffs';
import { useConversationStore } from '@/store/chat/conversations';
import { consumeFocusCompletionPayload } from '@/store/focus/focusCompletion';
import { type ChatContainerSlot, deliverWhenReady } from '@/sync/chat/deliverWhenReady';

/** Does once what another screen has asked of the chat by its route's parameters, and clears them. */
export function useChatRouteActions(slot: ChatContainerSlot, showMain = openConversation): void {
  const params = useLocalSearchParams() as ChatRouteParams;
  const navigation = useNavigation<{ setParams(params: ChatRouteParams): void }>();
  const { t } = useLocalization();
  const handled = useRef('');
  const isOpen = useRef(false);
  const asked = signatureOf(params);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const act = useEffectEvent(() => {
    const payload = params.payloadId ? consumeFocusCompletionPayload(params.payloadId) : undefined;
    const handOff = chatHandOff(params, payload, t);
    if (!handOff) return;
    const cleared = Object.fromEntries(handOff.from.map((name) => [name, undefined]));
    handled.current = signatureOf({ ...params, ...cleared });
    // At once: in a browser they stand in the address, and would act again after a reload.
    navigation.setParams(cleared);
    void deliverWhenReady({
      slot,
      showMain,
      isWanted: () => isOpen.current,
      deliver: (chat) =>
        handOff.type === 'send'
          ? chat.sendMessage(handOff.text, handOff.options)
          : chat.addSystemMessage(handOff.text, handOff.metadata),
    });
  });
  useEffect(() => {
    if (handled.current === asked) return;
    handled.current = asked;
    act();
  }, [asked]);
}

function openConversation(id: string): void {
  const { currentConversationId, setCurrentConversationId } = useConversationStore.getState();
  if (currentConversationId !== id) setCurrentConversationId(id);
}

const signatureOf = (params: ChatRouteParams): string =>
  JSON.stringify(CHAT_ROUTE_PARAMS.map((name) => params[name] || ''));
