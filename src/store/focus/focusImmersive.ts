import { create } from 'zustand';

interface FocusImmersiveState {
  immersive: boolean;
  setImmersive: (immersive: boolean) => void;
}

/** Whether the focus screen fills the whole display, without the tab bar. */
export const useFocusImmersiveStore = create<FocusImmersiveState>()((set, get) => ({
  immersive: false,
  setImmersive: (immersive) => {
    if (get().immersive !== immersive) set({ immersive });
  },
}));
