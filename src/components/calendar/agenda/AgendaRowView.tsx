import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SCREEN_EDGE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import type { AgendaRow } from '@/domain/calendar/agenda';
import { dayOfMonth } from '@/domain/calendar/dateKeys';
import { formatMonthForLocale } from '@/domain/calendar/dateLabels';
import { NOW_ACCENT } from '@/domain/calendar/eventTone';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { LINE_COLOR } from '../calendarLook';
import { DayCircle } from '../DayCircle';
import { useDayNames } from '../useDayNames';
import { AgendaTask } from './AgendaTask';

export const MONTH_ROW_HEIGHT = 40;

interface Props {
  row: AgendaRow;
  today: string;
  isFolded: boolean;
  onFold: () => void;
  onTaskPress: (task: Task) => void;
  onTaskToggle: (taskId: number, status: TaskStatus) => void;
}

/** One row of the agenda, whatever it is. */
export function AgendaRowView({ row, today, isFolded, onFold, onTaskPress, onTaskToggle }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  switch (row.kind) {
    case 'month':
      return <MonthRow date={row.date} />;
    case 'overdue':
      return <OverdueRow count={row.count} isFolded={isFolded} onPress={onFold} />;
    case 'late':
      return (
        <View style={styles.late}>
          <AgendaTask entry={row.entry} end={row.end} onPress={onTaskPress} onToggle={onTaskToggle} />
        </View>
      );
    case 'entry':
      return (
        <DayFrame date={row.date} isFirst={row.isFirst} isToday={row.date === today}>
          {row.entry ? (
            <AgendaTask entry={row.entry} onPress={onTaskPress} onToggle={onTaskToggle} />
          ) : (
            <Text style={[styles.nothing, { color: colors.textSecondary }]}>
              {t('calendar.agenda_today_empty')}
            </Text>
          )}
        </DayFrame>
      );
  }
}

/** Stays at the top while its days scroll, so it covers them. */
function MonthRow({ date }: { date: string }) {
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.month, { backgroundColor: colors.background }]}>
      <Text
        accessibilityRole="header"
        maxFontSizeMultiplier={1.3}
        style={[styles.monthName, { color: colors.text }]}
      >
        {formatMonthForLocale(date, locale)}
      </Text>
    </View>
  );
}

interface OverdueProps {
  count: number;
  isFolded: boolean;
  onPress: () => void;
}

function OverdueRow({ count, isFolded, onPress }: OverdueProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-expanded={!isFolded}
      onPress={onPress}
      style={({ pressed }) => [styles.overdue, pressed && styles.pressed]}
    >
      <View style={isFolded && styles.turned}>
        <Glyph family="rounded" name="chevron-down" size={16} color={NOW_ACCENT} />
      </View>
      <Text style={styles.overdueTitle}>{t('calendar.agenda_overdue')}</Text>
      <Text style={[styles.count, { color: colors.textSecondary }]}>{count}</Text>
    </Pressable>
  );
}

interface DayFrameProps {
  date: string;
  isFirst: boolean;
  isToday: boolean;
  children: React.ReactNode;
}

/** The first task of a day has its date beside it. */
function DayFrame({ date, isFirst, isToday, children }: DayFrameProps) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const names = useDayNames();
  const weekday = isToday ? t('calendar.today') : names.weekday(date);
  return (
    <View style={[styles.day, isFirst && styles.first, isFirst && { borderColor: LINE_COLOR[currentTheme] }]}>
      <View style={styles.date}>
        {isFirst ? (
          <View accessible accessibilityRole="header" aria-label={names.whole(date)} style={styles.dateParts}>
            <Text
              numberOfLines={1}
              allowFontScaling={false}
              style={[
                styles.weekday,
                weekday.length > 8 && styles.longWeekday,
                { color: isToday ? colors.tint : colors.textSecondary },
              ]}
            >
              {weekday}
            </Text>
            <DayCircle day={dayOfMonth(date)} look={isToday ? 'filled' : 'plain'} size={34} />
          </View>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { height: MONTH_ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: SCREEN_EDGE },
  monthName: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
  overdue: {
    minHeight: TOUCH_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: SCREEN_EDGE,
    ...FOCUS_INSIDE,
  },
  turned: { transform: [{ rotate: '-90deg' }] },
  overdueTitle: { fontSize: TEXT_SIZE.body, fontWeight: '600', color: NOW_ACCENT },
  count: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.6 },
  late: { paddingHorizontal: SCREEN_EDGE },
  day: { flexDirection: 'row', paddingRight: SCREEN_EDGE },
  first: { borderTopWidth: 1, paddingTop: 6 },
  date: { width: 52 + SCREEN_EDGE, paddingLeft: SCREEN_EDGE - 8 },
  dateParts: { width: 56, alignItems: 'center', gap: 1 },
  weekday: { fontSize: 11, fontWeight: '600' },
  longWeekday: { fontSize: 9.5 },
  nothing: { flex: 1, fontSize: 14, paddingVertical: 18 },
});
