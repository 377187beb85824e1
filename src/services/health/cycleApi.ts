import { type CycleDayEntry, type CycleSettings, sanitizeCycleSettings } from '@/domain/health/cycle';
import { apiClient, type RequestOptions } from '@/services/http/apiClient';
import { payloadOf } from '@/services/http/payloadOf';

const PATH = '/api/health/cycle';

/** The record as the service holds it; `updatedAt` names its version, and is null while there is none. */
export interface ServedCycle {
  record: CycleSettings;
  updatedAt: string | null;
}

interface Reply {
  updatedAt?: string | null;
  cycleLength?: number;
  periodLength?: number;
  days?: (Partial<CycleDayEntry> & { date: string })[] | null;
}

export async function fetchCycle(): Promise<ServedCycle> {
  const reply = await payloadOf<Reply>('errors.api.fetch_failed', apiClient.get(PATH));
  const days = Object.fromEntries((reply?.days ?? []).map(({ date, ...entry }) => [date, entry]));
  return { record: sanitizeCycleSettings({ ...reply, days }), updatedAt: reply?.updatedAt ?? null };
}

/** Replaces the record, and answers its new version. Fails with 409 when the service's is no longer `updatedAt`. */
export async function putCycle(
  { record, updatedAt }: ServedCycle,
  options?: RequestOptions,
): Promise<string | null> {
  const days = Object.entries(record.days).map(([date, entry]) => ({
    date,
    ...entry,
    note: entry.note || null,
  }));
  const body = { ...record, days, updatedAt };
  const reply = await payloadOf<Reply>('errors.api.update_failed', apiClient.put(PATH, body, options));
  return reply?.updatedAt ?? null;
}
