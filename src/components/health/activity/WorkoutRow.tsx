import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { ActivityWorkout } from '@/domain/health/activity';
import { formatDuration, formatKm, hmFromISO, shortDate } from '@/domain/health/healthFormats';
import { workoutMeta } from '@/domain/health/workouts';
import { STEP_COLOR } from './activityColors';

/** What it was, how much of it, and when. */
export function WorkoutRow({ workout, today }: { workout: ActivityWorkout; today: string }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { durationSec, distanceMeters, calories, avgHeartRate, date, startedAt } = workout;
  const { emoji, label } = workoutMeta(workout.activityType, t);
  const quiet = [styles.small, { color: colors.textSecondary }];
  const amounts = [
    formatDuration(durationSec, t),
    distanceMeters && formatKm(distanceMeters),
    calories && `${calories} kcal`,
    avgHeartRate && `♥ ${avgHeartRate}`,
  ];
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Text style={styles.emoji}>{emoji}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {workout.title || label}
        </Text>
        <Text numberOfLines={1} adjustsFontSizeToFit style={quiet}>
          {amounts.filter(Boolean).join(' · ')}
        </Text>
      </View>
      <Text style={quiet}>{`${shortDate(date, today, t, locale)} ${hmFromISO(startedAt)}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.xs },
  badge: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withAlpha(STEP_COLOR, 0x18),
  },
  emoji: { fontSize: 18 },
  texts: { flex: 1 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  small: { fontSize: TEXT_SIZE.tiny, fontVariant: ['tabular-nums'] },
});
