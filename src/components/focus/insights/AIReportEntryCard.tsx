import { router } from 'expo-router';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import {
  FOCUS_INSIDE,
  fittingSize,
  RADIUS,
  SCREEN_EDGE,
  SPACE,
  sizeForWords,
  TEXT_SIZE,
  useThemeContext,
} from '@/components/ui/theme';
import { weeklyHeadline } from '@/domain/reports/weeklyHeadline';
import { useLastWeeklyReport } from '@/hooks/reports/useLastWeeklyReport';
import { Card } from './Card';
import { useTrendColor } from './TrendBadge';

/** Leads to what the assistant wrote about last week. A week without a report has no card. */
export function AIReportEntryCard() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { report, week, isLoading } = useLastWeeklyReport();
  if (!report && !isLoading) return null;
  const summary = report?.content?.summary;
  const open = () => router.push({ pathname: '/weekly-report', params: report ? { weekStart: week } : {} });
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    >
      <Card
        title={`${t('weekly_report.week.last_week')} ${t('weekly_report.title')}`}
        aside={<Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />}
      >
        {isLoading ? (
          <Spinner size="small" color={colors.textSecondary} style={styles.loading} />
        ) : (
          <>
            <Text numberOfLines={1} style={[styles.greeting, { color: colors.text }]}>
              {summary?.greeting}
            </Text>
            {summary?.whatHappened ? (
              <Text numberOfLines={2} style={[styles.text, { color: colors.textSecondary }]}>
                {summary.whatHappened}
              </Text>
            ) : null}
            <Headline figures={weeklyHeadline(report?.content)} />
          </>
        )}
      </Card>
    </Pressable>
  );
}

function Headline({ figures }: { figures: ReturnType<typeof weeklyHeadline> }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const change = figures?.focusChange ?? 0;
  const changeColor = useTrendColor(change > 0 ? 'up' : change < 0 ? 'down' : 'stable');
  if (!figures) return null;
  const cells = [
    { key: 'focus', value: figures.focus, label: t('weekly_report.stats.focus') },
    { key: 'tasks', value: String(figures.tasks), label: t('weekly_report.stats.tasks') },
    { key: 'habits', value: `${figures.habitRate}%`, label: t('weekly_report.stats.habits') },
    {
      key: 'change',
      value: `${change > 0 ? '+' : ''}${change}%`,
      label: t('weekly_report.stats.focus'),
      color: changeColor,
    },
  ];
  const divider = { borderColor: colors.divider };
  const room = (width - 2 * SCREEN_EDGE - 2 * SPACE.l) / cells.length - 2 * FIGURE_EDGE;
  const valueSize = Math.min(...cells.map(({ value }) => fittingSize(value, room, 17, TEXT_SIZE.tiny)));
  const labels = cells.map(({ label }) => label);
  const labelSize = sizeForWords(labels, room, TEXT_SIZE.tiny, 9);
  return (
    <View style={[styles.figures, divider]}>
      {cells.map(({ key, value, label, color = colors.text }, place) => (
        <View key={key} style={[styles.figure, place > 0 && styles.apart, divider]}>
          <Text numberOfLines={1} style={[styles.value, { color, fontSize: valueSize }]}>
            {value}
          </Text>
          <Text style={[styles.label, { color: colors.textSecondary, fontSize: labelSize }]}>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const FIGURE_EDGE = 2;

const styles = StyleSheet.create({
  entry: { borderRadius: RADIUS.card, ...FOCUS_INSIDE },
  pressed: { opacity: 0.7 },
  loading: { paddingVertical: 20 },
  greeting: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
  figures: { flexDirection: 'row', paddingTop: SPACE.m, borderTopWidth: StyleSheet.hairlineWidth },
  figure: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: FIGURE_EDGE },
  apart: { borderLeftWidth: StyleSheet.hairlineWidth },
  value: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { textAlign: 'center' },
});
