/** Parameters that make these screens act at once in the user's or the assistant's name. */
const ACTING_SCREENS = ['/chat', '/quick-thought'];

/**
 * A link from outside opens its screen, but only the app itself may hand the chat something to send or to
 * show: any page or app could otherwise speak to the assistant as the user.
 */
export function safeIncomingPath(link: string): string {
  const queryAt = link.search(/[?#]/);
  if (queryAt < 0) return link;
  const address = link.slice(0, queryAt);
  return ACTING_SCREENS.includes(screenOf(address)) ? address : link;
}

/** The screen that an address opens: without web host and groups, in lower case. */
function screenOf(address: string): string {
  const path = address.replace(/^https?:\/\/[^/]*/i, '').replace(/^[a-z][a-z0-9+.-]*:\/\//i, '');
  const parts = path.split('/').map(decode);
  return `/${parts.filter((part) => part && !/^\(.*\)$/.test(part)).join('/')}`.toLowerCase();
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
