import type { Device, GestureRules } from '../device';

/** Keeps which gestures the app waits for; `moveGestures.ts` and `touchView.ts` make them. */
export const gestures = ({ gestures }: Device) => ({
  RNGestureHandlerModule: {
    install: () => true,
    createGestureHandler: (kind: string, tag: number, rules: GestureRules) =>
      void gestures.set(tag, { kind, rules: { ...rules }, view: null, hearing: null }),
    attachGestureHandler: (tag: number, view: number, hearing: number) => {
      const gesture = gestures.get(tag);
      if (!gesture) throw new Error(`The app attaches a gesture that it has not made: ${tag}`);
      Object.assign(gesture, { view, hearing });
    },
    updateGestureHandler: (tag: number, rules: GestureRules) =>
      void Object.assign(gestures.get(tag)?.rules ?? {}, rules),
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
