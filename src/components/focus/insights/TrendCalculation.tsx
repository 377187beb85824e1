import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogFrame, useArrival } from '@/components/ui/dialogs';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { TrendInfo } from '@/domain/focus/insights/trend';
import type { Granularity } from '@/domain/focus/insights/trendPeriods';
import { useTrendColor } from './TrendBadge';

export interface FigureUnits {
  /** After an average: "h/day". */
  average: string;
  /** After a difference of two: "h". */
  change: string;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  trendInfo: TrendInfo;
  granularity: Granularity;
  units: FigureUnits;
}

/** The figures behind a trend. */
export function TrendCalculation({ visible, onClose, trendInfo, granularity, units }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const arrival = useArrival(visible);
  const trendColor = useTrendColor(trendInfo.trend);
  const { baseline, baselineCount, current, change, percentage } = trendInfo;
  const unit = t(`focus.insights.unit_${granularity}`, { count: baselineCount });
  const periods = t('focus.insights.last_n_periods', { count: baselineCount, unit });
  const sign = change >= 0 ? '+' : '';
  const rows = [
    [t('focus.insights.baseline_label'), `${baseline}${units.average} (${periods})`, colors.text],
    [t('focus.insights.current_label'), `${current}${units.average}`, colors.text],
    [
      t('focus.insights.change_label'),
      `${sign}${change}${units.change} (${sign || '-'}${percentage}%)`,
      trendColor,
    ],
  ] as const;
  return (
    <DialogFrame
      visible={visible}
      label={t('focus.insights.trend_calculation')}
      onRequestClose={onClose}
      onBackdropPress={onClose}
      onCross={onClose}
      cardStyle={arrival}
    >
      <View style={styles.body}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t('focus.insights.trend_calculation')}
        </Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>{t('focus.insights.vs_baseline')}</Text>
        {rows.map(([label, value, color]) => (
          <View key={label} style={styles.row}>
            <Text style={[styles.text, { color: colors.textSecondary }]}>{label}</Text>
            <Text style={[styles.text, styles.value, { color }]}>{value}</Text>
          </View>
        ))}
      </View>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACE.s },
  title: { marginRight: SPACE.xxl, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.s },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 22 },
  value: { flexShrink: 1, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
