import { StyleSheet, Text, View } from 'react-native';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { type HistoryCell, SLEEP_AXIS_SPAN_MIN, sleepTickLabel } from '@/domain/health/activityHistory';
import { SLEEP_COLOR } from '../activity/activityColors';
import { DateAxis, TIMES_WIDTH } from './DateAxis';
import { STAGE_COLORS } from './historyMetrics';

export const SLEEP_CHART_HEIGHT = 192;
/** In minutes down the axis. */
const TICKS = [0, 240, 480, 720, 960, 1200, 1440];

const placeOf = (minutes: number) => Math.round((minutes * SLEEP_CHART_HEIGHT) / SLEEP_AXIS_SPAN_MIN);

interface Props {
  cells: readonly HistoryCell[];
  perBarLabel: boolean;
}

/** Each night from falling asleep to waking up, between one evening and the next. */
export function SleepTimeBars({ cells, perBarLabel }: Props) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      <View style={styles.grow}>
        <View style={styles.chart}>
          {TICKS.map((tick) => (
            <View
              key={tick}
              style={[
                styles.line,
                { top: Math.min(placeOf(tick), SLEEP_CHART_HEIGHT - 1), backgroundColor: colors.border },
              ]}
            />
          ))}
          {cells.map((cell) => (
            <View key={cell.key} style={styles.night}>
              <Night cell={cell} />
            </View>
          ))}
        </View>
        <DateAxis cells={cells} perBarLabel={perBarLabel} />
      </View>
      <View style={styles.ticks}>
        {TICKS.map((tick) => (
          <Text
            key={tick}
            style={[
              styles.tick,
              {
                top: Math.min(Math.max(placeOf(tick) - 6, 0), SLEEP_CHART_HEIGHT - 12),
                color: colors.textSecondary,
              },
            ]}
          >
            {sleepTickLabel(tick)}
          </Text>
        ))}
      </View>
    </View>
  );
}

function Night({ cell: { hasData, stages, window } }: { cell: HistoryCell }) {
  const { colors } = useThemeContext();
  if (!hasData || !window) return <View style={[styles.none, { backgroundColor: colors.border }]} />;
  const place = { top: placeOf(window.top), height: Math.max(3, placeOf(window.span)) };
  if (!stages || stages.deep + stages.core + stages.rem <= 0) {
    return <View style={[styles.bar, place, { backgroundColor: withAlpha(SLEEP_COLOR, 0xcc) }]} />;
  }
  return (
    <View style={[styles.bar, place]}>
      {(['rem', 'core', 'deep'] as const).map((stage) => (
        <View key={stage} style={{ flex: stages[stage], backgroundColor: STAGE_COLORS[stage] }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  grow: { flex: 1 },
  chart: { flexDirection: 'row', height: SLEEP_CHART_HEIGHT },
  line: { position: 'absolute', left: 0, right: 0, height: StyleSheet.hairlineWidth },
  night: { flex: 1, marginHorizontal: 1 },
  none: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 3, borderRadius: 2 },
  bar: { position: 'absolute', left: 0, right: 0, borderRadius: 2, overflow: 'hidden' },
  ticks: { width: TIMES_WIDTH, height: SLEEP_CHART_HEIGHT },
  tick: { position: 'absolute', right: 0, fontSize: 10, lineHeight: 12, fontVariant: ['tabular-nums'] },
});
