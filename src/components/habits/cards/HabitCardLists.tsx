import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { PullToRefresh, useScreenfulFirst } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SegmentedTabs } from '@/components/ui/tabs';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { Habit } from '@/domain/habits/habit';
import type { HabitCardActions } from './HabitCardViewItem';
import { HABIT_ROW_HEIGHT, HABITS_IN_ROW, HabitGroup } from './HabitGroup';

export type HabitTab = 'todo' | 'checked';

interface Props extends HabitCardActions {
  activeTab: HabitTab;
  onTabChange: (tab: HabitTab) => void;
  todoDaily: readonly Habit[];
  todoWeekly: readonly Habit[];
  checkedDaily: readonly Habit[];
  checkedWeekly: readonly Habit[];
  archivedCount: number;
  refreshing: boolean;
  onRefresh: () => unknown;
  onOpenArchived: () => void;
}

const TABS = ['todo', 'checked'] as const;

/** What is still to do and what is done, each as cards. */
export function HabitCardLists(props: Props) {
  const { activeTab, onTabChange, archivedCount, refreshing, onRefresh, onOpenArchived } = props;
  const { onIncrement, onDecrement, onStartFocus, onPressHabit } = props;
  const { t } = useLocalization();
  const scrollEnd = useScrollEnd();
  const groups = {
    todo: { daily: props.todoDaily, weekly: props.todoWeekly },
    checked: { daily: props.checkedDaily, weekly: props.checkedWeekly },
  };
  const countOf = (tab: HabitTab) => groups[tab].daily.length + groups[tab].weekly.length;
  const actions = { onIncrement, onDecrement, onStartFocus, onPressHabit };
  return (
    <View style={styles.fill}>
      <SegmentedTabs
        value={activeTab}
        options={TABS}
        labels={{
          todo: `${t('habits.sections.todo_today')} (${countOf('todo')})`,
          checked: `${t('habits.sections.checked_today')} (${countOf('checked')})`,
        }}
        onChange={onTabChange}
        style={styles.tabs}
      />
      <ScrollView
        key={activeTab}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
      >
        {countOf(activeTab) === 0 ? <NothingHere tab={activeTab} /> : null}
        <HabitGroups {...groups[activeTab]} {...actions} />
        {archivedCount > 0 ? <ArchivedLink count={archivedCount} onPress={onOpenArchived} /> : null}
      </ScrollView>
    </View>
  );
}

interface GroupsProps extends HabitCardActions {
  daily: readonly Habit[];
  weekly: readonly Habit[];
}

function HabitGroups({ daily, weekly, ...actions }: GroupsProps) {
  const { t } = useLocalization();
  const first = HABITS_IN_ROW * useScreenfulFirst(HABIT_ROW_HEIGHT);
  const groups = [
    { title: t('habits.sections.daily_title'), habits: daily.slice(0, first) },
    { title: t('habits.sections.weekly_title'), habits: weekly.slice(0, Math.max(0, first - daily.length)) },
  ];
  return groups.map(({ title, habits }) =>
    habits.length > 0 ? <HabitGroup key={title} title={title} habits={habits} {...actions} /> : null,
  );
}

function NothingHere({ tab }: { tab: HabitTab }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isTodo = tab === 'todo';
  return (
    <View style={styles.nothing}>
      <DoodleIcon name={isTodo ? 'trophy' : 'sun'} size={88} dark={currentTheme === 'dark'} />
      <Text style={[styles.nothingText, { color: colors.textSecondary }]}>
        {t(isTodo ? 'habits.sections.todo_empty' : 'habits.sections.checked_empty')}
      </Text>
    </View>
  );
}

function ArchivedLink({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.archived, pressed && { opacity: 0.6 }]}
    >
      <Glyph family="rounded" name="archive-outline" size={16} color={colors.textSecondary} />
      <Text style={[styles.archivedText, { color: colors.textSecondary }]}>
        {t('habits.archived.view_link', { count })}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { marginHorizontal: SCREEN_EDGE, marginVertical: SPACE.s },
  content: { flexGrow: 1, gap: SPACE.xl, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE.m, minHeight: 240 },
  nothingText: { fontSize: TEXT_SIZE.field, textAlign: 'center' },
  archived: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.l,
  },
  archivedText: { fontSize: TEXT_SIZE.body },
});
