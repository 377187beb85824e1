import type { ComposerAttachment } from '@/domain/chat/composerAttachment';
import { userStore } from '@/store/userStore';
import { isClosedConversation, resolveConversationAlias } from './conversationIds';

interface ComposerAttachmentState {
  /** The pictures in each composer, in the order in which they were added. */
  byKey: Record<string, ComposerAttachment[]>;
  /** What composers of conversations that the service doesn't know yet left behind. */
  stashedText: Record<string, string>;
  add(key: string, attachments: ComposerAttachment[]): void;
  update(id: string, patch: Partial<ComposerAttachment>): void;
  remove(id: string): void;
  clear(key: string): void;
  /** A conversation goes on under another id. */
  migrateKey(from: string, to: string): void;
  stashText(key: string, text: string): void;
  /** Hands the text over once, also to the service's id of its conversation. */
  takeStashedText(key: string): string | undefined;
}

/** The same list for every composer without pictures, so that none is drawn anew for those of others. */
export const EMPTY_COMPOSER_ATTACHMENTS: ComposerAttachment[] = [];

/** What stands in composers besides their text: it outlives them, not the app. */
export const useComposerAttachmentStore = userStore<ComposerAttachmentState>((set, get) => ({
  byKey: {},
  stashedText: {},
  add: (key, attachments) => set(({ byKey }) => ({ byKey: withList(byKey, key, attachments) })),
  update: (id, patch) =>
    set((state) =>
      changeListOf(state, id, (list) => list.map((one) => (one.id === id ? { ...one, ...patch } : one))),
    ),
  remove: (id) => set((state) => changeListOf(state, id, (list) => list.filter((one) => one.id !== id))),
  clear: (key) => set(({ byKey }) => (key in byKey ? { byKey: without(byKey, key) } : {})),
  migrateKey(from, to) {
    const { [from]: moved, ...byKey } = get().byKey;
    if (moved && from !== to) set({ byKey: withList(byKey, to, moved) });
  },
  stashText(key, text) {
    if (!isClosedConversation(key))
      set(({ stashedText }) => ({ stashedText: { ...stashedText, [key]: text } }));
  },
  takeStashedText(key) {
    const { stashedText } = get();
    const stashed = Object.keys(stashedText).find(
      (one) => one === key || resolveConversationAlias(one) === key,
    );
    if (stashed === undefined) return undefined;
    set({ stashedText: without(stashedText, stashed) });
    return stashedText[stashed];
  },
}));

type Lists = ComposerAttachmentState['byKey'];

const withList = (byKey: Lists, key: string, added: ComposerAttachment[]): Lists => ({
  ...byKey,
  [key]: [...(byKey[key] ?? []), ...added],
});

function changeListOf(
  { byKey }: ComposerAttachmentState,
  id: string,
  change: (list: ComposerAttachment[]) => ComposerAttachment[],
): Partial<ComposerAttachmentState> {
  const entry = Object.entries(byKey).find(([, list]) => list.some((attachment) => attachment.id === id));
  if (!entry) return {};
  const list = change(entry[1]);
  return { byKey: list.length > 0 ? { ...byKey, [entry[0]]: list } : without(byKey, entry[0]) };
}

function without<T>(record: Record<string, T>, key: string): Record<string, T> {
  const { [key]: _gone, ...rest } = record;
  return rest;
}
