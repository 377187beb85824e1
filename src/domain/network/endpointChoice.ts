/** The outcome of one health check of a line. */
export interface EndpointProbeResult {
  url: string;
  ok: boolean;
  /** The HTTP status, or null when no answer came. */
  status: number | null;
  elapsed: number;
  /** "timeout", "busy" (late because of the app's own traffic) or the failure's message. */
  error: string | null;
}

/** Where the device is, as far as the service can tell, and how that was found out. */
export interface CountryResult {
  country: string | null;
  reason: 'country-cn' | 'country-non-cn' | 'http-error' | 'missing-country' | 'request-failed';
}

interface EndpointChoice {
  url: string;
  /** Why, for the debug log. */
  why: string;
}

/** The line to use after a measurement, or null when none is healthy. */
export function chooseEndpoint(results: EndpointProbeResult[], current: string): EndpointChoice | null {
  const own = results.find(({ url }) => url === current);
  if (own?.error === 'busy') return { url: own.url, why: 'kept, busy with app traffic' };
  const fastest = fastestHealthy(results);
  if (!fastest) return null;
  if (own?.ok && own !== fastest && !isClearlyFaster(fastest, own)) {
    const rival = `${hostname(fastest.url)} ${fastest.elapsed}ms`;
    return { url: own.url, why: `kept at ${own.elapsed}ms, ${rival} not clearly faster` };
  }
  return { url: fastest.url, why: `fastest healthy, ${fastest.elapsed}ms` };
}

/** Of equally fast ones the first. */
export function fastestHealthy(results: EndpointProbeResult[]): EndpointProbeResult | null {
  return results
    .filter(({ ok }) => ok)
    .reduce<EndpointProbeResult | null>(
      (best, next) => (best && best.elapsed <= next.elapsed ? best : next),
      null,
    );
}

/** Lines of similar speed must not take turns, so a rival has to win by a clear margin. */
function isClearlyFaster(rival: EndpointProbeResult, current: EndpointProbeResult): boolean {
  return rival.elapsed <= 0.7 * current.elapsed && current.elapsed - rival.elapsed >= 100;
}

/** The lines from best to worst: the pinned one, the healthy ones by speed, the rest as preferred. */
export function rankEndpoints(
  results: EndpointProbeResult[],
  preferredChain: readonly string[],
  pinned: string,
): string[] {
  return [...results]
    .sort(
      (a, b) =>
        Number(b.url === pinned) - Number(a.url === pinned) ||
        Number(b.ok) - Number(a.ok) ||
        (a.ok ? a.elapsed - b.elapsed : 0) ||
        preferredChain.indexOf(a.url) - preferredChain.indexOf(b.url),
    )
    .map(({ url }) => url);
}

export function moveEndpointToFront(order: readonly string[], url: string): string[] {
  return order.includes(url) ? [url, ...order.filter((other) => other !== url)] : [...order];
}

/** The host name of a URL, or the text itself when it is none. */
export function hostname(url: string): string {
  return parse(url)?.hostname ?? url;
}

export function portOf(url: string): string {
  const parsed = parse(url);
  if (!parsed) return 'unknown';
  return parsed.port || (parsed.protocol === 'https:' ? '443' : '80');
}

function parse(url: string): URL | null {
  try {
    return new URL(url);
  } catch {
    return null;
  }
}
