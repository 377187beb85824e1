import { StyleSheet, Text, View } from 'react-native';
import { DOODLE_INK, DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { DoodleName } from '@/domain/vocabulary';

/** An app's picture over its name; without a picture it leads to more. */
export function ProfileAppTile({ title, icon }: { title: string; icon?: DoodleName }) {
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  return (
    <View style={styles.tile}>
      <View style={[styles.field, { backgroundColor: withAlpha(colors.text, isDark ? 0x14 : 0x0a) }]}>
        {icon ? (
          <DoodleIcon name={icon} size={30} dark={isDark} mono />
        ) : (
          <Glyph family="rounded" name="add" size={28} color={DOODLE_INK[currentTheme]} />
        )}
      </View>
      <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: SPACE.s },
  field: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '100%', fontSize: TEXT_SIZE.tiny, lineHeight: 15, textAlign: 'center' },
});
