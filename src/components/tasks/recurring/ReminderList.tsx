import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { reminderLabel } from '@/domain/tasks/reminders';
import type { ReminderConfig } from '@/domain/tasks/task';

interface Props {
  reminders: readonly ReminderConfig[] | null | undefined;
  style?: StyleProp<ViewStyle>;
}

export function ReminderList({ reminders, style }: Props) {
  const { t } = useLocalization();
  const color = useThemeContext().colors.button.primary;
  const ink = useInk()(color);
  if (!reminders?.length) return null;
  return (
    <View style={[styles.list, style]}>
      {reminders.map((reminder, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a reminder is known by its place
          key={index}
          style={[
            styles.chip,
            { backgroundColor: withAlpha(color, 0x14), borderColor: withAlpha(color, 0x50) },
          ]}
        >
          <Glyph name="bell-o" size={12} color={ink} />
          <Text style={[styles.text, { color: ink }]}>{reminderLabel(reminder, t)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: RADIUS.button,
  },
  text: { flexShrink: 1, fontSize: 13, fontWeight: '500' },
});
