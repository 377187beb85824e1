import { safeIncomingPath } from './domain/shell/incomingLinks';

const { pathname, search, hash } = window.location;
const asked = pathname + search + hash;
const opened = safeIncomingPath(asked);

// Runs before the router reads the address.
if (opened !== asked) window.history.replaceState(null, '', opened);
