import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { type ClassicGlyph, Glyph } from '@/components/ui/glyphs';
import { type ThemeColors, useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import { type TaskTimeState, type TimedTask, taskTimeOf } from '@/domain/tasks/taskTime';
import { useUserClock } from '@/hooks/calendar/useUserClock';

interface TaskTimeDisplayProps {
  task: TimedTask;
  isCompleted: boolean;
  /** A line without a pill. */
  compact?: boolean;
  /** Of the line. */
  textSize?: number;
  /** Of the pill. */
  tagTextSize?: number;
}

/** Tells when a task happens or happened, with a sign for what that means now. */
export function TaskTimeDisplay({
  task,
  isCompleted,
  compact = false,
  textSize,
  tagTextSize,
}: TaskTimeDisplayProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const time = taskTimeOf(task, isCompleted, t, useUserClock(), compact);
  if (!time) return null;
  const { icon, color, tint } = lookOf(time.state, colors);
  const textColor = ink(time.isRange ? colors.textSecondary : color);
  if (compact) {
    const size = textSize ? { fontSize: textSize, lineHeight: textSize + 3 } : styles.lineText;
    return (
      <View style={styles.line}>
        <Glyph name={icon} size={textSize ? textSize - 1 : 12} color={color} />
        <Text style={[styles.text, size, { color: textColor }]}>{time.text}</Text>
      </View>
    );
  }
  const size = tagTextSize
    ? { fontSize: tagTextSize, lineHeight: tagTextSize + 6, minHeight: tagTextSize + 6 }
    : styles.tagText;
  return (
    <View style={[styles.tag, tagTextSize ? styles.largeTag : null, { backgroundColor: tint }]}>
      <Glyph name={icon} size={tagTextSize ?? 12} color={color} />
      <Text style={[styles.text, size, { color: textColor }]}>{time.text}</Text>
    </View>
  );
}

function lookOf(state: TaskTimeState, { status, button, textSecondary }: ThemeColors): Look {
  const quiet = { color: textSecondary, tint: withAlpha(button.secondary, 0x40) };
  const loud = (color: string) => ({ color, tint: withAlpha(color, 0x20) });
  switch (state) {
    case 'completed':
      return { icon: 'check-circle', ...loud(status.success) };
    case 'overdue':
      return { icon: 'exclamation-triangle', ...loud(status.error) };
    case 'ahead':
      return { icon: 'clock-o', ...loud(status.warning) };
    case 'begun':
      return { icon: 'play-circle', ...quiet };
    default:
      return { icon: 'calendar', ...quiet };
  }
}

interface Look {
  icon: ClassicGlyph;
  color: string;
  tint: string;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    maxWidth: '100%',
  },
  largeTag: { gap: 8, paddingHorizontal: 14, paddingVertical: 8, borderRadius: 18 },
  text: { fontWeight: '500', flexShrink: 1, includeFontPadding: false, textAlignVertical: 'center' },
  lineText: { fontSize: 11, lineHeight: 12 },
  tagText: { fontSize: 12, lineHeight: 14, minHeight: 16 },
});
