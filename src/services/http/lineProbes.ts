import { type CountryResult, type EndpointProbeResult, hostname } from '@/domain/network/endpointChoice';
import { clock } from '@/platform/clock';
import { config } from '@/platform/config';
import { debugLog } from '@/store/shell/debug';
import { candidateLines } from './candidateLines';
import { fetchInTime } from './fetchInTime';

const PROBE_TIMEOUT_MS = 3000;
const WARM_UP_TIMEOUT_MS = 8000;

/** Measures one line by its health page. Never rejects. */
export async function probeHealth(
  url: string,
  timeoutMs: number,
  label: string,
): Promise<EndpointProbeResult> {
  const healthUrl = `${url.replace(/\/$/, '')}/health`;
  const start = clock.now();
  try {
    const { status, ok } = await getInTime(healthUrl, timeoutMs, async (response) => response);
    const elapsed = clock.now() - start;
    const outcome = `${ok ? 'OK' : 'FAIL'} HTTP ${status}`;
    debugLog('ApiUrl', `${label} ${hostname(url)} -> ${outcome} (${elapsed}ms)`, {
      url: healthUrl,
      status,
      elapsed,
      ok,
    });
    return { url, ok, status, elapsed, error: null };
  } catch (failure) {
    const elapsed = clock.now() - start;
    const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
    const isTimeout = name === 'AbortError' || message.includes('aborted');
    const reason = isTimeout ? `timeout >${timeoutMs}ms` : message;
    debugLog('ApiUrl', `${label} ${hostname(url)} -> FAIL ${reason} (${elapsed}ms)`, {
      url: healthUrl,
      error: message,
      isTimeout,
      elapsed,
      ok: false,
    });
    return { url, ok: false, status: null, elapsed, error: isTimeout ? 'timeout' : message };
  }
}

/** Measures all lines at once. */
export function probeLines(
  probe = (url: string, label: string) => probeHealth(url, PROBE_TIMEOUT_MS, label),
): Promise<EndpointProbeResult>[] {
  return candidateLines().map((url, index, all) => probe(url, `[${index + 1}/${all.length}]`));
}

/** Measures a line without the time that its first connection takes. */
export async function probeWarm(url: string, label: string): Promise<EndpointProbeResult> {
  const first = await probeHealth(url, WARM_UP_TIMEOUT_MS, label);
  return first.ok ? probeHealth(url, PROBE_TIMEOUT_MS, `${label} warm`) : first;
}

/** Asks for the country that the device connects from. Never rejects. */
export async function detectCountry(): Promise<CountryResult> {
  try {
    return await getInTime(config.geoUrl, PROBE_TIMEOUT_MS, readCountry);
  } catch {
    return { country: null, reason: 'request-failed' };
  }
}

async function readCountry(response: Response): Promise<CountryResult> {
  if (!response.ok) return { country: null, reason: 'http-error' };
  const body = (await response.json()) as { country?: unknown } | null;
  const country = body?.country;
  if (typeof country !== 'string' || !country) return { country: null, reason: 'missing-country' };
  return { country, reason: country === 'CN' ? 'country-cn' : 'country-non-cn' };
}

const getInTime = <T>(url: string, limitMs: number, read: (response: Response) => Promise<T>): Promise<T> =>
  fetchInTime(
    url,
    limitMs,
    { headers: { Accept: 'application/json' }, cache: 'no-store', credentials: 'omit' },
    read,
  );
