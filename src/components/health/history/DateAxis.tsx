import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { fittingSize, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import type { HistoryCell } from '@/domain/health/activityHistory';
import { formatNumericDay } from '@/domain/time/dateTexts';
import { readDate } from '@/domain/time/wallTime';

const USUAL_SIZE = 11;
/** Beside the nights stand the times of the day. */
export const TIMES_WIDTH = 36;

interface Props {
  cells: readonly HistoryCell[];
  /** A date under every bar, in place of three along the way. */
  perBarLabel: boolean;
}

/** The days under a chart, which ends today. */
export function DateAxis({ cells, perBarLabel }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const chartWidth = useWindowDimensions().width - 2 * (SCREEN_EDGE + SPACE.l) - TIMES_WIDTH;
  const shown = perBarLabel
    ? cells
    : [0, Math.floor(cells.length / 2), cells.length - 1].map((at) => cells[at]);
  return (
    <View style={perBarLabel ? styles.columns : styles.spread}>
      {shown.map((cell, at) => {
        const isToday = !cell || at === shown.length - 1;
        const date = isToday ? t('health.today') : formatNumericDay(readDate(cell.key), locale);
        const fontSize = fittingSize(date, chartWidth / shown.length - 2, USUAL_SIZE, 7);
        return (
          <Text
            key={cell?.key}
            numberOfLines={1}
            style={[styles.date, perBarLabel && styles.column, { color: colors.textSecondary, fontSize }]}
          >
            {date}
          </Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingTop: 6 },
  spread: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 6 },
  column: { flex: 1, marginHorizontal: 1, textAlign: 'center' },
  date: { lineHeight: 14, fontVariant: ['tabular-nums'] },
});
