/*
 * Calls the colour hook in one provider and shares its result through context, so readers below it
 * don't each run the hook.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type ChatBubbleColor, useChatBubbleColor } from '@/hooks/chat/useChatBubbleColor';

/**
 * Null marks a missing provider, which the reading hook turns into an error.
 */
const ChatBubbleColorContext = createContext<ChatBubbleColor | null>(null);

/** Works the chosen bubble colours out once for the whole app. */
export function ChatBubbleColorProvider({ children }: { children: ReactNode }) {
  return (
    <ChatBubbleColorContext.Provider value={useChatBubbleColor()}>{children}</ChatBubbleColorContext.Provider>
  );
}

export function useChatBubbleColorContext(): ChatBubbleColor {
  const value = useContext(ChatBubbleColorContext);
  if (!value) throw new Error('useChatBubbleColorContext must be used within a ChatBubbleColorProvider');
  return value;
}
