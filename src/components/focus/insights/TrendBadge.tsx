import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { TrendInfo } from '@/domain/focus/insights/trend';

type Trend = TrendInfo['trend'];

interface Props {
  trend: Trend;
  /** Without a sign: the arrow tells it. */
  percentage: number;
  /** Measured from next to nothing a rise has no sensible percentage. */
  baselineTooSmall?: boolean;
}

/** Whether a figure has gone up or down, and how far. */
export function TrendBadge({ trend, percentage, baselineTooSmall = false }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const color = useTrendColor(trend);
  const ground =
    trend === 'stable' ? withAlpha(colors.text, 0x0d) : TREND_COLORS[currentTheme][trend].background;
  const rise = baselineTooSmall && trend === 'up' ? t('focus.insights.trend_new_high') : `${percentage}%`;
  return (
    <View style={[styles.badge, { backgroundColor: ground }]}>
      <Glyph family="rounded" name={ICONS[trend]} size={13} color={color} />
      <Text style={[styles.text, { color }]}>{trend === 'stable' ? t('focus.insights.stable') : rise}</Text>
    </View>
  );
}

/** For a figure that has gone that way. */
export function useTrendColor(trend: Trend): string {
  const { colors, currentTheme } = useThemeContext();
  return trend === 'stable' ? colors.textSecondary : TREND_COLORS[currentTheme][trend].text;
}

const ICONS = { up: 'trending-up', down: 'trending-down', stable: 'remove' } as const;

const TREND_COLORS = {
  light: {
    up: { text: '#15803D', background: '#DCFCE7' },
    down: { text: '#B91C1C', background: '#FEE2E2' },
  },
  dark: {
    up: { text: '#4ADE80', background: 'rgba(74, 222, 128, 0.16)' },
    down: { text: '#F87171', background: 'rgba(248, 113, 113, 0.16)' },
  },
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingHorizontal: SPACE.s,
    paddingVertical: SPACE.xs,
    borderRadius: 8,
  },
  text: { fontSize: TEXT_SIZE.tiny, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
