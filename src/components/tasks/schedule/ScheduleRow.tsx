import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, textWidth, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { ScheduleField } from '@/domain/tasks/scheduleEditor';

interface Props {
  field: ScheduleField;
  /** Left out where there is nothing to clear. */
  onClear?: () => void;
  children: ReactNode;
}

/** The start or the end of a task: its name, what sets it, and a way to be rid of it. */
export function ScheduleRow({ field, onClear, children }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const label = t(`task_form.schedule_${field}_label`);
  // As wide as the longer of the two, so that what follows stands in a column.
  const names = [t('task_form.schedule_start_label'), t('task_form.schedule_due_label')];
  const width = Math.max(...names.map((name) => textWidth(name, LABEL_SIZE)));
  return (
    <View style={styles.row}>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, { width, color: colors.textSecondary }]}
      >
        {label}
      </Text>
      {children}
      {onClear ? (
        <Pressable
          role="button"
          aria-label={`${t('controls.clear')}: ${label}`}
          hitSlop={10}
          onPress={onClear}
          style={({ pressed }) => [styles.clear, pressed && { opacity: 0.5 }]}
        >
          <Glyph
            family="rounded"
            name="close-circle"
            size={20}
            color={withAlpha(colors.textSecondary, 0xa0)}
          />
        </Pressable>
      ) : (
        <View style={styles.clear} />
      )}
    </View>
  );
}

const LABEL_SIZE = 14;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, minHeight: 48 },
  label: { flexShrink: 0, fontSize: LABEL_SIZE, fontWeight: '500' },
  clear: { width: 20, height: 20, borderRadius: 10 },
});
