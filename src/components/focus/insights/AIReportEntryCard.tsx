import { type Href, router } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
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
  const open = () =>
    router.push({ pathname: '/weekly-report', params: report ? { weekStart: week } : {} } as Href);
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
    >
      <Card
        title={`${t('weekly_report.week.last_week')} · ${t('weekly_report.title')}`}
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
  const divider = { borderColor: colors.card.border };
  return (
    <View style={[styles.figures, divider]}>
      {cells.map(({ key, value, label, color = colors.text }, place) => (
        <View key={key} style={[styles.figure, place > 0 && styles.apart, divider]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color }]}>
            {value}
          </Text>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.label, { color: colors.textSecondary }]}
          >
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { borderRadius: RADIUS.card, ...FOCUS_INSIDE },
  pressed: { opacity: 0.7 },
  loading: { paddingVertical: 20 },
  greeting: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
  figures: { flexDirection: 'row', paddingTop: SPACE.m, borderTopWidth: StyleSheet.hairlineWidth },
  figure: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 2 },
  apart: { borderLeftWidth: StyleSheet.hairlineWidth },
  value: { fontSize: 17, fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_SIZE.tiny },
});
