/*
 * Lays out the timeline page: the selected date and mode give the shown days, and their tasks are
 * split into timed events for the hours and all-day items for the row above. Two shared values tie
 * the parts together: the hours write `scrolled`, which the pull reads to know it is at the top,
 * and the pull writes `pulled`, which the drawer follows. A sideways swipe goes through the page
 * turn before it changes the place, and the new days then bring the next page in.
 */
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { shownDays } from '@/domain/calendar/calendarPlace';
import { getWeekDates } from '@/domain/calendar/dateKeys';
import { mapTasksToEvents } from '@/domain/calendar/timelineEvents';
import { CalendarDrawer } from '../CalendarDrawer';
import { PICKER_HEIGHT } from '../CalendarMonthPicker';
import type { DayViewProps } from '../calendarViewProps';
import { usePageTurn } from '../usePageTurn';
import { useSwipe } from '../useSwipe';
import { AllDayRow } from './AllDayRow';
import { Hours } from './Hours';
import { TimelineHeader } from './TimelineHeader';
import { usePull } from './usePull';

/** One day, three or a week, with their tasks at their times. */
export function CalendarTimelineView(props: DayViewProps) {
  const { place, tasks, today, picker, isDrawerOpen, onDrawerOpen, onDrawerClose } = props;
  const { mode, selectedDate, selectDate, openDay, turnBy } = place;
  const week = getWeekDates(selectedDate);
  const days = shownDays(place, week);
  // A single day is both first and last; with no days at all, both fall back to the selected date.
  const [first = selectedDate, last = selectedDate] = [days[0], days.at(-1)];
  const { events, allDay } = mapTasksToEvents(tasks.between(first, last));
  // The joined days are the page's key: `turnBy` runs once the old events have faded out, and the
  // arrival starts when this string changes.
  const { turn, shift, style } = usePageTurn({ page: days.join(), fadesTo: 0, onTurn: turnBy });
  const scrolled = useSharedValue(0);
  const pulled = useSharedValue(0);
  const scroll = Gesture.Native();
  // Without `turns`, a page turns only on release: let go 60 to the left it calls `turn(1)`, at 40
  // it slides back.
  const swipe = useSwipe({ begins: 24, counts: 50, shift }, turn);
  const pull = usePull({ scrolled, pulled, isDrawerOpen, onOpen: onDrawerOpen, onClose: onDrawerClose });
  // In the columns of a week there is no room for boxes.
  const onToggle = mode === 'week' ? undefined : props.onTaskToggle;
  return (
    <CalendarDrawer isOpen={isDrawerOpen} height={PICKER_HEIGHT} pulled={pulled} drawer={picker}>
      <GestureDetector
        gesture={Gesture.Race(swipe, pull.simultaneousWithExternalGesture(scroll))}
        touchAction="pan-y"
        userSelect="none"
      >
        <View style={styles.page}>
          <TimelineHeader
            days={mode === 'day' ? week : days}
            isWeekStrip={mode === 'day'}
            selectedDate={selectedDate}
            today={today}
            onPress={mode === 'day' ? selectDate : openDay}
          />
          <AllDayRow pull={pull} days={days} items={allDay} onPress={props.onTaskPress} onToggle={onToggle} />
          <Hours
            key={mode}
            days={days}
            events={events}
            today={today}
            gesture={scroll}
            scrolled={scrolled}
            eventsStyle={style}
            onPress={props.onTaskPress}
            onToggle={onToggle}
            onOpenDay={mode === 'day' ? undefined : openDay}
          />
        </View>
      </GestureDetector>
    </CalendarDrawer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
