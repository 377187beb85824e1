import type { CustomProfile } from '@/domain/companion/knowledge';
import { userStore } from '@/store/userStore';

interface CustomProfileState {
  /** What the user has told the assistant of themselves; null until the service has said it. */
  profile: CustomProfile | null;
}

export const useCustomProfileStore = userStore<CustomProfileState>(() => ({ profile: null }));
