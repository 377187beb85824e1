import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  olderCount: number;
  expanded: boolean;
  onPress: () => void;
}

/** Folds away what has been overdue for days. */
export function OlderOverdueToggle({ olderCount, expanded, onPress }: Props) {
  const { t } = useLocalization();
  const { textSecondary } = useThemeContext().colors;
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={expanded}
      onPress={onPress}
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Text style={[styles.text, { color: textSecondary }]}>
        {expanded
          ? t('tasks.filter.overdue_hide_older')
          : t('tasks.filter.overdue_show_older', { count: olderCount })}
      </Text>
      <Glyph name={expanded ? 'chevron-up' : 'chevron-down'} size={11} color={textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: 14,
    ...FOCUS_INSIDE,
  },
  pressed: { opacity: 0.6 },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.small, fontWeight: '500', textAlign: 'center' },
});
