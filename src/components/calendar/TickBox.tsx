import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { TOUCH_HEIGHT } from '@/components/ui/theme';
import { isFinished, type Task, type TaskStatus } from '@/domain/tasks/task';

interface Props {
  task: Task;
  size: number;
  color: string;
  /** Of the border while the task is open, and inside it. */
  openColor?: string;
  openFill?: string;
  /** Right beside it begins what opens the task. */
  isTight?: boolean;
  onToggle: (taskId: number, status: TaskStatus) => void;
}

/** The small square that ticks a task off; one that the service doesn't know yet has to wait for it. */
export function TickBox({ task, size, color, openColor = color, openFill, isTight, onToggle }: Props) {
  const isDone = isFinished(task.status);
  const isLarge = size > 15;
  const reach = (TOUCH_HEIGHT - size) / 2;
  return (
    <PressableScale
      role="checkbox"
      aria-checked={isDone}
      aria-label={task.title}
      haptic="light"
      scaleTo={0.85}
      hitSlop={{ top: reach, bottom: reach, left: reach, right: isTight ? 2 : reach }}
      disabled={task.id < 0}
      onPress={() => onToggle(task.id, isDone ? 'PENDING' : 'COMPLETED')}
    >
      <View
        style={[
          styles.box,
          { width: size, height: size, borderColor: openColor, backgroundColor: openFill },
          isLarge ? styles.large : styles.small,
          isDone && { backgroundColor: color, borderColor: 'transparent' },
        ]}
      >
        {isDone ? <Glyph family="rounded" name="checkmark" size={isLarge ? 13 : 10} color="#FFFFFF" /> : null}
      </View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  small: { borderRadius: 3, borderWidth: 1.25 },
  large: { borderRadius: 5, borderWidth: 1.5 },
});
