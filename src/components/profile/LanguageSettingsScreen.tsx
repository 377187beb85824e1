import { Stack } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HeaderSaveButton } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SettingsFootnote, SettingsOption, settingsScreenStyles } from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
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
          <SettingsOption
            key={id}
            label={name}
            isPicked={id === picked}
            last={index === LANGUAGES.length - 1}
            onPress={() => pick(id)}
          />
        ))}
      </View>
      <SettingsFootnote text={t('language.settings_description')} />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({ card: { margin: 16, marginBottom: 0 } });
