import { memo } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { HabitHeatmap as Heatmap } from '@/domain/habits/habit';
import { yearGrid } from '@/domain/habits/yearGrid';
import { useToday } from '@/hooks/calendar/useToday';
import { useOpenDayColor } from './useOpenDayColor';

interface Props {
  data: Heatmap;
  color?: string;
  /** For a row of a list: without the legend. */
  compact?: boolean;
  /** Says below a compact one on how many days there was a check-in. */
  showCompletionCount?: boolean;
  /** What lies beside the full one, both sides together. */
  containerPadding?: number;
}

/** One cell for each day of the last year. */
export const HabitHeatmap = memo(function HabitHeatmap({
  data,
  color = '#FF9500',
  compact = false,
  showCompletionCount = false,
  containerPadding = 0,
}: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const open = useOpenDayColor();
  const beside = compact ? 64 : containerPadding || 32;
  const room = Dimensions.get('window').width - beside;
  const { width, height, cell, paths, todayAt } = yearGrid(data, useToday(), room);
  const count = Object.values(data).filter((checkIns) => checkIns > 0).length;
  const daysCheckedIn = t('habits.detail.checkin_count', { count });
  const small = [styles.text, { color: colors.textSecondary }];
  return (
    <View>
      <View role="img" aria-label={daysCheckedIn} style={{ width: '100%', aspectRatio: width / height }}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          <Path d={paths[0]} fill={open} />
          <Path d={paths[1]} fill={color} />
          <Rect {...todayAt} width={cell} height={cell} rx={2} stroke={color} strokeWidth={1} fill="none" />
        </Svg>
      </View>
      {compact ? null : (
        <View style={[styles.legend, styles.atEnd]}>
          <Text style={small}>{t('habits.detail.legend.not_checked')}</Text>
          <View style={[styles.sign, { backgroundColor: open }]} />
          <View style={[styles.sign, { backgroundColor: color }]} />
          <Text style={small}>{t('habits.detail.legend.checked')}</Text>
        </View>
      )}
      {compact && showCompletionCount ? (
        <View style={styles.legend}>
          <View style={[styles.sign, { backgroundColor: color }]} />
          <Text style={small}>{daysCheckedIn}</Text>
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: SPACE.s },
  atEnd: { justifyContent: 'flex-end' },
  sign: { width: 10, height: 10, borderRadius: 3 },
  text: { fontSize: TEXT_SIZE.tiny },
});
