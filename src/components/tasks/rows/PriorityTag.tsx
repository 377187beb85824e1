import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import type { TaskPriority } from '@/domain/tasks/task';
import { priorityLook } from './priorityLook';

/** How much a task matters; a medium one needs no word. */
export function PriorityTag({ priority }: { priority: TaskPriority }) {
  const { t } = useLocalization();
  const isDark = useThemeContext().currentTheme === 'dark';
  const { icon, color, labelKey } = priorityLook(priority);
  if (priority === 'MEDIUM') return null;
  return (
    <View style={[styles.tag, { backgroundColor: withAlpha(color, isDark ? 0x40 : 0x20) }]}>
      <Glyph name={icon} size={12} color={color} />
      <Text style={[styles.text, { color }]}>{t(labelKey)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
  },
  text: { fontSize: 12, fontWeight: '500' },
});
