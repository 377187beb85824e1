import { userStore } from '@/store/userStore';

interface VoiceChatState {
  /** Turns are spoken: short, and read aloud. */
  enabled: boolean;
  /** The app is speaking, or about to. */
  isSpeaking: boolean;
  setEnabled(enabled: boolean): void;
  setSpeaking(isSpeaking: boolean): void;
}

export const useVoiceChatStore = userStore<VoiceChatState>((set) => ({
  enabled: false,
  isSpeaking: false,
  setEnabled: (enabled) => set({ enabled }),
  setSpeaking: (isSpeaking) => set({ isSpeaking }),
}));
