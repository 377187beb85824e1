import { type ComponentProps, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { WhatsNextCard } from '@/components/home/cards/WhatsNextCard';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SearchField } from '@/components/ui/form';
import { focusWithin } from '@/components/ui/keyboard';
import { DottedPager } from '@/components/ui/tabs';
import { SPACE } from '@/components/ui/theme';
import type { Project } from '@/domain/goals/project';
import { filterChipsOf } from '@/domain/tasks/filterChips';
import { categoriesOf } from '@/domain/tasks/locallyFiltered';
import type { Task } from '@/domain/tasks/task';
import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import type { useTaskFilters } from '@/hooks/tasks/useTaskFilters';
import { useTaskQuickSearch } from '@/hooks/tasks/useTaskQuickSearch';
import { ControlButtons } from './ControlButtons';
import { FilterChips } from './FilterChips';
import { FilterPanel } from './FilterPanel';
import { QuickSearchPanel } from './QuickSearchPanel';
import { RecurringBanner } from './RecurringBanner';
import { TaskStats } from './TaskStats';

interface Props {
  filtering: ReturnType<typeof useTaskFilters>;
  /** Those of the view, before the device filters them. */
  tasks: readonly Task[];
  projects: readonly Project[];
  readStats: () => TaskStatsSummary;
  /** In seconds, and in hours. */
  weeklyFocusTime: number;
  weeklyGoal: number;
  onTaskPress: (task: Task) => void;
}

/** The same at each drawing, so that another filter leaves it as it is. */
const WHATS_NEXT = <WhatsNextCard fill />;

/** Above the tasks, and scrolls with them: the search, the filters and how the week goes. */
export function TaskListHeader(props: Props) {
  const { filtering, tasks, projects, readStats, weeklyFocusTime, weeklyGoal, onTaskPress } = props;
  const { filters, change, clear, chooseCard, chipStatus } = filtering;
  const { t } = useLocalization();
  const [showFilters, setShowFilters] = useState(false);
  const [isTyping, setIsTyping] = useState(false);
  const [isWithin, setIsWithin] = useState(false);
  const isSearching = filters.search !== '' && (isTyping || isWithin);
  const found = useTaskQuickSearch(isSearching ? filters.search : '', tasks);

  const openFound = (task: Task) => {
    change({ search: '' });
    setIsWithin(false);
    Keyboard.dismiss();
    onTaskPress(task);
  };
  return (
    <View style={styles.header}>
      <View style={styles.search} {...focusWithin(setIsWithin)}>
        <View style={styles.bar}>
          <SearchField
            value={filters.search}
            placeholder={t('tasks.search_placeholder')}
            onChange={(search) => change({ search })}
            onFocusChange={setIsTyping}
          />
          {isTyping ? null : (
            <ControlButtons
              showFilters={showFilters}
              onToggleFilters={() => setShowFilters(!showFilters)}
              showRecurringOnly={filters.isRecurringOnly}
              onToggleRecurring={() => change({ isRecurringOnly: !filters.isRecurringOnly })}
            />
          )}
        </View>
        {isSearching ? <QuickSearchPanel tasks={found} onSelect={openFound} /> : null}
      </View>
      {showFilters ? (
        <FilterPanel
          filters={filters}
          onChange={change}
          categories={categoriesOf(tasks)}
          projects={projects}
        />
      ) : null}
      <FilterChips
        chips={filterChipsOf(filters, chipStatus, projects, t)}
        onChange={change}
        onClear={clear}
      />
      {filters.isRecurringOnly ? (
        <RecurringBanner />
      ) : (
        <DottedPager
          pageStyle={styles.overview}
          pages={[
            { label: t('home.whats_next'), content: WHATS_NEXT },
            {
              label: t('tasks.stats.week_progress'),
              content: (
                <WeekProgress
                  readStats={readStats}
                  weeklyFocusTime={weeklyFocusTime}
                  weeklyGoal={weeklyGoal}
                  activeFilter={filters.status}
                  onFilterChange={chooseCard}
                />
              ),
            },
          ]}
        />
      )}
    </View>
  );
}

interface WeekProgressProps extends Omit<ComponentProps<typeof TaskStats>, 'stats'> {
  readStats: () => TaskStatsSummary;
}

/** All tasks are counted only when this page is drawn, which is after the list. */
function WeekProgress(props: WeekProgressProps) {
  // One by one: drawn anew only for figures that have changed, not for a new way to read them.
  const { readStats, weeklyFocusTime, weeklyGoal, activeFilter, onFilterChange } = props;
  return (
    <TaskStats
      fill
      stats={readStats()}
      weeklyFocusTime={weeklyFocusTime}
      weeklyGoal={weeklyGoal}
      activeFilter={activeFilter}
      onFilterChange={onFilterChange}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: SPACE.m, paddingBottom: SPACE.l },
  search: { gap: SPACE.s },
  overview: { height: 300 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
});
