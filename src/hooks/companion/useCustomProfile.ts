import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { useCustomProfileStore } from '@/store/companion/customProfile';
import { loadCustomProfile } from '@/sync/companion/customProfile';

/** What the user has told the assistant of themselves; what is held shows at once and is brought up to date. */
export function useCustomProfile() {
  const profile = useCustomProfileStore((state) => state.profile);
  const load = useFirstLoad(loadCustomProfile, profile !== null);
  return { profile, ...load };
}
