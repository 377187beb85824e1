import { userStore } from '@/store/userStore';
import { useStatusPanelHintStore } from './statusPanelHint';

interface StatusPanelState {
  isOpen: boolean;
  /** The reminder that is due. */
  hint: string | null;
  setHint(hint: string | null): void;
  open(): void;
  /** Closed by the user, it takes the reminder that is due for heard. */
  toggle(): void;
}

/** The panel over the main conversation, which the conversation's name pulls down. */
export const useStatusPanelStore = userStore<StatusPanelState>((set, get) => ({
  isOpen: false,
  hint: null,
  setHint: (hint) => set({ hint }),
  open: () => set({ isOpen: true }),
  toggle() {
    const { isOpen, hint } = get();
    if (isOpen && hint) useStatusPanelHintStore.getState().dismissHint(hint);
    set({ isOpen: !isOpen });
  },
}));
