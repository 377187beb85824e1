/** The native half of the animation library: it keeps what worklets want to hear of. */
export class Reanimated {
  private readonly handlers = new Map<number, { worklet: object; event: string }>();
  private lastId = 0;

  handlersOf(event: string): object[] {
    return [...this.handlers.values()].filter((one) => one.event.endsWith(event)).map((one) => one.worklet);
  }

  readonly proxy = {
    registerEventHandler: (worklet: object, event: string) => {
      this.handlers.set(++this.lastId, { worklet, event });
      return this.lastId;
    },
    unregisterEventHandler: (id: number) => void this.handlers.delete(id),
    registerSensor: () => 1,
    unregisterSensor() {},
    subscribeForKeyboardEvents: () => 1,
    unsubscribeFromKeyboardEvents() {},
    getStaticFeatureFlag: () => false,
    setDynamicFeatureFlag() {},
    configureLayoutAnimationBatch() {},
    setShouldAnimateExitingForTag() {},
    setViewStyle() {},
    markNodeAsRemovable() {},
    unmarkNodeAsRemovable() {},
    registerCSSKeyframes() {},
    unregisterCSSKeyframes() {},
    applyCSSAnimations() {},
    unregisterCSSAnimations() {},
    runCSSTransition() {},
    unregisterCSSTransition() {},
    getSettledUpdates: () => [],
  };
}
