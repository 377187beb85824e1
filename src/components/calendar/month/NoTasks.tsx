/*
 * Fills the list's empty space in the month view with a glyph and two translated lines. It takes
 * no props, so the words are the same for whichever day is chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** Stands below a month whose chosen day is free. */
export function NoTasks() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Colours are given inline because the style sheet is built once, at load, and can't follow a
  // change of theme.
  return (
    <View style={styles.box}>
      <Glyph name="check-circle-o" size={48} color={colors.textSecondary} />
      <Text style={[styles.title, { color: colors.text }]}>{t('calendar.no_tasks_today')}</Text>
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t('calendar.enjoy_moment')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: 40, paddingHorizontal: 24 },
  title: {
    fontSize: TEXT_SIZE.field,
    fontWeight: '500',
    textAlign: 'center',
    marginTop: 12,
    marginBottom: 4,
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
