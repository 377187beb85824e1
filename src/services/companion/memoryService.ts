/*
 * Fetches what the service keeps in memory about the user, and separately the figures on it; both
 * functions wait for the answer and hand on just the one field of it that callers need.
 */
import type { MemoryStats, UserMemory } from '@/domain/companion/knowledge';
import { apiClient } from '@/services/http/apiClient';
import { demandPayload } from '@/services/http/payloadOf';

/** All of them, in the order in which they are shown. */
export async function getUserMemories(): Promise<UserMemory[]> {
  const request = apiClient.get('/api/memory');
  return (await demandPayload<{ memories: UserMemory[] }>('errors.api.fetch_failed', request)).memories;
}

export async function getMemoryStats(): Promise<MemoryStats> {
  const request = apiClient.get('/api/memory/stats');
  return (await demandPayload<{ stats: MemoryStats }>('errors.api.fetch_failed', request)).stats;
}
