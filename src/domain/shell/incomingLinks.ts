/** Parameters that make these screens act at once in the user's or the assistant's name. */
const ACTING_SCREENS = ['chat', 'quick-thought'];

/**
 * A link from outside opens its screen, but only the app itself may hand the chat something to send or to
 * show: any page or app could otherwise speak to the assistant as the user.
 */
export function safeIncomingPath(link: string): string {
  const queryAt = link.search(/[?#]/);
  if (queryAt < 0) return link;
  const address = link.slice(0, queryAt);
  return namesIn(address).some((name) => ACTING_SCREENS.includes(name)) ? address : link;
}

/** Every name in an address, wherever it stands: routers resolve dots, groups and missing slashes in their own ways. */
function namesIn(address: string): string[] {
  return address
    .replace(/[\t\r\n]/g, '')
    .split(/[\\/:]+/)
    .map((part) => decode(part).toLowerCase());
}

function decode(part: string): string {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
