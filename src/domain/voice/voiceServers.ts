/** How one server was reached from here. */
export type VoiceServerMeasurement =
  | { url: string; ok: true; connectMs: number; rttMs: number | null; protocol: string | null }
  | { url: string; ok: false; error: string };

/** What was measured last, and when. */
export interface VoiceProbeRecord {
  url: string;
  at: number;
  results: VoiceServerMeasurement[];
}

export const validUrls = (urls: unknown): string[] =>
  Array.isArray(urls)
    ? urls.filter((url): url is string => typeof url === 'string' && /^wss?:\/\//.test(url))
    : [];

/** Sound travels best by UDP; then the shortest way counts. */
export function bestResult(results: VoiceServerMeasurement[]): string | null {
  const reached = results.filter((result) => result.ok);
  const direct = reached.filter(({ protocol }) => protocol === 'udp');
  // Joining takes some three round trips.
  const cost = ({ rttMs, connectMs }: (typeof reached)[number]) => rttMs ?? connectMs / 3;
  const [best] = (direct.length > 0 ? direct : reached).sort((a, b) => cost(a) - cost(b));
  return best?.url ?? null;
}

/** Round trip and transport of the connection in use, out of WebRTC's statistics. */
export function connectionOf(parts: Map<string, Record<string, unknown>>) {
  let rttMs: number | null = null;
  let protocol: string | null = null;
  for (const part of parts.values()) {
    const isInUse = part.state === 'succeeded' && (part.nominated || part.selected);
    if (part.type !== 'candidate-pair' || !isInUse) continue;
    const { currentRoundTripTime: seconds, localCandidateId } = part;
    if (typeof seconds === 'number') rttMs = Math.round(seconds * 1000);
    const local = parts.get(String(localCandidateId));
    if (typeof local?.protocol === 'string') protocol = local.protocol;
  }
  return { rttMs, protocol };
}
