import { create } from 'zustand';

interface FocusScreensState {
  /** The open screens with a focus timer; the one that was last in front comes last. */
  screens: readonly symbol[];
  bringToFront(screen: symbol): void;
  close(screen: symbol): void;
}

/** Several screens may show the one timer, one above the other: only the last of them acts on it. */
export const useFocusScreensStore = create<FocusScreensState>()((set) => ({
  screens: [],
  bringToFront: (screen) => set(({ screens }) => ({ screens: [...without(screens, screen), screen] })),
  close: (screen) => set(({ screens }) => ({ screens: without(screens, screen) })),
}));

const without = (screens: readonly symbol[], screen: symbol) => screens.filter((other) => other !== screen);
