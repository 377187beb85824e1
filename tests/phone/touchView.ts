import type { AppRun } from './appRun';
import type { Device, Gesture } from './device';

export interface Touch {
  /** How long the finger stays where it came down, in milliseconds; no time passes for the test. */
  restsFor: number;
  /** Where it comes down, and where it goes from there. */
  way: { x: number; y: number }[];
}

const [UNDETERMINED, FAILED, BEGAN, ACTIVE, END] = [0, 1, 2, 4, 5];

/** A finger on one view. It makes one of the gestures that the view waits for, or none, by the rules that they have. */
export function touchView({ gestures }: Device, app: AppRun, view: number, { restsFor, way }: Touch): void {
  const couldBe = ({ kind, rules }: Gesture): boolean => {
    if (kind === 'TapGestureHandler') return way.length === 1 && restsFor <= (rules.maxDurationMs ?? 500);
    const least = kind === 'PanGestureHandler' ? rules.activateAfterLongPress : rules.minDurationMs;
    return restsFor >= (least ?? 0);
  };
  const mustWait = ({ rules }: Gesture) =>
    (rules.waitFor ?? []).some((tag) => {
      const other = gestures.get(tag);
      return other !== undefined && couldBe(other);
    });
  const own = [...gestures].filter(([, gesture]) => gesture.view === view);
  const made = own.find(([, gesture]) => couldBe(gesture) && !mustWait(gesture));

  const say = (handlerTag: number, point: Touch['way'][0] | undefined, state: number, oldState?: number) => {
    const name = oldState === undefined ? 'onGestureHandlerEvent' : 'onGestureHandlerStateChange';
    app.hear(name, { ...point, numberOfPointers: 1, handlerTag, state, oldState });
  };
  const [start, ...further] = way;
  for (const [tag] of own) say(tag, start, BEGAN, UNDETERMINED);
  for (const [tag] of own) if (tag !== made?.[0]) say(tag, start, FAILED, BEGAN);
  if (!made) return;
  const [tag] = made;
  say(tag, start, ACTIVE, BEGAN);
  for (const point of further) say(tag, point, ACTIVE);
  say(tag, way.at(-1), END, ACTIVE);
}
