import type { Device } from '../device';
import { SAFE_AREA } from '../renderer';

interface Config {
  type: 'frames' | 'spring' | 'decay';
  toValue?: number;
  frames?: number[];
  iterations?: number;
}

const FRAME_MS = 16;
const SPRING_MS = 400;

/** React Native's animations, which run on the native side and tell only of their end, and the screens' containers. */
export const animation = (device: Device) => {
  const running = new Map<number, { timer?: number; end(isFinished: boolean): void }>();
  const nothing = () => {};
  return {
    NativeAnimatedModule: {
      startAnimatingNode(id: number, _node: number, config: Config, done: (result: object) => void) {
        const end = (finished: boolean) => {
          running.delete(id);
          done({ finished, value: config.toValue ?? 0 });
        };
        const ms = config.frames ? config.frames.length * FRAME_MS : SPRING_MS;
        const isEndless = config.iterations === -1;
        const timer = isEndless
          ? undefined
          : device.app?.start(() => end(true), ms * (config.iterations ?? 1));
        running.set(id, { timer, end });
      },
      stopAnimation(id: number) {
        const animation = running.get(id);
        if (!animation) return;
        if (animation.timer) device.app?.stop(animation.timer);
        animation.end(false);
      },
      createAnimatedNode: nothing,
      updateAnimatedNodeConfig: nothing,
      getValue: (_node: number, done: (value: number) => void) => done(0),
      startListeningToAnimatedNodeValue: nothing,
      stopListeningToAnimatedNodeValue: nothing,
      connectAnimatedNodes: nothing,
      disconnectAnimatedNodes: nothing,
      setAnimatedNodeValue: nothing,
      setAnimatedNodeOffset: nothing,
      flattenAnimatedNodeOffset: nothing,
      extractAnimatedNodeOffset: nothing,
      connectAnimatedNodeToView: nothing,
      disconnectAnimatedNodeFromView: nothing,
      restoreDefaultValues: nothing,
      dropAnimatedNode: nothing,
      addAnimatedEventToView: nothing,
      removeAnimatedEventFromView: nothing,
      startOperationBatch: nothing,
      finishOperationBatch: nothing,
      queueAndExecuteBatchedOperations: undefined,
    },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: SAFE_AREA }) },
    RNSModule: {},
    /** Only brings its view. */
    ExpoLinearGradient: {},
  };
};
