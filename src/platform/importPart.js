const importNow = require('expo/internal/async-require-module');

let sharedCode = null;

/**
 * What `import()` becomes in the built app. In a browser the parts that load later share code, which the first
 * screen does without: `scripts/build-web.mjs` leaves its address in the page, with those parts that need none of it,
 * and it comes with the first of the others.
 */
function importPart(module, addresses, name) {
  const { content: address, dataset } = globalThis.document?.querySelector('meta[name="shared-code"]') ?? {};
  const isAlone = dataset?.notFor.split(' ').includes(addresses?.[module]);
  if (!address || isAlone) return importNow(module, addresses, name);
  sharedCode ??= globalThis.__loadBundleAsync(address).catch((error) => {
    sharedCode = null;
    throw error;
  });
  return sharedCode.then(() => importNow(module, addresses, name));
}

module.exports = Object.assign(importPart, importNow);
