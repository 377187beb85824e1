import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { StatusFilter } from '@/domain/tasks/taskFilterState';
import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import { DoodleProgressRing } from './DoodleProgressRing';
import { STATS_PADDING, StatCards } from './StatCards';

interface Props {
  stats: TaskStatsSummary;
  /** In seconds. */
  weeklyFocusTime: number;
  /** In hours. */
  weeklyGoal: number;
  activeFilter: StatusFilter;
  onFilterChange: (status: StatusFilter) => void;
  /** Takes all the height that its container has, with everything a little larger. */
  fill?: boolean;
}

/** How the week goes, and cards that lead to its tasks. */
export function TaskStats({ stats, weeklyFocusTime, weeklyGoal, fill = false, ...cards }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  const hours = Math.floor(weeklyFocusTime / 3600);
  const minutes = Math.floor(weeklyFocusTime / 60) % 60;
  const time = [
    ...(hours > 0 ? [`${hours}${t('focus.hours_short')}`] : []),
    ...(minutes > 0 || hours === 0 ? [`${minutes}${t('focus.minutes_short')}`] : []),
  ].join(' ');
  const percentage = weeklyGoal > 0 ? Math.round((weeklyFocusTime / (weeklyGoal * 3600)) * 100) : 0;
  const iconSize = fill ? 22 : 18;
  const figure = [styles.figure, fill && styles.largeFigure, { color: colors.text }];
  return (
    <View style={[styles.card, fill && styles.fill, { backgroundColor: colors.card.background }]}>
      <View style={styles.summary}>
        <DoodleProgressRing percent={stats.completionRate} size={fill ? 76 : 56} dark={isDark} />
        <View style={styles.texts}>
          <Text
            numberOfLines={1}
            accessibilityRole="header"
            style={[styles.title, fill && styles.largeTitle, { color: colors.text }]}
          >
            {t('tasks.stats.week_progress')}
          </Text>
          <View style={styles.metrics}>
            <View
              accessible
              aria-label={t('tasks.stats.tasks_completed', { count: stats.thisWeekCompleted })}
              role="img"
              style={styles.metric}
            >
              <DoodleIcon name="check" size={iconSize} dark={isDark} />
              <Text style={figure}>{stats.thisWeekCompleted}</Text>
            </View>
            <View
              accessible
              aria-label={t('tasks.stats.weekly_focus_time', { time, percentage })}
              role="img"
              style={styles.metric}
            >
              <DoodleIcon name="hourglass" size={iconSize} dark={isDark} />
              <Text numberOfLines={1} style={figure}>
                {time}
              </Text>
            </View>
          </View>
        </View>
      </View>
      <View style={[styles.line, { backgroundColor: colors.divider }]} />
      <StatCards stats={stats} iconSize={fill ? 30 : 26} {...cards} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.paper, padding: STATS_PADDING, gap: SPACE.m },
  fill: { flex: 1, justifyContent: 'space-evenly', padding: 18 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
  largeTitle: { fontSize: TEXT_SIZE.large },
  metrics: { flexDirection: 'row', gap: SPACE.l },
  metric: { flexDirection: 'row', alignItems: 'center', gap: 5, flexShrink: 1 },
  figure: { fontSize: 14, fontWeight: '600', fontVariant: ['tabular-nums'], flexShrink: 1 },
  largeFigure: { fontSize: TEXT_SIZE.field },
  line: { height: StyleSheet.hairlineWidth },
});
