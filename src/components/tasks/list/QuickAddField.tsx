import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { impact } from '@/platform/haptics';
import { useQuickTaskDraft } from '@/store/quickTaskDraft';

/** One line for what just came to mind. The text stays until it has become a task. */
export function QuickAddField({ onAdd }: { onAdd: (title: string) => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { text, setText } = useQuickTaskDraft();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const title = text.trim();

  const add = () => {
    if (!title) return;
    impact('light');
    onAdd(title);
    setText('');
    field.current?.focus();
  };

  return (
    <View
      style={[
        styles.box,
        { backgroundColor: colors.input.background, borderColor: isFocused ? colors.tint : colors.border },
      ]}
    >
      <TextInput
        ref={field}
        value={text}
        onChangeText={setText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={add}
        submitBehavior="submit"
        returnKeyType="done"
        accessibilityLabel={t('tasks.add_task')}
        placeholder={t('tasks.add_task')}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.field, { color: colors.input.text }]}
      />
      <PressableScale
        accessibilityRole="button"
        accessibilityLabel={t('tasks.add_task')}
        disabled={!title}
        onPress={add}
        style={[styles.button, { backgroundColor: title ? colors.button.primary : colors.button.secondary }]}
      >
        <Glyph
          family="rounded"
          name="add"
          size={22}
          color={title ? colors.button.text : colors.textSecondary}
        />
      </PressableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: RADIUS.card,
    paddingLeft: SPACE.l,
    paddingRight: SPACE.xs,
    minHeight: 54,
  },
  field: { flex: 1, fontSize: TEXT_SIZE.field, minHeight: TOUCH_HEIGHT, outlineWidth: 0 },
  button: {
    width: TOUCH_HEIGHT,
    height: TOUCH_HEIGHT,
    borderRadius: RADIUS.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
