import { clock } from '@/platform/clock';
import { userStore } from '@/store/userStore';
import { isClosedConversation } from './conversationIds';

export interface ChatDraft {
  text: string;
  /** The last change, in milliseconds. */
  updatedAt: number;
}

type Drafts = Record<string, ChatDraft>;

interface ChatDraftState {
  /** What stands unsent in the composer of each conversation. */
  drafts: Drafts;
  /** A text that is to stand in a conversation's composer as soon as it is shown. */
  prefill: { conversationKey: string | null; text: string; nonce: number } | null;
  setDraft(key: string, text: string): void;
  clearDraft(key: string): void;
  /** Without a conversation, as long as the device knows none, the first one that is shown takes the text. */
  requestPrefill(conversationKey: string | null, text: string): void;
  consumePrefill(nonce: number): void;
}

export const DRAFT_MAX_AGE_MS = 2_592_000_000;
export const MAX_CHAT_DRAFTS = 50;

export const useChatDraftStore = userStore<ChatDraftState>(
  (set, get) => ({
    drafts: {},
    prefill: null,
    setDraft(key, text) {
      // A composer that closes together with its conversation still hands over its last words.
      if (!text.trim() || isClosedConversation(key)) get().clearDraft(key);
      else if (text !== getChatDraft(key)) {
        set(({ drafts }) => ({ drafts: prune({ ...drafts, [key]: { text, updatedAt: clock.now() } }) }));
      }
    },
    clearDraft(key) {
      const { [key]: draft, ...drafts } = get().drafts;
      if (draft) set({ drafts });
    },
    requestPrefill(conversationKey, text) {
      set({ prefill: { conversationKey, text, nonce: clock.now() } });
    },
    consumePrefill(nonce) {
      if (get().prefill?.nonce === nonce) set({ prefill: null });
    },
  }),
  {
    name: 'chat-draft-storage',
    fields: ['drafts'],
    version: 1,
    merge: (stored, { drafts }) => ({ drafts: prune({ ...stored.drafts, ...drafts }) }),
  },
);

/** The key of what belongs to no conversation yet: the next one that is shown takes it, unless it has a draft. */
export const LOOSE_DRAFT = 'unnamed';

export const getChatDraft = (key: string): string => useChatDraftStore.getState().drafts[key]?.text ?? '';

/** The newest drafts that are worth keeping. */
function prune(drafts: Drafts): Drafts {
  const oldest = clock.now() - DRAFT_MAX_AGE_MS;
  const kept = Object.entries(drafts)
    .filter(([, draft]) => !!draft?.text && draft.updatedAt > oldest)
    .sort(([, a], [, b]) => b.updatedAt - a.updatedAt);
  return Object.fromEntries(kept.slice(0, MAX_CHAT_DRAFTS));
}
