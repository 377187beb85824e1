import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { RADIUS, SCREEN_EDGE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import { type AgendaRow, agendaRowOf, buildAgenda } from '@/domain/calendar/agenda';
import { addDaysToKey } from '@/domain/calendar/dateKeys';
import { useProjects } from '@/hooks/goals/useProjects';
import { clock } from '@/platform/clock';
import { CalendarDrawer } from '../CalendarDrawer';
import { PICKER_HEIGHT } from '../CalendarMonthPicker';
import type { DayViewProps } from '../calendarViewProps';
import { AgendaRowView, MONTH_ROW_HEIGHT } from './AgendaRowView';

const DAYS_BACK = 120;
const DAYS_AHEAD = 365;
/** So long the list holds on to its first row. */
const OPENED_AFTER_MS = 120;

/** What lies ahead and what is overdue, day by day. */
export function CalendarAgendaView(props: DayViewProps) {
  const { place, tasks, today, picker, isDrawerOpen, onTaskPress, onTaskToggle } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const scrollEnd = useScrollEnd();
  // The tasks name theirs.
  useProjects();
  const [isFolded, setIsFolded] = useState(false);
  const list = useRef<FlashListRef<AgendaRow>>(null);
  const all = buildAgenda(
    tasks.between(addDaysToKey(today, -DAYS_BACK), addDaysToKey(today, DAYS_AHEAD)),
    today,
  );
  const rows = isFolded ? all.filter(({ kind }) => kind !== 'late') : all;
  const keyed = useKeyedList(rows, keyOf, (mounted) => {
    list.current = mounted;
  });
  const months = rows.flatMap(({ kind }, index) => (kind === 'month' ? [index] : []));

  /** The name of the month covers what lies at the top. */
  const scrollTo = (date: string, animated: boolean) => {
    const index = agendaRowOf(rows, date);
    const viewOffset = rows[index]?.kind === 'month' ? 0 : -MONTH_ROW_HEIGHT;
    void list.current?.scrollToIndex({ index, animated, viewOffset });
  };
  const showSelected = useEffectEvent(() => scrollTo(place.selectedDate, false));
  // The list can only open with a row at its very top: with the one before, the name of the month covers that.
  const [firstRow] = useState(() => {
    const index = agendaRowOf(rows, place.selectedDate);
    return rows[index]?.kind === 'month' ? index : index - 1;
  });
  const hasTasks = rows.length > 2;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the day changes, or the first tasks come
  useEffect(() => {
    const timer = clock.setTimeout(() => showSelected(), OPENED_AFTER_MS);
    return () => clock.clearTimeout(timer);
  }, [place.selectedDate, hasTasks]);

  return (
    <CalendarDrawer isOpen={isDrawerOpen} height={PICKER_HEIGHT} drawer={picker}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t('calendar.view_agenda')}
        </Text>
        <Pressable
          role="button"
          hitSlop={8}
          onPress={() => scrollTo(today, true)}
          style={({ pressed }) => [styles.today, { borderColor: colors.tint }, pressed && styles.pressed]}
        >
          <Text style={[styles.todayText, { color: ink(colors.tint) }]}>{t('calendar.today')}</Text>
        </Pressable>
      </View>
      <FlashList
        {...keyed}
        renderItem={({ item }) => (
          <AgendaRowView
            row={item}
            today={today}
            isFolded={isFolded}
            onFold={() => setIsFolded(!isFolded)}
            onTaskPress={onTaskPress}
            onTaskToggle={onTaskToggle}
          />
        )}
        getItemType={({ kind }) => kind}
        stickyHeaderIndices={months}
        initialScrollIndex={firstRow}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: Math.max(48, scrollEnd) }}
      />
    </CalendarDrawer>
  );
}

function keyOf(row: AgendaRow): string {
  switch (row.kind) {
    case 'overdue':
      return row.kind;
    case 'month':
      return row.date.slice(0, 7);
    case 'late':
      return `late ${row.entry.task.clientId || row.entry.task.id}`;
    case 'entry':
      return `${row.date} ${row.entry ? row.entry.task.clientId || row.entry.task.id : ''}`;
  }
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SCREEN_EDGE,
    paddingVertical: 8,
  },
  title: { fontSize: TEXT_SIZE.large, fontWeight: '700' },
  today: { borderWidth: 1, borderRadius: RADIUS.pill, paddingHorizontal: 12, paddingVertical: 5 },
  todayText: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  pressed: { opacity: 0.6 },
});
