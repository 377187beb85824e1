/*
 * Lets the chaos test use the chat through the same stores and sync functions that a screen would
 * call. A chat is opened first, which fetches its news; a poll and the event for added messages
 * then keep it current. Sending, retrying and rewriting get a runtime built for the conversation
 * they are given. Ids may be temporary at first, so lookups go through the alias to reach the
 * conversation under its later id.
 */
import { chatEventEmitter } from '@/domain/chat/chatEvents';
import type { ChatMessageRecord, MessageImage } from '@/domain/chat/chatMessage';
import type { ChatMessageRuntime } from '@/domain/chat/chatMessageRuntime';
import type { ChatSendOptions } from '@/domain/chat/chatTurn';
import { type Conversation, isTempConversationId } from '@/domain/chat/conversation';
import { i18n } from '@/i18n';
import { clock, pause } from '@/platform/clock';
import { startComposerImageUpload } from '@/services/chat/composerImageUpload';
import { uploadChatImages } from '@/services/chat/uploadChatImages';
import { useAuthStore } from '@/store/account/auth';
import { useChatStore } from '@/store/chat/chat';
import { useComposerAttachmentStore } from '@/store/chat/composerAttachments';
import { resolveConversationAlias, useConversationStore } from '@/store/chat/conversations';
import { leaveConversation } from '@/store/chat/discardConversation';
import { catchUpHistory, loadHistoryPage, loadOlderMessages } from '@/sync/chat/chatHistory';
import { createChatSender } from '@/sync/chat/chatSender';
import { loadConversations } from '@/sync/chat/loadConversations';
import { rewriteTurn } from '@/sync/chat/turnRewrite';
import { whenReadBack } from '@/sync/readBack';
import { syncIncremental } from '@/sync/syncEngine';

// The app's chat on a device of the chaos test: what its screens call, without the screens.

export { removeConversationEverywhere, renameConversation } from '@/sync/chat/conversationOperations';
/** Renames, deletions and private chats, as the drawer and the header do them. */
export { deleteMessage } from '@/sync/chat/deleteMessage';
export * from '../app';
export { loadConversations, resolveConversationAlias };

const POLL_MS = 10_000;
/**
 * The history loaders take a function for each message; here nothing is to be altered.
 */
const asItIs = (message: ChatMessageRecord) => message;
/**
 * Reads the state anew at each call, so code that goes on after an await doesn't work with an old
 * snapshot.
 */
const chat = () => useChatStore.getState();

export const conversationIds = (): string[] =>
  useConversationStore.getState().conversations.map(({ id }) => id);

/** The newest first. */
export const messages = (id: string): ChatMessageRecord[] => chat().getConversationCache(id).messages;

/** Also tells which messages are gone, as the live connection does on a real device. */
export const pullMessages = () => syncIncremental(['messages'], undefined, { hasNews: true });

export function newChat(isTemporary: boolean): string {
  // The id to leave is read before the new conversation is added, so it is the old one whatever
  // the adding makes current.
  const { currentConversationId: left, addTempConversation } = useConversationStore.getState();
  const id = addTempConversation({ isTemporary });
  if (left) leaveConversation(left);
  return id;
}

export const openChatId = () => useConversationStore.getState().currentConversationId;

export const conversation = (id: string): Conversation | undefined =>
  useConversationStore.getState().conversations.find((one) => one.id === resolveConversationAlias(id));

/** Shows the conversation and keeps it current, as its screen does; there is one at a time. */
export async function openChat(id: string): Promise<void> {
  const { currentConversationId: left, setCurrentConversationId } = useConversationStore.getState();
  setCurrentConversationId(id);
  // Opening the chat that is already open must not leave it.
  if (left && left !== id) leaveConversation(left);
  await whenReadBack(useChatStore);
  chat().setCurrentConversationId(id);
  await fetchNews(id);
  // Comes after the news, so that messages the service already has can be in the cache before the
  // rest is marked as failed.
  chat().failLeftOverSends(id, 'Not sent');
}

/**
 * To be called once for each started app, as every call adds another timer and another listener.
 * The next poll is set only when the last fetch has ended, so polls never overlap: a fetch of 4
 * seconds makes the round 14 seconds long.
 */
export function followOpenChat(): void {
  const poll = async () => {
    const id = chat().currentConversationId;
    if (id) await fetchNews(id);
    clock.setTimeout(poll, POLL_MS);
  };
  clock.setTimeout(poll, POLL_MS);
  chatEventEmitter.on('chat:messageAdded', ({ conversationId }) => void fetchNews(conversationId));
}

/**
 * Without a sync timestamp the first page is loaded, otherwise only what is new. Temporary
 * conversations and those with a reply still streaming are left alone. A failed load is swallowed,
 * since a rejection would keep the poll from setting its next timer.
 */
async function fetchNews(openId: string): Promise<void> {
  const id = resolveConversationAlias(openId);
  if (isTempConversationId(id) || id in chat().streamingMessageIds) return;
  const isKnown = !!chat().getConversationCache(id).lastSyncTimestamp;
  const load = isKnown ? catchUpHistory(id, asItIs) : loadHistoryPage(id, 1, asItIs);
  await load.catch(() => undefined);
}

export async function loadWholeHistory(id: string): Promise<void> {
  await loadHistoryPage(id, 1, asItIs);
  while (chat().getConversationCache(id).hasMoreMessages) await loadOlderMessages(id, asItIs);
}

/** Uploads a picture as the composer does, until it is there. */
export async function uploadPicture(chat: string, localUri: string): Promise<MessageImage | undefined> {
  const { add, remove } = useComposerAttachmentStore.getState();
  const id = `att-${clock.now()}`;
  // Looks through the lists of all chats, so the attachment is found under whichever key it
  // stands.
  const held = () =>
    Object.values(useComposerAttachmentStore.getState().byKey)
      .flat()
      .find((attachment) => attachment.id === id);
  add(chat, [{ id, localUri, status: 'uploading' }]);
  // Ends with the image, or without one once the attachment has gone from the store; then the
  // result is undefined.
  while (held() && !held()?.image) {
    await startComposerImageUpload(id, localUri, (uris, of = chat, options) =>
      uploadChatImages(uris, of, options),
    );
    // Its user taps it to try again.
    await pause(3000);
  }
  // Must be read before the removal, after which nothing would be found.
  const image = held()?.image;
  remove(id);
  return image;
}

const runtimeFor = (conversationId: string): ChatMessageRuntime => ({
  conversationId,
  isMainConversation: false,
  user: useAuthStore.getState().user,
  dayStartMinute: 0,
  locale: i18n.locale,
  t: i18n.t,
  showError: (title) => console.log('Toast:', title),
  onUserActivity() {},
  onMessageSent() {},
  onAIResponseReceived() {},
});
/**
 * Hands over a function, so the user and the locale are read when the sender asks for them.
 */
const senderFor = (id: string) => createChatSender(() => runtimeFor(id));

export const send = (id: string, text: string, options?: ChatSendOptions) =>
  senderFor(id).handleSendStreamingMessage(text, options);
export const retry = (id: string, message: ChatMessageRecord) =>
  senderFor(id).handleRetryStreamingMessage(message.id, message.content);
export const rewrite = (id: string, mode: 'regenerate' | 'edit', text?: string) =>
  rewriteTurn(runtimeFor(id), mode, text);
