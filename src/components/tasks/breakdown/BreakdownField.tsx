import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { LimitedInput } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { LONGEST_TITLE } from '@/domain/tasks/textLengths';
import type { TaskBreakdownPalette } from './breakdownPalette';
import { taskBreakdownStyles } from './breakdownStyles';

interface Props {
  text: string;
  onChange: (text: string) => void;
  isLocked: boolean;
  isBusy: boolean;
  onSend: () => void;
  palette: TaskBreakdownPalette;
}

export function BreakdownField({ text, onChange, isLocked, isBusy, onSend, palette }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isFocused, setIsFocused] = useState(false);
  const canSend = text.trim() !== '' && !isLocked;
  const { solidBg, solidText, outline, text: ink } = palette.button;
  const placeholder = t('task_breakdown.placeholder');
  return (
    <View
      style={[
        taskBreakdownStyles.paper,
        styles.card,
        { backgroundColor: palette.paper, borderColor: isFocused ? ink : 'transparent' },
      ]}
    >
      <LimitedInput
        multiline
        numberOfLines={4}
        value={text}
        maxLength={Math.max(LONGEST_TITLE, text.length)}
        editable={!isLocked}
        onChangeText={onChange}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={palette.placeholder}
        style={[styles.field, { color: colors.text }]}
      />
      <Pressable
        role="button"
        aria-label={t('chat.ux.a11y_send')}
        aria-busy={isBusy}
        disabled={!canSend}
        hitSlop={8}
        onPress={onSend}
        style={({ pressed }) => [
          styles.send,
          canSend || isBusy ? { backgroundColor: solidBg } : { borderWidth: 1.5, borderColor: outline },
          pressed && { opacity: 0.7 },
        ]}
      >
        {isBusy ? (
          <Spinner size="small" color={solidText} />
        ) : (
          <Glyph
            family="rounded"
            name="arrow-up"
            size={20}
            color={canSend ? solidText : palette.placeholder}
          />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 150, padding: 18, borderWidth: 1.5 },
  field: {
    flex: 1,
    minHeight: 72,
    maxHeight: 200,
    padding: 0,
    fontSize: 17,
    lineHeight: 25,
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
  send: {
    width: 40,
    height: 40,
    marginTop: 8,
    borderRadius: 20,
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
  },
});
