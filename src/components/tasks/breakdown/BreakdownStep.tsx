import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, useThemeContext } from '@/components/ui/theme';
import type { Task } from '@/domain/tasks/task';
import type { TaskBreakdownPalette } from './breakdownPalette';

interface Props {
  step: Pick<Task, 'title' | 'description' | 'status'>;
  index: number;
  palette: TaskBreakdownPalette;
  onToggle: () => void;
}

export function BreakdownStep({ step, index, palette, onToggle }: Props) {
  const { colors } = useThemeContext();
  const { title, description, status } = step;
  const isDone = status === 'COMPLETED';
  return (
    <Animated.View entering={FadeIn.delay(index * 50).duration(300)}>
      {index > 0 ? <View style={[styles.line, { backgroundColor: palette.divider }]} /> : null}
      <Pressable
        role="checkbox"
        aria-checked={isDone}
        aria-label={title}
        onPress={onToggle}
        style={({ pressed }) => [styles.row, pressed && { opacity: 0.6 }]}
      >
        <View
          style={[
            styles.disc,
            isDone
              ? { backgroundColor: palette.done, borderColor: palette.done }
              : { borderColor: palette.button.outline },
          ]}
        >
          {isDone ? (
            <Glyph name="check" size={13} color="#FFFFFF" />
          ) : (
            <Text style={[styles.number, { color: colors.text }]}>{index + 1}</Text>
          )}
        </View>
        <View style={styles.texts}>
          <Text
            style={[
              styles.title,
              { color: isDone ? colors.textSecondary : colors.text },
              isDone && styles.done,
            ]}
          >
            {title}
          </Text>
          {description ? (
            <Text style={[styles.description, { color: colors.textSecondary }, isDone && { opacity: 0.6 }]}>
              {description}
            </Text>
          ) : null}
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', gap: SPACE.m, minHeight: 48, paddingVertical: 13, ...FOCUS_INSIDE },
  disc: {
    width: 26,
    height: 26,
    borderWidth: 1.5,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 13, fontWeight: '700' },
  texts: { flex: 1, gap: 2, justifyContent: 'center' },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '500' },
  done: { textDecorationLine: 'line-through' },
  description: { fontSize: 14, lineHeight: 20 },
});
