import { isUnsent } from '@/domain/chat/cacheLimits';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import type { ConversationCache } from '@/domain/chat/conversationCache';
import { joinTabs } from '@/platform/otherTabs';
import { useChatStore } from '@/store/chat/chat';
import { hasAnyId, nameOf, type PlacedMessage } from '@/store/chat/chatState';
import { isPrivacyTempConversation } from '@/store/chat/conversations';
import { accountInForce } from '@/sync/accountInForce';
import { whenReadBack } from '@/sync/readBack';
import { withdrawOutboxSend } from './chatOutbox';

type Caches = Record<string, ConversationCache>;
/** What has become of messages that were not sent, by their names; null for one that was deleted. */
type News = Record<string, PlacedMessage | null>;

/**
 * Each tab of a browser stores its chats in the place of what the others have stored. So the tabs tell each other which
 * messages were not sent, and each stores those of the others with its own. They are shown and sent by the tab in which
 * they were written, or by the next start.
 */
export function shareUnsentMessages(): () => void {
  /** All that this tab has said. */
  const told: News = {};
  const channel = joinTabs<{ news: News; asks?: boolean }>(
    `unsent messages of ${accountInForce()}`,
    ({ news, asks }) => {
      if (!asks) return takeIn(news);
      channel?.tell({ news: { ...useChatStore.getState().unsentElsewhere, ...told } });
      // What a new tab has read may be old by now.
      takeIn(Object.fromEntries(Object.entries(news).filter(([name]) => !(name in told))));
    },
  );
  if (!channel) return () => {};
  const tell = (now: Caches, before: Caches, asks?: boolean) => {
    const news = newsOf(now, before);
    if (!asks && Object.keys(news).length === 0) return;
    Object.assign(told, news);
    channel.tell({ news, asks });
  };
  let stop = () => {};
  let hasLeft = false;
  void whenReadBack(useChatStore).then(() => {
    if (hasLeft) return;
    tell(useChatStore.getState().conversationCaches, {}, true);
    stop = useChatStore.subscribe(({ conversationCaches: now }, { conversationCaches: before }) => {
      if (now !== before) tell(now, before);
    });
  });
  return () => {
    hasLeft = true;
    stop();
    channel.leave();
  };
}

function newsOf(now: Caches, before: Caches): News {
  const news: News = {};
  const changed = [...new Set([...Object.keys(before), ...Object.keys(now)])]
    .filter((id) => now[id]?.messages !== before[id]?.messages && !isPrivacyTempConversation(id))
    .map((id) => [id, now[id]?.messages ?? [], before[id]?.messages ?? []] as const);
  for (const [conversationId, messages, last] of changed) {
    for (const left of last.filter(isUnsent)) {
      const message = messages.find(hasAnyId(nameOf(left)));
      if (message !== left) news[nameOf(left)] = message ? { conversationId, message } : null;
    }
  }
  // A message that has gone from one conversation may be in another, which has got its name from the service.
  for (const [conversationId, messages, last] of changed) {
    for (const message of messages.filter(isUnsent)) {
      if (!last.includes(message)) news[nameOf(message)] = { conversationId, message };
    }
  }
  return news;
}

function takeIn(news: News): void {
  const { conversationCaches, unsentElsewhere } = useChatStore.getState();
  let caches = conversationCaches;
  const elsewhere = { ...unsentElsewhere };
  for (const [name, placed] of Object.entries(news)) {
    const waits = !!placed && isUnsent(placed.message);
    const isMeant = hasAnyId(name);
    const isOld = (message: ChatMessageRecord) => isMeant(message) && (waits || isUnsent(message));
    const [id, cache] = Object.entries(caches).find(([, { messages }]) => messages.some(isOld)) ?? [];
    delete elsewhere[name];
    if (waits && !cache) {
      elsewhere[name] = placed;
      // This tab may have stored its chats just before it heard of it; then it stores them again.
      if (placed.message._status === 'failed') caches = { ...caches };
    }
    if (waits || !id || !cache) continue;
    // It was read from the record, and would be stored again as not sent.
    const now = placed?.conversationId === id ? [placed.message] : [];
    const messages = cache.messages.flatMap((message) => (isOld(message) ? now : [message]));
    caches = { ...caches, [id]: { ...cache, messages } };
    withdrawOutboxSend(name);
  }
  useChatStore.setState({ conversationCaches: caches, unsentElsewhere: elsewhere });
}
