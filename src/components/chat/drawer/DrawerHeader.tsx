import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { HIGHLIGHT } from './drawerLook';

interface Props {
  searchQuery: string;
  setSearchQuery: (text: string) => void;
}

/** The app's name, and the search that opens below it. */
export function DrawerHeader({ searchQuery, setSearchQuery }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const [isOpen, setIsOpen] = useState(false);
  const toggleSearch = () => {
    if (isOpen) setSearchQuery('');
    setIsOpen(!isOpen);
  };
  const tint = { backgroundColor: HIGHLIGHT[currentTheme] };
  return (
    <>
      <View style={styles.head}>
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.name, { color: colors.text }]}
        >
          Corvanta
        </Text>
        <Pressable
          role="button"
          aria-label={t(isOpen ? 'common.close' : 'controls.search')}
          hitSlop={4}
          onPress={toggleSearch}
          testID="drawer-search"
          style={({ pressed }) => [styles.toggle, (isOpen || pressed) && tint]}
        >
          <Glyph family="rounded" name={isOpen ? 'close' : 'search'} size={21} color={colors.text} />
        </Pressable>
      </View>
      {isOpen ? (
        <View style={[styles.field, tint]}>
          <Glyph family="rounded" name="search" size={17} color={colors.textSecondary} />
          <TextInput
            autoFocus
            value={searchQuery}
            onChangeText={setSearchQuery}
            accessibilityLabel={t('controls.search')}
            placeholder={t('chat.conversation.search_placeholder')}
            placeholderTextColor={colors.textSecondary}
            autoCorrect={false}
            returnKeyType="search"
            style={[styles.input, { color: colors.text }]}
          />
          {searchQuery ? (
            <Pressable
              role="button"
              aria-label={t('controls.clear')}
              hitSlop={8}
              onPress={() => setSearchQuery('')}
            >
              <Glyph family="rounded" name="close-circle" size={18} color={colors.textSecondary} />
            </Pressable>
          ) : null}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 20, paddingRight: 12 },
  name: { flex: 1, fontSize: 22, fontWeight: '700' },
  toggle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 14,
    marginTop: 6,
    paddingHorizontal: 12,
    borderRadius: 14,
  },
  input: { flex: 1, minWidth: 0, height: 42, padding: 0, fontSize: 16, outlineWidth: 0 },
});
