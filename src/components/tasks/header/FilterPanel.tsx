import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { Project } from '@/domain/goals/project';
import { PRIORITY_CONFIG } from '@/domain/tasks/task';
import {
  PRIORITY_FILTER_LABELS,
  type PriorityFilter,
  SORT_ORDER_LABELS,
  type SortOrderFilter,
  STATUS_FILTER_LABELS,
  type StatusFilter,
  type TaskFilters,
} from '@/domain/tasks/taskFilterState';
import type { MessageKey, Translate } from '@/i18n';
import { type ChipOption, OptionChips } from './OptionChips';

interface Props {
  filters: TaskFilters;
  onChange: (changes: Partial<TaskFilters>) => void;
  categories: readonly { value: string }[];
  projects: readonly Project[];
}

/** Everything by which the task list can be narrowed down. */
export function FilterPanel({ filters, onChange, categories, projects }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.panel, { backgroundColor: colors.card.background }]}>
      <OptionChips
        wraps
        title={t('tasks.filter.status_filter')}
        options={optionsOf<StatusFilter>(STATUS_FILTER_LABELS, t)}
        value={filters.status}
        onChange={(status) => onChange({ status })}
      />
      <OptionChips
        title={t('tasks.filter.priority_filter')}
        options={optionsOf<PriorityFilter>(PRIORITY_FILTER_LABELS, t).map((option) =>
          option.value ? { ...option, color: PRIORITY_CONFIG[option.value].color } : option,
        )}
        value={filters.priority}
        onChange={(priority) => onChange({ priority })}
      />
      <OptionChips
        title={t('tasks.filter.category_filter')}
        options={[
          { value: '', label: t('tasks.filter.all_categories') },
          ...categories.map(({ value }) => ({ value, label: value })),
        ]}
        value={filters.category}
        onChange={(category) => onChange({ category })}
      />
      <OptionChips
        title={t('tasks.filter.project_filter')}
        options={[
          { value: null, label: t('tasks.filter.all_projects') },
          ...projects.map(({ id, title }) => ({ value: id, label: title })),
        ]}
        value={filters.projectId}
        onChange={(projectId) => onChange({ projectId })}
      />
      <OptionChips
        title={t('tasks.filter.sort_filter')}
        options={optionsOf<SortOrderFilter>(SORT_ORDER_LABELS, t)}
        value={filters.sortOrder}
        onChange={(sortOrder) => onChange({ sortOrder })}
      />
    </View>
  );
}

const optionsOf = <T extends string>(labels: Record<T, MessageKey>, t: Translate): ChipOption<T>[] =>
  (Object.entries(labels) as [T, MessageKey][]).map(([value, label]) => ({ value, label: t(label) }));

const styles = StyleSheet.create({ panel: { padding: 16, borderRadius: 14, gap: 16 } });
