import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import type { HistoryCell } from '@/domain/health/activityHistory';
import { formatNumericDay } from '@/domain/time/dateTexts';
import { readDate } from '@/domain/time/wallTime';

interface Props {
  cells: readonly HistoryCell[];
  /** A date under every bar, in place of three along the way. */
  perBarLabel: boolean;
}

/** The days under a chart, which ends today. */
export function DateAxis({ cells, perBarLabel }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const shown = perBarLabel
    ? cells
    : [0, Math.floor(cells.length / 2), cells.length - 1].map((at) => cells[at]);
  return (
    <View style={perBarLabel ? styles.columns : styles.spread}>
      {shown.map((cell, at) => (
        <Text
          key={cell?.key}
          numberOfLines={1}
          adjustsFontSizeToFit={perBarLabel}
          style={[styles.date, perBarLabel && styles.column, { color: colors.textSecondary }]}
        >
          {!cell || at === shown.length - 1
            ? t('health.today')
            : formatNumericDay(readDate(cell.key), locale)}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingTop: 6 },
  spread: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 6 },
  column: { flex: 1, marginHorizontal: 1, textAlign: 'center' },
  date: { fontSize: 11, lineHeight: 14, fontVariant: ['tabular-nums'] },
});
