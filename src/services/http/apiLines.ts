import { hostname, moveEndpointToFront } from '@/domain/network/endpointChoice';
import { afterInteractions } from '@/platform/afterInteractions';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { onNetworkEvent } from '@/platform/networkEvents';
import { debugLog } from '@/store/shell/debug';
import { activeHost, adoptChain, hasActiveLine, isSelectionOn } from './activeLine';
import { getPreferredChain } from './candidateLines';
import { reprobe, selectLine } from './lineSelection';
import { readEndpointCache } from './storedLine';

export { hostname } from '@/domain/network/endpointChoice';
export { getApiRoute, getApiUrl, isSelectionOn, switchToNextFallback } from './activeLine';
export { markEndpointResponded, trackRequestEnd, trackRequestStart } from './appTraffic';
export { runGeoDetection, runProbeDiagnostic } from './lineDiagnostic';
export { probeHealth } from './lineProbes';
export { type EndpointDetectionInfo, getLastDetectionInfo } from './lineSelection';

const IDLE_PROBE_DELAY_MS = 8000;

let isNetworkWatched = false;
let isIdleProbeScheduled = false;

/** Settles the line for this start from what is stored; the network is asked later, once the app is idle. */
export async function bootstrapApiUrl(): Promise<void> {
  if (!isSelectionOn()) return initApiUrl();
  watchNetworkChanges();
  const stored = await readEndpointCache();
  if (stored) {
    const { url, country, savedAt } = stored;
    adoptChain(moveEndpointToFront(getPreferredChain(country), url));
    debugLog('ApiUrl', `Cold start: using cached endpoint ${hostname(url)}`, {
      url,
      country,
      savedAt: new Date(savedAt).toISOString(),
    });
  } else {
    adoptChain(getPreferredChain(null));
    debugLog('ApiUrl', `Cold start: no cached endpoint, using default ${activeHost()}`);
  }
  scheduleIdleProbe();
}

let selection: Promise<void> | null = null;
let isReprobing = false;

/** Finds a line if none was looked for yet; with `force` measures them all again and keeps the best. */
export function initApiUrl(force = false): Promise<void> {
  if (!isSelectionOn()) {
    adoptChain([config.apiUrl]);
    selection = Promise.resolve();
    return selection;
  }
  if (selection && (!force || isThrottled())) return selection;
  if (!force || !hasActiveLine()) {
    selection = selectLine();
  } else if (!isReprobing) {
    isReprobing = true;
    selection = reprobe().finally(() => {
      isReprobing = false;
    });
  }
  return selection ?? Promise.resolve();
}

const FORCED_WINDOW_MS = 10_000;
const FORCED_LIMIT = 3;
const COOLDOWN_MS = 60_000;

let forcedAt: number[] = [];
let cooldownUntil = 0;

/** A network that comes and goes must not keep the app measuring. */
function isThrottled(): boolean {
  const now = clock.now();
  // The device's clock may have been set back meanwhile.
  if (now < cooldownUntil && cooldownUntil - now <= COOLDOWN_MS) return true;
  forcedAt = [...forcedAt.filter((time) => Math.abs(now - time) < FORCED_WINDOW_MS), now];
  if (forcedAt.length <= FORCED_LIMIT) return false;
  cooldownUntil = now + COOLDOWN_MS;
  debugLog(
    'ApiUrl',
    `Probe throttled: >${FORCED_LIMIT} forced refreshes within ${FORCED_WINDOW_MS / 1000}s, ` +
      `silencing for ${COOLDOWN_MS / 1000}s`,
    {
      windowMs: FORCED_WINDOW_MS,
      cooldownMs: COOLDOWN_MS,
      cooldownUntil: new Date(cooldownUntil).toISOString(),
    },
  );
  return true;
}

function scheduleIdleProbe(): void {
  if (isIdleProbeScheduled) return;
  isIdleProbeScheduled = true;
  afterInteractions(() => {
    debugLog('ApiUrl', 'Idle re-probe: measuring lines outside cold-start window');
    void initApiUrl(true);
  }, IDLE_PROBE_DELAY_MS);
}

function watchNetworkChanges(): void {
  if (isNetworkWatched) return;
  isNetworkWatched = true;
  let wasConnected = true;
  let lastType: string | null = null;
  try {
    onNetworkEvent(({ type, isConnected }) => {
      const reconnected = isConnected === true && !wasConnected;
      const typeChanged = isConnected === true && lastType !== null && type !== lastType;
      if (isConnected) lastType = type;
      wasConnected = isConnected !== false;
      if (!reconnected && !typeChanged) return;
      debugLog('ApiUrl', `Network changed (${type}), re-probing lines`, { type, reconnected });
      void initApiUrl(true);
    });
  } catch (error) {
    debugLog('ApiUrl', 'Network listener unavailable', { error: String(error) });
  }
}
