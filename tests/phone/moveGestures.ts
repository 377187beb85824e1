import type { AppRun } from './appRun';
import type { Device } from './device';

const [BEGAN, ACTIVE, END] = [2, 4, 5];
/** The gesture library's number for "the second thread hears of it". */
const ON_UI_THREAD = 1;
const FINGERS_DOWN = 1;

const MOVE = {
  numberOfPointers: 1,
  x: 9,
  y: 9,
  absoluteX: 9,
  absoluteY: 9,
  translationX: 0,
  translationY: 0,
  velocityX: 0,
  velocityY: 0,
  scale: 1.2,
  focalX: 9,
  focalY: 9,
  velocity: 0,
  duration: 9,
};

/**
 * Makes each gesture that the app waits for once, as the phone reports it: a short move of two fingers that ends. A phone
 * counts a translation only from where it took the move for this gesture, which is half of the way here.
 */
export function moveGestures(
  { gestures }: Pick<Device, 'gestures'>,
  app: AppRun,
  { translationX = 0, translationY = 0, ...move }: Partial<typeof MOVE>,
): void {
  const recognised = {
    ...MOVE,
    ...move,
    absoluteX: MOVE.absoluteX + translationX,
    absoluteY: MOVE.absoluteY + translationY,
  };
  const end = {
    ...recognised,
    absoluteX: recognised.absoluteX + translationX,
    absoluteY: recognised.absoluteY + translationY,
    translationX,
    translationY,
  };
  for (const [handlerTag, { hearing }] of [...gestures]) {
    if (hearing === null) continue;
    const say = (event: typeof MOVE, state: number, oldState?: number) => {
      const name = oldState === undefined ? 'onGestureHandlerEvent' : 'onGestureHandlerStateChange';
      const told = { ...event, handlerTag, state, oldState };
      if (hearing === ON_UI_THREAD) app.tellWorklets(name, told);
      else app.hear(name, told);
    };
    say(MOVE, BEGAN, 0);
    if (hearing === ON_UI_THREAD) {
      app.tellWorklets('onGestureHandlerEvent', {
        handlerTag,
        state: BEGAN,
        eventType: FINGERS_DOWN,
        numberOfTouches: 2,
      });
    }
    say(recognised, ACTIVE, BEGAN);
    say(end, ACTIVE);
    say(end, END, ACTIVE);
  }
}
