import { useCallback, useState } from 'react';
import type { UserMemory } from '@/domain/companion/knowledge';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { getMemoryStats, getUserMemories } from '@/services/companion/memoryService';
import { useMemoryCounts } from '@/store/companion/memoryCounts';

/** What the assistant remembers about the user, and how much of each kind, which shows at once from the last visit. */
export function useMemories() {
  const [memories, setMemories] = useState<UserMemory[] | null>(null);
  const stats = useMemoryCounts((state) => state.stats);
  const load = useFirstLoad(
    useCallback(async () => {
      void loadCounts();
      setMemories(await getUserMemories());
    }, []),
    memories !== null,
  );
  return { memories, stats, ...load };
}

async function loadCounts(): Promise<void> {
  // The list does without them.
  const stats = await getMemoryStats().catch(() => null);
  if (stats) useMemoryCounts.setState({ stats });
}
