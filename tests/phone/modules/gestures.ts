import type { Device } from '../device';

/** Keeps which gestures the app waits for; `moveGestures.ts` makes them. */
export const gestures = ({ gestures }: Device) => ({
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler: (kind: string, tag: number) => void gestures.set(tag, { kind, hearing: null }),
    attachGestureHandler: (tag: number, _view: number, hearing: number) => {
      const gesture = gestures.get(tag);
      if (!gesture) throw new Error(`The app attaches a gesture that it has not made: ${tag}`);
      gesture.hearing = hearing;
    },
    updateGestureHandler() {},
    dropGestureHandler: (tag: number) => void gestures.delete(tag),
    flushOperations() {},
    handleSetJSResponder() {},
    handleClearJSResponder() {},
  },
  // What these three bring is put in place before the app runs.
  WorkletsModule: { installTurboModule: () => true },
  ReanimatedModule: { installTurboModule: () => true },
  NitroModules: { install: () => undefined },
});
