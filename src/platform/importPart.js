const importNow = require('expo/internal/async-require-module');

let sharedCode = null;

/**
 * What `import()` becomes in the built app. In a browser the parts that load later share code, which the first
 * screen does without: `scripts/build-web.mjs` leaves its address in the page, and it comes with the first part.
 */
function importPart(module, addresses, name) {
  const address = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;
  if (!address) return importNow(module, addresses, name);
  sharedCode ??= globalThis.__loadBundleAsync(address).catch((error) => {
    sharedCode = null;
    throw error;
  });
  return sharedCode.then(() => importNow(module, addresses, name));
}

module.exports = Object.assign(importPart, importNow);
