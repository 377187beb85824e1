import {
  bestResult,
  connectionOf,
  type VoiceProbeRecord,
  type VoiceServerMeasurement,
  validUrls,
} from '@/domain/voice/voiceServers';
import { clock, endsWithin } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { openVoiceRoom } from '@/platform/voiceRoom';
import { hasVoiceRooms } from '@/platform/voiceSession';
import { apiClient } from '@/services/http/apiClient';
import { getApiUrl, getLastDetectionInfo } from '@/services/http/apiLines';
import { fetchInTime } from '@/services/http/fetchInTime';
import { debugLog } from '@/store/shell/debug';

const SIGNALING_TIMEOUT_MS = 2000;
const SIGNALING_LIFE_MS = 600_000;
const PROBE_LIFE_MS = 1_800_000;
const ROOM_TIMEOUT_MS = 8000;
const PROBE_DELAY_MS = 3000;
const RECORD = 'voice_server_probe_v1';

let probe: VoiceProbeRecord | null = null;
let hasReadProbe = false;
let signaling: { key: string; url: string; at: number } | null = null;
let isProbing = false;

/**
 * The server that answers this device fastest, out of those that the service offers: by the last probe, which joins a
 * room on each of them after a call, else by how soon they answer at all. Without an answer, the service's own choice.
 */
export async function pickLiveKitUrl(fallbackUrl: string, urls?: unknown): Promise<string> {
  const offered = validUrls(urls);
  if (offered.length < 2) return fallbackUrl;
  const known = await loadVoiceProbe();
  if (known && isFresh(known) && offered.includes(known.url)) {
    const probedAt = new Date(known.at).toISOString();
    debugLog('LiveKit', `Voice server by voice probe: ${known.url}`, { probedAt });
    return known.url;
  }
  return pickBySignaling(fallbackUrl, offered);
}

/** Measures the servers again soon, when that was long ago. */
export function refreshVoiceProbeLater(): void {
  void loadVoiceProbe().then((known) => {
    if (!known || !isFresh(known)) clock.setTimeout(() => void measureVoiceServers(), PROBE_DELAY_MS);
  });
}

const isFresh = ({ at }: VoiceProbeRecord) => clock.now() - at < PROBE_LIFE_MS;

async function loadVoiceProbe(): Promise<VoiceProbeRecord | null> {
  if (hasReadProbe) return probe;
  hasReadProbe = true;
  try {
    const stored = await appStorage.getItem(RECORD);
    probe ??= stored && JSON.parse(stored);
  } catch {
    // It will be measured again.
  }
  return probe;
}

async function pickBySignaling(fallbackUrl: string, offered: string[]): Promise<string> {
  const key = [...offered].sort().join(',');
  if (signaling?.key === key && clock.now() - signaling.at < SIGNALING_LIFE_MS) return signaling.url;
  const results = await Promise.all(offered.map(async (url) => ({ url, ms: await timeSignaling(url) })));
  const [first] = results.filter(({ ms }) => ms !== null).sort((a, b) => Number(a.ms) - Number(b.ms));
  const outcome = first ? `${first.url} (${first.ms}ms)` : `${fallbackUrl} (all probes failed)`;
  debugLog('LiveKit', `Voice server by signaling: ${outcome}`, { results, fallback: fallbackUrl });
  if (!first) return fallbackUrl;
  signaling = { key, url: first.url, at: clock.now() };
  return first.url;
}

/** Milliseconds until the server says anything at all, or null. */
async function timeSignaling(url: string): Promise<number | null> {
  const address = `${url.replace(/^ws/, 'http').replace(/\/$/, '')}/rtc/validate`;
  // A page may not read the answer of another origin, but it may know that there was one.
  const request = { mode: 'no-cors', cache: 'no-store' } as const;
  const began = clock.passed();
  try {
    return await fetchInTime(address, SIGNALING_TIMEOUT_MS, request, async () =>
      Math.round(clock.passed() - began),
    );
  } catch {
    return null;
  }
}

async function measureVoiceServers(): Promise<void> {
  if (isProbing || !hasVoiceRooms()) return;
  isProbing = true;
  try {
    const { data } = await apiClient.post<{ token?: string; urls?: unknown }>('/api/voice/livekit/probe', {});
    const offered = validUrls(data.urls);
    if (!data.token || offered.length < 2) return;
    const results: VoiceServerMeasurement[] = [];
    for (const url of offered) results.push(await measureServer(url, data.token));
    const chosen = bestResult(results);
    debugLog('LiveKit', `Voice probe: ${chosen ?? 'no server reached'}`, { results });
    const country = getLastDetectionInfo()?.country ?? null;
    const report = { results, chosen, apiUrl: getApiUrl(), country };
    apiClient.post('/api/voice/livekit/probe-report', report).catch(() => undefined);
    if (!chosen) return;
    probe = { url: chosen, at: clock.now(), results };
    await appStorage.setItem(RECORD, JSON.stringify(probe)).catch(() => undefined);
  } catch (error) {
    debugLog('LiveKit', 'Voice probe failed', { error: messageOf(error) });
  } finally {
    isProbing = false;
  }
}

async function measureServer(url: string, token: string): Promise<VoiceServerMeasurement> {
  const room = await openVoiceRoom();
  const began = clock.passed();
  try {
    const joining = room.join(url, token, { hearsOthers: false });
    if (!(await endsWithin(ROOM_TIMEOUT_MS, joining))) throw new Error('timeout');
    const connectMs = Math.round(clock.passed() - began);
    return { url, ok: true, connectMs, ...connectionOf(await room.statistics()) };
  } catch (error) {
    return { url, ok: false, error: messageOf(error) };
  } finally {
    await room.leave().catch(() => undefined);
  }
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));
