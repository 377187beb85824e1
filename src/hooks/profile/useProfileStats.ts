import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { getProfileStats } from '@/services/profileService';
import { useProfileStatsStore } from '@/store/profile/profileStats';
import { usersWork } from '@/sync/usersWork';

/** The user's figures: the last ones known at once, newer ones with each return and after `refreshStats`. */
export function useProfileStats() {
  const stats = useProfileStatsStore((state) => state.stats);
  useEachReturn(refreshStats);
  return { stats, refreshStats };
}

/** Never rejects. */
async function refreshStats(): Promise<void> {
  const isStillThere = usersWork();
  try {
    const stats = await getProfileStats();
    if (isStillThere()) useProfileStatsStore.setState({ stats });
  } catch (error) {
    console.warn('[useProfileStats] Failed to fetch stats:', error);
  }
}
