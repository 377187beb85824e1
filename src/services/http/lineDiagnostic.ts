import {
  type CountryResult,
  type EndpointProbeResult,
  fastestHealthy,
  hostname,
  portOf,
} from '@/domain/network/endpointChoice';
import { config } from '@/platform/config';
import { debugLog } from '@/store/shell/debug';
import { getApiUrl, getFallbackChain } from './activeLine';
import { type ApiRoute, candidateLines, getPreferredChain, getRouteForUrl } from './candidateLines';
import { detectCountry, probeLines } from './lineProbes';

interface ProbeDiagnostic extends CountryResult {
  chain: string[];
  probes: EndpointProbeResult[];
  recommended: string;
}

/** Measures every line for the debug log; the line in use stays. */
export async function runProbeDiagnostic(): Promise<ProbeDiagnostic> {
  const lookup = detectCountry();
  const probes = await Promise.all(probeLines());
  const { country, reason } = await lookup;
  const endpoints = candidateLines().map(hostname);
  debugLog('ApiUrl', `Parallel probes (country=${country ?? 'unknown'}): ${endpoints.join(' + ')}`, {
    country,
    reason,
    endpoints,
  });
  const chain = getPreferredChain(country);
  const fastest = fastestHealthy(probes);
  const recommended = fastest?.url ?? (chain[0] as string);
  const why = fastest ? `fastest healthy, ${fastest.elapsed}ms` : 'all probes failed';
  debugLog('ApiUrl', `=> Recommended: ${hostname(recommended)} (${why})`, {
    country,
    reason,
    chain,
    recommendedIndex: chain.indexOf(recommended),
    activeIndex: getFallbackChain().chainIndex,
    activeUrl: getApiUrl(),
  });
  return { country, reason, chain, probes, recommended };
}

interface GeoDetection extends CountryResult {
  geoEndpoint: string;
  apiUrl: string;
  port: string;
  route: ApiRoute;
  chain: string[];
}

/** The country, and the line that would be the first choice there. */
export async function runGeoDetection(): Promise<GeoDetection> {
  const { country, reason } = await detectCountry();
  const chain = getPreferredChain(country);
  const apiUrl = chain[0] as string;
  return {
    geoEndpoint: config.geoUrl,
    country,
    reason,
    apiUrl,
    port: portOf(apiUrl),
    route: getRouteForUrl(apiUrl),
    chain,
  };
}
