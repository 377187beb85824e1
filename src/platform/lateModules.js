// The bundle names its 6,000 modules one by one before anything runs, and a start needs a fifth of them. So each gets
// what the bundler keeps about it when it is first asked for.
if (!__DEV__) {
  const define = globalThis.__d;
  const factories = [];
  const needs = [];
  globalThis.__d = (factory, id, needed) => {
    factories[id] = factory;
    needs[id] = needed;
  };
  globalThis.__registerSegment(0, (id) => define(factories[id], id, needs[id]));
}
