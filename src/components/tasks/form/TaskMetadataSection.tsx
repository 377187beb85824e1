import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PrioritySelector } from '@/components/tasks/selectors/PrioritySelector';
import { StatusSelector } from '@/components/tasks/selectors/StatusSelector';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { TaskPriority, TaskStatus } from '@/domain/tasks/task';
import { FormCard } from './FormCard';

interface Props {
  priority: TaskPriority;
  status: TaskStatus;
  onPriorityChange: (priority: TaskPriority) => void;
  onStatusChange: (status: TaskStatus) => void;
}

/** How much a task matters, and how far it is. */
export function TaskMetadataSection({ priority, status, onPriorityChange, onStatusChange }: Props) {
  const { t } = useLocalization();
  return (
    <FormCard>
      <Choice icon="flag" label={t('task_form.priority_label')}>
        <PrioritySelector layout="single-line" value={priority} onChange={onPriorityChange} />
      </Choice>
      <Choice icon="tasks" label={t('task_form.status_label')}>
        <StatusSelector layout="single-line" value={status} onChange={onStatusChange} />
      </Choice>
    </FormCard>
  );
}

function Choice({ icon, label, children }: { icon: GlyphName; label: string; children: ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.choice}>
      <View style={styles.heading}>
        <Glyph name={icon} size={14} color={colors.textSecondary} />
        <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 10, paddingVertical: SPACE.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  label: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
