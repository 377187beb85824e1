/** Parameters make these screens act at once in the user's or the assistant's name, or say who they write to. */
const ACTING_SCREENS = ['chat', 'dm-chat', 'quick-thought'];

/**
 * A link from outside opens its screen, but only the app itself may hand the chat something to send or to
 * show: any page or app could otherwise speak to the assistant as the user.
 */
export function safeIncomingPath(link: string): string {
  const queryAt = link.search(/[?#]/);
  if (queryAt < 0) return link;
  const address = link.slice(0, queryAt);
  const isActing = namesIn(address).some((name) => ACTING_SCREENS.includes(name));
  return isActing || leadsFurther(link.slice(queryAt + 1)) ? address : link;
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
