/*
 * Describes what a user could do on the phone at this moment, and gives each target the deeds that
 * do it. The rendered views are first narrowed to the uppermost layer, then each is turned into a
 * target if its kind, listeners or gestures allow at least one deed. A deed sends native events
 * through the renderer, as a finger or a keyboard would, and doesn't call the app's handlers
 * itself. Deeds hold on to the view they were made for, so a new look is needed once the screen
 * has changed.
 */
import { setTimeout } from 'node:timers/promises';
import { moveGestures } from '../phone/moveGestures';
import type { Phone } from '../phone/phone';
import type { View } from '../phone/renderer';
import { textOf, visibleViews } from '../phone/screen';
import type { Sight, Target } from './playground';

/** What the app asks of the phone all the time, or what nobody sees. */
const UNSEEN_CALLS =
  /^(Native\w+Cxx|ExpoHaptics|Vibration|RNGesture|AccessibilityInfo|WebSocket|MMKV|ExpoSecureStore|StatusBar|ExpoSystemUI|ExpoNavigationBar)/;

/** What the phone's user sees, and can do there. */
export function lookAtPhone(phone: Phone): Sight {
  // An open alert takes all presses: its buttons are then the only targets, though texts still
  // come from the phone.
  const { alert, address } = phone;
  const views = reachableViews(phone);
  const parts = views.map(({ kind, props, children }) => [kind, props, children.length]);
  // A press may do no more than call a native module, which leaves the views as they were; the
  // count makes that visible in the picture.
  const seenCalls = phone.calls.filter(({ name }) => !UNSEEN_CALLS.test(name)).length;
  const commands = phone.app?.renderer.commands;
  const hasRole = (role: string) => (view: View) =>
    [view.props.role, view.props.accessibilityRole].includes(role);
  return {
    address: address ?? '',
    targets: alert
      ? alert.buttons.map((label) => ({ label, deeds: { press: () => alert.answer(label) }, promises: true }))
      : views.flatMap((view) => targetOf(phone, view)),
    texts: phone.texts,
    picture: [address, alert?.title, seenCalls, commands, JSON.stringify(parts, withoutFunctions)].join(' '),
    hasLayer: Boolean(alert ?? phone.layer),
    isWaiting:
      phone.isActive &&
      views.some(({ kind, props }) => kind === 'AndroidProgressBar' || props.refreshing === true),
    isRefusing: views.some(hasRole('alert')),
  };
}

/** The routes that lie over each other, the uppermost last. */
export function screenStack(phone: Phone): string[] {
  // A route comes before those nested in it. The last 22 characters of a screenId are cut off, so
  // one of 30 characters leaves 8.
  const routes = ({ props, children }: View): string[] => [
    ...(props.screenId ? [props.screenId.slice(0, -22)] : []),
    ...children.flatMap(routes),
  ];
  return (phone.app?.renderer.views ?? []).flatMap(routes);
}

/**
 * A new render often brings new functions that do the same. As 0 they don't alter the picture, yet
 * a listener that comes or goes still does.
 */
const withoutFunctions = (key: string, value: unknown) =>
  typeof value === 'function' || key === 'onLayout' ? 0 : value;

/** Only what belongs to the uppermost layer, and nothing that lets touches through. */
function reachableViews(phone: Phone): View[] {
  const layer = phone.layer;
  const hidden = new Set<number>();
  // Goes down the whole subtree, because the children don't carry the prop that hides them. With
  // 'box-none' a view isn't hidden, nor are its children.
  const hide = ({ tag, children }: View) => {
    hidden.add(tag);
    children.forEach(hide);
  };
  const all = visibleViews(layer ? [layer] : (phone.app?.renderer.views ?? []));
  for (const view of all) {
    const { pointerEvents, importantForAccessibility } = view.props;
    if (pointerEvents === 'none' || importantForAccessibility === 'no-hide-descendants') hide(view);
  }
  return all.filter(({ tag }) => !hidden.has(tag));
}

function targetOf(phone: Phone, view: View): Target[] {
  const { kind, tag } = view;
  const props = newestProps(view);
  const report = (event: string, payload?: object) => phone.app?.renderer.report(view, event, payload);
  const deeds: Target['deeds'] = {};

  const listeners = pressListeners(view);
  if (listeners.press) {
    deeds.press = () => touch(phone, view);
    deeds.pressTwice = async () => {
      await touch(phone, view);
      await setTimeout(80);
      // The first press may have closed the screen or opened a layer over it; then there is
      // nothing left to press again.
      if (reachableViews(phone).some((other) => other.tag === tag)) await touch(phone, view);
    };
  }
  // React Native by default takes a press as a long one after 500 ms, so 700 is enough.
  if (listeners.hold) deeds.hold = () => touch(phone, view, 700);
  // A switch reports its new value instead of a touch, so this replaces a press set above. Only an
  // explicit false disables it.
  if (kind === 'AndroidSwitch' && props.enabled !== false)
    deeds.press = () => report('topChange', { value: !view.props.value });
  if (kind === 'AndroidTextInput' && props.editable !== false) {
    deeds.type = ({ text: typed = '' }) => {
      // With a maxLength of 5, 'seventy' becomes 'seven'; without one, slice keeps it all. The
      // result replaces what stood in the field.
      const text = typed.slice(0, view.props.maxLength);
      report('topFocus');
      report('topChange', { text, eventCount: 1 });
      report('topSelectionChange', { selection: { start: text.length, end: text.length } });
    };
    deeds.submit = () => {
      report('topSubmitEditing', { text: view.props.text ?? '' });
      report('topBlur');
    };
  }
  const swipe = swipeOn(phone, view);
  if (swipe) deeds.swipe = swipe;
  const actions = props.accessibilityActions?.map(({ name }: { name: string }) => name) ?? [];
  if (actions.length > 0)
    deeds.act = ({ action }) => report('topAccessibilityAction', { actionName: action });

  if (Object.keys(deeds).length === 0) return [];
  // The older accessibilityRole counts only where role is undefined. What is already selected or
  // checked promises nothing, since another press may change nothing.
  const { accessibilityRole, role = accessibilityRole, accessibilityState: state } = props;
  return [
    { label: labelOf(view), deeds, actions, promises: Boolean(role) && !state?.selected && !state?.checked },
  ];
}

function swipeOn(phone: Phone, view: View): Target['deeds']['swipe'] {
  const report = (event: string, payload?: object) => phone.app?.renderer.report(view, event, payload);
  if (view.kind === 'AndroidSwipeRefreshLayout')
    return ({ by: [, y] = [0, 0] }) => (y > 0 ? report('topRefresh') : undefined);
  // The offset is absolute and doesn't add to the last one: a swipe by -30 scrolls to 300, and any
  // swipe downwards goes back to 0.
  if (/ScrollView$/.test(view.kind)) return ({ by: [, y] = [0, 0] }) => scroll(report, Math.max(0, -y * 10));
  // Only the gestures of this very view are moved, and of those only the ones with something in
  // hearing.
  const own = [...phone.gestures].filter(
    ([, { view: tag, hearing }]) => tag === view.tag && hearing !== null,
  );
  if (own.length === 0) return undefined;
  return ({ by: [x, y] = [0, 0] }) => {
    // Four times the way is the speed of a move that takes a quarter of a second: 100 across gives
    // 400 per second.
    const move = { translationX: x, translationY: y, velocityX: x * 4, velocityY: y * 4 };
    if (phone.app) moveGestures({ gestures: new Map(own) }, phone.app, move);
  };
}

function scroll(report: (event: string, payload: object) => void, y: number): void {
  // A list may listen to any stage of a scroll, so all four are sent in their natural order with
  // the same offset. The sizes are fixed: 4000 less 800 puts the end at 3200, which a swipe by
  // -320 reaches.
  for (const event of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag', 'topMomentumScrollEnd']) {
    report(event, {
      contentOffset: { x: 0, y },
      contentSize: { width: 411, height: 4000 },
      layoutMeasurement: { width: 411, height: 800 },
      velocity: { x: 0, y: 0 },
    });
  }
}

async function touch(phone: Phone, view: View, ms = 0): Promise<void> {
  const report = (event: string, isDown: boolean) => {
    const finger = { identifier: 0, pageX: 50 * view.tag, pageY: 5, locationX: 5, locationY: 5, force: 0 };
    const changed = { ...finger, timestamp: Date.now(), target: view.tag };
    // When the finger is lifted, touches is empty, but changedTouches still names it, as touch
    // events do.
    phone.app?.renderer.report(view, event, {
      ...changed,
      touches: isDown ? [changed] : [],
      changedTouches: [changed],
      targetSurface: 1,
    });
  };
  report('topTouchStart', true);
  if (ms > 0) await setTimeout(ms);
  report('topTouchEnd', false);
}

/**
 * The first label worked out for a view object stays with it; the weak map lets go of it together
 * with the view.
 */
const labels = new WeakMap<View, string>();

function labelOf(view: View): string {
  const known = labels.get(view);
  if (known !== undefined) return known;
  const { accessibilityLabel, placeholder, testID } = newestProps(view);
  const texts = visibleViews([view]).map(textOf).filter(Boolean);
  // Joined texts can be an empty string but never null, hence || before testID and kind, where ??
  // would stop at the empty one.
  const label = String(accessibilityLabel ?? placeholder ?? (texts.join(' ') || testID || view.kind)).slice(
    0,
    80,
  );
  labels.set(view, label);
  return label;
}

/** What React holds of a view: there stand its listeners, and the components that it belongs to. */
interface Fiber {
  return: Fiber | null;
  memoizedProps: View['props'] | null;
  stateNode?: { canonical?: { currentProps?: View['props'] } };
}

const newestProps = (view: View): View['props'] =>
  (view.instance as Fiber).stateNode?.canonical?.currentProps ?? view.props;

/** Who is told of a press stands a few components above the view. */
function pressListeners(view: View): { press: boolean; hold: boolean } {
  const props = newestProps(view);
  const none = { press: false, hold: false };
  // A view without onStartShouldSetResponder counts as willing; only an answer of false rules it
  // out.
  if (!props.onClick || props.onStartShouldSetResponder?.({}) === false) return none;
  let fiber: Fiber | null = view.instance as Fiber;
  // Looks at six fibers at most, the view's own included, and stops at the nearest with a
  // listener. If that has only onLongPress, the view can be held but not pressed.
  for (let high = 0; fiber && high < 6; high++, fiber = fiber.return) {
    const { onPress, onLongPress, onPressIn } = fiber.memoizedProps ?? {};
    if (onPress || onLongPress || onPressIn)
      return { press: Boolean(onPress ?? onPressIn), hold: Boolean(onLongPress) };
  }
  return none;
}
