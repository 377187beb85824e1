import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { described } from '@/components/ui/keyboard';
import { PressableScale } from '@/components/ui/motion';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { PRIORITY_CONFIG, TASK_STATUS_CONFIG, type TaskPriority, type TaskStatus } from '@/domain/tasks/task';
import { UrgentPulse } from './UrgentPulse';

export const URGENT_BORDER_COLOR = '#FF4757';
export const HIGH_ACCENT_COLOR = '#FFA500';

const DONE = TASK_STATUS_CONFIG.COMPLETED.color;
const ACCENTS: Partial<Record<TaskPriority, string>> = {
  URGENT: URGENT_BORDER_COLOR,
  HIGH: HIGH_ACCENT_COLOR,
};

interface Props {
  status: TaskStatus;
  priority: TaskPriority;
  onToggle: () => void;
  /** What it ticks off. */
  label?: string;
}

/** The round box of a task: whether it is done, and whether it presses. It reports taps and changes nothing itself. */
export const TaskStatusCheckbox = memo(function TaskStatusCheckbox({
  status,
  priority,
  onToggle,
  label,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isDone = status === 'COMPLETED';
  const accent = isDone ? undefined : ACCENTS[priority];
  return (
    <PressableScale
      scaleTo={0.85}
      haptic="light"
      hitSlop={14}
      accessibilityRole="checkbox"
      aria-checked={isDone}
      accessibilityLabel={label}
      {...(accent && described(t(PRIORITY_CONFIG[priority].labelKey)))}
      onPress={onToggle}
      style={styles.touch}
    >
      {accent === URGENT_BORDER_COLOR ? <UrgentPulse color={accent} /> : null}
      <View
        style={[
          styles.box,
          isDone
            ? { backgroundColor: DONE, borderColor: DONE }
            : {
                backgroundColor: accent && withAlpha(accent, 0x15),
                borderColor: accent ?? withAlpha(colors.textSecondary, 0x80),
              },
        ]}
      >
        {isDone ? <Glyph name="check" size={12} color="#FFFFFF" /> : null}
      </View>
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  touch: { width: 24, height: 24, borderRadius: 12 },
  box: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
