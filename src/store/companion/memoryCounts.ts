import type { MemoryStats } from '@/domain/companion/knowledge';
import { userStore } from '@/store/userStore';

interface MemoryCounts {
  /** How many memories of each kind there are; null until that is known. */
  stats: MemoryStats | null;
}

export const useMemoryCounts = userStore<MemoryCounts>(() => ({ stats: null }), {
  name: 'memory-stats-cache',
  fields: ['stats'],
});
