import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { LanguageList } from './LanguageList';
import { LANGUAGE_COLORS, LOGIN_LANGUAGES } from './languages';
import { useDeviceScheme } from './loginColors';

interface LanguageGlobeButtonProps {
  autoOpen?: boolean;
  onLanguageSelected?: (language: string) => void;
}

/** Changes the language before anybody has signed in. */
export function LanguageGlobeButton({ autoOpen = false, onLanguageSelected }: LanguageGlobeButtonProps) {
  const { t, appLanguage, setLanguage, isLoaded } = useLocalization();
  const [isOpen, setOpen] = useState(autoOpen);
  const colors = LANGUAGE_COLORS[useDeviceScheme()];
  if (!isLoaded) return null;

  const choose = async (language: string) => {
    const switched = await setLanguage(language);
    setOpen(false);
    if (switched) onLanguageSelected?.(language);
  };

  return (
    <>
      <Pressable
        role="button"
        aria-label={t('language.select_language')}
        hitSlop={8}
        onPress={() => setOpen(true)}
        style={[styles.button, { backgroundColor: colors.background }]}
      >
        <Glyph family="rounded" name="globe-outline" size={18} color={colors.text} />
        <Text style={[styles.code, { color: colors.text }]}>
          {LOGIN_LANGUAGES.find(({ id }) => id === appLanguage)?.code ?? 'EN'}
        </Text>
      </Pressable>
      <LanguageList
        visible={isOpen}
        chosen={appLanguage}
        colors={colors}
        onChoose={choose}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 20,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  code: { fontSize: 14, fontWeight: '600' },
});
