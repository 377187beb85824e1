import {
  type CountryResult,
  chooseEndpoint,
  type EndpointProbeResult,
  hostname,
  moveEndpointToFront,
  portOf,
  rankEndpoints,
} from '@/domain/network/endpointChoice';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { debugLog } from '@/store/shell/debug';
import { adoptChain, getApiUrl, getFallbackChain } from './activeLine';
import { hasAnsweredSince, requestsInFlight, waitForQuiet } from './appTraffic';
import { type ApiRoute, candidateLines, getPreferredChain, getRouteForUrl } from './candidateLines';
import { detectCountry, probeLines, probeWarm } from './lineProbes';
import { persistEndpointCache } from './storedLine';

/** How the line in use was found; the feedback report sends it along. */
export interface EndpointDetectionInfo {
  geoEndpoint: string;
  country: string | null;
  reason: CountryResult['reason'];
  apiUrl: string;
  port: string;
  route: ApiRoute;
  chain: string[];
  chainIndex: number;
  probes: EndpointProbeResult[];
  detectedAt: string;
}

let lastDetection: EndpointDetectionInfo | null = null;

export const getLastDetectionInfo = (): EndpointDetectionInfo | null => lastDetection;

/** Takes the first line that answers, and puts the others in order behind it once they have answered too. */
export async function selectLine(): Promise<void> {
  const lookup = detectCountry();
  const probes = probeLines();
  const first = await waitForFirstHealthy(probes);
  if (!first) return adoptRegionalDefault(await lookup, await Promise.all(probes));
  const { url, elapsed } = first;
  adoptChain(moveEndpointToFront(candidateLines(), url));
  persistEndpointCache(url, null);
  const rankOthers = async () => {
    const found = await lookup;
    const results = await Promise.all(probes);
    // A request without an answer may have moved on to another line in the meantime.
    if (getApiUrl() === url) adoptChain(rankEndpoints(results, getPreferredChain(found.country), url));
    persistEndpointCache(url, found.country);
    logDetection(`=> Using ${hostname(url)} (first healthy, ${elapsed}ms)`, url, found, results);
  };
  rankOthers().catch((error: unknown) => {
    debugLog('ApiUrl', 'Background probe ranking failed', { error: String(error) });
  });
}

function waitForFirstHealthy(probes: Promise<EndpointProbeResult>[]): Promise<EndpointProbeResult | null> {
  return new Promise((resolve) => {
    for (const probe of probes) probe.then((result) => result.ok && resolve(result));
    Promise.all(probes).then(() => resolve(null));
  });
}

/** Measures all lines while the app asks nothing, and leaves the current one only for a clearly faster one. */
export async function reprobe(): Promise<void> {
  const waitedMs = await waitForQuiet();
  const inflightRequests = requestsInFlight();
  debugLog(
    'ApiUrl',
    inflightRequests === 0
      ? `Re-probe after app traffic settled (waited ${waitedMs}ms)`
      : `Re-probe with ${inflightRequests} requests still in flight (gave up waiting after ${waitedMs}ms)`,
    { waitedMs, inflightRequests },
  );
  const start = clock.now();
  const lookup = detectCountry();
  const measured = await Promise.all(probeLines(probeWarm));
  applyReprobe(
    await lookup,
    measured.map((result) => excuseBusyLine(result, start)),
  );
}

/** A line that answers the app while its health check waits in the same queue is well. */
function excuseBusyLine(result: EndpointProbeResult, start: number): EndpointProbeResult {
  if (result.error !== 'timeout' || !hasAnsweredSince(result.url, start)) return result;
  debugLog('ApiUrl', `${hostname(result.url)} probe queued behind app traffic, treating as healthy`, {
    url: result.url,
  });
  return { ...result, ok: true, error: 'busy' };
}

function applyReprobe(found: CountryResult, results: EndpointProbeResult[]): void {
  const choice = chooseEndpoint(results, getApiUrl());
  if (!choice) {
    adoptRegionalDefault(found, results);
    return;
  }
  const { url, why } = choice;
  adoptChain(rankEndpoints(results, getPreferredChain(found.country), url));
  persistEndpointCache(url, found.country);
  logDetection(`=> Using ${hostname(url)} (${why})`, url, found, results);
}

/** Not stored: the line that worked last is still the better guess for the next start. */
function adoptRegionalDefault(found: CountryResult, results: EndpointProbeResult[]): void {
  adoptChain(getPreferredChain(found.country));
  const url = getApiUrl();
  logDetection(`=> Using ${hostname(url)} (all probes failed, regional default)`, url, found, results);
}

function logDetection(
  message: string,
  url: string,
  { country, reason }: CountryResult,
  probes: EndpointProbeResult[],
): void {
  lastDetection = {
    geoEndpoint: config.geoUrl,
    country,
    reason,
    apiUrl: url,
    port: portOf(url),
    route: getRouteForUrl(url),
    ...getFallbackChain(),
    probes,
    detectedAt: new Date(clock.now()).toISOString(),
  };
  debugLog('ApiUrl', message, { ...lastDetection });
}
