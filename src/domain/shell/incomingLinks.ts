/** Parameters make these screens act at once in the user's or the assistant's name. */
const ACTING_SCREENS = ['chat', 'quick-thought'];
/** Parameters say whom the user writes to here. */
const NAMING_SCREENS = ['dm-chat'];

/**
 * A link from outside opens its screen, but only the app itself may hand the chat something to send or to
 * show: any page or app could otherwise speak to the assistant as the user. `isOwn`: the app wrote this address itself,
 * and its page was only loaded anew.
 */
export function safeIncomingPath(link: string, isOwn = false): string {
  const queryAt = link.search(/[?#]/);
  if (queryAt < 0) return link;
  const address = link.slice(0, queryAt);
  const bare = isOwn ? ACTING_SCREENS : [...ACTING_SCREENS, ...NAMING_SCREENS];
  const isBare = namesIn(address).some((name) => bare.includes(name));
  return isBare || leadsFurther(link.slice(queryAt + 1)) ? address : link;
}

/** Every name in an address, wherever it stands: routers resolve dots, groups and missing slashes in their own ways. */
function namesIn(address: string): string[] {
  return address
    .replace(/[\t\r\n]/g, '')
    .split(/[\\/:]+/)
    .map((part) => decode(part).toLowerCase());
}

/** Some screens lead back to an address in their own parameters, which could bring further parameters along. */
const leadsFurther = (query: string): boolean =>
  query.split('&').some((parameter) => /^[^=]*=\/.*\?/s.test(decode(parameter)));

/** The router decodes more than once, and leaves malformed parts as they are. */
function decode(text: string): string {
  const decoded = text.replace(/%([0-7][0-9a-f])/gi, (_, code) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );
  return decoded === text ? text : decode(decoded);
}
