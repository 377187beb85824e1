import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { SPACE, TEXT_SIZE, textWidth, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatShortDuration } from '@/domain/focus/durationTexts';
import { type InsightPeriod, useTopTasks } from '@/hooks/focus/useInsights';
import { Card } from './Card';

/** Also the shortest bar is to be seen. */
const LEAST_SHARE = 0.04;

/** The tasks that took the most focus of a day, week or month. */
export function TopTasksCard({ style, ...period }: InsightPeriod & { style?: StyleProp<ViewStyle> }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { tasks, isLoading } = useTopTasks(period);
  const most = Math.max(1, ...tasks.map(({ focusMinutes }) => focusMinutes));
  // All tracks are as long as each other, or their bars could not be compared.
  const durationRoom = Math.max(
    0,
    ...tasks.map(({ focusMinutes }) => textWidth(formatShortDuration(focusMinutes), TEXT_SIZE.tiny)),
  );
  return (
    <Card title={t('focus.insights.top_tasks')} style={style}>
      {isLoading ? <Spinner size="small" color={colors.textSecondary} /> : null}
      {!isLoading && tasks.length === 0 ? (
        <View style={styles.empty}>
          <Text style={[styles.words, { color: colors.textSecondary }]}>
            {t('focus.insights.no_top_tasks')}
          </Text>
        </View>
      ) : null}
      {tasks.map(({ title, focusMinutes }, place) => (
        <RankedTask
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is a rank, which another day's task takes over
          key={place}
          rank={place + 1}
          title={title || t('tasks.untitled_task')}
          duration={formatShortDuration(focusMinutes)}
          durationRoom={durationRoom}
          share={Math.max(LEAST_SHARE, focusMinutes / most)}
        />
      ))}
    </Card>
  );
}

interface RankedTaskProps {
  rank: number;
  title: string;
  duration: string;
  durationRoom: number;
  /** Of the longest bar. */
  share: number;
}

function RankedTask({ rank, title, duration, durationRoom, share }: RankedTaskProps) {
  const { colors, currentTheme } = useThemeContext();
  const paler = { color: colors.textSecondary };
  // Ink would hardly stand out in the dark.
  const loud = currentTheme === 'dark' ? colors.text : colors.button.ink;
  const isFirst = rank === 1;
  return (
    <View style={styles.row}>
      <Text style={[styles.rank, isFirst ? { color: colors.text } : paler]}>{rank}</Text>
      <View style={styles.task}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <View style={styles.measure}>
          <View style={[styles.track, { backgroundColor: withAlpha(colors.text, 0x0d) }]}>
            <View
              style={[
                styles.bar,
                {
                  width: `${share * 100}%`,
                  backgroundColor: isFirst ? loud : withAlpha(colors.textSecondary, 0x80),
                },
              ]}
            />
          </View>
          <Text style={[styles.minutes, paler, { minWidth: durationRoom }]}>{duration}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', paddingVertical: SPACE.l },
  words: { fontSize: TEXT_SIZE.small, textAlign: 'center' },
  row: { flexDirection: 'row', gap: SPACE.s, paddingVertical: SPACE.xs },
  rank: { width: 12, fontSize: TEXT_SIZE.small, fontWeight: '700', fontVariant: ['tabular-nums'] },
  task: { flex: 1, gap: 2 },
  title: { fontSize: TEXT_SIZE.small, fontWeight: '500' },
  measure: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  track: { flex: 1, height: 4, borderRadius: 2 },
  bar: { height: 4, borderRadius: 2 },
  minutes: { fontSize: TEXT_SIZE.tiny, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
