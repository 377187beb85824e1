import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import type { Script } from 'node:vm';
import { APP_VERSION } from '../../src/platform/configTypes';
import { PATIENCE_MS } from '../support/patience';
import { addressOf } from '../support/routes';
import { AppRun } from './appRun';
import { Device, type PlacedWidget, type WidgetView } from './device';
import { type NativeModules, nativeModules } from './modules';
import { moveGestures } from './moveGestures';
import { openKeyboard } from './openKeyboard';
import { CAMERA, type View } from './renderer';
import { openRoute, partOfText, textOf, viewsInReach, visibleViews } from './screen';
import { type Touch, touchView } from './touchView';

/** Nothing is drawn for so long when a screen stands. */
const REST_MS = 60;
/** Longer than any press that the app waits for. */
const LONG_PRESS_MS = 700;

/**
 * An Android phone with the app installed, and its user. `native` holds what its native modules answer: a test may put
 * another answer there at any time, and reads in `asked` what the app wanted of them.
 */
export class Phone extends Device {
  /** What nobody caught, on either thread: any of these would have closed the app, or left it broken. */
  readonly errors: Error[] = [];
  readonly native = nativeModules(this);
  /** What the app wanted of native modules. */
  readonly calls: { name: string; args: unknown[] }[] = [];
  /** The run of the app that is going on. */
  override app: AppRun | null = null;
  private lastTask = 0;

  constructor(private readonly bundle: Script) {
    super();
    // Else the first visit to the chat shows what is new in this version over it.
    this.stores.set('corvanta.records', new Map([['lastShownUpdateVersion', APP_VERSION]]));
  }

  /** Starts the app, or brings it to the front; with a link as if the user had followed that. */
  open(link: string | null = null): void {
    if (this.app) {
      if (!this.isActive) this.comeBack();
      if (!link) return;
      this.app.report('ExpoLinking', 'onURLReceived', { url: link });
      this.app.hear('url', { url: link });
      return;
    }
    this.link = link;
    this.isActive = true;
    this.isSplashShown = true;
    this.gestures.clear();
    this.app = new AppRun(this.native, { errors: this.errors, calls: this.calls });
    this.app.begin(this.bundle);
  }

  /**
   * Something happens to a widget of the app, for which Android runs the app without its screens, if it isn't running.
   * Answers once the app is done with it.
   */
  async tellOfWidget(widget: PlacedWidget, widgetAction: string, view?: WidgetView['props']): Promise<void> {
    const isAlone = !this.app;
    if (!this.app) {
      this.app = new AppRun(this.native, { errors: this.errors, calls: this.calls });
      this.app.load(this.bundle);
    }
    const { drawn, ...info } = widget;
    const tapped = view && {
      clickAction: view.clickAction,
      clickActionData: JSON.stringify(view.clickActionData),
    };
    const id = ++this.lastTask;
    this.tasks.add(id);
    this.app.startTask(id, 'RNWidgetBackgroundTask', { ...info, widgetAction, ...tapped });
    await this.until('the end of the work without screens', () => !this.tasks.has(id));
    if (isAlone) this.end();
  }

  /** The app is ended, by Android or by the user; what it has stored stays. */
  end(): void {
    this.app?.end();
    this.app = null;
    this.alert = null;
    this.isActive = false;
  }

  /** The key goes to what lies uppermost: a dialog or menu has a window of its own, which the app's back doesn't hear. */
  back(): void {
    if (this.alert) this.alert.answer();
    else if (this.layer) this.app?.renderer.report(this.layer, 'topRequestClose');
    else this.app?.hear('hardwareBackPress');
  }

  /** The uppermost dialog or menu. */
  get layer() {
    return this.visible.filter(({ kind }) => kind === 'RCTModalHostView').at(-1);
  }

  /** The address of the screen that is open. */
  get address(): string | null {
    const route = openRoute(this.views);
    return route && addressOf(route);
  }

  /** Whether the picture turns with the phone: of the open screens the innermost that says something decides. */
  get turns(): boolean {
    return this.visible.flatMap(({ props }) => props.screenOrientation ?? []).at(-1) === 'default';
  }

  get texts(): string[] {
    const { title, message, buttons = [] } = this.alert ?? {};
    return [...this.visible.map(textOf), title, message, ...buttons].filter(
      (text) => typeof text === 'string',
    );
  }

  /** Waits until a text can be seen. */
  async see(text: string | RegExp): Promise<void> {
    const matches = (one: string) => (typeof text === 'string' ? one === text : text.test(one));
    await this.until(`"${text}" to be seen`, () => this.texts.some(matches));
  }

  /** Waits for something that a screen reader calls so. */
  async meet(label: string): Promise<void> {
    const isMeant = ({ props }: View) => props.accessibilityLabel === label;
    await this.until(`"${label}" to be there`, () => this.visible.some(isMeant));
  }

  async until(what: string, isTrue: () => boolean): Promise<void> {
    for (const end = Date.now() + PATIENCE_MS; !isTrue(); await setTimeout(10)) {
      if (Date.now() > end) {
        const errors = this.errors.map(({ stack }) => `\n${stack}`);
        throw new Error(`Waited for ${what}. The phone shows: ${this.texts.join(' | ')}${errors}`);
      }
    }
  }

  /** Waits until the screen has come to rest; one that is drawn without end empties the battery. */
  async rest(): Promise<void> {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end; ) {
      const drawings = this.app?.renderer.drawings;
      await setTimeout(REST_MS);
      if (!this.app || (this.app.isIdle && drawings === this.app.renderer.drawings)) return;
    }
    throw new Error(`${this.address} is drawn again and again`);
  }

  /** Presses what has that text or that label; while the system shows an alert, only its buttons can be pressed. */
  async press(text: string): Promise<void> {
    if (this.alert) {
      assert(this.alert.buttons.includes(text), `"${this.alert.title}" has no button "${text}"`);
      this.alert.answer(text);
      return this.rest();
    }
    const lift = await this.putFingerOn(text);
    await lift();
  }

  /** Keeps the finger on what has that text or that label until the app takes it for a long press. */
  async hold(text: string): Promise<void> {
    const lift = await this.putFingerOn(text);
    await setTimeout(LONG_PRESS_MS);
    await lift();
  }

  /** Two taps before the app can draw anything. */
  async pressTwice(text: string): Promise<void> {
    const view = await this.findNamed(text);
    this.pushDown(view)();
    this.pushDown(view)();
    return this.rest();
  }

  /** Presses what has that text or that label; the returned function lets go. */
  async putFingerOn(text: string): Promise<() => Promise<void>> {
    const lift = this.pushDown(await this.findNamed(text));
    return () => {
      lift();
      return this.rest();
    };
  }

  private pushDown(view: View): () => void {
    // Each view has a place of its own.
    const touch = {
      identifier: 0,
      pageX: 50 * view.tag,
      pageY: 5,
      locationX: 5,
      locationY: 5,
      timestamp: 0,
      force: 0,
    };
    const changed = { ...touch, target: view.tag };
    const report = (event: string, touches: object[]) =>
      this.app?.renderer.report(view, event, {
        ...touch,
        timestamp: Date.now(),
        touches,
        changedTouches: [changed],
        targetSurface: 1,
      });
    report('topTouchStart', [changed]);
    return () => report('topTouchEnd', []);
  }

  /** Holds a QR code before the camera that the app shows. */
  async holdBeforeCamera(data: string): Promise<void> {
    const view = await this.find('the camera', ({ kind }) => kind === CAMERA);
    this.app?.renderer.report(view, 'topBarcodeScanned', { type: 'qr', data });
    await this.rest();
  }

  /** Scrolls the uppermost list; 0 is its top. */
  async scrollTo(y: number): Promise<void> {
    const list = this.visible.filter(({ kind }) => kind === 'RCTScrollView').at(-1) as View;
    const size = { width: 411, height: 80 };
    const place = {
      contentOffset: { x: 0, y },
      contentSize: size,
      layoutMeasurement: size,
      velocity: { x: 0, y: 0 },
    };
    for (const event of ['topScrollBeginDrag', 'topScroll', 'topScrollEndDrag']) {
      this.app?.renderer.report(list, event, place);
    }
    this.app?.tellWorklets('onScroll', place);
    await this.rest();
  }

  /** Turns the switch with that label. */
  async turn(label: string): Promise<void> {
    const view = await this.find(
      label,
      ({ kind, props }) => kind === 'AndroidSwitch' && props.accessibilityLabel === label,
    );
    this.app?.renderer.report(view, 'topChange', { value: !view.props.value });
    await this.rest();
  }

  /** Presses the box that ticks off what has that label. */
  async tick(label: string): Promise<void> {
    const view = await this.find(
      label,
      ({ props }) => props.accessibilityRole === 'checkbox' && props.accessibilityLabel === label,
    );
    this.pushDown(view)();
    return this.rest();
  }

  /** Types into the field with that label or placeholder. */
  async type(field: string, text: string): Promise<void> {
    const view = await this.find(
      field,
      ({ kind, props }) =>
        kind === 'AndroidTextInput' && [props.accessibilityLabel, props.placeholder].includes(field),
    );
    this.app?.renderer.report(view, 'topFocus');
    if (this.app) openKeyboard(this.app, view);
    const taken = text.slice(0, view.props.maxLength);
    this.app?.renderer.report(view, 'topChange', { text: taken, eventCount: 1 });
    await this.rest();
  }

  /** The newest value that an animation has given to this property of a view. */
  animated(property: string): unknown {
    return this.app?.uiThread.animated[property];
  }

  /** Makes each gesture that the app waits for once. */
  async moveGestures(move: Parameters<typeof moveGestures>[2] = {}): Promise<void> {
    if (this.app) moveGestures(this, this.app, move);
    await this.rest();
  }

  /** Makes only those of them that a finger could: a part that is off stage feels none. */
  async moveFinger(move: Parameters<typeof moveGestures>[2]): Promise<void> {
    const inReach = new Set(viewsInReach(this.views).map(({ tag }) => tag));
    const gestures = new Map([...this.gestures].filter(([, { view }]) => view !== null && inReach.has(view)));
    if (this.app) moveGestures({ gestures }, this.app, move);
    await this.rest();
  }

  /** Puts a finger on what has that label, for the gestures that it waits for. */
  async touch(label: string, touch: Touch): Promise<void> {
    const view = await this.find(label, ({ props }) => props.accessibilityLabel === label);
    if (this.app) touchView(this, this.app, view.tag, touch);
    await this.rest();
  }

  /**
   * Does with what has that label what a screen reader offers for it, such as "increment" or "activate". Without a
   * label of its own it is called by its texts.
   */
  async actByReader(label: string, actionName: string): Promise<void> {
    const offers = ({ props, children }: View) =>
      props.accessibilityActions?.some(({ name }: { name: string }) => name === actionName) &&
      (props.accessibilityLabel
        ? props.accessibilityLabel === label
        : visibleViews(children).some((view) => textOf(view)?.includes(label)));
    const view = await this.find(`${actionName} of ${label}`, offers);
    this.app?.renderer.report(view, 'topAccessibilityAction', { actionName });
    await this.rest();
  }

  /** What the app gave to a function of a native module, call by call. */
  asked<Name extends keyof NativeModules>(
    module: Name,
    name: keyof NativeModules[Name] & string,
  ): unknown[][] {
    return this.calls.filter((call) => call.name === `${module}.${name}`).map(({ args }) => args);
  }

  private get views(): View[] {
    return this.app?.renderer.views ?? [];
  }

  private get visible(): View[] {
    return visibleViews(this.views);
  }

  private findNamed(text: string): Promise<View> {
    return this.find(
      text,
      (one) => textOf(one) === text || partOfText(one) === text || one.props.accessibilityLabel === text,
    );
  }

  private async find(what: string, isWanted: (view: View) => boolean): Promise<View> {
    await this.until(`"${what}" to be there`, () => this.visible.some(isWanted));
    return this.visible.filter(isWanted).at(-1) as View;
  }
}
