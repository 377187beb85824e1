import { openingAddress } from '@/services/openingAddress';

const { pathname, search, hash } = window.location;
const asked = pathname + search + hash;
const opened = openingAddress(asked);

// Runs before the router reads the address.
if (opened !== asked) window.history.replaceState(null, '', opened);
