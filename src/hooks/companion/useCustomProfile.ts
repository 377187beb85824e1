import { useEffect } from 'react';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { useCustomProfileStore } from '@/store/companion/customProfile';
import { loadCustomProfile } from '@/sync/companion/customProfile';

/** What the user has told the assistant of themselves; what is held shows at once and is brought up to date. */
export function useCustomProfile() {
  const profile = useCustomProfileStore((state) => state.profile);
  const load = useListLoad(loadCustomProfile, profile !== null);
  const { fetch } = load;
  useEffect(() => {
    void fetch();
  }, [fetch]);
  return { profile, ...load };
}
