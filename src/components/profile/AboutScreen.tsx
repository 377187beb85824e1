import { Stack } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Logo } from '@/components/ui/illustrations';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsSection } from '@/components/ui/settings';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { hostname } from '@/domain/network/endpointChoice';
import type { MessageKey } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { config } from '@/platform/config';

const FEATURES = [
  'about.features.clear_mind',
  'about.features.crush_procrastination',
  'about.features.find_flow',
  'about.features.life_copilot',
  'about.features.visualize_progress',
] as const;

/** What the app is, who makes it, and how to reach them. */
export function AboutScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <ScreenScroll>
      <Stack.Screen options={{ headerShadowVisible: true }} />
      <View style={styles.head}>
        <Logo size={88} />
        <Text role="heading" style={[styles.name, { color: colors.text }]}>
          Corvanta
        </Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>
          {t('about.version.label', { version: config.appVersion })}
        </Text>
        <Text style={[styles.text, styles.tagline, { color: colors.text }]}>{t('about.tagline')}</Text>
      </View>
      <SettingsSection title={t('about.mission.title')}>
        <Paragraph text={t('about.mission.description')} />
      </SettingsSection>
      <SettingsSection title={t('about.features.title')}>
        {FEATURES.map((key) => (
          <Paragraph key={key} text={t(key)} />
        ))}
      </SettingsSection>
      <SettingsSection title={t('about.personal_note.title')}>
        <Paragraph text={t('about.personal_note.description')} />
      </SettingsSection>
      <SettingsSection title={t('about.contact.title')}>
        <Contact
          label={t('about.contact.website_label')}
          value={hostname(config.websiteUrl)}
          copied="about.contact.website_copied"
        />
        <Contact
          label={t('about.contact.email_label')}
          value={config.supportEmail}
          copied="about.contact.email_copied"
        />
      </SettingsSection>
      <SettingsFootnote text={t('about.contact.description')} />
    </ScreenScroll>
  );
}

/** The section says which is the last. */
function Paragraph({ text, last }: { text: string; last?: boolean }) {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.paragraph, !last && [styles.divided, { borderBottomColor: colors.divider }]]}>
      <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
    </View>
  );
}

interface ContactProps {
  label: string;
  value: string;
  /** What is said once it is on the clipboard. */
  copied: MessageKey;
  last?: boolean;
}

/** Held, it is copied. The row hears the press, because a text that can be selected might swallow it. */
function Contact({ label, value, copied, last }: ContactProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showSuccess, showError } = useToast();
  const copy = async () => {
    if (await copyText(value)) showSuccess(t(copied));
    else showError(t('about.contact.copy_failed'));
  };
  return (
    <Pressable
      onLongPress={copy}
      style={[styles.contact, !last && [styles.divided, { borderBottomColor: colors.divider }]]}
    >
      <Text style={[styles.text, { color: colors.textSecondary }]}>{label}</Text>
      <Text selectable style={[styles.text, styles.value, { color: colors.text }]}>
        {value}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACE.s, paddingTop: SPACE.xl, paddingHorizontal: SPACE.xl },
  name: { fontSize: 24, fontWeight: '700', marginTop: SPACE.s },
  tagline: { textAlign: 'center' },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 23 },
  paragraph: { marginLeft: SPACE.l, paddingRight: SPACE.l, paddingVertical: 14 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  contact: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginLeft: SPACE.l,
    paddingRight: SPACE.l,
    paddingVertical: 14,
    ...FOCUS_INSIDE,
  },
  value: { flex: 1, textAlign: 'right' },
});
