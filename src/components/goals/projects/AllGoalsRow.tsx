import { router } from 'expo-router';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** The way to all goals, where a first one is made and those stand that have ended. */
export function AllGoalsRow() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={() => router.push('/goals')}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
    >
      <Glyph family="rounded" name="flag-outline" size={18} color={colors.textSecondary} />
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t('goals.title')}</Text>
      <Glyph family="rounded" name="chevron-forward" size={14} color={colors.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    minHeight: 44,
    paddingHorizontal: SPACE.xs,
  },
  text: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
