import { router } from 'expo-router';
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { ActivityOverview } from '@/domain/health/activity';
import { buildActivityMetricSections } from '@/domain/health/activitySections';
import { useTodaysHealth } from '@/hooks/health/useTodaysHealth';
import { HealthCard } from '../HealthCard';
import { HealthPage } from '../HealthPage';
import { MetricGridCard } from './MetricGridCard';
import { MoodCard } from './MoodCard';
import { SyncNotice } from './SyncNotice';
import { TodayCard } from './TodayCard';
import { WeekBars } from './WeekBars';
import { WorkoutRow } from './WorkoutRow';

/** What a watch has measured today and in the six days before. */
export function ActivityScreen() {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { today, summary, reload } = useTodaysHealth();
  const overview = summary.activity;
  const sections = buildActivityMetricSections(overview, today, t, locale);
  const openSteps = () => openHistory('steps');
  return (
    <HealthPage onRefresh={reload}>
      <SyncNotice />
      <TodayCard day={overview?.today} onOpenSteps={openSteps} onOpenSleep={() => openHistory('sleep')} />
      <MetricGridCard title={t('health.cards.sections.today_extras')} items={sections.todayExtras} />
      <HealthCard
        title={t('health.activity_page.week_steps')}
        label={t('health.activity_page.view_steps_history')}
        onPress={openSteps}
      >
        <WeekBars days={overview?.recentDays ?? []} today={today} />
      </HealthCard>
      <MoodCard entries={overview?.moodToday ?? []} />
      {LATEST.map((name) => (
        <MetricGridCard key={name} title={t(`health.cards.sections.${name}`)} items={sections[name]} />
      ))}
      <WorkoutsCard overview={overview} today={today} />
      <Text style={[styles.small, { color: colors.textSecondary }]}>
        {t('health.activity_page.footnote')}
      </Text>
    </HealthPage>
  );
}

const LATEST = ['cardio', 'body', 'mobility', 'running', 'metabolic', 'life'] as const;

const openHistory = (metric: 'steps' | 'sleep') =>
  router.push({ pathname: '/activity-history', params: { metric } });

interface WorkoutsCardProps {
  overview: ActivityOverview | null | undefined;
  today: string;
}

function WorkoutsCard({ overview, today }: WorkoutsCardProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const workouts = overview?.workouts ?? [];
  const count = workouts.length;
  const hasActivity = (overview?.recentDays ?? []).length > 0;
  return (
    <HealthCard
      title={
        count > 0
          ? t('health.activity_page.recent_workouts_count', { count })
          : t('health.activity_page.recent_workouts')
      }
    >
      {workouts.map((workout) => (
        <WorkoutRow key={workout.id} workout={workout} today={today} />
      ))}
      {count > 0 ? null : (
        <Text style={[styles.small, { color: colors.textSecondary }]}>
          {hasActivity
            ? t('health.activity_page.workouts_empty_active')
            : t('health.activity_page.workouts_empty')}
        </Text>
      )}
    </HealthCard>
  );
}

const styles = StyleSheet.create({ small: { fontSize: TEXT_SIZE.tiny, lineHeight: 18 } });
