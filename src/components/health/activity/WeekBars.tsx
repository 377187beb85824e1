import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import {
  fittingSize,
  SCREEN_EDGE,
  SPACE,
  TEXT_SIZE,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import type { ActivityDaySummary } from '@/domain/health/activity';
import { buildDailyCells } from '@/domain/health/activityHistory';
import { shortCount, shortDate } from '@/domain/health/healthFormats';
import { STEP_TARGET } from '@/domain/health/targets';
import { STEP_COLOR } from './activityColors';

const HEIGHT = 92;

/** The steps of the last seven days, today's at the end. */
export function WeekBars({ days, today }: { days: readonly ActivityDaySummary[]; today: string }) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const cells = buildDailyCells(days, 7, 'steps', today);
  const room = (useWindowDimensions().width - 2 * (SCREEN_EDGE + SPACE.l)) / 7 - SPACE.xs;
  const most = Math.max(STEP_TARGET, ...cells.map(({ value }) => value));
  return (
    <View style={styles.bars}>
      {cells.map(({ key, value, hasData }) => {
        const isToday = key === today;
        const date = shortDate(key, today, t, locale);
        return (
          <View key={key} style={styles.day}>
            <Text numberOfLines={1} style={[styles.count, { color: colors.textSecondary }]}>
              {hasData ? shortCount(value) : ''}
            </Text>
            <View style={styles.track}>
              <View
                style={[
                  styles.bar,
                  {
                    height: Math.max(4, Math.round((value / most) * HEIGHT)),
                    backgroundColor: isToday ? STEP_COLOR : withAlpha(STEP_COLOR, 0x55),
                  },
                ]}
              />
            </View>
            <Text
              numberOfLines={1}
              style={[
                { fontSize: fittingSize(date, room, TEXT_SIZE.tiny, 8) },
                isToday ? [styles.today, { color: colors.text }] : { color: colors.textSecondary },
              ]}
            >
              {date}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', paddingTop: SPACE.xs },
  day: { flex: 1, alignItems: 'center', gap: SPACE.xs },
  count: { height: 14, fontSize: 10, fontVariant: ['tabular-nums'] },
  track: { height: HEIGHT, justifyContent: 'flex-end' },
  bar: { width: 18, borderRadius: 9 },
  today: { fontWeight: '700' },
});
