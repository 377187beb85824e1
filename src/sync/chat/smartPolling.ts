import { messageTime } from '@/domain/chat/chatMessage';
import { isTempConversationId } from '@/domain/chat/conversation';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { checkForNewMessages, getNewMessagesSince } from '@/services/chat/chatHistoryApi';
import { useChatStore } from '@/store/chat/chat';

export const SMART_POLL_INTERVALS = {
  WAITING_AI_RESPONSE: 5_000,
  ACTIVE: 15_000,
  NORMAL: 30_000,
  IDLE: 60_000,
  INACTIVE: 120_000,
} as const;

const MINUTE = 60_000;
const BETWEEN_ACTIVITY_CHECKS_MS = 10_000;
const MOST_NEWS = 50;

/**
 * Asks the service for news of the current conversation: often while a reply is awaited, and ever less often the longer
 * the user does nothing.
 */
export function createSmartPolling() {
  let isRunning = false;
  let isWaitingForReply = false;
  let lastActivityAt = clock.now();
  let lastActivityCheckAt = 0;
  let timer: ReturnType<typeof clock.setInterval> | null = null;

  const chooseInterval = () => {
    if (isWaitingForReply) return SMART_POLL_INTERVALS.WAITING_AI_RESPONSE;
    const idleFor = clock.now() - lastActivityAt;
    if (idleFor < MINUTE) return SMART_POLL_INTERVALS.ACTIVE;
    if (idleFor < 5 * MINUTE) return SMART_POLL_INTERVALS.NORMAL;
    return idleFor < 10 * MINUTE ? SMART_POLL_INTERVALS.IDLE : SMART_POLL_INTERVALS.INACTIVE;
  };
  const pause = () => {
    clock.clearInterval(timer);
    timer = null;
  };
  const start = () => {
    pause();
    // A turn goes on when its screen has gone, and still tells of its end.
    if (!isRunning || !isAppActive()) return;
    const interval = chooseInterval();
    timer = clock.setInterval(() => {
      void check();
      if (chooseInterval() !== interval) start();
    }, interval);
  };

  return {
    /** To be called while the chat is in front; the returned function ends it. */
    run() {
      isRunning = true;
      start();
      const stop = onAppStateChange((isActive) => {
        if (!isActive) return pause();
        lastActivityAt = clock.now();
        void check();
        start();
      });
      return () => {
        isRunning = false;
        stop();
        pause();
      };
    },
    refreshNow: () => void check(),
    onUserActivity() {
      lastActivityAt = clock.now();
      if (lastActivityAt - lastActivityCheckAt < BETWEEN_ACTIVITY_CHECKS_MS) return;
      lastActivityCheckAt = lastActivityAt;
      void check();
    },
    onMessageSent() {
      lastActivityAt = clock.now();
      isWaitingForReply = true;
      void check();
      start();
    },
    onAIResponseReceived() {
      isWaitingForReply = false;
      start();
    },
  };
}

/** Several may run at a time: the chat takes each message once. */
async function check(): Promise<void> {
  const {
    currentConversationId: id,
    getConversationCache,
    addMessageToConversation,
    restoreMessages,
  } = useChatStore.getState();
  if (!id || isTempConversationId(id)) return;
  const [newest] = getConversationCache(id).messages;
  // The history is on its way, and would have come as news on top of itself.
  if (!newest) return;
  const since = new Date(messageTime(newest)).toISOString();
  const { hasUpdates, count } = await checkForNewMessages(since, id);
  if (!hasUpdates || count === 0) return;
  const news = await getNewMessagesSince(since, MOST_NEWS, id);
  const oldestFirst = [...news].sort((a, b) => messageTime(a) - messageTime(b));
  for (const { content, isUser, timestamp, clientMessageId, metadata = {}, ...message } of oldestFirst) {
    addMessageToConversation(id, { id: message.id, content, isUser, timestamp, clientMessageId, metadata });
  }
  // Something newer may have been written here meanwhile.
  restoreMessages(id, []);
}
