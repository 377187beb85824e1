import { type ComponentProps, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import { Glyph } from '@/components/ui/glyphs';
import { PressableScale } from '@/components/ui/motion';
import { ScreenScroll } from '@/components/ui/screen';
import {
  RADIUS,
  readableOn,
  SCREEN_EDGE,
  SPACE,
  sizeForWords,
  TEXT_SIZE,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { getTodayString } from '@/domain/calendar/dateKeys';
import { navigateToMonth } from '@/domain/calendar/months';
import type { Habit, HabitFigures, HabitStats } from '@/domain/habits/habit';
import { weekBeside, weekOf } from '@/domain/habits/habitWeeks';
import { HabitHistoryHeatmaps } from '../heatmap/HabitHistoryHeatmaps';

interface Props {
  habit: Habit;
  stats?: HabitStats;
  onCheckIn: () => void;
  refreshControl: ComponentProps<typeof ScreenScroll>['refreshControl'];
  /** The check-ins, below all others. */
  children: React.ReactNode;
}

/** What a habit is, how it goes, and the button that checks it in. */
export function HabitDetailView({ habit, stats, onCheckIn, refreshControl, children }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [selectedWeek, setSelectedWeek] = useState(() => weekOf(getTodayString()));
  const [selectedMonth, setSelectedMonth] = useState(() => getTodayString().slice(0, 7));
  return (
    <ScreenScroll refreshControl={refreshControl} contentContainerStyle={styles.content}>
      <About habit={habit} />
      <CheckInButton habit={habit} onPress={onCheckIn} />
      {stats ? (
        <>
          <Figures {...stats} />
          <HabitHistoryHeatmaps
            heatmap={stats.heatmap}
            habitColor={habit.color || '#007AFF'}
            selectedWeek={selectedWeek}
            selectedMonth={selectedMonth}
            onNavigateWeek={(direction) =>
              setSelectedWeek(weekBeside(selectedWeek, direction === 'next' ? 1 : -1, getTodayString()))
            }
            onNavigateMonth={(direction) => {
              const month = navigateToMonth(`${selectedMonth}-01`, direction === 'next' ? 1 : -1);
              if (month <= getTodayString()) setSelectedMonth(month.slice(0, 7));
            }}
            colors={colors}
            t={t}
          />
        </>
      ) : null}
      {children}
    </ScreenScroll>
  );
}

function About({ habit: { icon, color, title, frequency, targetDays } }: { habit: Habit }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const days = targetDays || 1;
  return (
    <View style={styles.about}>
      <View style={[styles.icon, { borderColor: color, backgroundColor: withAlpha(color, 0x14) }]}>
        <HabitIcon icon={icon} size={36} />
      </View>
      <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      <Text style={[styles.frequency, { color: colors.textSecondary }]}>
        {frequency === 'weekly'
          ? t('habits.detail.weekly_habit', { days, count: days })
          : t('habits.detail.daily_habit')}
      </Text>
    </View>
  );
}

function CheckInButton({ habit, onPress }: { habit: Habit; onPress: () => void }) {
  const { t } = useLocalization();
  const { color, todayCount: count = 0, targetCountPerDay: target } = habit;
  const ink = readableOn(color);
  return (
    <PressableScale
      role="button"
      scaleTo={0.97}
      onPress={onPress}
      style={[styles.checkIn, { backgroundColor: color }]}
    >
      <Glyph family="rounded" name="checkmark-circle" size={22} color={ink} />
      <Text style={[styles.checkInText, { color: ink }]}>
        {target ? t('habits.detail.check_in_with_count', { count, target }) : t('habits.detail.check_in')}
      </Text>
    </PressableScale>
  );
}

const FIGURES = [
  ['completedDays', 'habits.detail.stats.total_checkins'],
  ['currentStreak', 'habits.detail.stats.current_streak'],
  ['longestStreak', 'habits.detail.stats.longest_streak'],
] as const;

function Figures(figures: HabitFigures) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const room = (useWindowDimensions().width - 2 * SCREEN_EDGE - 2 * SPACE.s) / 3 - 2 * SPACE.xs;
  const labels = FIGURES.map(([, label]) => t(label));
  const fontSize = sizeForWords(labels, room, TEXT_SIZE.tiny, 9);
  return (
    <View style={styles.figures}>
      {FIGURES.map(([name, label]) => (
        <View
          key={name}
          accessible
          role="img"
          aria-label={`${t(label)}: ${figures[name] ?? 0}`}
          style={[styles.figure, { backgroundColor: colors.card.background }]}
        >
          <Text style={[styles.number, { color: colors.text }]}>{figures[name] ?? 0}</Text>
          <Text style={[styles.label, { color: colors.textSecondary, fontSize }]}>{t(label)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.m, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.m },
  about: { alignItems: 'center', gap: SPACE.xs },
  icon: {
    width: 76,
    height: 76,
    marginBottom: SPACE.s,
    borderRadius: 38,
    borderWidth: 2.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 22, fontWeight: '700', textAlign: 'center' },
  frequency: { fontSize: TEXT_SIZE.body, textAlign: 'center' },
  checkIn: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 54,
    marginVertical: SPACE.s,
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
  },
  checkInText: { fontSize: TEXT_SIZE.title, fontWeight: '700' },
  figures: { flexDirection: 'row', gap: SPACE.s },
  figure: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: SPACE.l,
    paddingHorizontal: SPACE.xs,
    borderRadius: RADIUS.paper,
  },
  number: { fontSize: 26, fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { textAlign: 'center' },
});
