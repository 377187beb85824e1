import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { useStatusPanelHint } from '@/hooks/home/useStatusPanelHint';
import { useStatusPanelStore } from '@/store/home/statusPanel';
import { useStatusPanelHintStore } from '@/store/home/statusPanelHint';
import { ChatStatusPanel } from './ChatStatusPanel';

/** Pulls the panel down when a reminder is due that the user has not heard yet. */
export function StatusPanelHost({ isMainConversation }: { isMainConversation: boolean }) {
  const isFocused = useIsFocused();
  const hint = useStatusPanelHint();
  const dismissed = useStatusPanelHintStore((state) => state.dismissedHintKey);
  const { isOpen, setHint, open } = useStatusPanelStore();
  useEffect(() => setHint(hint), [hint, setHint]);
  const news = isFocused && isMainConversation && hint !== dismissed ? hint : null;
  useEffect(() => {
    if (news) open();
  }, [news, open]);
  return isOpen && isMainConversation ? <ChatStatusPanel /> : null;
}
