import { CHAT_MODELS, DEFAULT_CHAT_MODEL } from '@/domain/chat/chatModels';
import { userStore } from '@/store/userStore';

interface ChatModelState {
  /** The id of the model that answers. */
  selectedModel: string;
  setSelectedModel(id: string): void;
  /** Takes the next one of the list. */
  toggleModel(): void;
}

export const useChatModelStore = userStore<ChatModelState>(
  (set) => ({
    selectedModel: DEFAULT_CHAT_MODEL,
    setSelectedModel: (selectedModel) => set({ selectedModel }),
    toggleModel: () =>
      set(({ selectedModel }) => {
        const place = CHAT_MODELS.findIndex(({ id }) => id === selectedModel);
        return { selectedModel: CHAT_MODELS[place + 1]?.id ?? DEFAULT_CHAT_MODEL };
      }),
  }),
  {
    name: 'chat-model-storage',
    fields: ['selectedModel'],
    version: 2,
    migrate(stored) {
      const state = Object(stored) as Partial<ChatModelState>;
      return { ...state, selectedModel: offeredModel(state.selectedModel) };
    },
  },
);

export const getEffectiveChatModel = (): string => useChatModelStore.getState().selectedModel;

/** Models that are no longer offered have a successor. */
function offeredModel(id: string | undefined): string {
  if (id === 'gpt-5.3' || id === 'gpt-4o') return 'gpt-5.6-terra';
  return CHAT_MODELS.find((model) => model.id === id)?.id ?? DEFAULT_CHAT_MODEL;
}
