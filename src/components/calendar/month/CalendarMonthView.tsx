import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatDateForLocale } from '@/domain/calendar/dateLabels';
import { buildMonthLanes } from '@/domain/calendar/monthLanes';
import { getMonthEdges, monthOf } from '@/domain/calendar/months';
import { groupTasksByDay } from '@/domain/calendar/tasksByDay';
import type { Task } from '@/domain/tasks/task';
import { useReportMarks } from '@/hooks/calendar/useReportMarks';
import { CalendarDrawer } from '../CalendarDrawer';
import type { CalendarViewProps } from '../calendarViewProps';
import { useDayNames } from '../useDayNames';
import { usePageTurn } from '../usePageTurn';
import { useSwipe } from '../useSwipe';
import { CalendarMonthStrip, STRIP_HEIGHT } from './CalendarMonthStrip';
import { MonthGrid } from './MonthGrid';
import { NoTasks } from './NoTasks';

/** A month at a glance, and the tasks of the day that is chosen in it. */
export function CalendarMonthView(props: CalendarViewProps) {
  const { place, tasks, today, isDrawerOpen, onTaskPress, onTaskToggle, onRefresh } = props;
  const { currentMonth, selectedDate, selectDate, showMonth, turnBy } = place;
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  const names = useDayNames();
  const { marks, refreshMarks } = useReportMarks(currentMonth);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const scrollEnd = useScrollEnd();
  const { turn, shift, style } = usePageTurn({
    page: currentMonth.slice(0, 7),
    fadesTo: 0.35,
    onTurn: turnBy,
  });
  const swipe = useSwipe({ begins: 12, turns: 40, counts: 30, shift }, turn);
  const weeks = buildMonthLanes(tasks.between(...getMonthEdges(currentMonth)), currentMonth);
  const list = useKeyedList(
    groupTasksByDay(tasks.between(selectedDate, selectedDate))[selectedDate] ?? NONE,
    keyOf,
  );

  const refresh = async () => {
    setIsRefreshing(true);
    await Promise.all([refreshMarks(), onRefresh()]);
    setIsRefreshing(false);
  };

  return (
    <CalendarDrawer
      isOpen={isDrawerOpen}
      height={STRIP_HEIGHT}
      drawer={<CalendarMonthStrip currentMonth={currentMonth} today={today} onSelectMonth={showMonth} />}
    >
      <GestureDetector gesture={swipe} touchAction="pan-y" userSelect="none">
        <View style={styles.page}>
          <FlashList
            {...list}
            renderItem={({ item }) => (
              <View style={styles.task}>
                <TaskItemCompact task={item} onPress={onTaskPress} onToggleStatus={onTaskToggle} />
              </View>
            )}
            ListHeaderComponent={
              <>
                <Animated.View style={[styles.grid, style]}>
                  <MonthGrid
                    weeks={weeks}
                    month={currentMonth}
                    label={`${names.month(monthOf(currentMonth))} ${currentMonth.slice(0, 4)}`}
                    selectedDate={selectedDate}
                    today={today}
                    marks={marks}
                    onSelectDate={selectDate}
                  />
                </Animated.View>
                <Text accessibilityRole="header" style={[styles.date, { color: colors.text }]}>
                  {formatDateForLocale(selectedDate, locale)}
                </Text>
              </>
            }
            ListEmptyComponent={NoTasks}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ paddingBottom: scrollEnd }}
            refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
          />
        </View>
      </GestureDetector>
    </CalendarDrawer>
  );
}

const NONE: Task[] = [];

/** Stays the same when the service gives a new task its id. */
const keyOf = (task: Task) => task.clientId || String(task.id);

const styles = StyleSheet.create({
  page: { flex: 1 },
  grid: { paddingHorizontal: SPACE.xs, paddingBottom: SPACE.s },
  date: {
    fontSize: TEXT_SIZE.title,
    fontWeight: '600',
    paddingHorizontal: SCREEN_EDGE,
    paddingTop: SPACE.m,
    paddingBottom: SPACE.m,
  },
  task: { paddingHorizontal: SCREEN_EDGE },
});
