import { clock } from '@/platform/clock';
import { appStorage } from '@/platform/storage';
import { candidateLines } from './candidateLines';

const KEY = 'api_endpoint_cache_v1';

/** The line that worked last, for the next start. */
export interface EndpointCache {
  url: string;
  country: string | null;
  savedAt: number;
}

export async function readEndpointCache(): Promise<EndpointCache | null> {
  try {
    const { url, country, savedAt } = JSON.parse((await appStorage.getItem(KEY)) ?? '{}');
    if (!candidateLines().includes(url)) return null;
    return {
      url,
      country: typeof country === 'string' ? country : null,
      savedAt: new Date(savedAt).getTime() || 0,
    };
  } catch {
    return null;
  }
}

/** Doesn't wait; a choice that can't be stored is made again at the next start. */
export function persistEndpointCache(url: string, country: string | null): void {
  const record: EndpointCache = { url, country, savedAt: clock.now() };
  appStorage.setItem(KEY, JSON.stringify(record)).catch(() => {});
}
