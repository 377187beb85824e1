import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { Glyph } from '@/components/ui/glyphs';
import { SettingsChevron } from '@/components/ui/settings';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { type CustomProfile, PROFILE_FIELDS, type ProfileField } from '@/domain/companion/knowledge';
import { useCustomProfile } from '@/hooks/companion/useCustomProfile';
import { PROFILE_TEXTS } from './profileTexts';

/** What the user has told the assistant of themselves, in three texts. */
export function AIMemoryProfileScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { profile, ...load } = useCustomProfile();
  return (
    <OneRecordScreen load={load} onRefresh={load.refresh}>
      {() =>
        profile && (
          <>
            <Text style={[styles.text, styles.intro, { color: colors.textSecondary }]}>
              {t('ai_memory.profile_description')}
            </Text>
            {PROFILE_FIELDS.map((field) => (
              <FieldCard key={field} field={field} profile={profile} />
            ))}
          </>
        )
      }
    </OneRecordScreen>
  );
}

function FieldCard({ field, profile }: { field: ProfileField; profile: CustomProfile }) {
  const router = useRouter();
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { title, hint, icon } = PROFILE_TEXTS[field];
  const text = profile[field].trim();
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/ai-memory-field', params: { field } })}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.7 },
      ]}
    >
      <View style={styles.head}>
        <View style={[styles.icon, { backgroundColor: withAlpha(colors.tint, 0x1a) }]}>
          <Glyph family="rounded" name={icon} size={17} color={colors.tint} />
        </View>
        <Text style={[styles.title, { color: colors.text }]}>{t(title)}</Text>
        <SettingsChevron />
      </View>
      <Text numberOfLines={3} style={[styles.text, { color: text ? colors.text : colors.textSecondary }]}>
        {text || t(hint)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  intro: { marginHorizontal: SPACE.xs },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
  card: { gap: SPACE.m, padding: SPACE.l, borderRadius: RADIUS.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  icon: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.button,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
