import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { GrowingField } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { ChecklistRowDetails, type ChecklistRowDetailsProps } from './ChecklistRowDetails';
import { TITLE_HEIGHT } from './dragRules';
import { useCalledField } from './useCalledField';
import { type RowDrag, useDraggedRow } from './useRowDrag';

interface ChecklistRowProps extends ChecklistRowDetailsProps {
  index: number;
  isLast: boolean;
  drag: RowDrag;
}

export function ChecklistRow(props: ChecklistRowProps) {
  const { row, index, isLast, drag, templateMode, calls } = props;
  const { key, id, text, done } = row;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const field = useCalledField(calls.titleCall(key));
  const { gesture, motion, measure } = useDraggedRow(drag, index, calls.onMove);
  const placeholder = t('tasks.detail.subtask_input_placeholder');
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
      style={[{ backgroundColor: colors.background }, motion]}
    >
      <View style={styles.line}>
        {templateMode ? (
          <View style={styles.tick}>
            <View style={[styles.dot, { backgroundColor: colors.textSecondary }]} />
          </View>
        ) : (
          <Pressable
            role="checkbox"
            aria-checked={done}
            aria-label={text || placeholder}
            hitSlop={8}
            onPress={() => calls.onToggle(key)}
            style={styles.tick}
          >
            <Glyph
              family="rounded"
              name={done ? 'checkmark-circle' : 'ellipse-outline'}
              size={24}
              color={done ? colors.status.success : colors.textSecondary}
            />
          </Pressable>
        )}
        <GrowingField
          ref={field}
          value={text}
          onChangeText={(written) => calls.onChange(key, written)}
          onFocus={() => calls.onFocusRow(key)}
          onSubmitEditing={() => calls.onSubmit(key)}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && !text && calls.onBackspace(key)}
          submitBehavior="submit"
          returnKeyType="next"
          maxHeight={160}
          aria-label={placeholder}
          placeholder={id === undefined ? placeholder : undefined}
          placeholderTextColor={colors.input.placeholder}
          style={[styles.title, { color: done ? colors.textSecondary : colors.text }, done && styles.done]}
        />
        {isLast && !text ? (
          <View style={styles.handle} />
        ) : (
          <GestureDetector gesture={gesture} touchAction="none" userSelect="none" enableContextMenu={false}>
            <View aria-label="reorder" collapsable={false} style={styles.handle}>
              <Glyph family="rounded" name="reorder-three-outline" size={22} color={colors.textSecondary} />
            </View>
          </GestureDetector>
        )}
      </View>
      <ChecklistRowDetails {...props} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10, minHeight: TITLE_HEIGHT },
  tick: { width: 24, height: TITLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3 },
  title: {
    flex: 1,
    minHeight: TITLE_HEIGHT,
    paddingVertical: 12,
    paddingHorizontal: 0,
    fontSize: 17,
    lineHeight: 24,
    outlineWidth: 0,
  },
  done: { textDecorationLine: 'line-through' },
  handle: { width: 32, height: TITLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
