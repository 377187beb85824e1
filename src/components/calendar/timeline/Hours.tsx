/*
 * Draws the scrollable day grid in layers: hour lines at the back, then the line of the current
 * time, then the events, so that events cover that line. Each shown day gets its own column, which
 * takes its events by date and has them placed side by side. The scroll offset goes out through
 * `scrolled`, first from a layout effect and then from each scroll event. Only the events layer
 * takes the page-turn style, so the grid and the hours stand still while a page turns.
 */
import { type ComponentProps, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, type NativeGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { getMinuteOfDay } from '@/domain/calendar/dateKeys';
import { firstScroll } from '@/domain/calendar/firstScroll';
import { placeSideBySide } from '@/domain/calendar/sideBySide';
import type { TimelineEvent } from '@/domain/calendar/timelineEvents';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { EventBlock, TOO_NARROW } from './EventBlock';
import { HourGrid } from './HourGrid';
import { HOUR_AXIS, HOUR_HEIGHT } from './measures';
import { NowLine } from './NowLine';
import { RestBlock } from './RestBlock';

/** What stands above the hours: bars, header, days. */
const ABOVE = 220;

interface Props {
  /**
   * Date keys, compared as strings with each event's date and with `today`; they also serve as
   * React keys, so none may occur twice.
   */
  days: string[];
  events: TimelineEvent[];
  today: string;
  /**
   * Has to be the same object that the parent's pull is declared simultaneous with, or scrolling
   * and pulling would shut each other out.
   */
  gesture: NativeGesture;
  /** Is told how far the hours are scrolled. */
  scrolled: SharedValue<number>;
  /** Moves the events while the page turns. */
  eventsStyle: ComponentProps<typeof Animated.View>['style'];
  onPress: (task: Task) => void;
  onToggle?: (taskId: number, status: TaskStatus) => void;
  /** Where a day has more at one time than can be read here. */
  onOpenDay?: (day: string) => void;
}

/** The hours of some days. It opens where something happens, and stays there when the page turns. */
export function Hours(props: Props) {
  const { days, events, today, gesture, scrolled, eventsStyle, onPress, onToggle, onOpenDay } = props;
  const scroller = useRef<ScrollView>(null);
  const window = useWindowDimensions();
  // The width without the column's margins: a window of 390 with three days gives (390 - 48) / 3 =
  // 114, of which 109 are left for events.
  const columnWidth = (window.width - HOUR_AXIS) / days.length;
  // Worked out once per mount, so later days or events don't move the scroll position. The parent
  // keys this component by mode, so a change of mode mounts it anew and chooses a new start. The
  // current minute counts only if today is among the days.
  const [start] = useState(() =>
    firstScroll({
      events,
      now: days.includes(today) ? getMinuteOfDay() : null,
      visible: window.height - ABOVE,
    }),
  );
  // `scrolled` belongs to the parent and outlives this component, so it may still hold the offset
  // of the previous mode. It is set before the first paint, because a pull reads it to decide
  // whether the timeline stands at its top.
  useLayoutEffect(() => {
    scrolled.set(start);
    // Browsers don't know the offset below.
    scroller.current?.scrollTo({ y: start, animated: false });
  }, [start, scrolled]);
  return (
    <GestureDetector gesture={gesture}>
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: start }}
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => scrolled.set(nativeEvent.contentOffset.y)}
        contentContainerStyle={styles.day}
      >
        <HourGrid columns={days.length} />
        {/* Over a title it would look as if the task were done. */}
        {days.includes(today) ? (
          <View style={styles.nowColumns}>
            {days.map((day) => (
              <View key={day} style={styles.nowColumn}>
                {day === today ? <NowLine /> : null}
              </View>
            ))}
          </View>
        ) : null}
        <Animated.View style={[styles.columns, eventsStyle]}>
          {days.map((day) => (
            <View key={day} style={styles.column}>
              <Day
                events={events.filter(({ date }) => date === day)}
                columnWidth={columnWidth}
                onPress={onPress}
                onToggle={onToggle}
                onOpenDay={onOpenDay && (() => onOpenDay(day))}
              />
            </View>
          ))}
        </Animated.View>
      </ScrollView>
    </GestureDetector>
  );
}

interface DayProps extends Pick<Props, 'events' | 'onPress' | 'onToggle'> {
  columnWidth: number;
  onOpenDay?: () => void;
}

/**
 * One day's column. Events and rest blocks are positioned absolutely in it, with their tops and
 * heights in points and their lefts and widths as shares of the column.
 */
function Day({ events, columnWidth, onPress, onToggle, onOpenDay }: DayProps) {
  // The limit is how many readable widths fit, but at least two: a column of 114 allows floor(114
  // / 24) = 4, one of 30 still gets 2. Without a day to open there is no limit, since a rest block
  // would lead nowhere.
  const most = onOpenDay ? Math.max(2, Math.floor(columnWidth / TOO_NARROW)) : undefined;
  const { placed, rests } = placeSideBySide(events, most);
  return (
    <>
      {placed.map((place) => (
        <EventBlock
          key={place.event.task.clientId || place.event.task.id}
          place={place}
          columnWidth={columnWidth}
          onPress={onPress}
          onToggle={onToggle}
        />
      ))}
      {rests.map((place) => (
        <RestBlock key={place.top} place={place} onPress={onOpenDay} />
      ))}
    </>
  );
}

/**
 * The fixed height of 24 * 60 = 1440 points gives the absolutely filled layers their size and
 * makes a minute one point.
 */
const styles = StyleSheet.create({
  day: { height: 24 * HOUR_HEIGHT },
  columns: { ...StyleSheet.absoluteFill, left: HOUR_AXIS, flexDirection: 'row' },
  column: { flex: 1, marginLeft: 1, marginRight: 4 },
  nowColumns: { ...StyleSheet.absoluteFill, left: HOUR_AXIS, flexDirection: 'row', pointerEvents: 'none' },
  nowColumn: { flex: 1 },
});
