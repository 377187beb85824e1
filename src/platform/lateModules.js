// See `metro.config.js`.
if (!__DEV__) {
  globalThis.lateModules = [];
  globalThis.__registerSegment(0, (id) => lateModules[id >> 3]());
}
