import {
  type Dispatch,
  type RefObject,
  type SetStateAction,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import type { TextInput } from 'react-native';
import { onAppStateChange } from '@/platform/appState';
import { clock } from '@/platform/clock';
import { flushPersisted } from '@/platform/persistStorage';
import { getChatDraft, LOOSE_DRAFT, useChatDraftStore } from '@/store/chat/chatDrafts';

const DRAFT_SAVE_DELAY_MS = 250;

interface ComposerText {
  conversationKey?: string;
  /** Whether the text is kept for the next visit. */
  persist: boolean;
  message: string;
  setMessage: Dispatch<SetStateAction<string>>;
  inputRef: RefObject<TextInput | null>;
}

/** Brings back what was left unsent in a conversation, keeps what is being written, and takes a prepared text. */
export function useComposerDraft({
  conversationKey,
  persist,
  message,
  setMessage,
  inputRef,
}: ComposerText): void {
  // A new device writes before it knows its user's conversations.
  const draftKey = persist ? conversationKey || LOOSE_DRAFT : null;
  /** The key whose draft stands in the field: before that, an empty field says nothing about it. */
  const [restoredKey, setRestoredKey] = useState<string | null>(null);
  const saving = useRef<ReturnType<typeof clock.setTimeout> | null>(null);

  const save = useEffectEvent((key: string) => {
    clock.clearTimeout(saving.current);
    saving.current = null;
    useChatDraftStore.getState().setDraft(key, message);
  });

  useEffect(() => {
    if (!draftKey) {
      // What was written before a chat was made private is no longer kept either.
      if (conversationKey) useChatDraftStore.getState().clearDraft(conversationKey);
      return;
    }
    const restore = () => {
      const draft = getChatDraft(draftKey) || getChatDraft(LOOSE_DRAFT);
      setMessage((text) => text || draft);
      setRestoredKey(draftKey);
      if (draftKey !== LOOSE_DRAFT) useChatDraftStore.getState().clearDraft(LOOSE_DRAFT);
    };
    const { persist: record } = useChatDraftStore;
    const stopWaiting = record.hasHydrated() ? restore() : record.onFinishHydration(restore);
    return () => {
      stopWaiting?.();
      if (saving.current) save(draftKey);
    };
  }, [draftKey, conversationKey, setMessage]);

  useEffect(() => {
    if (!draftKey || restoredKey !== draftKey) return;
    // What was sent must not stand there again, however soon the app ends.
    if (!message) return save(draftKey);
    saving.current ??= clock.setTimeout(() => save(draftKey), DRAFT_SAVE_DELAY_MS);
  }, [draftKey, restoredKey, message]);

  useEffect(() => {
    if (!draftKey) return;
    const endings = [
      // Android may end the app at any time from now on.
      onAppStateChange((isActive) => {
        if (isActive || !saving.current) return;
        save(draftKey);
        flushPersisted().catch(() => undefined);
      }),
      // Another screen's composer may have sent the same draft, or gone on with it.
      useChatDraftStore.subscribe((now, before) => {
        const [text = '', last = ''] = [now, before].map(({ drafts }) => drafts[draftKey]?.text);
        if (text !== last) setMessage((held) => (held === last ? text : held));
      }),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [draftKey, setMessage]);

  const prefill = useChatDraftStore((state) => state.prefill);
  useEffect(() => {
    if (!prefill) return;
    const isForThis = prefill.conversationKey ? prefill.conversationKey === conversationKey : persist;
    if (!isForThis) return;
    useChatDraftStore.getState().consumePrefill(prefill.nonce);
    setMessage(prefill.text);
    requestAnimationFrame(() => inputRef.current?.focus());
  }, [prefill, conversationKey, persist, setMessage, inputRef]);
}
