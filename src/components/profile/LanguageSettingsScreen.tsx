import { Stack } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { HeaderSaveButton } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { settingsScreenStyles } from '@/components/ui/settings';
import { FOCUS_INSIDE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { LANGUAGES } from '@/i18n/languages';
import { useLanguageChoice } from './useLanguageChoice';

/** Chooses the app's language, which changes once it is saved. */
export function LanguageSettingsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { picked, canSave, pick, save } = useLanguageChoice();
  return (
    <ScreenScroll>
      <Stack.Screen
        options={{
          headerRight: () => <HeaderSaveButton loading={false} disabled={!canSave} onPress={save} />,
        }}
      />
      <View
        role="radiogroup"
        aria-label={t('language.select_language')}
        style={[settingsScreenStyles.card, styles.card, { backgroundColor: colors.card.background }]}
      >
        {LANGUAGES.map(({ id, name }, index) => (
          <LanguageRow
            key={id}
            label={name}
            isPicked={id === picked}
            isLast={index === LANGUAGES.length - 1}
            onPress={() => pick(id)}
          />
        ))}
      </View>
      <Text style={[styles.footnote, { color: colors.textSecondary }]}>
        {t('language.settings_description')}
      </Text>
    </ScreenScroll>
  );
}

interface RowProps {
  label: string;
  isPicked: boolean;
  isLast: boolean;
  onPress: () => void;
}

function LanguageRow({ label, isPicked, isLast, onPress }: RowProps) {
  const { colors } = useThemeContext();
  const divider = { borderBottomColor: withAlpha(colors.text, 0x14) };
  return (
    <Pressable
      role="radio"
      aria-checked={isPicked}
      onPress={onPress}
      style={({ pressed }) => [styles.row, !isLast && [styles.divided, divider], pressed && styles.pressed]}
    >
      <Text style={[styles.label, { color: colors.text }, isPicked && styles.picked]}>{label}</Text>
      {isPicked ? <Glyph family="rounded" name="checkmark" size={20} color={colors.primary} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, marginBottom: 0, paddingLeft: 16 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingRight: 16, ...FOCUS_INSIDE },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  pressed: { opacity: 0.6 },
  label: { flex: 1, fontSize: 16 },
  picked: { fontWeight: '600' },
  footnote: { fontSize: 13, lineHeight: 19, marginTop: 12, marginHorizontal: 20 },
});
