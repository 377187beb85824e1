export { AboveKeyboard } from './AboveKeyboard';
export { GestureRoot } from './GestureRoot';
export { ClearOfBars, useWindowInsets, WholeWindow } from './insets';
export { KeyboardProvider } from './keyboardViews';
export { ScreenScroll } from './ScreenScroll';
export { useScrollEnd } from './useScrollEnd';
