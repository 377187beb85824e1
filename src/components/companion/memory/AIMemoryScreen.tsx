import { type Href, useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { RoundedGlyph } from '@/components/ui/glyphs';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsRow, SettingsSection } from '@/components/ui/settings';
import type { MessageKey } from '@/i18n';

/** All that the assistant keeps about the user. */
export function AIMemoryScreen() {
  const router = useRouter();
  const { t } = useLocalization();
  return (
    <ScreenScroll>
      <SettingsSection>
        {PLACES.map(({ label, icon, route }) => (
          <SettingsRow key={label} icon={icon} label={t(label)} onPress={() => router.push(route)} />
        ))}
      </SettingsSection>
      <SettingsFootnote text={t('ai_memory.description')} />
    </ScreenScroll>
  );
}

const PLACES: { label: MessageKey; icon: RoundedGlyph; route: Href }[] = [
  { label: 'ai_memory.tab_profile', icon: 'id-card-outline', route: '/ai-memory-profile' },
  { label: 'ai_memory.tab_memory', icon: 'bulb-outline', route: '/ai-memory-memories' },
  { label: 'ai_memory.tab_chat_history', icon: 'chatbubbles-outline', route: '/ai-memory-history' },
  { label: 'notebook.button_title', icon: 'book-outline', route: '/notebook' },
];
