import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useInk, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { HistoryCell } from '@/domain/health/activityHistory';
import { DateAxis } from './DateAxis';

const CHART_HEIGHT = 120;

interface Props {
  cells: readonly HistoryCell[];
  color: string;
  target: number;
  perBarLabel: boolean;
}

/** Daily values against the goal, which is a dashed line. */
export function Bars({ cells, color, target, perBarLabel }: Props) {
  const { colors } = useThemeContext();
  const ink = useInk();
  const most = Math.max(target, ...cells.map(({ value }) => value));
  const heightOf = (value: number) => Math.round((value / most) * CHART_HEIGHT);
  return (
    <View>
      <View style={styles.chart}>
        {cells.map(({ key, value, hasData }) => (
          <View
            key={key}
            style={[
              styles.bar,
              hasData
                ? { height: Math.max(3, heightOf(value)), backgroundColor: withAlpha(color, 0xcc) }
                : { height: 3, backgroundColor: colors.border },
            ]}
          />
        ))}
        <Svg height={1} style={[styles.goal, { bottom: heightOf(target) }]}>
          <Line x2="100%" y1={0.5} y2={0.5} stroke={ink(color)} strokeDasharray={[5, 4]} />
        </Svg>
      </View>
      <DateAxis cells={cells} perBarLabel={perBarLabel} />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', height: CHART_HEIGHT },
  bar: { flex: 1, marginHorizontal: 1, borderRadius: 2 },
  goal: { position: 'absolute', left: 0, right: 0, width: '100%' },
});
