import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, useInk, useThemeContext } from '@/components/ui/theme';
import { formatMinutesToDuration } from '@/domain/focus/durationTexts';
import type { ReportedDay } from '@/domain/reports/weeklyReport';
import { formatShortDate } from '@/domain/time/dateTexts';
import { readDate } from '@/domain/time/wallTime';
import { pageText } from './pageText';

/** One day of a week: how it went, in words and figures. */
export function DailyRecap({ day, isFirst }: { day: ReportedDay; isFirst: boolean }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const mood = day.mood === 'up' || day.mood === 'steady' ? day.mood : 'down';
  const { focusMinutes = 0, completedTasks = 0, chatMessages = 0, habitCheckins = 0 } = day.stats ?? {};
  const figures = [
    t('weekly_report.daily.focus_time', { value: formatMinutesToDuration(focusMinutes) }),
    t('weekly_report.daily.tasks_done', { value: completedTasks }),
    t('weekly_report.daily.chat_messages', { value: chatMessages }),
    t('weekly_report.daily.habit_checkins', { value: habitCheckins }),
  ];
  return (
    <View style={[styles.day, !isFirst && styles.divided, { borderColor: colors.card.border }]}>
      <View style={styles.head}>
        <Text style={[pageText.day, styles.date, { color: colors.text }]}>
          {`${formatShortDate(readDate(day.date), locale)} · ${day.dayOfWeek}`}
        </Text>
        <Text style={[pageText.mood, { color: ink(MOOD_COLORS[mood]) }]}>
          {t(`weekly_report.mood.${mood}`)}
        </Text>
      </View>
      <Text selectable style={[pageText.recap, { color: colors.text }]}>
        {day.summary}
      </Text>
      <Text style={[pageText.small, { color: colors.textSecondary }]}>{figures.join('   ')}</Text>
    </View>
  );
}

const MOOD_COLORS = { up: '#10B981', steady: '#F59E0B', down: '#EF4444' } as const;

const styles = StyleSheet.create({
  day: { gap: SPACE.s, paddingVertical: SPACE.m },
  divided: { borderTopWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: SPACE.s },
  date: { flex: 1 },
});
