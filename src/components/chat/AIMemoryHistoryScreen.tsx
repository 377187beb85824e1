/*
 * Shows the chat history on a full page and carries a quoted message back to the chat through a
 * store, since the two screens share no props.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import type { ChatHistoryItem } from '@/domain/chat/messageHistory';
import { messageWords, quoteText } from '@/domain/chat/quoteText';
import { useChatPendingQuoteStore } from '@/store/chat/chatPendingQuote';
import { ChatHistoryList } from './history/ChatHistoryList';

/** The whole chat history; what is quoted from it waits in the chat's composer. */
export function AIMemoryHistoryScreen() {
  const { colors } = useThemeContext();
  const quote = (item: ChatHistoryItem) => {
    // A message that yields no text to quote leaves the store and the screen as they are.
    const text = quoteText(messageWords(item));
    if (!text) return;
    // Stored before navigating, so the quote is there when the chat shows; `getState` avoids
    // subscribing this screen to the store.
    useChatPendingQuoteStore.getState().setQuote({ messageId: item.id, text, isUser: item.isUser });
    router.dismissTo('/(app)/(chat)/chat');
  };
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ChatHistoryList onQuoteMessage={quote} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
