/*
 * Puts the month grid on top of the chosen day's tasks in one scrolling list, so both move
 * together under a drawer with the month strip. Month and chosen day live in the navigation object
 * from the parent; the strip, the swipe and the grid change them there, and everything shown is
 * derived from them again. This component itself holds just the open tab and whether a pull to
 * refresh is running.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { CalendarFocusHistorySection } from '@/components/focus/history/CalendarFocusHistorySection';
import { TaskItemCompact } from '@/components/tasks/rows/TaskItemCompact';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { buildMonthLanes } from '@/domain/calendar/monthLanes';
import { getMonthEdges } from '@/domain/calendar/months';
import { groupTasksByDay } from '@/domain/calendar/tasksByDay';
import type { Task } from '@/domain/tasks/task';
import { useReportMarks } from '@/hooks/calendar/useReportMarks';
import { CalendarDrawer } from '../CalendarDrawer';
import type { CalendarViewProps } from '../calendarViewProps';
import { useDayNames } from '../useDayNames';
import { usePageTurn } from '../usePageTurn';
import { useSwipe } from '../useSwipe';
import { CalendarMonthStrip, STRIP_HEIGHT } from './CalendarMonthStrip';
import { DayHeading, type DayTab } from './DayHeading';
import { MonthGrid } from './MonthGrid';
import { NoTasks } from './NoTasks';

/** A month at a glance, and the tasks of the day that is chosen in it. */
export function CalendarMonthView(props: CalendarViewProps) {
  const { place, tasks, today, isDrawerOpen, onTaskPress, onTaskToggle, onRefresh } = props;
  const { currentMonth, selectedDate, selectDate, showMonth, turnBy } = place;
  const names = useDayNames();
  const { marks, refreshMarks } = useReportMarks(currentMonth);
  // Kept here and not in the heading, so the open tab stays when another day or month is chosen.
  const [tab, setTab] = useState<DayTab>('tasks');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const scrollEnd = useScrollEnd();
  // The page is named by year and month alone, so a change of the day within the same month isn't
  // taken for another page.
  const { turn, shift, style } = usePageTurn({
    page: currentMonth.slice(0, 7),
    fadesTo: 0.35,
    onTurn: turnBy,
  });
  // The swipe and the page turn share `shift`, and a swipe that counts calls `turn`, which reaches
  // the navigation through `onTurn`.
  const swipe = useSwipe({ begins: 12, turns: 40, counts: 30, shift }, turn);
  // The edges are spread into the two arguments of `between`, so the lanes are built from the
  // tasks in that range and not from the whole index.
  const weeks = buildMonthLanes(tasks.between(...getMonthEdges(currentMonth)), currentMonth);
  // The same date as both ends asks for one day. The groups are keyed by day, so this picks the
  // chosen one and is undefined when it has no group.
  const ofDay = groupTasksByDay(tasks.between(selectedDate, selectedDate))[selectedDate];
  // On the history tab the list is deliberately given no rows, because the history is drawn by the
  // list's empty component. A day without tasks takes the same path on the tasks tab and ends at
  // `NoTasks`.
  const list = useKeyedList((tab === 'tasks' && ofDay) || NONE, keyOf);

  const refresh = async () => {
    setIsRefreshing(true);
    await Promise.all([refreshMarks(), onRefresh()]);
    setIsRefreshing(false);
  };

  // The animated style is on the grid alone: during a page turn the heading and the rows below it
  // stay in place. Both are part of the list's header, so they scroll away with the rows.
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
                    label={names.wholeMonth(currentMonth)}
                    selectedDate={selectedDate}
                    today={today}
                    marks={marks}
                    onSelectDate={selectDate}
                  />
                </Animated.View>
                <DayHeading date={selectedDate} tab={tab} onTabChange={setTab} />
              </>
            }
            ListEmptyComponent={
              tab === 'tasks' ? <NoTasks /> : <CalendarFocusHistorySection selectedDate={selectedDate} />
            }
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

/**
 * One array for all renders: a fresh `[]` each time would look like new data to the list.
 */
const NONE: Task[] = [];

/** Stays the same when the service gives a new task its id. */
const keyOf = (task: Task) => task.clientId || String(task.id);

const styles = StyleSheet.create({
  page: { flex: 1 },
  grid: { paddingHorizontal: SPACE.xs, paddingBottom: SPACE.s },
  task: { paddingHorizontal: SCREEN_EDGE },
});
