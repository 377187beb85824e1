import type { RoundedGlyph } from '@/components/ui/glyphs';
import type { ProfileField } from '@/domain/companion/knowledge';
import type { MessageKey } from '@/i18n';

interface ProfileText {
  title: MessageKey;
  /** What to write; it also stands where nothing is written yet. */
  hint: MessageKey;
  icon: RoundedGlyph;
}

export const PROFILE_TEXTS: Record<ProfileField, ProfileText> = {
  whoAmI: {
    title: 'ai_memory.profile_who_am_i',
    hint: 'ai_memory.profile_who_am_i_placeholder',
    icon: 'person-outline',
  },
  lifestyle: {
    title: 'ai_memory.profile_lifestyle',
    hint: 'ai_memory.profile_lifestyle_placeholder',
    icon: 'time-outline',
  },
  longTermGoals: {
    title: 'ai_memory.profile_long_term_goals',
    hint: 'ai_memory.profile_long_term_goals_placeholder',
    icon: 'flag-outline',
  },
};
