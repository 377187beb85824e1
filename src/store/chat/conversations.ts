import { newChatId } from '@/domain/chat/chatIds';
import { type ChatMessageRecord, messageTime } from '@/domain/chat/chatMessage';
import type { ChatMode } from '@/domain/chat/chatMetadata';
import type { Conversation } from '@/domain/chat/conversation';
import { previewText } from '@/domain/chat/previewText';
import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';
import { getChatDraft } from './chatDrafts';
import { isClosedConversation, replaceConversationId } from './conversationIds';

export { isTempConversationId } from '@/domain/chat/conversation';
export { resolveConversationAlias } from './conversationIds';

export interface ConversationStoreState extends ConversationLists {
  isLoading: boolean;
  isDrawerOpen: boolean;
  /** Takes the service's list, and keeps what only this device knows of it. */
  setConversations(conversations: Conversation[]): void;
  setCurrentConversationId(id: string | null): void;
  setMainConversationId(id: string | null): void;
  incrementUnreadQuickThought(): void;
  clearUnreadQuickThought(): void;
  setIsLoading(isLoading: boolean): void;
  setDrawerOpen(isOpen: boolean): void;
  toggleDrawer(): void;
  addConversation(conversation: Conversation): void;
  /** Begins a conversation that the service hears of with its first message. */
  addTempConversation(options?: { chatMode?: ChatMode; isTemporary?: boolean }): string;
  /** Puts the service's conversation in its place. */
  replaceTempConversation(tempId: string, conversation: Conversation): void;
  updateConversation(id: string, patch: Partial<Conversation>): void;
  removeConversation(id: string): void;
  setQuillbeamConversations(conversations: Conversation[]): void;
  addQuillbeamConversation(conversation: Conversation): void;
  setCurrentQuillbeamConversationId(id: string | null): void;
  getCurrentConversation(): Conversation | null;
  getMainConversation(): Conversation | null;
  clearAllData(): void;
}

interface ConversationLists {
  conversations: Conversation[];
  /** The one that the chat shows. */
  currentConversationId: string | null;
  mainConversationId: string | null;
  /** Conversations with the desktop's bot. */
  quillbeamConversations: Conversation[];
  currentQuillbeamConversationId: string | null;
  /** Replies in the main conversation since it was last looked at. */
  unreadQuickThoughtCount: number;
}

/**
 * The conversations; `store/chat/chat` holds their messages. A new one has a temporary id until its first message is
 * sent. Both stores go on taking that afterwards, and other code asks `resolveConversationAlias` at the moment of use.
 * Whoever shows another conversation calls `leaveConversation` for the last one, and `discardConversation` deletes for
 * good: what still comes for it finds it closed. What the user renames or deletes goes through
 * `sync/chat/conversationOperations`, which tells the service too.
 */
export const useConversationStore = userStore<ConversationStoreState>(
  (set, get, store) => ({
    conversations: [],
    currentConversationId: null,
    mainConversationId: null,
    quillbeamConversations: [],
    currentQuillbeamConversationId: null,
    unreadQuickThoughtCount: 0,
    isLoading: false,
    isDrawerOpen: false,

    setConversations(incoming) {
      const { conversations: held, currentConversationId } = get();
      const known = new Map(held.map((conversation) => [conversation.id, conversation]));
      const listed = incoming.filter(({ id }) => !isClosedConversation(id));
      const ids = new Set(listed.map(({ id }) => id));
      const kept = held.filter(
        (conversation) => !ids.has(conversation.id) && isKept(conversation, currentConversationId),
      );
      set({
        conversations: [...kept, ...listed.map((one) => withHeldMode(one, known.get(one.id)))],
        mainConversationId: listed.find(({ isMain }) => isMain)?.id ?? null,
      });
    },
    setCurrentConversationId: (currentConversationId) => set({ currentConversationId }),
    setMainConversationId: (mainConversationId) => set({ mainConversationId }),
    incrementUnreadQuickThought: () =>
      set(({ unreadQuickThoughtCount }) => ({ unreadQuickThoughtCount: unreadQuickThoughtCount + 1 })),
    clearUnreadQuickThought: () => set({ unreadQuickThoughtCount: 0 }),
    setIsLoading: (isLoading) => set({ isLoading }),
    setDrawerOpen: (isDrawerOpen) => set({ isDrawerOpen }),
    toggleDrawer: () => set(({ isDrawerOpen }) => ({ isDrawerOpen: !isDrawerOpen })),
    addConversation: (conversation) =>
      set(({ conversations }) => ({ conversations: [conversation, ...conversations] })),

    addTempConversation(options) {
      const conversation = tempConversation(options);
      get().addConversation(conversation);
      set({ currentConversationId: conversation.id });
      return conversation.id;
    },
    replaceTempConversation(tempId, conversation) {
      replaceConversationId(tempId, conversation.id);
      if (isClosedConversation(conversation.id)) return;
      set(({ conversations, currentConversationId }) => ({
        conversations: replaced(conversations, tempId, conversation),
        currentConversationId: currentConversationId === tempId ? conversation.id : currentConversationId,
      }));
    },
    updateConversation: (id, patch) =>
      set(({ conversations, quillbeamConversations }) => ({
        conversations: patched(conversations, id, patch),
        quillbeamConversations: patched(quillbeamConversations, id, patch),
      })),
    removeConversation: (id) => set((state) => without(state, id)),

    setQuillbeamConversations: (quillbeamConversations) => set({ quillbeamConversations }),
    addQuillbeamConversation: (conversation) =>
      set(({ quillbeamConversations }) => ({
        quillbeamConversations: [conversation, ...quillbeamConversations],
      })),
    setCurrentQuillbeamConversationId: (currentQuillbeamConversationId) =>
      set({ currentQuillbeamConversationId }),

    getCurrentConversation: () =>
      get().conversations.find(({ id }) => id === get().currentConversationId) ?? null,
    getMainConversation: () => get().conversations.find(({ isMain }) => isMain) ?? null,
    clearAllData: () => set(store.getInitialState(), true),
  }),
  {
    name: 'conversation-storage',
    fields: [
      'conversations',
      'currentConversationId',
      'mainConversationId',
      'quillbeamConversations',
      'currentQuillbeamConversationId',
      'unreadQuickThoughtCount',
    ],
  },
);

/** The service's conversation for a privacy chat is made a private one too. */
export const isPrivacyTempConversation = (id: string): boolean =>
  useConversationStore.getState().conversations.some((one) => one.id === id && !!one.isTemporary);

/** Shows the message as its conversation's last one. */
export function touchConversationPreview(
  conversationId: string,
  message: Pick<ChatMessageRecord, 'content' | 'isUser' | 'timestamp'>,
): void {
  const updatedAt = new Date(messageTime(message)).toISOString();
  const role = message.isUser ? 'user' : 'assistant';
  useConversationStore.getState().updateConversation(conversationId, {
    updatedAt,
    lastMessage: { content: previewOf(message), timestamp: updatedAt, role },
  });
}

const previewOf = ({ isUser, content }: Pick<ChatMessageRecord, 'content' | 'isUser'>) =>
  isUser ? content : previewText(content);

/** A new chat goes once it is left empty, a private one whenever it is left; what was written in others stays. */
const isKept = (conversation: Conversation, currentId: string | null) => {
  const { id, _isTemp, isTemporary } = conversation;
  return id === currentId
    ? !!(_isTemp || isTemporary)
    : !!_isTemp && !isTemporary && hasContent(conversation);
};

/** Something was written in it, sent or not. */
export const hasContent = ({ id, lastMessage }: Conversation): boolean => !!lastMessage || !!getChatDraft(id);

/**
 * The service does not know every mode: only one that it names, also none, replaces the device's. That the user has
 * left a mode, which null says here, it hears with their next message.
 */
const withHeldMode = (incoming: Conversation, held: Conversation | undefined): Conversation =>
  held?.chatMode === null || (held?.chatMode && incoming.chatMode === undefined)
    ? { ...incoming, chatMode: held.chatMode }
    : incoming;

export function tempConversation(
  options: Pick<Partial<Conversation>, 'id' | 'chatMode' | 'isTemporary'> = {},
): Conversation {
  const createdAt = new Date(clock.now()).toISOString();
  return {
    id: newChatId('temp'),
    userId: '',
    title: null,
    isMain: false,
    createdAt,
    updatedAt: createdAt,
    deletedAt: null,
    messageCount: 0,
    lastMessage: null,
    _isTemp: true,
    ...options,
  };
}

function replaced(conversations: Conversation[], tempId: string, named: Conversation): Conversation[] {
  const temp = conversations.find(({ id }) => id === tempId);
  const known = conversations.some(({ id }) => id === named.id);
  if (!temp) return known ? conversations : [{ ...named, _isTemp: false }, ...conversations];
  const { chatMode, isTemporary = named.isTemporary } = temp;
  const replacement = { ...named, _isTemp: false, chatMode, isTemporary, title: temp.title ?? named.title };
  return conversations
    .filter(({ id }) => id !== named.id)
    .map((conversation) => (conversation === temp ? replacement : conversation));
}

const patched = (conversations: Conversation[], id: string, patch: Partial<Conversation>) =>
  conversations.some((conversation) => conversation.id === id)
    ? conversations.map((conversation) =>
        conversation.id === id ? { ...conversation, ...patch } : conversation,
      )
    : conversations;

function without(state: ConversationLists, id: string): Partial<ConversationLists> {
  const others = (conversations: Conversation[]) =>
    conversations.filter((conversation) => conversation.id !== id);
  const quillbeamConversations = others(state.quillbeamConversations);
  return {
    conversations: others(state.conversations),
    quillbeamConversations,
    ...(state.currentConversationId === id && { currentConversationId: state.mainConversationId }),
    ...(state.currentQuillbeamConversationId === id && {
      currentQuillbeamConversationId: quillbeamConversations[0]?.id ?? null,
    }),
  };
}
