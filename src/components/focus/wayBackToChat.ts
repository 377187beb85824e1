import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

let isOpenedByChat = false;

/** From a card in the chat. Both are tabs, and a phone's back leads from a tab to the first one. */
export function openFocusFromChat(): void {
  isOpenedByChat = true;
  router.push('/(app)/(focus)/focus');
}

/** Null unless the chat has led to the focus tab. */
export function useWayBackToChat(): (() => void) | null {
  const [isThere, setIsThere] = useState(false);
  useFocusEffect(
    useCallback(() => {
      setIsThere(isOpenedByChat);
      isOpenedByChat = false;
    }, []),
  );
  return isThere ? backToChat : null;
}

const backToChat = () => router.navigate('/(app)/(chat)/chat');
