import type { Device } from '../device';
import { SAFE_AREA } from '../renderer';

/** The keyboard, and the phone's bar at the foot of the screen. */
export const keyboard = (_device: Device) => ({
  KeyboardController: {
    getConstants: () => ({ keyboardBorderRadius: 0 }),
    setInputMode() {},
    setDefaultMode() {},
    preload() {},
    dismiss() {},
    setFocusTo() {},
    viewPositionInWindow: async () => ({ x: 0, y: SAFE_AREA.insets.top + 56, width: 411, height: 80 }),
    addListener() {},
    removeListeners() {},
  },
  ExpoNavigationBar: { setStyle: async () => {}, setHidden: async () => {} },
});
