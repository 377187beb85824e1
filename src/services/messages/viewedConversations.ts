import { isAppActive, onAppActive } from '@/platform/appState';
import { dismissNotifications } from '@/platform/presentedNotifications';

/** How many screens show a conversation. */
const viewers = new Map<string, number>();

/** Whether the user has the conversation before their eyes, so that its replies need no notification. */
export const isViewingConversation = (conversationId: unknown): boolean =>
  typeof conversationId === 'string' && viewers.has(conversationId) && isAppActive();

/** To be called by a screen that shows the conversation; the returned function says that it no longer does. */
export function viewConversation(conversationId: string): () => void {
  count(conversationId, 1);
  void dismissConversationNotifications(conversationId);
  // Those that came while the app was in the background.
  const stop = onAppActive(() => void dismissConversationNotifications(conversationId));
  return () => {
    stop();
    count(conversationId, -1);
  };
}

export async function dismissConversationNotifications(conversationId: string): Promise<void> {
  try {
    await dismissNotifications((data) => data.conversationId === conversationId);
  } catch {
    // They stay in the list, where the user can remove them.
  }
}

function count(conversationId: string, change: number): void {
  const left = (viewers.get(conversationId) ?? 0) + change;
  if (left > 0) viewers.set(conversationId, left);
  else viewers.delete(conversationId);
}
