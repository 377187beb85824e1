import { mergeUniqueMessages, type QuillbeamMessage } from '@/domain/quillbeam/quillbeamMessages';
import { storeToken } from '@/services/quillbeam/storedToken';
import { userStore } from '@/store/userStore';

interface QuillbeamState {
  /** Of the conversation on the screen, the oldest first. */
  messages: QuillbeamMessage[];
  /** Which one that is; null for what was asked outside of any. */
  messagesOf: string | null;
  /** The desktop's token, as far as this device knows it. */
  savedToken: string | null;
  /** Where the bot is to work; null follows the desktop. */
  selectedWorkDir: string | null;
  /** Shows another conversation, whose messages are still to come. */
  openConversation(id: string | null): void;
  setMessages(messages: QuillbeamMessage[]): void;
  prependMessages(older: QuillbeamMessage[]): void;
  addMessage(message: QuillbeamMessage): void;
  updateMessage(id: string, patch: Partial<QuillbeamMessage>): void;
  /** Gives a message the id that the service knows it by. */
  confirmMessageId(id: string, newId: string): void;
  saveToken(token: string): void;
  saveWorkDir(path: string | null): void;
}

/** The chat with the bot on the user's computer. */
export const useQuillbeamStore = userStore<QuillbeamState>(
  (set) => ({
    messages: [],
    messagesOf: null,
    savedToken: null,
    selectedWorkDir: null,
    openConversation: (id) =>
      set((state) => (state.messagesOf === id ? state : { messages: [], messagesOf: id })),
    setMessages: (messages) => set({ messages: mergeUniqueMessages(messages) }),
    prependMessages: (older) =>
      set(({ messages }) => ({ messages: mergeUniqueMessages([...older, ...messages]) })),
    addMessage: (message) =>
      set(({ messages }) => ({ messages: mergeUniqueMessages([...messages, message]) })),
    updateMessage: (id, patch) => set(({ messages }) => ({ messages: patched(messages, id, patch) })),
    // The history may have brought it meanwhile.
    confirmMessageId: (id, newId) =>
      set(({ messages }) => ({ messages: mergeUniqueMessages(patched(messages, id, { id: newId })) })),
    saveToken(savedToken) {
      storeToken(savedToken);
      set({ savedToken });
    },
    saveWorkDir: (selectedWorkDir) => set({ selectedWorkDir }),
  }),
  { name: 'quill-beam-storage', fields: ['messages', 'messagesOf', 'selectedWorkDir'] },
);

const patched = (messages: QuillbeamMessage[], id: string, patch: Partial<QuillbeamMessage>) =>
  messages.map((message) => (message.id === id ? { ...message, ...patch } : message));
